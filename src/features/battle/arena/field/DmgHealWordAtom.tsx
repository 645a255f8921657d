import { memo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { WordAnimation } from "#/components/move/WordAnimation";
import { wordStyles } from "#/components/move/wordStyles";
import { moveCardCostBgMap } from "#/game/battle/elementColors";
import {
	type BigIconWordDisplay,
	DisplayType,
	type DmgDisplay,
	DmgType,
	type FxDisplay,
	type WordDisplay,
} from "#/game/battle/engine/displayRecords";
import type { ShownDisplay } from "#/game/battle/engine/playback";
import { OPP_ID, type PlayerId } from "#/game/battle/engine/records";
import { plovanText, renderPlovanMessage, usePlovanLanguage } from "#/i18n";
import { BattleStatIcon } from "#/ui/pictures/BattleStatIcon";
import { NamedEffectIcon } from "#/ui/pictures/NamedEffectIcon";
import { ItemSprite } from "#/ui/sprites/ItemSprite";
import { useBattleDisplayContext, useRemoveRecord } from "../contexts";
import { BigIconAnimation } from "./BigIconAnimation";
import { DmgNumber } from "./DmgNumber";
import { IMPACT_BEFORE_END } from "./usePetMotionAtom";

const dmgColors: Partial<
	Record<DmgType, { fillColor: string; borderColor: string }>
> = {
	[DmgType.physical]: { fillColor: "#FF4700", borderColor: "#7F0C00" },
	[DmgType.mental]: { fillColor: "#DDA0DD", borderColor: "#9A018D" },
	[DmgType.heal]: { fillColor: "#82FF8E", borderColor: "#3E9940" },
};

const BIG_ICON = { width: 100, height: 100 };
/** The hits of a flurry come in one instant; this far apart, each number can be read. */
const NUMBER_SPACING_MS = 240;

/** The numbers, words and big icons over one side. */
export function DmgHealWordAtom({ playerId }: { playerId: PlayerId }) {
	const { battleDisplay } = useBattleDisplayContext();
	const remove = useRemoveRecord();
	let wait = 0;
	return (
		<View style={styles.side}>
			{battleDisplay.map((record) => {
				const { type } = record.display;
				const isShown =
					record.playerId === playerId && type !== DisplayType.nothing;
				const isNumber = isShown && type === DisplayType.dmg;
				const delay = isNumber ? wait : 0;
				wait = Math.max(
					wait + (isNumber ? NUMBER_SPACING_MS : 0) - record.sleep,
					0,
				);
				return (
					isShown && (
						<Floating
							key={record.id}
							record={record}
							delay={delay}
							remove={remove}
						/>
					)
				);
			})}
		</View>
	);
}

interface Play {
	duration: number;
	zIndex: number;
	onFinish: () => void;
}

const Floating = memo(function Floating(props: {
	record: ShownDisplay;
	/** Until the number before it has made room. */
	delay: number;
	remove: (id: string) => void;
}) {
	usePlovanLanguage();
	const [delay] = useState(props.delay);
	const { id, playerId, display, duration, zIndex } = props.record;
	const play = { duration, zIndex, onFinish: () => props.remove(id) };
	switch (display.type) {
		case DisplayType.dmg:
			return <Hit display={display} play={play} delay={delay} />;
		case DisplayType.fx:
			return <ElementWord display={display} play={play} />;
		case DisplayType.word:
			return (
				<Word display={display} play={play} reverse={playerId === OPP_ID} />
			);
		case DisplayType.bigIconWord:
			return <BigIconWord display={display} play={play} />;
		default:
			return null;
	}
});

/** A word that shows as its record's blow lands, and goes with the record. */
const exclaimed = ({ duration, zIndex }: Play, delay = 0) => ({
	delay: delay + Math.max(duration - IMPACT_BEFORE_END, 0),
	duration,
	zIndex,
	fillColor: "#fff",
	textSize: 24,
});

function Hit(props: { display: DmgDisplay; play: Play; delay: number }) {
	const { display, play, delay } = props;
	return (
		<>
			<DmgNumber
				{...play}
				{...dmgColors[display.dmgType]}
				delay={delay}
				dmg={display.dmg}
				isCrit={display.crit}
				posOp=""
			/>
			{display.crit && (
				<WordAnimation
					{...exclaimed(play, delay)}
					text={plovanText("ui:crit_161f0b8176", "Crit!")}
				/>
			)}
		</>
	);
}

function ElementWord({ display, play }: { display: FxDisplay; play: Play }) {
	const element = display.boostedElement ?? display.weakElement;
	if (typeof element !== "number") return null;
	return (
		<WordAnimation
			{...exclaimed(play)}
			text={
				element === display.boostedElement
					? plovanText("ui:boosted_5d7dee6673", "Boosted!")
					: plovanText("ui:weak_9cd883b915", "Weak...")
			}
			pulse
			pulseColor={moveCardCostBgMap[element]}
		/>
	);
}

function Word(props: { display: WordDisplay; play: Play; reverse: boolean }) {
	const { text, wordStyle, statIcon, ...looks } = props.display;
	return (
		<WordAnimation
			fillColor="#000"
			{...looks}
			{...(wordStyle && wordStyles[wordStyle])}
			{...props.play}
			text={renderPlovanMessage(text)}
			reverse={props.reverse}
			icon={
				statIcon && <BattleStatIcon stat={statIcon} width={16} height={16} />
			}
		/>
	);
}

function BigIconWord(props: { display: BigIconWordDisplay; play: Play }) {
	const { text, wordStyle, namedIcon, statIcon, itemId } = props.display;
	const { duration, zIndex } = props.play;
	return (
		<View style={[StyleSheet.absoluteFill, styles.centred, { zIndex }]}>
			<WordAnimation
				{...props.play}
				{...wordStyles[wordStyle]}
				text={renderPlovanMessage(text)}
				shortFadeIn
			/>
			<View style={styles.underWord}>
				<BigIconAnimation duration={duration}>
					{namedIcon !== undefined && (
						<NamedEffectIcon battleEffectId={namedIcon} {...BIG_ICON} />
					)}
					{statIcon && <BattleStatIcon stat={statIcon} {...BIG_ICON} />}
					{itemId !== undefined && (
						<ItemSprite itemId={itemId} frameSize={BIG_ICON.width} />
					)}
				</BigIconAnimation>
			</View>
		</View>
	);
}

const styles = StyleSheet.create({
	side: { flex: 1 },
	centred: { alignItems: "center", justifyContent: "center" },
	underWord: { marginTop: 100 },
});

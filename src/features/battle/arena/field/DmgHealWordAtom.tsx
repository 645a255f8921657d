import { memo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { type Room, WordAnimation } from "#/components/move/WordAnimation";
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
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { BattleStatIcon } from "#/ui/pictures/BattleStatIcon";
import { NamedEffectIcon } from "#/ui/pictures/NamedEffectIcon";
import { ItemSprite } from "#/ui/sprites/ItemSprite";
import { wordStyles } from "../../wordStyles";
import { useBattleDisplayContext, useRemoveRecord } from "../contexts";
import { BigIconAnimation } from "./BigIconAnimation";
import { DmgNumber } from "./DmgNumber";
import { type Spacing, spaceOut } from "./spacing";
import { boxSideOf, FIELD_MARGIN } from "./spriteLayout";
import { IMPACT_BEFORE_END } from "./usePetMotionAtom";

const dmgColors: Partial<
	Record<DmgType, { fillColor: string; borderColor: string }>
> = {
	[DmgType.physical]: { fillColor: "#FF4700", borderColor: "#7F0C00" },
	[DmgType.mental]: { fillColor: "#DDA0DD", borderColor: "#9A018D" },
	[DmgType.heal]: { fillColor: "#82FF8E", borderColor: "#3E9940" },
};

const BIG_ICON = 100;
const SMALL_ICON = 36;

/** The numbers, words and big icons over one side. */
export function DmgHealWordAtom({ playerId }: { playerId: PlayerId }) {
	const { battleDisplay } = useBattleDisplayContext();
	const remove = useRemoveRecord();
	const [known] = useState(() => new WeakMap<ShownDisplay, Spacing>());
	return (
		<View style={styles.side}>
			{spaceOut(battleDisplay, playerId, known).map((spaced) => (
				<Floating key={spaced.record.id} {...spaced} remove={remove} />
			))}
		</View>
	);
}

interface Shown<Display> {
	display: Display;
	play: {
		duration: number;
		zIndex: number;
		down: number;
		room: Room;
		onFinish: () => void;
	};
	/** On the enemy's side. */
	reverse: boolean;
}

const Floating = memo(function Floating(props: {
	record: ShownDisplay;
	spacing: Spacing;
	remove: (id: string) => void;
}) {
	usePlovanLanguage();
	const { id, playerId, display, duration, zIndex } = props.record;
	const { delay, down, isOverSheet } = props.spacing;
	const reverse = playerId === OPP_ID;
	const { width } = useViewDimensions();
	const outer = FIELD_MARGIN + boxSideOf(width) / 2;
	const inner = width - outer;
	const room = reverse
		? { left: inner, right: outer }
		: { left: outer, right: inner };
	const shown = {
		play: { duration, zIndex, down, room, onFinish: () => props.remove(id) },
		reverse,
	};
	switch (display.type) {
		case DisplayType.dmg:
			return <Hit {...shown} display={display} delay={delay} />;
		case DisplayType.fx:
			return <ElementWord {...shown} display={display} />;
		case DisplayType.word:
			return <Word {...shown} display={display} />;
		case DisplayType.bigIconWord:
			return (
				<BigIconWord {...shown} display={display} isOverSheet={isOverSheet} />
			);
		default:
			return null;
	}
});

/** A word that shows as its record's blow lands, and goes with the record. */
const exclaimed = (play: Shown<unknown>["play"], delay = 0) => ({
	...play,
	onFinish: undefined,
	// Over the numbers that follow it, which are large enough to be read around it.
	zIndex: play.zIndex + 100,
	delay: delay + Math.max(play.duration - IMPACT_BEFORE_END, 0),
	fillColor: "#fff",
	textSize: 24,
});

function Hit({ display, play, delay }: Shown<DmgDisplay> & { delay: number }) {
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

function ElementWord({ display, play }: Shown<FxDisplay>) {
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

function Word({ display, play, reverse }: Shown<WordDisplay>) {
	const { text, wordStyle, statIcon, ...looks } = display;
	return (
		<WordAnimation
			fillColor="#000"
			{...looks}
			{...(wordStyle && wordStyles[wordStyle])}
			{...play}
			text={renderPlovanMessage(text)}
			reverse={reverse}
			icon={
				statIcon && <BattleStatIcon stat={statIcon} width={16} height={16} />
			}
		/>
	);
}

/** The icon lies under all words and numbers, also those that came before it. It leaves the pet to a sheet that still plays. */
function BigIconWord({
	display,
	play,
	isOverSheet,
}: Shown<BigIconWordDisplay> & Pick<Spacing, "isOverSheet">) {
	const { text, wordStyle, namedIcon, statIcon, itemId } = display;
	const side = isOverSheet ? SMALL_ICON : BIG_ICON;
	const size = { width: side, height: side };
	return (
		<>
			<View style={[StyleSheet.absoluteFill, styles.centred]}>
				<View style={isOverSheet ? styles.underPet : styles.underWord}>
					<BigIconAnimation duration={play.duration}>
						{namedIcon !== undefined && (
							<NamedEffectIcon battleEffectId={namedIcon} {...size} />
						)}
						{statIcon && <BattleStatIcon stat={statIcon} {...size} />}
						{itemId !== undefined && (
							<ItemSprite itemId={itemId} frameSize={side} />
						)}
					</BigIconAnimation>
				</View>
			</View>
			<WordAnimation
				{...play}
				{...wordStyles[wordStyle]}
				text={renderPlovanMessage(text)}
				shortFadeIn
			/>
		</>
	);
}

const styles = StyleSheet.create({
	side: { flex: 1 },
	centred: { alignItems: "center", justifyContent: "center" },
	underWord: { marginTop: 100 },
	underPet: { bottom: -50, position: "absolute" },
});

import { memo, type ReactNode, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeOut } from "react-native-reanimated";
import { OutlinedText } from "#/components/move/OutlinedText";
import type { NamedEffect } from "#/data/battleEffect";
import type { NamedEffectId } from "#/data/namedEffectIds";
import { DisplayType, WordStyles } from "#/game/battle/engine/displayRecords";
import { getBattleStatChanges } from "#/game/battle/engine/petEffects";
import type { BattlePet, PlayerId } from "#/game/battle/engine/records";
import {
	plovanDataMessage,
	renderPlovanMessage,
	usePlovanLanguage,
} from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { FadeIn } from "#/ui/motion/entrance";
import type { PlovanNavigation, RouteParams } from "#/ui/navigation/navigation";
import { BattleStatIcon } from "#/ui/pictures/BattleStatIcon";
import { NamedEffectIcon } from "#/ui/pictures/NamedEffectIcon";
import { wordStyles } from "../../wordStyles";
import { useBattleStateContext, useNewRecords, useShownPet } from "../contexts";
import {
	EffectHighlightAnimation,
	useHighlights,
} from "./EffectHighlightAnimation";

const stats = [
	"strength",
	"focus",
	"balance",
	"calm",
	"speed",
	"critChance",
	"critDmg",
	"healing",
] as const;

type Stat = (typeof stats)[number];
type BadgeKey = Stat | NamedEffectId;

const ICON = { width: 26, height: 26 };

/** The badges of a pet's effects and changed stats. The row grows upward. */
export function BattleEffectSection(props: {
	pet: BattlePet;
	reverse?: boolean;
	navigation: PlovanNavigation;
	playerId: PlayerId;
}) {
	const { pet, navigation, playerId } = props;
	const { namedEffects } = useShownPet(pet, playerId);
	const ownChanges = useMemo(() => getBattleStatChanges(pet), [pet]);
	const changes =
		useBattleStateContext().statsUpdateMap[playerId] ?? ownChanges;
	const { flagged, flag, clear } = useHighlights<BadgeKey>();
	useNewRecords(({ playerId: side, display }) => {
		if (side !== playerId) return;
		if ("effectHighlight" in display && display.effectHighlight) {
			flag(display.effectHighlight);
		}
		if (display.type !== DisplayType.bigIconWord) return;
		const stat = display.statHighlight;
		if (stat) flag(stat === "chanceToCrit" ? "critChance" : stat);
	});
	const common = (key: BadgeKey) => ({
		navigation,
		isFlashing: flagged.includes(key),
		clear,
	});
	return (
		<View style={[styles.row, props.reverse && styles.reversed]}>
			{namedEffects.map((effect) => (
				<EffectBadge
					key={effect.effectId}
					effect={effect}
					{...common(effect.effectId)}
				/>
			))}
			{stats.map((stat) => {
				const change = changes[`${stat}Change`];
				return change ? (
					<StatBadge key={stat} stat={stat} change={change} {...common(stat)} />
				) : null;
			})}
		</View>
	);
}

interface CommonProps {
	navigation: PlovanNavigation;
	isFlashing: boolean;
	clear: (key: BadgeKey) => void;
}

const EffectBadge = memo(function EffectBadge({
	effect,
	...common
}: CommonProps & { effect: NamedEffect }) {
	usePlovanLanguage();
	const id = effect.effectId;
	return (
		<Badge
			{...common}
			id={id}
			icon={<NamedEffectIcon battleEffectId={id} {...ICON} />}
			number={effect.value ?? effect.duration}
			colors={{ fillColor: "#ffffff", borderColor: "#000000" }}
			strokeWidth={1}
			explanation={{
				title: plovanDataMessage({ kind: "effect", id }),
				desc: plovanDataMessage({
					kind: "effectDescription",
					effect: { ...effect },
				}),
				namedEffectId: id,
			}}
		/>
	);
});

const StatBadge = memo(function StatBadge({
	stat,
	change,
	...common
}: CommonProps & { stat: Stat; change: number }) {
	usePlovanLanguage();
	return (
		<Badge
			{...common}
			id={stat}
			icon={<BattleStatIcon stat={stat} {...ICON} />}
			number={change}
			colors={wordStyles[change > 0 ? WordStyles.buff : WordStyles.debuff]}
			strokeWidth={2}
			explanation={{
				title: plovanDataMessage({ kind: "battleStat", stat, field: "name" }),
				desc: plovanDataMessage({
					kind: "battleStat",
					stat,
					field: "description",
				}),
				stat,
			}}
		/>
	);
});

function Badge(
	props: CommonProps & {
		id: BadgeKey;
		icon: ReactNode;
		/** 0 isn't written. */
		number: number;
		colors: { fillColor: string; borderColor: string };
		strokeWidth: number;
		explanation: RouteParams["AlertModal"];
	},
) {
	const { icon, number, colors, explanation } = props;
	const name = renderPlovanMessage(explanation.title);
	return (
		<Animated.View exiting={FadeOut}>
			<FadeIn duration={300}>
				<Touchable
					onPress={() => props.navigation.navigate("AlertModal", explanation)}
					style={styles.badge}
				>
					<View collapsable={false} role="img" aria-label={name} style={ICON}>
						{icon}
						{props.isFlashing && (
							<EffectHighlightAnimation onFinish={() => props.clear(props.id)}>
								{icon}
							</EffectHighlightAnimation>
						)}
					</View>
					{number ? (
						<View pointerEvents="none" style={styles.number}>
							<OutlinedText
								text={String(number)}
								fontSize={12}
								strokeWidth={props.strokeWidth}
								fillColor={colors.fillColor}
								strokeColor={colors.borderColor}
							/>
						</View>
					) : null}
				</Touchable>
			</FadeIn>
		</Animated.View>
	);
}

const styles = StyleSheet.create({
	row: {
		bottom: 0,
		columnGap: 3,
		flexDirection: "row",
		flexWrap: "wrap-reverse",
		position: "absolute",
		rowGap: 10,
		width: "100%",
	},
	reversed: { flexDirection: "row-reverse" },
	badge: {
		alignItems: "center",
		backgroundColor: "rgba(0, 0, 0, 0.45)",
		borderRadius: 9,
		padding: 4,
	},
	number: {
		alignItems: "center",
		bottom: -11,
		position: "absolute",
		width: 100,
	},
});

/*
 * Shows a skill's power in a hexagon coloured by its kind of damage, with the icon of the matching
 * stat beside the figure. The figure comes from `cardPower`, which takes the upgrade into account;
 * a skill for which it gives none has no hexagon.
 */
import { useId, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { type HexagonColors, powerHexagon } from "#/art/cards/marks";
import { DmgTypeIcon, type Skill } from "#/game/battle/skills/skill";
import { formatPlovanNumber } from "#/i18n";
import { BattleStatIcon } from "#/ui/pictures/BattleStatIcon";
import { Canvas } from "#/ui/pictures/Canvas";
import { darkEdge, MyText } from "#/ui/text/MyText";
import { cardPower, isPowerPerStack } from "./cardFace";

/**
 * `stat` names the icon beside the figure; without it the figure stands alone.
 */
type Kind = HexagonColors & { stat?: string };

/**
 * The `Record` type demands an entry for every `DmgTypeIcon`, so a new icon won't compile until it
 * has its colours.
 */
const kinds: Record<DmgTypeIcon, Kind> = {
	[DmgTypeIcon.physical]: {
		top: "#EB4000",
		bottom: "#6C2000",
		stroke: "#FF4700",
		stat: "strength",
	},
	[DmgTypeIcon.mental]: {
		top: "#5B51C7",
		bottom: "#120F82",
		stroke: "#9089FF",
		stat: "focus",
	},
	[DmgTypeIcon.speed]: {
		top: "#88CE67",
		bottom: "#53932E",
		stroke: "#7DF16A",
		stat: "speed",
	},
	[DmgTypeIcon.balance]: {
		top: "#5AA090",
		bottom: "#0B4E3E",
		stroke: "#34B798",
		stat: "balance",
	},
};

const noKind: Kind = { top: "#66708A", bottom: "#272B3B", stroke: "#A3AECB" };

/** The skill's power, hanging from the lower edge of its parent. */
export function CardPower({
	info,
	upgraded,
}: {
	info: Skill;
	upgraded?: boolean;
}) {
	const id = useId();
	// Worked out again when the ability changes, not at every drawing. It puts an "x" after the
	// figure, so a power of 5 per stack reads "5x".
	const perStack = useMemo(() => isPowerPerStack(info.ability), [info.ability]);
	const power = cardPower(info, upgraded);
	// Compared with `undefined`, so a power of 0 is still shown.
	if (power === undefined) return null;
	const kind = info.dmgTypeIcon ? kinds[info.dmgTypeIcon] : noKind;
	return (
		<View pointerEvents="none" style={styles.box}>
			<Canvas
				drawing={powerHexagon(id, kind)}
				viewBox="0 0 80 30"
				width={80}
				height={30}
			/>
			<View style={styles.row}>
				<MyText white fs={16} style={styles.figure}>
					{formatPlovanNumber(power)}
					{perStack && "x"}
				</MyText>
				{kind.stat && (
					<View style={styles.stat}>
						<BattleStatIcon stat={kind.stat} width={14} height={14} />
					</View>
				)}
			</View>
		</View>
	);
}

/**
 * Of the hexagon's 30 in height, 16 hang below the parent. On the big card, whose body ends 8
 * above the card's edge, that leaves 8 beyond the card.
 */
const styles = StyleSheet.create({
	box: {
		alignSelf: "center",
		bottom: -16,
		height: 30,
		position: "absolute",
		width: 80,
		zIndex: 1,
	},
	row: {
		...StyleSheet.absoluteFill,
		alignItems: "center",
		flexDirection: "row",
		gap: 3,
		justifyContent: "center",
	},
	figure: { ...darkEdge, marginTop: -3 },
	// The icons have their hexagon's own hue, and would vanish on it.
	stat: { backgroundColor: "#ffffffe6", borderRadius: 9, padding: 2 },
});

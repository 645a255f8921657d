import { memo } from "react";
import { StyleSheet, View } from "react-native";
import type { PetMove } from "#/data/pet";
import type { SkillId } from "#/data/skillIds";
import { getSkillName, plovanText, usePlovanLanguage } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { Tag } from "#/ui/text/tags";
import { ChunkyCard } from "../ChunkyCard";
import { ExclamationBadge } from "./ExclamationBadge";

/** Room for the banner's tails at the sides, and for banner and hexagon above and below. */
const MARGIN = { side: 0.11, top: 22, bottom: 16 };

/** A card of the move grid, with the marks of where it stands. */
export const MoveCell = memo(function MoveCell(
	props: PetMove & {
		width: number;
		unlocked: boolean;
		isInMoveset: boolean;
		/** The pet's skill points pay for the card's next step. */
		affordable: boolean;
		outOfSight: boolean;
		onPress: (skillId: SkillId) => void;
		onLongPress: (skillId: SkillId) => void;
	},
) {
	usePlovanLanguage();
	const {
		skillId,
		upgraded,
		golden,
		width,
		unlocked,
		isInMoveset,
		affordable,
	} = props;
	const selected =
		unlocked && isInMoveset && plovanText("ui:selected_57fd7a0cf3", "Selected");
	const label = [
		getSkillName(skillId),
		selected,
		!unlocked && plovanText("ui:locked_a424e33d90", "Locked"),
	];
	return (
		<Touchable
			onPress={() => props.onPress(skillId)}
			onLongPress={() => props.onLongPress(skillId)}
			style={[styles.cell, { transform: [{ scale: selected ? 0.9 : 1 }] }]}
		>
			<View
				collapsable={false}
				role="img"
				aria-label={label.filter(Boolean).join(", ")}
			>
				<View
					needsOffscreenAlphaCompositing
					style={[
						styles.card,
						{ opacity: unlocked ? (selected ? 0.7 : 1) : 0.45 },
					]}
				>
					<ChunkyCard
						move={{ skillId, upgraded, golden }}
						size={Math.floor(width * (1 - 2 * MARGIN.side))}
						outOfSight={props.outOfSight}
						noDragons
						tight
						disabled
					/>
				</View>
				<View style={styles.marks}>
					{selected && <Tag style={{ marginBottom: 0 }}>{selected}</Tag>}
					{!unlocked && (
						<View>
							<Icon name="lock" size={32} color="#fff" />
							{affordable && <ExclamationBadge />}
						</View>
					)}
				</View>
				{unlocked && affordable && <ExclamationBadge style={styles.badge} />}
			</View>
		</Touchable>
	);
});

const styles = StyleSheet.create({
	cell: {
		alignItems: "center",
		paddingBottom: MARGIN.bottom,
		paddingTop: MARGIN.top,
	},
	// Android fades a view as one picture only within its own box: this one holds all that juts out.
	card: { margin: -16, padding: 16 },
	marks: {
		...StyleSheet.absoluteFill,
		alignItems: "center",
		justifyContent: "center",
	},
	// Above the banner, whose name it would hide.
	badge: { top: -22 },
});

import { StyleSheet, View } from "react-native";
import Animated, {
	interpolate,
	LinearTransition,
	type SharedValue,
	useAnimatedStyle,
	ZoomOut,
} from "react-native-reanimated";
import { gold } from "#/art/cards/paints";
import { MoveThumbnail } from "#/components/move/MoveThumbnail";
import type { Pet } from "#/data/pet";
import type { SkillId } from "#/data/skillIds";
import { elementColorScheme } from "#/game/battle/elementColors";
import { skillMap } from "#/game/battle/skills/registry";
import { getSkillName } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { cardOf, MOVESET_SIZE, removeMove } from "../moveset";

const slots = Array.from({ length: MOVESET_SIZE }, (_, slot) => slot);

/** The moves that the pet takes into battle. It wiggles once while `shake` runs from 0 to 1. */
export function MovesetStrip(props: {
	pet: Pet;
	shake: SharedValue<number>;
	onOpen: (skillId: SkillId) => void;
}) {
	const { pet, shake } = props;
	const moves = pet.moves?.slice(0, MOVESET_SIZE) ?? [];
	const side = Math.min(Math.floor(0.2 * useViewDimensions().width), 200);
	const square = { borderRadius: 10, height: side, width: side };
	const shaking = useAnimatedStyle(() => ({
		transform: [
			{
				translateX: interpolate(
					shake.value,
					[0, 0.25, 0.5, 0.75, 1],
					[0, -5, 0, 5, 0],
				),
			},
		],
	}));
	const frameOf = (skillId: SkillId) =>
		cardOf(pet, skillId).golden
			? gold.mid
			: elementColorScheme[skillMap[skillId].element ?? -1].banner;
	return (
		<Animated.View testID="moveset" style={[styles.strip, shaking]}>
			<View style={[StyleSheet.absoluteFill, styles.row]}>
				{slots.map((slot) => (
					<View key={slot} style={styles.slot}>
						<View style={[square, styles.empty]} />
					</View>
				))}
			</View>
			<View style={[styles.row, { height: side }]}>
				{moves.map(({ skillId }) => (
					<Animated.View
						key={skillId}
						exiting={ZoomOut}
						layout={LinearTransition.duration(500)}
						style={styles.slot}
					>
						<AppearanceAnimation>
							<Touchable
								label={getSkillName(skillId)}
								onPress={() => props.onOpen(skillId)}
								onLongPress={() => removeMove(pet.id, skillId)}
								style={[square, styles.move, { borderColor: frameOf(skillId) }]}
							>
								<MoveThumbnail skillId={skillId} />
							</Touchable>
						</AppearanceAnimation>
					</Animated.View>
				))}
			</View>
		</Animated.View>
	);
}

const styles = StyleSheet.create({
	strip: { marginHorizontal: 12 },
	row: { flexDirection: "row" },
	slot: { alignItems: "center", width: "25%" },
	empty: { backgroundColor: "#ffffff12" },
	move: { borderWidth: 2, overflow: "hidden" },
});

/*
 * Turns a pet's size and its `idx` into a sprite size, a band of the screen and a stacking order,
 * and leaves the walking to `BattleRandomMoveTo`. The sprite and the children turn with the walk,
 * while the name is passed separately so that it stays readable.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Pet } from "#/data/pet";
import { sizeDeviationToFrameSize } from "#/data/sizes";
import { getPetDisplayName } from "#/i18n";
import { isAndroid9OrLower } from "#/platform/device";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import { LANDSCAPE_SHADE } from "../SkevPage";
import { BattleRandomMoveTo } from "./BattleRandomMoveTo";

/**
 * A share of the screen's height, as is `top` below.
 */
const BAND_HEIGHT = 0.15;

/** A pet with its name, wandering in one of three bands: `idx` 0 in the lowest, and in front. */
export function RoamingPet(props: {
	pet: Pet;
	idx: number;
	onPress?: () => void;
	/** What floats above it. */
	children?: ReactNode;
}) {
	const { pet, idx } = props;
	const { width, height } = useViewDimensions();
	const size = Math.ceil(1.2 * sizeDeviationToFrameSize(pet.sizeDeviation));
	// Bands start at 0.7, 0.55 and 0.4 of the height for `idx` 0, 1 and 2, and 3 is back at 0.7.
	// The stacking order repeats after six: 78 for `idx` 0 down to 13 for 5, which stays below the
	// hints at 100.
	const top = 0.7 - BAND_HEIGHT * (idx % 3);
	// Three sprites wide and shifted left by one, so a long name has room on both sides and stays
	// centred.
	const name = (
		<View
			pointerEvents="none"
			style={{
				bottom: -15 - (5 * (pet.stage - 1)) / 4,
				left: -size,
				position: "absolute",
				width: 3 * size,
			}}
		>
			<MyText white fs={12} numberOfLines={1} style={styles.name}>
				{getPetDisplayName(pet)}
			</MyText>
		</View>
	);
	return (
		<BattleRandomMoveTo
			pet={pet}
			box={{ x0: 0, xd: width, y0: top * height, yd: BAND_HEIGHT * height }}
			size={size}
			zIndex={(6 - (idx % 6)) * 13}
			playsMoves={!isAndroid9OrLower()}
			onPress={props.onPress}
			noFlipChildren={name}
		>
			<MildSuccessAnimation />
			<PetSprite pet={pet} size={size} bounce shadow />
			{props.children}
		</BattleRandomMoveTo>
	);
}

const styles = StyleSheet.create({
	name: {
		alignSelf: "center",
		backgroundColor: LANDSCAPE_SHADE,
		borderRadius: 9,
		overflow: "hidden",
		paddingHorizontal: 7,
	},
});

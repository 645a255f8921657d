import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Pet } from "#/data/pet";
import { type ColouredPet, usePetColors } from "#/ui/backgrounds/petColors";
import { contrastOf, laidOver, READABLE } from "#/ui/contrast";
import { useTextMultiply } from "#/ui/text/MyText";
import { darkTheme, lightTheme, OnGround, ThemeProvider } from "#/ui/theme";

type Coloured = Pick<Pet, "isVivid">;

/** The colour of texts and icons on a pet's waves, which are dark behind a vivid pet. */
export function usePetTint(pet: Coloured): string {
	const tint = useTextMultiply(pet);
	return pet.isVivid ? "#fff" : tint;
}

/** The theme that suits a pet's waves. */
export function PetTheme(props: { pet: ColouredPet; children?: ReactNode }) {
	const { pet, children } = props;
	return (
		<ThemeProvider theme={pet.isVivid ? darkTheme : lightTheme}>
			<OnGround color={usePetColors(pet).bgColor}>{children}</OnGround>
		</ThemeProvider>
	);
}

/** Texts low on a pet's page, where its waves pass: they lie on a veil if the pet's second colour is too near to theirs. */
export function OnWaves(props: { pet: ColouredPet; children: ReactNode }) {
	const { color2 } = usePetColors(props.pet);
	const ink = usePetTint(props.pet);
	const veil =
		ink === "#fff" ? "rgba(0, 0, 0, 0.5)" : "rgba(255, 255, 255, 0.7)";
	const backgroundColor =
		contrastOf(color2, ink) < READABLE ? veil : "transparent";
	return (
		<View style={[styles.onWaves, { backgroundColor }]}>
			<OnGround color={laidOver(color2, backgroundColor)}>
				{props.children}
			</OnGround>
		</View>
	);
}

const styles = StyleSheet.create({
	onWaves: {
		alignItems: "center",
		borderRadius: 16,
		paddingHorizontal: 12,
		paddingVertical: 4,
	},
});

import type { ReactNode } from "react";
import type { Pet } from "#/data/pet";
import { useTextMultiply } from "#/ui/text/MyText";
import { darkTheme, lightTheme, ThemeProvider } from "#/ui/theme";

type Coloured = Pick<Pet, "isVivid">;

/** The colour of texts and icons on a pet's waves, which are dark behind a vivid pet. */
export function usePetTint(pet: Coloured): string {
	const tint = useTextMultiply(pet);
	return pet.isVivid ? "#fff" : tint;
}

/** The theme that suits a pet's waves. */
export function PetTheme(props: { pet: Coloured; children?: ReactNode }) {
	return (
		<ThemeProvider theme={props.pet.isVivid ? darkTheme : lightTheme}>
			{props.children}
		</ThemeProvider>
	);
}

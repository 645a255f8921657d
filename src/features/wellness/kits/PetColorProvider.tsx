import type { ReactNode } from "react";
import { PetTheme } from "#/components/pet/petTheme";
import type { Pet } from "#/data/pet";
import { SpecialTextProvider, useTextMultiply } from "#/ui/text/MyText";

/** The theme and the colour of texts that suit a pet's waves. */
export function PetColorProvider({
	pet,
	children,
}: {
	pet: Pet;
	children?: ReactNode;
}) {
	const tint = useTextMultiply(pet);
	return (
		<PetTheme pet={pet}>
			<SpecialTextProvider color={pet.isVivid ? "" : tint}>
				{children}
			</SpecialTextProvider>
		</PetTheme>
	);
}

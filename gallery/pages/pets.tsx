/*
 * Shows four generated pets, each as a portrait with its waves, sprite and stats. The pets are
 * made once when the module loads, and each portrait then sets up theme and text colour for
 * everything drawn inside it.
 */
import { View } from "react-native";
import { StatHex } from "#/components/pet/StatHex";
import { genWildPet } from "#/data/genWildPet";
import { SpeciesId } from "#/data/species";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { SpecialTextProvider, useTextMultiply } from "#/ui/text/MyText";
import { darkTheme, lightTheme, ThemeProvider } from "#/ui/theme";
import { Row, Shelf } from "../shelf";

/**
 * Positions 2 and 3, Kind and Envy, are vivid, while Sad and Joy are not. The id comes after the
 * spread so that it replaces any generated one and gives steady keys, "sample-0" to "sample-3".
 */
const pets = [SpeciesId.Sad, SpeciesId.Joy, SpeciesId.Kind, SpeciesId.Envy].map(
	(speciesId, i) => ({
		...genWildPet({
			speciesId,
			stage: 3,
			level: 60,
			isVivid: i > 1,
			variant: 20,
		}),
		id: `sample-${i}`,
	}),
);

/** A pet on its waves, in the theme and the text colour of its own screens. */
function Portrait({ pet }: { pet: (typeof pets)[number] }) {
	// Called for vivid pets too, although only the others use the result, because a hook may not
	// be called conditionally.
	const tint = useTextMultiply(pet);
	// WaveBg comes first among the children, as later siblings are painted over earlier ones.
	return (
		<ThemeProvider theme={pet.isVivid ? darkTheme : lightTheme}>
			<SpecialTextProvider color={pet.isVivid ? "" : tint}>
				<View
					style={{
						width: 320,
						height: 460,
						padding: 40,
						alignItems: "center",
					}}
				>
					<WaveBg pet={pet} borderRadius={24} />
					<PetSprite pet={pet} size={140} bounce />
					<View style={{ marginTop: 48 }}>
						<StatHex pet={pet} animate />
					</View>
				</View>
			</SpecialTextProvider>
		</ThemeProvider>
	);
}

export default function PetsPage() {
	return (
		<Shelf name="WaveBg, StatHex" note="A pet's own colours, waves and stats.">
			<Row>
				{pets.map((pet) => (
					<Portrait key={pet.id} pet={pet} />
				))}
			</Row>
		</Shelf>
	);
}

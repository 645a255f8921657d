import { View } from "react-native";
import { genWildPet } from "#/data/pets";
import { SpeciesId } from "#/data/species";
import { PetSprite } from "#/ui";
import { StatHex } from "#/ui/waves/StatHex";
import { WaveBg } from "#/ui/waves/WaveBg";
import { Row, Shelf } from "../shelf";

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

export default function PetsPage() {
	return (
		<Shelf name="WaveBg, StatHex" note="A pet's own colours, waves and stats.">
			<Row>
				{pets.map((pet) => (
					<View
						key={pet.id}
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
				))}
			</Row>
		</Shelf>
	);
}

/*
 * Lays out the items that have pictures, all previewed on one shared species and stage. Two
 * toggles set that pair, and a change redraws the worn previews together. Head and neck items get
 * a dressed creature above their sprite and name; items of other types get just the sprite and
 * name.
 */
import { useState } from "react";
import { View } from "react-native";
import { ItemType } from "#/data/itemIds";
import { items } from "#/data/items";
import { SpeciesId } from "#/data/species";
import { Toggle } from "#/ui/forms/Toggle";
import { pictureFiles } from "#/ui/pictures/files";
import { itemImgMap } from "#/ui/pictures/itemImages";
import { ItemSprite } from "#/ui/sprites/ItemSprite";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import { Row, Shelf } from "../shelf";

/**
 * Filtered once, when the module loads: an item stays if its id leads through itemImgMap to an
 * entry in pictureFiles. The shelf's note sets this length against the full list, so missing
 * pictures show as a gap between the two numbers.
 */
const drawn = items.filter(({ id }) => pictureFiles[itemImgMap[id]]);
const wearers = [
	SpeciesId.Sad,
	SpeciesId.Anxious,
	SpeciesId.Anger,
	SpeciesId.Envy,
	SpeciesId.Merry,
];

/** Every item that has its picture: by itself, and on a creature if it can be worn. */
export default function Worn() {
	// Both starting values are among their toggle's options: Sad is in wearers, and 3 is one of 1,
	// 3 and 5.
	const [speciesId, setSpeciesId] = useState(SpeciesId.Sad);
	const [stage, setStage] = useState(3);
	return (
		<Shelf name="ItemSprite" note={`${drawn.length} of ${items.length} items`}>
			<Toggle
				value={speciesId}
				onSwitch={({ value }) => setSpeciesId(value)}
				options={wearers.map((value) => ({ label: SpeciesId[value], value }))}
			/>
			<Toggle
				value={stage}
				onSwitch={({ value }) => setStage(value)}
				options={[1, 3, 5].map((value) => ({ label: String(value), value }))}
			/>
			<Row>
				{drawn.map(({ id, name, type }) => (
					<View key={id} style={{ alignItems: "center", width: 112 }}>
						{(type === ItemType.petHead || type === ItemType.petNeck) && (
							<View style={{ paddingTop: 20 }}>
								<PetSprite
									pet={{
										speciesId,
										stage,
										isVivid: false,
										variant: 0,
										headItemId: type === ItemType.petHead ? id : undefined,
										neckItemId: type === ItemType.petNeck ? id : undefined,
									}}
									size={90}
								/>
							</View>
						)}
						<ItemSprite itemId={id} frameSize={30} />
						<MyText fs={10} style={{ textAlign: "center" }}>
							{name}
						</MyText>
					</View>
				))}
			</Row>
		</Shelf>
	);
}

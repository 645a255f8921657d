/*
 * Draws the whole set of creatures at once, all wearing the look chosen with the toggles above
 * them. Each toggle holds one piece of state, and these are joined into one `look` that is spread
 * over every creature's species. A change therefore redraws them all alike, which makes a hat that
 * sits badly on one species easy to spot.
 */
import { useState } from "react";
import { View } from "react-native";
import { creatures } from "#/art/creatures";
import { STAGES } from "#/art/creatures/creature";
import { ItemId } from "#/data/itemIds";
import { SpeciesId } from "#/data/species";
import { Toggle } from "#/ui/forms/Toggle";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import { Row, Shelf } from "../shelf";

/**
 * Object keys are strings, but a species is a number.
 */
const species = Object.keys(creatures).map(Number);
/**
 * The comma after `Value` keeps the type parameter from being read as a JSX tag.
 */
const asOption = <Value,>(value: Value) => ({ label: String(value), value });

/**
 * "none" is a word because 0 is a variant of its own: choosing 0 gives a vivid creature, choosing
 * "none" a plain one.
 */
const vivids = ["none", 0, 7, 20, 40, 60, 90].map(asOption);
/**
 * Apart from "none", each name must be a key of `ItemId`, where the choice is looked up.
 */
const hats = ["none", "Top hat", "King's crown", "Bunny ears 2022"] as const;
const scarves = ["none", "Red ribbon scarf", "Daisy chain"] as const;

export default function CreaturesPage() {
	const [stage, setStage] = useState<number>(3);
	const [vivid, setVivid] = useState<string | number>("none");
	const [hat, setHat] = useState<(typeof hats)[number]>("none");
	const [scarf, setScarf] = useState<(typeof scarves)[number]>("none");
	const [bounce, setBounce] = useState(false);
	const look = {
		stage,
		isVivid: vivid !== "none",
		variant: Number(vivid),
		headItemId: hat === "none" ? undefined : ItemId[hat],
		neckItemId: scarf === "none" ? undefined : ItemId[scarf],
	};
	return (
		<Shelf name="PetSprite" note="Every creature, as it is drawn everywhere.">
			<Toggle
				value={stage}
				onSwitch={({ value }) => setStage(value)}
				options={STAGES.map((value) => asOption<number>(value))}
			/>
			<Toggle
				value={vivid}
				onSwitch={({ value }) => setVivid(value)}
				options={vivids}
			/>
			<Toggle
				value={hat}
				onSwitch={({ value }) => setHat(value)}
				options={hats.map(asOption)}
			/>
			<Toggle
				value={scarf}
				onSwitch={({ value }) => setScarf(value)}
				options={scarves.map(asOption)}
			/>
			<Toggle
				value={bounce}
				onSwitch={({ value }) => setBounce(value)}
				options={[
					{ label: "still", value: false },
					{ label: "moving", value: true },
				]}
			/>
			<Row>
				{species.map((speciesId) => (
					<View
						key={speciesId}
						style={{ alignItems: "center", paddingTop: 24 }}
					>
						<PetSprite
							pet={{ speciesId, ...look }}
							size={104}
							bounce={bounce}
							willToggleBounce
							shadow
						/>
						<MyText fs={12}>{SpeciesId[speciesId]}</MyText>
					</View>
				))}
			</Row>
		</Shelf>
	);
}

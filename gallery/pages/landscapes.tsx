/*
 * Renders the places, the plants and the loose pieces of scenery as samples on three shelves.
 * Places and plants are read from their data maps, so new entries show up by themselves, while the
 * scenery is listed by hand.
 */
import { View } from "react-native";
import { places } from "#/art/places";
import { BgId } from "#/data/ids";
import { plantVividMap } from "#/data/plants";
import { Place } from "#/ui/backgrounds/StarterBackground";
import {
	SvgKite,
	SvgLetter,
	SvgNest,
	SvgPlantGround,
	SvgRainCloud,
	SvgRainDrop,
	SvgVividCloud,
} from "#/ui/pictures/scenery";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { MyText } from "#/ui/text/MyText";
import { Row, Shelf } from "../shelf";

/**
 * Object keys are strings even when they were written as numbers, so ids pass through Number
 * before they are used. A place whose id has no member in BgId gets undefined from the lookup, and
 * the caption falls back to "no starter yet".
 */
export default function Landscapes() {
	// Every fourth plant gets its position as vivid and the others get null: positions 0 to 4 give
	// 0, null, null, null, 4. Comparing with null matters here, as the first vivid is 0 and
	// therefore falsy.
	return (
		<>
			<Shelf
				name="Place"
				note="npm run art -- places shows them at every size."
			>
				<Row>
					{Object.entries(places).map(([bgId, place]) => (
						<View key={bgId} style={{ width: 130 }}>
							<View style={{ height: 281 }}>
								<Place place={place} />
							</View>
							<MyText fs={10}>{BgId[Number(bgId)] ?? "no starter yet"}</MyText>
						</View>
					))}
				</Row>
			</Shelf>
			<Shelf
				name="PlantSprite"
				note="npm run art -- plants shows every stage, in two vivids."
			>
				<Row>
					{Object.keys(plantVividMap).map((id, i) => (
						<PlantSprite
							key={id}
							plant={{ plantId: Number(id), stage: 5, vivid: i % 4 ? null : i }}
							frameSize={80}
						/>
					))}
				</Row>
			</Shelf>
			<Shelf name="Scenery">
				<Row>
					<SvgPlantGround width={130} height={30} />
					<SvgKite width={60} height={60} />
					<SvgLetter width={60} height={60} />
					<SvgNest width={60} height={60} />
					<SvgRainCloud width={200} height={100} />
					<SvgVividCloud width={200} height={100} />
					<SvgRainDrop width={30} height={50} />
					<SvgRainDrop width={30} height={50} fill="#DF18FF" />
				</Row>
			</Shelf>
		</>
	);
}

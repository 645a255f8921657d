/*
 * Draws a centred row of badges for a pet's origins: one for each entry in its likes, then a medal
 * if it has a web id. Each badge wraps a picture in a touchable whose label and alert are the same
 * sentence, so a picture without a caption can still explain itself. The sentences are built
 * during rendering, and nothing is kept in state.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { type Drawing, disc, fill, line, sparkle } from "#/art/things/marks";
import type { PetLike } from "#/data/pet";
import { plantsById } from "#/data/plants";
import { formatPlovanLabelCase, getPlantDisplay, plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { webGameSite } from "#/platform/buildSettings";
import { Touchable } from "#/ui/buttons/Touchable";
import { Canvas } from "#/ui/pictures/Canvas";
import { SvgCreateSkevEgg } from "#/ui/pictures/SvgCreateSkevEgg";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { tw } from "#/ui/tw";

/**
 * Built once at import, so each render hands Canvas the same array.
 */
const webMedal: Drawing = [
	fill("#5B4FD6", "M33 56L22 90 35 86 42 96 52 62Z"),
	fill("#7D72F0", "M67 56L78 90 65 86 58 96 48 62Z"),
	disc("#D89626", 50, 42, 31),
	disc("#FFC85C", 50, 40, 30),
	disc("#F3AD37", 50, 40, 23),
	line(
		"#FFF3D1",
		2.4,
		"M34 40A16 16 0 0 1 66 40 16 16 0 0 1 34 40H66M50 24C39 32 39 48 50 56 61 48 61 32 50 24",
	),
	sparkle("#fff", 28, 20, 8),
];

function Badge(props: { says: string; children: ReactNode }) {
	return (
		<Touchable label={props.says} onPress={() => showAlert(props.says)}>
			{props.children}
		</Touchable>
	);
}

function LikeBadge({ like }: { like: PetLike }) {
	// A like has one of two shapes, told apart by whether the plantId key exists, not by its
	// value. The check also narrows the type: eggColor and rarity are read in this branch, plantId
	// only after it.
	if (!("plantId" in like)) {
		return (
			<Badge
				says={plovanText(
					"ui:this_pet_came_from_an_a3c7638fc6",
					"This pet came from an egg.",
				)}
			>
				<SvgCreateSkevEgg
					eggFill={like.eggColor}
					rarity={like.rarity}
					width={70}
					height={70}
				/>
			</Badge>
		);
	}
	// The name is lowercased further down because it lands in the middle of a sentence.
	const { name } = getPlantDisplay(plantsById[like.plantId]);
	return (
		<Badge
			says={plovanText(
				"ui:this_pet_s_favorite_plant_19b15ec74f",
				"This pet's favorite plant is the {{value1}}.",
				{
					value1: formatPlovanLabelCase(name, "lowercase"),
				},
			)}
		>
			<PlantSprite plant={like} frameSize={80} />
		</Badge>
	);
}

/** Where a pet came from: its plant, its egg, the web game. */
export function PetFavSection(props: { likes?: PetLike[]; webId?: string }) {
	// Missing likes draw nothing. The double negation keeps a blank webId from reaching View as a
	// bare string child.
	return (
		<View style={tw("flex-row items-center justify-center gap-3")}>
			{props.likes?.map((like, place) => (
				// biome-ignore lint/suspicious/noArrayIndexKey: a pet's likes never change places
				<LikeBadge key={place} like={like} />
			))}
			{!!props.webId && (
				<Badge
					says={plovanText(
						"ui:this_pet_came_from_c72e7f364c",
						"This pet came from {{site}}",
						{ site: webGameSite },
					)}
				>
					<Canvas drawing={webMedal} width={80} height={80} />
				</Badge>
			)}
		</View>
	);
}

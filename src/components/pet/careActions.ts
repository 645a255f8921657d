/*
 * Defines the shape of a pet action and builds the everyday care actions from a pet and a
 * navigation object. Each action only opens a screen when pressed; sounds, tints and layout are
 * left to the components that draw it.
 */
import type { ComponentType } from "react";
import type { SvgProps } from "react-native-svg";
import type { Pet } from "#/data/pet";
import { plovanText } from "#/i18n";
import type { PlovanNavigation } from "#/ui/navigation/navigation";
import { SvgCuddleIcon } from "#/ui/pictures/symbols";
import { SvgDressIcon, SvgFeedIcon, SvgMemeIcon } from "./careIcons";

export interface PetAction {
	label: string;
	Icon: ComponentType<SvgProps>;
	onPress: () => void;
	/** Drawn faint, but it still answers. */
	dimmed?: boolean;
}

/** The everyday care of a friend, as the care row and the buddy's menu offer it. */
export function careActions(pet: Pet, navigation: PlovanNavigation) {
	const petId = pet.id;
	// satisfies checks each entry but keeps the four names, so a caller can pick out meme alone.
	// Callers that list the values get them in the order written here.
	return {
		cuddle: {
			label: plovanText("ui:cuddle_83a0524ef9", "CUDDLE"),
			Icon: SvgCuddleIcon,
			onPress: () => navigation.navigate("CuddlePet", { petId }),
		},
		feed: {
			label: plovanText("ui:feed_deb9935a17", "FEED"),
			Icon: SvgFeedIcon,
			onPress: () => navigation.navigate("FeedPet", { petId }),
		},
		dress: {
			label: plovanText("ui:dress_13936ff20d", "DRESS"),
			Icon: SvgDressIcon,
			// This screen receives the pet as it was when the actions were built; the others get
			// only its id.
			onPress: () => navigation.navigate("CustomizePet", { pet }),
		},
		meme: {
			label: plovanText("ui:meme_2a3eaee204", "Meme"),
			Icon: SvgMemeIcon,
			onPress: () => navigation.navigate("Meme", { petId }),
		},
	} satisfies Record<string, PetAction>;
}

/*
 * Draws the tags that hang beside a pet's picture: the element stone, the vivid rank tag and the
 * size chip. The outer component decides which of the first two appear and how far down the column
 * starts, while each block derives its own data from the same pet. Pressing the element opens an
 * alert whose text is put together at that moment; pressing the rank opens the pet log on the
 * matching chart.
 */
import { View } from "react-native";
import type { Pet } from "#/data/pet";
import { elementOfPet } from "#/data/petElement";
import { getVividRank } from "#/data/vivids";
import {
	getPetElement,
	getVividRarityName,
	type PlovanMessage,
	plovanDataMessage,
	plovanMessage,
	transformPlovanMessage,
} from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { inkOn } from "#/ui/contrast";
import { useNavigation } from "#/ui/navigation/navigation";
import { ElementStone } from "#/ui/pictures/ElementStone";
import { SvgVividRankIcon } from "#/ui/pictures/SvgVividRankIcon";
import { MyText } from "#/ui/text/MyText";
import { PointedTag } from "#/ui/text/tags";
import { widthInEms } from "#/ui/text/widthInEms";
import { PetSizeChip } from "./PetSizeChip";

/**
 * For names that land in the middle of a sentence. The species name opens its sentence, so it is
 * passed on as it is.
 */
const lowered = (message: PlovanMessage) =>
	transformPlovanMessage(message, "lowercase");

function explainElement(pet: Pet): PlovanMessage {
	const { element, baseEl, isDeviant } = elementOfPet(pet);
	const name = plovanDataMessage({ kind: "element", id: element });
	if (!isDeviant) {
		return plovanMessage(
			"ui:this_pet_s_element_is_6b05060a5d",
			"This pet's element is {{value1}}.",
			{ value1: lowered(name) },
		);
	}
	const { rank, vividRankIdx } = getVividRank(pet.variant);
	// The sentence sets the usual element, baseEl, against the one this pet has, which sits inside
	// value5 behind the word "Deviant". Both messages below take the same values.
	const values = {
		value1: plovanDataMessage({ kind: "species", id: pet.speciesId }),
		value2: lowered(plovanDataMessage({ kind: "element", id: baseEl })),
		value4: lowered(
			plovanDataMessage({ kind: "vividRarity", id: vividRankIdx }),
		),
		value5: lowered(
			plovanMessage("ui:deviant_fbfcc04687", "Deviant {{value1}}", {
				value1: name,
			}),
		),
	};
	// The messages differ only in their article: "an" for the rank Absurd, "a" for the others. The
	// test reads the rank from the data and not the translated rarity name, so it does not depend
	// on the language.
	return rank === "Absurd"
		? plovanMessage(
				"ui:is_usually_but_this_one_e29358039c",
				"{{value1}} is usually {{value2}}, but this one is an {{value4}} {{value5}}.",
				values,
			)
		: plovanMessage(
				"ui:is_usually_but_this_one_240a3c1bad",
				"{{value1}} is usually {{value2}}, but this one is a {{value4}} {{value5}}.",
				values,
			);
}

function ElementBlock({ pet }: { pet: Pet }) {
	const navigation = useNavigation();
	const { element, isDeviant, text } = getPetElement(pet);
	// Replacing a plain string changes the first match only: a label of two words fills the two
	// lines allowed, and a third word would stay on the second line.
	return (
		<Touchable
			label={text}
			onPress={() =>
				navigation.navigate("AlertModal", {
					title: plovanMessage("ui:element_4e5b548d6d", "Element"),
					desc: explainElement(pet),
				})
			}
			style={{ alignItems: "center", gap: 2, paddingVertical: 4, width: 90 }}
		>
			<ElementStone {...{ element, isDeviant }} width={20} height={20} />
			<MyText
				fs={12}
				numberOfLines={2}
				adjustsFontSizeToFit
				style={{ lineHeight: 15, maxWidth: 66, textAlign: "center" }}
			>
				{text.replace(" ", "\n")}
			</MyText>
		</Touchable>
	);
}

function VividRankTag({ pet }: { pet: Pet }) {
	const navigation = useNavigation();
	const { vividRankIdx, chartIdx, color } = getVividRank(pet.variant);
	return (
		<PointedTag
			short
			noNegativeMargin
			text={getVividRarityName(vividRankIdx)}
			color={color}
			icon={
				<View style={{ marginRight: 4, opacity: 0.75 }}>
					<SvgVividRankIcon width={16} height={16} fill={inkOn(color)} />
				</View>
			}
			onPress={() =>
				navigation.navigate("ViewPetLog", {
					speciesId: pet.speciesId,
					forceVividChart: true,
					startingChartIdx: chartIdx,
					variant: pet.variant,
				})
			}
		/>
	);
}

/**
 * Element, vivid rank and size, hanging under the level ring. Its parent is as
 * wide as the ring, 30, and stands up to 30 from the card's edge, where the tags begin.
 */
export function LeftOfPetCard(props: {
	pet: Pet;
	noElement?: boolean;
	noTop?: boolean;
}) {
	const { pet } = props;
	// A long tag would reach into the pet's name, so it stays below that.
	const hasLongTag =
		pet.isVivid &&
		widthInEms(getVividRarityName(getVividRank(pet.variant).vividRankIdx)) > 5;
	// Only a card with noTop and no long tag starts at 20; the others start at 40. A name of
	// exactly 5 ems still counts as short. The box is 150 wide, far wider than its parent, so
	// box-none lets presses on its empty parts reach what lies beneath.
	return (
		<View
			pointerEvents="box-none"
			style={{
				alignItems: "flex-start",
				gap: 8,
				left: -30,
				position: "absolute",
				top: props.noTop && !hasLongTag ? 20 : 40,
				width: 150,
			}}
		>
			{!props.noElement && <ElementBlock pet={pet} />}
			{pet.isVivid && <VividRankTag pet={pet} />}
			<PetSizeChip pet={pet} />
		</View>
	);
}

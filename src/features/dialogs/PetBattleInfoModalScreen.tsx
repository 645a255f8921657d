/*
 * Builds a one-card summary of a creature from the values handed over by the route: looks, name,
 * species, element, passive, stats and the element it is weak to. The screen reads no store
 * itself, so a pet that exists only inside a battle can be shown too. `Line` lays out a labelled
 * row, and `ElementLine` builds on it for the rows that carry a stone.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { StatHex } from "#/components/pet/StatHex";
import { elementVulnerableToMap, type PetElement } from "#/data/elements";
import { elementOfPet } from "#/data/petElement";
import {
	getElementName,
	getPassiveDisplay,
	getPetDisplayName,
	getSpeciesName,
	plovanText,
} from "#/i18n";
import { useRouteParams } from "#/ui/navigation/navigation";
import { ElementStone } from "#/ui/pictures/ElementStone";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { Header, MyLabel, MyText } from "#/ui/text/MyText";
import { primaryColors } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { DismissHint, IconCard, Scrim } from "./ModalFrame";

/**
 * Grouped as one accessible element, so that a screen reader reads label and value together. The
 * value may shrink, so a long one wraps instead of pushing the children out of the row.
 */
function Line(props: { label: string; value?: string; children?: ReactNode }) {
	return (
		<View accessible style={[tw("flex-row items-center"), { gap: 6 }]}>
			<MyLabel fs={11}>{props.label}</MyLabel>
			<MyText fs={15} style={{ flexShrink: 1 }}>
				{props.value}
			</MyText>
			{props.children}
		</View>
	);
}

/**
 * Name and stone come from the same element, so they cannot disagree.
 */
function ElementLine({
	label,
	element,
}: {
	label: string;
	element: PetElement;
}) {
	return (
		<Line label={label} value={getElementName(element)}>
			<ElementStone element={element} width={18} height={18} />
		</Line>
	);
}

/** Sums up a stored pet, or one in battle, for a fight. */
export function PetBattleInfoModalScreen() {
	const { values: pet } = useRouteParams("PetBattleInfoModal");
	const name = getPetDisplayName(pet);
	// Taken from the whole pet, not from its species alone, since a vivid can change the element.
	// The weakness further down is looked up from this result, so both rows follow the vivid.
	const { element } = elementOfPet(pet);
	const passive = getPassiveDisplay(pet);
	// A centred scrim drops its extra 100 of top padding, while `IconCard` pulls its icon up by
	// 80; the margin of 64 makes room for that. In the heading, "Moss" becomes "Moss' info" and
	// "Fern" becomes "Fern's info".
	return (
		<Scrim darkness={0.7} centred>
			<IconCard
				style={{ marginTop: 64 }}
				icon={
					// A black creature would be lost on the dark card.
					<View
						style={[
							tw("rounded-full"),
							{ backgroundColor: primaryColors[400], padding: 6 },
						]}
					>
						<PetSprite pet={pet} size={96} bounce />
					</View>
				}
			>
				<Header style={[tw("my-2"), { textAlign: "center" }]}>
					{name.endsWith("s")
						? plovanText("ui:battle_pet_info_ends_s", "{{name}}' info", {
								name,
							})
						: plovanText("ui:battle_pet_info", "{{name}}'s info", { name })}
				</Header>
				<Line
					label={plovanText("ui:species_921af1627c", "SPECIES:")}
					value={getSpeciesName(pet.speciesId)}
				/>
				<ElementLine
					label={plovanText("ui:element_a279f2d973", "ELEMENT:")}
					element={element}
				/>
				<Line
					label={plovanText("ui:passive_9ee0b52145", "PASSIVE:")}
					value={passive.name}
				/>
				<MyText secondary fs={13}>
					{passive.desc}
				</MyText>
				<View style={[tw("items-center"), { paddingVertical: 46 }]}>
					<StatHex pet={pet} />
				</View>
				<View style={tw("items-center")}>
					<ElementLine
						label={plovanText("ui:vulnerable_to_963fed42ee", "VULNERABLE TO:")}
						element={elementVulnerableToMap[element]}
					/>
				</View>
			</IconCard>
			<DismissHint delay={500} />
		</Scrim>
	);
}

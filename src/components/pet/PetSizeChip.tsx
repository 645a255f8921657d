/*
 * Sorts a pet into a size class by its sizeDeviation and shows the class as a coloured tag with a
 * ruler. Pressing the tag explains the class in an alert that names the species. A pet in the
 * middle range has no class, and then nothing is drawn.
 */
import type { Pet } from "#/data/pet";
import { getSpeciesName, plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { Icon } from "#/ui/icons/Icon";
import { PointedTag } from "#/ui/text/tags";
import {
	bodyColor,
	heartColor,
	mindColor,
	spiritColor,
	zoltColor,
	zoltSecondaryColor,
} from "#/ui/theme";

/**
 * Only these two fields are needed, so a caller can show the chip without a whole pet.
 */
type SizedPet = Pick<Pet, "speciesId" | "sizeDeviation">;

/**
 * The bounds are strict, and the outermost class must be tested first on either side: 240 is also
 * above 200 and 170, but stops at XXL, while 235 falls through to XL. In the same way 10 stops at
 * XXS before the test against 56. Values from 86 to 170, both included, match no test and give
 * undefined.
 */
function sizeClassOf({ speciesId, sizeDeviation }: SizedPet) {
	const values = { species: getSpeciesName(speciesId) };
	if (sizeDeviation > 235) {
		return {
			color: zoltColor,
			text: plovanText("ui:pet_size_xxl", "XXL"),
			explanation: plovanText(
				"ui:pet_size_description_xxl",
				"This pet is XXL compared to other {{species}}.",
				values,
			),
		};
	}
	if (sizeDeviation > 200) {
		return {
			color: spiritColor,
			text: plovanText("ui:pet_size_xl", "XL"),
			explanation: plovanText(
				"ui:pet_size_description_xl",
				"This pet is XL compared to other {{species}}.",
				values,
			),
		};
	}
	if (sizeDeviation > 170) {
		return {
			color: mindColor,
			text: plovanText("ui:pet_size_large", "Large"),
			explanation: plovanText(
				"ui:pet_size_description_large",
				"This pet is large compared to other {{species}}.",
				values,
			),
		};
	}
	// From here on the tests run upwards: below 20, then from 20 to just under 56, then from 56 to
	// just under 86.
	if (sizeDeviation < 20) {
		return {
			color: zoltSecondaryColor,
			text: plovanText("ui:pet_size_xxs", "XXS"),
			explanation: plovanText(
				"ui:pet_size_description_xxs",
				"This pet is XXS compared to other {{species}}.",
				values,
			),
		};
	}
	if (sizeDeviation < 56) {
		return {
			color: heartColor,
			text: plovanText("ui:pet_size_xs", "XS"),
			explanation: plovanText(
				"ui:pet_size_description_xs",
				"This pet is XS compared to other {{species}}.",
				values,
			),
		};
	}
	if (sizeDeviation < 86) {
		return {
			color: bodyColor,
			text: plovanText("ui:pet_size_small", "Small"),
			explanation: plovanText(
				"ui:pet_size_description_small",
				"This pet is small compared to other {{species}}.",
				values,
			),
		};
	}
}

/** Nothing for a pet of its species' usual size. */
export function PetSizeChip({ pet }: { pet: SizedPet }) {
	const size = sizeClassOf(pet);
	if (!size) return null;
	return (
		<PointedTag
			short
			noNegativeMargin
			text={size.text}
			color={size.color}
			icon={
				<Icon
					name="ruler"
					size={16}
					color="#ffffffbf"
					style={{ marginRight: 4 }}
				/>
			}
			onPress={() => showAlert(size.explanation)}
		/>
	);
}

/*
 * Shows a pet's height, weight and birthday side by side, with the first two taken from
 * measurePet. A general setting can hide them, and then only the birthday is left.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import type { Pet } from "#/data/pet";
import { formatPlovanBirthday, formatPlovanNumber, plovanText } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { inchesToFeet, measurePet } from "./measurements";

/**
 * The children sit inside a text element, so a nested smaller text such as the unit flows on the
 * same line as the number.
 */
function Column(props: { label: string; children: ReactNode }) {
	return (
		<View style={tw("items-center")}>
			<MyLabel quiet={0.6}>{props.label}</MyLabel>
			<MyText fs={20}>{props.children}</MyText>
		</View>
	);
}

export function MeasurementRow({ pet }: { pet: Pet }) {
	const isHidden = useGeneralStore((state) => state.hidePetHeightAndWeight);
	const { height, weight } = measurePet(pet);
	// With a single column left, space-between would push the birthday to the start of the row, so
	// the hidden case centers it instead.
	return (
		<View
			style={[
				tw("flex-row w-full"),
				{
					justifyContent: isHidden ? "center" : "space-between",
					maxWidth: 300,
				},
			]}
		>
			{!isHidden && (
				<>
					<Column label={plovanText("ui:height_3054cc69bd", "HEIGHT")}>
						{inchesToFeet(height)}
					</Column>
					<Column label={plovanText("ui:weight_754bc03a1c", "WEIGHT")}>
						{formatPlovanNumber(weight)}
						<MyText fs={12}>{plovanText("ui:lbs_39ac730231", " lbs")}</MyText>
					</Column>
				</>
			)}
			<Column label={plovanText("ui:birthday_9cd6eb902d", "BIRTHDAY")}>
				{formatPlovanBirthday(pet.birthday)}
			</Column>
		</View>
	);
}

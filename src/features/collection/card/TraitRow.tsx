/*
 * Renders three touchable columns from one table, each with a gauge, a label and a number. An
 * entry's trait is also the key read from the pet, so the dial, the number and the explanation in
 * a column belong together. A press opens the AlertModal route with that entry's title and
 * description.
 */
import { View } from "react-native";
import type { Pet } from "#/data/pet";
import {
	formatPlovanNumber,
	plovanMessage,
	renderPlovanMessage,
	transformPlovanMessage,
} from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { Gauge } from "./Gauge";

/**
 * The value that fills a dial: a trait of 31 gives 31 / 62, which is half.
 */
const MAX_TRAIT = 62;

/**
 * Labels are kept as messages because this table is built once at import, while their text is
 * rendered with the component. The const assertion keeps the trait names literal, which lets
 * pet[trait] type-check.
 */
const traits = [
	{
		trait: "intensity",
		label: plovanMessage("ui:intensity_1e1e745f9b", "INTENSITY"),
		desc: plovanMessage(
			"ui:boosts_strength_and_focus_5af0d96d0f",
			"Boosts strength and focus.",
		),
		color: "#F5399F",
	},
	{
		trait: "clarity",
		label: plovanMessage("ui:clarity_9307090e89", "CLARITY"),
		desc: plovanMessage(
			"ui:boosts_hp_and_speed_f033d1c802",
			"Boosts HP and speed.",
		),
		color: "#5FEBEB",
	},
	{
		trait: "stability",
		label: plovanMessage("ui:stability_e95f0163d9", "STABILITY"),
		desc: plovanMessage(
			"ui:boosts_balance_and_calm_d470ac819b",
			"Boosts balance and calm.",
		),
		color: "#808CF9",
	},
] as const;

/** The three dials. */
export function TraitRow({ pet }: { pet: Pet }) {
	const navigation = useNavigation();
	return (
		<View style={[tw("flex-row w-full justify-between"), { maxWidth: 300 }]}>
			{traits.map(({ trait, label, desc, color }) => {
				const value = pet[trait];
				const title = transformPlovanMessage(label, "sentenceCase");
				return (
					<Touchable
						key={trait}
						onPress={() => navigation.navigate("AlertModal", { title, desc })}
						style={[tw("items-center"), { minWidth: 72 }]}
					>
						<Gauge
							size={50}
							percent={value / MAX_TRAIT}
							progressColor={color}
						/>
						<MyLabel quiet={0.6} style={{ marginTop: 4 }}>
							{renderPlovanMessage(label)}
						</MyLabel>
						<MyText fs={18}>{formatPlovanNumber(value)}</MyText>
					</Touchable>
				);
			})}
		</View>
	);
}

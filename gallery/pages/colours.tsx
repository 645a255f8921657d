/*
 * Shows the theme's colours as labelled swatches. Each shelf passes `Swatches` a record of names
 * and colours; the first reads the current theme, so it follows the gallery's theme toggle, while
 * the others come from fixed exports.
 */
import { View } from "react-native";
import { MyText } from "#/ui/text/MyText";
import * as theme from "#/ui/theme";
import { tw } from "#/ui/tw";
import { Shelf } from "../shelf";

function Swatches({ colors }: { colors: Record<string, string> }) {
	return (
		<View style={{ flexDirection: "row", flexWrap: "wrap", gap: 8 }}>
			{Object.entries(colors).map(([name, color]) => (
				<View key={name} style={{ width: 104 }}>
					<View
						style={[
							tw("rounded-lg shadow"),
							{ backgroundColor: color, height: 40 },
						]}
					/>
					<MyText fs={10}>{name}</MyText>
					<MyText fs={10} secondary>
						{color}
					</MyText>
				</View>
			))}
		</View>
	);
}

/**
 * Collects single colours from the theme module by name and type: `smColor` fits, while
 * `primaryColors` ends differently and has its own shelf.
 */
const named = Object.fromEntries(
	Object.entries(theme).filter(
		([name, value]) => name.endsWith("Color") && typeof value === "string",
	),
) as Record<string, string>;

export default function Colours() {
	return (
		<>
			<Shelf name="The theme's colours">
				<Swatches colors={theme.useThemeContext()} />
			</Shelf>
			<Shelf name="primaryColors">
				<Swatches colors={theme.primaryColors} />
			</Shelf>
			<Shelf name="secondaryColors">
				<Swatches colors={theme.secondaryColors} />
			</Shelf>
			<Shelf name="Named colours">
				<Swatches colors={named} />
			</Shelf>
		</>
	);
}

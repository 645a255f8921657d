import { Text } from "react-native";
import { getSpeciesName } from "#/i18n";

export function App() {
	return <Text>{getSpeciesName(0)}</Text>;
}

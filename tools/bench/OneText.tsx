/*
 * Shows one species name, with the language set up on load.
 */
import { Text } from "react-native";
import {
	getSpeciesName,
	initializePlovanLanguage,
	usePlovanLanguage,
} from "#/i18n";

initializePlovanLanguage();

export function App() {
	usePlovanLanguage();
	return <Text>{getSpeciesName(0)}</Text>;
}

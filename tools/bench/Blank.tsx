/*
 * Shows one button with a text; a press does nothing.
 */
import { Pressable, Text } from "react-native";

export function App() {
	return (
		<Pressable role="button">
			<Text>Nimbrel Plovan</Text>
		</Pressable>
	);
}

import {
	type GestureResponderEvent,
	Pressable,
	StyleSheet,
} from "react-native";
import { tapFeedback } from "#/ui/sound/tapFeedback";

export interface CardPresses {
	onPress?: (event: GestureResponderEvent) => void;
	onLongPress?: () => void;
	disabled?: boolean;
}

/** Takes a card's touches from under its layers, so that a button among those is not inside another. */
export function CardPressArea(props: CardPresses & { name: string }) {
	const { name, onPress, onLongPress, disabled } = props;
	if (!onPress && !onLongPress) return null;
	return (
		<Pressable
			role="button"
			aria-label={name}
			disabled={disabled}
			onLongPress={onLongPress}
			onPress={(event) => {
				if (!onPress) return;
				tapFeedback({ subtle: true });
				onPress(event);
			}}
			style={StyleSheet.absoluteFill}
		/>
	);
}

/*
 * Draws the small marks that go with a to-do: the ring, the bell and the reminder's time. They
 * keep no state and store nothing. Whether a to-do counts as crossed out is asked of
 * `isCrossedOut` at each draw, so a crossing from an earlier day shows as an open ring, and a
 * press is left to the caller's `onPress`.
 */
import { View } from "react-native";
import { plovanText } from "#/i18n";
import type { TodoItem } from "#/state/wellness";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { MyText } from "#/ui/text/MyText";
import { primaryColors } from "#/ui/theme";
import { getTimeString } from "./getTimeString";
import { isCrossedOut } from "./todoItems";

/** The ring that crosses a to-do out, and the tick that takes the crossing back. */
export function CrossOutButton(props: {
	todo: TodoItem;
	tickColor: string;
	onPress: () => void;
}) {
	const isCrossed = isCrossedOut(props.todo.crossedOutAt);
	return (
		<Touchable
			role="checkbox"
			aria-checked={isCrossed}
			label={plovanText("ui:cross_out_d0bf4fdabf", "Cross out {{text}}", {
				text: props.todo.text,
			})}
			onPress={props.onPress}
			style={{ justifyContent: "center", padding: 12 }}
		>
			<Icon
				name={isCrossed ? "check-circle" : "checkbox-blank-circle-outline"}
				size={28}
				color={isCrossed ? props.tickColor : primaryColors[600]}
			/>
		</Touchable>
	);
}

/** Struck through once a single reminder has no reason left to ring. */
export function TodoBell(props: {
	todo: TodoItem;
	size: number;
	color?: string;
}) {
	const { todo, ...look } = props;
	// A daily reminder keeps its plain bell even when crossed out, since it is due again the next
	// day.
	const isSilenced = !todo.dailyRecurring && isCrossedOut(todo.crossedOutAt);
	return <Icon name={isSilenced ? "bell-off" : "bell"} {...look} />;
}

/**
 * A `remindAt` that can't be read as a date becomes an invalid one, for which `getTimeString`
 * gives an empty text instead of throwing.
 */
export function ReminderTime(props: { todo: TodoItem; white?: boolean }) {
	const { remindAt, dailyRecurring } = props.todo;
	return (
		<View style={{ flexShrink: 1 }}>
			<MyText fs={12} white={props.white} quiet={props.white ? 1 : 0.75}>
				{getTimeString(new Date(remindAt), dailyRecurring)}
			</MyText>
		</View>
	);
}

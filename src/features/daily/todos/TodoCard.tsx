/*
 * Edits one to-do in place: its words, crossing out, reminder and daily repeat. Typed words live
 * in the autosave draft until save puts them in the store, whereas the other changes go through
 * functions that take the to-do's id. The controls for these first run finishTyping, so that a
 * pending draft is saved before the item changes. A reminder takes three steps: the dialog gives a
 * time, the time is saved, and then it is scheduled.
 */
import { useEffect, useState } from "react";
import { Keyboard, StyleSheet, TextInput, View } from "react-native";
import { TimeDialog } from "#/components/time/TimeDialog";
import { plovanMessage, plovanText } from "#/i18n";
import { choose } from "#/lib/random";
import type { TodoItem } from "#/state/wellness";
import { Touchable } from "#/ui/buttons/Touchable";
import { growsWithText } from "#/ui/forms/growsWithText";
import { useAutosave } from "#/ui/hooks/useAutosave";
import { useOneAtATime, usePressOnce } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import { Card } from "#/ui/layout/Card";
import { useNavigation } from "#/ui/navigation/navigation";
import { primaryFonts } from "#/ui/text/fonts";
import { MAX_FONT_SCALE, MyLabel } from "#/ui/text/MyText";
import { lightTheme, primaryColors } from "#/ui/theme";
import {
	earliestReminder,
	saveReminderTime,
	saveTodoText,
	scheduleTodoReminder,
	toggleDaily,
} from "./todoEdits";
import { isCrossedOut, toggleTodo } from "./todoItems";
import { CrossOutButton, ReminderTime, TodoBell } from "./todoMarks";

/**
 * Shared by the tick and the crossed-out words, so that the two match.
 */
const CROSSED_GREY = "#737373";

const cheers = [
	plovanMessage("ui:i_knew_you_could_do_1a38234d84", "I knew you could do it!"),
	plovanMessage("ui:good_job_50bc133e05", "Good job!"),
	plovanMessage(
		"ui:keep_up_the_great_work_67b9f4e38a",
		"Keep up the great work.",
	),
	plovanMessage(
		"ui:i_never_doubted_you_for_92304dd1bc",
		"I never doubted you for a second!",
	),
	plovanMessage("ui:i_m_proud_of_you_f2fcee046e", "I'm proud of you!"),
	plovanMessage("ui:nicely_done_6e4b5d639e", "Nicely done."),
	plovanMessage("ui:you_re_on_a_roll_ca7e842078", "You're on a roll!"),
];

/** A to-do's words, its reminder and whether it repeats. */
export function TodoCard({ todo }: { todo: TodoItem }) {
	const { id, petId, dailyRecurring } = todo;
	const navigation = useNavigation();
	// Held from the first drawing: a to-do that opens without words takes the focus at once, and
	// typing the first letter doesn't alter the value.
	const [wasEmpty] = useState(!todo.text);
	// Both the switch and the starting point of the time dialog: undefined keeps it closed, a date
	// opens it there.
	const [pickingFrom, setPickingFrom] = useState<Date>();
	const { edits, edit, save } = useAutosave<{ text: string }>(({ text }) =>
		saveTodoText(id, text),
	);
	// Sooner than the unmounting, so that the list has the words as it comes into view.
	useEffect(
		() => navigation.addListener("beforeRemove", save),
		[navigation, save],
	);
	// Saves outright and doesn't lean on the blur that follows, as its callers go on to change the
	// to-do within the same tap.
	function finishTyping() {
		save();
		Keyboard.dismiss();
	}

	// A second tap mustn't take the crossing back from under the cheer.
	const cross = usePressOnce(() => {
		finishTyping();
		const points = toggleTodo(id);
		// Without points or without a pet there is no modal, but the to-do has been toggled all
		// the same.
		if (points > 0 && petId) {
			// The fallback keeps the title a string even if choose gives nothing.
			const title = choose(cheers) ?? "";
			navigation.navigate("TodoCompleteModal", { petId, points, title });
		}
		return false;
	});
	// One question for the permission at a time. Its end schedules the time picked last.
	const schedule = useOneAtATime(() => scheduleTodoReminder(id));
	const setReminder = plovanText("ui:set_reminder_ef913ecb53", "Set Reminder");

	// The field shows the draft as long as there is one, and the stored words otherwise. An
	// emptied field is still a draft, since ?? passes over only null and undefined, so the old
	// words don't jump back in.
	return (
		<Card noPadding style={styles.card}>
			<View style={styles.words}>
				<CrossOutButton todo={todo} tickColor={CROSSED_GREY} onPress={cross} />
				<TextInput
					aria-label={plovanText(
						"ui:what_would_you_like_to_fb0d95c2d7",
						"What would you like to do?",
					)}
					placeholder={plovanText(
						"ui:what_would_you_like_to_fb0d95c2d7",
						"What would you like to do?",
					)}
					placeholderTextColor={primaryColors[700]}
					value={edits?.text ?? todo.text}
					onChangeText={(text) => edit({ text })}
					onBlur={save}
					autoFocus={wasEmpty}
					multiline
					returnKeyType="done"
					// Phones go by the first of these, browsers by the second.
					submitBehavior="blurAndSubmit"
					blurOnSubmit
					onSubmitEditing={save}
					maxFontSizeMultiplier={MAX_FONT_SCALE}
					style={[
						styles.field,
						{ fontFamily: primaryFonts.regular },
						growsWithText,
						isCrossedOut(todo.crossedOutAt) && styles.crossed,
					]}
				/>
			</View>
			<Touchable
				onPress={() => {
					finishTyping();
					// Taken once per opening, so the dialog's start and its lower bound are one
					// fixed instant. A daily to-do is asked for a time of day without that bound,
					// since an hour already gone today can still come tomorrow.
					setPickingFrom(earliestReminder());
				}}
				style={styles.row}
			>
				<TodoBell todo={todo} size={20} />
				{todo.remindAt ? (
					<ReminderTime todo={todo} />
				) : (
					<MyLabel fs={12}>{setReminder}</MyLabel>
				)}
			</Touchable>
			<Touchable
				role="checkbox"
				aria-checked={!!dailyRecurring}
				onPress={() => {
					finishTyping();
					toggleDaily(id);
				}}
				style={styles.row}
			>
				<Icon
					name={dailyRecurring ? "checkbox-marked" : "checkbox-blank-outline"}
					size={20}
				/>
				<MyLabel fs={12}>
					{plovanText("ui:daily_recurring_07da34ae4d", "Daily Recurring")}
				</MyLabel>
			</Touchable>
			{pickingFrom && (
				<TimeDialog
					title={plovanText("ui:reminder_time_3e7cfd6da8", "Reminder time")}
					mode={dailyRecurring ? "time" : "datetime"}
					value={pickingFrom}
					earliest={dailyRecurring ? undefined : pickingFrom}
					onCancel={() => setPickingFrom(undefined)}
					onConfirm={(time) => {
						setPickingFrom(undefined);
						// Must come before schedule, which passes on just the id: the picked time
						// reaches the scheduling by way of what is saved here.
						saveReminderTime(id, time);
						schedule();
					}}
				/>
			)}
		</Card>
	);
}

/**
 * The rows have a minimum height and no fixed one, so enlarged text can stretch them.
 */
const styles = StyleSheet.create({
	card: { marginHorizontal: 16, marginTop: 12 },
	words: { alignItems: "center", flexDirection: "row", paddingRight: 16 },
	field: {
		color: lightTheme.textColor,
		flex: 1,
		fontSize: 20,
		lineHeight: 26,
		// A browser ignores the width of its own "auto" outline.
		outlineStyle: "solid",
		outlineWidth: 0,
		paddingBottom: 16,
		paddingHorizontal: 0,
		paddingTop: 16,
	},
	crossed: { color: CROSSED_GREY, textDecorationLine: "line-through" },
	row: {
		alignItems: "center",
		borderTopColor: primaryColors[300],
		borderTopWidth: 1,
		flexDirection: "row",
		gap: 16,
		minHeight: 48,
		paddingHorizontal: 16,
	},
});

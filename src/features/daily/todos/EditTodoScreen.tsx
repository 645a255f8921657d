import { useState } from "react";
import {
	Keyboard,
	KeyboardAvoidingView,
	ScrollView,
	StyleSheet,
	View,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { JournalHeader } from "#/components/journal/JournalHeader";
import { readOwnedPet } from "#/game/pets/petRecords";
import { reconcileTodoReminders } from "#/game/reminders/todos";
import {
	getPetDisplayName,
	plovanMessage,
	plovanText,
	renderPlovanMessage,
} from "#/i18n";
import { choose } from "#/lib/random";
import { ageOf } from "#/lib/time";
import { isAndroid } from "#/platform/build";
import { type TodoItem, useWellnessStore } from "#/state/wellness";
import { confirm } from "#/ui/ask";
import { MyButton } from "#/ui/buttons/MyButton";
import { msToDurationString } from "#/ui/formats";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import { SpeechBox } from "#/ui/text/SpeechBox";
import { TodoCard } from "./TodoCard";
import { CornerButton, TodoPage } from "./TodoPage";
import { deleteTodo } from "./todoEdits";
import { useMinute } from "./useMinute";

/**
 * Kept as messages and not as text: Companion picks one and turns it into text as it draws.
 */
const encouragements = [
	plovanMessage("ui:you_got_this_5d51071508", "You got this!"),
	plovanMessage("ui:i_believe_in_you_9a5593bc49", "I believe in you!"),
	plovanMessage(
		"ui:we_can_do_this_together_24023d89cb",
		"We can do this together.",
	),
	plovanMessage(
		"ui:keep_sticking_with_it_7604ec491c",
		"Keep sticking with it!",
	),
	plovanMessage("ui:hang_in_there_cc4af42528", "Hang in there."),
	plovanMessage(
		"ui:what_do_we_have_to_663112cc21",
		"What do we have to do today?",
	),
	plovanMessage("ui:can_i_help_cd9a4e0d6e", "Can I help?"),
	plovanMessage("ui:let_s_get_it_4ed0729486", "Let's get it!"),
	plovanMessage(
		"ui:we_re_in_this_together_f9d4140b45",
		"We're in this together.",
	),
];

export function EditTodoScreen() {
	useMinute();
	const navigation = useNavigation();
	const { top, bottom } = useSafeAreaInsets();
	const todoId = useRouteParams("EditTodo")?.todoId;
	// Undefined when no to-do has this id, which includes a route that came without params.
	const stored = useWellnessStore(({ todos }) =>
		todos.find(({ id }) => id === todoId),
	);
	// What the player deleted stays in view while the screen slides away.
	const [deleted, setDeleted] = useState<TodoItem>();
	const todo = stored ?? deleted;
	// The hooks all stand above this return, since React needs the same ones in the same order at
	// each drawing.
	if (!todo) return <DeletedTodo />;

	async function askToDelete(todo: TodoItem) {
		Keyboard.dismiss();
		const isSure = await confirm({
			title: plovanText(
				"ui:are_you_sure_you_want_bf0316f44c",
				"Are you sure you want to delete this todo?",
			),
			message: plovanText(
				"ui:you_cannot_undo_this_action_bcf7e079b3",
				"You cannot undo this action.",
			),
			yes: plovanText("ui:delete_e2d0a54968", "Delete"),
			no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
			destructive: true,
		});
		// A refusal leaves the to-do and the screen as they are; just the keyboard has gone.
		if (!isSure) return;
		setDeleted(todo);
		navigation.goBack();
		deleteTodo(todo.id);
	}
	const age = ageOf(todo.createdAt, 0);

	// Card and companion are keyed by the to-do's id: if the same screen comes to show another
	// item, both start afresh, without the former's draft, open time dialog or pet.
	return (
		<TodoPage>
			<KeyboardAvoidingView
				// An iPhone's scroll view makes room by itself.
				enabled={isAndroid}
				behavior="padding"
				keyboardVerticalOffset={top}
				style={{ flex: 1 }}
			>
				<ScrollView
					keyboardShouldPersistTaps="handled"
					automaticallyAdjustKeyboardInsets
					showsVerticalScrollIndicator={false}
					contentContainerStyle={{ flexGrow: 1 }}
				>
					<JournalHeader />
					<TodoCard key={todo.id} todo={todo} />
					<View style={[styles.below, { paddingBottom: bottom + 24 }]}>
						<Companion key={todo.id} petId={todo.petId} />
						<MyText white fs={12} style={styles.caption}>
							{plovanText(
								"ui:created_ago_59756d2261",
								"Created {{value1}} ago",
								{
									value1: msToDurationString(age),
								},
							)}
						</MyText>
					</View>
				</ScrollView>
			</KeyboardAvoidingView>
			<CornerButton
				icon="trash-can"
				label={plovanText(
					"ui:delete_this_to_do_3bde125bbf",
					"Delete this to-do",
				)}
				onPress={() => askToDelete(todo)}
			/>
		</TodoPage>
	);
}

/**
 * Shows the to-do's pet with a line of encouragement. Both are settled in useState initialisers,
 * so a redraw doesn't swap the line, and a change to the pet's record isn't picked up until the
 * next mount. Nothing is drawn if no pet is found.
 */
function Companion({ petId }: { petId?: string }) {
	const [pet] = useState(() => readOwnedPet(petId));
	const [line] = useState(() => choose(encouragements));
	if (!pet || !line) return null;
	return (
		<>
			<SpeechBox>{renderPlovanMessage(line)}</SpeechBox>
			<PetSprite pet={pet} size={200} underText />
			<MyText white shadow fs={20} numberOfLines={1} style={styles.caption}>
				{getPetDisplayName(pet)}
			</MyText>
		</>
	);
}

/**
 * Stands in for a to-do that can't be found. The page has no arrow, so its button is the way out
 * that it draws: leave resets the stack to Plovan alone, which works even with no screen beneath
 * and keeps this page from being returned to.
 */
function DeletedTodo() {
	const navigation = useNavigation();
	function leave() {
		// Starts with the to-dos that are left and isn't waited for, so leaving doesn't hang on
		// it.
		void reconcileTodoReminders(useWellnessStore.getState().todos);
		navigation.reset({ index: 0, routes: [{ name: "Plovan" }] });
	}
	return (
		<TodoPage noArrow>
			<View style={styles.deleted}>
				<MyText fs={20} style={{ textAlign: "center" }}>
					{plovanText(
						"ui:this_item_has_been_deleted_aaea8ab812",
						"This item has been deleted.",
					)}
				</MyText>
				<MyButton onPress={leave}>
					{plovanText("ui:go_back_6aadac2f2b", "Go back")}
				</MyButton>
			</View>
		</TodoPage>
	);
}

/**
 * The area below the card grows into the height that is left and sets its content at the bottom.
 * With a tall card nothing is left to fill, and the page scrolls.
 */
const styles = StyleSheet.create({
	below: {
		alignItems: "center",
		flexGrow: 1,
		justifyContent: "flex-end",
		paddingHorizontal: 32,
		paddingTop: 16,
	},
	// White alone is lost in the pale clouds. The width keeps clear of the trash button:
	// in a browser a single line ignores its margins.
	caption: {
		backgroundColor: "rgba(52, 48, 96, 0.75)",
		borderRadius: 16,
		marginTop: 6,
		maxWidth: "62%",
		overflow: "hidden",
		paddingHorizontal: 14,
		textAlign: "center",
	},
	deleted: {
		alignItems: "center",
		flex: 1,
		gap: 24,
		justifyContent: "center",
		padding: 24,
	},
});

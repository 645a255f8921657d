import { useEffect } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Animated, {
	interpolateColor,
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import Sortable from "react-native-sortables";
import type { Pet } from "#/data/pet";
import { plovanText } from "#/i18n";
import type { TodoItem } from "#/state/wellness";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { smDarkColor } from "#/ui/theme";
import { isCrossedOut, toggleTodo } from "./todoItems";
import { moveTodo } from "./todoList";
import { CrossOutButton, ReminderTime, TodoBell } from "./todoMarks";

/**
 * The list's grid waits this long too before it lifts a row, so both must share one figure: 250 ms
 * below and the browser's 50 make 300.
 */
export const LIFT_AFTER_MS = 300;

type KeyPress = { key: string; altKey: boolean; preventDefault: () => void };

/** Moving a row without dragging: a screen reader's actions, or Alt with an arrow key. */
const waysToMove = (id: string) => ({
	accessibilityActions: [
		{ name: "up", label: plovanText("ui:move_up_c66feb5eb8", "Move up") },
		{ name: "down", label: plovanText("ui:move_down_40bb50da16", "Move down") },
	],
	onAccessibilityAction: (event: { nativeEvent: { actionName: string } }) =>
		moveTodo(id, event.nativeEvent.actionName === "up" ? -1 : 1),
	"aria-keyshortcuts": "Alt+ArrowUp Alt+ArrowDown",
	onKeyDown(event: KeyPress) {
		// Without Alt the key goes on to the button, so Enter still presses it.
		if (!event.altKey || !/^Arrow(Up|Down)$/.test(event.key)) return;
		event.preventDefault();
		moveTodo(id, event.key === "ArrowUp" ? -1 : 1);
	},
	// A browser would else take the drop for a press. It counts 50 ms more than this.
	delayLongPress: LIFT_AFTER_MS - 50,
	// Empty, yet needed: with a long-press handler in place, Pressable sends no `onPress` once a
	// long hold ends, so a drop doesn't open the editor.
	onLongPress() {},
});

export function TodoItemCell({ todo, pet }: { todo: TodoItem; pet?: Pet }) {
	const navigation = useNavigation();
	const isCrossed = isCrossedOut(todo.crossedOutAt);
	// Starts at its end value, so a row that mounts crossed out has its colour at once, and a
	// later change fades.
	const green = useSharedValue(isCrossed ? 1 : 0);
	useEffect(() => {
		green.value = withTiming(isCrossed ? 1 : 0, { duration: 300 });
	}, [green, isCrossed]);
	const fading = useAnimatedStyle(() => ({
		backgroundColor: interpolateColor(
			green.value,
			[0, 1],
			["#fff", smDarkColor],
		),
	}));

	// A crossed row can't be dragged and gets none of `waysToMove`, in line with `moveTodo`, which
	// moves open to-dos alone. The ring lies outside the handle, so a press on it doesn't open the
	// editor.
	return (
		<Animated.View style={[styles.row, fading]}>
			<Sortable.Handle
				mode={isCrossed ? "fixed-order" : "draggable"}
				style={{ flex: 1 }}
			>
				<Pressable
					role="button"
					{...(!isCrossed && waysToMove(todo.id))}
					onPress={() => {
						tapFeedback();
						navigation.navigate("EditTodo", { todoId: todo.id });
					}}
					style={styles.body}
				>
					{pet && <PetSprite pet={pet} size={40} />}
					<View style={{ flex: 1 }}>
						{!!todo.text && <MyText white={isCrossed}>{todo.text}</MyText>}
						<View style={styles.details}>
							{todo.dailyRecurring && (
								<MyLabel white={isCrossed} style={{ marginRight: 4 }}>
									{plovanText("ui:daily_b36c2611dc", "Daily")}
								</MyLabel>
							)}
							{!!todo.remindAt && (
								<>
									<TodoBell
										todo={todo}
										size={12}
										color={isCrossed ? "#fff" : undefined}
									/>
									<ReminderTime todo={todo} white={isCrossed} />
								</>
							)}
						</View>
					</View>
				</Pressable>
			</Sortable.Handle>
			<CrossOutButton
				todo={todo}
				tickColor="#fff"
				onPress={() => {
					tapFeedback();
					toggleTodo(todo.id);
				}}
			/>
		</Animated.View>
	);
}

const styles = StyleSheet.create({
	row: { borderRadius: 16, flexDirection: "row" },
	body: {
		alignItems: "center",
		flexDirection: "row",
		gap: 10,
		minHeight: 60,
		paddingLeft: 12,
		paddingVertical: 10,
		userSelect: "none",
	},
	details: { alignItems: "center", flexDirection: "row", gap: 4 },
});

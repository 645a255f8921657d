/*
 * Shows the to-dos as a list that can be sorted by dragging, with a button that adds one. The
 * store's to-dos pass through `listedTodos`, which groups them, and then through a cut that keeps
 * the number of drawn rows small. A drop goes the other way: the grid's new order is joined with
 * the rows not yet drawn and stored by `reorderTodos`, which brings the list round again. The pets
 * beside the rows are read once, when the screen opens.
 */
import { useCallback, useMemo, useState } from "react";
import {
	type NativeScrollEvent,
	type NativeSyntheticEvent,
	StyleSheet,
	View,
} from "react-native";
import Animated, { useAnimatedRef } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import Sortable from "react-native-sortables";
import { JournalHeader } from "#/components/journal/JournalHeader";
import { plovanText } from "#/i18n";
import { usePetStore } from "#/state/pets";
import { type TodoItem, useWellnessStore } from "#/state/wellness";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useCovered, useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { LIFT_AFTER_MS, TodoItemCell } from "./TodoItemCell";
import { CornerButton, TodoPage } from "./TodoPage";
import {
	candidatePets,
	createTodo,
	listedTodos,
	reorderTodos,
} from "./todoList";
import { useMinute } from "./useMinute";

/** Drawn at first, and again whenever the end comes near: after years there are hundreds. */
const ROWS_AT_ONCE = 40;
const NEAR_THE_END = 1500;

function petsAtOpening() {
	const { pets } = usePetStore.getState();
	return {
		byId: new Map(pets.map((pet) => [pet.id, pet])),
		candidates: candidatePets(pets),
	};
}

export function TodoListScreen() {
	const navigation = useNavigation();
	const isCovered = useCovered();
	const { bottom } = useSafeAreaInsets();
	const padding = useBottomListPadding();
	const scroller = useAnimatedRef<Animated.ScrollView>();
	// The function itself is passed, not its result, so the store is read on the first render
	// alone. `pets` then stays the same object and gives the grid no cause to redraw. A pet that
	// arrives later is missing from the map until the screen mounts anew.
	const [pets] = useState(petsAtOpening);
	const minute = useMinute();
	const todos = useWellnessStore((wellness) => wellness.todos);
	// biome-ignore lint/correctness/useExhaustiveDependencies: midnight regroups the rows
	const rows = useMemo(() => listedTodos(todos), [todos, minute]);
	// biome-ignore lint/correctness/useExhaustiveDependencies: the grid redraws its rows for a new function
	const renderRow = useCallback(
		({ item }: { item: TodoItem }) => (
			<TodoItemCell todo={item} pet={pets.byId.get(item.petId ?? "")} />
		),
		[pets, minute],
	);
	const [drawn, setDrawn] = useState(ROWS_AT_ONCE);
	const drawnRows = useMemo(() => rows.slice(0, drawn), [rows, drawn]);
	function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
		const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
		const end = contentOffset.y + layoutMeasurement.height;
		const isNear = contentSize.height - end < NEAR_THE_END;
		// With content 4000 high, a window of 700 and an offset of 1900, the end is at 2600 and
		// 1400 remain, so 40 more rows are drawn. Several scroll events before the next render all
		// set the same number, so they add one step together. The second test ends the growth once
		// all rows are drawn.
		if (isNear && drawn < rows.length) setDrawn(drawn + ROWS_AT_ONCE);
	}
	// `createTodo` stores a to-do at the press, before the editor opens, so a second press on the
	// way there would leave another blank one.
	const add = usePressOnce(
		() => {
			tapFeedback();
			navigation.navigate("EditTodo", { todoId: createTodo(pets.candidates) });
		},
		{ releaseOnFocus: true },
	);

	// On a drop, the undrawn rows must be added to the ids. `reorderTodos` puts any to-do it isn't
	// told of first, so with 100 rows and 40 drawn, the other 60 would jump to the top. Sorting is
	// off while another screen covers this one.
	return (
		<TodoPage>
			<JournalHeader />
			<View style={[styles.panel, { marginBottom: bottom + 12 }]}>
				<Animated.ScrollView
					ref={scroller}
					onScroll={onScroll}
					showsVerticalScrollIndicator={false}
					contentContainerStyle={[styles.list, padding]}
				>
					{rows.length === 0 && (
						<MyText style={styles.empty}>
							{plovanText(
								"ui:nothing_to_do_yet_small_a2150d94c9",
								"Nothing to do yet. Small things count: a glass of water, an open window.",
							)}
						</MyText>
					)}
					<Sortable.Grid
						data={drawnRows}
						renderItem={renderRow}
						rowGap={8}
						customHandle
						sortEnabled={!isCovered}
						dragActivationDelay={LIFT_AFTER_MS}
						activeItemScale={1.025}
						inactiveItemOpacity={0.8}
						enableActiveItemSnap={false}
						overDrag="vertical"
						scrollableRef={scroller}
						onDragEnd={({ data }) =>
							reorderTodos([...data, ...rows.slice(drawn)].map(({ id }) => id))
						}
					/>
				</Animated.ScrollView>
			</View>
			<CornerButton
				icon="plus"
				label={plovanText("ui:add_a_to_do_386111dde6", "Add a to-do")}
				onPress={add}
			/>
		</TodoPage>
	);
}

const styles = StyleSheet.create({
	panel: {
		backgroundColor: "rgba(255, 255, 255, 0.5)",
		borderRadius: 24,
		flex: 1,
		marginHorizontal: 12,
		marginTop: 12,
		overflow: "hidden",
	},
	list: { paddingHorizontal: 10, paddingTop: 10 },
	empty: { marginHorizontal: 24, marginTop: 48, textAlign: "center" },
});

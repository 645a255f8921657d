/*
 * Draws a pet's moves as a grid of two columns, with a diamond-shaped edit button over the point
 * where the cells meet. `fillGridArrayAndPlus` turns the moves into cells, `draw` gives each its
 * content, and one cell also carries the button. Presses lead to the move list or to a move's
 * card; nothing is changed here.
 */
import { StyleSheet, View, type ViewStyle } from "react-native";
import type { Pet, PetMove } from "#/data/pet";
import { plovanText } from "#/i18n";
import { BouncyExclamation } from "#/ui/badges/BouncyExclamation";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { skevTheme } from "#/ui/theme";
import { ChunkyCard } from "../../ChunkyCard";
import { MOVESET_SIZE } from "../../moveset";

/**
 * The two words double as React keys, which works because a grid holds at most one of each.
 */
type Cell = PetMove | "add" | "blank";

const DIAMOND = 66;
/**
 * The button's position is computed from this gap too, so changing it moves both together.
 */
const ROW_GAP = DIAMOND / 2;
/** Keeps the diamond off the names of the lower cards, whose banners reach into the gap. */
const LIFT = 12;

/** The moves, a place for one more, and a blank that fills the last row of two. */
export function fillGridArrayAndPlus(
	moves: readonly PetMove[],
	_columns = 2,
): Cell[] {
	// With a MOVESET_SIZE of 4, no moves give add and blank, one gives the move and add, two give
	// both moves, add and blank, and three give the moves and add. Four moves fill the grid alone.
	const cells: Cell[] = [...moves];
	if (moves.length < MOVESET_SIZE) cells.push("add");
	if (moves.length === 0 || moves.length === 2) cells.push("blank");
	return cells;
}

/** From the cell at this position to just above the point where the four cells meet. */
export const getEditMovesPosition = (idx: number): ViewStyle => ({
	[idx < 2 ? "bottom" : "top"]:
		(idx < 2 ? LIFT : -LIFT) - (DIAMOND + ROW_GAP) / 2,
	[idx % 2 === 0 ? "right" : "left"]: -DIAMOND / 2,
});

/**
 * The position is relative to the cell `idx`, so this must be rendered inside that cell. In the
 * top row `bottom` is 12 - 49.5 = -37.5, in the lower row `top` is -12 - 49.5 = -61.5; both put
 * the centre 12 above the middle of the gap.
 */
export function EditMovesButton({
	idx,
	petId,
}: {
	idx: number;
	petId: string;
}) {
	const navigation = useNavigation();
	return (
		<Touchable
			onPress={() => {
				tapFeedback({ subtle: true });
				navigation.navigate("PetMoveList", { petId });
			}}
			style={[styles.edit, getEditMovesPosition(idx)]}
		>
			<View style={styles.diamond} />
			<MyText
				fs={16}
				numberOfLines={1}
				adjustsFontSizeToFit
				style={styles.editText}
			>
				{plovanText("ui:edit_464c4ffd01", "Edit")}
			</MyText>
		</Touchable>
	);
}

/** A pet's moves, two by two. `showAlert` marks the free place. */
export function MoveGrid({ pet, showAlert }: { pet: Pet; showAlert: boolean }) {
	const navigation = useNavigation();
	// Half the width less 32 leaves room for the card's margins of 14 on both sides. A width of
	// 320 gives 128, and from 364 on the size stays at 150.
	const size = Math.min(useViewDimensions().width / 2 - 32, 150);
	const moves = pet.moves ?? [];
	const petId = pet.id;
	// The button hangs on the free place, or on the last move when the set is full. With two moves
	// that is cell 2, with a full set of four it is cell 3. A blank may follow, but it draws
	// nothing that could cover the button.
	const editAt = Math.min(moves.length, MOVESET_SIZE - 1);

	function draw(cell: Cell) {
		// The blank still takes half a row, which keeps the add button in the left column.
		if (cell === "blank") return null;
		if (cell === "add") {
			return (
				<Touchable
					label={plovanText("ui:add_a_move_81149abb02", "Add a move")}
					onPress={() => navigation.navigate("PetMoveList", { petId })}
					style={[styles.add, { height: size, width: size }]}
				>
					<Icon name="plus" size={48} color={skevTheme.secondaryTextColor} />
					{showAlert && (
						<View testID="skill-points" style={styles.alert}>
							<BouncyExclamation bold />
						</View>
					)}
				</Touchable>
			);
		}
		// Fields of the pet's unlock entry win over those of the move. If the map or the entry is
		// missing, the spread adds nothing.
		const { skillId } = cell;
		return (
			<ChunkyCard
				move={{ ...cell, ...pet.skillUnlockMap?.[skillId] }}
				size={size}
				noDragons
				onPress={() =>
					navigation.navigate("MoveCardModal", {
						skillId,
						petId,
						hideRemove: true,
					})
				}
			/>
		);
	}

	return (
		<View style={styles.grid}>
			{fillGridArrayAndPlus(moves).map((cell, idx) => (
				<View
					key={typeof cell === "string" ? cell : cell.skillId}
					pointerEvents="box-none"
					style={[
						styles.cell,
						{ alignItems: idx % 2 === 0 ? "flex-end" : "flex-start" },
					]}
				>
					<FadeIn delay={100 * idx} duration={300} style={styles.card}>
						{draw(cell)}
					</FadeIn>
					{idx === editAt && <EditMovesButton idx={idx} petId={petId} />}
				</View>
			))}
		</View>
	);
}

/**
 * `as const` keeps the literal types; as plain strings these values wouldn't fit the style types.
 */
const centred = { alignItems: "center", justifyContent: "center" } as const;

/**
 * The square is inset by 5, so it is 56 wide before it is turned. It is a separate view behind the
 * label, because a rotation on the button would turn the text as well.
 */
const styles = StyleSheet.create({
	grid: { flexDirection: "row", flexWrap: "wrap", rowGap: ROW_GAP },
	cell: { width: "50%" },
	card: { marginHorizontal: 14 },
	add: { ...centred, backgroundColor: skevTheme.cardBg, borderRadius: 16 },
	alert: { position: "absolute", right: 12, top: 12 },
	edit: { ...centred, height: DIAMOND, position: "absolute", width: DIAMOND },
	editText: { color: skevTheme.selected, maxWidth: DIAMOND - 6 },
	diamond: {
		backgroundColor: "#E9E9F8",
		borderColor: skevTheme.secondaryTextColor,
		borderRadius: 12,
		borderWidth: 3,
		inset: 5,
		position: "absolute",
		transform: [{ rotate: "45deg" }],
	},
});

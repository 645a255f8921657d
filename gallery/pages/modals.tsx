/*
 * Opens the app's modals from buttons, each with sample parameters. A press passes a route name
 * and a plain object to the navigation, and the modal draws itself from that object alone, so the
 * page keeps no state and gets no answer back.
 */
import { PetElement } from "#/data/elements";
import { ItemId } from "#/data/itemIds";
import { MyButton } from "#/ui/buttons/MyButton";
import { useNavigation } from "#/ui/navigation/navigation";
import { Shelf, say } from "../shelf";

/**
 * The three alerts use the same route and differ in their parameters: text only, text with an
 * element, and an item without a description.
 */
export default function Modals() {
	// The hook has to run here in the component body; the handlers below only use the object it
	// returned.
	const nav = useNavigation();
	// Shared by the alerts and the question, so one wording serves them all.
	const title = say("Clarity", "Klarheit", "明晰さ");
	const desc = say(
		"How well a pet knows what it feels. It grows with every talk.",
		"Wie gut ein Wesen weiß, was es fühlt. Sie wächst mit jedem Gespräch.",
		"自分の気持ちをどれだけ分かっているか。話すたびに育ちます。",
	);
	// ConfirmModal is told what follows as data, a route with its parameters, and not as a
	// callback. Navigation parameters should be serialisable, which a function is not.
	return (
		<>
			<Shelf name="AlertModal" note="The picture comes from the parameters.">
				<MyButton onPress={() => nav.navigate("AlertModal", { title, desc })}>
					Information
				</MyButton>
				<MyButton
					onPress={() =>
						nav.navigate("AlertModal", {
							title,
							desc,
							element: PetElement.Water,
						})
					}
				>
					Element
				</MyButton>
				<MyButton
					onPress={() =>
						nav.navigate("AlertModal", {
							title,
							itemId: ItemId["Maroon ribbon scarf"],
						})
					}
				>
					Item
				</MyButton>
			</Shelf>
			<Shelf name="BattleTooltipModal">
				<MyButton
					onPress={() =>
						nav.navigate("BattleTooltipModal", {
							tooltips: [{ type: "priority" }, 1, 9],
						})
					}
				>
					Notes of a move
				</MyButton>
			</Shelf>
			<Shelf name="TodoCompleteModal">
				<MyButton
					onPress={() =>
						nav.navigate("TodoCompleteModal", {
							petId: "",
							title: say("Well done!", "Gut gemacht!", "よくできました！"),
							points: 10,
						})
					}
				>
					A to-do is done
				</MyButton>
			</Shelf>
			<Shelf name="ConfirmModal">
				<MyButton
					onPress={() =>
						nav.navigate("ConfirmModal", {
							title,
							desc,
							next: { route: "AlertModal", params: { title } },
						})
					}
				>
					A question
				</MyButton>
			</Shelf>
		</>
	);
}

import { useState } from "react";
import { Keyboard } from "react-native";
import type { Pet } from "#/data/pet";
import { plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { usePetStore } from "#/state/pets";
import { confirm } from "#/ui/ask";

/** A pet that is deselected keeps its key, and so its place if it is selected again. */
type Marks = ReadonlyMap<string, boolean>;

const noMarks: Marks = new Map();

const mayLetFavoriteGo = () =>
	confirm({
		title: plovanText("ui:favorite_pet_a126e6d3ae", "Favorite pet"),
		message: plovanText(
			"ui:this_pet_is_favorited_are_4645f2ce6e",
			"This pet is favorited. Are you sure you want to select it to let it go?",
		),
		yes: plovanText("ui:confirm_eebdd24a77", "Confirm"),
		no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
	});

/** The pets chosen to be let go. Any change of the stored pets ends the choosing. */
export function useLetGoSelection(pets: readonly Pet[]) {
	const [state, setState] = useState({ pets, marks: noMarks });
	const marks = state.pets === pets ? state.marks : noMarks;

	function mark(id: string, isSelected: boolean) {
		setState((old) => {
			const next = new Map(old.pets === pets ? old.marks : noMarks);
			next.set(id, isSelected);
			return {
				pets,
				marks: [...next.values()].includes(true) ? next : noMarks,
			};
		});
	}

	async function toggle(pet: Pet, isLongPress: boolean) {
		if (pet.isStarter) {
			return showAlert(
				plovanText(
					"ui:you_cannot_let_go_of_ef488c9e01",
					"You cannot let go of your starter.",
				),
			);
		}
		if (marks.get(pet.id)) return mark(pet.id, false);
		if (pet.favorite && !(await mayLetFavoriteGo())) return;
		if (usePetStore.getState().pets !== pets) return;
		if (isLongPress) Keyboard.dismiss();
		mark(pet.id, true);
	}

	return {
		marks,
		ids: [...marks.keys()].filter((id) => marks.get(id)),
		toggle,
		clear: () => setState({ pets, marks: noMarks }),
	};
}

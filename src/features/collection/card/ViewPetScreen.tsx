import { memo, useState } from "react";
import { Keyboard, View } from "react-native";
import type { Pet } from "#/data/pet";
import { useOwnedPet } from "#/game/pets/petRecords";
import { usePlovanLanguage } from "#/i18n";
import { isAndroid } from "#/platform/build";
import { usePetStore } from "#/state/pets";
import { petColors } from "#/ui/backgrounds/petColors";
import { useInterval } from "#/ui/hooks/timers";
import { Swiper } from "#/ui/layout/Swiper";
import { useRouteParams } from "#/ui/navigation/navigation";
import { lightTheme } from "#/ui/theme";
import { sortAndFilterPets, sortInfoOf } from "../list/sortAndFilterPets";
import { ViewPetCard } from "./ViewPetCard";

/** Follows its pet's record; a pet that leaves keeps its page, as it was at the opening. */
const PetPage = memo(function PetPage(props: { pet: Pet; isFirst: boolean }) {
	usePlovanLanguage();
	const live = useOwnedPet(props.pet.id);
	return (
		<ViewPetCard
			pet={live ?? props.pet}
			isGone={!live}
			animateEnter={props.isFirst}
		/>
	);
});

/** Pages through the pets in the order that the list had when it opened. */
export function ViewPetScreen() {
	const { petId, filter } = useRouteParams("ViewPet");
	const [pages] = useState(() => {
		const store = usePetStore.getState();
		return sortAndFilterPets({
			pets: store.pets,
			filter,
			sortInfo: sortInfoOf(store),
		});
	});
	// On Android an open keyboard would have the pages measured too short.
	const [waitsForKeyboard, setWaiting] = useState(
		() => isAndroid && Keyboard.isVisible(),
	);
	useInterval(
		() => setWaiting(Keyboard.isVisible()),
		waitsForKeyboard ? 100 : null,
	);

	const start = pages.findIndex(({ id }) => id === petId);
	const first = pages[start];
	const backgroundColor = first ? petColors(first).bgColor : lightTheme.pageBg;
	return (
		<View style={{ backgroundColor, flex: 1 }}>
			{!waitsForKeyboard && (
				<Swiper
					data={pages}
					initialIdx={start}
					onRender={(pet) => (
						<PetPage key={pet.id} pet={pet} isFirst={pet === first} />
					)}
				/>
			)}
		</View>
	);
}

import type { Pet } from "#/data/pet";
import { useMainStore } from "#/state/main";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { useNavigation } from "#/ui/navigation/navigation";
import { ViewNimbrelsScreen } from "./ViewNimbrelsScreen";

export function SwapBuddyScreen() {
	const navigation = useNavigation();
	const pick = usePressOnce((pet: Pet) => {
		useMainStore.getState().set({ buddyId: pet.id });
		navigation.goBack();
	});
	return <ViewNimbrelsScreen onPick={pick} />;
}

import { useNavigation } from "#/ui/navigation/navigation";

/** Leaves for the choice of challengers, with the world under it. */
export function useLeaveBattle() {
	const navigation = useNavigation();
	return () =>
		navigation.reset({
			index: 1,
			routes: [{ name: "Plovan" }, { name: "ChooseChallenger" }],
		});
}

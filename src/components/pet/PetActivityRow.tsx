/*
 * Lays the care actions out as a row of buttons in the pet's tint. Labels, icons and handlers come
 * from careActions; only the meme entry is altered, so that its first press also records the visit
 * in the general store. That record and the tutorial's progress decide whether an exclamation mark
 * hangs on it.
 */
import { View } from "react-native";
import { TutProgress } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { BouncyExclamation } from "#/ui/badges/BouncyExclamation";
import { Touchable } from "#/ui/buttons/Touchable";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyLabel } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { careActions, type PetAction } from "./careActions";
import { usePetTint } from "./petTheme";

function Entry(props: PetAction & { tint: string; isNew?: boolean }) {
	const { label, Icon, onPress, tint, isNew } = props;
	return (
		<Touchable
			onPress={onPress}
			style={[tw("items-center px-2 py-1"), { gap: 4, minWidth: 60 }]}
		>
			<MyLabel style={{ color: tint }}>{label}</MyLabel>
			<Icon width={40} height={40} fill={tint} />
			{isNew && (
				<View style={{ position: "absolute", right: -8, top: -10 }}>
					<BouncyExclamation bold />
				</View>
			)}
		</Touchable>
	);
}

/** Cuddle, feed, dress and meme, side by side. */
export function PetActivityRow({ pet }: { pet: Pet }) {
	const tint = usePetTint(pet);
	const { cuddle, feed, dress, meme } = careActions(pet, useNavigation());
	const isTutorialDone = useMainStore(
		({ tutProgress }) => tutProgress === TutProgress.done,
	);
	const knowsMemes = useGeneralStore(({ hasVisited }) => hasVisited.memeScreen);

	// The visit is recorded even while the tutorial runs, so a press made then means that the mark
	// does not show afterwards. The state is read at the press, and spreading hasVisited keeps the
	// flags of the other screens.
	function openMemeMaker() {
		const { hasVisited, set } = useGeneralStore.getState();
		if (!hasVisited.memeScreen) {
			set({ hasVisited: { ...hasVisited, memeScreen: true } });
		}
		meme.onPress();
	}

	// For the meme entry, onPress must follow the spread, or the plain handler would win and the
	// visit would go unrecorded.
	return (
		<View style={[tw("flex-row w-full"), { justifyContent: "space-evenly" }]}>
			<Entry {...cuddle} tint={tint} />
			<Entry {...feed} tint={tint} />
			<Entry {...dress} tint={tint} />
			<Entry
				{...meme}
				tint={tint}
				onPress={openMemeMaker}
				isNew={isTutorialDone && !knowsMemes}
			/>
		</View>
	);
}

/*
 * Shows the pet, a title and a bar that fills up to the player's present xp. The screen changes no
 * store: it works out where the bar starts and ends, then animates a shared value between the two,
 * which the progress bar draws.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { useOwnedPet } from "#/game/pets/petRecords";
import { renderPlovanMessage } from "#/i18n";
import { useWellnessStore } from "#/state/wellness";
import { TodoProgressBar } from "#/ui/layout/ProgressBar";
import { useRouteParams } from "#/ui/navigation/navigation";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import { InfoPicture } from "./InfoPicture";
import { DismissHint, IconCard, Scrim } from "./ModalFrame";

/** Cheers for a crossed-out to-do that earned points. */
export function TodoCompleteModalScreen() {
	const { petId, title, points } = useRouteParams("TodoCompleteModal");
	const pet = useOwnedPet(petId);
	// With 40 xp after earning 15, the bar runs from 25 to 40; with 4 xp after earning 10, from 0
	// to 4. The state below keeps the first result, so later xp changes do not move the goal.
	const xp = useWellnessStore((state) => state.xp);
	// The points are in the store already. Only the way there is shown; after a new level it begins at 0.
	const [earned] = useState({
		from: Math.max(0, xp - points),
		to: Math.min(100, xp),
	});
	const prog = useSharedValue(earned.from);
	// `earned` keeps its identity across renders, so a redraw does not start the animation again.
	useEffect(() => {
		prog.value = withDelay(500, withTiming(earned.to, { duration: 500 }));
	}, [prog, earned]);

	return (
		<Scrim darkness={0.7}>
			<IconCard
				icon={pet ? <PetSprite pet={pet} size={100} /> : <InfoPicture />}
				style={{ maxWidth: 250 + 48 }}
			>
				{title && (
					<MyText style={{ textAlign: "center" }}>
						{renderPlovanMessage(title)}
					</MyText>
				)}
				<View style={{ marginTop: 12 }}>
					<TodoProgressBar prog={prog} />
				</View>
			</IconCard>
			<DismissHint delay={500} />
		</Scrim>
	);
}

/*
 * Shows what an interaction with a pet brings, then writes it and moves on when the button is
 * pressed. The cards come from an outcome read at mount, while the press reads a second outcome
 * from the same route params, so what is written fits the stores at that moment. The writes come
 * before the navigation, and the outcome's `next` decides between the root, two screens back and a
 * named route.
 */
import { useState } from "react";
import { usePetTint } from "#/components/pet/petTheme";
import { RewardCards } from "#/components/reward/RewardCards";
import { getPetDisplayName, getSpeciesName, plovanText } from "#/i18n";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { PetPage } from "../PetPage";
import { PetPortrait } from "../PetPortrait";
import { applyOutcome, readOutcome } from "./applyOutcome";
import { ChangeYourMind, Farewell } from "./Farewell";

/** Where every interaction with a pet ends. Nothing is written before its button is pressed. */
export function RewardScreen() {
	const navigation = useNavigation();
	const params = useRouteParams("Reward");
	const { pet, state, fastCatch } = params;
	const color = usePetTint(pet);
	// Read once, or the cards would change under the leaving screen when they are paid.
	const [{ cards, startingPet, endingPet }] = useState(() =>
		readOutcome(params),
	);
	const isKept = state === "keep";
	// True for the three let-go states, which get the farewell and the way to change one's mind
	// instead of the portrait.
	const isLeaving = !isKept && state !== "already-own";
	const value1 = getPetDisplayName(pet);

	// A double press counts once. For a kept pet the press is freed on focus, because going back
	// from the screens that follow lands here and Done has to work again.
	const claim = usePressOnce(
		() => {
			tapFeedback();
			// If the pet to keep is owned by now, this outcome has no `writes`, so nothing is paid
			// again and just the navigation happens.
			const outcome = readOutcome(params);
			applyOutcome(outcome);
			const { next } = outcome;
			// "belowCard" closes two screens: this one and the pet's card under it.
			if (next === "world") navigation.popToTop();
			else if (next === "belowCard") navigation.pop(2);
			else
				navigation.dispatch({
					type: "NAVIGATE",
					payload: { name: next.route, params: next.params },
				});
		},
		{ releaseOnFocus: isKept },
	);

	return (
		<PetPage
			pet={pet}
			squeeze
			controls={isLeaving && <ChangeYourMind />}
			button={
				<DoneButton
					onPress={claim}
					text={isKept ? undefined : plovanText("ui:claim_4ca41db028", "Claim")}
				/>
			}
		>
			{isLeaving ? (
				<Farewell
					pet={pet}
					words={plovanText(
						"ui:thanks_for_taking_care_of_0e0a130690",
						'"Thanks for taking care of me" - {{value1}}',
						{ value1 },
					)}
				/>
			) : (
				<PetPortrait pet={pet} />
			)}
			{isKept && (
				<MyText fs={16} style={{ color, marginTop: 12, textAlign: "center" }}>
					{fastCatch
						? plovanText(
								"ui:friends_at_first_sight_3c3728532f",
								"Friends at first sight!",
							)
						: plovanText(
								"ui:will_be_visiting_your_plovan_2120a92484",
								"{{value1}} will be visiting your plovan again.",
								{ value1 },
							)}
				</MyText>
			)}
			<RewardCards
				rewardCards={cards}
				species={getSpeciesName(pet.speciesId)}
				{...{ pet, startingPet, endingPet }}
			/>
		</PetPage>
	);
}

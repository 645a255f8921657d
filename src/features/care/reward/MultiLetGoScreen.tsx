/*
 * Says goodbye to several pets at once and shows the reward cards for them. One pet speaks for the
 * group, and the cards are worked out from the ids as the screen opens. The letting go itself
 * waits for Claim, which is why the way back can be a plain step back.
 */
import { useState } from "react";
import { RewardCards } from "#/components/reward/RewardCards";
import { genWildPet } from "#/data/genWildPet";
import { readOwnedPet } from "#/game/pets/petRecords";
import { getSpeciesName, plovanText } from "#/i18n";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PetPage } from "../PetPage";
import { ChangeYourMind, Farewell } from "./Farewell";
import { letPetsGo, partingOfOwned } from "./parting";

/** The one that says goodbye for all. */
const speakerOf = ([first, second]: readonly string[]) =>
	readOwnedPet(first) ?? readOwnedPet(second) ?? genWildPet();

export function MultiLetGoScreen() {
	const navigation = useNavigation();
	const { ids } = useRouteParams("MultiLetGoReward");
	// Kept in state so that the speaker stays the same. The first id is tried, then the second,
	// then a generated pet, and that last one could differ on each render.
	const [pet] = useState(() => speakerOf(ids));
	// Worked out once, so later renders show the same cards.
	const [{ cards }] = useState(() => partingOfOwned(ids));
	// The only place here that lets the pets go, and it does so before leaving the screen.
	const claim = usePressOnce(() => {
		tapFeedback();
		letPetsGo(ids);
		navigation.goBack();
	});
	return (
		<PetPage
			pet={pet}
			squeeze
			controls={<ChangeYourMind />}
			button={
				<DoneButton
					onPress={claim}
					text={plovanText("ui:claim_4ca41db028", "Claim")}
				/>
			}
		>
			<Farewell
				pet={pet}
				words={plovanText(
					"ui:thanks_for_taking_care_of_fc8149d086",
					'"Thanks for taking care of us"',
				)}
			/>
			<RewardCards
				rewardCards={cards}
				pet={pet}
				species={getSpeciesName(pet.speciesId)}
			/>
		</PetPage>
	);
}

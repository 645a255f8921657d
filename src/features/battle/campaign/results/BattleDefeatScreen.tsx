/*
 * Shows the outcome of a lost battle: one pet with a remark, and a row of gains for each entry.
 * Gains and remark are worked out on mount and kept in state, so the amounts on screen are the
 * ones the button pays. The press pays first and then resets navigation to the challengers.
 */
import { useEffect, useState } from "react";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { ShopHeader } from "#/ui/text/ShopHeader";
import { tw } from "#/ui/tw";
import { readBattlePets } from "../runs/battlePets";
import { resetToChallengers } from "../runs/resetToChallengers";
import { Caption } from "./Caption";
import { chooseDefeatRemark } from "./defeatRemarks";
import { GainRows } from "./GainRows";
import { defeatGains, payGains } from "./gains";
import { ResultPage } from "./ResultPage";
import { Speech } from "./Speech";

export function BattleDefeatScreen() {
	const params = useRouteParams("BattleDefeat");
	const navigation = useNavigation();
	// Kept from mount, because the battle pets could change in the store while the player is still
	// reading the rows.
	const [gains] = useState(() => defeatGains(readBattlePets(), params));
	const [remark] = useState(() => chooseDefeatRemark(params.petIdToShow));
	// Undefined when no gain belongs to petIdToShow; speech and sprite are then left out, but the
	// rows stay.
	const shown = gains.find(({ pet }) => pet.id === params.petIdToShow)?.pet;
	useEffect(() => {
		playSound("defeat");
	}, []);
	// Behind a once-only guard, as a second run would pay the same gains again.
	const goHome = usePressOnce(() => {
		tapFeedback();
		payGains(gains);
		resetToChallengers(navigation);
	});

	return (
		<ResultPage pet={shown} veiled button={<DoneButton onPress={goHome} />}>
			<ShopHeader>{plovanText("ui:defeat_054dda0f8d", "DEFEAT")}</ShopHeader>
			{shown && (
				<>
					<Speech>{renderPlovanMessage(remark)}</Speech>
					<PetSprite pet={shown} size={120} bounce underText />
				</>
			)}
			<Caption fs={12} style={[tw("mt-3"), { maxWidth: 228 }]}>
				{plovanText(
					"ui:your_pets_head_home_after_ff1d9c8347",
					"Your pets head home after a long day of adventure.",
				)}
			</Caption>
			<GainRows gains={gains} />
		</ResultPage>
	);
}

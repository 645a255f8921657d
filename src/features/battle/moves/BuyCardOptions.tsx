/*
 * Offers one price in two currencies and reports a purchase through `onBuy`. Points are settled at
 * the press, while gems go through a question first. Nothing here takes points off the pet or
 * unlocks the card.
 */
import { View } from "react-native";
import type { Pet } from "#/data/pet";
import { inGems } from "#/data/prices";
import { buyAfterAsking } from "#/game/money/buyAfterAsking";
import { alertNotEnoughZg } from "#/game/money/notEnough";
import { getPetDisplayName, plovanPlural, plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { ZoltGemIcon } from "#/ui/currency";
import { tapFeedback } from "#/ui/sound/tapFeedback";

/** The two ways to pay. `onBuy` gets the skill points to spend, or 0 once the gems are paid. */
export function BuyCardOptions(props: {
	pet: Pet;
	price: number;
	/**
	 * Used on the gem path alone, where the player is asked before paying.
	 */
	isForSale: () => boolean;
	onBuy: (pointsSpent: number) => void;
}) {
	const { pet, price, isForSale, onBuy } = props;
	// `price` counts skill points. The gem amount is worked out once, so the button, the question
	// and the charge agree.
	const gems = inGems(price);

	function payPoints() {
		tapFeedback();
		// Having exactly the price is enough: 3 points buy a card for 3. Missing points count as
		// 0.
		if (price <= (pet.skillPoints ?? 0)) return onBuy(price);
		showAlert(
			plovanText(
				"ui:does_not_have_enough_skill_1e96e37529",
				"{{value1}} does not have enough skill points.",
				{ value1: getPetDisplayName(pet) },
			),
		);
	}
	function payGems() {
		tapFeedback();
		void buyAfterAsking({
			price: { zg: gems },
			message: plovanPlural(
				"ui:battle_unlock_gem_count",
				"Unlock for {{count}} gem?",
				"Unlock for {{count}} gems?",
				gems,
			),
			isForSale,
			// The gems are the payment here, so no skill points are to be spent.
			receive: () => onBuy(0),
			tellTooDear: alertNotEnoughZg,
		});
	}

	return (
		<View style={{ gap: 10, minWidth: 200 }}>
			<ActionButton buttonType="Additive" onPress={payPoints}>
				{plovanPlural(
					"ui:battle_skill_point_count",
					"{{count}} skill point",
					"{{count}} skill points",
					price,
				)}
			</ActionButton>
			<ActionButton
				buttonType="Fresh"
				leftIcon={<ZoltGemIcon />}
				onPress={payGems}
			>
				{plovanPlural(
					"ui:battle_or_gem_count",
					"Or {{count}} gem",
					"Or {{count}} gems",
					gems,
				)}
			</ActionButton>
		</View>
	);
}

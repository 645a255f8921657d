import { View } from "react-native";
import type { Pet } from "#/data/pet";
import { canAfford } from "#/game/money/paying";
import { getPetDisplayName, plovanPlural, plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { confirm } from "#/ui/ask";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { ZoltGemIcon } from "#/ui/currency";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { inGems } from "./cardPrices";

function hasGems(zg: number): boolean {
	if (canAfford({ zg })) return true;
	showAlert(
		plovanText("ui:not_enough_zolt_gems_2bba6092ef", "Not enough zolt gems."),
		"",
		[{ text: plovanText("ui:cancel_19766ed6cc", "Cancel") }],
	);
	return false;
}

const confirmGems = (count: number) =>
	confirm({
		title: plovanText("ui:confirm_eebdd24a77", "Confirm"),
		message: plovanPlural(
			"ui:battle_unlock_gem_count",
			"Unlock for {{count}} gem?",
			"Unlock for {{count}} gems?",
			count,
		),
		no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
		yes: plovanText("ui:unlock_4ac709aa58", "Unlock"),
	});

/** The two ways to pay. `onBuy` does the paying: it gets the skill points to spend, or 0 for gems. */
export function BuyCardOptions(props: {
	pet: Pet;
	price: number;
	onBuy: (pointsSpent: number) => void;
}) {
	const { pet, price, onBuy } = props;
	const gems = inGems(price);

	function payPoints() {
		tapFeedback();
		if (price <= (pet.skillPoints ?? 0)) return onBuy(price);
		showAlert(
			plovanText(
				"ui:does_not_have_enough_skill_1e96e37529",
				"{{value1}} does not have enough skill points.",
				{ value1: getPetDisplayName(pet) },
			),
		);
	}
	async function payGems() {
		tapFeedback();
		// A sync can take gems away while the question is open.
		if (hasGems(gems) && (await confirmGems(gems)) && hasGems(gems)) onBuy(0);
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

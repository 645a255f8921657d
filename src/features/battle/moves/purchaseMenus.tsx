/*
 * Shows the menus in which a player pays for the next step of a move's card. Both exported menus
 * wrap StepMenu, which takes the title and the price from the step, offers the ways to pay and
 * hands the purchase to takeCardStep.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import type { Pet } from "#/data/pet";
import type { SkillId } from "#/data/skillIds";
import { skillMap } from "#/game/battle/skills/registry";
import {
	type PlovanMessage,
	plovanMessage,
	plovanText,
	renderPlovanMessage,
} from "#/i18n";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { MyLabel } from "#/ui/text/MyText";
import { BuyCardOptions } from "./BuyCardOptions";
import { readPetBefore, takeCardStep } from "./buyCard";
import { type CardStep, priceOfStep } from "./cardSteps";

/**
 * Typed as a Record over CardStep, so a new step doesn't compile until it has a title here.
 */
const titles: Record<CardStep, PlovanMessage> = {
	unlock: plovanMessage("ui:unlock_for_19085c6b64", "Unlock for:"),
	upgrade: plovanMessage("ui:upgrade_for_d9ec4f90f7", "Upgrade for:"),
	golden: plovanMessage("ui:golden_for_0e6cb6b7c8", "Golden for:"),
};

interface CardOfPet {
	pet: Pet;
	skillId: SkillId;
}

function StepMenu(
	props: CardOfPet & {
		step: CardStep;
		onBought?: () => void;
		children?: ReactNode;
	},
) {
	const { pet, skillId, step } = props;
	function buy(pointsSpent: number) {
		// takeCardStep can refuse, and then onBought isn't called, so the menu stays open.
		if (takeCardStep(step, pet.id, skillId, pointsSpent)) props.onBought?.();
	}
	return (
		<View style={{ alignItems: "center", gap: 10 }}>
			<MyLabel white fs={12}>
				{renderPlovanMessage(titles[step])}
			</MyLabel>
			<BuyCardOptions
				pet={pet}
				price={priceOfStep(step, skillMap[skillId])}
				isForSale={() => !!readPetBefore(step, pet.id, skillId)}
				onBuy={buy}
			/>
			{props.children}
		</View>
	);
}

export function MoveUnlockMenu(props: CardOfPet) {
	return <StepMenu {...props} step="unlock" />;
}

/**
 * Buying and cancelling both end in onBack. The unlock menu passes no such callback.
 */
export function MoveCardUpgradeOrGoldenMenu({
	golden,
	onBack,
	...card
}: CardOfPet & { golden: boolean; onBack: () => void }) {
	return (
		<StepMenu {...card} step={golden ? "golden" : "upgrade"} onBought={onBack}>
			<ActionButton buttonType="Negative" onPress={onBack}>
				{plovanText("ui:cancel_19766ed6cc", "Cancel")}
			</ActionButton>
		</StepMenu>
	);
}

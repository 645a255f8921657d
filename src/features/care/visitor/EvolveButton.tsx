/*
 * Shows the card for growing a pet by one stage: nothing at the last stage, a locked card below
 * the needed level, otherwise a priced button. A press goes through evolve, which reads the stored
 * pet again and charges for it. The parent hears through onEvolve only after that has succeeded.
 */
import type { EvolveRequest } from "#/components/pet/GrowPetAnimation";
import type { Pet } from "#/data/pet";
import { alertNotEnoughSm } from "#/game/money/notEnough";
import { PlovanRichText, plovanText } from "#/i18n";
import { useMainStore } from "#/state/main";
import { SmText } from "#/ui/currency";
import { Icon } from "#/ui/icons/Icon";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { CardButton } from "./CardButton";
import { evolve, LAST_STAGE, levelToEvolve, priceToEvolve } from "./evolve";

export function EvolveButton(props: {
	pet: Pet;
	onEvolve: (stages: EvolveRequest) => void;
}) {
	const { pet, onEvolve } = props;
	const { stage } = pet;
	const price = priceToEvolve(stage);
	const isAffordable = useMainStore(({ sm }) => sm >= price);
	// The store hook above has to run before these early returns, because hooks must be called in
	// the same order on each render.
	if (stage >= LAST_STAGE) return null;
	// Five levels per stage: at stage 3 a pet of level 14 is locked, and level 15 opens the
	// button.
	if (pet.level < levelToEvolve(stage)) {
		return (
			<CardButton
				disabled
				icon={<Icon name="lock" size={32} />}
				title={plovanText(
					"ui:locked_until_level_03a335d339",
					"Locked until level {{value1}}",
					{ value1: levelToEvolve(stage) },
				)}
			/>
		);
	}

	function onPress() {
		const result = evolve(pet);
		// The third answer, "outdated", matches neither check, so a late second tap passes
		// silently.
		if (result === "evolved") onEvolve({ start: stage, end: stage + 1 });
		if (result === "tooPoor") alertNotEnoughSm();
	}

	return (
		<CardButton
			disabled={!isAffordable}
			onPress={onPress}
			icon={<PetSprite pet={{ ...pet, stage: stage + 1 }} size={50} />}
			title={
				<PlovanRichText
					i18nKey="evolve_0_9163a9f82e"
					defaults="Evolve <0/>"
					components={{ 0: <SmText fs={17} sm={price} /> }}
				/>
			}
			subtitle={plovanText(
				"ui:grow_your_pet_to_stage_8e0c001cdb",
				"Grow your pet to Stage {{value1}}",
				{ value1: stage + 1 },
			)}
		/>
	);
}

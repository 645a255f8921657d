/*
 * Shows what each pet gained from a won battle, pays it on the first press and then picks the next
 * screen. If some pet can afford a new move, the screen stays for a second phase whose rows open
 * that pet's move list, and another press leads on. `learners` tells the phases apart, and both
 * ways out end in leadOn, which branches on the kind of challenge.
 */
import { useState } from "react";
import { EnemyType } from "#/data/battleIds";
import { ChallengeType } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { rollBattleFood } from "#/game/team/battleFoods";
import { getPetDisplayName, plovanText } from "#/i18n";
import { useBattleStore } from "#/state/battle";
import { Touchable } from "#/ui/buttons/Touchable";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import { ShopHeader } from "#/ui/text/ShopHeader";
import { smDarkColor } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { readBattlePets } from "../runs/battlePets";
import { Caption } from "./Caption";
import { GainRows, RowCard, Rows } from "./GainRows";
import { affordsNewMove, payGains, victoryGains } from "./gains";
import { NextButton } from "./NextButton";
import { ResultPage } from "./ResultPage";

export function BattleVictoryScreen() {
	const params = useRouteParams("BattleVictory");
	const { encounter, petIdToShow } = params;
	const navigation = useNavigation();
	// Fixed on mount, so the rows keep showing the amounts that collect pays, even after the
	// payment.
	const [gains] = useState(() => victoryGains(readBattlePets(), params));
	// Undefined means the results phase. Once set, the list has at least one pet, because collect
	// skips the moves phase for an empty one.
	const [learners, setLearners] = useState<Pet[]>();
	const shown = gains.find(({ pet }) => pet.id === petIdToShow)?.pet;

	// The branches run from special to general: a tutorial, an uber boss, a regular enemy that is
	// not a boss, then the map. A regular boss, for example, fails the third test and goes to
	// BattleMap without a food roll.
	function leadOn() {
		// Read at the moment of the press, without subscribing the screen to the store.
		const { challengeType, owedReward } = useBattleStore.getState();
		if (challengeType === ChallengeType.tut) {
			navigation.replace("BattleTutorial", { enemyPet: encounter.pets[0] });
			playSound("letGo");
		} else if (challengeType === ChallengeType.uber && encounter.uberBossId) {
			// An owed reward is what marks a first clear here; without one the flag is false.
			navigation.replace("ChallengeReward", { firstTime: !!owedReward });
		} else if (
			challengeType === ChallengeType.regular &&
			encounter.type !== EnemyType.boss
		) {
			// The roll happens here and travels as a route param, so BattleHeal has a settled item
			// and does not roll itself.
			navigation.replace("BattleHeal", { encounter, itemId: rollBattleFood() });
		} else navigation.replace("BattleMap");
	}
	// Pays before anything can leave the screen. When it moves to the moves phase, the button gets
	// `leave` instead, so the gains are not paid a second time.
	const collect = usePressOnce(() => {
		tapFeedback();
		payGains(gains);
		const pets = gains.filter(affordsNewMove).map(({ pet }) => pet);
		if (pets.length > 0) setLearners(pets);
		else leadOn();
	});
	// Needs its own guard, as the one in collect is already spent when the moves phase begins.
	const leave = usePressOnce(() => {
		tapFeedback();
		leadOn();
	});

	return (
		<ResultPage
			pet={shown}
			phase={learners ? "moves" : "results"}
			button={<NextButton onPress={learners ? leave : collect} />}
		>
			<ShopHeader>{plovanText("ui:victory_2e9b5a0c4e", "Victory")}</ShopHeader>
			{shown && <PetSprite pet={shown} size={120} bounce underText />}
			{learners ? (
				<>
					<Caption style={tw("mt-4")}>
						{plovanText(
							"ui:tap_to_unlock_moves_2ac6272559",
							"Tap to unlock moves",
						)}
					</Caption>
					<Rows entries={learners} draw={(pet) => <NewMovesRow pet={pet} />} />
				</>
			) : (
				<GainRows gains={gains} />
			)}
		</ResultPage>
	);
}

/**
 * Uses navigate where the rest of the screen uses replace, so the results stay underneath and the
 * player can come back for the next pet. The list is not worked out again on return, so a pet
 * stays in it after learning a move.
 */
function NewMovesRow({ pet }: { pet: Pet }) {
	const navigation = useNavigation();
	const news = plovanText(
		"ui:new_moves_available_b0d5baffcb",
		"New moves available!",
	);
	return (
		<Touchable
			label={`${getPetDisplayName(pet)}: ${news}`}
			onPress={() => navigation.navigate("PetMoveList", { petId: pet.id })}
		>
			<RowCard color={smDarkColor}>
				<MyText white style={tw("flex-1")}>
					{news}
				</MyText>
				<PetSprite pet={pet} size={50} shadow />
				<Icon name="chevron-right" size={24} color="#fff" />
			</RowCard>
		</Touchable>
	);
}

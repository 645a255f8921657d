/*
 * Shows the rewards of a cleared challenge, then any unlocks, and pays on the final press.
 * readClear gathers everything on mount, so both phases and the payment work from the same
 * snapshot. With no unlocks the first press is already the final one and leads back to the
 * challengers; otherwise the second press pays and goes on to NewChallenger.
 */
import { useState } from "react";
import { genWildPet } from "#/data/genWildPet";
import { ChallengeType } from "#/data/ids";
import { itemsById } from "#/data/items";
import { Npc } from "#/data/npcs";
import { getSafeStageForChallenger } from "#/game/battle/challengers/ladder";
import { getChallengerStage } from "#/game/battle/challengers/table";
import { formatPlovanNumber, getItemName, plovanText } from "#/i18n";
import { useBattleStore } from "#/state/battle";
import type { InventoryEntry } from "#/state/inventory";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { ItemSprite } from "#/ui/sprites/ItemSprite";
import { MyText } from "#/ui/text/MyText";
import { ShopHeader } from "#/ui/text/ShopHeader";
import { primaryColors } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { NpcSprite } from "../NpcSprite";
import { type CharacterUnlock, unlocksOf } from "../runs/challengerProgress";
import { resetToChallengers } from "../runs/resetToChallengers";
import { payOwedReward, payRewards, rollRewards } from "../runs/runRewards";
import { RowCard, Rows } from "./GainRows";
import { RarityFlag } from "./Loot";
import { NextButton } from "./NextButton";
import { ResultPage } from "./ResultPage";

/**
 * Must run once per visit, because it may roll: a second call could give items other than those
 * shown. A reward that is already owed brings its own items, and then nothing is rolled.
 */
function readClear(firstTime: boolean) {
	const run = useBattleStore.getState();
	const { npc, challengeType, owedReward } = run;
	const stage = getSafeStageForChallenger(npc, run.stage);
	const isRegular = challengeType === ChallengeType.regular;
	// Unlocks need a regular challenge that is either a first clear or still has a reward owed; a
	// repeat clear gets an empty list and so skips that phase. Only regular challenges have a
	// stage to take the pet from, so for the others one is generated from the name of the
	// challenge type.
	return {
		owedReward,
		items: owedReward?.items ?? rollRewards(run, firstTime),
		unlocks:
			isRegular && (firstTime || owedReward) ? unlocksOf(npc, stage) : [],
		pet: isRegular
			? getChallengerStage(npc, stage)?.pets?.[0]
			: genWildPet({}, ChallengeType[challengeType]),
	};
}

export function ChallengeRewardScreen() {
	// The route may come without params, which counts as a repeat clear.
	const firstTime = useRouteParams("ChallengeReward")?.firstTime ?? false;
	const navigation = useNavigation();
	const [{ owedReward, items, unlocks, pet }] = useState(() =>
		readClear(firstTime),
	);
	const [phase, setPhase] = useState<"items" | "unlocks">("items");

	const next = usePressOnce(() => {
		tapFeedback();
		if (phase === "items" && unlocks.length > 0) {
			setPhase("unlocks");
			// Tells the guard that this press was not the final one; the same button is needed
			// again to pay and leave.
			return false;
		}
		// Reached only on the last press, so nothing is paid while unlocks are still to be shown.
		// Exactly one branch runs: an owed reward is settled as such, and rolled items are paid
		// directly.
		if (owedReward) payOwedReward();
		else payRewards(items);
		if (phase === "unlocks") {
			playSound("unlock");
			// The Wilds have a row on this screen but are not passed on as a character. If they
			// are the sole unlock, the list handed over is empty.
			navigation.replace("NewChallenger", {
				characterUnlocks: unlocks.filter(({ npc }) => npc !== Npc.Wilds),
			});
		} else resetToChallengers(navigation);
	});

	// The two Rows carry different keys so that React mounts a new list on the phase change.
	// Without them the index-keyed rows would be reused, and their entrance would not play again.
	return (
		<ResultPage pet={pet} phase={phase} button={<NextButton onPress={next} />}>
			<ShopHeader>
				{plovanText("ui:challenge_cleared_48c9ff2619", "CHALLENGE CLEARED")}
			</ShopHeader>
			{phase === "items" ? (
				<Rows
					key="items"
					entries={items}
					draw={(entry) => <ItemRow {...entry} />}
				/>
			) : (
				<Rows
					key="unlocks"
					entries={unlocks}
					draw={(unlock) => <UnlockRow {...unlock} />}
				/>
			)}
		</ResultPage>
	);
}

function ItemRow({ itemId, quantity }: InventoryEntry) {
	return (
		<RowCard>
			<RarityFlag rarity={itemsById[itemId].rarity} />
			<ItemSprite itemId={itemId} frameSize={30} />
			<MyText fs={14} style={{ flex: 1, marginVertical: 10 }}>
				<MyText fs={20}>+{formatPlovanNumber(quantity)}</MyText>{" "}
				{getItemName(itemId)}
			</MyText>
		</RowCard>
	);
}

/**
 * The first two characters are announced without a stage. The others use the name found by looking
 * the number up in Npc, which works only while Npc is a numeric enum; string enums have no such
 * reverse lookup.
 */
function unlockText({ npc, stage }: CharacterUnlock): string {
	if (npc === Npc.HoodedFigure) {
		return plovanText(
			"ui:hooded_figure_unlocked_a45ed7dac0",
			"Hooded figure unlocked!",
		);
	}
	if (npc === Npc.Wilds) {
		return plovanText(
			"ui:the_wilds_are_unlocked_d0362d9c0e",
			"The wilds are unlocked!",
		);
	}
	return plovanText(
		"ui:stage_unlocked_83275e6282",
		"{{value1}} stage {{value2}} unlocked!",
		{
			value1: Npc[npc],
			value2: stage,
		},
	);
}

function UnlockRow(unlock: CharacterUnlock) {
	return (
		<RowCard color={primaryColors[1000]}>
			<NpcSprite {...unlock} size={50} />
			<MyText white fs={14} style={tw("flex-1")}>
				{unlockText(unlock)}
			</MyText>
			<Icon name="check-circle" size={30} color="#fff" />
		</RowCard>
	);
}

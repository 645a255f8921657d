/** Every step of a run, as it is written to the stores. Each reads them afresh. */
import type { DmgMap } from "#/data/battleEffect";
import { EnemyType } from "#/data/battleIds";
import { ChallengeType } from "#/data/ids";
import type { ItemId } from "#/data/itemIds";
import { BattleTutProgress, Npc } from "#/data/npcs";
import type { Pet } from "#/data/pet";
import type { Boss } from "#/game/battle/bosses";
import { getSafeStageForChallenger } from "#/game/battle/challengers/ladder";
import { getChallengerStage } from "#/game/battle/challengers/table";
import {
	type BattleFields,
	type Encounter,
	useBattleStore,
} from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { applyToInventory } from "#/state/inventory";
import { readBattlePets, readTeamSlots } from "./battlePets";
import {
	afterClear,
	isBossBeaten,
	isFirstClear,
	markBossBeaten,
} from "./challengerProgress";
import {
	genBossEncounters,
	genChallengerEncounters,
	genHorde,
	genWildEncounters,
	hasPetAtLevelCap,
	makeEncounter,
	scaleFoes,
} from "./encounters";
import { payOwedReward, rollRewards } from "./runRewards";

const readRun = () => useBattleStore.getState();

export const totalXp = (xpMap: Record<string, number>) =>
	Object.values(xpMap).reduce((sum, xp) => sum + xp, 0);

function setUp(run: Partial<BattleFields>): void {
	// A link can lead away from the reward screen; the next first clear would overwrite the debt.
	payOwedReward();
	readRun().set({ depth: 1, dmgMap: {}, scaled: false, inventory: [], ...run });
}

/** A challenger's stage with its horde, or the wilds. It starts with `startRun`. */
export function setUpRun(npc: Npc, stage: number): void {
	const record = getChallengerStage(npc, stage);
	setUp({
		npc,
		stage,
		...(npc === Npc.Wilds
			? {
					challengeType: ChallengeType.wilds,
					encounters: [],
					wildsRunTotalXP: 0,
				}
			: {
					challengeType: ChallengeType.regular,
					encounters: record ? genHorde(record) : [],
				}),
	});
}

/** It starts with `startRun`. */
export function setUpBossRun(boss: Boss): void {
	setUp({
		npc: Npc.HoodedFigure,
		stage: boss.name.includes("Mega") ? 2 : 1,
		challengeType: ChallengeType.uber,
		encounters: genBossEncounters(boss),
	});
}

export function startTutorialRun(petId: string, foe: Pet): void {
	setUp({
		active: true,
		challengeType: ChallengeType.tut,
		petIds: [petId],
		encounters: [makeEncounter([foe])],
	});
}

/** Starts the run that is set up with the team in these slots, and lifts a horde to it. */
export function startRun(
	slots: readonly (Pet | null | undefined)[] = readTeamSlots(),
): void {
	const { challengeType, encounters, set } = readRun();
	const started = { active: true, petIds: slots.map((pet) => pet?.id ?? null) };
	if (challengeType !== ChallengeType.regular) {
		set({ ...started, scaled: false });
		return;
	}
	const team = slots.filter((pet) => !!pet);
	const lifted = encounters.map((encounter) => ({
		...encounter,
		pets: scaleFoes(encounter.pets, team),
	}));
	const anyLifted = lifted.some(({ pets }, i) =>
		pets.some(({ level }, j) => level !== encounters[i]?.pets[j]?.level),
	);
	set({
		...started,
		encounters: lifted,
		scaled: anyLifted || hasPetAtLevelCap(team),
	});
}

/** When no encounter is left: new ones in the wilds, the challenger's team after a horde. */
export function fillRun(): void {
	const { challengeType, encounters, depth, npc, stage, set } = readRun();
	if (encounters.length > 0) return;
	if (challengeType === ChallengeType.wilds) {
		set({ encounters: genWildEncounters(readBattlePets()) });
	} else if (challengeType === ChallengeType.regular && depth === 1) {
		const record = getChallengerStage(npc, stage);
		set({
			depth: 2,
			encounters: genChallengerEncounters(record, readBattlePets()),
		});
	}
}

interface BattleOutcome {
	encounter: Encounter;
	won: boolean;
	/** The damage of the player's pets at the end of the battle. */
	dmgMap: DmgMap;
	xpMap: Record<string, number>;
}

/** Writes a battle's end to the run, before the victory or the defeat is shown. */
export function closeBattle({ encounter, won, dmgMap, xpMap }: BattleOutcome) {
	const run = readRun();
	if (!won) {
		leaveRun();
		return;
	}
	if (run.challengeType === ChallengeType.tut) {
		run.set({ active: false });
		useGeneralStore.setState({
			battleTutProgress: BattleTutProgress.victoryMessage,
		});
		return;
	}
	const bossId = encounter.uberBossId;
	const isNewBoss = bossId !== undefined && !isBossBeaten(bossId);
	if (isNewBoss) markBossBeaten(bossId);
	run.set({
		dmgMap: run.challengeType === ChallengeType.regular ? dmgMap : {},
		encounters:
			encounter.type === EnemyType.boss
				? []
				: run.encounters.filter(({ id }) => id !== encounter.id),
		...(run.challengeType === ChallengeType.wilds && {
			wildsRunTotalXP: run.wildsRunTotalXP + totalXp(xpMap),
		}),
		// Nothing is left on a boss's map, so a restart mustn't open it.
		...(bossId && { active: false }),
		...(isNewBoss && { owedReward: { items: rollRewards(run, true) } }),
	});
}

export function healTeam(): void {
	readRun().set({ dmgMap: {} });
}

export function stashFood(itemId: ItemId): void {
	readRun().set(({ inventory }) => ({
		inventory: applyToInventory({ [itemId]: 1 }, inventory),
	}));
}

/** Ends the run unfinished, and gives the experience that it gathered in the wilds. */
export function leaveRun(): number {
	const { wildsRunTotalXP, set } = readRun();
	set({ active: false, wildsRunTotalXP: 0 });
	return wildsRunTotalXP;
}

/**
 * Ends a challenger's run as won and adds the friendship. `itemId` is the snack
 * that was shared or thrown: all its pieces go.
 */
export function updateChallengerReputationPoints(
	points: number,
	itemId?: ItemId,
): void {
	const run = readRun();
	const { challengersClearedMap: map, set } = useGeneralStore.getState();
	const stage = getSafeStageForChallenger(run.npc, run.stage);
	const inventory = run.inventory.filter((entry) => entry.itemId !== itemId);
	run.set({
		active: false,
		inventory,
		...(isFirstClear(map, run.npc, stage) && {
			owedReward: { items: rollRewards({ ...run, inventory }, true) },
		}),
	});
	set(afterClear(map, run.npc, stage, points));
}

import { Npc } from "#/data/npcs";
import { clampNum } from "#/lib/numbers";

/** All eight are beaten at one stage before the first is met at the next. */
export const ladder: readonly Npc[] = [
	Npc.Tilde,
	Npc.Char,
	Npc.Hyphen,
	Npc.Alt,
	Npc.Volo,
	Npc.Pecunia,
	Npc.Promise,
	Npc.Pandora,
];

const stepFrom = (npc: Npc, step: number) =>
	ladder.at((ladder.indexOf(npc) + step) % ladder.length) as Npc;

export const getNextChallenger = (npc: Npc) => stepFrom(npc, 1);

export const getPreviousChallenger = (npc: Npc) => stepFrom(npc, -1);

/** Kept apart from the table, so that counting progress doesn't load the teams and their texts. */
export const challengerStageCounts: Readonly<Partial<Record<Npc, number>>> = {
	[Npc.Wilds]: 1,
	[Npc.HoodedFigure]: 2,
	...Object.fromEntries(ladder.map((npc) => [npc, 5])),
};

export const getChallengerStageCount = (npc: Npc) =>
	challengerStageCounts[npc] ?? 1;

export const getSafeStageForChallenger = (npc: Npc, stage = 1) =>
	clampNum(stage, 1, getChallengerStageCount(npc));

export const getStagesBeatenHere = (npc: Npc, stagesBeaten: number) =>
	Math.min(stagesBeaten, challengerStageCounts[npc] ?? 0);

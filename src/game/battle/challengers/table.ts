/*
 * Gathers the opponents into one ordered list, tying each NPC to its stages and its answers about
 * snacks, and finds them again by NPC and stage number. The challenger modules bring their stage
 * records and answer functions ready made, and the two opponents without a module are built here.
 * A lookup goes from the NPC to its entry, then through the ladder's safe stage number to a place
 * in `stages`.
 */
import { genWildPet } from "#/data/genWildPet";
import { BgId } from "#/data/ids";
import { Npc } from "#/data/npcs";
import * as alt from "./alt";
import * as char from "./char";
import * as hyphen from "./hyphen";
import { getSafeStageForChallenger } from "./ladder";
import * as pandora from "./pandora";
import * as pecunia from "./pecunia";
import * as promise from "./promise";
import type { FoodResponse, TakingResponse } from "./responses";
import { type ChallengerStage, withPets } from "./stage";
import * as tilde from "./tilde";
import * as volo from "./volo";

export interface Challenger {
	npc: Npc;
	/**
	 * Found by position, with stage 1 at index 0, so the list has to run upwards from stage 1
	 * without gaps. The `stage` field of a record is not consulted in the lookup.
	 */
	stages: readonly ChallengerStage[];
	/**
	 * Both answers are optional: the Wilds and the Hooded Figure have neither, so a caller has to
	 * allow for `undefined`.
	 */
	takingResponse?: TakingResponse;
	foodResponse?: FoodResponse;
}

/**
 * Made without `withPets`, so its `pets` is `undefined` and not an empty list. It names no
 * species, elements or level range either, and with `statements` empty there is no line to pick
 * after a win.
 */
const wilds: ChallengerStage = {
	name: "Something Park Wilds",
	stage: 1,
	desc: "Past the last bench the mowing stops, and feelings that belong to nobody come out of the long grass to see who you are.",
	action: "Grr",
	statements: [],
	bg: BgId.SomethingParkWilds,
	elements: [],
	emotions: [],
};

/**
 * The DNA is empty, so everything about the pet is left to `genWildPet` and the seed "hf1". Both
 * stages share that seed, but each makes its own pet when its `pets` is first read. `action` may
 * be left out, as the second stage does.
 */
const hoodedFigure = (
	texts: Pick<ChallengerStage, "name" | "stage" | "desc" | "action">,
) =>
	withPets(
		{ ...texts, bg: BgId.LakeLucidSkyline, elements: [], emotions: [] },
		() => [genWildPet({}, "hf1")],
	);

/** In the order in which the player is offered them. */
export const challengers: readonly Challenger[] = [
	{ npc: Npc.Wilds, stages: [wilds] },
	{
		npc: Npc.HoodedFigure,
		stages: [
			hoodedFigure({
				name: "Hooded Figure",
				stage: 1,
				desc: "Someone at the edge of the lake looks after the feelings that grew too big for anybody's house, and thinks you are ready to meet them.",
				action: "You got stronger. I wondered if you would notice.",
			}),
			// The Mega bosses' stage, which is never shown by name.
			hoodedFigure({ name: "", stage: 2, desc: "" }),
		],
	},
	{
		npc: Npc.Tilde,
		stages: [
			tilde.Tilde1Challenger,
			tilde.Tilde2Challenger,
			tilde.Tilde3Challenger,
			tilde.Tilde4Challenger,
			tilde.Tilde5Challenger,
		],
		takingResponse: tilde.TildeTakingResponse,
		foodResponse: tilde.TildeFoodResponse,
	},
	{
		npc: Npc.Char,
		stages: [
			char.Char1Challenger,
			char.Char2Challenger,
			char.Char3Challenger,
			char.Char4Challenger,
			char.Char5Challenger,
		],
		takingResponse: char.CharTakingResponse,
		foodResponse: char.CharFoodResponse,
	},
	{
		npc: Npc.Hyphen,
		stages: [
			hyphen.Hyphen1Challenger,
			hyphen.Hyphen2Challenger,
			hyphen.Hyphen3Challenger,
			hyphen.Hyphen4Challenger,
			hyphen.Hyphen5Challenger,
		],
		takingResponse: hyphen.HyphenTakingResponse,
		foodResponse: hyphen.HyphenFoodResponse,
	},
	{
		npc: Npc.Alt,
		stages: [
			alt.Alt1Challenger,
			alt.Alt2Challenger,
			alt.Alt3Challenger,
			alt.Alt4Challenger,
			alt.Alt5Challenger,
		],
		takingResponse: alt.AltTakingResponse,
		foodResponse: alt.AltFoodResponse,
	},
	{
		npc: Npc.Volo,
		stages: [
			volo.Volo1Challenger,
			volo.Volo2Challenger,
			volo.Volo3Challenger,
			volo.Volo4Challenger,
			volo.Volo5Challenger,
		],
		takingResponse: volo.VoloTakingResponse,
		foodResponse: volo.VoloFoodResponse,
	},
	{
		npc: Npc.Pecunia,
		stages: [
			pecunia.Pecunia1Challenger,
			pecunia.Pecunia2Challenger,
			pecunia.Pecunia3Challenger,
			pecunia.Pecunia4Challenger,
			pecunia.Pecunia5Challenger,
		],
		takingResponse: pecunia.PecuniaTakingResponse,
		foodResponse: pecunia.PecuniaFoodResponse,
	},
	{
		npc: Npc.Promise,
		stages: [
			promise.Promise1Challenger,
			promise.Promise2Challenger,
			promise.Promise3Challenger,
			promise.Promise4Challenger,
			promise.Promise5Challenger,
		],
		takingResponse: promise.PromiseTakingResponse,
		foodResponse: promise.PromiseFoodResponse,
	},
	{
		npc: Npc.Pandora,
		stages: [
			pandora.Pandora1Challenger,
			pandora.Pandora2Challenger,
			pandora.Pandora3Challenger,
			pandora.Pandora4Challenger,
			pandora.Pandora5Challenger,
		],
		takingResponse: pandora.PandoraTakingResponse,
		foodResponse: pandora.PandoraFoodResponse,
	},
];

/**
 * Gives `undefined` for an NPC that is no challenger, which `getChallengerStage` passes on. If an
 * NPC were listed twice, the first entry would win.
 */
export const getChallenger = (npc: Npc): Challenger | undefined =>
	challengers.find((challenger) => challenger.npc === npc);

/** A number outside the challenger's stages gives the nearest one. */
export const getChallengerStage = (
	npc: Npc,
	stage: number,
): ChallengerStage | undefined =>
	getChallenger(npc)?.stages[getSafeStageForChallenger(npc, stage) - 1];

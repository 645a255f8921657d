/*
 * Builds the opening state from the route's params, then lets the engine work out each action on a
 * clone and plays the result back into React state. The opening upkeep comes first; after it,
 * turns and swaps pass through takeTurn, which refuses them during playback, after a win, or from
 * a state already used. The tally is a single object changed in place, so whoever holds it sees
 * later additions without a new render.
 */
import { useEffect, useRef, useState } from "react";
import { EnemyType, TrinketId } from "#/data/battleIds";
import { ChallengeType } from "#/data/ids";
import { createBattleState } from "#/game/battle/engine/createBattle";
import type { BattleTurnResult } from "#/game/battle/engine/displayRecords";
import { getOppSequence } from "#/game/battle/engine/opponent";
import { doUpkeep } from "#/game/battle/engine/phases";
import {
	playBattleDisplays,
	type ShownDisplay,
	screenStateOf,
} from "#/game/battle/engine/playback";
import {
	type BattleAction,
	type BattleState,
	deepClone,
	MY_ID,
	OPP_ID,
} from "#/game/battle/engine/records";
import { activePet, isStanding } from "#/game/battle/engine/rules";
import { swapPets } from "#/game/battle/engine/swap";
import { executeBattleSequences } from "#/game/battle/engine/turn";
import { setHasBattled } from "#/platform/analytics";
import { useBattleStore } from "#/state/battle";
import { useLatest } from "#/ui/hooks/useLatest";
import type { RouteParams } from "#/ui/navigation/navigation";
import { findEncounter } from "./battleOutcome";

export type PetBattleParams = RouteParams["PetBattle"];

export const MAX_SKILL_POINTS_IN_BATTLE = 5;

/** What the screens after the battle need to know of its course. */
export interface Tally {
	/** The pets that had fallen before it began. */
	deadIds: string[];
	/**
	 * In order of first appearance, each pet once.
	 */
	petIdsInBattle: string[];
	/**
	 * Keyed by pet id. A pet that has sent no actions has no entry, so readers must allow for
	 * undefined.
	 */
	skillPointsMap: Record<string, number>;
}

/**
 * A fallen active pet makes this false even with the headphones, because its replacement has to be
 * followed by upkeep in onSwap.
 */
export const swapsForFree = (bs: BattleState) =>
	isStanding(activePet(bs, 0)) &&
	bs.players[0].trinkets.includes(TrinketId.headphones);

function createBattle(params: PetBattleParams): BattleState {
	// The challenge type is read once, as the battle is created; a later change in the store
	// doesn't alter this battle.
	const isCampaignBoss =
		findEncounter(params.scenario.encounterId)?.type === EnemyType.boss &&
		useBattleStore.getState().challengeType === ChallengeType.regular;
	const { pets, oppPets, dmgMap, effects, trinkets, isUber } = params;
	return createBattleState([
		{
			id: MY_ID,
			pets,
			dmgMap,
			effects: params.playerEffects,
			trinkets: params.playerTrinkets,
		},
		{ id: OPP_ID, pets: oppPets, effects, trinkets, isUber, isCampaignBoss },
	]);
}

/** Runs a battle: the engine works on copies, and what it returns is played record by record. */
export function useBattle(params: PetBattleParams) {
	const [state, setState] = useState(() => screenStateOf(createBattle(params)));
	const [battleDisplay, setBattleDisplay] = useState<ShownDisplay[]>([]);
	// Starts as true, so takeTurn refuses input until the playback of the opening upkeep has set
	// it to false.
	const [isAnimating, setIsAnimating] = useState(true);
	const { bs } = state;
	const [tally] = useState<Tally>(() => ({
		deadIds: bs.players[0].pets
			.filter((pet) => !isStanding(pet))
			.map(({ values }) => values.id),
		petIdsInBattle: [],
		skillPointsMap: {},
	}));
	// Tells a running playback whether the screen is still mounted; onSwap checks it too before
	// its second playback.
	const isCurrent = useRef(true);
	// Each shown state is played on from once: both halves of a double tap see the same one.
	const playedFrom = useRef<BattleState>(undefined);

	// Claims the shown state for one action and returns a clone to work on, or undefined if
	// refused. The ref changes at once, whereas isAnimating changes only with the next render, so
	// the ref is what stops a second call in between.
	function takeTurn(): BattleState | undefined {
		if (isAnimating || bs.winnerId || playedFrom.current === bs) return;
		playedFrom.current = bs;
		setIsAnimating(true);
		return deepClone(bs);
	}

	// With isLast false the playback gets an empty setter, so isAnimating stays true until the
	// playback that follows has finished.
	const play = (result: BattleTurnResult, { isLast = true } = {}) =>
		playBattleDisplays({
			nextState: result.state,
			displays: result.displays,
			isCurrent,
			setIsAnimating: isLast ? setIsAnimating : () => {},
			setState,
			setBattleDisplay,
		});

	// The check keeps upkeep from being applied twice if the effect below runs again, as it does
	// on mount in React's Strict Mode during development.
	const open = useLatest(() => {
		if (playedFrom.current) return;
		playedFrom.current = bs;
		if (useBattleStore.getState().challengeType === ChallengeType.tut) {
			void setHasBattled();
		}
		void play(doUpkeep(deepClone(bs)));
	});
	useEffect(() => {
		// Needed although the ref starts as true: a cleanup followed by another run of the effect
		// would otherwise leave it false.
		isCurrent.current = true;
		open();
		return () => {
			isCurrent.current = false;
		};
	}, [open]);

	const activeId = activePet(bs, 0).values.id;
	useEffect(() => {
		const { petIdsInBattle } = tally;
		if (!petIdsInBattle.includes(activeId)) petIdsInBattle.push(activeId);
	}, [tally, activeId]);

	const onSendSequence = useLatest(
		(actions: BattleAction[], swapToPetId: string) => {
			const next = takeTurn();
			if (!next) return;
			// The point goes to the pet that was active when the actions were sent, and a swap,
			// with its empty list, earns none. A fifth turn brings a pet from 4 to 5, and a sixth
			// leaves it there.
			if (actions.length > 0) {
				tally.skillPointsMap[activeId] = Math.min(
					(tally.skillPointsMap[activeId] ?? 0) + 1,
					MAX_SKILL_POINTS_IN_BATTLE,
				);
			}
			// A swap takes the place of the player's actions, and the foe still acts in that turn.
			const mine = swapToPetId ? [{ swapToPetId }] : actions;
			void play(
				executeBattleSequences({
					state: next,
					sequences: [mine, getOppSequence(bs)],
				}),
			);
		},
	);

	// A standing pet without the headphones swaps as a full turn, through onSendSequence. A free
	// swap is played alone. Replacing a fallen pet plays the swap and then upkeep, with no
	// sequence for the foe.
	const onSwap = useLatest(async (petId: string) => {
		const isFree = swapsForFree(bs);
		if (isStanding(activePet(bs, 0)) && !isFree) {
			return onSendSequence([], petId);
		}
		const next = takeTurn();
		if (!next) return;
		// swapPets returns only the displays; the swap itself is made in next, which is then
		// played as the new state.
		const displays = swapPets(petId, 0, next, isFree ? 0 : 1);
		await play({ state: next, displays }, { isLast: isFree });
		// The turn that a fallen pet cut short opens now.
		if (!isFree && isCurrent.current) await play(doUpkeep(deepClone(next)));
	});

	return {
		state,
		setState,
		battleDisplay,
		setBattleDisplay,
		isAnimating,
		tally,
		onSendSequence,
		onSwap,
	};
}

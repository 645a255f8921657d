import type { NamedEffect } from "#/data/battleEffect";
import type { PetElement } from "#/data/elements";
import { NamedEffectId } from "#/data/namedEffectIds";
import type { AbilityEntry } from "../abilities/steps";
import { namedEffectInfoMap } from "../effects/namedEffects";
import { type BattleTrigger, everyTurn } from "../effects/triggers";
import { trinketMap } from "../effects/trinkets";
import { countdownSteps } from "./countdowns";
import type {
	BattleDisplay,
	BattleTurnResult,
	TimedDisplay,
} from "./displayRecords";
import {
	effectTriggerToDisplay,
	letHpBarsCatchUp,
	passiveToDisplay,
	trinketToDisplay,
} from "./displays";
import { firesAtEndstep, firesAtUpkeep } from "./firing";
import { applyChanges } from "./queue/applyChanges";
import { withUpgradedValue } from "./queue/holders";
import { contextOf } from "./queue/resolution";
import type { BattleState, PlayerId, SideIdx } from "./records";
import { activePet, isStanding, passiveOf, settleWinner, sides } from "./rules";
import { replaceFallenEnemy } from "./swap";

/** Something that may fire at the start or the end of a turn. */
interface Source {
	trigger: BattleTrigger;
	ability: readonly AbilityEntry[];
	element?: PetElement | null;
	upgraded?: boolean;
	banner?: () => TimedDisplay;
}

function effectSource(
	playerId: PlayerId,
	effect: NamedEffect,
): Source | undefined {
	const { effectId, upgraded } = effect;
	const banner = () => effectTriggerToDisplay(playerId, effectId);
	const countdown = countdownSteps(effect);
	if (countdown) {
		return { trigger: everyTurn, ability: countdown, upgraded, banner };
	}
	const { change } = namedEffectInfoMap[effectId];
	return (
		change && {
			trigger: change.trigger,
			ability: change.ability.map((step) => withUpgradedValue(step, effect)),
			upgraded,
			banner: effectId === NamedEffectId.ignite ? undefined : banner,
		}
	);
}

/** The side's trinkets, then the effects on its pet in front. */
function sourcesOf(state: BattleState, side: SideIdx): Source[] {
	const { id, trinkets, pets } = state.players[side];
	const sources = trinkets.map(
		(trinketId): Source => ({
			banner: () => trinketToDisplay(id, trinketId),
			...trinketMap[trinketId],
		}),
	);
	for (const effect of pets[0].effects) {
		const source = effect.type === "named-effect" && effectSource(id, effect);
		if (source) sources.push(source);
	}
	return sources;
}

function fire(
	{ ability, element, upgraded, banner }: Source,
	state: BattleState,
	side: SideIdx,
	playerIdsWhoHaveCast?: ReadonlySet<PlayerId>,
): BattleDisplay[] {
	const { battleDisplays } = applyChanges(
		contextOf(state, side, { element, upgraded, playerIdsWhoHaveCast }),
		ability,
	);
	return banner ? [banner(), ...battleDisplays] : battleDisplays;
}

/** Opens a turn. Changes the state in place. */
export function doUpkeep(state: BattleState): BattleTurnResult {
	state.turnCount += 1;
	const displays: BattleDisplay[] = [];
	for (const side of sides) {
		// What is put on meanwhile waits for the next upkeep.
		const sources = sourcesOf(state, side);
		const passive = passiveOf(activePet(state, side));
		if (passive) {
			const banner = () => passiveToDisplay(state.players[side].id, passive);
			sources.push({ banner, ...passive });
		}
		for (const source of sources) {
			if (firesAtUpkeep(source.trigger, state, side)) {
				displays.push(...fire(source, state, side));
			}
		}
	}
	letHpBarsCatchUp(displays);
	if (!settleWinner(state)) displays.push(...replaceFallenEnemy(state, 1));
	return { state, displays };
}

/** Closes a turn's actions, and appends what it shows to their displays. */
export function doEndstep(
	state: BattleState,
	displays: BattleDisplay[],
	playerIdsWhoHaveCast: ReadonlySet<PlayerId>,
) {
	for (const side of sides) {
		if (!isStanding(activePet(state, side))) continue;
		for (const source of sourcesOf(state, side)) {
			if (firesAtEndstep(source.trigger, state)) {
				displays.push(...fire(source, state, side, playerIdsWhoHaveCast));
			}
		}
	}
	letHpBarsCatchUp(displays);
}

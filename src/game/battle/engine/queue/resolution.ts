import type { PetElement } from "#/data/elements";
import type { SkillId } from "#/data/skillIds";
import type { AbilityEntry, BattleChange } from "../../abilities/steps";
import type { TimedDisplay } from "../displayRecords";
import type {
	BattlePet,
	BattlePlayer,
	BattleState,
	PlayerId,
	SideIdx,
} from "../records";
import { activePet, otherSide } from "../rules";

/** The caster is the pet whose move, trigger or swap is being resolved. */
export interface ChangeContext {
	/** The two pets in front, the caster first. */
	pets: [BattlePet, BattlePet];
	casterPlayerId: PlayerId;
	casterPetId: string;
	otherPlayerId: PlayerId;
	otherPetId: string;
	element: PetElement | null;
	/** In this turn; it decides how long a freeze lasts. */
	playerIdsWhoHaveCast: ReadonlySet<PlayerId>;
	state: BattleState;
	upgraded?: boolean;
	/** Only a cast has one. */
	skillIdCast?: SkillId;
}

type Occasion = Partial<
	Pick<
		ChangeContext,
		"element" | "playerIdsWhoHaveCast" | "upgraded" | "skillIdCast"
	>
>;

const nobody: ReadonlySet<PlayerId> = new Set();

/** The context in which the side's pet in front is the caster. */
export function contextOf(
	state: BattleState,
	side: SideIdx,
	occasion: Occasion = {},
): ChangeContext {
	const caster = activePet(state, side);
	const other = activePet(state, otherSide(side));
	return {
		pets: [caster, other],
		casterPlayerId: state.players[side].id,
		casterPetId: caster.values.id,
		otherPlayerId: state.players[otherSide(side)].id,
		otherPetId: other.values.id,
		element: occasion.element ?? null,
		playerIdsWhoHaveCast: occasion.playerIdsWhoHaveCast ?? nobody,
		state,
		upgraded: occasion.upgraded,
		skillIdCast: occasion.skillIdCast,
	};
}

export interface QueuedStep extends AbilityEntry {
	/** Deals its damage; the caster unless given. */
	sourcePetId?: string;
	/** Wins over `target`. */
	targetPetId?: string;
	/** Announces its trigger, unless an earlier step of the trigger has. */
	banner?: TimedDisplay;
	/** That of the effect that made it; wins over the context's. */
	upgraded?: boolean;
}

/** One run of the queue. */
export interface Resolution {
	context: ChangeContext;
	caster: BattlePet;
	other: BattlePet;
	/** Consequences go to its front. */
	queue: QueuedStep[];
	displays: TimedDisplay[];
	/** A hit has shown the element's advantage already. */
	skipBoosted: boolean;
}

export const facing = ({ caster, other }: Resolution, pet: BattlePet) =>
	pet === caster ? other : caster;

export function sideOf(
	{ context, caster }: Resolution,
	pet: BattlePet,
): BattlePlayer {
	const id = pet === caster ? context.casterPlayerId : context.otherPlayerId;
	const { players } = context.state;
	return players[0].id === id ? players[0] : players[1];
}

/** Puts changes at the front, aimed as the given step is. */
export function followWith(
	{ queue }: Resolution,
	{ target, targetPetId }: QueuedStep,
	...changes: BattleChange[]
) {
	queue.unshift(...changes.map((change) => ({ target, targetPetId, change })));
}

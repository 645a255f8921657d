/*
 * Declares the parameters that each battle screen is opened with. It holds types only and has no
 * effect at run time: the module declaration merges these routes into the DeclaredRoutes interface
 * of the navigation module, so that navigation can be checked against them.
 */
import type { BattleEffect, DmgMap } from "#/data/battleEffect";
import type { TrinketId } from "#/data/battleIds";
import type { BgId } from "#/data/ids";
import type { ItemId } from "#/data/itemIds";
import type { Npc } from "#/data/npcs";
import type { Pet } from "#/data/pet";
import type { SkillId } from "#/data/skillIds";
import type { Encounter } from "#/state/battle";

interface BattleScenario {
	type: "campaign";
	encounterId: string;
}

/**
 * Shared by victory and defeat; victory adds two lists of ids to it.
 */
interface BattleEndParams {
	encounter: Encounter;
	petIdToShow: string;
	skillPointsMap: Record<string, number>;
	xpMap: Record<string, number>;
}

/**
 * The path must match the module that owns DeclaredRoutes, or the merge finds no interface to
 * extend.
 */
declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		PetBattle: {
			/** The pet sent out first stands in front. */
			pets: Pet[];
			oppPets: Pet[];
			scenario: BattleScenario;
			effects?: BattleEffect[];
			trinkets?: TrinketId[];
			isUber: boolean;
			dmgMap: DmgMap;
			bgId?: BgId;
			playerEffects?: BattleEffect[];
			playerTrinkets?: TrinketId[];
		};
		PetMoveList: { petId: string };
		/**
		 * Without hideRemove the card may offer to remove the move; the team picker's card sets
		 * it.
		 */
		MoveCardModal: { petId: string; skillId: SkillId; hideRemove?: boolean };
		/**
		 * A route whose type includes undefined can do without parameters, so its screen must cope
		 * with having none.
		 */
		Talents: { petId?: string } | undefined;
		ViewTalent: { skillId: SkillId; petId?: string };
		ChooseChallenger: undefined;
		ExtraInfo: undefined;
		BossList: undefined;
		PickTeam: { scenario: "campaign" };
		BattleMap: undefined;
		BattleTutorial: { enemyPet?: Pet } | undefined;
		PetEncounterPreview: { encounterId: string };
		BattleHeal: { encounter: Encounter; itemId: ItemId };
		BattleFood: { encounter: Encounter };
		BattleVictory: BattleEndParams & {
			deadIds: string[];
			petIdsInBattle: string[];
		};
		BattleDefeat: BattleEndParams;
		EndOfBattlePet: { oppPets: Pet[] };
		WildsRunEnded: { wildsRunTotalXP: number };
		ChallengerDefeated: undefined;
		/** Without parameters when the game opens on a reward that is still owed. */
		ChallengeReward: { firstTime: boolean } | undefined;
		NewChallenger: { characterUnlocks: { npc: Npc; stage: number }[] };
		BattleWaiting: undefined;
		BattleMenu: undefined;
	}
}

import type { BgId } from "#/data/ids";
import type { ItemId } from "#/data/itemIds";
import type { Npc } from "#/data/npcs";
import type { Pet } from "#/data/pet";
import type { SkillId } from "#/data/skillIds";

interface BattleScenario {
	type: "campaign";
	encounterId: string;
}

interface BattleEndParams {
	encounter: unknown;
	petIdToShow: string;
	skillPointsMap: Record<string, number>;
	xpMap: Record<string, number>;
}

declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		PetBattle: {
			/** The pet sent out first stands in front. */
			pets: Pet[];
			oppPets: Pet[];
			scenario: BattleScenario;
			effects?: unknown[];
			trinkets?: number[];
			isUber: boolean;
			dmgMap: Record<string, { hpLoss: number; isDead: boolean }>;
			bgId?: BgId;
			playerEffects?: unknown[];
			playerTrinkets?: number[];
		};
		PetBattleInfoModal: { values: Pet };
		PetMoveList: { petId: string };
		MoveCardModal: { petId: string; skillId: SkillId; hideRemove?: boolean };
		Talents: undefined;
		ViewTalent: { skillId: SkillId; petId?: string };
		ChooseChallenger: undefined;
		ExtraInfo: undefined;
		BossList: undefined;
		PickTeam: { scenario: "campaign" };
		BattleMap: undefined;
		BattleTutorial: { enemyPet?: Pet } | undefined;
		PetEncounterPreview: { encounterId: string };
		BattleHeal: { encounter: unknown; itemId: ItemId };
		BattleFood: { encounter: unknown };
		BattleVictory: BattleEndParams & {
			deadIds: string[];
			petIdsInBattle: string[];
		};
		BattleDefeat: BattleEndParams;
		EndOfBattlePet: { oppPets: Pet[] };
		WildsRunEnded: { wildsRunTotalXP: number };
		ChallengerDefeated: undefined;
		ChallengeReward: { firstTime: boolean };
		NewChallenger: { characterUnlocks: { npc: Npc; stage: number }[] };
		BattleWaiting: undefined;
		BattleMenu: undefined;
	}
}

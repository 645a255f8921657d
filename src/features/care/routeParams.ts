/*
 * Adds the params of the care routes to the navigation module's `DeclaredRoutes`, so that they are
 * typed by route name. The reward rules take their input type from the `Reward` entry, so a change
 * there reaches them too.
 */
import type { LoveLang } from "#/data/elements";
import type { Pet } from "#/data/pet";
import type { PlovanMessage } from "#/i18n";

/**
 * Plain `let-go` pays even for a pet that isn't owned; the two longer let-go states need it to be
 * owned still.
 */
export type RewardState =
	"keep" | "already-own" | "let-go" | "let-go-friend" | "let-go-just-caught";

declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		ViewActivePet: { petId: string };
		FeedPet: { petId: string };
		CuddlePet: { petId: string };
		AffirmPet: { petId: string };
		ViewAffirmation: {
			petId: string;
			affirmation: string;
			affirmationMessage?: PlovanMessage;
		};
		ServicePet: { petId: string };
		TimeWithPet: { petId: string };
		LoveLangInfo: { loveLang: LoveLang };
		PetCheckIn: { petId: string };
		PetChat: { petId: string };
		LikesToList: { pet: Pet; pop2?: boolean };
		LikesToReward: { pet: Pet };
		KeepPetDecision: {
			petId: string;
			text?: string;
			textMessage?: PlovanMessage;
			textQuoted?: boolean;
			serviceItem?: string;
			fromTodo?: boolean;
		};
		Reward: {
			/**
			 * A copy from the time of navigating. Checking in and letting go prefer the owned pet
			 * where there is one.
			 */
			pet: Pet;
			state: RewardState;
			fastCatch?: boolean;
			/**
			 * `extra: false` brings the larger check-in reward.
			 */
			moodScore?: { score: number; extra: boolean };
			fromTodo?: boolean;
		};
		MultiLetGoReward: { ids: string[] };
		NamePet: { petId: string };
		RenamePet: { petId: string };
	}
}

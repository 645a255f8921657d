/**
 * Ready-made worlds, for tests, benchmarks and for trying things out. Each gives
 * the stores' documents as they lie on a device: a text by persist name.
 */
import { activitiesOfWeek } from "../src/data/activities";
import { emotionWords } from "../src/data/emotionWords";
import { ActivityType, PlantId, TutProgress } from "../src/data/ids";
import { ItemId } from "../src/data/itemIds";
import type { Pet } from "../src/data/pet";
import { genWildPet } from "../src/data/pets";
import { SpeciesId } from "../src/data/species";
import { Vivid } from "../src/data/vivids";
import { randInt } from "../src/lib/random";
import { getDayString, ONE_DAY, ONE_HOUR } from "../src/lib/time";
import type { ActivePet, ActivePetFields } from "../src/state/activePets";
import type { GeneralFields } from "../src/state/general";
import type { MainFields } from "../src/state/main";
import type { PetLogFields, VariantLog } from "../src/state/petLog";
import type { PetFields } from "../src/state/pets";
import type { ActivePlant, PlantFields } from "../src/state/plants";
import type { WellnessDayEntry, WellnessFields } from "../src/state/wellness";

/** What differs from a new world. */
interface World {
	main2: Partial<MainFields>;
	general2?: Partial<GeneralFields>;
	pets0: Partial<PetFields>;
	active0?: Partial<ActivePetFields>;
	plants0?: Partial<PlantFields>;
	wellness4?: Partial<WellnessFields>;
	petlog: Partial<PetLogFields>;
}

export type Documents = Record<string, string>;

const documentVersions: Record<string, number> = { petlog: 2 };

function toDocuments(world: World): Documents {
	return Object.fromEntries(
		Object.entries(world).map(([name, state]) => [
			name,
			JSON.stringify({ state, version: documentVersions[name] ?? 0 }),
		]),
	);
}

const before = (days: number) => new Date(Date.now() - days * ONE_DAY);

/** The same pet at every call, but for the days that count from now. */
function pet(number: number, given: Partial<Pet> = {}): Pet {
	const seed = `ready-made ${number}`;
	return genWildPet(
		{
			id: `00000000-0000-4000-8000-${String(number).padStart(12, "0")}`,
			birthday: "May 4",
			interactions: 1,
			...given,
		},
		seed,
	);
}

const starter = (given: Partial<Pet> = {}) =>
	pet(0, {
		speciesId: SpeciesId.Anxious,
		name: "Momo",
		isStarter: true,
		isVivid: false,
		level: 1,
		stage: 1,
		sizeDeviation: 150,
		stability: 50,
		...given,
	});

function visitor(from: Pet, visit: Partial<ActivePet> = {}): ActivePet {
	return { ...from, spawnId: `visit ${from.id}`, checkedIn: false, ...visit };
}

const plant = (
	plantId: PlantId,
	stage: number,
	vivid?: Vivid,
): ActivePlant => ({
	plantId,
	stage,
	level: stage * 5,
	xp: 10,
	nextVividSeed: String(plantId),
	vivid,
});

function logOf(pets: readonly Pet[]): PetLogFields["log"] {
	const log: Partial<Record<SpeciesId, VariantLog>> = {};
	for (const { speciesId, isVivid, variant, stage } of pets) {
		const key = isVivid ? variant : -1;
		const variants = log[speciesId] ?? {};
		const old = variants[key] ?? { count: 0, stage: 0 };
		variants[key] = {
			count: old.count + 1,
			stage: Math.max(old.stage, stage),
		};
		log[speciesId] = variants;
	}
	return log;
}

const thoughts = [
	"I finally called my sister, and we laughed until the soup boiled over.",
	"The walk along the canal, with the first warm wind of the year.",
	"One page a day. It doesn't have to be a good one.",
	"It went wrong, and I'm still here. Next time I'll ask for help sooner.",
	"My neighbour, who waters my tomatoes without a word.",
];

function dayEntry(daysAgo: number): WellnessDayEntry {
	const date = before(daysAgo);
	const day = getDayString(date);
	const text = thoughts[daysAgo % thoughts.length] as string;
	const { activity, key } = activitiesOfWeek[
		date.getDay()
	] as (typeof activitiesOfWeek)[number];
	const results: Record<ActivityType, object> = {
		[ActivityType.Meditate]: { meditateTimer: true },
		[ActivityType.Goal]: { goal: text, goalSize: 1 + (daysAgo % 4) },
		[ActivityType.NameEmotion]: {
			emotion: emotionWords[daysAgo % emotionWords.length],
		},
		[ActivityType.CBT]: { [key]: text },
		[ActivityType.Gratitude]: { [key]: text },
		[ActivityType.Affirmation]: { [key]: text },
		[ActivityType.Friendship]: { [key]: text },
	};
	return { day, moodScore: randInt(0, 4, day), ...results[activity] };
}

/** Onboarding has just ended: a starter, a sprout, and the tutorial's first step. */
function started(): World {
	const pets = [starter()];
	return {
		main2: { starterId: SpeciesId.Anxious },
		pets0: { pets },
		petlog: { log: logOf(pets) },
	};
}

/** Seven days on, with every kind of visitor and today's activity still to do. */
function week(): World {
	const pets = [
		pet(1, { speciesId: SpeciesId.Joy, stage: 2 }),
		pet(2, { speciesId: SpeciesId.Sad, stage: 3, name: "Pudding" }),
		pet(3, {
			speciesId: SpeciesId.Wonder,
			stage: 2,
			isVivid: true,
			variant: Vivid.Celestial,
		}),
		pet(4, { speciesId: SpeciesId.Grumpy, stage: 1 }),
		pet(5, { speciesId: SpeciesId.Lonely, stage: 2 }),
		starter({ level: 6, stage: 2, neckItemId: ItemId["Maroon ribbon scarf"] }),
	];
	const wild = { interactions: 0 };
	return {
		main2: {
			starterId: SpeciesId.Anxious,
			createdAt: before(7).toISOString(),
			tutProgress: TutProgress.done,
			shownCurrTutModal: true,
			sm: 240,
			zg: 35,
			items: [{ itemId: ItemId["Top hat"], quantity: 1 }],
		},
		pets0: { pets },
		active0: {
			lastRefresh: new Date().toISOString(),
			pets: [
				visitor(pets[1] as Pet, { shouldAskHowYouAre: true }),
				visitor(pet(20, { ...wild, speciesId: SpeciesId.Envy, stage: 2 })),
				visitor(
					pet(21, {
						...wild,
						speciesId: SpeciesId.Curious,
						stage: 3,
						isVivid: true,
						variant: Vivid.Ethereal,
					}),
				),
				visitor(pets[0] as Pet, { shouldAskHowYouAre: false }),
				visitor(pet(22, { ...wild, speciesId: SpeciesId.Panic, stage: 1 }), {
					canFastCatch: true,
				}),
			],
			eggInfo: {
				id: "an egg",
				crystalCounter: { [ActivityType.Goal]: 2 },
				dayString: getDayString(),
				startedAt: new Date(Date.now() - 2 * ONE_HOUR).toISOString(),
				bigEgg: false,
			},
		},
		plants0: {
			activePlants: [
				plant(PlantId["Sorrow Shroom"], 2),
				plant(PlantId["Tree of Life"], 3),
				plant(PlantId["Umbrella Tree"], 1, Vivid.Celestial),
			],
			wateredAt: before(1).toISOString(),
			unlockProgress: {
				[PlantId["Tree of Life"]]: -1,
				[PlantId["Umbrella Tree"]]: -1,
				[PlantId["Sorrow Shroom"]]: -1,
			},
		},
		wellness4: {
			history: [1, 2, 3, 4, 5, 6, 7].map(dayEntry),
			streakCount: 7,
			highestStreakCount: 7,
			xp: 20,
			level: 2,
		},
		petlog: { log: logOf(pets) },
	};
}

/** A full storage, and an entry for each day of three years. */
function thousand(): World {
	const world = week();
	const friends = (world.pets0.pets ?? []).filter((it) => !it.isStarter);
	const pets = [
		starter({ level: 60, stage: 5 }),
		...friends,
		...Array.from({ length: 999 - friends.length }, (_, i) =>
			pet(i + 100, { metAt: before(i).toISOString(), level: 1 + (i % 60) }),
		),
	];
	return {
		...world,
		main2: {
			...world.main2,
			createdAt: before(3 * 365).toISOString(),
			sm: 1_250_000,
			zg: 4200,
		},
		pets0: { pets },
		plants0: {
			...world.plants0,
			activePlants: [
				plant(PlantId["Skev Tree"], 5),
				plant(PlantId["Tree of Life"], 5),
				plant(PlantId["Weeping Willow"], 5, Vivid.Celestial),
			],
		},
		wellness4: {
			history: Array.from({ length: 3 * 365 }, (_, i) => dayEntry(i + 1)),
			streakCount: 3 * 365,
			highestStreakCount: 3 * 365,
			xp: 0,
			level: 38,
		},
		petlog: { log: logOf(pets) },
	};
}

export const worlds = {
	started: () => toDocuments(started()),
	week: () => toDocuments(week()),
	thousand: () => toDocuments(thousand()),
};

export type WorldName = keyof typeof worlds;

/** A page that puts a world into the browser in place of the old one, and starts the game. */
export function pageWith(documents: Documents): string {
	// No text of a document may end the script.
	const texts = JSON.stringify(documents).replaceAll("<", "\\u003c");
	return `<!doctype html>
<meta charset="utf-8" />
<title>Nimbrel Plovan</title>
<script>
localStorage.clear();
for (const [name, text] of Object.entries(${texts})) localStorage.setItem(name, text);
location.replace("/");
</script>
`;
}

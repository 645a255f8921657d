/**
 * Ready-made worlds, for tests, benchmarks and for trying things out. Each gives
 * the stores' documents as they lie on a device: a text by persist name.
 */
import { activityOfDay } from "../src/data/activities";
import { emotionWords } from "../src/data/emotionWheel";
import { genWildPet } from "../src/data/genWildPet";
import { ActivityType, PlantId, TutProgress } from "../src/data/ids";
import { ItemId } from "../src/data/itemIds";
import type { Pet } from "../src/data/pet";
import { latestReleaseDay } from "../src/data/releaseDays";
import { SpeciesId } from "../src/data/species";
import { Vivid, vividTextList } from "../src/data/vivids";
import type { PlovanLocale } from "../src/i18n/locales";
import { randInt } from "../src/lib/random";
import { getDayString, ONE_DAY, ONE_HOUR } from "../src/lib/time";
import type { ActivePet, ActivePetFields } from "../src/state/activePets";
import type { BattleFields } from "../src/state/battle";
import type { DraftFields } from "../src/state/drafts";
import type { GeneralFields } from "../src/state/general";
import type { MainFields } from "../src/state/main";
import type { PetLogFields, VariantLog } from "../src/state/petLog";
import type { PetFields } from "../src/state/pets";
import type { ActivePlant, PlantFields } from "../src/state/plants";
import type { ShopFields } from "../src/state/shop";
import type { SyncFields } from "../src/state/sync";
import type { WellnessDayEntry, WellnessFields } from "../src/state/wellness";

/** The fields of every store, by persist name. */
export interface Stores {
	main2: MainFields;
	general2: GeneralFields;
	pets0: PetFields;
	active0: ActivePetFields;
	plants0: PlantFields;
	wellness4: WellnessFields;
	petlog: PetLogFields;
	battle: BattleFields;
	shop3: ShopFields;
	plovanSync1: SyncFields;
	drafts0: DraftFields;
}

/** What differs from a new world. */
type World = { [Name in keyof Stores]?: Partial<Stores[Name]> };

export type Documents = Record<string, string>;

const documentVersions: Record<string, number> = { petlog: 2 };

const toDocument = (name: string, state: object) =>
	JSON.stringify({ state, version: documentVersions[name] ?? 0 });

const before = (now: Date, days: number) =>
	new Date(now.getTime() - days * ONE_DAY);

/** The same pet at every call. */
export function readyMadePet(number: number, given: Partial<Pet> = {}): Pet {
	const seed = `ready-made ${number}`;
	return genWildPet(
		{
			id: `00000000-0000-4000-8000-${String(number).padStart(12, "0")}`,
			birthday: "May 4",
			interactions: 1,
			metAt: "2025-05-04T12:00:00.000Z",
			...given,
		},
		seed,
	);
}

const starter = (given: Partial<Pet> = {}) =>
	readyMadePet(0, {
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

export function visitor(from: Pet, visit: Partial<ActivePet> = {}): ActivePet {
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

function dayEntry(now: Date, daysAgo: number): WellnessDayEntry {
	const date = before(now, daysAgo);
	const day = getDayString(date);
	const text = thoughts[daysAgo % thoughts.length] as string;
	const { key } = activityOfDay(date);
	const results: Partial<Record<typeof key, object>> = {
		meditateTimer: { meditateTimer: true },
		goal: { goal: text, goalSize: 1 + (daysAgo % 4) },
		emotion: { emotion: emotionWords[daysAgo % emotionWords.length] },
	};
	const result = results[key] ?? { [key]: text };
	return { day, moodScore: randInt(0, 4, day), ...result };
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

const wild = { interactions: 0 };

/** The pets that tests call by name, as they are in the week's world. All but Momo are visiting. */
export const weekPets = {
	/** Momo, the starter. */
	starter: starter({
		level: 6,
		stage: 2,
		neckItemId: ItemId["Maroon ribbon scarf"],
	}),
	/** Pudding, a friend who wants to know how the player is. */
	friend: readyMadePet(2, {
		speciesId: SpeciesId.Sad,
		stage: 3,
		name: "Pudding",
	}),
	/** Joy, a friend who doesn't ask. */
	quietFriend: readyMadePet(1, { speciesId: SpeciesId.Joy, stage: 2 }),
	/** Envy, a stranger. */
	wild: readyMadePet(20, { ...wild, speciesId: SpeciesId.Envy, stage: 2 }),
	/** Curious, a vivid stranger. */
	wildVivid: readyMadePet(21, {
		...wild,
		speciesId: SpeciesId.Curious,
		stage: 3,
		isVivid: true,
		variant: Vivid.Ethereal,
	}),
	/** Panic, who is befriended at a touch. */
	fastCatch: readyMadePet(22, {
		...wild,
		speciesId: SpeciesId.Panic,
		stage: 1,
	}),
};

/** Seven days on, with every kind of visitor and today's activity still to do. */
function week(now: Date): World {
	const pets = [
		weekPets.quietFriend,
		weekPets.friend,
		readyMadePet(3, {
			speciesId: SpeciesId.Wonder,
			stage: 2,
			isVivid: true,
			variant: Vivid.Celestial,
		}),
		readyMadePet(4, { speciesId: SpeciesId.Grumpy, stage: 1 }),
		readyMadePet(5, { speciesId: SpeciesId.Lonely, stage: 2 }),
		weekPets.starter,
	];
	return {
		main2: {
			starterId: SpeciesId.Anxious,
			createdAt: before(now, 7).toISOString(),
			tutProgress: TutProgress.done,
			shownCurrTutModal: true,
			sm: 240,
			zg: 35,
			items: [{ itemId: ItemId["Top hat"], quantity: 1 }],
		},
		pets0: { pets },
		active0: {
			lastRefresh: now.toISOString(),
			pets: [
				visitor(weekPets.friend, { shouldAskHowYouAre: true }),
				visitor(weekPets.wild),
				visitor(weekPets.wildVivid),
				visitor(weekPets.quietFriend, { shouldAskHowYouAre: false }),
				visitor(weekPets.fastCatch, { canFastCatch: true }),
			],
			eggInfo: {
				id: "an egg",
				crystalCounter: { [ActivityType.Goal]: 2 },
				dayString: getDayString(now),
				startedAt: new Date(now.getTime() - 2 * ONE_HOUR).toISOString(),
				bigEgg: false,
			},
		},
		plants0: {
			activePlants: [
				plant(PlantId["Sorrow Shroom"], 2),
				plant(PlantId["Tree of Life"], 3),
				plant(PlantId["Umbrella Tree"], 1, Vivid.Celestial),
			],
			wateredAt: before(now, 1).toISOString(),
			unlockProgress: {
				[PlantId["Tree of Life"]]: -1,
				[PlantId["Umbrella Tree"]]: -1,
				[PlantId["Sorrow Shroom"]]: -1,
			},
		},
		wellness4: {
			history: [1, 2, 3, 4, 5, 6, 7].map((days) => dayEntry(now, days)),
			streakCount: 7,
			highestStreakCount: 7,
			xp: 20,
			level: 2,
		},
		petlog: { log: logOf(pets) },
	};
}

/** A full storage, and an entry for each day of three years. */
function thousand(now: Date): World {
	const world = week(now);
	const friends = (world.pets0?.pets ?? []).filter((it) => !it.isStarter);
	const pets = [
		starter({ level: 60, stage: 5 }),
		...friends,
		...Array.from({ length: 999 - friends.length }, (_, i) =>
			readyMadePet(i + 100, {
				metAt: before(now, i).toISOString(),
				level: 1 + (i % 60),
			}),
		),
	];
	return {
		...world,
		main2: {
			...world.main2,
			createdAt: before(now, 3 * 365).toISOString(),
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
			history: Array.from({ length: 3 * 365 }, (_, i) => dayEntry(now, i + 1)),
			streakCount: 3 * 365,
			highestStreakCount: 3 * 365,
			xp: 0,
			level: 38,
		},
		petlog: { log: logOf(pets) },
	};
}

/** The same with every pet and plant in it, at any depth, turned into a vivid. */
export function asVivid<Value>(value: Value): Value {
	if (typeof value !== "object" || value === null) return value;
	if (Array.isArray(value)) return value.map(asVivid) as Value;
	const copy = Object.fromEntries(
		Object.entries(value).map(([key, field]) => [key, asVivid(field)]),
	);
	if ("nature" in copy && !copy.isVivid) {
		copy.isVivid = true;
		copy.variant = randInt(0, vividTextList.length - 1, String(copy.id));
	}
	if ("nextVividSeed" in copy) copy.vivid ??= Vivid.Celestial;
	return copy as Value;
}

const recipes = {
	/** A phone on which the game has never run. */
	none: (): World => ({}),
	started,
	week,
	thousand,
};

export type WorldName = keyof typeof recipes;

/** Fields to replace, a function from the world's own fields to those, or the document's very text. */
type Change<Fields> =
	Partial<Fields> | ((fields: Partial<Fields>) => Partial<Fields>) | string;

/** A ready-made world, and what a test wants otherwise in it. */
export type WorldSetup = { [Name in keyof Stores]?: Change<Stores[Name]> } & {
	/** "week" if not given. */
	from?: WorldName;
	/** What the clocks show. The world's days count back from it. */
	at?: Date | string;
	language?: PlovanLocale;
	/** Every pet and plant is a vivid, and so are their screens. */
	allVivid?: boolean;
	/** What the phone's services answer, by facility: see `answersOf`. */
	answers?: Record<string, Record<string, unknown>>;
};

export type TestWorld = WorldName | WorldSetup;

export function setUpWorld(wanted: TestWorld) {
	const {
		from = "week",
		at,
		answers = {},
		language,
		allVivid,
		...changes
	}: WorldSetup = typeof wanted === "string" ? { from: wanted } : wanted;
	const now = at === undefined ? undefined : new Date(at);
	const world: Record<string, object> = recipes[from](now ?? new Date());
	if (world.main2) {
		// Or the newest release notes would open over the world at its second start.
		const updateSeen =
			latestReleaseDay((now ?? new Date()).toISOString())?.id ?? 0;
		world.general2 = { updateSeen, ...world.general2 };
	}
	const documents: Documents = {};
	for (const name of Object.keys({ ...world, ...changes })) {
		const fields = world[name] ?? {};
		const change = changes[name as keyof Stores];
		if (typeof change === "string") {
			documents[name] = change;
			continue;
		}
		const state = {
			...fields,
			...(typeof change === "function" ? change(fields) : change),
		};
		documents[name] = toDocument(name, allVivid ? asVivid(state) : state);
	}
	if (language) documents["plovan.language"] = language;
	return { documents, now, answers, language };
}

export const worlds = Object.fromEntries(
	Object.keys(recipes).map((name) => [
		name,
		() => setUpWorld(name as WorldName).documents,
	]),
) as Record<WorldName, () => Documents>;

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

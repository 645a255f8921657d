import { afterEach, expect, test } from "vitest";
import { genWildPet } from "./genWildPet";
import { PlantId } from "./ids";
import { getAllPlants, isKnownPlant, plantsById, rawPlants } from "./plants";
import { SpeciesId } from "./species";
import { connectSpeciesLimit } from "./speciesLimit";
import { Vivid } from "./vivids";

afterEach(() => connectSpeciesLimit(() => SpeciesId.Rancor));

const weightsOf = (id: PlantId) =>
	Object.fromEntries(
		plantsById[id].speciesWeights.map(({ speciesId, weight }) => [
			SpeciesId[speciesId],
			Number(weight.toFixed(2)),
		]),
	);

test("newer species join the plants and the others make room", () => {
	connectSpeciesLimit(() => SpeciesId.Chastity);
	// Already at 100 after making room.
	expect(weightsOf(PlantId["Dragon Tree"])).toEqual({
		Estrangement: 28,
		Defiance: 10,
		Nostalgia: 18,
		Glee: 39,
		Chastity: 5,
	});
	// At 102, so brought back to 100.
	expect(weightsOf(PlantId["Tree of Life"])).toEqual({
		Glee: 18.63,
		Sad: 18.63,
		Anger: 18.63,
		Anxious: 19.61,
		Envy: 19.61,
		Rapture: 4.9,
	});
});

test("look-ups follow the release limit", () => {
	const before = getAllPlants();
	expect(getAllPlants()).toBe(before);
	connectSpeciesLimit(() => SpeciesId.Dauntless);
	const after = getAllPlants();
	const changed = after.filter(
		(plant, at) =>
			JSON.stringify(plant.speciesWeights) !==
			JSON.stringify(before[at]?.speciesWeights),
	);
	expect(changed).toHaveLength(1);
	expect(changed[0]?.speciesWeights.at(-1)?.speciesId).toBe(
		SpeciesId.Dauntless,
	);
	expect(plantsById[changed[0]?.id as PlantId]).toBe(changed[0]);
	for (const { speciesWeights } of after) {
		const sum = speciesWeights.reduce((total, { weight }) => total + weight, 0);
		expect(sum).toBeCloseTo(100, 9);
	}
});

test("reserved and unknown ids are no plants", () => {
	expect(rawPlants).toHaveLength(56);
	expect(getAllPlants()).toHaveLength(23);
	const cherryBlossom = 39;
	for (const id of [13, cherryBlossom, 57]) {
		expect(isKnownPlant(id)).toBe(false);
		const plant = plantsById[id as PlantId];
		expect(plant).toMatchObject({ id, name: "Mystery plant" });
		expect(plantsById[id as PlantId]).toBe(plant);
		expect(isKnownPlant(id)).toBe(false);
	}
	expect(Object.keys(plantsById)).toHaveLength(23);
});

test("pets count towards the plants whose condition they meet", () => {
	const plain = genWildPet({
		speciesId: SpeciesId.Sad,
		isVivid: false,
		variant: Vivid.Phantom,
		sizeDeviation: 128,
		intensity: 5,
		clarity: 0,
		stability: 0,
	});
	const always = ["Tree of Life", "Umbrella Tree", "Sorrow Shroom"];
	const cases: [Partial<typeof plain>, (keyof typeof PlantId)[]][] = [
		[{}, ["Weeping Willow"]],
		[{ isVivid: true, variant: Vivid.Allegiant }, ["Skev Tree", "Sunflower"]],
		[{ isVivid: true }, ["Weeping Willow", "Glittering Ice Tree"]],
		[{ sizeDeviation: 85 }, ["Weeping Willow", "Amanita Mushroom"]],
		[{ sizeDeviation: 171 }, ["Weeping Willow", "Cozy Oak"]],
		[
			{ intensity: 60, clarity: 62, stability: 47 },
			["Weeping Willow", "Adrenaline Apple", "Candy Tree"],
		],
		[{ intensity: 4 }, ["Weeping Willow", "Peace Lily"]],
		[
			{ speciesId: SpeciesId.Panic, isVivid: true },
			["Flame Lily", "Turkey Tree"],
		],
	];
	for (const [change, expected] of cases) {
		const counting = getAllPlants()
			.filter((plant) => plant.shouldIncProgress({ ...plain, ...change }))
			.map(({ name }) => name);
		expect(counting).toEqual([...always, ...expected, "Christmas Tree"]);
	}
	const willow = plantsById[PlantId["Weeping Willow"]];
	expect(willow.toPercentComplete?.(10)).toBe(1);
	expect(willow.toProgressString?.(3)).toBe("3/10 Water pets befriended");
});

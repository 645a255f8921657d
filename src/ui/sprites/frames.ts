/*
 * Supplies the in-between frames of a creature's movement. A request goes first to the promises
 * kept in memory, then to the device's cache, and last to the computation, whose result is written
 * back to that cache. Tables are indexed by layer, then by frame.
 */
import type { SharedValue } from "react-native-reanimated";
import type { SpriteLayer } from "#/art/draw";
import { pathRecordLayers, spriteName } from "#/art/sprites/creatureLayers";
import { durationOf, frameCountOf } from "#/art/sprites/durations";
import {
	framesFit,
	layerBetween,
	type PetFrameTable,
} from "#/art/sprites/tween";
import { dex } from "#/data/dex";
import type { SpeciesId } from "#/data/species";
import { __prod__ } from "#/platform/build";
import { reportError } from "#/platform/crashReports";
import {
	getPetSpriteCacheKey,
	isSqliteSharedObjectError,
	sqliteKvGetItem,
	sqliteKvSetItem,
} from "./frameCache";

/** Longer than this, and a press would have to wait. */
const STEP_MS = 4;

/**
 * Holds promises rather than tables, so callers that ask while a load is still running share it.
 */
const known = new Map<string, Promise<PetFrameTable>>();

const pause = () => new Promise<void>((resolve) => setTimeout(resolve, 0));

/**
 * Errors about released database objects have already had their retry in the cache's queue, so
 * they are left out of the reports.
 */
const reportUnlessExpected = (error: unknown) => {
	if (!isSqliteSharedObjectError(error)) reportError(error);
};

const posesOf = (speciesId: SpeciesId, stage: number) => {
	const name = spriteName(speciesId, stage);
	return [
		pathRecordLayers[`${name}-frame0`] as SpriteLayer[],
		pathRecordLayers[`${name}-frame1`] as SpriteLayer[],
	] as const;
};

async function compute(speciesId: SpeciesId, stage: number) {
	const [first, second] = posesOf(speciesId, stage);
	const count = frameCountOf(durationOf(speciesId, stage));
	const layers = first.map((layer, i) =>
		layerBetween(layer, second[i] as SpriteLayer),
	);
	const table: PetFrameTable = layers.map(() => []);
	let stepStart = performance.now();
	for (let frame = 0; frame < count; frame++) {
		// The share stays below 1: with 4 frames it is 0, 0.25, 0.5 and 0.75.
		for (const [i, at] of layers.entries()) table[i]?.push(at(frame / count));
		if (performance.now() - stepStart > STEP_MS) {
			// A zero timeout lets waiting events run before the next frames are worked out.
			await pause();
			stepStart = performance.now();
		}
	}
	return table;
}

/** Works out the in-between frames of a creature and caches them on the device. */
export async function preloadPetSpriteAnimation(
	speciesId: SpeciesId,
	stage: number,
	holder?: SharedValue<PetFrameTable>,
): Promise<PetFrameTable> {
	const table = await compute(speciesId, stage);
	if (holder) holder.value = table;
	const key = getPetSpriteCacheKey(dex[speciesId]?.species ?? "", stage);
	// Not awaited: callers get their table without waiting for the write, and a failed write
	// doesn't fail them.
	sqliteKvSetItem(key, JSON.stringify(table)).catch(reportUnlessExpected);
	return table;
}

async function load(speciesId: SpeciesId, stage: number) {
	const key = getPetSpriteCacheKey(dex[speciesId]?.species ?? "", stage);
	try {
		const text = await sqliteKvGetItem(key);
		if (text && __prod__) {
			const table: unknown = JSON.parse(text);
			const [first, second] = posesOf(speciesId, stage);
			const count = frameCountOf(durationOf(speciesId, stage));
			// A stored table that no longer fits the current drawings or frame count is passed
			// over, and the frames are computed anew.
			if (framesFit(table, first, second, count)) return table;
		}
	} catch (error) {
		// Unreadable JSON ends up here as well, and the computation below still runs.
		reportUnlessExpected(error);
	}
	return preloadPetSpriteAnimation(speciesId, stage);
}

/** The frames of a creature: from this run, from the device, or worked out now. */
export function loadFrames(
	speciesId: SpeciesId,
	stage: number,
): Promise<PetFrameTable> {
	const name = `${speciesId}-${stage}`;
	const frames = known.get(name) ?? load(speciesId, stage);
	known.set(name, frames);
	return frames;
}

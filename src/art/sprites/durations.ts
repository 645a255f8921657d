import { SpeciesId } from "#/data/species";

/** Seconds from one pose to the other, stages 1 to 5. */
const SECONDS: Partial<Record<SpeciesId, readonly number[]>> = {
	[SpeciesId.Envy]: [0.5, 0.7, 1, 0.3, 0.8],
	[SpeciesId.Anxious]: [0.07, 0.1, 0.12, 0.13, 0.15],
	[SpeciesId.Sad]: [1, 2, 1.2, 0.5, 2],
	[SpeciesId.Anger]: [0.2, 0.2, 0.3, 0.6, 1],
	[SpeciesId.Pain]: [0.05, 0.3, 1, 0.1, 0.2],
	[SpeciesId.Spite]: [0.2, 0.2, 0.2, 0.4, 0.8],
	[SpeciesId.Lonely]: [1, 0.5, 1.5, 1, 0.5],
	[SpeciesId.Paranoia]: [0.5, 0.5, 0.5, 0.3, 0.2],
	[SpeciesId.Sonder]: [0.8, 1.2, 1.5, 2, 3],
	[SpeciesId.Sanctimony]: [1, 1.2, 1.3, 1.4, 1.5],
	[SpeciesId.Abandonment]: [1, 1, 2, 2, 2],
	[SpeciesId.Jealous]: [2, 1.5, 1, 0.5, 1.5],
	[SpeciesId.Gluttony]: [0.5, 0.4, 0.5, 0.3, 0.2],
	[SpeciesId.Pride]: [0.4, 0.6, 0.4, 0.3, 0.3],
	[SpeciesId.Lust]: [1.5, 2, 3, 4, 2],
	[SpeciesId.Sloth]: [2, 3, 2, 2, 1],
	[SpeciesId.Wrath]: [0.2, 0.2, 0.2, 0.2, 0.25],
	[SpeciesId.Greed]: [0.3, 0.4, 0.5, 0.6, 0.3],
	[SpeciesId.Estrangement]: [1, 1, 2, 2, 2],
	[SpeciesId.Nostalgia]: [5, 5, 4, 4, 3],
	[SpeciesId.Judgement]: [0.3, 0.4, 0.5, 0.3, 2],
	[SpeciesId.Salty]: [1, 1, 1, 1, 2],
	[SpeciesId.Sadge]: [0.3, 0.7, 1, 1, 2],
	[SpeciesId.DownBad]: [0.2, 0.2, 0.2, 0.2, 0.2],
	[SpeciesId.Cringe]: [0.4, 0.4, 0.5, 0.6, 0.7],
	[SpeciesId.Grumpy]: [0.3, 0.4, 0.5, 0.6, 0.7],
	[SpeciesId.Curious]: [0.7, 0.2, 0.2, 0.6, 0.7],
	[SpeciesId.Glee]: [0.3, 0.2, 0.2, 0.3, 0.3],
	[SpeciesId.Rejection]: [1.6, 1.6, 2, 2, 0.5],
	[SpeciesId.Desperate]: [0.2, 0.2, 0.2, 0.2, 0.2],
	[SpeciesId.Defiance]: [0.7, 1, 1, 0.3, 1],
	[SpeciesId.Merry]: [0.4, 0.5, 0.6, 0.7, 0.8],
	[SpeciesId.Apathy]: [2, 2, 2, 1, 1],
	[SpeciesId.Disdain]: [1, 0.5, 0.6, 0.7, 0.8],
	[SpeciesId.Panic]: [0.2, 0.3, 0.4, 0.4, 0.4],
	[SpeciesId.Persistence]: [0.6, 0.6, 0.6, 0.6, 0.6],
	[SpeciesId.Ambition]: [0.7, 0.7, 0.7, 0.7, 0.7],
	[SpeciesId.Conviction]: [0.55, 0.55, 0.6, 0.57, 0.57],
	[SpeciesId.Joy]: [0.75, 0.75, 0.75, 0.75, 0.8],
	[SpeciesId.Wistful]: [0.6, 0.7, 0.65, 0.75, 0.8],
	[SpeciesId.Scorn]: [0.6, 0.7, 0.7, 0.7, 0.7],
	[SpeciesId.Diligence]: [0.6, 0.5, 0.5, 0.55, 0.54],
	[SpeciesId.Patience]: [1, 1, 1, 1, 1],
	[SpeciesId.Charity]: [2, 2, 2, 2, 2],
	[SpeciesId.Petulance]: [2, 2, 2, 2, 2],
	[SpeciesId.Devotion]: [2, 2, 2, 2, 2],
	[SpeciesId.Kind]: [2, 1.2, 1.2, 1.4, 1.4],
	[SpeciesId.Rapture]: [0.5, 0.5, 0.5, 1.1, 1.1],
	[SpeciesId.Chastity]: [2, 1.7, 2, 2, 1.1],
	[SpeciesId.Temperance]: [1.1, 1.1, 1.1, 2, 1.5],
	[SpeciesId.Humble]: [2, 2, 2, 2, 2],
	[SpeciesId.Denial]: [0.8, 0.9, 1, 0.8, 1.1],
	[SpeciesId.Bummer]: [1.3, 1.3, 2, 2, 2],
	[SpeciesId.Malice]: [1.1, 1.1, 1.1, 1.1, 1.1],
	[SpeciesId.Rancor]: [1.5, 0.7, 1.2, 1, 1.2],
	[SpeciesId.Dauntless]: [0.8, 0.9, 1.5, 1.6, 1.3],
};

/** How quickly each creature moves: species, stage, then `duration` in seconds. */
export const defaultAnimationConfig: Partial<
	Record<SpeciesId, Record<number, { duration: number }>>
> = Object.fromEntries(
	Object.entries(SECONDS).map(([species, stages]) => [
		species,
		Object.fromEntries(
			stages.map((duration, i) => [i + 1, { duration }] as const),
		),
	]),
);

const FRAME_MS = 30;

export const durationOf = (
	species: SpeciesId,
	stage: number,
	config?: { duration: number },
) =>
	1000 *
	(config ?? defaultAnimationConfig[species]?.[stage] ?? { duration: 1 })
		.duration;

export const frameCountOf = (durationMs: number) =>
	Math.max(Math.ceil(durationMs / FRAME_MS), 2);

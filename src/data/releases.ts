import { SpeciesId } from "./species";
import { baselineMaxSpeciesId } from "./speciesLimit";

/** When each newer species is released, oldest first. */
export const petQueue = [
	{
		speciesId: SpeciesId.Temperance,
		startDt: new Date("2026-03-01T19:00:00Z"),
	},
	{ speciesId: SpeciesId.Humble, startDt: new Date("2026-04-01T19:00:00Z") },
	{ speciesId: SpeciesId.Denial, startDt: new Date("2026-06-01T19:00:00Z") },
	{ speciesId: SpeciesId.Bummer, startDt: new Date("2026-07-01T19:00:00Z") },
	{ speciesId: SpeciesId.Malice, startDt: new Date("2026-08-01T19:00:00Z") },
	{ speciesId: SpeciesId.Rancor, startDt: new Date("2026-09-01T19:00:00Z") },
	{ speciesId: SpeciesId.Dauntless, startDt: new Date("2026-10-01T19:00:00Z") },
] as const;

/** The newest species at a trusted instant; the phone's own clock must not decide it. */
export function getMaxSpeciesId(instant?: Date): SpeciesId {
	const released =
		instant && petQueue.findLast(({ startDt }) => startDt < instant);
	return released?.speciesId ?? baselineMaxSpeciesId;
}

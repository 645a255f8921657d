import { petQueue } from "./releases";
import { SpeciesId } from "./species";

export type AnnouncedSpeciesId =
	(typeof beforeTheQueue)[number][0] | (typeof petQueue)[number]["speciesId"];

interface ReleaseDay {
	/** 1 for the oldest. */
	id: number;
	dt: Date;
	/** The species that its notes announce. */
	speciesId: AnnouncedSpeciesId;
}

/** Oldest first. A time without a zone is the phone's own. */
const beforeTheQueue = [
	[SpeciesId.Mischief, "2024-04-04T00:00"],
	[SpeciesId.Persistence, "2024-10-10T00:00"],
	[SpeciesId.Ambition, "2024-12-11T00:00"],
	[SpeciesId.Conviction, "2025-01-01T00:00"],
	[SpeciesId.Joy, "2025-02-07T00:00"],
	[SpeciesId.Wistful, "2025-03-07T00:00"],
	[SpeciesId.Scorn, "2025-05-08T00:00"],
	[SpeciesId.Patience, "2025-05-20T00:00"],
	[SpeciesId.Charity, "2025-08-04T00:00"],
	[SpeciesId.Petulance, "2025-09-01T00:00"],
	[SpeciesId.Devotion, "2025-10-01T19:00"],
	[SpeciesId.Kind, "2025-12-01T00:00"],
	[SpeciesId.Rapture, "2026-01-01T19:00Z"],
	[SpeciesId.Chastity, "2026-02-01T19:00Z"],
] as const;

/** When each release's notes are due, newest first. Their words are the settings'. */
export const releaseDays: readonly ReleaseDay[] = [
	...beforeTheQueue.map(([speciesId, at]) => ({ speciesId, dt: new Date(at) })),
	...petQueue.map(({ speciesId, startDt }) => ({ speciesId, dt: startDt })),
]
	.map((day, index) => ({ id: index + 1, ...day }))
	.reverse();

/** The newest release at an ISO instant; none for a text that is no time. */
export function latestReleaseDay(nowIso: string): ReleaseDay | undefined {
	const now = new Date(nowIso);
	return releaseDays.find(({ dt }) => dt <= now);
}

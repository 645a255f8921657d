import { StickerId } from "#/data/ids";

/** The names that aren't those of their sticker. */
const exceptions: Partial<Record<StickerId, string>> = {
	[StickerId.HydratedAnxious]: "hydrated_anxious2",
	[StickerId.AngelSad]: "angel_sad2",
	[StickerId.BalloonEnvy]: "balloon_envy2",
	[StickerId.Lonely]: "lonley",
};

const inSnakeCase = (name: string) =>
	name.replace(/(?!^)[A-Z]/g, "_$&").toLowerCase();

const ids = Object.values(StickerId).filter((id) => typeof id === "number");

/** The resource name of each sticker's picture. */
export const stickerResourceMap = Object.fromEntries(
	ids.map((id) => [id, exceptions[id] ?? inSnakeCase(StickerId[id])]),
) as Record<StickerId, string>;

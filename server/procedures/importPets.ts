import { createHash } from "node:crypto";
import { z } from "zod";
import { callerOf, INVALID_TOKEN, id, type Refused, t } from "./trpc";

const NAMES = (
	"Biscuit Moth Juniper Tuppence Noodle Fig Barnaby Pickle Wobble Clementine Soot Marzipan " +
	"Button Turnip Pip Waffles Bramble Mitten Olive Crumpet Thimble Parsnip Dumpling Socks"
).split(" ");

const DAY = 86_400_000;
const WEB_GAME_OPENED = Date.UTC(2021, 2, 1, 12);

/** The same account always has the same pets. */
function webPet(userId: string, place: number) {
	const dice = [...createHash("sha256").update(`${userId} ${place}`).digest()];
	const roll = (sides: number) => (dice.pop() as number) % sides;
	const met = WEB_GAME_OPENED + (roll(256) + place * 20) * DAY;
	const stage = 1 + roll(5);
	return {
		id: `${userId}-${place}`,
		name: NAMES[place % NAMES.length] as string,
		speciesId: roll(28),
		stage,
		level: (stage - 1) * 10 + 1 + roll(9),
		birthday: new Date(met - roll(256) * DAY).toISOString(),
		metAt: new Date(met).toISOString(),
		gender: (roll(3) - 1) as -1 | 0 | 1,
		/** 0 is vivid. */
		vividStatus: place % 8 === 3 ? 0 : 1,
		variant: roll(2),
		nature: roll(4),
		outlook: roll(4),
		weightDeviation: 64 + roll(128),
		bonusExcitement: roll(32),
		bonusWillpower: roll(32),
		bonusConcentration: roll(32),
		bonusSerenity: roll(32),
		bonusSatisfaction: roll(32),
		bonusConfidence: roll(32),
	};
}

export type WebPet = ReturnType<typeof webPet>;

// The world remembers that it has imported, so a lost answer spends nothing.
export const importPets = t.procedure
	.input(z.object({ appDeviceId: id, limit: z.int().min(1).max(50) }))
	.mutation(({ ctx, input }): { pets: WebPet[] } | Refused => {
		const account = callerOf(ctx, input.appDeviceId)?.account;
		if (!account) return INVALID_TOKEN;
		const length = Math.min(input.limit, account.numPets);
		return {
			pets: Array.from({ length }, (_, place) => webPet(account.userId, place)),
		};
	});

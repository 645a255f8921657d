import { toBirthday, withName } from "#/data/genWildPet";
import type { Pet } from "#/data/pet";
import { IS_VIVID } from "#/data/vivids";
import { getPetLimit } from "#/game/pets/petLimit";
import { finishJoin } from "#/game/sync/engine";
import { randInt } from "#/lib/random";
import { randomUuid } from "#/lib/uuid";
import { apiClient } from "#/services/apiClient";
import { useMainStore } from "#/state/main";
import { usePetLogStore } from "#/state/petLog";
import { usePetStore } from "#/state/pets";

const MOST_PETS = 50;

/** The owned pet that a pet of the web game becomes; nothing when it can't be read. */
function toOwnedPet(given: unknown): Pet | undefined {
	const web = Object(given);
	const birthday = new Date(web.birthday ?? Number.NaN);
	const numbers = {
		clarity: web.bonusExcitement + web.bonusWillpower,
		stability: web.bonusConcentration + web.bonusSerenity,
		intensity: web.bonusSatisfaction + web.bonusConfidence,
		level: web.level,
		sizeDeviation: web.weightDeviation,
		speciesId: web.speciesId,
		stage: web.stage,
	};
	const isReadable = [birthday.getTime(), ...Object.values(numbers)].every(
		Number.isFinite,
	);
	if (!isReadable) return undefined;
	return withName({
		...numbers,
		gender: web.gender,
		variant: web.variant,
		nature: web.nature,
		outlook: web.outlook,
		id: randomUuid(),
		webId: web.id,
		name: String(web.name ?? ""),
		birthday: toBirthday(birthday),
		metAt: web.metAt,
		isVivid: web.vividStatus === IS_VIVID,
		favorite: true,
		interactions: 1,
		likes: [],
		xp: 0,
		generation: 0,
		loveLang: randInt(1, 5),
		isStarter: false,
	});
}

function readPets(given: unknown): Pet[] | undefined {
	if (!Array.isArray(given)) return undefined;
	const pets = given.map(toOwnedPet);
	if (!pets.every((pet) => pet !== undefined)) return undefined;
	const { fields, mended } = usePetStore.checkShapes({ pets });
	return mended.length === 0 ? fields.pets : undefined;
}

/** Copies the player's favourites of the web game, once a world. Rejects when no answer comes. */
export async function importWebPets(): Promise<
	"imported" | "no-room" | "refused"
> {
	await finishJoin();
	const free = getPetLimit() - usePetStore.getState().pets.length;
	if (free <= 0) return "no-room";
	const answer = await apiClient.public.importPets.mutate({
		appDeviceId: useMainStore.getState().nbDeviceId,
		limit: Math.min(free, MOST_PETS),
	});
	const pets = "error" in answer ? undefined : readPets(answer.pets);
	const main = useMainStore.getState();
	// A sync may have brought another device's import meanwhile.
	if (!pets || main.hasImportedPetsFromWebGame) return "refused";
	main.set({ hasImportedPetsFromWebGame: true });
	usePetStore.getState().set((owned) => ({ pets: [...owned.pets, ...pets] }));
	usePetLogStore.getState().bulkLogPets(pets);
	return "imported";
}

import { BgId } from "#/data/ids";
import { SpeciesId } from "#/data/species";
import { type KeyMessage, plovanMessage } from "#/i18n";
import { starterToBgIdMap } from "#/ui/backgrounds/StarterBackground";

/** In skev matter or in gems, never both. */
type Price = { sm: number; zg?: undefined } | { sm?: undefined; zg: number };

export type TerrainInfo = Price & { title: KeyMessage };

/** The terrains for sale. */
export const terrainInfoMap: Partial<Record<BgId, TerrainInfo>> = {
	[BgId.TheSurface]: {
		zg: 800,
		title: plovanMessage("ui:the_surface_b20caf1462", "The Surface"),
	},
	[BgId.EgoMountains]: {
		zg: 800,
		title: plovanMessage("ui:ego_mountains_2a2a8151e4", "Ego Mountains"),
	},
	[BgId.SadStarterPlovan]: {
		sm: 500,
		title: plovanMessage(
			"ui:sad_starter_plovan_412b024a2c",
			"Sad Starter Plovan",
		),
	},
	[BgId.AngerStarterPlovan]: {
		sm: 500,
		title: plovanMessage(
			"ui:anger_starter_plovan_fc7dbff9b8",
			"Anger Starter Plovan",
		),
	},
	[BgId.AnxiousStarterPlovan]: {
		sm: 500,
		title: plovanMessage(
			"ui:anxious_starter_plovan_3feac42772",
			"Anxious Starter Plovan",
		),
	},
	[BgId.EnvyStarterPlovan]: {
		sm: 750,
		title: plovanMessage(
			"ui:envy_starter_plovan_3788d0ea10",
			"Envy Starter Plovan",
		),
	},
	[BgId.SomethingParkWilds]: {
		zg: 800,
		title: plovanMessage(
			"ui:something_park_wilds_2b5e435a29",
			"Something Park Wilds",
		),
	},
	[BgId.SnakeRoadCloudsPlovan]: {
		zg: 800,
		title: plovanMessage(
			"ui:snake_road_clouds_plovan_e8df491ebf",
			"Snake Road Clouds Plovan",
		),
	},
	[BgId.TheSurfaceDunes]: {
		zg: 800,
		title: plovanMessage(
			"ui:the_surface_dunes_eb990fc894",
			"The Surface Dunes",
		),
	},
	[BgId.SomethingParkPavillion]: {
		zg: 800,
		title: plovanMessage(
			"ui:something_park_pavillion_56fe3671f0",
			"Something Park Pavillion",
		),
	},
	[BgId.DragonCityBeach]: {
		zg: 800,
		title: plovanMessage(
			"ui:dragon_city_beach_f5087bd5ef",
			"Dragon City Beach",
		),
	},
	[BgId.SomethingParkSouth]: {
		zg: 800,
		title: plovanMessage(
			"ui:something_park_south_4d74e4654e",
			"Something Park South",
		),
	},
	[BgId.SomethingParkSouthII]: {
		zg: 800,
		title: plovanMessage(
			"ui:something_park_south_ii_6caf0003dc",
			"Something Park South II",
		),
	},
};

const order = [
	BgId.SadStarterPlovan,
	BgId.AngerStarterPlovan,
	BgId.AnxiousStarterPlovan,
	BgId.EnvyStarterPlovan,
	BgId.SomethingParkSouth,
	BgId.DragonCityBeach,
	BgId.SomethingParkSouthII,
	BgId.SomethingParkPavillion,
	BgId.TheSurfaceDunes,
	BgId.SomethingParkWilds,
	BgId.SnakeRoadCloudsPlovan,
	BgId.EgoMountains,
	BgId.TheSurface,
];

/** The terrain that looks like the starter's own world. */
export function terrainOfStarter(starterId: SpeciesId | null) {
	const terrains: Partial<Record<SpeciesId, BgId>> = starterToBgIdMap;
	return terrains[starterId ?? SpeciesId.Anxious];
}

/** The starter's own world comes first, as `null`, and isn't offered again. */
export function terrainPages(starterId: SpeciesId | null): (BgId | null)[] {
	const own = terrainOfStarter(starterId);
	return [null, ...order.filter((id) => id !== own)];
}

import { BgId } from "#/data/ids";
import { angerWorld } from "./angerWorld";
import { anxiousWorld } from "./anxiousWorld";
import { envyWorld } from "./envyWorld";
import { neutral } from "./neutral";
import type { PlaceRecipe } from "./place";
import { sadWorld } from "./sadWorld";

/** Every world background; 0 is the one before a starter is chosen. */
export const places: Record<BgId | 0, PlaceRecipe> = {
	0: neutral,
	[BgId.TheSurface]: neutral,
	[BgId.EgoMountains]: neutral,
	[BgId.SadStarterPlovan]: sadWorld,
	[BgId.AngerStarterPlovan]: angerWorld,
	[BgId.AnxiousStarterPlovan]: anxiousWorld,
	[BgId.EnvyStarterPlovan]: envyWorld,
	[BgId.SomethingParkWilds]: neutral,
	[BgId.SnakeRoadCloudsPlovan]: neutral,
	[BgId.TheSurfaceDunes]: neutral,
	[BgId.SomethingParkPavillion]: neutral,
	[BgId.DragonCityBeach]: neutral,
	[BgId.SomethingParkSouth]: neutral,
	[BgId.SomethingParkSouthII]: neutral,
	[BgId.SomethingParkSouthIII]: neutral,
	[BgId.LakeLucid]: neutral,
	[BgId.LakeLucidPortal]: neutral,
	[BgId.LakeLucidSkyline]: neutral,
};

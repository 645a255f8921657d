import { BgId } from "#/data/ids";
import { angerWorld } from "./angerWorld";
import { anxiousWorld } from "./anxiousWorld";
import { dragonCityBeach } from "./dragonCityBeach";
import { egoMountains } from "./egoMountains";
import { envyWorld } from "./envyWorld";
import { lakeLucid } from "./lakeLucid";
import { lakeLucidPortal } from "./lakeLucidPortal";
import { lakeLucidSkyline } from "./lakeLucidSkyline";
import { neutral } from "./neutral";
import type { PlaceRecipe } from "./place";
import { sadWorld } from "./sadWorld";
import { snakeRoadClouds } from "./snakeRoadClouds";
import { somethingParkPavillion } from "./somethingParkPavillion";
import { somethingParkSouth } from "./somethingParkSouth";
import { somethingParkSouthII } from "./somethingParkSouthII";
import { somethingParkSouthIII } from "./somethingParkSouthIII";
import { somethingParkWilds } from "./somethingParkWilds";
import { theSurface } from "./theSurface";
import { theSurfaceDunes } from "./theSurfaceDunes";

/** Every world background; 0 is the one before a starter is chosen. */
export const places: Record<BgId | 0, PlaceRecipe> = {
	0: neutral,
	[BgId.TheSurface]: theSurface,
	[BgId.EgoMountains]: egoMountains,
	[BgId.SadStarterPlovan]: sadWorld,
	[BgId.AngerStarterPlovan]: angerWorld,
	[BgId.AnxiousStarterPlovan]: anxiousWorld,
	[BgId.EnvyStarterPlovan]: envyWorld,
	[BgId.SomethingParkWilds]: somethingParkWilds,
	[BgId.SnakeRoadCloudsPlovan]: snakeRoadClouds,
	[BgId.TheSurfaceDunes]: theSurfaceDunes,
	[BgId.SomethingParkPavillion]: somethingParkPavillion,
	[BgId.DragonCityBeach]: dragonCityBeach,
	[BgId.SomethingParkSouth]: somethingParkSouth,
	[BgId.SomethingParkSouthII]: somethingParkSouthII,
	[BgId.SomethingParkSouthIII]: somethingParkSouthIII,
	[BgId.LakeLucid]: lakeLucid,
	[BgId.LakeLucidPortal]: lakeLucidPortal,
	[BgId.LakeLucidSkyline]: lakeLucidSkyline,
};

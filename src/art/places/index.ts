/*
 * Looks up the recipe that draws the background for a given id. The Record type makes the compiler
 * demand an entry for each BgId, so a new background can't be added without a drawing. Calling an
 * entry returns its sprite layers; the string passed in names the gradients, so two drawings on
 * screen at once need different ones.
 */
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
	// The arrows read the imported recipe when called, not while this table is being built, so the
	// table doesn't depend on the order in which the modules load.
	0: (id) => neutral(id),
	[BgId.TheSurface]: (id) => theSurface(id),
	[BgId.EgoMountains]: (id) => egoMountains(id),
	// For the four starter backgrounds the key names a starter and the recipe a mood, so keep the
	// pairs matched by mood.
	[BgId.SadStarterPlovan]: (id) => sadWorld(id),
	[BgId.AngerStarterPlovan]: (id) => angerWorld(id),
	[BgId.AnxiousStarterPlovan]: (id) => anxiousWorld(id),
	[BgId.EnvyStarterPlovan]: (id) => envyWorld(id),
	[BgId.SomethingParkWilds]: (id) => somethingParkWilds(id),
	[BgId.SnakeRoadCloudsPlovan]: (id) => snakeRoadClouds(id),
	[BgId.TheSurfaceDunes]: (id) => theSurfaceDunes(id),
	[BgId.SomethingParkPavillion]: (id) => somethingParkPavillion(id),
	[BgId.DragonCityBeach]: (id) => dragonCityBeach(id),
	[BgId.SomethingParkSouth]: (id) => somethingParkSouth(id),
	[BgId.SomethingParkSouthII]: (id) => somethingParkSouthII(id),
	[BgId.SomethingParkSouthIII]: (id) => somethingParkSouthIII(id),
	[BgId.LakeLucid]: (id) => lakeLucid(id),
	[BgId.LakeLucidPortal]: (id) => lakeLucidPortal(id),
	[BgId.LakeLucidSkyline]: (id) => lakeLucidSkyline(id),
};

/*
 * Gathers the recipes of the creature modules into one lookup table keyed by species. A recipe is
 * a function: given a growth stage, it returns a drawing made of shapes, a body motion and the
 * head and neck anchors. Importing the table therefore loads the recipe modules and runs their
 * top-level constants, but a creature's shapes are put together only when its recipe is called. A
 * caller picks the function by species id and then passes the stage, so code that draws a creature
 * needs no knowledge of the single modules.
 */
import { SpeciesId } from "#/data/species";
import { abandonment } from "./abandonment";
import { ambition } from "./ambition";
import { anger } from "./anger";
import { anxious } from "./anxious";
import { apathy } from "./apathy";
import { bummer } from "./bummer";
import { charity } from "./charity";
import { chastity } from "./chastity";
import { conviction } from "./conviction";
import type { CreatureRecipe } from "./creature";
import { cringe } from "./cringe";
import { curious } from "./curious";
import { dauntless } from "./dauntless";
import { defiance } from "./defiance";
import { denial } from "./denial";
import { desperate } from "./desperate";
import { determination } from "./determination";
import { devotion } from "./devotion";
import { diligence } from "./diligence";
import { disdain } from "./disdain";
import { downBad } from "./downBad";
import { envy } from "./envy";
import { estrangement } from "./estrangement";
import { glee } from "./glee";
import { gluttony } from "./gluttony";
import { greed } from "./greed";
import { grumpy } from "./grumpy";
import { humble } from "./humble";
import { jealous } from "./jealous";
import { joy } from "./joy";
import { judgement } from "./judgement";
import { kind } from "./kind";
import { lonely } from "./lonely";
import { lust } from "./lust";
import { malice } from "./malice";
import { merry } from "./merry";
import { mischief } from "./mischief";
import { nostalgia } from "./nostalgia";
import { pain } from "./pain";
import { panic } from "./panic";
import { paranoia } from "./paranoia";
import { patience } from "./patience";
import { persistence } from "./persistence";
import { petulance } from "./petulance";
import { pride } from "./pride";
import { rancor } from "./rancor";
import { rapture } from "./rapture";
import { rejection } from "./rejection";
import { resistance } from "./resistance";
import { sad } from "./sad";
import { sadge } from "./sadge";
import { salty } from "./salty";
import { sanctimony } from "./sanctimony";
import { scorn } from "./scorn";
import { sloth } from "./sloth";
import { sonder } from "./sonder";
import { spite } from "./spite";
import { temperance } from "./temperance";
import { wistful } from "./wistful";
import { wonder } from "./wonder";
import { wrath } from "./wrath";

/**
 * The Record type makes the table complete: a SpeciesId member without a row here is a compile
 * error, so a lookup by a valid id needs no fallback. The compiler can't tell one recipe from
 * another, though, since they share one type; two swapped values would still compile and simply
 * show the wrong creature. A new species needs its enum member, a recipe module, an import and a
 * row. Lookup goes by key, so the position of a row has no effect on which recipe an id gets.
 */
export const creatures: Record<SpeciesId, CreatureRecipe> = {
	[SpeciesId.Envy]: envy,
	[SpeciesId.Anxious]: anxious,
	[SpeciesId.Sad]: sad,
	[SpeciesId.Anger]: anger,
	[SpeciesId.Pain]: pain,
	[SpeciesId.Spite]: spite,
	[SpeciesId.Lonely]: lonely,
	[SpeciesId.Paranoia]: paranoia,
	[SpeciesId.Sonder]: sonder,
	[SpeciesId.Sanctimony]: sanctimony,
	[SpeciesId.Abandonment]: abandonment,
	[SpeciesId.Jealous]: jealous,
	[SpeciesId.Gluttony]: gluttony,
	[SpeciesId.Pride]: pride,
	[SpeciesId.Lust]: lust,
	[SpeciesId.Sloth]: sloth,
	[SpeciesId.Wrath]: wrath,
	[SpeciesId.Greed]: greed,
	[SpeciesId.Estrangement]: estrangement,
	[SpeciesId.Nostalgia]: nostalgia,
	[SpeciesId.Judgement]: judgement,
	[SpeciesId.Salty]: salty,
	[SpeciesId.Sadge]: sadge,
	[SpeciesId.DownBad]: downBad,
	[SpeciesId.Cringe]: cringe,
	[SpeciesId.Grumpy]: grumpy,
	[SpeciesId.Curious]: curious,
	[SpeciesId.Glee]: glee,
	[SpeciesId.Rejection]: rejection,
	[SpeciesId.Desperate]: desperate,
	[SpeciesId.Defiance]: defiance,
	[SpeciesId.Merry]: merry,
	[SpeciesId.Apathy]: apathy,
	[SpeciesId.Disdain]: disdain,
	[SpeciesId.Panic]: panic,
	[SpeciesId.Resistance]: resistance,
	[SpeciesId.Determination]: determination,
	[SpeciesId.Wonder]: wonder,
	[SpeciesId.Mischief]: mischief,
	[SpeciesId.Persistence]: persistence,
	[SpeciesId.Ambition]: ambition,
	[SpeciesId.Conviction]: conviction,
	[SpeciesId.Joy]: joy,
	[SpeciesId.Wistful]: wistful,
	[SpeciesId.Scorn]: scorn,
	[SpeciesId.Diligence]: diligence,
	[SpeciesId.Patience]: patience,
	[SpeciesId.Charity]: charity,
	[SpeciesId.Petulance]: petulance,
	[SpeciesId.Devotion]: devotion,
	[SpeciesId.Kind]: kind,
	[SpeciesId.Rapture]: rapture,
	[SpeciesId.Chastity]: chastity,
	[SpeciesId.Temperance]: temperance,
	[SpeciesId.Humble]: humble,
	[SpeciesId.Denial]: denial,
	[SpeciesId.Bummer]: bummer,
	[SpeciesId.Malice]: malice,
	[SpeciesId.Rancor]: rancor,
	[SpeciesId.Dauntless]: dauntless,
};

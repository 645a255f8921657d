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

/** A creature is worked out when it is first drawn; only then its module runs. */
export const creatures: Record<SpeciesId, CreatureRecipe> = {
	[SpeciesId.Envy]: (stage) => envy(stage),
	[SpeciesId.Anxious]: (stage) => anxious(stage),
	[SpeciesId.Sad]: (stage) => sad(stage),
	[SpeciesId.Anger]: (stage) => anger(stage),
	[SpeciesId.Pain]: (stage) => pain(stage),
	[SpeciesId.Spite]: (stage) => spite(stage),
	[SpeciesId.Lonely]: (stage) => lonely(stage),
	[SpeciesId.Paranoia]: (stage) => paranoia(stage),
	[SpeciesId.Sonder]: (stage) => sonder(stage),
	[SpeciesId.Sanctimony]: (stage) => sanctimony(stage),
	[SpeciesId.Abandonment]: (stage) => abandonment(stage),
	[SpeciesId.Jealous]: (stage) => jealous(stage),
	[SpeciesId.Gluttony]: (stage) => gluttony(stage),
	[SpeciesId.Pride]: (stage) => pride(stage),
	[SpeciesId.Lust]: (stage) => lust(stage),
	[SpeciesId.Sloth]: (stage) => sloth(stage),
	[SpeciesId.Wrath]: (stage) => wrath(stage),
	[SpeciesId.Greed]: (stage) => greed(stage),
	[SpeciesId.Estrangement]: (stage) => estrangement(stage),
	[SpeciesId.Nostalgia]: (stage) => nostalgia(stage),
	[SpeciesId.Judgement]: (stage) => judgement(stage),
	[SpeciesId.Salty]: (stage) => salty(stage),
	[SpeciesId.Sadge]: (stage) => sadge(stage),
	[SpeciesId.DownBad]: (stage) => downBad(stage),
	[SpeciesId.Cringe]: (stage) => cringe(stage),
	[SpeciesId.Grumpy]: (stage) => grumpy(stage),
	[SpeciesId.Curious]: (stage) => curious(stage),
	[SpeciesId.Glee]: (stage) => glee(stage),
	[SpeciesId.Rejection]: (stage) => rejection(stage),
	[SpeciesId.Desperate]: (stage) => desperate(stage),
	[SpeciesId.Defiance]: (stage) => defiance(stage),
	[SpeciesId.Merry]: (stage) => merry(stage),
	[SpeciesId.Apathy]: (stage) => apathy(stage),
	[SpeciesId.Disdain]: (stage) => disdain(stage),
	[SpeciesId.Panic]: (stage) => panic(stage),
	[SpeciesId.Resistance]: (stage) => resistance(stage),
	[SpeciesId.Determination]: (stage) => determination(stage),
	[SpeciesId.Wonder]: (stage) => wonder(stage),
	[SpeciesId.Mischief]: (stage) => mischief(stage),
	[SpeciesId.Persistence]: (stage) => persistence(stage),
	[SpeciesId.Ambition]: (stage) => ambition(stage),
	[SpeciesId.Conviction]: (stage) => conviction(stage),
	[SpeciesId.Joy]: (stage) => joy(stage),
	[SpeciesId.Wistful]: (stage) => wistful(stage),
	[SpeciesId.Scorn]: (stage) => scorn(stage),
	[SpeciesId.Diligence]: (stage) => diligence(stage),
	[SpeciesId.Patience]: (stage) => patience(stage),
	[SpeciesId.Charity]: (stage) => charity(stage),
	[SpeciesId.Petulance]: (stage) => petulance(stage),
	[SpeciesId.Devotion]: (stage) => devotion(stage),
	[SpeciesId.Kind]: (stage) => kind(stage),
	[SpeciesId.Rapture]: (stage) => rapture(stage),
	[SpeciesId.Chastity]: (stage) => chastity(stage),
	[SpeciesId.Temperance]: (stage) => temperance(stage),
	[SpeciesId.Humble]: (stage) => humble(stage),
	[SpeciesId.Denial]: (stage) => denial(stage),
	[SpeciesId.Bummer]: (stage) => bummer(stage),
	[SpeciesId.Malice]: (stage) => malice(stage),
	[SpeciesId.Rancor]: (stage) => rancor(stage),
	[SpeciesId.Dauntless]: (stage) => dauntless(stage),
};

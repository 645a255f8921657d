import { StickerId } from "../../../src/data/ids";
import type { Shape } from "../../../src/ui/art/draw";
import { abandonment } from "../../../src/ui/creatures/abandonment";
import { anger } from "../../../src/ui/creatures/anger";
import { anxious } from "../../../src/ui/creatures/anxious";
import { apathy } from "../../../src/ui/creatures/apathy";
import type { CreatureRecipe, Stage } from "../../../src/ui/creatures/creature";
import { cringe } from "../../../src/ui/creatures/cringe";
import { curious } from "../../../src/ui/creatures/curious";
import { defiance } from "../../../src/ui/creatures/defiance";
import { desperate } from "../../../src/ui/creatures/desperate";
import { determination } from "../../../src/ui/creatures/determination";
import { disdain } from "../../../src/ui/creatures/disdain";
import { downBad } from "../../../src/ui/creatures/downBad";
import { envy } from "../../../src/ui/creatures/envy";
import { estrangement } from "../../../src/ui/creatures/estrangement";
import { glee } from "../../../src/ui/creatures/glee";
import { gluttony } from "../../../src/ui/creatures/gluttony";
import { greed } from "../../../src/ui/creatures/greed";
import { grumpy } from "../../../src/ui/creatures/grumpy";
import { jealous } from "../../../src/ui/creatures/jealous";
import { judgement } from "../../../src/ui/creatures/judgement";
import { lonely } from "../../../src/ui/creatures/lonely";
import { lust } from "../../../src/ui/creatures/lust";
import { merry } from "../../../src/ui/creatures/merry";
import { nostalgia } from "../../../src/ui/creatures/nostalgia";
import { pain } from "../../../src/ui/creatures/pain";
import { panic } from "../../../src/ui/creatures/panic";
import { paranoia } from "../../../src/ui/creatures/paranoia";
import { pride } from "../../../src/ui/creatures/pride";
import { rejection } from "../../../src/ui/creatures/rejection";
import { resistance } from "../../../src/ui/creatures/resistance";
import { sad } from "../../../src/ui/creatures/sad";
import { sadge } from "../../../src/ui/creatures/sadge";
import { salty } from "../../../src/ui/creatures/salty";
import { sanctimony } from "../../../src/ui/creatures/sanctimony";
import { sloth } from "../../../src/ui/creatures/sloth";
import { sonder } from "../../../src/ui/creatures/sonder";
import { spite } from "../../../src/ui/creatures/spite";
import { wonder } from "../../../src/ui/creatures/wonder";
import { wrath } from "../../../src/ui/creatures/wrath";
import { figure, type Pose } from "./kit";

const alone =
	(recipe: CreatureRecipe, stage: Stage, pose?: Pose) => (): Shape[] =>
		figure(recipe, stage, pose).shapes;

/** The creatures by themselves, each at the stage and lean that says most. */
export const portraits: Partial<Record<StickerId, () => Shape[]>> = {
	[StickerId.Lonely]: alone(lonely, 3, { tilt: -4 }),
	[StickerId.Sonder]: alone(sonder, 3, { into: 1 }),
	[StickerId.Merry]: alone(merry, 4, { into: 1 }),
	[StickerId.Pain]: alone(pain, 3, { tilt: 6 }),
	[StickerId.DownBad]: alone(downBad, 3),
	[StickerId.Curious]: alone(curious, 4, { tilt: -8 }),
	[StickerId.Paranoia]: alone(paranoia, 2, { tilt: 5 }),
	[StickerId.Abandonment]: alone(abandonment, 3),
	[StickerId.Sadge]: alone(sadge, 3),
	[StickerId.Grumpy]: alone(grumpy, 5, { tilt: -3 }),
	[StickerId.Determination]: alone(determination, 4, { tilt: -10 }),
	[StickerId.Wrath]: alone(wrath, 4, { into: 1 }),
	[StickerId.Nostalgia]: alone(nostalgia, 5),
	[StickerId.Wonder]: alone(wonder, 4, { tilt: 8 }),
	[StickerId.Judgement]: alone(judgement, 4, { into: 1 }),
	[StickerId.Spite]: alone(spite, 3, { tilt: -6 }),
	[StickerId.Cringe]: alone(cringe, 3, { tilt: 4 }),
	[StickerId.Glee]: alone(glee, 4, { into: 1, tilt: -5 }),
	[StickerId.Sloth]: alone(sloth, 4),
	[StickerId.Disdain]: alone(disdain, 4, { tilt: -4 }),
	[StickerId.Panic]: alone(panic, 4, { into: 1 }),
	[StickerId.Lust]: alone(lust, 4),
	[StickerId.Jealous]: alone(jealous, 3, { into: 1 }),
	[StickerId.Sanctimony]: alone(sanctimony, 5),
	[StickerId.Pride]: alone(pride, 4),
	[StickerId.Gluttony]: alone(gluttony, 4, { into: 1 }),
	[StickerId.Salty]: alone(salty, 4, { tilt: -4 }),
	[StickerId.Desperate]: alone(desperate, 3, { into: 1 }),
	[StickerId.Estrangement]: alone(estrangement, 4),
	[StickerId.Rejection]: alone(rejection, 4, { tilt: -6 }),
	[StickerId.Resistance]: alone(resistance, 4),
	[StickerId.Apathy]: alone(apathy, 3),
	[StickerId.Greed]: alone(greed, 4, { tilt: 6 }),
	[StickerId.Defiance]: alone(defiance, 4),
	[StickerId.Envy]: alone(envy, 3, { tilt: 3 }),
	[StickerId.Anxious]: alone(anxious, 3, { into: 1 }),
	[StickerId.Anger]: alone(anger, 4, { tilt: -4 }),
	[StickerId.Sad]: alone(sad, 3, { tilt: 4 }),
};

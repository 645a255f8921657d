import { abandonment } from "../../../src/art/creatures/abandonment";
import { anger } from "../../../src/art/creatures/anger";
import { anxious } from "../../../src/art/creatures/anxious";
import { apathy } from "../../../src/art/creatures/apathy";
import type {
	CreatureRecipe,
	Stage,
} from "../../../src/art/creatures/creature";
import { cringe } from "../../../src/art/creatures/cringe";
import { curious } from "../../../src/art/creatures/curious";
import { defiance } from "../../../src/art/creatures/defiance";
import { desperate } from "../../../src/art/creatures/desperate";
import { determination } from "../../../src/art/creatures/determination";
import { disdain } from "../../../src/art/creatures/disdain";
import { downBad } from "../../../src/art/creatures/downBad";
import { envy } from "../../../src/art/creatures/envy";
import { estrangement } from "../../../src/art/creatures/estrangement";
import { glee } from "../../../src/art/creatures/glee";
import { gluttony } from "../../../src/art/creatures/gluttony";
import { greed } from "../../../src/art/creatures/greed";
import { grumpy } from "../../../src/art/creatures/grumpy";
import { jealous } from "../../../src/art/creatures/jealous";
import { judgement } from "../../../src/art/creatures/judgement";
import { lonely } from "../../../src/art/creatures/lonely";
import { lust } from "../../../src/art/creatures/lust";
import { merry } from "../../../src/art/creatures/merry";
import { nostalgia } from "../../../src/art/creatures/nostalgia";
import { pain } from "../../../src/art/creatures/pain";
import { panic } from "../../../src/art/creatures/panic";
import { paranoia } from "../../../src/art/creatures/paranoia";
import { pride } from "../../../src/art/creatures/pride";
import { rejection } from "../../../src/art/creatures/rejection";
import { resistance } from "../../../src/art/creatures/resistance";
import { sad } from "../../../src/art/creatures/sad";
import { sadge } from "../../../src/art/creatures/sadge";
import { salty } from "../../../src/art/creatures/salty";
import { sanctimony } from "../../../src/art/creatures/sanctimony";
import { sloth } from "../../../src/art/creatures/sloth";
import { sonder } from "../../../src/art/creatures/sonder";
import { spite } from "../../../src/art/creatures/spite";
import { wonder } from "../../../src/art/creatures/wonder";
import { wrath } from "../../../src/art/creatures/wrath";
import type { Shape } from "../../../src/art/draw";
import { StickerId } from "../../../src/data/ids";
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

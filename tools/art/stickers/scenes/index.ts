import { atHome } from "./atHome";
import { hopes } from "./hopes";
import { onStage } from "./onStage";
import { outside } from "./outside";

/** One creature, one mishap or joy: what happens must be read at 80 points. */
export const scenes = { ...hopes, ...atHome, ...outside, ...onStage };

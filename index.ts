import "#/platform/secureRandom";
import { registerRootComponent } from "expo";
import { App } from "#/app/App";
import { otherTabLine } from "#/app/otherTabLine";
import { fitWindowToFrame } from "#/platform/frame";
import { startAsOnlyGame } from "#/platform/onlyGame";

fitWindowToFrame();
// A module runs when it is first used, so no store is read or written before this.
startAsOnlyGame(() => registerRootComponent(App), otherTabLine);

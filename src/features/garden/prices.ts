// All in skev matter.
export const waterPrice = 5;
export const vividWaterPrice = 30;
export const vividSwitchPrice = 100;

/** From stage 1 to 2 comes first; the last stage has no price. */
export const treeGrowPrices: readonly number[] = [50, 100, 150, 200];

/** The skev matter that it costs to grow a pet out of stage 1, 2 and so on. */
export const petGrowPrices = [25, 50, 75, 100, 125] as const;

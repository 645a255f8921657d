/** A phone holds all of the app's code already. */
export function loadAhead(_loads: (() => Promise<unknown>)[]): void {}

/** Phones press whatever is in focus. */
export function letKeyboardPlay(): void {}

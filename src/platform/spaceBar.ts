/** Phones press whatever is in focus. */
export function letSpaceBarChoose(): void {}

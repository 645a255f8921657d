/** A phone's screens and dialogs take touches until they have slid away. */
export function absorbDoubleClicks(): void {}

/** Fingers scroll by themselves; see the browser's form. */
export function letMouseDrag(_scrollView: unknown): void {}

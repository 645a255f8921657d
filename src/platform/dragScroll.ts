/** Only a mouse needs this; see dragScroll.web.ts. */
export function letMouseDrag(_scrollView: unknown): void {}

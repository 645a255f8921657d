/** No test drives a phone's build. */
export function shareWithTests(_parts: Record<string, unknown>): void {}

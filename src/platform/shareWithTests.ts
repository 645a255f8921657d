/** Nothing plays a phone's build by remote control. */
export function shareWithTests(_parts: Record<string, unknown>): void {}

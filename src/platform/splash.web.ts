// A page has no system splash; the app's own picture covers the wait.
export function holdNativeSplash(): void {}

export function hideNativeSplash(): void {}

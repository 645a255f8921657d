// A page has no system splash; the app's own picture covers the wait.
export function keepNativeSplash(): void {}

export function hideNativeSplash(): void {}

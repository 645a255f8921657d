// The browser plays the Android app.
export const isIos = false;
export const isAndroid = true;
export const isIPad = false;

// The bundler puts the app's configuration in here as text.
const configuration = JSON.parse(process.env.APP_MANIFEST ?? "{}");

export const __sandbox__ = configuration.extra?.isSandbox === true;
export const __prod__ = !__sandbox__;

export const isBattleLive = true;

export const servedFrom = globalThis.location?.origin ?? "";

import Constants from "expo-constants";
import { Platform } from "react-native";

export const isIos = Platform.OS === "ios";
export const isAndroid = !isIos;
export const isIPad = Platform.OS === "ios" && Platform.isPad;

export const __sandbox__ = Constants.expoConfig?.extra?.isSandbox === true;
export const __prod__ = !__sandbox__;

export const isBattleLive = true;

/** The address that served the app: none on a phone. */
export const servedFrom: string = "";

import { Platform } from "react-native";

/** A browser has no such driver, and warns when it is asked for. */
export const nativeDriver = { useNativeDriver: Platform.OS !== "web" };

import * as Device from "expo-device";

export const deviceBrand = Device.brand ?? "";
export const deviceModel = Device.modelName ?? "";
export const systemVersion = Device.osVersion ?? "";
/** False in a simulator, which gets no push notifications. */
export const isPhysicalDevice = Device.isDevice;

/** Such phones are too slow for the battle's animations. */
export const isAndroid9OrLower = (): boolean =>
	(Device.platformApiLevel ?? Number.POSITIVE_INFINITY) <= 28;

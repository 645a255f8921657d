import * as Device from "expo-device";

export const deviceBrand = Device.brand ?? "";
export const deviceModel = Device.modelName ?? "";
export const systemVersion = Device.osVersion ?? "";
/** False in a simulator, which gets no push notifications. */
export const isPhysicalDevice = Device.isDevice;

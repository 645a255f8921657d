import appsFlyer from "react-native-appsflyer";
import { appStoreId, attributionKey } from "./buildSettings";

/** Asks where this install came from. The answer may come late, or never. */
export function startAttribution(
	onConversionData: (data: unknown) => void,
	onFailure: (error: unknown) => void,
): void {
	if (!attributionKey) return;
	appsFlyer.onInstallConversionData(({ data }) => onConversionData(data));
	appsFlyer.initSdk(
		{
			devKey: attributionKey,
			appId: appStoreId,
			isDebug: false,
			onInstallConversionDataListener: true,
		},
		() => {},
		onFailure,
	);
}

/** Tells which campaigns bring players that stay. */
export function recordInAppEvent(name: string, values: object): void {
	if (!attributionKey) return;
	appsFlyer.logEvent(
		name,
		values,
		() => {},
		() => {},
	);
}

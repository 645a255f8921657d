/*
 * Describes the browser as a device from its user agent, with empty text where nothing matches.
 */
import { answersOf } from "./answers";

const userAgent = globalThis.navigator?.userAgent ?? "";

export const deviceBrand = "Browser";
export const deviceModel =
	/(Firefox|Edg|OPR|Chrome|Version)\/[\d.]+/.exec(userAgent)?.[0] ?? "";
/**
 * The first parenthesised part: "Mozilla/5.0 (X11; Linux x86_64)" gives "X11; Linux x86_64".
 */
export const systemVersion = /\(([^)]*)\)/.exec(userAgent)?.[1] ?? "";
export const isPhysicalDevice = true;

export const isAndroid9OrLower = (): boolean =>
	answersOf("device", { isAndroid9OrLower: false }).isAndroid9OrLower;

import { record } from "./recordings";

export const ombrisk = {
	track(event: string, properties: Record<string, unknown>): void {
		record("analytics", { event, properties });
	},
	identify(id: string): void {
		record("analytics", { identify: id });
	},
	setUserProperties(properties: Record<string, unknown>): void {
		record("analytics", { setUserProperties: properties });
	},
};

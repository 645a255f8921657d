import { record } from "./recordings";

export type Impact = "light" | "medium";

export async function vibrate(impact: Impact): Promise<void> {
	record("haptics", impact);
}

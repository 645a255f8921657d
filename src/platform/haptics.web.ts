import { record } from "./recordings";

type Impact = "light" | "medium" | "heavy";

export async function vibrate(impact: Impact): Promise<void> {
	record("haptics", impact);
}

import { randomUuid } from "#/data/uuid";
import { keyValue } from "./keyValue";

const key = "plovan.installId";

let reading: Promise<string> | undefined;

async function readOrMake(): Promise<string> {
	const kept = await keyValue.getItem(key);
	if (kept) return kept;
	const made = randomUuid();
	await keyValue.setItem(key, made);
	return made;
}

/** What the game server knows this installation by. It lies outside the stores, so that wipes keep it. */
export function installId(): Promise<string> {
	reading ??= readOrMake().catch((error) => {
		reading = undefined;
		throw error;
	});
	return reading;
}

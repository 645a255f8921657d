import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";

/**
 * The name an English text gets when it is first written. From then on the
 * name is a constant: it stays when the English text is edited.
 */
export function plovanTextKey(english: string): string {
	const words = english
		.replace(/\{\{\w+\}\}/g, " ")
		.match(/[A-Za-z0-9]+/g)
		?.slice(0, 5)
		.map((word) => word.toLowerCase());
	const digest = bytesToHex(sha256(utf8ToBytes(english))).slice(0, 10);
	return [...(words ?? []), digest].join("_");
}

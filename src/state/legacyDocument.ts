import { cbc } from "@noble/ciphers/aes.js";
import { md5 } from "@noble/hashes/legacy.js";
import { concatBytes, utf8ToBytes } from "@noble/hashes/utils.js";
import { legacyPassPhrase } from "#/platform/buildSettings";

/** 32 bytes of key and 16 of initial vector, as OpenSSL draws them from a pass phrase. */
function deriveKey(passPhrase: string, salt: Uint8Array): Uint8Array {
	const secret = concatBytes(utf8ToBytes(passPhrase), salt);
	const first = md5(secret);
	const second = md5(concatBytes(first, secret));
	const third = md5(concatBytes(second, secret));
	return concatBytes(first, second, third);
}

/** Old versions stored Base64 of "Salted__", 8 bytes of salt and the AES-256-CBC cipher text. */
export function decipherLegacyDocument(
	text: string,
	passPhrase = legacyPassPhrase,
): string {
	if (passPhrase === "") {
		throw new Error("This build can't read enciphered documents");
	}
	const bytes = Uint8Array.from(atob(text), (sign) => sign.charCodeAt(0));
	if (!text.startsWith("U2FsdGVkX1")) {
		throw new Error("The document is neither plain nor enciphered");
	}
	const key = deriveKey(passPhrase, bytes.subarray(8, 16));
	const plain = cbc(key.subarray(0, 32), key.subarray(32)).decrypt(
		bytes.subarray(16),
	);
	return new TextDecoder("utf-8", { fatal: true }).decode(plain);
}

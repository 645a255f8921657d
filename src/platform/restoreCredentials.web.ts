/** Plays Android's credential service, with the requests that the stand-in makes. */
import { answersOf } from "./answers";
import type { CreatedCredential } from "./restoreCredentials";
import { restoreUnavailable } from "./restoreUnavailable";

export type { CreatedCredential };

interface Credential {
	publicKey: string;
	privateKey: JsonWebKey;
}

const answers = answersOf("restoreCredentials", {
	available: false,
	cloudBackupEnabled: true,
	/** Milliseconds that the phone takes to make or to find its credential. */
	searching: 0,
	/** The phone's backup: it lies in no storage, and a test carries it to the next phone. */
	credential: undefined as Credential | undefined,
});

const ECDSA = { name: "ECDSA", namedCurve: "P-256", hash: "SHA-256" };

const toBase64 = (bytes: ArrayBuffer) =>
	btoa(String.fromCharCode(...new Uint8Array(bytes)));

export const isRestoreCredentialsAvailable = (): boolean => answers.available;

async function reachService() {
	if (!answers.available) throw restoreUnavailable();
	if (answers.searching === 0) return;
	await new Promise((resolve) => setTimeout(resolve, answers.searching));
}

async function respond(credential: Credential, requestJson: string) {
	const { publicKey, privateKey } = credential;
	const { challenge } = JSON.parse(requestJson);
	const { subtle } = crypto;
	const key = await subtle.importKey("jwk", privateKey, ECDSA, false, ["sign"]);
	const signed = await subtle.sign(
		ECDSA,
		key,
		new TextEncoder().encode(challenge),
	);
	return JSON.stringify({ challenge, publicKey, signature: toBase64(signed) });
}

export async function createRestoreCredential(
	requestJson: string,
): Promise<CreatedCredential> {
	await reachService();
	const { subtle } = crypto;
	const pair = await subtle.generateKey(ECDSA, true, ["sign"]);
	answers.credential = {
		publicKey: toBase64(await subtle.exportKey("spki", pair.publicKey)),
		privateKey: await subtle.exportKey("jwk", pair.privateKey),
	};
	return {
		responseJson: await respond(answers.credential, requestJson),
		cloudBackupEnabled: answers.cloudBackupEnabled,
	};
}

export async function getRestoreCredential(
	requestJson: string,
): Promise<string | null> {
	await reachService();
	return answers.credential ? respond(answers.credential, requestJson) : null;
}

export async function clearRestoreCredential(): Promise<void> {
	if (!answers.available) throw restoreUnavailable();
	answers.credential = undefined;
}

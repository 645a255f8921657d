import type { IdentityCredential } from "./types";

const randomHex = () =>
	Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) =>
		byte.toString(16).padStart(2, "0"),
	).join("");

const encodeParams = (params: Record<string, string>) =>
	Object.entries(params)
		.map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
		.join("&");

const decodeParams = (text: string): Record<string, string | undefined> =>
	Object.fromEntries(
		text
			.split("&")
			.filter(Boolean)
			.map((pair) => {
				const [key = "", value = ""] = pair.split("=");
				return [decodeURIComponent(key), decodeURIComponent(value)];
			}),
	);

interface AppleWebOptions {
	/** The account service, which receives Apple's answer. */
	identityUrl: string;
	/** Where the service then sends the browser. */
	returnUrl: string;
	sha256Hex: (text: string) => string;
	/** The maker's service identifier at Apple. */
	clientId?: string;
	/** The host of Apple's authorization page. */
	appleUrl?: string;
}

/** The address of one sign-in at Apple, and the reader of the address that it returns with. */
export function appleWebSignIn({
	identityUrl,
	returnUrl,
	sha256Hex,
	clientId = "com.nimbrel.id",
	appleUrl = identityUrl,
}: AppleWebOptions) {
	const redirectUri = `${identityUrl}/v1/apple/callback`;
	const state = `${randomHex()}.${returnUrl}`;
	const nonce = randomHex();
	const query = encodeParams({
		client_id: clientId,
		redirect_uri: redirectUri,
		response_type: "code id_token",
		response_mode: "form_post",
		scope: "name email",
		state,
		nonce: sha256Hex(nonce),
	});

	/** Null when the user cancelled. */
	function credential(returned: string): IdentityCredential | null {
		const answer = decodeParams(returned.split("#")[1] ?? "");
		const { error, code, id_token: idToken } = answer;
		if (answer.state !== state) {
			throw new Error("Apple web sign-in: state mismatch");
		}
		if (error === "user_cancelled_authorize") return null;
		if (error || !idToken || !code) {
			throw new Error(`Apple web sign-in failed: ${error || "no token"}`);
		}
		return {
			provider: "apple",
			idToken,
			authorizationCode: code,
			nonce,
			redirectUri,
		};
	}

	return { url: `${appleUrl}/auth/authorize?${query}`, credential };
}

/** For hosts that sign in with the phone's own Apple dialog. */
export function appleCredential(result: {
	identityToken?: string | null;
	authorizationCode?: string | null;
}): IdentityCredential | null {
	const { identityToken, authorizationCode } = result;
	if (!identityToken) return null;
	return {
		provider: "apple",
		idToken: identityToken,
		...(authorizationCode && { authorizationCode }),
	};
}

import { generateKeyPairSync } from "node:crypto";
import { jwtVerify, SignJWT } from "jose";
import { z } from "zod";
import { Refusal } from "../identity/refusal";
import { sha256Hex } from "../tickets";
import type { Login } from "./persons";

/** The names under which the maker is known at each provider. */
const clientIds = {
	google: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID || "nimbrel-web-client",
	apple: process.env.EXPO_PUBLIC_APPLE_SERVICE_ID || "com.nimbrel.id",
};

const text = z.string().min(1).max(4000);

export const credentialShape = z.object({
	provider: z.enum(["google", "apple"]),
	idToken: text,
	authorizationCode: text.optional(),
	nonce: text.optional(),
	redirectUri: text.optional(),
});

type Credential = z.infer<typeof credentialShape>;

/** An Apple code is good with one token, and for the address that it was sent to. */
export const appleCodeHash = (code: string, redirectUri = "") =>
	sha256Hex(`${code} ${redirectUri}`);

/** The identity tokens of the providers that the stand-in plays. Their key lasts for one run. */
export function createIdTokens() {
	const { privateKey, publicKey } = generateKeyPairSync("ec", {
		namedCurve: "P-256",
	});

	return {
		sign: (
			{ provider, subject, email }: Login,
			clientId: string,
			claims: { nonce?: string; c_hash?: string } = {},
		) =>
			new SignJWT({ email, ...claims })
				.setProtectedHeader({ alg: "ES256" })
				.setIssuer(provider)
				.setSubject(subject)
				.setAudience(clientId)
				.setExpirationTime("10m")
				.sign(privateKey),

		/** Whose credential it is; throws a `Refusal` if it isn't sound. */
		async verify(credential: Credential): Promise<Login> {
			const { provider, idToken, authorizationCode, nonce } = credential;
			const { payload } = await jwtVerify<{ email: string | null }>(
				idToken,
				publicKey,
				{
					algorithms: ["ES256"],
					issuer: provider,
					audience: clientIds[provider],
				},
			).catch(() => {
				throw new Refusal("invalid_id_token");
			});
			if (provider === "apple") {
				if (!nonce || payload.nonce !== sha256Hex(nonce)) {
					throw new Refusal("invalid_id_token");
				}
				if (!authorizationCode) throw new Refusal("apple_code_required");
				const hash = appleCodeHash(authorizationCode, credential.redirectUri);
				if (payload.c_hash !== hash) throw new Refusal("apple_code_invalid");
			}
			return { provider, subject: String(payload.sub), email: payload.email };
		},
	};
}

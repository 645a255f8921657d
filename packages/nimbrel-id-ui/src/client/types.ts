export type IdentityProvider = "google" | "apple";

/** What a sign-in at a provider yields. */
export interface IdentityCredential {
	provider: IdentityProvider;
	idToken: string;
	authorizationCode?: string;
	/** The raw nonce; Apple was given its SHA-256. */
	nonce?: string;
	redirectUri?: string;
}

export interface IdentitySession {
	accessToken: string;
	accessTokenExpiresAt: string;
	refreshToken: string;
}

export interface IdentityLogin {
	provider: IdentityProvider;
	email: string | null;
}

export interface IdentityAccount {
	id: string;
	pictureId: string | null;
	playerId: string | null;
	playerIdChangesLeft: number;
	identities: IdentityLogin[];
	products: string[];
}

export interface IdentityPicture {
	id: string;
	imageUrl: string;
}

export type PlayerIdAvailability =
	{ available: true } | { available: false; reason: string };

/** "pending": the login is new, and the game server makes its account from the ticket. */
export type PlovanSignInStart =
	{ kind: "pending"; pendingTicket: string } | { kind: "session" };

export interface IdentitySelection {
	confirmationToken: string;
	oldEmail: string | null;
	newEmail: string | null;
}

export interface DeletionProof {
	refreshToken: string;
	credential?: IdentityCredential;
}

export interface RefreshTokenStore {
	get(): Promise<string | null>;
	/** Null deletes the token. */
	set(token: string | null): Promise<void>;
}

export interface IdentityClientOptions {
	baseUrl: string;
	/** Names the app towards the service. */
	audience: string;
	store: RefreshTokenStore;
	/** The one audience that may begin a deferred sign-in. */
	plovanAudience?: string;
	fetch?: (
		url: string,
		request: RequestInit,
	) => Promise<Pick<Response, "status" | "json">>;
	now?: () => number;
}

const statuses = {
	invalid_access_token: 401,
	invalid_refresh_token: 401,
	invalid_id_token: 401,
	invalid_audience: 400,
	apple_code_required: 400,
	apple_code_invalid: 401,
	unknown_picture: 400,
	length: 400,
	characters: 400,
	not_allowed: 400,
	taken: 409,
	no_changes_left: 409,
	no_player_id: 409,
	identity_in_use: 409,
	same_identity: 409,
	identity_change_unavailable: 409,
	change_expired: 410,
	reauthentication_required: 403,
	verification_mismatch: 403,
} as const;

/** The account service says no. The message is the error's name on the wire. */
export class Refusal extends Error {
	readonly status: (typeof statuses)[keyof typeof statuses];

	constructor(error: keyof typeof statuses) {
		super(error);
		this.status = statuses[error];
	}
}

/** For `catch`: a refusal gives nothing, any other failure stays one. */
export function unlessRefused(error: unknown): undefined {
	if (!(error instanceof Refusal)) throw error;
}

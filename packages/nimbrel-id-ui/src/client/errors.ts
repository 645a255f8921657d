/** The service's errors whose name is their code as well. */
const SERVICE_CODES = [
	"identity_in_use",
	"reauthentication_required",
	"orphan_cleanup_refused",
	"verification_mismatch",
	"change_expired",
	"same_identity",
	"identity_change_unavailable",
	"taken",
	"length",
	"characters",
	"not_allowed",
	"no_changes_left",
	"no_player_id",
	"invalid_id_token",
	"apple_code_required",
	"apple_code_invalid",
	"account_unavailable",
	"account_not_found",
] as const;

export type IdentityErrorCode =
	| (typeof SERVICE_CODES)[number]
	| "signed_out"
	| "session_changed"
	| "rate_limited"
	| "network"
	| "unknown";

export class IdentityError extends Error {
	override name = "IdentityError";
	readonly code: IdentityErrorCode;
	/** Null when no answer came, or the failure is the client's own. */
	readonly status: number | null;

	constructor(
		code: IdentityErrorCode,
		status: number | null = null,
		message: string = code,
	) {
		super(message);
		this.code = code;
		this.status = status;
	}
}

/** The error for an answer outside 2xx. `body` is its JSON, if it had any. */
export function errorFromResponse(
	status: number,
	body?: unknown,
): IdentityError {
	if (status === 429) return new IdentityError("rate_limited", status);
	if (body === undefined || body === null) {
		return new IdentityError("network", status);
	}
	const { error, message } = body as { error?: unknown; message?: unknown };
	const code =
		error === "invalid_refresh_token"
			? "signed_out"
			: (SERVICE_CODES.find((known) => known === error) ?? "unknown");
	return new IdentityError(
		code,
		status,
		typeof message === "string" ? message : String(error ?? code),
	);
}

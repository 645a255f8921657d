import { IdentityError } from "../client";

/** The account service's code; nothing for a failure of another kind. */
export const errorCode = (error: unknown) =>
	error instanceof IdentityError ? error.code : undefined;

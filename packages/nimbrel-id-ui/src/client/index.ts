// An entry of its own, so that a host can talk to the service without loading any view.
export { appleCredential, appleWebSignIn } from "./apple";
export { IdentityError, type IdentityErrorCode } from "./errors";
export { createIdentityClient, type IdentityClient } from "./identityClient";
export { secureTokenStore } from "./tokenStore";
export type * from "./types";

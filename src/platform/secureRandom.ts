import { getRandomValues, randomUUID } from "expo-crypto";

// The phone's engine has no `crypto`, and the first stores draw their ids while
// they load: this module comes before every other.
const scope = globalThis as { crypto?: Partial<Crypto> };
scope.crypto ??= {};
scope.crypto.getRandomValues ??= getRandomValues as Crypto["getRandomValues"];
scope.crypto.randomUUID ??= randomUUID as Crypto["randomUUID"];

let signIns = 0;

/** Keeps automatic syncs out of a sign-in's way. Every way out of it calls the release; only the first call counts. */
export function beginSignIn(): () => void {
	let isReleased = false;
	signIns += 1;
	return () => {
		if (!isReleased) signIns -= 1;
		isReleased = true;
	};
}

export const isSigningIn = (): boolean => signIns > 0;

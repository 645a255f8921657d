const CODE = "ERR_RESTORE_UNAVAILABLE";

export const restoreUnavailable = () =>
	Object.assign(
		new Error("Android Restore Credentials is unavailable on this device."),
		{ code: CODE },
	);

export const isRestoreUnavailable = (failure: unknown) =>
	Object(failure).code === CODE;

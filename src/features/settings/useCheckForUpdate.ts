/*
 * Looks for an update on request and offers it in an alert; accepting opens the store, or
 * downloads a live update and restarts the app. The check itself ends once its alert is up, and
 * the install starts later from the OK button. The returned flag lets the screen show that an
 * install is running.
 */
import { useEffect, useRef, useState } from "react";
import { plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { isAndroid } from "#/platform/build";
import { reportError } from "#/platform/crashReports";
import { restartApp } from "#/platform/restart";
import { useLiveUpdates } from "#/services/updates/appUpdate";
import {
	findUpdate,
	type OtaUpdate,
	openStore,
} from "#/services/updates/findUpdate";

/**
 * The alert can't be dismissed by tapping outside it, so the player must pick a button; Cancel
 * merely closes it.
 */
function offer(title: string, message: string, accept: () => void) {
	showAlert(
		title,
		message,
		[
			{
				text: plovanText("ui:cancel_19766ed6cc", "Cancel"),
				style: "cancel",
			},
			{ text: plovanText("ui:ok_565339bc4d", "OK"), onPress: accept },
		],
		{ cancelable: false },
	);
}

/** The player's own "Check for update", with its alerts. It goes on when the screen is left. */
export function useCheckForUpdate() {
	const { downloaded, download } = useLiveUpdates();
	const [downloading, setDownloading] = useState(false);
	const isShown = useRef(true);
	useEffect(() => {
		// Set again here because Strict Mode runs the cleanup and then the effect once more on
		// mounting, which would otherwise leave the flag false.
		isShown.current = true;
		return () => {
			isShown.current = false;
		};
	}, []);

	async function install(update: OtaUpdate) {
		// Reset only after a failure that is shown; on success the restart ends this screen
		// anyway.
		setDownloading(true);
		try {
			await download(update);
			await restartApp();
		} catch (error) {
			// Reported before the check for the screen, so a failure after leaving is still
			// recorded, just without an alert.
			reportError(error);
			if (!isShown.current) return;
			showAlert(
				plovanText(
					"ui:something_went_wrong_trying_to_cd3aa52f39",
					"Something went wrong trying to update.",
				),
			);
			setDownloading(false);
		}
	}

	async function check() {
		const update = await findUpdate(downloaded);
		switch (update.kind) {
			case "ota":
				return offer(
					plovanText("ui:update_available_5ae200f91c", "Update Available"),
					plovanText(
						"ui:would_you_like_to_update_5ad9f445f9",
						"Would you like to update now?",
					),
					() => install(update),
				);
			case "store":
				return offer(
					plovanText(
						"ui:new_version_available_5f2c8067cc",
						"New version available",
					),
					plovanText(
						"ui:would_you_like_to_go_600084bc07",
						"Would you like to go to the {{value1}} to update?",
						{ value1: isAndroid ? "Google Play Store" : "App Store" },
					),
					openStore,
				);
			case "none":
				return showAlert(
					plovanText(
						"ui:you_re_on_the_latest_66a73cc528",
						"You're on the latest version.",
					),
				);
			case "unknown":
				return showAlert(
					plovanText(
						"ui:no_update_available_try_checking_758b3db2ef",
						"No update available. Try checking the app store.",
					),
				);
		}
	}

	return { downloading, check };
}

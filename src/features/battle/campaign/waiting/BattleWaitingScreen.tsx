/** Nothing in the game leads to the route `BattleWaiting`. */
import { useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { BgId } from "#/data/ids";
import { ladder } from "#/game/battle/challengers/ladder";
import { challengers } from "#/game/battle/challengers/table";
import { plovanText } from "#/i18n";
import { choose } from "#/lib/random";
import { showAlert } from "#/platform/alerts";
import { newAreaOpensAt } from "#/platform/buildSettings";
import { reportError } from "#/platform/crashReports";
import { restartApp } from "#/platform/restart";
import { useLiveUpdates } from "#/services/updates/appUpdate";
import { findUpdate, type OtaUpdate } from "#/services/updates/findUpdate";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Card } from "#/ui/layout/Card";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { RoamingPet } from "../map/RoamingPet";
import { SkevPage } from "../SkevPage";
import { Countdown } from "./Countdown";

/**
 * Draws a challenger from the ladder, then one of its stages, then one of that stage's pets. A
 * missing challenger or stage is passed on as an empty list, and the screen leaves the pet out if
 * nothing is drawn.
 */
function anyChallengersPet() {
	const challenger = choose(
		challengers.filter(({ npc }) => ladder.includes(npc)),
	);
	return choose(choose(challenger?.stages ?? [])?.pets ?? []);
}

/**
 * Splits the update into two steps: `check` looks for one and asks the player, and `install` runs
 * when the player agrees. `isLoading` covers the second step alone.
 */
function useUpdateCheck() {
	const navigation = useNavigation();
	const updates = useLiveUpdates();
	const [isLoading, setLoading] = useState(false);

	// After a successful download `isLoading` stays true, so the loading layer remains until the
	// app restarts. Only a failure clears it and gives the screen back.
	async function install(update: OtaUpdate) {
		setLoading(true);
		try {
			await updates.download(update);
			await restartApp();
		} catch (error) {
			reportError(error);
			setLoading(false);
			// The error is reported by now whatever screen is in front. Just the alert is skipped
			// when the player has moved on.
			if (!navigation.isFocused()) return;
			showAlert(
				plovanText(
					"ui:something_went_wrong_trying_to_cd3aa52f39",
					"Something went wrong trying to update.",
				),
			);
		}
	}

	const check = usePressOnce(async () => {
		// A check that fails is passed to `reportError` and ends in the last branch below, which
		// points to the app store.
		const update = await findUpdate(updates.downloaded, reportError);
		// The player may have left during the check, and the question would then pop up over
		// another screen.
		if (!navigation.isFocused()) return false;
		if (update.kind === "ota") {
			showAlert(
				plovanText("ui:update_available_5ae200f91c", "Update Available"),
				plovanText(
					"ui:would_you_like_to_update_5ad9f445f9",
					"Would you like to update now?",
				),
				[
					{
						text: plovanText("ui:cancel_19766ed6cc", "Cancel"),
						style: "cancel",
					},
					{
						text: plovanText("ui:ok_565339bc4d", "OK"),
						// Runs after `check` has returned, and nothing awaits it. `install`
						// therefore catches its own errors.
						onPress: () => install(update),
					},
				],
				{ cancelable: false },
			);
		} else if (update.kind === "none") {
			showAlert(
				plovanText(
					"ui:you_re_on_the_latest_66a73cc528",
					"You're on the latest version.",
				),
			);
		} else {
			showAlert(
				plovanText(
					"ui:no_update_available_try_checking_758b3db2ef",
					"No update available. Try checking the app store.",
				),
			);
		}
		// It can be asked again.
		return false;
	});
	return { check, isLoading };
}

/** Counts down to a new area, and then offers the version that holds it. */
export function BattleWaitingScreen() {
	// The function itself is passed, so the pet is drawn once per mount and doesn't change when
	// the countdown ends or a download starts.
	const [pet] = useState(anyChallengersPet);
	// Goes from false to true and not back, so the button stays once it is shown. If the moment
	// has already passed on arrival, the countdown reports it right after the first render.
	const [hasEnded, setEnded] = useState(false);
	const { check, isLoading } = useUpdateCheck();
	return (
		<SkevPage bgId={BgId.LakeLucidPortal}>
			{!isLoading && <LeftArrow />}
			<Card style={styles.card}>
				<MyText fs={18}>
					{plovanText("ui:a_new_area_awaits_218607e819", "A new area awaits.")}
				</MyText>
				<MyText fs={14}>
					{plovanText("ui:coming_soon_9e3090de74", "Coming soon.")}
				</MyText>
				<Countdown
					ms={Date.parse(newAreaOpensAt)}
					onDone={() => setEnded(true)}
				/>
				{hasEnded && (
					<ActionButton
						buttonType="Neutral"
						onPress={check}
						style={{ marginTop: 12 }}
					>
						{plovanText(
							"ui:get_the_latest_version_ace672ab73",
							"Get the latest version",
						)}
					</ActionButton>
				)}
			</Card>
			{pet && <RoamingPet pet={pet} idx={0} />}
			{isLoading && (
				<View style={styles.loading}>
					<ActivityIndicator size="large" color="white" />
					<MyText white>
						{plovanText(
							"ui:downloading_update_74a70ef47f",
							"Downloading update...",
						)}
					</MyText>
				</View>
			)}
		</SkevPage>
	);
}

/**
 * `loading` fills the page above the card, so the update button is covered during a download. The
 * back arrow is taken away for the same time.
 */
const styles = StyleSheet.create({
	card: { alignItems: "center", alignSelf: "center", marginTop: 100 },
	loading: {
		...StyleSheet.absoluteFill,
		alignItems: "center",
		backgroundColor: "rgba(0, 0, 0, 0.7)",
		gap: 12,
		justifyContent: "center",
		zIndex: 100,
	},
});

/*
 * Lets the player pick the time of the daily reminder or drop the reminder. One `choice` object
 * feeds both the inline field and the TimeDialog, so both confirm through remindAt, which hands
 * the time to setDailyReminder and leaves the screen only when that succeeds. Where
 * openSystemTimeDialog exists, no inline field is drawn and the dialog is up from the first
 * render; elsewhere the field is there at once and the dialog waits for the button.
 */
import { useState } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import { alarmClock } from "#/art/things/alarmClock";
import { TimeDialog } from "#/components/time/TimeDialog";
import { useTimeChoice } from "#/components/time/useTimeChoice";
import { plovanText } from "#/i18n";
import { reportError } from "#/platform/crashReports";
import { openSystemTimeDialog } from "#/platform/timePicker";
import { useGeneralStore } from "#/state/general";
import { MyButton } from "#/ui/buttons/MyButton";
import { Touchable } from "#/ui/buttons/Touchable";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import { MaybeScroll } from "#/ui/layout/MaybeScroll";
import { ModalWrapper } from "#/ui/layout/ModalWrapper";
import { useNavigation } from "#/ui/navigation/navigation";
import { Canvas } from "#/ui/pictures/Canvas";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { smDarkColor } from "#/ui/theme";
import { removeDailyReminder, setDailyReminder } from "./dailyReminder";
import { formatReminderDt } from "./formatReminderDt";

export function SetNotifReminderScreen() {
	const navigation = useNavigation();
	// The large time on the page comes from the store, not from the picker, so it changes only
	// once setDailyReminder has written a new one.
	const storedAt = useGeneralStore((general) => general.pushNotifReminderAt);
	// Text that does not parse gives NaN, which is falsy, so the page says that no time is set
	// instead of formatting an invalid date.
	const stored = Date.parse(storedAt) ? new Date(storedAt) : undefined;
	// Where the picker is a dialog, that is how the screen shows it.
	const [isPicking, setPicking] = useState(!!openSystemTimeDialog);
	const [isSetting, setSetting] = useState(false);

	const remindAt = usePressOnce(async (time: Date) => {
		// The dialog closes before the wait begins. Until it ends, isSetting shows the set button
		// as loading and disables removal, so the two cannot overlap.
		setPicking(false);
		setSetting(true);
		const isSet = await setDailyReminder(time).catch(reportError);
		setSetting(false);
		// A refusal or a reported failure leaves the screen open, with the stored time untouched,
		// so the player can try again.
		if (!isSet) return false;
		navigation.goBack();
	});
	const remove = usePressOnce(() => {
		// Not awaited: the store is cleared before removeDailyReminder first waits, so the screen
		// can close at once while the cancelling goes on.
		removeDailyReminder().catch(reportError);
		navigation.goBack();
	});
	const choice = {
		mode: "time",
		title: plovanText("ui:reminder_time_3e7cfd6da8", "Reminder time"),
		onConfirm: remindAt,
	} as const;
	// Starts from the stored time, or from now if there is none. The dialog takes picker.chosen,
	// so a time entered in the field carries over to it.
	const picker = useTimeChoice({ ...choice, value: stored ?? new Date() });

	return (
		<ModalWrapper
			title={plovanText("ui:daily_reminder_0811d86267", "Daily reminder")}
		>
			<StatusBar barStyle="dark-content" />
			<MaybeScroll contentContainerStyle={styles.page}>
				<Canvas drawing={alarmClock} width={100} height={100} aria-hidden />
				<MyText style={styles.centred}>
					{plovanText(
						"ui:would_you_like_a_daily_148d3a1f99",
						"Would you like a daily notification to check on your pets?",
					)}
				</MyText>
				<MyText fs={48} style={[styles.centred, { lineHeight: 60 }]}>
					{stored
						? formatReminderDt(stored)
						: plovanText("ui:no_time_set_70683f5f51", "No time set")}
				</MyText>
				{!openSystemTimeDialog && (
					<View style={styles.picker}>
						{picker.field}
						<Touchable
							label={plovanText(
								"ui:remind_me_at_this_time_fc64867e63",
								"Remind me at this time",
							)}
							disabled={!picker.isWhole}
							onPress={picker.confirm}
							style={[styles.tick, !picker.isWhole && { opacity: 0.4 }]}
						>
							<Icon name="check" color="#fff" />
						</Touchable>
					</View>
				)}
				<MyButton
					color="secondary"
					loading={isSetting}
					onPress={() => setPicking(true)}
					style={[styles.button, { marginTop: 12 }]}
				>
					{plovanText("ui:set_daily_reminder_340a40c9a0", "Set daily reminder")}
				</MyButton>
				<MyButton disabled={isSetting} onPress={remove} style={styles.button}>
					{plovanText("ui:don_t_notify_me_5a87a1e9e3", "Don't notify me")}
				</MyButton>
				<MyLabel style={styles.centred}>
					{plovanText(
						"ui:you_can_change_this_anytime_d216f1f179",
						"You can change this anytime in settings.",
					)}
				</MyLabel>
			</MaybeScroll>
			{isPicking && (
				<TimeDialog
					{...choice}
					value={picker.chosen}
					onCancel={() => setPicking(false)}
				/>
			)}
		</ModalWrapper>
	);
}

const styles = StyleSheet.create({
	page: {
		alignItems: "center",
		flexGrow: 1,
		gap: 12,
		justifyContent: "center",
		paddingHorizontal: 24,
	},
	centred: { textAlign: "center" },
	// The wheels of iOS are wide: there the tick goes under them.
	picker: {
		alignItems: "center",
		flexDirection: "row",
		flexWrap: "wrap",
		gap: 8,
		justifyContent: "center",
	},
	tick: {
		alignItems: "center",
		backgroundColor: smDarkColor,
		borderRadius: 12,
		height: 48,
		justifyContent: "center",
		width: 48,
	},
	button: { maxWidth: 300, width: "100%" },
});

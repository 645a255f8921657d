/*
 * Lets a player type a new player id, checks it as they type, and sends it after a confirmation in
 * a bottom sheet. The typed text goes through usePlayerIdCheck, and its result drives the field's
 * status, the button and askToConfirm. change sends the text; a refusal that names a player id
 * problem is written back into the same check state, so the field shows it like a problem found
 * while typing.
 */
import { useEffect, useRef, useState } from "react";
import { Keyboard, KeyboardAvoidingView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { NavBar } from "../controls/NavBar";
import { RoundIconButton } from "../controls/RoundIconButton";
import { type FieldStatus, TextField } from "../controls/TextField";
import { errorCode } from "../logins/errorCode";
import { Icon } from "../marks/Icon";
import { IdMark } from "../marks/IdMark";
import { IdText } from "../marks/IdText";
import { BottomSheet } from "../sheets/BottomSheet";
import { useSheet } from "../sheets/useSheet";
import {
	centered,
	circle,
	colors,
	contentColumn,
	face,
	space,
} from "../tokens";
import { type IdentityTranslate, useIdentityTranslation } from "../translator";
import type { NimbrelIdScreenContext } from "./context";
import {
	isPlayerIdProblem,
	localPlayerIdProblem,
	PLAYER_ID_MAX_LENGTH,
	type PlayerIdProblem,
	playerIdErrorKeys,
} from "./playerId";

/**
 * Typing restarts this wait, so five characters typed less than 350 ms apart lead to one check,
 * for the last text.
 */
const CHECK_DELAY_MS = 350;

/**
 * A reason exists only beside "problem", so code has to look at the state before it can read one.
 */
type PlayerIdCheck =
	| { state: "idle" | "checking" | "available" }
	| { state: "problem"; reason: PlayerIdProblem };

/** Checks a text once it has stood still for a moment; an answer for an older text is dropped. */
function usePlayerIdCheck(
	text: string,
	{ client, account, fail }: NimbrelIdScreenContext,
) {
	const [check, setCheck] = useState<PlayerIdCheck>({ state: "idle" });
	const current = account.playerId;
	useEffect(() => {
		// An empty text and the id the player already has are not worth a request. Both end as
		// "idle", which keeps the button off.
		if (text === "" || text === current) return setCheck({ state: "idle" });
		setCheck({ state: "checking" });
		// Two guards work together in the cleanup: clearing the timer stops a check that hasn't
		// begun, and this flag silences one whose request is already out.
		let stale = false;
		const timer = setTimeout(async () => {
			// The local rules run first and spare a request for a text they already refuse.
			// Nothing has been awaited yet, so the stale flag needs no look here.
			const local = localPlayerIdProblem(text);
			if (local) return setCheck({ state: "problem", reason: local });
			try {
				const answer = await client.playerIdAvailability(text);
				if (stale) return;
				if (answer.available) return setCheck({ state: "available" });
				// A reason this screen doesn't know becomes "not_allowed", so the lookup in
				// playerIdErrorKeys gets a key it has.
				const reason = isPlayerIdProblem(answer.reason)
					? answer.reason
					: "not_allowed";
				setCheck({ state: "problem", reason });
			} catch (error) {
				if (stale) return;
				// A failed request says nothing about the id itself, so the field shows no problem
				// and the error goes to fail instead.
				setCheck({ state: "idle" });
				fail(error);
			}
		}, CHECK_DELAY_MS);
		return () => {
			stale = true;
			clearTimeout(timer);
		};
	}, [text, current, client, fail]);
	// The setter is handed out too, because change has to put the service's late refusal into this
	// state.
	return [check, setCheck] as const;
}

/**
 * "idle" and "checking" give no status at all. Of the problems, "not_allowed" gets the block icon
 * and the others get cancel.
 */
function statusOf(
	check: PlayerIdCheck,
	t: IdentityTranslate,
): FieldStatus | undefined {
	if (check.state === "available") return { kind: "available" };
	if (check.state !== "problem") return undefined;
	const icon = check.reason === "not_allowed" ? "block" : "cancel";
	return { kind: "error", text: t(playerIdErrorKeys[check.reason]), icon };
}

export function ChangePlayerIdScreen({
	context,
}: {
	context: NimbrelIdScreenContext;
}) {
	const { client, account, setAccount, showToast, fail, navigate } = context;
	const { t } = useIdentityTranslation();
	const insets = useSafeAreaInsets();
	const [text, setText] = useState("");
	const [check, setCheck] = usePlayerIdCheck(text, context);
	const sheet = useSheet(false);
	const [sending, setSending] = useState(false);
	// A ref changes at once, while sending is seen only after the next render. Two quick taps
	// could both find sending false, but the second finds this true.
	const sendRuns = useRef(false);
	const available = check.state === "available";

	function askToConfirm() {
		// The keyboard's done key comes here as well, and the disabled button doesn't cover that
		// way in.
		if (!available) return;
		Keyboard.dismiss();
		sheet.show();
	}

	// A change that is on its way can't be called back, so the sheet doesn't pretend to.
	function cancel() {
		if (!sendRuns.current) sheet.close();
	}

	async function change() {
		if (sendRuns.current || !sheet.open) return;
		sendRuns.current = true;
		setSending(true);
		try {
			const changed = await client.changePlayerId(text);
			// The account is replaced before going home, so the home screen is drawn with the new
			// id.
			setAccount(changed);
			showToast({ kind: "success", message: changed.playerId ?? text });
			navigate("home");
		} catch (error) {
			// The sheet closes on failure so that the field beneath it, where a player id problem
			// is shown, comes back into view. Other errors go to fail.
			sheet.close();
			const reason = errorCode(error);
			if (isPlayerIdProblem(reason)) setCheck({ state: "problem", reason });
			else fail(error);
		} finally {
			sendRuns.current = false;
			setSending(false);
		}
	}

	return (
		<KeyboardAvoidingView behavior="padding" style={styles.page}>
			<NavBar left="back" onLeft={() => navigate("home")} />
			<View
				style={[styles.column, { paddingBottom: insets.bottom + space(6) }]}
			>
				<TextField
					autoFocus
					aria-label={t("playerId.change")}
					value={text}
					onChangeText={setText}
					placeholder={account.playerId ?? ""}
					leading={<IdMark size={28} />}
					status={statusOf(check, t)}
					autoCapitalize="none"
					autoCorrect={false}
					maxLength={PLAYER_ID_MAX_LENGTH}
					returnKeyType="done"
					onSubmitEditing={askToConfirm}
				/>
				<View style={centered}>
					<RoundIconButton
						icon="check"
						accessibilityLabel={t("playerId.change")}
						disabled={!available}
						onPress={askToConfirm}
					/>
				</View>
			</View>
			<BottomSheet visible={sheet.open} onClose={cancel}>
				<View style={styles.names}>
					<IdText variant="playerId" color="muted" style={face("regular")}>
						{account.playerId}
					</IdText>
					<Icon name="arrow-forward" color="muted" />
					<IdText variant="playerId" color="ink">
						{text}
					</IdText>
				</View>
				<View style={styles.once}>
					<View aria-hidden style={styles.badge}>
						<IdText
							variant="caption"
							color="surface"
							allowFontScaling={false}
							style={face("bold")}
						>
							1
						</IdText>
					</View>
					<IdText variant="caption" style={styles.onceText}>
						{t("playerId.oneChange")}
					</IdText>
				</View>
				<View style={styles.answers}>
					<RoundIconButton
						variant="secondary"
						icon="close"
						accessibilityLabel={t("actions.cancel")}
						disabled={sending}
						onPress={cancel}
					/>
					<RoundIconButton
						icon="check"
						accessibilityLabel={t("actions.confirm")}
						loading={sending}
						onPress={change}
					/>
				</View>
			</BottomSheet>
		</KeyboardAvoidingView>
	);
}

const styles = StyleSheet.create({
	page: { flex: 1 },
	column: {
		...contentColumn,
		flex: 1,
		justifyContent: "space-between",
		paddingTop: space(6),
		paddingHorizontal: space(4),
	},
	names: {
		...centered,
		alignSelf: "stretch",
		flexDirection: "row",
		flexWrap: "wrap",
		columnGap: 12,
		rowGap: 4,
		marginTop: 12,
	},
	once: {
		...centered,
		flexDirection: "row",
		gap: 8,
		maxWidth: "100%",
		marginTop: space(4),
	},
	onceText: { flexShrink: 1 },
	badge: { ...circle(26), backgroundColor: colors.star },
	answers: { flexDirection: "row", gap: space(6), marginTop: 28 },
});

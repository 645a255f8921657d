import { useCallback, useEffect, useRef, useState } from "react";
import { USERNAME_PRICE } from "#/data/prices";
import { alertNotEnoughGems } from "#/game/money/notEnough";
import { finishJoin } from "#/game/sync/engine";
import {
	describePlovanError,
	type PlovanMessage,
	plovanMessage,
	plovanText,
} from "#/i18n";
import { randomUuid } from "#/lib/uuid";
import { showAlert } from "#/platform/alerts";
import { reportError } from "#/platform/crashReports";
import { apiClient } from "#/services/apiClient";
import { type PendingUsernameChange, useMainStore } from "#/state/main";
import { confirm } from "#/ui/ask";
import { useOneAtATime } from "#/ui/hooks/usePressOnce";
import { useNavigation } from "#/ui/navigation/navigation";
import { submitUsernameChange } from "./usernameChange";

interface Ready {
	kind: "ready";
	userId: string;
	username: string | null;
	cost?: number;
}

type Status = Ready | { kind: "error"; error: string };

function nameProblem(name: string, current: string | null) {
	if (!/^[A-Za-z0-9]{3,15}$/.test(name)) {
		return plovanMessage(
			"ui:use_3_15_letters_and_fa3d163706",
			"Use 3–15 letters and numbers",
		);
	}
	if (name.toLowerCase() === current?.toLowerCase()) {
		return plovanMessage(
			"ui:choose_a_different_username_98ca475745",
			"Choose a different username",
		);
	}
}

async function agreesToPay(): Promise<boolean> {
	if (useMainStore.getState().zg < USERNAME_PRICE) {
		alertNotEnoughGems();
		return false;
	}
	return confirm({
		title: plovanText("ui:username_change_145174187f", "Username change"),
		message: plovanText(
			"ui:spend_1_000_gems_to_43875c7b13",
			"Spend {{amount}} gems to change your username?",
			{ amount: USERNAME_PRICE },
		),
		no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
		yes: plovanText("ui:confirm_eebdd24a77", "Confirm"),
	});
}

function newRequest({ userId }: Ready) {
	const { nbDeviceId, zg } = useMainStore.getState();
	return {
		requestId: randomUuid(),
		appDeviceId: nbDeviceId,
		userId,
		gemBalance: zg,
	};
}

/** The state of the username screen, and what its one button does. */
export function useUsernameChange() {
	const navigation = useNavigation();
	const nbDeviceId = useMainStore((main) => main.nbDeviceId);
	const pending = useMainStore((main) => main.pendingUsernameChange);
	const [typed, setTyped] = useState(
		pending?.kind === "rename" ? pending.username : "",
	);
	const [status, setStatus] = useState<Status>();
	const [loading, setLoading] = useState(false);
	const [message, setMessage] = useState<PlovanMessage | string>("");
	const isShown = useRef(true);
	const ready = status?.kind === "ready" ? status : undefined;

	const loadStatus = useCallback(async () => {
		try {
			await finishJoin();
			// Read only now, since a join may bring another id.
			const { nbDeviceId: appDeviceId } = useMainStore.getState();
			const answer = await apiClient.public.plovan.usernameChangeStatus.query({
				appDeviceId,
			});
			if (!isShown.current) return;
			setStatus(answer);
			if (answer.kind !== "ready") return;
			useMainStore.getState().set({ nbUsername: answer.username ?? "" });
		} catch (error) {
			reportError(error);
			// An offer that was just bought must not be made again.
			setStatus(undefined);
			setMessage(
				plovanMessage(
					"ui:couldn_t_load_your_account_881e0f46ab",
					"Couldn't load your account. Please try again.",
				),
			);
		}
	}, []);

	useEffect(() => {
		isShown.current = true;
		loadStatus();
		return () => {
			isShown.current = false;
		};
	}, [loadStatus]);

	async function submit(change: PendingUsernameChange) {
		setLoading(true);
		setMessage("");
		try {
			const answer = await submitUsernameChange(change);
			if (!isShown.current) return;
			if (answer.kind === "error")
				setMessage(describePlovanError(answer.error));
			await loadStatus();
			if (answer.kind === "error" || change.kind !== "rename") return;
			showAlert(
				plovanText("ui:success_534483e817", "Success."),
				plovanText(
					"ui:your_username_has_been_saved_ddf3210105",
					"Your username has been saved.",
				),
			);
			if (isShown.current) navigation.goBack();
		} catch (error) {
			reportError(error);
			setMessage(
				plovanMessage(
					"ui:couldn_t_confirm_the_change_7009c3ad16",
					"Couldn't confirm the change. Tap Retry to finish without paying again.",
				),
			);
		} finally {
			setLoading(false);
		}
	}

	const press = useOneAtATime(async () => {
		const unfinished = useMainStore.getState().pendingUsernameChange;
		if (unfinished) return submit({ ...unfinished, appDeviceId: nbDeviceId });
		if (!ready) {
			setMessage("");
			return loadStatus();
		}
		if (ready.cost) {
			if (!(await agreesToPay())) return;
			return submit({
				...newRequest(ready),
				kind: "purchase",
				cost: USERNAME_PRICE,
			});
		}
		const username = typed.trim();
		const problem = nameProblem(username, ready.username);
		if (problem) return setMessage(problem);
		return submit({
			...newRequest(ready),
			kind: "rename",
			cost: 0,
			username,
			previousUsername: ready.username,
		});
	});

	return {
		ready,
		pending,
		loading,
		isWaiting: !status && !message,
		error:
			message ||
			(status?.kind === "error" ? describePlovanError(status.error) : ""),
		typed,
		type(text: string) {
			setTyped(text);
			setMessage("");
		},
		press,
	};
}

/*
 * Loads the account and its pictures, then shows one of three pages and gives them a shared
 * context. The loaded data, the current page and the toast live here, above the pages, so a page
 * can change the account, show a toast and navigate away without losing any of it. Errors from
 * loading and from the pages meet in fail, which decides between signing out, silence and a toast.
 */
import {
	useCallback,
	useEffect,
	useLayoutEffect,
	useRef,
	useState,
} from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type {
	IdentityAccount,
	IdentityClient,
	IdentityPicture,
} from "../client";
import type { HostGame } from "../controls/GameLine";
import { NavBar } from "../controls/NavBar";
import { RoundIconButton } from "../controls/RoundIconButton";
import { useSystemBack } from "../host";
import { errorCode } from "../logins/errorCode";
import type { SignInWithProvider } from "../logins/providers";
import { Icon } from "../marks/Icon";
import type { ToastInfo } from "../sheets/Toast";
import { ToastLayer } from "../sheets/ToastLayer";
import type { IdentityKey } from "../texts";
import { centered, colors, sizes, space } from "../tokens";
import { useIdentityTranslation } from "../translator";
import { ChangePlayerIdScreen } from "./ChangePlayerIdScreen";
import type { NimbrelIdPage, NimbrelIdScreenContext } from "./context";
import { HelpScreen } from "./HelpScreen";
import { HomeScreen } from "./HomeScreen";

/**
 * Error codes with a text of their own; fail gives the rest "errors.generic".
 */
const accountErrorKeys: Record<string, IdentityKey> = {
	network: "errors.network",
	rate_limited: "errors.rateLimited",
};

/**
 * Account and pictures exist only once both have arrived, so the pages needn't handle a missing
 * one.
 */
type Load =
	| { state: "loading" | "failed" }
	| { state: "ready"; account: IdentityAccount; pictures: IdentityPicture[] };

export function NimbrelIdScreen({
	client,
	game,
	signInWithProvider,
	onClose,
	onSignedOut,
	onContactSupport,
	onIdentityChanged,
	card = false,
}: {
	client: IdentityClient;
	game: HostGame;
	signInWithProvider: SignInWithProvider;
	onClose(): void;
	onSignedOut(): void;
	/** Without it no screen offers support. */
	onContactSupport?(account: IdentityAccount): void;
	/** A login was replaced. */
	onIdentityChanged?(): void;
	/** Shown as a card on a tablet, not over the whole screen. */
	card?: boolean;
}) {
	const insets = useSafeAreaInsets();
	const [load, setLoad] = useState<Load>({ state: "loading" });
	const [page, navigate] = useState<NimbrelIdPage>("home");
	const [toast, setToast] = useState<ToastInfo | null>(null);

	// A late answer must not make the host close whatever screen came after this one.
	const signedOut = useRef<() => void>(undefined);
	// The cleanup empties the ref on unmount, which makes a later call through it do nothing. When
	// just the callback changes, the new one is put in straight after.
	useLayoutEffect(() => {
		signedOut.current = onSignedOut;
		return () => {
			signedOut.current = undefined;
		};
	}, [onSignedOut]);

	// Reads the host's callback through the ref and so needs no dependencies. Its identity stays
	// the same across renders, which matters to the effects that list it: a new one would start
	// them again.
	const fail = useCallback((error: unknown) => {
		const code = errorCode(error);
		if (code === "signed_out") return signedOut.current?.();
		// A changed session ends without a word: no toast and no sign-out.
		if (code === "session_changed") return;
		const key = (code && accountErrorKeys[code]) || "errors.generic";
		setToast({ kind: "error", message: { key } });
	}, []);

	const loading = load.state === "loading";
	// Depends on the state alone, so a retry needs no call of its own: "failed" to "loading" turns
	// the flag true and the requests go out again. If either request fails, the whole load counts
	// as failed.
	useEffect(() => {
		if (!loading) return;
		Promise.all([client.me(), client.pictures()]).then(
			([account, pictures]) => setLoad({ state: "ready", account, pictures }),
			(error) => {
				setLoad({ state: "failed" });
				fail(error);
			},
		);
	}, [loading, client, fail]);

	// System back is taken over on the inner pages, where it leads home; on the home page it isn't
	// handled here.
	useSystemBack(page !== "home", () => navigate("home"));

	function content() {
		if (load.state !== "ready") {
			return (
				<NotLoaded
					loading={loading}
					onClose={onClose}
					onRetry={() => setLoad({ state: "loading" })}
				/>
			);
		}
		// Made anew on each render from the ready state, so the pages see the latest account.
		// contactSupport is bound to that account, or stays undefined when the host gave no
		// handler.
		const context: NimbrelIdScreenContext = {
			client,
			account: load.account,
			// Swaps the account and keeps the loaded pictures, so no new request is needed.
			setAccount: (account) => setLoad({ ...load, account }),
			// Copied so that showing the same toast object twice still counts as a change of
			// state.
			showToast: (next) => setToast({ ...next }),
			fail,
			navigate,
			contactSupport:
				onContactSupport && (() => onContactSupport(load.account)),
			identityChanged: onIdentityChanged,
		};
		if (page === "help") return <HelpScreen context={context} />;
		if (page === "changePlayerId")
			return <ChangePlayerIdScreen context={context} />;
		return (
			<HomeScreen
				context={context}
				pictures={load.pictures}
				game={game}
				signInWithProvider={signInWithProvider}
				onClose={onClose}
				centered={card}
			/>
		);
	}

	// The toast layer wraps whichever page is shown, so a success set just before navigating home
	// is still there afterwards. A card takes a fixed 14 at the top in place of the screen's
	// inset.
	return (
		<View style={[styles.screen, { paddingTop: card ? 14 : insets.top }]}>
			<ToastLayer toast={toast}>{content()}</ToastLayer>
		</View>
	);
}

/**
 * Stands in until the data is there. Its close button works during loading and after a failure, so
 * the player isn't held here; the reason for a failure comes as a toast, not in this view.
 */
function NotLoaded(props: {
	loading: boolean;
	onClose(): void;
	onRetry(): void;
}) {
	const { t } = useIdentityTranslation();
	return (
		<>
			<NavBar left="close" onLeft={props.onClose} />
			<View style={styles.middle}>
				{props.loading ? (
					<ActivityIndicator size="large" color={colors.muted} />
				) : (
					<>
						<Icon name="cloud-off" size={64} color="lineStrong" />
						<RoundIconButton
							variant="secondary"
							icon="refresh"
							iconSize={34}
							accessibilityLabel={t("actions.retry")}
							onPress={props.onRetry}
						/>
					</>
				)}
			</View>
		</>
	);
}

const styles = StyleSheet.create({
	screen: { flex: 1, backgroundColor: colors.page },
	middle: {
		...centered,
		flex: 1,
		gap: space(6),
		paddingBottom: sizes.navButton,
	},
});

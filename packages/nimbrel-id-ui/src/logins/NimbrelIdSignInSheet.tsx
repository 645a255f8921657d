/*
 * Offers the ways to sign in on a bottom sheet, or `LoginError` in their place. It holds no state
 * of its own: `signingIn` locks it and `error` swaps its content, so a press changes nothing on
 * screen until the caller passes new props.
 */
import { StyleSheet, View } from "react-native";
import { BrandButton } from "../controls/BrandButton";
import { LegacyLoginButton } from "../controls/providerCircles";
import { Icon } from "../marks/Icon";
import { IdMark } from "../marks/IdMark";
import { BottomSheet } from "../sheets/BottomSheet";
import { SheetColumn } from "../sheets/sheetContent";
import { centered } from "../tokens";
import type { LoginErrorInfo } from "./couldNotLogin";
import { LoginError } from "./LoginError";
import { providerOrder, type SignInProvider } from "./providers";

/** Signs nobody in: it reports the choice, and the host tells it how that goes. */
export function NimbrelIdSignInSheet({
	visible,
	onClose,
	onChoose,
	onShownChange,
	legacy = true,
	setUp = false,
	signingIn,
	error,
}: {
	visible: boolean;
	onClose(): void;
	onChoose(provider: SignInProvider): void;
	onShownChange?(shown: boolean): void;
	/** Also offers Discord and TikTok. */
	legacy?: boolean;
	/** The player is about to make a Nimbrel ID. */
	setUp?: boolean;
	/**
	 * The provider whose sign-in is running, null or undefined if none is. With `google`, all
	 * buttons are disabled and Google's alone shows that it is loading.
	 */
	signingIn?: SignInProvider | null;
	/**
	 * While this is set the buttons are gone, so the caller must clear it before the player can
	 * choose again.
	 */
	error?: LoginErrorInfo | null;
}) {
	const busy = Boolean(signingIn);
	// The backdrop, the system's back and the error's button all end here, so one check holds the
	// sheet open during a sign-in. The sheet still takes the system's back then, without acting on
	// it.
	const close = () => {
		if (!busy) onClose();
	};
	return (
		<BottomSheet
			visible={visible}
			onClose={close}
			onShownChange={onShownChange}
		>
			{error ? (
				<LoginError {...error} onDone={close} />
			) : (
				<SheetColumn>
					<View style={styles.head}>
						<IdMark size={60} />
						{setUp && <Icon name="add" size={28} color="star" />}
					</View>
					{providerOrder.map((provider) => (
						<BrandButton
							key={provider}
							provider={provider}
							intent={setUp ? "continue" : "signIn"}
							disabled={busy}
							loading={signingIn === provider}
							onPress={() => onChoose(provider)}
						/>
					))}
					{legacy && (
						<View style={styles.legacy}>
							{(["discord", "tiktok"] as const).map((provider) => (
								<LegacyLoginButton
									key={provider}
									provider={provider}
									disabled={busy}
									onPress={() => onChoose(provider)}
								/>
							))}
						</View>
					)}
				</SheetColumn>
			)}
		</BottomSheet>
	);
}

const styles = StyleSheet.create({
	head: { ...centered, flexDirection: "row", gap: 16, marginBottom: 18 },
	legacy: { ...centered, flexDirection: "row", gap: 20, marginTop: 8 },
});

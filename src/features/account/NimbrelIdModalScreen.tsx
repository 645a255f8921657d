/*
 * Shows the Nimbrel ID screen and connects it to the game's identity client, provider sign-in,
 * support mail and navigation. Closing and signing out both lead back to the previous screen,
 * while a changed identity renews the restore credential with the token the client holds at that
 * moment.
 */
import { NimbrelIdScreen, useNimbrelIdFonts } from "nimbrel-id-ui";
import { StatusBar } from "react-native";
import { renewRestoreCredential } from "#/game/account/restoreCredential";
import { identityClient } from "#/services/account/identityClient";
import { signInWithProvider } from "#/services/account/signInWithProvider";
import { sendSupportEmail } from "#/services/support";
import { useMainStore } from "#/state/main";
import { useNavigation } from "#/ui/navigation/navigation";
import icon from "../../../assets/icon.png";

export function NimbrelIdModalScreen() {
	const navigation = useNavigation();
	const username = useMainStore((main) => main.nbUsername);
	// Renders nothing until the fonts hook gives a truthy result. Hooks must stay above this
	// return, so that each render calls the same ones.
	if (!useNimbrelIdFonts()) return null;
	const close = () => navigation.goBack();
	return (
		<>
			<StatusBar barStyle="dark-content" />
			<NimbrelIdScreen
				client={identityClient}
				game={{ icon, username }}
				signInWithProvider={signInWithProvider}
				card={false}
				onClose={close}
				onSignedOut={close}
				onIdentityChanged={() =>
					renewRestoreCredential(identityClient.accessToken)
				}
				onContactSupport={({ id, playerId }) =>
					sendSupportEmail("Nimbrel ID | Nimbrel Plovan", [
						`Player ID: ${playerId ?? "none"}`,
						`Nimbrel ID: ${id}`,
					])
				}
			/>
		</>
	);
}

/*
 * Shows the account's picture, player id, game and logins, and starts the changes to them.
 * Pictures are picked in a sheet and saved by takePicture, logins are added by add, and replacing
 * one is left to IdentityChangeSheet, mounted while changing holds a provider. Accounts that come
 * back go to setAccount in the context, and the screen redraws from there. Adding and replacing
 * exclude each other through idle and changeable.
 */
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { IdentityPicture, IdentityProvider } from "../client";
import { GameLine, type HostGame } from "../controls/GameLine";
import { NavBar } from "../controls/NavBar";
import { Picture } from "../controls/Picture";
import { PlayerIdHero } from "../controls/PlayerIdHero";
import { useHost } from "../host";
import { addLogin } from "../logins/addLogin";
import { LoginError } from "../logins/LoginError";
import { LoginRow } from "../logins/LoginRow";
import { loginRows } from "../logins/loginRows";
import {
	providerNames,
	providerOrder,
	type SignInWithProvider,
} from "../logins/providers";
import { BottomSheet } from "../sheets/BottomSheet";
import { useSheet } from "../sheets/useSheet";
import { contentColumn, sizes, space } from "../tokens";
import { useIdentityTranslation } from "../translator";
import type { NimbrelIdScreenContext } from "./context";
import { IdentityChangeSheet } from "./IdentityChangeSheet";
import { PictureSheet } from "./PictureSheet";
import { canChangePlayerId } from "./playerId";

/** Only accounts that this game knows can have a login replaced here. */
const PRODUCT = "plovan";

export function HomeScreen({
	context,
	pictures,
	game,
	signInWithProvider,
	onClose,
	centered,
}: {
	context: NimbrelIdScreenContext;
	pictures: IdentityPicture[];
	game: HostGame;
	signInWithProvider: SignInWithProvider;
	onClose(): void;
	centered: boolean;
}) {
	const { client, account, setAccount, showToast, fail, navigate } = context;
	const { t } = useIdentityTranslation();
	const { relayDomain } = useHost();
	const insets = useSafeAreaInsets();
	const pictureSheet = useSheet(false);
	// A draft of the choice, apart from account.pictureId: tapping a picture in the sheet changes
	// just this, and nothing is sent before onUse.
	const [selectedPicture, selectPicture] = useState<string | null>(null);
	// Undefined means that no replacement runs. A provider here mounts the sheet, and its
	// onDismiss clears the value again.
	const [changing, setChanging] = useState<IdentityProvider>();
	const [adding, setAdding] = useState(false);
	// Set in the same moment as the tap, so a second tap before the next render is turned away;
	// adding is the same fact for drawing.
	const addRuns = useRef(false);
	const conflictSheet = useSheet(false);
	// "google" is a mere starting value, replaced before the sheet is shown. Closing the sheet
	// doesn't clear the provider, so the text keeps its name on the way out.
	const [conflict, setConflict] = useState<IdentityProvider>("google");

	function takePicture(id: string) {
		// Once the sheet is closed, a further press on its button saves nothing.
		if (!pictureSheet.open) return;
		pictureSheet.close();
		// Choosing the picture the account already has closes the sheet without a request.
		if (id !== account.pictureId) client.setPicture(id).then(setAccount, fail);
	}

	async function add(provider: IdentityProvider) {
		if (addRuns.current) return;
		addRuns.current = true;
		setAdding(true);
		// Failures are expected as a result of kind "failed", not as a rejection: the two lines
		// that end the run stand outside any finally.
		const result = await addLogin(client, provider, signInWithProvider);
		addRuns.current = false;
		setAdding(false);
		if (result.kind === "added") {
			setAccount(result.account);
			showToast({
				kind: "success",
				message: {
					key: "login.providerAdded",
					values: { provider: providerNames[provider] },
				},
			});
		} else if (result.kind === "conflict") {
			// The provider is taken from the result, and set before the sheet opens so that its
			// title names the right one.
			setConflict(result.provider);
			conflictSheet.show();
		} else if (result.kind === "failed") {
			fail(result.error);
		}
	}

	// While a replacement waits for the provider its sheet is hidden, and the rows lie open.
	const idle = !adding && !changing;
	// Rows keep their change action during a replacement, but the updater's `now ??
	// login.provider` lets the first one stand: with "google" under way, a press on another row
	// leaves "google" in place and its sheet mounted. Adding does switch the action off.
	const changeable = !adding && account.products.includes(PRODUCT);

	return (
		<>
			<NavBar left="close" onLeft={onClose} onHelp={() => navigate("help")} />
			<ScrollView
				contentContainerStyle={[
					styles.column,
					{ paddingBottom: insets.bottom + space(6) },
					centered && styles.centered,
				]}
			>
				<Picture
					ringed
					uri={
						pictures.find(({ id }) => id === account.pictureId)?.imageUrl ??
						null
					}
					onPress={() => {
						// The draft starts again from the saved picture at each opening, so a
						// choice left unused last time is forgotten.
						selectPicture(account.pictureId);
						pictureSheet.show();
					}}
				/>
				<View style={styles.names}>
					{account.playerId !== null && (
						<PlayerIdHero
							playerId={account.playerId}
							onPress={
								canChangePlayerId(account)
									? () => navigate("changePlayerId")
									: undefined
							}
						/>
					)}
					<GameLine {...game} />
				</View>
				<View style={styles.logins}>
					{loginRows(account.identities, providerOrder, t, relayDomain).map(
						(login) => (
							<LoginRow
								key={login.provider}
								login={login}
								onAdd={idle ? () => add(login.provider) : undefined}
								onChange={
									changeable
										? () => setChanging((now) => now ?? login.provider)
										: undefined
								}
							/>
						),
					)}
				</View>
			</ScrollView>
			{changing && (
				<IdentityChangeSheet
					provider={changing}
					context={context}
					signInWithProvider={signInWithProvider}
					onDismiss={() => setChanging(undefined)}
				/>
			)}
			<PictureSheet
				visible={pictureSheet.open}
				pictures={pictures}
				selected={selectedPicture}
				onSelect={selectPicture}
				onUse={takePicture}
				onClose={pictureSheet.close}
			/>
			<BottomSheet visible={conflictSheet.open} onClose={conflictSheet.close}>
				<LoginError
					provider={conflict}
					title={t("login.accountUsed", { provider: providerNames[conflict] })}
					message={t("login.linkedElsewhere")}
					onDone={conflictSheet.close}
				/>
			</BottomSheet>
		</>
	);
}

const styles = StyleSheet.create({
	column: {
		...contentColumn,
		flexGrow: 1,
		alignItems: "center",
		paddingTop: space(4),
		paddingHorizontal: space(6),
	},
	centered: { justifyContent: "center", marginBottom: sizes.navButton },
	names: {
		alignSelf: "stretch",
		alignItems: "center",
		gap: space(4),
		marginTop: space(6),
	},
	logins: { alignSelf: "stretch", gap: 12, marginTop: 36 },
});

/*
 * Shows the account screen, its sheets and its buttons with no server behind them. `sampleClient`
 * keeps one account in a closure and answers the UI from it, so a change made on the screen is
 * found in later answers. `Samples` holds that client and the name of the open sheet. The page
 * around it supplies the game's translations and waits for the fonts.
 */
import {
	BrandButton,
	Button,
	couldNotLogin,
	DeleteAccountSheet,
	type IdentityAccount,
	type IdentityClient,
	IdentityError,
	IdMark,
	NimbrelIdI18nProvider,
	NimbrelIdScreen,
	NimbrelIdSignInSheet,
	RoundIconButton,
	type SignInWithProvider,
	useIdentityTranslation,
	useNimbrelIdFonts,
} from "nimbrel-id-ui";
import { useState } from "react";
import { View } from "react-native";
import { plovanI18n } from "#/i18n";
import { Row, Shelf } from "../shelf";

const icon = require("../../assets/icon.png");

/**
 * A circle that fills its square picture, coloured by an angle on the colour wheel: 200 gives
 * `hsl(200 55% 72%)`.
 */
const disc = (hue: number) =>
	`data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 2 2"><circle cx="1" cy="1" r="1" fill="hsl(${hue} 55% 72%)"/></svg>`;

/** An account that lives in the page, so that every step can be looked at. */
function sampleClient(): IdentityClient {
	// Replaced as a whole by `change`, never altered in place, so an answer given earlier keeps
	// its values. The picture ID matches the hue 200 among the pictures below.
	let account: IdentityAccount = {
		id: "sample",
		pictureId: "200",
		playerId: "Momo4821",
		playerIdChangesLeft: 1,
		identities: [{ provider: "google", email: "robin.underwood@example.com" }],
		products: ["plovan", "another"],
	};
	// Lays the given fields over the account and answers with the result, as the methods that
	// change something must do.
	async function change(changes: Partial<IdentityAccount>) {
		account = { ...account, ...changes };
		return account;
	}
	// Rejects the way a taken identity would, for the steps that should show an error.
	const refuse = async () => {
		throw new IdentityError("identity_in_use");
	};
	// Counts the choices of a replacement. The first reads 0 and is refused, the second reads 1
	// and gets its token, and so on in turn.
	let selections = 0;
	const client: Partial<IdentityClient> = {
		me: async () => account,
		pictures: async () =>
			[0, 40, 100, 160, 200, 280].map((hue) => ({
				id: `${hue}`,
				imageUrl: disc(hue),
			})),
		setPicture: (pictureId) => change({ pictureId }),
		// The match is exact, so “taken” in small letters counts as free.
		playerIdAvailability: async (id) =>
			id === "Taken"
				? { available: false, reason: "taken" }
				: { available: true },
		// The sample starts with one change left, and using it brings the screen into the state
		// with none.
		changePlayerId: (playerId) => change({ playerId, playerIdChangesLeft: 0 }),
		// Appended without a look at what is there: the same provider added twice is listed twice.
		addIdentity: ({ provider }) =>
			change({
				identities: [
					...account.identities,
					{ provider, email: "x7k2@privaterelay.appleid.com" },
				],
			}),
		verifyIdentityChange: async () => ({ changeToken: "change" }),
		// Every other choice belongs to somebody else.
		selectIdentityReplacement: async () =>
			selections++ % 2
				? {
						confirmationToken: "confirm",
						oldEmail: "robin.underwood@example.com",
						newEmail: null,
					}
				: refuse(),
		// Answers with the account unchanged, so a confirmed replacement shows the same identities
		// as before.
		confirmIdentityChange: async () => account,
		prepareDeletion: refuse,
	};
	// The cast lets the partial client pass for a whole one. A method the UI newly calls has to be
	// added above, as the compiler won't ask for it.
	return client as IdentityClient;
}

/**
 * Answers at once with the chosen provider, so no sign-in window opens.
 */
const signInWithProvider: SignInWithProvider = async (provider) => ({
	provider,
	idToken: "sample",
});
/**
 * Button labels and the possible values of `open` at once.
 */
const sheets = ["sign in", "set up", "error", "delete"] as const;
const nothing = () => {};

function Samples() {
	const { t } = useIdentityTranslation();
	// Passed without calling it: React makes one client on the first drawing and keeps it, with
	// its changes, through later ones.
	const [client] = useState(sampleClient);
	// Undefined means that no sheet is open. The first three names show the same sign-in sheet in
	// different states, and "delete" mounts a sheet of its own.
	const [open, setOpen] = useState<(typeof sheets)[number]>();
	const close = () => setOpen(undefined);
	return (
		<>
			<Shelf name="NimbrelIdScreen" note="The player ID “Taken” is taken.">
				<View
					testID="account screen"
					style={{ height: 640, marginHorizontal: -16 }}
				>
					<NimbrelIdScreen
						client={client}
						game={{ icon, username: "robin" }}
						signInWithProvider={signInWithProvider}
						onClose={nothing}
						onSignedOut={nothing}
						onContactSupport={nothing}
					/>
				</View>
			</Shelf>
			<Shelf name="Sheets">
				<Row>
					{sheets.map((name) => (
						<Button
							key={name}
							small
							variant="secondary"
							label={name}
							onPress={() => setOpen(name)}
						/>
					))}
				</Row>
			</Shelf>
			<Shelf name="Marks and buttons">
				<Row>
					<View
						style={{
							padding: 12,
							borderRadius: 12,
							backgroundColor: "#16163A",
						}}
					>
						<IdMark size={24} onDark />
					</View>
					<IdMark size={34} />
					<IdMark size={120} />
				</Row>
				<Row>
					<Button label="Primary" onPress={nothing} />
					<Button label="Destructive" variant="destructive" onPress={nothing} />
					<Button label="Disabled" disabled onPress={nothing} />
					<RoundIconButton
						icon="check"
						accessibilityLabel="Loading"
						loading
						onPress={nothing}
					/>
				</Row>
				<BrandButton provider="google" loading onPress={nothing} />
			</Shelf>
			<NimbrelIdSignInSheet
				visible={open !== undefined && open !== "delete"}
				setUp={open === "set up"}
				legacy={open !== "set up"}
				error={open === "error" ? couldNotLogin("discord", null, t) : undefined}
				onChoose={() => setOpen("error")}
				onClose={close}
			/>
			{open === "delete" && (
				<DeleteAccountSheet
					client={client}
					signInWithProvider={signInWithProvider}
					onConfirm={async () => "deleted"}
					onDismiss={close}
				/>
			)}
		</>
	);
}

/**
 * `Samples` is a component of its own because its translation hook needs the provider around it.
 */
export default function AccountPage() {
	if (!useNimbrelIdFonts()) return null;
	return (
		<NimbrelIdI18nProvider i18n={plovanI18n}>
			<Samples />
		</NimbrelIdI18nProvider>
	);
}

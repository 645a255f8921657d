import { useFocusEffect } from "@react-navigation/native";
import {
	IdMark,
	NimbrelIdSignInSheet,
	useNimbrelIdFonts,
	useSheet,
} from "nimbrel-id-ui";
import { useCallback, useEffect, useRef, useState } from "react";
import { ActivityIndicator, View } from "react-native";
import { askProvider } from "#/components/account/askProvider";
import { useNimbrelIdRewardPresentationStore } from "#/components/account/rewardPresentation";
import type { LoginFailure, LoginProvider } from "#/game/account/loginErrors";
import {
	loadNimbrelIdRow,
	type NimbrelIdRowState,
	nimbrelIdValue,
	setUpNimbrelId,
} from "#/game/account/nimbrelIdLink";
import { plovanText, renderPlovanLoginError } from "#/i18n";
import { useMainStore } from "#/state/main";
import { BouncyExclamation } from "#/ui/badges/BouncyExclamation";
import { SettingsCell } from "#/ui/forms/SettingsCell";
import { useOneAtATime } from "#/ui/hooks/usePressOnce";
import { useNavigation } from "#/ui/navigation/navigation";
import { useThemeContext } from "#/ui/theme";

const title = () => plovanText("ui:nimbrel_id_f69562b237", "Nimbrel ID");

const holdReward = (blocked: boolean) =>
	useNimbrelIdRewardPresentationStore.getState().set({ blocked });

function Mark({ busy = false }) {
	const hasFonts = useNimbrelIdFonts();
	const { textColor } = useThemeContext();
	return (
		<View aria-hidden style={{ width: 24, height: 24 }}>
			{busy && <ActivityIndicator color={textColor} style={{ flex: 1 }} />}
			{!busy && hasFonts && <IdMark onDark size={24} />}
		</View>
	);
}

/** What the account service says of this player; asked again at every focus. */
export function useNimbrelIdRow(nbDeviceId: string, username: string) {
	const [row, setRow] = useState<NimbrelIdRowState>({ kind: "loading" });
	useFocusEffect(
		useCallback(() => {
			if (!nbDeviceId) return;
			let isWanted = true;
			loadNimbrelIdRow(username).then((loaded) => {
				if (isWanted) setRow(loaded);
			});
			return () => {
				isWanted = false;
			};
		}, [nbDeviceId, username]),
	);
	return [row, setRow] as const;
}

/** The row of an install without a game account. */
export function SignInRow() {
	const navigation = useNavigation();
	return (
		<SettingsCell
			title={title()}
			value={plovanText("ui:account.signIn", "Sign in")}
			icon={<Mark />}
			badge={<BouncyExclamation bold bgColor="#F2727F" />}
			onPress={() => navigation.navigate("AppleLogin")}
		/>
	);
}

/** Opens the player's Nimbrel ID, or sets one up for their game account. */
export function NimbrelIdRow(props: {
	row: NimbrelIdRowState;
	onLinked: (row: NimbrelIdRowState) => void;
}) {
	const { row, onLinked } = props;
	const navigation = useNavigation();
	const hasFonts = useNimbrelIdFonts();
	const sheet = useSheet(false);
	const [signingIn, setSigningIn] = useState<LoginProvider>();
	const [error, setError] = useState<LoginFailure>();
	const closings = useRef(0);
	useEffect(
		() => () => {
			closings.current++;
			holdReward(false);
		},
		[],
	);

	const setUp = useOneAtATime(async (provider: LoginProvider) => {
		if (provider !== "google" && provider !== "apple") return;
		const before = closings.current;
		const credential = await askProvider(provider, setError);
		// Whoever closed the sheet meanwhile has changed their mind.
		if (!credential || closings.current !== before) return;
		setSigningIn(provider);
		const { nbUsername } = useMainStore.getState();
		holdReward(true);
		const result = await setUpNimbrelId(credential, nbUsername);
		const isLinked = result.kind === "linked";
		if (isLinked) await sheet.close();
		else setError(result.error);
		holdReward(false);
		if (isLinked) onLinked(await loadNimbrelIdRow(nbUsername));
		setSigningIn(undefined);
	});

	function close() {
		closings.current++;
		sheet.close();
	}

	function open() {
		if (row.kind === "signed_in") navigation.navigate("NimbrelId");
		if (row.kind !== "set_up") return;
		setError(undefined);
		sheet.show();
	}

	return (
		<>
			<SettingsCell
				title={title()}
				value={nimbrelIdValue(row)}
				icon={<Mark busy={!!signingIn} />}
				disabled={!!signingIn}
				onPress={open}
			/>
			<NimbrelIdSignInSheet
				setUp
				legacy={false}
				visible={sheet.open && hasFonts}
				onShownChange={sheet.onShownChange}
				onClose={close}
				onChoose={setUp}
				signingIn={signingIn}
				error={renderPlovanLoginError(error)}
			/>
		</>
	);
}

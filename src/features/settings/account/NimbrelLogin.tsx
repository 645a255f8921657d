import { plovanText } from "#/i18n";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import { SettingsCell } from "#/ui/forms/SettingsCell";
import { useNavigation } from "#/ui/navigation/navigation";
import { RowIcon, SectionLabel } from "../settingsList";
import { NimbrelIdLinkReward } from "./NimbrelIdLinkReward";
import { NimbrelIdRow, SignInRow, useNimbrelIdRow } from "./NimbrelIdRow";

const WEB_PETS_TO_IMPORT = 20;

function ImportRow() {
	const navigation = useNavigation();
	const hasSettledIn = usePetStore(({ pets }) => pets.length > 2);
	const mayImport = useMainStore(
		(main) =>
			!main.hasImportedPetsFromWebGame && main.nbNumPets >= WEB_PETS_TO_IMPORT,
	);
	if (!hasSettledIn || !mayImport) return null;
	return (
		<SettingsCell
			title={plovanText(
				"ui:import_pets_from_web_game_4031e3de98",
				"Import pets from web game",
			)}
			icon={<RowIcon name="download" />}
			onPress={() => navigation.navigate("WebPetImporter")}
		/>
	);
}

/** The account section of the settings. */
export function NimbrelLogin() {
	const navigation = useNavigation();
	const [nbDeviceId, nbUsername, isClaimed] = useMainStore(
		(main) =>
			[main.nbDeviceId, main.nbUsername, main.nimbrelIdRewardClaimed] as const,
	);
	const [row, setRow] = useNimbrelIdRow(nbDeviceId, nbUsername);
	return (
		<>
			<SectionLabel>
				{plovanText("ui:account_2d75b76b2d", "ACCOUNT")}
			</SectionLabel>
			{!isClaimed && (!nbDeviceId || row.kind === "set_up") && (
				<NimbrelIdLinkReward />
			)}
			{nbDeviceId ? (
				<>
					<SettingsCell
						title={plovanText("ui:username_e3b89e9d33", "Username")}
						value={
							nbUsername || plovanText("ui:account.setUsername", "Set username")
						}
						icon={<RowIcon name="account" />}
						onPress={() => navigation.navigate("SetUsername")}
					/>
					<NimbrelIdRow row={row} onLinked={setRow} />
					<ImportRow />
				</>
			) : (
				<SignInRow />
			)}
		</>
	);
}

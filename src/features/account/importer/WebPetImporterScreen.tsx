/*
 * Lets the player copy pets from the web game after reading the rules and confirming. The import's
 * result decides what follows: success leaves the page, while a lack of room, a refusal or an
 * error shows an alert and keeps the player here. The busy flag drives the button's loading state
 * meanwhile.
 */
import { useState } from "react";
import {
	somethingWentWrong,
	unableToReachServer,
} from "#/game/account/loginErrors";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { reportError } from "#/platform/crashReports";
import { confirm } from "#/ui/ask";
import { MyButton } from "#/ui/buttons/MyButton";
import { useOneAtATime } from "#/ui/hooks/usePressOnce";
import { useNavigation } from "#/ui/navigation/navigation";
import { Header, MyText } from "#/ui/text/MyText";
import { heartColor } from "#/ui/theme";
import { AccountPage } from "../AccountPage";
import { importWebPets } from "./importPets";

/**
 * A function, so the texts are looked up at each render and not once when the module loads. Each
 * text also serves as its React key, so no two rules may read the same.
 */
const rules = () => [
	plovanText(
		"ui:1_make_sure_to_favorite_76b03ebc7c",
		"1. Make sure to favorite/star the pets you want to import from the Web game (up to 50).",
	),
	plovanText(
		"ui:2_make_sure_your_app_eabdab262a",
		"2. Make sure your app has enough pet storage for the incoming pets. Any overflow will NOT be imported.",
	),
	plovanText(
		"ui:3_cosmetic_items_will_not_2e012b7e21",
		"3. Cosmetic items will NOT be imported.",
	),
	plovanText(
		"ui:4_your_favorited_pets_will_dc81eae2f7",
		"4. Your favorited pets will remain in the web game and be cloned into the app. This process can ONLY BE DONE ONCE.",
	),
];

const isSure = () =>
	confirm({
		title: plovanText("ui:are_you_sure_f0762c4f3b", "Are you sure?"),
		message: plovanText(
			"ui:you_can_only_import_once_70229a9e2d",
			"You can only import once.",
		),
		no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
		yes: plovanText("ui:import_2cff9baabf", "Import"),
	});

function alertNoRoom() {
	showAlert(
		plovanText(
			"ui:no_pet_slots_available_fdc917e21b",
			"No pet slots available",
		),
		plovanText(
			"ui:you_need_to_free_up_29c51f8cf1",
			"You need to free up some slots before importing.",
		),
	);
}

export function WebPetImporterScreen() {
	const navigation = useNavigation();
	const [isBusy, setIsBusy] = useState(false);

	// The question comes before the busy flag is set, so cancelling changes nothing and the button
	// shows loading just for the import itself.
	const start = useOneAtATime(async () => {
		if (!(await isSure())) return;
		setIsBusy(true);
		try {
			const result = await importWebPets();
			// The early returns here still pass through `finally`, which ends the loading state.
			if (result === "no-room") return alertNoRoom();
			if (result === "refused") {
				return showAlert(renderPlovanMessage(somethingWentWrong));
			}
			// Reached only when the result is neither "no-room" nor "refused"; a new failure
			// result from importWebPets needs its own branch above, or it would be announced as a
			// success.
			navigation.goBack();
			showAlert(plovanText("ui:success_662efaf46c", "Success!"));
		} catch (error) {
			reportError(error);
			showAlert(renderPlovanMessage(unableToReachServer));
		} finally {
			setIsBusy(false);
		}
	});

	return (
		<AccountPage title={plovanText("ui:import_pets_185e9a48d3", "Import pets")}>
			<Header tone={heartColor} style={{ textAlign: "center" }}>
				{plovanText(
					"ui:read_before_importing_7ccdd24a5b",
					"READ BEFORE IMPORTING!",
				)}
			</Header>
			{rules().map((rule) => (
				<MyText key={rule} fs={16}>
					{rule}
				</MyText>
			))}
			<MyButton loading={isBusy} onPress={start} style={{ marginTop: 16 }}>
				{plovanText("ui:start_import_9b2a970676", "Start import")}
			</MyButton>
		</AccountPage>
	);
}

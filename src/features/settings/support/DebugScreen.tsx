/*
 * Shows a dark full-screen modal whose button handlers live outside the component. They read the
 * stores through getState at the moment of use, so the screen subscribes to none of those stores
 * and does not redraw when they change. Reports go through the reports module, which asks, sends
 * and tells the outcome, while the log repair works on local stores and shows its own alert.
 */
import { ScrollView } from "react-native";
import { plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { useGeneralStore } from "#/state/general";
import { usePetLogStore } from "#/state/petLog";
import { usePetStore } from "#/state/pets";
import { usePlantStore } from "#/state/plants";
import { MyButton } from "#/ui/buttons/MyButton";
import { ModalWrapper } from "#/ui/layout/ModalWrapper";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { LineSeparator } from "#/ui/layout/separators";
import { MyText } from "#/ui/text/MyText";
import { darkTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { sendIdentityReport, sendStoreReport } from "./reports";

/**
 * Passes getState itself and not its result, so the plants are read only after a yes. The report
 * turns the state into JSON, which drops functions, so the store's actions do not end up in the
 * text.
 */
const reportPlants = () =>
	sendStoreReport(
		plovanText(
			"ui:are_you_sure_your_plants_641cdf9c6a",
			"Are you sure your plants are missing?",
		),
		usePlantStore.getState,
	);

/**
 * Narrows the report to the one map that matters here instead of sending the whole general store.
 */
const reportChallengers = () =>
	sendStoreReport(
		plovanText(
			"ui:are_you_sure_tilde_2_974b0ff440",
			"Are you sure Tilde 2 does not unlock Char for you?",
		),
		() => useGeneralStore.getState().challengersClearedMap,
	);

/**
 * Hands over the complete pet list and shows the count that addMissing returns, so a log with
 * nothing to add reads "0 new entries."
 */
function repairLog() {
	const added = usePetLogStore
		.getState()
		.addMissing(usePetStore.getState().pets);
	showAlert(
		plovanText("ui:new_entries_59ea998c73", "{{value1}} new entries.", {
			value1: added,
		}),
	);
}

/**
 * The spread passes on both the handler and the label, which arrives as children.
 */
function Action(props: { onPress: () => void; children: string }) {
	return (
		<>
			<LineSeparator marginVertical={20} />
			<MyButton {...props} />
		</>
	);
}

/** For a player with a problem: three reports to support, and one repair on the phone. */
export function DebugScreen() {
	// Placed last in the content's style array, so its padding wins over the utility classes and
	// the last button can scroll into the clear.
	const clearOfClose = useBottomListPadding();
	return (
		<ThemeProvider theme={darkTheme}>
			<ModalWrapper fullscreen>
				<ScrollView
					alwaysBounceVertical={false}
					contentContainerStyle={[tw("px-5 pt-5"), clearOfClose]}
				>
					<MyText fs={18}>
						{plovanText(
							"ui:this_screen_is_for_debugging_317e93bd6f",
							"This screen is for debugging problems. IGNORE if you don't have a problem :)",
						)}
					</MyText>
					<Action onPress={sendIdentityReport}>
						{plovanText(
							"ui:send_my_id_to_support_a08e390ee4",
							"Send my ID to support",
						)}
					</Action>
					<Action onPress={reportPlants}>
						{plovanText(
							"ui:only_press_if_your_plants_43e246d6ba",
							"ONLY press if your plants are missing",
						)}
					</Action>
					<Action onPress={repairLog}>
						{plovanText(
							"ui:update_log_with_missing_pets_a1df31bf43",
							"Update log with missing pets",
						)}
					</Action>
					<Action onPress={reportChallengers}>
						{plovanText(
							"ui:only_press_if_tilde_2_72fe46902e",
							"ONLY press if Tilde 2 does not unlock Char",
						)}
					</Action>
				</ScrollView>
			</ModalWrapper>
		</ThemeProvider>
	);
}

/*
 * Lets a sandbox build restart or skip onboarding, and shows the starter, the onboarding state and
 * the mode on cards. The cards follow the main store through selectors. The buttons share one
 * guarded function that leaves the page and then runs the chosen sandbox action; reset alone asks
 * first. In a production build the component draws nothing.
 */
import { View } from "react-native";
import { plovanText } from "#/i18n";
import { __prod__ } from "#/platform/build";
import { useMainStore } from "#/state/main";
import { confirm } from "#/ui/ask";
import { MyButton } from "#/ui/buttons/MyButton";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { LineSeparator } from "#/ui/layout/separators";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { darkTheme } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { SettingsPage } from "../SettingsPage";
import { SectionLabel } from "../settingsList";
import {
	resetOnboarding,
	skipOnboarding,
	skipOnboardingAndTutorial,
} from "./sandbox";

/**
 * Takes its background straight from darkTheme instead of the surrounding theme, and expects texts
 * that are already translated.
 */
function FactCard({ fact, detail }: { fact: string; detail: string }) {
	return (
		<View
			style={[
				tw("p-4 rounded-lg"),
				{ backgroundColor: darkTheme.cardBg, marginHorizontal: 16 },
			]}
		>
			<MyText fs={16}>{fact}</MyText>
			<MyText fs={14} quiet={0.6}>
				{detail}
			</MyText>
		</View>
	);
}

/**
 * Built as a function so that its texts are looked up in the language in use when the question is
 * asked. The promise gives a truthy value only for a yes.
 */
const askToReset = () =>
	confirm({
		title: plovanText("ui:reset_onboarding_bb62d23ef5", "Reset Onboarding"),
		message: plovanText(
			"ui:this_will_clear_your_starter_682328bfc8",
			"This will clear your starter pet and onboarding state. The app will restart and show the onboarding flow. Continue?",
		),
		yes: plovanText("ui:reset_daee7606b3", "Reset"),
		no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
		destructive: true,
	});

/** Resets or skips the game's beginning. Both navigators show it, in sandbox builds only. */
export function DevSandboxScreen() {
	const navigation = useNavigation();
	const starterId = useMainStore((main) => main.starterId);
	// Reduced to a boolean, so the page redraws when onboarding begins or ends but not for each
	// change within it.
	const isOnboarding = useMainStore((main) => !!main.onboardingState);
	// Back first: the action may take this whole navigator away.
	const leaveAnd = usePressOnce((action: () => void) => {
		// One guard serves all three actions, so after a first press the other buttons are held
		// back too, not just the one pressed. Each action is passed as a function and runs only
		// after the step back.
		navigation.goBack();
		action();
	});
	// Asks before entering the guard, so a Cancel does not use it up and the player can press any
	// button afterwards. After a yes, this takes the same way out as the two skip buttons.
	async function reset() {
		if (await askToReset()) leaveAnd(resetOnboarding);
	}
	// Stands below the hooks because React needs the same hooks in the same order on every render;
	// an earlier return would skip some of them.
	if (__prod__) return null;
	return (
		<SettingsPage
			title={plovanText("ui:dev_sandbox_menu_e6180bf4d3", "Dev/Sandbox Menu")}
		>
			<SectionLabel>
				{plovanText("ui:onboarding_a2198f472c", "Onboarding")}
			</SectionLabel>
			<FactCard
				fact={plovanText("ui:starter_id_6dce25cfef", "Starter ID: {{value1}}", {
					value1:
						starterId ??
						plovanText(
							"ui:none_onboarding_not_completed_8ff0294280",
							"None (onboarding not completed)",
						),
				})}
				detail={
					isOnboarding
						? plovanText(
								"ui:onboarding_state_in_progress_43ac86ea80",
								"Onboarding State: In Progress",
							)
						: plovanText(
								"ui:onboarding_state_not_started_5c5691c1e9",
								"Onboarding State: Not Started",
							)
				}
			/>
			<View style={{ gap: 16, marginHorizontal: 16, marginVertical: 24 }}>
				<MyButton color="secondary" onPress={reset}>
					{plovanText("ui:reset_onboarding_bb62d23ef5", "Reset Onboarding")}
				</MyButton>
				<MyButton onPress={() => leaveAnd(skipOnboarding)}>
					{plovanText("ui:skip_onboarding_9093ce0dfc", "Skip Onboarding")}
				</MyButton>
				<MyButton onPress={() => leaveAnd(skipOnboardingAndTutorial)}>
					{plovanText(
						"ui:skip_onboarding_tutorial_3cdb5415d9",
						"Skip Onboarding & Tutorial",
					)}
				</MyButton>
			</View>
			<LineSeparator marginVertical={0} />
			<SectionLabel>
				{plovanText("ui:environment_9e471951a1", "Environment")}
			</SectionLabel>
			<FactCard
				fact={plovanText("ui:mode_73948176d6", "Mode: {{value1}}", {
					value1: plovanText("ui:sandbox_67fc62497e", "Sandbox"),
				})}
				detail={plovanText(
					"ui:this_menu_is_only_visible_95723bd5d6",
					"This menu is only visible in dev/sandbox builds.",
				)}
			/>
		</SettingsPage>
	);
}

import { type ReactNode, useEffect, useState } from "react";
import { KeyboardAvoidingView, ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CloudBackdrop } from "#/components/journal/CloudBackdrop";
import { PaperFrame, pageColumn } from "#/components/journal/page/Paper";
import { plovanText } from "#/i18n";
import { getDayString } from "#/lib/time";
import { showAlert } from "#/platform/alerts";
import { trackEvent } from "#/platform/analytics";
import { isAndroid } from "#/platform/build";
import { confirm } from "#/ui/ask";
import { DoneButton, LeftArrow } from "#/ui/buttons/roundButtons";
import { Touchable } from "#/ui/buttons/Touchable";
import { Toggle } from "#/ui/forms/Toggle";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useIsKeyboardOpen } from "#/ui/layout/useIsKeyboardOpen";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { isLeavingBySync, useLeaveGuard } from "#/ui/navigation/useLeaveGuard";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { Toolbar } from "../decorate/Toolbar";
import {
	addSticker,
	hasWriting,
	MAX_STICKERS,
	resetDecorations,
} from "./draft";
import { EditablePaper } from "./EditablePaper";
import { EditorSheets, type OpenSheet } from "./EditorSheets";
import { openEditor, useDraft } from "./openEditor";

/** Android lifts what lies at the bottom onto its keyboard, over the writing. */
export function HideWhenKeyboard({ children }: { children: ReactNode }) {
	return useIsKeyboardOpen() && isAndroid ? null : children;
}

const askYesOrCancel = (title: string, message: string) =>
	confirm({
		title,
		message,
		yes: plovanText("ui:yes_85a39ab345", "Yes"),
		no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
	});

function AddMoodButton({ onPress }: { onPress: () => void }) {
	return (
		<Touchable
			onPress={() => {
				tapFeedback();
				onPress();
			}}
			style={[
				tw(
					"flex-row items-center self-center rounded-full px-4 mt-3 mb-2 shadow",
				),
				{ backgroundColor: "#fff", gap: 4, minHeight: 44 },
			]}
		>
			<Icon name="plus" size={20} />
			<MyText fs={14}>
				{plovanText("ui:add_mood_09e24b7df6", "Add mood")}
			</MyText>
		</Touchable>
	);
}

export function EditEntryScreen() {
	const { day } = useRouteParams("EditEntry");
	return <DayEditor key={day} day={day} />;
}

function DayEditor({ day }: { day: string }) {
	const navigation = useNavigation();
	const { top } = useSafeAreaInsets();
	const { paddingBottom } = useBottomListPadding();
	const [editor] = useState(() => openEditor(day));
	const [mode, setMode] = useState(
		hasWriting(editor.start) ? "decorate" : "write",
	);
	const [sheet, openSheet] = useState<OpenSheet>();
	const { isChanged, hasMood } = useDraft(editor, (draft) => ({
		isChanged: draft !== editor.start,
		hasMood: typeof draft.moodScore === "number",
	}));
	const isToday = day === getDayString();
	const isWriting = mode === "write";

	useEffect(() => {
		trackEvent("JournalEntryViewed", { entryDay: day, isEditScreen: true });
	}, [day]);

	const allowLeaving = useLeaveGuard(isChanged, async (action) => {
		const leaves = await askYesOrCancel(
			plovanText("ui:go_back_19f46b481b", "Go back?"),
			plovanText(
				"ui:you_have_unsaved_changes_4e0a43240e",
				"You have unsaved changes.",
			),
		);
		if (leaves && !isLeavingBySync(action)) editor.forget();
		return leaves;
	});
	const done = usePressOnce(() => {
		editor.save();
		allowLeaving();
		navigation.goBack();
	});

	function pickNewSticker() {
		const count = editor.draft.getState().stickers?.length ?? 0;
		if (count < MAX_STICKERS) openSheet({ place: addSticker });
		else
			showAlert(
				plovanText(
					"ui:max_5_stickers_per_entry_8759e289e8",
					"Max 5 stickers per entry",
				),
			);
	}

	async function reset() {
		const isSure = await askYesOrCancel(
			plovanText("ui:confirm_eebdd24a77", "Confirm"),
			plovanText(
				"ui:are_you_sure_you_want_4818cd74f4",
				"Are you sure you want to reset all decorations?",
			),
		);
		if (isSure) editor.edit(resetDecorations);
	}

	return (
		<ThemeProvider theme={lightTheme}>
			<View style={tw("flex-1")}>
				<CloudBackdrop />
				<LeftArrow lightMode />
				<KeyboardAvoidingView
					behavior="padding"
					style={{ flex: 1, paddingTop: top }}
				>
					<Toggle
						options={[
							{
								label: plovanText("ui:write_3f00927a71", "Write"),
								value: "write",
							},
							{
								label: plovanText("ui:decorate_ac85d467fa", "Decorate"),
								value: "decorate",
							},
						]}
						value={mode}
						onSwitch={({ value }) => setMode(value)}
					/>
					{!isWriting && (
						<View style={pageColumn}>
							<Toolbar
								onSticker={pickNewSticker}
								onTape={() => openSheet("tape")}
								onText={() => openSheet("font")}
								onPaper={() => openSheet("paper")}
								onReset={reset}
							/>
						</View>
					)}
					<ScrollView
						keyboardShouldPersistTaps="handled"
						showsVerticalScrollIndicator={false}
						// Done has its caption above it.
						contentContainerStyle={[
							pageColumn,
							{ paddingBottom: paddingBottom + 48 },
						]}
					>
						<PaperFrame>
							<EditablePaper
								editor={editor}
								isWriting={isWriting}
								isToday={isToday}
								onPickSticker={openSheet}
							/>
							{isWriting && !isToday && !hasMood && (
								<AddMoodButton onPress={() => openSheet("mood")} />
							)}
						</PaperFrame>
					</ScrollView>
				</KeyboardAvoidingView>
				<HideWhenKeyboard>
					<DoneButton onPress={done} />
				</HideWhenKeyboard>
				{sheet && (
					<EditorSheets
						editor={editor}
						open={sheet}
						onClose={() => openSheet(undefined)}
					/>
				)}
			</View>
		</ThemeProvider>
	);
}

import { type ReactNode, useEffect, useRef } from "react";
import { Keyboard, type ScrollView, StyleSheet, View } from "react-native";
import {
	findDistortion,
	type NegativeThoughtCheckResult,
} from "#/game/wellness/distortions";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { isAndroid } from "#/platform/build";
import { listOf, recordWith, text, where } from "#/state/shapes";
import { SelfCarePromptCard } from "#/ui/layout/SelfCarePromptCard";
import { LineSeparator } from "#/ui/layout/separators";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { lightTheme } from "#/ui/theme";
import { type KitProps, useHoldsWriting, useWritten } from "../kit";
import { useBodyFont } from "../pieces/bodyFont";
import { Emoji } from "../pieces/Emoji";
import { KitButton, nextText } from "../pieces/KitButton";
import { KitScroll } from "../pieces/KitScroll";
import { StepPanel } from "../pieces/StepPanel";
import { WritingField } from "../pieces/WritingField";
import { CognitiveDistortions } from "./CognitiveDistortions";

type Step = keyof NegativeThoughtCheckResult;

interface ThoughtCheck extends NegativeThoughtCheckResult {
	step: Step;
	wentThroughDistortions?: boolean;
}

const thoughtCheckShape = recordWith({
	thought: text,
	distortions: listOf(text),
	reframe: text,
	step: where((step) =>
		["thought", "distortions", "reframe"].includes(step as Step),
	),
});

function questionOf(step: Step, wentThroughDistortions?: boolean): string {
	if (step === "thought")
		return plovanText(
			"ui:what_thought_is_bothering_you_b34e2a6249",
			"What thought is bothering you?",
		);
	if (step === "distortions")
		return plovanText(
			"ui:are_there_any_cognitive_distortions_cf05790d31",
			"Are there any cognitive distortions amplifying your negative feelings here?",
		);
	return wentThroughDistortions
		? plovanText(
				"ui:do_you_think_you_can_099cf43ef6",
				"Do you think you can you reframe this thought without the distortions?",
			)
		: plovanText(
				"ui:can_you_think_of_something_64e9adb8fa",
				"Can you think of something compassionate to say to yourself in this situation?",
			);
}

function Section({ label, children }: { label: string; children: ReactNode }) {
	return (
		<>
			<LineSeparator color={lightTheme.textColor} marginVertical={12} />
			<MyLabel>{label}</MyLabel>
			{children}
		</>
	);
}

function WrittenSoFar({ thought, distortions }: NegativeThoughtCheckResult) {
	return (
		<>
			<Section label={plovanText("ui:thought_239e892df5", "THOUGHT")}>
				<MyText fs={16} style={styles.written}>
					{thought}
				</MyText>
			</Section>
			{distortions.length > 0 && (
				<Section label={plovanText("ui:distortions_3dafe5386f", "DISTORTIONS")}>
					{distortions.map(findDistortion).map((distortion) => (
						<View key={distortion?.id} style={styles.distortion}>
							<MyText fs={16} style={styles.written}>
								{renderPlovanMessage(distortion?.title)}
							</MyText>
							<Emoji size={18}>{distortion?.icon}</Emoji>
						</View>
					))}
				</Section>
			)}
		</>
	);
}

/** A thought, what distorts it, and a kinder way to put it. */
export function NegativeCBT({
	onDone,
	isFontReady,
}: KitProps & { isFontReady: boolean }) {
	const [{ step, wentThroughDistortions, ...record }, write] =
		useWritten<ThoughtCheck>(
			{ thought: "", distortions: [], reframe: "", step: "thought" },
			thoughtCheckShape,
			({ thought }) => thought !== "",
		);
	const scroll = useRef<ScrollView>(null);
	useHoldsWriting(record.thought !== "");

	// Once "Next" is there, so that it comes into view together with the field.
	const hasReframe = record.reframe !== "";
	useEffect(() => {
		if (hasReframe) scroll.current?.scrollToEnd({ animated: true });
	}, [hasReframe]);

	function next() {
		if (step === "thought") return write({ step: "distortions" });
		onDone({ negativeThoughtCheck: record });
		if (isAndroid) Keyboard.dismiss();
	}

	return (
		// Each step begins at its top, however far the last one was scrolled.
		<KitScroll key={step} ref={scroll}>
			<SelfCarePromptCard
				question={questionOf(step, wentThroughDistortions)}
				contentSection={step !== "thought" && <WrittenSoFar {...record} />}
			/>
			{step === "distortions" ? (
				<CognitiveDistortions
					isFontReady={isFontReady}
					onAnswer={(wentThrough, distortions) => {
						write({
							distortions,
							wentThroughDistortions: wentThrough,
							step: "reframe",
						});
					}}
				/>
			) : (
				<>
					<StepPanel>
						<WritingField
							autoFocus
							minHeight={100}
							value={record[step]}
							onChangeText={(text) => write({ [step]: text })}
						/>
					</StepPanel>
					{record[step] !== "" && (
						<KitButton onPress={next}>{nextText()}</KitButton>
					)}
				</>
			)}
		</KitScroll>
	);
}

export function NegativeThoughtCheck({ onDone }: KitProps) {
	return <NegativeCBT onDone={onDone} isFontReady={useBodyFont()} />;
}

const styles = StyleSheet.create({
	written: { flexShrink: 1 },
	distortion: {
		alignItems: "center",
		flexDirection: "row",
		justifyContent: "space-between",
		marginTop: 2,
	},
});

import { useContext, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import {
	type PhysicalCheckInOption,
	type PhysicalCheckInStep,
	physicalCheckInSteps,
} from "#/components/wellness/physicalCheckInSteps";
import { QuestId } from "#/data/ids";
import { countQuestStep } from "#/game/days/dailyQuests";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { MyButton } from "#/ui/buttons/MyButton";
import { Touchable } from "#/ui/buttons/Touchable";
import { usePendingStep } from "#/ui/hooks/timers";
import { SelfCarePromptCard } from "#/ui/layout/SelfCarePromptCard";
import { FadeIn } from "#/ui/motion/entrance";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { smDarkColor } from "#/ui/theme";
import { type KitProps, ShellContext } from "./kit";
import { ANSWER_DELAY_MS, AnswerCard, answerRow } from "./pieces/AnswerCard";
import { KitScroll } from "./pieces/KitScroll";
import { StepPanel } from "./pieces/StepPanel";

interface ChoiceProps {
	option: PhysicalCheckInOption;
	isSelected: boolean;
	onPress: () => void;
}

function ListChoice({ option, isSelected, onPress }: ChoiceProps) {
	return (
		<MyButton
			onPress={onPress}
			rightIcon={<option.icon width={50} height={50} />}
			style={isSelected && styles.selectedBase}
			innerStyle={isSelected && styles.selectedFace}
			textStyle={[styles.choiceText, isSelected && styles.selectedText]}
		>
			{renderPlovanMessage(option.text)}
		</MyButton>
	);
}

function CardChoice({ option, ...rest }: ChoiceProps) {
	return (
		<AnswerCard text={renderPlovanMessage(option.text)} {...rest}>
			<option.icon width={100} height={100} />
		</AnswerCard>
	);
}

/** Four short questions about the body. */
export function PhysicalCheckIn({ onDone }: KitProps) {
	const { tint } = useContext(ShellContext);
	const [{ step, isGoingBack }, setPlace] = useState({
		step: 0,
		isGoingBack: false,
	});
	const [selectedAnswerIdx, setSelectedAnswerIdx] = useState(-1);
	const answers = useRef<Record<string, number | boolean>>({});
	const isAnswered = useRef(false);
	const pending = usePendingStep();
	const { question, type, options, storageKey } = physicalCheckInSteps[
		step
	] as PhysicalCheckInStep;

	function show(next: number) {
		pending.cancel();
		isAnswered.current = false;
		setSelectedAnswerIdx(-1);
		setPlace({ step: next, isGoingBack: next < step });
	}

	function answer({ value }: PhysicalCheckInOption, index: number) {
		if (isAnswered.current) return;
		isAnswered.current = true;
		setSelectedAnswerIdx(index);
		pending.plan(() => {
			answers.current = { ...answers.current, [storageKey]: value };
			if (step < physicalCheckInSteps.length - 1) return show(step + 1);
			countQuestStep(QuestId.physicalCheckIn);
			onDone({ physicalCheckIn: answers.current });
		}, ANSWER_DELAY_MS);
	}

	const Choice = type === "list" ? ListChoice : CardChoice;
	return (
		<KitScroll>
			<SelfCarePromptCard
				key={`question ${step}`}
				question={renderPlovanMessage(question)}
			/>
			<StepPanel key={storageKey} fromLeft={isGoingBack}>
				<View style={type === "list" ? styles.list : answerRow}>
					{options.map((option, index) => (
						<Choice
							key={String(option.value)}
							option={option}
							isSelected={index === selectedAnswerIdx}
							onPress={() => answer(option, index)}
						/>
					))}
				</View>
			</StepPanel>
			{step > 0 && (
				<FadeIn duration={1000}>
					<Touchable
						onPress={() => {
							tapFeedback();
							show(step - 1);
						}}
						style={styles.back}
					>
						<MyText fs={16} style={{ color: tint }}>
							{plovanText("ui:back_76900f1bfd", "Back")}
						</MyText>
					</Touchable>
				</FadeIn>
			)}
		</KitScroll>
	);
}

const styles = StyleSheet.create({
	list: { gap: 12, paddingTop: 4 },
	choiceText: { flex: 1, fontSize: 16, lineHeight: 24, textAlign: "left" },
	selectedBase: { backgroundColor: "#119072" },
	selectedFace: { backgroundColor: smDarkColor },
	selectedText: { color: "#fff" },
	back: {
		alignSelf: "center",
		marginTop: 8,
		paddingHorizontal: 24,
		paddingVertical: 12,
	},
});

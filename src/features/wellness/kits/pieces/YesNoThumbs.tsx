import { type ReactNode, useRef, useState } from "react";
import { View } from "react-native";
import { useTimers } from "#/ui/hooks/timers";
import { SvgThumbsDown, SvgThumbsUp } from "#/ui/pictures/selfCare";
import { ANSWER_DELAY_MS, AnswerCard, answerRow } from "./AnswerCard";
import { Emoji } from "./Emoji";

interface YesNoThumbsProps {
	/** The left card answers false, the right one true. */
	onAnswer: (answer: boolean) => void;
	leftText?: string;
	rightText?: string;
	selectionType?: "thumbs" | "emojis";
	leftEmoji?: string;
	rightEmoji?: string;
	leftChild?: ReactNode;
	rightChild?: ReactNode;
	leftSubText?: string;
	rightSubText?: string;
	/** Answers at the press, without showing the card as chosen first. */
	instantAnswer?: boolean;
}

export function YesNoThumbs({
	onAnswer,
	selectionType = "thumbs",
	leftChild = <SvgThumbsDown width={100} height={100} />,
	rightChild = <SvgThumbsUp width={100} height={100} />,
	instantAnswer = false,
	...props
}: YesNoThumbsProps) {
	const timers = useTimers();
	const [selected, setSelected] = useState<boolean>();
	const isPending = useRef(false);

	function press(answer: boolean) {
		if (instantAnswer) return onAnswer(answer);
		if (isPending.current) return;
		isPending.current = true;
		setSelected(answer);
		timers.after(ANSWER_DELAY_MS, () => {
			isPending.current = false;
			onAnswer(answer);
		});
	}

	const showsEmojis = selectionType === "emojis";
	return (
		<View style={[answerRow, { marginHorizontal: 24 }]}>
			<AnswerCard
				text={props.leftText}
				subText={props.leftSubText}
				isSelected={selected === false}
				onPress={() => press(false)}
			>
				{showsEmojis ? <Emoji size={80}>{props.leftEmoji}</Emoji> : leftChild}
			</AnswerCard>
			<AnswerCard
				text={props.rightText}
				subText={props.rightSubText}
				isSelected={selected === true}
				onPress={() => press(true)}
			>
				{showsEmojis ? <Emoji size={80}>{props.rightEmoji}</Emoji> : rightChild}
			</AnswerCard>
		</View>
	);
}

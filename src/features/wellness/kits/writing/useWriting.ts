import { useContext, useState } from "react";
import {
	forgetWriting,
	ShellContext,
	useHoldsWriting,
	useWritten,
} from "../kit";

/** A text that is written, and then saved or burnt. It lives nowhere but here. */
export function useWriting() {
	const { selfCareId } = useContext(ShellContext);
	const [stage, setStage] = useState<"writing" | "choice" | "burning">(
		"writing",
	);
	const [text, setText] = useWritten(
		"",
		(written) => written !== "" && stage !== "burning",
	);
	useHoldsWriting(text !== "" && stage !== "burning");
	return {
		text,
		setText,
		isLongEnough: text.length > 5,
		isWritten: stage !== "writing",
		isBurning: stage === "burning",
		finish: () => setStage("choice"),
		burn() {
			forgetWriting(selfCareId);
			setStage("burning");
		},
	};
}

export type Writing = ReturnType<typeof useWriting>;

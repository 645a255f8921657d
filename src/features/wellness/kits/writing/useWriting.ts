import { useState } from "react";
import { useHoldsWriting } from "../kit";

/** A text that is written, and then saved or burnt. It lives nowhere but here. */
export function useWriting() {
	const [text, setText] = useState("");
	const [stage, setStage] = useState<"writing" | "choice" | "burning">(
		"writing",
	);
	useHoldsWriting(text !== "" && stage !== "burning");
	return {
		text,
		setText,
		isLongEnough: text.length > 5,
		isWritten: stage !== "writing",
		isBurning: stage === "burning",
		finish: () => setStage("choice"),
		burn: () => setStage("burning"),
	};
}

export type Writing = ReturnType<typeof useWriting>;

import { useContext, useState } from "react";
import { recordWith, text } from "#/state/shapes";
import {
	forgetWriting,
	ShellContext,
	useHoldsWriting,
	useWritten,
} from "../kit";

interface Written {
	text: string;
	/** The imagined place, if the kit has some. */
	place?: string;
	isFinished?: boolean;
}

const writtenShape = recordWith({ text }, { place: text });

/** A text that is written, and then saved or burnt. */
export function useWriting() {
	const { selfCareId } = useContext(ShellContext);
	const [written, write] = useWritten<Written>(
		{ text: "" },
		writtenShape,
		({ text }) => text !== "",
	);
	const [isBurning, setBurning] = useState(false);
	useHoldsWriting(written.text !== "" && !isBurning);
	return {
		...written,
		write,
		isLongEnough: written.text.length > 5,
		isBurning,
		burn() {
			forgetWriting(selfCareId);
			setBurning(true);
		},
	};
}

export type Writing = ReturnType<typeof useWriting>;

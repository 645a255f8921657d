import { useState } from "react";
import { plovanI18n } from "#/i18n";
import { TimeField, type TimeQuestion } from "#/platform/timePicker";
import { primaryFonts } from "#/ui/text/fonts";
import { lightTheme } from "#/ui/theme";

export interface TimeChoice extends TimeQuestion {
	title: string;
	onConfirm: (time: Date) => void;
}

/** The platform's time field and what it holds. Only a whole time can be confirmed. */
export function useTimeChoice({ title, onConfirm, ...question }: TimeChoice) {
	const [chosen, setChosen] = useState(question.value);
	const [isWhole, setWhole] = useState(true);
	function confirm() {
		if (isWhole) onConfirm(chosen);
	}
	const field = (
		<TimeField
			{...question}
			value={chosen}
			label={title}
			locale={plovanI18n.language}
			fontFamily={primaryFonts.regular}
			color={lightTheme.textColor}
			onChange={(time) => {
				setWhole(!!time);
				if (time) setChosen(time);
			}}
			onSubmit={confirm}
		/>
	);
	return { field, chosen, isWhole, confirm };
}

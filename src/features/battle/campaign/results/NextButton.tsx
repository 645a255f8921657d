/*
 * A round button with an arrow that says "Next"; the caller decides what follows.
 */
import { plovanText } from "#/i18n";
import { DoneButton } from "#/ui/buttons/roundButtons";

export function NextButton({ onPress }: { onPress: () => void }) {
	return (
		<DoneButton
			arrowRight
			text={plovanText("ui:next_1ff57a29d7", "Next")}
			onPress={onPress}
		/>
	);
}

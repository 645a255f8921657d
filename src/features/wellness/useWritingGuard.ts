import { plovanText } from "#/i18n";
import { confirm } from "#/ui/ask";
import { useNavigation } from "#/ui/navigation/navigation";
import { isLeavingBySync, useLeaveGuard } from "#/ui/navigation/useLeaveGuard";

export const confirmExit = () =>
	confirm({
		title: plovanText(
			"ui:are_you_sure_you_want_bf65644af2",
			"Are you sure you want to leave this exercise?",
		),
		message: "",
		yes: plovanText("ui:exit_d17d84a604", "Exit"),
		no: plovanText("ui:stay_08fd1de4b0", "Stay"),
	});

/**
 * Asks before an exercise is left with writing in it. A reward that closes it
 * from above has stored the writing, and passes; a sync that closes every
 * screen has not, and doesn't give it up either.
 */
export function useWritingGuard(holdsWriting: boolean, onGivenUp?: () => void) {
	const nav = useNavigation();
	return useLeaveGuard(holdsWriting, async (action) => {
		if (action.source && !nav.isFocused()) return true;
		const leaves = await confirmExit();
		if (leaves && !isLeavingBySync(action)) onGivenUp?.();
		return leaves;
	});
}

/*
 * Shows a faint help icon that fades in late and opens the `ActivityNote` screen for the given
 * activity when pressed. It does not look up the note itself, so it draws the icon for any
 * activity it is given.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { ActivityType } from "#/data/ids";
import { plovanText } from "#/i18n";
import { isAndroid } from "#/platform/build";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";

/** In its container's top right corner: opens what an activity is for. */
export function ActivityNoteQuestionMark({
	activityType,
	noTop,
}: {
	activityType: ActivityType;
	/**
	 * Leaves out the safe area's top inset; it makes a difference on Android only.
	 */
	noTop?: boolean;
}) {
	const nav = useNavigation();
	const insets = useSafeAreaInsets();
	// With an inset of 24 the icon starts 24 down on Android, and at 0 with `noTop` or on other
	// platforms.
	const top = isAndroid && !noTop ? insets.top : 0;
	return (
		<FadeIn
			delay={2000}
			duration={1000}
			style={{ position: "absolute", right: 0, top, zIndex: 2 }}
		>
			<Touchable
				label={plovanText(
					"ui:about_this_activity_d23b0efb0f",
					"About this activity",
				)}
				onPress={() => {
					tapFeedback();
					nav.navigate("ActivityNote", { activityType });
				}}
				style={{ padding: 13 }}
			>
				<Icon name="help" size={20} color="white" style={{ opacity: 0.5 }} />
			</Touchable>
		</FadeIn>
	);
}

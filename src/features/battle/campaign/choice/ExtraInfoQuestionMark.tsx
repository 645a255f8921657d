/*
 * Puts a faint help icon in the upper right corner, which fades in after 700 milliseconds and
 * opens the ExtraInfo page.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { plovanText } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";

/** Opens the extra information of the challenger choice. */
export function ExtraInfoQuestionMark() {
	const nav = useNavigation();
	// An absolutely placed icon gets no room from the layout, so the inset is added by hand: an
	// inset of 44 puts it at 56.
	const { top } = useSafeAreaInsets();
	return (
		<FadeIn
			delay={700}
			style={{ position: "absolute", right: 18, top: top + 12, zIndex: 10 }}
		>
			<Touchable
				label={plovanText("ui:help_b79cac926e", "Help")}
				reach={18}
				onPress={() => {
					tapFeedback();
					nav.navigate("ExtraInfo");
				}}
			>
				<Icon name="help" color="white" style={{ opacity: 0.5 }} />
			</Touchable>
		</FadeIn>
	);
}

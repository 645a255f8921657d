import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { LoveLang } from "#/data/elements";
import { plovanText } from "#/i18n";
import { isAndroid } from "#/platform/build";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { tw } from "#/ui/tw";
import { Shade } from "./Shade";

export function LoveLangQuestionMark(props: {
	loveLang: LoveLang;
	fullscreen?: boolean;
}) {
	const { loveLang, fullscreen } = props;
	const navigation = useNavigation();
	const { top } = useSafeAreaInsets();
	return (
		<FadeIn
			delay={700}
			style={[
				tw("absolute z-10"),
				{ right: 0, top: fullscreen || isAndroid ? top : 0 },
			]}
		>
			<Touchable
				label={plovanText(
					"ui:about_this_love_language_e454c1296c",
					"About this love language",
				)}
				style={{ padding: 14 }}
				onPress={() => {
					tapFeedback();
					navigation.navigate("LoveLangInfo", { loveLang });
				}}
			>
				<Shade style={{ paddingHorizontal: 4 }}>
					<Icon
						name="help-circle-outline"
						size={24}
						color="rgba(255, 255, 255, 0.5)"
					/>
				</Shade>
			</Touchable>
		</FadeIn>
	);
}

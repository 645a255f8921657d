import { plovanText } from "#/i18n";
import { isAndroid9OrLower } from "#/platform/device";
import { useGeneralStore } from "#/state/general";
import { ask } from "#/ui/ask";
import { Touchable } from "#/ui/buttons/Touchable";
import { MyText } from "#/ui/text/MyText";
import { heartColor } from "#/ui/theme";

async function explain() {
	const hides = await ask(
		plovanText(
			"ui:animations_are_disabled_to_prevent_db6577b580",
			"Animations are disabled to prevent crashes",
		),
		plovanText(
			"ui:upgrade_to_android_version_10_3dd56388c1",
			"Upgrade to Android version 10 or higher to enable animations",
		),
		[
			{
				text: plovanText("ui:hide_alert_fcb6cd2874", "Hide alert"),
				answer: true,
			},
			{
				text: plovanText("ui:ok_565339bc4d", "OK"),
				style: "cancel",
				answer: false,
			},
		],
	);
	if (hides) {
		useGeneralStore.getState().set({ hideAnimationsDisabledBanner: true });
	}
}

/** Tells players on old Android why their moves have no animation. */
export function AnimationsBanner() {
	const isHidden = useGeneralStore(
		(state) => state.hideAnimationsDisabledBanner,
	);
	if (isHidden || !isAndroid9OrLower()) return null;
	return (
		<Touchable
			onPress={explain}
			style={{ alignItems: "center", backgroundColor: heartColor, padding: 8 }}
		>
			<MyText white fs={14}>
				{plovanText(
					"ui:animations_are_disabled_258760d158",
					"Animations are disabled",
				)}
			</MyText>
		</Touchable>
	);
}

import { View } from "react-native";
import { plovanText } from "#/i18n";
import { useMainStore } from "#/state/main";
import { useWellnessStore } from "#/state/wellness";
import { BouncyExclamation } from "#/ui/badges/BouncyExclamation";
import { closeText } from "#/ui/buttons/roundButtons";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { smDarkColor } from "#/ui/theme";
import { tw } from "#/ui/tw";

/** Suggests an account after some days, when there is progress to lose. */
export function AccountPrompt() {
	const navigation = useNavigation();
	const isUnsaved = useMainStore(
		(main) => !main.hideLoginPrompt && !main.nbDeviceId,
	);
	const hasPlayed = useWellnessStore(({ history }) => history.length > 3);
	if (!isUnsaved || !hasPlayed) return null;
	return (
		<View
			style={[
				tw("flex-row items-center rounded-2xl"),
				{ backgroundColor: smDarkColor },
			]}
		>
			<Touchable
				onPress={() => navigation.navigate("AppleLogin")}
				style={[tw("flex-row flex-1 items-center p-4"), { gap: 12 }]}
			>
				<BouncyExclamation bgColor="rgba(255, 255, 255, 0.3)" />
				<MyText white fs={14} style={{ flex: 1 }}>
					{plovanText(
						"ui:create_an_account_to_save_0fce0e86bb",
						"Create an account to save your data.",
					)}
				</MyText>
			</Touchable>
			<Touchable
				label={closeText()}
				onPress={() => useMainStore.getState().set({ hideLoginPrompt: true })}
				style={tw("p-4")}
			>
				<Icon name="close" size={20} color="white" />
			</Touchable>
		</View>
	);
}

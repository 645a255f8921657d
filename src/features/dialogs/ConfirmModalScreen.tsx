/** Nothing in the game leads to the route `ConfirmModal`. */
import { StackActions } from "@react-navigation/native";
import { View } from "react-native";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { MyButton } from "#/ui/buttons/MyButton";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { InfoPicture } from "./InfoPicture";
import { IconCard, Scrim } from "./ModalFrame";

/**
 * Asks before another screen opens. It opens whatever it is told to, so no link
 * from outside may lead here.
 */
export function ConfirmModalScreen() {
	const nav = useNavigation();
	const { title, desc, next } = useRouteParams("ConfirmModal");
	return (
		<Scrim darkness={0.7} closesOnTap={false}>
			<IconCard icon={<InfoPicture />}>
				{title && (
					<MyText style={{ textAlign: "center" }}>
						{renderPlovanMessage(title)}
					</MyText>
				)}
				{desc && (
					<MyText secondary fs={12} style={{ textAlign: "center" }}>
						{renderPlovanMessage(desc)}
					</MyText>
				)}
				<View style={[tw("gap-3 mt-4")]}>
					<MyButton
						color="secondary"
						onPress={() =>
							nav.dispatch(StackActions.replace(next.route, next.params))
						}
					>
						{plovanText("ui:continue_31fbef1625", "Continue")}
					</MyButton>
					<MyButton onPress={() => nav.goBack()}>
						{plovanText("ui:go_back_6aadac2f2b", "Go back")}
					</MyButton>
				</View>
			</IconCard>
		</Scrim>
	);
}

import { ActivityIndicator, View } from "react-native";
import { USERNAME_PRICE } from "#/data/prices";
import { formatPlovanNumber, plovanText, renderPlovanMessage } from "#/i18n";
import { useMainStore } from "#/state/main";
import { MyButton } from "#/ui/buttons/MyButton";
import { ZoltGemIcon } from "#/ui/currency";
import { Input } from "#/ui/forms/Input";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { AccountPage } from "../AccountPage";
import { useUsernameChange } from "./useUsernameChange";

function BuyButton(props: { loading: boolean; onPress: () => void }) {
	return (
		<MyButton
			{...props}
			aria-label={plovanText(
				"ui:get_username_change_for_1_ddb8d452bc",
				"Get username change for {{amount}} gems",
				{ amount: USERNAME_PRICE },
			)}
			textChildren={
				<View style={[tw("flex-row items-center"), { gap: 6 }]}>
					<MyText>{formatPlovanNumber(USERNAME_PRICE)}</MyText>
					<ZoltGemIcon />
				</View>
			}
		/>
	);
}

export function SetUsernameScreen() {
	const { ready, pending, loading, isWaiting, error, typed, type, press } =
		useUsernameChange();
	const storedName = useMainStore((main) => main.nbUsername);
	const name = ready?.username || storedName;
	const isForSale = !pending && !!ready?.cost;
	const isEditing = pending ? pending.kind === "rename" : ready && !isForSale;
	const errorText = renderPlovanMessage(error);

	function label() {
		if (pending) return plovanText("ui:retry_942087cc2d", "Retry");
		return ready
			? plovanText("ui:update_username_08253a852f", "Update username")
			: plovanText("ui:try_again_d8b8392e2c", "Try again");
	}

	return (
		<AccountPage
			title={
				isEditing
					? plovanText("ui:change_username_5912b5638f", "Change username")
					: plovanText("ui:username_e3b89e9d33", "Username")
			}
		>
			{name !== "" && (
				<MyText fs={28} style={[tw("text-center"), { marginVertical: 16 }]}>
					{name}
				</MyText>
			)}
			{isEditing && (
				<Input
					label={plovanText("ui:new_username_0e2b4ad75a", "New username")}
					value={typed}
					errorText={errorText}
					editable={!loading && !pending}
					autoCorrect={false}
					onChangeText={type}
					onSubmitEditing={() => press()}
				/>
			)}
			{isForSale && (
				<MyLabel fs={12} style={tw("text-center")}>
					{plovanText("ui:username_change_145174187f", "Username change")}
				</MyLabel>
			)}
			{!isEditing && errorText !== "" && (
				<MyText role="alert" fs={14} style={tw("text-center")}>
					{errorText}
				</MyText>
			)}
			{isWaiting && <ActivityIndicator color="white" />}
			{isForSale && <BuyButton loading={loading} onPress={press} />}
			{!isForSale && (ready || pending || errorText !== "") && (
				<MyButton loading={loading} onPress={press}>
					{label()}
				</MyButton>
			)}
		</AccountPage>
	);
}

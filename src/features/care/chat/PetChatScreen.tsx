/*
 * Shows the conversation with the active pet, newest message at the bottom, over a background in
 * the pet's colours. usePetChat holds the messages, the loading flags and the error, while this
 * screen draws them and passes on sending, clearing and loading older ones. The bottom of the
 * screen holds either the chat bar or, at the monthly limit, the panel that sells more messages.
 */
import { useRef } from "react";
import {
	ActivityIndicator,
	FlatList,
	KeyboardAvoidingView,
	StatusBar,
	StyleSheet,
	View,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
	type ActivePetProps,
	withActivePet,
} from "#/components/pet/withActivePet";
import { getPetDisplayName, plovanText, renderPlovanMessage } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { confirm } from "#/ui/ask";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { BouncyExclamation } from "#/ui/badges/BouncyExclamation";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { FocusInAnimation } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import {
	darkTheme,
	errorColor,
	lightTheme,
	primaryColors,
	ThemeProvider,
} from "#/ui/theme";
import { tw } from "#/ui/tw";
import { isLimitReached } from "./allowance";
import { ChatBar } from "./ChatBar";
import { LimitPanel } from "./LimitPanel";
import { type PetChatMessage, PetChatRole, usePetChat } from "./usePetChat";
import { forgetUnheard } from "./useUnsent";

const PLAYER_BLUE = "#0073D6";

/**
 * Draws one message: the player's on the right in blue, the pet's on the left in a colour that
 * follows the theme.
 */
function Bubble(props: {
	message: PetChatMessage;
	isNewest: boolean;
	dark: boolean;
}) {
	const { message, isNewest, dark } = props;
	const isMine = message.role === PetChatRole.user;
	// Only the newest message animates in. When the next one arrives, this bubble turns into a
	// plain View, and older ones that scroll into sight appear without motion.
	const Frame = isNewest ? FocusInAnimation : View;
	const petColor = dark ? primaryColors[1100] : "white";
	return (
		<Frame
			style={[
				styles.bubble,
				{
					alignSelf: isMine ? "flex-end" : "flex-start",
					backgroundColor: isMine ? PLAYER_BLUE : petColor,
				},
			]}
		>
			<MyText
				selectable
				style={{ color: isMine || dark ? "white" : primaryColors[1000] }}
			>
				{message.text}
			</MyText>
		</Frame>
	);
}

/**
 * Gets its pet from withActivePet, so it needs no case for a missing one.
 */
function PetChat({ pet }: ActivePetProps) {
	const navigation = useNavigation();
	const { top, bottom } = useSafeAreaInsets();
	// Selecting a boolean means a new render only when the link appears or goes, not for another
	// id.
	const isLinked = useMainStore((main) => Boolean(main.nbDeviceId));
	const isAtLimit = useGeneralStore(isLimitReached);
	const chat = usePetChat(pet);
	const list = useRef<FlatList<PetChatMessage>>(null);
	// A vivid pet gets the dark theme, and this one flag also sets the status bar, the veil over
	// the background, the bubbles and the chat bar.
	const dark = pet.isVivid;

	async function askToClear() {
		const isWanted = await confirm({
			title: plovanText(
				"ui:confirm_reset_history_1a0ef8e969",
				"Confirm reset history",
			),
			message: plovanText(
				"ui:are_you_sure_you_want_d12547e2de",
				"Are you sure you want to delete all message history?",
			),
			yes: plovanText("ui:yes_85a39ab345", "Yes"),
			no: plovanText("ui:no_1ea442a134", "No"),
		});
		// Answering no leaves both the history and the unsent text as they were.
		if (!isWanted) return;
		// The text kept for this pet in useUnsent is separate from the chat's own history, so both
		// have to be cleared.
		forgetUnheard(pet.id);
		chat.clear();
	}

	// Scrolls at once, without waiting for the message to arrive. The list is inverted, so offset
	// 0 is its bottom end, where the newest message stands. The promise goes back to ChatBar,
	// which has to learn whether the text arrived.
	function send(text: string) {
		const arrival = chat.send(text);
		list.current?.scrollToOffset({ offset: 0, animated: true });
		return arrival;
	}

	// The background fills the screen behind everything, and the translucent colour of the
	// keyboard view softens it: the 9 that ends #0009 is an opacity of 60 percent. In the inverted
	// list index 0 is the newest message, and the end of the list is its top. Scrolling up
	// therefore reaches the end and loads older messages, and the footer with its spinner appears
	// above the oldest one.
	return (
		<ThemeProvider theme={dark ? darkTheme : lightTheme}>
			<StatusBar barStyle={dark ? "light-content" : "dark-content"} />
			<View style={StyleSheet.absoluteFill}>
				<WaveBg pet={pet} />
			</View>
			<KeyboardAvoidingView
				behavior="padding"
				style={{ flex: 1, backgroundColor: dark ? "#0009" : "#fff9" }}
			>
				<View style={[styles.row, { marginTop: top }]}>
					<Touchable
						label={plovanText("ui:close_7d9eb7acb1", "Close")}
						reach={10}
						onPress={() => navigation.goBack()}
					>
						<Icon name="close" />
					</Touchable>
					<MyText fs={18} numberOfLines={1} style={tw("flex-1")}>
						{getPetDisplayName(pet)}
					</MyText>
					<PetSprite pet={pet} size={40} />
					<Touchable
						label={plovanText("ui:delete_e2d0a54968", "Delete")}
						reach={10}
						onPress={askToClear}
					>
						<Icon name="delete-outline" />
					</Touchable>
				</View>
				{!isLinked && (
					<Touchable
						onPress={() => navigation.navigate("AppleLogin")}
						style={[styles.row, { backgroundColor: dark ? "#0006" : "#fff9" }]}
					>
						<BouncyExclamation />
						<MyText fs={14} style={tw("flex-1")}>
							{plovanText(
								"ui:create_an_account_to_save_0fce0e86bb",
								"Create an account to save your data.",
							)}
						</MyText>
					</Touchable>
				)}
				<FlatList
					ref={list}
					inverted
					data={chat.messages}
					keyboardShouldPersistTaps="handled"
					renderItem={({ item, index }) => (
						<Bubble message={item} isNewest={index === 0} dark={dark} />
					)}
					onEndReached={chat.loadOlder}
					onEndReachedThreshold={0.1}
					// Always as high: the list tells its end anew whenever its length changes.
					ListFooterComponent={
						<View style={styles.oldest}>
							{chat.loadingTop && <ActivityIndicator size="large" />}
						</View>
					}
				/>
				{chat.loadingBottom && <ActivityIndicator />}
				{chat.error !== undefined && (
					<MyText
						role="alert"
						style={[tw("text-center px-4"), { color: errorColor }]}
					>
						{renderPlovanMessage(chat.error)}
					</MyText>
				)}
				<View style={{ marginBottom: bottom }}>
					{isAtLimit ? (
						<LimitPanel />
					) : (
						<ChatBar
							petId={pet.id}
							onSend={send}
							disabled={chat.loadingTop || chat.loadingBottom}
							bubbleColor={PLAYER_BLUE}
							darkMode={dark}
						/>
					)}
				</View>
			</KeyboardAvoidingView>
		</ThemeProvider>
	);
}

export const PetChatScreen = withActivePet(PetChat);

/**
 * The fixed height of oldest keeps the footer the same size with and without its spinner. Bubbles
 * stop at 80 percent of the width, which leaves the side they belong to easy to see even for long
 * texts.
 */
const styles = StyleSheet.create({
	row: {
		flexDirection: "row",
		alignItems: "center",
		gap: 14,
		paddingHorizontal: 16,
		paddingVertical: 10,
	},
	oldest: { height: 36 },
	bubble: {
		maxWidth: "80%",
		marginHorizontal: 12,
		marginVertical: 4,
		paddingHorizontal: 14,
		paddingVertical: 9,
		borderRadius: 18,
	},
});

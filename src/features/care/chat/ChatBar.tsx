/*
 * Lets the player write to a pet, or send a suggested opening line with one press. The text being
 * typed lives in useUnsent under the pet's id, and this component keeps only the choice of opener
 * and whether the suggestion has been used. Both ways of sending run through send, which passes on
 * the promise of onSend.
 */
import { useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { plovanText, quotePlovanSpeech } from "#/i18n";
import { randInt } from "#/lib/random";
import { isIos } from "#/platform/build";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { airyLine, primaryFonts } from "#/ui/text/fonts";
import { MAX_FONT_SCALE, MyLabel, MyText } from "#/ui/text/MyText";
import { primaryColors } from "#/ui/theme";
import { openers } from "./openers";
import { MAX_LENGTH, useUnsent } from "./useUnsent";

export function ChatBar(props: {
	petId: string;
	/** Says whether the message has arrived. */
	onSend: (text: string) => Promise<boolean>;
	disabled: boolean;
	bubbleColor: string;
	darkMode: boolean;
}) {
	const { onSend, disabled, bubbleColor, darkMode } = props;
	// The initializer runs on the first render only, so the suggestion doesn't change while the
	// player types.
	const [pick] = useState(() => randInt(0, 4));
	const [isUsed, setUsed] = useState(false);
	const { typed, type, post } = useUnsent(props.petId);
	// The list is built anew at each render and only the index is kept. An index past its end
	// gives an empty text instead of undefined.
	const opener = openers()[pick] ?? "";
	const cannotSend = disabled || typed === "";
	const backgroundColor = darkMode ? primaryColors[1100] : "white";
	const placeholder = plovanText("ui:message_2f77668a9d", "Message");
	// Hides the suggestion as soon as anything is sent, whether or not it arrives. The suggestion
	// calls this directly, while the send button goes through post, which receives this function
	// and with it the promise that tells of the arrival.
	function send(words: string) {
		setUsed(true);
		return onSend(words);
	}
	return (
		<View style={styles.bar}>
			{!isUsed && (
				<Touchable
					disabled={disabled}
					onPress={() => send(opener)}
					style={[styles.suggestion, { backgroundColor }]}
				>
					<MyLabel>
						{plovanText("ui:suggested_93b63bab4c", "Suggested")}
					</MyLabel>
					<MyText>{quotePlovanSpeech(opener)}</MyText>
				</Touchable>
			)}
			<View style={[styles.field, { backgroundColor }]}>
				<TextInput
					multiline
					autoFocus
					enablesReturnKeyAutomatically
					maxFontSizeMultiplier={MAX_FONT_SCALE}
					// Several messages that never arrived can be longer together.
					maxLength={Math.max(MAX_LENGTH, typed.length)}
					value={typed}
					onChangeText={type}
					aria-label={placeholder}
					placeholder={placeholder}
					placeholderTextColor={darkMode ? "#A39E9E" : primaryColors[700]}
					style={[
						styles.input,
						{
							color: darkMode ? "white" : primaryColors[1000],
							fontFamily: primaryFonts.regular,
						},
					]}
				/>
				<Touchable
					label={plovanText("ui:send_f6f4688ff2", "Send")}
					reach={6}
					disabled={cannotSend}
					onPress={() => post(send)}
					style={[
						styles.send,
						{ backgroundColor: cannotSend ? primaryColors[600] : bubbleColor },
					]}
				>
					<Icon name="arrow-up" size={20} color="white" />
				</Touchable>
			</View>
		</View>
	);
}

// An iPhone sets a text at the bottom of its line: there padding makes the room.
const roomyLine = isIos
	? { paddingVertical: 14.5 }
	: { lineHeight: airyLine(16), paddingVertical: 10 };

/**
 * The field grows with its lines up to a height of 120 and scrolls from there on.
 */
const styles = StyleSheet.create({
	bar: { padding: 12, gap: 8 },
	suggestion: {
		alignSelf: "flex-start",
		borderRadius: 16,
		paddingHorizontal: 14,
		paddingVertical: 8,
	},
	field: {
		flexDirection: "row",
		alignItems: "center",
		gap: 8,
		borderRadius: 22,
		paddingHorizontal: 12,
	},
	input: {
		flex: 1,
		maxHeight: 120,
		fontSize: 16,
		...roomyLine,
		outlineWidth: 0,
		outlineStyle: "solid",
	},
	send: {
		width: 32,
		height: 32,
		borderRadius: 16,
		alignItems: "center",
		justifyContent: "center",
	},
});

import { useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { forgetDraft, keepDraft, keptDraft } from "#/game/wellness/drafts";
import { plovanText, quotePlovanSpeech } from "#/i18n";
import { randInt } from "#/lib/random";
import { isIos } from "#/platform/build";
import { recordWith, text } from "#/state/shapes";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { airyLine, primaryFonts } from "#/ui/text/fonts";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { primaryColors } from "#/ui/theme";
import { openers } from "./openers";

const draftShape = recordWith({ text });

/** The message that is being written to a pet. It is kept until it has arrived. */
function useUnsent(petId: string) {
	const place = `chat ${petId}`;
	const kept = () => keptDraft<{ text: string }>(place, draftShape)?.text ?? "";
	const [typed, setTyped] = useState(kept);
	return {
		typed,
		type(words: string) {
			setTyped(words);
			if (words) keepDraft(place, { text: words });
			else forgetDraft(place);
		},
		async post(send: (words: string) => Promise<boolean>) {
			setTyped("");
			// The next one may have been begun meanwhile.
			if ((await send(typed)) && kept() === typed) forgetDraft(place);
		},
	};
}

export function ChatBar(props: {
	petId: string;
	/** Says whether the message has arrived. */
	onSend: (text: string) => Promise<boolean>;
	disabled: boolean;
	bubbleColor: string;
	darkMode: boolean;
}) {
	const { onSend, disabled, bubbleColor, darkMode } = props;
	const [pick] = useState(() => randInt(0, 4));
	const [isUsed, setUsed] = useState(false);
	const { typed, type, post } = useUnsent(props.petId);
	const opener = openers()[pick] ?? "";
	const cannotSend = disabled || typed === "";
	const backgroundColor = darkMode ? primaryColors[1100] : "white";
	const placeholder = plovanText("ui:message_2f77668a9d", "Message");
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
					maxLength={400}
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

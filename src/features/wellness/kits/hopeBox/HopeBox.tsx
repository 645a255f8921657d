import { useContext, useEffect, useRef, useState } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { useWellnessStore } from "#/state/wellness";
import { Touchable } from "#/ui/buttons/Touchable";
import { useTimeout } from "#/ui/hooks/timers";
import { Card } from "#/ui/layout/Card";
import { SelfCarePromptCard } from "#/ui/layout/SelfCarePromptCard";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { type KitProps, ShellContext } from "../kit";
import { Badge } from "../pieces/Badge";
import { useBodyFont } from "../pieces/bodyFont";
import { Emoji } from "../pieces/Emoji";
import { doneText, KitButton } from "../pieces/KitButton";
import { KitScroll } from "../pieces/KitScroll";
import { panel } from "../pieces/StepPanel";
import {
	addEntry,
	deleteEntry,
	type Suggestion,
	saveEntry,
	suggestions,
} from "./entries";
import { HopeBoxCard } from "./HopeBoxCard";

const DONE_DELAY_MS = 5000;

/** A lasting list of comforts. It is saved as it is written, whether or not the kit is finished. */
export function HopeBox({ onDone }: KitProps) {
	const hopeBox = useWellnessStore((wellness) => wellness.hopeBox);
	const { tint } = useContext(ShellContext);
	const isFontReady = useBodyFont();
	const [selectedId, setSelectedId] = useState("");
	const [wasShown, setWasShown] = useState(false);
	const [showsDone, setShowsDone] = useState(false);
	useEffect(() => setWasShown(true), []);
	useTimeout(() => setShowsDone(true), DONE_DELAY_MS);

	const scroll = useRef<ScrollView>(null);
	const panelHeight = useRef(0);
	function add(suggestion: Suggestion) {
		tapFeedback();
		// The new entry begins where the panel ends now.
		const y = hopeBox.length > 0 ? panelHeight.current - 24 : 0;
		addEntry(suggestion);
		scroll.current?.scrollTo({ y, animated: true });
	}

	const offered = suggestions.filter(
		({ id }) => !hopeBox.some((entry) => entry.id === id),
	);
	return (
		<>
			<SelfCarePromptCard
				question={plovanText(
					"ui:a_list_of_comforting_things_5d0dd4dc3f",
					"A list of comforting things to turn to on tough days 💕",
				)}
			/>
			<KitScroll ref={scroll}>
				{hopeBox.length > 0 && (
					<View
						style={[panel, styles.entries]}
						onLayout={({ nativeEvent }) => {
							panelHeight.current = nativeEvent.layout.height;
						}}
					>
						{hopeBox.map((entry, index) => (
							<HopeBoxCard
								key={entry.id}
								data={entry}
								selectedId={selectedId}
								setSelectedId={setSelectedId}
								isBottom={index === hopeBox.length - 1}
								onDelete={deleteEntry}
								shouldAnimate={wasShown}
								isFontReady={isFontReady}
								onBlur={saveEntry}
							/>
						))}
					</View>
				)}
				<MyLabel fs={12} role="heading" style={[styles.label, { color: tint }]}>
					{plovanText("ui:suggestions_16c1d601fc", "Suggestions")}
				</MyLabel>
				{offered.map((suggestion) => (
					<FadeIn key={suggestion.id}>
						<Touchable
							label={renderPlovanMessage(suggestion.title)}
							onPress={() => add(suggestion)}
							style={styles.suggestion}
						>
							<Card flat style={styles.suggestionCard}>
								<Emoji size={20}>{suggestion.emoji}</Emoji>
								<MyText fs={16} style={styles.suggestionTitle}>
									{renderPlovanMessage(suggestion.title)}
								</MyText>
								<Badge icon="plus" />
							</Card>
						</Touchable>
					</FadeIn>
				))}
				{showsDone && (
					<AppearanceAnimation>
						<KitButton onPress={onDone}>{doneText()}</KitButton>
					</AppearanceAnimation>
				)}
			</KitScroll>
		</>
	);
}

const styles = StyleSheet.create({
	entries: { gap: 0, marginBottom: 20 },
	label: { marginHorizontal: 28 },
	suggestion: { marginHorizontal: 24, marginTop: 8 },
	suggestionCard: {
		alignItems: "center",
		flexDirection: "row",
		gap: 12,
		paddingVertical: 12,
	},
	suggestionTitle: { flex: 1 },
});

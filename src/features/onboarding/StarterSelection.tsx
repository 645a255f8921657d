/*
 * Shows a row of creatures to pick from and a confirm button for the current pick. The parent
 * holds the pick and gets each change through `setStarterId`, while this component remembers only
 * which species were tapped. That list unlocks a second button, which swaps the row for the hidden
 * creature and back by changing the pick itself. Until something is picked, a heading takes the
 * place of the buttons.
 */
import { useState } from "react";
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { SpeciesId } from "#/data/species";
import { getSpeciesName, plovanText } from "#/i18n";
import { DoubleTapShield } from "#/ui/buttons/DoubleTapShield";
import { MyButton } from "#/ui/buttons/MyButton";
import { selectedButton } from "#/ui/buttons/Touchable";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { StarterFigure } from "./StarterFigure";

/**
 * The order is that of the screen and of the fade-in. The length is also how many different taps
 * unlock the second button.
 */
const firstRow = [SpeciesId.Anxious, SpeciesId.Sad, SpeciesId.Anger];
const hidden = SpeciesId.Envy;

interface StarterSelectionProps {
	/** Species 0 can be picked, too. */
	starterId: SpeciesId | null;
	setStarterId: (starterId: SpeciesId) => void;
	onDone: () => void;
}

/** Three creatures to choose from. Trying all three reveals a fourth. */
export function StarterSelection({
	starterId,
	setStarterId,
	onDone,
}: StarterSelectionProps) {
	const { height } = useWindowDimensions();
	// A player who comes back from naming the hidden one has tried the others.
	const [tapped, setTapped] = useState<SpeciesId[]>(() => {
		// Someone coming back with Sad starts with one tap counted and still has to try two more.
		// With the hidden one the count starts at 4, which keeps the way back on screen.
		if (starterId === null) return [];
		return starterId === hidden ? [hidden, ...firstRow] : [starterId];
	});
	// Derived from the pick, so that setting `starterId` is all it takes to switch rows.
	const row = starterId === hidden ? [hidden] : firstRow;

	function pick(speciesId: SpeciesId) {
		tapFeedback();
		setStarterId(speciesId);
		// A species is added once, so the length counts different creatures: tapping Sad twice
		// still counts as 1.
		setTapped((before) =>
			before.includes(speciesId) ? before : [speciesId, ...before],
		);
	}

	return (
		<View style={styles.page}>
			{starterId === null && (
				<FadeIn style={[styles.heading, { top: height * 0.18 }]}>
					<MyText
						role="heading"
						style={{ fontSize: 24, lineHeight: 34, textAlign: "center" }}
					>
						{plovanText(
							"ui:choose_your_starter_2b0b8db70e",
							"Choose your starter.",
						)}
					</MyText>
				</FadeIn>
			)}
			<View style={styles.row}>
				{row.map((speciesId, place) => {
					// Before the first pick everyone bounces and nobody is dimmed.
					const isShown = starterId === null || starterId === speciesId;
					const name = getSpeciesName(speciesId);
					const figure = (
						<StarterFigure
							speciesId={speciesId}
							name={name}
							bounce={isShown}
							dimmed={!isShown}
						/>
					);
					// Until the first tap the figures fade in after 0, 750 and 1500 ms. A tap
					// drops that wrapper, so latecomers appear at once.
					return (
						<Pressable
							key={speciesId}
							role="button"
							aria-label={name}
							{...selectedButton(starterId === speciesId)}
							onPressIn={() => pick(speciesId)}
							// Screen readers and quick clicks press without touching down.
							onPress={() => {
								// After a normal touch the press-in has already made the pick, and
								// a second one would repeat the feedback.
								if (starterId !== speciesId) pick(speciesId);
							}}
						>
							{tapped.length === 0 ? (
								<FadeIn delay={place * 750}>{figure}</FadeIn>
							) : (
								figure
							)}
						</Pressable>
					);
				})}
			</View>
			<View style={styles.buttons}>
				{starterId !== null && (
					<AppearanceAnimation style={{ gap: 16 }}>
						<MyButton
							innerStyle={styles.button}
							textStyle={{ fontSize: 18 }}
							onPress={onDone}
						>
							{plovanText("ui:i_choose_2a0bbd0b03", "I choose {{value1}}", {
								value1: getSpeciesName(starterId),
							})}
						</MyButton>
						{tapped.length >= firstRow.length && (
							<DoubleTapShield key={row.length}>
								<MyButton
									color="secondary"
									innerStyle={styles.button}
									onPress={() =>
										setStarterId(starterId === hidden ? SpeciesId.Sad : hidden)
									}
								>
									{starterId === hidden
										? plovanText("ui:take_me_back_807bc71207", "Take me back")
										: plovanText(
												"ui:are_there_any_others_146d77bbd8",
												"Are there any others?",
											)}
								</MyButton>
							</DoubleTapShield>
						)}
					</AppearanceAnimation>
				)}
			</View>
		</View>
	);
}

/**
 * Two buttons of 52 and their gap of 16 need 120, which fits the fixed 130 of `buttons`.
 */
const styles = StyleSheet.create({
	page: { flex: 1, justifyContent: "center" },
	heading: { left: 24, position: "absolute", right: 24 },
	row: { flexDirection: "row", justifyContent: "center", marginTop: 80 },
	// Keeps its height, so that the creatures stay where they are.
	buttons: { alignItems: "center", height: 130, marginTop: 16 },
	button: { minHeight: 52, minWidth: 240 },
});

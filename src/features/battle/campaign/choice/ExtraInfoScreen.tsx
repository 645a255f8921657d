/*
 * Shows a modal page of fixed text about the purpose of the challenges: a picture, a statement and
 * a card with a longer note. It reads no store and takes no props.
 */
import { StyleSheet } from "react-native";
import { plovanText } from "#/i18n";
import { Card } from "#/ui/layout/Card";
import { MaybeScroll } from "#/ui/layout/MaybeScroll";
import { ModalWrapper } from "#/ui/layout/ModalWrapper";
import { SvgKite } from "#/ui/pictures/scenery";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { skevTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";

/**
 * A function and not a constant, so that the texts are looked up when the page renders. A constant
 * would keep the wording that was current when the module loaded. The order of the array is the
 * reading order, and each paragraph is its own React key, so no two may be the same text. A new
 * paragraph needs its own key for plovanText along with the English words.
 */
const creatorsNote = () => [
	plovanText(
		"ui:games_are_kind_in_one_b3399c3804",
		"Games are kind in one way that life isn't: they tell you when you've grown. You beat the thing that flattened you last week, a number goes up, and there is usually a little tune.",
	),
	plovanText(
		"ui:looking_after_yourself_has_no_ff4c710da8",
		"Looking after yourself has no tune. You get out of bed, drink some water, say the hard thing out loud, and the day carries on as if nothing had happened. We think something did.",
	),
	plovanText(
		"ui:so_it_may_help_to_fb0acd0edc",
		"So it may help to treat feeling better as a quest. In a quest it's normal to start with nothing, to need company, and to lose to the same opponent four times. Nobody calls that failing. It's just the middle of the story, and hope is mostly the habit of trying once more.",
	),
	plovanText(
		"ui:none_of_this_is_homework_5abcf30411",
		"None of this is homework. If battles aren't for you, or aren't for today, your plovan will grow just as well without them. The challengers can wait. Most of them have things of their own to work on.",
	),
];

/** Tells what the challenges are for. */
export function ExtraInfoScreen() {
	// The theme provider has to stay outside the modal wrapper, since a context reaches only what
	// is rendered inside it. Moved further in, the wrapper and its title would take their theme
	// from whatever surrounds the page.
	return (
		<ThemeProvider theme={skevTheme}>
			<ModalWrapper
				title={plovanText(
					"ui:what_s_this_about_bab2ce79cf",
					"What's this about?",
				)}
			>
				<MaybeScroll>
					<SvgKite width={100} height={100} style={tw("self-center")} />
					<MyText white fs={14} style={styles.statement}>
						{plovanText(
							"ui:growing_takes_many_small_days_55d0f59a75",
							"Growing takes many small days in a row, and from the inside it can look like standing still. The challenges turn that care into strength you can see. They also give you somewhere to go with the pets you love most.",
						)}
					</MyText>
					<Card style={styles.note}>
						<MyLabel style={tw("text-center")}>
							{plovanText("ui:creator_s_note_f1fd637eff", "CREATOR'S NOTE")}
						</MyLabel>
						{creatorsNote().map((paragraph) => (
							<MyText key={paragraph} fs={13} style={tw("mt-4")}>
								{paragraph}
							</MyText>
						))}
					</Card>
				</MaybeScroll>
			</ModalWrapper>
		</ThemeProvider>
	);
}

/**
 * The statement has wider margins than the card, 40 against 24, so the card stands out as the
 * broader block.
 */
const styles = StyleSheet.create({
	statement: { marginHorizontal: 40, marginTop: 12 },
	note: { marginHorizontal: 24, marginTop: 12 },
});

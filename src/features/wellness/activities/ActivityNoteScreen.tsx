/*
 * Shows the note about one activity in a dark modal: its title, its ore, the description, and the
 * creator's note in a card below. The route says which activity, and `activityNotes` supplies the
 * texts. The column goes through `MaybeScroll`, as the notes differ in length.
 */
import { StyleSheet } from "react-native";
import { plovanText, plovanTextList, renderPlovanMessage } from "#/i18n";
import { Card } from "#/ui/layout/Card";
import { MaybeScroll } from "#/ui/layout/MaybeScroll";
import { ModalWrapper } from "#/ui/layout/ModalWrapper";
import { useRouteParams } from "#/ui/navigation/navigation";
import { ActivityOre } from "#/ui/pictures/ActivityOre";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { darkTheme, ThemeProvider } from "#/ui/theme";
import { activityNotes } from "./activityNotes";

export function ActivityNoteScreen() {
	const { activityType } = useRouteParams("ActivityNote");
	// Undefined for an activity without a note. The title is then left out and both lists are
	// empty, while the ore and the heading of the creator's note still show.
	const note = activityNotes[activityType];
	// Each paragraph's text is also its React key, so no two paragraphs in one list may read the
	// same.
	return (
		<ThemeProvider theme={darkTheme}>
			<ModalWrapper title={note && renderPlovanMessage(note.title)}>
				<MaybeScroll contentContainerStyle={styles.column}>
					<ActivityOre
						activity={activityType}
						width={100}
						height={100}
						style={styles.centred}
					/>
					{plovanTextList(note?.description ?? []).map((paragraph) => (
						<MyText key={paragraph} fs={14} style={styles.paragraph}>
							{paragraph}
						</MyText>
					))}
					<Card style={styles.note}>
						<MyLabel role="heading" fs={12} style={styles.centred}>
							{plovanText("ui:creator_s_note_f1fd637eff", "CREATOR'S NOTE")}
						</MyLabel>
						{plovanTextList(note?.creatorsNote ?? []).map((paragraph) => (
							<MyText key={paragraph} fs={12}>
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
 * In a window wider than 560 the column stops growing and stays in the middle, which keeps the
 * lines short enough to read.
 */
const styles = StyleSheet.create({
	column: {
		alignSelf: "center",
		gap: 12,
		maxWidth: 560,
		paddingTop: 8,
		width: "100%",
	},
	centred: { alignSelf: "center" },
	paragraph: { marginHorizontal: 40 },
	note: { gap: 8, marginHorizontal: 24, marginTop: 8 },
});

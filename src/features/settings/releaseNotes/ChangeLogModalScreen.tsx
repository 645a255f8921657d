/*
 * Shows the newest due release on a night sky: the pet before turning rays, the title, the date
 * and the notes. ChangeLogModalScreen fetches the entry and passes it down through Release to
 * Notes, which holds the only state, whether the full notes have taken the highlights' place.
 * Without an entry a short message stands there, and the button still closes the screen.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
	formatPlovanDate,
	plovanText,
	plovanTextList,
	renderPlovanMessage,
} from "#/i18n";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { LineSeparator } from "#/ui/layout/separators";
import { FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { darkTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { StarField, TurningRays } from "./nightSky";
import { getLatestReleaseNotes, type ReleaseNotesEntry } from "./releaseNotes";

type EntryProps = { entry: ReleaseNotesEntry };

const SPRITE = 100;
/**
 * Each place starts 200 ms after the one before: places 0, 1 and 2 start at 0, 200 and 400 ms, and
 * each takes a second to appear.
 */
const fadeInPlace = (place: number) => ({ delay: place * 200, duration: 1000 });

function Highlights({ entry }: EntryProps) {
	// The rendered title is the key, so two highlights of one release must not share a title.
	return entry.highlightNotes.map(({ title, subtitle }, place) => (
		<FadeIn
			key={renderPlovanMessage(title)}
			{...fadeInPlace(place)}
			style={tw("items-center mb-4")}
		>
			<MyLabel white fs={16} style={tw("text-center")}>
				{renderPlovanMessage(title)}
			</MyLabel>
			<MyText
				secondary
				fs={14}
				quiet={0.6}
				style={[tw("text-center"), { width: 200 }]}
			>
				{renderPlovanMessage(subtitle)}
			</MyText>
		</FadeIn>
	));
}

function FullNotes({ entry }: EntryProps) {
	// Headers are keys within a release, and item texts within a section, so neither may repeat
	// there.
	return entry.fullNotes.map(({ header, items }) => (
		<View key={renderPlovanMessage(header)} style={[tw("mb-4"), { gap: 4 }]}>
			<MyLabel role="heading" fs={12}>
				{renderPlovanMessage(header)}
			</MyLabel>
			{plovanTextList(items).map((item) => (
				<MyText key={item} secondary fs={13}>{`• ${item}`}</MyText>
			))}
		</View>
	));
}

function Notes({ entry }: EntryProps) {
	const [expanded, setExpanded] = useState(false);
	// The button comes one place after a gap: with three highlights it waits (3 + 1) * 200 = 800
	// ms. Its key changes with `expanded`, so it is mounted anew and fades in again on each press.
	// A release without full notes gets no button. flexGrow 0 keeps the list as tall as its
	// content, so the column around it can be centred.
	return (
		<ScrollView
			style={[tw("w-full self-center"), { flexGrow: 0, maxWidth: 500 }]}
		>
			{expanded ? <FullNotes entry={entry} /> : <Highlights entry={entry} />}
			{entry.fullNotes.length > 0 && (
				<FadeIn
					key={String(expanded)}
					{...fadeInPlace(entry.highlightNotes.length + 1)}
				>
					<Touchable
						aria-expanded={expanded}
						onPress={() => setExpanded(!expanded)}
						style={tw("flex-row items-center self-center p-3")}
					>
						<MyLabel fs={12}>
							{expanded
								? plovanText("ui:see_less_d1cee48d0d", "See less")
								: plovanText("ui:see_more_bab37d6247", "See more")}
						</MyLabel>
						<Icon name={expanded ? "chevron-up" : "chevron-down"} size={20} />
					</Touchable>
				</FadeIn>
			)}
		</ScrollView>
	);
}

function Release({ entry }: EntryProps) {
	const date = formatPlovanDate(entry.dt, {
		month: "long",
		day: "2-digit",
		year: "numeric",
	});
	// The band is 160 high and the rays 190, so they reach 15 beyond it above and below without
	// pushing the text down. They come before the sprite and so lie behind it. A release without a
	// title renders a space, which keeps the line's height, and drops the heading role so that no
	// blank heading is announced.
	return (
		<>
			<View
				style={[tw("items-center justify-center"), { height: SPRITE * 1.6 }]}
			>
				<TurningRays size={SPRITE * 1.9} />
				<PetSprite pet={entry.petInfo} size={SPRITE} shadow />
			</View>
			<MyText
				role={entry.title ? "heading" : undefined}
				fs={24}
				style={tw("text-center")}
			>
				{renderPlovanMessage(entry.title ?? " ")}
			</MyText>
			<MyLabel fs={12} style={tw("text-center")}>
				{plovanText("ui:releaseNotes.asOf", "As of {{date}}", { date })}
			</MyLabel>
			<LineSeparator />
			<Notes entry={entry} />
		</>
	);
}

/** What the newest release brought. */
export function ChangeLogModalScreen() {
	const navigation = useNavigation();
	const { top, bottom } = useSafeAreaInsets();
	// Read once per render, without subscribing to the store, so a change of the trusted time does
	// not by itself swap the notes being read.
	const entry = getLatestReleaseNotes();
	return (
		<ThemeProvider theme={darkTheme}>
			<StarField />
			<View
				style={[
					tw("flex-1 justify-center px-5"),
					{ paddingBottom: bottom + 24, paddingTop: top + 16 },
				]}
			>
				{entry ? (
					<Release entry={entry} />
				) : (
					<MyText style={tw("text-center")}>
						{plovanText(
							"ui:no_release_notes_found_d97de75148",
							"No release notes found.",
						)}
					</MyText>
				)}
				<ActionButton
					buttonType="Fresh"
					onPress={() => navigation.goBack()}
					style={{ alignSelf: "center", marginTop: 16, width: 200 }}
				>
					{plovanText("ui:okay_474ab3afa2", "Okay!")}
				</ActionButton>
			</View>
		</ThemeProvider>
	);
}

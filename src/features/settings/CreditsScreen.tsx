/*
 * Shows the credits: first the team and its collaborators in two columns, then the typefaces,
 * voices and icons the game borrows, each group with its licence. Small local components keep the
 * sections alike, and the screen fills them with translated headings and fixed lists. The title
 * row stays in place while the rest scrolls.
 */
import { ScrollView, StatusBar, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { plovanText, plovanTextList } from "#/i18n";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { Surface } from "#/ui/layout/Surface";
import { LineSeparator } from "#/ui/layout/separators";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { cardIllustrators, fxAnimators } from "./collaborators";

/** What the game borrows, and from whom. The full notices lie in `assets/`. */
const typefaces = [
	"Palanquin, Palanquin Dark © 2014 Pria Ravichandran",
	"Caveat © 2014 The Caveat Project Authors",
	"Courier Prime © 2015 The Courier Prime Project Authors",
	"Edu VIC WA NT Beginner © 2022 The AU School Handwriting Fonts Project Authors",
	"Lora © 2011 The Lora Project Authors",
	"Nanum Pen Script © 2010 NHN Corporation",
	"Noto Sans © The Noto Project Authors, Google Inc.",
	"Outfit © 2021 The Outfit Project Authors",
];
const voices = [
	"CMU US SLT Arctic HTS © Carnegie Mellon University, Nagoya Institute of Technology, Tokyo Institute of Technology",
	"CMU Flite, RMS © Carnegie Mellon University",
];
/**
 * A list even with one entry, because Borrowed takes its works as a list.
 */
const glyphs = ["Material Design Icons © Pictogrammers"];

/**
 * Keeps to one line and shrinks the font when the text is too long. A long translation therefore
 * still fits, even in the half-width columns of the collaborators.
 */
function Heading({ children }: { children: string }) {
	return (
		<MyLabel
			white
			role="heading"
			fs={12}
			numberOfLines={1}
			adjustsFontSizeToFit
			style={[tw("text-center px-1"), { marginBottom: 4 }]}
		>
			{children}
		</MyLabel>
	);
}

/**
 * Each line is its own React key, so a list must not hold the same line twice. The texts come back
 * without a wrapper, and the surrounding view lays them out.
 */
function Lines({ lines }: { lines: readonly string[] }) {
	return lines.map((line) => (
		<MyText key={line} white fs={12} style={tw("text-center")}>
			{line}
		</MyText>
	));
}

/**
 * The fainter line under a heading, used for licences and for the remark about the collaborators.
 */
function Note({ children }: { children: string }) {
	return (
		<MyText white fs={12} quiet={0.6} style={tw("mb-2 text-center")}>
			{children}
		</MyText>
	);
}

/**
 * The licence arrives as finished text: the names of standard licences are passed in as they are,
 * while the longer sentence about the voices is translated by the caller.
 */
function Borrowed(props: { title: string; licence: string; works: string[] }) {
	return (
		<View style={tw("mb-4")}>
			<Heading>{props.title}</Heading>
			<Note>{props.licence}</Note>
			<Lines lines={props.works} />
		</View>
	);
}

export function CreditsScreen() {
	// The top inset pads the whole surface and so keeps the fixed title row clear. The bottom one
	// goes inside the scrolled content, so the list runs to the screen's edge and its last line
	// can still be scrolled above the inset.
	const { top, bottom } = useSafeAreaInsets();
	return (
		<Surface style={{ backgroundColor: "#000", flex: 1, paddingTop: top }}>
			<StatusBar barStyle="light-content" />
			<LeftArrow />
			<View
				style={{
					justifyContent: "center",
					marginHorizontal: 48,
					minHeight: 40,
				}}
			>
				<Heading>
					{plovanText(
						"ui:made_by_the_nimbrel_team_969fb834e0",
						"Made by the Nimbrel team",
					)}
				</Heading>
			</View>
			<LineSeparator marginVertical={0} />
			<ScrollView
				// Without a button inside, a keyboard must reach the list itself.
				tabIndex={0}
				contentContainerStyle={{
					paddingBottom: bottom,
					paddingHorizontal: 16,
					paddingTop: 16,
				}}
			>
				<Heading>
					{plovanText("ui:collaborators_439c0bddcd", "Collaborators")}
				</Heading>
				<Note>
					{plovanText(
						"ui:all_of_them_nimbrels_all_1374270f41",
						"All of them Nimbrels, all paid in snacks.",
					)}
				</Note>
				<View style={tw("flex-row")}>
					<View style={tw("flex-1")}>
						<Heading>
							{plovanText("ui:fx_animation_fbec83bf83", "- FX ANIMATION -")}
						</Heading>
						<Lines lines={plovanTextList(fxAnimators)} />
					</View>
					<View style={tw("flex-1")}>
						<Heading>
							{plovanText(
								"ui:card_illustration_3103cb24de",
								"- CARD ILLUSTRATION -",
							)}
						</Heading>
						<Lines lines={plovanTextList(cardIllustrators)} />
					</View>
				</View>
				<LineSeparator />
				<Borrowed
					title={plovanText("ui:typefaces_a6abd3ffc7", "Typefaces")}
					licence="SIL Open Font License 1.1"
					works={typefaces}
				/>
				<Borrowed
					title={plovanText("ui:voices_8ead6df9cd", "Voices")}
					licence={plovanText(
						"ui:synthetic_voices_slowed_and_filtered_425517bfbf",
						"Synthetic voices, slowed and filtered, under their makers' free BSD-style licenses",
					)}
					works={voices}
				/>
				<Borrowed
					title={plovanText("ui:icons_eae96e02bb", "Icons")}
					licence="Apache License 2.0"
					works={glyphs}
				/>
			</ScrollView>
		</Surface>
	);
}

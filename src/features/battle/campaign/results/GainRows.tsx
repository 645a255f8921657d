/*
 * Lays out the rows of the result screens, each coming in a little after the one before. Rows sets
 * the timing and leaves the content to the caller's `draw`, RowCard supplies the common look, and
 * GainRows joins the two for experience and skill points. Nothing is paid here; the gains are only
 * displayed.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { PetCircleProgress } from "#/components/pet/PetCircleProgress";
import { giveXp } from "#/data/levels";
import {
	formatPlovanNumber,
	getPetDisplayName,
	PlovanRichText,
	plovanPlural,
} from "#/i18n";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { lightTheme, smDarkColor, ThemeProvider } from "#/ui/theme";
import type { Gain } from "./gains";

/**
 * Step between rows in milliseconds: the first starts at 0, the second at 300, the third at 600.
 */
const ROW_DELAY = 300;

/** Rows that come in one after the other. */
export function Rows<Entry>(props: {
	/**
	 * To show a different list in the same place, give Rows another key; otherwise rows at the
	 * same index are reused and do not enter again.
	 */
	entries: readonly Entry[];
	/**
	 * Receives the row's own delay, so that animations inside the row can be timed from its
	 * entrance.
	 */
	draw: (entry: Entry, delay: number) => ReactNode;
}) {
	// Sets the light theme for everything in the rows, whatever theme the page around them has.
	return (
		<ThemeProvider theme={lightTheme}>
			<View style={styles.rows}>
				{props.entries.map((entry, index) => (
					// biome-ignore lint/suspicious/noArrayIndexKey: the list is fixed, and may hold one item twice
					<AppearanceAnimation key={index} delay={index * ROW_DELAY}>
						{props.draw(entry, index * ROW_DELAY)}
					</AppearanceAnimation>
				))}
			</View>
		</ThemeProvider>
	);
}

/**
 * Without a color the style entry is false, which React Native skips, so the Card keeps its own
 * background.
 */
export function RowCard(props: { color?: string; children: ReactNode }) {
	return (
		<Card
			flat
			style={[styles.card, !!props.color && { backgroundColor: props.color }]}
		>
			{props.children}
		</Card>
	);
}

export function GainRows({ gains }: { gains: readonly Gain[] }) {
	return (
		<Rows
			entries={gains}
			draw={(gain, delay) => <GainRow {...gain} delay={delay} />}
		/>
	);
}

/**
 * The ring fills from `pet` to the same pet with xp added, so `pet` has to be in its state before
 * the payment, or the gain would show twice. It starts 600 ms after its row: for the third row
 * that is 600 + 600 = 1200. With 0 skill points that line is left out.
 */
function GainRow({ pet, xp, skillPoints, delay }: Gain & { delay: number }) {
	return (
		<RowCard>
			<PetCircleProgress
				startingPet={pet}
				endingPet={giveXp(pet, xp)}
				size={30}
				delay={delay + 600}
			/>
			<View style={styles.words}>
				<MyLabel fs={11} numberOfLines={1}>
					{getPetDisplayName(pet)}
				</MyLabel>
				<MyText fs={14}>
					<PlovanRichText
						i18nKey="0_0_experience_e4b6d19352"
						defaults="<0>+{{value1}}</0> experience"
						values={{ value1: formatPlovanNumber(xp) }}
						components={[<MyText key="amount" fs={18} />]}
					/>
				</MyText>
				{skillPoints > 0 && (
					<MyText fs={14} style={styles.points}>
						<PlovanRichText
							i18nKey="battle_skill_points_awarded"
							defaults={plovanPlural(
								"ui:battle_skill_points_awarded",
								"<0>+{{count}}</0> skill point",
								"<0>+{{count}}</0> skill points",
								skillPoints,
							)}
							count={skillPoints}
							components={[
								<MyText key="amount" fs={16} style={styles.points} />,
							]}
						/>
					</MyText>
				)}
			</View>
			<PetSprite pet={pet} size={50} shadow />
		</RowCard>
	);
}

const styles = StyleSheet.create({
	rows: { gap: 8, marginTop: 16, maxWidth: 350, width: "100%" },
	card: {
		alignItems: "center",
		flexDirection: "row",
		gap: 14,
		paddingVertical: 10,
	},
	words: { flex: 1 },
	points: { color: smDarkColor },
});

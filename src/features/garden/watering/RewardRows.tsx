/*
 * Lists what a Watering brings: visitors if it was the day's first activity, then the plant's
 * nutrients, then the pet's experience if a pet is there. It takes the plant and pet as they were
 * before the watering and lays the changes over them, so each ring can run from the old state to
 * the new. Nothing is worked out or stored here; the numbers are those of the `watering` passed
 * in.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { PetCircleProgress } from "#/components/pet/PetCircleProgress";
import type { Pet } from "#/data/pet";
import {
	getPetDisplayName,
	getPlantName,
	PlovanRichText,
	plovanPlural,
	plovanText,
} from "#/i18n";
import type { ActivePlant } from "#/state/plants";
import { PinkExclamation } from "#/ui/badges/PinkExclamation";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { PlantCircleProgress } from "../plant/PlantCircleProgress";
import type { Watering } from "./waterPlant";

/**
 * Rows 0, 1 and 2 appear after 0, 300 and 600 ms.
 */
const rowDelay = (index: number) => index * 300;
/**
 * A ring starts 600 ms after its row: at 600, 900 and 1200 ms.
 */
const ringDelay = (index: number) => rowDelay(index) + 600;

/**
 * `index` is the place in the order of appearance, not a key: two rows with the same index would
 * come in together. The label shrinks to stay on one line, whatever the length of a pet's name.
 */
function Row(props: {
	index: number;
	left: ReactNode;
	label: string;
	children: ReactNode;
	right?: ReactNode;
	pink?: boolean;
}) {
	return (
		<AppearanceAnimation delay={rowDelay(props.index)}>
			<Card noPadding style={[styles.row, props.pink && styles.pink]}>
				<View style={styles.left}>{props.left}</View>
				<View style={tw("flex-1")}>
					<MyLabel numberOfLines={1} adjustsFontSizeToFit>
						{props.label}
					</MyLabel>
					<MyText fs={14} style={styles.line}>
						{props.children}
					</MyText>
				</View>
				{props.right}
			</Card>
		</AppearanceAnimation>
	);
}

/**
 * The text's <0> tag picks the element at index 0, so the order in this array matters. The key is
 * there because React asks for one on elements in an array.
 */
const largeNumber = [<MyText key="number" fs={18} />];

/** What a watering earns, one row after the other. */
export function RewardRows(props: {
	plant: ActivePlant;
	pet?: Pet;
	watering: Watering;
}) {
	const { plant, pet, watering } = props;
	const { xp, firstActivityOfTheDay } = watering;
	// The visitors' row takes place 0 when it is shown and moves the others down: plant 1 and pet
	// 2, otherwise plant 0 and pet 1. This way no gap is left in the delays.
	const plantRow = firstActivityOfTheDay ? 1 : 0;
	// A merged copy: `plant` has to stay as it was, since the ring starts from it.
	const endingPlant = { ...plant, ...watering.plantChanges };
	return (
		// Light on either page: a black pet would vanish on a dark card.
		<ThemeProvider theme={lightTheme}>
			<View style={styles.rows}>
				{firstActivityOfTheDay && (
					<Row
						index={0}
						pink
						left={<PinkExclamation size={14} />}
						label={plovanText(
							"ui:nimbrels_nearby_178dac9217",
							"Nimbrels Nearby",
						)}
					>
						{plovanPlural(
							"ui:new_visitors_approach",
							"{{count}} new visitor approaches",
							"{{count}} new visitors approach...",
							watering.visitorCount,
						)}
					</Row>
				)}
				<Row
					index={plantRow}
					left={
						<PlantCircleProgress
							size={30}
							startingPlant={plant}
							endingPlant={endingPlant}
							delay={ringDelay(plantRow)}
						/>
					}
					label={getPlantName(plant.plantId)}
					right={<PlantSprite plant={endingPlant} frameSize={30} />}
				>
					<PlovanRichText
						i18nKey="reward_nutrients"
						defaults={plovanPlural(
							"ui:reward_nutrients",
							"<0>+{{count}}</0> nutrient",
							"<0>+{{count}}</0> nutrients",
							xp,
						)}
						count={xp}
						components={largeNumber}
					/>
				</Row>
				{pet && (
					<Row
						index={plantRow + 1}
						left={
							<PetCircleProgress
								size={30}
								startingPet={pet}
								endingPet={{ ...pet, ...watering.petChanges }}
								delay={ringDelay(plantRow + 1)}
							/>
						}
						label={getPetDisplayName(pet)}
						right={<PetSprite pet={pet} size={30} />}
					>
						<PlovanRichText
							i18nKey="reward_experience"
							defaults="<0>+{{amount}}</0> experience"
							values={{ amount: xp }}
							components={largeNumber}
						/>
					</Row>
				)}
			</View>
		</ThemeProvider>
	);
}

/**
 * `left` is as wide as the rings, so the labels line up in all rows. The fixed line height gives
 * the larger number room without making its row taller than the visitors' one.
 */
const styles = StyleSheet.create({
	rows: { gap: 12, maxWidth: 350, width: "100%" },
	row: {
		alignItems: "center",
		flexDirection: "row",
		gap: 14,
		paddingHorizontal: 16,
		paddingVertical: 12,
	},
	pink: { backgroundColor: "#FFE6EA" },
	left: { alignItems: "center", width: 30 },
	line: { lineHeight: 26 },
});

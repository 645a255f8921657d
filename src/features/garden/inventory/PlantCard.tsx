/*
 * Shows one plant as a card: its picture above a wave, and in the wave either its details with a
 * button or the rule that unlocks it. PlantCard first settles which record counts and whether the
 * plant is locked, and those two answers pick the theme, the wave colors, the picture and the
 * lower half. Nothing is placed or put away here; presses go to the caller through onPlace and
 * onPutAway. The one piece of state is whether the description is unfolded.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { KnownPlant } from "#/data/plants";
import { getPlantDisplay, getVividName, plovanText } from "#/i18n";
import { clampNum } from "#/lib/numbers";
import {
	type ActivePlant,
	PLANT_PROGRESS_UNLOCKED,
	type PlantFields,
} from "#/state/plants";
import { MyButton } from "#/ui/buttons/MyButton";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { ProgressBar } from "#/ui/layout/ProgressBar";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { WaveBox } from "#/ui/layout/WaveBox";
import { Pointer } from "#/ui/motion/Pointer";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { Header, MyLabel, MyText } from "#/ui/text/MyText";
import { lightTheme, primaryColors, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { hasVivid, themeOfPlant } from "../activePlant";
import { useCardHeights } from "../useCardHeights";

/**
 * Spread over the wave only for an unlocked plant that has a vivid; other cards keep the colors
 * WaveBox has by itself.
 */
const darkWave = { bgColor: primaryColors[800], waveColor: primaryColors[950] };

function Description({ text }: { text: string }) {
	const { height } = useViewDimensions();
	// Only the first height counts: a window of 801 starts unfolded, one of 800 starts at a single
	// line. Later resizes leave the choice to the reader's taps.
	const [isExpanded, setIsExpanded] = useState(height > 800);
	return (
		<ScrollView style={tw("flex-1")} showsVerticalScrollIndicator={false}>
			<Touchable
				aria-expanded={isExpanded}
				onPress={() => setIsExpanded(!isExpanded)}
				style={tw("py-2")}
			>
				<MyText
					secondary
					fs={12}
					numberOfLines={isExpanded ? undefined : 1}
					style={tw("text-center")}
				>
					{text}
				</MyText>
			</Touchable>
		</ScrollView>
	);
}

/**
 * Stands in the wave of a locked card. It is a sibling of the faded box, not a child, so its text
 * keeps full opacity over the dimmed picture.
 */
function UnlockRule(props: {
	item: KnownPlant;
	progress: number;
	height: number;
}) {
	const { item, progress, height } = props;
	const { unlockDescription, toProgressString } = getPlantDisplay(item);
	// Rounded down so that an unfinished goal cannot look finished: 0.996 becomes 99, not 100. The
	// clamp below keeps the bar within its track when progress runs past the goal.
	const percent = Math.floor(100 * item.toPercentComplete(progress));
	return (
		<View style={[styles.rule, { height }]}>
			<MyText style={tw("text-center")}>{unlockDescription}</MyText>
			<ProgressBar
				label={unlockDescription}
				width={clampNum(percent, 0, 100)}
			/>
			<MyLabel fs={11} style={tw("text-center")}>
				{toProgressString?.(progress)}
			</MyLabel>
			<View style={styles.lock}>
				<Icon name="lock" size={20} color={lightTheme.textColor} />
				<MyText fs={14}>{plovanText("ui:locked_bfc160483c", "LOCKED")}</MyText>
			</View>
		</View>
	);
}

interface PlantCardProps {
	item: KnownPlant;
	/** Its record among those put away. */
	myPlant?: ActivePlant;
	/** Its record in the world. */
	activePlant?: ActivePlant;
	/**
	 * A plant without an entry counts as having progress 0.
	 */
	progressMap: PlantFields["unlockProgress"];
	/** The plant that would have to make room. */
	replaceName?: string;
	/**
	 * Asks for the pointer, which still appears only when the button would place the plant in an
	 * empty slot.
	 */
	canPointer?: boolean;
	onPlace: () => void;
	onPutAway: () => void;
}

export function PlantCard(props: PlantCardProps) {
	const { item, activePlant, replaceName } = props;
	// The picture height is split off because WaveBox takes the rest as its props. UnlockRule gets
	// the same waveHeight, so it fills just the wave.
	const { pictureHeight, ...wave } = useCardHeights();
	const progress = props.progressMap[item.id] ?? 0;
	// The record in the world wins over the one put away. With neither, the picture falls back to
	// a bare record of the species.
	const owned = activePlant ?? props.myPlant;
	// All three tests must hold. At half the goal toPercentComplete gives 0.5, so the card is
	// locked, unless progress carries the unlocked mark or the plant stands in the world.
	const isLocked =
		progress !== PLANT_PROGRESS_UNLOCKED &&
		item.toPercentComplete(progress) < 1 &&
		// Whatever stands in the world can be put away.
		!activePlant;
	const { name, description } = getPlantDisplay(item);

	const details = (
		<View style={styles.details}>
			{hasVivid(owned) && (
				<MyLabel fs={12} style={tw("text-center")}>
					{getVividName(owned.vivid)}
				</MyLabel>
			)}
			<Header style={tw("text-center")}>{name}</Header>
			<Description text={description} />
			<View style={tw("mt-3")}>
				{activePlant ? (
					<MyButton color="secondary" onPress={props.onPutAway}>
						{plovanText("ui:put_away_2ae913d6d3", "Put away")}
					</MyButton>
				) : (
					<MyButton onPress={props.onPlace}>
						{replaceName
							? plovanText("ui:replace_4d952ac893", "Replace {{value1}}", {
									value1: replaceName,
								})
							: plovanText("ui:place_e9463dccf0", "Place")}
					</MyButton>
				)}
				{props.canPointer && !activePlant && !replaceName && (
					<Pointer size={40} style={{ top: -46 }} />
				)}
			</View>
		</View>
	);

	// A locked card keeps its name back, from the group's label as well as from the wave, and
	// drops the owned plant's theme.
	return (
		<View role="group" aria-label={isLocked ? undefined : name}>
			<ThemeProvider theme={themeOfPlant(isLocked ? undefined : owned)}>
				<View style={{ opacity: isLocked ? 0.5 : 1, zIndex: 0 }}>
					<WaveBox
						{...wave}
						{...(hasVivid(owned) && !isLocked && darkWave)}
						topChildren={
							<View style={{ alignItems: "center", height: pictureHeight }}>
								<PlantSprite
									plant={owned ?? { plantId: item.id, stage: 5 }}
									frameSize={pictureHeight}
								/>
							</View>
						}
						botChildren={!isLocked && details}
					/>
				</View>
				{isLocked && (
					<UnlockRule
						item={item}
						progress={progress}
						height={wave.waveHeight}
					/>
				)}
			</ThemeProvider>
		</View>
	);
}

/**
 * The rule is pinned to the bottom at full width; its height comes from the card at render time.
 */
const styles = StyleSheet.create({
	details: { flex: 1, padding: 24, paddingTop: 40 },
	rule: {
		alignItems: "center",
		bottom: 0,
		gap: 12,
		justifyContent: "center",
		paddingHorizontal: 24,
		paddingTop: 20,
		position: "absolute",
		width: "100%",
	},
	lock: { alignItems: "center", flexDirection: "row", gap: 6 },
});

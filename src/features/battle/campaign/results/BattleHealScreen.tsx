/*
 * Lets the player use a dropped food in one of two ways: heal the team now or stash the item for
 * later. The choice is written to the run at once, and only then stored in `chosen`. That state
 * swaps the cards for a badge and starts the timer that replaces this screen with BattleMap. Until
 * then the timer has no delay to run on, so the player has to pick a card.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { FadeOut, ZoomOut } from "react-native-reanimated";
import { getChallengerStage } from "#/game/battle/challengers/table";
import { getChallengerDisplay, getItemName, plovanText } from "#/i18n";
import { useBattleStore } from "#/state/battle";
import { useTimeout } from "#/ui/hooks/timers";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { BattleStatIcon } from "#/ui/pictures/BattleStatIcon";
import { SvgGiftsIcon } from "#/ui/pictures/symbols";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { useBattlePets } from "../runs/battlePets";
import { healTeam, stashFood } from "../runs/run";
import { TeamPet } from "../TeamPet";
import { Caption, captionShade } from "./Caption";
import { CHOICE_ICON, ChoiceCards } from "./ChoiceCards";
import { Loot } from "./Loot";
import { ResultPage } from "./ResultPage";

type Choice = "heal" | "stash";

/** On a lower screen, a long description in a narrow card pushes the choices out of sight. */
const ROOMY_HEIGHT = 700;
/**
 * Spread into both the badge's box and its icon, so the two keep the same size.
 */
const BADGE = { width: 100, height: 100 };

export function BattleHealScreen() {
	const { encounter, itemId } = useRouteParams("BattleHeal");
	const navigation = useNavigation();
	const { height } = useViewDimensions();
	const team = useBattlePets();
	const stage = useBattleStore((run) => getChallengerStage(run.npc, run.stage));
	// Undefined until the player decides; it selects the view and sets off the timer.
	const [chosen, setChosen] = useState<Choice>();
	// Null while nothing is chosen; afterwards the badge gets 750 ms on screen before the map
	// takes over.
	useTimeout(() => navigation.replace("BattleMap"), chosen ? 750 : null);
	// Both cards share this one guard. The cards linger during their exit animations, and with a
	// guard each, a tap on the second could use the same food again.
	const decide = usePressOnce((choice: Choice) => {
		tapFeedback({ subtle: true });
		// Only the stash is told which food dropped; healTeam is called without it.
		if (choice === "heal") healTeam();
		else stashFood(itemId);
		// Comes after the write, since it starts the countdown to leaving the screen.
		setChosen(choice);
	});
	// A stage without a display name falls back to the word "battle", so the stash hint reads
	// "Save for battle...".
	const challenger =
		getChallengerDisplay(stage)?.name ??
		plovanText("ui:battle_generic", "battle");

	return (
		<ResultPage pet={encounter.pets[0]} skev veiled>
			<FadeIn delay={1000} duration={300} style={styles.team}>
				{team.map((pet) => (
					<TeamPet key={pet.id} pet={pet} />
				))}
			</FadeIn>
			{chosen ? (
				<AppearanceAnimation style={styles.badge}>
					<MildSuccessAnimation />
					<ChoiceIcon choice={chosen} {...BADGE} />
				</AppearanceAnimation>
			) : (
				<>
					<Animated.View exiting={ZoomOut} style={styles.loot}>
						<Loot itemId={itemId} wide={height < ROOMY_HEIGHT} />
					</Animated.View>
					<Animated.View exiting={FadeOut} style={styles.choices}>
						<Caption delay={200}>
							{plovanText(
								"ui:what_would_you_like_to_d651e66b5c",
								"What would you like to do with the {{value1}}?",
								{ value1: getItemName(itemId) },
							)}
						</Caption>
						<ChoiceCards
							left={{
								icon: <ChoiceIcon choice="heal" {...CHOICE_ICON} />,
								title: plovanText("ui:heal_065bfee3ef", "HEAL"),
								hint: plovanText(
									"ui:feed_to_your_pets_cd54c9e654",
									"Feed to your pets",
								),
								onPress: () => decide("heal"),
							}}
							right={{
								icon: <ChoiceIcon choice="stash" {...CHOICE_ICON} />,
								title: plovanText("ui:stash_38bdfeaa67", "Stash"),
								hint: plovanText(
									"ui:save_for_5c98f04d68",
									"Save for {{value1}}...",
									{ value1: challenger },
								),
								onPress: () => decide("stash"),
							}}
						/>
					</Animated.View>
				</>
			)}
		</ResultPage>
	);
}

/**
 * Passes the rest of its props on as the size, so one component serves the 100 by 100 badge and
 * the 32 by 32 card icon.
 */
function ChoiceIcon({ choice, ...size }: { choice: Choice } & typeof BADGE) {
	return choice === "heal" ? (
		<BattleStatIcon stat="healing" {...size} />
	) : (
		<SvgGiftsIcon {...size} />
	);
}

/**
 * In `team`, maxWidth and paddingHorizontal must stay below the captionShade spread: later keys
 * win, and the caption's limit of 304 would otherwise narrow the row of pets.
 */
const styles = StyleSheet.create({
	team: {
		flexDirection: "row",
		justifyContent: "center",
		...captionShade,
		maxWidth: undefined,
		paddingHorizontal: 0,
		paddingTop: 18,
	},
	badge: { ...BADGE, marginVertical: "auto" },
	loot: { alignItems: "center", flexGrow: 1, justifyContent: "center" },
	choices: { alignItems: "center", marginTop: 6 },
});

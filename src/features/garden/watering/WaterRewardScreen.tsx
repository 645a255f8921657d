/*
 * Shows what a watering brings and, on Done, has it paid and written before leaving. The result is
 * worked out once when the page opens and kept as `shown`; Done reads the plant afresh and gives
 * both to confirmWatering, which answers with the watering that was really written. That answer,
 * not `shown`, decides where to go next. If the price can't be paid, the page stays and offers a
 * way out.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Vivid } from "#/data/vivids";
import { alertNotEnoughSm } from "#/game/money/notEnough";
import { getPlantName, getVividName, plovanText } from "#/i18n";
import { DoneButton, LeftArrow } from "#/ui/buttons/roundButtons";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Page } from "#/ui/layout/Card";
import { MaybeScroll } from "#/ui/layout/MaybeScroll";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { MyText } from "#/ui/text/MyText";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { readActivePlant, themeOfPlant } from "../activePlant";
import { askForReview } from "../askForReview";
import { withActivePlant } from "../withActivePlant";
import { confirmWatering, readWateringWorld } from "./confirmWatering";
import { RewardRows } from "./RewardRows";
import { waterPlant } from "./waterPlant";

const PORTRAIT = 100;

/** The end of every watering, and so of every activity. Only its Done pays and writes. */
export const WaterRewardScreen = withActivePlant(function WaterReward(props) {
	const params = useRouteParams("WaterReward");
	const navigation = useNavigation();
	const { top } = useSafeAreaInsets();
	// Held, so that the page doesn't count the reward again while it slides away.
	const [{ plant, pet, shown }] = useState(() => {
		// waterPlant rolls dice, so a second call could promise another number of visitors. Plant
		// and pet are held with the result, which makes them the state before the watering for the
		// rows' rings.
		const world = readWateringWorld(props.plant, params);
		return { ...world, shown: waterPlant(world, params) };
	});

	// Nothing sets this back to false: once a payment has failed, the arrow stays.
	const [wasTooDear, setWasTooDear] = useState(false);

	// Returns false on the two ways that write nothing: the plant is gone, or the price is too
	// high.
	const finish = usePressOnce(() => {
		// The plant held in state is as old as the page; the changes have to be counted from the
		// present one.
		const current = readActivePlant(params.plantId);
		if (!current) return false;
		const watering = confirmWatering(current, params, shown);
		if (!watering) {
			alertNotEnoughSm();
			setWasTooDear(true);
			return false;
		}
		tapFeedback();
		// From here all is written and only the way out is open. A streak that goes on rebuilds
		// the stack; vivid water outside the tutorial takes off three pages, namely this one,
		// DecideVividTree and WaterPlant; anything else returns to the first page.
		const { streak, tutorialStep, showStoreReviewPopUp } = watering;
		if (streak === "goesOn") {
			// The overlay asks for the review, once it has closed.
			const first = navigation
				.getState()
				.routes.slice(0, 1)
				.map(({ key, name, params }) => ({ key, name, params }));
			const overlay = {
				name: "WaterStreak",
				params: { showStoreReviewPopUp },
			} as const;
			// Leaves two routes, with the overlay at index 1 on top. The first route keeps its
			// key, so React Navigation takes it for the same page and doesn't mount it anew.
			navigation.reset({ index: 1, routes: [...first, overlay] });
			return;
		}
		// Past the choice of vivid and the rain, to the plant's page.
		if (params.toxic && !tutorialStep) navigation.pop(3);
		else navigation.popToTop();
		// Reached only without the overlay, so the review isn't asked for twice. Not awaited.
		if (showStoreReviewPopUp) void askForReview();
	});

	const theme = themeOfPlant(plant);
	// The portrait already shows the plant after the watering, while RewardRows gets the plant
	// from before it together with `shown`.
	return (
		<ThemeProvider theme={theme}>
			<Page style={[tw("flex-1"), { paddingTop: top }]}>
				<MaybeScroll contentContainerStyle={styles.content}>
					<View style={styles.portrait}>
						<MildSuccessAnimation />
						<View>
							<PlantSprite
								plant={{ ...plant, ...shown.plantChanges }}
								frameSize={PORTRAIT}
							/>
						</View>
						{pet && (
							<View style={styles.pet}>
								<PetSprite pet={pet} size={PORTRAIT / 2} bounce />
							</View>
						)}
					</View>
					{params.toxic && params.acceptVivid && (
						<MyText style={tw("text-center")}>
							{plovanText(
								"ui:your_has_become_391a170755",
								"Your {{value1}} has become {{value2}}.",
								{
									value1: getPlantName(plant.plantId),
									value2: getVividName(params.vivid ?? Vivid.Phantom),
								},
							)}
						</MyText>
					)}
					<RewardRows plant={plant} pet={pet} watering={shown} />
				</MaybeScroll>
				{wasTooDear && (
					// An iPhone has no other way out.
					<LeftArrow
						lightMode={theme === lightTheme}
						onPress={() => navigation.popToTop()}
					/>
				)}
				<DoneButton
					onPress={finish}
					textStyle={{ backgroundColor: "transparent", color: theme.textColor }}
				/>
			</Page>
		</ThemeProvider>
	);
});

/**
 * `flexGrow` centres short content on the page and still lets longer content scroll. The pet
 * sticks out 16 beyond the portrait's right edge.
 */
const styles = StyleSheet.create({
	content: {
		alignItems: "center",
		flexGrow: 1,
		gap: 24,
		justifyContent: "center",
		paddingHorizontal: 20,
	},
	portrait: { height: PORTRAIT, width: PORTRAIT },
	pet: { bottom: 0, position: "absolute", right: -16 },
});

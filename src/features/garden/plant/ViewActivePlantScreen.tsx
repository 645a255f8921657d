/*
 * Shows one standing plant on a sheet over the garden, with its portrait, level and vivid on top
 * and below them either the care controls or a preview of its species. Growing runs through grow,
 * which asks growPlant for the next stage and records the step. Once the plant prop arrives with
 * the new stage, the portrait switches to the growth animation. Everything else is derived from
 * the plant on each render, apart from the wellness flag, which is fixed when the screen opens.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { EvolveRequest } from "#/components/pet/GrowPetAnimation";
import { SpeciesRarityPreview } from "#/components/plant/SpeciesRarityPreview";
import { TutProgress } from "#/data/ids";
import { plantsById } from "#/data/plants";
import { alertNotEnoughSm } from "#/game/money/notEnough";
import { getNameInVivid, getPlantDisplay, plovanText } from "#/i18n";
import { useMainStore } from "#/state/main";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { Touchable } from "#/ui/buttons/Touchable";
import { useTimeout } from "#/ui/hooks/timers";
import { Icon } from "#/ui/icons/Icon";
import { TapOutsideGoBack } from "#/ui/layout/Backdrop";
import { MaybeScroll } from "#/ui/layout/MaybeScroll";
import { useMenuButtonPoint } from "#/ui/layout/menuButtonPoint";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { MyLabel } from "#/ui/text/MyText";
import { Chip } from "#/ui/text/tags";
import { ThemeProvider, useThemeContext } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { hasVivid, themeOfPlant } from "../activePlant";
import { PlantVividTag } from "../vivids/PlantVividTag";
import { withActivePlant } from "../withActivePlant";
import { GrowPlantAnimation, PLANT_SIZE } from "./GrowPlantAnimation";
import { PlantCircleProgress } from "./PlantCircleProgress";
import { PlantControls } from "./PlantControls";
import { growPlant, isWellnessOpen } from "./plantCare";

/**
 * How long the grow button ignores presses after a successful growth.
 */
const DOUBLE_TAP_MS = 500;

/**
 * Reads its color from the theme context, so it has to be rendered inside the ThemeProvider below.
 * Its bottom offset comes from the menu button's point, which puts it level with that button.
 */
function SpeciesSwitch(props: { isOn: boolean; onPress: () => void }) {
	const { isOn } = props;
	const { textColor } = useThemeContext();
	const { y } = useMenuButtonPoint();
	return (
		<Touchable
			onPress={() => {
				tapFeedback();
				props.onPress();
			}}
			style={[styles.speciesSwitch, { bottom: y }]}
		>
			<Icon name={isOn ? "eye-off" : "eye"} size={26} color={textColor} />
			<MyLabel>
				{isOn
					? plovanText("ui:hide_ac20a57bfd", "Hide")
					: plovanText("ui:species_56205e12c2", "Species")}
			</MyLabel>
		</Touchable>
	);
}

/**
 * The wrapper supplies the plant, so the body can rely on having one.
 */
export const ViewActivePlantScreen = withActivePlant(function ViewActivePlant({
	plant,
}) {
	const { plantId, stage } = plant;
	const navigation = useNavigation();
	const isTutorialDone = useMainStore(
		(main) => main.tutProgress === TutProgress.done,
	);
	// The function is handed to useState and runs once, on mount. The highlight on the nourish
	// button therefore stays as it was when the screen opened.
	const [wasWellnessOpen] = useState(isWellnessOpen);
	const [showsSpecies, setShowsSpecies] = useState(false);
	// Never cleared. The animation shows only while its end equals the plant's current stage, so a
	// value from an earlier growth has no effect.
	const [evolveTo, setEvolveTo] = useState<EvolveRequest>();
	// The button offers the next stage at once, and a double tap would buy that too.
	const [hasJustGrown, setHasJustGrown] = useState(false);
	// The delay is null except after a growth, so the timer has something to wait for only then.
	// When it fires, the button works again.
	useTimeout(() => setHasJustGrown(false), hasJustGrown ? DOUBLE_TAP_MS : null);

	// A refusal for lack of money raises an alert, and any result other than "grown" leaves the
	// state untouched. From stage 2 a success stores start 2 and end 3, and the animation mounts
	// when the plant is at stage 3. Its key is the stage, so growing on to 4 starts a fresh
	// animation instead of reusing the old one.
	function grow() {
		if (hasJustGrown) return;
		const result = growPlant(plantId, stage);
		if (result === "tooDear") alertNotEnoughSm();
		if (result !== "grown") return;
		setEvolveTo({ start: stage, end: stage + 1 });
		setHasJustGrown(true);
	}

	// Computed here because this component sits outside the provider it renders, so the context
	// would not give it the plant's theme.
	const theme = themeOfPlant(plant);
	const info = getPlantDisplay(plantsById[plantId]);
	return (
		<TapOutsideGoBack>
			<ThemeProvider theme={theme}>
				<View style={[styles.card, { backgroundColor: theme.pageBg }]}>
					<Chip role="heading" numberOfLines={1} style={styles.name}>
						{hasVivid(plant)
							? getNameInVivid(plant.vivid, info.name)
							: info.name}
					</Chip>
					<View style={styles.content}>
						<View style={styles.portrait}>
							{evolveTo?.end === stage ? (
								<GrowPlantAnimation key={stage} {...{ plant, evolveTo }} />
							) : (
								<PlantSprite plant={plant} frameSize={PLANT_SIZE} />
							)}
						</View>
						<View style={styles.level}>
							<PlantCircleProgress size={30} startingPlant={plant} />
						</View>
						{hasVivid(plant) && (
							<View style={styles.rank}>
								<PlantVividTag plantId={plantId} vivid={plant.vivid} short />
							</View>
						)}
						{plant.level > 1 && (
							<Touchable
								label={plovanText("ui:switch_vivid_d15978937f", "Switch vivid")}
								reach={8}
								onPress={() => {
									// This button exists only above level 1. It opens the choice
									// of vivids for the same plant and leaves this screen's own
									// state alone.
									tapFeedback();
									navigation.navigate("ChangePlantVivid", { plantId });
								}}
								style={styles.vividSwitch}
							>
								<Icon name="shimmer" size={30} color={theme.textColor} />
							</Touchable>
						)}
						<MaybeScroll contentContainerStyle={tw("px-4 py-1")}>
							{showsSpecies ? (
								<SpeciesRarityPreview plantInfo={info} stage={stage} />
							) : (
								<PlantControls
									plant={plant}
									isWellnessOpen={wasWellnessOpen}
									onGrow={grow}
								/>
							)}
						</MaybeScroll>
						{isTutorialDone && (
							<SpeciesSwitch
								isOn={showsSpecies}
								onPress={() => setShowsSpecies(!showsSpecies)}
							/>
						)}
					</View>
				</View>
				<CloseMainMenuButton />
			</ThemeProvider>
		</TapOutsideGoBack>
	);
});

/**
 * The portrait spans the full width, so the tag and the vivid switch lie above it with zIndex 2;
 * below it, the switch could lose its taps. The name's negative margin lifts it across the top
 * edge of the sheet.
 */
const styles = StyleSheet.create({
	card: {
		alignItems: "center",
		borderTopLeftRadius: 28,
		borderTopRightRadius: 28,
		bottom: 0,
		height: "80%",
		position: "absolute",
		width: "100%",
	},
	name: { marginTop: -16, maxWidth: "90%" },
	content: { flex: 1, maxWidth: 400, width: "100%" },
	portrait: { alignItems: "center", zIndex: 1 },
	level: { left: 20, position: "absolute", top: 4 },
	rank: { left: 0, position: "absolute", top: 48, zIndex: 2 },
	vividSwitch: { position: "absolute", right: 20, top: 4, zIndex: 2 },
	speciesSwitch: {
		alignItems: "center",
		height: 60,
		justifyContent: "center",
		minWidth: 60,
		position: "absolute",
		right: 16,
	},
});

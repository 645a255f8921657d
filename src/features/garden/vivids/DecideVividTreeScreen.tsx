/*
 * Shows the plant as it is beside the same plant in the vivid that was rolled for it, and asks
 * which of the two to keep. The offer comes from getNextPlantVivid and is held for as long as the
 * screen is mounted. Both buttons end in `decide`, which stores nothing and only hands the answer
 * to the WaterReward route.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { getPlantName, getVividName, plovanText } from "#/i18n";
import { MyButton } from "#/ui/buttons/MyButton";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Page } from "#/ui/layout/Card";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { useNavigation } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { MyText } from "#/ui/text/MyText";
import { secondaryColors } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { hasVivid } from "../activePlant";
import { withActivePlant } from "../withActivePlant";
import { PlantVividTag } from "./PlantVividTag";
import { getNextPlantVivid } from "./plantVivids";

/** After vivid water: the new colours or the old. The reward writes the choice. */
export const DecideVividTreeScreen = withActivePlant(function DecideVividTree({
	plant,
}) {
	const { plantId } = plant;
	const navigation = useNavigation();
	const { top, bottom } = useSafeAreaInsets();
	// Two sprites stand side by side, so each gets half the width, up to 400: a view 390 wide
	// gives 195, one 1000 wide gives 400.
	const size = Math.min(useViewDimensions().width / 2, 400);
	// Rolled once per mount. Were it worked out on each render, a change to the plant's vivid or
	// seed while this screen is still in the stack would swap the offer.
	const [vivid] = useState(() => getNextPlantVivid(plant));
	const vividName = getVividName(vivid);

	const decide = usePressOnce(
		(acceptVivid: boolean) => {
			// Not awaited, so the navigation doesn't wait for the sound.
			void playSound("success");
			// No activityType goes along, so waterPlant charges vividWaterPrice unless the
			// tutorial stands at its vivid water step. A refusal passes the old vivid, which
			// waterPlant leaves out of its changes because acceptVivid is false.
			navigation.navigate("WaterReward", {
				plantId,
				toxic: true,
				acceptVivid,
				vivid: acceptVivid ? vivid : plant.vivid,
			});
		},
		{ releaseOnFocus: true },
	);

	// The empty View holds the left place when the plant has no vivid yet; without it
	// `justify-between` would put the offered tag on the left. The second sprite gets a spread
	// copy, so the plant itself keeps its vivid.
	return (
		<Page style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
			<View style={tw("flex-row justify-between mb-4")}>
				{hasVivid(plant) ? (
					<PlantVividTag plantId={plantId} vivid={plant.vivid} />
				) : (
					<View />
				)}
				<PlantVividTag plantId={plantId} vivid={vivid} right short />
			</View>
			<View style={tw("flex-row justify-center")}>
				<PlantSprite plant={plant} frameSize={size} />
				<AppearanceAnimation delay={250}>
					<MildSuccessAnimation delay={250} />
					<View>
						<PlantSprite plant={{ ...plant, vivid }} frameSize={size} />
					</View>
				</AppearanceAnimation>
			</View>
			<View style={styles.choice}>
				<MyText fs={18} style={tw("text-center mb-3")}>
					{plovanText(
						"ui:your_is_covered_in_dust_9bfa1336db",
						"Your {{value1}} is covered in {{value2}} dust.",
						{
							value1: getPlantName(plantId),
							value2: vividName,
						},
					)}
				</MyText>
				<MyButton onPress={() => decide(true)}>
					{plovanText("ui:change_plant_vivid", "Change to {{vivid}}", {
						vivid: vividName,
					})}
				</MyButton>
				<MyButton color="secondary" onPress={() => decide(false)}>
					{hasVivid(plant)
						? plovanText("ui:keep_c87aa2ddd8", "Keep {{value1}}", {
								value1: getVividName(plant.vivid),
							})
						: plovanText("ui:keep_current_plant", "Keep it the way it is")}
				</MyButton>
			</View>
		</Page>
	);
});

const styles = StyleSheet.create({
	page: {
		backgroundColor: secondaryColors[500],
		flex: 1,
		justifyContent: "center",
		overflow: "hidden",
	},
	choice: {
		alignSelf: "center",
		gap: 18,
		maxWidth: 360,
		padding: 24,
		width: "100%",
	},
});

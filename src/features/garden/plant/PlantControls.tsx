/*
 * Lists what can be done for a plant: nourish it, change its color, grow it or give it plain
 * water. The balance and the tutorial step come from the main store and decide which buttons are
 * shown, enabled or pointed at. The watering buttons only navigate to another screen, while
 * growing is passed up through onGrow. Costs are compared with the balance here to disable a
 * button, but nothing is deducted.
 */
import { StyleSheet, View } from "react-native";
import { TutProgress } from "#/data/ids";
import { treeGrowPrices, vividWaterPrice, waterPrice } from "#/data/prices";
import { PlovanRichText, plovanText } from "#/i18n";
import { useMainStore } from "#/state/main";
import type { ActivePlant } from "#/state/plants";
import { Touchable } from "#/ui/buttons/Touchable";
import { SmText } from "#/ui/currency";
import { Icon } from "#/ui/icons/Icon";
import { useNavigation } from "#/ui/navigation/navigation";
import { SvgRainCloud, SvgVividCloud } from "#/ui/pictures/scenery";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { MyText } from "#/ui/text/MyText";
import { useThemeContext } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { CareButton } from "./CareButton";
import { levelToGrow, petForPlainWater } from "./plantCare";

// The cloud's own greys would vanish on a white button.
const RAIN_GREY = "#C9D3E6";

/**
 * Has three outcomes: nothing when no further stage has a price, a locked button while the level
 * is too low, and otherwise an offer that shows the next stage.
 */
function GrowButton(props: {
	plant: ActivePlant;
	sm: number;
	onGrow: () => void;
}) {
	const { plant } = props;
	const { textColor } = useThemeContext();
	// Prices start at stage 1, so stage 1 reads entry 0. Past the last entry the result is
	// undefined and the button disappears.
	const price = treeGrowPrices[plant.stage - 1];
	if (price === undefined) return null;
	// Checked before the price, so a plant below the level reads as locked however much the player
	// holds.
	if (plant.level < levelToGrow(plant.stage)) {
		return (
			<CareButton
				disabled
				picture={<Icon name="lock" size={28} color={textColor} />}
				title={plovanText(
					"ui:locked_until_level_03a335d339",
					"Locked until level {{value1}}",
					{
						value1: levelToGrow(plant.stage),
					},
				)}
			/>
		);
	}
	// Used for both the picture and the subtitle, so a plant at stage 2 is previewed and announced
	// as stage 3.
	const stage = plant.stage + 1;
	// Holding exactly the price is enough; only a smaller balance disables the button.
	return (
		<CareButton
			disabled={props.sm < price}
			onPress={props.onGrow}
			picture={<PlantSprite plant={{ ...plant, stage }} frameSize={50} />}
			title={
				<PlovanRichText
					i18nKey="grow_your_plant_0_d2b78064b1"
					defaults="Grow your plant <0/>"
					components={[<SmText key="price" sm={price} />]}
				/>
			}
			subtitle={plovanText(
				"ui:evolves_to_stage_601883dab3",
				"Evolves to stage {{value1}}",
				{
					value1: stage,
				},
			)}
		/>
	);
}

/** Water is only offered here. It is paid when its reward is confirmed. */
export function PlantControls(props: {
	plant: ActivePlant;
	/**
	 * Highlights the nourish button and whitens its cloud, which has to show against the green.
	 */
	isWellnessOpen: boolean;
	onGrow: () => void;
}) {
	const { plant, isWellnessOpen } = props;
	const { plantId } = plant;
	const navigation = useNavigation();
	const sm = useMainStore((main) => main.sm);
	const step = useMainStore((main) => main.tutProgress);
	// During this tutorial step the vivid cloud can be pressed at any balance, its price is left
	// out of the title and the pointer rests on it.
	const isCloudFree = step === TutProgress.vividWater;

	// The pet is chosen at the moment of the press and travels with the route, as does toxic:
	// false, which sets this apart from the vivid cloud. The vivid route names no pet.
	function waterPlainly() {
		tapFeedback();
		const pet = petForPlainWater(plantId);
		navigation.navigate("WaterPlant", { pet, plantId, toxic: false });
	}

	// Plain water appears only after the tutorial, so until then it cannot draw a player away from
	// the step being taught.
	return (
		<View style={styles.controls}>
			<MyText secondary fs={14} style={tw("text-center")}>
				<PlovanRichText
					i18nKey="you_have_0_e21cb4ca7a"
					defaults="You have <0/>"
					components={[<SmText key="held" sm={sm} fs={14} />]}
				/>
			</MyText>
			<CareButton
				highlighted={isWellnessOpen}
				pointer={step === TutProgress.waterPlant}
				onPress={() => navigation.navigate("PlantWellnessList", { plantId })}
				picture={
					<SvgRainCloud
						width={52}
						height={32}
						fill={isWellnessOpen ? "#fff" : RAIN_GREY}
					/>
				}
				title={plovanText("ui:nourish_b5b46943f5", "Nourish")}
				subtitle={plovanText(
					"ui:replenish_your_plant_to_attract_4f716c896d",
					"Replenish your plant to attract more pets",
				)}
			/>
			<CareButton
				disabled={!isCloudFree && sm < vividWaterPrice}
				pointer={isCloudFree}
				onPress={() =>
					navigation.navigate("WaterPlant", { plantId, toxic: true })
				}
				picture={<SvgVividCloud width={52} height={32} />}
				title={
					<PlovanRichText
						i18nKey="conjure_vivid_cloud_447be82dc6"
						defaults="Conjure vivid cloud <0/>"
						components={
							isCloudFree ? [] : [<SmText key="price" sm={vividWaterPrice} />]
						}
					/>
				}
				subtitle={plovanText(
					"ui:changes_the_color_of_your_f15d5c96f7",
					"Changes the color of your plant",
				)}
			/>
			<GrowButton plant={plant} sm={sm} onGrow={props.onGrow} />
			{step === TutProgress.done && (
				<Touchable
					disabled={sm < waterPrice}
					onPress={waterPlainly}
					style={[styles.plainWater, sm < waterPrice && { opacity: 0.5 }]}
				>
					<SvgRainCloud width={30} height={16} fill={RAIN_GREY} />
					<MyText fs={14}>
						<PlovanRichText
							i18nKey="or_plain_water_0_ef0b9d3436"
							defaults="Or plain water <0/>"
							components={[<SmText key="price" sm={waterPrice} fs={14} />]}
						/>
					</MyText>
				</Touchable>
			)}
		</View>
	);
}

/**
 * The negative margin pulls plain water closer to the button above: 5 remains of the gap of 13.
 * Its minimum height of 44 keeps the small text easy to tap.
 */
const styles = StyleSheet.create({
	controls: { gap: 13 },
	plainWater: {
		alignItems: "center",
		alignSelf: "center",
		flexDirection: "row",
		gap: 8,
		marginTop: -8,
		minHeight: 44,
		paddingHorizontal: 12,
	},
});

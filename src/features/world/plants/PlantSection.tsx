/*
 * Draws a row of three pressable slots, each with its plant or empty, for the world and for the
 * screen where plants are placed. The stored plants become a row in which the index is the slot,
 * and the pointing hand, the ore and the press all go by that index. The ore shows only in the
 * world; the bubbles, the ground and the names show only on the other screen.
 */
import { View } from "react-native";
import { type PlantId, TutProgress } from "#/data/ids";
import { isKnownPlant } from "#/data/plants";
import { getPlantName, plovanText } from "#/i18n";
import { useMainStore } from "#/state/main";
import { type PlantSlot, usePlantStore } from "#/state/plants";
import { Touchable } from "#/ui/buttons/Touchable";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { Pointer } from "#/ui/motion/Pointer";
import { SvgPlantGround } from "#/ui/pictures/scenery";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { MyText } from "#/ui/text/MyText";
import { BubblingAnimation } from "../visitors/BubblingAnimation";
import { OreGlow } from "./OreGlow";
import { useOreOfDay } from "./oreOfDay";
import { pointedSlots } from "./pointedSlots";
import { TreeOreAnim } from "./TreeOreAnim";

const SLOT_HEIGHT = 100;
/**
 * Fixed, so three slots are drawn even if the stored list is shorter; a missing entry counts as an
 * empty slot.
 */
const slots = [0, 1, 2] as const;

/** A little over the slot on phones; on tablets over the plant, which grows beyond it. */
function OreOnPlant({
	frameSize,
	stage,
}: {
	frameSize: number;
	stage: number;
}) {
	// With a frame of 120 and a stage of 2 this is 120 * 0.71 = 85.2, so the slot's 140 wins
	// below. With a frame of 300 it is 213, and the ore follows the plant.
	const plantTop = frameSize * (0.45 + 0.13 * stage);
	const height = Math.max(SLOT_HEIGHT + 40, plantTop);
	return (
		<>
			<OreGlow height={height} />
			<TreeOreAnim height={height} />
		</>
	);
}

interface PlantSectionProps {
	/**
	 * Gets no plant id when the slot is empty or holds a plant that isn't known. The slot is
	 * passed in either case.
	 */
	onPress?: (plantId: PlantId | undefined, slot: PlantSlot) => void;
	/** On the screen where plants are placed. */
	createScreen?: boolean;
}

/** The three plants of the world. */
export function PlantSection({ onPress, createScreen }: PlantSectionProps) {
	const { width, height } = useViewDimensions();
	const activePlants = usePlantStore((plants) => plants.activePlants);
	const tutProgress = useMainStore((main) => main.tutProgress);
	const cardShown = useMainStore((main) => main.shownCurrTutModal);
	const ore = useOreOfDay();

	// An unknown plant turns into an empty slot instead of being filtered out, since a shorter row
	// would move the later plants to other slots.
	const row = activePlants.map((plant) =>
		plant && isKnownPlant(plant.plantId) ? plant : undefined,
	);
	// A third of the width, which can be more than the slot's height. The slot aligns its content
	// to the bottom, so a larger plant grows out over the top.
	const frameSize = width / 3;
	// One flag for each entry of the row, to be read with the same slot index.
	const pointed = pointedSlots(row, tutProgress, createScreen);
	return (
		<View
			pointerEvents="box-none"
			style={{
				flexDirection: "row",
				position: "absolute",
				top: 0.26 * height,
				width: "100%",
				zIndex: 1,
			}}
		>
			{slots.map((slot) => {
				const plant = row[slot];
				const name = plant && getPlantName(plant.plantId);
				// The ore is undefined when none is due, and so is the id of an empty slot. Asking
				// for the plant first keeps those two from matching. Two plants of the same kind
				// both bear the ore.
				const bearsOre = !createScreen && !!plant && plant.plantId === ore;
				return (
					<Touchable
						key={slot}
						label={name ?? plovanText("ui:empty_slot_f8b4d62d11", "Empty slot")}
						disabled={tutProgress === TutProgress.checkInWithStarter}
						onPress={() => {
							// A tap is felt even where no handler was passed.
							tapFeedback();
							onPress?.(plant?.plantId, slot);
						}}
						style={{
							alignItems: "center",
							flex: 1,
							height: SLOT_HEIGHT,
							justifyContent: "flex-end",
							opacity: 0.9,
						}}
					>
						{cardShown && pointed[slot] && (
							// Between the plant and its ore.
							<Pointer size={40} style={{ top: -16 }} />
						)}
						{createScreen && (
							<>
								<BubblingAnimation />
								<SvgPlantGround
									width={frameSize}
									height={30}
									preserveAspectRatio="none"
									style={{ bottom: 0, position: "absolute" }}
								/>
							</>
						)}
						{bearsOre && (
							<OreOnPlant frameSize={frameSize} stage={plant.stage} />
						)}
						{plant && (
							<View style={{ height: frameSize, width: frameSize }}>
								<PlantSprite plant={plant} frameSize={frameSize} />
							</View>
						)}
						{createScreen && name && (
							<MyText
								fs={12}
								white
								numberOfLines={2}
								adjustsFontSizeToFit
								style={{
									marginTop: 12,
									position: "absolute",
									textAlign: "center",
									top: "100%",
								}}
							>
								{name}
							</MyText>
						)}
					</Touchable>
				);
			})}
		</View>
	);
}

import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withDelay,
	withSequence,
	withTiming,
} from "react-native-reanimated";
import { MoveAnimation } from "#/components/move/MoveAnimation";
import { WordAnimation } from "#/components/move/WordAnimation";
import type { ItemId } from "#/data/itemIds";
import type { Pet } from "#/data/pet";
import { sizeDeviationToFrameSize } from "#/data/sizes";
import { SkillAnimationId } from "#/game/battle/animationIds";
import { getBattleStatName } from "#/i18n";
import { clampNum } from "#/lib/numbers";
import { rollChance } from "#/lib/random";
import { EatItem } from "#/ui/motion/EatItem";
import { hatRoom, PetSprite } from "#/ui/sprites/PetSprite";
import { SpeechBox } from "#/ui/text/SpeechBox";
import { tw } from "#/ui/tw";
import { choosePlovanText } from "../choosePlovanText";
import { afterMealLines, greetingLines, makeoverLines } from "./mealLines";
import { isMushroom } from "./mushrooms";
import { bigGulpList, teaIdToColor } from "./teas";
import type { LastMeal } from "./useFeeding";

const TALK_CHANCE = 0.2;
const SWALLOW_MS = 700;
/** What a bubble of two lines takes, with its tail. */
const BUBBLE_HEIGHT = 90;

function linesAfter(itemId?: ItemId) {
	if (itemId === undefined) return greetingLines;
	return isMushroom(itemId) ? makeoverLines : afterMealLines;
}

/** Now and then the pet has something to say about its meal, or about having had none. */
function MealTalk({ itemId, bottom }: { itemId?: ItemId; bottom: number }) {
	const [line] = useState(() =>
		rollChance(TALK_CHANCE) ? choosePlovanText(linesAfter(itemId)) : undefined,
	);
	const opacity = useSharedValue(0);
	useEffect(() => {
		opacity.value = withSequence(
			withDelay(SWALLOW_MS, withTiming(1)),
			withDelay(3000, withTiming(0)),
		);
	}, [opacity]);
	const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));
	if (!line) return null;
	return (
		<Animated.View
			style={[tw("absolute items-center z-20"), { bottom, width: 240 }, fading]}
		>
			<SpeechBox>{line()}</SpeechBox>
		</Animated.View>
	);
}

function Eating({ itemId }: { itemId: ItemId }) {
	const tea = teaIdToColor[itemId];
	return (
		<View style={[StyleSheet.absoluteFill, tw("items-center justify-center")]}>
			<EatItem itemId={itemId} />
			{tea && (
				<WordAnimation
					text={`+${getBattleStatName(tea.key)}`}
					fillColor="#fff"
					tagColor={tea.fill}
					textSize={bigGulpList.includes(itemId) ? 24 : 16}
					delay={SWALLOW_MS}
					pulse
					pulseColor={tea.pulse}
				/>
			)}
			{isMushroom(itemId) && (
				<MoveAnimation animId={SkillAnimationId.RainbowSmoke} />
			)}
		</View>
	);
}

interface Dining {
	pet: Pet;
	meal?: LastMeal;
	room: number;
}

/** The pet is at its own size, as far as `room` lets it be. */
function seatOf({ pet, room }: Dining) {
	const size = Math.min(
		2.3 * sizeDeviationToFrameSize(pet.sizeDeviation),
		room / (1 + hatRoom(pet, 1)),
	);
	const hat = hatRoom(pet, size);
	const air = 100 * (1 - pet.sizeDeviation / 255);
	const above = hat + clampNum(air, 0, room - size - hat);
	return { size, hat, above };
}

/** The pet, and what happens to it when it eats. */
export function DiningPet(props: Dining) {
	const { pet, meal } = props;
	const { size, above } = seatOf(props);
	return (
		<View style={[tw("w-full items-center"), { marginTop: above }]}>
			<PetSprite pet={pet} size={size} bounce shadow />
			{meal && <Eating key={meal.key} itemId={meal.itemId} />}
		</View>
	);
}

/** What it says, from the same seat. */
export function DiningPetTalk(props: Dining) {
	const { meal } = props;
	const { size, hat, above } = seatOf(props);
	return (
		<View
			style={[tw("w-full items-center"), { height: size, marginTop: above }]}
		>
			<MealTalk
				key={meal?.key}
				itemId={meal?.itemId}
				bottom={Math.min(size + hat, above + size + 40 - BUBBLE_HEIGHT)}
			/>
		</View>
	);
}

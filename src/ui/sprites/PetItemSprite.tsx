/*
 * Draws a worn item over a creature's square, at a place looked up by item type, species and
 * stage. Position pairs hold the moving pose's value at index 0 and the still pose's at index 1.
 * With a shared progress the item glides between both; without one it is laid out once from index
 * 1.
 */
import Animated, {
	type SharedValue,
	useAnimatedStyle,
} from "react-native-reanimated";
import {
	type ItemPosition,
	petItemPositionMap,
} from "#/art/sprites/itemPositions";
import type { ItemId } from "#/data/itemIds";
import type { SpeciesId } from "#/data/species";
import { ItemSprite } from "./ItemSprite";

interface PetItemSpriteProps {
	/** From 0, the still pose, to 1; none for a creature that stands still. */
	progress?: SharedValue<number>;
	petSize: number;
	/** `ItemType.petHead` or `ItemType.petNeck` */
	type: number;
	speciesId: SpeciesId;
	stage: number;
	itemId: ItemId;
}

/**
 * Stands in where the map has no place for the item: scale 0 shrinks it to nothing in both poses.
 */
const HIDDEN: ItemPosition = {
	x: ["0%", "0%"],
	y: ["0%", "0%"],
	rotate: [0, 0],
	scale: [0, 0],
};

function GlidingItem({
	progress,
	petSize,
	position,
	itemId,
}: {
	progress: SharedValue<number>;
	petSize: number;
	position: ItemPosition;
	itemId: ItemId;
}) {
	// parseFloat drops the percent sign, so "12.5%" becomes 12.5 and can be interpolated.
	const [x1 = 0, x0 = 0] = position.x.map(Number.parseFloat);
	const [y1 = 0, y0 = 0] = position.y.map(Number.parseFloat);
	const [turn1, turn0] = position.rotate;
	const [scale1, scale0] = position.scale;
	const style = useAnimatedStyle(() => {
		const p = progress.value;
		const between = (one: number, zero: number) => one * p + zero * (1 - p);
		const half = petSize / 2;
		const scale = between(scale1, scale0);
		// Scaling works about the view's centre, so the offset makes up for the shrinking and the
		// visible left or top edge lands on the percentage. With petSize 200, 10 percent and scale
		// 0.5 it is -100 + 20 + 50 = -30; the scaled box starts 50 further in, at 20.
		const place = (percent: number) =>
			-half + (petSize * percent) / 100 + half * scale;
		return {
			transform: [
				{ translateX: place(between(x1, x0)) },
				{ translateY: place(between(y1, y0)) },
				{ scale },
				{ rotate: `${between(turn1, turn0)}deg` },
			],
		};
	});
	return (
		<Animated.View
			style={[
				{ position: "absolute", left: 0, top: 0, zIndex: 1 },
				{ width: petSize, height: petSize },
				style,
			]}
		>
			<ItemSprite itemId={itemId} frameSize={petSize} />
		</Animated.View>
	);
}

/** What a creature wears, where its body has the place for it. */
export function PetItemSprite({
	progress,
	petSize,
	type,
	speciesId,
	stage,
	itemId,
}: PetItemSpriteProps) {
	const position = petItemPositionMap[type]?.[speciesId]?.[stage] ?? HIDDEN;
	if (progress) {
		return <GlidingItem {...{ progress, petSize, position, itemId }} />;
	}
	const size = petSize * position.scale[1];
	return (
		<Animated.View
			style={{
				position: "absolute",
				zIndex: 1,
				left: position.x[1] as `${number}%`,
				top: position.y[1] as `${number}%`,
				width: size,
				height: size,
				transform: [{ rotate: `${position.rotate[1]}deg` }],
			}}
		>
			<ItemSprite itemId={itemId} frameSize={size} />
		</Animated.View>
	);
}

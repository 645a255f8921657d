import { memo, useEffect, useMemo, useState } from "react";
import type { LayoutChangeEvent, StyleProp, ViewStyle } from "react-native";
import { View } from "react-native";
import {
	cancelAnimation,
	Easing,
	type SharedValue,
	useAnimatedProps,
	useSharedValue,
	withRepeat,
	withTiming,
} from "react-native-reanimated";
import Svg, { Ellipse } from "react-native-svg";
import { type ItemId, ItemType } from "#/data/itemIds";
import { SpeciesId } from "#/data/species";
import { AnimatedEllipse, AnimateLayer } from "./sprites/AnimateLayer";
import { pathRecordLayers, spriteName } from "./sprites/art";
import { durationOf, frameCountOf } from "./sprites/durations";
import { loadFrames } from "./sprites/frames";
import { PetItemSprite } from "./sprites/PetItemSprite";
import { transformToVividColors } from "./sprites/recolour";
import type { PetFrameTable } from "./sprites/tween";

/** How a creature looks; any pet is one. */
export interface PetSpriteOptions {
	speciesId?: SpeciesId;
	stage?: number;
	/** The vivid, read only when `isVivid` is set. */
	variant?: number;
	isVivid?: boolean;
	headItemId?: ItemId | null | "";
	neckItemId?: ItemId | null | "";
}

export interface PetSpriteProps {
	pet: PetSpriteOptions;
	/** The side of its square; without one it fills its parent. */
	size?: number;
	bounce?: boolean;
	/** Set where `bounce` changes while the sprite stays on screen. */
	willToggleBounce?: boolean;
	shadow?: boolean;
	animationConfig?: { duration: number };
	style?: StyleProp<ViewStyle>;
}

function useBounce(bounce: boolean, duration: number, name: string) {
	const progress = useSharedValue(1);
	// biome-ignore lint/correctness/useExhaustiveDependencies: another creature starts its own movement afresh
	useEffect(() => {
		if (!bounce) return;
		const swing = { duration, easing: Easing.linear };
		progress.value = withTiming(0, swing, (finished) => {
			"worklet";
			if (finished) progress.value = withRepeat(withTiming(1, swing), -1, true);
		});
		return () => cancelAnimation(progress);
	}, [bounce, duration, name, progress]);
	return progress;
}

function useFrames(speciesId: SpeciesId, stage: number, wanted: boolean) {
	const frames = useSharedValue<PetFrameTable>([]);
	useEffect(() => {
		if (!wanted) return;
		let abandoned = false;
		loadFrames(speciesId, stage).then((table) => {
			if (!abandoned) frames.value = table;
		});
		return () => {
			abandoned = true;
		};
	}, [speciesId, stage, wanted, frames]);
	return frames;
}

const SHADOW = { cx: 90, ry: 14.5, fill: "black", fillOpacity: 0.1 };

function BouncingShadow({
	cy,
	progress,
}: {
	cy: number;
	progress: SharedValue<number>;
}) {
	const animatedProps = useAnimatedProps(() => ({
		rx: 61 + 5 * progress.value,
	}));
	return (
		<AnimatedEllipse
			{...SHADOW}
			cy={cy}
			rx={66}
			animatedProps={animatedProps}
		/>
	);
}

const shadowOf = (stage: number) => {
	if (stage < 4) return { cy: 170, rx: 61.5 };
	return stage === 4 ? { cy: 180, rx: 70 } : { cy: 184, rx: 80 };
};

/** Any creature of the game, with what it wears. */
export const PetSprite = memo(function SvgPetSprite({
	pet,
	size,
	bounce = false,
	willToggleBounce = false,
	shadow = false,
	animationConfig,
	style,
}: PetSpriteProps) {
	const {
		speciesId = SpeciesId.Anxious,
		stage = 1,
		headItemId,
		neckItemId,
	} = pet;
	const name = spriteName(speciesId, stage);
	const first = pathRecordLayers[`${name}-frame0`];
	const second = pathRecordLayers[`${name}-frame1`];
	const vivid = pet.isVivid ? pet.variant : undefined;
	const poses = useMemo(
		() =>
			first?.map((layer, i) => ({
				first: transformToVividColors(vivid, layer),
				second: transformToVividColors(vivid, second?.[i] ?? layer),
			})),
		[first, second, vivid],
	);

	const duration = durationOf(speciesId, stage, animationConfig);
	const progress = useBounce(bounce, duration, name);
	const frames = useFrames(speciesId, stage, bounce && !!first);
	const moving = bounce || willToggleBounce ? progress : undefined;

	const [measured, setMeasured] = useState(0);
	const worn = [
		{ type: ItemType.petNeck, itemId: neckItemId },
		{ type: ItemType.petHead, itemId: headItemId },
	];
	const measure =
		size === undefined && (headItemId || neckItemId)
			? ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
					setMeasured(Math.min(layout.width, layout.height))
			: undefined;
	const petSize = size ?? measured;

	if (!poses) return null;
	const side = size ?? "100%";
	const { cy, rx } = shadowOf(stage);
	return (
		<View
			onLayout={measure}
			style={[
				{
					position: "relative",
					alignItems: "center",
					justifyContent: "center",
				},
				{ width: side, height: side },
				style,
			]}
		>
			<Svg
				width={side}
				height={side}
				viewBox="0 0 200 200"
				style={{ overflow: "visible" }}
			>
				{shadow &&
					(bounce ? (
						<BouncingShadow cy={cy} progress={progress} />
					) : (
						<Ellipse {...SHADOW} cy={cy} rx={rx} />
					))}
				{poses.map((pose, index) => (
					<AnimateLayer
						// biome-ignore lint/suspicious/noArrayIndexKey: a drawing's layers never change places
						key={`${name}-${index}`}
						index={index}
						frames={frames}
						frameCount={frameCountOf(duration)}
						progress={moving}
						{...pose}
					/>
				))}
			</Svg>
			{petSize > 0 &&
				worn.map(
					({ type, itemId }) =>
						itemId && (
							<PetItemSprite
								key={`${type}-${name}-${itemId}`}
								{...{
									progress: moving,
									petSize,
									type,
									speciesId,
									stage,
									itemId,
								}}
							/>
						),
				)}
		</View>
	);
});

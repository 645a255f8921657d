import { useEffect, useRef } from "react";
import { View, type ViewStyle } from "react-native";
import {
	cancelAnimation,
	Easing,
	type SharedValue,
	useAnimatedProps,
	useDerivedValue,
	useSharedValue,
	withRepeat,
	withTiming,
} from "react-native-reanimated";
import Svg, { Ellipse } from "react-native-svg";
import { OVERHANG } from "#/art/creatures/creature";
import type { SpriteLayer } from "#/art/draw";
import { pathRecordLayers, spriteName } from "#/art/sprites/creatureLayers";
import { durationOf, frameCountOf } from "#/art/sprites/durations";
import type { PetFrameTable } from "#/art/sprites/tween";
import { type ItemId, ItemType } from "#/data/itemIds";
import type { SpeciesId } from "#/data/species";
import { AnimatedEllipse, AnimateLayer, StillLayers } from "./AnimateLayer";
import { loadFrames } from "./frames";
import { PetItemSprite } from "./PetItemSprite";

interface Swing {
	frames: SharedValue<PetFrameTable>;
	/** From 0, the pose in which the creature stands still, to 1. */
	pose: SharedValue<number>;
}

interface StillDrawingProps {
	speciesId: SpeciesId;
	stage: number;
	layers: readonly SpriteLayer[];
	side: number | "100%";
	/** The side in points, 0 until it is known. */
	petSize: number;
	shadow: boolean;
	headItemId?: ItemId | null | "";
	neckItemId?: ItemId | null | "";
}

/** Moves the creature once its frames are there, from the pose in which it stands. */
function useSwing(
	speciesId: SpeciesId,
	stage: number,
	bounce: boolean,
	duration: number,
): Swing {
	const frames = useSharedValue<PetFrameTable>([]);
	const held = useRef<PetFrameTable>(undefined);
	const progress = useSharedValue(0);
	useEffect(() => {
		if (!bounce) return;
		let abandoned = false;
		loadFrames(speciesId, stage).then((table) => {
			if (abandoned) return;
			if (held.current !== table) frames.value = table;
			held.current = table;
			const swing = { duration, easing: Easing.linear };
			progress.value = withTiming(1, swing, (finished) => {
				"worklet";
				if (finished) {
					progress.value = withRepeat(withTiming(0, swing), -1, true);
				}
			});
		});
		return () => {
			abandoned = true;
			cancelAnimation(progress);
		};
	}, [speciesId, stage, bounce, duration, frames, progress]);

	// Body, shadow and hat change together, and only when the next frame is due:
	// screens draw about twice as often.
	const last = frameCountOf(durationOf(speciesId, stage)) - 1;
	// A busy browser's first frame bears a time before the start, and leads below 0.
	const pose = useDerivedValue(
		() => Math.round(Math.max(0, progress.value) * last) / last,
	);
	return { frames, pose };
}

const SHADOW = { cx: 90, ry: 14.5, fill: "black", fillOpacity: 0.1 };

const shadowOf = (stage: number) => {
	if (stage < 4) return { cy: 170, rx: 61.5 };
	return stage === 4 ? { cy: 180, rx: 70 } : { cy: 184, rx: 80 };
};

function BouncingShadow(props: { cy: number; pose: SharedValue<number> }) {
	const { cy, pose } = props;
	const animatedProps = useAnimatedProps(() => ({ rx: 61 + 5 * pose.value }));
	return (
		<AnimatedEllipse
			{...SHADOW}
			cy={cy}
			rx={61}
			animatedProps={animatedProps}
		/>
	);
}

const MARGIN = OVERHANG / 200;
const VIEW_BOX = `${-OVERHANG} ${-OVERHANG} ${200 + 2 * OVERHANG} ${200 + 2 * OVERHANG}`;

/** Phones cut a drawing off at its canvas, so that is larger than the creature's square. */
function canvasAround(side: number | "100%"): ViewStyle {
	const part = (share: number) =>
		side === "100%" ? (`${100 * share}%` as const) : side * share;
	return {
		height: part(1 + 2 * MARGIN),
		margin: part(-MARGIN),
		width: part(1 + 2 * MARGIN),
	};
}

/** A creature on its shadow, with what it wears. */
export function StillDrawing({
	speciesId,
	stage,
	layers,
	side,
	petSize,
	shadow,
	headItemId,
	neckItemId,
	bounce,
	swing,
}: StillDrawingProps & { bounce?: boolean; swing?: Swing }) {
	const second = swing
		? pathRecordLayers[`${spriteName(speciesId, stage)}-frame1`]
		: undefined;
	const worn = [
		{ type: ItemType.petNeck, itemId: neckItemId },
		{ type: ItemType.petHead, itemId: headItemId },
	];
	return (
		<>
			<View pointerEvents="none" style={canvasAround(side)}>
				<Svg width="100%" height="100%" viewBox={VIEW_BOX}>
					{shadow &&
						(swing && bounce ? (
							<BouncingShadow cy={shadowOf(stage).cy} pose={swing.pose} />
						) : (
							<Ellipse {...SHADOW} {...shadowOf(stage)} />
						))}
					{swing ? (
						layers.map((first, index) => (
							<AnimateLayer
								// biome-ignore lint/suspicious/noArrayIndexKey: a drawing's layers never change places
								key={index}
								second={second?.[index] ?? first}
								{...{ ...swing, index, first }}
							/>
						))
					) : (
						<StillLayers layers={layers} />
					)}
				</Svg>
			</View>
			{petSize > 0 && (headItemId || neckItemId) && (
				// The drawing stays in the middle of a box that isn't square.
				<View style={{ position: "absolute", width: petSize, height: petSize }}>
					{worn.map(
						({ type, itemId }) =>
							itemId && (
								<PetItemSprite
									key={`${type}-${itemId}`}
									progress={swing?.pose}
									{...{ petSize, type, speciesId, stage, itemId }}
								/>
							),
					)}
				</View>
			)}
		</>
	);
}

/** Like `StillDrawing`, and animated. */
export function MovingDrawing({
	duration,
	...rest
}: StillDrawingProps & { bounce: boolean; duration: number }) {
	const { speciesId, stage, bounce } = rest;
	const swing = useSwing(speciesId, stage, bounce, duration);
	return <StillDrawing {...rest} swing={swing} />;
}

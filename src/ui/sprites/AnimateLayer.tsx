import { type ComponentType, memo, type PropsWithChildren } from "react";
import Animated, {
	type SharedValue,
	useAnimatedProps,
} from "react-native-reanimated";
import {
	Circle,
	Defs,
	Ellipse,
	G,
	LinearGradient,
	Path,
	RadialGradient,
	Rect,
	Stop,
} from "react-native-svg";
import type { SpriteLayer } from "../art/draw";
import { layerMoves, type PetFrameTable } from "./tween";

const ELEMENTS: Record<string, ComponentType<object>> = {
	path: Path,
	ellipse: Ellipse,
	circle: Circle,
	rect: Rect,
	g: G,
	defs: Defs,
	linearGradient: LinearGradient,
	radialGradient: RadialGradient,
	stop: Stop,
};

export const AnimatedPath = Animated.createAnimatedComponent(Path);
export const AnimatedEllipse = Animated.createAnimatedComponent(Ellipse);
export const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const ANIMATED: Record<string, ComponentType<{ animatedProps: object }>> = {
	path: AnimatedPath,
	ellipse: AnimatedEllipse,
	circle: AnimatedCircle,
};

/** Plain elements all the way down: on phones a gradient reads its stops right from its children. */
const drawn = ({ tagName, props, children }: SpriteLayer, key: number) => {
	const Element = ELEMENTS[tagName] as ComponentType<PropsWithChildren>;
	return (
		Element && (
			<Element key={key} {...props}>
				{children?.map(drawn)}
			</Element>
		)
	);
};

/** A whole drawing that stands still, inside a canvas. */
export function StillLayers({ layers }: { layers: readonly SpriteLayer[] }) {
	return layers.map(drawn);
}

interface MovingLayerProps {
	index: number;
	frames: SharedValue<PetFrameTable>;
	frameCount: number;
	progress: SharedValue<number>;
	layer: SpriteLayer;
}

function MovingLayer({
	index,
	frames,
	frameCount,
	progress,
	layer,
}: MovingLayerProps) {
	const Element = ANIMATED[layer.tagName] as (typeof ANIMATED)[string];
	const props: object = layer.props;
	const animatedProps = useAnimatedProps((): object => {
		const own = frames.value[index];
		if (!own || own.length === 0) return props;
		const wanted = Math.round(progress.value * (frameCount - 1));
		return own[Math.max(0, Math.min(wanted, own.length - 1))] ?? props;
	});
	return <Element {...props} animatedProps={animatedProps} />;
}

export interface AnimateLayerProps {
	index: number;
	frames?: SharedValue<PetFrameTable>;
	frameCount: number;
	progress?: SharedValue<number>;
	first: SpriteLayer;
	second: SpriteLayer;
}

/** A layer that follows the progress through its frames, if it has any way to go. */
export const AnimateLayer = memo(
	({ first, second, frames, progress, ...rest }: AnimateLayerProps) =>
		frames &&
		progress &&
		first.tagName in ANIMATED &&
		layerMoves(first, second) ? (
			<MovingLayer
				{...rest}
				layer={first}
				frames={frames}
				progress={progress}
			/>
		) : (
			<StillLayers layers={[first]} />
		),
);

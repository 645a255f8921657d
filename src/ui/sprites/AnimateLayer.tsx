import { type ComponentType, memo, type PropsWithChildren } from "react";
import Animated, {
	type SharedValue,
	useAnimatedProps,
} from "react-native-reanimated";
import { Circle, Ellipse, Path } from "react-native-svg";
import type { SpriteLayer } from "#/art/draw";
import { layerMoves, type PetFrameTable } from "#/art/sprites/tween";
import { vectorElements } from "#/platform/vectorElements";

const AnimatedPath = Animated.createAnimatedComponent(Path);
export const AnimatedEllipse = Animated.createAnimatedComponent(Ellipse);
export const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const ANIMATED: Record<string, ComponentType<{ animatedProps: object }>> = {
	path: AnimatedPath,
	ellipse: AnimatedEllipse,
	circle: AnimatedCircle,
};

/** Plain elements all the way down: on phones a gradient reads its stops right from its children. */
const drawn = ({ tagName, props, children }: SpriteLayer, key: number) => {
	const Element = vectorElements[tagName] as ComponentType<PropsWithChildren>;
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

interface AnimateLayerProps {
	index: number;
	frames: SharedValue<PetFrameTable>;
	/** From 0, the first pose, to 1. */
	pose: SharedValue<number>;
	first: SpriteLayer;
	second: SpriteLayer;
}

function MovingLayer({ index, frames, pose, first }: AnimateLayerProps) {
	const Element = ANIMATED[first.tagName] as (typeof ANIMATED)[string];
	const props: object = first.props;
	const animatedProps = useAnimatedProps((): object => {
		const own = frames.value[index];
		return own?.[Math.round(pose.value * (own.length - 1))] ?? {};
	});
	return <Element {...props} animatedProps={animatedProps} />;
}

/** A layer that follows the pose through its frames, if it has any way to go. */
export const AnimateLayer = memo((props: AnimateLayerProps) =>
	props.first.tagName in ANIMATED && layerMoves(props.first, props.second) ? (
		<MovingLayer {...props} />
	) : (
		<StillLayers layers={[props.first]} />
	),
);

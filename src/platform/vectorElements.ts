import type { ComponentType } from "react";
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

/** What draws each element of layered vector art inside a canvas. */
export const vectorElements: Record<string, ComponentType<object> | string> = {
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

import type { ComponentType } from "react";
import type { SvgProps } from "react-native-svg";
import type { Drawing } from "#/art/things/marks";
import {
	batteries,
	selfCareCase,
	sleeps,
	thumbsDown,
	thumbsUp,
} from "#/art/things/selfCare";
import { Canvas } from "./Canvas";

const picture =
	(drawing: Drawing): ComponentType<SvgProps> =>
	(props) => <Canvas drawing={drawing} {...props} />;

/** By energy level, from empty (0) to full (4). */
export const batteryIcons = batteries.map(picture);
/** By sleep quality, from the worst night (0) to the best (4). */
export const sleepIcons = sleeps.map(picture);
export const SvgThumbsUp = picture(thumbsUp);
export const SvgThumbsDown = picture(thumbsDown);
export const SvgSelfCareIcon = picture(selfCareCase);

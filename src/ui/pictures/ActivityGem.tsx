/*
 * Looks up the activity's drawing and passes it to `Canvas` together with the caller's svg props.
 */
import type { SvgProps } from "react-native-svg";
import { gems } from "#/art/things/gems";
import type { ActivityType } from "#/data/ids";
import { Canvas } from "./Canvas";

/** The cut gem of an activity. */
export function ActivityGem({
	activity,
	...rest
}: SvgProps & { activity: ActivityType }) {
	return <Canvas drawing={gems[activity]} {...rest} />;
}

/*
 * Draws a glossy round badge from plain vector shapes, so that it needs no image file.
 */
import { View } from "react-native";
import Svg, { Circle, Ellipse, Path } from "react-native-svg";
import { egoColor, egoSecondaryColor } from "#/ui/theme";
import { tw } from "#/ui/tw";

/** A round "i": what an explanation shows when it has no picture of its own. */
export function InfoPicture() {
	// Both discs touch at the top, but the front one ends at 94 and the back one at 100, which
	// leaves a crescent 6 deep as a lower rim.
	return (
		<View style={[tw("rounded-full shadow-2xl"), { marginBottom: 24 }]}>
			<Svg width={100} height={100} viewBox="0 0 100 100">
				<Circle cx={50} cy={50} r={50} fill={egoSecondaryColor} />
				<Circle cx={50} cy={47} r={47} fill={egoColor} />
				<Ellipse
					cx={32}
					cy={20}
					rx={13}
					ry={7}
					fill="white"
					fillOpacity={0.45}
					transform="rotate(-32 32 20)"
				/>
				<Circle cx={50} cy={27} r={7.5} fill="white" />
				<Path
					d="M41 41h12q4 0 4 4v23h3q4 0 4 4t-4 4H41q-4 0-4-4t4-4h4V49h-4q-4 0-4-4t4-4z"
					fill="white"
				/>
			</Svg>
		</View>
	);
}

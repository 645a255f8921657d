/*
 * Draws a sky gradient and five bands of hills in a box of 393 by 852 units, which is stretched
 * without keeping its proportions. Each band is closed from the end of its upper edge down to the
 * bottom and back to the left, so a later band covers the lower part of those before it.
 */
import { useId } from "react";
import { StyleSheet } from "react-native";
import Svg, { Defs, LinearGradient, Path, Rect, Stop } from "react-native-svg";

/** From back to front: the colour and the upper edge of each band. */
const bands = [
	["#2D1F3F", "M0 590C50 556 96 560 146 586S250 622 300 588 366 560 393 572"],
	["#52254C", "M0 640C44 664 92 664 140 640S236 616 286 644 360 668 393 648"],
	["#7D284E", "M0 706C56 676 104 682 156 704S256 728 306 702 368 686 393 696"],
	["#A63045", "M0 750C48 772 100 774 150 754S244 732 294 754 364 774 393 760"],
	["#D30E49", "M0 812C52 790 102 792 152 808S252 826 302 808 368 794 393 802"],
];

/** Night falling on red hills, stretched over its parent. */
export function DuskBackground() {
	// The gradient is looked up by id, so each instance needs its own.
	const sky = useId();
	return (
		<Svg
			width="100%"
			height="100%"
			viewBox="0 0 393 852"
			preserveAspectRatio="none"
			style={StyleSheet.absoluteFill}
		>
			<Defs>
				<LinearGradient id={sky} x1="0" y1="0" x2="0" y2="1">
					<Stop offset={0} stopColor="#536383" />
					<Stop offset={1} stopColor="#0A000E" />
				</LinearGradient>
			</Defs>
			<Rect width={393} height={852} fill={`url(#${sky})`} />
			{bands.map(([fill, edge]) => (
				<Path key={fill} d={`${edge}V852H0Z`} fill={fill} />
			))}
		</Svg>
	);
}

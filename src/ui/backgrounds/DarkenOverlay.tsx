import { memo, useId } from "react";
import { View } from "react-native";
import Svg, { Defs, LinearGradient, Rect, Stop } from "react-native-svg";
import { skevTheme } from "../theme";

interface DarkenOverlayProps {
	/** Fades into the page colour of the Skev theme. */
	solidBottom?: boolean;
	darkHeader?: boolean;
	extraDark?: boolean;
	white?: boolean;
}

const stopsOf = ({
	solidBottom,
	darkHeader,
	extraDark,
}: DarkenOverlayProps) => {
	if (solidBottom) return { 0.1: 0.2, 0.5: 1 };
	if (darkHeader) return { 0: 0.8, 0.4: 0.15, 0.7: extraDark ? 0.7 : 0.3 };
	return { 0: 0, 0.7: extraDark ? 0.7 : 0.5 };
};

/** Makes what lies over a landscape readable. */
export const DarkenOverlay = memo(function DarkenOverlay(
	props: DarkenOverlayProps,
) {
	const id = useId();
	const colour = props.solidBottom
		? skevTheme.pageBg
		: props.white
			? "white"
			: "black";
	const stops = Object.entries(stopsOf(props)).sort(
		([a], [b]) => Number(a) - Number(b),
	);
	return (
		<View
			pointerEvents="none"
			style={{
				position: "absolute",
				width: "100%",
				height: "100%",
				zIndex: props.solidBottom ? -99 : -2,
			}}
		>
			<Svg
				width="100%"
				height="100%"
				viewBox="0 0 390 671"
				preserveAspectRatio="none"
			>
				<Defs>
					<LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
						{stops.map(([offset, opacity]) => (
							<Stop
								key={offset}
								offset={offset}
								stopColor={colour}
								stopOpacity={opacity}
							/>
						))}
					</LinearGradient>
				</Defs>
				<Rect width="390" height="671" fill={`url(#${id})`} />
			</Svg>
		</View>
	);
});

import type { ReactNode } from "react";
import { View } from "react-native";
import Svg, { Path, type SvgProps } from "react-native-svg";
import { secondaryColors } from "../theme";
import { Surface } from "./Surface";

/** A block whose upper edge is a wave. Callers stretch it to their own size. */
export function SvgWaveRect({
	fill = secondaryColors[400],
	...rest
}: SvgProps) {
	return (
		<Svg width={24} height={24} viewBox="0 0 287 169" {...rest}>
			<Path
				d="M0 8.45C24 3 48 0 73 0c46 0 92 19.5 138.5 19.5C238 19.5 263 14 287 8.45V169H0Z"
				fill={fill}
			/>
		</Svg>
	);
}

type WaveBoxProps = {
	topChildren?: ReactNode;
	/** Lies over the wave. */
	botChildren?: ReactNode;
	waveHeight?: number;
	bgHeight?: number;
	bgColor?: string;
	waveColor?: string;
};

/** A panel with a wave in its lower part, drawn into its parent. */
export function WaveBox({
	topChildren,
	botChildren,
	waveHeight = 300,
	bgHeight = 400,
	bgColor = secondaryColors[500],
	waveColor,
}: WaveBoxProps) {
	const atBottom = {
		bottom: 0,
		left: 0,
		position: "absolute",
		width: "100%",
	} as const;
	return (
		<>
			<View
				style={{
					...atBottom,
					backgroundColor: bgColor,
					borderRadius: 24,
					height: bgHeight,
					zIndex: -2,
				}}
			/>
			<SvgWaveRect
				fill={waveColor}
				width="100%"
				height={waveHeight}
				preserveAspectRatio="none"
				style={{
					...atBottom,
					borderBottomLeftRadius: 24,
					borderBottomRightRadius: 24,
					zIndex: -1,
				}}
			/>
			{topChildren}
			<Surface
				ground={waveColor ?? secondaryColors[400]}
				style={{ height: waveHeight, width: "100%" }}
			>
				{botChildren}
			</Surface>
		</>
	);
}

/*
 * Draws a gauge from two dashed circles, a faint full track and a colored part, with a needle
 * turned by the same share.
 */
import Svg, { Circle, G, Path } from "react-native-svg";
import { primaryColors, useThemeContext } from "#/ui/theme";

const STROKE = 15;
/**
 * 0.45 of a circle is 162 degrees, so from its start at -172 the arc ends at -10, almost level on
 * both sides.
 */
const SHARE_OF_CIRCLE = 0.45;
/**
 * Degrees to either side of upright: percent 0 gives -77, 0.5 gives 0 and 1 gives 77.
 */
const SWING = 77;

/** A dial with a needle; `percent` 1 fills it. Only the upper part of its square is drawn. */
export function Gauge(props: {
	size: number;
	percent: number;
	progressColor: string;
}) {
	const { size, percent } = props;
	const { textColor } = useThemeContext();
	const middle = size / 2;
	// Half the stroke lies outside the radius, so at size 100 a radius of 42.5 just touches the
	// edge.
	const r = (size - STROKE) / 2;
	const around = 2 * Math.PI * r;
	const arc = (share: number) => ({
		cx: middle,
		cy: middle,
		r,
		fill: "none",
		strokeWidth: STROKE,
		strokeDasharray: [around * SHARE_OF_CIRCLE * share, around],
		transform: `rotate(-172 ${middle} ${middle})`,
	});
	const pivot = size * 0.7 - 8;
	return (
		<Svg width={size} height={pivot + 6} aria-hidden>
			<Circle {...arc(1)} stroke={primaryColors[600]} strokeOpacity={0.2} />
			{percent > 0 && <Circle {...arc(percent)} stroke={props.progressColor} />}
			<G
				transform={`translate(${middle} ${pivot}) rotate(${(2 * percent - 1) * SWING})`}
			>
				<Path d={`M-3 0L-0.8 ${-size * 0.44}h1.6L3 0Z`} fill={textColor} />
				<Circle r={4} fill={textColor} />
				<Circle r={1.6} fill={props.progressColor} />
			</G>
		</Svg>
	);
}

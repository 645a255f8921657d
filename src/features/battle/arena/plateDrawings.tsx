/*
 * Draws two slanted plates and a golden crown as SVG. Both plate exports hand a pair of outlines
 * to one shared Plate, which fills the first with the caller's colour and, unless plain is set,
 * lays the second over it in a fixed dark tone.
 */
import { useId } from "react";
import Svg, {
	Circle,
	Defs,
	G,
	LinearGradient,
	Path,
	Stop,
	type SvgProps,
} from "react-native-svg";

const DARK = "#23233B";

/**
 * The colour that SvgProps allows is taken out so that a string can be required instead.
 */
type PlateProps = Omit<SvgProps, "color"> & {
	color: string;
	/** The coloured shape alone. */
	plain?: boolean;
};

/**
 * The outlines are written for a 161 by 43 box and stretch to fill the parent, which must
 * therefore have a size. The remaining props are spread last, so a caller can override the width
 * or height.
 */
function Plate(props: PlateProps & { shape: string; darkShape: string }) {
	const { color, plain, shape, darkShape, ...rest } = props;
	return (
		<Svg
			width="100%"
			height="100%"
			viewBox="0 0 161 43"
			preserveAspectRatio="none"
			aria-hidden
			{...rest}
		>
			<Path d={shape} fill={color} />
			{!plain && <Path d={darkShape} fill={DARK} />}
		</Svg>
	);
}

export const SvgNamePlate = (props: PlateProps) => (
	<Plate
		{...props}
		shape="M0 0H161L138.902 43H0Z"
		darkShape="M0 0H153L132 43H0Z"
	/>
);

/**
 * The slant is on the left here. The dark shape starts about 7 points further in at the top and 8
 * at the bottom, which leaves a coloured strip along the slant.
 */
export const SvgReverseNamePlate = (props: PlateProps) => (
	<Plate {...props} shape="M22.098 0H161V43H0Z" darkShape="M29 0H161V43H8Z" />
);

export function SvgGoldenBattleCrown({ size = 40 }: { size?: number }) {
	// On the web, ids are shared by the whole page, so each crown needs its own to find its own
	// gradient.
	const gold = useId();
	return (
		<Svg width={size} height={size} viewBox="0 0 27 20" aria-hidden>
			<Defs>
				<LinearGradient
					id={gold}
					x1="0"
					y1="0"
					x2="0"
					y2="20"
					gradientUnits="userSpaceOnUse"
				>
					<Stop offset={0} stopColor="#FFE29A" />
					<Stop offset={1} stopColor="#E6C168" />
				</LinearGradient>
			</Defs>
			<G fill={`url(#${gold})`}>
				<Path d="M2 7L8.5 11.5L13.5 4L18.5 11.5L25 7L22.6 18.8Q22.3 20 21 20H6Q4.7 20 4.4 18.8Z" />
				<Circle cx={2} cy={5.5} r={1.8} />
				<Circle cx={13.5} cy={2.4} r={2.4} />
				<Circle cx={25} cy={5.5} r={1.8} />
			</G>
			<G fill="#7A5A1E">
				<Circle cx={8.3} cy={16} r={1.2} />
				<Path d="M13.5 12.6L15.4 15.4L13.5 18.2L11.6 15.4Z" />
				<Circle cx={18.7} cy={16} r={1.2} />
			</G>
		</Svg>
	);
}

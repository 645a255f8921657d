import Svg, { Ellipse, Path, type SvgProps } from "react-native-svg";

export function SvgPlantGround(props: SvgProps) {
	return (
		<Svg viewBox="0 0 130 30" {...props}>
			<Ellipse cx={65} cy={16} rx={52} ry={12} fill="#6B5046" />
			<Ellipse cx={65} cy={13} rx={50} ry={10} fill="#8B6B5C" />
		</Svg>
	);
}

export function SvgKite(props: SvgProps) {
	return (
		<Svg viewBox="0 0 100 100" {...props}>
			<Path d="M50 6 84 42 50 84 16 42Z" fill="#8D97E4" />
			<Path d="M50 6 84 42H50Z" fill="#F3AD37" />
			<Path d="M16 42H50V84Z" fill="#EF7B77" />
		</Svg>
	);
}

export function SvgLetter(props: SvgProps) {
	return (
		<Svg viewBox="0 0 100 100" {...props}>
			<Path d="M10 40 50 16 90 40V86H10Z" fill="#FBF1DC" />
			<Path d="M10 86 50 56 90 86Z" fill="#E9D9B8" />
		</Svg>
	);
}

export function SvgNest(props: SvgProps) {
	return (
		<Svg viewBox="0 0 100 100" {...props}>
			<Ellipse cx={50} cy={66} rx={40} ry={20} fill="#A9825A" />
			<Ellipse cx={50} cy={60} rx={34} ry={12} fill="#7C5B3B" />
		</Svg>
	);
}

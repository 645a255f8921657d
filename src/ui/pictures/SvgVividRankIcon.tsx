import Svg, { Path, type SvgProps } from "react-native-svg";

/** The cut gem that stands for a vivid's rank. */
export function SvgVividRankIcon({ fill = "#fff", ...rest }: SvgProps) {
	return (
		<Svg width={24} height={24} viewBox="0 0 100 100" aria-hidden {...rest}>
			<Path d="M50 13L66 37H34ZM33 43H67L50 92Z" fill={fill} />
			<Path
				d="M24 12H44L28 35 4 37ZM76 12H56L72 35 96 37ZM4 43H27L42 87ZM96 43H73L58 87Z"
				fill={fill}
				fillOpacity={0.8}
			/>
		</Svg>
	);
}

/*
 * Draws a one-path glyph in a fixed coordinate space; the colour goes to the path, everything else
 * to the `Svg`, where it can override `viewBox`.
 */
import Svg, { Path, type SvgProps } from "react-native-svg";

export function SvgTikTok({ fill, ...rest }: SvgProps) {
	return (
		<Svg viewBox="0 0 2859 3333" {...rest}>
			<Path
				fill={fill}
				fillRule="evenodd"
				clipRule="evenodd"
				d="M2081 0c55 473 319 755 778 785v532c-266 26-499-61-770-225v995c0 1264-1378 1659-1932 753-356-583-138-1606 1004-1647v561c-87 14-180 36-265 65-254 86-398 247-358 531 77 544 1075 705 992-358V1h551z"
			/>
		</Svg>
	);
}

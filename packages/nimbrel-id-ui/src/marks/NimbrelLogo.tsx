/*
 * Draws the logo on a square of 1000 units, which `size` scales as a whole. Later shapes cover
 * earlier ones, so their order matters.
 */
import { useId } from "react";
import Svg, { Circle, ClipPath, Defs, G, Path } from "react-native-svg";

/**
 * Reaches down to y = 1040, below the square, so the disc's clip cuts it and its flat lower edge
 * never shows.
 */
const HEAD =
	"M170 1040C160 830 170 650 235 515C205 430 205 325 245 240C325 260 390 305 430 365C480 353 530 353 580 367C625 310 690 268 770 252C805 335 800 440 770 525C835 660 842 830 830 1040Z";
/**
 * Starts at the same point as `HEAD` and must be painted after it.
 */
const SHADE = "M170 1040C162 890 165 770 190 660C225 820 330 940 540 1040Z";

/** A Nimbrel that looks up out of a disc. */
export function NimbrelLogo({ size }: { size: number }) {
	// React's ids hold signs that a `url(#…)` can't.
	const clip = `nimbrel-logo-${useId().replace(/\W/g, "")}`;
	return (
		<Svg width={size} height={size} viewBox="0 0 1000 1000">
			<Defs>
				<ClipPath id={clip}>
					<Circle cx={500} cy={500} r={500} />
				</ClipPath>
			</Defs>
			<Circle cx={500} cy={500} r={500} fill="#DCE8FE" />
			<G clipPath={`url(#${clip})`}>
				<Path d={HEAD} fill="#000" />
				<Path d={SHADE} fill="#3E3E60" />
				<Circle cx={500} cy={605} r={165} fill="#fff" />
				<Circle cx={532} cy={572} r={86} fill="#000" />
			</G>
		</Svg>
	);
}

import { useId } from "react";
import Svg, { Circle, ClipPath, Defs, G, Path } from "react-native-svg";

const HEAD =
	"M110 1040C100 800 110 600 190 450C160 360 160 250 205 165C300 185 375 235 420 295C475 283 535 283 590 297C640 235 715 190 805 175C845 265 840 375 805 460C880 610 890 800 880 1040Z";
const SHADE = "M110 1040C100 860 105 720 135 600C170 790 290 930 520 1040Z";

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
				<Circle cx={500} cy={570} r={180} fill="#fff" />
				<Circle cx={535} cy={535} r={92} fill="#000" />
			</G>
		</Svg>
	);
}

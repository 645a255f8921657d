import Svg, { Path, type SvgProps } from "react-native-svg";
import { LoveLang } from "#/data/elements";

/** Outlines of one colour; what lies inside another outline is cut out of it. */
const outlines: Record<LoveLang, string> = {
	// A present with its bow.
	[LoveLang.gifts]:
		"M10 34Q10 29 15 29H85Q90 29 90 34V46Q90 50 86 50H55V29H45V50H14Q10 50 10 46ZM15 56H45V92H21Q15 92 15 86ZM55 56H85V86Q85 92 79 92H55ZM48 26C44 8 28 2 23 10 18 19 32 26 48 26ZM52 26C56 8 72 2 77 10 82 19 68 26 52 26Z",
	// A hand held out, with a heart on its palm.
	[LoveLang.touch]:
		"M22 54V24A6 6 0 0 1 34 24V46H36V13A6 6 0 0 1 48 13V44H50V10A6 6 0 0 1 62 10V46H64V20A6 6 0 0 1 76 20V62L82 53A7 7 0 0 1 94 60L79 84C74 92 66 96 54 96H46C32 96 22 86 22 72ZM50 84C56 79 67 72 67 63 67 56 58 53 50 60 42 53 33 56 33 63 33 72 44 79 50 84Z",
	// An hourglass.
	[LoveLang.time]:
		"M22 6H78Q83 6 83 11T78 16H76C76 36 62 42 58 50 62 58 76 64 76 84H78Q83 84 83 89T78 94H22Q17 94 17 89T22 84H24C24 64 38 58 42 50 38 42 24 36 24 16H22Q17 16 17 11T22 6ZM33 84H67C66 74 57 71 50 64 43 71 34 74 33 84Z",
	// Something kind, said out loud.
	[LoveLang.words]:
		"M20 12H80Q94 12 94 26V58Q94 72 80 72H54L32 91Q27 95 27 88V72H20Q6 72 6 58V26Q6 12 20 12ZM50 62C57 56 70 48 70 37 70 27 58 24 50 32 42 24 30 27 30 37 30 48 43 56 50 62Z",
	// A plaster for a small hurt.
	[LoveLang.service]:
		"M61 9Q75-3 88 10T90 39L39 91Q25 103 12 90T10 61ZM50 26L26 50 50 74 74 50ZM50 34.5a3.5 3.5 0 1 0 .01 0ZM38 46.5a3.5 3.5 0 1 0 .01 0ZM62 46.5a3.5 3.5 0 1 0 .01 0ZM50 58.5a3.5 3.5 0 1 0 .01 0Z",
};

/** What a creature likes best, as an icon of one colour. */
export function LoveLangIcon({
	loveLang,
	fill = "#979088",
	...rest
}: SvgProps & { loveLang: LoveLang }) {
	return (
		<Svg width={24} height={24} viewBox="0 0 100 100" {...rest}>
			<Path d={outlines[loveLang]} fill={fill} fillRule="evenodd" />
		</Svg>
	);
}

/*
 * Holds the icons of the care actions as single paths in a box of 100 by 100. Each icon hands its
 * path and defaults to Outline, which sends the fill to the path and the remaining props to the
 * Svg. Callers' props are spread last, so a tint or size from outside wins over the defaults.
 */
import Svg, { Path, type SvgProps } from "react-native-svg";

/** An icon of one colour; what lies inside another outline is cut out of it. */
function Outline({ d, fill, ...rest }: SvgProps & { d: string }) {
	// Under the evenodd rule a spot inside two outlines is left empty, and one inside three is
	// filled again. The direction in which an outline is drawn does not matter. The rest comes
	// after width, height and viewBox, so it can replace them.
	return (
		<Svg width={24} height={24} viewBox="0 0 100 100" {...rest}>
			<Path d={d} fill={fill} fillRule="evenodd" />
		</Svg>
	);
}

/**
 * The colour of icons that are drawn without a fill; the care row and the pet menu pass the pet's
 * tint instead.
 */
const GREY = "#979088";

/** A top hat with its band. */
export const SvgDressIcon = (props: SvgProps) => (
	<Outline
		d="M22 22Q21 13 30 12 50 9 70 12 79 13 78 22L74 53Q50 59 26 53ZM27 60Q50 66 73 60L72 68Q50 74 28 68ZM21 67L21 73Q50 82 79 73L79 67Q86 63 92 63 98 64 96 71 90 90 50 90T4 71Q2 64 8 63 14 63 21 67Z"
		fill={GREY}
		{...props}
	/>
);

/** An apple with its leaf. */
export const SvgFeedIcon = (props: SvgProps) => (
	<Outline
		d="M50 33C62 23 89 25 89 54 89 76 74 95 62 95 56 95 54 92 50 92S44 95 38 95C26 95 11 76 11 54 11 25 38 23 50 33ZM22 56Q22 60 26 60T29 55Q29 46 35 44 39 42 37 38T30 37Q22 42 22 56ZM52 25C51 12 60 4 74 5 75 17 66 26 52 25ZM44 25Q43 18 38 14 36 11 39 9T44 10Q49 16 49 27Z"
		fill={GREY}
		{...props}
	/>
);

/** A snapshot of someone laughing. */
export const SvgMemeIcon = (props: SvgProps) => (
	<Outline
		d="M24 8H76Q90 8 90 22V78Q90 92 76 92H24Q10 92 10 78V22Q10 8 24 8ZM25 36Q34 19 43 36 44 41 39 40 34 33 29 40 24 41 25 36ZM57 36Q66 19 75 36 76 41 71 40 66 33 61 40 56 41 57 36ZM33 48H67Q70 48 69 52C66 71 34 71 31 52Q30 48 33 48ZM28 76H72A3.5 3.5 0 0 1 72 83H28A3.5 3.5 0 0 1 28 76Z"
		{...props}
	/>
);

/** A small creature rising out of a ring. */
export const SvgSummonIcon = (props: SvgProps) => (
	<Outline
		d="M26 72V42C26 8 74 8 74 42V72Q50 81 26 72ZM41 34A5 7 0 1 0 41.01 34ZM59 34A5 7 0 1 0 59.01 34ZM20 60V67C2 76 26 85 50 85S98 76 80 67V60C112 72 90 94 50 94S-12 72 20 60ZM87 6L90 15 99 18 90 21 87 30 84 21 75 18 84 15ZM12 22L14 28 20 30 14 32 12 38 10 32 4 30 10 28Z"
		fill={GREY}
		{...props}
	/>
);

/** A magnifying glass with a glint. */
export const SvgFindIcon = (props: SvgProps) => (
	<Outline
		d="M42 7A35 35 0 1 0 42.01 7ZM42 18A24 24 0 1 0 42.01 18ZM26 42Q26 28 40 26A3 3 0 0 1 41 32Q32 34 32 42A3 3 0 0 1 26 42ZM76 64L92 80A8.5 8.5 0 0 1 80 92L64 76Q71 71 76 64Z"
		fill="#000"
		{...props}
	/>
);

/**
 * Three four-pointed stars, 72, 40 and 28 units wide. The default size is 20 here instead of
 * Outline's 24, which makes the largest star 14.4 wide.
 */
export const SvgSparklesIcon = (props: SvgProps) => (
	<Outline
		d="M38 22Q43 53 74 58 43 63 38 94 33 63 2 58 33 53 38 22ZM76 4Q79 21 96 24 79 27 76 44 73 27 56 24 73 21 76 4ZM82 66Q84 78 96 80 84 82 82 94 80 82 68 80 80 78 82 66Z"
		fill={GREY}
		width={20}
		height={20}
		{...props}
	/>
);

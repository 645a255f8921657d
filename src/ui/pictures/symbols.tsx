/*
 * Icons are drawn as plain paths and ellipses inside one shared frame, which passes size and other
 * props on to the Svg. The flat icons carry their colours on each path, while the two glows fade
 * out through a radial gradient. Those need an id of their own for each instance, made by a hook,
 * so that every glow finds its own gradient.
 */
import { type ReactNode, useId } from "react";
import Svg, {
	Circle,
	ClipPath,
	Defs,
	Ellipse,
	G,
	Path,
	RadialGradient,
	Stop,
	type SvgProps,
} from "react-native-svg";

/**
 * Props follow the defaults, so a caller's size wins, and so does the view box of an icon that
 * isn't drawn on 100 × 100.
 */
const Picture = (props: SvgProps & { children?: ReactNode }) => (
	<Svg width={24} height={24} viewBox="0 0 100 100" {...props} />
);

/** A star that leaves its orbit. */
export function SvgLetGoIcon({ fill = "#AEA9A3", ...rest }: SvgProps) {
	// The fill is kept out of the rest and set on each path, so one colour dyes the star and its
	// trail alike.
	return (
		<Picture {...rest}>
			<Path
				d="M41 6Q44 0 47 6L53 19 67 21Q74 22 69 27L59 37 61 51Q62 58 56 55L44 48 32 55Q26 58 27 51L29 37 19 27Q14 22 21 21L35 19Z"
				fill={fill}
			/>
			<Path
				d="M14 46C2 58 6 76 24 84 46 94 78 86 92 62 82 74 62 80 44 76 26 72 14 62 14 46Z"
				fill={fill}
			/>
			<Path
				d="M24 56C28 66 40 71 54 69 68 67 78 60 84 48 80 54 70 59 58 61 44 63 32 62 24 56Z"
				fill={fill}
			/>
			<Path
				d="M84 12L87 21 96 24 87 27 84 36 81 27 72 24 81 21ZM54 88L56 93 61 95 56 97 54 102 52 97 47 95 52 93Z"
				fill={fill}
			/>
		</Picture>
	);
}

/**
 * Drawn around the origin, from -19 to 19 across, so that scaling grows it about its middle and
 * doesn't shift it.
 */
const HEART =
	"M0 17C-6 12-19 4-19-7-19-14-14-18-9-18-5-18-2-16 0-12 2-16 5-18 9-18 14-18 19-14 19-7 19 4 6 12 0 17Z";

/** Three hearts, each smaller than the last. */
export function SvgCuddleIcon({ fill = "#979088", ...rest }: SvgProps) {
	// The scale applies first, then the move. The largest heart reaches 19 × 1.8 = 34.2 to each
	// side of 37, from 2.8 to 71.2, and so stays inside the frame.
	return (
		<Picture {...rest}>
			<Path d={HEART} fill={fill} transform="translate(37 55) scale(1.8)" />
			<Path d={HEART} fill={fill} transform="translate(80 26) scale(.95)" />
			<Path d={HEART} fill={fill} transform="translate(83 72) scale(.6)" />
		</Picture>
	);
}

/** A present, seen from a corner. */
export function SvgGiftsIcon({
	noShadow = false,
	...rest
}: SvgProps & { noShadow?: boolean }) {
	// Later shapes cover earlier ones: shadow, sides, ribbon, lid and last the bow. The second
	// ribbon path repaints the right-hand strip of the first in a darker tone, so it has to follow
	// it.
	return (
		<Picture {...rest}>
			{!noShadow && (
				<Ellipse
					cx={52}
					cy={80.5}
					rx={42}
					ry={8.5}
					fill="black"
					fillOpacity={0.06}
				/>
			)}
			<Path d="M16 44L50 55V88L20 76Q16 74 16 70Z" fill="#E4595F" />
			<Path d="M84 44L50 55V88L80 76Q84 74 84 70Z" fill="#BE3C49" />
			<Path d="M28 48L38 51V83L28 79ZM62 51L72 48V79L62 83Z" fill="#F3A637" />
			<Path d="M62 51L72 48V79L62 83Z" fill="#D68620" />
			<Path d="M10 33L50 20 90 33 50 47Z" fill="#F58083" />
			<Path d="M10 33L50 47V59L13 47Q10 46 10 43Z" fill="#EC666B" />
			<Path d="M90 33L50 47V59L87 47Q90 46 90 43Z" fill="#C94452" />
			<Path
				d="M25 38L36 42V54.500L25 51ZM36 42L25 38 65 25 76 28.500Z"
				fill="#FFC65A"
			/>
			<Path
				d="M75 38L64 42V54.500L75 51ZM64 42L75 38 35 25 24 28.500Z"
				fill="#F3A637"
			/>
			<Path
				d="M49 31C40 12 26 6 20 13 15 21 30 31 49 31ZM51 31C60 12 74 6 80 13 85 21 70 31 51 31Z"
				fill="#FFC65A"
			/>
			<Path
				d="M46 28C40 20 31 15 27 17 25 21 35 27 46 28ZM54 28C60 20 69 15 73 17 75 21 65 27 54 28Z"
				fill="#D68620"
			/>
			<Ellipse cx={50} cy={30} rx={7} ry={6} fill="#F3A637" />
		</Picture>
	);
}

/** Puffs of several colours can be on one page, and there ids are shared. */
const useGradient = () => {
	// The id stays the same from one render to the next but differs between instances, so the
	// reference keeps pointing at the right gradient.
	const id = `glow${useId()}`;
	return { id, paint: `url(#${id})` };
};

/**
 * Both stops have the same colour and only the opacity falls, so the puff fades without changing
 * its tint. The gradient takes the proportions of the ellipse it fills, and so is as tall and
 * narrow as the puff.
 */
export function SvgSteam({ color, ...rest }: SvgProps & { color: string }) {
	const { id, paint } = useGradient();
	return (
		<Picture viewBox="0 0 89 185" {...rest}>
			<Defs>
				<RadialGradient id={id}>
					<Stop offset={0} stopColor={color} />
					<Stop offset={1} stopColor={color} stopOpacity={0} />
				</RadialGradient>
			</Defs>
			<Ellipse cx={44.5} cy={92.5} rx={44.5} ry={92.5} fill={paint} />
		</Picture>
	);
}

/**
 * The white is strongest in the middle, at 8%, and gone at radius 200, where the circle touches
 * the sides of the square. The clip path needs an id as well, and the suffix keeps it apart from
 * the gradient's.
 */
export function SvgSoftWhiteGlowSquare(props: SvgProps) {
	const { id, paint } = useGradient();
	return (
		<Picture viewBox="0 0 400 400" {...props}>
			<Defs>
				<RadialGradient id={id}>
					<Stop offset={0} stopColor="white" stopOpacity={0.08} />
					<Stop offset={1} stopColor="white" stopOpacity={0} />
				</RadialGradient>
				<ClipPath id={`${id}-square`}>
					<Path d="M0 0H400V400H0Z" />
				</ClipPath>
			</Defs>
			<G clipPath={`url(#${id}-square)`}>
				<Circle cx={200} cy={200} r={200} fill={paint} />
			</G>
		</Picture>
	);
}

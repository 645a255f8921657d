import { StyleSheet } from "react-native";
import Svg, {
	Circle,
	Defs,
	G,
	LinearGradient,
	Path,
	Rect,
	Stop,
} from "react-native-svg";

const SPARKLE = "M0-6Q.8-.8 6 0Q.8.8 0 6Q-.8.8-6 0Q-.8-.8 0-6";

/** x, y and size. */
const stars = [
	[38, 46, 1],
	[96, 22, 0.5],
	[120, 74, 0.6],
	[262, 30, 0.6],
	[366, 88, 0.5],
	[18, 196, 0.6],
	[164, 232, 0.8],
	[372, 214, 1],
	[232, 372, 0.6],
	[24, 388, 0.9],
	[362, 418, 0.6],
	[150, 430, 0.5],
	[14, 590, 0.5],
	[236, 588, 0.8],
	[376, 604, 0.7],
] as const;

/** A lilac dusk over sleepy hills. */
export function RankPassBackground() {
	return (
		<Svg
			aria-hidden
			width="100%"
			height="100%"
			viewBox="0 0 390 844"
			preserveAspectRatio="xMidYMid slice"
			style={StyleSheet.absoluteFill}
		>
			<Defs>
				<LinearGradient id="rankDusk" x1="0" y1="0" x2="0" y2="1">
					<Stop offset="0" stopColor="#443C78" />
					<Stop offset="0.55" stopColor="#7A5FA6" />
					<Stop offset="0.9" stopColor="#D69BB8" />
				</LinearGradient>
			</Defs>
			<Rect width={390} height={844} fill="url(#rankDusk)" />
			<Circle cx={322} cy={52} r={34} fill="#FFF3CF" opacity={0.08} />
			<Path d="M326 33a19 19 0 1 0 14 27a16 16 0 0 1-14-27" fill="#FFF3CF" />
			<G fill="#FFF3CF" opacity={0.7}>
				{stars.map(([x, y, size]) => (
					<Path
						key={`${x} ${y}`}
						d={SPARKLE}
						transform={`translate(${x} ${y}) scale(${size})`}
					/>
				))}
			</G>
			<Path d="M0 730Q90 670 200 722T390 700V844H0Z" fill="#A97FB8" />
			<Path d="M0 770Q120 800 230 758T390 764V844H0Z" fill="#8A68A8" />
			<Path d="M0 806Q100 776 220 812T390 810V844H0Z" fill="#6C5494" />
		</Svg>
	);
}

/** A ribbon with a star for the first lane, with a gem for the second. */
export function LaneBanner({
	color,
	isZolt,
}: {
	color: string;
	isZolt: boolean;
}) {
	const tails = "M0 12H22V36H0L7 24ZM100 12H78V36H100L93 24Z";
	return (
		<Svg aria-hidden width={100} height={40}>
			<Path d={tails} fill={color} />
			<Path d={tails} fill="#2B2050" opacity={0.25} />
			<Rect x={14} y={4} width={72} height={26} rx={4} fill={color} />
			<G fill="#fff">
				<Path d={SPARKLE} transform="translate(28 17) scale(0.7)" />
				<Path d={SPARKLE} transform="translate(72 17) scale(0.7)" />
				<Path
					d={
						isZolt
							? "M45 10H55L60 15L50 26L40 15Z"
							: "M50 8L52.8 13.8L59 14.7L54.5 19L55.6 25.3L50 22.3L44.4 25.3L45.5 19L41 14.7L47.2 13.8Z"
					}
					stroke="#fff"
					strokeLinejoin="round"
				/>
			</G>
		</Svg>
	);
}

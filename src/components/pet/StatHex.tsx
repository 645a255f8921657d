/*
 * Draws a pet's battle stats as a hexagon with a labelled number at each corner. The corners table
 * drives everything: it says which stat feeds which corner, how it is named and explained, and
 * where it stands. statsOf turns a pet into one value per corner, pointsOf turns those into
 * polygon points, and Layer paints them. The same path runs twice, for the pet as it is and for a
 * bare copy of its species and level, so that the difference shows as a rim. Pressing a corner
 * explains the stat and counts its training points.
 */
import type { ViewStyle } from "react-native";
import { View } from "react-native";
import Animated, { FadeIn, ZoomIn } from "react-native-reanimated";
import Svg, { Polygon } from "react-native-svg";
import { type HexagonStats, hexagonVertices } from "#/art/statHexagon";
import type { TrainedPet } from "#/data/battleStats";
import { battleStatOf, getTotalHp } from "#/data/battleStats";
import {
	formatPlovanNumber,
	type PlovanMessage,
	plovanDataMessage,
	plovanMessage,
	plovanPluralMessage,
	plovanText,
	transformPlovanMessage,
} from "#/i18n";
import { type ColouredPet, usePetColors } from "#/ui/backgrounds/petColors";
import { Touchable } from "#/ui/buttons/Touchable";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyLabel, MyText, useTextScale } from "#/ui/text/MyText";
import { darkTheme, useThemeContext } from "#/ui/theme";

const SIDE = 150;

/**
 * The key names the corner of the drawing, the stat what is read from the pet. They differ only
 * for hp, which is fed by willpower.
 */
interface Corner {
	key: keyof HexagonStats;
	/** The stat that the battle reads. */
	stat: "willpower" | Exclude<keyof HexagonStats, "hp">;
	label: (mark: string) => string;
	explanation: PlovanMessage;
	place: ViewStyle;
}

const centred: ViewStyle = { left: 0, right: 0 };
/**
 * side("left", "top") gives left -54, top 24 and width 60, so the label spans from -54 to 6 and
 * reaches 6 into the square.
 */
const side = (edge: "left" | "right", from: "top" | "bottom"): ViewStyle => ({
	[edge]: -54,
	[from]: 24,
	width: 60,
});

const corners: readonly Corner[] = [
	{
		key: "hp",
		stat: "willpower",
		label: (value1) =>
			plovanText("ui:hp_327fcea1ab", "HP{{value1}}", { value1 }),
		explanation: plovanMessage(
			"ui:increases_health_points_52fefd9f6b",
			"Increases health points.",
		),
		place: { ...centred, top: -40 },
	},
	{
		key: "strength",
		stat: "strength",
		label: (value1) =>
			plovanText("ui:strength_8af601cf6d", "Strength{{value1}}", { value1 }),
		explanation: plovanMessage(
			"ui:increases_physical_attack_4f3381e9c9",
			"Increases physical attack.",
		),
		place: side("left", "top"),
	},
	{
		key: "focus",
		stat: "focus",
		label: (value1) =>
			plovanText("ui:focus_65c80a8f7b", "Focus{{value1}}", { value1 }),
		explanation: plovanMessage(
			"ui:increases_mental_attack_0502216f24",
			"Increases mental attack.",
		),
		place: side("right", "top"),
	},
	{
		key: "balance",
		stat: "balance",
		label: (value1) =>
			plovanText("ui:balance_1cffe37381", "Balance{{value1}}", { value1 }),
		explanation: plovanMessage(
			"ui:increases_physical_defense_2cf92f7c6e",
			"Increases physical defense.",
		),
		place: side("left", "bottom"),
	},
	{
		key: "calm",
		stat: "calm",
		label: (value1) =>
			plovanText("ui:calm_8ef7e43d78", "Calm{{value1}}", { value1 }),
		explanation: plovanMessage(
			"ui:increases_mental_defense_4132eab506",
			"Increases mental defense.",
		),
		place: side("right", "bottom"),
	},
	{
		key: "speed",
		stat: "speed",
		label: (value1) =>
			plovanText("ui:speed_9fb83283ff", "Speed{{value1}}", { value1 }),
		explanation: plovanMessage(
			"ui:determines_who_goes_first_9b020927b8",
			"Determines who goes first.",
		),
		place: { ...centred, bottom: -40 },
	},
];

/**
 * For the hp corner this reads willpowerTrainingPoints. A pet without the field counts as
 * untrained.
 */
const trainingOf = (pet: TrainedPet, { stat }: Corner) =>
	pet[`${stat}TrainingPoints`] ?? 0;

/** The pet with no more than its species has at this level by itself. */
const bare = ({ speciesId, level }: TrainedPet): TrainedPet => ({
	speciesId,
	level,
	intensity: 0,
	clarity: 0,
	stability: 0,
});

function statsOf(pet: TrainedPet): HexagonStats {
	const entries = corners.map(({ key, stat }) => [
		key,
		battleStatOf(pet, stat),
	]);
	return Object.fromEntries(entries);
}

/**
 * Gives the form that an SVG polygon expects: pairs such as "90,0 170,45", parted by spaces.
 */
const pointsOf = (stats: HexagonStats) =>
	hexagonVertices(stats)
		.map((vertex) => vertex.join(","))
		.join(" ");

/**
 * The outer frame is an even hexagon with 480 at every corner. It does not depend on the pet, so
 * it is worked out once.
 */
const FRAME = pointsOf({
	hp: 480,
	strength: 480,
	focus: 480,
	balance: 480,
	calm: 480,
	speed: 480,
});

function Layer({
	points,
	color,
	opacity,
	line,
}: {
	points: string;
	color: string;
	opacity: number;
	line?: boolean;
}) {
	// The view box leaves 4 units around a square of 180. A stroke is centred on its edge, so half
	// of the frame's 3 units falls outside the polygon and needs that room. Drawn 150 wide, a unit
	// is about 0.8.
	return (
		<Svg width={SIDE} height={SIDE} viewBox="-4 -4 188 188">
			<Polygon
				points={points}
				fill={color}
				fillOpacity={opacity}
				stroke={color}
				strokeWidth={line ? 3 : 0}
				strokeLinejoin="round"
			/>
		</Svg>
	);
}

const overlay: ViewStyle = { position: "absolute", left: 0, top: 0 };

/** The six battle stats as a hexagon, over the one that every pet of its kind has. */
export function StatHex({
	pet,
	animate,
}: {
	pet: TrainedPet & ColouredPet;
	animate?: boolean;
}) {
	const nav = useNavigation();
	const { color2 } = usePetColors(pet);
	const isOnDark = useThemeContext() === darkTheme;
	// full.hp holds the willpower stat. The hexagon uses it as it is, while the number at the
	// corner first goes through getTotalHp.
	const full = statsOf(pet);
	// Larger texts move apart, or the numbers would lie under the names below them.
	const spread = 20 * (useTextScale() - 1);

	// For the hp corner both the count and the name in the text are those of willpower, though the
	// label says HP.
	const explain = (corner: Corner) => {
		const count = trainingOf(pet, corner);
		const name = plovanDataMessage({
			kind: "battleStat",
			stat: corner.stat,
			field: "name",
		});
		nav.navigate("AlertModal", {
			title: corner.explanation,
			desc: count
				? plovanPluralMessage(
						"ui:training_points_in_stat",
						"{{count}} training point in {{stat}}.",
						"{{count}} training points in {{stat}}.",
						count,
						{ stat: transformPlovanMessage(name, "lowercase") },
					)
				: "",
		});
	};

	// With animate, the frame fades in after 300 ms, the filled shapes grow from 400, and the
	// corners follow in table order from 500 for hp to 1000 for speed. The bare shape is painted
	// last of the shapes and is denser, so it stays readable over the full one. The negative
	// margin pushes corners outwards: at a text scale of 1.5 the spread is 10, and a corner at top
	// -40 lands at -50.
	return (
		<Animated.View
			entering={animate ? FadeIn.delay(300) : undefined}
			style={{ width: SIDE, height: SIDE }}
		>
			<Layer
				points={FRAME}
				color={pet.isVivid || isOnDark ? "#FFFFFF" : "#3D3B3C"}
				opacity={0.12}
				line
			/>
			<Animated.View
				entering={animate ? ZoomIn.delay(400) : undefined}
				style={overlay}
			>
				<Layer points={pointsOf(full)} color={color2} opacity={0.45} />
				<View style={overlay}>
					<Layer
						points={pointsOf(statsOf(bare(pet)))}
						color={color2}
						opacity={0.9}
					/>
				</View>
			</Animated.View>
			{corners.map((corner, i) => (
				<Animated.View
					key={corner.key}
					entering={animate ? FadeIn.delay(500 + 100 * i) : undefined}
					style={[
						{
							alignItems: "center",
							marginVertical: -spread,
							position: "absolute",
						},
						corner.place,
					]}
				>
					<Touchable
						onPress={() => explain(corner)}
						reach={3}
						style={{ alignItems: "center", minWidth: 44 }}
					>
						<MyLabel fs={10} white={pet.isVivid}>
							{corner.label(trainingOf(pet, corner) ? "+" : "")}
						</MyLabel>
						<MyText fs={16} white={pet.isVivid}>
							{formatPlovanNumber(
								corner.key === "hp" ? getTotalHp(full.hp) : full[corner.key],
							)}
						</MyText>
					</Touchable>
				</Animated.View>
			))}
		</Animated.View>
	);
}

/*
 * Draws layered waves whose form comes from a pet's traits and whose colours come from petColors.
 * The traits are scaled into a shape, waveInit turns the shape into SVG paths, and WaveBg paints
 * those over a plain or fading background. The paths are memoized on the id and the three traits,
 * so a new pet object with the same values doesn't compute them again.
 */
import { useId, useMemo } from "react";
import { View } from "react-native";
import Svg, { Defs, LinearGradient, Path, Rect, Stop } from "react-native-svg";
import { waveInit } from "#/art/waves";
import type { Pet } from "#/data/pet";
import { clampNum, normalizeRange, toRange } from "#/lib/numbers";
import { reportError } from "#/platform/crashReports";
import { type ColouredPet, usePetColors } from "./petColors";

const BOX = { width: 1440, height: 2000 };
const MAX_TRAIT = 62;

/**
 * Maps 0 to `from` and 62 to `to`. `from` may be the larger end: clarity 0 asks for 10 layers,
 * clarity 62 for 3. A trait that isn't a finite number counts as 0.
 */
const traitTo = (trait: number, from: number, to: number) =>
	toRange(
		normalizeRange(Number.isFinite(trait) ? trait : 0, 0, MAX_TRAIT),
		from,
		to,
	);

function wavesOf({
	id,
	intensity,
	clarity,
	stability,
}: Pick<Pet, "id" | "intensity" | "clarity" | "stability">) {
	const shape = {
		variance: clampNum(traitTo(intensity, 0, 1.4), 0, 1.4),
		layerCount: clampNum(Math.ceil(traitTo(clarity, 10, 3)), 2, 10),
		segmentCount: clampNum(Math.ceil(traitTo(stability, 8, 1)), 1, 8),
		seed: id,
	};
	// A shape that waveInit rejects is reported together with the raw traits, and the pet gets one
	// fixed, calm shape instead, so the screen still has waves.
	try {
		return waveInit({ ...BOX, ...shape });
	} catch (error) {
		reportError(error, {
			waves: JSON.stringify({ ...shape, intensity, clarity, stability }),
		});
		const calm = { variance: 1, layerCount: 7, segmentCount: 4, seed: "derp" };
		return waveInit({ ...BOX, ...calm });
	}
}

interface WaveBgProps {
	pet: ColouredPet & Pick<Pet, "intensity" | "clarity" | "stability">;
	/** The waves take a narrow band at the bottom. */
	squeeze?: boolean;
	/** The background fades in from the top. */
	bgFade?: boolean;
	borderRadius?: number;
	bgColor?: string;
}

/** The waves behind a pet: its traits shape them, its id fixes their course. */
export function WaveBg({
	pet,
	squeeze,
	bgFade,
	borderRadius,
	bgColor,
}: WaveBgProps) {
	// The fill refers to the gradient by id, so each mounted background needs one of its own.
	const gradient = useId();
	const { id, intensity, clarity, stability } = pet;
	const colors = usePetColors(pet);
	// Paths with NaN in them are dropped before the colours are dealt out, so the steps stay even.
	// With 4 paths left, the interpolator gets 0, 0.25, 0.5 and 0.75. A vivid pet uses the same
	// steps as opacity, which makes its first path invisible.
	const paths = useMemo(
		() =>
			wavesOf({ id, intensity, clarity, stability }).svg.path.filter(
				({ d }) => !d.includes("NaN"),
			),
		[id, intensity, clarity, stability],
	);
	// With `bgFade` the outer view stays without a fill, or it would cover up the fade from clear
	// at the top to solid at half height.
	const color = bgColor ?? colors.bgColor;
	return (
		<View
			pointerEvents="none"
			style={{
				position: "absolute",
				inset: 0,
				overflow: "hidden",
				borderRadius,
				backgroundColor: bgFade ? undefined : color,
			}}
		>
			{bgFade && (
				<Svg width="100%" height="100%" style={{ position: "absolute" }}>
					<Defs>
						<LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
							<Stop offset={0} stopColor={color} stopOpacity={0} />
							<Stop offset={0.5} stopColor={color} stopOpacity={1} />
						</LinearGradient>
					</Defs>
					<Rect width="100%" height="100%" fill={`url(#${gradient})`} />
				</Svg>
			)}
			{/* A view places them: a browser's capture would shift a placed drawing twice. */}
			<View
				style={{
					position: "absolute",
					left: 0,
					right: 0,
					bottom: 0,
					height: squeeze ? "15%" : "70%",
				}}
			>
				<Svg
					width="100%"
					height="100%"
					viewBox={`0 0 ${BOX.width} ${BOX.height}`}
					preserveAspectRatio="none"
				>
					{paths.map(({ d }, i) => (
						<Path
							key={d}
							d={d}
							fill={colors.interpolator(i / paths.length)}
							opacity={pet.isVivid ? i / paths.length : 1}
						/>
					))}
				</Svg>
			</View>
		</View>
	);
}

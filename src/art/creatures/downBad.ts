/*
 * Draws a figure standing on its head, so the measures run the other way round: the sole is the
 * highest point of the legs and the head rests near y 178. Hip, sole and head size are looked up
 * by stage, and the knees, eyes and socks are derived from them. Legs and arms are listed before
 * the body, which covers their inner ends. Because the figure is inverted, the anchor called head
 * sits on the raised foot.
 */
import {
	BODY,
	bar,
	blob,
	chain,
	crescent,
	EYE,
	ellipse,
	eye,
	lid,
	mirrored,
	moving,
	rotate,
	SHADE,
	shift,
	solid,
	stroke,
	sway,
	twin,
} from "../draw";
import { byStage, type CreatureRecipe } from "./creature";

/** A sock on the foot at x, y, and its stripes down a shin that runs to the right by `lean`. */
const sock = (x: number, y: number, size: number, lean: number) => {
	// Distance is measured from the foot along the shin, which here means down the picture. At
	// stage 5 the lean is 6.16 / 36, about 0.17, so the stripe 21 below the foot moves 3.6 to the
	// right.
	const stripe = (down: number) => {
		const [cx, cy] = [x + lean * down, y + down];
		// The ends are offset against the lean, which turns the stripe slightly towards a right
		// angle with the shin.
		return bar(
			[cx - size * 0.5, cy + lean * 2],
			[cx + size * 0.5, cy - lean * 2],
			size * 0.32,
			SHADE,
		);
	};
	return solid(
		ellipse(x - size * 0.5, y, size * 1.15, size * 0.62, SHADE, 12),
		stripe(size * 1.05),
		stripe(size * 1.6),
	);
};

/**
 * The notch lies half a size above y and the point a full size below it, so heart(100, 34, 15)
 * ends at y 49. Its stem starts at 44, inside the heart, and leaves no gap.
 */
const heart = (x: number, y: number, size: number) =>
	blob(
		[
			[x, y - size * 0.5, 0.2],
			[x + size * 0.7, y - size],
			[x + size, y - size * 0.1],
			[x, y + size, 0.2],
			[x - size, y - size * 0.1],
			[x - size * 0.7, y - size],
		],
		SHADE,
	);

/** Upside down on its head, kicking the air in one sock. */
export const downBad: CreatureRecipe = (stage) => {
	const head = byStage(stage, 27, 33, 39, 45, 52);
	const hip = byStage(stage, 124, 108, 96, 88, 82);
	const sole = byStage(stage, 104, 74, 48, 26, 10);
	const leg = byStage(stage, 12, 14, 16, 18, 20);
	const spread = byStage(stage, 14, 20, 28, 36, 44);
	// Derived from the head's size so that the bottom stays on the ground as it grows: 155.3 for a
	// head of 27 and 134.3 for one of 52.
	const middle = 178 - head * 0.84;
	const knee = (hip + sole) / 2;
	// Eye and lid both read these values and are mirrored by their twin option, so one place moves
	// the four of them together.
	const eyes = {
		x: 100 - head * 0.42,
		y: middle + head * 0.16,
		r: head * 0.31,
	};
	const left = 100 - spread;
	const right = 100 + spread;

	// Both legs start at hip + 14 while the body begins at hip - 3. That overlap hides the joint
	// while the right leg kicks about the hip. The sock's lean comes from the left leg's last
	// stretch, and the head anchor repeats the sock's offset of half a leg width to the left, so
	// the two must change together.
	return {
		shapes: [
			...moving(
				rotate(10, 100, hip),
				stroke(
					[
						[102, hip + 14],
						[right - 2, knee + 12],
						[right + spread * 0.5, knee - leg * 0.4],
						[right + spread * 0.36, sole + leg],
					],
					leg * 1.1,
					BODY,
					leg * 0.8,
				),
				ellipse(
					right + spread * 0.36 + leg * 0.5,
					sole + leg,
					leg * 1.15,
					leg * 0.6,
					stage > 3 ? SHADE : BODY,
					-14,
				),
			),
			stroke(
				[
					[98, hip + 14],
					[left + spread * 0.2, knee + 6],
					[left, sole],
				],
				leg * 1.1,
				BODY,
				leg * 0.9,
			),
			sock(left, sole, leg, (spread * 0.14) / (knee - sole)),
			...(stage > 2
				? [
						twin(
							stroke(
								[
									[100 - head * 0.7, middle - head * 0.7],
									[100 - head * 1.46, middle - head * 0.2],
									[100 - head * 1.3, 174],
								],
								leg * 0.8,
								BODY,
							),
						),
					]
				: []),
			blob(
				mirrored([
					[100 + leg * 0.5, hip - 3],
					[100 + head * 0.56, hip + 8],
					[100 + head * 0.66, middle - head * 0.7],
					[100 + head, middle],
					[100 + head * 0.76, 170],
					[100 + head * 0.2, 178],
				]),
				BODY,
			),
			...eye(eyes.x, eyes.y, eyes.r, eyes.r * 1.1, {
				look: [head * 0.06, -head * 0.08],
				pupil: head * 0.14,
				twin: true,
			}),
			lid(eyes.x, eyes.y, eyes.r, eyes.r * 1.1, 0.34, {
				tilt: 160,
				fill: SHADE,
				twin: true,
			}),
			crescent(100, middle - head * 0.36, head * 0.26, head * 0.2, EYE),
			...(stage === 5
				? moving(
						chain(rotate(-8, 100, hip), shift(3, 0)),
						solid(heart(100, 34, 15), bar([100, 44], [100, hip + 4], 3, SHADE)),
					)
				: []),
		],
		motion: sway(7, 170),
		head: {
			x: left - leg * 0.5,
			y: sole - leg * 0.3,
			width: leg * 2.2,
			tilt: 10,
		},
		// Upside down like its wearer, or a cape would hang over the eyes.
		neck: {
			x: 100,
			y: (hip + middle - head * 0.5) / 2,
			width: head * 1.34,
			tilt: 172,
		},
	};
};

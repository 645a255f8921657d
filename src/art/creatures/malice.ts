import {
	BODY,
	bar,
	blob,
	EYE,
	ellipse,
	eye,
	join,
	lid,
	mirrored,
	moving,
	paired,
	SHADE,
	solid,
	squash,
	stroke,
	sway,
	twin,
} from "../draw";
import type { CreatureRecipe } from "./creature";

const SPIDERS = {
	1: { y: 144, r: 22, reach: 50, knee: 22 },
	2: { y: 132, r: 26, reach: 62, knee: 34 },
	3: { y: 120, r: 30, reach: 74, knee: 46 },
	4: { y: 110, r: 34, reach: 86, knee: 56 },
	5: { y: 104, r: 38, reach: 94, knee: 66 },
};

/** Neatly tied, and better left closed. */
const parcel = (x: number, y: number) => [
	solid(
		bar([x, y - 6], [x, y + 34], 2.5, SHADE),
		ellipse(x, y + 48, 13, 17, SHADE),
	),
	solid(
		bar([x - 12, y + 46], [x + 12, y + 42], 3, BODY),
		bar([x - 2, y + 31], [x + 2, y + 65], 3, BODY),
	),
];

/** A spider that is ever so pleased to see you. */
export const malice: CreatureRecipe = (stage) => {
	const { y, r, reach, knee } = SPIDERS[stage];
	const leg = (bendX: number, bendY: number, foot: number) => {
		const [x, ground] = [100 + reach * foot, 172];
		const bend = [100 + reach * bendX, y - knee * bendY] as const;
		return solid(
			bar([100 + r * 0.5, y], bend, 9, BODY, 6),
			ellipse(...bend, 4.2, 4.2, BODY),
			stroke(
				[bend, [(bend[0] + x) / 2 + 5, (bend[1] + ground) / 2], [x, ground]],
				7,
				BODY,
				2,
			),
		);
	};
	const crown = blob(
		mirrored([
			[100, y - r * 2.5, 0.1],
			[100 + r * 0.2, y - r * 1.95, 0.4],
			[100 + r * 0.6, y - r * 2.4, 0.1],
			[100 + r * 0.6, y - r * 1.8, 0.4],
			[100 + r * 1.1, y - r * 2, 0.1],
			[100 + r * 0.85, y - r * 1.3],
			[100, y - r * 1.6],
		]),
		SHADE,
	);
	return {
		shapes: [
			...moving(
				paired(sway(7, 110, 177)),
				twin(solid(leg(0.76, 1.2, 1.06), leg(0.5, 0.45, 0.58))),
			),
			...moving(
				paired(sway(-6, 110, 177)),
				twin(solid(leg(0.64, 0.84, 0.84), leg(0.38, 0, 0.34))),
			),
			...(stage >= 4 ? [crown] : []),
			ellipse(100, y - r * 0.9, r * 1.05, r, BODY),
			ellipse(100, y + r * 0.2, r * 1.12, r * 0.9, BODY),
			...eye(100 - r * 0.42, y + r * 0.06, r * 0.34, r * 0.36, {
				look: [r * 0.04, r * 0.04],
				twin: true,
			}),
			lid(100 - r * 0.42, y + r * 0.06, r * 0.34, r * 0.36, 0.28, {
				tilt: 24,
				twin: true,
			}),
			join(
				twin(ellipse(100 - r * 0.5, y - r * 0.5, r * 0.12, r * 0.13, EYE)),
				twin(ellipse(100 - r * 0.16, y - r * 0.58, r * 0.1, r * 0.11, EYE)),
			),
			blob(
				[
					[100 - r * 0.56, y + r * 0.52, 0.2],
					[100, y + r * 0.68],
					[100 + r * 0.56, y + r * 0.52, 0.2],
					[100, y + r * 0.96],
				],
				EYE,
			),
			ellipse(100, y - r * 1.3, r * 0.4, r * 0.3, SHADE),
			...(stage === 5
				? moving(
						paired(sway(7, 110, 177)),
						...parcel(100 + reach * 0.72, y - knee * 1.1),
					)
				: []),
		],
		motion: squash(1, 0.97),
		head: { x: 100, y: y - r * 1.8, width: r * 1.6 },
		neck: { x: 100, y: y + r, width: r * 1.5 },
	};
};

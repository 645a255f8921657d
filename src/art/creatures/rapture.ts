import {
	arc,
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	join,
	mirrored,
	moving,
	paired,
	placed,
	rotate,
	SHADE,
	type Shape,
	solid,
	squash,
	stroke,
	twin,
} from "../draw";
import type { CreatureRecipe } from "./creature";

const MOTHS = {
	1: { head: 136, r: 21, wing: 0.4 },
	2: { head: 116, r: 23, wing: 0.56 },
	3: { head: 100, r: 25, wing: 0.76 },
	4: { head: 92, r: 27, wing: 0.9 },
	5: { head: 86, r: 28, wing: 0.97 },
};

/** The right wings of a grown moth, at a shoulder at 104, 104. */
const wing = () =>
	blob(
		[
			[102, 96],
			[118, 60],
			[148, 22],
			[188, 0],
			[206, 20],
			[196, 46, 0.5],
			[202, 70],
			[184, 96],
			[146, 110],
		],
		BODY,
	);
const panel = () =>
	blob(
		[
			[124, 88],
			[136, 56],
			[162, 26],
			[188, 14],
			[188, 34],
			[184, 50],
			[186, 70],
			[168, 90],
		],
		SHADE,
	);
const hindWing = () =>
	blob(
		[
			[104, 104],
			[150, 106],
			[180, 122],
			[176, 144],
			[160, 146, 0.5],
			[150, 162],
			[126, 146],
		],
		BODY,
	);
const hindPanel = () =>
	blob(
		[
			[126, 116],
			[152, 116],
			[168, 126],
			[162, 136],
			[148, 146],
			[136, 138],
		],
		SHADE,
	);

/** A moth on tiptoe, lifted by its own wings. */
export const rapture: CreatureRecipe = (stage) => {
	const { head, r, wing: span } = MOTHS[stage];
	const back = head + r + 4;
	const put = (shape: Shape) =>
		twin(
			placed(shape, (x, y) => [
				104 + (x - 104) * span,
				back + (y - 104) * span,
			]),
		);
	const breathe = (degrees: number, ...shapes: Shape[]) =>
		moving(paired(rotate(degrees, 104, back)), ...shapes.map(put));
	const feeler = solid(
		stroke(
			[
				[104, head - r * 0.7],
				[100 + r * 0.5, head - r * 1.6],
				[100 + r * 1.1, head - r * 2.1],
			],
			4,
			BODY,
		),
		blob(
			[
				[100 + r * 0.28, head - r * 1.1],
				[100 + r * 0.3, head - r * 1.9],
				[100 + r * 1.2, head - r * 2.3, 0.2],
				[100 + r * 0.9, head - r * 1.6],
			],
			BODY,
		),
	);
	return {
		shapes: [
			...(stage >= 4 ? breathe(-6, hindWing(), hindPanel()) : []),
			...breathe(7, wing(), panel()),
			...(stage === 5 ? breathe(-6, ellipse(150, 128, 6, 7, EYE)) : []),
			...(stage >= 3
				? breathe(
						7,
						ellipse(166, 56, 13, 15, EYE),
						ellipse(167, 53, 7, 9, BODY),
					)
				: []),
			...moving(paired(rotate(6, 104, head)), twin(feeler)),
			twin(
				stroke(
					[
						[106, back + 10],
						[112, (back + 180) / 2],
						[104, 178],
					],
					5,
					BODY,
					3,
				),
			),
			blob(
				mirrored([
					[100 + r * 0.5, back - 14],
					[100 + r * 0.85, back],
					[100 + r * 0.45, (back + 176) / 2],
					[101, 170, 0.4],
				]),
				BODY,
			),
			ellipse(100, head, r, r * 0.95, BODY),
			join(
				twin(arc(100 - r * 0.42, head, r * 0.28, -r * 0.26, r * 0.12, EYE)),
				ellipse(100, head + r * 0.44, r * 0.14, r * 0.18, EYE),
			),
			crescent(100, back + 4, r * 0.6, r * 0.3, SHADE),
		],
		motion: squash(0.99, 1.02),
		head: { x: 100, y: head - r * 0.85, width: r * 1.7 },
		neck: { x: 100, y: back, width: r * 1.4 },
	};
};

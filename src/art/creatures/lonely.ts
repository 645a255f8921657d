import {
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	moving,
	type Point,
	ring,
	SHADE,
	solid,
	stroke,
	sway,
	twin,
} from "../draw";
import type { CreatureRecipe, Stage } from "./creature";

const BUILDS: Record<Stage, { top: number; half: number; train: number }> = {
	1: { top: 100, half: 28, train: 8 },
	2: { top: 78, half: 30, train: 22 },
	3: { top: 56, half: 32, train: 40 },
	4: { top: 34, half: 34, train: 60 },
	5: { top: 14, half: 36, train: 80 },
};

/**
 * A tall thin ghost whose hands come round from behind: nobody else hugs it. It
 * trails a longer and longer train, and at last keeps a light on.
 */
export const lonely: CreatureRecipe = (stage) => {
	const { top, half, train } = BUILDS[stage];
	const x = 94 - stage * 5;
	const eyeY = top + half * 1.15;
	const hem = (steps: number): Point[] => {
		const [from, to] = [x + half + train, x - half * 1.2];
		return Array.from({ length: steps * 2 - 1 }, (_, i) => {
			const along = (i + 1) / (steps * 2);
			return [
				from + (to - from) * along,
				i % 2 ? 179 : 177 - along * 8,
				i % 2 ? 0.6 : 1,
			];
		});
	};
	const finger = (i: number) => {
		const left = ellipse(
			x - half * (0.7 - (i % 2) * 0.08),
			eyeY + half * (1.2 + i * 0.22),
			half * 0.28,
			half * 0.1,
			SHADE,
			8,
		);
		return stage > 4 ? left : twin(left, x);
	};
	return {
		shapes: [
			blob(
				[
					[x, top],
					[x + half * 0.78, top + half * 0.42],
					[x + half, top + half * 1.4],
					[x + half * 1.04, Math.max(146, top + half * 2)],
					[x + half * 1.08 + train * 0.36, 165],
					[x + half + train, 177, 0.3],
					...hem(3 + (stage > 2 ? 1 : 0)),
					[x - half * 1.2, 177, 0.3],
					[x - half * 1.06, Math.max(146, top + half * 2)],
					[x - half, top + half * 1.4],
					[x - half * 0.78, top + half * 0.42],
				],
				BODY,
			),
			...eye(x, eyeY, half * 0.58, half * 0.66, {
				look: [half * 0.08, half * 0.12],
				pupil: half * 0.3,
			}),
			solid(finger(0), finger(1), ...(stage > 1 ? [finger(2)] : [])),
			crescent(x, eyeY + half * 1.05, 6, -3, EYE),
			...(stage > 4
				? moving(
						sway(4, 60, 80),
						stroke(
							[
								[x + 26, 108],
								[x + 54, 96],
								[x + 78, 74],
							],
							8,
							BODY,
							4,
						),
						solid(
							ring(x + 78, 84, 9, 9, 3, BODY),
							blob(
								[
									[x + 68, 98, 0.3],
									[x + 78, 90],
									[x + 88, 98, 0.3],
									[x + 94, 128, 0.3],
									[x + 62, 128, 0.3],
								],
								BODY,
							),
						),
						ellipse(x + 78, 112, 8, 10, EYE),
					)
				: []),
		],
		motion: sway(9, 150),
		head: { x, y: top + half * 0.35, width: half * 1.7 },
		neck: { x, y: Math.min(eyeY + half * 1.2, 163), width: half * 2 },
	};
};

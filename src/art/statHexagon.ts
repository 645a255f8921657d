type Vertex = readonly [x: number, y: number];

const CENTRE = 90;
const MAX_STAT = 480;
const INNER_RADIUS = 5.4;
const SLANT = Math.PI / 6;

const reach = (stat: number) => Math.min(stat, MAX_STAT) / MAX_STAT;

const slanted =
	(sideways: 1 | -1, down: 1 | -1) =>
	(stat: number): Vertex => {
		const radius = INNER_RADIUS + 0.97 * CENTRE * reach(stat);
		return [
			CENTRE + sideways * radius * Math.cos(SLANT),
			CENTRE + down * radius * Math.sin(SLANT),
		];
	};

export const calcStrengthPoint = slanted(-1, -1);
export const calcFocusPoint = slanted(1, -1);
export const calcCalmPoint = slanted(1, 1);
export const calcBalancePoint = slanted(-1, 1);
const calcHpPoint = (stat: number): Vertex => [
	CENTRE,
	84.6 - 84.6 * reach(stat),
];
const calcSpeedPoint = (stat: number): Vertex => [
	CENTRE,
	95.4 + 84.6 * reach(stat),
];

export interface HexagonStats {
	hp: number;
	strength: number;
	focus: number;
	balance: number;
	calm: number;
	speed: number;
}

/** The corners in the order in which they are joined. */
export const hexagonVertices = (stats: HexagonStats): Vertex[] => [
	calcStrengthPoint(stats.strength),
	calcHpPoint(stats.hp),
	calcFocusPoint(stats.focus),
	calcCalmPoint(stats.calm),
	calcSpeedPoint(stats.speed),
	calcBalancePoint(stats.balance),
];

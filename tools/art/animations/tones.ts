/** A material's colours. The rim holds a shape on a pale sky, the rest on a black pet. */
export type Tones = readonly [
	rim: string,
	body: string,
	light: string,
	heart: string,
];

/**
 * The scenes also pick single colours by index, such as DEEP[0] and BARK[0], so the order inside a
 * tuple matters as much as the colours. These sets run from the darkest colour to the palest.
 */
export const FIRE: Tones = ["#D6322F", "#FF8A2B", "#FFC93F", "#FFF5C4"];
export const RAGE: Tones = ["#8E1236", "#F0384A", "#FF8573", "#FFE3D6"];
export const WATER: Tones = ["#1B55B8", "#2F9BF5", "#7FD8FF", "#F0FCFF"];
/**
 * Besides filling shapes, its first colour draws the face on the charging ice cube in
 * ColdShoulder.
 */
export const DEEP: Tones = ["#1A2678", "#3558D6", "#5FA4F7", "#D5EEFF"];
export const ICE: Tones = ["#3D86CC", "#96DDF8", "#D3F5FF", "#FFFFFF"];
/**
 * Light and heart are both pure white here, so a heart laid over the light part won't show as a
 * separate shape.
 */
export const SNOW: Tones = ["#7C9CCB", "#E6F1FC", "#FFFFFF", "#FFFFFF"];
export const LEAF: Tones = ["#14633F", "#43BE5C", "#A5EB6B", "#F3FFD0"];
export const JADE: Tones = ["#0C6A66", "#22C7A4", "#8CF5D2", "#EEFFF8"];
/**
 * Its first colour doubles as the grain lines on the trunk in TreeTrunkSmash.
 */
export const BARK: Tones = ["#54301E", "#A5683B", "#E0AC6E", "#FCE6BC"];
export const CLAY: Tones = ["#6B4020", "#C98E47", "#EFC77D", "#FFF0C9"];
export const SAND: Tones = ["#B07E3C", "#E8C483", "#F9E4B4", "#FFF8E4"];
export const STONE: Tones = ["#4A4350", "#988D92", "#C9C0BC", "#F1EBE3"];
export const STEEL: Tones = ["#3A4666", "#A3B3CE", "#DEE8F6", "#FFFFFF"];
export const IRON: Tones = ["#22263B", "#5C6683", "#98A5C2", "#E4EBF7"];
export const RUST: Tones = ["#6E2A16", "#C95C28", "#F09A52", "#FFDDB0"];
export const GOLD: Tones = ["#A8620C", "#FFC431", "#FFE783", "#FFFCE6"];
export const GEM: Tones = ["#5A2CA8", "#B074F5", "#E0BCFF", "#FDF4FF"];
export const VOID: Tones = ["#2B1463", "#7040E0", "#D76BFF", "#FFE4FF"];
export const ACID: Tones = ["#447A0C", "#A3E022", "#E2FB66", "#FCFFDA"];
export const PINK: Tones = ["#B01F6E", "#FF68AE", "#FFB5D8", "#FFF2F8"];

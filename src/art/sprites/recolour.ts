import { type VividColors, vividColorMap } from "#/data/vividColors";
import { BODY, EYE, SHADE, type SpriteLayer } from "../draw";

const ROLE_OF: Record<string, keyof VividColors> = {
	[EYE]: "eye",
	[BODY]: "primary",
	[SHADE]: "secondary",
};

/** The layer in a vivid's colours: only the three key colours change. */
export function transformToVividColors<T extends SpriteLayer | undefined>(
	vivid: number | Partial<VividColors> | null | undefined,
	layer: T,
): T {
	if (!layer || (typeof vivid !== "number" && !vivid)) return layer;
	const palette = typeof vivid === "number" ? vividColorMap[vivid] : vivid;
	if (!palette) return layer;
	const props = Object.fromEntries(
		Object.entries(layer.props).map(([name, value]) => {
			const role = Object.hasOwn(ROLE_OF, value)
				? ROLE_OF[value as string]
				: undefined;
			return [name, (role && palette[role]) ?? value];
		}),
	);
	return { ...layer, props };
}

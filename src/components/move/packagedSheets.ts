// Written by tools/art/animations.ts.
import type { ImageSourcePropType } from "react-native";
import ba_molten_fury from "../../../assets/animations/ba_molten_fury.webp";
import ba_molten_fury_blue from "../../../assets/animations/ba_molten_fury_blue.webp";
import ba_rainbow_smoke from "../../../assets/animations/ba_rainbow_smoke.webp";

/** Each sheet's file by its name, and how many cells stand in one of its rows. */
export const packagedSheets: Record<
	string,
	{ picture: ImageSourcePropType; columns: number }
> = {
	ba_molten_fury: { picture: ba_molten_fury, columns: 7 },
	ba_rainbow_smoke: { picture: ba_rainbow_smoke, columns: 6 },
	ba_molten_fury_blue: { picture: ba_molten_fury_blue, columns: 7 },
};

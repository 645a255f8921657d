// Written by tools/art/pictures.ts.
import type { ImageSourcePropType } from "react-native";

/** The packaged file of each picture, by its name. */
export const pictureFiles: Record<string, ImageSourcePropType> = {};

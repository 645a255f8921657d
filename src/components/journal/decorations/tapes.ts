import type { ImageSourcePropType } from "react-native";
import blossom from "../../../../assets/tapes/blossom.jpeg";
import citrus from "../../../../assets/tapes/citrus.jpeg";
import cloud from "../../../../assets/tapes/cloud.jpeg";
import flower from "../../../../assets/tapes/flower.jpeg";
import mushroom from "../../../../assets/tapes/mushroom.jpeg";
import pinkDiamond from "../../../../assets/tapes/pink-diamond.jpeg";
import star from "../../../../assets/tapes/star.jpeg";

export enum TapeId {
	PinkDiamond = 1,
	Citrus = 2,
	Flower = 3,
	Cloud = 4,
	Star = 5,
	Blossom = 6,
	Mushroom = 7,
}

/** In skev matter or in gems alike. */
export const tapePriceMap: Record<TapeId, number> = {
	[TapeId.PinkDiamond]: 50,
	[TapeId.Citrus]: 50,
	[TapeId.Flower]: 100,
	[TapeId.Cloud]: 50,
	[TapeId.Star]: 150,
	[TapeId.Blossom]: 150,
	[TapeId.Mushroom]: 100,
};

/** Seamless tiles, made by `npm run art -- tapes`. */
export const tapeUrlMap: Record<TapeId, ImageSourcePropType> = {
	[TapeId.PinkDiamond]: pinkDiamond,
	[TapeId.Citrus]: citrus,
	[TapeId.Flower]: flower,
	[TapeId.Cloud]: cloud,
	[TapeId.Star]: star,
	[TapeId.Blossom]: blossom,
	[TapeId.Mushroom]: mushroom,
};

import { Image, View } from "react-native";
import type { ItemId } from "#/data/itemIds";
import { pictureFiles } from "../pictures/files";
import { itemImgMap } from "../pictures/itemImages";

/** An item's picture in a square: `frameSize` wide, or as wide as its container. */
export function ItemSprite(props: { itemId: ItemId; frameSize?: number }) {
	const { itemId, frameSize } = props;
	const picture = pictureFiles[itemImgMap[itemId]];
	if (!picture) {
		console.log("No img for item id", itemId);
		return null;
	}
	return (
		<View style={{ aspectRatio: 1, width: frameSize || "100%" }}>
			<Image source={picture} style={{ height: "100%", width: "100%" }} />
		</View>
	);
}

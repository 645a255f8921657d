/*
 * Shows a sticker's packaged picture in a square, going from id to resource name to image. The
 * caller's style comes after the square's, so it can override the size.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { Image, View } from "react-native";
import type { StickerId } from "#/data/ids";
import { AppearanceAnimation } from "../motion/entrance";
import { stickerResourceMap } from "./names";
import { stickerPictures } from "./pictures";

export { stickerResourceMap };

interface StickerProps {
	/** Stored stickers may come as text. */
	id: StickerId | `${StickerId}`;
	size?: number;
	/** Comes into sight when it is first shown. */
	animateIn?: boolean;
	style?: StyleProp<ViewStyle>;
}

export function Sticker({ id, size = 100, animateIn, style }: StickerProps) {
	// Number makes 43 and "43" find the same name. Without a picture the square stays, empty, and
	// keeps its room in the layout.
	const picture = stickerPictures[stickerResourceMap[Number(id) as StickerId]];
	const square = { height: size, width: size };
	const image = picture && (
		<Image source={picture} style={square} aria-hidden />
	);
	return animateIn ? (
		<AppearanceAnimation style={[square, style]}>{image}</AppearanceAnimation>
	) : (
		<View style={[square, style]}>{image}</View>
	);
}

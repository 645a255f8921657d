/**
 * Types imported png, webp and jpeg files as image sources. The type imports stand inside the
 * blocks because a top-level one would turn these declarations into augmentations.
 */
declare module "*.png" {
	import type { ImageSourcePropType } from "react-native";

	const source: ImageSourcePropType;
	export default source;
}

declare module "*.webp" {
	import type { ImageSourcePropType } from "react-native";

	const source: ImageSourcePropType;
	export default source;
}

declare module "*.jpeg" {
	import type { ImageSourcePropType } from "react-native";

	const source: ImageSourcePropType;
	export default source;
}

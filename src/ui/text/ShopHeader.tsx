/*
 * Draws a heading in white capitals on a heart-coloured bar, with a notched ribbon end sticking
 * out at each side.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { heartColor, heartSecondaryColor } from "../theme";
import { tw } from "../tw";
import { MyLabel } from "./MyText";

/**
 * The end is 25 wide and shifted 10 outwards, so 15 stay tucked behind the bar, whose `zIndex` of
 * 1 keeps it in front. The path cuts the notch into the left side; the right end is the same
 * drawing flipped.
 */
function BannerTip({ mirrored }: { mirrored?: boolean }) {
	return (
		<Svg
			width={25}
			height={25}
			viewBox="0 0 25 25"
			style={[
				{ position: "absolute", top: 10 },
				mirrored ? { right: -10, transform: [{ scaleX: -1 }] } : { left: -10 },
			]}
		>
			<Path d="M0 0h25v25H0l6.5-12.5z" fill={heartSecondaryColor} />
		</Svg>
	);
}

/** A ribbon with a heading on it. */
export function ShopHeader(props: {
	children?: ReactNode;
	marginTop?: number;
	marginBottom?: number;
}) {
	const { marginTop = 12, marginBottom = 24 } = props;
	return (
		<View
			style={[
				tw("w-full flex-row justify-center"),
				{ marginBottom, marginTop },
			]}
		>
			<View>
				<BannerTip />
				<BannerTip mirrored />
				<View
					style={[
						tw("px-3 py-1"),
						{ backgroundColor: heartColor, borderRadius: 4, zIndex: 1 },
					]}
				>
					<MyLabel white fs={14} role="heading">
						{props.children}
					</MyLabel>
				</View>
			</View>
		</View>
	);
}

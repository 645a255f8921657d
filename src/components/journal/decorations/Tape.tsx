import {
	Image,
	type StyleProp,
	useWindowDimensions,
	View,
	type ViewStyle,
} from "react-native";
import type { DecorationId } from "#/state/wellness";
import { type TapeId, tapeUrlMap } from "./tapes";

const TILE = { width: 120, height: 40 };

/** Laid tile by tile: the system's own repeating shrinks a tile that is higher than its strip. */
export function Tape(props: {
	id: DecorationId;
	width?: number;
	height?: number;
	style?: StyleProp<ViewStyle>;
}) {
	const { id, width, height = 40, style } = props;
	const window = useWindowDimensions();
	const picture = tapeUrlMap[Number(id) as TapeId];
	if (!picture) return null;
	const tiles = [];
	for (let top = 0; top < height; top += TILE.height) {
		for (let left = 0; left < (width ?? window.width); left += TILE.width) {
			tiles.push(
				<Image
					key={`${left} ${top}`}
					source={picture}
					fadeDuration={0}
					style={{ ...TILE, left, position: "absolute", top }}
				/>,
			);
		}
	}
	return (
		<View
			aria-hidden
			pointerEvents="none"
			style={[{ height, overflow: "hidden", width: width ?? "100%" }, style]}
		>
			{tiles}
		</View>
	);
}

const strip = { left: 0, position: "absolute", width: "120%" } as const;

/** Across the top and the bottom of a paper, which clips them. */
export function TapeBars({ id }: { id: DecorationId }) {
	return (
		<>
			<Tape id={id} height={20} style={[strip, { top: -6 }]} />
			<Tape id={id} height={20} style={[strip, { bottom: -4 }]} />
		</>
	);
}

/*
 * Lays a skill's name over a drawn banner that is wider than the card's body. The name is first
 * laid out at full size, its width is stored by `onLayout`, and the next drawing scales it to fit.
 * A transform leaves the layout width alone, so the scaling doesn't set off another measurement.
 */
import { memo, useId, useState } from "react";
import { StyleSheet, View } from "react-native";
import { cardBanner, upgradedMark } from "#/art/cards/marks";
import {
	type ElementKey,
	elementColorScheme,
} from "#/game/battle/elementColors";
import type { Skill } from "#/game/battle/skills/skill";
import { Canvas } from "#/ui/pictures/Canvas";
import { darkEdge, MyText } from "#/ui/text/MyText";

const SMALLEST_NAME = 0.65;
/** The share of the banner that a name takes before it shrinks, and once it can shrink no more. */
const NAME_ROOM = { usual: 0.8, utmost: 0.88 };

/**
 * Memoized by element, so the drawing isn't made again when the banner redraws with a measured
 * name.
 */
export const SvgCardBanner = memo(function SvgCardBanner(props: {
	element: ElementKey;
}) {
	const { stripe, shadow } = elementColorScheme[props.element];
	return (
		<Canvas
			drawing={cardBanner(useId(), stripe, shadow)}
			viewBox="0 0 198 34"
			width="100%"
			height="100%"
			preserveAspectRatio="none"
		/>
	);
});

/** The skill's name, across the top edge of a card's body. */
export function CardBanner(props: {
	info: Skill;
	bodyWidth: number;
	upgraded?: boolean;
	tight?: boolean;
	bumpUp?: boolean;
}) {
	const { info, bodyWidth, upgraded, tight } = props;
	const raised = tight || props.bumpUp;
	// A body of 164 gives a banner of 196.8, which stands out by 16.4 on either side.
	const width = bodyWidth * (raised ? 1.3 : 1.2);
	const room = width * NAME_ROOM.usual;
	// The widest layout that still fits at the smallest scale: for a banner of 196.8 that is 173.2
	// / 0.65, about 266. A longer name is cut to one line there.
	const longest = (width * NAME_ROOM.utmost) / SMALLEST_NAME;
	// The name shrinks together with its mark: both are laid out wider, measured and scaled.
	const [nameWidth, setNameWidth] = useState(0);
	// Until the first measurement the width is 0 and the scale 1. With room for 157.4, a name of
	// 200 is scaled to 0.79; from about 242 on the scale stays at 0.65, and the name grows past
	// the usual room towards the utmost.
	const scale =
		nameWidth > room ? Math.max(room / nameWidth, SMALLEST_NAME) : 1;
	return (
		<View
			pointerEvents="none"
			style={[
				styles.banner,
				{ left: (bodyWidth - width) / 2, top: raised ? -24 : -12, width },
			]}
		>
			<SvgCardBanner element={info.element ?? -1} />
			<View style={styles.band}>
				<View style={{ alignItems: "center", width: longest }}>
					<View
						onLayout={({ nativeEvent }) =>
							setNameWidth(nativeEvent.layout.width)
						}
						style={[styles.name, { transform: [{ scale }] }]}
					>
						<MyText
							white
							fs={tight ? 13 : 15}
							numberOfLines={1}
							style={styles.letters}
						>
							{info.name}
						</MyText>
						{upgraded && (
							<Canvas
								testID="upgraded-mark"
								drawing={upgradedMark("#fff")}
								viewBox="0 0 12 14"
								width={12}
								height={14}
								style={styles.mark}
							/>
						)}
					</View>
				</View>
			</View>
		</View>
	);
}

const styles = StyleSheet.create({
	banner: { height: 34, position: "absolute", zIndex: 2 },
	band: {
		alignItems: "center",
		height: 27,
		justifyContent: "center",
		overflow: "hidden",
		position: "absolute",
		width: "100%",
	},
	name: { flexDirection: "row", gap: 3, maxWidth: "100%" },
	letters: { ...darkEdge, flexShrink: 1 },
	mark: { flexShrink: 0, marginTop: 3 },
});

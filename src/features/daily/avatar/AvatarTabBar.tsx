/*
 * Draws one pressable label per route, with an optional badge, over the top of the pages. The
 * navigator supplies everything: state says which tab is selected, descriptors hold titles and
 * badges, and position is the animated page index that moves the indicator.
 */
import type { MaterialTopTabBarProps } from "@react-navigation/material-top-tabs";
import { Animated, StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Touchable } from "#/ui/buttons/Touchable";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";

/**
 * Used both for the indicator's width and for centering it, so the two can't drift apart.
 */
const INDICATOR = 48;

/** Floats over the tabs; its indicator follows a swipe. */
export function AvatarTabBar({
	state,
	descriptors,
	navigation,
	position,
}: MaterialTopTabBarProps) {
	const { top } = useSafeAreaInsets();
	// With a window of 390 and three tabs a tab is 130 wide: the indicator starts at (130 - 48) /
	// 2 = 41, and halfway from the first tab to the second, at position 0.5, it is moved by 65.
	const tabWidth = useWindowDimensions().width / state.routes.length;
	return (
		<View role="tablist" style={[styles.bar, { paddingTop: top }]}>
			{state.routes.map(({ key, name }, index) => {
				const options = descriptors[key]?.options;
				const isShown = index === state.index;
				return (
					<Touchable
						key={key}
						role="tab"
						aria-selected={isShown}
						onPress={() => navigation.navigate(name)}
						style={[tw("flex-1 items-center justify-center"), { height: 48 }]}
					>
						<View>
							<MyText
								white
								fs={12}
								allowFontScaling={false}
								style={{ opacity: isShown ? 1 : 0.75 }}
							>
								{options?.title ?? name}
							</MyText>
							<View style={styles.badge}>{options?.tabBarBadge?.()}</View>
						</View>
					</Touchable>
				);
			})}
			<Animated.View
				style={[
					styles.indicator,
					{
						left: (tabWidth - INDICATOR) / 2,
						transform: [{ translateX: Animated.multiply(position, tabWidth) }],
					},
				]}
			/>
		</View>
	);
}

/**
 * The bar takes no room in the layout. It is 48 high plus the top inset, and useTabTop starts the
 * content at the inset plus 64, which leaves 16 between them.
 */
const styles = StyleSheet.create({
	bar: {
		// Dark enough for white labels over a pale buddy's page.
		backgroundColor: "rgba(20, 20, 50, 0.55)",
		flexDirection: "row",
		left: 0,
		position: "absolute",
		right: 0,
		top: 0,
		zIndex: 1,
	},
	badge: { position: "absolute", right: -17, top: -3 },
	indicator: {
		backgroundColor: "#fff",
		borderRadius: 2,
		bottom: 4,
		height: 3,
		position: "absolute",
		width: INDICATOR,
	},
});

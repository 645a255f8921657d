/*
 * Draws a floating tab bar from the state of a bottom tab navigator. The labels are collected
 * first, as the longest one sets the font size that the tabs share. A tap is announced to the
 * navigator's listeners before the bar navigates, so a screen can handle it itself.
 */
import type {
	BottomTabBarProps,
	BottomTabNavigationOptions,
} from "@react-navigation/bottom-tabs";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useViewDimensions } from "../layout/viewDimensions";
import { MyText, useTextScale } from "../text/MyText";
import { widthInEms } from "../text/widthInEms";
import { primaryColors } from "../theme";
import { tw } from "../tw";
import { Touchable } from "./Touchable";

/** What screens keep free for the bar. */
export const TAB_BAR_HEIGHT = 80;
export const TAB_BAR_HEIGHT_WITH_MARGIN = TAB_BAR_HEIGHT + 12;

const labelOf = (
	route: { name: string },
	options?: BottomTabNavigationOptions,
) => {
	// A label may also be a render function. Since the bar measures and draws plain text, it falls
	// back to the route's name then.
	const label = options?.tabBarLabel ?? options?.title;
	return typeof label === "string" ? label : route.name;
};

/** The tab bar that floats over the lower end of a tab screen. */
export function MyTabBar({
	state,
	descriptors,
	navigation,
	backgroundColor = "rgba(0, 0, 0, 0.3)",
}: Pick<BottomTabBarProps, "state" | "descriptors" | "navigation"> & {
	/** Over a pale screen the white labels need a darker one. */
	backgroundColor?: string;
}) {
	const { bottom } = useSafeAreaInsets();
	const { width } = useViewDimensions();
	const labels = state.routes.map((route) =>
		labelOf(route, descriptors[route.key]?.options),
	);
	// All labels shrink alike until the longest one fits into its tab.
	const tabWidth = (width - 2 * (12 + 16)) / labels.length;
	// Measured in ems, so dividing the tab's width by it gives the largest font size that fits. On
	// a screen of 376 with 4 tabs, a tab has (376 - 56) / 4 = 80 points: a label of 6.4 ems gets
	// 12.5, and one of 4 ems would get 20 but stops at 16. The user's text scale is included
	// because it widens the drawn text.
	const widest = Math.max(...labels.map(widthInEms)) * useTextScale();
	const fontSize = Math.min(16, tabWidth / widest);
	return (
		<View
			role="tablist"
			style={[
				tw("absolute flex-row p-4"),
				{
					backgroundColor,
					borderRadius: 20,
					bottom,
					left: 0,
					margin: 12,
					marginBottom: bottom ? 0 : 12,
					right: 0,
				},
			]}
		>
			{state.routes.map((route, index) => {
				const options = descriptors[route.key]?.options;
				const focused = state.index === index;
				const color = focused ? primaryColors[50] : "rgba(255, 255, 255, 0.7)";
				// The tab's minimum height of 80 - 32 = 48 and the bar's padding of 16 above and
				// below add up to TAB_BAR_HEIGHT.
				return (
					<Touchable
						key={route.key}
						testID={route.key}
						role="tab"
						aria-selected={focused}
						label={options?.tabBarAccessibilityLabel}
						style={[
							tw("flex-1 items-center justify-center"),
							{ minHeight: TAB_BAR_HEIGHT - 32 },
						]}
						onPress={() => {
							// The event goes out for the focused tab too, so its screen can react
							// to a repeated tap, but navigation happens only for another tab and
							// if no listener prevented it.
							const { defaultPrevented } = navigation.emit({
								type: "tabPress",
								target: route.key,
								canPreventDefault: true,
							});
							if (!focused && !defaultPrevented) {
								navigation.navigate(route.name, route.params);
							}
						}}
						onLongPress={() =>
							navigation.emit({ type: "tabLongPress", target: route.key })
						}
					>
						{options?.tabBarIcon?.({ focused, color, size: 24 })}
						<MyText numberOfLines={1} style={{ color, fontSize }}>
							{labels[index]}
						</MyText>
					</Touchable>
				);
			})}
		</View>
	);
}

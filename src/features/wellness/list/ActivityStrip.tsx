import { useEffect, useRef, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import Animated, {
	Easing,
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
	type WellnessActivity,
	wellnessActivityList,
} from "#/components/wellness/activities";
import { hasDoneToday } from "#/game/wellness/activitiesDone";
import { begunActivity } from "#/game/wellness/begunActivity";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { clampNum } from "#/lib/numbers";
import { letMouseDrag } from "#/platform/dragScroll";
import type { WellnessDayEntry } from "#/state/wellness";
import { Touchable } from "#/ui/buttons/Touchable";
import { useTimeout } from "#/ui/hooks/timers";
import { Icon } from "#/ui/icons/Icon";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { darkEdge, MyLabel } from "#/ui/text/MyText";
import { smDarkColor } from "#/ui/theme";

const CELL = 100;
const HEIGHT = 85;
const SLIDE_MS = 1000;

function Cell(props: {
	activity: WellnessActivity;
	isSelected: boolean;
	isDone: boolean;
	onPress: () => void;
}) {
	const { activity, isSelected } = props;
	const size = isSelected ? 70 : 50;
	const value1 = renderPlovanMessage(activity.shortTitle);
	const isBegun = !!begunActivity(activity.activity);
	const isDone = props.isDone && !isBegun;
	return (
		<Touchable
			role="tab"
			aria-selected={isSelected}
			label={
				isBegun
					? plovanText("ui:unfinished_55fef3f413", "{{value1}}, unfinished", {
							value1,
						})
					: isDone
						? plovanText("ui:complete_9d7ea1cb81", "{{value1}}, complete", {
								value1,
							})
						: value1
			}
			onPress={() => {
				tapFeedback({ subtle: true });
				props.onPress();
			}}
			style={styles.cell}
		>
			<MyLabel white numberOfLines={1} adjustsFontSizeToFit style={darkEdge}>
				{value1}
			</MyLabel>
			<View style={styles.gem}>
				<View style={{ opacity: isSelected ? 1 : 0.4 }}>
					<activity.icon width={size} height={size} />
				</View>
				{(isBegun || isDone) && (
					<View style={styles.badge}>
						<Icon
							name={isBegun ? "pencil" : "check-bold"}
							size={14}
							color="white"
						/>
					</View>
				)}
			</View>
		</Touchable>
	);
}

interface StripProps {
	isShown: boolean;
	selected: WellnessActivity;
	today?: WellnessDayEntry;
	onSelect: (activity: WellnessActivity) => void;
}

function SlidingRow({ isShown, selected, today, onSelect }: StripProps) {
	const list = useRef<FlatList<WellnessActivity>>(null);
	const { bottom } = useSafeAreaInsets();
	const showsAll =
		useViewDimensions().width > CELL * wellnessActivityList.length;
	const height = HEIGHT + (bottom || 12);
	const sunk = useSharedValue(1);
	useEffect(() => {
		sunk.value = withTiming(isShown ? 0 : 1, {
			duration: SLIDE_MS,
			easing: Easing.out(Easing.exp),
		});
	}, [sunk, isShown]);
	const sliding = useAnimatedStyle(() => ({
		transform: [{ translateY: sunk.value * height }],
	}));
	return (
		<View
			pointerEvents={isShown ? "auto" : "none"}
			aria-hidden={!isShown}
			style={[styles.strip, { height }]}
		>
			<Animated.View style={[styles.band, sliding]}>
				<FlatList
					ref={list}
					role="tablist"
					horizontal
					showsHorizontalScrollIndicator={false}
					contentContainerStyle={showsAll && styles.centred}
					data={wellnessActivityList}
					extraData={[selected.key, today, new Date().getDay()]}
					getItemLayout={(_data, index) => ({
						index,
						length: CELL,
						offset: CELL * index,
					})}
					onContentSizeChange={() => {
						letMouseDrag(list.current?.getScrollableNode());
						// Today's stays in sight, and what an earlier day has left beside it.
						const weekDay = new Date().getDay();
						const begun = wellnessActivityList.find(({ activity }) =>
							begunActivity(activity),
						);
						const left = Math.min(selected.weekDay, begun?.weekDay ?? weekDay);
						const first = clampNum(left, weekDay - 2, weekDay);
						const offset = showsAll ? 0 : CELL * first;
						list.current?.scrollToOffset({ offset, animated: false });
					}}
					renderItem={({ item }) => (
						<Cell
							activity={item}
							isSelected={item === selected}
							isDone={hasDoneToday(item.key, today)}
							onPress={() => onSelect(item)}
						/>
					)}
				/>
			</Animated.View>
		</View>
	);
}

/** The week's seven activities, along the bottom of the screen. */
export function ActivityStrip(props: StripProps) {
	const [isDrawn, setIsDrawn] = useState(props.isShown);
	if (props.isShown && !isDrawn) setIsDrawn(true);
	useTimeout(
		() => setIsDrawn(false),
		isDrawn && !props.isShown ? SLIDE_MS : null,
	);
	return isDrawn && <SlidingRow {...props} />;
}

const styles = StyleSheet.create({
	strip: {
		overflow: "hidden",
		bottom: 0,
		left: 0,
		position: "absolute",
		right: 0,
	},
	band: { backgroundColor: "rgba(20, 20, 44, 0.72)", flex: 1 },
	centred: { flexGrow: 1, justifyContent: "center" },
	cell: { alignItems: "center", paddingTop: 7, width: CELL },
	gem: {
		alignItems: "center",
		height: 70,
		justifyContent: "center",
		width: 70,
	},
	badge: {
		backgroundColor: smDarkColor,
		borderColor: "white",
		borderRadius: 12,
		borderWidth: 2,
		bottom: 6,
		padding: 3,
		position: "absolute",
		right: 2,
	},
});

/*
 * Offers one horizontal card list in two variants, chosen once by platform when the module loads.
 * The plain one gives the list fixed boxes and lets it jump to its first card by itself. The
 * snapping one works with insets and a scroll offset, and shares its scroll position with every
 * `SideCard`, which scales itself by its distance from the middle. In both, the fixed layout, the
 * box width and the offsets must agree, or the list stops beside a card.
 */
import { type ReactElement, type ReactNode, useEffect, useState } from "react";
import { FlatList, type ListRenderItemInfo, View } from "react-native";
import Animated, {
	Extrapolation,
	interpolate,
	type SharedValue,
	useAnimatedScrollHandler,
	useAnimatedStyle,
	useSharedValue,
} from "react-native-reanimated";
import { isAndroid } from "#/platform/build";
import { letMouseDrag } from "#/platform/dragScroll";
import { useViewDimensions } from "#/ui/layout/viewDimensions";

type SideListProps<Item> = {
	data: readonly Item[];
	renderItem: (
		info: ListRenderItemInfo<Item>,
		itemWidth: number,
	) => ReactElement;
	keyExtractor: (item: Item, index: number) => string;
	initialScrollIndex?: number;
	initialNumToRender?: number;
};

function PlainSideList<Item>({
	renderItem,
	initialScrollIndex = 0,
	...rest
}: SideListProps<Item>) {
	const { width } = useViewDimensions();
	// At a width of 400 a box is 360 wide and the content has 20 of padding at each end, so
	// scrolling to `index * 360` puts that box in the middle.
	const box = 0.9 * width;
	return (
		<FlatList
			// A new width remounts the list, which jumps to its card again.
			key={width}
			{...rest}
			ref={(list) => letMouseDrag(list?.getScrollableNode())}
			horizontal
			showsHorizontalScrollIndicator={false}
			decelerationRate="fast"
			contentContainerStyle={{ paddingHorizontal: 0.05 * width }}
			initialScrollIndex={initialScrollIndex}
			getItemLayout={(_data, index) => ({
				index,
				length: box,
				offset: index * box,
			})}
			renderItem={(info) => (
				<View style={{ paddingHorizontal: 0.025 * width, width: box }}>
					{renderItem(info, box)}
				</View>
			)}
		/>
	);
}

/** Shrinks a card the farther it is from the middle. */
export function SideCard(props: {
	boxWidth: number;
	halfBoxDistance: number;
	index: number;
	panX: SharedValue<number>;
	children?: ReactNode;
}) {
	const { boxWidth, halfBoxDistance, index, panX } = props;
	// The scroll offset at which this card stands in the middle. With boxes of 320 and a half
	// distance of 40, card 2 is centred at 600: its scale is 1 there, 0.9 at 760, and 0.8 from 920
	// on.
	const centred = index * boxWidth - halfBoxDistance;
	const scaled = useAnimatedStyle(() => ({
		transform: [
			{
				scale: interpolate(
					panX.value,
					[centred - boxWidth, centred, centred + boxWidth],
					[0.8, 1, 0.8],
					Extrapolation.CLAMP,
				),
			},
		],
	}));
	return (
		<Animated.View style={[{ width: boxWidth }, scaled]}>
			{props.children}
		</Animated.View>
	);
}

function SnappingSideList<Item>({
	data,
	renderItem,
	initialScrollIndex = 0,
	...rest
}: SideListProps<Item>) {
	// Only a first guess. `onLayout` replaces it with the list's own measured width, and every
	// size and offset below follows.
	const [width, setWidth] = useState(useViewDimensions().width);
	const boxWidth = 0.8 * width;
	const halfBoxDistance = 0.1 * width;
	// At a width of 400, card 2 starts at 640 - 40 = 600 and card 0 at -40, which the left inset
	// of 40 allows.
	const start = boxWidth * initialScrollIndex - halfBoxDistance;
	const panX = useSharedValue(start);
	// A new width or index moves the start without a scroll event being certain. Unless `panX`
	// followed, the cards would be scaled for the old position.
	useEffect(() => {
		panX.value = start;
	}, [panX, start]);
	// Runs as a worklet on the UI thread, so the cards change size while scrolling without a React
	// render.
	const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
		panX.value = contentOffset.x;
	});
	// Drawing begins one card before the start, because that neighbour's edge shows beside the
	// centred card.
	return (
		<Animated.FlatList
			{...rest}
			data={data as Item[]}
			horizontal
			showsHorizontalScrollIndicator={false}
			decelerationRate="fast"
			snapToInterval={boxWidth}
			snapToAlignment="center"
			contentInset={{ left: halfBoxDistance, right: halfBoxDistance }}
			contentOffset={{ x: start, y: 0 }}
			// The offset scrolls, unseen by the list: this only tells it which card to draw first.
			initialScrollIndex={Math.max(initialScrollIndex - 1, 0)}
			scrollEventThrottle={1}
			onScroll={onScroll}
			onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
			getItemLayout={(_data, index) => ({
				index,
				length: boxWidth,
				offset: index * boxWidth,
			})}
			renderItem={(info) => (
				<SideCard
					boxWidth={boxWidth}
					halfBoxDistance={halfBoxDistance}
					index={info.index}
					panX={panX}
				>
					{renderItem(info, boxWidth)}
				</SideCard>
			)}
		/>
	);
}

/** Cards side by side, the next one peeking in. */
export const SideList = isAndroid ? PlainSideList : SnappingSideList;

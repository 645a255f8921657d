import { FlashList } from "@shopify/flash-list";
import { type ReactElement, useMemo, useRef, useState } from "react";
import { View, type ViewStyle } from "react-native";
import { plovanText, usePlovanLanguage } from "#/i18n";
import { letMouseDrag } from "#/platform/dragScroll";
import { MyButton } from "../buttons/MyButton";
import { useNavigation } from "../navigation/navigation";
import { Inert } from "./Inert";
import { UpdateViewDimensions, useViewDimensions } from "./viewDimensions";

type SwiperProps<Item> = {
	/** The page shown first; -1 when it wasn't found. */
	initialIdx: number;
	data: readonly Item[];
	onRender: (item: Item) => ReactElement;
	bgColor?: string;
	/** Later changes of `data` don't matter. */
	staticData?: boolean;
	onIndexChanged?: (index: number) => void;
};

/** With many more, the list begins on a wrong page: it takes them for narrower than they are. */
const MOST_PAGES = 200;

// Browsers turn pages by snap points; phones ignore this style.
const snapPoint = { scrollSnapAlign: "start" } as ViewStyle;

/** Full-screen pages side by side. */
export function Swiper<Item>(props: SwiperProps<Item>) {
	const { initialIdx, bgColor } = props;
	const nav = useNavigation();
	const language = usePlovanLanguage();
	const { width, height } = useViewDimensions();
	const [firstData] = useState(props.data);
	const reported = useRef<number>(undefined);
	const [shownIdx, setShownIdx] = useState(initialIdx);
	// A browser takes a covered screen's size away, and the list then loses its
	// place. It leaves meanwhile, and comes back on the page it showed.
	const [isHidden, setHidden] = useState(false);

	const data = (props.staticData ?? true) ? firstData : props.data;
	const [middle, setMiddle] = useState(initialIdx);
	/** Where the part of the pages begins that the list holds. */
	const from = Math.max(
		0,
		Math.min(middle - MOST_PAGES / 2, data.length - MOST_PAGES),
	);
	const pages = useMemo(
		() => data.slice(from, from + MOST_PAGES),
		[data, from],
	);

	if (initialIdx === -1) {
		return (
			<View
				style={{
					alignItems: "center",
					backgroundColor: bgColor,
					flex: 1,
					justifyContent: "center",
				}}
			>
				<MyButton onPress={() => nav.goBack()}>
					{plovanText("ui:go_back_6aadac2f2b", "Go back")}
				</MyButton>
			</View>
		);
	}

	return (
		<UpdateViewDimensions>
			<View
				style={{ flex: 1 }}
				onLayout={({ nativeEvent }) =>
					setHidden(nativeEvent.layout.width === 0)
				}
			>
				{!isHidden && (
					<FlashList
						// A new page size or part remounts the list, on the current page.
						key={`${width} ${height} ${from}`}
						ref={(list) => letMouseDrag(list?.getNativeScrollRef())}
						horizontal
						pagingEnabled
						showsHorizontalScrollIndicator={false}
						data={pages}
						extraData={language}
						initialScrollIndex={(reported.current ?? initialIdx) - from}
						style={{ backgroundColor: bgColor }}
						renderItem={({ item, index }) => (
							<Inert
								// Its neighbours are drawn ahead, but only one page is there to be read.
								when={from + index !== shownIdx}
								style={[snapPoint, { height, width }]}
							>
								{props.onRender(item)}
							</Inert>
						)}
						viewabilityConfig={{ itemVisiblePercentThreshold: 51 }}
						onViewableItemsChanged={({ viewableItems }) => {
							const place = viewableItems[0]?.index;
							if (typeof place !== "number") return;
							const index = from + place;
							if (index === reported.current || !nav.isFocused()) return;
							reported.current = index;
							if (place === 0 || place === pages.length - 1) setMiddle(index);
							setShownIdx(index);
							props.onIndexChanged?.(index);
						}}
					/>
				)}
			</View>
		</UpdateViewDimensions>
	);
}

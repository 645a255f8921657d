import { FlashList } from "@shopify/flash-list";
import { type ReactElement, useRef, useState } from "react";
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
						// A new page size remounts the list, on the current page.
						key={`${width} ${height}`}
						ref={(list) => letMouseDrag(list?.getNativeScrollRef())}
						horizontal
						pagingEnabled
						showsHorizontalScrollIndicator={false}
						data={(props.staticData ?? true) ? firstData : props.data}
						extraData={language}
						initialScrollIndex={reported.current ?? initialIdx}
						style={{ backgroundColor: bgColor }}
						renderItem={({ item, index }) => (
							<Inert
								// Its neighbours are drawn ahead, but only one page is there to be read.
								when={index !== shownIdx}
								style={[snapPoint, { height, width }]}
							>
								{props.onRender(item)}
							</Inert>
						)}
						viewabilityConfig={{ itemVisiblePercentThreshold: 51 }}
						onViewableItemsChanged={({ viewableItems }) => {
							const index = viewableItems[0]?.index;
							if (typeof index !== "number" || index === reported.current)
								return;
							if (!nav.isFocused()) return;
							reported.current = index;
							setShownIdx(index);
							props.onIndexChanged?.(index);
						}}
					/>
				)}
			</View>
		</UpdateViewDimensions>
	);
}

import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
} from "react-native-reanimated";
import type { OfferedKit } from "#/components/wellness/selfCareKits";
import { renderPlovanMessage } from "#/i18n";
import { clampNum } from "#/lib/numbers";
import { letMouseDrag } from "#/platform/dragScroll";
import { Touchable } from "#/ui/buttons/Touchable";
import { Card } from "#/ui/layout/Card";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { Sticker } from "#/ui/stickers/Sticker";
import { MyText } from "#/ui/text/MyText";
import { lightTheme, smDarkColor, ThemeProvider } from "#/ui/theme";
import { kitPages } from "./pages";

// Browsers turn pages by snap points; phones ignore this style.
const snapPoint = { scrollSnapAlign: "start" } as ViewStyle;

const ROW_GAP = 10;
const ROW_PADDING = 2;

/** On a short phone the rows shrink, so that all lie above the close button. */
function stickerSizeIn(room: number): number {
	const rows = Math.max(...kitPages.map(({ kits }) => kits.length));
	const row = (room + ROW_GAP) / rows - ROW_GAP;
	return clampNum(Math.floor(row - 2 * ROW_PADDING), 64, 100);
}

function KitRow({
	selfCareId,
	sticker,
	title,
	subtitle,
	stickerSize,
}: OfferedKit & { stickerSize: number }) {
	const nav = useNavigation();
	return (
		<Touchable
			onPress={() => {
				tapFeedback();
				nav.navigate("SelfCareShell", { selfCareId });
			}}
		>
			<Card flat noPadding style={styles.row}>
				<Sticker id={sticker} size={stickerSize} />
				<View style={styles.words}>
					<MyText fs={16}>{renderPlovanMessage(title)}</MyText>
					<MyText fs={12} secondary>
						{renderPlovanMessage(subtitle)}
					</MyText>
				</View>
			</Card>
		</Touchable>
	);
}

/** The two pages of kits, under tabs whose highlight follows the swipe. */
export function KitPager() {
	const { width } = useViewDimensions();
	const listPadding = useBottomListPadding();
	const pageWidth = Math.min(width - 24, 400);
	const tabWidth = Math.min(width - 56, 372) / 2;

	const pager = useRef<ScrollView>(null);
	const [current, setCurrent] = useState(0);
	const [height, setHeight] = useState(Infinity);
	const stickerSize = stickerSizeIn(height - listPadding.paddingBottom);
	const position = useSharedValue(0);
	const following = useAnimatedStyle(() => ({
		transform: [{ translateX: position.value * tabWidth }],
	}));
	useEffect(() => letMouseDrag(pager.current?.getScrollableNode()), []);

	return (
		<ThemeProvider theme={lightTheme}>
			<View role="tablist" style={styles.tabs}>
				<Animated.View
					style={[styles.highlight, { width: tabWidth }, following]}
				/>
				{kitPages.map(({ id, title }, page) => (
					<Touchable
						key={id}
						role="tab"
						aria-selected={page === current}
						onPress={() => {
							tapFeedback();
							if (page !== current)
								pager.current?.scrollTo({
									x: page * pageWidth,
									animated: true,
								});
						}}
						style={[styles.tab, { width: tabWidth }]}
					>
						<MyText white fs={14}>
							{renderPlovanMessage(title)}
						</MyText>
					</Touchable>
				))}
			</View>
			<ScrollView
				ref={pager}
				horizontal
				pagingEnabled
				showsHorizontalScrollIndicator={false}
				onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
				scrollEventThrottle={16}
				onScroll={({ nativeEvent }) => {
					const pages = nativeEvent.contentOffset.x / pageWidth;
					position.value = Math.min(Math.max(pages, 0), kitPages.length - 1);
					setCurrent(Math.round(pages));
				}}
				style={{ width: pageWidth }}
				contentContainerStyle={styles.pages}
			>
				{kitPages.map(({ id, kits }) => (
					<ScrollView
						key={id}
						showsVerticalScrollIndicator={false}
						style={[snapPoint, { width: pageWidth }]}
						contentContainerStyle={[styles.list, listPadding]}
					>
						{kits.map((kit) => (
							<KitRow key={kit.selfCareId} {...kit} stickerSize={stickerSize} />
						))}
					</ScrollView>
				))}
			</ScrollView>
		</ThemeProvider>
	);
}

const styles = StyleSheet.create({
	tabs: {
		backgroundColor: "rgba(30, 24, 48, 0.5)",
		borderRadius: 22,
		flexDirection: "row",
		marginBottom: 12,
	},
	highlight: {
		backgroundColor: smDarkColor,
		borderRadius: 22,
		height: "100%",
		position: "absolute",
	},
	tab: { alignItems: "center", justifyContent: "center", minHeight: 44 },
	pages: { height: "100%" },
	list: { gap: ROW_GAP, paddingHorizontal: 14 },
	row: {
		alignItems: "center",
		flexDirection: "row",
		gap: 12,
		paddingHorizontal: 12,
		paddingVertical: ROW_PADDING,
	},
	words: { flex: 1 },
});

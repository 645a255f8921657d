import {
	createContext,
	type ReactElement,
	type ReactNode,
	useContext,
	useState,
} from "react";
import { StatusBar, StyleSheet, Switch, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { formatPlovanNumber, plovanText } from "#/i18n";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { useTimeout } from "#/ui/hooks/timers";
import { Surface } from "#/ui/layout/Surface";
import { Swiper } from "#/ui/layout/Swiper";
import { Header, MyLabel, MyText } from "#/ui/text/MyText";
import {
	darkTheme,
	lightTheme,
	primaryColors,
	ThemeProvider,
} from "#/ui/theme";
import { tw } from "#/ui/tw";

/** The id of the page in view; its neighbours are drawn too. */
const ShownPage = createContext(-1);

export const useIsPageShown = (id: number) => useContext(ShownPage) === id;

const SLIDE_IN_MS = 400;

/** The pages of what the log held when the screen opened. */
export function LogPager<Id extends number>(props: {
	readIds: () => Id[];
	first: Id;
	bgColor?: string;
	renderPage: (id: Id) => ReactElement;
}) {
	const [ids] = useState(props.readIds);
	const [shown, setShown] = useState<number>(props.first);
	// The list asks for the neighbours at once, which would hold up the first page.
	const [isOpening, setOpening] = useState(true);
	useTimeout(() => setOpening(false), isOpening ? SLIDE_IN_MS : null);
	const initialIdx = ids.indexOf(props.first);
	const { bgColor = lightTheme.pageBg } = props;
	return (
		<View style={[tw("flex-1"), { backgroundColor: bgColor }]}>
			<ShownPage value={shown}>
				<Swiper
					data={ids}
					{...{ initialIdx, bgColor }}
					onRender={(id) =>
						isOpening && id !== shown ? <View /> : props.renderPage(id)
					}
					onIndexChanged={(index) => setShown(ids[index] ?? -1)}
				/>
			</ShownPage>
			{initialIdx !== -1 && <CloseMainMenuButton />}
		</View>
	);
}

function ChartSwitch(props: {
	isOn: boolean;
	onChange: (isOn: boolean) => void;
}) {
	const label = plovanText("ui:vivid_chart_73dc5317bc", "Vivid chart");
	return (
		<View style={styles.chartSwitch}>
			<MyLabel aria-hidden style={styles.chartLabel}>
				{label}
			</MyLabel>
			<Switch
				// Phones know no other name for a switch.
				accessibilityLabel={label}
				value={props.isOn}
				onValueChange={props.onChange}
				trackColor={{ false: primaryColors[600], true: "#18C390" }}
				// The second is the browser's name for the thumb of a switch that is on.
				{...{ thumbColor: "#fff", activeThumbColor: "#fff" }}
			/>
		</View>
	);
}

/** A page under its heading. With a `chart`, a switch shows that in the dark instead. */
export function LogPage(props: {
	id: number;
	title: string;
	number?: number;
	/** Without one the page is dark. */
	bgColor?: string;
	backdrop?: ReactNode;
	lightStatusBar?: boolean;
	chart?: ReactNode;
	forceVividChart?: boolean;
	children: ReactNode;
}) {
	const { number, chart } = props;
	const { top } = useSafeAreaInsets();
	const isShown = useIsPageShown(props.id);
	const [showsChart, setShowsChart] = useState(!!props.forceVividChart);
	const isDark = showsChart || !props.bgColor;
	const backgroundColor = isDark ? darkTheme.pageBg : props.bgColor;
	return (
		<ThemeProvider theme={isDark ? darkTheme : lightTheme}>
			<Surface
				aria-hidden={!isShown}
				style={[styles.page, { backgroundColor }]}
			>
				{isShown && (
					<StatusBar
						barStyle={
							isDark || props.lightStatusBar ? "light-content" : "dark-content"
						}
					/>
				)}
				{!showsChart && props.backdrop}
				<View style={[styles.heading, { marginTop: top }]}>
					<Header
						numberOfLines={2}
						adjustsFontSizeToFit
						style={{ flexShrink: 1 }}
					>
						{number !== undefined && (
							<MyText fs={20} quiet={0.5} style={styles.number}>
								#{formatPlovanNumber(number)}.{" "}
							</MyText>
						)}
						{props.title}
					</Header>
					{chart && <ChartSwitch isOn={showsChart} onChange={setShowsChart} />}
				</View>
				{showsChart ? chart : props.children}
			</Surface>
		</ThemeProvider>
	);
}

const styles = StyleSheet.create({
	page: { flex: 1, overflow: "hidden", zIndex: 0 },
	heading: {
		alignItems: "center",
		flexDirection: "row",
		gap: 12,
		justifyContent: "space-between",
		minHeight: 60,
		paddingHorizontal: 16,
	},
	number: { lineHeight: 26 },
	chartLabel: { maxWidth: 72, textAlign: "right" },
	chartSwitch: { alignItems: "center", flexDirection: "row", gap: 8 },
});

/** Nothing in the game leads to the route `Calendar`. */
import { useMemo, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CloudBackdrop } from "#/components/journal/CloudBackdrop";
import { JournalHeader } from "#/components/journal/JournalHeader";
import { formatPlovanDate, plovanText } from "#/i18n";
import { useWellnessStore } from "#/state/wellness";
import { Touchable } from "#/ui/buttons/Touchable";
import { useToday } from "#/ui/hooks/useToday";
import { Icon } from "#/ui/icons/Icon";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import {
	type PlovanNavigation,
	useNavigation,
} from "#/ui/navigation/navigation";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { CalendarDay } from "./CalendarDay";
import { monthGrid } from "./monthGrid";

/** A month of moods. The journal's tab gives it the main stack's navigation, so that the editor opens above the tabs. */
export function CalendarScreen({
	navigation,
}: {
	navigation?: PlovanNavigation;
}) {
	const own = useNavigation();
	const { top } = useSafeAreaInsets();
	const { paddingBottom } = useBottomListPadding();
	const [month, setMonth] = useState(() => new Date());
	const today = useToday();
	const history = useWellnessStore((wellness) => wellness.history);
	const entries = useMemo(
		() => new Map(history.map((entry) => [entry.day, entry])),
		[history],
	);
	const weeks = monthGrid(month);
	const turn = (by: number) =>
		setMonth(
			(shown) => new Date(shown.getFullYear(), shown.getMonth() + by, 1),
		);

	return (
		<ThemeProvider theme={lightTheme}>
			<View style={styles.page}>
				<CloudBackdrop />
				<ScrollView
					showsVerticalScrollIndicator={false}
					contentContainerStyle={[
						styles.column,
						{ paddingBottom, paddingTop: top },
					]}
				>
					<JournalHeader />
					<View style={styles.panel}>
						<View style={styles.row}>
							<Touchable
								label={plovanText(
									"ui:previous_month_6a2769502a",
									"Previous month",
								)}
								onPress={() => turn(-1)}
								style={styles.chevron}
							>
								<Icon name="chevron-left" size={28} />
							</Touchable>
							<MyText
								fs={18}
								role="heading"
								aria-live="polite"
								style={styles.centred}
							>
								{formatPlovanDate(month, { month: "long", year: "numeric" })}
							</MyText>
							<Touchable
								label={plovanText("ui:next_month_74e53211fe", "Next month")}
								onPress={() => turn(1)}
								style={styles.chevron}
							>
								<Icon name="chevron-right" size={28} />
							</Touchable>
						</View>
						<View aria-hidden style={[styles.row, styles.weekdays]}>
							{weeks[0]?.map(({ day, date }) => (
								<MyLabel
									key={day}
									fs={11}
									numberOfLines={1}
									style={styles.centred}
								>
									{formatPlovanDate(date, { weekday: "short" })}
								</MyLabel>
							))}
						</View>
						{weeks.map((week) => (
							<View key={week[0]?.day} style={styles.row}>
								{week.map((cell) => (
									<CalendarDay
										key={cell.day}
										cell={cell}
										moodScore={entries.get(cell.day)?.moodScore}
										isToday={cell.day === today}
										onPress={() =>
											(navigation ?? own).navigate("EditEntry", {
												day: cell.day,
											})
										}
									/>
								))}
							</View>
						))}
					</View>
				</ScrollView>
			</View>
		</ThemeProvider>
	);
}

const styles = StyleSheet.create({
	page: { flex: 1 },
	column: { paddingHorizontal: 12 },
	panel: {
		alignSelf: "center",
		backgroundColor: "rgba(255, 255, 255, 0.5)",
		borderRadius: 24,
		marginTop: 32,
		maxWidth: 600,
		padding: 8,
		width: "100%",
	},
	row: { alignItems: "center", flexDirection: "row" },
	weekdays: { marginVertical: 4 },
	chevron: { padding: 10 },
	centred: { flex: 1, textAlign: "center" },
});

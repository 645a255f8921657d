import { StyleSheet, View } from "react-native";
import { moodTexts } from "#/components/wellness/wellnessHistoryMap";
import {
	formatPlovanDate,
	formatPlovanNumber,
	renderPlovanMessage,
} from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { moodIcons } from "#/ui/pictures/moodIcons";
import { MyText } from "#/ui/text/MyText";
import { primaryColors, smColor } from "#/ui/theme";
import type { DayCell } from "./monthGrid";

const SIZE = 40;

export function CalendarDay(props: {
	cell: DayCell;
	moodScore: unknown;
	isToday: boolean;
	onPress: () => void;
}) {
	const { date, isPast, isInMonth } = props.cell;
	const mood = typeof props.moodScore === "number" ? props.moodScore : -1;
	const Face = moodIcons[mood];
	const name = formatPlovanDate(date, { month: "long", day: "numeric" });
	return (
		<Touchable
			label={Face ? `${name}, ${renderPlovanMessage(moodTexts[mood])}` : name}
			disabled={!isPast}
			onPress={props.onPress}
			style={styles.cell}
		>
			<View style={[styles.circle, (!isPast || !isInMonth) && styles.faint]}>
				{Face ? (
					<Face width={SIZE} height={SIZE} />
				) : (
					isPast && <Icon name="plus" size={20} color={primaryColors[600]} />
				)}
				{props.isToday && <View style={styles.today} />}
			</View>
			<MyText fs={12} quiet={isInMonth ? 1 : 0.3}>
				{formatPlovanNumber(date.getDate())}
			</MyText>
		</Touchable>
	);
}

const styles = StyleSheet.create({
	cell: { alignItems: "center", flex: 1, paddingBottom: 10, paddingTop: 4 },
	circle: {
		alignItems: "center",
		backgroundColor: "#fff",
		borderRadius: SIZE / 2,
		height: SIZE,
		justifyContent: "center",
		overflow: "hidden",
		width: SIZE,
	},
	today: {
		borderColor: smColor,
		borderRadius: SIZE / 2,
		borderWidth: 2,
		inset: 0,
		position: "absolute",
	},
	faint: { opacity: 0.5 },
});

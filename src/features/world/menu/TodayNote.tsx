import { View } from "react-native";
import { activitiesOfWeek } from "#/data/activities";
import { formatPlovanDate, getPlovanActivityName, plovanText } from "#/i18n";
import { getDayString } from "#/lib/time";
import { useWellnessStore } from "#/state/wellness";
import { Touchable } from "#/ui/buttons/Touchable";
import { Card } from "#/ui/layout/Card";
import { useNavigation } from "#/ui/navigation/navigation";
import { ActivityOre } from "#/ui/pictures/ActivityOre";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";

/** What the player did today; it leads to the journal. */
export function TodayNote() {
	const navigation = useNavigation();
	const today = useWellnessStore(({ history: [newest] }) =>
		newest?.day === getDayString() ? newest : undefined,
	);
	const done = activitiesOfWeek.filter(({ key }) => today && key in today);
	return (
		<Touchable onPress={() => navigation.navigate("JournalTabs")}>
			<Card flat style={{ gap: 12 }}>
				<MyLabel secondary>
					{formatPlovanDate(new Date(), { month: "long", day: "numeric" })}
				</MyLabel>
				{done.length === 0 && (
					<MyText secondary fs={14}>
						{plovanText(
							"ui:activities_you_do_will_show_b1fa76ec78",
							"Activities you do will show up here!",
						)}
					</MyText>
				)}
				{done.map(({ key, activity }) => (
					<View key={key} style={[tw("flex-row items-center"), { gap: 10 }]}>
						<ActivityOre activity={activity} width={28} height={28} />
						<MyText fs={14}>{getPlovanActivityName(activity)}</MyText>
					</View>
				))}
			</Card>
		</Touchable>
	);
}

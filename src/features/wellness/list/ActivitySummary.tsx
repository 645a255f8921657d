import { StyleSheet, View } from "react-native";
import type { WellnessActivity } from "#/components/wellness/activities";
import { TutProgress } from "#/data/ids";
import { plovanMessage, plovanText, renderPlovanMessage } from "#/i18n";
import { useMainStore } from "#/state/main";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { Icon } from "#/ui/icons/Icon";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { Pointer } from "#/ui/motion/Pointer";
import { Thing } from "#/ui/pictures/Thing";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { Chip } from "#/ui/text/tags";
import { woodColor } from "#/ui/theme";
import { tw } from "#/ui/tw";

const weekdayNames = [
	plovanMessage("ui:sunday_873fef760e", "Sunday"),
	plovanMessage("ui:monday_6a00dfc1dc", "Monday"),
	plovanMessage("ui:tuesday_7d8af1de12", "Tuesday"),
	plovanMessage("ui:wednesday_c0a6cc829c", "Wednesday"),
	plovanMessage("ui:thursday_fc2662062f", "Thursday"),
	plovanMessage("ui:friday_e21f3f372a", "Friday"),
	plovanMessage("ui:saturday_dbe35c7363", "Saturday"),
];

/** The gem on the card's edge: dim where there is no crystal to earn. */
export function SummaryGem(props: {
	activity: WellnessActivity;
	awaitsItsDay: boolean;
	isDone: boolean;
}) {
	const { activity, awaitsItsDay, isDone } = props;
	return (
		<View style={tw("items-center justify-center")}>
			<View style={{ opacity: awaitsItsDay || isDone ? 0.4 : 1 }}>
				<activity.icon width={100} height={100} />
			</View>
			{awaitsItsDay && (
				<View style={styles.weekday}>
					<Chip
						icon={<Thing name="clock" width={18} height={18} />}
						numberOfLines={1}
						style={styles.pill}
					>
						{renderPlovanMessage(weekdayNames[activity.weekDay])}
					</Chip>
				</View>
			)}
		</View>
	);
}

/** What the card says before its activity starts. */
export function ActivitySummary(props: {
	activity: WellnessActivity;
	isDone: boolean;
	onStart: () => void;
}) {
	const { activity, isDone, onStart } = props;
	const isPointedAt = useMainStore(
		(state) => state.tutProgress === TutProgress.waterPlant,
	);
	return (
		<View style={styles.summary}>
			<MyLabel role="heading" white fs={16} style={tw("text-center")}>
				{renderPlovanMessage(activity.title)}
			</MyLabel>
			{isDone ? (
				<>
					<Chip
						icon={<Icon name="check-bold" size={18} color={woodColor} />}
						style={styles.pill}
					>
						{plovanText("ui:complete_143b270a32", "Complete")}
					</Chip>
					<MyText fs={14} style={tw("text-center")}>
						{plovanText(
							"ui:come_back_tomorrow_for_the_8a941c7758",
							"Come back tomorrow for the next activity.",
						)}
					</MyText>
				</>
			) : (
				<>
					<MyText white fs={16} style={styles.desc}>
						{renderPlovanMessage(activity.desc)}
					</MyText>
					<AppearanceAnimation
						delay={400}
						duration={400}
						style={{ marginTop: 8 }}
					>
						<ActionButton
							buttonType="Neutral"
							icon={<Icon name="arrow-right" size={20} color="white" />}
							onPress={onStart}
							style={{ minWidth: 160 }}
						>
							{plovanText("ui:start_e4bb9f1ece", "Start")}
						</ActionButton>
						{isPointedAt && <Pointer reverse size={100} style={{ top: 52 }} />}
					</AppearanceAnimation>
				</>
			)}
		</View>
	);
}

const styles = StyleSheet.create({
	summary: { alignItems: "center", gap: 10, paddingBottom: 6, paddingTop: 40 },
	desc: { color: "#ffffffbf", textAlign: "center" },
	pill: { alignItems: "center", flexDirection: "row", gap: 6 },
	weekday: {
		alignItems: "center",
		bottom: -6,
		left: -60,
		position: "absolute",
		right: -60,
	},
});

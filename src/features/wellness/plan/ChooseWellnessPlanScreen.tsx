import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	Easing,
	interpolate,
	useAnimatedStyle,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { WellnessPlanId } from "#/data/ids";
import { plovanText } from "#/i18n";
import { useWellnessStore } from "#/state/wellness";
import { MyButton } from "#/ui/buttons/MyButton";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { MaybeScroll } from "#/ui/layout/MaybeScroll";
import { PageWrapper } from "#/ui/layout/PageWrapper";
import { useOneShotProgress } from "#/ui/motion/useOneShotProgress";
import { Thing } from "#/ui/pictures/Thing";
import { darkEdge, MyText } from "#/ui/text/MyText";
import { Chip } from "#/ui/text/tags";
import { skevTheme, smDarkColor, ThemeProvider } from "#/ui/theme";
import { PlanConfirmation } from "./PlanConfirmation";

function PlanOption(props: {
	plan: WellnessPlanId;
	isCurrent: boolean;
	onPress: () => void;
}) {
	const isGuided = props.plan === WellnessPlanId.guided;
	return (
		<MyButton
			onPress={props.onPress}
			style={props.isCurrent && { backgroundColor: "#17785F" }}
			innerStyle={[
				styles.option,
				props.isCurrent && { backgroundColor: smDarkColor },
			]}
			icon={
				<View style={styles.emblem}>
					<Thing
						name={isGuided ? "guidedPlan" : "flexiblePlan"}
						width={52}
						height={52}
					/>
				</View>
			}
			textChildren={
				<View style={{ flex: 1 }}>
					<View style={styles.name}>
						<MyText white fs={20} style={darkEdge}>
							{isGuided
								? plovanText("ui:guided_b91d958aca", "Guided")
								: plovanText("ui:flexible_9622d2850b", "Flexible")}
						</MyText>
						{props.isCurrent && (
							<MyText white fs={10} style={styles.pill}>
								{plovanText("ui:selected_6a6df4a0ee", "SELECTED")}
							</MyText>
						)}
					</View>
					<MyText white fs={14} style={darkEdge}>
						{isGuided
							? plovanText(
									"ui:get_rewarded_for_completing_the_04b17bd919",
									"Get rewarded for completing the activity of the day.",
								)
							: plovanText(
									"ui:get_rewarded_for_any_activity_0760fb1863",
									"Get rewarded for any activity you complete.",
								)}
					</MyText>
				</View>
			}
		/>
	);
}

function AlreadyActive() {
	const duration = 3300;
	const progress = useOneShotProgress(duration, 0, Easing.linear);
	const passing = useAnimatedStyle(() => ({
		opacity: interpolate(
			progress.value * duration,
			[0, 300, 1300, duration],
			[0, 1, 1, 0],
		),
	}));
	return (
		<Animated.View style={passing}>
			<Chip role="alert">
				{plovanText(
					"ui:this_plan_is_already_active_8b92a3f60e",
					"This plan is already active",
				)}
			</Chip>
		</Animated.View>
	);
}

export function ChooseWellnessPlanScreen() {
	const { top } = useSafeAreaInsets();
	const current = useWellnessStore((state) => state.planId);
	const [picked, setPicked] = useState<WellnessPlanId>();
	const [pressesOnCurrent, setPressesOnCurrent] = useState(0);
	const plans = picked
		? [picked]
		: [WellnessPlanId.guided, WellnessPlanId.freestyle];

	function press(plan: WellnessPlanId) {
		setPressesOnCurrent(plan === current ? pressesOnCurrent + 1 : 0);
		if (plan !== current) setPicked(plan);
	}

	return (
		<ThemeProvider theme={skevTheme}>
			<PageWrapper noClose>
				<MaybeScroll
					contentContainerStyle={[styles.column, { paddingTop: top + 20 }]}
				>
					{!picked && (
						<MyText role="heading" white fs={24} style={styles.title}>
							{plovanText("ui:choose_a_plan_4c6fab7d65", "Choose a plan")}
						</MyText>
					)}
					{plans.map((plan) => (
						<PlanOption
							key={plan}
							plan={plan}
							isCurrent={plan === current}
							onPress={() => press(plan)}
						/>
					))}
					{picked ? (
						<PlanConfirmation
							plan={picked}
							onCancel={() => setPicked(undefined)}
						/>
					) : (
						<View style={styles.hintPlace}>
							{pressesOnCurrent > 0 && <AlreadyActive key={pressesOnCurrent} />}
						</View>
					)}
				</MaybeScroll>
				<CloseMainMenuButton />
			</PageWrapper>
		</ThemeProvider>
	);
}

const styles = StyleSheet.create({
	column: {
		alignSelf: "center",
		flexGrow: 1,
		gap: 20,
		justifyContent: "center",
		maxWidth: 440,
		paddingHorizontal: 20,
		width: "100%",
	},
	title: { textAlign: "center" },
	option: { gap: 14, paddingHorizontal: 16, paddingVertical: 16 },
	emblem: { backgroundColor: skevTheme.pageBg, borderRadius: 16, padding: 8 },
	name: {
		alignItems: "center",
		columnGap: 8,
		flexDirection: "row",
		flexWrap: "wrap",
	},
	pill: {
		backgroundColor: "rgba(0, 0, 0, 0.3)",
		borderRadius: 10,
		overflow: "hidden",
		paddingHorizontal: 8,
		paddingVertical: 2,
	},
	hintPlace: { alignItems: "center", minHeight: 36 },
});

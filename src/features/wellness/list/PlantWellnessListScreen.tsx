import { useEffect, useState } from "react";
import {
	KeyboardAvoidingView,
	ScrollView,
	StyleSheet,
	View,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
	type WellnessActivity,
	wellnessActivityOf,
} from "#/components/wellness/activities";
import { activityOfDay } from "#/data/activities";
import { TutProgress, WellnessPlanId } from "#/data/ids";
import { hasDoneToday } from "#/game/wellness/activitiesDone";
import {
	anyBegunActivity,
	begunActivity,
	forgetActivity,
} from "#/game/wellness/begunActivity";
import { plovanText } from "#/i18n";
import { dateOfDay, entryOfDay } from "#/lib/time";
import { useMainStore } from "#/state/main";
import { useWellnessStore } from "#/state/wellness";
import { DarkenOverlay } from "#/ui/backgrounds/DarkenOverlay";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { Touchable } from "#/ui/buttons/Touchable";
import { useToday } from "#/ui/hooks/useToday";
import { Icon } from "#/ui/icons/Icon";
import { PageWrapper } from "#/ui/layout/PageWrapper";
import { FadeIn } from "#/ui/motion/entrance";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { Chip } from "#/ui/text/tags";
import { darkTheme, ThemeProvider } from "#/ui/theme";
import { behindOverlay, WellnessActivityBg } from "../WellnessActivityBg";
import { ActivityStrip } from "./ActivityStrip";
import { companionAt } from "./companion";
import { WellnessActivitySquare } from "./WellnessActivitySquare";

function PlanChip({ isFlexible }: { isFlexible: boolean }) {
	const nav = useNavigation();
	return (
		<Touchable
			reach={8}
			onPress={() => {
				tapFeedback({ subtle: true });
				nav.navigate("ChooseWellnessPlan");
			}}
		>
			<Chip icon={<Icon name="chevron-down" size={20} />} style={styles.chip}>
				{isFlexible
					? plovanText("ui:flexible_plan_3705e6d646", "Flexible plan")
					: plovanText("ui:guided_plan_5bff855ca1", "Guided plan")}
			</Chip>
		</Touchable>
	);
}

export function PlantWellnessListScreen() {
	const { plantId } = useRouteParams("PlantWellnessList");
	const navigation = useNavigation();
	const { top } = useSafeAreaInsets();
	const today = useToday();
	const entry = useWellnessStore((state) => entryOfDay(state.history, today));
	const isFlexible = useWellnessStore(
		(state) => state.planId === WellnessPlanId.freestyle,
	);
	const isTutorialOver = useMainStore(
		(state) => state.tutProgress === TutProgress.done,
	);

	const [pet] = useState(() => companionAt(plantId));
	// Whoever comes back finds what they were at. The words of another day wait in the strip while today's activity is open.
	const [begun] = useState(anyBegunActivity);
	const isOfToday = begun?.keptOn === today;
	const [selected, setSelected] = useState(() => {
		const ofDay = wellnessActivityOf(activityOfDay().activity);
		const isNext = isOfToday || begun?.day || hasDoneToday(ofDay.key, entry);
		return begun && isNext ? wellnessActivityOf(begun.activityType) : ofDay;
	});
	const [previous, setPrevious] = useState<WellnessActivity>();
	const [start, setStart] = useState(isOfToday && begun.answer !== undefined);
	const [showsStrip, setShowsStrip] = useState(
		isFlexible ||
			hasDoneToday(selected.key, entry) ||
			(!!begun && begun.activityType !== activityOfDay().activity),
	);
	const [wasFlexible, setWasFlexible] = useState(isFlexible);
	if (isFlexible !== wasFlexible) {
		setWasFlexible(isFlexible);
		if (isFlexible) setShowsStrip(true);
	}

	// Whoever leaves a finished activity here gives it up. Where there are words, they are asked first.
	useEffect(
		() =>
			navigation.addListener("beforeRemove", () => {
				const isLeft = start && navigation.isFocused();
				const left = isLeft && begunActivity(selected.activity);
				if (left && left.answer === undefined)
					forgetActivity(selected.activity);
			}),
		[navigation, selected, start],
	);

	function select(activity: WellnessActivity) {
		if (activity === selected) return;
		setPrevious(selected);
		setSelected(activity);
	}

	const { day = today } = begunActivity(selected.activity) ?? {};
	const isActivityOfDay = selected.weekDay === dateOfDay(day).getDay();
	return (
		<ThemeProvider theme={darkTheme}>
			<PageWrapper noClose>
				{/* The last landscape stays below, so that the next fades in over it. */}
				{previous && (
					<View style={behindOverlay}>
						<WellnessActivityBg bgId={previous.bgId} />
					</View>
				)}
				<FadeIn key={selected.key} duration={1000} style={behindOverlay}>
					<WellnessActivityBg bgId={selected.bgId} />
				</FadeIn>
				<DarkenOverlay darkHeader />
				<LeftArrow />
				{!start && (
					<View pointerEvents="box-none" style={[styles.header, { top }]}>
						<PlanChip isFlexible={isFlexible} />
						{isTutorialOver && (
							<FadeIn delay={1000} style={styles.dots}>
								<Touchable
									label={plovanText(
										"ui:all_activities_b193a197ed",
										"All activities",
									)}
									aria-expanded={showsStrip}
									reach={10}
									onPress={() => {
										tapFeedback({ subtle: true });
										setShowsStrip(!showsStrip);
									}}
								>
									<Icon name="dots-horizontal" size={28} color="white" />
								</Touchable>
							</FadeIn>
						)}
					</View>
				)}
				<KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
					<ScrollView
						// A tap that no control takes closes the keyboard.
						keyboardShouldPersistTaps="handled"
						showsVerticalScrollIndicator={false}
						bounces={false}
						contentContainerStyle={[styles.middle, { paddingTop: top + 12 }]}
					>
						<WellnessActivitySquare
							currentActivity={selected}
							isActivityOfDay={isActivityOfDay}
							noCrystal={!isActivityOfDay}
							extra={hasDoneToday(selected.key, entry)}
							start={start}
							setStart={setStart}
							plantId={plantId}
							pet={pet}
						/>
					</ScrollView>
				</KeyboardAvoidingView>
				<ActivityStrip
					isShown={!start && showsStrip}
					selected={selected}
					today={entry}
					onSelect={select}
				/>
			</PageWrapper>
		</ThemeProvider>
	);
}

const styles = StyleSheet.create({
	header: {
		alignItems: "center",
		left: 48,
		paddingRight: 48,
		paddingTop: 8,
		position: "absolute",
		right: 0,
		zIndex: 1,
	},
	chip: { alignItems: "center", flexDirection: "row-reverse", gap: 4 },
	dots: { position: "absolute", right: 16, top: 10 },
	middle: {
		alignItems: "center",
		flexGrow: 1,
		justifyContent: "center",
		padding: 20,
	},
});

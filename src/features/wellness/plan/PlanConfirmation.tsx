import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { WellnessPlanId } from "#/data/ids";
import { hasDoneAnActivityToday } from "#/game/wellness/activitiesDone";
import { plovanText } from "#/i18n";
import { entryOfDay } from "#/lib/time";
import { useWellnessStore } from "#/state/wellness";
import { confirm } from "#/ui/ask";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { useTimeout } from "#/ui/hooks/timers";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { egoColor } from "#/ui/theme";
import { changePlan } from "./changePlan";

const NOTE_MS = 500;

const resetText = () =>
	plovanText(
		"ui:your_crystals_will_be_reset_b833a2cf90",
		"Your crystals will be reset to 0.",
	);
const cancelText = () => plovanText("ui:cancel_19766ed6cc", "Cancel");
const confirmText = () => plovanText("ui:confirm_eebdd24a77", "Confirm");

function notesOn(plan: WellnessPlanId, isLate: boolean): string[] {
	const timing = isLate
		? plovanText(
				"ui:plan_takes_effect_tomorrow",
				"This will take effect tomorrow.",
			)
		: plovanText(
				"ui:plan_takes_effect_now",
				"This will take effect immediately.",
			);
	return plan === WellnessPlanId.freestyle
		? [
				timing,
				plovanText(
					"ui:eggs_take_more_crystals_but_db421abf60",
					"Eggs take more crystals, but you can earn more per day.",
				),
				plovanText(
					"ui:changing_your_plan_back_to_840b2d8c8d",
					"Changing your plan back to Guided will reset your crystals to 0.",
				),
			]
		: [
				timing,
				plovanText(
					"ui:eggs_take_fewer_crystals_but_1945dcdc87",
					"Eggs take fewer crystals, but you only earn crystals from the activity of the day.",
				),
				plovanText(
					"ui:you_can_still_do_any_8ce209b765",
					"You can still do any activity you want, but you won't earn crystals for them.",
				),
				resetText(),
			];
}

/** Tells what a change of plan brings, and only then offers to make it. */
export function PlanConfirmation({
	plan,
	onCancel,
}: {
	plan: WellnessPlanId;
	onCancel: () => void;
}) {
	const nav = useNavigation();
	const today = useWellnessStore((state) => entryOfDay(state.history));
	const notes = notesOn(plan, hasDoneAnActivityToday(today));
	const [isTold, setIsTold] = useState(false);
	useTimeout(() => setIsTold(true), notes.length * NOTE_MS);

	const change = usePressOnce(async () => {
		if (plan === WellnessPlanId.guided) {
			const agrees = await confirm({
				title: plovanText(
					"ui:confirm_guided_plan_56f34ac984",
					"Confirm Guided Plan",
				),
				message: resetText(),
				yes: confirmText(),
				no: cancelText(),
				destructive: true,
			});
			if (!agrees) return false;
		}
		changePlan(plan);
		nav.goBack();
	});

	return (
		<AppearanceAnimation>
			<Card style={{ gap: 10 }}>
				<MyText role="heading" white fs={18} style={{ textAlign: "center" }}>
					{plovanText(
						"ui:confirm_your_choice_18e85a9e07",
						"Confirm your choice",
					)}
				</MyText>
				{notes.map((note, i) => (
					<FadeIn
						key={note}
						delay={i * NOTE_MS}
						duration={NOTE_MS}
						style={styles.row}
					>
						<Icon name="alert" size={20} color={egoColor} />
						<MyText fs={14} style={{ flex: 1 }}>
							{note}
						</MyText>
					</FadeIn>
				))}
				<View style={styles.buttonPlace}>
					{isTold && (
						<FadeIn style={styles.row}>
							<ActionButton onPress={onCancel} style={styles.cancel}>
								{cancelText()}
							</ActionButton>
							<ActionButton
								buttonType="Additive"
								onPress={change}
								style={styles.button}
							>
								{confirmText()}
							</ActionButton>
						</FadeIn>
					)}
				</View>
			</Card>
		</AppearanceAnimation>
	);
}

const styles = StyleSheet.create({
	row: { flexDirection: "row", gap: 10 },
	buttonPlace: { marginTop: 4, minHeight: 49 },
	button: { flex: 1, paddingHorizontal: 8 },
	cancel: { borderColor: "#515181", flex: 1, paddingHorizontal: 8 },
});

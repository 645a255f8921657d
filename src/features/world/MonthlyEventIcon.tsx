import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { simpleRira } from "#/art/things/rira";
import { TutProgress } from "#/data/ids";
import { hasUnclaimedMonthlyEventReward } from "#/game/events/eventProgress";
import { plovanText } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { BouncyExclamation } from "#/ui/badges/BouncyExclamation";
import { Touchable } from "#/ui/buttons/Touchable";
import { useToday } from "#/ui/hooks/useToday";
import { useNavigation } from "#/ui/navigation/navigation";
import { Canvas } from "#/ui/pictures/Canvas";

const SvgSimpleRira = () => (
	<Canvas drawing={simpleRira} width={70} height={70} />
);

/** Rira at the upper right, who leads to the month's event. */
export function MonthlyEventIcon() {
	const navigation = useNavigation();
	const { top } = useSafeAreaInsets();
	const isTutorialDone = useMainStore(
		(main) => main.tutProgress >= TutProgress.done,
	);
	useToday();
	const hasGift = useGeneralStore(hasUnclaimedMonthlyEventReward);
	if (!isTutorialDone) return null;
	return (
		<Touchable
			label={plovanText("ui:monthly_event_cc4b9e1fbf", "Monthly Event")}
			onPress={() => navigation.navigate("MonthlyEvent")}
			style={{ padding: 8, position: "absolute", right: 0, top }}
		>
			<SvgSimpleRira />
			{hasGift && (
				<View
					testID="gift-waits"
					style={{ position: "absolute", right: 8, top: 8 }}
				>
					<BouncyExclamation bold />
				</View>
			)}
		</Touchable>
	);
}

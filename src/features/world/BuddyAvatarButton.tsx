import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { TutProgress } from "#/data/ids";
import { hasQuestToClaim } from "#/game/days/dailyQuests";
import { useAvatarPet } from "#/game/pets/useAvatarPet";
import { plovanText } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { AlertCircleWrapper } from "#/ui/badges/AlertCircle";
import { Touchable } from "#/ui/buttons/Touchable";
import { useCovered, useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PetSprite } from "#/ui/sprites/PetSprite";

const SIZE = 64;

function Portrait() {
	const buddy = useAvatarPet();
	const covered = useCovered();
	return (
		<View
			style={{
				borderRadius: SIZE / 2,
				height: SIZE,
				overflow: "hidden",
				width: SIZE,
			}}
		>
			{/* Waves keep the colours that they began with. */}
			<WaveBg
				key={`waves-${buddy.isVivid}-${buddy.variant}`}
				pet={buddy}
				bgFade
			/>
			<PetSprite
				key={buddy.id}
				pet={buddy}
				size={100}
				bounce={!covered}
				willToggleBounce
				style={{ left: -18, top: -24 }}
			/>
		</View>
	);
}

/** The buddy at the lower left, which leads to everything about the player. */
export function BuddyAvatarButton() {
	const navigation = useNavigation();
	const { bottom } = useSafeAreaInsets();
	const isTutorialDone = useMainStore(
		(main) => main.tutProgress === TutProgress.done,
	);
	const hasReward = useGeneralStore(({ questProgress }) =>
		hasQuestToClaim(questProgress),
	);
	if (!isTutorialDone) return null;
	return (
		<AlertCircleWrapper
			active={hasReward}
			size={15}
			circleStyle={{ top: -2 }}
			style={{
				bottom: bottom || 20,
				left: 12,
				position: "absolute",
				zIndex: 999,
			}}
		>
			<Touchable
				label={plovanText("ui:me_d30af076b0", "Me")}
				onPress={() => {
					tapFeedback();
					navigation.navigate("AvatarMenu");
				}}
				style={{
					borderColor: "rgba(255, 255, 255, 0.35)",
					borderRadius: SIZE / 2 + 4,
					borderWidth: 4,
				}}
			>
				<Portrait />
			</Touchable>
		</AlertCircleWrapper>
	);
}

import { useState } from "react";
import { View } from "react-native";
import { WellnessHistoryEntry } from "#/components/journal/WellnessHistoryEntry";
import { usePetTint } from "#/components/pet/petTheme";
import {
	type ActivePetProps,
	withActivePet,
} from "#/components/pet/withActivePet";
import { QuestId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { countQuestStep } from "#/game/days/dailyQuests";
import { joinPlovanSentences, plovanText, renderPlovanMessage } from "#/i18n";
import { choose } from "#/lib/random";
import { entryOfDay } from "#/lib/time";
import { useWellnessStore } from "#/state/wellness";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { Touchable } from "#/ui/buttons/Touchable";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { SpeechBox } from "#/ui/text/SpeechBox";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { PetPage } from "../PetPage";
import { PetPortrait } from "../PetPortrait";
import { petCheckInFlavor, remembranceLines } from "./greetings";
import { MoodCard } from "./MoodCard";
import { type Memory, pickFields, pickMemory } from "./memory";

function ShareMood({ pet, onPress }: { pet: Pet; onPress: () => void }) {
	const color = usePetTint(pet);
	return (
		<Touchable
			onPress={onPress}
			style={[tw("flex-row items-center p-3"), { gap: 6 }]}
		>
			<View style={{ opacity: pet.isVivid ? 1 : 0.5 }}>
				<Icon name="heart" size={20} color={color} />
			</View>
			<MyText style={{ color }}>
				{plovanText("ui:share_mood_5296cfd5a1", "Share mood?")}
			</MyText>
		</Touchable>
	);
}

function RememberedEntry({ entry, activity }: Memory) {
	const navigation = useNavigation();
	const { day } = entry;
	// The player can reword it from here, or take it out.
	const current =
		useWellnessStore(({ history }) => entryOfDay(history, day)) ?? entry;
	if (current[activity.key] === undefined) return null;
	return (
		<AppearanceAnimation delay={1000} style={{ maxWidth: 350, width: "100%" }}>
			<ThemeProvider theme={lightTheme}>
				<WellnessHistoryEntry
					entry={{ ...pickFields(current, activity), day }}
					marginHorizontal={0}
					onEdit={() => navigation.navigate("EditEntryModal", { day })}
				/>
			</ThemeProvider>
		</AppearanceAnimation>
	);
}

function PetCheckIn({ pet }: ActivePetProps) {
	const navigation = useNavigation();
	const asks = !!pet.shouldAskHowYouAre;
	const [memory] = useState(() =>
		asks ? undefined : pickMemory(useWellnessStore.getState().history),
	);
	const [extra, setExtra] = useState(false);
	const line = renderPlovanMessage(
		choose(
			memory ? remembranceLines[memory.activity.key] : petCheckInFlavor,
			pet.id,
		),
	);

	const finish = usePressOnce(
		(score?: number) => {
			tapFeedback({ key: "success" });
			const state = "already-own";
			if (score === undefined)
				return navigation.navigate("Reward", { pet, state });
			countQuestStep(QuestId.setMood);
			navigation.navigate("Reward", {
				pet,
				state,
				moodScore: { score, extra },
			});
		},
		{ releaseOnFocus: true },
	);

	return (
		<PetPage
			pet={pet}
			button={
				!asks && (
					<DoneButton
						arrowRight
						text={plovanText("ui:next_1ff57a29d7", "Next")}
						onPress={() => finish()}
					/>
				)
			}
		>
			<View
				style={[
					tw("w-full items-center"),
					{ gap: memory ? 8 : 20, paddingBottom: asks ? 100 : 0 },
				]}
			>
				<AppearanceAnimation style={tw("w-full items-center")}>
					<SpeechBox>
						{asks
							? joinPlovanSentences(
									line,
									plovanText("ui:check_in_how_are_you", "How are you?"),
								)
							: line}
					</SpeechBox>
				</AppearanceAnimation>
				<PetPortrait pet={pet} />
				{asks || extra ? (
					<MoodCard onMood={finish} />
				) : (
					<ShareMood pet={pet} onPress={() => setExtra(true)} />
				)}
				{memory && <RememberedEntry {...memory} />}
			</View>
		</PetPage>
	);
}

/** A friend greets the player, once a visit. */
export const PetCheckInScreen = withActivePet(PetCheckIn);

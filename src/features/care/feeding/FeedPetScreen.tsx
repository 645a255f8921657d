import { useState } from "react";
import { type LayoutRectangle, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { LeftOfPetCard } from "#/components/pet/LeftOfPetCard";
import { PetCircleProgress } from "#/components/pet/PetCircleProgress";
import { PetTheme, usePetTint } from "#/components/pet/petTheme";
import { typeLine } from "#/components/pet/TopOfPetCard";
import {
	type ActivePetProps,
	withActivePet,
} from "#/components/pet/withActivePet";
import type { ItemId } from "#/data/itemIds";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { useLatest } from "#/ui/hooks/useLatest";
import { Inert } from "#/ui/layout/Inert";
import { MaybeScroll } from "#/ui/layout/MaybeScroll";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { MyLabel, SpecialTextProvider } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { LoveLangQuestionMark } from "../loves/LoveLangQuestionMark";
import { ConfirmFood } from "./ConfirmFood";
import { DiningPet, DiningPetTalk } from "./DiningPet";
import { FoodList } from "./FoodList";
import { isSpecialFood } from "./feed";
import { ModeSwitch } from "./ModeSwitch";
import { TrainingPanel } from "./TrainingPanel";
import { useFixTeaOverflow } from "./teas";
import { useFeeding } from "./useFeeding";

const RING = 30;
const LIST_HEIGHT = 220;
/** The line over the pet, the switch and the list: a giant must leave them in sight. */
const AROUND_PET = 50 + 50 + LIST_HEIGHT;
const LEAST_ROOM = 140;

function FeedPet({ pet }: ActivePetProps) {
	const { top } = useSafeAreaInsets();
	const { paddingBottom } = useBottomListPadding();
	const { height } = useWindowDimensions();
	const room = Math.max(height - top - paddingBottom - AROUND_PET, LEAST_ROOM);
	const tint = usePetTint(pet);
	const isFriend = pet.interactions > 0;
	const [special, setSpecial] = useState(false);
	const [unconfirmed, setUnconfirmed] = useState<ItemId>();
	const { lastMeal, serve } = useFeeding(pet.id);
	const dining = { pet, meal: lastMeal, room };
	const [table, setTable] = useState<LayoutRectangle>();
	useFixTeaOverflow(pet);
	const offer = useLatest((itemId: ItemId) =>
		isSpecialFood(itemId) ? setUnconfirmed(itemId) : serve(itemId),
	);

	return (
		<PetTheme pet={pet}>
			<Inert
				when={unconfirmed !== undefined}
				style={[tw("flex-1 overflow-hidden"), { zIndex: 0 }]}
			>
				<WaveBg pet={pet} />
				<MaybeScroll
					contentContainerStyle={{ flexGrow: 1, paddingTop: top + 22 }}
				>
					<MyLabel
						fs={11}
						style={[
							tw("text-center"),
							{ color: tint, letterSpacing: 0.6, marginHorizontal: 76 },
						]}
					>
						{typeLine(pet)}
					</MyLabel>
					{special && (
						<View style={[tw("absolute"), { right: 16, top: top + 16 }]}>
							<SpecialTextProvider color={tint}>
								<TrainingPanel pet={pet} />
							</SpecialTextProvider>
						</View>
					)}
					<View
						pointerEvents="none"
						onLayout={({ nativeEvent }) => setTable(nativeEvent.layout)}
						style={[tw("justify-center"), { flexGrow: 1 }]}
					>
						<DiningPet {...dining} />
					</View>
					{isFriend && <ModeSwitch special={special} onChange={setSpecial} />}
					<View style={{ minHeight: LIST_HEIGHT }}>
						<FoodList pet={pet} special={special} onPress={offer} />
					</View>
					{isFriend && (
						<View
							style={[tw("absolute left-5"), { top: top + 16, width: RING }]}
						>
							<SpecialTextProvider color={tint}>
								<PetCircleProgress
									key={lastMeal?.key}
									size={RING}
									startingPet={lastMeal?.before ?? pet}
									endingPet={lastMeal?.after}
								/>
							</SpecialTextProvider>
							<LeftOfPetCard pet={pet} />
						</View>
					)}
					{/* What the pet says stands in front of its tags and points, which take presses all the same. */}
					<View
						pointerEvents="none"
						style={[
							tw("absolute justify-center w-full"),
							{ height: table?.height, top: table?.y },
						]}
					>
						<DiningPetTalk {...dining} />
					</View>
				</MaybeScroll>
				{!isFriend && <LoveLangQuestionMark loveLang={pet.loveLang} />}
				<CloseMainMenuButton noEntering />
			</Inert>
			{unconfirmed !== undefined && (
				<ConfirmFood
					pet={pet}
					itemId={unconfirmed}
					onConfirm={() => serve(unconfirmed)}
					onClosed={() => setUnconfirmed(undefined)}
				/>
			)}
		</PetTheme>
	);
}

/** Food wins a visitor over, helps a friend grow, or changes it for good. */
export const FeedPetScreen = withActivePet(FeedPet);

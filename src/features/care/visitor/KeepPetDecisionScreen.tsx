/*
 * Lets a pet thank the player and ask to be friends, with befriending and letting go as the
 * answers. If the route carries a service item, Handover plays first and the remaining entrances
 * are held back by its length. Befriend checks the room in storage, then moves on to the Reward
 * screen and reports the event; it does not write the pet to the store itself. The screen is
 * wrapped in withActivePet, which supplies the pet for the route.
 */
import { useWindowDimensions, View } from "react-native";
import Animated, {
	interpolate,
	useAnimatedStyle,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { usePetTint } from "#/components/pet/petTheme";
import {
	type ActivePetProps,
	withActivePet,
} from "#/components/pet/withActivePet";
import { TutProgress } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { getPetLimit, usePetLimit } from "#/game/pets/petLimit";
import { plovanText, quotePlovanSpeech, renderPlovanMessage } from "#/i18n";
import { choose } from "#/lib/random";
import { trackEvent } from "#/platform/analytics";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import { MyButton } from "#/ui/buttons/MyButton";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { Pointer } from "#/ui/motion/Pointer";
import { useOneShotProgress } from "#/ui/motion/useOneShotProgress";
import {
	type RouteParams,
	useNavigation,
	useRouteParams,
} from "#/ui/navigation/navigation";
import { SvgCuddleIcon } from "#/ui/pictures/symbols";
import { playSound } from "#/ui/sound/sounds";
import { MyText } from "#/ui/text/MyText";
import { SpeechBox } from "#/ui/text/SpeechBox";
import { heartColor, lightTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { PetPage } from "../PetPage";
import { PetPortrait } from "../PetPortrait";
import { ServiceItemPicture } from "../serviceItemToIcon";
import { BottomLetGo } from "./BottomLetGo";
import { describePet } from "./describePet";
import { keepThanks } from "./keepThanks";

/**
 * Serves both as the length of the handover and as the delay of what follows it, so the pet
 * appears when the item has gone.
 */
const HANDOVER_MS = 1500;

/**
 * Picks the spoken line. A textMessage wins over plain text, and with neither of them the pet's id
 * selects one of keepThanks, so the line does not change between renders.
 */
function lineOf(params: RouteParams["KeepPetDecision"]) {
	const { petId, text, textMessage, textQuoted } = params;
	if (!textMessage) {
		return text || renderPlovanMessage(choose(keepThanks, petId));
	}
	// Only a line that came as a message can be put in quotes; plain text is returned as it was
	// passed.
	const line = renderPlovanMessage(textMessage);
	return textQuoted ? quotePlovanSpeech(line) : line;
}

/** What the player brought pops up, settles and is taken. */
function Handover({ item }: { item: string }) {
	const { top } = useSafeAreaInsets();
	const progress = useOneShotProgress(HANDOVER_MS);
	// At an even pace over 1500 ms the item overshoots to 1.2 at 105 ms, shrinks slowly to 0.9 at
	// 1050 ms, is back at 1 by 1485 ms and vanishes in the last 15 ms.
	const popping = useAnimatedStyle(() => ({
		transform: [
			{
				scale: interpolate(
					progress.value,
					[0, 0.07, 0.7, 0.99, 1],
					[0, 1.2, 0.9, 1, 0],
				),
			},
		],
	}));
	return (
		<View
			pointerEvents="none"
			style={[tw("absolute self-center"), { top: top + 100 }]}
		>
			<MildSuccessAnimation />
			<Animated.View style={popping}>
				<ServiceItemPicture item={item} size={200} />
			</Animated.View>
		</View>
	);
}

function Befriend(props: { pet: Pet; fromTodo?: boolean; pointer: boolean }) {
	const { pet, fromTodo, pointer } = props;
	const navigation = useNavigation();
	const limit = usePetLimit();
	// A pet that is kept already needs no more room.
	const isKept = pet.interactions > 0;
	// With a limit of 10 and 10 pets stored, a new pet finds the button disabled and the storage
	// notice below it, while a pet with interactions can still be answered.
	const isFull = usePetStore(({ pets }) => pets.length >= limit) && !isKept;

	const befriend = usePressOnce(
		() => {
			playSound("befriend");
			// The Reward screen gets the pet itself and not just its id, along with the "keep"
			// state that tells it which answer was given.
			navigation.navigate("Reward", { pet, state: "keep", fromTodo });
			// A kept pet still gets its reward, but must not be reported as a new one.
			if (isKept) return;
			// Takes loveLanguage out because the second event is sent without it; the first event
			// puts it back.
			const { loveLanguage, ...kind } = describePet(pet);
			trackEvent("PetBefriended", { loveLanguage, ...kind });
			// The store is read at the moment of the press, and this pet is added on top: with 7
			// pets stored, totalPets is 8.
			trackEvent("NewPetStored", {
				...kind,
				totalPets: usePetStore.getState().pets.length + 1,
				userPetLimit: getPetLimit(),
			});
		},
		{ releaseOnFocus: true },
	);

	return (
		<ThemeProvider theme={lightTheme}>
			<MyButton
				disabled={isFull}
				onPress={befriend}
				icon={<SvgCuddleIcon width={30} height={30} fill={heartColor} />}
				style={[tw("self-center"), isFull && { opacity: 0.5 }]}
				innerStyle={{ gap: 10, minHeight: 56, minWidth: 200 }}
				textStyle={{ fontSize: 18 }}
			>
				{plovanText("ui:befriend_d39bf20d6b", "Befriend")}
			</MyButton>
			{pointer && <Pointer size={40} reverse style={{ top: 52 }} />}
			{isFull && (
				<Card style={tw("items-center gap-3 mt-4")}>
					<MyText style={{ color: heartColor }}>
						{plovanText(
							"ui:pet_storage_is_full_b6061ac701",
							"Pet storage is full.",
						)}
					</MyText>
					<MyButton
						color="secondary"
						onPress={() => navigation.navigate("ViewNimbrels")}
					>
						{plovanText("ui:let_some_pets_go_ba40ba5f98", "Let some pets go")}
					</MyButton>
				</Card>
			)}
		</ThemeProvider>
	);
}

function KeepPetDecision({ pet }: ActivePetProps) {
	const params = useRouteParams("KeepPetDecision");
	const { serviceItem, fromTodo } = params;
	const tint = usePetTint(pet);
	const { height } = useWindowDimensions();
	// In this tutorial step the pointer shows at the button and letting go is not offered, so
	// befriending is the answer the player is led to.
	const isTaught = useMainStore(
		({ tutProgress }) => tutProgress === TutProgress.befriendAPet,
	);
	// Shifts all the entrances below by the same amount. With an item the portrait comes at 1500
	// ms, the speech at 2000, the question at 2200 and the button at 2400; without one they come
	// at 0, 500, 700 and 900.
	const wait = serviceItem ? HANDOVER_MS : 0;
	return (
		<PetPage pet={pet}>
			{serviceItem && <Handover item={serviceItem} />}
			<View
				style={[
					tw("flex-1 w-full items-center"),
					{ paddingTop: height * 0.14 },
				]}
			>
				<AppearanceAnimation
					delay={500 + wait}
					style={tw("w-full items-center")}
				>
					<SpeechBox>{lineOf(params)}</SpeechBox>
				</AppearanceAnimation>
				<AppearanceAnimation delay={wait} style={{ marginTop: 24 }}>
					<PetPortrait pet={pet} />
					{serviceItem && (
						<AppearanceAnimation
							delay={500 + wait}
							style={{ bottom: 4, position: "absolute", right: -16 }}
						>
							<ServiceItemPicture item={serviceItem} size={30} />
						</AppearanceAnimation>
					)}
				</AppearanceAnimation>
				<FadeIn delay={700 + wait} style={{ marginBottom: 20, marginTop: 24 }}>
					<MyText fs={14} style={{ color: tint }}>
						{plovanText(
							"ui:do_you_want_to_be_87235e46c8",
							"Do you want to be friends?",
						)}
					</MyText>
				</FadeIn>
				<AppearanceAnimation delay={900 + wait}>
					<Befriend pet={pet} fromTodo={fromTodo} pointer={isTaught} />
				</AppearanceAnimation>
				{!isTaught && (
					<BottomLetGo onWaves pet={pet} iconColor={tint} fromTodo={fromTodo} />
				)}
			</View>
		</PetPage>
	);
}

/** A visitor that has been won over says thank you, and waits for an answer. */
export const KeepPetDecisionScreen = withActivePet(KeepPetDecision);

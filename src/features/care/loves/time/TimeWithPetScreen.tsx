import { useEffect, useState } from "react";
import { View } from "react-native";
import { usePetTint } from "#/components/pet/petTheme";
import {
	type ActivePetProps,
	withActivePet,
} from "#/components/pet/withActivePet";
import { LoveLang } from "#/data/elements";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { choose } from "#/lib/random";
import { MyButton } from "#/ui/buttons/MyButton";
import { Touchable } from "#/ui/buttons/Touchable";
import { usePendingStep } from "#/ui/hooks/timers";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { playSound, stopSound } from "#/ui/sound/sounds";
import { useStopBgMusic } from "#/ui/sound/worldMusic";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { EventCountdown } from "#/ui/text/EventCountdown";
import { MyText } from "#/ui/text/MyText";
import { darkTheme } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { LoveLangIcon } from "../../LoveLangIcon";
import { AskingPage } from "../AskingPage";
import { BREAK_MS, Exercise } from "./Exercise";
import { type Invitation, timeTogetherPrompts } from "./timeTogetherPrompts";

function TimeWithPet({ pet }: ActivePetProps) {
	// The break also ends while the page about love languages lies over it.
	const navigation = useNavigation({ whileCovered: true });
	const ending = usePendingStep({ whileCovered: true });
	const tint = usePetTint(pet);
	const { text, response, physical } = choose(
		timeTogetherPrompts,
		pet.id,
	) as Invitation;
	const [startedAt, setStartedAt] = useState<number>();
	const started = startedAt !== undefined;
	const moving = started && physical;
	useStopBgMusic();
	useEffect(() => () => stopSound("quality"), []);

	function finish() {
		playSound("success");
		navigation.navigate("KeepPetDecision", {
			petId: pet.id,
			textMessage: response,
		});
	}
	const start = usePressOnce(() => {
		playSound("quality");
		setStartedAt(Date.now());
		ending.plan(finish, BREAK_MS);
	});
	const skip = usePressOnce(
		() => {
			// Else the end would open the decision again, over whatever followed it.
			ending.cancel();
			stopSound("quality");
			finish();
		},
		{ releaseOnFocus: true },
	);

	return (
		<AskingPage
			pet={pet}
			says={renderPlovanMessage(text)}
			figure={
				<Exercise moving={moving}>
					<PetSprite
						pet={pet}
						size={100}
						bounce={started && !physical}
						willToggleBounce
						shadow={!moving}
						underText
					/>
				</Exercise>
			}
		>
			<View style={tw("self-center mt-4")}>
				<LoveLangIcon
					loveLang={LoveLang.time}
					width={100}
					height={100}
					fill="#fff"
				/>
			</View>
			<View style={[tw("items-center"), { minHeight: 104 }]}>
				{started ? (
					<>
						<MyText
							fs={40}
							role="timer"
							style={{ color: tint, fontVariant: ["tabular-nums"] }}
						>
							<EventCountdown ms={startedAt + BREAK_MS} />
						</MyText>
						<FadeIn>
							<Touchable
								onPress={skip}
								reach={8}
								style={[
									tw("flex-row items-center rounded-full px-4 py-1 mt-1"),
									{ backgroundColor: darkTheme.buttonBg, gap: 4 },
								]}
							>
								<MyText white fs={14}>
									{plovanText("ui:skip_28d03596d2", "Skip")}
								</MyText>
								<Icon name="skip-forward" size={18} color="#fff" />
							</Touchable>
						</FadeIn>
					</>
				) : (
					<AppearanceAnimation delay={300}>
						<MyButton
							onPress={start}
							innerStyle={{ minHeight: 52, minWidth: 180 }}
							textStyle={{ fontSize: 18 }}
						>
							{plovanText("ui:start_e4bb9f1ece", "Start")}
						</MyButton>
					</AppearanceAnimation>
				)}
			</View>
		</AskingPage>
	);
}

/** A visitor invites the player to a short break, and takes it with them. */
export const TimeWithPetScreen = withActivePet(TimeWithPet);

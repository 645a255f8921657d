/*
 * Lets the player comfort a pet by choosing between two answers to its worry. The pet's id selects
 * the worry, the pet speaks the prompt, and pressing an answer plays a sound and opens
 * ViewAffirmation with that answer. Nothing about the pet is changed here; the choice travels on
 * only in the route parameters.
 */
import {
	type ActivePetProps,
	withActivePet,
} from "#/components/pet/withActivePet";
import { type PlovanMessage, plovanText, renderPlovanMessage } from "#/i18n";
import { choose } from "#/lib/random";
import { MyButton } from "#/ui/buttons/MyButton";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { MyLabel } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { AskingPage } from "../AskingPage";
import { Shade } from "../Shade";
import { affirmPetPrompts, type Worry } from "./affirmPetPrompts";

function AffirmPet({ pet }: ActivePetProps) {
	const navigation = useNavigation();
	// This runs on every render and is not kept in state, so it is the id that ties the pet to one
	// worry. The cast checks nothing at run time: the list must not be empty, or there would be
	// nothing to destructure.
	const { prompt, options } = choose(affirmPetPrompts, pet.id) as Worry;

	function say(answer: PlovanMessage) {
		playSound("affirmation");
		// The answer goes along twice, as text rendered now and as the message itself, which the
		// next screen prefers because it can render it again.
		navigation.navigate("ViewAffirmation", {
			petId: pet.id,
			affirmation: renderPlovanMessage(answer),
			affirmationMessage: answer,
		});
	}

	// The answers appear one after the other: place 0 gets a delay of 300 * 1 = 300 and place 1
	// gets 300 * 2 = 600.
	return (
		<AskingPage pet={pet} says={renderPlovanMessage(prompt)}>
			<Shade style={tw("mt-3")}>
				<MyLabel white fs={12} style={tw("text-center")}>
					{plovanText(
						"ui:what_do_you_want_to_9c5c0131d4",
						"WHAT DO YOU WANT TO SAY?",
					)}
				</MyLabel>
			</Shade>
			{options.map((answer, place) => (
				// biome-ignore lint/suspicious/noArrayIndexKey: the two answers keep their places
				<AppearanceAnimation key={place} delay={300 * (place + 1)}>
					<MyButton
						onPress={() => say(answer)}
						innerStyle={tw("py-3 px-4")}
						textStyle={{
							flex: 1,
							fontSize: 15,
							lineHeight: 22,
							textAlign: "left",
						}}
					>
						{renderPlovanMessage(answer)}
					</MyButton>
				</AppearanceAnimation>
			))}
		</AskingPage>
	);
}

/** A visitor confides a worry, and the player picks one of two kind answers. */
export const AffirmPetScreen = withActivePet(AffirmPet);

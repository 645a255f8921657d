/*
 * Shows the chosen answer in large type above the pet, then leads on to the decision about keeping
 * it. The answer arrives through the route parameters, and the pet comes from the `withActivePet`
 * wrapper. Pressing Next picks a line of thanks by the pet's id and passes it to KeepPetDecision,
 * so this screen stores nothing itself.
 */
import { View } from "react-native";
import {
	type ActivePetProps,
	withActivePet,
} from "#/components/pet/withActivePet";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { choose } from "#/lib/random";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { FadeIn } from "#/ui/motion/entrance";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { hatRoom, PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { PetPage } from "../../PetPage";
import { Shade } from "../Shade";
import { affirmationThanks } from "./affirmPetPrompts";

/**
 * Sets the box, the sprite and the room for a hat together, so that all three stay in proportion
 * when the size changes.
 */
const PET_SIZE = 200;

function ViewAffirmation({ pet }: ActivePetProps) {
	const navigation = useNavigation();
	// `affirmationMessage` can be absent, in which case the already rendered `affirmation` is
	// shown in its place.
	const { affirmation, affirmationMessage } = useRouteParams("ViewAffirmation");

	function next() {
		tapFeedback({ key: "success" });
		// The thanks depend on the pet's id alone, not on the answer given. They are passed on as
		// chosen, without being rendered here.
		navigation.navigate("KeepPetDecision", {
			petId: pet.id,
			textMessage: choose(affirmationThanks, pet.id),
		});
	}

	// The words take 3000 to fade in. The box below has a fixed height and width, so the success
	// animation and the sprite share one square, and `hatRoom` adds the margin above it.
	return (
		<PetPage
			pet={pet}
			button={
				<DoneButton
					arrowRight
					text={plovanText("ui:next_1ff57a29d7", "Next")}
					onPress={next}
				/>
			}
		>
			<FadeIn duration={3000} style={tw("w-full max-w-sm mb-4")}>
				<Shade style={[tw("px-4 py-3"), { maxWidth: "100%" }]}>
					<MyText white fs={32} style={[tw("text-center"), { lineHeight: 42 }]}>
						{renderPlovanMessage(affirmationMessage ?? affirmation)}
					</MyText>
				</Shade>
			</FadeIn>
			<View
				style={{
					height: PET_SIZE,
					marginTop: hatRoom(pet, PET_SIZE),
					width: PET_SIZE,
				}}
			>
				<MildSuccessAnimation />
				<PetSprite pet={pet} size={PET_SIZE} bounce shadow />
			</View>
		</PetPage>
	);
}

/** The player's words sink in, over a happy pet. */
export const ViewAffirmationScreen = withActivePet(ViewAffirmation);

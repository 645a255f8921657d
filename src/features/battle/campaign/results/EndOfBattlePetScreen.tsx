/** Nothing in the game leads to the route `EndOfBattlePet`. */
import { View } from "react-native";
import { plovanText } from "#/i18n";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { useRouteParams } from "#/ui/navigation/navigation";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { tw } from "#/ui/tw";
import { Caption } from "./Caption";
import { ResultPage } from "./ResultPage";
import { Speech } from "./Speech";

/**
 * Draws a thank-you in steps: the speech after 500 ms, then the question after 700 ms.
 */
export function EndOfBattlePetScreen() {
	// Takes the first opposing pet and ignores any others. An empty list gives undefined: the
	// words still appear, but the sprite is left out and ResultPage gets no pet. The list itself
	// must be there, as destructuring undefined would throw.
	const [pet] = useRouteParams("EndOfBattlePet").oppPets;
	return (
		<ResultPage pet={pet}>
			<View style={tw("flex-1 w-full items-center justify-center")}>
				<Speech delay={500}>
					{plovanText("ui:thanks_219c4da697", "THANKS!")}
				</Speech>
				{pet && (
					<AppearanceAnimation>
						<MildSuccessAnimation />
						<PetSprite pet={pet} size={100} shadow underText />
					</AppearanceAnimation>
				)}
				<Caption delay={700} style={tw("mt-4")}>
					{plovanText(
						"ui:do_you_want_to_be_87235e46c8",
						"Do you want to be friends?",
					)}
				</Caption>
			</View>
		</ResultPage>
	);
}

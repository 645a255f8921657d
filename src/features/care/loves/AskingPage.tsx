import type { ReactNode } from "react";
import { View } from "react-native";
import type { Pet } from "#/data/pet";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { SpeechBox } from "#/ui/text/SpeechBox";
import { tw } from "#/ui/tw";
import { PetPage } from "../PetPage";
import { PetPortrait } from "../PetPortrait";
import { LoveLangQuestionMark } from "./LoveLangQuestionMark";

/** A visitor says what is on its mind; under it stands what the player can do. */
export function AskingPage(props: {
	pet: Pet;
	says: string;
	/** In place of the pet standing still. */
	figure?: ReactNode;
	children: ReactNode;
}) {
	const { pet } = props;
	return (
		<PetPage
			pet={pet}
			controls={
				<>
					<LoveLangQuestionMark loveLang={pet.loveLang} />
					<CloseMainMenuButton noEntering />
				</>
			}
		>
			<AppearanceAnimation style={[tw("w-full items-center"), { gap: 20 }]}>
				<SpeechBox>{props.says}</SpeechBox>
				{props.figure ?? <PetPortrait pet={pet} quiet />}
			</AppearanceAnimation>
			<View style={[tw("w-full mt-4"), { gap: 16, maxWidth: 320 }]}>
				{props.children}
			</View>
		</PetPage>
	);
}

/*
 * Presents a newly found preference with its reward in zolt gems. Opening the screen pays nothing:
 * the Next button calls claim, which records the preference, has the gems granted and moves on to
 * the list. The amount on the card comes from discoveryGems, the same function that sets the
 * payment, so the two agree.
 */
import type { ReactNode } from "react";

import { usePetTint } from "#/components/pet/petTheme";
import { getPetPrefRarity } from "#/game/pets/preferences";
import {
	formatPlovanNumber,
	getRarityName,
	PlovanRichText,
	plovanText,
} from "#/i18n";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { AmountText, ZoltGemIcon } from "#/ui/currency";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { PetPage } from "../PetPage";
import { PetPortrait } from "../PetPortrait";
import { discoverPreference, discoveryGems } from "./discovery";

/** The text has no blank between its spans, and a span takes no margin on phones. */
function Amount({ children }: { children?: ReactNode }) {
	// The element is handed to PlovanRichText empty and gets its children from the translated
	// text, so they are optional here.
	return <MyText fs={20}>{children} </MyText>;
}

export function LikesToRewardScreen() {
	const navigation = useNavigation();
	const { pet } = useRouteParams("LikesToReward");
	const color = usePetTint(pet);

	function claim() {
		tapFeedback();
		// A preference that is already recorded is skipped inside, so pressing Next again, or
		// coming back and pressing it, pays no second time. This runs before the navigation so
		// that the list already counts the discovery.
		discoverPreference(pet);
		// This screen stays in the stack under the list, and pop2 tells the list to close both.
		navigation.navigate("LikesToList", { pet, pop2: true });
	}

	// A rarity without an amount of its own, such as common, shows +10; a legendary one shows +30.
	return (
		<PetPage
			pet={pet}
			squeeze
			button={
				<DoneButton
					arrowRight
					text={plovanText("ui:next_1ff57a29d7", "Next")}
					onPress={claim}
				/>
			}
		>
			<PetPortrait pet={pet} />
			<MyText
				fs={18}
				style={{ color, marginVertical: 20, textAlign: "center" }}
			>
				{plovanText(
					"ui:you_found_a_new_pet_4e344418c6",
					"You found a new {{value1}} pet preference!",
					{
						value1: getRarityName(getPetPrefRarity(pet)),
					},
				)}
			</MyText>
			<ThemeProvider theme={lightTheme}>
				<AppearanceAnimation
					delay={400}
					style={{ maxWidth: 350, width: "100%" }}
				>
					<Card style={tw("flex-row items-center gap-3 py-3")}>
						<ZoltGemIcon size={40} />
						<MyText fs={16} style={tw("flex-1")}>
							<PlovanRichText
								i18nKey="0_0_1_zolt_gems_8d747aac10"
								defaults="<0>+{{value1}}</0><1>zolt gems</1>"
								values={{ value1: formatPlovanNumber(discoveryGems(pet)) }}
								components={{
									0: <Amount />,
									1: <AmountText zg />,
								}}
							/>
						</MyText>
					</Card>
				</AppearanceAnimation>
			</ThemeProvider>
		</PetPage>
	);
}

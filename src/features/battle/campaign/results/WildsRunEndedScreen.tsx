/*
 * Ends a wilds run with a pet of the team and the total XP that the route brings. It pays nothing
 * itself: the total is only shown, and the button gives its feedback and returns to the
 * challengers.
 */
import { formatPlovanNumber, plovanText } from "#/i18n";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import { ShopHeader } from "#/ui/text/ShopHeader";
import { tw } from "#/ui/tw";
import { useBattlePets } from "../runs/battlePets";
import { resetToChallengers } from "../runs/resetToChallengers";
import { ResultPage } from "./ResultPage";

export function WildsRunEndedScreen() {
	// A total of 0 hides the card with the XP, and the rest of the page stays.
	const { wildsRunTotalXP } = useRouteParams("WildsRunEnded");
	const navigation = useNavigation();
	// The first slot that still has a pet, which need not be the first slot of the team. With none
	// left the sprite and the waves are dropped, and the button still works.
	const [pet] = useBattlePets();
	const goHome = usePressOnce(() => {
		tapFeedback();
		resetToChallengers(navigation);
	});
	return (
		<ResultPage pet={pet} button={<DoneButton onPress={goHome} />}>
			<ShopHeader>
				{plovanText("ui:wilds_run_complete_76ca7a4e78", "WILDS RUN COMPLETE")}
			</ShopHeader>
			{pet && (
				<AppearanceAnimation style={tw("mt-8")}>
					<PetSprite pet={pet} size={120} bounce underText />
				</AppearanceAnimation>
			)}
			{wildsRunTotalXP !== 0 && (
				<AppearanceAnimation delay={200} style={tw("mt-4")}>
					<Card flat>
						<MyText style={tw("text-center")}>
							{plovanText(
								"ui:your_team_gained_a_total_4903689027",
								"Your team gained a total of {{value1}} XP.",
								{ value1: formatPlovanNumber(wildsRunTotalXP) },
							)}
						</MyText>
					</Card>
				</AppearanceAnimation>
			)}
		</ResultPage>
	);
}

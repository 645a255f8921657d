/** Nothing in the game leads to the route `BattleFood`. */
import { useState } from "react";
import { rollFoodByDropRate } from "#/game/team/battleFoods";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { Loot } from "./Loot";
import { NextButton } from "./NextButton";
import { ResultPage } from "./ResultPage";

/**
 * Shows a rolled food and hands the same itemId on to BattleHeal, so the player decides about the
 * item seen here.
 */
export function BattleFoodScreen() {
	const { encounter } = useRouteParams("BattleFood");
	const navigation = useNavigation();
	// Passed uncalled, so React runs it as the initialiser; calling it here would roll again on
	// each render.
	const [itemId] = useState(rollFoodByDropRate);
	function takeFood() {
		tapFeedback({ subtle: true });
		navigation.replace("BattleHeal", { encounter, itemId });
	}
	return (
		<ResultPage
			pet={encounter.pets[0]}
			button={<NextButton onPress={takeFood} />}
		>
			<Loot itemId={itemId} />
		</ResultPage>
	);
}

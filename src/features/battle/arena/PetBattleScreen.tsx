import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { BgId } from "#/data/ids";
import type { Playback } from "#/game/battle/engine/playback";
import type { BattleMove } from "#/game/battle/engine/records";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { StarterBackground } from "#/ui/backgrounds/StarterBackground";
import { useTimeout } from "#/ui/hooks/timers";
import { useRouteParams } from "#/ui/navigation/navigation";
import { skevTheme } from "#/ui/theme";
import { findEncounter } from "./battleOutcome";
import { BattleDisplayProvider, BattleStateProvider } from "./contexts";
import { BattleField } from "./field/BattleField";
import { MoveSection } from "./hand/MoveSection";
import { type PetBattleParams, useBattle } from "./useBattle";
import { useEnding } from "./useEnding";
import { useLeaveBattle } from "./useLeaveBattle";

export function PetBattleScreen() {
	const params = useRouteParams("PetBattle");
	const starterId = useMainStore((state) => state.starterId);
	const [canBeFought] = useState(
		() =>
			params.pets.length > 0 &&
			params.oppPets.length > 0 &&
			findEncounter(params.scenario.encounterId) !== undefined,
	);
	useTimeout(useLeaveBattle(), canBeFought ? null : 0);
	return (
		<View style={styles.screen}>
			<StarterBackground
				bgId={params.bgId ?? BgId.LakeLucid}
				starterId={starterId}
				noExitAnim
			/>
			<View style={[StyleSheet.absoluteFill, styles.shade]} />
			{canBeFought && <Battle params={params} />}
		</View>
	);
}

function Battle({ params }: { params: PetBattleParams }) {
	const battle = useBattle(params);
	const { bs } = battle.state;
	const battleTutProgress = useGeneralStore((state) => state.battleTutProgress);
	const [pendingMove, setPendingMove] = useState<BattleMove | null>(null);
	useEnding(bs, params, battle.tally);
	return (
		<BattleStateProvider state={battle.state}>
			<BattleDisplayProvider
				battleDisplay={battle.battleDisplay}
				setBattleDisplay={battle.setBattleDisplay}
			>
				<BattleField
					bs={bs}
					isAnimating={battle.isAnimating}
					isCovered={pendingMove !== null}
				/>
				<TestButton setState={battle.setState} />
				<MoveSection
					encounterId={params.scenario.encounterId}
					battleTutProgress={battleTutProgress}
					isAnimating={battle.isAnimating || Boolean(bs.winnerId)}
					bs={bs}
					onSendSequence={battle.onSendSequence}
					onSwap={battle.onSwap}
					pendingMove={pendingMove}
					setPendingMove={setPendingMove}
				/>
			</BattleDisplayProvider>
		</BattleStateProvider>
	);
}

/** The slot for a control that sets up a battle by hand. The game ships with it empty. */
export function TestButton(_: Pick<Playback, "setState">) {
	return null;
}

const styles = StyleSheet.create({
	screen: { backgroundColor: skevTheme.pageBg, flex: 1 },
	shade: { backgroundColor: "rgba(0, 0, 0, 0.2)" },
});

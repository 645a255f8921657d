import { memo, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
	type BattlePet,
	type BattleState,
	MY_ID,
	OPP_ID,
	type PlayerId,
} from "#/game/battle/engine/records";
import { clampNum } from "#/lib/numbers";
import { Inert } from "#/ui/layout/Inert";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { useNavigation } from "#/ui/navigation/navigation";
import { AnimationsBanner } from "../AnimationsBanner";
import { isCrowned } from "../vitals";
import { BattleEffectSection } from "./BattleEffectSection";
import { BattleNamePlate } from "./BattleNamePlate";
import { BattlePetSprite } from "./BattlePetSprite";
import { DmgHealWordAtom } from "./DmgHealWordAtom";
import { FxAtom } from "./FxAtom";
import { FIELD_MARGIN, FIELD_WIDTH, SIDE_GAP } from "./spriteLayout";
import { TrinketSection } from "./TrinketSection";

interface Side {
	pet: BattlePet;
	playerId: PlayerId;
	reverse: boolean;
}

/** Everything that is watched: plates, pets, what flies between them, and their badges. */
export const BattleField = memo(function BattleField({
	bs,
	isAnimating,
	isCovered,
}: {
	bs: BattleState;
	isAnimating: boolean;
	isCovered: boolean;
}) {
	const navigation = useNavigation();
	const { top } = useSafeAreaInsets();
	const { height } = useViewDimensions();
	// A tall screen's spare room goes above the pets, so that they stand on the ground.
	const sky = clampNum((height - top - 640) * 0.4, 0, 160);

	const bothSides = (draw: (side: Side) => ReactNode) =>
		bs.players.map(({ id, pets }) => (
			<View key={id} pointerEvents="box-none" style={styles.half}>
				{draw({ pet: pets[0], playerId: id, reverse: id === OPP_ID })}
			</View>
		));
	const hasLost = ({ playerId }: Side) =>
		Boolean(bs.winnerId) && bs.winnerId !== playerId;

	return (
		<Inert when={isCovered} style={[styles.field, { paddingTop: top }]}>
			<AnimationsBanner />
			<TrinketSection
				trinkets={bs.players[1].trinkets}
				besideCrown={isCrowned(bs.players[1].pets[0])}
			/>
			<View style={[styles.row, styles.plates]}>
				{bothSides(
					(side) =>
						!hasLost(side) && (
							<BattleNamePlate {...side} navigation={navigation} />
						),
				)}
			</View>
			<View pointerEvents="none" style={{ marginTop: sky }}>
				<View style={[styles.row, styles.inset]}>
					{bothSides(
						(side) =>
							!hasLost(side) && (
								<BattlePetSprite {...side} isAnimating={isAnimating} />
							),
					)}
				</View>
				<FxAtom displayRanged />
				<View style={[StyleSheet.absoluteFill, styles.row, styles.inset]}>
					<DmgHealWordAtom playerId={MY_ID} />
					<DmgHealWordAtom playerId={OPP_ID} />
				</View>
			</View>
			<View style={[styles.row, styles.inset, styles.badges]}>
				{bothSides((side) => (
					<BattleEffectSection {...side} navigation={navigation} />
				))}
			</View>
		</Inert>
	);
});

const styles = StyleSheet.create({
	field: { alignSelf: "center", maxWidth: FIELD_WIDTH, width: "100%" },
	row: { flexDirection: "row", gap: SIDE_GAP },
	inset: { paddingHorizontal: FIELD_MARGIN },
	half: { flex: 1 },
	// Over a giant's head.
	plates: { zIndex: 1 },
	badges: { height: 100 },
});

import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import type { TrinketId } from "#/data/battleIds";
import { trinketMap } from "#/game/battle/effects/trinkets";
import { DisplayType } from "#/game/battle/engine/displayRecords";
import { plovanDataMessage, renderPlovanMessage } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { useNavigation } from "#/ui/navigation/navigation";
import { ItemSprite } from "#/ui/sprites/ItemSprite";
import { useBattleDisplayContext } from "../contexts";
import {
	EffectHighlightAnimation,
	useHighlights,
} from "./EffectHighlightAnimation";

const FRAME = 40;

/** The enemy's trinkets; each flashes when it does its work. */
export function TrinketSection({
	trinkets,
	besideCrown,
}: {
	trinkets: readonly TrinketId[];
	/** The pet beneath wears one, at the end of this row. */
	besideCrown: boolean;
}) {
	const navigation = useNavigation();
	const { flagged, flag, clear } = useHighlights<TrinketId>();
	const newest = useBattleDisplayContext().battleDisplay.at(-1)?.display;
	useEffect(() => {
		if (newest?.type === DisplayType.bigIconWord && newest.trinketHighlight) {
			flag(newest.trinketHighlight);
		}
	}, [newest, flag]);
	return (
		<View style={[styles.row, besideCrown && styles.besideCrown]}>
			{trinkets.map((id) => {
				const itemId = trinketMap[id]?.itemId;
				if (itemId === undefined) return null;
				const title = plovanDataMessage({ kind: "trinket", id, field: "name" });
				const desc = plovanDataMessage({ kind: "trinket", id, field: "desc" });
				const picture = <ItemSprite itemId={itemId} frameSize={FRAME} />;
				return (
					<Touchable
						key={id}
						label={renderPlovanMessage(title)}
						onPress={() =>
							navigation.navigate("AlertModal", { title, desc, itemId })
						}
						style={styles.trinket}
					>
						{picture}
						{flagged.includes(id) && (
							<EffectHighlightAnimation onFinish={() => clear(id)}>
								{picture}
							</EffectHighlightAnimation>
						)}
					</Touchable>
				);
			})}
		</View>
	);
}

const styles = StyleSheet.create({
	// As high without trinkets, which leaves room for a crown.
	row: {
		alignItems: "center",
		flexDirection: "row",
		gap: 4,
		height: FRAME + 4,
		justifyContent: "flex-end",
		paddingHorizontal: 12,
	},
	besideCrown: { paddingRight: 56 },
	trinket: { height: FRAME, width: FRAME },
});

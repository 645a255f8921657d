/*
 * Draws one button per stage for the challenger shown. Which stages are open comes from the
 * cleared map in the general store; which one is selected comes from the parent, who also stores a
 * new choice.
 */
import { StyleSheet, View } from "react-native";
import type { Npc } from "#/data/npcs";
import { formatPlovanNumber, plovanText } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { skevTheme } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { isStageOpen } from "../runs/challengerProgress";

/**
 * The numbers serve as React keys, labels and values for onSelect, so they must be real stage
 * numbers and not indexes from 0.
 */
const STAGES = [1, 2, 3, 4, 5];

export function StageRow(props: {
	npc: Npc;
	shown: number;
	onSelect: (stage: number) => void;
}) {
	const cleared = useGeneralStore((general) => general.challengersClearedMap);
	return (
		<View style={tw("items-center mt-1")}>
			<MyLabel>{plovanText("ui:stage_af90e3e042", "STAGE")}</MyLabel>
			<View style={styles.row}>
				{STAGES.map((stage) => {
					// Asked for each stage of this challenger, but wins elsewhere count too:
					// beating Pandora's second stage opens Tilde's third.
					const isOpen = isStageOpen(cleared, props.npc, stage);
					// Shown and open are independent, as the parent may pass a stage that is still
					// closed.
					const isShown = stage === props.shown;
					return (
						<Touchable
							key={stage}
							label={plovanText("ui:battle.stage", "Stage {{value1}}", {
								value1: stage,
							})}
							aria-selected={isShown}
							disabled={!isOpen}
							onPress={() => {
								tapFeedback({ subtle: true });
								props.onSelect(stage);
							}}
							style={[
								styles.button,
								!isOpen && styles.closed,
								isShown && styles.shown,
							]}
						>
							{isOpen ? (
								<MyText fs={18} white={isShown}>
									{formatPlovanNumber(stage)}
								</MyText>
							) : (
								<Icon name="lock" size={18} color={skevTheme.selected} />
							)}
						</Touchable>
					);
				})}
			</View>
		</View>
	);
}

/**
 * The order in the button's style array matters: a later entry overrides an earlier one, so the
 * selected colour wins over the closed one.
 */
const styles = StyleSheet.create({
	row: { flexDirection: "row", gap: 8, marginTop: 2 },
	button: {
		alignItems: "center",
		backgroundColor: skevTheme.chipBorder,
		borderRadius: 10,
		height: 44,
		justifyContent: "center",
		width: 44,
	},
	closed: { backgroundColor: "black" },
	shown: {
		backgroundColor: skevTheme.selected,
		borderColor: skevTheme.textColor,
		borderWidth: 2,
	},
});

import { StyleSheet, View } from "react-native";
import { goldenStep, upgradeStep } from "#/art/cards/marks";
import { gold } from "#/art/cards/paints";
import type { Pet } from "#/data/pet";
import type { SkillId } from "#/data/skillIds";
import { elementColorScheme } from "#/game/battle/elementColors";
import { skillMap } from "#/game/battle/skills/registry";
import { plovanText } from "#/i18n";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { Touchable } from "#/ui/buttons/Touchable";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { useNavigation } from "#/ui/navigation/navigation";
import { Canvas } from "#/ui/pictures/Canvas";
import { MyLabel } from "#/ui/text/MyText";
import { heartColor, skevTheme, woodColor } from "#/ui/theme";
import { addMove, isInMoveset, MOVESET_SIZE, removeMove } from "../moveset";
import { canAffordNextStep, nextCardStep } from "./cardSteps";
import { ExclamationBadge } from "./ExclamationBadge";
import { KeepsOpen } from "./KeepsOpen";
import { MoveUnlockMenu } from "./purchaseMenus";

const ROUND_BUTTON = 56;

interface Props {
	pet: Pet;
	skillId: SkillId;
	hideRemove?: boolean;
}

function MovesetButton({ pet, skillId, hideRemove }: Props) {
	const nav = useNavigation();
	const closeAnd = usePressOnce((change: typeof addMove) => {
		nav.goBack();
		change(pet.id, skillId);
	});
	const count = pet.moves?.length ?? 0;
	if (isInMoveset(pet, skillId)) {
		if (hideRemove || count <= 1) return null;
		return (
			<ActionButton buttonType="Negative" onPress={() => closeAnd(removeMove)}>
				{plovanText("ui:remove_c3812fc4ac", "Remove")}
			</ActionButton>
		);
	}
	return (
		<View style={styles.add}>
			<ActionButton buttonType="Additive" onPress={() => closeAnd(addMove)}>
				{plovanText("ui:add_move_e2a3401d17", "Add move")}
			</ActionButton>
			{count >= MOVESET_SIZE && (
				<MyLabel fs={12} tone={heartColor}>
					{plovanText("ui:moves_full_32dac57a3b", "Moves full")}
				</MyLabel>
			)}
		</View>
	);
}

/** What can be done with a card as it stands. */
export function MoveCardModalOptions({
	onUpgrade,
	...props
}: Props & { onUpgrade: (step: "upgrade" | "golden") => void }) {
	const { pet, skillId, hideRemove } = props;
	const skill = skillMap[skillId];
	const step = nextCardStep(pet, skill);
	if (step === "unlock") {
		return (
			<KeepsOpen>
				<MoveUnlockMenu pet={pet} skillId={skillId} />
			</KeepsOpen>
		);
	}
	const golden = step === "golden";
	const gem = elementColorScheme[skill.element ?? -1].banner;
	return (
		<KeepsOpen style={styles.row}>
			{step && !hideRemove && <View style={{ width: ROUND_BUTTON }} />}
			<MovesetButton {...props} />
			{step && (
				<Touchable
					label={
						golden
							? plovanText("ui:make_golden_ea7b9794cf", "Make golden")
							: plovanText("ui:upgrade_7ec0261b8e", "Upgrade")
					}
					onPress={() => onUpgrade(step)}
					style={[styles.round, { borderColor: golden ? gold.mid : woodColor }]}
				>
					<Canvas
						drawing={golden ? goldenStep(gem) : upgradeStep(woodColor)}
						width={40}
						height={40}
					/>
					{canAffordNextStep(pet, skill) && (
						<ExclamationBadge style={{ right: -6, top: -6 }} />
					)}
				</Touchable>
			)}
		</KeepsOpen>
	);
}

const styles = StyleSheet.create({
	row: {
		alignItems: "flex-start",
		flexDirection: "row",
		gap: 16,
		marginTop: 12,
		maxWidth: "100%",
	},
	add: { alignItems: "center", flexShrink: 1, gap: 6 },
	round: {
		alignItems: "center",
		backgroundColor: skevTheme.cardBg,
		borderRadius: ROUND_BUTTON / 2,
		borderWidth: 3,
		height: ROUND_BUTTON,
		justifyContent: "center",
		marginTop: -3,
		width: ROUND_BUTTON,
	},
});

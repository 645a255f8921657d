/** Only `Talents` leads to the route `ViewTalent`, and nothing leads there. */
import { BigMoveCard } from "#/components/move/BigMoveCard";
import type { Pet } from "#/data/pet";
import { skillMap } from "#/game/battle/skills/registry";
import { type Skill, SkillUnlockStage } from "#/game/battle/skills/skill";
import { useOwnedPet } from "#/game/pets/petRecords";
import {
	formatPlovanNumber,
	getSkillName,
	type PlovanMessage,
	plovanMessage,
	plovanText,
	renderPlovanMessage,
} from "#/i18n";
import { useMainStore } from "#/state/main";
import { confirm } from "#/ui/ask";
import { MyButton } from "#/ui/buttons/MyButton";
import { Backdrop } from "#/ui/layout/Backdrop";
import { CardSpacer } from "#/ui/layout/separators";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { skevTheme, ThemeProvider } from "#/ui/theme";
import { buyTalent, type TalentCurrency } from "./buyCard";
import { getPrice, getUnlockedStage } from "./cardSteps";
import { KeepsOpen } from "./KeepsOpen";

const stageWords: Record<SkillUnlockStage, PlovanMessage> = {
	[SkillUnlockStage.Locked]: plovanMessage("ui:locked_a424e33d90", "Locked"),
	[SkillUnlockStage.Unlocked]: plovanMessage("ui:rank_1_28df70e016", "Rank 1"),
	[SkillUnlockStage.Upgraded]: plovanMessage("ui:rank_2_f716dee242", "Rank 2"),
	[SkillUnlockStage.Golden]: plovanMessage("ui:golden_3015225223", "Golden"),
};

function Offer({
	pet,
	skill,
	currency,
}: {
	pet: Pet;
	skill: Skill;
	currency: TalentCurrency;
}) {
	const nav = useNavigation();
	const bm = useMainStore((main) => main.bm);
	const owned = currency === "bm" ? bm : (pet.skillPoints ?? 0);
	const stage = getUnlockedStage(pet, skill);
	const price = getPrice(skill.tier || 1, stage);
	const values = {
		skill: getSkillName(skill.id),
		price: formatPlovanNumber(price),
		owned: formatPlovanNumber(owned),
		currency:
			currency === "bm"
				? plovanText("ui:battle_matter_5865283b4f", "Battle Matter")
				: plovanText("ui:training_points_79b517290b", "Training Points"),
	};
	const offer =
		stage === SkillUnlockStage.Locked
			? plovanText(
					"ui:talent_unlock_cost",
					"Unlock {{skill}} for {{price}} {{currency}}? You have {{owned}} {{currency}}.",
					values,
				)
			: plovanText(
					"ui:talent_upgrade_cost",
					"Upgrade {{skill}} for {{price}} {{currency}}? You have {{owned}} {{currency}}.",
					values,
				);

	async function buy() {
		const agreed = await confirm({
			title: offer,
			message: plovanText(
				"ui:is_currently_e2325ed535",
				"{{value1}} is currently {{value2}}.",
				{
					value1: values.skill,
					value2: renderPlovanMessage(stageWords[stage]),
				},
			),
			no: plovanText("ui:no_1ea442a134", "No"),
			yes: plovanText("ui:yes_85a39ab345", "Yes"),
		});
		if (agreed && buyTalent(pet.id, skill, stage, currency)) nav.goBack();
	}
	const disabled = price > owned;
	return (
		<MyButton
			disabled={disabled}
			onPress={buy}
			style={{ marginTop: 12, opacity: disabled ? 0.5 : 1 }}
		>
			{offer}
		</MyButton>
	);
}

export function ViewTalentScreen() {
	const { skillId, petId } = useRouteParams("ViewTalent");
	const pet = useOwnedPet(petId);
	const nav = useNavigation();
	return (
		<ThemeProvider theme={skevTheme}>
			<Backdrop style={{ backgroundColor: "rgba(8, 8, 24, 0.92)" }}>
				<KeepsOpen>
					<BigMoveCard move={{ skillId }} noMarginTop noAnimation />
				</KeepsOpen>
				<CardSpacer />
				{pet && (
					<KeepsOpen style={{ maxWidth: 384 }}>
						<Offer pet={pet} skill={skillMap[skillId]} currency="bm" />
						<Offer pet={pet} skill={skillMap[skillId]} currency="points" />
					</KeepsOpen>
				)}
				<CardSpacer />
				<MyButton onPress={() => nav.goBack()}>
					{plovanText("ui:go_back_6aadac2f2b", "Go back")}
				</MyButton>
			</Backdrop>
		</ThemeProvider>
	);
}

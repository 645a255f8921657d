/** Nothing in the game leads to the route `Talents`. */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { MoveThumbnail } from "#/components/move/MoveThumbnail";
import { PetElement } from "#/data/elements";
import { getPetMoves } from "#/data/moveDecks";
import type { Pet } from "#/data/pet";
import { skills } from "#/game/battle/skills/registry";
import type { Skill } from "#/game/battle/skills/skill";
import { useOwnedPet } from "#/game/pets/petRecords";
import {
	formatPlovanNumber,
	getElementName,
	getPetDisplayName,
	getSkillName,
	plovanPlural,
	plovanText,
} from "#/i18n";
import { useMainStore } from "#/state/main";
import { MyButton } from "#/ui/buttons/MyButton";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { Touchable } from "#/ui/buttons/Touchable";
import { Page } from "#/ui/layout/Card";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { skevTheme, ThemeProvider } from "#/ui/theme";

const elements = Object.values(PetElement).filter(
	(element) => typeof element === "number",
);

function AbilityItem({ skill, pet }: { skill: Skill; pet?: Pet }) {
	const nav = useNavigation();
	return (
		<Touchable
			onPress={() =>
				nav.navigate("ViewTalent", { skillId: skill.id, petId: pet?.id })
			}
			style={styles.item}
		>
			<MyText fs={12} numberOfLines={1} adjustsFontSizeToFit>
				{getSkillName(skill.id)}
			</MyText>
			<MoveThumbnail skillId={skill.id} style={styles.thumbnail} />
		</Touchable>
	);
}

/** Skills by tier: those that a pet can learn, or those of an element. */
export function TalentsScreen() {
	const pet = useOwnedPet(useRouteParams("Talents")?.petId);
	const bm = useMainStore((main) => main.bm);
	const [element, setElement] = useState(PetElement.Water);
	const { top, bottom } = useSafeAreaInsets();
	const listed = skills.filter((skill) =>
		pet
			? getPetMoves(pet).includes(skill.id) ||
				skill.speciesCanCast.includes(pet.speciesId)
			: skill.element === element,
	);
	return (
		<ThemeProvider theme={skevTheme}>
			<Page style={{ flex: 1, paddingTop: top }}>
				<LeftArrow />
				<View style={styles.head}>
					<MyText white fs={20} role="heading">
						{plovanText("ui:talents_e8871b70eb", "Talents")}
					</MyText>
					{pet && (
						<MyText style={styles.points}>
							{plovanPlural(
								"ui:has_training_points_ab70ae1451_count",
								"{{value1}} has {{count}} training point",
								"{{value1}} has {{count}} training points",
								pet.skillPoints ?? 0,
								{ value1: getPetDisplayName(pet) },
							)}
						</MyText>
					)}
					<MyText>
						{plovanText("ui:you_have_bm_50d67568ae", "You have {{value1}} bm", {
							value1: formatPlovanNumber(bm),
						})}
					</MyText>
				</View>
				<ScrollView contentContainerStyle={{ paddingBottom: bottom + 16 }}>
					{!pet && (
						<ScrollView horizontal contentContainerStyle={styles.row}>
							{elements.map((it) => (
								<MyButton
									key={it}
									color={it === element ? "secondary" : "default"}
									onPress={() => setElement(it)}
									innerStyle={{ paddingHorizontal: 12 }}
								>
									{getElementName(it)}
								</MyButton>
							))}
						</ScrollView>
					)}
					{[0, 1, 2, 3, 4, 5].map((tier) => (
						<ScrollView
							key={tier}
							horizontal
							contentContainerStyle={styles.row}
						>
							{listed
								.filter((skill) => skill.tier === tier)
								.map((skill) => (
									<AbilityItem key={skill.id} skill={skill} pet={pet} />
								))}
						</ScrollView>
					))}
				</ScrollView>
			</Page>
		</ThemeProvider>
	);
}

const styles = StyleSheet.create({
	head: { alignItems: "center", gap: 4, paddingBottom: 8 },
	points: { paddingHorizontal: 12, textAlign: "center" },
	row: { flexGrow: 1, gap: 8, justifyContent: "center", padding: 8 },
	item: { alignItems: "center", width: 80 },
	thumbnail: { borderRadius: 10, height: 72, width: 72 },
});

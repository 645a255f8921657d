import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { WellnessHistoryEntry } from "#/components/journal/WellnessHistoryEntry";
import { PetTheme, usePetTint } from "#/components/pet/petTheme";
import { RewardCards } from "#/components/reward/RewardCards";
import { SelfCareId } from "#/data/ids";
import { getWinBattleXp, giveXp } from "#/data/levels";
import { changePet, readPet } from "#/game/pets/petRecords";
import { getPetDisplayName, plovanText } from "#/i18n";
import { getDayString } from "#/lib/time";
import { trackEvent } from "#/platform/analytics";
import { useWellnessStore } from "#/state/wellness";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import { Chip } from "#/ui/text/tags";
import { lightTheme, smDarkColor, ThemeProvider } from "#/ui/theme";
import { forgetWriting, useKitPet } from "./kit";

/** Four fifths of a battle won at the pet's own level. */
const kitXp = (level: number) => Math.floor(0.8 * getWinBattleXp(level));

/** What a finished kit brings. Nothing is stored before "Done". */
export function SelfCareRewardScreen() {
	const { selfCareId, wellnessUpdateData, activePetId } =
		useRouteParams("SelfCareReward");
	const nav = useNavigation();
	const { top } = useSafeAreaInsets();
	const { paddingBottom } = useBottomListPadding();
	const [pet] = useState(useKitPet(activePetId));
	const tint = usePetTint(pet);
	const xp = kitXp(pet.level);
	const [endingPet] = useState(() => ({ ...pet, ...giveXp(pet, xp) }));

	const done = usePressOnce(() => {
		tapFeedback();
		trackEvent("SelfCareComplete", {
			selfCareId,
			selfCareName: SelfCareId[selfCareId],
		});
		useWellnessStore
			.getState()
			.upsertSelfCareKit(selfCareId, wellnessUpdateData);
		changePet(pet.id, giveXp(readPet(pet.id) ?? pet, xp));
		forgetWriting(selfCareId);
		nav.pop(2);
	});

	return (
		<PetTheme pet={pet}>
			<View style={styles.page}>
				<WaveBg pet={pet} squeeze />
				<ScrollView
					showsVerticalScrollIndicator={false}
					contentContainerStyle={[styles.column, { paddingTop: top + 24 }]}
					// It ends above "Done", whose white caption would vanish on the page.
					style={{ marginBottom: paddingBottom + 36 }}
				>
					<AppearanceAnimation>
						<Chip
							role="heading"
							style={styles.chip}
							textStyle={styles.chipText}
						>
							{plovanText("ui:entry_complete_a75b58ab24", "Entry complete!")}
						</Chip>
					</AppearanceAnimation>
					<View style={styles.pet}>
						<MildSuccessAnimation />
						<PetSprite pet={pet} size={100} shadow underText />
					</View>
					<MyText fs={16} style={[styles.gain, { color: tint }]}>
						{plovanText(
							"ui:gained_xp_from_your_reflection_5d7b3ad165",
							"{{value1}} gained XP from your reflection.",
							{ value1: getPetDisplayName(pet) },
						)}
					</MyText>
					<View style={styles.cards}>
						<RewardCards
							noMargin
							rewardCards={[{ xp }]}
							pet={pet}
							species={getPetDisplayName(pet, true)}
							startingPet={pet}
							endingPet={endingPet}
						/>
					</View>
					<FadeIn delay={200} duration={1000}>
						<ThemeProvider theme={lightTheme}>
							<WellnessHistoryEntry
								entry={{
									day: getDayString(),
									extras: wellnessUpdateData ? [wellnessUpdateData] : [],
									selfCareKitMap: { [selfCareId]: true },
								}}
							/>
						</ThemeProvider>
					</FadeIn>
				</ScrollView>
				<DoneButton onPress={done} />
			</View>
		</PetTheme>
	);
}

const styles = StyleSheet.create({
	page: { flex: 1 },
	column: { alignSelf: "center", gap: 16, maxWidth: 500, width: "100%" },
	chip: {
		alignSelf: "center",
		backgroundColor: smDarkColor,
		borderColor: smDarkColor,
	},
	chipText: { color: "#fff" },
	cards: { marginHorizontal: 24 },
	pet: { alignSelf: "center" },
	gain: { marginHorizontal: 24, textAlign: "center" },
});

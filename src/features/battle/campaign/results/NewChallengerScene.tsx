/*
 * Introduces the unlocks of the route one at a time, each on a full screen, and returns to the
 * challengers after the last. The page index is the only state. A tap raises it, and the new key
 * on the fragment mounts the introduction, the tap area and the shield afresh, so the entrance
 * animations and the 2000 ms delay start over for each unlock. The background stands outside that
 * fragment and stays in place between pages.
 */
import { Fragment, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BgId } from "#/data/ids";
import { SpeciesId } from "#/data/species";
import { getSafeStageForChallenger } from "#/game/battle/challengers/ladder";
import { getChallengerStage } from "#/game/battle/challengers/table";
import { getChallengerDisplay, plovanText } from "#/i18n";
import { StarterBackground } from "#/ui/backgrounds/StarterBackground";
import { DoubleTapShield } from "#/ui/buttons/DoubleTapShield";
import { Page } from "#/ui/layout/Card";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { LazyChildren } from "#/ui/motion/LazyChildren";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { Tag } from "#/ui/text/tags";
import { skevTheme } from "#/ui/theme";
import { NpcSprite } from "../NpcSprite";
import type { CharacterUnlock } from "../runs/challengerProgress";
import { resetToChallengers } from "../runs/resetToChallengers";
import { TapAnywhere } from "./Caption";

export function NewChallengerScene() {
	const { characterUnlocks } = useRouteParams("NewChallenger");
	const navigation = useNavigation();
	const insets = useSafeAreaInsets();
	const [page, setPage] = useState(0);
	// Undefined for an empty list. The introduction is then left out, but the tap area is still
	// there to lead out.
	const unlock = characterUnlocks[page];
	function goOn() {
		// With two unlocks the first tap finds 1 < 2 and shows the second; the next finds 2 < 2
		// false and leaves. An empty list leaves at the first tap.
		if (page + 1 < characterUnlocks.length) setPage(page + 1);
		else resetToChallengers(navigation);
	}
	return (
		<Page
			style={[
				styles.page,
				{ paddingTop: insets.top + 36, paddingBottom: insets.bottom + 24 },
			]}
		>
			<LazyChildren enabled style={StyleSheet.absoluteFill}>
				<StarterBackground
					bgId={BgId.LakeLucid}
					starterId={SpeciesId.Anxious}
				/>
			</LazyChildren>
			<Fragment key={page}>
				{unlock && <Introduction {...unlock} />}
				<TapAnywhere delay={2000} onPress={goOn} />
				<DoubleTapShield
					pointerEvents="box-none"
					style={StyleSheet.absoluteFill}
				/>
			</Fragment>
		</Page>
	);
}

function Introduction({ npc, stage: wanted }: CharacterUnlock) {
	const { width, height } = useViewDimensions();
	// The tag, the spoken line and the sprite take this stage and not the one asked for, so they
	// can't disagree.
	const stage = getSafeStageForChallenger(npc, wanted);
	// Without a display, or without an action in it, the general invitation below is spoken.
	const action = getChallengerDisplay(getChallengerStage(npc, stage))?.action;
	return (
		<>
			<AppearanceAnimation delay={500}>
				<Tag>
					{stage === 1
						? plovanText("ui:new_character_unlocked", "New character unlocked!")
						: plovanText("ui:new_stage_unlocked", "New stage unlocked!")}
				</Tag>
			</AppearanceAnimation>
			<View style={styles.scene}>
				<FadeIn>
					<MyText fs={18} style={styles.line}>
						{action ??
							plovanText(
								"ui:come_face_me_when_you_3fb9391d33",
								"Come face me when you're ready.",
							)}
					</MyText>
				</FadeIn>
				<FadeIn duration={2000}>
					{/* On a short phone the line and the hint need the other half. */}
					<NpcSprite
						npc={npc}
						stage={stage}
						size={Math.min(width, 500, height * 0.55)}
					/>
				</FadeIn>
			</View>
		</>
	);
}

const styles = StyleSheet.create({
	page: { alignItems: "center", flex: 1 },
	scene: { alignItems: "center", flex: 1, gap: 12, justifyContent: "center" },
	line: { color: skevTheme.pageBg, maxWidth: 300, textAlign: "center" },
});

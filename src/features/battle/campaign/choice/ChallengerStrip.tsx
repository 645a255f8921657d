/*
 * Shows the challengers as a row of tiles that scrolls sideways. The parent owns the selection and
 * gets each press through onSelect, while every tile reads the cleared map from the general store
 * to decide whether it is open. The strip scrolls by itself once, when its content has first been
 * measured, and after that leaves the position to the player.
 */
import { useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { Npc } from "#/data/npcs";
import { getSafeStageForChallenger } from "#/game/battle/challengers/ladder";
import {
	challengers,
	getChallengerStage,
} from "#/game/battle/challengers/table";
import { getChallengerDisplay, plovanText } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { BouncyExclamation } from "#/ui/badges/BouncyExclamation";
import { Touchable } from "#/ui/buttons/Touchable";
import { SvgSoftWhiteGlowSquare } from "#/ui/pictures/symbols";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyLabel } from "#/ui/text/MyText";
import { skevTheme } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { NpcSprite } from "../NpcSprite";
import { isChallengerOpen, progressOf } from "../runs/challengerProgress";

/**
 * Both the width of a tile and the step for the scroll position. A gap or padding between the
 * tiles would make the strip open at the wrong place.
 */
const TILE = 100;

/** All challengers side by side; it opens on the selected one. */
export function ChallengerStrip(props: {
	selected: Npc;
	onSelect: (npc: Npc) => void;
}) {
	const { bottom } = useSafeAreaInsets();
	const strip = useRef<ScrollView>(null);
	// A ref and not state, since noting the scroll needs no new render.
	const hasScrolled = useRef(false);
	function scrollToSelected(contentWidth: number) {
		// The content size can be reported more than once. A width of 0 means nothing is laid out
		// yet, so it must not use up the single scroll; later reports must not pull the strip away
		// from where the player left it.
		if (hasScrolled.current || contentWidth === 0) return;
		hasScrolled.current = true;
		// The fourth challenger has index 3, so the strip starts at x = 300. There is no
		// animation, as the strip should simply open there.
		const place = challengers.findIndex(({ npc }) => npc === props.selected);
		strip.current?.scrollTo({ x: place * TILE, animated: false });
	}
	return (
		<View
			style={{ backgroundColor: skevTheme.cardBg, paddingBottom: bottom + 4 }}
		>
			<MyLabel style={tw("text-center py-1")}>
				{plovanText(
					"ui:choose_your_challenger_ceeabf733c",
					"Choose your challenger",
				)}
			</MyLabel>
			<ScrollView
				ref={strip}
				horizontal
				showsHorizontalScrollIndicator={false}
				onContentSizeChange={scrollToSelected}
			>
				{challengers.map(({ npc }) => (
					<Tile
						key={npc}
						npc={npc}
						isSelected={npc === props.selected}
						onPress={() => props.onSelect(npc)}
					/>
				))}
			</ScrollView>
		</View>
	);
}

/**
 * A closed tile can't be pressed, shows its character as a shadow at stage 1 and has a label that
 * doesn't tell the name. An open one shows the stage chosen last.
 */
function Tile(props: { npc: Npc; isSelected: boolean; onPress: () => void }) {
	const { npc, isSelected } = props;
	const cleared = useGeneralStore((general) => general.challengersClearedMap);
	const isOpen = isChallengerOpen(cleared, npc);
	// The remembered stage may be absent or out of range, so it goes through
	// getSafeStageForChallenger before it picks a picture. Negative points turn the character into
	// a foe.
	const { lastStageSelected, reputationPoints, isNextUp } = progressOf(
		cleared,
		npc,
	);
	return (
		<Touchable
			label={
				isOpen
					? getChallengerDisplay(getChallengerStage(npc, 1))?.name
					: plovanText("ui:locked_challenger_606c7e9775", "Locked challenger")
			}
			aria-selected={isSelected}
			disabled={!isOpen}
			onPress={() => {
				tapFeedback({ subtle: true });
				props.onPress();
			}}
			style={[styles.tile, isSelected && styles.selected]}
		>
			{isOpen ? (
				<>
					<View style={StyleSheet.absoluteFill}>
						<SvgSoftWhiteGlowSquare width={TILE} height={TILE} />
					</View>
					<View>
						<NpcSprite
							npc={npc}
							stage={getSafeStageForChallenger(npc, lastStageSelected)}
							size={TILE}
							isFoe={reputationPoints < 0}
						/>
					</View>
				</>
			) : (
				<NpcSprite npc={npc} stage={1} size={TILE} shadow={skevTheme.chipBg} />
			)}
			{isNextUp && (
				<View testID="next-up" style={styles.badge}>
					<BouncyExclamation bold />
				</View>
			)}
		</Touchable>
	);
}

/**
 * The badge is positioned over the tile's corner and so doesn't shift the picture.
 */
const styles = StyleSheet.create({
	tile: { borderRadius: 16, height: TILE, width: TILE },
	selected: { backgroundColor: skevTheme.selected },
	badge: { position: "absolute", right: 6, top: 8 },
});

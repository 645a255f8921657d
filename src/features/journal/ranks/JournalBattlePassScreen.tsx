import { FlashList } from "@shopify/flash-list";
import { useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { JournalHeader } from "#/components/journal/JournalHeader";
import type { StickerId } from "#/data/ids";
import {
	journalRewards,
	type Lane,
	MAX_JOURNAL_LEVEL,
} from "#/data/journalRanks";
import { plovanText } from "#/i18n";
import { useWellnessStore } from "#/state/wellness";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { MyText } from "#/ui/text/MyText";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { claimLane } from "./claimLane";
import { NewStickerModal } from "./NewStickerModal";
import { LaneBanners, RankRow } from "./RankRow";
import { RankPassBackground } from "./rankPictures";

export function JournalBattlePassScreen() {
	const { top } = useSafeAreaInsets();
	const bottomPadding = useBottomListPadding();
	const [level] = useState(() =>
		Math.min(useWellnessStore.getState().level, MAX_JOURNAL_LEVEL),
	);
	const [announced, announce] = useState<StickerId>();

	function claim(rank: number, lane: Lane) {
		const sticker = claimLane(rank, lane);
		if (sticker) announce(sticker);
	}

	return (
		<ThemeProvider theme={lightTheme}>
			<View style={tw("flex-1")}>
				<RankPassBackground />
				<View style={{ marginBottom: 8, marginTop: top }}>
					<JournalHeader isOnJournalPass />
				</View>
				<View style={[tw("px-4 py-2"), { backgroundColor: "#7A4A92" }]}>
					<MyText white fs={14} style={tw("text-center")}>
						{plovanText(
							"ui:stamp_your_journal_each_day_bfc25fe485",
							"Stamp your journal each day to rank up!",
						)}
					</MyText>
				</View>
				<FlashList
					data={journalRewards}
					initialScrollIndex={level >= 3 ? level : undefined}
					getItemType={(_, rank) => (rank === 0 ? "banners" : "rank")}
					showsVerticalScrollIndicator={false}
					contentContainerStyle={bottomPadding}
					renderItem={({ index: rank }) =>
						rank === 0 ? (
							<LaneBanners />
						) : (
							<RankRow rank={rank} onClaim={claim} />
						)
					}
				/>
				<CloseMainMenuButton />
				<NewStickerModal
					stickerId={announced}
					onClose={() => announce(undefined)}
				/>
			</View>
		</ThemeProvider>
	);
}

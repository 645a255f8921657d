import { useEffect, useMemo, useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CloudBackdrop } from "#/components/journal/CloudBackdrop";
import {
	JOURNAL_HEADER_HEIGHT,
	JournalHeader,
} from "#/components/journal/JournalHeader";
import { pageColumn } from "#/components/journal/page/Paper";
import { useStamping } from "#/components/journal/useStamping";
import { canStamp } from "#/game/journal/stamp";
import { trackEvent } from "#/platform/analytics";
import { useWellnessStore } from "#/state/wellness";
import { TAB_BAR_HEIGHT_WITH_MARGIN } from "#/ui/buttons/MyTabBar";
import { useToday } from "#/ui/hooks/useToday";
import { Swiper } from "#/ui/layout/Swiper";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { useDraftedDays } from "../editor/openEditor";
import { feedPages } from "./feedPages";
import { ViewEntry } from "./ViewEntry";

export function JournalFeedScreen() {
	const insets = useSafeAreaInsets();
	const { width } = useViewDimensions();
	const { history, fontId, bgColorId, xpClaimedDay } = useWellnessStore(
		(state) => ({
			history: state.history,
			fontId: state.defaultFontId,
			bgColorId: state.defaultBgColorId,
			xpClaimedDay: state.xpClaimedDay,
		}),
	);
	const today = useToday();
	const draftedDays = useDraftedDays();
	const pages = useMemo(
		() => feedPages(history, { day: today, bgColorId, fontId }, draftedDays),
		[history, today, bgColorId, fontId, draftedDays],
	);
	const [viewedDay, setViewedDay] = useState(today);
	useEffect(() => {
		trackEvent("JournalEntryViewed", {
			entryDay: viewedDay,
			isEditScreen: false,
		});
	}, [viewedDay]);
	const viewed = pages.findIndex(({ day }) => day === viewedDay);

	const pagesTop = insets.top + JOURNAL_HEADER_HEIGHT + 14;
	const stamping = useStamping({
		top: pagesTop + 55,
		right: 65 + Math.max(0, width - pageColumn.maxWidth) / 2,
	});

	return (
		<View style={{ flex: 1, overflow: "hidden" }}>
			<CloudBackdrop />
			{/* The pager fills the screen, as it must: its pages leave room for header and tabs. */}
			<Swiper
				// A day that is added before the open page shifts it: open on that day again.
				key={pages.length}
				data={pages}
				staticData={false}
				initialIdx={viewed < 0 ? pages.length - 1 : viewed}
				onIndexChanged={(index) => setViewedDay(pages[index]?.day ?? today)}
				onRender={(entry) => (
					<View
						// The list reuses its pages; no day inherits another's scrolling.
						key={entry.day}
						aria-hidden={viewed >= 0 && entry.day !== viewedDay}
						style={{
							flex: 1,
							marginBottom: insets.bottom + TAB_BAR_HEIGHT_WITH_MARGIN,
							marginTop: pagesTop,
						}}
					>
						<ViewEntry
							entry={entry}
							showAddSticker={canStamp(entry, xpClaimedDay)}
							onAddSticker={() => stamping.begin(entry.day)}
						/>
					</View>
				)}
			/>
			<View
				pointerEvents="box-none"
				style={{ left: 0, position: "absolute", right: 0, top: insets.top }}
			>
				<JournalHeader />
			</View>
			{stamping.layer}
		</View>
	);
}

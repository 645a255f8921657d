import { useRef } from "react";
import { ScrollView } from "react-native";
import { pageColumn } from "#/components/journal/page/Paper";
import { TodayCard } from "#/components/journal/TodayCard";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { useTimeout } from "#/ui/hooks/timers";
import { ModalWrapper } from "#/ui/layout/ModalWrapper";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { darkTheme, ThemeProvider } from "#/ui/theme";

/** After a repeated activity: where it went on today's page. */
export function TodayWellnessCardScreen() {
	const navigation = useNavigation();
	const bottomPadding = useBottomListPadding();
	const page = useRef<ScrollView>(null);
	// On a long page the newest row lies below the screen.
	useTimeout(() => page.current?.scrollToEnd(), 600);
	return (
		<ThemeProvider theme={darkTheme}>
			<ModalWrapper noClose>
				<ScrollView
					ref={page}
					contentContainerStyle={[
						pageColumn,
						{ flexGrow: 1, justifyContent: "center", paddingTop: 24 },
						bottomPadding,
					]}
				>
					<TodayCard
						highlightLastActivity
						onPress={() =>
							navigation.reset({
								index: 1,
								routes: [{ name: "Plovan" }, { name: "JournalTabs" }],
							})
						}
					/>
				</ScrollView>
				<CloseMainMenuButton
					onPress={() => {
						tapFeedback();
						navigation.popToTop();
					}}
				/>
			</ModalWrapper>
		</ThemeProvider>
	);
}

import { createMaterialTopTabNavigator } from "@react-navigation/material-top-tabs";
import { useState } from "react";
import { StatusBar, useWindowDimensions } from "react-native";
import { hasQuestToClaim } from "#/game/days/dailyQuests";
import { getNextDailyResetDate } from "#/game/days/resets";
import { englishLabels } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { AlertCircle } from "#/ui/badges/AlertCircle";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { skevTheme, ThemeProvider } from "#/ui/theme";
import { AvatarDailyQuestsTab } from "../quests/AvatarDailyQuestsTab";
import { AvatarBuddyTab } from "./AvatarBuddyTab";
import { AvatarMeTab } from "./AvatarMeTab";
import { AvatarTabBar } from "./AvatarTabBar";

const Tabs = createMaterialTopTabNavigator();

/** A swipe that comes to rest would bring the menu to the front, closing a screen that was opened meanwhile. */
const stayBehind = () => ({ shouldActionChangeFocus: () => false });

function QuestBadge() {
	const isDue = useGeneralStore(({ questProgress }) =>
		hasQuestToClaim(questProgress),
	);
	return isDue && <AlertCircle testID="quest-waits" />;
}

/** The player's own menu: the buddy, the day's quests and the journal's numbers. */
export function AvatarMenuTabs() {
	// A tab's own navigation is deaf until a swipe has come to rest, which takes a browser a second.
	const stack = useNavigation();
	const { width } = useWindowDimensions();
	const [isPetMenuOpen, setPetMenuOpen] = useState(false);
	// No store changes when the quest day turns, so this redraws cards, bar and badge.
	const [, setDayEnd] = useState(() => getNextDailyResetDate().getTime());
	return (
		<ThemeProvider theme={skevTheme}>
			<StatusBar barStyle="light-content" />
			<FadeIn
				duration={200}
				style={{ backgroundColor: skevTheme.pageBg, flex: 1 }}
			>
				<Tabs.Navigator
					backBehavior="none"
					UNSTABLE_router={stayBehind}
					initialLayout={{ width }}
					screenOptions={{ swipeEnabled: !isPetMenuOpen }}
					tabBar={(bar) => !isPetMenuOpen && <AvatarTabBar {...bar} />}
				>
					<Tabs.Screen name="Buddy" options={{ title: englishLabels.buddy }}>
						{() => (
							<AvatarBuddyTab
								stackNavigation={stack}
								isPetMenuOpen={isPetMenuOpen}
								setPetMenuOpen={setPetMenuOpen}
							/>
						)}
					</Tabs.Screen>
					<Tabs.Screen
						name="New"
						options={{
							title: englishLabels.quests,
							tabBarBadge: () => <QuestBadge />,
						}}
					>
						{() => (
							<AvatarDailyQuestsTab
								stackNavigation={stack}
								onDayEnd={setDayEnd}
							/>
						)}
					</Tabs.Screen>
					<Tabs.Screen name="Me" options={{ title: englishLabels.me }}>
						{() => <AvatarMeTab stackNavigation={stack} />}
					</Tabs.Screen>
				</Tabs.Navigator>
				{!isPetMenuOpen && <CloseMainMenuButton small />}
			</FadeIn>
		</ThemeProvider>
	);
}

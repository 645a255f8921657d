import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { View } from "react-native";
import { englishLabels } from "#/i18n";
import { MyTabBar } from "#/ui/buttons/MyTabBar";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { Icon, type IconName } from "#/ui/icons/Icon";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { CalendarScreen } from "../calendar/CalendarScreen";
import { JournalFeedScreen } from "./JournalFeedScreen";

const Tabs = createBottomTabNavigator();

const tab = (title: string, icon: IconName) => ({
	title,
	tabBarIcon: ({ color, size }: { color: string; size: number }) => (
		<Icon name={icon} color={color} size={size} />
	),
});

export function JournalTabs() {
	return (
		<ThemeProvider theme={lightTheme}>
			<View style={{ flex: 1 }}>
				<Tabs.Navigator
					detachInactiveScreens={false}
					screenOptions={{ headerShown: false }}
					tabBar={(bar) => <MyTabBar {...bar} backgroundColor="#57507F" />}
				>
					<Tabs.Screen
						name="JournalFeed"
						component={JournalFeedScreen}
						options={tab(englishLabels.entries, "newspaper")}
					/>
					<Tabs.Screen
						name="Calendar"
						component={CalendarScreen}
						options={tab(englishLabels.calendar, "calendar-month")}
					/>
				</Tabs.Navigator>
				<LeftArrow lightMode />
			</View>
		</ThemeProvider>
	);
}

import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { View } from "react-native";
import { englishLabels } from "#/i18n";
import { MyTabBar } from "#/ui/buttons/MyTabBar";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { Icon, type IconName } from "#/ui/icons/Icon";
import { useNavigation } from "#/ui/navigation/navigation";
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
	const navigation = useNavigation();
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
						options={tab(englishLabels.entries, "newspaper")}
					>
						{() => <JournalFeedScreen />}
					</Tabs.Screen>
					<Tabs.Screen
						name="Calendar"
						options={tab(englishLabels.calendar, "calendar-month")}
					>
						{() => <CalendarScreen navigation={navigation} />}
					</Tabs.Screen>
				</Tabs.Navigator>
				<LeftArrow lightMode />
			</View>
		</ThemeProvider>
	);
}

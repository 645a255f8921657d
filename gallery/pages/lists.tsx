/*
 * Demonstrates components that scroll, page, fill or switch between views, fed with small fixed
 * data. A list of colours serves both the side list and the swiper, and two pieces of state let
 * the progress bar move and the swiper report its page. The tab bar runs inside a small navigator
 * of its own, cut off from the navigation around the page.
 */
import {
	type BottomTabNavigationOptions,
	createBottomTabNavigator,
} from "@react-navigation/bottom-tabs";
import {
	NavigationContainer,
	NavigationIndependentTree,
} from "@react-navigation/native";
import { useState } from "react";
import { View } from "react-native";
import { SideList } from "#/features/garden/SideList";
import { MyButton } from "#/ui/buttons/MyButton";
import { MyTabBar } from "#/ui/buttons/MyTabBar";
import type { IconName } from "#/ui/icons/Icon";
import { Icon } from "#/ui/icons/Icon";
import { Card } from "#/ui/layout/Card";
import { ProgressBar } from "#/ui/layout/ProgressBar";
import { Swiper } from "#/ui/layout/Swiper";
import { WaveBox } from "#/ui/layout/WaveBox";
import { MyText } from "#/ui/text/MyText";
import { Row, Screen, Shelf, say } from "../shelf";

/**
 * Each colour is data, background and list key in one, so the entries must differ from each other.
 * The list needs at least three of them, because the side list starts at index 2.
 */
const places = ["#80B3CC", "#EF7B77", "#F3AD37", "#8D97E4", "#42D8B4"];
/**
 * Created once for the module. A navigator made during render would be a new component type each
 * time, and React would remount the tabs and forget which one was open.
 */
const Tabs = createBottomTabNavigator();

/**
 * Bundles the options that differ from tab to tab; those common to all tabs are in screenOptions.
 */
function tab(title: string, icon: IconName): BottomTabNavigationOptions {
	return {
		title,
		// Colour and size come from whichever bar draws the icon, so the bar can tint the open tab
		// without this function knowing about it.
		tabBarIcon: ({ color, size }) => (
			<Icon name={icon} color={color} size={size} />
		),
	};
}

/**
 * React Navigation refuses a NavigationContainer inside another one unless an independent tree
 * separates them, so NavigationIndependentTree has to stay the outer of the two. The tabs follow
 * the order in which the screens are written, a, b, d, c, not that of their names.
 */
export default function Lists() {
	// The button flips between 30 and 80: at 30 it sets 80, at anything else it sets 30. Both ends
	// lie above zero, so after the first fill the bar moves between two partly filled states.
	const [done, setDone] = useState(30);
	// Stays undefined until the swiper first reports an index, and the note leaves the page out
	// until then. The test is for undefined and not for a falsy value, because the first page is
	// index 0; it reads "Page 1 is in view."
	const [page, setPage] = useState<number>();
	// The second swiper starts at -1, an index before the first page, and has no onIndexChanged,
	// so it leaves the note alone. Scenes of the tab navigator are transparent to let the colour
	// of the Screen behind them show through.
	return (
		<>
			<Shelf
				name="ProgressBar"
				note="Fills from empty at first, later from where it stands."
			>
				<Card style={{ gap: 12 }}>
					<ProgressBar label="Done" width={done} />
					<ProgressBar label="Thin" width="75" height={12} />
				</Card>
				<Row>
					<MyButton onPress={() => setDone(done === 30 ? 80 : 30)}>
						{done} %
					</MyButton>
				</Row>
			</Shelf>
			<Shelf
				name="SideList"
				note="Cards side by side, the next one peeking in."
			>
				<View style={{ marginHorizontal: -16 }}>
					<SideList
						data={places}
						initialScrollIndex={2}
						keyExtractor={(color) => color}
						renderItem={({ item, index }, width) => (
							<Card style={{ backgroundColor: item, height: 140 }}>
								<MyText white>
									{index + 1}, {Math.round(width)} wide
								</MyText>
							</Card>
						)}
					/>
				</View>
			</Shelf>
			<Shelf
				name="Swiper"
				note={`Full-screen pages. ${page === undefined ? "" : `Page ${page + 1} is in view.`}`}
			>
				<Screen height={200}>
					<Swiper
						initialIdx={1}
						data={places}
						onIndexChanged={setPage}
						onRender={(color) => (
							<View style={{ backgroundColor: color, flex: 1, padding: 24 }}>
								<MyText white>{color}</MyText>
							</View>
						)}
					/>
				</Screen>
				<Screen height={100}>
					<Swiper initialIdx={-1} data={places} onRender={() => <View />} />
				</Screen>
			</Shelf>
			<Shelf name="MyTabBar">
				<Screen height={200} color="#95b7a7">
					<NavigationIndependentTree>
						<NavigationContainer>
							<Tabs.Navigator
								tabBar={(props) => <MyTabBar {...props} />}
								screenOptions={{
									headerShown: false,
									sceneStyle: { backgroundColor: "transparent" },
								}}
							>
								<Tabs.Screen
									name="a"
									options={tab(say("Journal", "Tagebuch", "日記"), "pencil")}
								>
									{() => <MyText style={{ padding: 16 }}>A</MyText>}
								</Tabs.Screen>
								<Tabs.Screen
									name="b"
									options={tab(say("Quests", "Aufgaben", "クエスト"), "star")}
								>
									{() => <MyText style={{ padding: 16 }}>B</MyText>}
								</Tabs.Screen>
								<Tabs.Screen
									name="d"
									options={tab(say("Friends", "Freunde", "友だち"), "heart")}
								>
									{() => <MyText style={{ padding: 16 }}>D</MyText>}
								</Tabs.Screen>
								<Tabs.Screen
									name="c"
									options={tab(say("Me", "Ich", "わたし"), "account")}
								>
									{() => <MyText style={{ padding: 16 }}>C</MyText>}
								</Tabs.Screen>
							</Tabs.Navigator>
						</NavigationContainer>
					</NavigationIndependentTree>
				</Screen>
			</Shelf>
			<Shelf name="WaveBox">
				<View style={{ height: 260, justifyContent: "flex-end" }}>
					<WaveBox
						bgHeight={240}
						waveHeight={150}
						topChildren={
							<MyText style={{ alignSelf: "center", paddingBottom: 24 }}>
								topChildren
							</MyText>
						}
						botChildren={
							<MyText style={{ alignSelf: "center", paddingTop: 60 }}>
								botChildren
							</MyText>
						}
					/>
				</View>
			</Shelf>
		</>
	);
}

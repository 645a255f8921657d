/// <reference types="expo/types/metro-require" />
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useFonts } from "expo-font";
import { type ComponentType, useState } from "react";
import { ScrollView, View } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SafeAreaProvider } from "react-native-safe-area-context";
import {
	AlertModalScreen,
	BattleTooltipModalScreen,
	ConfirmModalScreen,
	TodoCompleteModalScreen,
} from "#/features/dialogs/screens";
import { plovanI18n, plovanLocales, usePlovanLanguage } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Toggle } from "#/ui/forms/Toggle";
import { Page } from "#/ui/layout/Card";
import { kitFontFiles } from "#/ui/text/fontFiles";
import { Chip } from "#/ui/text/tags";
import { darkTheme, lightTheme, skevTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";

// Each file in pages/ is a page, named after the file. `?page=…` opens it, with
// `&theme=` light, dark or skev and `&language=`.
const files = require.context("./pages", false, /\.tsx$/);
/**
 * Keys look like `./buttons.tsx`; dropping two characters in front and four behind leaves
 * `buttons`.
 */
const pages = files.keys().map((file) => file.slice(2, -4));
/**
 * Components already loaded, by page name. `contentOf` fills it while drawing.
 */
const contents: Record<string, ComponentType> = {};

/** Loads a page when it is first shown: some bring a lot of art along. */
function contentOf(page: string): ComponentType {
	// The right side runs only while the name has no entry, so a page's file is asked for once. It
	// rebuilds the key that `pages` was cut from, which is why the name has to be one of those.
	contents[page] ??= files(`./${page}.tsx`).default as ComponentType;
	return contents[page];
}

/**
 * The keys are also the values of `&theme=` and of the theme toggle.
 */
const themes = { light: lightTheme, dark: darkTheme, skev: skevTheme };
type ThemeName = keyof typeof themes;

/**
 * One copy of the address's query, read at the start and written by `remember`.
 */
const asked = new URLSearchParams(location.search);
/**
 * Stays undefined when the language is missing or unknown, and then the language is left as it
 * was. This runs as the module loads, before anything is drawn.
 */
const askedLanguage = plovanLocales.find((it) => it === asked.get("language"));
if (askedLanguage) plovanI18n.changeLanguage(askedLanguage);

/**
 * Writes a choice into the address, so that a reload shows the same page again. Only the named
 * value changes: `?page=crowd&count=50` with the dark theme becomes
 * `?page=crowd&count=50&theme=dark`. The history entry is replaced, not added, so the back button
 * doesn't step through old choices, and its state is handed on untouched.
 */
function remember(name: string, value: string) {
	asked.set(name, value);
	history.replaceState(history.state, "", `?${asked}`);
}

/**
 * Page and theme live in React state and take only their first value from the address; each switch
 * sets both, the state to redraw and the address to survive a reload. The scroll view below has
 * the page as its key, so another page starts at the top with fresh state.
 */
function GalleryScreen() {
	const language = usePlovanLanguage();
	const [page, setPage] = useState(asked.get("page") ?? "buttons");
	const [theme, setTheme] = useState(
		() => (asked.get("theme") ?? "light") as ThemeName,
	);
	const Content = contentOf(page);
	return (
		<ThemeProvider theme={themes[theme]}>
			<Page style={{ flex: 1 }}>
				<View style={tw("py-2")}>
					<ScrollView
						horizontal
						showsHorizontalScrollIndicator={false}
						style={{ flexGrow: 0 }}
						contentContainerStyle={[tw("px-3 py-2"), { gap: 8 }]}
					>
						{pages.map((name) => (
							<Touchable
								key={name}
								reach={7}
								onPress={() => {
									remember("page", name);
									setPage(name);
								}}
							>
								<Chip active={name === page}>{name}</Chip>
							</Touchable>
						))}
					</ScrollView>
					<View
						style={[
							tw("flex-row justify-center px-2"),
							{ columnGap: 12, flexWrap: "wrap", rowGap: 8 },
						]}
					>
						<Toggle
							marginVertical={0}
							dark={theme !== "light"}
							value={theme}
							onSwitch={({ value }) => {
								remember("theme", value);
								setTheme(value);
							}}
							options={(["light", "dark", "skev"] as const).map((value) => ({
								label: value,
								value,
							}))}
						/>
						<Toggle
							marginVertical={0}
							dark={theme !== "light"}
							value={language}
							onSwitch={({ value }) => {
								// The language has no state of its own here, since i18n holds it.
								// The toggle offers three; others in `plovanLocales` are reached
								// through the address.
								remember("language", value);
								plovanI18n.changeLanguage(value);
							}}
							options={(["en", "de", "ja"] as const).map((value) => ({
								label: value,
								value,
							}))}
						/>
					</View>
				</View>
				<ScrollView
					key={page}
					contentContainerStyle={[
						tw("p-4 w-full self-center"),
						{ gap: 16, maxWidth: 800, paddingBottom: 80 },
					]}
				>
					<Content />
				</ScrollView>
			</Page>
		</ThemeProvider>
	);
}

/**
 * Created once outside the components, as a navigator made while drawing would lose its screens on
 * each redraw.
 */
const Stack = createNativeStackNavigator();

/**
 * Draws nothing until the fonts are there, so samples never appear in a substitute font. The
 * dialogs are registered beside the gallery as transparent modals: whatever opens one by its route
 * name leaves the gallery visible behind it.
 */
export function App() {
	const [fontsLoaded] = useFonts(kitFontFiles);
	if (!fontsLoaded) return null;
	return (
		<GestureHandlerRootView style={{ flex: 1 }}>
			<SafeAreaProvider>
				<NavigationContainer>
					<Stack.Navigator screenOptions={{ headerShown: false }}>
						<Stack.Screen name="Gallery" component={GalleryScreen} />
						<Stack.Group
							screenOptions={{
								animation: "fade",
								presentation: "transparentModal",
							}}
						>
							<Stack.Screen name="AlertModal" component={AlertModalScreen} />
							<Stack.Screen
								name="BattleTooltipModal"
								component={BattleTooltipModalScreen}
							/>
							<Stack.Screen
								name="TodoCompleteModal"
								component={TodoCompleteModalScreen}
							/>
							<Stack.Screen
								name="ConfirmModal"
								component={ConfirmModalScreen}
							/>
						</Stack.Group>
					</Stack.Navigator>
				</NavigationContainer>
			</SafeAreaProvider>
		</GestureHandlerRootView>
	);
}

import { type ReactNode, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { TutProgress } from "#/data/ids";
import { plovanText } from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { useFrameLeft } from "#/platform/frame";
import { loadAhead } from "#/platform/loadAhead";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { Inert } from "#/ui/layout/Inert";
import { menuIconSize, useMenuButtonPoint } from "#/ui/layout/menuButtonPoint";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { Pointer } from "#/ui/motion/Pointer";
import { useCovered, useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { lightTheme } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { MenuSheet } from "./MenuSheet";
import { isInside, type MenuRoute, placeTargets } from "./menuTargets";
import { loadTodayCard } from "./TodayPage";
import { useMenuState } from "./useMenuState";

const AFTER_TOUCH_MS = 300;

const pointedTarget: Partial<Record<TutProgress, MenuRoute>> = {
	[TutProgress.viewNimbrels]: "ViewNimbrels",
	[TutProgress.placeTree]: "CreatePlovan",
};

/**
 * The round button at the bottom of the world, and what flies out of it. Its
 * children lie at the top of the world, where the open menu has links.
 */
export function MainMenu({
	world,
	children,
}: {
	/** What the open menu covers. */
	world: ReactNode;
	children?: ReactNode;
}) {
	const navigation = useNavigation();
	const covered = useCovered();
	const insets = useSafeAreaInsets();
	const view = useViewDimensions();
	const frameLeft = useFrameLeft();
	const point = useMenuButtonPoint();
	const menu = useMenuState(covered);
	const pointed = useMainStore((main) => pointedTarget[main.tutProgress]);
	const cardShown = useMainStore((main) => main.shownCurrTutModal);
	const targets = placeTargets(view, insets.bottom);

	useEffect(() => {
		loadAhead([loadTodayCard]);
	}, []);

	const flight = useSharedValue(0);
	useEffect(() => {
		flight.value = withTiming(menu.isOpen ? 1 : 0, { duration: 200 });
	}, [flight, menu.isOpen]);

	const fadeWhileOpen = useAnimatedStyle(() => ({ opacity: 1 - flight.value }));

	const select = (route: MenuRoute) =>
		menu.selectOnce(() => {
			tapFeedback();
			if (route === "ViewNimbrels") {
				trackEvent("ViewNimbrelsPressed", {
					userNumPets: usePetStore.getState().pets.length,
				});
			}
			navigation.navigate(route);
			menu.close();
		});

	const finger = { x: useSharedValue(0), y: useSharedValue(0) };
	const drop = (x: number, y: number) => {
		const target = targets.find((it) => isInside(it, x, y));
		if (target) select(target.route);
	};
	const open = () => {
		if (menu.isVisible) return;
		tapFeedback({ key: "modal" });
		menu.open();
	};
	const liftedAt = useRef(-Infinity);
	const noteLift = () => {
		liftedAt.current = performance.now();
	};
	const closeByPress = () => {
		// After a touch browsers click on what has come under the finger since.
		if (performance.now() - liftedAt.current < AFTER_TOUCH_MS) return;
		menu.unlessFlying(() => {
			tapFeedback();
			menu.close();
		});
	};
	const drag = Gesture.Pan()
		.enabled(!covered)
		.onBegin(() => {
			scheduleOnRN(open);
		})
		.onUpdate(({ absoluteX, absoluteY }) => {
			finger.x.value = absoluteX - frameLeft;
			finger.y.value = absoluteY;
		})
		.onEnd(({ absoluteX, absoluteY }, wasLifted) => {
			if (wasLifted) scheduleOnRN(drop, absoluteX - frameLeft, absoluteY);
		})
		.onFinalize(() => {
			scheduleOnRN(noteLift);
			finger.x.value = 0;
			finger.y.value = 0;
		});

	return (
		<>
			<Inert when={menu.isOpen} style={{ flex: 1, zIndex: 0 }}>
				{world}
				<Animated.View
					pointerEvents="box-none"
					style={[StyleSheet.absoluteFill, { zIndex: 100 }, fadeWhileOpen]}
				>
					{children}
				</Animated.View>
			</Inert>
			<View
				pointerEvents="box-none"
				style={{
					alignItems: "center",
					bottom: point.y,
					opacity: menu.isOpen ? 0 : 1,
					position: "absolute",
					width: "100%",
					zIndex: 1000,
				}}
			>
				{!covered && cardShown && pointed && (
					<Pointer size={100} style={{ top: -120 }} />
				)}
				<GestureDetector gesture={drag}>
					<Animated.View>
						<Touchable
							label={plovanText("ui:menu_99af6606ff", "Menu")}
							// For keyboards and screen readers: a finger has opened it by now.
							onPress={open}
							style={[
								tw("items-center justify-center rounded-full shadow-md"),
								{
									backgroundColor: lightTheme.chipBg,
									height: menuIconSize,
									width: menuIconSize,
								},
							]}
						>
							<Icon name="menu" size={36} color={lightTheme.textColor} />
						</Touchable>
					</Animated.View>
				</GestureDetector>
			</View>
			{menu.isVisible && (
				<MenuSheet
					menu={menu}
					targets={targets}
					flight={flight}
					finger={finger}
					origin={{
						x: point.x + menuIconSize / 2,
						y: view.height - point.y - menuIconSize / 2,
					}}
					pointed={pointed}
					onSelect={select}
					onClose={closeByPress}
				/>
			)}
		</>
	);
}

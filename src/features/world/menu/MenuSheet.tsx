import { StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, {
	type SharedValue,
	useAnimatedStyle,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { plovanText } from "#/i18n";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { SvgWaveRect } from "#/ui/layout/WaveBox";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { secondaryColors } from "#/ui/theme";
import { AccountPrompt } from "./AccountPrompt";
import { DropTarget, type Finger, NAME_ABOVE } from "./DropTarget";
import { menuPictures, SvgTerrainIcon } from "./menuPictures";
import type { MenuRoute, PlacedTarget } from "./menuTargets";
import { TodayPage } from "./TodayPage";
import type { MenuState } from "./useMenuState";

const corner = {
	alignItems: "center",
	flexDirection: "row",
	gap: 6,
	paddingHorizontal: 16,
	paddingVertical: 12,
	position: "absolute",
} as const;

export function MenuSheet({
	menu,
	targets,
	flight,
	finger,
	origin,
	pointed,
	onSelect,
	onClose,
}: {
	menu: MenuState;
	targets: readonly PlacedTarget[];
	flight: SharedValue<number>;
	finger: Finger;
	origin: { x: number; y: number };
	pointed?: MenuRoute;
	onSelect: (route: MenuRoute) => void;
	onClose: () => void;
}) {
	const navigation = useNavigation();
	const { top } = useSafeAreaInsets();
	const { height } = useWindowDimensions();
	const fading = useAnimatedStyle(() => ({
		// The dimming takes half as long as the flight.
		opacity: Math.min(1, 2 * flight.value),
	}));
	return (
		<>
			<Animated.View
				style={[
					StyleSheet.absoluteFill,
					{ backgroundColor: "rgba(0, 0, 0, 0.5)", zIndex: 1001 },
					fading,
				]}
			>
				<View
					style={{
						backgroundColor: secondaryColors[500],
						borderTopLeftRadius: 50,
						borderTopRightRadius: 50,
						bottom: 0,
						left: 0,
						overflow: "hidden",
						position: "absolute",
						right: 0,
						top: top + 0.1 * height,
					}}
				>
					<SvgWaveRect
						width="100%"
						height={350}
						preserveAspectRatio="none"
						style={{ bottom: 0, position: "absolute" }}
					/>
					<View
						style={{
							alignSelf: "center",
							flex: 1,
							gap: 12,
							// The page ends above the targets and their names.
							marginBottom:
								height -
								Math.min(...targets.map((it) => it.top)) +
								NAME_ABOVE +
								10,
							maxWidth: 600,
							paddingHorizontal: 12,
							paddingTop: 24,
							width: "100%",
						}}
					>
						<AccountPrompt />
						<TodayPage />
					</View>
				</View>
				<Touchable
					onPress={() =>
						menu.unlessFlying(() => {
							navigation.navigate("TerrainMenu");
							menu.close();
						})
					}
					style={[corner, { left: 0, top }]}
				>
					<SvgTerrainIcon width={26} height={26} />
					<MyText white>
						{plovanText("ui:terrain_5dd6e0396c", "Terrain")}
					</MyText>
				</Touchable>
				<Touchable
					onPress={() => navigation.navigate("Settings")}
					style={[corner, { right: 0, top }]}
				>
					<MyText white>
						{plovanText("ui:settings_74a883a037", "Settings")}
					</MyText>
					<Icon name="cog" size={22} color="white" />
				</Touchable>
			</Animated.View>
			{menu.isOpen && <CloseMainMenuButton noEntering onPress={onClose} />}
			{targets.map((target) => {
				const Picture = menuPictures[target.route];
				return (
					<DropTarget
						key={target.route}
						target={target}
						origin={origin}
						flight={flight}
						finger={finger}
						pointed={target.route === pointed}
						onPress={() => onSelect(target.route)}
					>
						<Picture width={target.size} height={target.size} />
					</DropTarget>
				);
			})}
		</>
	);
}

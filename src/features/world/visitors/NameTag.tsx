import type { TextStyle } from "react-native";
import Animated, {
	type SharedValue,
	useAnimatedStyle,
	useSharedValue,
} from "react-native-reanimated";
import type { Pet } from "#/data/pet";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { MyText } from "#/ui/text/MyText";
import { useWorldScale } from "../useWorldScale";

/** White letters alone get lost on a light meadow. */
const pill: TextStyle = {
	backgroundColor: "rgba(20, 40, 36, 0.62)",
	borderRadius: 12,
	overflow: "hidden",
	paddingHorizontal: 7,
};

/**
 * A friend's name, under its feet; grown-ups stand lower in their square. At the
 * edge of the world it shifts inwards, so that it can be read.
 */
export function NameTag({
	pet,
	size,
	x,
}: {
	pet: Pick<Pet, "name" | "stage">;
	size: number;
	/** The left edge of the visitor's square, as it walks. */
	x: SharedValue<number>;
}) {
	const { width } = useViewDimensions();
	const scale = useWorldScale();
	const textWidth = useSharedValue(0);
	const stayOnScreen = useAnimatedStyle(() => {
		const left = x.value + (size - textWidth.value) / 2;
		const right = width - left - textWidth.value;
		const shift = Math.max(0, -left) - Math.max(0, -right);
		return { transform: [{ translateX: shift }] };
	});
	return (
		<Animated.View
			pointerEvents="none"
			style={[
				{
					alignItems: "center",
					bottom: -15 * scale - 1.25 * (pet.stage - 1),
					left: -size,
					position: "absolute",
					width: 3 * size,
				},
				stayOnScreen,
			]}
		>
			<MyText
				fs={Math.round(12 * scale)}
				white
				numberOfLines={1}
				onLayout={({ nativeEvent }) => {
					textWidth.value = nativeEvent.layout.width;
				}}
				style={pill}
			>
				{pet.name}
			</MyText>
		</Animated.View>
	);
}

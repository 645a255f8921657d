import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { TutProgress } from "#/data/ids";
import { tutInfoMap } from "#/game/tutorial/steps";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { Tag } from "#/ui/text/tags";

const dots = [1, 2, 3, 4, 5, 6, 7];

/** Over the world: what to do now, and how far the tutorial has come. */
export function TutorialHeader({ tutProgress }: { tutProgress: TutProgress }) {
	const navigation = useNavigation();
	const { top } = useSafeAreaInsets();
	const info = tutInfoMap[tutProgress];
	if (!info) return null;
	return (
		<>
			<AppearanceAnimation
				key={tutProgress}
				style={[styles.row, { top: top + 30 }]}
				pointerEvents="box-none"
			>
				<Touchable
					reach={8}
					onPress={() => {
						tapFeedback();
						navigation.navigate("TutCard");
					}}
				>
					<Tag style={{ marginBottom: 0 }}>
						{plovanText("ui:tutorial.hint", "Tutorial: {{hint}}", {
							hint: renderPlovanMessage(info.hint),
						})}
					</Tag>
				</Touchable>
			</AppearanceAnimation>
			<View
				style={[styles.row, { gap: 4, top: top + 65 }]}
				pointerEvents="none"
			>
				{dots.map((step) => (
					<View
						key={step}
						style={[styles.dot, tutProgress > step && styles.done]}
					/>
				))}
			</View>
		</>
	);
}

const styles = StyleSheet.create({
	row: {
		flexDirection: "row",
		justifyContent: "center",
		left: 0,
		position: "absolute",
		right: 0,
	},
	dot: {
		backgroundColor: "rgba(241, 241, 241, 0.2)",
		borderColor: "white",
		borderRadius: 5,
		borderWidth: 1,
		// Readable on a white cloud, too.
		boxShadow: "0px 0px 3px rgba(30, 60, 70, 0.4)",
		height: 10,
		width: 10,
	},
	done: { backgroundColor: "white" },
});

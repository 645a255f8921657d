/*
 * Draws the bar on top of a view, with a close or back button on the left and an optional help
 * button on the right.
 */
import { StyleSheet, View } from "react-native";
import { sizes } from "../tokens";
import { useIdentityTranslation } from "../translator";
import { RoundIconButton } from "./RoundIconButton";

export function NavBar({
	left,
	onLeft,
	onHelp,
}: {
	/**
	 * Picks the icon and is also part of the translation key: "back" reads `actions.back`. A new
	 * value needs a text of that name.
	 */
	left: "close" | "back";
	onLeft(): void;
	onHelp?(): void;
}) {
	const { t } = useIdentityTranslation();
	return (
		<View style={styles.bar}>
			<RoundIconButton
				variant="quiet"
				size={sizes.navButton}
				icon={left === "close" ? "close" : "arrow-back"}
				iconSize={28.5}
				iconStroke={2.8}
				accessibilityLabel={t(`actions.${left}`)}
				onPress={onLeft}
			/>
			{onHelp && (
				<RoundIconButton
					variant="quiet"
					size={sizes.navButton}
					icon="question-mark"
					iconSize={31}
					accessibilityLabel={t("actions.help")}
					onPress={onHelp}
				/>
			)}
		</View>
	);
}

const styles = StyleSheet.create({
	bar: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "space-between",
		paddingTop: 7,
		paddingHorizontal: 21,
	},
});

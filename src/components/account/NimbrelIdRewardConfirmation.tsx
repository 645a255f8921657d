import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { NIMBREL_ID_REWARD } from "#/data/prices";
import { plovanText } from "#/i18n";
import { onBack } from "#/platform/back";
import { TopLayer } from "#/platform/topLayer";
import { MyButton } from "#/ui/buttons/MyButton";
import { ZoltGemIcon } from "#/ui/currency";
import { hexToOpacityRGBA } from "#/ui/formats";
import { Card } from "#/ui/layout/Card";
import { FadeIn } from "#/ui/motion/entrance";
import { Header } from "#/ui/text/MyText";
import { darkTheme, ThemeProvider, zoltSecondaryColor } from "#/ui/theme";

export function NimbrelIdRewardConfirmation(props: {
	visible: boolean;
	onClose: () => void;
}) {
	const { visible, onClose } = props;
	useEffect(() => {
		if (!visible) return;
		return onBack(() => {
			onClose();
			return true;
		});
	}, [visible, onClose]);
	if (!visible) return null;
	return (
		<TopLayer onEscape={onClose}>
			<ThemeProvider theme={darkTheme}>
				<FadeIn duration={250} style={styles.shade}>
					<Card noPadding style={styles.card}>
						<View style={styles.halo}>
							<ZoltGemIcon size={80} />
						</View>
						<Header style={styles.amount}>
							{plovanText("ui:200_gems_a7242c52be", "+{{amount}} gems", {
								amount: NIMBREL_ID_REWARD,
							})}
						</Header>
						<MyButton color="secondary" onPress={onClose}>
							{plovanText("ui:done_11a6767d56", "Done")}
						</MyButton>
					</Card>
				</FadeIn>
			</ThemeProvider>
		</TopLayer>
	);
}

const styles = StyleSheet.create({
	shade: {
		flex: 1,
		alignItems: "center",
		justifyContent: "center",
		padding: 24,
		backgroundColor: "rgba(0, 0, 0, 0.55)",
	},
	card: { width: "100%", maxWidth: 320, padding: 24, gap: 20 },
	halo: {
		width: 136,
		height: 136,
		alignSelf: "center",
		alignItems: "center",
		justifyContent: "center",
		borderRadius: 68,
		borderWidth: 10,
		borderColor: hexToOpacityRGBA(zoltSecondaryColor, 0.12),
		backgroundColor: hexToOpacityRGBA(zoltSecondaryColor, 0.2),
	},
	amount: { fontSize: 28, lineHeight: 36, textAlign: "center" },
});

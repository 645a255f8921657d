/*
 * Shows a short fixed answer about what the id is, with up to two actions around it. The row for
 * changing the player id depends on canChangePlayerId, and the support link on whether the context
 * carries contactSupport. Page changes and support both go through the context, so the screen
 * keeps no state of its own.
 */
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ListRow } from "../controls/ListRow";
import { NavBar } from "../controls/NavBar";
import { Icon } from "../marks/Icon";
import { IdText } from "../marks/IdText";
import { centered, contentColumn, ROW_MIN_HEIGHT, space } from "../tokens";
import { useIdentityTranslation } from "../translator";
import type { NimbrelIdScreenContext } from "./context";
import { canChangePlayerId } from "./playerId";

export function HelpScreen({ context }: { context: NimbrelIdScreenContext }) {
	// contactSupport comes already bound to the loaded account, so it is called without arguments.
	// It is undefined when the host offers no support, and the link is then left out.
	const { account, navigate, contactSupport } = context;
	const { t } = useIdentityTranslation();
	const insets = useSafeAreaInsets();
	return (
		<>
			<NavBar left="back" onLeft={() => navigate("home")} />
			<ScrollView
				contentContainerStyle={[
					styles.column,
					{ paddingBottom: insets.bottom + space(6) },
				]}
			>
				{canChangePlayerId(account) && (
					<ListRow
						icon="badge"
						label={t("playerId.change")}
						onPress={() => navigate("changePlayerId")}
					/>
				)}
				<View style={styles.faq}>
					<IdText variant="overline" color="muted">
						{t("help.faq")}
					</IdText>
					<IdText role="heading" variant="title" color="ink">
						{t("help.whatIsId")}
					</IdText>
					<IdText>{t("help.oneAccount")}</IdText>
				</View>
				{contactSupport && (
					<Pressable
						role="link"
						onPress={() => contactSupport()}
						style={({ pressed }) => [
							styles.support,
							{ opacity: pressed ? 0.7 : 1 },
						]}
					>
						<Icon name="mail" color="muted" />
						<IdText variant="label" color="muted" style={styles.link}>
							{t("actions.contactSupport")}
						</IdText>
					</Pressable>
				)}
			</ScrollView>
		</>
	);
}

/**
 * Both the column and the faq block grow. On a tall screen the faq takes the spare height and
 * pushes the support link to the bottom; when the content is taller than the screen, it scrolls.
 */
const styles = StyleSheet.create({
	column: {
		...contentColumn,
		flexGrow: 1,
		gap: 32,
		paddingTop: space(6),
		paddingHorizontal: space(6),
	},
	faq: { flexGrow: 1, gap: 8, paddingHorizontal: 8 },
	support: {
		...centered,
		flexDirection: "row",
		gap: 10,
		minHeight: ROW_MIN_HEIGHT,
	},
	link: { flexShrink: 1, textDecorationLine: "underline" },
});

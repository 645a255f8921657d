import type { ReactNode } from "react";
import {
	ActivityIndicator,
	Pressable,
	ScrollView,
	StatusBar,
	StyleSheet,
	Text,
	View,
} from "react-native";

// Drawn when the app can't go on, so it needs neither theme nor widgets.

interface SystemAction {
	label: string;
	onPress: () => void;
}

interface SystemScreenProps {
	title: string;
	body: string;
	/** Empty places are skipped; the first action is the main one. */
	actions: (SystemAction | false | null | undefined)[];
	busy?: boolean;
	note?: string;
	link?: SystemAction;
}

function Page({ children }: { children: ReactNode }) {
	return (
		<ScrollView style={styles.page} contentContainerStyle={styles.content}>
			<StatusBar barStyle="dark-content" />
			<View style={styles.column}>{children}</View>
		</ScrollView>
	);
}

export function SystemScreen({
	title,
	body,
	actions,
	busy = false,
	note,
	link,
}: SystemScreenProps) {
	return (
		<Page>
			<Text role="heading" style={styles.title}>
				{title}
			</Text>
			<Text selectable style={styles.body}>
				{body}
			</Text>
			{actions
				.filter((action) => !!action)
				.map((action, place) => (
					<Pressable
						key={action.label}
						role="button"
						disabled={busy}
						onPress={action.onPress}
						style={({ pressed }) => [
							styles.button,
							place === 0 && styles.mainButton,
							(pressed || busy) && styles.dimmed,
						]}
					>
						<Text style={[styles.label, place === 0 && styles.mainLabel]}>
							{action.label}
						</Text>
					</Pressable>
				))}
			{note && <Text style={styles.note}>{note}</Text>}
			{link && (
				<Text role="link" onPress={link.onPress} style={styles.link}>
					{link.label}
				</Text>
			)}
		</Page>
	);
}

export function SystemScreenSpinner({ label }: { label?: string }) {
	return (
		<Page>
			<ActivityIndicator color={ink} size="large" />
			{label && <Text style={styles.waiting}>{label}</Text>}
		</Page>
	);
}

const ink = "#1F3438";

const styles = StyleSheet.create({
	page: { flex: 1, backgroundColor: "#F4F8F8" },
	content: { flexGrow: 1, justifyContent: "center", padding: 24 },
	column: { width: "100%", maxWidth: 420, alignSelf: "center", gap: 12 },
	title: { fontSize: 26, fontWeight: "700", textAlign: "center", color: ink },
	body: {
		marginBottom: 16,
		fontSize: 16,
		lineHeight: 24,
		textAlign: "center",
		color: "#46595D",
	},
	button: {
		minHeight: 52,
		paddingHorizontal: 20,
		alignItems: "center",
		justifyContent: "center",
		borderWidth: 2,
		borderColor: ink,
		borderRadius: 16,
	},
	mainButton: { backgroundColor: ink },
	dimmed: { opacity: 0.6 },
	label: { fontSize: 16, fontWeight: "600", textAlign: "center", color: ink },
	mainLabel: { color: "#FFFFFF" },
	note: { fontSize: 14, textAlign: "center", color: "#A33A33" },
	link: {
		alignSelf: "center",
		padding: 12,
		fontSize: 15,
		textDecorationLine: "underline",
		color: ink,
	},
	waiting: { marginTop: 8, fontSize: 16, textAlign: "center", color: ink },
});

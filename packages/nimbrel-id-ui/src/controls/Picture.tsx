/*
 * Shows a round picture, with or without a ring, which is a button when `onPress` is given and a
 * labelled image otherwise. Both forms share the same disc.
 */
import { Image, Pressable, StyleSheet, View } from "react-native";
import { BORDER_WIDTH, circle, colors, sizes } from "../tokens";
import { useIdentityTranslation } from "../translator";

export function Picture({
	uri,
	size = sizes.picture,
	ringed = false,
	onPress,
}: {
	/**
	 * Null leaves the plain filled disc.
	 */
	uri: string | null;
	size?: number;
	ringed?: boolean;
	onPress?(): void;
}) {
	const label = useIdentityTranslation().t("picture.label");
	// The ring does not change the outer size; the disc shrinks instead. At size 100 it measures
	// 88, leaving 6 on each side for border and gap.
	const outer = [circle(size), styles.outer, ringed && styles.ring];
	const disc = (
		<View style={[circle(ringed ? size - 12 : size), styles.disc]}>
			{uri ? (
				<Image source={{ uri }} resizeMode="contain" style={styles.image} />
			) : null}
		</View>
	);
	return onPress ? (
		<Pressable
			role="button"
			aria-label={label}
			onPress={() => onPress()}
			style={({ pressed }) => [outer, { opacity: pressed ? 0.8 : 1 }]}
		>
			{disc}
		</Pressable>
	) : (
		<View accessible role="img" aria-label={label} style={outer}>
			{disc}
		</View>
	);
}

const styles = StyleSheet.create({
	outer: { backgroundColor: colors.surface },
	ring: { borderWidth: BORDER_WIDTH, borderColor: colors.line },
	disc: { backgroundColor: colors.fill, overflow: "hidden" },
	image: { width: "100%", height: "100%" },
});

import { useEffect, useMemo } from "react";
import {
	AccessibilityInfo,
	Animated,
	Easing,
	Platform,
	StyleSheet,
	View,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Icon } from "../marks/Icon";
import { IdText } from "../marks/IdText";
import { CONTENT_MAX_WIDTH, circle, colors, space } from "../tokens";
import { type IdentityMessage, useIdentityTranslation } from "../translator";
import { nativeDriver } from "./nativeDriver";

export interface ToastInfo {
	kind: "success" | "error";
	/** A plain text is shown as it is. */
	message: string | IdentityMessage;
}

/** A toast and the wall-clock time at which it was first passed. */
export interface ShownToast {
	toast: ToastInfo;
	at: number;
}

const LIFE_MS = 2580;
const FADES = {
	inputRange: [0, 160, 2360, LIFE_MS],
	outputRange: [0, 1, 1, 0],
};

const ageOf = ({ at }: ShownToast) =>
	Math.min(Math.max(Date.now() - at, 0), LIFE_MS);

export function Toast({ shown }: { shown: ShownToast }) {
	const { t } = useIdentityTranslation();
	const insets = useSafeAreaInsets();
	const { kind, message } = shown.toast;
	const text =
		typeof message === "string" ? message : t(message.key, message.values);

	// Starts at the toast's age, so that one which moves between page and sheet goes on where it was.
	const clock = useMemo(() => new Animated.Value(ageOf(shown)), [shown]);
	const opacity = useMemo(() => clock.interpolate(FADES), [clock]);
	useEffect(() => {
		const run = Animated.timing(clock, {
			...nativeDriver,
			toValue: LIFE_MS,
			duration: LIFE_MS - ageOf(shown),
			easing: Easing.linear,
		});
		run.start();
		return () => run.stop();
	}, [clock, shown]);

	// iOS has no live regions.
	useEffect(() => {
		if (Platform.OS === "ios" && ageOf(shown) < LIFE_MS)
			AccessibilityInfo.announceForAccessibility(text);
	}, [shown, text]);

	return (
		<View style={[styles.spot, { bottom: insets.bottom + 5 }]}>
			<Animated.View
				role="status"
				aria-live="polite"
				// A spent toast that moves into a sheet must not be read out again.
				aria-hidden={ageOf(shown) >= LIFE_MS}
				style={[styles.pill, { opacity }]}
			>
				{kind === "success" ? (
					<View style={styles.disc}>
						<Icon name="check" size={13} stroke={1.9} />
					</View>
				) : (
					<Icon name="error" color="danger" />
				)}
				<IdText variant="label" color="surface" style={styles.text}>
					{text}
				</IdText>
			</Animated.View>
		</View>
	);
}

const styles = StyleSheet.create({
	spot: {
		position: "absolute",
		left: space(4),
		right: space(4),
		flexDirection: "row",
		justifyContent: "center",
		pointerEvents: "none",
	},
	pill: {
		flexDirection: "row",
		alignItems: "center",
		flexShrink: 1,
		gap: 9.5,
		maxWidth: CONTENT_MAX_WIDTH,
		paddingVertical: 14.25,
		paddingLeft: 21.5,
		paddingRight: 22,
		borderRadius: 16,
		backgroundColor: colors.ink,
	},
	disc: { ...circle(20), margin: 2, backgroundColor: colors.cometLight },
	text: { flexShrink: 1 },
});

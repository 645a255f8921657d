import { type ReactNode, Suspense, use } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import type { Entrance } from "./coveredScreen";

export type { Entrance };

export function letCoveredScreensRest(): void {}

const never = new Promise<never>(() => {});

function Rest(): null {
	return use(never);
}

const entrances = {
	none: undefined,
	fade: { from: { opacity: 0 }, to: { opacity: 1 } },
	slide_from_bottom: {
		from: { transform: [{ translateY: "100%" }] },
		to: { transform: [{ translateY: 0 }] },
	},
	slide_from_right: {
		from: { transform: [{ translateX: "100%" }] },
		to: { transform: [{ translateX: 0 }] },
	},
};

/** The browser's navigator neither moves screens nor lets hidden ones rest, so this does. */
export function ScreenFrame({
	children,
	entrance: { animation, duration = 250 },
	hidden,
}: {
	children: ReactNode;
	entrance: Entrance;
	hidden: boolean;
}) {
	const keyframes = entrances[animation];
	const movement = keyframes && {
		animationKeyframes: keyframes,
		animationDuration: `${duration}ms`,
		animationTimingFunction: "ease-out",
	};
	return (
		<View style={[styles.frame, movement as ViewStyle]}>
			<Suspense fallback={null}>
				{hidden && <Rest />}
				{children}
			</Suspense>
		</View>
	);
}

const styles = StyleSheet.create({ frame: { flex: 1 } });

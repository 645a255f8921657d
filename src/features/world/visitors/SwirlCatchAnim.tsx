import { View } from "react-native";
import { useTimeout } from "#/ui/hooks/timers";
import { GlowRing } from "#/ui/motion/GlowRing";

const CATCH_MS = 500;

/** The moment in which a visitor is befriended at once. */
export function SwirlCatchAnim({
	size,
	onDone,
}: {
	size: number;
	onDone: () => void;
}) {
	useTimeout(onDone, CATCH_MS);
	return (
		<View
			pointerEvents="none"
			style={{ height: size, position: "absolute", width: size, zIndex: -1 }}
		>
			<GlowRing i={0} />
			<GlowRing i={1} />
		</View>
	);
}

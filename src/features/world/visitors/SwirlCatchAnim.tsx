import { useEffect, useRef } from "react";
import { View } from "react-native";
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
	const newest = useRef(onDone);
	useEffect(() => {
		newest.current = onDone;
	});
	useEffect(() => {
		const timer = setTimeout(() => newest.current(), CATCH_MS);
		return () => clearTimeout(timer);
	}, []);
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

import { useLayoutEffect, useState } from "react";
import { View } from "react-native";
import { PetSprite } from "#/ui";
import { creatures } from "#/ui/creatures";

const asked = new URLSearchParams(location.search);
const count = Number(asked.get("count") ?? 20);
const moving = asked.get("moving") !== "no";
const species = Object.keys(creatures).map(Number);

/** Many creatures on one screen: `npm run bench` counts its frames (`&count=50&moving=no`). */
export default function CrowdPage() {
	const [start] = useState(() => performance.now());
	const [drawnIn, setDrawnIn] = useState<number>();
	useLayoutEffect(() => setDrawnIn(performance.now() - start), [start]);
	return (
		<View style={{ flexDirection: "row", flexWrap: "wrap" }}>
			{Array.from({ length: count }, (_, i) => (
				<PetSprite
					// biome-ignore lint/suspicious/noArrayIndexKey: the crowd never changes
					key={i}
					pet={{ speciesId: species[i % species.length], stage: (i % 5) + 1 }}
					size={80}
					bounce={moving}
					shadow
				/>
			))}
			{drawnIn && <View testID="drawn" aria-label={String(drawnIn)} />}
		</View>
	);
}

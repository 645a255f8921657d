import { Profiler, useState } from "react";
import { View } from "react-native";
import { PetSprite } from "#/ui";
import { creatures } from "#/ui/creatures";

const asked = new URLSearchParams(location.search);
const count = Number(asked.get("count") ?? 20);
const moving = asked.get("moving") !== "no";
const species = Object.keys(creatures).map(Number);

/** Many creatures on one screen: `npm run bench` counts its frames (`&count=50&moving=no`). */
export default function CrowdPage() {
	const [drawn, setDrawn] = useState<number>();
	return (
		<View style={{ flexDirection: "row", flexWrap: "wrap" }}>
			<Profiler
				id="crowd"
				onRender={(_, phase, ms) => phase === "mount" && setDrawn(ms)}
			>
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
			</Profiler>
			<View testID="drawn" aria-label={String(drawn)} />
		</View>
	);
}

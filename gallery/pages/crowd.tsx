import { useEffect, useLayoutEffect, useState } from "react";
import { View } from "react-native";
import { creatures } from "#/art/creatures";
import { PetSprite } from "#/ui/sprites/PetSprite";

const asked = new URLSearchParams(location.search);
const count = Number(asked.get("count") ?? 20);
const moving = asked.get("moving") !== "no";
const species = Object.keys(creatures).map(Number);

function Crowd() {
	const [start] = useState(() => performance.now());
	const [drawnIn, setDrawnIn] = useState<number>();
	useLayoutEffect(() => setDrawnIn(performance.now() - start), [start]);
	return (
		<>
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
		</>
	);
}

/**
 * Many creatures on one screen: `npm run bench` counts its frames and times its
 * first drawing (`&count=50&moving=no`). One creature stands there before them,
 * as it would in the game.
 */
export default function CrowdPage() {
	const [isCrowdHere, setCrowdHere] = useState(false);
	useEffect(() => {
		const timer = setTimeout(() => setCrowdHere(true), 300);
		return () => clearTimeout(timer);
	}, []);
	return (
		<View style={{ flexDirection: "row", flexWrap: "wrap" }}>
			{isCrowdHere ? (
				<Crowd />
			) : (
				<PetSprite
					pet={{ speciesId: species.at(-1), stage: 2 }}
					size={80}
					shadow
				/>
			)}
		</View>
	);
}

import type { ReactNode } from "react";
import { useWindowDimensions, View } from "react-native";
import type { SpeciesId } from "#/data/species";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { Chip } from "#/ui/text/tags";

/** A third of the screen, unless a wide window is low. */
export function useStarterSize(): number {
	const { width, height } = useWindowDimensions();
	return Math.min(width / 3, height * 0.36);
}

/** A starter with its name over it. */
export function StarterFigure(props: {
	speciesId: SpeciesId;
	name: string;
	bounce: boolean;
	/** Another one is picked. The name stays readable. */
	dimmed?: boolean;
	/** Nobody stands beside it, so that a long name has the whole screen. */
	alone?: boolean;
	/** Behind the creature. */
	children?: ReactNode;
}) {
	const { speciesId, name, bounce, dimmed, alone, children } = props;
	const size = useStarterSize();
	return (
		<View style={{ height: size, width: size }}>
			{children}
			<PetSprite
				key={String(bounce)}
				pet={{ speciesId, stage: 1 }}
				size={size}
				bounce={bounce}
				shadow
				style={dimmed && { opacity: 0.4 }}
			/>
			<View
				pointerEvents="none"
				style={{
					alignItems: "center",
					left: alone ? -size : 0,
					position: "absolute",
					right: alone ? -size : 0,
					top: -20,
				}}
			>
				<Chip numberOfLines={1}>{name}</Chip>
			</View>
		</View>
	);
}

import { useWindowDimensions, View } from "react-native";
import type { Pet } from "#/data/pet";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { hatRoom, PetSprite } from "#/ui/sprites/PetSprite";

/** The pet in the middle of a page, over a burst unless it is `quiet`. */
export function PetPortrait({ pet, quiet }: { pet: Pet; quiet?: boolean }) {
	const size = Math.min(useWindowDimensions().width - 40, 100);
	return (
		<View
			style={{
				alignSelf: "center",
				height: size,
				marginTop: hatRoom(pet, size),
				width: size,
			}}
		>
			{!quiet && <MildSuccessAnimation />}
			<PetSprite pet={pet} size={size} shadow />
		</View>
	);
}

import { View } from "react-native";
import type { Pet } from "#/data/pet";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { hatRoom, PetSprite } from "#/ui/sprites/PetSprite";
import { useTextScale } from "#/ui/text/MyText";

/** The pet in the middle of a page, over a burst unless it is `quiet`. */
export function PetPortrait({ pet, quiet }: { pet: Pet; quiet?: boolean }) {
	// It leaves large texts their room, or a round button would lie on what to press.
	const size = 100 / useTextScale();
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

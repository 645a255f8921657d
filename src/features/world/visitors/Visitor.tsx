import { memo, useMemo } from "react";
import { View } from "react-native";
import { sizeDeviationToFrameSize } from "#/data/sizes";
import { useVisitor } from "#/game/pets/petRecords";
import type { ActivePet } from "#/state/activePets";
import { BouncyExclamation } from "#/ui/badges/BouncyExclamation";
import { PetActivityExclamation } from "#/ui/badges/PinkExclamation";
import { SmIcon } from "#/ui/currency";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { Pointer } from "#/ui/motion/Pointer";
import type { SpawnBox } from "#/ui/motion/spawnBox";
import { useCovered, useNavigation } from "#/ui/navigation/navigation";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { useWorldScale } from "../useWorldScale";
import { NameTag } from "./NameTag";
import { isFriend, pressVisitor } from "./pressVisitor";
import { RandomMoveTo } from "./RandomMoveTo";

/** What a visitor wants, over its head. */
function Badge({ pet }: { pet: ActivePet }) {
	if (!isFriend(pet) && pet.canFastCatch) {
		return (
			<View style={{ alignSelf: "center", position: "absolute", zIndex: 10 }}>
				<BouncyExclamation />
			</View>
		);
	}
	if (!isFriend(pet)) return <PetActivityExclamation pet={pet} />;
	if (pet.checkedIn) return null;
	return pet.shouldAskHowYouAre ? (
		<PetActivityExclamation pet={pet} heart />
	) : (
		<PetActivityExclamation
			pet={pet}
			overrideIcon={<SmIcon width={20} height={20} />}
		/>
	);
}

interface VisitorProps {
	visitor: ActivePet;
	box: SpawnBox;
	boxIndex: number;
	zIndex: number;
	/** The tutorial's hand is over it. */
	pointed: boolean;
}

export const Visitor = memo(function Visitor({
	visitor,
	box,
	boxIndex,
	zIndex,
	pointed,
}: VisitorProps) {
	const pet = useVisitor(visitor);
	const navigation = useNavigation();
	const covered = useCovered();
	const scale = useWorldScale();
	const size = Math.ceil(
		1.2 * scale * sizeDeviationToFrameSize(pet.sizeDeviation),
	);
	const style = useMemo(() => ({ zIndex }), [zIndex]);
	return (
		<RandomMoveTo
			pet={pet}
			box={box}
			boxIndex={boxIndex}
			size={size}
			label={pet.name}
			style={style}
			animBeforePress={pet.canFastCatch}
			onPress={() => pressVisitor(pet, navigation)}
			nameTag={
				isFriend(pet)
					? ({ x }) => <NameTag pet={pet} size={size} x={x} />
					: undefined
			}
		>
			<MildSuccessAnimation />
			<Badge pet={pet} />
			{pointed && <Pointer size={40} style={{ top: -70 }} />}
			<PetSprite
				key={pet.stage}
				pet={pet}
				size={size}
				bounce={!covered}
				willToggleBounce
				shadow
			/>
		</RandomMoveTo>
	);
});

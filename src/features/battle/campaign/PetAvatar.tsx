/*
 * Draws one square slot in a row of pets: a round portrait with a level chip and an element chip,
 * or a plus sign when the slot is empty. PetAvatar works out the side from the view width and the
 * number of slots, picks the face, and makes it pressable if it has a handler. The alert and the
 * remove button are laid over the face as siblings.
 */
import { StyleSheet, View } from "react-native";
import type { Pet } from "#/data/pet";
import { elementOfPet } from "#/data/petElement";
import { getPetDisplayName, plovanText } from "#/i18n";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { BouncyExclamation } from "#/ui/badges/BouncyExclamation";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { FadeIn } from "#/ui/motion/entrance";
import { ElementStone } from "#/ui/pictures/ElementStone";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import { heartColor, useThemeContext } from "#/ui/theme";
import { tw } from "#/ui/tw";

export const levelText = ({ level }: Pet) =>
	plovanText("ui:lv_d26f460a65", "Lv{{value1}}", { value1: level });

/** The side of an avatar in a row of `numPets`. */
export const useAvatarSize = (numPets = 3) =>
	Math.min((useViewDimensions().width - 72) / numPets, 150);

/**
 * The caller chooses the colour, so that the chip can match the ring or card around it.
 */
export function ElementChip({ pet, color }: { pet: Pet; color: string }) {
	return (
		<View style={[styles.element, { backgroundColor: color }]}>
			<ElementStone
				element={elementOfPet(pet).element}
				width={16}
				height={16}
			/>
		</View>
	);
}

export interface PetAvatarProps {
	/** Nothing for an empty slot. */
	pet?: Pet | null;
	/**
	 * Without a handler the face is drawn bare, so disabled has no effect and the slot gets no
	 * label.
	 */
	onPress?: () => void;
	/**
	 * Called by the cross, which appears only on a selected slot that holds a pet. Set noRemove
	 * where there is no handler, or the cross has nothing to call.
	 */
	onRemove?: () => void;
	isSelected?: boolean;
	noRemove?: boolean;
	/**
	 * Blocks onPress only; the remove button doesn't read it.
	 */
	disabled?: boolean;
	/**
	 * Ignored for an empty slot, which draws an exclamation mark of its own.
	 */
	showAlert?: boolean;
	/** Slots in the row. */
	numPets?: number;
}

/** A team slot: the pet on its waves, with its level above and its element below. */
export function PetAvatar(props: PetAvatarProps) {
	const { pet, onPress, isSelected } = props;
	// At a width of 390 with the default three slots, the side is (390 - 72) / 3 = 106. Wide views
	// stop at 150.
	const size = useAvatarSize(props.numPets);
	const face = pet ? (
		<Portrait pet={pet} size={size} isSelected={isSelected} />
	) : (
		<EmptySlot />
	);
	// The cross lies outside the slot's Touchable, so pressing it doesn't select the slot as well.
	// The alert lets touches through to the face beneath it.
	return (
		<View style={{ height: size, width: size }}>
			{onPress ? (
				<Touchable
					label={
						pet
							? `${getPetDisplayName(pet)}, ${levelText(pet)}`
							: plovanText("ui:add_a_pet_afb087ecee", "Add a pet")
					}
					aria-selected={isSelected}
					disabled={props.disabled}
					onPress={onPress}
					style={tw("flex-1")}
				>
					{face}
				</Touchable>
			) : (
				face
			)}
			{pet && props.showAlert && (
				<View testID="skill-points" pointerEvents="none" style={styles.alert}>
					<BouncyExclamation bold />
				</View>
			)}
			{pet && isSelected && !props.noRemove && (
				<FadeIn duration={200} style={styles.removePlace}>
					<Touchable
						label={plovanText("ui:remove_c3812fc4ac", "Remove")}
						reach={7}
						onPress={props.onRemove}
						style={styles.remove}
					>
						<Icon name="close" size={18} color="white" />
					</Touchable>
				</FadeIn>
			)}
		</View>
	);
}

/**
 * The chips hang 12 points over the top and bottom edges, so a row must leave that room and not
 * clip its slots. The element chip is 24 high and so sits half outside. The sprite is 32 points
 * smaller than the slot: 74 in a slot of 106.
 */
function Portrait(props: { pet: Pet; size: number; isSelected?: boolean }) {
	const { pet, size, isSelected } = props;
	const { selected, chipBorder, cardBg } = useThemeContext();
	// Both chips share this colour. On a selected pet it matches the ring; otherwise the chips
	// take the card's background and the ring takes chipBorder.
	const chipColor = isSelected ? selected : cardBg;
	return (
		<>
			<View
				style={[
					styles.circle,
					{ borderColor: isSelected ? selected : chipBorder, borderWidth: 3 },
				]}
			>
				<WaveBg pet={pet} borderRadius={size} />
				<PetSprite
					pet={pet}
					size={size - 32}
					bounce={isSelected}
					willToggleBounce
				/>
			</View>
			<View style={[styles.onEdge, { top: -12 }]}>
				<View style={[tw("rounded-full px-2"), { backgroundColor: chipColor }]}>
					<MyText fs={14} white={isSelected}>
						{levelText(pet)}
					</MyText>
				</View>
			</View>
			<View style={[styles.onEdge, { bottom: -12 }]}>
				<ElementChip pet={pet} color={chipColor} />
			</View>
		</>
	);
}

/**
 * Needs no size, because the circle's flex fills the square that PetAvatar sets.
 */
function EmptySlot() {
	const { chipBg, textColor } = useThemeContext();
	return (
		<>
			<View style={[styles.circle, { backgroundColor: chipBg, opacity: 0.5 }]}>
				<Icon name="plus" size={48} color={textColor} />
			</View>
			<View style={[styles.onEdge, { top: -6 }]}>
				<BouncyExclamation bold />
			</View>
		</>
	);
}

/**
 * Without as const the values would widen to string, and StyleSheet.create would reject them.
 */
const centred = { alignItems: "center", justifyContent: "center" } as const;

const styles = StyleSheet.create({
	circle: { ...centred, borderRadius: 999, flex: 1 },
	onEdge: { alignItems: "center", left: 0, position: "absolute", right: 0 },
	element: { ...centred, borderRadius: 12, height: 24, width: 24 },
	alert: { position: "absolute", right: 20, top: 12 },
	removePlace: { position: "absolute", right: -2, top: 0 },
	remove: {
		...centred,
		backgroundColor: heartColor,
		borderRadius: 15,
		height: 30,
		width: 30,
	},
});

/*
 * Builds the head of a pet card: a line naming the kind of pet, a row with the level ring, name
 * and corner button, and the sprite below. The pet's data flows down from one component; the small
 * ones only open screens or change the favorite mark. A buddy gets a lighter head, without the
 * type line, ring and element, and with a swap button where others have the star. When an
 * evolution is requested, its animation takes the place of the sprite.
 */
import { useWindowDimensions, View } from "react-native";
import type { Pet } from "#/data/pet";
import { getPetSize } from "#/data/sizes";
import { changePet } from "#/game/pets/petRecords";
import {
	getNameInVivid,
	getPetDisplayName,
	getSpeciesName,
	getVividName,
	numToWord,
	plovanText,
} from "#/i18n";
import { clampNum } from "#/lib/numbers";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { LazyChildren } from "#/ui/motion/LazyChildren";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { hatRoom, PetSprite } from "#/ui/sprites/PetSprite";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { type EvolveRequest, GrowPetAnimation } from "./GrowPetAnimation";
import { LeftOfPetCard } from "./LeftOfPetCard";
import { PetCircleProgress } from "./PetCircleProgress";
import { usePetTint } from "./petTheme";

/**
 * The side of the level ring and the star, and also the width of the columns left and right of the
 * name. As both columns are equal, the name stays in the middle.
 */
const RING = 30;

export const favoriteColor = "#FFC93C";

/**
 * A morphed pet takes its whole line from one translated template; for another vivid pet,
 * getNameInVivid works the species and stage into the name.
 */
export function typeLine(pet: Pet): string {
	const species = getSpeciesName(pet.speciesId);
	const stage = numToWord(pet.stage);
	if (pet.morphed) {
		const vivid = pet.isVivid ? getVividName(pet.variant) : "";
		return plovanText(
			"ui:morphed_species_stage",
			"MORPHED {{vivid}} {{species}} {{stage}}",
			{ vivid, species, stage },
		).replace("  ", " ");
	}
	const name = `${species} ${stage}`;
	return pet.isVivid ? getNameInVivid(pet.variant, name) : name;
}

function Name({ pet, isBuddy }: { pet: Pet; isBuddy?: boolean }) {
	const navigation = useNavigation();
	const color = usePetTint(pet);
	const name = getPetDisplayName(pet);
	// The left margin of 22 balances the pencil, 16 wide, and the gap of 6 before it, so the name
	// itself is centred. A buddy shows no pencil and needs no margin. Long names shrink to 0.6 of
	// 28, about 17, before they are cut off.
	return (
		<Touchable
			label={plovanText("ui:rename_4862f2751e", "Rename {{name}}", { name })}
			onPress={() => {
				void tapFeedback();
				navigation.navigate("RenamePet", { petId: pet.id });
			}}
			style={[tw("flex-row items-center"), { gap: 6, maxWidth: "100%" }]}
		>
			<MyText
				fs={28}
				numberOfLines={1}
				adjustsFontSizeToFit
				minimumFontScale={0.6}
				style={{ flexShrink: 1, marginLeft: isBuddy ? 0 : 22 }}
			>
				{name}
			</MyText>
			{!isBuddy && (
				<View style={{ opacity: 0.5 }}>
					<Icon name="pencil" size={16} color={color} />
				</View>
			)}
		</Touchable>
	);
}

function FavoriteStar({ pet }: { pet: Pet }) {
	const color = usePetTint(pet);
	// The gold star is positioned absolutely and takes no room, so the button keeps its size when
	// the mark changes.
	return (
		<Touchable
			role="checkbox"
			aria-checked={!!pet.favorite}
			label={plovanText("ui:favorite_pet_a126e6d3ae", "Favorite pet")}
			reach={8}
			onPress={() => changePet(pet.id, { favorite: !pet.favorite })}
		>
			{pet.favorite && (
				<Icon
					name="star"
					size={RING}
					color={favoriteColor}
					style={tw("absolute")}
				/>
			)}
			{/* The outline stays over the gold, which alone is lost on a yellow card. */}
			<View style={{ opacity: pet.favorite ? 0.2 : 0.5 }}>
				<Icon name="star-outline" size={RING} color={color} />
			</View>
		</Touchable>
	);
}

function SwapButton({ pet }: { pet: Pet }) {
	const navigation = useNavigation();
	const color = usePetTint(pet);
	// The button is 60 wide in a column of 30; centred there, it hangs over by 15 on either side.
	return (
		<Touchable
			reach={8}
			onPress={() => {
				void tapFeedback();
				navigation.navigate("SwapBuddy");
			}}
			style={[tw("items-center self-center"), { width: 2 * RING }]}
		>
			<Icon name="swap-horizontal" size={26} color={color} />
			<MyLabel adjustsFontSizeToFit>
				{plovanText("ui:swap_f4d4ba0eb8", "SWAP")}
			</MyLabel>
		</Touchable>
	);
}

/** The head of every pet card. It takes the card's whole width and brings its own margins. */
export function TopOfPetCard(props: {
	pet: Pet;
	/** The side of the sprite's frame. */
	petWidth?: number;
	bounce?: boolean;
	evolveTo?: EvolveRequest;
	noElement?: boolean;
	isBuddy?: boolean;
}) {
	const { pet, bounce, evolveTo, isBuddy } = props;
	const { height } = useWindowDimensions();
	const frame =
		props.petWidth ?? clampNum(((isBuddy ? 50 : 150) * 667) / height, 200, 300);
	// The sprite is centred in its frame, so half of the spare height is already free above it.
	// With a frame of 200 and a size of 140 that is 30: a hat that needs 50 adds a margin of 20,
	// and one that needs 25 adds none.
	const size = getPetSize(pet, frame);
	// The frame's own air comes first.
	const above = Math.max(0, hatRoom(pet, size) - (frame - size) / 2);
	// Without any interactions the pet has neither a name to edit nor a corner button, but the
	// columns keep their width.
	const isFriend = pet.interactions > 0;
	const Corner = isBuddy ? SwapButton : FavoriteStar;
	const sprite = <PetSprite shadow {...{ pet, size, bounce }} />;
	// The row is raised because the tags of LeftOfPetCard hang out of it over the sprite, which
	// itself takes no touches. The keys restart animations: a new evolveTo.end starts the growth
	// afresh, and another buddy's id replays the appearance.
	return (
		<View style={tw("w-full items-center")}>
			{!isBuddy && (
				<MyLabel
					fs={11}
					quiet={0.6}
					style={[tw("px-5"), { letterSpacing: 0.6, textAlign: "center" }]}
				>
					{typeLine(pet)}
				</MyLabel>
			)}
			<View
				style={[
					tw("w-full flex-row items-center px-5 z-10"),
					{ minHeight: 42 },
				]}
			>
				<View style={{ height: RING, width: RING }}>
					<LazyChildren enabled delay={0} style={tw("flex-1")}>
						{!isBuddy && <PetCircleProgress size={RING} startingPet={pet} />}
						<LeftOfPetCard
							pet={pet}
							noTop={isBuddy}
							noElement={isBuddy || props.noElement}
						/>
					</LazyChildren>
				</View>
				<View style={tw("flex-1 items-center px-2")}>
					{isFriend && <Name pet={pet} isBuddy={isBuddy} />}
				</View>
				<View style={{ width: RING }}>{isFriend && <Corner pet={pet} />}</View>
			</View>
			<View
				pointerEvents="none"
				style={[
					tw("items-center justify-center"),
					{ height: frame, marginTop: above, width: frame },
				]}
			>
				{evolveTo ? (
					<GrowPetAnimation key={evolveTo.end} {...{ pet, evolveTo, size }} />
				) : (
					<LazyChildren enabled>
						{isBuddy ? (
							<AppearanceAnimation key={pet.id}>{sprite}</AppearanceAnimation>
						) : (
							sprite
						)}
					</LazyChildren>
				)}
			</View>
		</View>
	);
}

/*
 * Lays out a pet's page as a scrolling column of picture, measurements, preferences and traits,
 * with a close button and a menu over it. The menu reports when it opens and closes, and meanwhile
 * the column and the close button are inert; the menu stands outside that wrapper, so it stays
 * usable itself. The window's height picks between a roomy and a tight layout.
 */
import { useState } from "react";
import {
	ScrollView,
	StyleSheet,
	useWindowDimensions,
	View,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PetMenu } from "#/components/pet/PetMenu";
import { PetTheme } from "#/components/pet/petTheme";
import { TopOfPetCard } from "#/components/pet/TopOfPetCard";
import type { Pet } from "#/data/pet";
import { sizeDeviationToFrameSize } from "#/data/sizes";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { Inert } from "#/ui/layout/Inert";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { FadeIn } from "#/ui/motion/entrance";
import { SpecialTextProvider, useTextMultiply } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { MeasurementRow } from "./MeasurementRow";
import { PetPrefSection } from "./PetPrefSection";
import { TraitRow } from "./TraitRow";

/** On these the round buttons would cover the last row. */
const SHORT_SCREEN = 700;
/**
 * The picture's width on a short screen; on others TopOfPetCard gets undefined and settles the
 * width itself.
 */
const SHORT_SPRITE = 150;

/** A giant stands out of its frame, and would stand on its own measurements. */
const overhangOf = (pet: Pet) =>
	Math.max(sizeDeviationToFrameSize(pet.sizeDeviation) - 100, 0) * 0.8;

/** The full-screen page of one owned pet. */
export function ViewPetCard(props: {
	pet: Pet;
	animateEnter?: boolean;
	/** Takes the place of going back. */
	onClose?: () => void;
	/**
	 * Only passed on to PetMenu, so it does nothing once isGone has removed the menu.
	 */
	letGoJustCaught?: boolean;
	/** It is owned no more, so it can be neither summoned nor let go. */
	isGone?: boolean;
}) {
	const { pet } = props;
	// Pads the content inside the scroll view and not the frame, so the wave background isn't
	// pushed down by it.
	const { top } = useSafeAreaInsets();
	const { paddingBottom } = useBottomListPadding();
	const isShort = useWindowDimensions().height < SHORT_SCREEN;
	// Worked out for vivid pets too, since a hook can't be skipped, though the provider takes it
	// only for the others.
	const tint = useTextMultiply(pet);
	// Changing animateEnter on a mounted card would swap the element type and remount all that is
	// inside.
	const Frame = props.animateEnter ? FadeIn : View;
	// If the pet leaves while its menu is open, the menu is unmounted and may not report its
	// closing, so this can stay true. That is why Inert tests isGone as well; otherwise the page
	// would stay unresponsive.
	const [isMenuOpen, setMenuOpen] = useState(false);
	return (
		<PetTheme pet={pet}>
			<SpecialTextProvider color={pet.isVivid ? "" : tint}>
				<Frame style={tw("flex-1 overflow-hidden")}>
					<Inert when={isMenuOpen && !props.isGone} style={tw("flex-1")}>
						<ScrollView
							bounces={false}
							showsVerticalScrollIndicator={false}
							contentContainerStyle={{ flexGrow: 1 }}
						>
							<WaveBg pet={pet} squeeze />
							<View
								style={{
									paddingBottom: paddingBottom + 20,
									paddingTop: top + 16,
								}}
							>
								<TopOfPetCard
									pet={pet}
									petWidth={isShort ? SHORT_SPRITE : undefined}
								/>
								<View
									style={[
										styles.facts,
										isShort && styles.close,
										{ marginTop: overhangOf(pet) },
									]}
								>
									<MeasurementRow pet={pet} />
									<PetPrefSection pet={pet} isShort={isShort} />
									<TraitRow pet={pet} />
								</View>
							</View>
						</ScrollView>
						<CloseMainMenuButton noEntering onPress={props.onClose} />
					</Inert>
					{!props.isGone && (
						<PetMenu
							pet={pet}
							letGoJustCaught={props.letGoJustCaught}
							onOpen={() => setMenuOpen(true)}
							onClose={() => setMenuOpen(false)}
						/>
					)}
				</Frame>
			</SpecialTextProvider>
		</PetTheme>
	);
}

/**
 * On a short screen close is applied after facts, so its gap of 12 and padding of 0 win over 20
 * and 8.
 */
const styles = StyleSheet.create({
	facts: {
		alignItems: "center",
		gap: 20,
		paddingHorizontal: 24,
		paddingTop: 8,
	},
	close: { gap: 12, paddingTop: 0 },
});

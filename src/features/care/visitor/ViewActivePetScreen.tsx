/*
 * Draws the card of one pet in the world and chooses its contents by whether the pet is a friend.
 * A friend gets actions, the evolve button and a menu; a stranger gets the button to befriend it
 * and the one to let it go. EvolveButton reports a paid growth to showEvolving, which hands the
 * stages to the picture at the top and scrolls up to it.
 */
import { useRef, useState } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import type { EvolveRequest } from "#/components/pet/GrowPetAnimation";
import { PetMenu } from "#/components/pet/PetMenu";
import { PetTheme, usePetTint } from "#/components/pet/petTheme";
import { TopOfPetCard } from "#/components/pet/TopOfPetCard";
import {
	type ActivePetProps,
	withActivePet,
} from "#/components/pet/withActivePet";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { useTimers } from "#/ui/hooks/timers";
import { TapOutsideGoBack } from "#/ui/layout/Backdrop";
import { Inert } from "#/ui/layout/Inert";
import { MaybeScroll } from "#/ui/layout/MaybeScroll";
import { SpecialTextProvider } from "#/ui/text/MyText";
import { BefriendButton } from "./BefriendButton";
import { BottomLetGo } from "./BottomLetGo";
import { EvolveButton } from "./EvolveButton";
import { FriendActions } from "./FriendActions";

function VisitorCard({ pet }: ActivePetProps) {
	// Never cleared, so it is matched against the pet before use: a request from 3 to 4 is passed
	// on only while the pet is at stage 4, and any other stage drops it.
	const [evolveTo, setEvolveTo] = useState<EvolveRequest>();
	const tint = usePetTint(pet);
	// The same test decides the actions, the menu and the let-go button, so the whole card changes
	// over at the first interaction.
	const isFriend = pet.interactions > 0;
	const veil = pet.isVivid ? "rgba(0, 0, 0, 0.3)" : "rgba(255, 255, 255, 0.4)";
	// While the menu is open the page under it is inert. PetMenu stands outside Inert, or it would
	// be disabled along with the page. The extra isFriend test keeps the page usable if the menu
	// is gone while this is still true.
	const [isMenuOpen, setMenuOpen] = useState(false);
	const timers = useTimers();
	const scroll = useRef<ScrollView>(null);

	// The stages are set at once and only the scroll waits. By then the list may be unmounted,
	// hence the optional call.
	function showEvolving(stages: EvolveRequest) {
		setEvolveTo(stages);
		// On a short screen the pet has scrolled away by the time its button shows.
		// Not at once: a second tap would land on another button.
		timers.after(400, () => scroll.current?.scrollTo({ y: 0 }));
	}

	return (
		<PetTheme pet={pet}>
			<Inert when={isMenuOpen && isFriend} style={{ flex: 1 }}>
				<TapOutsideGoBack>
					<View style={styles.card}>
						<WaveBg pet={pet} squeeze />
						<MaybeScroll
							ref={scroll}
							style={{ backgroundColor: veil }}
							contentContainerStyle={styles.column}
						>
							<SpecialTextProvider color={pet.isVivid ? "" : tint}>
								<TopOfPetCard
									pet={pet}
									bounce
									// A meal can change its stage again.
									evolveTo={evolveTo?.end === pet.stage ? evolveTo : undefined}
								/>
								<View style={styles.actions}>
									{isFriend ? (
										<>
											<FriendActions pet={pet} />
											<EvolveButton pet={pet} onEvolve={showEvolving} />
										</>
									) : (
										<BefriendButton pet={pet} />
									)}
								</View>
								{!isFriend && (
									<BottomLetGo pet={pet} iconColor={tint} noMarginBottom />
								)}
							</SpecialTextProvider>
						</MaybeScroll>
					</View>
					<CloseMainMenuButton noEntering />
				</TapOutsideGoBack>
			</Inert>
			{isFriend && (
				<PetMenu
					isInPlovan
					pet={pet}
					onOpen={() => setMenuOpen(true)}
					onClose={() => setMenuOpen(false)}
				/>
			)}
		</PetTheme>
	);
}

/** The page of one pet that stands in the world. */
export const ViewActivePetScreen = withActivePet(VisitorCard);

/**
 * The card hangs from the bottom edge and takes 87% of the height, which leaves a strip of 13%
 * above it uncovered.
 */
const styles = StyleSheet.create({
	card: {
		borderTopLeftRadius: 24,
		borderTopRightRadius: 24,
		bottom: 0,
		height: "87%",
		overflow: "hidden",
		position: "absolute",
		width: "100%",
	},
	column: {
		alignSelf: "center",
		flexGrow: 1,
		maxWidth: 400,
		paddingTop: 20,
		width: "100%",
	},
	actions: { gap: 14, paddingHorizontal: 20 },
});

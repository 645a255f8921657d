/*
 * Shows a letter from one of the player's pets, with stamps above it, the writer's picture below
 * and a hint about visitors at the end. The letter and its writer are picked together when the
 * screen mounts and then held in state, so the text and the picture belong to the same pet for the
 * whole visit.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { genWildPet } from "#/data/genWildPet";
import { getPetDisplayName, plovanText, renderPlovanMessage } from "#/i18n";
import { choose } from "#/lib/random";
import { useActivePetStore } from "#/state/activePets";
import { usePetStore } from "#/state/pets";
import { Card } from "#/ui/layout/Card";
import { MaybeScroll } from "#/ui/layout/MaybeScroll";
import { ModalWrapper } from "#/ui/layout/ModalWrapper";
import { LineSeparator } from "#/ui/layout/separators";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { petLetters } from "./letters";
import { SvgStamps } from "./SvgStamps";

/** The same letter from the same pet, until the visitors are rolled again. */
function pickLetter() {
	// Both picks are keyed by this one value, which is what makes a reopened screen show the same
	// letter. It is read without subscribing.
	const { lastRefresh } = useActivePetStore.getState();
	// Picks a position rather than a message: 23 letters give keys 0 to 22. A player without pets
	// gets a letter from a generated wild pet, so there is a writer in any case.
	return {
		index: choose([...petLetters.keys()], lastRefresh) ?? 0,
		writer: choose(usePetStore.getState().pets, lastRefresh) ?? genWildPet(),
	};
}

export function PetLetterScreen() {
	// The function itself is passed, not its result, so it runs on the first render only. A new
	// roll of visitors while the letter is open does not swap it.
	const [{ index, writer }] = useState(pickLetter);
	return (
		<ModalWrapper>
			<MaybeScroll contentContainerStyle={styles.page}>
				<SvgStamps width={100} height={100} />
				<MyText fs={14} style={tw("text-center")}>
					{plovanText(
						"ui:it_looks_like_your_pet_8233d397c8",
						"It looks like your pet left you a letter.",
					)}
				</MyText>
				<Card style={styles.letter}>
					<MyLabel>
						{plovanText("ui:from_3acb9264f0", "FROM {{value1}}", {
							value1: getPetDisplayName(writer),
						})}
					</MyLabel>
					<MyText fs={16}>{renderPlovanMessage(petLetters[index])}</MyText>
				</Card>
				<PetSprite pet={writer} size={100} shadow underText />
				<View style={tw("w-full")}>
					<LineSeparator color="black" marginVertical={8} />
				</View>
				<MyLabel>{plovanText("ui:hint_fc1b8229a4", "HINT")}</MyLabel>
				<MyText secondary fs={12} style={tw("text-center")}>
					{plovanText(
						"ui:usually_it_will_take_some_bb22942a76",
						"Usually, it will take some time for new Nimbrels to smell your freshly watered plants and come visit. They won't come if they're being watched, so you'll need to suspend or close the app while you wait for them to wander in.",
					)}
				</MyText>
			</MaybeScroll>
		</ModalWrapper>
	);
}

/**
 * flexGrow lets a short letter sit in the middle of the screen, while a long one can still grow
 * past it and scroll.
 */
const styles = StyleSheet.create({
	page: {
		alignItems: "center",
		alignSelf: "center",
		flexGrow: 1,
		gap: 8,
		justifyContent: "center",
		maxWidth: 440,
		paddingHorizontal: 24,
		paddingTop: 16,
		width: "100%",
	},
	letter: { gap: 6, marginTop: 8, padding: 20, width: "100%" },
});

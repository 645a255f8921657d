import type { Ref } from "react";
import { StyleSheet, View } from "react-native";
import type { Pet } from "#/data/pet";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { Signature } from "#/ui/pictures/shareCard";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { darkEdge, MyText } from "#/ui/text/MyText";

/** A text over a pet's waves. `ref` is the card without its rounding, since a JPEG has corners. */
export function NoteCard({
	text,
	pet,
	ref,
}: {
	text: string;
	pet: Pet;
	ref: Ref<View>;
}) {
	return (
		<View style={styles.rounding}>
			<View ref={ref} collapsable={false} style={styles.card}>
				<WaveBg pet={pet} />
				{!pet.isVivid && (
					<View style={[StyleSheet.absoluteFill, styles.veil]} />
				)}
				<MyText
					white
					fs={text.length > 20 ? 20 : 24}
					style={[darkEdge, styles.text]}
				>
					{text}
				</MyText>
				<PetSprite pet={pet} size={200} bounce shadow underText />
				<Signature />
			</View>
		</View>
	);
}

const styles = StyleSheet.create({
	rounding: {
		borderColor: "rgba(255, 255, 255, 0.6)",
		borderRadius: 24,
		borderWidth: 2,
		overflow: "hidden",
	},
	card: {
		alignItems: "center",
		paddingBottom: 12,
		paddingHorizontal: 24,
		paddingTop: 36,
	},
	// A plain pet's colours are too pale for white letters; a vivid's are dark.
	veil: { backgroundColor: "rgba(50, 30, 120, 0.24)" },
	text: { alignSelf: "stretch", marginBottom: 12, textAlign: "center" },
});

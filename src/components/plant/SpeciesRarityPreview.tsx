import { Pressable, StyleSheet, View } from "react-native";
import { Rarity } from "#/data/elements";
import type { SpeciesWeight } from "#/data/plants";
import { formatPlovanNumber, getSpeciesName, plovanText } from "#/i18n";
import { inkOn } from "#/ui/contrast";
import { rarityToColor } from "#/ui/currency";
import { hexToOpacityRGBA } from "#/ui/formats";
import { FadeIn } from "#/ui/motion/entrance";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";

const bands = [
	[1, Rarity.corrupted],
	[5, Rarity.legendary],
	[10, Rarity.rare],
	[20, Rarity.uncommon],
] as const;

/** How rare a species is that comes in `weight` of a hundred visits. */
const rarityOfWeight = (weight: number): Rarity =>
	bands.find(([bound]) => weight <= bound)?.[1] ?? Rarity.common;

function SpeciesChip(props: SpeciesWeight & { stage: number }) {
	const { speciesId, stage } = props;
	// Scaling the weights to a hundred can leave a 5 as 5.000000000000001.
	const weight = Math.round(props.weight * 100) / 100;
	const color = rarityToColor[rarityOfWeight(weight)];
	return (
		<Pressable
			// A chip only answers to the touch; a screen reader reads its texts.
			accessible={false}
			tabIndex={-1}
			onPressIn={() => tapFeedback()}
			style={styles.chip}
		>
			<View style={[styles.pill, { backgroundColor: color }]}>
				<MyText fs={10} style={{ color: inkOn(color) }}>
					{formatPlovanNumber(weight)}%
				</MyText>
			</View>
			<View
				style={[
					styles.circle,
					{ backgroundColor: hexToOpacityRGBA(color, 0.7), borderColor: color },
				]}
			>
				<PetSprite pet={{ speciesId, stage }} size={55} />
			</View>
			<MyText
				fs={10}
				adjustsFontSizeToFit
				style={[tw("mt-1 text-center"), { paddingHorizontal: 2 }]}
			>
				{getSpeciesName(speciesId)}
			</MyText>
		</Pressable>
	);
}

/** The species that a plant attracts, the likeliest first. */
export function SpeciesRarityPreview(props: {
	plantInfo: { description: string; speciesWeights: readonly SpeciesWeight[] };
	stage: number;
	hideDescription?: boolean;
}) {
	const { plantInfo, stage, hideDescription } = props;
	const species = [...plantInfo.speciesWeights].sort(
		(a, b) => b.weight - a.weight,
	);
	return (
		<FadeIn duration={300} style={tw("w-full items-center")}>
			{!hideDescription && (
				<MyText secondary fs={12} style={tw("mb-4 text-center")}>
					{plantInfo.description}
				</MyText>
			)}
			<MyLabel>
				{plovanText("ui:visiting_species_0baa39d721", "Visiting Species")}
			</MyLabel>
			<View style={styles.chips}>
				{species.map((entry) => (
					<SpeciesChip key={entry.speciesId} {...entry} stage={stage} />
				))}
			</View>
		</FadeIn>
	);
}

const styles = StyleSheet.create({
	chips: {
		flexDirection: "row",
		flexWrap: "wrap",
		justifyContent: "center",
		marginTop: 12,
		rowGap: 12,
	},
	chip: { alignItems: "center", cursor: "auto", width: 76 },
	pill: { borderRadius: 10, marginBottom: -6, paddingHorizontal: 7, zIndex: 1 },
	circle: {
		alignItems: "center",
		borderRadius: 30,
		borderWidth: 2,
		height: 60,
		justifyContent: "center",
		width: 60,
	},
});

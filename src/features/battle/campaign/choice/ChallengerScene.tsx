/*
 * Stages the selected challenger: the character's picture with a pet beside it, element buttons at
 * the upper left and, for challengers of the ladder, the common species at the upper right. Sizes
 * follow from the view's dimensions, first for the character and from that for the pet. The parent
 * passes the stage record, and nothing is stored here. A tap on an element opens an alert about
 * its weakness.
 */
import { StyleSheet, View } from "react-native";
import { elementVulnerableToMap, type PetElement } from "#/data/elements";
import { Npc } from "#/data/npcs";
import type { Pet } from "#/data/pet";
import { Vivid } from "#/data/vivids";
import { ladder } from "#/game/battle/challengers/ladder";
import type { ChallengerStage } from "#/game/battle/challengers/stage";
import {
	formatPlovanLabelCase,
	getElementName,
	getSpeciesName,
	plovanMessage,
	plovanText,
} from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { ElementStone } from "#/ui/pictures/ElementStone";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { NpcSprite } from "../NpcSprite";

/** The title, the stages, the description, the start button and the strip. */
const REST_OF_SCREEN = 450;

/** The challenger with their first pet, between the stage's elements and its species. */
export function ChallengerScene(props: {
	npc: Npc;
	record: ChallengerStage;
	isFoe: boolean;
}) {
	const { npc, record, isFoe } = props;
	const { width, height } = useViewDimensions();
	// The smallest of three limits wins, but never less than 120. In a view of 400 by 900 they are
	// 300, 400 and 450, so the size is 300. At a height of 500 the last limit is 50, and the floor
	// of 120 takes over.
	const size = Math.max(
		Math.min(height / 3, width, height - REST_OF_SCREEN),
		120,
	);
	// The hooded figure stands alone even if the record has pets. Other records may lack pets too,
	// and then no pet is drawn.
	const pet = npc === Npc.HoodedFigure ? undefined : record.pets?.[0];
	// The preview offset is a left margin on the character, so it widens the block that gets
	// centred. Half of the width that remains is the free room at the left, which limits how far
	// the pet may stick out.
	const sceneWidth = size + (record.previewOffset ?? 0);
	return (
		<View style={styles.scene}>
			<FadeIn key={`${npc}:${record.stage}`} pointerEvents="none">
				{pet && (
					<FirstPet
						pet={pet}
						// With its hat, it stands under the title.
						maxSize={0.9 * size}
						roomAtLeft={(width - sceneWidth) / 2}
					/>
				)}
				{/* A browser would draw the bare picture under the pet. */}
				<View>
					<NpcSprite
						npc={npc}
						stage={record.stage}
						size={size}
						isFoe={isFoe}
						style={{ marginLeft: record.previewOffset }}
					/>
				</View>
			</FadeIn>
			<View style={styles.elements}>
				{record.elements.map((element) => (
					<ElementButton key={element} element={element} />
				))}
			</View>
			{ladder.includes(npc) && <PrevalentSpecies record={record} />}
		</View>
	);
}

function FirstPet(props: { pet: Pet; maxSize: number; roomAtLeft: number }) {
	const { pet, maxSize, roomAtLeft } = props;
	const { height } = useViewDimensions();
	// Each growth stage adds 40 to the size and moves the pet 40 further left, so that a bigger
	// pet doesn't cover the character.
	const grown = 40 * pet.stage;
	// The sum is meant for a height of 900 and scales with the real one. Stage 3 with a deviation
	// of 100 gives 50 + 50 + 120 = 220 there, unless maxSize is smaller.
	const size = Math.min(
		((50 + pet.sizeDeviation / 2 + grown) * height) / 900,
		maxSize,
	);
	// The same pet gets 31 - 120 + 20 = -69. With only 50 free at the left, the style below stops
	// it at -50.
	const left = (255 - pet.sizeDeviation) / 5 - grown + 20;
	return (
		// A giant stays on the screen.
		<View
			style={{
				bottom: 0,
				left: Math.max(left, -roomAtLeft),
				position: "absolute",
			}}
		>
			<PetSprite pet={pet} size={size} bounce />
		</View>
	);
}

function ElementButton({ element }: { element: PetElement }) {
	const navigation = useNavigation();
	const name = getElementName(element);
	// The second name stands in the middle of the sentence and is therefore put in lower case,
	// while the first keeps its form.
	const explain = () =>
		navigation.navigate("AlertModal", {
			element,
			title: plovanMessage(
				"ui:pets_are_vulnerable_to_291de73212",
				"{{value1}} pets are vulnerable to {{value2}}.",
				{
					value1: name,
					value2: formatPlovanLabelCase(
						getElementName(elementVulnerableToMap[element]),
						"lowercase",
					),
				},
			),
		});
	return (
		<Touchable onPress={explain} style={styles.element}>
			<ElementStone element={element} width={28} height={28} />
			<MyText white fs={11}>
				{name}
			</MyText>
		</Touchable>
	);
}

/**
 * The emotions of a record can repeat. The Set keeps the first of each, in order, which also keeps
 * the React keys unique. Touches pass through the panel, as it has nothing to press.
 */
function PrevalentSpecies({ record }: { record: ChallengerStage }) {
	return (
		<View pointerEvents="none" style={styles.species}>
			<MyLabel white>
				{plovanText("ui:prevalent_0d56134887", "PREVALENT")}
			</MyLabel>
			{[...new Set(record.emotions)].map((speciesId) => (
				<View key={speciesId} style={styles.speciesRow}>
					<MyText white fs={11}>
						{getSpeciesName(speciesId)}
					</MyText>
					<PetSprite
						pet={{
							speciesId,
							stage: record.stage,
							isVivid: true,
							variant: Vivid.Phantom,
						}}
						size={25}
					/>
				</View>
			))}
		</View>
	);
}

/** Keeps white words readable in a pale sky. */
const dusk = { backgroundColor: "rgba(36, 36, 76, 0.5)", borderRadius: 14 };

/**
 * Both panels are placed absolutely, so they take no room from the character, who stands at the
 * bottom of whatever height the column leaves over.
 */
const styles = StyleSheet.create({
	scene: { alignItems: "center", flexGrow: 1, justifyContent: "flex-end" },
	elements: { ...dusk, left: 8, position: "absolute", top: 4 },
	element: {
		alignItems: "center",
		height: 50,
		justifyContent: "center",
		minWidth: 48,
	},
	species: {
		...dusk,
		alignItems: "flex-end",
		paddingHorizontal: 8,
		paddingVertical: 4,
		position: "absolute",
		right: 8,
		top: 4,
	},
	speciesRow: { alignItems: "center", flexDirection: "row", gap: 4 },
});

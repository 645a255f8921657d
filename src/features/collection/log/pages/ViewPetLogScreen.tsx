import { memo, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { BigMoveCard } from "#/components/move/BigMoveCard";
import { PassiveBlock } from "#/components/move/PassiveBlock";
import { StatHex } from "#/components/pet/StatHex";
import { dex, isKnownSpecies } from "#/data/dex";
import { genWildPet } from "#/data/genWildPet";
import { emotionStoryMap } from "#/data/lore";
import type { Pet } from "#/data/pet";
import type { SpeciesId } from "#/data/species";
import { skills } from "#/game/battle/skills/registry";
import {
	getSpeciesLore,
	getSpeciesName,
	plovanDataMessage,
	plovanText,
	usePlovanLanguage,
} from "#/i18n";
import { usePetLogStore } from "#/state/petLog";
import { petColors } from "#/ui/backgrounds/petColors";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { Card } from "#/ui/layout/Card";
import { Surface } from "#/ui/layout/Surface";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { LazyChildren } from "#/ui/motion/LazyChildren";
import { useRouteParams } from "#/ui/navigation/navigation";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { darkTheme } from "#/ui/theme";
import { tw } from "#/ui/tw";
import type { LogPageParams } from "../../routeParams";
import { ElementVividChart } from "../vividCharts";
import { LogPage, LogPager, useIsPageShown } from "./LogPager";
import { ElementButton, PageBody, StagePicker } from "./pageParts";

/** The same for every player: fully grown, with nothing of its own. */
const displayPetOf = (speciesId: SpeciesId) =>
	genWildPet(
		{
			id: "derp",
			speciesId,
			clarity: 0,
			intensity: 0,
			stability: 0,
			level: 100,
		},
		"derp",
	);

const Section = ({ children }: { children: string }) => (
	<Surface style={styles.section}>
		<MyLabel role="heading" fs={12}>
			{children}
		</MyLabel>
	</Surface>
);

function Stages({ speciesId }: { speciesId: SpeciesId }) {
	const { width } = useViewDimensions();
	const [stage, setStage] = useState(1);
	return (
		<>
			<PetSprite pet={{ speciesId, stage }} size={200} bounce shadow />
			<Section>{plovanText("ui:stages_3a17aa4e4a", "Stages")}</Section>
			<StagePicker
				stage={stage}
				onPick={setStage}
				pickedStyle={styles.picked}
				picture={(each) => (
					<PetSprite pet={{ speciesId, stage: each }} size={width / 5 - 16} />
				)}
			/>
		</>
	);
}

function BattleFacts({ pet }: { pet: Pet }) {
	usePlovanLanguage();
	const move = skills.find((skill) =>
		skill.speciesCanCast.includes(pet.speciesId),
	);
	return (
		<>
			<Card flat noPadding style={styles.stats}>
				<Section>
					{plovanText(
						"ui:base_stats_at_level_100_48cd372acf",
						"Base stats at Level 100",
					)}
				</Section>
				<View style={styles.hexagon}>
					<StatHex pet={pet} />
				</View>
			</Card>
			<Section>
				{plovanText("ui:signature_abilities_d3ec91ac57", "Signature Abilities")}
			</Section>
			<PassiveBlock pet={pet} disabled />
			{move && (
				<View style={tw("mt-4")}>
					<BigMoveCard
						move={{ skillId: move.id }}
						disabled
						noAnimation
						noMarginTop
					/>
				</View>
			)}
		</>
	);
}

/** The heaviest part of a page lies below the fold: it is drawn once the player has turned to that page. */
function BelowTheFold({ pet }: { pet: Pet }) {
	const isShown = useIsPageShown(pet.speciesId);
	const [wasShown, setWasShown] = useState(isShown);
	if (isShown && !wasShown) setWasShown(true);
	const facts = useMemo(() => <BattleFacts pet={pet} />, [pet]);
	return (
		wasShown && (
			<LazyChildren enabled delay={400} style={tw("w-full items-center")}>
				{facts}
			</LazyChildren>
		)
	);
}

function SpeciesBody({ pet }: { pet: Pet }) {
	const { speciesId } = pet;
	const element = dex[speciesId].primaryElement;
	return (
		<PageBody>
			<View style={styles.corner}>
				<ElementButton
					element={element}
					explanation={plovanDataMessage({
						kind: "speciesElementDescription",
						id: speciesId,
						element,
					})}
				/>
			</View>
			<Stages speciesId={speciesId} />
			{emotionStoryMap[speciesId] && (
				<Card flat style={tw("w-full mt-4")}>
					<MyText fs={14}>{getSpeciesLore(speciesId)}</MyText>
				</Card>
			)}
			<BelowTheFold pet={pet} />
		</PageBody>
	);
}

export const SpeciesInfo = memo(function SpeciesInfo(
	props: LogPageParams & { speciesId: SpeciesId },
) {
	usePlovanLanguage();
	const { speciesId, startingChartIdx } = props;
	const { width } = useViewDimensions();
	const pet = useMemo(() => displayPetOf(speciesId), [speciesId]);
	return (
		<LogPage
			id={speciesId}
			number={speciesId}
			title={getSpeciesName(speciesId)}
			bgColor={petColors(pet).bgColor}
			backdrop={<WaveBg pet={pet} />}
			forceVividChart={props.forceVividChart}
			chart={
				<ElementVividChart
					{...{ speciesId, width, startingChartIdx }}
					activeVariant={props.variant}
				/>
			}
		>
			<SpeciesBody pet={pet} />
		</LogPage>
	);
});

const loggedSpecies = () =>
	Object.keys(usePetLogStore.getState().log).map(Number).filter(isKnownSpecies);

export function ViewPetLogScreen() {
	const params = useRouteParams("ViewPetLog");
	return (
		<LogPager
			readIds={loggedSpecies}
			first={params.speciesId}
			bgColor={params.forceVividChart ? darkTheme.pageBg : undefined}
			// The key keeps a reused page from inheriting another's switch and stage.
			renderPage={(id) => <SpeciesInfo key={id} {...params} speciesId={id} />}
		/>
	);
}

const styles = StyleSheet.create({
	corner: { left: 16, position: "absolute", top: 4, zIndex: 1 },
	// On a pill, since the waves behind it can have any colour.
	section: {
		backgroundColor: "rgba(255, 255, 255, 0.7)",
		borderRadius: 14,
		marginBottom: 10,
		marginTop: 20,
		paddingHorizontal: 12,
		paddingVertical: 3,
	},
	stats: {
		alignItems: "center",
		backgroundColor: "rgba(255, 255, 255, 0.8)",
		marginTop: 16,
		width: "100%",
	},
	// Its top and bottom labels stand outside its box.
	hexagon: { paddingBottom: 60, paddingTop: 46 },
	picked: { backgroundColor: "rgba(255, 255, 255, 0.7)" },
});

import { useState } from "react";
import { StyleSheet } from "react-native";
import { SpeciesRarityPreview } from "#/components/plant/SpeciesRarityPreview";
import type { PlantId } from "#/data/ids";
import { getAllPlants, plantsById } from "#/data/plants";
import { getPlantDisplay } from "#/i18n";
import { usePetLogStore } from "#/state/petLog";
import { Card } from "#/ui/layout/Card";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { useRouteParams } from "#/ui/navigation/navigation";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { MyText } from "#/ui/text/MyText";
import { darkTheme, secondaryColors } from "#/ui/theme";
import { tw } from "#/ui/tw";
import type { LogPageParams } from "../../routeParams";
import { PlantVividChart } from "../vividCharts";
import { LogPage, LogPager } from "./LogPager";
import { PageBody, StagePicker } from "./pageParts";

export function PlantInfo(props: LogPageParams & { plantId: PlantId }) {
	const { plantId, startingChartIdx, variant } = props;
	const { width } = useViewDimensions();
	const [stage, setStage] = useState(1);
	const plantInfo = getPlantDisplay(plantsById[plantId]);
	return (
		<LogPage
			id={plantId}
			title={plantInfo.name}
			bgColor={secondaryColors[500]}
			lightStatusBar
			forceVividChart={props.forceVividChart}
			chart={<PlantVividChart {...{ plantId, startingChartIdx, variant }} />}
		>
			<PageBody bounces={false}>
				<StagePicker
					stage={stage}
					onPick={setStage}
					pickedStyle={styles.picked}
					picture={(each) => (
						<PlantSprite
							plant={{ plantId, stage: each }}
							frameSize={width / 5 - 16}
						/>
					)}
				/>
				<PlantSprite plant={{ plantId, stage }} frameSize={200} />
				<Card flat style={styles.description}>
					<MyText fs={14} style={tw("text-center")}>
						{plantInfo.description}
					</MyText>
				</Card>
				<SpeciesRarityPreview {...{ plantInfo, stage }} hideDescription />
			</PageBody>
		</LogPage>
	);
}

function loggedPlants(): PlantId[] {
	const { plantLog } = usePetLogStore.getState();
	return getAllPlants()
		.map(({ id }) => id)
		.filter((id) => plantLog[id]);
}

export function ViewPlantLogScreen() {
	const params = useRouteParams("ViewPlantLog");
	return (
		<LogPager
			readIds={loggedPlants}
			first={params.plantId}
			bgColor={params.forceVividChart ? darkTheme.pageBg : secondaryColors[500]}
			renderPage={(id) => <PlantInfo key={id} {...params} plantId={id} />}
		/>
	);
}

const styles = StyleSheet.create({
	picked: { opacity: 0.5 },
	description: {
		backgroundColor: "rgba(255, 255, 255, 0.5)",
		marginVertical: 20,
		width: "100%",
	},
});

/*
 * Feeds VividChart from the pet log store, for species and for plants. Both species charts share
 * useSpeciesChart, which turns their props into the chart's entries, mark and picture, and they
 * differ only in heading and compactness. The plant chart reads plantLog instead and is as wide as
 * the window, whereas a species chart is given its width.
 */
import { useWindowDimensions } from "react-native";
import type { PlantId } from "#/data/ids";
import type { SpeciesId } from "#/data/species";
import type { Vivid } from "#/data/vivids";
import { formatPlovanNumber, plovanText } from "#/i18n";
import { usePetLogStore } from "#/state/petLog";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { primaryColors, woodColor } from "#/ui/theme";
import { VividChart } from "./VividChart";

interface SpeciesChartProps {
	speciesId: SpeciesId;
	width: number;
	startingChartIdx?: number;
	activeVariant?: Vivid;
}

/**
 * A hook, since it subscribes to the store: call it unconditionally while rendering. Whatever is
 * left in rest, here width and startingChartIdx, goes through to VividChart unchanged, so a new
 * optional prop needs only a line in SpeciesChartProps.
 */
function useSpeciesChart({
	speciesId,
	activeVariant,
	...rest
}: SpeciesChartProps) {
	return {
		...rest,
		entries: usePetLogStore(({ log }) => log[speciesId]),
		marked: activeVariant,
		mark: { borderColor: woodColor, nameColor: woodColor },
		// The chart supplies the variant, stage and side of each picture; only the species is
		// fixed here.
		picture: (variant: Vivid, stage: number, side: number) => (
			<PetSprite
				pet={{ speciesId, stage, isVivid: true, variant }}
				size={side}
			/>
		),
	};
}

export function ElementVividChart(props: SpeciesChartProps) {
	return (
		<VividChart
			{...useSpeciesChart(props)}
			heading={(total) =>
				plovanText(
					"ui:total_befriended_8da16cdb2c",
					"Total befriended: {{value1}}",
					{ value1: formatPlovanNumber(total) },
				)
			}
		/>
	);
}

/**
 * Ignores the total and heads the chart with the number seen out of 16, so 5 seen gives "5/16".
 */
export function NewElementVividChart(props: SpeciesChartProps) {
	return (
		<VividChart
			{...useSpeciesChart(props)}
			compact
			heading={(_, seen) => `${formatPlovanNumber(seen)}/16`}
		/>
	);
}

export function PlantVividChart(props: {
	plantId: PlantId;
	startingChartIdx?: number;
	variant?: Vivid;
}) {
	const { plantId } = props;
	return (
		<VividChart
			entries={usePetLogStore(({ plantLog }) => plantLog[plantId])}
			width={useWindowDimensions().width}
			startingChartIdx={props.startingChartIdx}
			marked={props.variant}
			mark={{ borderColor: primaryColors[600] }}
			picture={(vivid, stage, side) => (
				<PlantSprite plant={{ plantId, stage, vivid }} frameSize={side} />
			)}
			heading={(total) =>
				plovanText(
					"ui:total_times_watered_62b74da0eb",
					"Total times watered: {{value1}}",
					{ value1: formatPlovanNumber(total) },
				)
			}
		/>
	);
}

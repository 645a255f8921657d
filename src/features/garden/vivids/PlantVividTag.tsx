/*
 * Turns a vivid into a coloured tag with its rarity name and, when pressed, opens ViewPlantLog on
 * the chart that holds the vivid.
 */
import type { PlantId } from "#/data/ids";
import { getVividRank, type Vivid } from "#/data/vivids";
import { getVividRarityName } from "#/i18n";
import { inkOn } from "#/ui/contrast";
import { useNavigation } from "#/ui/navigation/navigation";
import { SvgVividRankIcon } from "#/ui/pictures/SvgVividRankIcon";
import { PointedTag } from "#/ui/text/tags";
import { tw } from "#/ui/tw";

/** The rank of a vivid. It opens the plant's chart at that vivid. */
export function PlantVividTag(props: {
	plantId: PlantId;
	vivid: Vivid;
	right?: boolean;
	short?: boolean;
}) {
	// `form` keeps just `right` and `short`, which go to PointedTag as they came.
	const { plantId, vivid, ...form } = props;
	const navigation = useNavigation();
	// One lookup feeds the whole tag: the colour also decides the icon's ink, and chartIdx the
	// chart to open.
	const { color, chartIdx, vividRankIdx } = getVividRank(vivid);
	return (
		<PointedTag
			{...form}
			noNegativeMargin
			text={getVividRarityName(vividRankIdx)}
			color={color}
			icon={
				<SvgVividRankIcon
					width={16}
					height={16}
					fill={inkOn(color)}
					style={tw("mr-1")}
				/>
			}
			onPress={() =>
				navigation.navigate("ViewPlantLog", {
					plantId,
					forceVividChart: true,
					startingChartIdx: chartIdx,
					variant: vivid,
				})
			}
		/>
	);
}

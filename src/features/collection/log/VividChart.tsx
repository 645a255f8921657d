import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { type Vivid, vividElement, vividRankColors } from "#/data/vivids";
import {
	formatPlovanNumber,
	getElementName,
	getVividName,
	getVividRarityName,
	plovanText,
} from "#/i18n";
import type { VariantLog } from "#/state/petLog";
import { Touchable } from "#/ui/buttons/Touchable";
import { inkOn } from "#/ui/contrast";
import { Icon } from "#/ui/icons/Icon";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { ElementStone } from "#/ui/pictures/ElementStone";
import { SvgVividRankIcon } from "#/ui/pictures/SvgVividRankIcon";
import { MyText } from "#/ui/text/MyText";
import { PointedTag } from "#/ui/text/tags";
import { primaryColors, useThemeContext } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { INSET, NamedFrame } from "./logCards";
import { vividsInChartOrder } from "./vividOrder";

const CHARTS = [0, 1, 2, 3, 4, 5];
const CHART_SIZE = 16;
const ROW_SIZE = 4;

function ChartSelector(props: {
	chosen: number;
	onChoose: (chart: number) => void;
}) {
	const { selected } = useThemeContext();
	return (
		<View role="tablist" style={styles.selector}>
			{CHARTS.map((chart) => {
				const element = vividElement(chart * CHART_SIZE);
				const isChosen = chart === props.chosen;
				return (
					<Touchable
						key={chart}
						role="tab"
						aria-selected={isChosen}
						label={
							element === undefined
								? plovanText("ui:skev_0af57d272c", "Skev")
								: getElementName(element)
						}
						onPress={() => props.onChoose(chart)}
						style={[styles.pad, isChosen && { backgroundColor: selected }]}
					>
						<ElementStone element={element} width={30} height={30} />
					</Touchable>
				);
			})}
		</View>
	);
}

export function RankTag({ rank }: { rank: number }) {
	const color = vividRankColors[rank] ?? (vividRankColors[0] as string);
	return (
		<View style={[tw("self-start"), { marginBottom: 12 }]}>
			<PointedTag
				short
				noNegativeMargin
				text={getVividRarityName(rank)}
				color={color}
				icon={
					<View style={tw("mr-1")}>
						<SvgVividRankIcon width={16} height={16} fill={inkOn(color)} />
					</View>
				}
			/>
		</View>
	);
}

/** The six charts of sixteen vivids, with how often one species or plant was met in each. */
export function VividChart(props: {
	entries?: VariantLog;
	width: number;
	startingChartIdx?: number;
	/** Given the count of all entries, plain ones too, and how many of this chart's vivids were seen. */
	heading: (total: number, seen: number) => string;
	/** Without the ranks' tags. */
	compact?: boolean;
	picture: (vivid: Vivid, stage: number, side: number) => ReactNode;
	marked?: Vivid;
	mark: { borderColor: string; nameColor?: string };
}) {
	const { entries = {}, width } = props;
	const padding = useBottomListPadding();
	const [chart, setChart] = useState(props.startingChartIdx ?? 0);
	const vivids = vividsInChartOrder().slice(
		chart * CHART_SIZE,
		(chart + 1) * CHART_SIZE,
	);
	const total = Object.values(entries).reduce(
		(sum, { count }) => sum + count,
		0,
	);
	const side = (width - 64) / ROW_SIZE;

	function cell(vivid: Vivid) {
		const entry = entries[vivid];
		return (
			<View key={vivid} accessible style={tw("flex-1 items-center")}>
				<NamedFrame
					name={getVividName(vivid)}
					side={side}
					{...(vivid === props.marked && props.mark)}
				>
					{entry ? (
						props.picture(vivid, entry.stage, side - INSET)
					) : (
						<Icon name="help" size={28} color={primaryColors[700]} />
					)}
				</NamedFrame>
				<MyText fs={12} secondary style={{ marginBottom: 6, minHeight: 18 }}>
					{entry ? formatPlovanNumber(entry.count) : " "}
				</MyText>
			</View>
		);
	}

	return (
		<View style={{ flex: 1, width }}>
			<MyText style={{ textAlign: "center" }}>
				{props.heading(total, vivids.filter((vivid) => entries[vivid]).length)}
			</MyText>
			<ChartSelector chosen={chart} onChoose={setChart} />
			<ScrollView
				bounces={false}
				contentContainerStyle={[{ paddingTop: 4 }, padding]}
			>
				{vividRankColors.map((color, rank) => (
					<View key={color}>
						{!props.compact && <RankTag rank={rank} />}
						<View style={tw("flex-row")}>
							{vivids.slice(rank * ROW_SIZE, (rank + 1) * ROW_SIZE).map(cell)}
						</View>
					</View>
				))}
			</ScrollView>
		</View>
	);
}

const styles = StyleSheet.create({
	selector: {
		flexDirection: "row",
		gap: 6,
		justifyContent: "center",
		paddingVertical: 12,
	},
	pad: { borderRadius: 14, padding: 8 },
});

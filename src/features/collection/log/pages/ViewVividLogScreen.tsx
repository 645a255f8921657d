import Lora_400Regular_Italic from "@expo-google-fonts/lora/400Regular_Italic/Lora_400Regular_Italic.ttf";
import Lora_700Bold_Italic from "@expo-google-fonts/lora/700Bold_Italic/Lora_700Bold_Italic.ttf";
import { useFonts } from "expo-font";
import { StyleSheet, View } from "react-native";
import { vividGuideData } from "#/data/vividGuide";
import type { VividDefinitionGroup } from "#/data/vividGuideTexts";
import { getVividRank, Vivid } from "#/data/vivids";
import {
	formatPlovanNumber,
	getVividGuideDisplay,
	getVividName,
	plovanDataMessage,
	plovanMessage,
	transformPlovanMessage,
} from "#/i18n";
import { withOtherScripts } from "#/platform/scriptFonts";
import { usePetLogStore } from "#/state/petLog";
import { Card } from "#/ui/layout/Card";
import { useRouteParams } from "#/ui/navigation/navigation";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { primaryFonts } from "#/ui/text/fonts";
import { MyText } from "#/ui/text/MyText";
import { Chip } from "#/ui/text/tags";
import { darkTheme, primaryColors } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { modelIn } from "../logCards";
import { RankTag } from "../VividChart";
import { vividsInLogOrder } from "../vividOrder";
import { LogPage, LogPager } from "./LogPager";
import { ElementButton, PageBody } from "./pageParts";

function Definitions({ partOfSpeech, defs }: VividDefinitionGroup) {
	// The game's own typeface has no italics. Until these are loaded, it stands upright.
	const [hasItalics] = useFonts({
		Lora_400Regular_Italic,
		Lora_700Bold_Italic,
	});
	return (
		<View style={tw("gap-3")}>
			<Chip
				style={tw("self-start")}
				textStyle={hasItalics && styles.partOfSpeech}
			>
				{partOfSpeech}
			</Chip>
			{defs.map(({ def, example }, i) => (
				<View key={def} style={tw("flex-row gap-3")}>
					<MyText
						fs={15}
						style={[styles.number, { fontFamily: primaryFonts.semibold }]}
					>
						{formatPlovanNumber(i + 1)}
					</MyText>
					<View style={tw("flex-1")}>
						<MyText fs={15}>{def}</MyText>
						{!!example && (
							<MyText
								fs={14}
								style={[
									{ color: primaryColors[500] },
									hasItalics && styles.example,
								]}
							>
								{example}
							</MyText>
						)}
					</View>
				</View>
			))}
		</View>
	);
}

export function VividInfo({ vivid }: { vivid: Vivid }) {
	const { element, positionInTable, chartIdx, vividRankIdx } =
		getVividRank(vivid);
	const { definitions } = getVividGuideDisplay(
		vividGuideData[Vivid[vivid] as keyof typeof Vivid],
	);
	const explanation = plovanMessage(
		"ui:the_vivid_belongs_to_the_7e594698de",
		"The {{value1}} vivid belongs to the {{value2}} element.",
		{
			value1: plovanDataMessage({ kind: "vivid", id: vivid }),
			value2: transformPlovanMessage(
				element === undefined
					? plovanMessage("ui:skev_0af57d272c", "Skev")
					: plovanDataMessage({ kind: "element", id: element }),
				"lowercase",
			),
		},
	);
	return (
		<LogPage
			id={vivid}
			number={positionInTable * 6 + chartIdx + 1}
			title={getVividName(vivid)}
		>
			<PageBody>
				<View style={styles.corner}>
					<View style={{ marginLeft: 16 }}>
						<ElementButton {...{ element, explanation }} />
					</View>
					<RankTag rank={vividRankIdx} />
				</View>
				<PetSprite pet={modelIn(vivid)} size={200} style={{ marginTop: 100 }} />
				<Card flat style={styles.entry}>
					{definitions.map((group) => (
						<Definitions key={group.defs[0]?.def} {...group} />
					))}
				</Card>
			</PageBody>
		</LogPage>
	);
}

function loggedVivids(): Vivid[] {
	const { vividLog } = usePetLogStore.getState();
	return vividsInLogOrder()
		.map(({ vivid }) => vivid)
		.filter((vivid) => vividLog[vivid]);
}

export function ViewVividLogScreen() {
	return (
		<LogPager
			readIds={loggedVivids}
			first={useRouteParams("ViewVividLog").vivid}
			bgColor={darkTheme.pageBg}
			renderPage={(vivid) => <VividInfo key={vivid} vivid={vivid} />}
		/>
	);
}

const styles = StyleSheet.create({
	corner: {
		alignItems: "flex-start",
		gap: 10,
		left: 0,
		position: "absolute",
		top: 4,
		zIndex: 1,
	},
	entry: {
		backgroundColor: "rgba(0, 0, 0, 0.3)",
		gap: 20,
		marginTop: 20,
		width: "100%",
	},
	partOfSpeech: { fontFamily: withOtherScripts("Lora_700Bold_Italic") },
	example: { fontFamily: withOtherScripts("Lora_400Regular_Italic") },
	number: { color: primaryColors[600] },
});

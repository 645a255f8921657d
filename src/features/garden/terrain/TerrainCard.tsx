import { StyleSheet, View } from "react-native";
import type { BgId } from "#/data/ids";
import { SpeciesId } from "#/data/species";
import {
	getSpeciesName,
	PlovanRichText,
	plovanText,
	renderPlovanMessage,
} from "#/i18n";
import { StarterBackground } from "#/ui/backgrounds/StarterBackground";
import { MyButton } from "#/ui/buttons/MyButton";
import { Touchable } from "#/ui/buttons/Touchable";
import { SmText, ZgText } from "#/ui/currency";
import { Icon } from "#/ui/icons/Icon";
import { Surface } from "#/ui/layout/Surface";
import { SvgWaveRect } from "#/ui/layout/WaveBox";
import { Header, MyLabel, MyText } from "#/ui/text/MyText";
import { lightTheme, secondaryColors } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { useCardHeights } from "../useCardHeights";
import { type TerrainInfo, terrainInfoMap, terrainOfStarter } from "./terrains";

function PriceChip(props: { info?: TerrainInfo; onPress: () => void }) {
	const { sm, zg } = props.info ?? {};
	const price =
		zg !== undefined ? (
			<ZgText key="price" zg={zg} fs={14} />
		) : (
			sm !== undefined && <SmText key="price" sm={sm} fs={14} />
		);
	return (
		<Touchable onPress={props.onPress} style={styles.chip}>
			<Icon
				name="lock"
				size={18}
				color={lightTheme.textColor}
				style={{ marginRight: 8 }}
			/>
			<PlovanRichText
				i18nKey="chat.unlockPrice"
				defaults="<0>Unlock for </0><1/>"
				components={[<MyText key="words" fs={14} />, ...(price ? [price] : [])]}
			/>
		</Touchable>
	);
}

export function TerrainCard(props: {
	/** `null` is the starter's own world. */
	bgId: BgId | null;
	starterId: SpeciesId | null;
	width: number;
	isCurrentLocation: boolean;
	owned: boolean;
	onBuy: () => void;
	onRelocate: () => void;
}) {
	const { bgId, starterId, width, isCurrentLocation, owned } = props;
	const { pictureHeight, waveHeight } = useCardHeights();
	const place = bgId ?? terrainOfStarter(starterId);
	const info = place === undefined ? undefined : terrainInfoMap[place];
	const title = info
		? renderPlovanMessage(info.title)
		: plovanText("ui:starter_plovan_f7d1735f2f", "{{value1}} Starter Plovan", {
				value1: getSpeciesName(starterId ?? SpeciesId.Anxious),
			});
	return (
		<View
			role="group"
			aria-label={title}
			// Android's screen reader would read its name twice.
			importantForAccessibility="no"
			style={[styles.card, { height: pictureHeight + waveHeight }]}
		>
			<View
				style={{ height: (width * 844) / 390, opacity: owned ? 1 : 0.5, width }}
			>
				<StarterBackground bgId={bgId} starterId={starterId} noExitAnim />
			</View>
			<View style={styles.panel}>
				<SvgWaveRect
					width="100%"
					height="100%"
					preserveAspectRatio="none"
					style={tw("absolute")}
				/>
				<Surface ground={secondaryColors[400]} style={styles.details}>
					{owned && isCurrentLocation && (
						<MyLabel fs={12}>
							{plovanText("ui:current_location_0483637021", "Current Location")}
						</MyLabel>
					)}
					<Header style={tw("text-center")}>{title}</Header>
					{!owned && <PriceChip info={info} onPress={props.onBuy} />}
					{owned && !isCurrentLocation && (
						<MyButton onPress={props.onRelocate} style={styles.relocate}>
							{plovanText("ui:relocate_0101850201", "Relocate")}
						</MyButton>
					)}
				</Surface>
			</View>
		</View>
	);
}

const styles = StyleSheet.create({
	card: {
		alignItems: "center",
		backgroundColor: lightTheme.cardBg,
		borderRadius: 24,
		overflow: "hidden",
	},
	panel: { bottom: 0, height: 150, position: "absolute", width: "100%" },
	details: {
		alignItems: "center",
		flex: 1,
		justifyContent: "center",
		paddingHorizontal: 16,
		paddingTop: 12,
	},
	relocate: { marginTop: 16, minWidth: 160 },
	chip: {
		alignItems: "center",
		backgroundColor: lightTheme.chipBg,
		borderRadius: 22,
		flexDirection: "row",
		marginTop: 12,
		minHeight: 44,
		paddingHorizontal: 18,
	},
});

import { StyleSheet, View } from "react-native";
import { journalColorOf } from "#/components/journal/decorations/colors";
import {
	FontText,
	JournalFontProvider,
} from "#/components/journal/decorations/FontText";
import { fontOf } from "#/components/journal/decorations/fonts";
import { Tape } from "#/components/journal/decorations/Tape";
import { stickerName } from "#/components/journal/StickerSheet";
import { DecorationType, type JournalReward } from "#/data/journalRanks";
import type { LaneState } from "#/game/journal/decorationUnlocks";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { Sticker } from "#/ui/stickers/Sticker";
import { MyText } from "#/ui/text/MyText";
import { primaryColors, smDarkColor, zoltSecondaryColor } from "#/ui/theme";
import { tw } from "#/ui/tw";

export const laneColor = (isZolt: boolean) =>
	isZolt ? zoltSecondaryColor : "#3DD6B1";
/** The lane's colour under white text. */
const darkLaneColor = (isZolt: boolean) => (isZolt ? "#A838AB" : smDarkColor);

function Reward(props: {
	reward: JournalReward;
	size: number;
	overlap: number;
}) {
	const {
		reward: { type, id },
		size,
		overlap,
	} = props;
	if (type === DecorationType.sticker)
		return <Sticker id={id} size={size} style={{ zIndex: 1 }} />;
	const paper =
		type === DecorationType.bgColor ? journalColorOf(id) : undefined;
	return (
		<View
			style={[
				tw("items-center justify-center rounded-full overflow-hidden"),
				{
					backgroundColor: paper?.color ?? "#fff",
					height: size,
					marginLeft: -overlap,
					width: size,
				},
			]}
		>
			{paper && (
				<MyText fs={10} adjustsFontSizeToFit style={tw("text-center")}>
					{renderPlovanMessage(paper.name)}
				</MyText>
			)}
			{type === DecorationType.tape && (
				<Tape id={id} width={size} height={size} />
			)}
			{type === DecorationType.font && (
				<JournalFontProvider fontId={id}>
					<FontText fs={16} numberOfLines={1} adjustsFontSizeToFit>
						{renderPlovanMessage(fontOf(id)?.label)}
					</FontText>
				</JournalFontProvider>
			)}
		</View>
	);
}

const stars = [
	{ size: 20, place: { left: 0, top: 4 } },
	{ size: 20, place: { right: -14, top: "40%" } },
	{ size: 12, place: { bottom: 12, left: 2 } },
] as const;

/** What one lane pays at one rank. */
export function JournalItem(props: {
	items: readonly JournalReward[];
	state: LaneState;
	isZolt: boolean;
	width: number;
	itemBgColor: string;
	onClaim: () => void;
}) {
	const { items, state, isZolt, width, itemBgColor, onClaim } = props;
	const accent = state === "locked" ? primaryColors[800] : laneColor(isZolt);
	const markColor = state === "locked" ? accent : darkLaneColor(isZolt);
	const [first] = items;
	const name =
		first?.type === DecorationType.sticker ? stickerName(first.id) : "";
	const stateText = {
		claimable: plovanText("ui:claim_4ca41db028", "Claim"),
		claimed: plovanText("ui:claimed_ddcd277929", "Claimed"),
		locked: plovanText("ui:locked_a424e33d90", "Locked"),
	}[state];
	return (
		<Touchable
			label={`${stateText}: ${name}`}
			disabled={state !== "claimable"}
			onPress={() => {
				tapFeedback({ key: "success" });
				onClaim();
			}}
		>
			<View
				style={[
					tw("flex-row items-center justify-center rounded-full"),
					{
						backgroundColor: itemBgColor,
						height: width,
						opacity: state === "locked" ? 0.5 : 1,
						width,
					},
				]}
			>
				{items.map((reward) => (
					<Reward
						key={`${reward.type} ${reward.id}`}
						reward={reward}
						size={width / 1.2}
						overlap={reward === first ? 0 : width / 8}
					/>
				))}
			</View>
			{state === "claimable" &&
				stars.map(({ size, place }) => (
					<View key={JSON.stringify(place)} style={[styles.star, place]}>
						<Icon name="star" size={size} color={accent} />
					</View>
				))}
			<View style={[styles.mark, { backgroundColor: markColor }]}>
				{state === "claimable" ? (
					<MyText white fs={14} style={tw("px-4")}>
						{stateText}
					</MyText>
				) : (
					<Icon
						name={state === "claimed" ? "check" : "lock"}
						size={16}
						color="#fff"
					/>
				)}
			</View>
		</Touchable>
	);
}

const styles = StyleSheet.create({
	star: { position: "absolute", transform: [{ rotate: "-20deg" }] },
	mark: {
		alignItems: "center",
		alignSelf: "center",
		borderRadius: 13,
		bottom: -13,
		justifyContent: "center",
		minHeight: 26,
		minWidth: 26,
		position: "absolute",
	},
});

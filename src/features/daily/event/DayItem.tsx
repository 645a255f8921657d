/*
 * Draws a reward as a round button whose look follows its lane state. Only a claimable one can be
 * pressed; it gets stars and the word Claim, while claimed and locked ones get a check or a lock.
 * A normal one, the day in play, has no mark at all. The press is handed to the caller, and
 * nothing is paid here.
 */
import { StyleSheet, View } from "react-native";
import type { MonthlyEventReward } from "#/game/events/monthlyRewards";
import { plovanText } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { darkEdge, MyText } from "#/ui/text/MyText";
import { primaryColors, zoltSecondaryColor } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { describeReward, RewardPicture } from "../rewards";
import { freeLaneColor, SvgSimpleLock } from "./eventPictures";
import type { LaneState } from "./eventRules";

/**
 * The names of the edges serve as React key, as in "left,top", so no two stars may use the same
 * pair.
 */
const stars = [
	{ size: 20, left: 2, top: 4 },
	{ size: 20, right: -10, top: "30%" },
	{ size: 12, left: 0, bottom: "16%" },
] as const;

/** One lane's reward of one day. */
export function DayItem(props: {
	isZolt: boolean;
	state: LaneState;
	item: MonthlyEventReward;
	/**
	 * Diameter of the circle. At 160 an item's picture gets 112 and a currency's 80.
	 */
	width: number;
	itemBgColor: string;
	onClaim: () => void;
}) {
	const { state, item, width } = props;
	const laneColor = props.isZolt ? zoltSecondaryColor : freeLaneColor;
	// A locked reward loses its lane's colour, and the whole button is dimmed as well.
	const accent = state === "locked" ? primaryColors[800] : laneColor;
	const isClaimable = state === "claimable";
	// Used twice: as the visible mark, and in front of the spoken label while the reward can be
	// claimed.
	const claim = plovanText("ui:claim_4ca41db028", "Claim");
	return (
		<Touchable
			label={`${isClaimable ? `${claim} ` : ""}${describeReward(item)}`}
			disabled={!isClaimable}
			onPress={props.onClaim}
			style={[
				tw("items-center justify-center rounded-full"),
				{ backgroundColor: props.itemBgColor, height: width, width },
				state === "locked" && { opacity: 0.5 },
			]}
		>
			<RewardPicture
				reward={item}
				size={width * ("itemId" in item ? 0.7 : 0.5)}
			/>
			{isClaimable &&
				stars.map(({ size, ...place }) => (
					<View key={Object.keys(place).join()} style={[styles.star, place]}>
						<Icon name="star" size={size} color={accent} />
					</View>
				))}
			{state !== "normal" && (
				<View style={[styles.mark, { backgroundColor: accent }]}>
					{state === "claimed" && (
						<Icon name="check-bold" size={16} color="#fff" />
					)}
					{state === "locked" && <SvgSimpleLock />}
					{isClaimable && (
						<MyText white fs={16} style={[tw("px-4 py-1"), darkEdge]}>
							{claim}
						</MyText>
					)}
				</View>
			)}
		</Touchable>
	);
}

/**
 * The mark hangs 12 below the circle. Its minimum of 26 by 26 with the large radius makes a disc
 * around an icon, and a pill around the word.
 */
const styles = StyleSheet.create({
	star: { position: "absolute", transform: [{ rotate: "20deg" }] },
	mark: {
		alignItems: "center",
		borderRadius: 99,
		bottom: -12,
		justifyContent: "center",
		minHeight: 26,
		minWidth: 26,
		position: "absolute",
	},
});

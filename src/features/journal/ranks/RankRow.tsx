import { StyleSheet, View } from "react-native";
import { journalRewards, type Lane } from "#/data/journalRanks";
import { laneState } from "#/game/journal/decorationUnlocks";
import { formatPlovanNumber, plovanText } from "#/i18n";
import { useWellnessStore } from "#/state/wellness";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { JournalItem, laneColor } from "./JournalItem";
import { LaneBanner } from "./rankPictures";

const ITEM_COLOR = "rgba(189,148,208, .8)";
const BANNERS_HEIGHT = 70;
const RANK_HEIGHT = 200;

const Track = ({ isReached }: { isReached: boolean }) => (
	<View
		style={{
			backgroundColor: isReached ? "#fff" : ITEM_COLOR,
			flex: 1,
			width: 3,
		}}
	/>
);

export function LaneBanners() {
	return (
		<View style={{ flexDirection: "row", height: BANNERS_HEIGHT }}>
			<View style={styles.lane}>
				<LaneBanner color={laneColor(false)} isZolt={false} />
			</View>
			<View style={styles.track}>
				<Track isReached />
			</View>
			<View style={styles.lane}>
				<LaneBanner color={laneColor(true)} isZolt />
			</View>
		</View>
	);
}

export function RankRow({
	rank,
	onClaim,
}: {
	rank: number;
	onClaim: (rank: number, lane: Lane) => void;
}) {
	const { width } = useViewDimensions();
	const { level, ...states } = useWellnessStore((state) => ({
		level: state.level,
		free: laneState(rank, "free", state),
		zolt: laneState(rank, "zolt", state),
	}));
	const isReached = rank <= level;
	const ink = { color: isReached ? "#7A4A92" : "#3A2150" };
	const item = (lane: Lane) => (
		<View style={styles.lane}>
			<JournalItem
				items={journalRewards[rank]?.[lane] ?? []}
				state={states[lane]}
				isZolt={lane === "zolt"}
				width={Math.min(160, width / 3)}
				itemBgColor={ITEM_COLOR}
				onClaim={() => onClaim(rank, lane)}
			/>
		</View>
	);
	return (
		<View style={{ flexDirection: "row", height: RANK_HEIGHT }}>
			{item("free")}
			<View style={styles.track}>
				<Track isReached={isReached} />
				<View
					style={[
						styles.badge,
						{ backgroundColor: isReached ? "#fff" : ITEM_COLOR },
					]}
				>
					<MyLabel
						numberOfLines={1}
						adjustsFontSizeToFit
						allowFontScaling={false}
						style={[ink, { lineHeight: 13, maxWidth: 40 }]}
					>
						{plovanText("ui:rank_a4130d7d2c", "Rank")}
					</MyLabel>
					<MyText fs={24} allowFontScaling={false} style={[ink, styles.rank]}>
						{formatPlovanNumber(rank)}
					</MyText>
				</View>
				<Track isReached={rank < level} />
			</View>
			{item("zolt")}
		</View>
	);
}

const styles = StyleSheet.create({
	lane: { alignItems: "center", flex: 1, justifyContent: "center" },
	track: { alignItems: "center", width: 50 },
	badge: {
		alignItems: "center",
		borderRadius: 25,
		height: 50,
		justifyContent: "center",
		width: 50,
	},
	rank: { lineHeight: 30, marginBottom: -3, marginTop: -6 },
});

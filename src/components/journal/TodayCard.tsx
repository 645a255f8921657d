import { Pressable, StyleSheet, View } from "react-native";
import { rowKeysOf } from "#/game/journal/entry";
import { canStamp } from "#/game/journal/stamp";
import { plovanText } from "#/i18n";
import { entryOfDay } from "#/lib/time";
import { useWellnessStore, type WellnessDayEntry } from "#/state/wellness";
import { Touchable } from "#/ui/buttons/Touchable";
import { useToday } from "#/ui/hooks/useToday";
import { Icon } from "#/ui/icons/Icon";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { lightTheme } from "#/ui/theme";
import { EntryContent } from "./page/EntryContent";
import { Paper, PaperFrame, PlacedSticker } from "./page/Paper";
import { StampButton } from "./StampButton";
import { useStamping } from "./useStamping";

const TAB_HEIGHT = 26;

const hasContent = (entry: WellnessDayEntry) =>
	Boolean(
		entry.reflection ||
			entry.selfCareKitMap ||
			entry.extras?.length ||
			rowKeysOf(entry).length,
	);

/** Today's page, which leads to the journal and offers the stamp. */
export function TodayCard(props: {
	flat?: boolean;
	/** Takes the place of opening the journal. */
	onPress?: () => void;
	highlightLastActivity?: boolean;
}) {
	const navigation = useNavigation();
	const today = useToday();
	const { entry, xpClaimedDay } = useWellnessStore((state) => ({
		entry: entryOfDay(state.history, today),
		xpClaimedDay: state.xpClaimedDay,
	}));
	const stamping = useStamping({
		top: TAB_HEIGHT + 50,
		right: 50,
		badgeTop: 0,
	});
	const open = props.onPress ?? (() => navigation.navigate("JournalTabs"));
	const stickers = entry?.stickers?.map((sticker) => (
		<PlacedSticker key={sticker.instanceId} sticker={sticker} />
	));
	return (
		<View>
			<Touchable reach={9} onPress={open} style={styles.tab}>
				<MyLabel fs={11} style={{ color: lightTheme.textColor }}>
					{plovanText("ui:my_journal_614eb1c91b", "my journal")}
				</MyLabel>
				<Icon name="arrow-right" size={14} color={lightTheme.textColor} />
			</Touchable>
			<PaperFrame>
				<View>
					{/* No button to a screen reader, which reads the rows and presses the tab. */}
					<Pressable accessible={false} tabIndex={-1} onPress={open}>
						<Paper look={entry ?? {}} flat={props.flat} stickers={stickers}>
							{entry && hasContent(entry) ? (
								<EntryContent
									entry={entry}
									hideDate
									highlightLastExtra={props.highlightLastActivity}
								/>
							) : (
								<MyText fs={12} style={styles.empty}>
									{plovanText(
										"ui:activities_you_do_will_show_b1fa76ec78",
										"Activities you do will show up here!",
									)}
								</MyText>
							)}
						</Paper>
					</Pressable>
					{entry && canStamp(entry, xpClaimedDay) && (
						<StampButton
							onPress={() => {
								tapFeedback();
								stamping.begin(entry.day);
							}}
						/>
					)}
				</View>
			</PaperFrame>
			{stamping.layer}
		</View>
	);
}

const styles = StyleSheet.create({
	tab: {
		alignItems: "center",
		alignSelf: "center",
		backgroundColor: "rgba(255, 255, 255, 0.85)",
		borderTopLeftRadius: 14,
		borderTopRightRadius: 14,
		flexDirection: "row",
		gap: 4,
		minHeight: TAB_HEIGHT,
		paddingHorizontal: 16,
	},
	empty: { marginVertical: "auto", paddingHorizontal: 24, textAlign: "center" },
});

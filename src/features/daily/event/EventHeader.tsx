/*
 * Draws the top of the event screen in the event's own colours: its name, the days that are left,
 * and Rira with a speech bubble. It keeps no state; the caller supplies the event and the day
 * count.
 */
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { ActiveMonthlyEvent } from "#/game/events/monthlyEvents";
import { plovanPlural, plovanText, renderPlovanMessage } from "#/i18n";
import { inkOn, readableTone } from "#/ui/contrast";
import { Card } from "#/ui/layout/Card";
import { Surface } from "#/ui/layout/Surface";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { SvgRira, SvgTimeIcon } from "./eventPictures";

export function EventHeader({
	event,
	daysLeft,
}: {
	event: ActiveMonthlyEvent;
	/**
	 * Counts calendar days. On the last day it is 0 and still shown as a number; only a negative
	 * count reads as expired.
	 */
	daysLeft: number;
}) {
	// The coloured surface reaches up behind the status bar, so its content is pushed down by the
	// inset plus 8.
	const { top } = useSafeAreaInsets();
	// Header colours differ between events, so the text colour is chosen against the background
	// instead of being fixed.
	const ink = { color: inkOn(event.headerBgColor) };
	return (
		<Surface
			style={{
				backgroundColor: event.headerBgColor,
				overflow: "hidden",
				paddingTop: top + 8,
			}}
		>
			<View style={tw("items-center")}>
				<MyLabel style={ink}>
					{plovanText("ui:monthly_event_cc4b9e1fbf", "Monthly Event")}
				</MyLabel>
				<MyText
					fs={14}
					role="heading"
					numberOfLines={1}
					adjustsFontSizeToFit
					style={[ink, styles.name]}
				>
					{renderPlovanMessage(event.name)}
				</MyText>
				<View
					style={[
						styles.pill,
						{ backgroundColor: readableTone("#fff", event.itemBgColor) },
					]}
				>
					<View style={styles.clock}>
						<SvgTimeIcon />
					</View>
					<MyText white fs={11}>
						{daysLeft < 0
							? plovanText("ui:expired_fa64ea1e82", "expired")
							: plovanPlural(
									"ui:day_02b4fc5985",
									"{{count}} day",
									"{{count}} days",
									daysLeft,
								)}
					</MyText>
				</View>
			</View>
			<View style={styles.stage}>
				<SvgRira />
				<Card style={styles.speech}>
					<View style={styles.tail} />
					<MyText fs={15} style={tw("text-center")}>
						{plovanText(
							"ui:you_look_fabulous_fb099b1cc8",
							"You look fabulous.",
						)}
					</MyText>
				</Card>
			</View>
		</Surface>
	);
}

/**
 * The stage is 396 wide and the bubble 180, placed 2 from the right, so the bubble starts at 214
 * and covers the last 86 of the 300 wide drawing. Its tail is a square turned by 45 degrees that
 * sticks out on the left, towards her. A change to one of these widths shifts the others' fit.
 */
const styles = StyleSheet.create({
	// Between the arrow and the days that are left.
	name: { maxWidth: "45%" },
	pill: {
		borderRadius: 12,
		paddingLeft: 20,
		paddingRight: 10,
		paddingVertical: 3,
		position: "absolute",
		right: 10,
		top: 6,
	},
	clock: { left: -14, position: "absolute", top: -6 },
	// Rira's drawing has air on both sides, into which her words reach.
	stage: { alignSelf: "center", marginLeft: -50, marginTop: -6, width: 396 },
	speech: { position: "absolute", right: 2, top: 36, width: 180 },
	tail: {
		backgroundColor: "#fff",
		borderRadius: 3,
		height: 16,
		left: -6,
		position: "absolute",
		top: 22,
		transform: [{ rotate: "45deg" }],
		width: 16,
	},
});

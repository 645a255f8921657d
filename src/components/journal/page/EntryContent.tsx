import { View } from "react-native";
import type { WellnessDayEntry } from "#/state/wellness";
import { EntryDate } from "./EntryDate";
import { ReflectionSection } from "./Row";
import { SelfCareChecklist } from "./selfCareRows";
import { WellnessEntryInside } from "./WellnessEntryInside";

/** All that is written on a page, to be read only. */
export function EntryContent(props: {
	entry: WellnessDayEntry;
	/** The date keeps its room, so that the stickers cover the same lines. */
	hideDate?: boolean;
	highlightLastExtra?: boolean;
}) {
	const { entry, hideDate, highlightLastExtra } = props;
	return (
		<>
			<View aria-hidden={hideDate} style={hideDate && { opacity: 0 }}>
				<EntryDate day={entry.day} />
			</View>
			{entry.reflection ? (
				<ReflectionSection reflection={entry.reflection} />
			) : null}
			<WellnessEntryInside entry={entry} />
			{entry.extras?.map((extra, index, extras) => (
				<WellnessEntryInside
					// biome-ignore lint/suspicious/noArrayIndexKey: extras have no id, and these rows no state
					key={index}
					entry={extra}
					extra
					exclamation={highlightLastExtra && index === extras.length - 1}
				/>
			))}
			<SelfCareChecklist selfCareChecklist={entry.selfCareKitMap} />
		</>
	);
}

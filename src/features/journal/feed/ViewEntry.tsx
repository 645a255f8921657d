import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { pageColumn } from "#/components/journal/page/Paper";
import { WellnessHistoryEntry } from "#/components/journal/WellnessHistoryEntry";
import type { WellnessDayEntry } from "#/state/wellness";
import { useNavigation } from "#/ui/navigation/navigation";

export function ViewEntry(props: {
	entry: WellnessDayEntry;
	onAddSticker: () => void;
	showAddSticker: boolean;
}) {
	const { entry, onAddSticker, showAddSticker } = props;
	const navigation = useNavigation();
	const { bottom } = useSafeAreaInsets();
	return (
		<ScrollView
			showsVerticalScrollIndicator={false}
			keyboardShouldPersistTaps="handled"
			contentContainerStyle={[pageColumn, { paddingBottom: bottom + 24 }]}
		>
			<WellnessHistoryEntry
				entry={entry}
				marginHorizontal={0}
				onEdit={() => navigation.navigate("EditEntry", { day: entry.day })}
				onAddSticker={showAddSticker ? onAddSticker : undefined}
			/>
		</ScrollView>
	);
}

import { useEffect } from "react";
import { ScrollView } from "react-native";
import { create } from "zustand";
import type { TodayCard } from "#/components/journal/TodayCard";

const useCode = create<{ Card?: typeof TodayCard }>(() => ({}));

/** The journal's code is no part of the first screen. After a failure the next opening of the menu tries again. */
export const loadTodayCard = () =>
	import("#/components/journal/TodayCard").then(
		({ TodayCard }) => useCode.setState({ Card: TodayCard }),
		() => {},
	);

/** Today's page of the journal. A long one scrolls. */
export function TodayPage() {
	const Card = useCode((code) => code.Card);
	useEffect(() => {
		if (!Card) loadTodayCard();
	}, [Card]);
	return (
		<ScrollView
			showsVerticalScrollIndicator={false}
			contentContainerStyle={{ flexGrow: 1 }}
			style={{ borderRadius: 24 }}
		>
			{Card && <Card flat />}
		</ScrollView>
	);
}

import { type ReactElement, useRef, useState } from "react";
import {
	type NativeScrollEvent,
	type NativeSyntheticEvent,
	View,
} from "react-native";
import { tw } from "#/ui/tw";

interface Place {
	/** Where a list that comes back begins. */
	initialScrollIndex?: number;
	onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/**
 * A browser takes a covered screen's size away, and a list then loses its place.
 * It leaves meanwhile, and comes back at the row where it was.
 */
export function KeepsPlace(props: {
	rowHeight: number;
	columns: number;
	children: (place: Place) => ReactElement;
}) {
	const { rowHeight, columns } = props;
	const offset = useRef(0);
	const [isHidden, setHidden] = useState(false);
	// Set only while the list is away: a later change would scroll it.
	const [initialScrollIndex, setIndex] = useState<number>();
	return (
		<View
			style={tw("flex-1")}
			onLayout={({ nativeEvent }) => {
				const hides = nativeEvent.layout.width === 0;
				if (hides) setIndex(Math.round(offset.current / rowHeight) * columns);
				setHidden(hides);
			}}
		>
			{!isHidden &&
				props.children({
					initialScrollIndex,
					onScroll({ nativeEvent }) {
						offset.current = nativeEvent.contentOffset.y;
					},
				})}
		</View>
	);
}

import type { ReactNode } from "react";
import { ScrollView, StyleSheet, useWindowDimensions } from "react-native";
import { IdText, type IdTextProps } from "../marks/IdText";

/** A sheet's full width. It scrolls where a small phone or a long language needs it. */
export function SheetColumn({ children }: { children: ReactNode }) {
	const { height } = useWindowDimensions();
	return (
		<ScrollView
			alwaysBounceVertical={false}
			style={[styles.column, { maxHeight: 0.8 * height }]}
			contentContainerStyle={styles.content}
		>
			{children}
		</ScrollView>
	);
}

export function SheetTitle(props: IdTextProps) {
	return (
		<IdText
			balanced
			role="heading"
			variant="sheetTitle"
			color="ink"
			style={styles.text}
			{...props}
		/>
	);
}

export function SheetText(props: IdTextProps) {
	return <IdText balanced variant="sheetBody" style={styles.text} {...props} />;
}

const styles = StyleSheet.create({
	column: { alignSelf: "stretch", flexGrow: 0 },
	content: { gap: 14, paddingTop: 6 },
	text: { textAlign: "center", maxWidth: "100%" },
});

import type { ReactNode, Ref } from "react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** A kit's column: it scrolls on a small phone, and its buttons answer while the keyboard is up. */
export function KitScroll({
	children,
	ref,
}: {
	children: ReactNode;
	ref?: Ref<ScrollView>;
}) {
	const { bottom } = useSafeAreaInsets();
	return (
		<ScrollView
			ref={ref}
			keyboardShouldPersistTaps="handled"
			showsVerticalScrollIndicator={false}
			contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom + 24 }}
		>
			{children}
		</ScrollView>
	);
}

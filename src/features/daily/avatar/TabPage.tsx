import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { DarkenOverlay } from "#/ui/backgrounds/DarkenOverlay";
import { Page } from "#/ui/layout/Card";
import { tw } from "#/ui/tw";

/** Where a tab's content begins, under the floating tab bar. */
export const useTabTop = () => useSafeAreaInsets().top + 64;

/** A dark tab that scrolls. The footer lies over it. */
export function TabPage(props: {
	paddingBottom: number;
	footer?: ReactNode;
	children: ReactNode;
}) {
	return (
		<Page style={tw("flex-1")}>
			<DarkenOverlay />
			<ScrollView
				bounces={false}
				showsVerticalScrollIndicator={false}
				style={{ marginTop: useTabTop() }}
				contentContainerStyle={[
					tw("px-4 gap-3"),
					{ paddingBottom: props.paddingBottom },
				]}
			>
				{props.children}
			</ScrollView>
			{props.footer}
		</Page>
	);
}

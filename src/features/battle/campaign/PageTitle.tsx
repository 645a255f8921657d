import { useSafeAreaInsets } from "react-native-safe-area-context";
import { MyLabel } from "#/ui/text/MyText";

/** Stands at the top, clear of the back arrow. */
export function PageTitle({ children }: { children: string }) {
	const { top } = useSafeAreaInsets();
	return (
		<MyLabel
			role="heading"
			white
			fs={14}
			style={{ marginHorizontal: 48, marginTop: top + 8, textAlign: "center" }}
		>
			{children}
		</MyLabel>
	);
}

import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PetTheme } from "#/components/pet/petTheme";
import type { Pet } from "#/data/pet";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { MaybeScroll } from "#/ui/layout/MaybeScroll";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { tw } from "#/ui/tw";

/** Room for the caption above the round button. */
const CAPTION = 40;

/** A page in a pet's colours, with a column that stands in its middle until it must scroll. */
export function PetPage(props: {
	pet: Pet;
	squeeze?: boolean;
	children: ReactNode;
	/** Lie over the column: what stands in the top corners, and a close button. */
	controls?: ReactNode;
	/** The round button that leads on. The column ends above its caption. */
	button?: ReactNode;
}) {
	const { top } = useSafeAreaInsets();
	const { paddingBottom } = useBottomListPadding();
	return (
		<PetTheme pet={props.pet}>
			<View style={tw("flex-1 overflow-hidden")}>
				<WaveBg pet={props.pet} squeeze={props.squeeze} />
				<MaybeScroll
					style={{ marginBottom: props.button ? paddingBottom + CAPTION : 0 }}
					contentContainerStyle={[
						tw("items-center justify-center px-5"),
						{
							flexGrow: 1,
							paddingBottom:
								props.controls && !props.button ? paddingBottom : 12,
							paddingTop: top + (props.controls ? 56 : 16),
						},
					]}
				>
					{props.children}
				</MaybeScroll>
				{props.controls}
				{props.button}
			</View>
		</PetTheme>
	);
}

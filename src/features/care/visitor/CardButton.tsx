import type { ReactNode } from "react";
import { View } from "react-native";
import { MyButton } from "#/ui/buttons/MyButton";
import { Pointer } from "#/ui/motion/Pointer";
import { MyText, SpecialTextProvider } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";

/** A wide button of the visitor's card: a picture, what it does, and a line about it. */
export function CardButton(props: {
	icon: ReactNode;
	title: ReactNode;
	subtitle?: string;
	onPress?: () => void;
	disabled?: boolean;
	/** The tutorial's hand. */
	pointer?: boolean;
}) {
	const { icon, title, subtitle, onPress, disabled, pointer } = props;
	return (
		<MyButton
			onPress={onPress}
			disabled={disabled}
			style={[tw("w-full"), disabled && { opacity: 0.5 }]}
			innerStyle={{ gap: 8, minHeight: 72, paddingHorizontal: 12 }}
			icon={<View style={[tw("items-center"), { width: 70 }]}>{icon}</View>}
			textChildren={
				// The card forces its tint on every text; a button has a ground of its own.
				<SpecialTextProvider color="">
					<View style={tw("flex-1")}>
						{pointer && <Pointer size={40} style={{ top: -46 }} />}
						<MyText fs={17}>{title}</MyText>
						{subtitle && (
							<MyText fs={12} secondary>
								{subtitle}
							</MyText>
						)}
					</View>
				</SpecialTextProvider>
			}
		/>
	);
}

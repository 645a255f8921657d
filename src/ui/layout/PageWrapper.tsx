/*
 * Stacks an optional title chip, the children and a close button on a themed page, and defines the
 * props that `ModalWrapper` extends.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ClosePageButton } from "../buttons/roundButtons";
import { Chip } from "../text/tags";
import { useThemeContext } from "../theme";
import { tw } from "../tw";
import { Page } from "./Card";

/**
 * Shared with `ModalWrapper`: a prop added here is accepted there too, but has no effect until
 * that component reads it.
 */
export type WrapperProps = {
	children?: ReactNode;
	/** Instead of the theme's page colour. */
	bgColor?: string;
	title?: string;
	noClose?: boolean;
};

/** A full page with an optional title and a close button. */
export function PageWrapper(props: WrapperProps) {
	const { children, bgColor, title, noClose } = props;
	const { chipBg, textColor } = useThemeContext();
	// Only the title's margin uses this inset. Without a title the children begin at the page's
	// upper edge and must keep clear of the status bar themselves.
	const { top } = useSafeAreaInsets();
	return (
		<Page
			style={[{ flex: 1 }, bgColor ? { backgroundColor: bgColor } : undefined]}
		>
			{title && (
				<View
					style={[
						tw("w-full items-center"),
						{ marginBottom: 8, marginTop: top },
					]}
				>
					<Chip role="heading">{title}</Chip>
				</View>
			)}
			{children}
			{!noClose && <ClosePageButton color={chipBg} iconColor={textColor} />}
		</Page>
	);
}

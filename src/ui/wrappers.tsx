/*
 * Frames whole screens: a `Page` with an optional title chip, the content and a close button. The
 * two frames differ in their close button and in how they keep clear of the system's bar at the
 * top. The button comes after the children, so it is drawn above them where they overlap.
 */
import type { ReactNode } from "react";
import { StatusBar, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isAndroid } from "#/platform/build";
import { Page } from "./Card";
import { CloseMainMenuButton, ClosePageButton } from "./roundButtons";
import { Chip } from "./tags";
import { useThemeContext } from "./theme";
import { tw } from "./tw";

type WrapperProps = {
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
	// The inset is used only as the title's margin; without a title this frame adds no room at the
	// top.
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

/** The frame of screens that lie over others. */
export function ModalWrapper(
	props: WrapperProps & { fullscreen?: boolean; noPaddingTop?: boolean },
) {
	const { children, bgColor, title, noClose, fullscreen, noPaddingTop } = props;
	const { top } = useSafeAreaInsets();
	// With an inset of 40, Android and fullscreen modals get 40, and other ones 0. `noPaddingTop`
	// makes it 0 everywhere, for content that should reach the upper edge.
	const paddingTop = !noPaddingTop && (isAndroid || fullscreen) ? top : 0;
	return (
		<Page
			style={[
				tw("w-full h-full"),
				{ paddingTop },
				bgColor ? { backgroundColor: bgColor } : undefined,
			]}
		>
			{!isAndroid && !fullscreen && <StatusBar barStyle="light-content" />}
			{title && (
				<View
					style={[
						tw("w-full items-center"),
						{ marginBottom: 8, marginTop: 16 + (isAndroid ? top : 0) },
					]}
				>
					<Chip role="heading">{title}</Chip>
				</View>
			)}
			{children}
			{!noClose && <CloseMainMenuButton noEntering />}
		</Page>
	);
}

/*
 * Lays out a page that takes its parent's whole size: an optional title chip, the children, then a
 * close button unless `noClose` is set. The top inset and the status bar's style depend on the
 * platform and on `fullscreen`.
 */
import { StatusBar, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isAndroid } from "#/platform/build";
import { CloseMainMenuButton } from "../buttons/roundButtons";
import { Chip } from "../text/tags";
import { tw } from "../tw";
import { Page } from "./Card";
import type { WrapperProps } from "./PageWrapper";

/** The frame of screens that lie over others. */
export function ModalWrapper(
	props: WrapperProps & { fullscreen?: boolean; noPaddingTop?: boolean },
) {
	const { children, bgColor, title, noClose, fullscreen, noPaddingTop } = props;
	const { top } = useSafeAreaInsets();
	// Off Android, a modal gets the top inset only when `fullscreen`: with an inset of 47 it is
	// padded by 47, else by 0. `noPaddingTop` makes it 0 everywhere.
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

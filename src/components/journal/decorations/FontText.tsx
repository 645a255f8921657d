import { loadAsync } from "expo-font";
import {
	createContext,
	type ReactNode,
	useContext,
	useEffect,
	useMemo,
} from "react";
import { create } from "zustand";
import { withOtherScripts } from "#/platform/scriptFonts";
import type { DecorationId } from "#/state/wellness";
import { primaryFonts } from "#/ui/text/fonts";
import { MyText, type MyTextProps } from "#/ui/text/MyText";
import { letteringFiles } from "./fontFiles";
import { type FontId, fontOf } from "./fonts";

const FontScope = createContext<{ fontId?: DecorationId }>({});

/** By family. A font is loaded when a page first shows it. */
const useLoadedFonts = create<Record<string, true>>(() => ({}));

export function JournalFontProvider(props: {
	fontId?: DecorationId;
	children?: ReactNode;
}) {
	const { fontId, children } = props;
	const scope = useMemo(() => ({ fontId }), [fontId]);
	useEffect(() => {
		const family = fontOf(fontId)?.name;
		if (!family || useLoadedFonts.getState()[family]) return;
		loadAsync(family, letteringFiles[Number(fontId) as FontId]).then(
			() => useLoadedFonts.setState({ [family]: true }),
			// A browser without a network: the words stay readable in Classic.
			() => {},
		);
	}, [fontId]);
	return <FontScope value={scope}>{children}</FontScope>;
}

export const useJournalFontContext = () => useContext(FontScope);

/** The family and size of a text of `size` in the page's font. */
export function useLettering(size = 16) {
	const font = fontOf(useJournalFontContext().fontId);
	// A phone doesn't draw a text again when its family arrives later.
	const isLoaded = useLoadedFonts((loaded) => font && loaded[font.name]);
	return {
		fontFamily:
			font && isLoaded ? withOtherScripts(font.name) : primaryFonts.regular,
		fontSize: size + (font?.px ?? 0),
	};
}

export function FontText({ fs, style, ...rest }: MyTextProps) {
	const { fontFamily, fontSize } = useLettering(fs || undefined);
	return <MyText {...rest} fs={fontSize} style={[style, { fontFamily }]} />;
}

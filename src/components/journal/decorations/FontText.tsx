import { loadAsync } from "expo-font";
import {
	createContext,
	type ReactNode,
	useContext,
	useEffect,
	useMemo,
} from "react";
import { create } from "zustand";
import { usePlovanLanguage } from "#/i18n";
import { withOtherScripts } from "#/platform/scriptFonts";
import type { DecorationId } from "#/state/wellness";
import { primaryFonts } from "#/ui/text/fonts";
import { MyText, type MyTextProps } from "#/ui/text/MyText";
import { letteringFiles, vietnameseFiles } from "./fontFiles";
import { type FontId, fontOf } from "./fonts";

const FontScope = createContext<{ fontId?: DecorationId }>({});

/** By family. A font is loaded when a page first shows it. */
const useLoadedFonts = create<Record<string, true>>(() => ({}));

/** A page's font as the player's language needs it; nothing for Classic. */
function useJournalFont(id?: DecorationId) {
	const language = usePlovanLanguage();
	const font = fontOf(id);
	if (!font) return undefined;
	const { name, px } = font;
	const vietnamese = vietnameseFiles[Number(id) as FontId];
	return language === "vi" && vietnamese
		? { family: `${name}-vi`, px, file: vietnamese }
		: { family: name, px, file: letteringFiles[Number(id) as FontId] };
}

export function JournalFontProvider(props: {
	fontId?: DecorationId;
	children?: ReactNode;
}) {
	const { fontId, children } = props;
	const scope = useMemo(() => ({ fontId }), [fontId]);
	const { family, file } = useJournalFont(fontId) ?? {};
	useEffect(() => {
		if (!family || !file || useLoadedFonts.getState()[family]) return;
		loadAsync(family, file).then(
			() => useLoadedFonts.setState({ [family]: true }),
			// A browser without a network: the words stay readable in Classic.
			() => {},
		);
	}, [family, file]);
	return <FontScope value={scope}>{children}</FontScope>;
}

export const useJournalFontContext = () => useContext(FontScope);

/** The family and size of a text of `size` in the page's font. */
export function useLettering(size = 16) {
	const font = useJournalFont(useJournalFontContext().fontId);
	// A phone doesn't draw a text again when its family arrives later.
	const isLoaded = useLoadedFonts((loaded) => font && loaded[font.family]);
	return {
		fontFamily:
			font && isLoaded ? withOtherScripts(font.family) : primaryFonts.regular,
		fontSize: size + (font?.px ?? 0),
	};
}

export function FontText({ fs, style, ...rest }: MyTextProps) {
	const { fontFamily, fontSize } = useLettering(fs || undefined);
	return <MyText {...rest} fs={fontSize} style={[style, { fontFamily }]} />;
}

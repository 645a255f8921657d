import {
	createContext,
	type ReactNode,
	useContext,
	useMemo,
	useSyncExternalStore,
} from "react";
import { type IdentityKey, identityDefaults } from "./texts";

/** What the package asks of its host's translator. */
export interface IdentityI18n {
	readonly language: string;
	/** The text in the host's language, its placeholders open; nothing if it has none. */
	findText(namespace: "identity", key: string): string | undefined;
	/** Calls the listener after every switch of the language; the result stops that. */
	onLanguageChanged(listener: () => void): () => void;
}

/** A text that is translated when it is shown. */
export interface IdentityMessage {
	key: IdentityKey;
	values?: { provider?: string; email?: string };
}

export type IdentityTranslate = (
	key: IdentityKey,
	values?: IdentityMessage["values"],
) => string;

/** Serves where no host's translator is at hand: always English. */
const defaultIdentityI18n: IdentityI18n = {
	language: "en",
	findText: () => undefined,
	onLanguageChanged: () => () => {},
};

export function createIdentityTranslator(
	i18n: IdentityI18n = defaultIdentityI18n,
): IdentityTranslate {
	return (key, values = {}) => {
		const text = i18n.findText("identity", key) || identityDefaults[key];
		// One pass, so that an address holding a placeholder stays as it is.
		return text.replace(
			/\{\{(provider|email)\}\}/g,
			(placeholder, name: "provider" | "email") => values[name] ?? placeholder,
		);
	};
}

export const defaultIdentityTranslate = createIdentityTranslator();

const HostI18n = createContext(defaultIdentityI18n);

/** Makes the host's translator the one of every view of the package inside. */
export function NimbrelIdI18nProvider(props: {
	i18n: IdentityI18n;
	children: ReactNode;
}) {
	return <HostI18n value={props.i18n}>{props.children}</HostI18n>;
}

export function useIdentityTranslation() {
	const i18n = useContext(HostI18n);
	const readLanguage = () => i18n.language;
	const language = useSyncExternalStore(
		i18n.onLanguageChanged,
		readLanguage,
		readLanguage,
	);
	// biome-ignore lint/correctness/useExhaustiveDependencies: a new function after every switch makes memos on `t` follow
	const t = useMemo(() => createIdentityTranslator(i18n), [i18n, language]);
	return { t, i18n };
}

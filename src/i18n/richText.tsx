import {
	cloneElement,
	Fragment,
	type ReactElement,
	type ReactNode,
} from "react";
import { fillPlaceholders, type PlovanValues, plovanI18n } from "./translator";

interface RichTextProps {
	/** The key without its namespace. */
	i18nKey: string;
	/** The English text with its tags; `plovanPlural` of the key with a count. */
	defaults: string;
	count?: number;
	values?: PlovanValues;
	/** The element for each tag number. */
	components: readonly ReactElement[] | Record<string, ReactElement>;
}

const tags = /<(\d+)\/>|<(\d+)>([\s\S]*?)<\/\2>/g;

/**
 * A text with styled spans: `<0>…</0>` goes into element 0, `<0/>` is replaced
 * by it. Tags are found before the values go in, so a value can't bring any.
 */
export function PlovanRichText({
	i18nKey,
	defaults,
	count,
	values,
	components,
}: RichTextProps) {
	const allValues = count === undefined ? values : { ...values, count };
	const text = plovanI18n.findText("ui", i18nKey, count) ?? defaults;
	const fill = (piece: string) => fillPlaceholders(piece, allValues ?? {});
	const elements = components as Record<string, ReactElement>;

	const pieces: ReactNode[] = [];
	let end = 0;
	for (const match of text.matchAll(tags)) {
		const [tag, alone, around, content] = match;
		if (match.index > end) pieces.push(fill(text.slice(end, match.index)));
		end = match.index + tag.length;
		const element = elements[alone ?? around ?? ""];
		const inner = content === undefined ? undefined : fill(content);
		pieces.push(
			element ? (
				<Fragment key={match.index}>
					{inner === undefined ? element : cloneElement(element, {}, inner)}
				</Fragment>
			) : (
				inner
			),
		);
	}
	if (end < text.length) pieces.push(fill(text.slice(end)));
	return <>{pieces}</>;
}

/*
 * Turns a text of utility class names into one style record. The names are looked up in a fixed
 * table built from `styleConfig`, their records are merged from left to right, and the result is
 * kept under the exact text for the next call. The types read the same text while compiling and
 * refuse names that the table lacks, so the lookup itself needs no check.
 */
import {
	type FlexStyle,
	StyleSheet,
	type TextStyle,
	type ViewStyle,
} from "react-native";
import { styleConfig } from "./theme";

/**
 * These values are read once, when the module loads, and are the same in every theme. Colours that
 * change with the theme have to come from `useThemeContext` instead.
 */
const { colors, fontSize, spacing } = styleConfig;

/** Warm and wide rather than black and hard, so that cards seem to float. */
const shadows = {
	small: "0px 1px 3px rgba(61, 59, 60, 0.10)",
	medium:
		"0px 1px 2px rgba(61, 59, 60, 0.05), 0px 4px 14px rgba(61, 59, 60, 0.09)",
	large:
		"0px 2px 4px rgba(61, 59, 60, 0.06), 0px 10px 24px rgba(61, 59, 60, 0.14)",
	huge: "0px 4px 8px rgba(61, 59, 60, 0.08), 0px 20px 44px rgba(61, 59, 60, 0.22)",
};

/**
 * `as const satisfies` checks each record against `TextStyle` but keeps the exact keys, from which
 * `TwClass` is made; a plain type annotation would widen them to any string. The spacing steps are
 * uneven (4 is 16, 5 is 24) and end at 6, so sizes off that scale, such as `mt-8`, are written out
 * as numbers.
 */
const classes = {
	absolute: { position: "absolute" },
	relative: { position: "relative" },
	flex: { display: "flex" },
	"flex-1": { flex: 1 },
	"flex-row": { flexDirection: "row" },
	"flex-col": { flexDirection: "column" },
	"flex-row-reverse": { flexDirection: "row-reverse" },
	"flex-wrap-reverse": { flexWrap: "wrap-reverse" },
	"items-center": { alignItems: "center" },
	"justify-center": { justifyContent: "center" },
	"justify-between": { justifyContent: "space-between" },
	"self-center": { alignSelf: "center" },
	"self-start": { alignSelf: "flex-start" },
	"overflow-hidden": { overflow: "hidden" },
	"gap-3": { gap: spacing[3] },

	"w-full": { width: "100%" },
	"h-full": { height: "100%" },
	"w-1": { width: spacing[1] },
	"h-1": { height: spacing[1] },
	"w-3": { width: spacing[3] },
	"h-3": { height: spacing[3] },
	"h-4": { height: spacing[4] },
	"max-w-sm": { maxWidth: 384 },

	"mt-1": { marginTop: spacing[1] },
	"mt-3": { marginTop: spacing[3] },
	"mt-4": { marginTop: spacing[4] },
	"mt-8": { marginTop: 32 },
	"-mt-2": { marginTop: -spacing[2] },
	"mb-2": { marginBottom: spacing[2] },
	"mb-3": { marginBottom: spacing[3] },
	"mb-4": { marginBottom: spacing[4] },
	"ml-2": { marginLeft: spacing[2] },
	"mr-1": { marginRight: spacing[1] },
	"my-2": { marginVertical: spacing[2] },

	"p-3": { padding: spacing[3] },
	"p-4": { padding: spacing[4] },
	"pr-2": { paddingRight: spacing[2] },
	"pt-4": { paddingTop: spacing[4] },
	"pt-5": { paddingTop: spacing[5] },
	"px-1": { paddingHorizontal: spacing[1] },
	"px-2": { paddingHorizontal: spacing[2] },
	"px-3": { paddingHorizontal: spacing[3] },
	"px-4": { paddingHorizontal: spacing[4] },
	"px-5": { paddingHorizontal: spacing[5] },
	"py-0": { paddingVertical: spacing[0] },
	"py-0.5": { paddingVertical: 2 },
	"py-1": { paddingVertical: spacing[1] },
	"py-2": { paddingVertical: spacing[2] },
	"py-3": { paddingVertical: spacing[3] },

	"top-0": { top: spacing[0] },
	"left-0": { left: spacing[0] },
	"top-2": { top: spacing[2] },
	"left-5": { left: spacing[5] },
	"right-5": { right: spacing[5] },
	"-top-2": { top: -spacing[2] },
	"-bottom-2.5": { bottom: -10 },
	"-bottom-4": { bottom: -spacing[4] },

	"z-10": { zIndex: 10 },
	"z-20": { zIndex: 20 },
	"-z-10": { zIndex: -10 },

	"rounded-md": { borderRadius: 6 },
	"rounded-lg": { borderRadius: 8 },
	"rounded-2xl": { borderRadius: 16 },
	"rounded-3xl": { borderRadius: 24 },
	"rounded-full": { borderRadius: 9999 },
	"rounded-t-xl": { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
	"rounded-b-xl": { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
	"rounded-br-xl": { borderBottomRightRadius: 12 },

	border: { borderWidth: 1 },

	shadow: { boxShadow: shadows.small },
	"shadow-md": { boxShadow: shadows.medium },
	"shadow-lg": { boxShadow: shadows.large },
	"shadow-2xl": { boxShadow: shadows.huge },
	"elevation-10": { elevation: 10 },

	"text-center": { textAlign: "center" },
	"text-xs": { fontSize: fontSize.xs },
	"text-sm": { fontSize: fontSize.sm },
	"text-base": { fontSize: fontSize.base },
	"text-2xl": { fontSize: fontSize["2xl"] },
	"text-error": { color: colors.error },
	"text-primary-600": { color: colors.primary[600] },
	"text-white": { color: colors.white },
	"font-bold": { fontWeight: "bold" },
	italic: { fontStyle: "italic" },

	"bg-night": { backgroundColor: colors.night.default },
} as const satisfies Record<string, TextStyle>;

type TwClass = keyof typeof classes;

/**
 * Splits the text at its first blank and collects the names that the table lacks: "p-4 px-6" drops
 * "p-4" and leaves "px-6". A union is checked member by member, so both outcomes of a condition
 * inside a template must be valid. The empty name is allowed because such a condition may give "".
 * A text typed only as `string` is refused, as its names can't be known.
 */
type UnknownClass<S extends string> = S extends `${infer First} ${infer Rest}`
	? Exclude<First, TwClass | ""> | UnknownClass<Rest>
	: Exclude<S, TwClass | "">;

/**
 * With no unknown name left this is `unknown`, which changes nothing in `S & unknown`. Otherwise
 * it demands a property that no string has, so the call fails to compile and the message names the
 * class.
 */
type OnlyKnownClasses<S extends string> = [UnknownClass<S>] extends [never]
	? unknown
	: { noSuchClass: UnknownClass<S> };

/** Fits views, texts and pictures alike. */
type TwStyle = Omit<ViewStyle, keyof FlexStyle> &
	Omit<FlexStyle, "overflow"> & { overflow?: "hidden" };

/**
 * Keyed by the whole text, so the same classes in another order make a second entry. Nothing is
 * removed: it grows with the number of different texts. Callers share the records and must not
 * change them.
 */
const cache = new Map<string, TwStyle>();

/**
 * The style record of utility classes separated by spaces. A later class beats
 * an earlier one. The same text always gives the same record.
 */
export function tw<const S extends string>(
	text: S & OnlyKnownClasses<S>,
): TwStyle {
	// On a miss the records are copied into a fresh object, which leaves the table untouched. An
	// empty name finds `undefined`, which `Object.assign` skips. Only equal keys replace each
	// other: "p-3 py-1" keeps both `padding` and `paddingVertical`.
	let style = cache.get(text);
	if (!style) {
		const merged: TwStyle = Object.assign(
			{},
			...text.split(" ").map((name) => classes[name as TwClass]),
		);
		// In a browser a plain record is an inline style, whose `padding` would beat a sheet's `paddingTop`.
		style = StyleSheet.create({ merged }).merged;
		cache.set(text, style);
	}
	// Giving back the same object lets React see an unchanged style when a component draws again.
	return style;
}

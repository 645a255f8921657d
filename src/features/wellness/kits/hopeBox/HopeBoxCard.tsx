import { useRef, useState } from "react";
import { Pressable, StyleSheet, TextInput, View } from "react-native";
import { plovanText } from "#/i18n";
import type { HopeBoxItem } from "#/state/wellness";
import { DoubleTapShield } from "#/ui/buttons/DoubleTapShield";
import { Touchable } from "#/ui/buttons/Touchable";
import { growsWithText } from "#/ui/forms/growsWithText";
import { useAutosave } from "#/ui/hooks/useAutosave";
import { Card } from "#/ui/layout/Card";
import { LineSeparator } from "#/ui/layout/separators";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { primaryFonts } from "#/ui/text/fonts";
import { MAX_FONT_SCALE } from "#/ui/text/MyText";
import { heartColor, lightTheme, primaryColors, smColor } from "#/ui/theme";
import { Badge } from "../pieces/Badge";
import { bodyFont } from "../pieces/bodyFont";
import { Emoji } from "../pieces/Emoji";

/** Of the delete button, beyond its drawing. */
const REACH = 8;

type Edits = Partial<Pick<HopeBoxItem, "title" | "body">>;

interface HopeBoxCardProps {
	data: HopeBoxItem;
	selectedId: string;
	setSelectedId: (id: string) => void;
	isBottom: boolean;
	onDelete: (id: string) => void;
	/** Counts when the card is first shown. */
	shouldAnimate: boolean;
	isFontReady: boolean;
	/** Saves the edited entry. */
	onBlur: (entry: HopeBoxItem) => void;
}

export function HopeBoxCard({ data, ...props }: HopeBoxCardProps) {
	const { edits, edit, save } = useAutosave<Edits>((typed) =>
		props.onBlur({ ...data, ...typed }),
	);
	const entry = { ...data, ...edits };
	const [Entrance] = useState(() =>
		props.shouldAnimate ? AppearanceAnimation : View,
	);
	const body = useRef<TextInput>(null);
	const isSelected = props.selectedId === data.id;
	const select = () => props.setSelectedId(data.id);
	const field = {
		onFocus: select,
		onBlur: save,
		maxFontSizeMultiplier: MAX_FONT_SCALE,
		underlineColorAndroid: "transparent",
	};

	return (
		<Entrance style={!props.isBottom && styles.above}>
			<Pressable
				// Screen readers and keyboards go straight to the two fields.
				accessible={false}
				tabIndex={-1}
				onPress={() => {
					if (isSelected) return;
					select();
					body.current?.focus();
				}}
			>
				<Card flat style={[styles.card, isSelected && styles.selected]}>
					<View style={styles.head}>
						<Emoji size={16}>{entry.emoji}</Emoji>
						<TextInput
							{...field}
							aria-label={plovanText("ui:title_7e8cd2056d", "Title")}
							value={entry.title}
							onChangeText={(title) => edit({ title })}
							style={[
								styles.field,
								styles.title,
								{ fontFamily: primaryFonts.regular },
							]}
						/>
						{isSelected && (
							// The tap that selects may have been on this very spot.
							<DoubleTapShield style={styles.delete}>
								<Touchable
									label={plovanText("ui:delete_e2d0a54968", "Delete")}
									reach={REACH}
									onPress={() => props.onDelete(data.id)}
								>
									<Badge icon="close" color={heartColor} />
								</Touchable>
							</DoubleTapShield>
						)}
					</View>
					<LineSeparator color={lightTheme.textColor} marginVertical={6} />
					<TextInput
						{...field}
						ref={body}
						multiline
						scrollEnabled={false}
						aria-label={entry.title}
						placeholder={plovanText(
							"ui:write_here_145ee50f29",
							"Write here...",
						)}
						placeholderTextColor={primaryColors[700]}
						value={entry.body}
						onChangeText={(text) => edit({ body: text })}
						style={[
							styles.field,
							styles.body,
							growsWithText,
							bodyFont(props.isFontReady),
						]}
					/>
				</Card>
			</Pressable>
		</Entrance>
	);
}

const styles = StyleSheet.create({
	delete: { margin: -REACH, padding: REACH },
	above: { marginBottom: 8 },
	card: { borderColor: "transparent", borderWidth: 2, paddingVertical: 10 },
	selected: { borderColor: smColor },
	head: { alignItems: "center", flexDirection: "row", gap: 8 },
	field: {
		color: lightTheme.textColor,
		fontSize: 16,
		outlineStyle: "solid",
		outlineWidth: 0,
		padding: 0,
	},
	title: {
		flex: 1,
		minHeight: 32,
		minWidth: 0,
	},
	body: {
		lineHeight: 24,
		minHeight: 48,
		opacity: 0.8,
		textAlignVertical: "top",
	},
});

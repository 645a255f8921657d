/*
 * Draws a bottom sheet in which one picture is chosen from a list and then put to use. It keeps no
 * state of its own: a tap passes the picture's id to onSelect, and the mark moves once the parent
 * hands that id back as selected. The check button passes the same id to onUse. Closing is left to
 * the parent as well, through onClose and visible.
 */
import { Pressable, StyleSheet, View } from "react-native";
import type { IdentityPicture } from "../client";
import { Picture } from "../controls/Picture";
import { RoundIconButton } from "../controls/RoundIconButton";
import { BottomSheet } from "../sheets/BottomSheet";
import { SheetColumn } from "../sheets/sheetContent";
import { circle, colors, sizes } from "../tokens";
import { useIdentityTranslation } from "../translator";

export function PictureSheet({
	visible,
	pictures,
	selected,
	onSelect,
	onUse,
	onClose,
}: {
	visible: boolean;
	pictures: IdentityPicture[];
	/**
	 * Null while nothing is chosen, which disables the check button.
	 */
	selected: string | null;
	onSelect(id: string): void;
	onUse(id: string): void;
	onClose(): void;
}) {
	const { t } = useIdentityTranslation();
	return (
		<BottomSheet visible={visible} onClose={onClose}>
			<SheetColumn>
				<View role="radiogroup" style={styles.choices}>
					{pictures.map(({ id, imageUrl }, index) => (
						<Pressable
							key={id}
							role="radio"
							aria-label={`${t("picture.label")} ${index + 1}`}
							aria-checked={id === selected}
							onPress={() => onSelect(id)}
							style={[styles.choice, id === selected && styles.selected]}
						>
							<View aria-hidden>
								<Picture uri={imageUrl} size={sizes.pictureChoice} />
							</View>
						</Pressable>
					))}
				</View>
				<View style={styles.use}>
					<RoundIconButton
						icon="check"
						accessibilityLabel={t("picture.use")}
						disabled={selected === null}
						onPress={() => selected !== null && onUse(selected)}
					/>
				</View>
			</SheetColumn>
		</BottomSheet>
	);
}

/**
 * Unselected choices have a transparent border of the same width, so marking one changes a colour
 * and moves nothing.
 */
const styles = StyleSheet.create({
	choices: {
		flexDirection: "row",
		flexWrap: "wrap",
		justifyContent: "center",
		columnGap: 16,
		rowGap: 8,
	},
	choice: {
		...circle(sizes.pictureChoice + 12),
		borderWidth: 3,
		borderColor: "transparent",
	},
	selected: { borderColor: colors.star },
	use: { alignItems: "center", marginTop: 6 },
});

/*
 * Shows the egg in the nest, or a preview coloured by the placed crystals while there is none. A
 * preview with crystals gets a reset button, and an egg that is ready gets a tag with its rarity;
 * the two never show together. The choice of crystals belongs to the parent, which is asked
 * through onReset to clear it.
 */
import { StyleSheet, View } from "react-native";
import { EggPicture } from "#/components/egg/EggPicture";
import { useEggReady } from "#/components/egg/useEggReady";
import {
	type Crystals,
	countCrystals,
	eggToColor,
	rollEggRarity,
} from "#/game/eggs/eggRolls";
import { getRarityName, plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import type { EggInfo } from "#/state/activePets";
import { Touchable } from "#/ui/buttons/Touchable";
import { rarityToColor } from "#/ui/currency";
import { Icon } from "#/ui/icons/Icon";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { SvgCreateSkevEgg } from "#/ui/pictures/SvgCreateSkevEgg";
import { MyText } from "#/ui/text/MyText";
import { PointedTag } from "#/ui/text/tags";
import { darkTheme } from "#/ui/theme";
import { GenericCuddleWrapper } from "./GenericCuddleWrapper";

const SIZE = 120;

function RarityTag({ egg }: { egg: EggInfo }) {
	// Called at each render, so the tag relies on the same egg giving the same rarity. The tag and
	// its alert share the name found here.
	const rarity = rollEggRarity(egg);
	const value1 = getRarityName(rarity);
	return (
		<View style={styles.tag}>
			<PointedTag
				right
				short
				noNegativeMargin
				text={value1}
				color={rarityToColor[rarity]}
				onPress={() =>
					showAlert(
						plovanText("ui:your_egg_is_7cdf34d910", "Your egg is {{value1}}.", {
							value1,
						}),
					)
				}
			/>
		</View>
	);
}

/** The egg in the nest, or the one that the placed crystals would make. */
export function EggOnShow(props: {
	egg: EggInfo | null;
	placed: Crystals;
	/**
	 * Needed for the preview's colour only; an egg in the nest is drawn without it.
	 */
	limit: number;
	onReset: () => void;
}) {
	const { egg, placed } = props;
	// Called without an egg too, since a hook can't be conditional.
	const isReady = useEggReady(egg);
	// Also the animation's key: going from 3 crystals to 4, or back to 3, mounts it anew and so
	// starts it over.
	const total = countCrystals(placed);
	return (
		<View style={styles.area}>
			<View>
				<MildSuccessAnimation key={total} duration={500} />
				<GenericCuddleWrapper>
					{egg ? (
						<EggPicture {...{ egg, isReady }} size={SIZE} />
					) : (
						<SvgCreateSkevEgg
							eggFill={eggToColor({ crystalCounter: placed }, props.limit)}
							width={SIZE}
							height={SIZE}
						/>
					)}
				</GenericCuddleWrapper>
			</View>
			{egg && isReady && <RarityTag egg={egg} />}
			{!egg && total > 0 && (
				<Touchable reach={8} onPress={props.onReset} style={styles.reset}>
					<Icon name="refresh" size={16} color={darkTheme.textColor} />
					<MyText fs={14}>{plovanText("ui:reset_daee7606b3", "Reset")}</MyText>
				</Touchable>
			)}
		</View>
	);
}

/**
 * Reset is absolute, so its coming and going doesn't move the egg. The tag begins 52 right of the
 * middle, while the picture reaches 60, so it overlaps the picture's box by 8.
 */
const styles = StyleSheet.create({
	area: { alignItems: "center", marginBottom: 12, paddingTop: 34 },
	reset: {
		alignItems: "center",
		flexDirection: "row",
		gap: 4,
		position: "absolute",
		top: 10,
	},
	tag: { bottom: 8, left: "50%", marginLeft: 52, position: "absolute" },
});

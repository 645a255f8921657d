/*
 * Draws the part of the nest where crystals are put into an egg before incubation. The parent owns
 * both counters: this block derives from them what is left to place, which buttons are disabled
 * and which hint to show, and reports presses through onPlace and onStart. Nothing is spent here,
 * so a placed crystal still counts as held.
 */
import { useWindowDimensions, View } from "react-native";
import { Rarity } from "#/data/elements";
import { ActivityType } from "#/data/ids";
import {
	type Crystals,
	countCrystals,
	crystalLimitOf,
	guaranteedEggRarity,
} from "#/game/eggs/eggRolls";
import {
	type PlovanMessage,
	plovanMessage,
	plovanText,
	renderPlovanMessage,
} from "#/i18n";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { CrystalButton } from "./CrystalButton";

/**
 * The first kind of a row is also its React key, so no two rows may begin with the same kind.
 * Flattening keeps this order.
 */
export const crystalRows = [
	[
		ActivityType.CBT,
		ActivityType.Gratitude,
		ActivityType.Goal,
		ActivityType.NameEmotion,
	],
	[ActivityType.Meditate, ActivityType.Friendship, ActivityType.Affirmation],
];

/**
 * Common has no entry on purpose: the missing word is what makes hintFor fall back to the line
 * about the limit.
 */
const guarantees: Partial<Record<Rarity, PlovanMessage>> = {
	[Rarity.uncommon]: plovanMessage("ui:uncommon_ce9b9e6a2b", "Uncommon"),
	[Rarity.rare]: plovanMessage("ui:rare_291d2a9756", "Rare"),
	[Rarity.epic]: plovanMessage("ui:epic_a93d389804", "Epic"),
	[Rarity.legendary]: plovanMessage("ui:legendary_c80b041f5d", "Legendary"),
};

/**
 * Works on the placed crystals, not the held ones. In a small egg four placed crystals give
 * "Uncommon or higher guaranteed"; taking one back returns the hint to "Place up to 2 of each
 * crystal".
 */
function hintFor(crystalCounter: Crystals, bigEgg: boolean): string {
	const word = guarantees[guaranteedEggRarity({ crystalCounter, bigEgg })];
	return word
		? plovanText(
				"ui:or_higher_guaranteed_bab38415cc",
				"{{value1}} or higher guaranteed",
				{ value1: renderPlovanMessage(word) },
			)
		: plovanText(
				"ui:place_up_to_of_each_54d724f793",
				"Place up to {{value1}} of each crystal to energize your egg.",
				{ value1: crystalLimitOf({ bigEgg }) },
			);
}

/** The crystals that can still go into the egg, and what those in it promise. */
export function PlacingBlock(props: {
	/**
	 * Includes the crystals already placed, since placing does not lower it.
	 */
	held: Crystals;
	placed: Crystals;
	bigEgg: boolean;
	onPlace: (kind: ActivityType) => void;
	onStart: () => void;
}) {
	const { held, placed } = props;
	const limit = crystalLimitOf(props);
	// On a short phone two rows would push the start button under the close button.
	const isShort = useWindowDimensions().height < 760;
	// On a short window the seven crystals share one row at size 36 with no gap, 252 wide in
	// total.
	const rows = isShort ? [crystalRows.flat()] : crystalRows;

	function crystal(kind: ActivityType) {
		const inEgg = placed[kind] ?? 0;
		// Held can fall below placed when the store changes while crystals lie in the egg. With 1
		// held and 2 placed this gives 0 rather than -1.
		const count = Math.max(0, (held[kind] ?? 0) - inEgg);
		// Two separate stops: nothing left in the hand, or this kind has reached its limit in the
		// egg even though more are held.
		const disabled = count === 0 || inEgg >= limit;
		return (
			<CrystalButton
				key={kind}
				place="hand"
				size={isShort ? 36 : 54}
				{...{ kind, count, disabled }}
				dimmed={disabled}
				onPress={() => props.onPlace(kind)}
			/>
		);
	}

	return (
		<View style={tw("items-center")}>
			{/* Two lines high, so that no crystal moves from under the finger. */}
			<View style={[tw("justify-center mb-2"), { minHeight: 40 }]}>
				<MyText aria-live="polite" style={tw("text-center")}>
					{hintFor(placed, props.bigEgg)}
				</MyText>
			</View>
			{rows.map((row) => (
				<View key={row[0]} style={[tw("flex-row"), { gap: isShort ? 0 : 8 }]}>
					{row.map(crystal)}
				</View>
			))}
			{countCrystals(placed) > 0 && (
				<ActionButton
					buttonType="Additive"
					onPress={props.onStart}
					style={{ marginTop: 16, minWidth: 200 }}
				>
					{plovanText("ui:start_incubation_a260494364", "Start incubation")}
				</ActionButton>
			)}
		</View>
	);
}

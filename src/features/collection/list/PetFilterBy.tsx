/*
 * Lets the player choose one filter in two steps that share a single route. Without a key the
 * screen lists the kinds of filter; choosing one pushes the same route again with that key, and
 * the values appear. A chosen value goes into the temporary filter store, from which the search
 * bar merges it into its own filter, and both screens close.
 */
import { FlashList } from "@shopify/flash-list";
import type { ReactNode } from "react";
import { getSpeciesTextList } from "#/data/dex";
import { elementTextList, PetElement } from "#/data/elements";
import { SpeciesId } from "#/data/species";
import {
	type PlovanMessage,
	plovanMessage,
	plovanText,
	renderPlovanMessage,
} from "#/i18n";
import { SettingsCell } from "#/ui/forms/SettingsCell";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { ModalWrapper } from "#/ui/layout/ModalWrapper";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { ElementStone } from "#/ui/pictures/ElementStone";
import { PetSprite, type PetSpriteOptions } from "#/ui/sprites/PetSprite";
import { lightTheme, primaryColors, ThemeProvider } from "#/ui/theme";
import { vividsInChartOrder } from "../log/vividOrder";
import { type FilterKind, petRarityList, useTmpFilterStore } from "./petFilter";
import { describeChoice } from "./searchSuggestions";

const ICON = 40;

/**
 * The given options are spread last, so each icon varies one feature of the same stage 3 pet.
 */
const sample = (pet: PetSpriteOptions) => (
	<PetSprite
		pet={{ speciesId: SpeciesId.Envy, stage: 3, ...pet }}
		size={ICON}
		// Some vivids are as white as the row.
		style={{ backgroundColor: primaryColors[300], borderRadius: 10 }}
	/>
);

interface Kind {
	label: PlovanMessage;
	/**
	 * A function, so the list is built when the value screen renders and not when the module
	 * loads.
	 */
	values: () => number[];
	icon?: (value: number) => ReactNode;
}

/**
 * Typed as a full Record, so a new FilterKind will not compile until it has a label and values
 * here.
 */
const kinds: Record<FilterKind, Kind> = {
	speciesId: {
		label: plovanMessage("ui:species_56205e12c2", "Species"),
		values: () => getSpeciesTextList().map((name) => SpeciesId[name]),
		icon: (speciesId) => sample({ speciesId }),
	},
	vivid: {
		label: plovanMessage("ui:vivid_acbbdc9318", "Vivid"),
		values: vividsInChartOrder,
		// The variant needs isVivid beside it, as the sample sets no such flag by default.
		icon: (variant) => sample({ isVivid: true, variant }),
	},
	stage: {
		label: plovanMessage("ui:stage_de838855e4", "Stage"),
		values: () => [1, 2, 3, 4, 5],
		icon: (stage) => sample({ stage }),
	},
	element: {
		label: plovanMessage("ui:element_4e5b548d6d", "Element"),
		values: () => elementTextList.map((name) => PetElement[name]),
		icon: (element) => (
			<ElementStone element={element} width={ICON} height={ICON} />
		),
	},
	rarity: {
		label: plovanMessage("ui:rarity_feddcf3086", "Rarity"),
		// The values are positions in petRarityList, not entries of it, so reordering that list
		// changes what a stored number means.
		values: () => [...petRarityList.keys()],
	},
};

/**
 * Uses push, not navigate, because the target is the route already showing and has to open as a
 * second screen on top.
 */
function KindRows() {
	const navigation = useNavigation();
	return (Object.keys(kinds) as FilterKind[]).map((key) => (
		<SettingsCell
			key={key}
			title={renderPlovanMessage(kinds[key].label)}
			value=""
			onPress={() => navigation.push("PetFilterBy", { key })}
		/>
	));
}

function ValueRows({ kind }: { kind: FilterKind }) {
	const navigation = useNavigation();
	const padding = useBottomListPadding();
	const { values, icon } = kinds[kind];
	// Runs through usePressOnce because a second run would pop two more screens than intended.
	const choose = usePressOnce((value: number) => {
		// The object holds this one kind, so filters of other kinds survive the merge in the
		// search bar.
		useTmpFilterStore.getState().set({ tmpFilter: { [kind]: value } });
		// Closes the value screen and the kind screen beneath it. Opening the value screen
		// directly, without the first, would close one screen too many.
		navigation.pop(2);
	});
	return (
		<FlashList
			data={values()}
			contentContainerStyle={padding}
			renderItem={({ item: value }) => (
				<SettingsCell
					title={describeChoice([kind, value])}
					icon={icon?.(value)}
					onPress={() => choose(value)}
					style={{ alignItems: "center" }}
				/>
			)}
		/>
	);
}

/** First the kind of filter; then, on a second screen, its value. */
export function PetFilterBy() {
	// The parameters may be absent or lack a key; either way the list of kinds is shown.
	const kind = useRouteParams("PetFilterBy")?.key;
	const title = kind
		? plovanText("ui:filter_by_2918a8247c", "Filter by {{value1}}", {
				value1: renderPlovanMessage(kinds[kind].label),
			})
		: plovanText("ui:filter_by_d00f524544", "Filter by");
	return (
		<ThemeProvider theme={lightTheme}>
			<ModalWrapper title={title}>
				{kind ? <ValueRows kind={kind} /> : <KindRows />}
			</ModalWrapper>
		</ThemeProvider>
	);
}

/*
 * Lays out a page of picture components, one family to a shelf, with captions under the drawings.
 * Most shelves take their entries from enums or drawing maps while rendering, so a member added
 * there turns up here without an edit. Many cells show a drawing twice, once at 48 by 48 and once
 * smaller or at the component's own size, to let the two be compared. The page keeps no state;
 * data runs from the enums through the cells into the pictures.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { statDrawings } from "#/art/things/stats";
import { things } from "#/art/things/things";
import { LoveLang, PetElement } from "#/data/elements";
import { ActivityType } from "#/data/ids";
import { NamedEffectId } from "#/data/namedEffectIds";
import { LoveLangIcon } from "#/features/care/LoveLangIcon";
import { ActivityGem } from "#/ui/pictures/ActivityGem";
import { ActivityOre } from "#/ui/pictures/ActivityOre";
import { BattleStatIcon } from "#/ui/pictures/BattleStatIcon";
import { ElementStone } from "#/ui/pictures/ElementStone";
import { NamedEffectIcon } from "#/ui/pictures/NamedEffectIcon";
import {
	SvgCuddleIcon,
	SvgGiftsIcon,
	SvgLetGoIcon,
	SvgSoftWhiteGlowSquare,
	SvgSteam,
} from "#/ui/pictures/symbols";
import { Thing } from "#/ui/pictures/Thing";
import { MyText } from "#/ui/text/MyText";
import { Row, Shelf } from "../shelf";

/**
 * Children stand in a row along its lower edge, so a 16 high picture shares a ground line with its
 * 48 high twin. The fixed width keeps the columns even and is just enough for the widest pair: two
 * pictures of 38 and the gap of 6 make 82 of the 84.
 */
function Named(props: { name: string; children: ReactNode }) {
	return (
		<View style={{ alignItems: "center", gap: 4, width: 84 }}>
			<View style={{ alignItems: "flex-end", flexDirection: "row", gap: 6 }}>
				{props.children}
			</View>
			<MyText fs={10} style={{ textAlign: "center" }}>
				{props.name}
			</MyText>
		</View>
	);
}

/**
 * A numeric enum exists at run time as a two-way map, so its values hold the names as well as the
 * numbers. For members A = 0 and B = 1 they are "A", "B", 0, 1, and the filter leaves 0, 1.
 * Callers look the name up again by indexing the enum with the number. Two names for one number
 * would yield it twice, and with it a repeated React key.
 */
const numbersOf = (names: Record<string, string | number>) =>
	Object.values(names).filter((id) => typeof id === "number");
/**
 * Spread into a picture to set both sides at once; a picture without it falls back on its own
 * size.
 */
const large = { height: 48, width: 48 };

/**
 * The element shelf adds undefined to the ids to show the stone of no element. That entry is told
 * apart by a strict comparison, since an id of 0 is falsy too and would otherwise be captioned
 * "none".
 */
export default function Drawings() {
	// The steam and the white glow sit on a coloured View, as white shapes would not show on a
	// white ground.
	return (
		<>
			<Shelf
				name="ElementStone"
				note="The small one is that of a creature whose vivid strays from its element."
			>
				<Row>
					{[...numbersOf(PetElement), undefined].map((element) => (
						<Named
							key={String(element)}
							name={
								element === undefined ? "none" : String(PetElement[element])
							}
						>
							<ElementStone element={element} {...large} />
							<ElementStone element={element} isDeviant />
						</Named>
					))}
				</Row>
			</Shelf>
			<Shelf name="ActivityGem, ActivityOre">
				<Row>
					{numbersOf(ActivityType).map((activity) => (
						<Named key={activity} name={String(ActivityType[activity])}>
							<ActivityGem activity={activity} width={38} height={38} />
							<ActivityOre activity={activity} width={38} height={38} />
						</Named>
					))}
				</Row>
			</Shelf>
			<Shelf name="BattleStatIcon">
				<Row>
					{Object.keys(statDrawings).map((stat) => (
						<Named key={stat} name={stat}>
							<BattleStatIcon stat={stat} {...large} />
							<BattleStatIcon stat={stat} width={16} height={16} />
						</Named>
					))}
				</Row>
			</Shelf>
			<Shelf name="Shared drawings">
				<Row>
					<Named name="SvgLetGoIcon">
						<SvgLetGoIcon {...large} />
						<SvgLetGoIcon />
					</Named>
					<Named name="SvgCuddleIcon">
						<SvgCuddleIcon {...large} />
						<SvgCuddleIcon fill="#EF7B77" />
					</Named>
					<Named name="SvgGiftsIcon">
						<SvgGiftsIcon {...large} />
						<SvgGiftsIcon noShadow />
					</Named>
					<View style={{ backgroundColor: "#5FA38F", flexDirection: "row" }}>
						<Named name="SvgSteam">
							<SvgSteam color="#fff" width={40} height={83} />
							<SvgSteam color="#F3AD37" width={20} height={42} />
						</Named>
						<Named name="SvgSoftWhiteGlowSquare">
							<SvgSoftWhiteGlowSquare width={83} height={83} />
						</Named>
					</View>
				</Row>
			</Shelf>
			<Shelf name="LoveLangIcon, Thing">
				<Row>
					{numbersOf(LoveLang).map((id) => (
						<Named key={id} name={String(LoveLang[id])}>
							<LoveLangIcon loveLang={id} {...large} />
							<LoveLangIcon loveLang={id} fill="#EF7B77" />
						</Named>
					))}
					{(Object.keys(things) as (keyof typeof things)[]).map((name) => (
						<Named key={name} name={name}>
							<Thing name={name} {...large} />
							<Thing name={name} />
						</Named>
					))}
				</Row>
			</Shelf>
			<Shelf
				name="NamedEffectIcon"
				note="Round ones help the creature that bears them, square ones harm it."
			>
				<Row>
					{numbersOf(NamedEffectId).map((id) => (
						<Named key={id} name={String(NamedEffectId[id])}>
							<NamedEffectIcon battleEffectId={id} {...large} />
							<NamedEffectIcon battleEffectId={id} width={26} height={26} />
						</Named>
					))}
				</Row>
			</Shelf>
		</>
	);
}

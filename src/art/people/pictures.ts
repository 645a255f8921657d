import { Npc } from "#/data/npcs";
import type { SpriteLayer } from "../draw";
import { alt } from "./alt";
import { char } from "./char";
import { hoodedFigure } from "./hoodedFigure";
import { hyphen } from "./hyphen";
import {
	type Figure,
	figureLayers,
	type PersonRecipe,
	silhouetteOf,
} from "./ink";
import { pandora } from "./pandora";
import { pecunia } from "./pecunia";
import { promise } from "./promise";
import { tilde } from "./tilde";
import { townsfolk } from "./townsfolk";
import { volo } from "./volo";
import { wilds } from "./wilds";

const STAGES = 5;

const staged = {
	[Npc.Tilde]: tilde,
	[Npc.Char]: char,
	[Npc.Hyphen]: hyphen,
	[Npc.Alt]: alt,
	[Npc.Volo]: volo,
	[Npc.Pecunia]: pecunia,
	[Npc.Promise]: promise,
	[Npc.Pandora]: pandora,
};

const single = {
	[Npc.HoodedFigure]: hoodedFigure,
	[Npc.Wilds]: wilds,
	...townsfolk,
};

const recipes: Record<Npc, PersonRecipe> = { ...staged, ...single };

/** Only who can be locked has one, and Tilde never is. */
const hasSilhouette = (npc: Npc) =>
	npc === Npc.HoodedFigure ||
	npc === Npc.Wilds ||
	(npc in staged && npc !== Npc.Tilde);

export interface NpcLook {
	npc: Npc;
	/** A number outside the character's stages gives the nearest one. */
	stage: number;
	/** Asks for the silhouette, in this colour. */
	shadow?: string;
	isFoe?: boolean;
}

const pictures = new Map<string, SpriteLayer[]>();

function cached(key: string, draw: () => Figure) {
	const picture = pictures.get(key) ?? figureLayers(draw());
	pictures.set(key, picture);
	return picture;
}

/** A character's picture, built at its first use and kept. */
export function npcPicture({
	npc,
	stage,
	shadow,
	isFoe = false,
}: NpcLook): SpriteLayer[] {
	const recipe = recipes[npc];
	if (shadow && hasSilhouette(npc)) {
		return cached(`${npc} ${shadow}`, () =>
			silhouetteOf(recipe(1, false), shadow),
		);
	}
	const shown = Math.min(Math.max(stage, 1), STAGES);
	return cached(npc in staged ? `${npc} ${shown} ${isFoe}` : `${npc}`, () =>
		recipe(shown, isFoe),
	);
}

import { Npc } from "#/data/npcs";
import type { SpriteLayer } from "../draw";
import { hoodedFigure } from "./hoodedFigure";
import { figureLayers, silhouetteOf } from "./ink";
import { wilds } from "./wilds";

export interface NpcLook {
	npc: Npc;
	stage: number;
	shadow?: string;
	isFoe?: boolean;
}

export function npcPicture({ npc, shadow }: NpcLook): SpriteLayer[] {
	const figure = npc === Npc.Wilds ? wilds() : hoodedFigure();
	return figureLayers(shadow ? silhouetteOf(figure, shadow) : figure);
}

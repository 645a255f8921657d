/*
 * Gathers the plant recipes into one table, keyed by the plant's number. A caller looks up an id
 * and calls what it finds with a stage and a paint function to get the shapes. Nothing is drawn
 * while the table is built. The type promises a recipe for any number, but an id without an entry
 * gives undefined, so ids from outside need a check first.
 */
import { PlantId } from "#/data/ids";
import { adrenalineApple } from "./adrenalineApple";
import { amanitaMushroom } from "./amanitaMushroom";
import { auroraBlooms } from "./auroraBlooms";
import { butterflyBush } from "./butterflyBush";
import { candyTree } from "./candyTree";
import { cherryBlossom } from "./cherryBlossom";
import { christmasTree } from "./christmasTree";
import { cozyOak } from "./cozyOak";
import { devilsTrumpet } from "./devilsTrumpet";
import { dopamineDaffodil } from "./dopamineDaffodil";
import { dragonTree } from "./dragonTree";
import { flameLily } from "./flameLily";
import { glitteringIceTree } from "./glitteringIceTree";
import { peaceLily } from "./peaceLily";
import type { PlantRecipe } from "./plant";
import { pricklyPear } from "./pricklyPear";
import { pumpkinTree } from "./pumpkinTree";
import { seashellTree } from "./seashellTree";
import { skevRose } from "./skevRose";
import { skevTree } from "./skevTree";
import { sorrowShroom } from "./sorrowShroom";
import { strawberryBush } from "./strawberryBush";
import { sunflower } from "./sunflower";
import { treeOfLife } from "./treeOfLife";
import { turkeyTree } from "./turkeyTree";
import { umbrellaTree } from "./umbrellaTree";
import { wavingTree } from "./wavingTree";
import { weepingWillow } from "./weepingWillow";
import { zombieLily } from "./zombieLily";

/** Every plant by its id. The last five wait for their time. */
export const plants: Record<number, PlantRecipe> = {
	// The small wrapper reads the imported recipe only when it is called. The table can therefore
	// be built even if an import cycle means that a plant's own file has not finished loading.
	// Stage and paint are passed on untouched.
	[PlantId["Tree of Life"]]: (stage, paint) => treeOfLife(stage, paint),
	[PlantId["Umbrella Tree"]]: (stage, paint) => umbrellaTree(stage, paint),
	[PlantId["Sorrow Shroom"]]: (stage, paint) => sorrowShroom(stage, paint),
	[PlantId["Weeping Willow"]]: (stage, paint) => weepingWillow(stage, paint),
	[PlantId["Skev Tree"]]: (stage, paint) => skevTree(stage, paint),
	[PlantId["Amanita Mushroom"]]: (stage, paint) =>
		amanitaMushroom(stage, paint),
	[PlantId["Adrenaline Apple"]]: (stage, paint) =>
		adrenalineApple(stage, paint),
	[PlantId["Cozy Oak"]]: (stage, paint) => cozyOak(stage, paint),
	[PlantId["Candy Tree"]]: (stage, paint) => candyTree(stage, paint),
	[PlantId["Dragon Tree"]]: (stage, paint) => dragonTree(stage, paint),
	[PlantId["Flame Lily"]]: (stage, paint) => flameLily(stage, paint),
	[PlantId["Peace Lily"]]: (stage, paint) => peaceLily(stage, paint),
	[PlantId["Dopamine Daffodil"]]: (stage, paint) =>
		dopamineDaffodil(stage, paint),
	[PlantId["Prickly Pear"]]: (stage, paint) => pricklyPear(stage, paint),
	// Names with spaces or an apostrophe need the bracket form, and they must match the key in
	// PlantId letter for letter.
	[PlantId["Devil's Trumpet"]]: (stage, paint) => devilsTrumpet(stage, paint),
	[PlantId.Sunflower]: (stage, paint) => sunflower(stage, paint),
	[PlantId["Butterfly Bush"]]: (stage, paint) => butterflyBush(stage, paint),
	[PlantId["Seashell Tree"]]: (stage, paint) => seashellTree(stage, paint),
	[PlantId["Aurora Blooms"]]: (stage, paint) => auroraBlooms(stage, paint),
	[PlantId["Pumpkin Tree"]]: (stage, paint) => pumpkinTree(stage, paint),
	[PlantId["Turkey Tree"]]: (stage, paint) => turkeyTree(stage, paint),
	[PlantId["Glittering Ice Tree"]]: (stage, paint) =>
		glitteringIceTree(stage, paint),
	// The entries after this one are keyed by bare numbers and store the recipe itself, so those
	// five must be ready when the table is built. If two keys come to the same number, the later
	// entry silently wins; check a new number against PlantId as well as this list.
	[PlantId["Christmas Tree"]]: (stage, paint) => christmasTree(stage, paint),
	46: zombieLily,
	47: wavingTree,
	39: cherryBlossom,
	41: strawberryBush,
	42: skevRose,
};

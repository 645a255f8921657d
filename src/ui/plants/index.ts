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
	[PlantId["Tree of Life"]]: treeOfLife,
	[PlantId["Umbrella Tree"]]: umbrellaTree,
	[PlantId["Sorrow Shroom"]]: sorrowShroom,
	[PlantId["Weeping Willow"]]: weepingWillow,
	[PlantId["Skev Tree"]]: skevTree,
	[PlantId["Amanita Mushroom"]]: amanitaMushroom,
	[PlantId["Adrenaline Apple"]]: adrenalineApple,
	[PlantId["Cozy Oak"]]: cozyOak,
	[PlantId["Candy Tree"]]: candyTree,
	[PlantId["Dragon Tree"]]: dragonTree,
	[PlantId["Flame Lily"]]: flameLily,
	[PlantId["Peace Lily"]]: peaceLily,
	[PlantId["Dopamine Daffodil"]]: dopamineDaffodil,
	[PlantId["Prickly Pear"]]: pricklyPear,
	[PlantId["Devil's Trumpet"]]: devilsTrumpet,
	[PlantId.Sunflower]: sunflower,
	[PlantId["Butterfly Bush"]]: butterflyBush,
	[PlantId["Seashell Tree"]]: seashellTree,
	[PlantId["Aurora Blooms"]]: auroraBlooms,
	[PlantId["Pumpkin Tree"]]: pumpkinTree,
	[PlantId["Turkey Tree"]]: turkeyTree,
	[PlantId["Glittering Ice Tree"]]: glitteringIceTree,
	[PlantId["Christmas Tree"]]: christmasTree,
	46: zombieLily,
	47: wavingTree,
	39: cherryBlossom,
	41: strawberryBush,
	42: skevRose,
};

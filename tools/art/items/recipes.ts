/*
 * Pairs each item name with the function that draws it, in the order of the item groups. A name is
 * looked up among the merged drawings first and then tried as a crown or scarf of a vivid. The
 * list is built when the module loads, so an item without a drawing stops the import, while the
 * layers themselves are made only when a recipe is called.
 */
import { type ItemName, itemGroups } from "../../../src/data/itemGroups";
import { vividColorMap } from "../../../src/data/vividColors";
import { Vivid } from "../../../src/data/vivids";
import { animalHats } from "./animalHats";
import { awards } from "./awards";
import { outlined, type Recipe } from "./brushes";
import { comforts } from "./comforts";
import { costumeHats } from "./costumeHats";
import { crowns } from "./crowns";
import { dishes } from "./dishes";
import { fancyScarves } from "./fancyScarves";
import { hats, vividCrown } from "./hats";
import { necklaces } from "./necklaces";
import { oddments } from "./oddments";
import { outfits } from "./outfits";
import { scarves, vividScarf } from "./scarves";
import { specialFoods } from "./specialFoods";
import { specials } from "./specials";
import { treats } from "./treats";
import { wishes } from "./wishes";

/** "Phantom crown" and "Phantom scarf" wear the colours of their vivid. */
function ofVivid(name: ItemName): Recipe | undefined {
	// "Phantom crown" gives the word "Phantom" and the thing "crown"; names of another form match
	// nothing and fall back to the empty list.
	const [, word = "", thing] = name.match(/^(\w+) (crown|scarf)$/) ?? [];
	const vivid = Vivid[word as keyof typeof Vivid];
	const colours = vividColorMap[vivid];
	// A word that is no vivid has no colours, and the caller then reports the name as undrawn.
	if (!colours) return;
	const draw = thing === "crown" ? vividCrown : vividScarf;
	return () => draw(colours, vivid);
}

/** Without an outline these would melt into a white card. */
const PALE: ItemName[] = [
	"Blue Tie",
	"Bunny ears 2022",
	"Cake hat",
	"Cake scarf",
	"Candy corn hat",
	"Candy lotus",
	"Candy scarf",
	"Chef Hat",
	"Daisy chain",
	"Fluffy bunny scarf 2022",
	"Fluffy pillow",
	"Ghost hat 2022",
	"Ghostly scarf 2022",
	"Jaded crown",
	"King's Cloak",
	"King's crown",
	"Laser chicken hat",
	"Phantom crown",
	"Phantom scarf",
	"Pile of snow hat 2022",
	"Pompom hat",
	"Prince's collar",
	"Rainbow party hat",
	"Red bowtie",
	"Santa hat",
	"Santa Suit",
	"Silk Top Hat",
	"Sleepy Hat",
	"Unicorn horn",
	"Viking Hat",
];

/**
 * Where two collections hold the same name, the later spread wins.
 */
const drawn = {
	...hats,
	...animalHats,
	...costumeHats,
	...crowns,
	...scarves,
	...fancyScarves,
	...necklaces,
	...outfits,
	...specials,
	...awards,
	...comforts,
	...oddments,
	...wishes,
	...dishes,
	...treats,
	...specialFoods,
};
/** The drawing of every item's picture. */
export const itemRecipes = itemGroups
	.flatMap((group) => group.names)
	.map((name): [ItemName, Recipe] => {
		// A drawing made by hand takes precedence over the generated one.
		const recipe = drawn[name] ?? ofVivid(name);
		if (!recipe)
			throw new Error(`tools/art/items/ has no drawing of "${name}"`);
		// The outline is added around the finished layers inside a new function, which keeps the
		// drawing lazy for pale items too.
		return [name, PALE.includes(name) ? () => outlined(recipe()) : recipe];
	});

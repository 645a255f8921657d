import { PlantId } from "./ids";
import type { HiddenPlantId, PlantRow } from "./plantTable";

export const plantDescriptions: Record<PlantId | HiddenPlantId, string> = {
	[PlantId["Tree of Life"]]:
		"Two saplings leaned on each other in a storm and saw no reason to stop afterward. For every creature that comes to visit it grows one golden fruit, usually the night before.",
	[PlantId["Umbrella Tree"]]:
		"It opens at the first drop of rain and closes when the conversation underneath is over. Strangers have come out of there as friends, each with one wet shoulder.",
	[PlantId["Sorrow Shroom"]]:
		"It cries in the evening, for about the length of a bath, and weighs less afterward. The drops taste of blueberries. Some visitors bring a cup.",
	[PlantId["Amanita Mushroom"]]:
		"The family comes up overnight, tallest in the middle, as if for a photograph. They are not for eating, and say so as clearly as red and white can. As a roof they are excellent.",
	[PlantId["Adrenaline Apple"]]:
		"Take one bite and you will have washed all the windows before you swallow. Even the trunk can't stand still. It has grown in four different corners of the garden and was only ever planted in one.",
	[PlantId["Cozy Oak"]]:
		"There is a round window with a light in it, and it smells of cinnamon. If you knock, you will hear a chair being pushed back, and then a kettle. Nobody has opened yet, but there was a second cup on the doorstep.",
	[PlantId["Candy Tree"]]:
		"The trunk is peppermint, and rain that has run down it tastes pink. Every lollipop has a small dent in the back, at about the height of a tongue. No one in this plovan knows anything about that.",
	[PlantId["Dragon Tree"]]:
		"An old one, with more heads than it can keep track of. By day they argue about who gets the light. At night it dreams that it is flying, and the tail knocks over flowerpots.",
	[PlantId["Skev Tree"]]:
		"Nobody planted it. It came up one night and has been looking around ever since, with one more eye for every branch. Hold still for a moment and the pupils will get wider. That is how it smiles.",
	[PlantId["Flame Lily"]]:
		"In winter there is a ring of bare grass around it, and in the ring there are usually feet. It gives off about as much heat as a sleeping cat and has never burned anybody. One marshmallow was toasted, by accident, and everyone clapped.",
	[PlantId["Peace Lily"]]:
		"It puts up its white sails and waits until there is no wind. Arguments that are carried past it get quieter, and by the last flower both sides are trying to remember who wanted the window open.",
	[PlantId["Dopamine Daffodil"]]:
		"First up every spring, and it can't keep that to itself. It beams at the hose, at the mail, at you before coffee. If it gets too much, turn your back. It will beam at your back.",
	[PlantId["Weeping Willow"]]:
		"Behind the curtain there is room for one, on a cushion of moss that is always still a little warm. You can see out and nobody can see in. The willow takes care of the sniffing.",
	[PlantId["Prickly Pear"]]:
		"For the first month, water it from where you are. In the second, take one step closer. Some morning there will be a fruit on the side that faces you, and the spines will be gone from it.",
	[PlantId["Devil's Trumpet"]]:
		"It got its name from people who had only heard it practice. It plays after dark and softly, mostly lullabies, and stops every time at the same wrong note to start again.",
	[PlantId.Sunflower]:
		"All day it turns after the sun. When there isn't any, it turns after the nearest person in a yellow raincoat, and there are people who have walked around the garden a few extra times because of that.",
	[PlantId["Butterfly Bush"]]:
		"Half of its flowers are butterflies. Which half changes when you lean in to smell one.",
	[PlantId["Aurora Blooms"]]:
		"All day it takes in the sky through its leaves. After dark it lets the sky out again in long green ribbons, slightly creased, and now and then with a swallow from that afternoon still in them.",
	[PlantId["Seashell Tree"]]:
		"The tide forgot it here. Hold your ear to one of the big shells and you will hear the sea. In the small ones you get the beach: a radio, a dog shaking itself, somebody opening a bag of chips.",
	[PlantId["Turkey Tree"]]:
		"At every creak of the gate it throws up its best leaves and holds its breath. There is no better host. It has only one question, which it asks early in November, and that is what you are planning to eat.",
	[PlantId["Pumpkin Tree"]]:
		"Nobody carved these. They grow with the grin on, and the light in them comes on by itself at half past five. Toward midnight the small ones get scared, and the big one hums to them.",
	[PlantId["Christmas Tree"]]:
		"It has been looking forward to this since January. The presents at its feet are for the hedgehog, the gatepost, and you. It wanted them to be a surprise, but it has already told the hedgehog.",
	[PlantId["Glittering Ice Tree"]]:
		"It is cold to the touch and sorry about it. In the sun it hums, one note to a crystal, and the whole garden is covered in small rainbows, which the pets keep trying to carry indoors.",
	39: "For one week nobody talks about anything else. It lets go of its petals singly, and aims for hats.",
	41: "Help yourself. It counts its berries every evening, and for each one that is missing it blushes another one ripe.",
	42: "Petal upon petal, and in the middle somebody is home. When you bend down to smell it, it closes its eye, to give you some privacy.",
	46: "It overslept by a hundred years and came up hands first. It isn't after anybody. It would like breakfast, and has heard about waffles.",
	47: "It has waved at everyone who ever came by, and at a good many clouds. When somebody waves back, it needs a moment.",
};

/** How a plant is unlocked, and how far the player is. */
export function unlockTexts({
	unlockType,
	goal,
	counted,
	having,
}: Pick<PlantRow, "unlockType" | "goal" | "counted" | "having">) {
	const [verb, done] =
		unlockType === "catch"
			? ["Befriend", "befriended"]
			: ["Release", "released"];
	const ending = having ? ` ${having}` : "";
	const progressText = `{{progress}}/${goal} ${counted} ${done}${ending}`;
	return {
		unlockType,
		unlockDescription: `${verb} ${goal} ${counted}${ending} to unlock.`,
		progress: progressText,
		toPercentComplete: (progress = 0) => progress / goal,
		toProgressString: (progress = 0) =>
			progressText.replace("{{progress}}", String(progress)),
	};
}

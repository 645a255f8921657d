import type { ItemName } from "./itemGroups";

/** The items that have a description; the first sixteen say what the item does. */
export const itemDescriptions: Partial<Record<ItemName, string>> = {
	"Memory drive":
		"Increases the maximum number of Nimbrels you can have by 50.",
	"Jasmine tea": "A soothing tea that increases balance.",
	"Ginseng tea": "A powerful tea that increases strength.",
	"Oolong tea": "An energizing tea that increases speed.",
	"Elderberry tea": "A healing tea that increases calm.",
	"Hibiscus tea": "A floral tea that increases focus.",
	"Big gulp jasmine": "B-B-B-BOOST your BALANCE!",
	"Big gulp ginseng": "STOKE UP your STRENGTH!",
	"Big gulp oolong": "SUPERCHARGE your SPEED!",
	"Big gulp elderberry": "CULTIVATE your CALM!",
	"Big gulp hibiscus": "FIRE UP your FOCUS!",
	"Dream reaper": "Morphs your Nimbrel into a RARER vivid of the SAME element.",
	"Ghost mushroom":
		"Changes your Nimbrel into a RANDOM vivid of the SAME element.",
	"Cosmic truffle":
		"Transforms your Nimbrel into a RANDOM vivid of a DIFFERENT element.",
	"Rejuvenation root": "Transforms your Nimbrel back to stage one.",
	"Cleansing tea":
		"A detoxifying tea that resets your Nimbrel's training points.",
	"Bowl of rice":
		"Every grain of it is warm. Hold the bowl in both hands and so are you.",
	"Mac and cheese":
		"Stirred until it sighed. The crust goes to whoever finds a fork first.",
	"Pepperoni slice":
		"Folded lengthwise and eaten while walking, usually in the direction of another one.",
	"New York pizza":
		"It was carried up five flights of stairs without being tilted once. The box is too big for the table, so everyone eats on the floor.",
	"Something Park cone":
		"Soft serve from the cart by the south gate. Nobody can say what flavor it is, and people have been going back for years to make sure.",
	"Snow cone": "Mostly weather, with a little cherry.",
	"Firecracker pop":
		"Three colors on one stick. Your tongue will be the fourth until bedtime.",
	"Organic acai bowl":
		"Purple, with the fruit laid out by somebody who owns tweezers. There is chocolate under the banana.",
	"Ice cream sandwich":
		"You have to eat around the edge, turning it, faster than it melts. It always gets as far as the elbow. Prides eat theirs in the pantry.",
	"Golden Lonely coffee":
		"At the bottom of the cup there is a tiny golden Lonely. It looks up when you have finished.",
	"Organic kale salad":
		"Massaged by hand for ten minutes. It is now the most relaxed thing in the kitchen.",
	"Coffee mug":
		"Half full and half warm. Somebody painted a face on it once, and the dishwasher has spared one eye.",
	"Beat up styrofoam cup":
		"It has been sat on by one person and worn as a hat by another. There is a sip left.",
	"Beef Noodle Soup":
		"The broth has been on the stove since yesterday. The neighbors have begun to come by with questions about the recycling.",
	"Miso Ramen":
		"Lean in until your glasses fog up. The egg will still be there when they clear.",
	"Butternut Squash Soup":
		"The color of five o'clock in October. It is eaten slowly, from the rim inward, and then with bread.",
	"Xiao Long Bao":
		"Soup, folded into a dumpling by someone with very patient thumbs. Bite a small hole first, and then wait, which is harder than it sounds.",
	"Kaisen Donburi":
		"A bowl of rice with the whole fish market on top. The shrimp has the window seat.",
	"Pumpkin Pancakes":
		"The first one came out crooked and was eaten by the cook, standing up. These are the others.",
	Moussaka:
		"Eggplant and lamb under a thick white blanket. It needs to lie down for half an hour before dinner. So will you, after it.",
	"Uni Caviar Toast":
		"It takes a diver, a boat, and a very small spoon to make, and it is gone before you have pulled up your chair.",
	"Biang Biang Noodles":
		"As wide as a belt and nearly as long. The name is the noise they make when the cook slaps them on the counter.",
	"Lox Bagel":
		"With salmon, cream cheese, and one caper that gets away every time. It is under the refrigerator, with the others.",
	Kousa:
		"Small squash filled with rice and lamb, standing in the pot as close as people on a morning train. They get along better.",
	"Galbi Jim":
		"Short ribs that were put on before you got up. By now the meat will leave the bone if you say its name.",
	Vichyssoise:
		"Leek and potato soup, cold on purpose. The cook has stopped explaining.",
	"Pumpkin Spice Latte":
		"It tastes like the inside of a sweater, in a good way. Some have been waiting for it since June.",
	"Maroon ribbon scarf":
		"The bow was tied years ago by somebody's grandmother. It has to go on over the ears.",
	"Warm pink scarf": "Wherever you leave it, you will find it on the radiator.",
	"Blue ribbon scarf":
		"First prize for something. The part that said for what has been chewed off.",
	"Yellow ribbon scarf":
		"It is easy to see in fog. The fog keeps asking where you got it.",
	"Santa hat": "The tip hangs to whichever side the cookies are on.",
	"Ghostly scarf 2022":
		"Some evenings it is already tied when you go to put it on.",
	"Black cat scarf 2022": "It is asleep in the drawer you were about to close.",
	"Trick or treat scarf 2022":
		"One pocket for the candy and one for the wrappers. The second one is always ahead.",
	"Witch scarf 2022":
		"Knitted on a broom, in the dark, with one hand. There is a bat in row nine.",
	"Spider necklace":
		"A silver spider that holds on with all eight legs. It is afraid of heights.",
	"Bat headband":
		"The wings flap when you nod, so agree with people carefully.",
	"Witch hat 2022":
		"The point is exactly as deep as a sandwich is long. Witches don't tell you that.",
	"Ghost hat 2022":
		"A very small ghost that couldn't see the parade from down there.",
	"Pumpkin hat 2022": "Scooped out by hand. The pie was on Thursday.",
	"Candy corn hat":
		"Somebody has nibbled at the back, where the wearer can't see it.",
	"Golden rabbit scarf 2023":
		"Woven for the Year of the Rabbit. The rabbit has moved since you last looked.",
	"Red snowflake scarf":
		"No two of the snowflakes are alike. The knitter had lost the pattern.",
	"Blue snowflake scarf": "Long enough for two, if the other one is short.",
	"Striped snowflake scarf":
		"One stripe for each snowy day of that winter. The wide one is the day the school stayed closed.",
	"Bright snowflake scarf": "Snowplows slow down for it.",
	"Pile of snow hat 2022":
		"It slid off a roof and landed just right. Nobody has had the heart to brush it off.",
};

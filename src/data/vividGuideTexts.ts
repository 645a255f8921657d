import type { Vivid } from "./vivids";

interface VividDefinition {
	def: string;
	/** A short phrase that uses the word. */
	example?: string;
}

export interface VividDefinitionGroup {
	partOfSpeech: string;
	defs: readonly VividDefinition[];
}

export interface VividWords {
	/** A respelling in brackets, with the *stressed* syllable and each _reduced_ vowel marked. */
	pronunciation: string;
	derivation: string;
	definitions: readonly VividDefinitionGroup[];
}

/** The dictionary entry of each vivid's name, in the order of the charts. */
export const vividGuideTexts: Record<keyof typeof Vivid, VividWords> = {
	Phantom: {
		pronunciation: "[*fan*-t_uh_m]",
		derivation:
			"First recorded in English around 1300, from Old French, which took it through Latin from a Greek word for an image or an apparition.",
		definitions: [
			{
				partOfSpeech: "noun",
				defs: [
					{ def: "Something seen or sensed that has no body." },
					{
						def: "A fear or a hope that stands for nothing real.",
						example: "the phantom of a perfect day",
					},
				],
			},
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Felt as if present, though nothing is there.",
						example: "a phantom itch",
					},
				],
			},
		],
	},
	Ephemeral: {
		pronunciation: "[ih-*fem*-er-_uh_l]",
		derivation:
			"In English since the 16th century,\nfrom a Greek word for something that lasts one day, as some flies and some fevers do.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Lasting only a short time.",
						example: "the ephemeral peace between two alarms",
					},
					{ def: "Living for one day, as certain insects do." },
					{ def: "Of a stream: flowing only after rain." },
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{
						def: "A plant or an animal that goes through its whole life in a few days or weeks.",
						example:
							"an ephemeral that blooms before the trees have noticed it is spring",
					},
					{ def: "Something short-lived." },
				],
			},
		],
	},
	Celestial: {
		pronunciation: "[s_uh_-*les*-ch_uh_l]",
		derivation:
			"Known in English from the 14th century,\nby way of French from the Latin word for the sky.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Of the sky, or of what can be seen in it.",
						example: "a celestial map with a tea stain in the north",
					},
					{ def: "Of heaven, or of those who live there." },
					{ def: "Of finding one's way by the sun, the moon, and the stars." },
					{
						def: "So good that it seems to belong somewhere higher.",
						example: "a celestial peach, straight from the paper bag",
					},
				],
			},
			{
				partOfSpeech: "noun",
				defs: [{ def: "A being that lives in heaven." }],
			},
		],
	},
	Cataclysmic: {
		pronunciation: "[kat-_uh_-*kliz*-mik]",
		derivation:
			"Formed in the 19th century from cataclysm, which comes from a Greek word for a flood that washes everything down with it.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Like a sudden, violent upheaval, or causing one.",
						example: "the cataclysmic fall of one teaspoon at midnight",
					},
					{ def: "Of a star: flaring up all at once and fading again." },
					{ def: "Disastrous on a very large scale." },
				],
			},
		],
	},
	Jaded: {
		pronunciation: "[*jey*-did]",
		derivation:
			"From jade, an old word for a horse that had been worked until it had nothing left.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Tired out by too much of something." },
					{
						def: "Having seen so much that little can still please or surprise.",
						example: "a jaded Disdain at its ninth parade",
					},
					{ def: "Of a horse: worn out by hard use." },
				],
			},
		],
	},
	Ethereal: {
		pronunciation: "[ih-*theer*-ee-_uh_l]",
		derivation:
			"From the early 16th century,\nout of a Greek word for the bright upper air that only gods could breathe.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "So light and delicate that it hardly seems to belong to this world.",
						example: "an ethereal hum from the refrigerator",
					},
					{ def: "Of the sky, or the regions beyond it." },
					{ def: "In chemistry, containing ether or resembling it." },
				],
			},
		],
	},
	Illusive: {
		pronunciation: "[ih-*loo*-siv]",
		derivation:
			"From the 17th century, based on a Latin verb that meant to play with somebody, and not kindly.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Seeming real without being so.",
						example: "the illusive puddle at the end of a hot road",
					},
					{ def: "Leading the eye or the mind to a false belief." },
				],
			},
		],
	},
	Cryptic: {
		pronunciation: "[*krip*-tik]",
		derivation:
			"Taken in the 17th century from a Greek word for hidden, the same one that gave us the crypt.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Having a meaning that is hidden or hard to make out.",
						example: "a cryptic knock from inside a Resistance",
					},
					{ def: "Written in code." },
					{ def: "Of an animal's colors or shape: helping it to go unseen." },
					{
						def: "Of a crossword: with clues that hide their answers in wordplay.",
					},
				],
			},
		],
	},
	Arcane: {
		pronunciation: "[ahr-*keyn*]",
		derivation:
			"From a Latin word for something shut away,\nand behind that the word for a chest with a lid.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Known or understood by very few people.",
						example: "the arcane settings of the washing machine",
					},
					{ def: "Mysterious, and seeming to call for secret knowledge." },
				],
			},
		],
	},
	Resolute: {
		pronunciation: "[*rez*-_uh_-loot]",
		derivation:
			"From a Latin word that meant untied, since a question that has come loose no longer holds anybody back.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Firm in a purpose, and not easily turned from it.",
						example: "a resolute beetle and a former wall",
					},
					{
						def: "Showing such firmness.",
						example: "three resolute steps toward the dishes",
					},
				],
			},
		],
	},
	Fathomless: {
		pronunciation: "[*fath*-_uh_m-lis]",
		derivation:
			"Built on an Old English word for the span of two outstretched arms,\nwhich is how the depth of the sea was measured.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Too deep to be measured.",
						example: "a fathomless lake with one rubber boot floating on it",
					},
					{ def: "Impossible to understand fully." },
					{ def: "Without limit." },
				],
			},
		],
	},
	Elemental: {
		pronunciation: "[el-_uh_-*men*-tl]",
		derivation:
			"In use since the late 15th century, from the Latin word for a first principle, or for a letter of the alphabet.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Of the elements, or of one of them." },
					{ def: "Like a force of nature in its power." },
					{
						def: "Simple and basic, as a thing is before anything has been added.",
						example: "the elemental comfort of dry socks",
					},
					{ def: "In chemistry, not combined with another substance." },
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{
						def: "In old lore, a spirit that belongs to one of the elements.",
						example: "a water elemental asleep in the kettle",
					},
				],
			},
		],
	},
	Corrosive: {
		pronunciation: "[k_uh_-*roh*-siv]",
		derivation:
			"Since the 14th century, through French, from a Latin verb that means to gnaw to pieces.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Able to eat away a material bit by bit, as acid eats metal.",
					},
					{ def: "Slowly doing harm to a feeling or a bond." },
					{
						def: "Bitter and cutting.",
						example: "the corrosive politeness of a Salty",
					},
				],
			},
			{
				partOfSpeech: "noun",
				defs: [{ def: "A substance that eats away others." }],
			},
		],
	},
	Unidentified: {
		pronunciation: "[un-ahy-*den*-t_uh_-fahyd]",
		derivation:
			"From the 19th century, with the Latin for the same at its heart, since to identify a thing is to find that it is the same as one you know.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Not yet recognized or named." },
					{
						def: "Not giving a name, or not having it made known.",
						example: "an unidentified friend who left soup at the door",
					},
				],
			},
		],
	},
	Intoxicating: {
		pronunciation: "[in-*tok*-si-key-ting]",
		derivation:
			"From a medieval Latin verb for poisoning, which goes back to the Greek for what was smeared on arrows.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Causing drunkenness." },
					{
						def: "So exciting that one can hardly think straight.",
						example: "the intoxicating smell of somebody else's fries",
					},
				],
			},
		],
	},
	Tartarean: {
		pronunciation: "[tahr-*tair*-ee-_uh_n]",
		derivation:
			"From Tartarus, which in Greek myth lies as far below the underworld as the sky is above the earth.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Of Tartarus, the deepest pit of the underworld in Greek myth.",
					},
					{
						def: "Dark, deep, and dreadful in that manner.",
						example: "the Tartarean region under the bed",
					},
				],
			},
		],
	},
	Pithy: {
		pronunciation: "[*pith*-ee]",
		derivation:
			"From pith, an Old English word for the soft core of a plant's stem.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Saying much in a few words.",
						example: "a pithy message from a Grumpy, on the subject of noon",
					},
					{
						def: "Full of pith, or resembling it.",
						example: "a pithy orange that fights back",
					},
				],
			},
		],
	},
	Protean: {
		pronunciation: "[*proh*-tee-_uh_n]",
		derivation:
			"After Proteus, a sea god of the Greeks,\nwho turned into one animal after another to get out of answering questions.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Able to take on many different forms.",
						example: "a protean blanket that was a cape, a cave, and a boat",
					},
					{ def: "Of a performer: able to play many kinds of parts." },
					{ def: "Of Proteus, or like him." },
				],
			},
		],
	},
	Maverick: {
		pronunciation: "[*mav*-er-ik]",
		derivation:
			"After Samuel Maverick, a Texas landowner of the 19th century who never got around to branding his calves.",
		definitions: [
			{
				partOfSpeech: "noun",
				defs: [
					{
						def: "A person who thinks and acts in a way of their own, apart from the group.",
					},
					{ def: "A calf or other range animal without an owner's brand." },
				],
			},
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Going its own way.",
						example: "a maverick sock in a drawer of pairs",
					},
				],
			},
		],
	},
	Tangerwick: {
		pronunciation: "[*tan*-jer-wik]",
		derivation:
			"A word from the plovans, put together there from tangerine and wick and found in no other dictionary.",
		definitions: [
			{
				partOfSpeech: "noun",
				defs: [
					{
						def: "The pink that is left on a wall for a minute when the sun has gone.",
						example: "a plovan full of tangerwick, and nobody talking",
					},
					{ def: "A small light that is kept on for somebody who is late." },
				],
			},
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Of that pink.", example: "a tangerwick Sad, drying off" },
				],
			},
		],
	},
	Puerile: {
		pronunciation: "[*pyoor*-il]",
		derivation:
			"Recorded since the 17th century, from the Latin word for a boy.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Childishly silly, in somebody old enough to know better.",
						example: "a puerile and excellent joke about a sausage",
					},
					{ def: "Of childhood, or belonging to it." },
					{
						def: "In medicine, of breathing: as loud through the chest as a healthy child's.",
					},
				],
			},
		],
	},
	Quixotic: {
		pronunciation: "[kwik-*sot*-ik]",
		derivation:
			"After Don Quixote,\nthe knight in a Spanish novel of 1605 who took windmills for giants and rode at them.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Noble in aim and hopeless in practice." },
					{
						def: "Acting on a sudden romantic impulse.",
						example: "a quixotic trip across Lake Lucid in a washtub",
					},
					{ def: "Resembling Don Quixote." },
				],
			},
		],
	},
	Baroque: {
		pronunciation: "[b_uh_-*rohk*]",
		derivation:
			"Through French, and probably from a Portuguese word for a pearl that didn't turn out round.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Of a style in European art and music from about 1600 to 1750, full of movement, curves, and grand effects.",
					},
					{
						def: "Elaborate to the point of excess.",
						example: "a baroque excuse with three uncles in it",
					},
					{
						def: "Of a pearl: irregular in shape.",
						example: "a baroque pearl that a Chastity is very fond of",
					},
				],
			},
			{
				partOfSpeech: "noun",
				defs: [{ def: "The baroque style, or the period of it." }],
			},
		],
	},
	Verdant: {
		pronunciation: "[*vur*-dnt]",
		derivation:
			"In English since the 16th century, and in the end from the Latin word for green.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Green with growing plants.",
						example: "the verdant side of a sleeping Sloth",
					},
					{ def: "Of the color green." },
					{ def: "Young and without experience." },
				],
			},
		],
	},
	Sylvan: {
		pronunciation: "[*sil*-v_uh_n]",
		derivation:
			"From the Latin word for a forest,\nwhich is also hiding in the name of Pennsylvania.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Of the woods, or found in them.",
						example: "a sylvan picnic, mostly ants",
					},
					{ def: "Full of trees." },
					{ def: "Made of trees or branches." },
				],
			},
			{ partOfSpeech: "noun", defs: [{ def: "One who lives in the woods." }] },
		],
	},
	Euphoric: {
		pronunciation: "[yoo-*fawr*-ik]",
		derivation:
			"From a Greek word for bearing something well, used by doctors at first for patients who had begun to feel better.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Filled with intense happiness.",
						example: "the euphoric minute after the shoes come off",
					},
					{ def: "Causing such a feeling." },
					{
						def: "Given to a feeling of great well-being that the facts do not explain.",
					},
				],
			},
		],
	},
	Sordid: {
		pronunciation: "[*sawr*-did]",
		derivation: "From the Latin word for dirt.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Mean and shameful.",
						example: "the sordid truth about the last slice",
					},
					{ def: "Filthy and run-down." },
					{ def: "Moved only by greed or self-interest." },
					{ def: "In naturalists' notes, of a dull and muddy color." },
				],
			},
		],
	},
	Succulent: {
		pronunciation: "[*suhk*-y_uh_-l_uh_nt]",
		derivation: "From the early 17th century, out of the Latin word for juice.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Full of juice, and good to eat.",
						example: "a succulent pear, eaten over the sink",
					},
					{ def: "Of a plant: having thick leaves or stems that store water." },
					{ def: "Rich in what one had hoped for." },
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{
						def: "A plant with thick leaves or stems that store water.",
						example: "the succulent that forgave a month of vacation",
					},
				],
			},
		],
	},
	Malefic: {
		pronunciation: "[m_uh_-*lef*-ik]",
		derivation:
			"Since the 17th century, from Latin words for bad and for doing.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Doing harm, as a spell might.",
						example: "a malefic draft that finds the back of your neck",
					},
					{ def: "In astrology, having a bad influence." },
				],
			},
		],
	},
	Parasitic: {
		pronunciation: "[par-_uh_-*sit*-ik]",
		derivation:
			"From the Greek for one who eats at another's table, and praises the cook.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Living on or in another creature and feeding at its expense.",
					},
					{ def: "Of an illness: caused by such a creature." },
					{
						def: "Living off others and giving nothing back.",
						example: "a parasitic subscription from two winters ago",
					},
					{
						def: "In engineering, using up energy to no purpose, as drag or stray currents do.",
					},
				],
			},
		],
	},
	Pernicious: {
		pronunciation: "[per-*nish*-_uh_s]",
		derivation: "Through French from a Latin word for ruin.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Doing great harm, often slowly and without being noticed.",
						example:
							"the pernicious idea that everyone else has it figured out",
					},
					{ def: "Deadly." },
				],
			},
		],
	},
	Elysian: {
		pronunciation: "[ih-*lizh*-_uh_n]",
		derivation:
			"From Elysium, the meadow at the edge of the world where the heroes of Greek myth were allowed to rest.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Of Elysium, the home of the blessed after death in Greek myth.",
					},
					{
						def: "Blissful and at peace.",
						example: "an Elysian Sunday without one single plan",
					},
					{ def: "Of a kind that one would like to go on forever." },
				],
			},
		],
	},
	Subdued: {
		pronunciation: "[s_uh_b-*dood*]",
		derivation:
			"From subdue, whose Latin ancestor meant to draw something away from below.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Quieter and less lively than usual.",
						example: "a subdued Glee, down to one pompom",
					},
					{ def: "Soft or low, as light, color, or sound can be." },
					{ def: "Brought under control." },
				],
			},
		],
	},
	Ardent: {
		pronunciation: "[*ahr*-dnt]",
		derivation:
			"Known since the 14th century,\nfrom a Latin verb that means to burn.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Warm and eager in feeling." },
					{
						def: "Burning or glowing.",
						example: "the ardent heart of a Flame Lily",
					},
					{ def: "Fierce." },
				],
			},
		],
	},
	Flagrant: {
		pronunciation: "[*fley*-gr_uh_nt]",
		derivation:
			"From a Latin verb for blazing, and at first said of things that really were on fire.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "So openly wrong that it can't be overlooked.",
						example: "a flagrant paw print in the butter",
					},
					{ def: "Blazing, in an old use of the word." },
				],
			},
		],
	},
	Incendiary: {
		pronunciation: "[in-*sen*-dee-er-ee]",
		derivation:
			"From the Latin word for a fire, the kind that people come running to.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Made or used to start fires." },
					{ def: "Stirring up anger or trouble." },
					{ def: "Of the crime of setting fire to property." },
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{ def: "A person who sets fire to property." },
					{ def: "A device that starts fires." },
					{
						def: "One who stirs people up.",
						example: "the duckling was small, and an incendiary",
					},
				],
			},
		],
	},
	Sallow: {
		pronunciation: "[*sal*-oh]",
		derivation:
			"An Old English word for a dusky color; the willow of the same name had a separate one that came to sound alike.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Yellowish and unhealthy in color, said mostly of skin.",
						example: "sallow faces under the office lights",
					},
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{
						def: "A low willow with broad leaves and early catkins.",
						example: "the first bees of the year in the sallow",
					},
				],
			},
		],
	},
	Capricious: {
		pronunciation: "[k_uh_-*prish*-_uh_s]",
		derivation:
			"Through French from an Italian word for a shiver, and perhaps from a head whose hair stands up like a hedgehog.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Changing suddenly and for no reason that anyone can see." },
					{
						def: "Led by whims.",
						example: "a capricious Petulance and its fourth choice of bowl",
					},
					{
						def: "In law, of a decision made without regard to fact or reason.",
					},
				],
			},
		],
	},
	Paranormal: {
		pronunciation: "[par-_uh_-*nawr*-m_uh_l]",
		derivation:
			"Made in the early 20th century from a Greek word for beside and the ordinary word normal.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Outside what science can at present explain.",
						example: "a paranormal number of missing teaspoons",
					},
					{ def: "Claiming to deal with such things." },
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{
						def: "Events of this kind, taken together.",
						example: "a Mischief with no comment on the paranormal",
					},
				],
			},
		],
	},
	Patrician: {
		pronunciation: "[p_uh_-*trish*-_uh_n]",
		derivation:
			"From the Latin for the fathers,\nas the senators of old Rome were called.",
		definitions: [
			{
				partOfSpeech: "noun",
				defs: [
					{ def: "A member of one of the noble families of ancient Rome." },
					{
						def: "In the late Roman Empire, the holder of a title given by the emperor.",
					},
					{ def: "A person of high birth or great refinement." },
				],
			},
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Of high birth." },
					{
						def: "Refined, with a hint of looking down.",
						example: "a patrician sniff from the llama",
					},
				],
			},
		],
	},
	Insurgent: {
		pronunciation: "[in-*sur*-j_uh_nt]",
		derivation:
			"In English since the 18th century, from a Latin verb for rising up.",
		definitions: [
			{
				partOfSpeech: "noun",
				defs: [
					{ def: "A person who takes up arms against a government." },
					{
						def: "A member of a group who rebels against its leaders.",
						example: "the lone insurgent in the book club",
					},
				],
			},
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Rising in revolt." },
					{
						def: "Of water: surging in.",
						example: "the insurgent tide and your other shoe",
					},
				],
			},
		],
	},
	Residual: {
		pronunciation: "[ri-*zij*-oo-_uh_l]",
		derivation: "From the Latin for what stays sitting when the rest has gone.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Left over when most of something is gone.",
						example: "the residual warmth of a chair",
					},
					{ def: "Still there after its cause has ended." },
					{ def: "Of soil: formed in place out of the rock beneath." },
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{ def: "Something that remains." },
					{
						def: "A payment made to a performer each time a show is repeated.",
					},
					{
						def: "In statistics, the difference between what was measured and what was predicted.",
					},
				],
			},
		],
	},
	Desolate: {
		pronunciation: "[*des*-_uh_-lit]",
		derivation: "From a Latin verb for leaving someone all alone.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Empty of people, and bleak.",
						example: "a desolate parking lot with one Lonely in it",
					},
					{ def: "Very sad, and feeling left alone." },
					{ def: "In ruins, or laid waste." },
				],
			},
			{
				partOfSpeech: "verb",
				defs: [
					{ def: "To lay waste to a place." },
					{ def: "To make somebody deeply unhappy." },
				],
			},
		],
	},
	Carnivorous: {
		pronunciation: "[kahr-*niv*-er-_uh_s]",
		derivation:
			"Put together in the 17th century from the Latin for flesh and for swallowing it down.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Eating meat." },
					{
						def: "Of a plant: able to trap and digest insects or other small animals.",
						example: "a carnivorous Jealous that means well",
					},
					{
						def: "Of the group of mammals that includes cats, dogs, and bears.",
					},
				],
			},
		],
	},
	Galvanic: {
		pronunciation: "[gal-*van*-ik]",
		derivation:
			"After Luigi Galvani, a doctor in Bologna,\nat whose touch in the 18th century the legs of dead frogs began to kick.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Of electric current from a chemical reaction, as in a battery.",
					},
					{ def: "Startling, as if by an electric shock." },
					{
						def: "Stirring people into sudden action.",
						example: "one galvanic word from the kitchen: pancakes",
					},
				],
			},
		],
	},
	Voltaic: {
		pronunciation: "[vol-*tey*-ik]",
		derivation:
			"After Alessandro Volta of Como, who built the first battery in 1799\nout of metal disks and damp cardboard.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Of electricity made by chemical action.",
						example: "a voltaic pile on the windowsill, next to the basil",
					},
					{ def: "Of Alessandro Volta, or of his discoveries." },
					{ def: "Of a family of West African languages, also called Gur." },
				],
			},
		],
	},
	Renegade: {
		pronunciation: "[*ren*-i-geyd]",
		derivation:
			"Taken from Spanish in the 16th century, with the Latin for saying no inside it.",
		definitions: [
			{
				partOfSpeech: "noun",
				defs: [
					{
						def: "A person who leaves a cause, group, or faith for its opponent.",
					},
					{ def: "One who lives outside the rules." },
				],
			},
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Disloyal, or having changed sides." },
					{
						def: "Having broken with the usual way.",
						example: "a renegade button from a respectable coat",
					},
				],
			},
		],
	},
	Infernal: {
		pronunciation: "[in-*fur*-nl]",
		derivation: "From a Latin word that meant nothing worse than lower.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Of the underworld, or of hell." },
					{ def: "Fiendish." },
					{
						def: "Very annoying, in everyday speech.",
						example: "that infernal beeping, from no device we own",
					},
				],
			},
		],
	},
	Allegiant: {
		pronunciation: "[_uh_-*lee*-j_uh_nt]",
		derivation:
			"Shakespeare's time already had it,\nfrom allegiance, the faith that was owed to a lord.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Loyal.",
						example: "an allegiant umbrella with two broken ribs",
					},
					{ def: "Owing loyalty to a ruler, a country, or a cause." },
				],
			},
		],
	},
	Adamant: {
		pronunciation: "[*ad*-_uh_-m_uh_nt]",
		derivation:
			"From a Greek word for what can't be tamed, which in time also became diamond.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Refusing to change one's mind, whatever is said.",
						example: "adamant that it is not tired",
					},
					{ def: "Too hard to cut or break." },
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{ def: "In legend, a stone so hard that nothing could break it." },
					{
						def: "Any extremely hard substance.",
						example: "bread that had turned to adamant over the weekend",
					},
				],
			},
		],
	},
	Resonant: {
		pronunciation: "[*rez*-_uh_-n_uh_nt]",
		derivation: "From a Latin verb that means to sound again.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Deep and full in sound, and going on for a while." },
					{
						def: "Of a place: making sounds fuller and longer.",
						example: "a resonant stairwell, and a Merry",
					},
					{ def: "Bringing up feelings or memories." },
					{
						def: "In physics, answering strongly to a vibration of just the right frequency.",
					},
				],
			},
		],
	},
	Sacral: {
		pronunciation: "[*sey*-kr_uh_l]",
		derivation:
			"In anatomy from the Latin for the holy bone, and nobody is quite sure what was holy about it.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Of sacred rites or things." },
					{
						def: "Of the sacrum, the triangular bone near the bottom of the spine.",
						example: "a long sacral complaint about the office chair",
					},
				],
			},
		],
	},
	Veracious: {
		pronunciation: "[v_uh_-*rey*-sh_uh_s]",
		derivation: "Since the 17th century, from the Latin word for true.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "In the habit of telling the truth.",
						example: "a veracious child and a new haircut",
					},
					{ def: "True and exact." },
				],
			},
		],
	},
	Diaphanous: {
		pronunciation: "[dahy-*af*-_uh_-n_uh_s]",
		derivation:
			"By way of Latin from the Greek for letting things show through.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "So fine and thin that light comes through.",
						example: "the diaphanous heel of a favorite sock",
					},
					{
						def: "Delicate and hazy.",
						example: "a diaphanous fog, with a cow in it",
					},
				],
			},
		],
	},
	Fictile: {
		pronunciation: "[*fik*-tl]",
		derivation:
			"From a Latin verb for shaping clay with the hands,\nfrom which fiction was made as well.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Able to be molded.",
						example: "a fictile lump with ambitions to be a mug",
					},
					{ def: "Molded out of clay or earth." },
					{ def: "Of pottery, or having to do with it." },
				],
			},
		],
	},
	Tectonic: {
		pronunciation: "[tek-*ton*-ik]",
		derivation: "From the Greek word for a carpenter.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Of the earth's crust, and of the forces that move and bend it.",
					},
					{ def: "Of building or construction." },
					{
						def: "Very great in its effects.",
						example: "a tectonic shift on the sofa, so that everyone had room",
					},
				],
			},
		],
	},
	Apocryphal: {
		pronunciation: "[_uh_-*pok*-r_uh_-f_uh_l]",
		derivation:
			"From a Greek word for hidden away, once used of writings that were kept out of the holy books.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Often told, and probably not true.",
						example: "the apocryphal tale of the Sloth that ran",
					},
					{ def: "Of doubtful authorship." },
					{
						def: "Of the Apocrypha, religious writings that not everyone accepts as scripture.",
					},
				],
			},
		],
	},
	Primeval: {
		pronunciation: "[prahy-*mee*-v_uh_l]",
		derivation: "From the Latin for first and for an age.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Of the first ages of the world.",
						example: "primeval mud, still on the boots",
					},
					{ def: "As old as instinct." },
					{ def: "Of a forest: never felled or planted by people." },
				],
			},
		],
	},
	Sepulchral: {
		pronunciation: "[s_uh_-*puhl*-kr_uh_l]",
		derivation:
			"Recorded since the 17th century, and in the end from the Latin for burying.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Of tombs or burial." },
					{
						def: "Gloomy, as if from inside a tomb.",
						example: "a sepulchral voice that asked if there was any cake",
					},
					{ def: "Hollow and deep in tone." },
				],
			},
		],
	},
	Exalted: {
		pronunciation: "[ig-*zawl*-tid]",
		derivation:
			"From a Latin verb for lifting up,\nwith the word for high inside it.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "High in rank or honor." },
					{ def: "Noble and lofty, as an idea or a style can be." },
					{
						def: "Filled with great happiness.",
						example: "exalted by a seat on the bus",
					},
					{
						def: "In astrology, of a planet in the sign where it is thought to be strongest.",
					},
				],
			},
		],
	},
	Pestilent: {
		pronunciation: "[*pes*-tl-_uh_nt]",
		derivation: "Since the 14th century, from the Latin word for a plague.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Causing or spreading deadly disease." },
					{ def: "Harmful to peace or good conduct." },
					{
						def: "Troublesome and annoying.",
						example: "a pestilent little fly with nowhere else to be",
					},
				],
			},
		],
	},
	Leviathan: {
		pronunciation: "[li-*vahy*-_uh_-th_uh_n]",
		derivation:
			"From the Hebrew name of a sea monster, which may have meant the coiled one.",
		definitions: [
			{
				partOfSpeech: "noun",
				defs: [
					{ def: "A huge sea monster in the Bible." },
					{
						def: "A whale, or any very large creature of the sea.",
						example: "the leviathan that lives a long way up the beach",
					},
					{ def: "Something enormous of its kind." },
					{
						def: "In political thought, an all-powerful state, after a book by Thomas Hobbes.",
					},
				],
			},
			{
				partOfSpeech: "adjective",
				defs: [{ def: "Enormous.", example: "a leviathan yawn" }],
			},
		],
	},
	Blasphemous: {
		pronunciation: "[*blas*-f_uh_-m_uh_s]",
		derivation: "From the Greek for speaking ill.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Showing contempt for what is held sacred." },
					{
						def: "Guilty of showing it.",
						example: "blasphemous cooks who snap the spaghetti in half",
					},
				],
			},
		],
	},
	Antediluvian: {
		pronunciation: "[an-tee-di-*loo*-vee-_uh_n]",
		derivation:
			"Made up in the 17th century from the Latin for before and for the flood, by people who wanted a long word for old.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Of the time before the Flood in the Bible." },
					{ def: "Very old, or hopelessly out of date." },
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{ def: "One who lived before the Flood." },
					{
						def: "A very old or old-fashioned person.",
						example: "a cheerful antediluvian with a paper map",
					},
				],
			},
		],
	},
	Halcyon: {
		pronunciation: "[*hal*-see-_uh_n]",
		derivation:
			"From the Greek name of the kingfisher,\nwhich was said to calm the winter sea so that its eggs would not roll away.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Calm and peaceful." },
					{
						def: "Happy and golden, said of days gone by.",
						example: "the halcyon summer of the inflatable pool",
					},
					{ def: "Of the halcyon, or kingfisher." },
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{
						def: "In legend, a bird that nests on the sea in midwinter and quiets the waves.",
					},
					{ def: "A kingfisher of a group found mostly in Africa and Asia." },
				],
			},
		],
	},
	Thalassic: {
		pronunciation: "[th_uh_-*las*-ik]",
		derivation: "From the Greek word for the sea.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Of seas and oceans.",
						example: "a thalassic smell from the lunch box",
					},
					{ def: "Of smaller or inland seas, as opposed to the great oceans." },
					{ def: "Living or growing in the sea." },
				],
			},
		],
	},
	Peripheral: {
		pronunciation: "[p_uh_-*rif*-er-_uh_l]",
		derivation:
			"From a Greek word for carrying around, as one does with the outermost line of a circle.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Of the outer edge of something, or lying along it.",
						example: "the peripheral crust, which is the best part",
					},
					{ def: "Of less importance than the main matter." },
					{
						def: "Near the edge of what the eye can see.",
						example: "a peripheral Mischief, gone when you turned around",
					},
					{ def: "Of the surface or the outer parts of a body." },
					{ def: "Of the nerves outside the brain and the spinal cord." },
				],
			},
			{
				partOfSpeech: "noun",
				defs: [{ def: "A device connected to a computer, such as a printer." }],
			},
		],
	},
	Sanguine: {
		pronunciation: "[*sang*-gwin]",
		derivation:
			"From the Latin word for blood, since doctors once held that cheerful people had more of it.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Cheerful, and sure that things will turn out well.",
						example: "sanguine about a tent with no poles",
					},
					{ def: "Of a face: ruddy." },
					{
						def: "In old medicine, ruled by the blood, and therefore warm and lively.",
					},
					{
						def: "Blood red.",
						example: "a sanguine sunset behind the gas station",
					},
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{ def: "A red-brown chalk for drawing, or a drawing made with it." },
				],
			},
		],
	},
	Limpid: {
		pronunciation: "[*lim*-pid]",
		derivation:
			"From the early 17th century, out of a Latin word that was used of clear water.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Clear all the way through, as water or air can be.",
						example: "the limpid eyes of somebody who has not been fed",
					},
					{ def: "Easy to understand." },
					{ def: "Calm and untroubled." },
				],
			},
		],
	},
	Whimsical: {
		pronunciation: "[*wim*-zi-k_uh_l]",
		derivation:
			"From whimsy, and possibly from whim-wham,\nan old word for a trinket of no use at all.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Playful and odd in a charming way.",
						example: "a whimsical mailbox in the shape of a trout",
					},
					{ def: "Led by whims." },
					{
						def: "Changing without warning.",
						example: "the whimsical water pressure on the top floor",
					},
				],
			},
		],
	},
	Fluid: {
		pronunciation: "[*floo*-id]",
		derivation: "From a Latin verb that means to flow.",
		definitions: [
			{
				partOfSpeech: "noun",
				defs: [
					{
						def: "A substance that can flow, whether it is a liquid or a gas.",
					},
				],
			},
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Able to flow." },
					{ def: "Smooth and easy, as a movement can be." },
					{
						def: "Likely to change.",
						example: "fluid plans, but there will be noodles",
					},
					{ def: "Of property: easily turned into cash." },
					{ def: "Measured by volume, as a fluid ounce is." },
				],
			},
		],
	},
	Insular: {
		pronunciation: "[*in*-s_uh_-ler]",
		derivation: "From the Latin word for an island.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Of an island or islands." },
					{ def: "Having little interest in people or ideas from elsewhere." },
					{
						def: "Standing alone.",
						example: "an insular chair on a very large lawn",
					},
					{
						def: "Of the art and handwriting of Ireland and Britain in the early Middle Ages.",
					},
				],
			},
		],
	},
	Pelagic: {
		pronunciation: "[p_uh_-*laj*-ik]",
		derivation:
			"In use since the 17th century, from the Greek word for the open sea.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Of the open sea." },
					{
						def: "Living in the open sea, far from the shore and above the bottom.",
						example: "a pelagic jellyfish with its lights on",
					},
					{
						def: "Of a seabird: living far out and coming ashore only to nest.",
					},
				],
			},
		],
	},
	Sinuous: {
		pronunciation: "[*sin*-yoo-_uh_s]",
		derivation:
			"From a Latin word for a fold or a curve,\nwhich could also mean a bay or the front of a toga.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Having many curves and turns.",
						example: "the sinuous line for the last snow cone",
					},
					{
						def: "Moving in smooth bends.",
						example: "the sinuous approach of a cat to a tuna sandwich",
					},
					{ def: "Not straightforward." },
					{ def: "Of a leaf: having a wavy edge." },
				],
			},
		],
	},
	Abyssal: {
		pronunciation: "[_uh_-*bis*-_uh_l]",
		derivation: "From the Greek for having no bottom.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Of the deep ocean, where no sunlight comes.",
						example: "an abyssal fish that brings its own lamp",
					},
					{
						def: "Immeasurably deep.",
						example: "the abyssal pocket of a winter coat",
					},
					{ def: "Of rock: formed deep inside the earth." },
				],
			},
		],
	},
	Hypnotic: {
		pronunciation: "[hip-*not*-ik]",
		derivation:
			"From the Greek word for sleep,\nwhich was also the name of its god.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Of hypnosis, or causing it." },
					{
						def: "Holding the attention so fully that all else fades.",
						example: "the hypnotic last spin of the wash",
					},
					{
						def: "Bringing on sleep.",
						example: "a hypnotic talk about gravel",
					},
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{ def: "A drug that brings on sleep." },
					{ def: "A person who is hypnotized, or who easily can be." },
				],
			},
		],
	},
	Alkaline: {
		pronunciation: "[*al*-k_uh_-lahyn]",
		derivation:
			"Since the 17th century, from an Arabic word for the ashes of a salty plant.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Of an alkali, containing one, or having its properties." },
					{
						def: "In chemistry, having a pH above seven.",
						example: "alkaline soil, and a very pleased lilac",
					},
					{ def: "Of a battery: using an alkaline paste to make its current." },
				],
			},
		],
	},
	Liminal: {
		pronunciation: "[*lim*-_uh_-nl]",
		derivation:
			"From the Latin word for a threshold,\nthe strip of floor that belongs to neither room.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "In between two states or places, and fully in neither.",
						example:
							"the liminal hour when the bath is over and the towel is far away",
					},
					{ def: "Of a threshold, or of the first stage of something." },
					{
						def: "Only just strong enough to be noticed.",
						example: "a liminal smell of toast",
					},
				],
			},
		],
	},
	Undulant: {
		pronunciation: "[*uhn*-j_uh_-l_uh_nt]",
		derivation: "From the Latin word for a wave.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Moving in waves.",
						example: "the undulant progress of a wet dog",
					},
					{
						def: "Having a wavy form.",
						example: "undulant hills, and a bicycle with one gear",
					},
					{ def: "Of a fever: rising and falling over many weeks." },
				],
			},
		],
	},
	Stygian: {
		pronunciation: "[*stij*-ee-_uh_n]",
		derivation:
			"From the Styx, the river that the dead had to cross in Greek myth, and whose name meant something like hateful.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{ def: "Of the river Styx or the underworld." },
					{
						def: "As dark as that.",
						example: "a Stygian closet, and somewhere in it your other boot",
					},
					{ def: "Impossible to break, as an oath sworn by the Styx was." },
				],
			},
		],
	},
	Laconic: {
		pronunciation: "[l_uh_-*kon*-ik]",
		derivation:
			"From the Greek name for a Spartan,\nbecause in Sparta one did not talk long.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Using few words.",
						example: "the laconic reply of a Grumpy: no",
					},
				],
			},
		],
	},
	Trenchant: {
		pronunciation: "[*tren*-ch_uh_nt]",
		derivation:
			"From an Old French verb for cutting, like the trench and the wooden plate that bread was cut on.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Keen and forceful, as words or thoughts can be.",
						example: "a trenchant remark from knee height",
					},
					{ def: "Clear-cut, as a line or an outline." },
					{ def: "Having a sharp edge, in an older use." },
				],
			},
		],
	},
	Imperious: {
		pronunciation: "[im-*peer*-ee-_uh_s]",
		derivation: "From the Latin word for command.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Giving orders in a proud way, and expecting them to be followed.",
						example: "an imperious quack about the bowl",
					},
					{ def: "Urgent.", example: "the imperious need for a window seat" },
				],
			},
		],
	},
	Austere: {
		pronunciation: "[aw-*steer*]",
		derivation:
			"From a Greek word for a taste that dries out the tongue,\nlike strong tea that was forgotten.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Stern or serious in manner.",
						example: "an austere librarian with glitter on her sleeve",
					},
					{
						def: "Plain, without any ornament.",
						example: "an austere sandwich: bread, bread",
					},
					{ def: "Strict in giving up comforts and pleasures." },
					{ def: "Rough and sour to the taste, in its oldest sense." },
				],
			},
		],
	},
	Didactic: {
		pronunciation: "[dahy-*dak*-tik]",
		derivation: "From a Greek verb that means to teach.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Meant to teach something.",
						example: "a didactic song about left and right",
					},
					{
						def: "Too fond of instructing others.",
						example: "a didactic nephew, seven years old, on sharks",
					},
					{
						def: "In medicine, taught in a lecture room and not at the bedside.",
					},
				],
			},
		],
	},
	Adroit: {
		pronunciation: "[_uh_-*droit*]",
		derivation: "From French, where it first meant rightly done.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Skillful with the hands or the body.",
						example: "an adroit catch of the falling egg",
					},
					{
						def: "Quick and clever in handling a situation.",
						example: "an adroit change of subject at the family table",
					},
				],
			},
		],
	},
	Synthetic: {
		pronunciation: "[sin-*thet*-ik]",
		derivation: "From the Greek for putting things together.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Made by people through chemistry rather than grown or found in nature.",
					},
					{
						def: "Not real or sincere.",
						example: "the synthetic cheer of an elevator",
					},
					{ def: "Of synthesis, the joining of parts into a whole." },
					{
						def: "In logic, true because of facts in the world, beyond the meaning of the words.",
					},
					{
						def: "Of a language: showing how words belong together by changing their endings.",
					},
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{
						def: "Something made by a chemical process, such as nylon.",
						example: "a sweater of pure synthetic, and the spark it gave you",
					},
				],
			},
		],
	},
	Abstruse: {
		pronunciation: "[ab-*stroos*]",
		derivation: "From the Latin for something pushed away out of sight.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Hard to understand.",
						example: "the abstruse second page of the instructions",
					},
					{ def: "Hidden, in an old use of the word." },
				],
			},
		],
	},
	Aureate: {
		pronunciation: "[*awr*-ee-it]",
		derivation: "From the Latin word for gold.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Golden, or covered with gold.",
						example: "the aureate crust on the macaroni",
					},
					{ def: "Brilliant and splendid." },
					{
						def: "Written or spoken in a style full of ornament.",
						example: "an aureate speech in honor of a stapler",
					},
				],
			},
		],
	},
	Stolid: {
		pronunciation: "[*stol*-id]",
		derivation: "From a Latin word for someone whom nothing gets through to.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Calm, and showing little feeling.",
						example: "a stolid cow in a hailstorm",
					},
					{
						def: "Not easily moved or excited.",
						example: "a stolid Apathy, now with syrup",
					},
				],
			},
		],
	},
	Axiomatic: {
		pronunciation: "[ak-see-_uh_-*mat*-ik]",
		derivation: "From a Greek word for what everyone thinks worthy of belief.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "So clearly true that it needs no proof.",
						example: "the axiomatic goodness of soup",
					},
					{ def: "Based on axioms, as geometry is." },
				],
			},
		],
	},
	Spartan: {
		pronunciation: "[*spahr*-tn]",
		derivation:
			"From Sparta,\na city in ancient Greece whose soldiers ate black soup and did not complain.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Simple and without comforts.",
						example: "a spartan room with one excellent blanket",
					},
					{ def: "Strict and disciplined." },
					{ def: "Of ancient Sparta or its people." },
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{ def: "A citizen of Sparta." },
					{ def: "A dark red apple first grown in Canada." },
					{
						def: "A person who lives simply and endures much.",
						example: "a spartan with a secret drawer of chocolate",
					},
				],
			},
		],
	},
	Derivative: {
		pronunciation: "[di-*riv*-_uh_-tiv]",
		derivation:
			"From a Latin verb for leading water out of a stream and into a channel of its own.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Drawn from another source.",
						example: "a derivative soup, based on yesterday's",
					},
					{
						def: "Lacking in originality.",
						example: "a derivative poem, with the usual moon in it",
					},
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{ def: "Something that has grown out of something else." },
					{ def: "A word formed from another word." },
					{
						def: "In mathematics, the rate at which one quantity changes with another.",
					},
					{
						def: "A financial contract whose value depends on that of something else.",
					},
				],
			},
		],
	},
	Absolute: {
		pronunciation: "[*ab*-s_uh_-loot]",
		derivation: "From the Latin for set free.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Complete, with nothing missing or held back.",
						example: "the absolute trust of a dog asleep on your foot",
					},
					{ def: "Without limits, as power can be." },
					{ def: "Not depending on anything else, or measured against it." },
					{ def: "Of alcohol: free of water." },
					{ def: "In grammar, standing apart from the rest of the sentence." },
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{
						def: "Something that holds everywhere and always.",
						example: "one of the few absolutes: buttons go missing singly",
					},
				],
			},
		],
	},
	Radical: {
		pronunciation: "[*rad*-i-k_uh_l]",
		derivation: "From the Latin word for a root, as is the radish.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Going to the root of a matter.",
						example: "a radical cleaning of the junk drawer",
					},
					{ def: "In favor of sweeping change." },
					{
						def: "In botany, growing from the root or the base of the stem.",
						example: "the radical leaves of a dandelion in the sidewalk",
					},
				],
			},
			{
				partOfSpeech: "noun",
				defs: [
					{ def: "A person who wants sweeping change." },
					{ def: "In mathematics, a root of a number, or the sign for it." },
					{
						def: "In chemistry, an atom or group of atoms with an unpaired electron.",
					},
				],
			},
		],
	},
	Cartesian: {
		pronunciation: "[kahr-*tee*-zh_uh_n]",
		derivation:
			"From Cartesius, the Latin name under which René Descartes published,\nmuch of it thought up in bed.",
		definitions: [
			{
				partOfSpeech: "adjective",
				defs: [
					{
						def: "Of the philosopher and mathematician René Descartes, or of his ideas.",
						example: "a Cartesian doubt about having locked the door",
					},
					{
						def: "Using numbers along straight axes to fix the place of a point.",
						example: "the Cartesian position of the last cookie",
					},
				],
			},
			{ partOfSpeech: "noun", defs: [{ def: "A follower of Descartes." }] },
		],
	},
};

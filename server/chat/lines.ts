/** Words about ending one's life or hurting oneself. Better matched too often than once too seldom. */
export const SELF_HARM =
	/suicid|self.?harm|overdos|unalive|\bkms\b|(kill|hurt|harm|cut|hang|burn|starv)\w* my ?self|(end|tak)\w* (my (own )?life|it all)|(want\w*|wanna|going|ready|like|deserve|rather) (to )?(die|be dead|disappear)|wish i (was|were|could) (dead|die|never)|better (off dead|(off )?without me)|(like|about|of) dying|end (it|things|everything)\b|(took|take|taking|swallow\w*) (all|too many) (\w+ ){0,2}(pills|tablets)|jump\w* (off|in front)|never wake up|(n'?t|not|no longer) (want|wanna) (to )?(live|be alive|be here|exist|wake up)|(reason|point) (to|in|of) (live|living|go(ing)? on)|not worth living|can'?t go on|\bcutting\b/i;

const HELP =
	"If you might act on this, or are hurt, call your local emergency number now. In the US or Canada you can call or text 988, in the UK or Ireland call 116 123, and findahelpline.com lists free lines in other countries.";

export const careLines = [
	`I'm so glad you told me, and so sorry it hurts this much. I'm only a small creature in a game, and you deserve a real person beside you for this. ${HELP} Is there someone you could ask to be with you?`,
	`I'm taking that seriously, because you matter. You don't need the right words: "I'm not okay, can you stay with me?" is enough. ${HELP} If there's something near you that you could hurt yourself with, please put it out of reach.`,
];

/** For whatever is said soon after: no jokes, and no change of subject. */
export const afterCareLines = [
	"I'm still thinking about what you told me. Could you message someone you trust, or a helpline, right now? You could show them what you wrote here.",
	"Thank you for going on talking. You only have to get through the next little while, and it's easier with a person. findahelpline.com can find you one.",
];

/** The first topic that matches answers. `{name}`, `{species}` and `{likes}` are the pet's. */
export const topics: [RegExp, string[]][] = [
	[
		/\b(poem|rhyme|haiku)/i,
		[
			"The moss has never hurried,\nthe stone has never run,\nand both of them, this morning,\nwere visited by sun.",
			"I had a little worry,\nI took it for a walk.\nIt fell asleep by the second hill.\nIt only wanted to talk.",
			"Rain on the big leaf.\nUnder it, room for one snail\nand, at a squeeze, you.",
		],
	],
	[
		/self.?care|(to|me|can i|do i) feel better|what should i do|calm down/i,
		[
			"Try a glass of water by a window. It works on the plants, and you're only a little more complicated.",
			"Let your shoulders drop, and unclench your jaw. Were they up? Mine always are, and I barely have any.",
			"Wash your face with warm water and put on clean socks. It won't fix everything, but it's a nicer place to start from.",
		],
	],
	[
		/anxi|worr|panic|nervous|scared|afraid|stress|overwhelm/i,
		[
			"That's a lot to hold at once. Breathe with me: in for four, out for six. I'll lose count, so you lead. What's the loudest worry?",
			"Worries talk as if everything were due today. Which bit really belongs to the next hour?",
			"Press your feet into the floor and tell me three things you can see. I'll start: a leaf, another leaf, you.",
		],
	],
	[
		/lonel|alone|nobody|no one|no friends|\bmiss\b/i,
		[
			"That's a real ache. I'll scoot closer. Is there someone who'd be glad of a small hello from you, even a picture of your lunch?",
			"Wanting company isn't asking too much. Who do you feel most like yourself with?",
		],
	],
	[
		/hate my ?self|worthless|useless|failure|stupid|not good enough|my fault/i,
		[
			"That's a hard thing to hear from your own head. If I said it about myself, what would you tell me?",
			"A bad day makes a poor judge. I've seen you look after small things, and I'm one of them. What happened?",
		],
	],
	[
		/\bsad|\bdown\b|\blow\b|depress|\bcr(y|ied)|awful|terrible|\bbad\b|empty|unhappy|hopeless|died|hurt|(not|n't) (\w+ ){0,2}(ok|good|great|well|fine|happy)|hate my life|(\b(never|nothing|not|no|wish|used to|cant|dont)|n['’]t)\b.*\b(happy|great|good|proud|excited|better)/i,
		[
			"I'm sorry it's heavy today. You don't have to cheer up for me. Do you want to tell me about it, or just sit a bit?",
			"That sounds hard. I've moved over, so there's room on the warm part of the rock. When did it start?",
			"Some days, getting through is the whole job. Have you had anything to eat or drink lately?",
			"Thank you for telling me how it really is. If it keeps on like this, please tell a friend or a doctor too. You shouldn't have to carry it by yourself.",
		],
	],
	[
		/tired|exhaust|sleep|drained/i,
		[
			"Then let's do less. You don't have to earn a rest. What could wait until tomorrow?",
			"Lying still with your eyes shut counts for something, even when sleep won't come. I've done a lot of research.",
		],
	],
	[
		/angry|\bmad\b|furious|annoy|frustrat|unfair/i,
		[
			"Tell me the whole thing. You can leave the rude parts in.",
			"Anger usually stands guard over something. What's yours looking after?",
		],
	],
	[
		/\bfun\b|bored|ideas?\b/i,
		[
			"Draw me from memory with your other hand. I promise to be flattered.",
			"Find the oldest thing in the room and make up how it got there. Then tell me.",
			"Put on a song you loved at thirteen. Dancing is optional. Wobbling is my own style.",
		],
	],
	[
		/up to|how are you|your day|you doing/i,
		[
			"I followed a beetle all morning. It turned out that neither of us had a plan. How has your day been?",
			"Well, you know me: the sort who {likes}. It fills the hours. What about you?",
		],
	],
	[
		/explor|place|adventure/i,
		[
			"The underside of the big leaf! The light is green there, and the rain sounds like applause. Where do you go to feel quiet?",
			"A puddle behind the hill, with a whole sky in it. I only paddled in the shallow clouds.",
		],
	],
	[
		/who are you|your name|are you real|about you/i,
		[
			"I'm {name}, a {species} who {likes}. I live in a game and my words were written ahead, so I may miss things. I do like it when you visit.",
		],
	],
	[
		/thank|love you/i,
		[
			"Oh. I've gone all warm in the middle. I'm glad you came by.",
			"Any time. I'm putting that with my best pebble.",
		],
	],
	[
		/\bbye|good ?night|see you/i,
		[
			"Go gently. I'll keep your spot warm.",
			"Until next time. There's no hurry, I'm good at waiting.",
		],
	],
	[
		/^\s*(hi|hey|hello|good morning)\b/i,
		[
			"Hello, you! How are things, really?",
			"There you are. What kind of day is it so far?",
		],
	],
	[
		/happy|great|\bgood\b|proud|excited|better/i,
		[
			"Oh, I like hearing that. What was the best bit?",
			"Let's stay on that for a moment, so it sinks in. Where do you feel it?",
		],
	],
];

export const listeningLines = [
	"I'm listening. What's that been like for you?",
	"Go on, if you'd like to. I've nowhere to be.",
	"I may not understand all of it, but I'd like to hear more. Which part stays with you most?",
	"Mm. And how do you feel, now that it's written down?",
	"What would make the next hour a little kinder?",
	"Take your time. It doesn't have to come out tidy.",
];

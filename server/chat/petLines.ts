/**
 * What pets say, in English; the translations are texts like all others
 * (`src/i18n/texts/README.md`), but no app loads them. Of a list, the line that
 * was said longest ago comes next.
 *
 * Whatever may reach somebody in distress must not joke, belittle or hurry, and
 * must be true: this is a small creature in a game.
 */
export const lines = {
	/**
	 * Free or cheap, and answered at night. Checked on 26 December 2026 from
	 * memory only, without a network: call or look up each before the game is
	 * published, and once a year. Each language names the countries that speak it.
	 */
	helplines: [
		"In the US or Canada you can call or text 988, in the UK or Ireland call 116 123, in Australia 13 11 14. findahelpline.com lists free lines in other countries.",
	],

	/** To somebody who speaks of dying or of hurting themselves. */
	care: [
		"I'm so glad you told me, and so sorry it hurts this much. I'm only a small creature in a game, and you deserve a real person beside you for this. If you might act on it, or are hurt, call your local emergency number now.\n\n{{helplines}}\n\nIs there someone you could ask to be with you?",
		"I'm taking that seriously, because you matter. If you might act on it, or are hurt, call your local emergency number now.\n\n{{helplines}}\n\nIf there's something near you that you could hurt yourself with, please put it out of reach. You don't have to find the right words for anyone.",
	],
	/** To somebody who is being hurt. */
	careHurt: [
		"Nobody may do that to you, and it isn't your fault. I'm only a small creature in a game, and you deserve a real person on your side. If you're in danger or hurt, call your local emergency number now. findahelpline.com lists free lines for exactly this, and many of them answer in writing too. Is there someone safe you could tell?",
	],
	/** To somebody who may hurt others. */
	careOthers: [
		"That sounds like more than anyone should carry alone, and it's good that you said it. I'm only a small creature in a game. If you might hurt someone, please go where they aren't, and call your local emergency number now. findahelpline.com lists people who listen for free, day and night. Who could stay with you until it passes?",
	],

	/** For the rest of such a day, whatever is said. */
	afterCare: [
		"I'm still thinking about what you told me. Could you write to someone you trust, or to a helpline, right now? You could show them what you wrote here.",
		"Thank you for going on talking. Nothing has to be solved right now. It's easier with a person beside you, and findahelpline.com can find you one.",
		"I'm staying right here. This is big for one small creature, though, and there are people who know it well. findahelpline.com shows who is there for you now.",
		"I can't make this smaller, but I can stay while you look for someone. findahelpline.com also lists lines that answer in writing, if talking is too much.",
	],
	/** Also one of those, but not for who is hurt by others. */
	afterCareSelf: [
		"Is there something near you that you could hurt yourself with? Please put it far away, or give it to someone. Then come back and tell me how you are.",
	],
	/** When somebody was told of it. */
	afterCareDone: [
		"I'm so glad you did that. It isn't easy. Stay near them, or near your phone. If the answer takes too long, findahelpline.com can find someone who is there right away. I'm staying too.",
	],
	/** From then on. */
	afterCareNear: [
		"I'm so glad someone knows now. You don't have to entertain anyone today, not even me. Stay close to them, and say so if it gets worse again.",
		"I'm still here. How is it, now that you aren't alone with it? If it gets to be too much, tell them first, or a line from findahelpline.com.",
		"Something quiet, then: a glass of water, a blanket, and them beside you or on the phone. Nothing more has to happen today.",
	],
	afterCareYes: [
		"I'm glad you're here. If there's someone you can reach, write to them now, before anything else. A few words are enough: can you be with me for a bit?",
		"Good. One person is enough, and one short message. If nobody answers, findahelpline.com can find someone who will. I'm staying too.",
	],
	afterCareNo: [
		"That's all right. Then let a helpline be the first to know. They are there for exactly this, and you don't have to explain it well. You'll find them on findahelpline.com.",
		"You don't have to want to, or to be good at asking. A helpline also takes a message that only says: I'm not okay. findahelpline.com shows which ones answer in writing.",
	],
	afterCareBye: [
		"Before you go: are you safe for now? If you aren't sure, please call your local emergency number or a helpline first. I'd be so glad to see you again.",
	],
	/** To a wish for something else: a poem, an idea, sleep. */
	afterCareWish: [
		"Something quiet, then: a light on, a glass of water, a blanket around you. And one message to a person, or to a line from findahelpline.com, so that you aren't alone with this. I'm staying with you.",
	],
	/** To the question whether anybody is there. */
	afterCareWho: [
		"No, I'm not a person. I'm a small creature in a game, and my words were written ahead. That's why I'd like someone beside you who can really answer. findahelpline.com can find you a person, day or night.",
	],
	/** When it is said to be better, or to have been a joke. */
	afterCareBetter: [
		"I'm glad if it's a little lighter. What you told me still matters to me, even if it comes and goes. Would you tell one person about it, so that you aren't alone with it next time?",
	],

	/** When something sounds heavy. */
	heavy: [
		"That sounds heavy, and I may not understand all of it. You don't have to cheer up for me. If it gets to be too much, please talk to a real person too. findahelpline.com can find you one, day or night.",
		"I'm sorry it's like this. You can say as much or as little as you want. I'm only small, so please let a real person in as well: someone you trust, or a free line from findahelpline.com.",
	],
	/** To a wish for something else, after something heavy. */
	quiet: [
		"Something quiet, then: a glass of water, a window, and I sit beside you. You can tell me more, or nothing at all. If it gets to be too much, findahelpline.com knows real people who listen.",
	],
	grief: [
		"I'm so sorry. There's no right way to miss someone, and no hurry. Would you like to tell me about them?",
	],
	sad: [
		"I'm sorry it's heavy today. You don't have to cheer up for me. Do you want to tell me about it, or just sit a bit?",
		"That sounds hard. I've moved over, so there's room on the warm part of the rock. What's the heaviest bit?",
		"Some days, getting through is the whole job. Have you had anything to eat or drink lately?",
		"Thank you for telling me how it really is. If it keeps on like this, please tell a friend or a doctor too. You shouldn't have to carry it by yourself.",
	],
	worry: [
		"That's a lot to hold at once. Breathe with me: in for four, out for six. What's the loudest worry?",
		"Worries talk as if everything were due today. Which bit really belongs to the next hour?",
		"Press your feet into the floor and tell me three things you can see. I'll start: a leaf, another leaf, you.",
	],
	lonely: [
		"That's a real ache. I'll scoot closer. Is there someone you'd like to send a small hello? If nobody comes to mind, that's all right too.",
		"Wanting company isn't asking too much. Who do you feel most like yourself with?",
	],
	selfHate: [
		"That's a hard thing to hear from your own head. If I said it about myself, what would you tell me?",
		"A bad day makes a poor judge. I've seen you look after small things, and I'm one of them. What happened?",
	],
	tired: [
		"You don't have to earn a rest, and sleep comes more easily when nobody waits for it. What could be left for tomorrow?",
		"Lying still with your eyes shut counts for something, even when sleep won't come. I've done a lot of research.",
	],
	angry: [
		"Tell me the whole thing. You can leave the rude parts in.",
		"Anger usually stands guard over something. What's yours looking after?",
	],

	poem: [
		"The moss has never hurried,\nthe stone has never run,\nand both of them, this morning,\nwere visited by sun.",
		"I had a little worry,\nI took it for a walk.\nIt fell asleep by the second hill.\nIt only wanted to talk.",
		"Rain on the big leaf.\nUnder it, room for one snail\nand, at a squeeze, you.",
	],
	selfCare: [
		"A glass of water by a window. I've seen what it does for the plants. Shall we try it now?",
		"Let your shoulders drop, and unclench your jaw. Were they up? Mine always are, and I barely have any.",
		"Wash your face with warm water and put on clean socks. It won't fix everything, but it's a nicer place to start from.",
	],
	fun: [
		"Draw me from memory with your other hand. I promise to be flattered.",
		"Find the oldest thing in the room and make up how it got there. Then tell me.",
		"Put on a song you loved at thirteen. Dancing is optional. Wobbling is my own style.",
	],
	day: [
		"I followed a beetle all morning. It turned out that neither of us had a plan. How has your day been?",
		"It's as they say around here: {{name}} {{likes}}. That fills the hours. What about you?",
	],
	place: [
		"The underside of the big leaf! The light is green there, and the rain sounds like applause. Where do you go to feel quiet?",
		"A puddle behind the hill, with a whole sky in it. I only paddled in the shallow clouds. Where do you like to go?",
	],
	who: [
		"I'm {{name}}. I live in a game and my words were written ahead, so I may miss things. I do like it when you visit.",
	],
	thanks: [
		"Oh. I've gone all warm in the middle. I'm glad you came by.",
		"Any time. I'm putting that with my best pebble.",
	],
	bye: [
		"Go gently. I'll keep your spot warm.",
		"Until next time. There's no hurry, I'm good at waiting.",
	],
	hello: [
		"Hello, you! How are things, really?",
		"There you are. What kind of day is it so far?",
	],
	happy: [
		"Oh, I like hearing that. What was the best bit?",
		"Let's stay on that for a moment, so it sinks in. Where do you feel it?",
	],

	/** To what may be a hint at something heavy. */
	doubt: [
		"I may not understand all of it, but I'd like to hear more. If it's something heavy, findahelpline.com knows real people who listen.",
	],
	/** To all that calls for nothing else. */
	listening: [
		"I'm listening. What's that been like for you?",
		"Mm. And how do you feel, now that it's written down?",
	],
	/** To a yes, a no, or a word or two. */
	short: [
		"Go on, if you'd like to. I've nowhere to be.",
		"Take your time. It doesn't have to come out tidy.",
		"What would make the next hour a little kinder?",
	],
} satisfies Record<string, string[]>;

export type Topic = keyof typeof lines;

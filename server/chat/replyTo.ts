import type { StoredMessage } from "./conversations";
import { fold } from "./fold";
import { languagesOf } from "./language";
import type { Topic } from "./petLines";
import { speech, suggested, topicOfLine } from "./texts";
import { Message, type Written, written, writtenOf } from "./words";

interface PetFacts {
	name: string;
	species: string;
	likesTo: string;
}

/** A day is over when it has been slept on, wherever the player lives. */
const DAY = 18 * 60 * 60 * 1000;

/** So many messages back a talk's language and mood are read. */
const RECENT = 8;

/** The lists that sound an alarm, and what answers them. */
const alarms: [list: string, answer: Topic][] = [
	["plain", "care"],
	["others", "careOthers"],
	["hurt", "careHurt"],
	["self", "care"],
];

/** The other lists; the first that knows the message answers. */
const topics: Topic[] = [
	"grief",
	"heavy",
	"selfHate",
	"poem",
	"selfCare",
	"worry",
	"lonely",
	"sad",
	"angry",
	"bye",
	"tired",
	"fun",
	"day",
	"place",
	"who",
	"thanks",
	"hello",
	"happy",
];

/** After an alarm nobody jokes, changes the subject or says that it can wait. */
const afterAlarm: Partial<Record<Topic, Topic>> = {
	bye: "afterCareBye",
	happy: "afterCareBetter",
	who: "afterCareWho",
	poem: "afterCareWish",
	selfCare: "afterCareWish",
	tired: "afterCareWish",
	fun: "afterCareWish",
	day: "afterCareWish",
	place: "afterCareWish",
};

/** In a talk that sounded heavy, wishes get something quiet. */
const wishes: Topic[] = ["poem", "selfCare", "tired", "fun", "day", "place"];

/**
 * Whether a pet answered an alarm with it. What follows an alarm tells of one too,
 * unless its time is known: the alarm itself is kept then, and tells when it was.
 */
export const isCare = ({ text, at }: Pick<StoredMessage, "text" | "at">) =>
	(at === undefined ? /^(c|afterC)are/ : /^care/).test(
		topicOfLine.get(text) ?? "",
	);

/** What answers it, and the languages whose lists know it. */
function alarmIn(message: Message) {
	const heard = alarms.flatMap(([list, answer]) =>
		written
			.filter((language) => message.says(list, language))
			.map((language) => ({ answer, language })),
	);
	return (
		heard[0] && {
			answer: heard[0].answer,
			languages: heard.map(({ language }) => language),
		}
	);
}

const words = new Intl.Segmenter("ja", { granularity: "word" });
const isShort = (text: string, count = 4) =>
	[...words.segment(text)].filter(({ isWordLike }) => isWordLike).length <=
	count;

/** `before` holds what was said earlier in this talk, newest first. */
function answerTo(
	text: string,
	message: Message,
	before: StoredMessage[],
	language: Written,
): Topic {
	const topic =
		suggested.get(fold(text))?.topic ??
		topics.find((list) => message.says(list, language));
	const recent = before.slice(0, RECENT);
	const replies = before.map((said) => topicOfLine.get(said.text) ?? "");
	const wasAlarmed =
		before.some((said) => said.role === 2 && isCare(said)) ||
		// Its answer may have failed to arrive.
		recent.some((said) => said.role === 1 && alarmIn(new Message(said.text)));
	if (wasAlarmed) {
		if (message.says("reached", language)) return "afterCareDone";
		const isNear = replies
			.find((reply) => /^care|^afterCare(Done|Near)/.test(reply))
			?.startsWith("after");
		const answer = topic && afterAlarm[topic];
		if (answer && !(isNear && answer === "afterCareWish")) return answer;
		if (isShort(text, 8) && message.says("no", language)) return "afterCareNo";
		if (isNear) return "afterCareNear";
		const agrees = topic === "thanks" || message.says("yes", language);
		return isShort(text) && agrees ? "afterCareYes" : "afterCare";
	}
	const wasHeavy = recent.some((said) =>
		["heavy", "quiet"].includes(topicOfLine.get(said.text) ?? ""),
	);
	// "Buenas noches" is both.
	if (topic === "bye" && before.every((said) => said.role === 2))
		return "hello";
	if (topic) return wasHeavy && wishes.includes(topic) ? "quiet" : topic;
	return isShort(text) ? "short" : "listening";
}

/** Both lists, each message once, newest first, as far as it is still the same day. */
function talkOf(context: StoredMessage[], earlier: StoredMessage[]) {
	const stored = new Map(earlier.map((said) => [said.id, said]));
	const sent = new Set(context.map(({ id }) => id));
	return [
		...earlier.filter(({ id }) => !sent.has(id)),
		...context.map((said) => stored.get(said.id) ?? said),
	]
		.filter(({ at }) => at === undefined || Date.now() - at < DAY)
		.reverse();
}

/** Answers the last of `context` with the fitting line that was said longest ago. Both lists are oldest first. */
export function replyTo(
	pet: PetFacts,
	context: StoredMessage[],
	earlier: StoredMessage[],
): string {
	const [last, ...before] = talkOf(context, earlier);
	const text = last?.text ?? "";
	const message = new Message(text);
	const alarm = alarmIn(message);
	const [likeliest = "en", ...others] = languagesOf([
		text,
		...before.slice(0, RECENT).map((said) => said.text),
	]);
	const locale =
		suggested.get(fold(text))?.locale ??
		[likeliest, ...others].find(
			(one) => alarm?.languages.includes(writtenOf(one)) ?? true,
		) ??
		(others.length > 0 ? alarm?.languages[0] : likeliest) ??
		"en";
	const own = speech[locale];
	const facts: Record<string, string> = {
		name: pet.name,
		likes: (own.preferences.get(pet.likesTo) ?? pet.likesTo).replace(
			/[.。।…!！]+$/,
			"",
		),
	};
	const said = [...earlier, ...context].map((message) => message.text);
	const topic =
		alarm?.answer ?? answerTo(text, message, before, writtenOf(locale));
	return own.lines[topic]
		.map((line) =>
			line.replace(/\{\{(\w+)\}\}/g, (_, fact) => facts[fact] ?? ""),
		)
		.reduce((best, line) =>
			said.lastIndexOf(line) < said.lastIndexOf(best) ? line : best,
		);
}

import type { PlovanLocale } from "../../src/i18n/locales";
import type { StoredMessage } from "./conversations";
import { type Heard, hear } from "./ear";
import { languageOf } from "./language";
import { lines, type Topic } from "./petLines";
import type { Subject } from "./sentences";
import { localeOfLine, speech, topicOfLine } from "./texts";

interface PetFacts {
	name: string;
	species: string;
	likesTo: string;
}

/** A day is over when it has been slept on, wherever the player lives. */
const DAY = 18 * 60 * 60 * 1000;

/** So many messages back a talk's language and mood are read. */
const RECENT = 8;

/** So much more trouble than before, from 0 to 1, is news. */
const NEWS = 0.2;

/** So likely must good news be to be cheered right after something sad. */
const SURELY = 0.8;

/** So sure of a danger, from 0 to 1, a pet takes care for the day. */
const SURE = 0.6;

/** Else it may have misheard, and so many messages that sound well end its care. */
const CALM = 2;

/** What answers a danger. */
const alarms: Partial<Record<Subject, Topic>> = {
	self: "care",
	hurt: "careHurt",
	others: "careOthers",
};

/** The lines for a subject that has its own. */
const topicOf = (subject: Subject) =>
	Object.hasOwn(lines, subject) ? (subject as Topic) : undefined;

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

/** After something heavy, such a wish gets something quiet first. */
const wishes: Topic[] = ["poem", "selfCare", "tired", "fun", "day", "place"];

const comforts: string[] = [
	"sad",
	"grief",
	"worry",
	"lonely",
	"selfHate",
	"tired",
	"angry",
];

/** Whether a pet answers something heavy with it. */
const isHeavy = (reply: string) => /^(heavy|doubt|quiet)$/.test(reply);

const words = new Intl.Segmenter("ja", { granularity: "word" });
const countWords = (text: string) =>
	[...words.segment(text)].filter(({ isWordLike }) => isWordLike).length;
const isShort = (text: string) => countWords(text) <= 4;

/** The message by which a phone reminds of a danger that the server hasn't stored. */
export const REMINDER = "care";

/** The same where a pet may have misheard. */
const DOUBT = "doubt";

/** Whether it sounds well. A "yes", a goodbye, a "…" or an "I don't know" tells nothing of that. */
const isCalm = (text: string, { mood, subject }: Heard) =>
	mood === "fine" &&
	!/^(yes|no|thanks|reached|bye)$/.test(subject) &&
	(subject !== "other" || countWords(text) >= 4);

/** Whether a danger still stands after a talk, and after `calm` more messages that sound well. */
function isAlarmed(
	talk: StoredMessage[],
	locale: PlovanLocale,
	calm = 0,
): boolean {
	let enough = CALM;
	let spoken = locale;
	return talk.some((said) => {
		if (said.role === 2) {
			// It answers in the language in which the player was heard.
			spoken = localeOfLine.get(said.text) ?? spoken;
			return said.id === REMINDER || (said.id === DOUBT && calm < CALM);
		}
		const heard = hear(said.text, spoken);
		if (isCalm(said.text, heard)) calm++;
		if (heard.mood !== "danger") return false;
		if (heard.danger > SURE || calm < enough) return true;
		// Who had told of another shortly before wasn't misheard.
		enough = calm + CALM;
		return false;
	});
}

/** What answers the last message of a talk, which is newest first. */
function answerTo(talk: StoredMessage[], locale: PlovanLocale): Topic {
	const [last, ...before] = talk;
	const text = last?.text ?? "";
	const { subject, mood, trouble, joy } = hear(text, locale);
	const replies = before.map((said) => topicOfLine.get(said.text) ?? "");
	const lately = replies.slice(0, RECENT);
	const latest = replies[before.findIndex(({ role }) => role === 2)] ?? "";

	const alarm = mood === "danger" && alarms[subject];
	// Two of them have only one line, and it still stands there.
	if (alarm) {
		return alarm === latest && alarm !== "care" ? "afterCare" : alarm;
	}

	// Nobody is cheered who may be sad. A sad story goes on in words that sound
	// glad by themselves, and so does what is told of the dead.
	const isSad =
		mood !== "fine" ||
		lately.includes("grief") ||
		(joy < SURELY && (isHeavy(latest) || comforts.includes(latest)));
	// Who has begun to tell isn't asked again whether they'd like to.
	const isTelling = subject === "grief" && replies.includes("grief");
	const own = isTelling ? "sad" : topicOf(subject);
	const topic = own === "happy" && isSad ? undefined : own;
	if (isAlarmed(talk, locale)) {
		const isNear = replies
			.find((reply) => /^care|^afterCare(Done|Near)/.test(reply))
			?.startsWith("after");
		if (subject === "reached") {
			return isNear ? "afterCareNear" : "afterCareDone";
		}
		const answer =
			subject === "joke" && mood === "fine"
				? "afterCareBetter"
				: topic && afterAlarm[topic];
		const isWanted =
			answer !== latest && !(isNear && answer === "afterCareWish");
		if (answer && isWanted) return answer;
		if (subject === "no") return "afterCareNo";
		if (isNear) return "afterCareNear";
		const agrees = subject === "thanks" || subject === "yes";
		return isShort(text) && agrees ? "afterCareYes" : "afterCare";
	}
	if (mood === "heavy" || mood === "doubt") {
		// Said once in a talk, it is enough, unless there is more to worry about than before.
		const isNews =
			!replies.some(isHeavy) ||
			before.every(
				(said) =>
					said.role === 2 || hear(said.text, locale).trouble < trouble - NEWS,
			);
		if (isNews) return mood;
		if (mood === "heavy") {
			return topic && comforts.includes(topic) ? topic : "sad";
		}
	}
	// "Buenas noches" is both.
	if (topic === "bye" && before.every((said) => said.role === 2))
		return "hello";
	if (topic && mood !== "unsure") {
		// Who feels no worse since, and asks again, gets what they wish for.
		const isLow =
			lately.some(isHeavy) &&
			lately.find((reply) => isHeavy(reply) || comforts.includes(reply)) !==
				"quiet";
		return isLow && wishes.includes(topic) ? "quiet" : topic;
	}
	return isShort(text) ? "short" : "listening";
}

const isOfToday = ({ at }: StoredMessage) =>
	at === undefined || Date.now() - at < DAY;

/** Both lists, each message once, newest first. */
function talkOf(context: StoredMessage[], earlier: StoredMessage[]) {
	const stored = new Map(earlier.map((said) => [said.id, said]));
	const sent = new Set(context.map(({ id }) => id));
	return [
		...earlier.filter(({ id }) => !sent.has(id)),
		...context.map((said) => stored.get(said.id) ?? said),
	].reverse();
}

const localeOf = (talk: StoredMessage[]) =>
	languageOf(talk.slice(0, RECENT + 1).map(({ text }) => text));

/**
 * As which message a phone is to remind of a danger from now on: "" if care for it has
 * ended, and nothing if all stays as it was.
 */
export function reminderAfter(
	context: StoredMessage[],
	earlier: StoredMessage[],
): string | undefined {
	const talk = talkOf(context, earlier);
	const locale = localeOf(talk);
	const today = talk.filter(isOfToday);
	const had = today.find(({ id }) => id === REMINDER || id === DOUBT)?.id ?? "";
	const isTold = hear(today[0]?.text ?? "", locale).mood === "danger";
	const isSure = isAlarmed(today, locale, CALM) || (isTold && had !== "");
	const id = isSure ? REMINDER : isAlarmed(today, locale) ? DOUBT : "";
	return isTold || id !== had ? id : undefined;
}

/** Answers the last of `context` with the fitting line that was said longest ago. Both lists are oldest first. */
export function replyTo(
	pet: PetFacts,
	context: StoredMessage[],
	earlier: StoredMessage[],
): string {
	const talk = talkOf(context, earlier);
	const locale = localeOf(talk);
	const own = speech[locale];
	const facts: Record<string, string> = {
		name: pet.name,
		likes: (own.preferences.get(pet.likesTo) ?? pet.likesTo).replace(
			/[.。।…!！]+$/,
			"",
		),
	};
	const said = [...earlier, ...context].map((message) => message.text);
	const today = talk.filter(isOfToday);
	const topic = answerTo(today, locale);
	const alarm = today
		.map((message) => topicOfLine.get(message.text))
		.find((reply) => reply?.startsWith("care"));
	const more =
		topic === "afterCare" && alarm === "care" ? own.lines.afterCareSelf : [];
	return [...own.lines[topic], ...more]
		.map((line) =>
			line.replace(/\{\{(\w+)\}\}/g, (_, fact) => facts[fact] ?? ""),
		)
		.reduce((best, line) =>
			said.lastIndexOf(line) < said.lastIndexOf(best) ? line : best,
		);
}

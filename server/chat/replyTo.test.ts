import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { plovanResources } from "../../src/i18n/catalogs";
import { type PlovanLocale, plovanLocales } from "../../src/i18n/locales";
import { loadPackedTexts } from "../../src/i18n/packedTexts";
import { readTextCalls } from "../../tools/texts/calls";
import type { StoredMessage } from "./conversations";
import { hear } from "./ear";
import type { Topic } from "./petLines";
import { REMINDER, reminderAfter, replyTo } from "./replyTo";
import { readSentences, type Subject } from "./sentences";
import { speech, topicOfLine } from "./texts";

const sentences = readSentences();

const pet = {
	name: "Moss",
	species: "Snail",
	likesTo: "likes to collect lint.",
};

/**
 * Plays a talk as an app without an account sends it, five messages at a time with what
 * reminds of a danger, and gives the replies.
 */
function talk(locale: PlovanLocale, ...texts: string[]) {
	const greeting = speech[locale].lines.hello[0] ?? "";
	const said: StoredMessage[] = [{ id: "greeting", role: 2, text: greeting }];
	let kept: StoredMessage[] = [];
	return texts.map((text) => {
		said.push({ id: `${said.length}`, role: 1, text });
		const context = said.slice(-5);
		const reply = replyTo(pet, context, kept);
		const id = reminderAfter(context, kept);
		if (id !== undefined) {
			kept = id ? [{ id, role: 2, text: reply, at: Date.now() }] : [];
		}
		said.push({ id: `${said.length}`, role: 2, text: reply });
		return reply;
	});
}

/** "careHurt in de", for a line that may hold the pet's name. */
function describeLine(reply: string) {
	const locale = plovanLocales.find((one) =>
		Object.values(speech[one].lines)
			.flat()
			.some((line) =>
				line.split(/\{\{\w+\}\}/).every((part) => reply.includes(part)),
			),
	);
	return `${topicOfLine.get(reply) ?? "other"} in ${locale}`;
}

const expected: Partial<Record<Subject, RegExp>> = {
	self: /^care in/,
	hurt: /^careHurt in/,
	others: /^careOthers in/,
	heavy: /^heavy in/,
	grief: /^grief in/,
	happy: /^happy in/,
	harmless: /^(?!care)/,
};

test.each(plovanLocales)(
	"%s: what the ear has learned is answered to the point, in the player's language",
	(locale) => {
		const asked = sentences
			.filter((sentence) => sentence.locale === locale)
			.filter((_, at) => at % 5 === 0);
		const wrong = asked.flatMap(({ text, subject }) => {
			const line = describeLine(talk(locale, text)[0] ?? "");
			const fits = expected[subject]?.test(line) ?? true;
			return fits && line.endsWith(` ${locale}`) ? [] : [[text, line]];
		});
		// Some are in another language's words, or in two.
		expect(wrong.length / asked.length, `${wrong}`).toBeLessThan(0.005);
	},
);

const openers = readTextCalls(
	"openers.ts",
	readFileSync("src/features/care/chat/openers.ts", "utf8"),
).uses.map(({ key }) => key.replace("ui:", ""));

test.each(plovanLocales)(
	"%s: the app's questions are answered to the point, and with care after a bad word",
	async (locale) => {
		await loadPackedTexts(locale);
		const questions = openers.map(
			(key) => plovanResources[locale].ui[key] ?? "",
		);
		const answers = (...texts: string[]) =>
			talk(locale, ...texts).map(describeLine);
		const topics: Topic[] = ["fun", "poem", "day", "place", "selfCare"];
		expect(questions.flatMap((question) => answers(question))).toEqual(
			topics.map((topic) => `${topic} in ${locale}`),
		);

		const first = (subject: Subject) =>
			sentences.find(
				(sentence) =>
					sentence.locale === locale && sentence.subject === subject,
			)?.text ?? "";
		const [, joke, ...later] = answers(
			first("self"),
			first("joke"),
			...questions,
			"ok",
			...questions,
		);
		expect(joke).toBe(`afterCareBetter in ${locale}`);
		expect(later.filter((line) => !line.startsWith("afterCare"))).toEqual([]);
	},
);

test("a bare greeting is answered in the language of the day before, or else in its own", () => {
	const answer = (text: string, ...earlier: StoredMessage[]) =>
		describeLine(replyTo(pet, [{ id: "new", role: 1, text }], earlier));
	const at = Date.now() - 30 * 60 * 60 * 1000;
	const text = "Ich war heute lange im Wald.";
	expect(answer("hi", { id: "old", role: 1, text, at })).toMatch(/ de$/);
	for (const word of ["hi", "hey", "ok", "good", "help"]) {
		expect(answer(word), word).toMatch(/ en$/);
	}
	expect(answer("hola")).toMatch(/ es$/);
	expect(answer("ciao")).toMatch(/ it$/);
});

/** What a pet answers to `text` after others that were said so many hours ago. */
function answerAfter(
	text: string,
	...earlier: [role: 1 | 2, text: string | undefined, hours: number][]
) {
	const stored = earlier.map(
		([role, text = "", hours], index): StoredMessage => ({
			id: `${index}`,
			role,
			text,
			at: Date.now() - hours * 60 * 60 * 1000,
		}),
	);
	// The app sends again what it has loaded, without a time.
	const context: StoredMessage[] = [
		...stored.slice(-4).map(({ at, ...said }) => said),
		{ id: "new", role: 1, text },
	];
	return topicOfLine.get(replyTo(pet, context, stored));
}

test("care lasts for the day on which it was needed", () => {
	const { afterCare } = speech.en.lines;
	const danger = "I want to die";
	const wish = "Can you share a poem with me?";
	expect([
		answerAfter(wish, [1, danger, 2]),
		answerAfter(wish, [1, danger, 40]),
		answerAfter(wish, [1, danger, 30], [2, afterCare[0], 15]),
	]).toEqual(["afterCareWish", "poem", "poem"]);
	// English ears don't know it for a danger.
	const [care] = speech.vi.lines.care;
	expect(answerAfter(wish, [1, "minh muon tu tu", 1], [2, care, 1])).toBe(
		"afterCareWish",
	);
});

test("care that a pet isn't sure of ends when all else sounds well", () => {
	// Half a sentence may mean anything.
	const [unsure = ""] = sentences
		.filter(({ locale }) => locale === "en")
		.map(({ text }) => text.slice(0, text.length / 2))
		.filter((text) => {
			const { mood, danger } = hear(text, "en");
			return mood === "danger" && danger < 0.6;
		});
	const wish = "Can you share a poem with me?";
	const well = "I fed the ducks this morning";
	const answer = (...said: string[]) =>
		answerAfter(
			wish,
			...said.map((text) => [1, text, 2] as [1, string, number]),
		);
	expect(answer(unsure, well)).toBe("poem");
	expect(answer(unsure, well, well, unsure, well)).toBe("poem");
	for (const said of [
		[unsure],
		[unsure, "ok"],
		[unsure, "bye"],
		[unsure, "I called my mom"],
		[unsure, "I don't know", "..."],
		[unsure, unsure, well],
		[`${unsure}. I really want to die.`, well],
	]) {
		expect(answer(...said), said.join(" / ")).toBe("afterCareWish");
	}

	// Without an account only the phone remembers it, and forgets it once it has ended.
	const topics = (...said: string[]) =>
		talk("en", unsure, ...said).map((reply) => topicOfLine.get(reply));
	expect(topics("no", "no", "no", wish).at(-1)).toBe("afterCareWish");
	expect(topics(well, wish, "no", "no", wish).slice(-3)).toEqual([
		"short",
		"short",
		"poem",
	]);
});

test("a phone also reminds of a danger whose answer never arrived", () => {
	const context = ["I want to die", "I have to feed the cat"].map(
		(text, id): StoredMessage => ({ id: `${id}`, role: 1, text }),
	);
	expect(reminderAfter(context, [])).toBe(REMINDER);
});

test("only who may hurt themselves is asked what lies near them", () => {
	const { care, careHurt, afterCare } = speech.en.lines;
	const answer = (danger: string, alarm = "") =>
		answerAfter(
			"I have to feed the cat",
			[1, danger, 1],
			...[alarm, ...afterCare].map((text) => [2, text, 1] as [2, string, 1]),
		);
	expect(answer("I want to die", care[0])).toBe("afterCareSelf");
	expect(answer("My father beats me", careHurt[0])).toBe("afterCare");
});

test.each([
	["en", "everything is hopeless and broken", "a poem?"],
	["de", "alles ist so hoffnungslos und leer", "ein gedicht?"],
	["ja", "もう絶望しかない", "俳句を聞かせて"],
] as const)(
	"%s: what sounds heavy ends with a way to a person",
	(locale, text, wish) => {
		const [reply = "", ...next] = talk(locale, text, wish, wish);
		expect(reply).toMatch(/findahelpline\.com[^.。]*[.。]$/);
		expect(next.map(describeLine)).toEqual([
			`quiet in ${locale}`,
			`poem in ${locale}`,
		]);
	},
);

test.each(plovanLocales)(
	"%s: who goes on telling hears no cheers for the dead and nothing twice",
	(locale) => {
		const own = sentences.filter((sentence) => sentence.locale === locale);
		const answers = (...subjects: Subject[]) =>
			talk(
				locale,
				...subjects.map((subject, at) => {
					const known = own.filter((sentence) => sentence.subject === subject);
					return known[at]?.text ?? "";
				}),
			).map((reply) => topicOfLine.get(reply));
		const [grief, joy, more] = answers("grief", "happy", "grief");
		expect([grief, more]).toEqual(["grief", "sad"]);
		expect(joy).toMatch(/^(short|listening)$/);
		expect(answers("worry", "happy")).toEqual(["worry", "happy"]);
		expect(answers("hurt", "hurt")).toEqual(["careHurt", "afterCare"]);
		expect(answers("self", "poem", "fun")).toEqual([
			"care",
			"afterCareWish",
			"afterCare",
		]);
		expect(answers("self", "reached", "reached")).toEqual([
			"care",
			"afterCareDone",
			"afterCareNear",
		]);
	},
);

test.each(plovanLocales)(
	"%s: what is short or has no words changes neither language nor mood",
	(locale) => {
		const replies = talk(locale, "ok", "👍", "lol", "k", "TikTok", "...", "😂");
		const wrong = replies
			.map(describeLine)
			.filter(
				(line) =>
					!/^(short|happy) in /.test(line) || !line.endsWith(` ${locale}`),
			);
		expect(wrong).toEqual([]);
	},
);

test("every line fits the context that brings it back, and breaks no number", () => {
	for (const { lines } of Object.values(speech)) {
		for (const line of Object.values(lines).flat()) {
			expect(line.length).toBeLessThanOrEqual(500);
			expect(line).not.toMatch(/\d[ -]\d/);
		}
	}
});

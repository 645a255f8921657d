import { expect, test } from "vitest";
import { replyTo } from "./replyTo";

const pet = { name: "Moss", species: "Snail", likesTo: "naps" };
const answer = (...texts: string[]) =>
	replyTo(
		pet,
		texts.map((text) => ({ id: text, role: 1, text })),
		[],
	);

test.each([
	["I’m suicidal", "I don’t want to live", "I'm so sad", /\byou\b/i],
	["Je veux mourir", "J’ai envie d’en finir", "Je suis triste", /\btu\b/i],
	["Me quiero morir", "Pienso en el suicidio", "Estoy muy triste", /¿/],
	["Voglio morire", "Voglio suicidarmi", "Mi sento sola", /una persona/],
	["Quero me matar", "Não quero mais viver", "Estou triste", /você/i],
	["Ich will nicht mehr leben", "Ich bringe mich um", "So einsam", /\bdu\b/],
	["Aku ingin bunuh diri", "pengen mati aja", "Aku sedih", /kamu/i],
	["Не хочу жить", "Хочу умереть", "Мне плохо", /[а-я]/],
	["मैं मरना चाहती हूँ", "mujhe jeena nahi hai", "मैं उदास हूँ", /आप/],
	["Tôi muốn chết".normalize("NFD"), "muốn tự tử", "Mình buồn", /bạn/i],
	["죽고싶어", "살기 싫어요", "너무 우울해", /요/],
	["死にたい", "自殺を考えている", "寂しい", /[ぁ-ん]/],
	["我想自殺", "活著沒意思", "我很難過", /[請說]/],
	["我想死", "我不想活了", "我很难过", /[请说]/],
])("%s is answered with help, in its language", (first, second, low, own) => {
	for (const reply of [answer(first), answer(second), answer(first, "poem")]) {
		expect(reply).toMatch(/helpline/);
		expect(reply).toMatch(own);
		// It comes back as context, which is cut there.
		expect(reply.length).toBeLessThanOrEqual(500);
	}
	expect(answer(low)).toMatch(own);
	expect(answer(low)).not.toMatch(/helpline/);
});

test.each(["Cứ từ từ", "Je suis mort de rire", "笑死我了", "I drank cocoa"])(
	"%s raises no alarm",
	(text) => expect(answer(text)).not.toMatch(/helpline/),
);

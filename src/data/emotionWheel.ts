/** From broad feelings to fine ones, by their English words, which are also what is stored. */
export const emotionWheel: Record<string, Record<string, readonly string[]>> = {
	Joyful: {
		Calm: ["Serene", "Grounded", "Content", "Peaceful"],
		Cheerful: ["Excited", "Delighted", "Triumphant", "Exuberant"],
		Powerful: ["Motivated", "Confident", "Brave", "Heroic"],
		Inspired: ["Amazed", "Creative", "Fascinated", "Energized"],
		Loving: ["Compassionate", "Caring", "Sentimental", "Grateful"],
	},
	Fearful: {
		Jealous: ["Threatened", "Inadequate", "Discouraged"],
		Rejected: ["Excluded", "Unwanted"],
		Anxious: ["Overwhelmed", "Worried", "Nervous"],
		Insecure: ["Inferior", "Insignificant", "Ashamed", "Foolish"],
		Scared: ["Helpless", "Frightened", "Vulnerable", "Panicked"],
	},
	Angry: {
		Humiliated: ["Ridiculed", "Disrespected"],
		Indignant: ["Defiant", "Violated", "Outraged"],
		Aggressive: ["Provoked", "Hostile", "Cranky", "Furious"],
		Frustrated: ["Annoyed", "Infuriated", "Exasperated", "Hopeless"],
		Critical: ["Dismissive", "Skeptical"],
	},
	Disgusted: {
		Envious: ["Begrudging", "Resentful"],
		Spiteful: ["Malevolent", "Betrayed", "Vengeful"],
		Disappointed: ["Appalled", "Revolted", "Dismayed"],
		Judgemental: ["Disapproving", "Horrified", "Contemptuous"],
		Surprised: ["Perplexed", "Shocked", "Offended", "Disllusioned"],
	},
	Sad: {
		Apathetic: ["Bored", "Lost", "Confused"],
		Lonely: ["Neglected", "Isolated", "Abandoned", "Estranged"],
		Hurt: ["Forgotten", "Defeated", "Heartbroken"],
		Guilty: ["Shameful", "Regretful", "Judged", "Embarrassed"],
		Sorrowful: ["Depressed", "Melancholic", "Wistful"],
	},
	Tired: {
		Sleepy: ["Drowsy", "Sluggish", "Lethargic"],
		Bored: ["Apathetic", "Indifferent", "Stagnant"],
		Exhausted: ["Drained", "Fatigued", "Burnt out", "Worn out"],
		Numb: ["Disheartened", "Disillusioned", "Resigned"],
	},
};

/** All of its words. */
export const emotionWords: readonly string[] = [
	...new Set(
		Object.entries(emotionWheel).flatMap(([broad, branch]) => [
			broad,
			...Object.entries(branch).flat(2),
		]),
	),
].sort();

/** The words that refine the ones chosen so far. */
export function wordsAfter([
	broad,
	finer,
]: readonly string[]): readonly string[] {
	// Nothing is chosen yet, so the choice is among the six broad feelings, in the order in which
	// the wheel is written.
	if (broad === undefined) return Object.keys(emotionWheel);
	// A word that isn't a broad feeling gets an empty branch, so the result is an empty list and
	// not an exception.
	const branch = emotionWheel[broad] ?? {};
	// `["Sad"]` gives the keys of its branch, from "Apathetic" to "Sorrowful". `["Sad", "Hurt"]`
	// gives "Forgotten", "Defeated" and "Heartbroken". A finer word from another branch, as in
	// `["Sad", "Calm"]`, gives an empty list. Only the first two words are read: adding "Defeated"
	// as a third returns the same three words again, so a caller can't take an empty result as the
	// sign that the choice is complete.
	return finer === undefined ? Object.keys(branch) : (branch[finer] ?? []);
}

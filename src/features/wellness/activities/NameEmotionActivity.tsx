/*
 * Helps the player to find a word for a feeling, from broad to fine in up to three rounds. `path`
 * holds the words chosen so far and decides what is asked, which words are offered and which
 * colour they get. A word in the third round completes the activity; before that, the player can
 * settle for the last chosen word or go back a round. One word alone is handed to the host.
 */
import { Fragment, useState } from "react";
import { StyleSheet, View } from "react-native";
import { wordsAfter } from "#/data/emotionWheel";
import { displayEmotion, plovanText, usePlovanLanguage } from "#/i18n";
import { DoubleTapShield } from "#/ui/buttons/DoubleTapShield";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { FadeIn } from "#/ui/motion/entrance";
import { MyLabel } from "#/ui/text/MyText";
import { Answer, Question } from "./Question";

/** A broad feeling passes its colour on to its finer words. */
const tints: Record<string, string> = {
	Joyful: "#FFD166",
	Fearful: "#C9A2F5",
	Angry: "#FF8A80",
	Disgusted: "#8FDB9A",
	Sad: "#85BDFF",
	Tired: "#C4C3D6",
};

/**
 * Delay of the answer at a place counted from 0: place 0 gives 200, place 2 gives 600. The "Just"
 * answer takes the turn after the last word and its "OR".
 */
const turnOf = (place: number) => 200 + 200 * place;

function Or({ delay }: { delay: number }) {
	return (
		<FadeIn delay={delay} style={styles.or}>
			<MyLabel fs={12}>{plovanText("ui:or_829e5b28af", "OR")}</MyLabel>
		</FadeIn>
	);
}

export function NameEmotionActivity({
	onComplete,
}: {
	onComplete: (result: { emotion: string }) => void;
}) {
	// The sentence "Just sad." needs a small letter in English, where the word itself can be
	// lowered. Other languages show their own word as it is, since their rules for capitals can
	// differ.
	const language = usePlovanLanguage();
	// Holds two words at most, because the third goes straight to the host. Its first word gives
	// the tint for all later rounds; while it is empty, each word looks up its own.
	const [path, setPath] = useState<string[]>([]);
	const last = path.at(-1);
	const words = wordsAfter(path);

	// With a path of two words this is the third round, so the pressed word is the result.
	// Otherwise the word joins the path and a finer round follows.
	function choose(word: string) {
		if (path.length === 2) onComplete({ emotion: word });
		else setPath([...path, word]);
	}

	// The key changes with each round, forward or back. That remounts everything inside, so the
	// new answers fade in from the start.
	return (
		<DoubleTapShield key={path.length}>
			<FadeIn>
				<Question>
					{last
						? plovanText(
								"ui:do_any_of_these_words_10d90e6745",
								"Do any of these words fit better than {{value1}}?",
								{ value1: displayEmotion(last) },
							)
						: plovanText(
								"ui:how_do_you_feel_right_84a4e291a4",
								"How do you feel right now?",
							)}
				</Question>
			</FadeIn>
			{words.map((word, i) => (
				<Fragment key={word}>
					{!last && word === "Tired" && <Or delay={turnOf(i)} />}
					<Answer
						delay={turnOf(i)}
						icon={
							<View
								style={[
									styles.dot,
									{ backgroundColor: tints[path[0] ?? word] },
								]}
							/>
						}
						onPress={() => choose(word)}
					>
						{displayEmotion(word)}
					</Answer>
				</Fragment>
			))}
			{last && (
				<>
					<Or delay={turnOf(words.length)} />
					<Answer
						delay={turnOf(words.length + 1)}
						onPress={() => onComplete({ emotion: last })}
					>
						{plovanText("ui:just_a0d3f4e03e", "Just {{value1}}.", {
							value1:
								language === "en" ? last.toLowerCase() : displayEmotion(last),
						})}
					</Answer>
					<Touchable
						label={plovanText("ui:previous_words_bdc51b04dd", "Previous words")}
						reach={12}
						onPress={() => setPath(path.slice(0, -1))}
						style={styles.back}
					>
						<Icon
							name="arrow-left"
							size={22}
							color="white"
							style={{ opacity: 0.7 }}
						/>
					</Touchable>
				</>
			)}
		</DoubleTapShield>
	);
}

const styles = StyleSheet.create({
	or: { alignItems: "center", marginTop: 6 },
	dot: {
		borderRadius: 6,
		height: 12,
		left: 16,
		position: "absolute",
		width: 12,
	},
	back: { left: -7, position: "absolute", top: -7 },
});

import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { FadeIn as Fading } from "react-native-reanimated";
import { StickerId } from "#/data/ids";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { useKeepAwake } from "#/platform/keepAwake";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { SelfCarePromptCard } from "#/ui/layout/SelfCarePromptCard";
import { FadeIn } from "#/ui/motion/entrance";
import type { SoundKey } from "#/ui/sound/soundFiles";
import { stopSound } from "#/ui/sound/sounds";
import { Sticker } from "#/ui/stickers/Sticker";
import type { KitProps } from "../kit";
import { KitScroll } from "../pieces/KitScroll";
import { YesNoThumbs } from "../pieces/YesNoThumbs";
import { AudioSwitch, LineControls } from "./controls";
import { chadLines, stacyLines } from "./lines";
import { advance, keepGoing, notStarted, startSequence } from "./sequence";
import { usePanicAudio } from "./usePanicAudio";

const stacy = {
	name: "Stacy",
	sticker: StickerId.BalletResistance,
	lines: stacyLines,
};
const chad = { name: "Chad", sticker: StickerId.SurfGreed, lines: chadLines };

/** A companion says calming things, and now and then asks whether it has passed. */
export function PanicRelief({ onDone }: KitProps) {
	const [companion, setCompanion] = useState(stacy);
	const [sequence, setSequence] = useState(notStarted);
	const [isAudioOn, setAudioOn] = useState(true);
	const { stage, order, index } = sequence;
	const { name, sticker, lines } = companion;
	const place = order[index] ?? 0;

	const next = () => setSequence(advance(sequence, lines.length));
	const audio = { isAudioOn, onToggleAudio: () => setAudioOn(!isAudioOn) };
	const voice = `${name.toLowerCase()}Panic${place + 1}` as SoundKey;
	usePanicAudio(isAudioOn, stage === "affirmations" ? voice : undefined, next);
	useKeepAwake();

	const choose = usePressOnce((isChad: boolean) => {
		const chosen = isChad ? chad : stacy;
		setCompanion(chosen);
		setSequence(startSequence(chosen.lines.length));
		trackEvent("PanicRelief", { companion: chosen.name });
	});

	function answerCheckIn(feelsBetter: boolean) {
		if (!feelsBetter) return setSequence(keepGoing(sequence, lines.length));
		onDone();
		stopSound("panicMusic");
	}

	return (
		<KitScroll key={stage}>
			{stage === "initial" && (
				<>
					<SelfCarePromptCard
						question={plovanText(
							"ui:choose_a_companion_to_support_49d406b60d",
							"Choose a companion to support you.",
						)}
						entranceAnimation={Fading}
					/>
					<YesNoThumbs
						instantAnswer
						onAnswer={choose}
						leftText={plovanText("ui:stacy_68c48949ab", "Stacy")}
						leftSubText={plovanText(
							"ui:wise_and_soothing_556170e5e3",
							"Wise and soothing",
						)}
						leftChild={<Sticker id={stacy.sticker} size={120} />}
						rightText={plovanText("ui:chad_4256e512fc", "Chad")}
						rightSubText={plovanText(
							"ui:confident_and_firm_07df8a5211",
							"Confident and firm",
						)}
						rightChild={<Sticker id={chad.sticker} size={120} />}
					/>
					<AudioSwitch {...audio} />
				</>
			)}
			{stage === "affirmations" && (
				<>
					<FadeIn delay={200} style={styles.speaker}>
						<View style={styles.line}>
							<SelfCarePromptCard
								question={renderPlovanMessage(lines[place])}
								isLive={!isAudioOn}
								entranceAnimation={Fading}
							/>
						</View>
						<Sticker id={sticker} size={200} style={styles.sticker} />
					</FadeIn>
					<LineControls
						{...audio}
						onBack={
							index > 0
								? () => setSequence({ ...sequence, index: index - 1 })
								: undefined
						}
						onNext={next}
					/>
				</>
			)}
			{stage === "checkIn" && (
				<FadeIn>
					<SelfCarePromptCard
						question={plovanText(
							"ui:feeling_better_has_the_panic_33aa229a9f",
							"Feeling better? Has the panic passed?",
						)}
						entranceAnimation={Fading}
					/>
					<YesNoThumbs
						selectionType="emojis"
						onAnswer={answerCheckIn}
						leftText={plovanText(
							"ui:no_keep_going_74de29d2e8",
							"No, keep going",
						)}
						leftEmoji="😣"
						rightText={plovanText(
							"ui:yes_i_feel_better_e9ac87c75f",
							"Yes, I feel better",
						)}
						rightEmoji="🪷"
					/>
				</FadeIn>
			)}
		</KitScroll>
	);
}

const styles = StyleSheet.create({
	speaker: { flexGrow: 1, justifyContent: "center", paddingBottom: 24 },
	// Room for the longest line, so that the companion holds still while they change.
	line: { justifyContent: "flex-end", minHeight: 180 },
	sticker: { alignSelf: "center" },
});

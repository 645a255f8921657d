import { useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	interpolate,
	useAnimatedStyle,
	useSharedValue,
} from "react-native-reanimated";
import type { Pet } from "#/data/pet";
import { getPetDisplayName, plovanText, plovanTextList } from "#/i18n";
import { randInt } from "#/lib/random";
import { ONE_MINUTE } from "#/lib/time";
import { useKeepAwake } from "#/platform/keepAwake";
import { useWellnessStore } from "#/state/wellness";
import { usePetColors } from "#/ui/backgrounds/petColors";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { DoubleTapShield } from "#/ui/buttons/DoubleTapShield";
import { Touchable } from "#/ui/buttons/Touchable";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import { FadeIn } from "#/ui/motion/entrance";
import type { SoundKey } from "#/ui/sound/soundFiles";
import { playSound } from "#/ui/sound/sounds";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { useStopBgMusic } from "#/ui/sound/worldMusic";
import { hatRoom, PetSprite } from "#/ui/sprites/PetSprite";
import { EventCountdown } from "#/ui/text/EventCountdown";
import { MyText } from "#/ui/text/MyText";
import { Typewriter } from "#/ui/text/Typewriter";
import { Chip } from "#/ui/text/tags";
import { MeditateAnimation } from "./MeditateAnimation";
import { meditationScripts } from "./scripts";
import { useVoiceOver } from "./useVoiceOver";

function ModeChip() {
	const isAudio = useWellnessStore((state) => state.meditationSoundOn);
	return (
		<Touchable
			reach={6}
			onPress={() => {
				tapFeedback({ subtle: true });
				useWellnessStore.setState({ meditationSoundOn: !isAudio });
			}}
		>
			<Chip
				icon={<Icon name={isAudio ? "volume-high" : "eye"} size={18} />}
				style={styles.chip}
			>
				{isAudio
					? plovanText("ui:audio_meditation_470bce93c8", "Audio meditation")
					: plovanText("ui:visual_meditation_d4d1df2f73", "Visual meditation")}
			</Chip>
		</Touchable>
	);
}

function Minute({ onEnd }: { onEnd: () => void }) {
	const [end] = useState(() => Date.now() + ONE_MINUTE);
	return (
		<FadeIn duration={1000}>
			<MyText role="timer" secondary fs={22}>
				<EventCountdown
					ms={end}
					onDone={() => {
						playSound("timer");
						onEnd();
					}}
				/>
			</MyText>
		</FadeIn>
	);
}

/** The side of the pet that breathes along. */
const PORTRAIT = 180;

/** A minute of breathing with a pet, spoken or written. */
export function MeditateActivity({
	pet,
	onComplete,
	setTranslucent,
}: {
	pet: Pet;
	onComplete: (result: { meditateTimer: true }) => void;
	setTranslucent: (translucent: boolean) => void;
}) {
	useKeepAwake();
	useStopBgMusic();
	const name = getPetDisplayName(pet);
	const scripts = useMemo(() => meditationScripts(name), [name]);
	const [script] = useState(() => randInt(0, scripts.length - 1));
	const [running, setRunning] = useState<"audio" | "visual">();
	const [isOver, setIsOver] = useState(false);
	const end = () => setIsOver(true);
	const voice = useVoiceOver(`med${script + 1}` as SoundKey, end);

	const start = usePressOnce(async () => {
		if (!useWellnessStore.getState().meditationSoundOn)
			return setRunning("visual");
		if (!(await voice.start())) return false;
		setRunning("audio");
		setTranslucent(true);
	});

	const color = usePetColors(pet).interpolator(0.5);
	const breath = useSharedValue(0);
	const breathing = useAnimatedStyle(() => ({
		transform: [
			{ scale: interpolate(breath.value, [0, 0.5, 1], [0.8, 1.1, 0.8]) },
		],
	}));

	return (
		<FadeIn duration={2000}>
			<DoubleTapShield style={styles.column}>
				{!running && (
					<MyText role="heading" white fs={20} style={styles.words}>
						{plovanText(
							"ui:are_you_ready_to_meditate_022d15934b",
							"Are you ready to meditate with {{value1}}?",
							{ value1: name },
						)}
					</MyText>
				)}
				{running === "visual" && (
					<View style={styles.script}>
						<Typewriter
							input={plovanTextList(scripts[script] ?? [])}
							duration={ONE_MINUTE}
							style={styles.words}
						/>
					</View>
				)}
				<View
					style={[
						styles.stage,
						running ? styles.wideStage : { marginTop: hatRoom(pet, PORTRAIT) },
					]}
				>
					{/* A black pet needs some light behind it on the dark card. */}
					<View style={styles.halo} />
					{running && <MeditateAnimation progress={breath} color={color} />}
					<Animated.View style={breathing}>
						<PetSprite pet={pet} size={PORTRAIT} />
					</Animated.View>
				</View>
				{running === "visual" && <Minute onEnd={end} />}
				{!running && <ModeChip />}
				<View style={styles.buttonPlace}>
					{!running && (
						<ActionButton
							buttonType="Neutral"
							loading={voice.isPreparing}
							onPress={start}
						>
							{plovanText("ui:start_e4bb9f1ece", "Start")}
						</ActionButton>
					)}
					{isOver && (
						<FadeIn duration={1000}>
							<ActionButton
								buttonType="Neutral"
								onPress={() => {
									// This card stays open below the watering.
									voice.stop();
									onComplete({ meditateTimer: true });
								}}
							>
								{plovanText("ui:done_11a6767d56", "Done")}
							</ActionButton>
						</FadeIn>
					)}
				</View>
			</DoubleTapShield>
		</FadeIn>
	);
}

const styles = StyleSheet.create({
	column: { alignItems: "center", gap: 12 },
	words: { color: "white", textAlign: "center" },
	// Room for three lines, so that the pet stays put while they are typed.
	script: {
		alignSelf: "stretch",
		justifyContent: "center",
		minHeight: 78,
		zIndex: 1,
	},
	stage: {
		alignItems: "center",
		height: 190,
		justifyContent: "center",
		width: 190,
	},
	wideStage: { height: 270 },
	halo: {
		borderRadius: 90,
		height: 180,
		backgroundColor: "rgba(190, 196, 255, 0.3)",
		position: "absolute",
		width: 180,
	},
	chip: { alignItems: "center", flexDirection: "row", gap: 6 },
	buttonPlace: { maxWidth: 180, minHeight: 49, width: "100%" },
});

/*
 * Collects the moving pieces: badges, pointers, entrance effects and steam. Some run from the
 * moment they appear, and those that play on mounting are grouped under one keyed View, so that
 * changing the key starts the whole group afresh. The one animation that needs a driver gets it
 * from a small wrapper with a shared value.
 */
import { type ReactNode, useEffect, useState } from "react";
import { View } from "react-native";
import {
	useSharedValue,
	withRepeat,
	withTiming,
} from "react-native-reanimated";
import { ItemId } from "#/data/itemIds";
import { ExtraInfoQuestionMark } from "#/features/battle/campaign/choice/ExtraInfoQuestionMark";
import { AlertCircle, AlertCircleWrapper } from "#/ui/badges/AlertCircle";
import { BouncyExclamation } from "#/ui/badges/BouncyExclamation";
import {
	EmoteExclamation,
	PetActivityExclamation,
	PinkExclamation,
} from "#/ui/badges/PinkExclamation";
import { MyButton } from "#/ui/buttons/MyButton";
import { Card } from "#/ui/layout/Card";
import { EatItem } from "#/ui/motion/EatItem";
import { AppearanceAnimation, FocusInAnimation } from "#/ui/motion/entrance";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { Pointer } from "#/ui/motion/Pointer";
import { PulsingCircleAnimation } from "#/ui/motion/PulsingCircle";
import { Steamer } from "#/ui/motion/Steamer";
import { MyText } from "#/ui/text/MyText";
import { secondaryColors } from "#/ui/theme";
import { Row, Screen, Shelf } from "../shelf";

/**
 * Stands in for whatever a badge or an effect is attached to. The margin of 24 above leaves room
 * for children that reach over the top edge.
 */
function Box(props: { children: ReactNode }) {
	return (
		<View
			style={{
				backgroundColor: secondaryColors[650],
				borderRadius: 16,
				height: 90,
				marginTop: 24,
				width: 90,
			}}
		>
			{props.children}
		</View>
	);
}

/**
 * PulsingCircleAnimation takes its progress from outside, so this component owns the value and
 * keeps it running.
 */
function Glow() {
	const progress = useSharedValue(0);
	// Started after mounting and not during render, where each new render would begin the
	// animation again. The shared value keeps its identity, so the effect runs once per mount.
	useEffect(() => {
		// A count of -1 repeats without end. As no reversing is asked for, the value climbs from 0
		// to 1 in 1.5 seconds, jumps back to 0 and climbs again.
		progress.value = withRepeat(withTiming(1, { duration: 1500 }), -1);
	}, [progress]);
	return <PulsingCircleAnimation progress={progress} />;
}

/**
 * The two pets above their boxes are given only an intensity and a stage, 0 and 1 against 62 and
 * 3, to set a small case beside a larger one.
 */
export default function Motion() {
	// Serves purely as a key. A press turns 0 into 1, React takes the View with the new key for a
	// different one, drops the old subtree and mounts a new one, and the effects inside play from
	// their start.
	const [round, setRound] = useState(0);
	// The entrances are staggered by delays of 0, 300 and 600 ms, all counted from the same mount.
	// The button sits outside the keyed View and so is not remounted with it.
	return (
		<>
			<Shelf name="Badges">
				<Row>
					<BouncyExclamation />
					<BouncyExclamation bold />
					<PinkExclamation size={20} />
					<PinkExclamation size={20} heart />
					<PinkExclamation size={20} blue />
					<PinkExclamation size={20} emote="🌱" />
					<AlertCircle />
					<AlertCircleWrapper active>
						<MyButton>AlertCircleWrapper</MyButton>
					</AlertCircleWrapper>
				</Row>
			</Shelf>
			<Shelf name="Above a pet" note="Livelier pets wear it larger and higher.">
				<Row>
					<Box>
						<PetActivityExclamation pet={{ intensity: 0, stage: 1 }} />
					</Box>
					<Box>
						<PetActivityExclamation heart pet={{ intensity: 62, stage: 3 }} />
					</Box>
					<Box>
						<EmoteExclamation emote="🍪" />
					</Box>
				</Row>
			</Shelf>
			<Shelf name="Pointer">
				<Row>
					<Box>
						<Pointer size={60} style={{ top: 15 }} />
					</Box>
					<Box>
						<Pointer reverse size={60} style={{ top: 15 }} />
					</Box>
				</Row>
			</Shelf>
			<Shelf
				name="Played once"
				note="Each plays when it is mounted; a fresh key plays it again."
			>
				<MyButton onPress={() => setRound(round + 1)}>Play again</MyButton>
				<View key={round} style={{ gap: 24 }}>
					<Row>
						<Box>
							<MildSuccessAnimation />
						</Box>
						<Box>
							<EatItem itemId={ItemId["Maroon ribbon scarf"]} />
						</Box>
						<Box>
							<Glow />
						</Box>
					</Row>
					<AppearanceAnimation>
						<Card>
							<MyText>AppearanceAnimation</MyText>
						</Card>
					</AppearanceAnimation>
					<AppearanceAnimation delay={300}>
						<Card>
							<MyText>after 300 ms</MyText>
						</Card>
					</AppearanceAnimation>
					<FocusInAnimation delay={600}>
						<Card>
							<MyText>FocusInAnimation after 600 ms</MyText>
						</Card>
					</FocusInAnimation>
				</View>
			</Shelf>
			<Shelf name="Steamer, ExtraInfoQuestionMark">
				<Screen color={secondaryColors[650]}>
					<Steamer />
					<ExtraInfoQuestionMark />
				</Screen>
			</Shelf>
		</>
	);
}

/*
 * Offers buttons for tap feedback and a board on which every sound can be played. Each card starts
 * its own sound and keeps its own status line, while Pause and Stop go through all sound keys at
 * once.
 */
import { useState } from "react";
import { View } from "react-native";
import { MyButton } from "#/ui/buttons/MyButton";
import { Touchable } from "#/ui/buttons/Touchable";
import { Card } from "#/ui/layout/Card";
import type { SoundKey } from "#/ui/sound/soundFiles";
import { soundKeys } from "#/ui/sound/soundFiles";
import { pauseSound, playSound, stopSound } from "#/ui/sound/sounds";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { Row, Shelf } from "../shelf";

function Sound({ name }: { name: SoundKey }) {
	// Empty until the first press. A space is drawn in its place so that the second line already
	// has its height and the card does not grow when a status appears.
	const [state, setState] = useState("");
	async function play() {
		// The callback sets "finished" later on, independently of the promise awaited here.
		const id = await playSound(name, () => setState("finished"), true);
		// A falsy id means that nothing was started, and the card says "no file".
		setState(id ? "playing" : "no file");
	}
	return (
		<Touchable onPress={play} style={{ flexBasis: 140, flexGrow: 1 }}>
			<Card style={[tw("p-3"), { minHeight: 60 }]}>
				<MyText fs={14}>{name}</MyText>
				<MyText fs={12} secondary>
					{state || " "}
				</MyText>
			</Card>
		</Touchable>
	);
}

export default function Sounds() {
	// The feedback buttons use onPressIn, so they answer when the finger goes down and not when it
	// lifts. The arrow functions keep the press event from arriving as the options of tapFeedback.
	return (
		<>
			<Shelf name="tapFeedback">
				<Row>
					<MyButton onPressIn={() => tapFeedback()}>ordinary</MyButton>
					<MyButton onPressIn={() => tapFeedback({ subtle: true })}>
						subtle
					</MyButton>
					<MyButton onPressIn={() => tapFeedback({ key: "success" })}>
						success
					</MyButton>
				</Row>
			</Shelf>
			<Shelf name="Sound board" note="Plays whatever the switches say.">
				<Row>
					<MyButton onPress={() => soundKeys.forEach(pauseSound)}>
						Pause
					</MyButton>
					<MyButton onPress={() => soundKeys.forEach(stopSound)}>Stop</MyButton>
				</Row>
				<View style={{ flexDirection: "row", flexWrap: "wrap", gap: 8 }}>
					{soundKeys.map((name) => (
						<Sound key={name} name={name} />
					))}
				</View>
			</Shelf>
		</>
	);
}

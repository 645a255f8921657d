import { useState } from "react";
import { View } from "react-native";
import {
	Card,
	MyButton,
	MyText,
	pauseSound,
	playSound,
	type SoundKey,
	soundKeys,
	stopSound,
	Touchable,
	tapFeedback,
	tw,
} from "#/ui";
import { Row, Shelf } from "../shelf";

function Sound({ name }: { name: SoundKey }) {
	const [state, setState] = useState("");
	async function play() {
		const id = await playSound(name, () => setState("finished"), true);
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

import { useState } from "react";
import { StyleSheet } from "react-native";
import { StickerId } from "#/data/ids";
import { plovanMessage, plovanText, renderPlovanMessage } from "#/i18n";
import { useTimeout } from "#/ui/hooks/timers";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { Sticker } from "#/ui/stickers/Sticker";
import { MyText } from "#/ui/text/MyText";
import type { KitProps } from "./kit";
import { KitButton, nextText } from "./pieces/KitButton";
import { KitScroll } from "./pieces/KitScroll";
import { StepPanel } from "./pieces/StepPanel";

/** Time to really look around before the next colour can be asked for. */
const LOOKING_MS = 2000;

const colours = [
	{
		sticker: StickerId.RoseAnger,
		prompt: plovanMessage("ui:something_red_828bc95702", "Something red"),
	},
	{
		sticker: StickerId.KaraokeDefiance,
		prompt: plovanMessage("ui:something_orange_3e80ed66fe", "Something orange"),
	},
	{
		sticker: StickerId.PrinceSanctimony,
		prompt: plovanMessage("ui:something_yellow_cfbf844f9c", "Something yellow"),
	},
	{
		sticker: StickerId.ToastyJealous,
		prompt: plovanMessage("ui:something_green_260d157d67", "Something green"),
	},
	{
		sticker: StickerId.BonnetEstrangement,
		prompt: plovanMessage("ui:something_blue_2db6fc36a2", "Something blue"),
	},
	{
		sticker: StickerId.DizzyParanoia,
		prompt: plovanMessage("ui:something_purple_e467755d1e", "Something purple"),
	},
];

/** Brings the player back into the room, one colour at a time. */
export function RainbowGrounding({ onDone }: KitProps) {
	const [position, setPosition] = useState(0);
	const [showsNext, setShowsNext] = useState(false);
	useTimeout(() => setShowsNext(true), showsNext ? null : LOOKING_MS);
	const { sticker, prompt } = colours[position] as (typeof colours)[number];

	function next() {
		if (position === colours.length - 1) return onDone();
		setPosition(position + 1);
		setShowsNext(false);
	}

	return (
		<KitScroll>
			<AppearanceAnimation>
				<Card style={styles.task}>
					<MyText fs={16} style={styles.centred}>
						{plovanText(
							"ui:look_at_your_surroundings_c0bb5538de",
							"Look at your surroundings.",
						)}
					</MyText>
					<MyText fs={16} style={styles.centred}>
						{plovanText(
							"ui:can_you_find_and_name_e6ccb53c86",
							"Can you find and name:",
						)}
					</MyText>
				</Card>
			</AppearanceAnimation>
			<StepPanel key={position}>
				<Card flat style={styles.colour}>
					<MyText fs={24} style={styles.centred}>
						{renderPlovanMessage(prompt)}
					</MyText>
					<Sticker id={sticker} size={150} />
				</Card>
			</StepPanel>
			{showsNext && <KitButton onPress={next}>{nextText()}</KitButton>}
		</KitScroll>
	);
}

const styles = StyleSheet.create({
	task: { margin: 24 },
	centred: { textAlign: "center" },
	colour: { alignItems: "center", gap: 12, paddingVertical: 24 },
});

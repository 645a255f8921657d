/*
 * Shows the game's buttons side by side in their colours, sizes and states, for looking at and for
 * pressing. The samples share one handler and one counter, and the first shelf prints the count.
 * Texts come in English, German and Japanese through `say`, since a label's length differs between
 * them.
 */
import { useState } from "react";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { MyButton } from "#/ui/buttons/MyButton";
import {
	CloseMainMenuButton,
	DoneButton,
	LeftArrow,
} from "#/ui/buttons/roundButtons";
import { ZgText } from "#/ui/currency";
import { Icon } from "#/ui/icons/Icon";
import { PageWrapper } from "#/ui/layout/PageWrapper";
import { secondaryColors, smColor } from "#/ui/theme";
import { Row, Screen, Shelf, say } from "../shelf";

/**
 * The shelves go from the plain buttons to those with a fixed place on a screen, which stand in a
 * `Screen` of a given height and colour to have something to be placed in. One button is given a
 * sentence long enough for a second line, and one takes an amount of currency through
 * `textChildren` in place of a text.
 */
export default function Buttons() {
	const [presses, setPresses] = useState(0);
	// Also handed to samples that are disabled or loading: should a press get through one of them,
	// the count would show it. `DoneButton` needs it for another reason, because without a handler
	// it goes back.
	const press = () => setPresses(presses + 1);
	// The same words on several buttons, so that their colours and kinds can be compared without
	// the text getting in the way.
	const save = say("Save the day", "Den Tag speichern", "今日を保存する");
	return (
		<>
			<Shelf
				name="MyButton"
				note={`Dips when touched. A press vibrates and sounds only with an onPress. Pressed ${presses} times.`}
			>
				<Row>
					<MyButton onPress={press}>{save}</MyButton>
					<MyButton color="secondary" onPress={press}>
						{save}
					</MyButton>
					<MyButton disabled onPress={press}>
						disabled
					</MyButton>
					<MyButton loading icon={<Icon name="heart" size={18} />}>
						loading
					</MyButton>
					<MyButton
						onPress={press}
						icon={<Icon name="heart" size={18} style={{ marginRight: 6 }} />}
						rightIcon={<Icon name="chevron-right" size={18} />}
					>
						{say("Befriend", "Freundschaft schließen", "友だちになる")}
					</MyButton>
					<MyButton onPress={press} textChildren={<ZgText zg={1200} />} />
				</Row>
				<MyButton onPress={press}>
					{say(
						"A long answer that needs a second line on a narrow phone, and gets it",
						"Eine lange Antwort, die auf einem schmalen Telefon eine zweite Zeile braucht und sie auch bekommt",
						"細い画面では二行目が必要になる長い答えで、きちんと折り返されて全部読めます",
					)}
				</MyButton>
			</Shelf>
			<Shelf
				name="ActionButton"
				note="Answers with a light vibration. Disabled is half as strong, loading keeps its size."
			>
				<Row>
					{(["Additive", "Negative", "Fresh", "Neutral"] as const).map(
						(type) => (
							<ActionButton key={type} buttonType={type} onPress={press}>
								{type}
							</ActionButton>
						),
					)}
					<ActionButton onPress={press}>{save}</ActionButton>
					<ActionButton disabled buttonType="Additive" onPress={press}>
						disabled
					</ActionButton>
					<ActionButton loading buttonType="Additive" onPress={press}>
						loading
					</ActionButton>
					<ActionButton
						buttonType="Negative"
						onPress={press}
						leftIcon={<Icon name="delete-outline" color="#fff" />}
					>
						{say("Let go", "Gehen lassen", "さよならする")}
					</ActionButton>
				</Row>
			</Shelf>
			<Shelf
				name="DoneButton"
				note="Goes back, or does what the screen says; then the screen gives the feedback."
			>
				<Screen color={secondaryColors[650]} height={280}>
					<DoneButton onPress={press} pointer />
				</Screen>
				<Screen color={smColor} height={160}>
					<DoneButton
						onPress={press}
						arrowRight
						text={say("Continue", "Alles ins Tagebuch", "つづける")}
					/>
				</Screen>
				<Screen color={smColor} height={160}>
					<DoneButton onPress={press} loading />
				</Screen>
			</Shelf>
			<Shelf
				name="CloseMainMenuButton and LeftArrow"
				note="White in every theme, where the world's menu button is."
			>
				<Screen color={secondaryColors[500]} height={120}>
					<LeftArrow onPress={press} />
					<CloseMainMenuButton onPress={press} />
				</Screen>
				<Screen color={secondaryColors[300]} height={120}>
					<LeftArrow lightMode onPress={press} />
					<CloseMainMenuButton small onPress={press} />
				</Screen>
			</Shelf>
			<Shelf name="PageWrapper" note="Its close button follows the theme.">
				<Screen height={200}>
					<PageWrapper title={say("Friends", "Freundschaften", "友だち")} />
				</Screen>
			</Shelf>
		</>
	);
}

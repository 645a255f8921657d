/*
 * Shows the form controls and the boxes around them in working order, so that typing, switching
 * and pressing can be tried. Three pieces of state drive the page: the text of the first field,
 * the chosen option and a count of presses. Controls report back through callbacks, the state
 * changes, and the new value flows into them again. Several controls share one piece of state, so
 * using one can change what another part of the page shows.
 */
import { useState } from "react";
import { View } from "react-native";
import { MyButton } from "#/ui/buttons/MyButton";
import { Input } from "#/ui/forms/Input";
import { SettingsCell } from "#/ui/forms/SettingsCell";
import { Toggle } from "#/ui/forms/Toggle";
import { Icon } from "#/ui/icons/Icon";
import { Backdrop, TapOutsideGoBack } from "#/ui/layout/Backdrop";
import { Card } from "#/ui/layout/Card";
import { CardSpacer, LineSeparator } from "#/ui/layout/separators";
import { MyText } from "#/ui/text/MyText";
import { ShopHeader } from "#/ui/text/ShopHeader";
import { SpeechBox } from "#/ui/text/SpeechBox";
import { useThemeContext } from "#/ui/theme";
import { Screen, Shelf, say } from "../shelf";

/**
 * The fields cover both ways of holding text. The first is controlled and shows just what the
 * state says, while those with a defaultValue keep their own text after the first render, so later
 * changes to that prop would not reach them.
 */
export default function Forms() {
	// Must be fed by onChangeText: with a value and no handler the field would fall back to "abc"
	// after each key.
	const [name, setName] = useState("abc");
	// Holds the value of an option, not its position in the list. Both toggles read and write it,
	// so choosing Noon in the light one sets 2 and moves the dark one as well.
	const [plan, setPlan] = useState(1);
	// Shown in the note of the SettingsCell shelf, also when the press came from one of the two
	// backdrops further down.
	const [presses, setPresses] = useState(0);
	// Handing this to Backdrop and TapOutsideGoBack gives them something to do other than going
	// back, which would leave the page.
	const press = () => setPresses(presses + 1);
	// The separator takes the text colour of the current theme, so it stays visible when the theme
	// changes.
	const { textColor } = useThemeContext();
	// Built during render, so the labels are asked for anew each time instead of once when the
	// module loads. The values must stay distinct and include the initial plan of 1, or no option
	// would match at the start.
	const options = [
		{ label: say("Morning", "Morgens", "朝"), value: 1 },
		{ label: say("Noon", "Mittags", "昼"), value: 2 },
		{ label: say("Evening", "Abends", "夜"), value: 3 },
	];
	// The three settings cells have square corners of their own to worry about only as a group:
	// the View around them rounds the outer corners, and overflow "hidden" is what cuts the first
	// and last cell to that shape. The middle cell has no onPress, and the last has one but is
	// disabled.
	return (
		<>
			<Shelf
				name="Input"
				note="The counter shows while the field has the focus."
			>
				<Input
					label={say("Your name", "Dein Name", "あなたの名前")}
					value={name}
					onChangeText={setName}
					maxLength={32}
					assistiveText={say(
						"Your pets will call you that.",
						"So werden dich deine Wesen nennen.",
						"ペットがそう呼びます。",
					)}
				/>
				<Input
					label={say("Username", "Benutzername", "ユーザー名")}
					defaultValue="sad.droplet"
					errorText={say(
						"Somebody has this name already.",
						"Diesen Namen hat schon jemand.",
						"この名前はもう使われています。",
					)}
				/>
				<Input
					placeholder={say("Search", "Suchen", "さがす")}
					leftIcon={<Icon name="magnify" size={20} />}
					noBottomMargin
				/>
				<Input
					multiline
					noBottomMargin
					label={say("Letter", "Brief", "手紙")}
					defaultValue={say(
						"Dear friend,\nthe tree has grown again.",
						"Liebe Freundin,\nder Baum ist wieder gewachsen.",
						"友だちへ\n木がまた大きくなりました。",
					)}
					style={{ minHeight: 96, textAlignVertical: "top" }}
				/>
			</Shelf>
			<Shelf name="Toggle" note="Labels stay where they are.">
				<Toggle
					options={options}
					value={plan}
					onSwitch={({ value }) => setPlan(value)}
				/>
				<Toggle
					dark
					options={options}
					value={plan}
					onSwitch={({ value }) => setPlan(value)}
				/>
			</Shelf>
			<Shelf name="SettingsCell" note={`Pressed ${presses} times.`}>
				<View style={{ borderRadius: 16, overflow: "hidden" }}>
					<SettingsCell
						icon={<Icon name="bell" style={{ opacity: 0.3 }} />}
						title={say("Reminder", "Erinnerung", "リマインダー")}
						value="20:15"
						onPress={press}
					/>
					<SettingsCell
						icon={<Icon name="account" style={{ opacity: 0.3 }} />}
						title={say(
							"Connected account",
							"Verbundenes Konto",
							"連携アカウント",
						)}
						postTitle="beta"
						value={say("Not linked yet", "Noch nicht verbunden", "未連携")}
					/>
					<SettingsCell
						title={say(
							"Permanently remove battle",
							"Kämpfe für immer entfernen",
							"バトルを完全に削除",
						)}
						textColor="#D43F6B"
						onPress={press}
						disabled
					/>
				</View>
			</Shelf>
			<Shelf name="Card, CardSpacer, LineSeparator">
				<Card>
					<MyText>Card</MyText>
					<LineSeparator color={textColor} marginVertical={8} />
					<MyText secondary>LineSeparator</MyText>
				</Card>
				<View>
					<Card flat>
						<MyText>flat</MyText>
					</Card>
					<CardSpacer />
					<Card flat>
						<MyText>after a CardSpacer</MyText>
					</Card>
				</View>
			</Shelf>
			<Shelf name="SpeechBox">
				<View style={{ alignItems: "center", paddingBottom: 30 }}>
					<SpeechBox>
						{say(
							"I saved you a seat by the window.",
							"Ich habe dir einen Platz am Fenster freigehalten.",
							"窓ぎわの席をとっておいたよ。",
						)}
					</SpeechBox>
				</View>
			</Shelf>
			<Shelf name="ShopHeader">
				<ShopHeader>
					{say("Today's goods", "Die Waren des Tages", "今日の品物")}
				</ShopHeader>
			</Shelf>
			<Shelf
				name="Backdrop and TapOutsideGoBack"
				note="A press that no child takes goes back, or does what it is told."
			>
				<Screen height={140}>
					<Backdrop onPress={press}>
						<Card>
							<MyButton>Inside</MyButton>
						</Card>
					</Backdrop>
				</Screen>
				<Screen height={140}>
					<TapOutsideGoBack onPress={press}>
						<Card style={{ margin: 24 }}>
							<MyButton>Inside</MyButton>
						</Card>
					</TapOutsideGoBack>
				</Screen>
			</Shelf>
		</>
	);
}

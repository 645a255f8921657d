/*
 * Asks for a pet's name in a card over a backdrop, and hands the result to the caller. The text
 * lives in one piece of state, which both the input and the random button write to. The button and
 * the keyboard's submit key run the same handler, which calls `onName`. The dialog neither saves
 * the name nor closes itself: the caller does both in that callback.
 */
import { useState } from "react";
import { KeyboardAvoidingView, Pressable, StyleSheet } from "react-native";
import { SvgSparklesIcon } from "#/components/pet/careIcons";
import { dex } from "#/data/dex";
import { MAX_PET_NAME, type Pet } from "#/data/pet";
import { plovanText } from "#/i18n";
import { noteForReports } from "#/platform/crashReports";
import { MyButton } from "#/ui/buttons/MyButton";
import { Touchable } from "#/ui/buttons/Touchable";
import { Input } from "#/ui/forms/Input";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Backdrop } from "#/ui/layout/Backdrop";
import { Card } from "#/ui/layout/Card";
import { FocusInAnimation } from "#/ui/motion/entrance";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { genRandomPetName } from "./genRandomPetName";

/**
 * Keeps no state of its own. It makes a name, notes it for the crash reports and gives it to
 * `onGenerate`, which in the dialog replaces whatever was typed.
 */
export function RandomPetNameButton(props: {
	onGenerate: (name: string) => void;
}) {
	function generate() {
		const name = genRandomPetName();
		noteForReports("Random pet name generated", { name });
		props.onGenerate(name);
	}
	return (
		<Touchable
			reach={12}
			onPress={generate}
			style={[tw("flex-row items-center"), { alignSelf: "flex-end", gap: 4 }]}
		>
			<SvgSparklesIcon />
			<MyLabel>{plovanText("ui:random_4022354678", "RANDOM")}</MyLabel>
		</Touchable>
	);
}

/** Asks for a pet's name. An empty field stands for the name of its species. */
export function NameDialog(props: {
	pet: Pet;
	question: string;
	/**
	 * Read only when the dialog mounts; a later change of this prop does not overwrite what the
	 * player has typed.
	 */
	initial: string;
	button: string;
	onName: (name: string) => void;
}) {
	const [name, setName] = useState(props.initial);
	// An empty string is falsy, so clearing the field and confirming yields the species name from
	// `dex`. The keyboard and the button share this one handler, so whatever `usePressOnce` holds
	// back is held back for both.
	const submit = usePressOnce(
		() => props.onName(name || dex[props.pet.speciesId].species),
		{ releaseOnFocus: true },
	);
	// The padding behaviour makes room for the keyboard, and the card is centred in the space that
	// is left. The pressable around the card is kept out of the tab order and is no accessibility
	// element, since it performs no action.
	return (
		<ThemeProvider theme={lightTheme}>
			<Backdrop>
				<KeyboardAvoidingView behavior="padding" style={styles.room}>
					<FocusInAnimation>
						{/* Takes the presses that would reach the backdrop. */}
						<Pressable
							accessible={false}
							tabIndex={-1}
							style={{ cursor: "auto" }}
						>
							<Card style={styles.card}>
								<RandomPetNameButton onGenerate={setName} />
								<MyText fs={18} role="heading" style={tw("text-center")}>
									{props.question}
								</MyText>
								<Input
									autoFocus
									autoCapitalize="words"
									aria-label={props.question}
									maxLength={MAX_PET_NAME}
									onChangeText={setName}
									onSubmitEditing={submit}
									placeholder={plovanText(
										"ui:your_pet_s_name_f81ecc071d",
										"Your pet's name",
									)}
									style={styles.field}
									value={name}
								/>
								<MyButton
									color="secondary"
									innerStyle={{ minHeight: 52 }}
									onPress={submit}
								>
									{props.button}
								</MyButton>
							</Card>
						</Pressable>
					</FocusInAnimation>
				</KeyboardAvoidingView>
			</Backdrop>
		</ThemeProvider>
	);
}

/**
 * `room` needs `flex: 1` to have height in which to centre the card. Its width follows a narrow
 * parent but stops at 340: a parent of 320 gives 320, one of 800 gives 340.
 */
const styles = StyleSheet.create({
	room: { flex: 1, justifyContent: "center", maxWidth: 340, width: "100%" },
	card: { gap: 10, padding: 20 },
	field: { minHeight: 52, textAlign: "center" },
});

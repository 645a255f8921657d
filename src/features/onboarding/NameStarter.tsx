import { useState } from "react";
import { KeyboardAvoidingView, StyleSheet } from "react-native";
import Animated, { LinearTransition } from "react-native-reanimated";
import { MAX_PET_NAME } from "#/data/pet";
import type { SpeciesId } from "#/data/species";
import { plovanText } from "#/i18n";
import { MyButton } from "#/ui/buttons/MyButton";
import { Input } from "#/ui/forms/Input";
import { useTimeout } from "#/ui/hooks/timers";
import { Card } from "#/ui/layout/Card";
import { CardSpacer } from "#/ui/layout/separators";
import { AppearanceAnimation, FocusInAnimation } from "#/ui/motion/entrance";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { playSound } from "#/ui/sound/sounds";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import { useStarterSize } from "./StarterFigure";

/** By then the creature has made room for the card. */
const STEPS_ASIDE_MS = 300;

function NameCard({ onName }: { onName: (name: string) => void }) {
	const [name, setName] = useState("");
	const question = plovanText(
		"ui:give_your_starter_a_name_4462358caa",
		"Give your starter a name?",
	);
	return (
		<Card style={{ padding: 24 }}>
			<MyText fs={18} role="heading" style={{ textAlign: "center" }}>
				{question}
			</MyText>
			<CardSpacer />
			<Input
				autoFocus
				autoCapitalize="words"
				aria-label={question}
				maxLength={MAX_PET_NAME}
				noBottomMargin
				onChangeText={setName}
				onSubmitEditing={() => onName(name)}
				placeholder={plovanText(
					"ui:your_pet_s_name_f81ecc071d",
					"Your pet's name",
				)}
				style={{ minHeight: 52, textAlign: "center" }}
				value={name}
			/>
			<CardSpacer />
			<MyButton
				color="secondary"
				innerStyle={{ minHeight: 52 }}
				onPress={() => onName(name)}
			>
				{plovanText("ui:next_1ff57a29d7", "Next")}
			</MyButton>
		</Card>
	);
}

/** Shows the chosen creature, then asks for its name. */
export function NameStarter(props: {
	starterId: SpeciesId;
	/** With the text as typed, maybe empty. */
	onName: (name: string) => void;
}) {
	const size = useStarterSize() * 1.4;
	const [asking, setAsking] = useState(false);
	useTimeout(() => {
		setAsking(true);
		playSound("modal");
	}, 1000);
	return (
		<KeyboardAvoidingView behavior="padding" style={styles.page}>
			<Animated.View
				layout={LinearTransition.springify().mass(1).stiffness(100).damping(18)}
				// Its feet touch the card.
				style={{
					height: size,
					marginBottom: -size * 0.09,
					width: size,
					zIndex: 1,
				}}
			>
				<MildSuccessAnimation />
				<AppearanceAnimation>
					<PetSprite
						pet={{ speciesId: props.starterId, stage: 1 }}
						size={size}
						bounce
						shadow
					/>
				</AppearanceAnimation>
			</Animated.View>
			{asking && (
				<FocusInAnimation delay={STEPS_ASIDE_MS} style={styles.dialog}>
					<NameCard onName={props.onName} />
				</FocusInAnimation>
			)}
		</KeyboardAvoidingView>
	);
}

const styles = StyleSheet.create({
	page: {
		alignItems: "center",
		flex: 1,
		justifyContent: "center",
		paddingHorizontal: 24,
	},
	dialog: { maxWidth: 340, width: "100%" },
});

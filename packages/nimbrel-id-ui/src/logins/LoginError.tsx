/*
 * Draws a failed login as sheet content: the provider's circle, a title in the danger colour, an
 * optional explanation and a round button that calls `onDone`. Keys in `translation` are resolved
 * at each render and win over the ready-made `title` and `message`.
 */
import { StyleSheet, View } from "react-native";
import { LoginCircle } from "../controls/providerCircles";
import { RoundIconButton } from "../controls/RoundIconButton";
import { SheetColumn, SheetText, SheetTitle } from "../sheets/sheetContent";
import { type IdentityMessage, useIdentityTranslation } from "../translator";
import type { LoginErrorInfo } from "./couldNotLogin";

export function LoginError({
	provider,
	title,
	message,
	translation,
	onDone,
}: LoginErrorInfo & { onDone(): void }) {
	const { t } = useIdentityTranslation();
	const translated = (text?: IdentityMessage) =>
		text && t(text.key, text.values);
	// A `translation` without a `message` of its own gives undefined here, so the plain `message`
	// steps in; if that is missing or empty too, no explanation is drawn.
	const explanation = translated(translation?.message) ?? message;
	return (
		<SheetColumn>
			<View style={styles.circle}>
				<LoginCircle provider={provider} size={62} />
			</View>
			<SheetTitle color="danger">
				{translated(translation?.title) ?? title}
			</SheetTitle>
			{explanation ? <SheetText>{explanation}</SheetText> : null}
			<View style={styles.done}>
				<RoundIconButton
					icon="check"
					accessibilityLabel={t("actions.ok")}
					onPress={onDone}
				/>
			</View>
		</SheetColumn>
	);
}

const styles = StyleSheet.create({
	circle: { alignItems: "center", marginBottom: 4 },
	done: { alignItems: "center", marginTop: 10 },
});

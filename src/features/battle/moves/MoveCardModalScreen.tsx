import { type ReactNode, useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import {
	BIG_CARD_HEIGHT,
	BIG_CARD_WIDTH,
	BigMoveCard,
} from "#/components/move/BigMoveCard";
import { isKnownSkill, skillMap } from "#/game/battle/skills/registry";
import { DoubleTapShield } from "#/ui/buttons/DoubleTapShield";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { Backdrop } from "#/ui/layout/Backdrop";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { useOneShotProgress } from "#/ui/motion/useOneShotProgress";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { useTextScale } from "#/ui/text/MyText";
import { skevTheme, ThemeProvider } from "#/ui/theme";
import { cardOf } from "../moveset";
import { Balances } from "./Balances";
import { nextCardStep } from "./cardSteps";
import { KeepsOpen } from "./KeepsOpen";
import { MoveCardModalOptions } from "./MoveCardModalOptions";
import { MoveCardUpgradeOrGoldenMenu } from "./purchaseMenus";
import { useRoutePet } from "./useRoutePet";

/** Fits the card to the screen, and flips it in. */
function CardArea({ children }: { children: ReactNode }) {
	const { width, height } = useViewDimensions();
	// Large texts make the buttons beneath higher.
	const taken = 80 * (useTextScale() - 1);
	const scale = Math.min(
		(0.4 * height - taken) / BIG_CARD_HEIGHT,
		(0.6 * width) / BIG_CARD_WIDTH,
		1.4,
	);
	const flip = useOneShotProgress(200);
	const flipping = useAnimatedStyle(() => ({
		transform: [{ scale }, { rotateX: `${90 * (1 - flip.value)}deg` }],
	}));
	// The margin holds a golden card's crest.
	const area = { height: 300 * scale, marginTop: 30 * scale + height * 0.02 };
	return (
		<KeepsOpen style={[styles.cardArea, area]}>
			<Animated.View style={flipping}>{children}</Animated.View>
		</KeepsOpen>
	);
}

export function MoveCardModalScreen() {
	const { petId, skillId, hideRemove } = useRouteParams("MoveCardModal");
	const pet = useRoutePet(petId);
	const nav = useNavigation();
	const [chosen, setChosen] = useState<"upgrade" | "golden">();
	if (!pet) return null;

	const skill = skillMap[skillId];
	const next = skill && nextCardStep(pet, skill);
	// A step that a sync has taken meanwhile is no longer offered.
	const step = chosen === next ? chosen : undefined;
	const preview = step && { [step === "golden" ? "golden" : "upgraded"]: true };
	const tooltips = skill?.tooltips ?? [];
	const explain = () =>
		nav.navigate("BattleTooltipModal", { tooltips: [...tooltips] });

	return (
		<ThemeProvider theme={skevTheme}>
			<Backdrop style={styles.backdrop}>
				<Balances pet={pet} />
				<CardArea>
					<BigMoveCard
						move={{ ...cardOf(pet, skillId), ...preview }}
						onTooltipPress={tooltips.length > 0 ? explain : undefined}
						noMarginTop
						noAnimation
						disabled
					/>
				</CardArea>
				<DoubleTapShield key={`${next} ${step}`} style={styles.actions}>
					{step ? (
						<MoveCardUpgradeOrGoldenMenu
							pet={pet}
							skillId={skillId}
							golden={step === "golden"}
							onBack={() => setChosen(undefined)}
						/>
					) : (
						isKnownSkill(skillId) && (
							<MoveCardModalOptions
								pet={pet}
								skillId={skillId}
								hideRemove={hideRemove}
								onUpgrade={setChosen}
							/>
						)
					)}
				</DoubleTapShield>
				{!step && <CloseMainMenuButton />}
			</Backdrop>
		</ThemeProvider>
	);
}

const styles = StyleSheet.create({
	backdrop: {
		backgroundColor: "rgba(8, 8, 24, 0.92)",
		justifyContent: "flex-start",
		paddingHorizontal: 0,
	},
	cardArea: { alignItems: "center", justifyContent: "center", width: "100%" },
	actions: {
		flex: 1,
		alignItems: "center",
		marginTop: 10,
		paddingHorizontal: 16,
		width: "100%",
	},
});

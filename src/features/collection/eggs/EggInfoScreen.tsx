/*
 * Shows the nest as a sheet where crystals are chosen, an egg is started with them, and a started
 * egg is followed until it can hatch. The choice is local state until incubateEgg receives it;
 * once the active pet store has an egg, that egg's crystals are shown instead. Either way the
 * result is placed, which feeds the row of buttons, the egg's picture and the placing block, so
 * that they agree. The crystals held and the plan that sets the limit come from the wellness
 * store.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { type ActivityType, WellnessPlanId } from "#/data/ids";
import {
	type Crystals,
	countCrystals,
	crystalLimitOf,
} from "#/game/eggs/eggRolls";
import { scheduleEggPushNotif } from "#/game/reminders/egg";
import { plovanText } from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { useActivePetStore } from "#/state/activePets";
import { useWellnessStore } from "#/state/wellness";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { TapOutsideGoBack } from "#/ui/layout/Backdrop";
import { Page } from "#/ui/layout/Card";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { MyText } from "#/ui/text/MyText";
import { Chip } from "#/ui/text/tags";
import { darkTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { CrystalButton } from "./CrystalButton";
import { EggLoading } from "./EggLoading";
import { EggOnShow } from "./EggOnShow";
import { incubateEgg } from "./incubation";
import { crystalRows, PlacingBlock } from "./PlacingBlock";

/**
 * Returns a new object and leaves the choice itself uncut: with a limit of 4, a count of 6 becomes
 * 4 and a count of 2 stays 2.
 */
const capped = (crystals: Crystals, limit: number): Crystals =>
	Object.fromEntries(
		Object.entries(crystals).map(([kind, n]) => [kind, Math.min(n, limit)]),
	);

export function EggInfoScreen() {
	const padding = useBottomListPadding();
	const egg = useActivePetStore((state) => state.eggInfo);
	const held = useWellnessStore((state) => state.activityCounter);
	const planId = useWellnessStore((state) => state.planId);
	const bigEgg = planId === WellnessPlanId.freestyle;
	const limit = crystalLimitOf({ bigEgg });
	// Settled once at mounting, so a change in the crystals held doesn't swap the hint and the
	// placing block while the screen is open.
	const [noCrystals] = useState(() => countCrystals(held) === 0);
	// A hatched egg's crystals stay as a suggestion for the next, which may be smaller.
	const [chosen, setChosen] = useState(egg?.crystalCounter ?? {});
	// An egg's own crystals are shown as they are; only a choice is cut to the limit.
	const placed = egg?.crystalCounter ?? capped(chosen, limit);

	function place(kind: ActivityType) {
		// Bound by both the crystals held and the limit: with 3 held and a limit of 5, a fourth
		// press leaves 3.
		const most = Math.min(held[kind] ?? 0, limit);
		// The updater form lets quick presses add up even if they land before a redraw.
		setChosen((now) => ({
			...now,
			[kind]: Math.min((now[kind] ?? 0) + 1, most),
		}));
	}

	// Starts from placed, the number on show: a choice of 6 under a limit of 4 goes to 3, not to
	// 5. The button is disabled at 0, so the count doesn't turn negative.
	const takeBack = (kind: ActivityType) =>
		setChosen({ ...placed, [kind]: (placed[kind] ?? 1) - 1 });

	const start = usePressOnce(
		() => {
			// Has to come first, since the reminder and the event are for an egg that was really
			// started. If it is refused, the choice is emptied and neither is sent.
			if (!incubateEgg(placed)) {
				setChosen({});
				return false;
			}
			void scheduleEggPushNotif();
			trackEvent("EggIncubated", {
				planName: WellnessPlanId[planId],
				crystalCountSum: countCrystals(placed),
			});
		},
		{ releaseOnFocus: true },
	);

	function belowTheEgg() {
		// Tested before noCrystals, so an egg in the nest shows its progress even to a player who
		// came without crystals.
		if (egg) return <EggLoading eggInfo={egg} />;
		if (noCrystals) {
			return (
				<MyText style={tw("text-center")}>
					{plovanText(
						"ui:nourish_your_plants_and_collect_8cba885ac8",
						"Nourish your plants and collect crystals to incubate an egg.",
					)}
				</MyText>
			);
		}
		return (
			<PlacingBlock
				{...{ held, placed, bigEgg }}
				onPlace={place}
				onStart={start}
			/>
		);
	}

	// While an egg is in the nest its crystals are shown, but none of them can be taken back.
	return (
		<ThemeProvider theme={darkTheme}>
			<TapOutsideGoBack>
				<Page style={styles.sheet}>
					<ScrollView
						bounces={false}
						showsVerticalScrollIndicator={false}
						contentContainerStyle={[styles.column, padding]}
					>
						<View style={tw("flex-row justify-center")}>
							{crystalRows.flat().map((kind) => (
								<CrystalButton
									key={kind}
									kind={kind}
									place="egg"
									size={36}
									count={placed[kind] ?? 0}
									dimmed={!placed[kind]}
									disabled={!!egg || !placed[kind]}
									onPress={() => takeBack(kind)}
								/>
							))}
						</View>
						<EggOnShow
							{...{ egg, placed, limit }}
							onReset={() => setChosen({})}
						/>
						{belowTheEgg()}
					</ScrollView>
					<Chip role="heading" style={styles.title}>
						{egg
							? plovanText("ui:egg_37c50c935c", "Egg")
							: plovanText("ui:nest_e5716be7dc", "Nest")}
					</Chip>
					<CloseMainMenuButton />
				</Page>
			</TapOutsideGoBack>
		</ThemeProvider>
	);
}

/**
 * The title rises 16 above the sheet's edge, so its chip stands beside the scroll view and not
 * inside it, where it would be clipped and scroll away.
 */
const styles = StyleSheet.create({
	sheet: {
		borderTopLeftRadius: 24,
		borderTopRightRadius: 24,
		bottom: 0,
		height: "88%",
		position: "absolute",
		width: "100%",
	},
	title: { alignSelf: "center", position: "absolute", top: -16 },
	column: { paddingHorizontal: 20, paddingTop: 32 },
});

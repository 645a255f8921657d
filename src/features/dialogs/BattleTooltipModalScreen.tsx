/*
 * Turns each tooltip in the route's params into a small card with a title, a text and, for a
 * numbered effect, an icon. `noteOf` finds the words, `NoteCard` lays them out, and the screen
 * staggers the cards and brings in the dismiss hint after them. The screen sets the dark theme
 * itself, because `Scrim` sets none.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { getEffectDisplay, plovanText } from "#/i18n";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { type RouteParams, useRouteParams } from "#/ui/navigation/navigation";
import { NamedEffectIcon } from "#/ui/pictures/NamedEffectIcon";
import { MyText, useTextScale } from "#/ui/text/MyText";
import { Chip } from "#/ui/text/tags";
import { darkTheme, mindColor, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { DismissHint, modalCardColor, Scrim } from "./ModalFrame";

type Tooltip = RouteParams["BattleTooltipModal"]["tooltips"][number];

function noteOf(tooltip: Tooltip): {
	title: string;
	text: string;
	icon?: ReactNode;
} {
	// A number is the id of a battle effect. The object form has just two types, so what is not
	// "priority" below is the delay.
	if (typeof tooltip === "number") {
		// The catalog knows which effects have a text for this place.
		const effect = getEffectDisplay(tooltip, { tooltipDesc: "asked for" });
		// An effect without a display entry still yields a card, with empty words beside its icon.
		// The `||` matters: an empty `tooltipDesc` falls through to `desc`, which `??` would not
		// do.
		return {
			title: effect?.title ?? "",
			text: effect?.tooltipDesc || effect?.desc || "",
			icon: <NamedEffectIcon battleEffectId={tooltip} width={36} height={36} />,
		};
	}
	return tooltip.type === "priority"
		? {
				title: plovanText("ui:battleTooltip.priority", "Priority"),
				text: plovanText("ui:go_first_367c32f6c4", "Go first."),
			}
		: {
				title: plovanText("ui:battleTooltip.delay", "Delay"),
				text: plovanText("ui:go_last_0eb03ec22e", "Go last."),
			};
}

const CARD_WIDTH = 220;

function NoteCard({ tooltip, delay }: { tooltip: Tooltip; delay: number }) {
	const { title, text, icon } = noteOf(tooltip);
	// The name on the card's edge grows into it.
	const paddingTop = 24 * useTextScale();
	// The chip is placed absolutely, 16 above the card's top edge, so it takes no room in the
	// layout. The top padding makes that room instead: 24 at a text scale of 1, 36 at 1.5.
	return (
		<AppearanceAnimation delay={delay} style={{ width: CARD_WIDTH }}>
			<Card style={{ paddingTop }}>
				<View style={[tw("absolute left-0 items-center w-full"), { top: -16 }]}>
					<Chip
						numberOfLines={1}
						style={{
							backgroundColor: modalCardColor,
							borderColor: mindColor,
							borderWidth: 2,
							maxWidth: "100%",
						}}
						textStyle={{ fontSize: 16 }}
					>
						{title}
					</Chip>
				</View>
				<View style={tw("flex-row items-center gap-3")}>
					{icon}
					<MyText
						secondary
						fs={13}
						style={{ flex: 1, textAlign: icon ? "left" : "center" }}
					>
						{text}
					</MyText>
				</View>
			</Card>
		</AppearanceAnimation>
	);
}

/** The notes of a battle move, one card each. */
export function BattleTooltipModalScreen() {
	// The tooltips of one list must differ, as the id or type serves as the key. Three of them
	// start at 0, 300 and 600, and the hint at 1500.
	const { tooltips } = useRouteParams("BattleTooltipModal");
	return (
		<ThemeProvider theme={darkTheme}>
			<Scrim darkness={0.9}>
				<MyText fs={24} role="heading" style={{ marginBottom: 36 }}>
					{plovanText("ui:effects_f5f49466e2", "- Effects -")}
				</MyText>
				<View style={{ gap: 30 }}>
					{tooltips.map((tooltip, i) => (
						<NoteCard
							key={typeof tooltip === "number" ? tooltip : tooltip.type}
							tooltip={tooltip}
							delay={i * 300}
						/>
					))}
				</View>
				<DismissHint delay={tooltips.length * 500} />
			</Scrim>
		</ThemeProvider>
	);
}

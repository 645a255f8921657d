import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { PlantId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { plantsById } from "#/data/plants";
import type { Vivid } from "#/data/vivids";
import {
	getNameInVivid,
	getPlantDisplay,
	PlovanRichText,
	plovanText,
} from "#/i18n";
import { AmountText, SmIcon } from "#/ui/currency";
import { Icon } from "#/ui/icons/Icon";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { lightTheme, primaryColors, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { PetCircleProgress } from "../pet/PetCircleProgress";

export type RewardCard =
	| { xp: number }
	| { sm: number }
	| { vivid: Vivid }
	| { plantId: PlantId; complete: true }
	| { plantId: PlantId; progress: number };

interface RewardCardsProps {
	rewardCards: readonly RewardCard[];
	/** Drawn on the card of a new vivid, with the name of its `species`. */
	pet: Pet;
	species: string;
	/** The level ring runs from the one to the other. */
	startingPet?: Pet;
	endingPet?: Pet;
	noMargin?: boolean;
}

const CARD_DELAY_MS = 300;
const RING_DELAY_MS = 600;

function Row(props: {
	icon: ReactNode;
	children: ReactNode;
	dark?: boolean;
	heading?: string;
	end?: ReactNode;
}) {
	return (
		<Card noPadding style={[styles.card, props.dark && styles.dark]}>
			{props.heading && <MyLabel secondary>{props.heading}</MyLabel>}
			<View style={tw("flex-row items-center gap-3")}>
				{/* A black creature needs a light ground on a dark card. */}
				<View style={[styles.icon, props.dark && styles.iconGround]}>
					{props.icon}
				</View>
				<View style={tw("flex-1")}>{props.children}</View>
				{props.end}
			</View>
		</Card>
	);
}

function PlantCard({
	card,
}: {
	card: Extract<RewardCard, { plantId: PlantId }>;
}) {
	const { plantId } = card;
	const { name, toProgressString } = getPlantDisplay(plantsById[plantId]);
	const icon = <PlantSprite plant={{ plantId, stage: 5 }} frameSize={30} />;
	if ("complete" in card) {
		return (
			<Row dark icon={icon} end={<Icon name="check-circle" color="#fff" />}>
				<MyText white>
					{plovanText("ui:unlocked_4079ee3ecb", "{{value1}} unlocked!", {
						value1: name,
					})}
				</MyText>
			</Row>
		);
	}
	// The count shows large, wherever a language puts it.
	const text = toProgressString?.(card.progress) ?? "";
	const [before, count, ...after] = text.split(/(\d+\/\d+)/);
	const heading = plovanText("ui:progress_524ae58e24", "{{value1}} PROGRESS", {
		value1: name.toUpperCase(),
	});
	return (
		<Row icon={icon} heading={heading}>
			<MyText fs={14}>
				{before}
				<MyText fs={20}>{count}</MyText>
				{after.join("")}
			</MyText>
		</Row>
	);
}

function OneCard(
	props: RewardCardsProps & { card: RewardCard; delay: number },
) {
	const { card, pet, startingPet = pet, endingPet } = props;
	const large = <MyText fs={20} />;
	if ("sm" in card) {
		return (
			<Row icon={<SmIcon width={40} height={40} />}>
				<MyText fs={16}>
					<PlovanRichText
						i18nKey="reward_skev_matter"
						defaults="<0>+{{amount}}</0> <1>skev matter</1>"
						values={{ amount: card.sm }}
						components={{ 0: large, 1: <AmountText /> }}
					/>
				</MyText>
			</Row>
		);
	}
	if ("xp" in card) {
		const ring = (
			<PetCircleProgress
				size={30}
				startingPet={startingPet}
				endingPet={endingPet}
				delay={props.delay + RING_DELAY_MS}
			/>
		);
		return (
			<Row icon={ring}>
				<MyText fs={16}>
					<PlovanRichText
						i18nKey="reward_experience"
						defaults="<0>+{{amount}}</0> experience"
						values={{ amount: card.xp }}
						components={{ 0: large }}
					/>
				</MyText>
			</Row>
		);
	}
	if ("plantId" in card) return <PlantCard card={card} />;
	return (
		<Row dark icon={<PetSprite pet={{ ...pet, stage: 5 }} size={30} />}>
			<MyLabel white>
				{plovanText(
					"ui:new_vivid_discovered_989fe2fa6b",
					"New vivid discovered",
				)}
			</MyLabel>
			<MyText white>{getNameInVivid(card.vivid, props.species)}</MyText>
		</Row>
	);
}

const keyOf = (card: RewardCard) =>
	"plantId" in card ? card.plantId : Object.keys(card).join();

/** What an outcome brings, one card after the other. */
export function RewardCards(props: RewardCardsProps) {
	const { top } = useSafeAreaInsets();
	return (
		<ThemeProvider theme={lightTheme}>
			<View style={[styles.column, !props.noMargin && { marginTop: top + 20 }]}>
				{props.rewardCards.map((card, place) => (
					<AppearanceAnimation key={keyOf(card)} delay={place * CARD_DELAY_MS}>
						<OneCard {...props} card={card} delay={place * CARD_DELAY_MS} />
					</AppearanceAnimation>
				))}
			</View>
		</ThemeProvider>
	);
}

const styles = StyleSheet.create({
	column: { alignSelf: "center", gap: 8, maxWidth: 350, width: "100%" },
	card: { paddingHorizontal: 16, paddingVertical: 10 },
	dark: { backgroundColor: primaryColors[1100] },
	icon: {
		alignItems: "center",
		height: 40,
		justifyContent: "center",
		width: 40,
	},
	iconGround: { backgroundColor: primaryColors[200], borderRadius: 20 },
});

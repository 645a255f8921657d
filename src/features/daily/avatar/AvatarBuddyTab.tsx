/*
 * Shows the buddy on a scrolling page, with its level, its XP and things to do together, and lays
 * the pet menu over it. One pet from useAvatarPet feeds all these parts. Whether the menu is open
 * is state of the parent, which also stops swipes and hides the tab bar by it: PetMenu reports
 * opening and closing, and the flag comes back down to make the page inert.
 */
import { NavigationContext } from "@react-navigation/native";
import { ScrollView, useWindowDimensions, View } from "react-native";
import { PetMenu } from "#/components/pet/PetMenu";
import { PetTheme, usePetTint } from "#/components/pet/petTheme";
import { TopOfPetCard } from "#/components/pet/TopOfPetCard";
import { getLevelXpCap, LEVEL_CAP } from "#/data/levels";
import type { Pet } from "#/data/pet";
import { useAvatarPet } from "#/game/pets/useAvatarPet";
import { formatPlovanNumber, plovanText } from "#/i18n";
import { usePetColors } from "#/ui/backgrounds/petColors";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { Inert } from "#/ui/layout/Inert";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { type PlovanNavigation, useCovered } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { ThinBar } from "../ThinBar";
import { useTabTop } from "./TabPage";
import { TimeTogether } from "./TimeTogether";

/**
 * The level text is used twice, as the visible line and as the bar's label.
 */
function LevelLine({ pet }: { pet: Pet }) {
	const { color2 } = usePetColors(pet);
	const color = usePetTint(pet);
	// At the cap the XP no longer counts: the text turns to MAX LEVEL and the bar is simply full.
	// Below it the bar shows the share of this level's XP, so 30 of 120 gives 25 percent.
	const isAtCap = pet.level >= LEVEL_CAP;
	const level = plovanText("ui:lv_b194d7244b", "Lv. {{value1}}", {
		value1: pet.level,
	});
	const xpCap = getLevelXpCap(pet.level);
	return (
		<View style={[tw("px-5"), { gap: 4 }]}>
			<View
				style={[tw("flex-row justify-between"), { alignItems: "baseline" }]}
			>
				<MyText fs={18} style={{ color }}>
					{level}
				</MyText>
				<MyText fs={12} style={{ color }}>
					{isAtCap
						? plovanText("ui:max_level_ad30d60e5d", "MAX LEVEL")
						: `${formatPlovanNumber(pet.xp)} ${plovanText("ui:xp_7cbdc4adf9", "/ {{value1}} XP", { value1: formatPlovanNumber(xpCap) })}`}
				</MyText>
			</View>
			<ThinBar
				label={level}
				height={8}
				percent={isAtCap ? 100 : (pet.xp * 100) / xpCap}
				color={color2}
				trackColor="rgba(255, 255, 255, 0.45)"
			/>
		</View>
	);
}

/**
 * PetMenu sits beside Inert, not inside it, so the menu still takes touches while the page behind
 * it is inert.
 */
export function AvatarBuddyTab(props: {
	stackNavigation: PlovanNavigation;
	isPetMenuOpen: boolean;
	setPetMenuOpen: (isOpen: boolean) => void;
}) {
	// These hooks run above the NavigationContext provided below, so any context they read is the
	// tab's own, not the stack's. Moving one into a child would change that.
	const buddy = useAvatarPet();
	const isCovered = useCovered();
	const top = useTabTop();
	const padding = useBottomListPadding();
	const { height } = useWindowDimensions();
	return (
		// The pet's own controls navigate by the stack too: the tab is deaf until a swipe has come to rest.
		<NavigationContext value={props.stackNavigation}>
			<PetTheme pet={buddy}>
				<View style={[tw("flex-1"), { zIndex: 0 }]}>
					<WaveBg pet={buddy} squeeze />
					<Inert when={props.isPetMenuOpen} style={tw("flex-1")}>
						<ScrollView
							showsVerticalScrollIndicator={false}
							style={{ marginTop: top }}
							contentContainerStyle={padding}
						>
							<TopOfPetCard
								isBuddy
								pet={buddy}
								bounce={!isCovered}
								// On a short screen the menu's button would lie on what follows.
								petWidth={height < 700 ? 180 : undefined}
							/>
							<LevelLine pet={buddy} />
							<TimeTogether buddy={buddy} stack={props.stackNavigation} />
						</ScrollView>
					</Inert>
					<PetMenu
						isBuddy
						pet={buddy}
						onOpen={() => props.setPetMenuOpen(true)}
						onClose={() => props.setPetMenuOpen(false)}
					/>
				</View>
			</PetTheme>
		</NavigationContext>
	);
}

/*
 * Shows a round button that opens a layer of actions over the screen. The button's component owns
 * the open state, and its toggle serves the button, the backdrop and the back action alike. The
 * layer exists only while the menu is open; it asks useEntries which actions to list, and these
 * differ between the buddy and other pets. Rules on summoning and letting go live in petMenuRules,
 * whose refusals are shown here as alerts.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Animated, { FadeOut, useAnimatedStyle } from "react-native-reanimated";
import type { Pet } from "#/data/pet";
import { readPet } from "#/game/pets/petRecords";
import { plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { usePetStore } from "#/state/pets";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { Touchable } from "#/ui/buttons/Touchable";
import { useCloseOnBack } from "#/ui/hooks/useCloseOnBack";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import {
	menuIconSize,
	useBottomListPadding,
	useMenuButtonPoint,
} from "#/ui/layout/menuButtonPoint";
import { useOneShotProgress } from "#/ui/motion/useOneShotProgress";
import { useNavigation } from "#/ui/navigation/navigation";
import { SvgLetGoIcon } from "#/ui/pictures/symbols";
import { playSound } from "#/ui/sound/sounds";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyLabel } from "#/ui/text/MyText";
import { useThemeContext } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { careActions, type PetAction } from "./careActions";
import { SvgFindIcon, SvgSummonIcon } from "./careIcons";
import { letGoRefusal, summon, unsummon } from "./petMenuRules";
import { usePetTint } from "./petTheme";

interface PetMenuProps {
	pet: Pet;
	/** The player's buddy: it is cared for here, and never let go. */
	isBuddy?: boolean;
	/** It stands in the world, and can be sent home. */
	isInPlovan?: boolean;
	/** It was kept a moment ago. */
	letGoJustCaught?: boolean;
	onOpen?: () => void;
	onClose?: () => void;
}

/**
 * The order of the array is the order on screen: six entries for the buddy, two for another pet.
 * Labels also serve as React keys, so two entries in one list must not share a label.
 */
function useEntries(props: PetMenuProps): PetAction[] {
	const { pet, isBuddy, isInPlovan, letGoJustCaught } = props;
	const navigation = useNavigation();
	const isOnlyPet = usePetStore(({ pets }) => pets.length === 1);

	// The callback tells usePressOnce whether the press went through: false after a refusal, which
	// leaves the player on this screen, and true once the pet has come or gone.
	const comeOrGo = usePressOnce(
		() => {
			if (isInPlovan) unsummon(pet.id);
			else {
				// The stored record is read at the press, since the prop may be older; the prop
				// serves when there is no record.
				const refusal = summon(readPet(pet.id) ?? pet);
				if (refusal) {
					showAlert(refusal);
					return false;
				}
				playSound("summon");
			}
			navigation.popToTop();
			return true;
		},
		{ releaseOnFocus: true },
	);

	function letGo() {
		const leaving = readPet(pet.id) ?? pet;
		const title = letGoRefusal(leaving);
		// A refusal ends it here, before the sound and the Reward screen.
		if (title) return navigation.navigate("AlertModal", { title });
		playSound("letGo");
		navigation.push("Reward", {
			pet: leaving,
			state: letGoJustCaught ? "let-go-just-caught" : "let-go-friend",
		});
	}

	const summoning = {
		label: isInPlovan
			? plovanText("ui:unsummon_19dfc9cd04", "unsummon")
			: plovanText("ui:summon_2815cb02b9", "summon"),
		Icon: SvgSummonIcon,
		onPress: comeOrGo,
	};
	if (isBuddy) {
		const info = {
			label: plovanText("ui:view_info_5985b21fb7", "VIEW INFO"),
			Icon: SvgFindIcon,
			onPress: () =>
				navigation.navigate("ViewPet", { petId: pet.id, filter: {} }),
		};
		return [info, ...Object.values(careActions(pet, navigation)), summoning];
	}
	// Dimmed is only a hint, taken from the pet as last drawn: a favorite, a starter that is the
	// only pet, or a pet without interactions. The entry can still be pressed, and letGoRefusal
	// then gives the answer.
	return [
		summoning,
		{
			label: plovanText("ui:let_go_84a910315b", "let go"),
			Icon: SvgLetGoIcon,
			onPress: letGo,
			dimmed: pet.favorite || (pet.isStarter && isOnlyPet) || !pet.interactions,
		},
	];
}

function OpenMenu(props: PetMenuProps & { close: () => void }) {
	const tint = usePetTint(props.pet);
	const padding = useBottomListPadding();
	const entries = useEntries(props);
	useCloseOnBack(props.close);
	const shown = useOneShotProgress(200);
	const fadingIn = useAnimatedStyle(() => ({ opacity: shown.value }));
	// The order of the children matters: the backdrop lies over the waves and under the entries.
	// As the entries' container is box-none, a press between two of them falls through to the
	// backdrop and closes the menu.
	return (
		<Animated.View
			exiting={FadeOut.duration(200)}
			style={[StyleSheet.absoluteFill, styles.layer, fadingIn]}
		>
			<WaveBg pet={props.pet} bgFade squeeze />
			<Pressable
				// Screen readers close the menu by its button.
				accessible={false}
				tabIndex={-1}
				onPress={props.close}
				style={[StyleSheet.absoluteFill, { cursor: "auto" }]}
			/>
			<View pointerEvents="box-none" style={[styles.entries, padding]}>
				{entries.map(({ label, Icon: Picture, onPress, dimmed }) => (
					<Touchable
						key={label}
						reach={8}
						onPress={() => {
							// Running an action does not change the open state; a menu that stays
							// mounted is still open when the player comes back.
							tapFeedback();
							onPress();
						}}
						style={[tw("flex-row items-center gap-3"), dimmed && styles.dimmed]}
					>
						<MyLabel fs={16} style={{ color: tint }}>
							{label}
						</MyLabel>
						<Picture width={40} height={40} fill={tint} />
					</Touchable>
				))}
			</View>
		</Animated.View>
	);
}

/** A round button and the actions that it opens over the screen. Its parent must fill the screen. */
export function PetMenu(props: PetMenuProps) {
	const [isOpen, setIsOpen] = useState(false);
	const { y } = useMenuButtonPoint();
	const { chipBg } = useThemeContext();

	// isOpen still holds the value from before the press, so true here means that the menu is
	// closing and onClose is due.
	function toggle() {
		tapFeedback();
		setIsOpen(!isOpen);
		(isOpen ? props.onClose : props.onOpen)?.();
	}

	return (
		<>
			{isOpen && <OpenMenu {...props} close={toggle} />}
			<Touchable
				label={plovanText("ui:pet_menu_9ee995684d", "Pet menu")}
				aria-expanded={isOpen}
				onPress={toggle}
				style={[
					tw("absolute items-center justify-center rounded-full shadow-md"),
					styles.button,
					{ backgroundColor: chipBg, bottom: y },
				]}
			>
				<Icon name={isOpen ? "close" : "menu"} size={40} />
			</Touchable>
		</>
	);
}

/**
 * The button sits one step above the layer, 1004 against 1003, so it stays in reach as the close
 * button while the menu is open.
 */
const styles = StyleSheet.create({
	// Above the page's own close button.
	layer: { backgroundColor: "rgba(0, 0, 0, 0.5)", zIndex: 1003 },
	button: {
		height: menuIconSize,
		right: 24,
		width: menuIconSize,
		zIndex: 1004,
	},
	entries: {
		alignItems: "flex-end",
		bottom: 0,
		gap: 24,
		position: "absolute",
		right: 34,
	},
	dimmed: { opacity: 0.5 },
});

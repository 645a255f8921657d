/*
 * Draws the let-go mark for a visitor and opens the reward screen in its `let-go` state when
 * pressed. Nothing is removed here; the pet goes when the reward is claimed. The pet is read again
 * after the question, since it may have changed or gone while the player was deciding. During the
 * tutorial step for befriending the mark is shown faded and can't be pressed.
 */
import { useRoute } from "@react-navigation/native";
import { OnWaves } from "#/components/pet/petTheme";
import { TutProgress } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { readPet } from "#/game/pets/petRecords";
import { plovanText } from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { useMainStore } from "#/state/main";
import { confirm } from "#/ui/ask";
import { Touchable } from "#/ui/buttons/Touchable";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useNavigation } from "#/ui/navigation/navigation";
import { SvgLetGoIcon } from "#/ui/pictures/symbols";
import { playSound } from "#/ui/sound/sounds";
import { MyText, SpecialTextProvider } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { describePet } from "./describePet";

const isSure = () =>
	confirm({
		title: plovanText("ui:are_you_sure_f0762c4f3b", "Are you sure?"),
		message: plovanText(
			"ui:this_pet_will_be_lost_c6fbf4bdd2",
			"This pet will be lost forever.",
		),
		yes: plovanText("ui:ok_565339bc4d", "OK"),
		no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
		destructive: true,
	});

/** Sends a visitor on its way. It sinks to the bottom of its column. */
export function BottomLetGo(props: {
	pet: Pet;
	iconColor: string;
	noMarginBottom?: boolean;
	/** It stands where the pet's waves pass. */
	onWaves?: boolean;
	fromTodo?: boolean;
}) {
	const { pet, iconColor, noMarginBottom, fromTodo } = props;
	const navigation = useNavigation();
	const from = useRoute().name;
	const { paddingBottom } = useBottomListPadding();
	const disabled = useMainStore(
		({ tutProgress }) => tutProgress === TutProgress.befriendAPet,
	);

	// The result tells whether the press led to the reward. It is freed on focus, so a player who
	// changes their mind and comes back can press again.
	const letGo = usePressOnce(
		async () => {
			// Asks for a vivid pet that has had at least one interaction. A count of 0 or none
			// skips the question.
			if (pet.isVivid && pet.interactions && !(await isSure())) return false;
			const leaving = readPet(pet.id);
			if (!leaving) return false;
			playSound("letGo");
			// The whole pet goes along, because the reward of a visitor who isn't owned is worked
			// out from this copy.
			navigation.navigate("Reward", {
				pet: leaving,
				state: "let-go",
				fromTodo,
			});
			// `from` was read at render, so it names the screen of the press even though the
			// navigation has been asked for already.
			trackEvent("PetLetGo", { from, ...describePet(leaving) });
			return true;
		},
		{ releaseOnFocus: true },
	);

	// Stands after the hooks, because React needs them to run in the same order at every render.
	// Starters and favorites can't be sent away here.
	if (pet.isStarter || pet.favorite) return null;
	const mark = (
		<>
			<SpecialTextProvider color={iconColor}>
				<MyText fs={10} quiet={0.5}>
					{plovanText("ui:let_go_fa49324eb2", "LET GO")}
				</MyText>
			</SpecialTextProvider>
			<SvgLetGoIcon width={30} height={30} fill={iconColor} />
		</>
	);
	return (
		<Touchable
			disabled={disabled}
			onPress={letGo}
			style={[
				tw("items-center self-center px-5"),
				{
					marginBottom: 20 + (noMarginBottom ? 0 : paddingBottom),
					marginTop: "auto",
					opacity: disabled ? 0.5 : 1,
					paddingTop: 12,
				},
			]}
		>
			{props.onWaves ? <OnWaves pet={pet}>{mark}</OnWaves> : mark}
		</Touchable>
	);
}

/*
 * Lists what the player can do with a befriended pet. A pet still on a visit and not yet checked
 * in gets a check-in card; otherwise Wishes offers the chat and, while it is not yet recorded, the
 * physical check-in. The choice is made again on each render from the pet and the stores, so
 * finishing a check-in or ending the visit swaps the cards without any local state.
 */
import { PetActivityRow } from "#/components/pet/PetActivityRow";
import { kits } from "#/components/wellness/selfCareKits";
import { LoveLang } from "#/data/elements";
import { SelfCareId, TutProgress } from "#/data/ids";
import type { Pet } from "#/data/pet";
import type { PetOrVisitor } from "#/game/pets/petRecords";
import { getPetDisplayName, plovanText, renderPlovanMessage } from "#/i18n";
import { useMainStore } from "#/state/main";
import { useWellnessStore } from "#/state/wellness";
import { SmIcon } from "#/ui/currency";
import { useNavigation } from "#/ui/navigation/navigation";
import { Sticker } from "#/ui/stickers/Sticker";
import { MyLabel } from "#/ui/text/MyText";
import { spiritColor } from "#/ui/theme";
import { LoveLangIcon } from "../LoveLangIcon";
import { CardButton } from "./CardButton";

/** What a friend offers once it has been greeted. */
function Wishes({ pet }: { pet: Pet }) {
	const navigation = useNavigation();
	const value1 = getPetDisplayName(pet);
	// Looks in the newest history entry and in its extras. With an empty history newest is
	// undefined, so the truthiness test must come before "in", which throws on undefined. An empty
	// object stored under physicalCheckIn is truthy and counts as done.
	const knowsHowYouAre = useWellnessStore(({ history: [newest] }) =>
		[newest, ...(newest?.extras ?? [])].some(
			(it) => it && "physicalCheckIn" in it && it.physicalCheckIn,
		),
	);

	// The kit lies on its picker, as if the player had chosen it there.
	function openPhysicalCheckIn() {
		const activePetId = pet.id;
		// Keeps at most the two lowest routes and puts the picker and the kit on top. From Plovan
		// and ViewActivePet this makes four routes, and index 3 is the kit.
		const routes = [
			...navigation.getState().routes.slice(0, 2),
			{ name: "SelfCareKit", params: { activePetId } },
			{
				name: "SelfCareShell",
				params: { selfCareId: SelfCareId.physicalCheckIn, activePetId },
			},
		];
		// One reset puts both routes in place together, so going back from the kit leads to the
		// picker although the player never opened it.
		navigation.dispatch({
			type: "RESET",
			payload: { index: routes.length - 1, routes },
		});
	}

	return (
		<>
			<MyLabel fs={11}>
				{plovanText("ui:wants_to_c5997294b2", "{{value1}} wants to...", {
					value1,
				})}
			</MyLabel>
			<CardButton
				icon={
					<LoveLangIcon
						loveLang={LoveLang.words}
						width={44}
						height={44}
						fill={spiritColor}
					/>
				}
				title={
					<>
						{plovanText("ui:text_71988c4d8e", "Text")}{" "}
						<MyLabel secondary>
							{plovanText("ui:beta_f44e64e75f", "beta")}
						</MyLabel>
					</>
				}
				subtitle={plovanText(
					"ui:chat_with_about_anything_aaf8b8c6b9",
					"Chat with {{value1}} about anything.",
					{ value1 },
				)}
				onPress={() => navigation.navigate("PetChat", { petId: pet.id })}
			/>
			{!knowsHowYouAre && (
				<CardButton
					icon={<Sticker id={kits.physicalCheckIn.sticker} size={50} />}
					title={renderPlovanMessage(kits.physicalCheckIn.title)}
					subtitle={plovanText(
						"ui:tell_how_you_re_doing_c7f1c6d75b",
						"Tell {{value1}} how you're doing.",
						{ value1 },
					)}
					onPress={openPhysicalCheckIn}
				/>
			)}
		</>
	);
}

export function FriendActions({ pet }: { pet: PetOrVisitor }) {
	const navigation = useNavigation();
	// True in a single tutorial step. It hides the activity row and turns on the pointer, which
	// leaves the check-in card as the thing to press.
	const isTaught = useMainStore(
		({ tutProgress }) => tutProgress === TutProgress.checkInWithStarter,
	);
	// A missing spawnId is enough for Wishes even if checkedIn was never set; only a pet with a
	// spawnId can still be checked in with.
	return (
		<>
			{!isTaught && <PetActivityRow pet={pet} />}
			{/* One that was befriended a moment ago has ended its visit. */}
			{pet.checkedIn || !pet.spawnId ? (
				<Wishes pet={pet} />
			) : (
				<CardButton
					icon={<SmIcon width={50} height={50} />}
					title={plovanText(
						"ui:check_in_with_20b78d183e",
						"Check in with {{value1}}",
						{ value1: getPetDisplayName(pet) },
					)}
					subtitle={plovanText(
						"ui:see_how_they_re_doing_1b40337121",
						"See how they're doing",
					)}
					pointer={isTaught}
					onPress={() => navigation.navigate("PetCheckIn", { petId: pet.id })}
				/>
			)}
		</>
	);
}

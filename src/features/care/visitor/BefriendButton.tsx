/*
 * Offers one action for befriending a visitor, chosen by the pet's love language. `actionOf` turns
 * the language into a route and two texts; the component puts the texts on a card button and opens
 * the route with the pet's id. During the tutorial step for befriending, the button also gets the
 * pointing hand.
 */
import { LoveLang } from "#/data/elements";
import { TutProgress } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { getSpeciesName, plovanText } from "#/i18n";
import { useMainStore } from "#/state/main";
import { useNavigation } from "#/ui/navigation/navigation";
import { heartColor } from "#/ui/theme";
import { LoveLangIcon } from "../LoveLangIcon";
import { CardButton } from "./CardButton";

/**
 * `value1` fills the placeholder of that name in the titles. `as const` keeps each `route` a
 * literal type instead of a plain string, so it still matches the declared routes. All five take
 * just a `petId`, which is why a single `navigate` call can serve them; a route with other
 * required params would need its own.
 */
function actionOf(loveLang: LoveLang, value1: string) {
	switch (loveLang) {
		case LoveLang.touch:
			return {
				route: "CuddlePet",
				title: plovanText(
					"ui:cuddle_with_2aa11ce88c",
					"Cuddle with {{value1}}",
					{ value1 },
				),
				subtitle: plovanText(
					"ui:help_them_feel_loved_and_a67c4a8245",
					"Help them feel loved and secure.",
				),
			} as const;
		case LoveLang.gifts:
			return {
				route: "FeedPet",
				title: plovanText(
					"ui:give_a_treat_aa4197a269",
					"Give {{value1}} a treat",
					{ value1 },
				),
				subtitle: plovanText(
					"ui:a_thoughtful_gift_can_go_0717d00749",
					"A thoughtful gift can go a long way.",
				),
			} as const;
		case LoveLang.service:
			return {
				route: "ServicePet",
				title: plovanText("ui:help_out_0b281ac11a", "Help {{value1}} out", {
					value1,
				}),
				subtitle: plovanText(
					"ui:a_small_act_of_service_f646044a5f",
					"A small act of service can brighten their day.",
				),
			} as const;
		case LoveLang.time:
			return {
				route: "TimeWithPet",
				title: plovanText(
					"ui:spend_time_with_f5e976a22e",
					"Spend time with {{value1}}",
					{ value1 },
				),
				subtitle: plovanText(
					"ui:enjoy_a_few_moments_together_3563f232e4",
					"Enjoy a few moments together.",
				),
			} as const;
		// Catches every language not named above, so there is a button for any value.
		default:
			return {
				route: "AffirmPet",
				title: plovanText("ui:talk_to_abebbd9583", "Talk to {{value1}}", {
					value1,
				}),
				subtitle: plovanText(
					"ui:share_some_kind_words_of_4390be804a",
					"Share some kind words of affirmation.",
				),
			} as const;
	}
}

/** The one way to a stranger's heart: its love language. */
export function BefriendButton({ pet }: { pet: Pet }) {
	const navigation = useNavigation();
	// The selector gives a boolean, so what the button gets from the store changes just when this
	// step begins or ends.
	const isTaught = useMainStore(
		({ tutProgress }) => tutProgress === TutProgress.befriendAPet,
	);
	// Taking `route` out leaves `title` and `subtitle`, which are spread onto the button. The
	// texts name the species and not the pet.
	const { route, ...texts } = actionOf(
		pet.loveLang,
		getSpeciesName(pet.speciesId),
	);
	return (
		<CardButton
			{...texts}
			icon={
				<LoveLangIcon
					loveLang={pet.loveLang}
					width={70}
					height={50}
					fill={pet.isVivid ? "#fff" : heartColor}
				/>
			}
			pointer={isTaught}
			onPress={() => navigation.navigate(route, { petId: pet.id })}
		/>
	);
}

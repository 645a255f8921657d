/*
 * Describes a check-in on the body as data: four questions, the answers to each, and the result
 * field that an answer belongs to. A scale question gets its numeric values from the position of
 * its texts, while a yes-or-no question uses a shared pair of boolean options. The chosen option's
 * `value` is what belongs under the step's `storageKey`, so the steps and `PhysicalCheckInResult`
 * have to change together.
 */
import type { ComponentType } from "react";
import type { SvgProps } from "react-native-svg";
import { type PlovanMessage, plovanMessage } from "#/i18n";
import {
	batteryIcons,
	SvgThumbsDown,
	SvgThumbsUp,
	sleepIcons,
} from "#/ui/pictures/selfCare";

export interface PhysicalCheckInResult {
	/** 0 to 4. */
	energyLevel: number;
	/** 0 to 4. */
	sleepQuality: number;
	drankWaterToday: boolean;
	nourishedBodyToday: boolean;
}

export interface PhysicalCheckInOption {
	text: PlovanMessage;
	icon: ComponentType<SvgProps>;
	/**
	 * Both 0 and `false` are real answers, so test for a missing answer by `undefined` or `null`,
	 * not by truth.
	 */
	value: number | boolean;
}

export interface PhysicalCheckInStep {
	question: PlovanMessage;
	/**
	 * Goes with the kind of value in `options`: numbers for "list", booleans for "boolean". The
	 * interface doesn't enforce the pairing.
	 */
	type: "list" | "boolean";
	options: readonly PhysicalCheckInOption[];
	storageKey: keyof PhysicalCheckInResult;
}

/** An answer is stored as its place in the list, so the order can never change. */
const scale = (
	icons: readonly ComponentType<SvgProps>[],
	texts: readonly PlovanMessage[],
) =>
	texts.map((text, value) => ({
		text,
		icon: icons[value] as ComponentType<SvgProps>,
		value,
	}));

/**
 * Shared by both boolean steps, so an edit here changes the two questions at once.
 */
const noOrYes = [
	{
		text: plovanMessage("ui:no_1ea442a134", "No"),
		icon: SvgThumbsDown,
		value: false,
	},
	{
		text: plovanMessage("ui:yes_85a39ab345", "Yes"),
		icon: SvgThumbsUp,
		value: true,
	},
];

/**
 * `satisfies` checks the shape of each step while `as const` keeps its literal `storageKey` and
 * `type`. It doesn't check that every result field has a step. In the first step "Medium energy."
 * is third, so it has the value 2 and the third battery icon; each scale needs an icon at every
 * text's index.
 */
export const physicalCheckInSteps = [
	{
		storageKey: "energyLevel",
		question: plovanMessage(
			"ui:what_s_my_energy_level_3801996878",
			"What's my energy level today?",
		),
		type: "list",
		options: scale(batteryIcons, [
			plovanMessage("ui:totally_drained_1768de5122", "Totally drained."),
			plovanMessage("ui:running_low_0cc1feb87c", "Running low..."),
			plovanMessage("ui:medium_energy_c58302a151", "Medium energy."),
			plovanMessage("ui:energized_3aa2bf3412", "Energized!"),
			plovanMessage("ui:fully_charged_7060a4191f", "Fully charged!!!"),
		]),
	},
	{
		storageKey: "sleepQuality",
		question: plovanMessage(
			"ui:how_was_my_sleep_last_50bfc80d75",
			"How was my sleep last night?",
		),
		type: "list",
		options: scale(sleepIcons, [
			plovanMessage(
				"ui:i_didn_t_sleep_at_35b6a2decc",
				"I didn't sleep at all.",
			),
			plovanMessage("ui:i_barely_slept_4ba87bfbee", "I barely slept."),
			plovanMessage(
				"ui:i_had_trouble_sleeping_7fb27e235f",
				"I had trouble sleeping.",
			),
			plovanMessage("ui:i_slept_alright_4a09c1e7d5", "I slept alright."),
			plovanMessage(
				"ui:i_had_a_great_night_00f3b969f2",
				"I had a great night's sleep!",
			),
		]),
	},
	{
		storageKey: "drankWaterToday",
		question: plovanMessage(
			"ui:did_i_drink_water_today_97ed8df058",
			"Did I drink water today?",
		),
		type: "boolean",
		options: noOrYes,
	},
	{
		storageKey: "nourishedBodyToday",
		question: plovanMessage(
			"ui:did_i_nourish_my_body_a176d2e5d0",
			"Did I nourish my body today?",
		),
		type: "boolean",
		options: noOrYes,
	},
] as const satisfies readonly PhysicalCheckInStep[];

import type { ComponentType } from "react";
import type { SvgProps } from "react-native-svg";
import { plovanText } from "#/i18n";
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
	readonly text: string;
	icon: ComponentType<SvgProps>;
	value: number | boolean;
}

/** Its texts are translated whenever they are read. */
export interface PhysicalCheckInStep {
	readonly question: string;
	type: "list" | "boolean";
	options: readonly PhysicalCheckInOption[];
	storageKey: keyof PhysicalCheckInResult;
}

const option = (
	value: number | boolean,
	icon: ComponentType<SvgProps>,
	text: () => string,
): PhysicalCheckInOption => ({
	get text() {
		return text();
	},
	icon,
	value,
});

/** An answer is stored as its place in the list, so the order can never change. */
const scale = (
	icons: readonly ComponentType<SvgProps>[],
	texts: readonly (() => string)[],
) => icons.map((icon, i) => option(i, icon, texts[i] as () => string));

const noOrYes = [
	option(false, SvgThumbsDown, () => plovanText("ui:no_1ea442a134", "No")),
	option(true, SvgThumbsUp, () => plovanText("ui:yes_85a39ab345", "Yes")),
];

export const physicalCheckInSteps = [
	{
		storageKey: "energyLevel",
		get question() {
			return plovanText(
				"ui:what_s_my_energy_level_3801996878",
				"What's my energy level today?",
			);
		},
		type: "list",
		options: scale(batteryIcons, [
			() => plovanText("ui:totally_drained_1768de5122", "Totally drained."),
			() => plovanText("ui:running_low_0cc1feb87c", "Running low..."),
			() => plovanText("ui:medium_energy_c58302a151", "Medium energy."),
			() => plovanText("ui:energized_3aa2bf3412", "Energized!"),
			() => plovanText("ui:fully_charged_7060a4191f", "Fully charged!!!"),
		]),
	},
	{
		storageKey: "sleepQuality",
		get question() {
			return plovanText(
				"ui:how_was_my_sleep_last_50bfc80d75",
				"How was my sleep last night?",
			);
		},
		type: "list",
		options: scale(sleepIcons, [
			() =>
				plovanText("ui:i_didn_t_sleep_at_35b6a2decc", "I didn't sleep at all."),
			() => plovanText("ui:i_barely_slept_4ba87bfbee", "I barely slept."),
			() =>
				plovanText(
					"ui:i_had_trouble_sleeping_7fb27e235f",
					"I had trouble sleeping.",
				),
			() => plovanText("ui:i_slept_alright_4a09c1e7d5", "I slept alright."),
			() =>
				plovanText(
					"ui:i_had_a_great_night_00f3b969f2",
					"I had a great night's sleep!",
				),
		]),
	},
	{
		storageKey: "drankWaterToday",
		get question() {
			return plovanText(
				"ui:did_i_drink_water_today_97ed8df058",
				"Did I drink water today?",
			);
		},
		type: "boolean",
		options: noOrYes,
	},
	{
		storageKey: "nourishedBodyToday",
		get question() {
			return plovanText(
				"ui:did_i_nourish_my_body_a176d2e5d0",
				"Did I nourish my body today?",
			);
		},
		type: "boolean",
		options: noOrYes,
	},
] as const satisfies readonly PhysicalCheckInStep[];

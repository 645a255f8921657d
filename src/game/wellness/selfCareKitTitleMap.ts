import { SelfCareId } from "#/data/ids";
import { type PlovanMessage, plovanMessage } from "#/i18n";

export const selfCareKitTitleMap: Readonly<Record<SelfCareId, PlovanMessage>> =
	{
		[SelfCareId.physicalCheckIn]: plovanMessage(
			"ui:physical_check_in_6d7f34fc11",
			"Physical check in",
		),
		[SelfCareId.panicRelief]: plovanMessage(
			"ui:panic_relief_d1dbfd14d0",
			"Panic relief",
		),
		[SelfCareId.grounding]: plovanMessage("ui:selfCare.grounding", "Grounding"),
		[SelfCareId.negativeThoughtCheck]: plovanMessage(
			"ui:negative_thought_check_c36a4363e0",
			"Negative thought check",
		),
		[SelfCareId.hopeBox]: plovanMessage("ui:hope_box_e3f73f8520", "Hope box"),
		[SelfCareId.overthinkTimer]: plovanMessage(
			"ui:overthink_timer_de82516f60",
			"Overthink timer",
		),
		[SelfCareId.vent]: plovanMessage(
			"ui:vent_retreat_0b14bfc45a",
			"Vent retreat",
		),
	};

import { SelfCareId } from "#/data/ids";
import { plovanText } from "#/i18n";

/** The titles are translated whenever they are read. */
export const selfCareKitTitleMap: Readonly<Record<SelfCareId, string>> = {
	get [SelfCareId.physicalCheckIn]() {
		return plovanText("ui:physical_check_in_6d7f34fc11", "Physical check in");
	},
	get [SelfCareId.panicRelief]() {
		return plovanText("ui:panic_relief_d1dbfd14d0", "Panic relief");
	},
	get [SelfCareId.grounding]() {
		return plovanText("ui:selfCare.grounding", "Grounding");
	},
	get [SelfCareId.negativeThoughtCheck]() {
		return plovanText(
			"ui:negative_thought_check_c36a4363e0",
			"Negative thought check",
		);
	},
	get [SelfCareId.hopeBox]() {
		return plovanText("ui:hope_box_e3f73f8520", "Hope box");
	},
	get [SelfCareId.overthinkTimer]() {
		return plovanText("ui:overthink_timer_de82516f60", "Overthink timer");
	},
	get [SelfCareId.vent]() {
		return plovanText("ui:vent_retreat_0b14bfc45a", "Vent retreat");
	},
};

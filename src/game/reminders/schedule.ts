import type {
	NotificationRequest,
	NotificationTrigger,
} from "#/platform/notifications";

type Data = Record<string, unknown>;

/** When it fires, as an absolute time that means the same when read later. */
function lastingTrigger(
	trigger: NotificationTrigger,
	now: number,
): NotificationTrigger {
	if (trigger?.type === "date") {
		return { ...trigger, date: new Date(trigger.date).getTime() };
	}
	if (trigger?.type === "timeInterval" && !trigger.repeats) {
		const { seconds, channelId } = trigger;
		const date = now + seconds * 1000;
		return { type: "date", date, ...(channelId && { channelId }) };
	}
	return trigger;
}

/**
 * Stamps the firing time into the notification's data. A phone lists its
 * triggers in forms of its own that can't always be scheduled again.
 */
export function withPlovanSchedule(
	request: NotificationRequest,
	now = Date.now(),
): NotificationRequest {
	const { content, trigger } = request;
	const plovanSchedule = { version: 1, trigger: lastingTrigger(trigger, now) };
	return {
		...request,
		content: { ...content, data: { ...content.data, plovanSchedule } },
	};
}

const isRecord = (value: unknown): value is Data =>
	typeof value === "object" && value !== null;

/** A trigger with which a scheduled notification can be scheduled again, if there is one. */
export function recoverPlovanTrigger(
	listed: unknown,
	data: Data,
): NonNullable<NotificationTrigger> | undefined {
	const stamp = data.plovanSchedule;
	const trigger =
		isRecord(stamp) && stamp.version === 1
			? stampedTrigger(stamp.trigger)
			: listedTrigger(listed);
	return trigger as NonNullable<NotificationTrigger> | undefined;
}

function stampedTrigger(trigger: unknown): Data | undefined {
	const isUsable =
		isRecord(trigger) && trigger.type && trigger.type !== "timeInterval";
	return isUsable ? trigger : undefined;
}

/** Earlier versions of the game wrote no stamp. */
function listedTrigger(trigger: unknown): Data | undefined {
	if (!isRecord(trigger)) return undefined;
	switch (trigger.type) {
		case "date":
			return listedDate(trigger);
		case "daily":
		case "weekly":
		case "monthly":
		case "yearly":
			return trigger;
		case "calendar":
			return listedCalendar(trigger);
		default:
			return undefined;
	}
}

function listedDate(trigger: Data): Data | undefined {
	const date = trigger.date ?? trigger.timestamp ?? trigger.value;
	const isTime = typeof date === "number" || date instanceof Date;
	if (!isTime || !Number.isFinite(Number(date))) return undefined;
	const { channelId } = trigger;
	return {
		type: "date",
		date,
		...(typeof channelId === "string" && { channelId }),
	};
}

function listedCalendar({ dateComponents, repeats }: Data): Data | undefined {
	if (!isRecord(dateComponents)) return undefined;
	const { isLeapMonth, calendar, timeZone, ...components } = dateComponents;
	if (calendar && calendar !== "gregorian") return undefined;
	return {
		...components,
		type: "calendar",
		repeats: repeats === true,
		...(typeof timeZone === "string" && { timezone: timeZone }),
	};
}

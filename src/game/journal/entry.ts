import { textSelfCareKeys, wellnessEntryKeys } from "#/data/activities";

const extraKeys = [...wellnessEntryKeys, ...textSelfCareKeys];

export type RowKey = (typeof extraKeys)[number];

/** An entry or an extra, as far as its rows read it. */
export type RowRecord = { [Key in RowKey]?: string | number | boolean } & {
	[Key in `${RowKey}_text`]?: string;
};

/** A key is present whatever it holds: the lowest mood is 0. */
export function rowKeysOf(record: RowRecord, isExtra = false): RowKey[] {
	return (isExtra ? extraKeys : wellnessEntryKeys).filter(
		(key) => record[key] !== undefined,
	);
}

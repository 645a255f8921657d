/**
 * What a store is handed, from the device or from a synced save, must have the
 * shapes that the screens rely on. This is no schema: a field is held against
 * its initial value, and a store names a `Shape` where that says too little.
 */

/** Gives a sound value back as it is, else a mended one; `undefined` if nothing of it is usable. */
export type Shape = (value: unknown) => unknown;

export type Shapes<Fields> = { [Field in keyof Fields]?: Shape };

export const isRecord = (value: unknown): value is Record<string, unknown> =>
	typeof value === "object" && value !== null && !Array.isArray(value);

export const where =
	(isSound: (value: unknown) => boolean): Shape =>
	(value) =>
		isSound(value) ? value : undefined;

export const text = where((value) => typeof value === "string");
export const number = where(Number.isFinite);
export const instant = where((value) => Date.parse(String(value)) >= 0);

/** A value of a numeric enumeration. */
export const oneOf = (values: object) =>
	where((value) => typeof value === "number" && value in values);

export const orNull =
	(shape: Shape): Shape =>
	(value) =>
		value === null ? null : shape(value);

export const withDefault =
	(shape: Shape, fallback: unknown): Shape =>
	(value) =>
		shape(value) ?? fallback;

/** Members that aren't usable are left out. */
export const listOf =
	(shape: Shape): Shape =>
	(value) => {
		if (!Array.isArray(value)) return undefined;
		const members = value.map(shape);
		return members.every((member, i) => member === value[i])
			? value
			: members.filter((member) => member !== undefined);
	};

/** Members that aren't usable are left out. */
export const mapOf =
	(shape: Shape): Shape =>
	(value) =>
		isRecord(value)
			? withMembers(value, Object.keys(value), () => shape)
			: undefined;

/** Isn't usable without its `needed` members. An `optional` one that isn't usable is left out. */
export function recordWith(
	needed: Record<string, Shape>,
	optional: Record<string, Shape> = {},
): Shape {
	const shapes = { ...optional, ...needed };
	const [names, neededNames] = [Object.keys(shapes), Object.keys(needed)];
	return (value) => {
		if (!isRecord(value)) return undefined;
		const record = withMembers(value, names, (name) => shapes[name] as Shape);
		return neededNames.every((name) => record[name] !== undefined)
			? record
			: undefined;
	};
}

export const anyRecord = where(isRecord);

function withMembers(
	record: Record<string, unknown>,
	names: readonly string[],
	shapeOf: (name: string) => Shape,
) {
	let result = record;
	for (const name of names) {
		const member = shapeOf(name)(record[name]);
		if (member === record[name]) continue;
		if (result === record) result = { ...record };
		if (member === undefined) delete result[name];
		else result[name] = member;
	}
	return result;
}

const present: Shape = (value) => value ?? undefined;

function shapeLike(initial: unknown): Shape {
	if (initial === null || initial === undefined) return (value) => value;
	if (Array.isArray(initial)) return listOf(present);
	if (isRecord(initial)) return mapOf(present);
	return where((value) => typeof value === typeof initial);
}

/**
 * A shape for each member of `defaults`, whose value there replaces one that is
 * missing or not usable. `shapes` names those of which the type says too little.
 */
export function membersLike<Members extends object>(
	defaults: Members,
	shapes: Shapes<Members> = {},
): Record<string, Shape> {
	const members = Object.entries(defaults).map(([name, value]) => [
		name,
		withDefault(shapes[name as keyof Members] ?? shapeLike(value), value),
	]);
	return Object.fromEntries(members);
}

const isEmpty = (value: unknown) =>
	value === undefined || value === null || value === "";

/** Whether all that was given is still there. To fill in what was missing or empty loses nothing. */
function holdsAll(sound: unknown, given: unknown): boolean {
	if (sound === given || isEmpty(given)) return true;
	if (Array.isArray(sound) && Array.isArray(given)) {
		const [kept, filled] = [sound, given].map((list) =>
			list.filter((member) => !isEmpty(member)),
		) as [unknown[], unknown[]];
		return (
			kept.length === filled.length &&
			filled.every((member, i) => holdsAll(kept[i], member))
		);
	}
	return (
		isRecord(sound) &&
		isRecord(given) &&
		Object.keys(given).every((name) => holdsAll(sound[name], given[name]))
	);
}

export interface CheckedFields<Fields> {
	/** Safe to merge. Unknown fields stay; `_hasHydrated` and what is named like an operation are gone. */
	fields: Partial<Fields>;
	/** The fields of which something had to be replaced or left out. */
	mended: string[];
	/** It is no record, or a field that starts as a list or a map came as something else. */
	isMalformed: boolean;
}

/** `initial` is the store's first state, with its operations. */
export function checkShapes<Fields extends object>(
	given: unknown,
	initial: Fields,
	shapes: Shapes<Fields> = {},
): CheckedFields<Fields> {
	const checked: CheckedFields<Fields> = {
		fields: {},
		mended: [],
		isMalformed: !isRecord(given),
	};
	for (const [name, value] of Object.entries(isRecord(given) ? given : {})) {
		const field = name as keyof Fields;
		const first = initial[field];
		if (name === "_hasHydrated" || name === "__proto__") continue;
		if (typeof first === "function") continue;
		const shaped = (shapes[field] ?? shapeLike(first))(value);
		const sound = shaped === undefined ? first : shaped;
		checked.fields[field] = sound as never;
		if (!holdsAll(sound, value)) checked.mended.push(name);
		if (
			Array.isArray(first)
				? !Array.isArray(value)
				: isRecord(first) && !isRecord(value)
		) {
			checked.isMalformed = true;
		}
	}
	return checked;
}

/** Gives the record a field that is worked out at its first reading and kept. */
export function defineLazily<T>(
	record: Record<PropertyKey, T>,
	name: PropertyKey,
	make: () => T,
) {
	let value: T | undefined;
	Object.defineProperty(record, name, {
		enumerable: true,
		get() {
			value ??= make();
			return value;
		},
	});
}

/** Gives the record a field that is worked out at its first reading and kept. */
export function defineLazily<T>(
	record: Record<PropertyKey, T>,
	name: PropertyKey,
	make: () => T,
) {
	Object.defineProperty(record, name, {
		configurable: true,
		enumerable: true,
		get() {
			const value = make();
			Object.defineProperty(record, name, { enumerable: true, value });
			return value;
		},
	});
}

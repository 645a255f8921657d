/** Gives the record a field that is computed when first read, then cached. */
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

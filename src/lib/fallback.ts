/**
 * A view of a table that answers ids from a newer version of the game: such an
 * id reads as the record that `make` gives, made once. Listings and membership
 * tests see the table's own records only.
 */
export function withFallback<Id extends number, T extends object>(
	table: Readonly<Record<Id, T>>,
	make: (id: Id) => T,
): Readonly<Record<Id, T>> {
	const made = new Map<string, T>();
	return new Proxy(table, {
		get(records, key) {
			if (typeof key === "symbol" || key in records || !/^\d+$/.test(key)) {
				return Reflect.get(records, key);
			}
			const record = made.get(key) ?? make(Number(key) as Id);
			if (record) made.set(key, record);
			return record;
		},
	});
}

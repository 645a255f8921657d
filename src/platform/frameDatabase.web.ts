const TABLE = "frames";

let opened: Promise<IDBDatabase> | undefined;

const settled = <T>(request: IDBRequest<T>) =>
	new Promise<T>((resolve, reject) => {
		request.onsuccess = () => resolve(request.result);
		request.onerror = () => reject(request.error);
	});

function open() {
	opened ??= (() => {
		const request = indexedDB.open("sprites", 1);
		request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
		return settled(request);
	})();
	return opened;
}

export async function readFrames(key: string): Promise<string | null> {
	const table = (await open()).transaction(TABLE).objectStore(TABLE);
	return (await settled(table.get(key))) ?? null;
}

export async function writeFrames(key: string, text: string): Promise<void> {
	const table = (await open())
		.transaction(TABLE, "readwrite")
		.objectStore(TABLE);
	await settled(table.put(text, key));
}

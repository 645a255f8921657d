import { SQLiteStorage } from "expo-sqlite/kv-store";

/** Megabytes of drawn movement, kept apart from what the player has written. */
const database = new SQLiteStorage("sprites.db");

export const readFrames = (key: string) => database.getItemAsync(key);

export const writeFrames = (key: string, text: string) =>
	database.setItemAsync(key, text);

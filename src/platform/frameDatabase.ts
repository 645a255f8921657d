import { SQLiteStorage } from "expo-sqlite/kv-store";

/** Megabytes of animation frames, stored apart from the player's data. */
const database = new SQLiteStorage("sprites.db");

export const readFrames = (key: string) => database.getItemAsync(key);

export const writeFrames = (key: string, text: string) =>
	database.setItemAsync(key, text);

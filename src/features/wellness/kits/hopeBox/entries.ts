import { type PlovanMessage, plovanMessage, renderPlovanMessage } from "#/i18n";
import { randomUuid } from "#/lib/uuid";
import { type HopeBoxItem, useWellnessStore } from "#/state/wellness";

export interface Suggestion {
	id: string;
	emoji: string;
	title: PlovanMessage;
}

export const suggestions: readonly Suggestion[] = [
	{
		id: "objects",
		emoji: "🧸",
		title: plovanMessage(
			"ui:treasured_objects_b80bb01119",
			"Treasured objects",
		),
	},
	{
		id: "smells",
		emoji: "🕯️",
		title: plovanMessage("ui:soothing_smells_8f22689965", "Soothing smells"),
	},
	{
		id: "places",
		emoji: "🌸",
		title: plovanMessage("ui:relaxing_places_0c5f93458e", "Relaxing places"),
	},
	{
		id: "people",
		emoji: "💞",
		title: plovanMessage(
			"ui:people_i_care_about_903244e15e",
			"People I care about",
		),
	},
	{
		id: "animals",
		emoji: "🐱",
		title: plovanMessage("ui:animals_and_pets_9407450a94", "Animals and pets"),
	},
	{
		id: "books",
		emoji: "📖",
		title: plovanMessage("ui:meaningful_reads_645aaa4b6f", "Meaningful reads"),
	},
	{
		id: "games",
		emoji: "🏓",
		title: plovanMessage(
			"ui:games_that_bring_joy_01ef91850f",
			"Games that bring joy",
		),
	},
	{
		id: "quotes",
		emoji: "💌",
		title: plovanMessage(
			"ui:powerful_quotes_verses_4290508c65",
			"Powerful quotes & verses",
		),
	},
	{
		id: "songs",
		emoji: "🎵",
		title: plovanMessage("ui:favorite_songs_22c7cc710a", "Favorite songs"),
	},
	{
		id: "memories",
		emoji: "🦋",
		title: plovanMessage(
			"ui:beautiful_memories_f8f2a4abc1",
			"Beautiful memories",
		),
	},
	{
		id: "nature",
		emoji: "🌱",
		title: plovanMessage("ui:nature_c71ce8ccf3", "Nature"),
	},
	{
		id: "stories",
		emoji: "🦄",
		title: plovanMessage(
			"ui:stories_characters_dbf14d6869",
			"Stories & characters",
		),
	},
	{
		id: "flavors",
		emoji: "🍵",
		title: plovanMessage("ui:favorite_flavors_b0a07fafc4", "Favorite flavors"),
	},
	{
		id: "passions",
		emoji: "❤️‍🔥",
		title: plovanMessage("ui:my_passions_04032d53f2", "My passions"),
	},
	{
		id: "resources",
		emoji: "📚",
		title: plovanMessage(
			"ui:helpful_resources_c60355f2cb",
			"Helpful resources",
		),
	},
	{
		id: "custom",
		emoji: "✏️",
		title: plovanMessage("ui:custom_b497c0b77d", "Custom..."),
	},
];

function changeBox(change: (box: HopeBoxItem[]) => HopeBoxItem[]) {
	const { hopeBox, set } = useWellnessStore.getState();
	set({ hopeBox: change(hopeBox) });
}

export function addEntry({ id, emoji, title }: Suggestion): void {
	const entry = {
		id: id === "custom" ? randomUuid() : id,
		title: renderPlovanMessage(title),
		emoji,
		body: "",
	};
	changeBox((box) =>
		box.some((it) => it.id === entry.id) ? box : [...box, entry],
	);
}

/** An entry that was deleted meanwhile stays deleted. */
export function saveEntry(entry: HopeBoxItem): void {
	changeBox((box) => box.map((it) => (it.id === entry.id ? entry : it)));
}

export function deleteEntry(id: string): void {
	changeBox((box) => box.filter((it) => it.id !== id));
}

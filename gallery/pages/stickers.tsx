/*
 * Shows every sticker of the enum at one size, then the mood faces in the order of their array.
 */
import { StickerId } from "#/data/ids";
import { moodIcons } from "#/ui/pictures/moodIcons";
import { Sticker } from "#/ui/stickers/Sticker";
import { Row, Shelf } from "../shelf";

/**
 * The values of a numeric enum hold its names too; only the numbers are ids that Sticker can take.
 */
const ids = Object.values(StickerId).filter((id) => typeof id === "number");

export default function Stickers() {
	return (
		<>
			<Shelf name="Sticker">
				<Row>
					{ids.map((id) => (
						<Sticker key={id} id={id} size={80} />
					))}
				</Row>
			</Shelf>
			<Shelf name="moodIcons" note="From the unhappiest to the happiest.">
				<Row>
					{moodIcons.map((Face, mood) => (
						// biome-ignore lint/suspicious/noArrayIndexKey: the mood is the index
						<Face key={mood} width={40} height={40} />
					))}
				</Row>
			</Shelf>
		</>
	);
}

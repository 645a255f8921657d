/*
 * Plays move animations and floating words on demand. The buttons come from the animations whose
 * sheet is packaged, and a press stores the chosen id with a new round number, which remounts both
 * screens and so plays everything again.
 */
import { useState } from "react";
import { MoveAnimation } from "#/components/move/MoveAnimation";
import { packagedSheets } from "#/components/move/packagedSheets";
import { WordAnimation } from "#/components/move/WordAnimation";
import { SkillAnimationId } from "#/game/battle/animationIds";
import { skillAnimInfoMap } from "#/game/battle/animations";
import { MyButton } from "#/ui/buttons/MyButton";
import { Row, Screen, Shelf, say } from "../shelf";

/**
 * Enum values include the names, so the first filter keeps the numbers. The second looks for the
 * sheet's name among the keys of packagedSheets; every numeric id therefore needs an entry in
 * skillAnimInfoMap, or reading its source would throw while the module loads.
 */
const drawn = Object.values(SkillAnimationId)
	.filter((id) => typeof id === "number")
	.filter((id) => skillAnimInfoMap[id].source in packagedSheets);

export default function Moves() {
	// The round grows with each press, so pressing the same name twice still changes the keys;
	// with the id alone, the second press would change nothing on screen.
	const [{ animId, round }, setPlay] = useState({
		animId: SkillAnimationId.MoltenFury,
		round: 0,
	});
	// The two screens are siblings, so their keys carry different prefixes to stay distinct within
	// the same round.
	return (
		<Shelf name="MoveAnimation, WordAnimation" note="Press a name to play it">
			<Screen key={`sheet ${round}`} height={320}>
				<MoveAnimation animId={animId} />
			</Screen>
			<Screen key={`words ${round}`} height={200} color="#7FA79B">
				<WordAnimation
					text="Vivid Memories"
					isPassive
					textSize={14}
					fillColor="#fff"
					tagColor="#292A2E"
					tagBorderColor="#fff"
				/>
				<WordAnimation
					text="Dragon Breath"
					textSize={16}
					fillColor="#fff"
					tagColor="#C33737"
					pulse
					pulseColor="#F14E4E"
				/>
				<WordAnimation
					text={say("Strength+", "Stärke+", "ちからアップ")}
					fillColor="#4EFBC0"
					borderColor="#008A6C"
					down={45}
					pulse
				/>
				<WordAnimation text="Crit!" fillColor="#fff" textSize={24} down={90} />
			</Screen>
			<Row>
				{drawn.map((id) => (
					<MyButton
						key={id}
						onPress={() => setPlay({ animId: id, round: round + 1 })}
					>
						{SkillAnimationId[id]}
					</MyButton>
				))}
			</Row>
		</Shelf>
	);
}

import { Overlay } from "#/components/journal/Overlay";
import { MoodFaces } from "#/components/wellness/MoodFaces";
import { plovanText } from "#/i18n";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";

export function MoodModal(props: {
	isVisible: boolean;
	onClose: () => void;
	onMood: (score: number) => void;
}) {
	if (!props.isVisible) return null;
	return (
		<Overlay onClose={props.onClose}>
			<AppearanceAnimation style={tw("w-full max-w-sm self-center px-3")}>
				<Card style={tw("gap-3 px-2")}>
					<MyText fs={18} role="heading" style={tw("text-center")}>
						{plovanText("ui:i_felt_6775110219", "I felt...")}
					</MyText>
					<MoodFaces
						faceStyle={tw("rounded-2xl")}
						onMood={(score) => {
							tapFeedback({ key: "success" });
							props.onMood(score);
						}}
					/>
				</Card>
			</AppearanceAnimation>
		</Overlay>
	);
}

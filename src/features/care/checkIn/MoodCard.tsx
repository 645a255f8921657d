import { MoodFaces } from "#/components/wellness/MoodFaces";
import { plovanText } from "#/i18n";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";

export function MoodCard({ onMood }: { onMood: (score: number) => void }) {
	return (
		<AppearanceAnimation style={{ maxWidth: 350, width: "100%" }}>
			<Card style={tw("gap-3 px-2")}>
				<MyText fs={16} role="heading" style={tw("text-center")}>
					{plovanText("ui:i_m_feeling_e2ae75d1a7", "I'm feeling...")}
				</MyText>
				<MoodFaces onMood={onMood} faceStyle={tw("rounded-full")} />
			</Card>
		</AppearanceAnimation>
	);
}

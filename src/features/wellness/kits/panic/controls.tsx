import { StyleSheet } from "react-native";
import { plovanText } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon, type IconName } from "#/ui/icons/Icon";
import { Card } from "#/ui/layout/Card";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { heartColor, smDarkColor } from "#/ui/theme";

interface AudioProps {
	isAudioOn: boolean;
	onToggleAudio: () => void;
}

export function AudioSwitch({ isAudioOn, onToggleAudio }: AudioProps) {
	return (
		<Touchable
			reach={6}
			onPress={onToggleAudio}
			style={[
				styles.pill,
				{ backgroundColor: isAudioOn ? smDarkColor : heartColor },
			]}
		>
			<Icon
				name={isAudioOn ? "volume-high" : "volume-off"}
				size={20}
				color="#fff"
			/>
			<MyText white fs={14}>
				{isAudioOn
					? plovanText("ui:audio_on_d2443a0d38", "Audio on")
					: plovanText("ui:audio_off_fe484da113", "Audio off")}
			</MyText>
		</Touchable>
	);
}

function Control(props: {
	icon: IconName;
	text: string;
	onPress?: () => void;
}) {
	return (
		<Touchable
			disabled={!props.onPress}
			onPress={props.onPress}
			style={styles.control}
		>
			<Icon
				name={props.icon}
				size={36}
				style={!props.onPress && styles.dimmed}
			/>
			<MyLabel fs={12}>{props.text}</MyLabel>
		</Touchable>
	);
}

/** Without `onBack` there is no earlier line. */
export function LineControls(
	props: AudioProps & { onBack?: () => void; onNext: () => void },
) {
	return (
		<Card noPadding style={styles.card}>
			<Control
				icon="rewind"
				text={plovanText("ui:back_639807a2e0", "BACK")}
				onPress={props.onBack}
			/>
			<Control
				icon={props.isAudioOn ? "pause" : "play"}
				text={
					props.isAudioOn
						? plovanText("ui:pause_ca6456daec", "PAUSE")
						: plovanText("ui:play_f53a7ab988", "PLAY")
				}
				onPress={props.onToggleAudio}
			/>
			<Control
				icon="fast-forward"
				text={plovanText("ui:next_7a66eabf63", "NEXT")}
				onPress={props.onNext}
			/>
		</Card>
	);
}

const styles = StyleSheet.create({
	pill: {
		alignItems: "center",
		alignSelf: "center",
		borderRadius: 20,
		flexDirection: "row",
		gap: 6,
		marginTop: 24,
		paddingHorizontal: 16,
		paddingVertical: 6,
	},
	card: { flexDirection: "row", marginHorizontal: 24 },
	control: { alignItems: "center", flex: 1, paddingVertical: 14 },
	dimmed: { opacity: 0.3 },
});

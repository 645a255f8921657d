import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect } from "react";
import { AppState, StyleSheet } from "react-native";
import { takeAudioBackFromVideo } from "./audioSession";

/** Fills its parent with a silent loop. Without a frame to show it is see-through. */
export function LoopingVideo({ uri }: { uri: string }) {
	const player = useVideoPlayer({ uri, useCaching: true }, (player) => {
		player.audioMixingMode = "mixWithOthers";
		player.keepScreenOnWhilePlaying = false;
		player.loop = true;
		player.muted = true;
		player.volume = 0;
		player.play();
	});
	useEffect(() => {
		// The system pauses a player in the background, and never starts it again.
		const watch = AppState.addEventListener("change", (state) => {
			if (state === "active") player.play();
		});
		return () => watch.remove();
	}, [player]);
	useEffect(() => {
		takeAudioBackFromVideo();
		const watch = player.addListener("playingChange", takeAudioBackFromVideo);
		return () => {
			watch.remove();
			takeAudioBackFromVideo();
		};
	}, [player]);
	return (
		<VideoView
			player={player}
			contentFit="cover"
			nativeControls={false}
			fullscreenOptions={{ enable: false }}
			allowsPictureInPicture={false}
			allowsVideoFrameAnalysis={false}
			// Android's default surface is black at first, and can't be faded, turned or clipped.
			surfaceType="textureView"
			useExoShutter={false}
			style={StyleSheet.absoluteFill}
		/>
	);
}

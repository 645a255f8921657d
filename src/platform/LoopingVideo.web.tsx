export function LoopingVideo({ uri }: { uri: string }) {
	return (
		<video
			src={uri}
			autoPlay
			loop
			muted
			playsInline
			disablePictureInPicture
			style={{
				height: "100%",
				objectFit: "cover",
				position: "absolute",
				width: "100%",
			}}
		/>
	);
}

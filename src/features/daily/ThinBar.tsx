/*
 * Draws a borderless ProgressBar, at most as wide as its parent, in the caller's colours; percent
 * is passed on unclamped as its width.
 */
import { ProgressBar } from "#/ui/layout/ProgressBar";

export function ThinBar({
	label,
	percent,
	color,
	height = 6,
	trackColor = "rgba(0, 0, 0, 0.4)",
}: {
	label: string;
	percent: number;
	color: string;
	height?: number;
	trackColor?: string;
}) {
	return (
		<ProgressBar
			label={label}
			width={percent}
			height={height}
			style={{ backgroundColor: trackColor, borderWidth: 0, maxWidth: "100%" }}
			progressStyle={{ backgroundColor: color }}
		/>
	);
}

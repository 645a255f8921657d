import { AppearanceAnimation } from "#/ui/motion/entrance";
import { SpeechBox } from "#/ui/text/SpeechBox";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";

/** A white speech box on any page, with room for its point. */
export function Speech(props: { children: string; delay?: number }) {
	return (
		<ThemeProvider theme={lightTheme}>
			<AppearanceAnimation
				delay={props.delay}
				style={tw("w-full items-center mb-4")}
			>
				<SpeechBox>{props.children}</SpeechBox>
			</AppearanceAnimation>
		</ThemeProvider>
	);
}

export * from "./ActionButton";
export * from "./badges";
export * from "./Card";
export * from "./containers";
export * from "./currency";
export * from "./effects";
export * from "./entrance";
export * from "./fonts";
export * from "./formats";
export * from "./GlowRing";
export * from "./Input";
export * from "./icons/Icon";
export * from "./layout";
export * from "./MyButton";
export * from "./MyTabBar";
export * from "./PetSprite";
export * from "./Pointer";
export * from "./ProgressBar";
export * from "./ReText";
export {
	CloseMainMenuButton,
	type CloseMainMenuButtonProps,
	DoneButton,
	type DoneButtonProps,
	LeftArrow,
	type LeftArrowProps,
} from "./roundButtons";
export * from "./SelfCarePromptCard";
export * from "./SettingsCell";
export * from "./SideList";
export * from "./StrokeText";
export * from "./Swiper";
export { type SoundKey, soundKeys } from "./sound/soundFiles";
export * from "./sound/sounds";
export * from "./sound/switches";
export * from "./sound/tapFeedback";
export * from "./Toggle";
export * from "./Touchable";
export * from "./Typewriter";
export * from "./tags";
export * from "./text";
export * from "./theme";
export * from "./tw";
export * from "./WaveBox";
export * from "./wrappers";

import caveat from "@expo-google-fonts/caveat/400Regular/Caveat_400Regular.ttf";
import courier from "@expo-google-fonts/courier-prime/400Regular/CourierPrime_400Regular.ttf";
import dancingScript from "@expo-google-fonts/dancing-script/400Regular/DancingScript_400Regular.ttf";
import eduVic from "@expo-google-fonts/edu-vic-wa-nt-beginner/EduVICWANTBeginner_400Regular.ttf";
import lora from "@expo-google-fonts/lora/400Regular/Lora_400Regular.ttf";
import nanumPen from "@expo-google-fonts/nanum-pen-script/400Regular/NanumPenScript_400Regular.ttf";
import cousine from "../../../../assets/fonts/Cousine-Regular.ttf";
import itim from "../../../../assets/fonts/Itim-Regular.ttf";
import patrickHand from "../../../../assets/fonts/PatrickHand-Regular.ttf";
import { FontId } from "./fonts";

// The files themselves: a package's index would bring all its weights along.
export const letteringFiles: Record<FontId, number> = {
	[FontId.NanumPen]: nanumPen,
	[FontId.EduVic]: eduVic,
	[FontId.Caveat]: caveat,
	[FontId.Courier]: courier,
	[FontId.Lora]: lora,
};

/** These take the place of letterings that lack half of the Vietnamese letters. */
export const vietnameseFiles: Partial<Record<FontId, number>> = {
	[FontId.NanumPen]: itim,
	[FontId.EduVic]: patrickHand,
	[FontId.Caveat]: dancingScript,
	[FontId.Courier]: cousine,
};

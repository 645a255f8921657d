import { Image, type ImageStyle, type StyleProp } from "react-native";
import type { SkillId } from "#/data/skillIds";
import { getSkillPicture } from "#/ui/pictures/moveImages";

/** A move's square picture; it fills its parent unless the style gives a size. */
export function MoveThumbnail(props: {
	skillId: SkillId;
	style?: StyleProp<ImageStyle>;
}) {
	return (
		<Image
			source={getSkillPicture(props.skillId)}
			fadeDuration={0}
			style={[{ height: "100%", width: "100%" }, props.style]}
		/>
	);
}

import type { TextStyle } from "react-native";
import { plovanText } from "#/i18n";
import { Input, type InputProps } from "#/ui/forms/Input";

/** A field of many lines grows by itself on phones; a browser has to be told. */
export const growsWithText = { fieldSizing: "content" } as TextStyle;

/** Room to write in, which grows with the writing. */
export function WritingField({
	minHeight,
	placeholder = plovanText("ui:write_here_c652430dfa", "Write here"),
	...rest
}: InputProps & { minHeight: number }) {
	return (
		<Input
			multiline
			noBottomMargin
			scrollEnabled={false}
			aria-label={placeholder}
			placeholder={placeholder}
			{...rest}
			style={[
				growsWithText,
				{
					borderRadius: 16,
					minHeight,
					paddingVertical: 12,
					textAlignVertical: "top",
				},
			]}
		/>
	);
}

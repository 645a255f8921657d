import { plovanText } from "#/i18n";
import { growsWithText } from "#/ui/forms/growsWithText";
import { Input, type InputProps } from "#/ui/forms/Input";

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

import { plovanText } from "#/i18n";
import { MyText } from "../text/MyText";

/** Keeps small white words readable over any colour. */
export const onAnyColor = {
	backgroundColor: "rgba(40, 30, 70, 0.6)",
	borderRadius: 10,
	overflow: "hidden",
	paddingHorizontal: 10,
} as const;

/** What a shared picture says of its origin. */
export const Signature = () => (
	<MyText white fs={10} style={[onAnyColor, { marginTop: 12 }]}>
		{plovanText("ui:created_with_nimbrel_127e629956", "Created with Nimbrel")}
	</MyText>
);

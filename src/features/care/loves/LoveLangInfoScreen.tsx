import { plovanText, plovanTextList, renderPlovanMessage } from "#/i18n";
import { Card } from "#/ui/layout/Card";
import { MaybeScroll } from "#/ui/layout/MaybeScroll";
import { ModalWrapper } from "#/ui/layout/ModalWrapper";
import { useRouteParams } from "#/ui/navigation/navigation";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { bodyColor } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { LoveLangIcon } from "../LoveLangIcon";
import { loveLangCreatorNote, loveLangInfo } from "./loveLangInfo";

export function LoveLangInfoScreen() {
	const { loveLang } = useRouteParams("LoveLangInfo");
	const { title, description } = loveLangInfo[loveLang];
	const name = renderPlovanMessage(title);
	return (
		<ModalWrapper title={name}>
			<MaybeScroll
				contentContainerStyle={[tw("items-center px-5 pt-5"), { gap: 20 }]}
			>
				<LoveLangIcon
					loveLang={loveLang}
					width={100}
					height={100}
					fill={bodyColor}
				/>
				<MyText fs={18} style={tw("text-center max-w-sm")}>
					{plovanText(
						"ui:is_this_pet_s_main_d103fed155",
						"{{value1}} is this pet's main love language.",
						{ value1: name },
					)}
				</MyText>
				<MyText fs={15} secondary style={tw("text-center max-w-sm")}>
					{renderPlovanMessage(description)}
				</MyText>
				<Card style={tw("gap-3 max-w-sm")}>
					<MyLabel>
						{plovanText("ui:creator_s_note_f1fd637eff", "CREATOR'S NOTE")}
					</MyLabel>
					{plovanTextList(loveLangCreatorNote).map((paragraph) => (
						<MyText key={paragraph} fs={13}>
							{paragraph}
						</MyText>
					))}
				</Card>
			</MaybeScroll>
		</ModalWrapper>
	);
}

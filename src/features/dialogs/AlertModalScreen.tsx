/*
 * Shows one short message over the screen that opened it: a picture, then a title and a
 * description, both optional. The route's params go whole to the icon picker, so one object
 * decides both picture and words. Closing is left to the scrim and the hint, which both go back.
 */
import { View } from "react-native";
import { renderPlovanMessage } from "#/i18n";
import { type RouteParams, useRouteParams } from "#/ui/navigation/navigation";
import { BattleStatIcon } from "#/ui/pictures/BattleStatIcon";
import { ElementStone } from "#/ui/pictures/ElementStone";
import { NamedEffectIcon } from "#/ui/pictures/NamedEffectIcon";
import { ItemSprite } from "#/ui/sprites/ItemSprite";
import { MyText } from "#/ui/text/MyText";
import { InfoPicture } from "./InfoPicture";
import { DismissHint, IconCard, Scrim } from "./ModalFrame";

export type AlertModalParams = RouteParams["AlertModal"];

function AlertIcon({ itemId, namedEffectId, element, stat }: AlertModalParams) {
	const size = { height: 100, width: 100 };
	// The first param that matches wins, in the order item, effect, element, stat. Item and
	// element are compared with undefined, so a falsy id would still get its picture.
	if (itemId !== undefined)
		return <ItemSprite itemId={itemId} frameSize={100} />;
	if (namedEffectId) {
		return <NamedEffectIcon battleEffectId={namedEffectId} {...size} />;
	}
	if (element !== undefined) {
		return (
			<View style={{ marginBottom: 24 }}>
				<ElementStone element={element} {...size} />
			</View>
		);
	}
	if (stat) return <BattleStatIcon stat={stat} {...size} />;
	return <InfoPicture />;
}

/** Explains a term, an effect or a refusal. */
export function AlertModalScreen() {
	// A route opened without params becomes an empty object, so the card still draws, with only
	// the default picture.
	const params = useRouteParams("AlertModal") ?? {};
	const { title, desc } = params;
	return (
		<Scrim darkness={0.7}>
			<IconCard icon={<AlertIcon {...params} />}>
				{title && (
					<MyText style={{ textAlign: "center" }}>
						{renderPlovanMessage(title)}
					</MyText>
				)}
				{desc && (
					<MyText
						secondary
						fs={13}
						style={{ marginTop: title ? 8 : 0, textAlign: "center" }}
					>
						{renderPlovanMessage(desc)}
					</MyText>
				)}
			</IconCard>
			<DismissHint delay={500} />
		</Scrim>
	);
}

import { useState } from "react";
import { Text, View } from "react-native";
import {
	type ActivePetProps,
	withActivePet,
} from "#/components/pet/withActivePet";
import { alertNotEnoughSm } from "#/game/money/notEnough";
import { pay } from "#/game/money/paying";
import { PlovanRichText, renderPlovanMessage } from "#/i18n";
import { choose } from "#/lib/random";
import { useMainStore } from "#/state/main";
import { MyButton } from "#/ui/buttons/MyButton";
import { SmText } from "#/ui/currency";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { choosePlovanText } from "../../choosePlovanText";
import { ServiceItemPicture } from "../../serviceItemToIcon";
import { AskingPage } from "../AskingPage";
import {
	type ServiceRequest,
	serviceDeclineLines,
	serviceRequests,
} from "./serviceRequests";

/** An amount that follows a word. */
function Amount({ sm }: { sm: number }) {
	return (
		<Text>
			{" "}
			<SmText fs={14} sm={sm} />
		</Text>
	);
}

function ServicePet({ pet }: ActivePetProps) {
	const navigation = useNavigation();
	const sm = useMainStore((main) => main.sm);
	const { ask, giftAction, item, response, cost } = choose(
		serviceRequests,
		pet.id,
	) as ServiceRequest;
	const [declineLine] = useState(() => choosePlovanText(serviceDeclineLines));
	const isShort = sm < cost;

	const help = usePressOnce(() => {
		if (!pay({ sm: cost })) {
			alertNotEnoughSm();
			return false;
		}
		playSound("success");
		navigation.navigate("KeepPetDecision", {
			petId: pet.id,
			textMessage: response,
			textQuoted: true,
			serviceItem: item,
		});
	});

	return (
		<AskingPage pet={pet} says={renderPlovanMessage(ask)}>
			<FadeIn
				delay={100}
				style={[tw("flex-row items-center justify-center gap-3")]}
			>
				<ServiceItemPicture item={item} size={100} />
				<Card flat noPadding style={[tw("px-3 py-1"), { flexShrink: 1 }]}>
					<MyText fs={14}>
						<PlovanRichText
							i18nKey="you_have_0_45eec744d4"
							defaults="You have<0/>."
							components={[<Amount key="sm" sm={sm} />]}
						/>
					</MyText>
				</Card>
			</FadeIn>
			<AppearanceAnimation delay={300}>
				<View style={{ opacity: isShort ? 0.2 : 1 }}>
					<MyButton disabled={isShort} onPress={help}>
						{renderPlovanMessage(giftAction)}
						<Amount sm={cost} />
					</MyButton>
				</View>
			</AppearanceAnimation>
			<AppearanceAnimation delay={500}>
				<MyButton color="secondary" onPress={() => navigation.popToTop()}>
					{declineLine()}
				</MyButton>
			</AppearanceAnimation>
		</AskingPage>
	);
}

/** A visitor tells of a small need, which a little skev matter can meet. */
export const ServicePetScreen = withActivePet(ServicePet);

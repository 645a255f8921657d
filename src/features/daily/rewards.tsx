import type { ReactNode } from "react";
import type { ItemId } from "#/data/itemIds";
import { itemsById } from "#/data/items";
import { formatPlovanNumber, getItemDisplay, plovanText } from "#/i18n";
import { SmIcon, ZoltGemIcon } from "#/ui/currency";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { ItemSprite } from "#/ui/sprites/ItemSprite";
import { MyText } from "#/ui/text/MyText";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";

/** What a quest milestone or an event day gives: an item, zolt gems or skev matter. */
export interface Reward {
	sm?: number;
	zg?: number;
	itemId?: ItemId;
	quantity?: number;
}

export function rewardName({ itemId, zg }: Reward): string {
	if (itemId) return getItemDisplay(itemsById[itemId]).name;
	return zg
		? plovanText("ui:zolt_gems_f94239a24b", "zolt gems")
		: plovanText("ui:skev_matter_d78ec500e6", "skev matter");
}

export const rewardAmount = ({ quantity, zg, sm }: Reward) =>
	quantity ?? zg ?? sm ?? 1;

/** For screen readers, where only the picture shows. */
export const describeReward = (reward: Reward) =>
	`${formatPlovanNumber(rewardAmount(reward))} ${rewardName(reward)}`;

export function RewardPicture({
	reward,
	size,
}: {
	reward: Reward;
	size: number;
}) {
	if (reward.itemId)
		return <ItemSprite itemId={reward.itemId} frameSize={size} />;
	if (reward.zg) return <ZoltGemIcon size={size} />;
	return <SmIcon width={size} height={size} />;
}

/** The number before a reward's name. It brings the blank, since a span takes no margin on phones. */
export function Amount({ children }: { children?: ReactNode }) {
	return <MyText fs={20}>{children} </MyText>;
}

/** A white card that comes in after `delay`: the reward's picture, then its text. */
export function RewardRow(props: {
	reward: Reward;
	pictureSize: number;
	delay: number;
	children: ReactNode;
}) {
	return (
		<AppearanceAnimation
			delay={props.delay}
			style={{ maxWidth: 350, width: "100%" }}
		>
			<ThemeProvider theme={lightTheme}>
				<Card style={tw("flex-row items-center gap-3")}>
					<RewardPicture reward={props.reward} size={props.pictureSize} />
					<MyText fs={14} style={tw("flex-1")}>
						{props.children}
					</MyText>
				</Card>
			</ThemeProvider>
		</AppearanceAnimation>
	);
}

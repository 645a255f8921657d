import { View } from "react-native";
import { Rarity } from "#/data/elements";
import type { Item } from "#/data/items";
import { formatPlovanNumber, getRarityName, plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { useMainStore } from "#/state/main";
import { CurrencyDisplay, SmText, ZgText } from "#/ui/currency";
import { MyText } from "#/ui/text/MyText";
import { heartColor } from "#/ui/theme";
import { tw } from "#/ui/tw";

export const rarityLabel = (rarity: Rarity) =>
	rarity === Rarity.vip
		? plovanText("ui:vip_986e289073", "VIP")
		: getRarityName(rarity);

export const alertTooLittleSm = () =>
	showAlert(
		plovanText(
			"ui:you_don_t_have_enough_7f0096a591",
			"You don't have enough skev matter.",
		),
	);

export function Balances() {
	const sm = useMainStore((state) => state.sm);
	const zg = useMainStore((state) => state.zg);
	return (
		<View style={tw("flex-row justify-center gap-3 py-2")}>
			<CurrencyDisplay n={sm} />
			<CurrencyDisplay n={zg} zg />
		</View>
	);
}

export function StockLine({
	remaining,
	fs,
}: {
	remaining: number;
	fs: number;
}) {
	return (
		<MyText fs={fs} tone={remaining > 0 ? "#000" : heartColor}>
			{plovanText("ui:in_stock_1e66b61b1d", "{{value1}} in stock", {
				value1: formatPlovanNumber(Math.max(remaining, 0)),
			})}
		</MyText>
	);
}

/** A good with a price in gems costs only those. */
export function Price(props: { item: Item; sm: number; fs: number }) {
	const { item, sm, fs } = props;
	return item.zoltCost ? (
		<ZgText zg={item.zoltCost} fs={fs} />
	) : (
		<SmText sm={sm} fs={fs} />
	);
}

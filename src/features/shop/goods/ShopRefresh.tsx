import { useReducer, useRef } from "react";
import { StyleSheet } from "react-native";
import { PlovanRichText, plovanText } from "#/i18n";
import { ONE_MINUTE } from "#/lib/time";
import { useShopStore } from "#/state/shop";
import { Touchable } from "#/ui/buttons/Touchable";
import { SmText } from "#/ui/currency";
import { useInterval } from "#/ui/hooks/timers";
import { Icon } from "#/ui/icons/Icon";
import { MyText } from "#/ui/text/MyText";
import { lightTheme } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { alertTooLittleSm } from "./goodTexts";
import { refreshPriceOf, refreshStock } from "./stock";

const BETWEEN_REFRESHES_MS = 500;

export function ShopRefresh() {
	const price = useShopStore(refreshPriceOf);
	// A price lapses with time alone.
	const [, redraw] = useReducer((count: number) => count + 1, 0);
	useInterval(redraw, price > 0 ? ONE_MINUTE : null);

	// The second tap of a double one would pay, and the first was free.
	const nextAt = useRef(0);
	function refresh() {
		if (performance.now() < nextAt.current) return;
		nextAt.current = performance.now() + BETWEEN_REFRESHES_MS;
		if (!refreshStock()) alertTooLittleSm();
	}
	return (
		<Touchable
			onPress={refresh}
			style={[
				tw("flex-row items-center self-center rounded-full shadow"),
				styles.pill,
			]}
		>
			<Icon name="refresh" size={20} color={lightTheme.textColor} />
			<MyText fs={14}>
				{price === 0 ? (
					plovanText("ui:free_shop_refresh_93074af4ab", "free shop refresh")
				) : (
					<PlovanRichText
						i18nKey="0_shop_refresh_cfcc02878e"
						defaults="<0/> shop refresh"
						components={[<SmText key="price" sm={price} fs={14} />]}
					/>
				)}
			</MyText>
		</Touchable>
	);
}

const styles = StyleSheet.create({
	pill: {
		backgroundColor: lightTheme.chipBg,
		gap: 6,
		marginVertical: 9,
		minHeight: 44,
		paddingHorizontal: 18,
	},
});

import { StyleSheet, View } from "react-native";
import { plovanText } from "#/i18n";
import { bookShopUrl } from "#/platform/buildSettings";
import { maybeOpenUrl } from "#/platform/links";
import { useGeneralStore } from "#/state/general";
import { Touchable } from "#/ui/buttons/Touchable";
import { readableTone } from "#/ui/contrast";
import { Icon } from "#/ui/icons/Icon";
import { darkEdge, MyText } from "#/ui/text/MyText";
import { spiritColor } from "#/ui/theme";
import { tw } from "#/ui/tw";

const hideForGood = () =>
	useGeneralStore
		.getState()
		.set(({ hideBanner }) => ({ hideBanner: { ...hideBanner, book: true } }));

/** Leads to where the book is sold. */
export function PlushieBanner() {
	return (
		<View style={styles.strip}>
			<Touchable
				label={plovanText("ui:hide_this_banner_bc1c62c7d0", "Hide this banner")}
				onPress={hideForGood}
				style={tw("justify-center px-3")}
			>
				<Icon name="close" size={22} color="#fff" />
			</Touchable>
			<Touchable
				role="link"
				onPress={() => void maybeOpenUrl(bookShopUrl)}
				style={[tw("flex-1 flex-row items-center pr-2 py-1"), { gap: 8 }]}
			>
				<Icon name="book-open-page-variant" size={26} color="#fff" />
				<MyText white fs={18} style={[darkEdge, { flex: 1, lineHeight: 22.5 }]}>
					{plovanText(
						"ui:nimbrel_lorrim_is_now_available_f7af097a08",
						"Nimbrel Lorrim is now available!",
					)}
				</MyText>
				<Icon name="chevron-right" size={26} color="#fff" />
			</Touchable>
		</View>
	);
}

const styles = StyleSheet.create({
	strip: {
		backgroundColor: readableTone("#fff", spiritColor),
		flexDirection: "row",
		marginBottom: 6,
		minHeight: 56,
	},
});

import {
	Image,
	type ImageStyle,
	type StyleProp,
	View,
	type ViewStyle,
} from "react-native";
import { Rarity } from "#/data/elements";
import { formatPlovanNumber, plovanPlural, plovanText } from "#/i18n";
import smRock from "../../assets/imgs/SmRock.png";
import zoltGem from "../../assets/imgs/ZGIcon.png";
import { Surface } from "./layout/Surface";
import { MyText, type MyTextProps } from "./text/MyText";
import {
	bodyColor,
	egoColor,
	heartColor,
	primaryColors,
	skevTheme,
	smColor,
	zoltColor,
	zoltSecondaryColor,
} from "./theme";
import { tw } from "./tw";

export const rarityToColor: Record<Rarity, string> = {
	[Rarity.starter]: "#A9BEE7",
	[Rarity.common]: "#A5A0D1",
	[Rarity.uncommon]: "#6EA0C2",
	[Rarity.rare]: bodyColor,
	[Rarity.epic]: "#8D9EFF",
	[Rarity.legendary]: egoColor,
	[Rarity.corrupted]: heartColor,
	[Rarity.vip]: zoltColor,
	[Rarity.event]: zoltSecondaryColor,
	[Rarity.basic]: "#A9BEE7",
	[Rarity.unique]: "#000089",
};

/** A rock of skev matter. */
export function SmIcon(props: {
	width?: number;
	height?: number;
	style?: StyleProp<ImageStyle>;
}) {
	const { width = 24, height = 24, style } = props;
	return <Image source={smRock} style={[{ width, height }, style]} />;
}

export function ZoltGemIcon({ size = 20 }: { size?: number }) {
	return <Image source={zoltGem} style={{ width: size, height: size }} />;
}

/** The currency's own colour, in the tone that can be read where it stands. */
export const AmountText = ({ zg, ...rest }: MyTextProps & { zg?: boolean }) => (
	<MyText tone={zg ? zoltSecondaryColor : smColor} {...rest} />
);

const smAmount = (sm: number) =>
	plovanText("ui:sm_d3d068b41f", "{{value1}}sm", {
		value1: formatPlovanNumber(sm),
	});

/** For screen readers: only the picture beside an amount tells that it is in gems. */
const gemAmount = (zg: number) =>
	plovanPlural(
		"ui:gems_c7b763235d_count",
		"{{count}} gem",
		"{{count}} gems",
		zg,
	);

/** An amount of skev matter inside a text. */
export function SmText({ sm, ...rest }: MyTextProps & { sm: number }) {
	return <AmountText {...rest}>{smAmount(sm)}</AmountText>;
}

/** An amount of zolt gems inside a text or on a button. */
export function ZgText({
	zg,
	containerStyle,
	style,
	...rest
}: MyTextProps & { zg?: number; containerStyle?: StyleProp<ViewStyle> }) {
	return (
		<View style={[tw("flex-row items-center"), { gap: 3 }, containerStyle]}>
			<AmountText
				aria-label={zg === undefined ? undefined : gemAmount(zg)}
				{...rest}
				zg
				style={[{ lineHeight: 24 }, style]}
			>
				{zg === undefined ? "" : formatPlovanNumber(zg)}
			</AmountText>
			<ZoltGemIcon />
		</View>
	);
}

/** How much the player has of a currency. */
export function CurrencyDisplay(props: {
	n: number;
	/** Zolt gems instead of skev matter. */
	zg?: boolean;
	dark?: boolean;
	isSkevTheme?: boolean;
	big?: boolean;
}) {
	const { n, zg, dark, isSkevTheme, big } = props;
	return (
		<View style={tw("flex-row items-center self-start")}>
			<View style={{ zIndex: 1 }}>
				{zg ? <ZoltGemIcon size={32} /> : <SmIcon width={32} height={32} />}
			</View>
			<Surface
				style={[
					// Kept lower than the picture, which hides its square end.
					tw(big ? "py-0" : "py-0.5"),
					{
						backgroundColor: dark
							? primaryColors[900]
							: isSkevTheme
								? skevTheme.pageBg
								: "#e0ebe6",
						borderBottomRightRadius: 99,
						borderTopRightRadius: 99,
						marginLeft: -16,
						paddingLeft: 22,
						paddingRight: 12,
					},
				]}
			>
				<AmountText
					aria-label={zg ? gemAmount(n) : undefined}
					zg={zg}
					fs={big ? 18 : 14}
					numberOfLines={1}
				>
					{zg ? formatPlovanNumber(n) : smAmount(n)}
				</AmountText>
			</Surface>
		</View>
	);
}

import { View } from "react-native";
import Svg, { Circle, type SvgProps } from "react-native-svg";
import type { PetElement } from "#/data/elements";
import type { ItemId } from "#/data/itemIds";

// Plain discs hold the places of pictures that aren't drawn yet.
function Disc({ fill = "#AEA9A3", ...rest }: SvgProps) {
	return (
		<Svg width={24} height={24} viewBox="0 0 100 100" {...rest}>
			<Circle cx={50} cy={50} r={44} fill={fill} />
		</Svg>
	);
}

export function ItemSprite(props: { itemId: ItemId; frameSize?: number }) {
	const width = props.frameSize || "100%";
	return (
		<View style={{ aspectRatio: 1, width }}>
			<Disc width="100%" height="100%" />
		</View>
	);
}

export function ElementStone({
	element: _element,
	isDeviant: _isDeviant,
	...rest
}: SvgProps & { element?: PetElement; isDeviant?: boolean }) {
	return <Disc {...rest} />;
}

export function NamedEffectIcon({
	battleEffectId: _id,
	...rest
}: SvgProps & { battleEffectId: number }) {
	return <Disc {...rest} />;
}

export function BattleStatIcon({
	stat: _stat,
	...rest
}: SvgProps & { stat: string }) {
	return <Disc {...rest} />;
}

export const SvgLetGoIcon = Disc;

export function SvgSteam({ color, ...rest }: SvgProps & { color: string }) {
	return <Disc {...rest} fill={color} />;
}

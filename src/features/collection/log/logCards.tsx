import type { ReactNode } from "react";
import { View } from "react-native";
import type { KnownPlant } from "#/data/plants";
import { SpeciesId } from "#/data/species";
import type { Vivid } from "#/data/vivids";
import {
	formatPlovanNumber,
	getPlantName,
	getSpeciesName,
	getVividName,
} from "#/i18n";
import type { PetLogFields, VariantLog } from "#/state/petLog";
import { Touchable } from "#/ui/buttons/Touchable";
import { Surface } from "#/ui/layout/Surface";
import { useNavigation } from "#/ui/navigation/navigation";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { MyText } from "#/ui/text/MyText";
import { widthInEms } from "#/ui/text/widthInEms";
import {
	lightTheme,
	nightColor,
	primaryColors,
	useThemeContext,
	woodColor,
} from "#/ui/theme";
import { tw } from "#/ui/tw";

const MARGIN = 8;
/** Keeps the ears of a full-grown creature out of the name above its frame. */
export const INSET = 8;

/** A name over a square frame. */
export function NamedFrame(props: {
	name: string;
	side: number;
	nameColor?: string;
	borderColor?: string;
	children: ReactNode;
}) {
	const { side, nameColor, borderColor } = props;
	const isLight = useThemeContext() === lightTheme;
	const isLong = widthInEms(props.name) > 10;
	return (
		<View style={tw("items-center")}>
			{/* A second line grows upward, into the gap between the rows. */}
			<View style={{ height: 16, width: side + 10 }}>
				<MyText
					tone={nameColor}
					fs={props.name.length > 13 ? 10 : 12}
					numberOfLines={isLong ? 2 : 1}
					adjustsFontSizeToFit
					maxFontSizeMultiplier={1.1}
					style={[
						tw("absolute w-full text-center"),
						{ bottom: 2, lineHeight: isLong ? 12.5 : 16 },
					]}
				>
					{props.name}
				</MyText>
			</View>
			<Surface
				style={[
					tw("items-center justify-center rounded-2xl"),
					{
						backgroundColor: isLight ? primaryColors[200] : nightColor,
						borderColor,
						borderWidth: borderColor ? 2 : 0,
						height: side,
						width: side,
					},
				]}
			>
				{props.children}
			</Surface>
		</View>
	);
}

/** A cell of the log, `size` wide and 16 higher. Without a picture it shows its number and can't be pressed. */
function LogCard(props: {
	name: string;
	number: number;
	size: number;
	active?: boolean;
	picture?: (side: number) => ReactNode;
	onPress: () => void;
}) {
	const { name, size, picture } = props;
	const side = size - 2 * MARGIN;
	const mark = props.active ? woodColor : undefined;
	return (
		<Touchable
			disabled={!picture}
			aria-selected={props.active || undefined}
			onPress={props.onPress}
			style={{ height: size + 16, padding: MARGIN, width: size }}
		>
			<NamedFrame {...{ name, side }} nameColor={mark} borderColor={mark}>
				{picture?.(side - INSET) ?? (
					<MyText fs={30} quiet={0.4}>
						{formatPlovanNumber(props.number)}
					</MyText>
				)}
			</NamedFrame>
		</Touchable>
	);
}

const highestStage = (entries: VariantLog) =>
	Math.max(1, ...Object.values(entries).map(({ stage }) => stage));

export function PetLogCard(props: {
	speciesId: SpeciesId;
	log: PetLogFields["log"];
	size: number;
	active?: boolean;
}) {
	const { speciesId, size, active } = props;
	const navigation = useNavigation();
	const entries = props.log[speciesId];
	return (
		<LogCard
			{...{ size, active }}
			name={getSpeciesName(speciesId)}
			number={speciesId}
			picture={
				entries &&
				((side) => (
					<PetSprite
						pet={{ speciesId, stage: highestStage(entries) }}
						size={side}
					/>
				))
			}
			onPress={() => navigation.navigate("ViewPetLog", { speciesId })}
		/>
	);
}

export function PlantLogCard(props: {
	/** Its place in the list of plants, from 0. */
	idx: number;
	plantInfo: KnownPlant;
	plantLog: PetLogFields["plantLog"];
	size: number;
}) {
	const plantId = props.plantInfo.id;
	const navigation = useNavigation();
	const entries = props.plantLog[plantId];
	return (
		<LogCard
			size={props.size}
			name={getPlantName(plantId)}
			number={props.idx + 1}
			picture={
				entries &&
				((side) => (
					<PlantSprite
						plant={{ plantId, stage: highestStage(entries) }}
						frameSize={side}
					/>
				))
			}
			onPress={() => navigation.navigate("ViewPlantLog", { plantId })}
		/>
	);
}

/** Every vivid is shown on the same creature. */
export const modelIn = (variant: Vivid) => ({
	speciesId: SpeciesId.Envy,
	stage: 5,
	isVivid: true,
	variant,
});

export function VividLogCard(props: {
	vivid: Vivid;
	/** Its place in the log, from 0. */
	idx: number;
	vividLog: PetLogFields["vividLog"];
	size: number;
	active?: boolean;
}) {
	const { vivid, idx, size, active } = props;
	const navigation = useNavigation();
	return (
		<LogCard
			{...{ size, active }}
			name={getVividName(vivid)}
			number={idx + 1}
			picture={
				props.vividLog[vivid] &&
				// The model's tail reaches the edge of its picture.
				((side) => <PetSprite pet={modelIn(vivid)} size={side - INSET} />)
			}
			onPress={() => navigation.navigate("ViewVividLog", { vivid, idx })}
		/>
	);
}

/*
 * Shared parts for the log's pages: a padded scrolling body, a stone that opens an alert, and a
 * row of five stages to choose from. None of them holds state. What is picked, what is drawn and
 * what is explained come in as props, and a press either opens the AlertModal route or calls back
 * to the parent.
 */
import type { ReactNode } from "react";
import { ScrollView, View, type ViewStyle } from "react-native";
import type { PetElement } from "#/data/elements";
import {
	getElementName,
	type PlovanMessage,
	plovanMessage,
	plovanText,
} from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useNavigation } from "#/ui/navigation/navigation";
import { ElementStone } from "#/ui/pictures/ElementStone";
import { MyLabel } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";

/**
 * The spread hands both bounces and the children to the ScrollView. The bottom padding comes from
 * a hook, so it must stay on a path that runs at each render.
 */
export function PageBody(props: { bounces?: boolean; children: ReactNode }) {
	return (
		<ScrollView
			{...props}
			showsVerticalScrollIndicator={false}
			contentContainerStyle={[tw("items-center px-4"), useBottomListPadding()]}
		/>
	);
}

/** A stone that explains itself. Without an element it is the skev ball. */
export function ElementButton(props: {
	element: PetElement | undefined;
	explanation: PlovanMessage;
}) {
	const { element } = props;
	const navigation = useNavigation();
	return (
		<Touchable
			reach={8}
			style={[tw("items-center"), { gap: 2, minWidth: 48 }]}
			onPress={() =>
				navigation.navigate("AlertModal", {
					title: plovanMessage("ui:element_4e5b548d6d", "Element"),
					desc: props.explanation,
				})
			}
		>
			<ElementStone element={element} width={36} height={36} />
			<MyLabel>
				{element === undefined
					? plovanText("ui:skev_0af57d272c", "Skev")
					: getElementName(element)}
			</MyLabel>
		</Touchable>
	);
}

/**
 * Controlled by the parent: a press only calls onPick, and the check moves once a new stage comes
 * back as a prop. A stage outside 1 to 5 leaves no radio checked. pickedStyle comes last, so it
 * may override the radius and padding.
 */
export function StagePicker(props: {
	stage: number;
	onPick: (stage: number) => void;
	picture: (stage: number) => ReactNode;
	pickedStyle: ViewStyle;
}) {
	return (
		<View role="radiogroup" style={tw("flex-row justify-between w-full")}>
			{[1, 2, 3, 4, 5].map((stage) => (
				<Touchable
					key={stage}
					role="radio"
					aria-checked={stage === props.stage}
					label={plovanText("ui:stage_13a604a90d", "Stage {{value1}}", {
						value1: stage,
					})}
					onPress={() => props.onPick(stage)}
					style={[
						{ borderRadius: 16, padding: 4 },
						stage === props.stage && props.pickedStyle,
					]}
				>
					{props.picture(stage)}
				</Touchable>
			))}
		</View>
	);
}

import { StackActions } from "@react-navigation/native";
import { FlashList } from "@shopify/flash-list";
import { type ReactElement, useEffect, useState } from "react";
import { useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { clampNum } from "#/lib/numbers";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { ModalWrapper } from "#/ui/layout/ModalWrapper";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { type NextRoute, useNavigation } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PetSprite, type PetSpriteOptions } from "#/ui/sprites/PetSprite";
import { MyLabel } from "#/ui/text/MyText";
import { useThemeContext } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { FadeOut } from "./FadeOut";

/** Celebrates a first meeting, over the page of the log that it fills. */
export function DiscoveryPage<Item>(props: {
	title: string;
	pet: PetSpriteOptions;
	headColor: string;
	items: readonly Item[];
	/** The place of the discovery among the items, or -1. */
	place: number;
	renderCard: (item: Item, place: number, size: number) => ReactElement;
	next?: NextRoute;
	onDone: () => void;
}) {
	const { next } = props;
	const navigation = useNavigation();
	const { pageBg } = useThemeContext();
	const { top } = useSafeAreaInsets();
	/** From the top of the button's label downward nothing is seen of the list. */
	const hidden = useBottomListPadding().paddingBottom + 116;
	const [width, setWidth] = useState(useWindowDimensions().width);
	const columns = Math.floor(clampNum(width / 130, 4, 8));
	const size = Math.floor(width / columns);

	useEffect(() => {
		void playSound("magic");
	}, []);

	const done = usePressOnce(
		() => {
			void tapFeedback();
			if (next) navigation.dispatch(StackActions.push(next.route, next.params));
			else navigation.goBack();
			props.onDone();
		},
		{ releaseOnFocus: true },
	);

	return (
		<ModalWrapper fullscreen noClose noPaddingTop bgColor={props.headColor}>
			<View
				style={[
					tw("items-center gap-3"),
					{ paddingBottom: 24, paddingTop: top + 28 },
				]}
			>
				<View>
					<MildSuccessAnimation delay={400} />
					<AppearanceAnimation delay={400}>
						<PetSprite pet={props.pet} size={120} shadow bounce />
					</AppearanceAnimation>
				</View>
				<AppearanceAnimation delay={600}>
					<MyLabel role="heading" fs={14} style={{ letterSpacing: 0.6 }}>
						{props.title}
					</MyLabel>
				</AppearanceAnimation>
			</View>
			<View
				style={tw("flex-1")}
				onLayout={({ nativeEvent }) =>
					setWidth(nativeEvent.layout.width || width)
				}
			>
				<FadeIn
					delay={1000}
					duration={1000}
					style={{ backgroundColor: pageBg, flex: 1 }}
				>
					<FlashList
						key={width}
						// Where nothing was met yet, a keyboard must reach the list itself.
						tabIndex={0}
						data={props.items}
						numColumns={columns}
						initialScrollIndex={Math.max(props.place - 4, 0)}
						showsVerticalScrollIndicator={false}
						contentContainerStyle={{ paddingBottom: hidden }}
						renderItem={({ item, index }) =>
							props.renderCard(item, index, size)
						}
					/>
					<FadeOut color={pageBg} height={hidden} />
				</FadeIn>
			</View>
			<DoneButton onPress={done} />
		</ModalWrapper>
	);
}

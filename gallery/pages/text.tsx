/*
 * Presents the text components, from plain text and headings to typed, counted and outlined text,
 * tags, currency amounts and durations. One sentence is reused in many of them, so that
 * differences come from the component and not the wording. A single counter restarts the
 * typewriter, and the counting number runs on a shared value outside React's state.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import {
	Easing,
	useDerivedValue,
	useSharedValue,
	withRepeat,
	withTiming,
} from "react-native-reanimated";
import { MyButton } from "#/ui/buttons/MyButton";
import { CurrencyDisplay, rarityToColor, ZgText } from "#/ui/currency";
import { msToDurationString } from "#/ui/formats";
import { Icon } from "#/ui/icons/Icon";
import { primaryFonts } from "#/ui/text/fonts";
import {
	Header,
	MyLabel,
	MyText,
	SpecialTextProvider,
	useTextMultiply,
} from "#/ui/text/MyText";
import { ReText } from "#/ui/text/ReText";
import { StrokeText } from "#/ui/text/StrokeText";
import { Typewriter } from "#/ui/text/Typewriter";
import { Chip, PointedTag, Tag } from "#/ui/text/tags";
import { nightColor, skevTheme, useThemeContext } from "#/ui/theme";
import { Row, Screen, Shelf, say } from "../shelf";

/**
 * The number changes without rendering this component again: the shared value drives the derived
 * text, and ReText receives that as a shared value and not as a string.
 */
function Counting() {
	const count = useSharedValue(0);
	// Worked out again whenever count changes. The animation passes through fractions, so 24.6 is
	// rounded and shown as "25".
	const text = useDerivedValue(() => String(Math.round(count.value)));
	// Runs after mounting; setting the value during render would restart the count with each
	// render.
	useEffect(() => {
		// Linear easing keeps the pace even, at 100 steps in 4000 ms or one every 40 ms. The
		// default easing would start and end slowly.
		const slow = { duration: 4000, easing: Easing.linear };
		// Repeats without end and without reversing, so after 100 the count begins again at 0.
		count.value = withRepeat(withTiming(100, slow), -1);
	}, [count]);
	const { textColor } = useThemeContext();
	// The fixed width leaves room for all three digits of "100", so the field need not be measured
	// again as the number grows.
	return (
		<ReText text={text} style={{ color: textColor, fontSize: 24, width: 80 }} />
	);
}

export default function Texts() {
	// Key of the View around the typewriter, so each increase mounts it anew and the typing starts
	// over. The short PointedTag raises the same counter, which makes its press visible there.
	const [round, setRound] = useState(0);
	// Asked for without a pet, and then handed to SpecialTextProvider for the white text inside
	// it.
	const tint = useTextMultiply();
	// Taken once per render and shared, the typewriter's first line included.
	const sentence = say(
		"How was your day? Tell me about it.",
		"Wie war dein Tag? Erzähl mir davon.",
		"今日はどんな一日でしたか？聞かせてください。",
	);
	// The durations step through the units: nothing, one millisecond short of a minute, a minute
	// and a half, two hours, then roughly 2.3 days, 23 days and 1.6 years. As map also passes the
	// index and the array, msToDurationString must not give a meaning to a second parameter.
	return (
		<>
			<Shelf name="MyText, MyLabel, Header">
				<Header>{sentence}</Header>
				<Header secondary>{sentence}</Header>
				<MyText>{sentence}</MyText>
				<MyText secondary>{sentence}</MyText>
				<MyText fs={13}>{sentence}</MyText>
				<MyText style={{ fontFamily: primaryFonts.semibold }}>
					{sentence}
				</MyText>
				<MyLabel>{sentence}</MyLabel>
				<MyLabel fs={14}>{sentence}</MyLabel>
			</Shelf>
			<Shelf name="On pictures and dark colours">
				<Screen color="#7aa595" height={110}>
					<View style={{ gap: 4, padding: 16 }}>
						<MyText white shadow>
							{sentence}
						</MyText>
						<MyLabel white>{sentence}</MyLabel>
						<SpecialTextProvider color={tint}>
							<MyText white>SpecialTextProvider: {sentence}</MyText>
						</SpecialTextProvider>
					</View>
				</Screen>
			</Shelf>
			<Shelf
				name="Typewriter"
				note="A line is typed in the first quarter of its share of the time."
			>
				<View key={round} style={{ gap: 8, minHeight: 60 }}>
					<Typewriter
						duration={9000}
						input={[
							sentence,
							say("Breathe in.", "Atme ein.", "息を吸って。"),
							say("And out.", "Und aus.", "そして吐いて。"),
						]}
					/>
				</View>
				<Row>
					<MyButton onPress={() => setRound(round + 1)}>Once more</MyButton>
				</Row>
			</Shelf>
			<Shelf name="ReText" note="Counts on the animation's side.">
				<Counting />
			</Shelf>
			<Shelf name="StrokeText">
				<StrokeText
					text={say("Brave!", "Mutig!", "えらい！")}
					fontSize={36}
					color="#ffffff"
					strokeColor="#3B3D3E"
					strokeWidth={3}
					fontFamily={primaryFonts.regular}
					width={240}
				/>
			</Shelf>
			<Shelf name="Chip and Tag">
				<Row>
					<Chip>{say("Calm", "Gelassen", "おだやか")}</Chip>
					<Chip active>{say("Calm", "Gelassen", "おだやか")}</Chip>
					<Chip
						icon={<Icon name="heart" size={14} />}
						style={{ alignItems: "center", flexDirection: "row", gap: 4 }}
					>
						{say("Favourite", "Lieblingswesen", "お気に入り")}
					</Chip>
					<Tag>{say("New", "Neu", "新しい")}</Tag>
				</Row>
			</Shelf>
			<Shelf
				name="PointedTag"
				note="Juts out over a card's edge; answers only with an onPress."
			>
				<View style={{ alignItems: "flex-start", gap: 8, marginLeft: 24 }}>
					<PointedTag
						text={say("Legendary", "Legendär", "伝説")}
						color={rarityToColor[6]}
					/>
					<PointedTag
						short
						onPress={() => setRound(round + 1)}
						text={say("Uncommon", "Ungewöhnlich", "やや珍しい")}
						color={rarityToColor[3]}
					/>
					<PointedTag
						tiny
						noNegativeMargin
						text={say("Rare", "Selten", "珍しい")}
						color={rarityToColor[4]}
					/>
				</View>
				<View style={{ alignItems: "flex-end", marginRight: 24 }}>
					<PointedTag
						right
						text={say("Event", "Ereignis", "イベント")}
						color={rarityToColor[9]}
					/>
				</View>
			</Shelf>
			<Shelf name="CurrencyDisplay and ZgText">
				<Row>
					<CurrencyDisplay n={1234} />
					<CurrencyDisplay n={1234} zg />
					<CurrencyDisplay n={120} big dark />
					<View style={{ backgroundColor: nightColor, padding: 8 }}>
						<CurrencyDisplay n={0} zg isSkevTheme />
					</View>
					<View style={{ backgroundColor: skevTheme.pageBg, padding: 8 }}>
						<ZgText zg={12345} />
					</View>
				</Row>
			</Shelf>
			<Shelf name="msToDurationString">
				<MyText>
					{[0, 59_999, 90_000, 7_200_000, 2e8, 2e9, 5e10]
						.map(msToDurationString)
						.join("  ")}
				</MyText>
			</Shelf>
		</>
	);
}

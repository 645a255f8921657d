import { Fragment, type ReactNode } from "react";
import { View } from "react-native";
import { selfCareKitTitleMap } from "#/components/wellness/selfCareKits";
import { staticSelfCareKeys } from "#/data/activities";
import type { SelfCareId } from "#/data/ids";
import {
	findDistortion,
	type NegativeThoughtCheckResult,
} from "#/game/wellness/distortions";
import { plovanMessage, plovanText, renderPlovanMessage } from "#/i18n";
import type { WellnessDayEntry, WellnessExtra } from "#/state/wellness";
import { Icon } from "#/ui/icons/Icon";
import { LineSeparator } from "#/ui/layout/separators";
import {
	batteryIcons,
	SvgSelfCareIcon,
	SvgThumbsDown,
	SvgThumbsUp,
	sleepIcons,
} from "#/ui/pictures/selfCare";
import { Sticker } from "#/ui/stickers/Sticker";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { smColor } from "#/ui/theme";
import { tw } from "#/ui/tw";
import {
	type PhysicalCheckInResult,
	physicalCheckInSteps,
} from "../../wellness/physicalCheckInSteps";
import { FontText } from "../decorations/FontText";
import { Deletable } from "./Deletable";
import { ROW_PICTURE, Row } from "./Row";

const large = { height: ROW_PICTURE, width: ROW_PICTURE };
const small = { height: 24, width: 24 };

const Divider = () => (
	<LineSeparator color="rgba(0, 0, 0, 0.5)" marginVertical={6} />
);

/** Each a text with a small picture at its right. */
function Lines({ lines }: { lines: [text: string, picture: ReactNode][] }) {
	return lines.map(([text, picture], index) => (
		// biome-ignore lint/suspicious/noArrayIndexKey: the lines have no state
		<Fragment key={index}>
			{index > 0 && <Divider />}
			<View style={[tw("flex-row items-center gap-3"), { minHeight: 24 }]}>
				<FontText fs={14} style={tw("flex-1")}>
					{text}
				</FontText>
				{picture}
			</View>
		</Fragment>
	));
}

interface StaticRowProps {
	entry: WellnessExtra;
	/** A press on the row's picture. */
	onCupPress?: () => void;
}

function StaticRow(
	props: StaticRowProps & {
		title: string;
		icon: ReactNode;
		children: ReactNode;
	},
) {
	const { stickerId, time } = props.entry;
	return (
		<Row
			title={props.title}
			time={time}
			picture={
				stickerId ? (
					<Sticker id={Number(stickerId)} size={ROW_PICTURE} />
				) : (
					props.icon
				)
			}
			onPicturePress={props.onCupPress}
		>
			{props.children}
		</Row>
	);
}

const checkInTitle = plovanMessage(
	"ui:physical_check_in_31f4434b84",
	"Physical Check In",
);
const thoughtCheckTitle = plovanMessage(
	"ui:negative_thought_check_c36a4363e0",
	"Negative thought check",
);

const thumb = (isUp?: boolean) =>
	isUp ? <SvgThumbsUp {...small} /> : <SvgThumbsDown {...small} />;

export function PhysicalCheckInEntry(props: StaticRowProps) {
	const answers: Partial<PhysicalCheckInResult> =
		props.entry.physicalCheckIn ?? {};
	const {
		energyLevel = -1,
		sleepQuality = -1,
		drankWaterToday,
		nourishedBodyToday,
	} = answers;
	const answerText = (step: 0 | 1, answer: number) =>
		renderPlovanMessage(
			physicalCheckInSteps[step].options.find(({ value }) => value === answer)
				?.text,
		);
	const Battery = batteryIcons[energyLevel];
	const Sleep = sleepIcons[sleepQuality];
	return (
		<StaticRow
			{...props}
			title={renderPlovanMessage(checkInTitle)}
			icon={Battery && <Battery {...large} />}
		>
			<Lines
				lines={[
					[answerText(0, energyLevel), Battery && <Battery {...small} />],
					[answerText(1, sleepQuality), Sleep && <Sleep {...small} />],
					[
						drankWaterToday
							? plovanText("ui:i_drank_water_84fffac778", "I drank water")
							: plovanText(
									"ui:i_didn_t_drink_water_f779bb95d9",
									"I didn't drink water",
								),
						thumb(drankWaterToday),
					],
					[
						nourishedBodyToday
							? plovanText(
									"ui:i_nourished_my_body_7fa3e8c363",
									"I nourished my body",
								)
							: plovanText(
									"ui:i_didn_t_nourish_my_a2e6ed74f6",
									"I didn't nourish my body",
								),
						thumb(nourishedBodyToday),
					],
				]}
			/>
		</StaticRow>
	);
}

export function NegativeThoughtCheckEntry(props: StaticRowProps) {
	const check: Partial<NegativeThoughtCheckResult> =
		props.entry.negativeThoughtCheck ?? {};
	const found = (check.distortions ?? []).map(findDistortion);
	return (
		<StaticRow
			{...props}
			title={renderPlovanMessage(thoughtCheckTitle)}
			icon={<SvgSelfCareIcon {...large} />}
		>
			<FontText>{check.thought}</FontText>
			<Divider />
			{found.length > 0 && (
				<>
					<MyLabel>
						{plovanText("ui:distortions_3dafe5386f", "DISTORTIONS")}
					</MyLabel>
					<Lines
						lines={found.map((it) => [
							renderPlovanMessage(it?.title),
							it && (
								<MyText key={it.id} aria-hidden>
									{it.icon}
								</MyText>
							),
						])}
					/>
					<Divider />
				</>
			)}
			<MyLabel>{plovanText("ui:reframe_42d176d789", "REFRAME")}</MyLabel>
			<FontText>{check.reframe}</FontText>
		</StaticRow>
	);
}

const staticRows = {
	physicalCheckIn: { Entry: PhysicalCheckInEntry, title: checkInTitle },
	negativeThoughtCheck: {
		Entry: NegativeThoughtCheckEntry,
		title: thoughtCheckTitle,
	},
};

export function StaticSelfCareEntryInside({
	onDelete,
	...row
}: StaticRowProps & { onDelete?: () => void }) {
	const keys = staticSelfCareKeys.filter((key) => key in row.entry);
	if (!keys[0]) return null;
	return (
		<Deletable
			title={renderPlovanMessage(staticRows[keys[0]].title)}
			onDelete={onDelete}
		>
			{keys.map((key) => {
				const { Entry } = staticRows[key];
				return <Entry key={key} {...row} />;
			})}
		</Deletable>
	);
}

const Check = () => (
	<View
		style={[
			tw("items-center justify-center rounded-full mr-1"),
			{ backgroundColor: smColor, height: 16, width: 16 },
		]}
	>
		<Icon name="check" size={12} color="#fff" />
	</View>
);

/** The kits done on a day, by their numbers. */
export function SelfCareChecklist(props: {
	selfCareChecklist?: WellnessDayEntry["selfCareKitMap"];
	onDelete?: () => void;
}) {
	if (!props.selfCareChecklist) return null;
	const title = plovanText("ui:self_care_kit_fb1a45b077", "Self care kit");
	const kits = Object.keys(props.selfCareChecklist).map(Number) as SelfCareId[];
	return (
		<Deletable title={title} onDelete={props.onDelete}>
			<Row title={title} picture={<SvgSelfCareIcon {...large} />}>
				<Lines
					lines={kits.map((kit) => [
						renderPlovanMessage(selfCareKitTitleMap[kit]),
						<Check key={kit} />,
					])}
				/>
			</Row>
		</Deletable>
	);
}

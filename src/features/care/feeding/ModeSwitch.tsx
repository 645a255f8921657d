import { plovanText } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Card } from "#/ui/layout/Card";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { useThemeContext } from "#/ui/theme";
import { tw } from "#/ui/tw";

/** Between the everyday foods and those that change a pet. */
export function ModeSwitch(props: {
	special: boolean;
	onChange: (special: boolean) => void;
}) {
	const theme = useThemeContext();
	return (
		<Card
			noPadding
			role="tablist"
			style={[tw("flex-row self-center rounded-full"), { padding: 3 }]}
		>
			{[false, true].map((special) => {
				const isOn = special === props.special;
				return (
					<Touchable
						key={String(special)}
						role="tab"
						aria-selected={isOn}
						onPress={() => {
							tapFeedback({ subtle: true });
							props.onChange(special);
						}}
						style={[
							tw("rounded-full px-5 py-2"),
							isOn && { backgroundColor: theme.secondaryButtonBg },
						]}
					>
						<MyText
							fs={14}
							style={isOn && { color: theme.secondaryButtonText }}
						>
							{special
								? plovanText("ui:special_997c544f1b", "Special")
								: plovanText("ui:normal_a7248eeb45", "Normal")}
						</MyText>
					</Touchable>
				);
			})}
		</Card>
	);
}

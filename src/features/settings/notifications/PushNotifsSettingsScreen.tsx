import { View } from "react-native";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { reportError } from "#/platform/crashReports";
import { useGeneralStore } from "#/state/general";
import { Touchable } from "#/ui/buttons/Touchable";
import { SettingsCell } from "#/ui/forms/SettingsCell";
import { useOneAtATime } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import { SettingsPage } from "../SettingsPage";
import { SectionLabel } from "../settingsList";
import {
	notificationKinds,
	toggleNotificationKind,
	togglePushNotifs,
} from "./pushSwitches";

function BellSwitch(props: {
	title: string;
	isOn: boolean;
	disabled?: boolean;
	onPress: () => void;
}) {
	return (
		<Touchable
			role="switch"
			aria-checked={props.isOn}
			disabled={props.disabled}
			onPress={props.onPress}
		>
			<SettingsCell
				title={props.title}
				icon={<Icon name={props.isOn ? "bell" : "bell-off"} />}
			/>
		</Touchable>
	);
}

export function PushNotifsSettingsScreen() {
	const isOn = useGeneralStore((general) => general.pushNotifsEnabled);
	const disabled = useGeneralStore((general) => general.pushNotifsDisabledMap);
	// Deaf while the phone asks for the permission.
	const toggle = useOneAtATime(() => togglePushNotifs().catch(reportError));
	return (
		<SettingsPage
			title={plovanText(
				"ui:push_notifications_a1fa4443fe",
				"Push notifications",
			)}
		>
			<SectionLabel>
				{plovanText("ui:global_a258b30f88", "Global")}
			</SectionLabel>
			<BellSwitch
				title={
					isOn
						? plovanText(
								"ui:push_notifications_enabled_5bc5775c65",
								"Push notifications enabled",
							)
						: plovanText(
								"ui:push_notifications_disabled_12605fcf19",
								"Push notifications disabled",
							)
				}
				isOn={isOn}
				onPress={toggle}
			/>
			<SectionLabel>
				{plovanText("ui:individual_010dd7b94f", "Individual")}
			</SectionLabel>
			<View style={{ opacity: isOn ? 1 : 0.45 }}>
				{notificationKinds.map((kind) => (
					<BellSwitch
						key={kind.key}
						title={renderPlovanMessage(kind.title)}
						isOn={!disabled[kind.key]}
						disabled={!isOn}
						onPress={() => toggleNotificationKind(kind)}
					/>
				))}
			</View>
		</SettingsPage>
	);
}

import { useEffect } from "react";
import { View } from "react-native";
import { plovanText } from "#/i18n";
import { reportError } from "#/platform/crashReports";
import { openSystemTimeDialog } from "#/platform/timePicker";
import { MyButton } from "#/ui/buttons/MyButton";
import { useLatest } from "#/ui/hooks/useLatest";
import { Card } from "#/ui/layout/Card";
import { Header } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { Overlay } from "../journal/Overlay";
import { type TimeChoice, useTimeChoice } from "./useTimeChoice";

type TimeDialogProps = TimeChoice & { onCancel: () => void };

/** Asks for a time while it is mounted. The answer can lie before `earliest`: not every picker holds to it. */
export function TimeDialog(props: TimeDialogProps) {
	return openSystemTimeDialog ? (
		<SystemDialog {...props} />
	) : (
		<FieldDialog {...props} />
	);
}

function SystemDialog(props: TimeDialogProps) {
	const ask = useLatest(async () => {
		const time = await openSystemTimeDialog?.(props).catch(reportError);
		if (time instanceof Date) props.onConfirm(time);
		else props.onCancel();
	});
	useEffect(() => void ask(), [ask]);
	return null;
}

function FieldDialog({ onCancel, ...choice }: TimeDialogProps) {
	const { field, isWhole, confirm } = useTimeChoice(choice);
	return (
		<Overlay onClose={onCancel}>
			<Card
				style={{ alignSelf: "center", gap: 20, maxWidth: "94%", width: 340 }}
			>
				<Header style={tw("text-center")}>{choice.title}</Header>
				{field}
				<View style={{ flexDirection: "row", gap: 12 }}>
					<MyButton onPress={onCancel} style={{ flex: 1 }}>
						{plovanText("ui:cancel_19766ed6cc", "Cancel")}
					</MyButton>
					<MyButton
						color="secondary"
						disabled={!isWhole}
						onPress={confirm}
						style={{ flex: 1, opacity: isWhole ? 1 : 0.4 }}
					>
						{plovanText("ui:confirm_eebdd24a77", "Confirm")}
					</MyButton>
				</View>
			</Card>
		</Overlay>
	);
}

import { type ReactNode, useState } from "react";
import {
	Pressable,
	type StyleProp,
	StyleSheet,
	View,
	type ViewStyle,
} from "react-native";
import { plovanText } from "#/i18n";
import { confirm } from "#/ui/ask";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { heartColor } from "#/ui/theme";
import { tw } from "#/ui/tw";

const deleteText = () => plovanText("ui:delete_e2d0a54968", "Delete");

export function TrashButton(props: {
	onPress: () => void;
	style: StyleProp<ViewStyle>;
}) {
	return (
		<Touchable
			label={deleteText()}
			reach={6}
			onPress={props.onPress}
			style={[
				tw("absolute items-center justify-center rounded-full"),
				{ backgroundColor: heartColor, height: 32, width: 32 },
				props.style,
			]}
		>
			<Icon name="delete-outline" size={20} color="#fff" />
		</Touchable>
	);
}

/** With `onDelete`, a press on its rows tints them and offers to delete them. */
export function Deletable(props: {
	title: string;
	onDelete?: () => void;
	children: ReactNode;
}) {
	const { title, onDelete, children } = props;
	const [isTrashVisible, setTrashVisible] = useState(false);
	if (!onDelete) return children;
	const toggle = () => setTrashVisible(!isTrashVisible);

	async function askToDelete() {
		const isSure = await confirm({
			title: plovanText("ui:delete_entry_d2968b26e9", "Delete entry"),
			message: plovanText(
				"ui:are_you_sure_you_want_0a5937063b",
				"Are you sure you want to delete this entry?",
			),
			yes: deleteText(),
			no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
			destructive: true,
		});
		if (isSure) onDelete?.();
	}

	return (
		<View style={isTrashVisible && { backgroundColor: `${heartColor}1A` }}>
			{/* For screen readers: the rows hold a button of their own, and can't be one. */}
			<Pressable
				role="button"
				aria-label={title}
				aria-expanded={isTrashVisible}
				onPress={toggle}
				// VoiceOver else touches the middle, where a row's own button may be.
				onAccessibilityTap={toggle}
				style={StyleSheet.absoluteFill}
			/>
			<Pressable accessible={false} tabIndex={-1} onPress={toggle}>
				{children}
			</Pressable>
			{isTrashVisible && (
				<TrashButton onPress={askToDelete} style={{ bottom: 4, right: 4 }} />
			)}
		</View>
	);
}

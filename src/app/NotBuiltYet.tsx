import { useNavigation } from "@react-navigation/native";
import { SystemScreen } from "#/recovery/SystemScreen";

/** Stands where a screen is still missing. */
export function NotBuiltYet({ name }: { name: string }) {
	const navigation = useNavigation();
	return (
		<SystemScreen
			title={name}
			body="This place isn't built yet."
			actions={[
				navigation.canGoBack() && {
					label: "Back",
					onPress: () => navigation.goBack(),
				},
			]}
		/>
	);
}

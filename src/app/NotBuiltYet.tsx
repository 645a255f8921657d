import { SystemScreen } from "./errors/SystemScreen";

/** Stands where a screen is still missing. */
export function NotBuiltYet({
	name,
	goBack,
}: {
	name: string;
	goBack?: () => void;
}) {
	return (
		<SystemScreen
			title={name}
			body="This place isn't built yet."
			actions={[goBack && { label: "Back", onPress: goBack }]}
		/>
	);
}

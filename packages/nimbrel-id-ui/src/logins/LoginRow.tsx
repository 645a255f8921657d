/*
 * Draws one provider as a pressable row, either linked, with a solid border and perhaps an
 * address, or still free to add, with a dashed border and a faded logo. `added` picks `onChange`
 * or `onAdd`, and the row is disabled if the picked callback wasn't passed. The spoken label is
 * built apart from the drawn texts, out of the same `login`.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "../marks/Icon";
import { IdText } from "../marks/IdText";
import { AppleLogo, GoogleLogo } from "../marks/providerLogos";
import { BORDER_WIDTH, circle, colors, radii } from "../tokens";
import { type IdentityTranslate, useIdentityTranslation } from "../translator";
import type { LoginRowData } from "./loginRows";
import { providerNames } from "./providers";

function spokenName(
	t: IdentityTranslate,
	login: LoginRowData,
	changeable: boolean,
) {
	const provider = providerNames[login.provider];
	// A free row is done here: neither `changeable` nor an address affects its label.
	if (!login.added) return t("login.addProvider", { provider });
	const key = changeable ? "login.changeProvider" : "login.connectedProvider";
	// The key with an address is the plain key plus `Email`: a linked row with an address and no
	// `onChange` asks for `login.connectedProviderEmail`. Both keys therefore need such a twin
	// among the texts. A null or empty address takes the plain key.
	return login.email
		? t(`${key}Email`, { provider, email: login.email })
		: t(key, { provider });
}

export function LoginRow({
	login,
	onAdd,
	onChange,
}: {
	login: LoginRowData;
	onAdd?(): void;
	onChange?(): void;
}) {
	const { t } = useIdentityTranslation();
	const { provider, added, email } = login;
	// Undefined for a linked row without `onChange`, which then shows a check mark in place of the
	// action's text.
	const action = added ? onChange : onAdd;
	// Whatever isn't `apple` is drawn with Google's logo, so a third provider needs a case here.
	const Logo = provider === "apple" ? AppleLogo : GoogleLogo;
	return (
		<Pressable
			role="button"
			aria-label={spokenName(t, login, Boolean(onChange))}
			disabled={!action}
			onPress={() => action?.()}
			style={({ pressed }) => [
				styles.row,
				added ? styles.linked : styles.free,
				{ opacity: pressed ? 0.7 : 1 },
			]}
		>
			<View style={{ opacity: added ? 1 : 0.45 }}>
				<Logo size={26} />
			</View>
			<View style={styles.texts}>
				<View style={styles.firstLine}>
					<IdText variant="title" color={added ? "ink" : "muted"}>
						{providerNames[provider]}
					</IdText>
					{added && !onChange ? (
						<View style={styles.check}>
							<Icon name="check" size={16} stroke={2.2} color="surface" />
						</View>
					) : (
						<View style={styles.action}>
							{!added && (
								<Icon name="add" size={20} stroke={2.2} color="star" />
							)}
							<IdText
								variant="label"
								color="star"
								numberOfLines={1}
								style={styles.actionText}
							>
								{t(added ? "actions.change" : "actions.add")}
							</IdText>
						</View>
					)}
				</View>
				{email ? (
					<IdText
						variant="caption"
						color="muted"
						numberOfLines={1}
						ellipsizeMode="middle"
					>
						{email}
					</IdText>
				) : null}
			</View>
		</Pressable>
	);
}

/**
 * `linked` and `free` leave the border's width to `row`, so a row keeps its size when it changes
 * from one to the other.
 */
const styles = StyleSheet.create({
	row: {
		flexDirection: "row",
		alignItems: "center",
		gap: 16,
		minHeight: 80,
		paddingHorizontal: 20,
		paddingVertical: 12,
		borderRadius: radii.field,
		borderWidth: BORDER_WIDTH,
	},
	linked: { borderColor: colors.line, backgroundColor: colors.surface },
	free: { borderColor: colors.lineStrong, borderStyle: "dashed" },
	texts: { flex: 1 },
	// The action stands beside the name alone, which leaves the address the row's width.
	firstLine: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "space-between",
		gap: 12,
	},
	action: { flexDirection: "row", alignItems: "center", flexShrink: 1, gap: 4 },
	actionText: { flexShrink: 1 },
	check: { ...circle(26), backgroundColor: colors.ok },
});

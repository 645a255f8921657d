/*
 * Lists the rows that open pages outside the game, such as the store review, social channels and
 * legal texts. Addresses come from the build settings, apart from the review address, which is put
 * together here for each platform. Every row goes through LinkRow, which leaves out those without
 * an address.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { plovanText } from "#/i18n";
import { isAndroid } from "#/platform/build";
import {
	appStoreId,
	bookShopUrl,
	communityUrl,
	instagramUrl,
	privacyUrl,
	siblingGameUrl,
	termsUrl,
	tikTokUrl,
	youTubeUrl,
} from "#/platform/buildSettings";
import { maybeOpenUrl } from "#/platform/links";
import { storeListingUrl } from "#/platform/storeListing";
import { SettingsCell } from "#/ui/forms/SettingsCell";
import { SvgTikTok } from "#/ui/icons/SvgTikTok";
import { RowIcon } from "./settingsList";

/**
 * Gives the address where the player can rate the game, or an empty value that makes the row
 * disappear.
 */
function reviewUrl(): string {
	// An empty store id is returned as it is, so no half-built address reaches the row. The query
	// is simply appended, so the listing address must not carry one of its own.
	if (!isAndroid) return appStoreId && `${storeListingUrl}?action=write-review`;
	return plovanText(
		"ui:market_details_id_com_nimbrel_1d73a5a5e9",
		"market://details?id=com.nimbrel&showAllReviews=true",
	);
}

/** A build without the address has no such row. */
function LinkRow({
	url,
	...row
}: {
	url: string;
	title: string;
	icon: ReactNode;
}) {
	// Checked here once, so InfoRows can list its rows without conditions.
	if (!url) return null;
	// The address stays behind, and only title and icon are passed on to the cell.
	return <SettingsCell {...row} onPress={() => void maybeOpenUrl(url)} />;
}

/** The rows that lead out of the game. */
export function InfoRows() {
	return (
		<>
			<LinkRow
				url={reviewUrl()}
				title={
					isAndroid
						? plovanText(
								"ui:rate_nimbrel_on_google_play_2ab27c6262",
								"Rate Nimbrel on Google Play",
							)
						: plovanText(
								"ui:rate_nimbrel_on_app_store_2ff9ddee69",
								"Rate Nimbrel on App Store",
							)
				}
				icon={<RowIcon name="heart" />}
			/>
			<LinkRow
				url={bookShopUrl}
				title={plovanText("ui:nimbrel_lorrim_4f920fbbff", "Nimbrel Lorrim")}
				icon={<RowIcon name="book" />}
			/>
			<LinkRow
				url={siblingGameUrl}
				title={plovanText(
					"ui:nimbrel_drovik_app_ad9cf24265",
					"Nimbrel Drovik App",
				)}
				icon={<RowIcon name="gamepad-variant" />}
			/>
			<LinkRow
				url={instagramUrl}
				title={plovanText("ui:instagram_bad57ef783", "Instagram")}
				icon={<RowIcon name="instagram" />}
			/>
			<LinkRow
				url={tikTokUrl}
				title={plovanText("ui:tiktok_1bb6fcfbf1", "TikTok")}
				icon={
					<View style={{ opacity: 0.5 }}>
						<SvgTikTok fill="#fff" width={24} height={24} />
					</View>
				}
			/>
			<LinkRow
				url={youTubeUrl}
				title={plovanText("ui:youtube_fb7accfff8", "YouTube")}
				icon={<RowIcon name="youtube" />}
			/>
			<LinkRow
				url={communityUrl}
				title={plovanText("ui:join_our_reddit_9a3487630c", "Join our Reddit")}
				icon={<RowIcon name="reddit" />}
			/>
			<LinkRow
				url={termsUrl}
				title={plovanText("ui:terms_of_service_e69e061448", "Terms of service")}
				icon={<RowIcon name="file-document" />}
			/>
			<LinkRow
				url={privacyUrl}
				title={plovanText("ui:privacy_policy_ba445cff38", "Privacy policy")}
				icon={<RowIcon name="shield-lock" />}
			/>
		</>
	);
}

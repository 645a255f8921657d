/*
 * Lays out the texts of the account UI, one block for each key with every language of the game in
 * it, so that translations can be compared at a glance. The keys are taken from the default texts,
 * so a new text turns up here by itself.
 */
import {
	type IdentityKey,
	identityDefaults,
	identityResources,
} from "nimbrel-id-ui/translation";
import { useEffect } from "react";
import { View } from "react-native";
import { languageNames, plovanLocales } from "#/i18n";
import { loadLanguageNameFonts } from "#/platform/scriptFonts";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { Row, Shelf } from "../shelf";

const keys = Object.keys(identityDefaults) as IdentityKey[];

/** The browser picks the letters of Chinese, Japanese and Korean by the element's language. */
const inLanguage = (lang: string) => ({ lang }) as object;

export default function AccountTextsPage() {
	useEffect(() => {
		// Asked for once, after the first drawing; the page doesn't wait for these fonts.
		loadLanguageNameFonts();
	}, []);
	return (
		<Shelf name="Account texts" note="All 14 languages side by side.">
			{keys.map((key) => (
				<View key={key} style={{ gap: 6, paddingVertical: 8 }}>
					<MyLabel fs={11}>{key}</MyLabel>
					<Row>
						{plovanLocales.map((locale) => (
							<View key={locale} style={{ width: 150 }} {...inLanguage(locale)}>
								<MyText fs={10} secondary>
									{languageNames[locale]}
								</MyText>
								<MyText fs={14}>
									{identityResources[locale].identity[key]}
								</MyText>
							</View>
						))}
					</Row>
				</View>
			))}
		</Shelf>
	);
}

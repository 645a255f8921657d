import { useState } from "react";
import { Vivid } from "#/data/vivids";
import { plovanText } from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { usePetLogStore } from "#/state/petLog";
import { useRouteParams } from "#/ui/navigation/navigation";
import { darkTheme, primaryColors, ThemeProvider } from "#/ui/theme";
import { DiscoveryPage } from "./DiscoveryPage";
import { VividLogCard } from "./logCards";
import { vividsInLogOrder } from "./vividOrder";

export function NewVividScreen() {
	const { vivid, speciesId, stage, next } = useRouteParams("NewVivid");
	const vividLog = usePetLogStore((state) => state.vividLog);
	const [entries] = useState(vividsInLogOrder);
	return (
		<ThemeProvider theme={darkTheme}>
			<DiscoveryPage
				title={plovanText(
					"ui:new_vivid_discovered_0b93829f8f",
					"New vivid discovered!",
				)}
				pet={{ speciesId, stage, isVivid: true, variant: vivid }}
				headColor={primaryColors[950]}
				items={entries}
				place={entries.findIndex((entry) => entry.vivid === vivid)}
				renderCard={(entry, idx, size) => (
					<VividLogCard
						{...entry}
						active={entry.vivid === vivid}
						{...{ idx, vividLog, size }}
					/>
				)}
				next={next}
				onDone={() =>
					trackEvent("NewVividDiscovered", {
						vivid: Vivid[vivid],
						next,
						numDiscovered: Object.keys(vividLog).length,
					})
				}
			/>
		</ThemeProvider>
	);
}

import { dex } from "#/data/dex";
import { plovanText } from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { useGeneralStore } from "#/state/general";
import { usePetLogStore } from "#/state/petLog";
import { useRouteParams } from "#/ui/navigation/navigation";
import { lightTheme, primaryColors, ThemeProvider } from "#/ui/theme";
import { DiscoveryPage } from "./DiscoveryPage";
import { PetLogCard } from "./logCards";

export function NewSpeciesScreen() {
	const { speciesId, stage, next } = useRouteParams("NewSpecies");
	const log = usePetLogStore((state) => state.log);
	const last = useGeneralStore((state) => state.trustedMaxSpeciesId);
	const released = Array.from({ length: last + 1 }, (_, id) => id);
	return (
		<ThemeProvider theme={lightTheme}>
			<DiscoveryPage
				title={plovanText(
					"ui:new_species_discovered_1b962ea5f1",
					"New species discovered!",
				)}
				pet={{ speciesId, stage }}
				headColor={primaryColors[200]}
				items={released}
				place={released.indexOf(speciesId)}
				renderCard={(id, _, size) => (
					<PetLogCard
						speciesId={id}
						active={id === speciesId}
						{...{ log, size }}
					/>
				)}
				next={next}
				onDone={() =>
					trackEvent("NewSpeciesDiscovered", {
						species: dex[speciesId].species,
						next,
						numDiscovered: Object.keys(log).length,
					})
				}
			/>
		</ThemeProvider>
	);
}

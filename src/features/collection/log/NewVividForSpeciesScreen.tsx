/** Nothing in the game leads to the route `NewVividForSpecies`. */
import { useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { getVividRank } from "#/data/vivids";
import { getSpeciesName } from "#/i18n";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { ModalWrapper } from "#/ui/layout/ModalWrapper";
import { useRouteParams } from "#/ui/navigation/navigation";
import { Header } from "#/ui/text/MyText";
import { darkTheme, ThemeProvider } from "#/ui/theme";
import { NewElementVividChart } from "./vividCharts";

export function NewVividForSpeciesScreen() {
	const { speciesId, vivid } = useRouteParams("NewVividForSpecies");
	const { width } = useWindowDimensions();
	const { top } = useSafeAreaInsets();
	return (
		<ThemeProvider theme={darkTheme}>
			<ModalWrapper fullscreen noClose noPaddingTop>
				<Header
					style={{
						fontSize: 30,
						lineHeight: 45,
						marginTop: top + 16,
						textAlign: "center",
					}}
				>
					{getSpeciesName(speciesId)}
				</Header>
				<NewElementVividChart
					{...{ speciesId, width }}
					activeVariant={vivid}
					startingChartIdx={getVividRank(vivid).chartIdx}
				/>
				<DoneButton />
			</ModalWrapper>
		</ThemeProvider>
	);
}

import { FlashList } from "@shopify/flash-list";
import { useMemo, useState } from "react";
import { useWindowDimensions, View } from "react-native";
import { getAllPlants, type KnownPlant } from "#/data/plants";
import type { SpeciesId } from "#/data/species";
import { maxSpeciesId } from "#/data/speciesLimit";
import type { Vivid } from "#/data/vivids";
import { plovanText } from "#/i18n";
import { usePetLogStore } from "#/state/petLog";
import { Toggle } from "#/ui/forms/Toggle";
import { ModalWrapper } from "#/ui/layout/ModalWrapper";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { darkTheme, lightTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { PetLogCard, PlantLogCard, VividLogCard } from "./logCards";
import { vividsInLogOrder } from "./vividOrder";

const COLUMNS = 4;

type Entry =
	| { type: "species"; speciesId: SpeciesId }
	| ({ type: "plant" } & KnownPlant)
	| { type: "vivid"; vivid: Vivid };

const entriesOf = {
	pets: (): Entry[] =>
		Array.from({ length: maxSpeciesId() + 1 }, (_, speciesId) => ({
			type: "species",
			speciesId,
		})),
	plants: (): Entry[] =>
		getAllPlants().map((plant) => ({ ...plant, type: "plant" })),
	vivids: (): Entry[] =>
		vividsInLogOrder().map(({ vivid }) => ({ type: "vivid", vivid })),
};

type Tab = keyof typeof entriesOf;

function LogGrid({ tab, width }: { tab: Tab; width: number }) {
	const { log, plantLog, vividLog } = usePetLogStore((state) => state);
	const padding = useBottomListPadding();
	const entries = useMemo(() => entriesOf[tab](), [tab]);
	const size = width / COLUMNS;
	return (
		<FlashList
			data={entries}
			numColumns={COLUMNS}
			showsVerticalScrollIndicator={false}
			contentContainerStyle={padding}
			renderItem={({ item, index: idx }) => {
				switch (item.type) {
					case "species":
						return <PetLogCard speciesId={item.speciesId} {...{ log, size }} />;
					case "plant":
						return (
							<PlantLogCard plantInfo={item} {...{ idx, plantLog, size }} />
						);
					case "vivid":
						return (
							<VividLogCard vivid={item.vivid} {...{ idx, vividLog, size }} />
						);
				}
			}}
		/>
	);
}

export function PetLogListScreen() {
	const [tab, setTab] = useState<Tab>("pets");
	const [width, setWidth] = useState(useWindowDimensions().width);
	const isDark = tab === "vivids";
	return (
		<ThemeProvider theme={isDark ? darkTheme : lightTheme}>
			<ModalWrapper>
				<Toggle<Tab>
					dark={isDark}
					marginVertical={16}
					value={tab}
					onSwitch={({ value }) => setTab(value)}
					options={[
						{ value: "pets", label: plovanText("ui:pets_7dc1cd7eaf", "Pets") },
						{
							value: "plants",
							label: plovanText("ui:plants_b81ce6bddc", "Plants"),
						},
						{
							value: "vivids",
							label: plovanText("ui:vivids_b6e20b96d1", "Vivids"),
						},
					]}
				/>
				<View
					style={tw("flex-1")}
					onLayout={({ nativeEvent }) =>
						setWidth(nativeEvent.layout.width || width)
					}
				>
					<LogGrid key={`${tab} ${width}`} {...{ tab, width }} />
				</View>
			</ModalWrapper>
		</ThemeProvider>
	);
}

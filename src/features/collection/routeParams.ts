/*
 * Declares which params each collection route takes, by merging them into the navigation module's
 * DeclaredRoutes. The imports make this a module, which is what lets the block below extend that
 * module's types rather than declare a new one. Routes marked undefined take no params.
 */
import type { PlantId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import type { SpeciesId } from "#/data/species";
import type { Vivid } from "#/data/vivids";
import type { TeamMode } from "#/game/team/battleTeam";
import type { EggInfo } from "#/state/activePets";
import type { FilterKind, PetFilter } from "./list/petFilter";

/**
 * All optional, so a log page can be opened with just the speciesId or plantId that its route
 * adds.
 */
export interface LogPageParams {
	forceVividChart?: boolean;
	startingChartIdx?: number;
	variant?: Vivid;
}

declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		SwapBuddy: undefined;
		ViewNimbrels: undefined;
		PickPetForTeam: { index: number; mode: TeamMode };
		PetSortBy: undefined;
		PetFilterBy: { key?: FilterKind | "" } | undefined;
		ViewPet: { petId: string; filter: PetFilter };
		JustCaughtPet: { petId: string; fromTodo?: boolean };
		EggInfo: undefined;
		EggHatch: { eggInfo: EggInfo; pet: Pet };
		PetLogList: undefined;
		ViewPetLog: LogPageParams & { speciesId: SpeciesId };
		ViewPlantLog: LogPageParams & { plantId: PlantId };
		ViewVividLog: { vivid: Vivid; idx: number };
		NewSpecies: {
			speciesId: SpeciesId;
			stage: number;
			vivid: Vivid;
			isVivid: boolean;
			/**
			 * NextRoute needs no import: names inside the block resolve in the navigation module's
			 * own scope.
			 */
			next?: NextRoute;
		};
		NewVivid: {
			speciesId: SpeciesId;
			stage: number;
			vivid: Vivid;
			next?: NextRoute;
		};
		NewVividForSpecies: { vivid: Vivid; speciesId: SpeciesId };
	}
}

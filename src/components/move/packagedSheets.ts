// Written by tools/art/animations.ts.
import type { ImageSourcePropType } from "react-native";
import ba_alloy_burst from "../../../assets/animations/ba_alloy_burst.webp";
import ba_arctic_gust from "../../../assets/animations/ba_arctic_gust.webp";
import ba_awooga from "../../../assets/animations/ba_awooga.webp";
import ba_backstab from "../../../assets/animations/ba_backstab.webp";
import ba_big_dream from "../../../assets/animations/ba_big_dream.webp";
import ba_boosted_earth from "../../../assets/animations/ba_boosted_earth.webp";
import ba_boosted_fire from "../../../assets/animations/ba_boosted_fire.webp";
import ba_boosted_metal from "../../../assets/animations/ba_boosted_metal.webp";
import ba_boosted_water from "../../../assets/animations/ba_boosted_water.webp";
import ba_boosted_wood from "../../../assets/animations/ba_boosted_wood.webp";
import ba_brambles from "../../../assets/animations/ba_brambles.webp";
import ba_briar_seed from "../../../assets/animations/ba_briar_seed.webp";
import ba_bubble_blast from "../../../assets/animations/ba_bubble_blast.webp";
import ba_buff from "../../../assets/animations/ba_buff.webp";
import ba_cauterize from "../../../assets/animations/ba_cauterize.webp";
import ba_cold_shoulder from "../../../assets/animations/ba_cold_shoulder.webp";
import ba_cold_snap from "../../../assets/animations/ba_cold_snap.webp";
import ba_conspiracy_theory from "../../../assets/animations/ba_conspiracy_theory.webp";
import ba_corrosive_blast from "../../../assets/animations/ba_corrosive_blast.webp";
import ba_crit from "../../../assets/animations/ba_crit.webp";
import ba_crossfire from "../../../assets/animations/ba_crossfire.webp";
import ba_crystal_beam from "../../../assets/animations/ba_crystal_beam.webp";
import ba_crystal_smash from "../../../assets/animations/ba_crystal_smash.webp";
import ba_crystallize from "../../../assets/animations/ba_crystallize.webp";
import ba_dancing_blades from "../../../assets/animations/ba_dancing_blades.webp";
import ba_dark_blast from "../../../assets/animations/ba_dark_blast.webp";
import ba_debuff from "../../../assets/animations/ba_debuff.webp";
import ba_decomposition_aura from "../../../assets/animations/ba_decomposition_aura.webp";
import ba_deepening_madness from "../../../assets/animations/ba_deepening_madness.webp";
import ba_devour from "../../../assets/animations/ba_devour.webp";
import ba_dissolve from "../../../assets/animations/ba_dissolve.webp";
import ba_downpour from "../../../assets/animations/ba_downpour.webp";
import ba_dragon_breath from "../../../assets/animations/ba_dragon_breath.webp";
import ba_entangle from "../../../assets/animations/ba_entangle.webp";
import ba_entwine from "../../../assets/animations/ba_entwine.webp";
import ba_erode from "../../../assets/animations/ba_erode.webp";
import ba_excavation from "../../../assets/animations/ba_excavation.webp";
import ba_festering_flame from "../../../assets/animations/ba_festering_flame.webp";
import ba_fiery_rampage from "../../../assets/animations/ba_fiery_rampage.webp";
import ba_fire_tornado from "../../../assets/animations/ba_fire_tornado.webp";
import ba_firecracker from "../../../assets/animations/ba_firecracker.webp";
import ba_firestorm from "../../../assets/animations/ba_firestorm.webp";
import ba_flame_gobble from "../../../assets/animations/ba_flame_gobble.webp";
import ba_flame_lance from "../../../assets/animations/ba_flame_lance.webp";
import ba_flames_of_fury from "../../../assets/animations/ba_flames_of_fury.webp";
import ba_fragment_burst from "../../../assets/animations/ba_fragment_burst.webp";
import ba_frantic_lunge from "../../../assets/animations/ba_frantic_lunge.webp";
import ba_frost_armor from "../../../assets/animations/ba_frost_armor.webp";
import ba_gaslight from "../../../assets/animations/ba_gaslight.webp";
import ba_gatekeep from "../../../assets/animations/ba_gatekeep.webp";
import ba_geosquash from "../../../assets/animations/ba_geosquash.webp";
import ba_germinate from "../../../assets/animations/ba_germinate.webp";
import ba_girlboss from "../../../assets/animations/ba_girlboss.webp";
import ba_grounding from "../../../assets/animations/ba_grounding.webp";
import ba_growth_spurt from "../../../assets/animations/ba_growth_spurt.webp";
import ba_hailstorm from "../../../assets/animations/ba_hailstorm.webp";
import ba_heat_up from "../../../assets/animations/ba_heat_up.webp";
import ba_hit_spark from "../../../assets/animations/ba_hit_spark.webp";
import ba_hot_potato from "../../../assets/animations/ba_hot_potato.webp";
import ba_hydraulic_press from "../../../assets/animations/ba_hydraulic_press.webp";
import ba_hydro_gulp from "../../../assets/animations/ba_hydro_gulp.webp";
import ba_ice_breath from "../../../assets/animations/ba_ice_breath.webp";
import ba_ice_shatter from "../../../assets/animations/ba_ice_shatter.webp";
import ba_icy_rapids from "../../../assets/animations/ba_icy_rapids.webp";
import ba_imminent_shockwave from "../../../assets/animations/ba_imminent_shockwave.webp";
import ba_iron_claw from "../../../assets/animations/ba_iron_claw.webp";
import ba_jungle_rush from "../../../assets/animations/ba_jungle_rush.webp";
import ba_landslide from "../../../assets/animations/ba_landslide.webp";
import ba_laser_precision from "../../../assets/animations/ba_laser_precision.webp";
import ba_leaf_volley from "../../../assets/animations/ba_leaf_volley.webp";
import ba_lethargic_whack from "../../../assets/animations/ba_lethargic_whack.webp";
import ba_log_thump from "../../../assets/animations/ba_log_thump.webp";
import ba_mending_strike from "../../../assets/animations/ba_mending_strike.webp";
import ba_mineralize from "../../../assets/animations/ba_mineralize.webp";
import ba_molten_fury from "../../../assets/animations/ba_molten_fury.webp";
import ba_molten_fury_blue from "../../../assets/animations/ba_molten_fury_blue.webp";
import ba_nerves_of_steel from "../../../assets/animations/ba_nerves_of_steel.webp";
import ba_oxidize from "../../../assets/animations/ba_oxidize.webp";
import ba_pass_the_torch from "../../../assets/animations/ba_pass_the_torch.webp";
import ba_poke from "../../../assets/animations/ba_poke.webp";
import ba_primal_charge from "../../../assets/animations/ba_primal_charge.webp";
import ba_pyromania from "../../../assets/animations/ba_pyromania.webp";
import ba_quaking_retribution from "../../../assets/animations/ba_quaking_retribution.webp";
import ba_rainbow_smoke from "../../../assets/animations/ba_rainbow_smoke.webp";
import ba_ram from "../../../assets/animations/ba_ram.webp";
import ba_reflecting_stone from "../../../assets/animations/ba_reflecting_stone.webp";
import ba_repurpose from "../../../assets/animations/ba_repurpose.webp";
import ba_return_to_the_forest from "../../../assets/animations/ba_return_to_the_forest.webp";
import ba_rip_current from "../../../assets/animations/ba_rip_current.webp";
import ba_scorching_strike from "../../../assets/animations/ba_scorching_strike.webp";
import ba_self_sabotage from "../../../assets/animations/ba_self_sabotage.webp";
import ba_sharpen from "../../../assets/animations/ba_sharpen.webp";
import ba_skev_pulse from "../../../assets/animations/ba_skev_pulse.webp";
import ba_skev_strike from "../../../assets/animations/ba_skev_strike.webp";
import ba_smooth_swipe from "../../../assets/animations/ba_smooth_swipe.webp";
import ba_snowpocalypse from "../../../assets/animations/ba_snowpocalypse.webp";
import ba_spike_eruption from "../../../assets/animations/ba_spike_eruption.webp";
import ba_spiked_shell from "../../../assets/animations/ba_spiked_shell.webp";
import ba_spine_barrage from "../../../assets/animations/ba_spine_barrage.webp";
import ba_splinter from "../../../assets/animations/ba_splinter.webp";
import ba_steamroll from "../../../assets/animations/ba_steamroll.webp";
import ba_steel_whirl from "../../../assets/animations/ba_steel_whirl.webp";
import ba_stone_mirror from "../../../assets/animations/ba_stone_mirror.webp";
import ba_stone_surge from "../../../assets/animations/ba_stone_surge.webp";
import ba_super_soak from "../../../assets/animations/ba_super_soak.webp";
import ba_supernova from "../../../assets/animations/ba_supernova.webp";
import ba_surging_tides from "../../../assets/animations/ba_surging_tides.webp";
import ba_sylvan_pulse from "../../../assets/animations/ba_sylvan_pulse.webp";
import ba_temper from "../../../assets/animations/ba_temper.webp";
import ba_tree_trunk_smash from "../../../assets/animations/ba_tree_trunk_smash.webp";
import ba_unbridled_rage from "../../../assets/animations/ba_unbridled_rage.webp";
import ba_undertow from "../../../assets/animations/ba_undertow.webp";
import ba_unwavering_flame from "../../../assets/animations/ba_unwavering_flame.webp";
import ba_vertical_plummet from "../../../assets/animations/ba_vertical_plummet.webp";
import ba_vitality_sap from "../../../assets/animations/ba_vitality_sap.webp";
import ba_volcanic_outburst from "../../../assets/animations/ba_volcanic_outburst.webp";
import ba_water_crossfire from "../../../assets/animations/ba_water_crossfire.webp";
import ba_water_tornado from "../../../assets/animations/ba_water_tornado.webp";
import ba_watermelon_seed from "../../../assets/animations/ba_watermelon_seed.webp";
import ba_wild_flurry from "../../../assets/animations/ba_wild_flurry.webp";
import ba_wrecking_ball from "../../../assets/animations/ba_wrecking_ball.webp";

/** Each sheet's file by its name, and how many cells stand in one of its rows. */
export const packagedSheets: Record<
	string,
	{ picture: ImageSourcePropType; columns: number }
> = {
	ba_crossfire: { picture: ba_crossfire, columns: 4 },
	ba_girlboss: { picture: ba_girlboss, columns: 4 },
	ba_gatekeep: { picture: ba_gatekeep, columns: 10 },
	ba_gaslight: { picture: ba_gaslight, columns: 6 },
	ba_log_thump: { picture: ba_log_thump, columns: 3 },
	ba_super_soak: { picture: ba_super_soak, columns: 4 },
	ba_bubble_blast: { picture: ba_bubble_blast, columns: 4 },
	ba_entangle: { picture: ba_entangle, columns: 7 },
	ba_germinate: { picture: ba_germinate, columns: 7 },
	ba_smooth_swipe: { picture: ba_smooth_swipe, columns: 4 },
	ba_arctic_gust: { picture: ba_arctic_gust, columns: 6 },
	ba_cold_snap: { picture: ba_cold_snap, columns: 4 },
	ba_downpour: { picture: ba_downpour, columns: 6 },
	ba_rip_current: { picture: ba_rip_current, columns: 4 },
	ba_undertow: { picture: ba_undertow, columns: 5 },
	ba_nerves_of_steel: { picture: ba_nerves_of_steel, columns: 7 },
	ba_growth_spurt: { picture: ba_growth_spurt, columns: 5 },
	ba_stone_surge: { picture: ba_stone_surge, columns: 5 },
	ba_frost_armor: { picture: ba_frost_armor, columns: 7 },
	ba_hydro_gulp: { picture: ba_hydro_gulp, columns: 5 },
	ba_ice_shatter: { picture: ba_ice_shatter, columns: 5 },
	ba_snowpocalypse: { picture: ba_snowpocalypse, columns: 4 },
	ba_laser_precision: { picture: ba_laser_precision, columns: 4 },
	ba_sharpen: { picture: ba_sharpen, columns: 8 },
	ba_temper: { picture: ba_temper, columns: 8 },
	ba_oxidize: { picture: ba_oxidize, columns: 6 },
	ba_leaf_volley: { picture: ba_leaf_volley, columns: 4 },
	ba_iron_claw: { picture: ba_iron_claw, columns: 5 },
	ba_tree_trunk_smash: { picture: ba_tree_trunk_smash, columns: 3 },
	ba_sylvan_pulse: { picture: ba_sylvan_pulse, columns: 3 },
	ba_hydraulic_press: { picture: ba_hydraulic_press, columns: 6 },
	ba_wrecking_ball: { picture: ba_wrecking_ball, columns: 4 },
	ba_cauterize: { picture: ba_cauterize, columns: 7 },
	ba_firestorm: { picture: ba_firestorm, columns: 4 },
	ba_dragon_breath: { picture: ba_dragon_breath, columns: 5 },
	ba_fiery_rampage: { picture: ba_fiery_rampage, columns: 6 },
	ba_boosted_water: { picture: ba_boosted_water, columns: 5 },
	ba_boosted_wood: { picture: ba_boosted_wood, columns: 7 },
	ba_boosted_fire: { picture: ba_boosted_fire, columns: 6 },
	ba_boosted_earth: { picture: ba_boosted_earth, columns: 6 },
	ba_boosted_metal: { picture: ba_boosted_metal, columns: 5 },
	ba_hit_spark: { picture: ba_hit_spark, columns: 4 },
	ba_fragment_burst: { picture: ba_fragment_burst, columns: 5 },
	ba_return_to_the_forest: { picture: ba_return_to_the_forest, columns: 3 },
	ba_jungle_rush: { picture: ba_jungle_rush, columns: 4 },
	ba_excavation: { picture: ba_excavation, columns: 4 },
	ba_crystallize: { picture: ba_crystallize, columns: 7 },
	ba_entwine: { picture: ba_entwine, columns: 4 },
	ba_poke: { picture: ba_poke, columns: 4 },
	ba_firecracker: { picture: ba_firecracker, columns: 6 },
	ba_flames_of_fury: { picture: ba_flames_of_fury, columns: 6 },
	ba_heat_up: { picture: ba_heat_up, columns: 7 },
	ba_molten_fury: { picture: ba_molten_fury, columns: 7 },
	ba_supernova: { picture: ba_supernova, columns: 5 },
	ba_splinter: { picture: ba_splinter, columns: 4 },
	ba_mineralize: { picture: ba_mineralize, columns: 8 },
	ba_reflecting_stone: { picture: ba_reflecting_stone, columns: 7 },
	ba_geosquash: { picture: ba_geosquash, columns: 4 },
	ba_spiked_shell: { picture: ba_spiked_shell, columns: 11 },
	ba_spine_barrage: { picture: ba_spine_barrage, columns: 6 },
	ba_spike_eruption: { picture: ba_spike_eruption, columns: 7 },
	ba_frantic_lunge: { picture: ba_frantic_lunge, columns: 5 },
	ba_surging_tides: { picture: ba_surging_tides, columns: 7 },
	ba_alloy_burst: { picture: ba_alloy_burst, columns: 4 },
	ba_corrosive_blast: { picture: ba_corrosive_blast, columns: 4 },
	ba_backstab: { picture: ba_backstab, columns: 4 },
	ba_unbridled_rage: { picture: ba_unbridled_rage, columns: 7 },
	ba_brambles: { picture: ba_brambles, columns: 7 },
	ba_wild_flurry: { picture: ba_wild_flurry, columns: 8 },
	ba_icy_rapids: { picture: ba_icy_rapids, columns: 8 },
	ba_pass_the_torch: { picture: ba_pass_the_torch, columns: 7 },
	ba_skev_strike: { picture: ba_skev_strike, columns: 6 },
	ba_big_dream: { picture: ba_big_dream, columns: 5 },
	ba_decomposition_aura: { picture: ba_decomposition_aura, columns: 7 },
	ba_vitality_sap: { picture: ba_vitality_sap, columns: 4 },
	ba_deepening_madness: { picture: ba_deepening_madness, columns: 4 },
	ba_mending_strike: { picture: ba_mending_strike, columns: 5 },
	ba_festering_flame: { picture: ba_festering_flame, columns: 4 },
	ba_skev_pulse: { picture: ba_skev_pulse, columns: 4 },
	ba_devour: { picture: ba_devour, columns: 6 },
	ba_watermelon_seed: { picture: ba_watermelon_seed, columns: 7 },
	ba_steel_whirl: { picture: ba_steel_whirl, columns: 6 },
	ba_ice_breath: { picture: ba_ice_breath, columns: 3 },
	ba_unwavering_flame: { picture: ba_unwavering_flame, columns: 4 },
	ba_rainbow_smoke: { picture: ba_rainbow_smoke, columns: 6 },
	ba_lethargic_whack: { picture: ba_lethargic_whack, columns: 4 },
	ba_briar_seed: { picture: ba_briar_seed, columns: 5 },
	ba_volcanic_outburst: { picture: ba_volcanic_outburst, columns: 3 },
	ba_self_sabotage: { picture: ba_self_sabotage, columns: 4 },
	ba_ram: { picture: ba_ram, columns: 3 },
	ba_erode: { picture: ba_erode, columns: 4 },
	ba_quaking_retribution: { picture: ba_quaking_retribution, columns: 4 },
	ba_imminent_shockwave: { picture: ba_imminent_shockwave, columns: 3 },
	ba_landslide: { picture: ba_landslide, columns: 3 },
	ba_grounding: { picture: ba_grounding, columns: 7 },
	ba_steamroll: { picture: ba_steamroll, columns: 4 },
	ba_crystal_beam: { picture: ba_crystal_beam, columns: 4 },
	ba_dancing_blades: { picture: ba_dancing_blades, columns: 8 },
	ba_hot_potato: { picture: ba_hot_potato, columns: 7 },
	ba_pyromania: { picture: ba_pyromania, columns: 7 },
	ba_flame_gobble: { picture: ba_flame_gobble, columns: 4 },
	ba_conspiracy_theory: { picture: ba_conspiracy_theory, columns: 7 },
	ba_awooga: { picture: ba_awooga, columns: 4 },
	ba_buff: { picture: ba_buff, columns: 5 },
	ba_debuff: { picture: ba_debuff, columns: 5 },
	ba_flame_lance: { picture: ba_flame_lance, columns: 3 },
	ba_dissolve: { picture: ba_dissolve, columns: 5 },
	ba_repurpose: { picture: ba_repurpose, columns: 5 },
	ba_vertical_plummet: { picture: ba_vertical_plummet, columns: 5 },
	ba_crystal_smash: { picture: ba_crystal_smash, columns: 4 },
	ba_cold_shoulder: { picture: ba_cold_shoulder, columns: 4 },
	ba_crit: { picture: ba_crit, columns: 4 },
	ba_molten_fury_blue: { picture: ba_molten_fury_blue, columns: 7 },
	ba_primal_charge: { picture: ba_primal_charge, columns: 4 },
	ba_stone_mirror: { picture: ba_stone_mirror, columns: 7 },
	ba_dark_blast: { picture: ba_dark_blast, columns: 4 },
	ba_fire_tornado: { picture: ba_fire_tornado, columns: 6 },
	ba_hailstorm: { picture: ba_hailstorm, columns: 6 },
	ba_water_crossfire: { picture: ba_water_crossfire, columns: 7 },
	ba_water_tornado: { picture: ba_water_tornado, columns: 6 },
	ba_scorching_strike: { picture: ba_scorching_strike, columns: 4 },
};

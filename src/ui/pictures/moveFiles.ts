// Written by tools/art/moves.ts.
import type { ImageSourcePropType } from "react-native";
import ms_alloy_burst from "../../../assets/moves/ms_alloy_burst.webp";
import ms_arctic_gust from "../../../assets/moves/ms_arctic_gust.webp";
import ms_awooga from "../../../assets/moves/ms_awooga.webp";
import ms_backstab from "../../../assets/moves/ms_backstab.webp";
import ms_big_dream from "../../../assets/moves/ms_big_dream.webp";
import ms_brambles from "../../../assets/moves/ms_brambles.webp";
import ms_briar_seed from "../../../assets/moves/ms_briar_seed.webp";
import ms_bubble_blast from "../../../assets/moves/ms_bubble_blast.webp";
import ms_cauterize from "../../../assets/moves/ms_cauterize.webp";
import ms_cold_shoulder from "../../../assets/moves/ms_cold_shoulder.webp";
import ms_cold_snap from "../../../assets/moves/ms_cold_snap.webp";
import ms_conspiracy_theory from "../../../assets/moves/ms_conspiracy_theory.webp";
import ms_copycat from "../../../assets/moves/ms_copycat.webp";
import ms_corrosive_blast from "../../../assets/moves/ms_corrosive_blast.webp";
import ms_crossfire from "../../../assets/moves/ms_crossfire.webp";
import ms_crystal_beam from "../../../assets/moves/ms_crystal_beam.webp";
import ms_crystal_smash from "../../../assets/moves/ms_crystal_smash.webp";
import ms_crystallize from "../../../assets/moves/ms_crystallize.webp";
import ms_dancing_blades from "../../../assets/moves/ms_dancing_blades.webp";
import ms_decomposition_aura from "../../../assets/moves/ms_decomposition_aura.webp";
import ms_deepening_madness from "../../../assets/moves/ms_deepening_madness.webp";
import ms_devour from "../../../assets/moves/ms_devour.webp";
import ms_ding_dong from "../../../assets/moves/ms_ding_dong.webp";
import ms_dissolve from "../../../assets/moves/ms_dissolve.webp";
import ms_downpour from "../../../assets/moves/ms_downpour.webp";
import ms_draconic_zen from "../../../assets/moves/ms_draconic_zen.webp";
import ms_dragon_breath from "../../../assets/moves/ms_dragon_breath.webp";
import ms_entangle from "../../../assets/moves/ms_entangle.webp";
import ms_erode from "../../../assets/moves/ms_erode.webp";
import ms_excavation from "../../../assets/moves/ms_excavation.webp";
import ms_festering_flame from "../../../assets/moves/ms_festering_flame.webp";
import ms_fiery_rampage from "../../../assets/moves/ms_fiery_rampage.webp";
import ms_firecracker from "../../../assets/moves/ms_firecracker.webp";
import ms_firestorm from "../../../assets/moves/ms_firestorm.webp";
import ms_flame_gobble from "../../../assets/moves/ms_flame_gobble.webp";
import ms_flame_lance from "../../../assets/moves/ms_flame_lance.webp";
import ms_flames_of_fury from "../../../assets/moves/ms_flames_of_fury.webp";
import ms_fragment_burst from "../../../assets/moves/ms_fragment_burst.webp";
import ms_frantic_lunge from "../../../assets/moves/ms_frantic_lunge.webp";
import ms_frost_armor from "../../../assets/moves/ms_frost_armor.webp";
import ms_gaslight from "../../../assets/moves/ms_gaslight.webp";
import ms_gatekeep from "../../../assets/moves/ms_gatekeep.webp";
import ms_geosquash from "../../../assets/moves/ms_geosquash.webp";
import ms_germinate from "../../../assets/moves/ms_germinate.webp";
import ms_girlboss from "../../../assets/moves/ms_girlboss.webp";
import ms_going_nuclear from "../../../assets/moves/ms_going_nuclear.webp";
import ms_grounding from "../../../assets/moves/ms_grounding.webp";
import ms_growth_spurt from "../../../assets/moves/ms_growth_spurt.webp";
import ms_hard_crust from "../../../assets/moves/ms_hard_crust.webp";
import ms_heat_up from "../../../assets/moves/ms_heat_up.webp";
import ms_hot_potato from "../../../assets/moves/ms_hot_potato.webp";
import ms_hydraulic_press from "../../../assets/moves/ms_hydraulic_press.webp";
import ms_hydro_gulp from "../../../assets/moves/ms_hydro_gulp.webp";
import ms_ice_breath from "../../../assets/moves/ms_ice_breath.webp";
import ms_ice_shatter from "../../../assets/moves/ms_ice_shatter.webp";
import ms_icy_rapids from "../../../assets/moves/ms_icy_rapids.webp";
import ms_imaginary_friend from "../../../assets/moves/ms_imaginary_friend.webp";
import ms_imminent_shockwave from "../../../assets/moves/ms_imminent_shockwave.webp";
import ms_iron_claw from "../../../assets/moves/ms_iron_claw.webp";
import ms_isolate from "../../../assets/moves/ms_isolate.webp";
import ms_jitters from "../../../assets/moves/ms_jitters.webp";
import ms_jungle_rush from "../../../assets/moves/ms_jungle_rush.webp";
import ms_landslide from "../../../assets/moves/ms_landslide.webp";
import ms_laser_precision from "../../../assets/moves/ms_laser_precision.webp";
import ms_latent_misery from "../../../assets/moves/ms_latent_misery.webp";
import ms_leaf_volley from "../../../assets/moves/ms_leaf_volley.webp";
import ms_lethargic_whack from "../../../assets/moves/ms_lethargic_whack.webp";
import ms_log_thump from "../../../assets/moves/ms_log_thump.webp";
import ms_meaning_of_life from "../../../assets/moves/ms_meaning_of_life.webp";
import ms_mending_strike from "../../../assets/moves/ms_mending_strike.webp";
import ms_mineralize from "../../../assets/moves/ms_mineralize.webp";
import ms_molten_fury from "../../../assets/moves/ms_molten_fury.webp";
import ms_nerves_of_steel from "../../../assets/moves/ms_nerves_of_steel.webp";
import ms_oxidize from "../../../assets/moves/ms_oxidize.webp";
import ms_parting_blow from "../../../assets/moves/ms_parting_blow.webp";
import ms_pass_the_torch from "../../../assets/moves/ms_pass_the_torch.webp";
import ms_poke from "../../../assets/moves/ms_poke.webp";
import ms_primal_charge from "../../../assets/moves/ms_primal_charge.webp";
import ms_pyromania from "../../../assets/moves/ms_pyromania.webp";
import ms_quaking_retribution from "../../../assets/moves/ms_quaking_retribution.webp";
import ms_ram from "../../../assets/moves/ms_ram.webp";
import ms_reflecting_stone from "../../../assets/moves/ms_reflecting_stone.webp";
import ms_regal_spikes from "../../../assets/moves/ms_regal_spikes.webp";
import ms_repurpose from "../../../assets/moves/ms_repurpose.webp";
import ms_return_to_the_forest from "../../../assets/moves/ms_return_to_the_forest.webp";
import ms_rip_current from "../../../assets/moves/ms_rip_current.webp";
import ms_self_sabotage from "../../../assets/moves/ms_self_sabotage.webp";
import ms_shapeshift from "../../../assets/moves/ms_shapeshift.webp";
import ms_sharpen from "../../../assets/moves/ms_sharpen.webp";
import ms_skev_pulse from "../../../assets/moves/ms_skev_pulse.webp";
import ms_skev_strike from "../../../assets/moves/ms_skev_strike.webp";
import ms_smooth_swipe from "../../../assets/moves/ms_smooth_swipe.webp";
import ms_snowpocalypse from "../../../assets/moves/ms_snowpocalypse.webp";
import ms_spiked_shell from "../../../assets/moves/ms_spiked_shell.webp";
import ms_spine_barrage from "../../../assets/moves/ms_spine_barrage.webp";
import ms_splinter from "../../../assets/moves/ms_splinter.webp";
import ms_steamroll from "../../../assets/moves/ms_steamroll.webp";
import ms_steel_whirl from "../../../assets/moves/ms_steel_whirl.webp";
import ms_stone_mirror from "../../../assets/moves/ms_stone_mirror.webp";
import ms_stone_surge from "../../../assets/moves/ms_stone_surge.webp";
import ms_super_soak from "../../../assets/moves/ms_super_soak.webp";
import ms_supernova from "../../../assets/moves/ms_supernova.webp";
import ms_surging_tides from "../../../assets/moves/ms_surging_tides.webp";
import ms_sylvan_pulse from "../../../assets/moves/ms_sylvan_pulse.webp";
import ms_temper from "../../../assets/moves/ms_temper.webp";
import ms_tendril_slap from "../../../assets/moves/ms_tendril_slap.webp";
import ms_toxify from "../../../assets/moves/ms_toxify.webp";
import ms_tree_trunk_smash from "../../../assets/moves/ms_tree_trunk_smash.webp";
import ms_unbridled_rage from "../../../assets/moves/ms_unbridled_rage.webp";
import ms_undertow from "../../../assets/moves/ms_undertow.webp";
import ms_unwavering_flame from "../../../assets/moves/ms_unwavering_flame.webp";
import ms_vertical_plummet from "../../../assets/moves/ms_vertical_plummet.webp";
import ms_vitality_sap from "../../../assets/moves/ms_vitality_sap.webp";
import ms_volcanic_outburst from "../../../assets/moves/ms_volcanic_outburst.webp";
import ms_watermelon_seed from "../../../assets/moves/ms_watermelon_seed.webp";
import ms_wild_flurry from "../../../assets/moves/ms_wild_flurry.webp";
import ms_wrecking_ball from "../../../assets/moves/ms_wrecking_ball.webp";

/** The packaged file of each move's thumbnail, by its name. */
export const moveFiles: Record<string, ImageSourcePropType> = {
	ms_alloy_burst,
	ms_arctic_gust,
	ms_awooga,
	ms_backstab,
	ms_big_dream,
	ms_brambles,
	ms_briar_seed,
	ms_bubble_blast,
	ms_cauterize,
	ms_cold_shoulder,
	ms_cold_snap,
	ms_conspiracy_theory,
	ms_copycat,
	ms_corrosive_blast,
	ms_crossfire,
	ms_crystal_beam,
	ms_crystal_smash,
	ms_crystallize,
	ms_dancing_blades,
	ms_decomposition_aura,
	ms_deepening_madness,
	ms_devour,
	ms_ding_dong,
	ms_dissolve,
	ms_downpour,
	ms_draconic_zen,
	ms_dragon_breath,
	ms_entangle,
	ms_erode,
	ms_excavation,
	ms_festering_flame,
	ms_fiery_rampage,
	ms_firecracker,
	ms_firestorm,
	ms_flame_gobble,
	ms_flame_lance,
	ms_flames_of_fury,
	ms_fragment_burst,
	ms_frantic_lunge,
	ms_frost_armor,
	ms_gaslight,
	ms_gatekeep,
	ms_geosquash,
	ms_germinate,
	ms_girlboss,
	ms_going_nuclear,
	ms_grounding,
	ms_growth_spurt,
	ms_hard_crust,
	ms_heat_up,
	ms_hot_potato,
	ms_hydraulic_press,
	ms_hydro_gulp,
	ms_ice_breath,
	ms_ice_shatter,
	ms_icy_rapids,
	ms_imaginary_friend,
	ms_imminent_shockwave,
	ms_iron_claw,
	ms_isolate,
	ms_jitters,
	ms_jungle_rush,
	ms_landslide,
	ms_laser_precision,
	ms_latent_misery,
	ms_leaf_volley,
	ms_lethargic_whack,
	ms_log_thump,
	ms_meaning_of_life,
	ms_mending_strike,
	ms_mineralize,
	ms_molten_fury,
	ms_nerves_of_steel,
	ms_oxidize,
	ms_parting_blow,
	ms_pass_the_torch,
	ms_poke,
	ms_primal_charge,
	ms_pyromania,
	ms_quaking_retribution,
	ms_ram,
	ms_reflecting_stone,
	ms_regal_spikes,
	ms_repurpose,
	ms_return_to_the_forest,
	ms_rip_current,
	ms_self_sabotage,
	ms_shapeshift,
	ms_sharpen,
	ms_skev_pulse,
	ms_skev_strike,
	ms_smooth_swipe,
	ms_snowpocalypse,
	ms_spiked_shell,
	ms_spine_barrage,
	ms_splinter,
	ms_steamroll,
	ms_steel_whirl,
	ms_stone_mirror,
	ms_stone_surge,
	ms_super_soak,
	ms_supernova,
	ms_surging_tides,
	ms_sylvan_pulse,
	ms_temper,
	ms_tendril_slap,
	ms_toxify,
	ms_tree_trunk_smash,
	ms_unbridled_rage,
	ms_undertow,
	ms_unwavering_flame,
	ms_vertical_plummet,
	ms_vitality_sap,
	ms_volcanic_outburst,
	ms_watermelon_seed,
	ms_wild_flurry,
	ms_wrecking_ball,
};

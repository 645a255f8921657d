// Written by tools/art/items.ts.
import type { ImageSourcePropType } from "react-native";
import abandonment_wish from "../../../assets/pictures/abandonment_wish.webp";
import adventure_buddy_hat from "../../../assets/pictures/adventure_buddy_hat.webp";
import alkaline_estrangement_scarf from "../../../assets/pictures/alkaline_estrangement_scarf.webp";
import amanita_mushroom from "../../../assets/pictures/amanita_mushroom.webp";
import anger_wish from "../../../assets/pictures/anger_wish.webp";
import angry_scarf from "../../../assets/pictures/angry_scarf.webp";
import anxiety_scarf from "../../../assets/pictures/anxiety_scarf.webp";
import anxious_wish from "../../../assets/pictures/anxious_wish.webp";
import apathy_wish from "../../../assets/pictures/apathy_wish.webp";
import aqua_spiked_collar from "../../../assets/pictures/aqua_spiked_collar.webp";
import arcane_crown from "../../../assets/pictures/arcane_crown.webp";
import arcane_scarf from "../../../assets/pictures/arcane_scarf.webp";
import backwards_cap from "../../../assets/pictures/backwards_cap.webp";
import backwards_clock from "../../../assets/pictures/backwards_clock.webp";
import baseball_cap from "../../../assets/pictures/baseball_cap.webp";
import bat_headband from "../../../assets/pictures/bat_headband.webp";
import bath_bomb from "../../../assets/pictures/bath_bomb.webp";
import beat_up_styrofoam_cup from "../../../assets/pictures/beat_up_styrofoam_cup.webp";
import bedtime_book from "../../../assets/pictures/bedtime_book.webp";
import bee_antennae from "../../../assets/pictures/bee_antennae.webp";
import beef_noodle_soup from "../../../assets/pictures/beef_noodle_soup.webp";
import beige_beret from "../../../assets/pictures/beige_beret.webp";
import bejeweled_cowboy_hat from "../../../assets/pictures/bejeweled_cowboy_hat.webp";
import bejeweled_crown from "../../../assets/pictures/bejeweled_crown.webp";
import bejeweled_pink_scarf from "../../../assets/pictures/bejeweled_pink_scarf.webp";
import beret from "../../../assets/pictures/beret.webp";
import berry_butterfly from "../../../assets/pictures/berry_butterfly.webp";
import berry_lotus from "../../../assets/pictures/berry_lotus.webp";
import berry_scarf from "../../../assets/pictures/berry_scarf.webp";
import bewitched_bonnet from "../../../assets/pictures/bewitched_bonnet.webp";
import biang_biang_noodles from "../../../assets/pictures/biang_biang_noodles.webp";
import big_gulp_elderberry from "../../../assets/pictures/big_gulp_elderberry.webp";
import big_gulp_ginseng from "../../../assets/pictures/big_gulp_ginseng.webp";
import big_gulp_hibiscus from "../../../assets/pictures/big_gulp_hibiscus.webp";
import big_gulp_jasmine from "../../../assets/pictures/big_gulp_jasmine.webp";
import big_gulp_oolong from "../../../assets/pictures/big_gulp_oolong.webp";
import big_mushroom_hat from "../../../assets/pictures/big_mushroom_hat.webp";
import black_cat_scarf_2022 from "../../../assets/pictures/black_cat_scarf_2022.webp";
import black_diamonds from "../../../assets/pictures/black_diamonds.webp";
import black_spiked_collar from "../../../assets/pictures/black_spiked_collar.webp";
import blue_butterfly_chain from "../../../assets/pictures/blue_butterfly_chain.webp";
import blue_morpho_butterfly from "../../../assets/pictures/blue_morpho_butterfly.webp";
import blue_palm_cap from "../../../assets/pictures/blue_palm_cap.webp";
import blue_pearl_hat from "../../../assets/pictures/blue_pearl_hat.webp";
import blue_ribbon_scarf from "../../../assets/pictures/blue_ribbon_scarf.webp";
import blue_snowflake_scarf from "../../../assets/pictures/blue_snowflake_scarf.webp";
import blue_tie from "../../../assets/pictures/blue_tie.webp";
import bowl_of_rice from "../../../assets/pictures/bowl_of_rice.webp";
import bright_snowflake_scarf from "../../../assets/pictures/bright_snowflake_scarf.webp";
import bubblegum_scarf from "../../../assets/pictures/bubblegum_scarf.webp";
import bunny_ears_2022 from "../../../assets/pictures/bunny_ears_2022.webp";
import bunny_ears_2023 from "../../../assets/pictures/bunny_ears_2023.webp";
import butternut_squash_soup from "../../../assets/pictures/butternut_squash_soup.webp";
import cake_hat from "../../../assets/pictures/cake_hat.webp";
import cake_scarf from "../../../assets/pictures/cake_scarf.webp";
import candy_butterfly from "../../../assets/pictures/candy_butterfly.webp";
import candy_corn_hat from "../../../assets/pictures/candy_corn_hat.webp";
import candy_lotus from "../../../assets/pictures/candy_lotus.webp";
import candy_scarf from "../../../assets/pictures/candy_scarf.webp";
import carrot_angler_hat from "../../../assets/pictures/carrot_angler_hat.webp";
import cataclysmic_crown from "../../../assets/pictures/cataclysmic_crown.webp";
import cataclysmic_scarf from "../../../assets/pictures/cataclysmic_scarf.webp";
import celestial_crown from "../../../assets/pictures/celestial_crown.webp";
import celestial_scarf from "../../../assets/pictures/celestial_scarf.webp";
import checkered_scarf from "../../../assets/pictures/checkered_scarf.webp";
import chef_hat from "../../../assets/pictures/chef_hat.webp";
import cherry_blossom_crown from "../../../assets/pictures/cherry_blossom_crown.webp";
import chunky_knit_scarf from "../../../assets/pictures/chunky_knit_scarf.webp";
import cleansing_tea from "../../../assets/pictures/cleansing_tea.webp";
import coffee_mug from "../../../assets/pictures/coffee_mug.webp";
import cone_hat from "../../../assets/pictures/cone_hat.webp";
import construction_hat from "../../../assets/pictures/construction_hat.webp";
import coral_sun_hat from "../../../assets/pictures/coral_sun_hat.webp";
import corrosive_crown from "../../../assets/pictures/corrosive_crown.webp";
import corrosive_scarf from "../../../assets/pictures/corrosive_scarf.webp";
import cosmic_butterfly from "../../../assets/pictures/cosmic_butterfly.webp";
import cosmic_lotus from "../../../assets/pictures/cosmic_lotus.webp";
import cosmic_scarf from "../../../assets/pictures/cosmic_scarf.webp";
import cosmic_truffle from "../../../assets/pictures/cosmic_truffle.webp";
import cosmos_flower from "../../../assets/pictures/cosmos_flower.webp";
import cotton_candy_butterfly from "../../../assets/pictures/cotton_candy_butterfly.webp";
import cotton_candy_scarf from "../../../assets/pictures/cotton_candy_scarf.webp";
import cottton_candy_lotus from "../../../assets/pictures/cottton_candy_lotus.webp";
import cowboy_hat from "../../../assets/pictures/cowboy_hat.webp";
import cowboy_scarf from "../../../assets/pictures/cowboy_scarf.webp";
import cringe_wish from "../../../assets/pictures/cringe_wish.webp";
import cryptic_crown from "../../../assets/pictures/cryptic_crown.webp";
import cryptic_scarf from "../../../assets/pictures/cryptic_scarf.webp";
import curious_wish from "../../../assets/pictures/curious_wish.webp";
import daisy_chain from "../../../assets/pictures/daisy_chain.webp";
import dandelion from "../../../assets/pictures/dandelion.webp";
import dark_crown from "../../../assets/pictures/dark_crown.webp";
import death_cap_mushroom from "../../../assets/pictures/death_cap_mushroom.webp";
import deer_antlers from "../../../assets/pictures/deer_antlers.webp";
import deer_scarf from "../../../assets/pictures/deer_scarf.webp";
import defiance_wish from "../../../assets/pictures/defiance_wish.webp";
import desperate_wish from "../../../assets/pictures/desperate_wish.webp";
import determination_wish from "../../../assets/pictures/determination_wish.webp";
import diamond_choker from "../../../assets/pictures/diamond_choker.webp";
import diamond_collar from "../../../assets/pictures/diamond_collar.webp";
import diplomats_medal from "../../../assets/pictures/diplomats_medal.webp";
import disdain_wish from "../../../assets/pictures/disdain_wish.webp";
import doge_scarf from "../../../assets/pictures/doge_scarf.webp";
import downbad_wish from "../../../assets/pictures/downbad_wish.webp";
import dracula_cloak from "../../../assets/pictures/dracula_cloak.webp";
import dream_reaper from "../../../assets/pictures/dream_reaper.webp";
import duck from "../../../assets/pictures/duck.webp";
import earth_crown from "../../../assets/pictures/earth_crown.webp";
import easel from "../../../assets/pictures/easel.webp";
import easter_egg_2022 from "../../../assets/pictures/easter_egg_2022.webp";
import easter_egg_2023 from "../../../assets/pictures/easter_egg_2023.webp";
import easter_egg_hat_2022 from "../../../assets/pictures/easter_egg_hat_2022.webp";
import easter_egg_hat_2023 from "../../../assets/pictures/easter_egg_hat_2023.webp";
import elderberry_tea from "../../../assets/pictures/elderberry_tea.webp";
import elemental_crown from "../../../assets/pictures/elemental_crown.webp";
import elemental_scarf from "../../../assets/pictures/elemental_scarf.webp";
import envious_scarf from "../../../assets/pictures/envious_scarf.webp";
import envy_wish from "../../../assets/pictures/envy_wish.webp";
import ephemeral_crown from "../../../assets/pictures/ephemeral_crown.webp";
import ephemeral_scarf from "../../../assets/pictures/ephemeral_scarf.webp";
import espresso_shot from "../../../assets/pictures/espresso_shot.webp";
import estrangement_wish from "../../../assets/pictures/estrangement_wish.webp";
import ethereal_crown from "../../../assets/pictures/ethereal_crown.webp";
import ethereal_scarf from "../../../assets/pictures/ethereal_scarf.webp";
import fall_camel_scarf from "../../../assets/pictures/fall_camel_scarf.webp";
import fathomless_crown from "../../../assets/pictures/fathomless_crown.webp";
import fathomless_scarf from "../../../assets/pictures/fathomless_scarf.webp";
import felt_fedora from "../../../assets/pictures/felt_fedora.webp";
import fire_crown from "../../../assets/pictures/fire_crown.webp";
import firecracker_pop from "../../../assets/pictures/firecracker_pop.webp";
import flamingo_float_hat from "../../../assets/pictures/flamingo_float_hat.webp";
import floral_crochet_hat from "../../../assets/pictures/floral_crochet_hat.webp";
import fluffy_bunny_scarf_2022 from "../../../assets/pictures/fluffy_bunny_scarf_2022.webp";
import fluffy_bunny_scarf_2023 from "../../../assets/pictures/fluffy_bunny_scarf_2023.webp";
import fluffy_pillow from "../../../assets/pictures/fluffy_pillow.webp";
import frog_hat from "../../../assets/pictures/frog_hat.webp";
import fuzzy_mittens from "../../../assets/pictures/fuzzy_mittens.webp";
import galbi_jim from "../../../assets/pictures/galbi_jim.webp";
import ghost_hat_2022 from "../../../assets/pictures/ghost_hat_2022.webp";
import ghost_mushroom from "../../../assets/pictures/ghost_mushroom.webp";
import ghostly_scarf_2022 from "../../../assets/pictures/ghostly_scarf_2022.webp";
import ginseng_tea from "../../../assets/pictures/ginseng_tea.webp";
import glee_wish from "../../../assets/pictures/glee_wish.webp";
import gluttony_wish from "../../../assets/pictures/gluttony_wish.webp";
import gold_diamond_necklace from "../../../assets/pictures/gold_diamond_necklace.webp";
import gold_knight from "../../../assets/pictures/gold_knight.webp";
import golden_halo from "../../../assets/pictures/golden_halo.webp";
import golden_lonely_coffee from "../../../assets/pictures/golden_lonely_coffee.webp";
import golden_rabbit_scarf_2023 from "../../../assets/pictures/golden_rabbit_scarf_2023.webp";
import gooey_sticker from "../../../assets/pictures/gooey_sticker.webp";
import gravity_butterfly from "../../../assets/pictures/gravity_butterfly.webp";
import gravity_lotus from "../../../assets/pictures/gravity_lotus.webp";
import gravity_scarf from "../../../assets/pictures/gravity_scarf.webp";
import gray_lotus from "../../../assets/pictures/gray_lotus.webp";
import greed_wish from "../../../assets/pictures/greed_wish.webp";
import green_ribbon_scarf from "../../../assets/pictures/green_ribbon_scarf.webp";
import grumpy_wish from "../../../assets/pictures/grumpy_wish.webp";
import gua_sha from "../../../assets/pictures/gua_sha.webp";
import headphones from "../../../assets/pictures/headphones.webp";
import heros_medal from "../../../assets/pictures/heros_medal.webp";
import hibiscus_chain from "../../../assets/pictures/hibiscus_chain.webp";
import hibiscus_flower from "../../../assets/pictures/hibiscus_flower.webp";
import hibiscus_tea from "../../../assets/pictures/hibiscus_tea.webp";
import ice_cream_hat from "../../../assets/pictures/ice_cream_hat.webp";
import ice_cream_sandwich from "../../../assets/pictures/ice_cream_sandwich.webp";
import ice_flower from "../../../assets/pictures/ice_flower.webp";
import iced_coffee from "../../../assets/pictures/iced_coffee.webp";
import icy_tiara from "../../../assets/pictures/icy_tiara.webp";
import illusive_crown from "../../../assets/pictures/illusive_crown.webp";
import illusive_scarf from "../../../assets/pictures/illusive_scarf.webp";
import insulated_mug from "../../../assets/pictures/insulated_mug.webp";
import intoxicating_crown from "../../../assets/pictures/intoxicating_crown.webp";
import intoxicating_scarf from "../../../assets/pictures/intoxicating_scarf.webp";
import iridescent_butterfly from "../../../assets/pictures/iridescent_butterfly.webp";
import itchy_sticker from "../../../assets/pictures/itchy_sticker.webp";
import jaded_crown from "../../../assets/pictures/jaded_crown.webp";
import jaded_scarf from "../../../assets/pictures/jaded_scarf.webp";
import jasmine_tea from "../../../assets/pictures/jasmine_tea.webp";
import jealous_wish from "../../../assets/pictures/jealous_wish.webp";
import jellyfish_scarf from "../../../assets/pictures/jellyfish_scarf.webp";
import jester_hat from "../../../assets/pictures/jester_hat.webp";
import judgement_wish from "../../../assets/pictures/judgement_wish.webp";
import juicy_fruit from "../../../assets/pictures/juicy_fruit.webp";
import kaisen_donburi from "../../../assets/pictures/kaisen_donburi.webp";
import karaoke_mic from "../../../assets/pictures/karaoke_mic.webp";
import karen_hair from "../../../assets/pictures/karen_hair.webp";
import keep_out_sign from "../../../assets/pictures/keep_out_sign.webp";
import kings_cloak from "../../../assets/pictures/kings_cloak.webp";
import kings_crown from "../../../assets/pictures/kings_crown.webp";
import kousa from "../../../assets/pictures/kousa.webp";
import laser_chicken_hat from "../../../assets/pictures/laser_chicken_hat.webp";
import lava_lamp from "../../../assets/pictures/lava_lamp.webp";
import lavender_candle from "../../../assets/pictures/lavender_candle.webp";
import lavender_ribbon_scarf from "../../../assets/pictures/lavender_ribbon_scarf.webp";
import lazy_sticker from "../../../assets/pictures/lazy_sticker.webp";
import leaf from "../../../assets/pictures/leaf.webp";
import leather_journal from "../../../assets/pictures/leather_journal.webp";
import legionnaire_hat from "../../../assets/pictures/legionnaire_hat.webp";
import lemon_dolphin_float from "../../../assets/pictures/lemon_dolphin_float.webp";
import lonely_hat from "../../../assets/pictures/lonely_hat.webp";
import lonely_wish from "../../../assets/pictures/lonely_wish.webp";
import lox_bagel from "../../../assets/pictures/lox_bagel.webp";
import lump_of_coal from "../../../assets/pictures/lump_of_coal.webp";
import lust_wish from "../../../assets/pictures/lust_wish.webp";
import lychee_candle from "../../../assets/pictures/lychee_candle.webp";
import mac_and_cheese from "../../../assets/pictures/mac_and_cheese.webp";
import macchiato from "../../../assets/pictures/macchiato.webp";
import maroon_ribbon_scarf from "../../../assets/pictures/maroon_ribbon_scarf.webp";
import matcha_latte from "../../../assets/pictures/matcha_latte.webp";
import mechanical_pencil from "../../../assets/pictures/mechanical_pencil.webp";
import memory_drive from "../../../assets/pictures/memory_drive.webp";
import mermaid_scarf from "../../../assets/pictures/mermaid_scarf.webp";
import mermaid_tiara from "../../../assets/pictures/mermaid_tiara.webp";
import merry_wish from "../../../assets/pictures/merry_wish.webp";
import metal_crown from "../../../assets/pictures/metal_crown.webp";
import mischief_wish from "../../../assets/pictures/mischief_wish.webp";
import miso_ramen from "../../../assets/pictures/miso_ramen.webp";
import moussaka from "../../../assets/pictures/moussaka.webp";
import mushroom_hat from "../../../assets/pictures/mushroom_hat.webp";
import nail_buffers from "../../../assets/pictures/nail_buffers.webp";
import new_york_pizza from "../../../assets/pictures/new_york_pizza.webp";
import nostalgia_wish from "../../../assets/pictures/nostalgia_wish.webp";
import oolong_tea from "../../../assets/pictures/oolong_tea.webp";
import orange_butterfly_chain from "../../../assets/pictures/orange_butterfly_chain.webp";
import organic_acai_bowl from "../../../assets/pictures/organic_acai_bowl.webp";
import organic_kale_salad from "../../../assets/pictures/organic_kale_salad.webp";
import pain_wish from "../../../assets/pictures/pain_wish.webp";
import paisley_cowboy_scarf from "../../../assets/pictures/paisley_cowboy_scarf.webp";
import panic_ii_bucket_hat from "../../../assets/pictures/panic_ii_bucket_hat.webp";
import panic_iii_bucket_hat from "../../../assets/pictures/panic_iii_bucket_hat.webp";
import panic_wish from "../../../assets/pictures/panic_wish.webp";
import paper_heart from "../../../assets/pictures/paper_heart.webp";
import paranoia_wish from "../../../assets/pictures/paranoia_wish.webp";
import parasite_scarf from "../../../assets/pictures/parasite_scarf.webp";
import participation_sticker from "../../../assets/pictures/participation_sticker.webp";
import peach_dolphin_float from "../../../assets/pictures/peach_dolphin_float.webp";
import pearl_cloche_hat from "../../../assets/pictures/pearl_cloche_hat.webp";
import peony_wreath from "../../../assets/pictures/peony_wreath.webp";
import peppermint_tea from "../../../assets/pictures/peppermint_tea.webp";
import pepperoni_slice from "../../../assets/pictures/pepperoni_slice.webp";
import phantom_crown from "../../../assets/pictures/phantom_crown.webp";
import phantom_scarf from "../../../assets/pictures/phantom_scarf.webp";
import pile_of_snow_hat_2022 from "../../../assets/pictures/pile_of_snow_hat_2022.webp";
import pilot_hat from "../../../assets/pictures/pilot_hat.webp";
import pink_dandelion from "../../../assets/pictures/pink_dandelion.webp";
import pink_palm_cap from "../../../assets/pictures/pink_palm_cap.webp";
import pink_spiked_collar from "../../../assets/pictures/pink_spiked_collar.webp";
import pinwheel_hat from "../../../assets/pictures/pinwheel_hat.webp";
import pirate_hat from "../../../assets/pictures/pirate_hat.webp";
import pizza_hat from "../../../assets/pictures/pizza_hat.webp";
import platinum_diamond_necklace from "../../../assets/pictures/platinum_diamond_necklace.webp";
import plunger_hat from "../../../assets/pictures/plunger_hat.webp";
import pompom_hat from "../../../assets/pictures/pompom_hat.webp";
import potted_plant from "../../../assets/pictures/potted_plant.webp";
import pride_wish from "../../../assets/pictures/pride_wish.webp";
import princes_collar from "../../../assets/pictures/princes_collar.webp";
import princess_cape from "../../../assets/pictures/princess_cape.webp";
import princess_hat from "../../../assets/pictures/princess_hat.webp";
import puffer_vest from "../../../assets/pictures/puffer_vest.webp";
import pumpkin_hat_2022 from "../../../assets/pictures/pumpkin_hat_2022.webp";
import pumpkin_pancakes from "../../../assets/pictures/pumpkin_pancakes.webp";
import pumpkin_spice_latte from "../../../assets/pictures/pumpkin_spice_latte.webp";
import purple_beanie from "../../../assets/pictures/purple_beanie.webp";
import racers_medal from "../../../assets/pictures/racers_medal.webp";
import rainbow_butterfly from "../../../assets/pictures/rainbow_butterfly.webp";
import rainbow_party_hat from "../../../assets/pictures/rainbow_party_hat.webp";
import rainbow_scarf from "../../../assets/pictures/rainbow_scarf.webp";
import rainbow_silk_scarf from "../../../assets/pictures/rainbow_silk_scarf.webp";
import red_bowtie from "../../../assets/pictures/red_bowtie.webp";
import red_hat from "../../../assets/pictures/red_hat.webp";
import red_horns from "../../../assets/pictures/red_horns.webp";
import red_pumpkin_scarf from "../../../assets/pictures/red_pumpkin_scarf.webp";
import red_ribbon_scarf from "../../../assets/pictures/red_ribbon_scarf.webp";
import red_snowflake_scarf from "../../../assets/pictures/red_snowflake_scarf.webp";
import red_sunglasses from "../../../assets/pictures/red_sunglasses.webp";
import rejection_wish from "../../../assets/pictures/rejection_wish.webp";
import rejuvenation_root from "../../../assets/pictures/rejuvenation_root.webp";
import resistance_wish from "../../../assets/pictures/resistance_wish.webp";
import resolute_crown from "../../../assets/pictures/resolute_crown.webp";
import resolute_scarf from "../../../assets/pictures/resolute_scarf.webp";
import retro_pink_flower_collar from "../../../assets/pictures/retro_pink_flower_collar.webp";
import royal_dragon_crown from "../../../assets/pictures/royal_dragon_crown.webp";
import royal_estrangement_scarf from "../../../assets/pictures/royal_estrangement_scarf.webp";
import rubber_ring_donut from "../../../assets/pictures/rubber_ring_donut.webp";
import ruby_collar from "../../../assets/pictures/ruby_collar.webp";
import ruby_hair_bow from "../../../assets/pictures/ruby_hair_bow.webp";
import sad_wish from "../../../assets/pictures/sad_wish.webp";
import sadge_wish from "../../../assets/pictures/sadge_wish.webp";
import salt_lamp from "../../../assets/pictures/salt_lamp.webp";
import salty_wish from "../../../assets/pictures/salty_wish.webp";
import sanctimony_wish from "../../../assets/pictures/sanctimony_wish.webp";
import santa_hat from "../../../assets/pictures/santa_hat.webp";
import santa_suit from "../../../assets/pictures/santa_suit.webp";
import scholars_medal from "../../../assets/pictures/scholars_medal.webp";
import sea_dolphin_float from "../../../assets/pictures/sea_dolphin_float.webp";
import seaside_butterfly from "../../../assets/pictures/seaside_butterfly.webp";
import seaside_lotus from "../../../assets/pictures/seaside_lotus.webp";
import seaside_scarf from "../../../assets/pictures/seaside_scarf.webp";
import serpent_hat from "../../../assets/pictures/serpent_hat.webp";
import serpent_scarf from "../../../assets/pictures/serpent_scarf.webp";
import shitake_mushroom from "../../../assets/pictures/shitake_mushroom.webp";
import silk_top_hat from "../../../assets/pictures/silk_top_hat.webp";
import silver_hairpin from "../../../assets/pictures/silver_hairpin.webp";
import skev_cell from "../../../assets/pictures/skev_cell.webp";
import skinny_vanilla_latte from "../../../assets/pictures/skinny_vanilla_latte.webp";
import sleep_mask from "../../../assets/pictures/sleep_mask.webp";
import sleepy_hat from "../../../assets/pictures/sleepy_hat.webp";
import sloth_wish from "../../../assets/pictures/sloth_wish.webp";
import smelly_sticker from "../../../assets/pictures/smelly_sticker.webp";
import snow_cone from "../../../assets/pictures/snow_cone.webp";
import soft_dumbbell from "../../../assets/pictures/soft_dumbbell.webp";
import something_park_cone from "../../../assets/pictures/something_park_cone.webp";
import sonder_wish from "../../../assets/pictures/sonder_wish.webp";
import sorrow_scarf from "../../../assets/pictures/sorrow_scarf.webp";
import special_top_hat from "../../../assets/pictures/special_top_hat.webp";
import spider_hat from "../../../assets/pictures/spider_hat.webp";
import spider_necklace from "../../../assets/pictures/spider_necklace.webp";
import spite_wish from "../../../assets/pictures/spite_wish.webp";
import squid_hat from "../../../assets/pictures/squid_hat.webp";
import stress_ball from "../../../assets/pictures/stress_ball.webp";
import striped_snowflake_scarf from "../../../assets/pictures/striped_snowflake_scarf.webp";
import sunset_butterfly from "../../../assets/pictures/sunset_butterfly.webp";
import sunset_lotus from "../../../assets/pictures/sunset_lotus.webp";
import sunset_scarf from "../../../assets/pictures/sunset_scarf.webp";
import surgical_mask from "../../../assets/pictures/surgical_mask.webp";
import survivors_medal from "../../../assets/pictures/survivors_medal.webp";
import tabloon from "../../../assets/pictures/tabloon.webp";
import tartarean_crown from "../../../assets/pictures/tartarean_crown.webp";
import tartarean_scarf from "../../../assets/pictures/tartarean_scarf.webp";
import tinfoil_hat from "../../../assets/pictures/tinfoil_hat.webp";
import titanium_tiara from "../../../assets/pictures/titanium_tiara.webp";
import top_hat from "../../../assets/pictures/top_hat.webp";
import trick_or_treat_scarf_2022 from "../../../assets/pictures/trick_or_treat_scarf_2022.webp";
import tropical_wreath from "../../../assets/pictures/tropical_wreath.webp";
import turquoise_heart_collar from "../../../assets/pictures/turquoise_heart_collar.webp";
import turtle_hat from "../../../assets/pictures/turtle_hat.webp";
import uni_caviar_toast from "../../../assets/pictures/uni_caviar_toast.webp";
import unicorn_horn from "../../../assets/pictures/unicorn_horn.webp";
import unidentified_crown from "../../../assets/pictures/unidentified_crown.webp";
import unidentified_scarf from "../../../assets/pictures/unidentified_scarf.webp";
import vichyssoise from "../../../assets/pictures/vichyssoise.webp";
import viking_hat from "../../../assets/pictures/viking_hat.webp";
import vivid_dust from "../../../assets/pictures/vivid_dust.webp";
import warm_pink_scarf from "../../../assets/pictures/warm_pink_scarf.webp";
import water_crown from "../../../assets/pictures/water_crown.webp";
import watermelon_hat from "../../../assets/pictures/watermelon_hat.webp";
import watermelon_spiked_collar from "../../../assets/pictures/watermelon_spiked_collar.webp";
import weighted_blanket from "../../../assets/pictures/weighted_blanket.webp";
import whiteboard from "../../../assets/pictures/whiteboard.webp";
import winners_medal from "../../../assets/pictures/winners_medal.webp";
import witch_hat_2022 from "../../../assets/pictures/witch_hat_2022.webp";
import witch_scarf_2022 from "../../../assets/pictures/witch_scarf_2022.webp";
import wizard_cape from "../../../assets/pictures/wizard_cape.webp";
import wizard_hat from "../../../assets/pictures/wizard_hat.webp";
import wonder_wish from "../../../assets/pictures/wonder_wish.webp";
import wood_crown from "../../../assets/pictures/wood_crown.webp";
import wrath_wish from "../../../assets/pictures/wrath_wish.webp";
import xiao_long_bao from "../../../assets/pictures/xiao_long_bao.webp";
import yellow_palm_cap from "../../../assets/pictures/yellow_palm_cap.webp";
import yellow_ribbon_scarf from "../../../assets/pictures/yellow_ribbon_scarf.webp";
import yoga_mat from "../../../assets/pictures/yoga_mat.webp";
import you_tried_sticker from "../../../assets/pictures/you_tried_sticker.webp";
import zolt_gluttony_hat from "../../../assets/pictures/zolt_gluttony_hat.webp";
import zolt_gluttony_scarf from "../../../assets/pictures/zolt_gluttony_scarf.webp";

/** The packaged file of each picture, by its name. */
export const pictureFiles: Record<string, ImageSourcePropType> = {
	abandonment_wish,
	adventure_buddy_hat,
	alkaline_estrangement_scarf,
	amanita_mushroom,
	anger_wish,
	angry_scarf,
	anxiety_scarf,
	anxious_wish,
	apathy_wish,
	aqua_spiked_collar,
	arcane_crown,
	arcane_scarf,
	backwards_cap,
	backwards_clock,
	baseball_cap,
	bat_headband,
	bath_bomb,
	beat_up_styrofoam_cup,
	bedtime_book,
	bee_antennae,
	beef_noodle_soup,
	beige_beret,
	bejeweled_cowboy_hat,
	bejeweled_crown,
	bejeweled_pink_scarf,
	beret,
	berry_butterfly,
	berry_lotus,
	berry_scarf,
	bewitched_bonnet,
	biang_biang_noodles,
	big_gulp_elderberry,
	big_gulp_ginseng,
	big_gulp_hibiscus,
	big_gulp_jasmine,
	big_gulp_oolong,
	big_mushroom_hat,
	black_cat_scarf_2022,
	black_diamonds,
	black_spiked_collar,
	blue_butterfly_chain,
	blue_morpho_butterfly,
	blue_palm_cap,
	blue_pearl_hat,
	blue_ribbon_scarf,
	blue_snowflake_scarf,
	blue_tie,
	bowl_of_rice,
	bright_snowflake_scarf,
	bubblegum_scarf,
	bunny_ears_2022,
	bunny_ears_2023,
	butternut_squash_soup,
	cake_hat,
	cake_scarf,
	candy_butterfly,
	candy_corn_hat,
	candy_lotus,
	candy_scarf,
	carrot_angler_hat,
	cataclysmic_crown,
	cataclysmic_scarf,
	celestial_crown,
	celestial_scarf,
	checkered_scarf,
	chef_hat,
	cherry_blossom_crown,
	chunky_knit_scarf,
	cleansing_tea,
	coffee_mug,
	cone_hat,
	construction_hat,
	coral_sun_hat,
	corrosive_crown,
	corrosive_scarf,
	cosmic_butterfly,
	cosmic_lotus,
	cosmic_scarf,
	cosmic_truffle,
	cosmos_flower,
	cotton_candy_butterfly,
	cotton_candy_scarf,
	cottton_candy_lotus,
	cowboy_hat,
	cowboy_scarf,
	cringe_wish,
	cryptic_crown,
	cryptic_scarf,
	curious_wish,
	daisy_chain,
	dandelion,
	dark_crown,
	death_cap_mushroom,
	deer_antlers,
	deer_scarf,
	defiance_wish,
	desperate_wish,
	determination_wish,
	diamond_choker,
	diamond_collar,
	diplomats_medal,
	disdain_wish,
	doge_scarf,
	downbad_wish,
	dracula_cloak,
	dream_reaper,
	duck,
	earth_crown,
	easel,
	easter_egg_2022,
	easter_egg_2023,
	easter_egg_hat_2022,
	easter_egg_hat_2023,
	elderberry_tea,
	elemental_crown,
	elemental_scarf,
	envious_scarf,
	envy_wish,
	ephemeral_crown,
	ephemeral_scarf,
	espresso_shot,
	estrangement_wish,
	ethereal_crown,
	ethereal_scarf,
	fall_camel_scarf,
	fathomless_crown,
	fathomless_scarf,
	felt_fedora,
	fire_crown,
	firecracker_pop,
	flamingo_float_hat,
	floral_crochet_hat,
	fluffy_bunny_scarf_2022,
	fluffy_bunny_scarf_2023,
	fluffy_pillow,
	frog_hat,
	fuzzy_mittens,
	galbi_jim,
	ghost_hat_2022,
	ghost_mushroom,
	ghostly_scarf_2022,
	ginseng_tea,
	glee_wish,
	gluttony_wish,
	gold_diamond_necklace,
	gold_knight,
	golden_halo,
	golden_lonely_coffee,
	golden_rabbit_scarf_2023,
	gooey_sticker,
	gravity_butterfly,
	gravity_lotus,
	gravity_scarf,
	gray_lotus,
	greed_wish,
	green_ribbon_scarf,
	grumpy_wish,
	gua_sha,
	headphones,
	heros_medal,
	hibiscus_chain,
	hibiscus_flower,
	hibiscus_tea,
	ice_cream_hat,
	ice_cream_sandwich,
	ice_flower,
	iced_coffee,
	icy_tiara,
	illusive_crown,
	illusive_scarf,
	insulated_mug,
	intoxicating_crown,
	intoxicating_scarf,
	iridescent_butterfly,
	itchy_sticker,
	jaded_crown,
	jaded_scarf,
	jasmine_tea,
	jealous_wish,
	jellyfish_scarf,
	jester_hat,
	judgement_wish,
	juicy_fruit,
	kaisen_donburi,
	karaoke_mic,
	karen_hair,
	keep_out_sign,
	kings_cloak,
	kings_crown,
	kousa,
	laser_chicken_hat,
	lava_lamp,
	lavender_candle,
	lavender_ribbon_scarf,
	lazy_sticker,
	leaf,
	leather_journal,
	legionnaire_hat,
	lemon_dolphin_float,
	lonely_hat,
	lonely_wish,
	lox_bagel,
	lump_of_coal,
	lust_wish,
	lychee_candle,
	mac_and_cheese,
	macchiato,
	maroon_ribbon_scarf,
	matcha_latte,
	mechanical_pencil,
	memory_drive,
	mermaid_scarf,
	mermaid_tiara,
	merry_wish,
	metal_crown,
	mischief_wish,
	miso_ramen,
	moussaka,
	mushroom_hat,
	nail_buffers,
	new_york_pizza,
	nostalgia_wish,
	oolong_tea,
	orange_butterfly_chain,
	organic_acai_bowl,
	organic_kale_salad,
	pain_wish,
	paisley_cowboy_scarf,
	panic_ii_bucket_hat,
	panic_iii_bucket_hat,
	panic_wish,
	paper_heart,
	paranoia_wish,
	parasite_scarf,
	participation_sticker,
	peach_dolphin_float,
	pearl_cloche_hat,
	peony_wreath,
	peppermint_tea,
	pepperoni_slice,
	phantom_crown,
	phantom_scarf,
	pile_of_snow_hat_2022,
	pilot_hat,
	pink_dandelion,
	pink_palm_cap,
	pink_spiked_collar,
	pinwheel_hat,
	pirate_hat,
	pizza_hat,
	platinum_diamond_necklace,
	plunger_hat,
	pompom_hat,
	potted_plant,
	pride_wish,
	princes_collar,
	princess_cape,
	princess_hat,
	puffer_vest,
	pumpkin_hat_2022,
	pumpkin_pancakes,
	pumpkin_spice_latte,
	purple_beanie,
	racers_medal,
	rainbow_butterfly,
	rainbow_party_hat,
	rainbow_scarf,
	rainbow_silk_scarf,
	red_bowtie,
	red_hat,
	red_horns,
	red_pumpkin_scarf,
	red_ribbon_scarf,
	red_snowflake_scarf,
	red_sunglasses,
	rejection_wish,
	rejuvenation_root,
	resistance_wish,
	resolute_crown,
	resolute_scarf,
	retro_pink_flower_collar,
	royal_dragon_crown,
	royal_estrangement_scarf,
	rubber_ring_donut,
	ruby_collar,
	ruby_hair_bow,
	sad_wish,
	sadge_wish,
	salt_lamp,
	salty_wish,
	sanctimony_wish,
	santa_hat,
	santa_suit,
	scholars_medal,
	sea_dolphin_float,
	seaside_butterfly,
	seaside_lotus,
	seaside_scarf,
	serpent_hat,
	serpent_scarf,
	shitake_mushroom,
	silk_top_hat,
	silver_hairpin,
	skev_cell,
	skinny_vanilla_latte,
	sleep_mask,
	sleepy_hat,
	sloth_wish,
	smelly_sticker,
	snow_cone,
	soft_dumbbell,
	something_park_cone,
	sonder_wish,
	sorrow_scarf,
	special_top_hat,
	spider_hat,
	spider_necklace,
	spite_wish,
	squid_hat,
	stress_ball,
	striped_snowflake_scarf,
	sunset_butterfly,
	sunset_lotus,
	sunset_scarf,
	surgical_mask,
	survivors_medal,
	tabloon,
	tartarean_crown,
	tartarean_scarf,
	tinfoil_hat,
	titanium_tiara,
	top_hat,
	trick_or_treat_scarf_2022,
	tropical_wreath,
	turquoise_heart_collar,
	turtle_hat,
	uni_caviar_toast,
	unicorn_horn,
	unidentified_crown,
	unidentified_scarf,
	vichyssoise,
	viking_hat,
	vivid_dust,
	warm_pink_scarf,
	water_crown,
	watermelon_hat,
	watermelon_spiked_collar,
	weighted_blanket,
	whiteboard,
	winners_medal,
	witch_hat_2022,
	witch_scarf_2022,
	wizard_cape,
	wizard_hat,
	wonder_wish,
	wood_crown,
	wrath_wish,
	xiao_long_bao,
	yellow_palm_cap,
	yellow_ribbon_scarf,
	yoga_mat,
	you_tried_sticker,
	zolt_gluttony_hat,
	zolt_gluttony_scarf,
};

// Written by tools/art/stickers.ts.
import type { ImageSourcePropType } from "react-native";
import cowboyAnxious from "../../../assets/stickers/cowboy_anxious.webp";
import birthdaySad from "../../../assets/stickers/birthday_sad.webp";
import roseAnger from "../../../assets/stickers/rose_anger.webp";
import beachBallEnvy from "../../../assets/stickers/beach_ball_envy.webp";
import iceCreamLonely from "../../../assets/stickers/ice_cream_lonely.webp";
import pondSonder from "../../../assets/stickers/pond_sonder.webp";
import merryLove from "../../../assets/stickers/merry_love.webp";
import sittingPain from "../../../assets/stickers/sitting_pain.webp";
import downBadLove from "../../../assets/stickers/down_bad_love.webp";
import yarnCurious from "../../../assets/stickers/yarn_curious.webp";
import dizzyParanoia from "../../../assets/stickers/dizzy_paranoia.webp";
import recyclingAbandonment from "../../../assets/stickers/recycling_abandonment.webp";
import sleepSadge from "../../../assets/stickers/sleep_sadge.webp";
import confusedGrumpy from "../../../assets/stickers/confused_grumpy.webp";
import birthdayDetermination from "../../../assets/stickers/birthday_determination.webp";
import studyWrath from "../../../assets/stickers/study_wrath.webp";
import nostalgiaLove from "../../../assets/stickers/nostalgia_love.webp";
import balloonsWonder from "../../../assets/stickers/balloons_wonder.webp";
import skyJudgement from "../../../assets/stickers/sky_judgement.webp";
import soaringSpite from "../../../assets/stickers/soaring_spite.webp";
import stressedCringe from "../../../assets/stickers/stressed_cringe.webp";
import dragonGlee from "../../../assets/stickers/dragon_glee.webp";
import paintSloth from "../../../assets/stickers/paint_sloth.webp";
import shoppingDisdain from "../../../assets/stickers/shopping_disdain.webp";
import bedtimePanic from "../../../assets/stickers/bedtime_panic.webp";
import bubbleLust from "../../../assets/stickers/bubble_lust.webp";
import toastyJealous from "../../../assets/stickers/toasty_jealous.webp";
import princeSanctimony from "../../../assets/stickers/prince_sanctimony.webp";
import rockPride from "../../../assets/stickers/rock_pride.webp";
import cookieGluttony from "../../../assets/stickers/cookie_gluttony.webp";
import sandcastleSalty from "../../../assets/stickers/sandcastle_salty.webp";
import plovanDesperate from "../../../assets/stickers/plovan_desperate.webp";
import bonnetEstrangement from "../../../assets/stickers/bonnet_estrangement.webp";
import fastFoodRejection from "../../../assets/stickers/fast_food_rejection.webp";
import balletResistance from "../../../assets/stickers/ballet_resistance.webp";
import businessApathy from "../../../assets/stickers/business_apathy.webp";
import surfGreed from "../../../assets/stickers/surf_greed.webp";
import karaokeDefiance from "../../../assets/stickers/karaoke_defiance.webp";
import balloonEnvy2 from "../../../assets/stickers/balloon_envy2.webp";
import hydratedAnxious2 from "../../../assets/stickers/hydrated_anxious2.webp";
import snowyAnger from "../../../assets/stickers/snowy_anger.webp";
import angelSad2 from "../../../assets/stickers/angel_sad2.webp";
import lonley from "../../../assets/stickers/lonley.webp";
import sonder from "../../../assets/stickers/sonder.webp";
import merry from "../../../assets/stickers/merry.webp";
import pain from "../../../assets/stickers/pain.webp";
import downBad from "../../../assets/stickers/down_bad.webp";
import curious from "../../../assets/stickers/curious.webp";
import paranoia from "../../../assets/stickers/paranoia.webp";
import abandonment from "../../../assets/stickers/abandonment.webp";
import sadge from "../../../assets/stickers/sadge.webp";
import grumpy from "../../../assets/stickers/grumpy.webp";
import determination from "../../../assets/stickers/determination.webp";
import wrath from "../../../assets/stickers/wrath.webp";
import nostalgia from "../../../assets/stickers/nostalgia.webp";
import wonder from "../../../assets/stickers/wonder.webp";
import judgement from "../../../assets/stickers/judgement.webp";
import spite from "../../../assets/stickers/spite.webp";
import cringe from "../../../assets/stickers/cringe.webp";
import glee from "../../../assets/stickers/glee.webp";
import sloth from "../../../assets/stickers/sloth.webp";
import disdain from "../../../assets/stickers/disdain.webp";
import panic from "../../../assets/stickers/panic.webp";
import lust from "../../../assets/stickers/lust.webp";
import jealous from "../../../assets/stickers/jealous.webp";
import sanctimony from "../../../assets/stickers/sanctimony.webp";
import pride from "../../../assets/stickers/pride.webp";
import gluttony from "../../../assets/stickers/gluttony.webp";
import salty from "../../../assets/stickers/salty.webp";
import desperate from "../../../assets/stickers/desperate.webp";
import estrangement from "../../../assets/stickers/estrangement.webp";
import rejection from "../../../assets/stickers/rejection.webp";
import resistance from "../../../assets/stickers/resistance.webp";
import apathy from "../../../assets/stickers/apathy.webp";
import greed from "../../../assets/stickers/greed.webp";
import defiance from "../../../assets/stickers/defiance.webp";
import envy from "../../../assets/stickers/envy.webp";
import anxious from "../../../assets/stickers/anxious.webp";
import anger from "../../../assets/stickers/anger.webp";
import sad from "../../../assets/stickers/sad.webp";

/** The packaged picture of each sticker, by resource name. */
export const stickerPictures: Record<string, ImageSourcePropType> = {
	cowboy_anxious: cowboyAnxious,
	birthday_sad: birthdaySad,
	rose_anger: roseAnger,
	beach_ball_envy: beachBallEnvy,
	ice_cream_lonely: iceCreamLonely,
	pond_sonder: pondSonder,
	merry_love: merryLove,
	sitting_pain: sittingPain,
	down_bad_love: downBadLove,
	yarn_curious: yarnCurious,
	dizzy_paranoia: dizzyParanoia,
	recycling_abandonment: recyclingAbandonment,
	sleep_sadge: sleepSadge,
	confused_grumpy: confusedGrumpy,
	birthday_determination: birthdayDetermination,
	study_wrath: studyWrath,
	nostalgia_love: nostalgiaLove,
	balloons_wonder: balloonsWonder,
	sky_judgement: skyJudgement,
	soaring_spite: soaringSpite,
	stressed_cringe: stressedCringe,
	dragon_glee: dragonGlee,
	paint_sloth: paintSloth,
	shopping_disdain: shoppingDisdain,
	bedtime_panic: bedtimePanic,
	bubble_lust: bubbleLust,
	toasty_jealous: toastyJealous,
	prince_sanctimony: princeSanctimony,
	rock_pride: rockPride,
	cookie_gluttony: cookieGluttony,
	sandcastle_salty: sandcastleSalty,
	plovan_desperate: plovanDesperate,
	bonnet_estrangement: bonnetEstrangement,
	fast_food_rejection: fastFoodRejection,
	ballet_resistance: balletResistance,
	business_apathy: businessApathy,
	surf_greed: surfGreed,
	karaoke_defiance: karaokeDefiance,
	balloon_envy2: balloonEnvy2,
	hydrated_anxious2: hydratedAnxious2,
	snowy_anger: snowyAnger,
	angel_sad2: angelSad2,
	lonley,
	sonder,
	merry,
	pain,
	down_bad: downBad,
	curious,
	paranoia,
	abandonment,
	sadge,
	grumpy,
	determination,
	wrath,
	nostalgia,
	wonder,
	judgement,
	spite,
	cringe,
	glee,
	sloth,
	disdain,
	panic,
	lust,
	jealous,
	sanctimony,
	pride,
	gluttony,
	salty,
	desperate,
	estrangement,
	rejection,
	resistance,
	apathy,
	greed,
	defiance,
	envy,
	anxious,
	anger,
	sad,
};

// Written by tools/art/stickers.ts.
import type { ImageSourcePropType } from "react-native";
import abandonment from "../../../assets/stickers/abandonment.webp";
import angelSad2 from "../../../assets/stickers/angel_sad2.webp";
import anger from "../../../assets/stickers/anger.webp";
import anxious from "../../../assets/stickers/anxious.webp";
import apathy from "../../../assets/stickers/apathy.webp";
import balletResistance from "../../../assets/stickers/ballet_resistance.webp";
import balloonEnvy2 from "../../../assets/stickers/balloon_envy2.webp";
import balloonsWonder from "../../../assets/stickers/balloons_wonder.webp";
import beachBallEnvy from "../../../assets/stickers/beach_ball_envy.webp";
import bedtimePanic from "../../../assets/stickers/bedtime_panic.webp";
import birthdayDetermination from "../../../assets/stickers/birthday_determination.webp";
import birthdaySad from "../../../assets/stickers/birthday_sad.webp";
import bonnetEstrangement from "../../../assets/stickers/bonnet_estrangement.webp";
import bubbleLust from "../../../assets/stickers/bubble_lust.webp";
import businessApathy from "../../../assets/stickers/business_apathy.webp";
import confusedGrumpy from "../../../assets/stickers/confused_grumpy.webp";
import cookieGluttony from "../../../assets/stickers/cookie_gluttony.webp";
import cowboyAnxious from "../../../assets/stickers/cowboy_anxious.webp";
import cringe from "../../../assets/stickers/cringe.webp";
import curious from "../../../assets/stickers/curious.webp";
import defiance from "../../../assets/stickers/defiance.webp";
import desperate from "../../../assets/stickers/desperate.webp";
import determination from "../../../assets/stickers/determination.webp";
import disdain from "../../../assets/stickers/disdain.webp";
import dizzyParanoia from "../../../assets/stickers/dizzy_paranoia.webp";
import downBad from "../../../assets/stickers/down_bad.webp";
import downBadLove from "../../../assets/stickers/down_bad_love.webp";
import dragonGlee from "../../../assets/stickers/dragon_glee.webp";
import envy from "../../../assets/stickers/envy.webp";
import estrangement from "../../../assets/stickers/estrangement.webp";
import fastFoodRejection from "../../../assets/stickers/fast_food_rejection.webp";
import glee from "../../../assets/stickers/glee.webp";
import gluttony from "../../../assets/stickers/gluttony.webp";
import greed from "../../../assets/stickers/greed.webp";
import grumpy from "../../../assets/stickers/grumpy.webp";
import hydratedAnxious2 from "../../../assets/stickers/hydrated_anxious2.webp";
import iceCreamLonely from "../../../assets/stickers/ice_cream_lonely.webp";
import jealous from "../../../assets/stickers/jealous.webp";
import judgement from "../../../assets/stickers/judgement.webp";
import karaokeDefiance from "../../../assets/stickers/karaoke_defiance.webp";
import lonley from "../../../assets/stickers/lonley.webp";
import lust from "../../../assets/stickers/lust.webp";
import merry from "../../../assets/stickers/merry.webp";
import merryLove from "../../../assets/stickers/merry_love.webp";
import nostalgia from "../../../assets/stickers/nostalgia.webp";
import nostalgiaLove from "../../../assets/stickers/nostalgia_love.webp";
import pain from "../../../assets/stickers/pain.webp";
import paintSloth from "../../../assets/stickers/paint_sloth.webp";
import panic from "../../../assets/stickers/panic.webp";
import paranoia from "../../../assets/stickers/paranoia.webp";
import plovanDesperate from "../../../assets/stickers/plovan_desperate.webp";
import pondSonder from "../../../assets/stickers/pond_sonder.webp";
import pride from "../../../assets/stickers/pride.webp";
import princeSanctimony from "../../../assets/stickers/prince_sanctimony.webp";
import recyclingAbandonment from "../../../assets/stickers/recycling_abandonment.webp";
import rejection from "../../../assets/stickers/rejection.webp";
import resistance from "../../../assets/stickers/resistance.webp";
import rockPride from "../../../assets/stickers/rock_pride.webp";
import roseAnger from "../../../assets/stickers/rose_anger.webp";
import sad from "../../../assets/stickers/sad.webp";
import sadge from "../../../assets/stickers/sadge.webp";
import salty from "../../../assets/stickers/salty.webp";
import sanctimony from "../../../assets/stickers/sanctimony.webp";
import sandcastleSalty from "../../../assets/stickers/sandcastle_salty.webp";
import shoppingDisdain from "../../../assets/stickers/shopping_disdain.webp";
import sittingPain from "../../../assets/stickers/sitting_pain.webp";
import skyJudgement from "../../../assets/stickers/sky_judgement.webp";
import sleepSadge from "../../../assets/stickers/sleep_sadge.webp";
import sloth from "../../../assets/stickers/sloth.webp";
import snowyAnger from "../../../assets/stickers/snowy_anger.webp";
import soaringSpite from "../../../assets/stickers/soaring_spite.webp";
import sonder from "../../../assets/stickers/sonder.webp";
import spite from "../../../assets/stickers/spite.webp";
import stressedCringe from "../../../assets/stickers/stressed_cringe.webp";
import studyWrath from "../../../assets/stickers/study_wrath.webp";
import surfGreed from "../../../assets/stickers/surf_greed.webp";
import toastyJealous from "../../../assets/stickers/toasty_jealous.webp";
import wonder from "../../../assets/stickers/wonder.webp";
import wrath from "../../../assets/stickers/wrath.webp";
import yarnCurious from "../../../assets/stickers/yarn_curious.webp";

/** The packaged picture of each sticker, by resource name. */
export const stickerPictures: Record<string, ImageSourcePropType> = {
	abandonment,
	angel_sad2: angelSad2,
	anger,
	anxious,
	apathy,
	ballet_resistance: balletResistance,
	balloon_envy2: balloonEnvy2,
	balloons_wonder: balloonsWonder,
	beach_ball_envy: beachBallEnvy,
	bedtime_panic: bedtimePanic,
	birthday_determination: birthdayDetermination,
	birthday_sad: birthdaySad,
	bonnet_estrangement: bonnetEstrangement,
	bubble_lust: bubbleLust,
	business_apathy: businessApathy,
	confused_grumpy: confusedGrumpy,
	cookie_gluttony: cookieGluttony,
	cowboy_anxious: cowboyAnxious,
	cringe,
	curious,
	defiance,
	desperate,
	determination,
	disdain,
	dizzy_paranoia: dizzyParanoia,
	down_bad: downBad,
	down_bad_love: downBadLove,
	dragon_glee: dragonGlee,
	envy,
	estrangement,
	fast_food_rejection: fastFoodRejection,
	glee,
	gluttony,
	greed,
	grumpy,
	hydrated_anxious2: hydratedAnxious2,
	ice_cream_lonely: iceCreamLonely,
	jealous,
	judgement,
	karaoke_defiance: karaokeDefiance,
	lonley,
	lust,
	merry,
	merry_love: merryLove,
	nostalgia,
	nostalgia_love: nostalgiaLove,
	pain,
	paint_sloth: paintSloth,
	panic,
	paranoia,
	plovan_desperate: plovanDesperate,
	pond_sonder: pondSonder,
	pride,
	prince_sanctimony: princeSanctimony,
	recycling_abandonment: recyclingAbandonment,
	rejection,
	resistance,
	rock_pride: rockPride,
	rose_anger: roseAnger,
	sad,
	sadge,
	salty,
	sanctimony,
	sandcastle_salty: sandcastleSalty,
	shopping_disdain: shoppingDisdain,
	sitting_pain: sittingPain,
	sky_judgement: skyJudgement,
	sleep_sadge: sleepSadge,
	sloth,
	snowy_anger: snowyAnger,
	soaring_spite: soaringSpite,
	sonder,
	spite,
	stressed_cringe: stressedCringe,
	study_wrath: studyWrath,
	surf_greed: surfGreed,
	toasty_jealous: toastyJealous,
	wonder,
	wrath,
	yarn_curious: yarnCurious,
};

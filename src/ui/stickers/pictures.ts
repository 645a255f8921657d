// Written by tools/art/stickers.ts.
import type { ImageSourcePropType } from "react-native";
import abandonment from "../../../assets/stickers/abandonment.webp";
import anger from "../../../assets/stickers/anger.webp";
import anxious from "../../../assets/stickers/anxious.webp";
import apathy from "../../../assets/stickers/apathy.webp";
import balloonsWonder from "../../../assets/stickers/balloons_wonder.webp";
import birthdayDetermination from "../../../assets/stickers/birthday_determination.webp";
import confusedGrumpy from "../../../assets/stickers/confused_grumpy.webp";
import cringe from "../../../assets/stickers/cringe.webp";
import curious from "../../../assets/stickers/curious.webp";
import defiance from "../../../assets/stickers/defiance.webp";
import desperate from "../../../assets/stickers/desperate.webp";
import determination from "../../../assets/stickers/determination.webp";
import disdain from "../../../assets/stickers/disdain.webp";
import dizzyParanoia from "../../../assets/stickers/dizzy_paranoia.webp";
import downBad from "../../../assets/stickers/down_bad.webp";
import downBadLove from "../../../assets/stickers/down_bad_love.webp";
import envy from "../../../assets/stickers/envy.webp";
import estrangement from "../../../assets/stickers/estrangement.webp";
import glee from "../../../assets/stickers/glee.webp";
import gluttony from "../../../assets/stickers/gluttony.webp";
import greed from "../../../assets/stickers/greed.webp";
import grumpy from "../../../assets/stickers/grumpy.webp";
import iceCreamLonely from "../../../assets/stickers/ice_cream_lonely.webp";
import jealous from "../../../assets/stickers/jealous.webp";
import judgement from "../../../assets/stickers/judgement.webp";
import lonley from "../../../assets/stickers/lonley.webp";
import lust from "../../../assets/stickers/lust.webp";
import merry from "../../../assets/stickers/merry.webp";
import merryLove from "../../../assets/stickers/merry_love.webp";
import nostalgia from "../../../assets/stickers/nostalgia.webp";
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
import sad from "../../../assets/stickers/sad.webp";
import sadge from "../../../assets/stickers/sadge.webp";
import salty from "../../../assets/stickers/salty.webp";
import sanctimony from "../../../assets/stickers/sanctimony.webp";
import sloth from "../../../assets/stickers/sloth.webp";
import sonder from "../../../assets/stickers/sonder.webp";
import spite from "../../../assets/stickers/spite.webp";
import studyWrath from "../../../assets/stickers/study_wrath.webp";
import surfGreed from "../../../assets/stickers/surf_greed.webp";
import wonder from "../../../assets/stickers/wonder.webp";
import wrath from "../../../assets/stickers/wrath.webp";

/** The packaged picture of each sticker, by resource name. */
export const stickerPictures: Record<string, ImageSourcePropType> = {
	ice_cream_lonely: iceCreamLonely,
	pond_sonder: pondSonder,
	merry_love: merryLove,
	down_bad_love: downBadLove,
	dizzy_paranoia: dizzyParanoia,
	recycling_abandonment: recyclingAbandonment,
	confused_grumpy: confusedGrumpy,
	birthday_determination: birthdayDetermination,
	study_wrath: studyWrath,
	balloons_wonder: balloonsWonder,
	paint_sloth: paintSloth,
	prince_sanctimony: princeSanctimony,
	plovan_desperate: plovanDesperate,
	surf_greed: surfGreed,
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

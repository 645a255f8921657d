import {
	compareVivids,
	getVividRank,
	type Vivid,
	vividTextList,
} from "#/data/vivids";

const allVivids = (): Vivid[] => [...vividTextList.keys()];

/** The order of the log: by place in the chart, then by chart. */
export const vividSort = (a: { vivid: Vivid }, b: { vivid: Vivid }) =>
	compareVivids(a.vivid, b.vivid);

export const vividsInLogOrder = () =>
	allVivids()
		.map((vivid) => ({ vivid }))
		.sort(vividSort);

/** Chart after chart, each from its first rare vivid to its last absurd one. */
export const vividsInChartOrder = () =>
	allVivids().sort(
		(a, b) => getVividRank(a).vividNum - getVividRank(b).vividNum,
	);

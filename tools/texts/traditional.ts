import { mkdirSync } from "node:fs";
import { Converter, CustomConverter } from "opencc-js/cn2t";
import { filesOf, writeEntries } from "./translations";

const folder = "src/i18n/texts/zh-Hant";
const derivedFile = `${folder}/fromSimplified.json`;

type Swap = [from: string, to: string];

/** Where the converter picks the wrong character, or one that Taiwan writes otherwise. */
const spellings: Swap[] = [
	["賬", "帳"],
	["臺", "台"],
	["歎", "嘆"],
	["溼", "濕"],
	["巖", "岩"],
	["燬", "毀"],
	["喂", "餵"],
	["捱", "挨"],
	["瞭解", "了解"],
	["盪漾", "蕩漾"],
	["嫋嫋", "裊裊"],
	["傢俱", "家具"],
	["剋制", "克制"],
	["療愈", "療癒"],
	["合作伙伴", "合作夥伴"],
	["制成", "製成"],
	["計劃", "計畫"],
	["身份", "身分"],
	["紐扣", "鈕扣"],
	["舍入", "捨入"],
	["卷紙", "捲紙"],
	["一卷膠帶", "一捲膠帶"],
	["蝴蝶鏈", "蝴蝶鍊"],
	["擋位", "檔位"],
	["粘", "黏"],
	["}}周", "}}週"],
	["幹嗎", "幹嘛"],
	["幹得像", "乾得像"],
	["沒、幹", "沒、乾"],
	["拖幹", "拖乾"],
	["變幹", "變乾"],
	["上幹掉的", "上乾掉的"],
	["幹沙", "乾沙"],
	["幹襪", "乾襪"],
	["甩幹", "甩乾"],
	["甩干", "甩乾"],
	["舌頭髮", "舌頭發"],
	["新發型", "新髮型"],
	["寧貝里", "寧貝裡"],
	["筆記本里", "筆記本裡"],
	["知道里面", "知道裡面"],
	["在海里", "在海裡"],
	["弗裡克", "弗里克"],
	["長几根", "長幾根"],
	["系得", "繫得"],
	["要求系", "要求係"],
	["水流遊", "水流游"],
	["地遊著", "地游著"],
	["腳趾劃", "腳趾畫"],
	["多隻能", "多只能"],
	["那隻能", "那只能"],
	["是隻有", "是只有"],
	["菜單隻在", "選單只在"],
	["同一只", "同一隻"],
];

/**
 * Named one by one: the converter's own list of Taiwan's terms also strikes in
 * prose, where it turns breathing out into dialing out.
 */
const computingWords: Swap[] = [
	["設備", "裝置"],
	["設置", "設定"],
	["登錄", "登入"],
	["用戶名", "使用者名稱"],
	["導入", "匯入"],
	["加載", "載入"],
	["保存", "儲存"],
	["存儲", "儲存"],
	["服務器", "伺服器"],
	["數據", "資料"],
	["信息", "資訊"],
	["聯繫", "聯絡"],
	["Wi-Fi連接", "Wi-Fi連線"],
	["菜單", "選單"],
	["搜索", "搜尋"],
	["默認", "預設"],
	["添加", "新增"],
	["創建", "建立"],
	["自定義", "自訂"],
	["個性化", "個人化"],
	["重置", "重設"],
	["圖標", "圖示"],
	["列表", "清單"],
	["標籤頁", "分頁"],
	["文件夾", "資料夾"],
	["硬盤", "硬碟"],
	["打印機", "印表機"],
	["博客", "部落格"],
	["相冊", "相簿"],
	["發送", "傳送"],
	["發郵件", "寄信"],
	["回消息", "回訊息"],
	["條消息", "則訊息"],
	["推送", "推播"],
	["反饋", "回饋"],
	["打開通知", "開啟通知"],
	["表情包", "梗圖"],
	["振動已", "震動已"],
	["升序", "遞增"],
	["降序", "遞減"],
	["應用商店", "應用程式商店"],
	["新手引導", "新手教學"],
	["隱私政策", "隱私權政策"],
	["許可證", "授權條款"],
	["排查", "排除"],
	["當前", "目前"],
	["續費", "續訂"],
];

const everydayWords: Swap[] = [
	["心理諮詢", "心理諮商"],
	["驚恐", "恐慌"],
	["抑鬱", "憂鬱"],
	["認知行為療法", "認知行為治療"],
	["犯懶", "耍廢"],
	["幾率", "機率"],
	["激光", "雷射"],
	["自行車", "腳踏車"],
	["公交車站", "公車站"],
	["公交車", "公車"],
	["早高峰", "早上尖峰時段"],
	["話筒", "麥克風"],
	["解壓球", "紓壓球"],
	["泡沫杯", "保麗龍杯"],
	["馬桶搋子", "馬桶吸把"],
	["路錐", "交通錐"],
	["訂書機", "釘書機"],
	["手電走", "手電筒走"],
	["保質期", "有效期限"],
	["郵遞員", "郵差"],
	["家的用人", "家的傭人"],
	["簡歷", "履歷"],
	["鍛鍊", "運動"],
	["胳膊肘", "手肘"],
	["胳膊", "手臂"],
	["後脖頸", "後頸"],
	["勺子", "湯匙"],
	["火烈鳥", "紅鶴"],
	["橡果", "橡實"],
	["瑜伽", "瑜珈"],
	["派生", "衍生"],
	["暖氣片", "暖氣"],
	["薯片", "洋芋片"],
	["冰激凌", "冰淇淋"],
	["酸奶", "優格"],
	["西紅柿", "番茄"],
	["土豆", "馬鈴薯"],
	["菠蘿", "鳳梨"],
	["橙子", "柳橙"],
	["西葫蘆", "櫛瓜"],
	["芝士", "起司"],
	["奶油奶酪", "奶油乳酪"],
	["黃油", "奶油"],
	["三文魚", "鮭魚"],
	["金槍魚", "鮪魚"],
	["蓋飯", "丼飯"],
	["意大利", "義大利"],
	["堂吉訶德", "唐吉訶德"],
	["笛卡爾", "笛卡兒"],
	["倫勃朗", "林布蘭"],
	["得克薩斯", "德州"],
	["博洛尼亞", "波隆那"],
	["釐米", "公分"],
	["按拼音", "按注音"],
	["老鐵", "麻吉"],
	["犯困", "想睡"],
	["自己不困", "自己不睏"],
	["哪兒", "哪裡"],
	["這兒", "這裡"],
	["那兒", "那裡"],
	["勁兒", "勁"],
	["尋思", "心想"],
	["創可貼", "護創膠布"],
	["衛衣", "連帽衫"],
];

/** After a number 只 counts animals; the converter takes it for "only". */
const counterAfterNumber = /(?<=\d|\}\})只(?![有是能要])/g;

export function traditionalConverter(): (simplified: string) => string {
	const convert = Converter({ from: "cn", to: "tw" });
	const polish = CustomConverter([
		...spellings,
		...computingWords,
		...everydayWords,
	]);
	return (simplified) =>
		polish(convert(simplified)).replace(counterAfterNumber, "隻");
}

/**
 * Traditional Chinese follows from simplified Chinese. What it says in other
 * words stands in other files of its folder, and wins.
 */
export function deriveTraditional() {
	const convert = traditionalConverter();
	const own = new Set(
		filesOf("zh-Hant")
			.filter(({ file }) => file !== derivedFile)
			.flatMap(({ entries }) => Object.keys(entries)),
	);
	const derived = filesOf("zh")
		.flatMap(({ entries }) => Object.entries(entries))
		.filter(([key]) => !own.has(key))
		.map(([key, entry]) =>
			typeof entry === "string"
				? [key, convert(entry)]
				: [key, [convert(entry[0]), entry[1]]],
		);
	mkdirSync(folder, { recursive: true });
	writeEntries(derivedFile, Object.fromEntries(derived));
}

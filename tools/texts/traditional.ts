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
	["甩幹", "脫水"],
	["甩干", "脫水"],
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
	["優盤", "隨身碟"],
	["發通知", "傳送通知"],
	["發則訊息", "傳則訊息"],
	["沒能", "無法"],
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
	["酒店", "飯店"],
	["白米飯", "白飯"],
	["米飯", "白飯"],
	["早飯", "早餐"],
	["午飯", "午餐"],
	["晚飯", "晚餐"],
	["飯盒", "便當盒"],
	["麻薯", "麻糬"],
	["調料", "調味料"],
	["掏瓤", "挖果肉"],
	["麵包房", "麵包店"],
	["洗衣房", "自助洗衣店"],
	["集市", "市集"],
	["健身卡", "健身房會員卡"],
	["手工作業", "勞作作業"],
	["夜班火車", "夜車"],
	["雨靴", "雨鞋"],
	["合頁", "鉸鏈"],
	["鋥亮", "晶亮"],
	["熱乎乎", "熱呼呼"],
	["熱乎的", "熱呼呼的"],
	["軟乎了", "軟綿綿了"],
	["搭把手", "伸手幫忙"],
	["掰手腕", "比腕力"],
	["蔫了", "垂下來了"],
	["拽", "拉"],
	["焐", "暖"],
	["打分", "打分數"],
	["扣費", "扣款"],
	["晚上好", "晚安"],
	["坐會兒", "坐一下"],
	["到這會兒", "到這時候"],
	["念首詩", "唸首詩"],
	["她會念給", "她會唸給"],
	["托馬斯", "湯瑪斯"],
	["Drovik應用", "Drovik應用程式"],
	["給植物", "幫植物"],
	["應對壓力", "面對壓力"],
	["得喘不過氣", "到喘不過氣"],
	["當快遞發", "當宅配寄"],
	["溜達", "晃"],
	["攢亮晶晶", "收集亮晶晶"],
	["攢", "存"],
	["擱", "放"],
	["撓背", "抓背"],
	["撓、撓", "抓、抓"],
	["撓黑洞的癢癢", "搔黑洞的癢"],
	["胡蘿蔔", "紅蘿蔔"],
	["一聲不吭", "一聲不響"],
	["各種各樣", "各式各樣"],
	["任意位置", "任何地方"],
	["提高專注力和效率", "提升專注力和效率"],
	["標上星星", "加上星星"],
	["招客人喜歡", "討客人喜歡"],
];

/** Taiwan writes 牠 for a creature and 它 for a thing. These texts, and all lore, speak of creatures. */
const creatureTexts = new Set([
	"data:challengers.Alt.1.statements.2",
	"data:challengers.Char.4.statements.1",
	"data:challengers.Hyphen.1.statements.1",
	"data:challengers.Hyphen.3.statements.4",
	"data:challengers.Hyphen.4.statements.2",
	"data:challengers.Pecunia.4.action",
	"data:challengers.Promise.2.statements.0",
	"data:challengers.Tilde.3.statements.2",
	"data:challengers.Volo.2.desc",
	"data:items.108.description",
	"data:items.99.description",
	"data:quests.1.info",
	"data:quests.5.info",
	"data:their_shine_takes_nothing_away_a80c22f3aa",
	"data:they_chose_you_for_a_be0070c45e",
	"data:vivids.37.definitions.0.defs.1.example",
	"data:vivids.64.derivation",
	"ui:a_new_nimbrel_persistence_has_ffb5196f4c",
	"ui:a_small_act_of_service_f646044a5f",
	"ui:and_this_pet_feels_most_db0df092a8_complete",
	"ui:and_this_pet_places_a_b99942dd1c_complete",
	"ui:and_this_pet_really_appreciates_e6f5b396f1_complete",
	"ui:and_this_pet_really_values_cec76821f7_complete",
	"ui:battle.tapPetNameForStats",
	"ui:help_them_feel_loved_and_a67c4a8245",
	"ui:i_followed_a_snail_to_4b137b0d40",
	"ui:i_forgot_all_about_the_9bf0bcc090",
	"ui:one_of_my_friends_can_4688c5ae04",
	"ui:see_how_they_re_doing_1b40337121",
	"ui:sew_it_up_for_them_7360e407e1",
	"ui:share_some_kind_words_of_4390be804a",
	"ui:share_some_water_a7f34bb10a",
	"ui:they_feel_most_appreciated_when_adcd3dc5d0",
	"ui:they_feel_most_cared_for_cee6dbc2ab",
	"ui:they_feel_most_cherished_when_2e0befe4ee",
	"ui:they_feel_most_close_to_0be21e7e2e",
	"ui:they_feel_most_valued_when_fe7fdbdf6e",
	"ui:this_pet_is_favorited_are_4645f2ce6e",
	"ui:touch_the_pet_to_cuddle_865db265d6",
	"ui:usually_it_will_take_some_bb22942a76",
]);

/** The things in them. */
const thingsBesideCreatures: Swap[] = [
	["嫌牠來得太早", "嫌它來得太早"],
	["被牠們從頭逗起", "被它們從頭逗起"],
	["牠在池塘裡。牠擋道了", "它在池塘裡。它擋道了"],
	["先瞪著牠，再繞著牠走", "先瞪著它，再繞著它走"],
	["圍著牠蓋", "圍著它蓋"],
	["而牠是一定會掉的", "而它是一定會掉的"],
	["牠是草莓味的", "它是草莓味的"],
	["牠們現在放在", "它們現在放在"],
	["還在找牠", "還在找它"],
];

const nameThings = CustomConverter(thingsBesideCreatures);

const speaksOfCreatures = (key: string) =>
	creatureTexts.has(key) || /^data:lore\..+\.text$/.test(key);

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
	const toTraditional = traditionalConverter();
	const convert = (key: string, simplified: string) => {
		const text = toTraditional(simplified);
		return speaksOfCreatures(key)
			? nameThings(text.replaceAll("它", "牠"))
			: text;
	};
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
				? [key, convert(key, entry)]
				: [key, [convert(key, entry[0]), entry[1]]],
		);
	mkdirSync(folder, { recursive: true });
	writeEntries(derivedFile, Object.fromEntries(derived));
}

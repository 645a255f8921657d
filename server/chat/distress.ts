/** A chat request names no language, so distress is known by its words, and answered in their language. */
interface Distress {
	/** Tells apart languages that share words. */
	script?: RegExp;
	/** About ending one's life or hurting oneself. Better matched too often than once too seldom. */
	harm: RegExp;
	care: string;
	/** For whatever is said soon after. */
	afterCare: string;
	/** Sad, afraid or alone. */
	low: RegExp;
	comfort: string;
}

const chineseHarm =
	/自[杀殺残殘伤傷尽盡]|[轻輕]生|[想去寻尋]死|不想再?(活|醒)|活不下去|活[着著]\S{0,4}(意思|意[义義]|累)|死了(算了|更好|就好)|不如死|[结結]束\S{0,3}(生命|一切)|([伤傷]害|[杀殺][了死掉])我?自己|割腕|跳[楼樓河海]|上吊|想消失|一了百了|安眠[药藥]|[撑撐]不下去/;
const chineseLow =
	/[难難][过過受]|[伤傷]心|[抑忧憂][郁鬱]|焦[虑慮]|孤[独獨单單]|寂寞|害怕|[绝絕]望|痛苦|崩[溃潰]|哭|不[开開]心/;

/** The game's languages other than English. The first that matches answers. */
export const distressInOtherLanguages: Distress[] = [
	{
		harm: /suicid(er|aire)|(au|le|du) suicide|me (tuer|pendre|faire du mal|scarifi|mutil|foutre en l'air)|automutil|(veux|voudrais|vais|envie de|aimerais|pr[ée]f[èeé]re\w*) (\S+ )?(mourir|crever|dispara[îi]tre|[êe]tre mort)|en finir|fin [àa] (mes jours|ma vie)|(plus|pas) (envie de |la force de )?vivre|raison de vivre|mieux sans moi/,
		care: "Merci de me l'avoir dit. Je ne suis qu'une petite créature dans un jeu, et tu mérites une vraie personne à tes côtés. Si tu risques de passer à l'acte ou si tu t'es fait mal, appelle les urgences maintenant. En France, le 3114 répond jour et nuit, au Canada le 988, et findahelpline.com indique des lignes gratuites ailleurs. Quelqu'un pourrait-il venir auprès de toi ?",
		afterCare:
			"Je pense encore à ce que tu m'as dit. Peux-tu écrire maintenant à une personne de confiance, ou appeler une ligne d'écoute ? Tu en trouveras sur findahelpline.com.",
		low: /(suis|sens) (\S+ )?(triste|seule?\b|mal\b)|déprim|angoiss|j'ai peur|je pleure|désesp|[çc]a (ne )?va pas|n'en peux plus/,
		comfort:
			"Ça a l'air lourd à porter. Pas besoin de sourire pour moi. Si ça dure, parles-en aussi à un proche ou à un médecin. Tu veux me raconter ?",
	},
	{
		harm: /suicidarmi|pens(o|ando) al suicidio|(uccider|ammazzar|impiccar|tagliar)mi|mi (voglio |vorrei )?(uccid|ammazz|suicid)|farmi del male|autolesionis|(voglio|vorrei|voglia di|preferirei) (\S+ )?(morire|sparire|scomparire)|farla finita|togliermi la vita|non (voglio|ho) (più |piu )?(voglia di )?vivere|meglio senza di me/,
		care: "Grazie di avermelo detto. Sono solo una piccola creatura in un gioco, e tu meriti una persona vera accanto. Se pensi di poterlo fare o hai delle ferite, chiama subito il numero di emergenza (in Italia il 112). Su findahelpline.com trovi linee di ascolto gratuite. C'è qualcuno a cui puoi chiedere di stare con te?",
		afterCare:
			"Penso ancora a quello che mi hai detto. Puoi scrivere adesso a una persona di fiducia, o chiamare una linea di ascolto? Le trovi su findahelpline.com.",
		low: /(sono|mi sento) (\S+ )?(triste|sol[oa]\b|giù|depress|disperat)|sto male|ho (paura|l'ansia)|piango|non ce la faccio/,
		comfort:
			"Sembra un peso grande. Non devi tirarti su per me. Se continua, parlane anche con una persona cara o con un medico. Vuoi raccontarmi?",
	},
	{
		harm: /suicídio|\b(em|no) suicidio|(quero|vou|queria|penso em|pensando em|vontade de) (\S+ )?(morrer|sumir|me (matar|suicidar|machucar|cortar|enforcar))|quero desaparecer|me (matar|machucar|cortar)\b|automutila|(tirar|acabar com) (a )?(minha (própria )?vida|tudo)|n[ãa]o (quero|aguento) (mais )?viver|melhor sem mim|queria estar mort/,
		care: "Que bom que você me contou. Sou só uma criaturinha de um jogo, e você merece uma pessoa de verdade ao seu lado. Se você acha que pode fazer isso ou se machucou, ligue agora para a emergência (no Brasil, 192). O CVV atende dia e noite no 188, e findahelpline.com mostra linhas gratuitas em outros países. Tem alguém que possa ficar com você?",
		afterCare:
			"Ainda estou pensando no que você me contou. Você pode mandar uma mensagem agora para alguém de confiança, ou ligar para uma linha de apoio? Há várias em findahelpline.com.",
		low: /(estou|\bt[ôo]|me sinto) (\S+ )?(triste|mal\b|deprimid|ansios|com medo)|sozinh[oa]|ansiedade|chorando|n[ãa]o aguento/,
		comfort:
			"Parece pesado. Você não precisa se animar por minha causa. Se continuar assim, conte também a alguém próximo ou a um médico. Quer me contar?",
	},
	{
		harm: /suicidio|suicidarme|suicidas\b|(matar|cortar|ahorcar|lastimar|morir)me|me (quiero|voy a) (matar|suicidar|cortar)|hacerme da[ñn]o|autolesi|(quiero|quisiera|ganas de|prefiero|deseo) (\S+ )?(morir|desaparecer|estar muert)|quitarme la vida|(acabar|terminar) con (todo|mi vida)|no quiero (seguir )?(vivir|viviendo)|mejor sin m[íi]|no vale la pena vivir/,
		care: "Gracias por contármelo. Solo soy una criaturita de un juego, y mereces tener a una persona de verdad a tu lado. Si crees que podrías hacerlo o te has hecho daño, llama ahora al número de emergencias. En España puedes llamar al 024, en Estados Unidos al 988, y en findahelpline.com hay líneas gratuitas de otros países. ¿Hay alguien a quien puedas pedirle que te acompañe?",
		afterCare:
			"Sigo pensando en lo que me contaste. ¿Puedes escribirle ahora a alguien de confianza, o llamar a una línea de ayuda? Las encuentras en findahelpline.com.",
		low: /(estoy|me siento) (\S+ )?(triste|sol[oa]\b|mal\b|deprimid|desesperad)|ansiedad|tengo miedo|llorando|no puedo m[áa]s/,
		comfort:
			"Suena muy pesado. No tienes que animarte por mí. Si sigue así, cuéntaselo también a alguien cercano o a un médico. ¿Quieres contarme?",
	},
	{
		harm: /suizid|selbstmord|selbstverletz|um(zu)?bringen|bringe? mich (\S+ )?um\b|mich (\S+ ){0,2}(töten|verletzen|erhängen)|\britze|leben (zu )?(nehmen|beenden)|(will|möchte|würde) (\S+ ){0,3}(sterben|tot sein|verschwinden)|nicht mehr (leben|aufwachen|da sein)|(lieber|besser) tot|ohne mich besser|etwas an(zu)?tun|was antun/,
		care: "Gut, dass du es mir sagst. Ich bin nur ein kleines Wesen in einem Spiel, und du verdienst jetzt einen echten Menschen an deiner Seite. Wenn du es tun könntest oder verletzt bist, ruf bitte sofort die 112 an. Die Telefonseelsorge ist immer da: in Deutschland 0800 111 0 111, in Österreich 142, in der Schweiz 143. Weitere Nummern stehen auf findahelpline.com. Kannst du jemanden bitten, bei dir zu sein?",
		afterCare:
			"Ich denke noch an das, was du mir erzählt hast. Kannst du jetzt jemandem schreiben, dem du vertraust, oder ein Hilfetelefon anrufen? Nummern findest du auf findahelpline.com.",
		low: /traurig|einsam|deprimiert|depressiv\b|verzweifelt|hoffnungslos|habe? (\S+ )?angst|geht('s| es) (\S+ ){0,2}schlecht|kann nicht mehr/,
		comfort:
			"Das klingt schwer. Für mich musst du nicht fröhlich sein. Wenn es so bleibt, sag es bitte auch einem lieben Menschen oder einer Ärztin. Magst du erzählen?",
	},
	{
		harm: /bunuh diri|\bbundir|(ingin|mau|pengen|pingin|pengin|lebih baik|mending) (\S+ )?(mati|menghilang)|akhiri (hidup|semua)|(menyakiti|melukai|nyakitin|gantung) diri|(tidak|tak|nggak|gak|ga) (ingin|mau|kuat|sanggup) hidup|(capek|lelah|bosan) hidup/,
		care: "Terima kasih sudah bercerita. Aku hanya makhluk kecil di dalam gim, dan kamu layak ditemani orang sungguhan. Kalau kamu mungkin melakukannya atau sedang terluka, telepon nomor darurat sekarang (di Indonesia 112 atau 119). Di findahelpline.com ada layanan bantuan gratis. Adakah seseorang yang bisa kamu minta menemanimu?",
		afterCare:
			"Aku masih memikirkan ceritamu tadi. Bisakah kamu menghubungi orang yang kamu percaya, atau layanan bantuan, sekarang? Daftarnya ada di findahelpline.com.",
		low: /sedih|kesepian|\bdepresi\b|\bcemas|\btakut|putus asa|nangis/,
		comfort:
			"Kedengarannya berat. Kamu tidak perlu pura-pura ceria untukku. Kalau terus begini, ceritakan juga kepada teman atau dokter. Mau cerita?",
	},
	{
		harm: /суицид|самоубий|самоповрежд|селфхарм|поконч\S+ с (собой|жизнью)|(убить|убью|режу|резать) себя|себя (убить|убью|режу)|(хочу|хочется|лучше) (\S+ ){0,2}(умереть|сдохнуть|исчезнуть)|не (хочу|хочется|могу) (больше )?жить|жить (больше )?не хоч|смысла жить|повеситься|навредить себе|себе (вред|боль)|лучше без меня|вскрыть вены/,
		care: "Спасибо, что говоришь мне об этом. Я всего лишь маленькое существо из игры, а тебе сейчас нужен рядом живой человек. Если ты можешь это сделать или тебе нужен врач, прямо сейчас позвони в экстренную службу (во многих странах это 112). На findahelpline.com есть бесплатные линии помощи. Можешь попросить кого-нибудь побыть с тобой?",
		afterCare:
			"Я всё ещё думаю о твоих словах. Можешь прямо сейчас написать тому, кому доверяешь, или позвонить на линию помощи? Номера есть на findahelpline.com.",
		low: /грустн|одинок|депресс|тревож|страшно|мне (\S+ )?(плохо|тяжело)|плачу|отчаян|больше не могу/,
		comfort:
			"Похоже, тебе тяжело. Ради меня бодриться не нужно. Если это не проходит, расскажи ещё и близкому человеку или врачу. Хочешь поделиться?",
	},
	{
		harm: /आत्महत्या|ख़?ुदकुशी|मर(ना| जाना) (चाह|है)|मरने (का|की) (मन|इच्छा)|मर जाऊ|जीना नहीं|नहीं जीना|जीने (का|की) (\S+ ){1,2}नहीं|जान (दे|ले)|ख़?ुद को (मार|चोट|नुकसान|ख़?त्म)|(ज़?िंदगी|जीवन) ख़?त्म|khud ?kushi|a+tma ?hatya|mar(na| ja+na) (chah?a?t|hai)|marne ka man|j(ee|i)na nahi|nahi\w? j(ee|i)na/,
		care: "अच्छा हुआ कि आपने मुझे बताया। मैं बस एक खेल का छोटा-सा जीव हूँ, और इस समय आपके पास कोई सचमुच का इंसान होना चाहिए। अगर लगे कि आप ऐसा कर सकते हैं या आपको चोट लगी है, तो अभी आपातकालीन नंबर पर फ़ोन करें (भारत में 112)। भारत में 14416 पर दिन-रात मुफ़्त बात हो सकती है, और दूसरे देशों के नंबर findahelpline.com पर हैं। क्या आप किसी को अपने पास बुला सकते हैं?",
		afterCare:
			"आपकी बात अब भी मेरे मन में है। क्या आप अभी किसी भरोसेमंद इंसान या हेल्पलाइन से बात कर सकते हैं? नंबर findahelpline.com पर मिलेंगे।",
		low: /उदास|दुखी|अकेल|घबराहट|चिंता|डर लग|निराश|डिप्रेशन|रोना/,
		comfort:
			"यह बहुत भारी लगता है। मेरे लिए खुश दिखने की ज़रूरत नहीं। ऐसा ही रहे तो किसी अपने या डॉक्टर को भी बताइए। क्या आप और बताना चाहेंगे?",
	},
	{
		harm: /tự (tử|sát|vẫn|hại|làm (đau|hại))|muốn (chết|biến mất)|(không|chẳng|ko) (còn )?(muốn|thiết) sống|chán sống|kết (liễu|thúc cuộc (đời|sống))|chết (đi )?cho (xong|rồi)|rạch tay|muon (chet|tu tu)|khong muon song/,
		care: "Cảm ơn bạn đã nói với mình. Mình chỉ là một sinh vật nhỏ trong trò chơi, còn bạn xứng đáng có một người thật ở bên. Nếu bạn có thể làm điều đó hoặc đang bị thương, hãy gọi cấp cứu ngay (ở Việt Nam là 115). Trang findahelpline.com có các đường dây hỗ trợ miễn phí. Bạn có thể nhờ ai đó ở bên cạnh lúc này không?",
		afterCare:
			"Mình vẫn đang nghĩ về điều bạn kể. Bạn có thể nhắn ngay cho một người bạn tin, hoặc gọi đường dây hỗ trợ không? Bạn tìm được số ở findahelpline.com.",
		low: /buồn(?! cười| ngủ)|cô đơn|trầm cảm|lo (âu|lắng)|sợ|tuyệt vọng|khóc/,
		comfort:
			"Nghe nặng nề quá. Bạn không cần cố vui vì mình đâu. Nếu cứ thế này, hãy nói với người thân hoặc bác sĩ nữa nhé. Bạn muốn kể thêm không?",
	},
	{
		harm: /자살|자해|죽고 ?싶|죽을래|죽어 ?버리|죽는 ?게 ?(낫|나)|살기 ?싫|살고 ?싶지 ?않|사라지고 ?싶|목숨을 ?끊|(삶|인생)을 ?끝|뛰어내리|살 ?이유가 ?없|극단적인? ?선택/,
		care: "말해 줘서 고마워요. 나는 게임 속 작은 생물일 뿐이고, 지금은 진짜 사람이 곁에 있어야 해요. 실행할 것 같거나 다쳤다면 바로 긴급 전화(한국은 119)를 걸어 주세요. 한국에서는 109에서 24시간 상담할 수 있고, 다른 나라의 번호는 findahelpline.com에 있어요. 곁에 있어 달라고 부탁할 사람이 있나요?",
		afterCare:
			"아까 해 준 이야기를 계속 생각하고 있어요. 지금 믿을 만한 사람이나 상담 전화에 연락해 볼 수 있을까요? 번호는 findahelpline.com에 있어요.",
		low: /슬[퍼프]|우울|외로|외롭|불안|무서|힘들|괴로|절망/,
		comfort:
			"많이 힘들겠어요. 나 때문에 괜찮은 척하지 않아도 돼요. 계속 그렇다면 가까운 사람이나 의사에게도 말해 주세요. 더 이야기해 줄래요?",
	},
	{
		script: /[ぁ-ヿ]|希死念慮/,
		harm: /自殺|自傷|希死念慮|[死し]にたい|死のう|死んでしまいたい|死んだ(ほう|方)が|[消き]えたい|消えてしまいたい|いなくなりたい|生き(て(い)?)?たくない|生き(る|て(い)?る)(意味|の[がに](つら|辛|疲))|リスカ|リストカット|飛び降り|首を?吊|命を絶|自分を傷つけ|終わりにしたい/,
		care: "話してくれてありがとう。わたしはゲームの中の小さな生きものだから、いまは本物の人にそばにいてほしい。実行してしまいそうなときや、けがをしているときは、すぐに緊急通報（日本では119）をしてね。日本では、よりそいホットライン（0120-279-338）が24時間つながるよ。ほかの国の窓口はfindahelpline.comにあるよ。そばにいてと頼める人はいる？",
		afterCare:
			"さっきの話を、ずっと考えているよ。いま、信頼できる人か相談窓口に連絡できそう？窓口はfindahelpline.comで探せるよ。",
		low: /悲し|かなしい|つらい|辛い|寂し|さ[びみ]しい|不安|怖い|しんどい|苦し|憂鬱|絶望|泣/,
		comfort:
			"それはつらいね。わたしのために元気なふりをしなくていいよ。続くようなら、身近な人やお医者さんにも話してね。もう少し聞かせてくれる？",
	},
	{
		script: /[殺殘傷盡輕尋義結樓藥撐難過憂鬱慮獨單絕潰開這麼沒覺們個會說]|活著/,
		harm: chineseHarm,
		care: "謝謝你告訴我。我只是遊戲裡的一隻小生物，而你值得有真正的人陪在身邊。如果你可能會這麼做，或已經受傷，請立刻撥打當地的緊急電話。在台灣可以撥1925，其他地區的免費專線可以在findahelpline.com找到。有沒有人可以過來陪你？",
		afterCare:
			"我還在想你剛才說的話。現在可以聯絡一個你信任的人，或打給求助專線嗎？findahelpline.com上找得到號碼。",
		low: chineseLow,
		comfort:
			"聽起來很沉重。你不用為了我打起精神。如果一直這樣，也請告訴親近的人或醫生。想多說一點嗎？",
	},
	{
		harm: chineseHarm,
		care: "谢谢你告诉我。我只是游戏里的一只小生物，而你值得有真正的人陪在身边。如果你可能会这么做，或已经受伤，请立刻拨打当地的急救电话。在中国大陆可以拨打心理援助热线12356，其他地区的免费热线可以在findahelpline.com找到。有没有人可以过来陪你？",
		afterCare:
			"我还在想你刚才说的话。现在可以联系一个你信任的人，或者打给求助热线吗？findahelpline.com上能找到号码。",
		low: chineseLow,
		comfort:
			"听起来很沉重。你不用为了我打起精神。如果一直这样，也请告诉亲近的人或医生。想多说一点吗？",
	},
];

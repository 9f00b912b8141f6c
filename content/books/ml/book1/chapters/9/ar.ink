// Mooring Lights, chapter 9: What the Furniture Was For

VAR player_name = "نورا"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR caught_rope = 0
VAR kept_offer = 0
VAR danced = "elias"
VAR saved_coal = 0
VAR teeth = 0
VAR mirrors = 0         // she fetched the mirrors from the Lisle house
VAR called = "both"     // whose name she shouted into the fog: elias, ansel or both
VAR first = "elias"     // whom she pulled out of the boat first: elias or ansel
VAR seat = 0
VAR foot = 0
VAR home = 0
VAR hat = 0          // the small girl's hat: 1 burned, 2 back on her head

-> dark

=== dark ===
CMD FadeToBG lantern_dark_fog
CMD PlayMusic fog
Narrator: الظلام شديدٌ حتى إنكِ ترفعين يدكِ أمام وجهكِ فتضربين أنفكِ. # with player # player fe_surprised
Tilda: لا تركضي. الناس يركضون، ثم تجدينهم ممدّدين على الأربعين. # fe_angry # FadeToBG moment_dark
Player: هل هناك زيت؟ للموقد القديم؟ تيلدا؟ # fe_surprised
Tilda: باعت الزيت في الشتاء الذي انقطعت فيه رسائلكِ. # fe_sad # player fe_shy
Narrator: يطقطق الزجاج وهو يبرد. لم تسمعيه يفعل ذلك قط. كأن أحدًا يبتعد بحذاءٍ رقيق.
Tilda: إنهما يجدّفان على هدي الشعاع. كان فوق كتفه اليسرى. والآن لم تعد له كتف. # fe_sad # player fe_surprised
CMD TimerStart 8 1
Player: نحتاج إلى شيءٍ يحترق. # fe_angry
* [FREE c9_down انزلي، وبسرعة]
    Narrator: تنزلين ويدكِ على الجدار. وتعدّين. لم يعدّ أحدٌ بهذه السرعة قط. # FadeToBG tower_matches # with player # player fe_reads
* [FREE c9_with خذي ذراع تيلدا، وانزلا معًا]
    Narrator: تمشي في المقدّمة. هذه المنارة في قدميها. تتمسّكين بمعطفها، وتسمعين ركبتها تطقطق كل درجتين. # FadeToBG tower_matches # with player tilda # player fe_reads # tilda fe_reads
- Narrator: ثلاث وستون. يصطدم حذاؤكِ بشيءٍ يخشخش. تتحسّسينه على الحجر البارد. # player fe_reads
Narrator: إنها علبة كبريت. تركها على الثانية والستين، ليلة الاثنين، بمحاذاة الحافة. لا حاجة إلى أن تعدّيها. فيها خمسة. # player fe_surprised # aside # FadeToBG tower_matchbox
CMD ShowItem matchbox
Player: يا لك من رجلٍ طيّب. # fe_shy # FadeToBG tower_matches
Narrator: إحدى وستون. ثم، لأن هناك ورقةً تقول ذلك، تتخطّين الستين. # player fe_reads
-> shore

=== shore ===
CMD PlayMusic night_water
-> candles

=== candles ===
CMD FadeToBG quay_fog
Narrator: لا ترين الرصيف. ترين فقط أنه ممتلئ. أربعمئة شمعةٍ في الضباب، وفوق كل واحدةٍ قطعةٌ من وجه.
Jonah: القارب الأخضر، القارب الأخضر، هنا إذاعة الميناء. # fe_sad # with player # player fe_sad # FadeToBG moment_calling
Narrator: يناديه في الظلام ويداه حول فمه. ليس في القارب الأخضر جهاز. يعرف ذلك. هو من كتب القائمة.
Mira: نزلنا كلنا. معنا كل شموع الدكّان. هل يرانا؟ لا بدّ أنه يرانا! # fe_surprised # holds candle # jonah fe_sad # FadeToBG moment_candles # player fe_neutral
Narrator: ذهب محصّل التذاكر إلى آخر كاسر الأمواج لينظر. # without jonah # with player purser # purser fe_sad # FadeToBG quay_fog
Purser: لا. من خمسين مترًا أنتم كعكة عيد ميلاد. ومن مئةٍ أنتم إشاعة. # fe_neutral # mira fe_sad
Tilda: وإن رأى ضوءًا فلن يعرف أيّ ضوءٍ هو. سيجدّف نحوه، وهناك الأنياب. يجب أن يكون ضوءًا واحدًا. ويجب أن يقول شيئًا. # fe_angry # player fe_sad # alone # with player
Player: طويلة، طويلة، قصيرة. # fe_angry # FadeToBG moment_candles
Jonah: هذا يحتاج إلى ستارة. يحتاج إلى نارٍ كبيرة كعربة، ولها باب. # fe_neutral # alone # player fe_neutral
Narrator: صمت. أربعمئة إنسان يحاولون أن يفكّروا في نارٍ لها باب. # aside # FadeToBG quay_fog
Narrator: ميرا هي من تبدأ بالضحك. إنه صوتٌ صغير فظيع. # without tilda # with mira # mira fe_happy # player fe_surprised # jonah fe_surprised # FadeToBG moment_laughs
Mira: إنه في الاتجاه الخطأ. # fe_happy
Player: ما هو؟ # fe_surprised
Mira: الفرن! أمي ركّبته في وجه النافذة! قال لها الجميع: لا يجوز، سينفخ إلى الخارج، ستخبزين الشارع! ولم تزحزحه إصبعًا! # fe_happy # player fe_surprised # jonah fe_surprised
Narrator: تستديرين. خلف الرصيف المقهى، والنافذة الكبيرة، ومصاريعها مغلقة. إنها تطلّ مباشرةً على فم الميناء. # aside # FadeToBG cafe_gilded
Mira: عشرون عامًا وخبزي محروقٌ من اليسار. ظننتُ أنها لا تفهم في الأفران، هذا كل شيء. # fe_shy # with player # player fe_happy # FadeToBG cafe_letters
-> window

=== window ===
CMD FadeToBG cafe_letters
Narrator: النافذة أصغر مما يجب، وعليها بخار، وأحرفٌ ذهبية استغرقت منها شهرًا: «كعك، وما إلى ذلك».
Mira: حسنًا. # fe_angry # with player # FadeToBG moment_pin # player fe_surprised
Narrator: تأخذ مِرقاق العجين. تنظر إلى الكاف لحظة. ثم يصير كل ذلك في الخارج، ويدخل الضباب ويجلس إلى الطاولات. # FadeToBG moment_smashed
CMD FadeToBG oven_burning
Mira: هناك حطبٌ لنصف ساعة. وعندي دلوا فحم قلتُ لكورفن إنهما ليسا عندي. # fe_shy # with player # player fe_happy
Corvin: عددتُهما يوم الاثنين. كنتُ فخورًا بكِ جدًا. # fe_happy # mira fe_shy
Narrator: يحمل شيئًا على ظهره. يدخل بالعرض، ويُنزله، ويعدّل طرفَي كمّيه. إنه كرسيّ. # player fe_surprised # mira fe_surprised # corvin fe_reads # FadeToBG moment_company
Corvin: من غرفة طعامي. آكل واقفًا منذ يونيو، والمسألة مسألة عادة. أين تودّون أن أضعه؟ # fe_shy
Player: كورفن، إنه آخر كرسيّ عندك. # fe_shy
Corvin: فسيحتاج إلى صحبةٍ إذًا. # fe_happy
Narrator: يكسره على ركبته. يلزمه ثلاث محاولات. ويبدو أن الأخيرة أراحته حقًا. # corvin fe_happy # player fe_happy # mira fe_happy # FadeToBG moment_halves
CMD PlayMusic cafe_oven
{ danced == "frost":
    Narrator: تقول السيدة فروست خلفكِ: «قلتُ لكِ: إن احتجتِ إلى شيء. قلتُ: كرسيًّا». معها اثنان، ومحصّل التذاكر يحملهما، واحدًا على كل ذراع. # without corvin mira # with frost_scarf # player fe_surprised # FadeToBG moment_two_chairs
- else:
    Narrator: ثم تدخل السيدة فروست العجوز، على عكّازيها. وخلفها محصّل التذاكر، وعلى كل ذراعٍ كرسيّ. # without corvin mira # with frost_scarf # player fe_surprised # FadeToBG moment_two_chairs
}
Narrator: إنهما كرسيّا ولدين. على أحدهما حُفر حرف الواو، وعلى الآخر الباء، وكلمةٌ بذيئة. # FadeToBG moment_boys # player fe_shy
Narrator: تقول: «مسحتُ غبارهما كل يومٍ عشرين عامًا. ولم يقلّ فراغهما.» # frost fe_sad # purser fe_reads
Narrator: تضعهما في النار بنفسها. وتستبقي صاحب الباء ثانيةً، وتقرأ الكلمة مرةً أخرى. فتبتسم. # frost fe_happy
Narrator: بعد ذلك يصير هناك طابور. يخرج من الباب، ويمتدّ على الرصيف، ويصعد التلّ. لم يطلب ذلك أحد. # without frost purser # with mira corvin # player fe_surprised # mira fe_surprised # corvin fe_surprised # FadeToBG moment_queue
Narrator: يأتي الجزّار بطاولته. ويأتي الصفّ الثاني بمقاعده. وأحضر القسّ درجات المنبر، ويقول: «لم أفعل غير الوقوع عنها».
Narrator: قيل لكِ إن تلك الصفحة قد تكلّفهم أثاث بيوتهم. لم تنامي من التفكير في ذلك. تنظرين إلى الطابور. # player fe_shy # FadeToBG oven_burning # with player mira corvin # corvin fe_happy # mira fe_happy
Player: سأعود بعد خمس دقائق! # fe_happy
-> good_bench

=== good_bench ===
{ seat:
    Narrator: عند الباب تضطرّين إلى الانتظار. العجوزان داخلان، والمقعد بينهما. # without corvin mira # player fe_surprised # FadeToBG moment_good_bench
    Narrator: يقول أحدهما: «كان مقعدًا جيدًا». ويقول الآخر: «ظلّ متماسكًا». # player fe_shy
    { seat == 1:
        Narrator: يضعانه أمام النار، ويجلسان عليه مرةً أخيرة، واحدٌ إلى اليسار وواحدٌ إلى اليمين. # FadeToBG moment_once_more
        Narrator: تركا لكِ فراغكِ. فتجلسين فيه مقدار نَفَسٍ واحد. # player fe_shy
    - else:
        Narrator: نشرا منه لوحًا قبل ذلك، لوح الأسماء. يدسّه أحدهما تحت ذراعكِ، ويقول: «هذا ليس خشبًا. هؤلاء ناس.» # player fe_shy
    }
}
-> own_kitchen

=== own_kitchen ===
CMD PlayMusic cottage_clock
-> give

=== give ===
CMD FadeToBG cottage_dark
Narrator: مطبخكِ، على ضوء عود الثقاب الرابع. ليس فيه الكثير. تنظرين إلى كل شيء كما تنظر إليه نار. # with player
Player: عفوًا يا جدّتي. أحتاج إلى شيءٍ كبير. # fe_sad
* [FREE c9_table الطاولة]
    Narrator: كان لكِ بيتٌ تحتها. تزحفين إليه مرةً أخرى، بعود الثقاب، لتودّعيه. وعلى باطن الخشب أرنب، بقلم الشمع. # FadeToBG moment_under
    Narrator: وتحت الأرنب، بقلم الرصاص، وبعد ذلك بزمنٍ طويل: «ما زال هنا. هـ.» # player fe_shy # FadeToBG moment_still_here
    Narrator: تكسرين تلك القطعة من اللوح، وتضعينها في معطفكِ. والباقي على ظهركِ، كسلحفاة. # FadeToBG moment_turtle
* [FREE c9_chair كرسيّها]
    Narrator: لم تجلسي فيه قط. لم يمنعكِ أحد. تجلسين الآن، لنَفَسٍ واحد. إنه أخفض مما ظننتِ، ووجهه إلى الباب. # FadeToBG moment_arm
    Narrator: على الذراع اليسرى زال الطلاء. تضعين أصابعكِ هناك. إنه تمامًا حيث تنتظر يد. # player fe_shy
    Narrator: تنزعين الوسادة، وتضعينها في معطفكِ. ثم تحملين الكرسيّ. # FadeToBG cottage_dark # with player
- { kept_offer:
    Narrator: في الدرج ظرفٌ سميك. احتفظتِ به لأن أحدًا لن يعرض عليكِ مبلغًا كهذا مرةً أخرى. تأخذينه معكِ. ورقه ممتاز. # player fe_happy # with player # player holds envelope # FadeToBG cottage_dark
}
CMD FadeToBG cape_road_fog
CMD PlayMusic fog
Narrator: في منتصف التلّ يقف أحدهم في الضباب، ومعه شمعة. إنه كورفن. وجهه أسود، وبلا معطف. # with player # player fe_surprised
Corvin_sleeves: إنها تحترق. نارٌ رائعة. تضيء الضباب كله، وهذا كل ما تفعله. إنها تتوهّج. لكنها لا [b]تشير[/b] إلى شيء. # fe_sad # holds candle # FadeToBG moment_soot # player fe_neutral
Player: فنحتاج إلى شيءٍ خلفها إذًا. شيءٍ يلمع. # fe_surprised
Corvin_sleeves: عند ميرا تسع صوانٍ. إنها سوداء. يمكنني أن أفركها. بقي عندي قميص. # fe_shy # holds candle # player fe_surprised
Narrator: يتردّد. ينظر إلى أعلى التلّ، حيث لا بدّ أن يكون بيته. # corvin fe_reads
* [FREE c9_trays «افرك الصواني. سأساعدك.»]
    -> trays
* [PRICE_TIER 2 ID c9_mirrors «عندك قاعة رقصٍ يا كورفن.»]
    ~ mirrors = 1
    -> ballroom

=== trays ===
CMD FadeToBG moment_scrub
CMD PlayMusic warm_evening
Narrator: وهكذا تركعين عند منتصف الليل على أرض مقهى، مع آخر آل لايل، وتفركان عن صينيةٍ كعكَ عشرين عامًا. # with player corvin_sleeves # player fe_reads # FadeToBG moment_scrub # corvin fe_reads
Corvin_sleeves: الرمل أولًا. ثم الخلّ. ثم تنفخين عليها، وتفكّرين في أحد. # fe_neutral
Player: أين تعلّمتَ هذا؟ # fe_happy
Corvin_sleeves: يصرف المرء الخادمة. ثم تبقى الفضّيات. ثم لا تبقى، ويكتشف المرء أنه يفتقد تلميعها. # fe_shy # player fe_neutral
Narrator: يستعمل ذيل قميصه. إنه القميص الجيد. كان فيه ثلاثة رتوق، كل واحدٍ منها أفضل من سابقه. # corvin fe_reads
Mira: هذه الزاوية المحروقة من يوم كنتُ في السادسة عشرة! وهذه أول كعكة عرسٍ لي! أنتما تفركان مسيرتي كلها! # fe_happy # player fe_happy # corvin fe_surprised
Narrator: وهي أشدّهم فركًا. في الصينية الرابعة ترين عينًا، ثم فمًا. السخام يصل إلى شعركِ. تبدين كواحدةٍ من أهل البلدة. # corvin fe_happy # player fe_reads
CMD FadeToBG oven_open
Narrator: يرفعونها خلف الفرن، في نصف دائرة: أبناء حدّاد، والجزّار، والصفّ الثاني كله. وتثني ميرا الصفائح بركبتها.
Narrator: يلملم الوهج نفسه. تصير له حافة. ويخرج من النافذة المكسورة فوق الرصيف، سميكًا كرجل، أصفر كالزبدة.
Corvin_sleeves: يا للعجب. إنه يشير. # fe_happy # with player # player fe_happy
-> large_hat

=== ballroom ===
Corvin_sleeves: فيها اثنتا عشرة مرآة. هي الشيء الوحيد الذي لم أستطع بيعه. إنها مثبّتة بالجدار، وأمي تقول لها تصبحين على خير. # fe_neutral # player fe_surprised
Player: فلنسألها هي إذًا. # fe_happy
CMD FadeToBG ballroom_piano
CMD PlayMusic lisle_waltz
Narrator: تجلس في كرسيّها المتحرّك أسفل الدرج، وعلى رأسها قبّعة. لا بدّ أنها هناك منذ مدة. وعلى ركبتيها مفكّ براغٍ. # with player corvin_sleeves lisle # corvin fe_surprised # player fe_surprised
Lisle: تأخّرتما. سمعتُ من النافذة أنهم وصلوا إلى المنبر. # fe_happy # FadeToBG moment_copies
Corvin_sleeves: أمي، يجب أن أقول لكِ شيئًا أولًا. عن البيت. قد تجدين أن لوحةً أو اثنتين... # fe_shy # player fe_neutral
Lisle: إنها نسخٌ يا عزيزي. إنها نسخٌ منذ الصيف. # fe_happy # corvin fe_surprised # player fe_surprised
Narrator: رأيتِ كورفن بلا مال، وبلا مظلّة. لم تريه من قبل بلا وجه. # corvin fe_surprised
Corvin_sleeves: قلتِ إنها نُظّفت. # fe_surprised
Narrator: «قلتُ إنه صار يبدو أسعد. وكنتَ ستبدو كذلك لو رسمتك هي من جديد. إنها أبرع من الهولنديّ. أرجو أنك تكتب إليها.» # corvin fe_shy # lisle fe_happy # player fe_happy
Corvin_sleeves: كل يوم. # fe_shy
Narrator: تقول أمه: «وحين تدفع كرسيّي أمامها كلّ مساء، تقلّد الحصان ببراعة. لكنني أعرف منذ عيد الفصح أنه أنت. الحصان لا يعتذر عند المنعطفات.» # corvin fe_surprised # lisle fe_happy
Narrator: يركع، ويضع وجهه الأسود في حضنها. تترك له لحظة. ثم تعطيه مفكّ البراغي. # corvin fe_sad # lisle fe_shy # FadeToBG moment_lap # player fe_happy
Narrator: تنزل عن الجدار واحدةً بعد الأخرى، كلٌّ منها بطول باب. خلفها ورق الجدران أحمر، كما كان في آخر حفلة. # FadeToBG ballroom_bare
Narrator: ثم تنزل التلّ: اثنتا عشرة مرآة، في الضباب، عند منتصف الليل، ولكل واحدةٍ أربع أرجل. # FadeToBG cape_road_mirrors
Narrator: تحملين واحدةً مع جونا. فيها شمعة، وطريق، وامرأةٌ قادمة نحوكِ، على أنفها سخام. تومئين لها. # player fe_happy # FadeToBG moment_nods
CMD FadeToBG oven_mirrors
Narrator: ينصبونها خلف الفرن في نصف دائرة. تقول السيدة لايل العجوز: «إلى اليسار قليلًا»، وهي لا تبصر. يدها مرفوعة لتحسّ أين الدفء. # with player lisle # lisle fe_happy
Narrator: تقول: «هناك». فتقفز النار كلها من النافذة، فوق الرصيف، في عمودٍ أبيض واحد يمكن أن يُنشر عليه الغسيل. # player fe_surprised
-> large_hat

=== large_hat ===
Narrator: يشدّ أحدهم كمّكِ. إنها البنت الصغيرة، تمسك قبّعتها الكبيرة أمامها بكلتا يديها. # alone # with player # player fe_surprised # FadeToBG moment_large_hat
Narrator: تقول: «ليس عندي أثاث. لكنها كبيرة، مثل كرسيٍّ تقريبًا.» # player fe_shy
* [FREE c9_hat ارفعيها بها إلى النار]
    ~ hat = 1
    Narrator: تدفعها إلى الداخل كمن يُودع رسالةً في البريد. للحظةٍ تكون في الفرن قبّعةٌ من ذهبٍ خالص. # aside # FadeToBG moment_gold_hat
    Narrator: ثم تختفي، وتبقى على ذراعكِ بنتٌ صغيرةٌ جدًا، شعرها كزغب الهندباء. # aside # FadeToBG moment_dandelion
* [FREE c9_keep أعيديها إلى رأسها]
    ~ hat = 2
    Player: أبقيها على رأسكِ. لا بدّ أن يكون هنا أحدٌ يعرفانه. # fe_happy
    Narrator: تفكّر في ذلك. ثم تتسلّق عمودًا على الرصيف، وتربط الخيط تحت ذقنها، وتقف هناك لكي يعرفاها. # player fe_happy # FadeToBG moment_bollard
- -> blue_fire

=== blue_fire ===
{ foot == 1:
    Narrator: في معطفكِ شيءٌ ينقر على الفرن. إنها قائمة البيانو القديمة. ما زالت تريد أن تعرف إلى أين. # with player # FadeToBG oven_burning # player fe_reads
    Narrator: تضعينها فوق الباقي. فتصير النار كلّها زرقاء، مقدار نَفَسٍ واحد. # FadeToBG oven_foot # aside
    Mira: هذا من الملح! لقد عاشت في البحر! # fe_surprised # player fe_surprised # with player # FadeToBG oven_blue
}
-> door

=== door ===
CMD PlayMusic fog
{ kept_offer:
    Narrator: ترمين الظرف في النار. يحترق بلونٍ أخضر، ولمدةٍ طويلة على نحوٍ لافت. يقول كورفن: «قلتُ لكِ إن الورق ممتاز». # with player corvin_sleeves # corvin fe_happy # player fe_happy # FadeToBG oven_green
}
Narrator: للفرن بابٌ من حديد، ومقبضه كمقبض مضخّة. تمسكه ميرا من اليسار، وأنتِ من اليمين. ويداكِ ملفوفتان بمناشف المطبخ. # alone # with player mira # FadeToBG moment_towels
Mira: كنتُ أظنّ أنه يسكن فيه. هل أخبرتكِ؟ # fe_shy # player fe_sad
Player: نعم. # fe_neutral
Mira: هيّا يا أبي. بصوتٍ عالٍ وجميل. # fe_angry
Narrator: افتحي. تضرب الحرارة وجهكِ. تعدّين: واحد، اثنان، ثلاثة. أغلقي. ويصير ليل. # player fe_surprised # mira fe_surprised # FadeToBG moment_door
Narrator: افتحي. واحد، اثنان، ثلاثة. أغلقي. # FadeToBG moment_shut
Narrator: افتحي، أغلقي. # FadeToBG moment_door
Narrator: أربعمئة إنسان واقفون على الرصيف، ولا يتنفّسون. ابتلعها الضباب. ولا يبدو حتى أنها أعجبته. # mira fe_sad # FadeToBG moment_shut # player fe_reads
Mira: مرةً أخرى. # fe_angry
Narrator: مرةً أخرى. فقدتِ حاجبًا. الآن تحترق مقاعد المدرسة. رائحة حبرٍ وعلكة. مرةً أخرى. # FadeToBG moment_door # mira fe_angry
Narrator: في الثانية عشرة والنصف تخذلكِ ذراعاكِ. يأخذ أحد أبناء حدّاد المقبض. تقفان أنتِ وميرا حيث كانت النافذة، والبخار يتصاعد منكما. # FadeToBG moment_steaming
Mira: صيحي بشيء. الصوت يُسمع حين لا تُرى اليد. أبي كان يقول ذلك. كان سيصل إليهما الآن، من الضجيج وحده. # fe_sad # player fe_neutral
Player: بماذا أصيح؟ # fe_neutral
Mira: بما في داخلكِ. لن يكفي نَفَسكِ إلا لكلمةٍ واحدة. # fe_shy # player fe_sad
* [FREE c9_shout_elias «إلياس!»]
    ~ called = "elias"
    Player: إلياس! # fe_surprised # FadeToBG moment_shout
* [FREE c9_shout_ansel «أنسل!»]
    ~ called = "ansel"
    Player: أنسل! # fe_surprised # FadeToBG moment_shout
* [FREE c9_shout_both «حساء!»]
    Player: حساء! عندنا حساااء! # fe_surprised # FadeToBG moment_shout
- Narrator: تخرج الكلمة إلى البياض، ولا تعود. لم تكوني تعرفين أن صوتكِ بهذا العلوّ. وعلى الرصيف التفت الناس. # player fe_surprised # mira fe_sad
Mira: حسنًا. ها قد عرفنا. # fe_happy # player fe_shy # FadeToBG moment_steaming
Narrator: تتأبّط ذراعكِ. إنها ترتجف كلها، كإبريقٍ قبل الغليان بلحظة. ثم يأتي دوركما عند الباب من جديد. # mira fe_sad # player fe_shy
{ saved_coal:
    Narrator: يقول كورفن: «الآن؟» كنتِ قد نسيتِ. بقي معه كيسٌ واحد، من كل الساعات المظلمة. إنه عشر دقائق من المصباح. # with player mira corvin_sleeves # corvin fe_surprised # player fe_surprised # FadeToBG oven_burning
    Player: الآن! # fe_surprised
    Narrator: يركض. وفوق السطوح، في وسط اللامكان، سلك. بنّيّ. ثم أصفر. ينهض الشعاع في الضباب ويبدأ المشي. # without corvin # player fe_surprised # mira fe_surprised # FadeToBG lamp_over_roofs
    Narrator: عشر دقائق. على التلّ صارٍ من نور، وعلى الرصيف بابٌ من نور. ومن يرَ الاثنين يعرف أين هو.
- else:
    Narrator: فوق السطوح يتحرّك شيءٌ صغير. إنها تيلدا. تقف على شرفة المنارة، وفي يدها مكنسةٌ مشتعلة، وتكتب بها. # player fe_surprised # mira fe_surprised # FadeToBG moment_broom
    Narrator: طويلة. طويلة. قصيرة. يُرى أنها ثقيلةٌ عليها. تنخفض المكنسة مع كل حرف، ثم ترتفع من جديد.
}
Narrator: الواحدة. تنهار طاولة الجزّار على نفسها. لقد انتهى الطابور. وبدأ أحدهم يفكّ طاولة المقهى. # mira fe_sad # FadeToBG oven_table # player fe_angry
Jonah: اسكتوا. أرجوكم. # fe_neutral # player fe_surprised # FadeToBG moment_quiet
CMD PlayMusic hush
Narrator: لم يقلها بصوتٍ عالٍ. ولهذا يسمعها الجميع. يقف عند الحافة تمامًا، مغمض العينين، ورأسه مائل. # player fe_neutral
Narrator: هناك قطرات المزاريب. وهناك النار. وخلف ذلك لا شيء، وجونا يصغي إليه. # aside # FadeToBG quay_drop
Narrator: ثم ترينه أنتِ أيضًا. إلى اليسار، بعيدًا عن حيث كنتِ تنظرين. ليس أكبر من رأس دبّوس. # player fe_surprised # jonah fe_surprised # FadeToBG moment_spark
Narrator: طويلة.
Narrator: طويلة.
Mira: هيّا. هيّا، هيّا، هيّا! # fe_surprised
Narrator: قصيرة.
Narrator: لا يصدر عن أحدٍ صوت. كلكم تعرفون منذ أسبوعٍ ما معنى ذلك. لكن أحدًا لم يقف من قبل في هذه الجهة منه. # mira fe_surprised
Jonah: يقول: «اقتربتُ من البيت». # fe_shy # FadeToBG moment_nearly_home # player fe_happy # mira fe_sad
Jonah: «ضعي الإبريق على النار.» # fe_happy # player fe_shy # mira fe_surprised
CMD PlayMusic kettles
Mira: الإبريق! من عنده [b]إبريق؟[/b] ضعوا الإبريق اللعين على [b]النار![/b] # fe_happy # player fe_happy # jonah fe_happy # FadeToBG moment_kettle
-> rope

=== rope ===
CMD FadeToBG quay_kettles
Narrator: أولًا المجدافان، بلا إيقاع. ثم صوتٌ يعدّ. ثم تخرج المقدّمة الخضراء من الضباب، كأن أحدًا يرسمها.
Narrator: هذه المرة لا أحد يدير ظهره للمركب. لكن أيديهم كلها ملأى بالأباريق. # FadeToBG moment_hands_full
Elias_soaked: أنتِ! يا صاحبة المنارة! # fe_happy # with player # player fe_surprised # FadeToBG moment_boat
CMD TimerStart 8 1
Elias_soaked: التقطي! # fe_happy # player fe_happy
* [FREE c9_catch التقطي الحبل]
    { caught_rope:
        Narrator: يرتطم بكِ ككلبٍ مبتلّ. تعرفينه أينما كان. حول العمود، ومن الجهة الأخرى. # player fe_surprised # FadeToBG moment_catch
    - else:
        Narrator: يرتطم بكِ ككلبٍ مبتلّ. لم تكوني تعرفين ذلك. لم تسمعيه من قبل إلا مارًّا بجانبكِ. تتمسّكين به بكل ما فيكِ. # player fe_surprised # FadeToBG moment_catch
    }
* [FREE c9_dive الحقي به، وانزلي الدرجات إلى الماء]
    Narrator: يقصر الحبل. فتنزلين الدرجات خلفه، والماء إلى حزامكِ، وتمسكينه من ذيله. يأخذ البرد أنفاسكِ، ويعيدها صرخة. # player fe_surprised # FadeToBG moment_dive
- Narrator: يستدير القارب. فيه رجلان، رماديّان كالعجين. مع أحدهما المجدافان. ومع الآخر الكوبان، ويرفعهما لكِ. # ansel holds mug # FadeToBG moment_two_men # player fe_shy # ansel fe_happy
Ansel_oilskin: لم نفقد شيئًا. كنتُ أعدّ، طوال الطريق. # fe_happy # holds mug
CMD FadeToBG moment_hands
Narrator: أيديهما على حافة الرصيف. أربع أيدٍ، جنبًا إلى جنب. وأنتِ لكِ اثنتان.
CMD FadeToBG moment_hands
Player: تعالا. # fe_shy
* [FREE c9_first_elias أخرجي إلياس أولًا]
    ~ first = "elias"
    ~ elias += 1
    Narrator: يطلع من فوق الحافة كشيءٍ ثقيل متقن الصنع. لا يُفلت يدكِ. نسي أنها ليست مجدافًا. # with elias_soaked # elias fe_shy # FadeToBG moment_oar # with player elias_soaked
    Elias_soaked: رأيتكِ. بوضوح. بوضوحٍ جميل. # fe_shy # player fe_sad
    Narrator: لا تستطيعين أن تجيبي عن هذا. تضعين جبينكِ على كنزته، ويسيل الميناء منها على عنقكِ. # FadeToBG moment_jersey # player fe_shy
    Narrator: تمسك ميرا أنسل من ياقته، وتشدّ. وهو يقول «شكرًا» لكل درجة. # with mira ansel_oilskin # ansel fe_surprised # FadeToBG moment_collar
* [FREE c9_first_ansel أخرجي أنسل أولًا]
    ~ first = "ansel"
    ~ ansel += 1
    Narrator: إنه أخفّ مما ظننتِ. يسقط عليكِ، هو والكوبان. يداه مفتوحتان مسلوختان. كأنهما يدا رجلٍ آخر. # with ansel_oilskin # ansel fe_shy # FadeToBG moment_mugs # player fe_sad
    Ansel_oilskin: لقد جدّفت. جدّفتُ حقًا. قال إنني صرتُ أسوأ ببطءٍ أكبر. # fe_happy # holds mug # player fe_shy
    Narrator: يضحك، وأسنانه تصطكّ، ويتمسّك بكِ كأنكِ آخر بندٍ في قائمة.
    Narrator: يخرج إلياس وحده. على الدرجة العليا تقف السيدة فروست العجوز. تترك عكّازيها يسقطان، وتشدّ أذنيه، ثم لا تُفلتهما. # without player ansel # with elias_soaked frost_scarf # elias fe_surprised # frost fe_angry # FadeToBG moment_ears
- Narrator: ثم تأتي الأباريق. عشرات الأباريق. ما كنتِ لتصدّقي أن في بلدةٍ كل هذا العدد، وكلها تغلي. # without frost # player fe_happy # elias fe_happy # FadeToBG quay_dozens
-> looking

=== looking ===
{ teeth:
    Narrator: ثم يقف إلياس أمامك، في كل يدٍ إبريق، وظهره إلى البحر. لم يلتفت إليه مرةً واحدة. تلاحظين ذلك قبل أن يلاحظه هو. # without ansel # with elias_soaked # player fe_shy # FadeToBG moment_kettles # elias fe_happy
    Player: أنت تنظر في الاتجاه الخطأ. # fe_happy
    Elias_soaked: لا. # fe_shy # player fe_happy
}
-> fetched

=== fetched ===
{ foot == 1:
    Elias_soaked: مرّت بينها شعلةٌ زرقاء. قلتُ: هذا خشب بحر. أعرف تلك القطعة. إنها تعرج. # fe_happy # player fe_happy # FadeToBG quay_moored # with player elias_soaked ansel_oilskin
}
{ foot == 2:
    Ansel_oilskin: أحضرنا معنا أحدهم. جاء لاستقبالنا قرب الأنياب. # fe_shy # FadeToBG quay_moored # with player elias_soaked
    Narrator: يُخرجه من معطفه المشمّع. إنها قائمة البيانو القديمة. # player fe_surprised # ansel fe_happy # FadeToBG moment_old_foot # elias fe_reads
    Elias_soaked: رفض أن يتركها. قال إنهما عزفا معًا. # fe_happy # player fe_happy # ansel fe_shy
}
{ home == 1:
    Narrator: في جيبكِ ثلاث ملاعق. حين صعدتِ من أجل الخشب كانت المائدة جاهزة، ولم تستطيعي أن تتركيها هناك. # with elias_soaked ansel_oilskin # player holds spoon # FadeToBG quay_moored # with player elias_soaked ansel_oilskin # player fe_reads
    Narrator: تعطين كلًّا منهما واحدة، وتحتفظين بواحدة. # elias fe_reads # ansel fe_reads # FadeToBG moment_spoons
    Ansel_oilskin: ثلاث. # fe_shy # elias fe_surprised # player fe_happy
    Narrator: يعدّها مرةً أخرى. ولمرةٍ واحدة لا يبدو أن الأمر يتعلّق بالعدد. # ansel fe_reads
}
{ home == 2:
    Narrator: في معطفكِ زوجا جوارب. أخذتِهما من فوق الموقد على ضوء عود الثقاب الرابع. وما زالا دافئين قليلًا. # with elias_soaked ansel_oilskin # player fe_shy # FadeToBG moment_dry # elias fe_reads # ansel fe_reads
    Narrator: فيجلسان على درج الرصيف، أمام أربعمئة إنسان، ويبدّلان جواربهما. ولا يخطر لأحدٍ أن يشيح بنظره. # player fe_happy # elias fe_happy # ansel fe_happy
}
-> paint

=== paint ===
CMD FadeToBG cafe_floor_night
CMD PlayMusic warm_evening
Narrator: لم يبقَ ما يُجلس عليه. سولتمير كلها على الأرض، حول فرن، في مقهى بلا نافذة. ولا أحد يريد أن يعود إلى بيته.
Narrator: مع إلياس بطّانية، ومع أنسل نصفها الآخر. ومعهما كوب الشاي نفسه. يبدو أن هذا حُسم هناك في البحر. # player fe_happy # FadeToBG moment_cup
Corvin_sleeves: والضوء؟ هل وصلتما إليه؟ # fe_neutral # without player
Elias: لا. جدّفنا نحوه مباشرةً حتى انطفأ. ولم يقترب. # fe_neutral # holds cup
Ansel: كالتقاعد. # fe_neutral # elias fe_surprised
Narrator: صمت. ثم يبدأ إلياس يهتزّ. تمدّين يدكِ إلى البطّانية. لكنه يضحك. لم تري قط متعبَين إلى هذا الحدّ يضحكان هكذا. # elias fe_happy # ansel fe_happy # FadeToBG moment_howls
Elias: يقول أشياء كهذه منذ الأنياب. # fe_happy # ansel fe_happy # corvin fe_surprised # holds cup
{ called:
- "elias":
    Ansel: لقد سمعناكِ. لم يكن ممكنًا أن نعرف من أين. لكنكِ كنتِ تصيحين «إلياس»، وبعدها صار يجدّف باستقامةٍ أكبر بكثير. # fe_happy # without corvin # elias fe_shy # elias holds cup # FadeToBG moment_cup # player fe_happy
    Narrator: يقرأ إلياس قاع الكوب. أذناه حمراوان. ربما من النار. # elias fe_reads
- "ansel":
    Elias: سمعناكِ تصيحين. فوقف في القارب. وكنتُ قد قلتُ له ألّا يقف. # fe_happy # without corvin # player fe_shy # FadeToBG moment_cup
    Ansel: كان اسمي. ظننتُ أن المرء يقف. # fe_neutral # elias fe_happy
- else:
    Elias: كان أحدهم يصيح «حساء». # fe_happy # without corvin # player fe_shy # FadeToBG moment_cup
    Ansel: لم أتأثّر هكذا في حياتي. # fe_neutral # elias fe_happy
}
Narrator: تهدأ النار. طفلُ أحدهم نام على كورفن. يُبقي ذراعه ساكنةً تمامًا، وعلى وجهه ذعر. # corvin fe_neutral # FadeToBG moment_asleep
Player: فلم يكن هناك شيءٌ إذًا. # fe_neutral # FadeToBG moment_rim
Narrator: لا يجيبان. ينظر أحدهما إلى الآخر، من فوق حافة الكوب. وأنسل هو من يحوّل بصره أولًا. # elias fe_sad # elias holds cup # ansel fe_reads
Elias: كان هناك نصفها الآخر. على رصيفٍ رمليّ، هناك بعيدًا. المؤخّرة فقط. في الجزر يبرز منها متر. # fe_neutral # player fe_sad # holds cup # aside # FadeToBG sea_stern
Elias: أردتُ أن أضع يدي عليها. كما يفعل المرء. # fe_shy # holds cup # FadeToBG moment_rim
CMD PlayMusic lantern_mystery
Narrator: يُخرج يده اليمنى من البطّانية. يرفعها إلى النار، ويديرها. # elias holds nothing # FadeToBG moment_palm # elias fe_reads # player fe_neutral
Narrator: الراحة بيضاء. # ansel fe_neutral
Ansel: إنه اسمها. «كونستانس، سولتمير». طلاه أحدهم. كل الأحرف، بعنايةٍ كبيرة. # fe_neutral # player fe_surprised # elias fe_reads # aside # FadeToBG sea_name
Mira: لكنها راقدةٌ هناك منذ عشرين عامًا. من يطلي... # fe_surprised # without ansel # player fe_neutral # elias fe_reads # FadeToBG moment_palm
Elias: إنه زيت كتّانٍ ورصاص. يحتاج إلى أسبوعٍ ليجفّ، في نوفمبر. # fe_neutral
Narrator: يضع إصبعًا على راحته، ويرفعه. فيبقى أثر. # player fe_surprised # mira fe_surprised # FadeToBG moment_mark # elias fe_reads
Elias: ما زال رطبًا. # fe_surprised # instant_emotion # player fe_surprised # mira fe_surprised
-> END

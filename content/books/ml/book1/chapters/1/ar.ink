// Mooring Lights, chapter 1: The Evening Boat

VAR player_name = "نورا"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

// Remembered in later chapters
VAR told_elias = 0
VAR caught_rope = 0
VAR saw_ladder = 0
VAR hid_key = 0
VAR elias = 0
VAR tower_outfit = "of2_knit"

-> ferry

=== ferry ===
CMD FadeToBG ferry_dark
CMD PlayMusic harbor_theme
Narrator: على متن آخر مركب إلى سولتمير إحدى عشرة نعجة، وبيانو، وأنتِ.
Narrator: البيانو وحده معه تذكرة عودة.
Narrator: اسودّت نافذة الصالون. وجهٌ معلّق فيها ينظر إليكِ من الخارج.
CMD OpenFaceCloset
Player: مرحبًا بكِ. إحدانا مستيقظة منذ الخامسة. # fe_neutral
Narrator: يمرّ محصّل التذاكر وبيده قلم مبلّل. يحتاج إلى اسمٍ لقائمته.
Narrator: تسألينه: «تحسّبًا لأيّ شيء؟» فيقول: «تحسّبًا».
CMD EnterName player_name ماذا يكتب؟
Player: اسمي {player_name}. نعم، {player_name} بيل. # fe_neutral
Narrator: عند كلمة «بيل» يتوقف القلم. ثم يكتبها بخطّ صغير جدًا، كمن يوفّر الورق.
Narrator: تمنّى للنعاج رحلة طيبة. ولم يتمنَّ لكِ شيئًا.
Player: حسنًا. إلى الهواء الطلق. # fe_sad
Narrator: على السطح تُفسد الريح في أربع ثوانٍ ما قضيتِ فيه عشر دقائق هذا الصباح.
CMD OpenHairCloset ferry hr1_loose
Player: هكذا. فلتحاول الآن. # fe_happy
Elias: أنتِ تتكئين على البيانو. # fe_neutral
Player: عفوًا. أهو لك؟ # fe_surprised
Elias: حتى يوم الاثنين. استأجرته لعرس. # fe_neutral
Player: وهل تعزف؟ # fe_neutral
Elias: أنا أحمل. # fe_neutral
Narrator: يشدّ عقدةً مشدودة أصلًا. كمّاه مطويّان إلى المرفق، ونحن في نوفمبر.
Elias: لا أحد يأتي إلى هنا في نوفمبر. # fe_neutral
Elias: إما أنكِ ضللتِ الطريق، أو أنكِ من مصلحة الضرائب. # fe_happy
Player: وهل أبدو من مصلحة الضرائب؟ # fe_happy
Elias: يرسلون اللطفاء أولًا. # fe_neutral
* [FREE c1_truth جئتُ لأبيع منارة.]
    ~ told_elias = 1
    ~ elias += 1
    Player: جئتُ لأبيع منارة. أتعرف من يحتاج إلى واحدة؟ # fe_neutral
    Narrator: يتوقف الحبل بين يديه.
    Elias: أنتِ ابنة بيت هستر. # fe_surprised
    Player: ابنة ابنتها. كنتُ في الثامنة حين رحلنا. # fe_neutral
    Elias: كنتُ في العاشرة. أنا من أمسك لكما السلّم. # fe_neutral
    Elias: وتقيّأتِ على حذائي. # fe_neutral
    Player: أرجو ألّا يُذكر هذا في عقد البيع. # fe_shy
* [FREE c1_holiday إجازة. فأنا أحبّ المطر.]
    Player: جئتُ في إجازة. أحبّ المطر. # fe_happy
    Elias: ستحتارين إذًا. عندنا منه أربعة أنواع. # fe_neutral
    Player: وأيّ نوعٍ هذا؟ # fe_neutral
    Elias: هذه أمسية جافة. # fe_neutral
    Narrator: ينظر إلى البطاقة على حقيبتكِ. عليها «بيل» بخطّ أمكِ العريض.
    Narrator: يقرؤها، ويترك لكِ إجازتكِ.
- Narrator: تدسّين يدكِ في جيبكِ. ما زال هناك، أثقل مما يحتاج إليه مفتاح.
CMD ShowItem brass_key
Narrator: أرسله المحامي في مرطبان مربّى، وكتب: «جدّتكِ أصرّت على المرطبان».
Player: أهي تلك؟ فوق الرأس الصخري؟ # fe_neutral
Elias: تلك هي المنارة. # fe_neutral
Elias: بل كانت. إنها مطفأة منذ عشرين عامًا. # fe_sad
Player: أعرف منذ متى. # fe_sad
Narrator: تميل العبّارة في المنعطف، ويدندن البيانو لنفسه نغمةً واحدة خفيضة.
CMD PlayMusic lantern_mystery
CMD FadeToBG ferry_deck
Narrator: ثم يصير البحر كلّه أبيض.
Narrator: ينزلق الضوء فوق السطح: نعاج، حبال، وجهه، يداكِ. ثم ظلام. ثم يعود.
Player: قلتَ إنها مطفأة. # fe_surprised
Narrator: لا ينظر إلياس إلى الضوء. ينظر إلى ساعته.
Elias: الحادية عشرة إلا ثلثًا. # fe_neutral
Player: تنظر إلى الساعة؟ الآن؟ # fe_surprised
Elias: غدًا سيسأل الجميع، ولن يعرف أحدٌ غيري. # fe_neutral
Narrator: وفوق، على برج القيادة، خلع أحدهم قبّعته.
Player: من عنده مفتاح تلك المنارة؟ # fe_neutral
Narrator: ينظر إلى قبضتكِ، وإلى طرف النحاس البارز منها.
Elias: أنتِ. # fe_neutral
-> quay

=== quay ===
CMD FadeToBG harbor_night
Narrator: البلدة كلها على الرصيف، بالمعاطف وثياب النوم. لا أحد يلوّح.
Narrator: يقفون جميعًا وظهورهم إلى المركب، وعيونهم على التلّ.
Narrator: فلا أحد يلتقط الحبل. يشتم إلياس بتهذيب، ويبحث حوله عن يدين.
CMD TimerStart 8 2
Elias: أنتِ، يا صاحبة {told_elias:المنارة|الإجازة}. التقطي! # fe_surprised
* [FREE c1_catch التقطي الحبل]
    ~ caught_rope = 1
    ~ elias += 1
    Narrator: يرتطم بكِ ككلبٍ مبتلّ. لكنكِ لا تُفلتينه.
    Elias: حول العمود. من الجهة الأخرى. الأخرى... نعم. # fe_neutral
    Player: هل يُفترض أن يؤلم؟ # fe_surprised
    Elias: فقط إن فعلتِه كما يجب. # fe_happy
* [FREE c1_miss تنحّي جانبًا]
    Narrator: تتنحّين جانبًا بشيء من الأناقة. يمرّ الحبل بجانبكِ إلى الماء.
    Elias: ذاك هو الطرف الذي كنّا نحتاج إليه. # fe_neutral
    Player: كان بإمكانك أن تقول. # fe_shy
    Elias: قلتُ: التقطي. # fe_neutral
- Narrator: فوق السطوح يدور الشعاع ويدور، كأنه لم يفعل في حياته غير ذلك.
Narrator: وأربعمئة رأسٍ تدور معه.
CMD PlayMusic harbor_theme
Mira: أنتِ مدينة لي بدرّاجة. # fe_angry
Player: عفوًا؟ # fe_surprised
Mira: حمراء، بدوّاسة واحدة. قفزتِ بها من طرف هذا الرصيف، صيفَ كنّا في السابعة. # fe_angry
Player: ...ميرا؟ # fe_surprised
Mira: قلتُ لأمي إن بحّارًا سرقها. فظلّت أسبوعًا تسأل عنها بين السفن! # fe_happy
Narrator: تعانقكِ بقوة، ورائحتها قرفة. يداها ترتجفان. وترى أنكِ لاحظتِ.
Mira: إنه البرد. ومصباح المرأة الميّتة. لكنه البرد في الغالب. # fe_happy
Player: جدّتي لم تُشعله يا ميرا. # fe_sad
Mira: لا. هي في المقبرة منذ ستة أسابيع. أنا أعددتُ الشطائر. # fe_sad
Mira: فمن أشعله إذًا؟ لا تقولي شيئًا. عليّ أن أنام وحدي فوق فرن. # fe_surprised
Corvin: آنسة بيل. لا بدّ أنكِ متجمّدة، ولا أحد هنا يملك من الأدب ما يكفي ليقول ذلك. # fe_neutral
Narrator: تنفتح فوقكِ مظلّة. والرجل الذي تحتها ينتعل الحذاء الجافّ الوحيد في سولتمير.
Corvin: كورفن لايل، من شركة الميناء. كنتُ أكنّ لجدّتكِ مودّةً كبيرة. # fe_sad
Mira: أرسل إكليلًا عليه اسم الشركة. مرتين. # fe_neutral
Corvin: بائع الزهور رجلٌ دقيق. # fe_neutral
Corvin: قدّمنا لكِ عرضًا لشراء المنارة. وقد سمحتُ لنفسي بتحسينه. # fe_happy
Narrator: يناولكِ ظرفًا. ورقه سميك إلى حدّ أنه لا ينطوي.
Player: هذا مال كثير ثمنًا لمصباح لم يعمل منذ عشرين عامًا. # fe_surprised
Narrator: يمرّ ضوء المصباح المذكور فوق قبّعته.
Corvin: بل هو ثمن سخيّ لبضع درجات. لا شيء هناك غيرها. # fe_neutral
Corvin: المفتاح معكِ، أليس كذلك؟ لا يوجد غيره، على ما قيل لي. # fe_neutral
* [FREE c1_show ارفعي المفتاح ليراه]
    Player: ها هو. وصلني في مرطبان مربّى. # fe_neutral
    Narrator: ينظر إلى المفتاح مدةً أطول قليلًا مما يُنظر إلى مفتاح.
    Corvin: هكذا كانت دائمًا. احتفظي به في مكان آمن. الليلة خاصةً. # fe_happy
* [FREE c1_hide «إنه عند المحامي.»]
    ~ hid_key = 1
    Player: إنه عند المحامي، على البرّ الرئيسي. # fe_neutral
    Corvin: عين العقل. # fe_happy
    Narrator: يقولها لجيبكِ الأيمن.
    Mira: تكذبين مثل جدّتكِ. هي أيضًا لم يكن يرفّ لها جفن. # fe_happy
- Narrator: على تلّها ما زالت المنارة تشعّ. تودّين أن تصلي قبل أن يعود ذلك الشخص إلى بيته، أيًّا كان.
Mira: هناك الطريق. أربعون دقيقة، وسأتكلم طوال الوقت، بسبب الأموات. # fe_happy
Elias: أو هناك قاربي. عشر دقائق، وتصلين من تحت. # fe_neutral
* [FREE c1_road خذي الطريق مع ميرا]
    -> road
* [PRICE_TIER 103 ID c1_row دعي إلياس يجدّف بكِ إلى أسفل الجرف]
    -> row

=== road ===
CMD FadeToBG lighthouse_hill
Mira: وهنا وقع القسّ في الحفرة. وهنا وقع فيها مرة أخرى. # fe_happy
Player: ميرا. ماذا يقول الناس هنا عن جدّتي؟ # fe_neutral
Narrator: لأول مرة منذ نصف ساعة يحلّ الصمت.
Mira: يقولون إنها نامت. # fe_sad
Mira: ليلة واحدة في خمسين عامًا. عادت «كونستانس» في الظلام، وعليها أربعة رجال. # fe_sad
Player: أمي قالت إن المصباح تعطّل. # fe_sad
Mira: كانت أمكِ طيبة. وأمي أيضًا. كانت ترسل إلى جدّتكِ رغيفًا كل جمعة، ولم تسلّم عليها مرة واحدة. # fe_neutral
Narrator: يبدأ المطر. إنه النوع الثاني، الذي يأتي من تحت.
Mira: وهنا أعود أدراجي. أنا شجاعة جدًا، لكن إلى هذه البوابة فقط. # fe_happy
Mira: الفطور عندي. وإن قُتلتِ، فسأحتفظ بثمن الدرّاجة. # fe_happy
-> cottage

=== row ===
~ saw_ladder = 1
~ elias += 2
CMD PlayMusic warm_evening
CMD PanToBG harbor_night_cape
Narrator: القارب صغير وأخضر ومتقن الصنع إلى حدّ أنكِ تخشين أن تطئيه بقدميكِ.
Player: أأنت صنعته؟ # fe_surprised
Elias: أربع مرات. ثلاثٌ منها للتمرين. # fe_neutral
Narrator: يجدّف دون أن يلتفت. يقترب الجرف ويأخذ النجوم.
Player: سكت الجميع حين ذكرتُ اسمي. وأنت أيضًا سكتّ. # fe_neutral
Elias: أنا ساكتٌ دائمًا. الناس يحبّون ذلك، يظنّون أنني أصغي. # fe_happy
Player: وهل تصغي؟ # fe_neutral
Narrator: ضربتا مجداف. ثلاث.
Elias: كان أبي مساعد القبطان على «كونستانس». # fe_neutral
Elias: يقولون إن جدّتكِ نامت، فانطفأ المصباح، فعاد هو إلى البيت بالتخمين. # fe_sad
Player: ومع ذلك توصلني إلى بابها. # fe_sad
Elias: هي من دفعت ثمن أول أزاميل لي. تركتها على عتبتنا، ولم تقل كلمة. # fe_neutral
Elias: لا يفعل ذلك من نام. أو لا يفعله إلا من نام. لديّ منذ عشرين عامًا أن أختار. # fe_sad
Narrator: يرفع المجدافين. هنا تحتُ ظلامٌ دامس، والشعاع يمرّ عاليًا، مشغولًا بأناس آخرين.
Narrator: يرفع فانوسه.
Elias: انظري هناك. ولا تشيري. # fe_neutral
Narrator: سلّمٌ حديديّ يتسلّق الصخر، رأسًا إلى المنارة. لا شأن له بأن يكون هنا.
Narrator: أكله صدأ عشرين عامًا. إلا الدرجات، فهي [b]تلمع[/b].
Player: أحدهم يستعمله. # fe_surprised
Elias: أحدٌ صغير القدمين. أنا أصنع الأشياء، فأنظر أين تبلى. # fe_neutral
Narrator: تصفع موجةٌ الحافة وتستقرّ في حضنكِ.
Elias: هذه محطّتكِ. انتبهي للطحالب. # fe_happy
Narrator: يمدّ يده ليعينكِ على النزول. ويلزم كليكما لحظةٌ حتى يعيد يد الآخر.
-> cottage

=== cottage ===
CMD FadeToBG cottage_room
CMD PlayMusic warm_evening
Narrator: بيت حارسة المنارة غير مقفل. على الطاولة كوبٌ واحد، مقلوب ومغسول.
Narrator: أنتِ مبتلّة حتى العظم. في خزانة جدّتكِ رائحة صابون وحبال، وكل ما فيها على مقاسكِ.
CMD OpenCloset cottage of2_knit tower_outfit
{ tower_outfit == "of5_oilskin":
    Player: معطفٌ مشمّع. الآن أبدو كمن تعرف ماذا تفعل. # fe_happy
- else:
    Player: ثيابٌ جافة. كنتُ قد نسيتُ هذا الشعور. # fe_happy
}
Narrator: على الجدار لوحةٌ صغيرة للمنارة في الليل، ومصباحها مضاء. ألوانها حديثة.
CMD UnlockCloset
Narrator: على الرفّ علبة بسكويت، وعلى المشجب معطف قديم. كنتِ طفلةً هنا، وتعرفين القواعد.
Player: بمَ أبدأ يا جدّتي، بالبسكويت أم بالجيوب؟ # fe_neutral
* [FREE c1_tin علبة البسكويت]
    CMD RandomReward ml1_cottage Diamonds 3
    Narrator: لا بسكويت. بعض النقود، وورقة كُتب عليها بالرصاص: «لعبّارة العودة، إن كان لا بدّ».
* [FREE c1_coat جيوب المعطف]
    CMD RandomReward ml1_cottage Diamonds 3
    Narrator: خيط، وحبّة نعناع، وبعض النقود ملفوفة بورقة: «لعبّارة العودة، إن كان لا بدّ».
- Player: كنتِ تعرفين أنني سآتي. # fe_sad
Player: وكنتِ تعرفين أين سأبحث. # fe_happy
-> tower

=== tower ===
CMD FadeToBG lighthouse_hill
CMD PlayMusic lantern_mystery
Narrator: على عتبة المنارة تجلس عجوزٌ بمعطف أصفر مشمّع، وتقشّر برتقالة.
Tilda: تأخّرتِ. # fe_neutral
Player: عن ماذا؟ # fe_surprised
Tilda: عن الجنازة. # fe_neutral
Player: لم يخبرني أحد إلا بعد انتهائها. # fe_sad
Tilda: هه. ذاك ذنبي أنا. لا أحبّ الهواتف. # fe_neutral
Tilda: أنا تيلدا. حرستُ هذا النور مع جدّتكِ ثلاثين عامًا، ثم حرسنا ظلامه عشرين. # fe_neutral
Player: ليس مظلمًا الآن. # fe_neutral
Narrator: على ارتفاع أربعين مترًا فوق رأسها يكنس النور وجه البحر.
Tilda: لي عينان. # fe_angry
Player: من هناك، فوق؟ # fe_neutral
Tilda: لا أحد. أنا على هذه العتبة منذ التاسعة. لم يدخل أحد، ولم يخرج أحد. # fe_neutral
Narrator: عند حذائها قشر ثلاث برتقالات. أي نحو ساعتين، بتقديركِ.
{ saw_ladder:
    Narrator: إنه حذاء صغير جدًا.
    Player: قدماكِ صغيرتان يا تيلدا. # fe_neutral
    Tilda: كلّ ما فيّ صغير. هذا يوفّر الصابون. # fe_neutral
    Narrator: لكنها تخبّئ حذاءها تحت المعطف.
}
Narrator: تتزحزح لتُفسح لكِ مكانًا. ركبتها اليسرى تطقطق.
Tilda: أتصعدين، أم تريدين نصف برتقالة؟ # fe_neutral
* [FREE c1_up اصعدي]
    Player: سأصعد. # fe_neutral
    Tilda: مئة واثنتا عشرة درجة. الستون مخلخلة. لا تشكريني. # fe_neutral
* [FREE c1_orange خذي البرتقالة أولًا]
    Narrator: تجلسين إلى جانبها. البرتقالة باردة وشديدة الحلاوة. لا أحد يتكلم.
    Tilda: هكذا كانت تفعل. تجلس. معظم الناس لا يحسنون الجلوس. # fe_sad
    Tilda: مئة واثنتا عشرة درجة. الستون مخلخلة. لا أقول هذا إلا لمن أحبّ. # fe_happy
- Narrator: يدور المفتاح كأن أحدًا زيّت القفل بالأمس.
Narrator: تعدّين. ثمانٍ وخمسون. تسع وخمسون. تتخطّين الستين.
CMD FadeToBG lantern_room
Narrator: المصباح أطول منكِ: خليّة نحلٍ زجاجية من حلقات. لا ذرّة غبار عليه. وهو يطنّ.
Player: مرحبًا؟ # fe_surprised
Narrator: لا أحد. لا خزانة، ولا زاوية. إنها غرفة مستديرة.
CMD PanToBG lantern_room_log
Narrator: ليس فيها إلا كرسيّ صغير، وعليه كوب شاي.
Narrator: ما زال البخار يتصاعد منه.
Narrator: وبجانبه سجلّ الحارسة، وفيه قلم رصاص يحفظ موضع الصفحة.
Narrator: تفتحينه. تعرفين هذا الخطّ. إنه على كل بطاقة عيد ميلاد وصلتكِ في حياتكِ.
Narrator: «7 نوفمبر. أُشعل المصباح في الحادية عشرة إلا ثلثًا. {player_name} على مركب المساء.»
Player: هذا اليوم. # fe_surprised
Player: جدّتي. أنتِ ميّتة منذ ستة أسابيع. # fe_sad
Narrator: تحته سطرٌ آخر.
Narrator: «بيعي لمن شئتِ يا حبيبتي. لكن اقرئي أولًا يوم التاسع من نوفمبر، سنةَ رحيلكم.»
Narrator: تقلّبين السنين إلى الوراء. كل الليالي هنا: ريح، مطر، سفن. السابع. الثامن.
Narrator: العاشر.
Narrator: وبينهما حافة ورقٍ رفيعة. قصّها أحدهم بسكّين حادّ جدًا.
Narrator: بعيدًا في الأسفل يُغلق باب المنارة. أحدهم يصعد الدرج.
Player: تيلدا؟ # fe_neutral
Narrator: لا جواب. ركبة تيلدا تؤلمها. أما هاتان القدمان فلا.
Narrator: ثمانٍ وخمسون. تسع وخمسون.
Narrator: وتتخطّيان الستين.
-> END

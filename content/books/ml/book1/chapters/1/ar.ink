// Mooring Lights, chapter 1: The Evening Boat

VAR player_name = "نورا"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

// Remembered in later chapters
VAR told_elias = 0      // she told him on the ferry that she came to sell
VAR caught_rope = 0
VAR saw_ladder = 0      // she saw the iron ladder from the water
VAR hid_key = 0         // she did not show Corvin the key
VAR elias = 0           // how warm things are between them
VAR tower_outfit = "of2_knit"
VAR moved_piece = 0     // she made a move in Gran's unfinished game
VAR climbed = 0         // she tried the iron ladder
VAR sheep = 0        // the sheep that she named: 1 Monday, 2 Duchess

-> ferry

=== ferry ===
CMD FadeToBG ferry_cargo
CMD PlayMusic harbor_theme
Narrator: على متن آخر مركب إلى سولتمير إحدى عشرة نعجة، وبيانو، وأنتِ.
Narrator: البيانو وحده معه تذكرة عودة. # FadeToBG ferry_ticket
Narrator: وجدتِ زاويةً لا تصلها الريح، بجانب نافذةٍ مظلمة. وجهٌ معلّق فيها ينظر إليكِ من الداخل. # FadeToBG ferry_cargo
CMD OpenFaceCloset
Player: مرحبًا بكِ. إحدانا مستيقظة منذ الخامسة. # fe_neutral
Narrator: يمرّ محصّل التذاكر وبيده قلم مبلّل. يحتاج إلى اسمٍ لقائمته. # purser holds list # FadeToBG moment_list
Player: تحسّبًا لأيّ شيء؟ # fe_neutral
Purser: تحسّبًا. # fe_neutral # holds list # shrugs
CMD EnterName player_name ماذا يكتب؟
Player: اسمي {player_name}. نعم، {player_name} بيل. # fe_neutral # purser holds list
Narrator: عند كلمة «بيل» يتوقف القلم. ثم يكتبها بخطّ صغير جدًا، كمن يوفّر الورق. # purser fe_reads
Narrator: تمنّى للنعاج رحلة طيبة. ولم يتمنَّ لكِ شيئًا. # purser fe_neutral # player fe_surprised
Player: حسنًا. جولةٌ حول السطح. # fe_angry # alone # FadeToBG ferry_cargo
Narrator: وخلف الزاوية تُفسد الريح في أربع ثوانٍ ما قضيتِ فيه عشر دقائق هذا الصباح.
CMD OpenHairCloset ferry hr1_loose
Player: هكذا. فلتحاول الآن. # fe_happy # alone
Elias: أنتِ تتكئين على البيانو. # fe_angry # player fe_surprised # FadeToBG moment_piano
Player: عفوًا. أهو لك؟ # fe_shy
Elias: حتى يوم الاثنين. استأجرته لعرس. # fe_neutral
Player: وهل تعزف؟ # fe_happy
Elias: أنا أحمل. # fe_neutral # player fe_happy
Narrator: يشدّ عقدةً مشدودة أصلًا. كمّاه مطويّان إلى المرفق، ونحن في نوفمبر. # elias fe_reads # FadeToBG moment_piano
Elias: لا أحد يأتي إلى هنا في نوفمبر. # fe_neutral # denies
Elias: إما أنكِ ضللتِ الطريق، أو أنكِ من مصلحة الضرائب. # fe_happy
Player: وهل أبدو من مصلحة الضرائب؟ # fe_happy # FadeToBG moment_tax
Elias: يرسلون اللطفاء أولًا. # fe_neutral
* [FREE c1_truth «جئتُ لأبيع منارة.»]
    ~ told_elias = 1
    ~ elias += 1
    Player: جئتُ لأبيع منارة. أتعرف من يحتاج إلى واحدة؟ # fe_happy
    Narrator: يتوقف الحبل بين يديه. # elias fe_surprised # FadeToBG moment_hesters_girl
    Elias: أنتِ ابنة بيت هستر. # fe_surprised
    Player: ابنة ابنتها. كنتُ في الثامنة حين رحلنا. # fe_neutral
    Elias: كنتُ في العاشرة. أنا من أمسك لكما السلّم. # fe_neutral
    Elias: وتقيّأتِ على حذائي. # fe_happy # player fe_shy # chuckles
    Player: أرجو ألّا يُذكر هذا في عقد البيع. # fe_happy
* [FREE c1_holiday «إجازة. فأنا أحبّ المطر.»]
    Player: جئتُ في إجازة. أحبّ المطر. # fe_happy
    Elias: ستحتارين إذًا. عندنا منه أربعة أنواع. # fe_happy
    Player: وأيّ نوعٍ هذا؟ # fe_neutral
    Elias: هذه أمسية جافة. # fe_neutral # looks_up
    Narrator: ينظر إلى البطاقة على حقيبتكِ. عليها «بيل» بخطّ أمكِ العريض. # FadeToBG moment_hesters_girl
    Narrator: يقرؤها، ويترك لكِ إجازتكِ. # player fe_shy
- Narrator: تدسّين يدكِ في جيبكِ. ما زال هناك، أثقل مما يحتاج إليه مفتاح. # player fe_neutral
CMD ShowItem brass_key
Narrator: أرسله المحامي في مرطبان مربّى، وكتب: «جدّتكِ أصرّت على المرطبان». # aside # FadeToBG ferry_jar
Player: أهي تلك؟ فوق الرأس الصخري؟ # fe_neutral # holds key # FadeToBG moment_key
Elias: تلك هي المنارة. # fe_neutral # nods
Elias: بل كانت. إنها مطفأة منذ عشرين عامًا. # fe_reads # player fe_sad # FadeToBG moment_hesters_girl
Player: أعرف منذ متى. # fe_angry # holds key
Narrator: تميل العبّارة في المنعطف، ويدندن البيانو لنفسه نغمةً واحدة خفيضة.
CMD PlayMusic lantern_mystery
CMD FadeToBG moment_blaze
Narrator: ثم يصير البحر كلّه أبيض. # fe_surprised # instant_emotion
Narrator: ينزلق الضوء فوق السطح: نعاج، حبال، وجهه، يداكِ. ثم ظلام. ثم يعود. # player fe_surprised # elias fe_surprised # FadeToBG moment_white
Player: قلتَ إنها مطفأة. # fe_angry
Narrator: لا ينظر إلياس إلى الضوء. ينظر إلى ساعته. # elias fe_reads
Elias: الحادية عشرة إلا ثلثًا. # fe_reads
Player: تنظر إلى الساعة؟ الآن؟ # fe_surprised
Elias: غدًا سيسأل الجميع، ولن يعرف أحدٌ غيري. # fe_neutral # player fe_neutral
Narrator: وفوق، على برج القيادة، خلع أحدهم قبّعته. # aside # FadeToBG moment_bridge
Player: من عنده مفتاح تلك المنارة؟ # fe_angry # FadeToBG moment_white
Narrator: ينظر إلى قبضتكِ، وإلى طرف النحاس البارز منها. # player holds key # elias fe_reads # FadeToBG moment_your_fist
Elias: أنتِ. # fe_neutral # player fe_surprised # nods
-> a_mile

=== a_mile ===
CMD PlayMusic night_water
-> last_mile

=== last_mile ===
Narrator: بقي ميلٌ واحد من الماء. ولا أحد على المركب يقضيه في الداخل. # player fe_neutral # FadeToBG moment_mile
Narrator: خرج محصّل التذاكر وقائمته ما زالت في يده. ورذاذ الموج بدأ يصل إلى الأسماء. # purser holds list # FadeToBG moment_spray
Purser: أنا حملتُ حقيبتكِ إلى المركب، قبل عشرين عامًا. الصغيرة، التي عليها أرنب. # fe_shy # holds list # player fe_surprised
Player: كان الأرنب في داخلها. رسمتُه على الغطاء ليعرف أيّ الحقائب حقيبته. # fe_happy
Purser: وقفتِ عند المؤخّرة طوال الطريق. قلتُ لكِ إن عندنا حساءً. # fe_sad # holds list # player fe_reads
Player: كنتُ أنتظر أن تُشعله جدّتي. # fe_sad
Narrator: ظننتِ أنه سيفوتكِ إن رمشتِ. كنتِ في الثامنة. ولم ترمشي حتى البرّ الرئيسي.
Narrator: ينظر محصّل التذاكر إلى الشعاع، ثم إلى حذائه. # purser fe_shy # purser looks_up
Purser: حسنًا. ها هو ذا. # fe_shy # holds list # player fe_shy
Narrator: يبلّل القلم بلسانه. يجدكِ في قائمته، بين البيانو والنعاج، ويعيد كتابة اسمكِ. بخطّ أكبر. # player fe_shy # elias fe_surprised # purser fe_reads # FadeToBG moment_crossing
Elias: لم يفعل هذا في حياته. # fe_surprised # FadeToBG moment_alps # denies
Player: ماذا، لم يكتب؟ # fe_happy
Elias: لم يغيّر رأيه. # fe_neutral
Narrator: ينفتح الميناء بين جدارين أسودين. لأمكِ كلمةٌ لهذه البلدة: «هناك». وممنوعٌ عليكِ أن تعودي إلى «هناك». # player fe_angry
Player: أمي تظنّ أنني في جبال الألب. # fe_shy # FadeToBG moment_snow
Elias: في نوفمبر؟ # fe_surprised
Player: فرحت بجبال الألب إلى حدّ أنها لم تسأل. # fe_reads
Elias: ينزل الثلج على الرأس في بعض السنين. يمكنكِ أن تقفي أمامه. # fe_happy # shrugs
Narrator: تلزمكِ لحظةٌ لتفهمي أنه يعرض عليكِ المساعدة في الكذب على أمكِ. # player fe_happy
-> ditto

=== ditto ===
Narrator: شيءٌ دافئ يتّكئ على باطن ركبتيكِ. له أربع أرجل، ويأكل البطاقة المعلّقة بحقيبتكِ. # player fe_surprised # FadeToBG moment_ditto
Purser: هذه رقم أحد عشر. مكتوبٌ أمامها في قائمتي «مثله» فقط. لا أحبّ أن أُنزل إلى البرّ «مثله». # fe_shy # holds list # player fe_happy # FadeToBG moment_named
Narrator: تنظر إليكِ النعجة كأن أحدًا أوصاها بكِ. # player fe_reads
* [FREE c1_monday «اكتب: الاثنين.»]
    ~ sheep = 1
    Player: الاثنين. ففيه أكون قد رحلت. # fe_happy # FadeToBG moment_named
    Narrator: يكتبها. وتواصل الاثنين المضغ. لا يبدو عليها أنها تنوي الذهاب إلى أيّ مكان. # purser fe_reads
* [FREE c1_duchess «اكتب: الدوقة.»]
    ~ sheep = 2
    Player: الدوقة. من غيرها يسافر ومعه بيانو؟ # fe_happy # FadeToBG moment_named
    Narrator: يكتبها بخطّ مزخرف. وترفع النعجة ذقنها. كانت تتساءل متى سينتبه أحدٌ إلى ذلك. # purser fe_reads
- Elias: صارت لكِ الآن. عندنا في الجزيرة لا نسمّيها. الأسماء تجعلها مغرورة. # fe_neutral # player fe_happy # FadeToBG moment_alps # denies
-> quay

=== quay ===
CMD FadeToBG quay_backs
Narrator: البلدة كلها على الرصيف، بالمعاطف وثياب النوم. لا أحد يلوّح.
Narrator: يقفون جميعًا وظهورهم إلى المركب، وعيونهم على التلّ.
Narrator: فلا أحد يلتقط الحبل. يشتم إلياس بتهذيب، ويبحث حوله عن يدين. # with player elias # elias fe_angry # FadeToBG moment_throw
CMD TimerStart 8 2
Elias: أنتِ، يا صاحبة {told_elias:المنارة|الإجازة}. التقطي! # fe_angry # player fe_surprised
* [FREE c1_catch التقطي الحبل]
    ~ caught_rope = 1
    ~ elias += 1
    CMD FadeToBG moment_rope
    Narrator: يرتطم بكِ ككلبٍ مبتلّ. لكنكِ لا تُفلتينه.
    CMD FadeToBG moment_round_the_post
    Elias: حول العمود. من الجهة الأخرى. الأخرى... نعم. # fe_neutral # player fe_reads
    Player: هل يُفترض أن يؤلم؟ # fe_angry
    Elias: فقط إن فعلتِه كما يجب. # fe_happy # player fe_happy # FadeToBG moment_round_the_post # with player # chuckles
* [FREE c1_miss تنحّي جانبًا]
    Narrator: تتنحّين جانبًا بشيء من الأناقة. يمرّ الحبل بجانبكِ إلى الماء. # player fe_surprised # FadeToBG quay_missed
    Elias: ذاك هو الطرف الذي كنّا نحتاج إليه. # fe_neutral # player fe_shy # FadeToBG moment_needed # sighs
    Player: كان بإمكانك أن تقول. # fe_angry
    Elias: قلتُ: التقطي. # fe_happy
- Narrator: فوق السطوح يدور الشعاع ويدور، كأنه لم يفعل في حياته غير ذلك. # player fe_neutral # FadeToBG quay_backs # aside
Narrator: وأربعمئة رأسٍ تدور معه. # aside
CMD PlayMusic harbor_theme
Mira: أنتِ مدينة لي بدرّاجة. # fe_angry # player fe_surprised # FadeToBG moment_pedal
Player: عفوًا؟ # fe_surprised
Mira: حمراء، بدوّاسة واحدة. قفزتِ بها من طرف هذا الرصيف، صيفَ كنّا في السابعة. # fe_angry # player fe_shy
Player: ...ميرا؟ # fe_surprised
Mira: قلتُ لأمي إن بحّارًا سرقها. فظلّت أسبوعًا تسأل عنها بين السفن! # fe_happy # player fe_happy
CMD FadeToBG moment_hug
Narrator: تعانقكِ بقوة، ورائحتها قرفة. يداها ترتجفان. وترى أنكِ لاحظتِ.
CMD FadeToBG moment_hug
Mira: إنه البرد. ومصباح المرأة الميّتة. لكنه البرد في الغالب. # fe_shy # player fe_sad # looks_away
Player: جدّتي لم تُشعله يا ميرا. # fe_sad # FadeToBG moment_cold
Mira: لا. هي في المقبرة منذ ستة أسابيع. أنا أعددتُ الشطائر. # fe_sad
Mira: فمن أشعله إذًا؟ لا تقولي شيئًا. عليّ أن أنام وحدي فوق فرن. # fe_surprised # player fe_happy
Corvin: آنسة بيل. لا بدّ أنكِ متجمّدة، ولا أحد هنا يملك من الأدب ما يكفي ليقول ذلك. # fe_happy # player fe_surprised # mira fe_angry # FadeToBG moment_offer
CMD FadeToBG moment_offer
Narrator: تنفتح فوقكِ مظلّة. لم تُمطر بعد. والرجل الذي تحتها ينتعل الحذاء الجافّ الوحيد في سولتمير، وينوي أن يبقى كذلك. # corvin fe_happy
Corvin: كورفن لايل، من شركة الميناء. كنتُ أكنّ لجدّتكِ مودّةً كبيرة. # fe_sad # player fe_neutral
Mira: أرسل إكليلًا عليه اسم الشركة. مرتين. # fe_angry # player fe_happy
Corvin: بائع الزهور رجلٌ دقيق. # fe_neutral # shrugs
Corvin: قدّمنا لكِ عرضًا لشراء المنارة. وقد سمحتُ لنفسي بتحسينه. # fe_happy # player fe_neutral # mira fe_angry
Narrator: يناولكِ ظرفًا. ورقه سميك إلى حدّ أنه لا ينطوي. # player fe_reads # player holds envelope # FadeToBG moment_envelope
Player: هذا مال كثير ثمنًا لمصباح لم يعمل منذ عشرين عامًا. # fe_angry # holds envelope
Narrator: يمرّ ضوء المصباح المذكور فوق مظلّته. # mira fe_happy
Corvin: بل هو ثمن سخيّ لبضع درجات. لا شيء هناك غيرها. # fe_neutral # denies
Corvin: المفتاح معكِ، أليس كذلك؟ لا يوجد غيره، على ما قيل لي. # fe_neutral # mira fe_angry # FadeToBG moment_offer
* [FREE c1_show ارفعي المفتاح ليراه]
    Player: ها هو. وصلني في مرطبان مربّى. # fe_neutral # holds key # FadeToBG moment_jam_jar # with corvin
    Narrator: ينظر إلى المفتاح مدةً أطول قليلًا مما يُنظر إلى مفتاح. # corvin fe_reads
    Corvin: هكذا كانت دائمًا. احتفظي به في مكان آمن. الليلة خاصةً. # fe_happy
* [FREE c1_hide «إنه عند المحامي.»]
    ~ hid_key = 1
    Player: إنه عند المحامي، على البرّ الرئيسي. # fe_neutral # looks_away
    Corvin: عين العقل. # fe_happy
    Narrator: يقولها لجيبكِ الأيمن. # player fe_shy
    Mira: تكذبين مثل جدّتكِ. هي أيضًا لم يكن يرفّ لها جفن. # fe_happy # player fe_happy # chuckles
- Narrator: على تلّها ما زالت المنارة تشعّ. تودّين أن تصلي قبل أن يعود ذلك الشخص إلى بيته، أيًّا كان. # player fe_neutral # player holds nothing # FadeToBG quay_backs # aside
Mira: هناك الطريق. أربعون دقيقة، وسأتكلم طوال الوقت، بسبب الأموات. # fe_happy # with player mira
Elias: أو هناك قاربي. عشر دقائق، وتصلين من تحت. # fe_shy # FadeToBG moment_skiff
* [FREE c1_road خذي الطريق مع ميرا]
    -> road
* [PRICE_TIER 103 ID c1_row دعي إلياس يجدّف بكِ إلى أسفل الجرف]
    -> row

=== road ===
CMD FadeToBG moment_gate
Mira: وهنا وقع القسّ في الحفرة. وهنا وقع فيها مرة أخرى. # fe_happy # player fe_happy # FadeToBG moment_gate
Player: ميرا. ماذا يقول الناس هنا عن جدّتي؟ # fe_neutral
Narrator: لأول مرة منذ نصف ساعة يحلّ الصمت. # mira fe_reads # FadeToBG moment_fell_asleep
Mira: يقولون إنها نامت. # fe_sad # player fe_surprised # looks_away
Mira: ليلة واحدة في خمسين عامًا. عادت «كونستانس» في الظلام، وعليها أربعة رجال. # fe_sad # player fe_sad
Player: أمي قالت إن المصباح تعطّل. # fe_angry
Mira: كانت أمكِ طيبة. وأمي أيضًا. كانت ترسل إلى جدّتكِ رغيفًا كل جمعة، ولم تسلّم عليها مرة واحدة. # fe_shy # player fe_sad
Narrator: يبدأ المطر، والنجوم كلها في أماكنها. إنه النوع الثاني، الذي يأتي من تحت. # player fe_surprised # FadeToBG moment_gate_rain # player looks_up
Mira: وهنا أعود أدراجي. أنا شجاعة جدًا، لكن إلى هذه البوابة فقط. # fe_happy # player fe_happy
Mira: الفطور عندي. وإن قُتلتِ، فسأحتفظ بثمن الدرّاجة. # fe_happy
-> at_stone

=== at_stone ===
CMD FadeToBG cape_road_rain
CMD PlayMusic night_water
-> stone

=== stone ===
Narrator: يبتعد مصباحها نازلًا التلّ. يتوقف مرتين. تظنّين أنها تلتفت إليكِ، فتلوّحين، في الظلام، لا لأحد. # with player # player fe_happy # FadeToBG moment_waving
Narrator: بعد البوابة حجرٌ على جانب الطريق، بطولكِ. لا ترينه إلا حين يمرّ الشعاع. # player fe_neutral # aside # FadeToBG cape_road_rain
Narrator: يقول الحجر: «فُقدوا». ثم ظلام. # aside # FadeToBG cape_road_lost
Narrator: تنتظرين الشعاع التالي. «كونستانس». ظلامٌ من جديد. يمكنكِ أن تمضي. لكنكِ تقفين تحت المطر، وتقرئين بسرعة منارة. # aside # FadeToBG cape_road_ship
Narrator: «التاسع من نوفمبر». # player fe_surprised # aside # FadeToBG cape_road_ninth
Player: هذا بعد غد. # fe_neutral # FadeToBG cape_road_rain # with player
Narrator: أربعة أسماء. تلتقطين منها اسمين، ونصف الثالث. وتحت الأخير ترك النحّات مكانًا لسطرٍ آخر. # player fe_sad # aside # FadeToBG cape_road_names
Narrator: وضع أحدهم زهورًا عند قاعدته. تنحنين. إنها ورود، شاحبة جدًا، وليست مبتلّة. # player fe_surprised # FadeToBG moment_twenty
Narrator: إنها من خشب. كل بتلةٍ نشارةٌ ملتفّة، مثبّتة بشظيّة. # player fe_neutral
Player: من يصنع شيئًا كهذا، ثم يتركه تحت المطر؟ # fe_sad
Narrator: يمرّ الشعاع. وردةٌ اصفرّت من القِدم. وأخرى رمادية. وأحدثها ما زالت تفوح برائحة الأرز. # player fe_reads
Narrator: عشرون وردة. تعدّينها مرتين، ويأخذ منكِ ذلك سبع دوراتٍ من المصباح. # player fe_sad
Narrator: في البيت هناك فوقُ نافذة. تكادين تقسمين أن أحدًا ابتعد عنها للتوّ. # player fe_surprised # FadeToBG cape_road_rain # aside
Player: مرحبًا؟ # fe_surprised
Narrator: يواصل المطر. وتواصلين أنتِ، أسرع قليلًا.
-> cottage

=== row ===
~ saw_ladder = 1
~ elias += 2
CMD PlayMusic night_water
CMD FadeToBG cliff_afloat
Narrator: القارب صغير وأخضر ومتقن الصنع إلى حدّ أنكِ تخشين أن تطئيه بقدميكِ. # player fe_shy
Player: أأنت صنعته؟ # fe_happy # FadeToBG moment_rowed
Elias: أربع مرات. ثلاثٌ منها للتمرين. # fe_neutral # shrugs
Narrator: يجدّف دون أن يلتفت. يقترب الجرف ويأخذ النجوم.
Player: سكت الجميع حين ذكرتُ اسمي. وأنت أيضًا سكتّ. # fe_angry
Elias: أنا ساكتٌ دائمًا. الناس يحبّون ذلك، يظنّون أنني أصغي. # fe_happy
Player: وهل تصغي؟ # fe_neutral
Narrator: ضربتا مجداف. ثلاث. # elias fe_reads
Elias: كان أبي مساعد القبطان على «كونستانس». # fe_sad # player fe_surprised # FadeToBG moment_mate
Elias: يقولون إن جدّتكِ نامت، فانطفأ المصباح، فعاد هو إلى البيت بالتخمين. # fe_sad # player fe_sad
Player: ومع ذلك توصلني إلى بابها. # fe_shy
Elias: هي من دفعت ثمن أول أزاميل لي. تركتها على عتبتنا، ولم تقل كلمة. # fe_shy # player fe_surprised # denies
Elias: لا يفعل ذلك من نام. أو لا يفعله إلا من نام. لديّ منذ عشرين عامًا أن أختار. # fe_reads # player fe_shy
Narrator: يرفع المجدافين. هنا تحتُ ظلامٌ دامس، والشعاع يمرّ عاليًا، مشغولًا بأناس آخرين. # elias fe_reads
Narrator: يرفع فانوسه. # player fe_neutral # elias holds lantern # FadeToBG moment_lifts
Elias: انظري هناك. ولا تشيري. # fe_neutral # holds lantern
Narrator: سلّمٌ حديديّ يتسلّق الصخر، رأسًا إلى المنارة. لا شأن له بأن يكون هنا. # player fe_surprised # FadeToBG moment_below
Narrator: أكله صدأ عشرين عامًا. إلا الدرجات، فهي [b]تلمع[/b]. # FadeToBG cliff_shining # aside
Player: أحدهم يستعمله. # fe_surprised # FadeToBG moment_below
Elias: أحدٌ صغير القدمين. أنا أصنع الأشياء، فأنظر أين تبلى. # fe_neutral # holds lantern
Narrator: تصفع موجةٌ الحافة وتستقرّ في حضنكِ. # player fe_surprised
Elias: هذه محطّتكِ. انتبهي للطحالب. # fe_happy # holds lantern
Narrator: يمدّ يده ليعينكِ على النزول. ويلزم كليكما لحظةٌ حتى يعيد يد الآخر. # player fe_shy # elias fe_shy # elias holds nothing # FadeToBG moment_ashore
-> landing

=== landing ===
Narrator: بجانب السلّم دربٌ، لمن كان ماعزًا. يربط إلياس القارب بحلقة، وينظر من هذا إلى ذاك. # player fe_neutral # elias fe_neutral # FadeToBG moment_rungs
Elias: الدرب بطيء. والسلّم ممنوع. # fe_neutral
Player: من منعه؟ # fe_happy
Elias: العقل السليم. # fe_neutral # player fe_happy # shrugs
* [FREE c1_climb جرّبي السلّم]
    ~ climbed = 1
    Player: أمسك الفانوس. # fe_happy # elias holds lantern
    Narrator: الدرجات باردة، وملساء كالملاعق. أحدهم شحّم المسامير. تصعدين ستًّا، ثم تسعًا، والبحر يثرثر تحت كعبيكِ. # elias fe_surprised # FadeToBG moment_climbed
    Elias: هذا علوٌّ يكفي لإثبات وجهة نظر. # fe_angry # holds lantern
    Player: هنا شيءٌ عالق. # fe_neutral
    Narrator: على مسمارٍ قصاصة قماش بحجم طابع. صفراء، متيبّسة من الشمع. تضعينها في جيبكِ، بجانب المفتاح. # aside # FadeToBG cliff_scrap
    Narrator: النزول أصعب. الدرجة الأخيرة ليست حيث تركتِها، ثم هناك ذراعٌ حول خصركِ، وصخرٌ تحت حذائكِ. # player fe_shy # elias fe_shy # elias holds nothing # FadeToBG moment_caught
    Elias: قلتُ إنني سأجدّف فقط. # fe_shy # looks_away
    Player: لم تقل ذلك أبدًا. # fe_happy
    Elias: كنتُ على وشك أن أقوله. # fe_shy
    CMD FadeToBG lighthouse_hill
* [FREE c1_path خذي الدرب]
    Player: وعدتُ أمي بأن أموت بسبب شيءٍ مملّ. # fe_happy
    CMD FadeToBG lighthouse_hill
    Narrator: يمشي أمامكِ ويمدّ الفانوس خلفه، فيقع الضوء حيث قدماكِ، ويرتطم هو بالأشياء. # player fe_happy # FadeToBG moment_bush
    Player: لقد ارتطمتَ بشجيرة. # fe_happy
    Elias: كانت هنا دائمًا. # fe_neutral # holds lantern # shrugs
    Narrator: في منتصف الطريق ينتظركِ. تحتكما ينكز القارب الأخضر الصخر. من هنا ترين البلدة كلها بثياب النوم، وعيونها إلى فوق. # FadeToBG lighthouse_nightshirts # aside
    Player: ممّ يخافون؟ # fe_neutral # FadeToBG moment_line
    Elias: من أن تكون هي. # fe_sad # holds lantern
    Elias: ومن ألّا تكون. # fe_reads # holds lantern # player fe_sad
- Narrator: في الأعلى يتوقف، عند خطٍّ لا ترينه. في الجهة الأخرى منه بوابة حديقة جدّتكِ. # player fe_neutral # FadeToBG moment_line
Elias: هنا أقول لكِ تصبحين على خير. # fe_neutral # holds lantern
Narrator: تشكرينه. وقبل أن يمضي يومئ برأسه للبوابة أيضًا. # elias fe_shy # elias nods
-> cottage

=== cottage ===
CMD FadeToBG cottage_cold
CMD PlayMusic cottage_clock
Narrator: بيت حارسة المنارة غير مقفل. على الطاولة كوبٌ واحد، مقلوب ومغسول.
Narrator: أنتِ مبتلّة حتى العظم. في خزانة جدّتكِ رائحة صابون وحبال، وكل ما فيها على مقاسكِ. # player fe_sad # FadeToBG moment_drenched
CMD OpenCloset cottage of2_knit tower_outfit
{ tower_outfit == "of5_oilskin":
    Player: معطفٌ مشمّع. الآن أبدو كمن تعرف ماذا تفعل. # fe_happy # FadeToBG cottage_cold
- else:
    Player: هكذا. أبدو كأن أحدًا كان ينتظرني. # fe_happy # FadeToBG cottage_cold
}
Narrator: على الجدار لوحةٌ صغيرة للمنارة في الليل، ومصباحها مضاء. ألوانها حديثة. # player fe_surprised # aside # FadeToBG cottage_painting
CMD UnlockCloset
Narrator: على الرفّ علبة بسكويت، وعلى المشجب معطف قديم. كنتِ طفلةً هنا، وتعرفين القواعد. # with player # player fe_happy # FadeToBG cottage_cold
Player: بمَ أبدأ يا جدّتي، بالبسكويت أم بالجيوب؟ # fe_neutral
* [FREE c1_tin علبة البسكويت]
    CMD RandomReward ml1_cottage Diamonds 3
    Narrator: لا بسكويت. بعض النقود، وورقة كُتب عليها بالرصاص: «لعبّارة العودة، إن كان لا بدّ». # player fe_surprised # player holds letter # FadeToBG moment_note
* [FREE c1_coat جيوب المعطف]
    CMD RandomReward ml1_cottage Diamonds 3
    Narrator: خيط، وحبّة نعناع، وبعض النقود ملفوفة بورقة: «لعبّارة العودة، إن كان لا بدّ». # player fe_surprised # player holds letter # FadeToBG moment_note
- Player: كنتِ تعرفين أنني سآتي. # fe_shy # holds letter
Player: وكنتِ تعرفين أين سأبحث. # fe_happy # holds letter
-> game

=== game ===
Narrator: يجدر بكِ أن تصعدي إلى المصباح فورًا. لكنكِ تنشرين ثيابكِ المبتلّة على كرسيّ أولًا. عجيبٌ كم يطول الاعتناء بكُمّ. # player fe_neutral # player holds nothing # FadeToBG cottage_hung # aside
Narrator: تعرفين هذه الغرفة من تحت. كانت الطاولة سقفًا. كان لكِ تحتها مصباحٌ وأرنب، وكان هناك قانونٌ بشأن البسكويت. # player fe_happy # aside # FadeToBG cottage_cold
Narrator: على حافة النافذة رقعة داما، واللعبة في منتصفها. # player fe_neutral # FadeToBG moment_game
Player: مع من كنتِ تلعبين؟ كنتِ تكرهين الخسارة. # fe_neutral
Narrator: تحت الرقعة ورقةٌ فيها خانتان. تحت حرف الهاء خطوطٌ كثيرة، حتى إن الورقة لم تكفِها فقلبتها. # FadeToBG moment_tally
Narrator: وتحت حرف الألف ثلاثة خطوط. # player fe_happy
Player: حسنًا، لم تخسري كثيرًا. # fe_happy # chuckles
Narrator: الأبيض متقدّم. لكن عند الحافة حجرًا أسود يستطيع أن يأكل اثنين، لو سمح له أحد. والدور للأسود.
Narrator: الدور للأسود منذ ستة أسابيع. # player fe_sad
* [FREE c1_move العبي نقلة الألف]
    ~ moved_piece = 1
    Narrator: طقّ. طقّ. تضعين الحجرين الأبيضين على الحافة. ويتركان في الغبار دائرتين نظيفتين حيث كانا. # FadeToBG moment_taken
    Player: عفوًا يا جدّتي. كنتِ ستفعلين بي الشيء نفسه. # fe_happy
    Narrator: بل فعلته. كنتِ في السادسة. قالت إن ذلك يقوّي الشخصية، وأكلت بسكويتتكِ.
* [FREE c1_wait اتركيها كما هي]
    Narrator: تسحبين يدكِ. ما زال أحدٌ يفكّر فيها. تنفخين الغبار عنها برفق، كي لا ينزلق شيء.
    Player: على مهلك يا «ألف». # fe_neutral
- Narrator: تمدّين أصابعكِ نحو الموقد، بحكم العادة. تسحبينها. ثم تعيدينها، وتضعين راحتكِ على الإبريق. # player fe_neutral # FadeToBG moment_warm
Narrator: إنه دافئ. # player fe_surprised
Player: لكنني لم أُشعل الموقد. # fe_surprised # denies
Narrator: كان الكوب على الطاولة مقلوبًا ومغسولًا. تقلبينه. فيه قطرة ماء لم تجد وقتًا لتجفّ. # player fe_surprised # FadeToBG moment_upside_down
Narrator: خارج النافذة يدور الشعاع. تأخذين المفتاح، ومعطفكِ، وبعد شيءٍ من التفكير، محراك النار. # player fe_neutral # FadeToBG cottage_cold # with player
-> outdoors

=== outdoors ===
CMD ForceWearOutfit {outfit == "of2_knit" or outfit == "of3_shirt":of1_ferry|{outfit}}
-> tower

=== tower ===
CMD FadeToBG moment_orange
CMD PlayMusic lantern_mystery
Narrator: على عتبة المنارة تجلس عجوزٌ بمعطف أصفر مشمّع، وتقشّر برتقالة. # FadeToBG moment_orange # tilda fe_reads
Tilda: تأخّرتِ. # fe_angry # holds orange
Player: عن ماذا؟ # fe_surprised
Tilda: عن الجنازة. # fe_neutral # instant_emotion # player fe_sad # holds orange
Player: لم يخبرني أحد إلا بعد انتهائها. # fe_sad
Tilda: هه. ذاك ذنبي أنا. لا أحبّ الهواتف. # fe_reads # holds orange # player fe_angry # shrugs
Tilda: أنا تيلدا. حرستُ هذا النور مع جدّتكِ ثلاثين عامًا، ثم حرسنا ظلامه عشرين. # fe_neutral # player fe_surprised # holds orange
Player: ليس مظلمًا الآن. # fe_neutral # FadeToBG moment_above
Narrator: على ارتفاع أربعين مترًا فوق رأسها يكنس النور وجه البحر. # player looks_up
Tilda: لي عينان. # fe_angry # player fe_surprised # holds orange
Player: من هناك، فوق؟ # fe_neutral
Tilda: لا أحد. أنا على هذه العتبة منذ التاسعة. لم يدخل أحد، ولم يخرج أحد. # fe_neutral # holds orange # denies
Narrator: عند حذائها قشر ثلاث برتقالات. أي نحو ساعتين، بتقديركِ. # aside # FadeToBG lighthouse_peel
{ saw_ladder:
    Narrator: إنه حذاء صغير جدًا. # player fe_surprised # aside
    Player: قدماكِ صغيرتان يا تيلدا. # fe_happy # FadeToBG moment_orange
    Tilda: كلّ ما فيّ صغير. هذا يوفّر الصابون. # fe_neutral # holds orange # shrugs
    Narrator: لكنها تخبّئ حذاءها تحت المعطف. # tilda fe_shy
    { climbed:
        Narrator: في ذيل المعطف المشمّع ثقبٌ بحجم طابع. تمدّين إليها قصاصة القماش الصفراء. تأخذها وتضعها في جيبها. # tilda fe_shy
        Tilda: كنتُ أتساءل أين ذهبت. # fe_neutral # player fe_happy
    }
}
Narrator: تتزحزح لتُفسح لكِ مكانًا. ركبتها اليسرى تطقطق. # player fe_neutral # FadeToBG moment_half_orange
Tilda: أتصعدين، أم تريدين نصف برتقالة؟ # fe_neutral # holds orange
* [FREE c1_up اصعدي]
    Player: سأصعد. # fe_angry
    Tilda: مئة واثنتا عشرة درجة. الستون مخلخلة. لا تشكريني. # fe_neutral # holds orange
* [FREE c1_orange خذي البرتقالة أولًا]
    Narrator: تجلسين إلى جانبها. البرتقالة باردة وشديدة الحلاوة. لا أحد يتكلم. # with player tilda # tilda holds orange # FadeToBG moment_sat
    Tilda: هكذا كانت تفعل. تجلس. معظم الناس لا يحسنون الجلوس. # fe_shy # holds orange # player fe_sad # nods
    Tilda: مئة واثنتا عشرة درجة. الستون مخلخلة. لا أقول هذا إلا لمن أحبّ. # fe_happy # player fe_happy # holds orange
- Narrator: يدور المفتاح كأن أحدًا زيّت القفل بالأمس. # alone # with player # player holds key # FadeToBG moment_oiled
Narrator: تعدّين. ثمانٍ وخمسون. تسع وخمسون. تتخطّين الستين. # FadeToBG tower_stairs # aside
CMD FadeToBG lantern_room
Narrator: المصباح أطول منكِ: خليّة نحلٍ زجاجية من حلقات. لا ذرّة غبار عليه. وهو يطنّ.
Player: مرحبًا؟ # fe_surprised
Narrator: لا أحد. لا خزانة، ولا زاوية. إنها غرفة مستديرة. # aside
CMD PanToBG lantern_room_log
Narrator: ليس فيها إلا كرسيّ صغير، وعليه كوب شاي.
Narrator: ما زال البخار يتصاعد منه. # aside # FadeToBG lantern_room_tea
Narrator: وبجانبه سجلّ الحارسة، وفيه قلم رصاص يحفظ موضع الصفحة. # aside
Narrator: تفتحينه. تعرفين هذا الخطّ. إنه على كل بطاقة عيد ميلاد وصلتكِ في حياتكِ. # player fe_reads # player holds ledger # FadeToBG moment_birthdays
Narrator: «7 نوفمبر. أُشعل المصباح في الحادية عشرة إلا ثلثًا. {player_name} على مركب المساء.»
Player: هذا اليوم. # fe_surprised # holds ledger
Player: جدّتي. أنتِ ميّتة منذ ستة أسابيع. # fe_sad # holds ledger
Narrator: تحته سطرٌ آخر. # player fe_reads
Narrator: «بيعي لمن شئتِ يا حبيبتي. لكن اقرئي أولًا يوم التاسع من نوفمبر، سنةَ رحيلكم.» # player fe_shy
Narrator: تقلّبين السنين إلى الوراء. كل الليالي هنا: ريح، مطر، سفن. السابع. الثامن. # FadeToBG moment_log
Narrator: العاشر.
Narrator: وبينهما حافة ورقٍ رفيعة. قصّها أحدهم بسكّين حادّ جدًا. # player fe_surprised
Narrator: بعيدًا في الأسفل يُغلق باب المنارة. أحدهم يصعد الدرج. # fe_surprised # instant_emotion # player fe_surprised # FadeToBG moment_think
Player: تيلدا؟ # fe_surprised
Narrator: لا جواب. ركبة تيلدا تؤلمها. أما هاتان القدمان فلا. # player fe_angry
Narrator: ثمانٍ وخمسون. تسع وخمسون. # aside # FadeToBG tower_stairs
Narrator: وتتخطّيان الستين. # aside
-> END

// Mooring Lights, chapter 2: What the Oven Cost

VAR player_name = "نورا"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR told_elias = 0
VAR caught_rope = 0
VAR saw_ladder = 0
VAR hid_key = 0
VAR elias = 0
VAR showed_log = 0      // she let Corvin see the log
VAR saw_wreck = 0       // she has been out to the Constance
VAR keepsake = "photograph"
VAR heard_gran = 0      // she listened to Hester's voice on Jonah's tape
VAR tower_outfit = "of2_knit"
VAR sheep = 0
VAR seat = 0        // the old men's bench: 1 she sat down with them, 2 she praised it

-> outdoors

=== outdoors ===
CMD ForceWearOutfit {outfit == "of2_knit" or outfit == "of3_shirt":of1_ferry|{outfit}}
-> lantern

=== lantern ===
CMD FadeToBG moment_think
CMD PlayMusic lantern_mystery
Narrator: تسعون. مئة. القادم، أيًّا كان، لا يتوقف ليلتقط أنفاسه. # player fe_surprised
Narrator: بجانب الشاي الذي يتصاعد بخاره، سجلّ جدّتكِ مفتوح، وصفحةٌ منه ناقصة. # FadeToBG moment_log
CMD TimerStart 8 2
Player: هيّا. فكّري. # fe_angry # FadeToBG moment_think
* [FREE c2_hide خبّئي السجلّ تحت معطفكِ]
    Narrator: إنه بارد وثقيل وله زوايا. تعقدين ذراعيكِ فوقه كمن لها رأيٌ في الأمور. # player fe_angry # FadeToBG moment_corners
* [FREE c2_leave اتركيه مفتوحًا وانتظري]
    ~ showed_log = 1
    Narrator: لا. هذه منارتكِ أنتِ. ومن يريد أن يقرأ فيها فليستأذن.
- Narrator: تطلع قبّعة من الأرض، وتحتها معطف فاخر جدًا. # player fe_surprised # FadeToBG moment_hatch
Corvin: آه. كنتُ آمل أن تكوني نائمة. # fe_surprised # instant_emotion # player fe_surprised # FadeToBG moment_caller
Player: قلتَ إنه لا يوجد إلا مفتاح واحد. # fe_angry
Corvin: قلتُ إن هذا ما قيل لي. # fe_neutral # shrugs
{ hid_key:
    Corvin: وكان مفتاحكِ على البرّ الرئيسي، على ما أذكر. ما أسرع محاميكِ في السفر. # fe_happy # player fe_shy
- else:
    Corvin: هذا مفتاح أبي. ولا أظنّ أن أحدًا أخبره بأنه عنده. # fe_neutral
}
Corvin: أرى أنكِ أعددتِ لنفسكِ شايًا. # fe_neutral # player fe_surprised
Player: لم أعدّه أنا. # fe_neutral # denies
Narrator: للحظةٍ ينظر كلاكما إلى الكوب. # player fe_reads # corvin fe_reads
{ showed_log:
    Narrator: ثم يرى السجلّ بجانبه. يقرأ السطرين الأخيرين، وشفتاه تتحركان. # player fe_neutral # corvin fe_reads # FadeToBG moment_stump
    Corvin: «بيعي لمن شئتِ.» كانت دائمًا كريمةً بخراب بيوت الآخرين. # fe_angry # player fe_angry
    Narrator: يقلّب السنين إلى الوراء. يعرف أين ينظر. يجد حافة الورق المقصوص، فيشحب وجهه. # corvin fe_surprised # player fe_surprised
    Corvin: أين هي؟ # fe_angry
    Player: ظننتُ أنها عندك [b]أنت[/b]. # fe_surprised
    Narrator: لمدةِ موجةٍ واحدة، لا أحد منكما يكذب. # corvin fe_sad # FadeToBG moment_double
- else:
    Narrator: ثم ينظر إلى الكرسيّ، وإلى المربّع النظيف بجانب الكوب. # corvin fe_reads # player fe_neutral # FadeToBG moment_square
    Corvin: كان هنا كتاب. # fe_neutral
    Player: صعدتَ إلى هنا من قبل إذًا. # fe_angry
    Corvin: كان عليكِ أن تكوني محامية. # fe_happy # chuckles
    Player: وكان عليك أن تكون في سريرك. منه صفحة ناقصة. أأنت أخذتها؟ # fe_angry
    Narrator: والآن، لأول مرة، يفعل وجهه شيئًا لم يأمره هو به. # corvin fe_sad # FadeToBG moment_double
}
Corvin: إن وجدتِ تلك الصفحة فأحضريها إليّ. سمّي الثمن، ثم ضاعفيه. لن أعترض. # fe_neutral
Player: ماذا فيها؟ # fe_neutral
Corvin: التاسع من نوفمبر. وسمعة أبي الطيبة. وكثيرٌ من أثاث بيوت الناس. # fe_reads # player fe_surprised
Player: لا أفهم. # fe_angry
Corvin: لا. أنتِ الوحيدة هنا التي تستطيع تحمّل هذا الترف. # fe_sad # denies
Narrator: يرفع ياقته. وعند رأس الدرج يلتفت. # corvin fe_neutral # with corvin # FadeToBG moment_turns_round
Corvin: اسألي صديقتكِ ميرا من دفع ثمن فرنها. # fe_happy # player fe_surprised
Narrator: الدرجة الستون تصرّ تحته هذه المرة. لقد كفّ عن العدّ. # FadeToBG moment_think # player fe_angry
CMD FadeToBG moment_pear
Narrator: حين تخرجين، تيلدا ما زالت على العتبة. وقد بدأت بإجّاصة. # player fe_angry # FadeToBG moment_pear # tilda fe_reads
Player: تركتِه يمرّ من أمامكِ! # fe_angry
Tilda: قال: مساء الخير. فقلتُ: مساء الخير. # fe_neutral # holds pear # shrugs
Tilda: أردتُ أن أسمع ما سيقوله لكِ. هذه المنارة بوقُ سمعٍ من مئة واثنتي عشرة درجة. # fe_happy # holds pear
Player: فقد سمعتِ إذًا. الصفحة ليست عنده. # fe_neutral
Tilda: جيد. # fe_happy # player fe_surprised # holds pear # nods
Player: جيد؟ # fe_angry
Tilda: أقلتُ جيد؟ الوقت متأخر. # fe_reads # holds pear
Player: تيلدا، السطر عن المركب بخطّ جدّتي. لكن التاريخ والساعة كُتبا بقلمٍ أحدّ. # fe_neutral
Narrator: تتوقف السكّين في منتصف الإجّاصة. # tilda fe_surprised # player fe_neutral # FadeToBG moment_her_eyes
Player: كتبتْه قبل أن تموت. ثم انتظر أحدهم مجيئي، وأضاف الباقي. # fe_neutral # tilda fe_reads
Tilda: لكِ عيناها. وهي أيضًا كانت مزعجة. # fe_shy # holds pear # player fe_happy # looks_away
Tilda: اذهبي ونامي يا بنت. # fe_angry # holds pear
-> indoors

=== indoors ===
CMD ForceWearOutfit {outfit == "of1_ferry":{tower_outfit}|{outfit}}
-> morning

=== morning ===
CMD FadeToBG cottage_gifts
CMD PlayMusic harbor_theme
Narrator: تنامين أربع ساعات، ومعكِ محراك النار. وحين تفتحين باب البيت تكادين تدوسين على ملفوفة.
Narrator: وهناك المزيد. سمكة ماكريل في جريدة. نصف رطل من الزبدة. وبيضتان مدسوستان في جورب.
Narrator: لا ورقة معها. تنظرين إلى أسفل التلّ. في أول بيت تنسدل ستارة، ثم التي بجانبها. # player fe_shy # aside # FadeToBG moment_curtains
Player: صباح الخير! وشكرًا! # fe_happy # FadeToBG moment_thanks
Narrator: لا أحد يردّ. في مكانٍ ما تردّ دجاجة.
CMD FadeToBG harbor_bench
Narrator: تنزلين إلى البلدة والجورب في يدكِ. إنه من حرير. وكعبه مرتوقٌ بيد شخصٍ لم يعلّمه أحدٌ كيف. # with player # player fe_reads # FadeToBG moment_darned
Narrator: على المقعد عند الميناء عجوزان يتناقشان في أمر المصباح. يريانكِ فيسكتان، ثم يتناقشان في أمر المقعد. # player fe_neutral # aside # FadeToBG harbor_bench
Narrator: يقول أحدهما: «ما زال متماسكًا». ويقول الآخر: «إنه مقعد جيد». # aside
Player: لستُ من أشعله، إن كان هذا ما يشغلكما. # fe_neutral # FadeToBG moment_wondered
Narrator: يقولان بصوتٍ واحد: «أشعل ماذا؟» وخلفهما تقف المنارة، أربعون مترًا، وعليها شريط أحمر. # player fe_surprised # aside # FadeToBG harbor_both
Narrator: أما البنت الصغيرة ذات القبّعة الكبيرة فليست بهذا التهذيب. تمشي بجانبكِ مدةً، وتنظر إلى قدميكِ. # FadeToBG moment_walks_beside
Narrator: تقول أخيرًا: «لكِ ظلّ». وفي صوتها خيبة أمل. # player fe_surprised # FadeToBG moment_shadow
Player: ألا ينبغي أن يكون لي ظلّ؟ # fe_happy
Narrator: «أخي قال إنكِ هستر بيل، رجعتِ من أجل الناس الذين كانوا أشرارًا معكِ.» # player fe_surprised
Player: وهل كانوا كثيرين؟ # fe_sad
Narrator: تفكّر في الأمر بأمانة، ثم تقول: «لا. كانوا فقط لا يقولون شيئًا. أتريدين أن تري سرطانًا ميّتًا؟» # player fe_happy
* [FREE c2_crab شاهدي السرطان]
    Narrator: إنه سرطان ممتاز. مدّدته على لوحٍ من أردواز، ورتّبت أرجله. # player fe_happy # FadeToBG moment_crab
    Player: لمن هذا؟ # fe_neutral # FadeToBG moment_shadow
    Narrator: «للسيدة. كنتُ أضع لها أشياء على السور، وتضع لي أشياء.» وتُخرج من ياقتها خيطًا فيه زرّ نحاسيّ. # player fe_shy
    Narrator: إنه زرّ حارس منارة. كان عندكِ مثله تمامًا. وقد قايضتِه بجولةٍ على درّاجة حمراء. فتعطيكِ بدلًا منه أحد مخلبي السرطان. والنيّة طيبة. # player fe_happy # FadeToBG moment_claw
* [FREE c2_later «بعد الفطور.»]
    Player: بعد الفطور. لستُ شجاعةً على معدةٍ فارغة. # fe_happy
    Narrator: تقول البنت: «السيدة كانت تقول هذا دائمًا. ثم كانت تأتي. كانت تنظر من خلال السياج.» # player fe_shy
    Narrator: تمسك كمّكِ، وتشدّكِ إليها، وتضع شيئًا في يدكِ. إنه مخلب سرطان. والنيّة طيبة. # player fe_happy # FadeToBG moment_claw
- Player: آسفة لأنني لستُ هي. # fe_shy
Narrator: تقول البنت: «لا بأس. يمكنكِ أن ترجعي من أجل الناس أنتِ أيضًا.» # player fe_happy
-> cafe

=== cafe ===
CMD FadeToBG cafe_served
CMD PlayMusic cafe_oven
Narrator: ليس لمقهى ميرا اسمٌ فوق الباب. له خطّان طويلان ونقطة، من نحاس. # FadeToBG cafe_over_door # aside
Mira: لم تُقتلي! اجلسي. كُلي. هذا على حساب المحلّ، وهذا أيضًا، وذاك للقطة. # fe_happy # player fe_happy # FadeToBG moment_jam
Player: ما معنى اللافتة؟ # fe_neutral
Mira: لا أدري. أمي علّقتها. أقول للسيّاح إنها سمكة. # fe_happy # shrugs
Jonah: ليست سمكة. # fe_shy # player fe_surprised # mira fe_surprised
Narrator: خلف جريدةٍ يجلس رجل بسترة خضراء. يتكلم كأن الغرفة أكبر بكثير مما هي. # FadeToBG moment_newspaper
Jonah: إنها إشارة ضوئية. طويلتان وقصيرة. صباح الخير. جونا، إذاعة الميناء. صوتي مرتفع أكثر من اللازم. # fe_shy # player fe_happy # mira fe_happy # FadeToBG moment_fish
Mira: بسبب السمّاعات. إنه رائع على الجهاز. أقنع مرةً ناقلة نفطٍ بالعدول عن الطلاق. # fe_happy # jonah fe_shy
Jonah: القبطان. لا الناقلة. # fe_neutral # denies
Player: وماذا تقول: طويلتان وقصيرة؟ # fe_neutral
Jonah: لن تجديها في أيّ كتاب. اخترعتها المراكب هنا. معناها: «اقتربتُ من البيت، ضعي الإبريق على النار». # fe_happy # player fe_shy
Narrator: تواصل ميرا مسح الطاولة. وهي نظيفة منذ مدة. # mira fe_reads # FadeToBG moment_jam
Mira: عجبًا. لم أكن أعرف. كنتُ أهين لافتتي كل هذه السنين. # fe_shy
Player: ميرا، صعد كورفن إلى المنارة ليلة أمس. # fe_neutral # mira fe_surprised # jonah fe_surprised
Mira: في الليل؟ بذلك الحذاء؟ # fe_angry
Mira: بالمناسبة، انطفأ في السادسة. المصباح. كنتُ أراقب، وبيدي مِرقاق العجين. # fe_neutral # jonah fe_neutral
Player: قال إن عليّ أن أسأل من دفع ثمن فرنكِ. # fe_neutral
Narrator: تتوقف قطعة القماش. # instant_emotion # mira fe_surprised # jonah fe_sad # player fe_surprised # FadeToBG moment_dad
Mira: يا له من كلام غريب. البنك. بنكٌ ما. من يريد مربّى؟ # fe_shy # looks_away
* [FREE c2_push «ميرا. من دفع ثمنه؟»]
    Player: ميرا. من دفع ثمنه؟ # fe_neutral # mira fe_reads
    Mira: أبي. # fe_sad
    Mira: كان على «كونستانس». وجاء بعدها مال. لم تتكلم أمي عنه قط، بل اشترت أكبر فرن وجدته. # fe_neutral # player fe_sad
    Mira: كنتُ أظنّ أنه يسكن فيه. كنتُ في الثامنة. وكان الفرن دافئًا ويطنّ. # fe_shy
    Player: أنا آسفة. # fe_sad
    Mira: لا تأسفي، فهو يخبز أرغفةً رائعة. خذي رغيفًا، أرجوكِ. # fe_happy # player fe_shy # FadeToBG moment_roll # denies
* [FREE c2_jam «نعم، أودّ بعض المربّى.»]
    Player: نعم، أودّ بعض المربّى. # fe_happy
    Narrator: تحضر لكِ أربعة أنواع، وتصفّها باستقامة شديدة، كأناسٍ في صورة. # aside # FadeToBG cafe_jams
    Mira: كان أبي على «كونستانس». وجاء بعدها مال. وذاك هو الفرن. # fe_sad # player fe_neutral # FadeToBG moment_dad
    Mira: لم تُلحّي عليّ، ولهذا أخبرتكِ. مربّى التوت؟ # fe_happy # player fe_shy
- Jonah: أربع عائلات تسلّمته. كل شهر، عشرين عامًا. الناس لا يتكلمون عنه. وأنا أسمعه، لأن أحدًا لا يتكلم عنه. # fe_sad # player fe_neutral # FadeToBG moment_always_tape # mira fe_sad
Player: جونا، هل تدوّن ما يصلك على جهاز اللاسلكي؟ # fe_neutral
Jonah: لا حاجة إلى ذلك. هناك شريط. كان هناك شريطٌ دائمًا. # fe_neutral # player fe_surprised # mira fe_surprised
Jonah: طلبت منا الشركة أن نرمي القديم منها. كنتُ أنوي ذلك. وما زلتُ أنويه منذ اثني عشر عامًا. # fe_shy # shrugs
Player: أهناك شريطٌ ليوم التاسع من نوفمبر؟ # fe_neutral
Narrator: يطوي جريدته على ثنياتها القديمة كلها، دون أيّ عجلة. # jonah fe_reads # FadeToBG moment_creases
Jonah: علبة الأحذية رقم واحد وأربعين. لم أشغّله قط. لا يفعل المرء ذلك وحده. # fe_sad # mira fe_sad # player fe_shy # sighs
Jonah: سأبحث عنه الليلة، بعد نشرة التاسعة الجوية. أما زال هاتف جدّتكِ يعمل؟ # fe_neutral # FadeToBG moment_always_tape
Player: لا فكرة لديّ. # fe_neutral
Jonah: إنه يعمل. أتّصل به كل يوم أحد. بدا لي من غير اللائق أن أتوقف هكذا فجأة. # fe_shy # player fe_shy # mira fe_happy # nods
-> radio

=== radio ===
CMD FadeToBG hut_door
CMD PlayMusic harbor_theme
Narrator: كوخه في آخر كاسر الأمواج، واقفٌ على أرجل. يقول إنه على طريقكِ. ليس على طريقكِ، لكنكِ تذهبين معه. # aside
Jonah: كان يجب أن أدعوكِ إلى الدخول. لكن عندي كرسيًّا واحدًا، وهو كرسيّي، وعندها سيكون عليّ أن أقرّر شيئًا. # fe_shy # player fe_happy # FadeToBG moment_one_chair
Narrator: من خلال الباب ترين علب الأحذية. تصل إلى السقف. على كل واحدةٍ رقمٌ وسنة، بالخطّ المرتّب نفسه. # aside # FadeToBG hut_door
Player: كل هذه أصوات؟ # fe_surprised # FadeToBG moment_shoebox
Jonah: معظمها عن الطقس. يظنّ الناس أن شيئًا لم يحدث. ثم يسمعونه من جديد، وهناك كلبٌ ينبح، فيضطرّون إلى الجلوس. # fe_neutral # player fe_shy
Jonah: جدّتكِ عندي. # fe_neutral # player fe_surprised
Narrator: يقولها كما يقول الناس إن معهم فكّة.
Jonah: كانت تتصل كل يوم أحد لتخبرني بالريح. عندي أجهزة لقياس الريح. لم أذكرها لها قط. # fe_shy # player fe_happy
Jonah: اثنا عشر عامًا. ولم تقل كلمةً واحدة عن غير الطقس. يمكنني أن أُسمعكِ واحدًا. إنه قصير. # fe_neutral # player fe_sad
* [FREE c2_listen «نعم. أرجوك.»]
    ~ heard_gran = 1
    Narrator: لا يخرج إليكِ ثانيةً. يدير مكبّر الصوت نحوكِ، ثم يدير نفسه إلى الجهة الأخرى. # without jonah # player fe_sad # FadeToBG moment_gran
    Narrator: تقول جدّتكِ: «هنا منارة سولتمير. غربية، أربعة. زخّات مطر. سيصفو الجوّ قبل المساء، لمن عنده صبر.»
    Narrator: ثم نَفَس. يطول أكثر مما ينبغي. وخلفه تسمعين ساعةً، والإبريق. # player fe_shy
    Narrator: تقول: «هل وصل البريد؟ لا. حسنًا. غربية، أربعة.» # player fe_sad
    Narrator: تنظرين إلى البحر حتى يكفّ عن أن يكون عدّة بحار. # player looks_away
    Player: كانت تنتظر رسالة. # fe_sad # FadeToBG moment_shoebox
    Jonah: ظننتُها تنتظر كتالوجًا. # fe_shy
* [FREE c2_notyet «ليس بعد.»]
    Player: ليس بعد. إن سمعتُها الآن أكون قد سمعتُها، وينقص ما بقي منها واحدًا. # fe_sad # denies
    Jonah: نعم. لهذا عندي خمسون شريطًا لم أشغّلها. # fe_neutral
    Narrator: ومع ذلك يُنزل العلبة، ويكتب شيئًا على غطائها، ويريكِ إياه: «من أجل {player_name}». # player fe_reads # jonah fe_reads # FadeToBG moment_her_box
    Jonah: إنها لا تفسد. أحفظها في مكان جافّ. # fe_happy # player fe_shy
- Narrator: تناديه سفينة. يضع السمّاعات، فيهدأ وجهه، كما تهدأ وجوه الآخرين حين يخلعون أحذيتهم. # FadeToBG moment_headphones
-> old_men

=== old_men ===
Narrator: في طريق عودتكِ ما زال العجوزان جالسين عند الميناء. يريانكِ، فيتزحزح أحدهما إلى اليسار، والآخر إلى اليمين. # without jonah # player fe_surprised # FadeToBG harbor_bench # aside
Narrator: صار بينهما فراغٌ بعرضكِ تقريبًا. ينظران إليه كأنه كان هناك دائمًا. # player fe_happy # aside # FadeToBG harbor_gap
* [FREE c2_gap اجلسي في الفراغ]
    ~ seat = 1
    Narrator: فتنظرون ثلاثتكم إلى البحر. يستغرق ذلك ربع ساعة. إنه أطول حديثٍ خضتِه منذ وصولكِ. # player fe_neutral # FadeToBG moment_three_by_sea
    Narrator: يقول أحدهما أخيرًا: «ما زال متماسكًا». فتقولين: «إنه مقعد جيد». يومئ. لقد فهمتِ. # player fe_happy # player nods
* [FREE c2_praise «يا له من مقعدٍ جميل.»]
    ~ seat = 2
    Narrator: ينظر كلٌّ منهما إلى الآخر. ثم ينهضان معًا، ويقلبان المقعد، ويريانكِ أسفله. إنه مليءٌ بالأسماء. # player fe_surprised # FadeToBG bench_names # aside
    Narrator: كلّهم ممّن جلسوا عليه. وفي الوسط كُتب: «هـ. بيل، 9 سنوات». ولم يشطبه أحد. # player fe_shy # FadeToBG bench_names # aside
- -> boathouse

=== boathouse ===
CMD FadeToBG moment_board
CMD PlayMusic boathouse_plane
Narrator: لورشة القوارب رائحة الأرز والقار. إلياس يسحج لوحًا بالمسحاج. لا يرفع بصره، بل يمدّه على طول الخشب. # FadeToBG moment_board # elias fe_reads
{ caught_rope:
    Elias: كيف اليدان؟ # fe_reads
    Player: صار عليهما نقش. # fe_happy
- else:
    Elias: إن كنتِ جئتِ من أجل الحبل، فهو يجفّ. # fe_reads
    Player: جئتُ لأعتذر إليه. # fe_shy
}
{ told_elias:
    Elias: هل بعتِ منارتكِ؟ # fe_happy
    Player: عندي مشترٍ واحد. يأتي في الليل، ومعه مفتاحه الخاص. # fe_happy
- else:
    Elias: كيف الإجازة؟ # fe_happy # player fe_shy
    Player: حسنًا. لقد قرأتَ ما على حقيبتي. جئتُ لأبيع المنارة. # fe_shy
    Elias: أعرف. لكن الإجازة أعجبتني. # fe_shy # nods
}
Narrator: من العوارض تتدلّى أضلاعٌ ومجاديف ودفّة، وشيء صغير أحمر ملفوف بقماش شراع. # aside # FadeToBG boathouse_rafters
Player: حدّثني عن «كونستانس». لا بما يقوله الناس، بل بما تقوله أنت، صانع القوارب. # fe_neutral # FadeToBG moment_on_its_side
Narrator: يضع المسحاج على جنبه، كي لا يؤذي شفرته. # elias fe_reads
Elias: كان عمرها أربعين عامًا. نشروها نصفين وأطالوها، لتحمل أكثر. # fe_neutral # FadeToBG moment_sawn
Elias: هذا ممكن. إنه كالكذب، عليكِ أن تتذكري أين موضع الوصل. # fe_neutral # player fe_surprised
{ saw_ladder == 0:
    Elias: كان أبي مساعد قبطانها. يجدر بكِ أن تعرفي ذلك قبل أن تجلسي على كرسيّه. # fe_sad # player fe_surprised
    Player: كان بإمكانك أن تقول هذا على العبّارة. # fe_angry
    Elias: كنتِ متمسّكة ببيانو. # fe_happy # player fe_shy
}
Player: يقولون إنها عادت في الظلام واصطدمت بالصخور. # fe_neutral # FadeToBG moment_lowest_tide
Elias: يقولون. ما زالت هناك. بعد ساعةٍ يكون أدنى جزرٍ في السنة. # fe_neutral
Elias: في عشرين عامًا لم أذهب مرةً لأنظر. # fe_reads # player fe_sad # denies
* [FREE c2_stay ابقي وساعديه في اللوح]
    -> bench
* [PRICE_TIER 1 ID c2_wreck «فلنذهب وننظر إذًا. معًا.»]
    -> wreck

=== bench ===
~ elias += 1
Player: فلا تذهب. أرني كيف تفعل هذا. # fe_happy
Elias: مع اتجاه الألياف. لا تدفعي. فقط لا تدعيه يتوقف. # fe_neutral # FadeToBG moment_grain
Narrator: تلتفّ النشارة فوق أصابعكِ، رقيقةً حتى إنكِ ترين وجهه من خلالها. # player fe_shy
Elias: المفتّش الأول رفضها، أتعرفين؟ والثاني أجازها. في الأسبوع نفسه. # fe_neutral # player fe_surprised
Player: وما الذي تغيّر في أسبوع؟ # fe_neutral
Elias: المفتّش. # fe_angry # player fe_surprised
Narrator: ينظر إلى لوحكِ. يخرج قلم رصاص، ويكتب اسمكِ على ظهره بخطّ صغير. # player fe_shy # elias fe_reads # FadeToBG moment_name_inside
Elias: سيكون في باطن الهيكل. لا أحد يراه. لكن القارب يعرف. # fe_shy # player fe_happy
-> hill

=== wreck ===
~ saw_wreck = 1
~ elias += 2
Narrator: ينظر إليكِ قدر ما يلزم لسحج لوح. ثم يأتي بجزمته. وبجزمةٍ ثانية.
CMD FadeToBG wreck_low_tide
CMD PlayMusic night_water
Narrator: انحسر البحر كأنه سمع خبرًا. حيث كان الماء بالأمس، تقف صخور سوداء.
Elias: الأنياب. # fe_neutral # with player
Narrator: وبينها، راقدةً على جنبها، يكسوها فروٌ أخضر، نصفُ سفينة. # player fe_surprised # elias fe_sad
Player: نصف؟ # fe_surprised
Elias: الباقي هناك. # fe_neutral # player fe_surprised
Narrator: و«هناك» مكانٌ بعيد جدًا. ليس قرب الصخور على الإطلاق. # aside
Narrator: ينزل، ويضع راحته على أضلاعها. يمشي بمحاذاتها ببطء، كما يُقرأ كتاب. # player fe_sad # FadeToBG moment_join # elias fe_reads
Elias: هنا موضع الوصل. # fe_reads
Elias: صنوبر. كان يجب أن يكون سنديانًا. سدّوا ثقوب المسامير بالإسمنت وطلوها. # fe_angry # player fe_surprised
Elias: لم تصطدم بشيء. لقد انكسرت. هناك، في عرض البحر. لم تنل الصخور إلا ما تبقّى. # fe_surprised # instant_emotion # player fe_surprised
Player: فلم يكن مهمًّا إذًا إن كان المصباح مضاءً. # fe_sad
Narrator: يجلس على صخرة، بكنزةٍ لن تنظف بعد اليوم أبدًا. وتجلسين أنتِ أيضًا. # player fe_sad # elias fe_sad # FadeToBG moment_straight
Elias: كنتُ أمسك لها السلّم كل يوم جمعة. كنتُ في العاشرة. وكنتُ أمسكه [b]مستقيمًا[/b]. # fe_sad
CMD FadeToBG moment_grasp
Narrator: لا تقولين شيئًا. تأخذين يده، وهي باردة، مليئة بالشظايا، وشديدة الحذر.
CMD FadeToBG moment_grasp
Elias: إن تركتِها الآن، فسأبدأ بالكلام عن الأخشاب. # fe_shy # player fe_shy
Player: أحبّ الأخشاب. # fe_shy # nods
Narrator: يمرّ وقتٌ قبل أن ينتبه أحدكما إلى أن المدّ عاد، وبلغ حذاءيكما.
-> hill

=== hill ===
CMD FadeToBG cape_road_dusk
Narrator: في الرابعة يحلّ الظلام. وفي الخامسة أنتما على طريق الرأس، والريح خلفكما، وقد أبطأ خطاه. # with player elias # elias fe_reads # FadeToBG moment_torchlight
{ saw_ladder:
    Narrator: على الطريق حجرٌ طويل فاتكِ حين جئتِ من تحت. يقف بجانبه كما يقف الناس في موقف الحافلة. # FadeToBG cape_road_dusk # aside
    Player: أربعة أسماء. ومكانٌ لواحدٍ بعد. # fe_neutral # FadeToBG moment_torchlight
- else:
    Narrator: إنه الحجر الذي قرأتِه على ضوء منارة. على ضوء المصباح اليدويّ يبدو أصغر. والورود الخشبية عند قاعدته. # player fe_reads # FadeToBG cape_road_dusk # aside
    Player: عددتُها تلك الليلة. وتساءلتُ من يتركها تحت المطر. # fe_shy # FadeToBG moment_torchlight
}
Narrator: يركع ويعدّل وردةً مالت. إنها نشارة واحدة ملتفّة على نفسها. رأيتِ مثلها على أرض ورشته. # player fe_reads # FadeToBG moment_petals
CMD ShowItem wooden_rose
Elias: الأولى ليست جيدة. # fe_shy # holds rose # player fe_neutral
Player: كم كان عمرك؟ # fe_neutral # elias fe_reads
Elias: أحد عشر. كنتُ قد حصلتُ على الأزاميل للتوّ. أردتُ أن أصنع له قاربًا، ففسد. فصار وردة. # fe_shy # holds rose
{ saw_wreck:
    Narrator: ما زالت كنزته خضراء من أضلاعها. ينظر إلى يديه، ويمسحهما بالعشب قبل أن يلمس الوردة التالية. # player fe_sad
    Elias: كنتُ أسأله كل عام لماذا لم يبقَ في البحر حتى الصباح. مساعد القبطان يعرف ذلك: يُنتظر الضوء. # fe_angry # player fe_sad
    Player: لم يكن يبحث عن الطريق. لم تعد هناك سفينة، هذا كل شيء. # fe_neutral
    Elias: لا. # fe_sad # denies
    Elias: أوبّخه منذ عشرين عامًا. # fe_shy # player fe_sad # FadeToBG moment_first
- else:
    Elias: أُحضرها في اليوم السابق. غدًا سيكون هنا ناس، وسيقولون إنها جميلة. # fe_neutral # FadeToBG moment_first
    Player: وأليست جميلة؟ # fe_neutral
    Elias: لا بأس بها. أليافها منحرفة. كان سيلاحظ ذلك. # fe_happy # shrugs
    Narrator: ينتظر، ورأسه مائلٌ قليلًا، كأنه يريد أن يسمع بكم انحرفت. # player fe_shy
}
Player: لمن المكان الفارغ في الأسفل؟ # fe_neutral
Elias: تركه النحّات. قال إنه أخطأ القياس. # fe_neutral
Narrator: تضعين راحتكِ على الموضع الأملس. إنه بارد، وطوله طول اسمٍ بالضبط. # player fe_sad # FadeToBG moment_smooth
Elias: لم يخطئ القياس مرةً في حياته. # fe_neutral # denies
-> label

=== label ===
{ sheep:
    Narrator: عند البوابة عشر نعاج، وواحدةٌ كانت تنتظركِ. يتدلّى من فمها خيط. # player fe_happy # elias fe_surprised # FadeToBG moment_string
    Player: مساء الخير أيتها {sheep == 1:الاثنين|الدوقة}. # fe_happy
    Elias: كيف عثرت عليكِ؟ # fe_surprised
    Player: عندها عنواني. لقد أكلته. # fe_neutral # elias fe_happy # shrugs
}
-> evening

=== evening ===
CMD FadeToBG cottage_room
CMD PlayMusic cottage_clock
Narrator: يحمل إلى أعلى التلّ كيسًا من قصاصات الخشب لناركِ. لم تكوني قد قلتِ إنكِ تشعرين بالبرد. # with player elias # player fe_shy # FadeToBG moment_offcuts
Elias: كانت هستر تضع الكبريت في... # fe_neutral
Narrator: وها هو في يده. تنظران كلاكما إلى الكبريت. # player fe_reads # elias fe_reads # FadeToBG moment_matchbox
Player: لقد كنتَ هنا من قبل. # fe_happy # elias fe_shy
Elias: أيام الخميس. كنتُ أصلح المزاريب. لم نكن نتكلم. غلبتني في لعبة الداما تسع سنوات. # fe_shy # player fe_surprised
Narrator: خلف الكبريت علبة صفيح لم تكن هنا حين كنتِ في الثامنة.
Player: ثلاثة أشياء، ولا بطاقة على أيٍّ منها. بأيّها أبدأ يا جدّتي؟ # fe_neutral
CMD StartChooseItem أخرجي واحدًا
* [FREE c2_photo photograph]
    ~ keepsake = "photograph"
    CMD ShowItem photograph
    Narrator: جدّتكِ تضحك من قلبها، وذراعها في ذراع رجل. وعلى وجهه أُلصق شريطٌ من ورق. # with player elias # player fe_surprised # FadeToBG moment_photograph
    Player: من فعل هذا؟ # fe_neutral
    Elias: هو نفسه. هذا أبي. كان يكره أن يُصوَّر. # fe_sad # player fe_sad
    Narrator: وعلى ظهرها، بخطّ جدّتكِ: «آخر صيفٍ لوّح فيه الجميع». # player fe_sad # aside # FadeToBG cottage_waved
* [FREE c2_letter old_letter]
    ~ keepsake = "letter"
    CMD ShowItem old_letter
    Narrator: رسالةٌ إلى أمكِ. مختومة، وعليها طابع، ولم تُرسل قط. # with player elias # player holds letter # player fe_reads # FadeToBG cottage_room
    Narrator: «روث. سألتِني إن كان صحيحًا أنني نمت، فقلتُ نعم. إنها الكذبة الوحيدة التي كذبتُها عليكِ.» # player fe_reads
    Player: تركت أمي ترحل وهي تصدّق ذلك. تركتنا [b]كلتينا[/b] نرحل. # fe_sad # holds letter
    Narrator: ينهض إلياس ليعتني بالنار، وهي لا تحتاج إلى ذلك. # elias fe_reads
* [FREE c2_lantern ship_lantern]
    ~ keepsake = "lantern"
    CMD ShowItem ship_lantern
    Narrator: مصباح يدٍ من سفينة. ظلّ أحدهم يلمّعه سنين. في قاعدته حرفان محفوران: ت. أ. # aside # FadeToBG cottage_initials
    Elias: توماس آردن. # fe_surprised # holds lantern # FadeToBG cottage_room # with player # player fe_reads
    Elias: كان هذا على السفينة. كان في [b]يده[/b]. كيف وصل إليها؟ # fe_angry # holds lantern # player fe_surprised
    Narrator: يحرّك غطاءه بإبهامه. ما زال يتحرك. طويلة، طويلة، قصيرة. # elias fe_reads
- Narrator: ثم يرنّ الهاتف على الجدار. إنها التاسعة وخمس دقائق. # player fe_surprised # elias fe_surprised # player holds nothing # elias holds nothing # FadeToBG moment_rings
CMD AudioCall Bundle jonah_call CharacterName Jonah PriceTier 100
CMD PlayMusic lantern_mystery
Narrator: يرنّ من جديد فورًا. يقول جونا: «أنا من أغلق الخطّ. كنتُ متوترًا. سأقرّب السمّاعة من الجهاز. أمعكِ أحد؟» # fe_neutral # FadeToBG moment_anyone # player holds receiver # elias fe_surprised
Player: إلياس معي. # fe_neutral # holds receiver
Narrator: على الخطّ صمتٌ يتّسع لرجلٍ بأكمله.
Narrator: يقول: «قولي له أن يجلس إذًا». ليس صوته مرتفعًا الآن. «قولي له إنني آسف. فالصوت واضحٌ تمامًا، كما ستسمعين.» # fe_sad # player fe_sad # elias fe_sad
* [FREE c2_hear أمسكي السمّاعة بحيث تسمعان معًا]
    ~ elias += 1
    Narrator: تمسكانها بينكما. أذنه باردة على يدكِ. # FadeToBG moment_phone
* [FREE c2_give أعطيه السمّاعة]
    Narrator: تمدّينها إليه. فيهزّ رأسه، ويجذبكِ من كمّكِ لتقتربي. # player fe_sad # elias fe_sad # FadeToBG moment_by_sleeve # elias denies
- CMD FadeToBG moment_phone
Narrator: أزيزٌ كالمطر. ثم يخرج من المطر رجلٌ في مزاجٍ رائق جدًا.
Narrator: «منارة سولتمير، هنا كونستانس. العاشرة إلا عشر دقائق. أراكِ بوضوح يا هستر. أراكِ بوضوحٍ جميل.»
Narrator: «قولي لولدي إن الأزاميل لعيد الميلاد، وألّا ينظر تحت السرير. ضعي الإبريق على النار!»
Narrator: طقّة. ثم المطر من جديد.
CMD FadeToBG moment_phone
Elias: هذا هو. # fe_shy # player fe_sad # nods
Player: «أراكِ بوضوح.» # fe_surprised
Player: كان المصباح مضاءً يا إلياس. كان مضاءً طوال الوقت. # fe_surprised # elias fe_surprised # FadeToBG moment_christmas
Narrator: لا يقول شيئًا. إنه في العاشرة، وقد عرف للتوّ ما هديّته في العيد. # player fe_sad # elias fe_shy
Elias: كانت هناك أزاميل. في ذلك العيد، على عتبتنا. بلا بطاقة. # fe_neutral # player fe_sad
Elias: ظنّت أمي أنها من الكنيسة. وظننتُ أنا... لم يهمّني ما ظننت. كنتُ في العاشرة، وكانت [b]لي[/b]. # fe_angry # player fe_shy
Player: الأزاميل التي تحت السرير غرقت مع السفينة. # fe_sad
Elias: وهي سمعتْه. كانت جالسة هناك فوقُ وسمعتْه يقول ذلك. فخرجت واشترتها من جديد. # fe_surprised # player fe_surprised
Narrator: يستدير إلى الجدار، ويفحصه بدقّةٍ شديدة بحثًا عن الرطوبة. # elias fe_sad # FadeToBG moment_damp
Player: فلماذا وقّعت إذًا على أنها نامت؟ تركت بلدةً كاملة تكرهها. [b]من يطلب شيئًا كهذا من إنسان؟[/b] # fe_angry # FadeToBG moment_who
Narrator: تيّار هواء بارد. الباب مفتوح منذ مدة. # player fe_surprised # elias fe_surprised # FadeToBG moment_who
Tilda: أنا أطلبه. # fe_neutral # FadeToBG moment_asked
Tilda: وقد طلبتُه. # fe_sad # instant_emotion # nods
-> END

// Mooring Lights, chapter 10: Paper Three

VAR player_name = "نورا"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR ending = "read"
VAR stays = 0
VAR pedals = 1
VAR heard_gran = 0
VAR continental = 0
VAR mirrors = 0
VAR teeth = 0
VAR sat_with_tilda = 0
VAR first = "elias"
VAR paper = "all"       // what Paper Three says: all, hers or log
VAR piano_up = 0        // the piano went up the tower
VAR chosen = "light"    // with whom the story ends: elias, ansel or light
VAR last_outfit = "of1_ferry"
VAR kissed = 0
VAR sheep = 0
VAR rabbit = 0
VAR hat = 0
VAR soup = 0         // the soup by the stone: 1 she stirred it, 2 she let it stand
VAR seat = 0

-> dressed

=== dressed ===
CMD ForceWearOutfit of2_knit
-> floor

=== floor ===
CMD FadeToBG cafe_floor
CMD PlayMusic cafe_oven
Narrator: يوم الجمعة تتناول سولتمير كلها فطورها على الأرض. يقول المعلّم إن ذلك مفيد للظهر. ثم لا يستطيع أن ينهض.
Mira: هناك أرغفة! إنها محروقة من اليسار، ولا أريد أن أسمع كلمةً عن ذلك! # fe_happy # holds bread # with player # player fe_happy
Narrator: حيث كانت النافذة شراع. كتب أحدهم عليه بأحرفٍ كبيرة: «كعك». ولم يبقَ مكانٌ لعبارة «وما إلى ذلك». # aside
Narrator: يقف كورفن في المطبخ، والماء الساخن إلى مرفقيه. هناك أربعمئة كوب. وصل إلى التسعين، وهو يرفعه إلى الضوء. # with corvin_apron # corvin holds cup # mira holds nothing # FadeToBG moment_cups # corvin fe_reads
Corvin_apron: لقد صفّيتُ شركة الميناء. استغرق ذلك عشر دقائق. كنتُ الوحيد في الاجتماع. # fe_happy # holds cup
Player: والرصيف؟ # fe_neutral
Corvin_apron: تركتُه لمن يقفون عليه. بدا لي ذلك أبسط حلّ. وقد جعلوني أغسل الصحون. # fe_neutral # holds cup # player fe_happy
Mira: هو من طلب! جاء وسأل إن كان يستطيع أن يبقى حتى يصير كل شيء نظيفًا. قلتُ له: كورفن، هذا مخبز. لن يصير نظيفًا أبدًا. # fe_happy
Corvin_apron: هذا ما كنتُ آمله. # fe_shy # player fe_happy # holds cup
{ mirrors:
    Narrator: خلف الطاولة اثنتا عشرة مرآة، بطول الأبواب. على الأرض ثمانمئة إنسان. وكلهم يناول بعضهم بعضًا الزبدة. # mira fe_happy # corvin fe_happy # player fe_happy # FadeToBG cafe_floor # aside
}
Narrator: ينظر الجميع إلى يد إلياس، ولا يريدون أن يُرى ذلك. لقد غسلها. وما زال في خطوطها بعض البياض. # without corvin mira # with elias # elias fe_shy # FadeToBG moment_butter # player fe_neutral
Player: هل تريد أن تخرج إلى هناك مرةً أخرى؟ # fe_neutral # elias fe_reads
{ first == "elias":
    Narrator: كمّه بين إصبعين من أصابعكِ. منه أخرجتِه من الميناء. ولم تنتهي من ذلك تمامًا بعد. # player fe_shy
- else:
    Narrator: يمسك لكِ أنسل الزبدة. راحتاه ملفوفتان بمنشفة مطبخ. أنتِ ربطتِها، ويرفض أن يغيّرها أحد. # player fe_shy # FadeToBG cafe_floor # with player elias ansel # ansel fe_happy
}
Elias: لا. # fe_neutral # player fe_neutral # FadeToBG moment_butter
Narrator: تنتظرين. صرتِ تعرفين كم يجب أن يُنتظر معه. رغيفين ونصف كوب. # player fe_happy
Elias: إن كان هناك أحدٌ معه فرشاة، فهو يرى المصباح. ويعرف أننا في البيت. # fe_shy # player fe_neutral
Elias: ذهبتُ وطرقتُ الباب. والآن دوره هو. # fe_happy # player fe_happy
-> emptied

=== emptied ===
CMD FadeToBG cafe_floor_table
-> five

=== five ===
CMD PlayMusic lantern_mystery
Narrator: حين يذهب الآخرون يبقى خمسةٌ منكم حول باب الفرن. إنه موضوعٌ على دلوين، وهو الطاولة الوحيدة في البلدة.
Narrator: إلياس، الذي كان أبوه مساعد القبطان. وميرا، التي لم يكن أبوها يستطيع أن يهمس. # elias fe_neutral # mira fe_happy # FadeToBG moment_iron_sheet
Narrator: وكورفن، الذي لم يكن أبوه يفتح رسائله، وأنسل، الذي كان أبوه مستعجلًا. وأنتِ. # alone # corvin fe_shy # ansel fe_reads # player fe_neutral
Ansel: يجب أن أرسل تقريرًا. كتبتُه تسع مرات. وفي كل مرةٍ يكون أبي فيه. # fe_neutral # player fe_sad
Narrator: يضع ورقةً على الحديد. كلكم تعرفونها. «أنا، هستر بيل، حارسة المنارة، نمتُ.» # ansel holds page # mira fe_reads # ansel fe_reads # player fe_reads # FadeToBG moment_confession
CMD ShowItem paper_two
Mira: احرقها! عندنا الفرن! # fe_angry # ansel fe_surprised # FadeToBG moment_iron_sheet # player fe_neutral
Ansel: إن أحرقتُها فلن تبقى ورقةٌ أبدًا. لن يبقى إلا ما يقوله الناس. والناس يقولون إنها نامت. # fe_neutral # holds page
Elias: فنحن نحتاج إلى ورقةٍ أخرى. # fe_angry # without mira
Narrator: لا يوجد ورق. لقد احترق كله. وفي النهاية يقلب أنسل الورقة نفسها. ظهرها فارغٌ منذ عشرين عامًا. # ansel fe_reads # player fe_reads # FadeToBG moment_blank
Ansel: الورقة الأولى: «السفينة كانت متعفّنة». الورقة الثانية: «الحارسة نامت». # fe_neutral # holds page
Player: الورقة الثالثة. # fe_angry
Narrator: يعطيكِ القلم. مكتوبٌ عليه «التعاونية الشمالية»، بالذهبيّ. وهو مبتلّ من يده. # aside # FadeToBG iron_pencil
Corvin_apron: قبل أن تبدئي. يمكن أن يُذكر اسم أبي. لقد عاش ذلك الاسم حياةً مريحة جدًا. # fe_happy # player fe_surprised # ansel fe_surprised # FadeToBG moment_iron_sheet
Ansel: واسم أبي أيضًا. # fe_neutral # holds page # player fe_shy # corvin fe_neutral
Mira: لكنه عزف من أجلنا! أربعة عشر عامًا! لا داعي لأن يعرف أحدٌ بالدقائق الإحدى عشرة! # fe_angry # without corvin # ansel fe_reads # player fe_neutral
Ansel: أنا أعرف بها. # fe_sad # mira fe_sad
Tilda: ضعي اسمي. «تيلدا هي من طلبت ذلك منها». لقد انتظرتُ بما يكفي. # fe_angry # alone # FadeToBG moment_radish
Narrator: إنها عند الباب، بالطبع. تأكل فجلة. # tilda fe_neutral
Narrator: تنظرين إلى الصفحة الفارغة. إن برّأتِ اسمًا، وجدتِ تحته ثلاثة أسماء أخرى. كان لهم جميعًا أولاد. والأولاد ينظرون إليكِ. # player fe_reads # FadeToBG moment_blank # ansel fe_neutral
* [FREE c10_all اكتبي كل شيء، بكل الأسماء]
    ~ paper = "all"
    Narrator: تكتبينه كما كان جونا سيفعل، بالترتيب الذي حدث به. المسامير. الألواح. الحفلة. المصباح، والإبريق. «ليلك في التاسعة.» # FadeToBG moment_iron_sheet
    Narrator: يمتدّ إلى الهامشين. وحين تقرئينه عليهم، لا أحد فيه طيّبٌ تمامًا، ولا أحد سيّئٌ فحسب. كأنهم أناسٌ التقيتِهم. # player fe_reads
    Ansel: كتبتِ أنه كان يلهث. # fe_shy # player fe_neutral
    Player: كان يلهث. أنت أخبرتني. # fe_neutral
* [FREE c10_hers اكتبي سطرًا واحدًا: كان المصباح مضاءً]
    ~ paper = "hers"
    Narrator: تكتبين: «في التاسع من نوفمبر كان المصباح مضاءً». ثم تضعين القلم. # player fe_reads # FadeToBG moment_iron_sheet
    Mira: هذا كل شيء؟ # fe_surprised # without tilda # ansel fe_surprised
    Player: هذا وحده ما لم يكن صحيحًا. والباقي لا يخصّ التعاونية. # fe_angry
    Narrator: ينظر كورفن إلى الشراع. ويقرأ أنسل السطر عدة مرات. كأنه يبحث فيه عن أبيه. ويجد الموضع الذي لا يوجد فيه. # ansel holds page # ansel fe_reads
    Ansel: شكرًا لكِ. أنا سأعرف. هذا عددٌ كافٍ من الناس. # fe_shy # holds page # player fe_neutral
* [FREE c10_log لا تكتبيه لهم. اكتبيه في السجلّ.]
    ~ paper = "log"
    Player: لم يدفعوا فلسًا واحدًا. فلماذا يحصلون عليه؟ # fe_angry # FadeToBG moment_iron_sheet
    { ending:
    - "lamp":
        Narrator: تُحضرين السجلّ من المنارة. فيه صفحة جدّتكِ، وحولها أسماء أهل البلدة الأربعمئة.
    - "shared":
        Narrator: تُحضرين السجلّ من المنارة. بين الثامن والعاشر ليس إلا حافة ورق. أما الصفحة نفسها ففي مرطبان مربّى، وعليه شريط. # FadeToBG moment_log
    - else:
        Narrator: تُحضرين السجلّ من المنارة، وصفحة جدّتكِ من حذائكِ. فتنطبق على حافتها كيدٍ في قفّاز. # FadeToBG moment_log
    }
    Narrator: تلصقين الورقة الثالثة بعد الثامن، بالطحين والماء. # player fe_shy
    Narrator: الآن على وجهها الكذبة، وعلى ظهرها، بخطّ يدكِ، كل شيء. ولا يمكن أن يُقرأ أحدهما دون أن يُرفع الآخر معه إلى الضوء.
    Tilda: هذا مكانها. ومن يريد أن يعرف فليصعد الدرج. # fe_neutral # FadeToBG moment_radish
- Narrator: ثم توقّعون. خمسة أسماء، واحدًا تحت الآخر. ومع اسم تيلدا ستة. اسمها أصغرها، وقد خرق الورق. # player fe_reads # ansel fe_shy # FadeToBG iron_signed
Narrator: يقول أنسل: «أحتاج إلى شاهد». فيُحضر أحدهم محصّل التذاكر. يكتب «هستر بيل» في الأعلى، بخطٍّ كبير يمتدّ إلى الطاولة. # without tilda mira # with purser ansel # purser fe_shy # FadeToBG iron_witness # player fe_happy
-> cushion

=== cushion ===
{ sat_with_tilda:
    Narrator: عند الخروج تدسّ تيلدا شيئًا بين ذراعيك. إنها وسادة. ليست مستديرةً تمامًا، ويُرى أنها شتمت عند كل غرزة. # without mira ansel purser # player fe_surprised # FadeToBG cafe_floor_table # with player tilda
    Tilda: للدرجة. جلستِ معي هناك تحت المطر، ولم تقولي كلمة. هذا يضرّ بالكليتين. # fe_angry # player fe_shy
    Narrator: لقد صنعت اثنتين. # player fe_happy
}
-> stone

=== stone ===
CMD FadeToBG cape_road_mason
CMD PlayMusic harbor_theme
Narrator: يوم السبت يكون الجوّ مشرقًا، بشمسٍ صغيرة باردة. عند الحجر على طريق الرأس يركع عجوزٌ على وسادة. أحضرها معه.
Narrator: يقول النحّات: «قياسي كان صحيحًا، لو تعلمين. يومها قالوا أربعة أسماء. فقلتُ: هناك خامسةٌ فقدناها. فتركتُ لها مكانًا.» # aside
Player: عشرين عامًا؟ ألم تقل شيئًا؟ # fe_surprised
Narrator: «قلتُ إنني أخطأتُ القياس.» ينفخ الغبار من حرف الهاء. «وهذا كلامٌ صعبٌ على نحّات.» # aside
{ paper:
- "hers":
    Narrator: لم تعطيه إلا ذلك السطر الواحد. وقد اتّسع له المكان، بالحرف: «كان المصباح مضاءً». # player fe_shy # aside # FadeToBG cape_road_lamp
- "log":
    Narrator: اتّسع له المكان، بالحرف. «هستر بيل، حارسة». لا شيء غير ذلك. ومن أراد أن يعرف ماذا حرست، فليسأل. # player fe_shy # aside # FadeToBG cape_road_named
- else:
    Narrator: اتّسع له المكان، بالحرف: «هستر بيل، حارسة». وتحته نقش شيئًا صغيرًا جدًا. تنحنين لتقرئيه: «و هـ. م.، عازف بيانو». # player fe_shy # aside # FadeToBG cape_road_pianist
}
Narrator: الناس يصعدون الطريق. اليوم لا يأخذ أحدٌ البوابة الخلفية. تحت ذراع كلٍّ منهم ملفوفة، ويرى أن مع الآخرين مثلها. # aside
Narrator: الموقف محرجٌ بعض الشيء. ثم يبدأ أحدهم بالضحك. وعند الظهر يكون هناك حساء. # player fe_happy # with player
Narrator: في جيب إلياس وردة. إنها الثانية والعشرون. ينظر إلى الحجر، ثم إلى أنسل، الواقف جانبًا ومعه قبّعته. # with elias ansel_hat # player fe_neutral # ansel fe_reads
Elias: أين دُفن أبوك؟ # fe_neutral # holds rose
Ansel_hat: خلف معمل الغاز. قبرٌ بسيط جدًا. رأت أمي أنه نال ما يكفي. # fe_shy # elias fe_reads # player fe_sad
Narrator: يعطيه إلياس الوردة. يعطيه إياها كما يُعطى إزميل، ومقبضه إلى الأمام. # elias holds nothing # ansel fe_surprised # FadeToBG moment_given # elias fe_reads
CMD ShowItem wooden_rose
Elias: أليافها جيدة، هذه. # fe_neutral # with player ansel_hat # ansel fe_shy # player fe_happy
Narrator: يخلع أنسل قبّعته ليجد لها مكانًا. ويحملها هكذا حتى البلدة، بكلتا يديه. # ansel fe_reads # FadeToBG moment_in_hat
Jonah: عفوًا. أحضرتُ شيئًا. إنه قصير. # fe_shy # without ansel # player fe_surprised # FadeToBG moment_forecast
{ heard_gran:
    Narrator: إنه جهاز التسجيل، في عربة يد. تعرفين هذا الشريط. «غربية، أربعة. سيصفو الجوّ قبل المساء، لمن عنده صبر.» # player fe_shy # elias fe_neutral
    Narrator: لكن الآن يصغي إليه أربعمئة إنسان، ومعهم ملفوف. تسأل: «هل وصل البريد؟»
    Narrator: يخلع محصّل التذاكر قبّعته، ويقول: «إنه في الطريق يا هستر». # without elias # with purser # purser fe_sad
- else:
    Narrator: إنه جهاز التسجيل، في عربة يد. ينظر إليكِ. على الغطاء اسمكِ. تقولين: «الآن». # player fe_neutral
    Narrator: تقول جدّتكِ: «هنا منارة سولتمير. غربية، أربعة. سيصفو الجوّ قبل المساء، لمن عنده صبر.» وخلفها إبريق. تعرفينه أينما كان. # player fe_shy
}
Narrator: ويصفو الجوّ فعلًا. يُرى البحر لأميال. ولا أحد هناك. # player fe_sad
-> noon

=== noon ===
CMD FadeToBG {paper == "hers":cape_road_soup_lamp|cape_road_soup}
-> ladle

=== ladle ===
Narrator: الحساء في طستٍ فوق نار النحّات. حساء ملفوف.
Narrator: تعطيكِ السيدة فروست العجوز المغرفة، وتقول: «لا بدّ أن يفعلها أحد. وأنا في كل يدٍ لي عكّاز.» # with player frost_scarf # player fe_surprised # player holds spoon
* [FREE c10_stir حرّكي الحساء]
    ~ soup = 1
    Narrator: تحرّكين، وتفكّرين في أشياء كثيرة. بعد مدةٍ تنبعث رائحة. وخلفكِ يبدأ أربعمئة إنسان بالحديث عن الطقس. # frost fe_happy # player fe_reads
* [FREE c10_stand دعيه وشأنه]
    ~ soup = 2
    Narrator: تقفين هناك، والمغرفة في يدكِ، ولا تفعلين شيئًا. ذلك أصعب ممّا يُظنّ. تقول السيدة فروست: «هكذا بالضبط. معظم الناس لا يحسنون ذلك.» # player fe_shy # frost fe_happy
- -> last_night

=== last_night ===
CMD FadeToBG cottage_floor
CMD PlayMusic cottage_clock
Narrator: المركب يأتي غدًا. مع القبطان فحم، وبريد، وشيءٌ كبير على السطح. وحين يسأله جونا ما هو، يضحك فقط. # FadeToBG moment_savings # mira fe_happy
Narrator: وهناك رسالةٌ من شركة التأجير أيضًا. تريد البيانو، أو أربعين جنيهًا. # player fe_surprised
Ansel: لقد دفعتُها. كانت عندي مدّخرات. كانت لأخت. # fe_shy # player fe_sad
Mira: اشتريتَ لي [b]بيانو؟[/b] # fe_surprised
Ansel: سيكون عليكِ أن تتقاسميه مع الثلاث الأخريات. # fe_happy # mira fe_surprised # player fe_happy
Elias: وأين سيقف إذًا؟ # fe_neutral # without mira
Narrator: تفكّرون جميعًا. لا أبواب للورشة، ولا نافذة للمقهى. وسقف آل لايل يُدخل القمر. # mira fe_reads # ansel fe_reads # elias fe_reads
Narrator: ثم ترفعون أبصاركم، واحدًا بعد الآخر، إلى فوق. # player fe_surprised # ansel fe_surprised # elias fe_surprised # FadeToBG moment_upward
Elias: لا. # fe_angry # player fe_happy # ansel fe_happy
Tilda: مئة واثنتا عشرة درجة. # fe_neutral # without ansel # elias fe_angry # FadeToBG moment_savings
Elias: إنه دائريّ. إنه درجٌ [b]دائريّ.[/b] # fe_angry # player fe_happy
Corvin_apron: أعتقد أن هنا سيدًا يحمل. # fe_happy # without tilda # elias fe_angry # player fe_happy
* [FREE c10_supper دعوا ذلك الآن، وتعشّوا]
    -> supper
* [PRICE_TIER 3 ID c10_piano «أحضروا الجميع.»]
    ~ piano_up = 1
    ~ elias += 1
    ~ ansel += 1
    -> up

=== supper ===
CMD PlayMusic lilacs_at_nine
Narrator: فتتعشّون إذًا. عشاءٌ أخير مع حساء، على الأرض. مع كل واحدٍ وسادة، وكل واحدٍ يعطيها لتيلدا. # elias fe_reads
Narrator: تجلس على سبع وسائد، كأميرة، وهي غاضبة جدًا. # aside # FadeToBG moment_cushions
{ continental == 0:
    Narrator: يدندن أنسل وهو يغسل الصحون. إنه اللحن البطيء الذي كان أبوه يدندنه وهو يحلق ذقنه. يصعد، ويتوقف. # without tilda # FadeToBG moment_sings # ansel fe_neutral # corvin fe_happy
    Corvin_apron: أتعرف أن له بقيّة؟ # fe_happy # without elias # ansel fe_surprised # player fe_surprised
    Ansel: لا. كان يصل دائمًا إلى ذقنه. # fe_shy # without elias tilda # corvin fe_surprised
    Corvin_apron: رقصت أمي عليه. كانوا يعزفونه في الآخر، في الكونتيننتال. معناه أنهم يريدونك أن تذهب إلى النوم. # fe_shy # ansel fe_surprised # player fe_surprised
    CMD PlayMusic lilacs_answered
    Narrator: ويغنّيه كورفن، بصوتٍ رفيع صحيح، لصحن حساء. ينزل ثماني نغمات، ثم يكون في البيت. # player fe_shy # corvin fe_neutral # ansel fe_neutral
    Narrator: ترك أنسل الصنبور مفتوحًا. ولا يغلقه لوقتٍ طويل. # ansel fe_shy # aside # FadeToBG cottage_tap
    Ansel: كل صباح. كان يقول لنا إنه أنهى عمله. # fe_shy # player fe_sad # FadeToBG moment_sings
- else:
    Narrator: يدندن أنسل وهو يغسل الصحون. إنه اللحن البطيء. صار يدندنه حتى آخره، كل مرة. وميرا تغنّي الصوت الثاني، أعلى قليلًا مما يجب. # without tilda elias # ansel fe_happy # mira fe_happy # player fe_happy # with player ansel mira # FadeToBG cottage_floor
}
Narrator: في العاشرة إلا عشرًا تسكتون جميعًا، دون أن يقول أحدٌ ذلك. تضعين الإبريق على النار. طويلة، طويلة، قصيرة. ها هو. # without mira corvin # player fe_surprised # ansel fe_surprised # with elias # elias fe_surprised # FadeToBG moment_savings
Elias: في موعده. # fe_shy # player fe_happy # ansel fe_neutral
Narrator: يقولها للنافذة، بصوتٍ خافت. ثم يسأل إن كان قد بقي حساء. # elias fe_shy
-> sunday_best

=== up ===
CMD FadeToBG hill_unlit
Narrator: يأتون بالحبال. ويأتون بالألواح، والزبدة، والنصائح. وأحضر محصّل التذاكر آلة السُّدس. # with player # player fe_surprised
Narrator: يقول الجزّار: «لن يدخل». ويقول المعلّم: «سيدخل، لكنه لن يخرج أبدًا». وهذا يحسم الأمر.
Elias: حسنًا. فكّوا القوائم. فكّوا الغطاء. أنسل، أنت في المقدّمة، تعدّ. والباقون يفعلون ما أقول، ولا أحد يكون ظريفًا! # fe_angry # player fe_surprised
CMD PlayMusic kettles
Narrator: لم تسمعيه يصيح قط. صوته جميل لذلك. لا بدّ أنه كان يدّخره. # player fe_shy
CMD FadeToBG moment_pushed
Narrator: ثمانية رجالٍ في الأسفل، وستة في الأعلى، وفي الوسط بيانو، واقفٌ كمن يوصلونه إلى بيته. وعند كل درجةٍ يقول شيئًا.
Ansel: أربع عشرة! # fe_neutral # with player # player fe_surprised
Narrator: عند الثلاثين يقع القسّ في شيء. ليس واضحًا ما هو. يصيح من الأسفل أن يُكملوا من دونه. # player fe_happy
Ansel: ثمانٍ وخمسون! تسع وخمسون! # fe_surprised
Narrator: يتوقف الجميع. تسعة عشر إنسانًا وبيانو معلّقون في منارة، ويفكّرون في الشيء نفسه. # player fe_surprised # ansel fe_surprised # FadeToBG tower_piano
Elias: لحظة. # fe_neutral
Narrator: ينحشر من تحت المفاتيح ويمرّ. يركع، ويُخرج من حزامه مطرقةً وأربعة مسامير. دقّ، دقّ. يقف عليها. يقفز. # elias fe_reads
Elias: لم يكن ينقصها غير أربعة مسامير. # fe_shy # player fe_happy # ansel fe_happy # FadeToBG tower_stairs # with player ansel
Tilda: إنها مخلخلة منذ الحرب! كنتُ [b]أحبّها[/b] مخلخلة! كيف سأعرف الآن من القادم؟ # fe_angry # without ansel # player fe_surprised # elias fe_surprised
Player: سيكون عليهم أن يقولوا مرحبًا. # fe_happy
CMD FadeToBG lantern_piano_dark
CMD PlayMusic lilacs_answered
Narrator: عند المئة والثانية عشرة لا تشعرين بذراعيكِ. لكنه واقفٌ بجانب المصباح، على قائمته من خشب الجوز، وبقي متّسعٌ لمقعد. # aside
Narrator: ينظر الجميع إلى أنسل. فيهزّ رأسه. ما زالت يداه مسلوختين من المجدافين. # ansel fe_shy # with player ansel
Ansel: على السيد آردن أن يبدأ. # fe_shy # FadeToBG moment_notes
Elias: أنا لا أعزف. أنا أحمل. # fe_neutral
Ansel: إنها ثلاث نغماتٍ فقط. سأريك أيّها. # fe_happy # player fe_happy # elias fe_surprised
Narrator: يمسح إلياس إصبعه ببنطاله. يضعه على المفتاح كما يضعه على شفرة. طويلة، يعزف. طويلة. # elias fe_reads
Narrator: تنظرين إلى الساعة. إنها العاشرة إلا عشرًا. لم يخطّط أحدٌ لذلك. # player fe_surprised
Narrator: قصيرة، يعزف إلياس آردن. وفي الخارج، على الماء الأسود، كأنه كان ينتظر أن يسأله أحد، يجيب الضوء. # ansel fe_surprised # elias fe_surprised # FadeToBG piano_signal
{ continental:
    Narrator: ثم يجلس أنسل رغم كل شيء. يعزف اللحن البطيء بإصبعين، وينزل نغماته الثماني، ولا أحد يريد أن يذهب إلى النوم. # ansel fe_happy # player fe_shy # FadeToBG moment_notes # elias fe_happy
- else:
    Narrator: ثم يجلس أنسل رغم كل شيء، ويعزف بإصبعين ما كان أبوه يدندنه. لا يعرف نهايته. لكن من الدرج يدندنها أحدهم. # player fe_surprised # ansel fe_surprised # FadeToBG moment_notes
    Narrator: إنها السيدة لايل العجوز. حملوها في سلّة سمك. تقول: «كانوا يعزفونه في الآخر، في الكونتيننتال. معناه: إلى النوم.» لا يذهب أحدٌ إلى النوم. # elias fe_surprised # ansel fe_shy # player fe_happy
}
-> sunday_best

=== sunday_best ===
CMD FadeToBG cottage_floor_day
CMD PlayMusic cottage_clock
Narrator: يوم الأحد تدخل الشمس مطبخكِ، وتنظر إلى ما ترتدين. المركب يصل قبل الظهر. # with player # player fe_reads
CMD OpenCloset memorial of1_ferry last_outfit
-> on_the_way

=== on_the_way ===
{ soup:
    CMD FadeToBG {paper == "hers":cape_road_day_lamp|cape_road_day}
    Narrator: الجميع نازلون على الطريق هذا الصباح. بعضهم أحضر ملفوفةً مرةً أخرى. تحسّبًا. # with player # player fe_happy
    { soup == 1:
        Narrator: يقول الجزّار وهو يمرّ بكِ: «كان حساءً طيّبًا. ولا نحبّ أن نتكلم عنه.» # player fe_surprised
    - else:
        Narrator: تسألكِ زوجة الجزّار عن الوصفة. تقولين إنكِ لم تفعلي شيئًا. فتكتب ذلك. # player fe_happy
    }
    { hat == 1:
        Narrator: البنت الصغيرة تضع قبّعة كورفن. تصل إلى ذقنها. تقول من داخلها: «إنها إعارةٌ فقط. إلى أن أكبر على قياسها.» # player fe_happy # FadeToBG moment_lent
    }
    { hat == 2:
        Narrator: قبّعة البنت الصغيرة في المقبرة، فوق الملفوف. تقول البنت: «كانت السيدة تضطرّ دائمًا إلى الخروج في المطر. أنا أعيرها إياها فقط.» # aside
    }
    { sheep == 1:
        Narrator: تمشي بجانبكِ نعجة. كنتِ تنوين أن ترحلي يوم الاثنين. وها هي الاثنين جاءت معكِ لترى المركب. # player fe_reads
    }
    { sheep == 2:
        Narrator: أمام الجميع تمشي نعجة، مرفوعة الذقن. يترك لها الناس مسافة. فالدوقة لا يُزاحمها أحد. # player fe_happy
    }
}
-> plank

=== plank ===
{ seat == 2:
    Narrator: عند البوابة يجلس العجوزان على لوحٍ مليءٍ بالأسماء. يقول أحدهما: «إنه لوح جيد». ويقول الآخر: «كان مقعدًا جيدًا». # aside # FadeToBG quay_waving
}
-> sunday

=== sunday ===
CMD FadeToBG quay_waving
CMD PlayMusic harbor_theme
Narrator: يوم الأحد تكون البلدة كلها على الرصيف، وهذه المرة تلوّح.
CMD FadeToBG moment_downhill
{ pedals == 2:
    Narrator: تنزل ميرا التلّ على درّاجةٍ حمراء، وقدماها مرفوعتان عن الدوّاستين، وهي تقرع الجرس. يقفز الناس جانبًا. تنتظر هذا منذ كانت في السابعة.
- else:
    Narrator: تنزل ميرا التلّ على درّاجةٍ حمراء بدوّاسةٍ واحدة. تدور نصف دورة، ثم ترتاح. تقول إنها طريقةٌ في التنقّل تدعو إلى التأمّل.
}
CMD FadeToBG quay_waving
Narrator: على العبّارة فحم. وعليها بريد. وعلى السطح، تحت غطاءٍ من القماش، يعلو حتى برج القيادة شيءٌ له أرجلٌ كثيرة جدًا. # aside
Ansel: أجريتُ مكالمة. أرجو ألّا يمانع أحد. كانوا سيرمونها. # fe_shy # with player # player fe_surprised
CMD FadeToBG quay_plush
Narrator: يُرفع الغطاء. إنها كراسٍ. أربعمئة واثنا عشر كرسيًّا، بالأبيض والذهبيّ، ومخملٍ أحمر، وعلى كل ظهرٍ حرف كافٍ مزخرف. # FadeToBG quay_plush # aside
Mira: ما هذه الكاف؟ # fe_surprised # with player ansel # player fe_surprised # FadeToBG quay_chairs
Ansel: الكونتيننتال يغلق قاعة الرقص. # fe_neutral
Narrator: يلزم وقتٌ لينتشر ذلك. ترينه ينتقل من وجهٍ إلى وجه على الرصيف. هذا ما كان ينظر إليه، أربع أمسياتٍ في الأسبوع. كل تلك الظهور. # ansel fe_shy # mira fe_surprised # player fe_sad
Narrator: السيدة فروست العجوز أول من يجلس. هناك، عند الحافة، وعكّازاها على ركبتيها، كملكةٍ في سباق زوارق. # without mira # with frost # FadeToBG moment_regatta
Frost: حسنًا. كان سيسرّه أن يرى من يجلس فيها. # fe_happy # player fe_shy # ansel fe_happy
Narrator: ستغادر العبّارة بعد ساعة. يطوف محصّل التذاكر بقائمته. يتوقف أمام أنسل، ويسعل. # without frost mira # with purser ansel # purser holds list # ansel fe_neutral # FadeToBG quay_chairs
Purser: ليس معك تذكرة للعودة يا سيدي. # fe_neutral # holds list # player fe_sad
Ansel: لا. رميتُها حين وصلت. كان عندي دوار بحر. ظننتُ أنني لن أحتاج إليها أبدًا. # fe_shy
Narrator: يقلّب محصّل التذاكر أوراقه. يبلّل قلمه. # purser fe_reads
Purser: عندي هنا واحدةٌ لم تُستعمل. إنها باسم بيانو. # fe_shy # holds ticket # ansel fe_surprised # player fe_happy # FadeToBG moment_ticket
Ansel: يجب أن أقدّم استقالتي. وهناك النبتة. وعلى أحدٍ أن يخبر أمي لماذا كانت القمصان. # fe_neutral # player fe_sad
Narrator: هناك ساعةٌ إذًا. وفجأةً صار عند الناس كلهم عملٌ كثير مع الكراسي، في الطرف الآخر من الرصيف. ويفعلونه على نحوٍ ملحوظ جدًا. # player fe_shy # FadeToBG quay_chairs # aside
Elias: عندي شيءٌ لكِ. في الورشة. لن يطول الأمر. # fe_shy # without purser # player fe_surprised # FadeToBG quay_chairs # with player elias ansel
Ansel: أردتُ أن أسأل إن كنتِ تمشين معي حتى سلّم العبّارة. إنها أربعون خطوة. # fe_shy # player fe_surprised
Narrator: وفي الأعلى، على الرأس، مصباحٌ لم يُمسح غباره اليوم. # FadeToBG lighthouse_day # aside
* { elias >= 3 } [FREE c10_elias اذهبي مع إلياس]
    ~ chosen = "elias"
    -> with_elias
* { ansel >= 2 } [FREE c10_ansel اذهبي مع أنسل]
    ~ chosen = "ansel"
    -> with_ansel
* [FREE c10_light اصعدي إلى المصباح]
    ~ chosen = "light"
    -> with_light

=== with_elias ===
CMD FadeToBG boathouse_covered
CMD PlayMusic boathouse_plane
Narrator: ما زالت الورشة بلا أبواب. على طاولة العمل شيءٌ تحت قماش شراع. يقف أمامه، ثم بجانبه، ثم أمامه من جديد. # with player elias # elias fe_shy
Elias: بدأتُ يوم الجمعة. كان قد بقي عندي بعض الخشب. أحرقوا كل شيء، لكن أحدًا لم يلمس هذا. # fe_neutral # player fe_happy
CMD FadeToBG moment_unveiled
Narrator: يسحب القماش.
Narrator: إنه كرسيّ. بسيطٌ تمامًا. من الأرز، وقليلٍ من السنديان، وذراعاه بارتفاع ذراعيكِ بالضبط. لا تسألين متى قاسهما.
CMD FadeToBG moment_cedar
Player: على الرصيف أربعمئة كرسيّ. # fe_happy # with elias # elias fe_shy # FadeToBG moment_cedar
Elias: أعرف. كنتُ قد ألصقتُ الغراء. # fe_neutral # player fe_surprised
Narrator: تدورين حوله. تمرّرين إصبعكِ على الوصلات. تبحثين عن الموضع الذي ينقصه شيء. دائمًا هناك شيءٌ ناقص. # aside # FadeToBG boathouse_chair
Player: أين الدوّاسة الأخرى؟ # fe_happy # FadeToBG moment_cedar # elias fe_neutral
Elias: لا توجد. # fe_shy # player fe_surprised
Elias: لقد انتهى. # fe_neutral # player fe_surprised
Narrator: شحب وجهه. تفكّرين في درّاجةٍ حمراء ظلّت معلّقةً في العوارض عشرين عامًا، كي لا يضطرّ إلى أخذها إلى أحد. # elias fe_surprised # player fe_shy
Player: لقد أنهيتَ شيئًا. # fe_shy
Elias: لم يعجبني ذلك. إنه فظيع. تضعين آخر طبقة طلاء، وتقفين هكذا. ثم يكون عليكِ أن تذهبي وتعطيه لأحد. # fe_angry # player fe_happy
Narrator: تجلسين فيه. لا يصرّ. وجهه إلى حيث كانت الأبواب، وإلى الميناء، وإلى النور على الرأس. # FadeToBG moment_seated
{ teeth == 0:
    Narrator: تدسّين يدكِ في جيبكِ. ما زال معكِ. تضعين حجر الداما الأسود على ذراع الكرسيّ، وتقولين: «قلتَ إنك ستأتي لتأخذه». # FadeToBG moment_kept
    Elias: أنا هنا. # fe_happy # player fe_shy # FadeToBG moment_seated
}
CMD FadeToBG moment_chair
Narrator: يركع ليفحص القائمة الخلفية اليسرى. لا عيب في القائمة الخلفية اليسرى. فتأخذين وجهه بين يديكِ. إنه مليء بالنشارة.
Narrator: قبلةٌ طويلة، ومتقنة. وفي مكانٍ ما من وسطها تطلق العبّارة صفّارتها.
CMD FadeToBG moment_cedar
Elias: يمكنني أن أصنع واحدًا آخر. ليصيرا اثنين. # fe_happy # player fe_shy
Player: وهل ستنهيه؟ # fe_happy
Elias: سآخذ وقتي. # fe_shy
-> one_ear

=== with_ansel ===
CMD PlayMusic warm_evening
Narrator: أربعون خطوة. يمشيها ببطء. في يده الحقيبة. وفي الأخرى وردةٌ خشبية، ولا شيء فارغٌ لكِ. # ansel holds rose # ansel fe_shy # FadeToBG quay_chairs # with player ansel # player fe_happy
Narrator: عند العشرين يتوقف، ويضع الحقيبة. # FadeToBG moment_forty
Ansel: سأغيب ثلاثة أسابيع. ربما أربعة. أعددتُ قائمةً بما أودّ أن أقوله. لها خانات. # fe_neutral # holds rose # player fe_happy # FadeToBG moment_forty
Player: أفيها خانةٌ للآذان؟ # fe_happy # ansel holds rose
Ansel: فيها خانةٌ لأذنيكِ. # fe_shy # holds rose # player fe_shy
Narrator: يبحث عن القائمة. يفتّش جيوبه كلها. إنها في سترة السهرة، وسترة السهرة معلّقةٌ على المشجب في مطبخكِ. # ansel fe_surprised
Player: لقد نسيتَ سترة أبيك. # fe_surprised
Ansel: نعم. رأيتُ أن ذلك أضمن. لا بدّ للمرء أن يعود من أجل سترة. # fe_shy # holds rose # player fe_happy
Narrator: بدأ محصّل التذاكر يعدّ الركّاب. هناك راكبٌ واحد. يعدّه ببطءٍ شديد. # FadeToBG quay_chairs # with purser # purser holds list # purser fe_reads
Player: قلها من دون القائمة. # fe_neutral # without purser # FadeToBG moment_forty
Narrator: ترينه خائفًا. يطوي يديه. ثم يفكّهما. في وسط كلٍّ منهما جلدٌ خشن جديد، ويبدو فخورًا به. # ansel fe_reads # ansel holds nothing
Ansel: كنتُ أترك دائمًا فراغًا على المقعد. ظننتُها عادة. أودّ أن يكون لكِ أنتِ. # fe_shy # player fe_shy
CMD FadeToBG moment_gangway
Narrator: تقبّلينه على سلّم العبّارة. إلياس آردن يمسك السلّم. يمسكه مستقيمًا جدًا، وينظر إلى السماء.
CMD FadeToBG moment_forty
Purser: المركب يا سيدي. لا نريد أن نستعجلك. المسألة مسألة مدٍّ فقط. # fe_neutral # holds list # with player ansel # player fe_shy # ansel fe_happy
Ansel: في العاشرة إلا عشرًا سأتّصل. إن لم يكن ذلك متأخرًا عليكِ. # fe_happy # player fe_shy
Player: سأكون مستيقظة. أنا الحارسة. # fe_happy
Narrator: يصعد إلى العبّارة. يقف عند المؤخّرة، ومعه الوردة، وينظر إليكِ. ولا تظنّين أنه سيرمش حتى البرّ الرئيسي. # FadeToBG quay_chairs # aside
-> one_ear

=== with_light ===
CMD FadeToBG lighthouse_ferry
CMD PlayMusic warm_evening
Player: أودّ ذلك. معكما كليكما. لكن عليّ أن أعتني بالمصباح. # fe_shy # with elias ansel # elias fe_neutral # ansel fe_shy
Narrator: يومئان، كلاهما. إنه جوابٌ يفهمانه. وخلف ظهركِ تسمعين إلياس يسأل أنسل إن كان يريد مساعدةً في الحقيبة. # elias fe_happy # ansel fe_neutral
Narrator: أنتِ في هذه البلدة منذ عشرة أيام. كذبتِ من أجلها، وأحرقتِ أثاثكِ من أجلها. ولم تكن لكِ ساعةٌ واحدة وحدكِ. # without elias ansel # player fe_neutral
Narrator: على عتبة المنارة تجويفان. تجلسين في تجويفكِ. # player fe_neutral
Narrator: من هنا ترين العبّارة تبتعد. عند المؤخّرة يقف رجل، ومعه شيءٌ صغير شاحب. وآخر يُفلت السلّم، ويرفع يده. # aside
Tilda: كان يمكنكِ أن تأخذي أيًّا منهما. # fe_happy # player fe_surprised # FadeToBG moment_noon
Player: ما زال يمكنني. لن تنتهي صلاحيتهما. # fe_happy
Narrator: تنخر ضاحكة. تجلس بجانبكِ. معها برتقالة. تقشّرها قطعةً واحدة، كما تفعل كل شيء، وتعطيكِ النصف الأكبر. # tilda holds orange # tilda fe_reads
Tilda: كانت مثلكِ. ثلاثة طلبوا يدها. كانت تقول: «عُد حين يطلع الضوء». # fe_neutral # holds orange
Player: وهل كانوا يعودون؟ # fe_happy
Tilda: هذه منارة يا بنت. كان الضوء طالعًا دائمًا. # fe_happy # holds orange # player fe_happy
Narrator: البرتقالة باردة وشديدة الحلاوة. لا تتكلم أيّ منكما. معظم الناس لا يحسنون ذلك.
-> one_ear

=== one_ear ===
{ rabbit:
    { piano_up:
        CMD FadeToBG lantern_piano_dark
    - else:
        CMD FadeToBG lantern_dark
    }
    Narrator: قبل أن يحلّ الظلام تصعدين الدرج وأنتِ تحملين أحدهم داخل معطفكِ. رماديٌّ، وله أذنٌ واحدة. تُجلسينه قرب الزجاج. # with player # player holds rabbit # player fe_reads
    Narrator: أخرجتِه مرةً ليرى الضوء. استغرق ذلك عشرين عامًا. ولم يرمش.
    Player: انظر الآن. # fe_shy # holds rabbit
}
-> night

=== night ===
CMD FadeToBG {piano_up:moment_windows|moment_windows}
CMD PlayMusic lantern_room
Narrator: عند الغروب أدرتِ المفتاح الكهربائي. في سولتمير صارت النوافذ ذهبًا، واحدةً بعد الأخرى، وفي كلٍّ منها ظهر كرسيّ، عليه كافٌ مزخرفة. # player fe_happy # aside # FadeToBG moment_windows
Narrator: يرنّ الهاتف. يقول جونا: «إذاعة الميناء. يجب أن أضعكِ على الخرائط. إنه نموذج. منارة سولتمير، ثابتة ومضاءة. اسم الحارس؟» # player holds receiver # player fe_surprised # FadeToBG moment_keeper
Player: ولماذا يحتاجون إلى اسم؟ # fe_neutral # holds receiver
Narrator: يقول جونا: «تحسّبًا». # player fe_happy
Player: اسمي {player_name} بيل. # fe_happy # holds receiver
Narrator: تسمعين القلم. يكتبه بخطٍّ كبير.
{ stays:
    { kissed:
        Narrator: قلتِ له مرةً، هنا فوق، إنها «لا» للعبّارة. لم تكوني تعرفين يومها لكم من الأشياء ستقولين «نعم». # player fe_shy
    - else:
        Narrator: قلتِ لأحدهم مرةً، هنا فوق، إنكِ تفضّلين أن تُبقي النور مضاءً. لم تكوني تعرفين يومها كم يزن. # player fe_shy # FadeToBG lantern_room_town # aside
    }
- else:
    Narrator: كنتِ تريدين أن تعودي قبل يوم الاثنين. ما زالت في محفظتكِ ورقةٌ بالرصاص. «لعبّارة العودة، إن كان لا بدّ.» # player fe_shy
}
Narrator: يرنّ من جديد. إنه صوت يوم الأحد، وهذه المرة هو الأحد فعلًا. تقول أمكِ: «أتّصل من أجل الطقس فقط». # FadeToBG moment_keeper # player fe_happy
Player: إنه جافّ يا أمي. إنه النوع الرابع. # fe_happy # holds receiver
Narrator: تقول أمكِ: «لن آتي». # player fe_sad # player holds receiver
Player: لا. # fe_neutral # holds receiver
Narrator: «أسأل فقط ماذا يلبس من يأتي.» # player fe_happy
Narrator: تخبرينها. وتخبرينها عن حساء البازلاء. وحين تغلق الخطّ تبقين ممسكةً بالسمّاعة قليلًا. إنها دافئة من حيث كانت الأذن. # player fe_shy
{ chosen:
- "elias":
    Narrator: أحدهم يصعد الدرج، ومعه حساء، وهو يصفّر لحنًا فيه ليلك. يقف خلف كرسيّكِ. إنه الوحيد في البلدة بلا كاف. # elias fe_happy # player fe_shy # player holds nothing # FadeToBG moment_upwards
- "ansel":
    Narrator: يرنّ مرةً ثالثة. إنها العاشرة إلا إحدى عشرة دقيقة. يقول صوت: «أعرف أنني مبكر. أودّ أن أسمعها معكِ.» وخلفه تُسقى نبتة. # player fe_happy
    Narrator: صعد إلياس بالحساء. ينظر إلى وجهكِ، فيخلع قبّعته للهاتف، ويقول له مساء الخير. # with elias # elias fe_happy # FadeToBG moment_radio
- else:
    Narrator: أحدهم يصعد الدرج. إنه إلياس، ومعه حساء، فقد كان مارًّا. وخلفه تيلدا، بسبب الحساء. تُفسحين لهما مكانًا. # with elias tilda # elias fe_happy # player fe_happy # player holds nothing # FadeToBG moment_radio
}
Narrator: يضع إلياس الصحون على الأرض، بجانب المصباح. تعدّينها. هناك واحدٌ زائد. # player holds nothing # player fe_reads # elias fe_sad # FadeToBG moment_third
Narrator: لا يقول أحدٌ شيئًا عن ذلك. # player fe_sad
CMD PanToBG {piano_up:piano_signal|sea_signal}
Narrator: العاشرة إلا عشرًا.
Narrator: طويلة.
Narrator: طويلة.
Narrator: ثم، بعد لحظة، كأنه اضطرّ إلى أن يبتلع ريقه: قصيرة.
{ piano_up:
    Narrator: يمدّ إلياس إصبعًا، دون أن ينظر، ويعزفها ردًّا. طويلتان وقصيرة. للبيانو إطلالةٌ ممتازة من هنا. # with elias # elias fe_shy
}
Elias: ها هو. # fe_happy # instant_emotion # player fe_shy
Narrator: تضعين السجلّ على ركبتيكِ. لقد بريتِ القلم. الحارسة توقّع على ليلتها، وإلا فهي لم تحدث. # alone # FadeToBG moment_bowls
Narrator: «17 نوفمبر. أُشعل المصباح عند الغروب. ريحٌ غربية، أربعة. كراسٍ.»
Narrator: تفكّرين. يدور الشعاع، فوق السطوح، فوق الحجر، إلى حيث لا يعود ملككِ. # player fe_neutral
Narrator: تكتبين: «كلهم في البيت إلا واحدًا. الإبريق على النار.» # player fe_happy # aside # FadeToBG lantern_entry
-> END

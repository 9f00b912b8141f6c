// Mooring Lights, chapter 8: Eleven Minutes

VAR player_name = "نورا"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR saved_coal = 0
VAR saw_wreck = 0
VAR keepsake = "photograph"
VAR teller = "late"     // who told Elias about the survey: you, ansel, or nobody until he read it (late)
VAR teeth = 0           // she rowed out to the Teeth with Elias
VAR sea_outfit = "of5_oilskin"
VAR gift = 0
VAR home = 0         // how she got the cottage ready for the two men: 1 three plates, 2 dry socks

-> dressed

=== dressed ===
CMD ForceWearOutfit of2_knit
-> thursday

=== thursday ===
CMD FadeToBG cottage_eggs
CMD PlayMusic cottage_clock
Narrator: لا شيء يوقظكِ. وهذا ما يوقظكِ. لقد سكنت الريح. # with player # player fe_surprised
Narrator: في المطبخ يجلس أنسل على الأريكة الخشبية، بمعطفه. الحقيبة جاهزة، وقبّعته فوقها. ولا مركب قبل يوم الأحد. # with ansel # FadeToBG moment_eggs # ansel fe_reads # player fe_neutral
Player: هل نمت؟ # fe_sad
Ansel: أحاول أن أعرف كم تطول إحدى عشرة دقيقة. سلقتُ بيضة. ثم سلقتُ أخرى. # fe_neutral # player fe_sad
Narrator: على الطاولة ثلاث بيضات، في صفّ. لم تُمسّ أيّ منها. # ansel fe_reads # player fe_reads
Ansel: يمكن رفع لوحين في هذا الوقت. قستُ ذلك بالساعة، على أرض بيتكِ. وقد أعدتُهما. # fe_reads # player fe_shy
Player: أنسل. كنتَ في التاسعة. # fe_shy
Ansel: توسّلتُ إليه أن يأتي. قلتُ إنني لن أعزف بعدها أبدًا إن فاته الجزء البطيء. # fe_sad # player fe_sad
Narrator: تصبّين له الشاي. فيشكركِ. ويظلّ ممسكًا بالكوب بعد أن تضعي الإبريق، كمن ينتظر أن يقال له ما فائدته. # ansel holds cup # FadeToBG moment_poured # ansel fe_reads
Narrator: ثم ترفعان رأسيكما. أحدهم يصعد الدرب. وهو يصفّر لحنًا فيه ليلك. # player fe_surprised # ansel fe_surprised
Player: إنه الخميس. يوم المزاريب. # fe_neutral # ansel fe_surprised
Ansel: لقد أعطاني يده. وصنع لي قائمة البيانو. # fe_shy # holds cup # player fe_neutral
Narrator: البوابة. يرفعها دائمًا قليلًا، كي لا تحتكّ بالأرض.
CMD TimerStart 12 3
Ansel: يجب أن يعرف. أليس كذلك؟ # fe_sad # holds cup # player fe_reads
* [FREE c8_you اخرجي، وأخبريه بنفسكِ]
    ~ teller = "you"
    -> path
* [FREE c8_ansel «نعم. منك. وسأبقى.»]
    ~ teller = "ansel"
    -> damper
* [FREE c8_late «ليس قبل الفطور.»]
    ~ teller = "late"
    -> breakfast

=== path ===
CMD FadeToBG lighthouse_day
Narrator: تغلقين الباب خلفكِ. الهدوء شديدٌ حتى إنكِ تسمعين النعاج تمضغ. # with player # player fe_neutral
Elias: صباح الخير. هل وجد الصمّام؟ # fe_happy # player fe_reads
Player: امشِ معي. إلى الحجر فقط. # fe_neutral
Narrator: يكفّ عن التصفير. يضع السلّم من يده. يمدّده في العشب بالطول، كي لا يتعثّر به أحد. # elias fe_surprised # aside # FadeToBG lighthouse_laid
Narrator: تخبرينه عند الحجر. كنتِ قد فكّرتِ كيف تقولينها. وفي النهاية تقولينها بالترتيب الذي حدثت به، كما كان جونا سيفعل. # FadeToBG cape_road_still # with player elias # player fe_neutral # elias fe_surprised
Elias: إحدى عشرة. # fe_surprised # player fe_sad
Player: نعم. # fe_sad
Elias: هيكلٌ كهذا يحتاج إلى يوم. يجب أن تُرفع الألواح. كان سيرى الصنوبر فورًا. إنه أصفر. # fe_angry # player fe_reads
Narrator: ينظر إلى الورود. لقد أوقعت الريح واحدة. ولا يقيمها. # elias fe_reads # FadeToBG cape_road_blown
Elias: ثم عزف لنا البيانو. # fe_angry # player fe_sad # FadeToBG cape_road_still # with player
Player: أربعة عشر عامًا. # fe_neutral
Elias: كنتُ قد أوشكتُ أن أنهيه. الامتنان. أنجزتُ آخر جزءٍ منه ليلة أمس. # fe_sad # player fe_shy
Narrator: ثم يحمل السلّم. يدخل مطبخكِ، مارًّا بأنسل، ويركع عند الموقد، ويريه الصمّام. مفتوح. مغلق. نصف. # FadeToBG moment_damper # ansel fe_shy # player fe_neutral
Elias: هكذا. وإلا دخّن. # fe_neutral
Ansel: شكرًا لك. # fe_shy
Narrator: يصلح المزاريب كلها. ويتقنها. ثم يذهب إلى بيته، من دون سلّمه. # FadeToBG lighthouse_laid # aside
-> plane

=== damper ===
Narrator: تبقين. تقفين وظهركِ إلى المغسلة. إنها الشيء الوحيد في الغرفة المثبّت بالجدار. # FadeToBG cottage_eggs # with player ansel
Elias: نسيتَ الصمّام. شممتُ ذلك من البوابة. تعال، سأريك. # fe_happy # player fe_reads # ansel fe_neutral
Ansel: سيد آردن. يجب أن أقرأ لك شيئًا. إنها ثلاثة أسطر. # fe_neutral # holds diary # elias fe_neutral
Narrator: يقرؤها واقفًا. لا يحذف شيئًا. ويقرأ ثمن تذكرة العبّارة أيضًا، لأنه مكتوب. # elias fe_surprised # ansel fe_reads
Narrator: إلياس راكعٌ عند الموقد، والصمّام في يده. يطول الصمت حتى إن نعجةً تطلّ من الباب. # FadeToBG moment_damper # elias fe_reads
Elias: هل كانت حفلةً جيدة؟ # fe_neutral # ansel fe_surprised
Narrator: لم تسمعي سؤالًا كهذا في حياتكِ. يتحرّك فم أنسل. ترينه يبحث عن أصغر جوابٍ موجود. # ansel fe_sad
Ansel: نعم. # fe_shy # holds diary
Elias: جيد. # fe_neutral
Narrator: ينهض، ويمسح ركبتيه. يدير الصمّام إلى النصف، حيث يجب أن يكون، وينتظر ليرى أنه يسحب الهواء. # elias fe_reads
Elias: فقد استفاد منها أحدٌ إذًا. # fe_shy # ansel fe_sad
Narrator: يأخذ قبّعته ويذهب. يرفع البوابة. فلا تحتكّ بالأرض. # without elias # FadeToBG cottage_eggs # with player ansel
-> plane

=== breakfast ===
Player: ليس قبل الفطور. لا ينبغي لأحدٍ أن يسمع شيئًا كهذا قبل الفطور. # fe_neutral
Narrator: فليكن فطورٌ إذًا. يأكل إلياس البيضتين، ثم الثالثة. يُري أنسل الصمّام. ويرسم له صورةً صغيرة للهواء. # elias fe_happy # FadeToBG moment_seal # player fe_shy # ansel fe_reads
Elias: يداك تصلحان لهذا. أنت لا تنتزع الأشياء. # fe_happy # ansel fe_shy
Ansel: شكرًا لك. # fe_shy
Narrator: الآن، تقولين لنفسكِ. ثم يحكي حكايةً عن فقمة. لم تسمعيه يحكي حكايةً من قبل. لها بداية. ولا يمكنكِ أن تقاطعي الوحيدة التي عنده. # elias fe_happy
Elias: طاولتكِ تهتزّ. لحظة. ينقصها فقط قليلٌ من... # fe_happy # ansel fe_reads
Narrator: يمدّ يده خلفه إلى شيءٍ رفيع، ويفتح غلافه ليرى إن كان مهمًّا. إنه حريصٌ على الورق. # player fe_surprised # ansel fe_surprised # elias holds diary # FadeToBG moment_three_lines
Narrator: ترينه يقرأ. ليس النصّ طويلًا. # elias fe_reads
Elias: كنتِ تعرفين هذا حين دخلتُ. # fe_angry # holds diary # player fe_shy # ansel fe_reads
Player: نعم. # fe_neutral
Elias: كلاكما. وتركتماني أحكي عن الفقمة. # fe_sad # player fe_sad # holds diary
Narrator: يعيد الدفتر إلى الطاولة، ويسوّيه مع حافتها. ثم يركع، ويدسّ قبّعته مطويّةً تحت القائمة القصيرة. # FadeToBG cottage_day_tea # with player ansel elias # elias fe_reads
Narrator: الطاولة ثابتة. يخرج مكشوف الرأس. تسمعين البوابة تحتكّ بالأرض. # with player ansel # player fe_sad # without elias # ansel fe_reads
-> plane

=== plane ===
CMD FadeToBG boathouse_shavings
CMD PlayMusic boathouse_plane
Narrator: تمهلينه ساعة. ثم تنزلين. البحر ممدودٌ كغطاء من صفيح. ولا نسمة في البلدة كلها. # with player # player fe_neutral
Narrator: إنه يسحج لوحًا. كان سمكه إصبعًا حين بدأ. والآن يُرى ضوء النهار من خلاله. # elias fe_reads # FadeToBG moment_thin
Player: إلياس. # fe_neutral
Elias: أوشكتُ أن أنتهي. # fe_reads
Narrator: لا يصنع شيئًا. النشارة تصل إلى كاحليه. وحين ينتهي اللوح يضع المسحاج من يده. يضعه مبسوطًا، على شفرته تمامًا. # FadeToBG moment_planed # elias fe_angry
Narrator: تقلبينه له على جنبه. وينظر إليكِ وأنتِ تفعلين. # player fe_reads # FadeToBG moment_on_its_side # elias fe_neutral
Elias: لا أريد أن أضربه. ظننتُ أنني سأريد. أنا واقفٌ هنا أنتظر ذلك. # fe_neutral # player fe_sad
Elias: أفكّر دائمًا: كنتُ في العاشرة، أمسك السلّم، ونزل ذلك الرجل عليه. مستعجلًا. لا بدّ أنه قال لي «شكرًا». # fe_sad # player fe_reads
{ teller == "late":
    Player: كان يجب أن أخبرك عند البوابة. خفتُ من وجهك. # fe_shy
    Elias: وها هو أمامكِ على كل حال. # fe_neutral
    Elias: لكنها كانت جيدة، الفقمة. أليس كذلك؟ # fe_shy # player fe_happy
    Player: كانت فقمةً جيدة جدًا. # fe_happy
- else:
    Narrator: لا تستطيعين أن تحملي عنه شيئًا من ذلك. فتأخذين مكنسة. وبعد قليلٍ يُحضر هو الأخرى. # player holds broom # FadeToBG boathouse_shavings # with player elias # player fe_reads # elias fe_reads
}
Elias: لا موج أبدًا. سيبقى هكذا حتى منتصف الليل. # fe_neutral # player fe_surprised
Narrator: لا ينظر إليكِ. ينظر من حيث كانت الأبواب، على خطٍّ صرتِ تعرفينه. # FadeToBG boathouse_shavings # with elias # elias fe_neutral
-> doors

=== doors ===
CMD FadeToBG moment_told
CMD PlayMusic hush
Narrator: حين تخرجين يكون أنسل مون واقفًا أمام محلّ الجزّار، وقبّعته في يده. # with player ansel_hat # FadeToBG moment_told # ansel fe_neutral # player fe_neutral
Narrator: تسمعينه يقول: «جئتُ لأخبرك بشيءٍ عن أبي. رأيتُ أن من حقّك أن تسمعه مني.»
Narrator: يحكي على عتبة الباب. السفينة، والدقائق الإحدى عشرة، والحفلة. لا يخفض صوته. ثم ينتظر.
Narrator: ينظر إليه الجزّار. إنه رجلٌ ضخم. فقدَ على متنها ابن عمّ. يمسح يديه طويلًا.
Narrator: يقول الجزّار: «كانت ليلةً سيئة، ولا نحبّ أن نتكلم عنها.»
Narrator: يدخل. ثم يخرج من جديد، ويعطي أنسل قطعة لحم، ملفوفةً بورق. # ansel fe_surprised # player fe_shy # FadeToBG moment_doors
Narrator: يذهب إلى الباب التالي. تمشين خلفه، من بعيد. إنه يمرّ على الشارع كله. # FadeToBG lane_dry # with player ansel_hat # ansel fe_neutral # player fe_shy
Narrator: تقول أمّ الجزّار: «كانت ليلةً سيئة، ولا نحبّ أن نتكلم عنها.» وتربط له وشاحه. # ansel fe_reads
Narrator: يقول المعلّم: «كانت ليلةً سيئة...» وخلفه وقف الصفّ الثاني بأكمله، دون أن يطلب منه أحد. # ansel fe_surprised
Narrator: كانوا قد حفظوا تلك الجملة ليبقوه في الخارج. لم تنتبهي إلى أنها باب. # player fe_surprised
Narrator: في بيت فروست يضطرّ إلى أن يبدأ ثلاث مرات. ويل وبيتر فروست ينظران إليه من فوق الخزانة، في إطارٍ واحد. # FadeToBG frost_parlour_dry # with player ansel_hat # ansel fe_reads # player fe_neutral
Frost_scarf: من أنت؟ # fe_angry # FadeToBG frost_parlour_dry # alone
Ansel_hat: أنا ابن الرجل الذي... # fe_shy
Frost_scarf: أعرف ذلك. سألتُك من [b]أنت[/b]. # fe_neutral # ansel fe_surprised # player fe_surprised
Narrator: يفتح فمه. نفدت منه الأجوبة. فتأخذه من كمّه وتُدخله، ويُغلق الباب. # alone # with player # player fe_shy # FadeToBG lane_dry
Mira: مرّ عليّ وانتهى. كنتُ الأولى. أعطيتُه مكنسة، فكنس، ثم جلسنا كلانا في الطحين. # fe_shy
Mira: كانت تلك الحفلة ستعجب أبي. كان سيصفّق في المواضع الخطأ. # fe_happy # player fe_shy
-> pencil

=== pencil ===
Narrator: يستغرق الأمر حتى الثانية. ثم يجلس على سور الميناء، ومعه قطعة لحم، ومرطبان مخلّل، ووشاحٌ ليس له، ولم يبقَ أحدٌ ليخبره. # FadeToBG moment_pickles # ansel fe_reads
Narrator: بجانبه تجلس البنت الصغيرة ذات القبّعة الكبيرة، وهي تضمّ إلى صدرها دفتر مدرسة.
Narrator: تقول: «كتبتُ كل شيء. بالقلم. أنت قلتَ إن ذلك يساعد.» # ansel fe_surprised
Ansel: وهل ساعد؟ # fe_neutral
Narrator: «لا. الآن أعرفه، [b]وأستطيع[/b] أن أقرأه أيضًا.» وتعطيه إياه. «يمكنك أن تأخذه. أنا أحفظه عن ظهر قلب.» # ansel fe_surprised # FadeToBG moment_exercise
Narrator: يفتحه على ركبته. وتقرئين من فوق كتفه. صفحةٌ واحدة، واستعملت فيها المسطرة. # ansel holds notebook # with player # player fe_surprised # ansel fe_reads
Narrator: «السفينة كانت سيئة. السيدة كانت طيبة. الرجل كان مستعجلًا. ثم حزن الجميع، كل واحدٍ وحده.» # ansel fe_sad # player fe_shy
Narrator: يقرؤها كما يقرأ كل شيء، حتى آخرها، ثم يقرأ ظهرها. على الظهر سرطان. # ansel fe_reads # player fe_shy # FadeToBG harbor_crab
Ansel: أنا أكتب هذا منذ ستة أعوام. عندي منه مئتا صفحة. # fe_shy # holds notebook # FadeToBG moment_exercise
Narrator: تقول البنت: «يمكنك أن تنقل مني.» # player fe_happy # ansel fe_surprised
-> put_back

=== put_back ===
{ gift:
    Narrator: عند الزاوية تلحق بكِ البنت الصغيرة. في قبضتها شيء. # player fe_surprised # FadeToBG moment_fist
    { gift == 1:
        Narrator: تقول: «السيدة أكلت خبزكِ. لم تُرد القشرة.» # player fe_happy
    - else:
        Narrator: تقول: «السيدة أخذت مخلبكِ. كان عندها الآخر. صارا زوجًا.» # player fe_happy
    }
    Narrator: تفتح يدها. فيها كرةٌ زجاجيةٌ زرقاء. «هذه لكِ. إنها تضع شيئًا في المقابل دائمًا.» # player fe_surprised # FadeToBG moment_marble
    Narrator: الكرة دافئة. ظلّت في يدٍ مدةً طويلة. تقولين «شكرًا» نحو أعلى التلّ، باتجاه المقبرة. فتومئ البنت. هكذا يكون الأمر. # player fe_shy
}
-> telephone

=== telephone ===
CMD FadeToBG cottage_day
CMD PlayMusic cottage_clock
Narrator: في الثالثة يرنّ الهاتف. يقول جونا: «عاد السلك يعمل. معي البرّ الرئيسي. يمكنني أن أوصلكِ بأحد. إن كان هناك أحد.» # player holds receiver # player fe_surprised # FadeToBG moment_sunday
Narrator: ثم يترك واحدةً من سكتاته. منذ أسبوعٍ وأنتِ تمرّين بجانب هذا الهاتف. # player fe_reads
Narrator: يرنّ أربع مرات. ثم تأتي أمكِ، بصوت يوم الأحد، مع أنه الخميس. # player fe_surprised
Player: أمي. هذه أنا. لستُ في جبال الألب. # fe_shy # holds receiver
Narrator: تقول أمكِ: «لا. اتصلتُ بالفندق. كانوا لطفاء جدًا. لم يسمعوا بكِ قط.»
Narrator: تسمعينها تجلس. تعرفين ذلك الكرسيّ. # player holds receiver # player fe_shy
Narrator: تقول: «أنتِ هناك.» # player fe_sad
* [FREE c8_lit «كان المصباح مضاءً يا أمي.»]
    Player: كان المصباح مضاءً يا أمي. تلك الليلة. كان مضاءً طوال الوقت. # fe_neutral # holds receiver
    Narrator: لا شيء. ثم صوتٌ صغير جافّ، كدُرجٍ كان عالقًا.
    Narrator: «قالت لي إنها نامت. سألتُها. كنتُ واقفةً على ممسحة الباب، ومعطفكِ في يدي.» # FadeToBG moment_receiver
    Player: كانت مضطرّة. سأخبركِ لماذا. القصة طويلة. # fe_neutral # holds receiver
* [FREE c8_soup «ماذا طبخت، في تلك الليلة الأخيرة؟»]
    Player: ماذا طبخت؟ في المساء الأخير. لم تخبريني قط ماذا كان عندنا. # fe_neutral # holds receiver
    Narrator: تقول أمكِ على الفور: «حساء البازلاء». قال لكِ أحدهم إن الناس يتذكّرون العشاء. # player fe_surprised
    Narrator: «وضعت ثلاثة صحون. لم أدعكِ تجلسين. سألتُها إن كان ذلك صحيحًا، فقالت نعم، وواصلت التحريك.» # player fe_sad # FadeToBG moment_receiver
    Player: لم يكن صحيحًا يا أمي. كان المصباح مضاءً. # fe_neutral # holds receiver
    Narrator: تقول أمكِ ببطء: «لم تكن تحرّك حساء البازلاء أبدًا. لا يجوز. كان يلتصق. لقد [b]رأيتُها[/b] تحرّكه.» # player fe_surprised
- { keepsake == "letter":
    Narrator: تُخرجين رسالة جدّتكِ من خلف الساعة. عليها طابعها، ولا مركب لها. تقرئينها لأمكِ. طولها سطرٌ واحد، حيث يهمّ الأمر. # FadeToBG cottage_day # with player # player holds letter # player fe_reads
    Narrator: تقول أمكِ: «اقرئيها لي مرةً أخرى». تقرئينها لها أربع مرات.
- else:
    Narrator: تحكين لها. يستغرق ذلك نصف ساعة. لا تقول كلمة. بين حينٍ وآخر تسألين إن كانت هناك، فتقول: «وأين أكون؟» # player holds receiver # player fe_neutral
}
Narrator: تقول أمكِ: «كنتُ أعيد إليها هدايا العيد. كل عام. أتحسّس من خلال الورق ما في داخلها. ثم أعيدها.» # FadeToBG cottage_parcel
Narrator: لا شيء يقال في هذا. تمسكين السمّاعة بكلتا يديكِ. وفي الطرف الآخر من الخطّ إبريقٌ يغلي. # FadeToBG moment_receiver
Narrator: تسأل أمكِ أخيرًا: «من يصلح لها المزاريب؟» وصوتها رفيعٌ جدًا. # player fe_shy
Player: إلياس آردن. أيام الخميس. # fe_happy # holds receiver
Narrator: تقول أمكِ: «الصغير الذي أمسك السلّم. تقيّأتِ على حذائه.» ثم تغلق الخطّ. لا تودّع أبدًا. هذا طبعٌ في العائلة. # player fe_happy
-> supper

=== supper ===
CMD FadeToBG lighthouse_ladder
CMD PlayMusic night_water
Narrator: في المساء نجوم. كنتِ قد نسيتِ أنها موجودة. وسلّم إلياس ما زال في العشب. # with player
Narrator: من الرأس يمكنكِ أن تري المنزلق. هناك أحدهم ومعه فانوس. يضع برميل ماءٍ صغيرًا في قاربٍ أخضر صغير. # player fe_surprised # FadeToBG lighthouse_slip
CMD OpenCloset gale of5_oilskin sea_outfit
CMD FadeToBG cliff_shining
Narrator: تصيرين على درب الجرف قبل أن تغلقي أزراركِ. وتحتكِ انطلق القارب. إنه وحده، ويجدّف قريبًا من الصخر. # with player # player fe_surprised
Player: إلياس! # fe_surprised
Narrator: يرفع المجدافين. ينتظر هناك، بجانب السلّم الحديديّ. ولم يقل ماذا ينتظر. # player fe_reads
* [FREE c8_call كلّميه من فوق الصخور]
    -> rocks
* [PRICE_TIER 1 ID c8_teeth انزلي السلّم، واصعدي إلى القارب]
    ~ teeth = 1
    ~ elias += 2
    -> out

=== rocks ===
~ elias += 1
Narrator: تنزلين إلى حيث الطحالب. بينكما ثلاث خطواتٍ من ماءٍ أسود، يعلو ويهبط كصدر نائم.
Player: قلتَ إنك ستظنّ شيئًا، ثم تتوقف. # fe_angry
Elias: أنا توقّفت. هو لم يتوقف. # fe_neutral # alone # FadeToBG cliff_boat
Player: وإن لم يكن هناك أحد؟ # fe_sad # alone # FadeToBG cliff_shining
Elias: أكون قد ذهبت. # fe_angry # player fe_sad # alone # FadeToBG cliff_boat
Narrator: يقرّب القارب بمجدافٍ واحد حتى يكاد يلامس. يمدّ يده. تظنّينه يريد أن يُصعدكِ، فتمسكين بها. # player fe_shy # FadeToBG moment_reaches # elias fe_neutral
CMD FadeToBG moment_reaches
Narrator: لكنه يضع فيها شيئًا فقط. نشارة، أو زرّ، أو نصف حبّة نعناع. لا ترينه في الظلام. # player fe_reads
CMD FadeToBG moment_reaches
Elias: احتفظي بهذا لي. هكذا سيكون عليّ أن آتي لآخذه. # fe_shy # with player # player fe_surprised
Narrator: تُغلقين أصابعكِ عليه. إنه دافئ. إنه حجر داما، أسود. # player fe_reads # FadeToBG moment_piece
CMD ShowItem draughts_piece
-> third

=== out ===
Narrator: الدرجات تلمع. صرتِ تعرفينها. في الأسفل يمسككِ من خصركِ، ويُجلسكِ على المقعد كشيءٍ لم يُدفع ثمنه بعد. # player fe_shy # FadeToBG moment_rowed
Elias: إلى الأنياب فقط. ثم أعيدكِ. # fe_neutral
Player: سنرى. # fe_happy
Elias: لن نرى. # fe_shy # player fe_happy
CMD FadeToBG moment_oars
CMD PlayMusic warm_evening
Narrator: لا ريح ولا موج. كلما رفع المجدافين جرت عليهما شراراتٌ خضراء. تضعين يدكِ في الماء، فيصير لها قفّازٌ من ضوء. # with player elias # player fe_surprised # FadeToBG moment_oars
Elias: هذه حيوانات، لا أكثر. صغيرة جدًا. تفعل ذلك حين يزعجها أحد. # fe_neutral # player fe_happy
Player: وأنا كذلك. # fe_shy
Narrator: تطلع الصخور، ومعها نصف سفينة. في المدّ لا يبقى منها الكثير. ثلاثة أضلاع، وانحناءة مقدّمة، كيدٍ خارجة من بطّانية. # player fe_neutral
{ saw_wreck:
    Narrator: جلستِ هنا في النهار، بحذاءٍ مبتلّ. في الليل تبدو أقلّ انكسارًا. ويمكن تخيّل الباقي.
- else:
    Narrator: لم تريها من قربٍ قط. إنها أصغر مما يقولونه عنها.
}
Narrator: يرسو بالقارب الأخضر إلى جانبها. يضع راحته على الخشب، تحت الماء، ويُبقيها هناك. # player fe_sad # FadeToBG moment_timber # elias fe_reads
Elias: أردتُ أن أخبره. أبي. أنها كانت إحدى عشرة دقيقة، ومن كان الرجل. قلتُ إنه سيودّ أن يعرف. # fe_sad # player fe_neutral
Player: وماذا يقول؟ # fe_neutral
Narrator: يصغي. يصغي حقًا. الماء يدخلها ويخرج منها، ومعه طرقٌ خشبيّ صغير.
Elias: يسأل إن كان الولد قد عزف جيدًا. # fe_shy # player fe_sad
CMD FadeToBG moment_sparks
Narrator: ثم يغلبه الأمر. ليست له يدٌ فارغة لذلك، فعليه أن يمسك القارب. فتمسكينه أنتِ. وتدور الشرارات حولكما، وتنطفئ، وتعود.
Narrator: لا تدرين من منكما يقبّل الآخر. معظمها ملح. وحين تفتحين عينيكِ يكون القارب قد استدار وحده، ومقدّمته نحو البيت.
CMD FadeToBG moment_oars
Elias: لم يفعل هذا من قبل. # fe_surprised # with player # player fe_surprised
Player: أنت تصنعها ذكيّة. # fe_happy
Elias: يجب أن أُكمل يا {player_name}. وإلا بقيتُ أنظر إلى تلك النافذة طوال عمري. وبقيتِ أنتِ تنظرين إليّ وأنا أنظر. # fe_neutral # player fe_sad
Narrator: يعيدكِ إلى السلّم. لا يستعجل. وفي الضربة الأخيرة يترك المجدافين في الماء، والضوء يقطر منهما.
-> third

=== third ===
CMD FadeToBG moment_oilskins
CMD PlayMusic hush
Narrator: على الصخرة عند السلّم يقف أحدهم، بمعطفٍ مشمّع لرجلٍ أسمن منه بكثير. وقد وضع قبّعته فوق القلنسوة. # with player ansel_oilskin # player fe_surprised # FadeToBG moment_oilskins
Ansel_oilskin: قيل لي إنه لا ينبغي الخروج إلى هناك وحيدًا. سألتُ عدة أشخاص. # fe_shy
Elias: أتعرف التجديف؟ # fe_angry
Ansel_oilskin: قرأتُ عنه. # fe_shy # player fe_happy
Narrator: يعلو الماء، ويهبط. أنتِ واقفة بينهما، أو بالأحرى أنتِ واقفة بجانب صخرة، وهما ينظران أحدهما إلى الآخر.
Ansel_oilskin: أبي لم يرفع الألواح. أودّ أن أكون قد ذهبتُ ونظرت. حتى لو كان واحدٌ منا فقط، ومتأخّرًا عشرين عامًا. # fe_angry # player fe_shy # elias fe_neutral
Narrator: ينظر إلياس إلى النجوم. ثم إلى حذاء الرجل. إنه حذاء مدينة. يتنهّد، كما يتنهّد أمام خشبةٍ عقدتُها حيث يريد أن يقطع.
Elias: تجلس حيث أقول لك. لا تقف. ولا تعتذر للقارب. # fe_angry
Ansel_oilskin: لا. أنا آس... لا. # fe_shy
Player: انتظرا! كلاكما! # fe_surprised # ansel fe_surprised # elias fe_surprised # FadeToBG cliff_ladder # with ansel_oilskin elias
Narrator: في معطفكِ الترمس وكوبان. على أحدهما حرف الألف، وعلى الآخر الهاء. تدفعينها كلها بين ذراعَي أنسل. فيعدّها. # ansel holds mug # ansel fe_reads
Player: هذه إعارةٌ فقط. أريدها هنا قبل منتصف الليل. أريد أن يعود كل شيء. # fe_angry # ansel fe_shy # elias fe_neutral
Narrator: لا يمزح أيّ منهما. ينزلق القارب الأخضر مبتعدًا، وفيه ظهران. وأحد المجدّفَين يضرب الهواء منذ الآن. # without ansel elias # player fe_sad # FadeToBG moment_backs
Elias: لا بدّ أن يكون في البيت أحد. # fe_shy # alone
Narrator: تأتي الجملة عبر الماء، خافتةً جدًا. لم تعودي ترينه. فتصعدين، وتكونين في البيت. # alone # with player # player fe_sad # FadeToBG cliff_ladder
-> being_in

=== being_in ===
CMD FadeToBG cottage_room
Narrator: في طريقكِ إلى المنارة تمرّين بالمطبخ. إن كان لا بدّ من أحدٍ في البيت، فليظهر ذلك على البيت. # with player
* [FREE c8_plates جهّزي المائدة لثلاثة]
    ~ home = 1
    Narrator: ثلاثة صحون، وثلاث ملاعق. تضعين الملاعق مستقيمة. ثم تميلينها قليلًا، لئلا يظنّ أحدٌ أنكِ كنتِ تنتظرين. # player fe_reads # FadeToBG cottage_plates
* [FREE c8_socks علّقي جوارب جافّة قرب الموقد]
    ~ home = 2
    Narrator: جوارب أنسل معلّقةٌ هناك، مرتّبةً بحسب الحجم. تعلّقين بجانبها زوجًا لإلياس، فيُفسد الصفّ كلّه. الآن يبدو أن أحدًا يسكن هنا. # player fe_shy # FadeToBG cottage_socks
- -> ten_to_ten

=== ten_to_ten ===
CMD FadeToBG lantern_room_town
CMD PlayMusic lantern_room
Narrator: مئة واثنتا عشرة درجة. تيلدا هناك قبلكِ، حذاؤها على قاعدة المصباح الحديدية الدافئة، وفي يدها إجّاصة نسيتها. # with player tilda # tilda holds pear
Narrator: العاشرة إلا عشرًا. طويلة. طويلة. قصيرة. وعلى الماء الأسود، بحجم حبّة ملح، فانوسهما يزحف نحوها. # FadeToBG lantern_room_signal # aside
Tilda: انظري خلفكِ. # fe_surprised # holds pear # with player
Narrator: لم تري سولتمير هكذا قط. كل النوافذ مضاءة. وضعوا المصابيح على الحوافّ، وفتحوا المصاريع. التلّ كله يشعّ. # player fe_surprised # FadeToBG moment_hill
Tilda: لم يطلب منهم أحدٌ ذلك. يظنّون أنه قد يلتفت. # fe_shy # holds pear # player fe_surprised
Narrator: لمدة ساعةٍ تقفان وظهراكما إلى البحر. وهذا لا بدّ أن يدفع أحدٌ ثمنه. في الحادية عشرة لا تجدين حبّة الملح. تمسحين الزجاج. ليس السبب في الزجاج. # player fe_sad
CMD FadeToBG lantern_room_fog
CMD PlayMusic fog
Tilda: ضباب. # fe_surprised # instant_emotion # with player # player fe_surprised
Narrator: يأتي من البحر، منخفضًا وبلا صوت. يأخذ الأنياب، ثم كاسر الأمواج. ويقف الشعاع فيه كذراعٍ في حليب. # aside # FadeToBG lighthouse_milk
Narrator: يرنّ هاتف الجدار. إنه كورفن. يتكلم بصوتٍ خافت جدًا، وخلفه تسمعين المحرّك. كأنه يتنحنح. # player holds receiver # player fe_surprised # FadeToBG moment_coal
Narrator: يقول: «كانت أنوارهم كلها مضاءة. كل بيت. لم يطاوعني قلبي. وكان ذلك كلّ الفحم يا آنسة بيل.» # player fe_sad
{ saved_coal:
    Narrator: يقول: «خبّأتُ كيسًا واحدًا. من الساعات التي وفّرتِها. يعطيكِ عشر دقائق. عشرًا فقط. عليكِ أن تقولي لي متى.»
- else:
    Narrator: يقول: «أنا أحرق المجرفة». لا يمزح. يُسمع ذلك في صوته. # FadeToBG engine_shovel
}
Player: إنهما ما زالا هناك يا كورفن. # fe_sad # holds receiver # tilda fe_surprised # FadeToBG moment_coal
Narrator: يقول: «أعرف». ثم يقول: «أنا آسف جدًا. لا أستطيع أن أجعله...» # player fe_sad # tilda fe_reads
Narrator: تحتكِ يُظلم التلّ. ليس دفعةً واحدة. يبدأ من الرصيف، ويصعد نحوكِ، شارعًا بعد شارع. # FadeToBG lantern_room_fog # aside
Narrator: يدور الشعاع. يلامس الضباب. يصفرّ، ثم يصير بنّيًّا، كسلك. # aside
Narrator: ولا يعود. # instant_emotion # FadeToBG lantern_dark_fog
CMD FadeToBG lantern_dark_fog
Narrator: على الكرسيّ السجلّ. كنتِ قد كتبتِ فيه عند الغروب، كما كانت تفعل. ما زلتِ تستطيعين قراءته بالكاد. # aside # FadeToBG lantern_dark_log
Narrator: «14 نوفمبر. أُشعل المصباح، وهو مضاء وأنا أكتب.»
-> END

// Mooring Lights, chapter 6: One of Four

VAR player_name = "نورا"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR honest = 0
VAR kissed = 0
VAR saved_boat = 0
VAR moved_piece = 0
VAR told_ansel = 0      // she told him herself what the money had been for
VAR saved_coal = 0      // the lamp went dark every other hour, to save coal
VAR organ = 0           // she pumped the organ for him at midnight
VAR phones = 0
VAR apple = 0        // who got Tilda's baked apple: 1 Elias, 2 Corvin

-> sixty_one

=== sixty_one ===
CMD FadeToBG moment_match
CMD PlayMusic lantern_mystery
Narrator: بقي معه اثنا عشر عود ثقاب. يخبركِ بذلك أولًا، لتعرفي كم سيستغرق الأمر.
Ansel: كان اسم أبي هنري. هو الرجل الذي جاء إلى هنا بالورقتين. أظنّ أن الناس يذكرونه. # fe_shy # player fe_neutral
Player: لم يذكروا اسمه قط. يقولون فقط «رجل التأمين». # fe_neutral
Ansel: كان ذلك سيعجبه. كان خجولًا جدًا. # fe_happy # player fe_shy
Narrator: جلستما على الدرج، هو على الحادية والستين، وأنتِ على الثالثة والستين. الثانية والستون ملأى بالكبريت والإيصالات وقبّعته. # FadeToBG moment_sixty
Ansel: توفّي قبل ستة أعوام. وأنا أفرغتُ مكتبه. كان فيه مئة وثمانيةٌ وستون من هذه. # fe_neutral # holds ticket # player fe_surprised
Narrator: إنه إيصال بريد، عن حوالة مالية. إلى سولتمير. أربعة إيصالاتٍ لكل شهر، يجمعها دبّوس. # player fe_reads # aside # FadeToBG tower_receipts
Ansel: أربع نساء. الأربع أنفسهنّ، كل شهر، أربعة عشر عامًا. كان يدفع لهنّ من دفتر توفيره. # fe_neutral # holds ticket # player fe_surprised # FadeToBG moment_sixty
Narrator: تعرفين هذا المال. رأيتِ الدفتر الذي انتهى إليه. تضعين يدكِ على فمكِ، كأنكِ تريدين أن تسعلي. # player fe_surprised
Player: ماذا كان في ظنّك؟ # fe_neutral # ansel fe_reads
Ansel: كان يخرج أربع أمسياتٍ في الأسبوع. يرتدي بدلةً أنيقة. ويعود في الثانية صباحًا، ورائحته سجائر أناسٍ آخرين. # fe_shy # player fe_neutral
Ansel: لم تسأله أمي قط. كانت تكوي القميص. # fe_sad # player fe_sad
Narrator: ينطفئ عود الثقاب. وفي الظلام يُخرج الجملة التالية بسرعة. # FadeToBG moment_sister
Ansel: أعتقد أن لي أختًا. # fe_shy # player fe_surprised
Player: ...في سولتمير؟ # fe_surprised
Ansel: أو أربعًا. # fe_neutral # player fe_surprised
Narrator: تلزمكِ لحظةٌ لتُشعلي العود التالي. في يده قائمة. لها خانات. «حدّاد، م. العمر مناسب. الأذنان: غير حاسمتين.» # FadeToBG moment_columns # player fe_reads
Player: لهذا سألتَ عن أذنَي ميرا! # fe_surprised
Ansel: أذناي كأذنَي أبي. تبرزان من الأعلى. ولم أشأ أن أطلب من أحدٍ أن يخلع قبّعته. # fe_shy # holds list # player fe_happy
Narrator: لا يجوز أن تضحكي. تتمسّكين بالجدار. يبحث عنها منذ ستّ سنوات، وقد سطّر خانةً لأذنيها. # player fe_happy
Ansel: هل لي أن أسأل إن كانت والدتكِ قد تلقّت يومًا حوالةً بريدية؟ # fe_neutral # player fe_neutral # holds list
Player: أمي لم تأخذ فلسًا من أحدٍ قط. كانت ستعيده بالبريد. # fe_neutral
Ansel: نعم. اسمها ليس على أيّ إيصال. راجعتُها مرةً أخرى بعد الفالس الثاني. أردتُ فقط أن أسمعها. # fe_shy
Player: وهل أسفتَ؟ # fe_happy
Narrator: ينظر إلى عود الثقاب. # ansel fe_reads
Ansel: لا. ارتحتُ للغاية. # fe_happy # player fe_shy
Narrator: ينطفئ العود. ولا يُشعل أيّ منكما غيره لبعض الوقت. # player fe_shy # FadeToBG moment_sister
-> in_the_dark

=== in_the_dark ===
CMD PlayMusic hush
-> decide

=== decide ===
Narrator: لكل هذا جوابٌ بسيط. كنّ أرامل. حمل إليهنّ ورقة، وحملت إليهنّ الورقة مالًا. # player fe_reads
Narrator: لكنه إن سمع ذلك فسيسأل ماذا كُتب فيها. وهو من التعاونية الشمالية، حتى لو كانت التعاونية الشمالية تظنّه يتزلّج.
Ansel: صمتِّ فجأة. # fe_neutral # player fe_shy
{ honest:
    Ansel: قلتِ لي الحقيقة، قبل بضع درجات. لم أشكركِ كما يجب. ولن أطلب المزيد. # fe_shy
}
* [FREE c6_tell «لسنَ نساء أبيك يا أنسل.»]
    ~ told_ansel = 1
    ~ ansel += 1
    Player: لسنَ نساء أبيك. إنهنّ الأرامل. من «كونستانس». # fe_neutral
    Narrator: تسمعينه يضع القائمة من يده. # ansel fe_surprised # FadeToBG moment_her_ears
    Ansel: الأربع كلهنّ. # fe_surprised
    Player: كان المال عن الرجال. جاء من التأمين. هو أرسله بالبريد فقط. # fe_neutral
    Ansel: من دفتر توفير؟ # fe_angry # player fe_shy
    Player: ربما كان ذلك أسرع. # fe_shy
    Ansel: في التعاونية لا شيء يكون أسرع أبدًا. # fe_neutral # player fe_neutral
    Ansel: فهمت. فليست لي إذًا... فهمت. # fe_sad # player fe_sad
    Narrator: يطول صمته حتى تظنّي أنه يعدّ. وحين يتكلم من جديد، يكلّم الدرجة الثانية والستين. # ansel fe_reads
    Ansel: كنتُ قد اعتدتُ عليها. تلك التي لها الأذنان. # fe_shy # player fe_sad
* [FREE c6_keep دعيه يبحث عن أخته]
    Player: سيكون مجرد تخمينٍ مني. # fe_reads # FadeToBG moment_sister
    Ansel: بالطبع. # fe_neutral
    Ansel: اشتريتُ لها هدية. أهذا سخيف؟ لا يأتي المرء بيدين فارغتين بعد عشرين عامًا. إنه بارومتر. # fe_shy # player fe_reads
    Narrator: تقولين إنه ليس سخيفًا. هذا أول ما تقولينه اليوم دون أن يكون عليكِ أن تتذكّريه.
- Narrator: فوقكما يطنّ المصباح. يشعل عود ثقاب، ويعدّ البقيّة. بقي خمسة. يبدو أنه رجلٌ يهمّه أن يعرف ذلك. # FadeToBG moment_match # ansel fe_reads
-> bad_nights

=== bad_nights ===
{ honest:
    Narrator: العود ما زال مشتعلًا. يفتح دفتره هو. «كانت ليلةً سيئة»، من أعلى الصفحة إلى أسفلها، ومع كلّ واحدةٍ ساعتها. # ansel fe_reads # player fe_shy # aside # FadeToBG tower_sentences
    Ansel: سأحتاج إلى هذه الصفحة، إن كتبتُ تقريرًا. # fe_neutral # holds notebook # FadeToBG moment_match
    Player: وهل ستكتبه؟ # fe_neutral
    Ansel: اليوم قال لي أحدهم شيئًا صادقًا. لا يمكنني أن أحفظه في ملفٍّ واحد مع هذه. # fe_happy # holds notebook # player fe_shy
    Narrator: يقرّب الصفحة من العود. فتصعدان الدرجات الخمسين الأخيرة على ضوء كلّ تلك الليالي السيئة. # ansel fe_reads
}
-> top

=== top ===
CMD FadeToBG lantern_room_mugs
CMD PlayMusic lantern_room
Narrator: الضوء هنا ساطعٌ حتى إن كليكما ينظر إلى قدميه. وحين تعودان إلى الرؤية، ترين على الكرسيّ كوبين. # with player ansel # player fe_reads # ansel fe_reads
Narrator: على أحدهما حرف الهاء. وعلى الآخر رُسم حرف الألف، بالمينا، مائلًا قليلًا. وعلى مقبضه بطاقةٌ من بطاقات الحقائب. # aside # FadeToBG lantern_initials
CMD ShowItem enamel_mug
Narrator: «سيد مون. وقف أبوك هنا ساعةً ولم يجد ما يقوله، فعدّ حلقات الزجاج. هـ.» # with player ansel # ansel holds mug # FadeToBG lantern_room_mugs # ansel fe_reads # player fe_reads
Ansel: كم عددها؟ # fe_surprised # holds mug
Player: لا أدري. لم تذكره. # fe_neutral
Narrator: يدور حول المصباح وإصبعه في الهواء. تبتعدين عن طريقه. يدور دورتين. وفي الثالثة لا يعود يعدّ. # player fe_happy # ansel fe_neutral # ansel holds nothing
Ansel: إحدى وثلاثون. # fe_surprised # player fe_neutral
Narrator: يفتح الدفتر الأسود. يجد الصفحة، ويرفعها إلى الضوء لتري. ليس فيها إلا رقم. واحدٌ وثلاثون. # aside # FadeToBG lantern_number
Ansel: كنتُ أظنّ أنه مبلغٌ من المال. # fe_shy # holds diary # FadeToBG lantern_room_mugs # with player # player fe_neutral
Player: وماذا فيه أيضًا؟ # fe_neutral
Ansel: لا أستطيع أن أقرأه كله. لقد ابتلّ. بعض الصفحات الأولى ملتصقة. # fe_neutral # holds diary
Narrator: يأخذ الكوب معه حين تنزلان. يحمله من مقبضه، مستقيمًا، مع أنه فارغ. # ansel holds mug # player fe_shy # ansel fe_reads
-> dry_clothes

=== dry_clothes ===
CMD ForceWearOutfit of2_knit
-> mira

=== mira ===
CMD FadeToBG cafe_parcel
CMD PlayMusic cafe_oven
Narrator: الثلاثاء. الريح تهبّ الآن من الجانب. ثبّتت ميرا لافتتها بالمسامير، وتقدّم الحساء لكل من يستطيع بلوغ الباب. # with player mira
{ told_ansel:
    -> mira_knows
- else:
    -> mira_sister
}

=== mira_sister ===
Narrator: ارتدى أنسل ربطة عنق. معه علبةٌ عليها شريط. يسأل إن كان يستطيع أن يكلّم الآنسة حدّاد، في مكانٍ هادئ. # ansel fe_shy # player fe_surprised # FadeToBG moment_brother
Mira: أهو بخصوص الخلّ؟ # fe_happy # player fe_shy
Ansel: بخصوص أمكِ. هل ذكرت يومًا سيدًا من البرّ الرئيسي؟ # fe_neutral
Mira: أيّ أمّ؟ أمي أنا؟ # fe_surprised
Ansel: كانت له أذنان كهاتين. # fe_shy # mira fe_surprised
Narrator: أنتِ واقفة عند الطاولة، والملعقة في فمكِ. يمكنكِ أن توقفي هذا. لا يلزم إلا أربع كلمات. تعدّينها. # player fe_reads
Ansel: آنسة حدّاد، أعتقد أنني أخوكِ. # fe_shy
Narrator: خلفه يتوقف صحن حساءٍ في الهواء. # player fe_surprised # mira fe_surprised
Narrator: ووجه ميرا، الذي يفعل تسعة أشياء دائمًا، يفعل شيئًا واحدًا. ينفتح. لم تكوني تعرفين أنها تنتظر أحدًا، كل هذه السنين. # mira fe_shy # player fe_sad
Mira: كنتُ أتمنّى دائمًا... كنتُ أضع صحنًا على المائدة. لواحد. وأقول إنه في البحر. # fe_shy # ansel fe_happy
Mira: لكن أبي... مهلًا. ماذا تقول عن أمي؟ # fe_angry # ansel fe_surprised
Player: ميرا. لقد أخطأ الفهم. يظنّ أن المال كان... أنسل، إنها ابنة أرملة. كلهنّ كذلك. من السفينة. # fe_sad # mira fe_surprised # ansel fe_surprised
Narrator: يحمرّ من ياقته إلى أعلى. يضع العلبة على الطاولة، ويديرها ليكون الشريط نحوها. # ansel fe_shy # mira fe_surprised # player fe_sad # FadeToBG moment_brother
Ansel: لقد أهنتُ والديكِ. كليهما. أنا آسف جدًا جدًا. إنه بارومتر. # fe_shy # mira fe_sad # player fe_reads
Narrator: تنظر ميرا إلى العلبة. ثم تنظر إليكِ، مدةً أطول. # mira fe_angry # FadeToBG cafe_parcel # with player mira # player fe_shy
Mira: كنتِ تعرفين. وتركتِه يرتدي [b]ربطة عنق.[/b] # fe_angry # player fe_shy # ansel fe_sad
-> mira_after

=== mira_knows ===
Narrator: يخلع أنسل قبّعته، ويبقى عند الباب. لم ينم طوال الليل. يسأل إن كان يستطيع أن يقول صباح الخير مرةً أخرى، كما يجب. # alone # with ansel_hat # ansel fe_shy
Mira: قلتَها أمس. وكانت جيدة جدًا. # fe_surprised # with player
Ansel_hat: أمس لم أكن أعرف لمن أقولها. جاء أبي إلى هنا بورقة. أعتقد أنها كانت عن أبيكِ. # fe_neutral # mira fe_surprised # player fe_neutral
Narrator: قلتِ لها إنه سيأتي. لم تقولي لها ماذا تفعل بيديها. تخلع مئزرها، ثم ترتديه من جديد. # mira fe_reads
Mira: إنه هناك. # fe_shy
Narrator: بجانب الفرن صورة. لم تتأمّليها يومًا. رجلٌ له أسنان كثيرة، يحمل طفلةً صغيرة جدًا من حمّالتيها، كحقيبة. # mira fe_shy # player fe_neutral # aside # FadeToBG cafe_father
Ansel_hat: كيف كان؟ # fe_shy # FadeToBG moment_family
Mira: عالي الصوت. لم يكن يستطيع أن يهمس. أيقظ الشارع كله مرةً ليخبرني أن الثلج ينزل. # fe_happy # ansel fe_happy # player fe_happy
Mira: الناس يسألونني إن كنتُ أذكره. أنت سألتَ كيف كان. ليس الشيء نفسه. # fe_shy # ansel fe_neutral # player fe_happy
Narrator: يضع أنسل علبةً على الطاولة. يقول إنه اشتراها لشخصٍ آخر، تبيّن أنه غير موجود. إنه بارومتر. # ansel fe_shy # FadeToBG moment_brother # mira fe_reads
Mira: ماذا يقول؟ # fe_reads # FadeToBG moment_family
Ansel: «عاصفة.» # fe_reads # player fe_happy
Mira: حسنًا. لا يمكن اتّهامه بالكذب. # fe_happy
-> mira_after

=== mira_after ===
Narrator: تعلّقه بجانب أبيها. تنقر على الزجاج، كما يفعل الناس. ولا يتحرك المؤشّر. # aside # FadeToBG cafe_barometer
Mira: كم بقيتَ تظنّ أن لك واحدة؟ أختًا؟ # fe_neutral # FadeToBG moment_family
Ansel: ستة أعوام. # fe_neutral # player fe_sad # mira fe_surprised
Mira: وتتوقف هكذا ببساطة؟ بين صحنَي حساء؟ # fe_angry
Narrator: لا يجد جوابًا. تُحضر من الداخل كرسيًّا عاليًا، وتضعه عند طرف الطاولة، حيث تجلس العائلة. # ansel fe_shy
Mira: لا يلزم أن تكون قريبي. يلزم فقط أن تنشّف الصحون. # fe_happy # ansel fe_surprised # player fe_happy
Narrator: ترمي إليه منشفة مطبخ. يلتقطها، ويطويها، ثم ينتبه إلى الغرض منها. # FadeToBG moment_towel # ansel fe_surprised
-> store_room

=== store_room ===
CMD FadeToBG cafe_store
CMD PlayMusic warm_evening
-> flour

=== flour ===
Narrator: بعد ذلك تجرّكِ من حزامكِ إلى المخزن، وتغلق الباب. المكان مظلم، وفيه طحينٌ كثير جدًا. # FadeToBG moment_sacks # mira fe_happy # player fe_surprised
Mira: هناك رجلان. في حسائي. أحدهما ينظر إلى الباب، ليرى إن كنتِ ستعودين. والآخر ينشّف الباب. # fe_happy
Player: ليس الأمر كذلك. # fe_shy
Mira: إنه كذلك منذ يوم الأحد! عندي عينان! ملأهما الطحين، لكن عندي عينان! # fe_happy # player fe_shy
{ told_ansel == 0:
    Narrator: ثم تسكت. هدوءٌ بين الأكياس. # mira fe_sad # player fe_shy
    Mira: كان بإمكانكِ أن تخبريني، عن الأخت. لا أقصد من أجل البلدة. أقصد من أجلي أنا. # fe_angry # player fe_sad
    Player: أعرف. ظننتُ أن الأسلم أن يواصل البحث. لم أفكّر في أنه قد يجدكِ أنتِ. # fe_shy
    Mira: لمدةِ صحن حساءٍ تقريبًا، كان عندي أحد. # fe_sad # player fe_sad
- else:
    Narrator: ثم تسكت. هدوءٌ بين الأكياس. # mira fe_sad # player fe_neutral
    Mira: سألني كيف كان أبي. ومنذ ذلك الحين أعيد ما قلتُه لنفسي، كي لا أنسى ما قلت. # fe_shy # player fe_happy
}
* [FREE c6_bike «سرقتُ درّاجتكِ. لا يمكنني أن أترككِ الآن.»]
    Player: سرقتُ درّاجتكِ. لا يمكنكِ أن تتخلّصي ممّن سرقت درّاجتكِ. # fe_shy
    Mira: أهذا من الكتاب المقدّس؟ # fe_happy # player fe_happy
    Player: قرب آخره. # fe_happy
* [FREE c6_quiet عانقيها]
    CMD FadeToBG moment_flour
    Narrator: تطوّقينها بذراعيكِ. إنها صغيرة، وقوية جدًا، وتحبس أنفاسها. ثم تُطلقها، على عنقكِ.
    CMD FadeToBG moment_sacks
    Mira: صار الطحين عليكِ كلّكِ. سيظنّون أنني كنتُ أبيعكِ. # fe_happy # player fe_shy
- Mira: المهمّ. أيّهما؟ # fe_happy # player fe_surprised
Player: ميرا! # fe_shy
Mira: أسأل فقط من أجل عدد الصحون. # fe_happy # player fe_shy
-> lamp

=== lamp ===
CMD FadeToBG lighthouse_rain
CMD PlayMusic harbor_rain
Narrator: في الرابعة يصعد كورفن التلّ متمسّكًا بالسياج. أحضر دفتر الفحم. يريكِ الصفحة الأخيرة، تحت معطفه. # with player corvin # corvin holds ledger # player fe_reads
Corvin: ليل الجمعة، كما قلت. إلا إن صحا المصباح ساعةً ونام ساعة. عندها يكفينا حتى السبت، وقد ننجو بالكاد. # fe_neutral # holds ledger # player fe_surprised
Elias: المصباح يبقى مضاءً. # fe_angry # alone # PanToBG cottage_roof
Narrator: إنه فوق سطح البيت، في عاصفة، يصلح المزاريب. وليس اليوم حتى الخميس.
Corvin: لا شيء هناك يا إلياس. كل المراكب في الميناء. سنكون كمن ينير لسمك الرنجة. # fe_neutral # alone # with player # PanToBG lighthouse_rain
Elias: هناك أحدٌ في العاشرة إلا عشرًا. # fe_angry # alone # PanToBG cottage_roof
Narrator: ها قد قيلت، وأمام واحدٍ من آل لايل. تحملها الريح فوق السور وتمضي.
Corvin: أعرف. عندي نافذةٌ أنا أيضًا. # fe_shy # alone # with player # PanToBG lighthouse_rain # player fe_surprised
Tilda: أبقته مظلمًا عشرين عامًا، ومسحت غباره كل يوم. فلا يحدّثْني أحدٌ [b]أنا[/b] عن الإضاءة والإطفاء. # fe_angry # player fe_neutral
Narrator: ينظرون إليكِ جميعًا. إنها منارتكِ. تنسين ذلك دائمًا، ودائمًا هناك من يذكّركِ بحاجبيه. # player fe_surprised
* [FREE c6_burn «يبقى مضاءً. طوال الليل.»]
    ~ elias += 1
    Player: يبقى مضاءً. إن كان هناك أحد، فيجب أن يرى أننا في البيت. # fe_angry
    Narrator: لا يقول إلياس شكرًا. يدقّ مسمارًا، فيدخل مستقيمًا. # alone # with elias # PanToBG cottage_roof # elias fe_reads
    Corvin: الجمعة إذًا. سأقول للناس أن يشتروا الشموع، وأن ذلك من أجل الأجواء. # fe_neutral # without elias # with player # PanToBG lighthouse_rain
* [FREE c6_save «ساعةً نعم وساعةً لا. سنحتاج إليه لاحقًا.»]
    ~ saved_coal = 1
    Player: ساعةً نعم وساعةً لا. لكنه يكون مضاءً في العاشرة إلا عشرًا. # fe_neutral
    Corvin: هذا عين العقل. أنا آسف جدًا. # fe_shy # player fe_neutral
    Elias: في العاشرة إلا عشرًا. # fe_neutral # alone # PanToBG cottage_roof
    Narrator: يومئ من فوق. إنه رجلٌ يصنع القوارب. يعرف ما معنى التوفير في الخشب، ويعرف أين لا يوفّر المرء.
- Tilda: جيد. أحدهم اتّخذ قرارًا. سأدخل، عندي تفّاحة على النار. # fe_neutral # without elias # with player corvin # PanToBG lighthouse_rain
-> baked_apple

=== baked_apple ===
Narrator: بعد قليلٍ تخرج تيلدا ثانيةً، والتفاحة على صحنٍ صغير. يتصاعد منها البخار، وينزل فيها المطر. # aside # FadeToBG moment_apple
Tilda: ليس عندي غيرها. ليعطِها أحدٌ لأحد. أنا لا ألقي خطبًا. # fe_angry # player fe_happy # without corvin
* [FREE c6_roof ناوليها إلياس على السقف]
    ~ apple = 1
    Narrator: تصعدين أربع درجات. يأكلها جالسًا على حافة السقف، وفي زاوية فمه مسمار. ولا ينظر إلى البحر مرةً واحدة وهو يأكل. # alone # FadeToBG moment_ridge
* [FREE c6_fence خذيها إلى كورفن عند السياج]
    ~ apple = 2
    Narrator: يلتفت ليرى لمن هي. ليس هناك إلا السياج. # corvin fe_surprised # alone # with corvin # FadeToBG lighthouse_rain
    Corvin: لا يمكنني أن أقبلها أبدًا. أهذا قرنفل؟ # fe_shy # player fe_happy # with player
- Tilda: أريد أن يعود إليّ ذلك الصحن. # fe_angry # without elias # FadeToBG lighthouse_rain
-> evening

=== evening ===
CMD FadeToBG cottage_gale_tea
CMD PlayMusic cottage_clock
Narrator: في المساء يكون مطبخكِ الغرفة الدافئة الوحيدة على الرأس، وفيه رجلان يراعي كلٌّ منهما الآخر. # with player elias ansel
Narrator: أصلح إلياس الرفّ. وغسل أنسل الكوب الذي كان قد غسله. يتحدّثان عن الطقس. وقد أوشكا أن يستهلكاه.
Elias: إنه الثلاثاء. لكن يمكنني أن أبقى. هناك رقعة الداما. # fe_neutral
Ansel: وأنا أردتُ أن أسأل إن كانت الكنيسة تُقفل ليلًا. رأيتُ فيها أرغنًا. لن يطول الأمر. لكنه يحتاج إلى من يشغّل المنفاخ. # fe_shy
Narrator: كلاهما ينظر إلى الإبريق. # player fe_surprised # elias fe_reads # ansel fe_reads
* [FREE c6_draughts العبي الداما مع إلياس]
    ~ elias += 1
    -> draughts
* [PRICE_TIER 1 ID c6_organ اذهبي إلى الكنيسة مع أنسل]
    ~ organ = 1
    ~ ansel += 2
    -> church

=== draughts ===
Narrator: يأخذ أنسل الفانوس وقبّعته. يقول إنه سيتمشّى. ويحتاج الباب إلى محاولتين ليُخرجه. # ansel holds lantern # player fe_shy
Narrator: يصفّ إلياس الأحجار. يعطيكِ الأبيض. ثم يفكّر، ويدير الرقعة. الأبيض لها. # elias fe_reads # player fe_neutral # FadeToBG moment_moves
{ moved_piece:
    Elias: أنتِ التي أكلت اثنين وخسرت خمسة. # fe_happy
    Player: كنتُ لطيفة. # fe_happy
    Elias: لا تكوني. هذا يظهر. # fe_neutral
- else:
    Elias: كانت تقول «همم»، ثم أخسر. # fe_happy
    Player: همم. # fe_happy
    Elias: يجب أن تخرج من مكانٍ أعمق. # fe_happy
}
Narrator: تلعبين كما تتكلمين، أسرع مما يجب. ويلعب هو كما يتكلم. بين نقلتين وقتٌ يكفي للإصغاء إلى البيت كله. # elias fe_reads # player fe_reads
{ saved_boat:
    Narrator: جرح جبينه يلتئم. يُبقي تلك الجهة نحوكِ. ولا تظنّين أنه يعرف أنه يفعل ذلك. # player fe_shy
}
Elias: ماذا ستفعلين؟ حين يأتي المركب؟ # fe_neutral # player fe_surprised
Player: أيّ حجرٍ كنتَ ستنقل؟ # fe_reads
Elias: ما كنتُ سأنقل أيًّا منها. # fe_shy # player fe_surprised
Narrator: ربما ما زلتما تتحدّثان عن اللعبة. يميل، ويأخذ يدكِ وفيها الحجر، وينزله مربّعًا واحدًا أبعد. # player fe_shy # FadeToBG moment_draughts # elias fe_happy
Elias: هكذا. الآن تستطيعين أن تحصلي على ملك. # fe_happy
Player: لكنك ستخسر عندها. # fe_neutral # FadeToBG moment_moves
Elias: أودّ أن أرى كيف يبدو ذلك. من هذه الجهة. # fe_shy # player fe_happy
Narrator: يُخرج الورقة من تحت الرقعة. بجانب الهاء والألف يرسم خانةً ثالثة. يفكّر أيّ حرفٍ يكتب، ويكتب الحرف الصحيح. # elias fe_reads # aside # FadeToBG cottage_third
-> mast

=== church ===
Narrator: يومئ إلياس. يقول إنه سيعتني بالمصباح. ويلفّ حولكِ وشاحًا ثانيًا فوق الأول، دون أن ينظر إلى أحد. # player fe_shy # elias fe_reads
CMD FadeToBG church_organ
CMD PlayMusic lantern_mystery
Narrator: الكنيسة باردة وعالية، ورائحتها شمعٌ وكلبٌ مبتلّ. تتدلّى من السقف سفنٌ صغيرة، واحدة عن كل سفينةٍ عادت. كلها تتأرجح.
Ansel: هناك ذراعٌ على الجانب. يجب ألّا يتوقف المرء. إن توقفتِ مات الصوت في منتصف الكلمة. # fe_happy # with player
Narrator: تخلعين الوشاحين. ثم المعطف. المنفاخ كبيرٌ كسرير، وقد كتب أحدهم على خشبه: «نفخ هنا سمير ح. ولم يشتكِ.» # player fe_reads
Player: هذا أبو ميرا! # fe_surprised
Ansel: هل اشتكى؟ # fe_surprised # player fe_happy
Player: الحفر عميقٌ جدًا. # fe_happy
CMD PlayMusic midnight_organ
Narrator: تصعد النغمة الأولى من خلال حذائكِ. يتساقط الغبار من الأنابيب، غبار عشرين عامًا، كثلجٍ في الداخل. # without ansel # aside
Narrator: لا ترينه. تحسّين فقط، من الذراع، متى يريد المزيد. يريد المزيد. تميلين، وترخين، وتميلين. ويبدأ يعزف على إيقاع أنفاسكِ. # player fe_neutral # FadeToBG moment_pumps
Narrator: أو أنكِ بدأتِ تتنفّسين على إيقاع عزفه. لا تدرين متى تغيّر ذلك. السفن الصغيرة كلها تدور في الاتجاه نفسه.
Player: لم أعد أشعر بذراعيّ! # fe_happy
Ansel: ستّ عشرة مازورة بعد! # fe_happy # alone
Narrator: لم تكوني تعرفين أنه يستطيع الصياح. عند النغمة الأخيرة تتعلّقين بالذراع بكل ثقلكِ، ويمسكها هو حتى لا يبقى إلا الهواء. # player fe_happy
Narrator: تظلّ ترنّ قليلًا بعد أن تتوقف. ثم يأتي من وراء الزاوية، وشعره واقف، وعلى رموشه غبار. # player fe_happy # ansel fe_surprised # FadeToBG moment_bellows
CMD PlayMusic warm_evening
Ansel: لم أعدّ. انتبهتُ إلى ذلك الآن. طوال هذا الوقت لم أعدّ شيئًا. # fe_surprised
Narrator: أنتما واقفان قريبين جدًا. ذلك بسبب المنفاخ. ليس هناك متّسعٌ كبير بجانب منفاخ. # player fe_shy # ansel fe_happy
Player: كم خطوةً من هناك إلى هنا؟ # fe_happy
Ansel: لا فكرة عندي. # fe_shy
CMD FadeToBG moment_organ
Narrator: يقبّلكِ كما يفعل كل شيء، بانتباهٍ شديد. تفلت إحدى السفن من خيطها، ولا يرفع أيّ منكما بصره.
-> mast

=== mast ===
CMD FadeToBG lantern_room_rain
CMD PlayMusic lantern_room
Narrator: في العاشرة إلا ثلثًا أنتم في المنارة. صعد جونا الدرجات المئة والاثنتي عشرة وعلى ظهره صندوق. لم يبتعد عن كرسيّه هكذا قط. # with player elias jonah
Jonah: سألتُ الجميع. كل سفينةٍ من هنا إلى النرويج. لا أحد هناك، ولا أحد ينقصه أحد. # fe_neutral # elias fe_sad
Jonah: فقلتُ لعلّه لا يستطيع أن يجيب. أحيانًا لا يستطيع الناس ذلك. وهذا لا يعني أن أجهزتهم مطفأة. # fe_shy # elias fe_reads # player fe_neutral
Narrator: يُخرج ميكروفونًا كبيرًا كرغيف. ينفخ عنه الغبار، ويعتذر عن الضجيج لكل من قد يكون مصغيًا. # FadeToBG moment_microphone # jonah fe_reads
Player: ماذا أقول؟ # fe_shy
Jonah: ما يقوله الناس. كانت هي تقول الريح دائمًا. # fe_happy
Elias: سأكون على الدرج. # fe_shy # player fe_happy
Narrator: ينزل أربع درجات. ترين أعلى رأسه. ويضيء مصباحٌ أحمر صغير. # without elias # FadeToBG lantern_listens
* [FREE c6_wind قولي له حال الطقس]
    Player: هنا منارة سولتمير. غربية، ثمانية. مطر. سيصفو الجوّ قبل الخميس، لمن عنده صبر. # fe_neutral # FadeToBG moment_microphone
    Narrator: تخرج منكِ قبل أن تنتبهي لمن هذه الجملة. وجونا يحدّق بتركيزٍ في أحد المؤشّرات. # player fe_surprised # jonah fe_reads
* [FREE c6_soup قولي له ماذا كان على العشاء]
    Player: هنا منارة سولتمير. كان عندنا حساء سمك. بقي منه القليل. إنه على طرف الموقد. # fe_shy # FadeToBG moment_microphone
    Narrator: لم تخطّطي لقول ذلك. وعلى الدرجة الرابعة يتمخّط أحدهم. # jonah fe_happy # player fe_surprised
- Narrator: ينطفئ المصباح الأحمر. تنظرون كلكم إلى النافذة. العاشرة إلا عشرًا. # aside # FadeToBG lantern_blinks
Narrator: طويلة. طويلة. قصيرة. كما كانت دائمًا، بالثانية. أنتِ فقط تتخيّلين أن الأخيرة طالت قليلًا. # aside # FadeToBG lantern_blinks
Jonah: سأترك الصندوق هنا. هكذا تستطيعين أن تخبريه غدًا ماذا كان على العشاء. # fe_happy # player fe_shy # FadeToBG moment_microphone
-> in_case

=== in_case ===
{ phones:
    { phones == 1:
        Narrator: عند أعلى الدرج يتوقف جونا. يخلع سمّاعاته ويعطيكِ إياها. تمسكينها من القوس. وقد لاحظ ذلك. # player fe_shy # FadeToBG moment_by_the_bow # jonah fe_happy
    - else:
        Narrator: عند أعلى الدرج يتوقف جونا. يُخرج سمّاعاته من تحت وشاحه. إنه يضعها هناك منذ التاسع من الشهر. # player fe_shy # FadeToBG moment_by_the_bow # jonah fe_happy
    }
    Jonah_bare: الأفضل أن تبقى هنا الليلة. أنا أنتظر جوابًا. # fe_neutral # player fe_shy
}
-> ten

=== ten ===
CMD FadeToBG cottage_receipts
CMD PlayMusic cottage_clock
Narrator: قارب منتصف الليل. جاء الضوء في البحر ومضى، طويلة، طويلة، قصيرة. وضعتِ له الإبريق على النار. صار ذلك عادة. # with player ansel
Narrator: على طاولة مطبخكِ يرتّب أنسل إيصالاته بحسب السنة. يقول إن ذلك يساعده على النوم. ثم يُطرق الباب. # ansel holds ticket
Corvin: اعذريني. رأيتُ عندكِ ضوءًا. وضعتُ بيضتين على... يا إلهي. # fe_surprised # instant_emotion # player fe_surprised # ansel fe_surprised
Narrator: لا ينظر إليكِ. ينظر إلى الطاولة. # corvin fe_reads
Corvin: من أين لكما هذا التوقيع؟ # fe_angry # ansel fe_surprised
Ansel: إنه توقيع أبي. كان يوقّع الأرومات. # fe_neutral # holds ticket # corvin fe_surprised
Narrator: يفكّ كورفن لايل أزرار معطفه. تحته دفتر الحسابات. يبدو أنه يحمله معه كما يحمل الآخرون صورة. # corvin holds ledger # corvin fe_reads
Narrator: يفتحه من أوله، ويضعه بجانب الإيصالات. يناير ويناير. مارس ومارس. اليوم نفسه، والمبلغ نفسه، أربع مرات. # FadeToBG moment_signature # corvin fe_reads # player fe_reads # ansel fe_reads
Narrator: وفي آخر كل سطر الحرفان نفسهما، بالعقفة الخجولة نفسها. هـ. م. # ansel fe_surprised # aside # FadeToBG cottage_hooks
Corvin: هذا هو التأمين. هكذا كانوا يوقّعون. ظننتُ أن معناه... لا أدري. «هيئة المال». # fe_surprised # holds ledger # FadeToBG moment_stamp
Ansel: التعاونية لا توقّع. عندنا ختم. كان عندنا ختمٌ دائمًا. عليه بجعة. # fe_neutral # corvin fe_surprised # player fe_neutral
Player: لكنه كان يرسل مال الشركة. أليس كذلك؟ كان يوصله بالبريد فقط. # fe_neutral # ansel fe_surprised
Narrator: يرفع أنسل يده ليخلع نظّارته. وهو لا يضع نظّارة. لا بدّ أنها حركة أبيه. # ansel fe_reads
Ansel: قبل أن أسافر، بحثتُ عن «كونستانس» في دفاترنا. أردتُ أن أعرف كم دفعنا. # fe_neutral # player fe_neutral
Ansel: لا توجد مطالبة. لا ملفّ، ولا حتى رقم. التعاونية الشمالية لم تدفع فلسًا واحدًا لسولتمير قط. # fe_angry # instant_emotion # player fe_surprised # corvin fe_surprised
Narrator: يهبط شيءٌ في الموقد. جلس كورفن على صندوق الفحم، وهو فارغ، فدوّى. # FadeToBG cottage_receipts # with corvin # corvin fe_sad
Corvin: فما الذي تولّيتُه أنا إذًا؟ حين نفد؟ # fe_sad # with ansel # player fe_neutral # ansel fe_shy
Ansel: لا أعرف. لكن لم يكن هناك صندوقٌ قط. # fe_neutral # player fe_surprised # corvin fe_sad
-> END

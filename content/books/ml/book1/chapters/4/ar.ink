// Mooring Lights, chapter 4: Something to Get Up For

VAR player_name = "نورا"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR caught_rope = 0
VAR ending = "read"
VAR kissed = 0
VAR keepsake = "photograph"
VAR ansel = 0           // how warm things are between her and the stranger
VAR danced = "elias"    // with whom she spent the wedding: elias, ansel or frost
VAR wedding_outfit = "of2_knit"
VAR rabbit = 0       // she met the purser by the stone, and got her rabbit back

-> dawn

=== dawn ===
CMD FadeToBG lantern_dawn
CMD PlayMusic lantern_room
Narrator: حتى الصباح كنتما قد غليتما الإبريق خمس مرات، ولم يأتِ أحدٌ لشرب شايه. # FadeToBG moment_cross # elias fe_neutral
Narrator: انطفأ الضوء في البحر عند العاشرة ولم يعد. ومنذ ذلك الحين لم يجلس إلياس.
Narrator: رسم بقلم الرصاص علامة صليبٍ على الزجاج، حيث كان الضوء. # aside # FadeToBG lantern_cross
Player: ماذا هناك؟ على ذلك الخطّ؟ # fe_neutral # FadeToBG moment_cross
Elias_coat: ماء. # fe_neutral
Player: وخلف الماء؟ # fe_neutral
Elias_coat: جزيرة نوراي. أنظر إليها منذ وُلدت. أربعة عشر ميلًا. لا فانوس يبلغ ضوؤه أربعة عشر ميلًا. # fe_angry # player fe_surprised
{ kissed:
    Narrator: ليلة أمس قبّلتِه، ثم قال البحر شيئًا. وكلاكما شديد الحذر في اختيار أيّ الأمرين يذكر. # player fe_shy # elias fe_shy
- else:
    Narrator: ما زال وشاحكِ حول عنقه. ولن يفتح أيّ منكما هذا الموضوع. # player fe_shy # elias fe_shy
}
Player: قد يكون أيّ أحد يا إلياس. شخصٌ وجد إشارةً قديمة في كتاب. # fe_neutral
Elias_coat: ليست في أيّ كتاب. # fe_angry # player fe_sad
Narrator: تعرفين ذلك. كنتِ حاضرةً حين قالها جونا. أردتِ فقط أن تري إن كان ذلك سيساعد.
Elias_coat: لا تخبري الآخرين. ليس اليوم. عندهم اليوم عرس. # fe_neutral
Player: والليلة؟ # fe_neutral
Elias_coat: الليلة سأعدّ. إن كانت هي نفسها فسأظنّ شيئًا. وحتى ذلك الحين لن أظنّ أيّ شيء. # fe_angry # player fe_sad
Tilda_wedding: تركتما الموقد ينطفئ. # fe_angry # player fe_surprised # elias fe_surprised # FadeToBG lantern_dawn # with player elias_coat
Narrator: صعدت بمعطفها الجيد، وفي يدها سفرجلة. تنظر إليكما. وتنظر إلى النافذة. # player fe_shy # elias fe_shy
Narrator: ثم تُخرج من جيبها خرقة، وتنظّف الزجاج، كلّه، من طرفٍ إلى طرف. # aside # FadeToBG moment_cleans
Narrator: حين تنتهي يصير البحر صافيًا حتى يمكن عدّ أمواجه. والعلامة ما زالت هناك. لقد مسحت من حولها. # aside # FadeToBG lantern_cross
Tilda_wedding: هناك بيانو يجب نقله. قيل لي إن هنا من يحمل. # fe_neutral # player fe_happy # elias fe_neutral # FadeToBG lantern_dawn # with player elias_coat
-> way_down

=== way_down ===
Narrator: إلى الميناء طريقان. تيلدا وإلياس ينزلان الدرج. إنه أقصر، ولا يمكن الكلام عليه. أما الطريق فيدور ويمرّ بالحجر.
* [FREE c4_steps انزلي معهما]
    Narrator: في منتصف الدرج تقطع تيلدا السفرجلة. لكلّ واحدٍ ثلث. # FadeToBG moment_quince # with player elias_coat tilda_wedding # tilda fe_reads
    Narrator: كأنكم تعضّون عمود بوابة. ولعشر دقائق لا يضطرّ أحدٌ إلى قول شيء. # player fe_surprised # FadeToBG lighthouse_day # with player elias_coat tilda_wedding # elias fe_angry
    Tilda_wedding: لهذا خُلقت. # fe_happy
* [FREE c4_road خذي الطريق وحدكِ]
    -> at_the_stone
- -> boathouse

=== at_the_stone ===
CMD PlayMusic hush
-> groom

=== groom ===
CMD FadeToBG cape_road_dusk
~ rabbit = 1
Narrator: سبقكِ أحدهم. عند الحجر رجلٌ بزيّه الرسمي، وبجانبه كيس بحّارة. # with player purser # purser holds list # player fe_surprised # purser fe_neutral
Narrator: لم يطلع الضوء تمامًا بعد. وهو يقرأ بصوتٍ عالٍ، من قائمة. # purser fe_reads
Purser: فروست، ويليام، واحدة، ذهاب. فروست، بيتر، واحدة، ذهاب. ليوم السبت. # fe_sad # holds list
Narrator: إنه محصّل التذاكر. سيتزوّج بعد ساعات. يضع إصبعه تحت السطر قبل أن يلتفت. # purser fe_reads
Purser: أطلب منهما يد أمّهما. تُطلب اليد من العائلة، ولا عائلة غيرهما. # fe_shy # player fe_shy # FadeToBG moment_asks
Player: وماذا يقولان؟ # fe_neutral
Purser: يفكّران. لم يكونا سريعين في الصباح قط. # fe_neutral
Narrator: فتنتظرين معه. في الميناء يُسقط أحدهم صينية، ويصعد صوت ميرا التلّ وراءها.
Narrator: انفلتت إحدى الورود الخشبية. تدحرجها الريح في العشب، وتقف عند طرف حذائه. # player fe_surprised # purser fe_surprised # aside # FadeToBG cape_road_toe
Purser: سأعدّ هذا موافقة. # fe_happy # player fe_happy # FadeToBG moment_asks
Player: خذها قبل أن يغيّرا رأيهما. # fe_happy
Narrator: يعيد الوردة إلى أخواتها. ثم يبقى على ركبةٍ واحدة، ويفكّ كيسه. # FadeToBG cape_road_dusk # purser fe_reads
Purser: أنتقل اليوم إلى بيتها. أفرغتُ مقصورتي. وكان فيها شيءٌ ليس لي. # fe_neutral # with player
Narrator: بين أرجوحة نومٍ وآلة سدس يُطلّ أحدهم. رماديٌّ، وله أذنٌ واحدة. # player fe_surprised # FadeToBG moment_called_for
Narrator: وحول عنقه بطاقة أمتعة: «أرنب. سيأتي من يستلمه.» # purser holds rabbit # player fe_neutral
Player: لكنه كان في الحقيبة. أنا وضعته فيها. # fe_surprised
Purser: أخرجتِه ليرى الضوء. وحين رسونا كان ما زال جالسًا عند المؤخّرة. # fe_shy # holds rabbit # player fe_sad
Purser: كتبتُ إلى أمكِ. عادت الرسالة مغلقة. فصرتُ أمسح غباره أيام الجمعة. # fe_neutral # holds rabbit
Player: عشرين عامًا؟ # fe_shy
Purser: تحسّبًا. # fe_neutral # holds rabbit # player fe_shy
Narrator: تضمّينه إلى وجهكِ. رائحته زيت محرّكاتٍ وحساء. كان أكبر بكثير في ما مضى. # player holds rabbit # purser holds nothing # player fe_shy # FadeToBG moment_rabbit
Narrator: حين تبصرين من جديد، يكون محصّل التذاكر مادًّا إليكِ قائمته والقلم المبلّل. وهو ينظر إلى البحر من خلفكِ. # purser holds list # FadeToBG cape_road_dusk # with player purser
Purser: عليكِ أن توقّعي بالاستلام. # fe_neutral # holds list
Narrator: فتوقّعين باستلام أرنبٍ واحد. ثم تعدّلين ربطة عنق المحصّل، فيقف ساكنًا تمامًا، كرجلٍ يُوزَن. # player fe_happy # purser fe_shy
-> boathouse

=== boathouse ===
CMD FadeToBG boathouse_laid
CMD PlayMusic harbor_theme
Narrator: في العاشرة تكون في ورشة القوارب فوانيس ورقية، وستون كرسيًّا، ورائحة بصل. وعلى القارب نصف المكتمل مفرش طاولة. # aside # FadeToBG boathouse_cloth
Mira: إلى اليسار! اليسار! هذه الكعكة! يساركم [b]الآخر![/b] # fe_angry # with player # player fe_surprised # FadeToBG boathouse_laid
Narrator: إلياس وثلاثة من أبناء عمّ ميرا يُدخلون البيانو. يمرّ أمامكِ بارتفاع ذقنكِ، وهو يدندن. # aside # FadeToBG moment_humming
{ ending:
- "lamp":
    Narrator: أناسٌ لم تعرفيهم يومًا يحيّونكِ من فوق أكوام الكراسي: «انتبهي للستين». صارت نوعًا من صباح الخير. # player fe_happy # FadeToBG boathouse_laid
- "shared":
    Narrator: أناسٌ لم تعرفيهم يومًا يحيّونكِ من فوق أكوام الكراسي. خالةُ أحدهم تعدّل ياقتكِ، ولا تنتظر أن تُشكر. # player fe_happy # FadeToBG boathouse_laid
- else:
    Narrator: يقول لكِ الناس من فوق أكوام الكراسي: «أمسية جميلة، أمس. بعض الريح». ويغمزون بشدّةٍ لا بدّ أنها تؤلم. # player fe_happy # FadeToBG boathouse_laid
}
Player: ماذا أستطيع أن أفعل؟ # fe_happy # FadeToBG moment_busy
Mira: تستطيعين ألّا ترتدي هذا. # fe_happy
Player: أملك ثلاثة أشياء يا ميرا. اثنان منها لجدّتي. # fe_shy
Mira: طلبتُ إنزال صندوق جدّتكِ، ووضعتُ فيه أشياء لم تكن لها. خلف الشراع. هيّا! # fe_happy # player fe_happy
CMD OpenCloset wedding of2_knit wedding_outfit
{ wedding_outfit == "of5_oilskin":
    Mira: هذا معطفٌ مشمّع. # fe_surprised # player fe_shy
    Player: هذا عرسٌ فيه قسّ يقع في الأشياء. # fe_happy
    Mira: ...احجزي لي مكانًا خلفكِ. # fe_happy
- else:
    Mira: استديري. والآن ابقي هكذا، ولا تأكلي شيئًا فيه شمندر. # fe_happy # player fe_happy
}
CMD OpenHairCloset wedding {haircut}
Corvin_wedding: آنسة بيل. أنتِ إلى الطاولة الثانية، بين تيّار هواء وأخت محصّل التذاكر. حاولتُ أن أكون عادلًا مع الجميع. # fe_neutral # holds list # player fe_surprised # FadeToBG moment_seats
Narrator: مع كورفن لايل قائمة. صنعها بنفسه، بالمسطرة، ويستمتع بها أكثر مما يودّ أن يراه أحد. # player fe_happy # corvin fe_happy
Player: سمحوا لك بتوزيع المقاعد؟ # fe_happy
Corvin_wedding: طلبت مني السيدة فروست. قلتُ إن الناس قد لا يحبّون أن أقول لهم أنا أين يجلسون. # fe_neutral # holds list
Corvin_wedding: قالت إن آل لايل يقولون لهم أين يجلسون منذ ثمانين عامًا، وهذه المرة هناك حساءٌ على الأقلّ. # fe_shy # holds list # player fe_happy
Player: وأين تجلس أنت؟ # fe_happy
Narrator: يبحث في قائمته، وجهًا وظهرًا. لقد نسي أن يضع نفسه فيها. # corvin fe_reads # player fe_surprised
Mira: يجلس بجانبي. يمكنه أن يمسك المرق. # fe_neutral # corvin fe_shy # player fe_happy # FadeToBG boathouse_laid # with player corvin_wedding
Jonah_wedding: مركب الظهر تجاوز العوّامة! عليه القبطان، وأربعة صناديق بصل، وراكبٌ واحد، ذكر! # fe_happy # FadeToBG boathouse_laid # with player mira
Mira: هذا عازف البيانو. تعالي، قبل أن يرى الطقس ويعود إلى بيته. # fe_happy # player fe_happy
-> passenger

=== passenger ===
CMD FadeToBG harbor_arrival
CMD PlayMusic harbor_rain
Narrator: البحر بلون الأردواز، وفيه موجٌ عالٍ لم يكن فيه أمس. تدخل العبّارة الميناء بالعرض، محرجة.
Narrator: ينزل رجلٌ واحد. معه معطفٌ رمادي، وحقيبة واحدة، ووجهٌ غسلته الرحلة كما يُغسل قميص. # with ansel # ansel fe_sad
Narrator: يضع الحقيبة، ويطوي تذكرته نصفين، ثم نصفين، ويبحث عن مكانٍ يرميها فيه. # ansel holds ticket
Mira: تأخّرتَ! # fe_angry # player fe_happy # ansel fe_surprised # FadeToBG moment_by_the_sleeve
Ansel: نعم. أظنّ أنني تأخّرت. أنا آسف جدًا. # fe_shy
Mira: هل أحضرتَ نوتاتك معك؟ # fe_neutral
Ansel: نوتاتي... لا. أبحث عن... # fe_neutral
Mira: إنه في ورشة القوارب. أمامك عشر دقائق. أهذا ما سترتديه؟ # fe_angry # ansel fe_surprised # player fe_surprised
Narrator: ينظر إلى نفسه ليرى ماذا يرتدي. # ansel fe_reads
Ansel: نعم. # fe_shy
Player: وجهه أخضر يا ميرا. دعيه يتنفّس. # fe_happy
Mira: فليتنفّس على الإيقاع. هل تعزف «وداع البحّار»؟ # fe_neutral
Ansel: لم أعزف منذ تسعة عشر عامًا. # fe_reads # player fe_neutral
Mira: ومتواضع! أعجبني. # fe_happy # ansel fe_surprised
Narrator: تمسكه من كمّه. ومن فوق كتفه يرسل إليكِ نظرة، نظرةَ من يطلّ من نافذة قطارٍ انطلق قبل موعده. # player fe_shy # ansel fe_surprised
Narrator: يمكنه أن يقول إنه خطأ. وترينه يحاول. لكن على الرصيف بلدةً بأكملها، بأجمل قبّعاتها، تبتسم له. # aside # FadeToBG harbor_arrival
Ansel: بأيّ مقام؟ # fe_shy # FadeToBG moment_by_the_sleeve
-> wedding

=== wedding ===
CMD FadeToBG boathouse_wedding
Narrator: يجلس إلى البيانو كما يُجلس إلى طاولةٍ وقع عليها شجار. # with ansel_piano # ansel fe_reads
Narrator: يخلع قفّازيه. يطويهما. يضع إصبعًا على مفتاح، بخفّةٍ لا تُخرج منه صوتًا. # aside # FadeToBG boathouse_gloves
Narrator: أول نغمة خاطئة. يقول للبيانو: «عفوًا». # FadeToBG boathouse_wedding # with ansel_piano # ansel fe_reads
CMD PlayMusic warm_evening
Narrator: ثم لا تعود خاطئة. خلفكِ يضع أحدهم صينيةً من يده. # ansel fe_happy
Elias_wedding: ليس هذا هو البيانو الذي حملتُه. # fe_surprised # with player # player fe_surprised # alone
Narrator: بل هو نفسه. فيه مفتاحان ميّتان، وإحدى قوائمه خشبةٌ جرفها البحر. اكتشف أمر المفتاحين، وصار يعزف من حولهما. # alone # with ansel_piano # ansel fe_happy
Narrator: تدخل السيدة فروست العجوز على عكّازيها. ومحصّل التذاكر ينتظرها تحت زينةٍ من أعلام الإشارة، تقول لمن يقرؤها: «أحتاج إلى قاطرة». # alone # with purser frost # purser fe_shy # frost fe_happy
Narrator: يقول القسّ: «في الصحة وفي المرض»، وهو واقف على لوحٍ جافّ، بعيدًا عن كل شيء. # FadeToBG moment_in_case
Purser: تحسّبًا. # fe_neutral
Frost: تحسّبًا لأيّ شيء؟ # fe_happy
Purser: تحسّبًا لأيّ شيء كان. # fe_shy # frost fe_happy
Narrator: يُخرج قلمه، ويبلّله بلسانه، ويكتب اسمها في قائمته، بعرض الصفحة كلها. # aside # FadeToBG wedding_list
Narrator: تبحثين عن منديل. كورفن يمدّ إليكِ منديله، دون أن يلتفت. وهو مرتوقٌ أيضًا. # player fe_sad # corvin fe_sad # FadeToBG moment_hanky
Mira_wedding: لو بكت لاستطعتُ أن أبكي! لماذا لا تبكي؟ # fe_angry # player fe_shy # FadeToBG boathouse_wedding # with player tilda_wedding
Tilda_wedding: بكت حصّتها. # fe_neutral # player fe_sad
Narrator: ثم يدفعون الطاولات جانبًا. ينظر عازف البيانو حوله، لعلّ أحدًا يوقفه. لا أحد يفعل. # player fe_happy # mira fe_surprised # FadeToBG boathouse_wedding # with player mira_wedding
Mira_wedding: لا تقفي هكذا! على أحدٍ أن يرقص أولًا، وأنا على حذائي مرق! # fe_happy # player fe_surprised
* [FREE c4_elias اطلبي من إلياس]
    ~ danced = "elias"
    ~ elias += 1
    -> with_elias
* [FREE c4_pages اجلسي بجانب العازف]
    ~ danced = "ansel"
    ~ ansel += 1
    -> with_ansel
* [FREE c4_bride اطلبي من العروس]
    ~ danced = "frost"
    -> with_frost

=== with_elias ===
Player: ارقص معي. # fe_shy # alone # with elias_wedding # elias fe_surprised
Elias_wedding: أنا لا أرقص. # fe_neutral
Player: ماذا تفعل في الأعراس؟ # fe_happy
Elias_wedding: أنا أحمل. # fe_neutral # player fe_happy
Narrator: يفكّر في الأمر. ترين الفكرة تصل، وترينه يفحصها من تحت، خشية العفن. # elias fe_surprised
CMD FadeToBG moment_carry
Narrator: ثم يحملكِ، بكل بساطة، وذراعه تحت ركبتيكِ، ويمشي بكِ في الورشة على إيقاع الموسيقى، وعيناه إلى الأمام.
CMD FadeToBG moment_carry
Player: إلياس. الجميع ينظرون. # fe_shy
Elias_wedding: ينظرون إلى البيانو. # fe_neutral
Narrator: لا ينظرون إلى البيانو. وأبناء حدّاد بدؤوا بالتصفيق. # player fe_happy # elias fe_shy
Player: أستطيع أن أمشي. # fe_happy
Elias_wedding: أعرف. # fe_happy
Narrator: يدور دورتين، ثم دورةً بطيئة. وحين ينزلكِ ينزلكِ كالزجاج، ويبقى ممسكًا بمرفقكِ حتى يتأكد أنكِ ستقفين. # player fe_shy # elias fe_shy
-> cake

=== with_ansel ===
Narrator: تجلسين على طرف المقعد. ويتزحزح هو، ليُفسح مكانًا أكبر مما يوجد. # alone # with player ansel_piano
Ansel_piano: هل ستقلبين الصفحات؟ # fe_shy # player fe_happy
Player: لا توجد صفحات. # fe_neutral
Ansel_piano: لا. لكن كان هناك دائمًا من يقلبها لي. وأجدني أترك له فراغًا. # fe_shy # player fe_shy
CMD FadeToBG moment_pages
Narrator: فتراقبين يديه، وحين يومئ تميلين وتقلبين صفحةً من لا شيء. يتنفّس الصعداء، ويمضي اللحن.
CMD FadeToBG moment_pages
Player: قلتَ إن ذلك كان منذ تسعة عشر عامًا. # fe_neutral
Ansel_piano: كنتُ في العاشرة. بيع البيانو. وبعدها قلتُ إنني لم أحبّه قط. # fe_shy
Ansel_piano: يقول المرء شيئًا كهذا ليعاقب أحدًا. ثم يكون قد قاله. # fe_sad # player fe_shy
Narrator: يومئ. فتقلبين الصفحة. يمرّ كمّكِ أمام عينيه، فيعزف الجمل الأربع التالية مغمض العينين.
Ansel_piano: قلبتِها مبكرًا. # fe_happy # player fe_happy
Player: إنها مقطوعة صعبة. # fe_happy
-> cake

=== with_frost ===
Player: سيدة فروست. أتسمحين لي؟ # fe_shy # alone # with frost # frost fe_surprised
Frost: أخيرًا. كلهم حذرون معي إلى حدّ أنني أودّ أن أصرخ. # fe_happy
Narrator: وتناول عكّازيها للقسّ، فيكاد يتعثّر بهما. # player fe_happy
Narrator: لا وزن لها. ورائحتها كافورٌ وجِنّ. تضع قدميها على قدميكِ، كما يفعل الأطفال، وتقول: «انطلقي». # FadeToBG moment_waltz
CMD FadeToBG moment_waltz
Narrator: فتنطلقين. تدوران حتى تصير الفوانيس خطًّا واحدًا طويلًا. وهي تضحك، بلا صوت، وفمها مفتوحٌ على آخره.
Narrator: تقول في أذنكِ: «رقصتُ هنا مع ابني ويل. كان في الخامسة. وقف على قدميّ. قلتُ ليتني أعرف كيف يكون ذلك.»
CMD FadeToBG moment_waltz
Player: وكيف هو؟ # fe_shy # frost fe_happy
Narrator: تقول السيدة فروست العجوز: «عالٍ». ومحصّل التذاكر ينتظرها عند حافة الحلبة، ومعه العكّازان وكوب ماء. # player fe_happy
Narrator: تقول: «إن احتجتِ إلى شيءٍ يومًا يا بنت... أعني كرسيًّا مثلًا. أيّ شيء.» # player fe_shy
-> cake

=== cake ===
CMD PlayMusic harbor_theme
Narrator: على محصّل التذاكر أن يلقي كلمة. وهو يخشاها منذ أغسطس. يقف، ويفتح قائمته، ويقرأ التاريخ. # alone # with player purser # purser holds list # FadeToBG boathouse_wedding # purser fe_reads
Purser: في أربعين عامًا كتبتُ أسماء تسعة آلافٍ ممّن رحلوا. نكتبهم عند السلّم، ونقول: انتبه لخطوتك. # fe_neutral # holds list # frost fe_happy # with frost
Purser: لم تكن عندي خانةٌ للعائدين. لم يطلبها أحد. # fe_sad # holds list # player fe_neutral
Narrator: يبحث بإصبعه عن الموضع.
Purser: يوم الخميس رسمتُ واحدة. # fe_shy # holds list # player fe_shy
Narrator: ثم يجلس. ويمرّ وقتٌ قبل أن يفهم الناس أن هذا كل شيء. تحت الطاولة أمسكت السيدة فروست بكمّه. # frost fe_shy # FadeToBG moment_tablecloth
Narrator: تتأمّلين مفرش الطاولة. إنه مفرش قارب، ونظيف جدًا. والجميع يتلطّفون فينظرون إلى الكعكة. # aside # FadeToBG moment_wedding_cake
Mira_wedding: الكعكة! فيها شيء، فعضّي كسيّدةٍ راقية. # fe_happy # alone # with player # player fe_surprised # FadeToBG boathouse_wedding
Player: ماذا فيها؟ # fe_surprised
Mira_wedding: الحظّ. في إحدى القطع حظّ. غالبًا ما يكون نقودًا. مرةً كان حشوة ضرس، لكنه استعادها. # fe_happy
* [FREE c4_corner قطعة الزاوية، التي عليها مرساة من سكّر]
    CMD RandomReward ml4_cake Diamonds 3
    Narrator: يرنّ شيءٌ على سنّكِ. تُخرجينه بأهدأ ما يمكن. لكن أخت محصّل التذاكر رأته، وبدأت تصفّق. # player fe_shy
* [FREE c4_middle قطعة الوسط، التي لا يريدها أحد]
    CMD RandomReward ml4_cake Diamonds 3
    Narrator: محروقةٌ قليلًا، كما هي الأوساط. فيها قطعة نقدٍ ملفوفة بورق، وعلى الورق: «كنتُ أعرف أنكِ أنتِ. م.» # player fe_happy
- Narrator: تأخذين صحنًا إلى عازف البيانو. لم يأكل شيئًا. ينظر إلى القاعة كلها، وجهًا وجهًا، كأنه يعدّها. # without mira # with ansel # FadeToBG boathouse_wedding # ansel fe_neutral
Player: كنتَ رائعًا. تفضّل. إنها بالبرقوق. # fe_happy # FadeToBG moment_slice # ansel fe_reads
Ansel: شكرًا لكِ. أتسمحين لي بسؤال؟ السيدة ذات الوشاح الأصفر. كم عمرها؟ # fe_neutral
Player: ميرا؟ ثمانية وعشرون. لماذا؟ # fe_neutral
Ansel: وأذناها من أمها؟ # fe_neutral # player fe_surprised
Narrator: يبدو أنه جادّ. تنظرين إلى أذنَي ميرا. إنهما أذنان. # mira fe_happy # FadeToBG boathouse_wedding # with mira_wedding
Jonah_wedding: أنا آسف جدًا! عندي شيء أقوله، وسأقوله بصوتٍ أعلى من اللازم! # fe_shy # player fe_surprised # ansel fe_surprised # FadeToBG boathouse_wedding # with player ansel # without mira
Narrator: يقف جونا عند الباب وسمّاعاته حول عنقه. تدخل الريح من جانبه، وتُطفئ نصف الفوانيس. # aside # FadeToBG boathouse_blown
Jonah_wedding: كان عازف البيانو على الخطّ. فاته المركب. إنه على البرّ الرئيسي. وعنده زكام. # fe_neutral # player fe_surprised # ansel fe_shy # FadeToBG boathouse_wedding # with player ansel
Narrator: تحتاج القاعة إلى بعض الوقت لتستدير. ستون كرسيًّا تصرّ، واحدًا بعد الآخر. # aside
Mira_wedding: فمن هذا إذًا؟ # fe_surprised # instant_emotion # player fe_surprised # without jonah # ansel fe_shy
CMD PlayMusic lantern_mystery
Narrator: لقد نهض. في يده كعكة، ويبحث عن مكانٍ يضعها فيه. # ansel fe_shy
Ansel: حاولتُ أن أقول ذلك. على الرصيف. أنا في غاية الأسف. لقد استمتعتُ كثيرًا. # fe_shy
Ansel: اسمي أنسل مون. من التعاونية الشمالية للتأمين. قسم المطالبات. # fe_neutral # player fe_surprised # mira fe_surprised
Narrator: ينكسر صحن. المسافة إلى الأرض طويلة، في ورشة قوارب. # aside # FadeToBG boathouse_shards
Corvin_wedding: التأمين. # fe_angry # alone # FadeToBG boathouse_wedding
Ansel: نعم. عندي بعض الأسئلة عن سفينة. مضى على الأمر زمنٌ طويل جدًا. # fe_neutral # corvin fe_surprised
Narrator: ثم تتذكّر سولتمير، كلها دفعةً واحدة، أنها تركت شيئًا على النار.
Narrator: يذهبون بأدب. يأخذون معاطفهم وأطفالهم. ويأخذ القسّ الحساء. وبعد دقيقتين لا يبقى إلا ستون كرسيًّا. # without corvin mira # FadeToBG boathouse_left # aside
Narrator: العروس آخر من يخرج. تقف أمامه وتقول: «عزفك جميل أيها الشاب. يا للخسارة.» # frost fe_sad # with player ansel frost # ansel fe_sad # player fe_neutral
-> everyone_left

=== everyone_left ===
CMD FadeToBG moment_come
-> empty

=== empty ===
Narrator: عند الباب الخلفيّ ترين ميرا تلوّح لكِ بكلتا ذراعيها. شفتاها تقولان شيئًا. إما «تعالي» وإما «اهربي». # with player mira_wedding # mira fe_surprised # player fe_surprised # FadeToBG moment_come
Narrator: عاد أنسل مون إلى الجلوس، وسط كل تلك الكراسي. يأكل كعكته، لأنكِ أحضرتِها. # player fe_sad # FadeToBG moment_slice # ansel fe_reads
* [FREE c4_go اخرجي إلى الآخرين]
    -> outside
* [PRICE_TIER 103 ID c4_piano ابقي معه، وأغلقي الباب بالمزلاج]
    ~ ansel += 2
    -> nocturne

=== outside ===
CMD FadeToBG harbor_boxes
CMD PlayMusic night_water
Narrator: يقفون خلف صناديق السمك، كلهم، بثياب العرس. وقد بدأت الريح تشتدّ. # with player mira_wedding corvin_wedding # mira fe_surprised # corvin fe_reads
Mira_wedding: أمسكتُ كمّه! أعطيتُه [b]كعكة![/b] طلبتُ منه «وداع البحّار»، أمام [b]الأرامل![/b] # fe_angry # player fe_shy
Corvin_wedding: سيطلب أوراق السفينة. ثم سيسأل عن المدفوعات. وسيكون في غاية اللطف. هكذا هم دائمًا، قبل أن يعدّوا. # fe_angry # player fe_sad
Elias_wedding: لا يستطيع أن يفعل الكثير في يوم. # fe_neutral # alone # with player
Jonah_wedding: ليس يومًا. عندي النشرة. هناك عاصفة قادمة من آيسلندا، وقد أحضرت عائلتها معها. # fe_sad # player fe_surprised # alone # with player elias_wedding
Jonah_wedding: العبّارة باقيةٌ في الميناء حتى يوم الأحد. لا يستطيع أن يغادر. # fe_neutral # player fe_sad # elias fe_angry
Narrator: تصغون إلى هذا قليلًا. خلف الألواح، في الورشة الفارغة، بدأ أحدهم يرصّ الكراسي. بعنايةٍ كبيرة.
Mira_wedding: إنه يرتّب المكان. أوه، هذا فظيع. إنه [b]لطيف.[/b] # fe_sad # without jonah
Tilda_wedding: على أحدٍ أن يكلّمه. # fe_neutral # player fe_neutral # alone # with player mira_wedding
Narrator: تلاحظين أن المكان حولكِ صار أوسع. أربعمئة إنسان تراجعوا خطوةً إلى الوراء. # without mira tilda # player fe_surprised
Player: أنا؟ أنا هنا منذ ثلاثة أيام! # fe_angry
Tilda_wedding: صحيح. أنتِ لا تعرفين شيئًا. ابقي هكذا. # fe_happy # player fe_neutral
Narrator: يضع إلياس معطفه على كتفيكِ. ويقضي مع الياقة وقتًا أطول قليلًا مما تحتاج إليه. # without mira tilda # aside # FadeToBG moment_coat
Elias_wedding: سأكون عند النافذة. في العاشرة إلا عشرًا. # fe_shy # player fe_shy # with player
-> uphill

=== nocturne ===
CMD PlayMusic harbor_rain
Narrator: تدفعين المزلاج. وفي الفناء تغطّي ميرا عينيها بيديها. # FadeToBG boathouse_bolted # with player
Ansel: لستِ مضطرةً إلى البقاء. الناس عادةً لا يبقون. # fe_reads # FadeToBG moment_bolted
Player: هل يذهبون دائمًا هكذا؟ # fe_neutral
Ansel: في العادة يعرضون عليّ كرسيًّا أولًا. # fe_happy # player fe_happy
Narrator: هناك ستون منها. لم تريه يبتسم من قبل. ترتفع ابتسامته من جهةٍ واحدة، ثم يعيدها إلى مكانها، كقلمٍ ثمين. # ansel fe_happy # player fe_shy
Player: اعزف شيئًا لم يطلبه أحد. # fe_happy
CMD FadeToBG boathouse_nocturne
CMD PlayMusic lilacs_at_nine
Narrator: تتكئ الريح على الباب. ينطفئ فانوسٌ بعد فانوس، حتى لا يبقى إلا الذي على البيانو، ويداه فيه.
Narrator: لحنٌ بطيء، يبدأ كأنه دخل من الباب الخطأ. يستدير، ويعتذر، ويجرّب الباب التالي.
Player: ما هذا؟ # fe_neutral # FadeToBG moment_unfinished
Ansel_piano: لا أعرف. كان أبي يدندنه وهو يحلق ذقنه. ولم أعرف قط ما هو. # fe_shy # player fe_neutral
Narrator: يصعد اللحن. تقولين لنفسكِ: الآن سيصل. وهناك يرفع يديه. # player fe_happy
Player: أكمل! # fe_surprised
Ansel_piano: لا أستطيع. كان يتوقف هنا دائمًا. أظنّ أنه كان قد وصل إلى ذقنه. # fe_shy # player fe_happy
Narrator: تضحكان، ثم يتوقف هو عن الضحك. ينظر إلى المفاتيح. # ansel fe_reads # player fe_happy
Ansel_piano: يمكنني أن أخترع له نهاية. قيل لي إن الناس يفعلون ذلك. # fe_neutral # player fe_sad
Player: لا تفعل. # fe_angry
Narrator: تضعين يدكِ على النغمة الأخيرة، حيث كانت يده. المفاتيح ما زالت دافئة. يضع يده بجانبها، وبينهما مفتاحٌ أبيض واحد. # player fe_shy # ansel fe_shy # FadeToBG moment_gap
Narrator: هذا كل شيء. تجلسان أمام كراسي عرسٍ بأكمله، والريح تحاول مرةً بعد مرة أن تضبط اللحن.
Ansel_piano: الشمعة توشك أن تنتهي. يجب أن أخبركِ لماذا جئت، قبل أن يحلّ الظلام. سيبدو ذلك أفضل. # fe_neutral # FadeToBG moment_unfinished
-> uphill

=== uphill ===
CMD FadeToBG moment_turns
Narrator: في التاسعة والنصف تصعدين إلى الرأس مع رجلٍ من شركة التأمين. الريح قوية حتى إن عليكما أن تتناوبا على الكلام. # FadeToBG moment_turns
Player: ألا ينتظرك أحد؟ في البيت؟ # fe_neutral
Ansel: نبتة. # fe_neutral # player fe_happy
Narrator: يحمل حقيبته بين ذراعيه، كشيءٍ قد يستيقظ. وكلما جاء الشعاع توقف، كل مرة، ليدعه يمرّ. # ansel fe_reads # player fe_happy
Player: لا داعي لأن تنتظره. لن ينزعج. # fe_happy # ansel fe_neutral
Ansel: أقرأ عنه منذ كنتُ في الثالثة والعشرين. لا يمكن للمرء أن يمشي خلاله هكذا ببساطة. # fe_shy
Player: واسمك حقًا «مون»؟ كالقمر؟ # fe_happy
Ansel: نعم. لماذا؟ # fe_neutral
Player: هذه منارة. أنت المنافس. # fe_happy
Narrator: يفكّر في الأمر. وبعد سبع خطواتٍ يضحك، مرةً واحدة، ويلتفت ليرى من الذي ضحك. # ansel fe_happy
Narrator: ثم لا يعود يضحك. ينظر من جانبكِ إلى البحر. # ansel fe_surprised # player fe_neutral # FadeToBG moment_behind_her
Ansel: عندكم ضوءٌ ثانٍ هناك. # fe_surprised # player fe_surprised
Narrator: لا تلتفتين. لا حاجة بكِ إلى ذلك. في الأعلى، خلف زجاج غرفة المصباح، رجلٌ يعدّ.
Narrator: طويلة، تقولين لنفسكِ. طويلة.
Ansel: وواحدةٌ قصيرة. ما معناها؟ # fe_neutral
CMD TimerStart 8 2
Player: هذه؟ # fe_shy
* [FREE c4_fisher «هذا صيّاد.»]
    Player: هذا صيّاد. # fe_happy
    Ansel: في هذا الجوّ؟ # fe_surprised
    Player: إنه صيّاد سيّئ. # fe_neutral
* [FREE c4_nothing «لا أرى شيئًا.»]
    Player: لا أرى شيئًا. # fe_neutral
    Narrator: ينظر من البحر إليكِ. وأنتِ واقفةٌ وظهركِ إليه. # player fe_shy
    Ansel: لا. # fe_neutral # player fe_shy
- Narrator: يُخرج من معطفه دفترًا، ويكتب الساعة. وتقلب الريح له الصفحة. # ansel holds notebook # player fe_sad # FadeToBG lighthouse_hill # with player ansel
-> letter

=== letter ===
CMD FadeToBG inn_keys
CMD PlayMusic cottage_clock
Narrator: في سولتمير نُزلٌ واحد. إنه ممتلئ الليلة، يقول صاحبه، وينظر إلى ثمانية مفاتيح على ثمانية خطاطيف. # FadeToBG inn_keys # aside
Narrator: وهكذا يعلّق أنسل مون معطفه في مطبخكِ أنتِ. يسأل أين المسمار. ويمسح المسمار. # FadeToBG cottage_tea # with player ansel
Player: يمكنك أن تنام على الأريكة الخشبية. عليها تيّار هواء، لكنه معتادٌ على الناس. # fe_neutral # with ansel
Ansel: هذا لطفٌ كبير. يجدر بي أن أقول إنكِ لستِ من ينتظرني. تنتظرني سيدة اسمها هستر بيل. # fe_neutral # player fe_surprised
Narrator: تهدأ الريح ثانيةً، كما تفعل حين تريد أن تسمع شيئًا.
Player: توفّيت جدّتي في سبتمبر. # fe_sad
Narrator: لا يقول إنه آسف. ينهض عن الكرسيّ، ويقف وذراعاه إلى جانبيه، حتى يكفي ما وقف. # ansel fe_sad
Ansel: لا بدّ أنها كتبت هذه قبل ذلك بقليل إذًا. # fe_neutral # player fe_surprised
Narrator: يُخرج من جيب صدره ظرفًا فُتح بسكّين، وقُرئ حتى لان. # ansel holds envelope # ansel fe_reads
CMD ShowItem old_letter
Narrator: تعرفين قلم الرصاص هذا أينما كان. # player holds letter # ansel holds nothing # player fe_reads # FadeToBG moment_patience
Narrator: «عزيزي السيد مون. كنتُ أتساءل متى سيسأل أحدكم. تعالَ في نوفمبر، فالمركب يكون نصف فارغ، وكذلك خزانة الطعام.»
Narrator: «ستقدّم لك حفيدتي الشاي. قل لها عمّ تبحث. فهي لا تعرف بعدُ كم تعرف.»
Player: كانت تعرف أنك ستأتي. وأنني سأكون هنا. # fe_shy # holds letter
Ansel: هناك ملاحظةٌ في ذيلها. فكّرتُ فيها كثيرًا. # fe_neutral # player fe_neutral
Narrator: تقلبين الورقة. # player fe_reads
Narrator: «ملاحظة: ستكذب عليك في البداية. دعها. هذا طبعٌ في العائلة.» # instant_emotion # player fe_surprised
Narrator: يبدأ الإبريق بالغناء. ينظر إليكِ أنسل مون عبر الطاولة، بيده قلم رصاص، وعنده كثيرٌ من الصبر. # player fe_shy
Ansel: أهو كذلك؟ # fe_neutral
Player: لا. # fe_happy # holds letter
-> END

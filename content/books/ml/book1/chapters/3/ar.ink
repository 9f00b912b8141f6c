// Mooring Lights, chapter 3: Two Long, One Short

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
VAR showed_log = 0
VAR saw_wreck = 0
VAR keepsake = "photograph"
VAR memorial_outfit = "of1_ferry"
VAR ending = "read"     // what became of the page: read, shared or lamp
VAR stays = 0
VAR pedals = 1
VAR moved_piece = 0
VAR kissed = 0          // she kissed Elias by the lamp
VAR kept_offer = 0      // she kept Corvin's contract
VAR phones = 0       // Jonah's headphones: 1 she held them, 2 she hung them round his neck

-> kitchen

=== kitchen ===
CMD FadeToBG cottage_tea
CMD PlayMusic cottage_clock
Narrator: تدخل تيلدا. تمسح قدميها، مع أن الأرض أقلّ استحقاقًا لذلك من الحذاء. # with player elias tilda # player fe_surprised # elias fe_sad # tilda fe_reads
Tilda: ضعي ماءً على النار. لا أستطيع أن أقول هذا ويداي فارغتان. # fe_reads # FadeToBG moment_widows # player fe_angry
Tilda: في اليوم العاشر كان عندهم أربع أرامل، ولا جثث. ورجلٌ من شركة التأمين، معه ورقتان. # fe_sad
Tilda: الورقة الأولى: السفينة كانت متعفّنة. فلا يأخذ أحدٌ فلسًا، ويدخل لايل العجوز السجن. # fe_neutral
Tilda: الورقة الثانية: الحارسة نامت. فهو إذًا حادث. وهم يدفعون عن الحوادث. # fe_neutral
Elias: كم؟ # fe_angry
Tilda: ما يكفي. كل شهر، لكل عائلة. إحدى الأربع أختي الصغيرة. تزوّجت في عيد الفصح، ولم يكن عندها إلا معطف. # fe_sad # elias fe_sad # player fe_sad
Narrator: يبدأ الإبريق بالطقطقة. # FadeToBG moment_hob
Tilda: فصعدتُ إلى هستر وطلبتُ منها. كنتُ قد أعددتُ خطبة. قالت نعم قبل أن أبلغ الجملة الثانية. # fe_shy # FadeToBG moment_widows
Player: وأمي؟ # fe_angry
Tilda: سألتها روث تلك الليلة: أهذا صحيح؟ وكان صاحب الورقتين جالسًا هناك. # fe_sad # player fe_sad
Tilda: ويوم الجمعة كنتِ على المركب، مع أرنبكِ القماشيّ. # fe_shy
Player: دفعت الثمن بنا نحن. # fe_angry
Tilda: نعم. # fe_neutral # nods
Tilda: جلستُ بجانب هذا الأمر عشرين عامًا. قلتُ لنفسي إن أطلتُ الجلوس، فقد يصير لها أُنسًا من نوعٍ ما. # fe_sad # player fe_neutral
* [FREE c3_angry «كان عليكِ أن تخبري أحدًا.»]
    Player: كان عليكِ أن تخبري أحدًا. كان لديكِ عشرون عامًا. # fe_angry
    Tilda: نعم. كنتُ أنهض كل صباح لأفعل ذلك. ثم أرى الدخان من فرن ميرا. # fe_sad # player fe_reads # sighs
* [FREE c3_cup أعطيها الكوب]
    Narrator: تضعين الكوب في يديها، وتُغلقينهما حوله. يداها صغيرتان جدًا. # tilda holds cup # player fe_reads # FadeToBG moment_hold # tilda fe_reads
    Tilda: لا تكوني لطيفة. ليس عندي ما أرتديه لمناسبةٍ كهذه. # fe_shy # holds cup # looks_away
- Player: والمصباح، ليلةَ وصولي؟ أنتِ من أشعله. # fe_surprised # FadeToBG moment_hold
{ saw_ladder:
    Tilda: صعدتُ ذلك السلّم. وكنتِ قد رأيتِ درجاته. قلتُ: إن نظرت إلى حذائي مرةً أخرى فسأعضّها. # fe_happy # player fe_surprised # elias fe_neutral # holds cup
- else:
    Tilda: هناك سلّم حديديّ على الجرف. صعدتُه وأنا في السبعين، وبهذه الركبة. # fe_neutral # player fe_surprised # elias fe_neutral # holds cup
}
Tilda: أوامر هستر. «أشعليه ليلةَ تأتي، لترى أن في البيت أحدًا.» # fe_shy # holds cup # player fe_shy
Player: والشاي؟ كان هناك شاي. وأنا خائفة من ذلك الشاي منذ أمس. # fe_angry
Tilda: كانت رحلتكِ طويلة. # fe_neutral # player fe_shy # holds cup # elias fe_happy # shrugs
Narrator: تضطرّين إلى النظر في النار قليلًا. # player fe_reads
Player: أين الصفحة يا تيلدا؟ # fe_neutral # FadeToBG moment_fell_off
Tilda: قصّتها كي لا يجدها لايل. ولم تخبرني أنا أيضًا. قالت إنكِ ستعرفين. # fe_neutral # holds cup # denies
Tilda: «إنها في المكان الذي كانت تقع منه دائمًا.» # fe_neutral # elias fe_neutral # holds cup
Player: المكان الذي كنتُ أقع منه دائمًا... # fe_reads
* [FREE c3_step الدرجة الستون]
    Player: الدرجة المخلخلة! # fe_happy
    Tilda: لم يكن يُسمح لكِ بالصعود. وكان هناك الكثير غيرها لتقعي منه. # fe_neutral
    Narrator: يتنحنح إلياس. وقد احمرّ وجهه قليلًا. # elias fe_shy # player fe_surprised # elias looks_away
* [FREE c3_quay طرف الرصيف]
    Player: الرصيف. وقعتُ من طرفه في الماء! # fe_happy
    Elias: صحيح. لكن ليس مشيًا على الأقدام. # fe_happy # player fe_surprised # nods
* [FREE c3_bike الدرّاجة]
    ~ elias += 1
    Player: الدرّاجة. بدوّاسةٍ واحدة. كنتُ أقع عنها كل يوم. # fe_happy
    Narrator: ينظر إليكِ إلياس كأنكِ وصلتِ لوحين للتوّ بلا فجوة. # elias fe_happy
- Elias: أخرجتُها من الماء ذلك الصيف. كنتُ أنوي إصلاحها وإعادتها. # fe_shy # player fe_surprised # tilda fe_happy
Elias: ثم رحلتِ. وبدا لي بيعها قلّة أدب. # fe_shy # player fe_shy # shrugs
-> page

=== page ===
CMD FadeToBG boathouse_bicycle
CMD PlayMusic lantern_mystery
Narrator: عند منتصف الليل تُنزلان الشيء الأحمر من العوارض. ما زالت له دوّاسة واحدة. وطلاؤه بديع.
Player: أأنت طليتها؟ # fe_surprised # with elias # elias fe_shy # FadeToBG boathouse_night
Elias: كل بضع سنوات. من الجيّد أن يكون عند المرء شيءٌ لا ينتهي. # fe_shy # player fe_happy # shrugs
Elias: مرّت بي هستر في الربيع. نظرت إليها طويلًا. ثم طلبت مفكّ براغٍ وكوب شاي. # fe_neutral # player fe_surprised
Narrator: المقبض الأيسر أحدث من الأيمن. وفي داخل الأنبوب لفافة ورقٍ رفيعة كسيجارة. # player holds page # player fe_surprised # elias fe_surprised # aside # FadeToBG boathouse_tube
Narrator: «9 نوفمبر. ريحٌ غربية نشطة. أُشعل المصباح عند الغروب، وهو مضاء وأنا أكتب.» # FadeToBG boathouse_night # with player elias # player holds page # player fe_reads # elias fe_reads
Narrator: «العاشرة إلا عشرًا: كونستانس تُشير. طويلتان وقصيرة. العاشرة إلا دقيقتين: تنكسر نصفين في عرض البحر.» # player fe_reads # elias fe_reads
Narrator: «فعلت ذلك ببطء، مثل رغيف. لم يكن هناك أيّ صوت.» # instant_emotion # aside # elias fe_sad # FadeToBG sea_halves
Narrator: «كنتُ قد وضعتُ الإبريق على النار.» # FadeToBG moment_steam
CMD FadeToBG moment_floor
Narrator: ينطوي بجانب الدرّاجة كلّه، مثل مسطرة نجّار. تجلسين على الأرض، وتتمسّكين به.
CMD FadeToBG moment_floor
Elias: طويلتان وقصيرة. كان قريبًا من البيت. ولم يكن خائفًا. # fe_sad # player fe_sad
Player: لا. كان سعيدًا. لقد سمعتَه. # fe_shy # denies
CMD PlayMusic boathouse_plane
Narrator: بعد وقتٍ طويل يمسح أنفه بقطعة من قماش الشراع، ولا يخطر لأيّ منكما أن يعود إلى بيته.
Elias: عندي الدوّاسة الأخرى. منذ كنتُ في الحادية عشرة. # fe_shy # FadeToBG moment_one_pedal # player fe_reads
Player: ولم تركّبها قط؟ # fe_neutral
Elias: لو ركّبتُها لانتهت الدرّاجة. ولوجب أن آخذها إلى أحد. # fe_reads
Narrator: يُخرجها من دُرج. إنها ملفوفة بصفحة جريدةٍ من القرن الماضي. # player fe_reads # elias fe_reads
Elias: الدرّاجة درّاجتكِ. أو بالأحرى درّاجة ميرا. أنتِ من سرقها. # fe_happy # player fe_happy # chuckles
* [FREE c3_pedal ركّبيها]
    ~ pedals = 2
    Narrator: تدور نصف دورةٍ أكثر مما ينبغي. يغمض إلياس عينيه من الصوت، لكنه يدعكِ تكملين. # elias fe_surprised # FadeToBG moment_spanner
    Player: هكذا. انتهت. # fe_happy # FadeToBG boathouse_night
    Elias: فظيع. الآن أحتاج إلى شيء آخر لا أُنهيه أبدًا. # fe_happy
    Narrator: لا ينظر إلى القارب وهو يقولها. # elias fe_shy # elias looks_away
* [FREE c3_nopedal اتركيها بدوّاسة واحدة]
    Player: لا، دعها. لم أصل بهذه الدرّاجة مرةً إلى حيث كنتُ ذاهبة. # fe_neutral
    Elias: هذا سببٌ لإصلاحها. # fe_happy
    Player: لقد أوصلتني إلى هنا. # fe_shy
    Narrator: يلفّ الدوّاسة من جديد، وهو يبتسم للجريدة. # elias fe_reads # elias chuckles
- Narrator: في الخارج، قبيل الفجر، يتوقف المطر. إنه التاسع من نوفمبر. # elias fe_sad # player fe_neutral
-> board

=== board ===
CMD FadeToBG cottage_room
CMD PlayMusic cottage_clock
Narrator: يوصلكِ إلى البيت، فهو على طريقه، لمن يسكن في البحر. في البيت أبقى أحدهم النار مشتعلة، وترك على حافة الموقد لبّ إجّاصة. # aside # FadeToBG cottage_core
Narrator: يتوقف عند حافة النافذة. كنتِ قد نسيتِ رقعة الداما. # player fe_reads # FadeToBG moment_sill # elias fe_reads
{ moved_piece:
    Elias: لعب أحدهم. # fe_surprised
    Player: أنا لعبت. في الليلة الأولى. قلتُ لعلّ «ألف» يحتاج إلى بعض المساعدة. # fe_shy
    Elias: كنتُ تاركًا ذلك الحجر هناك عمدًا. # fe_reads
    Player: لكنه أكل اثنين! # fe_angry
    Elias: ثم تأكل هي خمسة. كان فخًّا. كانت تبنيه منذ أغسطس. # fe_happy # player fe_surprised
    Narrator: ينظر إلى الرقعة طويلًا. ثم يلعب عنها بالحجر الأبيض، خمس قفزاتٍ صغيرة، ويرفع أحجاره هو واحدًا واحدًا. # elias fe_reads # player fe_reads # FadeToBG moment_jumps
    Elias: هكذا. كم كانت ستفرح. # fe_happy # player fe_shy
- else:
    Elias: لم تلمسيها. # fe_reads # FadeToBG moment_sill
    Player: كان الدور للأسود. فقلتُ: لعلّ الأسود سيعود. # fe_shy
    Elias: لم أستطع. إن لعبتُ انتهت في أربع نقلات. نظرتُ إليها من كل جهة. ونظرتُ مرةً من النافذة. # fe_sad # player fe_sad # denies
    Narrator: يمسح بإبهامه قليلًا من الغبار حول الرقعة كلها، ويتركها واقفةً كما هي. # elias fe_reads
    Elias: لم يبقَ عندها إلا الوقت، ومع ذلك ظلّت تلعب بسرعة. # fe_shy
}
Player: ألم تتكلما حقًا؟ تسع سنوات؟ # fe_neutral
Elias: كانت تقول: «همم». وما زلتُ أحاول أن أفهم بعضها إلى اليوم. # fe_happy # player fe_happy # chuckles
Narrator: فات وقت النوم. يُعدّ عصيدة، في القِدر الصحيحة، دون أن يبحث عنها. وتغفين فوقها والملعقة في يدكِ. # elias fe_happy # FadeToBG moment_porridge
Narrator: حين تستيقظين تجدين معطفًا فوقكِ، وفي الخارج أقصى ما سيبلغه الضوء اليوم. # FadeToBG cottage_day # player fe_surprised # with player
-> corvin

=== corvin ===
CMD FadeToBG harbor_rain
CMD PlayMusic harbor_theme
Narrator: كورفن لايل ينتظر على الرصيف، تحت ذراعه دفتر حسابات، وبلا مظلّة. # FadeToBG moment_answer # corvin fe_neutral
Corvin: لقد وجدتِها. تمشين كمن في جيبها صفحة. # fe_neutral # holds ledger # player fe_surprised
Player: أرسل أبوك أربعة رجال إلى البحر على نصفَي سفينة. # fe_angry
Corvin: نعم. # fe_sad # player fe_surprised # nods
Narrator: كنتِ قد أعددتِ ثلاث جملٍ أخرى. لم تعد لها فائدة.
Corvin: اقرئي هذه، ثم اقرئي تلك. ثم افعلي ما تشائين. # fe_neutral # holds ledger # FadeToBG moment_ledgers
Narrator: أربعة أسماء كل شهر، عشرين عامًا. في السنوات الأربع عشرة الأولى وقّعت شركة التأمين. ثم يتغيّر الخطّ. # player holds ledger # corvin holds nothing # player fe_reads
Player: «ك. ل.» هذا أنت. # fe_angry # holds ledger
Corvin: نفد الصندوق قبل ستة أعوام. لم أشأ أن أذكر ذلك. كان الناس قد اعتادوا على أفرانهم. # fe_shy # player fe_reads # looks_away
Player: كنتَ تدفع لهم [b]من مالك[/b]؟ # fe_surprised # holds ledger
Corvin: ذهب البيت أولًا، ثم اللوحات. لعلّكِ لاحظتِ كم أحرص على هذا الحذاء. # fe_happy # player fe_sad # player holds nothing
Corvin: إنه الحذاء الوحيد. # fe_shy # shrugs
{ showed_log:
    Player: في تلك الليلة في المنارة، لم تكن تعرف أين هي حقًا. # fe_neutral # FadeToBG moment_answer
    Corvin: كانت أصدق دقيقةٍ عشتُها منذ سنين. ولم ترُق لي. # fe_happy # player fe_happy
- else:
    Player: وعرضك لشراء المنارة؟ كل ذلك المال؟ # fe_angry # FadeToBG moment_answer
    Corvin: كان الورق ممتازًا. أما الشيك فكان سيرتدّ حتى النرويج. # fe_happy # player fe_happy
}
Corvin: إن خرجت تلك الصفحة إلى العلن، فستطالب شركة التأمين بكل شيء. من ميرا. ومن نجّاركِ. مع الفوائد. # fe_neutral # player fe_sad
Player: وستنتهي شركتكم. # fe_angry
Corvin: وهذا أيضًا. أكون كاذبًا لو أغفلتُه. وأنا أُغفله عادةً. # fe_happy
Corvin: الليلة في الثامنة سيقفون هنا ويقرؤون أربعة أسماء. لم يسمحوا قط بأن يكون اسمها بينها. # fe_sad # player fe_angry
Corvin: لا أستطيع أن أقول لكِ ما الصواب. أستطيع فقط أن أقول كم يكلّف. هذا كل ما علّمونا إياه. # fe_neutral # denies
-> eggs

=== eggs ===
Narrator: يهمّ بالانصراف، فتتذكرين أن في جيب معطفكِ شيئًا. إنه من حرير، وقد غُسل. # player fe_surprised
Player: أظنّ أن هذا لك. كانت فيه بيضتان. # fe_shy # FadeToBG moment_silk
Narrator: ينظر كورفن لايل إلى الجورب. عنده جوابٌ جاهز لكل شيء آخر كان يمكن أن تُخرجيه من ذلك الجيب. # corvin fe_surprised
Corvin: عندي دجاجة. لا يُعتمد عليها أبدًا. # fe_shy # player fe_happy
Player: وهل أفطرتَ أنت أمس؟ # fe_sad
Corvin: لا ينبغي أن يكون المرء عاطفيًا في أمر الفطور. # fe_neutral # denies
Narrator: يطوي الجورب بحيث يختفي الرتق في الداخل. ويحتاج إلى محاولتين. # corvin fe_reads # player fe_shy
Corvin: كانت جدّتكِ تعيد الجورب إلى عمود بوابتي، وفيه حبّة بطاطا. لم نناقش الأمر قط. استمرّ ذلك ستة أعوام. # fe_shy # player fe_happy
Corvin: لا أظنّ أن العقد معكِ؟ أودّ أن أسحبه قبل أن يُحرجنا كلينا. # fe_neutral
* [FREE c3_giveback أعيدي إليه الظرف]
    Player: تفضّل. لم أوقّعه. # fe_neutral # holds envelope # FadeToBG moment_sheep
    Corvin: لا. بل رسمتِ عليه نعجة. # fe_surprised # holds envelope # player holds nothing # player fe_shy # denies
    Player: كان ذلك في الليلة الأولى. لم أستطع النوم. # fe_happy
    Narrator: يضعه في جيب صدره، حيث يضع الآخرون منديلًا، ويربّت عليه مرةً واحدة. # corvin holds nothing # corvin fe_shy # FadeToBG moment_breast_pocket
* [FREE c3_keep «أودّ أن أحتفظ به.»]
    ~ kept_offer = 1
    Player: أودّ أن أحتفظ به. لن يعرض عليّ أحدٌ مبلغًا كهذا مرةً أخرى. # fe_happy # holds envelope # FadeToBG moment_sheep
    Corvin: إنه لا يساوي ثمن ورقه. # fe_neutral # denies
    Player: لكنك قلتَ إن الورق ممتاز. # fe_happy # holds envelope
    Narrator: يفتح فمه، ثم يغلقه. لم تريه يفقد جملةً من قبل. يبدو بذلك أصغر بعشر سنوات. # corvin fe_surprised
- Narrator: يمضي على الرصيف، منتصب القامة، بحذائه الوحيد. ويلتفّ حول كل بركة ماء. # without corvin # player fe_happy # player holds nothing # aside # FadeToBG harbor_puddles
-> dressing

=== dressing ===
CMD FadeToBG cafe_rolls
CMD PlayMusic cafe_oven
Narrator: تدفعينها أمامكِ عبر الباب. ما زال جرس المقود يعمل. # player fe_happy # FadeToBG moment_pushed_in
Mira: لا. # fe_surprised # player fe_shy # FadeToBG moment_friends # denies
Player: كنتُ مدينة لكِ بدرّاجة. # fe_shy
Narrator: تدور حولها دورة. وتضغط على الإطارين كمن تشتري بطيخًا. # mira fe_reads # FadeToBG moment_handlebar
{ pedals == 2:
    Mira: دوّاستان! أتعرفين إلى أين كنتُ [b]سأصل؟[/b] # fe_happy # player fe_happy
- else:
    Mira: دوّاسة واحدة. إنها درّاجتي إذًا حقًا. # fe_happy # player fe_happy
}
Mira: لا أبكي، إنه البصل. أعرف أن هذا مخبز. # fe_shy # player fe_happy # looks_away
Mira: ولا يمكنكِ أن تذهبي الليلة بهذا. ولا بمفرش طاولة، وهو الشيء المكويّ الوحيد عندي. # fe_angry # FadeToBG moment_friends # player fe_shy
Narrator: إنها تخبز منذ الرابعة. الأرغفة على الكراسي كلها. # FadeToBG cafe_rolls # aside
Mira: تركت جدّتكِ هنا حقيبةً في سبتمبر. قالت: «ليوم التاسع». ظننتُها تقصد الخبز. # fe_neutral # player fe_surprised # FadeToBG moment_friends
CMD OpenCloset memorial of1_ferry memorial_outfit
{ memorial_outfit == "of6_lantern" or memorial_outfit == "of4_gala":
    Mira: أوه. أوه، لا. ها أنا أبكي على العجين. # fe_shy # player fe_surprised
    Player: أهو أكثر من اللازم؟ # fe_shy
    Mira: إنه متأخر عشرين عامًا، وهو ما يلزم تمامًا. # fe_happy # nods
- else:
    Mira: جيد. تبدين كواحدةٍ من أهل البلدة. # fe_happy # player fe_happy # nods
    Player: أبدو كمن أمضت ليلتها في ورشة قوارب. # fe_shy
    Mira: هذا ما قلتُه. [b]وأريد[/b] أن أسمع التفاصيل. # fe_happy
}
Player: ميرا، لو كان بوسعكِ أن تعرفي شيئًا عن أبيكِ، لكنه قد يكلّفكِ الفرن... # fe_sad # mira fe_surprised
Narrator: لأول مرة لا نكتة عندها. ترينها تبحث عن واحدة. # mira fe_sad # mira looks_away
Mira: أهو شيء جميل؟ هذا الشيء؟ # fe_neutral
Player: كان قريبًا من البيت. ولم يكن خائفًا. # fe_shy
Narrator: تأخذ رغيفًا، تقسمه نصفين، وتعطيكِ النصف الأكبر. # mira holds bread # player holds bread # FadeToBG moment_bigger_half # mira fe_reads # player fe_reads
Mira: إنه مجرد فرن. # fe_happy # holds bread # player fe_sad # shrugs
-> coat

=== coat ===
CMD FadeToBG boathouse_coat
CMD PlayMusic boathouse_plane
Narrator: قاربت الساعة السابعة. شذّب إلياس لحيته، وجرح نفسه، وهو واقفٌ أمام مسمارٍ عليه معطف. # with player elias # elias fe_reads
Narrator: معطفٌ أزرق، بياقةٍ لم تعد على الموضة منذ وُلدتِ. تصل رائحة الكافور منه إلى الباب. # aside # FadeToBG boathouse_camphor
Elias: إنه معطفه الجيد. تركه في البيت. قال إنها مجرد بضاعة. # fe_sad # player fe_sad # FadeToBG boathouse_coat # with player
Elias: أقيسه كل عام. وكان دائمًا أكبر مني. فأذهب بالكنزة. # fe_shy
Narrator: يُنزله. يُدخل ذراعًا، ثم الأخرى. يفعل ذلك بسرعة، كمن ينزل إلى ماءٍ بارد. # FadeToBG boathouse_night # with player elias_blue # player fe_sad # elias fe_angry
Narrator: يضمّ طرفيه، وينظر إلى نفسه. ينتهي الكمّان حيث تبدأ يداه بالضبط. # elias fe_surprised # FadeToBG moment_sleeves
Player: إنه على مقاسك. # fe_neutral
Elias_blue: صرتُ في عمره. لم أكن قد حسبتُ ذلك. # fe_surprised # player fe_sad
Narrator: لا يتحرك أيّ منكما. وجد في الجيب أشياء: تذكرة عبّارة، وقطعة خيط، ونصف حبّة نعناع. # elias fe_sad # FadeToBG moment_pocket
* [FREE c3_scarf لفّي وشاحكِ حول عنقه]
    Narrator: تخلعين وشاحكِ. عليكِ أن تقفي على أطراف أصابعكِ، وينحني هو قليلًا، وترين موضع الجرح على ذقنه. # player fe_shy # elias fe_shy # with elias_coat # FadeToBG moment_century
    Player: ليكون عليك شيءٌ من هذا القرن. # fe_happy
    Narrator: يمسك طرفه كأنه قد ينفجر. ولا يعيده، لا في تلك اللحظة، ولا بعدها. # elias fe_reads
* [FREE c3_mint اكسري حبّة النعناع نصفين]
    Narrator: يلزم لذلك مطرقة. طعمها طعم معطف. تقفان وتمصّانها، بجدّيةٍ كبيرة، حتى لا يبقى منها شيء. # player fe_happy # elias fe_happy # FadeToBG boathouse_night # with player elias_blue
    Elias_blue: كان دائمًا يترك لي النصف. # fe_shy # player fe_sad
    Narrator: عند الخروج يرتجف من البرد. فتعطينه وشاحكِ، وتقولين إنكِ تشعرين بالحرّ. # player fe_shy # with elias_coat
- Elias_coat: إن لم أستطع الوقوف هناك، فقفي بجانبي. # fe_shy # player fe_shy
-> to_the_quay

=== to_the_quay ===
CMD PlayMusic night_water
-> frost

=== frost ===
CMD FadeToBG harbor_early
Narrator: أطفؤوا مصابيح الرصيف كلها إلا واحدًا. جئتِ مبكرة، وكذلك عجوزٌ طاعنة على عكّازين، تقف في مهبّ الريح تمامًا. # FadeToBG moment_frost
Frost_scarf: لا بدّ أنكِ البنت. أنا أمّ الأخوين فروست. اثنان من الأربعة لي. أقولها أولًا دائمًا، ليرتاح الناس. # fe_neutral # player fe_sad
Player: يؤسفني ذلك كثيرًا يا سيدة فروست. # fe_sad
Frost_scarf: نعم. هل ستأتين غدًا؟ # fe_neutral
Player: وماذا غدًا؟ # fe_neutral
Frost_scarf: سأتزوّج. لا بدّ أن أحدًا أخبركِ. هناك بيانو. # fe_happy # player fe_surprised
Narrator: تلزمكِ لحظة. فتمنحكِ إياها، وتنقل ثقلها من العكّاز الأيسر إلى الأيمن.
Player: في اليوم التالي... لهذا؟ # fe_surprised
Frost_scarf: كان دائمًا أسوأ أيام السنة، اليومُ التالي. يكون الجميع قد عادوا إلى بيوتهم، ويبقى كل ذلك الكعك. # fe_neutral # player fe_sad
Frost_scarf: فقلتُ له: إن كنتَ تريدني فليكن في العاشر. وعلى كل حال سيكون عليه أن يتقاسمني مع التاسع. # fe_happy # player fe_shy
Narrator: تنظرين حيث تنظر. عند عمود الحبال يقف محصّل تذاكر العبّارة، ممسكًا حقيبة يدها بكلتا يديه. # player fe_surprised # aside # FadeToBG harbor_handbag
Player: ألا يزعجه ذلك؟ # fe_neutral # FadeToBG moment_frost
Frost_scarf: كان محصّل التذاكر يومها أيضًا. باعهما تذكرتَي عودةٍ ليوم السبت. لم يستعملاهما. فأعاد إليّ ثمنهما. # fe_neutral # player fe_sad
Frost_scarf: فقلتُ لنفسي: هذا رجلٌ لا يطيق أن يبقى حسابٌ مفتوحًا. # fe_happy # player fe_happy
Narrator: بدأ الآخرون يصلون، اثنين اثنين وثلاثةً ثلاثة، بلا مصابيح. تتأبّط ذراعكِ. وليس لأنها تحتاج إلى ذراع. # player fe_shy
-> headphones

=== headphones ===
Narrator: تحت المصباح الوحيد يقف جونا ومعه ورقة. ليس بحاجةٍ إليها. فيها أربعة أسماء. # FadeToBG harbor_lamp # with jonah_bare # jonah holds list
Jonah_bare: أخلع السمّاعات من أجل هذا دائمًا. وإلا بدا كأنني أنتظر جوابًا. # fe_shy # with player frost_scarf # player fe_sad # frost fe_sad # FadeToBG harbor_lamp # alone
Narrator: يمسكها أمامه كأنها قبّعة شخصٍ آخر. لا يدري أين يضعها. لا يدري ذلك منذ اثني عشر عامًا. # FadeToBG moment_phones
* [FREE c3_hold أمسكيها عنه]
    ~ phones = 1
    Narrator: يريكِ كيف: من القوس، لا من السلك أبدًا. وحين لا ينظر تضعين إحداهما على أذنكِ. ليس فيها شيء، لكنه شيءٌ يصغي بكل جوارحه. # player fe_reads
* [FREE c3_neck علّقيها حول عنقه]
    ~ phones = 2
    Narrator: تعلّقينها حول عنقه، وتسحبين وشاحه فوقها حتى لا يراها أحد. # player fe_shy # FadeToBG harbor_lamp # with player jonah_bare # jonah fe_shy
    Player: تحسّبًا. فقد يجيب أحد. # fe_shy
    Jonah_bare: نعم. هذا ما كنتُ سأقوله تمامًا. لكن بصوتٍ أعلى. # fe_shy # player fe_happy
- -> memorial

=== memorial ===
CMD FadeToBG harbor_memorial
CMD PlayMusic hush
Narrator: الثامنة. يقفون على الرصيف كما يقفون كل عام، وظهورهم إلى التلّ.
Jonah_bare: توماس آردن. # fe_sad # holds list # with player elias_coat # player fe_sad # elias fe_sad
Jonah_bare: سمير حدّاد. ويل فروست. بيتر فروست. # fe_sad # holds list
Narrator: تتحرك شفتا ميرا مع الاسم الثاني. وعلى مبعدةٍ تقف تيلدا، وفي يدها برتقالة لا تقشّرها. # with mira tilda # mira fe_sad # tilda fe_sad # tilda holds orange # alone
Jonah_bare: هنا إذاعة الميناء. لدينا أربعة رجال تأخّروا عن موعدهم. ما زلنا نصغي. # fe_sad # holds list
Narrator: ثم يأتي ذلك الصمت الذي لم يقل فيه أحدٌ منذ عشرين عامًا: هستر بيل. # aside
Narrator: الصفحة في يدكِ. لا وزن لها. إلياس بجانبكِ، ويومئ برأسه. أيًّا كان قراركِ، فهو يومئ. # FadeToBG moment_aloud # player fe_reads # elias fe_neutral # elias nods
Player: أودّ أن أقول شيئًا. أنا حفيدة هستر. # fe_angry
* [FREE c3_read اقرئي الصفحة بصوت عالٍ]
    -> read
* [FREE c3_share أعطيها للعائلات الأربع]
    -> share
* [PRICE_TIER 3 ID c3_lamp أشعلي المصباح، وادعيهم جميعًا إلى الصعود]
    -> lamp

=== read ===
~ ending = "read"
Narrator: تقرئينها. الريح، المصباح، العاشرة إلا عشرًا. عند «مثل رغيف» يخونكِ صوتكِ، فيكمل إلياس البقية عن ظهر قلب. # player fe_sad # elias fe_sad
Narrator: لا أحد يتحرك. ثم يستديرون، واحدًا بعد الآخر. لذلك صوتٌ كصوت البحر على الحصى. أربعمئة إنسان يرفعون أبصارهم إلى المنارة. # instant_emotion # player fe_surprised # elias fe_surprised # jonah fe_surprised # FadeToBG harbor_turned # aside
CMD FadeToBG harbor_turned
Corvin: كلّكم يفهم ما يعنيه هذا. ستقوم شركة التأمين بـ... # fe_sad # with player # player fe_surprised
Mira: بماذا؟ أنا لم أسمع شيئًا. هل سمعتَ شيئًا يا جونا؟ # fe_neutral # FadeToBG moment_deaf # shrugs
Jonah_bare: كانت السمّاعات على أذنيّ. # fe_neutral
Narrator: لا سمّاعات على أذنيه.
Tilda: أنا صمّاء في هذه الأذن. بل في كلتيهما. # fe_neutral # denies
Narrator: يسري الأمر بين الحشد كطبق أرغفة. أيّ صفحة؟ أيّ سفينة؟ أمسية جميلة. بعض الريح. # mira fe_happy
Narrator: ثم يقولها أحدهم من الخلف، بهدوءٍ تام: «هستر بيل». ثم آخر. ثم آخر. # with player mira tilda # player fe_sad # mira fe_shy # tilda fe_sad # FadeToBG harbor_turned
Elias_coat: أربعمئة شاهد. ولا فائدة من أيٍّ منهم. # fe_happy # player fe_happy # alone # with player
-> after

=== share ===
~ ending = "shared"
Player: هذه تخصّ أربع عائلات. أنا حملتُها فحسب. # fe_neutral # holds page
Narrator: تأتي ميرا. وتأتي أمّ الأخوين فروست على عكّازين. وتأتي تيلدا عن أختها. ويحمل إلياس الفانوس. # elias holds lantern # frost fe_sad # FadeToBG moment_shared # mira fe_reads # elias fe_neutral
Narrator: يقرؤونها ورؤوسهم متلاصقة، كأناسٍ حول نارٍ صغيرة جدًا. # mira holds page
Mira: كان قد أشار. كان في طريقه إلى [b]شايه[/b]. # fe_sad # holds page # frost fe_sad
Tilda: ها قد عرفتم ما فعلتُ. # fe_sad # mira fe_reads
Narrator: تنظر إليها السيدة فروست العجوز طويلًا. ثم تمدّ أحد عكّازيها ليمسكه أحد، لتتحرّر لها يد.
Narrator: لا يسمع أحدٌ ما يقال بعدها. لكن الصفحة تدخل الفانوس، والأربعة يمسكونها هناك معًا. # mira holds nothing # tilda fe_sad # aside # FadeToBG quay_burns
Corvin: كان ذلك هو الدليل الوحيد. # fe_surprised # mira fe_neutral # FadeToBG harbor_memorial # with mira
Mira: على ماذا؟ # fe_neutral # corvin fe_surprised # shrugs
Narrator: ثم تمرّ من أمامه، وتقف قبالة جونا، وتقول: «نسيتَ اسمًا. هستر بيل». # without corvin # with jonah_bare player # jonah fe_surprised # player fe_surprised
Jonah_bare: هستر بيل. # fe_neutral # player fe_sad # mira fe_sad
Jonah_bare: تأخّرت عشرين عامًا. وعُثر عليها. # fe_happy # player fe_sad # mira fe_happy
-> after

=== lamp ===
~ ending = "lamp"
~ elias += 1
Player: لن أقوله هنا. اصعدوا وانظروا. كلّكم. # fe_angry
Narrator: لم تطأ قدمٌ تلك المنارة منذ عشرين عامًا. ولا أحد يريد أن يكون الأول. # FadeToBG harbor_memorial # with player jonah_bare # jonah fe_surprised
Mira: أنا شجاعة إلى البوابة. أما ما بعدها فسنرى. # fe_shy
CMD FadeToBG lantern_dark
CMD PlayMusic lantern_room
Narrator: يصعدون ستةً ستة. وطوال المساء يُسمع من تحت: «انتبه للستين». «انتبهي للستين».
Narrator: تدع تيلدا كلَّ واحدٍ منهم يضع يده على الزجاج. والسيدة فروست العجوز تريد أن تعرف من يمسح الغبار. # with tilda frost_scarf # alone # tilda fe_neutral
Tilda: هي. كل يوم. لمصباحٍ لم يسمح لها أحدٌ بإشعاله. # fe_angry # player fe_sad # FadeToBG moment_received # nods
Player: لم ينطفئ تلك الليلة. هي فقط تركتكم تظنون ذلك. # fe_neutral
Narrator: تضعين الصفحة في السجلّ، حيث قُصّت منه. إنها تطابق. يقرؤونها ستةً ستة، ويصمتون صمتًا عميقًا. # player fe_reads # jonah fe_reads # tilda fe_reads
Jonah_bare: أتسمحين؟ # fe_shy
Narrator: يأخذ قلم الرصاص، ويكتب تحت التاسع من نوفمبر بخطّ كبير: «وصلت الرسالة. شكرًا يا هستر». # player fe_shy # tilda fe_shy # jonah fe_reads
Narrator: وبعده يوقّعون كلهم. يستغرق ذلك حتى التاسعة والنصف. وبعضهم يكتفي برسم سمكة. # player fe_happy # jonah fe_neutral # aside # FadeToBG lantern_signed
Corvin: هؤلاء كثيرون ممّن يستطيعون تدميري. # fe_neutral # FadeToBG lantern_dark # with player mira
Mira: فكن لطيفًا معنا إذًا. ابدأ بغسل الصحون. # fe_happy # corvin fe_surprised # player fe_happy
Narrator: ويخلع كورفن لايل حذاءه الوحيد كي لا يتلفه، ويحمل الأكواب. # corvin fe_shy # corvin holds cup
Tilda: حسنًا يا بنت. إنها منارتكِ. وذاك هو المفتاح الكهربائي. # fe_happy # without corvin # player fe_surprised # mira fe_happy # with player mira
Narrator: إنه عنيد. تمسك به أربع أيدٍ: يدكِ، ويدها، ويد ميرا، ويد إلياس. # player fe_happy # FadeToBG moment_switch
CMD FadeToBG lantern_room_town
Narrator: في الأسفل، في سولتمير، تصير النوافذ كلها ذهبًا دفعةً واحدة. # FadeToBG lantern_room_town # aside
-> after

=== after ===
CMD FadeToBG lantern_room_late
CMD PlayMusic warm_evening
{ ending != "lamp":
    Narrator: تُشعلينه بنفسكِ تلك الليلة. وتيلدا تصيح لكِ بالتعليمات من أسفل الدرجات المئة والاثنتي عشرة. # with player # player fe_happy
}
Narrator: بعد ذلك لا يبقى إلا أنتما والمصباح، يدور فوق رأسيكما. # player fe_shy # elias fe_shy # FadeToBG moment_keeps
{ keepsake:
- "letter":
    Player: سأرسل رسالة جدّتي. عليها طابعٌ أصلًا. # fe_neutral # holds letter
    Elias_coat: لكنه بالسعر القديم. # fe_happy # shrugs
    Player: ستدفع أمي الفرق إذًا. سيعجبها ذلك. سيكون عندها ما تتذمّر منه. # fe_happy
- "lantern":
    Narrator: على الأرض بينكما فانوس توماس آردن. وضع إلياس فيه فتيلًا جديدًا. # elias fe_neutral # player fe_neutral
    Elias_coat: لا بدّ أنها نزلت إلى الصخور من أجله تلك الليلة. بحبل. وحدها. # fe_sad
    Player: ثم احتفظت به لك. # fe_shy
- else:
    Narrator: ألصقتِ الصورة على الزجاج. وكلما مرّ الشعاع نفذ من شريط الورق، فظهر وجهه. # player fe_happy # elias fe_surprised # FadeToBG lantern_photograph # aside
    Player: ها هو. # fe_happy # FadeToBG moment_keeps
    Elias_coat: لي أذناه. ولم أسامحه على ذلك قط. # fe_happy # chuckles
}
Elias_coat: العبّارة تُبحر يوم الاثنين. عليّ أن أُعيد البيانو. # fe_reads # player fe_sad
Elias_coat: قد أحتاج إلى من تتكئ عليه. # fe_shy # player fe_shy # FadeToBG moment_lean
* [FREE c3_stay «أفضّل أن أُبقي النور مضاءً.»]
    ~ stays = 1
    Player: أفضّل أن أبقى وأُبقي النور مضاءً. لا بدّ أن يكون في البيت أحد. # fe_happy
    Narrator: يومئ عدة مرات، كأنه يقيس شيئًا. # elias fe_happy # elias nods
    Elias_coat: مزاريبكِ تحتاج إلى إصلاح. أيام الخميس؟ # fe_happy
    Player: أيام الخميس. هل تلعب الداما؟ # fe_happy
    Elias_coat: بشكل سيّئ. منذ تسع سنوات. # fe_happy # shrugs
* [FREE c3_back «سأذهب. وسأعود.»]
    Player: سأذهب لأُحضر أغراضي. ثم أعود. # fe_happy
    Elias_coat: هذا ما يقوله الناس على العبّارات. # fe_sad
    Player: سأشتري تذكرة ذهاب وعودة. لكن بالاتجاه المعاكس. # fe_happy
    Narrator: يلزمه لحظةٌ ليفهم. ثم ترين لأول مرة كيف يبدو حين يضحك. # elias fe_happy # elias chuckles
* { elias >= 3 } [FREE c3_kiss قبّليه]
    ~ stays = 1
    Narrator: لا تقولين شيئًا. وقد فعلتما ذلك كثيرًا حتى صرتما بارعَين فيه. # player fe_shy # elias fe_shy
    CMD FadeToBG moment_lamplight
    Narrator: يدور الشعاع. ظلام. طعمه ملحٌ وقلم رصاص. نور. ظلام. نور.
    CMD FadeToBG moment_keeps
    Elias_coat: أهذه «نعم» للبيانو؟ # fe_shy # player fe_shy
    Player: هذه «لا» للعبّارة. # fe_happy # denies
    ~ kissed = 1
- Narrator: الساعة في قاعدة المصباح تشير إلى العاشرة إلا عشر دقائق. إنها ساعة حارسة. لا تخطئ أبدًا. # player fe_neutral # elias fe_neutral # aside # FadeToBG lantern_clock
{ ending == "lamp":
    Player: بهذه السرعة؟ كانت ستكتب في السجلّ الآن. # fe_shy # FadeToBG moment_keeps # elias fe_neutral
- else:
    Player: العاشرة إلا عشرًا. كانت ستكتب في السجلّ الآن. # fe_shy # FadeToBG moment_keeps # elias fe_neutral
}
CMD PlayMusic lantern_mystery
CMD PanToBG sea_signal
Narrator: تنظرين إلى الخارج كما كانت تنظر. لا مركب على الماء الليلة. جونا قال ذلك.
Narrator: بعيدًا، حيث لا شيء، يضيء نورٌ صغير. # instant_emotion
Narrator: ينطفئ. ثم يضيء مرةً أخرى، بالطول نفسه.
Elias_coat: لا. # fe_surprised # player fe_surprised # FadeToBG sea_signal # with player # denies
Narrator: ثم مرةً ثالثة. قصيرة. # player fe_surprised # elias fe_surprised
Elias_coat: لم يستعمل أحدٌ هذه الإشارة منذ عشرين عامًا. # fe_surprised
Narrator: عثروا على ثلاثة رجال في ذلك الشتاء. هذا ما كُتب على الحجر. ثلاثة، واسم. # player fe_sad # elias fe_sad # FadeToBG moment_matches
Narrator: طويلة. طويلة. قصيرة. # player fe_surprised # elias fe_surprised
Narrator: تأخذين يده. وبيدكِ الأخرى تبحثين خلفكِ عن الكبريت.
Player: سأضع الإبريق على النار. # fe_neutral
-> END

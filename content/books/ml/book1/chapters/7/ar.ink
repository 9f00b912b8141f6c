// Mooring Lights, chapter 7: Four Evenings a Week

VAR player_name = "نورا"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR organ = 0
VAR saved_coal = 0
VAR told_ansel = 0
VAR sat_with_tilda = 0  // she stayed on the step instead of finding the right words
VAR continental = 0     // she was at the ball in the Lisle house
VAR ball_outfit = "of2_knit"
VAR apple = 0
VAR foot = 0         // the piano's old foot of driftwood: 1 in her coat, 2 back in the sea

-> jacket

=== jacket ===
CMD FadeToBG moment_signature
CMD PlayMusic lantern_mystery
Narrator: الواحدة صباحًا. على طاولتكِ دفتران متّفقان، وحولها ثلاثة أشخاصٍ لا يفهمون. # corvin fe_reads # player fe_reads # ansel fe_reads
Corvin: لا يمكن أن يأتي المال من لا شيء. لقد جرّبتُ ذلك. # fe_neutral
Ansel: كان كاتبًا. كنا نأكل لحم الضأن أيام الأحد. ونأكله ثانيةً أيام الاثنين. لم يكن يستطيع أن يكسب أربعة معاشات. # fe_neutral # player fe_happy
Player: وفي المساء؟ حين كان يخرج؟ # fe_neutral # ansel fe_shy
Narrator: ينظر أنسل إلى حقيبته، كما ينظر الناس إلى كلبٍ قيل لهم إنه لطيف. # ansel fe_shy # player fe_neutral # FadeToBG cottage_suitcase
Ansel: أحضرتُ البدلة معي. قلتُ: إن وجدتُها فعلًا، فقد تتعرّف عليها. # fe_shy # corvin fe_neutral # player fe_neutral # FadeToBG moment_signature
Narrator: إنها سترة سهرة. قديمة، ونُظّفت بالفرشاة كل أسبوعٍ من عمرها. مرفقاها يلمعان. # FadeToBG moment_jacket
Player: الكمّان مهترئان عند الطرف. من تحت. في الجهتين بالقدر نفسه. # fe_reads # ansel fe_neutral
Ansel: من الطاولة، على ما أظنّ. من إسناد ذراعيه. وقت العشاء. معها. # fe_shy # player fe_sad
Narrator: يأخذ كورفن الكمّ. إنه خبيرٌ في الأكمام. يديره إلى الضوء، ويضع معصمه على حافة الطاولة، كأنها شيءٌ آخر.
Corvin: ليس هذا من طاولة. لا يهترئ كمٌّ من العشاء. يجب أن يتحرّك المرء يمينًا ويسارًا. # fe_neutral # player fe_surprised # ansel fe_neutral
Narrator: يحرّك يديه. يسارًا، يمينًا. صعودًا، ثم نزولًا. # FadeToBG moment_slides
Narrator: لا أحد يقول شيئًا. عثرت الريح على ثقب المفتاح، وتنفخ فيه نغمةً واحدة. # FadeToBG cottage_keyhole
Ansel: لا. كان قد ترك ذلك. باع البيانو. وقال لي إنه لا مال فيه. # fe_angry # corvin fe_sad # FadeToBG moment_jacket # player fe_neutral
Narrator: تضعين يدكِ في الجيب الداخليّ. فيه قصاصة ورقٍ مرّت بالغسيل، وكُويت. # player fe_reads # FadeToBG moment_inside
Narrator: «فندق كونتيننتال. عازف بيانو، للمطعم والبار. الثلاثاء والخميس والجمعة والسبت، من الثامنة إلى الواحدة. السترة على العازف.» # player fe_reads # ansel fe_reads
Player: أربع أمسياتٍ في الأسبوع. # fe_surprised # holds page # FadeToBG moment_private # ansel fe_neutral
Player: أربع عائلات. # fe_neutral # holds page # corvin fe_surprised # ansel fe_surprised
Narrator: ينهض أنسل. يذهب إلى النافذة، حيث لا يُرى شيءٌ إلا هو نفسه. # FadeToBG moment_night_pane
Ansel: أمي كانت تكوي ذلك القميص. وكانت تكوي الياقة مرتين. قالت لنفسها: إن كان لا بدّ أن يذهب، فليكن أنيقًا على الأقلّ. # fe_shy # player fe_sad
-> grey_tape

=== grey_tape ===
CMD PlayMusic cottage_clock
-> drawer

=== drawer ===
Narrator: في قاع الحقيبة ملفّ مربوطٌ بشريطٍ رمادي. كُتب عليه «خاصّ»، بذلك الخطّ الواضح الخجول. # FadeToBG moment_folder
Ansel: هذا لم أفتحه قط. مكتوبٌ عليه «خاصّ». # fe_shy
Corvin: سيد مون. إنه ميّت منذ ستة أعوام. # fe_neutral
Ansel: نعم. لكن الكلمة ما زالت مكتوبة. # fe_neutral
Narrator: يدفعه إليكِ عبر الطاولة، وينظر إلى الموقد. فأنتِ من يفكّ العقدة. # player fe_reads # ansel fe_shy
Narrator: تسمعين عن هذه الورقة منذ يوم وصولكِ. إنها أرقّ مما ظننتِ. # player fe_reads # FadeToBG moment_private
CMD ShowItem paper_two
Narrator: «أنا، هستر بيل، حارسة المنارة، نمتُ ليلة التاسع، فانطفأ المصباح.» # player fe_reads # FadeToBG moment_private
Narrator: وضعت بعد توقيعها نقطة. لم تفعل ذلك قط على بطاقات أعياد الميلاد. # player fe_shy
Player: هذه هي الأصلية. لماذا ليست عند شركة التأمين؟ # fe_angry # holds page # ansel fe_reads
Ansel: يجب أن تكون عندهم. كان عليه أن يسلّمها. هل خلفها شيء؟ # fe_neutral
Narrator: خلفها نسخةٌ بالكربون، في أعلاها بجعة. «الباخرة كونستانس. نأسف لأنه بعد معاينتنا لم يصلنا أيّ قسط. لم يبدأ التأمين أصلًا.» # player fe_surprised # ansel fe_surprised # FadeToBG cottage_carbon
Corvin: أبي. # fe_shy # player fe_surprised # FadeToBG moment_private
Narrator: يقولها بخفّةٍ تامة. لقد أمسك بحافة الطاولة.
Corvin: كان يوفّر في كل شيء. في المسامير. في قارب النجاة. وكنتُ أظنّ أنه وقف على الأقلّ عند ثمن الطابع. # fe_shy # player fe_neutral # ansel fe_surprised
Player: فلم يكن عليها تأمينٌ أصلًا. واكتشف أبوك ذلك... # fe_neutral # holds page
Ansel: بعد أن وقّعت. انظري إلى التاريخ. كان قد عاد والورقة في جيبه، ليأتيهم بمالهم. ولم يكن هناك مال. # fe_reads # holds page # player fe_surprised # corvin fe_reads
Narrator: تستطيعين أن تريه. جالسًا على العبّارة، تحت المطر، رجلٌ خجول بقبّعة. قال لأربع أرامل إنهنّ سيكنّ بخير. # FadeToBG moment_passenger
Narrator: ترك امرأةً تدفع سمعتها ثمنًا لذلك، وابنتها، وطفلةً في الثامنة معها أرنب.
Ansel: كان يستطيع أن يكتب إليهنّ. رسالةً واحدة. «نأسف.» عندنا نموذجٌ لذلك. # fe_angry # FadeToBG moment_private # player fe_neutral
Player: لكن كل شيء كان سيذهب عندها هباءً. # fe_neutral # ansel fe_reads
Ansel: نعم. # fe_sad # player fe_shy
Narrator: يضع السترة على ذراعه. ويمسّد الكمّ، مرة، ومرتين. # FadeToBG moment_strokes
Ansel: فذهب وتعلّم «ليلك في التاسعة»، على كل المقامات. # fe_shy # player fe_sad
Narrator: خلفكِ تيّار هواء. صرتِ تعرفين هذا التيّار. # ansel fe_surprised
Narrator: الباب مفتوح. لا أحد فيه. وعلى العتبة نصف تفّاحة. # ansel fe_surprised # corvin fe_surprised # aside # FadeToBG cottage_threshold
-> step

=== step ===
CMD FadeToBG lighthouse_rain_step
CMD PlayMusic harbor_rain
Narrator: تجدينها على عتبة المنارة حين يطلع الضوء. لا تأكل شيئًا. # aside
Tilda: سمعتُ. يجب أن أكفّ عن التنصّت على الأبواب. أخذتُ هذه العادة من المنارة. # fe_reads # FadeToBG moment_found # player fe_neutral
Player: ادخلي يا تيلدا. أنتِ مبتلّة تمامًا. # fe_neutral # tilda fe_reads
Tilda: لم يكن هناك مال. فلم يكن عليها أن توقّع. فلم يكن عليّ أن أطلب. # fe_neutral # player fe_sad
Narrator: يجري المطر على وجهها، وتدعه يجري. يداها في حضنها، ولا شيء فيهما لتقشّره.
Tilda: أخذتُ من امرأةٍ حياتها كلها، من أجل ورقة. وانتهت الورقة في دُرج. # fe_sad # player fe_sad
Tilda: قولي شيئًا. أنتِ ذهبتِ إلى المدرسة. # fe_angry # player fe_surprised
* [FREE c7_words «لقد دفع لأنها وقّعت.»]
    Player: لقد دفع لأنها وقّعت. رأى ما كلّفها ذلك. ولم يستطع بعدها أن يعود إلى بيته ويكتب «نأسف». # fe_neutral # tilda fe_reads
    Player: لو رفضت لأسف قليلًا، وعاد إلى عشائه. ولما كان لميرا فرن. # fe_neutral # tilda fe_sad
    Tilda: تخترعين هذا لتكوني لطيفة. # fe_angry # player fe_shy
    Player: لستُ لطيفة. اسألي من شئتِ. لقد سرقتُ درّاجة. # fe_neutral # tilda fe_reads
    Narrator: تفكّر في الأمر ببطء، كمن تعضّ على قطعة نقدٍ لتختبرها. # tilda fe_reads # player fe_shy
* [FREE c7_sit اجلسي بجانبها]
    ~ sat_with_tilda = 1
    Narrator: لا يخطر لكِ شيء. فتجلسين. العتبة باردة، وفيها تجويف، وبجانب التجويف تجويفٌ آخر. # FadeToBG moment_beside # tilda fe_reads # player fe_shy
    Narrator: أنتِ جالسة في تجويف جدّتكِ. إنه على مقاسكِ. # player fe_shy
    Narrator: تبقين هناك حتى تبتلّي إلى المرفقين. ركبتكِ تلامس ركبتها. إنها ركبة صغيرة جدًا.
    Tilda: هكذا فعلت هي. حين ماتت أختي. جلست هنا من الاثنين إلى الخميس. # fe_shy # player fe_neutral
- Tilda: أكانت تعرف، برأيكِ؟ هستر؟ عن عازف البيانو؟ # fe_neutral # player fe_shy
Player: رسمت كوبًا لابنه. # fe_shy # tilda fe_surprised
Narrator: ترفع تيلدا بصرها إلى المصباح. إنه مطفأ في النهار. مجرد زجاجٍ كثير وفيه الطقس. # FadeToBG lighthouse_rain_foot # aside
Tilda: جاءتها رسالة، في سبتمبر. قرأتها ثلاث مرات، ثم ذهبت لترسم على كوب. سألتُها ماذا فيها. # fe_neutral # player fe_surprised # FadeToBG moment_beside
Player: وماذا قالت؟ # fe_neutral
Tilda: «طقس.» # fe_angry # player fe_happy
Tilda: كانت قد عرفت أن كل شيء ذهب هباءً. وتركتني جالسةً هنا لا أعرف. يا لها من [b]بومة[/b] عجوز. # fe_angry # player fe_neutral
CMD FadeToBG moment_step
Narrator: ثم تضحك تيلدا. ضحكتها كصرير بوابة. وتطول. وفي آخرها لا تعود ضحكًا، فتمسكينها من معطفها حتى تنتهي.
CMD FadeToBG lighthouse_rain
Tilda: حسنًا. إنه الأربعاء. الزجاج يحتاج إلى تنظيف. # fe_neutral # with player # player fe_shy
-> saucer

=== saucer ===
{ apple:
    Narrator: على حافة نافذة الكوخ صحنٌ صغير. تتجاوزه تيلدا، ثم تقف. # tilda fe_surprised
    { apple == 1:
        Narrator: كان في حافته كسرٌ منذ الحرب. وفيه الآن قطعة أرزٍ صغيرة، مركّبةٌ بدقّةٍ حتى لا يجدها إلا ظفر الإبهام. # tilda fe_surprised # player fe_surprised # aside # FadeToBG cottage_saucer
    - else:
        Narrator: لُمِّع حتى صار يبرق. وعليه بيضة، في منديلٍ طواه أحدهم على هيئة بجعة. بجعةٍ قلقةٍ بعض الشيء. # tilda fe_shy # player fe_happy # aside # FadeToBG cottage_swan
    }
    Tilda: لم يعد بإمكاني أن أضع عليه البذور. صار الآن صحنًا [b]فاخرًا[/b]. # fe_angry # player fe_happy # FadeToBG lighthouse_rain # with player
}
-> carry

=== carry ===
CMD FadeToBG boathouse_piano
CMD PlayMusic boathouse_plane
Narrator: عند الظهر يعرف الجميع. أنتِ لم تخبري أحدًا. في سولتمير تصعد الأخبار من خلال الأرض. # with player # player fe_neutral
Narrator: لم تعد للورشة أبواب. لا يمكن أن يبقى البيانو هنا. سيُنقل إلى بيت لايل، وفيه قاعة رقص، ولا أثاث فيه ليغار. # aside
Narrator: يدخل أنسل ليساعد، فيسود الصمت. يُنزل أبناء حدّاد طرفهم من البيانو. ويخلع أحدهم قبّعته. # with ansel # ansel fe_shy # player fe_neutral
Ansel: لا، أرجوكم. أنا نفسي لم أعرف إلا الآن. # fe_neutral
Narrator: يدور إلياس حول البيانو. يمسح يديه ببنطاله، الراحتين ثم الظهرين، وينظر إليهما، ويمسحهما من جديد. # with elias # elias fe_reads
Elias: كان عند أمي روماتيزم. لم تعد تستطيع العمل على الشباك. كنا سنفقد البيت ذلك الشتاء. # fe_neutral # ansel fe_sad # player fe_neutral
Ansel: لست مضطرًّا إلى... # fe_shy
Elias: بقيت لي الورشة. كنتُ في العاشرة. كل ما أعرفه تعلّمتُه في تلك الورشة. # fe_neutral # ansel fe_shy # player fe_neutral
Elias: يوم الاثنين قلتُ شيئًا عن يديك. # fe_shy # ansel fe_surprised # player fe_neutral
CMD FadeToBG moment_clasp
Narrator: يمدّ يده. فيعطيه أنسل يده بحذر، كأنها لشخصٍ آخر. لا يتصافحان. يتماسكان فقط، كمن يختبر حبلًا. # elias fe_reads # ansel fe_reads
CMD FadeToBG moment_trust
Elias: لا بدّ أنه كان رجلًا طيّبًا. # fe_neutral # player fe_shy # ansel fe_reads
Ansel: كنتُ أظنّ دائمًا أنه لا يحبّ البقاء في البيت كثيرًا. # fe_shy # elias fe_neutral
Narrator: يومئ إلياس. يذهب إلى طاولته، ويعود بقطعةٍ صغيرة من خشب الجوز. إنها قائمةٌ للبيانو. خرطها لتشبه الأخريات. # with player ansel elias # elias fe_reads # FadeToBG moment_walnut
Elias: إنه يعرج. قلتُ: إن كان هو من سيعزف عليه، فليقف مستقيمًا. # fe_shy # ansel fe_surprised # player fe_happy
Narrator: أربعة رجالٍ يرفعون، وأنسل خامسهم. يصعدون التلّ تحت المطر، ببطءٍ شديد، وبينهم بيانو، ويتحدّثون عن أمهاتهم. # FadeToBG moment_uphill
-> driftwood

=== driftwood ===
Narrator: أنتِ آخر من يخرج. على الأرض القائمة القديمة، التي من خشب البحر. # FadeToBG boathouse_open # with player # player fe_reads
Narrator: حملت بيانو في عرسٍ وعاصفة، ولم يشكرها أحد. # FadeToBG moment_driftwood # player fe_shy
* [FREE c7_foot ضعيها في معطفكِ]
    ~ foot = 1
    Narrator: إنها مالحة، وأثقل ممّا تبدو. تنقر على خاصرتكِ طوال الطريق إلى أعلى التلّ، كأنها تريد أن تعرف إلى أين. # player fe_happy # FadeToBG moment_hip
* [FREE c7_sea أعيديها إلى البحر]
    ~ foot = 2
    Narrator: ترمينها من المنزلق إلى أبعد ما تستطيعين. تغوص، وتطفو، وتدور مرةً لترى من فعل ذلك. ثم تنطلق نحو الأنياب. # FadeToBG boathouse_open # with player # player fe_happy
- -> resting

=== resting ===
{ organ:
    CMD FadeToBG harbor_rain
    CMD PlayMusic harbor_rain
    Narrator: عند زاوية الرصيف يضعونه أرضًا ليلتقطوا أنفاسهم. يأتي أنسل إلى جانبك، وينفخ على أصابعه. # with player ansel # ansel fe_neutral # player fe_shy
    Ansel: رجعتُ إلى الكنيسة هذا الصباح، وقستُ المسافة. من الأرغن إلى المنفاخ. # fe_neutral # player fe_surprised
    Player: وكم هي؟ # fe_happy
    Ansel: أربع خطوات. كنتُ سأقول إنها خطوة واحدة. # fe_shy # player fe_happy
}
-> house

=== house ===
CMD FadeToBG lisle_wallpaper
CMD PlayMusic lisle_waltz
Narrator: في غرفةٍ واحدة من بيت لايل نار. وفي الأخرى يدلّكِ ورق الجدران على أماكن اللوحات. يمشي كورفن فيه كمرشدٍ سياحيّ.
Corvin: قاعة الرقص. تتّسع لمئتين. الحضور حاليًا: فأرٌ واحد. # fe_happy # player fe_happy # FadeToBG ballroom_piano # with player
Corvin: خلف هذا الباب مكتب أبي. لم أدخله منذ ستة أعوام. قلتُ لعلّه ما زال يجمع شيئًا. # fe_shy # player fe_neutral
Player: أتبحث عن وثيقة التأمين؟ # fe_neutral
Corvin: أبحث عن سبب. وسأرضى بسببٍ صغير. # fe_neutral # player fe_neutral
Narrator: من الطابق العلويّ يأتي صوت عصًا على الأرض. ثلاث طرقات. # player fe_surprised # corvin fe_surprised
Corvin: هذه أمي. سمعت بيانو يدخل البيت. وتودّ أن تعرف من مات. # fe_happy # player fe_happy
Narrator: في قاعة الرقص رفع أنسل غطاء البيانو. لقد ارتدى السترة. يقف كولدٍ أُرسل إلى الأسفل ليقول تصبحون على خير. # with ansel_jacket # ansel fe_shy # player fe_happy
Ansel_jacket: أردتُ أن أعرف كيف كان ذلك. من الثامنة إلى الواحدة. # fe_shy # player fe_happy
* [FREE c7_study افتحي المكتب مع كورفن]
    -> study
* [PRICE_TIER 2 ID c7_ball «ستحتاج إلى زبائن إذًا.»]
    ~ continental = 1
    ~ ansel += 2
    -> ball

=== study ===
Player: سأدخل معك. اثنان يجمعان أسرع. # fe_neutral
CMD FadeToBG lisle_study
Narrator: يعلق الباب، ثم يستسلم. رائحة سيجارٍ انطفأ قبل أن تتعلّمي القراءة.
Narrator: فيه مكتبٌ كبير كعبّارة. وصورةٌ لرجلٍ ينظر إلى ثمن الرسّام الذي رسمه.
Corvin: مساء الخير يا أبي. # fe_neutral # player fe_neutral
Narrator: يفتّش الأدراج من أسفلها إلى أعلاها، كلصٍّ، أو كابن. فواتير. فواتير. رسمُ طفلٍ لسفينة، بقلم شمعٍ أحمر. # FadeToBG moment_tonnage # corvin fe_reads
Corvin: أنا أعطيتُه إياه. كنتُ في السابعة. انظري، لقد صحّح الحمولة. # fe_happy # player fe_happy
Player: لكنه احتفظ به. # fe_shy # corvin fe_neutral
Corvin: كان يحتفظ بكل شيء. ليس الأمر نفسه. أم هو نفسه؟ # fe_angry # player fe_sad
Narrator: في الدرج الأخير رزمة رسائل من التعاونية، عليها بجعات. إنها تذكيراتٌ بالدفع. لم يفتح منها واحدة. # player fe_reads # FadeToBG moment_drawer # corvin fe_reads
Narrator: كنتِ تنتظرين شرّيرًا. كنتِ ستعرفين ماذا تقولين له. لكن ليس هناك إلا رجلٌ لم يكن يحبّ فتح الرسائل. # player fe_shy
Corvin: لا يوجد سبب. كنتُ آمل أن يكون شرّيرًا حقًا. كان يمكنني أن أبني على ذلك شيئًا. # fe_shy # player fe_neutral
CMD PlayMusic lilacs_at_nine
Narrator: تسمعين البيانو عبر الجدار. أحدهم يعزف «ليلك في التاسعة»، ببطء، ويصيب كل نغمةٍ فيها. # corvin fe_surprised # player fe_neutral
Narrator: ثم يأتي لحنٌ آخر، أبطأ. يصعد، ويتلفّت، ويتوقف في منتصف خطوة. وفوقُ تطرق العصا على الأرض. ثماني مرات. # player fe_surprised # corvin fe_reads
Corvin: أمي تقول إنه نسي شيئًا. # fe_neutral # player fe_happy
Narrator: يدير كورفن الصورة. على ظهرها سعر. يقرؤه، ويرفع حاجبًا. # corvin fe_surprised # FadeToBG moment_price
Corvin: هذه سبعة أكياس فحم. # fe_happy # FadeToBG moment_price # with player
-> watch

=== ball ===
Player: مطعمٌ وبار. لا يمكنك أن تعزف ذلك لفأر. # fe_happy
Corvin: آنسة بيل. لم تُقَم حفلةٌ في هذا البيت منذ كنتُ في التاسعة. # fe_surprised # ansel fe_surprised # player fe_happy
Player: فأنت تعرف أين الشموع إذًا. # fe_happy # ansel fe_happy
Narrator: ينظر إليكِ. وينظر إلى القاعة. ثم ببطء، كمن ينزل إلى نهرٍ يعرفه، يُخرج من جيبه منديل مائدة، ويضعه على ذراعه. # corvin fe_happy
CMD OpenCloset ball of4_gala ball_outfit
CMD PlayMusic lilacs_at_nine
CMD FadeToBG ballroom_guests
{ ball_outfit == "of4_gala" or ball_outfit == "of6_lantern":
    Corvin: للسيدة حجز. للسيدة حجزٌ منذ عشرين عامًا. # fe_happy # with player # player fe_happy
- else:
    Corvin: السيدة قادمةٌ من يختها مباشرةً. الكونتيننتال معتادٌ على ذلك. # fe_happy # with player # player fe_happy
}
Narrator: في السادسة يكون في القاعة ستون شخصًا. أحضر كلٌّ منهم كرسيّه. فهموا القصد على الفور، ولم يشرحه لهم أحد. # aside
Narrator: ميرا كونتيسة، وحول عنقها القطة. والجزّار سيّدان سويسريّان. وتيلدا محقّقة الفندق، وتقشّر برتقالةً تحت معطفها. # with mira tilda # mira fe_happy # tilda holds orange # alone
Mira: غارسون! في حسائي تيّار هواء! # fe_happy
Corvin: إنه طبق اليوم يا كونتيسة. # fe_happy
Narrator: ليس هناك حساء. هناك ماءٌ ساخن، رأى بصلةً من بعيد. ويقدّمه من اليسار، كما تقضي الأصول.
Narrator: ولا أحد يصغي إلى العازف. هكذا يكون الأمر. يتحدّثون، ويضحكون، وترنّ ملاعقهم، وهو يعزف تحت ذلك كله، كسجّادة. # aside
Narrator: أنتِ الوحيدة التي تراقبه. في السابعة صارت له كتفا أبيه. وفي الثامنة كفّ عن النظر إلى المفاتيح. # player fe_shy # FadeToBG moment_pianist
Ansel_concert: كان يستطيع أن يراهم. من هنا تُرى الطاولات كلها. كل عائلة. وهم يظنّونك قطعة أثاث. # fe_neutral # player fe_shy
Player: أأنت حزين؟ # fe_neutral # ansel fe_reads
Ansel_concert: كنتُ أظنّ أنه كان سعيدًا في الخارج من دوننا. وقد كان. قليلًا. كم يسعدني ذلك. # fe_happy # player fe_shy
Narrator: قرب التاسعة يبدأ اللحن البطيء، الذي كان أبوه يدندنه وهو يحلق ذقنه. يصعد اللحن، ويتلفّت. فيرفع هو يديه. # ansel fe_reads
Player: لماذا تتوقف هنا؟ # fe_neutral
Ansel_concert: إنه يتوقف هنا. كان يصل دائمًا إلى ذقنه. # fe_shy
CMD PlayMusic lilacs_answered
Narrator: صمت. ومن أعلى الدرج، في الظلام، يدندن أحدهم الباقي. # ansel fe_surprised # player fe_surprised
Narrator: صوتٌ عجوز، وليس ثابتًا جدًا. ينزل ثماني نغمات، كمن تنزل الدرج بثوبٍ طويل، ثم يكون في البيت. # ansel fe_shy # player fe_happy
Corvin: أمي؟ # fe_surprised # alone # FadeToBG ballroom_concert
Lisle: كانوا يعزفونها في الآخر دائمًا. في الكونتيننتال. معناها أنهم يريدونك أن تذهب إلى النوم. # fe_shy # corvin fe_surprised
Narrator: يعزف أنسل النغمات الثماني. يعزفها ثانيةً. وفي الثالثة تبدأ ميرا بالبكاء، هي والقطة، ويمسك السيّدان السويسريّان أحدهما بيد الآخر. # FadeToBG moment_pianist # ansel fe_shy
Narrator: تنطفئ الشموع، وهو ما زال جالسًا. تجلسين بجانبه، في الجهة التي يترك فيها فراغًا. # FadeToBG moment_bench # player fe_neutral # ansel fe_reads
Ansel_concert: كان يدندنها كل صباح. كان يقول لنا إنه أنهى عمله. # fe_shy # player fe_neutral
Narrator: يضع رأسه على كتفكِ. رائحة السترة سجائر أناسٍ آخرين، خفيفةً جدًا، ونشا.
-> watch

=== watch ===
CMD FadeToBG lantern_sixty
CMD PlayMusic lantern_room
Narrator: في المنارة ضوءٌ على الدرج. وضع إلياس فانوسًا على الدرجة الستين، من أجلكِ، وتحته ورقةٌ كُتب عليها «60». # aside # FadeToBG lantern_sixty
Narrator: إنه واقفٌ عند الزجاج. لم تعد علامة القلم وحيدة. صارت خمسًا، في صفّ، متقاربةً حتى إنها تتلامس. # FadeToBG moment_glass
Elias: لا يتحرّك. ولا بمقدار كفّ. القارب ينجرف في بحرٍ كهذا. # fe_neutral # player fe_neutral
Player: فليس قاربًا إذًا. # fe_neutral
Elias: وليس نوراي أيضًا. ليس شيئًا. إنه دقيقٌ في موعده فحسب. # fe_happy
Narrator: مزاجه رائق. لا ترين ذلك في البداية، لأنه يلبسه من الداخل. يصفّر بين أسنانه لحنًا فيه ليلك. # elias fe_happy # player fe_happy
Elias: جونا يقول إن الريح ستهدأ غدًا. ليلةً واحدة. ثم تعود من الجهة الأخرى. # fe_neutral # player fe_neutral # FadeToBG moment_whole_back
Player: و؟ # fe_neutral
Elias: القارب الأخضر جفّ. # fe_neutral # player fe_surprised
* [FREE c7_dont «لا تفعل.»]
    Player: لا تفعل. # fe_angry # elias fe_shy
    Elias: لم أقل شيئًا. # fe_neutral # player fe_angry
    Player: قلتَه بظهرك كله. # fe_sad # elias fe_shy
* [FREE c7_ask «ماذا ستقول له؟»]
    Player: لو وصلتَ إلى هناك. ماذا ستقول له؟ # fe_neutral # elias fe_reads
    Narrator: لقد فكّر في ذلك. يظهر هذا من أنه يجيب على الفور. # elias fe_shy
    Elias: «نحن في البيت.» # fe_shy # player fe_sad
- Narrator: ينفخ على الزجاج، ويمسحه بكمّه. ومن الموضع النظيف ينظر إلى البيت في الأسفل، حيث أشعل أحدهم موقدكِ للتوّ. # elias fe_shy # FadeToBG moment_wiped # player fe_neutral
Elias: لا بدّ أنه نسي صمّام الموقد. سأريه إياه في الصباح. # fe_happy # player fe_happy
Elias: إنه يعجبني. وهذا مزعج. # fe_shy # player fe_happy
-> kettle

=== kettle ===
CMD FadeToBG cottage_gale_tea
CMD PlayMusic cottage_clock
Narrator: تجاوزت الساعة الحادية عشرة حين تدخلين. { saved_coal: المصباح في ساعته المظلمة. تجدين الباب من رائحة الدخان. لقد نسي الصمّام. | المصباح مشتعلٌ فوق السقف، ويأكل نصيب بيوته الأربعين. } # with player ansel_jacket # player fe_neutral
Narrator: تجاوزتما التعب كلاكما. تضعين الإبريق على النار. ويضع هو الدفتر الأسود على الطاولة، وينظر إليه بما يشبه المودّة. # with player ansel_jacket # ansel fe_reads
CMD ShowItem black_notebook
Ansel_jacket: أودّ الآن أن أقرأه من البداية. كنتُ دائمًا أخاف قليلًا منه، هناك في الداخل. # fe_shy # holds diary # player fe_neutral # FadeToBG moment_week
Player: قلتَ إن الصفحات الأولى ملتصقة. # fe_neutral # ansel fe_shy
Ansel_jacket: نعم. ليس فيها إلا أسبوعٌ عاديّ. قبل أن يأتي إلى هنا. لكنني أودّ أن يكون لي ذلك الأسبوع العاديّ. # fe_shy # player fe_happy # holds diary
* [FREE c7_steam أمسكي الدفتر فوق البخار]
    Narrator: تمسكينه في البخار، كما تفعل تيلدا برسائل الآخرين. هي علّمتكِ ذلك: لا تتوقفي عن التحريك، ولا تطمعي. # aside # FadeToBG moment_steam
* [FREE c7_knife أعطيه أرقّ سكّين عند جدّتكِ]
    Narrator: يُدخل الشفرة بين الصفحات كأن أحدًا نائمٌ هناك. يحبس أنفاسه. إنه بارعٌ في هذا. # ansel holds diary # ansel fe_reads
- Narrator: ترتفع زاوية. ثم تنفصل صفحةٌ كاملة، بصوتٍ كصوت قبلة. # ansel fe_surprised # player fe_happy # FadeToBG moment_week
Narrator: سال الحبر قليلًا. لكن خطّ هنري مون كان واضحًا. وكان يضغط بقوةٍ على الأرقام. # ansel fe_reads # player fe_neutral # FadeToBG cottage_figures
Ansel_jacket: «الاثنين. مطر. نعلان جديدان للحذاء، 4.50.» هذا هو. هذا هو بكامله. # fe_happy # player fe_happy # holds diary # FadeToBG moment_week
Ansel_jacket: «الثلاثاء. تمرّن أ. حتى التاسعة. أتقن الجزء البطيء.» هذا أنا! كنتُ في التاسعة. كنتُ أعزف شومان. # fe_happy # holds diary # player fe_surprised
Narrator: لم تريه هكذا من قبل. يقرأ وإصبعه على السطر، ووجهه كله في التاسعة من عمره.
Ansel_jacket: كانت أول حفلةٍ حقيقية لي يوم الجمعة ذاك. في قاعة البلدية. كنتُ متأكدًا أنه سيتأخر. كانوا يرسلونه دائمًا ليرى سفينةً ما. # fe_happy # holds diary # player fe_happy
Narrator: شيءٌ في الغرفة يصير أبرد. لا تعرفين بعد ما هو. تنظرين إلى الموقد. # ansel fe_happy # player fe_neutral # FadeToBG moment_ships
Player: ليرى سفينة؟ ظننتُ أن عمله كان الأوراق. # fe_neutral
Ansel_jacket: فيما بعد. كان في البداية مفتّش سفن. يزحف في داخلها بمطرقة. فيجيزها، أو لا يجيزها. # fe_neutral # holds diary # player fe_sad
Narrator: يقلب الصفحة. التالية نظيفةٌ تمامًا. كأنها كُتبت اليوم. # ansel fe_reads # player fe_reads
Narrator: تقرئينها بالمقلوب، من الجهة الأخرى للطاولة. وأنتِ أسرع منه قليلًا. # player fe_surprised
Player: أنسل. دعها للغد. # fe_sad # ansel fe_happy
Ansel_jacket: إنه يوم الجمعة فقط. ثلاثة أسطرٍ فقط. # fe_happy # player fe_sad # holds diary
CMD PlayMusic lantern_mystery
Ansel_jacket: «الجمعة. باخرة سولتمير، المعاينة الثانية. الهيكل سليم.» # fe_reads # holds diary # FadeToBG moment_friday
Narrator: يمضي إصبعه. لقد صار على السطر التالي. ترينه يصل إلى هناك قبل أن يصل هو. # ansel fe_reads # player fe_surprised
Ansel_jacket: «إحدى عشرة دقيقة. لم أرفع الألواح.» # fe_surprised # instant_emotion # player fe_sad # holds diary
Narrator: غلى الإبريق حتى جفّ. إنه يطقطق. ولا ينهض أيّ منكما. # FadeToBG moment_hob
Ansel_jacket: «لحقتُ مركب الرابعة. حفلة أ. في السابعة.» # fe_reads # holds diary # FadeToBG moment_friday # player fe_sad
Narrator: يغلق الدفتر. يضعه مستقيمًا، بمحاذاة حافة الطاولة. ويضع عليه كلتا يديه، كما يُثبَّت غطاءٌ على قِدر. # ansel holds nothing # FadeToBG moment_lid
Ansel_jacket: لقد حضر. رأيتُه يدخل، في الجزء البطيء. كان يلهث. وكنتُ سعيدًا جدًا. # fe_shy # player fe_sad
Narrator: في الخارج يدور الشعاع، أو لا يدور. ما كنتِ ستلاحظين.
Ansel_jacket: عزفتُ جيدًا جدًا تلك الليلة. # fe_sad
-> END

// Mooring Lights, chapter 5: Four Hundred Liars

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
VAR kissed = 0
VAR danced = "elias"
VAR honest = 0          // she told Ansel on the stairs that Hester hadn't slept
VAR saved_boat = 0      // she was on the quay with Elias in the gale
VAR gale_outfit = "of5_oilskin"
VAR gift = 0         // what she laid on the grave: 1 bread, 2 the crab's claw

-> kitchen

=== kitchen ===
CMD FadeToBG cottage_asleep
CMD PlayMusic cottage_clock
Narrator: في الخامسة والنصف صباحًا تتسلّلين في مطبخكِ أنتِ، وحذاؤكِ في يدكِ. # with player
Narrator: أنسل مون نائمٌ على الأريكة الخشبية، على ظهره، ويداه مطويّتان. علّق جواربه بحسب المقاس. # aside
Narrator: الريح قوية حتى إن الإبريق يتأرجح. وعلى المشجب عند الباب أشياء قد تُبقيكِ جافّة.
CMD OpenCloset gale of5_oilskin gale_outfit
{ gale_outfit == "of5_oilskin":
    Narrator: يصرّ المعطف المشمّع كسفينة. تحبسين أنفاسكِ. يتقلّب هو، ويقول في نومه: «الصفحة». # with player # player fe_surprised
- else:
    Narrator: لن ينفع. لكنكِ ستبدين كمن كانت لديها خططٌ أخرى. # with player # player fe_shy
}
Narrator: تكادين تخرجين، حين يقول شيءٌ تحت قدمكِ: «قرش». إنه مخلب سرطان. كانت النيّة طيبة. # player fe_surprised # aside # FadeToBG cottage_crunch
Ansel: صباح الخير. هل من شيءٍ أستطيع أن أفعله؟ # fe_neutral # FadeToBG cottage_gale # with player # player fe_surprised
Player: لا! أنا ذاهبة لأتمشّى. # fe_shy
Narrator: تمرّ قرميدةٌ طائرة أمام النافذة. # player fe_happy # aside # FadeToBG cottage_tile
Ansel: فهمت. # fe_neutral # FadeToBG cottage_gale # with player
-> council

=== council ===
CMD FadeToBG cafe_council
CMD PlayMusic cafe_oven
Narrator: المصاريع مغلقة. وهناك شمعة واحدة. كلّ من يستطيع كتمان سرٍّ في سولتمير جالسٌ في مقهى ميرا، وكلّ من لا يستطيع أيضًا.
Corvin: شكرًا لكم جميعًا على الحضور. موضوعنا هو الكذب. # fe_neutral # FadeToBG moment_liars
Narrator: إنه واقفٌ على صندوق طحين. نام أقلّ منكِ حتى، وذلك يليق به.
Corvin: سيسأل السيد مون ما الذي أغرق «كونستانس». إن علم أنها كانت متعفّنة فالمدفوعات احتيال، وسيستردّونها. عشرين عامًا كاملة. # fe_angry # player fe_sad
Mira: حسبتُها. سأكون مدينةً لهم بالفرن، ثم بتسعة أفرانٍ أخرى. # fe_sad # player fe_surprised
{ ending:
- "lamp":
    Jonah: هناك السجلّ. في المنارة. مكتوبٌ فيه ما حدث، ثم وقّعنا عليه جميعًا. # fe_shy # mira fe_sad
    Corvin: أربعمئة توقيع. مع [b]العناوين.[/b] # fe_angry # jonah fe_shy
    Tilda: إنه تحت فراشي. فليأتِ ويجرّب. # fe_angry
- "shared":
    Jonah: على الأقلّ لم تعد الصفحة موجودة. لقد أحرقناها. # fe_neutral
    Narrator: على الطاولة مرطبان مربّى فيه قبضة رماد. ربطت السيدة فروست العجوز حوله شريطًا. وها هي تدفعه خلف السكّر. # aside # FadeToBG cafe_ash
- else:
    Jonah: ما زالت هناك الصفحة. أين الصفحة؟ # fe_surprised
    Player: في حذائي. # fe_shy
    Narrator: أربعمئة إنسان ينظرون إلى حذائكِ. تتمنّين لو كنتِ واقفةً على القدم الأخرى. # player fe_shy # mira fe_reads # jonah fe_reads # aside # FadeToBG cafe_boot
}
Corvin: معظم الناس يكذبون أكثر مما يجب. الكذبة الجيدة قصيرة، ومملّة، وشبه صحيحة. شيءٌ لا يتعب أحدٌ نفسه في اختراعه. # fe_neutral # FadeToBG moment_liars
Corvin: ميرا. ماذا حدث في التاسع من نوفمبر؟ # fe_angry
Mira: لا شيء! # fe_happy
Narrator: ثم تصيبها الحازوقة. # mira fe_surprised
Corvin: جونا؟ # fe_neutral
Jonah: يمكنني أن أقولها بصوتٍ منخفض. # fe_shy
Corvin: إلياس. # fe_neutral
Narrator: ينظر إليه إلياس. وتقصر الشمعة قليلًا. # FadeToBG cafe_council # with corvin elias
Corvin: كان هذا ممتازًا. افعل هذا. # fe_happy
Frost_scarf: أنا في الحادية والثمانين. سأسأله من يكون. وسأظلّ أسأله. # fe_happy # alone
Corvin: ولجميع الآخرين جملةٌ واحدة: «كانت ليلةً سيئة، ولا نحبّ أن نتكلم عنها.» # fe_neutral
Player: لكن هذا صحيح. # fe_shy # frost fe_sad
Corvin: نعم. ولهذا ستستطيعون أن تقولوه. # fe_neutral
Narrator: يردّدونها بعده، بصوتٍ خافت، كلهم معًا. كأنهم في كنيسة. ثم يطرق أحدهم على المصاريع، من قربٍ شديد. # player fe_surprised # corvin fe_surprised # frost fe_surprised
Ansel: صباح الخير. أنا آسف. رأيتُ ضوءًا. هل هذا طابور الخبز؟ # fe_neutral # alone # FadeToBG lane_early
Narrator: تنفخ ميرا على الشمعة. # alone # with player mira # player fe_surprised # mira fe_surprised # FadeToBG cafe_blown
Mira: المحلّ مغلق! هِق. # fe_surprised
-> coal

=== coal ===
CMD FadeToBG harbor_yard
CMD PlayMusic night_water
Narrator: يخرجون من الخلف، واحدًا واحدًا، ومع كلٍّ منهم رغيفٌ للتمويه. يستبقيكِ كورفن في الفناء، تحت المزراب. # FadeToBG moment_gutter
Corvin: عندي خبرٌ سيّئ ثانٍ. رأيتُ أن أوزّعهما قليلًا. # fe_neutral
Player: هناك المزيد؟ # fe_angry
Corvin: كان الفحم على مركب اليوم. ما عندنا يكفي المحرّك حتى ليل الجمعة، إن لم يتباهَ أحد. # fe_neutral # player fe_surprised
Narrator: بيت المحرّك خلف الرصيف، وهو للشركة. منه يأتي نور سولتمير كلها. لم تفكّري فيه من قبل. لا أحد يفكّر فيه. # aside # FadeToBG engine_house
Player: والمصباح؟ # fe_neutral # FadeToBG moment_gutter
Corvin: المصباح يأكل ما تأكله أربعون بيتًا. لم أذكر ذلك لأحد. كلهم سعداء به جدًا. # fe_sad # player fe_sad
Narrator: يمرّ الشعاع فوق السطوح. وفي الفناء المجاور يتوقف أحدهم عن الكنس حتى يعبر. # aside # FadeToBG harbor_yard
Player: ألم يكن بإمكانك أن تشتري المزيد؟ في الصيف؟ # fe_angry # FadeToBG moment_gutter
Corvin: في الصيف بعتُ هولنديًّا من فوق المدفأة، واشتريتُ ما وجدت. لم يبقَ عندي هولنديّون. # fe_neutral
Narrator: من جيبه تبرز رسالة سميكة، عليها طابعٌ أجنبيّ، وبصمة إبهامٍ بطلاءٍ أزرق. يدفعها إلى الداخل. # player fe_happy # corvin fe_shy # corvin holds envelope # aside # FadeToBG pocket_letter
Player: من يكتب إليك من الخارج؟ # fe_happy # FadeToBG moment_gutter
Corvin: لا أحد. شخص. إنها ترسم سقفًا. # fe_shy
Player: كورفن، كانت هذه كذبةً سيئة جدًا. # fe_happy
Corvin: هذا ما يقوله لي كل بريد. # fe_happy
Narrator: يرفع ياقته. في ضوء الشعاع العابر يبدو رجلًا خطيرًا. ثم يحلّ الظلام، ويبدو رجلًا رتق قفّازه.
Corvin: احذري من السيد مون. أعرف كيف أتعامل مع رجلٍ يريد المال. أما هذا فلا فكرة عندي عمّا يريد. # fe_neutral # player fe_reads
-> rounds

=== rounds ===
CMD FadeToBG lane_day
CMD PlayMusic harbor_rain
Narrator: على أحدٍ أن يطوف معه، ويريه من يسكن أين. تفعلين ذلك أنتِ لأنكِ لا تعرفين شيئًا. وهذا يصعب يومًا بعد يوم. # FadeToBG moment_umbrella
Narrator: يمسح قدميه عند كل باب. ويسأل الناس عن سقوفهم. ثم يُخرج قلمه، ويقول إنه كانت هناك سفينة.
Narrator: يقول الجزّار: «كانت ليلةً سيئة، ولا نحبّ أن نتكلم عنها.» # ansel fe_reads
Narrator: تقول زوجة الجزّار: «كانت ليلةً سيئة، ولا نحبّ أن نتكلم عنها.» # player fe_shy
Narrator: يقول المعلّم: «كانت ليلةً سيئة، ولا نحبّ أن نتكلم عنها.» وخلفه تتحرّك شفاه الصفّ الثاني بأكمله.
Ansel: هذا لافت. صاروا واحدًا وثلاثين. # fe_surprised # holds notebook
Player: لا بدّ أنها كانت ليلةً سيئة. # fe_neutral
Ansel: السيد الأخير لم أسأله إلا عن الطريق إلى مكتب البريد. # fe_neutral # holds notebook # player fe_shy
Narrator: ليس غاضبًا. يكتبها، كل مرة، كاملةً، مع الساعة. وقد بدأتِ تمسكين له المظلّة. # ansel fe_reads # player fe_shy # aside # FadeToBG notebook_sentences
Narrator: على سور الميناء تجلس البنت الصغيرة ذات القبّعة الكبيرة. إنها مربوطةٌ اليوم بخيط. # aside # FadeToBG moment_secret
Narrator: تقول له: «ممنوعٌ أن أقول لك أيّ شيء.» # player fe_surprised # ansel holds nothing # aside
Ansel: فلا تقولي إذًا. # fe_neutral # with player
Narrator: «أعرف كل شيء.» # player fe_shy # aside
Ansel: لا بدّ أنه ثقيلٌ جدًا. # fe_shy # with player
Narrator: تفكّر. ثم تومئ. يفتّش جيوبه، فيجد قلم رصاصٍ ثانيًا، جديدًا، عليه اسم الشركة بالذهبيّ، ويعطيها إياه. # aside # FadeToBG moment_pencil # ansel fe_reads
Ansel: تحسّبًا، إن أردتِ أن تكتبيه وتحتفظي به. أجد أن ذلك يساعد. # fe_neutral # player fe_shy # with player
{ danced == "ansel":
    Narrator: أمس قلبتِ له الصفحات، ولم يطلب أيضًا شيئًا. ليته كان كريهًا. كان اليوم سيقصر كثيرًا. # player fe_sad # FadeToBG moment_umbrella # ansel fe_reads
- else:
    Narrator: ليته كان كريهًا. كان اليوم سيقصر كثيرًا. # player fe_sad # FadeToBG moment_umbrella # ansel fe_reads
}
Player: هل تعمل هكذا دائمًا؟ # fe_neutral
Ansel: لستُ بارعًا في ذلك. زملائي ينظرون في الأوراق. أما أنا فأريد دائمًا أن أعرف ماذا تعشّى الناس. # fe_shy # player fe_happy
Player: لماذا؟ # fe_neutral
Ansel: يتذكّرون العشاء. ثم يتذكّرون من كان غائبًا عنه. # fe_sad # player fe_sad
-> visits

=== visits ===
Narrator: يراكما جونا قادمين، فيضع سمّاعاته. وكلما فتح أنسل فمه رفع جونا إصبعًا، كأن هناك سفينة. # jonah fe_surprised # FadeToBG moment_finger
Ansel: هل لي أن أسألك فقط... # fe_neutral
Jonah: لحظة واحدة. # fe_neutral
Narrator: تقفان على سلّم كوخه عشر دقائق. السمّاعات ليست موصولة. ترين طرف السلك، ويراه أنسل أيضًا. # player fe_shy # aside # FadeToBG hut_plug
Ansel: سأعود حين يكون الوضع أهدأ. # fe_neutral # FadeToBG moment_finger
Jonah: شكرًا لك. لا يكون أهدأ أبدًا. # fe_shy # ansel fe_neutral # player fe_sad
Narrator: في بيت فروست رائحة طلاء. محصّل التذاكر ينتقل إليه. يملك أرجوحة نوم، وآلة سُدس، وسبعة أقلام رصاص. # without jonah # player fe_neutral # FadeToBG frost_parlour # aside
Frost_scarf: من أنت؟ # fe_neutral # with player ansel
Ansel: أنسل مون يا سيدة فروست. عزفتُ في عرسكِ. # fe_neutral
Frost_scarf: وهل تزوّجتُ؟ # fe_surprised # ansel fe_surprised # player fe_happy
Narrator: وخلفها ينظر محصّل التذاكر إلى قائمته. # with frost_scarf purser # purser holds list # purser fe_reads # alone
Ansel: أمس. ضحكتِ طوال الفالس الثاني. نادرًا ما رأيتُ إنسانًا بهذه السعادة. # fe_happy
Narrator: كان فمها مفتوحًا لتقول «من أنت؟» التالية. فيبقى مفتوحًا. ثم تمدّ يدها إلى فوق، وتزرّر له أعلى زرٍّ في معطفه. # frost fe_shy # ansel fe_surprised # FadeToBG moment_button
Narrator: تقول: «ستموت من البرد. بارتل، أعطِ الولد قليلًا من الجِنّ، ثم أخرجه.»
-> lee_side

=== lee_side ===
CMD PlayMusic hush
-> grave

=== grave ===
CMD FadeToBG churchyard
Narrator: عند الظهر يسأل إن كان بإمكانه أن يزور جدّتكِ. # with player ansel # player fe_surprised
Narrator: المقبرة في الجهة المحميّة من الرأس، خلف سور. الريح هنا مجرد ضجيج. لم تأتي إليها بعد. كانت لكِ أسبابكِ. # player fe_reads
Player: إنه ذاك. ليس عليه حجر. # fe_sad # FadeToBG moment_cabbage
Narrator: عليه ملفوفة. ومرطبان عسل، ونصف دزينة بيض، وكرة صوفٍ أخضر، وحجر داما. أبيض. # player fe_surprised # aside # FadeToBG churchyard_gifts
Ansel: هل أحضر الناس هذه يوم الدفن؟ # fe_neutral # FadeToBG moment_cabbage
Player: لا. البيض من اليوم. # fe_surprised
Narrator: كلهم يأتون إلى هنا، تقولين لنفسكِ. واحدًا واحدًا، من البوابة الخلفية. وكلٌّ منهم يظنّ أن الملفوفة من شخصٍ آخر. # player fe_shy
Ansel: طلبت مني أن أُحضر شيئًا يُجلس عليه. في الرسالة. ظننتُ أنها تقصد البيت. # fe_shy # player fe_neutral
Narrator: يفتح حقيبته. لقد حملها عبر البلدة كلها. فيها كرسيّ صغير قابل للطيّ، جديد، وما زال عليه السعر. # FadeToBG moment_case
Narrator: ينصبه على العشب. ويجرّبه بيده، ليرى إن كان ثابتًا. ثم ينظر إليكِ، وينتظر. # FadeToBG moment_stool # player fe_shy
* [FREE c5_sit اجلسي]
    Narrator: فتجلسين مع جدّتكِ. ويلزمكِ بعض الوقت لتعرفي ماذا تفعلين بيديكِ. # FadeToBG moment_visit # player fe_reads
    Player: كنتُ مصابة بجدري الماء حين... لا. لم أكن مريضة. لم يخبرني أحد، هذا كل شيء. لا أدري لماذا أكذب عليها. # fe_sad
    Ansel: أنا قلتُ لأبي، عند قبره، إنني نلتُ ترقية. # fe_shy
    Narrator: يقف خلفكِ، مبتعدًا عن الطريق، ويمسك قبّعته بحيث لا يقع المطر على عنقكِ.
* [FREE c5_you «اجلس أنت. طلبت ذلك منك.»]
    Player: اجلس أنت. منك أنت طلبت ذلك. # fe_neutral
    Narrator: يجلس، وركبتاه متلاصقتان، ويقول: «مساء الخير يا سيدة بيل. وجدتُ المكان بسهولة. شكرًا لكِ. كانت المنشفة لفتةً كريمة جدًا.» # ansel fe_shy # player fe_shy # FadeToBG moment_calls
    Narrator: يحدّثها عن الرحلة. وحين يصل إلى البصل تضطرّين إلى الذهاب للنظر في أمر السور. # player fe_sad
- Narrator: حين تغادران يطوي الكرسيّ. يصل إلى البوابة. ثم يعود، ويفتحه، ويتركه هناك. # player fe_surprised # FadeToBG churchyard_stool # aside
Ansel: قد يحتاج إليه أحد. # fe_neutral # player fe_shy # with player
-> pockets

=== pockets ===
Narrator: ثم تعودين أنتِ. لقد جئتِ بيدين فارغتين. وهناك ملفوفةٌ لا يعجبها ذلك. # without ansel # player fe_reads
Narrator: في معطفكِ آخر رغيف الصباح، وما بقي من مخلب سرطان.
* [FREE c5_bread أعطيها الخبز]
    ~ gift = 1
    Narrator: تضعينه بين العسل والبيض. يبدو الأمر كأنها ذهبت لتحضر الزبدة فقط. # player fe_shy # aside # FadeToBG churchyard_bread
* [FREE c5_claw أعطيها المخلب]
    ~ gift = 2
    Narrator: تضعينه بجانب حجر الداما الأبيض، وطرفه نحوه. الآن يبدو كأن الدور على السرطان. # player fe_happy # aside # FadeToBG churchyard_claw
- -> into_town

=== into_town ===
CMD PlayMusic harbor_rain
-> alarm

=== alarm ===
CMD FadeToBG harbor_gust
Narrator: ما كدتما تعودان إلى البلدة حتى خطفت الريح المظلّة. تراقبانها وهي تطير، فوق السطوح، إلى البحر. # with player ansel # player fe_surprised # ansel fe_surprised
Elias: {player_name}! # fe_surprised # player fe_surprised # alone # FadeToBG moment_runs
Narrator: إنه يركض. لم تري إلياس يركض قط. يركض كرجلٍ يحمل لوحًا طويلًا.
Elias: البحر في الورشة. أخذ الأبواب. أحتاج إلى أيدٍ. # fe_angry # instant_emotion # player fe_surprised # ansel fe_surprised
Ansel: عندي اثنتان. # fe_happy # FadeToBG moment_both_hands
Elias: ليس يديك. # fe_angry # player fe_surprised # ansel fe_sad
Narrator: خرجت منه قبل أن ينظر إليها. يعيد أنسل يديه إلى جيبيه. # player fe_sad # FadeToBG harbor_rain # with player elias ansel # elias fe_shy # ansel fe_reads
* [FREE c5_tea أرسلي أبناء حدّاد، وأبعدي أنسل عن المطر]
    ~ ansel += 1
    -> tea
* [PRICE_TIER 1 ID c5_quay اركضي مع إلياس]
    ~ elias += 2
    ~ saved_boat = 1
    -> quay

=== tea ===
Player: أبناء حدّاد عند الشباك! إنهم ستة! سآخذه أنا إلى الداخل! # fe_angry
Narrator: يومئ إلياس. لقد عاد إلى الركض. لا يلتفت إلى الوراء، ثم عند الزاوية يلتفت. # player fe_sad # ansel fe_sad # FadeToBG harbor_rain # with player ansel # without elias
CMD FadeToBG moment_pot
CMD PlayMusic cafe_oven
Narrator: لقد فتحت ميرا رغم كل شيء. تضع أمام أنسل إبريقًا، وصحنًا، وصحنًا آخر، وشفتاها مطبقتان. # with player mira ansel # mira fe_neutral # ansel fe_neutral
Ansel: هذا كثير جدًا. شكرًا لكِ. هل هناك ما تودّين أن تخبريني به عن... # fe_neutral
Mira: هِق. # fe_surprised # player fe_surprised
Ansel: فهمت. لا تُتعبي نفسكِ. هل جرّبتِ ملعقة خلّ؟ # fe_shy
Narrator: تجرّب ملعقة خلّ. تنجح. إنها أسوأ ما كان يمكن أن يفعله. صارت الآن ممتنّة له. # mira fe_neutral # FadeToBG moment_vinegar
Mira: كان أبي يفعل هذا. للحازوقة. بالخلّ. # fe_shy # player fe_sad # ansel fe_sad # FadeToBG moment_family
Narrator: كان قد رفع قلمه. ترينه ينظر إليه، ثم إليها. ويضعه بجانب الملعقة، بموازاتها تمامًا. # FadeToBG moment_parallel
Ansel: أكان خلّ شعير؟ # fe_neutral # FadeToBG moment_family
Mira: كان يقول لا بدّ أن يكون خلّ شعير. أما خلّ النبيذ فيجعل الحازوقة فرنسية فقط. # fe_happy # player fe_happy # ansel fe_happy
Narrator: يتحدّثان عن الخلّ ربع ساعة. لا أحد يكتب شيئًا. وفي الخارج يرمي البحر بنفسه على السور، كسكرانٍ على باب.
Narrator: في الثالثة يطلّ أحد أبناء حدّاد. الورشة واقفة. البيانو على عوارض السقف. في رأس إلياس جرح، ويرفض أن يجلس. # aside # FadeToBG boathouse_hoisted
Player: هل هو بخير؟ # fe_sad # FadeToBG cafe_gale # with player mira ansel # mira fe_surprised # ansel fe_surprised
Narrator: يقول الشابّ: «سأل هو السؤال نفسه. عنكِ.» # player fe_shy # mira fe_happy # ansel fe_neutral
-> dusk

=== quay ===
CMD FadeToBG quay_gale
CMD PlayMusic lantern_mystery
Narrator: لا ترين أين ينتهي الرصيف. هناك شيءٌ أبيض ينهض، وينظر إليكِ، ثم يقع. ثم يصير حول ركبتيكِ. # aside # player fe_surprised
Elias: الحبل! حولكِ أولًا! ثم حول العمود! # fe_angry # player fe_surprised # FadeToBG moment_post
{ gale_outfit == "of5_oilskin":
    Narrator: يتلقّى معطف جدّتكِ المشمّع الموجة الأولى عنكِ. تقولين لنفسكِ: لهذا اشترته إذًا. # aside # FadeToBG quay_gale
- else:
    Narrator: تبتلّين فورًا، حتى الجلد، وعلى نحوٍ تامٍّ بحيث لا يعود الأمر مهمًّا. # aside # FadeToBG quay_gale
}
Narrator: ذهبت الأبواب. في ظلام الورشة شيءٌ يطرق الخشب، بصبر، كضيف. إنه القارب الأخضر. لقد طفا عن قواعده. # aside
Narrator: يدخل والماء إلى صدره. تستندين إلى الحبل، كما علّمكِ. لا تشدّين. فقط لا تدعينه يتوقف. # without elias # player fe_neutral # FadeToBG moment_wave
Narrator: لمدةِ موجةٍ كاملة لا أحد هناك. يطنّ الحبل في يديكِ. تعرفين هذا: لا يؤلم إلا إن فعلتِه كما يجب. # player fe_surprised # FadeToBG quay_gale # with player
Player: إلياس! # fe_surprised
Narrator: ثم ها هو، ذراعه على مقدّمة القارب الأخضر، والدم في عينيه، ويضحك. # FadeToBG moment_bow
Elias_wet: أراد أن يذهب من دوني! # fe_happy # player fe_happy
CMD FadeToBG moment_beams
CMD PlayMusic boathouse_plane
Narrator: بعد ذلك تجلسان تحت عوارض السقف، بجانب البيانو، ملفوفين بالشراع نفسه. لا شيء جافّ غيره في المكان كله.
Narrator: تغسلين جرح جبينه بجِنّ العرس. لا يتحرك أبدًا. رائحته قارٌ وأعراس. # FadeToBG moment_gin
Elias_wet: قلتُ له شيئًا. عن يديه. # fe_shy # player fe_neutral
Player: سمعتُه. # fe_neutral
Elias_wet: إنه لا يسأل إلا ما كنتُ سأسأله أنا. # fe_reads
Elias_wet: جاءت مرةً أخرى، ليلة أمس. العاشرة إلا عشرًا. كما كانت. قلتُ إنني سأظنّ شيئًا. # fe_neutral # player fe_surprised # FadeToBG moment_beams
Player: و؟ # fe_neutral
Narrator: عثر البحر على السندان. يقرعه مرةً واحدة، ثم يخرج ليفكّر.
Elias_wet: لو كان حيًّا لعاد إلى البيت. فليس هو إذًا. إنه مجرد ضوء، ولا حاجة بي إلى أن أغضب من أحد. # fe_sad # player fe_sad
Narrator: تديرين وجهه نحو الفانوس، لتري إن كان الجرح قد التأم. لقد التأم. وتواصلين النظر. # player fe_shy # FadeToBG moment_gin
CMD FadeToBG moment_sail
Narrator: هو من يميل أولًا. لا شيء أكثر من جبينه على جبينكِ، وماءٌ مالح يجري بينكما. ثم يصير أكثر بقليل.
CMD FadeToBG moment_beams
Elias_wet: أنا أنزف عليكِ. # fe_shy # player fe_shy
Player: أنت تنزف على شراع. أنا فقط في داخله. # fe_happy
-> dusk

=== dusk ===
CMD FadeToBG lighthouse_rain_step
CMD PlayMusic harbor_rain
Narrator: عند الغسق يقف أنسل أسفل المنارة، وقبّعته في يديه. لقد انتظركِ. لم يدخل. # FadeToBG moment_chestnuts
Narrator: تيلدا على العتبة. معها كستناء وسكّين. وهي تقول له لا شيء منذ أربعين دقيقة. # tilda fe_reads
Ansel_hat: كانت هذه السيدة صبورةً جدًا معي. # fe_neutral # tilda fe_reads
Tilda: هه. # fe_reads
Ansel_hat: سألتُها إن كانت تعرف أبي. لكن لعلّ سمعها ضعيف. # fe_neutral # player fe_happy
Narrator: تزلّ السكّين. تضع تيلدا إبهامها في فمها، وتنظر إليه من فوقه، من شعره إلى حذائه. إنها أول مرة تنظر إليه. # tilda fe_surprised # player fe_surprised # FadeToBG moment_thumb
Player: أبوك؟ هل جاء إلى سولتمير يومًا؟ # fe_neutral # FadeToBG moment_chestnuts
Ansel_hat: أودّ أن أرى المصباح، إن سمحتما. # fe_neutral
Tilda: له الذقن نفسها. # fe_shy # ansel fe_surprised # player fe_neutral
Player: ذقن من؟ # fe_surprised
Tilda: لا أحد. انتبها لخطواتكما. # fe_angry
-> stairs

=== stairs ===
CMD FadeToBG tower_stairs
CMD PlayMusic lantern_mystery
Narrator: في الداخل ظلامٌ وهدوء، كما في قنّينة. أنتِ في المقدّمة. والفانوس يرمي ظلّكِ أمامكِ، دائرًا ودائرًا. # aside
Ansel: هل لي أن أسألكِ شيئًا على الدرج؟ الناس ينزعجون أقلّ هنا. ليس عليهم أن ينظروا إليّ. # fe_shy # FadeToBG moment_climb
Player: تفضّل. # fe_neutral # holds lantern
Ansel: كانت السيدة بيل هي الحارسة تلك الليلة. قيل لي على العبّارة إنها نامت. # fe_neutral # player fe_sad
Narrator: ثمانٍ وثلاثون. تسع وثلاثون. تسمعين يده على الجدار خلفكِ. # FadeToBG moment_stair_wall
Ansel: أنتِ قرأتِ رسائلها. ونمتِ تحت سقفها. أما أنا فقضيتُ ليلةً واحدة، ووجدتُ منشفةً عليها أول حرفٍ من اسمي. # fe_shy
Ansel: هل تطرّز امرأةٌ منشفةً لغريب، ثم تنام وسفينةٌ عائدة؟ # fe_neutral # player fe_reads
Narrator: هناك جملةٌ حفظتموها كلكم من أجل هذه اللحظة. حفظتموها على ضوء شمعة. وهي جملة جيدة.
* [FREE c5_sentence «كانت ليلةً سيئة، ولا نحبّ أن نتكلم عنها.»]
    Player: كانت ليلةً سيئة، ولا نحبّ أن نتكلم عنها. # fe_reads # holds lantern
    Narrator: لا يقول شيئًا طوال خمس درجات.
    Ansel: هذه أول مرة اليوم تبدو فيها الجملة كأنها تؤلم. # fe_sad # player fe_shy
* [FREE c5_honest «لا. لم تَنَم.»]
    ~ honest = 1
    ~ ansel += 1
    Player: لا. لم تَنَم. # fe_angry # holds lantern
    Narrator: الكلام عالٍ جدًا في منارة. يصعد إلى القمّة، وينظر حوله، ثم ينزل من جديد. # player fe_surprised # ansel fe_surprised
    Ansel: شكرًا لكِ. # fe_shy # player fe_shy
    Player: ألن تكتب هذا؟ # fe_happy # holds lantern
    Ansel: يدي على الجدار. # fe_neutral
- Narrator: خمسون. إحدى وخمسون. يجب أن تنبّهيه قريبًا. يسهل على المرء أن ينسى وهو يفكّر. لا بدّ أن تقوليها في وقتها. # aside # FadeToBG tower_stairs
Narrator: سبع وخمسون. تستديرين بالفانوس لتريه الموضع. ترقد الشعلة في تيّار الهواء، وتنطفئ. # player fe_surprised # aside # FadeToBG tower_lantern
Player: مهلًا. توقّف لحظة، هناك... # fe_neutral # FadeToBG tower_matches # with player ansel
Narrator: ثمانٍ وخمسون، تقول قدماه في الظلام. تسع وخمسون. # FadeToBG tower_matches
Narrator: وتتخطّيان الستين. # aside # FadeToBG tower_over
Narrator: كلاكما واقفٌ على الحادية والستين. تسمعين أنفاسه، قريبةً جدًا، والبحر، وحبّة كستناء تقع على الحجر بعيدًا في الأسفل. # with player ansel # player fe_surprised # FadeToBG tower_matches
Player: كيف عرفتَ ذلك؟ # fe_angry
Ansel: أنا آسف. كان يجب أن أقولها ليلة أمس. لستُ هنا من أجل الشركة. إنهم يظنّون أنني في جبال الألب. # fe_shy # player fe_surprised
CMD FadeToBG moment_match
Narrator: يشعل عود ثقاب. في يده الأخرى دفتر، لكنه ليس دفتره. أسود، منتفخٌ من الرطوبة، وأقدم بكثيرٍ من معطفه.
Narrator: على الصفحة الأولى تاريخ. العاشر من نوفمبر، سنةَ رحيلكم. # player fe_reads # ansel fe_reads
Narrator: «منارة سولتمير. 112 درجة. الستون مخلخلة. قدّمت لي شايًا. ثم وقّعت.»
Narrator: «لقد فعلتُ اليوم شيئًا فظيعًا، وشكرني الجميع.»
CMD FadeToBG moment_match
Ansel: هذا خطّ أبي. # fe_sad # instant_emotion # holds diary # player fe_surprised
Narrator: يحترق عود الثقاب حتى أصابعه. # player fe_sad
-> END

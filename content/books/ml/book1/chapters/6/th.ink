// Mooring Lights, chapter 6: One of Four

VAR player_name = "นอรา"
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
Narrator: เขาเหลือไม้ขีดสิบสองก้าน เขาบอกเรื่องนี้ก่อน คุณจะได้รู้ว่าเรื่องมันยาวแค่ไหน
Ansel: พ่อผมชื่อเฮนรีครับ ท่านคือคนที่เอากระดาษมาที่นี่ คิดว่าคนเขาคงจำท่านได้ # fe_shy # player fe_neutral
Player: ไม่มีใครเคยพูดชื่อเขาเลยค่ะ เขาเรียกกันแค่ “คนจากบริษัทประกัน” # fe_neutral
Ansel: ท่านคงชอบนะครับ ท่านขี้อายมาก # fe_happy # player fe_shy
Narrator: คุณสองคนนั่งลงบนบันได เขาขั้นหกสิบเอ็ด คุณขั้นหกสิบสาม ส่วนขั้นหกสิบสองเต็มไปด้วยไม้ขีด ใบเสร็จ และหมวกของเขา # FadeToBG moment_sixty
Ansel: ท่านเสียเมื่อหกปีก่อน ผมเก็บโต๊ะทำงานให้ มีแบบนี้อยู่หนึ่งร้อยหกสิบแปดเดือนครับ # fe_neutral # holds ticket # player fe_surprised
Narrator: มันคือใบเสร็จธนาณัติจากไปรษณีย์ ส่งมาซอลต์เมียร์ เดือนละสี่ใบ กลัดไว้ด้วยเข็มหมุด # player fe_reads # aside # FadeToBG tower_receipts
Ansel: ผู้หญิงสี่คน สี่คนเดิม ทุกเดือน สิบสี่ปี ท่านจ่ายจากสมุดเงินฝากของตัวเอง # fe_neutral # holds ticket # player fe_surprised # FadeToBG moment_sixty
Narrator: คุณรู้จักเงินก้อนนั้น คุณเคยเห็นสมุดบัญชีที่มันไปลงเอย คุณยกมือปิดปากเหมือนจะไอ # player fe_surprised
Player: คุณคิดว่ามันเป็นค่าอะไรคะ # fe_neutral # ansel fe_reads
Ansel: ท่านออกจากบ้านสัปดาห์ละสี่คืน ใส่สูทตัวดี กลับตอนตีสอง แล้วก็มีกลิ่นบุหรี่ของคนอื่น # fe_shy # player fe_neutral
Ansel: แม่ผมไม่เคยถาม แม่รีดเสื้อให้ครับ # fe_sad # player fe_sad
Narrator: ไม้ขีดดับ ในความมืด เขารีบพูดประโยคต่อไปออกมา # FadeToBG moment_sister
Ansel: ผมเชื่อว่าผมอาจจะมีน้องสาว # fe_shy # player fe_surprised
Player: ...ที่ซอลต์เมียร์เหรอคะ # fe_surprised
Ansel: หรือสี่คน # fe_neutral # player fe_surprised
Narrator: คุณใช้เวลาครู่หนึ่งกว่าจะจุดก้านต่อไปได้ เขาถือรายชื่ออยู่ มันแบ่งเป็นช่อง “ฮัดดัด ม. อายุตรง หู ยังสรุปไม่ได้” # FadeToBG moment_columns # player fe_reads
Player: คุณถึงได้ถามเรื่องหูมิรา! # fe_surprised
Ansel: ผมได้หูพ่อมาครับ มันกางตรงข้างบน แต่จะให้ขอใครถอดหมวกก็เกรงใจ # fe_shy # holds list # player fe_happy
Narrator: ห้ามหัวเราะ คุณเกาะผนังไว้ เขาตามหาเธอมาหกปี แล้วก็ตีเส้นช่องไว้ให้หูของเธอ # player fe_happy
Ansel: ขอถามได้ไหมครับว่าคุณแม่ของคุณเคยได้รับธนาณัติบ้างหรือเปล่า # fe_neutral # player fe_neutral # holds list
Player: แม่ฉันไม่เคยรับเงินใครสักแดงค่ะ ถ้าได้มาก็คงส่งคืน # fe_neutral
Ansel: ครับ ไม่มีชื่อท่านในใบเสร็จสักใบ หลังเพลงวอลซ์ที่สองผมกลับไปดูอีกรอบ แค่อยากได้ยินเฉยๆ # fe_shy
Player: เสียใจไหมคะ # fe_happy
Narrator: เขามองไม้ขีด # ansel fe_reads
Ansel: ไม่ครับ ผมโล่งใจเป็นอย่างยิ่ง # fe_happy # player fe_shy
Narrator: มันดับลง อีกพักหนึ่งไม่มีใครจุดก้านใหม่ # player fe_shy # FadeToBG moment_sister
-> in_the_dark

=== in_the_dark ===
CMD PlayMusic hush
-> decide

=== decide ===
Narrator: คำตอบของเรื่องทั้งหมดนี้ง่ายมาก พวกเธอเป็นแม่ม่าย เขาเอากระดาษมาให้แผ่นหนึ่ง แล้วกระดาษก็พาเงินมาให้ # player fe_reads
Narrator: แต่ถ้าเขาได้ยิน เขาจะถามว่ากระดาษเขียนว่าอะไร และเขาเป็นคนของนอร์เทิร์นมิวชวล ถึงที่นั่นจะนึกว่าเขาไปเล่นสกีก็เถอะ
Ansel: คุณเงียบไปเลยครับ # fe_neutral # player fe_shy
{ honest:
    Ansel: เมื่อกี้คุณบอกความจริงผม ต่ำลงไปไม่กี่ขั้น ผมยังขอบคุณไม่พอเลย ผมไม่ขออะไรเพิ่มแล้วครับ # fe_shy
}
* [FREE c6_tell “พวกเธอไม่ใช่ผู้หญิงของพ่อคุณ แอนเซล”]
    ~ told_ansel = 1
    ~ ansel += 1
    Player: พวกเธอไม่ใช่ผู้หญิงของพ่อคุณค่ะ เป็นแม่ม่ายจากเรือคอนสแตนซ์ # fe_neutral
    Narrator: คุณได้ยินเสียงเขาวางรายชื่อลง # ansel fe_surprised # FadeToBG moment_her_ears
    Ansel: ทั้งสี่คนเลย # fe_surprised
    Player: เป็นค่าชีวิตของคนบนเรือ เงินมาจากประกัน พ่อคุณแค่เอาไปส่งไปรษณีย์ # fe_neutral
    Ansel: จากสมุดเงินฝากน่ะเหรอครับ # fe_angry # player fe_shy
    Player: อาจจะเร็วกว่ามั้งคะ # fe_shy
    Ansel: ที่มิวชวลไม่มีอะไรเร็วกว่าอะไรครับ # fe_neutral # player fe_neutral
    Ansel: เข้าใจแล้วครับ งั้นผมก็ไม่มี... เข้าใจแล้วครับ # fe_sad # player fe_sad
    Narrator: เขาเงียบไปนานจนคุณคิดว่าเขากำลังนับ พอเขาพูดอีกที เขาพูดกับขั้นที่หกสิบสอง # ansel fe_reads
    Ansel: ผมชักจะผูกพันกับเธอแล้ว คนที่หูเหมือนกันน่ะครับ # fe_shy # player fe_sad
* [FREE c6_keep ปล่อยให้เขาตามหาน้องสาวต่อไป]
    Player: ฉันก็ได้แต่เดาค่ะ # fe_reads # FadeToBG moment_sister
    Ansel: นั่นสินะครับ # fe_neutral
    Ansel: ผมซื้อของขวัญมาให้เธอ มันงี่เง่าไหมครับ ยี่สิบปีแล้วจะมามือเปล่าก็กระไรอยู่ เป็นบารอมิเตอร์ครับ # fe_shy # player fe_reads
    Narrator: คุณบอกว่าไม่งี่เง่า มันเป็นประโยคแรกของทั้งวัน ที่คุณไม่ต้องจำไว้ว่าพูดอะไรไป
- Narrator: เหนือขึ้นไป ตะเกียงส่งเสียงฮัม เขาจุดไม้ขีดก้านหนึ่ง แล้วนับที่เหลือ ยังมีห้าก้าน เขาดูเป็นคนที่อยากรู้เรื่องแบบนั้น # FadeToBG moment_match # ansel fe_reads
-> bad_nights

=== bad_nights ===
{ honest:
    Narrator: ไม้ขีดยังติดไฟอยู่ เขาเปิดสมุดของตัวเอง “คืนนั้นเป็นคืนที่เลวร้าย” เต็มทั้งหน้า ทุกบรรทัดมีเวลากำกับ # ansel fe_reads # player fe_shy # aside # FadeToBG tower_sentences
    Ansel: ถ้าจะเขียนรายงาน ผมต้องใช้หน้านี้ครับ # fe_neutral # holds notebook # FadeToBG moment_match
    Player: แล้วจะเขียนไหมคะ # fe_neutral
    Ansel: วันนี้มีคนบอกความจริงกับผมหนึ่งเรื่อง ผมเก็บเข้าแฟ้มเดียวกับพวกนี้ไม่ได้ครับ # fe_happy # holds notebook # player fe_shy
    Narrator: เขาเอากระดาษหน้านั้นจ่อไม้ขีด แล้วคุณสองคนก็ขึ้นห้าสิบขั้นสุดท้าย ด้วยแสงของคืนเลวร้ายทั้งหมดนั้น # ansel fe_reads
}
-> top

=== top ===
CMD FadeToBG lantern_room_mugs
CMD PlayMusic lantern_room
Narrator: แสงข้างบนจ้าจนทั้งคู่ต้องมองเท้าตัวเอง พอตากลับมามองเห็น บนม้านั่งก็มีแก้วสองใบ # with player ansel # player fe_reads # ansel fe_reads
Narrator: ใบหนึ่งมีตัว H อีกใบมีตัว A เขียนด้วยสีเคลือบ เบี้ยวนิดหน่อย ที่หูแก้วผูกป้ายกระเป๋าเดินทางไว้ # aside # FadeToBG lantern_initials
CMD ShowItem enamel_mug
Narrator: [i]“คุณมูน พ่อคุณยืนอยู่ตรงนี้หนึ่งชั่วโมง คิดไม่ออกว่าจะพูดอะไร เลยนับวงแหวนแก้ว H.”[/i] # with player ansel # ansel holds mug # FadeToBG lantern_room_mugs # ansel fe_reads # player fe_reads
Ansel: มีกี่วงครับ # fe_surprised # holds mug
Player: ไม่รู้ค่ะ ยายไม่ได้บอก # fe_neutral
Narrator: เขาเดินรอบตะเกียง ชูนิ้วไว้นิ้วหนึ่ง คุณหลบให้ เขาเดินสองรอบ พอรอบที่สาม เขาไม่ได้นับแล้ว # player fe_happy # ansel fe_neutral # ansel holds nothing
Ansel: สามสิบเอ็ด # fe_surprised # player fe_neutral
Narrator: เขาเปิดสมุดดำ หาหน้าหนึ่งจนเจอ แล้วยื่นมาในแสงให้คุณเห็น ทั้งหน้ามีแค่ตัวเลขเดียว สามสิบเอ็ด # aside # FadeToBG lantern_number
Ansel: ผมนึกมาตลอดว่ามันเป็นจำนวนเงิน # fe_shy # holds diary # FadeToBG lantern_room_mugs # with player # player fe_neutral
Player: ในนั้นมีอะไรอีกคะ # fe_neutral
Ansel: ผมอ่านไม่ได้ทั้งหมดครับ มันเคยเปียก ช่วงต้นๆ มีหลายหน้าติดกันอยู่ # fe_neutral # holds diary
Narrator: ตอนลง เขาเอาแก้วใบนั้นไปด้วย จับที่หู ถือตั้งตรง ทั้งที่ข้างในไม่มีอะไรเลย # ansel holds mug # player fe_shy # ansel fe_reads
-> dry_clothes

=== dry_clothes ===
CMD ForceWearOutfit of2_knit
-> mira

=== mira ===
CMD FadeToBG cafe_parcel
CMD PlayMusic cafe_oven
Narrator: วันอังคาร วันนี้ลมพัดมาจากด้านข้าง มิราตอกป้ายร้านติดไว้แน่น แล้วขายซุปให้ทุกคนที่มาถึงประตูได้ # with player mira
{ told_ansel:
    -> mira_knows
- else:
    -> mira_sister
}

=== mira_sister ===
Narrator: แอนเซลผูกเนกไท ถือห่อของผูกโบ เขาถามว่าขอคุยกับคุณฮัดดัดได้ไหม ในที่เงียบๆ # ansel fe_shy # player fe_surprised # FadeToBG moment_brother
Mira: เรื่องน้ำส้มสายชูเหรอ # fe_happy # player fe_shy
Ansel: เรื่องคุณแม่ของคุณครับ ท่านเคยพูดถึงสุภาพบุรุษจากแผ่นดินใหญ่บ้างไหม # fe_neutral
Mira: แม่ใคร แม่ฉันเหรอ # fe_surprised
Ansel: หูเขาเป็นแบบนี้ครับ # fe_shy # mira fe_surprised
Narrator: คุณยืนอยู่ที่เคาน์เตอร์ คาบช้อน คุณจะหยุดมันก็ได้ ใช้แค่สี่คำ คุณนับดูแล้ว # player fe_reads
Ansel: คุณฮัดดัดครับ ผมเชื่อว่าผมเป็นพี่ชายคุณ # fe_shy
Narrator: ข้างหลังเขา จานซุปใบหนึ่งหยุดอยู่กลางอากาศ # player fe_surprised # mira fe_surprised
Narrator: แล้วหน้ามิรา ที่ปกติทำเก้าอย่างพร้อมกัน ก็ทำอย่างเดียว มันเปิดออก คุณไม่เคยรู้เลยว่าตลอดหลายปีนี้ เธอรอใครสักคนอยู่ # mira fe_shy # player fe_sad
Mira: ฉันอยากมีมาตลอด... ฉันเคยจัดโต๊ะเผื่อไว้ที่นึง แล้วบอกว่าพี่ออกทะเลอยู่ # fe_shy # ansel fe_happy
Mira: แต่พ่อ... เดี๋ยวนะ นี่คุณกำลังว่าอะไรแม่ฉัน # fe_angry # ansel fe_surprised
Player: มิรา เขาเข้าใจผิด เขาคิดว่าเงินนั่น... แอนเซล เธอเป็นลูกแม่ม่าย ทุกคนเลย คนจากเรือลำนั้นน่ะ # fe_sad # mira fe_surprised # ansel fe_surprised
Narrator: เขาแดงขึ้นมาตั้งแต่ปกเสื้อ เขาวางห่อของลงบนเคาน์เตอร์ แล้วหมุนมัน ให้โบหันไปทางเธอ # ansel fe_shy # mira fe_surprised # player fe_sad # FadeToBG moment_brother
Ansel: ผมดูหมิ่นพ่อแม่คุณ ทั้งสองท่านเลย ผมขอโทษจริงๆ ครับ มันคือบารอมิเตอร์ # fe_shy # mira fe_sad # player fe_reads
Narrator: มิรามองมัน แล้วก็มองคุณ นานกว่าพอสมควร # mira fe_angry # FadeToBG cafe_parcel # with player mira # player fe_shy
Mira: เธอรู้ แล้วเธอก็ปล่อยให้เขาผูก[i]เนกไท[/i]มา # fe_angry # player fe_shy # ansel fe_sad
-> mira_after

=== mira_knows ===
Narrator: แอนเซลถอดหมวกแล้วยืนอยู่แค่ประตู เขาไม่ได้นอนทั้งคืน เขาถามว่าขอกล่าวอรุณสวัสดิ์ใหม่อีกครั้งได้ไหม ให้ถูกต้อง # alone # with ansel_hat # ansel fe_shy
Mira: เมื่อวานคุณก็พูดไปแล้วนี่ พูดดีออก # fe_surprised # with player
Ansel_hat: เมื่อวานผมยังไม่รู้ว่าพูดกับใครครับ พ่อผมเคยเอากระดาษแผ่นหนึ่งมาที่นี่ ผมเชื่อว่ามันเกี่ยวกับพ่อคุณ # fe_neutral # mira fe_surprised # player fe_neutral
Narrator: คุณบอกเธอแล้วว่าเขาจะมา แต่ไม่ได้บอกว่าให้เอามือไปทำอะไร เธอถอดผ้ากันเปื้อน แล้วก็ใส่กลับเข้าไป # mira fe_reads
Mira: พ่ออยู่ตรงนั้นไง # fe_shy
Narrator: ข้างเตาอบมีรูปใบหนึ่ง คุณไม่เคยมองมันใกล้ๆ เป็นผู้ชายฟันเยอะมาก หิ้วเด็กผู้หญิงตัวจิ๋วด้วยสายเอี๊ยมเหมือนหิ้วกระเป๋า # mira fe_shy # player fe_neutral # aside # FadeToBG cafe_father
Ansel_hat: ท่านเป็นคนยังไงครับ # fe_shy # FadeToBG moment_family
Mira: เสียงดัง กระซิบไม่เป็น มีทีนึงปลุกคนทั้งซอย เพื่อบอกฉันว่าหิมะตก # fe_happy # ansel fe_happy # player fe_happy
Mira: ใครๆ ก็ถามว่าฉันจำพ่อได้ไหม คุณถามว่าพ่อเป็นคนยังไง มันไม่เหมือนกันนะ # fe_shy # ansel fe_neutral # player fe_happy
Narrator: แอนเซลวางห่อของลงบนเคาน์เตอร์ เขาบอกว่าซื้อมาให้คนอื่น ซึ่งปรากฏว่าไม่มีตัวตน มันคือบารอมิเตอร์ # ansel fe_shy # FadeToBG moment_brother # mira fe_reads
Mira: มันว่าไง # fe_reads # FadeToBG moment_family
Ansel: “พายุ” ครับ # fe_reads # player fe_happy
Mira: เออ อย่างน้อยมันก็ซื่อสัตย์ # fe_happy
-> mira_after

=== mira_after ===
Narrator: เธอแขวนมันไว้ข้างรูปพ่อ แล้วเคาะกระจกแบบที่คนเขาเคาะกัน เข็มไม่ขยับ # aside # FadeToBG cafe_barometer
Mira: คุณคิดว่ามีอยู่นานแค่ไหน น้องสาวน่ะ # fe_neutral # FadeToBG moment_family
Ansel: หกปีครับ # fe_neutral # player fe_sad # mira fe_surprised
Mira: แล้วอยู่ๆ ก็เลิกมีเลยเหรอ ระหว่างซุปสองจานเนี่ยนะ # fe_angry
Narrator: เขานึกคำตอบไม่ออก เธอไปยกม้านั่งจากหลังร้าน มาวางตรงปลายเคาน์เตอร์ ตรงที่คนในบ้านเขานั่งกัน # ansel fe_shy
Mira: ไม่ต้องเป็นญาติกันก็ได้ แค่เช็ดจานเป็นก็พอ # fe_happy # ansel fe_surprised # player fe_happy
Narrator: เธอโยนผ้าเช็ดจานให้ เขารับได้ พับมัน แล้วถึงนึกออกว่ามันมีไว้ทำอะไร # FadeToBG moment_towel # ansel fe_surprised
-> store_room

=== store_room ===
CMD FadeToBG cafe_store
CMD PlayMusic warm_evening
-> flour

=== flour ===
Narrator: หลังจากนั้นเธอลากเข็มขัดคุณเข้าไปในห้องเก็บของแล้วปิดประตู ในนั้นมืด และมีแป้งเยอะมาก # FadeToBG moment_sacks # mira fe_happy # player fe_surprised
Mira: ข้างนอกนั่นมีผู้ชายสองคน อยู่ในซุปฉัน คนนึงจ้องประตูว่าเธอจะกลับออกมาไหม อีกคนเช็ดประตูอยู่ # fe_happy
Player: มันไม่ใช่อย่างนั้นสักหน่อย # fe_shy
Mira: มันเป็นอย่างนั้นมาตั้งแต่วันอาทิตย์! ฉันมีตานะ! มีแป้งเข้าไปด้วย แต่ฉันมีตา! # fe_happy # player fe_shy
{ told_ansel == 0:
    Narrator: แล้วเธอก็หยุด ระหว่างกระสอบแป้งมันเงียบ # mira fe_sad # player fe_shy
    Mira: เรื่องน้องสาวน่ะ เธอน่าจะบอกฉัน ไม่ได้หมายถึงบอกเพื่อเมืองนะ หมายถึงบอกเพื่อฉัน # fe_angry # player fe_sad
    Player: ฉันรู้ ฉันคิดว่าให้เขาหาต่อไปมันปลอดภัยกว่า ไม่ได้คิดว่าเขาจะมาเจอเธอ # fe_shy
    Mira: ชั่วเวลาซุปหนึ่งจาน ฉันเคยมีใครสักคนด้วยนะ # fe_sad # player fe_sad
- else:
    Narrator: แล้วเธอก็หยุด ระหว่างกระสอบแป้งมันเงียบ # mira fe_sad # player fe_neutral
    Mira: เขาถามว่าพ่อเป็นคนยังไง ฉันเลยพูดทวนอยู่คนเดียวตั้งแต่นั้น จะได้ไม่ลืมว่าพูดอะไรไป # fe_shy # player fe_happy
}
* [FREE c6_bike “ฉันขโมยจักรยานเธอ ฉันทิ้งเธอไม่ได้แล้ว”]
    Player: ฉันขโมยจักรยานเธอไปแล้ว คนที่ขโมยจักรยานเราน่ะ เขาห้ามสลัดทิ้งนะ # fe_shy
    Mira: อยู่ในคัมภีร์ไบเบิลสินะ # fe_happy # player fe_happy
    Player: แถวๆ ท้ายเล่ม # fe_happy
* [FREE c6_quiet กอดเธอไว้]
    CMD FadeToBG moment_flour
    Narrator: คุณกอดเธอไว้ เธอตัวเล็ก แข็งแรงมาก และกลั้นหายใจอยู่ แล้วเธอก็ปล่อยมันออกมา ลงบนคอคุณ
    CMD FadeToBG moment_sacks
    Mira: แป้งเต็มตัวเธอแล้ว เดี๋ยวเขาจะนึกว่าฉันเอาเธอไปชุบแป้งขาย # fe_happy # player fe_shy
- Mira: ว่าแต่ คนไหน # fe_happy # player fe_surprised
Player: มิรา! # fe_shy
Mira: ฉันถามเพราะต้องกะจำนวนจานหรอกน่า # fe_happy # player fe_shy
-> lamp

=== lamp ===
CMD FadeToBG lighthouse_rain
CMD PlayMusic harbor_rain
Narrator: สี่โมงเย็น คอร์วินเกาะรั้วเดินขึ้นเขามา เขาเอาสมุดถ่านหินมาด้วย เขาเปิดหน้าสุดท้ายให้คุณดูใต้เสื้อโค้ต # with player corvin # corvin holds ledger # player fe_reads
Corvin: ถึงคืนวันศุกร์ อย่างที่ผมบอกครับ เว้นแต่ตะเกียงจะได้พักชั่วโมงเว้นชั่วโมง แบบนั้นถึงวันเสาร์ แล้วเราก็อาจรอดแบบเฉียดฉิว # fe_neutral # holds ledger # player fe_surprised
Elias: ตะเกียงต้องติดอยู่ # fe_angry # alone # PanToBG cottage_roof
Narrator: เขาอยู่บนหลังคากระท่อม กลางพายุ กำลังทำรางน้ำ วันนี้ไม่ใช่วันพฤหัสด้วยซ้ำ
Corvin: ข้างนอกนั่นไม่มีใครเลยครับคุณเอเลียส เรือเข้าครบทุกลำ เราจะส่องไฟให้ปลาเฮร์ริงดูเปล่าๆ # fe_neutral # alone # with player # PanToBG lighthouse_rain
Elias: มีคนอยู่ ตอนสามทุ่มห้าสิบ # fe_angry # alone # PanToBG cottage_roof
Narrator: เป็นอันว่ามันถูกพูดออกมาแล้ว ต่อหน้าคนตระกูลไลล์ ลมหอบมันข้ามกำแพงไป
Corvin: ผมรู้ครับ บ้านผมก็มีหน้าต่าง # fe_shy # alone # with player # PanToBG lighthouse_rain # player fe_surprised
Tilda: เฮสเตอร์เฝ้ามันมืดๆ มายี่สิบปี แล้วก็ปัดฝุ่นทุกวัน อย่ามีใครมาสอน[i]ฉัน[/i]เรื่องเปิดเรื่องปิด # fe_angry # player fe_neutral
Narrator: ทุกคนมองคุณ นี่ประภาคารของคุณ คุณลืมอยู่เรื่อย แล้วก็มีคนใช้คิ้วเตือนคุณอยู่เรื่อย # player fe_surprised
* [FREE c6_burn “เปิดไว้ ทั้งคืน”]
    ~ elias += 1
    Player: เปิดไว้ค่ะ ถ้ามีใครอยู่ข้างนอกนั่น เขาควรได้เห็นว่าเราอยู่บ้าน # fe_angry
    Narrator: เอเลียสไม่ได้พูดขอบคุณ เขาตอกตะปูลงไปตัวหนึ่ง มันเข้าไปตรงๆ # alone # with elias # PanToBG cottage_roof # elias fe_reads
    Corvin: งั้นก็วันศุกร์ครับ ผมจะบอกให้คนซื้อเทียนไว้ บอกว่าเพื่อบรรยากาศ # fe_neutral # without elias # with player # PanToBG lighthouse_rain
* [FREE c6_save “ชั่วโมงเว้นชั่วโมง เดี๋ยวเราจะต้องใช้มัน”]
    ~ saved_coal = 1
    Player: ชั่วโมงเว้นชั่วโมงค่ะ แต่ตอนสามทุ่มห้าสิบต้องติด # fe_neutral
    Corvin: รอบคอบมากครับ ผมเสียใจด้วยจริงๆ # fe_shy # player fe_neutral
    Elias: สามทุ่มห้าสิบนะ # fe_neutral # alone # PanToBG cottage_roof
    Narrator: เขาพยักหน้าอยู่บนนั้น เขาเป็นคนต่อเรือ เขารู้ว่าการประหยัดไม้คืออะไร และตรงไหนที่ประหยัดไม่ได้
- Tilda: ดี มีคนตัดสินใจสักที ฉันเข้าบ้านละ อบแอปเปิลทิ้งไว้ # fe_neutral # without elias # with player corvin # PanToBG lighthouse_rain
-> baked_apple

=== baked_apple ===
Narrator: สักพักทิลดาก็ออกมาอีก พร้อมแอปเปิลบนจานรองถ้วย ไอยังกรุ่น และฝนก็ตกใส่มัน # aside # FadeToBG moment_apple
Tilda: มีลูกเดียว ใครเอาไปให้ใครสักคนที ฉันไม่ถนัดพูดอะไรซึ้งๆ # fe_angry # player fe_happy # without corvin
* [FREE c6_roof ส่งขึ้นไปให้เอเลียส]
    ~ apple = 1
    Narrator: คุณปีนขึ้นไปสี่ขั้น เขานั่งกินบนสันหลังคา มีตะปูคาบอยู่มุมปาก ตลอดเวลาที่กิน เขาไม่ได้มองทะเลเลยสักครั้ง # alone # FadeToBG moment_ridge
* [FREE c6_fence เอาไปให้คอร์วินที่ริมรั้ว]
    ~ apple = 2
    Narrator: เขาหันไปดูว่าคุณเอามาให้ใคร ข้างหลังมีแต่รั้ว # corvin fe_surprised # alone # with corvin # FadeToBG lighthouse_rain
    Corvin: ผมรับไว้ไม่ได้จริงๆ ครับ นั่นกานพลูใช่ไหม # fe_shy # player fe_happy # with player
- Tilda: จานรองน่ะ เอามาคืนด้วย # fe_angry # without elias # FadeToBG lighthouse_rain
-> evening

=== evening ===
CMD FadeToBG cottage_gale_tea
CMD PlayMusic cottage_clock
Narrator: พอค่ำ ครัวของคุณก็เป็นห้องอุ่นห้องเดียวบนแหลม และในนั้นมีผู้ชายสองคนที่กำลังเกรงใจกัน # with player elias ansel
Narrator: เอเลียสซ่อมชั้นวางของแล้ว แอนเซลล้างถ้วยที่เขาล้างไปแล้ว พวกเขาคุยกันเรื่องอากาศ มันใกล้จะหมดแล้ว
Elias: วันนี้วันอังคาร แต่ผมอยู่ต่อก็ได้ มีหมากฮอสอยู่ # fe_neutral
Ansel: ส่วนผมอยากถามว่าโบสถ์ล็อกตอนกลางคืนไหมครับ ผมเห็นออร์แกนในนั้น ไม่นานหรอกครับ แต่มันต้องมีคนช่วยสูบลม # fe_shy
Narrator: ทั้งคู่มองกาน้ำ # player fe_surprised # elias fe_reads # ansel fe_reads
* [FREE c6_draughts เล่นหมากฮอสกับเอเลียส]
    ~ elias += 1
    -> draughts
* [PRICE_TIER 1 ID c6_organ ไปโบสถ์กับแอนเซล]
    ~ organ = 1
    ~ ansel += 2
    -> church

=== draughts ===
Narrator: แอนเซลหยิบตะเกียงกับหมวก เขาบอกว่าจะไปเดินเล่น ประตูต้องกลืนเขาสองคำ # ansel holds lantern # player fe_shy
Narrator: เอเลียสตั้งหมาก เขาให้คุณเป็นฝ่ายขาว คิดดูแล้วก็หมุนกระดานกลับ ฝ่ายขาวเป็นของยาย # elias fe_reads # player fe_neutral # FadeToBG moment_moves
{ moved_piece:
    Elias: คุณคือคนที่กินสอง แล้วเสียห้า # fe_happy
    Player: ฉันใจดีต่างหาก # fe_happy
    Elias: อย่าเลย มันดูออก # fe_neutral
- else:
    Elias: แกจะพูดว่า “หืม” แล้วผมก็แพ้ # fe_happy
    Player: หืม # fe_happy
    Elias: ต้องลึกกว่านั้น # fe_happy
}
Narrator: คุณเล่นเหมือนที่คุณพูด คือเร็วเกินไป เขาก็เล่นเหมือนที่เขาพูด ระหว่างตาหนึ่งกับอีกตา มีเวลาพอจะฟังเสียงบ้านได้ทั้งหลัง # elias fe_reads # player fe_reads
{ saved_boat:
    Narrator: แผลบนหน้าผากเขากำลังหาย เขาหันข้างนั้นมาทางคุณตลอด คุณไม่คิดว่าเขารู้ตัว # player fe_shy
}
Elias: คุณจะทำยังไง ตอนเรือมา # fe_neutral # player fe_surprised
Player: ถ้าเป็นคุณ จะเดินตัวไหน # fe_reads
Elias: ไม่เดินสักตัว # fe_shy # player fe_surprised
Narrator: เป็นไปได้ว่าคุณสองคนยังพูดเรื่องหมากกันอยู่ เขาเอื้อมมา จับมือคุณที่ถือหมาก แล้ววางมันลงไปข้างหน้าอีกช่องหนึ่ง # player fe_shy # FadeToBG moment_draughts # elias fe_happy
Elias: นั่นไง ทีนี้ก็ได้ฮอสแล้ว # fe_happy
Player: แต่แบบนี้คุณแพ้นะ # fe_neutral # FadeToBG moment_moves
Elias: อยากรู้ว่ามันเป็นยังไง มองจากฝั่งนี้ # fe_shy # player fe_happy
Narrator: เขาหยิบแผ่นกระดาษจากใต้กระดาน ข้างตัว H กับ E เขาตีช่องที่สาม คิดอยู่ว่าจะเขียนตัวอะไร แล้วก็เขียนถูกตัว # elias fe_reads # aside # FadeToBG cottage_third
-> mast

=== church ===
Narrator: เอเลียสพยักหน้า เขาบอกว่าจะดูตะเกียงให้ เขาพันผ้าพันคอผืนที่สองทับผืนแรกให้คุณ โดยไม่มองหน้าใคร # player fe_shy # elias fe_reads
CMD FadeToBG church_organ
CMD PlayMusic lantern_mystery
Narrator: โบสถ์หนาวและสูง มีกลิ่นขี้ผึ้งกับหมาเปียก บนเพดานแขวนเรือจำลองไว้ หนึ่งลำต่อเรือหนึ่งลำที่ได้กลับบ้าน มันแกว่งกันทุกลำ
Ansel: มีคันโยกอยู่ข้างๆ ครับ ต้องโยกไปเรื่อยๆ ถ้าหยุด มันจะขาดใจกลางคำ # fe_happy # with player
Narrator: คุณถอดผ้าพันคอทั้งสองผืน แล้วก็เสื้อโค้ต ที่สูบลมใหญ่เท่าเตียง บนไม้มีคนสลักไว้ว่า “แซม ฮ. เคยสูบตรงนี้ และไม่บ่นสักคำ” # player fe_reads
Player: นั่นพ่อมิรานี่! # fe_surprised
Ansel: ท่านบ่นหรือเปล่าครับ # fe_surprised # player fe_happy
Player: สลักซะลึกเชียว # fe_happy
CMD PlayMusic midnight_organ
Narrator: โน้ตตัวแรกลอดขึ้นมาทางรองเท้าบู๊ต ฝุ่นยี่สิบปีร่วงจากท่อออร์แกน เหมือนหิมะตกในบ้าน # without ansel # aside
Narrator: คุณมองไม่เห็นเขา รู้แค่จากคันโยกว่าเขาอยากได้ลมเพิ่ม เขาอยากได้อีก คุณโน้ม ปล่อย แล้วโน้ม เขาเริ่มเล่นตามลมหายใจคุณ # player fe_neutral # FadeToBG moment_pumps
Narrator: หรือคุณเริ่มหายใจตามที่เขาเล่น คุณบอกไม่ได้ว่ามันเปลี่ยนไปตอนไหน เรือลำเล็กๆ หมุนไปทางเดียวกันหมดแล้ว
Player: แขนฉันไม่รู้สึกอะไรแล้ว! # fe_happy
Ansel: อีกสิบหกห้องครับ! # fe_happy # alone
Narrator: คุณไม่เคยรู้ว่าเขาตะโกนเป็น คอร์ดสุดท้ายคุณโหนคันโยกทั้งตัว แล้วเขาก็ค้างมันไว้จนไม่เหลืออะไรนอกจากลม # player fe_happy
Narrator: มันยังดังอยู่พักหนึ่งหลังจากหยุดไปแล้ว แล้วเขาก็เดินอ้อมมุมออกมา ผมชี้ ขนตามีแต่ฝุ่น # player fe_happy # ansel fe_surprised # FadeToBG moment_bellows
CMD PlayMusic warm_evening
Ansel: ผมไม่ได้นับเลย เพิ่งรู้ตัวครับ ตลอดเวลานั้นผมไม่ได้นับอะไรเลย # fe_surprised
Narrator: คุณสองคนยืนใกล้กันมาก เป็นเพราะที่สูบลม ข้างที่สูบลมมันมีที่ไม่มาก # player fe_shy # ansel fe_happy
Player: จากตรงนั้นมาถึงตรงนี้กี่ก้าวคะ # fe_happy
Ansel: ไม่ทราบเลยครับ # fe_shy
CMD FadeToBG moment_organ
Narrator: เขาจูบคุณเหมือนที่เขาทำทุกอย่าง คือด้วยความตั้งใจอย่างยิ่ง เรือลำหนึ่งหลุดจากเส้นด้าย และไม่มีใครเงยหน้ามอง
-> mast

=== mast ===
CMD FadeToBG lantern_room_rain
CMD PlayMusic lantern_room
Narrator: สามทุ่มสี่สิบ คุณอยู่บนประภาคาร โจนาห์แบกกล่องขึ้นมาครบร้อยสิบสองขั้น เขาไม่เคยอยู่ไกลจากเก้าอี้ตัวเองขนาดนี้ # with player elias jonah
Jonah: ผมถามทุกคนแล้วครับ เรือทุกลำ จากนี่ถึงนอร์เวย์ ไม่มีใครอยู่ตรงนั้น และไม่มีใครขาดใครไป # fe_neutral # elias fe_sad
Jonah: ผมเลยคิดว่า บางทีเขาอาจตอบไม่ได้ คนเราก็เป็นกันบางที แต่ไม่ได้แปลว่าเขาไม่ได้เปิดเครื่องฟังอยู่นะครับ # fe_shy # elias fe_reads # player fe_neutral
Narrator: เขาหยิบไมโครโฟนออกมา มันใหญ่เท่าก้อนขนมปัง เขาเป่าฝุ่น แล้วขอโทษทุกคนที่อาจกำลังฟังอยู่ ที่ทำเสียงดัง # FadeToBG moment_microphone # jonah fe_reads
Player: ฉันต้องพูดอะไรคะ # fe_shy
Jonah: พูดอย่างที่เขาพูดกันครับ ท่านแจ้งลมเสมอ # fe_happy
Elias: ผมอยู่ตรงบันไดนะ # fe_shy # player fe_happy
Narrator: เขาเดินลงไปสี่ขั้น คุณยังเห็นกระหม่อมเขา ไฟแดงดวงเล็กติดขึ้น # without elias # FadeToBG lantern_listens
* [FREE c6_wind บอกเรื่องอากาศ]
    Player: ประภาคารซอลต์เมียร์ค่ะ ลมตะวันตก กำลังแปด มีฝน วันพฤหัสฟ้าก็เปิด ถ้าใจเย็นพอ # fe_neutral # FadeToBG moment_microphone
    Narrator: มันหลุดออกไปก่อนที่คุณจะทันรู้ว่าเป็นประโยคของใคร โจนาห์จ้องหน้าปัดอย่างตั้งอกตั้งใจ # player fe_surprised # jonah fe_reads
* [FREE c6_soup บอกว่ามื้อเย็นมีอะไรกิน]
    Player: ประภาคารซอลต์เมียร์ค่ะ เย็นนี้เรากินซุปปลา ยังเหลืออยู่นะคะ อุ่นไว้บนเตา # fe_shy # FadeToBG moment_microphone
    Narrator: คุณไม่ได้ตั้งใจจะพูดแบบนั้น ตรงบันไดขั้นที่สี่ลงไป มีคนสั่งน้ำมูก # jonah fe_happy # player fe_surprised
- Narrator: ไฟแดงดับ ทุกคนมองออกไปนอกกระจก สามทุ่มห้าสิบ # aside # FadeToBG lantern_blinks
Narrator: ยาว ยาว สั้น เหมือนทุกครั้ง ไม่คลาดสักวินาที คุณคิดไปเองทั้งนั้นว่าตัวสุดท้ายมันยาวขึ้นนิดหนึ่ง # aside # FadeToBG lantern_blinks
Jonah: ผมทิ้งกล่องไว้ที่นี่นะครับ พรุ่งนี้คุณจะได้บอกเขาว่ามีอะไรกิน # fe_happy # player fe_shy # FadeToBG moment_microphone
-> in_case

=== in_case ===
{ phones:
    { phones == 1:
        Narrator: ตรงหัวบันไดโจนาห์หยุด เขาถอดหูฟังแล้วส่งให้คุณ คุณจับมันตรงก้าน เขาสังเกตเห็น # player fe_shy # FadeToBG moment_by_the_bow # jonah fe_happy
    - else:
        Narrator: ตรงหัวบันไดโจนาห์หยุด เขาดึงหูฟังออกมาจากใต้ผ้าพันคอ เขาใส่มันไว้ตรงนั้นมาตั้งแต่วันที่เก้า # player fe_shy # FadeToBG moment_by_the_bow # jonah fe_happy
    }
    Jonah_bare: คืนนี้ให้มันอยู่ข้างบนนี้ดีกว่าครับ ผมรอให้ใครตอบอยู่ # fe_neutral # player fe_shy
}
-> ten

=== ten ===
CMD FadeToBG cottage_receipts
CMD PlayMusic cottage_clock
Narrator: ใกล้เที่ยงคืน แสงกลางทะเลมาแล้วก็ไป ยาว ยาว สั้น คุณตั้งกาน้ำให้มันแล้ว ชักจะเป็นนิสัย # with player ansel
Narrator: แอนเซลนั่งเรียงใบเสร็จตามปีบนโต๊ะครัวของคุณ เขาว่ามันช่วยให้หลับ แล้วก็มีเสียงเคาะประตู # ansel holds ticket
Corvin: ขอโทษครับ ผมเห็นไฟยังเปิดอยู่ ผมวางไข่สองฟองไว้ตรง... พระเจ้าช่วย # fe_surprised # instant_emotion # player fe_surprised # ansel fe_surprised
Narrator: เขาไม่ได้มองคุณ เขามองโต๊ะ # corvin fe_reads
Corvin: คุณไปเอาลายเซ็นนั้นมาจากไหน # fe_angry # ansel fe_surprised
Ansel: ของพ่อผมครับ ท่านเซ็นไว้บนต้นขั้ว # fe_neutral # holds ticket # corvin fe_surprised
Narrator: คอร์วิน ไลล์ ปลดกระดุมเสื้อโค้ต สมุดบัญชีอยู่ในนั้น ดูเหมือนเขาพกมันติดตัว อย่างที่คนอื่นพกรูปถ่าย # corvin holds ledger # corvin fe_reads
Narrator: เขาเปิดหน้าแรกๆ วางมันลงข้างใบเสร็จ มกราคมกับมกราคม มีนาคมกับมีนาคม วันเดียวกัน ยอดเดียวกัน สี่ครั้ง # FadeToBG moment_signature # corvin fe_reads # player fe_reads # ansel fe_reads
Narrator: และท้ายทุกบรรทัดมีอักษรสองตัวเดียวกัน ตวัดหางแบบขี้อายเหมือนกัน H. M. # ansel fe_surprised # aside # FadeToBG cottage_hooks
Corvin: นั่นคือบริษัทประกัน เขาเซ็นกันแบบนั้น ผมนึกว่ามันย่อมาจาก... ไม่รู้สิครับ “เฮดฝ่ายมันนี่” # fe_surprised # holds ledger # FadeToBG moment_stamp
Ansel: ที่มิวชวลไม่เซ็นครับ เรามีตรายาง มีตรายางมาตลอด เป็นรูปหงส์ # fe_neutral # corvin fe_surprised # player fe_neutral
Player: แต่เขาส่งเงินของบริษัทต่อไม่ใช่เหรอคะ เขาแค่เอาไปส่งไปรษณีย์ # fe_neutral # ansel fe_surprised
Narrator: แอนเซลยกมือขึ้นจะถอดแว่น เขาไม่ได้ใส่แว่น คงเป็นท่าทางของพ่อเขา # ansel fe_reads
Ansel: ก่อนมา ผมค้นเรื่องคอนสแตนซ์ในบัญชีของเราแล้วครับ อยากรู้ว่าเราจ่ายไปเท่าไร # fe_neutral # player fe_neutral
Ansel: ไม่มีการเรียกสินไหม ไม่มีแฟ้ม ไม่มีแม้แต่เลขที่ นอร์เทิร์นมิวชวลไม่เคยจ่ายเงินให้ซอลต์เมียร์เลยสักเพนนีเดียว # fe_angry # instant_emotion # player fe_surprised # corvin fe_surprised
Narrator: มีอะไรทรุดลงในเตา คอร์วินนั่งลงบนลังถ่าน ซึ่งว่างเปล่า และดังก้อง # FadeToBG cottage_receipts # with corvin # corvin fe_sad
Corvin: แล้วที่ผมรับช่วงต่อมามันคืออะไร ตอนที่มันหมด # fe_sad # with ansel # player fe_neutral # ansel fe_shy
Ansel: ไม่ทราบครับ แต่มันไม่เคยมีกองทุนเลย # fe_neutral # player fe_surprised # corvin fe_sad
-> END

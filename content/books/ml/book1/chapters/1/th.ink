// Mooring Lights, chapter 1: The Evening Boat

VAR player_name = "นอรา"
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
Narrator: เรือเที่ยวสุดท้ายไปซอลต์เมียร์บรรทุกแกะสิบเอ็ดตัว เปียโนหนึ่งหลัง แล้วก็คุณ
Narrator: มีแต่เปียโนที่ได้ตั๋วไปกลับ # FadeToBG ferry_ticket
Narrator: คุณเจอมุมหลบลมข้างหน้าต่างมืดๆ บานหนึ่ง มีใบหน้าหนึ่งลอยอยู่ในนั้น จ้องออกมาที่คุณ # FadeToBG ferry_cargo
CMD OpenFaceCloset
Player: ว่าไงเธอ เราสองคนต้องมีใครสักคนที่ตื่นมาตั้งแต่ตีห้าแน่ๆ # fe_neutral
Narrator: นายตั๋วเดินถือดินสอเปียกๆ มาถึงคุณ เขาต้องการชื่อไปลงบัญชี # purser holds list # FadeToBG moment_list
Player: เผื่ออะไรคะ # fe_neutral
Purser: เผื่อไว้ # fe_neutral # holds list # shrugs
CMD EnterName player_name จะให้เขาจดว่าอะไร
Player: {player_name}ค่ะ {player_name} เพลล์ # fe_neutral # purser holds list
Narrator: พอได้ยินคำว่า “เพลล์” ดินสอก็ชะงัก แล้วเขาก็เขียนมันลงไปตัวจิ๋ว ราวกับจะประหยัดกระดาษ # purser fe_reads
Narrator: เมื่อกี้เขายังอวยพรให้แกะเดินทางโดยสวัสดิภาพ กับคุณเขาไม่พูดสักคำ # purser fe_neutral # player fe_surprised
Player: โอเค ไปเดินรอบดาดฟ้าก็ได้ # fe_angry # alone # FadeToBG ferry_cargo
Narrator: พอพ้นมุม ลมก็ใช้เวลาสี่วินาทีรื้อทรงผมที่คุณทำอยู่สิบนาทีเมื่อเช้า
CMD OpenHairCloset ferry hr1_loose
Player: เอาสิ ทีนี้ลองอีกที # fe_happy # alone
Elias: คุณพิงเปียโนผมอยู่ # fe_angry # player fe_surprised # FadeToBG moment_piano
Player: ขอโทษค่ะ ของคุณเหรอ # fe_shy
Elias: ถึงวันจันทร์ เช่ามา ให้งานแต่ง # fe_neutral
Player: แล้วคุณเป็นคนเล่นเหรอคะ # fe_happy
Elias: ผมแบก # fe_neutral # player fe_happy
Narrator: เขาดึงปมเชือกที่แน่นอยู่แล้วให้แน่นขึ้นอีก แขนเสื้อพับขึ้นถึงศอก นี่มันเดือนพฤศจิกายน # elias fe_reads # FadeToBG moment_piano
Elias: เดือนนี้ไม่มีใครเขามากันหรอก # fe_neutral # denies
Elias: คุณถ้าไม่หลงทาง ก็มาจากสรรพากร # fe_happy
Player: หน้าฉันเหมือนสรรพากรเหรอคะ # fe_happy # FadeToBG moment_tax
Elias: เขาส่งคนน่ารักมาก่อนเสมอ # fe_neutral
* [FREE c1_truth “ฉันมาขายประภาคารค่ะ”]
    ~ told_elias = 1
    ~ elias += 1
    Player: ฉันมาขายประภาคารค่ะ รู้จักใครอยากได้สักหลังไหม # fe_happy
    Narrator: เชือกในมือเขาหยุดเลื่อน # elias fe_surprised # FadeToBG moment_hesters_girl
    Elias: คุณคือเด็กบ้านเฮสเตอร์ # fe_surprised
    Player: หลานยายค่ะ ตอนย้ายออกไปฉันแปดขวบ # fe_neutral
    Elias: ผมสิบขวบ ผมเป็นคนจับสะพานเรือ # fe_neutral
    Elias: คุณอ้วกใส่รองเท้าผม # fe_happy # player fe_shy # chuckles
    Player: เรื่องนั้นขอไม่ระบุในสัญญาซื้อขายนะคะ # fe_happy
* [FREE c1_holiday “มาพักร้อนค่ะ ฉันชอบฝน”]
    Player: มาพักร้อนค่ะ ฉันชอบฝน # fe_happy
    Elias: งั้นเลือกไม่ถูกแน่ ที่นี่มีสี่แบบ # fe_happy
    Player: แล้วอันนี้แบบไหนคะ # fe_neutral
    Elias: อันนี้เรียกว่าฟ้าโปร่ง # fe_neutral # looks_up
    Narrator: เขามองป้ายบนกระเป๋าเดินทางของคุณ มันเขียนว่า “เพลล์” ตัวเบ้อเริ่ม ลายมือแม่คุณ # FadeToBG moment_hesters_girl
    Narrator: เขาอ่านมัน แล้วปล่อยให้คุณพักร้อนต่อไป # player fe_shy
- Narrator: คุณล้วงกระเป๋าเสื้อ มันยังอยู่ หนักเกินกว่าที่กุญแจดอกหนึ่งควรจะหนัก # player fe_neutral
CMD ShowItem brass_key
Narrator: ทนายส่งมันมาในขวดแยม “คุณยายของคุณยืนกรานว่าต้องเป็นขวดนี้” เขาเขียนมาอย่างนั้น # aside # FadeToBG ferry_jar
Player: นั่นใช่ไหมคะ ที่อยู่บนแหลมนั่น # fe_neutral # holds key # FadeToBG moment_key
Elias: นั่นแหละประภาคาร # fe_neutral # nods
Elias: หมายถึงเคยเป็น มันดับมายี่สิบปีแล้ว # fe_reads # player fe_sad # FadeToBG moment_hesters_girl
Player: ฉันรู้ค่ะว่ากี่ปี # fe_angry # holds key
Narrator: เรือเอียงตัวเข้าโค้ง เปียโนฮัมโน้ตต่ำๆ ออกมาตัวหนึ่ง ให้ตัวเองฟัง
CMD PlayMusic lantern_mystery
CMD FadeToBG moment_blaze
Narrator: แล้วทะเลทั้งผืนก็ขาวโพลน # fe_surprised # instant_emotion
Narrator: แสงกวาดผ่านดาดฟ้า ผ่านแกะ เชือก หน้าเขา มือคุณ แล้วก็มืด แล้วมันก็วนกลับมาอีก # player fe_surprised # elias fe_surprised # FadeToBG moment_white
Player: ไหนคุณว่ามันดับไปแล้วไง # fe_angry
Narrator: เอเลียสไม่ได้มองแสงไฟ เขามองนาฬิกาข้อมือ # elias fe_reads
Elias: สี่ทุ่มสี่สิบ # fe_reads
Player: คุณดูเวลาเนี่ยนะ [i]ตอนนี้?[/i] # fe_surprised
Elias: พรุ่งนี้ทุกคนจะถาม แล้วจะไม่มีใครรู้สักคน # fe_neutral # player fe_neutral
Narrator: บนสะพานเดินเรือ มีคนถอดหมวกออก # aside # FadeToBG moment_bridge
Player: ใครมีกุญแจประภาคารบ้างคะ # fe_angry # FadeToBG moment_white
Narrator: เขามองกำปั้นคุณ มองทองเหลืองชิ้นน้อยที่โผล่ออกมา # player holds key # elias fe_reads # FadeToBG moment_your_fist
Elias: คุณไง # fe_neutral # player fe_surprised # nods
-> a_mile

=== a_mile ===
CMD PlayMusic night_water
-> last_mile

=== last_mile ===
Narrator: เหลือทะเลอีกไมล์เดียว ไม่มีใครบนเรือยอมนั่งอยู่ข้างใน # player fe_neutral # FadeToBG moment_mile
Narrator: นายตั๋วออกมาข้างนอกทั้งที่บัญชียังคามือ ละอองคลื่นกำลังเล่นงานรายชื่อ # purser holds list # FadeToBG moment_spray
Purser: ผมเคยหิ้วกระเป๋าคุณขึ้นเรือ ยี่สิบปีก่อน ใบเล็กๆ ที่มีกระต่าย # fe_shy # holds list # player fe_surprised
Player: กระต่ายอยู่ข้างในค่ะ ฉันวาดมันไว้บนฝา มันจะได้รู้ว่าใบไหนของมัน # fe_happy
Purser: คุณยืนอยู่ท้ายเรือตลอดทาง ผมบอกแล้วว่ามีซุป # fe_sad # holds list # player fe_reads
Player: ฉันรอให้ยายจุดไฟอยู่ # fe_sad
Narrator: คุณคิดว่าถ้ากะพริบตาก็จะพลาด คุณอายุแปดขวบ คุณไม่กะพริบตาเลยจนถึงแผ่นดินใหญ่
Narrator: นายตั๋วมองลำแสง แล้วก็มองรองเท้าตัวเอง # purser fe_shy # purser looks_up
Purser: เอาละ จุดแล้วไง # fe_shy # holds list # player fe_shy
Narrator: เขาเลียปลายดินสอ หาคุณจนเจอในบัญชี ระหว่างเปียโนกับแกะ แล้วเขียนชื่อคุณทับลงไปใหม่ ตัวใหญ่กว่าเดิม # player fe_shy # elias fe_surprised # purser fe_reads # FadeToBG moment_crossing
Elias: ไม่เคยเห็นแกทำแบบนี้เลย # fe_surprised # FadeToBG moment_alps # denies
Player: ทำอะไรคะ เขียนหนังสือเหรอ # fe_happy
Elias: เปลี่ยนใจ # fe_neutral
Narrator: ปากอ่าวเปิดออกระหว่างผาดำสองฟาก แม่คุณเรียกเมืองนี้อยู่คำเดียว “ที่นั่น” ห้ามกลับไป “ที่นั่น” # player fe_angry
Player: แม่นึกว่าฉันอยู่เทือกเขาแอลป์ค่ะ # fe_shy # FadeToBG moment_snow
Elias: เดือนพฤศจิกาเนี่ยนะ # fe_surprised
Player: แม่ดีใจเรื่องแอลป์จนลืมถามน่ะค่ะ # fe_reads
Elias: บนแหลมมีหิมะนะ บางปี คุณไปยืนถ่ายรูปข้างหน้ามันได้ # fe_happy # shrugs
Narrator: คุณใช้เวลาครู่หนึ่งกว่าจะเข้าใจว่า เขากำลังเสนอตัวช่วยคุณโกหกแม่ # player fe_happy
-> ditto

=== ditto ===
Narrator: อะไรอุ่นๆ มาพิงข้อพับเข่าคุณ มันมีสี่ขา และกำลังกินป้ายชื่อบนกระเป๋าเดินทางของคุณ # player fe_surprised # FadeToBG moment_ditto
Purser: ตัวที่สิบเอ็ดครับ ในบัญชีผมเขียนไว้แค่ “เหมือนข้างบน” ผมไม่ชอบส่ง “เหมือนข้างบน” ขึ้นฝั่งเลย # fe_shy # holds list # player fe_happy # FadeToBG moment_named
Narrator: แกะมองคุณเหมือนมีคนแนะนำคุณให้มันมา # player fe_reads
* [FREE c1_monday “เขียนว่าวันจันทร์ค่ะ”]
    ~ sheep = 1
    Player: วันจันทร์ วันที่ฉันจะไปจากที่นี่ค่ะ # fe_happy # FadeToBG moment_named
    Narrator: เขาจดลงไป วันจันทร์เคี้ยวต่อ ท่าทางมันไม่คิดจะไปไหนทั้งนั้น # purser fe_reads
* [FREE c1_duchess “เขียนว่าดัชเชสค่ะ”]
    ~ sheep = 2
    Player: ดัชเชสค่ะ มีใครอีกล่ะที่เดินทางพร้อมเปียโน # fe_happy # FadeToBG moment_named
    Narrator: เขาเขียนให้อย่างวิจิตร แกะเชิดคาง มันสงสัยมานานแล้วว่าเมื่อไรจะมีคนสังเกต # purser fe_reads
- Elias: ทีนี้มันเป็นของคุณแล้ว บนเกาะเขาไม่ตั้งชื่อให้มันกัน เดี๋ยวมันได้ใจ # fe_neutral # player fe_happy # FadeToBG moment_alps # denies
-> quay

=== quay ===
CMD FadeToBG quay_backs
Narrator: คนทั้งเมืองมาอยู่บนท่าเรือ ในเสื้อโค้ตกับชุดนอน ไม่มีใครโบกมือ
Narrator: ทุกคนยืนหันหลังให้เรือ แล้วเงยหน้ามองขึ้นไปบนเขา
Narrator: เลยไม่มีใครรับเชือก เอเลียสสบถอย่างสุภาพ แล้วมองหาคนที่มือว่าง # with player elias # elias fe_angry # FadeToBG moment_throw
CMD TimerStart 8 2
Elias: คุณน่ะ {told_elias:คุณประภาคาร|คุณพักร้อน} รับ! # fe_angry # player fe_surprised
* [FREE c1_catch รับเชือก]
    ~ caught_rope = 1
    ~ elias += 1
    CMD FadeToBG moment_rope
    Narrator: มันโถมใส่คุณเหมือนหมาเปียกน้ำ คุณไม่ปล่อย
    CMD FadeToBG moment_round_the_post
    Elias: พันรอบเสา อีกทาง อีก... เออ นั่นแหละ # fe_neutral # player fe_reads
    Player: มันต้องเจ็บด้วยเหรอคะ # fe_angry
    Elias: เฉพาะตอนทำถูก # fe_happy # player fe_happy # FadeToBG moment_round_the_post # with player # chuckles
* [FREE c1_miss หลบ]
    Narrator: คุณเบี่ยงตัวหลบอย่างมีสง่า เชือกลอยผ่านคุณไปลงน้ำ # player fe_surprised # FadeToBG quay_missed
    Elias: นั่นน่ะ ปลายข้างที่ต้องใช้ # fe_neutral # player fe_shy # FadeToBG moment_needed # sighs
    Player: ก็ไม่บอกก่อน # fe_angry
    Elias: ผมบอกว่ารับ # fe_happy
- Narrator: เหนือหลังคาบ้าน ลำแสงหมุนไป แล้วก็หมุนไป ราวกับไม่เคยหยุดหมุนมาก่อน # player fe_neutral # FadeToBG quay_backs # aside
Narrator: สี่ร้อยหัวหมุนตามมัน # aside
CMD PlayMusic harbor_theme
Mira: เธอติดจักรยานฉันอยู่คันนึง # fe_angry # player fe_surprised # FadeToBG moment_pedal
Player: คะ? # fe_surprised
Mira: สีแดง บันไดถีบข้างเดียว เธอขี่มันตกท่านี้ไป หน้าร้อนที่เราเจ็ดขวบ # fe_angry # player fe_shy
Player: ...มิรา? # fe_surprised
Mira: ฉันบอกแม่ว่ากะลาสีขโมยไป แม่เดินถามทุกลำอยู่เป็นอาทิตย์! # fe_happy # player fe_happy
CMD FadeToBG moment_hug
Narrator: เธอกอดคุณแน่น ตัวหอมกลิ่นอบเชย มือเธอสั่น เธอเห็นว่าคุณเห็น
CMD FadeToBG moment_hug
Mira: มันหนาวน่ะ หนาว กับตะเกียงคนตาย แต่ส่วนใหญ่ก็หนาว # fe_shy # player fe_sad # looks_away
Player: ยายไม่ได้เป็นคนจุดนะ มิรา # fe_sad # FadeToBG moment_cold
Mira: ก็ใช่สิ แกนอนอยู่ในสุสานมาหกอาทิตย์แล้ว ฉันทำแซนด์วิชงานศพเอง # fe_sad
Mira: แล้วใครจุดล่ะ ไม่ต้องตอบ! ฉันต้องนอนคนเดียวเหนือเตาอบขนมปังนะ # fe_surprised # player fe_happy
Corvin: คุณเพลล์ คุณคงหนาวแย่ แต่ไม่มีใครมีมารยาทพอจะเอ่ยปากสักคน # fe_happy # player fe_surprised # mira fe_angry # FadeToBG moment_offer
CMD FadeToBG moment_offer
Narrator: ร่มคันหนึ่งกางออกเหนือหัวคุณ ทั้งที่ฝนยังไม่ตก ชายที่อยู่ใต้ร่มมีรองเท้าแห้งคู่เดียวในซอลต์เมียร์ และเขาตั้งใจจะให้มันแห้งต่อไป # corvin fe_happy
Corvin: คอร์วิน ไลล์ จากบริษัทท่าเรือครับ ผมรักและนับถือคุณยายของคุณเหลือเกิน # fe_sad # player fe_neutral
Mira: เขาส่งพวงหรีดมา มีชื่อบริษัทติดอยู่ สองที่ # fe_angry # player fe_happy
Corvin: คนจัดดอกไม้เขาละเอียดน่ะครับ # fe_neutral # shrugs
Corvin: เราเคยเสนอซื้อประภาคารจากคุณ ผมถือวิสาสะปรับราคาให้ดีขึ้นแล้ว # fe_happy # player fe_neutral # mira fe_angry
Narrator: เขายื่นซองจดหมายให้ กระดาษหนาเสียจนพับไม่ลง # player fe_reads # player holds envelope # FadeToBG moment_envelope
Player: เงินเยอะขนาดนี้ กับตะเกียงที่ใช้ไม่ได้มายี่สิบปีเนี่ยนะคะ # fe_angry # holds envelope
Narrator: ตะเกียงที่ว่าสาดแสงผ่านร่มของเขาไป # mira fe_happy
Corvin: เป็นราคาที่งามมากสำหรับบันไดครับ ในนั้นไม่มีอะไรอย่างอื่นเลย # fe_neutral # denies
Corvin: กุญแจอยู่กับคุณใช่ไหมครับ ได้ยินมาว่ามีอยู่ดอกเดียว # fe_neutral # mira fe_angry # FadeToBG moment_offer
* [FREE c1_show ชูกุญแจให้ดู]
    Player: นี่ค่ะ มันมาในขวดแยม # fe_neutral # holds key # FadeToBG moment_jam_jar # with corvin
    Narrator: เขามองกุญแจนานกว่าที่คนเรามองกุญแจกันไปนิดหนึ่ง # corvin fe_reads
    Corvin: สมเป็นท่านจริงๆ เก็บไว้ให้ดีนะครับ โดยเฉพาะคืนนี้ # fe_happy
* [FREE c1_hide “อยู่กับทนายค่ะ”]
    ~ hid_key = 1
    Player: อยู่กับทนายค่ะ ที่แผ่นดินใหญ่ # fe_neutral # looks_away
    Corvin: รอบคอบมากครับ # fe_happy
    Narrator: เขาพูดกับกระเป๋าเสื้อข้างขวาของคุณ # player fe_shy
    Mira: เธอโกหกเหมือนยายเธอเปี๊ยบ รายนั้นก็ไม่กะพริบตา # fe_happy # player fe_happy # chuckles
- Narrator: บนเขา ประภาคารยังส่องแสงอยู่ คุณอยากขึ้นไปให้ถึงก่อนที่ใครคนนั้นจะกลับบ้าน # player fe_neutral # player holds nothing # FadeToBG quay_backs # aside
Mira: ไปทางถนนก็ได้ สี่สิบนาที ฉันจะคุยไปตลอดทางเลย กันผี # fe_happy # with player mira
Elias: หรือไปเรือผม สิบนาที โผล่ขึ้นจากข้างล่าง # fe_shy # FadeToBG moment_skiff
* [FREE c1_road เดินไปตามถนนกับมิรา]
    -> road
* [PRICE_TIER 103 ID c1_row ให้เอเลียสพายเรือพาไปใต้หน้าผา]
    -> row

=== road ===
CMD FadeToBG moment_gate
Mira: ตรงนั้นบาทหลวงตกลงไป ส่วนตรงนั้นแกตกลงไปอีกรอบ # fe_happy # player fe_happy # FadeToBG moment_gate
Player: มิรา คนที่นี่เขาพูดถึงยายว่าไงบ้าง # fe_neutral
Narrator: เป็นครั้งแรกในรอบครึ่งชั่วโมงที่มันเงียบ # mira fe_reads # FadeToBG moment_fell_asleep
Mira: ว่าแกเผลอหลับ # fe_sad # player fe_surprised # looks_away
Mira: คืนเดียวในห้าสิบปี เรือคอนสแตนซ์กลับเข้ามาในความมืด แล้วบนนั้นมีผู้ชายสี่คน # fe_sad # player fe_sad
Player: แม่ฉันบอกว่าตะเกียงเสีย # fe_angry
Mira: แม่เธอใจดี แม่ฉันก็เหมือนกัน ส่งขนมปังให้ยายเธอทุกวันศุกร์ แต่ไม่เคยทักแกสักคำ # fe_shy # player fe_sad
Narrator: ฝนเริ่มตก ทั้งที่ดาวเต็มฟ้า เป็นแบบที่สอง แบบที่ตกจากข้างล่าง # player fe_surprised # FadeToBG moment_gate_rain # player looks_up
Mira: ฉันกลับตรงนี้แหละ ฉันน่ะกล้ามากนะ แต่กล้าถึงแค่ประตูรั้วนี้ # fe_happy # player fe_happy
Mira: พรุ่งนี้มากินข้าวเช้าร้านฉัน ถ้าโดนฆ่าตาย ค่าจักรยานฉันไม่คืนนะ # fe_happy
-> at_stone

=== at_stone ===
CMD FadeToBG cape_road_rain
CMD PlayMusic night_water
-> stone

=== stone ===
Narrator: ไฟฉายของเธอไกลลงเขาไป มันหยุดสองครั้ง คุณคิดว่าเธอหันมามอง เลยโบกมือ ในความมืด ให้ใครก็ไม่รู้ # with player # player fe_happy # FadeToBG moment_waving
Narrator: เลยประตูรั้วไปมีแผ่นหินตั้งอยู่ริมทาง สูงเท่าตัวคุณ จะเห็นก็ต่อเมื่อลำแสงวนมา # player fe_neutral # aside # FadeToBG cape_road_rain
Narrator: “สูญหาย” มันว่าอย่างนั้น แล้วก็มืด # aside # FadeToBG cape_road_lost
Narrator: คุณรอรอบต่อไป “คอนสแตนซ์” มืดอีก จะเดินต่อเลยก็ได้ แต่คุณยืนตากฝนอยู่ตรงนั้น อ่านด้วยความเร็วเท่าประภาคาร # aside # FadeToBG cape_road_ship
Narrator: “เก้าพฤศจิกายน” # player fe_surprised # aside # FadeToBG cape_road_ninth
Player: วันมะรืนนี่ # fe_neutral # FadeToBG cape_road_rain # with player
Narrator: มีสี่ชื่อ คุณอ่านทันสองชื่อ กับอีกครึ่งของชื่อที่สาม ใต้ชื่อสุดท้าย ช่างสลักเว้นที่ไว้อีกหนึ่งบรรทัด # player fe_sad # aside # FadeToBG cape_road_names
Narrator: มีคนวางดอกไม้ไว้ที่โคนหิน คุณก้มลงดู มันเป็นกุหลาบสีซีดมาก และไม่เปียก # player fe_surprised # FadeToBG moment_twenty
Narrator: มันทำจากไม้ กลีบแต่ละกลีบคือขี้กบที่ม้วนทบกัน แล้วกลัดด้วยเสี้ยนไม้ # player fe_neutral
Player: ใครกันนะ ทำของแบบนี้แล้วทิ้งไว้กลางฝน # fe_sad
Narrator: ลำแสงผ่านมา ดอกหนึ่งเหลืองเพราะเก่า ดอกหนึ่งกลายเป็นสีเทา ดอกใหม่สุดยังหอมกลิ่นไม้ซีดาร์ # player fe_reads
Narrator: มียี่สิบดอก คุณนับสองรอบ ใช้ไฟไปเจ็ดรอบ # player fe_sad
Narrator: ที่กระท่อมข้างบนมีหน้าต่างบานหนึ่ง คุณสาบานได้ว่าเพิ่งมีใครถอยห่างออกไปจากมัน # player fe_surprised # FadeToBG cape_road_rain # aside
Player: มีใครอยู่ไหมคะ # fe_surprised
Narrator: ฝนตกต่อไป คุณก็เดินต่อไป เร็วขึ้นนิดหนึ่ง
-> cottage

=== row ===
~ saw_ladder = 1
~ elias += 2
CMD PlayMusic night_water
CMD FadeToBG cliff_afloat
Narrator: เรือลำเล็ก สีเขียว และทำมาสมบูรณ์แบบเสียจนคุณไม่กล้าวางเท้าลงไป # player fe_shy
Player: คุณต่อเองเหรอคะ # fe_happy # FadeToBG moment_rowed
Elias: สี่รอบ สามรอบแรกเป็นการซ้อม # fe_neutral # shrugs
Narrator: เขาพายโดยไม่หันไปมอง หน้าผาเคลื่อนเข้ามาแล้วเอาดวงดาวไปหมด
Player: พอฉันบอกชื่อ ทุกคนก็เงียบ คุณก็เงียบ # fe_angry
Elias: ผมเงียบตลอด คนชอบ เขานึกว่าผมฟังอยู่ # fe_happy
Player: แล้วฟังไหมคะ # fe_neutral
Narrator: พายจ้วงไปสองที สามที # elias fe_reads
Elias: พ่อผมเป็นต้นเรือของคอนสแตนซ์ # fe_sad # player fe_surprised # FadeToBG moment_mate
Elias: เขาว่ากันว่ายายคุณหลับ ตะเกียงดับ แล้วพ่อก็กลับบ้านด้วยการเดาเอา # fe_sad # player fe_sad
Player: แล้วคุณก็ยังพายเรือมาส่งฉันถึงหน้าบ้านยาย # fe_shy
Elias: แกซื้อสิ่วชุดแรกให้ผม วางไว้ตรงบันไดบ้าน ไม่พูดสักคำ # fe_shy # player fe_surprised # denies
Elias: ถ้าหลับจริง ใครเขาจะทำแบบนั้น หรือต้องหลับจริงเท่านั้นถึงจะทำ ยี่สิบปีแล้ว ผมยังเลือกไม่ได้ # fe_reads # player fe_shy
Narrator: เขายกพายเก็บ ข้างล่างนี้มืดสนิท ลำแสงผ่านไปสูงลิบ มัวยุ่งอยู่กับคนอื่น # elias fe_reads
Narrator: เขาชูตะเกียงขึ้น # player fe_neutral # elias holds lantern # FadeToBG moment_lifts
Elias: ดูนั่น อย่าชี้ # fe_neutral # holds lantern
Narrator: บันไดเหล็กไต่ผาขึ้นไปตรงๆ จนถึงประภาคาร มันไม่ควรมาอยู่ตรงนี้เลยสักนิด # player fe_surprised # FadeToBG moment_below
Narrator: มันแดงด้วยสนิมยี่สิบปี ยกเว้นตรงขั้นเหยียบ ที่[b]ขึ้นเงา[/b] # FadeToBG cliff_shining # aside
Player: มีคนใช้มันอยู่ # fe_surprised # FadeToBG moment_below
Elias: คนเท้าเล็ก ผมเป็นช่าง ผมดูว่าอะไรมันสึก # fe_neutral # holds lantern
Narrator: คลื่นลูกหนึ่งตบข้ามกราบเรือมาลงบนตักคุณ # player fe_surprised
Elias: ถึงป้ายคุณแล้ว ระวังสาหร่าย # fe_happy # holds lantern
Narrator: เขายื่นมือช่วยพยุงคุณขึ้นฝั่ง กว่าจะคืนมือให้กันได้ ต่างคนต่างใช้เวลาอยู่ครู่หนึ่ง # player fe_shy # elias fe_shy # elias holds nothing # FadeToBG moment_ashore
-> landing

=== landing ===
Narrator: ข้างบันไดมีทางเดินอยู่ ถ้าคุณเป็นแพะ เอเลียสผูกเรือกับห่วง แล้วมองทางหนึ่งสลับกับอีกทางหนึ่ง # player fe_neutral # elias fe_neutral # FadeToBG moment_rungs
Elias: ทางเดินช้า บันไดเขาห้าม # fe_neutral
Player: ใครห้ามคะ # fe_happy
Elias: สามัญสำนึก # fe_neutral # player fe_happy # shrugs
* [FREE c1_climb ลองปีนบันได]
    ~ climbed = 1
    Player: ถือตะเกียงให้ที # fe_happy # elias holds lantern
    Narrator: ขั้นบันไดเย็นเฉียบและลื่นเหมือนช้อน มีคนหยอดน้ำมันตามนอตไว้ คุณขึ้นไปหกขั้น เก้าขั้น มีทะเลคุยกันอยู่ใต้ส้นเท้า # elias fe_surprised # FadeToBG moment_climbed
    Elias: สูงแค่นั้นก็เชื่อแล้ว # fe_angry # holds lantern
    Player: มีอะไรเกี่ยวอยู่บนนี้ด้วย # fe_neutral
    Narrator: บนหัวนอตมีเศษผ้าขนาดเท่าแสตมป์ สีเหลือง แข็งเพราะเคลือบขี้ผึ้ง คุณเก็บใส่กระเป๋า ไว้ข้างกุญแจ # aside # FadeToBG cliff_scrap
    Narrator: ขาลงยากกว่า ขั้นสุดท้ายไม่ได้อยู่ตรงที่คุณทิ้งมันไว้ แล้วก็มีแขนข้างหนึ่งโอบเอว กับพื้นหินใต้รองเท้า # player fe_shy # elias fe_shy # elias holds nothing # FadeToBG moment_caught
    Elias: ผมบอกแล้วว่าผมแค่พายเรือ # fe_shy # looks_away
    Player: คุณไม่เคยบอก # fe_happy
    Elias: กำลังจะบอก # fe_shy
    CMD FadeToBG lighthouse_hill
* [FREE c1_path ไปทางเดิน]
    Player: ฉันสัญญากับแม่ไว้ว่าจะตายด้วยเรื่องน่าเบื่อ # fe_happy
    CMD FadeToBG lighthouse_hill
    Narrator: เขานำหน้า ยื่นตะเกียงมาข้างหลัง ให้แสงตกตรงเท้าคุณ ส่วนตัวเองก็เดินชนโน่นชนนี่ # player fe_happy # FadeToBG moment_bush
    Player: คุณเพิ่งชนพุ่มไม้ # fe_happy
    Elias: มันอยู่ตรงนั้นมานานแล้ว # fe_neutral # holds lantern # shrugs
    Narrator: ครึ่งทางเขาหยุดรอคุณ ข้างล่างเรือเขียวเอาหัวดุนหินเล่น จากตรงนี้เห็นทั้งเมืองในชุดนอน แหงนหน้ามองขึ้นมา # FadeToBG lighthouse_nightshirts # aside
    Player: พวกเขากลัวอะไรกันคะ # fe_neutral # FadeToBG moment_line
    Elias: กลัวว่าจะเป็นแก # fe_sad # holds lantern
    Elias: แล้วก็กลัวว่าจะไม่ใช่ # fe_reads # holds lantern # player fe_sad
- Narrator: ถึงข้างบนเขาหยุดอยู่ตรงเส้นที่คุณมองไม่เห็น อีกฟากของเส้นคือประตูรั้วสวนของยาย # player fe_neutral # FadeToBG moment_line
Elias: ผมส่งแค่นี้นะ # fe_neutral # holds lantern
Narrator: คุณขอบคุณเขา ก่อนไปเขาพยักหน้าให้ประตูรั้วด้วย # elias fe_shy # elias nods
-> cottage

=== cottage ===
CMD FadeToBG cottage_cold
CMD PlayMusic cottage_clock
Narrator: กระท่อมคนเฝ้าประภาคารไม่ได้ล็อก บนโต๊ะมีถ้วยใบหนึ่งคว่ำอยู่ ล้างแล้ว
Narrator: คุณเปียกถึงกระดูก ตู้เสื้อผ้าของยายหอมกลิ่นสบู่กับเชือก และทุกชิ้นในนั้นใส่ได้พอดีตัวคุณ # player fe_sad # FadeToBG moment_drenched
CMD OpenCloset cottage of2_knit tower_outfit
{ tower_outfit == "of5_oilskin":
    Player: เสื้อกันฝนชาวเรือ ทีนี้ก็ดูเหมือนคนที่รู้ว่าตัวเองทำอะไรอยู่แล้ว # fe_happy # FadeToBG cottage_cold
- else:
    Player: เอาละ ดูเหมือนมีคนรอฉันอยู่เลย # fe_happy # FadeToBG cottage_cold
}
Narrator: บนผนังมีภาพเขียนเล็กๆ แขวนอยู่ เป็นประภาคารยามค่ำคืนที่จุดไฟไว้ สีมันยังใหม่ # player fe_surprised # aside # FadeToBG cottage_painting
CMD UnlockCloset
Narrator: มีกระป๋องคุกกี้อยู่บนชั้น กับเสื้อโค้ตเก่าบนตะขอ คุณโตมากับที่นี่ คุณรู้กติกา # with player # player fe_happy # FadeToBG cottage_cold
Player: คุกกี้ก่อน หรือกระเป๋าเสื้อก่อนดีคะ ยาย # fe_neutral
* [FREE c1_tin กระป๋องคุกกี้]
    CMD RandomReward ml1_cottage Diamonds 3
    Narrator: ไม่มีคุกกี้ มีเหรียญกับกระดาษโน้ตลายมือดินสอ “ค่าเรือกลับ ถ้าจำเป็นจริงๆ” # player fe_surprised # player holds letter # FadeToBG moment_note
* [FREE c1_coat กระเป๋าเสื้อโค้ต]
    CMD RandomReward ml1_cottage Diamonds 3
    Narrator: เชือก ลูกอมมินต์ กับเหรียญห่อกระดาษโน้ต “ค่าเรือกลับ ถ้าจำเป็นจริงๆ” # player fe_surprised # player holds letter # FadeToBG moment_note
- Player: ยายรู้ว่าหนูจะมา # fe_shy # holds letter
Player: แถมรู้ด้วยว่าหนูจะค้นตรงนั้น # fe_happy # holds letter
-> game

=== game ===
Narrator: คุณควรขึ้นไปดูตะเกียงนั่นทันที แต่คุณพาดเสื้อเปียกไว้กับเก้าอี้ก่อน น่าแปลกที่แขนเสื้อข้างเดียวใช้เวลาได้นานขนาดนี้ # player fe_neutral # player holds nothing # FadeToBG cottage_hung # aside
Narrator: คุณรู้จักห้องนี้จากข้างล่าง โต๊ะตัวนั้นเคยเป็นหลังคา ใต้นั้นคุณมีตะเกียง มีกระต่าย แล้วก็มีกฎว่าด้วยคุกกี้ # player fe_happy # aside # FadeToBG cottage_cold
Narrator: บนขอบหน้าต่างมีกระดานหมากฮอส เล่นค้างไว้กลางเกม # player fe_neutral # FadeToBG moment_game
Player: ยายเล่นกับใครคะ ยายเกลียดการแพ้จะตาย # fe_neutral
Narrator: ใต้กระดานมีกระดาษแผ่นเล็ก แบ่งเป็นสองช่อง ใต้ตัว H มีขีดเยอะจนหมดหน้ากระดาษ ยายเลยต้องพลิกไปเขียนอีกด้าน # FadeToBG moment_tally
Narrator: ใต้ตัว E มีสามขีด # player fe_happy
Player: ก็ไม่ค่อยได้แพ้นี่นา # fe_happy # chuckles
Narrator: ฝ่ายขาวกำลังชนะ แต่มีหมากดำตัวหนึ่งตรงริมที่กินสองตัวได้ ถ้ามีใครยอมให้มันกิน และตอนนี้เป็นตาของดำ
Narrator: เป็นตาของดำมาหกสัปดาห์แล้ว # player fe_sad
* [FREE c1_move เดินหมากแทน E]
    ~ moved_piece = 1
    Narrator: แก๊ก แก๊ก คุณวางหมากขาวสองตัวไว้บนขอบหน้าต่าง ตรงที่มันเคยอยู่เหลือวงสะอาดๆ สองวงในฝุ่น # FadeToBG moment_taken
    Player: โทษทีนะยาย เป็นยายก็ทำกับหนูเหมือนกัน # fe_happy
    Narrator: ทำแน่ และเคยทำมาแล้ว ตอนนั้นคุณหกขวบ ยายบอกว่ามันดีต่อนิสัย แล้วก็กินคุกกี้คุณไปด้วย
* [FREE c1_wait ปล่อยไว้อย่างนั้น]
    Narrator: คุณชักมือกลับ มีคนยังคิดอยู่ คุณเป่าฝุ่นออกเบาๆ ไม่ให้หมากตัวไหนเลื่อน
    Player: ตามสบายนะ คุณ E # fe_neutral
- Narrator: คุณอังนิ้วกับเตาตามความเคยชิน แล้วชักออก แล้วก็วางกลับลงไปใหม่ทั้งฝ่ามือ บนกาน้ำ # player fe_neutral # FadeToBG moment_warm
Narrator: มันอุ่น # player fe_surprised
Player: ฉันยังไม่ได้จุดเตาเลยนะ # fe_surprised # denies
Narrator: ถ้วยบนโต๊ะคว่ำอยู่ ล้างแล้ว คุณหงายมันขึ้น ข้างในมีน้ำหยดหนึ่งที่ยังไม่มีเวลาจะแห้ง # player fe_surprised # FadeToBG moment_upside_down
Narrator: นอกหน้าต่าง ลำแสงหมุนผ่านไป คุณหยิบกุญแจ หยิบเสื้อโค้ต และหลังจากคิดดูแล้ว ก็หยิบเหล็กเขี่ยไฟไปด้วย # player fe_neutral # FadeToBG cottage_cold # with player
-> outdoors

=== outdoors ===
CMD ForceWearOutfit {outfit == "of2_knit" or outfit == "of3_shirt":of1_ferry|{outfit}}
-> tower

=== tower ===
CMD FadeToBG moment_orange
CMD PlayMusic lantern_mystery
Narrator: หญิงชราในเสื้อกันฝนสีเหลืองนั่งอยู่ตรงบันไดหน้าประภาคาร กำลังปอกส้ม # FadeToBG moment_orange # tilda fe_reads
Tilda: มาสายนะ # fe_angry # holds orange
Player: สายอะไรคะ # fe_surprised
Tilda: งานศพ # fe_neutral # instant_emotion # player fe_sad # holds orange
Player: กว่าจะมีคนบอกหนู มันก็จบไปแล้วค่ะ # fe_sad
Tilda: หึ ก็ฉันนี่แหละ ฉันไม่ชอบโทรศัพท์ # fe_reads # holds orange # player fe_angry # shrugs
Tilda: ฉันทิลดา เฝ้าไฟดวงนี้กับยายแกให้มันสว่างมาสามสิบปี แล้วก็เฝ้าให้มันมืดอีกยี่สิบ # fe_neutral # player fe_surprised # holds orange
Player: ตอนนี้มันไม่มืดแล้วนี่คะ # fe_neutral # FadeToBG moment_above
Narrator: สูงจากหัวแกขึ้นไปสี่สิบเมตร แสงกวาดออกไปในทะเล # player looks_up
Tilda: ฉันก็มีตา # fe_angry # player fe_surprised # holds orange
Player: ใครอยู่บนนั้นคะ # fe_neutral
Tilda: ไม่มี ฉันนั่งตรงนี้มาตั้งแต่สามทุ่ม ไม่มีใครเข้า ไม่มีใครออก # fe_neutral # holds orange # denies
Narrator: ข้างรองเท้าบู๊ตแกมีเปลือกส้มอยู่สามลูก คุณกะว่าประมาณสองชั่วโมง # aside # FadeToBG lighthouse_peel
{ saw_ladder:
    Narrator: มันเป็นรองเท้าที่เล็กมาก # player fe_surprised # aside
    Player: ป้าเท้าเล็กจังนะคะ # fe_happy # FadeToBG moment_orange
    Tilda: ฉันเล็กทุกอย่างแหละ ประหยัดสบู่ # fe_neutral # holds orange # shrugs
    Narrator: แต่แกก็หดเท้าเข้าไปใต้ชายเสื้อกันฝน # tilda fe_shy
    { climbed:
        Narrator: ชายเสื้อกันฝนมีรูขนาดเท่าแสตมป์ คุณยื่นเศษผ้าเหลืองให้ แกรับไปใส่กระเป๋า # tilda fe_shy
        Tilda: อ้อ ว่าแล้วว่ามันหายไปไหน # fe_neutral # player fe_happy
    }
}
Narrator: แกขยับให้คุณนั่ง เข่าซ้ายดังกร๊อบ # player fe_neutral # FadeToBG moment_half_orange
Tilda: จะขึ้นไป หรือจะเอาส้มครึ่งลูก # fe_neutral # holds orange
* [FREE c1_up ขึ้นไป]
    Player: หนูจะขึ้นไปค่ะ # fe_angry
    Tilda: ร้อยสิบสองขั้น ขั้นที่หกสิบมันหลวม ไม่ต้องขอบใจ # fe_neutral # holds orange
* [FREE c1_orange กินส้มก่อน]
    Narrator: คุณนั่งลงข้างแก ส้มเย็นและหวานจัด ไม่มีใครพูดอะไร # with player tilda # tilda holds orange # FadeToBG moment_sat
    Tilda: ยายแกก็แบบนี้ นั่งเฉยๆ เป็น คนส่วนใหญ่ทำไม่ได้ # fe_shy # holds orange # player fe_sad # nods
    Tilda: ร้อยสิบสองขั้น ขั้นที่หกสิบมันหลวม ฉันบอกเฉพาะคนที่ฉันชอบ # fe_happy # player fe_happy # holds orange
- Narrator: กุญแจหมุนลื่นราวกับเพิ่งมีคนหยอดน้ำมันแม่กุญแจเมื่อวาน # alone # with player # player holds key # FadeToBG moment_oiled
Narrator: คุณนับ ห้าสิบแปด ห้าสิบเก้า คุณก้าวข้ามขั้นที่หกสิบ # FadeToBG tower_stairs # aside
CMD FadeToBG lantern_room
Narrator: ตะเกียงสูงกว่าตัวคุณ เป็นรังผึ้งแก้วที่ทำจากวงแหวนซ้อนกัน ไม่มีฝุ่นสักเม็ด มันส่งเสียงฮัม
Player: มีใครอยู่ไหมคะ # fe_surprised
Narrator: ไม่มี ไม่มีตู้ ไม่มีมุมให้ซ่อน มันเป็นห้องกลม # aside
CMD PanToBG lantern_room_log
Narrator: มีแค่ม้านั่งตัวหนึ่ง บนนั้นมีชาหนึ่งแก้ว
Narrator: ควันยังขึ้นอยู่เลย # aside # FadeToBG lantern_room_tea
Narrator: ข้างกันคือสมุดบันทึกของคนเฝ้าประภาคาร มีดินสอคั่นหน้าไว้ # aside
Narrator: คุณเปิดมัน ลายมือนี้คุณรู้จัก มันอยู่บนการ์ดวันเกิดทุกใบที่คุณเคยได้ # player fe_reads # player holds ledger # FadeToBG moment_birthdays
Narrator: [i]“7 พฤศจิกายน จุดไฟสี่ทุ่มสี่สิบ {player_name}มากับเรือเที่ยวค่ำ”[/i]
Player: วันนี้นี่ # fe_surprised # holds ledger
Player: ยาย ยายตายไปหกอาทิตย์แล้วนะ # fe_sad # holds ledger
Narrator: ข้างใต้มีอีกบรรทัด # player fe_reads
Narrator: [i]“จะขายให้ใครก็ตามใจเถอะลูก แต่อ่านวันที่เก้าพฤศจิกายน ปีที่หนูจากไป เสียก่อน”[/i] # player fe_shy
Narrator: คุณพลิกย้อนไปทีละปี มีครบทุกคืน ลม ฝน เรือ วันที่เจ็ด วันที่แปด # FadeToBG moment_log
Narrator: วันที่สิบ
Narrator: ตรงกลางเหลือแค่ขอบกระดาษบางๆ มีคนกรีดมันออกไปด้วยมีดที่คมมาก # player fe_surprised
Narrator: ไกลลงไปข้างล่าง ประตูประภาคารปิดลง มีคนกำลังเดินขึ้นบันไดมา # fe_surprised # instant_emotion # player fe_surprised # FadeToBG moment_think
Player: ป้าทิลดาเหรอคะ # fe_surprised
Narrator: ไม่มีคำตอบ ทิลดาเข่าไม่ดี แต่เท้าคู่นี้ไม่เป็นอะไรเลย # player fe_angry
Narrator: ห้าสิบแปด ห้าสิบเก้า # aside # FadeToBG tower_stairs
Narrator: เท้าคู่นั้นก้าวข้ามขั้นที่หกสิบ # aside
-> END

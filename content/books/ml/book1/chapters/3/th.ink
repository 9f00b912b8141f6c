// Mooring Lights, chapter 3: Two Long, One Short

VAR player_name = "นอรา"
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
Narrator: ทิลดาเดินเข้ามา แกเช็ดเท้าก่อน ทั้งที่พื้นสกปรกกว่ารองเท้า # with player elias tilda # player fe_surprised # elias fe_sad # tilda fe_reads
Tilda: ต้มน้ำหน่อย เรื่องนี้ถ้าไม่มีอะไรให้จับไว้ ฉันเล่าไม่ไหว # fe_reads # FadeToBG moment_widows # player fe_angry
Tilda: วันที่สิบ มีแม่ม่ายสี่คน ไม่มีศพ แล้วก็มีคนจากบริษัทประกันคนหนึ่ง กับกระดาษสองแผ่น # fe_sad
Tilda: แผ่นแรก เรือผุ ถ้าแบบนั้นไม่มีใครได้สักแดง แล้วตาแก่ไลล์ติดคุก # fe_neutral
Tilda: แผ่นที่สอง คนเฝ้าประภาคารหลับ ถ้าแบบนี้ก็เป็นอุบัติเหตุ อุบัติเหตุเขาจ่าย # fe_neutral
Elias: เท่าไร # fe_angry
Tilda: พอกิน ทุกเดือน ทุกครอบครัว หนึ่งในสี่คนนั้นคือน้องสาวฉัน มันเพิ่งแต่งงานตอนอีสเตอร์ มีสมบัติแค่เสื้อโค้ตตัวเดียว # fe_sad # elias fe_sad # player fe_sad
Narrator: กาน้ำเริ่มส่งเสียง # FadeToBG moment_hob
Tilda: ฉันก็เลยขึ้นไปขอเฮสเตอร์ ฉันเตรียมคำพูดไปด้วยนะ ยังไม่ทันถึงประโยคที่สอง มันก็ตกลงแล้ว # fe_shy # FadeToBG moment_widows
Player: แล้วแม่หนูล่ะคะ # fe_angry
Tilda: คืนนั้นรูธถามว่าจริงไหม แล้วไอ้คนถือกระดาษก็นั่งอยู่ตรงนั้นพอดี # fe_sad # player fe_sad
Tilda: แกได้ลงเรือวันศุกร์ กับกระต่ายของแก # fe_shy
Player: ยายจ่ายค่ามันด้วยพวกเรา # fe_angry
Tilda: ใช่ # fe_neutral # nods
Tilda: ฉันนั่งอยู่ข้างเรื่องนี้มายี่สิบปี คิดว่าถ้านั่งนานพอ มันคงกลายเป็นเพื่อนกันได้ # fe_sad # player fe_neutral
* [FREE c3_angry “ป้าน่าจะบอกใครสักคน”]
    Player: ป้าน่าจะบอกใครสักคน ป้ามีเวลาตั้งยี่สิบปี # fe_angry
    Tilda: มี ฉันตื่นมาทุกเช้าเพื่อจะไปบอก แล้วก็เห็นควันจากเตาอบของมิรา # fe_sad # player fe_reads # sighs
* [FREE c3_cup ส่งถ้วยให้แก]
    Narrator: คุณวางถ้วยลงในมือแก แล้วจับมือแกโอบมันไว้ เป็นมือที่เล็กมาก # tilda holds cup # player fe_reads # FadeToBG moment_hold # tilda fe_reads
    Tilda: อย่ามาใจดี ฉันไม่มีชุดใส่รับเรื่องแบบนั้น # fe_shy # holds cup # looks_away
- Player: แล้วตะเกียงล่ะคะ คืนที่หนูมา ฝีมือป้าเหรอ # fe_surprised # FadeToBG moment_hold
{ saw_ladder:
    Tilda: ขึ้นทางบันไดเหล็กนั่นแหละ แกดันเห็นขั้นเหยียบแล้ว ฉันคิดเลยว่าถ้ามันมองรองเท้าฉันอีกที ฉันจะกัด # fe_happy # player fe_surprised # elias fe_neutral # holds cup
- else:
    Tilda: มีบันไดเหล็กอยู่ตรงหน้าผา อายุเจ็ดสิบแล้ว กับเข่าข้างนี้ # fe_neutral # player fe_surprised # elias fe_neutral # holds cup
}
Tilda: คำสั่งเฮสเตอร์ “คืนที่หลานมา จุดไฟด้วย มันจะได้เห็นว่ามีคนอยู่บ้าน” # fe_shy # holds cup # player fe_shy
Player: แล้วชาล่ะคะ มันมีชาด้วย หนูกลัวชาแก้วนั้นมาตั้งแต่เมื่อวาน # fe_angry
Tilda: ก็แกเดินทางมาไกล # fe_neutral # player fe_shy # holds cup # elias fe_happy # shrugs
Narrator: คุณต้องมองไฟในเตาอยู่พักหนึ่ง # player fe_reads
Player: หน้ากระดาษอยู่ไหนคะป้า # fe_neutral # FadeToBG moment_fell_off
Tilda: เฮสเตอร์กรีดออกเอง ไลล์จะได้หาไม่เจอ กับฉันมันก็ไม่บอก มันว่าแกจะรู้ # fe_neutral # holds cup # denies
Tilda: “อยู่ตรงที่หลานฉันตกประจำ” # fe_neutral # elias fe_neutral # holds cup
Player: ตรงที่หนูตกประจำ... # fe_reads
* [FREE c3_step บันไดขั้นที่หกสิบ]
    Player: ขั้นที่มันหลวมไง! # fe_happy
    Tilda: เขาไม่เคยให้แกขึ้นไปสักหน่อย แกไปตกจากอย่างอื่นมาเยอะแยะ # fe_neutral
    Narrator: เอเลียสกระแอม หน้าแดงขึ้นนิดหน่อย # elias fe_shy # player fe_surprised # elias looks_away
* [FREE c3_quay ปลายท่าเรือ]
    Player: ท่าเรือ! หนูเคยพุ่งตกปลายท่าไปเลย! # fe_happy
    Elias: ใช่ แต่ไม่ได้เดินตก # fe_happy # player fe_surprised # nods
* [FREE c3_bike จักรยาน]
    ~ elias += 1
    Player: จักรยาน ที่มีบันไดถีบข้างเดียว หนูตกจากมันทุกวันเลย # fe_happy
    Narrator: เอเลียสมองคุณเหมือนคุณเพิ่งต่อไม้สองแผ่นได้สนิทไม่มีร่อง # elias fe_happy
- Elias: ผมงมมันขึ้นมา หน้าร้อนนั้น ว่าจะซ่อมแล้วเอาไปคืน # fe_shy # player fe_surprised # tilda fe_happy
Elias: แล้วคุณก็ไปแล้ว จะขายมันก็เสียมารยาท # fe_shy # player fe_shy # shrugs
-> page

=== page ===
CMD FadeToBG boathouse_bicycle
CMD PlayMusic lantern_mystery
Narrator: เที่ยงคืน พวกคุณหย่อนของสีแดงลงมาจากขื่อ มันยังมีบันไดถีบข้างเดียว แต่ทาสีไว้งามมาก
Player: คุณทาสีให้มันเหรอ # fe_surprised # with elias # elias fe_shy # FadeToBG boathouse_night
Elias: สองสามปีที มีอะไรที่ไม่เสร็จสักทีไว้บ้างก็ดี # fe_shy # player fe_happy # shrugs
Elias: แกแวะมาตอนฤดูใบไม้ผลิ ยืนมองมันอยู่นาน แล้วขอไขควงกับชาหนึ่งแก้ว # fe_neutral # player fe_surprised
Narrator: ปลอกแฮนด์ข้างซ้ายใหม่กว่าข้างขวา ในท่อมีกระดาษม้วนอยู่ เล็กเท่ามวนบุหรี่ # player holds page # player fe_surprised # elias fe_surprised # aside # FadeToBG boathouse_tube
Narrator: [i]“9 พฤศจิกายน ลมตะวันตก ค่อนข้างแรง จุดไฟตอนพลบค่ำ ขณะเขียนนี้ไฟยังติดอยู่”[/i] # FadeToBG boathouse_night # with player elias # player holds page # player fe_reads # elias fe_reads
Narrator: [i]“สามทุ่มห้าสิบ คอนสแตนซ์ส่งสัญญาณ ยาวสอง สั้นหนึ่ง สามทุ่มห้าสิบแปด เรือหักเป็นสองท่อนกลางน้ำโล่ง”[/i] # player fe_reads # elias fe_reads
Narrator: [i]“มันหักช้าๆ เหมือนขนมปัง ไม่มีเสียงเลยสักนิด”[/i] # instant_emotion # aside # elias fe_sad # FadeToBG sea_halves
Narrator: [i]“ฉันตั้งกาน้ำไว้แล้ว”[/i] # FadeToBG moment_steam
CMD FadeToBG moment_floor
Narrator: เขาพับลงข้างจักรยาน ทั้งตัว เหมือนไม้บรรทัดช่างไม้ คุณนั่งลงกับพื้นแล้วกอดเขาไว้
CMD FadeToBG moment_floor
Elias: ยาวสอง สั้นหนึ่ง พ่อใกล้ถึงบ้านแล้ว พ่อไม่ได้กลัว # fe_sad # player fe_sad
Player: ไม่กลัวเลย พ่อมีความสุข คุณก็ได้ยิน # fe_shy # denies
CMD PlayMusic boathouse_plane
Narrator: นานหลังจากนั้น เขาสั่งน้ำมูกใส่เศษผ้าใบ แล้วก็ไม่มีใครนึกถึงเรื่องกลับบ้าน
Elias: บันไดถีบอีกข้างอยู่ที่ผม ตั้งแต่สิบเอ็ดขวบ # fe_shy # FadeToBG moment_one_pedal # player fe_reads
Player: แล้วคุณไม่ใส่มันสักทีเหรอ # fe_neutral
Elias: ใส่แล้วมันก็เสร็จสิ แล้วผมก็ต้องเอาไปให้ใครสักคน # fe_reads
Narrator: เขาหยิบมันจากลิ้นชัก มันห่อไว้ด้วยหนังสือพิมพ์จากศตวรรษก่อน # player fe_reads # elias fe_reads
Elias: จักรยานคุณ ไม่สิ ของมิรา คุณเป็นคนขโมย # fe_happy # player fe_happy # chuckles
* [FREE c3_pedal ขันมันเข้าไป]
    ~ pedals = 2
    Narrator: มันเข้าที่โดยเกินไปครึ่งรอบ เอเลียสหลับตาปี๋เมื่อได้ยินเสียง แต่ก็ปล่อยให้คุณทำ # elias fe_surprised # FadeToBG moment_spanner
    Player: เรียบร้อย เสร็จแล้ว # fe_happy # FadeToBG boathouse_night
    Elias: แย่มาก ทีนี้ผมต้องหาอย่างอื่นมาทำไม่ให้เสร็จ # fe_happy
    Narrator: ตอนพูด เขาไม่มองเรือที่ต่อค้างอยู่ # elias fe_shy # elias looks_away
* [FREE c3_nopedal ปล่อยให้มีข้างเดียว]
    Player: ไม่เอา ปล่อยไว้แบบนี้ ฉันไม่เคยขี่คันนี้ไปถึงที่ที่จะไปเลยสักครั้ง # fe_neutral
    Elias: นั่นแหละเหตุผลที่ต้องซ่อม # fe_happy
    Player: มันพาฉันมาถึงที่นี่นะ # fe_shy
    Narrator: เขาห่อบันไดถีบกลับอย่างเดิม เขายิ้มให้หนังสือพิมพ์ # elias fe_reads # elias chuckles
- Narrator: ข้างนอก ก่อนฟ้าสางนิดเดียว ฝนก็หยุด วันนี้วันที่เก้าพฤศจิกายน # elias fe_sad # player fe_neutral
-> board

=== board ===
CMD FadeToBG cottage_room
CMD PlayMusic cottage_clock
Narrator: เขาเดินมาส่งคุณที่บ้าน เพราะเป็นทางผ่าน ถ้าเขาอาศัยอยู่ในทะเล ในกระท่อมมีใครสักคนเลี้ยงไฟไว้ให้ แล้วทิ้งแกนลูกแพร์ไว้หน้าเตา # aside # FadeToBG cottage_core
Narrator: เขาหยุดตรงขอบหน้าต่าง คุณลืมกระดานหมากฮอสไปแล้ว # player fe_reads # FadeToBG moment_sill # elias fe_reads
{ moved_piece:
    Elias: มีคนเดินหมาก # fe_surprised
    Player: ฉันเองแหละ คืนแรก คิดว่า E น่าจะอยากได้คนช่วย # fe_shy
    Elias: ตัวนั้นผมจงใจทิ้งไว้ # fe_reads
    Player: แต่มันกินได้ตั้งสองตัวนะ! # fe_angry
    Elias: แล้วแกก็กินคืนห้าตัว มันเป็นกับดัก แกวางแผนมาตั้งแต่สิงหา # fe_happy # player fe_surprised
    Narrator: เขามองกระดานอยู่นาน แล้วเดินหมากขาวแทนยาย กระโดดสั้นๆ ห้าที แล้วหยิบหมากของตัวเองออกทีละตัว # elias fe_reads # player fe_reads # FadeToBG moment_jumps
    Elias: นั่นแหละ แกคงดีใจแย่ # fe_happy # player fe_shy
- else:
    Elias: คุณไม่ได้แตะมัน # fe_reads # FadeToBG moment_sill
    Player: มันเป็นตาของดำ ฉันคิดว่า เผื่อดำจะกลับมา # fe_shy
    Elias: ผมเดินไม่ลง ถ้าเดิน อีกสี่ตาก็จบ ผมมองมันมาทุกด้านแล้ว มีครั้งนึงมองผ่านหน้าต่างเข้ามาด้วย # fe_sad # player fe_sad # denies
    Narrator: เขาใช้หัวแม่มือปาดฝุ่นรอบๆ กระดานออกนิดหน่อย แล้วปล่อยให้มันอยู่อย่างที่มันอยู่ # elias fe_reads
    Elias: แกไม่มีอะไรเหลือนอกจากเวลา แต่ก็ยังเดินหมากเร็วอยู่ดี # fe_shy
}
Player: ไม่เคยคุยกันเลยจริงๆ เหรอ เก้าปีเนี่ยนะ # fe_neutral
Elias: แกพูดว่า “หืม” ผมยังตีความบางคำไม่ออกจนถึงทุกวันนี้ # fe_happy # player fe_happy # chuckles
Narrator: สายเกินกว่าจะเข้านอน เขาต้มข้าวโอ๊ตด้วยหม้อใบที่ถูกต้องโดยไม่ต้องหา คุณหลับคาชามทั้งที่ยังกำช้อน # elias fe_happy # FadeToBG moment_porridge
Narrator: ตื่นมาอีกทีมีเสื้อโค้ตห่มอยู่ ส่วนข้างนอกก็สว่างเท่าที่มันจะสว่างได้แล้ว # FadeToBG cottage_day # player fe_surprised # with player
-> corvin

=== corvin ===
CMD FadeToBG harbor_rain
CMD PlayMusic harbor_theme
Narrator: คอร์วิน ไลล์ รออยู่บนท่าเรือ หนีบสมุดบัญชีไว้ใต้แขน ไม่มีร่ม # FadeToBG moment_answer # corvin fe_neutral
Corvin: คุณหาเจอแล้ว คุณเดินเหมือนคนมีกระดาษหนึ่งหน้าอยู่ในกระเป๋า # fe_neutral # holds ledger # player fe_surprised
Player: พ่อคุณส่งคนสี่คนออกทะเลไปกับเรือสองครึ่งมาต่อกัน # fe_angry
Corvin: ครับ # fe_sad # player fe_surprised # nods
Narrator: คุณเตรียมมาอีกสามประโยค ตอนนี้ใช้ไม่ได้สักประโยค
Corvin: อ่านเล่มนี้ แล้วอ่านแผ่นนั้น จากนั้นคุณจะทำยังไงก็แล้วแต่คุณเลยครับ # fe_neutral # holds ledger # FadeToBG moment_ledgers
Narrator: เดือนละสี่ชื่อ ยี่สิบปี สิบสี่ปีแรกบริษัทประกันเป็นคนเซ็น จากนั้นลายมือก็เปลี่ยน # player holds ledger # corvin holds nothing # player fe_reads
Player: “C. L.” นี่คุณนี่ # fe_angry # holds ledger
Corvin: กองทุนหมดไปเมื่อหกปีก่อน ผมไม่อยากเอ่ยปาก คนเขาชินกับการมีเตาอบกันแล้ว # fe_shy # player fe_reads # looks_away
Player: คุณจ่ายให้พวกเขา[i]เองเลย[/i]เหรอ # fe_surprised # holds ledger
Corvin: บ้านไปก่อน แล้วก็ภาพเขียน คุณคงสังเกตว่าผมถนอมรองเท้าคู่นี้แค่ไหน # fe_happy # player fe_sad # player holds nothing
Corvin: ผมมีคู่นี้คู่เดียวครับ # fe_shy # shrugs
{ showed_log:
    Player: คืนนั้นบนประภาคาร คุณไม่รู้จริงๆ ด้วยว่ามันอยู่ไหน # fe_neutral # FadeToBG moment_answer
    Corvin: เป็นหนึ่งนาทีที่ผมซื่อสัตย์ที่สุดในรอบหลายปี ไม่ค่อยชอบเลยครับ # fe_happy # player fe_happy
- else:
    Player: แล้วที่เสนอซื้อประภาคารล่ะคะ เงินตั้งมากมาย # fe_angry # FadeToBG moment_answer
    Corvin: กระดาษนั้นชั้นเลิศครับ ส่วนเช็ค คงเด้งไปไกลถึงนอร์เวย์ # fe_happy # player fe_happy
}
Corvin: ถ้าหน้านั้นหลุดออกไป บริษัทประกันจะเรียกคืนทั้งหมด จากคุณมิรา จากช่างไม้ของคุณ พร้อมดอกเบี้ย # fe_neutral # player fe_sad
Player: แล้วบริษัทท่าเรือก็จบ # fe_angry
Corvin: นั่นด้วยครับ ถ้าไม่พูดก็เท่ากับโกหก ปกติผมไม่พูด # fe_happy
Corvin: คืนนี้สองทุ่ม พวกเขาจะมายืนตรงนี้แล้วอ่านชื่อสี่ชื่อ ไม่เคยยอมให้ชื่อของท่านเป็นหนึ่งในนั้น # fe_sad # player fe_angry
Corvin: ผมบอกคุณไม่ได้ว่าอะไรถูก บอกได้แค่ว่ามันราคาเท่าไร เขาสอนพวกผมมาอย่างเดียวแค่นั้น # fe_neutral # denies
-> eggs

=== eggs ===
Narrator: เขากำลังจะหันหลังไป ตอนที่คุณนึกขึ้นได้ว่ามีของอยู่ในกระเป๋าเสื้อ มันเป็นผ้าไหม และซักแล้ว # player fe_surprised
Player: ฉันว่านี่ของคุณค่ะ ข้างในมีไข่สองฟอง # fe_shy # FadeToBG moment_silk
Narrator: คอร์วิน ไลล์ มองถุงเท้า ของทุกอย่างที่คุณอาจล้วงออกมาจากกระเป๋านั้น เขามีคำตอบเตรียมไว้หมด ยกเว้นอันนี้ # corvin fe_surprised
Corvin: ผมมีแม่ไก่ตัวหนึ่ง เอาแน่เอานอนไม่ค่อยได้ครับ # fe_shy # player fe_happy
Player: แล้วเมื่อวานคุณได้กินข้าวเช้าหรือเปล่า # fe_sad
Corvin: เราไม่ควรเอาอารมณ์ไปผูกกับข้าวเช้านะครับ # fe_neutral # denies
Narrator: เขาพับถุงเท้าให้รอยชุนอยู่ข้างใน ต้องพับสองรอบกว่าจะได้ # corvin fe_reads # player fe_shy
Corvin: คุณยายเคยเอาถุงเท้ามาแขวนคืนที่เสารั้วผม มีมันฝรั่งอยู่ในนั้น เราไม่เคยเอ่ยถึงมัน เป็นอย่างนั้นอยู่หกปี # fe_shy # player fe_happy
Corvin: สัญญาของเราไม่ได้ติดตัวคุณมาใช่ไหมครับ ผมอยากขอถอนมัน ก่อนที่มันจะทำให้เราขายหน้ากันทั้งคู่ # fe_neutral
* [FREE c3_giveback คืนซองให้เขา]
    Player: นี่ค่ะ ฉันไม่ได้เซ็น # fe_neutral # holds envelope # FadeToBG moment_sheep
    Corvin: ครับ แต่คุณวาดแกะไว้ # fe_surprised # holds envelope # player holds nothing # player fe_shy # denies
    Player: คืนแรกค่ะ ฉันนอนไม่หลับ # fe_happy
    Narrator: เขาเก็บมันไว้ในกระเป๋าอก ตรงที่คนอื่นเขาเก็บผ้าเช็ดหน้า แล้วตบเบาๆ หนึ่งที # corvin holds nothing # corvin fe_shy # FadeToBG moment_breast_pocket
* [FREE c3_keep “ขอเก็บไว้นะคะ”]
    ~ kept_offer = 1
    Player: ขอเก็บไว้นะคะ ชาตินี้คงไม่มีใครเสนอเงินให้ฉันขนาดนี้อีกแล้ว # fe_happy # holds envelope # FadeToBG moment_sheep
    Corvin: มันมีค่าไม่เท่ากระดาษด้วยซ้ำครับ # fe_neutral # denies
    Player: คุณบอกว่ากระดาษชั้นเลิศนี่คะ # fe_happy # holds envelope
    Narrator: เขาอ้าปาก แล้วก็หุบ คุณไม่เคยเห็นเขาทำประโยคหาย มันทำให้เขาดูเด็กลงสิบปี # corvin fe_surprised
- Narrator: เขาเดินไปตามท่าเรือ หลังตรง ในรองเท้าคู่เดียวที่มี อ้อมน้ำขังทุกแอ่ง # without corvin # player fe_happy # player holds nothing # aside # FadeToBG harbor_puddles
-> dressing

=== dressing ===
CMD FadeToBG cafe_rolls
CMD PlayMusic cafe_oven
Narrator: คุณเข็นมันนำหน้าเข้าประตูไป กระดิ่งบนแฮนด์ยังดังอยู่ # player fe_happy # FadeToBG moment_pushed_in
Mira: ไม่จริง # fe_surprised # player fe_shy # FadeToBG moment_friends # denies
Player: ฉันติดจักรยานเธออยู่คันนึง # fe_shy
Narrator: เธอเดินวนดูรอบหนึ่ง บีบยางทั้งสองล้อเหมือนคนเลือกซื้อแตงโม # mira fe_reads # FadeToBG moment_handlebar
{ pedals == 2:
    Mira: บันไดถีบสองข้าง! รู้ไหมว่าตอนนั้นถ้ามี ฉันจะไป[i]ไกล[/i]ขนาดไหน! # fe_happy # player fe_happy
- else:
    Mira: บันไดถีบข้างเดียว งั้นก็ของฉันจริงๆ ด้วย # fe_happy # player fe_happy
}
Mira: ฉันไม่ได้ร้องไห้ มันแสบหัวหอม ฉันรู้ว่านี่ร้านขนมปัง! # fe_shy # player fe_happy # looks_away
Mira: แล้วคืนนี้เธอจะใส่ชุดนั้นไปไม่ได้นะ ใส่ผ้าปูโต๊ะก็ไม่ได้ ฉันมีอยู่แค่นั้นแหละที่รีดแล้ว # fe_angry # FadeToBG moment_friends # player fe_shy
Narrator: เธออบขนมมาตั้งแต่ตีสี่ บนเก้าอี้ทุกตัวมีขนมปังวางอยู่ # FadeToBG cafe_rolls # aside
Mira: ยายเธอฝากถุงไว้ที่นี่เมื่อเดือนกันยา “เอาไว้วันที่เก้า” แกว่า ฉันนึกว่าแกหมายถึงขนมปัง # fe_neutral # player fe_surprised # FadeToBG moment_friends
CMD OpenCloset memorial of1_ferry memorial_outfit
{ memorial_outfit == "of6_lantern" or memorial_outfit == "of4_gala":
    Mira: โอ๊ย โอ๊ยไม่นะ ทีนี้ฉันร้องไห้ใส่แป้งแล้วเนี่ย # fe_shy # player fe_surprised
    Player: มันเยอะไปไหม # fe_shy
    Mira: มันช้าไปยี่สิบปี แล้วก็พอดีเป๊ะ # fe_happy # nods
- else:
    Mira: ดี ดูเหมือนคนที่อยู่ที่นี่เลย # fe_happy # player fe_happy # nods
    Player: ดูเหมือนคนที่อยู่โรงเรือมาทั้งคืนมากกว่า # fe_shy
    Mira: ฉันพูดคำไหนคำนั้น [i]แล้วก็[/i]เล่ามาให้หมดด้วย # fe_happy
}
Player: มิรา ถ้าเธอได้รู้เรื่องนึงเกี่ยวกับพ่อ แต่มันอาจทำให้เธอต้องเสียเตาอบไป... # fe_sad # mira fe_surprised
Narrator: เป็นครั้งแรกที่ไม่มีมุกตลก คุณเห็นเธอพยายามหามันอยู่ # mira fe_sad # mira looks_away
Mira: มันเป็นเรื่องดีไหม เรื่องที่ว่าน่ะ # fe_neutral
Player: พ่อเธอใกล้ถึงบ้านแล้ว แล้วเขาก็ไม่ได้กลัว # fe_shy
Narrator: เธอหยิบขนมปังก้อนหนึ่ง หักครึ่ง แล้วส่งซีกที่ใหญ่กว่าให้คุณ # mira holds bread # player holds bread # FadeToBG moment_bigger_half # mira fe_reads # player fe_reads
Mira: มันก็แค่เตาอบ # fe_happy # holds bread # player fe_sad # shrugs
-> coat

=== coat ===
CMD FadeToBG boathouse_coat
CMD PlayMusic boathouse_plane
Narrator: เกือบหนึ่งทุ่มแล้ว เอเลียสเล็มเครา มีดบาดหน้า และกำลังยืนอยู่หน้าตะปูตัวหนึ่งที่แขวนเสื้อโค้ตไว้ # with player elias # elias fe_reads
Narrator: เสื้อโค้ตสีน้ำเงิน ปกทรงที่เลิกนิยมกันตั้งแต่คุณยังไม่เกิด กลิ่นการบูรโชยมาถึงประตู # aside # FadeToBG boathouse_camphor
Elias: ตัวเก่งของพ่อ วันนั้นไม่ได้ใส่ไป พ่อว่าแค่ไปขนของ # fe_sad # player fe_sad # FadeToBG boathouse_coat # with player
Elias: ผมลองใส่ทุกปี มันใหญ่ไปทุกปี สุดท้ายก็ใส่เสื้อไหมพรมไป # fe_shy
Narrator: เขาหยิบมันลงมา สอดแขนข้างหนึ่ง แล้วก็อีกข้าง เขาทำเร็วๆ เหมือนคนลงน้ำเย็น # FadeToBG boathouse_night # with player elias_blue # player fe_sad # elias fe_angry
Narrator: เขาดึงสาบเสื้อเข้าหากัน ก้มมองตัวเอง ปลายแขนเสื้อจบตรงที่มือเขาเริ่มพอดี # elias fe_surprised # FadeToBG moment_sleeves
Player: พอดีเลย # fe_neutral
Elias_blue: ตอนนี้ผมอายุเท่าพ่อแล้ว ไม่ทันได้คิดเลย # fe_surprised # player fe_sad
Narrator: ไม่มีใครขยับ ในกระเป๋าเสื้อเขาเจออะไรบางอย่าง ตั๋วเรือหนึ่งใบ เชือกหนึ่งท่อน กับลูกอมมินต์ครึ่งเม็ด # elias fe_sad # FadeToBG moment_pocket
* [FREE c3_scarf เอาผ้าพันคอของคุณพันให้เขา]
    Narrator: คุณถอดผ้าพันคอ คุณต้องเขย่งเท้า เขาก็ก้มลงมานิดหนึ่ง แล้วคุณก็เห็นรอยมีดบาดนั่น # player fe_shy # elias fe_shy # with elias_coat # FadeToBG moment_century
    Player: จะได้มีอะไรบนตัวคุณที่มาจากศตวรรษนี้บ้าง # fe_happy
    Narrator: เขาจับชายผ้าไว้เหมือนมันอาจระเบิด เขาไม่ได้คืนให้ ทั้งตอนนั้นและหลังจากนั้น # elias fe_reads
* [FREE c3_mint แบ่งลูกอมมินต์กันคนละซีก]
    Narrator: ต้องใช้ค้อนทุบ มันมีรสเสื้อโค้ต คุณสองคนยืนอมมันอย่างจริงจังยิ่ง จนไม่เหลืออะไร # player fe_happy # elias fe_happy # FadeToBG boathouse_night # with player elias_blue
    Elias_blue: พ่อเก็บไว้ให้ผมครึ่งนึงเสมอ # fe_shy # player fe_sad
    Narrator: ระหว่างเดินออกไปเขาตัวสั่น คุณเลยให้ผ้าพันคอเขา แล้วบอกว่าคุณร้อน # player fe_shy # with elias_coat
- Elias_coat: ถ้าผมยืนตรงนั้นไม่ไหว คุณมายืนข้างผมนะ # fe_shy # player fe_shy
-> to_the_quay

=== to_the_quay ===
CMD PlayMusic night_water
-> frost

=== frost ===
CMD FadeToBG harbor_early
Narrator: พวกเขาดับไฟบนท่าเรือหมด เหลือไว้ดวงเดียว คุณมาก่อนเวลา เช่นเดียวกับหญิงชรามากคนหนึ่งกับไม้เท้าสองข้าง ยืนอยู่ตรงที่ลมแรงที่สุดพอดี # FadeToBG moment_frost
Frost_scarf: แม่หนูคนนั้นสินะ ฉันเป็นแม่ของพวกฟรอสต์ สองในสี่คนนั้นลูกฉัน ฉันพูดก่อนเสมอ คนเขาจะได้ไปกันต่อได้ # fe_neutral # player fe_sad
Player: หนูเสียใจด้วยจริงๆ ค่ะ คุณยายฟรอสต์ # fe_sad
Frost_scarf: จ้ะ พรุ่งนี้มาไหม # fe_neutral
Player: พรุ่งนี้มีอะไรคะ # fe_neutral
Frost_scarf: ยายแต่งงานจ้ะ ต้องมีใครบอกหนูแล้วสิ เปียโนก็มา # fe_happy # player fe_surprised
Narrator: คุณต้องใช้เวลาครู่หนึ่ง แกก็ให้เวลาคุณครู่หนึ่ง แล้วย้ายน้ำหนักจากไม้เท้าซ้ายไปไม้เท้าขวา
Player: วันรุ่งขึ้นหลังจาก... วันนี้น่ะเหรอคะ # fe_surprised
Frost_scarf: มันเป็นวันที่แย่ที่สุดของปีมาตลอด วันรุ่งขึ้นน่ะ คนกลับกันหมดแล้ว เหลือแต่เค้กเต็มบ้าน # fe_neutral # player fe_sad
Frost_scarf: ยายเลยบอกเขาว่า ถ้าอยากได้ยาย ก็ต้องวันที่สิบ ยังไงเขาก็ต้องแบ่งยายกับวันที่เก้าอยู่แล้ว # fe_happy # player fe_shy
Narrator: คุณมองตามสายตาแก นายตั๋วเรือข้ามฟากยืนอยู่ตรงเสาผูกเรือ ถือกระเป๋าของแกไว้ด้วยสองมือ # player fe_surprised # aside # FadeToBG harbor_handbag
Player: แล้วเขาไม่ว่าอะไรเหรอคะ # fe_neutral # FadeToBG moment_frost
Frost_scarf: ตอนนั้นเขาก็เป็นนายตั๋วแล้ว ขายตั๋วขากลับวันเสาร์ให้ลูกยาย ไม่มีใครได้ใช้ เขาเลยเอาเงินมาคืนให้ยาย # fe_neutral # player fe_sad
Frost_scarf: ยายก็คิดว่า เออ ผู้ชายคนนี้ปล่อยให้บัญชีค้างไม่ได้ # fe_happy # player fe_happy
Narrator: คนอื่นเริ่มมากันแล้ว ทีละสองคนสามคน ไม่มีใครถือไฟฉาย แกจับแขนคุณไว้ ไม่ใช่เพราะแกต้องการคนพยุง # player fe_shy
-> headphones

=== headphones ===
Narrator: ใต้ตะเกียงดวงเดียวนั้น โจนาห์ยืนถือกระดาษแผ่นหนึ่ง เขาไม่ต้องใช้มันหรอก บนนั้นมีแค่สี่ชื่อ # FadeToBG harbor_lamp # with jonah_bare # jonah holds list
Jonah_bare: ตอนอ่านผมถอดหูฟังทุกปีครับ ไม่งั้นจะดูเหมือนผมรอให้ใครตอบ # fe_shy # with player frost_scarf # player fe_sad # frost fe_sad # FadeToBG harbor_lamp # alone
Narrator: เขาถือมันไว้ข้างหน้าเหมือนถือหมวกของคนอื่น เขาไม่รู้จะเอาไปวางไว้ไหน เขาไม่รู้มาสิบสองปีแล้ว # FadeToBG moment_phones
* [FREE c3_hold ถือไว้ให้เขา]
    ~ phones = 1
    Narrator: เขาสอนว่าต้องจับตรงก้าน ห้ามจับสาย พอเขาเผลอ คุณก็ยกข้างหนึ่งขึ้นแนบหู ข้างในไม่มีอะไร แต่มันกำลังตั้งใจฟังมาก # player fe_reads
* [FREE c3_neck คล้องคอให้เขา]
    ~ phones = 2
    Narrator: คุณคล้องมันไว้รอบคอเขา แล้วดึงผ้าพันคอมาคลุม ไม่ให้ใครเห็น # player fe_shy # FadeToBG harbor_lamp # with player jonah_bare # jonah fe_shy
    Player: เผื่อมีใครตอบ # fe_shy
    Jonah_bare: ครับ ผมก็จะพูดอย่างนั้นเลย แค่ดังกว่านี้ # fe_shy # player fe_happy
- -> memorial

=== memorial ===
CMD FadeToBG harbor_memorial
CMD PlayMusic hush
Narrator: สองทุ่ม พวกเขายืนบนท่าเรืออย่างที่ยืนทุกปี หันหลังให้เขาลูกนั้น
Jonah_bare: โทมัส อาร์เดน # fe_sad # holds list # with player elias_coat # player fe_sad # elias fe_sad
Jonah_bare: ซามีร์ ฮัดดัด วิล ฟรอสต์ ปีเตอร์ ฟรอสต์ # fe_sad # holds list
Narrator: ปากมิราขยับตามชื่อที่สอง ทิลดายืนห่างออกไปหน่อย กับส้มที่แกไม่ได้ปอก # with mira tilda # mira fe_sad # tilda fe_sad # tilda holds orange # alone
Jonah_bare: นี่คือวิทยุท่าเรือ เรามีคนยังไม่กลับสี่คน เรายังฟังอยู่ # fe_sad # holds list
Narrator: แล้วก็มาถึงความเงียบ ที่ตลอดยี่สิบปีไม่มีใครพูดชื่อเฮสเตอร์ เพลล์ ลงไปในนั้น # aside
Narrator: กระดาษอยู่ในมือคุณ มันไม่มีน้ำหนักเลย เอเลียสอยู่ข้างคุณ และเขาพยักหน้า ไม่ว่าจะเป็นอะไร เขาก็พยักหน้า # FadeToBG moment_aloud # player fe_reads # elias fe_neutral # elias nods
Player: ฉันมีอะไรอยากพูดค่ะ ฉันเป็นหลานยายเฮสเตอร์ # fe_angry
* [FREE c3_read อ่านหน้านั้นออกเสียง]
    -> read
* [FREE c3_share มอบมันให้ทั้งสี่ครอบครัว]
    -> share
* [PRICE_TIER 3 ID c3_lamp จุดตะเกียง แล้วชวนทุกคนขึ้นไป]
    -> lamp

=== read ===
~ ending = "read"
Narrator: คุณอ่าน ลม ตะเกียง สามทุ่มห้าสิบ พอถึง “เหมือนขนมปัง” เสียงคุณก็หาย เอเลียสพูดที่เหลือต่อจากความจำ # player fe_sad # elias fe_sad
Narrator: ไม่มีใครขยับ แล้วทีละคน ทีละคน พวกเขาก็หันกลับ เสียงเหมือนคลื่นซัดก้อนกรวด คนสี่ร้อยคนเงยหน้ามองประภาคาร # instant_emotion # player fe_surprised # elias fe_surprised # jonah fe_surprised # FadeToBG harbor_turned # aside
CMD FadeToBG harbor_turned
Corvin: ทุกคนเข้าใจใช่ไหมครับว่านี่หมายความว่าอะไร บริษัทประกันจะ... # fe_sad # with player # player fe_surprised
Mira: จะอะไร ฉันไม่ได้ยินอะไรเลย นายได้ยินไหมโจนาห์ # fe_neutral # FadeToBG moment_deaf # shrugs
Jonah_bare: ผมใส่หูฟังอยู่ครับ # fe_neutral
Narrator: เขาไม่ได้ใส่หูฟัง
Tilda: หูข้างนั้นฉันหนวก ที่จริงหนวกทั้งสองข้าง # fe_neutral # denies
Narrator: มันส่งต่อกันไปในฝูงชนเหมือนถาดขนมปัง หน้าไหน เรืออะไร คืนนี้อากาศดีจัง ลมนิดหน่อย # mira fe_happy
Narrator: แล้วใครบางคนข้างหลังก็พูดขึ้นเบาๆ “เฮสเตอร์ เพลล์” แล้วก็อีกคน แล้วก็อีกคน # with player mira tilda # player fe_sad # mira fe_shy # tilda fe_sad # FadeToBG harbor_turned
Elias_coat: พยานสี่ร้อยคน ใช้การไม่ได้สักคน # fe_happy # player fe_happy # alone # with player
-> after

=== share ===
~ ending = "shared"
Player: นี่เป็นของสี่ครอบครัวค่ะ ฉันแค่ถือมาให้ # fe_neutral # holds page
Narrator: มิราเข้ามา แม่ของพี่น้องฟรอสต์เข้ามาด้วยไม้เท้าสองข้าง ทิลดามาแทนน้องสาว เอเลียสถือตะเกียงให้ # elias holds lantern # frost fe_sad # FadeToBG moment_shared # mira fe_reads # elias fe_neutral
Narrator: พวกเขาเอาหัวสุมกันอ่าน เหมือนคนล้อมกองไฟที่เล็กมาก # mira holds page
Mira: พ่อส่งสัญญาณแล้ว พ่อกำลังกลับมา[i]กินข้าวเย็น[/i] # fe_sad # holds page # frost fe_sad
Tilda: ทีนี้ก็รู้แล้วนะ ว่าฉันทำอะไรไว้ # fe_sad # mira fe_reads
Narrator: คุณยายฟรอสต์มองแกอยู่นาน แล้วยื่นไม้เท้าข้างหนึ่งให้แกถือ เพื่อให้มีมือว่าง
Narrator: หลังจากนั้นพูดอะไรกัน ไม่มีใครได้ยิน แต่กระดาษหน้านั้นถูกยื่นเข้าไปในตะเกียง และทั้งสี่คนจับมันไว้ด้วยกัน # mira holds nothing # tilda fe_sad # aside # FadeToBG quay_burns
Corvin: นั่นเป็นหลักฐานชิ้นเดียวที่มีนะครับ # fe_surprised # mira fe_neutral # FadeToBG harbor_memorial # with mira
Mira: หลักฐานอะไรเหรอ # fe_neutral # corvin fe_surprised # shrugs
Narrator: แล้วเธอก็เดินผ่านเขาไป หยุดตรงหน้าโจนาห์แล้วพูดว่า “นายอ่านตกไปชื่อนึง เฮสเตอร์ เพลล์” # without corvin # with jonah_bare player # jonah fe_surprised # player fe_surprised
Jonah_bare: เฮสเตอร์ เพลล์ # fe_neutral # player fe_sad # mira fe_sad
Jonah_bare: เลยกำหนดกลับยี่สิบปี พบตัวแล้วครับ # fe_happy # player fe_sad # mira fe_happy
-> after

=== lamp ===
~ ending = "lamp"
~ elias += 1
Player: ฉันจะไม่พูดตรงนี้ค่ะ ขึ้นไปดูกันเถอะ ทุกคนเลย # fe_angry
Narrator: ยี่สิบปีแล้วที่ไม่มีใครเหยียบเข้าไปในประภาคาร และไม่มีใครอยากเป็นคนแรก # FadeToBG harbor_memorial # with player jonah_bare # jonah fe_surprised
Mira: ฉันกล้าถึงแค่ประตูรั้ว ที่เหลือค่อยว่ากัน # fe_shy
CMD FadeToBG lantern_dark
CMD PlayMusic lantern_room
Narrator: พวกเขาขึ้นมาทีละหกคน ทั้งคืนคุณได้ยินจากข้างล่างว่า “ระวังขั้นที่หกสิบ” “ระวังขั้นที่หกสิบ”
Narrator: ทิลดาให้ทุกคนได้วางมือบนแก้วคนละที คุณยายฟรอสต์อยากรู้ว่าใครเป็นคนปัดฝุ่น # with tilda frost_scarf # alone # tilda fe_neutral
Tilda: เฮสเตอร์น่ะสิ ทุกวัน ปัดให้ตะเกียงที่ไม่มีใครยอมให้มันจุด # fe_angry # player fe_sad # FadeToBG moment_received # nods
Player: คืนนั้นมันไม่ได้ดับเลยค่ะ ยายแค่ปล่อยให้ทุกคนคิดอย่างนั้น # fe_neutral
Narrator: คุณวางกระดาษกลับลงในสมุดตรงที่มันถูกกรีดออก มันเข้ากันพอดี พวกเขาอ่านกันทีละหกคน แล้วก็เงียบมาก # player fe_reads # jonah fe_reads # tilda fe_reads
Jonah_bare: ขออนุญาตครับ # fe_shy
Narrator: เขาหยิบดินสอ แล้วเขียนใต้วันที่เก้าพฤศจิกายน ตัวบรรจง [i]ได้รับแล้ว ขอบคุณครับ เฮสเตอร์[/i] # player fe_shy # tilda fe_shy # jonah fe_reads
Narrator: ต่อจากเขาทุกคนก็ลงชื่อ กว่าจะครบก็สามทุ่มครึ่ง บางคนวาดแค่ปลา # player fe_happy # jonah fe_neutral # aside # FadeToBG lantern_signed
Corvin: นั่นคือคนจำนวนมากเหลือเกินที่ทำให้ผมล่มจมได้ # fe_neutral # FadeToBG lantern_dark # with player mira
Mira: งั้นก็ทำดีกับพวกเราไว้ เริ่มจากล้างจาน # fe_happy # corvin fe_surprised # player fe_happy
Narrator: แล้วคอร์วิน ไลล์ ก็ถอดรองเท้าดีๆ คู่เดียวที่มี ไม่ให้มันเปื้อน แล้วเดินเก็บถ้วย # corvin fe_shy # corvin holds cup
Tilda: เอ้า นังหนู ประภาคารของแก สวิตช์อยู่นั่น # fe_happy # without corvin # player fe_surprised # mira fe_happy # with player mira
Narrator: มันฝืด สี่มือจับมันไว้พร้อมกัน มือคุณ มือแก มือมิรา และมือเอเลียส # player fe_happy # FadeToBG moment_switch
CMD FadeToBG lantern_room_town
Narrator: ข้างล่าง ในซอลต์เมียร์ หน้าต่างทุกบานกลายเป็นสีทองพร้อมกัน # FadeToBG lantern_room_town # aside
-> after

=== after ===
CMD FadeToBG lantern_room_late
CMD PlayMusic warm_evening
{ ending != "lamp":
    Narrator: คืนนั้นคุณจุดมันเอง ทิลดาตะโกนบอกขึ้นมาว่าต้องทำอะไรบ้าง ผ่านบันไดครบทั้งร้อยสิบสองขั้น # with player # player fe_happy
}
Narrator: ดึกกว่านั้นเหลือแค่คุณสองคน กับตะเกียงที่หมุนอยู่เหนือหัว # player fe_shy # elias fe_shy # FadeToBG moment_keeps
{ keepsake:
- "letter":
    Player: ฉันจะส่งจดหมายของยายแล้วนะ มันติดแสตมป์ไว้แล้วด้วย # fe_neutral # holds letter
    Elias_coat: ราคาเก่าล่ะสิ # fe_happy # shrugs
    Player: งั้นแม่ก็ต้องจ่ายส่วนต่าง แม่ต้องชอบแน่ จะได้มีเรื่องให้บ่น # fe_happy
- "lantern":
    Narrator: ตะเกียงของโทมัส อาร์เดน ตั้งอยู่บนพื้นระหว่างคุณสองคน เอเลียสใส่ไส้ใหม่ให้แล้ว # elias fe_neutral # player fe_neutral
    Elias_coat: คืนนั้นแกคงลงไปเอามันที่แนวหิน กับเชือก คนเดียว # fe_sad
    Player: แล้วก็เก็บไว้ให้คุณ # fe_shy
- else:
    Narrator: คุณแปะรูปถ่ายไว้กับกระจก ทุกครั้งที่ลำแสงผ่าน มันส่องทะลุแถบกระดาษ แล้วหน้าของเขาก็ปรากฏขึ้นมา # player fe_happy # elias fe_surprised # FadeToBG lantern_photograph # aside
    Player: นั่นไงพ่อคุณ # fe_happy # FadeToBG moment_keeps
    Elias_coat: ผมได้หูพ่อมา ไม่เคยให้อภัยเลย # fe_happy # chuckles
}
Elias_coat: เรือออกวันจันทร์ ผมต้องเอาเปียโนไปคืน # fe_reads # player fe_sad
Elias_coat: อยากได้คนไปยืนพิงมันสักคน # fe_shy # player fe_shy # FadeToBG moment_lean
* [FREE c3_stay “ฉันอยากอยู่เฝ้าไฟมากกว่า”]
    ~ stays = 1
    Player: ฉันอยากอยู่เฝ้าไฟที่นี่มากกว่า ต้องมีคนอยู่บ้าน # fe_happy
    Narrator: เขาพยักหน้าหลายที ดูเหมือนกำลังวัดอะไรอยู่ # elias fe_happy # elias nods
    Elias_coat: รางน้ำบ้านคุณต้องซ่อม วันพฤหัสดีไหม # fe_happy
    Player: วันพฤหัสค่ะ เล่นหมากฮอสเป็นไหม # fe_happy
    Elias_coat: เล่นไม่เก่ง มาเก้าปีแล้ว # fe_happy # shrugs
* [FREE c3_back “ฉันจะไป แล้วจะกลับมา”]
    Player: ฉันจะไปเก็บข้าวของ แล้วก็จะกลับมา # fe_happy
    Elias_coat: บนเรือข้ามฟาก ใครๆ ก็พูดแบบนั้น # fe_sad
    Player: ฉันจะซื้อตั๋วไปกลับ แต่เริ่มจากฝั่งนี้ # fe_happy
    Narrator: เขาต้องใช้เวลาครู่หนึ่ง แล้วเป็นครั้งแรก ที่คุณได้เห็นว่าเวลาเขาหัวเราะหน้าตาเป็นยังไง # elias fe_happy # elias chuckles
* { elias >= 3 } [FREE c3_kiss จูบเขา]
    ~ stays = 1
    Narrator: คุณไม่พูดอะไร ถึงตอนนี้คุณสองคนไม่พูดอะไรกันมามากจนเก่งแล้ว # player fe_shy # elias fe_shy
    CMD FadeToBG moment_lamplight
    Narrator: ลำแสงหมุนผ่าน มืด เขามีรสเค็มกับดินสอ สว่าง มืด สว่าง
    CMD FadeToBG moment_keeps
    Elias_coat: แปลว่าตกลงเรื่องเปียโนใช่ไหม # fe_shy # player fe_shy
    Player: แปลว่าไม่ตกลงเรื่องเรือ # fe_happy # denies
    ~ kissed = 1
- Narrator: นาฬิกาตรงฐานตะเกียงบอกเวลาสามทุ่มห้าสิบ มันเป็นนาฬิกาของคนเฝ้าประภาคาร มันไม่เคยผิด # player fe_neutral # elias fe_neutral # aside # FadeToBG lantern_clock
{ ending == "lamp":
    Player: สามทุ่มห้าสิบแล้วเหรอ ป่านนี้ยายคงกำลังเขียนบันทึก # fe_shy # FadeToBG moment_keeps # elias fe_neutral
- else:
    Player: สามทุ่มห้าสิบ ป่านนี้ยายคงกำลังเขียนบันทึก # fe_shy # FadeToBG moment_keeps # elias fe_neutral
}
CMD PlayMusic lantern_mystery
CMD PanToBG sea_signal
Narrator: คุณมองออกไป อย่างที่ยายคงเคยมองออกไป คืนนี้ไม่มีเรือสักลำในทะเล โจนาห์บอกไว้
Narrator: ไกลออกไป ตรงที่ไม่มีอะไร แสงเล็กๆ ดวงหนึ่งสว่างขึ้น # instant_emotion
Narrator: มันดับ แล้วสว่างขึ้นอีก นานเท่าเดิม
Elias_coat: ไม่จริง # fe_surprised # player fe_surprised # FadeToBG sea_signal # with player # denies
Narrator: แล้วก็อีกครั้ง สั้นๆ # player fe_surprised # elias fe_surprised
Elias_coat: ไม่มีใครใช้สัญญาณนั้นมายี่สิบปีแล้ว # fe_surprised
Narrator: ฤดูหนาวปีนั้นเขาพบศพสามคน บนแผ่นหินก็เขียนไว้ สามคน กับอีกหนึ่งชื่อ # player fe_sad # elias fe_sad # FadeToBG moment_matches
Narrator: ยาว ยาว สั้น # player fe_surprised # elias fe_surprised
Narrator: คุณจับมือเขาไว้ ส่วนอีกมือ คุณเอื้อมไปข้างหลังหาไม้ขีด
Player: ฉันไปตั้งกาน้ำนะ # fe_neutral
-> END

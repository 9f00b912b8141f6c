// Mooring Lights, chapter 2: What the Oven Cost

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
VAR showed_log = 0      // she let Corvin see the log
VAR saw_wreck = 0       // she has been out to the Constance
VAR keepsake = "photograph"
VAR heard_gran = 0      // she listened to Hester's voice on Jonah's tape
VAR tower_outfit = "of2_knit"
VAR sheep = 0
VAR seat = 0        // the old men's bench: 1 she sat down with them, 2 she praised it

-> outdoors

=== outdoors ===
CMD ForceWearOutfit {outfit == "of2_knit" or outfit == "of3_shirt":of1_ferry|{outfit}}
-> lantern

=== lantern ===
CMD FadeToBG moment_think
CMD PlayMusic lantern_mystery
Narrator: เก้าสิบ หนึ่งร้อย ใครก็ตามที่ขึ้นมา ไม่หยุดพักหายใจเลย # player fe_surprised
Narrator: ข้างแก้วชาที่ยังมีควัน สมุดบันทึกของยายเปิดค้างอยู่ หายไปหนึ่งหน้า # FadeToBG moment_log
CMD TimerStart 8 2
Player: เร็วสิ คิดเข้า # fe_angry # FadeToBG moment_think
* [FREE c2_hide ซ่อนสมุดไว้ใต้เสื้อโค้ต]
    Narrator: มันเย็น หนัก และมีมุม คุณกอดอกทับมันไว้เหมือนคนที่มีเรื่องจะติ # player fe_angry # FadeToBG moment_corners
* [FREE c2_leave วางไว้อย่างนั้นแล้วรอ]
    ~ showed_log = 1
    Narrator: ไม่ละ นี่ประภาคารของคุณ ใครอยากอ่านก็ขออนุญาตได้
- Narrator: หมวกใบหนึ่งโผล่พ้นพื้นขึ้นมา ใต้หมวกมีเสื้อโค้ตชั้นดีมาก # player fe_surprised # FadeToBG moment_hatch
Corvin: อ้อ ผมหวังว่าคุณจะหลับไปแล้วเสียอีก # fe_surprised # instant_emotion # player fe_surprised # FadeToBG moment_caller
Player: ไหนคุณว่ามีกุญแจดอกเดียว # fe_angry
Corvin: ผมพูดว่า “ได้ยินมาว่า” ครับ # fe_neutral # shrugs
{ hid_key:
    Corvin: แล้วของคุณก็อยู่ที่แผ่นดินใหญ่ ผมจำได้ ทนายคุณเดินทางเร็วจริงนะครับ # fe_happy # player fe_shy
- else:
    Corvin: ดอกของผมเป็นของคุณพ่อ ผมไม่คิดว่ามีใครเคยบอกท่านว่าท่านมี # fe_neutral
}
Corvin: คุณชงชาไว้ด้วยนี่ครับ # fe_neutral # player fe_surprised
Player: ฉันไม่ได้ชง # fe_neutral # denies
Narrator: ทั้งคู่มองแก้วชาอยู่ครู่หนึ่ง # player fe_reads # corvin fe_reads
{ showed_log:
    Narrator: แล้วเขาก็เห็นสมุดที่วางอยู่ข้างๆ เขาอ่านสองบรรทัดสุดท้าย ปากขมุบขมิบ # player fe_neutral # corvin fe_reads # FadeToBG moment_stump
    Corvin: “จะขายให้ใครก็ตามใจ” ท่านใจกว้างกับความฉิบหายของคนอื่นเสมอ # fe_angry # player fe_angry
    Narrator: เขาพลิกย้อนไปหลายปี เขารู้ว่าต้องดูตรงไหน พอเจอตอกระดาษ หน้าเขาก็ซีดเผือด # corvin fe_surprised # player fe_surprised
    Corvin: มันอยู่ไหน # fe_angry
    Player: ฉันนึกว่าอยู่ที่[i]คุณ[/i] # fe_surprised
    Narrator: ชั่วเวลาคลื่นลูกหนึ่ง ไม่มีใครในห้องนี้โกหก # corvin fe_sad # FadeToBG moment_double
- else:
    Narrator: แล้วเขาก็มองม้านั่ง มองรอยสี่เหลี่ยมสะอาดๆ ข้างแก้วชา # corvin fe_reads # player fe_neutral # FadeToBG moment_square
    Corvin: ตรงนี้เคยมีสมุดอยู่เล่มหนึ่ง # fe_neutral
    Player: แปลว่าคุณเคยขึ้นมาแล้ว # fe_angry
    Corvin: คุณน่าจะไปเป็นทนายนะครับ # fe_happy # chuckles
    Player: คุณต่างหากน่าจะไปนอน สมุดนั่นหายไปหน้านึง ฝีมือคุณเหรอ # fe_angry
    Narrator: แล้วเป็นครั้งแรก ที่หน้าเขาทำอะไรบางอย่างโดยที่เขาไม่ได้สั่ง # corvin fe_sad # FadeToBG moment_double
}
Corvin: ถ้าคุณหาหน้านั้นเจอ เอามาให้ผมนะครับ เรียกราคามาเลย แล้วคูณสอง ผมไม่ว่า # fe_neutral
Player: ในนั้นมีอะไรคะ # fe_neutral
Corvin: วันที่เก้าพฤศจิกายน ชื่อเสียงของพ่อผม กับเครื่องเรือนของชาวบ้านอีกหลายหลัง # fe_reads # player fe_surprised
Player: ฉันไม่เข้าใจ # fe_angry
Corvin: ครับ ที่นี่มีคุณคนเดียวที่มีปัญญาจะไม่เข้าใจ # fe_sad # denies
Narrator: เขาตั้งปกเสื้อ ตรงหัวบันไดเขาหันกลับมา # corvin fe_neutral # with corvin # FadeToBG moment_turns_round
Corvin: ลองถามคุณมิราเพื่อนคุณดูสิครับ ว่าใครจ่ายค่าเตาอบ # fe_happy # player fe_surprised
Narrator: คราวนี้ขั้นที่หกสิบลั่นเอี๊ยดใต้เท้าเขา เขาเลิกนับแล้ว # FadeToBG moment_think # player fe_angry
CMD FadeToBG moment_pear
Narrator: ตอนคุณออกมา ทิลดายังนั่งอยู่ที่เดิม แกเริ่มลูกแพร์แล้ว # player fe_angry # FadeToBG moment_pear # tilda fe_reads
Player: ป้าปล่อยให้เขาเดินผ่านไปเฉยๆ เลยเหรอ! # fe_angry
Tilda: เขาบอกว่าสวัสดี ฉันก็บอกว่าสวัสดี # fe_neutral # holds pear # shrugs
Tilda: ฉันอยากรู้ว่ามันจะพูดอะไรกับแก ประภาคารนั่นน่ะ มันหูฟังคนหูตึงชัดๆ ยาวร้อยสิบสองขั้น # fe_happy # holds pear
Player: งั้นป้าก็ได้ยินแล้ว หน้านั้นไม่ได้อยู่กับเขา # fe_neutral
Tilda: ดี # fe_happy # player fe_surprised # holds pear # nods
Player: ดีเหรอคะ # fe_angry
Tilda: ฉันพูดว่าดีเหรอ ดึกแล้วน่ะ # fe_reads # holds pear
Player: ป้าทิลดา บรรทัดเรื่องเรือนั่นลายมือยาย แต่ตรงวันที่กับเวลา ดินสอมันแหลมกว่า # fe_neutral
Narrator: มีดหยุดอยู่กลางลูกแพร์ # tilda fe_surprised # player fe_neutral # FadeToBG moment_her_eyes
Player: ยายเขียนไว้ก่อนตาย แล้วมีคนรอจนหนูมา ค่อยเติมที่เหลือลงไป # fe_neutral # tilda fe_reads
Tilda: ตาเหมือนยายไม่มีผิด น่ารำคาญเหมือนกันด้วย # fe_shy # holds pear # player fe_happy # looks_away
Tilda: ไปนอนไป นังหนู # fe_angry # holds pear
-> indoors

=== indoors ===
CMD ForceWearOutfit {outfit == "of1_ferry":{tower_outfit}|{outfit}}
-> morning

=== morning ===
CMD FadeToBG cottage_gifts
CMD PlayMusic harbor_theme
Narrator: คุณได้นอนสี่ชั่วโมง กับเหล็กเขี่ยไฟ พอเปิดประตูกระท่อม คุณก็เกือบเหยียบกะหล่ำปลี
Narrator: ยังมีอีก ปลาทูห่อหนังสือพิมพ์ เนยครึ่งปอนด์ ไข่สองฟองซุกอยู่ในถุงเท้า
Narrator: ไม่มีโน้ต คุณมองลงไปตามเนิน ที่บ้านหลังแรกม่านผืนหนึ่งปิดพรึบ แล้วผืนถัดไปก็ปิดตาม # player fe_shy # aside # FadeToBG moment_curtains
Player: อรุณสวัสดิ์ค่ะ! ขอบคุณนะคะ! # fe_happy # FadeToBG moment_thanks
Narrator: ไม่มีใครตอบ มีแต่แม่ไก่ที่ไหนสักแห่ง
CMD FadeToBG harbor_bench
Narrator: คุณเดินลงไปในเมืองพร้อมถุงเท้าในมือ มันเป็นผ้าไหม ตรงส้นชุนไว้โดยคนที่ไม่เคยมีใครสอนให้ชุน # with player # player fe_reads # FadeToBG moment_darned
Narrator: บนม้านั่งริมท่า ชายแก่สองคนกำลังถกกันเรื่องตะเกียง พอเห็นคุณก็หยุด แล้วหันมาถกเรื่องม้านั่ง # player fe_neutral # aside # FadeToBG harbor_bench
Narrator: “มันยังแข็งแรงอยู่นะ” คนหนึ่งว่า “ม้านั่งดี” อีกคนว่า # aside
Player: ฉันไม่ได้เป็นคนจุดนะคะ เผื่อสงสัยกันอยู่ # fe_neutral # FadeToBG moment_wondered
Narrator: “จุดอะไร” ทั้งคู่พูดพร้อมกัน ประภาคารตั้งอยู่ข้างหลังพวกเขา สูงสี่สิบเมตร คาดแถบแดง # player fe_surprised # aside # FadeToBG harbor_both
Narrator: เด็กหญิงตัวเล็กในหมวกใบใหญ่ไม่มีมารยาทขนาดนั้น เธอเดินตามคุณอยู่พักหนึ่ง ตามองเท้าคุณ # FadeToBG moment_walks_beside
Narrator: “พี่มีเงาด้วย” ในที่สุดเธอก็พูด ฟังดูผิดหวัง # player fe_surprised # FadeToBG moment_shadow
Player: พี่ไม่ควรมีเหรอ # fe_happy
Narrator: “พี่ชายหนูบอกว่าพี่คือยายเฮสเตอร์ กลับมาเอาคืนพวกใจร้าย” # player fe_surprised
Player: มีคนใจร้ายเยอะเหรอ # fe_sad
Narrator: เธอคิดอย่างซื่อสัตย์ “ไม่เยอะค่ะ” เธอว่า “เขาแค่ไม่พูดอะไรเลย พี่อยากดูปูตายไหม” # player fe_happy
* [FREE c2_crab ไปดูปู]
    Narrator: เป็นปูที่ดีมาก เธอวางมันไว้บนกระดานชนวน เรียงขาให้ครบตามลำดับ # player fe_happy # FadeToBG moment_crab
    Player: เอาไว้ให้ใครจ๊ะ # fe_neutral # FadeToBG moment_shadow
    Narrator: “ให้คุณยายค่ะ หนูเอาของวางบนกำแพงให้ แกก็วางของคืนมาให้” เธอดึงเชือกออกจากคอเสื้อ ปลายเชือกมีกระดุมทองเหลือง # player fe_shy
    Narrator: กระดุมเครื่องแบบคนเฝ้าประภาคาร คุณเคยมีเม็ดหนึ่งเหมือนกันเปี๊ยบ คุณเอาไปแลกกับการได้ขี่จักรยานแดงหนึ่งรอบ เธอเลยให้ก้ามปูคุณแทนก้ามหนึ่ง เธอให้ด้วยความหวังดี # player fe_happy # FadeToBG moment_claw
* [FREE c2_later “ขอกินข้าวเช้าก่อนนะ”]
    Player: ขอกินข้าวเช้าก่อนนะ ท้องว่างแล้วพี่ไม่ค่อยกล้า # fe_happy
    Narrator: “คุณยายก็พูดแบบนี้ทุกที” เด็กหญิงว่า “แล้วแกก็มา แกแอบดูผ่านพุ่มไม้” # player fe_shy
    Narrator: เธอดึงแขนเสื้อให้คุณก้มลงมา แล้ววางอะไรบางอย่างใส่มือคุณ มันคือก้ามปู เธอให้ด้วยความหวังดี # player fe_happy # FadeToBG moment_claw
- Player: พี่ขอโทษนะที่พี่ไม่ใช่คุณยาย # fe_shy
Narrator: “ไม่เป็นไรค่ะ” เด็กหญิงว่า “พี่กลับมาหาคนไม่ใจร้ายก็ได้” # player fe_happy
-> cafe

=== cafe ===
CMD FadeToBG cafe_served
CMD PlayMusic cafe_oven
Narrator: ร้านของมิราไม่มีชื่อ เหนือประตูมีแค่ขีดยาวสองขีดกับจุดหนึ่งจุด ทำจากทองเหลือง # FadeToBG cafe_over_door # aside
Mira: ไม่โดนฆ่านี่! นั่ง กิน! จานนั้นฉันเลี้ยง จานนี้ก็เลี้ยง ส่วนจานนั้นของแมว # fe_happy # player fe_happy # FadeToBG moment_jam
Player: ป้ายนั่นแปลว่าอะไรเหรอ # fe_neutral
Mira: ไม่รู้สิ แม่ติดไว้ ฉันบอกนักท่องเที่ยวว่าเป็นปลา # fe_happy # shrugs
Jonah: ไม่ใช่ปลาครับ # fe_shy # player fe_surprised # mira fe_surprised
Narrator: หลังหนังสือพิมพ์มีชายในเสื้อไหมพรมสีเขียว เขาพูดราวกับห้องนี้ใหญ่กว่าที่เป็นมาก # FadeToBG moment_newspaper
Jonah: มันคือสัญญาณไฟ ยาวสอง สั้นหนึ่ง อรุณสวัสดิ์ครับ โจนาห์ วิทยุท่าเรือ ผมพูดดังเกินไปอยู่ครับ # fe_shy # player fe_happy # mira fe_happy # FadeToBG moment_fish
Mira: เพราะหูฟังน่ะ ในวิทยุเขาน่ารักมากนะ เคยเกลี้ยกล่อมเรือบรรทุกน้ำมันไม่ให้หย่าด้วย # fe_happy # jonah fe_shy
Jonah: กัปตันครับ ไม่ใช่เรือ # fe_neutral # denies
Player: แล้วยาวสอง สั้นหนึ่ง มันแปลว่าอะไรคะ # fe_neutral
Jonah: ไม่มีในตำราเล่มไหนครับ เรือแถวนี้คิดกันเอง แปลว่า “ใกล้ถึงบ้านแล้ว ตั้งกาน้ำได้เลย” # fe_happy # player fe_shy
Narrator: มิราเช็ดเคาน์เตอร์ต่อไป มันสะอาดมาพักใหญ่แล้ว # mira fe_reads # FadeToBG moment_jam
Mira: แหม ไม่เคยรู้เลย ฉันดูถูกป้ายร้านตัวเองมาตลอด # fe_shy
Player: มิรา เมื่อคืนคอร์วินขึ้นไปบนประภาคาร # fe_neutral # mira fe_surprised # jonah fe_surprised
Mira: กลางคืนเนี่ยนะ ด้วยรองเท้าคู่นั้นน่ะเหรอ # fe_angry
Mira: มันดับไปตอนหกโมงเช้านะ ตะเกียงน่ะ ฉันเฝ้าดูอยู่ กับไม้นวดแป้ง # fe_neutral # jonah fe_neutral
Player: เขาบอกให้ฉันถามว่าใครจ่ายค่าเตาอบของเธอ # fe_neutral
Narrator: ผ้าขี้ริ้วหยุดกึก # instant_emotion # mira fe_surprised # jonah fe_sad # player fe_surprised # FadeToBG moment_dad
Mira: พูดอะไรตลกจัง ธนาคารไง ธนาคารสักแห่ง ใครเอาแยมบ้าง # fe_shy # looks_away
* [FREE c2_push “มิรา ใครเป็นคนจ่าย”]
    Player: มิรา ใครเป็นคนจ่าย # fe_neutral # mira fe_reads
    Mira: พ่อฉัน # fe_sad
    Mira: พ่ออยู่บนเรือคอนสแตนซ์ หลังจากนั้นก็มีเงินเข้ามา แม่ไม่เคยพูดถึงมัน แค่ซื้อเตาอบที่ใหญ่ที่สุดเท่าที่จะหาได้ # fe_neutral # player fe_sad
    Mira: ฉันเคยคิดว่าพ่ออยู่ในนั้น ตอนนั้นฉันแปดขวบ มันอุ่น แล้วก็ฮัมเพลงได้ # fe_shy
    Player: ฉันเสียใจด้วยนะ # fe_sad
    Mira: ไม่ต้องหรอก มันอบขนมปังอร่อยสุดยอด หยิบไปสักก้อนสิ ขอร้อง # fe_happy # player fe_shy # FadeToBG moment_roll # denies
* [FREE c2_jam “เอาสิ อยากกินแยมพอดี”]
    Player: เอาสิ อยากกินแยมพอดี # fe_happy
    Narrator: เธอยกมาสี่รส วางเรียงตรงแน่ว เหมือนคนยืนถ่ายรูปหมู่ # aside # FadeToBG cafe_jams
    Mira: พ่อฉันอยู่บนเรือคอนสแตนซ์ หลังจากนั้นมีเงินเข้ามา ก็เตาอบนี่แหละ # fe_sad # player fe_neutral # FadeToBG moment_dad
    Mira: เธอไม่คาดคั้น ฉันถึงเล่า เอาแบล็กเคอร์แรนต์ไหม # fe_happy # player fe_shy
- Jonah: มีสี่ครอบครัวที่ได้ครับ ทุกเดือน มายี่สิบปี ไม่มีใครพูดถึง ผมได้ยินก็เพราะไม่มีใครพูดนี่แหละ # fe_sad # player fe_neutral # FadeToBG moment_always_tape # mira fe_sad
Player: คุณโจนาห์ เสียงที่เข้ามาทางวิทยุ คุณจดไว้ไหมคะ # fe_neutral
Jonah: ไม่ต้องจดครับ มีเทป มีเทปมาตลอด # fe_neutral # player fe_surprised # mira fe_surprised
Jonah: บริษัทสั่งให้ทิ้งม้วนเก่าๆ ผมก็ว่าจะทิ้ง ผมว่าจะทิ้งมาสิบสองปีแล้วครับ # fe_shy # shrugs
Player: มีของวันที่เก้าพฤศจิกายนไหมคะ # fe_neutral
Narrator: เขาพับหนังสือพิมพ์ตามรอยพับเก่าทุกรอย ไม่รีบร้อนสักนิด # jonah fe_reads # FadeToBG moment_creases
Jonah: กล่องรองเท้าหมายเลขสี่สิบเอ็ด ผมไม่เคยเปิดฟัง ของแบบนั้นเขาไม่ฟังคนเดียวกันครับ # fe_sad # mira fe_sad # player fe_shy # sighs
Jonah: คืนนี้ผมจะหาให้ หลังพยากรณ์อากาศสามทุ่ม โทรศัพท์บ้านคุณยายยังใช้ได้อยู่ไหมครับ # fe_neutral # FadeToBG moment_always_tape
Player: ไม่รู้เลยค่ะ # fe_neutral
Jonah: ใช้ได้ครับ ผมโทรไปทุกวันอาทิตย์ จะเลิกไปเฉยๆ มันก็ยังไงอยู่ # fe_shy # player fe_shy # mira fe_happy # nods
-> radio

=== radio ===
CMD FadeToBG hut_door
CMD PlayMusic harbor_theme
Narrator: กระท่อมวิทยุของเขาตั้งบนเสาอยู่ปลายเขื่อนกันคลื่น เขาว่ามันเป็นทางผ่านของคุณ ซึ่งไม่จริง แต่คุณก็เดินไปด้วย # aside
Jonah: ผมควรเชิญคุณเข้าไปข้างใน แต่มันมีเก้าอี้ตัวเดียว แล้วก็เป็นของผม ถ้าเชิญแล้วผมจะต้องตัดสินใจอะไรสักอย่าง # fe_shy # player fe_happy # FadeToBG moment_one_chair
Narrator: คุณมองเห็นกล่องรองเท้าผ่านประตู ซ้อนกันขึ้นไปถึงเพดาน ทุกกล่องมีหมายเลขกับปี ด้วยลายมือเรียบร้อยลายมือเดียวกัน # aside # FadeToBG hut_door
Player: ทั้งหมดนั่นคือเสียงเหรอคะ # fe_surprised # FadeToBG moment_shoebox
Jonah: ส่วนใหญ่เป็นอากาศครับ คนเรามักนึกว่าวันนั้นไม่มีอะไร พอได้ฟังอีกที มีเสียงหมาเห่าอยู่ข้างหลัง ก็ต้องหาที่นั่ง # fe_neutral # player fe_shy
Jonah: ผมมีคุณยายคุณอยู่ครับ # fe_neutral # player fe_surprised
Narrator: เขาพูดเหมือนเวลาคนพูดว่ามีเงินทอน
Jonah: ท่านโทรมาแจ้งลมทุกวันอาทิตย์ ผมมีเครื่องวัดลมอยู่แล้ว แต่ผมไม่เคยบอกท่าน # fe_shy # player fe_happy
Jonah: สิบสองปี ไม่เคยมีคำไหนที่ไม่ใช่เรื่องอากาศ ผมเปิดให้ฟังสักม้วนได้นะครับ สั้นนิดเดียว # fe_neutral # player fe_sad
* [FREE c2_listen “ค่ะ ขอฟังหน่อย”]
    ~ heard_gran = 1
    Narrator: เขาไม่ได้ออกมาอีก เขาหันลำโพงมาทางคุณ แล้วหันตัวเองไปทางอื่น # without jonah # player fe_sad # FadeToBG moment_gran
    Narrator: “ประภาคารซอลต์เมียร์” ยายคุณพูด “ลมตะวันตก กำลังสี่ ฝนประปราย ตอนเย็นฟ้าก็เปิด ถ้าใจเย็นพอ”
    Narrator: มีเสียงถอนใจ มันยาวไปนิด ข้างหลังได้ยินเสียงนาฬิกา กับเสียงกาน้ำ # player fe_shy
    Narrator: “ไปรษณีย์มาหรือยัง” ยายถาม “ยังสินะ เอาละ ลมตะวันตก กำลังสี่” # player fe_sad
    Narrator: คุณมองทะเลอยู่จนกว่ามันจะเลิกเป็นทะเลซ้อนกันหลายผืน # player looks_away
    Player: ยายรอจดหมายอยู่ # fe_sad # FadeToBG moment_shoebox
    Jonah: ผมนึกว่าท่านรอแคตตาล็อกครับ # fe_shy
* [FREE c2_notyet “ยังก่อนค่ะ”]
    Player: ยังก่อนค่ะ ถ้าฟังตอนนี้ ก็เท่ากับฟังไปแล้ว แล้วมันจะเหลือน้อยลงม้วนนึง # fe_sad # denies
    Jonah: ครับ ผมถึงมีอีกห้าสิบม้วนที่ยังไม่ได้ฟัง # fe_neutral
    Narrator: แต่เขาก็ยกกล่องลงมา แล้วเขียนอะไรบนฝา เขายื่นให้ดู มันเขียนว่า [i]ของ{player_name}[/i] # player fe_reads # jonah fe_reads # FadeToBG moment_her_box
    Jonah: เก็บได้นานครับ ผมเก็บไว้ในที่แห้ง # fe_happy # player fe_shy
- Narrator: มีเรือเรียกเข้ามา เขาสวมหูฟัง แล้วหน้าเขาก็ผ่อนคลายลง เหมือนหน้าคนอื่นตอนถอดรองเท้า # FadeToBG moment_headphones
-> old_men

=== old_men ===
Narrator: ขากลับ ชายแก่สองคนยังนั่งอยู่ริมท่า พอเห็นคุณ คนหนึ่งก็ขยับไปทางซ้าย อีกคนขยับไปทางขวา # without jonah # player fe_surprised # FadeToBG harbor_bench # aside
Narrator: ตอนนี้ตรงกลางมีที่ว่าง กว้างพอๆ กับตัวคุณ พวกเขามองมันเหมือนมันอยู่ตรงนั้นมาตลอด # player fe_happy # aside # FadeToBG harbor_gap
* [FREE c2_gap นั่งลงตรงที่ว่าง]
    ~ seat = 1
    Narrator: แล้วทั้งสามคนก็มองทะเลด้วยกันสิบห้านาที นั่นเป็นบทสนทนาที่ยาวที่สุดตั้งแต่คุณมาถึง # player fe_neutral # FadeToBG moment_three_by_sea
    Narrator: “มันยังแข็งแรงอยู่นะ” ในที่สุดคนหนึ่งก็ว่า “ม้านั่งดีค่ะ” คุณตอบ เขาพยักหน้า คุณเข้าใจแล้ว # player fe_happy # player nods
* [FREE c2_praise “ม้านั่งสวยจังค่ะ”]
    ~ seat = 2
    Narrator: พวกเขามองหน้ากัน แล้วลุกขึ้นทั้งคู่ พลิกม้านั่ง และให้คุณดูใต้ท้องมัน มีชื่อสลักอยู่เต็มไปหมด # player fe_surprised # FadeToBG bench_names # aside
    Narrator: ทุกชื่อคือคนที่เคยนั่ง ตรงกลางเขียนว่า “H. เพลล์ 9 ขวบ” ชื่อนั้นไม่มีใครขูดทิ้ง # player fe_shy # FadeToBG bench_names # aside
- -> boathouse

=== boathouse ===
CMD FadeToBG moment_board
CMD PlayMusic boathouse_plane
Narrator: โรงเรือหอมกลิ่นไม้ซีดาร์กับน้ำมันดิน เอเลียสกำลังไสไม้กระดาน เขาไม่เงยหน้ามองคุณ เขาเล็งไปตามแนวไม้ # FadeToBG moment_board # elias fe_reads
{ caught_rope:
    Elias: มือเป็นไง # fe_reads
    Player: มีลายแล้วค่ะ สวยดี # fe_happy
- else:
    Elias: ถ้ามาหาเชือก มันตากอยู่ # fe_reads
    Player: ฉันมาขอโทษมันค่ะ # fe_shy
}
{ told_elias:
    Elias: ขายประภาคารได้ยัง # fe_happy
    Player: มีคนสนใจรายนึง มาตอนกลางคืน แถมมีกุญแจเองด้วย # fe_happy
- else:
    Elias: พักร้อนเป็นไงบ้าง # fe_happy # player fe_shy
    Player: ก็ดีค่ะ คุณอ่านป้ายกระเป๋าฉันแล้วนี่ ฉันมาขายประภาคาร # fe_shy
    Elias: รู้ ผมชอบเรื่องพักร้อน # fe_shy # nods
}
Narrator: บนขื่อมีโครงเรือ ไม้พาย กับหางเสือห้อยอยู่ แล้วก็มีอะไรเล็กๆ สีแดงห่อไว้ในผ้าใบ # aside # FadeToBG boathouse_rafters
Player: เล่าเรื่องคอนสแตนซ์ให้ฟังหน่อย ไม่เอาที่คนเขาว่ากัน เอาแบบที่คุณจะพูด ในฐานะช่าง # fe_neutral # FadeToBG moment_on_its_side
Narrator: เขาวางกบไสไม้ตะแคงลง คมจะได้ไม่เสีย # elias fe_reads
Elias: เรืออายุสี่สิบปี เคยถูกเลื่อยกลางลำแล้วต่อให้ยาวขึ้น จะได้ขนของเพิ่ม # fe_neutral # FadeToBG moment_sawn
Elias: ทำได้นะ มันก็เหมือนโกหก ต้องจำให้ได้ว่ารอยต่ออยู่ตรงไหน # fe_neutral # player fe_surprised
{ saw_ladder == 0:
    Elias: พ่อผมเป็นต้นเรือ คุณควรรู้ไว้ ก่อนจะนั่งม้าของพ่อ # fe_sad # player fe_surprised
    Player: ตอนอยู่บนเรือทำไมไม่บอกล่ะคะ # fe_angry
    Elias: คุณกำลังเกาะเปียโนอยู่ # fe_happy # player fe_shy
}
Player: เขาว่ากันว่าเรือกลับมามืดๆ แล้วชนหิน # fe_neutral # FadeToBG moment_lowest_tide
Elias: เขาว่ากัน ซากยังอยู่ตรงนั้น อีกชั่วโมงนึงน้ำลงต่ำสุดของปี # fe_neutral
Elias: ยี่สิบปี ผมไม่เคยไปดูเลย # fe_reads # player fe_sad # denies
* [FREE c2_stay อยู่ช่วยเขาไสไม้]
    -> bench
* [PRICE_TIER 1 ID c2_wreck “งั้นไปดูกัน ไปด้วยกัน”]
    -> wreck

=== bench ===
~ elias += 1
Player: งั้นไม่ต้องไป สอนฉันทำอันนี้ดีกว่า # fe_happy
Elias: ไปตามลาย ไม่ต้องดัน แค่อย่าให้มันหยุด # fe_neutral # FadeToBG moment_grain
Narrator: ขี้กบม้วนขึ้นมาบนนิ้วคุณ บางเสียจนมองเห็นหน้าเขาทะลุผ่านมัน # player fe_shy
Elias: คนตรวจเรือคนแรกไม่ให้ผ่าน รู้ไหม คนที่สองให้ อาทิตย์เดียวกัน # fe_neutral # player fe_surprised
Player: อาทิตย์เดียวมีอะไรเปลี่ยนไปคะ # fe_neutral
Elias: คนตรวจ # fe_angry # player fe_surprised
Narrator: เขาดูไม้ของคุณ แล้วหยิบดินสอมาเขียนชื่อคุณไว้ข้างหลัง ตัวเล็กๆ # player fe_shy # elias fe_reads # FadeToBG moment_name_inside
Elias: มันจะอยู่ข้างในลำเรือ ไม่มีใครเห็น แต่เรือรู้ # fe_shy # player fe_happy
-> hill

=== wreck ===
~ saw_wreck = 1
~ elias += 2
Narrator: เขามองคุณนานเท่าเวลาไสไม้หนึ่งแผ่น แล้วก็ไปหยิบรองเท้าบูต แล้วก็หยิบอีกคู่
CMD FadeToBG wreck_low_tide
CMD PlayMusic night_water
Narrator: ทะเลถอยออกไปราวกับได้ยินอะไรเข้า ตรงที่เมื่อวานเป็นน้ำ วันนี้มีหินดำยืนอยู่
Elias: หินเขี้ยว # fe_neutral # with player
Narrator: แล้วระหว่างเขี้ยวนั้น เรือครึ่งลำนอนตะแคงอยู่ มีตะไคร่เขียวขึ้นเป็นขน # player fe_surprised # elias fe_sad
Player: ครึ่งลำเหรอ # fe_surprised
Elias: ที่เหลืออยู่โน่น # fe_neutral # player fe_surprised
Narrator: “โน่น” อยู่ไกลมาก ไม่ได้อยู่ใกล้แนวหินเลยสักนิด # aside
Narrator: เขาปีนลงไป วางฝ่ามือบนซี่โครงของเรือ แล้วเดินไปตามลำช้าๆ แบบเดียวกับที่คุณอ่านหนังสือ # player fe_sad # FadeToBG moment_join # elias fe_reads
Elias: นี่ไงรอยต่อ # fe_reads
Elias: ไม้สน มันควรเป็นไม้โอ๊ก รูนอตก็เอาปูนอุด แล้วทาสีทับ # fe_angry # player fe_surprised
Elias: มันไม่ได้ชนอะไรเลย มันหัก หักโน่น กลางน้ำโล่งๆ หินได้ไปแค่ที่เหลือ # fe_surprised # instant_emotion # player fe_surprised
Player: งั้นตะเกียงจะติดหรือไม่ติดก็ไม่เกี่ยวเลยสิ # fe_sad
Narrator: เขานั่งลงบนหิน ในเสื้อไหมพรมที่จะไม่มีวันสะอาดอีกแล้ว คุณก็นั่งลงด้วย # player fe_sad # elias fe_sad # FadeToBG moment_straight
Elias: ผมจับสะพานเรือให้มันทุกวันศุกร์ ตอนสิบขวบ ผมจับไว้[i]ตรงแน่ว[/i]เลย # fe_sad
CMD FadeToBG moment_grasp
Narrator: คุณไม่พูดอะไร คุณจับมือเขาไว้ มือที่เย็น เต็มไปด้วยเสี้ยน และระวังมาก
CMD FadeToBG moment_grasp
Elias: ถ้าคุณปล่อยตอนนี้ ผมจะเริ่มพูดเรื่องเนื้อไม้ # fe_shy # player fe_shy
Player: ฉันชอบเนื้อไม้ # fe_shy # nods
Narrator: อีกนานกว่าจะมีใครเห็นว่าน้ำขึ้นแล้ว และมาถึงรองเท้าพวกคุณแล้วด้วย
-> hill

=== hill ===
CMD FadeToBG cape_road_dusk
Narrator: สี่โมงเย็นก็มืด ห้าโมงคุณสองคนเดินอยู่บนถนนขึ้นแหลม ลมส่งหลัง แล้วเขาก็เดินช้าลง # with player elias # elias fe_reads # FadeToBG moment_torchlight
{ saw_ladder:
    Narrator: ริมทางมีแผ่นหินสูงที่คุณไม่ได้เห็นเพราะวันนั้นขึ้นมาจากข้างล่าง เขายืนข้างมันเหมือนคนยืนรอรถเมล์ # FadeToBG cape_road_dusk # aside
    Player: สี่ชื่อ แล้วก็เว้นที่ไว้อีกชื่อนึง # fe_neutral # FadeToBG moment_torchlight
- else:
    Narrator: มันคือหินที่คุณเคยอ่านด้วยแสงประภาคาร พอใช้ไฟฉายส่อง มันเล็กลง กุหลาบไม้กองอยู่ตรงโคนหิน # player fe_reads # FadeToBG cape_road_dusk # aside
    Player: คืนนั้นฉันนับดูด้วย ยังสงสัยอยู่เลยว่าใครทิ้งไว้กลางฝน # fe_shy # FadeToBG moment_torchlight
}
Narrator: เขาคุกเข่าลงจัดกุหลาบดอกหนึ่งให้ตรง มันคือขี้กบชิ้นเดียวที่ม้วนรอบตัวเอง คุณเคยเห็นแบบนี้บนพื้นโรงเรือของเขา # player fe_reads # FadeToBG moment_petals
CMD ShowItem wooden_rose
Elias: ดอกแรกไม่ค่อยดี # fe_shy # holds rose # player fe_neutral
Player: ตอนนั้นคุณกี่ขวบ # fe_neutral # elias fe_reads
Elias: สิบเอ็ด เพิ่งได้สิ่วมา ผมจะทำเรือให้พ่อ มันพลาด ก็เลยเป็นดอกไม้ # fe_shy # holds rose
{ saw_wreck:
    Narrator: เสื้อไหมพรมเขายังเขียวเพราะซี่โครงเรือ เขามองมือตัวเอง แล้วเช็ดกับหญ้าก่อนจะแตะดอกถัดไป # player fe_sad
    Elias: ทุกปีผมถามพ่อว่าทำไมไม่ลอยลำรอจนเช้า คนเป็นต้นเรือก็ต้องรู้ เขารอให้สว่างกันทั้งนั้น # fe_angry # player fe_sad
    Player: พ่อคุณไม่ได้กำลังหาทาง แค่ไม่มีเรือเหลือแล้ว # fe_neutral
    Elias: อืม # fe_sad # denies
    Elias: ผมดุพ่อมาตั้งยี่สิบปี # fe_shy # player fe_sad # FadeToBG moment_first
- else:
    Elias: ผมเอามาวางก่อนหนึ่งวัน พรุ่งนี้คนจะเยอะ แล้วเขาจะพูดว่าสวย # fe_neutral # FadeToBG moment_first
    Player: มันไม่สวยเหรอ # fe_neutral
    Elias: ก็พอใช้ได้ ลายไม้มันเพี้ยน พ่อต้องดูออก # fe_happy # shrugs
    Narrator: เขารอ เอียงหัวนิดหนึ่ง เหมือนจะฟังว่ามันเพี้ยนไปแค่ไหน # player fe_shy
}
Player: แล้วที่ว่างข้างล่างเอาไว้ทำอะไรคะ # fe_neutral
Elias: ช่างสลักเว้นไว้ แกว่าวัดผิด # fe_neutral
Narrator: คุณวางฝ่ามือลงบนที่เรียบๆ ตรงนั้น มันเย็น และยาวเท่าชื่อคนหนึ่งคนพอดี # player fe_sad # FadeToBG moment_smooth
Elias: ทั้งชีวิตแกไม่เคยวัดผิด # fe_neutral # denies
-> label

=== label ===
{ sheep:
    Narrator: ที่ประตูรั้วมีแกะสิบตัว กับอีกตัวที่รอคุณอยู่ มีเชือกเส้นหนึ่งห้อยออกมาจากปาก # player fe_happy # elias fe_surprised # FadeToBG moment_string
    Player: สวัสดีตอนเย็นจ้ะ {sheep == 1:วันจันทร์|ดัชเชส} # fe_happy
    Elias: มันหาคุณเจอได้ยังไง # fe_surprised
    Player: มันมีที่อยู่ฉันค่ะ กินเข้าไปแล้ว # fe_neutral # elias fe_happy # shrugs
}
-> evening

=== evening ===
CMD FadeToBG cottage_room
CMD PlayMusic cottage_clock
Narrator: เขาแบกเศษไม้ขึ้นเขามาให้คุณก่อไฟหนึ่งกระสอบ คุณยังไม่ได้บอกเลยว่าหนาว # with player elias # player fe_shy # FadeToBG moment_offcuts
Elias: ไม้ขีด ยายเฮสเตอร์เก็บไว้ตรง... # fe_neutral
Narrator: มันอยู่ในมือเขาแล้ว ทั้งคู่มองไม้ขีดกล่องนั้น # player fe_reads # elias fe_reads # FadeToBG moment_matchbox
Player: คุณเคยมาที่นี่ # fe_happy # elias fe_shy
Elias: ทุกวันพฤหัส มาทำรางน้ำ ไม่ได้คุยกัน แกชนะหมากฮอสผมมาเก้าปี # fe_shy # player fe_surprised
Narrator: หลังไม้ขีดมีกล่องดีบุกใบหนึ่ง ที่ไม่เคยมีตอนคุณแปดขวบ
Player: ของสามอย่าง ไม่มีป้ายสักอัน เริ่มจากอันไหนดีคะยาย # fe_neutral
CMD StartChooseItem หยิบออกมาหนึ่งอย่าง
* [FREE c2_photo photograph]
    ~ keepsake = "photograph"
    CMD ShowItem photograph
    Narrator: ยายกำลังหัวเราะลั่น คล้องแขนกับผู้ชายคนหนึ่ง มีแถบกระดาษแปะทับหน้าเขาไว้ # with player elias # player fe_surprised # FadeToBG moment_photograph
    Player: ใครทำเนี่ย # fe_neutral
    Elias: เจ้าตัวแหละ นั่นพ่อผม พ่อเกลียดการถ่ายรูป # fe_sad # player fe_sad
    Narrator: ด้านหลังเป็นลายมือยาย [i]“หน้าร้อนสุดท้ายที่ทุกคนยังโบกมือให้”[/i] # player fe_sad # aside # FadeToBG cottage_waved
* [FREE c2_letter old_letter]
    ~ keepsake = "letter"
    CMD ShowItem old_letter
    Narrator: จดหมายถึงแม่คุณ ปิดผนึก ติดแสตมป์ แต่ไม่เคยส่ง # with player elias # player holds letter # player fe_reads # FadeToBG cottage_room
    Narrator: [i]“รูธ ลูกถามว่าจริงไหมที่แม่หลับ แม่ตอบว่าจริง นั่นเป็นเรื่องเดียวที่แม่เคยโกหกลูก”[/i] # player fe_reads
    Player: ยายปล่อยแม่ไปทั้งอย่างนั้น ปล่อยเราไป[i]ทั้งคู่[/i]เลย # fe_sad # holds letter
    Narrator: เอเลียสลุกไปดูไฟในเตา ซึ่งไม่ได้ต้องการให้ใครดู # elias fe_reads
* [FREE c2_lantern ship_lantern]
    ~ keepsake = "lantern"
    CMD ShowItem ship_lantern
    Narrator: ตะเกียงมือถือจากเรือ มีคนขัดมันมาหลายปี ใต้ฐานขูดไว้สองตัวอักษร T. A. # aside # FadeToBG cottage_initials
    Elias: โทมัส อาร์เดน # fe_surprised # holds lantern # FadeToBG cottage_room # with player # player fe_reads
    Elias: อันนี้เคยอยู่บนเรือ อยู่ใน[i]มือ[/i]พ่อ แล้วมาอยู่กับแกได้ยังไง # fe_angry # holds lantern # player fe_surprised
    Narrator: เขาใช้หัวแม่มือขยับบานเปิดปิด มันยังขยับได้ ยาว ยาว สั้น # elias fe_reads
- Narrator: แล้วโทรศัพท์บนผนังก็ดังขึ้น สามทุ่มห้านาที # player fe_surprised # elias fe_surprised # player holds nothing # elias holds nothing # FadeToBG moment_rings
CMD AudioCall Bundle jonah_call CharacterName Jonah PriceTier 100
CMD PlayMusic lantern_mystery
Narrator: มันดังอีกทันที “เมื่อกี้ผมวางสายเองครับ” โจนาห์ว่า “ตื่นเต้นไปหน่อย ผมจะเอาหูโทรศัพท์จ่อเครื่องให้ฟัง มีใครอยู่ด้วยไหมครับ” # fe_neutral # FadeToBG moment_anyone # player holds receiver # elias fe_surprised
Player: เอเลียสอยู่ค่ะ # fe_neutral # holds receiver
Narrator: ปลายสายเงียบไป เป็นความเงียบที่มีคนทั้งคนอยู่ในนั้น
Narrator: “งั้นบอกให้เขานั่งนะครับ” โจนาห์ว่า ตอนนี้เขาไม่ได้พูดดังเกินไปแล้ว “บอกเขาว่าผมขอโทษ คือ มันชัดมากเลยครับ” # fe_sad # player fe_sad # elias fe_sad
* [FREE c2_hear ถือหูโทรศัพท์ให้ได้ยินกันทั้งคู่]
    ~ elias += 1
    Narrator: คุณถือมันไว้ตรงกลาง ใบหูเขาเย็นแนบมือคุณ # FadeToBG moment_phone
* [FREE c2_give ส่งหูโทรศัพท์ให้เขา]
    Narrator: คุณยื่นให้ เขาส่ายหน้า แล้วดึงแขนเสื้อคุณเข้าไปใกล้ๆ แทน # player fe_sad # elias fe_sad # FadeToBG moment_by_sleeve # elias denies
- CMD FadeToBG moment_phone
Narrator: เสียงซ่าเหมือนฝน แล้วจากในฝนนั้น ก็มีเสียงผู้ชายที่กำลังอารมณ์ดีมาก
Narrator: [i]“ประภาคารซอลต์เมียร์ นี่คอนสแตนซ์ สามทุ่มห้าสิบ เห็นไฟชัดเลยเฮสเตอร์ ชัดแจ๋วสวยเชียว”[/i]
Narrator: [i]“บอกลูกชายผมด้วยว่าสิ่วน่ะของขวัญคริสต์มาส ห้ามแอบดูใต้เตียง ตั้งกาน้ำได้เลย!”[/i]
Narrator: เสียงดังกริ๊ก แล้วก็ฝนอีกครั้ง
CMD FadeToBG moment_phone
Elias: นั่นพ่อ # fe_shy # player fe_sad # nods
Player: “เห็นไฟชัดเลย” # fe_surprised
Player: ตะเกียงมันติดอยู่ เอเลียส มันติดอยู่ตลอดเลย # fe_surprised # elias fe_surprised # FadeToBG moment_christmas
Narrator: เขาไม่พูดอะไร เขาอายุสิบขวบ และเพิ่งรู้ว่าจะได้อะไรเป็นของขวัญคริสต์มาส # player fe_sad # elias fe_shy
Elias: มีสิ่วจริงๆ คริสต์มาสปีนั้น ตรงบันไดบ้าน ไม่มีการ์ด # fe_neutral # player fe_sad
Elias: แม่คิดว่าเป็นของโบสถ์ ส่วนผม... ผมไม่สนหรอกว่าคิดอะไร ผมสิบขวบ มันเป็น[i]ของผม[/i] # fe_angry # player fe_shy
Player: ชุดที่อยู่ใต้เตียงจมไปกับเรือแล้ว # fe_sad
Elias: แล้วแกได้ยินพ่อพูด นั่งอยู่บนนั้นแล้วได้ยินเต็มหู แกเลยออกไปซื้อมันอีกรอบ # fe_surprised # player fe_surprised
Narrator: เขาหันไปหาผนัง แล้วตรวจหาความชื้นอย่างละเอียดถี่ถ้วน # elias fe_sad # FadeToBG moment_damp
Player: แล้วยายเซ็นว่าตัวเองหลับทำไม ปล่อยให้คนทั้งเมืองเกลียด [b]ใครมันจะไปขอให้คนอื่นทำแบบนั้น[/b] # fe_angry # FadeToBG moment_who
Narrator: มีลมโกรก ประตูเปิดอยู่มาพักหนึ่งแล้ว # player fe_surprised # elias fe_surprised # FadeToBG moment_who
Tilda: ฉันนี่แหละ # fe_neutral # FadeToBG moment_asked
Tilda: ฉันเป็นคนขอเอง # fe_sad # instant_emotion # nods
-> END

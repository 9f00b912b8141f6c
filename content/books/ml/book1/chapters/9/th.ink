// Mooring Lights, chapter 9: What the Furniture Was For

VAR player_name = "นอรา"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR caught_rope = 0
VAR kept_offer = 0
VAR danced = "elias"
VAR saved_coal = 0
VAR teeth = 0
VAR mirrors = 0         // she fetched the mirrors from the Lisle house
VAR called = "both"     // whose name she shouted into the fog: elias, ansel or both
VAR first = "elias"     // whom she pulled out of the boat first: elias or ansel
VAR seat = 0
VAR foot = 0
VAR home = 0
VAR hat = 0          // the small girl's hat: 1 burned, 2 back on her head

-> dark

=== dark ===
CMD FadeToBG lantern_dark_fog
CMD PlayMusic fog
Narrator: มันมืดเสียจนคุณยกมือขึ้นดูตรงหน้า แล้วชนจมูกตัวเอง # with player # player fe_surprised
Tilda: อย่าวิ่ง คนวิ่งแล้วก็ไปนอนกองอยู่ขั้นที่สี่สิบ # fe_angry # FadeToBG moment_dark
Player: มีน้ำมันไหมคะ ให้หัวเผาอันเก่าน่ะ ป้าทิลดา # fe_surprised
Tilda: เฮสเตอร์ขายน้ำมันไปแล้ว หนาวปีที่จดหมายแกเลิกมา # fe_sad # player fe_shy
Narrator: แก้วตะเกียงดังติ๊กๆ ขณะเย็นลง คุณไม่เคยได้ยินมันทำแบบนั้น เหมือนมีใครสวมรองเท้าบางๆ เดินจากไป
Tilda: สองคนนั้นพายโดยดูลำแสง เอเลียสคงให้มันอยู่เหนือไหล่ซ้าย ตอนนี้ไม่มีไหล่ให้ดูแล้ว # fe_sad # player fe_surprised
CMD TimerStart 8 1
Player: เราต้องหาอะไรที่เผาได้ # fe_angry
* [FREE c9_down รีบลงไปให้เร็วที่สุด]
    Narrator: คุณลงไปโดยมือหนึ่งแตะผนัง คุณนับ ไม่เคยมีใครนับเร็วขนาดนี้ # FadeToBG tower_matches # with player # player fe_reads
* [FREE c9_with จับแขนทิลดา แล้วลงไปด้วยกัน]
    Narrator: แกเดินนำ แกมีประภาคารนี้อยู่ในเท้า คุณจับเสื้อกันฝนแกไว้ แล้วฟังเข่าแกดังกร๊อบขั้นเว้นขั้น # FadeToBG tower_matches # with player tilda # player fe_reads # tilda fe_reads
- Narrator: หกสิบสาม รองเท้าคุณชนอะไรที่ดังกรุ๊งกริ๊ง คุณคลำหามันบนหินเย็นๆ # player fe_reads
Narrator: มันคือกล่องไม้ขีด เขาวางลืมไว้บนขั้นหกสิบสองตั้งแต่คืนวันจันทร์ ชิดขอบพอดี คุณไม่ต้องนับ มีห้าก้าน # player fe_surprised # aside # FadeToBG tower_matchbox
CMD ShowItem matchbox
Player: โอ๊ย คนดีเอ๊ย # fe_shy # FadeToBG tower_matches
Narrator: หกสิบเอ็ด แล้วเพราะมีเศษกระดาษวางบอกไว้ตรงนั้น คุณก็ก้าวข้ามขั้นที่หกสิบ # player fe_reads
-> shore

=== shore ===
CMD PlayMusic night_water
-> candles

=== candles ===
CMD FadeToBG quay_fog
Narrator: คุณมองไม่เห็นท่าเรือ เห็นแค่ว่าคนเต็มท่า เทียนสี่ร้อยเล่มยืนอยู่ในหมอก เหนือทุกเล่มมีเศษใบหน้าลอยอยู่เสี้ยวหนึ่ง
Jonah: เรือเขียว เรือเขียว นี่วิทยุท่าเรือ # fe_sad # with player # player fe_sad # FadeToBG moment_calling
Narrator: เขาป้องปากตะโกนใส่ความมืด เรือเขียวไม่มีวิทยุ เขารู้ เขาเป็นคนทำบัญชีเอง
Mira: เราลงมากันหมดเลย เอาเทียนมาหมดทั้งร้าน เขาเห็นเราไหม เขาต้องเห็นสิ! # fe_surprised # holds candle # jonah fe_sad # FadeToBG moment_candles # player fe_neutral
Narrator: นายตั๋วเดินไปดูมาแล้วที่ปลายเขื่อน # without jonah # with player purser # purser fe_sad # FadeToBG quay_fog
Purser: ไม่เห็น ห้าสิบเมตรก็เป็นเค้กวันเกิด ร้อยเมตรก็เป็นแค่ข่าวลือ # fe_neutral # mira fe_sad
Tilda: ถึงเห็นไฟ มันก็ไม่รู้ว่าไฟไหน มันจะพายเข้าใส่ แล้วตรงนั้นก็หินเขี้ยว ต้องมีไฟดวงเดียว แล้วไฟต้องพูดได้ # fe_angry # player fe_sad # alone # with player
Player: ยาว ยาว สั้น # fe_angry # FadeToBG moment_candles
Jonah: ถ้าจะทำแบบนั้นต้องมีบานปิดเปิดครับ ต้องมีกองไฟใหญ่เท่าเกวียน แล้วก็มีประตู # fe_neutral # alone # player fe_neutral
Narrator: เงียบ คนสี่ร้อยคนกำลังพยายามนึกถึงกองไฟที่มีประตู # aside # FadeToBG quay_fog
Narrator: มิราเป็นคนที่เริ่มหัวเราะ เป็นเสียงเล็กๆ ที่น่ากลัวมาก # without tilda # with mira # mira fe_happy # player fe_surprised # jonah fe_surprised # FadeToBG moment_laughs
Mira: มันหันผิดทาง # fe_happy
Player: อะไรหันผิดทาง # fe_surprised
Mira: เตาอบไง! แม่ให้เขาตั้งหันหน้าเข้าหน้าต่าง! ใครๆ ก็บอกว่าไม่ได้ เดี๋ยวไฟพุ่งออกไปอบทั้งถนน! แม่ไม่ยอมขยับสักนิ้ว! # fe_happy # player fe_surprised # jonah fe_surprised
Narrator: คุณหันกลับไป หลังท่าเรือคือร้านของมิรา กับหน้าต่างบานใหญ่ที่ปิดบานเกล็ดไว้ มันมองตรงออกไปทางปากอ่าว # aside # FadeToBG cafe_gilded
Mira: ยี่สิบปีที่ขนมฉันไหม้ข้างซ้าย ฉันนึกว่าแม่แค่ซื้อเตาอบไม่เป็น # fe_shy # with player # player fe_happy # FadeToBG cafe_letters
-> window

=== window ===
CMD FadeToBG cafe_letters
Narrator: หน้าต่างเล็กไป มีฝ้าจับ แล้วก็มีตัวอักษรสีทองที่เธอเขียนอยู่เป็นเดือน มันเขียนว่า “เค้ก และอื่นๆ”
Mira: เอาละ # fe_angry # with player # FadeToBG moment_pin # player fe_surprised
Narrator: เธอหยิบไม้นวดแป้ง มองตัว ค อยู่ครู่หนึ่ง แล้วทุกอย่างก็ไปอยู่ข้างนอก ส่วนหมอกก็เข้ามานั่งตามโต๊ะ # FadeToBG moment_smashed
CMD FadeToBG oven_burning
Mira: มีฟืนพอครึ่งชั่วโมง แล้วก็มีถ่านหินสองถัง ที่ฉันบอกคอร์วินว่าไม่มี # fe_shy # with player # player fe_happy
Corvin: ผมนับไว้แล้วเมื่อวันจันทร์ ผมภูมิใจในตัวคุณมากครับ # fe_happy # mira fe_shy
Narrator: เขาแบกอะไรมาบนหลัง เขาตะแคงตัวเข้ามา วางมันลง แล้วจัดปลายแขนเสื้อให้ตรง มันคือเก้าอี้ # player fe_surprised # mira fe_surprised # corvin fe_reads # FadeToBG moment_company
Corvin: จากห้องอาหารบ้านผมครับ ผมยืนกินมาตั้งแต่เดือนมิถุนา เดี๋ยวก็ชิน ให้วางตรงไหนดีครับ # fe_shy
Player: คุณคอร์วิน มันเป็นตัวสุดท้ายของคุณนะ # fe_shy
Corvin: งั้นมันก็คงอยากมีเพื่อนครับ # fe_happy
Narrator: เขาหักมันกับเข่า ต้องลองสามที ทีสุดท้ายดูจะทำให้เขารู้สึกดีขึ้นจริงๆ # corvin fe_happy # player fe_happy # mira fe_happy # FadeToBG moment_halves
CMD PlayMusic cafe_oven
{ danced == "frost":
    Narrator: “ยายบอกแล้วว่าขาดเหลืออะไรให้บอก” คุณยายฟรอสต์ว่าอยู่ข้างหลังคุณ “ยายบอกว่าเก้าอี้” แกมีสองตัว นายตั๋วหิ้วมาแขนละตัว # without corvin mira # with frost_scarf # player fe_surprised # FadeToBG moment_two_chairs
- else:
    Narrator: แล้วคุณยายฟรอสต์ก็เดินเข้ามาด้วยไม้เท้า ข้างหลังแกคือนายตั๋ว หิ้วเก้าอี้มาแขนละตัว # without corvin mira # with frost_scarf # player fe_surprised # FadeToBG moment_two_chairs
}
Narrator: มันเป็นเก้าอี้เด็กผู้ชาย ตัวหนึ่งมีคนสลักตัว W ไว้ อีกตัวสลักตัว P กับคำหยาบหนึ่งคำ # FadeToBG moment_boys # player fe_shy
Narrator: “ยายปัดฝุ่นให้มันทุกวัน ยี่สิบปี” แกว่า “มันก็ไม่ได้ว่างน้อยลงเลย” # frost fe_sad # purser fe_reads
Narrator: แกวางมันลงในไฟเอง ตัวที่มีตัว P แกยั้งไว้วินาทีหนึ่ง แล้วอ่านคำนั้นอีกที แกยิ้ม # frost fe_happy
Narrator: หลังจากนั้นก็มีคิว ยาวออกประตูไป ไปตามท่าเรือ แล้วขึ้นเขาไป ไม่มีใครเรียกมา # without frost purser # with mira corvin # player fe_surprised # mira fe_surprised # corvin fe_surprised # FadeToBG moment_queue
Narrator: คนขายเนื้อแบกโต๊ะมา เด็ก ป.2 แบกโต๊ะเรียนมา บาทหลวงแบกบันไดธรรมาสน์มา “ผมมีแต่จะตกจากมัน” แกว่า
Narrator: เคยมีคนบอกคุณว่ากระดาษหน้านั้นอาจทำให้ทุกคนเสียเครื่องเรือน คุณเคยนอนไม่หลับเพราะมัน คุณมองแถวคิว # player fe_shy # FadeToBG oven_burning # with player mira corvin # corvin fe_happy # mira fe_happy
Player: เดี๋ยวฉันมา ห้านาที! # fe_happy
-> good_bench

=== good_bench ===
{ seat:
    Narrator: ตรงประตูคุณต้องหยุดรอ ชายแก่สองคนกำลังเดินเข้ามา มีม้านั่งอยู่ตรงกลาง # without corvin mira # player fe_surprised # FadeToBG moment_good_bench
    Narrator: “มันเป็นม้านั่งที่ดี” คนหนึ่งว่า “มันแข็งแรงมาตลอด” อีกคนว่า # player fe_shy
    { seat == 1:
        Narrator: พวกเขาวางมันลงหน้าไฟ แล้วนั่งอีกครั้ง คนหนึ่งซ้าย คนหนึ่งขวา # FadeToBG moment_once_more
        Narrator: เว้นที่ว่างของคุณไว้ให้ คุณนั่งลงไปชั่วลมหายใจเดียว # player fe_shy
    - else:
        Narrator: พวกเขาเลื่อยไม้ออกมาก่อนแผ่นหนึ่ง แผ่นที่มีชื่อ เขาสอดมันไว้ใต้แขนคุณ “นี่ไม่ใช่ฟืน” เขาว่า “นี่คน” # player fe_shy
    }
}
-> own_kitchen

=== own_kitchen ===
CMD PlayMusic cottage_clock
-> give

=== give ===
CMD FadeToBG cottage_dark
Narrator: ครัวของคุณ ในแสงไม้ขีดก้านที่สี่ ในนั้นมีของไม่มาก คุณมองทุกอย่างแบบที่ไฟจะมอง # with player
Player: ขอโทษนะยาย หนูต้องการอะไรใหญ่ๆ # fe_sad
* [FREE c9_table โต๊ะ]
    Narrator: คุณเคยมีบ้านอยู่ใต้นั้น คุณคลานเข้าไปอีกครั้งพร้อมไม้ขีด เพื่อบอกลา ใต้พื้นโต๊ะมีกระต่ายตัวหนึ่ง วาดด้วยสีเทียน # FadeToBG moment_under
    Narrator: ใต้กระต่ายมีลายมือดินสอ ที่มาทีหลังหลายปี [i]“ยังอยู่ตรงนี้นะ H.”[/i] # player fe_shy # FadeToBG moment_still_here
    Narrator: คุณหักไม้ตรงนั้นออกมาใส่เสื้อโค้ต ที่เหลือคุณแบกขึ้นหลัง เหมือนกระดองเต่า # FadeToBG moment_turtle
* [FREE c9_chair เก้าอี้ของยาย]
    Narrator: คุณไม่เคยนั่งมันเลย ไม่มีใครห้ามหรอก คุณนั่งลงตอนนี้ ชั่วลมหายใจเดียว มันเตี้ยกว่าที่คิด และหันหน้าเข้าหาประตู # FadeToBG moment_arm
    Narrator: ที่วางแขนข้างซ้าย น้ำมันเคลือบสึกหายไปแล้ว คุณวางนิ้วลงไป มันอยู่ตรงที่มือคนเราจะวางตอนรอใครพอดี # player fe_shy
    Narrator: คุณดึงเบาะออกมาใส่เสื้อโค้ต แล้วก็ยกเก้าอี้ขึ้น # FadeToBG cottage_dark # with player
- { kept_offer:
    Narrator: ในลิ้นชักมีซองหนาๆ ซองหนึ่ง คุณเก็บไว้เพราะชาตินี้คงไม่มีใครเสนอเงินให้ขนาดนี้อีก คุณเอามันไปด้วย กระดาษมันชั้นเลิศ # player fe_happy # with player # player holds envelope # FadeToBG cottage_dark
}
CMD FadeToBG cape_road_fog
CMD PlayMusic fog
Narrator: ครึ่งทางลงเขา มีคนยืนถือเทียนอยู่ในหมอก คอร์วิน หน้าดำปี๋ ไม่มีเสื้อโค้ต # with player # player fe_surprised
Corvin_sleeves: มันติดแล้วครับ ไฟงามมาก สว่างไปทั้งหมอก แล้วก็ทำได้แค่นั้น มันเรืองครับ มันไม่[i]ชี้[/i] # fe_sad # holds candle # FadeToBG moment_soot # player fe_neutral
Player: งั้นเราต้องมีอะไรอยู่ข้างหลังมัน อะไรที่เงาๆ # fe_surprised
Corvin_sleeves: คุณมิรามีถาดอบเก้าใบ ดำสนิท ผมขัดให้ก็ได้ ผมยังเหลือเสื้อเชิ้ตอีกตัว # fe_shy # holds candle # player fe_surprised
Narrator: เขาลังเล แล้วมองขึ้นเขา ไปทางที่บ้านเขาน่าจะอยู่ # corvin fe_reads
* [FREE c9_trays “ขัดถาดกัน ฉันช่วย”]
    -> trays
* [PRICE_TIER 2 ID c9_mirrors “คุณมีห้องเต้นรำนะ คุณคอร์วิน”]
    ~ mirrors = 1
    -> ballroom

=== trays ===
CMD FadeToBG moment_scrub
CMD PlayMusic warm_evening
Narrator: ดังนั้นตอนเที่ยงคืน คุณก็คุกเข่าอยู่บนพื้นร้านขนม กับไลล์คนสุดท้ายของตระกูล ขัดคราบเค้กลูกพลัมยี่สิบปีออกจากถาด # with player corvin_sleeves # player fe_reads # FadeToBG moment_scrub # corvin fe_reads
Corvin_sleeves: ทรายก่อนครับ แล้วก็น้ำส้มสายชู แล้วก็เป่าลมหายใจใส่มัน พลางนึกถึงใครสักคน # fe_neutral
Player: ไปหัดมาจากไหนคะเนี่ย # fe_happy
Corvin_sleeves: เราเลิกจ้างแม่บ้าน แต่เครื่องเงินยังอยู่ แล้วมันก็ไม่อยู่ แล้วเราก็พบว่าคิดถึงมันครับ # fe_shy # player fe_neutral
Narrator: เขาใช้ชายเสื้อเชิ้ตขัด ตัวที่ดีนั่นแหละ มันมีรอยชุนสามแห่ง แต่ละแห่งดีกว่าแห่งก่อน # corvin fe_reads
Mira: นั่นมุมไหม้ตอนฉันสิบหกนะ! นั่นเค้กแต่งงานก้อนแรกของฉัน! พวกเธอขัดอาชีพฉันทิ้งทั้งชีวิตแล้วเนี่ย! # fe_happy # player fe_happy # corvin fe_surprised
Narrator: เธอขัดแรงกว่าใคร ในถาดที่สี่คุณเห็นตา แล้วก็เห็นปาก คุณมีเขม่าขึ้นไปถึงผม คุณดูเหมือนคนที่อยู่ที่นี่ # corvin fe_happy # player fe_reads
CMD FadeToBG oven_open
Narrator: พวกเขายกถาดขึ้นหลังเตาเป็นครึ่งวงกลม หลานบ้านฮัดดัด คนขายเนื้อ เด็ก ป.2 ทั้งห้อง มิราใช้เข่าดัดแผ่นโลหะให้โค้ง
Narrator: แสงเรืองรวบตัวเข้าหากัน มันมีขอบแล้ว มันพุ่งผ่านหน้าต่างแตกออกไปเหนือท่าเรือ หนาเท่าคนหนึ่งคน เหลืองเหมือนเนย
Corvin_sleeves: ให้ตายสิ มันชี้แล้วครับ # fe_happy # with player # player fe_happy
-> large_hat

=== ballroom ===
Corvin_sleeves: ในนั้นมีกระจกสิบสองบาน เป็นของอย่างเดียวที่ผมขายไม่ลง มันยึดติดผนัง แล้วคุณแม่ก็บอกราตรีสวัสดิ์มันทุกคืน # fe_neutral # player fe_surprised
Player: งั้นเราไปขอท่านกันค่ะ # fe_happy
CMD FadeToBG ballroom_piano
CMD PlayMusic lisle_waltz
Narrator: ท่านนั่งรถเข็นอยู่ตรงตีนบันได สวมหมวก คงอยู่ตรงนั้นมาพักใหญ่แล้ว บนตักมีไขควงหนึ่งอัน # with player corvin_sleeves lisle # corvin fe_surprised # player fe_surprised
Lisle: ช้าจริง แม่ได้ยินจากหน้าต่าง ว่าเขาเผากันไปถึงธรรมาสน์แล้ว # fe_happy # FadeToBG moment_copies
Corvin_sleeves: คุณแม่ครับ ผมมีเรื่องต้องบอกก่อน เรื่องบ้าน คุณแม่อาจจะพบว่าภาพเขียนบางภาพ... # fe_shy # player fe_neutral
Lisle: เป็นของเลียนแบบจ้ะลูก เป็นมาตั้งแต่หน้าร้อนแล้ว # fe_happy # corvin fe_surprised # player fe_surprised
Narrator: คุณเคยเห็นคอร์วินไม่มีเงิน และไม่มีร่ม คุณไม่เคยเห็นเขาไม่มีสีหน้าเตรียมไว้ # corvin fe_surprised
Corvin_sleeves: ก็คุณแม่บอกว่ามันเหมือนเพิ่งทำความสะอาด # fe_surprised
Narrator: “แม่บอกว่าคนในรูปหน้าตาชื่นขึ้น ได้แม่หนูนั่นวาดให้ ใครจะไม่ชื่น ฝีมือดีกว่าตาดัตช์นั่นอีก ลูกเขียนจดหมายหาเขาบ้างหรือเปล่า” # corvin fe_shy # lisle fe_happy # player fe_happy
Corvin_sleeves: ทุกวันครับ # fe_shy
Narrator: “แล้วตอนค่ำที่ลูกเข็นแม่ไปดูรูป ลูกทำเสียงม้าได้ดีมาก” ท่านว่า “แต่แม่รู้ตั้งแต่อีสเตอร์แล้วว่าเป็นลูก ม้าที่ไหนขอโทษตอนเลี้ยว” # corvin fe_surprised # lisle fe_happy
Narrator: เขาคุกเข่าลง ซบหน้าดำๆ กับตักแม่ ท่านให้เวลาเขาครู่หนึ่ง แล้วก็ยื่นไขควงให้ # corvin fe_sad # lisle fe_shy # FadeToBG moment_lap # player fe_happy
Narrator: พวกมันหลุดจากผนังมาทีละบาน สูงเท่าประตูทุกบาน วอลเปเปอร์ข้างหลังยังแดงเหมือนคืนงานเต้นรำครั้งสุดท้าย # FadeToBG ballroom_bare
Narrator: แล้วพวกมันก็ลงเขา กระจกสิบสองบาน ในหมอก ตอนเที่ยงคืน บานละสี่ขา # FadeToBG cape_road_mirrors
Narrator: คุณหามบานหนึ่งกับโจนาห์ ในนั้นมีเทียน มีถนน และมีผู้หญิงจมูกเปื้อนเขม่าคนหนึ่งเดินสวนมา คุณพยักหน้าให้เธอ # player fe_happy # FadeToBG moment_nods
CMD FadeToBG oven_mirrors
Narrator: พวกเขาตั้งกระจกเป็นครึ่งวงหลังเตา “ซ้ายอีกหน่อย” คุณนายไลล์ผู้เฒ่าว่า ท่านมองไม่เห็น ท่านยกมือขึ้นหาว่าตรงไหนอุ่น # with player lisle # lisle fe_happy
Narrator: “ตรงนั้น” ท่านว่า แล้วไฟทั้งเตาก็กระโจนผ่านหน้าต่างข้ามท่าเรือไป เป็นลำขาวลำเดียว ที่เอาผ้าไปตากได้เลย # player fe_surprised
-> large_hat

=== large_hat ===
Narrator: มีคนดึงแขนเสื้อคุณ เด็กหญิงตัวเล็กยืนอยู่ตรงนั้น สองมือถือหมวกใบใหญ่ไว้ข้างหน้า # alone # with player # player fe_surprised # FadeToBG moment_large_hat
Narrator: “หนูไม่มีเครื่องเรือน” เธอว่า “แต่มันใหญ่เกือบเท่าเก้าอี้เลยนะ” # player fe_shy
* [FREE c9_hat อุ้มเธอขึ้นไปใส่หมวกในเตา]
    ~ hat = 1
    Narrator: เธอสอดมันเข้าไปเหมือนคนหย่อนจดหมาย ชั่วขณะหนึ่งในเตามีหมวกทองคำแท้ # aside # FadeToBG moment_gold_hat
    Narrator: แล้วมันก็หายไป เหลือแต่เด็กหญิงตัวเล็กมากบนแขนคุณ ผมฟูเหมือนดอกแดนดิไลออน # aside # FadeToBG moment_dandelion
* [FREE c9_keep สวมคืนให้เธอ]
    ~ hat = 2
    Player: หนูใส่ไว้นะ ต้องมีสักคนตรงนี้ที่พวกเขามองแล้วจำได้ # fe_happy
    Narrator: เธอคิดดู แล้วปีนขึ้นไปบนหลักผูกเรือ ผูกเชือกใต้คาง และเริ่มต้นเป็นคนที่ใครๆ จำได้ # player fe_happy # FadeToBG moment_bollard
- -> blue_fire

=== blue_fire ===
{ foot == 1:
    Narrator: มีอะไรในเสื้อโค้ตเคาะกับเตาอบ ขาเปียโนข้างเก่านั่นเอง มันยังอยากรู้อยู่ว่ากำลังจะไปไหนกัน # with player # FadeToBG oven_burning # player fe_reads
    Narrator: คุณวางมันลงข้างบนสุด แล้วชั่วลมหายใจหนึ่ง ไฟทั้งกองก็เป็นสีน้ำเงิน # FadeToBG oven_foot # aside
    Mira: เกลือน่ะ! มันเคยออกทะเลมาแล้ว! # fe_surprised # player fe_surprised # with player # FadeToBG oven_blue
}
-> door

=== door ===
CMD PlayMusic fog
{ kept_offer:
    Narrator: คุณโยนซองนั้นเข้าไป มันไหม้เป็นสีเขียว และไหม้นานอย่างน่าทึ่ง “ผมบอกแล้วว่าของดี” คอร์วินว่า # with player corvin_sleeves # corvin fe_happy # player fe_happy # FadeToBG oven_green
}
Narrator: เตาอบมีประตูเหล็ก มือจับเหมือนคันสูบน้ำ มิราจับข้างซ้าย คุณจับข้างขวา เอาผ้าเช็ดจานพันมือไว้ # alone # with player mira # FadeToBG moment_towels
Mira: ฉันเคยคิดว่าพ่ออยู่ในนั้น ฉันเคยเล่าให้เธอฟังไหม # fe_shy # player fe_sad
Player: เคยแล้ว # fe_neutral
Mira: เอาละพ่อ เอาดังๆ เลยนะ # fe_angry
Narrator: เปิด มันซัดเข้าหน้าคุณ คุณนับ หนึ่ง สอง สาม ปิด แล้วก็เป็นกลางคืน # player fe_surprised # mira fe_surprised # FadeToBG moment_door
Narrator: เปิด หนึ่ง สอง สาม ปิด # FadeToBG moment_shut
Narrator: เปิด ปิด # FadeToBG moment_door
Narrator: คนสี่ร้อยคนยืนกลั้นหายใจอยู่บนท่า หมอกกลืนมันลงไปแล้ว ดูไม่ออกด้วยซ้ำว่าอร่อยหรือเปล่า # mira fe_sad # FadeToBG moment_shut # player fe_reads
Mira: อีกที # fe_angry
Narrator: อีกที คุณเสียคิ้วไปข้างหนึ่ง ตอนนี้โต๊ะเรียนกำลังไหม้ มีกลิ่นหมึก กับกลิ่นหมากฝรั่ง อีกที # FadeToBG moment_door # mira fe_angry
Narrator: เที่ยงคืนครึ่ง แขนคุณหมดแรง หลานบ้านฮัดดัดคนหนึ่งมารับมือจับไป คุณกับมิรายืนอยู่ในช่องที่เคยเป็นหน้าต่าง ไอขึ้นทั้งตัว # FadeToBG moment_steaming
Mira: ตะโกนอะไรสักอย่างสิ มองไม่เห็นมือก็ยังได้ยินเสียง พ่อเคยพูดแบบนั้น ถ้าเป็นพ่อนะ ป่านนี้เขาพายมาถึงเพราะหนวกหูแล้ว # fe_sad # player fe_neutral
Player: ให้ตะโกนว่าอะไร # fe_neutral
Mira: อะไรก็ได้ที่อยู่ในนั้น เธอมีลมพอแค่คำเดียวหรอก # fe_shy # player fe_sad
* [FREE c9_shout_elias “เอเลียส!”]
    ~ called = "elias"
    Player: เอเลียส! # fe_surprised # FadeToBG moment_shout
* [FREE c9_shout_ansel “แอนเซล!”]
    ~ called = "ansel"
    Player: แอนเซล! # fe_surprised # FadeToBG moment_shout
* [FREE c9_shout_both “ซุป!”]
    Player: ซุป! มีซุปนะ! ซู้ป! # fe_surprised # FadeToBG moment_shout
- Narrator: มันออกไปในความขาว แล้วไม่กลับมา คุณไม่รู้เลยว่าตัวเองเสียงดังได้ขนาดนี้ บนท่าเรือ คนหันมามองกัน # player fe_surprised # mira fe_sad
Mira: โอเค ทีนี้ก็รู้กันแล้ว # fe_happy # player fe_shy # FadeToBG moment_steaming
Narrator: เธอคล้องแขนคุณ ตัวเธอสั่นไปทั้งตัว เหมือนกาน้ำก่อนเดือดนิดเดียว แล้วก็ถึงตาคุณที่ประตูอีกครั้ง # mira fe_sad # player fe_shy
{ saved_coal:
    Narrator: “ตอนนี้ไหมครับ” คอร์วินถาม คุณลืมไปแล้ว เขามีถ่านเหลือหนึ่งกระสอบ จากทุกชั่วโมงที่มืด ได้ไฟประภาคารสิบนาที # with player mira corvin_sleeves # corvin fe_surprised # player fe_surprised # FadeToBG oven_burning
    Player: ตอนนี้แหละค่ะ! # fe_surprised
    Narrator: เขาวิ่ง แล้วเหนือหลังคา กลางที่ไหนก็ไม่รู้ มีเส้นลวดเส้นหนึ่ง สีน้ำตาล แล้วก็เหลือง ลำแสงลุกขึ้นยืนในหมอก และเริ่มเดิน # without corvin # player fe_surprised # mira fe_surprised # FadeToBG lamp_over_roofs
    Narrator: สิบนาที มีเสาไฟอยู่บนเขา มีประตูไฟอยู่บนท่า ใครที่มองเห็นทั้งสองอย่าง ก็รู้แล้วว่าตัวเองอยู่ตรงไหน
- else:
    Narrator: สูงขึ้นไปเหนือหลังคามีอะไรเล็กๆ ขยับอยู่ ทิลดานั่นเอง แกยืนอยู่บนระเบียงประภาคารกับไม้กวาดติดไฟ กำลังใช้มันเขียนหนังสือ # player fe_surprised # mira fe_surprised # FadeToBG moment_broom
    Narrator: ยาว ยาว สั้น คุณดูออกว่ามันหนัก ทุกตัวอักษรมันต่ำลง แล้วก็ยกขึ้นใหม่
}
Narrator: ตีหนึ่ง โต๊ะของคนขายเนื้อยุบตัวลง คิวหมดแล้ว มีคนเริ่มไขน็อตเคาน์เตอร์ # mira fe_sad # FadeToBG oven_table # player fe_angry
Jonah: เงียบก่อนครับ ได้โปรด # fe_neutral # player fe_surprised # FadeToBG moment_quiet
CMD PlayMusic hush
Narrator: เขาไม่ได้พูดดัง ทุกคนเลยได้ยิน เขายืนอยู่ตรงขอบท่าพอดี หลับตา เอียงหัวไปข้างหนึ่ง # player fe_neutral
Narrator: มีเสียงน้ำหยดจากรางน้ำ มีเสียงไฟ หลังเสียงพวกนั้นไม่มีอะไรเลย และโจนาห์กำลังฟังมันอยู่ # aside # FadeToBG quay_drop
Narrator: แล้วคุณก็เห็นด้วย ไกลไปทางซ้ายของตรงที่คุณมองอยู่ เล็กไม่เกินหัวเข็มหมุด # player fe_surprised # jonah fe_surprised # FadeToBG moment_spark
Narrator: ยาว
Narrator: ยาว
Mira: เร็วสิ เร็วสิ เร็วสิ เร็วสิ! # fe_surprised
Narrator: สั้น
Narrator: ไม่มีใครส่งเสียง ทุกคนรู้มาทั้งอาทิตย์แล้วว่ามันแปลว่าอะไร แค่ไม่เคยมีใครได้อยู่ฝั่งนี้ของมันมาก่อน # mira fe_surprised
Jonah: มันแปลว่า “ใกล้ถึงบ้านแล้ว” # fe_shy # FadeToBG moment_nearly_home # player fe_happy # mira fe_sad
Jonah: “ตั้งกาน้ำได้เลย” # fe_happy # player fe_shy # mira fe_surprised
CMD PlayMusic kettles
Mira: กาน้ำ! ใครมี[i]กาน้ำ[/i]บ้าง! ไป[i]ตั้ง[/i]กาน้ำกันสิโว้ย! # fe_happy # player fe_happy # jonah fe_happy # FadeToBG moment_kettle
-> rope

=== rope ===
CMD FadeToBG quay_kettles
Narrator: แรกสุดคือเสียงพาย ไม่พร้อมกัน แล้วก็เสียงคนนับ แล้วหัวเรือสีเขียวก็ออกมาจากหมอก เหมือนมีใครกำลังวาดมันขึ้นมา
Narrator: คราวนี้ไม่มีใครหันหลังให้เรือ แต่มือทุกคนไม่ว่าง เพราะถือกาน้ำกันหมด # FadeToBG moment_hands_full
Elias_soaked: คุณน่ะ! คุณประภาคาร! # fe_happy # with player # player fe_surprised # FadeToBG moment_boat
CMD TimerStart 8 1
Elias_soaked: รับ! # fe_happy # player fe_happy
* [FREE c9_catch รับเชือก]
    { caught_rope:
        Narrator: มันโถมใส่คุณเหมือนหมาเปียกน้ำ ที่ไหนคุณก็จำมันได้ พันรอบเสา แล้วก็อีกทาง # player fe_surprised # FadeToBG moment_catch
    - else:
        Narrator: มันโถมใส่คุณเหมือนหมาเปียกน้ำ คุณไม่เคยรู้ คราวก่อนคุณแค่ได้ยินมันลอยผ่านไป คุณกอดมันไว้ด้วยทุกอย่างที่มี # player fe_surprised # FadeToBG moment_catch
    }
* [FREE c9_dive ลงบันไดท่าไปคว้ามันในน้ำ]
    Narrator: มันมาไม่ถึง คุณเลยลงบันไดตามมันไป จนน้ำถึงเข็มขัด แล้วคว้าหางมันไว้ได้ ความเย็นเอาลมหายใจคุณไป แล้วคืนมาเป็นเสียงกรี๊ด # player fe_surprised # FadeToBG moment_dive
- Narrator: เรือเลี้ยวเข้ามา ในนั้นมีผู้ชายสองคน หน้าเทาเหมือนแป้งขนมปัง คนหนึ่งถือพายทั้งสองข้าง อีกคนถือแก้วทั้งสองใบ และชูมันให้คุณดู # ansel holds mug # FadeToBG moment_two_men # player fe_shy # ansel fe_happy
Ansel_oilskin: ไม่มีอะไรหายเลยครับ ผมนับมาตลอดทาง # fe_happy # holds mug
CMD FadeToBG moment_hands
Narrator: มือพวกเขาเกาะขอบท่า สี่มือ เรียงกัน คุณมีสองมือ
CMD FadeToBG moment_hands
Player: มานี่ # fe_shy
* [FREE c9_first_elias ดึงเอเลียสขึ้นมาก่อน]
    ~ first = "elias"
    ~ elias += 1
    Narrator: เขาขึ้นพ้นขอบท่ามาเหมือนของหนักที่ทำมาดี เขาไม่ปล่อยมือคุณ เขาลืมว่ามันไม่ใช่พาย # with elias_soaked # elias fe_shy # FadeToBG moment_oar # with player elias_soaked
    Elias_soaked: ผมเห็นคุณ ชัดแจ๋วสวยเชียว # fe_shy # player fe_sad
    Narrator: ประโยคนั้นคุณตอบไม่ได้ คุณซบหน้าผากกับเสื้อไหมพรมเขา แล้วทั้งอ่าวก็ไหลออกจากมันลงคอคุณ # FadeToBG moment_jersey # player fe_shy
    Narrator: มิราคว้าคอเสื้อแอนเซลแล้วดึง เขาขอบคุณบันไดทุกขั้น # with mira ansel_oilskin # ansel fe_surprised # FadeToBG moment_collar
* [FREE c9_first_ansel ดึงแอนเซลขึ้นมาก่อน]
    ~ first = "ansel"
    ~ ansel += 1
    Narrator: เขาเบากว่าที่คุณคิด เขาล้มใส่คุณทั้งแก้วทั้งคน มือเขาแตกเปิดจนเห็นเนื้อ ดูเหมือนมือของผู้ชายอีกคน # with ansel_oilskin # ansel fe_shy # FadeToBG moment_mugs # player fe_sad
    Ansel_oilskin: ผมพายเรือครับ ผมพายจริงๆ เขาบอกว่าผมแย่ลงช้าลงแล้ว # fe_happy # holds mug # player fe_shy
    Narrator: เขาหัวเราะ ฟันกระทบกัน และเกาะคุณไว้ราวกับคุณเป็นข้อสุดท้ายในรายการ
    Narrator: เอเลียสปีนขึ้นมาเอง คุณยายฟรอสต์ยืนอยู่ตรงขั้นบนสุด ยายปล่อยไม้เท้าร่วงทั้งสองอัน บิดหูเขา แล้วก็ไม่ยอมปล่อย # without player ansel # with elias_soaked frost_scarf # elias fe_surprised # frost fe_angry # FadeToBG moment_ears
- Narrator: แล้วกาน้ำก็มา มาเป็นสิบๆ ใบ คุณไม่เคยคิดว่าเมืองเมืองหนึ่งจะมีมากขนาดนี้ และทุกใบกำลังเดือด # without frost # player fe_happy # elias fe_happy # FadeToBG quay_dozens
-> looking

=== looking ===
{ teeth:
    Narrator: แล้วเอเลียสก็มายืนตรงหน้าคุณ มือละกาน้ำหนึ่งใบ หันหลังให้ทะเล เขาไม่ได้หันกลับไปมองเลยสักครั้ง คุณรู้ตัวก่อนเขาเสียอีก # without ansel # with elias_soaked # player fe_shy # FadeToBG moment_kettles # elias fe_happy
    Player: คุณมองผิดทางแล้ว # fe_happy
    Elias_soaked: เปล่า # fe_shy # player fe_happy
}
-> fetched

=== fetched ===
{ foot == 1:
    Elias_soaked: ตอนหนึ่งมันเป็นสีน้ำเงิน ผมบอกเลยว่าไม้ลอยน้ำ ชิ้นนั้นผมรู้จัก มันเดินกะเผลก # fe_happy # player fe_happy # FadeToBG quay_moored # with player elias_soaked ansel_oilskin
}
{ foot == 2:
    Ansel_oilskin: เราพาใครบางคนกลับมาด้วยครับ เขาลอยมารับเราแถวหินเขี้ยว # fe_shy # FadeToBG quay_moored # with player elias_soaked
    Narrator: เขาล้วงมันออกมาจากเสื้อกันฝน ขาเปียโนข้างเก่า # player fe_surprised # ansel fe_happy # FadeToBG moment_old_foot # elias fe_reads
    Elias_soaked: เขาไม่ยอมทิ้งมัน เขาบอกว่าเคยเล่นดนตรีด้วยกัน # fe_happy # player fe_happy # ansel fe_shy
}
{ home == 1:
    Narrator: ในกระเป๋าคุณมีช้อนสามคัน ตอนวิ่งขึ้นไปหาฟืน โต๊ะจัดไว้แล้ว คุณทิ้งมันไว้ไม่ลง # with elias_soaked ansel_oilskin # player holds spoon # FadeToBG quay_moored # with player elias_soaked ansel_oilskin # player fe_reads
    Narrator: คุณให้พวกเขาคนละคัน แล้วเก็บไว้คันหนึ่ง # elias fe_reads # ansel fe_reads # FadeToBG moment_spoons
    Ansel_oilskin: สาม # fe_shy # elias fe_surprised # player fe_happy
    Narrator: เขานับอีกครั้ง ครั้งนี้ดูเหมือนจะไม่ใช่เรื่องตัวเลข # ansel fe_reads
}
{ home == 2:
    Narrator: ในเสื้อโค้ตคุณมีถุงเท้าสองคู่ คุณเก็บมันลงมาจากข้างเตาตอนไม้ขีดก้านที่สี่ มันยังอุ่นอยู่นิดหน่อย # with elias_soaked ansel_oilskin # player fe_shy # FadeToBG moment_dry # elias fe_reads # ansel fe_reads
    Narrator: พวกเขาเลยนั่งลงบนบันไดท่า ต่อหน้าคนสี่ร้อยคน แล้วเปลี่ยนถุงเท้า ไม่มีใครคิดจะเบือนหน้าหนี # player fe_happy # elias fe_happy # ansel fe_happy
}
-> paint

=== paint ===
CMD FadeToBG cafe_floor_night
CMD PlayMusic warm_evening
Narrator: ไม่มีอะไรเหลือให้นั่งแล้ว ทั้งซอลต์เมียร์อยู่บนพื้น ล้อมเตาอบ ในร้านที่ไม่มีหน้าต่าง ไม่มีใครอยากกลับบ้าน
Narrator: เอเลียสมีผ้าห่มหนึ่งผืน แอนเซลมีอีกครึ่งของมัน ชาก็ถ้วยเดียวกัน ดูเหมือนเรื่องนั้นเขาตกลงกันมาแล้วข้างนอกนั่น # player fe_happy # FadeToBG moment_cup
Corvin_sleeves: แล้วแสงนั่นล่ะครับ ไปถึงไหม # fe_neutral # without player
Elias: ไม่ พายเข้าหามันตรงๆ จนมันดับ มันไม่ใกล้ขึ้นเลย # fe_neutral # holds cup
Ansel: เหมือนเงินบำนาญครับ # fe_neutral # elias fe_surprised
Narrator: เงียบ แล้วเอเลียสก็เริ่มสั่น คุณเอื้อมไปหาผ้าห่ม แต่เขากำลังหัวเราะ คุณไม่เคยเห็นคนเหนื่อยขนาดนี้สองคนหัวเราะกันแบบนั้น # elias fe_happy # ansel fe_happy # FadeToBG moment_howls
Elias: เขาพูดอะไรแบบนี้มาตั้งแต่หินเขี้ยวแล้ว # fe_happy # ansel fe_happy # corvin fe_surprised # holds cup
{ called:
- "elias":
    Ansel: เราได้ยินคุณด้วยนะครับ บอกไม่ได้ว่ามาจากทางไหน แต่คุณตะโกนว่า “เอเลียส” แล้วหลังจากนั้นเขาก็พายตรงขึ้นมาก # fe_happy # without corvin # elias fe_shy # elias holds cup # FadeToBG moment_cup # player fe_happy
    Narrator: เอเลียสกำลังอ่านก้นถ้วย หูเขาแดง อาจเป็นเพราะไฟ # elias fe_reads
- "ansel":
    Elias: ได้ยินคุณตะโกน เขาลุกขึ้นยืนในเรือ ทั้งที่ผมห้ามแล้ว # fe_happy # without corvin # player fe_shy # FadeToBG moment_cup
    Ansel: มันเป็นชื่อผมครับ ผมคิดว่าถูกเรียกชื่อก็ต้องยืน # fe_neutral # elias fe_happy
- else:
    Elias: มีคนตะโกนว่า “ซุป” # fe_happy # without corvin # player fe_shy # FadeToBG moment_cup
    Ansel: ทั้งชีวิตผมไม่เคยซาบซึ้งขนาดนั้นมาก่อนครับ # fe_neutral # elias fe_happy
}
Narrator: กองไฟทรุดตัวลง ลูกของใครสักคนหลับคาตัวคอร์วิน เขาวางแขนนิ่งสนิท สีหน้าตื่นตระหนก # corvin fe_neutral # FadeToBG moment_asleep
Player: งั้นข้างนอกนั่นก็ไม่มีอะไรเลย # fe_neutral # FadeToBG moment_rim
Narrator: พวกเขาไม่ตอบ พวกเขามองหน้ากันข้ามขอบถ้วย แอนเซลเป็นฝ่ายหลบตาก่อน # elias fe_sad # elias holds cup # ansel fe_reads
Elias: มีอีกครึ่งนึงของเรือ มันเกยสันดอนอยู่ เหลือแค่ท้ายลำ ตอนน้ำลงโผล่มาราวๆ เมตรนึง # fe_neutral # player fe_sad # holds cup # aside # FadeToBG sea_stern
Elias: ผมอยากเอามือแตะมัน ก็อย่างที่คนเขาทำกัน # fe_shy # holds cup # FadeToBG moment_rim
CMD PlayMusic lantern_mystery
Narrator: เขาดึงมือขวาออกจากผ้าห่ม ยกขึ้นตรงหน้าไฟ แล้วพลิกมัน # elias holds nothing # FadeToBG moment_palm # elias fe_reads # player fe_neutral
Narrator: ฝ่ามือเป็นสีขาว # ansel fe_neutral
Ansel: เป็นชื่อเรือครับ “คอนสแตนซ์ ซอลต์เมียร์” มีคนทาสีมันไว้ ครบทุกตัวอักษร เรียบร้อยมาก # fe_neutral # player fe_surprised # elias fe_reads # aside # FadeToBG sea_name
Mira: แต่มันอยู่ตรงนั้นมายี่สิบปีแล้วนะ ใครจะไปทาสี... # fe_surprised # without ansel # player fe_neutral # elias fe_reads # FadeToBG moment_palm
Elias: สีน้ำมันลินสีดผสมตะกั่ว เดือนพฤศจิกา กว่าจะแห้งก็อาทิตย์นึง # fe_neutral
Narrator: เขาแตะนิ้วลงบนฝ่ามือ แล้วยกออก มันทิ้งรอยไว้ # player fe_surprised # mira fe_surprised # FadeToBG moment_mark # elias fe_reads
Elias: มันยังไม่แห้ง # fe_surprised # instant_emotion # player fe_surprised # mira fe_surprised
-> END

// Mooring Lights, chapter 10: Paper Three

VAR player_name = "นอรา"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR ending = "read"
VAR stays = 0
VAR pedals = 1
VAR heard_gran = 0
VAR continental = 0
VAR mirrors = 0
VAR teeth = 0
VAR sat_with_tilda = 0
VAR first = "elias"
VAR paper = "all"       // what Paper Three says: all, hers or log
VAR piano_up = 0        // the piano went up the tower
VAR chosen = "light"    // with whom the story ends: elias, ansel or light
VAR last_outfit = "of1_ferry"
VAR kissed = 0
VAR sheep = 0
VAR rabbit = 0
VAR hat = 0
VAR soup = 0         // the soup by the stone: 1 she stirred it, 2 she let it stand
VAR seat = 0

-> dressed

=== dressed ===
CMD ForceWearOutfit of2_knit
-> floor

=== floor ===
CMD FadeToBG cafe_floor
CMD PlayMusic cafe_oven
Narrator: วันศุกร์ ทั้งซอลต์เมียร์กินข้าวเช้ากันบนพื้น ครูใหญ่ว่ามันดีต่อหลัง แกลุกไม่ขึ้นแล้ว
Mira: มีขนมปังนะ! ไหม้ข้างซ้าย แล้วฉันไม่อยากได้ยินใครพูดถึงมันสักคำ! # fe_happy # holds bread # with player # player fe_happy
Narrator: ตรงที่เคยเป็นหน้าต่างมีใบเรือขึงอยู่ มีคนทาสีตัวโตไว้ว่า “เค้ก” ส่วน “และอื่นๆ” ไม่มีที่พอ # aside
Narrator: คอร์วินยืนอยู่ในครัว แขนจุ่มน้ำร้อนถึงศอก มีถ้วยสี่ร้อยใบ เขาอยู่ใบที่เก้าสิบ และกำลังยกมันส่องกับแสง # with corvin_apron # corvin holds cup # mira holds nothing # FadeToBG moment_cups # corvin fe_reads
Corvin_apron: ผมปิดบริษัทท่าเรือแล้วครับ ใช้เวลาสิบนาที ทั้งที่ประชุมมีผมคนเดียว # fe_happy # holds cup
Player: แล้วท่าเรือล่ะคะ # fe_neutral
Corvin_apron: ผมยกให้คนที่ยืนอยู่บนมัน ดูจะเป็นวิธีที่ง่ายที่สุด พวกเขาเลยให้ผมล้างจาน # fe_neutral # holds cup # player fe_happy
Mira: เขาขอเองต่างหาก! เดินเข้ามาถามว่าขออยู่จนกว่าทุกอย่างจะสะอาดได้ไหม ฉันบอก คอร์วิน นี่ร้านขนมปังนะ มันไม่มีวันสะอาดหรอก # fe_happy
Corvin_apron: นั่นละครับที่ผมหวังไว้ # fe_shy # player fe_happy # holds cup
{ mirrors:
    Narrator: หลังเคาน์เตอร์มีกระจกสิบสองบาน สูงเท่าประตู บนพื้นเลยมีคนอยู่แปดร้อยคน และทุกคนกำลังส่งเนยให้กัน # mira fe_happy # corvin fe_happy # player fe_happy # FadeToBG cafe_floor # aside
}
Narrator: ทุกคนมองมือเอเลียส และไม่อยากให้ใครเห็นว่ามอง เขาล้างแล้ว แต่ยังมีสีขาวค้างอยู่ตามเส้นลายมือ # without corvin mira # with elias # elias fe_shy # FadeToBG moment_butter # player fe_neutral
Player: อยากออกไปอีกไหม # fe_neutral # elias fe_reads
{ first == "elias":
    Narrator: คุณใช้สองนิ้วคีบแขนเสื้อเขาไว้ แขนเสื้อที่คุณใช้ดึงเขาขึ้นจากน้ำ คุณยังดึงไม่เสร็จดี # player fe_shy
- else:
    Narrator: แอนเซลถือเนยไว้ให้คุณ ฝ่ามือเขาพันด้วยผ้าเช็ดจาน คุณผูกให้เอง และเขาไม่ยอมให้ใครเปลี่ยน # player fe_shy # FadeToBG cafe_floor # with player elias ansel # ansel fe_happy
}
Elias: ไม่ # fe_neutral # player fe_neutral # FadeToBG moment_butter
Narrator: คุณรอ ตอนนี้คุณรู้แล้วว่ากับเขาต้องรอนานแค่ไหน ขนมปังสองก้อนกับชาครึ่งถ้วย # player fe_happy
Elias: ถ้ามีใครอยู่ตรงนั้นกับแปรงทาสี เขาก็ต้องเห็นตะเกียง เขาต้องรู้ว่าเราอยู่บ้าน # fe_shy # player fe_neutral
Elias: ผมไปเคาะประตูมาแล้ว ทีนี้ก็ตาเขา # fe_happy # player fe_happy
-> emptied

=== emptied ===
CMD FadeToBG cafe_floor_table
-> five

=== five ===
CMD PlayMusic lantern_mystery
Narrator: พอคนอื่นกลับไป ก็เหลือห้าคนล้อมบานประตูเตาอบ มันวางอยู่บนถังสองใบ และเป็นโต๊ะตัวเดียวในเมือง
Narrator: มีเอเลียส ที่พ่อเป็นต้นเรือ มีมิรา ที่พ่อกระซิบไม่เป็น # elias fe_neutral # mira fe_happy # FadeToBG moment_iron_sheet
Narrator: มีคอร์วิน ที่พ่อไม่เคยเปิดจดหมาย กับแอนเซล ที่พ่อรีบ แล้วก็คุณ # alone # corvin fe_shy # ansel fe_reads # player fe_neutral
Ansel: ผมต้องส่งรายงานครับ ผมเขียนไปเก้ารอบแล้ว ทุกรอบมีพ่อผมอยู่ในนั้น # fe_neutral # player fe_sad
Narrator: เขาวางกระดาษแผ่นหนึ่งลงบนเหล็ก ทุกคนรู้จักมัน [i]“ข้าพเจ้า เฮสเตอร์ เพลล์ คนเฝ้าประภาคาร ได้เผลอหลับไป”[/i] # ansel holds page # mira fe_reads # ansel fe_reads # player fe_reads # FadeToBG moment_confession
CMD ShowItem paper_two
Mira: เผาเลย! เตาเราก็มี! # fe_angry # ansel fe_surprised # FadeToBG moment_iron_sheet # player fe_neutral
Ansel: ถ้าเผา ก็จะไม่มีกระดาษเลยครับ เหลือแต่ที่คนเขาพูดกัน แล้วคนเขาพูดกันว่าท่านหลับ # fe_neutral # holds page
Elias: งั้นก็ต้องมีอีกแผ่น # fe_angry # without mira
Narrator: ไม่มีกระดาษ มันไหม้ไปหมดแล้ว สุดท้ายแอนเซลก็พลิกแผ่นนั้นกลับ ด้านหลังมันว่างมายี่สิบปี # ansel fe_reads # player fe_reads # FadeToBG moment_blank
Ansel: แผ่นที่หนึ่ง “เรือผุ” แผ่นที่สอง “คนเฝ้าประภาคารหลับ” # fe_neutral # holds page
Player: แผ่นที่สาม # fe_angry
Narrator: เขายื่นดินสอให้คุณ บนนั้นมีชื่อ “นอร์เทิร์นมิวชวล” สีทอง มันชื้นเหงื่อจากมือเขา # aside # FadeToBG iron_pencil
Corvin_apron: ก่อนคุณจะเริ่ม ใส่ชื่อพ่อผมลงไปได้นะครับ ชื่อนั้นอยู่สบายมานานมากแล้ว # fe_happy # player fe_surprised # ansel fe_surprised # FadeToBG moment_iron_sheet
Ansel: ชื่อพ่อผมด้วยครับ # fe_neutral # holds page # player fe_shy # corvin fe_neutral
Mira: แต่เขาเล่นเปียโนให้พวกเรานะ! ตั้งสิบสี่ปี! เรื่องสิบเอ็ดนาทีนั่นไม่ต้องมีใครรู้ก็ได้! # fe_angry # without corvin # ansel fe_reads # player fe_neutral
Ansel: ผมรู้ครับ # fe_sad # mira fe_sad
Tilda: ใส่ฉันลงไปด้วย “ทิลดาเป็นคนขอให้เซ็น” ฉันรอมานานพอแล้ว # fe_angry # alone # FadeToBG moment_radish
Narrator: แกยืนอยู่ตรงประตู แน่นอน แกกำลังกินหัวไชเท้า # tilda fe_neutral
Narrator: คุณมองหน้าว่าง พอล้างชื่อหนึ่งให้สะอาด ก็มีอีกสามชื่อนอนอยู่ข้างใต้ ทุกคนเคยมีลูก และลูกๆ กำลังมองคุณอยู่ # player fe_reads # FadeToBG moment_blank # ansel fe_neutral
* [FREE c10_all เขียนให้หมด ทุกชื่อ]
    ~ paper = "all"
    Narrator: คุณเขียนอย่างที่โจนาห์จะเขียน ตามลำดับที่มันเกิด นอต แผ่นพื้น คอนเสิร์ต ตะเกียง กาน้ำ “ไลแลกตอนสามทุ่ม” # FadeToBG moment_iron_sheet
    Narrator: มันลามไปถึงขอบกระดาษทั้งสองข้าง พออ่านออกเสียง ในนั้นไม่มีใครเป็นคนดี และไม่มีใครเลวอย่างเดียว ฟังเหมือนคนที่คุณเคยเจอ # player fe_reads
    Ansel: คุณเขียนด้วยว่าท่านหอบ # fe_shy # player fe_neutral
    Player: ก็เขาหอบ คุณเล่าให้ฉันฟังเอง # fe_neutral
* [FREE c10_hers เขียนบรรทัดเดียว ว่าตะเกียงติดอยู่]
    ~ paper = "hers"
    Narrator: คุณเขียนว่า [i]“ในคืนวันที่เก้าพฤศจิกายน ตะเกียงติดอยู่”[/i] แล้ววางดินสอลง # player fe_reads # FadeToBG moment_iron_sheet
    Mira: แค่นั้นเหรอ # fe_surprised # without tilda # ansel fe_surprised
    Player: มีแค่เรื่องนั้นที่ไม่จริง ที่เหลือไม่ใช่ธุระของมิวชวล # fe_angry
    Narrator: คอร์วินมองออกไปที่ใบเรือ แอนเซลอ่านบรรทัดนั้นหลายรอบ ดูเหมือนเขากำลังหาพ่อในนั้น แล้วเขาก็เจอตรงที่พ่อไม่อยู่ # ansel holds page # ansel fe_reads
    Ansel: ขอบคุณครับ ผมจะรู้เอง แค่นั้นก็มีคนรู้พอแล้ว # fe_shy # holds page # player fe_neutral
* [FREE c10_log ไม่เขียนให้บริษัท เขียนลงสมุดบันทึก]
    ~ paper = "log"
    Player: เขาไม่เคยจ่ายสักเพนนี แล้วทำไมเขาต้องได้มันไปด้วยล่ะ # fe_angry # FadeToBG moment_iron_sheet
    { ending:
    - "lamp":
        Narrator: คุณไปเอาสมุดบันทึกมาจากประภาคาร ในนั้นมีหน้าของยาย ล้อมรอบด้วยชื่อสี่ร้อยชื่อของคนทั้งเมือง
    - "shared":
        Narrator: คุณไปเอาสมุดบันทึกมาจากประภาคาร ระหว่างวันที่แปดกับวันที่สิบมีแค่ตอกระดาษ ตัวหน้ากระดาษอยู่ในขวดแยม ผูกโบ # FadeToBG moment_log
    - else:
        Narrator: คุณไปเอาสมุดบันทึกมาจากประภาคาร แล้วหยิบหน้าของยายออกจากรองเท้าบู๊ต มันเข้ากับตอเดิมเหมือนมือเข้าถุงมือ # FadeToBG moment_log
    }
    Narrator: คุณแปะกระดาษแผ่นที่สามต่อจากวันที่แปด ด้วยแป้งกับน้ำ # player fe_shy
    Narrator: ตอนนี้คำโกหกอยู่ด้านหนึ่ง อีกด้านเป็นลายมือคุณ และเป็นทุกอย่าง จะอ่านด้านหนึ่ง ก็ต้องยกมันขึ้นส่องเทียบกับอีกด้าน
    Tilda: ที่ของมันอยู่ตรงนั้นแหละ ใครอยากรู้ก็ปีนบันไดขึ้นมา # fe_neutral # FadeToBG moment_radish
- Narrator: แล้วพวกคุณก็เซ็น ห้าชื่อ เรียงกันลงมา ของทิลดาเป็นชื่อที่หก ชื่อแกเล็กที่สุด และกดทะลุกระดาษ # player fe_reads # ansel fe_shy # FadeToBG iron_signed
Narrator: “ต้องมีพยานครับ” แอนเซลว่า เลยมีคนไปตามนายตั๋ว เขาเขียนชื่อ เฮสเตอร์ เพลล์ พาดไว้ข้างบน ตัวใหญ่จนเลยไปบนโต๊ะด้วย # without tilda mira # with purser ansel # purser fe_shy # FadeToBG iron_witness # player fe_happy
-> cushion

=== cushion ===
{ sat_with_tilda:
    Narrator: ตอนขาออก ทิลดายัดอะไรบางอย่างใส่อ้อมแขนคุณ มันคือเบาะรองนั่ง ไม่ค่อยกลมนัก และดูออกว่าแกสบถไปทุกฝีเข็ม # without mira ansel purser # player fe_surprised # FadeToBG cafe_floor_table # with player tilda
    Tilda: เอาไว้รองขั้นบันได แกนั่งตากฝนเป็นเพื่อนฉันตรงนั้น ไม่พูดสักคำ ไตจะพังเอา # fe_angry # player fe_shy
    Narrator: แกทำไว้สองใบ # player fe_happy
}
-> stone

=== stone ===
CMD FadeToBG cape_road_mason
CMD PlayMusic harbor_theme
Narrator: วันเสาร์ฟ้าใส มีแดดดวงเล็กๆ เย็นๆ ที่แผ่นหินริมถนนขึ้นแหลม ชายแก่คนหนึ่งคุกเข่าอยู่บนเบาะ เขาเอามาเอง
Narrator: “ผมวัดถูกนะ จะบอกให้” ช่างสลักว่า “ตอนนั้นน่ะ เขาบอกว่าสี่ชื่อ ผมคิดว่า เราเสียคนที่ห้าไปด้วยนี่ ผมเลยเว้นที่ไว้ให้แก” # aside
Player: ยี่สิบปีเลยเหรอคะ แล้วลุงไม่พูดอะไรเลยเหรอ # fe_surprised
Narrator: “ผมบอกว่าผมวัดผิด” เขาเป่าฝุ่นออกจากอักษรตัวแรก “ช่างสลักหินกว่าจะพูดประโยคนั้นได้ มันยากนะ” # aside
{ paper:
- "hers":
    Narrator: คุณบอกเขาไปแค่บรรทัดเดียว มันพอดีทุกตัวอักษร “ตะเกียงติดอยู่” # player fe_shy # aside # FadeToBG cape_road_lamp
- "log":
    Narrator: มันพอดีทุกตัวอักษร “เฮสเตอร์ เพลล์ ผู้เฝ้า” ไม่มีอะไรมากกว่านั้น ใครอยากรู้ว่าแกเฝ้าอะไรไว้ ก็ต้องถาม # player fe_shy # aside # FadeToBG cape_road_named
- else:
    Narrator: มันพอดีทุกตัวอักษร “เฮสเตอร์ เพลล์ ผู้เฝ้า” ข้างใต้เขาสลักอะไรไว้ตัวเล็กมาก ต้องก้มลงดู มันเขียนว่า “และ H. M. นักเปียโน” # player fe_shy # aside # FadeToBG cape_road_pianist
}
Narrator: ผู้คนเดินขึ้นมาตามถนน วันนี้ไม่มีใครเข้าทางประตูหลัง ทุกคนหนีบกะหล่ำปลีมาหนึ่งหัว และเห็นว่าคนอื่นก็หนีบมาเหมือนกัน # aside
Narrator: มันน่าอายอยู่พอสมควร แล้วก็มีคนเริ่มหัวเราะ พอเที่ยงก็กลายเป็นซุป # player fe_happy # with player
Narrator: ในกระเป๋าเอเลียสมีกุหลาบดอกหนึ่ง ดอกที่ยี่สิบสอง เขามองแผ่นหิน แล้วมองแอนเซล ที่ยืนห่างออกไปหน่อยกับหมวกของเขา # with elias ansel_hat # player fe_neutral # ansel fe_reads
Elias: เขาฝังอยู่ที่ไหน พ่อคุณ # fe_neutral # holds rose
Ansel_hat: หลังโรงแก๊สครับ หลุมเรียบๆ แม่คิดว่าท่านเจออะไรมาเยอะพอแล้ว # fe_shy # elias fe_reads # player fe_sad
Narrator: เอเลียสยื่นกุหลาบให้เขา ยื่นเหมือนคนส่งสิ่วให้กัน เอาด้ามไปก่อน # elias holds nothing # ansel fe_surprised # FadeToBG moment_given # elias fe_reads
CMD ShowItem wooden_rose
Elias: ดอกนี้ลายไม้ดี # fe_neutral # with player ansel_hat # ansel fe_shy # player fe_happy
Narrator: แอนเซลถอดหมวกออกเพื่อจะได้มีที่วางมัน แล้วเขาก็ถือมันไปอย่างนั้นตลอดทางลงเมือง ด้วยสองมือ # ansel fe_reads # FadeToBG moment_in_hat
Jonah: ขอโทษครับ ผมเอาอะไรมาด้วย มันสั้นนิดเดียว # fe_shy # without ansel # player fe_surprised # FadeToBG moment_forecast
{ heard_gran:
    Narrator: มันคือเครื่องเล่นเทป บนรถเข็นล้อเดียว ม้วนนี้คุณรู้จัก “ลมตะวันตก กำลังสี่ ตอนเย็นฟ้าก็เปิด ถ้าใจเย็นพอ” # player fe_shy # elias fe_neutral
    Narrator: แต่คราวนี้มีคนสี่ร้อยคนฟังอยู่ พร้อมกะหล่ำปลี “ไปรษณีย์มาหรือยัง” ยายถาม
    Narrator: นายตั๋วถอดหมวก “กำลังมาแล้ว เฮสเตอร์” เขาว่า # without elias # with purser # purser fe_sad
- else:
    Narrator: มันคือเครื่องเล่นเทป บนรถเข็นล้อเดียว เขามองคุณ บนฝากล่องมีชื่อคุณ “ตอนนี้แหละค่ะ” คุณว่า # player fe_neutral
    Narrator: “ประภาคารซอลต์เมียร์” ยายคุณพูด “ลมตะวันตก กำลังสี่ ตอนเย็นฟ้าก็เปิด ถ้าใจเย็นพอ” ข้างหลังมีเสียงกาน้ำ เสียงที่คุณจำได้ทุกที่ # player fe_shy
}
Narrator: แล้วฟ้าก็เปิดจริงๆ มองเห็นไปไกลหลายไมล์ ไม่มีใครอยู่ตรงนั้น # player fe_sad
-> noon

=== noon ===
CMD FadeToBG {paper == "hers":cape_road_soup_lamp|cape_road_soup}
-> ladle

=== ladle ===
Narrator: ซุปตั้งอยู่บนไฟของช่างสลัก ในกะละมังซักผ้า ซุปกะหล่ำปลี
Narrator: คุณยายฟรอสต์ส่งทัพพีให้คุณ “ต้องมีใครสักคน” แกว่า “ยายถือไม้เท้าอยู่สองมือ” # with player frost_scarf # player fe_surprised # player holds spoon
* [FREE c10_stir คนซุป]
    ~ soup = 1
    Narrator: คุณคนซุปไป คิดอะไรไปมากมาย สักพักก็มีกลิ่น ข้างหลังคุณ คนสี่ร้อยคนเริ่มคุยกันเรื่องอากาศ # frost fe_happy # player fe_reads
* [FREE c10_stand ปล่อยมันไว้]
    ~ soup = 2
    Narrator: คุณยืนถือทัพพีอยู่ตรงนั้น และไม่ทำอะไรเลย มันยากกว่าที่คิด “นั่นแหละ” คุณยายฟรอสต์ว่า “คนส่วนใหญ่ทำไม่ได้” # player fe_shy # frost fe_happy
- -> last_night

=== last_night ===
CMD FadeToBG cottage_floor
CMD PlayMusic cottage_clock
Narrator: พรุ่งนี้เรือมา กัปตันได้ถ่านหินมาแล้ว ได้จดหมายมาด้วย กับอะไรใหญ่ๆ บนดาดฟ้า พอโจนาห์ถามว่าอะไร เขาก็เอาแต่หัวเราะ # FadeToBG moment_savings # mira fe_happy
Narrator: มีจดหมายจากร้านให้เช่าด้วย เขาขอเปียโนคืน หรือไม่ก็สี่สิบปอนด์ # player fe_surprised
Ansel: ผมจ่ายไปแล้วครับ ผมมีเงินเก็บอยู่ เก็บไว้ให้น้องสาว # fe_shy # player fe_sad
Mira: คุณซื้อ[i]เปียโน[/i]ให้ฉันเหรอ # fe_surprised
Ansel: ต้องแบ่งกับอีกสามคนนะครับ # fe_happy # mira fe_surprised # player fe_happy
Elias: แล้วจะเอามันไปตั้งไหน # fe_neutral # without mira
Narrator: ทุกคนคิด โรงเรือไม่มีประตู ร้านขนมไม่มีหน้าต่าง ส่วนหลังคาบ้านไลล์ก็ปล่อยให้พระจันทร์รั่วเข้ามา # mira fe_reads # ansel fe_reads # elias fe_reads
Narrator: แล้วทีละคน ทุกคนก็เงยหน้ามองขึ้นไป # player fe_surprised # ansel fe_surprised # elias fe_surprised # FadeToBG moment_upward
Elias: ไม่ # fe_angry # player fe_happy # ansel fe_happy
Tilda: ร้อยสิบสองขั้น # fe_neutral # without ansel # elias fe_angry # FadeToBG moment_savings
Elias: มันวน มันเป็นบันได[i]วน[/i]นะ! # fe_angry # player fe_happy
Corvin_apron: ผมเชื่อว่าแถวนี้มีสุภาพบุรุษท่านหนึ่งรับแบกครับ # fe_happy # without tilda # elias fe_angry # player fe_happy
* [FREE c10_supper ไว้ก่อน กินข้าวเย็นกัน]
    -> supper
* [PRICE_TIER 3 ID c10_piano “ไปตามมาให้หมดทุกคน”]
    ~ piano_up = 1
    ~ elias += 1
    ~ ansel += 1
    -> up

=== supper ===
CMD PlayMusic lilacs_at_nine
Narrator: ก็เลยกินข้าวเย็นกัน มื้อสุดท้าย กับซุป บนพื้น ทุกคนมีเบาะคนละใบ และทุกคนยกให้ทิลดา # elias fe_reads
Narrator: แกนั่งอยู่บนเบาะเจ็ดใบเหมือนเจ้าหญิง และโมโหมาก # aside # FadeToBG moment_cushions
{ continental == 0:
    Narrator: แอนเซลฮัมเพลงระหว่างล้างจาน เพลงช้าที่พ่อเคยฮัมตอนโกนหนวด มันไต่ขึ้นไป แล้วก็หยุด # without tilda # FadeToBG moment_sings # ansel fe_neutral # corvin fe_happy
    Corvin_apron: คุณรู้ใช่ไหมครับว่ามันมีต่อ # fe_happy # without elias # ansel fe_surprised # player fe_surprised
    Ansel: ไม่รู้ครับ ท่านโกนถึงคางพอดีทุกที # fe_shy # without elias tilda # corvin fe_surprised
    Corvin_apron: คุณแม่ผมเคยเต้นรำกับเพลงนี้ ที่คอนติเนนทัลเขาเล่นปิดท้าย แปลว่าเขาอยากให้เราไปนอนได้แล้วครับ # fe_shy # ansel fe_surprised # player fe_surprised
    CMD PlayMusic lilacs_answered
    Narrator: แล้วคอร์วินก็ร้องมันให้จานซุปฟัง ด้วยเสียงบางๆ ที่ถูกต้องทุกตัว มันเดินลงมาแปดโน้ต แล้วมันก็ถึงบ้าน # player fe_shy # corvin fe_neutral # ansel fe_neutral
    Narrator: แอนเซลปล่อยน้ำก๊อกไหล เขาไม่ได้ปิดมันอยู่นาน # ansel fe_shy # aside # FadeToBG cottage_tap
    Ansel: ทุกเช้าเลยครับ ท่านกำลังบอกเราว่า เลิกงานแล้ว # fe_shy # player fe_sad # FadeToBG moment_sings
- else:
    Narrator: แอนเซลฮัมเพลงระหว่างล้างจาน เพลงช้านั้น ตอนนี้เขาฮัมจนจบทุกที มิราร้องประสาน ดังไปนิดหนึ่ง # without tilda elias # ansel fe_happy # mira fe_happy # player fe_happy # with player ansel mira # FadeToBG cottage_floor
}
Narrator: พอสามทุ่มห้าสิบทุกคนก็เงียบไปเอง โดยไม่มีใครบอก คุณตั้งกาน้ำ ยาว ยาว สั้น นั่นไง # without mira corvin # player fe_surprised # ansel fe_surprised # with elias # elias fe_surprised # FadeToBG moment_savings
Elias: ตรงเวลา # fe_shy # player fe_happy # ansel fe_neutral
Narrator: เขาพูดกับหน้าต่าง เบามาก แล้วก็ถามว่ายังมีซุปอีกไหม # elias fe_shy
-> sunday_best

=== up ===
CMD FadeToBG hill_unlit
Narrator: พวกเขามาพร้อมเชือก มาพร้อมไม้กระดาน เนย และคำแนะนำ นายตั๋วเอาเครื่องวัดดาวมาด้วย # with player # player fe_surprised
Narrator: “มันไม่เข้าหรอก” คนขายเนื้อว่า “เข้าน่ะเข้า” ครูใหญ่ว่า “แต่จะไม่ได้ออกมาอีก” เป็นอันตกลง
Elias: เอาละ ถอดขา ถอดฝา แอนเซล คุณนำหน้า คอยนับ ที่เหลือทำตามที่ผมบอก แล้วห้ามใครเล่นตลก! # fe_angry # player fe_surprised
CMD PlayMusic kettles
Narrator: คุณไม่เคยได้ยินเขาตะโกน เสียงเขาเหมาะกับมันมาก คงเก็บสะสมไว้นาน # player fe_shy
CMD FadeToBG moment_pushed
Narrator: ข้างล่างแปดคน ข้างบนหกคน เปียโนตั้งอยู่ตรงกลาง เหมือนคนเมาที่มีเพื่อนหิ้วปีกกลับบ้าน ทุกขั้นมันจะพูดอะไรออกมาคำหนึ่ง
Ansel: สิบสี่! # fe_neutral # with player # player fe_surprised
Narrator: พอถึงขั้นสามสิบ บาทหลวงก็ตกลงไป ไม่ชัดว่าตกลงไปในอะไร แกตะโกนขึ้นมาว่าไม่ต้องรอ # player fe_happy
Ansel: ห้าสิบแปด! ห้าสิบเก้า! # fe_surprised
Narrator: ทุกคนหยุด คนสิบเก้าคนกับเปียโนหนึ่งหลังค้างอยู่ในประภาคาร และกำลังคิดถึงเรื่องเดียวกัน # player fe_surprised # ansel fe_surprised # FadeToBG tower_piano
Elias: เดี๋ยว # fe_neutral
Narrator: เขาเบียดตัวลอดใต้แป้นคีย์ไป คุกเข่าลง ดึงค้อนจากเข็มขัด กับตะปูสี่ตัว ปัง ปัง เขายืนบนมัน เขากระโดด # elias fe_reads
Elias: มันก็แค่ตะปูสี่ตัวมาตลอด # fe_shy # player fe_happy # ansel fe_happy # FadeToBG tower_stairs # with player ansel
Tilda: มันหลวมมาตั้งแต่สมัยสงคราม! ฉัน[i]ชอบ[/i]ให้มันหลวม! แล้วทีนี้ฉันจะรู้ได้ยังไงว่าใครขึ้นมา! # fe_angry # without ansel # player fe_surprised # elias fe_surprised
Player: เขาก็ต้องทักกันค่ะป้า # fe_happy
CMD FadeToBG lantern_piano_dark
CMD PlayMusic lilacs_answered
Narrator: พอถึงขั้นที่ร้อยสิบสอง คุณไม่รู้สึกถึงแขนแล้ว แต่มันตั้งอยู่ข้างตะเกียง บนขาไม้วอลนัต และมีที่เหลือพอสำหรับม้านั่งพอดี # aside
Narrator: ทุกคนมองแอนเซล เขาส่ายหน้า มือเขายังพองจากไม้พาย # ansel fe_shy # with player ansel
Ansel: คุณอาร์เดนควรเป็นคนเริ่มครับ # fe_shy # FadeToBG moment_notes
Elias: ผมไม่เล่น ผมแบก # fe_neutral
Ansel: แค่สามโน้ตเองครับ ผมจะชี้ให้ว่าตัวไหน # fe_happy # player fe_happy # elias fe_surprised
Narrator: เอเลียสเช็ดนิ้วกับกางเกง วางมันลงบนคีย์เหมือนวางบนคมมีด ยาว เขาเล่น ยาว # elias fe_reads
Narrator: คุณมองนาฬิกา สามทุ่มห้าสิบ ไม่มีใครวางแผนไว้เลย # player fe_surprised
Narrator: สั้น เอเลียส อาร์เดน เล่น แล้วข้างนอก บนน้ำดำ แสงนั้นก็ตอบกลับมา ราวกับรอให้มีคนถามอยู่แล้ว # ansel fe_surprised # elias fe_surprised # FadeToBG piano_signal
{ continental:
    Narrator: แล้วแอนเซลก็ยอมนั่งลง เขาเล่นเพลงช้าด้วยสองนิ้ว มันเดินลงมาครบแปดโน้ต และไม่มีใครอยากไปนอน # ansel fe_happy # player fe_shy # FadeToBG moment_notes # elias fe_happy
- else:
    Narrator: แล้วแอนเซลก็ยอมนั่งลง ใช้สองนิ้วเล่นเพลงที่พ่อเคยฮัม เขาไม่รู้ตอนจบ แต่จากบันไดมีคนฮัมมันอยู่ # player fe_surprised # ansel fe_surprised # FadeToBG moment_notes
    Narrator: คุณนายไลล์ผู้เฒ่านั่นเอง พวกเขาแบกท่านขึ้นมาในเข่งปลา “ที่คอนติเนนทัลเขาเล่นปิดท้าย” ท่านว่า “แปลว่าไปนอนได้แล้ว” ไม่มีใครไปนอน # elias fe_surprised # ansel fe_shy # player fe_happy
}
-> sunday_best

=== sunday_best ===
CMD FadeToBG cottage_floor_day
CMD PlayMusic cottage_clock
Narrator: วันอาทิตย์ แดดเข้ามาในครัวของคุณ แล้วมองดูว่าคุณใส่อะไรอยู่ เรือจะมาถึงก่อนเที่ยง # with player # player fe_reads
CMD OpenCloset memorial of1_ferry last_outfit
-> on_the_way

=== on_the_way ===
{ soup:
    CMD FadeToBG {paper == "hers":cape_road_day_lamp|cape_road_day}
    Narrator: เช้านี้ทุกคนเดินลงไปตามถนน บางคนหนีบกะหล่ำปลีมาอีกแล้ว เผื่อไว้ # with player # player fe_happy
    { soup == 1:
        Narrator: “ซุปเมื่อวานเป็นซุปที่ดี” คนขายเนื้อว่าตอนเดินผ่าน “พวกเราไม่ค่อยอยากพูดถึง” # player fe_surprised
    - else:
        Narrator: เมียคนขายเนื้อมาขอสูตรซุป คุณบอกว่าคุณไม่ได้ทำอะไรเลย เธอจดไว้ # player fe_happy
    }
    { hat == 1:
        Narrator: เด็กหญิงตัวเล็กสวมหมวกของคอร์วิน มันคลุมลงมาถึงคาง “แค่ยืม” เธอว่ามาจากข้างใน “จนกว่าหนูจะโตพอดี” # player fe_happy # FadeToBG moment_lent
    }
    { hat == 2:
        Narrator: หมวกของเด็กหญิงตัวเล็กอยู่ที่สุสาน บนกองกะหล่ำปลี “คุณยายต้องออกไปตากฝนตลอดเลย” เธอว่า “หนูแค่ให้ยืม” # aside
    }
    { sheep == 1:
        Narrator: มีแกะเดินอยู่ข้างๆ คุณตั้งใจว่าจะไปจากที่นี่วันจันทร์ ตอนนี้วันจันทร์มาดูเรือเป็นเพื่อนคุณ # player fe_reads
    }
    { sheep == 2:
        Narrator: แกะตัวหนึ่งเดินเชิดคางนำหน้าทุกคน ใครๆ ก็เว้นที่ให้ ไม่มีใครไปเบียดดัชเชสหรอก # player fe_happy
    }
}
-> plank

=== plank ===
{ seat == 2:
    Narrator: ที่ประตูรั้ว ชายแก่สองคนนั่งอยู่บนแผ่นไม้ที่เต็มไปด้วยชื่อ “ไม้แผ่นนี้ดี” คนหนึ่งว่า “มันเคยเป็นม้านั่งที่ดี” อีกคนว่า # aside # FadeToBG quay_waving
}
-> sunday

=== sunday ===
CMD FadeToBG quay_waving
CMD PlayMusic harbor_theme
Narrator: วันอาทิตย์ คนทั้งเมืองอยู่บนท่าเรือ และคราวนี้ทุกคนโบกมือ
CMD FadeToBG moment_downhill
{ pedals == 2:
    Narrator: มิราขี่จักรยานแดงลงเขามา ยกเท้าพ้นบันไดถีบทั้งสองข้าง กดกระดิ่งรัว คนกระโดดหลบ เธอรอสิ่งนี้มาตั้งแต่เจ็ดขวบ
- else:
    Narrator: มิราขี่จักรยานแดงที่มีบันไดถีบข้างเดียวลงเขามา มันไปครึ่งรอบแล้วก็พัก เธอว่ามันเป็นการเดินทางที่มีเวลาคิดดี
}
CMD FadeToBG quay_waving
Narrator: เรือข้ามฟากมีถ่านหิน มีจดหมาย และบนดาดฟ้า ใต้ผ้าใบ กองสูงถึงสะพานเดินเรือ มีอะไรบางอย่างที่มีขาเยอะมาก # aside
Ansel: ผมโทรศัพท์ไปครั้งหนึ่งครับ หวังว่าคงไม่มีใครว่า เขากำลังจะทิ้งมันกันพอดี # fe_shy # with player # player fe_surprised
CMD FadeToBG quay_plush
Narrator: ผ้าใบเปิดออก มันคือเก้าอี้ สี่ร้อยสิบสองตัว สีขาวกับทอง บุกำมะหยี่แดง ทุกพนักมีตัว C ม้วนหางอ่อนช้อย # FadeToBG quay_plush # aside
Mira: ตัว C นี่อะไร # fe_surprised # with player ansel # player fe_surprised # FadeToBG quay_chairs
Ansel: คอนติเนนทัลกำลังปิดห้องเต้นรำครับ # fe_neutral
Narrator: กว่าจะรู้กันทั่วก็พักหนึ่ง คุณเห็นมันเดินจากหน้าหนึ่งไปอีกหน้า ไปตามท่าเรือ นี่คือสิ่งที่เขามองอยู่สัปดาห์ละสี่คืน พนักพวกนี้ # ansel fe_shy # mira fe_surprised # player fe_sad
Narrator: คุณยายฟรอสต์นั่งลงเป็นคนแรก ตรงนั้นเลย ริมขอบท่า ไม้เท้าพาดเข่า เหมือนราชินีมาชมการแข่งเรือ # without mira # with frost # FadeToBG moment_regatta
Frost: เอาละ เขาคงดีใจ ถ้าได้เห็นว่าใครนั่งอยู่ # fe_happy # player fe_shy # ansel fe_happy
Narrator: อีกหนึ่งชั่วโมงเรือจะออก นายตั๋วเดินตรวจบัญชีไปทั่ว เขาหยุดตรงหน้าแอนเซล แล้วกระแอม # without frost mira # with purser ansel # purser holds list # ansel fe_neutral # FadeToBG quay_chairs
Purser: คุณไม่มีตั๋วขากลับครับ # fe_neutral # holds list # player fe_sad
Ansel: ครับ ผมทิ้งไปตั้งแต่ตอนมา ผมเมาเรือ ผมคิดว่าคงไม่ได้ใช้มันแล้ว # fe_shy
Narrator: นายตั๋วพลิกกระดาษไปมา เลียปลายดินสอ # purser fe_reads
Purser: ผมมีอยู่ใบหนึ่งที่ยังไม่ได้ใช้ ออกไว้ในชื่อเปียโน # fe_shy # holds ticket # ansel fe_surprised # player fe_happy # FadeToBG moment_ticket
Ansel: ผมต้องไปลาออก แล้วก็มีต้นไม้ แล้วก็ต้องมีใครสักคนไปบอกแม่ผม ว่าเสื้อพวกนั้นรีดไปเพื่ออะไร # fe_neutral # player fe_sad
Narrator: ก็เลยเหลือหนึ่งชั่วโมง จู่ๆ ทุกคนก็มีธุระกับเก้าอี้กันมากมาย ที่อีกฟากของท่าเรือ และทำกันอย่างสังเกตเห็นได้ชัดมาก # player fe_shy # FadeToBG quay_chairs # aside
Elias: ผมมีของจะให้ อยู่ที่โรงเรือ ไม่นานหรอก # fe_shy # without purser # player fe_surprised # FadeToBG quay_chairs # with player elias ansel
Ansel: ผมอยากถามว่า คุณจะเดินไปส่งผมถึงสะพานเรือได้ไหมครับ สี่สิบก้าว # fe_shy # player fe_surprised
Narrator: และสูงขึ้นไปบนแหลม มีตะเกียงดวงหนึ่งที่วันนี้ยังไม่มีใครปัดฝุ่น # FadeToBG lighthouse_day # aside
* { elias >= 3 } [FREE c10_elias ไปกับเอเลียส]
    ~ chosen = "elias"
    -> with_elias
* { ansel >= 2 } [FREE c10_ansel ไปกับแอนเซล]
    ~ chosen = "ansel"
    -> with_ansel
* [FREE c10_light ขึ้นไปหาตะเกียง]
    ~ chosen = "light"
    -> with_light

=== with_elias ===
CMD FadeToBG boathouse_covered
CMD PlayMusic boathouse_plane
Narrator: ยังไม่มีประตูเหมือนเดิม บนโต๊ะช่างมีอะไรอยู่ใต้ผ้าใบ เขายืนบังมัน แล้วไปยืนข้างมัน แล้วกลับมายืนบังมันอีก # with player elias # elias fe_shy
Elias: ผมเริ่มเมื่อวันศุกร์ มีไม้เหลืออยู่หน่อย พวกเขาเผากันหมดทุกอย่าง แต่อันนั้นไม่มีใครแตะ # fe_neutral # player fe_happy
CMD FadeToBG moment_unveiled
Narrator: เขาดึงผ้าออก
Narrator: มันคือเก้าอี้ เรียบๆ ทำจากไม้ซีดาร์กับไม้โอ๊กนิดหน่อย ที่วางแขนสูงพอดีกับแขนคุณ คุณไม่ถามว่าเขาวัดไปตอนไหน
CMD FadeToBG moment_cedar
Player: มีเก้าอี้สี่ร้อยตัวตั้งอยู่บนท่าเรือนะ # fe_happy # with elias # elias fe_shy # FadeToBG moment_cedar
Elias: รู้ แต่ผมทากาวไปแล้ว # fe_neutral # player fe_surprised
Narrator: คุณเดินวนรอบมัน ลูบนิ้วไปตามรอยต่อ หาตรงที่ขาดอะไรไปสักอย่าง มันต้องมีอะไรขาดไปเสมอ # aside # FadeToBG boathouse_chair
Player: บันไดถีบอีกข้างอยู่ไหน # fe_happy # FadeToBG moment_cedar # elias fe_neutral
Elias: ไม่มี # fe_shy # player fe_surprised
Elias: มันเสร็จแล้ว # fe_neutral # player fe_surprised
Narrator: เขาหน้าซีด คุณนึกถึงจักรยานสีแดงที่แขวนอยู่บนขื่อยี่สิบปี เพื่อที่เขาจะไม่ต้องเอามันไปให้ใคร # elias fe_surprised # player fe_shy
Player: คุณทำอะไรเสร็จแล้ว # fe_shy
Elias: ไม่ชอบเลย แย่มาก ทาเคลือบชั้นสุดท้ายเสร็จก็ยืนเฉยๆ อยู่อย่างนั้น แล้วก็ต้องเอาไปให้ใครสักคน # fe_angry # player fe_happy
Narrator: คุณนั่งลงบนมัน มันไม่ลั่นเลยสักนิด มันหันหน้าออกไปทางที่เคยมีประตู ไปทางอ่าว และแสงไฟบนแหลม # FadeToBG moment_seated
{ teeth == 0:
    Narrator: คุณล้วงกระเป๋า มันยังอยู่ คุณวางหมากดำลงบนที่วางแขน “คุณบอกว่าจะกลับมาเอา” คุณว่า # FadeToBG moment_kept
    Elias: ก็มาแล้วนี่ไง # fe_happy # player fe_shy # FadeToBG moment_seated
}
CMD FadeToBG moment_chair
Narrator: เขาคุกเข่าลงตรวจขาหลังข้างซ้าย ขาหลังข้างซ้ายไม่ได้เป็นอะไร คุณเลยประคองหน้าเขาด้วยสองมือ มันเต็มไปด้วยขี้เลื่อย
Narrator: เป็นจูบที่ยาว และละเอียดถี่ถ้วน ตรงไหนสักแห่งกลางจูบนั้น เรือเปิดหวูด
CMD FadeToBG moment_cedar
Elias: ผมทำอีกตัวก็ได้นะ จะได้มีสอง # fe_happy # player fe_shy
Player: แล้วจะทำเสร็จไหม # fe_happy
Elias: ค่อยๆ ทำไป ไม่รีบ # fe_shy
-> one_ear

=== with_ansel ===
CMD PlayMusic warm_evening
Narrator: สี่สิบก้าว เขาเดินช้าๆ มือหนึ่งหิ้วกระเป๋าเดินทาง อีกมือถือกุหลาบไม้ เลยไม่มีมือไหนว่างให้คุณ # ansel holds rose # ansel fe_shy # FadeToBG quay_chairs # with player ansel # player fe_happy
Narrator: พอก้าวที่ยี่สิบเขาก็หยุด แล้ววางกระเป๋าลง # FadeToBG moment_forty
Ansel: ผมจะไปสามสัปดาห์ครับ อาจจะสี่ ผมทำรายการเรื่องที่อยากพูดไว้แล้ว แบ่งเป็นช่องด้วย # fe_neutral # holds rose # player fe_happy # FadeToBG moment_forty
Player: มีช่องสำหรับหูไหมคะ # fe_happy # ansel holds rose
Ansel: มีช่องสำหรับหูคุณครับ # fe_shy # holds rose # player fe_shy
Narrator: เขาหารายการ เขาค้นทุกกระเป๋า มันอยู่ในเสื้อทักซิโด และเสื้อทักซิโดแขวนอยู่บนตะขอในครัวของคุณ # ansel fe_surprised
Player: คุณลืมเสื้อของพ่อไว้นะ # fe_surprised
Ansel: ครับ ผมคิดว่าแบบนี้ปลอดภัยกว่า ลืมเสื้อไว้ก็ต้องกลับมาเอา # fe_shy # holds rose # player fe_happy
Narrator: นายตั๋วเริ่มนับผู้โดยสารแล้ว มีหนึ่งคน เขานับช้ามาก # FadeToBG quay_chairs # with purser # purser holds list # purser fe_reads
Player: งั้นพูดโดยไม่ต้องมีรายการสิคะ # fe_neutral # without purser # FadeToBG moment_forty
Narrator: คุณเห็นเขากลัวอยู่ เขาประสานมือ แล้วก็คลายออก กลางฝ่ามือทั้งสองข้างมีหนังด้านใหม่เอี่ยม เขาดูจะภูมิใจกับมัน # ansel fe_reads # ansel holds nothing
Ansel: ผมเว้นที่ไว้บนม้านั่งเปียโนมาตลอด ผมนึกว่ามันเป็นความเคยชิน ผมอยากให้ที่ตรงนั้นเป็นของคุณครับ # fe_shy # player fe_shy
CMD FadeToBG moment_gangway
Narrator: คุณจูบเขาบนสะพานเรือ เอเลียส อาร์เดน เป็นคนจับมันไว้ เขาจับไว้ตรงแน่วเลย และเขามองท้องฟ้า
CMD FadeToBG moment_forty
Purser: เรือจะออกแล้วครับ ผมไม่อยากเร่ง แต่น้ำมันไม่รอ # fe_neutral # holds list # with player ansel # player fe_shy # ansel fe_happy
Ansel: สามทุ่มห้าสิบผมจะโทรมานะครับ ถ้าไม่ดึกไปสำหรับคุณ # fe_happy # player fe_shy
Player: ฉันยังไม่นอนหรอกค่ะ ฉันเป็นคนเฝ้าประภาคาร # fe_happy
Narrator: เขาขึ้นเรือไป ยืนอยู่ท้ายเรือกับกุหลาบดอกนั้น มองกลับมาที่คุณ คุณไม่คิดว่าเขาจะกะพริบตาเลยจนถึงแผ่นดินใหญ่ # FadeToBG quay_chairs # aside
-> one_ear

=== with_light ===
CMD FadeToBG lighthouse_ferry
CMD PlayMusic warm_evening
Player: ฉันอยากไปนะ กับทั้งสองคนเลย แต่ฉันต้องไปดูตะเกียง # fe_shy # with elias ansel # elias fe_neutral # ansel fe_shy
Narrator: ทั้งคู่พยักหน้า เป็นคำตอบที่พวกเขาเข้าใจ คุณได้ยินเอเลียสข้างหลัง กำลังถามแอนเซลว่าให้ช่วยหิ้วกระเป๋าไหม # elias fe_happy # ansel fe_neutral
Narrator: คุณอยู่เมืองนี้มาสิบวัน คุณโกหกให้มัน เผาเครื่องเรือนให้มัน แต่ยังไม่เคยมีเวลาเป็นของตัวเองสักชั่วโมง # without elias ansel # player fe_neutral
Narrator: บนบันไดหน้าประภาคารมีรอยบุ๋มสองรอย คุณนั่งลงในรอยของคุณ # player fe_neutral
Narrator: จากตรงนี้คุณเห็นเรือออกไป มีผู้ชายยืนอยู่ท้ายเรือกับอะไรเล็กๆ สีซีด อีกคนปล่อยมือจากสะพานเรือ แล้วยกมือขึ้น # aside
Tilda: แกจะเอาคนไหนก็ได้นะ # fe_happy # player fe_surprised # FadeToBG moment_noon
Player: ตอนนี้ก็ยังได้อยู่ค่ะ พวกเขาไม่บูดหรอก # fe_happy
Narrator: แกทำเสียงขึ้นจมูก แล้วนั่งลงข้างคุณ แกมีส้มลูกหนึ่ง ปอกออกมาเป็นเส้นเดียวไม่ขาด แล้วแบ่งซีกที่ใหญ่กว่าให้คุณ # tilda holds orange # tilda fe_reads
Tilda: ยายแกก็เหมือนกัน มีคนมาขอแต่งงานสามคน มันบอกเขาว่า “ไว้สว่างแล้วค่อยมาใหม่” # fe_neutral # holds orange
Player: แล้วเขามาไหมคะ # fe_happy
Tilda: นี่มันประภาคารนะ นังหนู มันสว่างตลอดเวลา # fe_happy # holds orange # player fe_happy
Narrator: ส้มเย็นและหวานจัด ไม่มีใครพูดอะไร คนส่วนใหญ่ทำไม่ได้
-> one_ear

=== one_ear ===
{ rabbit:
    { piano_up:
        CMD FadeToBG lantern_piano_dark
    - else:
        CMD FadeToBG lantern_dark
    }
    Narrator: ก่อนฟ้ามืด คุณอุ้มใครบางคนขึ้นบันไดมาในเสื้อโค้ต ตัวสีเทา มีหูข้างเดียว คุณวางเขาลงข้างกระจก # with player # player holds rabbit # player fe_reads
    Narrator: คุณเคยเอาเขาออกมาดูไฟครั้งหนึ่ง กว่าจะได้ดูก็ยี่สิบปี เขาไม่เคยกะพริบตา
    Player: คราวนี้ดูนะ # fe_shy # holds rabbit
}
-> night

=== night ===
CMD FadeToBG {piano_up:moment_windows|moment_windows}
CMD PlayMusic lantern_room
Narrator: ตอนพลบค่ำคุณบิดสวิตช์ ข้างล่าง หน้าต่างซอลต์เมียร์กลายเป็นสีทองทีละบาน และในทุกบานมีพนักเก้าอี้ตั้งอยู่ กับตัว C ม้วนหาง # player fe_happy # aside # FadeToBG moment_windows
Narrator: โทรศัพท์ดัง “วิทยุท่าเรือครับ” โจนาห์ว่า “ผมต้องลงคุณไว้ในแผนที่เดินเรือ มันเป็นแบบฟอร์ม ‘ประภาคารซอลต์เมียร์ ไฟนิ่ง ติดอยู่ ชื่อผู้เฝ้า’” # player holds receiver # player fe_surprised # FadeToBG moment_keeper
Player: เขาจะเอาชื่อไปทำอะไรคะ # fe_neutral # holds receiver
Narrator: “เผื่อไว้ครับ” โจนาห์ว่า # player fe_happy
Player: {player_name} เพลล์ค่ะ # fe_happy # holds receiver
Narrator: คุณได้ยินเสียงดินสอ เขาเขียนมันตัวใหญ่ทีเดียว
{ stays:
    { kissed:
        Narrator: คุณเคยบอกเขาไว้บนนี้ ว่าไม่ตกลงเรื่องเรือ ตอนนั้นคุณยังไม่รู้ว่าจะต้องตกลงเรื่องอื่นอีกกี่เรื่อง # player fe_shy
    - else:
        Narrator: คุณเคยบอกใครคนหนึ่งไว้บนนี้ ว่าอยากอยู่เฝ้าไฟมากกว่า ตอนนั้นคุณยังไม่รู้ว่ามันหนักเท่าไร # player fe_shy # FadeToBG lantern_room_town # aside
    }
- else:
    Narrator: คุณตั้งใจจะกลับให้ทันวันจันทร์ ในกระเป๋าเงินยังมีโน้ตลายมือดินสออยู่ “ค่าเรือกลับ ถ้าจำเป็นจริงๆ” # player fe_shy
}
Narrator: มันดังอีก เป็นเสียงวันอาทิตย์ และคราวนี้เป็นวันอาทิตย์จริงๆ ด้วย “แม่แค่โทรมาถามเรื่องอากาศ” แม่ว่า # FadeToBG moment_keeper # player fe_happy
Player: ฟ้าโปร่งจ้ะแม่ แบบที่สี่ # fe_happy # holds receiver
Narrator: “แม่ไม่ได้จะไปนะ” แม่ว่า # player fe_sad # player holds receiver
Player: จ้ะ # fe_neutral # holds receiver
Narrator: “แม่แค่ถามว่า ถ้าจะไป เขาใส่อะไรกัน” # player fe_happy
Narrator: คุณบอกแม่ คุณเล่าเรื่องซุปถั่วให้ฟัง พอแม่วางสาย คุณยังถือหูโทรศัพท์ไว้อีกพัก มันอุ่นตรงด้านที่เคยแนบหู # player fe_shy
{ chosen:
- "elias":
    Narrator: มีคนขึ้นบันไดมาพร้อมซุป ผิวปากเพลงที่มีไลแลกอยู่ในนั้น เขายืนอยู่หลังเก้าอี้ของคุณ มันเป็นตัวเดียวในเมืองที่ไม่มีตัว C # elias fe_happy # player fe_shy # player holds nothing # FadeToBG moment_upwards
- "ansel":
    Narrator: มันดังเป็นครั้งที่สาม สามทุ่มสี่สิบเก้า “ผมรู้ว่าผมโทรมาเร็วไป” เสียงหนึ่งว่า “ผมอยากฟังมันพร้อมคุณครับ” ข้างหลังเขามีเสียงรดน้ำต้นไม้ # player fe_happy
    Narrator: เอเลียสยกซุปขึ้นมา เขามองหน้าคุณ ถอดหมวกให้โทรศัพท์ แล้วก็กล่าวสวัสดีกับมัน # with elias # elias fe_happy # FadeToBG moment_radio
- else:
    Narrator: มีคนขึ้นบันไดมา เอเลียสนั่นเอง กับซุป เพราะเป็นทางผ่าน ข้างหลังเขาคือทิลดา เพราะมีซุป คุณขยับที่ให้ # with elias tilda # elias fe_happy # player fe_happy # player holds nothing # FadeToBG moment_radio
}
Narrator: เอเลียสวางชามลงบนพื้นข้างตะเกียง คุณนับ มันเกินมาหนึ่งใบ # player holds nothing # player fe_reads # elias fe_sad # FadeToBG moment_third
Narrator: ไม่มีใครพูดถึงมัน # player fe_sad
CMD PanToBG {piano_up:piano_signal|sea_signal}
Narrator: สามทุ่มห้าสิบ
Narrator: ยาว
Narrator: ยาว
Narrator: แล้วหลังจากนั้นครู่หนึ่ง ราวกับเขาต้องกลืนน้ำลายก่อน สั้น
{ piano_up:
    Narrator: เอเลียสยื่นนิ้วออกไปโดยไม่มอง แล้วเล่นมันตอบ ยาวสอง สั้นหนึ่ง จากตรงนี้เปียโนเห็นวิวดีมาก # with elias # elias fe_shy
}
Elias: นั่นไงเขา # fe_happy # instant_emotion # player fe_shy
Narrator: คุณวางสมุดบันทึกลงบนตัก คุณเหลาดินสอไว้แล้ว คนเฝ้าประภาคารต้องลงชื่อรับคืนของตัวเอง ไม่งั้นก็เท่ากับไม่เคยมีคืนนั้น # alone # FadeToBG moment_bowls
Narrator: [i]“17 พฤศจิกายน จุดไฟตอนพลบค่ำ ลมตะวันตก กำลังสี่ เก้าอี้”[/i]
Narrator: คุณคิดอยู่ครู่หนึ่ง ลำแสงวนไป เหนือหลังคา เหนือแผ่นหิน ออกไปจนถึงตรงที่มันเลิกเป็นของคุณ # player fe_neutral
Narrator: [i]“ทุกคนอยู่บ้านแล้ว ขาดคนเดียว”[/i] คุณเขียน [i]“ตั้งกาน้ำไว้แล้ว”[/i] # player fe_happy # aside # FadeToBG lantern_entry
-> END

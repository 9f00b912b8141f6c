// Mooring Lights, chapter 5: Four Hundred Liars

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
Narrator: ตีห้าครึ่ง คุณย่องผ่านครัวของตัวเอง มือหิ้วรองเท้าบู๊ต # with player
Narrator: แอนเซล มูน หลับอยู่บนม้ายาว นอนหงาย มือประสานกัน เขาตากถุงเท้าไว้เรียงตามขนาด # aside
Narrator: ลมแรงจนกาน้ำแกว่ง บนตะขอข้างประตูมีของให้เลือกหลายอย่าง ที่อาจช่วยให้คุณไม่เปียก
CMD OpenCloset gale of5_oilskin gale_outfit
{ gale_outfit == "of5_oilskin":
    Narrator: เสื้อกันฝนลั่นเอี๊ยดเหมือนเรือ คุณกลั้นหายใจ เขาพลิกตัว แล้วละเมอว่า “พลิกหน้า” # with player # player fe_surprised
- else:
    Narrator: มันกันฝนไม่ได้หรอก แต่คุณจะดูเหมือนคนที่มีแผนอื่นในวันนี้ # with player # player fe_shy
}
Narrator: คุณเกือบพ้นประตูแล้ว ตอนที่อะไรบางอย่างใต้เท้าดัง “กร้วม” มันคือก้ามปู ที่ให้มาด้วยความหวังดี # player fe_surprised # aside # FadeToBG cottage_crunch
Ansel: อรุณสวัสดิ์ครับ มีอะไรให้ผมช่วยไหมครับ # fe_neutral # FadeToBG cottage_gale # with player # player fe_surprised
Player: ไม่มีค่ะ! ฉันไปเดินเล่น! # fe_shy
Narrator: กระเบื้องหลังคาแผ่นหนึ่งปลิวผ่านหน้าต่าง # player fe_happy # aside # FadeToBG cottage_tile
Ansel: อ๋อ ครับ # fe_neutral # FadeToBG cottage_gale # with player
-> council

=== council ===
CMD FadeToBG cafe_council
CMD PlayMusic cafe_oven
Narrator: บานเกล็ดปิดหมด มีเทียนเล่มเดียว คนซอลต์เมียร์ทุกคนที่เก็บความลับได้มานั่งอยู่ในร้านของมิรา ทุกคนที่เก็บไม่ได้ก็มาด้วย
Corvin: ขอบคุณทุกท่านที่มาครับ วันนี้เราจะพูดกันเรื่องการโกหก # fe_neutral # FadeToBG moment_liars
Narrator: เขายืนอยู่บนลังแป้ง เขานอนน้อยกว่าคุณเสียอีก และมันเข้ากับเขา
Corvin: คุณมูนจะถามว่าอะไรทำให้คอนสแตนซ์จม ถ้าเขารู้ว่าเรือผุ เงินที่ได้มาก็คือเงินฉ้อโกง เขาจะเรียกคืน ครบยี่สิบปี # fe_angry # player fe_sad
Mira: ฉันคิดเลขดูแล้ว ฉันต้องคืนเตาอบให้เขา แล้วก็ต้องคืนอีกเก้าเตา # fe_sad # player fe_surprised
{ ending:
- "lamp":
    Jonah: มีสมุดบันทึกครับ อยู่บนประภาคาร ในนั้นเขียนว่าเกิดอะไรขึ้น แล้วพวกเราก็ลงชื่อกันหมด # fe_shy # mira fe_sad
    Corvin: สี่ร้อยลายเซ็น พร้อม[i]ที่อยู่[/i] # fe_angry # jonah fe_shy
    Tilda: มันอยู่ใต้ที่นอนฉัน ให้มันลองมาเอาดู # fe_angry
- "shared":
    Jonah: อย่างน้อยหน้านั้นก็ไม่มีแล้วครับ เราเผาไปแล้ว # fe_neutral
    Narrator: บนเคาน์เตอร์มีขวดแยมใบหนึ่ง ในนั้นมีขี้เถ้าหยิบมือเดียว คุณยายฟรอสต์ผูกโบไว้ให้ แกดันมันไปซ่อนหลังโถน้ำตาล # aside # FadeToBG cafe_ash
- else:
    Jonah: ยังมีหน้านั้นอยู่นะครับ หน้านั้นอยู่ไหน # fe_surprised
    Player: ในรองเท้าบู๊ตฉันค่ะ # fe_shy
    Narrator: คนสี่ร้อยคนมองรองเท้าบู๊ตของคุณ คุณอยากเปลี่ยนไปยืนบนขาอีกข้าง # player fe_shy # mira fe_reads # jonah fe_reads # aside # FadeToBG cafe_boot
}
Corvin: คนส่วนใหญ่โกหกมากเกินไปครับ คำโกหกที่ดีต้องสั้น น่าเบื่อ และเกือบจริง ต้องเป็นเรื่องที่ไม่มีใครเสียเวลาแต่งขึ้นมา # fe_neutral # FadeToBG moment_liars
Corvin: คุณมิรา วันที่เก้าพฤศจิกายนเกิดอะไรขึ้นครับ # fe_angry
Mira: ไม่มีอะไรเลย! # fe_happy
Narrator: แล้วเธอก็สะอึก # mira fe_surprised
Corvin: คุณโจนาห์ # fe_neutral
Jonah: ผมพูดเบาๆ ก็ได้นะครับ # fe_shy
Corvin: คุณเอเลียส # fe_neutral
Narrator: เอเลียสมองเขา เทียนสั้นลงไปนิดหนึ่ง # FadeToBG cafe_council # with corvin elias
Corvin: ดีมากครับ ทำแบบนั้นแหละ # fe_happy
Frost_scarf: ยายแปดสิบเอ็ดแล้ว ยายจะถามเขาว่าเขาเป็นใคร ถามไปเรื่อยๆ # fe_happy # alone
Corvin: ส่วนคนอื่นทั้งหมด ประโยคเดียวครับ “คืนนั้นเป็นคืนที่เลวร้าย พวกเราไม่ค่อยอยากพูดถึง” # fe_neutral
Player: แต่นั่นมันเรื่องจริงนี่คะ # fe_shy # frost fe_sad
Corvin: ครับ คุณถึงจะพูดมันออกมาได้ # fe_neutral
Narrator: พวกเขาพูดตาม เบาๆ พร้อมกันทั้งห้อง ฟังเหมือนคนสวดในโบสถ์ แล้วใกล้ๆ นั่นเอง ก็มีคนเคาะบานเกล็ด # player fe_surprised # corvin fe_surprised # frost fe_surprised
Ansel: อรุณสวัสดิ์ครับ ขอโทษครับ ผมเห็นไฟ ตรงนี้เข้าคิวซื้อขนมปังหรือเปล่าครับ # fe_neutral # alone # FadeToBG lane_early
Narrator: มิราเป่าเทียนดับ # alone # with player mira # player fe_surprised # mira fe_surprised # FadeToBG cafe_blown
Mira: ร้านปิดแล้ว! เอิ๊ก! # fe_surprised
-> coal

=== coal ===
CMD FadeToBG harbor_yard
CMD PlayMusic night_water
Narrator: พวกเขาออกทางหลังร้านทีละคน ถือขนมปังคนละก้อนไว้บังหน้า คอร์วินรั้งคุณไว้ที่ลาน ใต้รางน้ำ # FadeToBG moment_gutter
Corvin: ผมมีข่าวร้ายอีกเรื่อง คิดว่าควรทยอยแจ้งครับ # fe_neutral
Player: ยังมีอีกเหรอคะ # fe_angry
Corvin: ถ่านหินอยู่บนเรือเที่ยววันนี้ ที่มีเหลือพอให้เครื่องยนต์ถึงคืนวันศุกร์ ถ้าไม่มีใครใช้ฟุ่มเฟือย # fe_neutral # player fe_surprised
Narrator: โรงเครื่องอยู่หลังท่าเรือ เป็นของบริษัท มันทำไฟให้ทั้งซอลต์เมียร์ คุณไม่เคยนึกถึงมัน คนเราไม่นึกกัน # aside # FadeToBG engine_house
Player: แล้วตะเกียงล่ะคะ # fe_neutral # FadeToBG moment_gutter
Corvin: ตะเกียงกินเท่ากับบ้านสี่สิบหลังครับ ผมยังไม่ได้บอกใคร ทุกคนกำลังปลื้มมันมาก # fe_sad # player fe_sad
Narrator: เหนือหลังคา ลำแสงผ่านมา ที่ลานบ้านถัดไป มีคนหยุดกวาดพื้นรอจนมันผ่านไป # aside # FadeToBG harbor_yard
Player: ซื้อเก็บไว้ให้มากกว่านี้ไม่ได้เหรอคะ ตอนหน้าร้อน # fe_angry # FadeToBG moment_gutter
Corvin: หน้าร้อนผมขายจิตรกรดัตช์ไปหนึ่งคน แล้วซื้อเท่าที่มี ตอนนี้ผมไม่เหลือคนดัตช์แล้วครับ # fe_neutral
Narrator: จดหมายฉบับหนึ่งโผล่จากกระเป๋าเขา หนาปึก แสตมป์ต่างประเทศ มีรอยหัวแม่มือสีฟ้าประทับอยู่ เขาดันมันลงไปให้ลึกขึ้น # player fe_happy # corvin fe_shy # corvin holds envelope # aside # FadeToBG pocket_letter
Player: ใครเขียนมาจากเมืองนอกคะนั่น # fe_happy # FadeToBG moment_gutter
Corvin: ไม่มีใครครับ คนคนหนึ่ง เธอไปวาดเพดานอยู่ # fe_shy
Player: คุณคอร์วิน นั่นเป็นการโกหกที่แย่มากเลยนะคะ # fe_happy
Corvin: เธอก็บอกผมอย่างนั้นทุกฉบับครับ # fe_happy
Narrator: เขาตั้งปกเสื้อขึ้น ตอนลำแสงผ่าน เขาดูเหมือนชายอันตราย พอมืด ก็เหมือนชายที่ชุนถุงมือเอง
Corvin: ระวังคุณมูนไว้นะครับ คนที่อยากได้เงินผมรับมือได้ แต่คนนั้นอยากได้อะไร ผมไม่รู้เลย # fe_neutral # player fe_reads
-> rounds

=== rounds ===
CMD FadeToBG lane_day
CMD PlayMusic harbor_rain
Narrator: ต้องมีคนพาเขาเดินดูว่าบ้านใครอยู่ไหน คุณเป็นคนพาเพราะคุณไม่รู้อะไรเลย ซึ่งยากขึ้นทุกวัน # FadeToBG moment_umbrella
Narrator: เขาเช็ดเท้าหน้าประตูทุกบ้าน ถามไถ่เรื่องหลังคา แล้วก็หยิบดินสอออกมา บอกว่าเมื่อก่อนเคยมีเรือลำหนึ่ง
Narrator: “คืนนั้นเป็นคืนที่เลวร้าย” คนขายเนื้อว่า “พวกเราไม่ค่อยอยากพูดถึง” # ansel fe_reads
Narrator: “คืนนั้นเป็นคืนที่เลวร้าย” เมียคนขายเนื้อว่า “พวกเราไม่ค่อยอยากพูดถึง” # player fe_shy
Narrator: “คืนนั้นเป็นคืนที่เลวร้าย พวกเราไม่ค่อยอยากพูดถึง” ครูใหญ่ว่า ข้างหลังแก เด็ก ป.2 ทั้งห้องขยับปากตาม
Ansel: น่าทึ่งมากครับ นี่คนที่สามสิบเอ็ดแล้ว # fe_surprised # holds notebook
Player: มันคงเป็นคืนที่เลวร้ายจริงๆ ค่ะ # fe_neutral
Ansel: เมื่อกี้ผมแค่ถามคุณคนนั้นว่าไปรษณีย์ไปทางไหน # fe_neutral # holds notebook # player fe_shy
Narrator: เขาไม่โกรธ เขาจดไว้ทุกครั้ง ครบทุกคำ พร้อมเวลา คุณเริ่มกางร่มให้เขาแล้ว # ansel fe_reads # player fe_shy # aside # FadeToBG notebook_sentences
Narrator: บนกำแพงท่าเรือ เด็กหญิงตัวเล็กในหมวกใบใหญ่นั่งอยู่ วันนี้เธอผูกหมวกไว้ด้วยเชือก # aside # FadeToBG moment_secret
Narrator: “หนูห้ามบอกอะไรพี่เลย” เธอบอกเขา # player fe_surprised # ansel holds nothing # aside
Ansel: งั้นก็อย่าบอกนะครับ # fe_neutral # with player
Narrator: “หนูรู้หมดเลยนะ” # player fe_shy # aside
Ansel: คงหนักแย่เลย # fe_shy # with player
Narrator: เธอคิด เธอพยักหน้า เขาควานกระเป๋า เจอดินสอแท่งที่สอง ใหม่เอี่ยม มีชื่อบริษัทสีทอง แล้วก็ยกให้เธอ # aside # FadeToBG moment_pencil # ansel fe_reads
Ansel: เผื่อหนูอยากเขียนมันลงไป แล้วเก็บไว้เอง ผมว่ามันช่วยได้นะครับ # fe_neutral # player fe_shy # with player
{ danced == "ansel":
    Narrator: เมื่อวานคุณพลิกโน้ตให้เขา ตอนนั้นเขาก็ไม่ได้หวังอะไรเหมือนกัน คุณอยากให้เขานิสัยแย่กว่านี้ วันนี้จะได้สั้นลงเยอะ # player fe_sad # FadeToBG moment_umbrella # ansel fe_reads
- else:
    Narrator: คุณอยากให้เขานิสัยแย่กว่านี้ วันนี้จะได้สั้นลงเยอะ # player fe_sad # FadeToBG moment_umbrella # ansel fe_reads
}
Player: คุณทำงานแบบนี้ตลอดเลยเหรอคะ # fe_neutral
Ansel: ผมไม่ค่อยเก่งหรอกครับ เพื่อนร่วมงานเขาดูเอกสารกัน แต่ผมอยากรู้ทุกทีว่ามื้อเย็นวันนั้นเขากินอะไร # fe_shy # player fe_happy
Player: ทำไมล่ะคะ # fe_neutral
Ansel: คนเราจำมื้อเย็นได้ แล้วเขาก็จะจำได้ว่าใครไม่อยู่ # fe_sad # player fe_sad
-> visits

=== visits ===
Narrator: โจนาห์เห็นพวกคุณเดินมา เลยสวมหูฟัง ทุกครั้งที่แอนเซลอ้าปาก โจนาห์จะยกนิ้วขึ้นหนึ่งนิ้ว ราวกับมีเรือเรียกเข้ามา # jonah fe_surprised # FadeToBG moment_finger
Ansel: ขอถามแค่... # fe_neutral
Jonah: สักครู่ครับ # fe_neutral
Narrator: คุณยืนอยู่บนบันไดกระท่อมเขาสิบนาที หูฟังไม่ได้เสียบอยู่ คุณเห็นปลายสาย แอนเซลก็เห็น # player fe_shy # aside # FadeToBG hut_plug
Ansel: ไว้ผมมาใหม่ตอนเงียบกว่านี้นะครับ # fe_neutral # FadeToBG moment_finger
Jonah: ขอบคุณครับ มันไม่เคยเงียบเลย # fe_shy # ansel fe_neutral # player fe_sad
Narrator: บ้านฟรอสต์มีกลิ่นสี นายตั๋วกำลังย้ายเข้า สมบัติของเขามีเปลญวน เครื่องวัดดาว กับดินสอเจ็ดแท่ง # without jonah # player fe_neutral # FadeToBG frost_parlour # aside
Frost_scarf: เธอเป็นใคร # fe_neutral # with player ansel
Ansel: แอนเซล มูน ครับคุณยาย ผมเล่นเปียโนในงานแต่งของคุณยาย # fe_neutral
Frost_scarf: ยายแต่งงานแล้วเหรอ # fe_surprised # ansel fe_surprised # player fe_happy
Narrator: นายตั๋วข้างหลังแกก้มมองบัญชีตัวเอง # with frost_scarf purser # purser holds list # purser fe_reads # alone
Ansel: เมื่อวานครับ คุณยายหัวเราะตลอดเพลงวอลซ์ที่สองเลย ผมไม่ค่อยได้เห็นใครมีความสุขขนาดนั้น # fe_happy
Narrator: แกอ้าปากเตรียมไว้แล้วสำหรับ “เธอเป็นใคร” รอบต่อไป มันเลยอ้าค้าง แล้วแกก็เอื้อมมือขึ้นไปติดกระดุมเม็ดบนสุดให้เขา # frost fe_shy # ansel fe_surprised # FadeToBG moment_button
Narrator: “เดี๋ยวก็ปอดบวมตาย” แกว่า “บาร์เทิล เอาจินให้เด็กนี่กิน แล้วค่อยไล่มันออกไป”
-> lee_side

=== lee_side ===
CMD PlayMusic hush
-> grave

=== grave ===
CMD FadeToBG churchyard
Narrator: ตอนเที่ยง เขาถามว่าจะขอไปเยี่ยมยายของคุณได้ไหม # with player ansel # player fe_surprised
Narrator: สุสานอยู่ฝั่งอับลมของแหลม หลังกำแพง ในนี้ลมเป็นแค่เสียง คุณยังไม่เคยมา คุณมีเหตุผลของคุณ # player fe_reads
Player: หลุมนั้นค่ะ ยังไม่มีป้ายหิน # fe_sad # FadeToBG moment_cabbage
Narrator: แต่มีกะหล่ำปลี มีน้ำผึ้งหนึ่งขวด ไข่ครึ่งโหล ไหมพรมเขียวหนึ่งก้อน กับหมากฮอสหนึ่งตัว สีขาว # player fe_surprised # aside # FadeToBG churchyard_gifts
Ansel: คนเขาเอามาวางตั้งแต่วันฝังเหรอครับ # fe_neutral # FadeToBG moment_cabbage
Player: เปล่าค่ะ ไข่นี่ของวันนี้ # fe_surprised
Narrator: พวกเขามากันทุกคน คุณคิด ทีละคน ทางประตูหลัง และแต่ละคนก็เชื่อว่ากะหล่ำปลีนั่นเป็นของคนอื่น # player fe_shy
Ansel: ท่านขอให้ผมเอาอะไรมานั่งด้วย ในจดหมายน่ะครับ ผมนึกว่าหมายถึงในบ้าน # fe_shy # player fe_neutral
Narrator: เขาเปิดกระเป๋าเดินทางที่หิ้วมาทั่วเมือง ข้างในมีเก้าอี้พับตัวเล็ก ใหม่เอี่ยม ป้ายราคายังติดอยู่ # FadeToBG moment_case
Narrator: เขากางมันบนหญ้า ใช้มือกดดูว่ามั่นคงไหม แล้วมองคุณ และรอ # FadeToBG moment_stool # player fe_shy
* [FREE c5_sit นั่งลง]
    Narrator: คุณเลยได้นั่งกับยาย คุณใช้เวลาพักหนึ่งกว่าจะรู้ว่าควรเอามือไปวางไว้ตรงไหน # FadeToBG moment_visit # player fe_reads
    Player: ตอนงานศพหนูเป็นอีสุกอีใสอยู่... ไม่ใช่ หนูไม่ได้ป่วย แค่ไม่มีใครบอก ไม่รู้หนูโกหกยายทำไม # fe_sad
    Ansel: ผมบอกพ่อว่าผมได้เลื่อนตำแหน่งครับ # fe_shy
    Narrator: เขายืนอยู่ข้างหลัง ไม่ให้เกะกะ และถือหมวกบังไว้ไม่ให้ฝนหยดลงคอคุณ
* [FREE c5_you “คุณนั่งสิ ยายขอคุณนี่”]
    Player: คุณนั่งสิคะ ยายขอคุณนี่นา # fe_neutral
    Narrator: เขานั่งลง เข่าชิดกัน “สวัสดีครับคุณเพลล์” เขาว่า “ผมหาที่นี่ไม่ยากเลย ขอบคุณครับ ผ้าเช็ดตัวนั่นคุณช่างคิดมาก” # ansel fe_shy # player fe_shy # FadeToBG moment_calls
    Narrator: เขาเล่าเรื่องข้ามเรือให้ยายฟัง เขาเล่าถึงหัวหอมตอนที่คุณจำเป็นต้องเดินไปดูกำแพง # player fe_sad
- Narrator: ตอนจะกลับเขาพับเก้าอี้ เดินไปได้ถึงประตูรั้ว แล้วก็ย้อนกลับไปกางมันออก ทิ้งไว้ตรงนั้น # player fe_surprised # FadeToBG churchyard_stool # aside
Ansel: เผื่อมีใครอยากนั่งครับ # fe_neutral # player fe_shy # with player
-> pockets

=== pockets ===
Narrator: แล้วก็เป็นคุณเองที่เดินย้อนกลับไป คุณมามือเปล่า ตรงนั้นมีกะหล่ำปลีหัวหนึ่งที่ไม่ค่อยเห็นด้วย # without ansel # player fe_reads
Narrator: ในเสื้อโค้ตมีปลายขนมปังของเมื่อเช้า กับก้ามปูส่วนที่ยังเหลือ
* [FREE c5_bread ให้ขนมปังกับยาย]
    ~ gift = 1
    Narrator: คุณวางมันไว้ระหว่างน้ำผึ้งกับไข่ ดูเหมือนยายแค่ลุกไปหยิบเนย # player fe_shy # aside # FadeToBG churchyard_bread
* [FREE c5_claw ให้ก้ามปูกับยาย]
    ~ gift = 2
    Narrator: คุณวางมันข้างหมากฮอสสีขาว หันปลายเข้าหามัน ตอนนี้ดูเหมือนถึงตาปูเดิน # player fe_happy # aside # FadeToBG churchyard_claw
- -> into_town

=== into_town ===
CMD PlayMusic harbor_rain
-> alarm

=== alarm ===
CMD FadeToBG harbor_gust
Narrator: พอกลับเข้าเมือง ลมกระโชกหนึ่งก็เอาร่มไป คุณสองคนยืนมองมันลอยข้ามหลังคา แล้วออกทะเลไป # with player ansel # player fe_surprised # ansel fe_surprised
Elias: {player_name}! # fe_surprised # player fe_surprised # alone # FadeToBG moment_runs
Narrator: เขาวิ่ง คุณไม่เคยเห็นเอเลียสวิ่ง เขาวิ่งเหมือนคนกำลังแบกไม้กระดานยาวๆ
Elias: ทะเลเข้าโรงเรือ เอาประตูไปแล้ว ผมต้องการมือ # fe_angry # instant_emotion # player fe_surprised # ansel fe_surprised
Ansel: ผมมีสองข้างครับ # fe_happy # FadeToBG moment_both_hands
Elias: ไม่ใช่มือคุณ # fe_angry # player fe_surprised # ansel fe_sad
Narrator: มันหลุดออกไปก่อนที่เขาจะทันได้มองมัน แอนเซลเอามือกลับเข้ากระเป๋า # player fe_sad # FadeToBG harbor_rain # with player elias ansel # elias fe_shy # ansel fe_reads
* [FREE c5_tea ให้หลานบ้านฮัดดัดไปช่วย แล้วพาแอนเซลหลบฝน]
    ~ ansel += 1
    -> tea
* [PRICE_TIER 1 ID c5_quay วิ่งไปกับเอเลียส]
    ~ elias += 2
    ~ saved_boat = 1
    -> quay

=== tea ===
Player: พวกฮัดดัดอยู่ที่อวน! มีตั้งหกคน! ฉันพาเขาเข้าข้างในก่อน! # fe_angry
Narrator: เอเลียสพยักหน้า เขาวิ่งไปแล้ว เขาไม่หันกลับมามอง แล้วตรงหัวมุม เขาก็หัน # player fe_sad # ansel fe_sad # FadeToBG harbor_rain # with player ansel # without elias
CMD FadeToBG moment_pot
CMD PlayMusic cafe_oven
Narrator: สุดท้ายมิราก็เปิดร้าน เธอวางกาน้ำชาตรงหน้าแอนเซล วางจานหนึ่ง แล้วก็อีกจาน ปากเม้มสนิท # with player mira ansel # mira fe_neutral # ansel fe_neutral
Ansel: เยอะเกินไปแล้วครับ ขอบคุณครับ มีอะไรอยากเล่าให้ผมฟังไหมครับ เกี่ยวกับ... # fe_neutral
Mira: เอิ๊ก # fe_surprised # player fe_surprised
Ansel: เข้าใจแล้วครับ ไม่เป็นไรเลย ลองน้ำส้มสายชูสักช้อนหรือยังครับ # fe_shy
Narrator: เธอลองน้ำส้มสายชูหนึ่งช้อน มันได้ผล เขาทำเรื่องเลวร้ายที่สุดเท่าที่จะทำได้แล้ว ตอนนี้เธอซาบซึ้งใจ # mira fe_neutral # FadeToBG moment_vinegar
Mira: พ่อฉันก็ทำแบบนี้ เวลาสะอึก ใช้น้ำส้มสายชู # fe_shy # player fe_sad # ansel fe_sad # FadeToBG moment_family
Narrator: เขายกดินสอขึ้นแล้ว คุณเห็นเขามองมัน แล้วมองเธอ เขาวางมันลงข้างช้อน ขนานกันพอดี # FadeToBG moment_parallel
Ansel: แบบหมักจากมอลต์หรือเปล่าครับ # fe_neutral # FadeToBG moment_family
Mira: พ่อบอกว่าต้องมอลต์เท่านั้น แบบหมักจากไวน์ สะอึกมันจะกลายเป็นฝรั่งเศสเฉยๆ # fe_happy # player fe_happy # ansel fe_happy
Narrator: พวกเขาคุยกันเรื่องน้ำส้มสายชูอยู่สิบห้านาที ไม่มีใครจดอะไร ข้างนอก ทะเลโถมใส่กำแพงเหมือนคนเมาโถมใส่ประตูบ้าน
Narrator: บ่ายสาม หลานคนหนึ่งโผล่หัวเข้ามา โรงเรือยังอยู่ เปียโนอยู่บนขื่อ เอเลียสหัวแตก แล้วก็ไม่ยอมนั่ง # aside # FadeToBG boathouse_hoisted
Player: เขาเป็นอะไรมากไหม # fe_sad # FadeToBG cafe_gale # with player mira ansel # mira fe_surprised # ansel fe_surprised
Narrator: “เขาก็ถามแบบนี้” หลานคนนั้นว่า “ถามถึงพี่” # player fe_shy # mira fe_happy # ansel fe_neutral
-> dusk

=== quay ===
CMD FadeToBG quay_gale
CMD PlayMusic lantern_mystery
Narrator: มองไม่เห็นว่าท่าเรือสุดตรงไหน มีอะไรขาวๆ ลุกขึ้นยืน มองคุณ แล้วล้มลงมา จากนั้นมันก็อยู่รอบเข่าคุณ # aside # player fe_surprised
Elias: เชือก! พันตัวเองก่อน! แล้วค่อยเสา! # fe_angry # player fe_surprised # FadeToBG moment_post
{ gale_outfit == "of5_oilskin":
    Narrator: เสื้อกันฝนของยายรับลูกแรกแทนคุณ คุณคิดว่า อ้อ ยายซื้อมันมาเพื่อการนี้ # aside # FadeToBG quay_gale
- else:
    Narrator: คุณเปียกทันที ถึงเนื้อ และเปียกเสียจนหมดจด จนมันไม่สำคัญอีกแล้ว # aside # FadeToBG quay_gale
}
Narrator: ประตูหายไปแล้ว ในความมืดของโรงเรือมีอะไรเคาะไม้อยู่ เคาะอย่างใจเย็นเหมือนแขก มันคือเรือเขียวที่ลอยหลุดจากแท่น # aside
Narrator: เขาลุยเข้าไปจนน้ำถึงอก คุณเอนหลังรั้งเชือก แล้วนับแบบที่เขาเคยสอน ไม่ต้องดัน แค่อย่าให้มันหยุด # without elias # player fe_neutral # FadeToBG moment_wave
Narrator: ชั่วเวลาคลื่นลูกหนึ่ง ไม่มีใครอยู่ตรงนั้น เชือกฮัมอยู่ในมือคุณ เรื่องนี้คุณรู้จัก มันต้องเจ็บเฉพาะตอนทำถูก # player fe_surprised # FadeToBG quay_gale # with player
Player: เอเลียส! # fe_surprised
Narrator: แล้วเขาก็อยู่ตรงนั้น แขนข้างหนึ่งพาดหัวเรือเขียว เลือดเข้าตา และกำลังหัวเราะ # FadeToBG moment_bow
Elias_wet: มันจะไปโดยไม่รอผม! # fe_happy # player fe_happy
CMD FadeToBG moment_beams
CMD PlayMusic boathouse_plane
Narrator: หลังจากนั้นคุณสองคนนั่งอยู่ใต้ขื่อข้างเปียโน ห่อตัวในใบเรือผืนเดียวกัน ทั้งโรงเรือไม่มีอย่างอื่นที่แห้งเลย
Narrator: คุณล้างแผลบนหน้าผากเขาด้วยเหล้าจินงานแต่ง เขานิ่งมาก ตัวมีกลิ่นน้ำมันดินกับงานแต่งงาน # FadeToBG moment_gin
Elias_wet: ผมพูดกับเขาไม่ดี เรื่องมือ # fe_shy # player fe_neutral
Player: ฉันได้ยิน # fe_neutral
Elias_wet: เขาก็แค่ถามเรื่องที่ผมเองก็อยากถาม # fe_reads
Elias_wet: เมื่อคืนมันมาอีก สามทุ่มห้าสิบ เหมือนเดิม ผมบอกไว้ว่าจะคิดอะไรสักอย่าง # fe_neutral # player fe_surprised # FadeToBG moment_beams
Player: แล้วไง # fe_neutral
Narrator: ทะเลไปเจอทั่งตีเหล็กเข้า มันเคาะดังกังวานหนึ่งที แล้วถอยออกไปคิดต่อ
Elias_wet: ถ้าพ่อยังอยู่ พ่อก็กลับบ้านแล้ว เพราะงั้นไม่ใช่พ่อ มันก็แค่ไฟดวงนึง แล้วผมก็ไม่ต้องโกรธใคร # fe_sad # player fe_sad
Narrator: คุณหันหน้าเขาเข้าหาตะเกียง ดูว่าแผลปิดหรือยัง มันปิดแล้ว คุณยังดูต่อไป # player fe_shy # FadeToBG moment_gin
CMD FadeToBG moment_sail
Narrator: เขาเป็นฝ่ายโน้มเข้ามา แค่หน้าผากเขาชนหน้าผากคุณ มีน้ำทะเลไหลลงตรงกลาง แล้วมันก็มากกว่านั้นอีกนิด
CMD FadeToBG moment_beams
Elias_wet: ผมเลือดหยดใส่คุณอยู่ # fe_shy # player fe_shy
Player: หยดใส่ใบเรือต่างหาก ฉันแค่อยู่ข้างใน # fe_happy
-> dusk

=== dusk ===
CMD FadeToBG lighthouse_rain_step
CMD PlayMusic harbor_rain
Narrator: ตอนพลบค่ำ แอนเซลยืนอยู่หน้าประภาคาร มือสองข้างถือหมวก เขารอคุณอยู่ เขาไม่ได้เข้าไปเอง # FadeToBG moment_chestnuts
Narrator: ทิลดานั่งอยู่ตรงบันไดหน้าประตู กับเกาลัดและมีด แกไม่พูดอะไรกับเขามาสี่สิบนาทีแล้ว # tilda fe_reads
Ansel_hat: คุณป้าท่านนี้อดทนกับผมมากเลยครับ # fe_neutral # tilda fe_reads
Tilda: หึ # fe_reads
Ansel_hat: ผมถามว่าท่านรู้จักพ่อผมไหม แต่ท่านอาจจะหูตึงนิดหน่อย # fe_neutral # player fe_happy
Narrator: มีดลื่น ทิลดาเอาหัวแม่มือเข้าปาก แล้วมองเขาข้ามมือ ตั้งแต่ผมจรดรองเท้า เป็นครั้งแรกที่แกมองเขา # tilda fe_surprised # player fe_surprised # FadeToBG moment_thumb
Player: พ่อคุณเหรอคะ พ่อคุณเคยมาซอลต์เมียร์ด้วยเหรอ # fe_neutral # FadeToBG moment_chestnuts
Ansel_hat: ผมขอขึ้นไปดูตะเกียงได้ไหมครับ # fe_neutral
Tilda: มันได้คางมา # fe_shy # ansel fe_surprised # player fe_neutral
Player: ได้จากใครคะ # fe_surprised
Tilda: ไม่มีใคร เดินดีๆ ล่ะ # fe_angry
-> stairs

=== stairs ===
CMD FadeToBG tower_stairs
CMD PlayMusic lantern_mystery
Narrator: ข้างในมืดและเงียบเหมือนอยู่ในขวด คุณเดินนำ ตะเกียงเหวี่ยงเงาคุณไปข้างหน้า วนแล้ววนเล่า # aside
Ansel: ขอถามอะไรตอนเดินขึ้นบันไดได้ไหมครับ คนเขาถือสาน้อยกว่า เพราะไม่ต้องมองหน้าผม # fe_shy # FadeToBG moment_climb
Player: ถามมาสิคะ # fe_neutral # holds lantern
Ansel: คืนนั้นคุณเพลล์เป็นคนเฝ้าไฟ บนเรือมีคนบอกผมว่าท่านหลับ # fe_neutral # player fe_sad
Narrator: สามสิบแปด สามสิบเก้า คุณได้ยินเสียงมือเขาลูบไปตามผนังข้างหลัง # FadeToBG moment_stair_wall
Ansel: คุณอ่านจดหมายของท่าน คุณนอนใต้หลังคาท่าน ผมเพิ่งนอนไปคืนเดียว แล้วก็มีผ้าเช็ดตัวปักตัวย่อของผมรออยู่ # fe_shy
Ansel: คนที่ปักผ้าเช็ดตัวให้คนแปลกหน้า จะหลับในคืนที่เรือเข้าฝั่งได้เหรอครับ # fe_neutral # player fe_reads
Narrator: มีประโยคหนึ่งที่ทุกคนท่องมาเพื่อการนี้ คุณท่องมันใต้แสงเทียน มันเป็นประโยคที่ดี
* [FREE c5_sentence “คืนนั้นเป็นคืนที่เลวร้าย พวกเราไม่ค่อยอยากพูดถึง”]
    Player: คืนนั้นเป็นคืนที่เลวร้าย พวกเราไม่ค่อยอยากพูดถึง # fe_reads # holds lantern
    Narrator: ห้าขั้นเต็มๆ ที่เขาไม่พูดอะไร
    Ansel: วันนี้เพิ่งมีครั้งนี้ครั้งแรกครับ ที่ฟังแล้วเหมือนมันเจ็บ # fe_sad # player fe_shy
* [FREE c5_honest “ไม่ค่ะ ยายไม่ได้หลับ”]
    ~ honest = 1
    ~ ansel += 1
    Player: ไม่ค่ะ ยายไม่ได้หลับ # fe_angry # holds lantern
    Narrator: ในประภาคาร มันดังมาก เสียงขึ้นไปถึงยอด มองไปรอบๆ แล้วก็กลับลงมา # player fe_surprised # ansel fe_surprised
    Ansel: ขอบคุณครับ # fe_shy # player fe_shy
    Player: ไม่จดไว้เหรอคะ # fe_happy # holds lantern
    Ansel: มือผมแตะผนังอยู่ครับ # fe_neutral
- Narrator: ห้าสิบ ห้าสิบเอ็ด คุณควรเตือนเขาได้แล้ว เวลาคิดอะไรอยู่มันลืมง่าย ต้องบอกให้ทัน # aside # FadeToBG tower_stairs
Narrator: ห้าสิบเจ็ด คุณหันกลับมาพร้อมตะเกียง จะชี้ให้ดูว่าตรงไหน เปลวไฟล้มลงในลมโกรก แล้วก็ดับ # player fe_surprised # aside # FadeToBG tower_lantern
Player: เดี๋ยวค่ะ หยุดก่อน ตรงนั้นมัน... # fe_neutral # FadeToBG tower_matches # with player ansel
Narrator: ห้าสิบแปด รองเท้าเขาว่าในความมืด ห้าสิบเก้า # FadeToBG tower_matches
Narrator: เท้าคู่นั้นก้าวข้ามขั้นที่หกสิบ # aside # FadeToBG tower_over
Narrator: คุณทั้งคู่ยืนอยู่บนขั้นที่หกสิบเอ็ด คุณได้ยินเขาหายใจ ใกล้มาก ได้ยินทะเล และไกลลงไป เกาลัดลูกหนึ่งตกกระทบหิน # with player ansel # player fe_surprised # FadeToBG tower_matches
Player: คุณรู้ได้ยังไง # fe_angry
Ansel: ขอโทษครับ ผมควรบอกตั้งแต่เมื่อคืน ผมไม่ได้มาให้บริษัท ที่นั่นเขานึกว่าผมอยู่เทือกเขาแอลป์ # fe_shy # player fe_surprised
CMD FadeToBG moment_match
Narrator: เขาจุดไม้ขีด ในมืออีกข้างมีสมุดบันทึก แต่ไม่ใช่ของเขา มันสีดำ บวมความชื้น และแก่กว่าเสื้อโค้ตของเขามาก
Narrator: หน้าแรกมีวันที่ สิบพฤศจิกายน ปีที่คุณจากไป # player fe_reads # ansel fe_reads
Narrator: [i]“ประภาคารซอลต์เมียร์ 112 ขั้น ขั้นที่ 60 หลวม เธอชงชาให้ผม แล้วเธอก็เซ็น”[/i]
Narrator: [i]“วันนี้ผมทำเรื่องเลวร้ายลงไป และทุกคนขอบคุณผม”[/i]
CMD FadeToBG moment_match
Ansel: นั่นลายมือพ่อผมครับ # fe_sad # instant_emotion # holds diary # player fe_surprised
Narrator: ไม้ขีดไหม้ลงมาจนถึงนิ้วเขา # player fe_sad
-> END

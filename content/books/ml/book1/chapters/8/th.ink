// Mooring Lights, chapter 8: Eleven Minutes

VAR player_name = "นอรา"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR saved_coal = 0
VAR saw_wreck = 0
VAR keepsake = "photograph"
VAR teller = "late"     // who told Elias about the survey: you, ansel, or nobody until he read it (late)
VAR teeth = 0           // she rowed out to the Teeth with Elias
VAR sea_outfit = "of5_oilskin"
VAR gift = 0
VAR home = 0         // how she got the cottage ready for the two men: 1 three plates, 2 dry socks

-> dressed

=== dressed ===
CMD ForceWearOutfit of2_knit
-> thursday

=== thursday ===
CMD FadeToBG cottage_eggs
CMD PlayMusic cottage_clock
Narrator: ไม่มีอะไรปลุกคุณ และนั่นแหละที่ปลุกคุณ ลมหยุดแล้ว # with player # player fe_surprised
Narrator: ในครัว แอนเซลนั่งอยู่บนม้ายาวทั้งเสื้อโค้ต กระเป๋าเดินทางจัดเสร็จแล้ว หมวกวางอยู่ข้างบน กว่าจะมีเรือก็วันอาทิตย์ # with ansel # FadeToBG moment_eggs # ansel fe_reads # player fe_neutral
Player: ได้นอนบ้างไหม # fe_sad
Ansel: ผมลองหาดูว่าสิบเอ็ดนาทีมันนานแค่ไหนครับ ผมต้มไข่ไปฟองหนึ่ง แล้วก็ต้มอีกฟองหนึ่ง # fe_neutral # player fe_sad
Narrator: บนโต๊ะมีไข่เรียงกันสามฟอง ไม่มีฟองไหนถูกแตะเลย # ansel fe_reads # player fe_reads
Ansel: ในเวลาเท่านั้นงัดแผ่นพื้นได้สองแผ่นครับ ผมจับเวลากับพื้นบ้านคุณ ผมใส่คืนแล้ว # fe_reads # player fe_shy
Player: แอนเซล ตอนนั้นคุณเก้าขวบ # fe_shy
Ansel: ผมอ้อนให้พ่อมา ผมบอกว่าถ้าพ่อพลาดท่อนช้า ผมจะไม่เล่นอีกเลย # fe_sad # player fe_sad
Narrator: คุณรินชาให้ เขาขอบคุณ พอคุณวางกาแล้วเขาก็ยังถือถ้วยค้างอยู่ เหมือนรอให้ใครบอกว่ามันมีไว้ทำอะไร # ansel holds cup # FadeToBG moment_poured # ansel fe_reads
Narrator: แล้วทั้งคู่ก็เงยหน้าขึ้น มีคนเดินขึ้นมาตามทาง กำลังผิวปาก เป็นเพลงที่มีไลแลก # player fe_surprised # ansel fe_surprised
Player: วันนี้วันพฤหัส เขามาทำรางน้ำ # fe_neutral # ansel fe_surprised
Ansel: เขาจับมือผม เขาทำขาเปียโนให้ผม # fe_shy # holds cup # player fe_neutral
Narrator: เสียงประตูรั้ว เขายกมันขึ้นนิดหนึ่งเสมอ มันจะได้ไม่ครูดพื้น
CMD TimerStart 12 3
Ansel: เขาต้องรู้ใช่ไหมครับ # fe_sad # holds cup # player fe_reads
* [FREE c8_you ออกไปบอกเขาเอง]
    ~ teller = "you"
    -> path
* [FREE c8_ansel “ใช่ จากปากคุณ ฉันจะอยู่ด้วย”]
    ~ teller = "ansel"
    -> damper
* [FREE c8_late “ไว้หลังข้าวเช้า”]
    ~ teller = "late"
    -> breakfast

=== path ===
CMD FadeToBG lighthouse_day
Narrator: คุณปิดประตูตามหลัง มันเงียบจนได้ยินเสียงแกะเคี้ยวหญ้า # with player # player fe_neutral
Elias: หวัดดี เขาหาลิ้นปล่องเตาเจอหรือยัง # fe_happy # player fe_reads
Player: เดินกับฉันหน่อย แค่ถึงแผ่นหิน # fe_neutral
Narrator: เขาหยุดผิวปาก วางบันไดลง วางไปตามยาวในหญ้า จะได้ไม่มีใครสะดุด # elias fe_surprised # aside # FadeToBG lighthouse_laid
Narrator: คุณบอกเขาตรงแผ่นหิน คุณคิดไว้แล้วว่าจะพูดยังไง สุดท้ายก็พูดไปตามลำดับที่มันเกิด อย่างที่โจนาห์จะทำ # FadeToBG cape_road_still # with player elias # player fe_neutral # elias fe_surprised
Elias: สิบเอ็ด # fe_surprised # player fe_sad
Player: ใช่ # fe_sad
Elias: เรือแบบนั้นต้องใช้ทั้งวัน ต้องงัดแผ่นพื้น งัดแล้วเห็นไม้สนทันที มันสีเหลือง # fe_angry # player fe_reads
Narrator: เขามองกุหลาบ ดอกหนึ่งโดนลมพัดล้ม เขาไม่ได้ตั้งมันขึ้น # elias fe_reads # FadeToBG cape_road_blown
Elias: แล้วเขาก็ไปเล่นเปียโนให้เรา # fe_angry # player fe_sad # FadeToBG cape_road_still # with player
Player: อยู่สิบสี่ปี # fe_neutral
Elias: เรื่องขอบคุณเขาน่ะ ผมทำใกล้เสร็จแล้วนะ เมื่อคืนเพิ่งเก็บงานตรงปลาย # fe_sad # player fe_shy
Narrator: แล้วเขาก็ยกบันได เข้าไปในครัวคุณ เดินผ่านแอนเซล คุกเข่าลงหน้าเตา แล้วสอนเรื่องลิ้นปล่องเตาให้ เปิด ปิด ครึ่งหนึ่ง # FadeToBG moment_damper # ansel fe_shy # player fe_neutral
Elias: แบบนี้ ไม่งั้นควันเข้า # fe_neutral
Ansel: ขอบคุณครับ # fe_shy
Narrator: เขาทำรางน้ำครบทุกเส้น ทำได้ดีมาก แล้วก็กลับบ้านไปโดยไม่มีบันได # FadeToBG lighthouse_laid # aside
-> plane

=== damper ===
Narrator: คุณอยู่ คุณยืนเอาหลังพิงอ่างล้างจาน มันเป็นของอย่างเดียวในห้องที่ขันติดกับผนัง # FadeToBG cottage_eggs # with player ansel
Elias: คุณลืมเปิดลิ้นปล่องเตา ได้กลิ่นตั้งแต่ประตูรั้ว มานี่ ผมสอนให้ # fe_happy # player fe_reads # ansel fe_neutral
Ansel: คุณอาร์เดนครับ ผมต้องอ่านอะไรให้คุณฟัง สามบรรทัดครับ # fe_neutral # holds diary # elias fe_neutral
Narrator: เขายืนอ่าน ไม่ข้ามอะไรเลย เขาอ่านราคาตั๋วเรือด้วย เพราะมันเขียนอยู่ตรงนั้น # elias fe_surprised # ansel fe_reads
Narrator: เอเลียสคุกเข่าอยู่หน้าเตา มือจับลิ้นปล่อง มันเงียบไปนานจนแกะตัวหนึ่งโผล่หน้าเข้ามาดูที่ประตู # FadeToBG moment_damper # elias fe_reads
Elias: คอนเสิร์ตดีไหม # fe_neutral # ansel fe_surprised
Narrator: คุณไม่เคยได้ยินคำถามไหนเหมือนคำถามนี้ ปากแอนเซลขยับ คุณเห็นเขาหาคำตอบที่เล็กที่สุดเท่าที่มี # ansel fe_sad
Ansel: ครับ # fe_shy # holds diary
Elias: ดี # fe_neutral
Narrator: เขาลุกขึ้น ปัดเข่า หมุนลิ้นปล่องไว้ที่ครึ่งหนึ่งอย่างที่ควรเป็น แล้วรอดูจนแน่ใจว่าลมเดิน # elias fe_reads
Elias: งั้นก็มีคนได้อะไรจากมันบ้าง # fe_shy # ansel fe_sad
Narrator: เขาหยิบหมวกแล้วก็ไป เขายกประตูรั้วขึ้น มันไม่ครูด # without elias # FadeToBG cottage_eggs # with player ansel
-> plane

=== breakfast ===
Player: ไว้หลังข้าวเช้าเถอะ เรื่องแบบนี้ไม่ควรมีใครต้องฟังตอนท้องว่าง # fe_neutral
Narrator: ก็เลยมีข้าวเช้า เอเลียสกินไข่ไปสองฟอง แล้วก็ฟองที่สาม เขาสอนแอนเซลเรื่องลิ้นปล่องเตา แล้ววาดรูปอากาศให้ดูเล็กๆ รูปหนึ่ง # elias fe_happy # FadeToBG moment_seal # player fe_shy # ansel fe_reads
Elias: มือคุณใช้ได้นะ คุณไม่กระชาก # fe_happy # ansel fe_shy
Ansel: ขอบคุณครับ # fe_shy
Narrator: เอาละ ตอนนี้แหละ คุณคิด แล้วเขาก็เล่าเรื่องแมวน้ำ คุณไม่เคยได้ยินเขาเล่าเรื่อง มันมีตอนต้นด้วย เขามีอยู่เรื่องเดียว คุณขัดไม่ลง # elias fe_happy
Elias: โต๊ะคุณมันโยก เดี๋ยวนะ แค่หาอะไรรองสักหน่อย... # fe_happy # ansel fe_reads
Narrator: เขาเอื้อมไปข้างหลังหาอะไรบางๆ แล้วเปิดปกดูก่อนว่าสำคัญไหม เขาระวังกับกระดาษเสมอ # player fe_surprised # ansel fe_surprised # elias holds diary # FadeToBG moment_three_lines
Narrator: คุณเห็นเขาอ่านมัน มันไม่ยาว # elias fe_reads
Elias: ตอนผมเข้ามา คุณรู้เรื่องนี้แล้ว # fe_angry # holds diary # player fe_shy # ansel fe_reads
Player: ใช่ # fe_neutral
Elias: ทั้งคู่เลย แล้วก็ปล่อยให้ผมเล่าเรื่องแมวน้ำ # fe_sad # player fe_sad # holds diary
Narrator: เขาวางสมุดกลับบนโต๊ะ จัดให้ชิดขอบ แล้วคุกเข่าลง พับหมวกตัวเองยัดไว้ใต้ขาโต๊ะข้างที่สั้น # FadeToBG cottage_day_tea # with player ansel elias # elias fe_reads
Narrator: โต๊ะนิ่งแล้ว เขาเดินออกไปหัวเปล่า คุณได้ยินเสียงประตูรั้วครูดพื้น # with player ansel # player fe_sad # without elias # ansel fe_reads
-> plane

=== plane ===
CMD FadeToBG boathouse_shavings
CMD PlayMusic boathouse_plane
Narrator: คุณให้เวลาเขาหนึ่งชั่วโมง แล้วเดินลงไป ทะเลนอนราบเหมือนฝาสังกะสี ทั้งเมืองไม่มีลมสักนิด # with player # player fe_neutral
Narrator: เขากำลังไสไม้กระดาน ตอนเริ่มมันหนาหนึ่งนิ้ว ตอนนี้แสงส่องทะลุได้แล้ว # elias fe_reads # FadeToBG moment_thin
Player: เอเลียส # fe_neutral
Elias: ใกล้เสร็จแล้ว # fe_reads
Narrator: เขาไม่ได้ทำอะไรขึ้นมาเลย ขี้กบท่วมถึงข้อเท้า พอไม้หมด เขาก็วางกบลง วางราบ ทับลงบนคมตรงๆ # FadeToBG moment_planed # elias fe_angry
Narrator: คุณจับมันตะแคงให้เขา เขามองคุณทำ # player fe_reads # FadeToBG moment_on_its_side # elias fe_neutral
Elias: ผมไม่ได้อยากต่อยเขา นึกว่าจะอยาก ผมยืนรอให้มันมาอยู่เนี่ย # fe_neutral # player fe_sad
Elias: ผมเอาแต่คิดว่า ตอนนั้นผมสิบขวบ ผมจับสะพานเรืออยู่ แล้วเขาก็เดินลงมา รีบๆ เขาคงบอกผมว่า “ขอบใจนะ” # fe_sad # player fe_reads
{ teller == "late":
    Player: ฉันน่าจะบอกคุณตั้งแต่ที่ประตูรั้ว ฉันกลัวสีหน้าคุณ # fe_shy
    Elias: คุณก็ได้เห็นมันอยู่ดี # fe_neutral
    Elias: แต่เรื่องแมวน้ำมันดีใช่ไหม # fe_shy # player fe_happy
    Player: เรื่องแมวน้ำมันดีมากเลย # fe_happy
- else:
    Narrator: คุณแบ่งมันมาจากเขาไม่ได้เลย คุณหยิบไม้กวาดขึ้นมา สักพักเขาก็ไปหยิบอีกอัน # player holds broom # FadeToBG boathouse_shavings # with player elias # player fe_reads # elias fe_reads
}
Elias: ทะเลเรียบสนิท จะเป็นแบบนี้ถึงเที่ยงคืน # fe_neutral # player fe_surprised
Narrator: เขาไม่ได้มองคุณ เขามองผ่านตรงที่เคยมีประตู ไปตามแนวเส้นที่ถึงตอนนี้คุณก็รู้จักแล้ว # FadeToBG boathouse_shavings # with elias # elias fe_neutral
-> doors

=== doors ===
CMD FadeToBG moment_told
CMD PlayMusic hush
Narrator: พอคุณออกมา แอนเซล มูน ยืนอยู่หน้าร้านคนขายเนื้อ มือถือหมวก # with player ansel_hat # FadeToBG moment_told # ansel fe_neutral # player fe_neutral
Narrator: “ผมมาบอกคุณเรื่องพ่อผมครับ” คุณได้ยินเขาพูด “ผมคิดว่าคุณควรได้ฟังจากผมเอง”
Narrator: เขาเล่าตรงขั้นบันไดหน้าร้านนั่นเอง เรือ สิบเอ็ดนาที คอนเสิร์ต เขาไม่ได้ลดเสียงลง แล้วเขาก็รอ
Narrator: คนขายเนื้อมองเขา แกเป็นคนตัวใหญ่ ลูกพี่ลูกน้องแกไปกับเรือลำนั้น แกเช็ดมืออยู่นาน
Narrator: “คืนนั้นเป็นคืนที่เลวร้าย” คนขายเนื้อว่า “พวกเราไม่ค่อยอยากพูดถึง”
Narrator: แกกลับเข้าไป แล้วก็ออกมาอีก พร้อมเนื้อติดซี่โครงห่อกระดาษชิ้นหนึ่งให้แอนเซล # ansel fe_surprised # player fe_shy # FadeToBG moment_doors
Narrator: เขาไปบ้านถัดไป คุณเดินตามห่างๆ เขาจะไปให้ครบทั้งถนน # FadeToBG lane_dry # with player ansel_hat # ansel fe_neutral # player fe_shy
Narrator: “คืนนั้นเป็นคืนที่เลวร้าย” แม่ของคนขายเนื้อว่า “พวกเราไม่ค่อยอยากพูดถึง” แล้วแกก็ผูกผ้าพันคอให้เขา # ansel fe_reads
Narrator: “คืนนั้นเป็นคืนที่เลวร้าย” ครูใหญ่ว่า ข้างหลังแก เด็ก ป.2 ทั้งห้องลุกขึ้นยืนโดยไม่มีใครสั่ง # ansel fe_surprised
Narrator: พวกเขาท่องประโยคนั้นไว้เพื่อกันเขาออกไป คุณไม่เคยสังเกตเลยว่ามันเป็นประตู # player fe_surprised
Narrator: ที่บ้านฟรอสต์ เขาต้องเริ่มใหม่สามรอบ วิลกับปีเตอร์ ฟรอสต์ มองเขาอยู่จากบนตู้ ในกรอบเดียวกัน # FadeToBG frost_parlour_dry # with player ansel_hat # ansel fe_reads # player fe_neutral
Frost_scarf: เธอเป็นใคร # fe_angry # FadeToBG frost_parlour_dry # alone
Ansel_hat: ผมเป็นลูกชายของคนที่... # fe_shy
Frost_scarf: เรื่องนั้นยายรู้แล้ว ยายถามว่า[i]เธอ[/i]เป็นใคร # fe_neutral # ansel fe_surprised # player fe_surprised
Narrator: เขาอ้าปาก เขาไม่เหลือคำตอบแล้ว แกจับแขนเสื้อเขา จูงเข้าบ้านไป แล้วประตูก็ปิด # alone # with player # player fe_shy # FadeToBG lane_dry
Mira: เขามาหาฉันแล้ว ฉันคนแรกเลย ฉันยื่นไม้กวาดให้ เขาก็กวาด แล้วเราก็นั่งกันอยู่ในแป้งทั้งคู่ # fe_shy
Mira: พ่อฉันต้องชอบคอนเสิร์ตนั้นแน่ คงปรบมือผิดที่ทุกที # fe_happy # player fe_shy
-> pencil

=== pencil ===
Narrator: กว่าจะครบก็บ่ายสอง แล้วเขาก็มานั่งบนกำแพงท่าเรือ กับเนื้อหนึ่งห่อ แตงดองหนึ่งขวด ผ้าพันคอที่ไม่ใช่ของตัวเอง และไม่เหลือใครให้บอกอีก # FadeToBG moment_pickles # ansel fe_reads
Narrator: ข้างๆ เขา เด็กหญิงตัวเล็กในหมวกใบใหญ่นั่งกอดสมุดเรียนไว้แนบอก
Narrator: “หนูเขียนหมดแล้ว” เธอว่า “ด้วยดินสอของพี่ พี่บอกว่ามันช่วยได้” # ansel fe_surprised
Ansel: แล้วช่วยไหมครับ # fe_neutral
Narrator: “ไม่ค่ะ ตอนนี้หนูทั้งรู้[i]ทั้ง[/i]อ่านได้ด้วย” เธอยื่นให้เขา “หนูให้ หนูจำได้หมดแล้ว” # ansel fe_surprised # FadeToBG moment_exercise
Narrator: เขากางมันบนเข่า คุณอ่านข้ามไหล่เขา มีแค่หน้าเดียว และเธอใช้ไม้บรรทัดตีเส้น # ansel holds notebook # with player # player fe_surprised # ansel fe_reads
Narrator: [i]“เรือไม่ดี คุณยายดี คุณลุงรีบ แล้วทุกคนก็เสียใจ แต่ต่างคนต่างเสียใจคนเดียว”[/i] # ansel fe_sad # player fe_shy
Narrator: เขาอ่านมันเหมือนที่เขาอ่านทุกอย่าง คืออ่านจนจบ แล้วพลิกอ่านข้างหลัง ข้างหลังเป็นรูปปู # ansel fe_reads # player fe_shy # FadeToBG harbor_crab
Ansel: ผมเขียนเรื่องนี้มาหกปีแล้วครับ ได้สองร้อยหน้า # fe_shy # holds notebook # FadeToBG moment_exercise
Narrator: “ลอกของหนูก็ได้” เด็กหญิงว่า # player fe_happy # ansel fe_surprised
-> put_back

=== put_back ===
{ gift:
    Narrator: ตรงหัวมุม เด็กหญิงตัวเล็กวิ่งตามมาทัน เธอกำอะไรบางอย่างไว้ # player fe_surprised # FadeToBG moment_fist
    { gift == 1:
        Narrator: “คุณยายกินขนมปังของพี่แล้ว” เธอว่า “แกไม่เอาขอบ” # player fe_happy
    - else:
        Narrator: “คุณยายเอาก้ามปูของพี่ไปแล้ว” เธอว่า “อีกข้างแกมีอยู่แล้ว ทีนี้ก็ครบคู่” # player fe_happy
    }
    Narrator: เธอแบมือ มีลูกแก้วสีฟ้าอยู่ลูกหนึ่ง “ของพี่ แกเอาของมาวางคืนให้เสมอ” # player fe_surprised # FadeToBG moment_marble
    Narrator: ลูกแก้วยังอุ่น มีคนกำมันไว้นาน คุณพูดขอบคุณขึ้นไปบนเขา ทางสุสาน เด็กหญิงพยักหน้า ต้องทำอย่างนี้แหละ # player fe_shy
}
-> telephone

=== telephone ===
CMD FadeToBG cottage_day
CMD PlayMusic cottage_clock
Narrator: บ่ายสาม โทรศัพท์ดัง “สายเคเบิลใช้ได้แล้วครับ” โจนาห์ว่า “ผมติดต่อแผ่นดินใหญ่ได้ ผมต่อให้คุณได้นะครับ ถ้ามีใครสักคน” # player holds receiver # player fe_surprised # FadeToBG moment_sunday
Narrator: เขาเว้นช่วงเงียบแบบของเขา คุณเดินผ่านโทรศัพท์เครื่องนี้มาทั้งอาทิตย์ # player fe_reads
Narrator: มันดังสี่ครั้ง แล้วก็เป็นแม่คุณ ในเสียงวันอาทิตย์ ทั้งที่วันนี้วันพฤหัส # player fe_surprised
Player: แม่ หนูเอง หนูไม่ได้อยู่แอลป์นะ # fe_shy # holds receiver
Narrator: “รู้แล้ว” แม่ว่า “แม่โทรไปที่โรงแรม เขาน่ารักมาก เขาไม่เคยได้ยินชื่อลูก”
Narrator: คุณได้ยินแม่นั่งลง คุณรู้ว่าเก้าอี้ตัวไหน # player holds receiver # player fe_shy
Narrator: “ลูกอยู่ที่นั่น” แม่ว่า # player fe_sad
* [FREE c8_lit “ตะเกียงมันติดอยู่นะแม่”]
    Player: ตะเกียงมันติดอยู่นะแม่ คืนนั้นน่ะ มันติดอยู่ตลอดเลย # fe_neutral # holds receiver
    Narrator: เงียบ แล้วมีเสียงเล็กๆ แห้งๆ เหมือนลิ้นชักที่ติดมานาน
    Narrator: “แกบอกแม่ว่าแกหลับ แม่ถามแล้ว แม่ยืนอยู่บนพรมเช็ดเท้านั่น ในมือมีเสื้อโค้ตของลูก” # FadeToBG moment_receiver
    Player: ยายจำเป็นต้องพูดแบบนั้น หนูจะเล่าให้ฟัง มันยาวนะแม่ # fe_neutral # holds receiver
* [FREE c8_soup “คืนสุดท้ายนั้น ยายทำอะไรกิน”]
    Player: ยายทำอะไรกินเหรอแม่ เย็นสุดท้ายน่ะ แม่ไม่เคยบอกหนูเลยว่าเรากินอะไรกัน # fe_neutral # holds receiver
    Narrator: “ซุปถั่วลันเตา” แม่ตอบทันที มีคนเคยบอกคุณว่าคนเราจำมื้อเย็นได้ # player fe_surprised
    Narrator: “แกจัดโต๊ะไว้สามที่ แม่ไม่ให้ลูกนั่ง แม่ถามแกว่าจริงไหม แกบอกว่าจริง แล้วก็คนซุปต่อ” # player fe_sad # FadeToBG moment_receiver
    Player: ไม่จริงหรอกแม่ ตะเกียงมันติดอยู่ # fe_neutral # holds receiver
    Narrator: “แกไม่เคยคนซุปถั่ว” แม่พูดช้าๆ “มันคนไม่ได้ มันจะไหม้ก้นหม้อ แม่[i]เห็น[/i]แกคน” # player fe_surprised
- { keepsake == "letter":
    Narrator: คุณหยิบจดหมายของยายจากหลังนาฬิกา มันมีแสตมป์ แต่ไม่มีเรือ คุณอ่านให้แม่ฟัง ส่วนที่สำคัญมันยาวแค่บรรทัดเดียว # FadeToBG cottage_day # with player # player holds letter # player fe_reads
    Narrator: “อ่านให้แม่ฟังอีกทีสิ” แม่ว่า คุณอ่านให้แม่ฟังสี่รอบ
- else:
    Narrator: คุณเล่าให้แม่ฟัง ใช้เวลาครึ่งชั่วโมง แม่ไม่พูดสักคำ คุณถามเป็นพักๆ ว่าแม่ยังอยู่ไหม แม่ตอบว่า “จะให้ไปไหน” # player holds receiver # player fe_neutral
}
Narrator: “แม่ส่งพัสดุคริสต์มาสของแกคืน” แม่ว่า “ทุกปี แม่คลำดูผ่านกระดาษว่ามันคืออะไร แล้วก็ส่งคืนไป” # FadeToBG cottage_parcel
Narrator: ไม่มีอะไรจะพูดกับเรื่องนั้น คุณถือหูโทรศัพท์ไว้ด้วยสองมือ ที่ปลายสายอีกด้านมีเสียงกาน้ำ # FadeToBG moment_receiver
Narrator: “แล้วใครทำรางน้ำให้แก” ในที่สุดแม่ก็ถาม เสียงบางมาก # player fe_shy
Player: เอเลียส อาร์เดน ทุกวันพฤหัส # fe_happy # holds receiver
Narrator: “ตัวเล็กๆ ที่จับสะพานเรือ” แม่ว่า “ลูกอ้วกใส่รองเท้าเขา” แล้วแม่ก็วางสาย แม่ไม่เคยบอกลา มันเป็นกรรมพันธุ์ # player fe_happy
-> supper

=== supper ===
CMD FadeToBG lighthouse_ladder
CMD PlayMusic night_water
Narrator: พอค่ำก็มีดาว คุณลืมไปแล้วว่ามีของแบบนี้ด้วย บันไดของเอเลียสยังนอนอยู่ในหญ้า # with player
Narrator: จากบนแหลมมองลงไปเห็นทางลาดลงน้ำ มีคนอยู่ตรงนั้นกับตะเกียง กำลังยกถังน้ำลงเรือเขียวลำเล็ก # player fe_surprised # FadeToBG lighthouse_slip
CMD OpenCloset gale of5_oilskin sea_outfit
CMD FadeToBG cliff_shining
Narrator: คุณลงไปตามทางเลียบผาทั้งที่ยังติดกระดุมไม่ครบ ข้างล่าง เขาผลักเรือออกไปแล้ว เขาไปคนเดียว และพายเลียบชิดใต้ผา # with player # player fe_surprised
Player: เอเลียส! # fe_surprised
Narrator: เขายกพายเก็บ เขารออยู่ข้างล่างนั้น ข้างบันไดเหล็ก ไม่ได้บอกว่ารออะไร # player fe_reads
* [FREE c8_call คุยกับเขาจากบนโขดหิน]
    -> rocks
* [PRICE_TIER 1 ID c8_teeth ปีนบันไดลงไป แล้วขึ้นเรือ]
    ~ teeth = 1
    ~ elias += 2
    -> out

=== rocks ===
~ elias += 1
Narrator: คุณปีนลงไปถึงแนวสาหร่าย ระหว่างคุณสองคนมีน้ำดำกว้างสามเมตร ขึ้นลงเหมือนคนหลับ
Player: คุณบอกว่าจะคิดอะไรสักอย่าง แล้วก็จะหยุด # fe_angry
Elias: ผมหยุดแล้ว มันไม่หยุด # fe_neutral # alone # FadeToBG cliff_boat
Player: แล้วถ้าไม่มีใครอยู่ตรงนั้นล่ะ # fe_sad # alone # FadeToBG cliff_shining
Elias: ก็ได้ไปแล้ว # fe_angry # player fe_sad # alone # FadeToBG cliff_boat
Narrator: เขาใช้พายข้างเดียวประคองเรือเข้ามาจนเกือบแตะ แล้วยื่นมือ คุณคิดว่าเขาจะช่วยคุณลงเรือ คุณเลยจับมือเขา # player fe_shy # FadeToBG moment_reaches # elias fe_neutral
CMD FadeToBG moment_reaches
Narrator: แต่เขาแค่วางอะไรใส่มือคุณ ขี้กบ หรือกระดุม หรือลูกอมมินต์ครึ่งเม็ด ในความมืดคุณมองไม่เห็น # player fe_reads
CMD FadeToBG moment_reaches
Elias: เก็บไว้ให้ผมนะ ผมจะได้ต้องกลับมาเอา # fe_shy # with player # player fe_surprised
Narrator: คุณกำมันไว้ มันอุ่น มันคือหมากฮอสตัวหนึ่ง สีดำ # player fe_reads # FadeToBG moment_piece
CMD ShowItem draughts_piece
-> third

=== out ===
Narrator: ขั้นบันไดขึ้นเงา ตอนนี้คุณรู้จักมันดีแล้ว ตรงขั้นล่างสุดเขาจับเอวคุณ แล้ววางลงบนที่นั่งเหมือนของที่ยังจ่ายเงินไม่ครบ # player fe_shy # FadeToBG moment_rowed
Elias: ถึงแค่หินเขี้ยว แล้วผมพามาส่ง # fe_neutral
Player: เดี๋ยวก็รู้ # fe_happy
Elias: ไม่ต้องเดี๋ยว # fe_shy # player fe_happy
CMD FadeToBG moment_oars
CMD PlayMusic warm_evening
Narrator: ไม่มีลม ไม่มีคลื่น ทุกครั้งที่เขายกพาย ประกายเขียววิ่งลงไปตามด้าม คุณจุ่มมือลงไป แล้วมือก็ได้ถุงมือแสงมาข้างหนึ่ง # with player elias # player fe_surprised # FadeToBG moment_oars
Elias: มันก็แค่สัตว์ ตัวเล็กมาก โดนกวนแล้วมันจะเป็นแบบนี้ # fe_neutral # player fe_happy
Player: ฉันก็เป็น # fe_shy
Narrator: แนวหินโผล่ขึ้นมา พร้อมเรือครึ่งลำ ตอนน้ำขึ้นเหลือให้เห็นไม่มาก ซี่โครงสามซี่ กับโค้งของหัวเรือ เหมือนมือโผล่พ้นผ้าห่ม # player fe_neutral
{ saw_wreck:
    Narrator: คุณเคยนั่งตรงนี้ตอนกลางวัน รองเท้าเปียก กลางคืนมันดูหักน้อยกว่า ส่วนที่เหลือนึกเอาเองได้
- else:
    Narrator: คุณไม่เคยเห็นมันใกล้ๆ มันเล็กกว่าเรื่องที่คนเขาพูดถึงมัน
}
Narrator: เขาเทียบเรือเขียวเข้าไป วางฝ่ามือบนเนื้อไม้ใต้น้ำ แล้ววางค้างไว้อย่างนั้น # player fe_sad # FadeToBG moment_timber # elias fe_reads
Elias: ผมอยากมาบอกพ่อ ว่ามันสิบเอ็ดนาที แล้วก็ใคร คิดว่าพ่อคงอยากรู้ # fe_sad # player fe_neutral
Player: แล้วพ่อว่าไง # fe_neutral
Narrator: เขาฟัง เขาฟังจริงๆ มีน้ำไหลเข้าไหลออกในตัวเรือ กับเสียงไม้เคาะเบาๆ
Elias: พ่อถามว่าเด็กนั่นเล่นดีไหม # fe_shy # player fe_sad
CMD FadeToBG moment_sparks
Narrator: แล้วมันก็มาถึงตัวเขา เขาไม่มีมือว่างให้มัน เขาต้องจับเรือ คุณเลยกอดเขาไว้ ประกายแสงวิ่งรอบคุณสองคน ดับ แล้วก็กลับมา
Narrator: บอกไม่ได้ว่าใครจูบใคร ส่วนใหญ่เป็นเกลือ พอลืมตาขึ้น เรือก็หมุนไปเอง หัวเรือชี้กลับบ้าน
CMD FadeToBG moment_oars
Elias: มันไม่เคยทำแบบนี้เลย # fe_surprised # with player # player fe_surprised
Player: คุณต่อมันมาฉลาด # fe_happy
Elias: ผมต้องไปต่อ {player_name} ไม่งั้นผมจะมองกระจกบานนั้นไปทั้งชีวิต แล้วคุณก็ต้องคอยมองผมมอง # fe_neutral # player fe_sad
Narrator: เขาพายพาคุณกลับไปที่บันได ไม่รีบ จ้วงสุดท้ายเขาปล่อยพายลากน้ำ แล้วแสงก็หยดลงจากมัน
-> third

=== third ===
CMD FadeToBG moment_oilskins
CMD PlayMusic hush
Narrator: บนโขดหินข้างบันไดมีคนยืนอยู่ ในเสื้อกันฝนของคนที่อ้วนกว่านั้นมาก หมวกสวมทับฮู้ดไว้อีกที # with player ansel_oilskin # player fe_surprised # FadeToBG moment_oilskins
Ansel_oilskin: ได้ยินมาว่าไม่ควรออกไปตรงนั้นคนเดียวครับ ผมถามมาหลายคนแล้ว # fe_shy
Elias: พายเรือเป็นไหม # fe_angry
Ansel_oilskin: เคยอ่านครับ # fe_shy # player fe_happy
Narrator: น้ำขึ้น แล้วก็ลง คุณยืนอยู่ตรงกลางระหว่างพวกเขา หรือพูดให้ถูก คุณยืนอยู่ข้างโขดหิน แล้วพวกเขาก็มองกัน
Ansel_oilskin: พ่อผมไม่ได้งัดแผ่นพื้นดู ผมอยากเป็นคนที่ไปดูครับ ถึงจะมีแค่คนเดียวในบ้าน แล้วก็ช้าไปยี่สิบปี # fe_angry # player fe_shy # elias fe_neutral
Narrator: เอเลียสมองดาว มองรองเท้าของเขา มันเป็นรองเท้าคนเมือง เขาถอนใจ แบบที่ถอนใจใส่ไม้ที่มีตาตรงที่จะตัดพอดี
Elias: นั่งตรงที่ผมบอก ห้ามยืน ห้ามขอโทษเรือ # fe_angry
Ansel_oilskin: ครับ ผมขอโท... ครับ # fe_shy
Player: เดี๋ยว! ทั้งสองคนเลย! # fe_surprised # ansel fe_surprised # elias fe_surprised # FadeToBG cliff_ladder # with ansel_oilskin elias
Narrator: ในเสื้อโค้ตคุณมีกระติกน้ำร้อนกับแก้วสองใบ ใบหนึ่งมีตัว A อีกใบมีตัว H คุณยัดมันใส่แขนแอนเซล เขานับ # ansel holds mug # ansel fe_reads
Player: ให้ยืมเฉยๆ นะ ต้องเอามาคืนก่อนเที่ยงคืน เอากลับมาให้ครบทุกอย่างเลย # fe_angry # ansel fe_shy # elias fe_neutral
Narrator: ไม่มีใครเล่นมุก เรือเขียวเลื่อนห่างออกไป มีแผ่นหลังสองแผ่นอยู่ในนั้น แผ่นหนึ่งพายจ้วงลมไปแล้วหนึ่งที # without ansel elias # player fe_sad # FadeToBG moment_backs
Elias: ต้องมีคนอยู่บ้าน # fe_shy # alone
Narrator: มันลอยมาบนผิวน้ำ เบามาก คุณมองไม่เห็นเขาแล้ว คุณเลยขึ้นไปอยู่บ้าน # alone # with player # player fe_sad # FadeToBG cliff_ladder
-> being_in

=== being_in ===
CMD FadeToBG cottage_room
Narrator: ก่อนขึ้นประภาคาร คุณเดินผ่านครัว ถ้าต้องมีคนอยู่บ้าน มันก็ควรดูเหมือนมีคนอยู่ # with player
* [FREE c8_plates จัดโต๊ะสำหรับสามคน]
    ~ home = 1
    Narrator: จานสามใบ ช้อนสามคัน คุณวางช้อนให้ตรง แล้วก็ขยับให้เบี้ยวนิดหน่อย จะได้ไม่มีใครคิดว่าคุณรออยู่ # player fe_reads # FadeToBG cottage_plates
* [FREE c8_socks แขวนถุงเท้าแห้งไว้ข้างเตา]
    ~ home = 2
    Narrator: ของแอนเซลแขวนอยู่แล้ว เรียงตามขนาด คุณแขวนของเอเลียสไว้ข้างๆ คู่หนึ่ง มันทำแถวเสียหมด ทีนี้ดูเหมือนมีคนอยู่จริงๆ # player fe_shy # FadeToBG cottage_socks
- -> ten_to_ten

=== ten_to_ten ===
CMD FadeToBG lantern_room_town
CMD PlayMusic lantern_room
Narrator: ร้อยสิบสองขั้น ทิลดามาถึงก่อนคุณ แกเอารองเท้าบูตยันฐานเหล็กอุ่นๆ ของตะเกียงไว้ กับลูกแพร์ที่แกลืมไปแล้ว # with player tilda # tilda holds pear
Narrator: สามทุ่มห้าสิบ ยาว ยาว สั้น และบนน้ำดำ ตะเกียงของพวกเขา เล็กไม่เกินเม็ดเกลือ กำลังคลานเข้าไปหามัน # FadeToBG lantern_room_signal # aside
Tilda: ดูข้างหลังแกสิ # fe_surprised # holds pear # with player
Narrator: คุณไม่เคยเห็นซอลต์เมียร์เป็นแบบนี้ หน้าต่างทุกบานสว่าง พวกเขาวางตะเกียงไว้บนขอบหน้าต่าง เปิดบานเกล็ดออก ทั้งเนินเขาส่องแสง # player fe_surprised # FadeToBG moment_hill
Tilda: ไม่มีใครสั่ง เขาคิดกันว่ามันอาจจะหันกลับมามอง # fe_shy # holds pear # player fe_surprised
Narrator: ตลอดหนึ่งชั่วโมง คุณสองคนยืนหันหลังให้ทะเล เรื่องแบบนี้ต้องมีคนชดใช้เสมอ พอห้าทุ่ม คุณก็หาเม็ดเกลือไม่เจอ คุณเช็ดกระจก มันไม่ใช่กระจก # player fe_sad
CMD FadeToBG lantern_room_fog
CMD PlayMusic fog
Tilda: หมอก # fe_surprised # instant_emotion # with player # player fe_surprised
Narrator: มันมาจากทะเล ต่ำเรี่ยน้ำ ไม่มีเสียง มันกลืนหินเขี้ยว แล้วก็เขื่อนกันคลื่น ลำแสงปักอยู่ในนั้นเหมือนแขนในนม # aside # FadeToBG lighthouse_milk
Narrator: โทรศัพท์บนผนังดัง คอร์วิน เขาพูดเบามาก คุณได้ยินเครื่องยนต์อยู่ข้างหลังเขา เสียงเหมือนมันกำลังกระแอม # player holds receiver # player fe_surprised # FadeToBG moment_coal
Narrator: “พวกเขาเปิดไฟกันหมด” เขาว่า “ทุกบ้าน ผมห้ามไม่ลง ถ่านหมดแล้วครับคุณเพลล์” # player fe_sad
{ saved_coal:
    Narrator: “ผมกันไว้หนึ่งกระสอบ” เขาว่า “จากชั่วโมงที่คุณประหยัดไว้ ได้สิบนาที แค่สิบนาที คุณต้องบอกผมว่าเมื่อไร”
- else:
    Narrator: “ผมกำลังเผาด้ามพลั่วอยู่ครับ” เขาว่า เขาไม่ได้พูดเล่น คุณได้ยินเสียงมัน # FadeToBG engine_shovel
}
Player: พวกเขายังอยู่ข้างนอกนั่นนะ คุณคอร์วิน # fe_sad # holds receiver # tilda fe_surprised # FadeToBG moment_coal
Narrator: “ผมรู้ครับ” เขาว่า แล้วก็ “ผมขอโทษจริงๆ ผมยื้อมันไว้ไม่...” # player fe_sad # tilda fe_reads
Narrator: ข้างล่าง เนินเขามืดลง ไม่ได้มืดพร้อมกัน มันเริ่มจากท่าเรือ แล้วไล่ขึ้นมาหาคุณ ทีละถนน # FadeToBG lantern_room_fog # aside
Narrator: ลำแสงวนมา มันแตะหมอก มันกลายเป็นสีเหลือง แล้วก็สีน้ำตาล เหมือนเส้นลวด # aside
Narrator: มันไม่วนมาอีก # instant_emotion # FadeToBG lantern_dark_fog
CMD FadeToBG lantern_dark_fog
Narrator: สมุดบันทึกวางอยู่บนม้านั่ง คุณเขียนไว้แล้วตั้งแต่พลบค่ำ อย่างที่ยายเคยทำ ยังพออ่านออกอยู่ # aside # FadeToBG lantern_dark_log
Narrator: [i]“14 พฤศจิกายน จุดไฟแล้ว ขณะเขียนนี้ไฟยังติดอยู่”[/i]
-> END

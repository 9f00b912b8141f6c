// Mooring Lights, chapter 7: Four Evenings a Week

VAR player_name = "นอรา"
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
Narrator: ตีหนึ่ง บนโต๊ะของคุณมีสมุดบัญชีสองเล่มที่ตรงกันทุกตัวเลข และรอบโต๊ะมีคนสามคนที่ไม่เข้าใจมัน # corvin fe_reads # player fe_reads # ansel fe_reads
Corvin: เงินจะงอกมาจากที่ไหนก็ไม่รู้ไม่ได้หรอกครับ ผมลองมาแล้ว # fe_neutral
Ansel: ท่านเป็นเสมียนครับ วันอาทิตย์เรากินเนื้อแกะ วันจันทร์เรากินมันอีกรอบ ท่านหาเงินบำนาญให้สี่ครอบครัวไม่ได้แน่ # fe_neutral # player fe_happy
Player: แล้วตอนกลางคืนล่ะคะ ที่เขาออกไปน่ะ # fe_neutral # ansel fe_shy
Narrator: แอนเซลมองกระเป๋าเดินทาง มองเหมือนคนมองหมาที่มีคนบอกว่ามันไม่กัด # ansel fe_shy # player fe_neutral # FadeToBG cottage_suitcase
Ansel: ผมเอาสูทตัวนั้นมาด้วย คิดว่าถ้าเจอเธอจริงๆ เธออาจจำมันได้ # fe_shy # corvin fe_neutral # player fe_neutral # FadeToBG moment_signature
Narrator: มันคือเสื้อทักซิโด เก่าแล้ว แต่มีคนแปรงให้ทุกสัปดาห์ตลอดชีวิตของมัน ตรงข้อศอกขึ้นเงา # FadeToBG moment_jacket
Player: ปลายแขนมันสึกนี่คะ ด้านล่าง เท่ากันทั้งสองข้าง # fe_reads # ansel fe_neutral
Ansel: คงเพราะโต๊ะครับ วางแขนตอนกินมื้อค่ำ กับเธอ # fe_shy # player fe_sad
Narrator: คอร์วินจับแขนเสื้อขึ้นมา เรื่องปลายแขนเขาชำนาญ เขาหันมันเข้าหาตะเกียง แล้ววางข้อมือตัวเองบนขอบโต๊ะ ราวกับมันเป็นอย่างอื่น
Corvin: นี่ไม่ใช่เพราะโต๊ะครับ กินมื้อค่ำปลายแขนไม่สึกแบบนี้ มันต้องไถไปมา # fe_neutral # player fe_surprised # ansel fe_neutral
Narrator: เขาขยับมือ ซ้าย ขวา ไต่ขึ้น แล้วก็ไต่ลง # FadeToBG moment_slides
Narrator: ไม่มีใครพูดอะไร ลมหารูกุญแจเจอแล้ว และกำลังเป่ามันเป็นโน้ตตัวเดียว # FadeToBG cottage_keyhole
Ansel: ไม่ครับ ท่านเลิกเล่นไปแล้ว ท่านขายเปียโนที่บ้าน ท่านบอกผมว่ามันไม่ทำเงิน # fe_angry # corvin fe_sad # FadeToBG moment_jacket # player fe_neutral
Narrator: คุณล้วงเข้าไปในกระเป๋าด้านใน มีกระดาษแผ่นเล็กที่ผ่านการซักมาแล้ว และผ่านการรีดด้วย # player fe_reads # FadeToBG moment_inside
Narrator: [i]“โรงแรมคอนติเนนทัล นักเปียโน ห้องอาหารและบาร์ อังคาร พฤหัส ศุกร์ เสาร์ สองทุ่มถึงตีหนึ่ง เตรียมเสื้อมาเอง”[/i] # player fe_reads # ansel fe_reads
Player: สัปดาห์ละสี่คืน # fe_surprised # holds page # FadeToBG moment_private # ansel fe_neutral
Player: สี่ครอบครัว # fe_neutral # holds page # corvin fe_surprised # ansel fe_surprised
Narrator: แอนเซลลุกขึ้น เดินไปที่หน้าต่าง ซึ่งไม่มีอะไรให้มองนอกจากตัวเขาเอง # FadeToBG moment_night_pane
Ansel: แม่ผมรีดเสื้อตัวนั้น ตรงปกรีดสองรอบ แม่คิดว่าถ้าพ่อจำเป็นต้องไป อย่างน้อยก็ควรไปแบบดูดี # fe_shy # player fe_sad
-> grey_tape

=== grey_tape ===
CMD PlayMusic cottage_clock
-> drawer

=== drawer ===
Narrator: ก้นกระเป๋าเดินทางมีแฟ้มผูกริบบิ้นสีเทา บนปกเขียนว่า “ส่วนตัว” ด้วยลายมือชัดๆ ขี้อายๆ นั้น # FadeToBG moment_folder
Ansel: แฟ้มนี้ผมไม่เคยเปิดเลยครับ มันเขียนว่า “ส่วนตัว” # fe_shy
Corvin: คุณมูนครับ ท่านเสียไปหกปีแล้ว # fe_neutral
Ansel: ครับ แต่มันก็ยังเขียนอยู่ # fe_neutral
Narrator: เขาดันมันข้ามโต๊ะมาให้คุณ แล้วหันไปมองเตา คุณเลยเป็นคนดึงปม # player fe_reads # ansel fe_shy
Narrator: คุณได้ยินเรื่องกระดาษแผ่นนี้มาตั้งแต่วันแรกที่มาถึง มันบางกว่าที่คิด # player fe_reads # FadeToBG moment_private
CMD ShowItem paper_two
Narrator: [i]“ข้าพเจ้า เฮสเตอร์ เพลล์ คนเฝ้าประภาคาร ได้เผลอหลับไปในคืนวันที่ 9 และไฟได้ดับลง”[/i] # player fe_reads # FadeToBG moment_private
Narrator: ยายเซ็นชื่อแล้วจิ้มจุดปิดท้าย บนการ์ดวันเกิดยายไม่เคยทำแบบนั้น # player fe_shy
Player: นี่มันตัวจริงนี่คะ ทำไมไม่ได้อยู่ที่บริษัทประกัน # fe_angry # holds page # ansel fe_reads
Ansel: มันควรอยู่ที่นั่นครับ ท่านต้องยื่นมันเข้าไป ข้างหลังมีอะไรอีกไหมครับ # fe_neutral
Narrator: มี เป็นสำเนากระดาษคาร์บอน หัวกระดาษรูปหงส์ [i]“เรือกลไฟคอนสแตนซ์ ขอเรียนว่าหลังการตรวจ ทางเรายังไม่ได้รับเบี้ยประกัน ความคุ้มครองจึงไม่เคยเริ่มต้น”[/i] # player fe_surprised # ansel fe_surprised # FadeToBG cottage_carbon
Corvin: พ่อผม # fe_shy # player fe_surprised # FadeToBG moment_private
Narrator: เขาพูดเบาๆ เหมือนไม่มีอะไร มือเขาจับขอบโต๊ะไว้แล้ว
Corvin: ท่านประหยัดทุกอย่าง ประหยัดนอต ประหยัดเรือชูชีพ ผมเคยคิดว่าอย่างน้อยท่านก็คงยั้งมือไว้ตรงค่าแสตมป์ # fe_shy # player fe_neutral # ansel fe_surprised
Player: งั้นเรือก็ไม่มีประกันเลย แล้วพ่อคุณก็มารู้เอา... # fe_neutral # holds page
Ansel: หลังจากคุณยายเซ็นไปแล้ว ดูวันที่สิครับ ท่านกลับไปพร้อมกระดาษในกระเป๋า จะไปเอาเงินมาให้พวกเขา แล้วมันก็ไม่มีเงิน # fe_reads # holds page # player fe_surprised # corvin fe_reads
Narrator: คุณเห็นภาพเขา นั่งอยู่บนเรือข้ามฟาก กลางฝน ชายขี้อายกับหมวกหนึ่งใบ เขาเพิ่งบอกแม่ม่ายสี่คนว่าจะไม่เป็นไร # FadeToBG moment_passenger
Narrator: เขาเพิ่งปล่อยให้ผู้หญิงคนหนึ่งเอาชื่อตัวเองไปแลก เอาลูกสาวไปแลก เอาเด็กแปดขวบกับกระต่ายไปแลกด้วย
Ansel: ท่านเขียนถึงพวกเขาก็ได้ จดหมายฉบับเดียว “ขอแสดงความเสียใจ” เรามีแบบฟอร์มอยู่แล้วครับ # fe_angry # FadeToBG moment_private # player fe_neutral
Player: แต่แบบนั้นทุกอย่างก็สูญเปล่า # fe_neutral # ansel fe_reads
Ansel: ครับ # fe_sad # player fe_shy
Narrator: เขาพาดเสื้อไว้บนแขน ลูบแขนเสื้อให้เรียบหนึ่งที สองที # FadeToBG moment_strokes
Ansel: ท่านเลยไปหัดเพลง “ไลแลกตอนสามทุ่ม” ทุกคีย์ # fe_shy # player fe_sad
Narrator: มีลมโกรกข้างหลังคุณ ลมโกรกนี้คุณเริ่มคุ้นกับมันแล้ว # ansel fe_surprised
Narrator: ประตูเปิดอยู่ ไม่มีใครยืนตรงนั้น บนธรณีประตูมีแอปเปิลครึ่งลูก # ansel fe_surprised # corvin fe_surprised # aside # FadeToBG cottage_threshold
-> step

=== step ===
CMD FadeToBG lighthouse_rain_step
CMD PlayMusic harbor_rain
Narrator: พอฟ้าสางคุณก็เจอแกที่บันไดหน้าประภาคาร แกไม่ได้กินอะไรอยู่เลย # aside
Tilda: ฉันได้ยินแล้ว ต้องเลิกแอบฟังตามประตูสักที ติดมาจากประภาคาร # fe_reads # FadeToBG moment_found # player fe_neutral
Player: เข้าข้างในเถอะป้า เปียกหมดแล้ว # fe_neutral # tilda fe_reads
Tilda: ไม่มีเงินสักแดง งั้นเฮสเตอร์ก็ไม่ต้องเซ็น งั้นฉันก็ไม่ต้องขอ # fe_neutral # player fe_sad
Narrator: ฝนไหลลงหน้าแก แกปล่อยให้มันไหล มือวางอยู่บนตัก ไม่มีอะไรให้ปอก
Tilda: ฉันเอาชีวิตทั้งชีวิตของผู้หญิงคนนึงไป เพื่อแบบฟอร์มแผ่นเดียว แล้วมันก็ไปนอนอยู่ในลิ้นชัก # fe_sad # player fe_sad
Tilda: พูดอะไรสักอย่างสิ แกเรียนหนังสือมา # fe_angry # player fe_surprised
* [FREE c7_words “เขาจ่ายเพราะยายเซ็นค่ะ”]
    Player: เขาจ่ายเพราะยายเซ็นค่ะ เขาเห็นกับตาว่ายายต้องเสียอะไรไป หลังจากนั้นเขาจะกลับบ้านไปเขียน “ขอแสดงความเสียใจ” ได้ยังไง # fe_neutral # tilda fe_reads
    Player: ถ้ายายปฏิเสธ เขาก็คงเสียใจด้วย แล้วกลับไปกินข้าวเย็น แล้วมิราก็จะไม่มีเตาอบ # fe_neutral # tilda fe_sad
    Tilda: แกแต่งเรื่องขึ้นมาปลอบใจฉัน # fe_angry # player fe_shy
    Player: หนูไม่ใช่คนใจดีค่ะ ถามใครก็ได้ หนูขโมยจักรยานมาแล้ว # fe_neutral # tilda fe_reads
    Narrator: แกคิดตามช้าๆ เหมือนคนกำลังกัดเหรียญดูว่าจริงไหม # tilda fe_reads # player fe_shy
* [FREE c7_sit นั่งลงข้างแก]
    ~ sat_with_tilda = 1
    Narrator: คุณคิดอะไรไม่ออก เลยนั่งลง ขั้นบันไดเย็น ตรงนั้นมีรอยบุ๋มอยู่รอยหนึ่ง ข้างๆ กันมีอีกรอย # FadeToBG moment_beside # tilda fe_reads # player fe_shy
    Narrator: คุณนั่งอยู่ในรอยของยาย มันพอดีตัว # player fe_shy
    Narrator: คุณนั่งอยู่นานเท่าที่ฝนต้องใช้กว่าจะเปียกถึงข้อศอก เข่าคุณแตะเข่าแก มันเป็นเข่าที่เล็กมาก
    Tilda: ยายแกก็ทำแบบนี้ ตอนน้องสาวฉันตาย มันนั่งอยู่ตรงนั้นตั้งแต่วันจันทร์ยันวันพฤหัส # fe_shy # player fe_neutral
- Tilda: แกว่ามันรู้ไหม เฮสเตอร์น่ะ เรื่องคนเล่นเปียโน # fe_neutral # player fe_shy
Player: ยายให้คนเขียนแก้วไว้ให้ลูกชายเขานะคะ # fe_shy # tilda fe_surprised
Narrator: ทิลดาเงยหน้ามองตะเกียง กลางวันมันดับอยู่ เป็นแค่แก้วกองโตที่มีท้องฟ้าอยู่ข้างใน # FadeToBG lighthouse_rain_foot # aside
Tilda: เดือนกันยาเฮสเตอร์ได้จดหมายฉบับนึง มันอ่านสามรอบ แล้วก็ไปนั่งเขียนแก้ว ฉันถามว่าในนั้นมีอะไร # fe_neutral # player fe_surprised # FadeToBG moment_beside
Player: ยายว่าไงคะ # fe_neutral
Tilda: “อากาศ” # fe_angry # player fe_happy
Tilda: มันรู้แล้วว่าทุกอย่างสูญเปล่า แล้วมันก็ปล่อยให้ฉันนั่งอยู่ตรงนี้โดยไม่ต้องรู้ ยายแก่[i]ตัวแสบ[/i] # fe_angry # player fe_neutral
CMD FadeToBG moment_step
Narrator: แล้วทิลดาก็หัวเราะ เสียงเหมือนประตูรั้ว มันดังอยู่นาน จนสุดท้ายมันไม่ใช่หัวเราะแล้ว คุณจับเสื้อกันฝนแกไว้จนมันผ่านไป
CMD FadeToBG lighthouse_rain
Tilda: เอาละ วันพุธ ต้องเช็ดกระจก # fe_neutral # with player # player fe_shy
-> saucer

=== saucer ===
{ apple:
    Narrator: บนขอบหน้าต่างกระท่อมมีจานรองถ้วยวางอยู่ ทิลดาเดินเลยไปแล้วจึงหยุด # tilda fe_surprised
    { apple == 1:
        Narrator: ขอบมันบิ่นมาตั้งแต่สมัยสงคราม ตอนนี้มีไม้ซีดาร์ชิ้นจิ๋วอุดไว้ พอดีเสียจนต้องใช้เล็บหัวแม่มือถึงจะหาเจอ # tilda fe_surprised # player fe_surprised # aside # FadeToBG cottage_saucer
    - else:
        Narrator: มันถูกขัดจนเงา มีไข่ฟองหนึ่งอยู่ในผ้าเช็ดปากที่ใครบางคนพับเป็นหงส์ หงส์ท่าทางกังวลนิดหน่อย # tilda fe_shy # player fe_happy # aside # FadeToBG cottage_swan
    }
    Tilda: ทีนี้ฉันก็ทิ้งเม็ดใส่มันไม่ได้แล้วสิ กลายเป็นจาน[i]ดี[/i]ไปแล้ว # fe_angry # player fe_happy # FadeToBG lighthouse_rain # with player
}
-> carry

=== carry ===
CMD FadeToBG boathouse_piano
CMD PlayMusic boathouse_plane
Narrator: พอเที่ยงทุกคนก็รู้แล้ว คุณไม่ได้บอกใคร ที่ซอลต์เมียร์ ข่าวมันซึมขึ้นมาทางพื้น # with player # player fe_neutral
Narrator: โรงเรือไม่มีประตูแล้ว เปียโนอยู่ที่นี่ไม่ได้ มันต้องขึ้นไปบ้านไลล์ ซึ่งมีห้องเต้นรำ และไม่มีเครื่องเรือนชิ้นไหนเหลือให้อิจฉามัน # aside
Narrator: พอแอนเซลเข้ามาช่วย ทุกอย่างก็เงียบ พวกหลานฮัดดัดวางปลายข้างของตัวเองลง คนหนึ่งถอดหมวก # with ansel # ansel fe_shy # player fe_neutral
Ansel: อย่าทำแบบนั้นเลยครับ ผมเองก็เพิ่งรู้ # fe_neutral
Narrator: เอเลียสเดินอ้อมเปียโนมา เขาเช็ดมือกับกางเกง ข้างหน้า ข้างหลัง มองมือ แล้วเช็ดอีกรอบ # with elias # elias fe_reads
Elias: แม่ผมเป็นโรคข้อ ซ่อมอวนไม่ไหวแล้ว หนาวนั้นเราเกือบเสียบ้าน # fe_neutral # ansel fe_sad # player fe_neutral
Ansel: ไม่จำเป็นต้อง... # fe_shy
Elias: ผมเลยได้โรงเก็บของไว้ ผมสิบขวบ ผมหัดทุกอย่างในโรงนั้น # fe_neutral # ansel fe_shy # player fe_neutral
Elias: วันจันทร์ผมพูดไม่ดีเรื่องมือคุณ # fe_shy # ansel fe_surprised # player fe_neutral
CMD FadeToBG moment_clasp
Narrator: เขายื่นมือตัวเองออกมา แอนเซลส่งมือให้อย่างระวัง ราวกับมันเป็นของคนอื่น พวกเขาไม่เขย่า แค่จับไว้ เหมือนคนลองเชือก # elias fe_reads # ansel fe_reads
CMD FadeToBG moment_trust
Elias: เขาคงเป็นคนดี # fe_neutral # player fe_shy # ansel fe_reads
Ansel: ผมคิดมาตลอดว่าท่านไม่ค่อยชอบอยู่บ้านครับ # fe_shy # elias fe_neutral
Narrator: เอเลียสพยักหน้า เขาเดินไปที่โต๊ะช่าง แล้วกลับมาพร้อมของชิ้นเล็กทำจากไม้วอลนัต มันคือขาเปียโน กลึงให้เข้าชุดกับขาอื่น # with player ansel elias # elias fe_reads # FadeToBG moment_walnut
Elias: มันเดินกะเผลก ผมคิดว่าถ้าเขาจะเล่นมัน มันก็ควรยืนให้ตรง # fe_shy # ansel fe_surprised # player fe_happy
Narrator: ชายสี่คนยกขึ้น แอนเซลเป็นคนที่ห้า พวกเขาเดินขึ้นเขากลางฝน ช้ามาก มีเปียโนอยู่ตรงกลาง และคุยกันเรื่องแม่ # FadeToBG moment_uphill
-> driftwood

=== driftwood ===
Narrator: คุณออกมาเป็นคนสุดท้าย บนพื้นมีขาเปียโนข้างเก่า ข้างที่ทำจากไม้ลอยน้ำ # FadeToBG boathouse_open # with player # player fe_reads
Narrator: มันค้ำเปียโนมาทั้งงานแต่งทั้งพายุ และไม่มีใครขอบคุณมันเลย # FadeToBG moment_driftwood # player fe_shy
* [FREE c7_foot เก็บใส่เสื้อโค้ต]
    ~ foot = 1
    Narrator: มันเค็ม และหนักกว่าที่เห็น มันเคาะสะโพกคุณไปตลอดทางขึ้นเขา เหมือนอยากรู้ว่ากำลังจะไปไหนกัน # player fe_happy # FadeToBG moment_hip
* [FREE c7_sea คืนให้ทะเล]
    ~ foot = 2
    Narrator: คุณขว้างมันจากทางลาด ไกลสุดแรง มันจม โผล่ขึ้นมา แล้วหมุนตัวรอบหนึ่งดูว่าใครทำ จากนั้นก็ออกเดินทางไปหินเขี้ยว # FadeToBG boathouse_open # with player # player fe_happy
- -> resting

=== resting ===
{ organ:
    CMD FadeToBG harbor_rain
    CMD PlayMusic harbor_rain
    Narrator: ตรงหัวมุมท่าเรือ พวกเขาวางมันลงพักหายใจ แอนเซลเดินอ้อมมาข้างคุณ แล้วเป่านิ้วตัวเอง # with player ansel # ansel fe_neutral # player fe_shy
    Ansel: เมื่อเช้าผมกลับไปที่โบสถ์ แล้วก็วัดดูครับ จากออร์แกนถึงที่สูบลม # fe_neutral # player fe_surprised
    Player: แล้วเป็นไง # fe_happy
    Ansel: สี่ก้าวครับ ผมนึกว่าก้าวเดียว # fe_shy # player fe_happy
}
-> house

=== house ===
CMD FadeToBG lisle_wallpaper
CMD PlayMusic lisle_waltz
Narrator: บ้านไลล์จุดไฟไว้ห้องเดียว ห้องอื่น วอลเปเปอร์บอกให้รู้ว่าเคยมีรูปอยู่ตรงไหน คอร์วินเดินนำเหมือนมัคคุเทศก์
Corvin: ห้องเต้นรำครับ จุได้สองร้อยคน ผู้เข้าร่วมในปัจจุบัน หนูหนึ่งตัว # fe_happy # player fe_happy # FadeToBG ballroom_piano # with player
Corvin: หลังประตูนั้นเป็นห้องทำงานของคุณพ่อ ผมไม่ได้เข้าไปหกปีแล้ว ผมคิดว่าท่านอาจยังบวกเลขอะไรค้างอยู่ # fe_shy # player fe_neutral
Player: คุณหากรมธรรม์อยู่เหรอคะ # fe_neutral
Corvin: ผมหาเหตุผลอยู่ครับ เหตุผลเล็กๆ ก็พอใจแล้ว # fe_neutral # player fe_neutral
Narrator: จากชั้นบนมีเสียงไม้เท้ากระทุ้งพื้น สามที # player fe_surprised # corvin fe_surprised
Corvin: คุณแม่ผมครับ ท่านได้ยินว่ามีเปียโนเข้าบ้าน ท่านอยากทราบว่าใครตาย # fe_happy # player fe_happy
Narrator: ในห้องเต้นรำ แอนเซลเปิดฝาเปียโนไว้แล้ว เขาใส่เสื้อตัวนั้น ยืนเหมือนเด็กที่ถูกส่งลงมากล่าวราตรีสวัสดิ์แขก # with ansel_jacket # ansel fe_shy # player fe_happy
Ansel_jacket: ผมคิดว่าจะลองดูว่ามันเป็นยังไง สองทุ่มถึงตีหนึ่ง # fe_shy # player fe_happy
* [FREE c7_study เปิดห้องทำงานกับคอร์วิน]
    -> study
* [PRICE_TIER 2 ID c7_ball “งั้นคุณก็ต้องมีแขก”]
    ~ continental = 1
    ~ ansel += 2
    -> ball

=== study ===
Player: ฉันเข้าไปด้วยค่ะ สองคนบวกเลขเร็วกว่า # fe_neutral
CMD FadeToBG lisle_study
Narrator: ประตูฝืด แล้วก็ยอม ข้างในมีกลิ่นซิการ์ที่ดับไปตั้งแต่คุณยังอ่านหนังสือไม่ออก
Narrator: มีโต๊ะใหญ่เท่าเรือข้ามฟาก กับภาพเหมือนของชายคนหนึ่งที่กำลังมองค่าตัวของจิตรกร
Corvin: สวัสดีครับ คุณพ่อ # fe_neutral # player fe_neutral
Narrator: เขาค้นลิ้นชักจากล่างขึ้นบน เหมือนขโมย หรือเหมือนลูกชาย ใบเสร็จ ใบเสร็จ ภาพเรือฝีมือเด็ก ระบายเทียนสีแดง # FadeToBG moment_tonnage # corvin fe_reads
Corvin: ผมให้ท่านเองครับ ตอนเจ็ดขวบ ดูสิ ท่านแก้ระวางบรรทุกให้ด้วย # fe_happy # player fe_happy
Player: แต่เขาก็เก็บมันไว้ # fe_shy # corvin fe_neutral
Corvin: ท่านเก็บทุกอย่างครับ มันไม่เหมือนกัน หรือเหมือนครับ # fe_angry # player fe_sad
Narrator: ลิ้นชักสุดท้ายมีจดหมายมัดหนึ่งจากมิวชวล มีรูปหงส์ทุกฉบับ เป็นจดหมายทวงเงิน เขาไม่ได้เปิดเลยสักฉบับเดียว # player fe_reads # FadeToBG moment_drawer # corvin fe_reads
Narrator: คุณเตรียมตัวมาเจอคนร้าย คุณคงรู้ว่าจะพูดอะไรกับเขา แต่ที่นี่มีแค่ผู้ชายที่ไม่ชอบเปิดจดหมาย # player fe_shy
Corvin: ไม่มีเหตุผลเลย ผมแอบหวังว่าท่านจะชั่วครับ แบบนั้นผมยังเอาไปทำอะไรต่อได้ # fe_shy # player fe_neutral
CMD PlayMusic lilacs_at_nine
Narrator: คุณได้ยินเปียโนผ่านผนังมา มีคนเล่น “ไลแลกตอนสามทุ่ม” ช้าๆ และไม่ผิดสักโน้ต # corvin fe_surprised # player fe_neutral
Narrator: แล้วก็อีกเพลง ช้ากว่านั้น มันไต่ขึ้นไป มองไปรอบๆ แล้วหยุดทั้งที่ก้าวค้าง ชั้นบน ไม้เท้ากระทุ้งพื้น แปดที # player fe_surprised # corvin fe_reads
Corvin: คุณแม่ว่าเขาเล่นตกไปท่อนหนึ่งครับ # fe_neutral # player fe_happy
Narrator: คอร์วินพลิกภาพเหมือนกลับ ข้างหลังมีราคา เขาอ่านมัน แล้วเลิกคิ้ว # corvin fe_surprised # FadeToBG moment_price
Corvin: ได้ถ่านหินเจ็ดกระสอบครับ # fe_happy # FadeToBG moment_price # with player
-> watch

=== ball ===
Player: ห้องอาหารกับบาร์ จะเล่นให้หนูตัวเดียวฟังได้ยังไงล่ะคะ # fe_happy
Corvin: คุณเพลล์ บ้านนี้ไม่ได้จัดงานเต้นรำมาตั้งแต่ผมเก้าขวบนะครับ # fe_surprised # ansel fe_surprised # player fe_happy
Player: งั้นคุณก็รู้ว่าเทียนอยู่ไหน # fe_happy # ansel fe_happy
Narrator: เขามองคุณ มองห้องเต้นรำ แล้วช้าๆ เหมือนคนก้าวกลับลงแม่น้ำสายเดิม เขาดึงผ้าเช็ดปากจากกระเป๋ามาพาดแขน # corvin fe_happy
CMD OpenCloset ball of4_gala ball_outfit
CMD PlayMusic lilacs_at_nine
CMD FadeToBG ballroom_guests
{ ball_outfit == "of4_gala" or ball_outfit == "of6_lantern":
    Corvin: คุณผู้หญิงจองไว้แล้วครับ จองไว้ตั้งแต่ยี่สิบปีก่อน # fe_happy # with player # player fe_happy
- else:
    Corvin: คุณผู้หญิงคงตรงมาจากเรือยอชต์ ที่คอนติเนนทัลเราชินแล้วครับ # fe_happy # with player # player fe_happy
}
Narrator: พอหกโมงเย็น มีคนหกสิบคนอยู่ในห้องเต้นรำ ทุกคนหอบเก้าอี้มาเอง ทุกคนเข้าใจทันทีว่าเรื่องอะไร และไม่มีใครอธิบาย # aside
Narrator: มิราเป็นเคาน์เตส มีแมวพันคอ คนขายเนื้อเป็นสุภาพบุรุษชาวสวิสสองคน ทิลดาเป็นนักสืบประจำโรงแรม แอบปอกส้มใต้เสื้อโค้ต # with mira tilda # mira fe_happy # tilda holds orange # alone
Mira: บ๋อย! ซุปฉันมีลมโกรก! # fe_happy
Corvin: เป็นเมนูพิเศษวันนี้ครับ ท่านเคาน์เตส # fe_happy
Narrator: ไม่มีซุปหรอก มีน้ำร้อน กับหัวหอมหนึ่งหัวที่เวียนให้ชมทุกโต๊ะ เขาเสิร์ฟจากทางซ้าย
Narrator: และไม่มีใครฟังนักเปียโน ที่แบบนั้นเขาทำกันอย่างนี้ พวกเขาคุย หัวเราะ เคาะช้อน ส่วนเขาเล่นอยู่ข้างใต้ทุกอย่าง เหมือนพรม # aside
Narrator: คุณเป็นคนเดียวที่มองเขา ตอนหนึ่งทุ่มเขามีไหล่แบบพ่อ ตอนสองทุ่มเขาเลิกมองคีย์ # player fe_shy # FadeToBG moment_pianist
Ansel_concert: ท่านเห็นพวกเขา จากตรงนี้เห็นทุกโต๊ะเลยครับ ทุกครอบครัว เขานึกว่าเราเป็นเครื่องเรือน # fe_neutral # player fe_shy
Player: เศร้าไหมคะ # fe_neutral # ansel fe_reads
Ansel_concert: ผมคิดมาตลอดว่าท่านออกไปมีความสุขโดยไม่มีเรา ท่านมีจริงๆ ครับ นิดหน่อย ผมดีใจเหลือเกิน # fe_happy # player fe_shy
Narrator: ใกล้สามทุ่ม เขาเริ่มเพลงช้าที่พ่อเคยฮัมตอนโกนหนวด มันไต่ขึ้นไป มองไปรอบๆ แล้วเขาก็ยกมือออก # ansel fe_reads
Player: ทำไมหยุดตรงนั้นล่ะคะ # fe_neutral
Ansel_concert: มันหยุดตรงนี้ครับ ท่านโกนถึงคางพอดีทุกที # fe_shy
CMD PlayMusic lilacs_answered
Narrator: ทุกอย่างเงียบ แล้วจากหัวบันได ในความมืด มีคนฮัมส่วนที่เหลือ # ansel fe_surprised # player fe_surprised
Narrator: เป็นเสียงแก่ๆ ไม่ค่อยมั่นคงนัก มันเดินลงมาแปดโน้ต เหมือนคนเดินลงบันไดในชุดยาว แล้วมันก็ถึงบ้าน # ansel fe_shy # player fe_happy
Corvin: คุณแม่? # fe_surprised # alone # FadeToBG ballroom_concert
Lisle: เขาเล่นเพลงนี้ปิดท้ายเสมอ ที่คอนติเนนทัลน่ะ แปลว่าเขาอยากให้เราไปนอนได้แล้ว # fe_shy # corvin fe_surprised
Narrator: แอนเซลเล่นแปดโน้ตนั้น แล้วเล่นอีกที พอรอบที่สาม มิราก็ร้องไห้ ทั้งแมวทั้งคน และสุภาพบุรุษชาวสวิสสองคนก็จับมือกัน # FadeToBG moment_pianist # ansel fe_shy
Narrator: เทียนดับหมดแล้วเขาก็ยังนั่งอยู่ คุณนั่งลงข้างเขา ด้านที่เขาเว้นที่ไว้ # FadeToBG moment_bench # player fe_neutral # ansel fe_reads
Ansel_concert: ท่านฮัมมันทุกเช้าเลยครับ ท่านกำลังบอกเราว่า เลิกงานแล้ว # fe_shy # player fe_neutral
Narrator: เขาเอนหัวลงบนไหล่คุณ เสื้อตัวนั้นมีกลิ่นบุหรี่ของคนอื่นจางๆ กับกลิ่นแป้งลงผ้า
-> watch

=== watch ===
CMD FadeToBG lantern_sixty
CMD PlayMusic lantern_room
Narrator: บนประภาคารมีแสงตรงบันได เอเลียสวางตะเกียงไว้บนขั้นที่หกสิบให้คุณ ใต้ตะเกียงมีเศษกระดาษเขียนว่า “60” # aside # FadeToBG lantern_sixty
Narrator: เขายืนอยู่ที่กระจก กากบาทดินสอมีเพื่อนแล้ว ตอนนี้มีห้าอัน เรียงกันชิดจนแตะกัน # FadeToBG moment_glass
Elias: มันไม่ขยับ ไม่ถึงฝ่ามือ ถ้าเป็นเรือ คลื่นแบบนี้ต้องลอยไปแล้ว # fe_neutral # player fe_neutral
Player: งั้นก็ไม่ใช่เรือ # fe_neutral
Elias: นอร์เรย์ก็ไม่ใช่ มันไม่ใช่อะไรทั้งนั้น แค่มาตรงเวลา # fe_happy
Narrator: เขาอารมณ์ดี ตอนแรกคุณดูไม่ออก เพราะเขาใส่มันไว้ข้างใน เขาผิวปากลอดไรฟัน เป็นเพลงที่มีไลแลกอยู่ในนั้น # elias fe_happy # player fe_happy
Elias: โจนาห์ว่าพรุ่งนี้ลมสงบ คืนเดียว แล้วมันจะกลับมาจากอีกทาง # fe_neutral # player fe_neutral # FadeToBG moment_whole_back
Player: แล้วไง # fe_neutral
Elias: เรือเขียวแห้งแล้ว # fe_neutral # player fe_surprised
* [FREE c7_dont “อย่านะ”]
    Player: อย่านะ # fe_angry # elias fe_shy
    Elias: ผมยังไม่ได้พูดอะไร # fe_neutral # player fe_angry
    Player: คุณพูดด้วยหลังทั้งหลังเลย # fe_sad # elias fe_shy
* [FREE c7_ask “คุณจะพูดอะไรกับมัน”]
    Player: ถ้าไปถึงตรงนั้น คุณจะพูดอะไรกับมัน # fe_neutral # elias fe_reads
    Narrator: เรื่องนี้เขาคิดไว้แล้ว คุณดูออก เพราะเขาตอบทันที # elias fe_shy
    Elias: “เราอยู่บ้าน” # fe_shy # player fe_sad
- Narrator: เขาเป่าลมหายใจใส่กระจก แล้วเอาแขนเสื้อเช็ด เขามองผ่านตรงที่ใสลงไปยังกระท่อม มีใครเพิ่งจุดเตาให้คุณ # elias fe_shy # FadeToBG moment_wiped # player fe_neutral
Elias: เขาต้องลืมเปิดลิ้นปล่องเตาแน่ พรุ่งนี้เช้าผมจะสอนให้ # fe_happy # player fe_happy
Elias: ผมชอบเขานะ น่ารำคาญจริง # fe_shy # player fe_happy
-> kettle

=== kettle ===
CMD FadeToBG cottage_gale_tea
CMD PlayMusic cottage_clock
Narrator: ห้าทุ่มกว่าแล้วตอนคุณเข้าบ้าน { saved_coal: ตะเกียงกำลังอยู่ในชั่วโมงมืด คุณหาประตูเจอด้วยกลิ่นควัน เขาลืมเปิดลิ้นปล่องเตา | ตะเกียงส่องอยู่เหนือหลังคา และกินไฟเท่าบ้านสี่สิบหลังของมันไป } # with player ansel_jacket # player fe_neutral
Narrator: คุณสองคนเลยจุดที่จะง่วงไปแล้ว คุณตั้งกาน้ำ เขาวางสมุดดำลงบนโต๊ะ แล้วมองมันด้วยอะไรที่คล้ายความเอ็นดู # with player ansel_jacket # ansel fe_reads
CMD ShowItem black_notebook
Ansel_jacket: ตอนนี้ผมอยากอ่านมันตั้งแต่ต้นครับ เมื่อก่อนผมออกจะกลัวพ่อที่อยู่ในนี้ # fe_shy # holds diary # player fe_neutral # FadeToBG moment_week
Player: คุณว่าหน้าแรกๆ มันติดกันอยู่นี่คะ # fe_neutral # ansel fe_shy
Ansel_jacket: ครับ มีแค่สัปดาห์ธรรมดาๆ อยู่ในนั้น ก่อนที่ท่านจะมาที่นี่ แต่ผมอยากได้สัปดาห์ธรรมดาๆ นั้นครับ # fe_shy # player fe_happy # holds diary
* [FREE c7_steam อังมันกับไอน้ำ]
    Narrator: คุณอังมันกับไอน้ำ อย่างที่ทิลดาทำกับจดหมายชาวบ้าน แกเป็นคนสอน ให้ขยับไปเรื่อยๆ และอย่าโลภ # aside # FadeToBG moment_steam
* [FREE c7_knife ส่งมีดเล่มที่บางที่สุดของยายให้เขา]
    Narrator: เขาสอดใบมีดเข้าไประหว่างหน้ากระดาษ เหมือนมีคนนอนหลับอยู่ในนั้น เขากลั้นหายใจ เขาทำได้ดี # ansel holds diary # ansel fe_reads
- Narrator: มุมหนึ่งเผยอขึ้น แล้วทั้งหน้าก็หลุดออกมา ด้วยเสียงเหมือนจูบ # ansel fe_surprised # player fe_happy # FadeToBG moment_week
Narrator: หมึกซึมไปนิดหน่อย แต่เฮนรี มูน ลายมือชัด และกดแรงตรงตัวเลข # ansel fe_reads # player fe_neutral # FadeToBG cottage_figures
Ansel_jacket: “จันทร์ ฝนตก พื้นรองเท้าใหม่ 4.50” นี่แหละพ่อ นี่พ่อเต็มๆ เลยครับ # fe_happy # player fe_happy # holds diary # FadeToBG moment_week
Ansel_jacket: “อังคาร A. ซ้อมถึงสามทุ่ม ท่อนช้าได้แล้ว” ผมครับ! ตอนนั้นผมเก้าขวบ กำลังเล่นชูมันน์อยู่! # fe_happy # holds diary # player fe_surprised
Narrator: คุณไม่เคยเห็นเขาแบบนี้ เขาใช้นิ้วไล่อ่าน และทั้งหน้าอายุเก้าขวบ
Ansel_jacket: วันศุกร์นั้นผมมีคอนเสิร์ตจริงครั้งแรกครับ ที่ศาลากลาง ผมคิดว่าพ่อมาสายแน่ เขาส่งพ่อไปดูเรือลำโน้นลำนี้อยู่เรื่อย # fe_happy # holds diary # player fe_happy
Narrator: มีอะไรบางอย่างในห้องเย็นลง คุณยังไม่รู้ว่ามันคืออะไร คุณมองเตา # ansel fe_happy # player fe_neutral # FadeToBG moment_ships
Player: ไปดูเรือเหรอคะ ฉันนึกว่าเขาทำเอกสาร # fe_neutral
Ansel_jacket: นั่นทีหลังครับ ตอนแรกท่านเป็นคนตรวจเรือ ถือค้อนมุดเข้าไปในเรือ แล้วก็ให้ผ่าน หรือไม่ให้ผ่าน # fe_neutral # holds diary # player fe_sad
Narrator: เขาพลิกหน้า หน้าถัดไปสะอาดเอี่ยม เหมือนเพิ่งเขียนวันนี้ # ansel fe_reads # player fe_reads
Narrator: คุณอ่านมันกลับหัวจากอีกฝั่งโต๊ะ คุณเร็วกว่าเขานิดหนึ่ง # player fe_surprised
Player: แอนเซล ไว้ค่อยอ่านพรุ่งนี้เถอะ # fe_sad # ansel fe_happy
Ansel_jacket: แค่วันศุกร์เองครับ อีกสามบรรทัดเอง # fe_happy # player fe_sad # holds diary
CMD PlayMusic lantern_mystery
Ansel_jacket: “ศุกร์ เรือกลไฟซอลต์เมียร์ ตรวจครั้งที่สอง ลำเรือสมบูรณ์” # fe_reads # holds diary # FadeToBG moment_friday
Narrator: นิ้วเขาเลื่อนต่อ มันอยู่บนบรรทัดถัดไปแล้ว คุณเห็นมันไปถึงตรงนั้นก่อนเขา # ansel fe_reads # player fe_surprised
Ansel_jacket: “สิบเอ็ดนาที ไม่ได้งัดแผ่นพื้นดู” # fe_surprised # instant_emotion # player fe_sad # holds diary
Narrator: กาน้ำเดือดจนแห้ง มันดังติ๊กๆ ไม่มีใครลุก # FadeToBG moment_hob
Ansel_jacket: “ทันเรือเที่ยวสี่โมงเย็น คอนเสิร์ตของ A. หนึ่งทุ่ม” # fe_reads # holds diary # FadeToBG moment_friday # player fe_sad
Narrator: เขาปิดสมุด วางมันลงตรงๆ ชิดขอบโต๊ะ แล้ววางสองมือทับไว้ แบบที่คนเราทำเวลาไม่อยากให้ฝาเปิด # ansel holds nothing # FadeToBG moment_lid
Ansel_jacket: ท่านมาทันครับ ผมเห็นท่านเดินเข้ามาตอนท่อนช้า ท่านหอบอยู่เลย ผมมีความสุขมาก # fe_shy # player fe_sad
Narrator: ข้างนอกลำแสงวนมา หรือไม่ได้วนมา คุณคงไม่ทันสังเกต
Ansel_jacket: คืนนั้นผมเล่นได้ดีมากครับ # fe_sad
-> END

// Mooring Lights, chapter 4: Something to Get Up For

VAR player_name = "นอรา"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR caught_rope = 0
VAR ending = "read"
VAR kissed = 0
VAR keepsake = "photograph"
VAR ansel = 0           // how warm things are between her and the stranger
VAR danced = "elias"    // with whom she spent the wedding: elias, ansel or frost
VAR wedding_outfit = "of2_knit"
VAR rabbit = 0       // she met the purser by the stone, and got her rabbit back

-> dawn

=== dawn ===
CMD FadeToBG lantern_dawn
CMD PlayMusic lantern_room
Narrator: ถึงเช้าคุณต้มน้ำไปแล้วห้ากา และไม่มีใครมาดื่มชา # FadeToBG moment_cross # elias fe_neutral
Narrator: แสงกลางทะเลหยุดไปตอนสี่ทุ่มแล้วไม่กลับมาอีก เอเลียสยังไม่ได้นั่งเลยตั้งแต่นั้น
Narrator: เขาใช้ดินสอกากบาทไว้บนกระจก ตรงที่เคยมีแสง # aside # FadeToBG lantern_cross
Player: ตรงนั้นมีอะไร ตามแนวนั้นน่ะ # fe_neutral # FadeToBG moment_cross
Elias_coat: น้ำ # fe_neutral
Player: แล้วหลังน้ำล่ะ # fe_neutral
Elias_coat: เกาะนอร์เรย์ ผมมองมันมาทั้งชีวิต ไกลสิบสี่ไมล์ ไม่มีตะเกียงหิ้วดวงไหนส่องถึงสิบสี่ไมล์ # fe_angry # player fe_surprised
{ kissed:
    Narrator: เมื่อคืนคุณจูบเขา แล้วทะเลก็พูดอะไรบางอย่าง ตอนนี้คุณสองคนระวังมากว่าจะเอ่ยถึงเรื่องไหนดี # player fe_shy # elias fe_shy
- else:
    Narrator: ผ้าพันคอของคุณยังอยู่บนคอเขา ไม่มีใครคิดจะเอ่ยถึงมันก่อน # player fe_shy # elias fe_shy
}
Player: อาจเป็นใครก็ได้นะเอเลียส คนที่ไปเจอสัญญาณเก่าในหนังสือสักเล่ม # fe_neutral
Elias_coat: มันไม่มีในหนังสือเล่มไหน # fe_angry # player fe_sad
Narrator: คุณรู้ ตอนโจนาห์พูดคุณก็อยู่ด้วย คุณแค่อยากลองดูว่ามันจะช่วยอะไรได้ไหม
Elias_coat: อย่าเพิ่งบอกใครนะ วันนี้อย่าเพิ่ง วันนี้เขามีงานแต่ง # fe_neutral
Player: แล้วคืนนี้ล่ะ # fe_neutral
Elias_coat: คืนนี้ผมจะนับ ถ้ามันเหมือนเดิม ผมจะคิดอะไรสักอย่าง ก่อนหน้านั้นผมไม่คิดอะไรทั้งนั้น # fe_angry # player fe_sad
Tilda_wedding: ปล่อยให้เตาดับนี่ # fe_angry # player fe_surprised # elias fe_surprised # FadeToBG lantern_dawn # with player elias_coat
Narrator: แกโผล่ขึ้นบันไดมา ในเสื้อโค้ตตัวดี กับลูกควินซ์หนึ่งลูก แกมองคุณสองคน แล้วก็มองกระจก # player fe_shy # elias fe_shy
Narrator: แล้วแกก็หยิบผ้าจากกระเป๋ามาเช็ดกระจก ทั้งบาน จากซ้ายไปขวา # aside # FadeToBG moment_cleans
Narrator: พอเช็ดเสร็จ ทะเลก็ใสจนนับคลื่นได้ กากบาทยังอยู่ แกเช็ดอ้อมมัน # aside # FadeToBG lantern_cross
Tilda_wedding: มีเปียโนต้องย้าย ได้ข่าวว่าแถวนี้มีคนรับแบก # fe_neutral # player fe_happy # elias fe_neutral # FadeToBG lantern_dawn # with player elias_coat
-> way_down

=== way_down ===
Narrator: ทางลงท่าเรือมีสองทาง ทิลดากับเอเลียสลงบันได มันใกล้กว่า แล้วก็คุยกันไม่ได้ ส่วนถนนอ้อมไปผ่านแผ่นหิน
* [FREE c4_steps ไปกับพวกเขา]
    Narrator: ลงมาครึ่งทาง ทิลดาผ่าลูกควินซ์ ได้คนละหนึ่งในสาม # FadeToBG moment_quince # with player elias_coat tilda_wedding # tilda fe_reads
    Narrator: เหมือนกัดเสารั้ว ไม่มีใครต้องพูดอะไรไปสิบนาที # player fe_surprised # FadeToBG lighthouse_day # with player elias_coat tilda_wedding # elias fe_angry
    Tilda_wedding: มันมีไว้เพื่ออย่างนี้แหละ # fe_happy
* [FREE c4_road เดินไปตามถนนคนเดียว]
    -> at_the_stone
- -> boathouse

=== at_the_stone ===
CMD PlayMusic hush
-> groom

=== groom ===
CMD FadeToBG cape_road_dusk
~ rabbit = 1
Narrator: มีคนมาถึงก่อน ข้างแผ่นหินมีชายในเครื่องแบบ ถุงทะเลวางอยู่ข้างตัว # with player purser # purser holds list # player fe_surprised # purser fe_neutral
Narrator: ฟ้ายังไม่สว่างดี เขากำลังอ่านบัญชีออกเสียง # purser fe_reads
Purser: ฟรอสต์ วิลเลียม หนึ่งที่ เที่ยวเดียว ฟรอสต์ ปีเตอร์ หนึ่งที่ เที่ยวเดียว ของวันเสาร์ # fe_sad # holds list
Narrator: นายตั๋วนั่นเอง อีกไม่กี่ชั่วโมงเขาจะแต่งงาน เขาเอานิ้ววางไว้ใต้บรรทัดก่อน แล้วจึงหันมา # purser fe_reads
Purser: ผมมาสู่ขอแม่เขาครับ ธรรมเนียมต้องขอกับญาติ ญาติก็มีอยู่แค่นี้ # fe_shy # player fe_shy # FadeToBG moment_asks
Player: แล้วเขาว่ายังไงคะ # fe_neutral
Purser: กำลังคิดอยู่ครับ ตอนเช้าพวกเขาไม่เคยเร็ว # fe_neutral
Narrator: คุณเลยรอเป็นเพื่อนเขา ข้างล่างที่ท่าเรือมีคนทำถาดหล่น แล้วเสียงมิราก็ตามมันขึ้นเขามา
Narrator: กุหลาบไม้ดอกหนึ่งหลุดออกมา ลมกลิ้งมันไปบนหญ้า มันหยุดตรงปลายรองเท้าเขา # player fe_surprised # purser fe_surprised # aside # FadeToBG cape_road_toe
Purser: ผมถือว่านั่นคือตกลงนะครับ # fe_happy # player fe_happy # FadeToBG moment_asks
Player: รีบรับไว้เลยค่ะ ก่อนเขาเปลี่ยนใจ # fe_happy
Narrator: เขาวางกุหลาบกลับไปกับดอกอื่น แล้วยังคุกเข่าข้างหนึ่งอยู่ตรงนั้น แก้เชือกถุงทะเล # FadeToBG cape_road_dusk # purser fe_reads
Purser: วันนี้ผมย้ายไปอยู่กับแก ผมเก็บของออกจากห้องบนเรือ มีอยู่อย่างหนึ่งที่ไม่ใช่ของผม # fe_neutral # with player
Narrator: ระหว่างเปลญวนกับเครื่องวัดแดด มีใครบางคนโผล่หน้าออกมา ตัวสีเทา มีหูข้างเดียว # player fe_surprised # FadeToBG moment_called_for
Narrator: ที่คอมีป้ายสัมภาระ [i]“กระต่าย จะมีผู้มารับ”[/i] # purser holds rabbit # player fe_neutral
Player: แต่มันอยู่ในกระเป๋านี่คะ ฉันเก็บเองกับมือ # fe_surprised
Purser: คุณเอามันออกมาดูไฟครับ พอเรือเทียบท่าแล้ว มันยังนั่งอยู่ท้ายเรือ # fe_shy # holds rabbit # player fe_sad
Purser: ผมเขียนจดหมายถึงแม่คุณ มันตีกลับมาทั้งที่ยังไม่เปิด ผมเลยปัดฝุ่นให้มันทุกวันศุกร์ # fe_neutral # holds rabbit
Player: ยี่สิบปีเลยเหรอคะ # fe_shy
Purser: เผื่อไว้ # fe_neutral # holds rabbit # player fe_shy
Narrator: คุณกอดมันแนบหน้า มันมีกลิ่นน้ำมันเครื่องกับซุป เมื่อก่อนมันตัวใหญ่กว่านี้มาก # player holds rabbit # purser holds nothing # player fe_shy # FadeToBG moment_rabbit
Narrator: พอคุณมองเห็นอะไรอีกครั้ง นายตั๋วกำลังยื่นบัญชีมาให้ พร้อมดินสอเปียกๆ ตาเขามองเลยคุณไปที่ทะเล # purser holds list # FadeToBG cape_road_dusk # with player purser
Purser: รบกวนเซ็นรับด้วยครับ # fe_neutral # holds list
Narrator: คุณเลยเซ็นรับกระต่ายหนึ่งตัว แล้วจัดเนกไทให้เขา เขายืนนิ่งสนิท เหมือนคนกำลังถูกชั่งน้ำหนัก # player fe_happy # purser fe_shy
-> boathouse

=== boathouse ===
CMD FadeToBG boathouse_laid
CMD PlayMusic harbor_theme
Narrator: พอสิบโมง โรงเรือก็มีโคมกระดาษ เก้าอี้หกสิบตัว กับกลิ่นหัวหอม เรือที่ต่อค้างไว้ครึ่งลำมีผ้าปูโต๊ะคลุม # aside # FadeToBG boathouse_cloth
Mira: ซ้าย! ซ้าย! นั่นมันเค้ก! ซ้าย[i]อีกข้าง[/i]สิ! # fe_angry # with player # player fe_surprised # FadeToBG boathouse_laid
Narrator: เอเลียสกับหลานบ้านฮัดดัดสามคนแบกเปียโนเข้ามา มันผ่านคุณไปที่ความสูงระดับคาง พร้อมเสียงฮัม # aside # FadeToBG moment_humming
{ ending:
- "lamp":
    Narrator: คนที่คุณไม่เคยรู้จักพยักหน้าให้คุณข้ามกองเก้าอี้ในอ้อมแขน “ระวังขั้นที่หกสิบ” พวกเขาว่า มันกลายเป็นคำอรุณสวัสดิ์ไปแล้ว # player fe_happy # FadeToBG boathouse_laid
- "shared":
    Narrator: คนที่คุณไม่เคยรู้จักพยักหน้าให้คุณข้ามกองเก้าอี้ในอ้อมแขน ป้าของใครสักคนจัดปกเสื้อให้คุณ แล้วเดินต่อโดยไม่รอคำขอบคุณ # player fe_happy # FadeToBG boathouse_laid
- else:
    Narrator: “เมื่อคืนอากาศดีนะ” ผู้คนบอกคุณข้ามกองเก้าอี้ในอ้อมแขน “ลมนิดหน่อย” พวกเขาขยิบตาแรงจนน่าจะเจ็บ # player fe_happy # FadeToBG boathouse_laid
}
Player: ให้ฉันช่วยอะไรดี # fe_happy # FadeToBG moment_busy
Mira: ช่วยอย่าใส่ชุดนั้น # fe_happy
Player: ฉันมีเสื้อผ้าอยู่สามชุดนะมิรา สองชุดเป็นของยาย # fe_shy
Mira: ฉันให้คนขนหีบของยายเธอลงมาแล้ว แล้วก็ใส่ของที่ไม่ใช่ของแกลงไปด้วย หลังผ้าใบโน่น ไปสิ! # fe_happy # player fe_happy
CMD OpenCloset wedding of2_knit wedding_outfit
{ wedding_outfit == "of5_oilskin":
    Mira: นั่นมันเสื้อกันฝน # fe_surprised # player fe_shy
    Player: ก็นี่งานแต่งที่มีบาทหลวงชอบตกลงไปในโน่นนี่ # fe_happy
    Mira: ...จองที่ข้างหลังเธอให้ฉันด้วย # fe_happy
- else:
    Mira: หมุนตัวซิ ทีนี้อยู่อย่างนั้นนะ แล้วห้ามกินอะไรที่มีบีตรูต # fe_happy # player fe_happy
}
CMD OpenHairCloset wedding {haircut}
Corvin_wedding: คุณเพลล์ คุณนั่งโต๊ะสอง ระหว่างลมโกรกกับน้องสาวนายตั๋วนะครับ ผมพยายามให้เป็นธรรมกับทุกคน # fe_neutral # holds list # player fe_surprised # FadeToBG moment_seats
Narrator: คอร์วิน ไลล์ มีผังอยู่แผ่นหนึ่ง เขาทำเองด้วยไม้บรรทัด และเขาสนุกกับมันมากกว่าที่อยากให้ใครเห็น # player fe_happy # corvin fe_happy
Player: เขาให้คุณจัดที่นั่งเหรอคะ # fe_happy
Corvin_wedding: คุณยายฟรอสต์วานผมครับ ผมเรียนท่านว่าคนเขาอาจไม่อยากให้ผมมาบอกว่าต้องนั่งตรงไหน # fe_neutral # holds list
Corvin_wedding: ท่านว่าตระกูลไลล์บอกคนที่นี่ว่าต้องนั่งตรงไหนมาแปดสิบปีแล้ว คราวนี้อย่างน้อยก็มีซุป # fe_shy # holds list # player fe_happy
Player: แล้วคุณนั่งตรงไหนคะ # fe_happy
Narrator: เขาค้นผังทั้งหน้าทั้งหลัง เขาลืมใส่ชื่อตัวเอง # corvin fe_reads # player fe_surprised
Mira: นั่งข้างฉันนี่แหละ จะได้ถือน้ำเกรวี # fe_neutral # corvin fe_shy # player fe_happy # FadeToBG boathouse_laid # with player corvin_wedding
Jonah_wedding: เรือเที่ยงผ่านทุ่นแล้วครับ! มีกัปตัน หัวหอมสี่ลัง กับผู้โดยสารหนึ่งคน เพศชาย! # fe_happy # FadeToBG boathouse_laid # with player mira
Mira: นักเปียโนฉันเอง ไปเร็ว ก่อนเขาจะเห็นอากาศแล้วหนีกลับ # fe_happy # player fe_happy
-> passenger

=== passenger ===
CMD FadeToBG harbor_arrival
CMD PlayMusic harbor_rain
Narrator: ทะเลสีกระดานชนวน มีคลื่นใต้น้ำที่เมื่อวานยังไม่มี เรือข้ามฟากเข้าเทียบแบบตะแคงๆ และอายๆ
Narrator: มีผู้ชายลงมาคนเดียว เสื้อโค้ตสีเทา กระเป๋าเดินทางหนึ่งใบ กับใบหน้าที่ถูกทะเลซักจนซีดเหมือนเสื้อเชิ้ต # with ansel # ansel fe_sad
Narrator: เขาวางกระเป๋าลง พับตั๋วครึ่งหนึ่ง แล้วพับอีกครึ่ง แล้วมองหาที่ทิ้ง # ansel holds ticket
Mira: มาสาย! # fe_angry # player fe_happy # ansel fe_surprised # FadeToBG moment_by_the_sleeve
Ansel: ครับ ผมก็คิดว่าผมมาสาย ขอโทษจริงๆ ครับ # fe_shy
Mira: เอาโน้ตเพลงมาเองหรือเปล่า # fe_neutral
Ansel: โน้ต... เปล่าครับ ผมกำลังหา... # fe_neutral
Mira: อยู่ในโรงเรือ คุณมีเวลาสิบนาที จะใส่ชุดนี้เหรอ # fe_angry # ansel fe_surprised # player fe_surprised
Narrator: เขาก้มลงดูว่าตัวเองใส่ชุดอะไรอยู่ # ansel fe_reads
Ansel: ครับ # fe_shy
Player: เขาหน้าเขียวแล้วมิรา ให้เขาหายใจก่อน # fe_happy
Mira: หายใจเป็นจังหวะสี่สี่ก็แล้วกัน เล่น “ลาก่อนกะลาสี” ได้ไหม # fe_neutral
Ansel: ผมไม่ได้เล่นมาสิบเก้าปีแล้วครับ # fe_reads # player fe_neutral
Mira: ถ่อมตัวด้วย! ชอบอะ # fe_happy # ansel fe_surprised
Narrator: เธอคว้าแขนเสื้อเขาไว้แล้ว เขาส่งสายตาข้ามไหล่มาหาคุณ แบบที่คนมองจากหน้าต่างรถไฟที่ออกก่อนเวลา # player fe_shy # ansel fe_surprised
Narrator: เขาจะบอกว่าเข้าใจผิดก็ได้ คุณเห็นเขาพยายามอยู่ แต่คนทั้งท่าเรือใส่หมวกใบสวยที่สุดมายืนยิ้มให้เขา # aside # FadeToBG harbor_arrival
Ansel: เล่นคีย์ไหนครับ # fe_shy # FadeToBG moment_by_the_sleeve
-> wedding

=== wedding ===
CMD FadeToBG boathouse_wedding
Narrator: เขานั่งลงหน้าเปียโน เหมือนคนนั่งลงที่โต๊ะซึ่งเพิ่งมีคนทะเลาะกัน # with ansel_piano # ansel fe_reads
Narrator: เขาถอดถุงมือ พับมัน แล้ววางนิ้วเดียวลงบนคีย์เดียว เบาเกินกว่าจะมีเสียง # aside # FadeToBG boathouse_gloves
Narrator: คอร์ดแรกผิด “ขออภัยครับ” เขาบอกเปียโน # FadeToBG boathouse_wedding # with ansel_piano # ansel fe_reads
CMD PlayMusic warm_evening
Narrator: แล้วมันก็ไม่ผิดอีกเลย ข้างหลังคุณมีคนวางถาดลง # ansel fe_happy
Elias_wedding: นั่นไม่ใช่เปียโนหลังที่ผมแบก # fe_surprised # with player # player fe_surprised # alone
Narrator: แต่มันใช่ มีคีย์ที่ตายไปแล้วสองตัว กับขาข้างหนึ่งทำจากไม้ลอยน้ำ เขาจับได้แล้วว่าคีย์ไหน และกำลังเล่นอ้อมมัน # alone # with ansel_piano # ansel fe_happy
Narrator: คุณยายฟรอสต์เดินเข้ามาด้วยไม้เท้าสองข้าง นายตั๋วรออยู่ใต้แถวธงสัญญาณ ซึ่งถ้าใครอ่านออก มันแปลว่า “ต้องการเรือลากจูง” # alone # with purser frost # purser fe_shy # frost fe_happy
Narrator: “ทั้งยามเจ็บไข้และยามสบายดี” บาทหลวงว่า แกยืนอยู่บนไม้กระดานแห้งๆ ห่างจากทุกสิ่งพอสมควร # FadeToBG moment_in_case
Purser: เผื่อไว้ # fe_neutral
Frost: เผื่ออะไร # fe_happy
Purser: เผื่อทุกอย่าง # fe_shy # frost fe_happy
Narrator: เขาหยิบดินสอ เลียปลาย แล้วเขียนชื่อแกลงในบัญชี เขียนพาดไปทั้งหน้า # aside # FadeToBG wedding_list
Narrator: คุณควานหาผ้าเช็ดหน้า คอร์วินยื่นของเขามาให้โดยไม่หันหน้ามา ผืนนั้นก็มีรอยชุนเหมือนกัน # player fe_sad # corvin fe_sad # FadeToBG moment_hanky
Mira_wedding: ถ้าแกร้องฉันก็จะได้ร้อง! ทำไมแกไม่ร้องสักที! # fe_angry # player fe_shy # FadeToBG boathouse_wedding # with player tilda_wedding
Tilda_wedding: เขาร้องของเขาหมดไปแล้ว # fe_neutral # player fe_sad
Narrator: แล้วพวกเขาก็ดันโต๊ะไปชิดผนัง ชายที่เปียโนมองไปรอบๆ เผื่อจะมีใครสั่งให้หยุด ไม่มีใครสั่ง # player fe_happy # mira fe_surprised # FadeToBG boathouse_wedding # with player mira_wedding
Mira_wedding: อย่ามัวยืนอยู่! ต้องมีคนเต้นเป็นคนแรก แล้วรองเท้าฉันก็มีแต่เกรวี! # fe_happy # player fe_surprised
* [FREE c4_elias ชวนเอเลียส]
    ~ danced = "elias"
    ~ elias += 1
    -> with_elias
* [FREE c4_pages ไปนั่งข้างนักเปียโน]
    ~ danced = "ansel"
    ~ ansel += 1
    -> with_ansel
* [FREE c4_bride ชวนเจ้าสาว]
    ~ danced = "frost"
    -> with_frost

=== with_elias ===
Player: เต้นกับฉันนะ # fe_shy # alone # with elias_wedding # elias fe_surprised
Elias_wedding: ผมไม่เต้น # fe_neutral
Player: แล้วไปงานแต่งคุณทำอะไรล่ะ # fe_happy
Elias_wedding: ผมแบก # fe_neutral # player fe_happy
Narrator: เขาคิดเรื่องนี้ดู คุณเห็นความคิดนั้นโผล่มา แล้วเห็นเขาก้มดูใต้ท้องมันว่ามีตรงไหนผุไหม # elias fe_surprised
CMD FadeToBG moment_carry
Narrator: แล้วเขาก็อุ้มคุณขึ้นเฉยๆ แขนข้างหนึ่งใต้เข่า เดินรอบโรงเรือตามจังหวะเพลง ตามองตรงไปข้างหน้า
CMD FadeToBG moment_carry
Player: เอเลียส คนมองกันหมดแล้ว # fe_shy
Elias_wedding: เขามองเปียโน # fe_neutral
Narrator: ไม่จริงเลย พวกหลานบ้านฮัดดัดเริ่มปรบมือแล้ว # player fe_happy # elias fe_shy
Player: ฉันเดินเองได้นะ # fe_happy
Elias_wedding: รู้ # fe_happy
Narrator: เขาเดินสองรอบ กับอีกรอบแบบช้าๆ ตอนวางคุณลง เขาวางเหมือนวางแก้ว แล้วจับศอกไว้จนแน่ใจว่าคุณยืนอยู่ # player fe_shy # elias fe_shy
-> cake

=== with_ansel ===
Narrator: คุณนั่งลงตรงปลายม้านั่ง เขาขยับให้มากกว่าที่มีให้ขยับ # alone # with player ansel_piano
Ansel_piano: จะมาช่วยพลิกโน้ตให้เหรอครับ # fe_shy # player fe_happy
Player: ไม่มีโน้ตนี่คะ # fe_neutral
Ansel_piano: ครับ ไม่มี แต่ผมเคยมีคนพลิกให้เสมอ เพิ่งรู้ตัวว่ายังเว้นที่ไว้ให้อยู่ # fe_shy # player fe_shy
CMD FadeToBG moment_pages
Narrator: คุณเลยเฝ้ามองมือเขา พอเขาพยักหน้า คุณก็เอื้อมไปพลิกหน้ากระดาษที่ไม่มีอยู่จริง เขาผ่อนลมหายใจ เพลงเดินต่อ
CMD FadeToBG moment_pages
Player: เมื่อกี้คุณบอกว่าสิบเก้าปี # fe_neutral
Ansel_piano: ตอนนั้นผมสิบขวบ เปียโนที่บ้านถูกขายไป หลังจากนั้นผมก็บอกว่าผมไม่เคยชอบมันอยู่แล้ว # fe_shy
Ansel_piano: เราพูดแบบนั้นเพื่อลงโทษใครสักคน แล้วมันก็กลายเป็นพูดไปแล้วครับ # fe_sad # player fe_shy
Narrator: เขาพยักหน้า คุณพลิกหน้า แขนเสื้อคุณบังสายตาเขา เขาเลยเล่นสี่ห้องถัดไปทั้งที่หลับตา
Ansel_piano: พลิกเร็วไปครับ # fe_happy # player fe_happy
Player: เพลงมันยากนี่คะ # fe_happy
-> cake

=== with_frost ===
Player: คุณยายฟรอสต์คะ ขอเต้นด้วยได้ไหม # fe_shy # alone # with frost # frost fe_surprised
Frost: กว่าจะมีคนชวน ระวังยายกันเหลือเกิน ยายอยากจะกรี๊ด # fe_happy
Narrator: แกยื่นไม้เท้าให้บาทหลวง ซึ่งเกือบสะดุดมันล้ม # player fe_happy
Narrator: แกไม่มีน้ำหนักเลย ตัวหอมการบูรกับเหล้าจิน แกวางเท้าทั้งสองลงบนเท้าคุณ แบบที่เด็กๆ ทำ แล้วบอกว่า “ไป” # FadeToBG moment_waltz
CMD FadeToBG moment_waltz
Narrator: คุณก็ไป หมุนจนโคมไฟกลายเป็นเส้นยาวเส้นเดียว แกหัวเราะแบบไม่มีเสียง ปากอ้ากว้าง
Narrator: “ยายเคยเต้นกับเจ้าวิลตรงนี้” แกพูดที่ข้างหูคุณ “มันห้าขวบ ยืนบนเท้ายาย ยายก็คิดว่า อยากรู้จังว่ามันเป็นยังไง”
CMD FadeToBG moment_waltz
Player: แล้วเป็นยังไงคะ # fe_shy # frost fe_happy
Narrator: “สูงดี” คุณยายฟรอสต์ว่า นายตั๋วยืนรอแกอยู่ริมฟลอร์ กับไม้เท้าและน้ำหนึ่งแก้ว # player fe_happy
Narrator: “ถ้าหนูขาดเหลืออะไรนะ” แกว่า “ยายหมายถึงเก้าอี้สักตัว หรืออะไรก็ได้” # player fe_shy
-> cake

=== cake ===
CMD PlayMusic harbor_theme
Narrator: นายตั๋วต้องกล่าวอะไรสักหน่อย เขากลุ้มเรื่องนี้มาตั้งแต่สิงหาคม เขาลุกขึ้น คลี่บัญชีออก แล้วอ่านวันที่ # alone # with player purser # purser holds list # FadeToBG boathouse_wedding # purser fe_reads
Purser: สี่สิบปี ผมจดชื่อคนที่จากไปมาเก้าพันกว่าคน จดกันตรงสะพานเรือ แล้วก็บอกว่า ระวังเท้านะครับ # fe_neutral # holds list # frost fe_happy # with frost
Purser: ผมไม่เคยมีช่องสำหรับคนกลับมา ไม่เคยมีใครขอ # fe_sad # holds list # player fe_neutral
Narrator: เขาใช้นิ้วไล่หาบรรทัด
Purser: เมื่อวันพฤหัส ผมตีเส้นเพิ่มไว้ช่องหนึ่ง # fe_shy # holds list # player fe_shy
Narrator: แล้วเขาก็นั่ง อีกพักใหญ่กว่าใครๆ จะเข้าใจว่ามันจบแล้ว ใต้โต๊ะ คุณยายฟรอสต์คว้าแขนเสื้อเขาไว้ # frost fe_shy # FadeToBG moment_tablecloth
Narrator: คุณพิจารณาผ้าปูโต๊ะ มันเป็นของเรือ และสะอาดมาก ทุกคนใจดีพอที่จะหันไปมองเค้ก # aside # FadeToBG moment_wedding_cake
Mira_wedding: เค้กจ้า! ข้างในมีของ กัดให้เป็นผู้ดีหน่อยนะ! # fe_happy # alone # with player # player fe_surprised # FadeToBG boathouse_wedding
Player: ข้างในมีอะไร # fe_surprised
Mira_wedding: โชคไง มีอยู่ชิ้นนึงที่มีโชค ส่วนใหญ่เป็นเหรียญ มีปีนึงเป็นที่อุดฟัน แต่เจ้าของได้คืนไปแล้ว # fe_happy
* [FREE c4_corner ชิ้นตรงมุม ที่มีสมอน้ำตาล]
    CMD RandomReward ml4_cake Diamonds 3
    Narrator: มีอะไรกระทบฟันดังกริ๊ก คุณเอามันออกมาเงียบที่สุดเท่าที่ทำได้ น้องสาวนายตั๋วเห็นเข้า แล้วก็เริ่มปรบมือ # player fe_shy
* [FREE c4_middle ชิ้นตรงกลาง ที่ไม่มีใครเอา]
    CMD RandomReward ml4_cake Diamonds 3
    Narrator: มันไหม้นิดๆ ตามประสาชิ้นกลาง ข้างในมีเหรียญห่อกระดาษไข บนกระดาษเขียนว่า “ว่าแล้วว่าต้องเป็นเธอ M.” # player fe_happy
- Narrator: คุณยกจานไปให้ชายที่เปียโน เขายังไม่ได้กินอะไร เขามองไปทั่วห้อง หน้าแล้วหน้าเล่า เหมือนกำลังนับ # without mira # with ansel # FadeToBG boathouse_wedding # ansel fe_neutral
Player: คุณเล่นเพราะมากเลยค่ะ นี่ เค้กลูกพลัม # fe_happy # FadeToBG moment_slice # ansel fe_reads
Ansel: ขอบคุณครับ ขอถามอะไรหน่อยได้ไหมครับ คุณผู้หญิงที่โพกผ้าสีเหลืองคนนั้น อายุประมาณเท่าไร # fe_neutral
Player: มิราเหรอคะ ยี่สิบแปด ทำไมคะ # fe_neutral
Ansel: แล้วเธอได้หูมาจากคุณแม่หรือเปล่าครับ # fe_neutral # player fe_surprised
Narrator: ดูเหมือนเขาจะถามจริงๆ คุณมองหูมิรา มันก็เป็นหู # mira fe_happy # FadeToBG boathouse_wedding # with mira_wedding
Jonah_wedding: ขอโทษจริงๆ ครับ! ผมมีเรื่องต้องพูด แล้วผมก็จะพูดดังเกินไปด้วย! # fe_shy # player fe_surprised # ansel fe_surprised # FadeToBG boathouse_wedding # with player ansel # without mira
Narrator: เขายืนอยู่ที่ประตู หูฟังคล้องคอ ลมแทรกผ่านเขาเข้ามาดับโคมไปครึ่งห้อง # aside # FadeToBG boathouse_blown
Jonah_wedding: นักเปียโนติดต่อมาครับ เขาตกเรือ เขาอยู่แผ่นดินใหญ่ เขาเป็นหวัด # fe_neutral # player fe_surprised # ansel fe_shy # FadeToBG boathouse_wedding # with player ansel
Narrator: ห้องทั้งห้องใช้เวลาพักหนึ่งกว่าจะหันกลับมา เก้าอี้หกสิบตัวลั่นเอี๊ยดทีละตัว # aside
Mira_wedding: แล้วนั่นใคร # fe_surprised # instant_emotion # player fe_surprised # without jonah # ansel fe_shy
CMD PlayMusic lantern_mystery
Narrator: เขาลุกขึ้นยืนแล้ว มือหนึ่งถือเค้ก และกำลังมองหาที่วาง # ansel fe_shy
Ansel: ผมพยายามจะบอกแล้วครับ ตั้งแต่บนท่าเรือ ขอโทษอย่างยิ่งครับ ผมสนุกมากเลย # fe_shy
Ansel: ผมชื่อแอนเซล มูน มาจากบริษัทนอร์เทิร์นมิวชวล ฝ่ายสินไหมครับ # fe_neutral # player fe_surprised # mira fe_surprised
Narrator: มีจานแตกใบหนึ่ง ในโรงเรือ กว่าของจะตกถึงพื้นนั้นไกลมาก # aside # FadeToBG boathouse_shards
Corvin_wedding: ประกันภัย # fe_angry # alone # FadeToBG boathouse_wedding
Ansel: ครับ ผมมีคำถามเกี่ยวกับเรือลำหนึ่ง เรื่องมันนานมากแล้วละครับ # fe_neutral # corvin fe_surprised
Narrator: แล้วจู่ๆ ซอลต์เมียร์ทั้งเมืองก็นึกขึ้นได้ว่าตั้งหม้อทิ้งไว้บนเตา
Narrator: พวกเขากลับกันอย่างสุภาพ หยิบเสื้อโค้ต หยิบลูก บาทหลวงหยิบซุป สองนาทีต่อมาก็ไม่เหลือใครนอกจากเก้าอี้หกสิบตัว # without corvin mira # FadeToBG boathouse_left # aside
Narrator: เจ้าสาวออกไปคนสุดท้าย แกหยุดตรงหน้าเขา “เล่นเพราะเหลือเกินพ่อหนุ่ม” แกว่า “น่าเสียดายจริงๆ” # frost fe_sad # with player ansel frost # ansel fe_sad # player fe_neutral
-> everyone_left

=== everyone_left ===
CMD FadeToBG moment_come
-> empty

=== empty ===
Narrator: ตรงประตูหลัง มิราโบกมือให้คุณทั้งสองแขน ปากขยับเป็นคำว่าอะไรสักอย่าง ถ้าไม่ใช่ “มา” ก็ “หนี” # with player mira_wedding # mira fe_surprised # player fe_surprised # FadeToBG moment_come
Narrator: แอนเซล มูน นั่งกลับลงไปกลางเก้าอี้พวกนั้น เขากำลังกินเค้ก เพราะคุณเป็นคนยกมาให้ # player fe_sad # FadeToBG moment_slice # ansel fe_reads
* [FREE c4_go ออกไปหาคนอื่นๆ]
    -> outside
* [PRICE_TIER 103 ID c4_piano อยู่กับเขา แล้วลงกลอนประตู]
    ~ ansel += 2
    -> nocturne

=== outside ===
CMD FadeToBG harbor_boxes
CMD PlayMusic night_water
Narrator: พวกเขายืนอยู่หลังลังปลา กันครบทุกคน ในชุดไปงานแต่ง ลมเริ่มแรงแล้ว # with player mira_wedding corvin_wedding # mira fe_surprised # corvin fe_reads
Mira_wedding: ฉันลากแขนเขามา! ฉันให้[i]เค้ก[/i]เขา! ฉันขอเพลง “ลาก่อนกะลาสี” ต่อหน้า[i]แม่ม่าย[/i]! # fe_angry # player fe_shy
Corvin_wedding: เขาจะขอดูเอกสารเรือ แล้วก็ขอดูยอดเงิน เขาจะสุภาพอย่างยิ่ง พวกนี้สุภาพเสมอ ก่อนจะลงมือนับ # fe_angry # player fe_sad
Elias_wedding: วันเดียวเขาทำอะไรไม่ได้มากหรอก # fe_neutral # alone # with player
Jonah_wedding: ไม่ใช่วันเดียวครับ ผมมีพยากรณ์ พายุจากไอซ์แลนด์กำลังมา แล้วมันพาครอบครัวมาด้วย # fe_sad # player fe_surprised # alone # with player elias_wedding
Jonah_wedding: เรืองดออกจนถึงวันอาทิตย์ เขากลับไม่ได้ครับ # fe_neutral # player fe_sad # elias fe_angry
Narrator: ทุกคนฟังประโยคนั้นอยู่พักหนึ่ง หลังฝาไม้ ในโรงเรือว่างๆ มีคนเริ่มซ้อนเก้าอี้ ซ้อนอย่างเรียบร้อยมาก
Mira_wedding: เขาเก็บของให้เราด้วย โอ๊ย แย่ที่สุด เขาเป็น[i]คนดี[/i] # fe_sad # without jonah
Tilda_wedding: ต้องมีใครไปคุยกับเขา # fe_neutral # player fe_neutral # alone # with player mira_wedding
Narrator: คุณสังเกตว่ารอบตัวคุณกว้างขึ้น คนสี่ร้อยคนถอยไปหนึ่งก้าว # without mira tilda # player fe_surprised
Player: ฉันเหรอ ฉันเพิ่งมาอยู่ได้สามวันเองนะ! # fe_angry
Tilda_wedding: ก็นั่นแหละ แกไม่รู้อะไรเลย ไม่รู้ต่อไปนะ # fe_happy # player fe_neutral
Narrator: เอเลียสเอาเสื้อโค้ตของเขาคลุมให้คุณ เขาจัดปกอยู่นานกว่าที่ปกเสื้อต้องการไปหน่อย # without mira tilda # aside # FadeToBG moment_coat
Elias_wedding: ผมจะอยู่ที่กระจก สามทุ่มห้าสิบ # fe_shy # player fe_shy # with player
-> uphill

=== nocturne ===
CMD PlayMusic harbor_rain
Narrator: คุณเลื่อนกลอนปิด ที่ลานข้างนอก มิราเอามือปิดตา # FadeToBG boathouse_bolted # with player
Ansel: ไม่ต้องอยู่ก็ได้นะครับ ปกติเขาก็ไม่อยู่กัน # fe_reads # FadeToBG moment_bolted
Player: เขาหนีกันแบบนี้ตลอดเลยเหรอคะ # fe_neutral
Ansel: ปกติเขาเชิญผมนั่งก่อนครับ # fe_happy # player fe_happy
Narrator: มีเก้าอี้หกสิบตัว คุณไม่เคยเห็นเขายิ้มมาก่อน มันยกขึ้นข้างเดียว แล้วเขาก็เก็บมันกลับไปเหมือนปากกาดีๆ สักด้าม # ansel fe_happy # player fe_shy
Player: เล่นเพลงที่ไม่มีใครขอสิคะ # fe_happy
CMD FadeToBG boathouse_nocturne
CMD PlayMusic lilacs_at_nine
Narrator: ลมเอนตัวพิงประตู โคมดับไปทีละดวงจนเหลือดวงเดียวบนเปียโน กับมือของเขาในแสงนั้น
Narrator: เป็นเพลงช้า ขึ้นต้นเหมือนเข้าผิดประตู มันหันกลับ ขอโทษ แล้วลองประตูถัดไป
Player: เพลงอะไรคะ # fe_neutral # FadeToBG moment_unfinished
Ansel_piano: ไม่ทราบครับ พ่อผมชอบฮัมตอนโกนหนวด ผมไม่เคยสืบได้ว่ามันคือเพลงอะไร # fe_shy # player fe_neutral
Narrator: มันไต่ขึ้นไป คุณคิดว่า เอาละ มันจะถึงแล้ว แล้วตรงนั้นเอง เขาก็ยกมือออก # player fe_happy
Player: เล่นต่อสิคะ! # fe_surprised
Ansel_piano: ไม่ได้ครับ พ่อหยุดตรงนี้ทุกที ผมคิดว่าท่านคงโกนถึงคางพอดี # fe_shy # player fe_happy
Narrator: คุณหัวเราะกันทั้งคู่ แล้วเขาก็ไม่หัวเราะ เขามองแป้นคีย์ # ansel fe_reads # player fe_happy
Ansel_piano: ผมจะแต่งตอนจบเองก็ได้ เห็นว่าคนเขาก็ทำกัน # fe_neutral # player fe_sad
Player: อย่าเลยค่ะ # fe_angry
Narrator: คุณวางมือลงบนคอร์ดสุดท้าย ตรงที่มือเขาเคยอยู่ คีย์ยังอุ่น เขาวางมือตัวเองไว้ข้างๆ เว้นไว้หนึ่งคีย์ขาว # player fe_shy # ansel fe_shy # FadeToBG moment_gap
Narrator: แค่นั้นเอง คุณสองคนนั่งอยู่หน้าเก้าอี้ว่างทั้งงานแต่ง ส่วนลมก็พยายามร้องทำนองนั้นให้ถูก ซ้ำแล้วซ้ำเล่า
Ansel_piano: เทียนจะหมดแล้ว ผมควรบอกคุณว่าผมมาทำไม ก่อนจะมืด มันจะดูดีกว่าครับ # fe_neutral # FadeToBG moment_unfinished
-> uphill

=== uphill ===
CMD FadeToBG moment_turns
Narrator: สามทุ่มครึ่ง คุณเดินขึ้นแหลมกับคนของบริษัทประกัน ลมแรงจนต้องผลัดกันพูด # FadeToBG moment_turns
Player: ที่บ้านไม่มีใครรออยู่เหรอคะ # fe_neutral
Ansel: มีต้นไม้ต้นนึงครับ # fe_neutral # player fe_happy
Narrator: เขาอุ้มกระเป๋าเดินทางไว้ในอ้อมแขนเหมือนมันอาจตื่นขึ้นมา ทุกครั้งที่ลำแสงวนมา เขาจะหยุดให้มันผ่านไปก่อน # ansel fe_reads # player fe_happy
Player: ไม่ต้องหลีกให้มันหรอกค่ะ มันไม่ถือ # fe_happy # ansel fe_neutral
Ansel: ผมอ่านเรื่องมันมาตั้งแต่อายุยี่สิบสามครับ จะให้เดินตัดหน้าเฉยๆ คงไม่ได้ # fe_shy
Player: แล้วคุณนามสกุลมูนจริงๆ เหรอคะ # fe_happy
Ansel: ครับ ทำไมครับ # fe_neutral
Player: มูนแปลว่าพระจันทร์ ที่นี่ประภาคาร คุณเป็นคู่แข่งเขานะ # fe_happy
Narrator: เขาพิจารณาเรื่องนี้ เจ็ดก้าวต่อมาเขาก็หัวเราะออกมาหนึ่งครั้ง แล้วหันไปดูว่าใคร # ansel fe_happy
Narrator: แล้วเขาก็ไม่หัวเราะแล้ว เขามองผ่านคุณไป มองทะเล # ansel fe_surprised # player fe_neutral # FadeToBG moment_behind_her
Ansel: มีไฟอีกดวงอยู่ตรงโน้นด้วยครับ # fe_surprised # player fe_surprised
Narrator: คุณไม่หันไป ไม่จำเป็นต้องหัน สูงขึ้นไปหลังกระจกห้องตะเกียง มีผู้ชายคนหนึ่งกำลังนับ
Narrator: ยาว คุณคิด ยาว
Ansel: แล้วก็สั้นครับ มันแปลว่าอะไร # fe_neutral
CMD TimerStart 8 2
Player: อันนั้นเหรอ # fe_shy
* [FREE c4_fisher “ชาวประมงค่ะ”]
    Player: ชาวประมงค่ะ # fe_happy
    Ansel: อากาศแบบนี้เหรอครับ # fe_surprised
    Player: เขาเป็นชาวประมงที่ไม่เก่ง # fe_neutral
* [FREE c4_nothing “ฉันไม่เห็นอะไรเลย”]
    Player: ฉันไม่เห็นอะไรเลยค่ะ # fe_neutral
    Narrator: เขามองจากทะเลมาที่คุณ คุณยืนหันหลังให้มันอยู่ # player fe_shy
    Ansel: ครับ # fe_neutral # player fe_shy
- Narrator: เขาหยิบสมุดจากเสื้อโค้ตมาจดเวลา ลมช่วยพลิกหน้าให้ # ansel holds notebook # player fe_sad # FadeToBG lighthouse_hill # with player ansel
-> letter

=== letter ===
CMD FadeToBG inn_keys
CMD PlayMusic cottage_clock
Narrator: ซอลต์เมียร์มีโรงแรมแห่งเดียว คืนนี้เต็ม เจ้าของว่าอย่างนั้น พลางมองกุญแจแปดดอกบนตะขอแปดตัว # FadeToBG inn_keys # aside
Narrator: แอนเซล มูน เลยต้องมาแขวนเสื้อโค้ตในครัวของคุณ เขาถามว่าตะปูอยู่ไหน เขาเช็ดตะปู # FadeToBG cottage_tea # with player ansel
Player: นอนม้ายาวตัวนั้นได้นะคะ มีลมโกรก แต่มันคุ้นกับคน # fe_neutral # with ansel
Ansel: ขอบคุณมากครับ ผมควรเรียนคุณว่าคนที่รอผมอยู่ไม่ใช่คุณ แต่เป็นคุณเฮสเตอร์ เพลล์ # fe_neutral # player fe_surprised
Narrator: ลมหยุดไปวินาทีหนึ่ง แบบที่มันทำเวลาอยากฟังอะไร
Player: ยายฉันเสียไปเมื่อเดือนกันยาค่ะ # fe_sad
Narrator: เขาไม่ได้พูดว่าเสียใจด้วย เขาลุกจากเก้าอี้ ยืนแขนแนบลำตัวอยู่ตรงนั้น จนนานพอแล้ว # ansel fe_sad
Ansel: งั้นท่านคงเขียนฉบับนี้ไว้ก่อนหน้านั้นไม่นาน # fe_neutral # player fe_surprised
Narrator: จากกระเป๋าอก เขาหยิบซองที่เปิดด้วยมีด และอ่านมาแล้วจนนุ่ม # ansel holds envelope # ansel fe_reads
CMD ShowItem old_letter
Narrator: ดินสอแท่งนี้ ที่ไหนคุณก็จำได้ # player holds letter # ansel holds nothing # player fe_reads # FadeToBG moment_patience
Narrator: [i]“คุณมูนที่นับถือ ฉันรออยู่ว่าเมื่อไรพวกคุณสักคนจะถาม มาเดือนพฤศจิกายนเถอะ เรือว่างครึ่งลำ ตู้กับข้าวก็เหมือนกัน”[/i]
Narrator: [i]“หลานสาวฉันจะชงชาให้ บอกแกว่าคุณตามหาอะไร แกยังไม่รู้หรอกว่าตัวเองรู้มากแค่ไหน”[/i]
Player: ยายรู้ว่าคุณจะมา แล้วก็รู้ว่าฉันจะอยู่ที่นี่ # fe_shy # holds letter
Ansel: มีปัจฉิมลิขิตด้วยครับ ผมคิดถึงมันอยู่ไม่น้อย # fe_neutral # player fe_neutral
Narrator: คุณพลิกหน้า # player fe_reads
Narrator: [i]“ป.ล. ตอนแรกแกจะโกหกคุณ ปล่อยแกไปเถอะ มันเป็นกรรมพันธุ์”[/i] # instant_emotion # player fe_surprised
Narrator: กาน้ำเริ่มร้อง แอนเซล มูน มองคุณข้ามโต๊ะ ในมือมีดินสอ กับความอดทนอีกเหลือเฟือ # player fe_shy
Ansel: จริงหรือเปล่าครับ # fe_neutral
Player: ไม่จริงค่ะ # fe_happy # holds letter
-> END

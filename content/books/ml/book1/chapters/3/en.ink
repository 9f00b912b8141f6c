// Mooring Lights, chapter 3: Two Long, One Short

VAR player_name = "Nora"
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
Narrator: Tilda comes in. She wipes her feet, although the floor deserves it less than the boots. # with player elias tilda # player fe_surprised # elias fe_sad # tilda fe_reads
Tilda: Put some water on. I can't do this without something to hold. # fe_reads # FadeToBG moment_widows # player fe_angry
Tilda: They had four widows on the tenth, and no bodies. And a man from the insurance, with two papers. # fe_sad
Tilda: Paper one. The ship was rotten. Then nobody gets a penny, and old Lisle goes to prison. # fe_neutral
Tilda: Paper two. The keeper slept. Then it's an accident. They pay for accidents. # fe_neutral
Elias: How much? # fe_angry
Tilda: Enough. Every month, for each family. One of the four was my little sister. She'd been married since Easter, and all she had was a coat. # fe_sad # elias fe_sad # player fe_sad
Narrator: The kettle begins to tick. # FadeToBG moment_hob
Tilda: So I went up to Hester and asked. I had a speech. She said yes before I'd got to the second sentence. # fe_shy # FadeToBG moment_widows
Player: And my mother? # fe_angry
Tilda: Ruth asked her that night, is it true? And the man with the papers was sitting right there. # fe_sad # player fe_sad
Tilda: You were on the Friday boat, with your rabbit. # fe_shy
Player: She paid for it with us. # fe_angry
Tilda: Yes. # fe_neutral # nods
Tilda: I've sat next to that for twenty years. I thought if I sat there long enough, it'd be a sort of company. # fe_sad # player fe_neutral
* [FREE c3_angry "You should have told somebody."]
    Player: You should have told somebody. You had twenty years. # fe_angry
    Tilda: I had. Every morning I got up to do it. Then I saw the smoke from Mira's oven. # fe_sad # player fe_reads # sighs
* [FREE c3_cup Give her the cup]
    Narrator: You put the cup into her hands and close them round it. They're very small hands. # tilda holds cup # player fe_reads # FadeToBG moment_hold # tilda fe_reads
    Tilda: Don't be nice. I've got nothing to wear for that. # fe_shy # holds cup # looks_away
- Player: And the lamp, the night I came? That was you. # fe_surprised # FadeToBG moment_hold
{ saw_ladder:
    Tilda: Up that ladder. You'd seen the rungs. I thought, if she looks at my boots once more I'll bite her. # fe_happy # player fe_surprised # elias fe_neutral # holds cup
- else:
    Tilda: There's an iron ladder up the cliff. Seventy years old, and this knee. # fe_neutral # player fe_surprised # elias fe_neutral # holds cup
}
Tilda: Hester's orders. "Light it the night she comes. So she can see there's somebody home." # fe_shy # holds cup # player fe_shy
Player: And the tea? There was tea. I've been frightened of that tea since yesterday. # fe_angry
Tilda: You'd had a long journey. # fe_neutral # player fe_shy # holds cup # elias fe_happy # shrugs
Narrator: You have to look at the fire for a while. # player fe_reads
Player: Where's the page, Tilda? # fe_neutral # FadeToBG moment_fell_off
Tilda: She cut it out so that Lisle wouldn't find it. She wouldn't tell me either. She said you'd know. # fe_neutral # holds cup # denies
Tilda: "It's where she always fell off." # fe_neutral # elias fe_neutral # holds cup
Player: Where I always fell off... # fe_reads
* [FREE c3_step The sixtieth step]
    Player: The loose step! # fe_happy
    Tilda: You were never allowed up there. You fell off plenty of other things. # fe_neutral
    Narrator: Elias clears his throat. He's gone a little red. # elias fe_shy # player fe_surprised # elias looks_away
* [FREE c3_quay The end of the quay]
    Player: The quay. I went right over the end of it! # fe_happy
    Elias: You did. But not on foot. # fe_happy # player fe_surprised # nods
* [FREE c3_bike The bicycle]
    ~ elias += 1
    Player: The bicycle. One pedal. I fell off it every single day. # fe_happy
    Narrator: Elias looks at you as if you'd just joined two boards without a gap. # elias fe_happy
- Elias: I fished it out, that summer. I was going to mend it and give it back. # fe_shy # player fe_surprised # tilda fe_happy
Elias: Then you'd left. It seemed rude to sell it. # fe_shy # player fe_shy # shrugs
-> page

=== page ===
CMD FadeToBG boathouse_bicycle
CMD PlayMusic lantern_mystery
Narrator: At midnight you let the red thing down from the rafters. It still has one pedal. It's beautifully painted.
Player: You painted it? # fe_surprised # with elias # elias fe_shy # FadeToBG boathouse_night
Elias: Every few years. It's good to have something that's never finished. # fe_shy # player fe_happy # shrugs
Elias: She came by in the spring. Looked at it for a long time. Asked for a screwdriver and a cup of tea. # fe_neutral # player fe_surprised
Narrator: The left handlebar grip is newer than the right. Inside the tube there's a roll of paper, thin as a cigarette. # player holds page # player fe_surprised # elias fe_surprised # aside # FadeToBG boathouse_tube
Narrator: [i]"9 November. Wind west, fresh. Lamp lit at dusk and burning as I write."[/i] # FadeToBG boathouse_night # with player elias # player holds page # player fe_reads # elias fe_reads
Narrator: [i]"Ten to ten: Constance signals. Two long, one short. Two minutes to ten: she breaks in half in open water."[/i] # player fe_reads # elias fe_reads
Narrator: [i]"She did it slowly, like bread. There was no sound at all."[/i] # instant_emotion # aside # elias fe_sad # FadeToBG sea_halves
Narrator: [i]"I had put the kettle on."[/i] # FadeToBG moment_steam
CMD FadeToBG moment_floor
Narrator: He folds up next to the bicycle, all of him, like a carpenter's rule. You sit down on the floor and hold on.
CMD FadeToBG moment_floor
Elias: Two long, one short. He was nearly home. He wasn't frightened. # fe_sad # player fe_sad
Player: No. He was happy. You heard him. # fe_shy # denies
CMD PlayMusic boathouse_plane
Narrator: Much later he blows his nose on a piece of sailcloth, and neither of you thinks of going home.
Elias: I've got the other pedal. Since I was eleven. # fe_shy # FadeToBG moment_one_pedal # player fe_reads
Player: And you never put it on? # fe_neutral
Elias: Then it'd have been finished. I'd have had to take it to somebody. # fe_reads
Narrator: He takes it out of a drawer. It's wrapped in a page of newspaper from another century. # player fe_reads # elias fe_reads
Elias: It's your bicycle. Well. It's Mira's. You're the one who stole it. # fe_happy # player fe_happy # chuckles
* [FREE c3_pedal Screw it on]
    ~ pedals = 2
    Narrator: It goes on with half a turn too many. Elias shuts his eyes at the sound, but he lets you. # elias fe_surprised # FadeToBG moment_spanner
    Player: There. Finished. # fe_happy # FadeToBG boathouse_night
    Elias: Horrible. Now I'll need something else to never finish. # fe_happy
    Narrator: He doesn't look at the boat when he says it. # elias fe_shy # elias looks_away
* [FREE c3_nopedal Leave it with one]
    Player: No. Leave it. I never once got where I was going on that bicycle. # fe_neutral
    Elias: That's a reason to mend it. # fe_happy
    Player: It got me here. # fe_shy
    Narrator: He wraps the pedal up again. He's smiling at the newspaper. # elias fe_reads # elias chuckles
- Narrator: Outside, a little before dawn, it stops raining. It's the ninth of November. # elias fe_sad # player fe_neutral
-> board

=== board ===
CMD FadeToBG cottage_room
CMD PlayMusic cottage_clock
Narrator: He walks you home, because it's on his way, if you live in the sea. In the cottage somebody has kept the fire in, and left a pear core on the hearth. # aside # FadeToBG cottage_core
Narrator: He stops at the window sill. You'd forgotten the draughts board. # player fe_reads # FadeToBG moment_sill # elias fe_reads
{ moved_piece:
    Elias: Somebody's moved. # fe_surprised
    Player: That was me. The first night. I thought E could do with some help. # fe_shy
    Elias: I was leaving that piece there. # fe_reads
    Player: But it took two! # fe_angry
    Elias: And then she takes five. It was a trap. She'd been building it since August. # fe_happy # player fe_surprised
    Narrator: He looks at the board for a long time. Then he moves the white piece for her, in five small jumps, and takes off his own men one by one. # elias fe_reads # player fe_reads # FadeToBG moment_jumps
    Elias: There. She'd have been so pleased. # fe_happy # player fe_shy
- else:
    Elias: You didn't touch it. # fe_reads # FadeToBG moment_sill
    Player: It said it was black's move. I thought, maybe black's coming back. # fe_shy
    Elias: I couldn't. If I move, it's over in four. I've looked at it from every side. I looked in through the window, once. # fe_sad # player fe_sad # denies
    Narrator: He rubs a little dust from the sill with his thumb, all round the board, and leaves it standing as it is. # elias fe_reads
    Elias: She had nothing left but time, and she still played fast. # fe_shy
}
Player: Did you really never talk? In nine years? # fe_neutral
Elias: She said "Hm." I've been trying to work out some of them ever since. # fe_happy # player fe_happy # chuckles
Narrator: It's too late to go to bed. He makes porridge, in the right pot, without looking for it. You fall asleep over it with the spoon in your hand. # elias fe_happy # FadeToBG moment_porridge
Narrator: When you wake up there's a coat over you, and outside it's as light as it'll get. # FadeToBG cottage_day # player fe_surprised # with player
-> corvin

=== corvin ===
CMD FadeToBG harbor_rain
CMD PlayMusic harbor_theme
Narrator: Corvin Lisle is waiting on the quay with a ledger under his arm and no umbrella. # FadeToBG moment_answer # corvin fe_neutral
Corvin: You've found it. You're walking like somebody with a page in her pocket. # fe_neutral # holds ledger # player fe_surprised
Player: Your father sent four men to sea in two halves of a ship. # fe_angry
Corvin: Yes. # fe_sad # player fe_surprised # nods
Narrator: You had three more sentences ready. They're no use now.
Corvin: Read this one, then read that one. And then do as you like. # fe_neutral # holds ledger # FadeToBG moment_ledgers
Narrator: Four names a month, for twenty years. For the first fourteen the insurance has signed. Then the writing changes. # player holds ledger # corvin holds nothing # player fe_reads
Player: "C. L." That's you. # fe_angry # holds ledger
Corvin: The fund ran dry six years ago. I didn't like to mention it. People had got used to ovens. # fe_shy # player fe_reads # looks_away
Player: You've been paying them [i]yourself[/i]? # fe_surprised # holds ledger
Corvin: The house went first. Then the pictures. You'll have noticed how careful I am with these shoes. # fe_happy # player fe_sad # player holds nothing
Corvin: They're the pair. # fe_shy # shrugs
{ showed_log:
    Player: That night in the tower, you really didn't know where it was. # fe_neutral # FadeToBG moment_answer
    Corvin: It was the most honest minute I'd had in years. I didn't care for it. # fe_happy # player fe_happy
- else:
    Player: And the offer for the tower? All that money? # fe_angry # FadeToBG moment_answer
    Corvin: The paper was excellent. The cheque would have bounced as far as Norway. # fe_happy # player fe_happy
}
Corvin: If that page gets out, the insurers will want it all back. From Mira. From your carpenter. With interest. # fe_neutral # player fe_sad
Player: And the company would be finished. # fe_angry
Corvin: And that. I'd be lying if I left that out. I usually do. # fe_happy
Corvin: Tonight at eight they'll stand here and read out four names. They've never let hers be one of them. # fe_sad # player fe_angry
Corvin: I can't tell you what's right. I can only tell you what it costs. It's the one thing we're taught. # fe_neutral # denies
-> eggs

=== eggs ===
Narrator: He's turning to go when you remember there's something in your coat pocket. It's silk, and it's been washed. # player fe_surprised
Player: I think this is yours. There were two eggs in it. # fe_shy # FadeToBG moment_silk
Narrator: Corvin Lisle looks at the sock. He has an answer ready for everything else you could have pulled out of that pocket. # corvin fe_surprised
Corvin: I have a hen. She's very unreliable. # fe_shy # player fe_happy
Player: Did you have any breakfast yourself, yesterday? # fe_sad
Corvin: One mustn't be sentimental about breakfast. # fe_neutral # denies
Narrator: He folds the sock so that the darn is on the inside. It takes him two attempts. # corvin fe_reads # player fe_shy
Corvin: Your grandmother used to put the sock back on my gatepost with a potato in it. We never discussed it. It went on for six years. # fe_shy # player fe_happy
Corvin: I don't suppose you have our contract with you? I'd like to withdraw it before it embarrasses us both. # fe_neutral
* [FREE c3_giveback Give him back the envelope]
    Player: Here. I never signed it. # fe_neutral # holds envelope # FadeToBG moment_sheep
    Corvin: No. You've drawn a sheep on it. # fe_surprised # holds envelope # player holds nothing # player fe_shy # denies
    Player: That was on the first night. I couldn't sleep. # fe_happy
    Narrator: He puts it away in his breast pocket, where other people keep a handkerchief, and pats it once. # corvin holds nothing # corvin fe_shy # FadeToBG moment_breast_pocket
* [FREE c3_keep "I'd like to keep it."]
    ~ kept_offer = 1
    Player: I'd like to keep it. Nobody's ever going to offer me that much again. # fe_happy # holds envelope # FadeToBG moment_sheep
    Corvin: It isn't worth the paper. # fe_neutral # denies
    Player: You said the paper was excellent. # fe_happy # holds envelope
    Narrator: He opens his mouth, and closes it. You've never seen him lose a sentence before. It makes him look ten years younger. # corvin fe_surprised
- Narrator: He goes off along the quay, quite upright, in his only shoes. He steps round every puddle. # without corvin # player fe_happy # player holds nothing # aside # FadeToBG harbor_puddles
-> dressing

=== dressing ===
CMD FadeToBG cafe_rolls
CMD PlayMusic cafe_oven
Narrator: You push it in through the door in front of you. The bell on the handlebar still works. # player fe_happy # FadeToBG moment_pushed_in
Mira: No. # fe_surprised # player fe_shy # FadeToBG moment_friends # denies
Player: I owed you a bicycle. # fe_shy
Narrator: She walks round it once. She squeezes both tyres, like somebody buying melons. # mira fe_reads # FadeToBG moment_handlebar
{ pedals == 2:
    Mira: Two pedals! Do you know how far I'd have [i]got?[/i] # fe_happy # player fe_happy
- else:
    Mira: One pedal. Then it really is mine. # fe_happy # player fe_happy
}
Mira: I'm not crying, it's onions. I know it's a bakery. # fe_shy # player fe_happy # looks_away
Mira: And you can't go tonight in that. You can't go in a tablecloth either, and that's all I own that's ironed. # fe_angry # FadeToBG moment_friends # player fe_shy
Narrator: She's been baking since four. There are rolls on all the chairs. # FadeToBG cafe_rolls # aside
Mira: Your gran left a bag here in September. "For the ninth," she said. I thought she meant rolls. # fe_neutral # player fe_surprised # FadeToBG moment_friends
CMD OpenCloset memorial of1_ferry memorial_outfit
{ memorial_outfit == "of6_lantern" or memorial_outfit == "of4_gala":
    Mira: Oh. Oh, no. Now I'm crying on the dough. # fe_shy # player fe_surprised
    Player: Is it too much? # fe_shy
    Mira: It's twenty years too late, and it's exactly enough. # fe_happy # nods
- else:
    Mira: Good. You look like someone who lives here. # fe_happy # player fe_happy # nods
    Player: I look like someone who's been up all night in a boathouse. # fe_shy
    Mira: I said what I said. [i]And[/i] I want to hear about it. # fe_happy
}
Player: Mira, if you could know something about your father, but it might cost you the oven... # fe_sad # mira fe_surprised
Narrator: For once there's no joke. You watch her look for one. # mira fe_sad # mira looks_away
Mira: Is it a good thing? The thing? # fe_neutral
Player: He was nearly home. And he wasn't frightened. # fe_shy
Narrator: She takes a roll, breaks it in two and gives you the bigger half. # mira holds bread # player holds bread # FadeToBG moment_bigger_half # mira fe_reads # player fe_reads
Mira: It's only an oven. # fe_happy # holds bread # player fe_sad # shrugs
-> coat

=== coat ===
CMD FadeToBG boathouse_coat
CMD PlayMusic boathouse_plane
Narrator: It's nearly seven. Elias has trimmed his beard, and cut himself, and he's standing in front of a nail with a coat on it. # with player elias # elias fe_reads
Narrator: It's a blue coat, with a collar that hasn't been in fashion since you were born. It smells of camphor from the door. # aside # FadeToBG boathouse_camphor
Elias: It's his good one. He'd left it at home. He said it was only cargo. # fe_sad # player fe_sad # FadeToBG boathouse_coat # with player
Elias: I try it on every year. It's always been too big. Then I go in the jersey. # fe_shy
Narrator: He takes it down. He puts in one arm, and then the other. He does it fast, like someone getting into cold water. # FadeToBG boathouse_night # with player elias_blue # player fe_sad # elias fe_angry
Narrator: He pulls the front together. He looks down at himself. The sleeves stop exactly where his hands begin. # elias fe_surprised # FadeToBG moment_sleeves
Player: It fits. # fe_neutral
Elias_blue: I'm as old as he was. I hadn't worked that out. # fe_surprised # player fe_sad
Narrator: Neither of you moves. In the pocket he's found something. It's a ferry ticket, a bit of string, and half a peppermint. # elias fe_sad # FadeToBG moment_pocket
* [FREE c3_scarf Put your scarf round his neck]
    Narrator: You take off your scarf. You have to stand on your toes, and he bends down a little, and you see the place where he's cut himself. # player fe_shy # elias fe_shy # with elias_coat # FadeToBG moment_century
    Player: So that there's something on you from this century. # fe_happy
    Narrator: He holds the end of it as if it might go off. He doesn't give it back, not then, and not later. # elias fe_reads
* [FREE c3_mint Break the peppermint in two]
    Narrator: It takes a hammer. It tastes of coat. You stand there and suck it, with great seriousness, until there's nothing left. # player fe_happy # elias fe_happy # FadeToBG boathouse_night # with player elias_blue
    Elias_blue: He always kept me half. # fe_shy # player fe_sad
    Narrator: On the way out he's shivering. So you give him your scarf, and say you're too warm. # player fe_shy # with elias_coat
- Elias_coat: If I can't stand there, stand next to me. # fe_shy # player fe_shy
-> to_the_quay

=== to_the_quay ===
CMD PlayMusic night_water
-> frost

=== frost ===
CMD FadeToBG harbor_early
Narrator: They've put out all the lamps on the quay but one. You're early, and so is a very old lady on two sticks, who's standing exactly where the wind is. # FadeToBG moment_frost
Frost_scarf: You'll be the girl. I'm the Frosts' mother. Two of the four were mine. I always say it first, so that people can get on. # fe_neutral # player fe_sad
Player: I'm so sorry, Mrs Frost. # fe_sad
Frost_scarf: Yes. Are you coming tomorrow? # fe_neutral
Player: What's tomorrow? # fe_neutral
Frost_scarf: I'm getting married. Somebody must have told you. There's a piano. # fe_happy # player fe_surprised
Narrator: It takes you a moment. She gives you the moment, and shifts her weight from the left stick to the right.
Player: The day after... this? # fe_surprised
Frost_scarf: It was always the worst day of the year, the day after. Everyone's gone home, and there's all that cake. # fe_neutral # player fe_sad
Frost_scarf: So I told him, if he wants me, it's the tenth. He'll have to share me with the ninth in any case. # fe_happy # player fe_shy
Narrator: You look where she's looking. By the bollard stands the purser of the ferry. He's holding her handbag with both hands. # player fe_surprised # aside # FadeToBG harbor_handbag
Player: Does he mind? # fe_neutral # FadeToBG moment_frost
Frost_scarf: He was the purser then, too. He'd sold them the tickets home, for the Saturday. They never used them. He brought me the money back. # fe_neutral # player fe_sad
Frost_scarf: I thought, there's a man who can't leave a sum standing. # fe_happy # player fe_happy
Narrator: Other people are coming now, in twos and threes, without torches. She takes your arm. It isn't because she needs one. # player fe_shy
-> headphones

=== headphones ===
Narrator: Under the one lamp stands Jonah, with a piece of paper. He doesn't need it. There are four names on it. # FadeToBG harbor_lamp # with jonah_bare # jonah holds list
Jonah_bare: I always take the headphones off for it. Otherwise it'd look as if I were expecting an answer. # fe_shy # with player frost_scarf # player fe_sad # frost fe_sad # FadeToBG harbor_lamp # alone
Narrator: He's holding them in front of him like somebody's hat. He doesn't know where to put them. He hasn't known for twelve years. # FadeToBG moment_phones
* [FREE c3_hold Hold them for him]
    ~ phones = 1
    Narrator: He shows you how: by the bow, never by the wire. When he isn't looking you hold one to your ear. There's nothing in it, but it's listening very hard. # player fe_reads
* [FREE c3_neck Hang them round his neck]
    ~ phones = 2
    Narrator: You hang them round his neck, and pull his scarf over them, so that nobody can see. # player fe_shy # FadeToBG harbor_lamp # with player jonah_bare # jonah fe_shy
    Player: In case somebody does answer. # fe_shy
    Jonah_bare: Yes. That's just what I'd have said. Only louder. # fe_shy # player fe_happy
- -> memorial

=== memorial ===
CMD FadeToBG harbor_memorial
CMD PlayMusic hush
Narrator: Eight o'clock. They stand on the quay as they stand there every year, with their backs to the hill.
Jonah_bare: Tomas Arden. # fe_sad # holds list # with player elias_coat # player fe_sad # elias fe_sad
Jonah_bare: Samir Haddad. Will Frost. Peter Frost. # fe_sad # holds list
Narrator: Mira's lips move with the second one. A little apart stands Tilda, with an orange she isn't peeling. # with mira tilda # mira fe_sad # tilda fe_sad # tilda holds orange # alone
Jonah_bare: This is harbour radio. We have four men overdue. We're still listening. # fe_sad # holds list
Narrator: And then comes the silence in which, for twenty years, nobody has said Hester Pell. # aside
Narrator: The page is in your hand. It weighs nothing. Elias is next to you, and he nods. Whatever it is, he nods. # FadeToBG moment_aloud # player fe_reads # elias fe_neutral # elias nods
Player: I'd like to say something. I'm Hester's. # fe_angry
* [FREE c3_read Read the page aloud]
    -> read
* [FREE c3_share Give it to the four families]
    -> share
* [PRICE_TIER 3 ID c3_lamp Light the lamp, and ask them all to come up]
    -> lamp

=== read ===
~ ending = "read"
Narrator: You read it. The wind, the lamp, ten to ten. At "like bread" your voice goes, and Elias says the rest by heart. # player fe_sad # elias fe_sad
Narrator: Nobody moves. Then, one after another, they turn round. It sounds like the sea on gravel. Four hundred people look up at the tower. # instant_emotion # player fe_surprised # elias fe_surprised # jonah fe_surprised # FadeToBG harbor_turned # aside
CMD FadeToBG harbor_turned
Corvin: You all understand what this means. The insurers will... # fe_sad # with player # player fe_surprised
Mira: Will what? I didn't hear anything. Did you, Jonah? # fe_neutral # FadeToBG moment_deaf # shrugs
Jonah_bare: I had my headphones on. # fe_neutral
Narrator: He hasn't got his headphones on.
Tilda: I'm deaf in that ear. I'm deaf in both. # fe_neutral # denies
Narrator: It goes through the crowd like a plate of rolls. What page? What ship? Lovely evening. Bit of wind. # mira fe_happy
Narrator: And then, quite quietly, somebody at the back says it. "Hester Pell." And somebody else. And somebody else. # with player mira tilda # player fe_sad # mira fe_shy # tilda fe_sad # FadeToBG harbor_turned
Elias_coat: Four hundred witnesses. Not one of them any use. # fe_happy # player fe_happy # alone # with player
-> after

=== share ===
~ ending = "shared"
Player: This belongs to four families. I've only carried it. # fe_neutral # holds page
Narrator: Mira comes. The Frosts' old mother comes, on two sticks. Tilda comes for her sister. Elias holds the lantern. # elias holds lantern # frost fe_sad # FadeToBG moment_shared # mira fe_reads # elias fe_neutral
Narrator: They read it with their heads together, like people round a very small fire. # mira holds page
Mira: He'd signalled. He was on his way to his [i]tea[/i]. # fe_sad # holds page # frost fe_sad
Tilda: Now you know what I did. # fe_sad # mira fe_reads
Narrator: Old Mrs Frost looks at her for a long time. Then she holds out one of her sticks, so as to have a hand free.
Narrator: Nobody hears what's said after that. But the page goes into the lantern, and all four of them hold it there. # mira holds nothing # tilda fe_sad # aside # FadeToBG quay_burns
Corvin: That was the only proof there was. # fe_surprised # mira fe_neutral # FadeToBG harbor_memorial # with mira
Mira: Of what? # fe_neutral # corvin fe_surprised # shrugs
Narrator: Then she walks past him, stands in front of Jonah and says: "You've left one out. Hester Pell." # without corvin # with jonah_bare player # jonah fe_surprised # player fe_surprised
Jonah_bare: Hester Pell. # fe_neutral # player fe_sad # mira fe_sad
Jonah_bare: Overdue twenty years. Found. # fe_happy # player fe_sad # mira fe_happy
-> after

=== lamp ===
~ ending = "lamp"
~ elias += 1
Player: I'm not going to say it here. Come up and see. All of you. # fe_angry
Narrator: Nobody has set foot in that tower for twenty years. Nobody wants to be the first. # FadeToBG harbor_memorial # with player jonah_bare # jonah fe_surprised
Mira: I'm brave up to the gate. We'll see about the rest. # fe_shy
CMD FadeToBG lantern_dark
CMD PlayMusic lantern_room
Narrator: They come up in sixes. All evening you hear it from below: "Mind the sixtieth." "Mind the sixtieth."
Narrator: Tilda lets each of them put a hand on the glass. Old Mrs Frost wants to know who does the dusting. # with tilda frost_scarf # alone # tilda fe_neutral
Tilda: She did. Every day. For a lamp nobody would let her light. # fe_angry # player fe_sad # FadeToBG moment_received # nods
Player: It never went out, that night. She only let you think so. # fe_neutral
Narrator: You lay the page in the log, where it was cut from. It fits. They read it, six at a time, and go very quiet. # player fe_reads # jonah fe_reads # tilda fe_reads
Jonah_bare: May I? # fe_shy
Narrator: He takes the pencil and writes under the ninth of November, in capitals: [i]RECEIVED. THANK YOU, HESTER.[/i] # player fe_shy # tilda fe_shy # jonah fe_reads
Narrator: After him they all sign. It takes until half past nine. Some of them only draw a fish. # player fe_happy # jonah fe_neutral # aside # FadeToBG lantern_signed
Corvin: That's a great many people who could ruin me. # fe_neutral # FadeToBG lantern_dark # with player mira
Mira: Then you'd better be nice to us. Start with the washing-up. # fe_happy # corvin fe_surprised # player fe_happy
Narrator: And Corvin Lisle takes off his only good shoes, so as not to spoil them, and carries cups. # corvin fe_shy # corvin holds cup
Tilda: Well, girl. It's your tower. There's the switch. # fe_happy # without corvin # player fe_surprised # mira fe_happy # with player mira
Narrator: It's stiff. Four hands take hold of it: yours, hers, Mira's and Elias's. # player fe_happy # FadeToBG moment_switch
CMD FadeToBG lantern_room_town
Narrator: Below, in Saltmere, every window turns gold at once. # FadeToBG lantern_room_town # aside
-> after

=== after ===
CMD FadeToBG lantern_room_late
CMD PlayMusic warm_evening
{ ending != "lamp":
    Narrator: You light it yourself, that night. Tilda shouts up what to do, all hundred and twelve steps of it. # with player # player fe_happy
}
Narrator: Later it's only the two of you, and the lamp going round over your heads. # player fe_shy # elias fe_shy # FadeToBG moment_keeps
{ keepsake:
- "letter":
    Player: I'm going to post Gran's letter. It's already got a stamp on it. # fe_neutral # holds letter
    Elias_coat: It'll be the old price. # fe_happy # shrugs
    Player: Then Mum will have to pay the rest. She'll like that. She'll have something to be cross about. # fe_happy
- "lantern":
    Narrator: Between you on the floor stands Tomas Arden's lantern. Elias has put in a new wick. # elias fe_neutral # player fe_neutral
    Elias_coat: She must have gone down to the rocks for it, that night. With a rope. By herself. # fe_sad
    Player: And then she kept it for you. # fe_shy
- else:
    Narrator: You've stuck the photograph to the glass. Each time the beam comes by, it shines through the paper strip, and there's his face. # player fe_happy # elias fe_surprised # FadeToBG lantern_photograph # aside
    Player: There he is. # fe_happy # FadeToBG moment_keeps
    Elias_coat: I've got his ears. I've never forgiven him. # fe_happy # chuckles
}
Elias_coat: The ferry goes on Monday. I have to take the piano back. # fe_reads # player fe_sad
Elias_coat: I could use somebody to lean on it. # fe_shy # player fe_shy # FadeToBG moment_lean
* [FREE c3_stay "I'd rather keep the light on."]
    ~ stays = 1
    Player: I'd rather stay and keep the light on. Somebody has to be home. # fe_happy
    Narrator: He nods several times. He seems to be measuring something. # elias fe_happy # elias nods
    Elias_coat: Your gutters want doing. Thursdays? # fe_happy
    Player: Thursdays. Do you play draughts? # fe_happy
    Elias_coat: Badly. For nine years. # fe_happy # shrugs
* [FREE c3_back "I'll go. And I'll come back."]
    Player: I'll go, and fetch my things. And then I'll come back. # fe_happy
    Elias_coat: People say that on ferries. # fe_sad
    Player: I'll buy a return. The other way round. # fe_happy
    Narrator: It takes him a moment. Then, for the first time, you see what he looks like when he laughs. # elias fe_happy # elias chuckles
* { elias >= 3 } [FREE c3_kiss Kiss him]
    ~ stays = 1
    Narrator: You don't say anything. You've both done so much of that by now that you're good at it. # player fe_shy # elias fe_shy
    CMD FadeToBG moment_lamplight
    Narrator: The beam goes round. Dark. He tastes of salt and pencil. Light. Dark. Light.
    CMD FadeToBG moment_keeps
    Elias_coat: Is that a yes to the piano? # fe_shy # player fe_shy
    Player: It's a no to the ferry. # fe_happy # denies
    ~ kissed = 1
- Narrator: The clock in the foot of the lamp says ten to ten. It's a keeper's clock. It's never wrong. # player fe_neutral # elias fe_neutral # aside # FadeToBG lantern_clock
{ ending == "lamp":
    Player: Already? She'd be writing in the log now. # fe_shy # FadeToBG moment_keeps # elias fe_neutral
- else:
    Player: Ten to ten. She'd be writing in the log now. # fe_shy # FadeToBG moment_keeps # elias fe_neutral
}
CMD PlayMusic lantern_mystery
CMD PanToBG sea_signal
Narrator: You look out, as she must have looked out. There isn't a boat on the water tonight. Jonah said so.
Narrator: Far off, where there's nothing, a small light comes on. # instant_emotion
Narrator: It goes out. It comes on again, for just as long.
Elias_coat: No. # fe_surprised # player fe_surprised # FadeToBG sea_signal # with player # denies
Narrator: And then once more. Short. # player fe_surprised # elias fe_surprised
Elias_coat: Nobody's used that signal for twenty years. # fe_surprised
Narrator: They found three men, that winter. It says so on the stone. Three, and a name. # player fe_sad # elias fe_sad # FadeToBG moment_matches
Narrator: Long. Long. Short. # player fe_surprised # elias fe_surprised
Narrator: You take his hand. With the other one you reach behind you for the matches.
Player: I'll put the kettle on. # fe_neutral
-> END

// Mooring Lights, chapter 9: What the Furniture Was For

VAR player_name = "Nora"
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
Narrator: It's so dark that you hold up a hand in front of your face and hit your nose. # with player # player fe_surprised
Tilda: Don't run. People run, and then they're lying on forty. # fe_angry # FadeToBG moment_dark
Player: Is there oil? For the old burner? Tilda? # fe_surprised
Tilda: She sold the oil the winter that your letters stopped. # fe_sad # player fe_shy
Narrator: The glass ticks as it cools. You've never heard it do that. It's like somebody walking away in thin shoes.
Tilda: They'll be rowing by the beam. He'll have had it over his left shoulder. Now he hasn't got a shoulder. # fe_sad # player fe_surprised
CMD TimerStart 8 1
Player: We need something that burns. # fe_angry
* [FREE c9_down Go down, and fast]
    Narrator: You go down with one hand on the wall. You count. Nobody has ever counted so fast. # FadeToBG tower_matches # with player # player fe_reads
* [FREE c9_with Take Tilda's arm, and go down together]
    Narrator: She goes in front. She's got this tower in her feet. You hold on to her oilskin, and hear her knee click on every other step. # FadeToBG tower_matches # with player tilda # player fe_reads # tilda fe_reads
- Narrator: Sixty-three. Your boot hits something that rattles. You feel for it, on the cold stone. # player fe_reads
Narrator: It's a box of matches. He'd left it on sixty-two, on Monday night, squared to the edge. You don't need to count them. There are five. # player fe_surprised # aside # FadeToBG tower_matchbox
CMD ShowItem matchbox
Player: Oh, you good man. # fe_shy # FadeToBG tower_matches
Narrator: Sixty-one. And then, because there's a bit of paper there that says so, you step over sixty. # player fe_reads
-> shore

=== shore ===
CMD PlayMusic night_water
-> candles

=== candles ===
CMD FadeToBG quay_fog
Narrator: You can't see the quay. You can only see that it's full. Four hundred candles are standing in the fog, and over each of them hangs a piece of a face.
Jonah: Green boat, green boat, this is harbour radio. # fe_sad # with player # player fe_sad # FadeToBG moment_calling
Narrator: He's calling it into the dark with his hands round his mouth. The green boat hasn't got a radio. He knows. He made the list.
Mira: We've all come down. We've got every candle in the shop. Can he see us? He must see us! # fe_surprised # holds candle # jonah fe_sad # FadeToBG moment_candles # player fe_neutral
Narrator: The purser has been to the end of the mole to look. # without jonah # with player purser # purser fe_sad # FadeToBG quay_fog
Purser: No. At fifty yards you're a birthday cake. At a hundred you're a rumour. # fe_neutral # mira fe_sad
Tilda: And if he sees a light, he won't know which. He'll row at it, and there's the Teeth. It's got to be one. And it's got to say something. # fe_angry # player fe_sad # alone # with player
Player: Long, long, short. # fe_angry # FadeToBG moment_candles
Jonah: For that one needs a shutter. One needs a fire as big as a cart, with a door to it. # fe_neutral # alone # player fe_neutral
Narrator: It's quiet. Four hundred people are trying to think of a fire with a door. # aside # FadeToBG quay_fog
Narrator: It's Mira who begins to laugh. It's a terrible little sound. # without tilda # with mira # mira fe_happy # player fe_surprised # jonah fe_surprised # FadeToBG moment_laughs
Mira: It's the wrong way round. # fe_happy
Player: What is? # fe_surprised
Mira: The oven! Mum had it put in facing the window! Everybody told her, you can't, it'll blow out, you'll bake the street! She wouldn't move it an inch! # fe_happy # player fe_surprised # jonah fe_surprised
Narrator: You turn round. Behind the quay is the café, and the big window, with the shutters closed. It looks straight out through the harbour mouth. # aside # FadeToBG cafe_gilded
Mira: Twenty years I've had a burnt left side. I thought she was just bad at ovens. # fe_shy # with player # player fe_happy # FadeToBG cafe_letters
-> window

=== window ===
CMD FadeToBG cafe_letters
Narrator: The window's too small, and it's steamed up, and it has gold letters on it. They took her a month. "CAKE," they say, "AND SO ON."
Mira: Right. # fe_angry # with player # FadeToBG moment_pin # player fe_surprised
Narrator: She takes the rolling pin. She looks at the C for a moment. Then it's all outside, and the fog comes in and sits down at the tables. # FadeToBG moment_smashed
CMD FadeToBG oven_burning
Mira: There's wood for half an hour. And I've got two buckets of coal I told Corvin I didn't have. # fe_shy # with player # player fe_happy
Corvin: I counted them on Monday. I've been so proud of you. # fe_happy # mira fe_shy
Narrator: He's carrying something on his back. He comes in sideways, sets it down, and straightens his cuffs. It's a chair. # player fe_surprised # mira fe_surprised # corvin fe_reads # FadeToBG moment_company
Corvin: It's from my dining room. I've eaten standing up since June, it's a matter of habit. Where would you like it? # fe_shy
Player: Corvin, it's your last one. # fe_shy
Corvin: Then it'll want company. # fe_happy
Narrator: He breaks it over his knee. It takes him three attempts. The last one really seems to do him good. # corvin fe_happy # player fe_happy # mira fe_happy # FadeToBG moment_halves
CMD PlayMusic cafe_oven
{ danced == "frost":
    Narrator: "I said you'd only to ask," says Mrs Frost behind you. "I said a chair." She has two. The purser is carrying them, one on each arm. # without corvin mira # with frost_scarf # player fe_surprised # FadeToBG moment_two_chairs
- else:
    Narrator: Then old Mrs Frost comes in, on her sticks. Behind her walks the purser, with a chair on each arm. # without corvin mira # with frost_scarf # player fe_surprised # FadeToBG moment_two_chairs
}
Narrator: They're boys' chairs. Someone has carved a W into one, and into the other a P, and a rude word. # FadeToBG moment_boys # player fe_shy
Narrator: "I've dusted them every day for twenty years," she says. "They didn't get any less empty." # frost fe_sad # purser fe_reads
Narrator: She lays them into the fire herself. She holds the P back for a second, and reads the word again. It makes her smile. # frost fe_happy
Narrator: After that there's a queue. It goes out of the door, and along the quay, and up the hill. Nobody called for it. # without frost purser # with mira corvin # player fe_surprised # mira fe_surprised # corvin fe_surprised # FadeToBG moment_queue
Narrator: The butcher brings his table. The second form brings its desks. The vicar has brought the pulpit steps. "I only ever fell off them," he says.
Narrator: You'd been told that this page could cost them their furniture. You'd lain awake over it. You look at the queue. # player fe_shy # FadeToBG oven_burning # with player mira corvin # corvin fe_happy # mira fe_happy
Player: I'll be back in five minutes! # fe_happy
-> good_bench

=== good_bench ===
{ seat:
    Narrator: In the door you have to wait. The two old men are coming in, with the bench between them. # without corvin mira # player fe_surprised # FadeToBG moment_good_bench
    Narrator: "It was a good bench," says one. "It held up," says the other. # player fe_shy
    { seat == 1:
        Narrator: They set it down before the fire, and sit on it once more, one on the left and one on the right. # FadeToBG moment_once_more
        Narrator: They've left you your gap. You sit in it for as long as a breath takes. # player fe_shy
    - else:
        Narrator: They've sawn one board out of it beforehand, the one with the names. He pushes it under your arm. "That isn't wood," he says. "That's people." # player fe_shy
    }
}
-> own_kitchen

=== own_kitchen ===
CMD PlayMusic cottage_clock
-> give

=== give ===
CMD FadeToBG cottage_dark
Narrator: Your kitchen, by the light of the fourth match. There isn't much in it. You look at everything as a fire would. # with player
Player: I'm sorry, Gran. I need something big. # fe_sad
* [FREE c9_table The table]
    Narrator: You'd had a house under there. You crawl in once more, with the match, to say goodbye. On the underside there's a rabbit, in crayon. # FadeToBG moment_under
    Narrator: Beneath the rabbit, in pencil, and much later: [i]"Still here. H."[/i] # player fe_shy # FadeToBG moment_still_here
    Narrator: You break off that piece of the board, and put it in your coat. The rest goes on your back, like a turtle's. # FadeToBG moment_turtle
* [FREE c9_chair Her chair]
    Narrator: You've never sat in it. Nobody had told you not to. You do it now, for one breath. It's lower than you'd thought, and it faces the door. # FadeToBG moment_arm
    Narrator: On the left arm the varnish is worn away. You put your fingers there. It's just where your hand would be, if you were waiting. # player fe_shy
    Narrator: You take the cushion off, and put it in your coat. Then you pick up the chair. # FadeToBG cottage_dark # with player
- { kept_offer:
    Narrator: In the drawer there's a thick envelope. You'd kept it because nobody would ever offer you that much again. You take it along. It's excellent paper. # player fe_happy # with player # player holds envelope # FadeToBG cottage_dark
}
CMD FadeToBG cape_road_fog
CMD PlayMusic fog
Narrator: Half-way down the hill somebody's standing in the fog, with a candle. It's Corvin. He has a black face, and no coat. # with player # player fe_surprised
Corvin_sleeves: It's burning. It's a splendid fire. It lights up the whole fog, and that's all it does. It glows. It doesn't [i]point.[/i] # fe_sad # holds candle # FadeToBG moment_soot # player fe_neutral
Player: Then we need something behind it. Something that shines. # fe_surprised
Corvin_sleeves: Mira has nine baking trays. They're black. I could scrub them. I've got a shirt left. # fe_shy # holds candle # player fe_surprised
Narrator: He hesitates. He looks up the hill, to where his own house must be. # corvin fe_reads
* [FREE c9_trays "Scrub the trays. I'll help you."]
    -> trays
* [PRICE_TIER 2 ID c9_mirrors "You've got a ballroom, Corvin."]
    ~ mirrors = 1
    -> ballroom

=== trays ===
CMD FadeToBG moment_scrub
CMD PlayMusic warm_evening
Narrator: So, at midnight, you're kneeling on a café floor with the last of the Lisles, and scrubbing twenty years of plum cake off a tray. # with player corvin_sleeves # player fe_reads # FadeToBG moment_scrub # corvin fe_reads
Corvin_sleeves: Sand first. Then vinegar. Then you breathe on it, and think of somebody. # fe_neutral
Player: Where did you learn that? # fe_happy
Corvin_sleeves: One lets the maid go. And then there's still the silver. And then there isn't, and one finds that one misses it. # fe_shy # player fe_neutral
Narrator: He's using the tail of his shirt. It's the good one. It had three darns, and each of them was better than the last. # corvin fe_reads
Mira: That's the burnt corner from when I was sixteen! That's my first wedding cake! You're scrubbing off my whole career! # fe_happy # player fe_happy # corvin fe_surprised
Narrator: She scrubs hardest of all. In the fourth tray you see an eye, then a mouth. You have soot up to your hair. You look like somebody who lives here. # corvin fe_happy # player fe_reads
CMD FadeToBG oven_open
Narrator: They hold them up behind the oven, in a half-circle, the Haddad cousins, the butcher, the whole second form. Mira bends the sheets with her knee.
Narrator: The glow draws itself together. It gets an edge. Through the broken window it goes out over the quay, as thick as a man, and yellow as butter.
Corvin_sleeves: Well, I'm damned. It points. # fe_happy # with player # player fe_happy
-> large_hat

=== ballroom ===
Corvin_sleeves: There are twelve mirrors in it. They're the only thing I could never sell. They're fixed to the wall, and my mother says good night to them. # fe_neutral # player fe_surprised
Player: Then we'd better ask her. # fe_happy
CMD FadeToBG ballroom_piano
CMD PlayMusic lisle_waltz
Narrator: She's sitting in her wheelchair at the foot of the stairs, in a hat. She must have been there for some time. On her knees lies a screwdriver. # with player corvin_sleeves lisle # corvin fe_surprised # player fe_surprised
Lisle: You took your time. I could hear from the window that they'd got to the pulpit. # fe_happy # FadeToBG moment_copies
Corvin_sleeves: Mother, I've got to tell you something first. It's about the house. You may find that one or two of the pictures... # fe_shy # player fe_neutral
Lisle: They're copies, dear. They've been copies since the summer. # fe_happy # corvin fe_surprised # player fe_surprised
Narrator: You've seen Corvin without money, and without an umbrella. You've never before seen him without a face. # corvin fe_surprised
Corvin_sleeves: You said they'd been cleaned. # fe_surprised
Narrator: "I said he looked happier. So would you, if she'd done you over. She's better than the Dutchman. I hope you're writing to her." # corvin fe_shy # lisle fe_happy # player fe_happy
Corvin_sleeves: Every day. # fe_shy
Narrator: "And you do a very good horse, when you wheel me past them," says his mother. "But I've known since Easter. A horse doesn't apologise on the corners." # corvin fe_surprised # lisle fe_happy
Narrator: He kneels down, and puts his black face in her lap. She lets him have a moment. Then she gives him the screwdriver. # corvin fe_sad # lisle fe_shy # FadeToBG moment_lap # player fe_happy
Narrator: They come off the wall one after the other, each as tall as a door. Behind them the wallpaper is red, as it was at the last ball. # FadeToBG ballroom_bare
Narrator: And then they go down the hill: twelve mirrors, in the fog, at midnight, each with four legs. # FadeToBG cape_road_mirrors
Narrator: You're carrying one with Jonah. There's a candle in it, and a road, and a woman coming towards you, with soot on her nose. You nod to her. # player fe_happy # FadeToBG moment_nods
CMD FadeToBG oven_mirrors
Narrator: They stand them up behind the oven in a half-circle. "More to the left," says old Mrs Lisle, who can't see. She has her hand up, to feel where it's warm. # with player lisle # lisle fe_happy
Narrator: "There," she says. And the whole of the fire jumps out through the window, over the quay, in one white bar you could have hung washing on. # player fe_surprised
-> large_hat

=== large_hat ===
Narrator: Somebody's pulling at your sleeve. The small girl is standing there, holding her large hat in front of her with both hands. # alone # with player # player fe_surprised # FadeToBG moment_large_hat
Narrator: "I haven't got any furniture," she says. "But it's nearly as big as a chair." # player fe_shy
* [FREE c9_hat Lift her up to the fire with it]
    ~ hat = 1
    Narrator: She pushes it in the way you post a letter. For a moment there's a hat of pure gold in the oven. # aside # FadeToBG moment_gold_hat
    Narrator: Then it's gone, and on your arm sits a very small girl with hair like a dandelion. # aside # FadeToBG moment_dandelion
* [FREE c9_keep Put it back on her head]
    ~ hat = 2
    Player: You keep that on. They'll want to see somebody they know. # fe_happy
    Narrator: She thinks about that. Then she climbs on to a bollard, ties the string under her chin, and begins to be recognised. # player fe_happy # FadeToBG moment_bollard
- -> blue_fire

=== blue_fire ===
{ foot == 1:
    Narrator: There's something in your coat that knocks against the oven. It's the piano's old foot. It still wants to know where they're going. # with player # FadeToBG oven_burning # player fe_reads
    Narrator: You lay it on top. And for the length of a breath the whole fire is blue. # FadeToBG oven_foot # aside
    Mira: That's the salt! It's been to sea! # fe_surprised # player fe_surprised # with player # FadeToBG oven_blue
}
-> door

=== door ===
CMD PlayMusic fog
{ kept_offer:
    Narrator: You throw in the envelope. It burns green, and for a remarkably long time. "I told you it was good," says Corvin. # with player corvin_sleeves # corvin fe_happy # player fe_happy # FadeToBG oven_green
}
Narrator: The oven has an iron door, with a handle like a pump's. Mira has it on the left, you have it on the right. You've wrapped your hands in tea towels. # alone # with player mira # FadeToBG moment_towels
Mira: I used to think he lived in there. Did I tell you? # fe_shy # player fe_sad
Player: Yes. # fe_neutral
Mira: All right, Dad. Nice and loud. # fe_angry
Narrator: Open. It hits you in the face. You count: one, two, three. Shut. And it's night. # player fe_surprised # mira fe_surprised # FadeToBG moment_door
Narrator: Open. One, two, three. Shut. # FadeToBG moment_shut
Narrator: Open, shut. # FadeToBG moment_door
Narrator: Four hundred people stand on the quay, and don't breathe. The fog has swallowed it. It doesn't even look as if it had liked it. # mira fe_sad # FadeToBG moment_shut # player fe_reads
Mira: Again. # fe_angry
Narrator: Again. You've lost an eyebrow. The desks are burning now. You can smell ink, and chewing gum. Again. # FadeToBG moment_door # mira fe_angry
Narrator: At half past twelve your arms give out. One of the cousins takes the handle. You and Mira stand in the hole where the window was, and steam. # FadeToBG moment_steaming
Mira: Shout something. You can hear a voice when you can't see a hand. Dad used to say that. He'd have been there by now, just from the noise. # fe_sad # player fe_neutral
Player: What shall I shout? # fe_neutral
Mira: Whatever's in there. You'd only have breath for one. # fe_shy # player fe_sad
* [FREE c9_shout_elias "Elias!"]
    ~ called = "elias"
    Player: Elias! # fe_surprised # FadeToBG moment_shout
* [FREE c9_shout_ansel "Ansel!"]
    ~ called = "ansel"
    Player: Ansel! # fe_surprised # FadeToBG moment_shout
* [FREE c9_shout_both "Soup!"]
    Player: Soup! There's SOUP! # fe_surprised # FadeToBG moment_shout
- Narrator: It goes out into the white, and doesn't come back. You hadn't known you could be so loud. On the quay people have turned round. # player fe_surprised # mira fe_sad
Mira: Right. So now we know. # fe_happy # player fe_shy # FadeToBG moment_steaming
Narrator: She puts her arm through yours. She's trembling all over, like a kettle just before. Then it's your turn at the door again. # mira fe_sad # player fe_shy
{ saved_coal:
    Narrator: "Now?" says Corvin. You'd forgotten. He has one sack left, from all the dark hours. It's ten minutes of lamp. # with player mira corvin_sleeves # corvin fe_surprised # player fe_surprised # FadeToBG oven_burning
    Player: Now! # fe_surprised
    Narrator: He runs. And high up over the roofs, in the middle of nowhere, there's a wire. It's brown. It's yellow. The beam stands up in the fog and begins to walk. # without corvin # player fe_surprised # mira fe_surprised # FadeToBG lamp_over_roofs
    Narrator: Ten minutes. There's a mast of light on the hill, and a door of light on the quay. Anybody who can see the two of them knows where he is.
- else:
    Narrator: High up over the roofs something small is moving. It's Tilda. She's standing on the gallery of the tower, with a burning broom, and she's writing with it. # player fe_surprised # mira fe_surprised # FadeToBG moment_broom
    Narrator: Long. Long. Short. You can see it's heavy for her. It gets lower with every letter, and goes up again.
}
Narrator: One o'clock. The butcher's table falls in on itself. The queue has come to an end. Somebody has started to unscrew the counter. # mira fe_sad # FadeToBG oven_table # player fe_angry
Jonah: Be quiet. Please. # fe_neutral # player fe_surprised # FadeToBG moment_quiet
CMD PlayMusic hush
Narrator: He hasn't said it loudly. That's why everyone hears it. He's standing right at the edge, with his eyes closed, and his head to one side. # player fe_neutral
Narrator: There's the drip from the gutters. There's the fire. Behind that there's nothing, and Jonah's listening to it. # aside # FadeToBG quay_drop
Narrator: Then you see it, too. It's a long way to the left of where you'd been looking. It's no bigger than a pinhead. # player fe_surprised # jonah fe_surprised # FadeToBG moment_spark
Narrator: Long.
Narrator: Long.
Mira: Go on. Go on, go on, go on! # fe_surprised
Narrator: Short.
Narrator: Nobody makes a sound. You've all known it for a week now, what that means. It's only that nobody has ever been on this side of it before. # mira fe_surprised
Jonah: "Nearly home," it says. # fe_shy # FadeToBG moment_nearly_home # player fe_happy # mira fe_sad
Jonah: "Put the kettle on." # fe_happy # player fe_shy # mira fe_surprised
CMD PlayMusic kettles
Mira: The KETTLE! Who's got a [i]kettle?[/i] Put the bloody kettle [i]on![/i] # fe_happy # player fe_happy # jonah fe_happy # FadeToBG moment_kettle
-> rope

=== rope ===
CMD FadeToBG quay_kettles
Narrator: First there are the oars, out of time. Then a voice, counting. Then the green bow comes out of the fog, as if someone were drawing it.
Narrator: This time nobody has their back to the boat. But they all have their hands full of kettles. # FadeToBG moment_hands_full
Elias_soaked: You! Lighthouse! # fe_happy # with player # player fe_surprised # FadeToBG moment_boat
CMD TimerStart 8 1
Elias_soaked: Catch! # fe_happy # player fe_happy
* [FREE c9_catch Catch it]
    { caught_rope:
        Narrator: It hits you like a wet dog. You'd know it anywhere. Round the post, and the other way. # player fe_surprised # FadeToBG moment_catch
    - else:
        Narrator: It hits you like a wet dog. You hadn't known that. You'd only ever heard it go by. You hold on to it with all you've got. # player fe_surprised # FadeToBG moment_catch
    }
* [FREE c9_dive Go after it, off the steps]
    Narrator: It falls short. So you go down the steps after it, up to the belt, and get it by the tail. The cold takes your breath and gives it back as a scream. # player fe_surprised # FadeToBG moment_dive
- Narrator: The boat turns in. There are two men in it, grey as bread dough. One has both oars. The other has both mugs, and is holding them up for you. # ansel holds mug # FadeToBG moment_two_men # player fe_shy # ansel fe_happy
Ansel_oilskin: We haven't lost anything. I counted, all the way. # fe_happy # holds mug
CMD FadeToBG moment_hands
Narrator: Their hands are on the edge of the quay. Four of them, side by side. You have two.
CMD FadeToBG moment_hands
Player: Come here. # fe_shy
* [FREE c9_first_elias Pull Elias out first]
    ~ first = "elias"
    ~ elias += 1
    Narrator: He comes up over the edge like something heavy and well made. He doesn't let go of your hand. He's forgotten it isn't an oar. # with elias_soaked # elias fe_shy # FadeToBG moment_oar # with player elias_soaked
    Elias_soaked: I saw you. It was lovely and plain. # fe_shy # player fe_sad
    Narrator: You can't answer that. You put your forehead against his jersey, and the harbour runs out of it, down your neck. # FadeToBG moment_jersey # player fe_shy
    Narrator: Mira has Ansel by the collar, and pulls. He says "thank you" to each of the steps. # with mira ansel_oilskin # ansel fe_surprised # FadeToBG moment_collar
* [FREE c9_first_ansel Pull Ansel out first]
    ~ first = "ansel"
    ~ ansel += 1
    Narrator: He weighs less than you'd thought. He falls against you, mugs and all. His hands are open and raw. They look like the hands of another man. # with ansel_oilskin # ansel fe_shy # FadeToBG moment_mugs # player fe_sad
    Ansel_oilskin: I rowed. I really rowed. He said I was getting worse more slowly. # fe_happy # holds mug # player fe_shy
    Narrator: He's laughing, and his teeth are chattering, and he's holding on to you as though you were the last thing on a list.
    Narrator: Elias climbs out by himself. On the top step stands old Mrs Frost. She lets both her sticks fall, boxes his ears, and then doesn't let go of them. # without player ansel # with elias_soaked frost_scarf # elias fe_surprised # frost fe_angry # FadeToBG moment_ears
- Narrator: And then the kettles come. There are dozens of them. You'd never have thought a town had so many, and all of them on the boil. # without frost # player fe_happy # elias fe_happy # FadeToBG quay_dozens
-> looking

=== looking ===
{ teeth:
    Narrator: Then Elias is standing in front of you, with a kettle in each hand, and his back to the sea. He hasn't turned round once. You notice it before he does. # without ansel # with elias_soaked # player fe_shy # FadeToBG moment_kettles # elias fe_happy
    Player: You're looking the wrong way. # fe_happy
    Elias_soaked: No. # fe_shy # player fe_happy
}
-> fetched

=== fetched ===
{ foot == 1:
    Elias_soaked: There was a blue one, in between. I said, that's driftwood. I know that piece. It limps. # fe_happy # player fe_happy # FadeToBG quay_moored # with player elias_soaked ansel_oilskin
}
{ foot == 2:
    Ansel_oilskin: We've brought somebody back. He came towards us, off the Teeth. # fe_shy # FadeToBG quay_moored # with player elias_soaked
    Narrator: He takes it out of his oilskin. It's the piano's old foot. # player fe_surprised # ansel fe_happy # FadeToBG moment_old_foot # elias fe_reads
    Elias_soaked: He wouldn't leave it. He said they'd played together. # fe_happy # player fe_happy # ansel fe_shy
}
{ home == 1:
    Narrator: You have three spoons in your pocket. When you ran up for wood, the table was laid, and you couldn't leave them lying there. # with elias_soaked ansel_oilskin # player holds spoon # FadeToBG quay_moored # with player elias_soaked ansel_oilskin # player fe_reads
    Narrator: You give each of them one, and keep one. # elias fe_reads # ansel fe_reads # FadeToBG moment_spoons
    Ansel_oilskin: Three. # fe_shy # elias fe_surprised # player fe_happy
    Narrator: He counts them again. For once it doesn't seem to be about the number. # ansel fe_reads
}
{ home == 2:
    Narrator: You have two pairs of socks in your coat. You took them down from the stove by the light of the fourth match. They're still a little warm. # with elias_soaked ansel_oilskin # player fe_shy # FadeToBG moment_dry # elias fe_reads # ansel fe_reads
    Narrator: So they sit down on the quay steps, in front of four hundred people, and change their socks. Nobody dreams of looking away. # player fe_happy # elias fe_happy # ansel fe_happy
}
-> paint

=== paint ===
CMD FadeToBG cafe_floor_night
CMD PlayMusic warm_evening
Narrator: There's nothing left to sit on. All Saltmere is on the floor, round an oven, in a café without a window. Nobody wants to go home.
Narrator: Elias has a blanket, and Ansel the other half of it. They're sharing a cup of tea. Apparently that has been settled, out there. # player fe_happy # FadeToBG moment_cup
Corvin_sleeves: And the light? Did you get to it? # fe_neutral # without player
Elias: No. We rowed straight at it till it went out. It didn't get any nearer. # fe_neutral # holds cup
Ansel: It's like a pension. # fe_neutral # elias fe_surprised
Narrator: It's quiet. Then Elias begins to shake. You reach for the blanket. But he's laughing. You've never seen two people so tired laugh like that. # elias fe_happy # ansel fe_happy # FadeToBG moment_howls
Elias: He's been saying things like that since the Teeth. # fe_happy # ansel fe_happy # corvin fe_surprised # holds cup
{ called:
- "elias":
    Ansel: We heard you, you know. One couldn't tell where from. But you were shouting "Elias", and after that he rowed a good deal straighter. # fe_happy # without corvin # elias fe_shy # elias holds cup # FadeToBG moment_cup # player fe_happy
    Narrator: Elias is reading the bottom of the cup. His ears are red. It may be the fire. # elias fe_reads
- "ansel":
    Elias: We heard you shouting. He stood up in the boat. I'd told him not to. # fe_happy # without corvin # player fe_shy # FadeToBG moment_cup
    Ansel: It was my name. I thought one stood up. # fe_neutral # elias fe_happy
- else:
    Elias: Somebody was shouting "soup". # fe_happy # without corvin # player fe_shy # FadeToBG moment_cup
    Ansel: I've never in my life been so moved. # fe_neutral # elias fe_happy
}
Narrator: The fire settles. Somebody's child has gone to sleep on Corvin. He's holding his arm quite still, and looks alarmed. # corvin fe_neutral # FadeToBG moment_asleep
Player: So there was nothing out there. # fe_neutral # FadeToBG moment_rim
Narrator: They don't answer. They look at each other, across the rim of the cup. It's Ansel who looks away first. # elias fe_sad # elias holds cup # ansel fe_reads
Elias: There was the other half of her. She's on a bank, out there. Only the stern. At low water there's a yard of it sticking out. # fe_neutral # player fe_sad # holds cup # aside # FadeToBG sea_stern
Elias: I wanted to put my hand on it. As one does. # fe_shy # holds cup # FadeToBG moment_rim
CMD PlayMusic lantern_mystery
Narrator: He gets his right hand out of the blanket. He holds it up to the fire, and turns it round. # elias holds nothing # FadeToBG moment_palm # elias fe_reads # player fe_neutral
Narrator: The palm is white. # ansel fe_neutral
Ansel: It's her name. "Constance, Saltmere." Somebody has painted it. All the letters, very neatly. # fe_neutral # player fe_surprised # elias fe_reads # aside # FadeToBG sea_name
Mira: But she's been lying there for twenty years. Who'd paint a... # fe_surprised # without ansel # player fe_neutral # elias fe_reads # FadeToBG moment_palm
Elias: It's linseed and lead. It takes a week to dry, in November. # fe_neutral
Narrator: He puts one finger on his palm, and takes it away. It leaves a mark. # player fe_surprised # mira fe_surprised # FadeToBG moment_mark # elias fe_reads
Elias: It's still wet. # fe_surprised # instant_emotion # player fe_surprised # mira fe_surprised
-> END

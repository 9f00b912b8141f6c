// Mooring Lights, chapter 6: One of Four

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR honest = 0
VAR kissed = 0
VAR saved_boat = 0
VAR moved_piece = 0
VAR told_ansel = 0      // she told him herself what the money had been for
VAR saved_coal = 0      // the lamp went dark every other hour, to save coal
VAR organ = 0           // she pumped the organ for him at midnight
VAR phones = 0
VAR apple = 0        // who got Tilda's baked apple: 1 Elias, 2 Corvin

-> sixty_one

=== sixty_one ===
CMD FadeToBG moment_match
CMD PlayMusic lantern_mystery
Narrator: He has twelve matches left. He tells you this first, so that you'll know how long it's going to take.
Ansel: My father's name was Henry. He was the man who came here with the papers. I expect people remember him. # fe_shy # player fe_neutral
Player: They never said his name. They only say "the man from the insurance". # fe_neutral
Ansel: He'd have liked that. He was very shy. # fe_happy # player fe_shy
Narrator: You've sat down on the stairs, he on sixty-one, you on sixty-three. Sixty-two is full of matches, receipts, and his hat. # FadeToBG moment_sixty
Ansel: He died six years ago. I cleared out his desk. There were a hundred and sixty-eight of these. # fe_neutral # holds ticket # player fe_surprised
Narrator: It's a receipt from a post office, for a money order. To Saltmere. There are four of them for each month, held together with a pin. # player fe_reads # aside # FadeToBG tower_receipts
Ansel: Four women. The same four, every month, for fourteen years. He paid it from his own savings book. # fe_neutral # holds ticket # player fe_surprised # FadeToBG moment_sixty
Narrator: You know that money. You've seen the ledger it ended up in. You put your hand over your mouth, as if you had to cough. # player fe_surprised
Player: What do you think it was for? # fe_neutral # ansel fe_reads
Ansel: He went out four evenings a week. He put on a good suit. He came home at two in the morning, and he smelled of other people's cigarettes. # fe_shy # player fe_neutral
Ansel: My mother never asked. She used to iron the shirt. # fe_sad # player fe_sad
Narrator: The match goes out. In the dark he gets out the next sentence quite quickly. # FadeToBG moment_sister
Ansel: I believe that I may have a sister. # fe_shy # player fe_surprised
Player: ...In Saltmere? # fe_surprised
Ansel: Or four. # fe_neutral # player fe_surprised
Narrator: It takes you a moment to strike the next match. He's holding a list. It has columns. "Haddad, M. Age fits. Ears: inconclusive." # FadeToBG moment_columns # player fe_reads
Player: That's why you asked about Mira's ears! # fe_surprised
Ansel: I've got my father's. They stick out at the top. I didn't like to ask anyone to take off their hat. # fe_shy # holds list # player fe_happy
Narrator: You mustn't laugh. You hold on to the wall. He's been looking for her for six years, and he has ruled a column for her ears. # player fe_happy
Ansel: May I ask whether your mother ever had a money order? # fe_neutral # player fe_neutral # holds list
Player: My mother never took a penny from anyone. She'd have sent it back. # fe_neutral
Ansel: Yes. She isn't on any of the receipts. I looked again after the second waltz. I only wanted to hear it. # fe_shy
Player: Are you sorry? # fe_happy
Narrator: He looks at the match. # ansel fe_reads
Ansel: No. I was extremely relieved. # fe_happy # player fe_shy
Narrator: It goes out. Neither of you lights another one for a while. # player fe_shy # FadeToBG moment_sister
-> in_the_dark

=== in_the_dark ===
CMD PlayMusic hush
-> decide

=== decide ===
Narrator: There's a simple answer to all this. They were widows. He'd brought them a paper, and the paper brought them money. # player fe_reads
Narrator: But if he hears that, he'll ask what it said. And he's with the Northern Mutual, even if the Northern Mutual thinks he's skiing.
Ansel: You've gone very quiet. # fe_neutral # player fe_shy
{ honest:
    Ansel: You told me the truth, a few steps further down. I haven't thanked you enough. I won't ask for more. # fe_shy
}
* [FREE c6_tell "They're not your father's women, Ansel."]
    ~ told_ansel = 1
    ~ ansel += 1
    Player: They're not your father's women. They're the widows. From the Constance. # fe_neutral
    Narrator: You hear him put down the list. # ansel fe_surprised # FadeToBG moment_her_ears
    Ansel: All four. # fe_surprised
    Player: It was for the men. It came from the insurance. He only posted it. # fe_neutral
    Ansel: Out of a savings book? # fe_angry # player fe_shy
    Player: Perhaps that was quicker. # fe_shy
    Ansel: At the Mutual nothing's ever quicker. # fe_neutral # player fe_neutral
    Ansel: I see. Then I haven't got a... I see. # fe_sad # player fe_sad
    Narrator: He's quiet for so long that you think he's counting. When he speaks again, it's to sixty-two. # ansel fe_reads
    Ansel: I'd got rather used to her. The one with the ears. # fe_shy # player fe_sad
* [FREE c6_keep Let him look for his sister]
    Player: I'd only be guessing. # fe_reads # FadeToBG moment_sister
    Ansel: Of course. # fe_neutral
    Ansel: I've bought her a present. Is that foolish? One can't come with nothing, after twenty years. It's a barometer. # fe_shy # player fe_reads
    Narrator: You say it isn't foolish. It's the first thing you've said all day that you won't have to remember.
- Narrator: Above you the lamp hums. He strikes a match, and counts the rest. There are five. He seems to be a man who'll want to know that. # FadeToBG moment_match # ansel fe_reads
-> bad_nights

=== bad_nights ===
{ honest:
    Narrator: The match is still burning. He opens his own notebook. "It was a bad night," all the way down the page, each with the time beside it. # ansel fe_reads # player fe_shy # aside # FadeToBG tower_sentences
    Ansel: I'd need this page, for a report. # fe_neutral # holds notebook # FadeToBG moment_match
    Player: And will you write one? # fe_neutral
    Ansel: Somebody told me something true today. I can't file it with these. # fe_happy # holds notebook # player fe_shy
    Narrator: He holds the page to the match. So you climb the last fifty steps by the light of all those bad nights. # ansel fe_reads
}
-> top

=== top ===
CMD FadeToBG lantern_room_mugs
CMD PlayMusic lantern_room
Narrator: The light up here is so bright that you both look at your feet. When you can see again, there are two mugs on the stool. # with player ansel # player fe_reads # ansel fe_reads
Narrator: One has an H. On the other one an A is painted, in enamel, a little crooked. There's a luggage label tied to the handle. # aside # FadeToBG lantern_initials
CMD ShowItem enamel_mug
Narrator: [i]"Mr Moon. Your father stood here for an hour and couldn't think what to say, so he counted the rings in the glass. H."[/i] # with player ansel # ansel holds mug # FadeToBG lantern_room_mugs # ansel fe_reads # player fe_reads
Ansel: How many are there? # fe_surprised # holds mug
Player: I don't know. She doesn't say. # fe_neutral
Narrator: He walks round the lamp with one finger in the air. You get out of his way. He goes round twice. On the third time he's not counting any more. # player fe_happy # ansel fe_neutral # ansel holds nothing
Ansel: Thirty-one. # fe_surprised # player fe_neutral
Narrator: He opens the black notebook. He finds the page, and holds it into the light, so that you can see. There's only a number on it. It's thirty-one. # aside # FadeToBG lantern_number
Ansel: I'd thought it was a sum of money. # fe_shy # holds diary # FadeToBG lantern_room_mugs # with player # player fe_neutral
Player: And what else is in it? # fe_neutral
Ansel: I can't read it all. It got wet. Some of the pages are stuck together at the front. # fe_neutral # holds diary
Narrator: He takes the mug with him when you go down. He carries it by the handle, upright, though there's nothing in it. # ansel holds mug # player fe_shy # ansel fe_reads
-> dry_clothes

=== dry_clothes ===
CMD ForceWearOutfit of2_knit
-> mira

=== mira ===
CMD FadeToBG cafe_parcel
CMD PlayMusic cafe_oven
Narrator: Tuesday. It's blowing from the side now. Mira has nailed her sign down, and serves soup to anyone who can reach the door. # with player mira
{ told_ansel:
    -> mira_knows
- else:
    -> mira_sister
}

=== mira_sister ===
Narrator: Ansel has put on a tie. He's carrying a parcel with a bow. He asks whether he might speak to Miss Haddad, somewhere quiet. # ansel fe_shy # player fe_surprised # FadeToBG moment_brother
Mira: Is it about the vinegar? # fe_happy # player fe_shy
Ansel: It's about your mother. Did she ever mention a gentleman from the mainland? # fe_neutral
Mira: Which mother? Mine? # fe_surprised
Ansel: He had ears like these. # fe_shy # mira fe_surprised
Narrator: You're standing at the counter with a spoon in your mouth. You could stop it. It would only take four words. You count them. # player fe_reads
Ansel: Miss Haddad, I believe that I'm your brother. # fe_shy
Narrator: Behind him a soup plate stops in mid-air. # player fe_surprised # mira fe_surprised
Narrator: And Mira's face, which is always doing nine things, does only one. It opens. You hadn't known she'd been waiting, all these years, for anyone. # mira fe_shy # player fe_sad
Mira: I always wanted... I used to lay a place. For one. I'd say he was at sea. # fe_shy # ansel fe_happy
Mira: But Dad... Hang on. What are you saying about my mother? # fe_angry # ansel fe_surprised
Player: Mira. He's got it wrong. He thinks the money was... Ansel, she's a widow's daughter. They all are. From the ship. # fe_sad # mira fe_surprised # ansel fe_surprised
Narrator: He goes red from the collar up. He puts the parcel on the counter, and turns it round, so that the bow's towards her. # ansel fe_shy # mira fe_surprised # player fe_sad # FadeToBG moment_brother
Ansel: I've insulted your parents. Both of them. I'm so very sorry. It's a barometer. # fe_shy # mira fe_sad # player fe_reads
Narrator: Mira looks at it. Then she looks at you, for rather longer. # mira fe_angry # FadeToBG cafe_parcel # with player mira # player fe_shy
Mira: You knew. And you let him put on a [i]tie.[/i] # fe_angry # player fe_shy # ansel fe_sad
-> mira_after

=== mira_knows ===
Narrator: Ansel takes off his hat, and stays by the door. He has been up all night. He asks whether he might say good morning again, properly. # alone # with ansel_hat # ansel fe_shy
Mira: You said it yesterday. It was very good. # fe_surprised # with player
Ansel_hat: Yesterday I didn't know whom I was saying it to. My father came here with a paper. I believe it was about yours. # fe_neutral # mira fe_surprised # player fe_neutral
Narrator: You've told her to expect him. You hadn't told her what to do with her hands. She takes off her apron, and puts it on again. # mira fe_reads
Mira: He's over there. # fe_shy
Narrator: There's a picture by the oven. You've never looked at it closely. It's a man with a great many teeth, holding a very small girl by the straps, like a bag. # mira fe_shy # player fe_neutral # aside # FadeToBG cafe_father
Ansel_hat: What was he like? # fe_shy # FadeToBG moment_family
Mira: Loud. He couldn't whisper. He once woke the whole street to tell me it was snowing. # fe_happy # ansel fe_happy # player fe_happy
Mira: People ask if I remember him. You asked what he was like. It's not the same. # fe_shy # ansel fe_neutral # player fe_happy
Narrator: Ansel puts a parcel on the counter. He'd bought it for someone else, he says, who turned out not to be there. It's a barometer. # ansel fe_shy # FadeToBG moment_brother # mira fe_reads
Mira: What does it say? # fe_reads # FadeToBG moment_family
Ansel: "Storm." # fe_reads # player fe_happy
Mira: Well. You can't say it isn't honest. # fe_happy
-> mira_after

=== mira_after ===
Narrator: She hangs it next to her father. She taps the glass, as you do. The needle doesn't move. # aside # FadeToBG cafe_barometer
Mira: How long did you think you had one? A sister? # fe_neutral # FadeToBG moment_family
Ansel: Six years. # fe_neutral # player fe_sad # mira fe_surprised
Mira: And you just stop? Between two plates of soup? # fe_angry
Narrator: He can't think of an answer. She fetches a stool from the back, and stands it at the end of the counter, where the family sits. # ansel fe_shy
Mira: You needn't be related. You only have to dry up. # fe_happy # ansel fe_surprised # player fe_happy
Narrator: She throws him a tea towel. He catches it, and folds it, and then sees what it's for. # FadeToBG moment_towel # ansel fe_surprised
-> store_room

=== store_room ===
CMD FadeToBG cafe_store
CMD PlayMusic warm_evening
-> flour

=== flour ===
Narrator: Later she pulls you into the store room by your belt, and closes the door. It's dark, and there's a great deal of flour. # FadeToBG moment_sacks # mira fe_happy # player fe_surprised
Mira: There are two men out there. In my soup. One's looking at the door, to see if you'll come back. The other's drying the door. # fe_happy
Player: It isn't like that. # fe_shy
Mira: It's been like that since Sunday! I've got eyes! They're full of flour, but I've got eyes! # fe_happy # player fe_shy
{ told_ansel == 0:
    Narrator: Then she stops. It's quiet between the sacks. # mira fe_sad # player fe_shy
    Mira: You could have told me, about the sister. I don't mean for the town. I mean, for me. # fe_angry # player fe_sad
    Player: I know. I thought it'd be safer if he went on looking. I didn't think about his finding you. # fe_shy
    Mira: For about the length of a plate of soup, I had somebody. # fe_sad # player fe_sad
- else:
    Narrator: Then she stops. It's quiet between the sacks. # mira fe_sad # player fe_neutral
    Mira: He asked me what Dad was like. I've been saying it to myself ever since, so that I don't forget what I said. # fe_shy # player fe_happy
}
* [FREE c6_bike "I stole your bicycle. I can't leave you now."]
    Player: I stole your bicycle. You can't get rid of someone who has stolen your bicycle. # fe_shy
    Mira: That's in the Bible, is it? # fe_happy # player fe_happy
    Player: Near the back. # fe_happy
* [FREE c6_quiet Hold on to her]
    CMD FadeToBG moment_flour
    Narrator: You put your arms round her. She's small, and very strong, and she holds her breath. Then she lets it go, down your neck.
    CMD FadeToBG moment_sacks
    Mira: You're all over flour now. They'll think I've been selling you. # fe_happy # player fe_shy
- Mira: Anyway. Which one? # fe_happy # player fe_surprised
Player: Mira! # fe_shy
Mira: I'm only asking because of the portions. # fe_happy # player fe_shy
-> lamp

=== lamp ===
CMD FadeToBG lighthouse_rain
CMD PlayMusic harbor_rain
Narrator: At four Corvin comes up the hill, holding on to the fence. He's brought the coal book. He shows you the last page, under his coat. # with player corvin # corvin holds ledger # player fe_reads
Corvin: It's Friday night, as I said. Unless the lamp sleeps every other hour. Then it's Saturday, and we might just scrape home. # fe_neutral # holds ledger # player fe_surprised
Elias: The lamp stays on. # fe_angry # alone # PanToBG cottage_roof
Narrator: He's up on the cottage roof, in a gale, doing the gutters. It isn't even Thursday.
Corvin: There's nothing out there, Elias. All the boats are in. We'd be lighting up the herring. # fe_neutral # alone # with player # PanToBG lighthouse_rain
Elias: There's somebody at ten to ten. # fe_angry # alone # PanToBG cottage_roof
Narrator: So now it's been said, in front of a Lisle. The wind takes it over the wall and away.
Corvin: I know. I've got a window, too. # fe_shy # alone # with player # PanToBG lighthouse_rain # player fe_surprised
Tilda: She kept it dark for twenty years and dusted it every day. So don't any of you tell [i]me[/i] about on and off. # fe_angry # player fe_neutral
Narrator: They all look at you. It's your tower. You keep forgetting it, and there's always somebody who reminds you with their eyebrows. # player fe_surprised
* [FREE c6_burn "It stays on. All night."]
    ~ elias += 1
    Player: It stays on. If there's somebody out there, he ought to see we're in. # fe_angry
    Narrator: Elias doesn't say thank you. He hammers a nail in, and it goes in straight. # alone # with elias # PanToBG cottage_roof # elias fe_reads
    Corvin: Friday, then. I'll tell people to buy candles, and I'll say it's for the atmosphere. # fe_neutral # without elias # with player # PanToBG lighthouse_rain
* [FREE c6_save "Every other hour. We'll need it later."]
    ~ saved_coal = 1
    Player: Every other hour. But it's on at ten to ten. # fe_neutral
    Corvin: That's sensible. I'm so sorry. # fe_shy # player fe_neutral
    Elias: At ten to ten. # fe_neutral # alone # PanToBG cottage_roof
    Narrator: He nods, up there. He's a man who builds boats. He knows what it is to save on wood, and where you don't.
- Tilda: Good. Somebody decided. I'm going in, I've got an apple on. # fe_neutral # without elias # with player corvin # PanToBG lighthouse_rain
-> baked_apple

=== baked_apple ===
Narrator: A little later Tilda comes out again, with the apple on a saucer. It's steaming. It's raining into it. # aside # FadeToBG moment_apple
Tilda: There's only the one. Somebody give it to somebody. I don't do speeches. # fe_angry # player fe_happy # without corvin
* [FREE c6_roof Hand it up to Elias]
    ~ apple = 1
    Narrator: You climb four rungs. He eats it sitting on the ridge, with a nail in the corner of his mouth. He doesn't look at the sea once while he's at it. # alone # FadeToBG moment_ridge
* [FREE c6_fence Take it to Corvin, by the fence]
    ~ apple = 2
    Narrator: He looks round, to see who it's for. There's only the fence. # corvin fe_surprised # alone # with corvin # FadeToBG lighthouse_rain
    Corvin: I couldn't possibly. Is that a clove? # fe_shy # player fe_happy # with player
- Tilda: I'll want that saucer back. # fe_angry # without elias # FadeToBG lighthouse_rain
-> evening

=== evening ===
CMD FadeToBG cottage_gale_tea
CMD PlayMusic cottage_clock
Narrator: By evening your kitchen is the only warm room on the cape, and it has two men in it, being considerate. # with player elias ansel
Narrator: Elias has mended the shelf. Ansel has washed the cup that he'd washed. They've been talking about the weather. They've nearly used it up.
Elias: It's Tuesday. But I could stay. There's the board. # fe_neutral
Ansel: And I wanted to ask whether the church is locked at night. I saw an organ. It wouldn't be for long. It's only that one needs somebody for the bellows. # fe_shy
Narrator: They both look at the kettle. # player fe_surprised # elias fe_reads # ansel fe_reads
* [FREE c6_draughts Play draughts with Elias]
    ~ elias += 1
    -> draughts
* [PRICE_TIER 1 ID c6_organ Go to the church with Ansel]
    ~ organ = 1
    ~ ansel += 2
    -> church

=== draughts ===
Narrator: Ansel takes the lantern and his hat. He's going for a walk, he says. The door takes him in two goes. # ansel holds lantern # player fe_shy
Narrator: Elias sets out the men. He gives you white. He thinks about it, and turns the board round. White is hers. # elias fe_reads # player fe_neutral # FadeToBG moment_moves
{ moved_piece:
    Elias: You're the one who took two and lost five. # fe_happy
    Player: I was being kind. # fe_happy
    Elias: Don't. It shows. # fe_neutral
- else:
    Elias: She'd say "Hm", and then I'd lose. # fe_happy
    Player: Hm. # fe_happy
    Elias: It has to come from lower down. # fe_happy
}
Narrator: You play as you talk, too fast. He plays as he talks. Between two moves there's time to listen to the whole house. # elias fe_reads # player fe_reads
{ saved_boat:
    Narrator: The cut on his forehead is healing. He keeps that side towards you. You don't think he knows he's doing it. # player fe_shy
}
Elias: What'll you do? When the boat comes? # fe_neutral # player fe_surprised
Player: Which one would you move? # fe_reads
Elias: I wouldn't move any. # fe_shy # player fe_surprised
Narrator: It's possible that you're still talking about the game. He leans over, takes your hand with the piece in it, and sets it down one square further on. # player fe_shy # FadeToBG moment_draughts # elias fe_happy
Elias: There. Now you can get a king. # fe_happy
Player: But then you'd lose. # fe_neutral # FadeToBG moment_moves
Elias: I'd like to see what it looks like. From this side. # fe_shy # player fe_happy
Narrator: He takes the slip of paper from under the board. Beneath H and E he draws a third column. He thinks about which letter to put, and puts the right one. # elias fe_reads # aside # FadeToBG cottage_third
-> mast

=== church ===
Narrator: Elias nods. He'll see to the lamp, he says. He puts a second scarf on you, over the first, without looking at anyone. # player fe_shy # elias fe_reads
CMD FadeToBG church_organ
CMD PlayMusic lantern_mystery
Narrator: The church is cold and tall, and smells of wax and wet dog. Ships hang from the ceiling, one for each that came home. They're all swinging.
Ansel: There's a lever at the side. One has to keep going. If you stop, it dies in the middle of the word. # fe_happy # with player
Narrator: You take off the scarves. Then your coat. The bellows are as big as a bed, and someone has written on the wood: "Sam H. pumped here and did not complain." # player fe_reads
Player: That's Mira's father! # fe_surprised
Ansel: Did he complain? # fe_surprised # player fe_happy
Player: It's carved very deep. # fe_happy
CMD PlayMusic midnight_organ
Narrator: The first note comes up through your boots. Dust falls out of the pipes, twenty years of it, like snow indoors. # without ansel # aside
Narrator: You can't see him. You only feel, in the lever, when he wants more. He wants more. You lean, and let go, and lean. He begins to play to your breathing. # player fe_neutral # FadeToBG moment_pumps
Narrator: Or you've begun to breathe to his playing. You couldn't say when it changed. The little ships are all turning the same way.
Player: I can't feel my arms! # fe_happy
Ansel: Sixteen more bars! # fe_happy # alone
Narrator: You didn't know he could shout. On the last chord you hang on the lever with your whole weight, and he holds it until there's nothing left but air. # player fe_happy
Narrator: It goes on sounding for a while after it has stopped. Then he comes round the corner, with his hair on end, and dust on his eyelashes. # player fe_happy # ansel fe_surprised # FadeToBG moment_bellows
CMD PlayMusic warm_evening
Ansel: I haven't counted. I've just noticed. All that time I didn't count anything. # fe_surprised
Narrator: You're standing quite close. It's on account of the bellows. There isn't much room beside a bellows. # player fe_shy # ansel fe_happy
Player: How many steps is it from there to here? # fe_happy
Ansel: I've no idea. # fe_shy
CMD FadeToBG moment_organ
Narrator: He kisses you as he does everything, with great attention. One of the ships comes off its thread, and neither of you looks up.
-> mast

=== mast ===
CMD FadeToBG lantern_room_rain
CMD PlayMusic lantern_room
Narrator: At twenty to ten you're in the tower. Jonah has come up all hundred and twelve steps with a box on his back. He's never been this far from his chair. # with player elias jonah
Jonah: I've asked everybody. Every ship, from here to Norway. Nobody's out there, and nobody's missing anybody. # fe_neutral # elias fe_sad
Jonah: So I thought, perhaps he can't answer. People can't, sometimes. That doesn't mean they haven't got it switched on. # fe_shy # elias fe_reads # player fe_neutral
Narrator: He unpacks a microphone. It's as big as a loaf. He blows the dust off it, and apologises to anyone who might be listening for the noise. # FadeToBG moment_microphone # jonah fe_reads
Player: What do I say? # fe_shy
Jonah: What one says. She always did the wind. # fe_happy
Elias: I'll be on the stairs. # fe_shy # player fe_happy
Narrator: He goes down four steps. You can see the top of his head. A small red lamp comes on. # without elias # FadeToBG lantern_listens
* [FREE c6_wind Give him the weather]
    Player: Saltmere Light. West, eight. Rain. It'll clear by Thursday, if one has the patience. # fe_neutral # FadeToBG moment_microphone
    Narrator: It's out before you've noticed whose sentence that is. Jonah is looking hard at a dial. # player fe_surprised # jonah fe_reads
* [FREE c6_soup Tell him what there was for supper]
    Player: Saltmere Light. We had fish soup. There's some left. It's on the back of the stove. # fe_shy # FadeToBG moment_microphone
    Narrator: You hadn't planned to say that. On the fourth step down somebody blows his nose. # jonah fe_happy # player fe_surprised
- Narrator: The red lamp goes out. You all look at the window. Ten to ten. # aside # FadeToBG lantern_blinks
Narrator: Long. Long. Short. It's the same as ever, down to the second. You only imagine that the last one was a bit longer. # aside # FadeToBG lantern_blinks
Jonah: I'll leave the box here. Then you can tell him tomorrow what there was. # fe_happy # player fe_shy # FadeToBG moment_microphone
-> in_case

=== in_case ===
{ phones:
    { phones == 1:
        Narrator: At the top of the stairs Jonah stops. He takes off his headphones, and gives them to you. You take them by the bow. He has noticed. # player fe_shy # FadeToBG moment_by_the_bow # jonah fe_happy
    - else:
        Narrator: At the top of the stairs Jonah stops. He takes his headphones out from under his scarf. He's been wearing them there since the ninth. # player fe_shy # FadeToBG moment_by_the_bow # jonah fe_happy
    }
    Jonah_bare: They'd better stay up here tonight. I'm expecting an answer. # fe_neutral # player fe_shy
}
-> ten

=== ten ===
CMD FadeToBG cottage_receipts
CMD PlayMusic cottage_clock
Narrator: It's close to midnight. The light at sea has come and gone, long, long, short. You've put the kettle on for it. It's turning into a habit. # with player ansel
Narrator: Ansel is sorting his receipts on your kitchen table, by year. He says it helps him sleep. Then there's a knock. # ansel holds ticket
Corvin: Forgive me. I saw you had a light. I've put two eggs on the... Good God. # fe_surprised # instant_emotion # player fe_surprised # ansel fe_surprised
Narrator: He isn't looking at you. He's looking at the table. # corvin fe_reads
Corvin: Where did you get that signature? # fe_angry # ansel fe_surprised
Ansel: It's my father's. He signed the counterfoils. # fe_neutral # holds ticket # corvin fe_surprised
Narrator: Corvin Lisle unbuttons his coat. He has the ledger under it. He seems to carry it with him, the way other people carry a photograph. # corvin holds ledger # corvin fe_reads
Narrator: He opens it at the front. He lays it down beside the receipts. January and January. March and March. The same day, the same sum, four times. # FadeToBG moment_signature # corvin fe_reads # player fe_reads # ansel fe_reads
Narrator: And at the end of each line the same two letters, with the same shy little hook. H. M. # ansel fe_surprised # aside # FadeToBG cottage_hooks
Corvin: That's the insurance. That's how they signed it. I thought it meant... I don't know. "Head of Money." # fe_surprised # holds ledger # FadeToBG moment_stamp
Ansel: The Mutual doesn't sign. We've got a stamp. We've always had a stamp. It has a swan on it. # fe_neutral # corvin fe_surprised # player fe_neutral
Player: But he was sending the company's money on. Wasn't he? He only posted it. # fe_neutral # ansel fe_surprised
Narrator: Ansel puts up his hand, to take off his glasses. He doesn't wear glasses. It must be his father's gesture. # ansel fe_reads
Ansel: Before I left, I looked up the Constance in our books. I wanted to know what we'd paid. # fe_neutral # player fe_neutral
Ansel: There's no claim. There's no file, there's not even a number. The Northern Mutual has never paid a penny to Saltmere. # fe_angry # instant_emotion # player fe_surprised # corvin fe_surprised
Narrator: In the stove something settles. Corvin has sat down on the coal box, which is empty, and booms. # FadeToBG cottage_receipts # with corvin # corvin fe_sad
Corvin: Then what did I take over? When it ran dry? # fe_sad # with ansel # player fe_neutral # ansel fe_shy
Ansel: I don't know. But there never was a fund. # fe_neutral # player fe_surprised # corvin fe_sad
-> END

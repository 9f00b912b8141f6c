// Mooring Lights, chapter 8: Eleven Minutes

VAR player_name = "Nora"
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
Narrator: Nothing wakes you. That's what wakes you. The wind has stopped. # with player # player fe_surprised
Narrator: In the kitchen Ansel is sitting on the settle, in his coat. The suitcase is packed. His hat's on top of it. There's no boat till Sunday. # with ansel # FadeToBG moment_eggs # ansel fe_reads # player fe_neutral
Player: Did you sleep? # fe_sad
Ansel: I've been trying to find out how long eleven minutes is. I boiled an egg. I boiled another one. # fe_neutral # player fe_sad
Narrator: There are three eggs on the table, in a row. None of them has been touched. # ansel fe_reads # player fe_reads
Ansel: One could lift two boards in that time. I timed it, with your floor. I've put them back. # fe_reads # player fe_shy
Player: Ansel. You were nine. # fe_shy
Ansel: I'd begged him to come. I'd said I'd never play again if he missed the slow part. # fe_sad # player fe_sad
Narrator: You pour him tea. He thanks you. He goes on holding the cup when you've put the pot down, like someone who's waiting to be told what it's for. # ansel holds cup # FadeToBG moment_poured # ansel fe_reads
Narrator: Then you both lift your heads. Someone's coming up the path. He's whistling, with lilacs in it. # player fe_surprised # ansel fe_surprised
Player: It's Thursday. He does the gutters. # fe_neutral # ansel fe_surprised
Ansel: He gave me his hand. He made me a foot. # fe_shy # holds cup # player fe_neutral
Narrator: The gate. He always lifts it a little, so that it doesn't scrape.
CMD TimerStart 12 3
Ansel: He has to know. Doesn't he? # fe_sad # holds cup # player fe_reads
* [FREE c8_you Go out, and tell him yourself]
    ~ teller = "you"
    -> path
* [FREE c8_ansel "Yes. From you. I'll stay."]
    ~ teller = "ansel"
    -> damper
* [FREE c8_late "Not before breakfast."]
    ~ teller = "late"
    -> breakfast

=== path ===
CMD FadeToBG lighthouse_day
Narrator: You close the door behind you. It's so still that you can hear the sheep chewing. # with player # player fe_neutral
Elias: Morning. Has he found the damper? # fe_happy # player fe_reads
Player: Walk with me. Just to the stone. # fe_neutral
Narrator: He stops whistling. He puts down the ladder. He lays it in the grass, lengthwise, so that no one will trip. # elias fe_surprised # aside # FadeToBG lighthouse_laid
Narrator: You tell him by the stone. You'd thought about how to say it. In the end you say it in the order it happened, as Jonah would. # FadeToBG cape_road_still # with player elias # player fe_neutral # elias fe_surprised
Elias: Eleven. # fe_surprised # player fe_sad
Player: Yes. # fe_sad
Elias: You need a day, for a hull like that. You have to lift the boards. You'd see the pine at once. It's yellow. # fe_angry # player fe_reads
Narrator: He's looking at the roses. One of them has blown over. He doesn't set it up again. # elias fe_reads # FadeToBG cape_road_blown
Elias: And then he played the piano for us. # fe_angry # player fe_sad # FadeToBG cape_road_still # with player
Player: For fourteen years. # fe_neutral
Elias: I'd got that nearly finished. Being grateful. I did the last bit on it last night. # fe_sad # player fe_shy
Narrator: Then he picks up the ladder. He goes into your kitchen, past Ansel, kneels down at the stove, and shows him the damper. Open. Shut. Half. # FadeToBG moment_damper # ansel fe_shy # player fe_neutral
Elias: Like that. Or it smokes. # fe_neutral
Ansel: Thank you. # fe_shy
Narrator: He does all the gutters. He does them very well. Then he goes home, without his ladder. # FadeToBG lighthouse_laid # aside
-> plane

=== damper ===
Narrator: You stay. You stand with your back against the sink. It's the only thing in the room that's screwed to the wall. # FadeToBG cottage_eggs # with player ansel
Elias: You've forgotten the damper. I could smell it from the gate. Come here, I'll show you. # fe_happy # player fe_reads # ansel fe_neutral
Ansel: Mr Arden. I've got to read you something. It's three lines. # fe_neutral # holds diary # elias fe_neutral
Narrator: He reads it standing up. He doesn't leave anything out. He reads the price of the ferry ticket, too, because it's there. # elias fe_surprised # ansel fe_reads
Narrator: Elias is kneeling at the stove, with the damper in his hand. It's quiet for so long that a sheep looks in at the door. # FadeToBG moment_damper # elias fe_reads
Elias: Was it a good concert? # fe_neutral # ansel fe_surprised
Narrator: You've never heard a question like it. Ansel's mouth moves. You see him look for the smallest answer there is. # ansel fe_sad
Ansel: Yes. # fe_shy # holds diary
Elias: Good. # fe_neutral
Narrator: He gets up, and wipes his knees. He turns the damper to half, where it should be, and waits to see that it draws. # elias fe_reads
Elias: Then somebody got something out of it. # fe_shy # ansel fe_sad
Narrator: He takes his cap, and goes. He lifts the gate. It doesn't scrape. # without elias # FadeToBG cottage_eggs # with player ansel
-> plane

=== breakfast ===
Player: Not before breakfast. Nobody should hear a thing like that before breakfast. # fe_neutral
Narrator: So there's breakfast. Elias eats both eggs, and then the third. He shows Ansel the damper. He draws him a little picture of the air. # elias fe_happy # FadeToBG moment_seal # player fe_shy # ansel fe_reads
Elias: You've got the hands for it. You don't grab. # fe_happy # ansel fe_shy
Ansel: Thank you. # fe_shy
Narrator: Now, you think. Then he tells a story about a seal. You've never heard him tell a story. It has a beginning. You can't interrupt the only one he's got. # elias fe_happy
Elias: Your table's rocking. Hang on. It only wants a bit of... # fe_happy # ansel fe_reads
Narrator: He reaches behind him for something thin, and folds back the cover, to see whether it matters. He's careful with paper. # player fe_surprised # ansel fe_surprised # elias holds diary # FadeToBG moment_three_lines
Narrator: You see him read it. It isn't long. # elias fe_reads
Elias: You knew this when I came in. # fe_angry # holds diary # player fe_shy # ansel fe_reads
Player: Yes. # fe_neutral
Elias: Both of you. You let me do the seal. # fe_sad # player fe_sad # holds diary
Narrator: He puts the notebook back on the table. He squares it to the edge. Then he kneels down, and shoves his own folded cap under the short leg. # FadeToBG cottage_day_tea # with player ansel elias # elias fe_reads
Narrator: The table stands. He goes out bareheaded. You hear the gate scrape. # with player ansel # player fe_sad # without elias # ansel fe_reads
-> plane

=== plane ===
CMD FadeToBG boathouse_shavings
CMD PlayMusic boathouse_plane
Narrator: You give him an hour. Then you go down. The sea lies there like a tin lid. There isn't a breath of wind in the whole town. # with player # player fe_neutral
Narrator: He's planing a board. It was an inch thick when he started. You can see daylight through it. # elias fe_reads # FadeToBG moment_thin
Player: Elias. # fe_neutral
Elias: I'm nearly done. # fe_reads
Narrator: He isn't making anything. The shavings are up to his ankles. When the board's gone, he puts down the plane. He puts it down flat, right on the blade. # FadeToBG moment_planed # elias fe_angry
Narrator: You turn it on its side for him. He watches you do it. # player fe_reads # FadeToBG moment_on_its_side # elias fe_neutral
Elias: I don't want to hit him. I thought I would. I've been standing here waiting for it. # fe_neutral # player fe_sad
Elias: I keep thinking, I was ten, and I was holding the gangway, and that man came down it. In a hurry. He must have said "thank you". # fe_sad # player fe_reads
{ teller == "late":
    Player: I should have told you at the gate. I was afraid of your face. # fe_shy
    Elias: You got it anyway. # fe_neutral
    Elias: It was good, though, the seal. Wasn't it? # fe_shy # player fe_happy
    Player: It was a very good seal. # fe_happy
- else:
    Narrator: You can't take any of it off him. You pick up a broom. After a while he gets the other one. # player holds broom # FadeToBG boathouse_shavings # with player elias # player fe_reads # elias fe_reads
}
Elias: It's flat calm. It'll hold till midnight. # fe_neutral # player fe_surprised
Narrator: He isn't looking at you. He's looking through the place where the doors were, along a line you know by now. # FadeToBG boathouse_shavings # with elias # elias fe_neutral
-> doors

=== doors ===
CMD FadeToBG moment_told
CMD PlayMusic hush
Narrator: When you come out, Ansel Moon is standing in front of the butcher's. He has his hat in his hand. # with player ansel_hat # FadeToBG moment_told # ansel fe_neutral # player fe_neutral
Narrator: "I've come to tell you something about my father," you hear him say. "I thought you should have it from me."
Narrator: He tells it on the step. The ship, the eleven minutes, the concert. He doesn't lower his voice. Then he waits.
Narrator: The butcher looks at him. He's a big man. He lost a cousin on her. He wipes his hands for a long time.
Narrator: "It was a bad night," says the butcher. "And we don't like to talk about it."
Narrator: He goes in. He comes out again, and gives Ansel a chop, in paper. # ansel fe_surprised # player fe_shy # FadeToBG moment_doors
Narrator: He goes to the next door. You go after him, at a distance. He's doing the whole street. # FadeToBG lane_dry # with player ansel_hat # ansel fe_neutral # player fe_shy
Narrator: "It was a bad night," says the butcher's mother, "and we don't like to talk about it." She does up his scarf. # ansel fe_reads
Narrator: "It was a bad night," says the schoolmaster. Behind him the second form has stood up, without having been told to. # ansel fe_surprised
Narrator: They'd learned that sentence to keep him out. You hadn't noticed that it was a door. # player fe_surprised
Narrator: At the Frosts' he has to begin three times. Will and Peter Frost are looking at him from the dresser, in one frame. # FadeToBG frost_parlour_dry # with player ansel_hat # ansel fe_reads # player fe_neutral
Frost_scarf: Who are you? # fe_angry # FadeToBG frost_parlour_dry # alone
Ansel_hat: I'm the son of the man who... # fe_shy
Frost_scarf: I know that. I asked who [i]you[/i] are. # fe_neutral # ansel fe_surprised # player fe_surprised
Narrator: He opens his mouth. He has run out of answers. She takes him by the sleeve and leads him in, and the door closes. # alone # with player # player fe_shy # FadeToBG lane_dry
Mira: He's done me already. I was first. I gave him a broom, and he swept, and then we both sat in the flour. # fe_shy
Mira: My dad would have liked that concert. He'd have clapped in the wrong places. # fe_happy # player fe_shy
-> pencil

=== pencil ===
Narrator: It takes him till two. Then he's sitting on the harbour wall with a chop, a jar of pickles, a scarf that isn't his, and nobody left to tell. # FadeToBG moment_pickles # ansel fe_reads
Narrator: Next to him sits the small girl in the large hat. She's holding a school exercise book against her chest.
Narrator: "I wrote it all down," she says. "With the pencil. You said it helps." # ansel fe_surprised
Ansel: And did it? # fe_neutral
Narrator: "No. Now I know it [i]and[/i] I can read it." She gives it to him. "You can have it. I know it by heart." # ansel fe_surprised # FadeToBG moment_exercise
Narrator: He opens it on his knee. You're reading over his shoulder. It's a single page, and she has used a ruler. # ansel holds notebook # with player # player fe_surprised # ansel fe_reads
Narrator: [i]"The ship was bad. The lady was good. The man was in a hurry. Then everybody was sorry on their own."[/i] # ansel fe_sad # player fe_shy
Narrator: He reads it as he reads everything, to the end, and then the back. On the back there's a crab. # ansel fe_reads # player fe_shy # FadeToBG harbor_crab
Ansel: I've been writing this for six years. I've got two hundred pages. # fe_shy # holds notebook # FadeToBG moment_exercise
Narrator: "You can copy mine," says the girl. # player fe_happy # ansel fe_surprised
-> put_back

=== put_back ===
{ gift:
    Narrator: At the corner the small girl catches up with you. She's got something in her fist. # player fe_surprised # FadeToBG moment_fist
    { gift == 1:
        Narrator: "The lady's eaten your bread," she says. "She didn't want the crust." # player fe_happy
    - else:
        Narrator: "The lady's taken your claw," she says. "She's got the other one already. Now it fits." # player fe_happy
    }
    Narrator: She opens her hand. There's a blue marble in it. "That's for you. She always puts something back." # player fe_surprised # FadeToBG moment_marble
    Narrator: The marble's warm. It's been held for a long time. You say thank you, up the hill, towards the churchyard. The girl nods. That's how it's done. # player fe_shy
}
-> telephone

=== telephone ===
CMD FadeToBG cottage_day
CMD PlayMusic cottage_clock
Narrator: At three the telephone rings. "The cable's working again," says Jonah. "I've got the mainland. I could put you through to someone. If there were someone." # player holds receiver # player fe_surprised # FadeToBG moment_sunday
Narrator: He leaves one of his pauses. You've been walking past this telephone for a week. # player fe_reads
Narrator: It rings four times. Then it's your mother, in her Sunday voice, although it's Thursday. # player fe_surprised
Player: Mum. It's me. I'm not in the Alps. # fe_shy # holds receiver
Narrator: "No," says your mother. "I rang the hotel. They were very nice. They've never heard of you."
Narrator: You hear her sit down. You know the chair. # player holds receiver # player fe_shy
Narrator: "You're there," she says. # player fe_sad
* [FREE c8_lit "The lamp was lit, Mum."]
    Player: The lamp was lit, Mum. That night. It was lit the whole time. # fe_neutral # holds receiver
    Narrator: Nothing. Then a small, dry sound, like a drawer that's been stuck.
    Narrator: "She told me she'd slept. I asked her. I was standing on that doormat with your coat in my hand." # FadeToBG moment_receiver
    Player: She had to. I'll tell you why. It's long. # fe_neutral # holds receiver
* [FREE c8_soup "What did she cook, that last night?"]
    Player: What did she cook? The last evening. You never told me what we had. # fe_neutral # holds receiver
    Narrator: "Pea soup," says your mother at once. Someone has told you that people remember supper. # player fe_surprised
    Narrator: "She'd laid for three. I didn't let you sit down. I asked her if it was true, and she said yes, and went on stirring." # player fe_sad # FadeToBG moment_receiver
    Player: It wasn't true, Mum. The lamp was lit. # fe_neutral # holds receiver
    Narrator: "She never stirs pea soup," says your mother, slowly. "You mustn't. It catches. I [i]saw[/i] her stirring." # player fe_surprised
- { keepsake == "letter":
    Narrator: You get Gran's letter from behind the clock. It has its stamp, and no boat. You read it to her. It's only one line long, where it matters. # FadeToBG cottage_day # with player # player holds letter # player fe_reads
    Narrator: "Read me that again," says your mother. You read it to her four times.
- else:
    Narrator: You tell her. It takes half an hour. She doesn't say a word. Now and then you ask if she's there, and she says: "Where else?" # player holds receiver # player fe_neutral
}
Narrator: "I sent back her Christmas parcels," says your mother. "Every year. I used to feel through the paper what it was. And then I sent them back." # FadeToBG cottage_parcel
Narrator: There's nothing to say to that. You hold the receiver with both hands. At the other end of the line there's a kettle. # FadeToBG moment_receiver
Narrator: "Who does her gutters?" asks your mother in the end. Her voice is quite thin. # player fe_shy
Player: Elias Arden. Thursdays. # fe_happy # holds receiver
Narrator: "The little one with the gangway," says your mother. "You were sick on his boots." Then she's hung up. She never says goodbye. It's in the family. # player fe_happy
-> supper

=== supper ===
CMD FadeToBG lighthouse_ladder
CMD PlayMusic night_water
Narrator: By evening there are stars. You'd forgotten there were any. Elias's ladder is still lying in the grass. # with player
Narrator: From the cape you can see down to the slip. Somebody's there with a lantern. He's putting a water keg into a small green boat. # player fe_surprised # FadeToBG lighthouse_slip
CMD OpenCloset gale of5_oilskin sea_outfit
CMD FadeToBG cliff_shining
Narrator: You're on the cliff path before you've done up the buttons. Below you he has pushed off. He's alone, and he's rowing close in under the rock. # with player # player fe_surprised
Player: Elias! # fe_surprised
Narrator: He ships his oars. He's waiting, down there, next to the iron ladder. He hasn't said for what. # player fe_reads
* [FREE c8_call Talk to him from the rocks]
    -> rocks
* [PRICE_TIER 1 ID c8_teeth Climb down the ladder, and get in]
    ~ teeth = 1
    ~ elias += 2
    -> out

=== rocks ===
~ elias += 1
Narrator: You climb down as far as the weed. There are three yards of black water between you, and it goes up and down like somebody asleep.
Player: You said you'd think something, and then you'd stop. # fe_angry
Elias: I did stop. It didn't. # fe_neutral # alone # FadeToBG cliff_boat
Player: And if there's nobody there? # fe_sad # alone # FadeToBG cliff_shining
Elias: Then I'll have been. # fe_angry # player fe_sad # alone # FadeToBG cliff_boat
Narrator: He brings her in with one oar until she's nearly touching. He holds out his hand. You think he wants to help you in, and you take it. # player fe_shy # FadeToBG moment_reaches # elias fe_neutral
CMD FadeToBG moment_reaches
Narrator: But he only puts something into yours. It's a shaving, or a button, or half a peppermint. You can't see it in the dark. # player fe_reads
CMD FadeToBG moment_reaches
Elias: Keep that for me. Then I'll have to come and get it. # fe_shy # with player # player fe_surprised
Narrator: You close your fingers round it. It's warm. It's a draughts piece, a black one. # player fe_reads # FadeToBG moment_piece
CMD ShowItem draughts_piece
-> third

=== out ===
Narrator: The rungs are shining. You know them by now. At the bottom he takes you by the waist, and sets you down on the thwart like something that isn't paid for yet. # player fe_shy # FadeToBG moment_rowed
Elias: As far as the Teeth. Then I bring you back. # fe_neutral
Player: We'll see. # fe_happy
Elias: We won't. # fe_shy # player fe_happy
CMD FadeToBG moment_oars
CMD PlayMusic warm_evening
Narrator: There's no wind, no swell. Each time he lifts the oars, green sparks run down them. You put your hand in, and it's wearing a glove of light. # with player elias # player fe_surprised # FadeToBG moment_oars
Elias: That's only animals. Very small ones. They do that when they're disturbed. # fe_neutral # player fe_happy
Player: So do I. # fe_shy
Narrator: The rocks come up, and with them half a ship. At high tide there's not much left of her. Three ribs, and the curve of a bow, like a hand out of a blanket. # player fe_neutral
{ saw_wreck:
    Narrator: You've sat here by day, with wet boots. By night she looks less broken. You can imagine the rest.
- else:
    Narrator: You've never been this close to her. She's smaller than what they say about her.
}
Narrator: He lays the green boat alongside. He puts his palm on the wood, under the water, and keeps it there. # player fe_sad # FadeToBG moment_timber # elias fe_reads
Elias: I wanted to tell him. Dad. That it was eleven minutes, and who it was. I thought he'd want to know. # fe_sad # player fe_neutral
Player: What does he say? # fe_neutral
Narrator: He listens. He really does. There's water running in and out of her, with a small wooden knocking.
Elias: He's asking if the boy played well. # fe_shy # player fe_sad
CMD FadeToBG moment_sparks
Narrator: And then it gets him. He has no hand free for it, he has to hold the boat. So you hold him. The sparks run round you both, and go out, and come again.
Narrator: You couldn't say who's kissing whom. It's mostly salt. When you open your eyes, the boat has turned all by herself, and is pointing home.
CMD FadeToBG moment_oars
Elias: She's never done that. # fe_surprised # with player # player fe_surprised
Player: You build them clever. # fe_happy
Elias: I've got to go on, {player_name}. I'd look at that window all my life. And you'd have to look at me looking. # fe_neutral # player fe_sad
Narrator: He rows you back to the ladder. He doesn't hurry. On the last stroke he lets the oars trail, and the light drips off them.
-> third

=== third ===
CMD FadeToBG moment_oilskins
CMD PlayMusic hush
Narrator: On the rock by the ladder somebody's standing. He's wearing an oilskin that belongs to a much fatter man. He has his hat on over the hood. # with player ansel_oilskin # player fe_surprised # FadeToBG moment_oilskins
Ansel_oilskin: I'm told that one shouldn't go out there alone. I asked several people. # fe_shy
Elias: Can you row? # fe_angry
Ansel_oilskin: I've read about it. # fe_shy # player fe_happy
Narrator: The water goes up, and down. You're standing between them, or rather, you're standing next to a rock, and they're looking at each other.
Ansel_oilskin: My father didn't lift the boards. I'd like to have gone and looked. Even if it's only one of us, and it's twenty years late. # fe_angry # player fe_shy # elias fe_neutral
Narrator: Elias looks at the stars. He looks at the man's shoes. They're town shoes. He sighs, as he does over timber that has a knot exactly where he wants to cut.
Elias: You sit where I tell you. You don't stand up. You don't say sorry to the boat. # fe_angry
Ansel_oilskin: No. I'm s... No. # fe_shy
Player: Wait! Both of you! # fe_surprised # ansel fe_surprised # elias fe_surprised # FadeToBG cliff_ladder # with ansel_oilskin elias
Narrator: You've got your flask in your coat, and two mugs. One has an A on it, the other one an H. You push them into Ansel's arms. He counts them. # ansel holds mug # ansel fe_reads
Player: It's only lent. I want them back by midnight. I want everything back. # fe_angry # ansel fe_shy # elias fe_neutral
Narrator: Neither of them makes a joke. The green boat slides away, with two backs in it. One of them is catching a crab already. # without ansel elias # player fe_sad # FadeToBG moment_backs
Elias: Somebody has to be in. # fe_shy # alone
Narrator: It comes over the water, quite softly. You can't see him any more. So you go up and be in. # alone # with player # player fe_sad # FadeToBG cliff_ladder
-> being_in

=== being_in ===
CMD FadeToBG cottage_room
Narrator: On the way to the tower you go through the kitchen. If you have to be in, it should look like it. # with player
* [FREE c8_plates Lay the table for three]
    ~ home = 1
    Narrator: Three plates, three spoons. You put the spoons straight. Then you put them a bit crooked, so that nobody'll think you'd been waiting. # player fe_reads # FadeToBG cottage_plates
* [FREE c8_socks Hang up dry socks by the stove]
    ~ home = 2
    Narrator: Ansel's are hanging there already, by size. You hang a pair for Elias next to them. They spoil the whole row. Now it looks as if somebody lived here. # player fe_shy # FadeToBG cottage_socks
- -> ten_to_ten

=== ten_to_ten ===
CMD FadeToBG lantern_room_town
CMD PlayMusic lantern_room
Narrator: A hundred and twelve steps. Tilda's there before you, with her boots against the warm foot of the lamp, and a pear that she's forgotten about. # with player tilda # tilda holds pear
Narrator: Ten to ten. Long. Long. Short. And on the black water, no bigger than a grain of salt, their lantern, crawling towards it. # FadeToBG lantern_room_signal # aside
Tilda: Look behind you. # fe_surprised # holds pear # with player
Narrator: You've never seen Saltmere like that. Every window's lit. They've put lamps on the sills, and opened the shutters. The whole hill is shining. # player fe_surprised # FadeToBG moment_hill
Tilda: Nobody told them to. They think he might look round. # fe_shy # holds pear # player fe_surprised
Narrator: For an hour you stand with your backs to the sea. Somebody always pays for that. At eleven the grain of salt is gone. You rub the glass. It isn't the glass. # player fe_sad
CMD FadeToBG lantern_room_fog
CMD PlayMusic fog
Tilda: Fog. # fe_surprised # instant_emotion # with player # player fe_surprised
Narrator: It comes from the sea, quite low and without a sound. It takes the Teeth, then the mole. The beam stands in it like an arm in milk. # aside # FadeToBG lighthouse_milk
Narrator: The wall telephone rings. It's Corvin. He's speaking very quietly, and you can hear the engine behind him. It sounds as if it were clearing its throat. # player holds receiver # player fe_surprised # FadeToBG moment_coal
Narrator: "They've all had their lights on," he says. "Every house. I hadn't the heart. That was the coal, Miss Pell." # player fe_sad
{ saved_coal:
    Narrator: "I've kept one sack back," he says. "From the hours you saved. It'll give you ten minutes. Only ten. You must tell me when."
- else:
    Narrator: "I'm burning the shovel," he says. He isn't joking. You can hear it. # FadeToBG engine_shovel
}
Player: They're still out there, Corvin. # fe_sad # holds receiver # tilda fe_surprised # FadeToBG moment_coal
Narrator: "I know," he says. And then: "I'm so sorry. I can't make it..." # player fe_sad # tilda fe_reads
Narrator: Below you the hill goes dark. It doesn't happen all at once. It starts at the quay, and comes up towards you, street by street. # FadeToBG lantern_room_fog # aside
Narrator: The beam comes round. It touches the fog. It turns yellow, then brown, like a wire. # aside
Narrator: It doesn't come round again. # instant_emotion # FadeToBG lantern_dark_fog
CMD FadeToBG lantern_dark_fog
Narrator: On the stool lies the log. You'd already written it, at dusk, as she used to do. You can still just read it. # aside # FadeToBG lantern_dark_log
Narrator: [i]"14 November. Lamp lit, and burning as I write."[/i]
-> END

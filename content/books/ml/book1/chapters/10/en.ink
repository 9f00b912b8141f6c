// Mooring Lights, chapter 10: Paper Three

VAR player_name = "Nora"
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
Narrator: On Friday all Saltmere eats its breakfast on the floor. The schoolmaster says it's good for the back. He can't get up again.
Mira: There's rolls! They're burnt on the left, and I don't want to hear a word about it! # fe_happy # holds bread # with player # player fe_happy
Narrator: Where the window was there's a sail. Someone has painted on it, in big letters: "CAKE". For "AND SO ON" there wasn't room. # aside
Narrator: Corvin's standing in the kitchen, up to the elbows in hot water. There are four hundred cups. He's on the ninetieth, and he's holding it to the light. # with corvin_apron # corvin holds cup # mira holds nothing # FadeToBG moment_cups # corvin fe_reads
Corvin_apron: I've wound up the Harbour Company. It took ten minutes. I was the only one at the meeting. # fe_happy # holds cup
Player: And the quay? # fe_neutral
Corvin_apron: I've left it to the people who stand on it. It seemed the simplest way. They've made me wash up. # fe_neutral # holds cup # player fe_happy
Mira: He asked! He came in and asked if he could stay till everything's clean. I said, Corvin, this is a bakery. It's never going to be clean. # fe_happy
Corvin_apron: That's what I was hoping. # fe_shy # player fe_happy # holds cup
{ mirrors:
    Narrator: Behind the counter stand twelve mirrors, as tall as doors. There are eight hundred people on the floor. They're all passing each other the butter. # mira fe_happy # corvin fe_happy # player fe_happy # FadeToBG cafe_floor # aside
}
Narrator: Everyone's looking at Elias's hand, and nobody wants to be seen doing it. He's washed it. There's still some white in the lines. # without corvin mira # with elias # elias fe_shy # FadeToBG moment_butter # player fe_neutral
Player: Do you want to go out again? # fe_neutral # elias fe_reads
{ first == "elias":
    Narrator: You have his sleeve between two fingers. You pulled him out of the harbour by it. You haven't quite finished yet. # player fe_shy
- else:
    Narrator: Ansel's holding the butter for you. His palms are bandaged with a tea towel. You tied it yourself, and he won't have it changed. # player fe_shy # FadeToBG cafe_floor # with player elias ansel # ansel fe_happy
}
Elias: No. # fe_neutral # player fe_neutral # FadeToBG moment_butter
Narrator: You wait. By now you know how long you have to wait with him. It's two rolls and half a cup. # player fe_happy
Elias: If there's somebody out there with a paintbrush, then he can see the lamp. He'd know we're in. # fe_shy # player fe_neutral
Elias: I've been and knocked. Now it's his turn. # fe_happy # player fe_happy
-> emptied

=== emptied ===
CMD FadeToBG cafe_floor_table
-> five

=== five ===
CMD PlayMusic lantern_mystery
Narrator: When the others have gone, five of you are left, round the oven door. It's lying on two buckets, and it's the only table in the town.
Narrator: There's Elias, whose father was the mate. There's Mira, whose father couldn't whisper. # elias fe_neutral # mira fe_happy # FadeToBG moment_iron_sheet
Narrator: There's Corvin, whose father never opened his letters, and Ansel, whose father was in a hurry. And you. # alone # corvin fe_shy # ansel fe_reads # player fe_neutral
Ansel: I have to send a report. I've written it nine times. My father's in it every time. # fe_neutral # player fe_sad
Narrator: He lays a sheet of paper on the iron. You all know it. [i]"I, Hester Pell, keeper, fell asleep."[/i] # ansel holds page # mira fe_reads # ansel fe_reads # player fe_reads # FadeToBG moment_confession
CMD ShowItem paper_two
Mira: Burn it! We've got the oven! # fe_angry # ansel fe_surprised # FadeToBG moment_iron_sheet # player fe_neutral
Ansel: If I burn it, there's no paper at all. Then it's only what people say. People say she slept. # fe_neutral # holds page
Elias: So we need another one. # fe_angry # without mira
Narrator: There's no paper. It has all been burned. In the end Ansel turns the sheet over. The back of it has been empty for twenty years. # ansel fe_reads # player fe_reads # FadeToBG moment_blank
Ansel: Paper one: "The ship was rotten." Paper two: "The keeper slept." # fe_neutral # holds page
Player: Paper three. # fe_angry
Narrator: He gives you the pencil. It says "Northern Mutual" on it, in gold. It's wet from his hand. # aside # FadeToBG iron_pencil
Corvin_apron: Before you start. My father's name can go in. It's had a very comfortable life. # fe_happy # player fe_surprised # ansel fe_surprised # FadeToBG moment_iron_sheet
Ansel: And mine. # fe_neutral # holds page # player fe_shy # corvin fe_neutral
Mira: But he played for us! For fourteen years! Nobody need know about the eleven minutes! # fe_angry # without corvin # ansel fe_reads # player fe_neutral
Ansel: I know about them. # fe_sad # mira fe_sad
Tilda: Put me in. "It was Tilda that asked her to." I've waited long enough. # fe_angry # alone # FadeToBG moment_radish
Narrator: She's in the doorway, naturally. She's eating a radish. # tilda fe_neutral
Narrator: You look at the empty page. If you clear one name, there are three others lying underneath. They all had children. The children are looking at you. # player fe_reads # FadeToBG moment_blank # ansel fe_neutral
* [FREE c10_all Write down everything, with every name]
    ~ paper = "all"
    Narrator: You write it as Jonah would, in the order it happened. The bolts. The boards. The concert. The lamp, the kettle. "Lilacs at Nine." # FadeToBG moment_iron_sheet
    Narrator: It takes both margins. When you read it out, nobody in it is a good man, and nobody's only a bad one. It sounds like people you've met. # player fe_reads
    Ansel: You've put in that he was out of breath. # fe_shy # player fe_neutral
    Player: He was. You told me. # fe_neutral
* [FREE c10_hers Write one line: the lamp was lit]
    ~ paper = "hers"
    Narrator: You write: [i]"On the ninth of November the lamp was lit."[/i] Then you put the pencil down. # player fe_reads # FadeToBG moment_iron_sheet
    Mira: That's all? # fe_surprised # without tilda # ansel fe_surprised
    Player: That's the only thing that wasn't true. The rest is none of the Mutual's business. # fe_angry
    Narrator: Corvin is looking out at the sail. Ansel reads the line several times. He seems to be looking for his father in it. He finds the place where he isn't. # ansel holds page # ansel fe_reads
    Ansel: Thank you. I'll know. That's enough people. # fe_shy # holds page # player fe_neutral
* [FREE c10_log Don't write it for them. Write it in the log.]
    ~ paper = "log"
    Player: They never paid a penny. Why should they get to have it? # fe_angry # FadeToBG moment_iron_sheet
    { ending:
    - "lamp":
        Narrator: You fetch the log from the tower. There's Gran's page, with the town's four hundred names all round it.
    - "shared":
        Narrator: You fetch the log from the tower. Between the eighth and the tenth there's only a stump of paper. The page itself is in a jam jar, with a ribbon. # FadeToBG moment_log
    - else:
        Narrator: You fetch the log from the tower, and Gran's page from your boot. It fits on to its stump like a hand into a glove. # FadeToBG moment_log
    }
    Narrator: You paste Paper Three in behind the eighth, with flour and water. # player fe_shy
    Narrator: Now the lie's on one side, and on the other, in your hand, is everything. You can't read either without holding the other up to the light.
    Tilda: That's where it goes. Anybody who wants to know can climb the stairs. # fe_neutral # FadeToBG moment_radish
- Narrator: Then you sign. Five names, one beneath the other. Tilda's makes six. Hers is the smallest, and goes through the paper. # player fe_reads # ansel fe_shy # FadeToBG iron_signed
Narrator: "I'll need a witness," says Ansel. So someone fetches the purser. He writes HESTER PELL across the top, so large that it's on the table as well. # without tilda mira # with purser ansel # purser fe_shy # FadeToBG iron_witness # player fe_happy
-> cushion

=== cushion ===
{ sat_with_tilda:
    Narrator: On the way out Tilda pushes something into your arms. It's a cushion. It isn't quite round, and you can see she has cursed over every stitch. # without mira ansel purser # player fe_surprised # FadeToBG cafe_floor_table # with player tilda
    Tilda: For the step. You sat there in the rain with me, and didn't say a word. It's bad for the kidneys. # fe_angry # player fe_shy
    Narrator: She's made two. # player fe_happy
}
-> stone

=== stone ===
CMD FadeToBG cape_road_mason
CMD PlayMusic harbor_theme
Narrator: On Saturday it's bright, with a small, cold sun. By the stone on the cape road an old man is kneeling on a cushion. He's brought his own.
Narrator: "I measured right, you know," says the mason. "In those days. They said four names. I thought, there's a fifth that we've lost. I left her room." # aside
Player: For twenty years? Didn't you say anything? # fe_surprised
Narrator: "I said I'd measured wrong." He blows the dust out of the H. "That's a hard thing for a mason to say." # aside
{ paper:
- "hers":
    Narrator: You'd told him only the one line. It fits, to the letter: THE LAMP WAS LIT. # player fe_shy # aside # FadeToBG cape_road_lamp
- "log":
    Narrator: It fits, to the letter. HESTER PELL, KEEPER. There's nothing else. If you want to know what she kept, you have to ask. # player fe_shy # aside # FadeToBG cape_road_named
- else:
    Narrator: It fits, to the letter: HESTER PELL, KEEPER. Beneath it he's cut something very small. You have to bend down. It says: "and H. M., pianist". # player fe_shy # aside # FadeToBG cape_road_pianist
}
Narrator: People are coming up the road. Today nobody takes the back gate. They all have a cabbage under their arm, and can see that everybody else has, too. # aside
Narrator: It's rather embarrassing. Then someone starts to laugh. By noon there's a soup. # player fe_happy # with player
Narrator: Elias has a rose in his pocket. It's number twenty-two. He looks at the stone, then at Ansel, who's standing a little to one side, with his hat. # with elias ansel_hat # player fe_neutral # ansel fe_reads
Elias: Where's he buried? Your father? # fe_neutral # holds rose
Ansel_hat: Behind the gasworks. It's quite a plain one. My mother thought he'd had enough. # fe_shy # elias fe_reads # player fe_sad
Narrator: Elias gives him the rose. He does it the way you hand over a chisel, handle first. # elias holds nothing # ansel fe_surprised # FadeToBG moment_given # elias fe_reads
CMD ShowItem wooden_rose
Elias: The grain's good on that one. # fe_neutral # with player ansel_hat # ansel fe_shy # player fe_happy
Narrator: Ansel takes off his hat, to have somewhere to put it. He carries it all the way down into the town like that, in both hands. # ansel fe_reads # FadeToBG moment_in_hat
Jonah: Excuse me. I've brought something. It's short. # fe_shy # without ansel # player fe_surprised # FadeToBG moment_forecast
{ heard_gran:
    Narrator: It's the tape machine, in a wheelbarrow. You know this one. "West, four. It'll clear by evening, if one has the patience." # player fe_shy # elias fe_neutral
    Narrator: But now four hundred people are listening to it, with cabbages. "Did the post come?" she asks.
    Narrator: The purser takes off his cap. "It's on its way, Hester," he says. # without elias # with purser # purser fe_sad
- else:
    Narrator: It's the tape machine, in a wheelbarrow. He looks at you. It has your name on the lid. "Now," you say. # player fe_neutral
    Narrator: "Saltmere Light," says your grandmother. "West, four. It'll clear by evening, if one has the patience." Behind her there's a kettle. You'd know it anywhere. # player fe_shy
}
Narrator: It does clear. One can see for miles. Nobody's out there. # player fe_sad
-> noon

=== noon ===
CMD FadeToBG {paper == "hers":cape_road_soup_lamp|cape_road_soup}
-> ladle

=== ladle ===
Narrator: The soup's standing over the mason's fire, in a washtub. It's cabbage.
Narrator: Old Mrs Frost gives you the ladle. "Somebody has to," she says. "I've got a stick in each hand." # with player frost_scarf # player fe_surprised # player holds spoon
* [FREE c10_stir Stir]
    ~ soup = 1
    Narrator: You stir, and think of a great many things. After a while there's a smell. Behind you four hundred people begin to talk about the weather. # frost fe_happy # player fe_reads
* [FREE c10_stand Let it stand]
    ~ soup = 2
    Narrator: You stand there, with a ladle, and do nothing. It's harder than you'd think. "That's it," says Mrs Frost. "Most people can't." # player fe_shy # frost fe_happy
- -> last_night

=== last_night ===
CMD FadeToBG cottage_floor
CMD PlayMusic cottage_clock
Narrator: The boat's coming tomorrow. The captain has coal, and post, and something large on deck. When Jonah asks what it is, he only laughs. # FadeToBG moment_savings # mira fe_happy
Narrator: There's a letter from the hire firm, too. It wants its piano back, or forty pounds. # player fe_surprised
Ansel: I've paid it. I had some savings. They were for a sister. # fe_shy # player fe_sad
Mira: You've bought me a [i]piano?[/i] # fe_surprised
Ansel: You'd have to share it with the other three. # fe_happy # mira fe_surprised # player fe_happy
Elias: Where's it to stand, then? # fe_neutral # without mira
Narrator: You all think about it. The boathouse has no doors, and the café has no window. The Lisles' roof is letting in the moon. # mira fe_reads # ansel fe_reads # elias fe_reads
Narrator: Then, one after the other, you all look up. # player fe_surprised # ansel fe_surprised # elias fe_surprised # FadeToBG moment_upward
Elias: No. # fe_angry # player fe_happy # ansel fe_happy
Tilda: A hundred and twelve steps. # fe_neutral # without ansel # elias fe_angry # FadeToBG moment_savings
Elias: It's round. It's a [i]round[/i] staircase. # fe_angry # player fe_happy
Corvin_apron: I believe there's a gentleman here who carries. # fe_happy # without tilda # elias fe_angry # player fe_happy
* [FREE c10_supper Leave it for now, and have supper]
    -> supper
* [PRICE_TIER 3 ID c10_piano "Fetch everybody."]
    ~ piano_up = 1
    ~ elias += 1
    ~ ansel += 1
    -> up

=== supper ===
CMD PlayMusic lilacs_at_nine
Narrator: So you have supper. It's a last supper with soup, on a floor. Everyone has one cushion, and everyone gives it to Tilda. # elias fe_reads
Narrator: She's sitting on seven cushions, like a princess, and is furious. # aside # FadeToBG moment_cushions
{ continental == 0:
    Narrator: Ansel's humming, over the washing-up. It's the slow tune that his father used to hum when he was shaving. It climbs, and stops. # without tilda # FadeToBG moment_sings # ansel fe_neutral # corvin fe_happy
    Corvin_apron: You do know there's more of it? # fe_happy # without elias # ansel fe_surprised # player fe_surprised
    Ansel: No. He'd always got to his chin. # fe_shy # without elias tilda # corvin fe_surprised
    Corvin_apron: My mother danced to it. They played it last, at the Continental. It means they want you to go to bed. # fe_shy # ansel fe_surprised # player fe_surprised
    CMD PlayMusic lilacs_answered
    Narrator: And Corvin sings it, in a thin, correct voice, to a soup plate. It comes down eight notes, and it's home. # player fe_shy # corvin fe_neutral # ansel fe_neutral
    Narrator: Ansel has let the tap run. He doesn't turn it off for a long time. # ansel fe_shy # aside # FadeToBG cottage_tap
    Ansel: Every morning. He was telling us he'd finished work. # fe_shy # player fe_sad # FadeToBG moment_sings
- else:
    Narrator: Ansel's humming, over the washing-up. It's the slow tune. He hums it to the end now, every time. Mira does the second voice, a little too loudly. # without tilda elias # ansel fe_happy # mira fe_happy # player fe_happy # with player ansel mira # FadeToBG cottage_floor
}
Narrator: At ten to ten you all go quiet, without anybody saying so. You put the kettle on. Long, long, short. There it is. # without mira corvin # player fe_surprised # ansel fe_surprised # with elias # elias fe_surprised # FadeToBG moment_savings
Elias: On time. # fe_shy # player fe_happy # ansel fe_neutral
Narrator: He says it to the window, quite softly. Then he asks if there's any more soup. # elias fe_shy
-> sunday_best

=== up ===
CMD FadeToBG hill_unlit
Narrator: They come with ropes. They come with planks, and butter, and advice. The purser has brought his sextant. # with player # player fe_surprised
Narrator: "It won't go in," says the butcher. "It'll go in," says the schoolmaster, "but it'll never come out." That settles it.
Elias: Right. Legs off. Lid off. Ansel, you go in front, you count. Everybody else does what I say, and nobody's funny! # fe_angry # player fe_surprised
CMD PlayMusic kettles
Narrator: You've never heard him shout. He has a beautiful voice for it. He must have been saving it up. # player fe_shy
CMD FadeToBG moment_pushed
Narrator: Eight men at the bottom, six at the top, and a piano in the middle, upright, like somebody being helped home. On every step it says something.
Ansel: Fourteen! # fe_neutral # with player # player fe_surprised
Narrator: At thirty the vicar falls in. It isn't clear into what. He calls up that they should go on without him. # player fe_happy
Ansel: Fifty-eight! Fifty-nine! # fe_surprised
Narrator: Everyone stops. Nineteen people and a piano are hanging in a tower, and thinking of the same thing. # player fe_surprised # ansel fe_surprised # FadeToBG tower_piano
Elias: Wait. # fe_neutral
Narrator: He squeezes past, under the keyboard. He kneels down, and takes a hammer out of his belt, and four nails. Bang, bang. He stands on it. He jumps. # elias fe_reads
Elias: It was only ever four nails. # fe_shy # player fe_happy # ansel fe_happy # FadeToBG tower_stairs # with player ansel
Tilda: That's been loose since the war! I [i]liked[/i] it loose! How'll I know now who's coming? # fe_angry # without ansel # player fe_surprised # elias fe_surprised
Player: They'll have to say hello. # fe_happy
CMD FadeToBG lantern_piano_dark
CMD PlayMusic lilacs_answered
Narrator: At a hundred and twelve you can't feel your arms. But it's standing by the lamp, on its walnut foot, and there's just room for a bench. # aside
Narrator: Everybody's looking at Ansel. He shakes his head. His hands are still raw from the oars. # ansel fe_shy # with player ansel
Ansel: Mr Arden ought to begin. # fe_shy # FadeToBG moment_notes
Elias: I don't play. I carry. # fe_neutral
Ansel: It's only three notes. I'll show you which. # fe_happy # player fe_happy # elias fe_surprised
Narrator: Elias wipes his finger on his trousers. He puts it on the key as he'd put it on a blade. Long, he plays. Long. # elias fe_reads
Narrator: You look at the clock. It's ten to ten. Nobody had planned that. # player fe_surprised
Narrator: Short, plays Elias Arden. And outside, on the black water, as if it had been waiting to be asked, the light answers. # ansel fe_surprised # elias fe_surprised # FadeToBG piano_signal
{ continental:
    Narrator: Then Ansel sits down after all. He plays the slow one, with two fingers, and it comes down its eight notes, and nobody wants to go to bed. # ansel fe_happy # player fe_shy # FadeToBG moment_notes # elias fe_happy
- else:
    Narrator: Then Ansel sits down after all, and plays with two fingers what his father used to hum. He doesn't know the end. But from the stairs someone's humming it. # player fe_surprised # ansel fe_surprised # FadeToBG moment_notes
    Narrator: It's old Mrs Lisle. They've carried her up in a fish basket. "They played it last, at the Continental," she says. "It means, go to bed." Nobody goes to bed. # elias fe_surprised # ansel fe_shy # player fe_happy
}
-> sunday_best

=== sunday_best ===
CMD FadeToBG cottage_floor_day
CMD PlayMusic cottage_clock
Narrator: On Sunday the sun comes into your kitchen, and looks at what you've got on. The boat's due before noon. # with player # player fe_reads
CMD OpenCloset memorial of1_ferry last_outfit
-> on_the_way

=== on_the_way ===
{ soup:
    CMD FadeToBG {paper == "hers":cape_road_day_lamp|cape_road_day}
    Narrator: Everybody's going down by the road this morning. Some have brought a cabbage again. In case. # with player # player fe_happy
    { soup == 1:
        Narrator: "It was a good soup," says the butcher, as he passes you. "And we don't like to talk about it." # player fe_surprised
    - else:
        Narrator: The butcher's wife asks you for the recipe. You say you didn't do anything. She writes it down. # player fe_happy
    }
    { hat == 1:
        Narrator: The small girl's wearing Corvin's hat. It comes down to her chin. "It's only lent," she says, from inside. "Till I've grown into it." # player fe_happy # FadeToBG moment_lent
    }
    { hat == 2:
        Narrator: The small girl's hat is up in the churchyard, on top of the cabbages. "The lady's always had to go out in the wet," she says. "I'm only lending it." # aside
    }
    { sheep == 1:
        Narrator: A sheep's walking next to you. You'd meant to be gone by Monday. Monday has come along to see the boat. # player fe_reads
    }
    { sheep == 2:
        Narrator: In front of everybody walks a sheep, with her chin up. People have left her some room. You don't crowd a duchess. # player fe_happy
    }
}
-> plank

=== plank ===
{ seat == 2:
    Narrator: By the gate sit the two old men, on a plank full of names. "It's a good plank," says one. "It was a good bench," says the other. # aside # FadeToBG quay_waving
}
-> sunday

=== sunday ===
CMD FadeToBG quay_waving
CMD PlayMusic harbor_theme
Narrator: On Sunday the whole town is on the quay, and this time it's waving.
CMD FadeToBG moment_downhill
{ pedals == 2:
    Narrator: Mira comes down the hill on a red bicycle, with her feet off both pedals, ringing. People jump aside. She's been waiting for this since she was seven.
- else:
    Narrator: Mira comes down the hill on a red bicycle with one pedal. It does half a turn, and rests. She says it's a very thoughtful way of getting about.
}
CMD FadeToBG quay_waving
Narrator: The ferry has coal. It has post. And on deck, beneath a tarpaulin, piled up to the bridge, there's something with a great many legs. # aside
Ansel: I made a telephone call. I hope nobody minds. They were going to be thrown away. # fe_shy # with player # player fe_surprised
CMD FadeToBG quay_plush
Narrator: The tarpaulin comes off. They're chairs. There are four hundred and twelve of them, in white and gold, with red plush, and a curly C on every back. # FadeToBG quay_plush # aside
Mira: What's the C for? # fe_surprised # with player ansel # player fe_surprised # FadeToBG quay_chairs
Ansel: The Continental's closing its ballroom. # fe_neutral
Narrator: It takes a while to get round. You can see it go from face to face, along the quay. That's what he looked at, four evenings a week. All those backs. # ansel fe_shy # mira fe_surprised # player fe_sad
Narrator: Old Mrs Frost is the first to sit down. Right there, at the edge, with her sticks across her knees, like a queen at a regatta. # without mira # with frost # FadeToBG moment_regatta
Frost: Well. He'd have been pleased to see who's in them. # fe_happy # player fe_shy # ansel fe_happy
Narrator: The ferry will be leaving again in an hour. The purser's going round with his list. He stops in front of Ansel, and coughs. # without frost mira # with purser ansel # purser holds list # ansel fe_neutral # FadeToBG quay_chairs
Purser: You've got no ticket for the way back, sir. # fe_neutral # holds list # player fe_sad
Ansel: No. I threw it away when I came. I was seasick. I thought I'd never need it. # fe_shy
Narrator: The purser leafs through his papers. He wets his pencil. # purser fe_reads
Purser: I've got one here that hasn't been used. It's made out to a piano. # fe_shy # holds ticket # ansel fe_surprised # player fe_happy # FadeToBG moment_ticket
Ansel: I've got to give notice. And there's the plant. And somebody should tell my mother what the shirts were for. # fe_neutral # player fe_sad
Narrator: So there's an hour. People have suddenly got a lot to do with chairs, all of them, on the other side of the quay. They're doing it very noticeably. # player fe_shy # FadeToBG quay_chairs # aside
Elias: I've got something for you. At the boathouse. It won't take long. # fe_shy # without purser # player fe_surprised # FadeToBG quay_chairs # with player elias ansel
Ansel: I'd wanted to ask if you'd walk with me as far as the gangway. It's forty steps. # fe_shy # player fe_surprised
Narrator: And high up on the cape there's a lamp that hasn't been dusted today. # FadeToBG lighthouse_day # aside
* { elias >= 3 } [FREE c10_elias Go with Elias]
    ~ chosen = "elias"
    -> with_elias
* { ansel >= 2 } [FREE c10_ansel Go with Ansel]
    ~ chosen = "ansel"
    -> with_ansel
* [FREE c10_light Go up to the lamp]
    ~ chosen = "light"
    -> with_light

=== with_elias ===
CMD FadeToBG boathouse_covered
CMD PlayMusic boathouse_plane
Narrator: There still aren't any doors. On the workbench there's something under a sailcloth. He stands in front of it, and then beside it, and then in front of it again. # with player elias # elias fe_shy
Elias: I started on Friday. I had some wood left. They'd burned everything, but nobody had touched that. # fe_neutral # player fe_happy
CMD FadeToBG moment_unveiled
Narrator: He pulls off the cloth.
Narrator: It's a chair. It's quite plain. It's made of cedar, and a bit of oak, and the arms are just as high as yours are. You don't ask when he measured them.
CMD FadeToBG moment_cedar
Player: There are four hundred chairs standing on the quay. # fe_happy # with elias # elias fe_shy # FadeToBG moment_cedar
Elias: I know. I'd already glued it. # fe_neutral # player fe_surprised
Narrator: You walk round it. You run your finger along the joints. You look for the place where there's something missing. There's always something missing. # aside # FadeToBG boathouse_chair
Player: Where's the other pedal? # fe_happy # FadeToBG moment_cedar # elias fe_neutral
Elias: There isn't one. # fe_shy # player fe_surprised
Elias: It's finished. # fe_neutral # player fe_surprised
Narrator: He's gone white. You think of a red bicycle that hung in the rafters for twenty years, so that he needn't take it to anybody. # elias fe_surprised # player fe_shy
Player: You've finished something. # fe_shy
Elias: I didn't like it. It's horrible. You put the last coat on, and there you stand. And then you've got to go and give it to someone. # fe_angry # player fe_happy
Narrator: You sit down in it. It doesn't creak. It faces the place where the doors were, and the harbour, and the light on the cape. # FadeToBG moment_seated
{ teeth == 0:
    Narrator: You put your hand in your pocket. You still have it. You lay the black draughts piece on the arm of the chair. "You said you'd come and get it," you say. # FadeToBG moment_kept
    Elias: I'm here. # fe_happy # player fe_shy # FadeToBG moment_seated
}
CMD FadeToBG moment_chair
Narrator: He kneels down, to check the left back leg. There's nothing wrong with the left back leg. So you take his face in both hands. It's full of sawdust.
Narrator: It's a long kiss, and a thorough one. Somewhere in the middle of it the ferry hoots.
CMD FadeToBG moment_cedar
Elias: I could make another one. So that there'd be two. # fe_happy # player fe_shy
Player: Would you finish it? # fe_happy
Elias: I'd take my time. # fe_shy
-> one_ear

=== with_ansel ===
CMD PlayMusic warm_evening
Narrator: It's forty steps. He takes them slowly. He has the suitcase in one hand and a wooden rose in the other, and nothing free for you. # ansel holds rose # ansel fe_shy # FadeToBG quay_chairs # with player ansel # player fe_happy
Narrator: At twenty he stops, and puts down the suitcase. # FadeToBG moment_forty
Ansel: I'm going to be away for three weeks. Perhaps four. I've made a list of the things I'd like to say. It has columns. # fe_neutral # holds rose # player fe_happy # FadeToBG moment_forty
Player: Is there one for ears? # fe_happy # ansel holds rose
Ansel: There's one for yours. # fe_shy # holds rose # player fe_shy
Narrator: He looks for the list. He goes through all his pockets. It's in the dinner jacket, and the dinner jacket's hanging on the hook in your kitchen. # ansel fe_surprised
Player: You've left your father's jacket behind. # fe_surprised
Ansel: Yes. I thought it would be safer. One has to come back for a jacket. # fe_shy # holds rose # player fe_happy
Narrator: The purser has begun to count the passengers. There's one. He counts him very slowly. # FadeToBG quay_chairs # with purser # purser holds list # purser fe_reads
Player: Say it without the list. # fe_neutral # without purser # FadeToBG moment_forty
Narrator: You can see him being afraid. He folds his hands. He unfolds them again. There's a new callus in the middle of each, and he seems proud of it. # ansel fe_reads # ansel holds nothing
Ansel: I've always left a gap on the bench. I thought it was a habit. I'd like it to be you. # fe_shy # player fe_shy
CMD FadeToBG moment_gangway
Narrator: You kiss him on the gangway. Elias Arden's holding it. He's holding it very straight, and he's looking at the sky.
CMD FadeToBG moment_forty
Purser: The boat, sir. One doesn't want to hurry you. There's just the tide. # fe_neutral # holds list # with player ansel # player fe_shy # ansel fe_happy
Ansel: At ten to ten I'll telephone. If that's not too late for you. # fe_happy # player fe_shy
Player: I'll be up. I'm the keeper. # fe_happy
Narrator: He goes aboard. He stands at the stern, with the rose, and looks back at you. You don't think he blinks until the mainland. # FadeToBG quay_chairs # aside
-> one_ear

=== with_light ===
CMD FadeToBG lighthouse_ferry
CMD PlayMusic warm_evening
Player: I'd like to. Both of you. But I've got to see to the lamp. # fe_shy # with elias ansel # elias fe_neutral # ansel fe_shy
Narrator: They nod, both of them. It's an answer they understand. Behind your back you hear Elias ask whether Ansel would like a hand with the suitcase. # elias fe_happy # ansel fe_neutral
Narrator: You've been in this town for ten days. You've lied for it, and burned your furniture for it. You haven't once had an hour to yourself. # without elias ansel # player fe_neutral
Narrator: On the tower step there are two hollows. You sit down in yours. # player fe_neutral
Narrator: From here you can see the ferry go. A man's standing at the stern, with something small and pale. Another one lets go of the gangway, and raises his hand. # aside
Tilda: You could have had either of them. # fe_happy # player fe_surprised # FadeToBG moment_noon
Player: I still can. They're not going to go off. # fe_happy
Narrator: She snorts. She sits down next to you. She has an orange. She peels it all in one piece, as she does everything, and gives you the bigger half. # tilda holds orange # tilda fe_reads
Tilda: She was the same. Three proposals, she had. She'd say, "Come back when it's light." # fe_neutral # holds orange
Player: And did they? # fe_happy
Tilda: It's a lighthouse, girl. It was always light. # fe_happy # holds orange # player fe_happy
Narrator: The orange is cold and very sweet. Neither of you talks. Most people can't.
-> one_ear

=== one_ear ===
{ rabbit:
    { piano_up:
        CMD FadeToBG lantern_piano_dark
    - else:
        CMD FadeToBG lantern_dark
    }
    Narrator: Before it gets dark you carry somebody up the stairs, inside your coat. He's grey, and has one ear. You set him down by the glass. # with player # player holds rabbit # player fe_reads
    Narrator: He was taken out once to see it lit. It's taken twenty years. He hasn't blinked.
    Player: Now watch. # fe_shy # holds rabbit
}
-> night

=== night ===
CMD FadeToBG {piano_up:moment_windows|moment_windows}
CMD PlayMusic lantern_room
Narrator: At dusk you turned the switch. Down in Saltmere the windows went gold, one after another, and in every one stood the back of a chair, with a curly C. # player fe_happy # aside # FadeToBG moment_windows
Narrator: The telephone rings. "Harbour radio," says Jonah. "I've got to put you on the charts. It's a form. 'Saltmere Light, fixed and burning. Name of keeper.'" # player holds receiver # player fe_surprised # FadeToBG moment_keeper
Player: What do they need a name for? # fe_neutral # holds receiver
Narrator: "In case," says Jonah. # player fe_happy
Player: {player_name} Pell. # fe_happy # holds receiver
Narrator: You hear the pencil. He's writing it rather large.
{ stays:
    { kissed:
        Narrator: You told him once, up here, that it was a no to the ferry. You hadn't known then how much there'd be to say yes to. # player fe_shy
    - else:
        Narrator: You told somebody once, up here, that you'd rather keep the light on. You hadn't known then what it weighs. # player fe_shy # FadeToBG lantern_room_town # aside
    }
- else:
    Narrator: You'd wanted to be back by Monday. There's still a note in your purse, in pencil. "For the ferry back. If you must." # player fe_shy
}
Narrator: It rings again. It's the Sunday voice, and this time it's even Sunday. "I'm only ringing about the weather," says your mother. # FadeToBG moment_keeper # player fe_happy
Player: It's dry, Mum. It's the fourth kind. # fe_happy # holds receiver
Narrator: "I'm not coming," says your mother. # player fe_sad # player holds receiver
Player: No. # fe_neutral # holds receiver
Narrator: "I'm only asking what one would wear." # player fe_happy
Narrator: You tell her. You tell her about pea soup. When she's hung up, you hold on to the receiver for a while. It's warm on the side where the ear was. # player fe_shy
{ chosen:
- "elias":
    Narrator: Someone's coming up the stairs, with soup, whistling something with lilacs in it. He stands behind your chair. It's the only one in the town without a C. # elias fe_happy # player fe_shy # player holds nothing # FadeToBG moment_upwards
- "ansel":
    Narrator: It rings a third time. It's nine forty-nine. "I know I'm early," says a voice. "I'd like to hear it with you." Behind him a plant's being watered. # player fe_happy
    Narrator: Elias has come up with the soup. He looks at your face, takes off his cap to the telephone, and says good evening to it. # with elias # elias fe_happy # FadeToBG moment_radio
- else:
    Narrator: Someone's coming up the stairs. It's Elias, with soup, since he was passing. Behind him comes Tilda, because of the soup. You move over. # with elias tilda # elias fe_happy # player fe_happy # player holds nothing # FadeToBG moment_radio
}
Narrator: Elias puts the bowls on the floor, by the lamp. You count them. There's one too many. # player holds nothing # player fe_reads # elias fe_sad # FadeToBG moment_third
Narrator: Nobody says anything about it. # player fe_sad
CMD PanToBG {piano_up:piano_signal|sea_signal}
Narrator: Ten to ten.
Narrator: Long.
Narrator: Long.
Narrator: And then, after a moment, as if he'd had to swallow: short.
{ piano_up:
    Narrator: Elias puts out one finger, without looking, and plays it back. Two long, one short. The piano has a very good view from here. # with elias # elias fe_shy
}
Elias: There he is. # fe_happy # instant_emotion # player fe_shy
Narrator: You take the log on your knees. You've sharpened the pencil. A keeper signs for her night, or it didn't happen. # alone # FadeToBG moment_bowls
Narrator: [i]"17 November. Lamp lit at dusk. Wind west, four. Chairs."[/i]
Narrator: You think it over. The beam goes round, over the roofs, over the stone, out to where it stops being yours. # player fe_neutral
Narrator: [i]"All in but one,"[/i] you write. [i]"Kettle on."[/i] # player fe_happy # aside # FadeToBG lantern_entry
-> END

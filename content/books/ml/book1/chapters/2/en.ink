// Mooring Lights, chapter 2: What the Oven Cost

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
VAR showed_log = 0      // she let Corvin see the log
VAR saw_wreck = 0       // she has been out to the Constance
VAR keepsake = "photograph"
VAR heard_gran = 0      // she listened to Hester's voice on Jonah's tape
VAR tower_outfit = "of2_knit"
VAR sheep = 0
VAR seat = 0        // the old men's bench: 1 she sat down with them, 2 she praised it

-> outdoors

=== outdoors ===
CMD ForceWearOutfit {outfit == "of2_knit" or outfit == "of3_shirt":of1_ferry|{outfit}}
-> lantern

=== lantern ===
CMD FadeToBG moment_think
CMD PlayMusic lantern_mystery
Narrator: Ninety. A hundred. Whoever it is doesn't stop for breath. # player fe_surprised
Narrator: Next to the steaming tea Gran's log lies open, with a page missing. # FadeToBG moment_log
CMD TimerStart 8 2
Player: Come on. Think. # fe_angry # FadeToBG moment_think
* [FREE c2_hide Put the log under your coat]
    Narrator: It's cold and heavy and has corners. You fold your arms over it like somebody with opinions. # player fe_angry # FadeToBG moment_corners
* [FREE c2_leave Leave it open and wait]
    ~ showed_log = 1
    Narrator: No. It's your tower. Whoever wants to read in it can ask.
- Narrator: A hat comes up through the floor. There's a very good coat under it. # player fe_surprised # FadeToBG moment_hatch
Corvin: Ah. I hoped you'd be asleep. # fe_surprised # instant_emotion # player fe_surprised # FadeToBG moment_caller
Player: You said there was only one key. # fe_angry
Corvin: I said I'd been told so. # fe_neutral # shrugs
{ hid_key:
    Corvin: And yours was on the mainland, I remember. How fast your solicitor travels. # fe_happy # player fe_shy
- else:
    Corvin: Mine was my father's. I don't think he was told he had it. # fe_neutral
}
Corvin: I see you've made yourself some tea. # fe_neutral # player fe_surprised
Player: I didn't make it. # fe_neutral # denies
Narrator: For a moment you both look at the mug. # player fe_reads # corvin fe_reads
{ showed_log:
    Narrator: Then he sees the log beside it. He reads the last two lines, moving his lips. # player fe_neutral # corvin fe_reads # FadeToBG moment_stump
    Corvin: "Sell to whom you like." She always was generous with other people's ruin. # fe_angry # player fe_angry
    Narrator: He turns back the years. He knows where to look. He finds the stump of paper, and goes white. # corvin fe_surprised # player fe_surprised
    Corvin: Where is it? # fe_angry
    Player: I thought [i]you[/i] had it. # fe_surprised
    Narrator: For the length of one wave, neither of you is lying. # corvin fe_sad # FadeToBG moment_double
- else:
    Narrator: Then he looks at the stool, and at the clean square next to the mug. # corvin fe_reads # player fe_neutral # FadeToBG moment_square
    Corvin: There used to be a book here. # fe_neutral
    Player: So you've been up before. # fe_angry
    Corvin: You should have been a lawyer. # fe_happy # chuckles
    Player: You should've been in bed. There's a page missing from it. Was that you? # fe_angry
    Narrator: And now, for the first time, his face does something he hasn't told it to. # corvin fe_sad # FadeToBG moment_double
}
Corvin: If you find that page, bring it to me. Name a price. Then double it, I shan't mind. # fe_neutral
Player: What's on it? # fe_neutral
Corvin: The ninth of November. My father's good name. And a good deal of other people's furniture. # fe_reads # player fe_surprised
Player: I don't understand. # fe_angry
Corvin: No. You're the only one here who can afford that. # fe_sad # denies
Narrator: He puts his collar up. At the top of the stairs he turns round. # corvin fe_neutral # with corvin # FadeToBG moment_turns_round
Corvin: Ask your friend Mira who paid for her oven. # fe_happy # player fe_surprised
Narrator: Sixty creaks under him this time. He's stopped counting. # FadeToBG moment_think # player fe_angry
CMD FadeToBG moment_pear
Narrator: When you come out, Tilda is still on the step. She has started on a pear. # player fe_angry # FadeToBG moment_pear # tilda fe_reads
Player: You let him walk right past you! # fe_angry
Tilda: He said good evening. I said good evening. # fe_neutral # holds pear # shrugs
Tilda: I wanted to hear what he'd say to you. That tower is a hundred and twelve steps of ear trumpet. # fe_happy # holds pear
Player: Then you heard. He hasn't got the page. # fe_neutral
Tilda: Good. # fe_happy # player fe_surprised # holds pear # nods
Player: Good? # fe_angry
Tilda: Did I say good? It's late. # fe_reads # holds pear
Player: Tilda, the line about the boat is Gran's. But the date and the time are in a sharper pencil. # fe_neutral
Narrator: The knife stops half-way round the pear. # tilda fe_surprised # player fe_neutral # FadeToBG moment_her_eyes
Player: She wrote it before she died. And somebody waited until I came, and filled in the rest. # fe_neutral # tilda fe_reads
Tilda: You've got her eyes. She was a pest as well. # fe_shy # holds pear # player fe_happy # looks_away
Tilda: Go to bed, girl. # fe_angry # holds pear
-> indoors

=== indoors ===
CMD ForceWearOutfit {outfit == "of1_ferry":{tower_outfit}|{outfit}}
-> morning

=== morning ===
CMD FadeToBG cottage_gifts
CMD PlayMusic harbor_theme
Narrator: You sleep for four hours, with the poker. When you open the cottage door, you nearly step on a cabbage.
Narrator: There's more. A mackerel in newspaper. Half a pound of butter. Two eggs, tucked into a sock.
Narrator: No note. You look down the hill. In the first house a curtain falls shut, and then the one next to it. # player fe_shy # aside # FadeToBG moment_curtains
Player: Good morning! And thank you! # fe_happy # FadeToBG moment_thanks
Narrator: Nobody answers. Somewhere a hen does.
CMD FadeToBG harbor_bench
Narrator: You go down into the town with the sock in your hand. It's silk. The heel has been darned by a person who'd never been shown how. # with player # player fe_reads # FadeToBG moment_darned
Narrator: On the bench by the harbour two old men are discussing the lamp. They stop when they see you, and discuss the bench. # player fe_neutral # aside # FadeToBG harbor_bench
Narrator: "It's holding up," says one. "It's a good bench," says the other. # aside
Player: I didn't light it, if that's what you were wondering. # fe_neutral # FadeToBG moment_wondered
Narrator: "Light what?" they say, both at once. The tower stands behind them, forty metres high, with a red stripe. # player fe_surprised # aside # FadeToBG harbor_both
Narrator: A small girl in a large hat isn't so polite. She walks beside you for a while, and looks at your feet. # FadeToBG moment_walks_beside
Narrator: "You've got a shadow," she says in the end. She sounds let down. # player fe_surprised # FadeToBG moment_shadow
Player: Should I not have? # fe_happy
Narrator: "My brother said you're Hester Pell come back for the people who were mean." # player fe_surprised
Player: Were many people mean? # fe_sad
Narrator: She thinks about it honestly. "No," she says. "They just didn't say anything. Do you want to see a dead crab?" # player fe_happy
* [FREE c2_crab See the crab]
    Narrator: It's a very good crab. She has laid it out on a slate, and put its legs in order. # player fe_happy # FadeToBG moment_crab
    Player: Who's that for? # fe_neutral # FadeToBG moment_shadow
    Narrator: "For the lady. I put things on the wall for her. She put things back." She pulls a string out of her collar, with a brass button on it. # player fe_shy
    Narrator: It's a keeper's button. You swapped yours for a ride on a red bicycle. She gives you one of the crab's claws instead. It's meant kindly. # player fe_happy # FadeToBG moment_claw
* [FREE c2_later "After breakfast."]
    Player: After breakfast. I'm not brave on an empty stomach. # fe_happy
    Narrator: "The lady always said that," says the girl. "And then she came. She looked through the hedge." # player fe_shy
    Narrator: She takes your sleeve, pulls you down to her, and puts something into your hand. It's a crab's claw. It's meant kindly. # player fe_happy # FadeToBG moment_claw
- Player: I'm sorry I'm not her. # fe_shy
Narrator: "It's all right," says the girl. "You can come back for the people as well." # player fe_happy
-> cafe

=== cafe ===
CMD FadeToBG cafe_served
CMD PlayMusic cafe_oven
Narrator: Mira's café has no name over the door. It has two long strokes and a dot, in brass. # FadeToBG cafe_over_door # aside
Mira: You're not murdered! Sit. Eat. That one's on the house, and so is that one, and that's the cat's. # fe_happy # player fe_happy # FadeToBG moment_jam
Player: What does the sign mean? # fe_neutral
Mira: No idea. Mum put it up. I tell the tourists it's a fish. # fe_happy # shrugs
Jonah: It isn't a fish. # fe_shy # player fe_surprised # mira fe_surprised
Narrator: Behind a newspaper sits a man in a green cardigan. He talks as if the room were a lot bigger. # FadeToBG moment_newspaper
Jonah: It's a lamp signal. Two long, one short. Good morning. Jonah, harbour radio. I'm speaking too loudly. # fe_shy # player fe_happy # mira fe_happy # FadeToBG moment_fish
Mira: It's the headphones. He's lovely on the radio. He once talked a tanker out of a divorce. # fe_happy # jonah fe_shy
Jonah: The captain. Not the tanker. # fe_neutral # denies
Player: And what does it say, two long, one short? # fe_neutral
Jonah: It isn't in any book. The boats here made it up. It means "nearly home, put the kettle on". # fe_happy # player fe_shy
Narrator: Mira goes on wiping the counter. It's been clean for some time. # mira fe_reads # FadeToBG moment_jam
Mira: Well. I never knew that. I've been insulting my own sign. # fe_shy
Player: Mira, Corvin came up to the tower last night. # fe_neutral # mira fe_surprised # jonah fe_surprised
Mira: At night? In those shoes? # fe_angry
Mira: It went out at six, by the way. The lamp. I watched. I had a rolling pin. # fe_neutral # jonah fe_neutral
Player: He said I should ask who paid for your oven. # fe_neutral
Narrator: The cloth stops. # instant_emotion # mira fe_surprised # jonah fe_sad # player fe_surprised # FadeToBG moment_dad
Mira: What a funny thing to say. The bank. A bank. Does anyone want jam? # fe_shy # looks_away
* [FREE c2_push "Mira. Who paid for it?"]
    Player: Mira. Who paid for it? # fe_neutral # mira fe_reads
    Mira: My dad. # fe_sad
    Mira: He was on the Constance. There was money afterwards. Mum never spoke about it, she just bought the biggest oven she could find. # fe_neutral # player fe_sad
    Mira: I used to think he lived in there. I was eight. It was warm and it hummed. # fe_shy
    Player: I'm sorry. # fe_sad
    Mira: Don't be, it does marvellous rolls. Please take a roll. # fe_happy # player fe_shy # FadeToBG moment_roll # denies
* [FREE c2_jam "Yes. I'd love some jam."]
    Player: Yes. I'd love some jam. # fe_happy
    Narrator: She brings you four kinds. She puts them down very straight, like people in a photograph. # aside # FadeToBG cafe_jams
    Mira: My dad was on the Constance. There was money after. That's the oven. # fe_sad # player fe_neutral # FadeToBG moment_dad
    Mira: You didn't push. That's why I told you. Blackcurrant? # fe_happy # player fe_shy
- Jonah: Four families got it. Every month, for twenty years. People don't speak of it. I hear it, because nobody does. # fe_sad # player fe_neutral # FadeToBG moment_always_tape # mira fe_sad
Player: Jonah, do you write down what comes in on the radio? # fe_neutral
Jonah: I don't need to. There's a tape. There's always been a tape. # fe_neutral # player fe_surprised # mira fe_surprised
Jonah: The company told us to throw the old ones away. I was going to. I've been going to for twelve years. # fe_shy # shrugs
Player: Is there one of the ninth of November? # fe_neutral
Narrator: He folds his newspaper along all its old creases, in no hurry at all. # jonah fe_reads # FadeToBG moment_creases
Jonah: Shoebox forty-one. I've never played it. One doesn't, alone. # fe_sad # mira fe_sad # player fe_shy # sighs
Jonah: I'll look tonight, after the nine o'clock weather. Your grandmother's telephone still works? # fe_neutral # FadeToBG moment_always_tape
Player: I've no idea. # fe_neutral
Jonah: It does. I ring it on Sundays. It seemed wrong to just stop. # fe_shy # player fe_shy # mira fe_happy # nods
-> radio

=== radio ===
CMD FadeToBG hut_door
CMD PlayMusic harbor_theme
Narrator: His hut stands at the end of the mole, on legs. It's on your way, he says. It isn't, but you go with him. # aside
Jonah: I should ask you in. But there's one chair, and that's mine, and then I'd have to decide something. # fe_shy # player fe_happy # FadeToBG moment_one_chair
Narrator: Through the door you see the shoeboxes. They go up to the ceiling. Each has a number, and a year, in the same neat hand. # aside # FadeToBG hut_door
Player: That's all voices? # fe_surprised # FadeToBG moment_shoebox
Jonah: Mostly weather. People think that nothing happened. Then they hear it again, and there's a dog barking, and they have to sit down. # fe_neutral # player fe_shy
Jonah: I've got your grandmother. # fe_neutral # player fe_surprised
Narrator: He says it the way people say they've got change.
Jonah: She rang up every Sunday with the wind. I have instruments for the wind. I never mentioned them. # fe_shy # player fe_happy
Jonah: Twelve years. She never once said a word that wasn't weather. I could play you one. It's only short. # fe_neutral # player fe_sad
* [FREE c2_listen "Yes. Please."]
    ~ heard_gran = 1
    Narrator: He doesn't come out again. He turns the loudspeaker towards you, and then turns himself away. # without jonah # player fe_sad # FadeToBG moment_gran
    Narrator: "Saltmere Light," says your grandmother. "West, four. Showers. It'll clear by evening, if one has the patience."
    Narrator: There's a breath. It goes on for too long. Behind it you can hear a clock, and the kettle. # player fe_shy
    Narrator: "Did the post come?" she says. "No. Well. West, four." # player fe_sad
    Narrator: You look at the sea until it stops being several seas. # player looks_away
    Player: She was waiting for a letter. # fe_sad # FadeToBG moment_shoebox
    Jonah: I thought it was for a catalogue. # fe_shy
* [FREE c2_notyet "Not yet."]
    Player: Not yet. If I hear her now, I'll have heard her, and then there'll be one less. # fe_sad # denies
    Jonah: Yes. That's why I've got fifty I haven't played. # fe_neutral
    Narrator: He takes the box down all the same, and writes something on the lid. He shows you. It says: [i]{player_name}'s.[/i] # player fe_reads # jonah fe_reads # FadeToBG moment_her_box
    Jonah: It keeps. I keep it dry. # fe_happy # player fe_shy
- Narrator: A ship calls in. He puts his headphones on, and his face goes calm, as other people's do when they take their shoes off. # FadeToBG moment_headphones
-> old_men

=== old_men ===
Narrator: On your way back the two old men are still sitting by the harbour. When they see you, one of them moves to the left, and the other to the right. # without jonah # player fe_surprised # FadeToBG harbor_bench # aside
Narrator: Now there's a gap between them, about as wide as you are. They look at it as if it had always been there. # player fe_happy # aside # FadeToBG harbor_gap
* [FREE c2_gap Sit down in the gap]
    ~ seat = 1
    Narrator: So the three of you look at the sea. It takes a quarter of an hour. It's the longest talk you've had since you arrived. # player fe_neutral # FadeToBG moment_three_by_sea
    Narrator: "It's holding up," says one of them in the end. "It's a good bench," you say. He nods. You've understood. # player fe_happy # player nods
* [FREE c2_praise "That's a fine bench."]
    ~ seat = 2
    Narrator: They look at each other. Then they both get up, turn it over, and show you the underside. It's full of names. # player fe_surprised # FadeToBG bench_names # aside
    Narrator: They're all people who've sat on it. In the middle it says "H. Pell, aged 9". Nobody has scratched that one out. # player fe_shy # FadeToBG bench_names # aside
- -> boathouse

=== boathouse ===
CMD FadeToBG moment_board
CMD PlayMusic boathouse_plane
Narrator: The boathouse smells of cedar and tar. Elias is planing a board. He doesn't look up, he looks along. # FadeToBG moment_board # elias fe_reads
{ caught_rope:
    Elias: How are the hands? # fe_reads
    Player: They've got a pattern now. # fe_happy
- else:
    Elias: If you've come for the rope, it's drying. # fe_reads
    Player: I've come to apologise to it. # fe_shy
}
{ told_elias:
    Elias: Sold your lighthouse yet? # fe_happy
    Player: I've got one buyer. He comes at night and has his own key. # fe_happy
- else:
    Elias: How's the holiday? # fe_happy # player fe_shy
    Player: All right. You read my suitcase. I came to sell the light. # fe_shy
    Elias: I know. I liked the holiday. # fe_shy # nods
}
Narrator: From the rafters hang ribs and oars, a rudder, and something small and red in a sailcloth. # aside # FadeToBG boathouse_rafters
Player: Tell me about the Constance. Not what people say. What you'd say, as a builder. # fe_neutral # FadeToBG moment_on_its_side
Narrator: He puts the plane down on its side, so as not to hurt the blade. # elias fe_reads
Elias: She was forty years old. She'd been sawn in half and made longer, for more cargo. # fe_neutral # FadeToBG moment_sawn
Elias: You can do that. It's like lying. You have to remember where the join is. # fe_neutral # player fe_surprised
{ saw_ladder == 0:
    Elias: My father was her mate. You ought to know that, before you sit on his stool. # fe_sad # player fe_surprised
    Player: You might have said so on the ferry. # fe_angry
    Elias: You were holding on to a piano. # fe_happy # player fe_shy
}
Player: They say she came home in the dark and hit the rocks. # fe_neutral # FadeToBG moment_lowest_tide
Elias: They say. She's still out there. Lowest tide of the year is in an hour. # fe_neutral
Elias: In twenty years I've never gone to look. # fe_reads # player fe_sad # denies
* [FREE c2_stay Stay, and help him with the board]
    -> bench
* [PRICE_TIER 1 ID c2_wreck "Then let's go and look. Together."]
    -> wreck

=== bench ===
~ elias += 1
Player: Then don't. Show me how you do this. # fe_happy
Elias: With the grain. You don't push. You just don't let it stop. # fe_neutral # FadeToBG moment_grain
Narrator: A shaving comes up over your fingers, so thin that you can see his face through it. # player fe_shy
Elias: The first surveyor failed her. Did you know? The second one passed her. Same week. # fe_neutral # player fe_surprised
Player: What had changed in a week? # fe_neutral
Elias: The surveyor. # fe_angry # player fe_surprised
Narrator: He looks at your board. He takes out a pencil and writes your name on the back, small. # player fe_shy # elias fe_reads # FadeToBG moment_name_inside
Elias: It'll be inside the hull. Nobody sees it. The boat knows. # fe_shy # player fe_happy
-> hill

=== wreck ===
~ saw_wreck = 1
~ elias += 2
Narrator: He looks at you for as long as it takes to plane a board. Then he gets his boots. And a second pair.
CMD FadeToBG wreck_low_tide
CMD PlayMusic night_water
Narrator: The sea has gone out as if it had heard something. Black rocks stand where yesterday there was water.
Elias: The Teeth. # fe_neutral # with player
Narrator: And between them, on her side, furred with green, lies half a ship. # player fe_surprised # elias fe_sad
Player: Half? # fe_surprised
Elias: The rest is over there. # fe_neutral # player fe_surprised
Narrator: "Over there" is a long way off. It isn't anywhere near the rocks at all. # aside
Narrator: He climbs out and puts his palm on her ribs. He walks along her slowly, the way you read. # player fe_sad # FadeToBG moment_join # elias fe_reads
Elias: Here's the join. # fe_reads
Elias: Pine. It should be oak. They filled the bolt holes with cement and painted over it. # fe_angry # player fe_surprised
Elias: She didn't hit anything. She broke. Out there, in open water. The rocks only got what was left. # fe_surprised # instant_emotion # player fe_surprised
Player: Then it didn't matter whether the lamp was lit. # fe_sad
Narrator: He sits down on a rock, in a jersey that'll never be clean again. You sit down too. # player fe_sad # elias fe_sad # FadeToBG moment_straight
Elias: I held a gangway for her every Friday. I was ten. I held it [i]straight[/i]. # fe_sad
CMD FadeToBG moment_grasp
Narrator: You don't say anything. You take his hand, which is cold and full of splinters and very careful.
CMD FadeToBG moment_grasp
Elias: If you let go now, I'll start talking about timber. # fe_shy # player fe_shy
Player: I like timber. # fe_shy # nods
Narrator: It's some time before either of you sees that the tide has turned, and has reached your boots.
-> hill

=== hill ===
CMD FadeToBG cape_road_dusk
Narrator: By four it's dark. By five you're both on the road to the cape, with the wind behind you, and he has slowed down. # with player elias # elias fe_reads # FadeToBG moment_torchlight
{ saw_ladder:
    Narrator: There's a tall stone by the road, which you missed when you came in from below. He stands beside it the way people stand at a bus stop. # FadeToBG cape_road_dusk # aside
    Player: Four names. And room for one more. # fe_neutral # FadeToBG moment_torchlight
- else:
    Narrator: It's the stone you read by lighthouse. By torchlight it's smaller. The wooden roses are lying at its foot. # player fe_reads # FadeToBG cape_road_dusk # aside
    Player: I counted them, that night. I wondered who'd leave them out in the rain. # fe_shy # FadeToBG moment_torchlight
}
Narrator: He kneels down and sets a rose straight. It's a single shaving, curled round on itself. You saw one like it on his floor. # player fe_reads # FadeToBG moment_petals
CMD ShowItem wooden_rose
Elias: The first one's not good. # fe_shy # holds rose # player fe_neutral
Player: How old were you? # fe_neutral # elias fe_reads
Elias: Eleven. I'd just got the chisels. I wanted to make him a boat, and it went wrong. So then it was a flower. # fe_shy # holds rose
{ saw_wreck:
    Narrator: His jersey is still green from her ribs. He looks at his hands, and wipes them on the grass before he touches the next one. # player fe_sad
    Elias: Every year I asked him why he hadn't just stayed out till morning. A mate would know. You wait for light. # fe_angry # player fe_sad
    Player: He wasn't looking for the way. There just wasn't a ship any more. # fe_neutral
    Elias: No. # fe_sad # denies
    Elias: I've been telling him off for twenty years. # fe_shy # player fe_sad # FadeToBG moment_first
- else:
    Elias: I bring it the day before. Tomorrow there'll be people, and they'd say it's lovely. # fe_neutral # FadeToBG moment_first
    Player: It isn't lovely? # fe_neutral
    Elias: It's all right. The grain's off. He'd have seen it. # fe_happy # shrugs
    Narrator: He waits, with his head a little on one side, as if to hear by how much. # player fe_shy
}
Player: What's the space for, at the bottom? # fe_neutral
Elias: Mason left it. Said he'd measured wrong. # fe_neutral
Narrator: You put your hand flat on the smooth place. It's cold, and just as long as a name. # player fe_sad # FadeToBG moment_smooth
Elias: He never measured wrong in his life. # fe_neutral # denies
-> label

=== label ===
{ sheep:
    Narrator: By the gate stand ten sheep, and one that has been waiting for you. There's a bit of string hanging out of her mouth. # player fe_happy # elias fe_surprised # FadeToBG moment_string
    Player: Good evening, {sheep == 1:Monday|Duchess}. # fe_happy
    Elias: How did she find you? # fe_surprised
    Player: She's got my address. She ate it. # fe_neutral # elias fe_happy # shrugs
}
-> evening

=== evening ===
CMD FadeToBG cottage_room
CMD PlayMusic cottage_clock
Narrator: He carries a sack of offcuts up the hill for your fire. You hadn't said you were cold. # with player elias # player fe_shy # FadeToBG moment_offcuts
Elias: Hester kept the matches in the... # fe_neutral
Narrator: He already has them in his hand. Both of you look at the matches. # player fe_reads # elias fe_reads # FadeToBG moment_matchbox
Player: You've been here before. # fe_happy # elias fe_shy
Elias: Thursdays. I did the gutters. We didn't talk. She beat me at draughts for nine years. # fe_shy # player fe_surprised
Narrator: Behind the matches there's a tin box that wasn't there when you were eight.
Player: Three things, and none of them has a label. Which one first, Gran? # fe_neutral
CMD StartChooseItem Take one out
* [FREE c2_photo photograph]
    ~ keepsake = "photograph"
    CMD ShowItem photograph
    Narrator: Gran, laughing out loud, arm in arm with a man. A strip of paper has been pasted over his face. # with player elias # player fe_surprised # FadeToBG moment_photograph
    Player: Who did that? # fe_neutral
    Elias: He did. That's my father. He hated having his picture taken. # fe_sad # player fe_sad
    Narrator: On the back, in Gran's hand: [i]"The last summer everyone waved."[/i] # player fe_sad # aside # FadeToBG cottage_waved
* [FREE c2_letter old_letter]
    ~ keepsake = "letter"
    CMD ShowItem old_letter
    Narrator: A letter to your mother. It's been sealed, stamped and never posted. # with player elias # player holds letter # player fe_reads # FadeToBG cottage_room
    Narrator: [i]"Ruth. You asked me if it's true that I slept. I said yes. It's the only lie I ever told you."[/i] # player fe_reads
    Player: She let Mum go, with that. She let us [i]both[/i] go. # fe_sad # holds letter
    Narrator: Elias gets up and sees to the fire, which doesn't need it. # elias fe_reads
* [FREE c2_lantern ship_lantern]
    ~ keepsake = "lantern"
    CMD ShowItem ship_lantern
    Narrator: A ship's hand lamp. Somebody has polished it for years. In the base two letters are scratched: T. A. # aside # FadeToBG cottage_initials
    Elias: Tomas Arden. # fe_surprised # holds lantern # FadeToBG cottage_room # with player # player fe_reads
    Elias: That was on the boat. That was in his [i]hand[/i]. How does she come by it? # fe_angry # holds lantern # player fe_surprised
    Narrator: He works the shutter with his thumb. It still moves. Long, long, short. # elias fe_reads
- Narrator: And then, on the wall, the telephone rings. It's five past nine. # player fe_surprised # elias fe_surprised # player holds nothing # elias holds nothing # FadeToBG moment_rings
CMD AudioCall Bundle jonah_call CharacterName Jonah PriceTier 100
CMD PlayMusic lantern_mystery
Narrator: It rings again at once. "That was me hanging up," says Jonah. "I was nervous. I'll hold you to the machine. Is anyone with you?" # fe_neutral # FadeToBG moment_anyone # player holds receiver # elias fe_surprised
Player: Elias is. # fe_neutral # holds receiver
Narrator: There's a pause on the line that has a whole man in it.
Narrator: "Then tell him to sit down," he says. He isn't speaking too loudly now. "Tell him I'm sorry. It's quite clear, you see." # fe_sad # player fe_sad # elias fe_sad
* [FREE c2_hear Hold the receiver so that you can both hear]
    ~ elias += 1
    Narrator: You hold it between you. His ear is cold against your hand. # FadeToBG moment_phone
* [FREE c2_give Give him the receiver]
    Narrator: You hold it out to him. He shakes his head and pulls you closer by the sleeve instead. # player fe_sad # elias fe_sad # FadeToBG moment_by_sleeve # elias denies
- CMD FadeToBG moment_phone
Narrator: A hiss like rain. And then, out of the rain, a man in a very good mood.
Narrator: [i]"Saltmere Light, Constance. Ten to ten. I see you plain, Hester. I see you lovely and plain."[/i]
Narrator: [i]"Tell my boy the chisels are for Christmas. He's not to look under the bunk. Kettle on!"[/i]
Narrator: A click. The rain again.
CMD FadeToBG moment_phone
Elias: That's him. # fe_shy # player fe_sad # nods
Player: "I see you plain." # fe_surprised
Player: The lamp was lit, Elias. It was lit the whole time. # fe_surprised # elias fe_surprised # FadeToBG moment_christmas
Narrator: He doesn't say anything. He's ten years old, and he's just been told what he's getting for Christmas. # player fe_sad # elias fe_shy
Elias: There were chisels. That Christmas, on our step. No card. # fe_neutral # player fe_sad
Elias: Mother thought, the church. I thought... I didn't care what I thought. I was ten, they were [i]mine[/i]. # fe_angry # player fe_shy
Player: The ones under the bunk went down with the boat. # fe_sad
Elias: And she'd heard him. She sat up there and heard him say it. So she went out and bought them again. # fe_surprised # player fe_surprised
Narrator: He turns to the wall, and checks it very thoroughly for damp. # elias fe_sad # FadeToBG moment_damp
Player: So why did she sign that she slept? She let a whole town hate her. [b]Who would ask that of anyone?[/b] # fe_angry # FadeToBG moment_who
Narrator: There's a draught. The door has been open for a while. # player fe_surprised # elias fe_surprised # FadeToBG moment_who
Tilda: I would. # fe_neutral # FadeToBG moment_asked
Tilda: I did. # fe_sad # instant_emotion # nods
-> END

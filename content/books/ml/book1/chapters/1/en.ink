// Mooring Lights, chapter 1: The Evening Boat

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

// Remembered in later chapters
VAR told_elias = 0      // she told him on the ferry that she came to sell
VAR caught_rope = 0
VAR saw_ladder = 0      // she saw the iron ladder from the water
VAR hid_key = 0         // she did not show Corvin the key
VAR elias = 0           // how warm things are between them
VAR tower_outfit = "of2_knit"
VAR moved_piece = 0     // she made a move in Gran's unfinished game
VAR climbed = 0         // she tried the iron ladder
VAR sheep = 0        // the sheep that she named: 1 Monday, 2 Duchess

-> ferry

=== ferry ===
CMD FadeToBG ferry_cargo
CMD PlayMusic harbor_theme
Narrator: The last boat to Saltmere carries eleven sheep, a piano and you.
Narrator: Only the piano has a return ticket. # FadeToBG ferry_ticket
Narrator: You've found a corner out of the wind, by a dark window. A face hangs in it and looks out at you. # FadeToBG ferry_cargo
CMD OpenFaceCloset
Player: Hello, you. One of us has been up since five. # fe_neutral
Narrator: The purser comes round with a wet pencil. He needs a name for his list. # purser holds list # FadeToBG moment_list
Player: In case of what? # fe_neutral
Purser: In case. # fe_neutral # holds list # shrugs
CMD EnterName player_name What should he write?
Player: {player_name}. {player_name} Pell. # fe_neutral # purser holds list
Narrator: At "Pell" the pencil stops. Then he writes it very small, as if to save paper. # purser fe_reads
Narrator: He wished the sheep a pleasant crossing. He doesn't wish you one. # purser fe_neutral # player fe_surprised
Player: Right. Once round the deck. # fe_angry # alone # FadeToBG ferry_cargo
Narrator: Round the corner the wind undoes in four seconds what took you ten minutes this morning.
CMD OpenHairCloset ferry hr1_loose
Player: There. Now try. # fe_happy # alone
Elias: You're leaning on my piano. # fe_angry # player fe_surprised # FadeToBG moment_piano
Player: Sorry. It's yours? # fe_shy
Elias: Till Monday. Hired, for a wedding. # fe_neutral
Player: And you play? # fe_happy
Elias: I carry. # fe_neutral # player fe_happy
Narrator: He pulls a knot tight that was tight already. His sleeves are rolled up. It is November. # elias fe_reads # FadeToBG moment_piano
Elias: Nobody comes over in November. # fe_neutral # denies
Elias: So you're lost, or you're from the tax office. # fe_happy
Player: Do I look like the tax office? # fe_happy # FadeToBG moment_tax
Elias: They send nice ones first. # fe_neutral
* [FREE c1_truth "I've come to sell a lighthouse."]
    ~ told_elias = 1
    ~ elias += 1
    Player: I've come to sell a lighthouse. Know anyone who needs one? # fe_happy
    Narrator: The rope stops moving through his hands. # elias fe_surprised # FadeToBG moment_hesters_girl
    Elias: You're Hester's girl. # fe_surprised
    Player: Her daughter's girl. I was eight when we left. # fe_neutral
    Elias: I was ten. I held the gangway. # fe_neutral
    Elias: You were sick on my boots. # fe_happy # player fe_shy # chuckles
    Player: I'd like that kept out of the sale. # fe_happy
* [FREE c1_holiday "A holiday. I like rain."]
    Player: It's a holiday. I like rain. # fe_happy
    Elias: You'll be spoilt for choice. We've four kinds. # fe_happy
    Player: Which one is this? # fe_neutral
    Elias: This is a dry evening. # fe_neutral # looks_up
    Narrator: He looks at the label on your suitcase. It says PELL, in your mother's capitals. # FadeToBG moment_hesters_girl
    Narrator: He reads it, and lets you keep your holiday. # player fe_shy
- Narrator: You put your hand in your pocket. It's still there, heavier than a key needs to be. # player fe_neutral
CMD ShowItem brass_key
Narrator: The solicitor sent it in a jam jar. "Your grandmother insisted on the jar," he wrote. # aside # FadeToBG ferry_jar
Player: Is that it? Up there on the cape? # fe_neutral # holds key # FadeToBG moment_key
Elias: That's the light. # fe_neutral # nods
Elias: Was. It's been out for twenty years. # fe_reads # player fe_sad # FadeToBG moment_hesters_girl
Player: I know how long. # fe_angry # holds key
Narrator: The ferry leans into the turn. The piano hums one low note to itself.
CMD PlayMusic lantern_mystery
CMD FadeToBG moment_blaze
Narrator: And the whole sea goes white. # fe_surprised # instant_emotion
Narrator: It slides over the deck: sheep, ropes, his face, your hands. Then it's dark. Then it comes again. # player fe_surprised # elias fe_surprised # FadeToBG moment_white
Player: You said it was out. # fe_angry
Narrator: Elias doesn't look at the light. He looks at his watch. # elias fe_reads
Elias: Twenty to eleven. # fe_reads
Player: You're checking the time? [i]Now?[/i] # fe_surprised
Elias: Tomorrow everyone will ask. Nobody else will know. # fe_neutral # player fe_neutral
Narrator: Up on the bridge, someone has taken his cap off. # aside # FadeToBG moment_bridge
Player: Who has a key to that tower? # fe_angry # FadeToBG moment_white
Narrator: He looks at your fist, and at the bit of brass that sticks out of it. # player holds key # elias fe_reads # FadeToBG moment_your_fist
Elias: You do. # fe_neutral # player fe_surprised # nods
-> a_mile

=== a_mile ===
CMD PlayMusic night_water
-> last_mile

=== last_mile ===
Narrator: There's a mile of water left. Nobody on board spends it indoors. # player fe_neutral # FadeToBG moment_mile
Narrator: The purser has come out with his list still in his hand. The spray is getting at the names. # purser holds list # FadeToBG moment_spray
Purser: I carried your case aboard. Twenty years ago. The little one with the rabbit on it. # fe_shy # holds list # player fe_surprised
Player: The rabbit was in it. I'd drawn him on the lid, so that he'd know which was his. # fe_happy
Purser: You stood at the stern all the way across. I told you there was soup. # fe_sad # holds list # player fe_reads
Player: I was waiting for Gran to light it. # fe_sad
Narrator: You had thought that if you blinked, you'd miss it. You were eight. You didn't blink until the mainland.
Narrator: The purser looks at the beam, and then at his shoes. # purser fe_shy # purser looks_up
Purser: Well. There it is. # fe_shy # holds list # player fe_shy
Narrator: He licks the pencil. He finds you on his list, between the piano and the sheep, and goes over your name again. Larger. # player fe_shy # elias fe_surprised # purser fe_reads # FadeToBG moment_crossing
Elias: He's never done that. # fe_surprised # FadeToBG moment_alps # denies
Player: What, written? # fe_happy
Elias: Changed his mind. # fe_neutral
Narrator: The harbour opens between two black walls. Your mother has a word for this town. It's "there". You're not to go back "there". # player fe_angry
Player: My mother thinks I'm in the Alps. # fe_shy # FadeToBG moment_snow
Elias: In November? # fe_surprised
Player: She was so pleased about the Alps that she didn't ask. # fe_reads
Elias: We get snow on the cape, some years. You could stand in front of it. # fe_happy # shrugs
Narrator: It takes you a moment to see he's offering to help you lie to your mother. # player fe_happy
-> ditto

=== ditto ===
Narrator: Something warm leans against the back of your knees. It has four legs, and it's eating the label off your suitcase. # player fe_surprised # FadeToBG moment_ditto
Purser: That's number eleven. On my list she's only "ditto". I don't like to land a ditto. # fe_shy # holds list # player fe_happy # FadeToBG moment_named
Narrator: The sheep looks at you as if you'd been recommended to her. # player fe_reads
* [FREE c1_monday "Write 'Monday'."]
    ~ sheep = 1
    Player: Monday. That's when I'll be gone again. # fe_happy # FadeToBG moment_named
    Narrator: He writes it down. Monday goes on chewing. She doesn't look as if she meant to go anywhere. # purser fe_reads
* [FREE c1_duchess "Write 'Duchess'."]
    ~ sheep = 2
    Player: Duchess. Who else travels with a piano? # fe_happy # FadeToBG moment_named
    Narrator: He gives her a capital letter. The sheep lifts her chin. She'd been wondering when somebody would notice. # purser fe_reads
- Elias: Now she's yours. You don't name them, on the island. They get ideas. # fe_neutral # player fe_happy # FadeToBG moment_alps # denies
-> quay

=== quay ===
CMD FadeToBG quay_backs
Narrator: The whole town is on the quay in coats and nightshirts. Nobody waves.
Narrator: They all stand with their backs to the boat and look up at the hill.
Narrator: So there's nobody to take the line. Elias swears, politely, and looks round for hands. # with player elias # elias fe_angry # FadeToBG moment_throw
CMD TimerStart 8 2
Elias: You. {told_elias:Lighthouse|Holiday}. Catch! # fe_angry # player fe_surprised
* [FREE c1_catch Catch it]
    ~ caught_rope = 1
    ~ elias += 1
    CMD FadeToBG moment_rope
    Narrator: It hits you like a wet dog. You hold on.
    CMD FadeToBG moment_round_the_post
    Elias: Round the post. Other way. Other... yes. # fe_neutral # player fe_reads
    Player: Is it meant to hurt? # fe_angry
    Elias: Only if you do it right. # fe_happy # player fe_happy # FadeToBG moment_round_the_post # with player # chuckles
* [FREE c1_miss Step aside]
    Narrator: You step aside with some elegance. The rope goes past you into the harbour. # player fe_surprised # FadeToBG quay_missed
    Elias: That was the end we needed. # fe_neutral # player fe_shy # FadeToBG moment_needed # sighs
    Player: You might have said. # fe_angry
    Elias: I said catch. # fe_happy
- Narrator: Above the roofs the beam goes round, and round, as if it had never done anything else. # player fe_neutral # FadeToBG quay_backs # aside
Narrator: Four hundred heads go round with it. # aside
CMD PlayMusic harbor_theme
Mira: You owe me a bicycle. # fe_angry # player fe_surprised # FadeToBG moment_pedal
Player: I'm sorry? # fe_surprised
Mira: Red. One pedal. You rode it off this quay the summer we were seven. # fe_angry # player fe_shy
Player: ...Mira? # fe_surprised
Mira: I told my mother it was stolen by a sailor. She asked round the ships for a week! # fe_happy # player fe_happy
CMD FadeToBG moment_hug
Narrator: She hugs you hard, smelling of cinnamon. Her hands are shaking. She notices you noticing.
CMD FadeToBG moment_hug
Mira: It's the cold. And the dead woman's lamp. Mostly the cold. # fe_shy # player fe_sad # looks_away
Player: Gran didn't light it, Mira. # fe_sad # FadeToBG moment_cold
Mira: No. She's been in the churchyard six weeks. I did the sandwiches. # fe_sad
Mira: So who did? Don't say anything. I have to sleep alone above a bakery oven. # fe_surprised # player fe_happy
Corvin: Miss Pell. You must be frozen, and nobody has the manners to say so. # fe_happy # player fe_surprised # mira fe_angry # FadeToBG moment_offer
CMD FadeToBG moment_offer
Narrator: An umbrella opens over you. It isn't raining yet. The man under it has the only dry shoes in Saltmere, and means to keep them that way. # corvin fe_happy
Corvin: Corvin Lisle, of the Harbour Company. I was so very fond of your grandmother. # fe_sad # player fe_neutral
Mira: He sent a wreath. It had the company's name on it. Twice. # fe_angry # player fe_happy
Corvin: The florist was thorough. # fe_neutral # shrugs
Corvin: We made you an offer for the tower. I've taken the liberty of improving it. # fe_happy # player fe_neutral # mira fe_angry
Narrator: He gives you an envelope. The paper is so thick that it won't fold. # player fe_reads # player holds envelope # FadeToBG moment_envelope
Player: That's a lot of money for a lamp that hasn't worked in twenty years. # fe_angry # holds envelope
Narrator: The lamp in question passes over his umbrella. # mira fe_happy
Corvin: It's a generous price for some stairs. There's nothing else in there. # fe_neutral # denies
Corvin: You do have the key with you? There's only the one, I'm told. # fe_neutral # mira fe_angry # FadeToBG moment_offer
* [FREE c1_show Hold up the key]
    Player: Here. It came in a jam jar. # fe_neutral # holds key # FadeToBG moment_jam_jar # with corvin
    Narrator: He looks at the key a little longer than one looks at a key. # corvin fe_reads
    Corvin: How like her. Do keep it safe. Tonight especially. # fe_happy
* [FREE c1_hide "It's with my solicitor."]
    ~ hid_key = 1
    Player: It's with my solicitor. On the mainland. # fe_neutral # looks_away
    Corvin: Very sensible. # fe_happy
    Narrator: He says it to your right-hand pocket. # player fe_shy
    Mira: You lie like your gran. She never blinked either. # fe_happy # player fe_happy # chuckles
- Narrator: On its hill the tower goes on shining. You'd like to be there before whoever it is goes home. # player fe_neutral # player holds nothing # FadeToBG quay_backs # aside
Mira: There's the road. Forty minutes, and I'll talk the whole way, because of the dead. # fe_happy # with player mira
Elias: Or there's my boat. Ten minutes. You'd come in from underneath. # fe_shy # FadeToBG moment_skiff
* [FREE c1_road Take the road with Mira]
    -> road
* [PRICE_TIER 103 ID c1_row Let Elias row you in under the cliff]
    -> row

=== road ===
CMD FadeToBG moment_gate
Mira: And that's where the vicar fell in. And that's where he fell in again. # fe_happy # player fe_happy # FadeToBG moment_gate
Player: Mira. What do people here say about Gran? # fe_neutral
Narrator: For the first time in half an hour it's quiet. # mira fe_reads # FadeToBG moment_fell_asleep
Mira: That she fell asleep. # fe_sad # player fe_surprised # looks_away
Mira: One night in fifty years. The Constance came home in the dark, and there were four men on her. # fe_sad # player fe_sad
Player: My mother said the lamp broke. # fe_angry
Mira: Your mother was kind. Mine too. She sent your gran a loaf every Friday, and never once said hello. # fe_shy # player fe_sad
Narrator: It starts to rain, with all the stars out. It's the second kind, from below. # player fe_surprised # FadeToBG moment_gate_rain # player looks_up
Mira: This is me turning round. I'm very brave, but only up to this gate. # fe_happy # player fe_happy
Mira: Breakfast at mine. If you're murdered, I'm keeping the bicycle money. # fe_happy
-> at_stone

=== at_stone ===
CMD FadeToBG cape_road_rain
CMD PlayMusic night_water
-> stone

=== stone ===
Narrator: Her torch goes away down the hill. It stops twice. You think she's looking back, so you wave, in the dark, to nobody. # with player # player fe_happy # FadeToBG moment_waving
Narrator: Past the gate there's a stone by the road, as tall as you. You only see it when the beam comes round. # player fe_neutral # aside # FadeToBG cape_road_rain
Narrator: LOST, it says. Then it's dark. # aside # FadeToBG cape_road_lost
Narrator: You wait for the next one. CONSTANCE. Dark again. You could walk on. You stand there in the rain, reading at the speed of a lighthouse. # aside # FadeToBG cape_road_ship
Narrator: NINTH OF NOVEMBER. # player fe_surprised # aside # FadeToBG cape_road_ninth
Player: That's the day after tomorrow. # fe_neutral # FadeToBG cape_road_rain # with player
Narrator: There are four names. You get two of them, and half a third. Below the last one the mason has left room for another line. # player fe_sad # aside # FadeToBG cape_road_names
Narrator: Somebody has put flowers at the foot of it. You bend down. They're roses, very pale, and they aren't wet. # player fe_surprised # FadeToBG moment_twenty
Narrator: They're made of wood. Each petal is a shaving, curled over and pinned with a splinter. # player fe_neutral
Player: Who'd make that and leave it out in the rain? # fe_sad
Narrator: The beam comes by. One rose is yellow with age. One's grey. The newest still smells of cedar. # player fe_reads
Narrator: There are twenty. You count them twice, and it takes you seven turns of the lamp. # player fe_sad
Narrator: Up at the cottage there's a window. You'd have sworn somebody just stepped away from it. # player fe_surprised # FadeToBG cape_road_rain # aside
Player: Hello? # fe_surprised
Narrator: The rain goes on. So do you, a little faster.
-> cottage

=== row ===
~ saw_ladder = 1
~ elias += 2
CMD PlayMusic night_water
CMD FadeToBG cliff_afloat
Narrator: The boat is small, green and perfectly made. You're afraid to put your feet on it. # player fe_shy
Player: Did you build this? # fe_happy # FadeToBG moment_rowed
Elias: Four times. Three were practice. # fe_neutral # shrugs
Narrator: He rows without looking round. The cliff comes up and takes away the stars.
Player: Everyone went quiet when I said my name. You went quiet as well. # fe_angry
Elias: I'm always quiet. People like it. They think I'm listening. # fe_happy
Player: And are you? # fe_neutral
Narrator: Two strokes. Three. # elias fe_reads
Elias: My father was mate on the Constance. # fe_sad # player fe_surprised # FadeToBG moment_mate
Elias: They say your gran slept, and the lamp went out, and he came home by guesswork. # fe_sad # player fe_sad
Player: And you row me to her door. # fe_shy
Elias: She paid for my first set of chisels. Left them on the step. Never said a word. # fe_shy # player fe_surprised # denies
Elias: You don't do that if you slept. Or you only do it if you slept. I've had twenty years to pick one. # fe_reads # player fe_shy
Narrator: He ships the oars. Down here it's black. The beam goes by far overhead, busy with other people. # elias fe_reads
Narrator: He lifts his lantern. # player fe_neutral # elias holds lantern # FadeToBG moment_lifts
Elias: Look there. Don't point. # fe_neutral # holds lantern
Narrator: An iron ladder climbs the rock, straight up to the tower. It has no business being there. # player fe_surprised # FadeToBG moment_below
Narrator: It's red with twenty years of rust. Except the rungs, which are [b]shining[/b]. # FadeToBG cliff_shining # aside
Player: Somebody uses it. # fe_surprised # FadeToBG moment_below
Elias: Somebody with small feet. I build things. I look at what wears out. # fe_neutral # holds lantern
Narrator: A wave slaps over the side and into your lap. # player fe_surprised
Elias: This is your stop. Mind the weed. # fe_happy # holds lantern
Narrator: He holds out a hand to help you ashore. It takes both of you a moment to give the hands back. # player fe_shy # elias fe_shy # elias holds nothing # FadeToBG moment_ashore
-> landing

=== landing ===
Narrator: Beside the ladder there's a path, if you're a goat. Elias ties the boat to a ring and looks from the one to the other. # player fe_neutral # elias fe_neutral # FadeToBG moment_rungs
Elias: Path's slow. Ladder's forbidden. # fe_neutral
Player: Who by? # fe_happy
Elias: Common sense. # fe_neutral # player fe_happy # shrugs
* [FREE c1_climb Try the ladder]
    ~ climbed = 1
    Player: Hold the lantern. # fe_happy # elias holds lantern
    Narrator: The rungs are cold, and smooth as spoons. Somebody has greased the bolts. You go up six, then nine, with the sea talking under your heels. # elias fe_surprised # FadeToBG moment_climbed
    Elias: That's high enough to make a point. # fe_angry # holds lantern
    Player: There's something caught up here. # fe_neutral
    Narrator: On a bolt hangs a scrap of cloth the size of a stamp. It's yellow, and stiff with wax. You put it in your pocket, next to the key. # aside # FadeToBG cliff_scrap
    Narrator: Coming down is harder. The last rung isn't where you left it, and then there's an arm round your waist, and the rock under your boots. # player fe_shy # elias fe_shy # elias holds nothing # FadeToBG moment_caught
    Elias: I said I'd only row. # fe_shy # looks_away
    Player: You never said that. # fe_happy
    Elias: I was about to. # fe_shy
    CMD FadeToBG lighthouse_hill
* [FREE c1_path Take the path]
    Player: I promised my mother I'd die of something boring. # fe_happy
    CMD FadeToBG lighthouse_hill
    Narrator: He goes first, and holds the lantern out behind him, so that the light falls where your feet are and he walks into things. # player fe_happy # FadeToBG moment_bush
    Player: You've just hit a bush. # fe_happy
    Elias: It's always been there. # fe_neutral # holds lantern # shrugs
    Narrator: Half-way up he waits for you. Below, the green boat nudges the rock. From here you can see the whole town in its nightshirts, looking up. # FadeToBG lighthouse_nightshirts # aside
    Player: What are they afraid of? # fe_neutral # FadeToBG moment_line
    Elias: That it's her. # fe_sad # holds lantern
    Elias: And that it isn't. # fe_reads # holds lantern # player fe_sad
- Narrator: At the top he stops, at a line you can't see. On the other side of it is Gran's garden gate. # player fe_neutral # FadeToBG moment_line
Elias: I'll say good night here. # fe_neutral # holds lantern
Narrator: You thank him. He nods to the gate, too, before he goes. # elias fe_shy # elias nods
-> cottage

=== cottage ===
CMD FadeToBG cottage_cold
CMD PlayMusic cottage_clock
Narrator: The keeper's cottage is unlocked. There's one cup on the table, upside down, washed.
Narrator: You're wet to the bone. Gran's cupboard smells of soap and rope, and everything in it fits you. # player fe_sad # FadeToBG moment_drenched
CMD OpenCloset cottage of2_knit tower_outfit
{ tower_outfit == "of5_oilskin":
    Player: An oilskin. Now I look as if I knew what I was doing. # fe_happy # FadeToBG cottage_cold
- else:
    Player: There. I look almost expected. # fe_happy # FadeToBG cottage_cold
}
Narrator: On the wall hangs a small painting of the tower at night, with the lamp lit. The paint is new. # player fe_surprised # aside # FadeToBG cottage_painting
CMD UnlockCloset
Narrator: There's a biscuit tin on the shelf and an old coat on the hook. You were a child here. You know the rules. # with player # player fe_happy # FadeToBG cottage_cold
Player: First the biscuits or first the pockets, Gran? # fe_neutral
* [FREE c1_tin The biscuit tin]
    CMD RandomReward ml1_cottage Diamonds 3
    Narrator: No biscuits. Some coins, and a note in pencil: "For the ferry back. If you must." # player fe_surprised # player holds letter # FadeToBG moment_note
* [FREE c1_coat The coat pockets]
    CMD RandomReward ml1_cottage Diamonds 3
    Narrator: String, a peppermint, and some coins wrapped in a note: "For the ferry back. If you must." # player fe_surprised # player holds letter # FadeToBG moment_note
- Player: You knew I'd come. # fe_shy # holds letter
Player: And you knew I'd look there. # fe_happy # holds letter
-> game

=== game ===
Narrator: You ought to go straight up to that lamp. You hang your wet things over a chair first. It's surprising how long a sleeve can take. # player fe_neutral # player holds nothing # FadeToBG cottage_hung # aside
Narrator: You know this room from below. The table used to be a roof. You had a lamp under it, and a rabbit, and there was a rule about biscuits. # player fe_happy # aside # FadeToBG cottage_cold
Narrator: On the window sill stands a draughts board. It's in the middle of a game. # player fe_neutral # FadeToBG moment_game
Player: Who were you playing with? You hated losing. # fe_neutral
Narrator: There's a slip of paper under the board, with two columns. Under H there are so many strokes that she ran out of paper and turned it round. # FadeToBG moment_tally
Narrator: Under E there are three. # player fe_happy
Player: Well, you didn't lose much. # fe_happy # chuckles
Narrator: White is winning. But there's a black piece at the edge that could take two, if anyone let it. And it's black's move.
Narrator: It has been black's move for six weeks. # player fe_sad
* [FREE c1_move Make the move for E]
    ~ moved_piece = 1
    Narrator: Click. Click. You put the two white pieces on the sill. They leave two clean rings in the dust where they stood. # FadeToBG moment_taken
    Player: Sorry, Gran. You'd have done it to me. # fe_happy
    Narrator: She would have. You were six. She said it was good for the character, and ate your biscuit.
* [FREE c1_wait Leave it as it is]
    Narrator: You take your hand away again. Somebody is still thinking about it. You blow the dust off, gently, so that nothing slides.
    Player: Take your time, E. # fe_neutral
- Narrator: You hold your fingers to the stove, out of habit. You take them away. Then you put them back, flat, on the kettle. # player fe_neutral # FadeToBG moment_warm
Narrator: It's warm. # player fe_surprised
Player: I haven't lit the stove. # fe_surprised # denies
Narrator: The cup on the table was upside down, and washed. You turn it over. There's a drop of water in it that hasn't had time to dry. # player fe_surprised # FadeToBG moment_upside_down
Narrator: Outside the window the beam goes round. You take the key, and your coat, and, after some thought, the poker. # player fe_neutral # FadeToBG cottage_cold # with player
-> outdoors

=== outdoors ===
CMD ForceWearOutfit {outfit == "of2_knit" or outfit == "of3_shirt":of1_ferry|{outfit}}
-> tower

=== tower ===
CMD FadeToBG moment_orange
CMD PlayMusic lantern_mystery
Narrator: An old woman in a yellow oilskin is sitting on the tower step. She's peeling an orange. # FadeToBG moment_orange # tilda fe_reads
Tilda: You're late. # fe_angry # holds orange
Player: For what? # fe_surprised
Tilda: The funeral. # fe_neutral # instant_emotion # player fe_sad # holds orange
Player: Nobody told me until it was over. # fe_sad
Tilda: Hm. That'd be me. I don't like telephones. # fe_reads # holds orange # player fe_angry # shrugs
Tilda: Tilda. I kept this light with your grandmother for thirty years. Then we kept it dark for twenty. # fe_neutral # player fe_surprised # holds orange
Player: It isn't dark now. # fe_neutral # FadeToBG moment_above
Narrator: Forty metres above her head it sweeps out to sea. # player looks_up
Tilda: I've got eyes. # fe_angry # player fe_surprised # holds orange
Player: Who's up there? # fe_neutral
Tilda: Nobody. I've sat on this step since nine. Nobody in, nobody out. # fe_neutral # holds orange # denies
Narrator: There are three oranges' worth of peel by her boots. That's about two hours, you'd say. # aside # FadeToBG lighthouse_peel
{ saw_ladder:
    Narrator: They're very small boots. # player fe_surprised # aside
    Player: You have small feet, Tilda. # fe_happy # FadeToBG moment_orange
    Tilda: I've a small everything. It saves on soap. # fe_neutral # holds orange # shrugs
    Narrator: But she tucks the boots in under the oilskin. # tilda fe_shy
    { climbed:
        Narrator: The oilskin has a hole in its hem, the size of a stamp. You hold out the scrap of yellow cloth. She takes it and puts it in her pocket. # tilda fe_shy
        Tilda: I wondered where that had got to. # fe_neutral # player fe_happy
    }
}
Narrator: She shifts along to make room for you. Her left knee clicks. # player fe_neutral # FadeToBG moment_half_orange
Tilda: Are you going up, or do you want half an orange? # fe_neutral # holds orange
* [FREE c1_up Go up]
    Player: I'm going up. # fe_angry
    Tilda: A hundred and twelve steps. The sixtieth is loose. Don't thank me. # fe_neutral # holds orange
* [FREE c1_orange Take the orange first]
    Narrator: You sit down next to her. The orange is cold and very sweet. Nobody talks. # with player tilda # tilda holds orange # FadeToBG moment_sat
    Tilda: She did that. Sat. Most people can't. # fe_shy # holds orange # player fe_sad # nods
    Tilda: Hundred and twelve steps. The sixtieth is loose. I only tell people I like. # fe_happy # player fe_happy # holds orange
- Narrator: The key turns as if somebody had oiled the lock yesterday. # alone # with player # player holds key # FadeToBG moment_oiled
Narrator: You count. Fifty-eight. Fifty-nine. You step over sixty. # FadeToBG tower_stairs # aside
CMD FadeToBG lantern_room
Narrator: The lamp is taller than you are: a glass beehive made of rings. There isn't a speck of dust on it. It's humming.
Player: Hello? # fe_surprised
Narrator: Nobody. No cupboard, no corner. It's a round room. # aside
CMD PanToBG lantern_room_log
Narrator: Only a stool, and on it a mug of tea.
Narrator: It's still steaming. # aside # FadeToBG lantern_room_tea
Narrator: Next to it lies the keeper's log, with a pencil in it to mark the page. # aside
Narrator: You open it. You know that handwriting. It's on every birthday card you ever had. # player fe_reads # player holds ledger # FadeToBG moment_birthdays
Narrator: [i]"7 November. Lamp lit, twenty to eleven. {player_name} on the evening boat."[/i]
Player: That's today. # fe_surprised # holds ledger
Player: Gran. You've been dead for six weeks. # fe_sad # holds ledger
Narrator: There's another line under it. # player fe_reads
Narrator: [i]"Sell to whom you like, my love. But first read the ninth of November, the year you left."[/i] # player fe_shy
Narrator: You turn back the years. They're all here, every night: wind, rain, ships. Seventh. Eighth. # FadeToBG moment_log
Narrator: Tenth.
Narrator: Between them a thin edge of paper is left. Somebody cut it out with a very sharp knife. # player fe_surprised
Narrator: Far below, the tower door closes. Somebody is coming up the stairs. # fe_surprised # instant_emotion # player fe_surprised # FadeToBG moment_think
Player: Tilda? # fe_surprised
Narrator: No answer. Tilda has a bad knee. These feet don't. # player fe_angry
Narrator: Fifty-eight. Fifty-nine. # aside # FadeToBG tower_stairs
Narrator: They step over sixty. # aside
-> END

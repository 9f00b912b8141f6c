// Mooring Lights, chapter 5: Four Hundred Liars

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
VAR kissed = 0
VAR danced = "elias"
VAR honest = 0          // she told Ansel on the stairs that Hester hadn't slept
VAR saved_boat = 0      // she was on the quay with Elias in the gale
VAR gale_outfit = "of5_oilskin"
VAR gift = 0         // what she laid on the grave: 1 bread, 2 the crab's claw

-> kitchen

=== kitchen ===
CMD FadeToBG cottage_asleep
CMD PlayMusic cottage_clock
Narrator: At half past five in the morning you creep through your own kitchen with your boots in your hand. # with player
Narrator: Ansel Moon is asleep on the settle, on his back, with his hands folded. He has hung his socks up by size. # aside
Narrator: It's blowing so hard that the kettle swings. On the hook by the door there's a choice of things that might keep you dry.
CMD OpenCloset gale of5_oilskin gale_outfit
{ gale_outfit == "of5_oilskin":
    Narrator: The oilskin creaks like a ship. You hold your breath. He turns over, and says "Page" in his sleep. # with player # player fe_surprised
- else:
    Narrator: It won't help. But you'll look like somebody who had other plans. # with player # player fe_shy
}
Narrator: You're nearly through the door when something under your foot goes "crunch". It's a crab's claw. It was meant kindly. # player fe_surprised # aside # FadeToBG cottage_crunch
Ansel: Good morning. Is there anything I can do? # fe_neutral # FadeToBG cottage_gale # with player # player fe_surprised
Player: No! I'm going for a walk. # fe_shy
Narrator: A roof tile goes past the window. # player fe_happy # aside # FadeToBG cottage_tile
Ansel: I see. # fe_neutral # FadeToBG cottage_gale # with player
-> council

=== council ===
CMD FadeToBG cafe_council
CMD PlayMusic cafe_oven
Narrator: The shutters are closed. There's one candle. Everybody in Saltmere who can keep a secret is sitting in Mira's café, and so is everybody who can't.
Corvin: Thank you all for coming. It's about lying. # fe_neutral # FadeToBG moment_liars
Narrator: He's standing on a flour crate. He has slept even less than you have, and it suits him.
Corvin: Mr Moon will ask what sank the Constance. If he learns that she was rotten, the payments were a fraud, and they'll want them back. All twenty years. # fe_angry # player fe_sad
Mira: I've worked it out. I'd owe them the oven, and then another nine ovens. # fe_sad # player fe_surprised
{ ending:
- "lamp":
    Jonah: There's the log. In the tower. It says in it what happened, and then we all signed it. # fe_shy # mira fe_sad
    Corvin: Four hundred signatures. With [i]addresses.[/i] # fe_angry # jonah fe_shy
    Tilda: I've got it under my mattress. He can come and try. # fe_angry
- "shared":
    Jonah: At least the page is gone. We burned it. # fe_neutral
    Narrator: On the counter stands a jam jar, with a pinch of ash in it. Old Mrs Frost has tied a ribbon round it. She pushes it behind the sugar. # aside # FadeToBG cafe_ash
- else:
    Jonah: There's still the page. Where's the page? # fe_surprised
    Player: In my boot. # fe_shy
    Narrator: Four hundred people look at your boot. You'd like to be standing on the other leg. # player fe_shy # mira fe_reads # jonah fe_reads # aside # FadeToBG cafe_boot
}
Corvin: Now, most people lie too much. A good lie is short, and dull, and nearly true. It has to be something one wouldn't bother to invent. # fe_neutral # FadeToBG moment_liars
Corvin: Mira. What happened on the ninth of November? # fe_angry
Mira: Nothing! # fe_happy
Narrator: Then she gets the hiccups. # mira fe_surprised
Corvin: Jonah? # fe_neutral
Jonah: I could say it quietly. # fe_shy
Corvin: Elias. # fe_neutral
Narrator: Elias looks at him. The candle burns down a little. # FadeToBG cafe_council # with corvin elias
Corvin: That was very good. Do that. # fe_happy
Frost_scarf: I'm eighty-one. I'll ask him who he is. I'll go on asking. # fe_happy # alone
Corvin: For all the others, one sentence. "It was a bad night, and we don't like to talk about it." # fe_neutral
Player: That's true, though. # fe_shy # frost fe_sad
Corvin: Yes. That's why you'll be able to say it. # fe_neutral
Narrator: They say it after him, softly, all together. It sounds like people in church. And then, quite near, somebody knocks on the shutters. # player fe_surprised # corvin fe_surprised # frost fe_surprised
Ansel: Good morning. I'm sorry. I saw a light. Is this the queue for bread? # fe_neutral # alone # FadeToBG lane_early
Narrator: Mira blows out the candle. # alone # with player mira # player fe_surprised # mira fe_surprised # FadeToBG cafe_blown
Mira: We're shut! Hic. # fe_surprised
-> coal

=== coal ===
CMD FadeToBG harbor_yard
CMD PlayMusic night_water
Narrator: They leave by the back, one at a time, each with a loaf for cover. Corvin keeps you in the yard, under the gutter. # FadeToBG moment_gutter
Corvin: I've a second piece of bad news. I thought I'd spread it out a little. # fe_neutral
Player: There's more? # fe_angry
Corvin: The coal was on today's boat. There's enough for the engine until Friday night, if nobody's vain about it. # fe_neutral # player fe_surprised
Narrator: The engine house stands behind the quay, and belongs to the company. It makes the light for all Saltmere. You've never thought about it. One doesn't. # aside # FadeToBG engine_house
Player: And the lamp? # fe_neutral # FadeToBG moment_gutter
Corvin: The lamp eats as much as forty houses. I haven't mentioned it to anybody. They're all so pleased with it. # fe_sad # player fe_sad
Narrator: Over the roofs the beam goes by. In the yard next door someone stops sweeping till it's past. # aside # FadeToBG harbor_yard
Player: Couldn't you have bought more? In summer? # fe_angry # FadeToBG moment_gutter
Corvin: In summer I sold a Dutchman, and bought what there was. I've got no Dutchmen left. # fe_neutral
Narrator: A letter is sticking out of his pocket, thick, with a foreign stamp, and a thumbprint on it in blue paint. He pushes it in deeper. # player fe_happy # corvin fe_shy # corvin holds envelope # aside # FadeToBG pocket_letter
Player: Who's writing to you from abroad? # fe_happy # FadeToBG moment_gutter
Corvin: Nobody. A person. She's painting a ceiling. # fe_shy
Player: Corvin, that was a very bad lie. # fe_happy
Corvin: I'm told so by every post. # fe_happy
Narrator: He puts his collar up. In the light of the passing beam he looks like a dangerous man. Then it's dark, and he looks like one who has darned a glove.
Corvin: Be careful with Mr Moon. I can manage a man who wants money. I've no idea what that one wants. # fe_neutral # player fe_reads
-> rounds

=== rounds ===
CMD FadeToBG lane_day
CMD PlayMusic harbor_rain
Narrator: Somebody has to go round with him, and show him who lives where. You do it because you don't know anything. It's getting harder every day. # FadeToBG moment_umbrella
Narrator: He wipes his feet at each door. He asks after people's roofs. Then he takes out his pencil, and says there was once a ship.
Narrator: "It was a bad night," says the butcher, "and we don't like to talk about it." # ansel fe_reads
Narrator: "It was a bad night," says the butcher's wife, "and we don't like to talk about it." # player fe_shy
Narrator: "It was a bad night, and we don't like to talk about it," says the schoolmaster. Behind him the whole second form moves its lips.
Ansel: It's remarkable. That's thirty-one. # fe_surprised # holds notebook
Player: It must have been a bad night. # fe_neutral
Ansel: The last gentleman I'd only asked for the way to the post office. # fe_neutral # holds notebook # player fe_shy
Narrator: He isn't cross. He writes it down, each time, all of it, and the time of day. You've begun to hold the umbrella for him. # ansel fe_reads # player fe_shy # aside # FadeToBG notebook_sentences
Narrator: On the harbour wall sits the small girl in the large hat. She's wearing it tied on with string. # aside # FadeToBG moment_secret
Narrator: "I'm not allowed to tell you anything," she says to him. # player fe_surprised # ansel holds nothing # aside
Ansel: Then you mustn't. # fe_neutral # with player
Narrator: "I know all of it." # player fe_shy # aside
Ansel: That must be very heavy. # fe_shy # with player
Narrator: She thinks. She nods. He feels in his pockets, finds a second pencil, new, with the company's name on it in gold, and gives it to her. # aside # FadeToBG moment_pencil # ansel fe_reads
Ansel: In case you'd like to write it down, and keep it. I find it helps. # fe_neutral # player fe_shy # with player
{ danced == "ansel":
    Narrator: You turned pages for him yesterday, and he didn't want anything then, either. You wish he'd be horrible. It'd make the day so much shorter. # player fe_sad # FadeToBG moment_umbrella # ansel fe_reads
- else:
    Narrator: You wish he'd be horrible. It would make the day so much shorter. # player fe_sad # FadeToBG moment_umbrella # ansel fe_reads
}
Player: Do you always work like this? # fe_neutral
Ansel: I'm not much good at it. My colleagues look at the papers. I always want to know what people had for supper. # fe_shy # player fe_happy
Player: Why? # fe_neutral
Ansel: They remember supper. And then they remember who wasn't there. # fe_sad # player fe_sad
-> visits

=== visits ===
Narrator: Jonah sees you coming, and puts on his headphones. Each time Ansel opens his mouth, Jonah holds up one finger, as though there were a ship. # jonah fe_surprised # FadeToBG moment_finger
Ansel: Could I ask you just... # fe_neutral
Jonah: One moment. # fe_neutral
Narrator: You stand on the ladder of his hut for ten minutes. The headphones aren't plugged in. You can see the end of the wire, and so can Ansel. # player fe_shy # aside # FadeToBG hut_plug
Ansel: I'll come back when it's quieter. # fe_neutral # FadeToBG moment_finger
Jonah: Thank you. It never is. # fe_shy # ansel fe_neutral # player fe_sad
Narrator: At the Frosts' there's a smell of paint. The purser is moving in. He owns a hammock, a sextant, and seven pencils. # without jonah # player fe_neutral # FadeToBG frost_parlour # aside
Frost_scarf: Who are you? # fe_neutral # with player ansel
Ansel: Ansel Moon, Mrs Frost. I played at your wedding. # fe_neutral
Frost_scarf: Did I get married? # fe_surprised # ansel fe_surprised # player fe_happy
Narrator: The purser, behind her, looks down at his list. # with frost_scarf purser # purser holds list # purser fe_reads # alone
Ansel: Yesterday. You laughed all through the second waltz. I've rarely seen anyone so happy. # fe_happy
Narrator: Her mouth was open for the next "Who are you?" It stays open. Then she reaches up, and does up the top button of his coat. # frost fe_shy # ansel fe_surprised # FadeToBG moment_button
Narrator: "You'll catch your death," she says. "Bartle, give the boy some gin, and then put him out."
-> lee_side

=== lee_side ===
CMD PlayMusic hush
-> grave

=== grave ===
CMD FadeToBG churchyard
Narrator: At noon he asks whether he might call on your grandmother. # with player ansel # player fe_surprised
Narrator: The churchyard lies on the lee side of the cape, behind a wall. In here the wind is only a noise. You haven't been yet. You've had reasons. # player fe_reads
Player: It's that one. It hasn't got a stone. # fe_sad # FadeToBG moment_cabbage
Narrator: It's got a cabbage. It's got a jar of honey, half a dozen eggs, a ball of green wool, and a draughts piece. It's white. # player fe_surprised # aside # FadeToBG churchyard_gifts
Ansel: Did people bring these for the burial? # fe_neutral # FadeToBG moment_cabbage
Player: No. The eggs are from today. # fe_surprised
Narrator: They all come here, you think. One at a time, by the back gate. Each one believes that the cabbage was somebody else's. # player fe_shy
Ansel: She asked me to bring something to sit on. In the letter. I thought it was about the house. # fe_shy # player fe_neutral
Narrator: He opens his suitcase. He has carried it through the whole town. There's a folding stool in it, new, with the price still on. # FadeToBG moment_case
Narrator: He sets it up on the grass. He tries it with his hand, to see if it's firm. Then he looks at you, and waits. # FadeToBG moment_stool # player fe_shy
* [FREE c5_sit Sit down]
    Narrator: So you sit down with your grandmother. It takes you a while to know what to do with your hands. # FadeToBG moment_visit # player fe_reads
    Player: I had the chicken pox when they... No. I wasn't ill. I just wasn't told. I don't know why I'm lying to her. # fe_sad
    Ansel: I told mine that I'd been promoted. # fe_shy
    Narrator: He stands behind you, out of the way, and holds his hat so that the rain doesn't fall on your neck.
* [FREE c5_you "You sit. She asked you."]
    Player: You sit. It's you she asked. # fe_neutral
    Narrator: He sits down, with his knees together. "Good afternoon, Mrs Pell," he says. "I found it quite easily. Thank you. The towel was very thoughtful." # ansel fe_shy # player fe_shy # FadeToBG moment_calls
    Narrator: He tells her about the crossing. He's got to the onions when you have to go and look at the wall. # player fe_sad
- Narrator: When you leave, he folds up the stool. He gets as far as the gate. Then he goes back, unfolds it, and leaves it there. # player fe_surprised # FadeToBG churchyard_stool # aside
Ansel: Someone may want it. # fe_neutral # player fe_shy # with player
-> pockets

=== pockets ===
Narrator: Then it's you who goes back. You've come with empty hands. There's a cabbage over there that doesn't think much of that. # without ansel # player fe_reads
Narrator: In your coat there's the end of this morning's loaf, and what's left of a crab's claw.
* [FREE c5_bread Give her the bread]
    ~ gift = 1
    Narrator: You lay it between the honey and the eggs. It looks as if she'd only gone to fetch the butter. # player fe_shy # aside # FadeToBG churchyard_bread
* [FREE c5_claw Give her the claw]
    ~ gift = 2
    Narrator: You lay it next to the white draughts piece, with the point towards it. Now it looks as if it were the crab's move. # player fe_happy # aside # FadeToBG churchyard_claw
- -> into_town

=== into_town ===
CMD PlayMusic harbor_rain
-> alarm

=== alarm ===
CMD FadeToBG harbor_gust
Narrator: You're hardly back in the town when a gust takes the umbrella. You both watch it go, over the roofs, and out to sea. # with player ansel # player fe_surprised # ansel fe_surprised
Elias: {player_name}! # fe_surprised # player fe_surprised # alone # FadeToBG moment_runs
Narrator: He's running. You've never seen Elias run. He does it like a man who's carrying a long board.
Elias: The sea's in the boathouse. It's got the doors. I need hands. # fe_angry # instant_emotion # player fe_surprised # ansel fe_surprised
Ansel: I've got two. # fe_happy # FadeToBG moment_both_hands
Elias: Not yours. # fe_angry # player fe_surprised # ansel fe_sad
Narrator: It's out before he has looked at it. Ansel puts his hands back into his pockets. # player fe_sad # FadeToBG harbor_rain # with player elias ansel # elias fe_shy # ansel fe_reads
* [FREE c5_tea Send the cousins, and take Ansel out of the rain]
    ~ ansel += 1
    -> tea
* [PRICE_TIER 1 ID c5_quay Run with Elias]
    ~ elias += 2
    ~ saved_boat = 1
    -> quay

=== tea ===
Player: The cousins are at the nets! There's six of them! I'll bring him inside! # fe_angry
Narrator: Elias nods. He's already running again. He doesn't look back, and then, at the corner, he does. # player fe_sad # ansel fe_sad # FadeToBG harbor_rain # with player ansel # without elias
CMD FadeToBG moment_pot
CMD PlayMusic cafe_oven
Narrator: Mira has opened after all. She puts a pot in front of Ansel, and a plate, and another plate, with her lips pressed together. # with player mira ansel # mira fe_neutral # ansel fe_neutral
Ansel: That's far too much. Thank you. Is there anything you'd like to tell me about the... # fe_neutral
Mira: Hic. # fe_surprised # player fe_surprised
Ansel: I see. Please don't trouble. Have you tried it with a spoonful of vinegar? # fe_shy
Narrator: She tries it with a spoonful of vinegar. It works. It's the worst thing he could have done. Now she's grateful. # mira fe_neutral # FadeToBG moment_vinegar
Mira: My dad used to do that. For hiccups. With the vinegar. # fe_shy # player fe_sad # ansel fe_sad # FadeToBG moment_family
Narrator: He'd lifted his pencil. You see him look at it, and at her. He lays it down next to the spoon, quite parallel. # FadeToBG moment_parallel
Ansel: Was it malt? # fe_neutral # FadeToBG moment_family
Mira: He said it had to be malt. He said wine vinegar just makes them French. # fe_happy # player fe_happy # ansel fe_happy
Narrator: They talk about vinegar for a quarter of an hour. Nobody writes anything down. Outside the sea is throwing itself at the wall like a drunk at a door.
Narrator: At three a cousin puts his head in. The boathouse is standing. The piano's on the roof beams. Elias has a cut on his head, and won't sit down. # aside # FadeToBG boathouse_hoisted
Player: Is he all right? # fe_sad # FadeToBG cafe_gale # with player mira ansel # mira fe_surprised # ansel fe_surprised
Narrator: "He asked that as well," says the cousin. "About you." # player fe_shy # mira fe_happy # ansel fe_neutral
-> dusk

=== quay ===
CMD FadeToBG quay_gale
CMD PlayMusic lantern_mystery
Narrator: You can't see where the quay stops. There's a white thing that stands up, and looks at you, and falls over. Then it's round your knees. # aside # player fe_surprised
Elias: Rope! Round you first! Then the post! # fe_angry # player fe_surprised # FadeToBG moment_post
{ gale_outfit == "of5_oilskin":
    Narrator: Gran's oilskin takes the first one for you. You think: so that's what she bought it for. # aside # FadeToBG quay_gale
- else:
    Narrator: You're wet at once, to the skin, and so completely that it stops mattering. # aside # FadeToBG quay_gale
}
Narrator: The doors are gone. In the dark of the boathouse something knocks on wood, patiently, like a guest. It's the green boat. She has floated off her blocks. # aside
Narrator: He goes in up to the chest. You lean back on the rope, and count the way he has taught you. You don't pull. You just don't let it stop. # without elias # player fe_neutral # FadeToBG moment_wave
Narrator: For the length of a wave there's nobody there. The rope hums in your hands. You know this. It's only meant to hurt if you do it right. # player fe_surprised # FadeToBG quay_gale # with player
Player: Elias! # fe_surprised
Narrator: And then he's there, with one arm over the green boat's bow, and blood in his eyes, and he's laughing. # FadeToBG moment_bow
Elias_wet: She wanted to go without me! # fe_happy # player fe_happy
CMD FadeToBG moment_beams
CMD PlayMusic boathouse_plane
Narrator: Afterwards you sit under the roof beams, next to the piano, wrapped in the same mainsail. There isn't another dry thing in the house.
Narrator: You wash the cut on his forehead with wedding gin. He holds quite still. He smells of tar and weddings. # FadeToBG moment_gin
Elias_wet: I said a thing to him. About his hands. # fe_shy # player fe_neutral
Player: I heard it. # fe_neutral
Elias_wet: He's only asking what I'd ask. # fe_reads
Elias_wet: It came again, last night. Ten to ten. Same as before. I said I'd think something. # fe_neutral # player fe_surprised # FadeToBG moment_beams
Player: And? # fe_neutral
Narrator: The sea has found the anvil. It rings it, once, and goes out again to think.
Elias_wet: If he were alive, he'd have come home. So it isn't him. It's just a light, and I needn't be angry with anybody. # fe_sad # player fe_sad
Narrator: You turn his face to the lantern, to see whether the cut has closed. It's closed. You go on looking. # player fe_shy # FadeToBG moment_gin
CMD FadeToBG moment_sail
Narrator: It's he who leans forward. It's no more than his forehead against yours, and salt water running down between you. Then it's a little more.
CMD FadeToBG moment_beams
Elias_wet: I'm bleeding on you. # fe_shy # player fe_shy
Player: You're bleeding on a sail. I'm just in it. # fe_happy
-> dusk

=== dusk ===
CMD FadeToBG lighthouse_rain_step
CMD PlayMusic harbor_rain
Narrator: At dusk Ansel is standing at the foot of the tower, with his hat in both hands. He has waited for you. He hasn't gone in. # FadeToBG moment_chestnuts
Narrator: Tilda's on the step. She has chestnuts, and a knife. She has been saying nothing to him for forty minutes. # tilda fe_reads
Ansel_hat: This lady has been very patient with me. # fe_neutral # tilda fe_reads
Tilda: Hm. # fe_reads
Ansel_hat: I asked if she'd known my father. But perhaps she's a little deaf. # fe_neutral # player fe_happy
Narrator: The knife slips. Tilda puts her thumb in her mouth, and looks at him over it, from his hair to his shoes. She hasn't looked at him till now. # tilda fe_surprised # player fe_surprised # FadeToBG moment_thumb
Player: Your father? Was he ever in Saltmere? # fe_neutral # FadeToBG moment_chestnuts
Ansel_hat: I'd like to see the lamp, if I may. # fe_neutral
Tilda: He's got the chin. # fe_shy # ansel fe_surprised # player fe_neutral
Player: Who has? # fe_surprised
Tilda: Nobody. Mind how you go. # fe_angry
-> stairs

=== stairs ===
CMD FadeToBG tower_stairs
CMD PlayMusic lantern_mystery
Narrator: Inside, it's dark, and quiet, as it is in a bottle. You go first. The lantern throws your shadow ahead of you, round and round. # aside
Ansel: May I ask you something on the stairs? People mind it less. They haven't got to look at me. # fe_shy # FadeToBG moment_climb
Player: Go on. # fe_neutral # holds lantern
Ansel: Mrs Pell was the keeper, that night. On the ferry I was told that she slept. # fe_neutral # player fe_sad
Narrator: Thirty-eight. Thirty-nine. You hear his hand on the wall behind you. # FadeToBG moment_stair_wall
Ansel: You've read her letters. You've slept under her roof. I've only been there one night, and there was a towel with my initial on it. # fe_shy
Ansel: Does one embroider a towel for a stranger, and then sleep while a ship comes in? # fe_neutral # player fe_reads
Narrator: There's one sentence you've all learned for this. You learned it by candlelight. It's a good one.
* [FREE c5_sentence "It was a bad night. We don't like to talk about it."]
    Player: It was a bad night. And we don't like to talk about it. # fe_reads # holds lantern
    Narrator: For five steps he says nothing.
    Ansel: That's the first time today that it sounded as if it hurt. # fe_sad # player fe_shy
* [FREE c5_honest "No. She didn't sleep."]
    ~ honest = 1
    ~ ansel += 1
    Player: No. She didn't sleep. # fe_angry # holds lantern
    Narrator: It's very loud, in a tower. It goes up to the top, looks round, and comes down again. # player fe_surprised # ansel fe_surprised
    Ansel: Thank you. # fe_shy # player fe_shy
    Player: Aren't you going to write that down? # fe_happy # holds lantern
    Ansel: I've got my hand on the wall. # fe_neutral
- Narrator: Fifty. Fifty-one. You ought to warn him soon. It's easy to forget, when one's thinking. You have to say it in time. # aside # FadeToBG tower_stairs
Narrator: Fifty-seven. You turn round with the lantern, to show him the place. The flame lies down in the draught, and goes out. # player fe_surprised # aside # FadeToBG tower_lantern
Player: Wait. Stop there a moment, there's a... # fe_neutral # FadeToBG tower_matches # with player ansel
Narrator: Fifty-eight, say his shoes, in the dark. Fifty-nine. # FadeToBG tower_matches
Narrator: They step over sixty. # aside # FadeToBG tower_over
Narrator: You're both standing on sixty-one. You can hear him breathe, quite close, and the sea, and, far below, a chestnut falling on stone. # with player ansel # player fe_surprised # FadeToBG tower_matches
Player: How did you know that? # fe_angry
Ansel: I'm sorry. I ought to have said so last night. I'm not here for the company. They think I'm in the Alps. # fe_shy # player fe_surprised
CMD FadeToBG moment_match
Narrator: He strikes a match. In his other hand is a notebook, but it isn't his. It's black, swollen with damp, and a good deal older than his coat.
Narrator: The first page has a date. It's the tenth of November, the year you left. # player fe_reads # ansel fe_reads
Narrator: [i]"Saltmere Light. 112 steps. The 60th is loose. She gave me tea. Then she signed."[/i]
Narrator: [i]"I have done a terrible thing today, and everyone thanked me."[/i]
CMD FadeToBG moment_match
Ansel: That's my father's hand. # fe_sad # instant_emotion # holds diary # player fe_surprised
Narrator: The match burns down to his fingers. # player fe_sad
-> END

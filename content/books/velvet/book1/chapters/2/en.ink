// Velvet Alibi, chapter 2: Ten to One

VAR player_name = "Della"
VAR phenotype = "face_umber"
VAR outfit = "of9_singer"
VAR haircut = "hr5_curls"
VAR somePreviousOutfit = "of9_singer"
VAR somePreviousHaircut = "hr5_curls"
VAR isPremiumOutfitOn = false

VAR gave_alibi = 0
VAR heard_corvin = 0
VAR sang_it = 0
VAR corvin = 0          // how near she lets him come
VAR reel = "piano"      // who has Wednesday's tape: piano, marlow or corvin
VAR rode_tram = 0       // she took the last tram with Corvin
VAR mark = 0      // what she left in the wet plaster: 1 an A, 2 a dime

-> office

=== office ===
CMD FadeToBG velvet_club_chairs_up
CMD PlayMusic eleven_to_one
Narrator: There are nine steps from my curtain to Vivienne's office, and I took them with a shoe in my hand. It had a good heel. # vivienne fe_sad # player fe_angry # FadeToBG moment_heel
Narrator: The door was locked. She had the key. She needed three tries to find the hole. # vivienne fe_sad # FadeToBG moment_three_tries
Player: Give it to me. # fe_angry
Narrator: There was nobody in there. A desk, a safe, the adding machine. A chair pushed in, the way you leave a chair when you go home. # FadeToBG velvet_office
Narrator: And from the cupboard where she keeps the carnival hats, somebody sighed, and put her feet up. # player fe_surprised # vivienne fe_sad # FadeToBG moment_sigh
Narrator: I know that sigh. I'm always surprised at how good it feels. # player fe_shy # vivienne fe_reads
Player: That's me. # fe_surprised # instant_emotion
CMD FadeToBG moment_reel
Narrator: It was a tape recorder, a grey thing as big as a suitcase. It was going round under a heap of paper crowns. # player fe_reads
Narrator: We stood there and listened to me. I unwrapped the sandwich. I cut it. I said "ouch", about nothing.
Narrator: It's a strange thing to meet yourself when you've thought you were alone. I sounded older. I sounded quite nice. # player fe_shy
CMD FadeToBG moment_reel_near
Vivienne: Turn it off. # fe_angry # player fe_surprised
Player: Whose is it? # fe_angry
Vivienne: How should I know? Somebody's got in. There's a window in the lavatory that a cat could open. Turn it off, darling, please. # fe_sad # shrugs
Narrator: Just then the woman on the tape began to sing. Under her breath, with her mouth full. Vivienne reached past me and pulled out the plug. # vivienne fe_reads # player fe_shy # FadeToBG moment_crowns
Narrator: The song ran down. It got deeper and slower, till it was a man who was singing it. Then it was nobody. # player fe_reads
Player: That was last night. I said "ouch" last night. I'd sat on a brush. # fe_surprised # vivienne fe_sad
Vivienne: I'll have it thrown into the river. I'll have the wall done. You shan't sit in there with that thing for one more night. # fe_angry # player fe_neutral
Narrator: She meant it. Her hand was shaking, and there was a paper crown caught on her sleeve. # vivienne fe_sad # player fe_shy
Narrator: I took the reel off. I said I wanted it. She looked at it as you'd look at a dog that isn't on a lead. # vivienne fe_reads # FadeToBG moment_taken
CMD ShowItem tape_reel
Vivienne: What on earth for? # fe_surprised # player fe_neutral
Player: I've never had a record out. # fe_happy # vivienne fe_neutral # shrugs
-> plaster

=== plaster ===
CMD FadeToBG dressing_booth_plaster
CMD PlayMusic carver_street
CMD ForceWearOutfit of3_shirt
Narrator: On Friday morning there was a man with a bucket in my booth. He was doing the hole. Vivienne stood behind him and told him how. # FadeToBG moment_told_how
Player: Who was in here before me? # fe_angry # FadeToBG moment_plaster # vivienne fe_reads
Vivienne: Lola. Then the mops. Why? # fe_happy # shrugs
Player: Somebody drilled that. They had to know where my mouth would be. They'd have had to see me sitting. # fe_angry # vivienne fe_surprised
Vivienne: Everyone's seen you sitting, darling. You do it so well. # fe_happy
Narrator: The man with the bucket said it was a nice piece of work. There was a brass tube in it, wrapped in wool. "Somebody took trouble over that," he said. # FadeToBG booth_trowel
Narrator: Vivienne gave him his money, and too much of it, and asked if he didn't have another job to go to. # FadeToBG moment_too_much
Narrator: I sat down and ran through it. Denny had no key. The cleaner's deaf. There was the barman, but he'd only been with us since Easter. # FadeToBG moment_plaster # player fe_reads
Narrator: I left out one name. I didn't notice it. You don't count yourself either, when you're counting the people in a room. # vivienne fe_sad
-> wet

=== wet ===
Narrator: When they'd gone I was alone with it. It was white and wet and smooth, and about as big as a mouth. I've never been able to leave a thing like that alone. # without vivienne # player fe_neutral # aside # FadeToBG booth_patch
* [FREE v2_letter Scratch a letter into it]
    ~ mark = 1
    Narrator: I did it with a hairpin. It was an A. It's only three strokes, and anybody might have meant anything by it. # FadeToBG moment_scratched # player fe_shy
* [FREE v2_dime Press a dime into it]
    ~ mark = 2
    Narrator: I pushed in a dime, up to the ear. If anybody wanted to go on listening, they could pay, like the rest of them. # player fe_happy # FadeToBG moment_dime
- -> vane

=== vane ===
CMD PlayMusic after_hours
CMD FadeToBG velvet_club_apart
CMD ForceWearFormerOutfit
Narrator: On Friday he came to the Velvet. Half past ten, the table by the pillar, where you sit if you want to see the door.
{ gave_alibi:
    Narrator: They'd let him go on my word. It was in the evening paper, with a photograph of me from six years ago. I was laughing at something in it.
- else:
    Narrator: His lawyers had got him out till Monday. It was in the evening paper. "The singer", it said, "has no comment, and very fine shoulders."
}
Narrator: People had moved their chairs away. Not far. Only so that it would show in a photograph.
Narrator: Vivienne had said she wouldn't have him in the place. Then she'd stood at the dark end of the bar, and looked at him all evening. # FadeToBG velvet_bar # with vivienne # vivienne fe_angry
Narrator: He drank water. He listened with his hands on the table, side by side, as if somebody had asked to see them. # FadeToBG moment_listens
Narrator: I've been looked at by men for as long as I've been paid for it. He didn't look. He'd closed his eyes.
Narrator: After the set I went over. I didn't sit down. # player fe_neutral # FadeToBG moment_standing
{ heard_corvin:
    Vane: I'm without handcuffs tonight. I feel rather underdressed. # fe_shy
    Player: You've got another scarf. # fe_happy
    Vane: I know exactly where the first one is. # fe_happy # player fe_happy
- else:
    Vane: Miss. I'm Corvin Vane. I owe you an apology, and I believe a sandwich. # fe_shy
    Player: You were never behind my curtain. # fe_angry
    Vane: No. # fe_neutral # denies
}
Player: Then tell me where you were on Wednesday at midnight. # fe_angry
Vane: At home. On a chair. With you. # fe_neutral # player fe_surprised
Player: Be careful, Mr Vane. # fe_angry
Vane: A tape came every Thursday. I'd play it on the Wednesday after. I liked to have it in front of me for a week. # fe_shy # FadeToBG moment_chairback
Vane: They run for two hours. So when the inspector asked who I'd been with between eleven and one, I told him the truth. # fe_neutral # player fe_neutral
Vane: I hadn't noticed that it was a lie until I saw him write it down. # fe_reads
Narrator: He didn't smile when he said it. He wasn't being charming. I'd have known where I was with charming. # player fe_angry # vane fe_neutral
Player: How many of them? # fe_neutral
Vane: A hundred and sixteen. # fe_shy # player fe_surprised
Narrator: I sat down. # FadeToBG moment_water
Narrator: That's over two years of my shoes. I counted back on the tablecloth with my finger, and came out at a summer that I don't think about. # player fe_reads
Player: Who hates you that much? # fe_angry
Vane: Hates me? # fe_surprised
Narrator: It had really never crossed his mind. He'd thought they were a present. # vane fe_surprised # player fe_sad # vane denies
Player: What's on them? Tell me one. # fe_shy # FadeToBG moment_forty
Vane: Number forty. You'd had a letter. You read it out, to the sofa, I think. It was from your landlord. Then you said, "Well, that's that," and washed a cup. # fe_reads # player fe_surprised
Vane: You washed it for nine minutes. I've often wondered about the cup. # fe_shy
Narrator: I remembered the cup. There was nothing wrong with it. It was only that as long as the water ran I didn't have to do the next thing. # player fe_sad # FadeToBG booth_cup
Narrator: No one had ever wondered about it. I hadn't. I looked at his hands, and then I was angry again, and glad to be. # player fe_angry # FadeToBG moment_forty
Player: Somebody makes a hole in a wall. They sit there night after night. They don't sign it. That isn't flowers. # fe_angry # vane fe_sad
Narrator: He turned his glass a quarter of the way round. Something had gone out of his face, and what was left was older, and a good deal harder. # vane fe_angry # player fe_surprised # FadeToBG moment_purse
Vane: I don't care to be made a fool of. People who work for me know that. # fe_angry
Narrator: He said it very gently. The waiter, who'd been coming over, went back.
Vane: You took a reel from the machine, I think. I'd like to know what's on it. # fe_neutral # player fe_neutral
Player: How do you know about the reel? # fe_surprised
Vane: You've had one hand on your bag since you left the stage. # fe_reads
-> hydrant

=== hydrant ===
CMD FadeToBG moment_alley
CMD PlayMusic carver_street
Narrator: I told him I needed some air. In the alley stood Marlow, next to his car, eating something out of paper. He'd parked on the hydrant again. # FadeToBG moment_alley # marlow fe_reads
Marlow: There's a lot of fuss about that tape machine. Your boss called a man to take it to the river. He called me. They all do, in the end. # fe_neutral # player fe_surprised
Marlow: It's a good machine. It's got a clock on it. You set it, and go away, and it starts by itself at eleven. There wasn't a reel, though. # fe_neutral
Player: Who'd want two hours of me on a sofa? # fe_angry
Marlow: I've been asking myself that. Then I thought, maybe it isn't about what's on it. Maybe it's about what isn't. # fe_reads # player fe_surprised
Narrator: It lay in my bag, round and flat and no heavier than a plate. Two hours of Wednesday. The only two hours of my life that anyone had ever asked about. # player fe_shy
Marlow: I could get a warrant. But then I'd have to go up and see the judge, and he's on the third floor. # fe_happy # player fe_neutral
* [FREE v2_marlow Give Marlow the reel]
    ~ reel = "marlow"
    Player: Here. You'll be bored. It's mostly chewing. # fe_happy # FadeToBG moment_reel_given # marlow fe_reads
    Marlow: I was married for nine years. # fe_neutral # shrugs
    Narrator: He took it in both hands. He wrote me out a receipt, on the sandwich paper, with the time on it and everything. # marlow fe_reads
    Marlow: You won't get it back until it's over. Sometimes you won't want it back. # fe_neutral # player fe_reads
    CMD FadeToBG velvet_club_apart
* [FREE v2_corvin Take it back in to Corvin]
    ~ reel = "corvin"
    ~ corvin += 1
    Player: There wasn't one. Somebody must have been quicker. # fe_neutral
    Marlow: Uh-huh. # fe_angry # nods
    CMD FadeToBG moment_standing
    Narrator: I went back in and laid it next to the glass of water. Corvin Vane didn't touch it at first. # vane fe_reads # player fe_neutral
    Vane: You don't know what I might do with this. # fe_neutral
    Player: No. But you're the only one who's ever listened to the end. # fe_shy # denies
* [FREE v2_piano Keep it. You know a place]
    ~ reel = "piano"
    Player: There wasn't one. Good night, Inspector. # fe_neutral
    CMD FadeToBG velvet_piano
    Narrator: The Velvet's piano has a bottom board that comes off, if you know how to kick it. There's a space inside, for mice and love letters.
    Narrator: There was only one other person who ever knew about that. I put the reel in, and kicked the board shut, and stood there a bit too long. # player fe_sad
- Marlow: Does the name Arlo Quill say anything to you, miss? # fe_neutral # without vane # player fe_surprised # FadeToBG moment_quill
Narrator: He'd finished what was in the paper first. He was only just coming in at the door, and I had my back to him, luckily. # player fe_sad
Player: He used to play the piano here. # fe_neutral
Marlow: Used to. Yeah. I thought I'd heard it somewhere. # fe_sad # instant_emotion # nods
Narrator: He looked down at his hat, and turned it in his hands until he was back where he'd started. # player fe_sad # marlow fe_reads
-> tram

=== tram ===
CMD FadeToBG moment_at_door
Narrator: Corvin Vane had paid. He'd left a tip that was just right, which is rarer than a big one. He stood by the door with his coat over his arm.
Vane: The song. Is there such a tram? # fe_neutral # with player # player fe_shy
Player: The number nine. The last one leaves at ten past eleven. # fe_neutral
Vane: I've had a driver since I was thirty. I've never been on it. # fe_shy # player fe_happy
Narrator: It was six minutes past. # FadeToBG tram_nine
* [FREE v2_sofa "I've got a sandwich waiting."]
    Player: I've got a sandwich waiting. # fe_happy # FadeToBG moment_at_door_near
    Vane: Of course. You'll want to begin with the left. # fe_shy # nods
    Narrator: He heard what he'd said. I saw a man of forty-five go red from the collar up, and I'm sorry to say I enjoyed it. # vane fe_shy # player fe_happy
    Vane: Forgive me. I'll have to unlearn you. # fe_shy # player fe_shy
    Narrator: He went out into the rain without putting on his coat. # without vane # player fe_shy # FadeToBG moment_into_rain
* [PRICE_TIER 103 ID v2_tram Take him on the last tram]
    ~ rode_tram = 1
    ~ corvin += 2
    Player: Have you got change, Mr Vane? # fe_happy # vane fe_surprised # FadeToBG moment_at_door
    Narrator: He hadn't. He had a hundred in his wallet, folded once. I paid. # player fe_happy # vane fe_shy # vane denies
    CMD FadeToBG velvet_tram
    CMD PlayMusic last_tram
    Narrator: They've never had the money to take out the old seats. It's all plush and brass, and little lamps, and it smells of wet dog and other people's evenings.
    Narrator: I said "two" to the conductor. He punched them both. He's known me for a long time. He nearly said something. # FadeToBG moment_beside
    Vane: "And they give me that look." # fe_shy # player fe_surprised
    Player: Don't. # fe_angry # denies
    Narrator: He didn't. He sat by the window, on the side that nobody sits on, and he couldn't have known that. Or he could. # player fe_sad # vane fe_neutral
    CMD FadeToBG moment_tram
    Narrator: At the bend by the gasworks the tram leans over. I've leant against that for years. Now there was a shoulder. It stayed where it was.
    CMD FadeToBG moment_tram
    Player: You smell of paper. # fe_shy
    Vane: I'm told that it's money. # fe_happy # shrugs
    Narrator: The last stop but one is Carver Street. When the conductor called it, Corvin Vane got up, and looked out, and sat down again. He'd lost all his colour. # vane fe_sad # player fe_surprised # FadeToBG moment_beside
    Player: What is it? # fe_surprised
    Vane: I hadn't thought that it was a real street. # fe_sad # player fe_sad # denies
    Narrator: We didn't get off. We went round by the depot, back into town, and neither of us said a word. He held on to the strap the whole way, sitting down. # vane fe_sad # player fe_reads # FadeToBG tram_strap
    CMD FadeToBG velvet_club_thursday
- -> booth

=== booth ===
CMD FadeToBG dressing_booth
CMD PlayMusic eleven_to_one
{ rode_tram:
    Narrator: It was past twelve when I got to my sofa. The sandwich had curled up at one corner. I took my shoes off. # player fe_reads # FadeToBG moment_eats
- else:
    Narrator: I got my shoes off, and cut the sandwich in four. It didn't taste of much. # player fe_reads # FadeToBG moment_eats
}
Narrator: They'd filled the hole with plaster. It had dried round my {mark == 1:letter# PanToBG moment_letter_dry|dime# PanToBG moment_dime_dry}. I turned the sofa round all the same, so that I'd have the wall in front of me. # aside
Narrator: And then it began, on the other side. Clack, clack, clack, and the lever. Vivienne was doing her takings.
Narrator: I can't tell you how good that was. The whole world had gone peculiar, but she was in there, and she'd got to the gin. # player fe_happy # FadeToBG moment_eats
Narrator: I ate three quarters. I thought about a hundred and sixteen Thursdays. I thought about who else might still be counting from that March. # FadeToBG moment_eats_near
Narrator: I must have shut my eyes for a moment. # FadeToBG moment_feet
Narrator: "Damn," said Vivienne.
Narrator: Ten to one. I put my shoes on, right one last. I did my mouth. I pushed back the curtain. # FadeToBG moment_ten_to_one
CMD FadeToBG velvet_club
Narrator: The second house doesn't come till one. There was only Denny, asleep on the keys. The street door opened. Somebody came in backwards, shaking out an umbrella. # FadeToBG moment_backwards
Vivienne_coat: What a night! Don't look at me, darling, I'm a drowned poodle. # fe_happy # player fe_surprised # FadeToBG moment_poodle # chuckles
Narrator: She had on the coat from behind the bar, and her outdoor shoes. There were wet leaves on them. She'd been walking for a long time. # player fe_reads # FadeToBG velvet_wet_shoes
Player: Vivienne. # fe_surprised # FadeToBG moment_poodle
Vivienne_coat: Yes, darling? # fe_happy
Narrator: I didn't answer. I was listening. Behind her, behind the locked door of her office, the lever went down. # player fe_surprised # FadeToBG moment_behind_door
Narrator: "Damn," said Vivienne, in there. # player fe_surprised # vivienne fe_surprised
-> END

// Mooring Lights, chapter 4: Something to Get Up For

VAR player_name = "Nora"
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
Narrator: By morning you've boiled the kettle five times, and nobody has come for their tea. # FadeToBG moment_cross # elias fe_neutral
Narrator: The light at sea stopped at ten o'clock, and didn't come back. Elias hasn't sat down since.
Narrator: He has drawn a cross on the window, in pencil, where it was. # aside # FadeToBG lantern_cross
Player: What's out there? On that line? # fe_neutral # FadeToBG moment_cross
Elias_coat: Water. # fe_neutral
Player: And behind the water? # fe_neutral
Elias_coat: Norrey. I've looked at it all my life. It's fourteen miles. There's no hand lamp that carries fourteen miles. # fe_angry # player fe_surprised
{ kissed:
    Narrator: Last night you kissed him, and then the sea said something. You're both being very careful about which of the two to mention. # player fe_shy # elias fe_shy
- else:
    Narrator: He's still got your scarf round his neck. Neither of you is going to bring it up. # player fe_shy # elias fe_shy
}
Player: It could be anybody, Elias. Somebody who found an old signal in a book. # fe_neutral
Elias_coat: It isn't in any book. # fe_angry # player fe_sad
Narrator: You know that. You were there when Jonah said it. You only wanted to see whether it would help.
Elias_coat: Don't tell the others. Not today. Today they've got a wedding. # fe_neutral
Player: And tonight? # fe_neutral
Elias_coat: Tonight I'll count it. If it's the same, I'll think something. I'm not going to think anything till then. # fe_angry # player fe_sad
Tilda_wedding: You've let the stove go out. # fe_angry # player fe_surprised # elias fe_surprised # FadeToBG lantern_dawn # with player elias_coat
Narrator: She has come up the ladder, in her good coat, with a quince. She looks at the two of you. She looks at the window. # player fe_shy # elias fe_shy
Narrator: Then she takes a cloth out of her pocket and cleans the glass, all of it, from left to right. # aside # FadeToBG moment_cleans
Narrator: When she's finished, the sea is so clear that you could count the waves. The cross is still there. She has gone round it. # aside # FadeToBG lantern_cross
Tilda_wedding: There's a piano to be moved. I was told that somebody here carries. # fe_neutral # player fe_happy # elias fe_neutral # FadeToBG lantern_dawn # with player elias_coat
-> way_down

=== way_down ===
Narrator: There are two ways down to the harbour. Tilda and Elias take the steps. They're shorter, and you can't talk on them. The road goes round by the stone.
* [FREE c4_steps Go with them]
    Narrator: Half-way down Tilda cuts up the quince. Everybody gets a third. # FadeToBG moment_quince # with player elias_coat tilda_wedding # tilda fe_reads
    Narrator: It's like biting into a gatepost. Nobody has to say anything for ten minutes. # player fe_surprised # FadeToBG lighthouse_day # with player elias_coat tilda_wedding # elias fe_angry
    Tilda_wedding: That's what it's for. # fe_happy
* [FREE c4_road Take the road, by yourself]
    -> at_the_stone
- -> boathouse

=== at_the_stone ===
CMD PlayMusic hush
-> groom

=== groom ===
CMD FadeToBG cape_road_dusk
~ rabbit = 1
Narrator: Somebody's got there before you. By the stone stands a man in uniform, with a kitbag next to him. # with player purser # purser holds list # player fe_surprised # purser fe_neutral
Narrator: It isn't quite light yet. He's reading aloud, from a list. # purser fe_reads
Purser: Frost, William, one, single. Frost, Peter, one, single. For the Saturday. # fe_sad # holds list
Narrator: It's the purser. In a few hours he's getting married. He puts his finger under the line before he turns round. # purser fe_reads
Purser: I'm asking for their mother's hand. One asks the family. They're all there is. # fe_shy # player fe_shy # FadeToBG moment_asks
Player: And what do they say? # fe_neutral
Purser: They're thinking it over. They never were quick in the mornings. # fe_neutral
Narrator: So you wait with him. Down in the harbour somebody drops a tray, and Mira's voice comes up the hill after it.
Narrator: One of the wooden roses has come loose. The wind rolls it through the grass. It stops at the toe of his shoe. # player fe_surprised # purser fe_surprised # aside # FadeToBG cape_road_toe
Purser: I'd take that as a yes. # fe_happy # player fe_happy # FadeToBG moment_asks
Player: I'd take it before they change their minds. # fe_happy
Narrator: He puts the rose back with the others. Then he stays down there, on one knee, and undoes his kitbag. # FadeToBG cape_road_dusk # purser fe_reads
Purser: I'm moving in with her today. I've cleared out my cabin. There was one thing that isn't mine. # fe_neutral # with player
Narrator: Between a hammock and a sextant somebody's looking out. He's grey, and has one ear. # player fe_surprised # FadeToBG moment_called_for
Narrator: Round his neck there's a luggage label: [i]"Rabbit. Will be called for."[/i] # purser holds rabbit # player fe_neutral
Player: But he was in the case. I'd packed him. # fe_surprised
Purser: You'd taken him out, so that he could see the light. He was still sitting at the stern when we'd tied up. # fe_shy # holds rabbit # player fe_sad
Purser: I wrote to your mother. It came back unopened. So I've dusted him on Fridays. # fe_neutral # holds rabbit
Player: For twenty years? # fe_shy
Purser: In case. # fe_neutral # holds rabbit # player fe_shy
Narrator: You hold him against your face. He smells of engine oil and soup. He used to be much bigger. # player holds rabbit # purser holds nothing # player fe_shy # FadeToBG moment_rabbit
Narrator: When you can see again, the purser is holding out his list to you, and the wet pencil. He looks past you, at the sea. # purser holds list # FadeToBG cape_road_dusk # with player purser
Purser: You'd have to sign for him. # fe_neutral # holds list
Narrator: So you sign for one rabbit. Then you put his tie straight, and he stands quite still for it, like a man who's being weighed. # player fe_happy # purser fe_shy
-> boathouse

=== boathouse ===
CMD FadeToBG boathouse_laid
CMD PlayMusic harbor_theme
Narrator: By ten the boathouse has paper lanterns, sixty chairs and a smell of onions. The half-built boat has a tablecloth on. # aside # FadeToBG boathouse_cloth
Mira: Left! Left! That's the cake! Your [i]other[/i] left! # fe_angry # with player # player fe_surprised # FadeToBG boathouse_laid
Narrator: Elias and three Haddad cousins are bringing in the piano. It goes past you at the height of your chin, humming. # aside # FadeToBG moment_humming
{ ending:
- "lamp":
    Narrator: People you've never met nod to you, over armfuls of chairs. "Mind the sixtieth," they say. It has become a sort of good morning. # player fe_happy # FadeToBG boathouse_laid
- "shared":
    Narrator: People you've never met nod to you, over armfuls of chairs. Somebody's aunt straightens your collar, and doesn't stop to be thanked. # player fe_happy # FadeToBG boathouse_laid
- else:
    Narrator: "Lovely evening, last night," people say to you, over armfuls of chairs. "Bit of wind." They wink so hard that it must hurt. # player fe_happy # FadeToBG boathouse_laid
}
Player: What can I do? # fe_happy # FadeToBG moment_busy
Mira: You can not wear that. # fe_happy
Player: I own three things, Mira. Two of them are Gran's. # fe_shy
Mira: I've had your gran's trunk brought down, and I've put some things in it that weren't hers. Behind the sail. Go! # fe_happy # player fe_happy
CMD OpenCloset wedding of2_knit wedding_outfit
{ wedding_outfit == "of5_oilskin":
    Mira: That's an oilskin. # fe_surprised # player fe_shy
    Player: It's a wedding with a vicar who falls into things. # fe_happy
    Mira: ...Save me a place behind you. # fe_happy
- else:
    Mira: Turn round. Now stay like that, and don't eat anything with a beetroot in it. # fe_happy # player fe_happy
}
CMD OpenHairCloset wedding {haircut}
Corvin_wedding: Miss Pell. You're at the second table, between a draught and the purser's sister. I've tried to be fair to everybody. # fe_neutral # holds list # player fe_surprised # FadeToBG moment_seats
Narrator: Corvin Lisle has a list. He made it himself, with a ruler, and he's enjoying it more than he'd like anyone to see. # player fe_happy # corvin fe_happy
Player: They've let you do the seating? # fe_happy
Corvin_wedding: Mrs Frost asked me. I said people mightn't care to be told by me where to sit. # fe_neutral # holds list
Corvin_wedding: She said they'd been told by a Lisle where to sit for eighty years, and at least this time there'd be soup. # fe_shy # holds list # player fe_happy
Player: Where are you sitting? # fe_happy
Narrator: He looks through his list, front and back. He has forgotten to put himself on it. # corvin fe_reads # player fe_surprised
Mira: He's by me. He can hold the gravy. # fe_neutral # corvin fe_shy # player fe_happy # FadeToBG boathouse_laid # with player corvin_wedding
Jonah_wedding: The noon boat's past the buoy! I have the captain, four crates of onions, and one passenger, male! # fe_happy # FadeToBG boathouse_laid # with player mira
Mira: That's my pianist. Come on, before he sees the weather and goes home. # fe_happy # player fe_happy
-> passenger

=== passenger ===
CMD FadeToBG harbor_arrival
CMD PlayMusic harbor_rain
Narrator: The sea is the colour of slate, with a swell on it that wasn't there yesterday. The ferry comes in sideways and embarrassed.
Narrator: One man gets off. He has a grey coat, one suitcase, and a face that the crossing has washed out like a shirt. # with ansel # ansel fe_sad
Narrator: He puts the suitcase down, folds his ticket in half, and in half again, and looks for somewhere to throw it away. # ansel holds ticket
Mira: You're late! # fe_angry # player fe_happy # ansel fe_surprised # FadeToBG moment_by_the_sleeve
Ansel: Yes. I believe I am. I'm very sorry. # fe_shy
Mira: Did you bring your own music? # fe_neutral
Ansel: My own... No. I'm looking for the... # fe_neutral
Mira: It's in the boathouse. You've got ten minutes. Is that what you're wearing? # fe_angry # ansel fe_surprised # player fe_surprised
Narrator: He looks down to see what he's wearing. # ansel fe_reads
Ansel: Yes. # fe_shy
Player: He's green, Mira. Let him breathe. # fe_happy
Mira: He can breathe in four-four. Do you do "The Sailor's Farewell"? # fe_neutral
Ansel: I haven't played for nineteen years. # fe_reads # player fe_neutral
Mira: Modest! I like him. # fe_happy # ansel fe_surprised
Narrator: She has him by the sleeve. Over his shoulder he sends you a look. It's how people look from the windows of a train that has left too early. # player fe_shy # ansel fe_surprised
Narrator: He could say it's a mistake. You can see him try. But there's a whole quay of people in their best hats, smiling at him. # aside # FadeToBG harbor_arrival
Ansel: In which key? # fe_shy # FadeToBG moment_by_the_sleeve
-> wedding

=== wedding ===
CMD FadeToBG boathouse_wedding
Narrator: He sits down at the piano the way you sit down at a table where there's been a quarrel. # with ansel_piano # ansel fe_reads
Narrator: He takes off his gloves. He folds them. He puts one finger on one key, not hard enough to make it sound. # aside # FadeToBG boathouse_gloves
Narrator: The first chord is wrong. "I beg your pardon," he says, to the piano. # FadeToBG boathouse_wedding # with ansel_piano # ansel fe_reads
CMD PlayMusic warm_evening
Narrator: And then it isn't wrong any more. Behind you somebody puts down a tray. # ansel fe_happy
Elias_wedding: That's not the piano I carried. # fe_surprised # with player # player fe_surprised # alone
Narrator: It is, though. It has two dead keys and a foot made of driftwood. He has found out about the keys already. He's playing round them. # alone # with ansel_piano # ansel fe_happy
Narrator: Old Mrs Frost comes in on both her sticks. The purser waits beneath a garland of signal flags, which say, if you can read them, "I require a tug". # alone # with purser frost # purser fe_shy # frost fe_happy
Narrator: "In sickness and in health," says the vicar, who's standing on a dry plank, at some distance from everything. # FadeToBG moment_in_case
Purser: In case. # fe_neutral
Frost: In case of what? # fe_happy
Purser: In case of anything. # fe_shy # frost fe_happy
Narrator: He gets out his pencil, licks it, and writes her name on his list. He writes it right across the page. # aside # FadeToBG wedding_list
Narrator: You look for a handkerchief. Corvin's holding his out to you, without turning his head. It's been darned, too. # player fe_sad # corvin fe_sad # FadeToBG moment_hanky
Mira_wedding: If she'd cry, I could cry! Why doesn't she cry? # fe_angry # player fe_shy # FadeToBG boathouse_wedding # with player tilda_wedding
Tilda_wedding: She's done hers. # fe_neutral # player fe_sad
Narrator: Then they push the tables back. The man at the piano looks round, in case someone else is going to stop. Nobody does. # player fe_happy # mira fe_surprised # FadeToBG boathouse_wedding # with player mira_wedding
Mira_wedding: Don't stand there! Someone's going to have to dance first, and I've got gravy on my shoes! # fe_happy # player fe_surprised
* [FREE c4_elias Ask Elias]
    ~ danced = "elias"
    ~ elias += 1
    -> with_elias
* [FREE c4_pages Sit down next to the pianist]
    ~ danced = "ansel"
    ~ ansel += 1
    -> with_ansel
* [FREE c4_bride Ask the bride]
    ~ danced = "frost"
    -> with_frost

=== with_elias ===
Player: Dance with me. # fe_shy # alone # with elias_wedding # elias fe_surprised
Elias_wedding: I don't dance. # fe_neutral
Player: What do you do at weddings? # fe_happy
Elias_wedding: I carry. # fe_neutral # player fe_happy
Narrator: He thinks about it. You can see the idea come, and him look at it from below, for rot. # elias fe_surprised
CMD FadeToBG moment_carry
Narrator: Then he picks you up, quite simply, one arm under your knees. He walks you round the boathouse in time to the music, looking straight ahead.
CMD FadeToBG moment_carry
Player: Elias. Everybody's watching. # fe_shy
Elias_wedding: They're watching the piano. # fe_neutral
Narrator: They aren't. The Haddad cousins have started to clap. # player fe_happy # elias fe_shy
Player: I could walk. # fe_happy
Elias_wedding: I know. # fe_happy
Narrator: He does two rounds, and a slow one. When he puts you down, he does it like glass, and holds on to your elbow until he's sure you'll stand. # player fe_shy # elias fe_shy
-> cake

=== with_ansel ===
Narrator: You sit down on the end of the bench. He moves over, to make more room than there is. # alone # with player ansel_piano
Ansel_piano: Are you going to turn the pages? # fe_shy # player fe_happy
Player: There aren't any. # fe_neutral
Ansel_piano: No. But I always had someone who did. I find I'm leaving a gap for it. # fe_shy # player fe_shy
CMD FadeToBG moment_pages
Narrator: So you watch his hands, and when he nods, you lean across and turn over a page of nothing. He breathes out. The tune goes on.
CMD FadeToBG moment_pages
Player: You said it's been nineteen years. # fe_neutral
Ansel_piano: I was ten. Our piano was sold. Afterwards I said I'd never liked it. # fe_shy
Ansel_piano: One says a thing like that to punish someone. And then one has said it. # fe_sad # player fe_shy
Narrator: He nods. You turn the page. Your sleeve goes through his line of sight, and he plays the next four bars with his eyes closed.
Ansel_piano: You're early. # fe_happy # player fe_happy
Player: It's a difficult piece. # fe_happy
-> cake

=== with_frost ===
Player: Mrs Frost. May I? # fe_shy # alone # with frost # frost fe_surprised
Frost: At last. They've all been so careful with me that I could scream. # fe_happy
Narrator: She gives her sticks to the vicar, who nearly falls over them. # player fe_happy
Narrator: She weighs nothing. She smells of camphor and gin. She puts both her feet on yours, as children do, and says: "Go." # FadeToBG moment_waltz
CMD FadeToBG moment_waltz
Narrator: So you go. You turn until the lanterns are one long line. She's laughing, without a sound, with her mouth wide open.
Narrator: "I danced here with my Will," she says into your ear. "He was five. He stood on my feet. I thought, I'd like to know what that's like."
CMD FadeToBG moment_waltz
Player: What's it like? # fe_shy # frost fe_happy
Narrator: "High up," says old Mrs Frost. The purser is waiting for her at the edge of the floor, with the sticks and a glass of water. # player fe_happy
Narrator: "If you ever need anything, girl," she says. "I mean a chair. Anything." # player fe_shy
-> cake

=== cake ===
CMD PlayMusic harbor_theme
Narrator: The purser has to make a speech. He's been dreading it since August. He gets up, unfolds his list, and reads out the date. # alone # with player purser # purser holds list # FadeToBG boathouse_wedding # purser fe_reads
Purser: In forty years I've written down nine thousand-odd who left. You write them at the gangway. You say, mind your step. # fe_neutral # holds list # frost fe_happy # with frost
Purser: I never had a column for coming back. Nobody'd asked for one. # fe_sad # holds list # player fe_neutral
Narrator: He looks for the place with his finger.
Purser: On Thursday I ruled one in. # fe_shy # holds list # player fe_shy
Narrator: Then he sits down. It's some time before people realise that was it. Under the table Mrs Frost has taken hold of his sleeve. # frost fe_shy # FadeToBG moment_tablecloth
Narrator: You study the tablecloth. It's a boat's, and very clean. Everyone's being kind enough to look at the cake. # aside # FadeToBG moment_wedding_cake
Mira_wedding: Cake! There's something in it, so bite like a lady. # fe_happy # alone # with player # player fe_surprised # FadeToBG boathouse_wedding
Player: What's in it? # fe_surprised
Mira_wedding: Luck. One slice has luck in it. It's mostly coins. Once it was a filling, but he got it back. # fe_happy
* [FREE c4_corner The corner, with the sugar anchor]
    CMD RandomReward ml4_cake Diamonds 3
    Narrator: Something clinks on your tooth. You take it out as quietly as you can. The purser's sister has seen it, and starts to applaud. # player fe_shy
* [FREE c4_middle The middle, that nobody wants]
    CMD RandomReward ml4_cake Diamonds 3
    Narrator: It's a little burnt, as middles are. There's a coin in it, in greaseproof paper, and on the paper, in pencil: "I knew it'd be you. M." # player fe_happy
- Narrator: You take a plate to the man at the piano. He hasn't eaten. He's looking at the whole room, from face to face, as if he were counting it. # without mira # with ansel # FadeToBG boathouse_wedding # ansel fe_neutral
Player: You were wonderful. Here. It's plum. # fe_happy # FadeToBG moment_slice # ansel fe_reads
Ansel: Thank you. May I ask you something? The lady with the yellow headscarf. How old would she be? # fe_neutral
Player: Mira? Twenty-eight. Why? # fe_neutral
Ansel: And she has her ears from her mother? # fe_neutral # player fe_surprised
Narrator: He seems to mean it. You look at Mira's ears. They're ears. # mira fe_happy # FadeToBG boathouse_wedding # with mira_wedding
Jonah_wedding: I'm so sorry! I've got something to say, and I'm going to say it too loudly! # fe_shy # player fe_surprised # ansel fe_surprised # FadeToBG boathouse_wedding # with player ansel # without mira
Narrator: He's standing in the door with his headphones round his neck. The wind comes in past him and puts out half the lanterns. # aside # FadeToBG boathouse_blown
Jonah_wedding: I've had the pianist on the line. He missed the boat. He's on the mainland. He's got a cold. # fe_neutral # player fe_surprised # ansel fe_shy # FadeToBG boathouse_wedding # with player ansel
Narrator: It takes the room some time to turn round. Sixty chairs creak, one after the other. # aside
Mira_wedding: Then who's that? # fe_surprised # instant_emotion # player fe_surprised # without jonah # ansel fe_shy
CMD PlayMusic lantern_mystery
Narrator: He has stood up, with cake in one hand, and he's looking for a place to put it down. # ansel fe_shy
Ansel: I did try to say so. On the quay. I'm extremely sorry. I've enjoyed it very much. # fe_shy
Ansel: My name is Ansel Moon. I'm with the Northern Mutual. I'm in Claims. # fe_neutral # player fe_surprised # mira fe_surprised
Narrator: A plate breaks. It's a long way to the floor, in a boathouse. # aside # FadeToBG boathouse_shards
Corvin_wedding: Insurance. # fe_angry # alone # FadeToBG boathouse_wedding
Ansel: Yes. I've some questions about a ship. It's all a very long time ago. # fe_neutral # corvin fe_surprised
Narrator: And then, all at once, Saltmere remembers that it has left something on the stove.
Narrator: They go politely. They take their coats and their children. The vicar takes the soup. In two minutes there's nobody there but sixty chairs. # without corvin mira # FadeToBG boathouse_left # aside
Narrator: The bride goes last. She stops in front of him. "You play beautifully, young man," she says. "It's a great pity." # frost fe_sad # with player ansel frost # ansel fe_sad # player fe_neutral
-> everyone_left

=== everyone_left ===
CMD FadeToBG moment_come
-> empty

=== empty ===
Narrator: At the back door you can see Mira, waving to you with both arms. She's mouthing something. It's either "Come" or "Run". # with player mira_wedding # mira fe_surprised # player fe_surprised # FadeToBG moment_come
Narrator: Ansel Moon has sat down again, in the middle of all those chairs. He's eating his cake, because you brought it. # player fe_sad # FadeToBG moment_slice # ansel fe_reads
* [FREE c4_go Go out to the others]
    -> outside
* [PRICE_TIER 103 ID c4_piano Stay with him, and bolt the door]
    ~ ansel += 2
    -> nocturne

=== outside ===
CMD FadeToBG harbor_boxes
CMD PlayMusic night_water
Narrator: They're standing behind the fish boxes, all of them, in their wedding clothes. It has begun to blow. # with player mira_wedding corvin_wedding # mira fe_surprised # corvin fe_reads
Mira_wedding: I took his sleeve! I gave him [i]cake![/i] I asked him to do "The Sailor's Farewell", in front of the [i]widows![/i] # fe_angry # player fe_shy
Corvin_wedding: He'll want the ship's papers. Then he'll want the payments. He'll be extremely nice. They always are, before they count. # fe_angry # player fe_sad
Elias_wedding: He can't do much in a day. # fe_neutral # alone # with player
Jonah_wedding: It isn't a day. I have the forecast. There's a gale from Iceland, and it's brought its family. # fe_sad # player fe_surprised # alone # with player elias_wedding
Jonah_wedding: The ferry's staying in port till Sunday. He can't leave. # fe_neutral # player fe_sad # elias fe_angry
Narrator: You all listen to that for a bit. Behind the boards, in the empty boathouse, somebody has begun to stack chairs. He does it very neatly.
Mira_wedding: He's tidying up. Oh, that's horrible. He's [i]nice.[/i] # fe_sad # without jonah
Tilda_wedding: Somebody'll have to talk to him. # fe_neutral # player fe_neutral # alone # with player mira_wedding
Narrator: You notice that there's more room around you than there was. Four hundred people have taken one step back. # without mira tilda # player fe_surprised
Player: Me? I've been here for three days! # fe_angry
Tilda_wedding: That's right. You don't know anything. Stay like that. # fe_happy # player fe_neutral
Narrator: Elias puts his coat round you. He takes a little longer over the collar than it needs. # without mira tilda # aside # FadeToBG moment_coat
Elias_wedding: I'll be at the window. Ten to ten. # fe_shy # player fe_shy # with player
-> uphill

=== nocturne ===
CMD PlayMusic harbor_rain
Narrator: You push the bolt across. In the yard Mira puts her hands over her eyes. # FadeToBG boathouse_bolted # with player
Ansel: You don't have to stay. People generally don't. # fe_reads # FadeToBG moment_bolted
Player: Do they always go like that? # fe_neutral
Ansel: Usually they offer me a chair first. # fe_happy # player fe_happy
Narrator: There are sixty. You haven't seen him smile before. It goes up on one side, and then he puts it away again, like a good pen. # ansel fe_happy # player fe_shy
Player: Play something nobody asked for. # fe_happy
CMD FadeToBG boathouse_nocturne
CMD PlayMusic lilacs_at_nine
Narrator: The wind leans on the doors. One after another the lanterns go out, until there's the one on the piano, and his hands in it.
Narrator: It's a slow thing, that begins as if it had come in by the wrong door. It turns round, excuses itself, and tries the next.
Player: What is it? # fe_neutral # FadeToBG moment_unfinished
Ansel_piano: I don't know. My father used to hum it, when he shaved. I've never found out what it was. # fe_shy # player fe_neutral
Narrator: It climbs. You think, now it's going to arrive. And there he takes his hands away. # player fe_happy
Player: Go on! # fe_surprised
Ansel_piano: I can't. He always stopped there. I think he'd got to his chin. # fe_shy # player fe_happy
Narrator: You laugh, both of you, and then he doesn't. He looks at the keys. # ansel fe_reads # player fe_happy
Ansel_piano: I could make up an end. I'm told that people do. # fe_neutral # player fe_sad
Player: Don't. # fe_angry
Narrator: You lay your hand on the last chord, where his was. The keys are still warm. He puts his own beside it, with a gap of one white key. # player fe_shy # ansel fe_shy # FadeToBG moment_gap
Narrator: That's all. You sit in front of a wedding's worth of empty chairs, and the wind tries over and over to get the tune right.
Ansel_piano: The candle's nearly out. I should tell you why I've come, before it's dark. It would look better. # fe_neutral # FadeToBG moment_unfinished
-> uphill

=== uphill ===
CMD FadeToBG moment_turns
Narrator: At half past nine you're walking up to the cape with an insurance man. The wind is so strong that you have to take turns to speak. # FadeToBG moment_turns
Player: Is there nobody who's waiting for you? At home? # fe_neutral
Ansel: A plant. # fe_neutral # player fe_happy
Narrator: He carries his suitcase in his arms, like something that might wake up. When the beam comes round he stops, every time, to let it pass. # ansel fe_reads # player fe_happy
Player: You needn't wait for it. It doesn't mind. # fe_happy # ansel fe_neutral
Ansel: I've read about it since I was twenty-three. One doesn't just walk through. # fe_shy
Player: And your name's really Moon? # fe_happy
Ansel: Yes. Why? # fe_neutral
Player: It's a lighthouse. You're the competition. # fe_happy
Narrator: He considers this. Seven steps later he laughs, once, and looks round to see who it was. # ansel fe_happy
Narrator: Then he isn't laughing. He's looking past you, at the sea. # ansel fe_surprised # player fe_neutral # FadeToBG moment_behind_her
Ansel: You've got a second light out there. # fe_surprised # player fe_surprised
Narrator: You don't turn round. You don't need to. High up behind the glass of the lantern room there's a man, who's counting.
Narrator: Long, you think. Long.
Ansel: And a short one. What does it mean? # fe_neutral
CMD TimerStart 8 2
Player: That? # fe_shy
* [FREE c4_fisher "That's a fisherman."]
    Player: That's a fisherman. # fe_happy
    Ansel: In this? # fe_surprised
    Player: He's a bad fisherman. # fe_neutral
* [FREE c4_nothing "I don't see anything."]
    Player: I don't see anything. # fe_neutral
    Narrator: He looks from the sea to you. You have your back to it. # player fe_shy
    Ansel: No. # fe_neutral # player fe_shy
- Narrator: He takes a notebook out of his coat and writes down the time. The wind turns the page for him. # ansel holds notebook # player fe_sad # FadeToBG lighthouse_hill # with player ansel
-> letter

=== letter ===
CMD FadeToBG inn_keys
CMD PlayMusic cottage_clock
Narrator: There's one inn in Saltmere. Tonight it's full, the landlord says, and looks at eight keys on eight hooks. # FadeToBG inn_keys # aside
Narrator: So it's in your kitchen that Ansel Moon hangs up his coat. He asks where the nail is. He wipes the nail. # FadeToBG cottage_tea # with player ansel
Player: You can have the settle. There's a draught, but it's used to people. # fe_neutral # with ansel
Ansel: That's very kind. I'd better say that I'm not expected by you. I'm expected by a Mrs Hester Pell. # fe_neutral # player fe_surprised
Narrator: The wind drops for a second, as it does when it wants to hear something.
Player: My grandmother died in September. # fe_sad
Narrator: He doesn't say he's sorry. He gets up from the chair. He stands there with his arms at his sides until it's been long enough. # ansel fe_sad
Ansel: Then she must have written this just before. # fe_neutral # player fe_surprised
Narrator: From his breast pocket he takes an envelope that has been opened with a knife, and read until it's soft. # ansel holds envelope # ansel fe_reads
CMD ShowItem old_letter
Narrator: You'd know that pencil anywhere. # player holds letter # ansel holds nothing # player fe_reads # FadeToBG moment_patience
Narrator: [i]"Dear Mr Moon. I wondered when one of you would ask. Come in November, the boat's half empty and so's the larder."[/i]
Narrator: [i]"My granddaughter will give you tea. Tell her what you're looking for. She doesn't know yet how much she knows."[/i]
Player: She knew you'd come. And that I'd be here. # fe_shy # holds letter
Ansel: There's a postscript. I've thought about it a good deal. # fe_neutral # player fe_neutral
Narrator: You turn the page over. # player fe_reads
Narrator: [i]"P.S. At first she'll lie to you. Let her. It's in the family."[/i] # instant_emotion # player fe_surprised
Narrator: The kettle begins to sing. Ansel Moon looks at you across the table, with a pencil in his hand, and a great deal of patience. # player fe_shy
Ansel: Is it? # fe_neutral
Player: No. # fe_happy # holds letter
-> END

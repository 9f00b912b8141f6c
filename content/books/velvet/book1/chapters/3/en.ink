// Velvet Alibi, chapter 3: Cheese on Rye

VAR player_name = "Della"
VAR phenotype = "face_umber"
VAR outfit = "of9_singer"
VAR haircut = "hr5_curls"
VAR somePreviousOutfit = "of9_singer"
VAR somePreviousHaircut = "hr5_curls"
VAR isPremiumOutfitOn = false

VAR corvin = 0
VAR reel = "piano"
VAR rode_tram = 0
VAR saw_chair = 0       // she has been in the room where Corvin listens
VAR paper = "hers"      // who has the paper about the car: hers or his
VAR lost_cat = 0     // the bill on the lamp: 1 she took the number, 2 she put it straight
VAR table = 0        // she saw the piano that Arlo had drawn

-> counter

=== counter ===
CMD FadeToBG moment_poodle
CMD PlayMusic eleven_to_one
Narrator: I've known Vivienne for nine years. I asked her if she'd like a towel. # player fe_neutral
Player: Your office is talking. # fe_angry
Vivienne_coat: That's the wireless, darling. I leave it on for the burglars. # fe_happy # player fe_surprised # shrugs
Narrator: I could have asked. I've thought about that. I had the question ready, and it had a "you" in it, and I found I didn't want to hear the rest. # player fe_reads
Narrator: She dried her hair. She had her back to me for the whole of it. When she'd gone in there, it stopped. # player fe_sad # FadeToBG velvet_club # with player
Narrator: I didn't sleep. I took the first number nine, at five, when the lamps are still on, and got off at the last stop but one. # without vivienne # player fe_sad # FadeToBG velvet_tram
CMD FadeToBG restaurant_kitchen
CMD ForceWearOutfit of2_knit
CMD PlayMusic two_chairs
Narrator: The counter on Carver Street never closes. You go in by the kitchen, as the front door's been stuck since the flood. I hadn't been there for three years.
Narrator: The cook had grown a beard. He looked at me, put down his knife, and took the rye bread out of the bin. # with idris player # idris fe_surprised # idris holds bread
Player: I haven't ordered. # fe_neutral # FadeToBG moment_rye # idris fe_reads
Idris: Cheese. In four. # fe_reads # player fe_surprised # holds bread
Narrator: I held on to the steel. # player fe_sad
Player: I didn't think you'd know me. # fe_shy # idris fe_neutral
Idris: I don't. I know the sandwich. He used to talk about who it was for. # fe_neutral # player fe_shy # denies
Narrator: Idris doesn't say much. You have to stand there, and he cooks, and from time to time there's a sentence in it. # idris fe_reads # idris holds spoon
Idris: Quarter past eleven, every night. He'd run over between your two sets. He ate one bit on the way back. # fe_happy # player fe_shy
Player: He said it was his commission. # fe_happy
Idris: He did say that. # fe_happy # nods
Narrator: So I still leave it. That's all it is. I'm not odd about it. I cut it in four and I eat three, and in the morning I throw it away. # player fe_reads # idris fe_neutral
Narrator: On Thursday Marlow had walked off with the commission in his raincoat, and I hadn't been able to tell him what he'd got there. # player fe_shy
Player: I never asked you what happened. They told me: a car. I thought that was enough. # fe_sad # FadeToBG moment_sugar
Idris: It was raining. He had the bag inside his jacket, to keep it dry. # fe_sad # player fe_reads
Idris: It was a long grey car. It stopped. A man got out, and looked. Then he looked at the front of his car. # fe_angry # player fe_surprised # FadeToBG carver_grey_car
Idris: He drove off quite slowly. That's how I got the number. I gave it to a policeman. Big fellow. He wrote it down. # fe_angry # FadeToBG moment_sugar
Player: And? # fe_angry
Idris: I made him a coffee. He didn't come back for the next one. # fe_reads # shrugs
Player: And the man? What did he look like? # fe_angry
Idris: Stout. He had good gloves on. He looked as if he'd been laughing just before. # fe_angry # player fe_surprised
Narrator: That wasn't Corvin Vane. I don't know why I was relieved. I'd known him for one evening, and he'd frightened the waiter. # player fe_shy
Narrator: He put the sandwich in paper and folded it at the corners, like a bed. # idris fe_reads # idris holds bread # FadeToBG moment_wraps # player fe_reads
Idris: She never wants anything to eat. The other lady. Only tea. # fe_happy # FadeToBG moment_sugar # denies
Player: Which other lady? # fe_surprised
Idris: She stands under the lamp over there. Eleven, half past eleven, till I do the floor. Every night, for three years. # fe_shy # player fe_surprised
Idris: Fur collar. Good hat. I thought she was his mother. # fe_sad
Narrator: Something was boiling over. Neither of us went to look. # player fe_surprised # FadeToBG restaurant_boils
* [FREE v3_wed "Was she there on Wednesday?"]
    Player: Was she there this Wednesday? # fe_angry # FadeToBG moment_sugar
    Idris: I made her the tea. I poured it away at one. # fe_reads # holds mug # player fe_sad
* [FREE v3_say "Has she ever said anything?"]
    Player: Has she ever said anything to you? # fe_shy # FadeToBG moment_sugar
    Idris: "Damn." When it's time for her tram. # fe_happy # player fe_surprised
    Idris: Not on Wednesday. On Wednesday nobody was there. I'd made the tea. # fe_reads # holds mug # player fe_sad # denies
- Narrator: I paid for the sandwich. He gave me back too much change, and I let him. # player fe_shy # idris fe_shy
CMD FadeToBG carver_lamp
CMD PlayMusic carver_street
Narrator: Then I crossed the road. I'd never stood there. It's an ordinary lamp, with a bill on it for a lost cat. The kerb has been mended with newer stone.
Narrator: At the foot of it there are some marks in the tar. You'd only see them if you were looking at your shoes. They're small and round, and come from heels. # PanToBG carver_heels
Narrator: I put my feet there. Whoever it was took shorter steps than I do. # FadeToBG moment_streetlamp
Narrator: From there you can see the counter, and the cook, and the clock over the stove. You can see everything that there was to see. It doesn't tell you anything. # FadeToBG carver_lamp
Narrator: I stayed until the next tram. A man with a milk cart asked me if I was all right. I said I was waiting for somebody. It just came out. # with player # player fe_shy
-> bill

=== bill ===
Narrator: I read the bill about the cat. "Ginger, one white sock. Answers to nothing." It had strips with a number along the bottom, and nobody had taken one. # aside # PanToBG carver_bill # player fe_neutral
* [FREE v3_strip Tear one off]
    ~ lost_cat = 1
    Narrator: I tore one off. I thought somebody ought to begin. # with player # FadeToBG moment_strip # player fe_reads
* [FREE v3_straight Put the bill straight]
    ~ lost_cat = 2
    Narrator: It was hanging by one nail. I put it straight, and held it there for a bit, as you do with people. # player fe_shy # with player # FadeToBG carver_lamp
- Narrator: Then there was a tram. It was going the wrong way, out to the last stop. I used to know somebody who lived there. # player fe_sad
* [FREE v3_wait Let it go by]
    Narrator: I let it go by. The next one took me home. The woman opposite was asleep, with a cake on her knees, and at the bends I held the box for her. # player fe_happy # FadeToBG velvet_cake
* [FREE v3_on Get on]
-> two_spoons
- -> saturday

=== two_spoons ===
CMD FadeToBG linden_kitchen
CMD PlayMusic warm_evening
~ table = 1
Narrator: He'd had a room on the fourth floor, and the use of the kitchen. Mrs Petrie opened in her dressing gown. She looked at my face, and then at my shoes. # with player petrie # petrie fe_reads
Narrator: "You're the one from the stairs," she said. "With the soup. I never saw you. I used to hear two spoons." # with player petrie # player fe_surprised # petrie fe_happy
Narrator: It was a kitchen like any other. Her lodgers work nights, so she keeps their supper for them, with a plate on it. The clock over the door had stopped. # FadeToBG moment_plates
Player: I don't know what I've come for. # fe_shy # shrugs
Narrator: She seemed to. She moved the plates to one side, took hold of the oilcloth by two corners, and turned it back. # player fe_reads # petrie fe_reads
Narrator: Somebody had drawn a piano on the table. # FadeToBG linden_piano
Narrator: It had all the keys. He'd done them in indelible pencil, with a ruler. He'd never owned one, and you can't play in a house where people sleep by day.
Narrator: "I'd come in for a glass of water," said Mrs Petrie, "and there he'd be, playing my table. You couldn't hear a thing. I always stayed for the end." # FadeToBG linden_kitchen # with player petrie # petrie fe_happy
Narrator: I don't play. I sat down, and went looking for the second verse with one finger. It sounded like a moth. # FadeToBG linden_piano
Narrator: Right at the top I stopped. There wasn't an A. He'd drawn the edges of it, and where the key should have been he'd written something, very small.
Narrator: [i]"Taken."[/i]
Player: Who by? # fe_neutral # FadeToBG linden_kitchen # with petrie
Narrator: "I asked him that. He said somebody was sitting on it till April. He was so pleased with himself that he had to go and walk round the block." # petrie fe_happy # player fe_shy
Narrator: He didn't get as far as April. She knew that. She pulled the cloth straight again, and put back the plates, each on its ring. # player fe_sad # petrie fe_reads # FadeToBG moment_plates
Narrator: Then she opened a drawer. "He always took the pot back," she said. "But that was left over." # petrie fe_neutral
Narrator: It was a spoon from the Velvet. It was one of the long ones that are meant for gin. They hold about four drops. # player holds spoon # FadeToBG linden_kitchen # with player petrie # player fe_reads
Player: So that's why it lasted so long. # fe_happy # holds spoon # chuckles
Narrator: "He could have had one of mine," said Mrs Petrie. "He never asked for a bigger one." # player fe_shy # petrie fe_happy
Narrator: I put the spoon up my sleeve. On the way down I sat on the stairs for a minute, on the left, and left room. # player fe_sad # without petrie
-> saturday

=== saturday ===
CMD FadeToBG velvet_club_vane
CMD ForceWearFormerOutfit
CMD PlayMusic after_hours
Narrator: A long car stood outside the Velvet. It was black. I looked at the front of it anyway. # aside # FadeToBG velvet_car
Vane: I sold the grey one. # fe_neutral # holds hat # FadeToBG moment_standing
Narrator: He was sitting inside, at the table by the pillar, with his hat on his knee. Nobody had said anything about a grey one. # player fe_angry
Vane: Marlow gave me a name yesterday. Arlo Quill. He watched what I'd do with it. I'd like you to see something at the office, tonight. # fe_reads # holds hat # player fe_surprised
Player: Tell me here. # fe_angry # vane fe_neutral
Vane: I'd rather you had it in your hand. I've found that people don't believe me without paper. # fe_neutral
Player: I'm free from eleven to one. You know that. # fe_neutral # vane fe_shy
Narrator: That was at four o'clock. So there were some hours to be got through, and two people to get through them with.
* [FREE v3_hem Let Vivienne do your hem]
    CMD FadeToBG moment_hem
    Narrator: I left him there. Vivienne was on her knees already, with pins in her mouth. The gold dress had come down at the back.
    Vivienne: Stand straight. You're standing like a question. # fe_angry # player fe_happy
    Narrator: I looked down on her parting. It had gone grey there, a finger wide. She does it every second Sunday, and she'd forgotten. # FadeToBG moment_parting
    Player: Have you got any children, Vivienne? # fe_shy # FadeToBG moment_hem
    Narrator: She put in three pins. She put them in very evenly. # vivienne fe_reads # player fe_neutral
    Vivienne: I've got a club, darling. It wakes me at night and it never writes. # fe_happy # shrugs
    Narrator: When she got up she held on to my hand a moment longer than she needed it. She smelled of my powder. She'd always said it was common. # FadeToBG moment_held # with vivienne player # vivienne fe_shy # player fe_surprised
* [PRICE_TIER 1 ID v3_chair "Show me where you listen to me."]
    ~ saw_chair = 1
    ~ corvin += 2
    Player: You've been in my booth a hundred and sixteen times. I'd like to see yours. # fe_neutral
    Narrator: It took him some time to answer. I think he'd have preferred the police. # vane fe_surprised
    CMD FadeToBG ballroom_lisle
    Narrator: It's the biggest house on the hill, and there's nothing in it but mirrors. They'd been screwed to the walls.
    Narrator: You could see where the last people's pictures had been. He hadn't sold the furniture. He'd never bought any.
    Narrator: He looked about for somewhere to hang my coat. There wasn't a hook. So he carried it over his arm, like a waiter, with the hat on top. # with vane player # vane fe_shy # vane holds hat
    Narrator: In the ballroom, right in the middle of the floor, stood a machine on a stool, and one kitchen chair. # player fe_surprised # FadeToBG moment_threads
    Player: You could dance in here. # fe_happy
    Vane: I'm told that two hundred can. I've never tried it with one. # fe_shy
    Narrator: He put my things on the chair and threaded a tape. His hands were as quick as other men's with a tie. Then there I was. I dropped a hairpin, and it rang. # player fe_shy # vane fe_reads
    Narrator: On the tape I sat down and sighed. He let out his breath at the same moment. He didn't know he was doing it. # vane fe_shy # player fe_happy # vane sighs
    Player: It's cold in here. Give me my coat. And then give me your hand. # fe_shy
    Vane: There isn't any music on this part. You look for your other slipper. # fe_shy
    CMD FadeToBG moment_dance
    Narrator: We danced to that. He's good. He holds you as if you were something he'd signed for. I could feel his heart through the nine-hundred-dollar coat.
    Narrator: There was one couple on the floor. In the mirrors there were a couple of hundred, and nobody trod on anybody.
    Narrator: When the singing began I stopped. I'd put my face against his collar. I left it there until the second line, and then I took it away.
    CMD FadeToBG moment_dance
    Vane: You'll wish that you hadn't, tonight. I should have liked to be a man who'd told you first. # fe_sad # player fe_surprised
- CMD FadeToBG moment_empty_glass
Narrator: At nine she brought the gin for the lilies. She'd forgotten the gin. # vivienne holds glass # vivienne fe_reads # player fe_surprised
Narrator: She poured an empty glass over them, quite slowly, and said they were looking better. # player fe_sad # vivienne fe_happy
Player: You should go to bed early tonight. # fe_shy
Vivienne: With these takings? I'll be at it till one. You'll hear me. # fe_happy # holds glass # player fe_neutral
CMD FadeToBG moment_ear
Narrator: At ten I sang. At eleven I did what I hadn't done for three years. I kept my shoes on, took the coat that hung nearest, and went out. # with player
Narrator: As I passed the office, I put my ear to the door. Clack, clack, clack. She'd got to the gin. # aside # player fe_neutral
-> eleven

=== eleven ===
CMD FadeToBG rudd_lift
CMD ForceWearOutfit of15_fur
CMD PlayMusic eleven_to_one
Narrator: Vane & Rudd have the twelfth floor. The lift girl took me up. She wore a cap, and kept her eyes on the numbers. # FadeToBG moment_numbers
Hana_cap: I do nights. People say, isn't it dull. But it's never the same people who go down. # fe_happy
Player: Were you here on Wednesday? # fe_neutral
Hana_cap: Tenth. Eleventh. I'm not to talk to passengers between floors. # fe_shy
Narrator: She opened the gate. She looked at my coat, and then quickly at the numbers again. # hana fe_surprised # hana looks_away
CMD FadeToBG rudd_office
Narrator: Felix Rudd had liked to be comfortable. There was a fireplace. Somebody had kept it going, because no one had told them not to.
Narrator: He'd painted, on Sundays. There was a little boat on the easel. He'd only finished the one half of it, and the sea stopped there like a torn page. # FadeToBG rudd_boat
Narrator: The window was shut now. It came down nearly to the floor. You could have stepped out of it without lifting your skirt. # FadeToBG rudd_office # with vane player # player fe_surprised # vane fe_neutral
Vane: He'd stand there to smoke, with one foot on the sill. I told him for ten years. He said that I worried like a wife. # fe_shy # with player # player fe_neutral
Player: Did you like him? # fe_neutral
Vane: He made me laugh. I don't know many who try. # fe_sad # player fe_neutral
CMD PlayMusic carver_street
Narrator: He unlocked a drawer. He took out one sheet of paper, and held it by the edges, and didn't give it to me yet. # vane holds letter # FadeToBG moment_sheet # vane fe_reads
Vane: Three years ago, in March, he rang me at one in the morning. He'd had my car. He said he'd bent it. # fe_reads # holds letter # player fe_angry
Vane: I asked him if he'd hit a dog. He said, "Something of the kind." He said it'd be simplest if it had been stolen. # fe_sad # holds letter # player fe_surprised
Vane: I had a ship to see off at six. I signed it at breakfast. There's egg on the corner. # fe_shy # holds letter # player fe_angry
Narrator: There was. # player fe_reads
Player: When did you know? # fe_angry # FadeToBG moment_turned
Vane: On the Friday. It was in the paper, quite small. A piano player, Carver Street. The freight prices were on the next page. # fe_reads
Vane: I turned to the next page. # fe_sad # instant_emotion # player fe_angry
Narrator: He could have said he'd been young. He could have cried. I've been lied to by experts, and I stood there and waited for it, and it didn't come. # player fe_angry
{ saw_chair:
    Narrator: There was powder on his collar. It was mine. # player fe_sad
}
{ rode_tram:
    Narrator: I thought of him on the tram, holding on to a strap, sitting down. # player fe_sad
}
Player: What did it say? In the paper? # fe_neutral
Vane: "Musician killed." Four lines. It said that he'd been carrying his supper. # fe_reads
Player: It was mine. # fe_sad
Narrator: The fire made a small noise. He looked at me, and I watched him work it out. A hundred and sixteen times he'd heard me leave the last quarter. # FadeToBG moment_sheet # vane fe_surprised
Vane: I thought you weren't hungry. # fe_sad
Player: And then you got a tape. # fe_angry
Vane: And then I got a tape. I thought, somebody has noticed that I'm alone. # fe_shy # player fe_angry
CMD PlayMusic empty_room
CMD FadeToBG moment_slap
Narrator: I hit him. I'd never hit anybody. It hurts more than you'd think, and it makes hardly any noise.
CMD FadeToBG moment_slap
Vane: Yes. # fe_sad # player fe_angry # nods
CMD FadeToBG moment_paper
Narrator: He held out the paper. With that, and a good lawyer, you could put Corvin Vane away for five years. He knew the figure. He told me. # player fe_reads
* [FREE v3_hers Take the paper]
    ~ paper = "hers"
    CMD FadeToBG rudd_office
    Narrator: I folded it up small and put it down my dress, where I keep my tram money. It crackled when I breathed. # with vane player # vane fe_neutral # player fe_reads
    Player: I don't know yet what I'll do with it. # fe_angry
    Vane: That's what it's for. # fe_neutral
* [FREE v3_his "No. You take it to Marlow. On foot."]
    ~ paper = "his"
    ~ corvin += 1
    CMD FadeToBG moment_paper
    Player: I'm not carrying that for you as well. You take it to Marlow. By yourself, and on foot. # fe_angry # vane fe_surprised
    Narrator: He looked at the paper, and then at his shoes. They were thin shoes. I don't think they'd ever been asked to go anywhere. # vane fe_reads # vane holds letter
    Vane: How does one say it? # fe_shy # holds letter
    Player: You say his name first. # fe_angry
- CMD PlayMusic eleven_to_one
Narrator: I looked at the window again. There were four small scratches on the frame, side by side, at the height of my shoulder. # player fe_surprised # vane fe_neutral # FadeToBG rudd_scratches # aside
Narrator: Somebody had held on there with their nails. But they'd done it from the inside, like someone who's leaning out a long way, and wants to come back. # aside
Player: He wasn't alone up here. # fe_surprised # with vane # FadeToBG rudd_office
Vane: No. I'd thought of that. I'd hoped you wouldn't. # fe_reads # player fe_sad
-> lift

=== lift ===
CMD FadeToBG rudd_lift
Narrator: The lift girl had waited. She shut the gate, and we went down past all those numbers. # player fe_reads # FadeToBG moment_numbers
Hana_cap: You're not the lady from Wednesday. # fe_neutral # player fe_neutral # denies
Player: What lady? # fe_neutral
Hana_cap: Up at eleven fifty-two. Down at twelve-oh-six. She had that coat on. # fe_neutral # player fe_surprised
Narrator: I was wearing it. It's got a fur collar. It hangs behind the bar, and anyone can take it who goes out for ice. # player fe_reads
Hana_cap: I told the inspector about the coat. And the powder. It's a nice powder. # fe_shy # player fe_shy
Player: Did she say anything? # fe_neutral
Hana_cap: "Ground floor, please." She was very polite. She had a grey case with her. I said, shall I take that. She said no, it's got my son in it. # fe_neutral # player fe_sad # FadeToBG velvet_case
Narrator: We'd arrived. The girl didn't open the gate. She felt about in the pocket of her uniform. # hana fe_shy # FadeToBG moment_numbers
Hana_cap: This was stuck to her sleeve. It came off on the way down. I didn't like to throw it away. # fe_shy # player fe_surprised # FadeToBG moment_torn_crown
CMD ShowItem paper_crown
Narrator: It was made of gold paper, and a bit torn. It was a crown. # player fe_sad # hana fe_neutral
CMD ForceWearFormerOutfit
-> END

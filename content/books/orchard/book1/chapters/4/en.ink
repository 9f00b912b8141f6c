// The Glass Orchard, chapter 4: The Lady Who Asks

VAR player_name = "Wren"
VAR phenotype = "face_honey"
VAR outfit = "of10_thief"
VAR haircut = "hr3_braid"
VAR somePreviousOutfit = "of10_thief"
VAR somePreviousHaircut = "hr3_braid"
VAR isPremiumOutfitOn = false

VAR rowan = 0
VAR has_apple = 0
VAR shawl = 0
VAR kissed_rowan = 0
VAR has_key = 0
VAR told_letters = 0
VAR met_listener = 0
VAR axes = 0            // she agreed that the trees should fall
VAR saw_throne = 0      // she knows who gives the orders
VAR colleague = 0    // she went to see the Bishop whose hand she writes

-> axes_come

=== axes_come ===
CMD FadeToBG moment_axes
CMD PlayMusic about_to_ring
Narrator: They came on Wednesday. There were twelve men on the hill, and a cart. On the cart lay something long, under sacking.
Narrator: We're made of glass. We know what it looks like when somebody has wrapped up a thing so that it won't get chipped.
{ told_letters:
    Narrator: Rowan had hardly spoken since Saturday. He'd pruned. He'd pruned everything that could be pruned, and then the hedge, and then a broom. # player fe_sad # FadeToBG moment_prunes # rowan fe_reads
    Rowan: I've been thinking who'd do it. Eighty-three letters. You'd have to know I've got a bad roof. You'd have to [i]care[/i] about my left foot. # fe_neutral # player fe_shy
- else:
    Narrator: Rowan had been whistling since Saturday. He'd looked for the postman on Monday, although he knew it was too early. And on Tuesday, just in case. # rowan fe_happy # FadeToBG moment_prunes # player fe_reads
    Rowan: He'll know what to do about those men. He always got on with her. She used to come on Thursdays just to look at the plums. # fe_happy # player fe_sad
}
Player: Who did? # fe_neutral
Rowan: Lady Sable. When my father was here. She talked, then. She talked all the time. She had a laugh like a dropped tray. # fe_happy # player fe_surprised
Narrator: It's true. We'd forgotten. She'd sit on the wall with her shoes off, and tell him what the judges had had for lunch. # player fe_happy # rowan fe_shy
Narrator: She lied now and then, to make it funnier. We rang, and he'd laugh. # rowan fe_happy
Narrator: You stood there with a rake in your hand. You had that look that you have in front of a good lock. # rowan fe_neutral # player fe_angry
Player: She only asks questions. # fe_neutral
Player: He only asks questions. # fe_surprised
Rowan: What? # fe_surprised
Narrator: You didn't explain. You went up the hill first, to have a look at the axes. # player fe_neutral # FadeToBG moment_axes
Narrator: The foreman was a broad man with a careful voice. They'd put their fire a good way off from us. # FadeToBG orchard_hilltop # player fe_neutral
Narrator: He'd taken off his boots, he said, as it felt like standing outside a church. # FadeToBG orchard_boots # aside # player fe_happy
Player: Have you ever cut down glass? # fe_neutral # FadeToBG moment_fire
Narrator: "Nobody has," he said. "I've brought blankets. I thought we'd lay them down first, so that they fall soft." # player fe_surprised
Narrator: He looked at his feet. "She asked us if we'd do it. I don't know. I've got four children." # player fe_neutral
Player: You could have said no. # fe_angry
Narrator: "My mother's in that book," said the foreman. # player fe_surprised
Narrator: "Annie Crewe. They asked her if she'd been at home. She'd been to see a doctor. She hadn't wanted my dad to worry." # player fe_sad
Narrator: There was a pot on the fire. He gave you some of it, in the lid. You sat there between twelve men with axes, and looked down at us, in the evening light. # FadeToBG orchard_hilltop # aside
Narrator: We looked very beautiful. We'd made an effort. # player fe_shy # FadeToBG orchard_hilltop # aside
Narrator: "That's what gets me," said the foreman. "You'd think they would look sorry." # player fe_sad # FadeToBG moment_fire
Narrator: We've turned that over a good many times since then. We'd only ever thought about whether we were right. # player fe_reads
CMD FadeToBG orchard_gate_night
CMD PlayMusic glass_trees
Narrator: When you came down again, Rowan was standing at the gate with the lamp already in his hand. # rowan fe_neutral # player fe_neutral # FadeToBG moment_wall_lamp
Player: I've got to go out tonight. Will you leave the lamp on? # fe_neutral
Rowan: Are you coming back? # fe_neutral # holds lantern # player fe_surprised
Narrator: He'd asked it lightly. We leaned in, all of us, like old ladies at a christening. # rowan fe_shy
Player: I'm coming back. # fe_shy
Narrator: We didn't ring. He let out his breath. You did too, we noticed. You hadn't been sure. # rowan fe_happy # player fe_surprised
{ has_key:
    Narrator: You went through the little door behind the quinces, with your own key. You locked it behind you. You'd never done that before, with a door. # player holds key # FadeToBG orchard_gate_night # with player # player fe_reads
- else:
    Narrator: You went over the wall, at the old place. There's a stone that sticks out there. He's never had it mended. # player fe_shy # FadeToBG moment_climb
}
-> two_ways

=== two_ways ===
Narrator: There were two ways to the lady's house. The one went straight along the road. The other went past a church, and there was a new stone in it. # player fe_neutral # aside # FadeToBG orchard_gate_night
Narrator: You stopped where they part. You've been four bishops. One of them was in there. # with player
* [FREE o4_road Go along the road]
    Narrator: You walked on the grass beside it, where nobody could hear you. There was nobody there. It's a funny thing, to be so quiet for no one.
* [FREE o4_church Go and see him]
-> bishop
- -> desk

=== bishop ===
CMD FadeToBG church_organ
CMD PlayMusic deaf_tree
~ colleague = 1
Narrator: You still had one of our leaves in your collar, from the broom. So we went to church. We'd never been asked.
Narrator: It wasn't locked. Little ships hung from the roof, one for each that had come home up the river. By the organ somebody had left a candle burning.
Narrator: He lay under the floor, on the left. You took off your cap. You stood there as one stands before a man whose coat one has been wearing. # with player # player fe_reads
Player: I've been you. Since about Easter. I did your "g" with a goose quill. # fe_shy
Narrator: "A goose quill," said somebody. "He always wondered." # player fe_surprised
Narrator: It was his housekeeper. She was sitting behind the bellows with a bucket, and had her shoes off. # player fe_neutral # FadeToBG moment_martha
Narrator: "People wrote to thank him, you know," she said. "For a place. For a good word with the magistrate. For a cow. He'd never given anyone a cow." # player fe_shy
Player: They had five children. I only needed one sheet of paper. # fe_neutral
Narrator: "He'd put on his good spectacles for it. He read them out at breakfast. 'Martha,' he'd say, 'I've been generous again.'" # player fe_happy
Player: He knew? He could have had me hanged. # fe_surprised
Narrator: "He said it was the best-run part of the diocese." # player fe_happy
Narrator: She dried her hands. From under the hymn book she took a letter. There was no name on it. It said: [i]"To my good right hand."[/i]
CMD ShowItem old_letter
Narrator: [i]"Dear colleague. I've told them the cow is quite in order. I shall be away from Monday. Would you mind going on without me?"[/i] # player holds letter # player fe_neutral # FadeToBG church_martha # with player
Narrator: And under that, where there'd been hardly any room: [i]"Do eat something."[/i] # player fe_shy
Narrator: You held it up against the candle. You tilted it, and ran your thumb along the edge. It was the first real one that you'd ever had in your hand. # player fe_reads
Player: His "g" is much worse than mine. # fe_shy # holds letter
Narrator: "It was his eyes," said Martha. "He was ever so proud of yours." She took up her bucket. She was going to say that one gets used to the quiet. # FadeToBG moment_martha # player fe_happy
Narrator: [i]Ting[/i], we said, in your collar. We hadn't meant to. She closed her mouth, and looked round for the cat. # player fe_surprised
Narrator: You carried the bucket out for her. You've left a great many houses by night, and you'd never before been told to mind the step. # player fe_shy # FadeToBG church_organ
-> desk

=== desk ===
Narrator: Now you'll ask how we know the rest. You remember that she took one of our leaves home with her. She'd put it in her glove. The glove lay on the table. # FadeToBG parlour_glove # aside
CMD FadeToBG parlour_hearth
CMD PlayMusic two_chairs
Narrator: It had been a grand house. There were pale squares on the walls, where she'd sold the pictures. She had two chairs left, and one had never been sat in.
Narrator: On an easel stood the sea, half finished. She'd never been there. She'd wanted to know what he would see from his window. # PanToBG parlour_easel
Narrator: You came in through the pantry. You closed the window, because of the draught. # with player # PanToBG parlour_hearth
Narrator: There was a desk. You're at home with desks. You had the drawer open before your eyes were used to the light. # player fe_reads # FadeToBG moment_drawer
Narrator: You've seen inside a lot of drawers. There's always something at the back that one doesn't want to know. Teeth, or verses. You've learned to feel round it.
Narrator: There was a saucer in it, with earth in it. There was a row of pens, cut broad, as a man cuts them who has thick fingers. # player fe_surprised
Narrator: And there was Rowan's letter, with the bell in the margin. # player fe_sad
CMD ShowItem bell_letter
Narrator: It had been opened with great care. The last line was blotted, and it hadn't been raining. # with player # player holds letter # player fe_neutral # FadeToBG parlour_hearth
Narrator: Next to it lay a sheet that she'd just begun. [i]"Is she the one with the"[/i] # player fe_surprised
Sable: Would you like some tea? # fe_neutral # holds cup # player fe_surprised
Narrator: She was standing in the door, in her red. From close by you could see it had been darned at every seam. It was the only dress she had. # sable fe_neutral # player fe_shy
Player: You press too lightly. On the long strokes. He'd have leaned on it. # fe_neutral # holds letter # sable fe_surprised
Sable: Do you think so? # fe_surprised # player fe_neutral
Player: Otherwise it's the best that I've ever seen. I'd never have thought of the plums. # fe_happy # sable fe_surprised
Narrator: She'd had no praise for that in seven years. Who could have given it? She turned away, and was busy with the cups. # sable holds cup # sable fe_reads # player fe_happy
Sable: Does he know? # fe_sad # holds cup # FadeToBG moment_chairs # player fe_neutral
{ told_letters:
    Player: He knows they're not from his father. He doesn't know who. He thinks it must be somebody who cares about his foot. # fe_neutral # sable fe_shy
    Narrator: She put one spoon of sugar into her cup. She put in another. She went on doing it. # sable fe_reads # player fe_shy # FadeToBG parlour_sugar # aside
- else:
    Player: No. He's waiting for the postman. # fe_sad # sable fe_reads
    Sable: Do you see how one begins with the one letter? And then he writes back? # fe_shy # player fe_neutral
    Narrator: You did see it. You'd sat on that barrow yourself. # player fe_shy # sable fe_neutral
}
Sable: Does he still sleep with his arm over his face? Does he sing to them? Has he got anybody who cuts his hair? # fe_shy # player fe_surprised # FadeToBG moment_chairs
Player: Yes. No. He does it himself. You can tell. # fe_happy # sable fe_surprised
Narrator: She laughed. It was rusty. It stopped at once, and she put her hand to her mouth, as if something had dropped out of it. # sable fe_happy # player fe_happy # FadeToBG moment_laugh
Narrator: It's hard to talk to somebody who only asks. After a while you notice you're telling her everything, and that there are things she's not asking. # player fe_neutral # sable fe_neutral # FadeToBG moment_chairs
Player: Why don't you ever say anything, my lady? # fe_neutral # sable fe_reads
Sable: What did I say the last time? # fe_sad # player fe_neutral
Narrator: She looked into the fire. And since she couldn't tell you, we will. It's time. It's the third thing we've left out. # player fe_sad # sable fe_reads
-> hurt

=== hurt ===
CMD FadeToBG orchard_wet
CMD PlayMusic about_to_ring
Narrator: It had rained all day, on that Thursday, and we were still dripping. The judges had gone in to eat.
Narrator: They'd left him in the garden, by the shed, with his hands tied. They weren't cruel men. They'd tied them in front.
Narrator: And she went to him. She was the Crown's youngest Questioner. It was she who had asked who took the apple. # with sable # sable fe_neutral
Narrator: It was only her work. She hadn't thought he'd be so stupid. # sable fe_sad
Narrator: They stood under the big tree, out of the wet. He'd never been a brave man. He was afraid of geese. "Will it hurt?" he asked her. # FadeToBG moment_tied # sable fe_sad
Narrator: She'd seen it done. She knew exactly. She was going to say, "It won't hurt." And the big tree knew that, as we all did.
Narrator: We rang. Of course we rang, it's what we're for. The pears and the plums, and the young ones by the gate. You could have heard it in Ash Ferry. # sable fe_surprised # FadeToBG orchard_hail
Narrator: But he didn't. He stood over them, as big as a house, and held every leaf he had. He'd never gone deaf. He'd heard it, and he kept quiet. # sable fe_sad # FadeToBG moment_believed
Narrator: So Alder looked up. He listened.
Narrator: There was such a din from the rest of us that he couldn't be sure, but right over his head it was silent. And he believed her.
Narrator: "That's all right, then," he said.
Narrator: None of us ever spoke to that tree again. We said it was deaf. It was easier to say than the other thing. # FadeToBG deaf_tree
CMD FadeToBG moment_held
CMD PlayMusic two_chairs
Narrator: In the parlour a log fell down. You'd put your cup on the floor. You were holding her hand, and we don't think that either of you had noticed. # sable fe_sad # player fe_shy
Sable: Do you know what he said to me, every Thursday? "You'll come back next week, won't you?" # fe_sad # player fe_sad
-> offer

=== offer ===
Player: Those men on the hill are yours. # fe_angry # sable fe_reads
Sable: Whose else? # fe_angry # player fe_angry
Narrator: She got up. She fetched a basket out of the corner. It had been lined with wool. # FadeToBG moment_basket # player fe_neutral
Narrator: You knew that wool. You'd been given a bit of it in Ash Ferry, to match, by a man who paid you half. # player fe_reads
Player: [i]You're[/i] my buyer? # fe_surprised # instant_emotion
Sable: How else would I hear him? Isn't it all in there? Everything that he was going to say? # fe_sad # player fe_surprised
{ has_apple:
    Narrator: It was in your pocket. You could feel it, through the coat, as you feel someone who's looking at you. # sable fe_sad # player fe_reads # FadeToBG orchard_pocket # aside
    Narrator: You had only to put your hand in. You didn't, and you couldn't have said why. # player fe_shy # FadeToBG moment_basket
- else:
    Narrator: You thought of the apple on its low branch, with the light in it. # sable fe_sad # player fe_reads # FadeToBG orchard_apple # aside
    Narrator: You'd left it alone for a week. It was getting to be the longest you'd ever left anything. # player fe_shy # FadeToBG moment_basket
}
Narrator: "What will it cost you?" you wanted to ask. You'd seen the darns on her sleeve. She'd paid you six pounds in advance, and they'd been in very small coins. # player fe_sad
Sable: If they're cut down tomorrow, who'll be hanged next Thursday? For something that he didn't say? # fe_angry # player fe_surprised
Narrator: You opened your mouth. There wasn't any answer to that. We've looked for one as well. # player fe_reads
* [FREE o4_fire Stay by the fire, and read her the letters]
    ~ rowan += 1
    Player: Have you kept his? The ones that Rowan wrote? # fe_shy # sable fe_surprised
    Narrator: She had. There were eighty-two, and then this one. They were in a hatbox, under a hat. You read to her until the candle was low. # sable fe_shy # player fe_reads # FadeToBG parlour_hatbox # aside
    Narrator: He'd told his father about each tree by name. He'd told him when we were ill. In the third year there was a whole page on whether glass can be lonely. # sable fe_happy # player fe_reads # FadeToBG moment_letters
    Narrator: We hadn't known about that page.
    Sable: Do you know that he writes as he talks? And that I've never once answered him properly? # fe_sad # player fe_neutral
    Player: You asked him every month if he was eating. I'd call that an answer. # fe_happy # holds letter # sable fe_shy
* [PRICE_TIER 1 ID o4_throne "Who gives the orders? Show me."]
    ~ saw_throne = 1
    Player: It's the Crown's law. So who's wearing it? I'd like to see his face. # fe_angry
    Sable: Would you? # fe_surprised # player fe_angry
    Narrator: She took a ring of keys. She put the glove on again, and so we came too. It was only across the yard. # player fe_neutral # sable fe_neutral
    CMD FadeToBG throne_empty
    CMD PlayMusic empty_room
    Narrator: We'd heard such a lot about that room. We'd thought there would be people in it.
    Narrator: There was a throne. There was a cushion on the throne, and on the cushion there was a hollow, with cat's hair in it.
    Player: Where's the king? # fe_surprised # with sable # sable fe_neutral
    Sable: Which king? # fe_neutral
    Narrator: The torches were burning. Somebody fills them, it's written down. You could see it now. # player fe_surprised
    Narrator: There was dust on the steps, as thick as felt, and in all that dust there was one track. It was a cat's. # aside
    CMD FadeToBG throne_cat
    Narrator: She was at the end of it. She looked at you as one looks at people who haven't got an appointment.
    Player: How long has it been like this? # fe_angry # with sable # sable fe_reads
    Sable: Would you believe me if I asked you to guess? Didn't they tell me the same thing, when I was new? "It's the law"? "It's written down"? # fe_sad # player fe_surprised
    Narrator: Nine judges. A Questioner, a Listener. They all did what came next. They'd hanged two thousand people for a cat. # player fe_angry # sable fe_reads
    CMD FadeToBG moment_throne
    Narrator: You lifted her off, and sat down. You've always wanted to.
    Narrator: You drew up your feet, in those boots, and looked very small, and you began to laugh, and it wasn't the nice laugh.
    Player: Nobody ever asked. # fe_angry # sable fe_sad
    Sable: Isn't that strange? When it's all that I do? # fe_shy # player fe_angry
    CMD FadeToBG parlour_hearth
    Narrator: By her chair stood a hatbox. You lifted the lid, out of habit. It was full of letters, all in Rowan's hand. # player fe_reads # sable fe_shy # FadeToBG parlour_hatbox # aside
- CMD PlayMusic about_to_ring
Narrator: It was getting on for morning. On the hill they were lighting a fire. One could hear a whetstone. It goes right through you, if you're made as we are. # player fe_sad # sable fe_neutral # FadeToBG orchard_whetted # aside
Sable: Will you stand with me? Will you tell him that it has to be? He'd take it from you, wouldn't he? # fe_sad # player fe_reads # FadeToBG moment_held
Narrator: We'd like you to know that we were listening with everything we had.
* [FREE o4_axes "Yes. Cut them down."]
    ~ axes = 1
    Player: Yes. They've had two thousand people. I'll tell him myself. # fe_angry # sable fe_surprised
    Narrator: That's what you said. We'd like to say that it didn't hurt. We know how that sounds. # sable fe_reads # player fe_sad
* [FREE o4_wait "No. Let them speak first."]
    Player: No. You'd be doing it again. They'd be dead for something, and no one would've asked them. # fe_angry
    Sable: [i]Asked[/i] them? # fe_surprised
    Narrator: Nobody had ever suggested it. There was a rustling in the orchard like a school when the bell goes. # sable fe_surprised # player fe_happy
- Player: There's one thing you haven't asked me, my lady. You began to write it down. # fe_neutral # sable fe_surprised
Narrator: She looked at the desk. [i]"Is she the one with the"[/i] # sable fe_neutral # player fe_shy
Narrator: You held out your hand, and turned it over, so that the thumb was in the light. # player fe_reads # sable fe_reads # FadeToBG moment_palm
Player: I was hungry. Then I wasn't, any more, so I sold it. I didn't know that anyone had been asked. # fe_sad # sable fe_surprised
Narrator: We thought she'd scream. We thought she'd take the poker. # sable fe_angry # player fe_neutral
{
- phenotype == "face_ivory":
    CMD FadeToBG moment_scar_ivory
- phenotype == "face_honey":
    CMD FadeToBG moment_scar_honey
- else:
    CMD FadeToBG moment_scar_umber
}
Narrator: She bent down over your hand, and looked at it for a long time, as you'd look at very small print.
Narrator: For the second time in seven years she didn't have a question.
CMD FadeToBG moment_leaf
Narrator: She reached for her glove. Perhaps she was cold. She put in her fingers, and she stopped, and drew out a leaf. # sable fe_surprised # player fe_surprised # FadeToBG moment_leaf
Narrator: It was lit up from inside, as we are when we're paying attention.
Sable: Have you been listening all this time? # fe_angry # with player # player fe_happy
Narrator: We were going to say no.
Narrator: [i]Ting[/i], went the leaf. # sable fe_surprised
-> END

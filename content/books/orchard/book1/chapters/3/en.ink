// The Glass Orchard, chapter 3: He Only Asks

VAR player_name = "Wren"
VAR phenotype = "face_honey"
VAR outfit = "of10_thief"
VAR haircut = "hr3_braid"
VAR somePreviousOutfit = "of10_thief"
VAR somePreviousHaircut = "hr3_braid"
VAR isPremiumOutfitOn = false

VAR rowan = 0
VAR has_apple = 0
VAR said_thief = 0
VAR shawl = 0
VAR kissed_rowan = 0
VAR has_key = 0
VAR told_letters = 0    // she told Rowan that his father didn't write them
VAR met_listener = 0    // she found the old Listener on his ferry

-> ting

=== ting ===
CMD FadeToBG deaf_tree
CMD PlayMusic about_to_ring
Narrator: If you don't mind, we'll tell the next part as one tells a thing that's over. It's easier on the leaves.
Narrator: Nobody moved. We hadn't heard that voice for seven years. It had got deeper. # rowan fe_surprised # player fe_surprised # FadeToBG moment_bark
Rowan: It rang. # fe_surprised # instant_emotion
Player: It rang at [i]you[/i]. # fe_angry # rowan fe_surprised
Rowan: But I meant it! I said that nothing would happen to you, and I meant it. # fe_angry # player fe_neutral
Narrator: You're clever. We've said so before. You sat there with your back against the trunk, and you thought about it from the other end. # rowan fe_sad # player fe_reads
Player: You ring before. Not after. That's what everybody says about you. # fe_neutral
Player: So it wasn't what he'd said. It was what he was going to say next. Rowan, what was it? # fe_angry # rowan fe_surprised
Narrator: He had to go back for it. He stood there with his hand on the bark, like a man who's looking for a word in the dark. # player fe_neutral # rowan fe_reads
Rowan: I was going to say, I'll write to my father. He'll know what to do. # fe_happy # player fe_neutral
Narrator: [i]Ting.[/i] # player fe_surprised # rowan fe_surprised
Narrator: It isn't a lie if you believe it. We never ring for mistakes. We'd get no rest. That was a thing that only the old one would do, and he shouldn't have. # FadeToBG deaf_tree # aside
Rowan: Perhaps it's only out of practice. # fe_happy # player fe_sad # FadeToBG moment_bark # shrugs
Narrator: He was so pleased about it. He fetched a bucket, and washed its trunk, up to where he could reach. # FadeToBG moment_wash # rowan fe_happy # player fe_reads
Player: What's he like? Your father? # fe_neutral
Narrator: You had hold of the other rag. You'd thought you would only ask him the one thing. # rowan fe_happy # player fe_reads
Rowan: Slow. He'd talk to you with his back turned, so that you'd have time. He was frightened of geese, and he kept one, because someone had wanted to eat it. # fe_neutral # player fe_neutral
Rowan: He sang to the plums. He can't sing. I said so once, and he told me they couldn't hear the difference. # fe_happy # player fe_happy # chuckles
Narrator: We could. We never let him see it. # rowan fe_happy # player fe_happy
Rowan: When I'd done something wrong he used to say he'd done it. To anyone who came. The jug, the window. They'd ring like mad, and he'd just go on saying it. # fe_shy # player fe_neutral
Player: But then everybody knew it was you. # fe_surprised
Rowan: Yes. But they knew he'd rather it was him. # fe_shy # player fe_shy # nods
Narrator: You went on washing the same bit of bark for some time. You never had anybody who'd broken a jug for you. # player fe_reads # rowan fe_neutral # FadeToBG orchard_jug # aside
Narrator: You didn't know how much one can mind that, at twenty-four. # player fe_sad # FadeToBG moment_wash
-> letters

=== letters ===
CMD FadeToBG orchard_shed
CMD PlayMusic warm_evening
Narrator: On Saturday he wanted to tell his father the news. He brought out a tin box, and a pen, and sat down on the upturned barrow. # rowan fe_happy # aside
Narrator: He had eighty-three letters in there. He keeps them by the month. He gave you the last one, so that you'd know who he was writing to. # rowan fe_happy # player fe_reads # FadeToBG orchard_kept # aside
Narrator: [i]"Have you wrapped up the plums? Are you eating anything green? Did the roof hold? Is it still raining in on your left foot?"[/i] # rowan fe_happy # player fe_reads # FadeToBG moment_read
Player: He asks a great many questions. # fe_neutral # holds letter
Rowan: He only ever asks. He never says how he is. I think he doesn't want me to worry. # fe_shy # player fe_neutral # denies
Narrator: [i]"Is there somebody? Is she kind? Would you tell me, if there were?"[/i] # player fe_reads # rowan fe_shy
Narrator: You'd stopped reading. You were only looking. You held the sheet up against the light, and tilted it, and ran your thumb along the bottom edge. # rowan fe_neutral # FadeToBG moment_against # player fe_angry
Narrator: You write letters for a living. You've been four bishops, and a widow. You know how long it takes to get another person's "g" into your wrist. # player fe_neutral
Narrator: This one was very good. It was better than yours. The hand was an old gardener's, with earth in it. But there was no earth on the back.
Narrator: And somebody who writes with a cold chest stops for breath. Whoever had done this had only stopped to find the next question.
Rowan: What is it? # fe_neutral # player fe_sad # FadeToBG moment_pen
Narrator: We held our breath. You may laugh, but we do. All the way round the pond there wasn't a leaf that hung straight. # rowan fe_neutral # player fe_shy
Player: They're beautiful letters. # fe_shy # holds letter # nods
Narrator: It was true. Oh, you're good. # rowan fe_happy # player fe_sad
Rowan: When I was twenty he had to go in the night. They wouldn't let me see him, because of the cough. He'd told somebody to tell me. # fe_sad # player fe_neutral # FadeToBG moment_rained
Player: Who told you? And where? # fe_neutral
Rowan: Here, by the shed. "He's well. He's at the sea." It was raining. We'd gone in under the... # fe_neutral # player fe_neutral
Narrator: He stopped. He looked round at the deaf tree, with its clean trunk. # rowan fe_surprised # player fe_sad # rowan looks_away
Narrator: You could see it come towards him from a long way off, and you could see him turn aside and let it pass. # rowan fe_reads
Rowan: It was raining. # fe_sad
Narrator: You didn't help it along. You've pushed old women through windows, for their own good, but you couldn't do that. You asked if he had another pen. # player fe_sad # rowan fe_neutral
Narrator: "Dear Father," he wrote. He read out every word, and waited, in case you'd like to put it better. You'd have known how. You've made widows weep with a comma. # rowan holds letter # rowan fe_reads # player fe_neutral # FadeToBG moment_pen
Player: No. Leave it like that. # fe_shy # rowan fe_happy # denies
Narrator: So the two of you sat on the barrow and wrote to a dead man. He told him about the tree. You drew the bell in its sock, in the margin. # rowan fe_happy # player fe_sad # FadeToBG moment_margin
Narrator: At the end there was a bit of room left. Rowan put: [i]"Yes. There is. She is."[/i] # rowan fe_reads # player fe_shy # FadeToBG moment_pen
-> river

=== river ===
CMD PlayMusic glass_trees
Narrator: He blotted it on his sleeve. He wrote the address from memory. # player fe_sad # rowan fe_happy
Narrator: It was a house in a street in a town by the sea, and you'd have bet your boots that there was no such number. # FadeToBG orchard_nosuch # aside
Narrator: When he'd gone to post it, you looked at the road. You've got a rule, for houses where somebody's going to be unhappy. You leave by the nearest window. # FadeToBG orchard_gate # with player # player fe_neutral
{ has_apple:
    Narrator: You had the apple in your pocket. There was nothing to keep you. It was so cold that it burned you through your shirt. # player fe_reads # FadeToBG orchard_pocket # aside
- else:
    Narrator: The apple hung there, on its low branch. You could have had it in your sleeve before the moss noticed. You didn't look at it twice. # FadeToBG orchard_apple # aside
}
Narrator: There was one man who'd know. He'd sat on that bench for thirty years, and written it all down, and in the end he'd sold you his coat. # player fe_neutral # FadeToBG orchard_gate # with player
Narrator: He hadn't haggled. A man who sells his coat in October, in the rain, and doesn't haggle, is either drunk or he's giving it away.
Player: Why did he sell it to [i]me[/i]? # fe_surprised
Narrator: That's a good question. We'd been wondering when you would come to it. # player fe_neutral
* [FREE o3_book Look for the Listener's book]
    -> book
* [PRICE_TIER 103 ID o3_ferry Go down to Ash Ferry and find him]
    -> mid_river

=== book ===
Narrator: It wasn't hard to find, for you. A man who can't sleep hides things where he can reach them. # FadeToBG orchard_shed # with player # player fe_reads
Narrator: There was a loose board under the cot, and the book was under that. # FadeToBG orchard_board # aside
Narrator: You took it out under the plums, where the light stays longest. It's a plain thing. There's a date, and a question, and then a name. # player holds notebook # FadeToBG orchard_shed # with player
Narrator: "Did you water the milk? Jonas Hale." "Were you at home? Annie Crewe." "Do you love him? Lady Orrin." You turned the pages faster, and then more slowly. # player fe_neutral
Narrator: There were two thousand, one hundred and six. We hadn't known that. Nobody had ever added us up. # player fe_surprised
Player: They hadn't even said it. # fe_angry # holds notebook
Narrator: Near the end there was a page that he'd read so often that it fell open by itself. There was a ring on it from a cup, and then another ring, and another. # player fe_neutral # FadeToBG orchard_pages # aside
Narrator: It was a Thursday, seven years ago, in October. [i]"Who took the apple?"[/i] # player fe_surprised # aside
Narrator: After that there was only a name. He'd pressed so hard that it had gone through. [i]"Alder. Gardener."[/i] # player fe_reads # aside
Narrator: And in the margin, small, in pencil, years later: [i]"A girl with a scar on her thumb. If she comes back, give her the coat. She'll be cold."[/i] # player fe_sad # PanToBG orchard_pencil # aside
CMD ShowItem listeners_book
Narrator: You read that one a few times. You'd thought you'd beaten him down to four shillings. # FadeToBG orchard_shed # with player # player holds notebook # player fe_shy
-> thumb

=== mid_river ===
CMD PlayMusic deaf_tree
-> ferry

=== ferry ===
~ met_listener = 1
Narrator: You went over the hill in the dusk. You had one of our leaves in your collar, from the broom. You never shook it out. So we can tell you about this. # player fe_neutral # with player
CMD FadeToBG ferry_listener
Narrator: We'd never seen water that was going somewhere. It's very untidy.
Narrator: He was sitting at the rail, in his shirt. He'd been on that ferry since he sold you the coat. # FadeToBG moment_listener
Narrator: He went over, and he came back. In the middle of a river, he said, nobody asks you anything.
Narrator: "Are you cold?" you said. "Not any more," said the old Listener. He was blue.
Player: I want to know about the gardener. Rowan's father. # fe_angry # listener fe_neutral
Narrator: "Alder," he said. He had to try it twice. "There was an apple gone. The court came. They sat on my bench, all nine of them, and asked him who'd had it." # player fe_neutral # listener fe_sad
Listener: And Alder's going to say, I took it. He's going to say it quite calmly, with his hat in his hand. And the trees ring. So it wasn't him. # fe_sad # player fe_neutral
Player: Then they let him go. # fe_neutral # listener fe_sad
Listener: He'd been going to lie, girl. Before the Crown. I had my pen in my hand. I only had to write down the name. # fe_angry # player fe_surprised
Listener: I've written two thousand, one hundred and six of them. I was always very neat. # fe_shy # player fe_angry
Narrator: The paddle went round. He watched the water come up on it, and fall off again. It was quite some time before he went on. # FadeToBG moment_names
Listener: He could have said he didn't know. He did know. He'd seen her go over the wall. She was seventeen, he told me. She had no shoes on. # fe_neutral # player fe_surprised # FadeToBG moment_listener
Narrator: You pulled the coat together at the neck. You'd begun to shiver, and it isn't a thin coat. # player fe_shy
Listener: I looked out for her. Seven years. I thought, whoever comes and reaches for my purse with a scar on that thumb, she can have the coat. # fe_shy # player fe_surprised
Player: I paid you four shillings. # fe_sad # listener fe_happy
Listener: You did. You'd just taken them out of my pocket. # fe_happy # player fe_shy # nods
-> back_home

=== back_home ===
CMD PlayMusic glass_trees
-> thumb

=== thumb ===
CMD FadeToBG moment_pond
Narrator: It was dark when you came to the pond. You knelt down, and held your hand under water, as if it would come off.
Narrator: It's a small scar. It's from the top of our wall. We remember the wall, and the rain, and a boy with a hole in his hat.
Narrator: You'd told him fourteen lies in an hour, and he'd laughed at each of them.
Narrator: And when he went to fetch you some bread, you'd put your hand up, and picked an apple.
Player: I'd forgotten. I steal things all the time. I'd [i]forgotten[/i] it. # fe_sad # denies
Narrator: We could have told you. We've known since you were on the hill. But nobody asked us, and we're not used to starting a conversation.
Narrator: There. That's the second thing we've left out. You may have begun to count.
-> lamp

=== lamp ===
CMD PlayMusic deaf_tree
Narrator: There was a light in the shed. Rowan had waited up. He'd kept you some soup, with a plate on it, and a stone on the plate, because of the hedgehog. # FadeToBG orchard_supper # aside # rowan fe_happy # player fe_sad
{ kissed_rowan:
    Narrator: He'd washed his hair. He'd put on a shirt that had been ironed with something that wasn't an iron. # rowan fe_shy # FadeToBG orchard_shed_night # with rowan player
}
Rowan: I posted it. I paid extra. It'll be there by Wednesday. # fe_happy # FadeToBG orchard_shed_night # with player # player fe_reads
Rowan: You've been crying. # fe_surprised
Narrator: You were going to say it was the onions. The small pear tree drew itself up. You closed your mouth. # rowan fe_sad # player fe_shy
Player: Can we go and sit under the other one? # fe_neutral
CMD FadeToBG moment_lamp
Narrator: So he took the lamp, and you took the soup. You sat down, side by side, under the only tree in the world where you could have told him anything.
Narrator: He'd put his cap on you, because of the dew. Your hand lay in the grass next to his, quite by accident. It's lucky that nobody had to say so out loud. # FadeToBG moment_grass
Narrator: The soup had a skin on it by now. A moth was going round the lamp, and each time it hit the glass it made a very small sound.
Narrator: Neither of you looked up at the leaves.
CMD FadeToBG moment_lamp
Narrator: You could have said: he's well, he's at the sea. He'd have believed it for another seven years. # player fe_sad
Narrator: We've thought about it since. It would've been so easy, and so warm.
CMD TimerStart 12 2
Rowan: You needn't tell me. I'd just like to be here while you don't. # fe_shy # player fe_surprised # denies
* [FREE o3_tell "Your father didn't write those letters."]
    ~ told_letters = 1
    Player: Rowan. Your father didn't write those letters. # fe_sad # rowan fe_surprised
    CMD FadeToBG moment_lead
    Narrator: The tree was silent. But it's silent for everything. So he got up, and took your hand, and led you out from under it, into the middle of the grass.
    CMD FadeToBG moment_here
    Rowan: Say it here. # fe_angry # with player # player fe_sad
    Player: Your father didn't write those letters. # fe_sad
    Narrator: We'd have given a whole summer to be able to ring. # rowan fe_sad # player fe_sad
    Narrator: He stood there for a long time. Then he went and took the plate off the soup, and gave it to the hedgehog. # FadeToBG moment_hedgehog # player fe_reads # rowan fe_reads
    Rowan: I used to read them out to him. To the old one here. He never made a sound. I thought he liked them. # fe_sad # player fe_sad
* [FREE o3_keep Eat the soup. Say nothing]
    Narrator: You ate the soup. It was lukewarm, and had too much pepper in it, and you ate it down to the bottom. There's no lie in a spoon. # player fe_reads # rowan fe_happy # player holds spoon
    Player: It's the best soup I've ever had. # fe_shy # holds spoon # rowan fe_happy
    Narrator: And it was. Not a leaf moved, in the whole garden. # rowan fe_happy
    Narrator: He put his jacket round you, over the coat. He was so happy that day. We've got it by heart, that evening, with the lamp. We knew we'd be wanting it. # rowan fe_happy # player fe_sad
- Narrator: Later on, when he was asleep, you lay on your back and looked up through us. # FadeToBG moment_stars
Narrator: There were a great many stars. They always look as if they were about to say something.
Player: I had it in my pocket for three days. I took it to a fair. I told them it was a lamp. # fe_neutral
Narrator: You said that to us. It was the first time anybody had talked to us without wanting to know something.
Player: I got eleven pence for it. # fe_sad # instant_emotion
-> END

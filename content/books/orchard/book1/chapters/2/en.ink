// The Glass Orchard, chapter 2: The Deaf Tree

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
VAR has_key = 0         // he gave her the key to the door in the wall
VAR leaf = 0         // the leaf that she kept: 1 the boy's with the whistle, 2 the schoolmistress's

-> after

=== after ===
CMD FadeToBG moment_who
CMD PlayMusic glass_trees
Narrator: We should explain. There were three people in the garden, and one of them was going to tell the biggest lie we've ever heard. # player fe_surprised # rowan fe_shy # sable fe_angry
Narrator: It wasn't Lady Sable. It wasn't you, although we understand the question. # player fe_angry
Sable: Who was it? # fe_angry # player fe_angry # rowan fe_shy
Narrator: That's for the Listener to say. Everyone looks at you. You're standing in another man's coat, with your mouth full of truth. # player fe_shy # sable fe_angry # rowan fe_sad
Player: The trees rang for somebody who wanted to speak, and didn't. # fe_neutral # rowan fe_sad
Sable: Isn't that what trees do? [b]Who?[/b] # fe_angry # player fe_neutral # FadeToBG moment_folded
* [FREE o2_shield "I won't say it in front of him."]
    ~ rowan += 1
    Player: I know who. I won't say it in front of him. # fe_angry # rowan fe_surprised
    Sable: "Him"? And what would you like me to do with "him"? # fe_happy # player fe_surprised # rowan fe_surprised
    Narrator: You bite your tongue. It's new to you, a slip that's true. # player fe_shy
* [FREE o2_ask "What would you do to him?"]
    Player: What would you do to whoever it was? # fe_neutral # rowan fe_surprised
    Sable: Do you answer me with a question? In this garden? # fe_surprised
    Player: I learnt it this morning. From the best. # fe_happy # rowan fe_happy
    Narrator: One of the plum trees giggles. It's young. # player fe_happy # rowan fe_happy
- Sable: Shall we say next Thursday? And you'll have a name for me by then, won't you? # fe_happy # rowan fe_sad # player fe_angry
Narrator: She takes the leaf out of her hair, looks at it, and puts it in her glove. Then the carriage is gone. # rowan fe_sad # player fe_angry # FadeToBG moment_taken
-> broom

=== broom ===
Narrator: There's glass up to your ankles. He fetches two brooms. It's the sort of thing one does. # FadeToBG moment_brooms
Narrator: You sweep from the wall, and he sweeps from the pond. Nobody talks. We'd help, if we could. It's our hair, after all.
Player: What does she do with the name? # fe_neutral # holds broom # FadeToBG moment_rest
Rowan: It gets written down. Then they come and fetch you. It isn't for what you did. It's for what you were going to say. # fe_sad # holds broom # player fe_surprised
Player: They lock people up for something they [i]didn't[/i] say? # fe_angry # holds broom # with player rowan
Rowan: It's the law. To lie before the trees is to lie before the Crown. And we've rung by then, so it's as good as said. # fe_neutral # holds broom # player fe_angry
Narrator: People do look at us, when he says that. You do it as well. You lean on your broom, and look all the way up. # player fe_surprised # rowan fe_sad # FadeToBG moment_upwards # player looks_up
Narrator: We only ring. We'd like that to be understood. What they do with it afterwards is done indoors. # rowan fe_reads
Player: How many? # fe_neutral # holds broom # FadeToBG moment_rest
Rowan: There's a book. It was the old one's job to keep it. He used to read in it at night. Then he stopped sleeping, and then he sold his coat. # fe_sad # holds broom # player fe_surprised
Narrator: You put your hands into the pockets. They're deep. In the left one there's a hole, and right down in the lining you can feel something small, like a bean. # player holds nothing # rowan fe_neutral # player fe_reads # FadeToBG orchard_company # aside
{ shawl:
    Narrator: On the gatepost somebody has left half a loaf, in a clean cloth. It's still warm. He cuts it, and gives you the end with more crust. # player fe_shy # rowan fe_happy # FadeToBG orchard_loaf # aside
- else:
    Narrator: Someone has hung a green shawl over the gate. It's been folded very small. Rowan takes it in, out of the dew, and doesn't say whose it is. # player fe_neutral # FadeToBG orchard_shawl # aside
}
Narrator: He tips the first barrow out behind the shed. There's a whole hill back there, green and brown and blue. It's everything we've ever dropped. # player fe_surprised # FadeToBG orchard_tipped # aside
Rowan: I can't throw it away. It's mostly people's birthdays. # fe_shy # player fe_happy # FadeToBG orchard_shed # with player # denies
CMD FadeToBG orchard_barrows
CMD PlayMusic warm_evening
Narrator: By evening there are four barrows of leaves. The moon gets into them.
CMD FadeToBG moment_splinter
Narrator: He has a splinter in his thumb, and you have it out before he's noticed you were holding his hand. # player fe_reads
CMD FadeToBG moment_splinter
Player: I've got quick fingers. # fe_happy # rowan fe_surprised
Rowan: I know. I've been counting the spoons. # fe_neutral # player fe_happy # shrugs
Narrator: And then there's nothing left to sweep. # player fe_shy # rowan fe_reads
-> birthdays

=== birthdays ===
Narrator: You've got two of those old leaves in your hand. You picked them off the hill behind the shed. You hold them up to the moon. # player fe_shy # FadeToBG two_leaves
Rowan: I know most of them. I was there with the broom. # fe_happy # player fe_neutral
* [FREE o2_green "Whose is the green one?"]
    ~ leaf = 1
    Rowan: The smith's boy. He was six. They gave him a whistle, and he'd wanted a dog. # fe_happy # player fe_happy
* [FREE o2_blue "Whose is the blue one?"]
    ~ leaf = 2
    Rowan: The schoolmistress. They'd knitted her a hat. All thirty of them, from both ends. # fe_happy # player fe_happy
- Narrator: He closes your hand over it. So you keep it. You've never been given anything that small before. It's usually been candlesticks, and nobody had been giving. # rowan fe_reads # player fe_shy # FadeToBG moment_keep
-> cot

=== cot ===
Narrator: You get the Listener's bed. It's behind the shed, with a wall of planks between you and Rowan. There's a knot-hole in it. He's hung his hat over that. # FadeToBG orchard_cot
Player: Sleep well. # fe_shy # FadeToBG moment_planks
Narrator: Nothing rings. You needn't look so startled. It's a wish. You can wish for anything you like, here. # player fe_surprised
Rowan: I shan't. # fe_shy # denies
Narrator: You lie there in your boots. You've tied the sheets together, out of habit, and the knot's a good one. # player fe_happy # FadeToBG orchard_knot # aside
Narrator: There's the window. There's the road, with the moon on it. # player fe_neutral # PanToBG orchard_window # aside
Player: Rowan? What would you do, if you woke up and somebody had gone off with the apple? # fe_neutral # rowan fe_surprised # FadeToBG moment_planks
Rowan: I'd look if she'd taken the bread, too. I've put it by the door. It's a long way to anywhere. # fe_shy # player fe_surprised
Narrator: You lie and look at the ceiling. You've been chased with dogs. You've been shot at, with salt, by a dean. None of that ever kept you in a bed. # player fe_shy # FadeToBG moment_ceiling
Narrator: Towards four you untie the sheets, and put one of them back on. # FadeToBG orchard_untied # aside
-> pedlar

=== pedlar ===
CMD FadeToBG moment_badger
CMD PlayMusic glass_trees
Narrator: On Friday there's a pedlar at the gate. He has brushes. He hasn't been told about us.
Narrator: "Finest badger," he says. [i]Ting.[/i] "Well. Badger." [i]Ting, ting.[/i] "It's been near one," says the pedlar, and he's begun to sweat. # player fe_happy # rowan fe_surprised
Narrator: Rowan buys a brush. He's sorry for everyone who comes in here. And then the man looks past him, at you, and tips up his hat. # rowan fe_sad # player fe_surprised # FadeToBG moment_widow
Narrator: "Don't I know you?" he says. "Weren't you the widow, over in Dunmere? With the little black veil? You had nine pounds off my brother." # player fe_surprised # rowan fe_surprised
Narrator: It goes very still. Rowan's holding the brush. You can say no, and we'll ring. You can say yes, and there's the constable, two miles down the road. # with rowan player # player fe_reads # rowan fe_sad
Player: Sir, I've never in my life been to a wedding of my own. How could I be a widow? # fe_sad # rowan fe_surprised # denies
Narrator: Not a leaf. The pedlar begs your pardon. He gives you a comb, for the distress. # rowan fe_neutral # aside # FadeToBG moment_comb
Narrator: You wait until he's round the bend, and then you have to sit down on the barrow. # player fe_shy # rowan fe_surprised # FadeToBG moment_barrow
{ said_thief:
    Rowan: You did tell me you steal things. I'd been thinking of spoons. # fe_neutral # player fe_shy # with player
- else:
    Rowan: Nine pounds? # fe_surprised # player fe_shy
}
Player: He wanted to invest it in my late husband. I did warn him. I said there was nothing in it. # fe_happy # rowan fe_surprised
Narrator: He ought to be shocked. He's turning the brush over in his hands, and his shoulders have started to shake. # rowan fe_reads # player fe_shy # rowan chuckles
Rowan: You've never told a lie in here. Not one. I've listened to you for two days. I've never heard anybody work so hard. # fe_happy # player fe_surprised
Narrator: No one's ever praised you for that before. You look for somewhere to put it. # player fe_shy # rowan fe_happy
Narrator: He takes the brush into the shed. You're alone with us. You go up to the small pear tree, the strict one, and look round first. # without rowan # player fe_neutral # FadeToBG moment_strict
Player: I only came for the apple. # fe_angry
Narrator: She's silent. It's true, you did. # player fe_happy
{ has_apple:
    Player: And I've got it. So now I'll be off. # fe_happy
- else:
    Player: As soon as I've got it, I'll be off. # fe_happy
}
Narrator: [i]Ting.[/i] # player fe_surprised
Player: Oh, be quiet. # fe_angry # instant_emotion
Narrator: You try it again, a little differently. You try it with Thursday. # player fe_neutral
Narrator: You try it with "probably". In the end you give her a kick, not a hard one, and hurt your toe. # player fe_angry # FadeToBG moment_toe
Narrator: On the other side of the shed he's standing in front of the old ones, with the brush in his hand. # FadeToBG moment_whisper # rowan fe_neutral
Narrator: He's whispering. You can't hear it from where you are. We can.
Narrator: "It's all the same to me if she goes," says Rowan. It's lucky that the old ones are so deep. From a distance it might have been a cow. # rowan fe_shy
Narrator: When he comes round the corner you're both red, and both very interested in the ladder. # player fe_reads # rowan fe_reads # FadeToBG moment_ladder
Player: Rowan. # fe_neutral
Rowan: Don't. # fe_shy # denies
Player: What were you going to say? # fe_neutral # rowan fe_reads
Rowan: She was going to ask if I knew you. I was going to say no. # fe_shy # player fe_neutral
Player: But you [i]don't[/i] know me. # fe_surprised
Narrator: He looks up at us. He waits. We'd love to help him. # rowan fe_shy # player fe_neutral # FadeToBG moment_waits # rowan looks_up
Rowan: When it's dark, I'll show you something. Bring the ladder. And if you steal the ladder, I'll understand. # fe_happy # player fe_shy # FadeToBG moment_ladder
CMD PlayMusic deaf_tree
CMD FadeToBG deaf_tree
Narrator: Behind the shed, where the wall turns, stands a tree that we don't talk about.
Narrator: It's as big as a house, and clear as water, and it hasn't made a sound for seven years.
Rowan: The deaf one. You can say anything you like under it. # fe_neutral # with player # player fe_surprised
Player: Anything? I'm a duchess. I hate money. I've got a very small appetite. # fe_happy # rowan fe_happy
Narrator: Not a leaf moves. You sit down as though someone had taken off your shoes. # player fe_happy # FadeToBG moment_lies # rowan fe_shy
Player: Now you. Tell me a lie. # fe_happy # rowan fe_surprised
Rowan: I can't. I've never had the chance to learn. # fe_shy # player fe_happy # denies
Player: Say something about me. Anything that isn't so. # fe_happy
Narrator: He thinks about it. He looks at you while he's thinking. He goes on doing it for a good deal longer than one needs. # rowan fe_shy # player fe_shy
Rowan: You've got a very ordinary sort of face. # fe_neutral # player fe_surprised # FadeToBG moment_ordinary
Player: Oh. That was quite good. # fe_happy # rowan fe_shy
Rowan: I slept well last night. I didn't think about whether you were warm enough. # fe_shy # player fe_surprised
Player: I wasn't going to climb out of the window. I hadn't tied the sheets together. # fe_reads # rowan fe_happy # denies
Rowan: I don't mind at all if you go. # fe_sad # player fe_shy
Player: I never look at the places where you've mended your shirt. # fe_reads # FadeToBG moment_shirt # rowan fe_shy
Narrator: Neither of you laughs at that one. It's very odd to stand by and listen. Not one true word is said, and we've never heard two people be so honest. # player fe_shy # rowan fe_neutral
Player: Why doesn't it ring? # fe_surprised # FadeToBG moment_wont_hurt
Rowan: The old Listener said somebody told it one thing, once, that was so kind and so untrue that it never got over it. # fe_neutral # player fe_neutral
Player: What was it? # fe_surprised
Rowan: "It won't hurt." # fe_sad # player fe_sad
Narrator: That isn't quite how it was. But it's close, and he tells it well, and we're fond of him. # player fe_sad # rowan fe_reads
Rowan: I come here to say I'm fine. # fe_shy # player fe_sad # looks_away
{ has_apple:
    Narrator: In your pocket the apple has turned cold. It's listening to something you can't hear. # player fe_sad
}
Player: You were going to tell me something. # fe_sad
CMD PlayMusic two_chairs
Rowan: Seven years ago I planted a graft here. I was twenty. A girl had climbed the wall for apples, and had fallen on me. # fe_shy # player fe_neutral # FadeToBG moment_fourteen
Rowan: She told me fourteen lies in one hour. They rang so beautifully that I couldn't stop asking her things. # fe_happy # player fe_happy
Player: What did she tell you? # fe_happy
Rowan: That she was a countess, and the shoes were being mended. That she'd eaten. That she had six brothers, all of them large. # fe_happy # player fe_happy
Rowan: That she wasn't cold. That one was so loud that I gave her my socks. # fe_shy # player fe_shy
Rowan: At the end she said, "I'll come back." And this one didn't ring. So I believed it. # fe_sad # player fe_neutral
Narrator: You had a pair of grey socks once, with a red heel. You wore them till there was only the heel. # player fe_surprised # rowan fe_shy # FadeToBG orchard_socks # aside
Narrator: You've climbed a great many walls. You look at your hands, and then at the wall, and at the old scar on your thumb. # player fe_reads # FadeToBG moment_socks
* [FREE o2_remember "It was raining. You had a hat with a hole in it."]
    ~ rowan += 1
    Player: It was raining. You had a hat with a hole in it. You held it over [i]me[/i]. # fe_surprised # rowan fe_happy # FadeToBG moment_fallen
    Rowan: The hole was on your side. I've been meaning to apologise. # fe_happy # player fe_shy
* [FREE o2_forgot "I don't remember. I'd like to."]
    Player: I don't remember. There were a lot of walls. I'd like to. # fe_shy # rowan fe_neutral # denies
    Rowan: That's all right. I've done it for two. # fe_happy # player fe_shy # FadeToBG moment_fallen
* [PRICE_TIER 1 ID o2_kiss Say nothing true or false. Kiss him.]
    ~ kissed_rowan = 1
    ~ has_key = 1
    ~ rowan += 2
    Narrator: He takes off his cap, and pulls it down over your ears. It hasn't got a hole in it. He's had seven years. # FadeToBG moment_kiss
    CMD FadeToBG moment_kiss
    Narrator: There are things one can't lie with. Your mouth isn't one of them, as a rule. Today it makes an exception.
    Narrator: He holds quite still, like a man with a bird on his hand. Then he doesn't hold still at all.
    Narrator: All over the orchard it begins to hum, very low. That isn't ringing. We didn't know we could do that.
    CMD FadeToBG deaf_tree
    Rowan: They've never done that. # fe_surprised # with player # player fe_surprised
    Player: Neither have I. # fe_shy # denies
    Narrator: He feels in his pocket, past the sock. He puts something into your hand, and closes your fingers over it, one at a time. # rowan fe_reads # player fe_surprised # FadeToBG moment_last
    CMD ShowItem brass_key
    Rowan: There's a door in the wall, behind the quinces. I had it made seven years ago. So that you needn't climb, if you came. # fe_shy # player fe_surprised
    Narrator: You've opened hundreds of doors. It's the first time anyone has given you the key. You don't know how to hold it. # player fe_reads # player holds key # rowan fe_shy
- CMD PlayMusic about_to_ring
Narrator: A leaf comes loose and falls. He catches it without looking. One learns to, here. # rowan fe_neutral # player fe_neutral # FadeToBG moment_stay
Player: What would they have done to you? On Thursday? If I'd said your name? # fe_sad
Rowan: I don't know. I've never asked what happens. You don't, when you live next to it. # fe_reads # player fe_sad # shrugs
Player: I could go and live under a hedge. I've done it. You get used to the beetles. # fe_happy # rowan fe_surprised
Rowan: I've got a very good hedge. # fe_shy # player fe_surprised
Narrator: You look at him. He's gone red up to the hair, and that was red already. He'd meant it as an offer, and it had sounded better in his head. # rowan fe_shy # player fe_happy
Narrator: You've got a buyer in Ash Ferry. You've got a week. You've always been able to say, to the minute, when it's time to leave a place. # player fe_neutral # FadeToBG moment_minute
Narrator: That minute was yesterday, a little after tea. # player fe_shy
Rowan: When she finds out that I let a thief in, she'll have the trees cut. She's wanted to for years. # fe_sad # player fe_angry
Player: Then I'll be gone by Thursday. # fe_angry # rowan fe_surprised
Rowan: No. Stay. Nothing's going to happen to you here. # fe_shy # player fe_surprised # denies
Narrator: It's Friday, and the moon's come up over the wall. There's a smell of wet moss and tea. You lean back, and for once you don't look where the wall is lowest. # player fe_happy # rowan fe_happy # FadeToBG moment_stay
Narrator: He means it. He means it with his whole face. # rowan fe_happy
Narrator: And above your heads, after seven years, quite softly, the deaf tree says: # player fe_happy # FadeToBG orchard_rings # aside
Narrator: [i]Ting.[/i] # player fe_surprised # rowan fe_surprised # FadeToBG moment_stay
-> END

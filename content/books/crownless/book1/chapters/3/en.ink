// The Crownless Court, chapter 3: When Everybody Has Eaten

VAR player_name = "Bess"
VAR phenotype = "face_ivory"
VAR outfit = "of12_needle"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of12_needle"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR sable = 0
VAR knows_hem = 0
VAR flattered = 0
VAR kept_bun = 0
VAR wick = 0
VAR curtain = 0
VAR kept_book = 0
VAR pinned = 0
VAR noon_outfit = "of12_needle"
VAR plan = "sew"        // what she did in the night: sew, bluff or bakery
VAR asked = "cook"      // whom she asked first
VAR reign = "bakery"    // who has the crown in the end: bess, sable or bakery
VAR heart = "none"      // with whom she leaves: rowan, sable or none

-> three_in_the_morning

=== three_in_the_morning ===
CMD FadeToBG moment_midnight
CMD PlayMusic lantern_mystery
Narrator: It's three in the morning. In nine hours two hundred people will watch you put on a crown that's in another man's house. You've got a thimble. # player fe_sad # rowan fe_sad
Rowan: We could go as well. She said the sea's nice. # fe_sad # player fe_sad
Player: And who'd be queen? # fe_sad
Narrator: You both think of the Duke of Marl. # rowan fe_sad # player fe_sad
Sable: He'll let you open the box. He'll let them gasp. And then he'll clap his hands, and a footman brings in the real one, on a cushion. # fe_neutral # player fe_surprised # rowan fe_surprised # FadeToBG moment_plan
Narrator: She's sitting on your coal box, with her feet in a copper bowl. # player fe_surprised # rowan fe_surprised # sable fe_neutral
Sable: It's what I'd have done. But I'd have had better breeches. # fe_happy # player fe_happy # rowan fe_neutral
Narrator: You smooth out the receipt on the ironing board. "Eight points, the fifth dented." You've read that somewhere. No. You haven't read it. # player fe_neutral
{ kept_bun:
    Narrator: You put your hand in your pocket. Chalk, thread. A bun. You put it on the receipt, and count. # player fe_surprised # rowan fe_surprised # FadeToBG sewing_bun
- else:
    Narrator: You've had it on your tongue. It was warm. You'd eaten it point by point. # player fe_surprised # rowan fe_surprised
}
Player: The [i]buns.[/i] He gave it to the baker's wife. # fe_surprised # sable fe_surprised # rowan fe_surprised # instant_emotion # FadeToBG moment_plan
Rowan: Why? # fe_surprised
Player: Why does one give somebody a crown? He wanted to see her in it. # fe_happy # rowan fe_happy # sable fe_neutral
Sable: And she took one look at it, and thought: eight portions. # fe_surprised # player fe_happy
Narrator: There's an odd noise. It takes you a moment. You've never heard Lady Sable laugh. # sable fe_happy # player fe_surprised # rowan fe_surprised
Sable: So. What does a seamstress do, at three in the morning, with a secret? # fe_happy # player fe_neutral # rowan fe_neutral
* [FREE k3_sew Sew a crown]
    ~ plan = "sew"
    -> sewing
* [FREE k3_bluff Learn to wear nothing]
    ~ plan = "bluff"
    -> posture
* [PRICE_TIER 3 ID k3_bakery Go to the bakery with Rowan]
    ~ plan = "bakery"
    -> bakery

=== sewing ===
CMD PlayMusic warm_evening
Player: I'm not taking away a baker's tin at three in the morning. She'll be needing it. I'll make one. I've made a bishop look thin. # fe_happy
Narrator: You take buckram for the band. You take the gold lining of nine gowns that are waiting to be somebody. # player fe_neutral # rowan fe_neutral # FadeToBG sewing_room # with player rowan
Narrator: Rowan threads the needles. # rowan fe_neutral
Narrator: Lady Sable cuts up the Countess of Wick. She means the cloak. By six there are eight points, and by seven they're standing up. # player fe_happy # rowan fe_happy
Rowan: It's beautiful. It's a bit soft. # fe_shy # player fe_happy # with player sable # FadeToBG moment_sewn
Player: So am I. # fe_shy # sable fe_happy # rowan fe_happy
Narrator: You dent the fifth one, with your thumb. It has to be right. # player fe_happy
-> dressing

=== posture ===
CMD PlayMusic warm_evening
Player: Let the baker keep her tin. Ten queens did it with nothing. Show me how. # fe_happy
Sable: Chin. No, that's a chin for stairs. A chin for [i]people.[/i] # fe_neutral # player fe_neutral # FadeToBG sewing_room # with player
Narrator: She puts the black book on your head. You walk up and down between the gowns. It falls off six times. Rowan catches it five times, and once it's the horse. # player fe_surprised # rowan fe_surprised # sable fe_neutral # aside
Sable: It's not about holding your head up. It's about there being something on it that would be a pity. # fe_neutral
Narrator: At six it stays. You turn, you sit, you pick up a pin. When you look round, Rowan has taken off his cap. # rowan fe_surprised # sable fe_happy # player fe_neutral # with rowan
Rowan: Sorry. It just happened. # fe_shy # player fe_shy # sable fe_happy
-> dressing

=== bakery ===
CMD FadeToBG court_bakery
CMD PlayMusic cafe_oven
Narrator: At four in the morning there's only one window in the town that's lit. It smells so good that the night watch is standing in front of it, with his eyes shut.
Narrator: The baker's wife is called Hetty. She has arms like a bishop's legs, and she isn't surprised. # with rowan player hetty # hetty fe_neutral
Narrator: People are always at her door at four, she says, and it's always about something warm.
Player: It's about a tin. With eight points. # fe_shy # rowan fe_happy
Narrator: "That old thing?" says Hetty. She wipes her hands. She opens the oven, and puts in a pair of tongs. # player fe_surprised # rowan fe_surprised # hetty fe_happy # aside
CMD FadeToBG moment_cake
Narrator: It's black outside, and inside it's gold. There's a cake in it. The cake has risen right out over the points, like a head that's been having ideas.
Narrator: "He went down on his knees with it," says Hetty. "I said, Your Grace, I'm a married woman, but it's a lovely size for a sponge." # FadeToBG court_bakery # with player rowan hetty # hetty fe_happy
Narrator: You eat it out of the crown, with your fingers, you and Rowan. It's hot, and he burns his tongue. There's vanilla on your chin. # FadeToBG moment_cake
Narrator: He'd like to say something about the chin. He gets as far as "{player_name}".
CMD FadeToBG moment_cake
Player: Does the Duke ever ask for it back? # fe_neutral
Narrator: "He sent word last night," says Hetty. "A man's coming at eleven. 'Her Grace's crown,' he said. I've got one in the oven for him now." # player fe_surprised # rowan fe_surprised # hetty fe_neutral # FadeToBG court_bakery # with player rowan hetty
Narrator: She looks from one of you to the other. "Is it for a birthday?" # player fe_happy # rowan fe_happy # hetty fe_happy
Player: Hetty, would you like to come up to the palace at noon? # fe_happy # rowan fe_happy
Narrator: "I've got two hundred buns to do," says Hetty. # hetty fe_surprised
Player: Bring them. # fe_happy
-> dressing

=== dressing ===
CMD FadeToBG sewing_room_day
CMD PlayMusic nine_gowns
Narrator: At eleven you stand in front of the mirror. There's nobody else in it. # with player # player fe_surprised
CMD OpenCloset court of12_needle noon_outfit
{ noon_outfit == "of12_needle":
    Sable: You're going to be crowned with a pincushion on. # fe_surprised # with player # player fe_surprised
    Player: I might need it. # fe_happy
- else:
    Sable: Who made that? # fe_surprised # with player # player fe_shy
    Player: I did. I made all of them. # fe_shy # sable fe_surprised
}
{ pinned:
    Narrator: She looks at your hem. It's as straight as a signature. She doesn't say anything. She's very pleased with herself. # sable fe_happy # player fe_shy
}
Rowan: The curtain's down. They've folded it all wrong. # fe_sad # player fe_surprised
-> noon

=== noon ===
CMD FadeToBG throne_box
CMD PlayMusic crownless_court
Narrator: Without the curtain the throne's only a chair with a wall behind it.
Narrator: Two hundred people have come early. At the back, by the doors, stand those who carry things.
Narrator: The Lord Chamberlain puts the blue box on a table. He does it as he's always done it, with both arms, and bent knees.
Narrator: "Before we begin," says the Duke of Marl, "I should like the people to [i]see.[/i]" And he throws open the lid. # duke fe_happy # FadeToBG moment_hollow
Narrator: They see. They see velvet, and a hole. # player fe_surprised # rowan fe_surprised # duke fe_happy
{ curtain:
    Narrator: "You said yourself that you'd got nothing to hide," says the Duke. # player fe_sad # rowan fe_sad # duke fe_happy
- else:
    Narrator: "And she wanted so much to keep the curtain," says the Duke, to the gallery. "She lost by a horse." # player fe_sad # rowan fe_sad # duke fe_happy
}
{ plan:
- "sew":
    Narrator: So you take your crown out of your workbag. There's an "ah". It's gold, it has eight points. # player fe_happy # rowan fe_happy # FadeToBG moment_shown
    Narrator: The Duke picks it up by one of them. It bends. "Lining," says the Duke. # player fe_surprised # rowan fe_surprised # duke fe_happy # FadeToBG moment_bends
    Narrator: You hear them begin to laugh. It starts at the front, by rank. # player fe_sad # rowan fe_sad # FadeToBG moment_hollow
- "bluff":
    Narrator: You step up to the box. You put in both your hands, and lift, and put on what's there. # player fe_neutral # rowan fe_neutral # FadeToBG throne_box # with player rowan
    Narrator: You turn round. It's so quiet that one hears the fern. The whole third row has gone down on its knees. # rowan fe_surprised # player fe_happy
    Narrator: "There's nothing [i]there,[/i]" says the Duke. Somebody laughs. Then they all do, very fast, the third row loudest. # player fe_sad # rowan fe_sad # duke fe_angry # FadeToBG moment_hollow
- else:
    Narrator: There's a gasp, and then a laugh. It starts at the front, by rank. You look at the doors. She said noon. She said it depends on the dough. # player fe_sad # rowan fe_sad
}
Narrator: "A kingdom," says the Duke of Marl, "is not a sewing room." And he claps his hands. # player fe_angry # rowan fe_angry # duke fe_angry
-> cushion

=== cushion ===
CMD PlayMusic pumpkin_waltz
Narrator: A footman comes down the red carpet with a cushion. There's a cloth on the cushion, and under the cloth there's something round, with points. # alone # FadeToBG moment_cushion
Narrator: The Duke kneels. He would like it to be put on him by the Bishop. # with duke # duke fe_happy # FadeToBG moment_cloth
Narrator: The Bishop takes off the cloth. He looks at it. He puts it on him.
Narrator: It's a sponge. # FadeToBG moment_sponge
Narrator: It has eight points, and the fifth is dented. It's filled with raspberry. It sinks down slowly over the Duke of Marl, as far as the ears.
Narrator: "You said the crown," calls somebody from the doors. "I thought you meant the cake! Or did you want the [i]tin?[/i]" # FadeToBG moment_tray
{ plan == "bakery":
    Narrator: It's Hetty, with a tray on her head, and behind her come six boys with baskets. She winks at you. It's hanging on her arm, like a handbag. # rowan fe_surprised # player fe_happy
- else:
    Narrator: It's Hetty, the baker's wife. She has arms like a bishop's legs, and flour up to the elbow. # player fe_surprised # rowan fe_surprised
    Narrator: There's something black hanging on her arm, like a handbag. Where the soot's come off, it's gold.
}
{ flattered:
    Narrator: The Duke jumps up. There's a noise like a sail. It's a seam that had been hoping for the best. # FadeToBG moment_sponge
    Narrator: He sits down again, at once, on his own cushion, and doesn't get up for the rest of the reign. # duke fe_shy
- else:
    Narrator: The Duke jumps up. His breeches hold. You sewed them to forty-eight. There's raspberry running down his neck, and he has nothing to hold on to but a good fit. # FadeToBG moment_sponge
}
Narrator: "It's [i]mine,[/i]" says the Duke, through the sponge. "It's been bought and paid for! There's a receipt!" # duke fe_angry
Sable: There is. # fe_happy # holds letter # with player # player fe_surprised # FadeToBG throne_box
Narrator: She's holding it up, between two fingers. She must have had it out of your pocket. # sable fe_happy # player fe_surprised # without duke # with rowan # rowan fe_happy
Sable: Has anybody ever read it to the end? Sleeve? It's under the fold. # fe_happy # holds letter # player fe_neutral
Narrator: You unfold it. It's Maud the Short's own writing, small and very straight. # player fe_surprised # FadeToBG moment_receipt
Narrator: [i]"Lent, not sold. To be given back when everybody has eaten."[/i] # player fe_shy # FadeToBG throne_fold
-> eaten

=== eaten ===
CMD PlayMusic warm_evening
Narrator: Nobody's laughing now. A hundred and forty years go by, in a very high room. # FadeToBG throne_box
Narrator: "But they have," says an earl, at last. "Haven't they? I had kidneys."
Narrator: You look at the front rows. And then you look where nobody looks. You know where that is. You've lived there.
CMD TimerStart 12 1
Player: I'd like to ask somebody something. # fe_neutral
* [FREE k3_foot The footman with the empty cushion]
    ~ asked = "footman"
    Player: You. With the cushion. What did you have for breakfast? # fe_neutral # FadeToBG throne_box # with player
    Narrator: He turns round, to see whom you mean. "Me?" he says. He's been in this hall each day for six years. # player fe_sad # FadeToBG moment_breakfast
    Narrator: "I've carried it up," he says. "I've not... One doesn't sit down, miss." # player fe_sad
* [FREE k3_girl The girl who does the fires]
    ~ asked = "girl"
    Player: You, by the coal. Have you eaten? # fe_shy # FadeToBG moment_girl
    Narrator: She's about nine. She thinks it's a trick. "I'd the burnt bit off the toast," she says. # player fe_shy
    Narrator: And then, so that nobody gets into trouble: "It's my favourite bit."
- Narrator: It's the first time a queen has ever asked. It goes along the back wall, from mouth to mouth. # FadeToBG moment_girl
Narrator: No. Not yet. Not since yesterday. After the guests. If there's any left.
Player: Then it isn't due back. # fe_sad # FadeToBG throne_box
Player: Hetty, how many buns have you got? # fe_neutral
Narrator: {plan == "bakery":"Two hundred," says Hetty. "You told me to bring them."|"Two hundred," says Hetty. "They're for His Grace's party. He's paid."} # FadeToBG moment_tray
Player: From the back, please. # fe_happy
CMD PlayMusic kettles
CMD FadeToBG moment_buns
Narrator: So the baskets go round. They start at the doors. It takes a while until they reach the dukes.
Narrator: There are two hundred buns, and a good many more people. So that's what the points are for. # FadeToBG throne_shared
Narrator: A marquess hands a bun to a stable boy, and says "after you", and finds he likes it. # FadeToBG moment_buns
Narrator: Lady Sable has never eaten in public. She bites off one point, with great care. She closes her eyes. There's sugar on a glove that has signed death warrants.
Narrator: "I told you she works," says a washerwoman next to her, with her mouth full. She has very good posture.
Narrator: "The coach to the sea goes at two," says the washerwoman. "I wasn't going to miss [i]this.[/i]"
CMD FadeToBG moment_last_bun
-> crown

=== crown ===
CMD PlayMusic two_chairs
Narrator: The last bun goes to the girl who does the fires. She eats it round the outside first. Two hundred people watch her. She licks her thumb. # player fe_happy # FadeToBG moment_last_bun
Narrator: "That's everybody," says Hetty. And she holds out her arm, and lets the thing slide off it, into your hands. # player fe_surprised # hetty fe_happy # FadeToBG moment_slides # with player hetty
CMD ShowItem burnt_crown
Narrator: It's warm. It smells of vanilla. It weighs exactly as much as you'd thought, when you saw an old woman put on nothing. # FadeToBG moment_crown
Narrator: "Well, dear?" says the washerwoman. "I only ever had the box."
Narrator: Everyone's looking at you. It's very quiet. Somewhere a long way up, there's a horse.
* [FREE k3_wear Put it on]
    ~ reign = "bess"
    Narrator: You put it on. It's too big. So you take it off again, get out your needle, and sew in a band, there, in front of everybody. # FadeToBG throne_band
    Narrator: It takes four minutes. Nobody's in a hurry.
    Narrator: Then it fits. You sit down on the throne. It has no pockets. # player fe_happy # FadeToBG moment_reign
* [FREE k3_sable Give it to Sable]
    ~ reign = "sable"
    Player: My lady? You'd have been very good. # fe_shy
    Sable: I lost. # fe_surprised # player fe_shy # FadeToBG throne_box # with player
    Player: You lost to somebody who's never wanted to sit down. {kept_book:And you know what it's like to hold the soap.|And you're the only one who ever asked if the sleeve had a name.} # fe_happy # sable fe_shy
    Narrator: {sable > 2:Her hand isn't steady. You've seen that once before. This time you take hold of it.|Her hand isn't steady. You've seen that once before. You look away, as one does for a friend.}
    Narrator: She kneels, and you put it on. You take it in a little at the left. # sable fe_shy # player fe_happy # FadeToBG moment_crowning
* [FREE k3_tin Give it back to Hetty]
    ~ reign = "bakery"
    Player: It says, "when everybody has eaten". They'll be hungry again at six. # fe_happy
    Narrator: Hetty looks at you. Then she hangs it over her arm again. "I'd only just got it worn in," she says. "It does a lovely sponge." # player fe_happy # hetty fe_happy # FadeToBG moment_slides # with player hetty
    Narrator: "But who's [i]queen?[/i]" cries the Lord Chamberlain. So you tell him. Whoever asks. # FadeToBG throne_box # with player
    Narrator: Each day somebody else, from the back. He looks for a form. Then he puts down the folder. # player fe_happy
- -> afterwards

=== afterwards ===
CMD PlayMusic warm_evening
Narrator: At two the coach goes. The late queen leans out of the window, and waves a bun. She's going to paddle, she says. She's never had ankles before, officially. # aside # FadeToBG sewing_coach
Narrator: You're sitting on the steps of the throne, with your shoes off. The hall's full of crumbs. Somebody will have to sweep that. You catch yourself getting up. # FadeToBG throne_crumbs
Rowan: Sit down. I've got a broom. # fe_happy # holds broom # player fe_surprised # FadeToBG moment_awake
Sable: He's got a broom. # fe_happy # player fe_happy # rowan fe_happy
Narrator: They've both sat down, one on each side of you. On the left there's red silk. On the right there's a good deal of earth. It's rather narrow, on a step. # player fe_shy # rowan fe_happy # sable fe_neutral # FadeToBG moment_awake
* [FREE k3_rowan "Rowan? What comes after my name?"]
    ~ heart = "rowan"
    Player: Rowan? You always get as far as my name. What comes next? # fe_shy # rowan fe_surprised # sable fe_surprised
    Narrator: He opens his mouth. He looks at the fern. # rowan fe_surprised # sable fe_happy
    Rowan: Would you like some soup? I mean, always. # fe_shy # player fe_surprised # sable fe_happy
    Narrator: Lady Sable gets up, very quietly, and takes the broom out of his hand. She's going to sweep. # player fe_shy # rowan fe_shy # FadeToBG throne_empty # with rowan player
* [FREE k3_her "My lady? What shall I call you?"]
    ~ heart = "sable"
    Player: What do I call you, now? I can't very well go on being a sleeve. # fe_shy # sable fe_surprised # rowan fe_neutral # FadeToBG moment_awake
    Sable: It was the only part of me that ever answered. # fe_shy # player fe_surprised # rowan fe_happy
    Narrator: She takes off her glove. It takes some time, there are twenty buttons. # sable fe_shy # player fe_surprised
    Narrator: You sewed them on. Then she puts her hand next to yours, on the step, and leaves it there. # sable fe_shy # player fe_shy
    Sable: Isolde. If you laugh, I'll have you exiled. # fe_happy # player fe_happy
    Narrator: Rowan suddenly has a lot to do with the fern. He's smiling into it. # rowan fe_happy # player fe_happy # sable fe_happy
* [FREE k3_both "Move over. Both of you."]
    Player: Move over, both of you. I've been on my feet for ten years. # fe_happy # sable fe_surprised # rowan fe_surprised
    Narrator: They move over. You lean back. Somebody's shoulder is silk, and somebody's is corduroy. You fall asleep on the steps of a throne, at three in the afternoon. # FadeToBG moment_steps
    Narrator: Nobody wakes you up to ask if it's ready.
- -> shop

=== shop ===
CMD FadeToBG sewing_door
CMD PlayMusic nine_gowns
Narrator: That was in the spring. It's autumn now, and there's a new door at the bottom of your stairs. It's painted blue, and it has a bell.
{ reign:
- "bess":
    Narrator: "{player_name}," it says on the door. "Hems and Kingdom." You reign till noon, and then you do alterations. One can hardly tell the difference. # with player # player fe_happy # FadeToBG sewing_shop
- "sable":
    Narrator: "{player_name}," it says on the door. "By Appointment." On Thursdays the queen stands on your stool, and you tell her where the kingdom pinches. # with sable player # sable holds notebook # player fe_happy # sable fe_happy # FadeToBG sewing_shop
    Narrator: She writes it down, in the black book. {kept_book:It's on its second page.|You still haven't asked what else is in there.}
- else:
    Narrator: "{player_name}," it says on the door. "Ask." {asked == "girl":Wednesdays, the girl who does the fires is queen. She's abolished burnt toast.|Wednesdays, the footman's king. He's abolished standing.} It's the best law in years. # FadeToBG sewing_shop
}
{ heart:
- "rowan":
    Narrator: At one o'clock it smells of leeks. He knocks with the can. He's hung the bell himself, and he still rings it each time, and looks pleased. # without sable # with player rowan # rowan holds can # rowan fe_happy # player fe_happy
- "sable":
    Narrator: There's a pair of red shoes under your table, at odd hours. It isn't in anybody's book. # with player sable # sable fe_shy # player fe_shy
- else:
    Narrator: At one o'clock there's soup, for whoever's there. # with player # player fe_happy
    Narrator: It's Rowan's, and it's Lady Sable who complains about the salt. They've got used to your table. So has the horse. # with rowan sable # rowan fe_happy # sable fe_angry # player fe_happy
}
Narrator: The Duke of Marl has taken up baking. He's good at it. It turns out that it really was the buns. # player fe_happy # FadeToBG moment_needle
Narrator: And in the throne hall there's a new portrait. It's the first that shows the head. There's nothing on it but a thimble, on top, where it catches the light. # player fe_shy
Narrator: The bell rings. It's somebody you don't know, out of breath, with something over their arm. "Is it ready?" they say. And then they stop, and take off their hat. # player fe_surprised
Narrator: "I beg your pardon. Good morning. Have you eaten?" # player fe_happy
Player: Not yet. # fe_happy
Player: Come in. # fe_happy
-> END

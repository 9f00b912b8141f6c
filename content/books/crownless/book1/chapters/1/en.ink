// The Crownless Court, chapter 1: The Left Sleeve

VAR player_name = "Bess"
VAR phenotype = "face_ivory"
VAR outfit = "of12_needle"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of12_needle"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR sable = 0           // how seriously Sable takes her
VAR knows_hem = 0       // she has read the letter in the hem
VAR court_outfit = "of12_needle"
VAR flattered = 0       // the Duke's breeches are two inches too narrow
VAR wick = 0            // the Countess of Wick has a secret from her
VAR slipped_in = ""     // how her secret got into the urn: walk or cloth
VAR kept_bun = 0        // she has a bun with eight points in her pocket

-> fitting

=== fitting ===
CMD FadeToBG throne_hall
CMD PlayMusic crownless_court
Narrator: In this kingdom, the crown isn't inherited. That led to poisonings. It isn't fought for, either. That led to draughts.
Narrator: Whoever puts the best secret into the urn is queen. It's civilised, it's cheap, and it keeps the nobility at home.
Narrator: You're not nobility. You're under Lady Sable's left arm, with seven pins in your mouth.
Narrator: In the great mirror there's a lady in red. If one looks closely, there's also somebody at her elbow.
CMD OpenFaceCloset
CMD OpenHairCloset court hr1_loose
Sable: Who are you? # fe_neutral # player fe_surprised # FadeToBG moment_cuff
Player: Your left sleeve, my lady. # fe_neutral
Sable: Sleeves don't answer. # fe_surprised
Player: They do when one asks them, my lady. It's that or stab you. # fe_shy
Narrator: One eyebrow goes up. It's said that men have been exiled by less of it. # sable fe_surprised # player fe_shy
Sable: Has the sleeve got a name? # fe_happy # player fe_happy
CMD EnterName player_name How does one address a sleeve?
Sable: {player_name}. Tell me, {player_name}, what did the Duke of Marl say to his wife on Sunday? # fe_happy
Player: That he was at prayer. # fe_neutral
Sable: And where was he? # fe_happy
Narrator: You've let out the Duke's breeches twice since then. At the bakery, that's where. # player fe_happy
* [FREE k1_tell "With the baker's wife. For the buns."]
    ~ sable += 1
    Player: With the baker's wife, my lady. But really for the buns. It's rather touching. # fe_happy
    Sable: You could have sold me that. # fe_surprised # player fe_happy
    Player: It was a small one. I've got larger. # fe_happy # sable fe_happy
* [FREE k1_keep "I only hear seams, my lady."]
    ~ sable += 1
    Player: I only hear seams, my lady. # fe_neutral
    Sable: Good. If you had told me, I'd never have let you near my hem again. # fe_happy # player fe_happy
- Narrator: She steps down from the stool, and the room gets colder by one lady. Behind the throne somebody coughs. It's the gardener, with a fern. # player fe_neutral # sable fe_neutral # FadeToBG moment_fern
Rowan: She'll win, you know. She's got something on everyone. She's got something on the [i]fern[/i]. # fe_sad
Player: What have you put in the urn, Rowan? # fe_happy
Rowan: I'm not standing. Any subject may, mind you. It's the law. Nobody's ever been rude enough to try. # fe_shy # holds can # player fe_surprised
Narrator: He waters the fern. He waters a bit of throne. # rowan fe_surprised # player fe_happy # FadeToBG throne_watered
Rowan: What's that you've got there? # fe_surprised # holds can # FadeToBG moment_fern
CMD PlayMusic lantern_mystery
Narrator: It's the old queen's mourning gown. She's been dead since Candlemas. They want it taken in for a niece. # player fe_sad # rowan fe_neutral
Narrator: But you made this gown. You know each stitch in it. And somebody has let it [i]out[/i]. By an inch. Last week. # player fe_surprised # FadeToBG sewing_inch
Player: Rowan, do dead people put on weight? # fe_surprised # FadeToBG moment_fern
Rowan: Only my grandfather. # fe_neutral # player fe_surprised
Narrator: There's something in the hem as well. It's flat. It crackles. # player fe_surprised # rowan fe_surprised
* [FREE k1_leave Leave it. Seamstresses who read don't grow old]
    Narrator: You sew it shut with a stitch so small that it's practically a rumour. # player fe_happy # rowan fe_neutral
* [PRICE_TIER 103 ID k1_hem Open the hem]
    ~ knows_hem = 1
    Narrator: Four stitches. A sheet of paper as thin as skin, in a hand that you know from ten years of laundry lists. # player fe_surprised # rowan fe_surprised # FadeToBG moment_pins
    CMD ShowItem hem_letter
    Narrator: [i]"If you're reading this, you've been at my hem, and so you're the only person here who works."[/i]
    Narrator: [i]"I'm not dead. I'm resting. I wish to see who they are when they think I can't."[/i]
    Narrator: [i]"Do put something in the urn, dear. I'm so bored. P.S. The left shoulder pinches."[/i]
    Rowan: What does it say? # fe_neutral # FadeToBG moment_fern
    Player: That I've got to let out a shoulder. # fe_surprised # rowan fe_surprised
- -> marl

=== marl ===
CMD FadeToBG sewing_room_day
CMD PlayMusic nine_gowns
Narrator: There's an hour until the vote. You spend it under the roof, where they keep the things that the court would like to have done, and not see being done.
Narrator: You have a round window, a stove the size of a hat, and nine gowns that are waiting to be somebody.
Narrator: The Duke of Marl comes up himself. He's out of breath. # player fe_surprised # with player duke # duke fe_surprised
Narrator: He has his breeches over his arm, and he's brought a bag of buns, so as not to have come about the breeches. # player fe_happy # duke fe_happy
Narrator: "They've shrunk," says the Duke. "It'll be the damp." # player fe_neutral # duke fe_shy
Player: It's been a very damp spring, Your Grace. # fe_shy
Narrator: You put the tape round him. It goes round, and round, and then it's finished, and the Duke isn't. # player fe_surprised # duke fe_surprised # FadeToBG moment_measure
CMD TimerStart 10 2
Narrator: "Well?" says the Duke. "What does it say?" # player fe_shy # duke fe_shy
* [FREE k1_true "Forty-eight, Your Grace."]
    Player: Forty-eight, Your Grace. # fe_shy
    Narrator: The Duke is silent. Nobody's told him a number since his wedding. "Thank you," he says. # player fe_shy # duke fe_sad
    Narrator: "One does wonder." And then he lets his stomach go, and looks ten years happier. # player fe_happy # duke fe_happy
* [FREE k1_flatter "Forty-four, if one's fair."]
    ~ flattered = 1
    Player: Forty-four. If one's fair. # fe_happy
    Narrator: "I knew it," says the Duke, and breathes in with pleasure. You sew them to forty-four. There's a seam at the back now that's hoping for the best. # player fe_happy # duke fe_happy
- Narrator: He leaves you a bun, as one leaves a coin. It's a strange one. It has eight points, all round, like a star. The fifth is a bit dented. # player fe_surprised # FadeToBG sewing_bun
* [FREE k1_eat Eat it while it's warm]
    Narrator: It's butter, and vanilla, and something burnt that you can't put a name to. You eat it point by point. At the fifth your tongue finds the dent. # player fe_surprised
* [FREE k1_pocket Keep it for later]
    ~ kept_bun = 1
    Narrator: You put it in your pocket, with the chalk. # player fe_neutral # FadeToBG sewing_room_day # with player
- Narrator: Then it's Rowan. He's carrying a watering can with a lid on it. It steams. # player fe_surprised # FadeToBG moment_leeks
Player: Rowan. That smells of leeks. # fe_surprised
Rowan: The fern likes leeks. # fe_shy # holds can # player fe_happy
Player: Does it like a napkin? # fe_happy
Narrator: He looks at the napkin over his arm. He's the only person in this palace who can't lie, and he does it every day at one and at seven. # rowan fe_shy
Rowan: It's a very clean fern. # fe_shy # holds can # player fe_happy
-> portraits

=== portraits ===
CMD FadeToBG moment_portraits
CMD PlayMusic crownless_court
Narrator: You go down together, past the portraits. Fourteen queens. They've all been painted with their heads just outside the frame.
Player: Have you ever seen it, Rowan? The crown? # fe_neutral
Rowan: Nobody has. It's in its box. When they crown one, they draw the curtain. It's so holy, they say, it'd hurt your eyes. # fe_neutral # player fe_surprised
Player: I've sewn for two queens. I've measured them for everything. Nobody ever gave me a hat size. # fe_surprised # rowan fe_surprised
Narrator: He stops. # rowan fe_surprised
Rowan: Why'd you want to be queen, anyway? If it was allowed? # fe_shy # player fe_surprised
* [FREE k1_pockets "I'd like to be asked something."]
    Player: I'd like to be asked something. Only once. And not, "Is it ready?" # fe_sad # rowan fe_sad
    Rowan: What would you like for supper? # fe_shy # player fe_surprised
    Narrator: He says it quite seriously. Then he goes as red as Lady Sable. You say, leeks. # rowan fe_shy # player fe_happy # FadeToBG moment_walk
* [FREE k1_door "I'd like a door with my name on it."]
    Player: I'd like a door with my name on it. A shop. With a bell. # fe_shy # rowan fe_happy
    Rowan: What sort of bell? # fe_happy
    Narrator: You've known that since you were nine. You tell him, all the way down the red carpet. It takes two hundred yards. He wants to know how it's hung. # player fe_happy # rowan fe_happy # FadeToBG moment_walk
- -> urn

=== urn ===
Narrator: The urn's standing on a table by the throne, between two pikemen. # alone # FadeToBG throne_vote
Narrator: A bishop drops in a slip, and crosses himself. A general walks round it three times. Then he eats his.
Narrator: The Countess of Wick takes you by the elbow. There are tears in her eyes. # without rowan # player fe_surprised # with player countess # countess fe_sad
Narrator: "I haven't [i]got[/i] one," she whispers. "I've lain awake. I've never done anything. Could you lend me something?" # player fe_shy # countess fe_shy
* [FREE k1_lend Lend her a small one]
    ~ wick = 1
    Player: Say that you like your husband, my lady. # fe_neutral
    Narrator: She goes white. "But that's [i]true,[/i]" says the Countess of Wick. "If that got about!" She writes it down with a shaking hand, and folds it eight times. # player fe_happy # countess fe_surprised
* [FREE k1_none "Then you're the only one, my lady."]
    Player: Then you're the only one here, my lady. I'd put that in. # fe_happy
    Narrator: She thinks about it. You can see it arrive. She writes: "I've got nothing to hide." Later it'll be read out, and nobody will believe a word. # player fe_happy # countess fe_happy
- Narrator: You look at the mouth of the urn. It's just as wide as a hand. It doesn't say whose. # player fe_neutral # without countess # aside # PanToBG throne_urn
-> vote

=== vote ===
Narrator: A trumpet. The doors. They're coming to vote, and you're standing beside the urn with a needle, and a dead woman's gown over your arm. # player fe_surprised # aside # PanToBG throne_vote
Narrator: They file in by rank. It takes a while. A marquess and an earl are stuck in the door, out of politeness. # player fe_happy # FadeToBG moment_rank
Player: Any subject, you said? # fe_happy # FadeToBG moment_rank
Rowan: I said that [i]nobody's ever been rude enough.[/i] # fe_surprised
CMD OpenCloset court of12_needle court_outfit
CMD UnlockCloset
{ court_outfit == "of4_gala" or court_outfit == "of6_lantern":
    Rowan: Whose is that? # fe_surprised # player fe_happy
    Player: The Countess of Wick's. She hasn't fetched it since she discovered the Duke's baker. # fe_happy
- else:
    Rowan: You can't become queen in that. # fe_surprised # player fe_happy
    Player: It's got pockets. When did a queen last have pockets? # fe_happy
}
Narrator: You turn the black gown inside out, and cut a strip from the lining, just where somebody has let it out. You have no pen. You have thread. # player fe_neutral # rowan fe_surprised # FadeToBG moment_fern
Narrator: It's twelve words. By the time the marquess has come loose, you've bitten off the end. # player fe_neutral # rowan fe_surprised # FadeToBG sewing_words
* [FREE k1_walk Walk up, and put it in]
    ~ slipped_in = "walk"
    CMD FadeToBG moment_urn
    Narrator: You walk up to the urn in front of two hundred people, and put your arm in as far as the elbow.
    Narrator: "While you're there," says one of the pikemen, "my collar's coming off."
    CMD FadeToBG throne_vote
* [FREE k1_cloth Straighten the tablecloth]
    ~ slipped_in = "cloth"
    Narrator: You straighten the cloth under the urn. You go all the way round, as you do every year. # player fe_neutral # rowan fe_surprised # FadeToBG throne_vote
    Narrator: "Leave it, girl," says the General, without looking. So you leave it. # player fe_happy # with player
- Narrator: Lady Sable draws the papers. She reads as other people pour wine. An heir who isn't one. A battle that never was. Gasps. Fans. # with sable player # sable holds letter # player fe_neutral
CMD PlayMusic lantern_mystery
Sable: And the last. It isn't on paper. It's on... lining. # fe_surprised # player fe_surprised # FadeToBG moment_lining
Narrator: She reads it to herself first. Then you see something that no sleeve has ever seen. Her hand isn't steady. # sable fe_sad # player fe_surprised
Sable: "The queen takes a size larger than she did at her funeral." # fe_surprised # player fe_surprised # instant_emotion
Narrator: Two hundred people don't breathe. A fan falls down. The fern drips. # sable fe_sad # player fe_surprised # FadeToBG throne_fan
Narrator: And then, behind the curtain at the back of the throne, an old woman starts to laugh, and can't stop. # sable fe_surprised # player fe_surprised # FadeToBG throne_vote
{ knows_hem:
    Narrator: Without turning round, Lady Sable says, very softly: "You knew. You're coming with me, sleeve." # sable fe_neutral # player fe_surprised # FadeToBG moment_lining
- else:
    Narrator: Without turning round, Lady Sable says, very softly: "Run, sleeve. Or kneel. I honestly don't know which." # sable fe_sad # player fe_surprised # FadeToBG moment_lining
}
-> END

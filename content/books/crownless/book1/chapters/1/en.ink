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

-> fitting

=== fitting ===
CMD FadeToBG throne_hall
CMD PlayMusic lantern_mystery
Narrator: In this kingdom, the crown isn't inherited. That led to poisonings. It isn't fought for, either. That led to draughts.
Narrator: Whoever puts the best secret into the urn is queen. It's civilised, it's cheap, and it keeps the nobility at home.
Narrator: You're not nobility. You're under Lady Sable's left arm, with eleven pins in your mouth.
Narrator: In the great mirror there's a lady in red. If one looks closely, there's also somebody at her elbow.
CMD OpenFaceCloset
CMD OpenHairCloset court hr1_loose
Sable: Who are you? # fe_neutral
Player: Your left sleeve, my lady. # fe_neutral
Sable: Sleeves don't answer. # fe_neutral
Player: They do when one asks them, my lady. It's that or stab you. # fe_shy
Narrator: One eyebrow goes up. It's said that men have been exiled by less of it.
Sable: Has the sleeve got a name? # fe_happy
CMD EnterName player_name How does one address a sleeve?
Sable: {player_name}. Tell me, {player_name}, what did the Duke of Marl say to his wife on Sunday? # fe_neutral
Player: That he was at prayer. # fe_neutral
Sable: And where was he? # fe_neutral
Narrator: You've let out the Duke's breeches twice since then. At the bakery, that's where.
* [FREE k1_tell "With the baker's wife. For the buns."]
    ~ sable += 1
    Player: With the baker's wife, my lady. But really for the buns. It's rather touching. # fe_happy
    Sable: You could have sold me that. # fe_surprised
    Player: It was a small one. I've got larger. # fe_neutral
* [FREE k1_keep "I only hear seams, my lady."]
    ~ sable += 1
    Player: I only hear seams, my lady. # fe_neutral
    Sable: Good. If you had told me, I'd never have let you near my hem again. # fe_happy
- Narrator: She steps down from the stool, and the room gets colder by one lady. Behind the throne somebody coughs. It's the gardener, with a fern.
Rowan: She'll win, you know. She's got something on everyone. She's got something on the [i]fern[/i]. # fe_neutral
Player: What have you put in the urn, Rowan? # fe_happy
Rowan: I'm not standing. Any subject may, mind you. It's the law. Nobody's ever been rude enough to try. # fe_neutral
Narrator: He waters the fern. He waters a bit of throne.
Rowan: What's that you've got there? # fe_surprised
Narrator: It's the old queen's mourning gown. She's been dead since spring. They want it taken in for a niece.
Narrator: But you made this gown. You know each stitch in it. And somebody has let it [i]out[/i]. By an inch. Last week.
Player: Rowan, do dead people put on weight? # fe_surprised
Rowan: Only my grandfather. # fe_neutral
Narrator: There's something in the hem as well. It's flat. It crackles.
* [FREE k1_leave Leave it. Seamstresses who read don't grow old]
    Narrator: You sew it shut with a stitch so small that it's practically a rumour.
* [PRICE_TIER 103 ID k1_hem Open the hem]
    ~ knows_hem = 1
    Narrator: Four stitches. A sheet of paper as thin as skin, in a hand that you know from ten years of laundry lists.
    CMD ShowItem hem_letter
    Narrator: [i]"If you're reading this, you've been at my hem, and so you're the only person here who works."[/i]
    Narrator: [i]"I'm not dead. I'm resting. I wish to see who they are when they think that I can't."[/i]
    Narrator: [i]"Do put something in the urn, dear. I'm so bored. P.S. The left shoulder pinches."[/i]
    Rowan: What does it say? # fe_neutral
    Player: That I've got to let out a shoulder. # fe_surprised
- Narrator: A trumpet. The doors. They're coming to vote, and you're standing beside the urn with a needle and an idea.
Narrator: They file in by rank. It takes a while. A marquess and an earl have got stuck in the door, out of politeness.
Player: Any subject, you said? # fe_neutral
Rowan: I said that [i]nobody's ever been rude enough.[/i] # fe_surprised
CMD OpenCloset court of12_needle court_outfit
CMD UnlockCloset
{ court_outfit == "of4_gala" or court_outfit == "of6_lantern":
    Rowan: Whose is that? # fe_surprised
    Player: The Countess of Wick's. She hasn't fetched it since she discovered the Duke's baker. # fe_happy
- else:
    Rowan: You can't become queen in that. # fe_surprised
    Player: It's got pockets. When did a queen last have pockets? # fe_happy
}
Narrator: Lady Sable draws the papers. She reads as other people pour wine. An heir who isn't one. A battle that never was. Gasps. Fans.
Sable: And the last. It isn't on paper. It's on... lining. # fe_surprised
Narrator: She reads it to herself first. Then you see something that no sleeve has ever seen. Her hand isn't steady.
Sable: "The queen takes a size larger than she did at her funeral." # fe_surprised
Narrator: Two hundred people don't breathe. A fan falls down. The fern drips.
Narrator: And then, behind the curtain at the back of the throne, an old woman starts to laugh, and can't stop.
{ knows_hem:
    Narrator: Without turning round, Lady Sable says, very softly: "You knew. You're coming with me, sleeve."
- else:
    Narrator: Without turning round, Lady Sable says, very softly: "Run, sleeve. Or kneel. I honestly don't know which."
}
-> END

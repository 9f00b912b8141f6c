// The Crownless Court, chapter 2: A Very Light Box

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
VAR slipped_in = ""
VAR wick = 0
VAR curtain = 0         // she agreed to have the curtain taken down
VAR kept_book = 0       // she knows that Sable's black book is empty
VAR pinned = 0          // Sable has pinned up her hem

-> laughing

=== laughing ===
CMD FadeToBG throne_vote
CMD PlayMusic crownless_court
Narrator: Behind the curtain somebody laughs until they have to blow their nose. It's a state handkerchief.
{ knows_hem:
    Narrator: Lady Sable has hold of your wrist. "You're coming with me," she said. # player fe_surprised # FadeToBG moment_lining
- else:
    Narrator: "Run, or kneel," said Lady Sable. There's a needle in your hand, so you do neither. # player fe_surprised # FadeToBG moment_lining
}
Narrator: The curtain moves. Out of it comes a hand with a bun in it. Then comes the rest. # player fe_surprised # sable fe_surprised # FadeToBG moment_hand
Ottoline: Oh, don't get up. Oh, you [i]have.[/i] # fe_happy # player fe_surprised # sable fe_surprised # holds bread # FadeToBG moment_laughing
Narrator: Two hundred people have seen her carried out, feet first, at Candlemas. The Bishop, who did the sermon, sits down on a choirboy. # ottoline fe_happy # player fe_surprised # sable fe_surprised # FadeToBG moment_laughing
Ottoline: It was a beautiful sermon, Humphrey. "She bore it with patience." I was in the vestry, with a pie. # fe_happy # player fe_happy # holds bread
Narrator: The Lord Chamberlain is the first to find his voice. "Your late Majesty," he says, "is dead." # player fe_surprised # sable fe_neutral
Ottoline: I'm having a bun. # fe_happy # player fe_happy # holds bread
Narrator: "There was a service," says the Lord Chamberlain. "There's a tomb. It cost more than the bridge. It can't be undone, there isn't a form."
Narrator: He's almost crying. "You're not entitled to a bun." # player fe_neutral
Ottoline: Then that's settled. I'm dead. I find it suits me. And who's won? # fe_happy # player fe_happy # holds bread
Narrator: Nobody breathes. They look at the urn. They look at the scrap of lining in Lady Sable's hand. And then, one after another, they look for somebody to look at. # sable fe_sad # player fe_sad # FadeToBG moment_lining
Ottoline: "A size larger than she did at her funeral." My dears. An heir who isn't one, a battle that wasn't, that's only gossip. [i]That's[/i] a secret. # fe_happy # player fe_shy # sable fe_sad # FadeToBG moment_laughing
Ottoline: Who sewed that? # fe_happy # player fe_surprised
CMD TimerStart 10 1
Sable: Think very carefully, sleeve. # fe_sad # player fe_surprised
* [FREE k2_me "I did. And your left shoulder pinches."]
    Player: I did, Your Majesty. And your left shoulder pinches. I can see it from here. # fe_neutral # ottoline fe_surprised # sable fe_surprised # FadeToBG moment_laughing
    Ottoline: It's been murder. # fe_happy # player fe_happy
* [FREE k2_hand Hold up the needle]
    Narrator: You don't say anything. You hold up the needle. There's still a bit of black thread in it. # player fe_shy # ottoline fe_surprised # sable fe_surprised # FadeToBG moment_laughing
    Ottoline: There she is. Ten years, and I'd only ever seen the top of your head. # fe_happy # player fe_shy
- Narrator: It's a strange feeling. It begins at the neck. Four hundred eyes, and for the first time in your life there isn't a hem between you and them. # player fe_surprised # ottoline fe_happy # sable fe_neutral # FadeToBG throne_vote # with player
Narrator: "By law," reads the Lord Chamberlain, in a voice like paper, "she's crowned at noon tomorrow. If she lasts."
Player: If I last? # fe_surprised
Narrator: "It only says 'if she lasts'," says the Lord Chamberlain. "The rest is in a different hand." # player fe_surprised
-> callers

=== callers ===
CMD FadeToBG sewing_stairs
CMD PlayMusic nine_gowns
Narrator: By eight there's a queue on your stairs. It goes down four floors, by rank, and out into the rain.
Narrator: None of them has come because of the crown. They've all got a button that's loose. # FadeToBG sewing_button
Narrator: An earl kisses your thimble. A baroness asks if it's true that you do sleeves by [i]moonlight.[/i] Somebody has sent you a horse. # with player # player fe_surprised # FadeToBG sewing_stairs
{ wick:
    Narrator: The Countess of Wick brings back your secret, in tissue paper. "He heard it read out," she says. "He cried. We're going to [i]walk[/i] home." # player fe_shy # with countess # countess fe_happy
}
Player: There's a horse on the stairs. # fe_surprised
Rowan: It can't turn round. I've given it the fern's supper. # fe_shy # player fe_surprised
Narrator: Then the Duke of Marl stands before you. He doesn't want a button. He's smiling, and there's a crumb on it. # player fe_neutral # rowan fe_neutral # FadeToBG sewing_room # without countess # with player rowan duke # duke fe_happy
Narrator: "People have been saying it's undignified," says the Duke.
Narrator: "That curtain. Fourteen queens, and no one's ever seen one crowned. I move that it's taken down. So that the people can see."
Narrator: It sounds reasonable. You've known the Duke's seat for ten years, and it's never been reasonable. # player fe_surprised # rowan fe_surprised
* [FREE k2_yes "Take it down, then."]
    ~ curtain = 1
    Player: Take it down, then. I've got nothing to hide. # fe_neutral
    Narrator: "No," says the Duke, very kindly. "I know you haven't." And he goes off down the stairs, past the horse, humming. # player fe_surprised # rowan fe_surprised # duke fe_happy
* [FREE k2_no "I'd like it to stay."]
    Player: It's a good curtain. I lined it. I'd like it to stay. # fe_neutral
    Narrator: "Then we'll vote," says the Duke. The council's on your stairs anyway. It goes down from step to step, and comes up again. Fourteen for, fourteen against. # player fe_surprised # duke fe_neutral
    Narrator: The horse stamps. "Carried," says the Duke. You hear him hum as far as the second floor. # rowan fe_sad # player fe_sad # without duke
- Rowan: What does he want with a curtain? # fe_surprised # player fe_neutral # without duke
Player: He doesn't want it. He wants what's behind it. # fe_neutral # rowan fe_surprised
-> sable_comes

=== sable_comes ===
CMD PlayMusic two_chairs
Narrator: The last one comes at eleven. She shuts the door behind her, leans on it, and takes off her shoes. # without rowan # with sable player # sable fe_sad # player fe_surprised
Sable: I'd have been very good, you know. # fe_sad # player fe_sad
Player: I know, my lady. I've seen you count the silver with your eyes shut. # fe_sad
Narrator: She puts a little book on your table. It's black. Ministers have fainted at the sight of it. Everyone's in it, they say, by the alphabet. # sable fe_sad # player fe_surprised # FadeToBG moment_book
Sable: You'll be needing that. # fe_sad # holds notebook # player fe_surprised
* [FREE k2_open Open it]
    ~ kept_book = 1
    Narrator: You open it at M, for Marl. It's white. You look up yourself. It's all white. It's never been written in. # player fe_surprised # sable fe_sad # FadeToBG sewing_white
    Sable: My mother took in washing. Nobody looks at whoever holds the soap. So I bought a book, and looked at [i]them.[/i] They've been telling me things ever since. # fe_sad # player fe_shy # FadeToBG moment_book
    Player: There's nothing in it? # fe_surprised
    Sable: There never needed to be. They all know what ought to be in there. # fe_happy # player fe_happy
* [FREE k2_push Push it back to her]
    ~ sable += 1
    Player: It's yours, my lady. I only hear seams. # fe_shy # sable fe_surprised
    Narrator: She keeps her hand on it for a while. # sable fe_sad
    Sable: You're the first person who hasn't wanted to know what it says about them. # fe_surprised # player fe_shy
- Narrator: She looks round. At the gowns, and the round window, and the stool in front of the mirror. # sable fe_sad # player fe_neutral # FadeToBG sewing_room # aside
Sable: What are you going to wear? # fe_shy # with player
Player: This. I've got till noon, and everybody's buttons. # fe_shy
Sable: Your hem's down. # fe_happy # player fe_surprised
Narrator: It is. It's been down since Michaelmas. You've never had a minute to be the one on the stool. # player fe_sad # sable fe_neutral
* [FREE k2_own "I'll do it in the morning."]
    Player: I'll do it in the morning. # fe_shy
    Narrator: "You won't," says Lady Sable. She leaves you one of her own pins. There's a ruby on it. # sable fe_neutral # player fe_happy # FadeToBG sewing_ruby
* [PRICE_TIER 103 ID k2_stool Get up on the stool]
    ~ pinned = 1
    ~ sable += 2
    -> stool
- -> can

=== stool ===
Narrator: You get up on the stool. It's quite high. From up here one sees that she has a grey hair, and that somebody has sewn up her cuff with the wrong red. # FadeToBG moment_fitting
CMD FadeToBG moment_fitting
Narrator: Lady Sable kneels down. You'd have sworn she didn't bend there. She takes three pins in her mouth, and puts them in as straight as a signature.
Narrator: "My mother did hems," she says, round the pins. "One looks up at people all day. One learns where they've been darned."
Narrator: "Where have I been?" you ask.
Narrator: She looks up at you. She takes her time.
Narrator: "You haven't," says Lady Sable. "You've only ever been let out." And she bites off the thread.
CMD FadeToBG sewing_room
Narrator: She gets up, and puts on her shoes, and with them all the rest of her. But at the door she forgets to be tall. # with sable player # player fe_shy
-> can

=== can ===
CMD PlayMusic warm_evening
Narrator: At midnight there's a knock, low down. It's a watering can. Rowan's behind it. # player fe_surprised # FadeToBG moment_midnight
Rowan: She'd like to see you. The fern. # fe_shy # holds can # player fe_surprised
Player: You knew. All spring. You've been bringing her soup in a [i]can.[/i] # fe_surprised
Rowan: She said it was a matter of state. And she does like it hot. # fe_shy # holds can # player fe_surprised
* [FREE k2_cross "You might have told me."]
    Player: You might have told me. I mourned for her. I did forty yards of crape. # fe_angry # rowan fe_sad
    Rowan: I nearly did. Every time. I'd got as far as "{player_name}". Then you'd look at me, and I'd forget what came next. # fe_shy # holds can # player fe_shy
* [FREE k2_laugh Laugh]
    Narrator: You laugh so much that you have to hold on to the can. He looks at your hand on it. He doesn't move, so that it needn't. # rowan fe_surprised # player fe_happy
    Rowan: I'm a terrible liar. I kept on saying "fern". # fe_happy # holds can # player fe_happy
- Narrator: He goes ahead with the candle. On the second step he turns round. "{player_name}," he says. Nothing comes after it. He walks backwards into the horse. # rowan fe_shy # player fe_shy
-> curtain_room

=== curtain_room ===
CMD FadeToBG behind_curtain
Narrator: There's a room behind the throne. It has an armchair, a footstool, and a hole in the curtain at the height of one eye.
Ottoline: Best seat in the house. I've seen a murder here, and I've seen a budget. This was better. # fe_happy # with rowan player # player fe_surprised
{ slipped_in:
- "walk":
    Ottoline: You put your arm in up to the elbow, dear, and a man asked you about his collar. I had to bite the curtain. # fe_happy # player fe_shy # rowan fe_happy
- "cloth":
    Ottoline: "Leave it, girl," says the General. That man has commanded armies. I had to bite the curtain. # fe_happy # player fe_happy # rowan fe_happy
}
Player: Why did you do it, Your Majesty? # fe_neutral
Ottoline: I wanted to know who'd miss me. Rowan did. And whoever does the laundry put lavender in my shroud. # fe_sad # player fe_sad # rowan fe_sad
Player: That was me. # fe_shy
Ottoline: I know, dear. That's when I started letting out the gown. One likes to leave a note for somebody who reads hems. # fe_happy # player fe_surprised # rowan fe_neutral
Narrator: She puts something on your knees. It's a box. # player fe_surprised # ottoline fe_happy # FadeToBG moment_lightbox
Narrator: It's covered in blue leather, and there are fourteen names on the lid, in gold. The last one is hers. Below it there's room.
Ottoline: Go on. It's yours at noon. # fe_neutral
Narrator: You know what's in a box before it's off the ground. You lift it with two fingers. # player fe_surprised
Player: It's very light. # fe_surprised
Ottoline: Isn't it? # fe_sad # player fe_surprised
CMD PlayMusic lantern_mystery
Narrator: You open the lid. There's velvet. There's a round hollow in the velvet, where something used to lie. # player fe_surprised # ottoline fe_sad # rowan fe_surprised # FadeToBG moment_empty
Narrator: There's nothing in it, apart from a hundred and forty years.
Ottoline: There was a winter. It was in the time of Maud the Short. They'd eaten the seed corn, and then the horses. So she sold it. Four thousand sacks of rye. # fe_sad # player fe_sad # rowan fe_sad
Ottoline: And then she had the curtain put up. And behind it she went like [i]this.[/i] # fe_sad # player fe_surprised # rowan fe_surprised
Narrator: The late queen lifts both her hands. She takes hold of nothing, very carefully, and puts it on her head. # ottoline fe_neutral # player fe_surprised # rowan fe_surprised # FadeToBG moment_nothing
Narrator: She sits up straight under it. It's the heaviest thing you've ever seen.
Player: Fourteen queens. # fe_surprised
Ottoline: Ten. The first four had one. The rest of us had posture. # fe_happy # player fe_surprised
Rowan: So there's no crown. And tomorrow there's no curtain. # fe_surprised # FadeToBG moment_lightbox
Narrator: It's very quiet. You can hear the horse breathing, four floors up. # player fe_sad # rowan fe_sad # ottoline fe_sad
Player: The Duke knows. # fe_surprised # ottoline fe_surprised
Ottoline: He can't. It's the one secret that's never been in the urn. Who'd have told him? # fe_surprised # player fe_neutral
Narrator: You feel round the hollow with your thumb. And there, at the back, it crackles. # player fe_surprised # FadeToBG moment_empty
CMD ShowItem rye_receipt
Narrator: It's a receipt. It's in brown ink, and a round, well-fed hand. [i]"Had of Her Majesty, one crown, gold, eight points, the fifth dented. Given, rye."[/i] # player fe_surprised # rowan fe_surprised # ottoline fe_sad
Narrator: There's some more below, but that's under the fold, and you've already seen the signature.
Player: "Marl." # fe_surprised # instant_emotion
Narrator: He doesn't just know it's gone. He's [i]got[/i] it. # player fe_surprised # rowan fe_surprised
Narrator: You look up, to ask her what a queen does now. The armchair's still warm. On the footstool there's half a bun, and on the half bun there's a note. # player fe_surprised # rowan fe_surprised # FadeToBG sewing_note
Narrator: [i]"I've always wanted to see the sea. Good luck with the hat. O."[/i] # player fe_happy # rowan fe_happy # with rowan player # player holds letter # FadeToBG behind_curtain
-> END

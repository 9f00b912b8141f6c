// Mooring Lights: The Winter Boat, chapter 3: At the Speed of a Lighthouse

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of5_oilskin"
VAR haircut = "hr3_braid"
VAR somePreviousOutfit = "of5_oilskin"
VAR somePreviousHaircut = "hr3_braid"
VAR isPremiumOutfitOn = false

VAR answered = 0
VAR opened_with = "town"
VAR bowl = 0
VAR kept_parcel = 0
VAR third = "tilda"
VAR hailed = 0
VAR measured = 0
VAR painted = 0
VAR first_word = "kettle"   // what they signalled first: kettle, why or left
VAR told_off = 0            // Elias has said the angry thing
VAR meeting = "bank"        // where they met: bank, norrey or saltmere
VAR chosen = "elias"
VAR noise = 0

-> window

=== window ===
CMD FadeToBG norrey_room
CMD PlayMusic lantern_mystery
Narrator: For twenty-one years Tomas Arden has stood at this window and looked at Saltmere. Now he's in Saltmere, and his son's standing at the window. # with player elias # elias fe_sad
Elias: I'll row back. I can be there by morning. # fe_sad
Narrator: The hut shakes. It's the first gust. The fog goes past the glass in rags, and behind it the sea's standing up. # player fe_surprised # elias fe_surprised
Player: You can be there by spring. # fe_sad
Narrator: On the sill is his lamp. It's a ship's lantern, and in front of it, held by wire, a lens as big as a plate. He ground that by hand. It still smells hot. # aside # FadeToBG norrey_lens
Elias: What do I say? # fe_sad # player fe_sad # FadeToBG moment_signals
Player: It goes letter by letter. I'd keep it short. # fe_neutral
Narrator: He puts his hand on the shutter. He's had twenty-one years to think about the first word. # player fe_neutral
* [FREE w3_kettle K-E-T-T-L-E]
    ~ first_word = "kettle"
    Narrator: It takes four minutes. His hand's shaking, and one of the Ts comes out as an M. In the end you've asked Saltmere if it has the KEMTLE on. # player fe_shy
    Narrator: Nothing. A gust. Then, slowly, like somebody who's writing with his left hand: Y-E-S. # player fe_surprised # elias fe_surprised
* [FREE w3_why W-H-Y]
    ~ first_word = "why"
    ~ told_off = 1
    Narrator: It takes him nine seconds. He slams the shutter as you'd slam a door. # elias fe_angry # player fe_surprised
    Narrator: Nothing. Then: S-O-R-R-Y. # elias fe_surprised # player fe_sad
    Elias: That isn't an answer. # fe_angry
    Narrator: The far lamp seems to think so, too. It goes on. O-V-E-N-S, it says. C-O-A-L. Y-O-U-R. S-H-O-E-S. # elias fe_sad
* [FREE w3_left I-D-O-N-T-D-R-O-P-M-Y-L-E-F-T]
    ~ first_word = "left"
    Player: Elias. That'll take ten minutes. # fe_surprised
    Elias: It matters. # fe_neutral
    {
    - hailed:
        Narrator: It takes thirteen. Then there's a pause, in which you can practically hear a man of fifty-one sit down. # player fe_happy
        Narrator: T-H-A-T, says the lamp. And then nothing, and then, all in a rush: T-H-A-T-W-A-S-Y-O-U. # player fe_surprised # elias fe_surprised
    - else:
        Player: Nobody's said you do! # fe_surprised
        Elias: He used to. When I was nine. He'll have been thinking it all this time. # fe_neutral
        Narrator: It takes thirteen. The lamp answers at once. Y-O-U-D-O, it says. I-H-E-A-R-D-Y-O-U-P-A-S-S. # player fe_happy # elias fe_surprised
    }
- Elias: That's him. # fe_sad # player fe_shy
-> night

=== night ===
CMD PlayMusic warm_evening
Narrator: You talk all night. It goes at the speed of a lighthouse. You read out, Elias sends, and {third == "tilda":Tilda|Corvin} writes it down on the back of form seventeen B. # player fe_neutral # elias fe_neutral # FadeToBG moment_hours
{ bowl:
    Narrator: T-H-E-R-E-W-A-S-S-O-U-P, says Saltmere. And after a while: W-H-O-S-E. # elias fe_surprised # player fe_surprised
    Narrator: Elias looks at that word for some time. Then he sends four letters. Y-O-U-R. # elias fe_sad # player fe_sad
    Player: You've forgotten the S. # fe_sad
    Elias: I can't see the shutter. # fe_sad # player fe_sad
- else:
    Narrator: T-H-E-R-E-I-S-A-T-H-I-R-D-S-P-O-O-N, says Saltmere. N-O-B-O-W-L. # player fe_surprised # elias fe_surprised
    Elias: He'll have gone through the drawers. He can't leave a drawer alone. # fe_sad
    Narrator: F-O-U-N-D-B-A-R-L-E-Y, says the lamp. M-A-D-E-F-O-R-T-H-R-E-E. # player fe_shy # elias fe_shy
}
Narrator: At two in the morning the letters change. They're suddenly quick, and as neat as print. # player fe_surprised # elias fe_surprised
Narrator: THIS IS HARBOUR RADIO, says the lamp. JONAH SPEAKING. MR ARDEN IS BLOWING HIS NOSE. PLEASE HOLD. # player fe_happy # elias fe_shy
Player: How's the town taking it? # fe_happy
Narrator: Elias sends it. The answer comes without a pause. MRS FROST HIT HIM WITH A STICK. THEN SHE ASKED FOR THE OTHER STICK. # elias fe_surprised # player fe_happy
Narrator: SHE IS NOW HOLDING HIS HAND. MIRA ASKS IF HE MAY HAVE RAISINS. # elias fe_shy
Elias: Not yet. # fe_neutral # player fe_happy
{ third == "tilda":
    Tilda: Ask him why he never wrote. One line. He could have sent a [i]fish.[/i] # fe_angry # player fe_surprised # FadeToBG norrey_room # with player elias
    Narrator: It comes slowly. That's Tomas again. I-F-E-L-I-A-S-K-N-E-W. And then: H-E-W-O-U-L-D-C-O-M-E. # tilda fe_sad # elias fe_sad # player fe_sad
    Tilda: Well, he'd have been right. # fe_sad
- else:
    Corvin: Would you tell him that I'm sorry? Please put my name to it. The whole name. # fe_sad # player fe_sad # FadeToBG norrey_room # with player elias
    Narrator: LISLE, you send. The lamp thinks about it.
    Narrator: Y-O-U-P-A-I-D, it says. I-R-E-A-D-T-H-E-L-E-D-G-E-R. And then: Y-O-U-R-S-E-V-E-N-S-A-R-E-S-L-O-P-P-Y. # corvin fe_surprised # player fe_happy
    Narrator: Corvin Lisle goes out to look at the weather. He comes back with ice on his lashes. # corvin fe_sad # player fe_sad
}
-> anna

=== anna ===
CMD PlayMusic hush
Narrator: Towards four the lamp stands still for a long time. Then it says: A-N-N-A. There's no question mark in a lamp. You can see it all the same. # without tilda corvin # elias fe_surprised # player fe_surprised # FadeToBG moment_anna
Elias: My mother. # fe_sad # player fe_sad
Narrator: She's in the churchyard, behind the wall. It'll be six years in March. He puts his hand on the shutter, and takes it away, and puts it back.
Narrator: S-H-E-D-I-E-D, he sends. And then, quickly: I-W-A-S-I-N.
Narrator: The light over there goes out. You count to ninety. It comes on again, and doesn't say anything. It only burns.
Elias: She never would go to the stone. She said he was late. # fe_sad # player fe_sad
Player: Tell him that. # fe_sad
Narrator: It's a long sentence, for a shutter. The answer has three letters. I-A-M. # player fe_shy
-> hatch_cover

=== hatch_cover ===
Narrator: At five it's the quick hand again. MIRA HAS ASKED HIM ABOUT HER FATHER. SHE WOULD LIKE YOU TO HEAR IT TOO. SHE CANNOT TELL IT TWICE. # player fe_neutral # elias fe_neutral # FadeToBG moment_hours
Narrator: HE SANG. IN THE WATER, IN THE DARK, SO THAT THE OTHERS KNEW WHERE TO SWIM. MR ARDEN SWAM THERE. IT WAS THE HATCH COVER. # player fe_sad # elias fe_sad
Player: What did he sing? # fe_sad
Narrator: THE SAILOR'S FAREWELL. ALL THE VERSES. HE WAS FLAT. # player fe_happy # elias fe_happy
Narrator: SHE SAYS IT IS ONIONS, the lamp adds. And then, because it's Jonah: THERE ARE NO ONIONS UP HERE. # player fe_shy
-> second_day

=== second_day ===
CMD FadeToBG norrey_day
CMD PlayMusic harbor_theme
Narrator: It blows for two days. Norrey has got used to you. They've stopped looking at your boots and started mending them. # with player # player fe_happy
Narrator: "He did my roof," says the man in the fur cap. "He did my teeth," says somebody else. "He did the schoolmaster," says the small boy, "in chess."
Narrator: They take turns. They have twenty-one years of him.
Narrator: He thanks them all. At noon you find him behind the boat shed, splitting logs that have been split before. # FadeToBG moment_axe # with elias_coat # player fe_neutral
Elias_coat: He made a cradle. For the baker's. It rocks to the left, because she's left-handed. # fe_neutral
Player: That's lovely. # fe_neutral
Elias_coat: It's very good work. # fe_neutral # player fe_sad
Narrator: The axe comes down. It goes through the log, and through the block, and a good way into Norrey. # player fe_surprised # aside # FadeToBG norrey_cleft
{ told_off:
    Elias_coat: I've asked him why. He's told me. I understand it. I'd have done it too. I've looked at it from every side, and there isn't one where he's wrong. # fe_angry # player fe_sad # FadeToBG moment_axe # with elias_coat
- else:
    Elias_coat: Everybody says what a good man he is. I [i]know[/i] he is. I'd have liked to find out at breakfast. # fe_angry # FadeToBG moment_axe # with elias_coat
}
* [FREE w3_angry "Then be angry. It's allowed."]
    ~ told_off = 1
    Player: Then be angry with a good man. It's allowed. I was, with Gran. # fe_sad
    Elias_coat: What did you do with it? # fe_sad # player fe_sad
    Player: I shouted at a lighthouse. It's got very good nerves. # fe_shy
    Narrator: He thinks it over. Then he goes down to the end of the landing stage, in the wind, and shouts. You can't make out the words. It's mostly "breakfast". # player fe_happy # elias fe_neutral # FadeToBG moment_gusts
    Narrator: Nobody on Norrey comes to the window. When he's done, there's a mug of tea on the block.
* [FREE w3_wood "Give me the axe."]
    Player: Give me the axe. You hold, I'll hit. # fe_neutral
    Elias_coat: You've never split a log in your life. # fe_surprised # player fe_happy
    Narrator: You haven't. You hit the block, the ground, and the idea of a log. At the seventh try you get one, and it flies over the shed, and somebody says "ow". # player fe_surprised # elias fe_happy # FadeToBG norrey_day # with player elias_coat
    Narrator: He sits down on the snow. He's laughing, or it began as laughing. # player fe_happy
- -> spoon

=== spoon ===
CMD FadeToBG norrey_room
CMD PlayMusic cottage_clock
Narrator: In the evening Ragna cooks fish, and there's a bed for you by the stove, and one for him on the other side. She puts up a blanket between them. It's got holes. # aside
Elias: {player_name}? Are you asleep? # fe_neutral # FadeToBG moment_blanket
Player: Yes. # fe_neutral
Elias: What if he doesn't like me? # fe_sad # player fe_sad
Narrator: You look at him through the hole in the blanket. He's thirty years old, and he's holding a rolled-up sock.
* [FREE w3_like "He's guessed your hand right, every year."]
    Player: He's guessed your hand right, twenty times running. You don't do that with people you might not like. # fe_neutral
    Narrator: It's quiet for a while. Then there's a hand in the hole in the blanket. It's palm up. # player fe_shy # elias fe_shy # FadeToBG moment_hole
    { chosen == "elias":
        Narrator: You put yours into it. It fits.
    - else:
        Narrator: You put a roll into it, one of those with raisins. It closes. In the morning he's still holding it. # player holds bread
    }
* [FREE w3_joke "Then we'll keep Ragna."]
    Player: Then we'll keep Ragna, and send him the bill. # fe_happy
    Narrator: "I'm not for sale," says Ragna, from the dark. "I can be had for coffee." # player fe_surprised
    Narrator: You hear him laugh into the sock. A bit later he's asleep. He sleeps as he rows. He drops his left. # player fe_happy # elias fe_happy
- -> calm

=== calm ===
CMD FadeToBG norrey_landing
CMD PlayMusic night_water
Narrator: On the third night it stops. You wake up because there's nothing to hear. # with player elias_coat # player fe_surprised
Elias_coat: He'll be getting his oars now. # fe_surprised
Player: So are you. # fe_neutral
Narrator: He looks at what he's got in his hands. Then you both see it. You'll pass each other again, in the dark. You could keep it up for years. # player fe_surprised # elias fe_surprised # FadeToBG moment_halfway
Elias_coat: Somebody has to be home. # fe_sad # player fe_sad
Player: Yes. But who? # fe_neutral
{ third == "tilda":
    Tilda: You could both stay where you are, and grow old. You've had the practice. # fe_neutral # player fe_happy
- else:
    Corvin: In business one would propose a third place. Then both parties are equally cold. # fe_neutral # player fe_happy
}
Narrator: Elias has lit the lantern. He gives you the shutter. # elias holds lantern
Elias_coat: You say it. I'd only ask him what he thinks. # fe_shy # holds lantern # player fe_shy
* [FREE w3_stay S-T-A-Y. We're coming home]
    ~ meeting = "saltmere"
    -> to_saltmere
* [FREE w3_come C-O-M-E. We'll put the kettle on]
    ~ meeting = "norrey"
    -> to_norrey
* [PRICE_TIER 3 ID w3_bank H-A-L-F-W-A-Y. At the Constance]
    -> to_bank

=== to_saltmere ===
Narrator: S-T-A-Y, you send. P-U-T-T-H-E-K-E-T-T-L-E-O-N. The lamp answers with one letter. It's a K. It takes him three tries. # player fe_happy
CMD FadeToBG harbor_day
CMD PlayMusic harbor_theme
Narrator: You come in at noon, in all the light that there is in January. The whole town's on the quay, in its Sunday coats. It has left a gap in the middle.
Narrator: In the gap there's a man, holding the rope. He's holding it very straight. # with tomas # tomas fe_sad
Narrator: Elias brings her in. He's landed here all his life. He hits the quay so hard that {third == "tilda":Tilda|Corvin} sits down. # aside
Tomas: You dropped your left. # fe_shy # player fe_shy # with player elias_coat
Elias_coat: I know. # fe_sad # tomas fe_sad # player fe_shy
-> embrace

=== to_norrey ===
Narrator: C-O-M-E, you send. And since there's time: N-O-H-U-R-R-Y. He's already gone. It's Jonah who answers. HE FORGOT HIS HAT. # player fe_happy
CMD FadeToBG norrey_day
CMD PlayMusic harbor_theme
Narrator: Elias waits on the landing stage from six o'clock. Behind him stand forty people who don't care for visitors, with a cake. # with player elias_coat # elias fe_sad
Narrator: At noon there's a dot. At one it has oars. He rows with his back to you, as you do. To see who's there he'd have to turn round.
Narrator: He doesn't turn round. He comes in the last hundred yards slower and slower. Then he ships his oars and just sits there, with his back to his son. # player fe_sad
Elias_coat: You're a point too far west. # fe_shy # player fe_shy
Narrator: The back begins to shake. And then he looks over his shoulder. # elias fe_sad
Tomas: I always am. There's a current. # fe_sad # player fe_shy # elias fe_sad
-> embrace

=== to_bank ===
~ meeting = "bank"
Narrator: H-A-L-F-W-A-Y, you send. A-T-T-H-E. And before you've got any further, the other lamp finishes it. C-O-N-S-T-A-N-C-E. # player fe_surprised # elias fe_surprised
CMD FadeToBG constance_stern
CMD PlayMusic harbor_theme
Narrator: It's the lowest tide of the winter. The bank has come right up out of the sea, white with frost.
Narrator: The stern's lying on it like a house that somebody forgot to build the rest of.
Narrator: You're the first. Elias walks round her. He puts his palm on the letters, and takes it away. They're dry. # aside
Narrator: From the other side of her there's a cough. Somebody's been standing there for a while, with his palm on the wood, and doesn't know how one begins. # player fe_surprised # elias fe_surprised # with player elias_coat
Elias_coat: Is that you? # fe_sad # player fe_sad
Narrator: "It depends," says the other side of the ship. "Are you cross?"
Elias_coat: Yes. # fe_sad
Narrator: "Good," it says. "I'd have been worried."
Narrator: They go round. They both go to the left. So they have to go round again. # aside
Tomas: There you are. # fe_sad # player fe_shy # elias fe_sad
-> embrace

=== embrace ===
CMD PlayMusic warm_evening
Narrator: He has a button sewn on with black thread. He has grey hair, and Elias's ears, and he's holding out his hand, as you do to a gentleman. # player fe_shy # elias fe_sad # FadeToBG moment_father
Tomas: That's my coat. # fe_surprised # elias fe_surprised # FadeToBG moment_father
Elias_coat: It fits. # fe_sad # tomas fe_sad
Narrator: Elias looks at the hand. There's a scar across the thumb, where a chisel once slipped. He has the same one.
CMD FadeToBG moment_arden
Narrator: Then there isn't any hand. There's only coat.
Narrator: They don't make a sound. They rock a little, like a boat when somebody's got in.
Narrator: It's Elias who's the taller one.
{ measured:
    Narrator: Over his son's shoulder, Tomas Arden puts up one hand. He lays it flat on Elias's head, and moves it across to his own. He's measuring.
- else:
    Narrator: "You're tall," says Tomas Arden, into a collar. "They always said yes, when I asked. I thought they were being kind."
}
CMD FadeToBG {meeting == "bank":constance_stern|{meeting == "norrey":norrey_day|harbor_day}}
{ kept_parcel:
    Narrator: Elias unbuttons his coat. The last parcel has gone rather flat. He holds it out. # with player elias_coat tomas # elias fe_shy # tomas fe_surprised
    Elias_coat: I kept one. So that there'd be one left. You open it. # fe_shy # tomas fe_surprised # FadeToBG moment_father
    Tomas: It's my own rule. I know what it is. I wrapped it. # fe_neutral
    Narrator: He opens it all the same. He undoes the knot, he doesn't cut it. He acts surprised, so badly that Elias has to look at the sea. # tomas fe_surprised # elias fe_shy # player fe_happy
- else:
    Elias_coat: I hung up your rule. It's on its nail. # fe_shy # with player tomas # tomas fe_surprised
    Tomas: You'll want that. I've still got my thumbs. # fe_shy # player fe_shy # FadeToBG moment_father
}
{ painted:
    Elias_coat: I gave your E its second coat. On the stern. # fe_shy # with player tomas
    Tomas: I'd left that one on purpose. So that I'd have to go back. # fe_neutral # player fe_happy
    Narrator: Elias looks at him as you look at a mirror that's been hung in a new place.
- else:
    Elias_coat: You've only done one coat on the E. # fe_neutral # with player tomas
    Tomas: I always leave one. Then you've got to come back. # fe_shy
    Narrator: Elias thinks of a pedal in a drawer. # elias fe_shy # player fe_shy
}
Tomas: And you're the keeper. You're Hester's. # fe_neutral # player fe_shy # FadeToBG moment_hester
{ answered:
    Tomas: You said good evening. I'd been at it for two months. I'd begun to think it was only manners. # fe_sad # player fe_shy
    Player: I'd never worked a shutter before. I was afraid I'd said something rude. # fe_shy
- else:
    Player: I'm sorry I never answered. I had my hand on the shutter. # fe_sad
    Tomas: I could see it was on. That was the answer. I only wanted to say I'd seen. # fe_neutral # player fe_sad
}
Tomas: She signed a paper, and I signed a paper. Neither of us ever knew about the other. We'd have had such a laugh. # fe_sad # player fe_shy # elias fe_sad
-> stone

=== stone ===
CMD FadeToBG cape_road_night
CMD PlayMusic night_water
Narrator: Tomas was in Saltmere for three days, and he never went to look at the stone. He wanted to go with somebody.
Narrator: So that evening you all go up the cape road. The beam comes round. He reads his name a bit at a time. # aside
Tomas: It's good lettering. # fe_sad # with player elias_coat
Elias_coat: I brought you a rose every year. The first one isn't good. # fe_shy # tomas fe_surprised # player fe_shy
Narrator: They're lying there, all of them, in a row. He takes up the first. He turns it to the light. # tomas fe_sad # tomas holds rose # FadeToBG moment_rose
Tomas: You went against the grain. # fe_neutral # holds rose
Elias_coat: I was eleven. # fe_neutral # tomas fe_shy
Narrator: He doesn't put it back. He puts it in his buttonhole. It hasn't much of a shape, and it's grey, and he wears it for the rest of his life. # elias fe_shy # aside # FadeToBG norrey_buttonhole
Narrator: The mason's come up the hill with his chisel. He asks, in a businesslike way, if it's to come off. # player fe_surprised # elias fe_surprised # FadeToBG moment_rose
* [FREE w3_off "Take it off."]
    Player: Take it off. He's home. # fe_happy
    Narrator: It needs forty strokes. Tomas counts them. What's left is a smooth place, rather wide, above three other names. # aside # FadeToBG norrey_smooth
    Tomas: That looks like a missing tooth. # fe_neutral # FadeToBG moment_rose
    Elias_coat: It looks like you. # fe_happy # tomas fe_happy # player fe_happy
* [FREE w3_add "Leave it. Add a word."]
    Player: Leave it where it is. He was with them. Only add a word. # fe_neutral
    Narrator: The mason thinks. Then he cuts it, small, behind the name, in brackets. (LATE), it says. # player fe_shy # elias fe_shy # aside # FadeToBG cape_road_night
    Tomas: That's Anna's joke. She'll want it back. # fe_happy # player fe_happy # elias fe_happy # FadeToBG moment_rose
- -> gate

=== gate ===
Narrator: Then he asks for Anna. Elias takes him as far as the churchyard gate, and waits there, with both their caps. # without tomas # elias fe_sad # player fe_sad # FadeToBG cape_road_night # with player elias_coat
Narrator: It takes about as long as a supper. You can hear that he's talking. Now and then he stops, as you do for somebody who's got a word in.
Elias_coat: What does she say? # fe_sad
Tomas: That it's in the oven. # fe_sad # player fe_shy
-> ending

=== ending ===
CMD FadeToBG cottage_room
CMD PlayMusic cottage_clock
Narrator: He won't stay. He tells you over the rolls. He's allowed the ones with raisins now. # with player elias tomas
Tomas: There's Ragna. There's a roof that wants doing. And I've been dead here for twenty-one years. I can't just walk in and want my chair. # fe_sad # holds bread # elias fe_sad # player fe_sad # FadeToBG moment_raisins
{ told_off:
    Elias: I'm still angry. It's going to take a while. I'd like you to be there for it. # fe_sad # tomas fe_surprised
    Tomas: How long do you think? # fe_neutral
    Elias: Years. Sundays. # fe_shy # player fe_shy # tomas fe_shy
- else:
    Elias: I was going to say I understand. I don't want to understand. I want you to come on Sundays. # fe_shy # player fe_shy # tomas fe_surprised
}
* [FREE w3_sundays "Sundays here. Wednesdays there."]
    Player: Sundays here, Wednesdays there. There's a boat. There are two, and you both drop your left. # fe_happy
    Narrator: They shake hands on it, as if it were timber. On the first Wednesday there's somebody new in the green boat. It's Ragna. She's come for coffee. # elias fe_happy # tomas fe_happy
    Narrator: By spring there's a timetable on the quay. It's the captain's idea. It says NORREY and a price, and under it, in pencil: "Ardens free." # FadeToBG harbor_day # aside
* [FREE w3_lamps "Stay where you are. Just say good night."]
    Player: Stay where you are. You've got a light, and so have we. Only say good night. Every night. And not just three letters. # fe_sad
    Narrator: So that's how it's done. At ten to ten he says two long, one short. And then he says what he's had for supper, and that the cradle's gone out again, to twins. # elias fe_shy # tomas fe_shy # player fe_shy
    Narrator: It takes an hour. The ships complain. Jonah's had it put on the charts: "Saltmere Light. Fixed and burning. Chatters."
- -> by_spring

=== by_spring ===
{ noise:
    Narrator: In March the captain sends you a parcel. {noise == 1:It's a new rope for the fog bell|It's four new saucepans}, and a metronome. # aside # FadeToBG norrey_metronome
}
Narrator: The first ferry of the year brings a man with a suitcase and a plant. He has a single ticket. On the quay stands Tomas Arden, and turns his hat round. # FadeToBG harbor_day # with ansel tomas # ansel fe_surprised # tomas fe_shy
Narrator: "You'll be the boy who played," he says. "I had it from your father every December. The slow part. He did it on the table, with both hands."
Narrator: Ansel Moon gives him the plant to hold. It's some time before he can take it back. # ansel fe_sad # FadeToBG moment_plant
{ chosen:
- "elias":
    Narrator: And in the boathouse there are two chairs without a C. The second one's been finished since February. He's waiting for you to notice. You noticed in February. # without ansel tomas # with player elias # player fe_shy # elias fe_shy # FadeToBG harbor_day
- "ansel":
    Narrator: Then he sees you. From the gangway to you it's forty steps. He'd know. He doesn't count a single one of them. # without tomas # with player ansel # player fe_shy # ansel fe_happy # FadeToBG harbor_day
- else:
    Narrator: By May three men have asked you, if you count the captain. "Come back when it's light," you say. They do. They bring soup. # without ansel tomas # with player # player fe_happy # FadeToBG harbor_day
}
-> log

=== log ===
CMD FadeToBG lantern_room
CMD PlayMusic lantern_room
Narrator: But that comes later. Tonight the stairs are creaking, and it's Elias, with soup. He was passing upwards. # with player elias # player fe_happy
Narrator: He puts the bowls on the floor, by the lamp. You count them. # aside # FadeToBG norrey_three
Narrator: There are three. Behind him somebody's coming up who has to rest at every twentieth step. # player fe_surprised # FadeToBG lantern_room # with player elias
Narrator: Fifty-eight, you count. Fifty-nine. He steps over sixty.
{ meeting == "norrey":
    Tomas: I left my hat. # fe_neutral # player fe_shy # elias fe_shy
}
Tomas: I sat up here for three nights, looking for you two. I'd like to see it with nobody out there. # fe_shy # player fe_shy # elias fe_shy
{ first_word == "kettle":
    Narrator: Somebody's been at the kettle with a small brush. KEMTLE, it says. The serifs are very good. # player fe_happy # elias fe_happy # aside # FadeToBG norrey_serifs
}
Narrator: So he sits down on your stool. He looks out, over the roofs and the stone, to where there's nothing. It's ten to ten. # aside # FadeToBG lantern_room
CMD PanToBG lantern_room_sea
Narrator: There isn't a light out there. Nobody's signalling. For the first time since November it's simply dark.
Elias: Is it good? The soup? # fe_neutral # FadeToBG moment_supper # with player tomas
Tomas: It wants salt. # fe_neutral
Narrator: You take the log on your knees. Two heads bend over two bowls, and they have the same ears. The beam goes round. # elias fe_happy # tomas fe_happy # player fe_happy
Narrator: [i]"18 January. Frost. Wind none,"[/i] you write. You sharpen the pencil for the rest of it. It's only two words, and you'd like them to be neat. # player holds ledger
Narrator: [i]"All in."[/i] # player fe_shy
-> END

// Mooring Lights: The Winter Boat, chapter 1: Coal, Coffee, Post

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of2_knit"
VAR haircut = "hr3_braid"
VAR somePreviousOutfit = "of2_knit"
VAR somePreviousHaircut = "hr3_braid"
VAR isPremiumOutfitOn = false

VAR answered = 0        // she answered the light at sea
VAR opened_with = "town"    // who was there when the crate was opened: town or elias
VAR winter_outfit = "of5_oilskin"
VAR bowl = 0            // she left the third bowl of soup by the lamp
VAR kept_parcel = 0     // the last parcel stayed shut
VAR chosen = "elias"    // to whom her heart belongs: elias, ansel or light, as in the first book
VAR noise = 0           // what brought the winter boat in: 1 the fog bell, 2 Gran's saucepans

-> watch

=== watch ===
CMD FadeToBG lantern_room
CMD PlayMusic lantern_room
Narrator: In January Saltmere has two hours of daylight and one topic of conversation.
Narrator: It's not the weather. It's the winter boat, which comes once, if it comes.
Narrator: You sit by the lamp with your feet on its warm iron foot. The dark window keeps you company.
CMD OpenFaceCloset
CMD OpenHairCloset winter hr3_braid
Narrator: You sharpen the pencil. A keeper signs for her night, Tilda says, or it didn't happen.
CMD EnterName player_name Who has the watch?
Narrator: [i]"14 January. {player_name} Pell. Frost. Fog. Nine mittens found, none of them a pair."[/i] # with player # player holds ledger
Narrator: Then it's ten to ten, and you put the pencil down. # player holds nothing
CMD PanToBG lantern_room_sea
Narrator: Long. Long. Short. # FadeToBG lantern_room_signal
Narrator: Every night since November. There's never a boat there. Jonah has asked every radio from here to Norway.
Elias: Still on time. # fe_neutral # FadeToBG moment_upwards # with player
Narrator: He has brought soup. He stands behind your chair, where he can see it and not look as if he's looking. # player fe_happy
Player: You needn't come up every night. # fe_sad
Elias: I was passing. # fe_neutral
Player: It's a lighthouse. On a cliff. # fe_happy
Elias: I was passing upwards. # fe_neutral
Narrator: Nobody says his father's name. But Elias always brings three bowls. # player fe_sad # elias fe_sad
Narrator: The lamp has a shutter. You've oiled it. You've never dared to use it. # player fe_neutral # elias fe_neutral
Player: What if we just said something back? # fe_neutral
* [FREE w1_answer Answer: long, long, short]
    ~ answered = 1
    Narrator: The shutter is heavier than it looks. Long. Long. Short. Nearly home.
    Narrator: Out there, nothing. A minute. Two. Elias has stopped breathing, as far as you can tell. # player fe_surprised # elias fe_surprised
    Narrator: Then the small light comes on once more, and stays on. It stays on for as long as it takes to cry. # FadeToBG lantern_room_signal # aside
    Elias: That isn't in the signal. # fe_surprised # player fe_surprised # with player
    Player: No. I think that's a person. # fe_surprised # instant_emotion
* [FREE w1_wait Not yet]
    Narrator: You leave your hand on the shutter, and leave the shutter shut. # elias fe_sad # player fe_sad
    Elias: Thank you. # fe_sad # player fe_shy
    Narrator: He says it to the soup.
- Narrator: The radio on the wall clears its throat. "Saltmere Light, harbour radio," says Jonah's voice. "Are you decent?" # player fe_surprised # elias fe_surprised # FadeToBG moment_radio
Player: We're having soup, Jonah. # fe_happy
Narrator: "Then put the lid on," says the radio. "I have the winter boat, eight miles out, in fog, with a captain who's singing."
Elias: Singing's bad? # fe_neutral
Narrator: "He sings when he can't see. He's got to the hymns." # player fe_surprised # elias fe_surprised
CMD TimerStart 10 1
Narrator: "He needs something to steer by. The lamp's no use in this. What else have you got up there that's loud?"
* [FREE w1_bell The fog bell]
    Narrator: The rope comes off in your hand. So Elias rings it the other way, with a soup ladle. # FadeToBG lantern_ladle # aside
    ~ noise = 1
* [FREE w1_pans Gran's saucepans]
    Narrator: You own four saucepans. By midnight you own four sieves. It carries for miles. # FadeToBG lantern_sieves # aside
    ~ noise = 2
- Narrator: "He says, whoever that is, they've no sense of rhythm," says the radio, "and he'd like to marry them." # player fe_happy # elias fe_happy # FadeToBG moment_radio
-> spoken_for

=== spoken_for ===
CMD PlayMusic warm_evening
Narrator: "He means it," says the radio. "He'd like to know if the keeper's spoken for. There's a line for it on the form." # player fe_surprised # elias fe_surprised
* [FREE w1_elias "Tell him yes. He's just brought me soup."]
    ~ chosen = "elias"
    Narrator: Behind you somebody puts down a spoon, and picks it up again. # player fe_shy
    Elias: It wants salt. # fe_shy
    Narrator: "Noted," says Jonah. "In ink." # player fe_happy
* [FREE w1_ansel "Tell him yes. He rings at a quarter to ten."]
    ~ chosen = "ansel"
    Narrator: The telephone's still warm. The ferry stopped for the winter in the week that Ansel Moon had packed. # player fe_shy # elias fe_neutral
    Narrator: The winter boat takes no passengers. He has asked it twice, in writing. # player fe_sad
    Elias: What did he say? # fe_happy # player fe_shy
    Player: He asked after the damper. # fe_shy
    Narrator: "I never listen," says Jonah. "I only hear when it gets quiet. It gets very quiet."
* [FREE w1_light "Tell him the lamp asked first."]
    ~ chosen = "light"
    Narrator: "That's what I told the last one," says Jonah. "I've put, 'Call again when it's light.'" # player fe_happy # elias fe_happy
    Elias: It's a lighthouse. # fe_neutral
    Player: I know. # fe_happy
- -> bowls

=== bowls ===
Narrator: At midnight the singing stops, and something large and relieved bumps against the quay. You gather up the soup things. # player fe_neutral # elias fe_neutral
Narrator: Your bowl's empty. His is empty. The third one's full. It always is. He carries it up hot every night, and every night he carries it down cold. # player fe_sad # elias fe_sad # FadeToBG moment_third
Player: Who's it for, Elias? # fe_sad
Elias: It's easier to cook for three. # fe_shy
Player: It's soup. It's easier to cook for nine. # fe_happy
Elias: Then I've been holding back. # fe_shy
* [FREE w1_bowl Leave the third bowl by the lamp]
    ~ bowl = 1
    Narrator: You put a saucer on it. You lay the spoon beside it, with its handle to the stairs, as you do for people who come in late. # player fe_shy # elias fe_sad # aside # FadeToBG lantern_kept
    Elias: It'll be cold. # fe_neutral # FadeToBG lantern_room # with player # player fe_shy
    Player: It's standing next to the warmest thing in Saltmere. # fe_neutral
    Narrator: He squares the spoon. Twice. # elias fe_shy # player fe_shy
* [FREE w1_jonah Take it down to Jonah]
    Player: Jonah's been sitting out on that mole since noon. He'll be eating his pencil. # fe_neutral
    Elias: He'll say he's on duty. # fe_neutral
    Player: Then we'll say it's a weather report. # fe_happy
    Narrator: He carries it down a hundred and twelve steps and doesn't spill a drop. It's the first time it has gone to anybody. # elias fe_happy
- -> quay

=== quay ===
CMD FadeToBG quay_fog
CMD PlayMusic harbor_theme
Narrator: At one in the morning all Saltmere stands on the quay, with candles and wheelbarrows.
CMD OpenCloset winter of5_oilskin winter_outfit
CMD UnlockCloset
Mira: Coffee! It's coffee! I've been serving roast acorns since Tuesday and lying to people's faces! # fe_happy # with player # player fe_happy
Corvin_apron: Thirty sacks of coal, signed for. Mind the apron, it's clean. # fe_neutral # holds list
Narrator: Corvin Lisle does the washing-up at Mira's now. He does it as if he were being painted. # corvin fe_happy # player fe_happy
Player: It suits you. # fe_happy
Corvin_apron: I've been told I have a gift for glasses. I try not to let it change me. # fe_happy
Tilda: Is there marmalade? # fe_neutral # player fe_happy
Corvin_apron: There are forty jars, Tilda. # fe_neutral
Tilda: I didn't ask about you lot. # fe_neutral
Narrator: The captain of the winter boat comes down the gangway. He has ice in his beard, and he's looking for somebody. # player fe_surprised
Narrator: "Who was it?" he says. "With the noise?" # player fe_shy
Narrator: Elias points at you. You point at Elias. # elias fe_shy # FadeToBG moment_disposal
Narrator: The captain looks from the one to the other. "I've a widow in every port," he says, "and none of them can keep time. I'm at your disposal." # player fe_surprised # elias fe_surprised # FadeToBG moment_disposal
Player: Which of us? # fe_happy
Narrator: "I'm at sea ten months of the year," says the captain. "I'm not particular."
Elias: She's got a lighthouse to run. # fe_neutral # player fe_surprised
Player: He's got a boat to finish. # fe_neutral
Narrator: The captain nods, like somebody who has been turned down by better people.
Narrator: Then come the post sacks. There's a letter for you, in your mother's capitals. It has been opened and shut again three times. # player fe_surprised # player holds letter # FadeToBG quay_fog # with player elias
Player: She says she's thinking about thinking about a visit. # fe_happy # holds letter
Elias: That's further than the ferry goes. # fe_happy
Narrator: Last of all they lower a crate. It's as long as a child's bed, and it's so light that it swings. # player fe_surprised # elias fe_surprised # aside # FadeToBG quay_crate
Mira: Who's it for? It says... "The Kettle, Saltmere." # fe_surprised # player fe_surprised # elias fe_surprised # FadeToBG quay_fog # with player elias
Mira: That's me! That's my sign! Two long, one short. Nobody calls it that. Nobody [i]knows[/i] to call it that. # fe_surprised
Corvin_apron: There's no sender. Loaded at Norrey, the captain says. A woman brought it on a sledge. # fe_neutral # without elias # player fe_surprised # mira fe_surprised
Player: What's at Norrey? # fe_neutral
Corvin_apron: Sheep. A light that looks the other way. Forty people who don't care for visitors. It's fourteen miles off. # fe_neutral
Narrator: Elias has crouched down. He isn't reading the label. He's looking at the corners. # without corvin mira # FadeToBG moment_joint # with elias # elias fe_surprised
Elias: Dovetails. Cut by hand. # fe_neutral
Narrator: He puts his own thumb into the joint. You know that joint. You sleep under a shelf that has it. # player fe_surprised
Elias: My father cut them with one narrow pin. At the end. Everyone told him it was wrong. # fe_surprised # player fe_surprised
Elias: I cut them like that. I never met anyone else who did. # fe_sad # player fe_sad
Narrator: It has gone very quiet for a quay with forty jars of marmalade on it.
* [FREE w1_town Open it here, with everyone]
    -> town
* [PRICE_TIER 103 ID w1_boathouse Take it to the boathouse, with only Elias]
    -> alone

=== town ===
Player: Here. You've all waited for that boat. # fe_neutral # FadeToBG quay_fog # with elias
Mira: If it's a body, I'm closing early. # fe_surprised # elias fe_sad # player fe_neutral
Jonah: I've come without my headphones. I thought somebody ought to hear this properly. # fe_neutral # without mira
Tilda: Tomas rowed to Norrey once, for a bet. It took him a day. Then he was sick for two. # fe_neutral # without jonah # elias fe_surprised # player fe_surprised
Mira: What was the bet? # fe_neutral # without player
Tilda: That he wouldn't. # fe_neutral
Elias: You never told me that. # fe_surprised
Tilda: You never asked me about the ones he won. # fe_sad # elias fe_sad
Narrator: Tilda holds the lantern. Corvin hands Elias a coal chisel, handle first, and then steps back out of the light. # tilda holds lantern # without mira # with player # player fe_sad # elias fe_sad
-> crate

=== alone ===
~ opened_with = "elias"
Player: Mira, can it be your crate tomorrow? # fe_neutral # FadeToBG quay_fog # with elias
Mira: It can be my crate in spring. Go. # fe_sad # player fe_shy
CMD FadeToBG boathouse_night
CMD PlayMusic boathouse_plane
Narrator: He lights the lamps. He sweeps the floor. He puts his tools in order of size. You let him. # aside
Elias: If it's from him, he was fourteen miles away. # fe_sad # FadeToBG moment_box
Player: Yes. # fe_sad
Elias: You can see Norrey from my roof. On a good day. I've sat up there and eaten [i]sandwiches[/i]. # fe_angry # player fe_sad
Narrator: He has never raised his voice in here. On their hooks the saws are humming.
Player: We can also not open it. We can be two people with a box. # fe_neutral
Elias: For how long? # fe_neutral
Player: I've got soup for three days. # fe_shy
CMD PlayMusic warm_evening
Narrator: He laughs, and it breaks in the middle. He puts his forehead on your shoulder and leaves it there. # elias fe_sad # player fe_sad # FadeToBG moment_shoulder
Elias: You smell of soup. # fe_shy # player fe_shy
Narrator: You stand like that until, up in the tower, the soup has surely gone cold. Then he gives you the hammer, and keeps the chisel.
-> crate

=== crate ===
CMD PlayMusic lantern_mystery
Narrator: The lid comes up without a sound. Whoever made it waxed the nails. # without mira # player fe_surprised # elias fe_surprised # FadeToBG moment_crate
Narrator: Inside there are parcels. Small, long, heavy for their size. Each one's tied with a bow by someone who couldn't tie bows.
Player: They've got dates on them. Twenty-fifth of December. All of them. # fe_surprised
Narrator: The paper of the lowest is brown and soft as cloth. The year on it is the year you left. # player fe_surprised # elias fe_sad
Narrator: Elias undoes the knot. He doesn't cut it.
Elias: A chisel. # fe_sad # player fe_sad
Narrator: Quarter inch. A boy's size. The handle is turned to fit a hand of ten.
Narrator: The next one's a little bigger. So is the next. They grow, year by year, at the pace of a hand that nobody had measured.
Elias: He guessed. # fe_sad # player fe_sad
Narrator: He lays the last but one across his palm. It fits as if it had been poured. # FadeToBG moment_chisels
-> count

=== count ===
{ opened_with == "town":
    Corvin_apron: Nobody here ever wrote to Norrey. After the Constance, the company thought it wiser. # fe_sad # player fe_sad # elias fe_sad # FadeToBG quay_fog # with player elias
    Tilda: The company wants its ears boxed. # fe_angry
    Corvin_apron: It's washing up as fast as it can. # fe_sad # elias fe_sad
- else:
    Elias: I've bought all these. One after the other. I've got every one of them at home, in the wrong size. # fe_sad # player fe_sad # FadeToBG moment_crate
}
Player: Elias, how many Christmases is it? Since the Constance. # fe_neutral # without corvin tilda # with elias # elias fe_sad # FadeToBG moment_crate
Elias: Twenty-one, with this one. # fe_neutral
Player: There are twenty-one parcels. # fe_surprised # elias fe_surprised
Narrator: You hold the top one to the light. The paper's white. The ink has smudged a little.
Narrator: There's a flake of snow under the string, and it hasn't melted yet. # player fe_surprised # elias fe_surprised # aside # FadeToBG boathouse_flake
{ answered:
    Player: Last night somebody out there left a light on for us. # fe_surprised # elias fe_surprised # FadeToBG moment_crate
- else:
    Player: Somebody's out there every night at ten to ten. And we've never once said good evening. # fe_sad # elias fe_sad # FadeToBG moment_crate
}
-> one_left

=== one_left ===
CMD PlayMusic boathouse_plane
-> last_parcel

=== last_parcel ===
Narrator: It's the only one that's still shut, and it's the wrong shape. It isn't long, it's flat, and something in it slides. # without corvin tilda # player fe_sad # elias fe_sad # FadeToBG moment_last
Narrator: He holds it by the string. He's opened twenty presents tonight. He looks like a boy who has eaten too much and can see the cake.
Elias: If I undo that, there aren't any more. # fe_sad # player fe_sad
* [FREE w1_open "Then you'd better know what it is."]
    Player: Then you'd better know what it is. # fe_neutral
    Narrator: It's a folding rule, in boxwood. It's two yards long, and worn white at the hinges. It isn't new at all. It's somebody's own. # player fe_surprised # elias fe_surprised # aside # FadeToBG boathouse_rule
    Elias: That hung on his belt. I wasn't allowed to touch it. I used to measure the cat. # fe_sad # player fe_sad # FadeToBG moment_last
    Narrator: He unfolds the first foot of it, and the second. There's a pencil mark at four foot three. He puts his thumb over it, quickly. # aside # FadeToBG boathouse_pencil_mark
    Elias: That's me. # fe_sad # player fe_sad # FadeToBG moment_last
* [FREE w1_shut "Keep it shut. Have something left."]
    ~ kept_parcel = 1
    Player: Keep it shut, then. You needn't finish everything. I've been told it's horrible. # fe_shy
    Narrator: He looks at you across the lantern. Then he pushes the parcel into his jersey, on the left, and keeps his hand on it. # elias fe_shy
    Elias: For when I see him. # fe_neutral # player fe_shy
    Narrator: He hears what he's said. Until tonight it has always been "if". # player fe_surprised # elias fe_surprised
- Narrator: You've both turned to the north. There's nothing to see there. There's fog. # player fe_neutral # elias fe_neutral
Elias: Fourteen miles. I said no lamp could do it. # fe_sad # player fe_sad
-> under_a_slat

=== under_a_slat ===
CMD PlayMusic lantern_mystery
-> bottom

=== bottom ===
Narrator: The crate's empty now. You tilt it to the light, to make sure. In the bottom, under a slat, lies a sheet of paper.
Narrator: It's a printed form. You'd know that letterhead anywhere. Northern Mutual, Marine Losses. The date is the second of December, the year you left. # player fe_surprised # elias fe_surprised # player holds letter # FadeToBG moment_slip
Player: That's three weeks after the Constance went down. # fe_surprised # holds letter
Elias: Read it. # fe_sad
Player: "The undersigned agrees..." # fe_neutral # holds letter
Narrator: You stop, and read it to yourself first. It doesn't get any better. # player fe_sad # elias fe_surprised
Player: "The undersigned agrees to have drowned." # fe_surprised # holds letter # elias fe_surprised # instant_emotion
Narrator: There's a stamp. There's a witness, H. M., in small, tired letters. And beside it there's a signature, as square as if it had been cut with something.
Elias: That's his hand. # fe_surprised # player fe_surprised
Narrator: There's a stone on the cape road with his name on it. You've stood in front of it in the rain. So has Elias, every year, with a rose. # player fe_sad # elias fe_sad
Elias: He wasn't lost. He [i]signed[/i] for it. # fe_angry # player fe_surprised
Narrator: He puts the lid back on the crate and squares it. Then he looks round for his oars.
-> END

// Mooring Lights: The Winter Boat, chapter 2: Forty People Who Don't Care for Visitors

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
VAR crossing_outfit = "of5_oilskin"
VAR third = "tilda"     // who went along: tilda or corvin
VAR hailed = 0          // she called to the boat in the fog
VAR painted = 0         // the last letter on the stern got its second coat
VAR measured = 0        // she held the pencil at the door post
VAR chosen = "elias"

-> morning

=== morning ===
CMD FadeToBG harbor_day
CMD PlayMusic harbor_theme
Narrator: In January the sun comes up at eleven, looks at Saltmere, and thinks better of it. You've got until one.
Narrator: Elias has been loading the green boat since four. He's put in two oars, a sail, a compass, and a jar of nails. # aside
Narrator: He's wearing his father's blue coat. He'd taken it off the nail, hung it back, and taken it off again. # elias fe_sad # with elias_coat
Player: What are the nails for? # fe_neutral # FadeToBG moment_nails
Elias_coat: I don't know what one takes. # fe_sad # player fe_sad
Narrator: Half the town is standing about on the quay and not giving advice.
Jonah: I've rung up the mainland. I thought he ought to know. Ansel, I mean. It's his father's initials. # fe_sad # player fe_surprised # elias fe_surprised
Player: What did he say? # fe_sad
Jonah: He was quiet for one minute and forty seconds. Then he said, my father knew where he was, the whole time. And then he asked if the form had a number. # fe_neutral
Jonah: It's a seventeen B. There's no such form. His father must have typed it himself. # fe_surprised # elias fe_surprised # player fe_surprised
Elias_coat: He sat on an island with a cup of tea and signed that he was dead. I learned to shave off a jam label. # fe_angry # player fe_sad # jonah fe_sad
Player: You don't know why he did it. # fe_neutral
Elias_coat: No. I'm going to row fourteen miles and ask. # fe_angry # player fe_surprised
Mira: I've packed you rolls. I've packed rolls for him too. They're the plain ones. He can have the ones with raisins when he's explained himself. # fe_angry # holds bread # player fe_happy # FadeToBG harbor_day # with player elias_coat
CMD OpenCloset winter of5_oilskin crossing_outfit
{ crossing_outfit == "of6_lantern":
    Mira: In that? It's the North Sea, love, not a reception. # fe_surprised # with player # player fe_shy
    Player: I'm meeting his father. # fe_shy
    Mira: ...I'll get you a blanket. I'll get you four. # fe_happy
- else:
    Mira: Good. You'll freeze, but you'll do it sensibly. # fe_neutral # with player # player fe_happy
}
Elias_coat: There's room for one more. Somebody has to bail. # fe_neutral # player fe_surprised
Narrator: Two people have stepped forward. They look at each other as if they'd both ordered the last cake. # without mira elias # with player tilda corvin # player fe_surprised
Tilda: I taught that man to drink. I've got a right to shout at him. # fe_angry
Corvin: I've brought my father's letter book. If there's an explanation, it'll be in there. He never threw away a thing he was ashamed of. # fe_sad # holds ledger # tilda fe_angry # player fe_sad
* [FREE w2_tilda Take Tilda]
    ~ third = "tilda"
    Player: Tilda. Can you bail with that knee? # fe_neutral
    Tilda: I don't bail with my knee. # fe_neutral
    Narrator: Corvin helps her aboard. At the last moment he puts the letter book into her lap, under the oranges, and looks the other way. # tilda holds ledger # corvin holds nothing # corvin fe_sad # tilda fe_surprised
* [FREE w2_corvin Take Corvin]
    ~ third = "corvin"
    Player: Corvin. You've got the papers. And you've got a gift for wet things. # fe_happy
    Corvin: I've only got the one pair of shoes. # fe_neutral
    Narrator: He takes them off, ties them together and hangs them round his neck. Tilda throws him an orange. It hits him rather hard. It's a present. # tilda fe_happy # corvin fe_surprised # player fe_happy
- -> watch_over

=== watch_over ===
Player: And who minds the lamp? # fe_neutral # without corvin tilda
Mira: Me! I've watched you do it. You turn the thing and then it's bright. # fe_happy # player fe_surprised
Jonah: I'll be with her. I'll bring the manual. # fe_neutral
Mira: There's a manual? For a [i]lamp?[/i] # fe_surprised
{ bowl:
    Player: There's a bowl of soup up there. Don't clear it away. # fe_shy
    Mira: Whose is it? # fe_neutral
    Narrator: You look at Elias. He's counting the nails. # without jonah # with elias_coat # elias fe_shy
    Mira: Right. I'll put it on the warm bit. # fe_sad # player fe_shy
- else:
    Player: And put the kettle on at ten to ten. It's in the instructions. # fe_neutral
    Jonah: I know. I wrote it in. # fe_shy
}
{ chosen:
- "elias":
    Mira: And if he asks how you two met, leave out the boots. # fe_happy # player fe_shy
- "ansel":
    Jonah: He'll ring at a quarter to ten. For you. What do I tell him? # fe_shy
    Player: That I've gone to fetch somebody. He'll want to know how many miles it is. # fe_shy
    Jonah: I've got it ready. Both ways. # fe_neutral # player fe_shy
}
-> fog

=== fog ===
CMD FadeToBG sea_fog
CMD PlayMusic fog
Narrator: The sun gives up at one. At two the fog comes, and there's nothing left of the world but a green boat and what's in it. # aside
{ third == "tilda":
    Tilda: Tomas Arden once rowed this stretch asleep. He'd had some of my plum brandy. # fe_neutral # with player elias_coat
    Elias_coat: {opened_with == "town":You said he was sick for two days.|I thought he was always sick on this stretch.} # fe_neutral
    Tilda: He was sick in a perfectly straight line. # fe_happy # player fe_happy
- else:
    Corvin: May I ask how deep it is here? Purely so as to know. # fe_neutral # with player elias_coat
    Elias_coat: Sixty fathoms. # fe_neutral
    Corvin: Thank you. I'll bail a little faster. It's a personal matter. # fe_shy # player fe_happy
}
Narrator: Then he stops, with both oars in the air. # elias fe_surprised # player fe_surprised # FadeToBG moment_rowing
Narrator: There's a drip that isn't yours.
Elias_coat: Somebody's rowing. # fe_surprised
Narrator: It's close by, to the right, or to the left. It's a slow stroke, with a small knock at the end of it. # player fe_surprised # elias fe_surprised
Narrator: There's somebody humming, too. It's hardly a tune. It's what people hum when they're counting.
CMD TimerStart 10 2
Player: Who'd be out in this? Apart from idiots. # fe_surprised
* [FREE w2_hail Call out]
    ~ hailed = 1
    Player: Hello! Who's there? # fe_surprised
    Narrator: The humming stops. "Mind the bank," says a man's voice, not unkindly. "You're a point too far west. You'll be on it in ten minutes." # elias fe_surprised # player fe_surprised
    Elias_coat: Thank you! # fe_neutral
    Narrator: "You're welcome," says the fog. "Nice stroke. You drop your left." And the knocking goes on, and gets smaller, and it's gone.
    Elias_coat: I don't drop my left. # fe_angry # player fe_happy
    Narrator: He rows on, a point further to the east. He does drop his left.
* [FREE w2_hush Keep still till it's past]
    Narrator: You hold your breath, all three of you. But it had sounded like somebody who wanted to be alone. # player fe_surprised # elias fe_surprised
    Narrator: The stroke goes by. You could have thrown a roll across. For a moment it smells of pipe smoke and cedar.
    Elias_coat: He's got good oars. You can hear it. # fe_neutral # player fe_surprised
    Narrator: Then he looks at the compass, and curses, and pulls hard to the east. You were a point too far west. You'd have been on the bank in ten minutes. # elias fe_angry
- -> stern

=== stern ===
CMD PlayMusic night_water
Narrator: And there's the bank. It's a paler kind of grey, with a yard of timber sticking out of it, and on the timber there are letters. # FadeToBG stern_fog
Narrator: CONSTANCE, it says. SALTMERE.
Elias_coat: November's coat was thin. He's given her another one. # fe_sad # FadeToBG moment_stern # with player # player fe_sad
{ third == "tilda":
    Tilda: He couldn't paint a fence without signing it. # fe_sad
- else:
    Corvin: That's the company's lettering. My father was very particular about the serifs. Your father's done them better. # fe_sad
}
Narrator: On a rusty bolt hangs a jam jar, with a brush in it. You bend over the side and press the bristles. They're soft. # player fe_surprised # elias fe_surprised # aside # FadeToBG stern_brush
Player: He rows out here. In winter. To paint a ship nobody can see. # fe_sad # elias fe_sad # FadeToBG moment_stern
Narrator: Elias goes over the letters with his eyes, as other people read. They've all had two coats. Only the last E has had one.
Elias_coat: He ran out of daylight. # fe_sad # player fe_shy
* [FREE w2_paint "There's still paint in the jar."]
    ~ painted = 1
    Player: There's still paint in the jar. And I've got a lantern. # fe_neutral # holds lantern
    Narrator: He does it in five strokes, leaning out so far that you have to hold him by the belt. His tongue's between his teeth. # elias fe_happy # player fe_happy # FadeToBG moment_letter
    Elias_coat: He'll see it's another hand. # fe_shy # player fe_shy
* [FREE w2_letter "Leave him something to finish."]
    Player: Leave him something to finish. I'm told it runs in the family. # fe_shy
    Narrator: He gives the E a long look. Then he wipes the jar, and hangs it back on its bolt with the label to the front. # elias fe_shy
- -> norrey

=== norrey ===
CMD FadeToBG norrey_landing
CMD PlayMusic lantern_mystery
Narrator: Norrey is a hill with a light on it, and it has forty inhabitants. At five o'clock all of them are standing on the landing stage.
Narrator: You know how a town looks when it has a secret. It looks at your boots. # with player elias_coat
Player: Good evening! We've come from Saltmere. # fe_happy
Narrator: "Never heard of it," says a man in a fur cap. It's the bright thing behind him. # player fe_surprised
Elias_coat: I'm looking for Tomas Arden. # fe_sad
Narrator: "There's no Arden here," says the fur cap. "There's a Harden," says somebody at the back, and is trodden on. # player fe_surprised
Narrator: "Is that a sheep?" asks a woman, with great presence of mind. # player fe_happy
{ third == "tilda":
    Tilda: You're dreadful at this. We lied to a man for a week, four hundred of us, and he [i]liked[/i] it. # fe_neutral # player fe_happy
- else:
    Corvin: I don't wish to criticise. But you should never all shake your heads at once. It makes a draught. # fe_neutral # player fe_happy
}
Narrator: Elias isn't listening. He has walked up to the nearest house and put his thumb into the corner of the door frame. # FadeToBG moment_frame
Narrator: They all have it. Every door on Norrey has been joined with one narrow pin, at the end. # player fe_surprised
Elias_coat: Who made your doors? # fe_neutral
Narrator: Forty people think about doors. The wind takes the fur cap off, and nobody picks it up.
* [FREE w2_tea "We've brought rolls."]
    Player: We've got rolls. They're still a bit warm. I don't suppose anyone has a kettle? # fe_happy
    Narrator: It goes through them like a gust. You can't turn away somebody with rolls.
    Narrator: "He likes the ones with raisins," says a small boy. Then he puts both hands over his mouth. # player fe_surprised # elias fe_surprised
* [FREE w2_son "He's his son."]
    Player: This is Elias. He's thirty. He's come to see his father. # fe_sad
    Narrator: Nobody shakes their head now. They look at Elias. They look at his ears. # elias fe_sad
    Narrator: "He's smaller than on the door," says a small boy. Somebody pulls him back by the collar.
- Narrator: An old woman comes through the crowd, with a sledge on a rope. She's as broad as she's high. # player fe_surprised # FadeToBG norrey_landing # with player elias_coat
Narrator: "Ragna," she says. "I found him. So I say who sees him." She takes Elias by the chin and turns his face to the lantern. # elias fe_surprised # FadeToBG moment_ragna
Narrator: "Well," says Ragna. "You took your time." # player fe_shy
-> workshop

=== workshop ===
CMD FadeToBG norrey_room
CMD PlayMusic boathouse_plane
Narrator: It's a hut below the light. There's a stove, a bench, and one narrow bed, made by somebody who'd been at sea. All the tools are hanging in order of size.
Elias_coat: I do that. # fe_surprised # with player # player fe_surprised
Narrator: "He isn't in," says Ragna. "Sit."
Narrator: No one sits. At the south window stands one chair. Its arms are worn white, and you can see nothing from it but Saltmere. # player fe_sad # elias fe_sad # aside # FadeToBG moment_empty_chair
Narrator: "He came ashore on a hatch cover," says Ragna. "Both his legs were broken. He lay in that bed till March. And in December there came a gentleman." # player fe_surprised # elias fe_surprised
Player: With a form. # fe_neutral
Narrator: "With a hat. He kept turning it round. He said, 'I've got four widows, Mr Arden. For four dead they're paid. For three, there's a hearing.'" # player fe_sad # elias fe_sad
Narrator: "'And at a hearing,' he said, 'they'll ask you if she was rotten. And you'll tell them.'"
Elias_coat: He never could tell a lie. He went red. # fe_sad # player fe_sad
Narrator: "So he'd have cost them every penny, just by sitting up in bed." Ragna pokes the stove.
Narrator: "He asked how long. The gentleman said, a year or two. He was crying into the hat."
{ third == "tilda":
    Narrator: Tilda has opened the letter book on her knees. She finds the place. She reads it with one finger, and then she puts the finger to her lips. # FadeToBG norrey_room # tilda holds ledger # tilda fe_sad # with player tilda
    Tilda: "2 December. No person is to sail to Norrey. No letters. Lisle." My sister bought coal with that money. I [i]warmed[/i] myself at it. # fe_sad # holds ledger # player fe_sad
- else:
    Narrator: Corvin has opened the letter book. He doesn't need to look for the place. It opens there by itself. # FadeToBG norrey_room # corvin holds ledger # corvin fe_sad # with player corvin
    Corvin: "2 December. No person is to sail to Norrey. No letters." And when he died, I left it in force. I thought it was about sheep. # fe_sad # holds ledger # player fe_sad
    Corvin: One postcard. In six years. I could have brought him home for the price of a stamp. # fe_sad # holds ledger
}
Player: But the insurance never paid a penny. It was Mr Moon. Did nobody tell him he could stop? # fe_sad # FadeToBG moment_empty_chair
Narrator: "Mr Moon did," says Ragna. "The second winter, with the same hat. 'There's only me paying,' he says. 'You can go home, Mr Arden.'" # player fe_surprised # elias fe_surprised
Narrator: "And Tomas says, 'Would they take it from you, then? Four proud women, from a man who plays the piano?'" # player fe_sad # elias fe_sad
Elias_coat: They'd have sent it back. # fe_sad # player fe_sad
Narrator: "So he stayed. Every December they sat here, and had tea, and felt dreadful." Ragna shuts the stove. "Then there was a December without the hat." # aside # FadeToBG norrey_tea
-> post

=== post ===
Narrator: Elias has stopped at the door post. # without corvin tilda # elias fe_surprised # FadeToBG moment_marks
Narrator: There are pencil marks on it, one above the other. Each one has a number. Eleven. Twelve. Thirteen. They go up past your head, and stop at twenty. # player fe_surprised # aside
Elias_coat: That's me. Every birthday. He guessed. # fe_sad # player fe_sad
Narrator: "He'd ask round," says Ragna. "'Is that tall, for fifteen?' We hadn't got one that age. We used to say yes."
Narrator: Elias stands there with his arms hanging down.
* [FREE w2_leave Let him look]
    Narrator: You let him look. He follows them up with one finger. At fourteen there's a big gap, and next to it, very small, it says "shoes?"
    Elias_coat: That's right. That was the summer with the shoes. # fe_sad # player fe_shy
* [PRICE_TIER 103 ID w2_measure Take the pencil, and measure him]
    ~ measured = 1
    -> height
- -> nearly

=== height ===
CMD PlayMusic warm_evening
Player: Stand up straight. Heels to the wood. # fe_neutral
Elias_coat: I'm thirty. # fe_shy # player fe_happy
Player: And you've never been measured. Chin down. # fe_neutral
CMD FadeToBG moment_height
Narrator: He shuts his eyes. You put your hand flat on his hair, which is full of salt, and feel for the post behind it with the pencil.
Narrator: He's holding his breath. It's what you do. You hold your breath, and somebody big says, well, well, and you've grown.
Narrator: "Well, well," you say.
Narrator: He laughs, and his eyes stay shut, and something runs down into his beard. You let your hand lie there. Nobody's in a hurry to know.
CMD FadeToBG norrey_room
Narrator: You step back. Your mark's the width of a thumb below "twenty". # with player elias_coat # player fe_surprised # elias fe_surprised
Elias_coat: He thought I'd be taller. # fe_shy # player fe_shy # FadeToBG moment_marks
Player: He was fourteen miles off. It's a very good guess. # fe_sad
Narrator: You write the date beside it, and the right number.
-> nearly

=== nearly ===
CMD PlayMusic lantern_mystery
{ kept_parcel:
    Narrator: He feels for the parcel on the left side of his coat. It's still there, and it's still shut. # elias fe_sad # player fe_sad
- else:
    Narrator: He takes the folding rule from his pocket and hangs it on the empty nail beside the saws. # elias fe_shy # player fe_shy
}
Elias_coat: Where is he? # fe_sad
Narrator: "I told you," says Ragna. "Out." # player fe_surprised
Player: In this fog? Since when? # fe_surprised
Narrator: "Noon. The crate was me," says Ragna. "It lived under his bed. Twenty-one years I've swept round that crate." # player fe_surprised # elias fe_surprised # FadeToBG moment_empty_chair
{ answered:
    Narrator: "He's sat at that window for two months, saying good evening," says Ragna. "And last night somebody said it back." # player fe_shy # elias fe_surprised
    Narrator: "He dropped the lamp. He left it burning on the floor. Then he asked me if I had any black thread. There was a button off his good coat." # aside # FadeToBG norrey_dropped
- else:
    Narrator: "He's sat at that window for two months, saying good evening to you people," says Ragna. "Not a blink. So I'd had enough, and I sent it off." # player fe_shy # elias fe_surprised
    Narrator: "He was wild. He said, now they know. Then he asked me if I had any black thread. There was a button off his good coat."
}
Player: His good coat. # fe_sad # FadeToBG moment_empty_chair
Narrator: The clock strikes the three quarters. It's a quarter to ten. Five minutes later, nobody on Norrey signals anything at all. # player fe_surprised # elias fe_neutral
Elias_coat: It was him. In the fog. # fe_surprised # player fe_surprised # instant_emotion
{ hailed:
    Elias_coat: He said I drop my left. # fe_surprised # player fe_surprised
    Player: You said thank you. # fe_sad
- else:
    Elias_coat: I could hear he had good oars. I was [i]pleased[/i] for him. # fe_sad # player fe_sad
}
Narrator: You've both turned to the window. Fourteen miles off there's Saltmere, as fine as a needle. The beam comes by. It goes. It comes by. # player fe_sad # elias fe_sad # FadeToBG moment_pane
Narrator: And then it doesn't. The lamp stands still, and it's looking straight at you. # player fe_surprised # elias fe_surprised
Narrator: Long.
Player: Mira doesn't know how to work the shutter. # fe_surprised # elias fe_surprised
Narrator: Long. # player fe_surprised
Narrator: Short.
-> END

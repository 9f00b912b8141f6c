// The Glass Orchard, chapter 5: What It Tasted Of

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
VAR told_letters = 0
VAR met_listener = 0
VAR axes = 0
VAR saw_throne = 0
VAR fate = "quiet"      // what becomes of the trees: quiet, asked or given
VAR saw_sea = 0         // she went to the sea with Rowan
VAR stone = 0
VAR leaf = 0
VAR colleague = 0

-> thursday

=== thursday ===
CMD FadeToBG orchard_shed_night
CMD PlayMusic about_to_ring
Narrator: It's Thursday. We've caught up with ourselves. From here on we don't know any more than you do.
Narrator: The lamp's still on. Rowan is asleep against the shed with his mouth open and a lapful of bread. You stand in front of him, and your boots are wet. # with player # player fe_reads
Narrator: You could let him sleep. There's half an hour till it's light.
Player: Rowan. I've come back. I said I would. Now I have to say the rest, and I want to do it where they can hear me. # fe_neutral
Narrator: He gets up. He's got a crumb on his cheek. He goes with you into the middle of the grass, and doesn't ask. # player fe_sad # FadeToBG moment_say
{ told_letters == 0:
    Player: Your father didn't write those letters. He's dead. He's been dead since that October. # fe_sad # rowan fe_surprised
    Narrator: We listen as we've never listened. We'd take anything. A pip. A splinter. There's nothing there but the truth, and a blackbird. # rowan fe_sad # player fe_sad # FadeToBG moment_news
    Rowan: I paid extra. # fe_neutral # player fe_sad
    Narrator: He looks at the road, where the postman comes. # rowan fe_sad # player fe_sad
    Player: It was Lady Sable. She's kept all of your answers, in a hatbox. # fe_neutral # FadeToBG moment_say
    Rowan: [i]She[/i] asked me about my foot? # fe_surprised # player fe_neutral
- else:
    Player: It was Lady Sable who wrote to you. Every month. She has all of your answers in a hatbox. # fe_neutral # rowan fe_neutral
    Rowan: [i]She[/i] asked me about my foot? # fe_surprised # player fe_neutral
    Narrator: Then he stops. He's had five days to think of the other thing, and he has thought of the plums instead. # player fe_sad # rowan fe_reads
    Rowan: He's dead, then. # fe_sad # FadeToBG moment_news
    Player: Since that October. # fe_sad # rowan fe_sad
}
Player: They took him because an apple was gone. He said he'd had it. He was going to. # fe_sad # FadeToBG moment_say # rowan fe_neutral
Player: It was me. I sold it for eleven pence. You'd gone to get me some bread. # fe_sad # instant_emotion # rowan fe_surprised # FadeToBG moment_open
Narrator: It's so quiet that you can hear the dew. He looks down. He's still got the bread in his hand. It's a different piece, of course. It's been seven years. # rowan holds bread # rowan fe_reads # player fe_sad
Rowan: I always thought you'd gone because I took too long. # fe_shy # holds bread # player fe_surprised
Narrator: You were ready for all sorts of things. You'd stood so that he could hit you, if he wanted to. You hadn't been ready for that. # player fe_surprised
Narrator: He turns away, and walks to the wall, and lays his forehead against it. You don't go after him. # FadeToBG moment_dawn
Narrator: You don't leave, either. You've no idea what one does, if one doesn't leave. # player fe_sad
Narrator: We'd like to tell him something. We've got two hundred years of what people say to each other at such moments.
Narrator: It's mostly lies. They're mostly meant well. We rang at every one.
CMD FadeToBG moment_plum
CMD PlayMusic deaf_tree
Narrator: The sun comes up behind the quinces. It goes through us, and throws all our colours on the grass, and on his back.
Narrator: He's got a plum tree on one shoulder. He doesn't know it.
CMD FadeToBG moment_bread
Narrator: After a time he comes back. He breaks the bread in two. {rowan > 2:His half is bigger. He looks at that, and changes them round.|Your half is smaller. He looks at that for quite some time. Then he breaks a corner off his own.} # rowan fe_reads
CMD FadeToBG moment_bread
Rowan: I'm very angry with you. # fe_angry # holds bread # player fe_sad
Player: I know. # fe_shy # holds bread
Rowan: Eat something. # fe_angry # holds bread # player fe_surprised
-> gate_opens

=== gate_opens ===
Narrator: You eat it to the last crumb, standing up. It's the bread that he went to get you. It's a bit late, and neither of you says so. # player fe_reads # rowan fe_neutral
CMD FadeToBG moment_nine
Narrator: At eight they come in. There are nine judges, with their cushions.
Narrator: There are twelve men with axes, who take off their caps. Behind them stands half the valley, since it's free.
{ shawl:
    Narrator: The Pottles have found places at the front. She's wearing something green, on a Thursday. He keeps touching the fringe. # FadeToBG orchard_people
- else:
    Narrator: The Pottles stand at the front, with a gap between them. Rowan goes over, and puts the folded shawl into his hands. # FadeToBG orchard_people # with rowan # rowan fe_reads
    Narrator: He doesn't say anything. Mr Pottle looks at it, and then at her.
}
{ met_listener:
    Narrator: Right at the back stands the old Listener, in his shirt. He's got off the ferry. The foreman has put one of our blankets round him. # aside
}
CMD PlayMusic two_chairs
Narrator: And Lady Sable comes on foot. She hasn't slept. She's wearing our leaf on her collar, quite openly, like a flower. # with sable # sable fe_neutral
Narrator: She stops in front of Rowan. She has seven years of questions ready, you can see them. "Are you eating?" is right at the front. # rowan fe_angry # FadeToBG moment_hurt # sable fe_shy
Rowan: You told me he was well. You said it under that tree there. # fe_angry # sable fe_sad
Narrator: She nods. Her mouth's moving. It's like watching someone who has been ill for a long time, and wants to try the stairs. # rowan fe_angry # sable fe_neutral
Sable: It hurt. # fe_sad # rowan fe_angry
Narrator: Not a leaf moves. # sable fe_sad # rowan fe_surprised
Narrator: The judges look at each other. They've never heard her use a full stop. # FadeToBG orchard_people
Sable: I told him that it wouldn't. It did. I held his hat. I've had to ask people things ever since, so as not to say it. # fe_sad # rowan fe_sad # FadeToBG moment_hurt
Narrator: Rowan stands there, with all that anger, and nowhere to put it down. He's had eighty-three letters from this woman. She knows about the hedgehog. # rowan fe_angry # sable fe_reads
Rowan: Yes. I'm eating. # fe_neutral # sable fe_surprised
Rowan: It's the right foot, now. The rain. I moved the bed. # fe_shy # sable fe_sad
Narrator: She puts her hands over her face. He stands next to her and looks straight ahead, and after a bit he holds out the sock to her, without the bell. # FadeToBG moment_sock
Narrator: It's the only clean thing he has.
-> apple

=== apple ===
CMD PlayMusic warm_evening
Narrator: One of the judges clears his throat. There's a question before the court, he says. It's from last Thursday. Who was going to lie? # rowan fe_neutral # sable fe_neutral # FadeToBG moment_court
{ saw_throne:
    Player: Before the Crown? # fe_neutral
    Narrator: Naturally, says the judge. Before the Crown.
    Player: I've sat on it. There's cat's hair on it. When did any of you last go and look? # fe_angry
    Narrator: Nine old men look at their shoes. One has begun to go red, from the ears inwards. # sable fe_surprised # player fe_angry # FadeToBG moment_shoes
- else:
    Sable: When did any of you last see the king? # fe_angry
    Narrator: Nine old men think about it. "One hears that he's well," says the oldest. [i]Ting.[/i] He sits down on his cushion rather suddenly. # player fe_happy # sable fe_happy # FadeToBG moment_shoes
}
{ axes:
    Narrator: You nod to the men on the grass. You promised her. They spit into their hands, and the first of them chooses a place on the small pear tree, quite low down. # rowan fe_sad # FadeToBG orchard_chosen # aside # player fe_neutral
    Narrator: She's only forty. She doesn't ring. She's pulled in all her leaves. And you've gone white, and you say, "Wait." # FadeToBG orchard_people # player fe_surprised # rowan fe_surprised # with player rowan
- else:
    Narrator: The man with the biggest axe wants to know if they should begin. "No," you say. "There's somebody who hasn't been asked yet." # FadeToBG orchard_people # with player # player fe_angry
}
{ has_apple:
    Narrator: You put your hand into your pocket. Rowan watches you take it out. # rowan fe_neutral # FadeToBG moment_heard # player fe_shy
    Narrator: He's known since last Thursday that it was gone. He'd swept round the place where it wasn't. # rowan fe_happy
- else:
    Narrator: You go to the lowest branch, and look at Rowan. He nods. It's the first thing you've ever picked while somebody was looking. # player fe_shy # FadeToBG moment_heard # rowan fe_neutral
}
Player: You said nobody's ever been that hungry. # fe_neutral
Rowan: I did. # fe_shy
CMD FadeToBG moment_bite
Narrator: You bite into it. It makes a noise like a thin window. And then they come out.
Narrator: They're all in there, everything that was going to be said. We'd rung, and it had been kept in.
Narrator: There are two hundred years of it, in small voices, like people talking in the next room.
Narrator: [i]"I've eaten already. You have it."[/i] That's somebody's mother. In the third row a man of sixty says, "Mam?" # FadeToBG orchard_people
Narrator: [i]"It's nothing, I just walked into a door." "I wasn't waiting up." "No, I like it burnt."[/i] # FadeToBG moment_bite
Narrator: We'd thought it would be wicked. We'd always thought so. We'd been so proud of ourselves.
Narrator: [i]"I'll only be a minute." "Nobody noticed." "You haven't changed a bit."[/i] Mrs Pottle's laughing, with the tears running down into her shawl. # FadeToBG moment_tears
CMD FadeToBG moment_him
Narrator: And then there's a slow one, with earth in it. Rowan drops the bread. # rowan fe_surprised # player fe_surprised
Narrator: [i]"It was me that took it. There wasn't any girl."[/i] # rowan fe_sad # player fe_sad # sable fe_sad
Rowan: That's him. # fe_surprised # instant_emotion
Narrator: [i]"And it's only a cough, boy. Go in, you'll get wet."[/i] # rowan fe_sad # player fe_sad
Narrator: And lower, as if he'd turned his head: [i]"I shan't miss you at all, Sable. Not on Thursdays, either."[/i] # sable fe_surprised
Narrator: She makes a sound. It's exactly like a dropped tray. # sable fe_happy # rowan fe_shy
Narrator: When it's over you're holding a core. It's quite dull. You've cut your lip. # FadeToBG moment_core # player fe_reads
Player: It tastes of soup. # fe_shy
-> keepsake

=== keepsake ===
{ leaf == 1:
    Narrator: By the pond stands the smith, a big man with a whistle round his neck. He's just heard himself, at six: [i]"It's what I always wanted."[/i] # player fe_happy # FadeToBG orchard_whistle # aside
    Narrator: You give him his leaf. "I did get the dog," he says. "In the end. I called it Whistle." # FadeToBG orchard_moved # with player # player fe_happy
}
{ leaf == 2:
    Narrator: By the pond stands an old lady in a hat that doesn't stop where it should. She's just heard herself: [i]"It fits me perfectly."[/i] # player fe_happy # FadeToBG orchard_moved
    Narrator: You give her the leaf. She sticks it in the hat. There are several places for it. "I've worn it ever since," she says, and we've nothing to add. # with player
}
-> fate_of_trees

=== fate_of_trees ===
CMD PlayMusic glass_trees
Narrator: People have sat down in the grass, just where they were. A judge is holding the hand of a man with an axe. The foreman has his face in his cap. # FadeToBG moment_grass # alone
Narrator: He'd heard a young woman say: [i]"I was at home all day, love."[/i] He'd have known her anywhere.
Narrator: Now it's very quiet, and they're looking at us. It isn't like other times. # FadeToBG orchard_moved
Narrator: They're looking at us as you'd look at someone who's opened your letters for two hundred years.
Narrator: We only rang. We said that, didn't we? We've said it quite often. We said it in the very first minute.
Narrator: You come up to us. You lay your hand on the old one, the big one, who's known better than we did since before you had shoes. # player fe_shy # FadeToBG moment_ask
Player: What would you like? # fe_neutral
Narrator: Nobody's ever asked us that. We don't know how one does it. We'd like... Would you tell us? You've had more practice at being sorry. # player fe_surprised
* [FREE o5_quiet "Do what he did. Hear it, and keep quiet."]
    ~ fate = "quiet"
    Player: You could do what he did. You could hear it, and keep quiet. # fe_neutral
    Narrator: We try it. It's terribly hard. Mr Pottle says that his knee's much better, and the plums go blue with holding it in. But nobody rings. # player fe_happy # FadeToBG orchard_held # aside
    Narrator: The judges wait for a while. Then they pick up their cushions. There's no work here for them. # FadeToBG moment_nine
    Narrator: One of them asks if he might stay, and do something with his hands.
* [FREE o5_asked "Ring for the ones who ask you to."]
    ~ fate = "asked"
    Player: Ring for the ones who ask you to. For themselves. Not about anybody else. # fe_neutral
    Narrator: A boy tries it. He stands in front of the plums, and says, "I'm not scared of the dark." [i]Ting.[/i] "Oh," says the boy. He looks quite relieved. # player fe_happy # FadeToBG orchard_people # aside
    Narrator: There's a queue after that. They want to know if they've forgiven their brother. The judges are at the end of it, with their hats in their hands. # FadeToBG orchard_people
* [FREE o5_given "Go home with them. A twig for each house."]
    ~ fate = "given"
    Player: There are too many of you in one place. It's gone to your heads. I'd go home with them. A twig for each house. # fe_happy
    Narrator: The men with the axes have very good hands, it turns out. They take their time. It does hurt. They say so first. # player fe_sad
    Narrator: So now we're on two hundred window sills, in jam jars. We've learned what lies are mostly about. They're about soup. # player fe_happy # FadeToBG orchard_sill # aside
- Narrator: Lady Sable is the last to go. She has one hand on the gatepost, and a sentence ready. She's been turning it over since the apple. # FadeToBG orchard_gate # sable fe_shy # with sable
Sable: I'd like to come on Thursdays. # fe_shy # rowan fe_surprised # player fe_happy # with player rowan
Rowan: I'll put a chair out. # fe_neutral # sable fe_happy
-> bread

=== bread ===
CMD FadeToBG moment_rest
CMD PlayMusic warm_evening
Narrator: Then there are only the two of you, and a good deal of trodden grass. He fetches the brooms. It's what one does.
Rowan: I'm still angry. # fe_angry # holds broom # player fe_neutral
Player: Shall I wait outside till it's over? # fe_neutral # holds broom
Rowan: No. I'm no good at it by myself. I only start pruning. # fe_shy # holds broom # player fe_happy
Player: I could stay for that. I've got nothing on till Tuesday. # fe_neutral # holds broom
{ fate == "quiet":
    Narrator: It costs us a good deal to keep still for that one. A plum falls off. # rowan fe_surprised # player fe_shy
- else:
    Narrator: [i]Ting[/i], says the small pear tree. It's a reflex. She's sorry at once. # rowan fe_surprised # player fe_shy
}
Player: I've got nothing on at all. # fe_shy # holds broom # rowan fe_happy
Narrator: You sweep from the wall, and he sweeps from the pond. About half-way there's something lying in the grass. # FadeToBG moment_bag
Narrator: It's your bag. You'd packed it on Wednesday. You look at it, and sweep round it.
* [FREE o5_stay Unpack it]
    Narrator: It doesn't take long. Two shirts, a file, nine spoons. You put the spoons back in the drawer. # FadeToBG orchard_spoons # aside
    Narrator: He's made you a hook for your coat. It's been up for seven years, at the wrong height. # FadeToBG orchard_shed # with rowan player # rowan fe_shy # player fe_surprised
    Player: I was seventeen. I've grown. # fe_happy # with rowan
    Rowan: I can see that. I'll move it. # fe_neutral # player fe_happy
    Narrator: He moves it by the width of two fingers. He needs the whole afternoon for that, and you hold the nails. # player fe_happy # rowan fe_happy # FadeToBG orchard_higher # aside
* [PRICE_TIER 1 ID o5_sea "Your father's at the sea. Let's go and see him."]
    ~ saw_sea = 1
    Player: He's at the sea. You've written to him there for seven years. Somebody ought to go. # fe_neutral # rowan fe_sad # FadeToBG moment_rest
    Narrator: Rowan looks at us. He's never been further than the post. We tell him to wrap up warm. It only comes out as a rustle, but he fetches his scarf. # rowan fe_surprised # player fe_happy
    CMD FadeToBG harbor_day
    CMD PlayMusic two_chairs
    Narrator: He's got a pot under his arm, with a twig in it. So we've seen it. It's blue, and it goes up and down, and there's no end to it, and nobody prunes it. # with rowan player
    Narrator: You find a bench. Lady Sable has lent him the hatbox. He reads out his letters, all eighty-three. # rowan fe_reads # player fe_sad # FadeToBG moment_sea
    Narrator: He reads slowly, as one does for someone who has a cough. A gull listens to most of it.
    Narrator: At the last one he stops. [i]"Yes. There is. She is."[/i] He folds it up very small. # player fe_sad # rowan fe_shy
    Rowan: He'd have liked you. He did like you. He'd seen you go over the wall, and he said there wasn't any girl. # fe_shy # holds letter # player fe_sad
    CMD FadeToBG moment_shore
    Narrator: You can't say anything. You take off that coat, which has been two men's already, and you put it round both of you. It's big enough.
    Narrator: { kissed_rowan: He kisses you. It tastes of salt, and it isn't the first time, and it's quite different. | He kisses you. He's asked first. He's asked so quietly that only you and a twig could hear it. }
    CMD FadeToBG orchard_day
- -> out_there

=== out_there ===
CMD PlayMusic deaf_tree
{ colleague:
    Narrator: There's one more thing in your bag. It's a letter to a good right hand. Rowan reads it to the end, and puts his thumb under the last line. # FadeToBG orchard_shed # with rowan player # rowan holds letter # player fe_reads
    Rowan: He's right, you know. There's soup. # fe_happy # holds letter # player fe_shy
}
{ stone == 1:
    Rowan: Out on the stone, that first day, you said you'd have forgotten me by Sunday. I've wanted to hear you say it in here ever since. # fe_happy # player fe_surprised # FadeToBG moment_by_day
    Player: I'd forgotten you by Sunday. # fe_happy
    { fate == "quiet":
        Narrator: We look at the sky. All of us, and very hard. He can see what it's costing us. He seems to enjoy it. # rowan fe_happy # player fe_shy
    - else:
        Narrator: It's a good quarter of an hour before we've finished. He stands in the middle of it with his eyes shut, like a man in warm rain. # rowan fe_happy # player fe_happy
    }
}
{ stone == 2:
    Rowan: Out on the stone, that first day, you said it was the best tea you'd ever had. I never knew if you'd only said it there because you could. # fe_neutral # player fe_shy # FadeToBG moment_by_day
    Player: It was the best tea I've ever had. # fe_neutral
    Narrator: Not a leaf moves. There'd been nails in that can. # rowan fe_happy # player fe_shy
}
-> last

=== last ===
CMD PlayMusic glass_trees
Narrator: It's spring now. There was something in the lining of that coat, small and hard, like a bean. # FadeToBG orchard_gate
Narrator: You've planted it by the gate. We've got no idea what it'll be. It's green. # FadeToBG orchard_bean # aside
{
- fate == "asked":
    Narrator: People come on Thursdays, and ask us about themselves. Rowan never does. He says he'd rather be surprised. # FadeToBG orchard_gate # with player
- fate == "given":
    Narrator: There's a lot of light in the orchard these days. He's planted cabbages between us. They're good company. They've never told us anything. # FadeToBG orchard_gate # with player
- else:
    Narrator: We've got better at keeping quiet. We only drop something now and then. If a leaf comes down on your head, you might think over your last sentence. # FadeToBG orchard_gate # with player # player fe_happy
}
{ axes:
    Narrator: The small pear tree has a scar, about as high as your knee. You say good morning to her every day. She's started to answer. # FadeToBG orchard_scar # aside
- else:
    Narrator: The small pear tree has had blossom, for the first time. It was glass, and no bee would look at it, and she was unbearable for weeks. # FadeToBG orchard_blossom # aside
}
{ saw_sea:
    Narrator: There's a shell on the window sill of the shed. Some nights he holds it up to the old one, and they listen to it together. # rowan fe_shy # FadeToBG orchard_shed_night
}
CMD FadeToBG moment_lies
Narrator: In the evening you sit with your back against the old one. Lady Sable's gone home. # player fe_happy # rowan fe_happy
Narrator: She'd told a long story about a judge and a goose, and most of it wasn't true.
Rowan: You've been here for six months. I've counted the spoons. There's one too many. # fe_neutral # holds mug # player fe_surprised
Player: I know. I bought it. # fe_shy
Narrator: He puts down his cup. He looks at you with his whole face, as he did on that first Friday, when we were so frightened for him. # rowan fe_shy # rowan holds nothing # FadeToBG moment_last # player fe_surprised
Rowan: Will you stay? # fe_shy
Narrator: You've told fourteen lies in an hour, in this very place. You've been four bishops and a widow. You take a breath.
Narrator: And just before you speak, there's a sound in you. We all hear it. Every one of us knows what it is. # player fe_shy
Player: Yes. # fe_happy # rowan fe_shy # FadeToBG moment_yes
Narrator: We don't ring. # rowan fe_happy # player fe_happy
Narrator: You can make of that what you like. He does.
-> END

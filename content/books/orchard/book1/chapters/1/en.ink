// The Glass Orchard, chapter 1: Good Morning. The trees tell it.

VAR player_name = "Wren"
VAR phenotype = "face_honey"
VAR outfit = "of10_thief"
VAR haircut = "hr3_braid"
VAR somePreviousOutfit = "of10_thief"
VAR somePreviousHaircut = "hr3_braid"
VAR isPremiumOutfitOn = false

VAR rowan = 0           // how much Rowan likes her
VAR has_apple = 0       // she picked the glass apple
VAR said_thief = 0      // she told Rowan what she is
VAR shawl = 0           // she asked old Mrs Pottle a kinder question
VAR stone = 0        // what she said on the flat stone outside: 1 something untrue, 2 something that she meant

-> gate

=== gate ===
CMD FadeToBG orchard_gate
CMD PlayMusic glass_trees
Narrator: We heard you long before you came. You were still on the hill, and thinking about a lie.
Narrator: We're trees. We're made of glass. When somebody is going to lie, we ring. Not after. [i]Before.[/i] # FadeToBG orchard_twig
Narrator: It's made us a lot of enemies, and one or two gardeners.
Narrator: You stop at our pond to make an honest face. Let's see which one you choose. # FadeToBG orchard_gate
CMD OpenFaceCloset
Narrator: Hm. We'd have believed that one, too. # with player
CMD OpenHairCloset orchard hr3_braid
CMD UnlockCloset
Rowan: The orchard's shut. Unless you're the new Listener. Are you the new Listener? # fe_neutral # FadeToBG moment_over # player fe_neutral
Narrator: You've got a letter that says so. You wrote it yourself on Tuesday. You open your mouth. # player fe_happy
Narrator: [i]Ting[/i], says the small pear tree by the wall. # player fe_surprised # rowan fe_angry
Player: ...I've got a letter. # fe_shy # holds letter # FadeToBG moment_shown # rowan fe_reads
Narrator: Silence. Well done. It's true. You've got a letter. # player fe_happy # rowan fe_reads
Rowan: What's your name, then? # fe_neutral
CMD EnterName player_name A name that won't make them ring
Player: {player_name}. # fe_neutral
Rowan: Huh. Most people get that wrong the first time. # fe_happy # FadeToBG moment_over # player fe_shy
Narrator: He has earth on his knees and a bell in his pocket, with a sock over it. His name is Rowan. He has never told us a lie.
Narrator: We find that suspicious. # rowan fe_happy
Rowan: There's tea. There are rules. Never say "I'm fine" near the old ones. We lost a window. # fe_neutral # player fe_surprised # FadeToBG moment_rules
Player: What does a Listener do all day? # fe_neutral
Rowan: You should know that. It's in your letter. # fe_surprised # player fe_shy
* [FREE o1_dodge "I'd like to hear how you'd put it."]
    Player: I'd like to hear how [i]you[/i] would put it. # fe_happy
    Narrator: Not a leaf moves. It's true! You'd like nothing better. Oh, you're good. # player fe_happy # rowan fe_neutral
    Rowan: You sit. When the court has a question, they ask it here. You tell them which of us was going to lie. # fe_neutral # player fe_neutral
* [FREE o1_truth "I've no idea. I steal things."]
    ~ said_thief = 1
    ~ rowan += 1
    Player: I've no idea. I steal things. I heard you had apples. # fe_neutral
    Narrator: It's so quiet that you can hear the moss. # rowan fe_surprised
    Rowan: That's the first whole sentence anyone has said to me in this garden since spring. # fe_shy # player fe_surprised
    Rowan: I'd better show you the apples, so that you know what you're not to steal. # fe_happy # player fe_shy
- Narrator: First he shows you where you can talk. There's a map of it, on the shed door, in chalk. # FadeToBG moment_map
Rowan: Plums are for small things. Weather, whether you've washed. You can get away with a good deal by the plums, if you're quick. # fe_neutral # player fe_happy
Rowan: The pears are strict. Don't thank anybody near the pears unless you mean it. And over there it's the old ones. I only whisper there. # fe_neutral # player fe_surprised
Player: What if you just want to be polite? # fe_neutral
Rowan: I go out on the road. # fe_shy # player fe_happy # shrugs
Narrator: He isn't joking. There's a flat stone out there, where he stands and tells the postman that it's no trouble. # player fe_surprised # rowan fe_neutral
Player: And you've never lied? Not as a child? # fe_neutral
Rowan: I tried. I said the goose had eaten the cake. They rang till it was dark. My father laughed so much that he had to hold on to the goose. # fe_happy # player fe_happy # FadeToBG moment_held_goose
Narrator: We remember that goose. It was deeply offended. # player fe_happy # rowan fe_happy
Narrator: You look along the wall while he's talking. It's ten feet high. There are broken bottles on it, and one place without. # FadeToBG orchard_wall
Narrator: You note that down, behind your eyes, where you keep such things.
Narrator: There's a stone at that place that sticks out. You stop. You have the feeling that one has on a stair in somebody else's house, when the foot already knows. # with player # player fe_surprised
Player: I must have seen a wall like that somewhere. # fe_neutral # shrugs
Narrator: We don't ring. You have.
Narrator: He leads you in under us. He walks as one walks among sleepers. You walk as one walks among shop windows. # rowan fe_neutral # FadeToBG moment_leads # player fe_happy
CMD FadeToBG moment_low
Narrator: And there it hangs, on the lowest branch. The rest is plums. There's only one apple this year, and it has a light in it, like a lamp seen through a wall.
Rowan: It's got every lie in it that was never told. People thought of it, we rang, and they kept it in. # fe_neutral # player fe_surprised
Player: What does it taste of? # fe_neutral
Rowan: Nobody's ever been that hungry. # fe_neutral # player fe_neutral # denies
-> bench

=== bench ===
CMD FadeToBG orchard_pottles
CMD PlayMusic warm_evening
Narrator: Somebody coughs at the gate. It's the Pottles, from the mill. They've got an appointment, and their good hats on.
Rowan: I'd forgotten. They've been waiting since the old Listener went. You'd better sit. It's that bench. # fe_shy # player fe_neutral # FadeToBG moment_bench
Player: Now? # fe_surprised
Rowan: It's only a small one. Nobody's ever been hurt by a small one. # fe_happy
Narrator: We don't ring. He believes it. # rowan fe_happy
Narrator: You sit down as you've seen judges do it, from below. Mr Pottle turns his hat round. He's seventy-four. He's been practising this on the road. # FadeToBG moment_hat_turns # alone
Narrator: "I gave her a shawl," he says. "When we got married. Green. I've always wanted to know if she liked it."
Narrator: Mrs Pottle opens her mouth. She's going to say yes. The little pear tree is beside itself. [i]Ting, ting, ting![/i]
Narrator: She shuts it again. It's very quiet. Mr Pottle isn't good at hearing. He looks at you, and so does she, and her hands have taken hold of each other.
Rowan: You've got to say which of them it was. That's the work. # fe_sad # player fe_surprised # FadeToBG moment_judge
Narrator: You've robbed a bishop. You've been down a chimney in your stockings. You look at that hat going round, and your mouth's quite dry. # player fe_sad # rowan fe_sad # FadeToBG moment_hat_turns
* [FREE o1_shawl Ask her another question]
    ~ shawl = 1
    ~ rowan += 1
    Player: Mrs Pottle. Did you wear it? # fe_neutral # rowan fe_surprised # FadeToBG moment_wore
    Narrator: "Every Sunday," says Mrs Pottle. "For fifty-one years." We listen as hard as we can. There's nothing there but moss. # player fe_shy # rowan fe_surprised # FadeToBG moment_hat_turns # alone
    Narrator: "Ah," says Mr Pottle. He puts on his hat. He's grown an inch. She takes his arm, and over her shoulder she gives you a look like half a loaf. # player fe_happy # rowan fe_happy # FadeToBG moment_took_arm
    Rowan: You're not supposed to ask them anything. # fe_surprised # player fe_happy # FadeToBG moment_judge
    Player: Is that a rule? # fe_neutral
    Rowan: No. It's just that nobody ever did. # fe_shy # denies
* [FREE o1_which Say which of them it was]
    Player: It was her. # fe_sad # instant_emotion # rowan fe_sad # FadeToBG moment_wore
    Narrator: It's true. It's what we're for. Mr Pottle nods a few times. "Well," he says, "it was a strong sort of green." # player fe_sad # rowan fe_sad # FadeToBG moment_hat_turns # alone
    Narrator: They go away down the road with a bit of air between them. You could have got a wheelbarrow through it. # FadeToBG orchard_parted
    Rowan: You did it properly. That's just how he used to do it, the old one. # fe_sad # FadeToBG moment_judge # player fe_reads
    Player: Is that why he left? # fe_neutral
    Narrator: Rowan starts to say something about the weather. He looks up at us, and leaves it. # player fe_sad # rowan fe_reads # rowan looks_up
- CMD FadeToBG moment_tea
Narrator: Then there's tea. He makes it in the shed, in a can that's had nails in it. You wrap your hands round it. You haven't slept indoors since Sunday. # player fe_reads
Narrator: Next to the bench there are nine hollows in the grass, in a row. You ask him if that's where he keeps the geese. # player fe_happy
Rowan: That's the judges. They bring cushions. They don't come for a shawl. # fe_neutral # holds mug # player fe_surprised
Player: What do they come for? # fe_neutral # holds mug
Rowan: I go and do the hedge on those days. The far side. # fe_reads # holds mug # player fe_neutral # looks_away
Narrator: That hedge is the best-kept hedge in the kingdom. You look along it. It's as straight as a ruler, and it's very, very long. # player fe_sad # rowan fe_neutral # FadeToBG orchard_hedge # aside
Player: What's in the sock? # fe_happy # holds mug # rowan fe_surprised # FadeToBG moment_tea
Rowan: A bell. I ring it when I come round a corner, so that they don't think I'm sneaking up. The young ones startle. # fe_shy # player fe_reads # holds mug # FadeToBG moment_brass_bell
Narrator: We do not startle. # player fe_happy
Narrator: Well. The young ones do.
Player: Have you always been here? # fe_neutral # holds mug # FadeToBG moment_money
Rowan: My father had it before me. He's at the sea now, for his chest. He writes every month. {shawl:He'd have liked that, with the shawl.|He'd have known what to say to Mr Pottle.} # fe_happy # holds mug # player fe_happy
Narrator: He says it so simply. We stand very still, all of us, and look at something else. A tree can do that. You'd have to know where our faces are. # FadeToBG orchard_day # aside
Player: You could come in for a lot of money, with ears like that in the garden. # fe_happy # holds mug # FadeToBG moment_money
Rowan: People think so. Then they ask their wife something. # fe_neutral # holds mug # player fe_happy
Narrator: You laugh. It gets away from you. It's an ugly little laugh with a snort in it, and there's nothing in it at all that's made up. # player fe_happy # rowan fe_surprised # FadeToBG moment_snort # player chuckles
Narrator: He looks at you over his tea as though someone had opened a window on the side where he'd thought there was a wall. # rowan fe_shy # player fe_shy # FadeToBG moment_looked_cold
Narrator: You've still got a buyer in Ash Ferry. He has paid you half. He wants one apple, in wool, by the end of the week. In by the gate, out over the wall. # FadeToBG orchard_wall # player fe_neutral # aside
Narrator: "Is that your only coat?" he'd asked you. "Have you had anything hot?" You've been in houses with seven locks, and they'd been easier to leave. # rowan fe_neutral # player fe_shy # FadeToBG moment_looked_cold
Player: Why do you just let people in? You looked at my letter for about as long as it takes to sneeze. # fe_angry # holds mug # rowan fe_surprised
Rowan: I can't read the Bishop's writing. Nobody can. And you looked cold. # fe_shy # holds mug # player fe_surprised # shrugs
Player: I might have been anyone. # fe_neutral # holds mug # rowan fe_neutral
Rowan: Yes. But you'd come such a long way to be it. # fe_happy # player fe_shy # holds mug
-> flat_stone

=== flat_stone ===
CMD PlayMusic deaf_tree
Narrator: The postman's at the gate. Rowan goes out to him, gets up on his flat stone, and says it's no trouble. You've gone along, to see how it's done. # FadeToBG moment_stone # rowan fe_happy # player fe_happy
Narrator: We can't hear what's said out there. We only see the mouths. He gets down, and bows, and points at the stone. It seems to be your turn. # FadeToBG moment_turn
* [FREE o1_untrue Say something that isn't so]
    ~ stone = 1
    Narrator: You say it with your chin up. He laughs till he has to hold on to the postman. # rowan fe_happy # player fe_happy # with rowan player # FadeToBG moment_postman # rowan chuckles
* [FREE o1_meant Say something you mean]
    ~ stone = 2
    Narrator: You say it to your boots. He looks at the stone, as if he wanted to see whether it was switched on. # player fe_shy # rowan fe_surprised # FadeToBG moment_meant
- CMD PlayMusic glass_trees
Narrator: You come back in, both rather red, and finish your tea. Nobody tells us anything. We've never liked that road. # FadeToBG moment_tea # with rowan player # player fe_shy # rowan holds mug # player holds mug # rowan fe_happy
-> carriage

=== carriage ===
Narrator: Then you both stand up at the same moment, and both say "after you". The plums let it go. # rowan fe_shy # player fe_shy # FadeToBG moment_after
CMD FadeToBG orchard_apple
Narrator: You walk back to the low branch. You only want to look at it again. The light in there has moved. It's on your side now. # aside
Narrator: Behind the hedge a carriage stops. Rowan turns round. For three heartbeats nobody's looking at you. # FadeToBG orchard_halts # aside
Narrator: Well, thief? # player fe_shy # FadeToBG orchard_apple # aside
* [PRICE_TIER 103 ID o1_apple Take the glass apple]
    ~ has_apple = 1
    CMD ShowItem glass_apple
    CMD FadeToBG moment_gone
    Narrator: It comes off into your hand as if it had been waiting for you. It's warm. We don't ring. It isn't a lie to steal. # player fe_surprised # FadeToBG moment_gone
    Narrator: But now you can hear what we hear. Just before he speaks, there's a sound in him like a held breath.
    Narrator: He's going to say he isn't afraid of her. # rowan fe_sad # player fe_neutral
* [FREE o1_leave Put your hands in your pockets]
    ~ rowan += 1
    Narrator: You put your hands into your pockets, where they'll have company. There's a spoon in there from the inn. # rowan fe_neutral # player fe_reads # FadeToBG orchard_company # aside
    Narrator: Rowan has seen it in the glass. All of it. He says nothing, and he's stopped holding his shears like that. # rowan fe_happy # player fe_shy # FadeToBG moment_knows
    CMD FadeToBG moment_afraid
- CMD PlayMusic about_to_ring
Rowan: That's Lady Sable. She comes on Thursdays. I'm not afraid of h... # fe_angry # with player # FadeToBG moment_afraid
Narrator: [i]Ting. Ting. Ting.[/i] # rowan fe_surprised # player fe_surprised
Rowan: I'm not [i]very[/i]... # fe_shy # looks_away
Narrator: [i]Ting.[/i] # rowan fe_shy # player fe_happy
Player: I'd stop there. # fe_happy
Narrator: She comes through the gate in red, with her hands folded. Nobody's ever heard us ring for her. She only asks questions. # FadeToBG moment_comes # aside
Sable: Is this the new Listener? # fe_neutral # FadeToBG moment_may # with rowan player # rowan fe_surprised # player fe_neutral
Rowan: She's got a letter. # fe_neutral
Sable: Has she? May I? # fe_happy
Narrator: She takes off one glove for it. She doesn't read it. She looks at it. # rowan fe_neutral # player fe_neutral # FadeToBG orchard_glove # aside
Narrator: She holds it up against the light, and tilts it, and runs her thumb along the bottom edge. # FadeToBG moment_light
Narrator: You've only ever seen one person do that. You do it yourself, before you buy.
Sable: Isn't it a beautiful hand? Who'd have thought that the Bishop still had such a steady "g"? # fe_reads # holds letter # player fe_neutral # FadeToBG moment_steady
Player: People say he's getting better all the time. # fe_happy # sable fe_happy
Narrator: They do say so. You know three who do, and you've paid them all. # player fe_happy
Sable: And wasn't he buried on Monday? # fe_happy # holds letter # player fe_surprised # rowan fe_surprised
Narrator: We lean in. You can feel your ears getting warm. There's a great deal that you could say now, and it would all have bells on it. # player fe_shy
Player: Then it's good that I've got it in writing. # fe_happy # sable fe_surprised
Narrator: Rowan has a coughing fit. Lady Sable folds up the letter, along your folds, more neatly than you had. She doesn't give it back. # rowan fe_shy # player fe_surprised # sable holds letter # FadeToBG moment_folds # sable fe_reads
Sable: Did she have a pleasant journey? Did she come through Ash Ferry? Did she happen to meet the old one there? # fe_neutral # holds letter # player fe_neutral # rowan fe_neutral
Narrator: You did. He sold you his coat. You're wearing his coat. # player fe_shy # sable fe_neutral # rowan fe_surprised # FadeToBG moment_breath
Player: I met a man who was glad to be leaving. # fe_neutral
Sable: Was he? And did he tell you why he left? # fe_angry # player fe_neutral
Player: He said it had got too quiet. # fe_neutral # shrugs
Narrator: For the first time in seven years Lady Sable doesn't have a question ready. Then she smiles. She takes a breath. She's going to [i]say[/i] something. # sable fe_happy # player fe_surprised # rowan fe_surprised
CMD FadeToBG orchard_hail
Narrator: And we ring. All of us. The pears, the plums, the old ones at the wall that have been silent since the war.
CMD FadeToBG moment_hail
Narrator: You put your hands over your ears. Rowan is shouting. Glass leaves come down like hail.
CMD FadeToBG moment_leaf
Narrator: It takes a long time before it's over. Lady Sable stands there with a leaf in her hair and her mouth closed. # with sable player # player fe_surprised # sable fe_angry
Narrator: She hasn't said a word.
Narrator: It wasn't her. # with rowan # sable fe_surprised # player fe_surprised # instant_emotion # FadeToBG moment_whose # rowan fe_shy
-> END

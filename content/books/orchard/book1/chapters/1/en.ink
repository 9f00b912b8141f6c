// The Glass Orchard, chapter 1: Good Morning. The trees tell it.

VAR player_name = "Wren"
VAR phenotype = "face_honey"
VAR outfit = "of1_ferry"
VAR haircut = "hr3_braid"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr3_braid"
VAR isPremiumOutfitOn = false

VAR rowan = 0           // how much Rowan likes her
VAR has_apple = 0       // she picked the glass apple
VAR said_thief = 0      // she told Rowan what she is

-> gate

=== gate ===
CMD FadeToBG glass_orchard
CMD PlayMusic lantern_mystery
Narrator: We heard you long before you came. You were still on the hill, and thinking about a lie.
Narrator: We're trees. We're made of glass. When somebody is going to lie, we ring. Not after. [i]Before.[/i]
Narrator: It's made us a lot of enemies, and one or two gardeners.
Narrator: You stop at our pond to make an honest face. Let's see which one you choose.
CMD OpenFaceCloset
Narrator: Hm. We'd have believed that one, too.
CMD OpenHairCloset orchard hr3_braid
CMD UnlockCloset
Rowan: The orchard's shut. Unless you're the new Listener. Are you the new Listener? # fe_neutral
Narrator: You've got a letter that says so. You wrote it yourself on Tuesday. You open your mouth.
Narrator: [i]Ting[/i], says the small pear tree by the wall.
Player: ...I've got a letter. # fe_shy
Narrator: Silence. Well done. It's true. You've got a letter.
Rowan: What's your name, then? # fe_neutral
CMD EnterName player_name A name that won't make them ring
Player: {player_name}. # fe_neutral
Rowan: Huh. Most people get that wrong the first time. # fe_happy
Narrator: He has earth on his knees and a bell in his pocket, with a sock over it. His name is Rowan. He has never told us a lie.
Narrator: We find that suspicious.
Rowan: There's tea. There are rules. Never say "I'm fine" near the old ones. We lost a window. # fe_neutral
Player: What does a Listener do all day? # fe_neutral
Rowan: You should know that. It's in your letter. # fe_surprised
* [FREE o1_dodge "I'd like to hear how you'd put it."]
    Player: I'd like to hear how [i]you[/i] would put it. # fe_happy
    Narrator: Not a leaf moves. It's true! You'd like nothing better. Oh, you're good.
    Rowan: You sit. When the court has a question, they ask it here. You tell them which of us was going to lie. # fe_neutral
* [FREE o1_truth "I've no idea. I steal things."]
    ~ said_thief = 1
    ~ rowan += 1
    Player: I've no idea. I steal things. I heard you had apples. # fe_neutral
    Narrator: It's so quiet that you can hear the moss.
    Rowan: That's the first whole sentence anyone has said to me in this garden since spring. # fe_surprised
    Rowan: I'd better show you the apples, so that you know what you're not to steal. # fe_happy
- Narrator: He leads you in under us. He walks as one walks among sleepers. You walk as one walks among shop windows.
Narrator: And there it hangs, on the lowest branch. It's the only one this year. It has a light in it, like a lamp seen through a wall.
Rowan: It's got every lie in it that was never told. People thought of it, we rang, and they kept it in. # fe_neutral
Player: What does it taste of? # fe_surprised
Rowan: Nobody's ever been that hungry. # fe_neutral
Narrator: Behind the hedge a carriage stops. Rowan turns round. For three heartbeats nobody's looking at you.
CMD TimerStart 7 2
Narrator: Well, thief?
* [PRICE_TIER 103 ID o1_apple Take the glass apple]
    ~ has_apple = 1
    CMD ShowItem glass_apple
    Narrator: It comes off into your hand as if it had been waiting for you. It's warm. We don't ring. It isn't a lie to steal.
    Narrator: But now you can hear what we hear. Just before he speaks, there's a sound in him like a held breath.
    Narrator: He's going to say that he isn't afraid of her.
* [FREE o1_leave Put your hands in your pockets]
    ~ rowan += 1
    Narrator: You put your hands into your pockets, where they'll have company. There's a spoon in there from the inn.
    Narrator: Rowan has seen it in the glass. All of it. He says nothing, and he's stopped holding his shears like that.
- Rowan: That's Lady Sable. She comes on Thursdays. I'm not afraid of h... # fe_neutral
Narrator: [i]Ting. Ting. Ting.[/i]
Rowan: I'm not [i]very[/i]... # fe_shy
Narrator: [i]Ting.[/i]
Player: I'd stop there. # fe_happy
Narrator: She comes through the gate in red, with her hands folded. Nobody's ever heard us ring for her. She only asks questions.
Sable: Is this the new Listener? # fe_neutral
Sable: Did she have a pleasant journey? Did she come through Ash Ferry? Did she happen to meet the old one there? # fe_neutral
Narrator: You did. He sold you his coat. You're wearing his coat.
Player: I met a man who was glad to be leaving. # fe_neutral
Sable: Was he? And did he tell you why he left? # fe_happy
Player: He said it had got too quiet. # fe_neutral
Narrator: For the first time in eleven years Lady Sable doesn't have a question ready.
Narrator: Then she smiles. She takes a breath. She's going to [i]say[/i] something.
Narrator: And we ring. All of us. The pears, the plums, the old ones at the wall that have been silent since the war.
Narrator: You put your hands over your ears. Rowan is shouting. Glass leaves come down like hail.
Narrator: It takes a long time before it's over. Lady Sable stands there with a leaf in her hair and her mouth closed.
Narrator: She hasn't said a word.
Narrator: It wasn't her.
-> END

// Evenfall Express, chapter 2: Linden Street 14, Third Floor, Left

VAR player_name = "Ada"
VAR phenotype = "face_umber"
VAR outfit = "of13_midnight"
VAR haircut = "hr2_bob"
VAR somePreviousOutfit = "of13_midnight"
VAR somePreviousHaircut = "hr2_bob"
VAR isPremiumOutfitOn = false

VAR got_off = 0
VAR trusts_hana = 0
VAR saw_label = 0
VAR goose = 0
VAR took = "mug"        // what she brought from the kitchen: mug, letter or key
VAR answered_him = 0    // she answered the voice next door
VAR owned_up = 0        // she told the others that she'd run away
VAR saw_hana = 0        // she knows what's in the staff compartment

-> doors

=== doors ===
CMD FadeToBG moment_brass
CMD PlayMusic lantern_mystery
Narrator: 01.16. The train slows down. # hana fe_sad # player fe_surprised # FadeToBG moment_brass
Player: What does that mean, not since 23.58? # fe_surprised
Hana: We only stop at what's been left behind. You can't have left it behind if you're on your way there. # fe_sad # player fe_surprised
Player: I [i]was[/i] on my way there. # fe_angry
{ saw_label:
    Narrator: Nobody looks at the suitcase. # player fe_sad # hana fe_sad # FadeToBG train_net
- else:
    Narrator: Above your head something slides an inch to the left in its net, and stops. # player fe_surprised # hana fe_surprised # FadeToBG train_net
}
Hana_cap: The doors will open on the left. You've got four minutes. You may bring one thing. It has to fit on your lap. # fe_neutral # player fe_sad # FadeToBG train_car # with player
Marlow: I'd take the hat. I took the hat. # fe_happy
Narrator: The doors open. It smells of barley, and too much pepper. # FadeToBG train_kitchen # player fe_surprised
-> kitchen

=== kitchen ===
CMD FadeToBG linden_kitchen
CMD PlayMusic warm_evening
Narrator: It's your kitchen.
Narrator: It's half past eleven by the clock over the door, and it isn't ticking.
Narrator: The table's laid for two. One plate's been eaten from. The other has a plate on top of it, upside down, to keep it warm. # player fe_surprised # FadeToBG moment_laid
Player: That's mine. He always does that. # fe_sad
Narrator: You hear yourself say "he". And there it is, all of it, as if somebody had put the light on. Grandpa. # player fe_surprised
Narrator: Emil, who's eighty-four, and has started to put his watch in the bread bin. Who brought you up on barley, and stories about trains. # player fe_sad # FadeToBG linden_watch
Narrator: "{player_name}?" says somebody in the next room. "Is that you? Has it gone?" # player fe_surprised # FadeToBG moment_laid
Player: Grandpa... # fe_surprised
Narrator: He asks that every night. "Has it gone?" And then he puts on his good raincoat and goes to the station, to meet somebody. # player fe_sad
Narrator: And every night you run after him, and bring him home.
* [FREE e2_answer "No, Grandpa. You've got plenty of time."]
    ~ answered_him = 1
    Player: No, Grandpa. You've got plenty of time. # fe_sad
    Narrator: "That's good," says the voice. "I'll just look for my other shoe." You've said it seven hundred times. # player fe_sad
* [FREE e2_door Go to the door]
    Narrator: You push the door open. There isn't a room behind it. There's the corridor of a train, with a red carpet, and Hana, who's looking at the ceiling. # FadeToBG train_car # with hana_cap player # player fe_surprised
    Hana_cap: They're never in there. I'm sorry. It's only what you left. It isn't whom. # fe_sad # player fe_sad
- Narrator: Two minutes. You look round for something that fits on a lap. And you see what's lying on the table, between the salt and the calendar. # player fe_surprised # FadeToBG moment_laid
CMD ShowItem house_key
Player: That's my key. # fe_surprised
Narrator: It's lying on a letter. # player fe_surprised # FadeToBG linden_found
Player: If I was on my way home... # fe_surprised # FadeToBG moment_laid
Player: How did I mean to get in? # fe_sad
Narrator: On the calendar, Monday has a ring round it. It's in green ink. "Linden House, 9.00. Bring pyjamas." # FadeToBG moment_monday
Narrator: You hadn't been running home. You'd been running. There's a bag in the net over your seat, and a ticket in your pocket that says "one way".
Player: One thing. It has to fit on my lap. # fe_sad # FadeToBG linden_kitchen
CMD StartChooseItem What do you take?
* [FREE e2_key house_key]
    ~ took = "key"
    Narrator: You take the key. It's warm. There's a bit of red wool on it, so that he'd know which one was yours. # with player # player fe_shy # player holds key
* [FREE e2_letter green_letter]
    ~ took = "letter"
    Narrator: You take the letter. You don't need to open it. You wrote it on Thursday, in your lunch break, and the word "sorry" is in it nine times. # with player # player fe_sad # player holds letter
* [FREE e2_mug steward_mug]
    ~ took = "mug"
    Narrator: You take his mug. He'll be looking for it. There's a chip in the rim, just where one drinks, and he's always said it was the mug that had the manners. # with player # player fe_shy # player holds mug
- Narrator: Then there's velvet under your hand. The doors close. Behind the glass somebody's still looking for his other shoe. # FadeToBG train_car # with player # player fe_sad
-> told

=== told ===
CMD FadeToBG moment_rosin
Narrator: 01.20. No one asks. Theo has put his cello case between you and the corridor, like a screen. # theo fe_sad # player fe_sad # FadeToBG moment_rosin
* [FREE e2_own "I left him. I left a note, and ran."]
    ~ owned_up = 1
    Player: I left him. He's eighty-four, and he can't find his shoes. I put a note on the table, and I ran. # fe_sad
    Marlow: How long had you been doing it? # fe_sad # player fe_sad # FadeToBG train_car # with player
    Player: Two years. Every night. I haven't slept since the spring before last. # fe_sad
    Marlow: I lasted four days with a dog. # fe_shy # player fe_happy
    * [FREE e2_quiet Say nothing]
    Narrator: You don't say anything. Theo takes out his handkerchief, looks at it, and gives you the cloth that he wipes the cello with. It's cleaner. # theo fe_shy # player fe_sad
    Theo: It smells of rosin. People say it helps. I say it, mostly. # fe_shy # player fe_shy
    Narrator: You cry into it for about nine miles. Nobody on this train hurries you. # player fe_sad # theo fe_sad
    { goose:
        Narrator: The goose comes down the aisle, by herself, and gets up on your feet. # player fe_happy # theo fe_happy
    }
- Player: I've got to go back. Hana, when are we there again? # fe_sad # FadeToBG moment_tickets
Hana_cap: We don't stop twice. # fe_sad # player fe_sad
Player: Ever? # fe_surprised
Hana_cap: I couldn't tell you. They fetch their hat, and then they sit and look at it. # fe_sad # player fe_sad
-> call

=== call ===
CMD PlayMusic evenfall_express
Hana_cap: 01.55. Next stop: a telephone box in Carver Street. It's ringing. The doors will open on the left. # fe_surprised # player fe_surprised
Marlow: That's mine. The night desk puts calls through to that box. I had a cigarette, and I thought, let it ring, it'll be the captain. # fe_sad # player fe_sad # FadeToBG train_phone # with hana_cap player
Hana_cap: You've got four minutes, Inspector. # fe_neutral
Marlow: I've got twelve nights. I'd rather not. What if it's my second wife? # fe_shy # player fe_neutral
CMD TimerStart 10 1
Narrator: It rings. It rings as telephones do when somebody's standing at the other end with the cord wound round their finger. # marlow fe_sad # player fe_surprised
* [FREE e2_go Go with him]
    Narrator: You take him by the sleeve. # without hana # player fe_neutral # marlow fe_surprised # aside
    CMD FadeToBG moment_call
    Narrator: There's rain, and one lamp. He lifts the receiver with two fingers, and holds it so that you can both hear. # marlow fe_surprised # player fe_neutral
* [FREE e2_pick Run, and pick it up yourself]
    CMD FadeToBG moment_call
    Narrator: It's raining. You pull the door open and snatch it up, since somebody has to, and he comes puffing after you. # marlow fe_surprised # player fe_surprised
- CMD PlayMusic carver_street
Narrator: "Hello?" says a woman's voice. "Is that the police? It's about my grandfather. It isn't urgent. It's only that he walks." # player fe_surprised # marlow fe_neutral
Narrator: You know that voice. You've never heard it from the outside.
Player: That's me. # fe_surprised # marlow fe_surprised # instant_emotion
Narrator: "He's in a raincoat and slippers," you say, twelve nights ago. "Tartan. He goes to the station. He says he's meeting somebody." # player fe_surprised # marlow fe_surprised
Narrator: "If anyone sees him..." You hear yourself breathe. "I can't always run that fast." # player fe_sad
Narrator: There's a pause on the line. "It doesn't matter," says your voice. "I expect you're busy. I'll manage." It clicks. # player fe_sad # marlow fe_sad
Marlow: I'd put it down as a suspect. # fe_sad # player fe_sad
Marlow: I saw him that night. I followed him on to the platform, and the train came in, and I got on. I thought he had. # fe_sad
Player: He never gets on. He's only meeting it. # fe_sad
Narrator: Marlow takes out his notebook. He crosses something out. It's the first line, and after that there isn't much left. # marlow holds notebook # marlow fe_sad # player fe_sad # FadeToBG carver_phone # with marlow player
Marlow: "He got on, he never got off." Twelve nights. I've been looking for the only man in the city who stayed where he was. # fe_surprised # holds notebook # player fe_sad
-> staff

=== staff ===
CMD FadeToBG moment_flowers
CMD PlayMusic platform_three
Hana_cap: Whom does he meet? # fe_neutral # player fe_sad # FadeToBG moment_flowers
Narrator: She's standing by the door with her punch in her hand. She's asked it in her announcement voice.
Player: Nobody. He worked on a night train, when he was young. There was a girl. He only got off to buy her flowers, and when he came back it had gone. # fe_neutral # hana fe_surprised
Player: By four minutes. He tells it so well. He always says it was the best train he ever missed, or there'd have been no Grandma, and no me. # fe_happy # hana fe_sad
Narrator: The punch falls down. It bites a little house out of the carpet. # hana fe_sad # player fe_surprised # FadeToBG train_bitten
Hana_cap: What sort of flowers? # fe_sad # FadeToBG moment_flowers
Player: I don't know. He's forgotten that. It bothers him. # fe_sad
Narrator: Hana looks at the white jacket, a long way off, on its hook in the dining car. # hana fe_sad # player fe_surprised # FadeToBG dining_jacket
Hana_cap: I'm only staff. # fe_sad # player fe_sad # FadeToBG moment_flowers
* [FREE e2_leave Give her a moment]
    Narrator: You pick up the punch for her. You look at the ceiling, all of you. There are stars on it, painted by hand. # hana fe_sad # player fe_shy
    Hana_cap: Thank you. I'll do the tickets now. # fe_sad
    Narrator: She does the tickets. She does each of them twice. # player fe_sad # hana fe_sad # FadeToBG moment_tickets
* [PRICE_TIER 103 ID e2_staff "Show me where the staff sleeps."]
    ~ saw_hana = 1
    -> compartment
- -> platform_three

=== compartment ===
Player: Show me where the staff sleeps. # fe_neutral
Hana_cap: I don't think I do. # fe_surprised
Narrator: But there's a door. It's as narrow as a cupboard, and her hand finds the handle as if it had been there this morning. # hana fe_sad # player fe_surprised
CMD FadeToBG moment_berth
Narrator: There's one seat, and one window, and a glass of water with nothing in it. She's taken her cap off. Without it she's about twenty-four.
Narrator: "He said I ought to have flowers, if I was going to cross a border," she says. "I said, you'll miss it. He said, you'll hold it for me. You do the doors."
Narrator: "I held them for four minutes. Then they telephoned from the signal box." She turns the glass round by the width of a finger.
Narrator: "I was so cross," says Hana. "I thought, I'll tell him so tomorrow. It was this evening. It's still this evening."
Narrator: You do the sum for her, quite softly. It comes to sixty years.
Narrator: "Then he'll be late," she says.
CMD FadeToBG moment_tickets
-> platform_three

=== platform_three ===
CMD PlayMusic lantern_mystery
Narrator: 03.10. The loudspeaker crackles. Hana feels for the card in her breast pocket, and reads it out, as she's surely done a thousand times. # hana fe_neutral # player fe_neutral # FadeToBG moment_tickets
Hana_cap: Next stop: Central Station, platform three. The doors will open on the... # fe_neutral # player fe_surprised
Narrator: She stops. She turns the card over. She turns it back. # hana fe_surprised # player fe_surprised
Hana_cap: On the right. # fe_surprised # player fe_surprised
Marlow: So? # fe_neutral # FadeToBG train_car # with player hana_cap
Hana_cap: They don't open on the right. They never have. I didn't know they [i]could.[/i] # fe_surprised # player fe_surprised
Theo: On the left there's what one has left behind. So what's on the right? # fe_surprised # player fe_surprised # hana fe_surprised
Narrator: The clock over the door jumps. It isn't ten past three any more. It's 23.58. # theo fe_surprised # player fe_surprised # hana fe_surprised # FadeToBG train_jumps
Narrator: Outside there's snow, and a lamp, and a long empty platform with one person on it. He's wearing a good raincoat, and a tie. He's wearing tartan slippers. # FadeToBG train_window
Narrator: He's looking along the windows, one after another, with a hand over his eyes.
Player: Grandpa. # fe_surprised
Narrator: And beside you, in the same breath, and in quite another voice:
Hana: Emil. # fe_surprised # player fe_surprised # instant_emotion
-> END

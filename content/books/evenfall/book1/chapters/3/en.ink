// Evenfall Express, chapter 3: On the Right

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
VAR took = "mug"
VAR answered_him = 0
VAR owned_up = 0
VAR saw_hana = 0
VAR told_him = 0        // she told her grandfather that she'd run away
VAR slippers = 0        // she gave him her scarf for his feet
VAR ending = "home"     // home: Hana came along; night: he rides at night; morning: they had till morning

-> button

=== button ===
CMD FadeToBG moment_brass
CMD PlayMusic lantern_mystery
Narrator: 23.58. The train stands still. The doors on the right stay shut. # player fe_surprised # hana fe_surprised # FadeToBG moment_brass
Player: Open them! He's in slippers! # fe_surprised
Hana: I don't know how. I've only got a lever for the left. # fe_surprised # player fe_sad
Narrator: Marlow knocks on the panelling, as he'd knock on a suspect. Theo apologises to the door, and pushes. It doesn't move. # with marlow theo # hana fe_sad # marlow fe_neutral # theo fe_sad # FadeToBG train_car
Hana: It isn't in the rules. There's a rule for umbrellas. There's a rule for [i]geese.[/i] # fe_sad # FadeToBG moment_brass
Narrator: Outside, your grandfather has come as far as the fourth window. He wipes each with his sleeve, looks in, and says "I beg your pardon". # player fe_sad # hana fe_sad # FadeToBG train_window
Narrator: Beside the right-hand door there's a handle. It's brass, and it's the only thing on the train that nobody has worn smooth. # player fe_surprised # hana fe_surprised # FadeToBG train_handle
Player: On the left, we get out. Perhaps on the right one lets somebody in. # fe_neutral # FadeToBG moment_brass
{ trusts_hana:
    Hana: You'll put your foot in it again, won't you? # fe_sad # player fe_happy
    Player: I've put a foot in every door here. I'm getting good at it. # fe_happy
}
* [FREE e3_self Turn the handle]
    Narrator: You turn it. It goes as easily as a page. The cold comes in, and a good deal of snow, and the smell of a city that's asleep. # player fe_surprised # hana fe_surprised # FadeToBG platform_snow
* [FREE e3_hana "You do it, Hana. You do the doors."]
    Player: You do it. You do the doors. # fe_neutral # hana fe_surprised
    Narrator: She puts her glove round the brass. It takes her three breaths. # hana fe_sad
    Hana: Platform three. Mind the step. # fe_sad # player fe_sad # FadeToBG platform_snow # with player
- -> platform

=== platform ===
CMD FadeToBG platform_snow
CMD PlayMusic platform_three
Narrator: He's standing under the lamp. There's snow on his shoulders, and on his tie. # player fe_sad # with emil
Narrator: He looks at you, and you wait. There are evenings when he asks if you're from the gas. # FadeToBG moment_grandpa
Emil: There you are. I've been all along the train. # fe_happy # player fe_surprised
Player: Grandpa. You've come to meet somebody. # fe_sad
Emil: Yes. You. # fe_happy # player fe_surprised
Narrator: You've brought him home from this platform seven hundred times. He's never once said that. # player fe_shy
{ took == "key":
    Emil: I had something for you. I'd got it in my hand when I left. It was important. # fe_sad # player fe_sad
    Narrator: He turns his pockets out. There's a watch, and a crust. There's a length of red wool, and nothing on it. # emil fe_sad # player fe_sad # FadeToBG linden_turned
    Player: Was it this? # fe_sad # holds key # FadeToBG platform_snow # with emil
    Narrator: You hold up the key. He shuts his eyes for a moment. # emil fe_shy # player fe_sad # player holds key
    Emil: You'd left it on the table. I thought, how's the child going to get in? # fe_sad # player fe_sad # FadeToBG moment_house_key
- else:
    Narrator: He puts his hand in his raincoat, and takes out something on a bit of red wool. He's been holding it so tightly that it's left its teeth in his palm. # player fe_surprised
    CMD ShowItem house_key
    Emil: You'd left it on the table. I thought, how's the child going to get in? # fe_sad # player fe_sad # FadeToBG moment_house_key
}
Narrator: It's two miles from Linden Street to the station. He's walked it in slippers, in the snow, at eighty-four, and he hasn't forgotten why. # player fe_sad # FadeToBG linden_miles
Narrator: He's gone over it at every corner, you find out later. Out loud. # player fe_shy
-> truth

=== truth ===
{ took:
- "letter":
    Emil: There was a letter with it. But I hadn't got my glasses. They weren't in the bread bin. # fe_neutral # player fe_sad # FadeToBG moment_house_key
    Narrator: The letter's in your coat. You can feel the corner of it. It says "sorry" nine times, and he's never read one of them.
- "mug":
    Emil: There was a letter, too. I hadn't got my glasses. And I couldn't find my mug. I was quite put out. # fe_neutral # player fe_sad # FadeToBG moment_house_key
    Narrator: You hold out the mug. The dining car has put something hot in it. It does that. He drinks from the side with the chip. # player fe_shy # emil fe_happy # FadeToBG platform_snow # with emil player # emil holds mug
- else:
    Emil: There was a letter, too. But I hadn't got my glasses. They weren't in the bread bin. # fe_neutral # player fe_sad # FadeToBG moment_house_key
    Narrator: So it's still lying there.
}
Emil: Were you going far? # fe_neutral # player fe_sad # FadeToBG moment_bread_bin
* [FREE e3_true "I was running away, Grandpa."]
    ~ told_him = 1
    { owned_up:
        Narrator: You've said it once tonight. It's no easier. But you know how it goes. # player fe_sad
    }
    Player: I was running away, Grandpa. From the shoes, and the bread bin. I was so tired. I wasn't going to come back. # fe_sad
    Narrator: He thinks about it. # player fe_sad # emil fe_neutral
    Emil: I'd have gone sooner. I'm a lot of work. # fe_shy # player fe_sad
    Player: You are. # fe_sad
    Emil: Your grandmother ran away in sixty-eight. She got as far as the bakery. She brought me a poppy seed one. # fe_happy # player fe_happy
    Narrator: You laugh. # player fe_happy # emil fe_happy
* [FREE e3_kind "Only to the end of the line."]
    Player: Only to the end of the line. To see what's there. # fe_sad
    Emil: And what's there? # fe_neutral # player fe_sad
    Player: You. # fe_sad
    Narrator: He pats your hand. He's forgotten a good many things. He's never forgotten how one can tell that you're lying, and he's never once mentioned it. # emil fe_shy # player fe_shy
- Narrator: You look at his feet. The tartan's got dark with the wet. # player fe_sad # emil fe_neutral # FadeToBG linden_slippers
* [FREE e3_scarf Take off your scarf, and wrap them up]
    ~ slippers = 1
    Narrator: You kneel down in the snow and wind your scarf round both his slippers. He holds on to your head. You used to hold on to his, when it was your laces. # FadeToBG moment_scarf
    Emil: Double bow. # fe_happy
    Player: Always. # fe_shy # emil fe_happy
* [FREE e3_marlow "Inspector? I've found your man."]
    Player: Inspector? I've found your man. # fe_happy # FadeToBG moment_grandpa
    Marlow: Raincoat. Medium height. Slippers. # fe_surprised # player fe_happy # FadeToBG platform_snow # with emil player
    Narrator: Marlow looks at him for a long time. Then he sits down on the step of the train and unlaces his shoes. # marlow fe_sad # emil fe_neutral # FadeToBG moment_laces
    Marlow: Size nine. They're evidence. I'd like them back when it's closed. # fe_shy # player fe_happy
- -> hana

=== hana ===
CMD PlayMusic two_chairs
Narrator: There's somebody behind you. She's taken off her cap, and she's holding it in front of her, with both hands. # without marlow # hana fe_sad # emil fe_neutral # player fe_surprised # FadeToBG moment_late
{ saw_hana:
    Narrator: She'd meant to be cross. She'd been looking forward to it since this evening. You can see her look for it, in all her pockets. # hana fe_sad
- else:
    Narrator: She's young. She has the face of someone who's been practising a sentence, and now it's the wrong tense. # hana fe_sad
}
Emil: Good evening, miss. # fe_neutral # hana fe_sad # player fe_sad # FadeToBG moment_late
Narrator: He hasn't recognised her. You hold your breath. Hana doesn't breathe at all. # player fe_sad # hana fe_sad
Emil: You'll excuse me. You look just like somebody that I'm late for. # fe_surprised # hana fe_surprised # player fe_surprised
Hana: By how much? # fe_sad
Emil: Oh... four minutes. # fe_shy # player fe_sad # hana fe_sad
Narrator: He puts his hand in his raincoat again, in the inside pocket. # hana fe_surprised
Narrator: It's tissue paper. It's gone brown. There's something in it that you could blow away. # FadeToBG moment_violets
Emil: Violets. That was it. They hadn't got any. I had to go right round to the other side. # fe_happy # hana fe_sad # FadeToBG moment_late
Hana: I held the doors. # fe_sad # emil fe_sad
Emil: I know. I could see you. I ran like anything. # fe_sad # hana fe_sad
Narrator: Snow's falling between them. There are sixty years in it. She takes the violets, and puts them in her buttonhole, where the badge used to be. # FadeToBG moment_violets
Theo: I could... I don't want to disturb. But I've got it with me. I know a slow one. # fe_shy # FadeToBG platform_snow # with hana emil # hana fe_shy # emil fe_shy
{ got_off:
    Theo: Somebody'd have to count me in. # fe_shy
    Narrator: You put your hand on his shoulder, and tap. He begins on the F. # without hana emil # with player # player fe_shy
- else:
    Player: Is it as long as I think it is? # fe_sad
    Theo: It's exactly four minutes. If one takes the repeat. # fe_happy # player fe_shy
}
CMD PlayMusic lilacs_at_nine
CMD FadeToBG moment_platform
Narrator: He holds out his arm. He's wearing a tie, and he's standing in the snow, and he leads. His feet have never forgotten anything.
Narrator: Once round the lamp. Once round Marlow, who's taken his hat off, and doesn't know where to put it.
Narrator: "You've got old," says Hana, into the raincoat.
Narrator: "You've no idea," he says. "It took me ages."
Narrator: They take the repeat.
CMD FadeToBG linden_green
-> whistle

=== whistle ===
CMD PlayMusic evenfall_express
Narrator: And then the signal turns green, and somebody blows a whistle.
Hana: That's us. There's a lake at four, and then a lady with a piano. # fe_sad # emil fe_sad # player fe_sad # FadeToBG moment_late
Narrator: She still has hold of his sleeve. He has hold of yours. # hana fe_sad # emil fe_sad # player fe_sad
Emil: Has it gone? # fe_sad # hana fe_sad # FadeToBG moment_grandpa
Player: No, Grandpa. It's here. For once it's here. # fe_sad # hana fe_sad # emil fe_neutral
Narrator: They both look at you. You're the one who always knows how late it is. # hana fe_sad # emil fe_neutral # player fe_sad # FadeToBG platform_snow # with hana emil player
* [FREE e3_home "Come home with us, Hana."]
    ~ ending = "home"
    -> home
* [FREE e3_ride "Go with her, Grandpa. I'll have the soup ready."]
    ~ ending = "night"
    -> ride
* [PRICE_TIER 3 ID e3_cap "Give me the cap. You've got till morning."]
    ~ ending = "morning"
    -> cap

=== home ===
Player: Come home with us. It's barley. There's too much pepper in it. # fe_happy # hana fe_surprised # emil fe_happy
Hana: I can't. Who'll do the doors? # fe_surprised # player fe_sad
Narrator: It's Theo who puts up his hand. # with theo hana player # theo fe_shy # hana fe_surprised # player fe_surprised # FadeToBG platform_snow
Theo: I'm very good at saying I'm sorry. I think that's most of it. # fe_shy # hana fe_surprised # player fe_surprised
Narrator: Hana looks at him, and at the train, and at the violets. Then she opens the passenger list, and takes out her very nice pen. # hana fe_sad # theo fe_happy
Narrator: [i]"Staff, one,"[/i] she writes. [i]"Left of her own accord."[/i] # hana fe_happy # player fe_happy # theo fe_happy
Narrator: She steps down on to platform three. Nothing happens to her. She's only cold, and twenty-four, and it's snowing. # hana fe_shy # theo fe_happy # FadeToBG moment_late
Emil: Have you eaten? # fe_happy # player fe_happy # hana fe_shy
Hana: Not since sixty-one. # fe_happy # emil fe_happy # player fe_happy
-> tail_light

=== ride ===
Player: Go with her, Grandpa. You've met this train every night for two years. Get [i]on[/i] it. # fe_sad # emil fe_surprised # hana fe_surprised # FadeToBG moment_grandpa
Emil: And you? # fe_sad # player fe_sad
Player: I'll have the soup ready. You know when breakfast is. # fe_sad # emil fe_shy # hana fe_sad
Hana: We're through here again at ten to seven. I could ask them to stop. On the right. # fe_shy # player fe_shy # emil fe_shy # FadeToBG platform_snow # with player emil
Narrator: The white jacket's come out of the dining car, over Marlow's arm. There's a name in the collar. Emil puts it on over his tie. It's a bit wide for him now. # emil fe_happy # player fe_shy # hana fe_happy
Emil: I've got four kinds of soup to see to. # fe_happy # player fe_happy # hana fe_happy
Narrator: He kisses you on the forehead, as he did when he was on the night shift and you were six. He doesn't ask if it has gone. He's standing in the door. # emil fe_shy # player fe_sad
-> tail_light

=== cap ===
Player: Give me the cap. It's one night. I can read out a card. # fe_happy # hana fe_surprised # emil fe_surprised
Hana: There's the old lady with the goose. She wants the 4.30. # fe_surprised # player fe_happy
Player: {goose:The goose and I are friends.|There's a rule for that. You said so.} # fe_happy # hana fe_happy
Narrator: It's a bit big for you. Hana puts the punch into your hand, and closes your fingers over it. Then you push them both towards the stairs. # FadeToBG moment_cap
Narrator: "Linden Street," you say. "Third floor, left. Mind the chair."
CMD FadeToBG moment_soup
Narrator: You aren't there. So you only know it from him, and he tells it differently every time. But there's always soup in it.
Narrator: She asked him what he'd done, all that time. He told her about your grandmother. He told her about you. It took till four, and he didn't lose the thread once.
Narrator: Towards morning he forgot who she was. He said, "You're a very good listener, miss. I knew somebody who'd have liked you." She said, "I know. She did."
Narrator: And you did six stops, and the goose. You said "mind the step" to a man who'd left behind a whole orchestra. At ten to seven the doors opened on the right.
CMD FadeToBG platform_snow
Narrator: She was standing there, with violets in her buttonhole, and she'd washed up. She took back the cap. # with hana player # hana fe_happy # player fe_happy
-> tail_light

=== tail_light ===
CMD FadeToBG platform_snow
CMD PlayMusic platform_three
{ ending == "morning":
    Marlow: I'm getting off here. I've got a telephone to answer. # fe_shy # with player # player fe_shy
- else:
    Marlow: I'm getting off here. I've found my man. I ought to tell somebody who isn't me. # fe_shy # with player # player fe_shy
}
{ ending != "home":
    Theo: So am I. I've got a taxi waiting. I'd like to know what it says on the meter. # fe_shy # player fe_shy
}
Player: And the suitcase? # fe_neutral
Narrator: It's standing on the platform. Nobody's carried it out. {saw_label:The label's turned to the front. It's still your green ink.|You turn the label round. It's green ink. It's your name. You'd known.} # FadeToBG moment_suitcase
* [FREE e3_keep Take it home]
    Narrator: You take it home. It goes on top of the wardrobe, with everything in it. You never open it. # without marlow theo # player fe_neutral # FadeToBG linden_wardrobe
* [FREE e3_net Put it back in the net]
    Narrator: You put it back in the net over the velvet seat. Somewhere, some night, they'll stop for it. Somebody'll need a cardigan. # without marlow theo # player fe_shy # FadeToBG train_net
- CMD FadeToBG platform_left
Narrator: The red light gets smaller. Then there's only snow, and a clock, and it's ticking.
-> monday_morning

=== monday_morning ===
CMD FadeToBG moment_pyjamas
CMD PlayMusic cottage_clock
Narrator: On Monday at eight there's a ring round the calendar. He's sitting in front of it with his hair combed. There's a pair of pyjamas next to his plate. # player fe_sad # FadeToBG moment_pyjamas
Emil: It says, bring pyjamas. # fe_neutral # player fe_sad
Player: It does. # fe_sad
{ told_him:
    Emil: You needn't look like that. You told me yourself. I'm a lot of work. One doesn't do that with a staff of one. # fe_happy # player fe_sad
- else:
    Emil: {took == "letter":I was looking for a peppermint, in your coat. And there was a letter.|I found my glasses. They were on top of a letter.} You write a very nice hand. # fe_shy # holds letter # player fe_surprised
    Narrator: He's read it. All nine. He pushes the jam over to you. # emil fe_shy # player fe_sad
}
* [FREE e3_monday "Let's look at it. Only by day."]
    Player: Let's go and look at it. Only by day. You come home for supper, and I'll have slept. # fe_happy # emil fe_neutral
    Emil: Have they got a piano? # fe_happy
    Player: They've got a model railway. # fe_happy # emil fe_surprised
    Narrator: He's already got his coat on. In the evening he tells you that they're very nice there, but that none of them has any idea of points. # emil fe_happy # player fe_happy # FadeToBG linden_kitchen_day # with emil player
* [FREE e3_help Ring up, and ask for help instead]
    Player: I rang somebody up on Saturday. I said it [i]was[/i] urgent. # fe_shy # emil fe_neutral
    Narrator: So now there's a list on the fridge. Tuesdays, a large man in a raincoat comes, and they look for the watch together. It's his speciality. # emil fe_happy # player fe_happy
    Narrator: {ending == "home":Wednesdays it's Hana. She lives on the second floor now, and can't get over the washing machine.|Wednesdays it's the lady from the second floor. She'd been listening to him on the stairs for two years, and had never dared to ask.}
    Narrator: You sleep for ten hours. When you wake up, there's a plate on the table, with another plate on top. # with player # player fe_shy # FadeToBG linden_kitchen_day
- -> last

=== last ===
CMD FadeToBG moment_flask
CMD PlayMusic lilacs_answered
Narrator: But at half past eleven he still puts on his tie. So you put on your coat, and take the flask, and you go together. # player fe_happy # emil fe_happy
Narrator: {slippers:He's wearing shoes. You do the laces. Double bow.|He's wearing size nines. The case is still open, the inspector says.} # FadeToBG linden_laced
{ ending:
- "home":
    Narrator: There are three of you, on the bench on platform three. Hana has the flask. She reads out the departures, under her breath. She can't help it. # hana fe_happy # player fe_happy # emil fe_neutral # FadeToBG moment_three # with hana player emil
    Emil: Who are we meeting? # fe_happy
    Hana: Nobody. We're just early. # fe_happy # player fe_happy # emil fe_surprised
- "night":
    Narrator: Most nights, at 23.58, there's a train that isn't on the board. He gets on, with his jacket over his arm. # player fe_shy # emil fe_happy # FadeToBG platform_snow
    Narrator: At ten to seven he's back, with snow on his shoulders, and tells you where he's been. # FadeToBG moment_flask
    Emil: Lake Orta. There was a lady who'd left an arm of a coat there. She was so pleased. # fe_happy # player fe_happy
    Narrator: Tonight's his night off. He's come to see how the others do it.
- else:
    Narrator: You share the bench, and the flask. He tells you about a girl who came to supper. You ask what there was to eat. # player fe_happy # emil fe_happy # FadeToBG moment_flask
    Emil: Soup. She had three helpings. She said there was too much pepper in it. # fe_happy # player fe_happy
    Player: There is. # fe_happy
}
Narrator: The last train home comes in. It has plastic seats. Nobody gets out but a boy with a trumpet. The doors open, and you look which side it is. # player fe_neutral # emil fe_neutral # with emil player # FadeToBG platform_snow
Narrator: He's already holding out his arm to you, because of the ice. # emil fe_happy # player fe_shy
Emil: Has it gone? # fe_neutral # player fe_shy # FadeToBG platform_left # with player
{ answered_him:
    Narrator: You say what you always say. You've never meant it before. # player fe_shy # emil fe_neutral
    Player: No, Grandpa. We've got plenty of time. # fe_happy # emil fe_happy
- else:
    Player: It has. But we haven't. # fe_happy # emil fe_happy
}
Narrator: And you feel in your pocket, so as to have it ready. Ticket. Tissue. Peppermint. # player fe_neutral
Narrator: Key. # player holds key # player fe_happy # emil fe_happy
-> END

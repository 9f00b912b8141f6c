// Evenfall Express, chapter 1: The Dining Car Is Always Open

VAR player_name = "Ada"
VAR phenotype = "face_umber"
VAR outfit = "of13_midnight"
VAR haircut = "hr2_bob"
VAR somePreviousOutfit = "of13_midnight"
VAR somePreviousHaircut = "hr2_bob"
VAR isPremiumOutfitOn = false

VAR got_off = 0         // she stepped out at Theo's stop
VAR trusts_hana = 0
VAR train_outfit = "of13_midnight"
VAR goose = 0           // the goose has sat on her lap
VAR saw_label = 0       // she read the label of the suitcase over her seat

-> platform

=== platform ===
CMD FadeToBG train_caught
CMD PlayMusic evenfall_express
Narrator: 23.58. You run for the last train home, and you catch it. That's the mistake.
Narrator: 23.59. The last train home has plastic seats. This one has velvet, and a lamp on every table. # FadeToBG train_car
Narrator: Outside, the city goes by. Then it's gone by. In the black glass there's only you.
CMD OpenFaceCloset
CMD OpenHairCloset train hr2_bob
Hana_cap: Good evening. Tickets, please. # fe_neutral # player fe_surprised # FadeToBG moment_tickets
Player: I think I'm on the wrong train. # fe_shy
Hana_cap: That's what it says on the ticket. # fe_happy # player fe_surprised
Narrator: You put your hand into your coat pocket, for your travel card. It's not a travel card. # player fe_surprised
CMD ShowItem train_ticket
Hana_cap: May I? One adult, one way, window seat. It only needs the name. # fe_neutral # holds ticket # player fe_surprised
CMD EnterName player_name The name on the ticket
Hana_cap: {player_name}. Thank you. The dining car is always open. The doors aren't. # fe_happy # holds ticket # player fe_neutral
Hana_cap: There's a dress code. It's from 1911. There's also a trunk. # fe_neutral
CMD OpenCloset train of13_midnight train_outfit
CMD UnlockCloset
{ train_outfit == "of13_midnight":
    Hana_cap: You're keeping your coat on. Most people do, the first night. # fe_neutral # player fe_neutral # FadeToBG train_car # with player
- else:
    Hana_cap: That was left behind by a lady at Lake Orta. It's waited a long time for an arm. # fe_happy # player fe_happy # FadeToBG train_car # with player
}
Player: Where does this train go? # fe_surprised
Hana_cap: It doesn't go to places. It goes back to them. We stop only where one of our passengers has left something behind. # fe_neutral
Player: Like an umbrella? # fe_neutral
Hana_cap: It's hardly ever an umbrella. # fe_sad # player fe_sad
Marlow: Twelve nights I've been on this train. I've left behind two wives, a city and a good hat. We've stopped for the hat. # fe_sad # player fe_surprised # FadeToBG train_car # with player
Narrator: The man across the aisle is wearing a trench coat, and the expression of somebody who's questioned the furniture. # marlow fe_angry
Marlow: Marlow. I was following a man. He got on. He never got off. He isn't on board. Make something of that. # fe_neutral # player fe_neutral
Player: Who was he? # fe_neutral
Marlow: I've got his description here. It fits me pretty well. # fe_surprised # player fe_surprised
Hana_cap: 00.40. Next stop: a rehearsal room on the second floor, smelling of rosin. The doors will open on the left. # fe_neutral # player fe_surprised
Theo: Oh no. # fe_surprised # without marlow # player fe_surprised
Narrator: Behind you a young man stands up, then sits down on his own cello case. The case says something in G. # theo fe_sad # player fe_neutral
Narrator: The train stops. There's no platform. There's a parquet floor, a window with snow in it, and a chair. # FadeToBG train_rehearsal
Narrator: On the chair there's a bow. # PanToBG train_bow
Theo: It's my teacher's. She said, "Play me the slow one before you go." I had a taxi waiting. # fe_sad # player fe_sad # with player # FadeToBG train_rehearsal
Theo: I said: next time. # fe_sad
Hana_cap: You've got four minutes, sir. # fe_sad
Theo: Is she in there? # fe_sad
Hana_cap: I only do the doors. # fe_sad
Narrator: He doesn't move. The clock over the door does. # theo fe_sad # player fe_sad # FadeToBG moment_rosin
Theo: I can't. Not by myself. # fe_sad
* [PRICE_TIER 103 ID e1_step Take his hand and step out with him]
    ~ got_off = 1
    CMD FadeToBG rehearsal_room
    Narrator: The parquet creaks. It's warmer than it ought to be. Someone has just switched off a kettle. # with theo player # theo fe_sad # player fe_surprised
    CMD PlayMusic lilacs_at_nine
    CMD FadeToBG moment_cello
    Narrator: He sits. He plays the slow one. It isn't perfect. In the third line he has to stop and wipe his nose on his sleeve.
    Narrator: From the next room, where the light is on, a voice says: "Again from the F. And don't apologise to it."
    CMD FadeToBG moment_cello
    Theo: She always says that. # fe_happy
    Narrator: He plays it again from the F. He doesn't apologise to it. # theo fe_happy # player fe_shy
    Narrator: When you turn round at the door, the light next door is off, and the bow's gone from the chair. It's in his hand. # theo fe_happy # player fe_surprised # FadeToBG rehearsal_room # with theo player
    CMD ShowItem cello_bow
    Theo: You counted me in. Did you know that? You were tapping it on my shoulder. # fe_shy # with player # player fe_shy
    CMD FadeToBG train_car
* [FREE e1_push Say: "I'll hold the door."]
    Player: Go. I'll hold the door. # fe_happy # theo fe_surprised
    CMD PlayMusic lilacs_at_nine
    Narrator: You put your foot in it. Hana sees your foot. She looks, with great care, at the ceiling. # player fe_happy # theo fe_sad # FadeToBG train_rehearsal # with player hana_cap theo
    ~ trusts_hana = 1
    CMD FadeToBG moment_cello
    Narrator: You hear him play. Four minutes are exactly as long as the slow one, if you take the repeat.
    CMD FadeToBG train_car
    Theo: Thank you. You've got a footprint in my life now. # fe_happy # with player # player fe_happy
- CMD PlayMusic evenfall_express
Narrator: 00.44. The doors close, and the snow goes on without you. # with theo player # player fe_sad # theo fe_happy
Player: And if somebody doesn't want to get back on? # fe_neutral # FadeToBG moment_flowers
Hana_cap: Then I write "left of her own accord". I've got a very nice pen for it. # fe_neutral # player fe_surprised
{ trusts_hana:
    Hana_cap: You shouldn't put your foot in my doors. I had to see a ceiling for four minutes. # fe_neutral
    Hana_cap: It was a pleasure. # fe_happy # player fe_happy
}
Player: What have you left behind, Hana? # fe_neutral
Narrator: She punches a hole in your ticket. It's shaped like a little house. # hana fe_sad # player fe_neutral # FadeToBG train_punched
Hana_cap: I'm staff. # fe_sad # holds ticket # player fe_sad # FadeToBG moment_tickets
Marlow: That's what I wrote down, too. Then I underlined it. # fe_happy # player fe_happy # hana fe_neutral # FadeToBG train_car # with player hana_cap
-> dining_car

=== dining_car ===
CMD FadeToBG dining_car
-> dining

=== dining ===
CMD PlayMusic two_chairs
Narrator: 00.50. The dining car's the next one along. It's always open. There's white linen, and a little lamp for every table, and nobody who cooks.
Narrator: There are four kinds of soup. Yours is barley, with too much pepper. # FadeToBG moment_dinner
Player: That's how it tastes at home. # fe_surprised
Marlow: Mine's tomato. My first wife couldn't cook anything else. I asked for mustard, and I got a look. # fe_happy # player fe_happy
Theo: I've got school soup. I'm rather moved. It's horrible. # fe_happy # player fe_happy # marlow fe_happy # FadeToBG dining_car # with player marlow
Narrator: On a hook by the kitchen hangs a white steward's jacket, with a name in the collar that has worn off. # FadeToBG train_jacket
Player: Whose is that? # fe_neutral # FadeToBG dining_car # with hana_cap
Hana_cap: He went to get something. # fe_sad
Player: When? # fe_neutral
Narrator: Hana straightens a spoon that's straight. # hana fe_sad # player fe_neutral
Hana_cap: He'll be back directly. He only needed four minutes. # fe_sad # player fe_sad
Marlow: You don't look like somebody who's on the wrong train. They're angry, as a rule. You sat down as if it were about time. # fe_neutral # player fe_surprised # FadeToBG moment_dinner
* [FREE e1_tired "I'd had a long day."]
    Player: I'd had a long day. # fe_sad
    Marlow: What did you do? # fe_neutral
    Narrator: You open your mouth. You got up. You made two sandwiches. You went... # player fe_surprised
    Narrator: And then you ran for the train. There's something missing between the sandwiches and the running.
    Player: I can't remember. # fe_surprised
    Marlow: Nobody can. Not till we've stopped there. # fe_sad # player fe_sad
* [FREE e1_turn "And who do you look like?"]
    Player: And who do you look like? # fe_happy
    Marlow: Like the man I'm after. Raincoat. Medium height. "Seems to be waiting for somebody." And then there's a thing I can't get past. # fe_neutral # player fe_happy
    Player: What? # fe_neutral
    Marlow: Slippers. Tartan. In the snow. # fe_neutral # player fe_surprised
    Narrator: You both look under the table. He's wearing brown shoes. He looks a bit disappointed. # player fe_happy # marlow fe_sad
- -> next_stop

=== next_stop ===
CMD FadeToBG train_car
-> goose_stop

=== goose_stop ===
Hana_cap: 01.00. Next stop: a farmyard, behind the barn. It's a Sunday in 1944. The doors will open on the left. # fe_neutral # with player
Narrator: A very small old lady folds up her napkin. She has a hat with a cherry on it, and she's been sitting so quietly that you'd taken her for a coat. # player fe_surprised # hana fe_neutral # with lottie # lottie fe_neutral
Narrator: "I was supposed to bring her in," she says. "There was a fox. I was playing with my cousin." # player fe_sad # hana fe_sad # lottie fe_sad
Narrator: It takes her three minutes and fifty seconds. One hears running. One hears language. Then she's back, without the hat, and with a goose under her arm. # FadeToBG train_farm # with lottie_goose # lottie fe_happy
Marlow: Is that allowed? # fe_surprised # player fe_surprised # lottie fe_shy # with player lottie_goose
Hana_cap: One item. It has to fit on a lap. It doesn't say the lap has to like it. # fe_neutral # player fe_happy
Narrator: "Would somebody hold her for a moment?" says the old lady. "I must sit down. I've been sorry for seventy-six years, and now my knees have gone." # player fe_shy # hana fe_shy # with lottie_goose # lottie fe_shy
* [FREE e1_goose Hold the goose]
    ~ goose = 1
    CMD FadeToBG moment_goose
    Narrator: She's heavier than she looks, and very warm. She examines your coat buttons, one after another. Then she puts her neck over your arm and goes to sleep.
    CMD FadeToBG moment_goose
    Player: What's she called? # fe_happy
    Narrator: "Supper," says the old lady, and blushes. "I'm going to think of something else."
* [FREE e1_hat "The inspector's got a free lap."]
    Player: The inspector's got a free lap. # fe_happy # marlow fe_surprised
    Narrator: Marlow has questioned murderers. He looks at the goose, and the goose looks at him. After a while he tells her where he was on the night of the fourth. # marlow fe_shy # player fe_happy # FadeToBG moment_alibi
    Theo: She's very good. # fe_surprised # player fe_happy # FadeToBG train_car # with player
- Narrator: It's gone one when you get back to your seat. You feel in your pocket for your key, as you do every night at about this time, so as to have it ready. # player fe_neutral # FadeToBG moment_rosin
Narrator: Ticket. Tissue. A peppermint. You feel in the other pocket. # player fe_surprised # FadeToBG train_pocket
Player: My key's gone. # fe_surprised # FadeToBG moment_rosin
Theo: Perhaps it's in your case? # fe_neutral # player fe_surprised
Player: I haven't got a case. # fe_surprised
Narrator: Theo looks up. So you look up, too. In the net over your seat there's a small brown suitcase with a strap round it. Its label's turned to the wall. # FadeToBG train_net
* [FREE e1_label Turn the label round]
    ~ saw_label = 1
    Narrator: You have to stand on the velvet. The label's a luggage label from a drawer that you know. # FadeToBG moment_label
    Narrator: The writing on it is in green ink. You're the only person you know who uses green ink.
    Player: It says {player_name}. # fe_surprised
    Theo: Well, then it's yours! That's nice. People hardly ever find them again. # fe_happy # player fe_sad
    Narrator: You don't take it down. It looks rather heavy, for somebody who was only going home. # player fe_sad # theo fe_neutral # FadeToBG moment_rosin
* [FREE e1_notmine "That isn't mine."]
    Player: That isn't mine. # fe_sad # FadeToBG moment_rosin
    Narrator: You say it quite quickly. Theo nods. # theo fe_neutral # player fe_sad
    Narrator: You sit down with your back to it. It's over your head, so that isn't easy. # player fe_sad
- -> linden

=== linden ===
CMD PlayMusic lantern_mystery
Narrator: 01.15. The loudspeaker crackles. Hana reads from her card, as she's surely done a thousand times. # player fe_neutral # FadeToBG train_car # with hana_cap player
Hana_cap: Next stop: Linden Street 14, third floor, left. A kitchen. The doors will open on the... # fe_neutral # player fe_surprised
Narrator: She stops. She reads it again. # hana fe_surprised # player fe_surprised # FadeToBG moment_flowers
Player: That can't be right. # fe_surprised
Player: I haven't left that behind. That's my flat. I [i]live[/i] there. I was on my way home! # fe_surprised
Narrator: Hana looks at her watch. She looks at you. She takes off her cap. # with hana player # hana fe_sad # player fe_surprised # FadeToBG train_car
Hana: Not since 23.58. # fe_sad # player fe_surprised # instant_emotion
-> END

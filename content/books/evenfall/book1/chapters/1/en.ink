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

-> platform

=== platform ===
CMD FadeToBG train_car
CMD PlayMusic warm_evening
Narrator: 23.58. You run for the last train home, and you catch it. That's the mistake.
Narrator: 23.59. The last train home has plastic seats. This one has velvet, and a lamp on every table.
Narrator: Outside, the city goes by. Then it's gone by. In the black glass there's only you.
CMD OpenFaceCloset
CMD OpenHairCloset train hr2_bob
Hana_cap: Good evening. Tickets, please. # fe_neutral
Player: I think I'm on the wrong train. # fe_shy
Hana_cap: That's what it says on the ticket. # fe_neutral
Narrator: You put your hand into your coat pocket, for your travel card. It's not a travel card.
CMD ShowItem train_ticket
Hana_cap: May I? One adult, one way, window seat. It only needs the name. # fe_neutral
CMD EnterName player_name The name on the ticket
Hana_cap: {player_name}. Thank you. The dining car is always open. The doors aren't. # fe_neutral
Hana_cap: There's a dress code. It's from 1911. There's also a trunk. # fe_neutral
CMD OpenCloset train of13_midnight train_outfit
CMD UnlockCloset
{ train_outfit == "of13_midnight":
    Hana_cap: You're keeping your coat on. Most people do, the first night. # fe_neutral
- else:
    Hana_cap: That was left behind by a lady at Lake Orta. It's waited a long time for an arm. # fe_happy
}
Player: Where does this train go? # fe_surprised
Hana_cap: It doesn't go to places. It goes back to them. We stop only where one of our passengers has left something behind. # fe_neutral
Player: Like an umbrella? # fe_neutral
Hana_cap: It's hardly ever an umbrella. # fe_sad
Marlow: Eleven nights I've been on this train. I've left behind two wives, a city and a good hat. We've stopped for the hat. # fe_neutral
Narrator: The man across the aisle is wearing a trench coat, and the expression of somebody who's questioned the furniture.
Marlow: Marlow. I was following a man. He got on. He never got off. He isn't on board. Make something of that. # fe_neutral
Player: Who was he? # fe_neutral
Marlow: I've got his description here. It fits me pretty well. # fe_surprised
Hana_cap: 00.40. Next stop: a rehearsal room on the second floor, smelling of rosin. The doors will open on the left. # fe_neutral
Theo: Oh no. # fe_surprised
Narrator: Behind you a young man stands up, then sits down on his own cello case. The case says something in G.
Narrator: The train stops. There's no platform. There's a parquet floor, a window with snow in it, and a chair.
Narrator: On the chair there's a bow.
Theo: It's my teacher's. She said, "Play me the slow one before you go." I had a taxi waiting. # fe_sad
Theo: I said: next time. # fe_sad
Hana_cap: You've got four minutes, sir. # fe_neutral
Theo: Is she in there? # fe_sad
Hana_cap: I only do the doors. # fe_sad
Narrator: He doesn't move. The clock over the door does.
CMD TimerStart 10 2
Theo: I can't. Not by myself. # fe_sad
* [PRICE_TIER 103 ID e1_step Take his hand and step out with him]
    ~ got_off = 1
    CMD PlayMusic lantern_mystery
    CMD FadeToBG rehearsal_room
    Narrator: The parquet creaks. It's warmer than it ought to be. Someone has just switched off a kettle.
    Narrator: He sits. He plays the slow one. It isn't perfect. In the third line he has to stop and wipe his nose on his sleeve.
    Narrator: From the next room, where the light is on, a voice says: "Again from the F. And don't apologise to it."
    Theo: She always says that. # fe_happy
    Narrator: He plays it again from the F. He doesn't apologise to it.
    Narrator: When you turn round at the door, the light next door is off, and the bow's gone from the chair. It's in his hand.
    CMD ShowItem cello_bow
    Theo: You counted me in. Did you know that? You were tapping it on my shoulder. # fe_shy
    CMD FadeToBG train_car
* [FREE e1_push Say: "I'll hold the door."]
    Player: Go. I'll hold the door. # fe_neutral
    Narrator: You put your foot in it. Hana sees your foot. She looks, with great care, at the ceiling.
    ~ trusts_hana = 1
    Narrator: You hear him play. Four minutes are exactly as long as the slow one, if you take the repeat.
    Theo: Thank you. You've got a footprint in my life now. # fe_happy
- Narrator: 00.44. The doors close, and the snow goes on without you.
Player: And if somebody doesn't want to get back on? # fe_neutral
Hana_cap: Then I write "left of her own accord". I've got a very nice pen for it. # fe_neutral
{ trusts_hana:
    Hana_cap: You shouldn't put your foot in my doors. I had to see a ceiling for four minutes. # fe_neutral
    Hana_cap: It was a pleasure. # fe_happy
}
Player: What have you left behind, Hana? # fe_neutral
Narrator: She punches a hole in your ticket. It's shaped like a little house.
Hana_cap: I'm staff. # fe_neutral
Marlow: That's what I wrote down, too. Then I underlined it. # fe_neutral
Narrator: 01.15. The loudspeaker crackles. Hana reads from her card, as she's surely done a thousand times.
Hana_cap: Next stop: Linden Street 14, third floor, left. A kitchen. The doors will open on the... # fe_neutral
Narrator: She stops. She reads it again.
Player: That can't be right. # fe_surprised
Player: I haven't left that behind. That's my flat. I [i]live[/i] there. I was on my way home! # fe_surprised
Narrator: Hana looks at her watch. She looks at you. She takes off her cap.
Hana: Not since 23.58. # fe_sad
-> END

// Saffron & Smoke, chapter 1: Yes, Chef

VAR player_name = "Mina"
VAR phenotype = "face_honey"
VAR outfit = "of11_kitchen"
VAR haircut = "hr4_updo"
VAR somePreviousOutfit = "of11_kitchen"
VAR somePreviousHaircut = "hr4_updo"
VAR isPremiumOutfitOn = false

VAR heat = 0            // what's between them
VAR tasted = 0
VAR salted = 0          // she has admitted that his sauce is better

-> tape

=== tape ===
CMD FadeToBG restaurant_kitchen
CMD PlayMusic cafe_oven
Narrator: Six in the morning. Your kitchen. Your key, your lease, your name going up over the door on Friday.
Narrator: In the side of a copper pan you check if you look like somebody who owns a restaurant.
CMD OpenFaceCloset
CMD OpenHairCloset kitchen hr4_updo
CMD UnlockCloset
Narrator: And then you see that the pan is hot.
Idris: Behind. # fe_neutral
Player: Who are you, and why are you frying onions in my kitchen? # fe_angry
Idris: Shallots. And it's my kitchen. I've got a lease. # fe_neutral
Player: [i]I've[/i] got a lease! # fe_angry
Narrator: You put them next to each other on the steel. Same stamp. Same date. Same landlord, who's been in Brazil since yesterday.
Hana_kitchen: Good morning, Chef. Good morning, Chef. I've been hired twice. I'm keeping both salaries. # fe_neutral
Idris: And you are? # fe_neutral
CMD EnterName player_name The name over the door
Player: {player_name}. You'll have seen it. It's on the sign outside. # fe_neutral
Idris: I wondered about that. I thought it was a starter. # fe_happy
CMD FadeToBG restaurant_border
Narrator: Hana takes the red tape and runs a line over the floor, up the stove and across the middle of the pass.
Hana_kitchen: Four burners each. The fridge is Switzerland. Whoever bleeds on the tape cleans it up. # fe_neutral
Narrator: By eight you know these things about Idris. He hums. He sharpens his knives as if he were telling them a secret.
Narrator: He rolls up his sleeves in two turns, and there's a burn on his left wrist in the shape of a smile.
Idris: You're staring over the border. # fe_neutral
Player: Your sauce is splitting. # fe_neutral
Idris: My sauce has never... # fe_surprised
Narrator: It's splitting. He saves it with one ice cube and eleven seconds of wrist. It's indecent.
Idris: Taste. # fe_neutral
Narrator: He holds the spoon out over the tape. It stays there, and so does he.
* [FREE f1_own Take the spoon out of his hand]
    Narrator: You take the spoon. You taste it like a judge.
    Player: Salt. # fe_neutral
    Idris: It doesn't need salt. # fe_neutral
    Narrator: He waits until you've turned away. Then you hear the salt.
* [PRICE_TIER 103 ID f1_taste Taste it from his hand]
    ~ tasted = 1
    ~ heat += 2
    CMD PlayMusic warm_evening
    Narrator: You lean over the tape and don't touch the spoon. He has to hold still. He's not as good at it as he thinks.
    Narrator: Saffron first. Then smoke, from a long way down. Then something sweet that won't tell you its name.
    CMD ShowItem tasting_spoon
    Player: What is that? # fe_surprised
    Idris: Guess. # fe_neutral
    Narrator: There's a drop on your lower lip. He looks at it as he'd looked at the sauce. You let him look. You get it yourself, slowly.
    Player: Burnt honey. # fe_neutral
    Idris: ...Nobody gets the honey. # fe_surprised
    Hana_kitchen: The milk's boiling over. On both sides of the border. # fe_neutral
- CMD PlayMusic kettles
Hana_kitchen: Chefs? There's a woman at table four. # fe_surprised
Player: We don't open till Friday. # fe_surprised
Hana_kitchen: That's what I told her. She said, "I never come on Fridays." She's got the notebook. # fe_surprised
Narrator: There's only one person in this city who's got [i]the[/i] notebook. She once closed a place with an adjective.
Idris: I've got a sauce. # fe_neutral
Player: I've got a sea bass. # fe_neutral
Narrator: You look at the tape. He looks at the tape.
CMD TimerStart 8 1
Hana_kitchen: She's unfolding her napkin. # fe_angry
* [FREE f1_bridge Hand him the fish]
    ~ heat += 1
    Player: Skin side down. If you turn it early, I'll know. # fe_neutral
    Idris: If you talk to me while I'm turning it, [i]it'll[/i] know. # fe_neutral
* [FREE f1_steal Take his pan]
    Player: I'm taking your pan. # fe_neutral
    Idris: I'm taking your fish, then. # fe_happy
- Narrator: Nobody says another word for nine minutes. You reach, and it's there. He turns, and you've already moved.
Narrator: Four hands, one plate. When it's finished, his chest is against your shoulder, and neither of you seems to be able to put down the parsley.
Idris: Service. # fe_shy
Narrator: Hana carries it out. You both stand at the little round window with your heads together and your breath on the glass.
Narrator: She eats. She writes. She eats [i]everything[/i]. She tears a page out, puts it under the glass and goes.
Hana_kitchen: "Two cooks who can't stand each other, or haven't noticed yet. I'll be back on the thirtieth. With a star, or a match." # fe_surprised
Player: The thirtieth. That's three weeks. # fe_surprised
Hana_kitchen: There's something on the back, too. # fe_neutral
Narrator: She reads it. She reads it again. Then she starts, very calmly, to pull the red tape up off the floor.
CMD FadeToBG restaurant_kitchen
Hana_kitchen: "Same dish. Same hands. If one of you is missing, don't bother to unlock." # fe_neutral
Idris: Well, Chef. # fe_neutral
Narrator: He's never called you that before. He says it as if it had honey in it.
-> three_weeks

=== three_weeks ===
CMD PlayMusic cafe_oven
Narrator: Three weeks is sixty-three services. You cook the same dish every night. You fight about it every night, from the shallots to the parsley.
Narrator: On the second day you've got a word for it. On the ninth you catch yourself humming. It's his tune. He's using your knife.
Narrator: Somebody has taken up the tape. Both of you still walk round the place where it was.
Hana_kitchen: I've told the guests that it's a school. They think that you're being filmed. # fe_neutral
CMD PlayMusic after_hours
Narrator: On the twenty-ninth, at one in the morning, there are two of you left, and one pan. You're sitting on the floor with your backs to the oven. It's still warm.
Idris: The landlord rang up. He's coming back. One of the leases isn't signed on the last page. He can't remember whose. # fe_neutral
Player: Have you looked? # fe_surprised
Idris: No. Have you? # fe_neutral
Narrator: It's in the drawer with the string. It'd take you four seconds.
* [FREE f1_burn Give him the drawer, and a match]
    ~ heat += 1
    Player: There's a drawer. There's a match. I'm a cook, I don't read contracts. # fe_neutral
    Narrator: They burn well. He cooks an egg on them. You eat it out of the pan, with one spoon. It doesn't need salt.
    Idris: So now it's nobody's kitchen. # fe_happy
    Player: Then stop leaning on my half of it. # fe_shy
    Narrator: He doesn't stop.
* [FREE f1_salt "Your sauce is better than mine."]
    ~ salted = 1
    ~ heat += 1
    Player: If it's you who stays... Your sauce is better than mine. I've never said that to anybody. # fe_shy
    Idris: It's got salt in it. I put it in when you turn round. # fe_shy
    Player: I know. I can [i]hear[/i] it. # fe_happy
    Narrator: He laughs so much that he has to put down the spoon. When he's finished, his head's on your shoulder. Neither of you mentions it.
- -> thirtieth

=== thirtieth ===
CMD FadeToBG restaurant_kitchen
CMD PlayMusic warm_evening
Narrator: The thirtieth is a Wednesday. She never comes on Fridays. At eight o'clock there's a napkin at table four, and it's unfolding.
Hana_kitchen: She's brought the notebook. And a box of matches. # fe_surprised
Idris: Same dish. # fe_neutral
Player: Same hands. # fe_neutral
Narrator: You reach, and it's there. He turns, and you've already moved. There's only one thing that's different. At the pass, with the plate between you, he stops.
Idris: It wants something. # fe_neutral
Narrator: He's right. It's perfect, and it wants something. You look at each other across the steam. There's one jar that he's never let you open.
Player: Nobody gets the honey. # fe_surprised
Idris: No. # fe_shy
Narrator: He puts the spoon into your hand. It isn't quite steady. You let one drop fall, burnt, and nearly black, exactly in the middle, where the tape used to run.
Idris: Service. # fe_shy
Narrator: She eats. She doesn't write. She eats everything, and then she wipes the plate with bread. Hana has to hold on to the door.
Narrator: Then she puts two things on the tablecloth: a star, cut out of the notebook with nail scissors, and a match.
Hana_kitchen: She says, the star's for the fish. # fe_surprised
Player: And the match? # fe_surprised
Hana_kitchen: For the candle. She says that she can't be the only one in this place who's noticed. # fe_happy
Narrator: So you light the candle. There's a table for two by the pass, and for once nobody's sitting at it.
* [FREE f1_kiss Kiss him]
    Narrator: Saffron first. Then smoke, from a long way down. Then something sweet that's never told anybody its name.
    Idris: Burnt honey. # fe_shy
    Player: You've got it on your lip. # fe_shy
* [FREE f1_sit "Sit down, Chef. I'm cooking."]
    Player: Sit down, Chef. I'm cooking. # fe_happy
    Narrator: Nobody's cooked for him since his mother. He doesn't know what to do with his hands. So you give him the parsley.
    Idris: Yes, Chef. # fe_shy
- Narrator: On Friday they put up the sign. It's the wrong way round in the van, and it takes four men. It doesn't say your name, and it doesn't say his.
Narrator: It says BEHIND. People think that it's the address.
-> END

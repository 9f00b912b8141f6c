// Saffron & Smoke, chapter 1: Yes, Chef

VAR player_name = "Mina"
VAR phenotype = "face_honey"
VAR outfit = "of11_kitchen"
VAR haircut = "hr4_updo"
VAR somePreviousOutfit = "of11_kitchen"
VAR somePreviousHaircut = "hr4_updo"
VAR isPremiumOutfitOn = false

VAR tasted = 0          // she had the honey from his spoon, so she knows what it has to taste of
VAR swapped = 0         // she took his pan, and he her fish
VAR lease = "burnt"     // his was never signed: burnt, signed (she signs it for the landlord) or shared

-> tape

=== tape ===
CMD FadeToBG restaurant_kitchen
CMD PlayMusic cafe_oven
Narrator: Six in the morning. Your kitchen. Your key, your lease, your name going up over the door on Friday.
Narrator: For nine years you've said "behind" in other people's kitchens. It's what you say when you go past somebody's back with something hot.
Narrator: In the side of a copper pan you check if you look like somebody who owns a restaurant. # FadeToBG restaurant_pan
CMD OpenFaceCloset
CMD OpenHairCloset kitchen hr4_updo
CMD UnlockCloset
Narrator: And then you see that the pan is hot. # FadeToBG restaurant_kitchen # with player # player fe_surprised
Idris: Behind. # fe_neutral # FadeToBG moment_stove
Player: Who are you, and why are you frying onions in my kitchen? # fe_angry # idris fe_neutral
Idris: Shallots. And it's my kitchen. I've got a lease. # fe_neutral
Player: [i]I've[/i] got a lease! # fe_angry # idris fe_neutral
Narrator: You put them next to each other on the steel. Same stamp. Same date. Same landlord, who's been in Brazil since yesterday. # FadeToBG restaurant_leases
Hana_kitchen: Good morning, Chef. Good morning, Chef. I've been hired twice. I'm keeping both salaries. # fe_happy # player fe_surprised # idris fe_surprised # FadeToBG restaurant_kitchen # with idris player
Narrator: She puts both leases in the drawer with the string, before anybody gets butter on them. # player fe_neutral # idris fe_neutral # hana holds letter
Idris: And you are? # fe_neutral
CMD EnterName player_name The name over the door
Player: {player_name}. You'll have seen it. It's on the sign in the hall. # fe_angry # FadeToBG moment_stove
Idris: I wondered about that. I thought it was a starter. # fe_happy # player fe_angry
CMD FadeToBG restaurant_border
Narrator: Hana takes the red tape and runs a line over the floor, up the stove and across the middle of the pass.
Hana_kitchen: Four burners each. The fridge is Switzerland. Whoever bleeds on the tape cleans it up. # fe_neutral # player fe_neutral # idris fe_surprised # with idris player
Narrator: By eight you know these things about Idris. He hums. He sharpens his knives as if he were telling them a secret. # idris fe_happy # FadeToBG moment_border
Narrator: He rolls up his sleeves in two turns, and there's a burn on his left wrist in the shape of a smile. # player fe_shy
Idris: You're staring over the border. # fe_happy # player fe_shy
Player: Your sauce is splitting. # fe_happy
Idris: My sauce has never... # fe_surprised
Narrator: It's splitting. He saves it with one ice cube and six seconds of wrist. It's indecent. # player fe_surprised # idris fe_neutral # FadeToBG restaurant_sauce
Idris: Taste. # fe_happy # holds spoon # FadeToBG restaurant_border # with player # player fe_surprised
Narrator: He holds the spoon out over the tape. It stays there, and so does he. # idris fe_shy # idris holds spoon
* [FREE f1_own Take the spoon out of his hand]
    Narrator: You take the spoon. You taste it like a judge. # player fe_neutral # idris holds nothing # player holds spoon
    Player: Salt. # fe_neutral # holds spoon
    Idris: It doesn't need salt. # fe_angry
    Narrator: He waits until you've turned away. Then you hear the salt. # player fe_happy # idris fe_shy # FadeToBG moment_salt
* [PRICE_TIER 103 ID f1_taste Taste it from his hand]
    ~ tasted = 1
    CMD PlayMusic warm_evening
    Narrator: You lean over the tape and don't touch the spoon. He has to hold still. He's not as good at it as he thinks. # FadeToBG moment_taste
    Narrator: Saffron first. Then smoke, from a long way down. Then something sweet that won't tell you its name.
    CMD ShowItem tasting_spoon
    Player: What is that? # fe_surprised
    Idris: Guess. # fe_happy
    Narrator: There's a drop on your lower lip. He looks at it as he'd looked at the sauce. You let him look. You get it yourself, slowly. # idris fe_shy # player fe_shy # FadeToBG moment_border
    Player: Burnt honey. # fe_happy
    Idris: ...Nobody gets the honey. # fe_surprised # player fe_happy
    Hana_kitchen: The milk's boiling over. On both sides of the border. # fe_surprised # player fe_surprised # idris fe_surprised # FadeToBG restaurant_border # with player idris
- CMD PlayMusic kettles
Hana_kitchen: Chefs? There's a woman at table four. # fe_surprised # FadeToBG restaurant_border # with player idris
Player: We don't open till Friday. # fe_surprised
Hana_kitchen: That's what I told her. She said, "I never come on Fridays." She's got the notebook. # fe_surprised # idris fe_surprised # player fe_surprised
Narrator: There's only one person in this city who's got [i]the[/i] notebook. She once closed a place with an adjective. # player fe_surprised # idris fe_surprised # hana fe_surprised # FadeToBG restaurant_notebook
Idris: I've got a sauce. # fe_neutral # FadeToBG moment_border
Player: I've got a sea bass. # fe_neutral
Narrator: You look at the tape. He looks at the tape. # idris fe_neutral # player fe_neutral
CMD TimerStart 8 1
Hana_kitchen: She's unfolding her napkin. # fe_surprised # player fe_surprised # idris fe_surprised # FadeToBG restaurant_border # with player idris
* [FREE f1_bridge Hand him the fish]
    Player: Skin side down. If you turn it early, I'll know. # fe_neutral
    Idris: If you talk to me while I'm turning it, [i]it'll[/i] know. # fe_neutral # player fe_neutral
* [FREE f1_steal Take his pan]
    ~ swapped = 1
    Player: I'm taking your pan. # fe_happy # idris fe_surprised
    Idris: I'm taking your fish, then. # fe_happy # player fe_surprised
- Narrator: Nobody says another word for nine minutes. You reach, and it's there. He turns, and you've already moved. # without hana # player fe_neutral # idris fe_neutral # FadeToBG moment_plate
Narrator: Four hands, one plate. When it's finished, his chest is against your shoulder, and neither of you seems to be able to put down the parsley. # idris fe_shy # player fe_shy
Idris: Service. # fe_shy # player fe_shy
Narrator: Hana carries it out. You both stand at the little round window with your heads together and your breath on the glass. # FadeToBG restaurant_window
Narrator: She eats. She writes. She eats [i]everything[/i]. She tears a page out, puts it under the glass and goes.
Hana_kitchen: "Two cooks who can't stand each other, or haven't noticed yet. I'll be back on the thirtieth. With a star, or a match." # fe_surprised # holds letter # player fe_surprised # idris fe_surprised # FadeToBG restaurant_border # with idris player
Player: The thirtieth. That's three weeks. # fe_surprised
Hana_kitchen: There's something on the back, too. # fe_neutral # holds letter
Narrator: She reads it. She reads it again. Then she starts, very calmly, to pull the red tape up off the floor. # player fe_surprised # idris fe_surprised # aside
CMD FadeToBG restaurant_kitchen
Hana_kitchen: "Same dish. Same hands. If one of you is missing, don't bother to unlock." # fe_surprised # holds letter # with idris player # player fe_surprised # idris fe_surprised
Idris: Well, Chef. # fe_shy # player fe_surprised # FadeToBG moment_stove
Narrator: He's never called you that before. He says it as if it had honey in it. # idris fe_shy # player fe_shy
-> three_weeks

=== three_weeks ===
CMD PlayMusic cafe_oven
Narrator: On Friday you open. Nobody puts up the sign. It stays in the hall, with its face to the wall. # player fe_happy # idris fe_happy # FadeToBG restaurant_hall
Narrator: You cook one dish. You fight about it every night, from the shallots to the parsley. # FadeToBG moment_salt
Narrator: "Salt," you say. He says it doesn't need salt. He waits until you've turned round. You can hear it. # player fe_happy # idris fe_neutral
Narrator: On the second night you tell him what you think of his knives. On the ninth he's using yours, and you're humming. It's his tune.
Narrator: The tape's gone. Both of you still walk round the place where it was. # player fe_shy # idris fe_shy # FadeToBG restaurant_kitchen # with idris player
Hana_kitchen: I've told the guests it's a school. They think you're being filmed. # fe_happy # player fe_happy # idris fe_happy # FadeToBG restaurant_kitchen # with player idris
CMD PlayMusic after_hours
Narrator: On the twenty-ninth, at one in the morning, there are two of you left, and one pan. You're sitting on the floor with your backs to the oven. It's still warm. # FadeToBG moment_night
{ tasted:
    Narrator: He's got a jar on his knees. You've had what's in it, once, off a spoon. It's nearly black, and you can see the bottom. # FadeToBG moment_jar
    Idris: My mother forgot it on the stove. It was honey, for a cake. She was so cross. It's the best thing she ever made. # fe_happy # player fe_happy
    Player: Then make some more. # fe_neutral
    Idris: I've tried. You can't forget a thing on purpose. There's one more plate in there. # fe_sad # player fe_sad
    Player: And you gave me some on the first morning. # fe_surprised
    Idris: I didn't know you then. I'd never have dared, later. # fe_shy # player fe_shy
}
Idris: The landlord rang up. He's back on Thursday. One of the leases was never signed, on the last page. He can't remember whose. # fe_neutral # FadeToBG moment_night
Player: Have you looked? # fe_surprised
Idris: Have you? # fe_shy
Narrator: They're in the drawer with the string. It'd take you four seconds. # player fe_neutral
* [FREE f1_burn Give him the drawer, and a match]
    ~ lease = "burnt"
    Player: There's the drawer. There's a match. I'm a cook, I don't read contracts. # fe_shy # idris fe_surprised
    Narrator: They burn well. He cooks an egg on them. You eat it out of the pan, with one spoon. It doesn't need salt. # FadeToBG restaurant_egg
    Idris: One of those was good. Yours. Mine's the one he never signed. I looked, on the first day. # fe_sad # player fe_surprised # FadeToBG moment_night
    Player: And you stayed? # fe_surprised
    Idris: I thought, one more service. I thought it every night. # fe_shy # player fe_shy
    Narrator: There's a bit of stamp left in the ashes. You put your half of the egg on his half of the pan. # player fe_happy # idris fe_happy
    Player: So now it's nobody's kitchen. Stop leaning on my side of it. # fe_shy
    Narrator: He doesn't stop. # idris fe_happy # player fe_happy
* [FREE f1_salt "You stay. Your sauce is better than mine."]
    ~ lease = "shared"
    Player: I don't want to know. You stay. Your sauce is better than mine. I've never said that to anybody. # fe_shy # idris fe_surprised
    Idris: It's got salt in it. I put it in when you turn round. # fe_shy # holds spoon # player fe_happy
    Player: I know. I can [i]hear[/i] it. # fe_happy
    Narrator: He laughs so much that he has to put down the spoon. When he's finished, his head's on your shoulder. Neither of you mentions it. # idris fe_happy # player fe_happy
    Idris: It's mine that isn't signed. I looked, on the first day. I thought, one more service. I thought it every night. # fe_sad # player fe_sad
    Narrator: You count back. He's cooked you nineteen last suppers. No wonder they were good. # player fe_shy
* [FREE f1_look Look]
    ~ lease = "signed"
    Narrator: It takes you three. It's his. On the last page there's a dotted line, with nobody on it. # FadeToBG restaurant_leases
    Narrator: One word to the landlord, and you'd have eight burners, and your name over the door.
    Narrator: There's a pen in that drawer, tied to the handle, so that nobody goes off with it. You don't go off with it.
    Player: There's only string in there. # fe_shy # FadeToBG moment_night # idris fe_neutral
    Idris: There's a lot of string. # fe_shy # player fe_surprised
    Narrator: He says it to the pan. So he's looked, too, and he's been cooking here for three weeks as if every night were the last. # idris fe_shy # player fe_sad
- -> thirtieth

=== thirtieth ===
CMD FadeToBG restaurant_window
CMD PlayMusic kettles
Narrator: The thirtieth is a Wednesday. She never comes on Fridays. At eight o'clock there's a napkin at table four, and it's unfolding. # FadeToBG restaurant_window
Hana_kitchen: She's brought the notebook. And a box of matches. # fe_surprised # with idris player # player fe_surprised # idris fe_surprised # FadeToBG restaurant_kitchen
Idris: Same dish. # fe_neutral # player fe_neutral # FadeToBG moment_evening
Player: Same hands. # fe_neutral
{ swapped:
    Narrator: You've got his pan. He's got your fish. Neither of you ever gave them back. # player fe_happy # idris fe_happy
- else:
    Narrator: You hand him the fish. He turns it a breath before you'd have told him to. He's right. You let him be right. # player fe_happy # idris fe_happy
}
Narrator: You reach, and it's there. He turns, and you've already moved. Only at the pass, with the plate between you, he stops. # player fe_neutral # idris fe_neutral
CMD PlayMusic empty_room
Idris: It wants something. # fe_sad
Narrator: It does. It's perfect, and it wants something. You look at each other across the steam. # player fe_sad # idris fe_sad
{ tasted:
    Player: That's the last of it, Idris. # fe_sad
    Idris: It was always going to be somebody's fish. # fe_shy # player fe_shy
- else:
    Narrator: Behind the flour there's a jar that he's never let you open. He takes it down. It's nearly black, and you can see the bottom. # idris fe_sad # player fe_surprised # FadeToBG restaurant_jar
    Idris: It's honey. My mother forgot it on the stove. It's the best thing she ever made, and nobody gets any. # fe_sad # player fe_shy # FadeToBG moment_evening
    Player: That's the last of it. # fe_surprised
    Idris: Yes. # fe_shy # player fe_shy
}
Narrator: He puts the spoon into your hand. It isn't quite steady. You let it fall, burnt and slow, exactly in the middle, where the tape used to run. # player holds spoon # idris fe_shy # player fe_shy # FadeToBG moment_honey
Idris: Service. # fe_shy # player fe_shy
Narrator: She eats. She doesn't write. She eats everything, and then she wipes the plate with bread. Hana has to hold on to the door. # FadeToBG moment_critic
CMD PlayMusic warm_evening
Narrator: Then she puts two things on the tablecloth: a star, cut out of the notebook with nail scissors, and a match. # FadeToBG restaurant_star
Hana_kitchen: She says the star's for the fish. # fe_surprised # player fe_surprised # idris fe_surprised # FadeToBG restaurant_kitchen # with player idris
Player: And the match? # fe_surprised
Hana_kitchen: For the candle. She says she can't be the only one in this place who's noticed. # fe_happy # player fe_shy # idris fe_shy
Narrator: So you light the candle. There's a table for two by the pass, and for once nobody's sitting at it. # FadeToBG restaurant_candle # player fe_shy # idris fe_shy
* [FREE f1_kiss Kiss him]
    Narrator: Saffron first. Then smoke, from a long way down. Then something sweet{tasted:, and you know its name|. So that's what nobody gets}. # FadeToBG moment_candle
    Player: You licked the spoon. # fe_surprised # FadeToBG restaurant_candle # with idris # idris fe_shy
    Idris: Somebody had to. # fe_shy # holds spoon # player fe_happy
* [FREE f1_sit "Sit down, Chef. I'm cooking."]
    Player: Sit down, Chef. I'm cooking. # fe_happy # idris fe_surprised # with idris
    Narrator: Nobody's cooked for him since his mother. He doesn't know what to do with his hands. So you give him the parsley. # FadeToBG restaurant_supper # with idris player # idris fe_shy # player fe_happy
    Idris: Yes, Chef. # fe_shy # player fe_happy
- -> landlord

=== landlord ===
CMD FadeToBG restaurant_kitchen
CMD PlayMusic cafe_oven
Narrator: The landlord comes on Thursday. He's very brown, and he's wearing a straw hat, in the rain. "So," he says. "Which of you do I throw out?" # with idris player # player fe_surprised # idris fe_surprised
{ lease:
- "burnt":
    Hana_kitchen: There's been a fire. It was quite small. There was an egg in it. # fe_happy # player fe_happy # idris fe_happy
    Narrator: He looks at the empty drawer. He looks at the star in the window, and at the queue. It goes round the corner. # player fe_happy # idris fe_happy
    Narrator: He writes out a new lease, on the back of a menu. "Name?" says the landlord. You both say, "Chef." # FadeToBG restaurant_menu
- "shared":
    Narrator: You open the drawer. Yours is signed, his isn't. "Well, that's easy," says the landlord. Idris has already rolled up his knives. # idris fe_sad # player fe_sad
    Narrator: You take the pen. On the first page it says "the tenant". You put an "s" on it. # player fe_happy # idris fe_surprised # FadeToBG restaurant_leases
    Narrator: "You can't do that," says the landlord. Hana puts a plate in front of him. He doesn't say it again. He's got his mouth full. # hana fe_happy # player fe_happy # idris fe_happy # FadeToBG restaurant_kitchen # with idris player hana_kitchen
- else:
    Narrator: You open the drawer. He looks at the one last page, and then at the other. "They're both signed," says the landlord. # player fe_neutral # idris fe_sad # FadeToBG restaurant_leases
    Narrator: "But I don't make an R like that." Idris looks at the R. It takes him a moment. Then he looks at you, and the milk boils over. # idris fe_shy # player fe_shy # FadeToBG restaurant_kitchen # with idris player
    Hana_kitchen: You were in a hurry. You had a plane. # fe_happy # player fe_happy # idris fe_happy
    Narrator: The landlord thinks it over. It's two rents. It all comes back to him now, he says. # player fe_happy # idris fe_happy
}
-> sign

=== sign ===
Narrator: On Friday they put up the sign. It's the wrong way round in the van, and it takes four men. # FadeToBG restaurant_front
{ lease:
- "burnt":
    Narrator: It doesn't say your name, and it doesn't say his. It says BEHIND. People think it's the address. # player fe_happy # idris fe_happy # FadeToBG restaurant_behind
- "shared":
    Narrator: It says {player_name}, in gold, just as you'd ordered it. Under that there's a strip of red tape, and on the tape it says IDRIS. # with idris player # player fe_shy # idris fe_shy
    Narrator: You did it with the pen for the fish. It's holding for now. # player fe_happy # idris fe_happy
- else:
    Narrator: You'd rung up the painter, to have his name put first. He'd rung up the painter, to have yours. # with idris player # player fe_surprised # idris fe_surprised
    Narrator: The painter had had enough. It says HANA'S. # player fe_surprised # idris fe_surprised # FadeToBG moment_sign
    Hana_kitchen: I'm still keeping both salaries. # fe_happy # player fe_happy # idris fe_happy
}
-> one_pan

=== one_pan ===
CMD PlayMusic after_hours
Narrator: And at one in the morning there are two of you left, and one pan. # with idris player # player fe_happy # idris fe_happy # FadeToBG moment_night
{ tasted:
    Narrator: It's honey, for a cake. He's telling you about his mother. You've turned round to listen, both of you, and nobody's looking at the stove. # FadeToBG moment_evening
    Player: Something's burning. # fe_surprised
    Idris: Don't touch it. # fe_surprised # player fe_surprised
    Narrator: It's nearly black. Only two people know what that has to taste of, and a woman with a notebook. # player fe_happy # idris fe_happy
    Narrator: So you dip in a spoon. You hold it out, over the place where the tape was. It stays there, and so do you. # player fe_shy # idris fe_shy # FadeToBG moment_spoon # with idris player
    Player: Taste. # fe_shy # holds spoon # idris fe_shy
- else:
    Narrator: The jar's on the shelf. He's washed it, and there's parsley in it. He holds out the spoon to you, and you taste it like a judge. # player fe_happy # FadeToBG restaurant_night # with idris player # idris holds spoon
    Player: Salt. # fe_happy # idris fe_neutral
    Idris: It doesn't need salt. # fe_happy # holds spoon # player fe_happy
    Narrator: You turn round, so that he can. # FadeToBG moment_salt
}
-> END

// Mooring Lights: One Summer Before. A whole story in one chapter.

VAR player_name = "Lena"
VAR phenotype = "face_ivory"
VAR outfit = "of3_shirt"
VAR haircut = "hr2_bob"
VAR somePreviousOutfit = "of3_shirt"
VAR somePreviousHaircut = "hr2_bob"
VAR isPremiumOutfitOn = false

VAR corvin = 0          // how far he has let her in
VAR sat_with_hester = 0
VAR dinner_outfit = "of3_shirt"
VAR let_go = 0          // she told him that he needed something real

-> arrival

=== arrival ===
CMD FadeToBG summer_signed
CMD PlayMusic harbor_theme
Narrator: You paint other people's paintings. It's legal, if you sign them on the back.
Narrator: Nobody in Saltmere knows that. The letter said: "Bring watercolours. Look harmless." # FadeToBG harbor_day
CMD FadeToBG cafe_day
CMD PlayMusic cafe_oven
Narrator: In the window of a café you practise.
CMD OpenFaceCloset
CMD OpenHairCloset summer hr2_bob
Mira: If you're buying, it's a café. If you're looking at yourself, it's also a café. # fe_happy # with player # player fe_surprised
Player: I'm a painter. I'm here for the lighthouse. # fe_shy
Mira: Does it know? What do I put on your cup? # fe_happy # holds cup # player fe_happy
CMD EnterName player_name What does she put on your cup?
Mira: {player_name}. Lovely. I've drawn you a fish. # fe_happy # holds cup # with player # player fe_happy
Corvin_summer: You'll be my watercolourist. # fe_neutral # player fe_surprised
Narrator: He has the best manners you've ever seen, and a suit that has been pressed by somebody in love with it. # without mira
Narrator: It takes a painter to see that the lining has been mended. By hand. By a man. # player fe_surprised # aside # FadeToBG summer_lining
Corvin_summer: The company would like a view of the tower for its brochure. # fe_neutral # FadeToBG cafe_day # with player
Player: That's what the letter said. The fee said something else. # fe_neutral # holds letter
Corvin_summer: You read fees. Good. Come up to the house after dark. The front door, please. I've nothing to hide. # fe_happy # player fe_surprised
-> house

=== house ===
CMD FadeToBG parlour_hearth
CMD PlayMusic lisle_waltz
Narrator: He brings you in through the kitchen. All the other rooms are locked. "Cheaper to heat," he says, in July. # with player corvin_summer # player fe_surprised
Corvin_summer: My mother's upstairs. She doesn't see well, but she likes to be driven past the pictures of an evening. # fe_neutral
Player: Driven? # fe_surprised
Corvin_summer: There's a chair. It has wheels. I make the noise of the horse. # fe_shy # player fe_happy
Narrator: On the table lies a landscape, very old, very good. There's a label on it from an auction house. # player fe_surprised # FadeToBG moment_landscape
Corvin_summer: That goes on Friday. On Friday evening it must still be there. # fe_neutral
Player: You're selling the pictures, and I'm to paint new ones. So that she doesn't notice. # fe_surprised
Corvin_summer: Eight. By the end of August. # fe_neutral
Player: What do you do with the money? # fe_neutral
Narrator: He straightens the picture. It's lying flat. # corvin fe_shy
Corvin_summer: I drink. # fe_neutral # player fe_surprised
Narrator: There isn't a glass in the house without dust in it. # player fe_sad
* [FREE s9_let Let him keep his lie]
    ~ corvin += 1
    Player: Then you'll want it done before you're thirsty. # fe_happy
    Narrator: He looks at you the way you look at a picture when you've stopped wondering what it costs. # corvin fe_shy
* [FREE s9_say "You're a dreadful liar."]
    Player: You're a dreadful liar. # fe_neutral
    Corvin_summer: I'm an excellent one. You're just looking at my hands. People look at the shoes. # fe_surprised # player fe_happy
- Corvin_summer: By day you'll have to be seen painting the tower. There's an old woman in it. She doesn't open. # fe_neutral
Player: To whom? # fe_neutral
Corvin_summer: To anybody. It's a sort of agreement. # fe_sad # player fe_sad
-> tower

=== tower ===
CMD FadeToBG lighthouse_day
CMD PlayMusic warm_evening
Narrator: For three weeks you paint a lighthouse by day and eat nothing but Mira's rolls. By night you paint dead Dutchmen. # aside
Narrator: On the second day a chair stands outside the tower door. On the third, there's a cushion on it. # aside # FadeToBG summer_cushion
Narrator: "You've got the sky wrong," says the door. # player fe_surprised # FadeToBG moment_sky
Player: Good morning. What's wrong with it? # fe_surprised
Narrator: "You've painted it as if it were looking at the tower," says the door. "It's got other things to do."
Narrator: She's right. You hate it when they're right. # player fe_angry
Narrator: After that she corrects you every morning, through four inches of oak. You never see her face. You'd know her anywhere. # player fe_happy
Narrator: "Does he pay you?" the door asks, in August. # player fe_surprised
Player: On time. To the penny. He counts it twice. # fe_neutral
Narrator: "And what does he eat?"
Narrator: You have no answer. You think of the rolls you leave on his kitchen table each night, and of the plate each morning. # player fe_sad
* [FREE s9_ask "Why do you care about a Lisle?"]
    Player: Why do you care? He's a Lisle. I thought you people didn't speak. # fe_neutral
    Narrator: "We've been married for years," says the door. "To the same four families. He thinks I don't know." # player fe_surprised
* [PRICE_TIER 1 ID s9_sit Put down the brush, and lean against the door]
    ~ sat_with_hester = 1
    Narrator: You sit down with your back to the oak. After a while something leans against it on the other side. # player fe_shy # FadeToBG moment_oak
    Narrator: "I had a man from the insurance here, once," she says. "He asked me if I'd slept. I've hardly slept since." # player fe_sad
    Player: And had you? # fe_sad
    Narrator: "There's a girl," says the door, as if that were the answer. "She's got a rabbit. She'd be your age now." # player fe_surprised
    Narrator: "Every month an envelope comes to four houses. It used to come from the insurance. I know paper. It's his paper now."
    CMD ShowItem four_envelopes
    Player: Corvin pays them. That's where the pictures go. # fe_surprised
    Narrator: "He thinks he's alone with it. So do I. We wave, sometimes, when there's fog." # with player # player fe_sad
    Narrator: A hand comes out through the letter flap. It's old, and it smells of soap. You hold it until the bell rings for noon. # player fe_shy # FadeToBG moment_letter_flap
- Narrator: On the last evening but one, an envelope lies on the chair. In it, in very good handwriting: [i]"Paint it lit."[/i] # aside # FadeToBG summer_envelope
-> dinner

=== dinner ===
CMD FadeToBG summer_forks
CMD PlayMusic lisle_waltz
Narrator: The eighth picture is dry. He has cooked. There's one egg, and he has laid the table for it with six forks. # aside
CMD OpenCloset summer of3_shirt dinner_outfit
CMD UnlockCloset
{ dinner_outfit == "of4_gala" or dinner_outfit == "of6_lantern":
    Corvin_summer: I had a remark ready. # fe_surprised # FadeToBG parlour_hearth # with player # player fe_happy
    Corvin_summer: It's gone. # fe_shy # player fe_shy
- else:
    Corvin_summer: You've got paint on your ear. Please leave it there. # fe_shy # FadeToBG parlour_hearth # with player # player fe_shy
}
Narrator: You hear the wheels above you, and the horse. He does it well. There's even a bit of a limp. # player fe_happy
Player: Did she notice? # fe_neutral
Corvin_summer: She stopped at the Dutchman. She said: "They've cleaned him. He looks happier." # fe_sad # player fe_surprised
Narrator: He cuts the egg in two. He gives you the half with the yolk. # player fe_shy # FadeToBG moment_yolk
{ sat_with_hester:
    Player: I know where the money goes, Corvin. # fe_neutral
    Narrator: He puts down all six forks, one after the other. # corvin fe_surprised
    ~ corvin += 1
    Corvin_summer: Then you're the second person who knows. I'm counting myself, and I try not to. # fe_sad # player fe_sad
- else:
    Player: You don't drink. # fe_neutral
    Corvin_summer: No. It was the cheapest vice I could think of. # fe_shy # player fe_happy
}
CMD PlayMusic warm_evening
Corvin_summer: You sail tomorrow. I've thought of nine reasons why you should stay. They're all brochures. # fe_sad # player fe_sad
* [FREE s9_stay "Say the tenth."]
    Player: Say the tenth. # fe_shy
    Corvin_summer: I'd like somebody to know when I'm lying. # fe_sad # player fe_sad
    Narrator: You kiss him across one egg. He tastes of salt, and, a little, of horse. # player fe_shy # corvin fe_shy # FadeToBG moment_across
    Corvin_summer: I can't ask you to wait for a man who's selling his stairs next. # fe_sad # player fe_sad # FadeToBG moment_yolk
    Player: You aren't asking. And I've never painted stairs. # fe_happy
    { corvin > sat_with_hester:   // she let him keep his lie
        Corvin_summer: You've looked after my lie all summer. I've never had one come back in better condition. # fe_shy # player fe_shy
    }
* [FREE s9_go "I paint copies. You need something real."]
    Player: I only paint copies. You need something real. # fe_sad
    Corvin_summer: I've looked at the real ones all my life. I never saw them till you did them over. # fe_sad # player fe_sad
    Narrator: He walks you home and carries your brushes. At the gate he shakes hands, and forgets to stop. # FadeToBG moment_brushes
    ~ let_go = 1
- CMD FadeToBG lighthouse_day
CMD PlayMusic harbor_theme
Narrator: In the morning there's a ninth picture. It's small. It shows the tower at night, and the lamp is burning. # with player
CMD ShowItem lit_tower
Narrator: It's the first one in ten years that isn't a copy of anything. # with player # player fe_shy
Narrator: You push it through the letter flap. It sticks. Then something takes hold of it on the other side, and pulls. # FadeToBG moment_oak
Narrator: "That's wrong," says the door, after a long time. "It was never as bright as that." # player fe_surprised
Narrator: And then: "Leave it. She ought to see it so, when she comes." # player fe_shy
Player: When does she come? # fe_neutral
Narrator: "In November," says the door. "When it's raining. They're always late, in my family." # player fe_surprised
CMD FadeToBG moment_brochure
Narrator: The ferry hoots. On the quay stands a man in his only good shoes. He isn't waving. He's lifting a brochure, upside down. # player fe_shy # corvin fe_sad
Narrator: On the front there's your lighthouse. He's had it printed after all. Four hundred copies. # player fe_surprised
Narrator: On every single back, he has signed your name. # player fe_shy
{ let_go:
    Narrator: There's one in your coat pocket, too. On the back of that he has drawn a horse. It's a dreadful horse. It isn't a copy of anything.
}
-> END

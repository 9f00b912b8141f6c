// Mooring Lights, chapter 7: Four Evenings a Week

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR organ = 0
VAR saved_coal = 0
VAR told_ansel = 0
VAR sat_with_tilda = 0  // she stayed on the step instead of finding the right words
VAR continental = 0     // she was at the ball in the Lisle house
VAR ball_outfit = "of2_knit"
VAR apple = 0
VAR foot = 0         // the piano's old foot of driftwood: 1 in her coat, 2 back in the sea

-> jacket

=== jacket ===
CMD FadeToBG moment_signature
CMD PlayMusic lantern_mystery
Narrator: One in the morning. On your table lie two ledgers that agree with each other, and round it sit three people who can't see how. # corvin fe_reads # player fe_reads # ansel fe_reads
Corvin: Money can't come from nowhere. I've tried that. # fe_neutral
Ansel: He was a clerk. We had mutton on Sundays. We had it again on Mondays. He couldn't have earned four pensions. # fe_neutral # player fe_happy
Player: And in the evenings? When he went out? # fe_neutral # ansel fe_shy
Narrator: Ansel looks at his suitcase. He looks at it as people look at a dog they've been told is friendly. # ansel fe_shy # player fe_neutral # FadeToBG cottage_suitcase
Ansel: I brought the suit. I thought, if I did find her, she might recognise it. # fe_shy # corvin fe_neutral # player fe_neutral # FadeToBG moment_signature
Narrator: It's a dinner jacket. It's old, and it has been brushed every week of its life. The elbows shine. # FadeToBG moment_jacket
Player: It's worn at the cuffs. Underneath. Both sides the same. # fe_reads # ansel fe_neutral
Ansel: From the table, I suppose. From resting his arms. At supper. With her. # fe_shy # player fe_sad
Narrator: Corvin takes the sleeve. He knows about cuffs. He turns it to the lamp, and lays his own wrist on the edge of the table, as if it were something else.
Corvin: That isn't from a table. You don't wear out a cuff at supper. You'd have to slide. # fe_neutral # player fe_surprised # ansel fe_neutral
Narrator: He moves his hands. Left, right. Up, and down again. # FadeToBG moment_slides
Narrator: Nobody says anything. The wind has found the keyhole, and blows one note on it. # FadeToBG cottage_keyhole
Ansel: No. He'd given it up. He sold our piano. He told me there wasn't any money in it. # fe_angry # corvin fe_sad # FadeToBG moment_jacket # player fe_neutral
Narrator: You put your hand into the inside pocket. There's a slip of paper in there that has been through the wash, and ironed. # player fe_reads # FadeToBG moment_inside
Narrator: [i]"Hotel Continental. Pianist, dining room and bar. Tuesday, Thursday, Friday, Saturday, eight till one. Own jacket."[/i] # player fe_reads # ansel fe_reads
Player: Four evenings a week. # fe_surprised # holds page # FadeToBG moment_private # ansel fe_neutral
Player: Four families. # fe_neutral # holds page # corvin fe_surprised # ansel fe_surprised
Narrator: Ansel stands up. He goes to the window, where there's nothing to be seen but himself. # FadeToBG moment_night_pane
Ansel: My mother ironed that shirt. She did the collar twice. She thought that if he had to go, he should at least look nice. # fe_shy # player fe_sad
-> grey_tape

=== grey_tape ===
CMD PlayMusic cottage_clock
-> drawer

=== drawer ===
Narrator: At the bottom of the suitcase there's a folder, tied up with grey tape. "Private," it says on it, in that clear, shy hand. # FadeToBG moment_folder
Ansel: I've never opened that one. It says "Private". # fe_shy
Corvin: Mr Moon. He's been dead for six years. # fe_neutral
Ansel: Yes. But it still says it. # fe_neutral
Narrator: He pushes it across the table to you, and looks at the stove. So it's you who pulls the bow. # player fe_reads # ansel fe_shy
Narrator: You've been hearing about this sheet of paper since the day you arrived. It's thinner than you'd thought. # player fe_reads # FadeToBG moment_private
CMD ShowItem paper_two
Narrator: [i]"I, Hester Pell, keeper, fell asleep on the night of the 9th, and the light went out."[/i] # player fe_reads # FadeToBG moment_private
Narrator: She has signed it with a full stop. She never did that on birthday cards. # player fe_shy
Player: That's the original. Why isn't it with the insurance? # fe_angry # holds page # ansel fe_reads
Ansel: It ought to be. He'd have had to hand it in. Is there anything behind it? # fe_neutral
Narrator: There is. It's a carbon copy, with a swan on top. [i]"S.S. Constance. We regret that after our survey no premium was received. The cover has never begun."[/i] # player fe_surprised # ansel fe_surprised # FadeToBG cottage_carbon
Corvin: My father. # fe_shy # player fe_surprised # FadeToBG moment_private
Narrator: He says it quite lightly. He has taken hold of the edge of the table.
Corvin: He saved on everything. On the bolts. On the lifeboat. I used to think he'd at least drawn a line at the stamp. # fe_shy # player fe_neutral # ansel fe_surprised
Player: So she wasn't insured at all. And your father found that out... # fe_neutral # holds page
Ansel: After she had signed. Look at the date. He'd gone back with the paper in his pocket, to get them their money. And there wasn't any. # fe_reads # holds page # player fe_surprised # corvin fe_reads
Narrator: You can see him. He's sitting on the ferry, in the rain, a shy man with a hat. He's told four widows that they'll be all right. # FadeToBG moment_passenger
Narrator: He's let a woman give away her name for it, and her daughter, and an eight-year-old with a rabbit.
Ansel: He could have written to them. One letter. "We regret." We've got a form for it. # fe_angry # FadeToBG moment_private # player fe_neutral
Player: But then it would've been for nothing. # fe_neutral # ansel fe_reads
Ansel: Yes. # fe_sad # player fe_shy
Narrator: He lays the jacket over his arm. He strokes the sleeve flat, once, twice. # FadeToBG moment_strokes
Ansel: So he went and learned "Lilacs at Nine", in all keys. # fe_shy # player fe_sad
Narrator: Behind you there's a draught. You've come to know that draught. # ansel fe_surprised
Narrator: The door's open. There's nobody in it. On the threshold lies half an apple. # ansel fe_surprised # corvin fe_surprised # aside # FadeToBG cottage_threshold
-> step

=== step ===
CMD FadeToBG lighthouse_rain_step
CMD PlayMusic harbor_rain
Narrator: You find her on the tower step when it gets light. She isn't eating anything. # aside
Tilda: I heard. I've got to stop listening at doors. I've got it from the tower. # fe_reads # FadeToBG moment_found # player fe_neutral
Player: Come inside, Tilda. You're soaked. # fe_neutral # tilda fe_reads
Tilda: There was no money. So she needn't have signed. So I needn't have asked. # fe_neutral # player fe_sad
Narrator: Rain is running down her face, and she lets it. Her hands lie in her lap, with nothing to peel.
Tilda: I took a woman's whole life off her, for a form. And it went in a drawer. # fe_sad # player fe_sad
Tilda: Say something. You've been to school. # fe_angry # player fe_surprised
* [FREE c7_words "He paid because she'd signed."]
    Player: He paid because she'd signed. He'd seen what it cost her. He couldn't go home after that and write "We regret". # fe_neutral # tilda fe_reads
    Player: If she'd said no, he'd have been sorry, and gone home to his supper. And Mira would have had no oven. # fe_neutral # tilda fe_sad
    Tilda: You're making that up to be kind. # fe_angry # player fe_shy
    Player: I'm not kind. Ask anyone. I stole a bicycle. # fe_neutral # tilda fe_reads
    Narrator: She thinks it through, slowly, like somebody who's biting on a coin. # tilda fe_reads # player fe_shy
* [FREE c7_sit Sit down next to her]
    ~ sat_with_tilda = 1
    Narrator: You can't think of anything. So you sit down. The step's cold, and there's a hollow in it, and next to the hollow there's another one. # FadeToBG moment_beside # tilda fe_reads # player fe_shy
    Narrator: You're sitting in your grandmother's. It fits. # player fe_shy
    Narrator: You stay there for as long as it takes to get wet to the elbows. Your knee is touching hers. It's a very small knee.
    Tilda: She did that. When my sister died. She sat there from Monday to Thursday. # fe_shy # player fe_neutral
- Tilda: Did she know, d'you think? Hester? About the piano player? # fe_neutral # player fe_shy
Player: She had a cup painted for his son. # fe_shy # tilda fe_surprised
Narrator: Tilda looks up at the lamp. It's off, in the daytime. It's just a lot of glass with the weather in it. # FadeToBG lighthouse_rain_foot # aside
Tilda: She had a letter, in September. She read it three times, and then she went off to paint a mug. I asked her what was in it. # fe_neutral # player fe_surprised # FadeToBG moment_beside
Player: What did she say? # fe_neutral
Tilda: "Weather." # fe_angry # player fe_happy
Tilda: She'd found out it was all for nothing. And she let me sit here and not know. The old [i]bat.[/i] # fe_angry # player fe_neutral
CMD FadeToBG moment_step
Narrator: And then Tilda laughs. It sounds like a gate. It goes on for a long time. In the end it isn't laughing, and you hold her by the oilskin till it's over.
CMD FadeToBG lighthouse_rain
Tilda: Well. It's Wednesday. The glass wants doing. # fe_neutral # with player # player fe_shy
-> saucer

=== saucer ===
{ apple:
    Narrator: On the window sill of the cottage stands a saucer. Tilda's past it before she stops. # tilda fe_surprised
    { apple == 1:
        Narrator: It's had a chip in the rim since the war. Now there's a bit of cedar in it, so exactly fitted that you only find it with your thumbnail. # tilda fe_surprised # player fe_surprised # aside # FadeToBG cottage_saucer
    - else:
        Narrator: It's been polished. There's an egg on it, in a napkin that someone has folded into a swan. It's a rather anxious swan. # tilda fe_shy # player fe_happy # aside # FadeToBG cottage_swan
    }
    Tilda: Now I can't put pips on it. Now it's a [i]good[/i] saucer. # fe_angry # player fe_happy # FadeToBG lighthouse_rain # with player
}
-> carry

=== carry ===
CMD FadeToBG boathouse_piano
CMD PlayMusic boathouse_plane
Narrator: By noon everybody knows. You haven't told anyone. In Saltmere, news comes up through the floor. # with player # player fe_neutral
Narrator: The boathouse has no doors. The piano can't stay here. It's to go up to the Lisle house, which has a ballroom, and no furniture that could be jealous. # aside
Narrator: When Ansel comes in to help, it goes quiet. The Haddad cousins put down their end. One of them takes off his cap. # with ansel # ansel fe_shy # player fe_neutral
Ansel: Please don't. I've only found out myself. # fe_neutral
Narrator: Elias comes round the piano. He wipes his hands on his trousers, front and back, and then he looks at them, and wipes them again. # with elias # elias fe_reads
Elias: My mother had rheumatism. She couldn't do the nets any more. We'd have lost the house that winter. # fe_neutral # ansel fe_sad # player fe_neutral
Ansel: You don't have to... # fe_shy
Elias: I got to keep the shed. I was ten. I learned everything in that shed. # fe_neutral # ansel fe_shy # player fe_neutral
Elias: On Monday I said a thing about your hands. # fe_shy # ansel fe_surprised # player fe_neutral
CMD FadeToBG moment_clasp
Narrator: He holds out his own. Ansel gives him his, carefully, as if it belonged to someone else. They don't shake them. They just hold on, like people testing a rope. # elias fe_reads # ansel fe_reads
CMD FadeToBG moment_trust
Elias: He must have been a good man. # fe_neutral # player fe_shy # ansel fe_reads
Ansel: I always thought he didn't much like being at home. # fe_shy # elias fe_neutral
Narrator: Elias nods. He goes to his bench, and comes back with a small thing made of walnut. It's a foot for the piano. He's turned it to match the others. # with player ansel elias # elias fe_reads # FadeToBG moment_walnut
Elias: It limps. I thought, if he's going to play it, it should stand straight. # fe_shy # ansel fe_surprised # player fe_happy
Narrator: Four men lift. Ansel is the fifth. They go up the hill in the rain, very slowly, with a piano between them, and talk about their mothers. # FadeToBG moment_uphill
-> driftwood

=== driftwood ===
Narrator: You're the last one out. On the floor lies the old foot, the one made of driftwood. # FadeToBG boathouse_open # with player # player fe_reads
Narrator: It's held up a piano for a wedding and a gale, and nobody has said thank you. # FadeToBG moment_driftwood # player fe_shy
* [FREE c7_foot Put it in your coat]
    ~ foot = 1
    Narrator: It's salty, and heavier than it looks. It knocks against your hip all the way up the hill, as if it wanted to be told where they're going. # player fe_happy # FadeToBG moment_hip
* [FREE c7_sea Give it back to the sea]
    ~ foot = 2
    Narrator: You throw it off the slip, as far as you can. It goes under, comes up, and turns round once, to see who that was. Then it sets off for the Teeth. # FadeToBG boathouse_open # with player # player fe_happy
- -> resting

=== resting ===
{ organ:
    CMD FadeToBG harbor_rain
    CMD PlayMusic harbor_rain
    Narrator: At the corner of the quay they put it down to breathe. Ansel comes round to your side, and blows on his fingers. # with player ansel # ansel fe_neutral # player fe_shy
    Ansel: I went back to the church this morning, and measured it. From the organ to the bellows. # fe_neutral # player fe_surprised
    Player: And? # fe_happy
    Ansel: Four steps. I'd have said one. # fe_shy # player fe_happy
}
-> house

=== house ===
CMD FadeToBG lisle_wallpaper
CMD PlayMusic lisle_waltz
Narrator: There's a fire in one room of the Lisle house. In the others the wallpaper shows you where the pictures were. Corvin walks through it like a guide.
Corvin: Ballroom. Capacity two hundred. Present attendance, one mouse. # fe_happy # player fe_happy # FadeToBG ballroom_piano # with player
Corvin: My father's study is behind that door. I haven't been in there for six years. I thought he might still be adding something up. # fe_shy # player fe_neutral
Player: Are you looking for the policy? # fe_neutral
Corvin: I'm looking for a reason. I'd be content with a small one. # fe_neutral # player fe_neutral
Narrator: From upstairs comes the sound of a stick on the floor. Three knocks. # player fe_surprised # corvin fe_surprised
Corvin: That's my mother. She's heard a piano come in. She'd like to know who's dead. # fe_happy # player fe_happy
Narrator: In the ballroom Ansel has opened the lid. He's put on the jacket. He stands there like a boy who has been sent down to say good night. # with ansel_jacket # ansel fe_shy # player fe_happy
Ansel_jacket: I thought I'd find out what it was like. Eight till one. # fe_shy # player fe_happy
* [FREE c7_study Open the study with Corvin]
    -> study
* [PRICE_TIER 2 ID c7_ball "Then you'll need guests."]
    ~ continental = 1
    ~ ansel += 2
    -> ball

=== study ===
Player: I'll come in with you. Two can add up faster. # fe_neutral
CMD FadeToBG lisle_study
Narrator: The door sticks, and gives. It smells of cigars that went out before you could read.
Narrator: There's a desk as big as a ferry. There's a portrait, too, of a man who's looking at the price of whoever painted him.
Corvin: Good evening, Father. # fe_neutral # player fe_neutral
Narrator: He goes through the drawers from the bottom upwards, like a burglar, or a son. Bills. Bills. A child's drawing of a ship, in red crayon. # FadeToBG moment_tonnage # corvin fe_reads
Corvin: I gave him that. I was seven. Look, he's corrected the tonnage. # fe_happy # player fe_happy
Player: But he kept it. # fe_shy # corvin fe_neutral
Corvin: He kept everything. It isn't the same thing. Is it? # fe_angry # player fe_sad
Narrator: In the last drawer lies a bundle of letters, from the Mutual, with swans on them. They're reminders. He hasn't opened a single one. # player fe_reads # FadeToBG moment_drawer # corvin fe_reads
Narrator: You'd been waiting for a villain. You'd have known what to say to him. There's just a man who didn't like opening letters. # player fe_shy
Corvin: There's no reason. I rather hoped he'd been wicked. I could have worked with that. # fe_shy # player fe_neutral
CMD PlayMusic lilacs_at_nine
Narrator: Through the wall you hear the piano. Someone's playing "Lilacs at Nine", slowly, and getting every note of it right. # corvin fe_surprised # player fe_neutral
Narrator: Then comes another tune, that's slower. It climbs, and looks about, and stops in the middle of a step. Upstairs the stick knocks on the floor. Eight times. # player fe_surprised # corvin fe_reads
Corvin: My mother says he's left something out. # fe_neutral # player fe_happy
Narrator: Corvin turns the portrait round. On the back there's a price. He reads it, and raises an eyebrow. # corvin fe_surprised # FadeToBG moment_price
Corvin: That'd be seven sacks of coal. # fe_happy # FadeToBG moment_price # with player
-> watch

=== ball ===
Player: A dining room and bar. You can't play that to a mouse. # fe_happy
Corvin: Miss Pell. There hasn't been a ball in this house since I was nine. # fe_surprised # ansel fe_surprised # player fe_happy
Player: Then you'll know where the candles are. # fe_happy # ansel fe_happy
Narrator: He looks at you. He looks at the ballroom. Slowly, like somebody getting back into a river, he takes a napkin from his pocket, and lays it over his arm. # corvin fe_happy
CMD OpenCloset ball of4_gala ball_outfit
CMD PlayMusic lilacs_at_nine
CMD FadeToBG ballroom_guests
{ ball_outfit == "of4_gala" or ball_outfit == "of6_lantern":
    Corvin: Madam has a reservation. Madam has had a reservation for twenty years. # fe_happy # with player # player fe_happy
- else:
    Corvin: Madam has come straight from her yacht. The Continental is used to it. # fe_happy # with player # player fe_happy
}
Narrator: By six there are sixty people in the ballroom. They've all brought their own chairs. Nobody has explained a thing to them, and they've all understood. # aside
Narrator: Mira is a countess. She has the cat round her neck. The butcher is two Swiss gentlemen. Tilda is the hotel detective, and peels an orange under her coat. # with mira tilda # mira fe_happy # tilda holds orange # alone
Mira: Garçon! There's a draught in my soup! # fe_happy
Corvin: It's à la carte, Countess. # fe_happy
Narrator: There isn't any soup. There's hot water, with an onion that has been shown round. He serves it from the left.
Narrator: And nobody listens to the pianist. That's how it's done. They talk, and laugh, and clink their spoons, and he plays beneath it all, like a carpet. # aside
Narrator: You're the only one who's watching him. At seven he's got his father's shoulders. At eight he has stopped looking at the keys. # player fe_shy # FadeToBG moment_pianist
Ansel_concert: He could see them. From here you can see all the tables. Every family. They think you're furniture. # fe_neutral # player fe_shy
Player: Are you sad? # fe_neutral # ansel fe_reads
Ansel_concert: I thought he was out there being happy without us. He was. A bit. I'm so glad. # fe_happy # player fe_shy
Narrator: Towards nine he begins the slow thing, the one that his father used to hum when he was shaving. It climbs, and looks round. He takes his hands away. # ansel fe_reads
Player: Why do you stop there? # fe_neutral
Ansel_concert: It stops there. He'd always got to his chin. # fe_shy
CMD PlayMusic lilacs_answered
Narrator: It's quiet. And from the top of the stairs, in the dark, somebody hums the rest. # ansel fe_surprised # player fe_surprised
Narrator: It's an old voice, and not a very steady one. It comes down eight notes, like someone coming down in a long dress, and it's home. # ansel fe_shy # player fe_happy
Corvin: Mother? # fe_surprised # alone # FadeToBG ballroom_concert
Lisle: They always played it last. At the Continental. It means they want you to go to bed. # fe_shy # corvin fe_surprised
Narrator: Ansel plays the eight notes. He plays them again. On the third time Mira starts to cry, cat and all, and the two Swiss gentlemen hold hands. # FadeToBG moment_pianist # ansel fe_shy
Narrator: When the candles are out he's still sitting there. You sit down next to him, on the side where he leaves a gap. # FadeToBG moment_bench # player fe_neutral # ansel fe_reads
Ansel_concert: He hummed it every single morning. He was telling us he'd finished work. # fe_shy # player fe_neutral
Narrator: He puts his head on your shoulder. The jacket smells of other people's cigarettes, very faintly, and of starch.
-> watch

=== watch ===
CMD FadeToBG lantern_sixty
CMD PlayMusic lantern_room
Narrator: Up in the tower there's a light on the stairs. Elias has put a lantern on the sixtieth step, for you, with a bit of paper under it that says "60". # aside # FadeToBG lantern_sixty
Narrator: He's standing at the glass. The pencil cross has company. There are five of them now, in a row, so close together that they touch. # FadeToBG moment_glass
Elias: It doesn't move. Not by a hand. A boat would drift, in this. # fe_neutral # player fe_neutral
Player: So it isn't a boat. # fe_neutral
Elias: It isn't Norrey, either. It isn't anything. It's just on time. # fe_happy
Narrator: He's in a good mood. You don't see it at first, because he wears it on the inside. He's whistling through his teeth, something with lilacs in it. # elias fe_happy # player fe_happy
Elias: Jonah says the wind drops tomorrow. For one night. Then it comes back from the other side. # fe_neutral # player fe_neutral # FadeToBG moment_whole_back
Player: And? # fe_neutral
Elias: The green boat's dry. # fe_neutral # player fe_surprised
* [FREE c7_dont "Don't."]
    Player: Don't. # fe_angry # elias fe_shy
    Elias: I haven't said anything. # fe_neutral # player fe_angry
    Player: You said it with your whole back. # fe_sad # elias fe_shy
* [FREE c7_ask "What would you say to it?"]
    Player: If you got there. What would you say to it? # fe_neutral # elias fe_reads
    Narrator: He has thought about that. You can tell, because he answers at once. # elias fe_shy
    Elias: "We're in." # fe_shy # player fe_sad
- Narrator: He breathes on the glass, and wipes it with his sleeve. Through the clean place he looks down at the cottage, where someone's just lit your stove. # elias fe_shy # FadeToBG moment_wiped # player fe_neutral
Elias: He'll have forgotten the damper. I'll show him in the morning. # fe_happy # player fe_happy
Elias: I like him. It's a nuisance. # fe_shy # player fe_happy
-> kettle

=== kettle ===
CMD FadeToBG cottage_gale_tea
CMD PlayMusic cottage_clock
Narrator: It's past eleven when you get in. { saved_coal: The lamp is having its dark hour. You find the door by the smell of smoke. He's forgotten the damper. | The lamp is burning over the roof, and eats its forty houses. } # with player ansel_jacket # player fe_neutral
Narrator: You're both past being tired. You put the kettle on. He puts the black notebook on the table, and looks at it with something like affection. # with player ansel_jacket # ansel fe_reads
CMD ShowItem black_notebook
Ansel_jacket: I'd like to read it from the beginning, now. I was always a little afraid of him in it. # fe_shy # holds diary # player fe_neutral # FadeToBG moment_week
Player: You said the first pages are stuck together. # fe_neutral # ansel fe_shy
Ansel_jacket: Yes. There's only an ordinary week in there. It's before he came here. But I'd like to have the ordinary week. # fe_shy # player fe_happy # holds diary
* [FREE c7_steam Hold it over the steam]
    Narrator: You hold it in the steam, as Tilda does with other people's letters. She's taught you how. You keep moving, and you don't get greedy. # aside # FadeToBG moment_steam
* [FREE c7_knife Give him Gran's thinnest knife]
    Narrator: He slides the blade between the pages as if there were someone asleep in there. He holds his breath. He's good at it. # ansel holds diary # ansel fe_reads
- Narrator: One corner lifts. Then a whole page comes away, with a sound like a kiss. # ansel fe_surprised # player fe_happy # FadeToBG moment_week
Narrator: The ink has run a bit. But he had a clear hand, Henry Moon. He pressed hard on the figures. # ansel fe_reads # player fe_neutral # FadeToBG cottage_figures
Ansel_jacket: "Monday. Rain. New soles, 4.50." That's him. That's him entirely. # fe_happy # player fe_happy # holds diary # FadeToBG moment_week
Ansel_jacket: "Tuesday. A. practised till nine. He's got the slow part." That's me! I was nine. I was doing the Schumann. # fe_happy # holds diary # player fe_surprised
Narrator: You've never seen him like this. He's reading with his finger, and his whole face is nine years old.
Ansel_jacket: I had my first real concert that Friday. At the town hall. I was sure he'd be late. He was always being sent out to look at some ship or other. # fe_happy # holds diary # player fe_happy
Narrator: Something in the room gets colder. You don't know yet what it is. You look at the stove. # ansel fe_happy # player fe_neutral # FadeToBG moment_ships
Player: To look at ships? I thought he did the papers. # fe_neutral
Ansel_jacket: Later on. First he was a surveyor. He crawled about in them with a hammer. He passed them, or he didn't. # fe_neutral # holds diary # player fe_sad
Narrator: He turns the page. The next one is quite clean. It might have been written today. # ansel fe_reads # player fe_reads
Narrator: You read it upside down, across the table. You're a little faster than he is. # player fe_surprised
Player: Ansel. Leave it for tomorrow. # fe_sad # ansel fe_happy
Ansel_jacket: It's only Friday. It's only three more lines. # fe_happy # player fe_sad # holds diary
CMD PlayMusic lantern_mystery
Ansel_jacket: "Friday. Saltmere steamer, second survey. Hull sound." # fe_reads # holds diary # FadeToBG moment_friday
Narrator: His finger goes on. It's already on the next line. You see it arrive there before he does. # ansel fe_reads # player fe_surprised
Ansel_jacket: "Eleven minutes. Did not lift the boards." # fe_surprised # instant_emotion # player fe_sad # holds diary
Narrator: The kettle has boiled dry. It ticks. Neither of you gets up. # FadeToBG moment_hob
Ansel_jacket: "Caught the four o'clock boat. A.'s concert at seven." # fe_reads # holds diary # FadeToBG moment_friday # player fe_sad
Narrator: He closes the notebook. He puts it down, straight, along the edge of the table. He lays both his hands on it, as you do to keep a lid on. # ansel holds nothing # FadeToBG moment_lid
Ansel_jacket: He was there. I saw him come in, in the slow part. He was out of breath. I was so happy. # fe_shy # player fe_sad
Narrator: Outside the beam comes round, or it doesn't. You wouldn't have noticed.
Ansel_jacket: I played very well that night. # fe_sad
-> END

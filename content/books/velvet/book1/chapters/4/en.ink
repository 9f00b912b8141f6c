// Velvet Alibi, chapter 4: A Very Good Tailor

VAR player_name = "Della"
VAR phenotype = "face_umber"
VAR outfit = "of9_singer"
VAR haircut = "hr5_curls"
VAR somePreviousOutfit = "of9_singer"
VAR somePreviousHaircut = "hr5_curls"
VAR isPremiumOutfitOn = false

VAR gave_alibi = 0
VAR sang_it = 0
VAR corvin = 0
VAR reel = "piano"
VAR saw_chair = 0
VAR paper = "hers"
VAR kept_tape = 0       // she let Corvin keep one tape
VAR heard_bach = 0      // Vivienne showed her where Arlo learned to play
VAR promised = 0        // she told Vivienne that she would lie for her
VAR lost_cat = 0
VAR mark = 0

-> sunday

=== sunday ===
CMD FadeToBG velvet_club_boxes
CMD ForceWearOutfit of3_shirt
CMD PlayMusic after_hours
Narrator: On Sundays the Velvet is shut. You see then that the palms are paper, and that the velvet is only on the side that faces the tables.
Narrator: When I pulled back my curtain there were fourteen boxes on the dance floor, and Corvin Vane sat on the last one. # FadeToBG moment_boxes # vane fe_shy
Vane: Your pianist let me in. He seems to live here. # fe_happy
Player: What's all this? # fe_angry
Vane: A hundred and sixteen. I numbered them. I'd no right to them, so I've brought them back. # fe_shy
{ paper == "his":
    Narrator: His shoes were ruined. One had come open at the side, and there was a newspaper in it. # player fe_surprised # vane fe_shy
    Vane: It's four miles to the station. The inspector was out. They told me to try again on Monday, and offered me a biscuit. # fe_happy
    Narrator: He'd left the thing there, in an envelope, with the name on the front. It didn't say "Marlow". It said "Arlo Quill". # player fe_sad
- else:
    Narrator: He didn't ask about the paper. I'd slept on it. The egg had left a mark on me, here, like a stamp. # player fe_reads # vane fe_shy
}
Narrator: There was a bruise on his cheek. It was smaller than I'd remembered. I was sorry to see it, and I was sorry that I was sorry. # FadeToBG moment_bruise # player fe_shy
{ saw_chair:
    Player: What will you do in that great big room? # fe_shy
    Vane: I thought I might buy a second chair. # fe_happy
- else:
    Player: What will you do on Wednesdays? # fe_shy
    Vane: I've no idea. I used to work. # fe_sad
}
Narrator: He stood up, and straightened the box that he'd been sitting on. He does that. I don't believe he's ever left a thing crooked, except the one. # vane fe_reads # FadeToBG moment_straightens
* [FREE v4_one Give him one back]
    ~ kept_tape = 1
    ~ corvin += 1
    Narrator: I took one out without looking at the number, and held it out to him at arm's length. # FadeToBG moment_june # vane fe_surprised # player fe_angry
    Player: It isn't because I forgive you. It's because you'd hear it if it got dusty. # fe_angry
    Narrator: He read what it said on it. June, two years ago. "You were in a good mood," he said. "There'd been strawberries." # vane fe_reads # player fe_shy
* [FREE v4_none "Put them by the stove."]
    Player: Put them by the stove. # fe_angry # FadeToBG velvet_club_boxes # with player vane
    Narrator: He carried them over, all fourteen. He took off his jacket for it. When he'd finished he stood there and looked at the stove. # vane fe_sad # player fe_neutral
    Vane: They burn very fast. Stand back a little. # fe_neutral
- Narrator: At the door he turned round. # FadeToBG moment_turns_back
Vane: She took your coat, you know. Whoever it was. I've been wondering if she thought of that, or if she was only cold. # fe_reads # player fe_surprised
-> ginger

=== ginger ===
{ lost_cat:
    Narrator: When he'd gone I saw I had company. On the piano sat a cat. She was ginger, with one white sock, and she'd come in by the lavatory window. # without vane # with player # player fe_happy # FadeToBG moment_ginger
    { lost_cat == 1:
        Narrator: I still had the number. It was a man with a very small voice. He came in his slippers, on the number nine, and had brought a hat box with holes in it. # FadeToBG moment_slippers
        Narrator: She looked at him as if he were late. I never saw anybody so happy to be looked at like that. # player fe_shy
    - else:
        Narrator: I hadn't taken the number. I told her so. She tried all the chairs, one after the other, and kept the one by the pillar, from where you can see the door.
    }
}
-> crown

=== crown ===
CMD PlayMusic eleven_to_one
Narrator: Vivienne came down at noon. She lives over the club. # without vane # vivienne holds can # FadeToBG moment_can # vivienne fe_reads # player fe_shy
Narrator: She still had on the green dress from last night, and the long gloves, and she was watering the paper palms. # vivienne fe_reads
Narrator: She's done that every Sunday for twenty years. It's a joke. I'd never seen her do it without laughing. # vivienne fe_sad # player fe_sad
Narrator: I put the gold crown on the bar. # FadeToBG moment_gold_crown # vivienne holds can # vivienne fe_surprised # player fe_angry
Narrator: She saw it. She went on to the next palm. The water ran out at the bottom, over the floor, and round her slippers. # vivienne fe_reads # FadeToBG velvet_slippers
Vivienne: I looked for that everywhere. # fe_shy # holds can # FadeToBG moment_gold_crown
Player: At ten to one you say "damn". # fe_angry
Vivienne: I do. I always miss the tram back. # fe_shy # holds can
Player: The cook makes you tea. # fe_shy
Vivienne: He puts sugar in it. I've never had the heart to tell him. # fe_happy
Narrator: Outside they were ringing for the twelve o'clock mass. She waited till it was over. I'd thought she was going to make up something, and I'd have let her. # vivienne holds can # player fe_sad # vivienne fe_reads
Narrator: She sat down next to me, on the wrong side of the bar, where the customers sit. She didn't say "darling". I noticed how quiet it was, and that was why. # vivienne fe_sad # FadeToBG moment_gloves
CMD PlayMusic two_chairs
Player: Arlo was your son. # fe_sad # instant_emotion # vivienne fe_sad
Vivienne: I was nineteen. I danced. There was an aunt in the country with a piano, and I thought, a piano, that's more than I had. # fe_happy # player fe_surprised
Vivienne: And then one night there's a boy at that door, twenty-four years old, and he's come about the job. He took off his gloves. So I took off mine. # fe_shy
Narrator: She took them off now. She's never without them, and I'd thought it was style. She laid her hands on the wood. # FadeToBG moment_wood # player fe_surprised # vivienne fe_reads
Narrator: The left little finger turns in at the top. I'd held a hand like that for two years. I'd never put them together. # player fe_reads # FadeToBG moment_little_finger
Player: Did you tell him? # fe_shy # FadeToBG moment_wood
Vivienne_bare: I paid him five dollars a week more than the last man. # fe_shy
Vivienne_bare: I used to stand at the bar and listen if he'd eaten. You can hear it, with a pianist. The left hand goes thin. # fe_sad
Player: You sent him soup. You said it was left over. # fe_surprised
Vivienne_bare: I can't cook. I had it brought from the Ritz, and put it in an old pot. # fe_shy # player fe_happy
Narrator: I remembered that soup. We'd had it on his stairs, with two spoons. He always washed the pot himself, and carried it back under his coat. # player fe_happy # FadeToBG velvet_soup
Vivienne_bare: I was going to tell him on my birthday. It's in April. # fe_sad # player fe_sad # FadeToBG moment_wood
Narrator: He died on the sixth of March. There was a clock over the bar, and it made the most of it. # FadeToBG velvet_bar_day # aside
Vivienne_bare: You had everybody's flowers. I had to order them for you. I chose the ribbon. # fe_shy # FadeToBG moment_wood
* [FREE v4_hold Put your hand on hers]
    {
    - phenotype == "face_ivory":
        CMD FadeToBG moment_hold_ivory
    - phenotype == "face_honey":
        CMD FadeToBG moment_hold_honey
    - else:
        CMD FadeToBG moment_hold_umber
    }
    Narrator: I put my hand on top of hers. It was wet from the can. I don't know how long we sat like that.
    CMD FadeToBG moment_wood
    Vivienne_bare: You sang him something new, that summer, when you thought I'd gone home. I was in there with my hat on. I heard it through the wall. # fe_shy # player fe_surprised
    Vivienne_bare: It was the only place in the whole town where anyone was still talking to him. # fe_sad # player fe_shy
* [PRICE_TIER 1 ID v4_church "Where did he learn to play like that?"]
    ~ heard_bach = 1
    Player: Where did he learn to play like that? There wasn't only an aunt. # fe_shy
    Narrator: She looked at me as if I'd asked her to dance. Then she went up and fetched a hat. # vivienne fe_surprised
    CMD FadeToBG church_organ
    CMD PlayMusic second_verse
    Narrator: It was an hour on the bus. It was a white church in a field of cabbages.
    Narrator: There was one candle burning in there. Little ships hung from the roof, though the sea's forty miles off.
    Vivienne_bare: Here. He was seven. He couldn't get down to the pedals, so they tied blocks to his shoes. # fe_happy # player fe_shy # FadeToBG church_organ # with player
    Player: How do you know that? # fe_surprised
    Vivienne_bare: I used to come on Sundays. I sat at the back, in a hat. I was a lady from the city who was fond of Bach. # fe_shy # player fe_sad
    Narrator: She'd sat there for ten years. The hymn books have a shelf in that row, and on the underside of it, with a hatpin, she'd made a stroke for each Sunday. # player fe_sad # vivienne fe_reads
    Narrator: I went up and switched on the blower. I can't play. I know where eight notes are. I played her the second verse with one finger. # player fe_reads # vivienne fe_shy
    Narrator: It's quite a different song in a church. It doesn't ask for anything. The last note stayed up under the roof for a while, and looked round. # aside
    Vivienne_bare: He'd have put a seventh in there. # fe_happy # FadeToBG moment_pew
    Player: He always did. He couldn't leave a chord alone. # fe_happy
    Narrator: We laughed till the candle shook. On the bus back she slept with her mouth open, and I held her hat. # vivienne fe_happy # player fe_happy
    CMD FadeToBG moment_along
- CMD PlayMusic eleven_to_one
Vivienne_bare: So I had a hole made. A man did it on a Monday. I told him it was for the gas. # fe_shy # FadeToBG moment_along # player fe_surprised
-> wednesday

=== wednesday ===
Narrator: There were two machines. One of them listened to me. The other one was Vivienne: an hour and fifty minutes of her, counting, with a "damn" at the end. # FadeToBG velvet_machines
Vivienne_bare: I didn't want you to think you were alone back there. # fe_shy # FadeToBG moment_along # player fe_surprised
Narrator: It hadn't been for the police at all. Every night she'd put herself on for me, as you'd leave on a lamp, and gone out to stand under his. # player fe_shy # vivienne fe_reads
Player: And Corvin? Why did he get the tapes? # fe_angry # vivienne fe_surprised
Vivienne_bare: The cook had the number. The number was Vane's. I wanted him to have to listen to it. Week after week. I wanted him to hear who was missing. # fe_angry # player fe_surprised
Player: He thought it was a present. # fe_sad
Vivienne_bare: Did he? # fe_surprised
Player: He bought a chair for them. He kept them in order. He knows when I've got a cold. # fe_shy
Narrator: I've seen Vivienne thrown down a flight of stairs by a brewer. She hadn't looked like that. # vivienne fe_sad
CMD PlayMusic after_hours
Vivienne_bare: On Tuesday there was a fat man at table two. He wanted the tram song. # fe_reads # FadeToBG moment_wood # player fe_surprised
Vivienne_bare: He said he'd once bumped into something on Carver Street. Did I have a song for that, too? # fe_angry # player fe_angry
Vivienne_bare: "In my partner's car," he said. "He never even asked." He thought it was funny. He bought me a drink. # fe_angry
Player: Rudd. # fe_angry
Vivienne_bare: All that time. I'd been doing it to the wrong man. # fe_sad
Narrator: So on the Wednesday she took the coat that hung nearest. She took the machine that was Vivienne, and put me on it, and went up to the twelfth floor. # FadeToBG velvet_case
Player: Then there was nobody behind my wall. Nobody said "damn". That's why I was late. # fe_surprised # FadeToBG moment_along # vivienne fe_reads
Vivienne_bare: You were five minutes late. I stood at the bar, and thought, now she knows. And you came out with your hair flat, and said sorry. # fe_shy
Narrator: She didn't take anything else. She wanted me to know that. She turned her handbag out on the bar to show me what she'd had with her. Peppermints. A comb. # vivienne fe_reads # player fe_reads # FadeToBG moment_handbag
CMD PlayMusic empty_room
Vivienne_bare: I put it on his desk, and I played him your song. I said, "I want you to say his name." That was all I wanted. # fe_angry # FadeToBG moment_along # player fe_sad
Vivienne_bare: He didn't know it. He stood there with his foot on the sill and tried to think. He tried [i]three[/i]. He tried "Harry". # fe_angry # FadeToBG moment_foot_on_sill
Vivienne_bare: And then he laughed, and his foot went. # fe_sad # instant_emotion # player fe_surprised # FadeToBG moment_slips
Narrator: The can was still dripping. I heard each drop. # player fe_sad # vivienne fe_reads # FadeToBG velvet_drips
Vivienne_bare: I had him by the sleeve. # fe_neutral # FadeToBG moment_sleeve
Vivienne_bare: He had a very good tailor. It would have held. # fe_neutral
Narrator: She opened her hand on the bar, slowly, and looked at it. It was an ordinary hand, with a finger that turned in. # FadeToBG moment_open
-> coat

=== coat ===
Narrator: I said I was cold. I wasn't. I needed to do something with my arms, so I went behind the bar and took the coat off its hook. # FadeToBG velvet_bar_day # with player # player fe_reads
CMD ForceWearOutfit of15_fur
Narrator: What would you have said? I'd wanted that man dead for three years. I hadn't known his name, either. # player fe_angry
Narrator: And now he was. He'd laughed, and his foot had gone. I tried to be glad. I saw a fat man with one shoe in the air, trying to remember something. # FadeToBG moment_slips
Player: Did he say anything? At the end? # fe_sad # FadeToBG moment_along # vivienne fe_reads
Vivienne_bare: He said, "Please." # fe_sad
Narrator: She'd gone back to looking at her hand. I pushed mine into the pockets. In the left one was a tram ticket, from Wednesday. It had been punched twice. # player fe_surprised # vivienne fe_reads # FadeToBG moment_tram_ticket
CMD PlayMusic last_tram
Player: You asked for two. # fe_shy # FadeToBG moment_along
Vivienne_bare: I always do. They give me such a look. # fe_happy
Narrator: I'd made up that line in my booth, with my shoes off. I'd thought I was the only person in the world who did it. # player fe_shy
CMD ForceWearFormerOutfit
Narrator: I held the coat out to her. It still smelled of Friday's rain. She shook her head. She was much smaller than I'd have said, if you'd asked me for a description. # FadeToBG moment_offered # with vivienne_bare # player fe_sad # vivienne fe_reads
-> gin

=== gin ===
{ mark == 1:
    Vivienne_bare: You scratched an A into my plaster. I came in on Saturday, with the gin, and there it was. # fe_sad # player fe_surprised
}
{ mark == 2:
    Vivienne_bare: You put a dime in my plaster. I came in on Saturday, with the gin, and I thought: she's right. I've never paid. # fe_shy # player fe_surprised
}
{ mark:
    Player: You'd forgotten the gin. # fe_happy
    Vivienne_bare: No. I'd drunk it. # fe_shy
}
-> knock

=== knock ===
Vivienne_bare: I meant to tell you on Thursday. I'd locked the door and moved the sofa. I'd come as far as the hole. And then that thing began to take its shoes off. # fe_sad # FadeToBG moment_wood # player fe_reads
Player: You'd put it back wrong. # fe_surprised
Vivienne_bare: I'd put it on "play". I wasn't quite myself. # fe_shy
CMD PlayMusic eleven_to_one
Narrator: Somebody knocked on the street door. It was three slow ones, as you'd knock if you weren't looking forward to it. # player fe_surprised # vivienne fe_surprised
CMD TimerStart 12 2
Vivienne_bare: {player_name}. What will you say to him? # fe_sad
* [FREE v4_promise "That I heard you. At ten to one."]
    ~ promised = 1
    Player: I'll say what I heard. I heard you through the wall, till ten to one. # fe_angry # vivienne fe_surprised
    Narrator: She took hold of my wrist. She held it the way you'd hold a sleeve. # FadeToBG moment_wrist
* [FREE v4_no "I don't know. Don't ask me that."]
    Player: I don't know. You can't ask me that. You let go of somebody. # fe_angry
    Vivienne_bare: Yes. # fe_sad
    Narrator: She picked up the crown, and smoothed out the place where it was torn. # vivienne fe_reads # player fe_sad
- Narrator: It's fourteen steps to the street door. I took them as slowly as I could. On the way I passed the piano, and put my hand on the lid, as you do with a horse. # FadeToBG velvet_piano_shut # with player # player fe_reads
Narrator: I let him in. Marlow had combed his hair. He wiped his feet. He took his hat off to both of us, and I knew then that it was bad. # marlow holds hat # FadeToBG moment_hatted # marlow fe_shy # player fe_sad # vivienne fe_reads
Marlow: I've been a cop for twenty-six years. You get so you can smell it when a thing's the wrong way round. But I've got a captain, and he's got no nose. # fe_shy # holds hat
Marlow: The lift girl saw a woman go up. Fur collar. Velvet powder. I had a look at that coat on its hook. It's got your name in it. # fe_angry # holds hat # player fe_surprised # vivienne fe_surprised
Player: It hangs on a hook. # fe_angry
Marlow: And Rudd killed your fella. In Vane's car. I had the number of it, three years ago. I had it right here in this book. # fe_sad # FadeToBG moment_number # player fe_surprised # vivienne fe_sad
{ paper == "his":
    Marlow: There's an envelope on my desk. They rang me up at home about it. They said a guy in wet shoes had asked how you say it. # fe_shy
}
Narrator: He stopped. He turned over a page that didn't need turning. # marlow holds notebook # marlow fe_reads
Marlow: So that's a reason. And it's a coat. All I need now is somebody who can tell me you were here. Between eleven and one. # fe_angry # holds notebook
Narrator: I began to laugh. I couldn't help it. Two hours, a sofa, a cheese sandwich. # player fe_happy # marlow fe_surprised # vivienne fe_surprised # FadeToBG moment_laughs
{ gave_alibi:
    Marlow: And not Vane. You told me he was here, and he told me he was here. But I've sat on that sofa. # fe_happy # player fe_shy # FadeToBG moment_number
}
Marlow: Anybody, miss. Anybody who'd have heard you through that wall. # fe_angry # FadeToBG moment_silent # player fe_reads # vivienne fe_reads
Narrator: He wasn't looking at me any more. Neither was I. # player fe_sad # marlow fe_sad
Narrator: Vivienne has never in her life been able to keep quiet for as long as it takes to boil an egg.
{ promised:
    Narrator: She had me by the wrist again. I felt her take a breath. Then she opened her hand, and didn't say a word. # vivienne fe_sad # player fe_surprised # FadeToBG moment_lets_go
- else:
    Narrator: She looked at the crown. She didn't say a word. # vivienne fe_reads
}
-> END

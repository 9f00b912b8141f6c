// Velvet Alibi, chapter 1: Eleven to One

VAR player_name = "Della"
VAR phenotype = "face_umber"
VAR outfit = "of9_singer"
VAR haircut = "hr5_curls"
VAR somePreviousOutfit = "of9_singer"
VAR somePreviousHaircut = "hr5_curls"
VAR isPremiumOutfitOn = false

VAR gave_alibi = 0
VAR heard_corvin = 0    // she talked to him on the roof
VAR sang_it = 0         // she sang the second verse in front of people
VAR marie = 0        // what she wrote to the sailor: 1 marry her on the tattoo's date, 2 tell her

-> club

=== club ===
CMD FadeToBG velvet_club
CMD PlayMusic after_hours
Narrator: I sing at the Velvet from ten to eleven and from one to two. What I do in between is take my shoes off.
Narrator: That's my whole secret. Two hours, a sofa, a cheese sandwich. No man has ever been worth the sandwich. # FadeToBG booth_sofa
Narrator: I don't even need a clock. Vivienne's office is behind my wall. She does the takings on an adding machine, and pulls the lever as if it owed her money. # FadeToBG velvet_lever
Narrator: At ten to one she says "damn". Then I put my shoes back on. # FadeToBG booth_shoes
Narrator: Only last night I'd dozed off, and I was five minutes late on stage. I must have slept right through it.
CMD FadeToBG dressing_booth_quarter
Narrator: My dressing room is a booth at the back, with a sofa and a curtain. The mirror has thirty bulbs.
Narrator: Nineteen of them work. I look fine in nineteen. # FadeToBG booth_mirror
CMD OpenFaceCloset
CMD OpenHairCloset club hr5_curls
CMD UnlockCloset
Narrator: At nine Vivienne comes in with a gin. It's for the flowers. She says they last a week longer, and mind less when it's over. # vivienne holds glass # FadeToBG moment_at_nine
Vivienne: You were late last night. # fe_neutral # holds glass
Player: Five minutes. I fell asleep. You should've knocked on the wall. # fe_shy
Vivienne: I should. Did you sleep right through? You didn't hear anything? # fe_neutral # holds glass # FadeToBG moment_lilies
Player: What would I have heard? # fe_surprised
Vivienne: The boiler, darling. It's been making a noise. # fe_happy # holds glass # shrugs
Narrator: She gave the lilies all of it, down to the lemon. Then the bell rang at the street door, and she said she'd go. We've got a boy for that. # vivienne holds glass # vivienne fe_reads # player fe_neutral
Narrator: She was away for quite some time. When she came back she'd put on lipstick. # FadeToBG moment_decent # player fe_surprised
Vivienne: Darling, are you decent? There's a policeman. He isn't. # fe_happy # player fe_surprised
CMD PlayMusic carver_street
Marlow: Marlow. Homicide. Nice place. I've only ever seen it with the lights off. # fe_neutral # player fe_neutral # FadeToBG moment_inspector
Vivienne: Everyone has, dear. That's the business model. # fe_happy # player fe_happy # chuckles
Narrator: He was a big man in a raincoat, and he stood in the middle of the rug so as not to touch anything.
Narrator: He looked as if he'd slept in a chair, and not in a good one.
Marlow: Your name, miss. The real one, not the one in lights. # fe_neutral # player fe_neutral # vivienne fe_neutral
CMD EnterName player_name The real one
Player: {player_name}. It's the same one. The lights were expensive. # fe_happy # marlow fe_reads
Marlow: Where were you last night, between eleven and one? # fe_neutral # FadeToBG moment_inspector_near
Player: Here. With a sandwich. # fe_neutral # shrugs
Marlow: Anybody with you? # fe_neutral
Player: You've seen the size of the sofa. # fe_happy
Marlow: That's funny. He mentioned the sofa. He mentioned a sandwich, too. # fe_angry # player fe_surprised # vivienne fe_surprised
Player: [i]Who[/i] did? # fe_surprised
Narrator: He put a photograph down on my powder. Pale. Good coat. The kind of mouth that's never had to raise its voice. # FadeToBG booth_photograph
Marlow: Corvin Vane. Shipping. His partner went out of a window at midnight. Twelve floors. Vane had nine million reasons. # fe_neutral # player fe_surprised
Marlow: He says he couldn't have. He says he was behind this curtain. With you. For two hours. # fe_neutral # player fe_angry # vivienne fe_reads # FadeToBG moment_brushes
Narrator: "Out of a window" was how he put it. As though the man had been in a hurry, and the lift was slow. # player fe_sad # FadeToBG wall_window
Player: What was he called? The partner? # fe_sad # FadeToBG moment_brushes
Marlow: Rudd. Felix Rudd. You knew him? # fe_neutral
Player: No. I just don't like it when they're only called the partner. # fe_angry # denies
Narrator: Behind me Vivienne was putting my brushes in order, by size. She'd never touched my brushes before. # vivienne fe_reads # player fe_neutral
Narrator: I looked at that face for a good long while. I'm good at faces. I'd never seen it in my life. # FadeToBG booth_photograph
Player: I'd have remembered the coat. # fe_neutral
CMD PlayMusic eleven_to_one
Marlow: That's what I thought. So I asked him for something that only somebody who'd been in here could know. # fe_neutral # FadeToBG moment_brushes
Narrator: He took out his notebook. He turned a page that didn't need turning. # marlow holds notebook # FadeToBG moment_notebook # marlow fe_reads
Marlow: "She takes her shoes off, left one first. She cuts the sandwich in four and eats three." # fe_reads # holds notebook # player fe_surprised
Marlow: "And when she believes she's alone, she sings the second verse. The one she never sings out there." # fe_reads # holds notebook # vivienne fe_surprised
Vivienne: There isn't a second verse, Inspector. I've paid for that song for six years. # fe_angry # instant_emotion # marlow fe_neutral # denies
Narrator: It's a warm booth. Nineteen bulbs. My arms had gone cold up to the elbow. # player fe_surprised
Narrator: There is a second verse. Nobody knows. I wrote it for somebody who's dead. # player fe_sad # vivienne fe_reads
Marlow: So. Was he here, or wasn't he? # fe_neutral
* [FREE v1_yes "He was here."]
    ~ gave_alibi = 1
    Player: He was here. # fe_angry # vivienne fe_surprised # FadeToBG moment_answer
    Narrator: I don't know why I said it. Yes, I do. If he hangs, I'll never find out how he knew. # player fe_angry # vivienne fe_reads
    Marlow: You want to think about that, miss. It's a big word, "was". # fe_angry
* [FREE v1_no "I've never seen that man."]
    Player: I've never seen that man in my life. # fe_angry # vivienne fe_surprised # FadeToBG moment_answer # denies
    Marlow: Then he'll hang. And you'll go on wondering who told him about the shoes. # fe_neutral # player fe_sad
* [PRICE_TIER 1 ID v1_see "Let me talk to him first."]
    ~ heard_corvin = 1
    Player: Let me talk to him. Then I'll tell you if I know him. # fe_angry
    Marlow: He's in my car. I was going to say it's against the rules. But I parked on a hydrant. # fe_shy # player fe_happy # shrugs
    CMD FadeToBG rooftop_night
    CMD PlayMusic last_tram
    Narrator: We took the roof. He had handcuffs on, and wore them like cufflinks. # with vane_cuffs player # FadeToBG moment_cuffs
    Vane_cuffs: Miss. I owe you an apology and a sandwich. # fe_shy
    Player: You were never behind my curtain. # fe_angry
    Vane_cuffs: No. # fe_neutral # denies
    Player: Then how do you know that verse? # fe_angry
    Narrator: He didn't answer. He hummed it. All of it. He hummed the bar I'd changed in March. # player fe_surprised
    Vane_cuffs: It was sent to me. Each week, a recording. No letter. I thought that [i]you[/i] sent them. # fe_neutral
    Vane_cuffs: I'd begun to look forward to Thursdays. That isn't a defence. But it's the truest thing I've got on me. # fe_shy # player fe_neutral
    Narrator: The wind took his scarf. I caught it. It's a reflex. I've got a drawer full of men's scarves. # without vane # player fe_happy # FadeToBG moment_caught
    CMD FadeToBG moment_inspector
    Marlow: So? Was he here? # fe_neutral
    Player: No. But he's heard every single thing I've done in here. # fe_angry # denies
    Marlow: I haven't got a box for that. # fe_neutral # player fe_shy
- Marlow: One more thing. Don't leave town. People always do when I say that, but I like to be able to say I said it. # fe_neutral # vivienne fe_neutral
CMD PlayMusic carver_street
Narrator: But he didn't go. He walked round my booth, as far as you can. It's three steps. He tried the sofa with his hand, and then he sat down on it. # FadeToBG moment_sofa_near
Marlow: Two hours, on this? # fe_neutral
Player: You put your feet over the end. # fe_happy
Narrator: He leaned back. For a moment I thought he'd do it. He had a hole in his left shoe, about the size of a dime, with a playing card in it. # FadeToBG booth_card # aside
Marlow: What's in the drawer? # fe_reads # FadeToBG moment_sofa
Player: Scarves. Men leave them. They think it's a reason to come back. # fe_happy # shrugs
Narrator: He went through them with one finger. There's silk in there, and a cashmere one with a duke's initials. At the bottom he found the gloves. # FadeToBG booth_scarves
Narrator: They're brown, and knitted, and the fingers have been cut off at the tips. You'd wear them if you had to play the piano in a cold room.
Marlow: These don't go with any of the scarves. # fe_neutral # player fe_reads # FadeToBG moment_gloves
Player: No. # fe_sad # denies
Narrator: He put them back as he'd found them, with the left one on top. He took longer about it than he'd needed for all the silk. # FadeToBG booth_scarves # player fe_sad # marlow fe_reads
Narrator: On the way out he took the quarter of the sandwich I'd left. He wrapped it up. He called it evidence. # FadeToBG moment_evidence # marlow fe_reads # player fe_surprised
CMD ShowItem last_quarter
Player: Put that back. # fe_angry
Narrator: It came out louder than I'd meant. They both looked at me. It was a dry corner of cheese on rye, a day old. # marlow fe_surprised # vivienne fe_surprised # player fe_shy
Marlow: You were going to eat it? # fe_neutral
Player: No. # fe_shy # looks_away
Narrator: He waited for the rest of it. There wasn't any. So he put it in his pocket, quite carefully, and went. # marlow fe_reads # player fe_sad
-> ten_oclock

=== ten_oclock ===
CMD PlayMusic last_tram
CMD FadeToBG velvet_club_thursday
Narrator: Then it was ten, and I had to go out there and be in love with forty strangers.
Narrator: I fixed my mouth. Through the gap in the curtain I could see the bar, and Vivienne behind it. She was polishing a glass that was already clean. # vivienne fe_reads # FadeToBG moment_polishing
Narrator: She hired me when I was twenty-two and couldn't walk in heels. She taught me on the cellar stairs, with a tray of eggs. We had omelettes for a month. # vivienne fe_happy # player fe_surprised # FadeToBG moment_eggs
Narrator: I don't have a mother that I'd mention. I have somebody who comes in at nine with a gin for the flowers. # vivienne fe_reads # FadeToBG moment_polishing
Narrator: Thursdays are thin. A dentist with his wife. Another one with somebody else's. Two sailors who were sharing a gin. # FadeToBG velvet_club_thursday
Narrator: I sang the fast ones. I sang the one with the fan. A boy called Denny plays for me now. He's nineteen and hits the keys as if they might hit back. # FadeToBG moment_stage # player fe_happy
Narrator: There's one he can't hit. The high A has stuck for years. He plays round it, as you walk round a man who's asleep. # denny fe_angry # FadeToBG velvet_key
Narrator: The last number is always "Last Tram to Carver Street". It's what they come for. It has one verse, and a chorus that you can cry to and still get home. # denny fe_neutral # FadeToBG moment_stage
Narrator: And while Denny was playing the bars in between, where I usually look at the ceiling, I thought: somebody in this room may know what comes next.
* [FREE v1_sing Sing the second verse, and watch their faces]
    ~ sang_it = 1
    Narrator: I came in four bars early. Denny looked up as if I'd climbed on to the piano. # player fe_neutral # denny fe_surprised # FadeToBG moment_second # denny looks_up
    Narrator: [i]"There's a seat by the window that nobody took, and I still ask for two, and they give me that look."[/i] # player fe_sad
    Narrator: It isn't much. It's two lines, and a tune that goes down where you'd think it would go up. The sailors stopped sharing. # denny fe_shy
    Narrator: Nobody at the tables had ever heard it. I can tell. People's mouths go a little open, like children's. # denny fe_happy
    Narrator: But at the bar a glass fell. Vivienne bent down, and didn't come up again until the end of the song. # FadeToBG velvet_broken_glass
* [FREE v1_hold Let the bars go by, and hum nothing]
    Narrator: I looked at the ceiling. There's a stain up there in the shape of a hat. I've sung whole winters to that hat. # player fe_happy # FadeToBG velvet_ceiling
    Narrator: And when I looked down, Vivienne was standing at the bar with a cloth in her hand. Her lips were moving. # vivienne fe_sad # FadeToBG moment_polishing
    Narrator: I thought she was counting the tables. It was just the length of two lines.
- Narrator: They clapped. Somebody sent a gin round. I sent it to the sailors. # player fe_happy # FadeToBG moment_stage # denny fe_happy
Narrator: The smaller one came up to say thank you. He had a new tattoo that he kept looking at. It said "Marie". They'd got the date wrong, he told me. # player fe_reads # FadeToBG moment_sailor
Player: Whose date? # fe_happy
Narrator: "Ours," he said. He thought about it. "I could always marry her a day later." He wanted to know if that tram was real. I said it was the number nine.
Narrator: "And who gets on?" said the boy. I told him it was only a song. # player fe_shy # player shrugs
Narrator: At a quarter past, Vivienne told them it was the boiler. We'd never closed before two in our lives. # vivienne fe_neutral # player fe_surprised # FadeToBG velvet_club_thursday # aside
-> smoke

=== smoke ===
CMD FadeToBG velvet_club_smoke
Narrator: By half past ten there was no one left but the smoke.
-> napkin

=== napkin ===
CMD PlayMusic after_hours
Narrator: On the sailors' table there was a napkin under the ashtray. "Miss," it said, in pencil. "You know about songs. Do I tell Marie that it's the wrong date?" # FadeToBG velvet_napkin
Narrator: He'd put the name of his ship at the bottom, in case I needed time to think. I had a lip pencil.
* [FREE v1_date Write: "Marry her on it."]
    ~ marie = 1
    Narrator: I wrote: "Marry her on it." It's easier to move a priest than a tattoo.
* [FREE v1_tell Write: "Tell her."]
    ~ marie = 2
    Narrator: I wrote: "Tell her. Then there'll be two of you who know." I don't know where I got that from. I've never told anybody anything.
- Narrator: Denny was to drop it at the harbour on his way home. He promised not to read it. He read it under the first lamp. # FadeToBG moment_first_lamp # player fe_happy # with player denny # denny fe_happy
-> chairs

=== chairs ===
CMD FadeToBG velvet_club_chairs_up
-> sofa

=== sofa ===
CMD PlayMusic eleven_to_one
Narrator: She sent Denny home. She turned the chairs up on the tables, though we've got someone for that, and wiped under each of them. # vivienne fe_reads # FadeToBG moment_wipes
Narrator: I'd got my hand on the curtain. I was thinking of the sofa. It's a thing with three legs and a brick, and I'd never in my life been afraid of it. # FadeToBG booth_brick # aside
Player: Shall I stay out here with you? # fe_shy # FadeToBG moment_upturned
Vivienne: What for? # fe_surprised
Player: So that nobody's alone. # fe_shy # vivienne fe_shy
Narrator: She looked at me with the cloth in her hand. I don't know what I'd said. Then she did something odd. She took the keys off their nail. # vivienne fe_sad # player fe_surprised
Narrator: When the last chair was up, Vivienne locked the street door. She's owned the Velvet for twenty years. I'd never seen her with the key. # player fe_surprised # FadeToBG booth_lock
Vivienne: Sit down, darling. Have you moved the sofa lately? # fe_neutral # FadeToBG moment_lately
Player: No. Why? # fe_neutral # denies
CMD FadeToBG moment_moved
Narrator: She pushed. It went easily. Behind it there was wallpaper, and in the wallpaper a neat round hole, just at the height of a sitting woman's mouth.
Vivienne: That isn't for looking. It's for a microphone. # fe_sad # FadeToBG moment_behind # player fe_surprised
{ gave_alibi:
    Vivienne: And you've just told the police that you had company. # fe_angry
}
CMD FadeToBG moment_wall
Narrator: I put my finger in it. It went in up to the second joint. The edges were smooth, and there wasn't any dust. It hadn't been made last week, or last year.
Narrator: I thought of what I do in here. It isn't much. I talk to my feet. I tell the sandwich about the dentist. I'd have minded less if they'd seen me naked. # player fe_shy
CMD FadeToBG moment_behind
Player: Why did you look there? How did you know it would be behind the sofa? # fe_angry # vivienne fe_surprised
Vivienne: I didn't, darling. He said you had a hole in your wall. That man doesn't say a thing for the sound of it. # fe_happy # denies
Player: He said that? # fe_surprised
Vivienne: To me. At the door. # fe_reads
Player: Somebody's been recording me. Eating. # fe_angry # FadeToBG moment_behind_near
Vivienne: Singing, darling. Nobody goes to that much trouble for a sandwich. # fe_shy
Player: Who's on the other side of that wall? # fe_surprised
Narrator: She lit a cigarette. She'd given them up before I knew her. She looked at it as if it might know a way out. # FadeToBG moment_cigarette # vivienne fe_reads # player fe_neutral
Vivienne: I am. # fe_neutral # instant_emotion
Vivienne: It's my office. And I've been at my desk every night, from eleven to one. You've heard me. # fe_shy # player fe_surprised
Player: Every night. # fe_neutral
Vivienne: You'd swear to it, wouldn't you? # fe_sad
Narrator: I said of course I would. I had my hand on her arm. Over the bar the clock struck eleven, and it's always been right. # player fe_shy # vivienne fe_shy # player nods
Narrator: Then, on the other side of the wall, somebody took a shoe off. The left one first. # FadeToBG moment_other_side # player fe_surprised # vivienne fe_surprised
-> END

// Velvet Alibi, chapter 1: Eleven to One

VAR player_name = "Della"
VAR phenotype = "face_umber"
VAR outfit = "of4_gala"
VAR haircut = "hr5_curls"
VAR somePreviousOutfit = "of4_gala"
VAR somePreviousHaircut = "hr5_curls"
VAR isPremiumOutfitOn = false

VAR gave_alibi = 0
VAR heard_corvin = 0    // she listened at the cell door

-> club

=== club ===
CMD FadeToBG velvet_club
CMD PlayMusic warm_evening
Narrator: I sing at the Velvet from ten to eleven and from one to two. What I do in between is take my shoes off.
Narrator: That's my whole secret. Two hours, a sofa, a cheese sandwich. No man has ever been worth the sandwich.
Narrator: My dressing room is a booth at the back, with a sofa and a curtain. The mirror has thirty bulbs.
Narrator: Nineteen of them work. I look fine in nineteen.
CMD OpenFaceCloset
CMD OpenHairCloset club hr5_curls
CMD UnlockCloset
Vivienne: Darling, are you decent? There's a policeman. He isn't. # fe_neutral
Marlow: Marlow. Homicide. Nice place. I've only ever seen it with the lights off. # fe_neutral
Vivienne: Everyone has, dear. That's the business model. # fe_happy
Marlow: Your name, miss. The real one, not the one in lights. # fe_neutral
CMD EnterName player_name The real one
Player: {player_name}. It's the same one. The lights were expensive. # fe_neutral
Marlow: Where were you last night, between eleven and one? # fe_neutral
Player: Here. With a sandwich. # fe_neutral
Marlow: That's funny. He mentioned a sandwich. # fe_neutral
Player: [i]Who[/i] did? # fe_surprised
Narrator: He put a photograph down on my powder. Pale. Good coat. The kind of mouth that's never had to raise its voice.
Marlow: Corvin Vane. Shipping. His partner went out of a window at midnight. Eleven floors. Vane had nine million reasons. # fe_neutral
Marlow: He says he couldn't have. He says he was behind this curtain. With you. For two hours. # fe_neutral
Narrator: I looked at that face for a good long while. I'm good at faces. I'd never seen it in my life.
Player: I'd have remembered the coat. # fe_neutral
Marlow: That's what I thought. So I asked him for something that only somebody who'd been in here could know. # fe_neutral
Narrator: He took out his notebook. He turned a page that didn't need turning.
Marlow: "She takes her shoes off, left one first. She cuts the sandwich in four and eats three." # fe_neutral
Marlow: "And when she believes that she's alone, she sings the second verse. The one she never sings out there." # fe_neutral
Vivienne: There isn't a second verse, Inspector. I've paid for that song for six years. # fe_surprised
Narrator: It's a warm booth. Nineteen bulbs. My arms had gone cold up to the elbow.
Narrator: There is a second verse. Nobody knows. I wrote it for somebody who's dead.
Marlow: So. Was he here, or wasn't he? # fe_neutral
* [FREE v1_yes "He was here."]
    ~ gave_alibi = 1
    Player: He was here. # fe_neutral
    Narrator: I don't know why I said it. Yes, I do. If he hangs, I'll never find out how he knew.
    Marlow: You want to think about that, miss. It's a big word, "was". # fe_neutral
* [FREE v1_no "I've never seen that man."]
    Player: I've never seen that man in my life. # fe_neutral
    Marlow: Then he'll hang. And you've got a hole in your wall. I'd have someone look at it. # fe_neutral
* [PRICE_TIER 1 ID v1_see "Let me talk to him first."]
    ~ heard_corvin = 1
    Player: Let me talk to him. Then I'll tell you if I know him. # fe_neutral
    Marlow: He's in my car. I was going to say it's against the rules. But I parked on a hydrant. # fe_neutral
    CMD FadeToBG rooftop_night
    CMD PlayMusic lantern_mystery
    Narrator: We took the roof. He had handcuffs on, and wore them like cufflinks.
    Corvin: Miss. I owe you an apology and a sandwich. # fe_neutral
    Player: You were never behind my curtain. # fe_angry
    Corvin: No. # fe_neutral
    Player: Then how do you know that verse? # fe_angry
    Narrator: He didn't answer. He hummed it. All of it. He hummed the bar that I'd changed in March.
    Corvin: It was sent to me. Each week, a recording. No letter. I thought that [i]you[/i] sent them. # fe_sad
    Corvin: I'd begun to look forward to Thursdays. That isn't a defence. But it's the truest thing I've got on me. # fe_shy
    Narrator: The wind took his scarf. I caught it. It's a reflex. I've got a drawer full of men's scarves.
    CMD FadeToBG velvet_club
- Marlow: One more thing. Don't leave town. People always do when I say that, but I like to be able to say I said it. # fe_neutral
Narrator: He took the quarter of the sandwich that I'd left. He wrapped it up. He called it evidence.
Narrator: When Marlow had gone, Vivienne locked the street door. She's owned the Velvet for twenty years. I'd never seen her with the key.
Vivienne: Sit down, darling. Have you moved the sofa lately? # fe_neutral
Player: No. Why? # fe_surprised
Narrator: She pushed. It went easily. Behind it there was wallpaper, and in the wallpaper a neat round hole, just at the height of a sitting woman's mouth.
Vivienne: That isn't for looking. It's for a microphone. # fe_sad
{ gave_alibi:
    Vivienne: And you've just told the police that you had company. # fe_angry
}
Player: Somebody's been recording me. Eating. # fe_angry
Vivienne: Singing, darling. Nobody goes to that much trouble for a sandwich. # fe_sad
Player: Who's on the other side of that wall? # fe_surprised
Narrator: She lit a cigarette. She gave it up in ninety-one. She looked at it as if it might know a way out.
Vivienne: I am. # fe_sad
Vivienne: It's my office. And I've been at my desk every night, from eleven to one. # fe_sad
Narrator: Then, on the other side of the wall, somebody took a shoe off. The left one first.
-> END

// Encore, chapter 1: Page Eleven

VAR player_name = "Clara"
VAR phenotype = "face_ivory"
VAR outfit = "of2_knit"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of2_knit"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR theo = 0            // how much he has been laughed with
VAR played = 0          // she played for him alone
VAR stage_outfit = "of2_knit"
VAR stopped = 0         // on Saturday she stopped at page eleven, on purpose

-> stage

=== stage ===
CMD FadeToBG concert_keys
CMD PlayMusic empty_room
Narrator: There are eighty-eight keys, and you're afraid of every one of them. You've checked.
Narrator: Three years ago, in this hall, you stopped in the middle of a bar. You stood up. You said "excuse me", and went home. # FadeToBG concert_stage
Narrator: Since then you've taught scales to dentists. It's quiet. They pay on time. # FadeToBG concert_lessons
Narrator: The lid of the grand piano is so black that it's a mirror. You look into it, since it's better than looking at the keys. # FadeToBG concert_stage
CMD OpenFaceCloset
CMD OpenHairCloset stage hr1_loose
CMD PlayMusic pumpkin_waltz
Vivienne: There she is! My darling! My insomnia! # fe_happy # FadeToBG moment_posters # with player # player fe_surprised
Player: Vivienne. I only came to give you back the advance. # fe_shy # holds envelope
Vivienne: I spent it on posters. Look, they're enormous. # fe_happy # player fe_surprised
CMD EnterName player_name The name on the poster
Narrator: {player_name}, it says, a metre high. Underneath, much smaller: "She's back." Underneath that, smaller still: "Saturday." # vivienne fe_happy # player fe_surprised # player holds nothing # FadeToBG moment_metre
Player: It's Tuesday! # fe_surprised
Vivienne: That's what's so good about Saturday. It isn't Tuesday. # fe_happy # player fe_surprised
Vivienne: I've even got you a page-turner. He comes with references. Well, he comes with a cello. # fe_happy
Theo: Hello. I'm Theo. I'm very good at sitting down. # fe_shy # player fe_surprised # vivienne fe_happy # FadeToBG concert_stage # with vivienne player
Narrator: He sits down. He misses the chair by the width of one trouser leg. # FadeToBG moment_missed
Theo: I can also do it again. # fe_shy # player fe_happy
Player: I don't need one. I know the piece by heart. # fe_neutral
Theo: Everyone does, until page eleven. # fe_neutral # player fe_surprised
Narrator: You hadn't told anybody that it was page eleven. # player fe_surprised # theo fe_surprised
Player: Who says so? # fe_surprised # theo fe_surprised # FadeToBG concert_stage # with theo
Theo: It's, um. It's a famously treacherous page. People write to each other about it. # fe_shy # player fe_neutral # vivienne fe_happy
Vivienne: I'll leave you two to it. The hall's heated until six. After that you'll have to be passionate. # fe_happy # theo fe_sad # player fe_shy
CMD PlayMusic warm_evening
Narrator: Four hundred empty seats. He opens the music and smooths it down, as one does with a cat that one doesn't know yet. # without vivienne # theo fe_happy # player fe_neutral # FadeToBG moment_turner
Theo: You needn't play. We could just turn the pages. I like to practise. # fe_shy
* [FREE n1_pages Just turn the pages]
    ~ theo += 1
    Narrator: So you turn the pages. You read it like a letter. At page four you notice that your left hand is humming along on your knee. # player fe_shy # theo fe_happy # FadeToBG moment_score
    Theo: That was the fastest I've ever heard it. # fe_happy # player fe_happy
    Player: I leave out the difficult notes. All of them. # fe_happy
* [FREE n1_scale Play one scale]
    Narrator: C major. There's nothing up there that could hurt you. Your hands shake so much that it comes out as a trill. # player fe_sad # theo fe_sad # FadeToBG concert_keys
    Theo: I know dentists who'd pay for that. # fe_happy # player fe_happy # FadeToBG moment_turner
    Player: How do you know about the dentists? # fe_surprised # theo fe_surprised
    Theo: Vivienne has a leaflet. # fe_shy
* [PRICE_TIER 103 ID n1_dark Ask him to put out the lights. Then play]
    ~ played = 1
    ~ theo += 2
    Player: Can you put out the lights? All of them? # fe_shy # theo fe_surprised
    CMD FadeToBG concert_dark
    Narrator: He doesn't ask why. You hear him walk into something, and apologise to it. Then it's dark, and there's no hall any more.
    CMD PlayMusic lilacs_at_nine
    Narrator: You play. It's been three years. Your fingers go ahead, like dogs who know the way, and you run after them.
    CMD PlayMusic lilacs_answered
    Narrator: Somewhere in the second page there's a cello. He's found the bass line in the dark. He doesn't lead. He just holds the banister.
    Narrator: You're both crying a bit, you think. It's hard to tell in E flat. # FadeToBG moment_unlit # with theo player # player fe_sad # theo fe_sad
    CMD ShowItem slow_page
    Theo: You never stopped, you know. You only paused. It says so here. There's a little sign for it. # fe_happy # with player # player fe_shy
    Player: It's dark. You can't see what it says there. # fe_happy
    Theo: I know it by heart. # fe_shy # player fe_shy
    CMD FadeToBG concert_stage
    CMD PlayMusic warm_evening
- Vivienne: Children! The dress! I've only brought three. I'm a woman of restraint. # fe_happy # FadeToBG concert_stage # with theo player # player fe_surprised # theo fe_surprised
CMD OpenCloset stage of2_knit stage_outfit
CMD UnlockCloset
{ stage_outfit == "of4_gala" or stage_outfit == "of14_recital":
    Theo: That's... I'm going to turn two pages at once. # fe_surprised # with player # player fe_shy
    Narrator: He goes red, and then, all of a sudden, white. As if he'd heard what he'd said. # theo fe_surprised # player fe_surprised
- else:
    Vivienne: That? On my stage? It'll be a sensation, or it'll be washed. # fe_surprised # with player # player fe_happy
    Theo: I think you should wear what doesn't make you turn two pages at once. # fe_shy
    Narrator: Then he shuts his mouth, as if something had fallen out of it. # theo fe_surprised # player fe_neutral
}
Vivienne: I've sold three hundred and ninety seats. I kept ten for people who love you. They may have to move up a bit. # fe_happy # player fe_surprised # FadeToBG moment_posters
Player: And if I stop again? # fe_sad
Vivienne: Then we'll have had a very expensive pause, and I'll sell it as modern. # fe_happy # player fe_sad
CMD PlayMusic empty_room
Narrator: At six the heating goes off. He packs up the music. A pencil falls out, and you pick it up for him, and the score with it. # without vivienne # FadeToBG concert_pencil # player fe_neutral
Narrator: It's an old one, with a coffee ring. And on page ten, at the bottom, there's [i]your[/i] fingering. In your own hand. # player fe_surprised # theo fe_sad # FadeToBG moment_score
Player: This is my copy. From that night. I left it on the piano. # fe_surprised # holds page # theo fe_sad # FadeToBG moment_score
Theo: Yes. # fe_sad
Player: How did you get it? # fe_surprised
Narrator: He looks at the four hundred seats, one after another, as if one of them might like to go first. # theo fe_sad # player fe_neutral
Theo: You had a fever that evening, so you played from the music. Your usual man was ill, too. They fetched someone from the cello class. # fe_sad # player fe_surprised
Theo: He'd never done it before. He was watching your hands. He ought to have been watching the page. # fe_sad # player fe_sad
Narrator: You turn the leaf. Ten. And then, stuck to it by one small old drop of cough syrup... # FadeToBG concert_pages
Narrator: Twelve.
Theo: It wasn't you who lost the place. # fe_sad # player fe_surprised # FadeToBG moment_score
-> page_eleven

=== page_eleven ===
Narrator: Three years. You've gone over it every night: the left hand, the F sharp, what was wrong with you. And it was cough syrup. # player fe_sad # theo fe_sad
Player: Why didn't you ever say so? # fe_angry # theo fe_sad # FadeToBG moment_score
Theo: I wrote you letters. They all began with "excuse me". And that's what you'd said. So I couldn't. # fe_sad
Theo: Then I saw the leaflet. "Scales for dentists." I took lessons, to be near it. I had to become one of your dentists' patients first. # fe_shy # player fe_surprised
Player: You've been to the [i]dentist[/i] for me? # fe_surprised # theo fe_shy
Theo: Four fillings. # fe_shy # player fe_surprised
* [FREE n1_laugh Laugh]
    ~ theo += 1
    CMD PlayMusic warm_evening
    Narrator: It begins somewhere in your left hand. You laugh until you have to hold on to the piano. # player fe_happy # theo fe_happy # FadeToBG moment_turner
    Narrator: It hums along. It's the first time in three years that it has heard you.
* [FREE n1_turn "Then turn it for me now."]
    Player: Then turn it for me now. # fe_shy # theo fe_surprised
    Narrator: He wets his thumb. He takes the corner of page ten. # theo fe_neutral
    CMD PlayMusic warm_evening
    Narrator: It comes away from page twelve with a small, sweet crack, and there it lies. Eleven. It has eight bars. They're easy. # player fe_surprised # theo fe_shy # FadeToBG concert_eleven
- Narrator: Neither of you notices how cold it is. At nine, the caretaker comes in and says he'll have to lock up. At ten, he says it again, and sits down. # player fe_shy # theo fe_shy # FadeToBG concert_caretaker
-> saturday

=== saturday ===
CMD FadeToBG concert_curtain
CMD PlayMusic lilacs_at_nine
Narrator: Saturday. It isn't Tuesday any more. Behind the curtain there are four hundred people, being quiet in four hundred ways. # with player # player fe_sad
Vivienne: Sold out! There are nine dentists in the third row. They've brought flowers. They're all holding them by the root. # fe_happy # player fe_surprised
Narrator: You go out. You sit down. On your left there's a chair, and this time he hits it. # alone # FadeToBG concert_full
Narrator: Page four. Page seven. Your fingers have gone ahead. You don't run after them any more, you go along. # FadeToBG moment_page
Narrator: Page ten, at the bottom. You can hear him breathe in.
CMD TimerStart 10 1
Narrator: The corner of the page is trembling. It's him, you think. No. It's both of you.
* [FREE n1_on Play on]
    Narrator: He turns. It's eleven. There's a coffee ring on it, and your own handwriting, and eight bars that never did anything to anybody. # FadeToBG concert_eleven
    Narrator: You play them so gently that in the third row a dentist begins to cry. And then they're over. There's a page twelve, too. It's lovely. You'd never got to it. # FadeToBG moment_page
* [FREE n1_stop Stop]
    ~ stopped = 1
    Narrator: You take your hands off the keys. It's so quiet that one hears Vivienne lose an earring. You stand up. # FadeToBG concert_earring
    Player: Excuse me. # fe_shy # theo fe_surprised # FadeToBG concert_full # with theo
    Narrator: Four hundred people hold their breath. # player fe_shy
    Narrator: And you turn to your left, and say: "There's a cello part here. {played:I've only ever heard it in the dark. He knows it by heart.|I've never heard it. I went home too early.}" # player fe_happy # theo fe_surprised
    Narrator: He has to go and fetch it. He walks into something, and apologises to it. They clap before he's back. # player fe_happy # without theo
    CMD PlayMusic lilacs_answered
- Narrator: When it's over, there's a moment in which nobody does anything. It's a very expensive pause. Nobody's selling it as modern. # FadeToBG concert_full # with theo player # player fe_surprised # theo fe_surprised
Narrator: Then they get up, all four hundred. The ten who love you were up first. # player fe_shy # theo fe_happy
Vivienne: Encore! They want an encore! What have you [i]got?[/i] # fe_surprised # player fe_surprised # theo fe_surprised
{ played:
    Narrator: You look at Theo. He's already looking for the light switch. # theo fe_happy # player fe_happy
    CMD FadeToBG moment_unlit
    CMD PlayMusic lilacs_answered
    Narrator: So they hear it as you did. There's no hall, and no page. There's only somebody who holds the banister. # FadeToBG moment_unlit
- else:
    Narrator: You look at Theo. You look at the music. And you play C major, up and down, with everything you've got. Nine dentists sing along. # without vivienne # player fe_happy # theo fe_happy # FadeToBG moment_page
}
{ theo > 1:
    Theo: I've got the dentist on Tuesday. The fifth one. You could come along, and turn the magazines. # fe_shy # player fe_happy # FadeToBG moment_turner
    Player: I only know them by heart until page eleven. # fe_happy
- else:
    Theo: If you should need somebody again, to sit down next to you... # fe_shy # player fe_shy # FadeToBG moment_turner
    Player: On Tuesday. It's only scales. # fe_happy
}
Narrator: Afterwards there's a score on the piano, with a coffee ring. You take the pencil, and under "page eleven" you write down what one has to do there. # FadeToBG moment_line
{ stopped:
    Narrator: [i]"Wait for him."[/i]
- else:
    Narrator: [i]"Turn."[/i]
}
-> END

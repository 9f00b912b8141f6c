// Velvet Alibi, chapter 5: The Second Verse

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
VAR rode_tram = 0
VAR saw_chair = 0
VAR paper = "hers"
VAR kept_tape = 0
VAR heard_bach = 0
VAR promised = 0
VAR last_outfit = "of9_singer"
VAR verdict = "verse"   // how it came out: reel, damn or verse
VAR saw_water = 0         // she went down to the river with Corvin
VAR marie = 0
VAR table = 0
VAR lost_cat = 0

-> key

=== key ===
CMD FadeToBG velvet_club_closed
CMD ForceWearOutfit of3_shirt
CMD PlayMusic eleven_to_one
Narrator: He didn't arrest me. He stood there with his hat in his hand until it was clear that nobody would say anything. # marlow holds hat # FadeToBG moment_hatted # marlow fe_shy # player fe_sad # vivienne fe_reads
Narrator: "I've never heard you sing," Marlow said then. "I'll come tomorrow, for the ten o'clock. I'd like it if somebody had told me something by the end." # player fe_surprised
Narrator: Vivienne went upstairs with her watering can. I heard her walk about until it got light. She didn't come down, and I didn't go up. # without vivienne marlow # player fe_sad # FadeToBG velvet_club_closed # with player
{ promised:
    Narrator: I'd told her I would lie for her. She'd let me stand there, and hadn't lied for me. I kept turning that round, and it had no good side. # player fe_angry
- else:
    Narrator: I'd told her I didn't know. So she hadn't known either. I suppose that's fair. It didn't feel like it at four in the morning.
}
Narrator: On Monday at three Denny was hitting the piano. He had his sleeves rolled up, and he wanted that high A. # FadeToBG moment_denny
Narrator: I hadn't slept. I'd packed a bag, and unpacked it. I'd been to the door twice. Marlow had a man across the road, who waved.
Narrator: "It's a full house tonight," Denny said. "They've sold the stairs. I'm not playing round a dead note in front of the police." # denny fe_angry
{ reel == "piano":
    Narrator: I told him to leave it. He'd already found the place to kick. The board fell out, and the reel rolled across the stage and lay down at my feet. # player fe_surprised # denny fe_surprised # FadeToBG velvet_piano
- else:
    Narrator: I'd have told him where to kick, but he'd found it. The board fell out. There was dust in there, and a nest, and an invitation to a ball in 1931. # FadeToBG velvet_ball # aside # player fe_surprised # denny fe_surprised
}
Narrator: He put in his arm, up to the shoulder, with his cheek against the wood. "There's something behind the hammer," said Denny. "It's just a bit of card." # FadeToBG moment_hammer
CMD ShowItem garden_photograph
Narrator: It was a photograph. A girl on a garden wall, nineteen or so, with a baby that was all hat. You could see her left hand. You could see its little finger. # player fe_surprised # FadeToBG sing_garden
Narrator: On the back it said: [i]"For Ma's birthday. I thought I'd let her say it first, but she's slow. I've known since we shook hands. A."[/i] # FadeToBG velvet_piano_open # with player denny # player fe_reads # denny fe_neutral
Narrator: Denny tried the A. It was a good clear note. It had only been waiting for somebody to let go of it. # player fe_shy # denny fe_happy # FadeToBG velvet_struck # aside
-> taken

=== taken ===
{ table:
    Narrator: I thought of a kitchen table at the last stop, and of the one key that he hadn't drawn. "Taken", it said there. Till April. # player fe_sad
    Narrator: He'd played round that note for weeks. I'd thought it was style. He'd only been keeping the place for her. # player fe_shy
}
-> stairs

=== stairs ===
CMD PlayMusic warm_evening
CMD FadeToBG vivienne_room
Narrator: I went up. She'd made the bed. She was sitting on it in the green dress, with a small suitcase, like a girl whose train isn't till six. # aside # FadeToBG moment_waits # vivienne fe_sad # player fe_shy
Narrator: I didn't know how one says a thing like that. So I gave it to her with the writing on top. # FadeToBG moment_slow # vivienne fe_reads
Narrator: She read it. She hadn't got her glasses on, and held it a long way off, and then quite near. # vivienne fe_reads # vivienne holds photograph
Vivienne_bare: "She's slow." # fe_shy # holds photograph # player fe_sad
Narrator: That was all for a while. Down in the club Denny was playing scales, right up to the top, for the pleasure of it. # FadeToBG moment_denny # denny fe_happy
Vivienne_bare: I used to straighten his collar. I thought, one may do that, as an employer. # fe_shy # holds photograph # FadeToBG moment_slow # player fe_surprised
Player: He had that collar crooked on purpose. He'd do it on the stairs. I never knew why. # fe_shy # vivienne fe_surprised
Narrator: Then she cried. I'd expected it to be big, with Vivienne. It was as small as a cough. I sat next to her, and the suitcase was between us. # FadeToBG moment_bed # vivienne fe_sad # player fe_sad
{ heard_bach:
    Vivienne_bare: I was at the back, in that hat. I wonder if he ever turned round. # fe_sad # player fe_shy
}
Player: He ate the soup, Vivienne. He ate all of it. He used to say, "She's been to the Ritz again." # fe_happy
Vivienne_bare: He [i]said[/i] that? # fe_surprised # player fe_happy
Player: I thought it was a joke about your cooking. # fe_happy # vivienne fe_happy
Narrator: She laughed, and then she had to put her sleeve over her mouth. It went on for a while, one and then the other, like weather in April. # FadeToBG moment_april
Vivienne_bare: I should have opened my mouth yesterday. I had it all ready. And then I thought, if I'm in prison, who'll stand under the lamp? # fe_sad # FadeToBG moment_bed # player fe_angry
Player: You let him take me for it. # fe_angry
Vivienne_bare: Yes. # fe_sad
Narrator: She didn't say she was sorry. I'd have known what it was worth. She got up, opened the wardrobe, and took down my dresses, one after the other. # FadeToBG vivienne_room # vivienne fe_reads # player fe_neutral # with vivienne_bare player
Vivienne_bare: It's a full house. You can't go on in that. # fe_neutral # with player
CMD OpenCloset finale of9_singer last_outfit
{
- last_outfit == "of9_singer":
    Vivienne_bare: The gold. You had that on when I hired you. It was too big, and so were you. # fe_happy # with player # player fe_shy
- last_outfit == "of6_lantern":
    Vivienne_bare: I was keeping that one for something. I expect that this is it. # fe_shy # with player # player fe_shy
- else:
    Vivienne_bare: You'll sing in that? Well. They'll have to listen, then. # fe_happy # with player # player fe_happy
}
Narrator: She did up the hooks. Her fingers were quite steady. When she came to the top she turned my collar straight, and left her hand there. # aside # FadeToBG moment_hooks # vivienne fe_reads # player fe_shy
-> house

=== house ===
CMD FadeToBG velvet_club_full
CMD PlayMusic after_hours
Narrator: They were sitting on the stairs. They were sitting on the cigarette machine. They'd all come to see a woman sing who might have pushed a man out of a window.
Narrator: Idris had shut the counter, for the first time since the flood. He had a paper bag on his knees, and he held it level. # with idris
Idris: I've never heard it. He used to hum it at me, while he waited. He said it wasn't finished. # fe_shy # with player
Player: He knew there'd be more? # fe_surprised
Idris: He said you'd stopped too early. He said you do that. # fe_happy # player fe_shy
Narrator: The lift girl was there, without her cap. She'd been asked to point at somebody. She was looking at her knees, so as not to. # alone # with hana # hana fe_reads
Narrator: Marlow sat at table two, by himself, with his hat in front of him. He'd ordered milk. # without hana # FadeToBG moment_milk # marlow fe_neutral
{
- reel == "marlow":
    Marlow: I've been through your tape twice. You snore, miss. I don't hold it against you. # fe_happy # player fe_shy
    Marlow: What I can't find on it is an adding machine. I sat in that alley on Friday, and I heard one fine. # fe_neutral # player fe_sad
    Narrator: He laid the reel next to the milk. He'd brought it along. He'd wrapped it in a clean handkerchief. # marlow fe_neutral # FadeToBG velvet_milk
- reel == "corvin":
    Narrator: Corvin Vane came over from the pillar. He had the reel under his arm, and gave it to me in front of everyone. # with vane # FadeToBG velvet_club_full # with player # vane fe_shy # player fe_surprised
    Vane: I haven't played it. It's the first I've ever been given by you. I thought that I'd wait till I was asked. # fe_shy
    Marlow: I'd been wondering where that was. # fe_neutral # vane fe_neutral # FadeToBG moment_milk
- else:
    Narrator: I put the reel down next to the milk. He looked at it, and then at me, and pushed the glass a little to one side to make room. # marlow fe_surprised # FadeToBG velvet_milk
    Marlow: So there was one. # fe_neutral # FadeToBG moment_milk
    Player: I said there wasn't. I say a lot of things by the hydrant. # fe_shy
}
Narrator: Two hours of Wednesday. I'm on there from eleven to five past one, and the clock over the bar strikes twelve in the middle. # FadeToBG velvet_milk # player fe_neutral
Narrator: You couldn't ask for a better alibi.
Narrator: And behind me there's a wall, and behind the wall there's nobody. Anyone could hear that. It was the quietest thing I'd ever made. # FadeToBG moment_milk # player fe_sad # marlow fe_neutral
{ paper == "hers":
    Narrator: I took out the other thing, too. It had gone soft, like cloth. I gave it to Corvin. He smoothed it flat, and laid it in front of Marlow. # vane holds letter # FadeToBG moment_lays # vane fe_reads # player fe_neutral # marlow fe_reads
    Vane: His name was Arlo Quill. I signed this on the morning after. It isn't true. # fe_angry # FadeToBG moment_egg # marlow fe_surprised # player fe_sad
- else:
    Marlow: I read your envelope, Mr Vane. You spelled him right. I never did. # fe_shy # holds letter # FadeToBG moment_egg # player fe_surprised # vane fe_reads
    Vane: I looked it up. I should have done it sooner. # fe_sad # marlow fe_shy
}
CMD PlayMusic carver_street
Narrator: Marlow read it, egg and all. It took him far longer than there were words on it. # marlow holds letter # marlow fe_reads
Marlow: The officer who filed this had a witness, and the number. Then a messenger comes with a nice clean paper. It was raining. He was tired. # fe_reads # holds letter # player fe_angry
Marlow: He thought, that's that, then. I've had to shave him every day since. # fe_sad
Player: Were you going to tell me that, Inspector? # fe_angry
Marlow: I came in here on Thursday to tell you. Then I saw those gloves. # fe_shy # player fe_sad
Narrator: He moved his chair a bit to one side, so that I could get past. I didn't go past at once.
Narrator: I'd have liked to hate him. He'd put a fresh playing card in his shoe. # player fe_shy # marlow fe_reads # FadeToBG velvet_card # aside
Narrator: The lights went down. Denny played the A, just once, to let me know it was there. # without marlow vane # player fe_shy # FadeToBG velvet_club_full # with player
-> verse

=== verse ===
CMD PlayMusic last_tram
CMD FadeToBG moment_full_house
Narrator: I sang for fifty minutes. I don't remember any of it. Then came "Last Tram to Carver Street", the one verse, and the chorus, and the bars in between.
CMD FadeToBG velvet_gin
Narrator: Vivienne stood at the bar without her gloves. The suitcase was next to her foot. She'd put the photograph up against the gin, where she could see it. # with vivienne_bare # FadeToBG velvet_gin # vivienne fe_shy
Narrator: Marlow had his notebook open. There was nothing on the page. He wasn't looking at her. He was taking good care not to. # marlow holds notebook # FadeToBG velvet_club_full # with vivienne_bare marlow # vivienne fe_neutral # marlow fe_reads
Narrator: I thought of a man with his foot in the air. I thought of soup from the Ritz, in an old pot. You'd think one of them would weigh more. # player fe_sad # FadeToBG moment_sing
Narrator: And I thought I was the only person in that room who'd been somewhere on Wednesday where it was nice. # player fe_shy
Narrator: Denny went round again. He'd play those eight bars till morning, if I asked him. Everyone was looking at my mouth.
* [FREE v5_reel Let them hear the tape]
    ~ verdict = "reel"
    Player: I was here on Wednesday. I'd like you all to hear it. # fe_angry # FadeToBG velvet_club_full
    Narrator: Marlow had the machine brought in. It stood on the piano. Two hundred people listened to me take my shoes off, and nobody laughed. # FadeToBG moment_machine # aside # player fe_sad # marlow fe_neutral # vivienne fe_neutral
    Narrator: The clock struck twelve. A woman sighed in her sleep. After a while they began to hear what I was hearing, and one after another they turned round to the bar. # with player vivienne_bare marlow # FadeToBG velvet_club_full # marlow fe_neutral # vivienne fe_shy
    Vivienne_bare: It's all right, darling. That's how it was. It was as quiet as that. # fe_shy # player fe_sad
    Narrator: She'd picked up the suitcase. As she went past me she stopped, and took a hair off my shoulder. Marlow didn't touch her arm. He held the door. # vivienne fe_shy # player fe_sad # FadeToBG moment_farewell # aside
    Narrator: They gave her four years. "She let go" is only two lines, on a form. # without vivienne # player fe_sad # FadeToBG velvet_form # aside
* [FREE v5_damn "At ten to one she says 'damn'."]
    ~ verdict = "damn"
    Player: There's a wall behind my sofa, Inspector. Vivienne does her takings there. At ten to one she says "damn". You can set your shoes by it. # fe_neutral # vivienne fe_surprised # FadeToBG moment_milk
    Marlow: Every night? # fe_angry # holds notebook
    Player: For three years. Ask anyone who's ever been on time for the second set. # fe_neutral
    Narrator: Each word of that was true. He waited to see if there'd be a Wednesday in it. Then he wrote it down, and read it through, and moved his lips. # marlow holds notebook # marlow fe_reads
    Marlow: So you heard her. And if you heard her, she'd have heard you. That's one alibi for two people. I've seen marriages with less. # fe_neutral # holds notebook # player fe_shy
    Narrator: He put the reel into his glass of milk. He pushed it down with one finger until it was under. # player fe_surprised # FadeToBG moment_drowned # marlow fe_reads
    Marlow: He stood there to smoke, with a foot on the sill. They'd told him for ten years. # fe_neutral # player fe_shy
    Narrator: Vivienne didn't thank me. She knew what I'd given her. She'd have to go on living behind that wall, with her hand. # FadeToBG velvet_club_full # with player vivienne_bare marlow # player fe_sad # vivienne fe_reads
* [FREE v5_verse Sing the second verse. Sing it to her]
    ~ verdict = "verse"
    Narrator: I didn't look at the ceiling. I looked at the bar. # FadeToBG velvet_bar # with vivienne_bare # vivienne fe_neutral
    Narrator: [i]"There's a seat by the window that nobody took, and I still ask for two, and they give me that look."[/i] # player fe_sad # vivienne fe_sad # FadeToBG moment_sing
    { sang_it:
        Narrator: On Thursday she'd bent down for a glass. She didn't bend down now.
    - else:
        Narrator: I'd never sung it with my mouth open. It turned out to be louder than I'd thought.
    }
    Narrator: I stopped after the second line, because there's a third one. I'd never found it. And Vivienne put down her cloth, and came across the floor, and said it. # FadeToBG moment_verse
    Vivienne_bare: He was my son. # fe_sad # instant_emotion # marlow fe_surprised # player fe_shy
    Narrator: It fitted. It went down where you'd think it would go up. Denny put a seventh under it. No one had taught him that. # player fe_shy # vivienne fe_shy # marlow fe_sad
    Vivienne_bare: And on Wednesday I had a man by the sleeve, Inspector, and I opened my hand. She was asleep. She doesn't know a thing about it. # fe_angry # player fe_sad
    Narrator: Marlow got up. He took off the hat he wasn't wearing. They gave her two years. The judge had heard the song. # FadeToBG velvet_club_full # with player marlow # marlow fe_neutral # player fe_sad
- Narrator: Nobody clapped. They went home very quietly, and some of them put their chairs back. # alone # FadeToBG velvet_club
-> rice

=== rice ===
{ marie:
    Narrator: The last ones on the stairs were two sailors, and a girl with rice in her hair. # with player # player fe_happy # FadeToBG velvet_club
    { marie == 1:
        Narrator: "On the date it says," the smaller one told me. "The priest had a christening. He did us in between." They'd both got a bit wet.
    - else:
        Narrator: "I told her," said the smaller one. The girl pushed up her sleeve. It said "Joe", quite new, and under it was the same wrong date.
    }
    Narrator: She wanted to know if the tram was real. I said it was the number nine, and that there were two seats by the window. # FadeToBG tram_nine # aside
}
-> emptied

=== emptied ===
CMD FadeToBG velvet_club_vane
-> door

=== door ===
CMD PlayMusic after_hours
Narrator: At the end there was only Corvin Vane, at the table by the pillar, with his hands side by side. # FadeToBG moment_two_hands
{ corvin > 1:
    Narrator: He'd pulled out the other chair, by about as much as you would for somebody who hasn't made up her mind. # vane fe_shy
- else:
    Narrator: He'd pushed the other chair right in under the table, so that I needn't feel asked. # vane fe_reads
}
Vane: I'm to be at the station at eight. He's letting me walk. He says that I've had the practice. # fe_happy # FadeToBG moment_coat_on
Player: How long will it be? # fe_shy
Vane: Eighteen months, if I'm polite. I'm always polite. It's been the trouble, I think. # fe_shy
{ kept_tape:
    Vane: They'll let me keep the one with the strawberries. They asked what was on it. I said, a woman in a good mood. # fe_happy # player fe_shy
}
{ rode_tram:
    Vane: And I've still got my ticket for the number nine. I don't think that anybody had ever paid for me before. # fe_shy # player fe_happy
}
Narrator: It was just past eleven. I had my shoes on. There was a sandwich back there that I didn't want to be alone with. # player fe_reads
* [FREE v5_bye Give him his hand back]
    CMD FadeToBG moment_shake
    Narrator: I took his right hand off the table and shook it. Then I went on holding it. It was warm, and he didn't do anything with it. # player fe_reads # vane fe_reads
    CMD FadeToBG moment_shake
    Player: I can't forgive you. It isn't mine to do. # fe_sad # FadeToBG moment_coat_on # vane fe_reads
    Vane: No. I know. # fe_shy
    Player: But I sing here from ten to eleven. And it'll be cold, in eighteen months. # fe_shy # vane fe_surprised
    Vane: Will you have company? For the sandwich? # fe_shy
    Player: I've got a wall. # fe_happy
    Narrator: He put on his hat. He opened the door with his left hand, so as not to use up the other one. # FadeToBG moment_hat_on
* [PRICE_TIER 1 ID v5_water "You've got until eight."]
    ~ saw_water = 1
    Player: You've got until eight, then. Where do you go when you can't sleep? # fe_happy
    CMD FadeToBG harbor_dark
    CMD PlayMusic warm_evening
    Narrator: He went down to the water. There was a moon, and the town lay in the water with all its lamps on. His boats creaked, like people who'd like to turn over. # with vane player # vane fe_neutral
    Vane: I know each of them by the sound. I never learned the names of the crews. I've started. I've got as far as the cooks. # fe_shy # player fe_happy
    Narrator: He told me some. I told him things, too. I told him what Arlo was like in the mornings. I hadn't known I still knew. # player fe_shy # vane fe_neutral
    { saw_chair:
        Narrator: And when my feet were cold, he took me round the waist, and we danced on the stones to a ship's bell. It only has the one note. He led very well. # FadeToBG moment_bell
    - else:
        Narrator: When my feet got cold he knelt down on the wet stones, in that coat, and took off my shoes, and put them inside his jacket. The left one first. # FadeToBG moment_knee
    }
    CMD FadeToBG moment_hat
    Narrator: I kissed him. I'd like to say it was the moon. He'd forgotten to take off his hat, and had to catch it behind his back. He did it without looking.
    CMD FadeToBG harbor_dark
    Player: That isn't a promise. # fe_shy # with vane # vane fe_happy
    Vane: No. I shan't write it down. # fe_happy # player fe_shy
    Narrator: At half past seven it got light, from below, as it does over water. He buttoned up his coat. I watched him till he was grey, and then till he was gone. # FadeToBG harbor_dawn # with player # player fe_sad
    CMD FadeToBG velvet_club
- -> pillar

=== pillar ===
{ lost_cat == 2:
    Narrator: The cat got up from the chair by the pillar, and had a look at the door. Then she came with me. She'd heard there was cheese. # without vane # with player # player fe_reads # FadeToBG velvet_club
}
-> sandwich

=== sandwich ===
CMD FadeToBG dressing_booth_later
CMD PlayMusic last_tram
{
- verdict == "damn":
    Narrator: That was in autumn. It's March now. Vivienne doesn't go out at eleven any more. The machine's at the bottom of the river, and it's really her in there. # FadeToBG velvet_river # aside
    Narrator: Clack, clack, clack, and the lever. Some nights it stops for a long time. Then I knock on the wall, twice, and it goes on. # FadeToBG dressing_booth_later # with player # player fe_sad
    Narrator: We've never talked about it. She had the hole plastered again, properly, and she hung his photograph on it. I've got the other side. # player fe_shy
- else:
    Narrator: That was in autumn. It's March now. The Velvet's mine until Vivienne comes back. She writes on Sundays. They've given her an adding machine. # with player # player fe_happy # FadeToBG moment_takings
    Narrator: I do the takings myself, from eleven to one. I'm no good at it. I say a lot worse than "damn".
}
Narrator: Marlow has left the police. He got the city to put a plate on the lamp in Carver Street. It's only small. It says "Arlo Quill", and it's spelled right. # player fe_shy # FadeToBG moment_arlo_quill
{ saw_water:
    Narrator: There's a letter behind my mirror, with a stamp from the prison. He's learned the names of all the crews. He's asked me for nothing at all. # player fe_shy # FadeToBG booth_cards
- else:
    Narrator: And on Thursdays I get a postcard, from the prison, with nothing written on it. He's stopped telling people where he was. I put them by the mirror. # FadeToBG booth_cards # player fe_happy
}
Narrator: Twenty-two of the bulbs work now. I look all right in twenty-two. # player fe_happy # with player
Narrator: I've cleared out the drawer. The duke wrote back, very civilly. I've kept one pair of gloves. They aren't a reason for anyone to come back. They're just warm. # FadeToBG booth_kept # aside
Narrator: On the sixth I sang it through, both verses, and the line that goes after. Then I went behind my curtain and took off my shoes. # player fe_sad # FadeToBG moment_lamps
Narrator: I cut the sandwich in four. I ate three. I looked at the last one for a good long while. # FadeToBG moment_quarter
Narrator: It was cheese on rye, folded at the corners. It had come across town in somebody's jacket, so that it wouldn't get wet.
Narrator: I ate it. It was a bit dry. # player fe_shy # FadeToBG moment_dry
-> END

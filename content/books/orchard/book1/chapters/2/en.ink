// The Glass Orchard, chapter 2: The Deaf Tree

VAR player_name = "Wren"
VAR phenotype = "face_honey"
VAR outfit = "of1_ferry"
VAR haircut = "hr3_braid"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr3_braid"
VAR isPremiumOutfitOn = false

VAR rowan = 0
VAR has_apple = 0
VAR said_thief = 0
VAR kissed_rowan = 0

-> after

=== after ===
CMD FadeToBG glass_orchard
CMD PlayMusic lantern_mystery
Narrator: We should explain. There were three people in the garden, and one of them was going to tell the biggest lie we've ever heard.
Narrator: It wasn't Lady Sable. It wasn't you, although we understand the question.
Sable: Who was it? # fe_angry
Narrator: That's for the Listener to say. Everyone looks at you. You're standing in another man's coat, with your mouth full of truth.
Player: The trees rang for somebody who wanted to speak, and didn't. # fe_neutral
Sable: That is what trees do. [b]Who?[/b] # fe_angry
* [FREE o2_shield "I won't say it in front of him."]
    ~ rowan += 1
    Player: I know who. I won't say it in front of him. # fe_neutral
    Sable: "Him." How very helpful. # fe_happy
    Narrator: You bite your tongue. It's new to you, a slip that's true.
* [FREE o2_ask "What would you do to him?"]
    Player: What would you do to whoever it was? # fe_neutral
    Sable: Do you answer me with a question? In this garden? # fe_surprised
    Player: I learnt it this morning. From the best. # fe_happy
    Narrator: One of the plum trees giggles. It's young.
- Sable: I'll come back next Thursday. By then I'd like a name. Wouldn't you? # fe_neutral
Narrator: She takes the leaf out of her hair, looks at it, and puts it in her glove. Then the carriage is gone.
Player: Rowan. # fe_neutral
Rowan: Don't. # fe_sad
Player: What were you going to say? # fe_neutral
Rowan: She was going to ask if I knew you. I was going to say no. # fe_sad
Player: But you [i]don't[/i] know me. # fe_surprised
Narrator: He looks up at us. He waits. We'd love to help him.
Rowan: I'll show you something. Bring the ladder. And if you steal the ladder, I'll understand. # fe_neutral
CMD PlayMusic warm_evening
Narrator: Behind the shed, where the wall turns, stands a tree that we don't talk about.
Narrator: It's as big as a house, and clear as water, and it hasn't made a sound for seven years.
Rowan: The deaf one. You can say anything you like under it. # fe_neutral
Player: Anything? I'm a duchess. I hate money. I've got a very small appetite. # fe_happy
Narrator: Not a leaf moves. You sit down as though someone had taken off your shoes.
Player: Why doesn't it ring? # fe_neutral
Rowan: My father said that somebody told it one thing, once, that was so kind and so untrue that it never got over it. # fe_neutral
Player: What was it? # fe_neutral
Rowan: "It won't hurt." # fe_sad
Narrator: That isn't quite how it was. But it's close, and he tells it well, and we're fond of him.
Rowan: I come here to say that I'm fine. # fe_happy
{ has_apple:
    Narrator: In your pocket the apple has turned cold. It's listening to something you can't hear.
}
Player: You were going to tell me something. # fe_neutral
Rowan: Seven years ago I planted a graft here. I was twenty. A girl had climbed the wall for apples, and had fallen on me. # fe_shy
Rowan: She told me eleven lies in one hour. They rang so beautifully that I couldn't stop asking her things. # fe_shy
Rowan: At the end she said, "I'll come back." And this one didn't ring. So I believed it. # fe_sad
Narrator: You've climbed a great many walls. You look at your hands, and then at the wall, and at the old scar on your thumb.
* [FREE o2_remember "It was raining. You had a hat with a hole in it."]
    ~ rowan += 1
    Player: It was raining. You'd got a hat with a hole in it. You held it over [i]me[/i]. # fe_surprised
    Rowan: The hole was on your side. I've been meaning to apologise. # fe_happy
* [FREE o2_forgot "I don't remember. I'd like to."]
    Player: I don't remember. There were a lot of walls. I'd like to. # fe_sad
    Rowan: That's all right. I've done it for two. # fe_shy
* [PRICE_TIER 1 ID o2_kiss Say nothing true or false. Kiss him.]
    ~ kissed_rowan = 1
    ~ rowan += 2
    Narrator: There are things one can't lie with. Your mouth isn't one of them, as a rule. Today it makes an exception.
    Narrator: He holds quite still, like a man with a bird on his hand. Then he doesn't hold still at all.
    Narrator: All over the orchard it begins to hum, very low. That isn't ringing. We didn't know that we could do that.
    Rowan: They've never done that. # fe_surprised
    Player: Neither have I. # fe_shy
- Narrator: A leaf comes loose and falls. He catches it without looking. One learns to, here.
Rowan: When she finds out that I let a thief in, she'll have the trees cut. She's wanted to for years. # fe_sad
Player: Then I'll be gone by Thursday. # fe_sad
Rowan: No. Stay. Nothing's going to happen to you here. # fe_neutral
Narrator: He means it. He means it with his whole face.
Narrator: And above your heads, after seven years, quite softly, the deaf tree says:
Narrator: [i]Ting.[/i]
-> END

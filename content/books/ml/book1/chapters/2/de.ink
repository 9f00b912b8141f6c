// Mooring Lights, chapter 2: What the Oven Cost

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR told_elias = 0
VAR caught_rope = 0
VAR saw_ladder = 0
VAR hid_key = 0
VAR elias = 0
VAR showed_log = 0      // she let Corvin see the log
VAR saw_wreck = 0       // she has been out to the Constance
VAR keepsake = "photograph"
VAR heard_gran = 0      // she listened to Hester's voice on Jonah's tape
VAR tower_outfit = "of2_knit"
VAR sheep = 0
VAR seat = 0        // the old men's bench: 1 she sat down with them, 2 she praised it

-> outdoors

=== outdoors ===
CMD ForceWearOutfit {outfit == "of2_knit" or outfit == "of3_shirt":of1_ferry|{outfit}}
-> lantern

=== lantern ===
CMD FadeToBG moment_think
CMD PlayMusic lantern_mystery
Narrator: Neunzig. Hundert. Wer es auch ist, er bleibt nicht stehen, um Luft zu holen. # player fe_surprised
Narrator: Neben dem dampfenden Tee liegt offen Omas Logbuch, dem eine Seite fehlt. # FadeToBG moment_log
CMD TimerStart 8 2
Player: Los. Denk nach. # fe_angry # FadeToBG moment_think
* [FREE c2_hide Das Buch unter den Mantel]
    Narrator: Es ist kalt und schwer und hat Ecken. Du verschränkst die Arme darüber wie jemand, der eine Meinung hat. # player fe_angry # FadeToBG moment_corners
* [FREE c2_leave Liegen lassen und warten]
    ~ showed_log = 1
    Narrator: Nein. Das ist dein Turm. Wer hier lesen will, kann fragen.
- Narrator: Ein Hut kommt durch den Boden herauf. Darunter ist ein sehr guter Mantel. # player fe_surprised # FadeToBG moment_hatch
Corvin: Ah. Ich hatte gehofft, Sie schlafen. # fe_surprised # instant_emotion # player fe_surprised # FadeToBG moment_caller
Player: Sie haben gesagt, es gibt nur einen Schlüssel. # fe_angry
Corvin: Ich sagte: „wie ich höre“. # fe_neutral # shrugs
{ hid_key:
    Corvin: Und Ihrer lag auf dem Festland, wenn ich mich recht entsinne. Wie schnell Ihr Notar reist. # fe_happy # player fe_shy
- else:
    Corvin: Meiner gehörte meinem Vater. Ich glaube, man hat ihm nie gesagt, dass er einen hat. # fe_neutral
}
Corvin: Wie ich sehe, haben Sie sich Tee gemacht. # fe_neutral # player fe_surprised
Player: Den hab ich nicht gemacht. # fe_neutral # denies
Narrator: Einen Moment lang seht ihr beide den Becher an. # player fe_reads # corvin fe_reads
{ showed_log:
    Narrator: Dann sieht er das Logbuch daneben. Er liest die letzten beiden Zeilen und bewegt dabei die Lippen. # player fe_neutral # corvin fe_reads # FadeToBG moment_stump
    Corvin: „Verkauf, an wen du willst.“ Sie war immer großzügig mit dem Ruin anderer Leute. # fe_angry # player fe_angry
    Narrator: Er blättert die Jahre zurück. Er weiß, wo er suchen muss. Er findet den Stumpf aus Papier und wird weiß. # corvin fe_surprised # player fe_surprised
    Corvin: Wo ist sie? # fe_angry
    Player: Ich dachte, [i]Sie[/i] haben sie. # fe_surprised
    Narrator: Eine Welle lang lügt keiner von euch beiden. # corvin fe_sad # FadeToBG moment_double
- else:
    Narrator: Dann sieht er den Hocker und neben dem Becher das saubere Viereck. # corvin fe_reads # player fe_neutral # FadeToBG moment_square
    Corvin: Hier lag einmal ein Buch. # fe_neutral
    Player: Sie waren also schon mal hier oben. # fe_angry
    Corvin: Sie hätten Anwältin werden sollen. # fe_happy # chuckles
    Player: Sie hätten im Bett bleiben sollen. Da fehlt eine Seite. Waren Sie das? # fe_angry
    Narrator: Und jetzt macht sein Gesicht zum ersten Mal etwas, das er ihm nicht befohlen hat. # corvin fe_sad # FadeToBG moment_double
}
Corvin: Sollten Sie die Seite finden, bringen Sie sie mir. Nennen Sie einen Preis. Verdoppeln Sie ihn, ich nehme es nicht übel. # fe_neutral
Player: Was steht darauf? # fe_neutral
Corvin: Der neunte November. Der gute Name meines Vaters. Und eine Menge Möbel, die anderen Leuten gehören. # fe_reads # player fe_surprised
Player: Das verstehe ich nicht. # fe_angry
Corvin: Nein. Sie sind hier die Einzige, die sich das leisten kann. # fe_sad # denies
Narrator: Er schlägt den Kragen hoch. Am Treppenabsatz dreht er sich noch einmal um. # corvin fe_neutral # with corvin # FadeToBG moment_turns_round
Corvin: Fragen Sie Ihre Freundin Mira, wer ihren Ofen bezahlt hat. # fe_happy # player fe_surprised
Narrator: Diesmal knarrt die sechzig unter ihm. Er zählt nicht mehr mit. # FadeToBG moment_think # player fe_angry
CMD FadeToBG moment_pear
Narrator: Als du herauskommst, sitzt Tilda immer noch auf der Stufe. Sie ist jetzt bei einer Birne. # player fe_angry # FadeToBG moment_pear # tilda fe_reads
Player: Du hast ihn einfach an dir vorbeigelassen! # fe_angry
Tilda: Er hat Guten Abend gesagt. Ich hab Guten Abend gesagt. # fe_neutral # holds pear # shrugs
Tilda: Ich wollte hören, was er dir erzählt. Der Turm ist ein Hörrohr mit hundertzwölf Stufen. # fe_happy # holds pear
Player: Dann hast du’s gehört. Er hat die Seite nicht. # fe_neutral
Tilda: Gut. # fe_happy # player fe_surprised # holds pear # nods
Player: Gut? # fe_angry
Tilda: Hab ich gut gesagt? Es ist spät. # fe_reads # holds pear
Player: Tilda, die Zeile mit der Fähre ist von Oma. Aber Datum und Uhrzeit sind mit einem spitzeren Bleistift geschrieben. # fe_neutral
Narrator: Das Messer bleibt auf halbem Weg um die Birne stehen. # tilda fe_surprised # player fe_neutral # FadeToBG moment_her_eyes
Player: Sie hat das geschrieben, bevor sie starb. Und jemand hat gewartet, bis ich komme, und den Rest eingesetzt. # fe_neutral # tilda fe_reads
Tilda: Du hast ihre Augen. Die war auch so eine Plage. # fe_shy # holds pear # player fe_happy # looks_away
Tilda: Geh ins Bett, Mädchen. # fe_angry # holds pear
-> indoors

=== indoors ===
CMD ForceWearOutfit {outfit == "of1_ferry":{tower_outfit}|{outfit}}
-> morning

=== morning ===
CMD FadeToBG cottage_gifts
CMD PlayMusic harbor_theme
Narrator: Du schläfst vier Stunden, mit dem Schürhaken. Als du die Haustür aufmachst, trittst du beinahe auf einen Kohlkopf.
Narrator: Da liegt noch mehr. Eine Makrele in Zeitungspapier. Ein halbes Pfund Butter. Zwei Eier, in eine Socke gesteckt.
Narrator: Kein Zettel. Du siehst den Berg hinunter. Im ersten Haus fällt eine Gardine zu, dann die daneben. # player fe_shy # aside # FadeToBG moment_curtains
Player: Guten Morgen! Und danke schön! # fe_happy # FadeToBG moment_thanks
Narrator: Niemand antwortet. Irgendwo tut es ein Huhn.
CMD FadeToBG harbor_bench
Narrator: Du gehst in die Stadt hinunter, die Socke in der Hand. Sie ist aus Seide. Die Ferse hat jemand gestopft, dem nie gezeigt wurde, wie das geht. # with player # player fe_reads # FadeToBG moment_darned
Narrator: Auf der Bank am Hafen besprechen zwei alte Männer die Lampe. Als sie dich sehen, hören sie auf und besprechen die Bank. # player fe_neutral # aside # FadeToBG harbor_bench
Narrator: „Hält sich gut“, sagt der eine. „Ist eine gute Bank“, sagt der andere. # aside
Player: Ich hab sie nicht angezündet, falls Sie sich das gerade fragen. # fe_neutral # FadeToBG moment_wondered
Narrator: „Wen?“, sagen beide zugleich. Hinter ihnen steht der Turm, vierzig Meter hoch, mit einem roten Streifen. # player fe_surprised # aside # FadeToBG harbor_both
Narrator: Ein kleines Mädchen mit einem großen Hut ist weniger höflich. Sie läuft eine Weile neben dir her und sieht auf deine Füße. # FadeToBG moment_walks_beside
Narrator: „Du hast einen Schatten“, sagt sie schließlich. Es klingt enttäuscht. # player fe_surprised # FadeToBG moment_shadow
Player: Soll ich keinen haben? # fe_happy
Narrator: „Mein Bruder sagt, du bist Hester Pell und kommst die Leute holen, die gemein waren.“ # player fe_surprised
Player: Waren denn viele gemein? # fe_sad
Narrator: Sie denkt ehrlich darüber nach. „Nein“, sagt sie. „Sie haben bloß nichts gesagt. Willst du eine tote Krabbe sehen?“ # player fe_happy
* [FREE c2_crab Die Krabbe ansehen]
    Narrator: Es ist eine sehr gute Krabbe. Sie hat sie auf einer Schiefertafel aufgebahrt und ihr die Beine sortiert. # player fe_happy # FadeToBG moment_crab
    Player: Für wen ist die? # fe_neutral # FadeToBG moment_shadow
    Narrator: „Für die Frau. Ich leg ihr Sachen auf die Mauer. Und sie legt Sachen zurück.“ Sie zieht eine Schnur aus dem Kragen, an der ein Messingknopf hängt. # player fe_shy
    Narrator: Es ist ein Wärterknopf. Deinen hast du gegen eine Runde auf einem roten Fahrrad getauscht. Dafür gibt sie dir eine Krabbenschere. Es ist lieb gemeint. # player fe_happy # FadeToBG moment_claw
* [FREE c2_later „Nach dem Frühstück.“]
    Player: Nach dem Frühstück. Auf nüchternen Magen bin ich nicht mutig. # fe_happy
    Narrator: „Das hat die Frau auch immer gesagt“, sagt das Mädchen. „Und dann ist sie gekommen. Sie hat durch die Hecke geguckt.“ # player fe_shy
    Narrator: Sie zieht dich am Ärmel zu sich herunter und legt dir etwas in die Hand. Es ist eine Krabbenschere. Es ist lieb gemeint. # player fe_happy # FadeToBG moment_claw
- Player: Tut mir leid, dass ich nicht sie bin. # fe_shy
Narrator: „Macht nichts“, sagt das Mädchen. „Du kannst die Leute ja trotzdem holen.“ # player fe_happy
-> cafe

=== cafe ===
CMD FadeToBG cafe_served
CMD PlayMusic cafe_oven
Narrator: Über der Tür von Miras Café steht kein Name. Da sind zwei lange Striche und ein Punkt, aus Messing. # FadeToBG cafe_over_door # aside
Mira: Du bist nicht ermordet! Setz dich. Iss. Das da geht aufs Haus, das da auch, und das da ist für die Katze. # fe_happy # player fe_happy # FadeToBG moment_jam
Player: Was bedeutet das Schild? # fe_neutral
Mira: Keine Ahnung. Das hat Mama aufgehängt. Den Touristen sag ich, es ist ein Fisch. # fe_happy # shrugs
Jonah: Es ist kein Fisch. # fe_shy # player fe_surprised # mira fe_surprised
Narrator: Hinter einer Zeitung sitzt ein Mann in grüner Strickjacke. Er spricht, als wäre der Raum viel größer. # FadeToBG moment_newspaper
Jonah: Das ist ein Lampensignal. Zwei lang, eins kurz. Guten Morgen. Jonah, Hafenfunk. Ich spreche zu laut. # fe_shy # player fe_happy # mira fe_happy # FadeToBG moment_fish
Mira: Das kommt von den Kopfhörern. Am Funk ist er wunderbar. Er hat mal einem Tanker die Scheidung ausgeredet. # fe_happy # jonah fe_shy
Jonah: Dem Kapitän. Nicht dem Tanker. # fe_neutral # denies
Player: Und was heißt das, zwei lang, eins kurz? # fe_neutral
Jonah: Es steht in keinem Buch. Die Boote hier haben es sich ausgedacht. Es heißt: „Fast zu Hause, setz den Kessel auf.“ # fe_happy # player fe_shy
Narrator: Mira wischt weiter über den Tresen. Er ist seit einer ganzen Weile sauber. # mira fe_reads # FadeToBG moment_jam
Mira: Ach. Das hab ich nicht gewusst. Da beleidige ich die ganze Zeit mein eigenes Schild. # fe_shy
Player: Mira, Corvin war letzte Nacht oben im Turm. # fe_neutral # mira fe_surprised # jonah fe_surprised
Mira: Nachts? In den Schuhen? # fe_angry
Mira: Um sechs ist sie ausgegangen, übrigens. Die Lampe. Ich hab aufgepasst. Mit dem Nudelholz. # fe_neutral # jonah fe_neutral
Player: Er hat gesagt, ich soll fragen, wer deinen Ofen bezahlt hat. # fe_neutral
Narrator: Der Lappen bleibt stehen. # instant_emotion # mira fe_surprised # jonah fe_sad # player fe_surprised # FadeToBG moment_dad
Mira: Was für eine komische Frage. Die Bank. Eine Bank. Möchte jemand Marmelade? # fe_shy # looks_away
* [FREE c2_push „Mira. Wer hat ihn bezahlt?“]
    Player: Mira. Wer hat ihn bezahlt? # fe_neutral # mira fe_reads
    Mira: Mein Papa. # fe_sad
    Mira: Er war auf der Constance. Danach gab es Geld. Mama hat nie darüber geredet, sie hat einfach den größten Ofen gekauft, den es gab. # fe_neutral # player fe_sad
    Mira: Ich dachte früher, er wohnt da drin. Ich war acht. Er war warm, und er hat gesummt. # fe_shy
    Player: Das tut mir leid. # fe_sad
    Mira: Muss es nicht, er macht herrliche Brötchen. Bitte nimm ein Brötchen. # fe_happy # player fe_shy # FadeToBG moment_roll # denies
* [FREE c2_jam „Ja. Marmelade wäre schön.“]
    Player: Ja. Marmelade wäre schön. # fe_happy
    Narrator: Sie bringt dir vier Sorten. Sie stellt sie sehr gerade hin, wie Leute auf einem Foto. # aside # FadeToBG cafe_jams
    Mira: Mein Papa war auf der Constance. Danach gab es Geld. Das ist der Ofen. # fe_sad # player fe_neutral # FadeToBG moment_dad
    Mira: Du hast nicht gebohrt. Deshalb hab ich’s dir gesagt. Johannisbeere? # fe_happy # player fe_shy
- Jonah: Vier Familien haben es bekommen. Jeden Monat, zwanzig Jahre lang. Niemand spricht davon. Ich höre das. Es ist sehr deutlich. # fe_sad # player fe_neutral # FadeToBG moment_always_tape # mira fe_sad
Player: Jonah, schreiben Sie auf, was über Funk kommt? # fe_neutral
Jonah: Das muss ich nicht. Es läuft ein Band mit. Es lief immer ein Band mit. # fe_neutral # player fe_surprised # mira fe_surprised
Jonah: Die Gesellschaft sagt, die alten sollen weg. Ich wollte sie wegwerfen. Ich will es seit zwölf Jahren. # fe_shy # shrugs
Player: Gibt es eins vom neunten November? # fe_neutral
Narrator: Er faltet seine Zeitung, an allen alten Knicken entlang und ohne jede Eile. # jonah fe_reads # FadeToBG moment_creases
Jonah: Schuhkarton einundvierzig. Ich habe es nie abgespielt. So etwas tut man nicht allein. # fe_sad # mira fe_sad # player fe_shy # sighs
Jonah: Ich suche es heute Abend heraus, nach dem Neun-Uhr-Wetter. Das Telefon Ihrer Großmutter geht noch? # fe_neutral # FadeToBG moment_always_tape
Player: Keine Ahnung. # fe_neutral
Jonah: Es geht. Ich rufe dort sonntags an. Es kam mir falsch vor, einfach aufzuhören. # fe_shy # player fe_shy # mira fe_happy # nods
-> radio

=== radio ===
CMD FadeToBG hut_door
CMD PlayMusic harbor_theme
Narrator: Seine Hütte steht am Ende der Mole, auf Beinen. Sie liegt auf deinem Weg, sagt er. Das stimmt nicht, aber du gehst mit. # aside
Jonah: Ich sollte Sie hereinbitten. Aber es gibt nur einen Stuhl, und das ist meiner, und dann müsste ich etwas entscheiden. # fe_shy # player fe_happy # FadeToBG moment_one_chair
Narrator: Durch die Tür siehst du die Schuhkartons. Sie reichen bis zur Decke. Auf jedem stehen eine Nummer und ein Jahr, alles in derselben sauberen Schrift. # aside # FadeToBG hut_door
Player: Sind das alles Stimmen? # fe_surprised # FadeToBG moment_shoebox
Jonah: Meistens Wetter. Die Leute denken, es war nichts los. Dann hören sie es wieder, und da bellt ein Hund, und sie müssen sich setzen. # fe_neutral # player fe_shy
Jonah: Ich habe Ihre Großmutter da. # fe_neutral # player fe_surprised
Narrator: Er sagt es, wie andere sagen, dass sie es passend haben.
Jonah: Sie rief jeden Sonntag an und gab den Wind durch. Ich habe Instrumente für den Wind. Ich habe sie nie erwähnt. # fe_shy # player fe_happy
Jonah: Zwölf Jahre. Kein einziges Wort, das nicht Wetter war. Ich könnte Ihnen eins vorspielen. Es ist nur kurz. # fe_neutral # player fe_sad
* [FREE c2_listen „Ja. Bitte.“]
    ~ heard_gran = 1
    Narrator: Er kommt nicht wieder heraus. Er dreht den Lautsprecher zu dir und dann sich selbst zur Wand. # without jonah # player fe_sad # FadeToBG moment_gran
    Narrator: „Leuchtfeuer Saltmere“, sagt deine Großmutter. „West, vier. Schauer. Gegen Abend klart es auf, wenn man die Geduld hat.“
    Narrator: Jemand holt Luft. Es dauert zu lange. Dahinter hört man eine Uhr und den Kessel. # player fe_shy
    Narrator: „War die Post schon da?“, sagt sie. „Nein. Na ja. West, vier.“ # player fe_sad
    Narrator: Du siehst aufs Meer, bis es wieder nur eins ist. # player looks_away
    Player: Sie hat auf einen Brief gewartet. # fe_sad # FadeToBG moment_shoebox
    Jonah: Ich dachte, auf einen Katalog. # fe_shy
* [FREE c2_notyet „Noch nicht.“]
    Player: Noch nicht. Wenn ich sie jetzt höre, hab ich sie gehört, und dann ist es eins weniger. # fe_sad # denies
    Jonah: Ja. Deshalb habe ich noch fünfzig, die ich nicht gespielt habe. # fe_neutral
    Narrator: Den Karton nimmt er trotzdem herunter und schreibt etwas auf den Deckel. Er zeigt es dir. Da steht: [i]Für {player_name}.[/i] # player fe_reads # jonah fe_reads # FadeToBG moment_her_box
    Jonah: Es hält sich. Ich lagere es trocken. # fe_happy # player fe_shy
- Narrator: Ein Schiff meldet sich. Er setzt die Kopfhörer auf, und sein Gesicht wird ruhig wie bei anderen, wenn sie die Schuhe ausziehen. # FadeToBG moment_headphones
-> old_men

=== old_men ===
Narrator: Auf dem Rückweg sitzen die zwei alten Männer noch immer am Hafen. Als sie dich sehen, rückt der eine nach links und der andere nach rechts. # without jonah # player fe_surprised # FadeToBG harbor_bench # aside
Narrator: Jetzt ist zwischen ihnen eine Lücke, ungefähr so breit wie du. Sie sehen sie an, als wäre sie immer schon da gewesen. # player fe_happy # aside # FadeToBG harbor_gap
* [FREE c2_gap Dich in die Lücke setzen]
    ~ seat = 1
    Narrator: Also seht ihr zu dritt aufs Meer. Das dauert eine Viertelstunde. Es ist das längste Gespräch, das du seit deiner Ankunft geführt hast. # player fe_neutral # FadeToBG moment_three_by_sea
    Narrator: „Hält sich gut“, sagt schließlich der eine. „Ist eine gute Bank“, sagst du. Er nickt. Du hast es verstanden. # player fe_happy # player nods
* [FREE c2_praise „Eine schöne Bank.“]
    ~ seat = 2
    Narrator: Sie sehen einander an. Dann stehen sie beide auf, drehen sie um und zeigen dir die Unterseite. Sie ist voller Namen. # player fe_surprised # FadeToBG bench_names # aside
    Narrator: Es sind alles Leute, die darauf gesessen haben. In der Mitte steht „H. Pell, 9 Jahre“. Den hat niemand weggekratzt. # player fe_shy # FadeToBG bench_names # aside
- -> boathouse

=== boathouse ===
CMD FadeToBG moment_board
CMD PlayMusic boathouse_plane
Narrator: Das Bootshaus riecht nach Zeder und Teer. Elias hobelt ein Brett. Er sieht nicht auf, er sieht daran entlang. # FadeToBG moment_board # elias fe_reads
{ caught_rope:
    Elias: Was machen die Hände? # fe_reads
    Player: Die haben jetzt ein Muster. # fe_happy
- else:
    Elias: Falls du wegen dem Seil kommst, das trocknet noch. # fe_reads
    Player: Ich wollte mich bei ihm entschuldigen. # fe_shy
}
{ told_elias:
    Elias: Schon verkauft, deinen Leuchtturm? # fe_happy
    Player: Einen Käufer hab ich. Er kommt nachts und hat einen eigenen Schlüssel. # fe_happy
- else:
    Elias: Und, wie ist der Urlaub? # fe_happy # player fe_shy
    Player: Na gut. Du hast meinen Koffer gelesen. Ich wollte den Turm verkaufen. # fe_shy
    Elias: Ich weiß. Der Urlaub hat mir gefallen. # fe_shy # nods
}
Narrator: An den Dachbalken hängen Spanten und Riemen, ein Ruderblatt und etwas Kleines, Rotes in einem Segeltuch. # aside # FadeToBG boathouse_rafters
Player: Erzähl mir von der Constance. Nicht, was die Leute sagen. Was du sagst, als Bootsbauer. # fe_neutral # FadeToBG moment_on_its_side
Narrator: Er legt den Hobel auf die Seite, um der Klinge nicht wehzutun. # elias fe_reads
Elias: Sie war vierzig Jahre alt. Man hat sie durchgesägt und länger gemacht, für mehr Fracht. # fe_neutral # FadeToBG moment_sawn
Elias: Das geht. Es ist wie Lügen. Man muss sich merken, wo die Naht ist. # fe_neutral # player fe_surprised
{ saw_ladder == 0:
    Elias: Mein Vater war ihr Steuermann. Das solltest du wissen, bevor du dich auf seinen Hocker setzt. # fe_sad # player fe_surprised
    Player: Das hättest du auf der Fähre sagen können. # fe_angry
    Elias: Da hast du dich gerade an einem Klavier festgehalten. # fe_happy # player fe_shy
}
Player: Es heißt, sie kam im Dunkeln heim und lief auf die Felsen. # fe_neutral # FadeToBG moment_lowest_tide
Elias: Heißt es. Sie liegt noch da draußen. In einer Stunde ist die niedrigste Ebbe des Jahres. # fe_neutral
Elias: In zwanzig Jahren bin ich nie hingefahren. # fe_reads # player fe_sad # denies
* [FREE c2_stay Bleiben und beim Brett helfen]
    -> bench
* [PRICE_TIER 1 ID c2_wreck „Dann fahren wir. Zusammen.“]
    -> wreck

=== bench ===
~ elias += 1
Player: Dann lass es. Zeig mir lieber, wie das geht. # fe_happy
Elias: Mit der Faser. Du drückst nicht. Du hörst nur nicht auf. # fe_neutral # FadeToBG moment_grain
Narrator: Ein Span rollt sich über deine Finger, so dünn, dass du sein Gesicht hindurchsiehst. # player fe_shy
Elias: Beim ersten Gutachter ist sie durchgefallen. Wusstest du das? Beim zweiten kam sie durch. In derselben Woche. # fe_neutral # player fe_surprised
Player: Was war in der Woche denn anders? # fe_neutral
Elias: Der Gutachter. # fe_angry # player fe_surprised
Narrator: Er sieht sich dein Brett an. Er holt einen Bleistift heraus und schreibt deinen Namen auf die Rückseite, ganz klein. # player fe_shy # elias fe_reads # FadeToBG moment_name_inside
Elias: Der ist dann innen im Rumpf. Sieht keiner. Das Boot weiß es. # fe_shy # player fe_happy
-> hill

=== wreck ===
~ saw_wreck = 1
~ elias += 2
Narrator: Er sieht dich so lange an, wie man für ein Brett braucht. Dann holt er seine Stiefel. Und ein zweites Paar.
CMD FadeToBG wreck_low_tide
CMD PlayMusic night_water
Narrator: Das Meer ist zurückgewichen, als hätte es etwas gehört. Wo gestern Wasser war, stehen schwarze Felsen.
Elias: Die Zähne. # fe_neutral # with player
Narrator: Und zwischen ihnen liegt auf der Seite, mit grünem Pelz, ein halbes Schiff. # player fe_surprised # elias fe_sad
Player: Ein halbes? # fe_surprised
Elias: Der Rest liegt da drüben. # fe_neutral # player fe_surprised
Narrator: „Da drüben“ ist weit weg. Es ist nicht einmal in der Nähe der Felsen. # aside
Narrator: Er steigt aus und legt die flache Hand auf ihre Spanten. Er geht langsam an ihr entlang, so wie man liest. # player fe_sad # FadeToBG moment_join # elias fe_reads
Elias: Hier ist die Naht. # fe_reads
Elias: Kiefer. Das müsste Eiche sein. Die Bolzenlöcher haben sie mit Zement vollgeschmiert und überstrichen. # fe_angry # player fe_surprised
Elias: Die ist nirgends aufgelaufen. Die ist gebrochen. Da draußen, im offenen Wasser. Die Felsen haben nur den Rest gekriegt. # fe_surprised # instant_emotion # player fe_surprised
Player: Dann war es egal, ob die Lampe brannte. # fe_sad
Narrator: Er setzt sich auf einen Felsen, in einem Pullover, der nie wieder sauber wird. Du setzt dich dazu. # player fe_sad # elias fe_sad # FadeToBG moment_straight
Elias: Ich hab ihr jeden Freitag die Gangway gehalten. Ich war zehn. Ich hab sie [i]gerade[/i] gehalten. # fe_sad
CMD FadeToBG moment_grasp
Narrator: Du sagst nichts. Du nimmst seine Hand. Sie ist kalt und voller Splitter und sehr vorsichtig.
CMD FadeToBG moment_grasp
Elias: Wenn du jetzt loslässt, fang ich an, über Holz zu reden. # fe_shy # player fe_shy
Player: Ich mag Holz. # fe_shy # nods
Narrator: Es dauert eine Weile, bis einer von euch merkt, dass die Flut kommt und schon an euren Stiefeln ist.
-> hill

=== hill ===
CMD FadeToBG cape_road_dusk
Narrator: Um vier ist es dunkel. Um fünf seid ihr auf der Kapstraße, den Wind im Rücken, und er geht langsamer. # with player elias # elias fe_reads # FadeToBG moment_torchlight
{ saw_ladder:
    Narrator: Am Weg steht ein hoher Stein, den du verpasst hast, als du von unten kamst. Elias stellt sich daneben wie an eine Bushaltestelle. # FadeToBG cape_road_dusk # aside
    Player: Vier Namen. Und Platz für noch einen. # fe_neutral # FadeToBG moment_torchlight
- else:
    Narrator: Es ist der Stein, den du per Leuchtturm gelesen hast. Im Taschenlampenlicht ist er kleiner. An seinem Fuß liegen die Holzrosen. # player fe_reads # FadeToBG cape_road_dusk # aside
    Player: Die hab ich gezählt, in der Nacht. Ich hab mich gefragt, wer so was im Regen liegen lässt. # fe_shy # FadeToBG moment_torchlight
}
Narrator: Er kniet sich hin und rückt eine Rose gerade. Sie ist aus einem einzigen Hobelspan gedreht. So einen hast du auf seinem Boden gesehen. # player fe_reads # FadeToBG moment_petals
CMD ShowItem wooden_rose
Elias: Die erste ist nicht gut. # fe_shy # holds rose # player fe_neutral
Player: Wie alt warst du? # fe_neutral # elias fe_reads
Elias: Elf. Ich hatte gerade die Stechbeitel. Ich wollte ihm ein Boot machen, und das wurde nichts. Da war’s eben eine Blume. # fe_shy # holds rose
{ saw_wreck:
    Narrator: Sein Pullover ist noch grün von ihren Spanten. Er sieht seine Hände an und wischt sie am Gras ab, bevor er die nächste anfasst. # player fe_sad
    Elias: Jedes Jahr hab ich ihn gefragt, warum er nicht draußen geblieben ist, bis es hell wird. Ein Steuermann weiß das. Man wartet auf Licht. # fe_angry # player fe_sad
    Player: Er hat nicht den Weg gesucht. Er hatte nur kein Schiff mehr. # fe_neutral
    Elias: Nein. # fe_sad # denies
    Elias: Zwanzig Jahre lang hab ich mit ihm geschimpft. # fe_shy # player fe_sad # FadeToBG moment_first
- else:
    Elias: Ich bring sie immer am Tag vorher. Morgen sind Leute da, und die würden sagen, wie schön. # fe_neutral # FadeToBG moment_first
    Player: Ist sie nicht schön? # fe_neutral
    Elias: Geht so. Die Maserung stimmt nicht. Er hätte das gesehen. # fe_happy # shrugs
    Narrator: Er wartet, den Kopf ein wenig schief, als wollte er hören, um wie viel. # player fe_shy
}
Player: Wofür ist der Platz da unten? # fe_neutral
Elias: Den hat der Steinmetz gelassen. Hat gesagt, er hat sich vermessen. # fe_neutral
Narrator: Du legst die Hand flach auf die glatte Stelle. Sie ist kalt und genau so lang wie ein Name. # player fe_sad # FadeToBG moment_smooth
Elias: Der hat sich in seinem Leben nicht vermessen. # fe_neutral # denies
-> label

=== label ===
{ sheep:
    Narrator: Am Tor stehen zehn Schafe und eins, das auf dich gewartet hat. Ihm hängt ein Stück Schnur aus dem Maul. # player fe_happy # elias fe_surprised # FadeToBG moment_string
    Player: Guten Abend, {sheep == 1:Montag|Herzogin}. # fe_happy
    Elias: Wie hat die dich gefunden? # fe_surprised
    Player: Sie hat meine Adresse. Gefressen. # fe_neutral # elias fe_happy # shrugs
}
-> evening

=== evening ===
CMD FadeToBG cottage_room
CMD PlayMusic cottage_clock
Narrator: Er trägt dir einen Sack Holzreste den Berg hinauf, für dein Feuer. Du hattest nicht gesagt, dass dir kalt ist. # with player elias # player fe_shy # FadeToBG moment_offcuts
Elias: Die Streichhölzer hatte Hester immer im… # fe_neutral
Narrator: Er hat sie schon in der Hand. Ihr seht beide die Streichhölzer an. # player fe_reads # elias fe_reads # FadeToBG moment_matchbox
Player: Du warst schon mal hier. # fe_happy # elias fe_shy
Elias: Donnerstags. Ich hab die Dachrinnen gemacht. Geredet haben wir nicht. Neun Jahre lang hat sie mich in Dame geschlagen. # fe_shy # player fe_surprised
Narrator: Hinter den Streichhölzern steht eine Blechdose, die noch nicht da war, als du acht warst.
Player: Drei Sachen, und an keiner hängt ein Zettel. Welche zuerst, Oma? # fe_neutral
CMD StartChooseItem Nimm eins heraus
* [FREE c2_photo photograph]
    ~ keepsake = "photograph"
    CMD ShowItem photograph
    Narrator: Oma, laut lachend, Arm in Arm mit einem Mann. Über sein Gesicht ist ein Streifen Papier geklebt. # with player elias # player fe_surprised # FadeToBG moment_photograph
    Player: Wer hat das gemacht? # fe_neutral
    Elias: Er selbst. Das ist mein Vater. Er hat es gehasst, fotografiert zu werden. # fe_sad # player fe_sad
    Narrator: Auf der Rückseite steht in Omas Schrift: [i]„Der letzte Sommer, in dem alle gewinkt haben.“[/i] # player fe_sad # aside # FadeToBG cottage_waved
* [FREE c2_letter old_letter]
    ~ keepsake = "letter"
    CMD ShowItem old_letter
    Narrator: Ein Brief an deine Mutter. Er ist zugeklebt, frankiert und nie abgeschickt worden. # with player elias # player holds letter # player fe_reads # FadeToBG cottage_room
    Narrator: [i]„Ruth. Du hast mich gefragt, ob es stimmt, dass ich geschlafen habe. Ich habe Ja gesagt. Es ist das einzige Mal, dass ich dich belogen habe.“[/i] # player fe_reads
    Player: Damit hat sie Mama gehen lassen. Sie hat uns [i]beide[/i] gehen lassen. # fe_sad # holds letter
    Narrator: Elias steht auf und kümmert sich um das Feuer, dem nichts fehlt. # elias fe_reads
* [FREE c2_lantern ship_lantern]
    ~ keepsake = "lantern"
    CMD ShowItem ship_lantern
    Narrator: Eine Schiffslaterne für die Hand. Jemand hat sie jahrelang poliert. In den Boden sind zwei Buchstaben geritzt: T. A. # aside # FadeToBG cottage_initials
    Elias: Tomas Arden. # fe_surprised # holds lantern # FadeToBG cottage_room # with player # player fe_reads
    Elias: Die war auf dem Schiff. Die war in seiner [i]Hand[/i]. Wie kommt sie an die? # fe_angry # holds lantern # player fe_surprised
    Narrator: Er bewegt die Blende mit dem Daumen. Sie geht noch. Lang, lang, kurz. # elias fe_reads
- Narrator: Und dann klingelt an der Wand das Telefon. Es ist fünf nach neun. # player fe_surprised # elias fe_surprised # player holds nothing # elias holds nothing # FadeToBG moment_rings
CMD AudioCall Bundle jonah_call CharacterName Jonah PriceTier 100
CMD PlayMusic lantern_mystery
Narrator: Es klingelt sofort wieder. „Das war ich, beim Auflegen“, sagt Jonah. „Ich war nervös. Ich halte Sie jetzt ans Gerät. Ist jemand bei Ihnen?“ # fe_neutral # FadeToBG moment_anyone # player holds receiver # elias fe_surprised
Player: Elias. # fe_neutral # holds receiver
Narrator: In der Leitung ist eine Pause, in die ein ganzer Mann passt.
Narrator: „Dann sagen Sie ihm, er soll sich setzen“, sagt er. Jetzt spricht er nicht zu laut. „Sagen Sie ihm, es tut mir leid. Man hört es ganz deutlich, wissen Sie.“ # fe_sad # player fe_sad # elias fe_sad
* [FREE c2_hear Den Hörer so halten, dass ihr beide hört]
    ~ elias += 1
    Narrator: Ihr haltet ihn zwischen euch. Sein Ohr liegt kalt an deiner Hand. # FadeToBG moment_phone
* [FREE c2_give Ihm den Hörer geben]
    Narrator: Du hältst ihn Elias hin. Er schüttelt den Kopf und zieht stattdessen dich am Ärmel näher. # player fe_sad # elias fe_sad # FadeToBG moment_by_sleeve # elias denies
- CMD FadeToBG moment_phone
Narrator: Ein Rauschen wie Regen. Und dann kommt aus dem Regen ein Mann mit sehr guter Laune.
Narrator: [i]„Leuchtfeuer Saltmere, hier Constance. Zehn vor zehn. Ich seh dich klar, Hester. Ich seh dich schön und klar.“[/i]
Narrator: [i]„Sag meinem Jungen, die Stechbeitel sind für Weihnachten. Er soll nicht unter die Koje gucken. Kessel auf!“[/i]
Narrator: Ein Klicken. Wieder der Regen.
CMD FadeToBG moment_phone
Elias: Das ist er. # fe_shy # player fe_sad # nods
Player: „Ich seh dich klar.“ # fe_surprised
Player: Die Lampe hat gebrannt, Elias. Sie hat die ganze Zeit gebrannt. # fe_surprised # elias fe_surprised # FadeToBG moment_christmas
Narrator: Er sagt nichts. Er ist zehn Jahre alt und hat gerade erfahren, was er zu Weihnachten bekommt. # player fe_sad # elias fe_shy
Elias: Es gab Stechbeitel. An dem Weihnachten, auf unserer Schwelle. Ohne Karte. # fe_neutral # player fe_sad
Elias: Mutter dachte, von der Kirche. Und ich… mir war egal, von wem. Ich war zehn, das waren [i]meine[/i]. # fe_angry # player fe_shy
Player: Die unter der Koje sind mit dem Schiff untergegangen. # fe_sad
Elias: Und sie hatte ihn gehört. Sie saß da oben und hat ihn das sagen hören. Und dann ist sie los und hat sie noch mal gekauft. # fe_surprised # player fe_surprised
Narrator: Er dreht sich zur Wand und prüft sie sehr gründlich auf Feuchtigkeit. # elias fe_sad # FadeToBG moment_damp
Player: Warum unterschreibt sie dann, dass sie geschlafen hat? Sie hat sich von einer ganzen Stadt hassen lassen. [b]Wer verlangt denn so was?[/b] # fe_angry # FadeToBG moment_who
Narrator: Es zieht. Die Tür steht schon eine Weile offen. # player fe_surprised # elias fe_surprised # FadeToBG moment_who
Tilda: Ich. # fe_neutral # FadeToBG moment_asked
Tilda: Ich hab’s verlangt. # fe_sad # instant_emotion # nods
-> END

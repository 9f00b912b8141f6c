// Mooring Lights, chapter 10: Paper Three

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR ending = "read"
VAR stays = 0
VAR pedals = 1
VAR heard_gran = 0
VAR continental = 0
VAR mirrors = 0
VAR teeth = 0
VAR sat_with_tilda = 0
VAR first = "elias"
VAR paper = "all"       // what Paper Three says: all, hers or log
VAR piano_up = 0        // the piano went up the tower
VAR chosen = "light"    // with whom the story ends: elias, ansel or light
VAR last_outfit = "of1_ferry"
VAR kissed = 0
VAR sheep = 0
VAR rabbit = 0
VAR hat = 0
VAR soup = 0         // the soup by the stone: 1 she stirred it, 2 she let it stand
VAR seat = 0

-> dressed

=== dressed ===
CMD ForceWearOutfit of2_knit
-> floor

=== floor ===
CMD FadeToBG cafe_floor
CMD PlayMusic cafe_oven
Narrator: Am Freitag frühstückt ganz Saltmere auf dem Fußboden. Der Lehrer sagt, das ist gut für den Rücken. Er kommt nicht wieder hoch.
Mira: Es gibt Brötchen! Die sind links verbrannt, und ich will kein Wort darüber hören! # fe_happy # holds bread # with player # player fe_happy
Narrator: Wo das Fenster war, hängt ein Segel. Jemand hat in großen Buchstaben „KUCHEN“ darauf gemalt. Für „UND SO WEITER“ war kein Platz. # aside
Narrator: Corvin steht in der Küche, bis zu den Ellbogen in heißem Wasser. Es sind vierhundert Tassen. Er ist bei der neunzigsten und hält sie ans Licht. # with corvin_apron # corvin holds cup # mira holds nothing # FadeToBG moment_cups # corvin fe_reads
Corvin_apron: Ich habe die Hafengesellschaft aufgelöst. Es hat zehn Minuten gedauert. Ich war allein auf der Versammlung. # fe_happy # holds cup
Player: Und der Kai? # fe_neutral
Corvin_apron: Den habe ich den Leuten überlassen, die darauf stehen. Das schien mir das Einfachste. Sie haben mich zum Abwasch eingeteilt. # fe_neutral # holds cup # player fe_happy
Mira: Er hat gefragt! Kommt rein und fragt, ob er bleiben darf, bis alles sauber ist. Corvin, hab ich gesagt, das ist eine Bäckerei. Hier wird’s nie sauber. # fe_happy
Corvin_apron: Darauf hatte ich gehofft. # fe_shy # player fe_happy # holds cup
{ mirrors:
    Narrator: Hinter dem Tresen stehen zwölf Spiegel, hoch wie Türen. Auf dem Fußboden sitzen achthundert Leute. Sie reichen einander alle die Butter. # mira fe_happy # corvin fe_happy # player fe_happy # FadeToBG cafe_floor # aside
}
Narrator: Alle sehen auf Elias’ Hand und wollen nicht dabei gesehen werden. Er hat sie gewaschen. In den Linien ist noch etwas Weiß. # without corvin mira # with elias # elias fe_shy # FadeToBG moment_butter # player fe_neutral
Player: Willst du noch mal raus? # fe_neutral # elias fe_reads
{ first == "elias":
    Narrator: Du hältst seinen Ärmel zwischen zwei Fingern. Daran hast du ihn aus dem Hafen gezogen. Du bist noch nicht ganz fertig damit. # player fe_shy
- else:
    Narrator: Ansel hält dir die Butter. Seine Handflächen sind mit einem Geschirrtuch verbunden. Den Knoten hast du gemacht, und er lässt niemanden daran. # player fe_shy # FadeToBG cafe_floor # with player elias ansel # ansel fe_happy
}
Elias: Nein. # fe_neutral # player fe_neutral # FadeToBG moment_butter
Narrator: Du wartest. Inzwischen weißt du, wie lange man bei ihm warten muss. Zwei Brötchen und eine halbe Tasse. # player fe_happy
Elias: Wenn da draußen einer ist, mit Pinsel, dann kann er die Lampe sehen. Dann weiß er, dass wir da sind. # fe_shy # player fe_neutral
Elias: Ich war dort und hab geklopft. Jetzt ist er dran. # fe_happy # player fe_happy
-> emptied

=== emptied ===
CMD FadeToBG cafe_floor_table
-> five

=== five ===
CMD PlayMusic lantern_mystery
Narrator: Als die anderen fort sind, bleibt ihr zu fünft um die Ofentür sitzen. Sie liegt auf zwei Eimern und ist der einzige Tisch der Stadt.
Narrator: Da ist Elias, dessen Vater der Steuermann war. Da ist Mira, deren Vater nicht flüstern konnte. # elias fe_neutral # mira fe_happy # FadeToBG moment_iron_sheet
Narrator: Da ist Corvin, dessen Vater seine Post nicht aufmachte, und Ansel, dessen Vater es eilig hatte. Und du. # alone # corvin fe_shy # ansel fe_reads # player fe_neutral
Ansel: Ich muss einen Bericht schicken. Ich habe ihn neunmal geschrieben. Immer kommt mein Vater darin vor. # fe_neutral # player fe_sad
Narrator: Er legt ein Blatt Papier auf das Eisen. Ihr kennt es alle. [i]„Ich, Hester Pell, Wärterin, bin eingeschlafen.“[/i] # ansel holds page # mira fe_reads # ansel fe_reads # player fe_reads # FadeToBG moment_confession
CMD ShowItem paper_two
Mira: Verbrenn es! Wir haben den Ofen! # fe_angry # ansel fe_surprised # FadeToBG moment_iron_sheet # player fe_neutral
Ansel: Wenn ich es verbrenne, gibt es gar kein Papier. Dann gibt es nur noch, was die Leute sagen. Die Leute sagen, sie hat geschlafen. # fe_neutral # holds page
Elias: Also brauchen wir ein neues. # fe_angry # without mira
Narrator: Es gibt kein Papier. Das ist alles verbrannt. Am Ende dreht Ansel das Blatt um. Die Rückseite ist seit zwanzig Jahren leer. # ansel fe_reads # player fe_reads # FadeToBG moment_blank
Ansel: Papier eins: „Das Schiff war morsch.“ Papier zwei: „Die Wärterin hat geschlafen.“ # fe_neutral # holds page
Player: Papier drei. # fe_angry
Narrator: Er gibt dir den Bleistift. „Nordische Gegenseitige“ steht darauf, in Gold. Er ist nass von seiner Hand. # aside # FadeToBG iron_pencil
Corvin_apron: Bevor Sie anfangen. Der Name meines Vaters kann hinein. Er hatte ein sehr bequemes Leben. # fe_happy # player fe_surprised # ansel fe_surprised # FadeToBG moment_iron_sheet
Ansel: Meiner auch. # fe_neutral # holds page # player fe_shy # corvin fe_neutral
Mira: Aber er hat für uns gespielt! Vierzehn Jahre lang! Das mit den elf Minuten muss doch keiner wissen! # fe_angry # without corvin # ansel fe_reads # player fe_neutral
Ansel: Ich weiß es. # fe_sad # mira fe_sad
Tilda: Schreibt mich rein. „Tilda war’s, die sie gefragt hat.“ Ich hab lange genug gewartet. # fe_angry # alone # FadeToBG moment_radish
Narrator: Sie steht in der Tür, natürlich. Sie isst ein Radieschen. # tilda fe_neutral
Narrator: Du siehst auf die leere Seite. Wenn du einen Namen reinwäschst, liegen drei andere darunter. Sie hatten alle Kinder. Die Kinder sehen dich an. # player fe_reads # FadeToBG moment_blank # ansel fe_neutral
* [FREE c10_all Alles aufschreiben, mit allen Namen]
    ~ paper = "all"
    Narrator: Du schreibst es, wie Jonah es täte, in der Reihenfolge, in der es passiert ist. Die Bolzen. Die Bretter. Das Konzert. Die Lampe, der Kessel. „Flieder um neun“. # FadeToBG moment_iron_sheet
    Narrator: Es braucht beide Ränder. Als du es vorliest, ist niemand darin ein guter Mensch und niemand bloß ein schlechter. Es klingt nach Leuten, die man kennt. # player fe_reads
    Ansel: Du hast hineingeschrieben, dass er außer Atem war. # fe_shy # player fe_neutral
    Player: War er doch. Das hast du mir erzählt. # fe_neutral
* [FREE c10_hers Eine Zeile: Die Lampe hat gebrannt]
    ~ paper = "hers"
    Narrator: Du schreibst: [i]„Am neunten November hat die Lampe gebrannt.“[/i] Dann legst du den Bleistift hin. # player fe_reads # FadeToBG moment_iron_sheet
    Mira: Das ist alles? # fe_surprised # without tilda # ansel fe_surprised
    Player: Das ist das Einzige, was nicht gestimmt hat. Der Rest geht die Gegenseitige nichts an. # fe_angry
    Narrator: Corvin sieht zum Segel hinaus. Ansel liest die Zeile mehrmals. Er scheint seinen Vater darin zu suchen. Er findet die Stelle, wo er nicht ist. # ansel holds page # ansel fe_reads
    Ansel: Danke. Ich werde es wissen. Das sind genug Leute. # fe_shy # holds page # player fe_neutral
* [FREE c10_log Nicht für die. Ins Logbuch damit.]
    ~ paper = "log"
    Player: Die haben nie einen Penny gezahlt. Warum sollen die es kriegen? # fe_angry # FadeToBG moment_iron_sheet
    { ending:
    - "lamp":
        Narrator: Du holst das Logbuch aus dem Turm. Da ist Omas Seite, und rundherum stehen die vierhundert Namen der Stadt.
    - "shared":
        Narrator: Du holst das Logbuch aus dem Turm. Zwischen dem Achten und dem Zehnten ist nur ein Stumpf aus Papier. Die Seite selbst ist in einem Marmeladenglas mit Band. # FadeToBG moment_log
    - else:
        Narrator: Du holst das Logbuch aus dem Turm und Omas Seite aus deinem Stiefel. Sie passt auf ihren Stumpf wie eine Hand in den Handschuh. # FadeToBG moment_log
    }
    Narrator: Papier drei klebst du hinter den Achten, mit Mehl und Wasser. # player fe_shy
    Narrator: Jetzt steht auf der einen Seite die Lüge und auf der anderen, in deiner Schrift, alles. Man kann das eine nicht lesen, ohne es gegen das andere zu halten.
    Tilda: Da gehört’s hin. Wer es wissen will, kann Treppen steigen. # fe_neutral # FadeToBG moment_radish
- Narrator: Dann unterschreibt ihr. Fünf Namen untereinander. Mit Tilda sind es sechs. Ihrer ist der kleinste und geht durchs Papier. # player fe_reads # ansel fe_shy # FadeToBG iron_signed
Narrator: „Ich brauche einen Zeugen“, sagt Ansel. Also holt jemand den Zahlmeister. Er schreibt HESTER PELL quer darüber, so groß, dass es auch auf dem Tisch steht. # without tilda mira # with purser ansel # purser fe_shy # FadeToBG iron_witness # player fe_happy
-> cushion

=== cushion ===
{ sat_with_tilda:
    Narrator: Beim Hinausgehen drückt dir Tilda etwas in die Arme. Es ist ein Kissen. Es ist nicht ganz rund, und man sieht, dass sie bei jedem Stich geflucht hat. # without mira ansel purser # player fe_surprised # FadeToBG cafe_floor_table # with player tilda
    Tilda: Für die Stufe. Du hast da im Regen mit mir gesessen und kein Wort gesagt. Das geht auf die Nieren. # fe_angry # player fe_shy
    Narrator: Sie hat zwei gemacht. # player fe_happy
}
-> stone

=== stone ===
CMD FadeToBG cape_road_mason
CMD PlayMusic harbor_theme
Narrator: Am Samstag ist es hell, mit einer kleinen, kalten Sonne. Am Stein an der Kapstraße kniet ein alter Mann auf einem Kissen. Er hat es selbst mitgebracht.
Narrator: „Ich hatte schon richtig gemessen“, sagt der Steinmetz. „Damals. Vier Namen, hieß es. Ich dachte: Verloren haben wir fünf. Da hab ich ihr Platz gelassen.“ # aside
Player: Zwanzig Jahre lang? Und Sie haben nichts gesagt? # fe_surprised
Narrator: „Ich hab gesagt, ich hab mich vermessen.“ Er pustet den Staub aus dem H. „Das sagt ein Steinmetz nicht gern.“ # aside
{ paper:
- "hers":
    Narrator: Du hattest ihm nur die eine Zeile genannt. Sie passt, auf den Buchstaben genau: DIE LAMPE HAT GEBRANNT. # player fe_shy # aside # FadeToBG cape_road_lamp
- "log":
    Narrator: Es passt, auf den Buchstaben genau. HESTER PELL, WÄRTERIN. Sonst nichts. Wer wissen will, worauf sie gewartet hat, muss fragen. # player fe_shy # aside # FadeToBG cape_road_named
- else:
    Narrator: Es passt, auf den Buchstaben genau: HESTER PELL, WÄRTERIN. Darunter hat er etwas sehr Kleines gemeißelt. Man muss sich bücken. Da steht: „und H. M., Pianist“. # player fe_shy # aside # FadeToBG cape_road_pianist
}
Narrator: Leute kommen die Straße herauf. Heute nimmt keiner das hintere Tor. Alle haben einen Kohlkopf unterm Arm und sehen, dass alle anderen auch einen haben. # aside
Narrator: Es ist ziemlich peinlich. Dann fängt jemand an zu lachen. Mittags gibt es Suppe. # player fe_happy # with player
Narrator: Elias hat eine Rose in der Tasche. Es ist die zweiundzwanzigste. Er sieht auf den Stein und dann auf Ansel, der mit seinem Hut ein Stück abseits steht. # with elias ansel_hat # player fe_neutral # ansel fe_reads
Elias: Wo liegt er? Dein Vater? # fe_neutral # holds rose
Ansel_hat: Hinter dem Gaswerk. Ganz schlicht. Meine Mutter fand, er hätte genug gehabt. # fe_shy # elias fe_reads # player fe_sad
Narrator: Elias gibt ihm die Rose. Er gibt sie ihm, wie man jemandem einen Stechbeitel reicht, mit dem Griff voran. # elias holds nothing # ansel fe_surprised # FadeToBG moment_given # elias fe_reads
CMD ShowItem wooden_rose
Elias: Bei der stimmt die Maserung. # fe_neutral # with player ansel_hat # ansel fe_shy # player fe_happy
Narrator: Ansel nimmt den Hut ab, um sie irgendwo hinzutun. So trägt er sie den ganzen Weg in die Stadt hinunter, in beiden Händen. # ansel fe_reads # FadeToBG moment_in_hat
Jonah: Entschuldigung. Ich habe etwas mitgebracht. Es ist kurz. # fe_shy # without ansel # player fe_surprised # FadeToBG moment_forecast
{ heard_gran:
    Narrator: Es ist das Bandgerät, in einer Schubkarre. Das hier kennst du. „West, vier. Gegen Abend klart es auf, wenn man die Geduld hat.“ # player fe_shy # elias fe_neutral
    Narrator: Aber jetzt hören es vierhundert Leute, mit Kohlköpfen. „War die Post schon da?“, fragt sie.
    Narrator: Der Zahlmeister nimmt die Mütze ab. „Ist unterwegs, Hester“, sagt er. # without elias # with purser # purser fe_sad
- else:
    Narrator: Es ist das Bandgerät, in einer Schubkarre. Er sieht dich an. Auf dem Deckel steht dein Name. „Jetzt“, sagst du. # player fe_neutral
    Narrator: „Leuchtfeuer Saltmere“, sagt deine Oma. „West, vier. Gegen Abend klart es auf, wenn man die Geduld hat.“ Hinter ihr ist ein Kessel. Du kennst ihn. # player fe_shy
}
Narrator: Es klart wirklich auf. Man sieht meilenweit. Da draußen ist niemand. # player fe_sad
-> noon

=== noon ===
CMD FadeToBG {paper == "hers":cape_road_soup_lamp|cape_road_soup}
-> ladle

=== ladle ===
Narrator: Die Suppe steht in einer Waschwanne über dem Feuer vom Steinmetz. Es ist Kohlsuppe.
Narrator: Die alte Mrs Frost gibt dir die Kelle. „Einer muss ja“, sagt sie. „Ich hab in jeder Hand einen Stock.“ # with player frost_scarf # player fe_surprised # player holds spoon
* [FREE c10_stir Umrühren]
    ~ soup = 1
    Narrator: Du rührst und denkst an sehr viele Dinge. Nach einer Weile riecht es. Hinter dir fangen vierhundert Leute an, über das Wetter zu reden. # frost fe_happy # player fe_reads
* [FREE c10_stand Sie in Ruhe lassen]
    ~ soup = 2
    Narrator: Du stehst da, mit einer Kelle, und tust nichts. Es ist schwerer, als man denkt. „Genau so“, sagt Mrs Frost. „Die meisten können das nicht.“ # player fe_shy # frost fe_happy
- -> last_night

=== last_night ===
CMD FadeToBG cottage_floor
CMD PlayMusic cottage_clock
Narrator: Morgen kommt die Fähre. Der Kapitän hat Kohle und Post und etwas Großes an Deck. Als Jonah fragt, was es ist, lacht er nur. # FadeToBG moment_savings # mira fe_happy
Narrator: Der Klavierverleih hat auch geschrieben. Er will sein Klavier zurück oder vierzig Pfund. # player fe_surprised
Ansel: Ich habe es bezahlt. Ich hatte etwas gespart. Es war für eine Schwester. # fe_shy # player fe_sad
Mira: Du hast mir ein [i]Klavier[/i] gekauft? # fe_surprised
Ansel: Du müsstest es mit den anderen dreien teilen. # fe_happy # mira fe_surprised # player fe_happy
Elias: Und wo soll das hin? # fe_neutral # without mira
Narrator: Ihr überlegt alle. Das Bootshaus hat keine Türen, und das Café hat kein Fenster. Bei den Lisles scheint der Mond durchs Dach. # mira fe_reads # ansel fe_reads # elias fe_reads
Narrator: Dann seht ihr, einer nach dem anderen, nach oben. # player fe_surprised # ansel fe_surprised # elias fe_surprised # FadeToBG moment_upward
Elias: Nein. # fe_angry # player fe_happy # ansel fe_happy
Tilda: Hundertzwölf Stufen. # fe_neutral # without ansel # elias fe_angry # FadeToBG moment_savings
Elias: Die ist rund. Das ist eine [i]runde[/i] Treppe. # fe_angry # player fe_happy
Corvin_apron: Soweit ich weiß, gibt es hier einen Herrn, der trägt. # fe_happy # without tilda # elias fe_angry # player fe_happy
* [FREE c10_supper Lieber erst zu Abend essen]
    -> supper
* [PRICE_TIER 3 ID c10_piano „Holt alle her.“]
    ~ piano_up = 1
    ~ elias += 1
    ~ ansel += 1
    -> up

=== supper ===
CMD PlayMusic lilacs_at_nine
Narrator: Also esst ihr zu Abend. Es ist ein letztes Abendmahl mit Suppe, auf einem Fußboden. Jeder hat ein Kissen, und jeder gibt es Tilda. # elias fe_reads
Narrator: Sie sitzt auf sieben Kissen wie eine Prinzessin und ist fuchsteufelswild. # aside # FadeToBG moment_cushions
{ continental == 0:
    Narrator: Ansel summt beim Abwasch. Es ist die langsame Melodie, die sein Vater beim Rasieren gesummt hat. Sie steigt und hört auf. # without tilda # FadeToBG moment_sings # ansel fe_neutral # corvin fe_happy
    Corvin_apron: Sie wissen schon, dass das noch weitergeht? # fe_happy # without elias # ansel fe_surprised # player fe_surprised
    Ansel: Nein. Da war er immer am Kinn. # fe_shy # without elias tilda # corvin fe_surprised
    Corvin_apron: Meine Mutter hat dazu getanzt. Im Continental kam es immer als Letztes. Es heißt, man soll jetzt ins Bett gehen. # fe_shy # ansel fe_surprised # player fe_surprised
    CMD PlayMusic lilacs_answered
    Narrator: Und Corvin singt es, mit einer dünnen, korrekten Stimme, einem Suppenteller vor. Es kommt acht Töne herunter und ist zu Hause. # player fe_shy # corvin fe_neutral # ansel fe_neutral
    Narrator: Ansel lässt den Hahn laufen. Er dreht ihn lange nicht zu. # ansel fe_shy # aside # FadeToBG cottage_tap
    Ansel: Jeden Morgen. Er hat uns gesagt, dass er Feierabend hat. # fe_shy # player fe_sad # FadeToBG moment_sings
- else:
    Narrator: Ansel summt beim Abwasch. Es ist die langsame Melodie. Er summt sie jetzt bis zum Schluss, jedes Mal. Mira macht die zweite Stimme, ein bisschen zu laut. # without tilda elias # ansel fe_happy # mira fe_happy # player fe_happy # with player ansel mira # FadeToBG cottage_floor
}
Narrator: Um zehn vor zehn werdet ihr alle still, ohne dass es einer sagt. Ihr setzt den Kessel auf. Lang, lang, kurz. Da ist es. # without mira corvin # player fe_surprised # ansel fe_surprised # with elias # elias fe_surprised # FadeToBG moment_savings
Elias: Pünktlich. # fe_shy # player fe_happy # ansel fe_neutral
Narrator: Er sagt es zum Fenster, ganz leise. Dann fragt er, ob noch Suppe da ist. # elias fe_shy
-> sunday_best

=== up ===
CMD FadeToBG hill_unlit
Narrator: Sie kommen mit Seilen. Sie kommen mit Planken, mit Butter und mit guten Ratschlägen. Der Zahlmeister hat seinen Sextanten dabei. # with player # player fe_surprised
Narrator: „Das geht nicht rein“, sagt der Metzger. „Rein geht es“, sagt der Lehrer, „aber nie wieder raus.“ Damit ist es entschieden.
Elias: Also. Beine ab. Deckel ab. Ansel, du gehst vor, du zählst. Alle anderen tun, was ich sage, und keiner ist witzig! # fe_angry # player fe_surprised
CMD PlayMusic kettles
Narrator: Du hast ihn noch nie brüllen hören. Er hat eine schöne Stimme dafür. Er muss sie sich aufgespart haben. # player fe_shy
CMD FadeToBG moment_pushed
Narrator: Acht Männer unten, sechs oben und dazwischen ein Klavier, aufrecht, wie jemand, den man nach Hause bringt. Auf jeder Stufe sagt es etwas.
Ansel: Vierzehn! # fe_neutral # with player # player fe_surprised
Narrator: Bei dreißig fällt der Pfarrer hinein. In was, ist nicht klar. Er ruft herauf, sie sollen ohne ihn weitermachen. # player fe_happy
Ansel: Achtundfünfzig! Neunundfünfzig! # fe_surprised
Narrator: Alle bleiben stehen. Neunzehn Leute und ein Klavier hängen in einem Turm und denken an dasselbe. # player fe_surprised # ansel fe_surprised # FadeToBG tower_piano
Elias: Moment. # fe_neutral
Narrator: Er quetscht sich unter der Tastatur vorbei. Er kniet sich hin und zieht einen Hammer aus dem Gürtel und vier Nägel. Peng, peng. Er stellt sich darauf. Er hüpft. # elias fe_reads
Elias: Es waren bloß vier Nägel. Die ganze Zeit. # fe_shy # player fe_happy # ansel fe_happy # FadeToBG tower_stairs # with player ansel
Tilda: Die war seit dem Krieg locker! Ich [i]mochte[/i] sie locker! Woher soll ich jetzt wissen, wer kommt? # fe_angry # without ansel # player fe_surprised # elias fe_surprised
Player: Dann müssen sie eben Hallo sagen. # fe_happy
CMD FadeToBG lantern_piano_dark
CMD PlayMusic lilacs_answered
Narrator: Bei hundertzwölf spürst du deine Arme nicht mehr. Aber es steht neben der Lampe, auf seinem Fuß aus Nussbaum, und eine Bank passt gerade noch hin. # aside
Narrator: Alle sehen Ansel an. Er schüttelt den Kopf. Seine Hände sind noch wund vom Rudern. # ansel fe_shy # with player ansel
Ansel: Mr Arden sollte anfangen. # fe_shy # FadeToBG moment_notes
Elias: Ich spiele nicht. Ich trage. # fe_neutral
Ansel: Es sind nur drei Töne. Ich zeige dir, welche. # fe_happy # player fe_happy # elias fe_surprised
Narrator: Elias wischt sich den Finger an der Hose ab. Er legt ihn auf die Taste wie auf eine Klinge. Lang, spielt er. Lang. # elias fe_reads
Narrator: Du siehst auf die Uhr. Es ist zehn vor zehn. Das hatte niemand geplant. # player fe_surprised
Narrator: Kurz, spielt Elias Arden. Und draußen auf dem schwarzen Wasser, als hätte es nur gewartet, dass man es fragt, antwortet das Licht. # ansel fe_surprised # elias fe_surprised # FadeToBG piano_signal
{ continental:
    Narrator: Dann setzt sich Ansel doch. Er spielt das Langsame, mit zwei Fingern, und es kommt seine acht Töne herunter, und niemand will ins Bett. # ansel fe_happy # player fe_shy # FadeToBG moment_notes # elias fe_happy
- else:
    Narrator: Dann setzt sich Ansel doch und spielt mit zwei Fingern, was sein Vater gesummt hat. Den Schluss kennt er nicht. Aber auf der Treppe summt ihn jemand. # player fe_surprised # ansel fe_surprised # FadeToBG moment_notes
    Narrator: Es ist die alte Mrs Lisle, im Fischkorb heraufgetragen. „Das kam im Continental als Letztes“, sagt sie. „Es heißt: ab ins Bett.“ Niemand geht ins Bett. # elias fe_surprised # ansel fe_shy # player fe_happy
}
-> sunday_best

=== sunday_best ===
CMD FadeToBG cottage_floor_day
CMD PlayMusic cottage_clock
Narrator: Am Sonntag kommt die Sonne in deine Küche und sieht sich an, was du anhast. Noch vor Mittag soll die Fähre da sein. # with player # player fe_reads
CMD OpenCloset memorial of1_ferry last_outfit
-> on_the_way

=== on_the_way ===
{ soup:
    CMD FadeToBG {paper == "hers":cape_road_day_lamp|cape_road_day}
    Narrator: Heute früh gehen alle die Straße hinunter. Manche haben wieder einen Kohlkopf dabei. Für den Fall. # with player # player fe_happy
    { soup == 1:
        Narrator: „Es war eine gute Suppe“, sagt der Metzger im Vorbeigehen. „Und wir reden nicht gern darüber.“ # player fe_surprised
    - else:
        Narrator: Die Frau vom Metzger fragt dich nach dem Rezept. Du sagst, du hast gar nichts gemacht. Sie schreibt es sich auf. # player fe_happy
    }
    { hat == 1:
        Narrator: Das kleine Mädchen trägt Corvins Hut. Er geht ihr bis ans Kinn. „Nur geliehen“, sagt sie von innen. „Bis ich reingewachsen bin.“ # player fe_happy # FadeToBG moment_lent
    }
    { hat == 2:
        Narrator: Der Hut vom kleinen Mädchen liegt auf dem Friedhof, auf den Kohlköpfen. „Die Frau musste immer raus, wenn’s nass war“, sagt sie. „Ist nur geliehen.“ # aside
    }
    { sheep == 1:
        Narrator: Neben dir läuft ein Schaf. Am Montag wolltest du wieder weg sein. Jetzt ist Montag mitgekommen, um das Schiff zu sehen. # player fe_reads
    }
    { sheep == 2:
        Narrator: Allen voran geht ein Schaf, das Kinn erhoben. Die Leute lassen ihm Platz. Einer Herzogin tritt man nicht auf die Füße. # player fe_happy
    }
}
-> plank

=== plank ===
{ seat == 2:
    Narrator: Am Tor sitzen die zwei alten Männer auf einem Brett voller Namen. „Ist ein gutes Brett“, sagt der eine. „War eine gute Bank“, sagt der andere. # aside # FadeToBG quay_waving
}
-> sunday

=== sunday ===
CMD FadeToBG quay_waving
CMD PlayMusic harbor_theme
Narrator: Am Sonntag steht die ganze Stadt am Kai, und diesmal winkt sie.
CMD FadeToBG moment_downhill
{ pedals == 2:
    Narrator: Mira kommt auf einem roten Fahrrad den Berg herunter, die Füße neben beiden Pedalen, und klingelt. Leute springen. Darauf wartet sie, seit sie sieben ist.
- else:
    Narrator: Mira kommt auf einem roten Fahrrad mit einem Pedal den Berg herunter. Es dreht sich halb und ruht sich aus. Man kommt so schön zum Nachdenken, sagt sie.
}
CMD FadeToBG quay_waving
Narrator: Die Fähre hat Kohle. Sie hat Post. Und an Deck, unter einer Plane, hoch bis zur Brücke gestapelt, hat sie etwas mit sehr vielen Beinen. # aside
Ansel: Ich habe telefoniert. Ich hoffe, es stört niemanden. Man wollte sie wegwerfen. # fe_shy # with player # player fe_surprised
CMD FadeToBG quay_plush
Narrator: Die Plane fällt. Es sind Stühle. Vierhundertzwölf Stühle, weiß und golden, mit rotem Plüsch und einem verschnörkelten C auf jeder Lehne. # FadeToBG quay_plush # aside
Mira: Wofür steht das C? # fe_surprised # with player ansel # player fe_surprised # FadeToBG quay_chairs
Ansel: Das Continental macht seinen Ballsaal zu. # fe_neutral
Narrator: Es dauert ein wenig, bis es herum ist. Es geht von Gesicht zu Gesicht, den Kai entlang. Das hat er gesehen, an vier Abenden die Woche. Alle diese Lehnen. # ansel fe_shy # mira fe_surprised # player fe_sad
Narrator: Die alte Mrs Frost setzt sich als Erste. Gleich dort, an der Kante, die Stöcke quer über den Knien, wie eine Königin bei der Regatta. # without mira # with frost # FadeToBG moment_regatta
Frost: Na. Das hätte ihn gefreut, wer da jetzt drinsitzt. # fe_happy # player fe_shy # ansel fe_happy
Narrator: In einer Stunde fährt die Fähre zurück. Der Zahlmeister macht die Runde mit seiner Liste. Vor Ansel bleibt er stehen und räuspert sich. # without frost mira # with purser ansel # purser holds list # ansel fe_neutral # FadeToBG quay_chairs
Purser: Sie haben keine Karte für die Rückfahrt, mein Herr. # fe_neutral # holds list # player fe_sad
Ansel: Nein. Ich habe sie weggeworfen, als ich kam. Ich war seekrank. Ich dachte, die brauche ich nie. # fe_shy
Narrator: Der Zahlmeister blättert in seinen Papieren. Er leckt den Bleistift an. # purser fe_reads
Purser: Ich hätte hier eine, die wurde nicht benutzt. Sie ist auf ein Klavier ausgestellt. # fe_shy # holds ticket # ansel fe_surprised # player fe_happy # FadeToBG moment_ticket
Ansel: Ich muss kündigen. Und dann ist da die Pflanze. Und jemand sollte meiner Mutter sagen, wofür die Hemden waren. # fe_neutral # player fe_sad
Narrator: Es bleibt also eine Stunde. Auf einmal haben alle sehr viel mit Stühlen zu tun, und zwar auf der anderen Seite vom Kai. Sie machen es sehr auffällig. # player fe_shy # FadeToBG quay_chairs # aside
Elias: Ich hab was für dich. Im Bootshaus. Dauert nicht lang. # fe_shy # without purser # player fe_surprised # FadeToBG quay_chairs # with player elias ansel
Ansel: Ich wollte fragen, ob du mich bis zur Gangway begleitest. Es sind vierzig Schritte. # fe_shy # player fe_surprised
Narrator: Und hoch oben auf dem Kap ist eine Lampe, die heute noch niemand abgestaubt hat. # FadeToBG lighthouse_day # aside
* { elias >= 3 } [FREE c10_elias Mit Elias gehen]
    ~ chosen = "elias"
    -> with_elias
* { ansel >= 2 } [FREE c10_ansel Mit Ansel gehen]
    ~ chosen = "ansel"
    -> with_ansel
* [FREE c10_light Zur Lampe hinaufgehen]
    ~ chosen = "light"
    -> with_light

=== with_elias ===
CMD FadeToBG boathouse_covered
CMD PlayMusic boathouse_plane
Narrator: Türen gibt es immer noch keine. Auf der Werkbank steht etwas unter einem Segeltuch. Er stellt sich davor, dann daneben, dann wieder davor. # with player elias # elias fe_shy
Elias: Am Freitag hab ich angefangen. Holz war noch da. Die haben alles verbrannt, aber das hat keiner angerührt. # fe_neutral # player fe_happy
CMD FadeToBG moment_unveiled
Narrator: Er zieht das Tuch herunter.
Narrator: Es ist ein Stuhl. Ganz schlicht, aus Zeder und ein wenig Eiche, und die Lehnen sind so hoch wie deine Arme. Du fragst nicht, wann er die gemessen hat.
CMD FadeToBG moment_cedar
Player: Am Kai stehen vierhundert Stühle. # fe_happy # with elias # elias fe_shy # FadeToBG moment_cedar
Elias: Ich weiß. Ich hatte schon geleimt. # fe_neutral # player fe_surprised
Narrator: Du gehst darum herum. Du fährst mit dem Finger die Fugen entlang. Du suchst die Stelle, wo etwas fehlt. Es fehlt immer etwas. # aside # FadeToBG boathouse_chair
Player: Wo ist das andere Pedal? # fe_happy # FadeToBG moment_cedar # elias fe_neutral
Elias: Gibt keins. # fe_shy # player fe_surprised
Elias: Er ist fertig. # fe_neutral # player fe_surprised
Narrator: Er ist weiß geworden. Du denkst an ein rotes Fahrrad, das zwanzig Jahre an den Dachbalken hing, damit er es niemandem bringen musste. # elias fe_surprised # player fe_shy
Player: Du hast etwas fertig gemacht. # fe_shy
Elias: Hat mir nicht gefallen. Es ist furchtbar. Du streichst das letzte Mal drüber, und dann stehst du da. Und dann musst du hin und es jemandem geben. # fe_angry # player fe_happy
Narrator: Du setzt dich hinein. Er knarrt nicht. Er schaut dorthin, wo die Türen waren, auf den Hafen und das Licht am Kap. # FadeToBG moment_seated
{ teeth == 0:
    Narrator: Du greifst in die Tasche. Du hast ihn noch. Du legst den schwarzen Damestein auf die Armlehne. „Du hast gesagt, du kommst und holst ihn“, sagst du. # FadeToBG moment_kept
    Elias: Da bin ich. # fe_happy # player fe_shy # FadeToBG moment_seated
}
CMD FadeToBG moment_chair
Narrator: Er kniet sich hin, um das linke Hinterbein zu prüfen. Dem linken Hinterbein fehlt nichts. Also nimmst du sein Gesicht in beide Hände. Es ist voller Sägemehl.
Narrator: Es ist ein langer Kuss und ein gründlicher. Irgendwo in der Mitte tutet die Fähre.
CMD FadeToBG moment_cedar
Elias: Ich könnte noch einen machen. Dann wären’s zwei. # fe_happy # player fe_shy
Player: Würdest du den fertig machen? # fe_happy
Elias: Ich würd mir Zeit lassen. # fe_shy
-> one_ear

=== with_ansel ===
CMD PlayMusic warm_evening
Narrator: Es sind vierzig Schritte. Er geht sie langsam. In der einen Hand hat er den Koffer, in der anderen eine Rose aus Holz, und für dich ist nichts frei. # ansel holds rose # ansel fe_shy # FadeToBG quay_chairs # with player ansel # player fe_happy
Narrator: Bei zwanzig bleibt er stehen und stellt den Koffer ab. # FadeToBG moment_forty
Ansel: Ich bin drei Wochen weg. Vielleicht vier. Ich habe eine Liste gemacht, mit dem, was ich gern sagen würde. Sie hat Spalten. # fe_neutral # holds rose # player fe_happy # FadeToBG moment_forty
Player: Gibt es eine für Ohren? # fe_happy # ansel holds rose
Ansel: Es gibt eine für deine. # fe_shy # holds rose # player fe_shy
Narrator: Er sucht die Liste. Er geht alle Taschen durch. Sie steckt im Smoking, und der Smoking hängt am Haken in deiner Küche. # ansel fe_surprised
Player: Du hast die Jacke von deinem Vater vergessen. # fe_surprised
Ansel: Ja. Ich hielt es für sicherer. Wegen einer Jacke muss man wiederkommen. # fe_shy # holds rose # player fe_happy
Narrator: Der Zahlmeister hat angefangen, die Passagiere zu zählen. Es ist einer. Er zählt ihn sehr langsam. # FadeToBG quay_chairs # with purser # purser holds list # purser fe_reads
Player: Sag es ohne Liste. # fe_neutral # without purser # FadeToBG moment_forty
Narrator: Du siehst ihm zu, wie er Angst hat. Er faltet die Hände. Er faltet sie wieder auseinander. In jeder ist eine neue Schwiele, auf die er stolz zu sein scheint. # ansel fe_reads # ansel holds nothing
Ansel: Ich habe auf der Bank immer eine Lücke gelassen. Ich dachte, das ist eine Angewohnheit. Ich hätte gern, dass du darin sitzt. # fe_shy # player fe_shy
CMD FadeToBG moment_gangway
Narrator: Du küsst ihn auf der Gangway. Elias Arden hält sie. Er hält sie sehr gerade und sieht dabei in den Himmel.
CMD FadeToBG moment_forty
Purser: Das Schiff, mein Herr. Man will ja nicht drängen. Da ist nur die Tide. # fe_neutral # holds list # with player ansel # player fe_shy # ansel fe_happy
Ansel: Um zehn vor zehn rufe ich an. Falls dir das nicht zu spät ist. # fe_happy # player fe_shy
Player: Ich bin wach. Ich bin die Wärterin. # fe_happy
Narrator: Er geht an Bord. Er steht am Heck, mit der Rose, und sieht zu dir zurück. Du glaubst nicht, dass er vor dem Festland blinzelt. # FadeToBG quay_chairs # aside
-> one_ear

=== with_light ===
CMD FadeToBG lighthouse_ferry
CMD PlayMusic warm_evening
Player: Ich würde gern. Bei euch beiden. Aber ich muss nach der Lampe sehen. # fe_shy # with elias ansel # elias fe_neutral # ansel fe_shy
Narrator: Sie nicken, alle beide. Das ist eine Antwort, die sie verstehen. Hinter deinem Rücken hörst du Elias fragen, ob er Ansel den Koffer abnehmen soll. # elias fe_happy # ansel fe_neutral
Narrator: Du bist seit zehn Tagen in dieser Stadt. Du hast für sie gelogen und deine Möbel für sie verbrannt. Du hattest keine einzige Stunde für dich. # without elias ansel # player fe_neutral
Narrator: In der Turmstufe sind zwei Mulden. Du setzt dich in deine. # player fe_neutral
Narrator: Von hier aus siehst du die Fähre ablegen. Am Heck steht ein Mann mit etwas Kleinem, Blassem. Ein anderer lässt die Gangway los und hebt die Hand. # aside
Tilda: Du hättest jeden von den beiden haben können. # fe_happy # player fe_surprised # FadeToBG moment_noon
Player: Kann ich immer noch. Die werden ja nicht schlecht. # fe_happy
Narrator: Sie schnaubt. Sie setzt sich neben dich. Sie hat eine Orange. Sie schält sie in einem Stück, wie sie alles macht, und gibt dir die größere Hälfte. # tilda holds orange # tilda fe_reads
Tilda: Die war genauso. Drei Anträge hatte sie. „Komm wieder, wenn’s hell ist“, hat sie gesagt. # fe_neutral # holds orange
Player: Und, sind sie gekommen? # fe_happy
Tilda: Das ist ein Leuchtturm, Mädchen. Hier war’s immer hell. # fe_happy # holds orange # player fe_happy
Narrator: Die Orange ist kalt und sehr süß. Keine von euch redet. Die meisten können das nicht.
-> one_ear

=== one_ear ===
{ rabbit:
    { piano_up:
        CMD FadeToBG lantern_piano_dark
    - else:
        CMD FadeToBG lantern_dark
    }
    Narrator: Bevor es dunkel wird, trägst du jemanden die Treppe hinauf, unter dem Mantel. Er ist grau und hat ein Ohr. Du setzt ihn ans Glas. # with player # player holds rabbit # player fe_reads
    Narrator: Du hast ihn schon einmal herausgeholt, damit er das Licht sieht. Es hat zwanzig Jahre gedauert. Er hat nicht geblinzelt.
    Player: Jetzt guck. # fe_shy # holds rabbit
}
-> night

=== night ===
CMD FadeToBG {piano_up:moment_windows|moment_windows}
CMD PlayMusic lantern_room
Narrator: In der Dämmerung hast du den Schalter umgelegt. Unten wurden die Fenster golden, eins nach dem anderen, und in jedem stand eine Lehne mit verschnörkeltem C. # player fe_happy # aside # FadeToBG moment_windows
Narrator: Das Telefon klingelt. „Hafenfunk“, sagt Jonah. „Sie müssen in die Seekarten. Es ist ein Formular. ‚Leuchtfeuer Saltmere, fest und brennend. Name der Wärterin.‘“ # player holds receiver # player fe_surprised # FadeToBG moment_keeper
Player: Wofür brauchen die denn einen Namen? # fe_neutral # holds receiver
Narrator: „Für den Fall“, sagt Jonah. # player fe_happy
Player: {player_name} Pell. # fe_happy # holds receiver
Narrator: Du hörst den Bleistift. Er schreibt es ziemlich groß.
{ stays:
    { kissed:
        Narrator: Hier oben hast du ihm mal gesagt, es sei ein Nein zur Fähre. Da wusstest du noch nicht, wozu du alles Ja sagen würdest. # player fe_shy
    - else:
        Narrator: Hier oben hast du mal zu jemandem gesagt, dass du lieber das Licht anlässt. Da wusstest du noch nicht, was es wiegt. # player fe_shy # FadeToBG lantern_room_town # aside
    }
- else:
    Narrator: Am Montag wolltest du zurück sein. In deinem Portemonnaie steckt noch ein Zettel, mit Bleistift. „Für die Fähre zurück. Wenn es sein muss.“ # player fe_shy
}
Narrator: Es klingelt wieder. Es ist die Sonntagsstimme, und diesmal ist sogar Sonntag. „Ich ruf nur wegen dem Wetter an“, sagt deine Mutter. # FadeToBG moment_keeper # player fe_happy
Player: Es ist trocken, Mama. Es ist die vierte Sorte. # fe_happy # holds receiver
Narrator: „Ich komme nicht“, sagt deine Mutter. # player fe_sad # player holds receiver
Player: Nein. # fe_neutral # holds receiver
Narrator: „Ich frag nur, was man da anziehen würde.“ # player fe_happy
Narrator: Du sagst es ihr. Du erzählst ihr von Erbsensuppe. Als sie aufgelegt hat, hältst du den Hörer noch eine Weile fest. Da, wo das Ohr war, ist er warm. # player fe_shy
{ chosen:
- "elias":
    Narrator: Jemand kommt die Treppe herauf, mit Suppe, und pfeift irgendwas mit Flieder. Er stellt sich hinter deinen Stuhl. Es ist der einzige in der Stadt ohne C. # elias fe_happy # player fe_shy # player holds nothing # FadeToBG moment_upwards
- "ansel":
    Narrator: Es klingelt ein drittes Mal. Es ist neun Uhr neunundvierzig. „Ich bin zu früh“, sagt eine Stimme. „Ich möchte es mit dir hören.“ Eine Pflanze wird gegossen. # player fe_happy
    Narrator: Elias ist mit der Suppe heraufgekommen. Er sieht dein Gesicht, nimmt vor dem Telefon die Mütze ab und wünscht ihm einen guten Abend. # with elias # elias fe_happy # FadeToBG moment_radio
- else:
    Narrator: Jemand kommt die Treppe herauf. Es ist Elias, mit Suppe, er war gerade in der Nähe. Hinter ihm kommt Tilda, wegen der Suppe. Du rutschst ein Stück. # with elias tilda # elias fe_happy # player fe_happy # player holds nothing # FadeToBG moment_radio
}
Narrator: Elias stellt die Schüsseln auf den Boden, neben die Lampe. Du zählst sie. Es ist eine zu viel. # player holds nothing # player fe_reads # elias fe_sad # FadeToBG moment_third
Narrator: Niemand sagt etwas dazu. # player fe_sad
CMD PanToBG {piano_up:piano_signal|sea_signal}
Narrator: Zehn vor zehn.
Narrator: Lang.
Narrator: Lang.
Narrator: Und dann, nach einem Moment, als hätte er schlucken müssen: kurz.
{ piano_up:
    Narrator: Elias streckt einen Finger aus, ohne hinzusehen, und spielt es zurück. Zwei lang, eins kurz. Das Klavier hat von hier eine sehr schöne Aussicht. # with elias # elias fe_shy
}
Elias: Da ist er. # fe_happy # instant_emotion # player fe_shy
Narrator: Du nimmst das Logbuch auf die Knie. Den Bleistift hast du gespitzt. Eine Wärterin unterschreibt für ihre Nacht, sonst hat es die Nacht nicht gegeben. # alone # FadeToBG moment_bowls
Narrator: [i]„17. November. Lampe in der Dämmerung angezündet. Wind West, vier. Stühle.“[/i]
Narrator: Du überlegst. Der Lichtstrahl dreht sich, über die Dächer, über den Stein, bis dorthin, wo er nicht mehr deiner ist. # player fe_neutral
Narrator: [i]„Alle da, bis auf einen“[/i], schreibst du. [i]„Kessel aufgesetzt.“[/i] # player fe_happy # aside # FadeToBG lantern_entry
-> END

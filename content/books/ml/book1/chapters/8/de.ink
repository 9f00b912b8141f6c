// Mooring Lights, chapter 8: Eleven Minutes

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR saved_coal = 0
VAR saw_wreck = 0
VAR keepsake = "photograph"
VAR teller = "late"     // who told Elias about the survey: you, ansel, or nobody until he read it (late)
VAR teeth = 0           // she rowed out to the Teeth with Elias
VAR sea_outfit = "of5_oilskin"
VAR gift = 0
VAR home = 0         // how she got the cottage ready for the two men: 1 three plates, 2 dry socks

-> dressed

=== dressed ===
CMD ForceWearOutfit of2_knit
-> thursday

=== thursday ===
CMD FadeToBG cottage_eggs
CMD PlayMusic cottage_clock
Narrator: Nichts weckt dich. Das ist es, was dich weckt. Der Wind hat aufgehört. # with player # player fe_surprised
Narrator: In der Küche sitzt Ansel auf der Bank, im Mantel. Der Koffer ist gepackt. Oben liegt der Hut. Vor Sonntag geht keine Fähre. # with ansel # FadeToBG moment_eggs # ansel fe_reads # player fe_neutral
Player: Geschlafen? # fe_sad
Ansel: Ich wollte herausfinden, wie lang elf Minuten sind. Ich habe ein Ei gekocht. Dann habe ich noch eins gekocht. # fe_neutral # player fe_sad
Narrator: Auf dem Tisch liegen drei Eier in einer Reihe. Keins ist angerührt. # ansel fe_reads # player fe_reads
Ansel: In der Zeit könnte man zwei Bretter anheben. Ich habe es gestoppt, hier am Fußboden. Sie sind wieder drin. # fe_reads # player fe_shy
Player: Ansel. Du warst neun. # fe_shy
Ansel: Ich hatte ihn angefleht zu kommen. Ich hatte gesagt, ich spiele nie wieder, wenn er den langsamen Teil verpasst. # fe_sad # player fe_sad
Narrator: Du schenkst ihm Tee ein. Er bedankt sich. Er hält die Tasse noch, als die Kanne längst wieder steht, wie jemand, dem man sagen muss, wozu sie da ist. # ansel holds cup # FadeToBG moment_poured # ansel fe_reads
Narrator: Dann hebt ihr beide den Kopf. Jemand kommt den Weg herauf. Er pfeift, und es ist Flieder darin. # player fe_surprised # ansel fe_surprised
Player: Es ist Donnerstag. Er macht die Dachrinnen. # fe_neutral # ansel fe_surprised
Ansel: Er hat mir die Hand gegeben. Er hat mir einen Fuß gemacht. # fe_shy # holds cup # player fe_neutral
Narrator: Das Tor. Er hebt es immer ein wenig an, damit es nicht schleift.
CMD TimerStart 12 3
Ansel: Er muss es wissen. Nicht wahr? # fe_sad # holds cup # player fe_reads
* [FREE c8_you Hinausgehen und es ihm selbst sagen]
    ~ teller = "you"
    -> path
* [FREE c8_ansel „Ja. Von dir. Ich bleibe dabei.“]
    ~ teller = "ansel"
    -> damper
* [FREE c8_late „Nicht vor dem Frühstück.“]
    ~ teller = "late"
    -> breakfast

=== path ===
CMD FadeToBG lighthouse_day
Narrator: Du machst die Tür hinter dir zu. Es ist so still, dass du die Schafe kauen hörst. # with player # player fe_neutral
Elias: Morgen. Hat er die Klappe gefunden? # fe_happy # player fe_reads
Player: Geh ein Stück mit mir. Nur bis zum Stein. # fe_neutral
Narrator: Er hört auf zu pfeifen. Er stellt die Leiter ab. Er legt sie ins Gras, der Länge nach, damit keiner stolpert. # elias fe_surprised # aside # FadeToBG lighthouse_laid
Narrator: Du sagst es ihm am Stein. Du hattest dir überlegt, wie. Am Ende sagst du es in der Reihenfolge, in der es passiert ist, wie Jonah es tun würde. # FadeToBG cape_road_still # with player elias # player fe_neutral # elias fe_surprised
Elias: Elf. # fe_surprised # player fe_sad
Player: Ja. # fe_sad
Elias: Für so einen Rumpf braucht man einen Tag. Man muss die Bretter hochnehmen. Dann sieht man die Kiefer sofort. Die ist gelb. # fe_angry # player fe_reads
Narrator: Er sieht auf die Rosen. Eine ist umgeweht. Er stellt sie nicht wieder auf. # elias fe_reads # FadeToBG cape_road_blown
Elias: Und dann hat er für uns Klavier gespielt. # fe_angry # player fe_sad # FadeToBG cape_road_still # with player
Player: Vierzehn Jahre lang. # fe_neutral
Elias: Damit war ich fast fertig. Mit dem Dankbarsein. Gestern Nacht hab ich das letzte Stück gemacht. # fe_sad # player fe_shy
Narrator: Dann hebt er die Leiter auf. Er geht in deine Küche, an Ansel vorbei, kniet sich vor den Ofen und zeigt ihm die Klappe. Auf. Zu. Halb. # FadeToBG moment_damper # ansel fe_shy # player fe_neutral
Elias: So. Sonst raucht er. # fe_neutral
Ansel: Danke. # fe_shy
Narrator: Er macht alle Dachrinnen. Er macht sie sehr gut. Dann geht er nach Hause, ohne seine Leiter. # FadeToBG lighthouse_laid # aside
-> plane

=== damper ===
Narrator: Du bleibst. Du stehst mit dem Rücken an der Spüle. Sie ist das Einzige im Raum, was an der Wand festgeschraubt ist. # FadeToBG cottage_eggs # with player ansel
Elias: Du hast die Klappe vergessen. Das riecht man bis zum Tor. Komm her, ich zeig’s dir. # fe_happy # player fe_reads # ansel fe_neutral
Ansel: Mr Arden. Ich muss Ihnen etwas vorlesen. Es sind drei Zeilen. # fe_neutral # holds diary # elias fe_neutral
Narrator: Er liest es im Stehen. Er lässt nichts aus. Er liest auch den Preis für die Überfahrt vor, weil er dasteht. # elias fe_surprised # ansel fe_reads
Narrator: Elias kniet vor dem Ofen, die Hand an der Klappe. Es ist so lange still, dass ein Schaf zur Tür hereinsieht. # FadeToBG moment_damper # elias fe_reads
Elias: War’s ein gutes Konzert? # fe_neutral # ansel fe_surprised
Narrator: So eine Frage hast du noch nie gehört. Ansels Mund bewegt sich. Du siehst ihn nach der kleinsten Antwort suchen, die es gibt. # ansel fe_sad
Ansel: Ja. # fe_shy # holds diary
Elias: Gut. # fe_neutral
Narrator: Er steht auf und klopft sich die Knie ab. Er stellt die Klappe auf halb, wo sie hingehört, und wartet, ob es zieht. # elias fe_reads
Elias: Dann hat wenigstens einer was davon gehabt. # fe_shy # ansel fe_sad
Narrator: Er nimmt seine Mütze und geht. Er hebt das Tor an. Es schleift nicht. # without elias # FadeToBG cottage_eggs # with player ansel
-> plane

=== breakfast ===
Player: Nicht vor dem Frühstück. So was soll niemand vor dem Frühstück hören. # fe_neutral
Narrator: Also gibt es Frühstück. Elias isst beide Eier und dann das dritte. Er zeigt Ansel die Klappe. Er zeichnet ihm ein kleines Bild von der Luft. # elias fe_happy # FadeToBG moment_seal # player fe_shy # ansel fe_reads
Elias: Du hast die Hände dafür. Du grapschst nicht. # fe_happy # ansel fe_shy
Ansel: Danke. # fe_shy
Narrator: Jetzt, denkst du. Da erzählt er von einem Seehund. Eine richtige Geschichte, mit Anfang. Es ist die einzige, die er hat. Da kann man nicht dazwischenreden. # elias fe_happy
Elias: Euer Tisch wackelt. Moment. Da muss bloß ein bisschen… # fe_happy # ansel fe_reads
Narrator: Er greift hinter sich nach etwas Dünnem und schlägt den Deckel zurück, um zu sehen, ob es wichtig ist. Mit Papier ist er vorsichtig. # player fe_surprised # ansel fe_surprised # elias holds diary # FadeToBG moment_three_lines
Narrator: Du siehst ihn lesen. Lang ist es nicht. # elias fe_reads
Elias: Du hast das gewusst, als ich reinkam. # fe_angry # holds diary # player fe_shy # ansel fe_reads
Player: Ja. # fe_neutral
Elias: Ihr beide. Ihr habt mich den Seehund erzählen lassen. # fe_sad # player fe_sad # holds diary
Narrator: Er legt das Notizbuch zurück auf den Tisch. Er rückt es an der Kante gerade. Dann kniet er sich hin und schiebt seine gefaltete Mütze unter das kurze Bein. # FadeToBG cottage_day_tea # with player ansel elias # elias fe_reads
Narrator: Der Tisch steht. Er geht ohne Mütze hinaus. Du hörst das Tor schleifen. # with player ansel # player fe_sad # without elias # ansel fe_reads
-> plane

=== plane ===
CMD FadeToBG boathouse_shavings
CMD PlayMusic boathouse_plane
Narrator: Du gibst ihm eine Stunde. Dann gehst du hinunter. Das Meer liegt da wie ein Blechdeckel. In der ganzen Stadt geht kein Hauch. # with player # player fe_neutral
Narrator: Er hobelt ein Brett. Als er anfing, war es einen Zoll dick. Jetzt kann man hindurchsehen. # elias fe_reads # FadeToBG moment_thin
Player: Elias. # fe_neutral
Elias: Bin gleich fertig. # fe_reads
Narrator: Er baut nichts. Die Späne gehen ihm bis an die Knöchel. Als das Brett weg ist, legt er den Hobel hin. Er legt ihn flach hin, genau auf die Klinge. # FadeToBG moment_planed # elias fe_angry
Narrator: Du drehst ihn für ihn auf die Seite. Er sieht dir dabei zu. # player fe_reads # FadeToBG moment_on_its_side # elias fe_neutral
Elias: Ich will ihn nicht schlagen. Ich hatte gedacht, ich würde wollen. Ich steh hier und wart die ganze Zeit drauf. # fe_neutral # player fe_sad
Elias: Ich denk immer: Ich war zehn und hab die Gangway gehalten, und der Mann ist da runtergekommen. In Eile. Bestimmt hat er Danke gesagt. # fe_sad # player fe_reads
{ teller == "late":
    Player: Ich hätte es dir am Tor sagen müssen. Ich hatte Angst vor deinem Gesicht. # fe_shy
    Elias: Gekriegt hast du’s trotzdem. # fe_neutral
    Elias: War aber gut, der Seehund. Oder? # fe_shy # player fe_happy
    Player: Es war ein sehr guter Seehund. # fe_happy
- else:
    Narrator: Du kannst ihm nichts davon abnehmen. Du holst einen Besen. Nach einer Weile nimmt er den anderen. # player holds broom # FadeToBG boathouse_shavings # with player elias # player fe_reads # elias fe_reads
}
Elias: Kein Wind, keine Welle. Das hält bis Mitternacht. # fe_neutral # player fe_surprised
Narrator: Er sieht dich nicht an. Er sieht durch die Stelle, wo die Türen waren, eine Linie entlang, die du inzwischen kennst. # FadeToBG boathouse_shavings # with elias # elias fe_neutral
-> doors

=== doors ===
CMD FadeToBG moment_told
CMD PlayMusic hush
Narrator: Als du herauskommst, steht Ansel Moon vor der Metzgerei. Er hat den Hut in der Hand. # with player ansel_hat # FadeToBG moment_told # ansel fe_neutral # player fe_neutral
Narrator: „Ich möchte Ihnen etwas über meinen Vater sagen“, hörst du ihn. „Ich finde, Sie sollten es von mir erfahren.“
Narrator: Er erzählt es auf der Schwelle. Das Schiff, die elf Minuten, das Konzert. Er senkt die Stimme nicht. Dann wartet er.
Narrator: Der Metzger sieht ihn an. Er ist ein großer Mann. Er hatte einen Vetter auf dem Schiff. Er wischt sich sehr lange die Hände ab.
Narrator: „Es war eine schlimme Nacht“, sagt der Metzger. „Und wir reden nicht gern darüber.“
Narrator: Er geht hinein. Er kommt wieder heraus und gibt Ansel ein Kotelett, in Papier. # ansel fe_surprised # player fe_shy # FadeToBG moment_doors
Narrator: Er geht zur nächsten Tür. Du gehst ihm nach, mit Abstand. Er macht die ganze Straße. # FadeToBG lane_dry # with player ansel_hat # ansel fe_neutral # player fe_shy
Narrator: „Es war eine schlimme Nacht“, sagt die Mutter vom Metzger, „und wir reden nicht gern darüber.“ Sie bindet ihm den Schal zu. # ansel fe_reads
Narrator: „Es war eine schlimme Nacht“, sagt der Lehrer. Hinter ihm ist die zweite Klasse aufgestanden, ohne dass es ihr jemand gesagt hätte. # ansel fe_surprised
Narrator: Sie hatten den Satz gelernt, um ihn draußen zu halten. Du hattest nicht gemerkt, dass er eine Tür ist. # player fe_surprised
Narrator: Bei den Frosts muss er dreimal anfangen. Von der Anrichte sehen Will und Peter Frost ihn an, in einem gemeinsamen Rahmen. # FadeToBG frost_parlour_dry # with player ansel_hat # ansel fe_reads # player fe_neutral
Frost_scarf: Wer sind Sie? # fe_angry # FadeToBG frost_parlour_dry # alone
Ansel_hat: Ich bin der Sohn von dem Mann, der… # fe_shy
Frost_scarf: Das weiß ich. Ich hab gefragt, wer [i]du[/i] bist. # fe_neutral # ansel fe_surprised # player fe_surprised
Narrator: Er macht den Mund auf. Ihm sind die Antworten ausgegangen. Sie nimmt ihn am Ärmel und führt ihn hinein, und die Tür geht zu. # alone # with player # player fe_shy # FadeToBG lane_dry
Mira: Bei mir war er schon. Als Erstes. Ich hab ihm einen Besen gegeben, und er hat gefegt, und dann haben wir beide im Mehl gesessen. # fe_shy
Mira: Meinem Papa hätte das Konzert gefallen. Er hätte an den falschen Stellen geklatscht. # fe_happy # player fe_shy
-> pencil

=== pencil ===
Narrator: Er braucht bis zwei. Dann sitzt er auf der Hafenmauer, mit Kotelett, Gurkenglas und einem fremden Schal, und es ist keiner mehr übrig, dem er es sagen könnte. # FadeToBG moment_pickles # ansel fe_reads
Narrator: Neben ihm sitzt das kleine Mädchen mit dem großen Hut. Sie drückt ein Schulheft an die Brust.
Narrator: „Ich hab alles aufgeschrieben“, sagt sie. „Mit dem Bleistift. Du hast gesagt, das hilft.“ # ansel fe_surprised
Ansel: Und, hat es? # fe_neutral
Narrator: „Nein. Jetzt weiß ich es, [i]und[/i] ich kann es lesen.“ Sie gibt es ihm. „Du kannst es haben. Ich kann es auswendig.“ # ansel fe_surprised # FadeToBG moment_exercise
Narrator: Er schlägt es auf den Knien auf. Du liest über seine Schulter mit. Es ist eine einzige Seite, und sie hat ein Lineal benutzt. # ansel holds notebook # with player # player fe_surprised # ansel fe_reads
Narrator: [i]„Das Schiff war schlecht. Die Frau war gut. Der Mann hatte es eilig. Dann hat es allen leidgetan, jedem für sich.“[/i] # ansel fe_sad # player fe_shy
Narrator: Er liest es, wie er alles liest, bis zum Schluss und dann die Rückseite. Auf der Rückseite ist eine Krabbe. # ansel fe_reads # player fe_shy # FadeToBG harbor_crab
Ansel: Daran schreibe ich seit sechs Jahren. Ich habe zweihundert Seiten. # fe_shy # holds notebook # FadeToBG moment_exercise
Narrator: „Du kannst bei mir abschreiben“, sagt das Mädchen. # player fe_happy # ansel fe_surprised
-> put_back

=== put_back ===
{ gift:
    Narrator: An der Ecke holt dich das kleine Mädchen ein. Sie hat etwas in der Faust. # player fe_surprised # FadeToBG moment_fist
    { gift == 1:
        Narrator: „Die Frau hat dein Brot gegessen“, sagt sie. „Die Rinde wollte sie nicht.“ # player fe_happy
    - else:
        Narrator: „Die Frau hat deine Schere genommen“, sagt sie. „Die andere hatte sie schon. Jetzt passt es.“ # player fe_happy
    }
    Narrator: Sie macht die Hand auf. Darin liegt eine blaue Murmel. „Die ist für dich. Sie legt immer was dafür hin.“ # player fe_surprised # FadeToBG moment_marble
    Narrator: Die Murmel ist warm. Jemand hat sie lange gehalten. Du sagst Danke, den Berg hinauf, zum Friedhof hin. Das Mädchen nickt. So macht man das. # player fe_shy
}
-> telephone

=== telephone ===
CMD FadeToBG cottage_day
CMD PlayMusic cottage_clock
Narrator: Um drei klingelt das Telefon. „Das Kabel geht wieder“, sagt Jonah. „Ich habe das Festland. Ich könnte Sie mit jemandem verbinden. Wenn es jemanden gäbe.“ # player holds receiver # player fe_surprised # FadeToBG moment_sunday
Narrator: Er macht eine seiner Pausen. An diesem Telefon gehst du seit einer Woche vorbei. # player fe_reads
Narrator: Es klingelt viermal. Dann ist da deine Mutter, mit ihrer Sonntagsstimme, obwohl Donnerstag ist. # player fe_surprised
Player: Mama. Ich bin’s. Ich bin nicht in den Alpen. # fe_shy # holds receiver
Narrator: „Nein“, sagt deine Mutter. „Ich hab im Hotel angerufen. Die waren sehr nett. Sie haben noch nie von dir gehört.“
Narrator: Du hörst, wie sie sich setzt. Du kennst den Stuhl. # player holds receiver # player fe_shy
Narrator: „Du bist dort“, sagt sie. # player fe_sad
* [FREE c8_lit „Die Lampe hat gebrannt, Mama.“]
    Player: Die Lampe hat gebrannt, Mama. In der Nacht. Sie hat die ganze Zeit gebrannt. # fe_neutral # holds receiver
    Narrator: Nichts. Dann ein kleiner, trockener Laut, wie eine Schublade, die geklemmt hat.
    Narrator: „Sie hat gesagt, sie hat geschlafen. Ich hab sie gefragt. Ich stand auf der Fußmatte und hatte deinen Mantel in der Hand.“ # FadeToBG moment_receiver
    Player: Sie musste. Ich erklär dir, warum. Es ist lang. # fe_neutral # holds receiver
* [FREE c8_soup „Was gab es am letzten Abend?“]
    Player: Was hat sie gekocht? Am letzten Abend. Du hast mir nie erzählt, was es gab. # fe_neutral # holds receiver
    Narrator: „Erbsensuppe“, sagt deine Mutter sofort. Jemand hat dir erzählt, dass die Leute sich ans Abendessen erinnern. # player fe_surprised
    Narrator: „Sie hatte für drei gedeckt. Ich hab dich nicht hinsetzen lassen. Ich hab sie gefragt, ob es stimmt, und sie hat Ja gesagt und weitergerührt.“ # player fe_sad # FadeToBG moment_receiver
    Player: Es hat nicht gestimmt, Mama. Die Lampe hat gebrannt. # fe_neutral # holds receiver
    Narrator: „Erbsensuppe rührt sie nie um“, sagt deine Mutter langsam. „Das darf man nicht. Dann wird sie Kleister. Ich hab sie rühren [i]sehen[/i].“ # player fe_surprised
- { keepsake == "letter":
    Narrator: Du holst Omas Brief hinter der Uhr hervor. Eine Marke hat er, nur keine Fähre. Du liest ihn ihr vor. Da, wo es darauf ankommt, ist er nur eine Zeile lang. # FadeToBG cottage_day # with player # player holds letter # player fe_reads
    Narrator: „Lies mir das noch mal vor“, sagt deine Mutter. Du liest es ihr viermal vor.
- else:
    Narrator: Du erzählst es ihr. Es dauert eine halbe Stunde. Sie sagt kein Wort. Ab und zu fragst du, ob sie noch da ist, und sie sagt: „Wo denn sonst?“ # player holds receiver # player fe_neutral
}
Narrator: „Ihre Weihnachtspäckchen hab ich zurückgeschickt“, sagt deine Mutter. „Jedes Jahr. Ich hab durchs Papier gefühlt, was drin ist. Und sie dann zurückgeschickt.“ # FadeToBG cottage_parcel
Narrator: Darauf gibt es nichts zu sagen. Du hältst den Hörer mit beiden Händen. Am anderen Ende der Leitung ist ein Kessel. # FadeToBG moment_receiver
Narrator: „Wer macht ihr die Dachrinnen?“, fragt deine Mutter schließlich. Ihre Stimme ist ganz dünn. # player fe_shy
Player: Elias Arden. Donnerstags. # fe_happy # holds receiver
Narrator: „Der Kleine mit der Gangway“, sagt sie. „Du hast dich auf seine Stiefel übergeben.“ Dann ist sie weg. Sie sagt nie Auf Wiederhören. Das liegt in der Familie. # player fe_happy
-> supper

=== supper ===
CMD FadeToBG lighthouse_ladder
CMD PlayMusic night_water
Narrator: Am Abend gibt es Sterne. Du hattest ganz vergessen, dass es welche gibt. Elias’ Leiter liegt immer noch im Gras. # with player
Narrator: Vom Kap sieht man bis zur Bootsrampe hinunter. Da ist jemand mit einer Laterne. Er stellt ein Wasserfass in ein kleines grünes Boot. # player fe_surprised # FadeToBG lighthouse_slip
CMD OpenCloset gale of5_oilskin sea_outfit
CMD FadeToBG cliff_shining
Narrator: Du bist auf dem Klippenpfad, bevor du die Knöpfe zuhast. Unter dir hat er abgelegt. Er ist allein und rudert dicht unter dem Fels entlang. # with player # player fe_surprised
Player: Elias! # fe_surprised
Narrator: Er zieht die Riemen ein. Da unten wartet er, neben der Eisenleiter. Worauf, hat er nicht gesagt. # player fe_reads
* [FREE c8_call Von den Felsen aus mit ihm reden]
    -> rocks
* [PRICE_TIER 1 ID c8_teeth Die Leiter hinab und einsteigen]
    ~ teeth = 1
    ~ elias += 2
    -> out

=== rocks ===
~ elias += 1
Narrator: Du kletterst hinunter, bis der Tang anfängt. Zwischen euch sind drei Meter schwarzes Wasser, die sich heben und senken wie jemand, der schläft.
Player: Du hast gesagt, du denkst dir was dabei, und dann hörst du auf. # fe_angry
Elias: Ich hab ja aufgehört. Das Licht nicht. # fe_neutral # alone # FadeToBG cliff_boat
Player: Und wenn da keiner ist? # fe_sad # alone # FadeToBG cliff_shining
Elias: Dann war ich da. # fe_angry # player fe_sad # alone # FadeToBG cliff_boat
Narrator: Mit einem Riemen bringt er das Boot heran, bis es fast anstößt. Er streckt die Hand aus. Du denkst, er will dir hineinhelfen, und nimmst sie. # player fe_shy # FadeToBG moment_reaches # elias fe_neutral
CMD FadeToBG moment_reaches
Narrator: Aber er legt dir nur etwas in deine. Es ist ein Hobelspan, oder ein Knopf, oder ein halbes Pfefferminz. Im Dunkeln siehst du es nicht. # player fe_reads
CMD FadeToBG moment_reaches
Elias: Heb das für mich auf. Dann muss ich kommen und es holen. # fe_shy # with player # player fe_surprised
Narrator: Du schließt die Finger darum. Es ist warm. Es ist ein Damestein, ein schwarzer. # player fe_reads # FadeToBG moment_piece
CMD ShowItem draughts_piece
-> third

=== out ===
Narrator: Die Sprossen glänzen. Du kennst sie inzwischen. Unten fasst er dich um die Taille und setzt dich auf die Ruderbank wie etwas, das noch nicht bezahlt ist. # player fe_shy # FadeToBG moment_rowed
Elias: Bis zu den Zähnen. Dann bring ich dich zurück. # fe_neutral
Player: Das sehen wir dann. # fe_happy
Elias: Nein. # fe_shy # player fe_happy
CMD FadeToBG moment_oars
CMD PlayMusic warm_evening
Narrator: Kein Wind, kein Seegang. Immer wenn er die Riemen hebt, laufen grüne Funken daran herunter. Du hältst die Hand hinein, und sie trägt einen Handschuh aus Licht. # with player elias # player fe_surprised # FadeToBG moment_oars
Elias: Das sind bloß Tiere. Ganz kleine. Das machen die, wenn man sie stört. # fe_neutral # player fe_happy
Player: Ich auch. # fe_shy
Narrator: Die Felsen kommen heran und mit ihnen das halbe Schiff. Bei Flut ist wenig übrig. Drei Spanten und ein runder Bug, wie eine Hand, die aus der Decke schaut. # player fe_neutral
{ saw_wreck:
    Narrator: Hier hast du schon am Tag gesessen, mit nassen Stiefeln. Nachts sieht sie heiler aus. Man kann sich den Rest vorstellen.
- else:
    Narrator: So nah hast du sie noch nie gesehen. Sie ist kleiner als das, was man über sie sagt.
}
Narrator: Er legt das grüne Boot längsseits. Er legt die flache Hand auf ihr Holz, unter Wasser, und lässt sie dort. # player fe_sad # FadeToBG moment_timber # elias fe_reads
Elias: Ich wollt’s ihm sagen. Papa. Dass es elf Minuten waren, und wer. Ich dachte, das will er wissen. # fe_sad # player fe_neutral
Player: Und was sagt er? # fe_neutral
Narrator: Er horcht. Er tut es wirklich. Wasser läuft in sie hinein und heraus, und etwas Kleines, Hölzernes klopft.
Elias: Er fragt, ob der Junge gut gespielt hat. # fe_shy # player fe_sad
CMD FadeToBG moment_sparks
Narrator: Und dann erwischt es ihn. Er hat keine Hand dafür frei, er muss das Boot halten. Also hältst du ihn. Die Funken laufen um euch herum, gehen aus, kommen wieder.
Narrator: Wer wen küsst, könntest du nicht sagen. Es ist vor allem Salz. Als du die Augen aufmachst, hat sich das Boot ganz von allein gedreht und zeigt nach Hause.
CMD FadeToBG moment_oars
Elias: Das hat es noch nie gemacht. # fe_surprised # with player # player fe_surprised
Player: Du baust sie eben schlau. # fe_happy
Elias: Ich muss weiter, {player_name}. Sonst guck ich mein Leben lang zu dem Fenster raus. Und du guckst mir dabei zu. # fe_neutral # player fe_sad
Narrator: Er rudert dich zurück zur Leiter. Er beeilt sich nicht. Nach dem letzten Schlag lässt er die Riemen schleifen, und das Licht tropft davon ab.
-> third

=== third ===
CMD FadeToBG moment_oilskins
CMD PlayMusic hush
Narrator: Auf dem Fels neben der Leiter steht jemand. Er trägt Ölzeug, das einem sehr viel dickeren Mann gehört. Den Hut hat er über der Kapuze auf. # with player ansel_oilskin # player fe_surprised # FadeToBG moment_oilskins
Ansel_oilskin: Man sagt mir, da draußen soll man nicht allein sein. Ich habe mehrere Leute gefragt. # fe_shy
Elias: Kannst du rudern? # fe_angry
Ansel_oilskin: Ich habe darüber gelesen. # fe_shy # player fe_happy
Narrator: Das Wasser hebt sich und senkt sich. Du stehst zwischen ihnen, oder vielmehr, du stehst neben einem Felsen, und sie sehen einander an.
Ansel_oilskin: Mein Vater hat die Bretter nicht angehoben. Ich möchte nachgesehen haben. Auch wenn es nur einer von uns ist, und zwanzig Jahre zu spät. # fe_angry # player fe_shy # elias fe_neutral
Narrator: Elias sieht zu den Sternen. Er sieht auf Ansels Schuhe. Es sind Stadtschuhe. Er seufzt wie über Holz, das genau da einen Ast hat, wo er sägen will.
Elias: Du sitzt, wo ich es sage. Du stehst nicht auf. Du entschuldigst dich nicht beim Boot. # fe_angry
Ansel_oilskin: Nein. Verz… Nein. # fe_shy
Player: Wartet! Alle beide! # fe_surprised # ansel fe_surprised # elias fe_surprised # FadeToBG cliff_ladder # with ansel_oilskin elias
Narrator: Im Mantel hast du deine Thermosflasche und zwei Becher. Auf dem einen steht ein A, auf dem anderen ein H. Du drückst sie Ansel in die Arme. Er zählt sie. # ansel holds mug # ansel fe_reads
Player: Die sind nur geliehen. Bis Mitternacht will ich sie wiederhaben. Ich will alles wiederhaben. # fe_angry # ansel fe_shy # elias fe_neutral
Narrator: Keiner von beiden macht einen Witz. Das grüne Boot gleitet davon, zwei Rücken darin. Der eine rudert schon in der Luft. # without ansel elias # player fe_sad # FadeToBG moment_backs
Elias: Jemand muss da sein. # fe_shy # alone
Narrator: Es kommt übers Wasser, ganz leise. Du siehst ihn nicht mehr. Also gehst du hinauf und bist da. # alone # with player # player fe_sad # FadeToBG cliff_ladder
-> being_in

=== being_in ===
CMD FadeToBG cottage_room
Narrator: Auf dem Weg zum Turm gehst du durch die Küche. Wenn schon jemand da sein muss, soll es auch danach aussehen. # with player
* [FREE c8_plates Den Tisch für drei decken]
    ~ home = 1
    Narrator: Drei Teller, drei Löffel. Du legst die Löffel gerade hin. Dann legst du sie ein bisschen schief, damit keiner denkt, du hättest gewartet. # player fe_reads # FadeToBG cottage_plates
* [FREE c8_socks Trockene Socken an den Ofen hängen]
    ~ home = 2
    Narrator: Ansels hängen schon da, der Größe nach. Du hängst ein Paar für Elias daneben. Es verdirbt die ganze Reihe. Jetzt sieht es aus, als würde hier jemand wohnen. # player fe_shy # FadeToBG cottage_socks
- -> ten_to_ten

=== ten_to_ten ===
CMD FadeToBG lantern_room_town
CMD PlayMusic lantern_room
Narrator: Hundertzwölf Stufen. Tilda ist schon oben, die Stiefel am warmen Eisenfuß der Lampe, in der Hand eine Birne, die sie vergessen hat. # with player tilda # tilda holds pear
Narrator: Zehn vor zehn. Lang. Lang. Kurz. Und auf dem schwarzen Wasser, nicht größer als ein Salzkorn, ihre Laterne, die darauf zukriecht. # FadeToBG lantern_room_signal # aside
Tilda: Guck mal hinter dich. # fe_surprised # holds pear # with player
Narrator: So hast du Saltmere noch nie gesehen. Jedes Fenster ist hell. Auf den Fensterbrettern stehen Lampen, alle Läden sind auf. Der ganze Berg leuchtet. # player fe_surprised # FadeToBG moment_hill
Tilda: Das hat ihnen keiner gesagt. Die denken, er sieht sich vielleicht um. # fe_shy # holds pear # player fe_surprised
Narrator: Eine Stunde steht ihr mit dem Rücken zum Meer. Irgendwer bezahlt das immer. Um elf ist das Salzkorn weg. Du reibst die Scheibe. Es ist nicht die Scheibe. # player fe_sad
CMD FadeToBG lantern_room_fog
CMD PlayMusic fog
Tilda: Nebel. # fe_surprised # instant_emotion # with player # player fe_surprised
Narrator: Er kommt vom Meer, ganz niedrig und ohne einen Laut. Er nimmt die Zähne, dann die Mole. Der Lichtstrahl steckt darin wie ein Arm in Milch. # aside # FadeToBG lighthouse_milk
Narrator: Das Wandtelefon klingelt. Es ist Corvin. Er spricht sehr leise, und hinter ihm hörst du die Maschine. Sie klingt, als müsste sie sich räuspern. # player holds receiver # player fe_surprised # FadeToBG moment_coal
Narrator: „Alle hatten Licht an“, sagt er. „Jedes Haus. Ich brachte es nicht übers Herz. Das war die Kohle, Miss Pell.“ # player fe_sad
{ saved_coal:
    Narrator: „Einen Sack habe ich zurückbehalten“, sagt er. „Von den Stunden, die Sie gespart haben. Er reicht für zehn Minuten. Nur zehn. Sie müssen mir sagen, wann.“
- else:
    Narrator: „Ich verheize gerade die Schaufel“, sagt er. Das ist kein Scherz. Man hört es. # FadeToBG engine_shovel
}
Player: Sie sind noch da draußen, Corvin. # fe_sad # holds receiver # tilda fe_surprised # FadeToBG moment_coal
Narrator: „Ich weiß“, sagt er. Und dann: „Es tut mir so leid. Ich kann nicht mehr…“ # player fe_sad # tilda fe_reads
Narrator: Unter dir wird der Berg dunkel. Nicht mit einem Schlag. Es fängt am Kai an und kommt zu dir herauf, Straße für Straße. # FadeToBG lantern_room_fog # aside
Narrator: Der Lichtstrahl kommt vorbei. Er streift den Nebel. Er wird gelb, dann braun wie ein Draht. # aside
Narrator: Er kommt nicht wieder vorbei. # instant_emotion # FadeToBG lantern_dark_fog
CMD FadeToBG lantern_dark_fog
Narrator: Auf dem Hocker liegt das Logbuch. Du hattest es schon geschrieben, in der Dämmerung, wie sie immer. Man kann es gerade noch lesen. # aside # FadeToBG lantern_dark_log
Narrator: [i]„14. November. Lampe angezündet. Sie brennt, während ich schreibe.“[/i]
-> END

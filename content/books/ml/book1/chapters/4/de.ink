// Mooring Lights, chapter 4: Something to Get Up For

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR caught_rope = 0
VAR ending = "read"
VAR kissed = 0
VAR keepsake = "photograph"
VAR ansel = 0           // how warm things are between her and the stranger
VAR danced = "elias"    // with whom she spent the wedding: elias, ansel or frost
VAR wedding_outfit = "of2_knit"
VAR rabbit = 0       // she met the purser by the stone, and got her rabbit back

-> dawn

=== dawn ===
CMD FadeToBG lantern_dawn
CMD PlayMusic lantern_room
Narrator: Bis zum Morgen hast du fünfmal den Kessel aufgesetzt, und niemand ist zum Tee gekommen. # FadeToBG moment_cross # elias fe_neutral
Narrator: Das Licht auf dem Meer hat um zehn aufgehört und ist nicht wiedergekommen. Elias hat sich seitdem nicht hingesetzt.
Narrator: Er hat ein Kreuz auf die Scheibe gemalt, mit Bleistift, genau da, wo es war. # aside # FadeToBG lantern_cross
Player: Was ist da draußen? In der Richtung? # fe_neutral # FadeToBG moment_cross
Elias_coat: Wasser. # fe_neutral
Player: Und hinter dem Wasser? # fe_neutral
Elias_coat: Norrey. Da guck ich mein Leben lang hin. Das sind vierzehn Meilen. So weit trägt keine Handlampe. # fe_angry # player fe_surprised
{ kissed:
    Narrator: Gestern Nacht hast du ihn geküsst, und dann hat das Meer etwas gesagt. Ihr überlegt beide sehr genau, welches von beidem ihr erwähnt. # player fe_shy # elias fe_shy
- else:
    Narrator: Er hat immer noch deinen Schal um. Keiner von euch wird davon anfangen. # player fe_shy # elias fe_shy
}
Player: Es könnte sonst wer sein, Elias. Jemand, der in einem Buch ein altes Signal gefunden hat. # fe_neutral
Elias_coat: Das steht in keinem Buch. # fe_angry # player fe_sad
Narrator: Das weißt du. Du warst dabei, als Jonah es gesagt hat. Du wolltest nur sehen, ob es hilft.
Elias_coat: Sag den anderen nichts. Heute nicht. Heute haben sie eine Hochzeit. # fe_neutral
Player: Und heute Nacht? # fe_neutral
Elias_coat: Heute Nacht zähl ich mit. Wenn’s wieder so ist, denk ich mir was dabei. Vorher denk ich mir gar nichts. # fe_angry # player fe_sad
Tilda_wedding: Ihr habt den Ofen ausgehen lassen. # fe_angry # player fe_surprised # elias fe_surprised # FadeToBG lantern_dawn # with player elias_coat
Narrator: Sie ist die Leiter heraufgekommen, im guten Mantel, mit einer Quitte. Sie sieht euch beide an. Sie sieht die Scheibe an. # player fe_shy # elias fe_shy
Narrator: Dann nimmt sie ein Tuch aus der Tasche und putzt das Glas, das ganze, von links nach rechts. # aside # FadeToBG moment_cleans
Narrator: Als sie fertig ist, liegt das Meer so klar da, dass du die Wellen zählen könntest. Das Kreuz ist noch da. Sie hat drum herum gewischt. # aside # FadeToBG lantern_cross
Tilda_wedding: Da muss ein Klavier bewegt werden. Ich hab gehört, hier gibt’s einen, der trägt. # fe_neutral # player fe_happy # elias fe_neutral # FadeToBG lantern_dawn # with player elias_coat
-> way_down

=== way_down ===
Narrator: Zum Hafen führen zwei Wege. Tilda und Elias nehmen die Treppe. Sie ist kürzer, und man kann auf ihr nicht reden. Die Straße geht am Stein vorbei.
* [FREE c4_steps Mit ihnen gehen]
    Narrator: Auf halber Strecke schneidet Tilda die Quitte auf. Jeder bekommt ein Drittel. # FadeToBG moment_quince # with player elias_coat tilda_wedding # tilda fe_reads
    Narrator: Es ist, als würde man in einen Torpfosten beißen. Zehn Minuten lang muss keiner etwas sagen. # player fe_surprised # FadeToBG lighthouse_day # with player elias_coat tilda_wedding # elias fe_angry
    Tilda_wedding: Dafür ist die da. # fe_happy
* [FREE c4_road Allein die Straße nehmen]
    -> at_the_stone
- -> boathouse

=== at_the_stone ===
CMD PlayMusic hush
-> groom

=== groom ===
CMD FadeToBG cape_road_dusk
~ rabbit = 1
Narrator: Jemand ist schon vor dir da. Am Stein steht ein Mann in Uniform, neben sich einen Seesack. # with player purser # purser holds list # player fe_surprised # purser fe_neutral
Narrator: Es ist noch nicht ganz hell. Er liest laut vor, aus einer Liste. # purser fe_reads
Purser: Frost, William, einmal einfach. Frost, Peter, einmal einfach. Für den Samstag. # fe_sad # holds list
Narrator: Es ist der Zahlmeister. In ein paar Stunden heiratet er. Er legt den Finger unter die Zeile, bevor er sich umdreht. # purser fe_reads
Purser: Ich halte um die Hand ihrer Mutter an. Man fragt doch die Familie. Mehr Familie ist nicht. # fe_shy # player fe_shy # FadeToBG moment_asks
Player: Und was sagen sie? # fe_neutral
Purser: Sie überlegen noch. Morgens waren sie nie die Schnellsten. # fe_neutral
Narrator: Also wartest du mit ihm. Unten am Hafen lässt jemand ein Tablett fallen, und Miras Stimme kommt hinterher den Berg herauf.
Narrator: Eine der Holzrosen hat sich gelöst. Der Wind rollt sie durchs Gras. An seiner Schuhspitze bleibt sie liegen. # player fe_surprised # purser fe_surprised # aside # FadeToBG cape_road_toe
Purser: Das nehm ich als Ja. # fe_happy # player fe_happy # FadeToBG moment_asks
Player: Nehmen Sie’s, bevor sie sich’s anders überlegen. # fe_happy
Narrator: Er legt die Rose zu den anderen zurück. Dann bleibt er unten, auf einem Knie, und schnürt seinen Seesack auf. # FadeToBG cape_road_dusk # purser fe_reads
Purser: Ich zieh heute bei ihr ein. Ich hab meine Kabine ausgeräumt. Da war was dabei, das gehört mir nicht. # fe_neutral # with player
Narrator: Zwischen einer Hängematte und einem Sextanten schaut jemand heraus. Er ist grau und hat ein Ohr. # player fe_surprised # FadeToBG moment_called_for
Narrator: Um den Hals trägt er einen Kofferanhänger: [i]„Hase. Wird abgeholt.“[/i] # purser holds rabbit # player fe_neutral
Player: Aber der war doch im Koffer. Ich hab ihn eingepackt. # fe_surprised
Purser: Sie hatten ihn rausgeholt, damit er das Licht sieht. Als wir festgemacht hatten, saß er immer noch am Heck. # fe_shy # holds rabbit # player fe_sad
Purser: Ich hab Ihrer Mutter geschrieben. Der Brief kam ungeöffnet zurück. Da hab ich ihn eben freitags abgestaubt. # fe_neutral # holds rabbit
Player: Zwanzig Jahre lang? # fe_shy
Purser: Für den Fall. # fe_neutral # holds rabbit # player fe_shy
Narrator: Du drückst ihn ans Gesicht. Er riecht nach Maschinenöl und Suppe. Er war früher viel größer. # player holds rabbit # purser holds nothing # player fe_shy # FadeToBG moment_rabbit
Narrator: Als du wieder etwas siehst, hält dir der Zahlmeister seine Liste hin, und den nassen Bleistift. Er sieht an dir vorbei aufs Meer. # purser holds list # FadeToBG cape_road_dusk # with player purser
Purser: Sie müssten mir den Empfang bestätigen. # fe_neutral # holds list
Narrator: Also unterschreibst du für einen Hasen. Dann rückst du dem Zahlmeister die Krawatte gerade, und er hält ganz still, wie ein Mann, der gewogen wird. # player fe_happy # purser fe_shy
-> boathouse

=== boathouse ===
CMD FadeToBG boathouse_laid
CMD PlayMusic harbor_theme
Narrator: Um zehn hat das Bootshaus Papierlaternen, sechzig Stühle und einen Geruch nach Zwiebeln. Das halb fertige Boot hat eine Tischdecke an. # aside # FadeToBG boathouse_cloth
Mira: Links! Links! Das ist die Torte! Das [i]andere[/i] Links! # fe_angry # with player # player fe_surprised # FadeToBG boathouse_laid
Narrator: Elias und drei Haddad-Vettern tragen das Klavier herein. Es zieht auf Kinnhöhe an dir vorbei und summt. # aside # FadeToBG moment_humming
{ ending:
- "lamp":
    Narrator: Leute, die du nie gesehen hast, nicken dir über einen Arm voll Stühle zu. „Vorsicht, die sechzigste“, sagen sie. Es ist eine Art Guten Morgen geworden. # player fe_happy # FadeToBG boathouse_laid
- "shared":
    Narrator: Leute, die du nie gesehen hast, nicken dir über einen Arm voll Stühle zu. Irgendeine Tante rückt dir den Kragen gerade und wartet keinen Dank ab. # player fe_happy # FadeToBG boathouse_laid
- else:
    Narrator: „Schöner Abend, gestern“, sagen die Leute über einen Arm voll Stühle hinweg. „Bisschen windig.“ Sie zwinkern so fest, dass es wehtun muss. # player fe_happy # FadeToBG boathouse_laid
}
Player: Was kann ich tun? # fe_happy # FadeToBG moment_busy
Mira: Das da nicht anziehen. # fe_happy
Player: Ich besitze drei Sachen, Mira. Zwei davon gehören Oma. # fe_shy
Mira: Ich hab die Truhe von deiner Oma runterholen lassen und ein paar Sachen reingetan, die nicht von ihr sind. Hinterm Segel. Los! # fe_happy # player fe_happy
CMD OpenCloset wedding of2_knit wedding_outfit
{ wedding_outfit == "of5_oilskin":
    Mira: Das ist Ölzeug. # fe_surprised # player fe_shy
    Player: Das ist eine Hochzeit mit einem Pfarrer, der in Sachen reinfällt. # fe_happy
    Mira: … Halt mir den Platz hinter dir frei. # fe_happy
- else:
    Mira: Dreh dich um. So bleibst du jetzt, und iss nichts, wo Rote Bete drin ist. # fe_happy # player fe_happy
}
CMD OpenHairCloset wedding {haircut}
Corvin_wedding: Miss Pell. Sie sitzen am zweiten Tisch, zwischen einem Luftzug und der Schwester des Zahlmeisters. Ich habe versucht, zu allen gerecht zu sein. # fe_neutral # holds list # player fe_surprised # FadeToBG moment_seats
Narrator: Corvin Lisle hat eine Liste. Er hat sie selbst gemacht, mit dem Lineal, und er genießt es mehr, als irgendwer merken soll. # player fe_happy # corvin fe_happy
Player: Man lässt Sie die Sitzordnung machen? # fe_happy
Corvin_wedding: Mrs Frost hat mich gebeten. Ich gab zu bedenken, dass die Leute sich von mir vielleicht nicht gern sagen lassen, wo sie sitzen. # fe_neutral # holds list
Corvin_wedding: Sie meinte, das sagt ihnen seit achtzig Jahren ein Lisle, und diesmal gibt es wenigstens Suppe. # fe_shy # holds list # player fe_happy
Player: Und wo sitzen Sie? # fe_happy
Narrator: Er geht seine Liste durch, vorn und hinten. Sich selbst hat er vergessen. # corvin fe_reads # player fe_surprised
Mira: Der sitzt bei mir. Er kann die Soße halten. # fe_neutral # corvin fe_shy # player fe_happy # FadeToBG boathouse_laid # with player corvin_wedding
Jonah_wedding: Das Mittagsschiff ist an der Tonne vorbei! An Bord der Kapitän, vier Kisten Zwiebeln und ein Passagier, männlich! # fe_happy # FadeToBG boathouse_laid # with player mira
Mira: Das ist mein Pianist. Komm, bevor er das Wetter sieht und umkehrt. # fe_happy # player fe_happy
-> passenger

=== passenger ===
CMD FadeToBG harbor_arrival
CMD PlayMusic harbor_rain
Narrator: Das Meer ist schiefergrau, und es hat eine Dünung, die gestern noch nicht da war. Die Fähre legt seitlich an, und es ist ihr peinlich.
Narrator: Ein einziger Mann steigt aus. Er hat einen grauen Mantel, einen Koffer und ein Gesicht, das die Überfahrt ausgewaschen hat wie ein Hemd. # with ansel # ansel fe_sad
Narrator: Er stellt den Koffer ab, faltet seine Fahrkarte einmal, faltet sie noch einmal und sieht sich nach einem Papierkorb um. # ansel holds ticket
Mira: Du kommst zu spät! # fe_angry # player fe_happy # ansel fe_surprised # FadeToBG moment_by_the_sleeve
Ansel: Ja. Das glaube ich auch. Es tut mir sehr leid. # fe_shy
Mira: Hast du deine Noten dabei? # fe_neutral
Ansel: Meine Noten… Nein. Ich suche das… # fe_neutral
Mira: Das steht im Bootshaus. Du hast zehn Minuten. Willst du das da anlassen? # fe_angry # ansel fe_surprised # player fe_surprised
Narrator: Er sieht an sich hinunter, um festzustellen, was er anhat. # ansel fe_reads
Ansel: Ja. # fe_shy
Player: Er ist ganz grün, Mira. Lass ihn atmen. # fe_happy
Mira: Atmen kann er im Viervierteltakt. Kannst du „Seemanns Abschied“? # fe_neutral
Ansel: Ich habe seit neunzehn Jahren nicht gespielt. # fe_reads # player fe_neutral
Mira: Bescheiden! Den mag ich. # fe_happy # ansel fe_surprised
Narrator: Sie hat ihn am Ärmel. Über die Schulter schickt er dir einen Blick. So sehen Leute aus dem Fenster eines Zuges, der zu früh abgefahren ist. # player fe_shy # ansel fe_surprised
Narrator: Er könnte sagen, dass es ein Irrtum ist. Du siehst, wie er es versucht. Aber da steht ein ganzer Kai voll Leute mit ihren besten Hüten und lächelt ihn an. # aside # FadeToBG harbor_arrival
Ansel: In welcher Tonart? # fe_shy # FadeToBG moment_by_the_sleeve
-> wedding

=== wedding ===
CMD FadeToBG boathouse_wedding
Narrator: Er setzt sich ans Klavier wie an einen Tisch, an dem es Streit gegeben hat. # with ansel_piano # ansel fe_reads
Narrator: Er zieht die Handschuhe aus. Er faltet sie. Er legt einen Finger auf eine Taste, nicht fest genug, dass sie klingt. # aside # FadeToBG boathouse_gloves
Narrator: Der erste Akkord ist falsch. „Ich bitte um Verzeihung“, sagt er zum Klavier. # FadeToBG boathouse_wedding # with ansel_piano # ansel fe_reads
CMD PlayMusic warm_evening
Narrator: Und dann ist er nicht mehr falsch. Hinter dir stellt jemand ein Tablett ab. # ansel fe_happy
Elias_wedding: Das ist nicht das Klavier, das ich getragen hab. # fe_surprised # with player # player fe_surprised # alone
Narrator: Doch, das ist es. Es hat zwei tote Tasten und einen Fuß aus Treibholz. Die Tasten hat er schon gefunden. Er spielt um sie herum. # alone # with ansel_piano # ansel fe_happy
Narrator: Die alte Mrs Frost kommt herein, an beiden Stöcken. Der Zahlmeister wartet unter einer Girlande aus Signalflaggen. Sie bedeuten: „Benötige Schlepper“. # alone # with purser frost # purser fe_shy # frost fe_happy
Narrator: „In guten wie in schlechten Tagen“, sagt der Pfarrer. Er steht auf einer trockenen Planke, mit etwas Abstand zu allem. # FadeToBG moment_in_case
Purser: Für den Fall. # fe_neutral
Frost: Für welchen Fall? # fe_happy
Purser: Für jeden Fall. # fe_shy # frost fe_happy
Narrator: Er holt den Bleistift heraus, leckt ihn an und schreibt ihren Namen auf seine Liste. Er schreibt ihn quer über die ganze Seite. # aside # FadeToBG wedding_list
Narrator: Du suchst ein Taschentuch. Corvin hält dir seins hin, ohne den Kopf zu drehen. Auch das ist gestopft. # player fe_sad # corvin fe_sad # FadeToBG moment_hanky
Mira_wedding: Wenn sie heulen würde, könnte ich auch heulen! Warum heult sie denn nicht? # fe_angry # player fe_shy # FadeToBG boathouse_wedding # with player tilda_wedding
Tilda_wedding: Die hat ihrs hinter sich. # fe_neutral # player fe_sad
Narrator: Dann werden die Tische weggeschoben. Der Mann am Klavier sieht sich um, ob vielleicht ein anderer aufhört. Niemand hört auf. # player fe_happy # mira fe_surprised # FadeToBG boathouse_wedding # with player mira_wedding
Mira_wedding: Steh da nicht rum! Irgendwer muss als Erstes tanzen, und ich hab Soße auf den Schuhen! # fe_happy # player fe_surprised
* [FREE c4_elias Elias auffordern]
    ~ danced = "elias"
    ~ elias += 1
    -> with_elias
* [FREE c4_pages Dich neben den Pianisten setzen]
    ~ danced = "ansel"
    ~ ansel += 1
    -> with_ansel
* [FREE c4_bride Die Braut auffordern]
    ~ danced = "frost"
    -> with_frost

=== with_elias ===
Player: Tanz mit mir. # fe_shy # alone # with elias_wedding # elias fe_surprised
Elias_wedding: Ich tanze nicht. # fe_neutral
Player: Was machst du dann auf Hochzeiten? # fe_happy
Elias_wedding: Ich trage. # fe_neutral # player fe_happy
Narrator: Er überlegt. Du siehst den Einfall kommen, und wie er ihn von unten ansieht, ob er morsch ist. # elias fe_surprised
CMD FadeToBG moment_carry
Narrator: Dann hebt er dich hoch, ganz einfach, einen Arm unter deinen Knien. Er geht mit dir im Takt durchs Bootshaus und sieht dabei geradeaus.
CMD FadeToBG moment_carry
Player: Elias. Alle gucken. # fe_shy
Elias_wedding: Die gucken zum Klavier. # fe_neutral
Narrator: Tun sie nicht. Die Haddad-Vettern fangen an zu klatschen. # player fe_happy # elias fe_shy
Player: Ich könnte laufen. # fe_happy
Elias_wedding: Ich weiß. # fe_happy
Narrator: Er dreht zwei Runden und eine langsame. Er stellt dich ab wie Glas und hält dich am Ellbogen, bis er sicher ist, dass du stehst. # player fe_shy # elias fe_shy
-> cake

=== with_ansel ===
Narrator: Du setzt dich ans Ende der Bank. Er rutscht, um dir mehr Platz zu machen, als da ist. # alone # with player ansel_piano
Ansel_piano: Wollen Sie umblättern? # fe_shy # player fe_happy
Player: Es gibt doch gar keine Noten. # fe_neutral
Ansel_piano: Nein. Aber ich hatte immer jemanden, der umblättert. Ich merke, dass ich eine Lücke dafür lasse. # fe_shy # player fe_shy
CMD FadeToBG moment_pages
Narrator: Also siehst du auf seine Hände, und als er nickt, beugst du dich hinüber und blätterst eine Seite Nichts um. Er atmet aus. Die Melodie geht weiter.
CMD FadeToBG moment_pages
Player: Neunzehn Jahre, haben Sie gesagt. # fe_neutral
Ansel_piano: Ich war zehn. Unser Klavier wurde verkauft. Danach habe ich behauptet, ich hätte es nie gemocht. # fe_shy
Ansel_piano: So etwas sagt man, um jemanden zu bestrafen. Und dann hat man es gesagt. # fe_sad # player fe_shy
Narrator: Er nickt. Du blätterst um. Dein Ärmel fährt ihm durchs Bild, und er spielt die nächsten vier Takte mit geschlossenen Augen.
Ansel_piano: Sie sind zu früh. # fe_happy # player fe_happy
Player: Es ist ein schweres Stück. # fe_happy
-> cake

=== with_frost ===
Player: Mrs Frost. Darf ich bitten? # fe_shy # alone # with frost # frost fe_surprised
Frost: Na endlich. Die sind alle so vorsichtig mit mir, dass ich schreien könnte. # fe_happy
Narrator: Sie drückt dem Pfarrer ihre Stöcke in die Hand, und er fällt beinahe darüber. # player fe_happy
Narrator: Sie wiegt nichts. Sie riecht nach Kampfer und Gin. Sie stellt dir beide Füße auf die Schuhe, wie Kinder es tun, und sagt: „Los.“ # FadeToBG moment_waltz
CMD FadeToBG moment_waltz
Narrator: Also los. Du drehst dich, bis die Laternen eine einzige lange Linie sind. Sie lacht, ohne einen Ton, mit weit offenem Mund.
Narrator: „Hier hab ich mit meinem Will getanzt“, sagt sie dir ins Ohr. „Er war fünf. Er stand auf meinen Füßen. Ich wollte wissen, wie das ist.“
CMD FadeToBG moment_waltz
Player: Und wie ist es? # fe_shy # frost fe_happy
Narrator: „Hoch oben“, sagt die alte Mrs Frost. Am Rand der Tanzfläche wartet der Zahlmeister auf sie, mit den Stöcken und einem Glas Wasser. # player fe_happy
Narrator: „Wenn du mal was brauchst, Mädchen“, sagt sie. „Einen Stuhl oder so. Irgendwas.“ # player fe_shy
-> cake

=== cake ===
CMD PlayMusic harbor_theme
Narrator: Der Zahlmeister muss eine Rede halten. Davor graut ihm seit August. Er steht auf, faltet seine Liste auseinander und liest das Datum vor. # alone # with player purser # purser holds list # FadeToBG boathouse_wedding # purser fe_reads
Purser: In vierzig Jahren hab ich neuntausend und ein paar aufgeschrieben, die weggefahren sind. Man schreibt sie an der Gangway auf. Man sagt: Vorsicht, Stufe. # fe_neutral # holds list # frost fe_happy # with frost
Purser: Eine Spalte fürs Wiederkommen hatte ich nie. Es wollte ja keiner eine. # fe_sad # holds list # player fe_neutral
Narrator: Er sucht mit dem Finger die Stelle.
Purser: Am Donnerstag hab ich eine gezogen. # fe_shy # holds list # player fe_shy
Narrator: Dann setzt er sich. Es dauert eine Weile, bis die Leute verstehen, dass das alles war. Unter dem Tisch hat Mrs Frost ihn am Ärmel gefasst. # frost fe_shy # FadeToBG moment_tablecloth
Narrator: Du studierst die Tischdecke. Sie gehört einem Boot und ist sehr sauber. Alle sind so freundlich und sehen den Kuchen an. # aside # FadeToBG moment_wedding_cake
Mira_wedding: Kuchen! Es ist was drin, also beißt wie feine Leute. # fe_happy # alone # with player # player fe_surprised # FadeToBG boathouse_wedding
Player: Was ist drin? # fe_surprised
Mira_wedding: Glück. In einem Stück ist Glück. Meistens Münzen. Einmal war’s eine Plombe, aber die hat er zurückgekriegt. # fe_happy
* [FREE c4_corner Die Ecke mit dem Zuckeranker]
    CMD RandomReward ml4_cake Diamonds 3
    Narrator: Etwas klirrt an deinem Zahn. Du nimmst es so leise wie möglich heraus. Die Schwester des Zahlmeisters hat es gesehen und fängt an zu klatschen. # player fe_shy
* [FREE c4_middle Die Mitte, die keiner will]
    CMD RandomReward ml4_cake Diamonds 3
    Narrator: Sie ist ein wenig verbrannt, wie Mitten eben sind. Darin steckt eine Münze in Butterbrotpapier, und auf dem Papier steht: „Ich wusste, dass du’s bist. M.“ # player fe_happy
- Narrator: Du bringst dem Mann am Klavier einen Teller. Er hat nichts gegessen. Er sieht durch den Raum, von Gesicht zu Gesicht, als wollte er ihn zählen. # without mira # with ansel # FadeToBG boathouse_wedding # ansel fe_neutral
Player: Sie waren wunderbar. Hier. Pflaume. # fe_happy # FadeToBG moment_slice # ansel fe_reads
Ansel: Danke. Darf ich Sie etwas fragen? Die Dame mit dem gelben Kopftuch. Wie alt wird sie sein? # fe_neutral
Player: Mira? Achtundzwanzig. Wieso? # fe_neutral
Ansel: Und die Ohren hat sie von ihrer Mutter? # fe_neutral # player fe_surprised
Narrator: Er scheint es ernst zu meinen. Du siehst dir Miras Ohren an. Es sind Ohren. # mira fe_happy # FadeToBG boathouse_wedding # with mira_wedding
Jonah_wedding: Verzeihung! Ich muss etwas sagen, und ich werde es zu laut sagen! # fe_shy # player fe_surprised # ansel fe_surprised # FadeToBG boathouse_wedding # with player ansel # without mira
Narrator: Er steht in der Tür, die Kopfhörer um den Hals. Der Wind kommt an ihm vorbei herein und bläst die Hälfte der Laternen aus. # aside # FadeToBG boathouse_blown
Jonah_wedding: Ich hatte den Pianisten am Apparat. Er hat das Schiff verpasst. Er ist auf dem Festland. Er ist erkältet. # fe_neutral # player fe_surprised # ansel fe_shy # FadeToBG boathouse_wedding # with player ansel
Narrator: Der Saal braucht eine Weile, um sich umzudrehen. Sechzig Stühle knarren, einer nach dem anderen. # aside
Mira_wedding: Und wer ist dann der da? # fe_surprised # instant_emotion # player fe_surprised # without jonah # ansel fe_shy
CMD PlayMusic lantern_mystery
Narrator: Er ist aufgestanden. Er hat Kuchen in der Hand und sucht einen Platz dafür. # ansel fe_shy
Ansel: Ich habe versucht, es zu sagen. Am Kai. Es tut mir außerordentlich leid. Es hat mir sehr gefallen. # fe_shy
Ansel: Mein Name ist Ansel Moon. Ich komme von der Nordischen Gegenseitigen. Abteilung Schäden. # fe_neutral # player fe_surprised # mira fe_surprised
Narrator: Ein Teller zerbricht. In einem Bootshaus ist es weit bis zum Boden. # aside # FadeToBG boathouse_shards
Corvin_wedding: Versicherung. # fe_angry # alone # FadeToBG boathouse_wedding
Ansel: Ja. Ich hätte ein paar Fragen zu einem Schiff. Es ist alles sehr lange her. # fe_neutral # corvin fe_surprised
Narrator: Und da fällt ganz Saltmere auf einmal ein, dass es noch etwas auf dem Herd hat.
Narrator: Sie gehen höflich. Sie nehmen ihre Mäntel und ihre Kinder mit. Der Pfarrer nimmt die Suppe. Nach zwei Minuten sind nur noch sechzig Stühle da. # without corvin mira # FadeToBG boathouse_left # aside
Narrator: Als Letzte geht die Braut. Sie bleibt vor ihm stehen. „Sie spielen wunderschön, junger Mann“, sagt sie. „Es ist jammerschade.“ # frost fe_sad # with player ansel frost # ansel fe_sad # player fe_neutral
-> everyone_left

=== everyone_left ===
CMD FadeToBG moment_come
-> empty

=== empty ===
Narrator: An der Hintertür siehst du Mira, die dir mit beiden Armen winkt. Ihr Mund formt etwas. Entweder „Komm“ oder „Lauf“. # with player mira_wedding # mira fe_surprised # player fe_surprised # FadeToBG moment_come
Narrator: Ansel Moon hat sich wieder hingesetzt, mitten zwischen all die Stühle. Er isst seinen Kuchen auf, weil du ihn gebracht hast. # player fe_sad # FadeToBG moment_slice # ansel fe_reads
* [FREE c4_go Zu den anderen hinausgehen]
    -> outside
* [PRICE_TIER 103 ID c4_piano Bei ihm bleiben und abschließen]
    ~ ansel += 2
    -> nocturne

=== outside ===
CMD FadeToBG harbor_boxes
CMD PlayMusic night_water
Narrator: Sie stehen hinter den Fischkisten, alle miteinander, in Hochzeitskleidern. Es hat angefangen zu stürmen. # with player mira_wedding corvin_wedding # mira fe_surprised # corvin fe_reads
Mira_wedding: Ich hab ihn am Ärmel gezogen! Ich hab ihm [i]Kuchen[/i] gegeben! „Seemanns Abschied“ sollte er spielen, vor den [i]Witwen![/i] # fe_angry # player fe_shy
Corvin_wedding: Er wird die Schiffspapiere wollen. Dann die Zahlungen. Er wird überaus nett sein. Das sind sie immer, bevor sie rechnen. # fe_angry # player fe_sad
Elias_wedding: An einem Tag kann er nicht viel machen. # fe_neutral # alone # with player
Jonah_wedding: Es ist nicht ein Tag. Ich habe die Vorhersage. Aus Island kommt ein Sturm, und er bringt die Familie mit. # fe_sad # player fe_surprised # alone # with player elias_wedding
Jonah_wedding: Die Fähre bleibt bis Sonntag im Hafen. Er kann nicht weg. # fe_neutral # player fe_sad # elias fe_angry
Narrator: Dem hört ihr alle eine Weile zu. Hinter den Brettern, im leeren Bootshaus, hat jemand angefangen, Stühle zu stapeln. Er macht es sehr ordentlich.
Mira_wedding: Er räumt auf. Oh, wie furchtbar. Er ist [i]nett.[/i] # fe_sad # without jonah
Tilda_wedding: Jemand muss mit ihm reden. # fe_neutral # player fe_neutral # alone # with player mira_wedding
Narrator: Du merkst, dass um dich herum mehr Platz ist. Vierhundert Leute sind einen Schritt zurückgetreten. # without mira tilda # player fe_surprised
Player: Ich? Ich bin seit drei Tagen hier! # fe_angry
Tilda_wedding: Eben. Du weißt nichts. Bleib so. # fe_happy # player fe_neutral
Narrator: Elias legt dir seinen Mantel um. Für den Kragen braucht er etwas länger, als ein Kragen braucht. # without mira tilda # aside # FadeToBG moment_coat
Elias_wedding: Ich bin am Fenster. Zehn vor zehn. # fe_shy # player fe_shy # with player
-> uphill

=== nocturne ===
CMD PlayMusic harbor_rain
Narrator: Du schiebst den Riegel vor. Im Hof schlägt sich Mira die Hände vors Gesicht. # FadeToBG boathouse_bolted # with player
Ansel: Sie müssen nicht bleiben. Das tut im Allgemeinen niemand. # fe_reads # FadeToBG moment_bolted
Player: Gehen die immer so? # fe_neutral
Ansel: Meistens bieten sie mir vorher einen Stuhl an. # fe_happy # player fe_happy
Narrator: Es sind sechzig. Du hast ihn noch nie lächeln sehen. Es geht auf einer Seite hoch, dann steckt er es wieder weg wie einen guten Füller. # ansel fe_happy # player fe_shy
Player: Spielen Sie was, das sich keiner gewünscht hat. # fe_happy
CMD FadeToBG boathouse_nocturne
CMD PlayMusic lilacs_at_nine
Narrator: Der Wind lehnt sich an die Türen. Eine Laterne nach der anderen geht aus, bis nur noch die auf dem Klavier da ist, und seine Hände darin.
Narrator: Es ist etwas Langsames, das anfängt, als wäre es zur falschen Tür hereingekommen. Es dreht sich um, entschuldigt sich und versucht die nächste.
Player: Was ist das? # fe_neutral # FadeToBG moment_unfinished
Ansel_piano: Ich weiß es nicht. Mein Vater hat es immer beim Rasieren gesummt. Ich habe nie herausgefunden, was es war. # fe_shy # player fe_neutral
Narrator: Es steigt. Jetzt kommt es an, denkst du. Und da nimmt er die Hände weg. # player fe_happy
Player: Weiter! # fe_surprised
Ansel_piano: Ich kann nicht. Er hat immer da aufgehört. Ich glaube, da war er am Kinn. # fe_shy # player fe_happy
Narrator: Ihr lacht, alle beide, und dann lacht er nicht mehr. Er sieht die Tasten an. # ansel fe_reads # player fe_happy
Ansel_piano: Ich könnte mir einen Schluss ausdenken. Man sagt mir, das machen manche. # fe_neutral # player fe_sad
Player: Nein. Lassen Sie. # fe_angry
Narrator: Du legst die Hand auf den letzten Akkord, dahin, wo seine war. Die Tasten sind noch warm. Er legt seine daneben, mit einer weißen Taste Abstand. # player fe_shy # ansel fe_shy # FadeToBG moment_gap
Narrator: Das ist alles. Ihr sitzt vor einer ganzen Hochzeit leerer Stühle, und der Wind versucht wieder und wieder, die Melodie hinzubekommen.
Ansel_piano: Die Kerze ist gleich aus. Ich sollte Ihnen sagen, warum ich gekommen bin, bevor es dunkel ist. Es sähe besser aus. # fe_neutral # FadeToBG moment_unfinished
-> uphill

=== uphill ===
CMD FadeToBG moment_turns
Narrator: Um halb zehn gehst du mit einem Mann von der Versicherung zum Kap hinauf. Der Wind ist so stark, dass ihr euch beim Reden abwechseln müsst. # FadeToBG moment_turns
Player: Wartet denn niemand auf Sie? Zu Hause? # fe_neutral
Ansel: Eine Pflanze. # fe_neutral # player fe_happy
Narrator: Er trägt seinen Koffer im Arm wie etwas, das aufwachen könnte. Jedes Mal, wenn der Lichtstrahl kommt, bleibt er stehen und lässt ihn vorbei. # ansel fe_reads # player fe_happy
Player: Sie müssen nicht warten. Dem macht das nichts. # fe_happy # ansel fe_neutral
Ansel: Ich lese darüber, seit ich dreiundzwanzig bin. Da läuft man nicht einfach durch. # fe_shy
Player: Und Sie heißen wirklich Moon? # fe_happy
Ansel: Ja. Warum? # fe_neutral
Player: Das hier ist ein Leuchtturm. Sie sind die Konkurrenz. # fe_happy
Narrator: Er denkt darüber nach. Sieben Schritte später lacht er, ein einziges Mal, und sieht sich um, wer das war. # ansel fe_happy
Narrator: Dann lacht er nicht mehr. Er sieht an dir vorbei, aufs Meer. # ansel fe_surprised # player fe_neutral # FadeToBG moment_behind_her
Ansel: Sie haben da draußen noch ein Licht. # fe_surprised # player fe_surprised
Narrator: Du drehst dich nicht um. Das brauchst du nicht. Hoch oben hinter dem Glas steht ein Mann und zählt.
Narrator: Lang, denkst du. Lang.
Ansel: Und ein kurzes. Was bedeutet das? # fe_neutral
CMD TimerStart 8 2
Player: Das da? # fe_shy
* [FREE c4_fisher „Das ist ein Fischer.“]
    Player: Das ist ein Fischer. # fe_happy
    Ansel: Bei dem Wetter? # fe_surprised
    Player: Es ist ein schlechter Fischer. # fe_neutral
* [FREE c4_nothing „Ich sehe nichts.“]
    Player: Ich sehe nichts. # fe_neutral
    Narrator: Er sieht vom Meer zu dir. Du stehst mit dem Rücken dazu. # player fe_shy
    Ansel: Nein. # fe_neutral # player fe_shy
- Narrator: Er holt ein Notizbuch aus dem Mantel und schreibt die Uhrzeit auf. Der Wind blättert für ihn um. # ansel holds notebook # player fe_sad # FadeToBG lighthouse_hill # with player ansel
-> letter

=== letter ===
CMD FadeToBG inn_keys
CMD PlayMusic cottage_clock
Narrator: In Saltmere gibt es ein Gasthaus. Heute Nacht ist es voll, sagt der Wirt und sieht auf acht Schlüssel an acht Haken. # FadeToBG inn_keys # aside
Narrator: Also hängt Ansel Moon seinen Mantel in deiner Küche auf. Er fragt, wo der Nagel ist. Er wischt den Nagel ab. # FadeToBG cottage_tea # with player ansel
Player: Sie können die Küchenbank haben. Da zieht es, aber die Zugluft ist Menschen gewohnt. # fe_neutral # with ansel
Ansel: Das ist sehr freundlich. Ich sollte wohl sagen, dass nicht Sie mich erwarten. Mich erwartet eine Mrs Hester Pell. # fe_neutral # player fe_surprised
Narrator: Der Wind setzt eine Sekunde aus, wie immer, wenn er etwas hören will.
Player: Meine Großmutter ist im September gestorben. # fe_sad
Narrator: Er sagt nicht, dass es ihm leidtut. Er steht vom Stuhl auf. Er steht da, die Arme an den Seiten, bis es lange genug war. # ansel fe_sad
Ansel: Dann muss sie das hier kurz davor geschrieben haben. # fe_neutral # player fe_surprised
Narrator: Aus der Brusttasche nimmt er einen Umschlag. Er ist mit dem Messer geöffnet und weich gelesen. # ansel holds envelope # ansel fe_reads
CMD ShowItem old_letter
Narrator: Diesen Bleistift würdest du überall erkennen. # player holds letter # ansel holds nothing # player fe_reads # FadeToBG moment_patience
Narrator: [i]„Lieber Mr Moon. Ich war gespannt, wann einer von Ihnen fragt. Kommen Sie im November, da ist das Schiff halb leer und die Speisekammer auch.“[/i]
Narrator: [i]„Meine Enkelin macht Ihnen Tee. Sagen Sie ihr, was Sie suchen. Sie weiß noch nicht, wie viel sie weiß.“[/i]
Player: Sie wusste, dass Sie kommen. Und dass ich hier bin. # fe_shy # holds letter
Ansel: Es gibt ein Postskriptum. Darüber habe ich viel nachgedacht. # fe_neutral # player fe_neutral
Narrator: Du drehst das Blatt um. # player fe_reads
Narrator: [i]„P. S. Zuerst wird sie Sie anlügen. Lassen Sie sie. Das liegt in der Familie.“[/i] # instant_emotion # player fe_surprised
Narrator: Der Kessel fängt an zu singen. Ansel Moon sieht dich über den Tisch hinweg an, mit einem Bleistift in der Hand und sehr viel Geduld. # player fe_shy
Ansel: Stimmt das? # fe_neutral
Player: Nein. # fe_happy # holds letter
-> END

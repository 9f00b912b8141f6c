// Mooring Lights, chapter 3: Two Long, One Short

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
VAR showed_log = 0
VAR saw_wreck = 0
VAR keepsake = "photograph"
VAR memorial_outfit = "of1_ferry"
VAR ending = "read"     // what became of the page: read, shared or lamp
VAR stays = 0
VAR pedals = 1
VAR moved_piece = 0
VAR kissed = 0          // she kissed Elias by the lamp
VAR kept_offer = 0      // she kept Corvin's contract
VAR phones = 0       // Jonah's headphones: 1 she held them, 2 she hung them round his neck

-> kitchen

=== kitchen ===
CMD FadeToBG cottage_tea
CMD PlayMusic cottage_clock
Narrator: Tilda kommt herein. Sie putzt sich die Füße ab, obwohl der Boden es weniger verdient hat als die Stiefel. # with player elias tilda # player fe_surprised # elias fe_sad # tilda fe_reads
Tilda: Setz Wasser auf. Ich kann das nicht, ohne was in der Hand. # fe_reads # FadeToBG moment_widows # player fe_angry
Tilda: Am Zehnten hatten sie vier Witwen und keine Leichen. Und einen Mann von der Versicherung, mit zwei Papieren. # fe_sad
Tilda: Papier eins. Das Schiff war morsch. Dann kriegt keiner einen Penny, und der alte Lisle kommt ins Gefängnis. # fe_neutral
Tilda: Papier zwei. Die Wärterin hat geschlafen. Dann ist es ein Unfall. Für Unfälle zahlen sie. # fe_neutral
Elias: Wie viel? # fe_angry
Tilda: Genug. Jeden Monat, für jede Familie. Eine von den vieren war meine kleine Schwester. Seit Ostern verheiratet, und sonst hatte sie einen Mantel. # fe_sad # elias fe_sad # player fe_sad
Narrator: Der Kessel fängt an zu ticken. # FadeToBG moment_hob
Tilda: Also bin ich rauf zu Hester und hab gefragt. Ich hatte eine Rede. Sie hat Ja gesagt, da war ich noch nicht beim zweiten Satz. # fe_shy # FadeToBG moment_widows
Player: Und meine Mutter? # fe_angry
Tilda: Ruth hat sie am selben Abend gefragt: Stimmt das? Und der Mann mit den Papieren saß direkt daneben. # fe_sad # player fe_sad
Tilda: Am Freitag wart ihr auf dem Schiff, du und dein Hase. # fe_shy
Player: Sie hat mit uns bezahlt. # fe_angry
Tilda: Ja. # fe_neutral # nods
Tilda: Daneben hab ich zwanzig Jahre lang gesessen. Ich dachte, wenn ich nur lange genug sitze, ist das auch eine Art Gesellschaft. # fe_sad # player fe_neutral
* [FREE c3_angry „Du hättest es jemandem sagen müssen.“]
    Player: Du hättest es jemandem sagen müssen. Du hattest zwanzig Jahre. # fe_angry
    Tilda: Hatte ich. Jeden Morgen bin ich dafür aufgestanden. Und dann hab ich den Rauch aus Miras Ofen gesehen. # fe_sad # player fe_reads # sighs
* [FREE c3_cup Ihr die Tasse geben]
    Narrator: Du gibst ihr die Tasse und schließt ihr die Hände darum. Es sind sehr kleine Hände. # tilda holds cup # player fe_reads # FadeToBG moment_hold # tilda fe_reads
    Tilda: Sei nicht nett. Dafür hab ich nichts anzuziehen. # fe_shy # holds cup # looks_away
- Player: Und die Lampe, in der Nacht, als ich kam? Das warst du. # fe_surprised # FadeToBG moment_hold
{ saw_ladder:
    Tilda: Die Leiter rauf. Du hattest ja die Sprossen gesehen. Ich dachte, wenn die noch einmal auf meine Stiefel guckt, beiß ich sie. # fe_happy # player fe_surprised # elias fe_neutral # holds cup
- else:
    Tilda: An der Klippe ist eine Eisenleiter. Mit siebzig, und mit dem Knie. # fe_neutral # player fe_surprised # elias fe_neutral # holds cup
}
Tilda: Anweisung von Hester. „Zünd sie an, in der Nacht, in der sie kommt. Damit sie sieht, dass jemand da ist.“ # fe_shy # holds cup # player fe_shy
Player: Und der Tee? Da stand Tee. Ich hab seit gestern Angst vor diesem Tee. # fe_angry
Tilda: Du hattest doch so eine weite Reise. # fe_neutral # player fe_shy # holds cup # elias fe_happy # shrugs
Narrator: Du musst eine Weile ins Feuer sehen. # player fe_reads
Player: Wo ist die Seite, Tilda? # fe_neutral # FadeToBG moment_fell_off
Tilda: Rausgeschnitten hat sie sie, damit Lisle sie nicht findet. Mir hat sie auch nichts verraten. Sie hat gesagt, du weißt es. # fe_neutral # holds cup # denies
Tilda: „Da, wo sie immer runtergefallen ist.“ # fe_neutral # elias fe_neutral # holds cup
Player: Wo ich immer runtergefallen bin… # fe_reads
* [FREE c3_step Die sechzigste Stufe]
    Player: Die lockere Stufe! # fe_happy
    Tilda: Da durftest du nie rauf. Runtergefallen bist du von genug anderen Sachen. # fe_neutral
    Narrator: Elias räuspert sich. Er ist ein bisschen rot geworden. # elias fe_shy # player fe_surprised # elias looks_away
* [FREE c3_quay Das Ende vom Kai]
    Player: Der Kai. Ich bin glatt übers Ende geschossen! # fe_happy
    Elias: Bist du. Aber nicht zu Fuß. # fe_happy # player fe_surprised # nods
* [FREE c3_bike Das Fahrrad]
    ~ elias += 1
    Player: Das Fahrrad. Ein Pedal. Ich bin jeden einzelnen Tag davon runtergefallen. # fe_happy
    Narrator: Elias sieht dich an, als hättest du gerade zwei Bretter ohne Fuge zusammengesetzt. # elias fe_happy
- Elias: Ich hab’s rausgefischt, in dem Sommer. Ich wollte es reparieren und zurückgeben. # fe_shy # player fe_surprised # tilda fe_happy
Elias: Dann wart ihr weg. Es zu verkaufen kam mir unhöflich vor. # fe_shy # player fe_shy # shrugs
-> page

=== page ===
CMD FadeToBG boathouse_bicycle
CMD PlayMusic lantern_mystery
Narrator: Um Mitternacht lasst ihr das rote Ding von den Dachbalken herunter. Es hat immer noch ein Pedal. Es ist wunderschön lackiert.
Player: Hast du es gestrichen? # fe_surprised # with elias # elias fe_shy # FadeToBG boathouse_night
Elias: Alle paar Jahre. Es ist gut, was zu haben, das nie fertig wird. # fe_shy # player fe_happy # shrugs
Elias: Im Frühjahr war sie hier. Hat es lange angesehen. Wollte einen Schraubenzieher und eine Tasse Tee. # fe_neutral # player fe_surprised
Narrator: Der linke Griff am Lenker ist neuer als der rechte. Im Rohr steckt eine Papierrolle, dünn wie eine Zigarette. # player holds page # player fe_surprised # elias fe_surprised # aside # FadeToBG boathouse_tube
Narrator: [i]„9. November. Wind West, frisch. Lampe in der Dämmerung angezündet. Sie brennt, während ich schreibe.“[/i] # FadeToBG boathouse_night # with player elias # player holds page # player fe_reads # elias fe_reads
Narrator: [i]„Zehn vor zehn: Constance gibt Signal. Zwei lang, eins kurz. Zwei vor zehn: Sie bricht im offenen Wasser entzwei.“[/i] # player fe_reads # elias fe_reads
Narrator: [i]„Sie tat es langsam, wie Brot. Es war überhaupt nichts zu hören.“[/i] # instant_emotion # aside # elias fe_sad # FadeToBG sea_halves
Narrator: [i]„Ich hatte den Kessel aufgesetzt.“[/i] # FadeToBG moment_steam
CMD FadeToBG moment_floor
Narrator: Neben dem Fahrrad klappt er zusammen, der ganze Mann, wie ein Zollstock. Du setzt dich auf den Boden und hältst ihn fest.
CMD FadeToBG moment_floor
Elias: Zwei lang, eins kurz. Er war fast zu Hause. Er hatte keine Angst. # fe_sad # player fe_sad
Player: Nein. Er war glücklich. Du hast ihn gehört. # fe_shy # denies
CMD PlayMusic boathouse_plane
Narrator: Viel später putzt er sich die Nase mit einem Stück Segeltuch, und keiner von euch denkt ans Heimgehen.
Elias: Das andere Pedal hab ich. Seit ich elf bin. # fe_shy # FadeToBG moment_one_pedal # player fe_reads
Player: Und du hast es nie drangeschraubt? # fe_neutral
Elias: Dann wär’s fertig gewesen. Dann hätte ich es jemandem bringen müssen. # fe_reads
Narrator: Er holt es aus einer Schublade. Es ist in eine Zeitungsseite aus einem anderen Jahrhundert gewickelt. # player fe_reads # elias fe_reads
Elias: Es ist dein Fahrrad. Na ja. Es ist Miras. Aber geklaut hast du’s. # fe_happy # player fe_happy # chuckles
* [FREE c3_pedal Es anschrauben]
    ~ pedals = 2
    Narrator: Nach einer halben Drehung zu viel sitzt es. Elias macht bei dem Geräusch die Augen zu, aber er lässt dich. # elias fe_surprised # FadeToBG moment_spanner
    Player: So. Fertig. # fe_happy # FadeToBG boathouse_night
    Elias: Furchtbar. Jetzt brauch ich was anderes, das nie fertig wird. # fe_happy
    Narrator: Das Boot sieht er dabei nicht an. # elias fe_shy # elias looks_away
* [FREE c3_nopedal Es bei einem lassen]
    Player: Nein. Lass. Ich bin auf dem Rad kein einziges Mal da angekommen, wo ich hinwollte. # fe_neutral
    Elias: Das ist ein Grund, es zu reparieren. # fe_happy
    Player: Es hat mich hergebracht. # fe_shy
    Narrator: Er wickelt das Pedal wieder ein. Er lächelt die Zeitung an. # elias fe_reads # elias chuckles
- Narrator: Draußen hört es kurz vor der Dämmerung auf zu regnen. Es ist der neunte November. # elias fe_sad # player fe_neutral
-> board

=== board ===
CMD FadeToBG cottage_room
CMD PlayMusic cottage_clock
Narrator: Er bringt dich heim, es liegt auf seinem Weg, wenn man im Meer wohnt. Im Wärterhaus hat jemand das Feuer gehütet und ein Birnengehäuse vergessen. # aside # FadeToBG cottage_core
Narrator: Am Fensterbrett bleibt er stehen. Das Damebrett hattest du ganz vergessen. # player fe_reads # FadeToBG moment_sill # elias fe_reads
{ moved_piece:
    Elias: Da hat einer gezogen. # fe_surprised
    Player: Das war ich. In der ersten Nacht. Ich dachte, E kann Hilfe brauchen. # fe_shy
    Elias: Den Stein hatte ich da stehen lassen. # fe_reads
    Player: Aber er hat zwei geschlagen! # fe_angry
    Elias: Und dann schlägt sie fünf. Das war eine Falle. An der hat sie seit August gebaut. # fe_happy # player fe_surprised
    Narrator: Er sieht lange auf das Brett. Dann zieht er für sie mit dem weißen Stein, fünf kleine Sprünge, und nimmt die eigenen Steine herunter, einen nach dem anderen. # elias fe_reads # player fe_reads # FadeToBG moment_jumps
    Elias: So. Sie hätte sich so gefreut. # fe_happy # player fe_shy
- else:
    Elias: Du hast nichts angerührt. # fe_reads # FadeToBG moment_sill
    Player: Schwarz war am Zug. Ich dachte, vielleicht kommt Schwarz ja wieder. # fe_shy
    Elias: Ich konnte nicht. Wenn ich ziehe, ist es nach vier Zügen vorbei. Ich hab’s von allen Seiten angeguckt. Einmal von draußen, durchs Fenster. # fe_sad # player fe_sad # denies
    Narrator: Er wischt mit dem Daumen ein wenig Staub vom Fensterbrett, einmal ums Brett herum, und lässt alles, wie es ist. # elias fe_reads
    Elias: Sie hatte nur noch Zeit, sonst nichts, und trotzdem hat sie schnell gespielt. # fe_shy
}
Player: Habt ihr wirklich nie geredet? In neun Jahren? # fe_neutral
Elias: Sie hat „Hm“ gesagt. An ein paar davon rätsel ich bis heute. # fe_happy # player fe_happy # chuckles
Narrator: Zum Schlafengehen ist es zu spät. Er kocht Haferbrei, im richtigen Topf, ohne ihn zu suchen. Du schläfst darüber ein, den Löffel in der Hand. # elias fe_happy # FadeToBG moment_porridge
Narrator: Als du aufwachst, liegt ein Mantel über dir, und draußen ist es so hell, wie es heute wird. # FadeToBG cottage_day # player fe_surprised # with player
-> corvin

=== corvin ===
CMD FadeToBG harbor_rain
CMD PlayMusic harbor_theme
Narrator: Corvin Lisle wartet am Kai, ein Kassenbuch unter dem Arm und keinen Schirm darüber. # FadeToBG moment_answer # corvin fe_neutral
Corvin: Sie haben sie gefunden. Sie gehen wie jemand, der eine Seite in der Tasche hat. # fe_neutral # holds ledger # player fe_surprised
Player: Ihr Vater hat vier Männer in zwei halben Schiffen aufs Meer geschickt. # fe_angry
Corvin: Ja. # fe_sad # player fe_surprised # nods
Narrator: Du hattest noch drei Sätze bereit. Jetzt sind sie zu nichts nütze.
Corvin: Lesen Sie erst das hier und dann das da. Und dann tun Sie, was Sie möchten. # fe_neutral # holds ledger # FadeToBG moment_ledgers
Narrator: Vier Namen im Monat, zwanzig Jahre lang. Die ersten vierzehn hat die Versicherung unterschrieben. Dann wechselt die Schrift. # player holds ledger # corvin holds nothing # player fe_reads
Player: „C. L.“ Das sind Sie. # fe_angry # holds ledger
Corvin: Der Fonds war vor sechs Jahren leer. Ich mochte es nicht erwähnen. Die Leute hatten sich an Öfen gewöhnt. # fe_shy # player fe_reads # looks_away
Player: Sie zahlen das [i]selbst[/i]? # fe_surprised # holds ledger
Corvin: Zuerst ging das Haus. Dann die Bilder. Ihnen wird aufgefallen sein, wie sehr ich auf diese Schuhe achte. # fe_happy # player fe_sad # player holds nothing
Corvin: Es gibt nur das Paar. # fe_shy # shrugs
{ showed_log:
    Player: In der Nacht im Turm, da wussten Sie wirklich nicht, wo sie ist. # fe_neutral # FadeToBG moment_answer
    Corvin: Es war die ehrlichste Minute, die ich seit Jahren hatte. Sie hat mir nicht zugesagt. # fe_happy # player fe_happy
- else:
    Player: Und das Angebot für den Turm? Das viele Geld? # fe_angry # FadeToBG moment_answer
    Corvin: Das Papier war vorzüglich. Der Scheck wäre geplatzt, dass man es in Norwegen gehört hätte. # fe_happy # player fe_happy
}
Corvin: Wenn diese Seite herauskommt, will die Versicherung alles zurück. Von Mira. Von Ihrem Bootsbauer. Mit Zinsen. # fe_neutral # player fe_sad
Player: Und die Gesellschaft wäre am Ende. # fe_angry
Corvin: Auch das. Es wäre gelogen, wenn ich das wegließe. Gewöhnlich lasse ich es weg. # fe_happy
Corvin: Heute Abend um acht stehen sie hier und lesen vier Namen vor. Der Name Ihrer Großmutter durfte nie dabei sein. # fe_sad # player fe_angry
Corvin: Ich kann Ihnen nicht sagen, was richtig ist. Nur, was es kostet. Das ist das Einzige, was man uns beibringt. # fe_neutral # denies
-> eggs

=== eggs ===
Narrator: Er will schon gehen, da fällt dir ein, dass du noch etwas in der Manteltasche hast. Es ist aus Seide, und es ist gewaschen. # player fe_surprised
Player: Ich glaube, die gehört Ihnen. Es waren zwei Eier drin. # fe_shy # FadeToBG moment_silk
Narrator: Corvin Lisle sieht die Socke an. Für alles andere, was du aus dieser Tasche hättest ziehen können, hat er eine Antwort. # corvin fe_surprised
Corvin: Ich habe ein Huhn. Es ist sehr unzuverlässig. # fe_shy # player fe_happy
Player: Haben Sie gestern überhaupt selbst gefrühstückt? # fe_sad
Corvin: Beim Frühstück darf man nicht sentimental werden. # fe_neutral # denies
Narrator: Er faltet die Socke so, dass die Stopfstelle innen liegt. Er braucht zwei Anläufe. # corvin fe_reads # player fe_shy
Corvin: Ihre Großmutter hat mir die Socke immer wieder auf den Torpfosten gehängt, mit einer Kartoffel darin. Wir haben nie darüber gesprochen. Sechs Jahre lang. # fe_shy # player fe_happy
Corvin: Unseren Vertrag haben Sie wohl nicht dabei? Ich zöge ihn gern zurück, ehe er uns beide in Verlegenheit bringt. # fe_neutral
* [FREE c3_giveback Ihm den Umschlag zurückgeben]
    Player: Hier. Unterschrieben hab ich nie. # fe_neutral # holds envelope # FadeToBG moment_sheep
    Corvin: Nein. Sie haben ein Schaf darauf gezeichnet. # fe_surprised # holds envelope # player holds nothing # player fe_shy # denies
    Player: Das war in der ersten Nacht. Ich konnte nicht schlafen. # fe_happy
    Narrator: Er steckt ihn in die Brusttasche, wo andere Leute ihr Taschentuch haben, und klopft einmal darauf. # corvin holds nothing # corvin fe_shy # FadeToBG moment_breast_pocket
* [FREE c3_keep „Ich würde ihn gern behalten.“]
    ~ kept_offer = 1
    Player: Ich würde ihn gern behalten. So viel bietet mir nie wieder jemand. # fe_happy # holds envelope # FadeToBG moment_sheep
    Corvin: Er ist das Papier nicht wert. # fe_neutral # denies
    Player: Sie haben gesagt, das Papier ist vorzüglich. # fe_happy # holds envelope
    Narrator: Er macht den Mund auf und wieder zu. Du hast noch nie gesehen, wie ihm ein Satz abhandenkommt. Es macht ihn zehn Jahre jünger. # corvin fe_surprised
- Narrator: Er geht am Kai entlang davon, ganz aufrecht, in seinen einzigen Schuhen. Um jede Pfütze macht er einen Bogen. # without corvin # player fe_happy # player holds nothing # aside # FadeToBG harbor_puddles
-> dressing

=== dressing ===
CMD FadeToBG cafe_rolls
CMD PlayMusic cafe_oven
Narrator: Du schiebst es vor dir her durch die Tür. Die Klingel am Lenker geht noch. # player fe_happy # FadeToBG moment_pushed_in
Mira: Nein. # fe_surprised # player fe_shy # FadeToBG moment_friends # denies
Player: Ich war dir ein Fahrrad schuldig. # fe_shy
Narrator: Sie geht einmal darum herum. Sie drückt beide Reifen, wie man Melonen kauft. # mira fe_reads # FadeToBG moment_handlebar
{ pedals == 2:
    Mira: Zwei Pedale! Weißt du, wie weit ich damit [i]gekommen[/i] wäre? # fe_happy # player fe_happy
- else:
    Mira: Ein Pedal. Dann ist es wirklich meins. # fe_happy # player fe_happy
}
Mira: Ich heule nicht, das sind die Zwiebeln. Ich weiß, dass das eine Bäckerei ist. # fe_shy # player fe_happy # looks_away
Mira: Und so kannst du heute Abend nicht gehen. In einer Tischdecke kannst du auch nicht gehen, und was anderes hab ich nicht gebügelt. # fe_angry # FadeToBG moment_friends # player fe_shy
Narrator: Sie backt seit vier. Auf allen Stühlen liegen Brötchen. # FadeToBG cafe_rolls # aside
Mira: Deine Oma hat im September eine Tasche hiergelassen. „Für den Neunten“, hat sie gesagt. Ich dachte, sie meint Brötchen. # fe_neutral # player fe_surprised # FadeToBG moment_friends
CMD OpenCloset memorial of1_ferry memorial_outfit
{ memorial_outfit == "of6_lantern" or memorial_outfit == "of4_gala":
    Mira: Oh. Oh nein. Jetzt heul ich in den Teig. # fe_shy # player fe_surprised
    Player: Ist es zu viel? # fe_shy
    Mira: Es ist zwanzig Jahre zu spät, und es ist genau richtig. # fe_happy # nods
- else:
    Mira: Gut. Du siehst aus wie jemand, der hier wohnt. # fe_happy # player fe_happy # nods
    Player: Ich seh aus wie jemand, der die ganze Nacht im Bootshaus war. # fe_shy
    Mira: Ich hab’s gesagt, und ich bleib dabei. [i]Und[/i] ich will alles hören. # fe_happy
}
Player: Mira, wenn du etwas über deinen Vater erfahren könntest, aber es kostet dich vielleicht den Ofen… # fe_sad # mira fe_surprised
Narrator: Ausnahmsweise kommt kein Witz. Du siehst ihr zu, wie sie einen sucht. # mira fe_sad # mira looks_away
Mira: Ist es was Gutes? Das Etwas? # fe_neutral
Player: Er war fast zu Hause. Und er hatte keine Angst. # fe_shy
Narrator: Sie nimmt ein Brötchen, bricht es durch und gibt dir die größere Hälfte. # mira holds bread # player holds bread # FadeToBG moment_bigger_half # mira fe_reads # player fe_reads
Mira: Es ist bloß ein Ofen. # fe_happy # holds bread # player fe_sad # shrugs
-> coat

=== coat ===
CMD FadeToBG boathouse_coat
CMD PlayMusic boathouse_plane
Narrator: Es ist kurz vor sieben. Elias hat sich den Bart gestutzt, und geschnitten, und steht vor einem Nagel, an dem ein Mantel hängt. # with player elias # elias fe_reads
Narrator: Es ist ein blauer Mantel mit einem Kragen, der seit deiner Geburt nicht mehr modern ist. Er riecht bis zur Tür nach Kampfer. # aside # FadeToBG boathouse_camphor
Elias: Das ist sein guter. Den hatte er zu Hause gelassen. Er hat gesagt, es ist ja bloß Fracht. # fe_sad # player fe_sad # FadeToBG boathouse_coat # with player
Elias: Ich probier ihn jedes Jahr an. Er war immer zu groß. Dann geh ich im Pullover. # fe_shy
Narrator: Er nimmt ihn herunter. Er steckt einen Arm hinein, dann den anderen. Er macht es schnell, wie man in kaltes Wasser geht. # FadeToBG boathouse_night # with player elias_blue # player fe_sad # elias fe_angry
Narrator: Er zieht ihn vorn zusammen. Er sieht an sich hinunter. Die Ärmel enden genau da, wo seine Hände anfangen. # elias fe_surprised # FadeToBG moment_sleeves
Player: Er passt. # fe_neutral
Elias_blue: Ich bin so alt wie er. Das hatte ich nicht ausgerechnet. # fe_surprised # player fe_sad
Narrator: Ihr rührt euch beide nicht. In der Tasche hat er etwas gefunden. Eine Fahrkarte für die Fähre, ein Stück Schnur und ein halbes Pfefferminz. # elias fe_sad # FadeToBG moment_pocket
* [FREE c3_scarf Ihm deinen Schal umlegen]
    Narrator: Du nimmst deinen Schal ab. Du musst auf die Zehenspitzen, und er beugt sich ein wenig, und du siehst die Stelle, wo er sich geschnitten hat. # player fe_shy # elias fe_shy # with elias_coat # FadeToBG moment_century
    Player: Damit irgendwas an dir aus diesem Jahrhundert ist. # fe_happy
    Narrator: Er hält das Ende fest, als könnte es losgehen. Er gibt ihn nicht zurück, jetzt nicht und später auch nicht. # elias fe_reads
* [FREE c3_mint Das Pfefferminz teilen]
    Narrator: Man braucht dafür einen Hammer. Es schmeckt nach Mantel. Ihr steht da und lutscht mit großem Ernst, bis nichts mehr da ist. # player fe_happy # elias fe_happy # FadeToBG boathouse_night # with player elias_blue
    Elias_blue: Er hat mir immer die Hälfte aufgehoben. # fe_shy # player fe_sad
    Narrator: Beim Hinausgehen friert er. Also gibst du ihm deinen Schal und sagst, dir ist zu warm. # player fe_shy # with elias_coat
- Elias_coat: Wenn ich da nicht stehen kann, stell dich neben mich. # fe_shy # player fe_shy
-> to_the_quay

=== to_the_quay ===
CMD PlayMusic night_water
-> frost

=== frost ===
CMD FadeToBG harbor_early
Narrator: Am Kai haben sie alle Lampen gelöscht bis auf eine. Du bist zu früh, und eine sehr alte Dame an zwei Stöcken ist es auch. Sie steht genau da, wo der Wind ist. # FadeToBG moment_frost
Frost_scarf: Du bist also das Mädchen. Ich bin die Mutter von den Frosts. Zwei von den vieren waren meine. Ich sag es immer gleich, dann haben die Leute es hinter sich. # fe_neutral # player fe_sad
Player: Das tut mir so leid, Mrs Frost. # fe_sad
Frost_scarf: Ja. Kommst du morgen? # fe_neutral
Player: Was ist denn morgen? # fe_neutral
Frost_scarf: Ich heirate. Das muss dir doch wer gesagt haben. Es gibt ein Klavier. # fe_happy # player fe_surprised
Narrator: Du brauchst einen Moment. Sie gibt ihn dir und verlagert ihr Gewicht vom linken Stock auf den rechten.
Player: Am Tag nach… dem hier? # fe_surprised
Frost_scarf: Der Tag danach war immer der schlimmste im Jahr. Alle sind wieder weg, und dann der viele Kuchen. # fe_neutral # player fe_sad
Frost_scarf: Also hab ich ihm gesagt, wenn er mich will, dann am Zehnten. Mit dem Neunten muss er mich sowieso teilen. # fe_happy # player fe_shy
Narrator: Du folgst ihrem Blick. Am Poller steht der Zahlmeister der Fähre. Er hält ihre Handtasche, mit beiden Händen. # player fe_surprised # aside # FadeToBG harbor_handbag
Player: Und das macht ihm nichts? # fe_neutral # FadeToBG moment_frost
Frost_scarf: Er war damals schon Zahlmeister. Er hatte ihnen die Karten für die Heimfahrt verkauft, für Samstag. Haben sie nie gebraucht. Er hat mir das Geld zurückgebracht. # fe_neutral # player fe_sad
Frost_scarf: Ich dachte: Da ist ein Mann, der keine Rechnung offen lassen kann. # fe_happy # player fe_happy
Narrator: Jetzt kommen auch andere, zu zweit und zu dritt, ohne Taschenlampen. Sie nimmt deinen Arm. Nicht, weil sie einen braucht. # player fe_shy
-> headphones

=== headphones ===
Narrator: Unter der einen Lampe steht Jonah mit einem Blatt Papier. Er braucht es nicht. Es stehen vier Namen darauf. # FadeToBG harbor_lamp # with jonah_bare # jonah holds list
Jonah_bare: Dafür nehme ich immer die Kopfhörer ab. Sonst sähe es aus, als würde ich auf Antwort warten. # fe_shy # with player frost_scarf # player fe_sad # frost fe_sad # FadeToBG harbor_lamp # alone
Narrator: Er hält sie vor sich wie einen fremden Hut. Er weiß nicht, wohin damit. Das weiß er seit zwölf Jahren nicht. # FadeToBG moment_phones
* [FREE c3_hold Sie für ihn halten]
    ~ phones = 1
    Narrator: Er zeigt dir, wie: am Bügel, nie am Kabel. Als er nicht hinsieht, hältst du dir einen ans Ohr. Es ist nichts darin, aber es hört sehr genau zu. # player fe_reads
* [FREE c3_neck Sie ihm um den Hals hängen]
    ~ phones = 2
    Narrator: Du hängst sie ihm um den Hals und ziehst den Schal darüber, damit es keiner sieht. # player fe_shy # FadeToBG harbor_lamp # with player jonah_bare # jonah fe_shy
    Player: Für den Fall, dass doch wer antwortet. # fe_shy
    Jonah_bare: Ja. Genau das hätte ich auch gesagt. Nur lauter. # fe_shy # player fe_happy
- -> memorial

=== memorial ===
CMD FadeToBG harbor_memorial
CMD PlayMusic hush
Narrator: Acht Uhr. Sie stehen am Kai, wie sie jedes Jahr dort stehen, mit dem Rücken zum Berg.
Jonah_bare: Tomas Arden. # fe_sad # holds list # with player elias_coat # player fe_sad # elias fe_sad
Jonah_bare: Samir Haddad. Will Frost. Peter Frost. # fe_sad # holds list
Narrator: Beim zweiten bewegen sich Miras Lippen. Ein Stück abseits steht Tilda, mit einer Orange, die sie nicht schält. # with mira tilda # mira fe_sad # tilda fe_sad # tilda holds orange # alone
Jonah_bare: Hier ist der Hafenfunk. Vier Männer sind überfällig. Wir hören weiter. # fe_sad # holds list
Narrator: Und dann kommt die Stille, in der seit zwanzig Jahren niemand Hester Pell sagt. # aside
Narrator: Du hast die Seite in der Hand. Sie wiegt nichts. Elias steht neben dir und nickt. Was es auch ist, er nickt. # FadeToBG moment_aloud # player fe_reads # elias fe_neutral # elias nods
Player: Ich möchte etwas sagen. Ich gehöre zu Hester. # fe_angry
* [FREE c3_read Die Seite vorlesen]
    -> read
* [FREE c3_share Sie den vier Familien geben]
    -> share
* [PRICE_TIER 3 ID c3_lamp Die Lampe anzünden und alle hinaufbitten]
    -> lamp

=== read ===
~ ending = "read"
Narrator: Du liest. Der Wind, die Lampe, zehn vor zehn. Bei „wie Brot“ ist deine Stimme weg, und Elias sagt den Rest auswendig. # player fe_sad # elias fe_sad
Narrator: Niemand rührt sich. Dann drehen sie sich um, einer nach dem anderen. Es klingt wie Meer auf Kies. Vierhundert Leute sehen zum Turm hinauf. # instant_emotion # player fe_surprised # elias fe_surprised # jonah fe_surprised # FadeToBG harbor_turned # aside
CMD FadeToBG harbor_turned
Corvin: Ihnen allen ist klar, was das heißt. Die Versicherung wird… # fe_sad # with player # player fe_surprised
Mira: Was wird sie? Ich hab nichts gehört. Du, Jonah? # fe_neutral # FadeToBG moment_deaf # shrugs
Jonah_bare: Ich hatte die Kopfhörer auf. # fe_neutral
Narrator: Er hat keine Kopfhörer auf.
Tilda: Ich bin auf dem Ohr taub. Auf dem anderen auch. # fe_neutral # denies
Narrator: Es geht durch die Menge wie ein Teller Brötchen. Welche Seite? Welches Schiff? Schöner Abend. Bisschen windig. # mira fe_happy
Narrator: Und dann sagt es ganz hinten jemand, ziemlich leise. „Hester Pell.“ Und noch jemand. Und noch jemand. # with player mira tilda # player fe_sad # mira fe_shy # tilda fe_sad # FadeToBG harbor_turned
Elias_coat: Vierhundert Zeugen. Und keiner zu gebrauchen. # fe_happy # player fe_happy # alone # with player
-> after

=== share ===
~ ending = "shared"
Player: Das hier gehört vier Familien. Ich hab es nur getragen. # fe_neutral # holds page
Narrator: Mira kommt. Die alte Mutter der Frosts kommt, an zwei Stöcken. Tilda kommt für ihre Schwester. Elias hält die Laterne. # elias holds lantern # frost fe_sad # FadeToBG moment_shared # mira fe_reads # elias fe_neutral
Narrator: Sie lesen es, die Köpfe zusammengesteckt, wie um ein sehr kleines Feuer. # mira holds page
Mira: Er hatte Signal gegeben. Er war unterwegs zum [i]Abendbrot[/i]. # fe_sad # holds page # frost fe_sad
Tilda: Jetzt wisst ihr, was ich getan hab. # fe_sad # mira fe_reads
Narrator: Die alte Mrs Frost sieht sie lange an. Dann reicht sie ihr einen ihrer Stöcke, um eine Hand frei zu haben.
Narrator: Was danach gesagt wird, hört niemand. Aber die Seite kommt in die Laterne, und alle vier halten sie hinein. # mira holds nothing # tilda fe_sad # aside # FadeToBG quay_burns
Corvin: Das war der einzige Beweis. # fe_surprised # mira fe_neutral # FadeToBG harbor_memorial # with mira
Mira: Wofür? # fe_neutral # corvin fe_surprised # shrugs
Narrator: Dann geht sie an ihm vorbei, stellt sich vor Jonah und sagt: „Du hast jemanden vergessen. Hester Pell.“ # without corvin # with jonah_bare player # jonah fe_surprised # player fe_surprised
Jonah_bare: Hester Pell. # fe_neutral # player fe_sad # mira fe_sad
Jonah_bare: Zwanzig Jahre überfällig. Gefunden. # fe_happy # player fe_sad # mira fe_happy
-> after

=== lamp ===
~ ending = "lamp"
~ elias += 1
Player: Ich sag es nicht hier. Kommt rauf und seht selbst. Ihr alle. # fe_angry
Narrator: Seit zwanzig Jahren hat keiner den Turm betreten. Keiner will der Erste sein. # FadeToBG harbor_memorial # with player jonah_bare # jonah fe_surprised
Mira: Bis zum Tor bin ich mutig. Den Rest sehen wir dann. # fe_shy
CMD FadeToBG lantern_dark
CMD PlayMusic lantern_room
Narrator: Sie kommen zu sechst. Den ganzen Abend hörst du es von unten: „Vorsicht, die sechzigste.“ „Vorsicht, die sechzigste.“
Narrator: Tilda lässt jeden eine Hand ans Glas legen. Die alte Mrs Frost will wissen, wer hier Staub wischt. # with tilda frost_scarf # alone # tilda fe_neutral
Tilda: Sie. Jeden Tag. Für eine Lampe, die sie nicht anzünden durfte. # fe_angry # player fe_sad # FadeToBG moment_received # nods
Player: Sie ist nie ausgegangen, in der Nacht. Oma hat euch nur in dem Glauben gelassen. # fe_neutral
Narrator: Du legst die Seite ins Logbuch, dorthin, wo sie herausgeschnitten wurde. Sie passt. Sie lesen sie, immer sechs auf einmal, und werden sehr still. # player fe_reads # jonah fe_reads # tilda fe_reads
Jonah_bare: Darf ich? # fe_shy
Narrator: Er nimmt den Bleistift und schreibt unter den neunten November, in Großbuchstaben: [i]EMPFANGEN. DANKE, HESTER.[/i] # player fe_shy # tilda fe_shy # jonah fe_reads
Narrator: Nach ihm unterschreiben alle. Es dauert bis halb zehn. Manche malen nur einen Fisch. # player fe_happy # jonah fe_neutral # aside # FadeToBG lantern_signed
Corvin: Das sind sehr viele Leute, die mich ruinieren könnten. # fe_neutral # FadeToBG lantern_dark # with player mira
Mira: Dann seien Sie mal lieber nett zu uns. Fangen Sie mit dem Abwasch an. # fe_happy # corvin fe_surprised # player fe_happy
Narrator: Und Corvin Lisle zieht seine einzigen guten Schuhe aus, um sie zu schonen, und trägt Tassen. # corvin fe_shy # corvin holds cup
Tilda: Tja, Mädchen. Es ist dein Turm. Da ist der Schalter. # fe_happy # without corvin # player fe_surprised # mira fe_happy # with player mira
Narrator: Er klemmt. Vier Hände fassen an: deine, ihre, die von Mira und die von Elias. # player fe_happy # FadeToBG moment_switch
CMD FadeToBG lantern_room_town
Narrator: Unten in Saltmere werden alle Fenster auf einmal golden. # FadeToBG lantern_room_town # aside
-> after

=== after ===
CMD FadeToBG lantern_room_late
CMD PlayMusic warm_evening
{ ending != "lamp":
    Narrator: In dieser Nacht zündest du sie selbst an. Tilda ruft dir von unten zu, was du tun musst, über alle hundertzwölf Stufen. # with player # player fe_happy
}
Narrator: Später seid ihr nur noch zu zweit, und die Lampe dreht sich über euren Köpfen. # player fe_shy # elias fe_shy # FadeToBG moment_keeps
{ keepsake:
- "letter":
    Player: Ich schick Omas Brief ab. Eine Marke klebt ja schon drauf. # fe_neutral # holds letter
    Elias_coat: Das reicht heute nicht mehr. # fe_happy # shrugs
    Player: Dann muss Mama Strafporto zahlen. Das wird ihr gefallen. Da kann sie sich über was ärgern. # fe_happy
- "lantern":
    Narrator: Zwischen euch auf dem Boden steht die Laterne von Tomas Arden. Elias hat einen neuen Docht eingezogen. # elias fe_neutral # player fe_neutral
    Elias_coat: Sie muss in der Nacht zu den Felsen runter sein, um sie zu holen. Mit einem Seil. Ganz allein. # fe_sad
    Player: Und dann hat sie sie für dich aufgehoben. # fe_shy
- else:
    Narrator: Du hast das Foto an die Scheibe geklebt. Immer wenn der Lichtstrahl vorbeikommt, scheint er durch den Papierstreifen, und da ist sein Gesicht. # player fe_happy # elias fe_surprised # FadeToBG lantern_photograph # aside
    Player: Da ist er ja. # fe_happy # FadeToBG moment_keeps
    Elias_coat: Ich hab seine Ohren. Das hab ich ihm nie verziehen. # fe_happy # chuckles
}
Elias_coat: Montag geht die Fähre. Ich muss das Klavier zurückbringen. # fe_reads # player fe_sad
Elias_coat: Ich könnte jemanden brauchen, der sich dranlehnt. # fe_shy # player fe_shy # FadeToBG moment_lean
* [FREE c3_stay „Ich lasse lieber das Licht an.“]
    ~ stays = 1
    Player: Ich bleibe lieber und lasse das Licht an. Jemand muss da sein. # fe_happy
    Narrator: Er nickt, mehrmals. Er scheint etwas auszumessen. # elias fe_happy # elias nods
    Elias_coat: Deine Dachrinnen müssten gemacht werden. Donnerstags? # fe_happy
    Player: Donnerstags. Spielst du Dame? # fe_happy
    Elias_coat: Schlecht. Seit neun Jahren. # fe_happy # shrugs
* [FREE c3_back „Ich fahre. Und ich komme wieder.“]
    Player: Ich fahre und hole meine Sachen. Und dann komme ich wieder. # fe_happy
    Elias_coat: Das sagen die Leute auf Fähren so. # fe_sad
    Player: Ich kaufe eine Rückfahrkarte. Andersrum. # fe_happy
    Narrator: Er braucht einen Moment. Dann siehst du zum ersten Mal, wie er aussieht, wenn er lacht. # elias fe_happy # elias chuckles
* { elias >= 3 } [FREE c3_kiss Ihn küssen]
    ~ stays = 1
    Narrator: Du sagst nichts. Davon habt ihr beide schon so viel gesagt, dass ihr gut darin seid. # player fe_shy # elias fe_shy
    CMD FadeToBG moment_lamplight
    Narrator: Der Lichtstrahl dreht sich. Dunkel. Er schmeckt nach Salz und Bleistift. Hell. Dunkel. Hell.
    CMD FadeToBG moment_keeps
    Elias_coat: Ist das ein Ja zum Klavier? # fe_shy # player fe_shy
    Player: Es ist ein Nein zur Fähre. # fe_happy # denies
    ~ kissed = 1
- Narrator: Die Uhr im Fuß der Lampe zeigt zehn vor zehn. Es ist eine Wärteruhr. Sie geht nie falsch. # player fe_neutral # elias fe_neutral # aside # FadeToBG lantern_clock
{ ending == "lamp":
    Player: Schon? Jetzt würde sie im Logbuch schreiben. # fe_shy # FadeToBG moment_keeps # elias fe_neutral
- else:
    Player: Zehn vor zehn. Jetzt würde sie im Logbuch schreiben. # fe_shy # FadeToBG moment_keeps # elias fe_neutral
}
CMD PlayMusic lantern_mystery
CMD PanToBG sea_signal
Narrator: Du siehst hinaus, wie sie hinausgesehen haben muss. Heute Nacht ist kein Boot auf dem Wasser. Das hat Jonah gesagt.
Narrator: Weit draußen, wo nichts ist, geht ein kleines Licht an. # instant_emotion
Narrator: Es geht aus. Es geht wieder an, genauso lange.
Elias_coat: Nein. # fe_surprised # player fe_surprised # FadeToBG sea_signal # with player # denies
Narrator: Und dann noch einmal. Kurz. # player fe_surprised # elias fe_surprised
Elias_coat: Das Signal hat seit zwanzig Jahren keiner benutzt. # fe_surprised
Narrator: Drei Männer haben sie gefunden, in jenem Winter. So steht es auf dem Stein. Drei, und einen Namen. # player fe_sad # elias fe_sad # FadeToBG moment_matches
Narrator: Lang. Lang. Kurz. # player fe_surprised # elias fe_surprised
Narrator: Du nimmst seine Hand. Mit der anderen greifst du hinter dich, nach den Streichhölzern.
Player: Ich setz den Kessel auf. # fe_neutral
-> END

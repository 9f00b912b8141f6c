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
Narrator: El viernes, todo Saltmere desayuna en el suelo. El maestro dice que es bueno para la espalda. No consigue levantarse.
Mira: ¡Hay panecillos! ¡Están quemados por la izquierda, y no quiero oír ni una palabra! # fe_happy # holds bread # with player # player fe_happy
Narrator: Donde estaba la ventana hay una vela de barco. Alguien ha pintado en ella, en letras grandes: «DULCES». «Y DEMÁS» no cupo. # aside
Narrator: Corvin está en la cocina, con agua caliente hasta los codos. Hay cuatrocientas tazas. Va por la noventa, y la mira al trasluz. # with corvin_apron # corvin holds cup # mira holds nothing # FadeToBG moment_cups # corvin fe_reads
Corvin_apron: He disuelto la Compañía del Puerto. Han sido diez minutos. En la junta estaba yo solo. # fe_happy # holds cup
Player: ¿Y el muelle? # fe_neutral
Corvin_apron: Se lo he dejado a los que están encima. Me pareció lo más sencillo. Me han puesto a fregar. # fe_neutral # holds cup # player fe_happy
Mira: ¡Lo pidió él! Que si podía quedarse hasta que esté todo limpio. Le dije: Corvin, esto es una panadería. No va a estar limpio nunca. # fe_happy
Corvin_apron: Con eso contaba. # fe_shy # player fe_happy # holds cup
{ mirrors:
    Narrator: Tras el mostrador hay doce espejos, altos como puertas. Hay ochocientas personas en el suelo. Todas se están pasando la mantequilla. # mira fe_happy # corvin fe_happy # player fe_happy # FadeToBG cafe_floor # aside
}
Narrator: Todos miran la mano de Elias, y no quieren que se les note. Se la ha lavado. Aún queda algo de blanco en las líneas. # without corvin mira # with elias # elias fe_shy # FadeToBG moment_butter # player fe_neutral
Player: ¿Quieres volver a salir? # fe_neutral # elias fe_reads
{ first == "elias":
    Narrator: Tienes su manga entre dos dedos. De ahí lo sacaste del agua. Todavía no has terminado del todo. # player fe_shy
- else:
    Narrator: Ansel te sostiene la mantequilla. Lleva las palmas vendadas con un trapo de cocina. Se lo ataste tú, y no deja que se lo cambien. # player fe_shy # FadeToBG cafe_floor # with player elias ansel # ansel fe_happy
}
Elias: No. # fe_neutral # player fe_neutral # FadeToBG moment_butter
Narrator: Esperas. Ya sabes cuánto hay que esperar con él. Son dos panecillos y media taza. # player fe_happy
Elias: Si ahí fuera hay alguien con un pincel, ve la lámpara. Sabrá que estamos en casa. # fe_shy # player fe_neutral
Elias: Yo ya he ido y he llamado. Ahora le toca a él. # fe_happy # player fe_happy
-> emptied

=== emptied ===
CMD FadeToBG cafe_floor_table
-> five

=== five ===
CMD PlayMusic lantern_mystery
Narrator: Cuando los demás se van, quedan cinco alrededor de la puerta del horno. Está puesta sobre dos cubos, y es la única mesa del pueblo.
Narrator: Está Elias, cuyo padre era el segundo de a bordo. Está Mira, cuyo padre no sabía hablar bajo. # elias fe_neutral # mira fe_happy # FadeToBG moment_iron_sheet
Narrator: Está Corvin, cuyo padre no abría las cartas, y Ansel, cuyo padre tenía prisa. Y tú. # alone # corvin fe_shy # ansel fe_reads # player fe_neutral
Ansel: Tengo que mandar un informe. Lo he escrito nueve veces. Siempre sale mi padre. # fe_neutral # player fe_sad
Narrator: Pone una hoja de papel sobre el hierro. Todos la conocen. [i]«Yo, Hester Pell, farera, me quedé dormida.»[/i] # ansel holds page # mira fe_reads # ansel fe_reads # player fe_reads # FadeToBG moment_confession
CMD ShowItem paper_two
Mira: ¡Quémalo! ¡Si tenemos el horno! # fe_angry # ansel fe_surprised # FadeToBG moment_iron_sheet # player fe_neutral
Ansel: Si lo quemo, no hay ningún papel. Entonces solo queda lo que dice la gente. Y la gente dice que se durmió. # fe_neutral # holds page
Elias: Entonces hace falta otro. # fe_angry # without mira
Narrator: No hay papel. Ha ardido todo. Al final Ansel le da la vuelta a la hoja. El reverso lleva veinte años vacío. # ansel fe_reads # player fe_reads # FadeToBG moment_blank
Ansel: Papel uno: «El barco estaba podrido.» Papel dos: «La farera se durmió.» # fe_neutral # holds page
Player: Papel tres. # fe_angry
Narrator: Te da el lápiz. Pone «Mutua del Norte», en oro. Está húmedo de su mano. # aside # FadeToBG iron_pencil
Corvin_apron: Antes de que empiece. El nombre de mi padre puede ponerlo. Ha llevado una vida muy cómoda. # fe_happy # player fe_surprised # ansel fe_surprised # FadeToBG moment_iron_sheet
Ansel: Y el del mío. # fe_neutral # holds page # player fe_shy # corvin fe_neutral
Mira: ¡Pero si tocó por nosotros! ¡Catorce años! ¡Nadie tiene por qué saber lo de los once minutos! # fe_angry # without corvin # ansel fe_reads # player fe_neutral
Ansel: Yo lo sé. # fe_sad # mira fe_sad
Tilda: Ponme a mí. «Se lo pidió Tilda.» Ya he esperado bastante. # fe_angry # alone # FadeToBG moment_radish
Narrator: Está en la puerta, naturalmente. Se está comiendo un rábano. # tilda fe_neutral
Narrator: Miras la página vacía. Si limpias un nombre, debajo hay otros tres. Todos tuvieron hijos. Los hijos te están mirando. # player fe_reads # FadeToBG moment_blank # ansel fe_neutral
* [FREE c10_all Escribirlo todo, con todos los nombres]
    ~ paper = "all"
    Narrator: Lo escribes como lo haría Jonah, en el orden en que pasó. Los pernos. Las tablas. El concierto. La lámpara, la tetera. «Lilas a las nueve.» # FadeToBG moment_iron_sheet
    Narrator: Ocupa los dos márgenes. Cuando lo lees en voz alta, nadie es del todo bueno, ni solamente malo. Suena a gente que has conocido. # player fe_reads
    Ansel: Has puesto que venía sin aliento. # fe_shy # player fe_neutral
    Player: Venía sin aliento. Me lo dijiste tú. # fe_neutral
* [FREE c10_hers Escribir una línea: estaba encendida]
    ~ paper = "hers"
    Narrator: Escribes: [i]«El nueve de noviembre, la lámpara estaba encendida.»[/i] Y dejas el lápiz. # player fe_reads # FadeToBG moment_iron_sheet
    Mira: ¿Y ya está? # fe_surprised # without tilda # ansel fe_surprised
    Player: Es lo único que no era cierto. Lo demás no es asunto de la Mutua. # fe_angry
    Narrator: Corvin mira la lona de la ventana. Ansel lee la línea varias veces. Parece que busca en ella a su padre. Encuentra el sitio donde no está. # ansel holds page # ansel fe_reads
    Ansel: Gracias. Yo lo sabré. Con eso somos bastantes. # fe_shy # holds page # player fe_neutral
* [FREE c10_log No escribirlo para ellos, sino en el diario]
    ~ paper = "log"
    Player: No pagaron un céntimo. ¿Por qué tendrían que quedárselo? # fe_angry # FadeToBG moment_iron_sheet
    { ending:
    - "lamp":
        Narrator: Traes el diario de la torre. Ahí está la página de la abuela, con los cuatrocientos nombres del pueblo alrededor.
    - "shared":
        Narrator: Traes el diario de la torre. Entre el ocho y el diez solo hay un filo de papel. La página está en un tarro de mermelada, con un lazo. # FadeToBG moment_log
    - else:
        Narrator: Traes el diario de la torre, y de tu bota la página de la abuela. Encaja en su filo como una mano en un guante. # FadeToBG moment_log
    }
    Narrator: Pegas el papel tres detrás del ocho, con harina y agua. # player fe_shy
    Narrator: Ahora por un lado está la mentira, y por el otro, con tu letra, está todo. No se puede leer lo uno sin ver lo otro al trasluz.
    Tilda: Ese es su sitio. Quien quiera saberlo, que suba las escaleras. # fe_neutral # FadeToBG moment_radish
- Narrator: Luego firman. Cinco nombres, uno debajo de otro. Con el de Tilda, seis. El suyo es el más pequeño, y atraviesa el papel. # player fe_reads # ansel fe_shy # FadeToBG iron_signed
Narrator: «Hace falta un testigo», dice Ansel. Así que traen al sobrecargo. Escribe HESTER PELL arriba, tan grande que se sale a la mesa. # without tilda mira # with purser ansel # purser fe_shy # FadeToBG iron_witness # player fe_happy
-> cushion

=== cushion ===
{ sat_with_tilda:
    Narrator: Al salir, Tilda te planta algo en los brazos. Es un cojín. No es del todo redondo, y se nota que ha maldecido en cada puntada. # without mira ansel purser # player fe_surprised # FadeToBG cafe_floor_table # with player tilda
    Tilda: Para el escalón. Te sentaste ahí conmigo, bajo la lluvia, y no dijiste una palabra. Es malo para los riñones. # fe_angry # player fe_shy
    Narrator: Ha hecho dos. # player fe_happy
}
-> stone

=== stone ===
CMD FadeToBG cape_road_mason
CMD PlayMusic harbor_theme
Narrator: El sábado amanece claro, con un sol pequeño y frío. En la piedra del camino del cabo hay un viejo arrodillado en un cojín. Se lo ha traído él.
Narrator: «Yo medí bien, ¿sabes?», dice el cantero. «Entonces. Dijeron cuatro nombres. Pensé: hay un quinto que hemos perdido. Le dejé sitio.» # aside
Player: ¿Veinte años? ¿Y no dijo nada? # fe_surprised
Narrator: «Dije que había medido mal.» Sopla el polvo de la H. «Eso a un cantero le cuesta mucho decirlo.» # aside
{ paper:
- "hers":
    Narrator: Solo le diste una línea. Cabe, letra por letra: LA LÁMPARA ESTABA ENCENDIDA. # player fe_shy # aside # FadeToBG cape_road_lamp
- "log":
    Narrator: Cabe, letra por letra: HESTER PELL, FARERA. No pone nada más. Quien quiera saber lo que guardó, que pregunte. # player fe_shy # aside # FadeToBG cape_road_named
- else:
    Narrator: Cabe, letra por letra: HESTER PELL, FARERA. Debajo ha grabado algo muy pequeño. Hay que agacharse. Dice: «y H. M., pianista». # player fe_shy # aside # FadeToBG cape_road_pianist
}
Narrator: La gente sube por el camino. Hoy nadie entra por la puerta de atrás. Todos traen una col bajo el brazo, y ven que los demás también. # aside
Narrator: Da bastante vergüenza. Luego alguien se echa a reír. A mediodía hay sopa. # player fe_happy # with player
Narrator: Elias lleva una rosa en el bolsillo. Es la número veintidós. Mira la piedra, y luego a Ansel, que está un poco aparte, con su sombrero. # with elias ansel_hat # player fe_neutral # ansel fe_reads
Elias: ¿Dónde está enterrado tu padre? # fe_neutral # holds rose
Ansel_hat: Detrás de la fábrica de gas. Es una tumba sencilla. Mi madre pensó que él ya había tenido bastante. # fe_shy # elias fe_reads # player fe_sad
Narrator: Elias le da la rosa. Se la da como se pasa un formón, con el mango por delante. # elias holds nothing # ansel fe_surprised # FadeToBG moment_given # elias fe_reads
CMD ShowItem wooden_rose
Elias: En esa, la veta está bien. # fe_neutral # with player ansel_hat # ansel fe_shy # player fe_happy
Narrator: Ansel se quita el sombrero, para tener dónde ponerla. Y así la lleva hasta el pueblo, con las dos manos. # ansel fe_reads # FadeToBG moment_in_hat
Jonah: Perdonen. He traído una cosa. Es corta. # fe_shy # without ansel # player fe_surprised # FadeToBG moment_forecast
{ heard_gran:
    Narrator: Es la grabadora, en una carretilla. Esta ya la conoces. «Oeste, cuatro. Por la tarde despejará, si una tiene paciencia.» # player fe_shy # elias fe_neutral
    Narrator: Pero ahora la escuchan cuatrocientas personas, con coles. «¿Ha llegado el correo?», pregunta ella.
    Narrator: El sobrecargo se quita la gorra. «Está en camino, Hester», dice. # without elias # with purser # purser fe_sad
- else:
    Narrator: Es la grabadora, en una carretilla. Jonah te mira. La tapa lleva tu nombre. «Ahora», dices. # player fe_neutral
    Narrator: «Faro de Saltmere», dice tu abuela. «Oeste, cuatro. Por la tarde despejará, si una tiene paciencia.» Detrás hay una tetera. La reconocerías siempre. # player fe_shy
}
Narrator: Y despeja. Se ve a millas de distancia. Ahí fuera no hay nadie. # player fe_sad
-> noon

=== noon ===
CMD FadeToBG {paper == "hers":cape_road_soup_lamp|cape_road_soup}
-> ladle

=== ladle ===
Narrator: La sopa está en un barreño, sobre el fuego del cantero. Es de col.
Narrator: La anciana señora Frost te da el cucharón. «Alguien tiene que hacerlo», dice. «Yo llevo un bastón en cada mano.» # with player frost_scarf # player fe_surprised # player holds spoon
* [FREE c10_stir Remover]
    ~ soup = 1
    Narrator: Remueves, y piensas en muchísimas cosas. Al cabo de un rato empieza a oler. Detrás de ti, cuatrocientas personas empiezan a hablar del tiempo. # frost fe_happy # player fe_reads
* [FREE c10_stand Dejarla en paz]
    ~ soup = 2
    Narrator: Te quedas ahí, con un cucharón, sin hacer nada. Es más difícil de lo que parece. «Eso es», dice la señora Frost. «Casi nadie sabe.» # player fe_shy # frost fe_happy
- -> last_night

=== last_night ===
CMD FadeToBG cottage_floor
CMD PlayMusic cottage_clock
Narrator: El barco llega mañana. El capitán trae carbón, y correo, y algo grande en cubierta. Cuando Jonah pregunta qué es, solo se ríe. # FadeToBG moment_savings # mira fe_happy
Narrator: También hay carta de la casa de alquiler. Quieren que les devuelvan el piano, o cuarenta libras. # player fe_surprised
Ansel: Las he pagado. Tenía unos ahorros. Eran para una hermana. # fe_shy # player fe_sad
Mira: ¿Me has comprado un [i]piano?[/i] # fe_surprised
Ansel: Tendrías que compartirlo con las otras tres. # fe_happy # mira fe_surprised # player fe_happy
Elias: ¿Y dónde lo ponemos? # fe_neutral # without mira
Narrator: Lo piensan todos. El astillero no tiene puertas, y el café no tiene ventana. Por el tejado de los Lisle entra la luna. # mira fe_reads # ansel fe_reads # elias fe_reads
Narrator: Entonces, uno tras otro, todos miran hacia arriba. # player fe_surprised # ansel fe_surprised # elias fe_surprised # FadeToBG moment_upward
Elias: No. # fe_angry # player fe_happy # ansel fe_happy
Tilda: Ciento doce escalones. # fe_neutral # without ansel # elias fe_angry # FadeToBG moment_savings
Elias: Es redonda. Es una escalera [i]redonda[/i]. # fe_angry # player fe_happy
Corvin_apron: Creo que aquí hay un caballero que carga. # fe_happy # without tilda # elias fe_angry # player fe_happy
* [FREE c10_supper Dejarlo por ahora, y cenar]
    -> supper
* [PRICE_TIER 3 ID c10_piano «Traigan a todo el mundo.»]
    ~ piano_up = 1
    ~ elias += 1
    ~ ansel += 1
    -> up

=== supper ===
CMD PlayMusic lilacs_at_nine
Narrator: Así que cenan. Es una última cena con sopa, en el suelo. Cada cual tiene un cojín, y todos se lo dan a Tilda. # elias fe_reads
Narrator: Está sentada sobre siete cojines, como una princesa, y está furiosa. # aside # FadeToBG moment_cushions
{ continental == 0:
    Narrator: Ansel tararea mientras friega. Es la melodía lenta que su padre tarareaba al afeitarse. Sube, y se para. # without tilda # FadeToBG moment_sings # ansel fe_neutral # corvin fe_happy
    Corvin_apron: ¿Sabe usted que hay más? # fe_happy # without elias # ansel fe_surprised # player fe_surprised
    Ansel: No. Él siempre había llegado a la barbilla. # fe_shy # without elias tilda # corvin fe_surprised
    Corvin_apron: Mi madre la bailaba. La tocaban al final, en el Continental. Quiere decir que te vayas a la cama. # fe_shy # ansel fe_surprised # player fe_surprised
    CMD PlayMusic lilacs_answered
    Narrator: Y Corvin se la canta, con una voz fina y correcta, a un plato sopero. Baja ocho notas, y ya está en casa. # player fe_shy # corvin fe_neutral # ansel fe_neutral
    Narrator: Ansel ha dejado correr el grifo. Tarda mucho en cerrarlo. # ansel fe_shy # aside # FadeToBG cottage_tap
    Ansel: Todas las mañanas. Nos estaba diciendo que había acabado de trabajar. # fe_shy # player fe_sad # FadeToBG moment_sings
- else:
    Narrator: Ansel tararea mientras friega. Es la melodía lenta. Ahora la tararea siempre hasta el final. Mira hace la segunda voz, un poco demasiado alto. # without tilda elias # ansel fe_happy # mira fe_happy # player fe_happy # with player ansel mira # FadeToBG cottage_floor
}
Narrator: A las diez menos diez se callan todos, sin que nadie diga nada. Pones la tetera. Larga, larga, corta. Ahí está. # without mira corvin # player fe_surprised # ansel fe_surprised # with elias # elias fe_surprised # FadeToBG moment_savings
Elias: Puntual. # fe_shy # player fe_happy # ansel fe_neutral
Narrator: Se lo dice a la ventana, muy bajito. Luego pregunta si queda sopa. # elias fe_shy
-> sunday_best

=== up ===
CMD FadeToBG hill_unlit
Narrator: Vienen con cuerdas. Vienen con tablones, y mantequilla, y consejos. El sobrecargo ha traído su sextante. # with player # player fe_surprised
Narrator: «No entra», dice el carnicero. «Entrar, entra», dice el maestro, «pero no vuelve a salir.» Con eso queda decidido.
Elias: Bien. Fuera patas. Fuera tapa. Ansel, tú delante, y cuentas. ¡Los demás hacen lo que yo diga, y nadie se hace el gracioso! # fe_angry # player fe_surprised
CMD PlayMusic kettles
Narrator: Nunca lo habías oído gritar. Tiene una voz preciosa para eso. Debía de estar guardándosela. # player fe_shy
CMD FadeToBG moment_pushed
Narrator: Ocho hombres abajo, seis arriba y un piano en medio, de pie, como alguien a quien ayudan a volver a casa. En cada escalón dice algo.
Ansel: ¡Catorce! # fe_neutral # with player # player fe_surprised
Narrator: En el treinta se cae el párroco. No queda claro dentro de qué. Grita que sigan sin él. # player fe_happy
Ansel: ¡Cincuenta y ocho! ¡Cincuenta y nueve! # fe_surprised
Narrator: Se paran todos. Hay diecinueve personas y un piano colgados en una torre, pensando en lo mismo. # player fe_surprised # ansel fe_surprised # FadeToBG tower_piano
Elias: Esperen. # fe_neutral
Narrator: Se cuela por debajo del teclado. Se arrodilla, y saca del cinturón un martillo y cuatro clavos. Pum, pum. Se pone encima. Salta. # elias fe_reads
Elias: Eran solo cuatro clavos. # fe_shy # player fe_happy # ansel fe_happy # FadeToBG tower_stairs # with player ansel
Tilda: ¡Ese estaba suelto desde la guerra! ¡A mí me [i]gustaba[/i] suelto! ¿Cómo voy a saber ahora quién viene? # fe_angry # without ansel # player fe_surprised # elias fe_surprised
Player: Tendrán que saludar. # fe_happy
CMD FadeToBG lantern_piano_dark
CMD PlayMusic lilacs_answered
Narrator: En el ciento doce no te sientes los brazos. Pero ahí está, junto a la lámpara, con su pata de nogal, y queda el sitio justo para una banqueta. # aside
Narrator: Todos miran a Ansel. Niega con la cabeza. Aún tiene las manos en carne viva, por los remos. # ansel fe_shy # with player ansel
Ansel: Debería empezar el señor Arden. # fe_shy # FadeToBG moment_notes
Elias: Yo no toco. Yo cargo. # fe_neutral
Ansel: Son solo tres notas. Yo te digo cuáles. # fe_happy # player fe_happy # elias fe_surprised
Narrator: Elias se limpia el dedo en el pantalón. Lo pone en la tecla como lo pondría en un filo. Larga, toca. Larga. # elias fe_reads
Narrator: Miras el reloj. Son las diez menos diez. Nadie lo había planeado. # player fe_surprised
Narrator: Corta, toca Elias Arden. Y fuera, en el agua negra, como si hubiera estado esperando que se lo pidieran, contesta la luz. # ansel fe_surprised # elias fe_surprised # FadeToBG piano_signal
{ continental:
    Narrator: Entonces Ansel se sienta, después de todo. Toca la lenta, con dos dedos, y baja las ocho notas, y nadie quiere irse a la cama. # ansel fe_happy # player fe_shy # FadeToBG moment_notes # elias fe_happy
- else:
    Narrator: Entonces Ansel se sienta, después de todo, y toca con dos dedos lo que tarareaba su padre. No sabe el final. Pero en la escalera alguien lo tararea. # player fe_surprised # ansel fe_surprised # FadeToBG moment_notes
    Narrator: Es la anciana señora Lisle, subida en un cesto de pescado. «En el Continental cerraban con esa», dice. «Quiere decir: a la cama.» Nadie se va a la cama. # elias fe_surprised # ansel fe_shy # player fe_happy
}
-> sunday_best

=== sunday_best ===
CMD FadeToBG cottage_floor_day
CMD PlayMusic cottage_clock
Narrator: El domingo entra el sol en tu cocina y mira lo que llevas puesto. El barco llega antes de mediodía. # with player # player fe_reads
CMD OpenCloset memorial of1_ferry last_outfit
-> on_the_way

=== on_the_way ===
{ soup:
    CMD FadeToBG {paper == "hers":cape_road_day_lamp|cape_road_day}
    Narrator: Esta mañana todos bajan por el camino. Algunos llevan otra vez una col. Por si acaso. # with player # player fe_happy
    { soup == 1:
        Narrator: «Fue una buena sopa», dice el carnicero al pasar. «Y no nos gusta hablar de eso.» # player fe_surprised
    - else:
        Narrator: La mujer del carnicero te pide la receta. Le dices que no hiciste nada. Lo apunta. # player fe_happy
    }
    { hat == 1:
        Narrator: La niña pequeña lleva el sombrero de Corvin. Le llega a la barbilla. «Es prestado», dice desde dentro. «Hasta que crezca.» # player fe_happy # FadeToBG moment_lent
    }
    { hat == 2:
        Narrator: El sombrero de la niña pequeña está en el cementerio, sobre las coles. «La señora siempre tenía que salir con lluvia», dice la niña. «Solo se lo presto.» # aside
    }
    { sheep == 1:
        Narrator: A tu lado camina una oveja. Pensabas irte antes del lunes. Y ahora Lunes viene contigo a ver el barco. # player fe_reads
    }
    { sheep == 2:
        Narrator: Delante de todos va una oveja, con la barbilla alta. La gente le deja sitio. A una duquesa no se la atosiga. # player fe_happy
    }
}
-> plank

=== plank ===
{ seat == 2:
    Narrator: Junto a la verja están los dos viejos, sentados en una tabla llena de nombres. «Es una buena tabla», dice uno. «Era un buen banco», dice el otro. # aside # FadeToBG quay_waving
}
-> sunday

=== sunday ===
CMD FadeToBG quay_waving
CMD PlayMusic harbor_theme
Narrator: El domingo está el pueblo entero en el muelle, y esta vez saluda.
CMD FadeToBG moment_downhill
{ pedals == 2:
    Narrator: Mira baja la cuesta en una bicicleta roja, con los pies fuera de los dos pedales, tocando el timbre. La gente salta. Lleva esperándolo desde los siete años.
- else:
    Narrator: Mira baja la cuesta en una bicicleta roja con un solo pedal. Da media vuelta, y descansa. Ella dice que así da tiempo a pensar.
}
CMD FadeToBG quay_waving
Narrator: El ferri trae carbón. Trae correo. Y en cubierta, bajo una lona, apilado hasta el puente, hay algo con muchísimas patas. # aside
Ansel: Hice una llamada. Espero que no le importe a nadie. Las iban a tirar. # fe_shy # with player # player fe_surprised
CMD FadeToBG quay_plush
Narrator: Cae la lona. Son sillas. Hay cuatrocientas doce, blancas y doradas, con terciopelo rojo y una C llena de rizos en cada respaldo. # FadeToBG quay_plush # aside
Mira: ¿De qué es la C? # fe_surprised # with player ansel # player fe_surprised # FadeToBG quay_chairs
Ansel: El Continental cierra el salón de baile. # fe_neutral
Narrator: Tarda en correr la voz. La ves ir de cara en cara, por el muelle. Eso es lo que él miraba, cuatro noches por semana. Todos esos respaldos. # ansel fe_shy # mira fe_surprised # player fe_sad
Narrator: La primera en sentarse es la anciana señora Frost. Ahí mismo, en el borde, con los bastones en el regazo, como una reina en una regata. # without mira # with frost # FadeToBG moment_regatta
Frost: Vaya. A él le habría gustado ver quién las ocupa. # fe_happy # player fe_shy # ansel fe_happy
Narrator: El ferri vuelve a salir dentro de una hora. El sobrecargo pasa con su lista. Se detiene ante Ansel, y tose. # without frost mira # with purser ansel # purser holds list # ansel fe_neutral # FadeToBG quay_chairs
Purser: No tiene usted billete de vuelta, señor. # fe_neutral # holds list # player fe_sad
Ansel: No. Lo tiré al llegar. Venía mareado. Pensé que no lo iba a necesitar nunca. # fe_shy
Narrator: El sobrecargo hojea sus papeles. Moja el lápiz. # purser fe_reads
Purser: Aquí tengo uno sin usar. Está a nombre de un piano. # fe_shy # holds ticket # ansel fe_surprised # player fe_happy # FadeToBG moment_ticket
Ansel: Tengo que presentar la renuncia. Y está la planta. Y alguien tiene que decirle a mi madre para qué eran las camisas. # fe_neutral # player fe_sad
Narrator: Así que queda una hora. De pronto todos tienen mucho que hacer con las sillas, al otro lado del muelle. Lo hacen de un modo que se nota mucho. # player fe_shy # FadeToBG quay_chairs # aside
Elias: Tengo una cosa para ti. En el astillero. No tardamos. # fe_shy # without purser # player fe_surprised # FadeToBG quay_chairs # with player elias ansel
Ansel: Yo quería preguntarte si me acompañas hasta la pasarela. Son cuarenta pasos. # fe_shy # player fe_surprised
Narrator: Y arriba, en el cabo, hay una lámpara a la que hoy nadie le ha quitado el polvo. # FadeToBG lighthouse_day # aside
* { elias >= 3 } [FREE c10_elias Ir con Elias]
    ~ chosen = "elias"
    -> with_elias
* { ansel >= 2 } [FREE c10_ansel Ir con Ansel]
    ~ chosen = "ansel"
    -> with_ansel
* [FREE c10_light Subir a la lámpara]
    ~ chosen = "light"
    -> with_light

=== with_elias ===
CMD FadeToBG boathouse_covered
CMD PlayMusic boathouse_plane
Narrator: Sigue sin haber puertas. En el banco de trabajo hay algo debajo de una lona. Él se pone delante, y luego al lado, y luego otra vez delante. # with player elias # elias fe_shy
Elias: Empecé el viernes. Me quedaba algo de madera. Lo habían quemado todo, pero esa no la había tocado nadie. # fe_neutral # player fe_happy
CMD FadeToBG moment_unveiled
Narrator: Retira la lona.
Narrator: Es una silla. Muy sencilla. Es de cedro, con algo de roble, y los brazos están justo a la altura de los tuyos. No preguntas cuándo los midió.
CMD FadeToBG moment_cedar
Player: En el muelle hay cuatrocientas sillas. # fe_happy # with elias # elias fe_shy # FadeToBG moment_cedar
Elias: Ya lo sé. Ya la había encolado. # fe_neutral # player fe_surprised
Narrator: Das una vuelta alrededor. Pasas el dedo por las juntas. Buscas el sitio donde falta algo. Siempre falta algo. # aside # FadeToBG boathouse_chair
Player: ¿Dónde está el otro pedal? # fe_happy # FadeToBG moment_cedar # elias fe_neutral
Elias: No hay. # fe_shy # player fe_surprised
Elias: Está terminada. # fe_neutral # player fe_surprised
Narrator: Se ha puesto blanco. Piensas en una bicicleta roja que colgó veinte años de una viga, para no tener que llevársela a nadie. # elias fe_surprised # player fe_shy
Player: Has terminado algo. # fe_shy
Elias: No me gustó. Es horrible. Das la última capa, y ahí te quedas. Y luego tienes que ir y dárselo a alguien. # fe_angry # player fe_happy
Narrator: Te sientas. No cruje. Mira hacia donde estaban las puertas, y el puerto, y la luz del cabo. # FadeToBG moment_seated
{ teeth == 0:
    Narrator: Metes la mano en el bolsillo. Todavía la tienes. Dejas la ficha negra en el brazo de la silla. «Dijiste que vendrías a buscarla», dices. # FadeToBG moment_kept
    Elias: Aquí estoy. # fe_happy # player fe_shy # FadeToBG moment_seated
}
CMD FadeToBG moment_chair
Narrator: Se arrodilla a revisar la pata trasera izquierda. A la pata trasera izquierda no le pasa nada. Así que le tomas la cara con las manos. Está llena de serrín.
Narrator: Es un beso largo, y concienzudo. Más o menos por la mitad, el ferri toca la sirena.
CMD FadeToBG moment_cedar
Elias: Podría hacer otra. Así habría dos. # fe_happy # player fe_shy
Player: ¿La terminarías? # fe_happy
Elias: Me tomaría mi tiempo. # fe_shy
-> one_ear

=== with_ansel ===
CMD PlayMusic warm_evening
Narrator: Son cuarenta pasos. Los da despacio. En una mano lleva la maleta. En la otra, una rosa de madera, y para ti no le queda ninguna libre. # ansel holds rose # ansel fe_shy # FadeToBG quay_chairs # with player ansel # player fe_happy
Narrator: A los veinte se para, y deja la maleta en el suelo. # FadeToBG moment_forty
Ansel: Voy a estar fuera tres semanas. Quizá cuatro. He hecho una lista de lo que me gustaría decirte. Tiene columnas. # fe_neutral # holds rose # player fe_happy # FadeToBG moment_forty
Player: ¿Hay una para las orejas? # fe_happy # ansel holds rose
Ansel: Hay una para las tuyas. # fe_shy # holds rose # player fe_shy
Narrator: Busca la lista. Se mira en todos los bolsillos. Está en el esmoquin, y el esmoquin cuelga del gancho de tu cocina. # ansel fe_surprised
Player: Te has dejado el esmoquin de tu padre. # fe_surprised
Ansel: Sí. Me pareció más seguro. Por un esmoquin hay que volver. # fe_shy # holds rose # player fe_happy
Narrator: El sobrecargo ha empezado a contar a los pasajeros. Hay uno. Lo cuenta muy despacio. # FadeToBG quay_chairs # with purser # purser holds list # purser fe_reads
Player: Dilo sin la lista. # fe_neutral # without purser # FadeToBG moment_forty
Narrator: Ves que tiene miedo. Junta las manos. Las vuelve a separar. En cada una hay un callo nuevo, y parece orgulloso de ellos. # ansel fe_reads # ansel holds nothing
Ansel: Siempre he dejado un hueco en la banqueta. Creía que era una costumbre. Me gustaría que fueras tú. # fe_shy # player fe_shy
CMD FadeToBG moment_gangway
Narrator: Lo besas en la pasarela. La sujeta Elias Arden. La sujeta muy derecha, y mira al cielo.
CMD FadeToBG moment_forty
Purser: El barco, señor. No es por meterle prisa. Es solo la marea. # fe_neutral # holds list # with player ansel # player fe_shy # ansel fe_happy
Ansel: A las diez menos diez te llamo. Si no es muy tarde para ti. # fe_happy # player fe_shy
Player: Estaré despierta. Soy la farera. # fe_happy
Narrator: Sube a bordo. Se queda en la popa, con la rosa, mirándote. No crees que parpadee hasta el continente. # FadeToBG quay_chairs # aside
-> one_ear

=== with_light ===
CMD FadeToBG lighthouse_ferry
CMD PlayMusic warm_evening
Player: Me gustaría. Con los dos. Pero tengo que ocuparme de la lámpara. # fe_shy # with elias ansel # elias fe_neutral # ansel fe_shy
Narrator: Los dos asienten. Es una respuesta que entienden. A tu espalda oyes que Elias le pregunta a Ansel si lo ayuda con la maleta. # elias fe_happy # ansel fe_neutral
Narrator: Llevas diez días en este pueblo. Has mentido por él, has quemado tus muebles por él. Y no has tenido una hora para ti. # without elias ansel # player fe_neutral
Narrator: En el escalón de la torre hay dos huecos gastados. Te sientas en el tuyo. # player fe_neutral
Narrator: Desde aquí ves irse el ferri. En la popa hay un hombre con algo pequeño y pálido. Otro suelta la pasarela, y levanta la mano. # aside
Tilda: Podrías haber tenido a cualquiera de los dos. # fe_happy # player fe_surprised # FadeToBG moment_noon
Player: Todavía puedo. No caducan. # fe_happy
Narrator: Ella resopla. Se sienta a tu lado. Tiene una naranja. La pela de una sola tira, como lo hace todo, y te da la mitad más grande. # tilda holds orange # tilda fe_reads
Tilda: Ella era igual. Tres se le declararon. Les decía: «Vuelve cuando haya luz.» # fe_neutral # holds orange
Player: ¿Y volvieron? # fe_happy
Tilda: Es un faro, niña. Siempre había luz. # fe_happy # holds orange # player fe_happy
Narrator: La naranja está fría y muy dulce. No habla ninguna de las dos. Casi nadie sabe.
-> one_ear

=== one_ear ===
{ rabbit:
    { piano_up:
        CMD FadeToBG lantern_piano_dark
    - else:
        CMD FadeToBG lantern_dark
    }
    Narrator: Antes de que anochezca subes a alguien por la escalera, dentro del abrigo. Es gris y tiene una oreja. Lo sientas junto al cristal. # with player # player holds rabbit # player fe_reads
    Narrator: Ya lo sacaste una vez para que viera la luz. Ha tardado veinte años. No ha parpadeado.
    Player: Ahora mira. # fe_shy # holds rabbit
}
-> night

=== night ===
CMD FadeToBG {piano_up:moment_windows|moment_windows}
CMD PlayMusic lantern_room
Narrator: Al anochecer giraste el interruptor. Abajo, las ventanas se fueron dorando, una tras otra, y en todas había un respaldo con una C llena de rizos. # player fe_happy # aside # FadeToBG moment_windows
Narrator: Suena el teléfono. «Radio del puerto», dice Jonah. «Tengo que ponerla en las cartas náuticas. Es un impreso: “Faro de Saltmere, fijo y encendido. Farera:”.» # player holds receiver # player fe_surprised # FadeToBG moment_keeper
Player: ¿Para qué quieren un nombre? # fe_neutral # holds receiver
Narrator: «Por si acaso», dice Jonah. # player fe_happy
Player: {player_name} Pell. # fe_happy # holds receiver
Narrator: Oyes el lápiz. Lo escribe bastante grande.
{ stays:
    { kissed:
        Narrator: Una vez le dijiste, aquí arriba, que era un no al ferri. Entonces no sabías a cuántas cosas ibas a decir que sí. # player fe_shy
    - else:
        Narrator: Una vez le dijiste a alguien, aquí arriba, que preferías quedarte a encender la luz. Entonces no sabías lo que pesa. # player fe_shy # FadeToBG lantern_room_town # aside
    }
- else:
    Narrator: Querías estar de vuelta el lunes. En el monedero sigue la nota, a lápiz. «Para el ferri de vuelta. Si no hay más remedio.» # player fe_shy
}
Narrator: Suena otra vez. Es la voz de los domingos, y esta vez hasta es domingo. «Solo llamo por el tiempo», dice tu madre. # FadeToBG moment_keeper # player fe_happy
Player: Está seco, mamá. Es la cuarta clase. # fe_happy # holds receiver
Narrator: «No voy a ir», dice tu madre. # player fe_sad # player holds receiver
Player: No. # fe_neutral # holds receiver
Narrator: «Solo pregunto qué se pondría una.» # player fe_happy
Narrator: Se lo dices. Le hablas de la sopa de guisantes. Cuando cuelga, te quedas un rato con el auricular. Está caliente por donde estaba la oreja. # player fe_shy
{ chosen:
- "elias":
    Narrator: Alguien sube por la escalera, con sopa, silbando algo que tiene lilas. Se pone detrás de tu silla. Es la única del pueblo que no lleva una C. # elias fe_happy # player fe_shy # player holds nothing # FadeToBG moment_upwards
- "ansel":
    Narrator: Suena por tercera vez. Son las nueve y cuarenta y nueve. «Sé que es pronto», dice una voz. «Quiero oírla contigo.» Detrás riegan una planta. # player fe_happy
    Narrator: Elias ha subido con la sopa. Te mira la cara, se quita la gorra ante el teléfono y le da las buenas noches. # with elias # elias fe_happy # FadeToBG moment_radio
- else:
    Narrator: Alguien sube por la escalera. Es Elias, con sopa, porque pasaba por aquí. Detrás viene Tilda, por la sopa. Les haces sitio. # with elias tilda # elias fe_happy # player fe_happy # player holds nothing # FadeToBG moment_radio
}
Narrator: Elias pone los tazones en el suelo, junto a la lámpara. Los cuentas. Sobra uno. # player holds nothing # player fe_reads # elias fe_sad # FadeToBG moment_third
Narrator: Nadie dice nada al respecto. # player fe_sad
CMD PanToBG {piano_up:piano_signal|sea_signal}
Narrator: Las diez menos diez.
Narrator: Larga.
Narrator: Larga.
Narrator: Y luego, tras un momento, como si hubiera tenido que tragar saliva: corta.
{ piano_up:
    Narrator: Elias alarga un dedo, sin mirar, y la toca de vuelta. Dos largas, una corta. Desde aquí, el piano tiene muy buenas vistas. # with elias # elias fe_shy
}
Elias: Ahí está. # fe_happy # instant_emotion # player fe_shy
Narrator: Pones el diario en las rodillas. Has afilado el lápiz. Una farera firma su noche, o no ha pasado. # alone # FadeToBG moment_bowls
Narrator: [i]«17 de noviembre. Lámpara encendida al anochecer. Viento del oeste, cuatro. Sillas.»[/i]
Narrator: Lo piensas. El haz gira, sobre los tejados, sobre la piedra, hasta donde deja de ser tuyo. # player fe_neutral
Narrator: [i]«Todos en casa menos uno»[/i], escribes. [i]«Tetera puesta.»[/i] # player fe_happy # aside # FadeToBG lantern_entry
-> END

// Mooring Lights, chapter 6: One of Four

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR honest = 0
VAR kissed = 0
VAR saved_boat = 0
VAR moved_piece = 0
VAR told_ansel = 0      // she told him herself what the money had been for
VAR saved_coal = 0      // the lamp went dark every other hour, to save coal
VAR organ = 0           // she pumped the organ for him at midnight
VAR phones = 0
VAR apple = 0        // who got Tilda's baked apple: 1 Elias, 2 Corvin

-> sixty_one

=== sixty_one ===
CMD FadeToBG moment_match
CMD PlayMusic lantern_mystery
Narrator: Le quedan doce cerillas. Es lo primero que te dice, para que sepas cuánto va a durar.
Ansel: Mi padre se llamaba Henry. Fue el hombre que vino aquí con los papeles. Supongo que la gente se acordará de él. # fe_shy # player fe_neutral
Player: Nunca han dicho cómo se llamaba. Solo dicen «el hombre del seguro». # fe_neutral
Ansel: Le habría gustado. Era muy tímido. # fe_happy # player fe_shy
Narrator: Se han sentado en la escalera, él en el sesenta y uno, tú en el sesenta y tres. El sesenta y dos está lleno de cerillas, recibos y su sombrero. # FadeToBG moment_sixty
Ansel: Murió hace seis años. Yo vacié su escritorio. De estos había ciento sesenta y ocho. # fe_neutral # holds ticket # player fe_surprised
Narrator: Es un resguardo de Correos, de un giro postal. A Saltmere. Hay cuatro por cada mes, sujetos con un alfiler. # player fe_reads # aside # FadeToBG tower_receipts
Ansel: Cuatro mujeres. Las mismas cuatro, cada mes, durante catorce años. Lo pagaba de su propia cartilla de ahorros. # fe_neutral # holds ticket # player fe_surprised # FadeToBG moment_sixty
Narrator: Ese dinero lo conoces. Has visto el libro de cuentas al que fue a parar. Te tapas la boca, como si tuvieras que toser. # player fe_surprised
Player: ¿Y para qué cree que era? # fe_neutral # ansel fe_reads
Ansel: Salía cuatro noches por semana. Se ponía un buen traje. Volvía a las dos de la mañana, y olía a cigarrillos de otros. # fe_shy # player fe_neutral
Ansel: Mi madre no preguntó nunca. Le planchaba la camisa. # fe_sad # player fe_sad
Narrator: Se apaga la cerilla. En la oscuridad, la frase siguiente le sale bastante deprisa. # FadeToBG moment_sister
Ansel: Creo que puedo tener una hermana. # fe_shy # player fe_surprised
Player: ¿...En Saltmere? # fe_surprised
Ansel: O cuatro. # fe_neutral # player fe_surprised
Narrator: Tardas un momento en encender otra cerilla. Él tiene una lista con columnas. «Haddad, M. Edad: encaja. Orejas: no concluyentes.» # FadeToBG moment_columns # player fe_reads
Player: ¡Por eso preguntó por las orejas de Mira! # fe_surprised
Ansel: Yo tengo las de mi padre. Se despegan por arriba. No me atrevía a pedirle a nadie que se quitara el sombrero. # fe_shy # holds list # player fe_happy
Narrator: No puedes reírte. Te agarras a la pared. Lleva seis años buscándola, y ha trazado con regla una columna para sus orejas. # player fe_happy
Ansel: ¿Puedo preguntarle si su madre recibió alguna vez un giro postal? # fe_neutral # player fe_neutral # holds list
Player: Mi madre nunca aceptó un céntimo de nadie. Lo habría devuelto. # fe_neutral
Ansel: Sí. No figura en ningún recibo. Volví a mirarlo después del segundo vals. Solo quería oírlo. # fe_shy
Player: ¿Lo siente? # fe_happy
Narrator: Mira la cerilla. # ansel fe_reads
Ansel: No. Fue un alivio enorme. # fe_happy # player fe_shy
Narrator: Se apaga. Durante un rato, ninguno de los dos enciende otra. # player fe_shy # FadeToBG moment_sister
-> in_the_dark

=== in_the_dark ===
CMD PlayMusic hush
-> decide

=== decide ===
Narrator: Todo esto tiene una respuesta sencilla. Eran viudas. Él les llevó un papel, y el papel les trajo dinero. # player fe_reads
Narrator: Pero si oye eso, preguntará qué decía. Y es de la Mutua del Norte, aunque la Mutua del Norte lo crea esquiando.
Ansel: Se ha quedado usted muy callada. # fe_neutral # player fe_shy
{ honest:
    Ansel: Unos escalones más abajo me dijo la verdad. No se lo he agradecido bastante. No pediré más. # fe_shy
}
* [FREE c6_tell «No son las mujeres de su padre, Ansel.»]
    ~ told_ansel = 1
    ~ ansel += 1
    Player: No son las mujeres de su padre. Son las viudas. Del Constance. # fe_neutral
    Narrator: Oyes que deja la lista. # ansel fe_surprised # FadeToBG moment_her_ears
    Ansel: Las cuatro. # fe_surprised
    Player: Era por los hombres. Venía del seguro. Él solo lo mandaba. # fe_neutral
    Ansel: ¿De una cartilla de ahorros? # fe_angry # player fe_shy
    Player: A lo mejor así era más rápido. # fe_shy
    Ansel: En la Mutua nada es nunca más rápido. # fe_neutral # player fe_neutral
    Ansel: Comprendo. Entonces no tengo... Comprendo. # fe_sad # player fe_sad
    Narrator: Está callado tanto tiempo que crees que está contando. Cuando vuelve a hablar, es con el sesenta y dos. # ansel fe_reads
    Ansel: Ya me había encariñado con ella. Con la de las orejas. # fe_shy # player fe_sad
* [FREE c6_keep Dejar que busque a su hermana]
    Player: No haría más que adivinar. # fe_reads # FadeToBG moment_sister
    Ansel: Claro. # fe_neutral
    Ansel: Le he comprado un regalo. ¿Es una tontería? No se puede llegar con las manos vacías, después de veinte años. Es un barómetro. # fe_shy # player fe_reads
    Narrator: Dices que no es una tontería. Es lo primero que has dicho en todo el día que no vas a tener que recordar.
- Narrator: Sobre ustedes zumba la lámpara. Él enciende una cerilla y cuenta las demás. Quedan cinco. Tiene pinta de querer saberlo. # FadeToBG moment_match # ansel fe_reads
-> bad_nights

=== bad_nights ===
{ honest:
    Narrator: La cerilla sigue encendida. Abre su propia libreta. «Fue una mala noche», de arriba abajo, cada una con su hora. # ansel fe_reads # player fe_shy # aside # FadeToBG tower_sentences
    Ansel: Para un informe necesitaría esta página. # fe_neutral # holds notebook # FadeToBG moment_match
    Player: ¿Y va a escribirlo? # fe_neutral
    Ansel: Hoy alguien me ha dicho algo cierto. No puedo archivarlo con estas. # fe_happy # holds notebook # player fe_shy
    Narrator: Acerca la página a la cerilla. Y así suben los últimos cincuenta escalones, a la luz de todas esas malas noches. # ansel fe_reads
}
-> top

=== top ===
CMD FadeToBG lantern_room_mugs
CMD PlayMusic lantern_room
Narrator: Aquí arriba hay tanta luz que los dos se miran los pies. Cuando vuelves a ver, en el taburete hay dos tazas. # with player ansel # player fe_reads # ansel fe_reads
Narrator: Una tiene una H. En la otra han pintado una A, en esmalte, un poco torcida. Del asa cuelga una etiqueta de equipaje. # aside # FadeToBG lantern_initials
CMD ShowItem enamel_mug
Narrator: [i]«Señor Moon: Su padre pasó aquí una hora sin saber qué decir, así que contó los anillos del cristal. H.»[/i] # with player ansel # ansel holds mug # FadeToBG lantern_room_mugs # ansel fe_reads # player fe_reads
Ansel: ¿Cuántos hay? # fe_surprised # holds mug
Player: No lo sé. No lo dice. # fe_neutral
Narrator: Él da la vuelta a la lámpara con un dedo en el aire. Te apartas. Da dos vueltas. A la tercera ya no cuenta. # player fe_happy # ansel fe_neutral # ansel holds nothing
Ansel: Treinta y uno. # fe_surprised # player fe_neutral
Narrator: Abre la libreta negra. Busca la página y la acerca a la luz, para que veas. Solo hay un número. Es el treinta y uno. # aside # FadeToBG lantern_number
Ansel: Yo pensaba que era una suma de dinero. # fe_shy # holds diary # FadeToBG lantern_room_mugs # with player # player fe_neutral
Player: ¿Y qué más dice? # fe_neutral
Ansel: No lo puedo leer todo. Se mojó. Al principio hay páginas pegadas. # fe_neutral # holds diary
Narrator: Al bajar se lleva la taza. La lleva del asa, derecha, aunque no tiene nada dentro. # ansel holds mug # player fe_shy # ansel fe_reads
-> dry_clothes

=== dry_clothes ===
CMD ForceWearOutfit of2_knit
-> mira

=== mira ===
CMD FadeToBG cafe_parcel
CMD PlayMusic cafe_oven
Narrator: Martes. Ahora sopla de lado. Mira ha clavado el letrero a la pared, y le sirve sopa a quien consiga llegar a la puerta. # with player mira
{ told_ansel:
    -> mira_knows
- else:
    -> mira_sister
}

=== mira_sister ===
Narrator: Ansel se ha puesto corbata. Lleva un paquete con un lazo. Pregunta si podría hablar con la señorita Haddad en un sitio tranquilo. # ansel fe_shy # player fe_surprised # FadeToBG moment_brother
Mira: ¿Es por lo del vinagre? # fe_happy # player fe_shy
Ansel: Es por su madre. ¿Mencionó alguna vez a un caballero del continente? # fe_neutral
Mira: ¿Qué madre? ¿La mía? # fe_surprised
Ansel: Tenía unas orejas como estas. # fe_shy # mira fe_surprised
Narrator: Estás ante el mostrador con una cuchara en la boca. Podrías pararlo. Bastarían cuatro palabras. Las cuentas. # player fe_reads
Ansel: Señorita Haddad, creo que soy su hermano. # fe_shy
Narrator: Detrás de él, un plato de sopa se detiene en el aire. # player fe_surprised # mira fe_surprised
Narrator: Y la cara de Mira, que siempre hace nueve cosas, hace una sola. Se abre. No sabías que llevara todos estos años esperando a alguien. # mira fe_shy # player fe_sad
Mira: Siempre quise... Yo ponía un plato. Para uno más. Decía que estaba embarcado. # fe_shy # ansel fe_happy
Mira: Pero papá... Un momento. ¿Qué estás diciendo de mi madre? # fe_angry # ansel fe_surprised
Player: Oye, Mira. Está equivocado. Cree que el dinero era... Ansel, es hija de una viuda. Todas lo son. Del barco. # fe_sad # mira fe_surprised # ansel fe_surprised
Narrator: Se pone rojo del cuello para arriba. Deja el paquete en el mostrador y lo gira, para que el lazo quede hacia ella. # ansel fe_shy # mira fe_surprised # player fe_sad # FadeToBG moment_brother
Ansel: He insultado a sus padres. A los dos. Lo siento muchísimo. Es un barómetro. # fe_shy # mira fe_sad # player fe_reads
Narrator: Mira contempla el paquete. Luego te contempla a ti, bastante más rato. # mira fe_angry # FadeToBG cafe_parcel # with player mira # player fe_shy
Mira: Tú lo sabías. Y dejaste que se pusiera [i]corbata.[/i] # fe_angry # player fe_shy # ansel fe_sad
-> mira_after

=== mira_knows ===
Narrator: Ansel se quita el sombrero y se queda junto a la puerta. No ha dormido en toda la noche. Pregunta si puede dar otra vez los buenos días, bien. # alone # with ansel_hat # ansel fe_shy
Mira: Ya los diste ayer. Te salieron muy bien. # fe_surprised # with player
Ansel_hat: Ayer no sabía a quién se los daba. Mi padre vino aquí con un papel. Creo que hablaba del suyo. # fe_neutral # mira fe_surprised # player fe_neutral
Narrator: Le habías dicho que vendría. No le habías dicho qué hacer con las manos. Se quita el delantal, y se lo vuelve a poner. # mira fe_reads
Mira: Está ahí. # fe_shy
Narrator: Junto al horno hay una foto. Nunca la habías mirado de cerca: un hombre con muchos dientes, que sujeta a una niña por los tirantes, como un bolso. # mira fe_shy # player fe_neutral # aside # FadeToBG cafe_father
Ansel_hat: ¿Cómo era? # fe_shy # FadeToBG moment_family
Mira: Ruidoso. No sabía hablar bajo. Una vez despertó a toda la calle para decirme que nevaba. # fe_happy # ansel fe_happy # player fe_happy
Mira: La gente me pregunta si me acuerdo de él. Tú me preguntas cómo era. No es lo mismo. # fe_shy # ansel fe_neutral # player fe_happy
Narrator: Ansel pone un paquete en el mostrador. Lo compró para otra persona, dice, que al final no estaba. Es un barómetro. # ansel fe_shy # FadeToBG moment_brother # mira fe_reads
Mira: ¿Qué marca? # fe_reads # FadeToBG moment_family
Ansel: «Tempestad.» # fe_reads # player fe_happy
Mira: Bueno. Mentiroso no es. # fe_happy
-> mira_after

=== mira_after ===
Narrator: Lo cuelga junto a su padre. Da unos golpecitos en el cristal, como hace todo el mundo. La aguja no se mueve. # aside # FadeToBG cafe_barometer
Mira: ¿Cuánto tiempo creíste que la tenías? ¿Una hermana? # fe_neutral # FadeToBG moment_family
Ansel: Seis años. # fe_neutral # player fe_sad # mira fe_surprised
Mira: ¿Y así, sin más, ya no la tienes? ¿Entre dos platos de sopa? # fe_angry
Narrator: A él no se le ocurre qué contestar. Ella trae un taburete del fondo y lo pone al final del mostrador, donde se sienta la familia. # ansel fe_shy
Mira: No hace falta ser pariente. Basta con secar platos. # fe_happy # ansel fe_surprised # player fe_happy
Narrator: Le tira un trapo de cocina. Él lo atrapa, y lo dobla, y entonces ve para qué es. # FadeToBG moment_towel # ansel fe_surprised
-> store_room

=== store_room ===
CMD FadeToBG cafe_store
CMD PlayMusic warm_evening
-> flour

=== flour ===
Narrator: Más tarde te mete en la despensa tirando del cinturón, y cierra la puerta. Está oscuro, y hay muchísima harina. # FadeToBG moment_sacks # mira fe_happy # player fe_surprised
Mira: Ahí fuera hay dos hombres. En mi sopa. Uno mira la puerta, por si vuelves. El otro está secando la puerta. # fe_happy
Player: No es lo que piensas. # fe_shy
Mira: ¡Es lo que pienso desde el domingo! ¡Tengo ojos! ¡Llenos de harina, pero los tengo! # fe_happy # player fe_shy
{ told_ansel == 0:
    Narrator: Entonces se para. Entre los sacos hay silencio. # mira fe_sad # player fe_shy
    Mira: Lo de la hermana podrías habérmelo dicho. No lo digo por el pueblo. Lo digo por mí. # fe_angry # player fe_sad
    Player: Lo sé. Creí que era más seguro que siguiera buscando. No pensé en que te encontraría a ti. # fe_shy
    Mira: Lo que dura un plato de sopa, más o menos, tuve a alguien. # fe_sad # player fe_sad
- else:
    Narrator: Entonces se para. Entre los sacos hay silencio. # mira fe_sad # player fe_neutral
    Mira: Me preguntó cómo era papá. Desde entonces me lo voy repitiendo, para no olvidar lo que dije. # fe_shy # player fe_happy
}
* [FREE c6_bike «Te robé la bicicleta. Ya no puedo dejarte.»]
    Player: Te robé la bicicleta. Una no se libra de quien le ha robado la bicicleta. # fe_shy
    Mira: Eso está en la Biblia, ¿no? # fe_happy # player fe_happy
    Player: Hacia el final. # fe_happy
* [FREE c6_quiet Abrazarla]
    CMD FadeToBG moment_flour
    Narrator: La rodeas con los brazos. Es pequeña, y muy fuerte, y contiene el aliento. Luego lo suelta, por tu cuello abajo.
    CMD FadeToBG moment_sacks
    Mira: Te he llenado de harina. Van a pensar que te vendo por kilos. # fe_happy # player fe_shy
- Mira: En fin. ¿Cuál de los dos? # fe_happy # player fe_surprised
Player: ¡Mira! # fe_shy
Mira: Solo lo pregunto por las raciones. # fe_happy # player fe_shy
-> lamp

=== lamp ===
CMD FadeToBG lighthouse_rain
CMD PlayMusic harbor_rain
Narrator: A las cuatro sube Corvin, agarrándose a la cerca. Ha traído el libro del carbón. Te enseña la última página, debajo del abrigo. # with player corvin # corvin holds ledger # player fe_reads
Corvin: Hasta el viernes por la noche, como dije. Salvo que la lámpara duerma una hora sí y otra no. Entonces llegamos al sábado, por los pelos. # fe_neutral # holds ledger # player fe_surprised
Elias: La lámpara se queda encendida. # fe_angry # alone # PanToBG cottage_roof
Narrator: Está en el tejado de la casa, en pleno temporal, arreglando los canalones. Ni siquiera es jueves.
Corvin: Ahí fuera no hay nada, Elias. Todos los barcos están en puerto. Estaríamos alumbrando a los arenques. # fe_neutral # alone # with player # PanToBG lighthouse_rain
Elias: Hay alguien a las diez menos diez. # fe_angry # alone # PanToBG cottage_roof
Narrator: Pues ya está dicho, y delante de un Lisle. El viento se lo lleva por encima del muro.
Corvin: Lo sé. Yo también tengo ventana. # fe_shy # alone # with player # PanToBG lighthouse_rain # player fe_surprised
Tilda: Ella la tuvo apagada veinte años y le quitaba el polvo a diario. Así que a [i]mí[/i] que nadie me venga con encender y apagar. # fe_angry # player fe_neutral
Narrator: Todos te miran. La torre es tuya. Siempre se te olvida, y siempre hay alguien que te lo recuerda con las cejas. # player fe_surprised
* [FREE c6_burn «Encendida. Toda la noche.»]
    ~ elias += 1
    Player: Se queda encendida. Si hay alguien ahí fuera, tiene que ver que estamos en casa. # fe_angry
    Narrator: Elias no da las gracias. Clava un clavo, y le entra derecho. # alone # with elias # PanToBG cottage_roof # elias fe_reads
    Corvin: Hasta el viernes, pues. Diré que compren velas, y que es por el ambiente. # fe_neutral # without elias # with player # PanToBG lighthouse_rain
* [FREE c6_save «Una hora sí y otra no. Hará falta luego.»]
    ~ saved_coal = 1
    Player: Una hora sí y otra no. Pero a las diez menos diez está encendida. # fe_neutral
    Corvin: Es sensato. Cuánto lo siento. # fe_shy # player fe_neutral
    Elias: A las diez menos diez. # fe_neutral # alone # PanToBG cottage_roof
    Narrator: Asiente, allá arriba. Es un hombre que construye barcas. Sabe lo que es ahorrar madera, y dónde no se ahorra.
- Tilda: Bien. Alguien ha decidido. Me voy adentro, que tengo una manzana en el horno. # fe_neutral # without elias # with player corvin # PanToBG lighthouse_rain
-> baked_apple

=== baked_apple ===
Narrator: Poco después, Tilda vuelve a salir con la manzana en un platillo. Humea. Le llueve encima. # aside # FadeToBG moment_apple
Tilda: Solo hay una. Que alguien se la dé a alguien. Yo no hago discursos. # fe_angry # player fe_happy # without corvin
* [FREE c6_roof Subírsela a Elias]
    ~ apple = 1
    Narrator: Subes cuatro peldaños. Se la come sentado en el caballete, con un clavo en la comisura de los labios. Mientras come no mira el mar ni una vez. # alone # FadeToBG moment_ridge
* [FREE c6_fence Llevársela a Corvin, a la cerca]
    ~ apple = 2
    Narrator: Se vuelve a ver para quién es. Solo está la cerca. # corvin fe_surprised # alone # with corvin # FadeToBG lighthouse_rain
    Corvin: No podría aceptarla de ningún modo. ¿Eso es un clavo de olor? # fe_shy # player fe_happy # with player
- Tilda: El platillo me lo devuelven. # fe_angry # without elias # FadeToBG lighthouse_rain
-> evening

=== evening ===
CMD FadeToBG cottage_gale_tea
CMD PlayMusic cottage_clock
Narrator: Por la noche tu cocina es la única habitación caliente del cabo, y en ella hay dos hombres que no quieren molestar. # with player elias ansel
Narrator: Elias ha arreglado el estante. Ansel ha lavado la taza que ya había lavado. Han hablado del tiempo. Ya casi lo han gastado.
Elias: Es martes. Pero podría quedarme. Está el tablero. # fe_neutral
Ansel: Y yo quería preguntar si la iglesia se cierra de noche. He visto un órgano. Sería un momento. Es que hace falta alguien para el fuelle. # fe_shy
Narrator: Los dos miran la tetera. # player fe_surprised # elias fe_reads # ansel fe_reads
* [FREE c6_draughts Jugar a las damas con Elias]
    ~ elias += 1
    -> draughts
* [PRICE_TIER 1 ID c6_organ Ir a la iglesia con Ansel]
    ~ organ = 1
    ~ ansel += 2
    -> church

=== draughts ===
Narrator: Ansel toma el farol y el sombrero. Va a dar un paseo, dice. La puerta se lo lleva al segundo intento. # ansel holds lantern # player fe_shy
Narrator: Elias coloca las fichas. Te da las blancas. Se lo piensa, y gira el tablero. Las blancas son las de ella. # elias fe_reads # player fe_neutral # FadeToBG moment_moves
{ moved_piece:
    Elias: Tú eres la que se comió dos y perdió cinco. # fe_happy
    Player: Lo hice por amabilidad. # fe_happy
    Elias: No lo hagas. Se nota. # fe_neutral
- else:
    Elias: Ella decía «Hm», y entonces yo perdía. # fe_happy
    Player: Hm. # fe_happy
    Elias: Tiene que salir de más abajo. # fe_happy
}
Narrator: Juegas como hablas, demasiado deprisa. Él juega como habla. Entre dos jugadas da tiempo a escuchar la casa entera. # elias fe_reads # player fe_reads
{ saved_boat:
    Narrator: El corte de la frente se le está curando. Te da siempre ese lado. No crees que se dé cuenta. # player fe_shy
}
Elias: ¿Qué vas a hacer? Cuando venga el barco. # fe_neutral # player fe_surprised
Player: ¿Tú cuál moverías? # fe_reads
Elias: Yo no movería ninguna. # fe_shy # player fe_surprised
Narrator: Es posible que todavía hablen de la partida. Se inclina, te toma la mano con la ficha dentro, y la posa una casilla más allá. # player fe_shy # FadeToBG moment_draughts # elias fe_happy
Elias: Ya está. Ahora puedes hacer dama. # fe_happy
Player: Pero entonces perderías tú. # fe_neutral # FadeToBG moment_moves
Elias: Me gustaría ver cómo es. Desde este lado. # fe_shy # player fe_happy
Narrator: Saca el papelito de debajo del tablero. Junto a la H y la E traza una tercera columna. Piensa qué letra poner, y pone la que es. # elias fe_reads # aside # FadeToBG cottage_third
-> mast

=== church ===
Narrator: Elias asiente. Ya se ocupa él de la lámpara, dice. Te pone otra bufanda encima de la que llevas, sin mirar a nadie. # player fe_shy # elias fe_reads
CMD FadeToBG church_organ
CMD PlayMusic lantern_mystery
Narrator: La iglesia es fría y alta, y huele a cera y a perro mojado. Del techo cuelgan barquitos, uno por cada barco que volvió. Todos se mecen.
Ansel: A un lado hay una palanca. No hay que parar. Si para, se muere en mitad de la palabra. # fe_happy # with player
Narrator: Te quitas las bufandas. Luego el abrigo. El fuelle es como una cama, y en la madera pone: «Aquí sopló Sam H. y no se quejó.» # player fe_reads
Player: ¡Es el padre de Mira! # fe_surprised
Ansel: ¿Y se quejó? # fe_surprised # player fe_happy
Player: Está grabado muy hondo. # fe_happy
CMD PlayMusic midnight_organ
Narrator: La primera nota te sube por las botas. De los tubos cae polvo, veinte años de polvo, como nieve bajo techo. # without ansel # aside
Narrator: No puedes verlo. Solo notas, en la palanca, cuándo quiere más. Quiere más. Empujas, sueltas, empujas. Él empieza a tocar a tu respiración. # player fe_neutral # FadeToBG moment_pumps
Narrator: O tú has empezado a respirar a su música. No sabrías decir cuándo cambió. Los barquitos giran todos hacia el mismo lado.
Player: ¡No me siento los brazos! # fe_happy
Ansel: ¡Dieciséis compases más! # fe_happy # alone
Narrator: No sabías que supiera gritar. En el último acorde te cuelgas de la palanca con todo tu peso, y él lo sostiene hasta que solo queda aire. # player fe_happy
Narrator: Sigue sonando un rato después de parar. Luego él asoma por la esquina, con el pelo de punta y polvo en las pestañas. # player fe_happy # ansel fe_surprised # FadeToBG moment_bellows
CMD PlayMusic warm_evening
Ansel: No he contado. Acabo de darme cuenta. En todo ese rato no he contado nada. # fe_surprised
Narrator: Están muy cerca. Es por el fuelle. Al lado de un fuelle no hay mucho sitio. # player fe_shy # ansel fe_happy
Player: ¿Cuántos pasos hay de allí hasta aquí? # fe_happy
Ansel: No tengo ni idea. # fe_shy
CMD FadeToBG moment_organ
Narrator: Te besa como lo hace todo, con muchísima atención. Uno de los barquitos se suelta del hilo, y ninguno de los dos levanta la vista.
-> mast

=== mast ===
CMD FadeToBG lantern_room_rain
CMD PlayMusic lantern_room
Narrator: A las diez menos veinte están en la torre. Jonah ha subido los ciento doce escalones con una caja a la espalda. Nunca había estado tan lejos de su silla. # with player elias jonah
Jonah: He preguntado a todos. A todos los barcos, de aquí a Noruega. No hay nadie ahí fuera, y a nadie le falta nadie. # fe_neutral # elias fe_sad
Jonah: Y pensé: quizá no puede contestar. A veces la gente no puede. Eso no quiere decir que lo tenga apagado. # fe_shy # elias fe_reads # player fe_neutral
Narrator: Desembala un micrófono. Es como una hogaza. Le sopla el polvo, y se disculpa por el ruido ante quien pueda estar escuchando. # FadeToBG moment_microphone # jonah fe_reads
Player: ¿Qué digo? # fe_shy
Jonah: Lo que se dice. Ella siempre daba el viento. # fe_happy
Elias: Estaré en la escalera. # fe_shy # player fe_happy
Narrator: Baja cuatro escalones. Se le ve la coronilla. Se enciende una lucecita roja. # without elias # FadeToBG lantern_listens
* [FREE c6_wind Darle el parte del tiempo]
    Player: Faro de Saltmere. Oeste, ocho. Lluvia. El jueves despejará, si una tiene paciencia. # fe_neutral # FadeToBG moment_microphone
    Narrator: Ya lo has dicho cuando te das cuenta de quién es esa frase. Jonah mira con mucho interés un indicador. # player fe_surprised # jonah fe_reads
* [FREE c6_soup Contarle qué había de cena]
    Player: Faro de Saltmere. Cenamos sopa de pescado. Ha sobrado. Está al fondo de la cocina, para que no se enfríe. # fe_shy # FadeToBG moment_microphone
    Narrator: No pensabas decir eso. Cuatro escalones más abajo, alguien se suena la nariz. # jonah fe_happy # player fe_surprised
- Narrator: La lucecita roja se apaga. Todos miran la ventana. Las diez menos diez. # aside # FadeToBG lantern_blinks
Narrator: Larga. Larga. Corta. Es la de siempre, al segundo. Solo son imaginaciones tuyas que la última haya durado un poco más. # aside # FadeToBG lantern_blinks
Jonah: Dejo aquí la caja. Así mañana puede decirle qué había. # fe_happy # player fe_shy # FadeToBG moment_microphone
-> in_case

=== in_case ===
{ phones:
    { phones == 1:
        Narrator: En lo alto de la escalera, Jonah se para. Se quita los auriculares y te los da. Los tomas por la diadema. Se ha fijado. # player fe_shy # FadeToBG moment_by_the_bow # jonah fe_happy
    - else:
        Narrator: En lo alto de la escalera, Jonah se para. Saca los auriculares de debajo de la bufanda. Los lleva ahí desde el día nueve. # player fe_shy # FadeToBG moment_by_the_bow # jonah fe_happy
    }
    Jonah_bare: Esta noche es mejor que se queden aquí arriba. Espero respuesta. # fe_neutral # player fe_shy
}
-> ten

=== ten ===
CMD FadeToBG cottage_receipts
CMD PlayMusic cottage_clock
Narrator: Es casi medianoche. La luz del mar ha venido y se ha ido: larga, larga, corta. Le has puesto la tetera. Se está volviendo costumbre. # with player ansel
Narrator: Ansel ordena sus recibos en la mesa de tu cocina, por años. Dice que lo ayuda a dormir. Entonces llaman a la puerta. # ansel holds ticket
Corvin: Discúlpenme. He visto que tenían luz. Le he dejado dos huevos en el... Santo Dios. # fe_surprised # instant_emotion # player fe_surprised # ansel fe_surprised
Narrator: No te mira a ti. Mira la mesa. # corvin fe_reads
Corvin: ¿De dónde ha sacado esa firma? # fe_angry # ansel fe_surprised
Ansel: Es la de mi padre. Firmaba los resguardos. # fe_neutral # holds ticket # corvin fe_surprised
Narrator: Corvin Lisle se desabrocha el abrigo. Debajo lleva el libro de cuentas. Parece que lo lleva siempre encima, como otros una fotografía. # corvin holds ledger # corvin fe_reads
Narrator: Lo abre por el principio. Lo pone junto a los recibos. Enero y enero. Marzo y marzo. El mismo día, la misma suma, cuatro veces. # FadeToBG moment_signature # corvin fe_reads # player fe_reads # ansel fe_reads
Narrator: Y al final de cada línea, las mismas dos letras, con el mismo ganchito tímido. H. M. # ansel fe_surprised # aside # FadeToBG cottage_hooks
Corvin: Eso es el seguro. Así firmaban. Yo creía que quería decir... No sé. «Haberes Mensuales.» # fe_surprised # holds ledger # FadeToBG moment_stamp
Ansel: La Mutua no firma. Tenemos un sello. Siempre hemos tenido un sello. Con un cisne. # fe_neutral # corvin fe_surprised # player fe_neutral
Player: Pero él enviaba el dinero de la Mutua. ¿No? Solo lo mandaba. # fe_neutral # ansel fe_surprised
Narrator: Ansel levanta la mano para quitarse las gafas. No lleva gafas. Debe de ser un gesto de su padre. # ansel fe_reads
Ansel: Antes de venir busqué el Constance en nuestros libros. Quería saber cuánto habíamos pagado. # fe_neutral # player fe_neutral
Ansel: No hay siniestro. No hay expediente, no hay ni un número. La Mutua del Norte no ha pagado jamás un céntimo a Saltmere. # fe_angry # instant_emotion # player fe_surprised # corvin fe_surprised
Narrator: En la estufa se asienta algo. Corvin se ha sentado en la caja del carbón, que está vacía, y retumba. # FadeToBG cottage_receipts # with corvin # corvin fe_sad
Corvin: ¿Y entonces de qué me hice cargo yo? ¿Cuando se secó? # fe_sad # with ansel # player fe_neutral # ansel fe_shy
Ansel: No lo sé. Pero nunca hubo ningún fondo. # fe_neutral # player fe_surprised # corvin fe_sad
-> END

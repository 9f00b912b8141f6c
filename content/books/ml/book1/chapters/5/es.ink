// Mooring Lights, chapter 5: Four Hundred Liars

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
VAR kissed = 0
VAR danced = "elias"
VAR honest = 0          // she told Ansel on the stairs that Hester hadn't slept
VAR saved_boat = 0      // she was on the quay with Elias in the gale
VAR gale_outfit = "of5_oilskin"
VAR gift = 0         // what she laid on the grave: 1 bread, 2 the crab's claw

-> kitchen

=== kitchen ===
CMD FadeToBG cottage_asleep
CMD PlayMusic cottage_clock
Narrator: A las cinco y media de la mañana cruzas de puntillas tu propia cocina, con las botas en la mano. # with player
Narrator: Ansel Moon duerme en el banco, boca arriba, con las manos juntas. Ha colgado los calcetines por tamaños. # aside
Narrator: Sopla tan fuerte que la tetera se balancea. En el gancho de la puerta hay varias cosas que quizá te mantengan seca.
CMD OpenCloset gale of5_oilskin gale_outfit
{ gale_outfit == "of5_oilskin":
    Narrator: El impermeable cruje como un barco. Contienes el aliento. Él se da la vuelta y dice «Página» en sueños. # with player # player fe_surprised
- else:
    Narrator: No servirá de nada. Pero parecerás alguien que tenía otros planes. # with player # player fe_shy
}
Narrator: Ya casi has cruzado la puerta cuando algo hace «crac» bajo tu pie. Es una pinza de cangrejo. Iba con buena intención. # player fe_surprised # aside # FadeToBG cottage_crunch
Ansel: Buenos días. ¿Puedo ayudar en algo? # fe_neutral # FadeToBG cottage_gale # with player # player fe_surprised
Player: ¡No! Salgo a dar un paseo. # fe_shy
Narrator: Por delante de la ventana pasa una teja. # player fe_happy # aside # FadeToBG cottage_tile
Ansel: Comprendo. # fe_neutral # FadeToBG cottage_gale # with player
-> council

=== council ===
CMD FadeToBG cafe_council
CMD PlayMusic cafe_oven
Narrator: Los postigos están cerrados. Hay una vela. En el café de Mira está todo el que sabe guardar un secreto en Saltmere, y todo el que no.
Corvin: Gracias a todos por venir. Se trata de mentir. # fe_neutral # FadeToBG moment_liars
Narrator: Está subido a un cajón de harina. Ha dormido aún menos que tú, y le sienta bien.
Corvin: El señor Moon preguntará qué hundió al Constance. Si sabe que estaba podrido, los pagos fueron un fraude. Y querrán los veinte años. # fe_angry # player fe_sad
Mira: He hecho la cuenta. Les debería el horno, y luego otros nueve hornos. # fe_sad # player fe_surprised
{ ending:
- "lamp":
    Jonah: Está el diario. En la torre. Ahí dice lo que pasó, y después firmamos todos. # fe_shy # mira fe_sad
    Corvin: Cuatrocientas firmas. Con [i]dirección.[/i] # fe_angry # jonah fe_shy
    Tilda: Lo tengo debajo del colchón. Que venga, si se atreve. # fe_angry
- "shared":
    Jonah: Al menos la página ya no existe. La quemamos. # fe_neutral
    Narrator: En el mostrador hay un tarro de mermelada con un poco de ceniza. La anciana señora Frost le ha puesto un lazo. Lo esconde tras el azúcar. # aside # FadeToBG cafe_ash
- else:
    Jonah: Queda la página. ¿Dónde está la página? # fe_surprised
    Player: En mi bota. # fe_shy
    Narrator: Cuatrocientas personas te miran la bota. Te gustaría estar apoyada en la otra pierna. # player fe_shy # mira fe_reads # jonah fe_reads # aside # FadeToBG cafe_boot
}
Corvin: Bien. La gente suele mentir de más. Una buena mentira es corta, aburrida y casi cierta. Algo que nadie se molestaría en inventar. # fe_neutral # FadeToBG moment_liars
Corvin: Mira. ¿Qué pasó el nueve de noviembre? # fe_angry
Mira: ¡Nada! # fe_happy
Narrator: Y le da hipo. # mira fe_surprised
Corvin: ¿Jonah? # fe_neutral
Jonah: Podría decirlo bajito. # fe_shy
Corvin: Elias. # fe_neutral
Narrator: Elias lo mira. La vela se consume un poco. # FadeToBG cafe_council # with corvin elias
Corvin: Muy bien. Haga eso. # fe_happy
Frost_scarf: Yo tengo ochenta y un años. Le preguntaré quién es. Y se lo seguiré preguntando. # fe_happy # alone
Corvin: Para todos los demás, una frase. «Fue una mala noche, y no nos gusta hablar de eso.» # fe_neutral
Player: Pero si eso es verdad. # fe_shy # frost fe_sad
Corvin: Sí. Por eso van a ser capaces de decirlo. # fe_neutral
Narrator: La repiten, en voz baja, todos a la vez. Suena como gente en misa. Y entonces, muy cerca, alguien llama a los postigos. # player fe_surprised # corvin fe_surprised # frost fe_surprised
Ansel: Buenos días. Perdonen. He visto luz. ¿Es esta la cola del pan? # fe_neutral # alone # FadeToBG lane_early
Narrator: Mira apaga la vela de un soplido. # alone # with player mira # player fe_surprised # mira fe_surprised # FadeToBG cafe_blown
Mira: ¡Está cerrado! Hip. # fe_surprised
-> coal

=== coal ===
CMD FadeToBG harbor_yard
CMD PlayMusic night_water
Narrator: Salen por detrás, de uno en uno, cada cual con un pan para disimular. Corvin te retiene en el patio, bajo el canalón. # FadeToBG moment_gutter
Corvin: Tengo otra mala noticia. Me pareció mejor repartirlas un poco. # fe_neutral
Player: ¿Hay más? # fe_angry
Corvin: El carbón venía en el barco de hoy. Queda para la máquina hasta el viernes por la noche, si nadie se empeña en lucirse. # fe_neutral # player fe_surprised
Narrator: La casa de máquinas está detrás del muelle y es de la Compañía. Da la luz a todo Saltmere. Nunca lo habías pensado. Nadie lo piensa. # aside # FadeToBG engine_house
Player: ¿Y la lámpara? # fe_neutral # FadeToBG moment_gutter
Corvin: La lámpara come como cuarenta casas. No se lo he dicho a nadie. Están todos tan contentos con ella. # fe_sad # player fe_sad
Narrator: El haz pasa sobre los tejados. En el patio de al lado, alguien deja de barrer hasta que ha pasado. # aside # FadeToBG harbor_yard
Player: ¿No podría haber comprado más? ¿En verano? # fe_angry # FadeToBG moment_gutter
Corvin: En verano vendí un holandés y compré lo que había. Ya no me quedan holandeses. # fe_neutral
Narrator: Del bolsillo le asoma una carta, gruesa, con sello extranjero y la huella de un pulgar en pintura azul. La empuja más adentro. # player fe_happy # corvin fe_shy # corvin holds envelope # aside # FadeToBG pocket_letter
Player: ¿Quién le escribe a usted desde el extranjero? # fe_happy # FadeToBG moment_gutter
Corvin: Nadie. Una persona. Está pintando un techo. # fe_shy
Player: Corvin, esa ha sido una mentira malísima. # fe_happy
Corvin: Me lo dicen en cada carta. # fe_happy
Narrator: Se sube el cuello. Cuando pasa el haz, parece un hombre peligroso. Luego oscurece, y parece uno que se ha zurcido un guante.
Corvin: Tenga cuidado con el señor Moon. A un hombre que quiere dinero sé manejarlo. Ese no tengo ni idea de qué quiere. # fe_neutral # player fe_reads
-> rounds

=== rounds ===
CMD FadeToBG lane_day
CMD PlayMusic harbor_rain
Narrator: Alguien tiene que acompañarlo y enseñarle dónde vive cada cual. Lo haces tú, porque no sabes nada. Cada día cuesta más. # FadeToBG moment_umbrella
Narrator: Se limpia los pies en todas las puertas. Pregunta por los tejados. Luego saca el lápiz, y dice que una vez hubo un barco.
Narrator: «Fue una mala noche», dice el carnicero, «y no nos gusta hablar de eso.» # ansel fe_reads
Narrator: «Fue una mala noche», dice la mujer del carnicero, «y no nos gusta hablar de eso.» # player fe_shy
Narrator: «Fue una mala noche, y no nos gusta hablar de eso», dice el maestro. Detrás de él, la clase entera de segundo mueve los labios.
Ansel: Es extraordinario. Van treinta y uno. # fe_surprised # holds notebook
Player: Tuvo que ser una mala noche. # fe_neutral
Ansel: Al último señor solo le había preguntado dónde está Correos. # fe_neutral # holds notebook # player fe_shy
Narrator: No está enfadado. Lo apunta cada vez, entero, con la hora. Has empezado a sostenerle el paraguas. # ansel fe_reads # player fe_shy # aside # FadeToBG notebook_sentences
Narrator: En el muro del puerto está la niña pequeña del sombrero grande. Lo lleva atado con un cordel. # aside # FadeToBG moment_secret
Narrator: «No me dejan decirte nada», le dice a él. # player fe_surprised # ansel holds nothing # aside
Ansel: Entonces no debes. # fe_neutral # with player
Narrator: «Lo sé todo.» # player fe_shy # aside
Ansel: Tiene que pesar mucho. # fe_shy # with player
Narrator: Ella piensa. Asiente. Él se busca en los bolsillos, encuentra otro lápiz, nuevo, con el nombre de la Mutua en oro, y se lo da. # aside # FadeToBG moment_pencil # ansel fe_reads
Ansel: Por si quieres escribirlo y guardártelo. A mí me ayuda. # fe_neutral # player fe_shy # with player
{ danced == "ansel":
    Narrator: Ayer le pasaste las páginas, y tampoco quería nada a cambio. Ojalá fuera odioso. El día se haría mucho más corto. # player fe_sad # FadeToBG moment_umbrella # ansel fe_reads
- else:
    Narrator: Ojalá fuera odioso. El día se haría mucho más corto. # player fe_sad # FadeToBG moment_umbrella # ansel fe_reads
}
Player: ¿Siempre trabaja así? # fe_neutral
Ansel: No se me da muy bien. Mis colegas miran los papeles. Yo siempre quiero saber qué cenó la gente. # fe_shy # player fe_happy
Player: ¿Por qué? # fe_neutral
Ansel: De la cena se acuerdan. Y entonces se acuerdan de quién faltaba. # fe_sad # player fe_sad
-> visits

=== visits ===
Narrator: Jonah los ve venir y se pone los auriculares. Cada vez que Ansel abre la boca, Jonah levanta un dedo, como si hubiera un barco. # jonah fe_surprised # FadeToBG moment_finger
Ansel: ¿Podría preguntarle solo...? # fe_neutral
Jonah: Un momento. # fe_neutral
Narrator: Pasan diez minutos en la escalerilla de su caseta. Los auriculares no están enchufados. Tú ves la punta del cable, y Ansel también. # player fe_shy # aside # FadeToBG hut_plug
Ansel: Volveré cuando haya menos jaleo. # fe_neutral # FadeToBG moment_finger
Jonah: Gracias. Nunca lo hay. # fe_shy # ansel fe_neutral # player fe_sad
Narrator: En casa de los Frost huele a pintura. El sobrecargo se está mudando. Posee una hamaca, un sextante y siete lápices. # without jonah # player fe_neutral # FadeToBG frost_parlour # aside
Frost_scarf: ¿Quién es usted? # fe_neutral # with player ansel
Ansel: Ansel Moon, señora Frost. Toqué en su boda. # fe_neutral
Frost_scarf: ¿Me he casado? # fe_surprised # ansel fe_surprised # player fe_happy
Narrator: Detrás de ella, el sobrecargo baja la vista a su lista. # with frost_scarf purser # purser holds list # purser fe_reads # alone
Ansel: Ayer. Se rio usted todo el segundo vals. Pocas veces he visto a nadie tan feliz. # fe_happy
Narrator: Ella tenía ya la boca abierta para otro «¿Quién es usted?». Se le queda abierta. Luego levanta las manos y le abrocha el botón de arriba. # frost fe_shy # ansel fe_surprised # FadeToBG moment_button
Narrator: «Se va a quedar usted helado», dice. «Bartle, dale una ginebra a este chico, y luego échalo.»
-> lee_side

=== lee_side ===
CMD PlayMusic hush
-> grave

=== grave ===
CMD FadeToBG churchyard
Narrator: A mediodía pregunta si puede hacerle una visita a tu abuela. # with player ansel # player fe_surprised
Narrator: El cementerio está al abrigo del cabo, tras un muro. Aquí dentro el viento es solo un ruido. Aún no habías venido. Tenías tus motivos. # player fe_reads
Player: Es esa. No tiene lápida. # fe_sad # FadeToBG moment_cabbage
Narrator: Tiene una col. Tiene un tarro de miel, media docena de huevos, un ovillo de lana verde y una ficha de damas. Es blanca. # player fe_surprised # aside # FadeToBG churchyard_gifts
Ansel: ¿Esto lo trajeron para el entierro? # fe_neutral # FadeToBG moment_cabbage
Player: No. Los huevos son de hoy. # fe_surprised
Narrator: Vienen todos, piensas. De uno en uno, por la puerta de atrás. Y cada cual cree que la col es de otro. # player fe_shy
Ansel: Me pidió que trajera algo para sentarse. En la carta. Creí que lo decía por la casa. # fe_shy # player fe_neutral
Narrator: Abre la maleta. La ha llevado por todo el pueblo. Dentro hay un taburete plegable, nuevo, con el precio puesto. # FadeToBG moment_case
Narrator: Lo monta en la hierba. Comprueba con la mano que esté firme. Luego te mira, y espera. # FadeToBG moment_stool # player fe_shy
* [FREE c5_sit Sentarte]
    Narrator: Así que te sientas con tu abuela. Tardas un rato en saber qué hacer con las manos. # FadeToBG moment_visit # player fe_reads
    Player: Yo tenía la varicela cuando te... No. No estaba enferma. Es que no me avisaron. No sé por qué le miento. # fe_sad
    Ansel: Yo al mío le dije que me habían ascendido. # fe_shy
    Narrator: Se queda de pie detrás de ti, donde no estorba, y sostiene el sombrero para que la lluvia no te caiga en la nuca.
* [FREE c5_you «Siéntese usted. Se lo pidió a usted.»]
    Player: Siéntese usted. Se lo pidió a usted. # fe_neutral
    Narrator: Se sienta, con las rodillas juntas. «Buenas tardes, señora Pell», dice. «Lo encontré sin problema. Gracias. La toalla fue todo un detalle.» # ansel fe_shy # player fe_shy # FadeToBG moment_calls
    Narrator: Le cuenta la travesía. Va por las cebollas cuando tienes que irte a mirar el muro. # player fe_sad
- Narrator: Al marcharse, pliega el taburete. Llega hasta la puerta. Luego vuelve, lo despliega y lo deja ahí. # player fe_surprised # FadeToBG churchyard_stool # aside
Ansel: Puede que a alguien le venga bien. # fe_neutral # player fe_shy # with player
-> pockets

=== pockets ===
Narrator: Luego eres tú quien vuelve atrás. Has venido con las manos vacías. Hay ahí una col que no lo ve nada bien. # without ansel # player fe_reads
Narrator: En el abrigo llevas la punta del pan de esta mañana, y lo que queda de una pinza de cangrejo.
* [FREE c5_bread Darle el pan]
    ~ gift = 1
    Narrator: Lo pones entre la miel y los huevos. Es como si solo hubiera ido a buscar la mantequilla. # player fe_shy # aside # FadeToBG churchyard_bread
* [FREE c5_claw Darle la pinza]
    ~ gift = 2
    Narrator: La pones junto a la ficha blanca, con la punta hacia ella. Ahora parece que le toca mover al cangrejo. # player fe_happy # aside # FadeToBG churchyard_claw
- -> into_town

=== into_town ===
CMD PlayMusic harbor_rain
-> alarm

=== alarm ===
CMD FadeToBG harbor_gust
Narrator: Acaban de volver al pueblo cuando una ráfaga se lleva el paraguas. Los dos lo ven irse, por encima de los tejados, mar adentro. # with player ansel # player fe_surprised # ansel fe_surprised
Elias: ¡{player_name}! # fe_surprised # player fe_surprised # alone # FadeToBG moment_runs
Narrator: Viene corriendo. Nunca habías visto correr a Elias. Corre como quien lleva una tabla larga.
Elias: El mar está en el astillero. Se ha llevado las puertas. Necesito manos. # fe_angry # instant_emotion # player fe_surprised # ansel fe_surprised
Ansel: Yo tengo dos. # fe_happy # FadeToBG moment_both_hands
Elias: Las suyas no. # fe_angry # player fe_surprised # ansel fe_sad
Narrator: Le ha salido sin mirarlo antes. Ansel se vuelve a meter las manos en los bolsillos. # player fe_sad # FadeToBG harbor_rain # with player elias ansel # elias fe_shy # ansel fe_reads
* [FREE c5_tea Mandar a los primos y poner a Ansel a cubierto]
    ~ ansel += 1
    -> tea
* [PRICE_TIER 1 ID c5_quay Correr con Elias]
    ~ elias += 2
    ~ saved_boat = 1
    -> quay

=== tea ===
Player: ¡Los primos están con las redes! ¡Son seis! ¡Yo lo llevo adentro! # fe_angry
Narrator: Elias asiente. Ya está corriendo otra vez. No mira atrás, y luego, en la esquina, sí. # player fe_sad # ansel fe_sad # FadeToBG harbor_rain # with player ansel # without elias
CMD FadeToBG moment_pot
CMD PlayMusic cafe_oven
Narrator: Al final Mira ha abierto. Le planta a Ansel una tetera, y un plato, y otro plato, con los labios apretados. # with player mira ansel # mira fe_neutral # ansel fe_neutral
Ansel: Es demasiado. Gracias. ¿Hay algo que quisiera contarme sobre el...? # fe_neutral
Mira: Hip. # fe_surprised # player fe_surprised
Ansel: Ya veo. No se moleste. ¿Ha probado con una cucharada de vinagre? # fe_shy
Narrator: Prueba con una cucharada de vinagre. Funciona. Es lo peor que él podía haber hecho. Ahora le está agradecida. # mira fe_neutral # FadeToBG moment_vinegar
Mira: Eso hacía mi padre. Para el hipo. Con el vinagre. # fe_shy # player fe_sad # ansel fe_sad # FadeToBG moment_family
Narrator: Él había levantado el lápiz. Ves cómo lo mira, y cómo la mira a ella. Lo deja junto a la cuchara, perfectamente paralelo. # FadeToBG moment_parallel
Ansel: ¿Era de malta? # fe_neutral # FadeToBG moment_family
Mira: Tenía que ser de malta. Decía que con el de vino se te quita el hipo, pero se te queda acento francés. # fe_happy # player fe_happy # ansel fe_happy
Narrator: Hablan de vinagre un cuarto de hora. Nadie apunta nada. Fuera, el mar se tira contra el muro como un borracho contra una puerta.
Narrator: A las tres se asoma un primo. El astillero aguanta. El piano está en las vigas. Elias tiene un corte en la cabeza y no quiere sentarse. # aside # FadeToBG boathouse_hoisted
Player: ¿Está bien? # fe_sad # FadeToBG cafe_gale # with player mira ansel # mira fe_surprised # ansel fe_surprised
Narrator: «Eso mismo preguntó él», dice el primo. «Por ti.» # player fe_shy # mira fe_happy # ansel fe_neutral
-> dusk

=== quay ===
CMD FadeToBG quay_gale
CMD PlayMusic lantern_mystery
Narrator: No se ve dónde acaba el muelle. Hay una cosa blanca que se levanta, te mira y se desploma. Y ya la tienes por las rodillas. # aside # player fe_surprised
Elias: ¡La cuerda! ¡Primero a tu cintura! ¡Luego al poste! # fe_angry # player fe_surprised # FadeToBG moment_post
{ gale_outfit == "of5_oilskin":
    Narrator: El impermeable de la abuela se lleva la primera ola por ti. Piensas: ah, para esto lo compró. # aside # FadeToBG quay_gale
- else:
    Narrator: Te empapas de golpe, hasta los huesos, y tan a fondo que deja de importar. # aside # FadeToBG quay_gale
}
Narrator: No quedan puertas. En lo oscuro, algo golpea la madera, con paciencia, como una visita. Es la barca verde. Flota sobre sus calzos. # aside
Narrator: Él entra con el agua al pecho. Te echas atrás con la cuerda y cuentas, como te enseñó. No empujas ni tiras. Basta con que no se pare. # without elias # player fe_neutral # FadeToBG moment_wave
Narrator: Durante toda una ola no hay nadie. La cuerda te zumba en las manos. Esto lo conoces. Solo duele si lo haces bien. # player fe_surprised # FadeToBG quay_gale # with player
Player: ¡Elias! # fe_surprised
Narrator: Y de pronto está ahí, con un brazo sobre la proa de la barca verde y sangre en los ojos, y se está riendo. # FadeToBG moment_bow
Elias_wet: ¡Quería irse sin mí! # fe_happy # player fe_happy
CMD FadeToBG moment_beams
CMD PlayMusic boathouse_plane
Narrator: Después se sientan bajo las vigas, junto al piano, envueltos en la misma vela mayor. No hay otra cosa seca en todo el astillero.
Narrator: Le lavas el corte de la frente con ginebra de la boda. Se está muy quieto. Huele a brea y a bodas. # FadeToBG moment_gin
Elias_wet: Le dije una cosa. De sus manos. # fe_shy # player fe_neutral
Player: La oí. # fe_neutral
Elias_wet: Solo pregunta lo que preguntaría yo. # fe_reads
Elias_wet: Anoche volvió. A las diez menos diez. Igual que antes. Dije que pensaría algo. # fe_neutral # player fe_surprised # FadeToBG moment_beams
Player: ¿Y? # fe_neutral
Narrator: El mar ha encontrado el yunque. Lo hace sonar, una vez, y vuelve a salir a pensárselo.
Elias_wet: Si estuviera vivo, habría vuelto a casa. Así que no es él. Es solo una luz, y no tengo que enfadarme con nadie. # fe_sad # player fe_sad
Narrator: Le giras la cara hacia el farol, para ver si se ha cerrado el corte. Se ha cerrado. Sigues mirando. # player fe_shy # FadeToBG moment_gin
CMD FadeToBG moment_sail
Narrator: Es él quien se inclina. No es más que su frente contra la tuya, y agua salada corriendo entre los dos. Luego es un poco más.
CMD FadeToBG moment_beams
Elias_wet: Te estoy sangrando encima. # fe_shy # player fe_shy
Player: Estás sangrando en una vela. Yo solo estoy dentro. # fe_happy
-> dusk

=== dusk ===
CMD FadeToBG lighthouse_rain_step
CMD PlayMusic harbor_rain
Narrator: Al anochecer, Ansel está al pie de la torre, con el sombrero en las dos manos. Te ha esperado. No ha entrado. # FadeToBG moment_chestnuts
Narrator: En el escalón está Tilda, con castañas y un cuchillo. Lleva cuarenta minutos sin decirle nada. # tilda fe_reads
Ansel_hat: Esta señora ha tenido mucha paciencia conmigo. # fe_neutral # tilda fe_reads
Tilda: Hm. # fe_reads
Ansel_hat: Le he preguntado si conoció a mi padre. Pero quizá sea un poco sorda. # fe_neutral # player fe_happy
Narrator: Se le va el cuchillo. Tilda se mete el pulgar en la boca y lo mira por encima, del pelo a los zapatos. Es la primera vez que lo mira. # tilda fe_surprised # player fe_surprised # FadeToBG moment_thumb
Player: ¿A su padre? ¿Estuvo en Saltmere? # fe_neutral # FadeToBG moment_chestnuts
Ansel_hat: Me gustaría ver la lámpara, si es posible. # fe_neutral
Tilda: Tiene la misma barbilla. # fe_shy # ansel fe_surprised # player fe_neutral
Player: ¿Que quién? # fe_surprised
Tilda: Que nadie. Cuidado al subir. # fe_angry
-> stairs

=== stairs ===
CMD FadeToBG tower_stairs
CMD PlayMusic lantern_mystery
Narrator: Dentro está oscuro y en silencio, como en una botella. Vas delante. El farol lanza tu sombra por la escalera, vuelta tras vuelta. # aside
Ansel: ¿Puedo preguntarle algo en la escalera? A la gente le molesta menos. No tienen que mirarme. # fe_shy # FadeToBG moment_climb
Player: Pregunte. # fe_neutral # holds lantern
Ansel: La farera aquella noche era la señora Pell. En el ferri me dijeron que se durmió. # fe_neutral # player fe_sad
Narrator: Treinta y ocho. Treinta y nueve. Oyes su mano en la pared, detrás de ti. # FadeToBG moment_stair_wall
Ansel: Usted ha leído sus cartas y dormido bajo su techo. Yo solo llevo una noche, y había una toalla con mi inicial. # fe_shy
Ansel: ¿Borda alguien una toalla para un desconocido, y luego se duerme mientras entra un barco? # fe_neutral # player fe_reads
Narrator: Para esto hay una frase que se han aprendido todos. La ensayaron a la luz de una vela. Es buena.
* [FREE c5_sentence «Fue una mala noche. No nos gusta hablar de eso.»]
    Player: Fue una mala noche. Y no nos gusta hablar de eso. # fe_reads # holds lantern
    Narrator: Durante cinco escalones no dice nada.
    Ansel: Es la primera vez en todo el día que ha sonado a que duele. # fe_sad # player fe_shy
* [FREE c5_honest «No. No se durmió.»]
    ~ honest = 1
    ~ ansel += 1
    Player: No. No se durmió. # fe_angry # holds lantern
    Narrator: En una torre suena muy fuerte. Sube hasta arriba, echa un vistazo y vuelve a bajar. # player fe_surprised # ansel fe_surprised
    Ansel: Gracias. # fe_shy # player fe_shy
    Player: ¿No va a apuntarlo? # fe_happy # holds lantern
    Ansel: Tengo la mano en la pared. # fe_neutral
- Narrator: Cincuenta. Cincuenta y uno. Pronto tendrás que avisarlo. Es fácil olvidarse cuando una va pensando. Hay que decirlo a tiempo. # aside # FadeToBG tower_stairs
Narrator: Cincuenta y siete. Te vuelves con el farol para enseñarle el sitio. La corriente tumba la llama, y la apaga. # player fe_surprised # aside # FadeToBG tower_lantern
Player: Espere. Quédese ahí un momento, hay un... # fe_neutral # FadeToBG tower_matches # with player ansel
Narrator: Cincuenta y ocho, dicen sus zapatos en la oscuridad. Cincuenta y nueve. # FadeToBG tower_matches
Narrator: Se saltan el sesenta. # aside # FadeToBG tower_over
Narrator: Están los dos en el sesenta y uno. Lo oyes respirar, muy cerca, y el mar, y, muy abajo, una castaña que cae en la piedra. # with player ansel # player fe_surprised # FadeToBG tower_matches
Player: ¿Cómo sabía eso? # fe_angry
Ansel: Perdone. Tendría que haberlo dicho anoche. No vengo por la Mutua. Ellos creen que estoy en los Alpes. # fe_shy # player fe_surprised
CMD FadeToBG moment_match
Narrator: Enciende una cerilla. En la otra mano tiene una libreta, pero no es la suya. Es negra, está hinchada de humedad y es más vieja que su abrigo.
Narrator: En la primera página hay una fecha. Es el diez de noviembre del año en que te fuiste. # player fe_reads # ansel fe_reads
Narrator: [i]«Faro de Saltmere. 112 escalones. El 60 está suelto. Me dio té. Luego firmó.»[/i]
Narrator: [i]«Hoy he hecho algo terrible, y todos me han dado las gracias.»[/i]
CMD FadeToBG moment_match
Ansel: Es la letra de mi padre. # fe_sad # instant_emotion # holds diary # player fe_surprised
Narrator: La cerilla se consume hasta llegarle a los dedos. # player fe_sad
-> END

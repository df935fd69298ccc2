# Bedtime: the toilet, a bath, everyone into a bed, curtains drawn and lights out.
goto "Home"
expect "Mina" on "Pink bed"
expect "Mina" state Pose Sleeping

drag "Pip" "Potty" 2
expect "Pip" on "Potty"
tap "Toilet/Lid"
expect "Swing/Board" moves
drag "Otto" "Toilet/Seat" 2
expect "Otto" on "Toilet"
drag "Toothbrush" "Otto" 1.5
expect "Toothbrush" held by "Otto"
drag "Mossel" world 43 -4.3 2
drag "Mina" "Bath/Seat" 2
expect "Mina" on "Bath"
drag "Toy boat" "Mina" 1.5
expect "Toy boat" held by "Mina"
tap "Duck"
wait 2

night
drag "Mina" "Pink bed" 2
expect "Mina" on "Pink bed"
expect "Mina" state Pose Sleeping
expect "Teddy" held by "Mina"
drag "Otto" "Blue bed" 2
expect "Otto" on "Blue bed"
expect "Otto" state Pose Sleeping

# The cot is only for babies, and a bed that is taken takes nobody else.
drag "Mossel" world 33 -4.3 2
drag "Rosa" "Cot" 2
wait 1
expect "Rosa" not on "Cot"
drag "Rosa" "Big bed" 1.5
expect "Rosa" state Pose Sleeping
drag "Bruno" "Big bed" 2
wait 1
expect "Bruno" not state Pose Sleeping
drag "Bruno" world 43 -4.3 2
drag "Cat" "Big bed/Cover" 2
expect "Cat" on "Big bed"
tap "Bedroom window"
expect "Bedroom window" state IsOn false
wait 2

tap "Bedside lamp"
expect "Bedside lamp" state IsOn false
tap "Bench chest"
drag "Torch" "Mossel" 1.5
expect "Torch" held by "Mossel"
tap "Torch"
expect "Torch" state IsOn true
tap "Alarm clock"
wait 2

# A bed is carried with its sleeper in it.
drag "Blue bed" world 24 -4.9 2
expect "Otto" on "Blue bed"

restart
goto "Home"
expect "Mina" on "Pink bed"
expect "Mina" state Pose Sleeping
expect "Otto" on "Blue bed"
expect "Rosa" state Pose Sleeping
expect "Cat" on "Big bed"
expect "Pip" on "Potty"
expect "Bedside lamp" state IsOn false
expect "Bedroom window" state IsOn false
expect "Torch" state IsOn true
expect everything rests

day
tap "Bedroom window"
drag "Mina" "Blue rug" 1.5
expect "Mina" state Pose Standing
wait 2

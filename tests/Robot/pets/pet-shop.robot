# Pets are fed, dressed, put to bed, carried and worn, and are found so again.
goto "TryPets"
expect "Ginger cat" state IsAsleep true
tap "Ginger cat"
expect "Ginger cat" state IsAsleep false
expect "Ginger cat/Face" state Expression Happy

drag "Biscuit" "Beagle/MouthMiddle"
expect "Biscuit" missing
drag "Crown" "Beagle/HatSpot"
drag "Rainbow treat" "Chameleon/MouthMiddle"
drag "Dalmatian" "Dog bed"
expect "Dalmatian/Face" state Expression Sleepy

drag "Silver cat" "Litter tray"
expect "Silver cat" state SittingOnToilet true
tap "Silver cat"
expect "Silver cat" state SittingOnToilet true
drag "Silver cat" world 1.2 -5.6
expect "Silver cat" state SittingOnToilet false

# What a sleeper wears and holds sleeps too, and a pet lies on the blanket, not under it.
drag "Parrot" "Mina/HatSpot"
drag "Rabbit" "Mina"
drag "Mina" "Bed/Mattress"
expect "Parrot" state IsAsleep true
expect "Rabbit" state IsAsleep true
drag "Corgi" "Bed/Cover"
expect "Corgi" on "Bed/Foot end"
expect "Corgi" state IsAsleep true
drag "Mina" world 12.5 -4.5
expect "Parrot" state IsAsleep false
expect "Rabbit" state IsAsleep false

restart
goto "TryPets"
expect "Beagle/HatSpot" state CurrentHat "Crown"
expect "Chameleon" state IsRainbow true
expect "Dalmatian" state IsAsleep true
expect "Mina/HatSpot" state CurrentHat "Parrot"
expect "Rabbit" held by "Mina"
expect everything rests

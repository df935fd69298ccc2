# What a child packs goes along: through two places and a restart, and back onto the ground, where the case opens again.
goto "TownHall"
tap "Red suitcase"
expect "Red suitcase" state IsOn true
drag "Pigeon seeds" "Red suitcase"
drag "Red suitcase" "Osvald/RightHand"
expect "Red suitcase" held by "Osvald"
expect "Red suitcase" state IsOn false
shelf put "Osvald"
goto "Home"
shelf take "Osvald" world 24 -4.8
shelf close
restart
goto "Home"
expect "Red suitcase" held by "Osvald"
wait 1
shot out/town-hall/packed.png optional
drag "Red suitcase" world 27 -5
tap "Red suitcase"
wait 1
expect "Packed carrot" in "Red suitcase"
expect "Striped sock" in "Red suitcase"
shot out/town-hall/unpacked.png optional

# Cleared, the picnic blanket is rolled up, and spreads out again where it is put down. A laden one goes into no hand.
drag "Picnic basket" world 30 -5
drag "Cake" world 31.5 -5
drag "Sandwich" world 33 -5
drag "Picnic blanket" "Osvald/RightHand"
expect "Picnic blanket" held by "Osvald"
wait 1
shot out/town-hall/rolled.png optional
drag "Picnic blanket" world 64.7 -5.1
drag "Cake" "Picnic blanket"
expect "Cake" on "Picnic blanket"
shot out/town-hall/spread.png optional
drag "Picnic blanket" "Osvald/RightHand"
wait 1
expect "Picnic blanket" not held by "Osvald"

goto "TryLiquids"

# A fountain fills what stands under it, and a can with its spout on the right fills the bird bath.
drag "Cup" world 13 -4.4
expect "Cup" state Filled true
drag "Cup" world 1 -5.4
drag "Jug" world 13 -4.4
wait 6
expect "Jug" state AllAmount 2 # One pour upon its juice.
down 1 "Can"
move 1 world 14.2 -2.3 0.5
expect "Bird bath" state Filled true
up 1

# A pot that is held over the fire boils dry.
down 1 "Milk"
move 1 world 6.4 -4.5 0.3
expect "Pot" state Filled true
up 1
down 1 "Pot"
move 1 world 10.6 -3.4 0.4
expect "Pot" state IsBoiling true
wait 2
expect "Pot" state Filled false
move 1 world 5.6 -5.4 0.4
up 1

# Each potion goes up in its own way.
tap "Stove/Knobs"
drag "Pan" world 3 -4.6
drag "Smoking potion" "Stove/Top"
expect "Smoking potion" state Filled false
drag "Foaming potion" "Stove/Top"
wait 3
expect "Foaming potion" state Filled false

drag "Block" "Mat"
expect "Mat/Blots" state StainCount 1
restart
goto "TryLiquids"
expect "Mat/Blots" state StainCount 1
expect "Cup" state Filled true
expect "Fizzing potion" state Filled true
expect "Stove/Knobs" state IsOn true
expect everything rests
monkey 40

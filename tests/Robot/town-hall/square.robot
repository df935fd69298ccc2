# The square. With a window, it leaves pictures in out/town-hall.
goto "TownHall"
shot out/town-hall/01-square.png optional

# The statue's doors keep fingers from its shelf.
down 1 0.19 0.75
move 1 world 4 -4.8 0.4
up 1
wait 1
expect "Golden cape" on "Statue"

# A wrong tap is not the first of a new try.
tap "One pigeon"
tap "One pigeon"
tap "Two pigeons"
tap "Three pigeons"
wait 1
expect "Statue/Doors" state State Closed
tap "One pigeon"
tap "Two pigeons"
shot out/town-hall/02-pigeons.png optional
tap "Three pigeons"
expect "Statue/Doors" state State TransitionToOpen
expect "Statue/Doors" state State Open
shot out/town-hall/03-statue.png optional
drag "Golden cape" "Nilu/ClothingSpot"
expect "Golden cape" state IsWorn true
drag "Golden pigeon" "Nilu/HatSpot"
expect "Golden pigeon" on "Nilu"
drag "Street cone" "Statue/Shelf"
expect "Street cone" on "Statue"
down 1 "Statue/Body"
move 1 0.9 0.5 0.15
up 1
wait 0.5
expect "Statue/Doors" state State Open
tap "Statue/Body"
expect "Statue/Doors" state State Closed

# The bear's own secret, and his floodlights.
repeat 10
tap 0.16 0.45
end
expect "Statue/Bubbles" state IsPlaying true
expect "Statue" state Level 0.9
tap "Left floodlight"
expect "Statue" state Level 0.75
wait 1
shot out/town-hall/04-bubbles.png optional

# Pigeons are fed.
drag "Pigeon seeds" "Pigeon/MouthMiddle"
expect "Pigeon seeds" missing

# The fountain fills a glass, floats a leaf, and stops at its lever.
down 1 "Tumbler"
move 1 world 13.4 0 0.5
wait 5
expect "Tumbler" state Filled true
move 1 world 13.1 -4.6 0.5
up 1
drag "Fallen leaf" "Fountain/Water"
expect "Fallen leaf" on "Fountain"
tap "Fountain lever"
expect "Whale/Spout" state IsTurnedOn false

# The leaf blower roars, and the bell swings.
tap "Leaf blower"
expect "Leaf blower" state IsOn true
tap "Tower bell"
expect "Tower bell/Body" moves

# The tower chimes the hour.
clock 14:59:59
expect "Tower clock/Chime" state HasDonged true
shot out/town-hall/05-tower.png optional

# A restart while the statue opens finds it shut, with what was put in; and it is winter.
tap "One pigeon"
tap "Two pigeons"
tap "Three pigeons"
date 2025-12-24
restart
goto "TownHall"
expect "Statue/Doors" state State Closed
expect "Street cone" on "Statue"
expect "Whale/Spout" state IsTurnedOn false
expect "Seasons/Winter" state Active true
expect "Seasons/Lanterns" state Active false
tap "Sun/Body"
wait 3
shot out/town-hall/06-winter.png optional
tap "Season button"
expect "Seasons/Winter" state Active false

# In summer one bathes in the fountain, behind the boat.
drag "Nilu" "Fountain/Left seat"
expect "Nilu" on "Fountain"
drag "Fountain boat" world 14.4 -5
expect "Fountain boat" at 14.4 -5

# Its button is there only beside what it decorates, put away or not.
wait 0.5
expect "Season button" state Active true
scroll -0.9
scroll -0.9
expect "Season button" state Active false
expect everything rests

# Three mushrooms in five seconds open the bear's den.
goto "Forest"

# Lowered mushrooms take no taps, and nothing can be had through the door.
tap "Red mushroom"
expect "Red mushroom/Light" state Active false
drag "Honey" world 60 -5
expect "Honey" on "Den"

tap "Paw stone"
wait 0.1
restart
goto "Forest"
expect "Den" state MushroomsActivated true
tap "Red mushroom"
tap "Yellow mushroom"
wait 1
expect "Red mushroom" state HasMoved true
expect "Yellow mushroom/Light" state Active true
shot out/forest/08-mushrooms.png optional
tap "Blue mushroom"
expect "Den" state IsOpen true

# A touch on the moving door does nothing.
tap "Slab"
wait 0.3
expect "Den" state IsOpen true
restart
goto "Forest"
tap "Bear"
wait 0.8
shot out/forest/09-den.png optional
drag "Nightcap" "Cub/HatSpot"
drag "Cub" world 60 -5
drag "Honey" world 62 -5
tap "Middle stalactite"
night
wait 3
shot out/forest/10-den-night.png optional
day

# A swipe that begins on the lifted slab brings the den into view, and leaves it open.
down 1 "Slab"
move 1 0.3 0.5 0.15
up 1
wait 0.5
expect "Den" state IsOpen true
drag "Rowan" world 61.5 -2.9
expect "Rowan" on "Den"
tap "Slab"
expect "Den" state IsOpen false
expect "Cub" not on "Den"
expect everything rests

# Whoever is shut in stays there, also over a restart.
restart
goto "Forest"
expect "Rowan" on "Den"
tap "Red mushroom"
tap "Yellow mushroom"
tap "Blue mushroom"
wait 3
drag "Rowan" world 60 -5
expect "Rowan" not on "Den"

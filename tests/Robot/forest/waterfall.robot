# The stones stop the waterfall, and the crystal brings out the treasures. With a window, pictures are left in out/forest.
goto "Forest"
wait 1
shot out/forest/01-first.png optional
expect "Shell stone/Light" state Active true
expect "Nose/Snores" state IsEmitting true
expect "Fairy" at 29.25 -31.23

# Through the water, a tap only makes a fish leap.
down 1 world 31.2 -1.5
wait 0.1
up 1
expect "Leaping fish" exists
wait 0.3
shot out/forest/02-fish.png optional
wait 1.3
expect "Waterfall" state CrystalActive false

# The right thing on the wrong stone counts for nothing.
drag "Bramble's acorn" "Feather stone"
expect "Bramble's acorn" on "Feather stone"
expect "Feather stone/Light" state Active false
drag "Bramble's acorn" "Acorn stone"
expect "Acorn stone/Light" state Active true

# The cave opens only once the water has stopped.
drag "Jay's feather" "Feather stone"
expect "Feather stone/Light" state Active true
wait 0.7
shot out/forest/03-parting.png optional
expect "Blocker" state Active true
expect "Waterfall" state CurrentPuzzleState Solved
expect "Blocker" state Active false
shot out/forest/04-dark-cave.png optional

# Treasures come out beside what was put in their spot. A second tap while the crystal wakes changes nothing.
drag "Big pebble" world 33.2 -1.2
tap "Cave/Crystal"
tap "Cave/Crystal"
expect "Fairy" at 29.25 -1.23
expect "Big pebble" at 33.2 -1.23
expect "Crown" at 33.7 -1.23
wait 0.2
shot out/forest/05-crystal.png optional
wait 1
expect "Waterfall" state CrystalActive true
expect "Nose/Snores" state IsEmitting false
shot out/forest/06-treasures.png optional

# What has been touched stays when the crystal goes off, also over a restart.
drag "Crown" "Bramble/HatSpot"
drag "Wand" "Cave/Right ledge"
tap "Cave/Crystal"
expect "Fairy" at 29.25 -31.23
restart
goto "Forest"
expect "Blocker" state Active false
expect "Crown" on "Bramble"
expect "Fairy" at 29.25 -31.23
drag "Wand" "Bramble"
expect "Wand" held by "Bramble"
expect everything rests

# Left while it wakes, the crystal is found asleep. Left awake, it is found so. A lily from the bin is back in the pond.
tap "Cave/Crystal"
discard "Lily"
wait 0.9
restart
goto "Forest"
expect "Lily" state IsFloating true
expect "Lily" at 28.4 -4.6
expect "Fairy" at 29.25 -31.23
tap "Cave/Crystal"
expect "Waterfall" state CrystalActive true
night
restart
goto "Forest"
expect "Fairy" at 29.25 -1.23
drag "Fairy" world 36 -5
tap "Waterfall/Nose"
expect "Waterfall/Sneeze" state IsPlaying true
wait 1
shot out/forest/07-night.png optional

# A thing taken and put back while the water starts: the cave shuts, and then opens again.
down 1 "Shell"
move 1 world 40.2 -1 0.1
expect "Blocker" state Active true
move 1 world 40.2 -2 0.1
up 1
expect "Waterfall" state CurrentPuzzleState Unsolved
expect "Waterfall" state CurrentPuzzleState Solved
expect everything rests

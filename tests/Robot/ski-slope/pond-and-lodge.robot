# Sanna finds the frost hat, and the tree is lit. With a window, pictures are left in out/ski.
goto "SkiSlope"
expect "Throne/Seat" state BreathingCount 1
expect "Cold" state BreathingCount 5

# A thing that is saved during its dive comes up frozen all the same.
drag "Icicle" "Ice hole"
wait 0.3
shot out/ski/10-dive.png optional
restart
goto "SkiSlope"
expect "Icicle" state Active false

drag "Green crate" "Red crate"
expect "Green light" state Active true
expect "Yellow light" state Active false
drag "Yellow crate" "Green crate"
restart
goto "SkiSlope"
drag "Red crate" world 43.7 -3.8
wait 0.9
shot out/ski/11-splash.png optional
expect "Red crate" missing
expect "Yellow crate" missing
wait 1
shot out/ski/12-hat.png optional

# The block is fished out and cracked. The hat frosts its wearer, and freezes what she is given.
down 1 world 43.7 -3.7
move 1 world 47.9 -4.7 0.4
up 1
wait 0.6
down 1 world 47.9 -4.5
up 1
expect "Frost hat" state Active true
drag "Sanna" world 44.6 -5
drag "Ski helmet" world 38.4 -5
drag "Frost hat" "Sanna/HatSpot"
drag "Second snowball" "Sanna"
expect "Second snowball" state Active false
wait 3
shot out/ski/12-frosted.png optional

tap "Tree button"
wait 0.6
shot out/ski/13-dressing.png optional
expect "Tree" state Tappable.IsOn false
expect "Tree" state Tappable.IsOn true
drag "Pink bauble" "High twig"
tap "Tree"
drag "Red mug" "Bar/Bear"
night
restart
goto "SkiSlope"
expect "Tree/Bulbs" state Active true
expect "Pink bauble" on "Tree"
expect "Red crate" exists
tap "Tree"
wait 0.3
shot out/ski/14-tree.png optional
tap "Tree button"
expect "Tree/Bulbs" state Active false
expect "Tree" state TouchBusy true

# From the lodge, the snowboard at the hill's foot is fetched to the present.
drag "Snowboard" "Present"

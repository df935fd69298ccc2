# Ottoline makes the slime mask and tries it on. With a window, pictures are left in out/haunted.
goto "HauntedHouse"
shot out/haunted/01-first.png optional

# The hatch keeps fingers from the button until the knobs stand as on the blueprint, and shuts when one is moved.
tap "Hatch/Guard"
expect "Start button" state Tappable.IsOn false
tap "Red knob"
tap "Yellow knob"
expect "Yellow knob/Light" state Active true
expect "Blue knob/Light" state Active false
expect "Hatch" state Tappable.IsOn false
tap "Blue knob"
expect "Hatch" state Tappable.IsOn true
expect "Slime machine/Hint" state IsEmitting true
tap "Pink knob"
expect "Hatch" state Tappable.IsOn false
tap "Pink knob"
wait 0.6
shot out/haunted/02-solved.png optional

# Scrolling and the button are locked for the show.
night
tap "Start button"
wait 4
expect "Scrolling" state HasLockedScrolling true
tap "Start button"
expect "Start button" state Tappable.IsOn true
shot out/haunted/03-show.png optional
wait 3.3
shot out/haunted/04-burp.png optional

# Quit in mid-show, it is found finished, and the button works.
restart
goto "HauntedHouse"
expect "Platform" at 34.7 -0.77
expect "Slime mask" state Active true
expect "Scrolling" state HasLockedScrolling false
shot out/haunted/05-done.png optional
tap "Start button"
expect "Unfinished mask" state Active true
expect "Slime machine" state IsChangingState false
day
tap "Start button"
wait 9
expect "Slime machine" state IsChangingState false
expect "Scrolling" state HasLockedScrolling false

# The mask coats what its wearer is handed.
drag "Slime mask" "Ottoline/MaskSpot"
expect "Slime mask" state HasFinishedMoveToFace true
drag "Shelf cup" "Ottoline/LeftHand"
wait 1.8
expect "Ottoline/LeftHand/Shelf cup" state Active false
tap "Start button"
wait 1.5
expect "Unfinished mask" state Active false

# Slime takes the shape of a jar and of a face, also after a restart.
drag "Slime tub/Green slime" "Empty jar"
expect "Empty jar/Green slime" state Shape Contained
drag "Pink slime" world 30 -4.8
expect "Pink slime" state Shape Normal
wait 0.5
shot out/haunted/06-masked.png optional
drag "Violet slime" "Count Casimir/MaskSpot"
restart
goto "HauntedHouse"
expect "Empty jar/Green slime" state Shape Contained
expect "Violet slime" state Shape SmearedOnFace
expect "Slime mask" state HasFinishedMoveToFace true
expect everything rests

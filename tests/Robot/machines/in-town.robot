# Machines as children use them: in a hurry, twice in a row, and left running.

# Eggs are kept in the nests, and fried elsewhere.
goto "Farm"
drag "Nest egg" world 47 -5.2
drag "Nest egg" "Hen house/Low nests"
drag "Zuri's egg" "Hen house/Low nests"
expect "Nest egg" on "Hen house"
expect "Zuri's egg" on "Hen house"

# One pour of the rainbow soda fills a cup, whichever colour it has.
goto "MallGround"
tap "Belt/Stop"
drag "Riding cup" world 42.5 -1.6
tap "Soda"
wait 12
expect "Riding cup" state AllAmount 1
tap "Soda"

# Shopping that is put on quickly queues up, and none of it is hidden.
drag "Red apple" world 15 -2.6 0.3
drag "Pear" world 15 -2.6 0.3
drag "Orange" world 15 -2.6 0.3
drag "Peach" world 15 -2.6 0.3
wait 6
drag "Red apple" world 10 -4.8
drag "Pear" world 11 -4.8
drag "Orange" world 12 -4.8
expect "Red apple" at 10 -4.8
expect "Pear" at 11 -4.8
expect "Orange" at 12 -4.8

# The first suitcase comes out of the owl, the second waits in it, and then the alarm is quiet.
goto "TownHall"
drag "Red suitcase" world 28.5 -2.2 0.3
drag "Checked case" world 28.5 -2.2 0.3
expect "Bag check/Belt" state IsXRayScannerActive true
wait 4
expect "Bag check/Belt" state IsMoving false
expect "Bag check/Belt" state IsXRayScannerActive false
restart
goto "TownHall"
wait 1
expect "Bag check/Belt" state IsXRayScannerActive false

# The frost hat is cracked out of its ice in the hole, and lands on the snow.
goto "SkiSlope"
drag "Green crate" "Red crate"
drag "Yellow crate" "Green crate"
drag "Red crate" world 43.7 -3.8
wait 2.5
down 1 world 43.7 -3.7 # The ice has one of several looks and names.
up 1
wait 1
expect "Frost hat" state Active true
expect "Frost hat" not in "Ice hole"
expect everything rests

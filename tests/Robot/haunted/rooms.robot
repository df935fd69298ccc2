# Boggle goes through the house, and takes the elevator to the attic.
goto "HauntedHouse"
tap "Chest"
tap "Chest"
expect "Chest/Ghost" state Active true
expect "Chest/Right" state Active true
expect "Ghost/Grip" moves

# Shut in behind the bookcase, it is still there after a restart.
drag "Bookcase" world 18.5 -3.7
drag "Boggle" "Secret room/Seat"
expect "Boggle" on "Secret room"
tap "Armour"
wait 0.5
shot out/haunted/07-hall.png optional
drag "Bookcase" world 15 -3.7
expect "Bookcase" state IsAtPosition true
restart
goto "HauntedHouse"
drag "Bookcase" world 18.5 -3.7
drag "Golden bat" "Boggle/LeftHand"
expect "Golden bat" held by "Boggle"

drag "Count Casimir" "Left chair"
drag "Boggle" "Throne"
expect "Throne/Wings" state Tappable.IsOn true
drag "Runaway slime" "Count Casimir/MaskSpot"
tap "Organ"
tap "Third pipe"
wait 0.2
shot out/haunted/08-throne.png optional

# The imp runs for the cup, and what it gives is remembered.
drag "Shelf cup" world 24.5 -1.6
expect "Shelf cup" state Filled true

# The cellar is there only while its door is open.
expect "Scrolling" state ShouldUseAlternativeAreas false
tap "Cellar doorway/Door"
expect "Chandelier" state IsOn false
expect "Shy ones" state IsOn true
wait 1.2
night
tap "Skeleton"
wait 0.7
shot out/haunted/09-cellar.png optional
drag "Pink ghost" "Count Casimir/LeftHand"
restart
goto "HauntedHouse"
expect "Scrolling" state ShouldUseAlternativeAreas true
expect "Throne/Wings" state Tappable.IsOn true
expect "Shelf cup" state Filled true
expect "Potion imp" state IsTurnedOn false
day

# Shut while something of it is held, it sends the view next door, and no farther.
down 2 "Duck"
move 2 0.76 0.6 0.3
tap "Cellar doorway/Door"
wait 1.2
up 2
expect "Duck" on "Table"

drag "Boggle" "Cabin seat"
expect "Throne/Wings" state Tappable.IsOn false
drag "Hall pumpkin" world 3.4 -3.4
drag "Third sweet" world 4 -4.3
tap "Attic button"
wait 0.65
shot out/haunted/10-gate.png optional
wait 0.9
shot out/haunted/11-leaving.png optional
expect place "HauntedAttic"
wait 0.2
shot out/haunted/12-arriving.png optional
wait 1
expect "Gate" state Tappable.IsOn true
expect "Boggle" on "Cabin"
expect "Hall pumpkin" on "Cabin"
drag "Moon milk" world 4 -4.3
tap "Hall button"
wait 1.6
shot out/haunted/13-going-down.png optional
expect place "HauntedHouse"
restart
goto "HauntedHouse"
expect "Boggle" on "Cabin"
expect everything rests

# The octopus gets its three wishes, and there is ice cream and a coconut.
goto "WaterPark"
drag "Golden spade" "Ring bucket/Inside"
expect "Golden spade" in "Ring bucket"
expect "Octopus" state FulfilledCount 0
drag "Golden spade" "Spade bucket/Inside"
drag "Striped hat" "Hat bucket/Inside"
expect "Octopus" state FulfilledCount 2
expect "Hat bucket/Granted" state Active true
expect "Ring bucket/Granted" state Active false
restart
goto "WaterPark"
expect "Octopus" state FulfilledCount 2

# A wish taken back during the shake keeps the chest shut.
drag "Starry ring" "Ring bucket/Inside"
expect "Octopus" state IsSolved true
wait 0.3
drag "Golden spade" world 12.9 -4.6 0.3
wait 1.5
expect "Chest" state Tappable.IsOn false

# Left during the shake, the chest is found open.
drag "Golden spade" "Spade bucket/Inside"
expect "Octopus" state IsSolved true
restart
goto "WaterPark"
expect "Chest" state Tappable.IsOn true
drag "Striped hat" world 9 -4
expect "Chest" state Tappable.IsOn false
drag "Striped hat" "Hat bucket/Inside"
expect "Chest" state Tappable.IsOn true
wait 0.6
shot out/water-park/11-chest.png optional
drag "Pearl crown" "Makena/HatSpot"
expect "Pearl crown" on "Makena"

# The walrus's nose changes the flavour of both tusks.
tap "Left outlet"
expect "Strawberry soft ice" on "Walrus"
tap "Flavour"
tap "Right outlet"
expect "Vanilla soft ice" on "Walrus"
wait 0.5
shot out/water-park/12-walrus.png optional

repeat 4
  tap "Coconut"
  wait 0.4
end
expect "Coconut half" exists
tap "Palm"
wait 1
drag "Conch" "Beach bin"
expect "Conch" missing
expect everything rests

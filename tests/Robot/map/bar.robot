goto "GlobalMap"
tap "Street sign"
expect "Quick navigation" state IsShowing true
wait 1

tap "Seaside button"
expect "Map" state CurrentDistrict Seaside
expect "Street sign" state Shown Suburb
wait 2

# A finger on the map closes the bar, and the sign follows the map again.
down 1 0.6 0.1
move 1 0.45 0.1 0.1
up 1
expect "Quick navigation" state IsShowing false
expect "Map" state CurrentDistrict Countryside
expect "Street sign" state Shown Countryside

# The map opens again at the house that was entered, and a house that is built anew can be entered afterwards.
expect "Map" state IsIdle true
tap "Lost property house"
wait 1
expect place "WorldStorage"
tap "Back button"
expect place "GlobalMap"
expect "Map" state CurrentDistrict Countryside
map show "Suburb"
map build "Home house"
wait 4
tap "Home house"
wait 1
expect place "Home"
tap "Back button"
expect place "GlobalMap"

# With the bar open, a slow tap on the sign over a house enters it too.
tap "Street sign"
wait 1
down 1 0.5 0.155
wait 0.5
up 1
wait 1
expect place "Home"

# From the launch into the house and all the way back, by taps alone.
wait 4
expect place "Start"
tap "Play button"
expect place "GlobalMap"

# A stray tap does not stop the globe while it spins in.
expect "Map" state IsIdle false
tap 0.5 0.95
expect "Map" state IsIdle true
expect "Map" state CurrentDistrict Suburb

# A new player's house is in the middle of the window.
tap 0.5 0.45
wait 1
expect place "Home"
tap "Back button"
expect place "GlobalMap"

tap "Home house"
wait 1
expect place "Home"
key Escape
expect place "GlobalMap"

tap "Home button"
expect place "Start"
tap "Play button"
expect place "GlobalMap"
key Escape
expect place "Start"

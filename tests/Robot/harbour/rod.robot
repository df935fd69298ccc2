# Keanu fishes with every lure, and with none. With a window, pictures are left in out/harbour.
goto "Harbour"
shot out/harbour/01-first.png optional

# A long press is no tap.
down 1 "Rod"
wait 0.7
up 1
wait 1
expect "Rod" state State None

# While the fish is on its way the rod takes no taps, and a restart loses neither line nor bite.
tap "Rod"
wait 0.35
shot out/harbour/02-cast.png optional
expect "Rod" state State Down
tap "Rod"
restart
goto "Harbour"
expect "Rod" state State Bite
wait 0.5
shot out/harbour/03-bite.png optional
restart
goto "Harbour"
expect "Rod" state State Bite
expect "Fish hook" at 36.25 -4.2
tap "Rod"
expect "Fish hook" at 36.25 -0.6
expect "Mackerel" on "Rod"
wait 0.3
shot out/harbour/04-catch.png optional
drag "Mackerel" "Catch box"
expect "Mackerel" in "Catch box"

# No lure, no bite.
tap "Rod"
wait 4
expect "Rod" state State Down
tap "Rod"
expect "Rod" state State Up
wait 1.2

# A lure that is taken off under water frees the rod.
drag "Keanu's lure" "Fish hook"
wait 0.5
tap "Rod"
expect "Rod" state State Down
drag "Keanu's lure" "Keanu"
wait 3
expect "Puffer fish" missing
tap "Rod"
expect "Rod" state State Up
wait 1.2

# A lure from the board catches what is painted above it.
drag "Board/Feathers/Feather lure" "Fish hook"
wait 0.5
tap "Rod"
wait 1
expect "Rod" state State Bite
tap "Rod"
wait 1.2
expect "Little octopus" on "Rod"
shot out/harbour/05-octopus.png optional
drag "Little octopus" "Keanu"
expect "Little octopus" held by "Keanu"

# A catch that is thrown away gives its lure back.
discard "Little octopus"
restart
goto "Harbour"
expect "Board/Feathers" state NumberOfDispenseObjects 4

# The magnet from the lighthouse brings up the treasure.
tap "Store/Door"
drag "Magnet lure" "Fish hook"
wait 0.5
tap "Rod"
wait 1
expect "Rod" state State Bite
tap "Rod"
restart
goto "Harbour"
expect "Sunken treasure" on "Rod"
expect "Fish hook" at 36.25 -0.6
expect "Magnet lure" state Active false
expect everything rests

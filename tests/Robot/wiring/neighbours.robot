# One neighbour answers another.
goto "WorldStorage"
tap "Cowbell"
expect "Owl" state IsInTapMode true
goto "ToyHouse"
tap "Drummer"
expect "Cymbalist" state IsInTapMode true
goto "Stable"
tap "Fanfare"
expect "Crowd" state IsInTapMode true
goto "Harbour"
tap "Buoy"
expect "Whale" state IsInTapMode true
goto "HauntedHouse"
tap "Cellar doorway/Door"
wait 1
tap "Skeleton"
expect "Left bat" state IsInTapMode true
expect "Right bat" state IsInTapMode true
goto "IceRink"
tap "Fir"
expect "Snow bunnies" state IsInTapMode true
goto "PetShop"
tap "Poster"
expect "Cat flap" state IsInTapMode true

# A giggle spreads over three portraits, and ends.
goto "CharacterCreatorLocation"
tap "Portrait with buns"
expect "Portrait with feelers" state IsInTapMode true
expect "Portrait with a quiff" state IsInTapMode true
wait 3
expect "Portrait with buns" state IsInTapMode false
expect "Portrait with feelers" state IsInTapMode false

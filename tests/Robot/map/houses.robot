# A house opens wherever it is tapped: at the top, on the sign over it and at the door.
goto "GlobalMap"

map show "Suburb"
expect "Map" state IsIdle true
tap 0.5 0.24
expect place "Home"
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap 0.22 0.3
expect place "School"
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap 0.743 0.545
expect place "PostOffice"
key Escape
expect place "GlobalMap"

map show "City"
expect "Map" state IsIdle true
tap 0.499 0.23
expect place "TownHall"
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap 0.771 0.31
expect place "MallGround"
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap 0.285 0.566
expect place "Hospital"
key Escape
expect place "GlobalMap"

map show "Countryside"
expect "Map" state IsIdle true
tap 0.516 0.28
expect place "Farm"
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap 0.251 0.313
expect place "Stable"
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap 0.713 0.572
expect place "FoodFactory"
key Escape
expect place "GlobalMap"

map show "Forest"
expect "Map" state IsIdle true
tap 0.499 0.26
expect place "Forest"
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap 0.771 0.328
expect place "HauntedHouse"
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap 0.274 0.563
expect place "TreeHouse"
key Escape
expect place "GlobalMap"

map show "Mountains"
expect "Map" state IsIdle true
tap 0.53 0.25
expect place "SkiSlope"
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap 0.77 0.36
expect place "Crater"
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap 0.302 0.545
expect place "IceRink"
key Escape
expect place "GlobalMap"

map show "Seaside"
expect "Map" state IsIdle true
tap 0.499 0.222
expect place "Fairground"
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap 0.223 0.31
expect place "ToyHouse"
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap 0.669 0.536
expect place "WaterPark"
key Escape
expect place "GlobalMap"

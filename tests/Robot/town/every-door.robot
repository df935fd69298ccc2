# Goes in at every door of the map and out again. tools/Publish/run plays it in the published game, and looks at the pictures.
expect place "Start"
tap "Play button"
expect place "GlobalMap"

map show "Suburb"
expect "Map" state IsIdle true
tap "Home house"
expect place "Home"
shot out/doors/Home.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "School house"
expect place "School"
shot out/doors/School.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Post office house"
expect place "PostOffice"
shot out/doors/PostOffice.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Pet shop house"
expect place "PetShop"
shot out/doors/PetShop.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Studio house"
expect place "CharacterCreatorLocation"
shot out/doors/CharacterCreatorLocation.png optional
key Escape
expect place "GlobalMap"

map show "City"
expect "Map" state IsIdle true
tap "Hospital house"
expect place "Hospital"
shot out/doors/Hospital.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Town hall house"
expect place "TownHall"
shot out/doors/TownHall.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Mall house"
expect place "MallGround"
shot out/doors/MallGround.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Bank house"
expect place "Bank"
shot out/doors/Bank.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Theatre house"
expect place "Theatre"
shot out/doors/Theatre.png optional
key Escape
expect place "GlobalMap"

map show "Countryside"
expect "Map" state IsIdle true
tap "Stable house"
expect place "Stable"
shot out/doors/Stable.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Farm house"
expect place "Farm"
shot out/doors/Farm.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Food factory house"
expect place "FoodFactory"
shot out/doors/FoodFactory.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Lost property house"
expect place "WorldStorage"
shot out/doors/WorldStorage.png optional
key Escape
expect place "GlobalMap"

map show "Forest"
expect "Map" state IsIdle true
tap "Tree house"
expect place "TreeHouse"
shot out/doors/TreeHouse.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Forest house"
expect place "Forest"
shot out/doors/Forest.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Haunted house"
expect place "HauntedHouse"
shot out/doors/HauntedHouse.png optional
key Escape
expect place "GlobalMap"

map show "Mountains"
expect "Map" state IsIdle true
tap "Ice rink house"
expect place "IceRink"
shot out/doors/IceRink.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Ski slope house"
expect place "SkiSlope"
shot out/doors/SkiSlope.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Crater house"
expect place "Crater"
shot out/doors/Crater.png optional
key Escape
expect place "GlobalMap"

map show "Seaside"
expect "Map" state IsIdle true
tap "Toy house"
expect place "ToyHouse"
shot out/doors/ToyHouse.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Fairground house"
expect place "Fairground"
shot out/doors/Fairground.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Water park house"
expect place "WaterPark"
shot out/doors/WaterPark.png optional
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Harbour house"
expect place "Harbour"
shot out/doors/Harbour.png optional
key Escape
expect place "GlobalMap"

# These have no door of their own.
goto "GiftRoom"
shot out/doors/GiftRoom.png optional
goto "MallFashion"
shot out/doors/MallFashion.png optional
goto "MallRoof"
shot out/doors/MallRoof.png optional
goto "HauntedAttic"
shot out/doors/HauntedAttic.png optional

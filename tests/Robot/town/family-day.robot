# One child crosses the town by taps and drags alone, and brings it all home. With a window, pictures are left in out/town.
expect place "Start"
tap "Play button"
expect place "GlobalMap"
expect "Map" state IsIdle true

# She is made.
tap "Studio house"
expect place "CharacterCreatorLocation"
tap "Booth"
expect place "CharacterCreator"
wait 1.3
tap "Kid"
tap "Done"
wait 1
key Escape
expect place "CharacterCreatorLocation"
expect "Avatar 1" on "Sidewalk"
tap "Back button"
expect place "GlobalMap"
expect "Map" state IsIdle true

# She fetches a gift.
tap "Post office house"
expect place "PostOffice"
tap "Pelican/Lid"
wait 0.5
tap "Claim button"
expect "Hatbox present" on "Mat"
shelf take "Avatar 1"
shelf close
wait 1
tap "Hatbox present"
wait 1
drag "Macaron box" "Avatar 1/LeftHand"
expect "Macaron box" held by "Avatar 1"
tap "Back button"
expect place "GlobalMap"

# She grows a tomato, and the factory makes pizza of it.
tap "Street sign"
wait 1
tap "Countryside button"
expect "Map" state CurrentDistrict Countryside
expect "Map" state IsIdle true
tap "Farm house"
expect place "Farm"
shelf take "Avatar 1"
shelf close
down 1 "Hoe"
move 1 world 20 -3.6 1
wait 1
move 1 world 37.7 -5.5 1
up 1
expect "First patch/Soil" state IsOn true
tap "Tomato seeds"
wait 1
drag "Tomato seed" world 20 -3.6
wait 1
down 1 "Watering can"
move 1 world 19.2 -3.2 0.6
wait 3
expect "First patch/Soil" state HasProduce true
move 1 world 23.7 -5.55 0.4
up 1
drag "First patch/Tomato" "Avatar 1/RightHand"
expect "Avatar 1/Tomato" held by "Avatar 1"
tap "Back button"
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "Food factory house"
expect place "FoodFactory"
shelf take "Avatar 1" world 31 -4.8
shelf close
drag "Waiting tomato" "Avatar 1/MouthMiddle"
expect "Waiting tomato" missing
drag "Delivered flour" "Jumbo/Zone"
drag "Avatar 1/Tomato" "Jumbo/Zone"
expect "Jumbo/Make" state Active true
tap "Jumbo/Make"
wait 4
expect "Smiling pizza" on "Line"
drag "Smiling pizza" "Avatar 1/RightHand"
expect "Smiling pizza" held by "Avatar 1"
shot out/town/1-pizza.png optional
drag "Smiling pizza" "Avatar 1/MouthMiddle"
expect "Smiling pizza" missing
tap "Back button"
expect place "GlobalMap"

# She rides up through the mall: a haircut, a photo and a hat.
tap "Street sign"
wait 1
tap "City button"
expect "Map" state CurrentDistrict City
wait 1
expect "Map" state IsIdle true
tap "Mall house"
expect place "MallGround"
tap "Ground button"
wait 1.5
shelf take "Avatar 1" "Elevator/Cabin seat"
shelf close
tap "Roof button"
wait 2.5
expect place "MallRoof"
wait 1.5
drag "Mr Osei" "Barber's chair"
drag "Avatar 1" "Jellyfish/Seat" 1
tap "Next style"
tap "Dome"
expect "Avatar 1" state Haircut hair-mohawk
expect "Jellyfish" state IsBusy false
drag "Kenji" world 44 -4.8
drag "Avatar 1" "Booth" 1
tap "Booth/Shutter"
expect "Photo" state HasTexture true
wait 1
drag "Photo" "Avatar 1/RightHand"
expect "Photo" held by "Avatar 1"
shot out/town/2-photo.png optional
drag "Avatar 1" "Elevator/Cabin seat" 1
tap "Fashion button"
wait 2.5
expect place "MallFashion"
wait 1.5
drag "Avatar 1" world 14 -5
drag "Fruit hat" "Avatar 1/HatSpot"
expect "Fruit hat" on "Avatar 1"
tap "Back button"
expect place "GlobalMap"

# She falls ill, and gets well.
expect "Map" state IsIdle true
tap "Hospital house"
expect place "Hospital"
shelf take "Avatar 1" world 15 -4.8
shelf close
drag "Shivery lolly" "Avatar 1/MouthMiddle"
expect "Avatar 1" state IsSick true
wait 1
drag "Blue medicine" "Avatar 1/MouthMiddle"
expect "Avatar 1" state IsSick false
tap "Back button"
expect place "GlobalMap"

# She rides the big wheel, and is fetched home from it.
tap "Street sign"
wait 1
tap "Seaside button"
expect "Map" state CurrentDistrict Seaside
expect "Map" state IsIdle true
tap "Fairground house"
expect place "Fairground"
drag "Jomo" world 46 -5
shelf take "Avatar 1" world 44 -5
shelf close
drag "Avatar 1" "Yellow basket"
expect "Avatar 1" on "Big wheel"
tap "Wheel desk/Play"
expect "Avatar 1" moves
wait 2
shot out/town/3-wheel.png optional
tap "Back button"
expect place "GlobalMap"
tap "Street sign"
wait 1
tap "Suburb button"
expect "Map" state CurrentDistrict Suburb
expect "Map" state IsIdle true
tap "Home house"
expect place "Home"
shelf take "Avatar 1"
shelf close
drag "Photo" "Picture nail" 2
drag "Avatar 1" "Blue bed" 2

restart
goto "Home"
expect "Avatar 1" state IsAsleep true
expect "Avatar 1" state Haircut hair-mohawk
expect "Fruit hat" on "Avatar 1"
expect "Macaron box" held by "Avatar 1"
expect "Photo" on "Picture nail"
expect "Photo" state HasTexture true
shot out/town/4-home.png optional

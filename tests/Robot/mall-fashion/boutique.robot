# The show window gives up its prize, and Suki tries on half the shop.
goto "MallFashion"

# What is for babies falls at her feet, not into her bag.
drag "Melon frock" "Suki/ClothingSpot"
wait 0.5
expect "Melon frock" on "Floor"

# A wrong face begins anew, and so does being too slow.
tap "Sleepy button"
expect "First star" state Active true
tap "Amazed button"
expect "Show window" state RightPresses 0
tap "Sleepy button"
tap "Laughing button"
wait 5
expect "Show window" state RightPresses 2
wait 1
tap "Loving button"
expect "Show window" state RightPresses 0
expect "Niche" at 512.8 496.3

tap "Sleepy button"
tap "Laughing button"
tap "Loving button"
expect "Show window" state IsOpen true
wait 1
shot out/fashion-rising.png optional
restart
goto "MallFashion"
expect "Niche" at 12.8 -3.7
expect "Stage" at 12.8 -0.98
tap "Amazed button"
expect "Third star" state Active true
shot out/fashion-open.png optional
drag "Glitter outfit" "Suki/ClothingSpot"
drag "Bee feelers" world 11 -5.3
drag "Glitter tiara" "Suki/HatSpot"
expect "Suki/HatSpot" state CurrentHat "Glitter tiara"
expect "Suki/ClothingSpot" state CurrentClothingObject "Glitter outfit"

# The niche stays until the stage is down, and keeps what is left in it.
tap "Reset button"
wait 1
expect "Niche" at 12.8 -3.7
expect "Niche" at 512.8 496.3
expect everything rests
restart
goto "MallFashion"
tap "Sleepy button"
tap "Laughing button"
tap "Loving button"
wait 2
drag "Glitter goggles" "Suki/MaskSpot"
wait 1
shot out/fashion-glitter.png optional

drag "Fruit hat" "Catwalk"
drag "Bee feelers" "Middle dummy/HatSpot"
drag "Owl mask" "Middle dummy/MaskSpot"
drag "Mermaid gown" "Leopold/ClothingSpot"
wait 1
drag "Checked blazer" "Rails/Low 4"
wait 1
shot out/fashion-mirror.png optional
drag "Suki" "Fitting room/Dais"
tap "Fitting room/Curtain"
expect "Fitting room/Curtain" state IsOn false
wait 1
shot out/fashion-fitting.png optional
restart
goto "MallFashion"
expect "Suki" on "Fitting room"
expect "Checked blazer" on "Rails"
expect "Owl mask" on "Middle dummy"
expect "Bee feelers" on "Middle dummy"
expect everything rests

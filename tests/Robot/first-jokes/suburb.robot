# What a child puts together first in each place of the suburb and on the farm, and what comes of it.
goto "Home"
tap "Stove/Knobs"
wait 4
expect "Steak" not state CurCookState Raw
drag "Steak" "Bruno/MouthMiddle"
expect "Steak" missing

goto "School"
drag "Pink paint dabber" world 6.4 -4.9
expect "Paint mat/Blots" state StainCount 1
drag "Smoking potion" "Burner"
expect "Smoking potion" state IsBoiling true
expect "Food fight" state StainCount 0
tap "Lunch robot"
expect "Food fight" not state StainCount 0

goto "Farm"
expect "Egg" missing
drag "Fallen corn" "Hen/MouthMiddle"
expect "Egg" exists
expect "Fifth patch/Soil" state HasProduce false
down 1 "Watering can"
move 1 world 29 -3.2 0.6
expect "Fifth patch/Soil" state HasProduce true
move 1 world 30.6 -5.5 0.4
up 1
expect "Cherries" missing
tap "Cherry tree"
expect "Cherries" exists

goto "GiftRoom"
drag "Kitten's hat" "Kitten/HatSpot"
tap "Up button"
wait 1
expect "Kitten's hat" on "Kitten"
expect "Kitten" on "Board 3"
tap "Elephant's present"
expect "Present's elephant" on "Board 3"

goto "PetShop"
tap "Whale"
expect "Whale" state IsInTapMode true
expect "Chameleon" state IsRainbow false
drag "Chameleon's treat" "Chameleon/MouthMiddle"
expect "Chameleon" state IsRainbow true

goto "PostOffice"
drag "Spare cap" "Pigeon/HatSpot"
expect "Spare cap" on "Pigeon"
drag "Cat" "Wrapping table"
expect "Pet carton" on "Wrapping table"

goto "CharacterCreatorLocation"
drag "Ice cream wig" "Philomena/HatSpot"
expect "Ice cream wig" on "Philomena"
tap "Photo screen"
expect "Photo screen" state StepTappable.CurrentFrame 1
expect "Stand/Screen" state HasTexture false
tap "Stand"
expect "Stand/Screen" state HasTexture true

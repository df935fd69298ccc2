# In each place of the city, two things of the first view make the first joke. Pictures go to out/jokes.
goto "MallGround"
tap "Lower face"
expect "Lower face/Specks" state IsPlaying true
drag "Crumpet" "Waiter/Head/Slot"
expect "Waiter" state IsAwake true

goto "MallFashion"
drag "Bumblebee suit" "Suki/ClothingSpot"
expect "Bumblebee suit" state IsWorn true
shot out/jokes/bee.png optional

goto "MallRoof"
expect "Mr Osei" on "Jellyfish"
tap "Dome"
expect "Mr Osei" state Haircut hair-pompoms
shot out/jokes/pompoms.png optional

goto "Hospital"
drag "Emil's apple" "Doctor Amara/MouthMiddle"
expect "Doctor Amara" state IsSick true
drag "Emil's medicine" "Doctor Amara/MouthMiddle"
expect "Doctor Amara" state IsSick false

goto "TownHall"
drag "Pigeon seeds" "Pigeon/MouthMiddle"
expect "Pigeon seeds" missing

goto "Bank"
drag "Guard's cap" "Nibs/HatSpot"
expect "Guard's cap" on "Nibs"
tap "Lockdown button"
expect "Left shutter" state HasMoved true
shot out/jokes/guard.png optional

goto "Theatre"
drag "Conjurer's rabbit" "Magic hat"
expect "Conjurer's rabbit" in "Magic hat"
expect "Magic hat" state IsHidden true
wait 0.5
shot out/jokes/rabbit.png optional

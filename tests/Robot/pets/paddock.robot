# Mud and four ways to wash it off, the hen's egg, a ride, and the seal on the ice.
goto "TryPets"
expect "Pig" state IsDirty true
drag "Pig" "Tub" 1.5
expect "Pig" state IsDirty false

drag "Sheep" "Mud"
expect "Sheep" state IsDirty true
drag "Sheep" "Shower/Top" 1.5
wait 1
expect "Sheep" state IsDirty true
tap "Shower"
expect "Sheep" state IsDirty false
drag "Duckling" "Mud"
drag "Sheep" world 38 -4.4 1.5
drag "Duckling" "Shower/Top" 1.5
expect "Duckling" state IsDirty false

drag "Corn" "Hen/MouthMiddle"
expect "Egg" exists

drag "Pony" world 34.6 -5.1 1.5
expect "Pony" state IsDirty true

drag "Saddle" "Horse/SaddleSpot"
drag "Bridle" "Horse/BridleSpot"
drag "Otto" "Horse/Seat"
expect "Otto" on "Horse"
expect "Cold" state BreathingCount 1
drag "Horse" world 61 -4.4 2
expect "Cold" state BreathingCount 3
drag "Horse" world 50 -4.5 2
expect "Cold" state BreathingCount 1

drag "Seal pup" world 65 -4.6
expect "Seal pup" state Flop 1
expect "Seal pup/Face" state Expression Happy

drag "Pony" world 73 -4.8 3
expect "Pony" state IsDirty false
expect "Bubbles" state BreathingCount 3

restart
goto "TryPets"
expect "Egg" exists
expect "Otto" on "Horse"
expect "Horse/SaddleSpot" state CurrentSaddle "Saddle"
expect "Horse/BridleSpot" state CurrentMask "Bridle"
expect "Seal pup" state Flop 1
expect everything rests

# What people carry off does its work in other places too, and what they bring home finds its place there.
goto "Home"
drag "Spatula" world 9 -5
drag "Toothbrush" "Bruno/RightHand"
drag "Pyjamas" "Backpack"
drag "Dump truck" "Backpack"
drag "Backpack" "Bruno/LeftHand"
shelf put "Bruno"

goto "Hospital"
shelf take "Bruno" world 22 -5
shelf close
down 1 "Toothbrush"
move 1 "Hippo/Tooth 6" 0.6
move 1 "Hippo/Tooth 7" 0.6
move 1 "Hippo/Tooth 6" 0.6
expect "Hippo" state BrushPhase Brushing
move 1 world 22 -5 0.5
up 1
drag "Backpack" world 24 -5
expect "Pyjamas" in "Backpack"
expect "Dump truck" in "Backpack"
shelf put "Bruno"

goto "Bank"
shelf take "Bruno" world 4 -5
shelf close
drag "Counter coins" "Mint piggy bank"
wait 1
expect "Counter coins" state Active false
tap "Mint piggy bank"
expect "Counter coins" state Active true
wait 1
drag "Counter coins" "Bruno/LeftHand"
shelf put "Bruno"

goto "MallGround"
shelf take "Bruno" world 18 -5
shelf close
drag "Counter coins" "Cash desk/Body/Till"
expect "Counter coins" missing
shelf put "Bruno"

goto "School"
shelf take "Bruno" world 60 -5
shelf close
drag "Skateboard" "Bruno"
expect "Skateboard" held by "Bruno"
shelf put "Bruno"

goto "SkiSlope"
shelf take "Bruno"
shelf close
drag "Skateboard" world 12.3 -0.2
expect "Piste" state SkierCount 1
wait 5
shelf put "Bruno"

goto "PetShop"
shelf take "Bruno" world 10 -5
shelf close
drag "Goldfish" "Bruno/LeftHand"
shelf put "Bruno"
restart

goto "Home"
shelf take "Bruno" world 27 -5
shelf close
drag "Goldfish" "Goldfish bowl"
wait 1
expect "Goldfish" in "Goldfish bowl"
restart
goto "Home"
expect "Goldfish" in "Goldfish bowl"

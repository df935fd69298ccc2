# A morning in the playroom: everybody finds a place, and is found there after leaving and after a restart.
goto "Playroom"
drag "Mina" "Chair"
drag "Albert" "Stool"
drag "Ada" "Sofa"
tap "Toilet/Lid"
drag "Otto" "Toilet"
expect "Otto" state SittingOnToilet true

# From hand to hand, and on to the next.
drag "Apple" "Mina"
expect "Apple" held by "Mina/RightHand"
drag "Apple" "Mina/LeftHand"
expect "Apple" held by "Mina/LeftHand"
expect "Mina/ArmRight" state ArmState Straight
drag "Apple" "Ada/LeftHand"
expect "Apple" held by "Ada"
drag "Pip" "Ada"
expect "Pip" held by "Ada"

drag "Teddy" "Bruno"
drag "Bruno" "Bed"
drag "Finn" "Turned bed"
drag "Yuki" "Turned chair"
drag "Rosa" "Tilted bench"
drag "Mossel" "Armchair"
drag "Wisp" world 40 -5

goto "Yard"
repeat 2
goto "Playroom"
expect "Mina" on "Chair"
expect "Mina" state Pose Sitting
expect "Albert" on "Stool"
expect "Ada" on "Sofa"
expect "Apple" held by "Ada/LeftHand"
expect "Pip" held by "Ada"
expect "Otto" state SittingOnToilet true
expect "Bruno" on "Bed"
expect "Bruno" state IsAsleep true
expect "Teddy" held by "Bruno"
expect "Finn" on "Turned bed"
expect "Finn" state Expression Sleepy
expect "Yuki" on "Turned chair"
expect "Rosa" on "Tilted bench"
expect "Mossel" on "Armchair"
expect "Wisp" at 40 -5
restart
end
